import type scene from './Level-24647.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** Vouchers are good for everything there but buying. For that there is the suitcase. */
export default class Level24647 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = { 9: { takes: ['suitcase'], hides: ['meat'] } } as const;
}
