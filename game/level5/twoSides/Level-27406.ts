import type scene from './Level-27406.scene.ts';
import { TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

/** What has to be learnt is for one child, what can be learnt from is for the other. */
export default class Level27406 extends TwoSidesLevelBase<typeof scene> {}
