import type scene from './Level-29440.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** One stroke less, and mother is a horse. */
export default class Level29440 extends TypoHuntLevelBase<typeof scene> {}
