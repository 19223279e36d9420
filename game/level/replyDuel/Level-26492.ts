import type scene from './Level-26492.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** There is one answer that nobody gets killed for. */
export default class Level26492 extends ReplyDuelLevel<typeof scene> {
  protected override readonly losesAtOnce = true;
  protected override readonly revives = true;
  protected override readonly boxes = {
    chouti_box: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('shu_box').active,
      does: () => this.show('shu_box'),
    },
    shu_box: { id: 5 },
  } as const;
}
