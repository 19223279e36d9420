import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28386.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const BESIDE = -480;
const WALK_SECONDS = 1;
const AT_THE_LIFT = { x: 190, y: -400, scale: 0.5 };
/** Where they stand in it, the last one in front. */
const IN_THE_LIFT = [
  [0, -222],
  [-52, -226],
  [54, -226],
  [-32, -274],
  [32, -270],
  [-54, -326],
  [46, -326],
] as const;

/** As long as the boss looks out of the window, one after the other gets away behind his back. */
export default class Level28386 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'animation', talk: 'animation1' };
  protected override readonly boxes = {
    kaiguan_box: { id: 8, hold: 1, does: () => this.#darken() },
    ping_box: { id: 8, onto: 'mei', beyond: 10, does: () => this.#weep() },
  } as const;

  /** Everybody loves his work, whatever is said: the bars are full and stay so. */
  protected override async updateProgress(): Promise<void> {}
  protected override barsAreWon(): boolean {
    return true;
  }

  // ---- the way to the lift -------------------------------------------------------------------------

  protected override visitorFor(): Node | undefined {
    return this.at('visitors').children[0];
  }

  protected override async visitorComes(visitor: Node): Promise<void> {
    const { x } = visitor;
    Object.assign(visitor, { x: BESIDE, active: true });
    await this.#steal(visitor, { x });
    visitor.get(Skeleton)!.play('animation');
  }

  async #steal(visitor: Node, to: object): Promise<void> {
    visitor.get(Skeleton)!.play('zou');
    await tween(visitor).to(WALK_SECONDS, to).start().done();
  }

  /** Whom he has not noticed goes on. */
  protected override async chooseRight(): Promise<void> {
    const { visitor } = this;
    if (!visitor) return;
    await this.#steal(visitor, AT_THE_LIFT);
    const lift = this.at('renqun');
    const [x, y] = IN_THE_LIFT[lift.children.length]!;
    visitor.setParent(lift);
    Object.assign(visitor, { x: this.at('dianti').x + x, y, scale: 0.4 });
    visitor.get(Skeleton)!.play('dao');
  }

  // ---- the last one, and the player himself --------------------------------------------------------

  async #darken(): Promise<void> {
    this.hide('ping_box');
    this.show('hei');
    await this.wait(1);
  }

  async #weep(): Promise<void> {
    this.show('daoshui');
    await this.wait(1);
    this.playSound('ku');
    this.playAnimation('mei', 'ku');
    await this.wait(1);
    this.hide('daoshui');
  }
}
