import type scene from './Level-28619.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each answer is about what everybody in the house knows. */
export default class Level28619 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    shandian_box: { id: 5, onto: 'yunduo', does: () => this.show('yu') },
  } as const;
}
