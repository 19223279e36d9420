import type scene from './Level-27559.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

const MASK_SECONDS = 0.2;

/** Nobody learns before the end whose face was a mask. */
export default class Level27559 extends SeatedPairJudgeLevelBase<typeof scene> {
  protected override async winAnim() {
    await this.#unmask();
    await this.speak('win');
    this.playAnimation('chief', 'calls');
    await this.speak('win2', 'win3');
    this.suc();
  }

  protected override async loseAnim() {
    await this.#unmask();
    const innocent = this.at('cells').children[this.verdicts.indexOf(false)];
    if (innocent) {
      Object.assign(this.at('jail'), { x: innocent.x, y: innocent.y + 40 });
      await this.speak('innocent');
    }
    this.playAnimation('chief', 'sorry');
    await this.speak('lose');
  }

  /** One face after the other comes off. */
  async #unmask(): Promise<void> {
    const cells = this.at('cells').children;
    await this.changeScene(() => {
      this.show('endNode');
      for (const left of ['marks', 'after_drawerBox']) this.named(left).active = false;
      for (const [i, cell] of cells.entries()) {
        cell.child('cat')!.active = this.verdicts[i]!;
        cell.child('dog')!.active = !this.verdicts[i];
      }
    });
    await this.speak('faces');
    for (const cell of cells) {
      cell.child('face')!.active = false;
      this.playLevelSound('pop');
      await this.wait(MASK_SECONDS);
    }
  }
}
