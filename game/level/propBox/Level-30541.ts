import type scene from './Level-30541.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';
import { unroll } from './unroll.ts';

const OUT_OF_THE_WELL = 4;
const SMOKE_SECONDS = 0.8;

/** Five taps, four pulls, five strokes. A fifth pull costs him his trousers, and then he sits in the well again. */
export default class Level30541 extends PropBoxLevelBase<typeof scene> {
  protected override readonly deeds = { 1: () => this.#unrolls(), 2: () => this.#appears() };

  /** The cloth falls out of the umbrella, and behind it she vanishes. */
  async #unrolls(): Promise<void> {
    const her = this.named('before_1');
    this.named('po').active = false;
    her.active = true;
    await unroll(this.named('bu'));
    her.active = false;
  }

  async #appears(): Promise<void> {
    this.playSound('slide');
    this.show('yan');
    await this.playFadeOutAnim('yan', SMOKE_SECONDS);
  }

  protected override updateRoleState() {
    if (this._curPropId === OUT_OF_THE_WELL - 1) this.mistakes.begins(this.moment(), true);
  }
}
