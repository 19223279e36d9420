import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import type scene from './Level-26120.scene.ts';

const HIS = [1, 2, 3, 4, 5, 6, 10] as const;
const HERS = [7, 8, 9] as const;
const SLIM = 9;
const BEYOND = 700;

/** With his seventh gift he looks at her. */
export default class Level26120 extends PropBoxLevelBase<typeof scene> {
  /** She runs out, comes back slimmer, and tells of it. */
  protected override async react(id: number) {
    if (id === SLIM) {
      const { x } = this.at('fupo');
      await this.glide('fupo', { x: BEYOND }, 0.4);
      this.follow(`${SLIM}`);
      this.change('fupo', { hides: ['yi'], shows: ['yi2'] });
      await this.glide('fupo', { x }, 0.4);
    }
    await super.react(id);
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
