import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import type scene from './Level-26120.scene.ts';

const HIS = [1, 2, 3, 4, 5, 6, 10] as const;
const HERS = [7, 8, 9] as const;
const SLIM = 9;

/** With his seventh gift he looks at her. */
export default class Level26120 extends PropBoxLevelBase<typeof scene> {
  /** She runs out, and comes back slimmer. */
  protected override async updateRoleState() {
    if (this._curPropId !== SLIM) return;
    this.change('fupo', { hides: ['yi'], shows: ['yi2'] });
    await this.glide('fupo', { x: 110 }, 0.4);
  }

  protected override isFinish() {
    return HIS.every(id => this.completed.has(id));
  }
  protected override async finish() {
    const missing = HERS.find(id => !this.completed.has(id));
    if (missing) await this.mistake(`您的操作已失误，要先${this.row(missing)!.tips}`);
    return super.finish();
  }
}
