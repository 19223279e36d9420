import type scene from './Level-30680.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const GIFTS = [2, 3, 4, 6, 7, 8, 9, 10, 11, 12].map(id => `gei${id}` as const);

/** Wishes are for the night, and so is all that grants them. */
export default class Level30680 extends PropBoxLevelBase<typeof scene> {
  protected override async startGame() {
    this.hide(...GIFTS, 'yifu', 'dan');
    await this.tell('start');
    await this.changeScene(() => {
      this.follow('start2');
      this.show(...GIFTS, 'yifu', 'dan');
    });
    await this.tell('start2');
    this.state = 'waitTouch';
  }

  /** Whoever is asked speaks. */
  protected override follow(cue: string) {
    const [, id] = /^yuan(\d+)$/.exec(cue) ?? [];
    if (id) this.speaker = this.named(`role${id}`);
    super.follow(cue);
  }

  protected override async winAnim() {
    this.state = 'over';
    await this.changeScene(() => this.follow('win'));
    await super.winAnim();
  }
}
