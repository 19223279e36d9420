import type scene from './Level-25619.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [DOCTOR, RAT, LIFT, DOCTOR_OUT, RAT_OUT, LIFT_TOO_EARLY] = [1, 5, 8, 11, 12, 13];
const BUNDLE = 10_000;

/** Death sits in the clinic and takes the doctors along. He is afraid of one thing: a rat with a diploma. */
export default class Level25619 extends RenovationLevelBase<typeof scene> {
  siShenIshere = true;

  protected override readonly reactions = {
    [DOCTOR]: { brings: ['doctorDrag'] },
    [RAT]: { brings: ['ratDrag'] },
  } as const;

  protected override readonly boxes = {
    nainaoDrag: { onto: 'area_10', hides: ['area_10'], brings: ['pa_5', 'area_5'] },
    ratDrag: {
      id: RAT_OUT,
      onto: 'zuoTarget',
      lifted: () => this.hide('new_5'),
      putBack: () => this.show('new_5'),
      does: () => this.#chase(),
    },
    doctorDrag: {
      id: DOCTOR_OUT,
      onto: 'zuoTarget',
      when: () => this.siShenIshere,
      lifted: () => this.hide('new_1'),
      putBack: () => this.show('new_1'),
    },
  } as const;

  override onLoad(): void {
    super.onLoad();
    this.hide('pa_5');
  }

  protected override trapFor(id: number) {
    return id === LIFT && this.siShenIshere ? LIFT_TOO_EARLY : undefined;
  }

  /** Only Death waits for the lift. */
  protected override isWished(): boolean {
    return this.siShenIshere;
  }

  /** A bundle of notes is gone with each step that was paid for. */
  protected override finishByIndex(id: number): void {
    const left = this.at('gold').children.filter(({ active }) => active).length;
    this.setText('funds', `当前资金 ${left * BUNDLE}`);
    super.finishByIndex(id);
  }

  /** The expert comes out of the lift into the arms of Death. */
  protected override async loseAnim(trap?: number): Promise<void> {
    const isFetched = trap === LIFT_TOO_EARLY ? this.#fetchExpert() : undefined;
    await super.loseAnim(trap);
    await isFetched;
  }
  async #fetchExpert(): Promise<void> {
    this.show('expert');
    await this.wait(1);
    await this.playFadeOutAnim('expert', 0.6);
  }

  async #chase(): Promise<void> {
    this.siShenIshere = false;
    this.show('laoshu_5');
    this.playAnimation('sishen', 'animation4');
    await this.speak('flees');
    await Promise.all([this.glide('sishen', { x: -520 }, 0.6), this.playFadeOutAnim('sishen', 0.6)]);
  }
}
