import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27299.scene.ts';

/** Fourteen points: six couples, and eight things that kept them from knowing each other. */
export default class Level27299 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly boxes = {
    nan1_koudai_box: { swipe: 'up', past: 5, brings: ['siyecao_box'] },
    siyecao_box: { id: 8, onto: 'nan1' },
    nan2_box: { id: 9, hold: 1.5 },
    nv2_head_box: { id: 10, swipe: 'up', past: 5, does: () => this.#cut() },
    nv4_xiuzi_box: { id: 11, swipe: 'left', past: 5 },
    suit: { id: 12, onto: 'nan4' },
    nan6_box: { id: 13, tap: 50 },
    book2: { id: 14, onto: 'nv6' },
    nv5_shou_box: { hold: 1.5, brings: ['nv5_huazhuangpin'] },
    nv5_huazhuangpin: { id: 15, onto: 'nv5' },
  } as const;

  /** First ten years ago, then today. */
  protected override async opening(): Promise<void> {
    this.setShown('progress', false);
    await this.tell('start');
    await this.changeScene(() => this.#today(), 1, '十年后');
    await this.tell('start2');
  }

  /** A couple turns to each other, also where he sits on the left. */
  protected override react(id: number): Promise<void> | void {
    const [she, he] = [this.seats.indexOf(`nv${id}`), this.seats.indexOf(`nan${id}`)];
    if (he < she) for (const seat of [she, he]) this.named(this.seats[seat]!).scaleX *= -1;
    return super.react(id);
  }

  /** The scissors fall to the ground. */
  #cut(): void {
    const scissors = this.at('jiandao');
    scissors.position = scissors.parent!.toLocal(this.at('nv2_head_box').worldMiddle);
    scissors.active = true;
    this.glide('jiandao', { x: -20, y: -600 });
  }

  #today(): void {
    this.hide('scene1');
    this.setShown('progress', true);
  }
}
