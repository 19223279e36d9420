import type scene from './Level-29586.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He takes every excuse at its word. */
export default class Level29586 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    chouti_box: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('maozi_box').active,
      does: () => this.show('maozi_box'),
    },
    maozi_box: { id: 4, onto: 'tou', does: () => this.updataSlot('shi', 'mao', 1) },
  } as const;
}
