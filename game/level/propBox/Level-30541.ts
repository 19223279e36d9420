import type scene from './Level-30541.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const OUT_OF_THE_WELL = 4;
const SMOKE_SECONDS = 0.8;

/** Five taps, four pulls, five strokes. A fifth pull costs him his trousers, and then he sits in the well again. */
export default class Level30541 extends PropBoxLevelBase<typeof scene> {
  protected override readonly deeds = { 2: () => this.#appears() };

  async #appears(): Promise<void> {
    this.playSound('slide');
    this.show('yan');
    await this.playFadeOutAnim('yan', SMOKE_SECONDS);
  }

  protected override updateRoleState() {
    if (this._curPropId === OUT_OF_THE_WELL - 1) this.mistakes.begins(this.moment(), true);
  }
}
