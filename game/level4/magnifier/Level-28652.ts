import type scene from './Level-28652.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

const DOOR_SECONDS = 0.8;
const OPEN = 190;

/** The doors open on each floor. Who is let in stays, and the last one needs no verdict when all others were right. */
export default class Level28652 extends UnderGlassLevelBase<typeof scene> {
  protected override readonly away = { x: 0, opacity: 0 };

  protected override async updateStep(step: number, isTold?: boolean): Promise<void> {
    this.setText('floor', `${this.maxStep - step + 2}`);
    const hasCome = super.updateStep(step, isTold);
    this.#moveDoors(1);
    await hasCome;
  }

  protected override get endsByItself(): boolean {
    return this.curStep === this.maxStep && this.mistakes.made === 0;
  }

  protected override async finishStep(right: boolean): Promise<void> {
    await this.#moveDoors(-1);
    this.setText('floor', `${this.maxStep - this.curStep + 1}`);
    await super.finishStep(right);
  }

  async #moveDoors(way: 1 | -1): Promise<void> {
    const [left, right] = [this.at('doorLeft').x, this.at('doorRight').x];
    this.glide('doorLeft', { x: left - way * OPEN }, DOOR_SECONDS);
    await this.glide('doorRight', { x: right + way * OPEN }, DOOR_SECONDS);
  }
}
