import type scene from './Level-29605.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** One stroke lies between a kind word and an insult. */
export default class Level29605 extends TypoHuntLevelBase<typeof scene> {}
