import type scene from './Level-26119.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** Behind the mirror there is room, and the last place is taken already. */
export default class Level26119 extends MakeoverLevelBase<typeof scene> {
  protected override readonly boxes = {
    jingzi: { swipe: 'any', does: () => this.show('area_4') },
    shuixiang: { swipe: 'any', does: () => this.show('area_8') },
  } as const;
}
