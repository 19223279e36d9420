/*
 * Adds a small shake of both people to the usual reaction to a step, except for a trap. The shakes
 * are started and not awaited, so the promise returned is that of the base class alone.
 */
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29770.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Both are shaken by whatever comes. */
export default class Level29770 extends PropBoxLevelBase<typeof scene> {
  protected override react(id: number): Promise<void> {
    if (!this.isTrap(id)) for (const who of ['yisheng', 'mainRole'] as const) this.#shake(who);
    return super.react(id);
  }

  #shake(who: 'yisheng' | 'mainRole'): void {
    // x is read once, before anything moves, so the swing goes 5 right, back, 5 left and back, 0.6
    // seconds in all, and ends exactly where it began.
    const { x } = this.at(who);
    tween(this.at(who))
      .to(0.15, { x: x + 5 })
      .to(0.15, { x })
      .to(0.15, { x: x - 5 })
      .to(0.15, { x })
      .start();
  }
}
