import type scene from './Level-29372.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** The wind has carried off a piece of the school. */
export default class Level29372 extends TypoHuntLevelBase<typeof scene> {}
