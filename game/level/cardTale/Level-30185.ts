import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-30185.scene.ts';

/** Nobody can sleep before the other shoe has dropped. */
export default class Level30185 extends MakeOverLevelBase<typeof scene> {
  protected override readonly leaver = 'nv';
  protected override readonly boxes = { xie: { id: 8, onto: 'action1' } } as const;

  /** The dog has to smell it first, or to pull. */
  protected override dress(name: string): void {
    super.dress(name);
    this.after(1, () => this.cue(`then_${name}`));
  }
}
