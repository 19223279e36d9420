import type scene from './Level-24805.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** The guest who matters sits on the floor, and gets his noodles when there is soup. */
export default class Level24805 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = { 2: { brings: ['area_8'] } } as const;
}
