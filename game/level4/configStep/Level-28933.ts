/*
 * Moves the queue up after a good answer: the first live guest walks out and is switched off while
 * the others each take the place ahead, all at the same time.
 */
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28933.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

const EXIT = { x: -420, y: -400, opacity: 0 };

export default class Level28933 extends WordGridLevelBase<typeof scene> {
  /** The guest who was served walks out, and everybody behind moves up. */
  protected override async answeredWell(): Promise<void> {
    const queue = this.named('queue').children.filter(one => one.live);
    const places = queue.map(({ position }) => position);
    await Promise.all(
      queue.map(async (who, i) => {
        const figure = who.get(Skeleton)!;
        figure.play('walk');
        // For the first guest places[-1] is undefined, so EXIT steps in and he fades while
        // walking.
        await tween(who)
          .to(1, places[i - 1] ?? EXIT)
          .start()
          .done();
        figure.play('animation');
        who.active = i > 0;
      }),
    );
  }
}
