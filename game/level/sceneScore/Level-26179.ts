import type scene from './Level-26179.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** Two buttons ask for one of them. Nobody says that they can't be pushed into one. */
export default class Level26179 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    btn1: {
      uses: [
        { onto: 'btn3', does: () => this.#takeBoth() },
        { tap: 30, stays: true, does: () => this.chooseOne(105) },
      ],
    },
    btn3: {
      uses: [
        { onto: 'btn1', does: () => this.#takeBoth() },
        { tap: 30, stays: true, does: () => this.chooseOne(106) },
      ],
    },
    btn2: { id: 100, tap: 30, does: () => this.#takeIn() },
  } as const;
  protected override readonly changes = {
    6: () => this.change('bao', { shows: ['yifu'] }),
    11: () => this.change('huli', { shows: ['yifu'] }),
  };

  override onLoad(): void {
    super.onLoad();
    this.hide('moneyLayer');
  }

  #takeBoth(): void {
    this.hide('btn1', 'btn3');
    this.show('btn2');
  }

  async #takeIn(): Promise<void> {
    this.show('moneyLayer');
    await this.tell('both');
  }

  protected override async winAnim() {
    await this.changeScene(() => this.show('laoren'), 0.8, '五十年后');
    await super.winAnim();
  }
}
