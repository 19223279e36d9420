import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { Scene } from '../../common/scene.ts';
import { ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/** Beside whoever is spoken to. */
const BESIDE = 128;
const OUTSIDE = 540;
const CRY_SECONDS = 0.6;
/** So far before the one who has gone lies what is left of him. */
const NEARER = 45;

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

  /** Nobody leaves through all the others. */
  protected override exitOf({ x, y }: Node): Point {
    return { x: x > 0 ? OUTSIDE : -OUTSIDE, y };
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

  /** Then the light goes out for a moment, and a hat is left. */
  protected override async loseAnim(): Promise<void> {
    await this.tell('lose');
    this.named('walker').get(Skeleton)!.play('ku');
    await this.wait(CRY_SECONDS);
    await this.changeScene(() => {
      this.setShown('walker', false);
      const { x, y } = this.named('walker');
      const left = this.named('maozi');
      Object.assign(left, { active: true, x, y: y - NEARER + left.height / 2 });
      for (const one of this.named('visitors').children) one.get(Skeleton)?.play('chi');
    }, 0.6);
    await this.tell('lose2');
  }
}
