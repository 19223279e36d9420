import type scene from './Level-24175.scene.ts';
import { LineMatchLevelBase } from './LineMatchLevelBase.ts';

/** Ten songs and their best lines. A wrong line only vanishes. */
export default class Level24175 extends LineMatchLevelBase<typeof scene> {}
