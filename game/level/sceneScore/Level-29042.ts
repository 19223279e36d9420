import type scene from './Level-29042.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level29042 extends MakeOverLevelBase<typeof scene> {
  /** Her boots fit her thinner legs, too. */
  protected override dress(name: string): void {
    super.dress(name);
    if (name === 'duanlian' && this.myChoose.includes('yuxue')) this.change('nv', { shows: ['shouxue'] });
  }
}
