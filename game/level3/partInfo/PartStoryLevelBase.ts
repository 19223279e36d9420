import type { Scene } from '../../common/scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Told by its scene and its boxes: the lines "start", "start2" … open it, and "win", "win2" … close it, after a trap "lose". */
export abstract class PartStoryLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  protected async initSk(): Promise<void> {
    await this.uncover();
    await this.tell('start', 'start2', 'start3');
    this.state = 'waitTouch';
  }

  protected async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3', 'win4', 'win5');
    this.suc();
  }

  protected override async loseAnim(trap: number): Promise<void> {
    this.state = 'over';
    await this.tell('lose', 'lose2');
    await super.loseAnim(trap);
  }
}
