import type scene from './Level-26594.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26594 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    love_move: {
      id: 7,
      onto: 'nan',
      lifted: () => this.change('fensi', { hides: ['aixin'] }),
      putBack: () => this.change('fensi', { shows: ['aixin'] }),
    },
  } as const;
}
