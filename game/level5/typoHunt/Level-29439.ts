import type scene from './Level-29439.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** He forgot to say what the thanks are. Either will do, and he sleeps through both. */
export default class Level29439 extends TypoHuntLevelBase<typeof scene> {}
