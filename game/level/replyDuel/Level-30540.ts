import type scene from './Level-30540.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever frightens her has to become harmless. */
export default class Level30540 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    huoji_box: { id: 5, onto: 'shou' },
  } as const;
}
