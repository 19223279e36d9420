import type { TipId } from '../../level3/ZcTipHelper.ts';
import type scene from './Level-26789.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** How far she is out of the water after each of the first steps. */
const HEIGHTS = [-700, -600, -500, -395] as const;
const ABOVE_HER = 600;

export default class Level26789 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    bag_move: { swipe: 'up', does: () => this.#open() },
    thread: { onto: '毛线团', does: () => this.reveal('毛衣', '毛线团') },
  } as const;

  #open() {
    this.hide('zhentou');
    this.show('thread');
  }

  /** Once the bag is open, the needle goes to the wool. */
  protected override wayTo(step: TipId) {
    const way = super.wayTo(step);
    const needle = way && !way.isInSight ? this.wayWith('thread') : undefined;
    return needle ? { ...needle, isInSight: false } : way;
  }

  protected override dress(name: string) {
    super.dress(name);
    const y = HEIGHTS[this.curStep];
    if (y !== undefined) this.glide('renyu', { y });
  }

  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    this.at('renyu_talk').y = this.at('renyu').y + ABOVE_HER;
  }
}
