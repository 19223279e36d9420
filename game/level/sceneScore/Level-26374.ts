import type scene from './Level-26374.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26374 extends MakeOverLevelBase<typeof scene> {
  protected override readonly hitWith = ['lose2'];
  protected override readonly boxes = { candle: { id: 5, onto: 'nv' } } as const;

  /** The hair that is left grows with her. */
  protected override dress(name: string): void {
    super.dress(name);
    if (name !== 'dangao' || this.myChoose.includes('tidao')) return;
    this.change('nv', { shows: ['maotui_yuan'] });
    if (this.myChoose.includes('shengfa')) this.change('nv', { shows: ['maoshou_yuan'] });
  }
}
