import type scene from './Level-30008.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const [BACK, HAIR, BLOWN] = [1, 5, 11];

/** The towel is needed twice: for her hair, and on the broom for her back. */
export default class Level30008 extends PropBoxLevelBase<typeof scene> {
  protected override readonly deeds = {
    [BLOWN]: () => this.change('mainRole', { shows: ['zhamao'], hides: ['before_9', 'before_5'] }),
  };

  /** She has let go of it by now. */
  protected override updateRoleState(): void {
    const isTowel = [BACK, HAIR].includes(this._curPropId);
    if (isTowel && !this.isDone(BACK, HAIR)) this.putBack('maojin');
  }
}
