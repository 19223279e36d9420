import type scene from './Level-30170.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Boys can't be forbidden anything, only offered something else. */
export default class Level30170 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    bao_box: {
      swipe: 'up',
      stays: true,
      when: () => !this.at('shouji_box').active,
      does: () => this.show('shouji_box'),
    },
    shouji_box: { id: 4, onto: 'naiquyu', does: () => this.updataSlot('nai', 'phone', 1) },
  } as const;
}
