import type { Point } from '../../../engine/geometry.ts';
import type scene from './Level-28066.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const [STRAW, PIPE, BAG, SMOKE, WIRE] = [1, 2, 3, 9, 12];
/** So long everybody sees that she has been caught before he says so. */
const CAUGHT_SECONDS = 1.5;

/** Nine things let her breathe at the bottom of a pool. Whatever lifts her, lights up or sneezes gives her away. */
export default class Level28066 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  /** She has stuck it into her hair. */
  protected override readonly boxes = {
    xiguan: {
      id: 1,
      onto: 'nv_box',
      lifted: () => this.change('nv', { hides: ['cha'] }),
      putBack: () => this.change('nv', { shows: ['cha'] }),
    },
  } as const;
  /** The last step that was done. */
  deed = 0;
  protected override async sayStep(id: number): Promise<void> {
    this.deed = id;
    if (id === SMOKE) this.under = this.at('nv').position;
    await super.sayStep(id);
    if (id !== SMOKE) return;
    await this.glide('nv', this.under!, 0.4);
    this.#calm();
  }
  /** Her place under water, while she has come up behind the smoke. */
  protected under: Point | undefined;
  #calm() {
    this.under = undefined;
    this.playAnimation('nan', 'animation');
  }
  /** A revive finds her down again. */
  protected override resume() {
    super.resume();
    if (!this.under) return;
    this.at('nv').position = this.under;
    this.#calm();
  }
  /** Electricity is quicker than he is. */
  protected override async loseAnim(): Promise<void> {
    if (this.deed === WIRE) return;
    this.follow('caught');
    await this.wait(CAUGHT_SECONDS);
    await super.loseAnim();
  }

  /** A wider pipe is missed after the straw, and the straw not while she drinks through the one of the bag. */
  protected override isWished(step: number) {
    return step === PIPE ? this.isDone(STRAW) : step !== STRAW || this.deed !== BAG;
  }

  /** The bar shows how much patience he has left. */
  protected override showProgress(): void {
    this.fillBar(1 - this.curScore / this.totalScore, '');
  }
}
