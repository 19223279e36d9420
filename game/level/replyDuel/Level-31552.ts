import { tween } from '../../../engine/tween.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import type scene from './Level-31552.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const SECONDS = 1;

/** Two ask the same, and words have changed in a thousand years. */
export default class Level31552 extends ReplyDuelLevel<typeof scene> {
  /** One time makes room for the other, and she steps over, with her door behind her. */
  protected override async winAnim() {
    this.hide('after_7', 'after_bao');
    const widen = (view: 'view1' | 'view2', to: { readonly width: number; readonly x: number }) =>
      tween(this.named(view)).to(SECONDS, to, 'sineInOut').start().done();
    await Promise.all([
      widen('view1', { width: LEVEL_WIDTH, x: 0 }),
      widen('view2', { width: 0, x: LEVEL_WIDTH / 2 }),
      this.glide('nv', { x: 255 }, SECONDS),
      this.glide('after_704', { x: 285 }, SECONDS),
    ]);
    await super.winAnim();
  }
}
