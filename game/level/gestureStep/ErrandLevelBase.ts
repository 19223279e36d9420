import type { Point } from '../../../engine/geometry.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { RegisterEventLevelBase } from '../eventScene/RegisterEventLevelBase.ts';

/** People in a door at the back look smaller than in the room. */
const FAR = 0.75;
const WALK_SECONDS = 0.5;

/** Errands in chapters, one after the other: taps are quicker, swipes shorter and long presses longer than elsewhere. */
export class ErrandLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  protected override readonly holdSeconds: number = 2;
  protected override get offer(): string {
    return '点击复活按钮恢复到错误操作前';
  }

  /** Comes from a door in the back wall to his place. */
  protected async comeIn(name: NodeName<S>, door: Point): Promise<void> {
    const who = this.at(name);
    const { x, y, scale } = who;
    Object.assign(who, { ...door, scale: scale * FAR, active: true });
    await tween(who).to(WALK_SECONDS, { x, y, scale }).start().done();
  }
  protected async goOut(name: NodeName<S>, door: Point): Promise<void> {
    const who = this.at(name);
    const { x, y, scale } = who;
    await tween(who)
      .to(WALK_SECONDS, { ...door, scale: scale * FAR })
      .start()
      .done();
    Object.assign(who, { x, y, scale, active: false });
  }
}
