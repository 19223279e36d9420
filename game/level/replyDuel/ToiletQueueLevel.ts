import { tween } from '../../../engine/tween.ts';
import type { Scene } from '../../common/scene.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';
import { DUEL_ACTS } from './ReplyDuelLevel.ts';

/** She looks smaller in the door. */
const FAR = 0.7;

/** Everybody before her in the queue has gone, and whoever was in there runs out. Then she goes in. */
export class ToiletQueueLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = DUEL_ACTS;

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2');
    const her = this.named('after_start');
    const door = this.named('before_win').worldBox();
    const threshold = her.parent!.toLocal({ x: door.x + door.width / 2, y: door.y });
    await tween(her)
      .to(1, { ...threshold, scaleX: her.scaleX * FAR, scaleY: her.scaleY * FAR })
      .start()
      .done();
    await this.tell('win3');
    this.suc();
  }
}
