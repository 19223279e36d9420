import type scene from './Level-30065.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He has to be kept from helping. */
export default class Level30065 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    bao_box: {
      swipe: 'up',
      stays: true,
      when: () => !this.at('yaoshi_box').active,
      does: () => this.show('yaoshi_box'),
    },
    yaoshi_box: { id: 4, onto: 'men', does: () => this.#open() },
  } as const;

  #open(): void {
    this.hide('guan');
    this.show('kai');
  }
}
