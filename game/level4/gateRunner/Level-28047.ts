import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import type { NodeName } from '../../common/scene.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type { Taken } from './run.ts';

const [LANE, SWIPE, SECONDS, ASIDE] = [150, 20, 0.3, 200];

/**
 * A cart gets faster with every odd thing, and a child is in a hurry.
 * A swipe takes it to a lane, and each wall back to the middle.
 */
export default class Level28047 extends GateRunnerLevelBase {
  protected override steer(handle: Node): void {
    const swipe = (touch: Touch) => {
      const way = touch.at.x - touch.startAt.x;
      const isSwipe = Math.abs(way) >= SWIPE && !this.isPulled(touch, handle);
      if (!this.takesTouches || !isSwipe) return;
      this.stopGuideAnimAction();
      this.#drive(Math.sign(way) * LANE);
    };
    handle.on('touchStart', () => this.answered(), this); // also where it is in its lane already
    handle.on('touchMove', swipe, this);
  }
  protected lane = 0;
  #drive(x: number): void {
    this.answered();
    if (x === this.lane) return;
    this.lane = x;
    this.glide('role', { x }, SECONDS);
  }

  protected override updateValue(delta: number): void {
    super.updateValue(delta);
    this.setText('scoreLabel', `当前速度：${this._curValue}`);
  }

  protected override async judge(taken: Taken, line: string): Promise<boolean> {
    this.#drive(0);
    const goesOn = await super.judge(taken, line === 'short' ? `${this.curStep}_${taken}` : line); // music is music, even if he comes too late
    if (this.curStep === 1 && taken === 1) await this.#clearTheRoad();
    return goesOn;
  }
  /** A revive finds him in the middle, as every wall does. */
  protected override resume(): void {
    super.resume();
    this.lane = 0;
    this.at('role').x = 0;
  }
  /** Both cars make way. */
  async #clearTheRoad(): Promise<void> {
    const leaves = (name: string, way: number) => {
      const car = name as NodeName<never>;
      this.glide(car, { x: this.at(car).x + way }, 0.5);
      return this.playFadeOutAnim(car, 0.5);
    };
    await Promise.all([leaves('che1', ASIDE), leaves('che2', -ASIDE)]);
  }
}
