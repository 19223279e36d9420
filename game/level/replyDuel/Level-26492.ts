import type scene from './Level-26492.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Everything that the cat has done can be explained, until it meows, and until somebody wants to lie down on it. */
export default class Level26492 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'animation', talk: 'animation1' };
  protected override readonly boxes = {
    chouti_box: {
      swipe: 'down',
      stays: true,
      when: () => this.curStep === 7 && !this.at('maoer_box').active,
      brings: ['chouti', 'maoer_box'],
      does: () => {
        this.hide('erjian');
      },
    },
    maoer_box: { id: 7, onto: 'nan', does: () => this.#dressUp() },
    beizi_box: { swipe: 'up', when: () => this.curStep === 10, brings: ['mao_box'] },
    mao_box: { id: 10, onto: 'nv' },
  } as const;

  #dressUp(): void {
    for (const who of ['nan', 'nv', 'nan3'] as const) this.change(who, { shows: ['maoyi', 'maoer', 'maowei'] });
    this.show('heying');
  }

  /** He has found it, and it has found him. */
  protected override async loseAnim(): Promise<void> {
    await this.tell('lose');
    this.show('zhuahen');
    this.playSound('zhua');
    await this.tell('lose2');
  }
}
