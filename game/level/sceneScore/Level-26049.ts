import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-26049.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const DRAW_SECONDS = 1;

export default class Level26049 extends MakeOverLevelBase<typeof scene> {
  /** In the end everybody compares her with the portrait: no bubble covers it. */
  override get overhead(): readonly Node[] {
    return this.isDecided ? [...super.overhead, this.at('hua')] : super.overhead;
  }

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
