import { tween } from '../../../engine/tween.ts';
import { LaneRunnerLevelBase } from './LaneRunnerLevelBase.ts';
import type scene from './Level-27891.scene.ts';

/** Two old people race for free eggs. The runner keeps his lane until he is told to change it. */
export default class Level27891 extends LaneRunnerLevelBase<typeof scene, 'mainRole'> {
  protected override readonly outcomes = {
    2: { 1: { shows: ['fengshan'] }, 2: { shows: ['san'] } },
    3: { 1: { shows: ['zhangyu'], hides: ['shoes'] }, 2: { shows: ['huojian'] } },
    4: { 1: { shows: ['guo'] }, 2: { shows: ['lanzi'] } },
    5: { 1: { shows: ['huaban'] }, 2: { shows: ['guaizhang'] } },
    6: { 0: { shows: ['penshe'] } },
  } as const;
  override readonly rightAddValList = [10, 10, 10, 10, 10, 30];
  protected override get offer() {
    return '点击复活按钮复活到错误操作前';
  }
  lane: 1 | 2 = 1;

  protected override async ready(): Promise<void> {
    this.setShown('numBox', false);
    await this.speak('begin', 'begin_2');
    this.playLevelSound('gun_start');
    this.setShown('numBox', true);
    this.playAnimation('mainRole', 'animation');
    this.playAnimation('nan2', 'animation');
  }
  protected override async opening(): Promise<void> {
    await super.opening();
    await super.toSeat(1);
  }

  protected override updateWall(): void {
    this._roleSeat = this.lane;
    super.updateWall();
  }
  protected override takeSeat(seat: 1 | 2): void {
    this.lane = seat;
    super.takeSeat(seat);
  }
  protected override async toSeat(seat: 0 | 1 | 2): Promise<void> {
    if (seat !== 0) await super.toSeat(seat);
  }

  protected override wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    super.wear(step, taken);
    if (taken === 0) super.toSeat(0);
  }

  protected override resume(): void {
    this.lane = 1;
    super.resume();
    this.at('role').x = this._rolePosX[1];
  }

  /** The faster one gets away from the other. */
  protected override async goToResult(): Promise<void> {
    this.tell('over');
    await this.#getAway('role', 300);
    await super.goToResult();
  }
  #getAway(first: 'role' | 'nan2', y: number): Promise<void> {
    return tween(this.at(first)).to(1.2, { y, scale: 0.3 }, 'quadIn').start().done();
  }
  protected override async loseAnim(): Promise<void> {
    await this.#getAway('nan2', 120);
    await this.speak('lost');
  }
  protected override celebrate(): Promise<void> {
    return this.speak('win0', 'win1');
  }
}
