import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26020.scene.ts';

/** Twelve hoops, all alike, and somebody for each of them, though some have to be found first. */
export default class Level26020 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    hoops: this.spots({
      1: 'spider',
      2: 'area2',
      3: 'dog',
      4: 'mama',
      5: 'shen',
      6: 'area6',
      7: 'area7',
      8: 'nver',
      9: 'penguin',
      10: 'fish',
      11: 'wang',
      12: 'area12',
    }),
    click6: { brings: ['area6'] },
    USlide7: { swipe: 'up', brings: ['area7'] },
    DSlide8: { swipe: 'down', brings: ['nver'] },
    click9: { brings: ['fridge', 'penguin'] },
    LSlide11: { swipe: 'left', brings: ['landing', 'wang'] },
    LSlide12: {
      id: 13,
      swipe: 'left',
      stays: true,
      brings: ['area12'],
      does: () => void this.glide('LSlide12', { x: -165 }),
    },
  } as const;

  /** Nobody wonders about the worm and the penguin once they are seen. */
  protected override isWished(step: number) {
    return !(step === 7 && this.at('area7').active) && !(step === 9 && this.at('penguin').active);
  }

  /** A hoop goes round whoever wears it. */
  protected override takeStep(id: number): Promise<void> {
    this.setShown(`behind_${id}`, true);
    if (id === 2) this.glide('baba', { y: -240 }); // he has only peeped in
    return super.takeStep(id);
  }
}
