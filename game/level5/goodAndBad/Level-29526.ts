import { GoodAndBadLevelBase } from './GoodAndBadLevelBase.ts';
import type scene from './Level-29526.scene.ts';

/** The fat uncle has a note in his pocket, and it is about the bridesmaid. */
export default class Level29526 extends GoodAndBadLevelBase<typeof scene> {
  protected override readonly clue = [4, 2] as const;
}
