import { GoodAndBadLevelBase } from './GoodAndBadLevelBase.ts';
import type scene from './Level-29528.scene.ts';

/** The driver knows who has the carrot. */
export default class Level29528 extends GoodAndBadLevelBase<typeof scene> {
  protected override readonly clue = [9, 1] as const;
}
