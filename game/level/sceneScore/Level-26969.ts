/*
 * Leads the book from the bedroom through its dressing to the classroom. The opening clears the
 * first room, shows the second and calls nextStep to begin the steps. Cards put on pass through
 * dress, and the scissors may cut the hair in between. Both endings take the same walk to school
 * before the base class plays its own part.
 */
import type scene from './Level-26969.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const AWAY = 600;
/**
 * curStep counts from 1, so 2 is the step of the hair.
 */
const [HAIR, HAIR_UNITS] = [2, 70];

export default class Level26969 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    scissors: {
      id: 110,
      onto: 'zuoyeben',
      // No cut before the yarn is fully there, nor again once tou1 is hidden.
      when: () => this.figure('zuoyeben').slotAlpha('tou1') === 1,
      does: () => this.#cut(),
    },
  } as const;

  protected override async opening() {
    this.state = 'checkWin';
    await this.speak('10001', '10002', '10003');
    // Not awaited, so the books and apo leave together.
    this.glide('zuoyedui', { x: this.at('zuoyedui').x - AWAY }, 0.6);
    await this.glide('apo', { x: this.at('apo').x - AWAY }, 0.6);
    await this.showTransition(() => {
      this.hide('first');
      this.show('second', 'zuoyeben', 'scissors');
    });
    await this.speak('10004');
    this.nextStep();
  }

  /** From now on it speaks above its hair. */
  protected override dress(name: string) {
    super.dress(name);
    if (this.curStep === HAIR) this.at('fengmian').y += HAIR_UNITS;
  }

  /** It has grown a fringe down to its label. */
  #cut() {
    this.change('zuoyeben', { hides: ['tou1'] as never, shows: ['tou4'] });
  }

  /** It leaves by itself. */
  async #goToSchool(says: '10005' | '10008') {
    const { x } = this.at('zuoyeben');
    await this.speak(says);
    await this.glide('zuoyeben', { x: x - AWAY }, 0.5);
    await this.showTransition(() => {
      this.hide('second', 'scissors');
      this.show('third');
    });
    // Back to where it stood, 600 to the right, now that the room has changed.
    this.at('zuoyeben').x = x;
  }

  protected override async winAnim() {
    this.change('zuoyeben', { shows: ['wenzi'] });
    await this.#goToSchool('10005');
    await super.winAnim();
  }
  /** She has no use for homework that can talk. */
  protected override async loseAnim() {
    await this.#goToSchool('10008');
    await super.loseAnim();
    this.playAnimation('nv4', 'animation3');
    await this.wait(0.3);
    await this.glide('zuoyeben', { x: -2 * AWAY });
  }
}
