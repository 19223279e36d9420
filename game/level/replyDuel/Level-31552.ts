import type scene from './Level-31552.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Two ask who are both herself. */
export default class Level31552 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    bao_box: {
      swipe: 'up',
      stays: true,
      when: () => !this.at('kouhong_box').active,
      does: () => this.show('kouhong_box'),
    },
    kouhong_box: { id: 4, onto: 'xiaoqu' },
  } as const;
}
