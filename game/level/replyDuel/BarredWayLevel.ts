import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { Scene } from '../../common/scene.ts';
import { ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/** Beside whoever is spoken to. */
const BESIDE = 128;

/**
 * Seven "visitors" stand everywhere, and the "walker" goes from one to the next. Whoever has
 * been told the right thing goes; after one wrong word all who are left have their supper.
 */
export class BarredWayLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts = { idle: 'animation', talk: 'talk', hit: 'struck' };

  /** Keeps everybody in place. */
  override onLevelReady(): void {
    super.onLevelReady();
    this.queue.length = 0;
  }

  protected override async ask(): Promise<void> {
    const next = this.visitorFor(this.curStep)!;
    if (this.visitor && this.visitor !== next) await this.visitorLeaves(this.visitor);
    await this.#walkTo(next);
    await super.ask();
  }

  async #walkTo(visitor: Node): Promise<void> {
    const { x, y } = visitor;
    const walker = this.named('walker');
    const side = x < 0 ? 1 : -1;
    walker.scaleX = -side * walker.scaleY;
    visitor.scaleX = side * visitor.scaleY;
    await tween(walker)
      .to(0.5, { x: x + side * BESIDE, y: y - 8 }, 'sineInOut')
      .start()
      .done();
  }

  protected override async chooseRight(): Promise<void> {
    await this.wait(0.2);
  }
  protected override async chooseWrong(): Promise<void> {
    await this.wait(0.2);
  }

  protected override async winAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    const walker = this.named('walker');
    walker.scaleX = walker.scaleY; // to whoever comes now
    await this.tell('win', 'win2', 'win3');
    this.suc();
  }

  /** The light goes out for a moment, and a hat is left. */
  protected override async loseAnim(): Promise<void> {
    await this.tell('lose');
    await this.changeScene(() => {
      this.setShown('walker', false);
      const { x, y } = this.named('walker');
      Object.assign(this.named('maozi'), { active: true, x, y: y + 40 });
      for (const one of this.named('visitors').children) one.get(Skeleton)?.play('chi');
    }, 0.6);
    await this.tell('lose2');
  }
}
