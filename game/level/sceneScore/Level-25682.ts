import type scene from './Level-25682.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

const PETS = { left: 'gou', right: 'mao' } as const;
const GROWN = { left: { x: -190, y: -400, scale: 1.3 }, right: { x: 190, y: -400, scale: 1.3 } } as const;

/** Ten years later both have become people, and somebody has to be walked. */
export default class Level25682 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly changes = {
    7: () => this.change('gou', { shows: ['xiangquan'] }),
    15: () => this.change('gou', { shows: ['lingjie'] }),
  };

  /** They are as tall as people by then, and need none of their old things. */
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue !== 'years') return;
    for (const side of ['left', 'right'] as const) {
      const pet = PETS[side];
      for (const thing of this.at(`mask_${side}`).children) thing.active = thing.name === pet;
      Object.assign(this.at(pet), GROWN[side]);
      const end = this.endOf(side);
      if (end !== 'won') this.playAnimation(pet, end === 'lost' ? 'spoilt' : 'neglected');
    }
  }

  /** He promises to be fair. */
  protected override async opening() {
    this.state = 'checkWin';
    await super.opening();
    await this.changeScene(() => this.enterRoom(), 1);
    this.state = 'waitTouch';
  }

  protected override async winAnim() {
    await this.changeScene(() => this.#goOut(), 0.8, '第二天早上');
    this.playAnimation('gouren', 'qian');
    await super.winAnim();
  }
  #goOut(): void {
    this.show('zhuren', 'shengzi');
    this.hide('border');
  }
}
