import { tween } from '../../../engine/tween.ts';
import type scene from './Level-26049.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const DRAW_SECONDS = 1;

export default class Level26049 extends MakeOverLevelBase<typeof scene> {
  /** It comes on the paper while he draws. */
  protected override dress(name: string): void {
    const portrait = this.figure('lian');
    const { shows } = this.cards[name]!;
    const ink = {
      get share() {
        return portrait.slotAlpha(shows[0]!);
      },
      set share(share) {
        for (const feature of shows) portrait.setSlot(feature, share);
      },
    };
    tween(ink, portrait.node).to(DRAW_SECONDS, { share: 1 }).start();
  }
}
