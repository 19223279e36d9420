import type scene from './Level-26973.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26973 extends MakeOverLevelBase<typeof scene> {
  /** A ready-made beauty: chosen by a tap, and thrown away by whoever pulls it off. */
  protected override readonly boxes = {
    jk_frame: {
      uses: [
        { swipe: 'any', past: 80, does: () => {} },
        { tap: 10, does: async () => this.show('jk_cloth') },
      ],
    },
  } as const;

  /** The next cards are there at once, so he says with his face what he thinks of the last one. */
  protected override verdict(isRight: boolean) {
    super.verdict(isRight, this.at('nan'));
  }
}
