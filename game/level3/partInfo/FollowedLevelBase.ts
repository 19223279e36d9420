import type { Node } from '../../../engine/node.ts';
import { stage } from '../../../engine/stage.ts';
import { tween } from '../../../engine/tween.ts';
import type { Scene } from '../../common/scene.ts';
import { QueueLevelBase } from './QueueLevelBase.ts';

const WALK_SECONDS = 1.2;
const FADE_SECONDS = 0.8;

/**
 * "nvSk" wants to go home, and a row of others hops after her. Whenever one of them has had enough she walks on, and comes out
 * where she was. The lines "again" and "stay" are said there each time.
 */
export abstract class FollowedLevelBase<S extends Scene = Scene> extends QueueLevelBase<S> {
  protected override async initSk(): Promise<void> {
    await this.uncover();
    await this.tell('start');
    await this.walkOn();
  }

  /** The place looks a little different each time. */
  protected arrives(): void {}

  protected async walkOn(): Promise<void> {
    this.state = 'checkWin';
    this.nextStep();
    const walkers = [this.named('nvSk'), this.named('roleLayer')];
    const homes = walkers.map(({ x }) => x);
    const go = (by: number) =>
      Promise.all(
        walkers.map((node, i) =>
          tween(node)
            .to(WALK_SECONDS, { x: homes[i]! + by })
            .start()
            .done(),
        ),
      );
    this.acts(walkers[0]!, 'walks');
    for (const role of this.queue) this.acts(role, 'follows');
    await go(stage.width);
    await this.showTransition(
      () => {
        for (const [i, node] of walkers.entries()) node.x = homes[i]! - stage.width;
        this.arrives();
      },
      0.1,
      0.2,
    );
    await go(0);
    for (const node of [walkers[0]!, ...this.queue]) this.acts(node, 'animation');
    this.state = 'waitTouch';
    await this.tell('again', 'stay');
  }

  protected override async leaves(role: Node): Promise<void> {
    await tween(role).to(FADE_SECONDS, { opacity: 0 }).start().done();
  }

  protected override checkWin(): void {
    super.checkWin();
    if (this.state === 'waitTouch') this.walkOn();
  }
}
