import type scene from './Level-24647.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [FIRE, CHIEF, HOLE, BISON, MAMMOTH] = [1, 3, 4, 6, 7];

/** Vouchers are good for everything there but buying. For that there is the suitcase. While it draws, no fire burns, no nose stays dry, and no mammoth is hot. */
export default class Level24647 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    [FIRE]: { when: () => this.completed.has(HOLE) },
    [CHIEF]: { when: () => this.completed.has(HOLE) },
    [MAMMOTH]: { when: () => this.completed.has(FIRE) },
    [BISON]: { brings: ['area_4'] },
    9: { takes: ['suitcase'], hides: ['meat', 'area_10', 'sellerSk'] },
  } as const;
}
