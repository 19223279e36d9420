import type scene from './Level-26969.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const [HOME, SCHOOL] = [2, 3];

export default class Level26969 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    scissors: {
      id: 110,
      onto: 'zuoyeben',
      when: () => this.haveSlot('zuoyeben', 'tou1' as never),
      does: () => this.#cut(),
    },
  } as const;
  protected override readonly scenes = {
    [HOME]: () => this.show('zuoyeben', 'scissors'),
    [SCHOOL]: () => this.hide('scissors'),
  };

  protected override async opening() {
    this.state = 'checkWin';
    await this.speak('10001', '10002');
    await this.goTo(HOME);
    this.state = 'checkWin';
    await this.speak('10004');
    this.nextStep();
  }

  /** It has grown a fringe down to its label. */
  #cut() {
    this.change('zuoyeben', { hides: ['tou1'] as never, shows: ['tou4'] });
  }

  protected override async winAnim() {
    await this.goTo(SCHOOL);
    await super.winAnim();
  }
  protected override async loseAnim() {
    await this.goTo(SCHOOL);
    await super.loseAnim();
  }
}
