import type scene from './Level-27467.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** The last slip stands where nobody reads: in the words that say how many are left. */
export default class Level27467 extends TypoHuntLevelBase<typeof scene> {}
