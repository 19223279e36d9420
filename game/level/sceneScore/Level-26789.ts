import type scene from './Level-26789.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** How far she is out of the water after each of the first steps. */
const HEIGHTS = [-700, -600, -500, -395] as const;

export default class Level26789 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    bag_move: { swipe: 'up', hides: ['zhentou'], brings: ['thread'] },
    thread: { onto: '毛线团', brings: ['毛衣'] },
  } as const;
  /** A card that is pulled goes home. */
  protected override get pullChooses() {
    return false;
  }

  protected override dress(name: string) {
    super.dress(name);
    const y = HEIGHTS[this.curStep];
    if (y !== undefined) this.glide('renyu', { y });
  }
}
