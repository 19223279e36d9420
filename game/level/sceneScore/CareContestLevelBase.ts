import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const POINTS = 10;
const SIDES = ['left', 'right'] as const;
type Side = (typeof SIDES)[number];

/**
 * Two people want to be looked after, each exactly as much as it takes. A trap ends it at once. In the end each side's
 * board shows how he is, and he says so himself, the left one first. The one who didn't get the trap is seen as he was.
 */
export abstract class CareContestLevelBase<S extends Scene = Scene> extends SceneScoreLevelBase<S> {
  protected override readonly loses: Losing = { at: 'score' };
  protected readonly wants = { left: 40, right: 50 } as const;
  /** The steps that are good for the right side. All others are for the left one. */
  protected abstract readonly forRight: readonly number[];
  /** So long it is dark before the boards are seen. */
  protected readonly darkSeconds: number = 0;
  protected abstract readonly people: Readonly<Record<Side, NodeName<S>>>;
  protected readonly points = { left: 0, right: 0 };
  protected spared: Side | undefined;

  protected override isTrap(id: number): boolean {
    return this.row(id)?.extra === true || super.isTrap(id);
  }
  protected override takeStep(id: number): void {
    const side = this.forRight.includes(id) ? 'right' : 'left';
    if (this.row(id)?.extra) return void this.#fallFor(id, side);
    this.points[side] += POINTS;
    super.takeStep(id);
  }

  /** Loses, which can't be taken back. */
  async #fallFor(trap: number, side: Side): Promise<void> {
    this.state = 'over';
    this.points[side] = 0;
    this.spared = side === 'left' ? 'right' : 'left';
    await this.mistake(this.row(trap)!.errorTips ?? '', () => this.tellFor(`${trap}`));
    await this.finish();
  }

  #isContent(side: Side): boolean {
    return this.points[side] === this.wants[side];
  }
  protected override get isLostInTheEnd(): boolean {
    return !SIDES.every(side => this.#isContent(side));
  }
  protected override async winAnim(): Promise<void> {
    await this.#result();
    this.suc();
  }
  protected override loseAnim(): Promise<void> {
    return this.#result();
  }

  async #result(): Promise<void> {
    const content = SIDES.map(side => this.#isContent(side));
    if (this.darkSeconds) await this.changeScene(() => this.#judge(content), this.darkSeconds);
    else this.#judge(content);
    for (const [i, side] of SIDES.entries())
      await this.tell(`${side}_${side === this.spared ? 'now' : content[i] ? 'win' : 'lose'}`);
  }

  #judge(content: readonly boolean[]): void {
    for (const name of ['imgNode', 'progress']) this.setShown(name, false);
    for (const [i, side] of SIDES.entries()) {
      const board = this.named(`${side}ResultBg`);
      board.active = true;
      const shown = side === this.spared ? 'now' : content[i] ? 'won' : 'lost';
      for (const child of board.children) child.active = child.name === shown;
    }
    if (!this.spared) return;
    const [then, now] = [this.at(this.people[this.spared]), this.named(`${this.spared}Now`)];
    now.get(Skeleton)!.moment = then.get(Skeleton)!.moment;
  }
}
