import type scene from './Level-31308.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** What they say can't be heard, only seen. */
export default class Level31308 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    boli_box: { id: 4, swipe: 'right' },
  } as const;
}
