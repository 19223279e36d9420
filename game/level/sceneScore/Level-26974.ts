import type scene from './Level-26974.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26974 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = { toukui: { id: 8, onto: 'nan' } } as const;

  /** Without a helmet nobody gets as far as the wedding. */
  protected override get lastWords() {
    return this.myChoose.includes('did8') ? 'lose' : 'fa';
  }
}
