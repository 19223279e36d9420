import type scene from './Level-26611.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26611 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = { fala: { onto: 'nan', id: 11 } } as const;
}
