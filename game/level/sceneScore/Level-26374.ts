import type scene from './Level-26374.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const WIPED_SECONDS = 1;

export default class Level26374 extends MakeOverLevelBase<typeof scene> {
  protected override readonly hitWith = ['lose2'];
  protected override readonly boxes = { candle: { id: 5, onto: 'nv' } } as const;

  /** The towel lies on her face for a moment. The hair that is left grows with her. */
  protected override dress(name: string): void {
    super.dress(name);
    if (name === 'mianmo') {
      this.change('nv', { shows: ['bengdai'] });
      this.after(WIPED_SECONDS, () => this.change('nv', { hides: ['bengdai'] }));
    }
    if (name !== 'dangao' || this.myChoose.includes('tidao')) return;
    this.change('nv', { shows: ['maotui_yuan'] });
    if (this.myChoose.includes('shengfa')) this.change('nv', { shows: ['maoshou_yuan'] });
  }
}
