import type scene from './Level-26874.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Two ask, and a good excuse leaves both without a word. */
export default class Level26874 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    rili_box: { id: 5, swipe: 'up', does: () => this.show('sunday') },
  } as const;
}
