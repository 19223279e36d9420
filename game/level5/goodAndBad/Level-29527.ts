import { GoodAndBadLevelBase } from './GoodAndBadLevelBase.ts';
import type scene from './Level-29527.scene.ts';

/** The student has seen the cook wink. */
export default class Level29527 extends GoodAndBadLevelBase<typeof scene> {
  protected override readonly clue = [5, 1] as const;
}
