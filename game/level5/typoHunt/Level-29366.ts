import type scene from './Level-29366.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** The earth has slipped out of the ground that he fell on. */
export default class Level29366 extends TypoHuntLevelBase<typeof scene> {}
