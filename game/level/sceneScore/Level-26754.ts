import type scene from './Level-26754.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const HEAD = 4;

export default class Level26754 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    rubbish: { swipe: 'any', after: 100, brings: ['hero_toy'] },
    hero_toy: { id: 1, onto: 'zhan_a' },
    model: { id: 6, onto: 'zhan_a' },
  } as const;

  /** With a head it speaks from higher up. */
  protected override dress(name: string) {
    super.dress(name);
    if (this.curStep === HEAD) this.at('ji_talk').y = 225;
  }
}
