import type scene from './Level-24647.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [FIRE, HOLE, BISON] = [1, 4, 6];

/** Vouchers are good for everything there but buying. For that there is the suitcase. No fire burns while it draws. */
export default class Level24647 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    [FIRE]: { when: () => this.completed.has(HOLE) },
    [BISON]: { brings: ['area_4'] },
    9: { takes: ['suitcase'], hides: ['meat'] },
  } as const;
}
