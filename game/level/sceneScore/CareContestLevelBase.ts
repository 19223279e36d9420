import type { Scene } from '../../common/scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const POINTS = 10;
const SIDES = ['left', 'right'] as const;

/**
 * Two people want to be looked after, each exactly as much as it takes: more is as wrong as less. In the end each side's
 * board shows how he is, and he says so himself, the left one first.
 */
export abstract class CareContestLevelBase<S extends Scene = Scene> extends SceneScoreLevelBase<S> {
  protected override readonly talkLocks = false;
  protected readonly wants = { left: 40, right: 50 } as const;
  /** The steps that are good for the right side. All others are for the left one. */
  protected abstract readonly forRight: readonly number[];
  readonly #points = { left: 0, right: 0 };

  protected override fix(id: number): void {
    this.#points[this.forRight.includes(id) ? 'right' : 'left'] += POINTS;
    if (this.row(id)?.extra) this.#overdo(id);
    else super.fix(id);
  }

  /** Nobody can take back what was too much. */
  async #overdo(id: number): Promise<void> {
    this.state = 'over';
    this.dealErrorTips(id);
    await this.tellFor(`${id}`);
    this.result();
  }

  protected override async winAnim(): Promise<void> {
    this.result();
  }

  protected async result(): Promise<void> {
    const content = SIDES.map(side => this.#points[side] === this.wants[side]);
    for (const name of ['imgNode', 'progress']) this.setShown(name, false);
    for (const [i, side] of SIDES.entries()) {
      const board = this.named(`${side}ResultBg`);
      board.active = true;
      for (const [look, child] of board.children.entries()) child.active = look === Number(content[i]);
    }
    for (const [i, side] of SIDES.entries()) await this.tell(`${side}_${content[i] ? 'win' : 'lose'}`);
    if (content.every(Boolean)) this.suc(1);
    else this.fail(1);
  }
}
