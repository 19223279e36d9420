import type scene from './Level-26594.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26594 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    love_move: {
      id: 7,
      onto: 'nan',
      lifted: () => this.updataSlot('fensi', 'aixin', 0),
      putBack: () => this.updataSlot('fensi', 'aixin', 1),
    },
  } as const;
}
