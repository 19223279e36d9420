import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { stage } from '../../../engine/stage.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { areaNumber, type Goal } from '../../stagecraft/areas.ts';
import { usesOf } from '../../stagecraft/BoxLevel.ts';
import { followLine } from '../../stagecraft/cues.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { GoalAreaLevelBase } from './GoalAreaLevelBase.ts';

/**
 * The last area is the door, and "guest" stands behind it. When area 3 is done "before_3" goes and "after_3" comes, also on
 * people, and whoever has an animation "at_3" does that; "at_come" when the guest comes in, then "at_win", "at_win2" … or
 * "at_lose" with each line. A door opened too early loses.
 */
export abstract class DoorCheckLevelBase<S extends Scene = Scene> extends GoalAreaLevelBase<S> {
  protected readonly goals: { readonly [area: number]: Goal<NodeName<S>> } = {};
  /** So long the guest looks round before he says something. */
  protected readonly lookSeconds: number = 0;

  protected get finalArea(): number {
    return Math.max(...this.named('areaRoot').children.map(areaNumber));
  }

  protected override showStartAndTalk(): Promise<void> {
    return this.tell('start', 'start2');
  }

  /** What lay behind something is seen with its things, and can be done from now on. */
  protected bringToLight(...steps: readonly number[]): void {
    for (const step of steps) for (const part of ['area', 'old', 'thing']) this.setShown(`${part}_${step}`, true);
  }

  protected override finishArea(id: number, thing?: NodeName<S>): void {
    followLine(this.dict, `${id}`);
    super.finishArea(id, thing);
  }

  /** The door is touched, and nothing brought to it: somebody says what is missing. Later it opens, and the last thing from the tray goes with it. */
  override refuse(thing: Node | undefined, at: Point): void {
    const id = this.finalArea;
    const things = ['gold', 'goods'].flatMap(root => this.dict.get(root)?.children ?? []);
    const last = things.find(one => one.live && usesOf(this.boxOf(one)).some(use => use.id === id));
    if (!last || thing?.child('move') || !isAt(at, this.named(`area_${id}`))) return void super.refuse(thing, at);
    const missing = this.missingFor({ id });
    if (missing.length > 0) return void this.tellEarly(id, at, missing);
    if (this.isStrict) return void super.refuse(thing, at);
    this.saveDeed();
    last.active = false;
    this.finishArea(id);
  }

  // ---- who comes in ------------------------------------------------------------------------------

  /** To the place that the scene has for the guest. */
  protected async arrive(): Promise<void> {
    const guest = this.named('guest');
    const { x } = guest;
    guest.x = stage.width / 2 + guest.width / 2;
    guest.active = true;
    followLine(this.dict, 'come');
    await this.glide('guest' as NodeName<S>, { x }, 1);
  }

  protected async playWinAnim(): Promise<void> {
    await this.arrive();
    await this.#play('win', 'win2', 'win3', 'win4');
  }

  protected async playLoseAnim(): Promise<void> {
    await this.arrive();
    await this.#play('lose', 'lose2');
  }

  /** Each line with what happens at it. */
  async #play(...lines: readonly string[]): Promise<void> {
    for (const [i, line] of lines.entries()) {
      followLine(this.dict, line);
      if (i === 0 && this.lookSeconds > 0) await this.wait(this.lookSeconds);
      await this.tell(line);
    }
  }

  protected override tipFor(area: number): string {
    return `缺少步骤：\n${this.rows.find(({ id }) => Number(id) === area)!.tips}`;
  }
}
