import type scene from './Level-31806.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** The parts of the video that begin after a step. */
const NEXT: { readonly [step: number]: 'stove' | 'plate' } = { 6: 'stove', 14: 'plate' };

const STIRRED = 4;

/** As the video has it, from the bowl into the pan and onto the plate. Who leaves something out has lost. */
export default class Level31806 extends PropBoxLevelBase<typeof scene> {
  protected override readonly isRecipe = true;

  protected override async updateRoleState(): Promise<void> {
    if (this._curPropId === STIRRED) await this.#emptyBowl();
    const part = NEXT[this._curPropId];
    if (part) await this.changeScene(() => this.#turnTo(part));
  }
  /** What was stirred is taken away, and the bowl comes back. */
  async #emptyBowl(): Promise<void> {
    const { x } = this.at('wan');
    await this.glide('wan', { x: x - 700 }, 0.2);
    this.follow('empty');
    await this.wait(0.1);
    await this.glide('wan', { x }, 0.2);
  }
  #turnTo(part: 'stove' | 'plate'): void {
    this.opened.push(part);
    this.follow(part);
    this.show(...this.broughtBy(part));
  }
}
