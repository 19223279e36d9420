import type scene from './Level-29433.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** What slipped from her pen is the truth, and so is what she left out. */
export default class Level29433 extends TypoHuntLevelBase<typeof scene> {}
