import type scene from './Level-24647.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [FIRE, CHIEF, HOLE, HUNTER, BISON, MAMMOTH, WOMAN] = [1, 3, 4, 5, 6, 7, 8];

/** Vouchers are good for everything there but buying. For that there is the suitcase. While it draws, no fire burns, no nose stays dry, and no mammoth is hot. She wears nothing that nobody has worn before. */
export default class Level24647 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    [FIRE]: { when: () => this.completed.has(HOLE) },
    [CHIEF]: { when: () => this.completed.has(HOLE) },
    [MAMMOTH]: { when: () => this.completed.has(FIRE) },
    [WOMAN]: { when: () => this.completed.has(HUNTER) },
    [BISON]: { brings: ['area_4'] },
    9: { takes: ['suitcase'], hides: ['meat', 'area_10', 'sellerSk'] },
  } as const;
}
