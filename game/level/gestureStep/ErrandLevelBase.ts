import type { Scene } from '../../common/scene.ts';
import { RegisterEventLevelBase } from '../eventScene/RegisterEventLevelBase.ts';

/** Errands in chapters, one after the other: taps are quicker, swipes shorter and long presses longer than elsewhere. */
export class ErrandLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  protected override readonly holdSeconds: number = 2;
  protected override get offer(): string {
    return '点击复活按钮恢复到错误操作前';
  }
}
