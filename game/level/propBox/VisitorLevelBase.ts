import type { Point } from '../../../engine/geometry.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const WALK_SECONDS = 0.6;
const AWAY_SECONDS = 0.25;

/**
 * Somebody comes in, is served, and goes. "mainRole" comes back each time: after step 3 with the line "back_3". After "guest3"
 * comes "guest4", with the line "ask_4", and wants step 4. What is called "while_3" lasts until the visitor is gone.
 */
export abstract class VisitorLevelBase<S extends Scene = Scene> extends PropBoxLevelBase<S> {
  /** "guest1", "guest2" … or only "mainRole". */
  protected guests: readonly NodeName<S>[] = [];
  protected override readonly area: NodeName<S> = 'area_role' as NodeName<S>;
  /** Where visitors come from, and go to, seen from where they stand. */
  protected readonly way: Point = { x: 560, y: 0 };

  override onLevelLoad(): void {
    super.onLevelLoad();
    const count = [...this.dict.keys()].filter(name => /^guest\d+$/.test(name)).length;
    this.guests = Array.from({ length: count }, (_, i) => `guest${i + 1}` as NodeName<S>);
  }

  get #isAlone(): boolean {
    return this.guests.length === 0;
  }
  /** Who is here now, or comes next. */
  get #visitor(): NodeName<S> {
    return this.guests[Math.min(this._curStep, this.guests.length - 1)] ?? ('mainRole' as NodeName<S>);
  }

  // ---- coming and going --------------------------------------------------------------------------

  protected override async startGame(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    if (!this.#isAlone) await this.#next();
    this.state = 'waitTouch';
  }

  async #next(): Promise<void> {
    const node = this.at(this.#visitor);
    const { x, y } = node.position;
    node.position = { x: x - this.way.x, y: y - this.way.y };
    node.active = true;
    await this.#walk(this.#visitor, { x, y });
    this.mistakes.begins(this.moment(), true);
    this.#ask();
  }
  /** Whoever was there before a revive says again what he wants. */
  protected override resume(): void {
    super.resume();
    this.#ask();
  }
  #ask(): void {
    this.tell(`ask_${this._curStep + 1}`);
  }
  override isQuestion(line: string): boolean {
    return line.startsWith('ask_');
  }

  async #walk(who: NodeName<S>, to: Point): Promise<void> {
    const figure = this.at(who).get(Skeleton);
    if (figure?.animations.includes('walk')) figure.play('walk');
    await this.glide(who, to, WALK_SECONDS);
    if (figure?.current?.name === 'walk') figure.play('animation');
  }

  /** Whoever has been served goes, and somebody comes. An `extra` step or a trap keeps the visitor here. */
  protected override async updateRoleState(): Promise<void> {
    const id = this._curPropId;
    if (this.row(id)?.extra || this.row(id)?.trap) return;
    const who = this.#isAlone ? this.#visitor : this.guests[this._curStep - 1]!;
    const { x, y } = this.at(who).position;
    await this.#walk(who, { x: x + this.way.x, y: y + this.way.y });
    this.#goOn();
    this.cleared(id);
    if (!this.#isAlone) {
      this.at(who).active = false;
      await this.#next();
      return;
    }
    await this.wait(AWAY_SECONDS);
    await this.#walk(who, { x, y });
    this.tell(`back_${id}`);
  }
  /** The last visitor goes, and somebody who wants nothing from the shelves takes his place. */
  protected async relieve(newcomer: NodeName<S>): Promise<void> {
    const last = this.#visitor;
    const { x, y } = this.at(last).position;
    const outside = { x: x + this.way.x, y: y + this.way.y };
    await this.#walk(last, outside);
    this.hide(last);
    this.at(newcomer).position = outside;
    this.show(newcomer);
    await this.#walk(newcomer, { x, y });
  }
  /** The visitor is out: the room can be put back in order. */
  protected cleared(_id: number): void {}

  // ---- what is done for them ---------------------------------------------------------------------

  #goOn = (): void => {};

  protected override async react(id: number): Promise<void> {
    this.#goOn = actMeanwhile(this.dict, `while_${id}`, 'while');
    await this.sayStep(id);
    if (this.isFinish() || this.row(id)?.extra || this.row(id)?.trap) this.#goOn();
  }

  /** Of several visitors each wants something else. */
  protected override allows(use: Use<NodeName<S>>): boolean {
    const isLater = !this.#isAlone && use.id !== undefined && !this.row(use.id)?.trap && !this.row(use.id)?.extra;
    return super.allows(use) && (!isLater || use.id === this._curStep + 1);
  }

  /** What suits somebody who comes later: the one who is here says again what he wants. */
  protected override tellEarly(step: TipId, at: Point, before?: readonly TipId[]): void {
    if (this.#isAlone) super.tellEarly(step, at, before);
    else {
      this.moveHead('aside:no', at);
      this.#ask();
    }
  }
}
