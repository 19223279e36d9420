import type scene from './Level-26374.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26374 extends MakeOverLevelBase<typeof scene> {
  protected override readonly hitWith = ['lose2'];
  protected override readonly boxes = { candle: { id: 5, onto: 'nv' } } as const;
}
