import type scene from './Level-26973.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26973 extends MakeOverLevelBase<typeof scene> {
  /** A ready-made beauty: chosen by a tap, and thrown away by whoever pulls it off. */
  protected override readonly boxes = {
    jk_frame: {
      uses: [
        { swipe: 'any', after: 80, does: () => {} },
        { tap: 30, does: async () => {} },
      ],
    },
  } as const;
}
