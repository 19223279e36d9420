import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { PropBoxLevelBase, type PropRow } from './PropBoxLevelBase.ts';

const WALK_SECONDS = 0.6;
const AWAY_SECONDS = 0.25;
const CALM_SECONDS = 0.5;
const FOOD = /^food_(\d+)$/;

/** A step of a visit. */
interface VisitRow extends PropRow {
  /** Whether the visitor is still here afterwards: if not said, only after traps and extra steps. */
  readonly stays?: boolean;
  /** The room is as before when the visitor comes back. */
  readonly resets?: true;
}
export interface VisitTable extends StepTable {
  readonly rows: readonly VisitRow[];
}
/** Where somebody stands, and how large he is there. */
type Spot = Pick<Node, 'x' | 'y' | 'scaleX' | 'scaleY'>;
const spotOf = ({ x, y, scaleX, scaleY }: Spot): Spot => ({ x, y, scaleX, scaleY });

/**
 * Visitors come in or to the door one by one, and each is served or given what he asks for, and goes. "mainRole" comes back each
 * time: after step 3 with the line "back_3". Of a queue, "roleLayer", whoever is first gets it, and the others move up: the fourth
 * one begins with "ask_4". After "guest3" comes "guest4", with "ask_4", and wants nothing but step 4.
 *
 * A served visitor has "has_3" on him until he is gone, does "gets_3" with the line and "gets_3_2" with the second one, and walks
 * out, by "pos1" and "pos2" where the scene has them, as "leaves_3", "leaves" or "walk". "while_3" lasts until then as well, and so
 * does what others do "at_3". With the cue "gone_3" all is as before.
 */
export class VisitorLevelBase<S extends Scene = Scene> extends PropBoxLevelBase<S> {
  declare protected readonly table: VisitTable;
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

  /** Visitors who still queue, the first one first. */
  protected get queue(): readonly Node[] {
    return (this.dict.get('roleLayer')?.children ?? []).filter(role => role.active).toReversed();
  }
  get #hasGuests(): boolean {
    return this.guests.length > 0;
  }
  /** The visitor who is here now, or comes next. */
  get #visitor(): NodeName<S> {
    const isHere = this.guests.find(guest => this.at(guest).active);
    return isHere ?? this.guests[Math.min(this.curStep, this.guests.length - 1)] ?? ('mainRole' as NodeName<S>);
  }
  /** The one who is served now. */
  protected override get served(): Node | undefined {
    return this.queue[0] ?? this.dict.get(this.#visitor);
  }

  // ---- coming and going --------------------------------------------------------------------------

  protected override async startGame(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    if (this.#hasGuests) await this.#next();
    else this.ask();
    this.state = 'waitTouch';
  }

  /** Behind a change of scene the last one is gone, and the room is as before. */
  async #next(last?: NodeName<S>): Promise<void> {
    await this.changeScene(() => {
      if (!last) return;
      this.#calm(this.at(last), this._curPropId);
      this.hide(last);
    });
    const node = this.at(this.#visitor);
    const { x, y } = node.position;
    node.position = { x: x - this.way.x, y: y - this.way.y };
    node.active = true;
    await this.#walk(this.#visitor, { x, y });
    this.mistakes.begins(this.moment(), true);
    this.ask();
  }
  /** The visitor who was there before a revive says again what he wants. */
  protected override resume(): void {
    super.resume();
    this.ask();
  }
  /** The visitor says what he wants, and it stays to be read. */
  protected ask(): void {
    this.tell(`ask_${this.curStep + 1}`);
  }
  override isQuestion(line: string): boolean {
    return line.startsWith('ask_') && this.wishNow().length === 0; // otherwise somebody else speaks next
  }

  async #walk(who: NodeName<S>, to: Point): Promise<void> {
    this.#act(this.at(who), 'walk');
    await this.glide(who, to, WALK_SECONDS);
    const figure = this.at(who).get(Skeleton);
    if (figure?.current?.name === 'walk') figure.play('animation');
  }
  /** The first of these that he can. */
  #act(who: Node, ...acts: readonly string[]): void {
    const figure = who.get(Skeleton);
    const act = acts.find(name => figure?.animations.includes(name));
    if (act) figure!.play(act);
  }

  /** On his way out, or in. */
  async #goBy(who: Node, way: readonly Spot[]): Promise<void> {
    for (const spot of way)
      await tween(who)
        .to(WALK_SECONDS / way.length, spotOf(spot))
        .start()
        .done();
  }
  #wayOut(from: Spot): readonly Spot[] {
    const stops = ['pos1', 'pos2'].flatMap(name => this.dict.get(name) ?? []).map(spotOf);
    return stops.length > 0 ? stops : [{ ...spotOf(from), x: from.x + this.way.x, y: from.y + this.way.y }];
  }

  /** A served visitor goes, and the next one comes. */
  protected override async updateRoleState(): Promise<void> {
    const id = this._curPropId;
    const { extra, trap, stays = extra ?? trap ?? false } = (this.row(id) ?? {}) as VisitRow;
    if (this.#hasGuests) return stays ? undefined : this.#relieveGuest();
    const who = this.served!;
    const home = this.home;
    if (stays) {
      await this.wait(CALM_SECONDS);
      this.#calm(who, id);
      if (who.x !== home.x || who.y !== home.y) await this.#goBy(who, [home]); // he has stepped aside
    } else {
      const way = this.#wayOut(who);
      this.#act(who, `leaves_${id}`, 'leaves', 'walk');
      await this.#goBy(who, way);
      this.#calm(who, id);
      if (this.queue.length > 0) return this.#moveUp();
      await this.wait(AWAY_SECONDS);
      this.#act(who, 'walk');
      await this.#goBy(who, [...way.slice(0, -1).toReversed(), home]);
      this.#act(who, 'animation');
    }
    const told = this.tell(`back_${id}`, ...(this.isFinish() ? [] : this.wishNow())); // on the way out nobody hears a wish
    if (this.isFinish()) await told;
  }
  /** Ends the animations that somebody did with the step. */
  #calm(who: Node, id: number): void {
    this.#goOn();
    for (const figure of [...this.dict.values()].flatMap(node => node.get(Skeleton) ?? []))
      if (figure.current?.name.replace(/_[23]$/, '') === `at_${id}`) figure.play('animation');
    this.follow(`gone_${id}`);
    if ((this.row(id) as VisitRow | undefined)?.resets) {
      this.setShown(`new_${id}`, false);
      this.setShown(`old_${id}`, true);
    }
    this.#setHas(who, id, 0);
    this.#act(who, 'animation');
  }
  #setHas(who: Node, id: number, alpha: 0 | 1): void {
    const figure = who.get(Skeleton);
    if (figure?.slots.includes(`has_${id}`)) figure.setSlot(`has_${id}`, alpha);
  }

  /** The first one is gone, and everybody takes the place before him. */
  async #moveUp(): Promise<void> {
    const queue = this.queue;
    const places = [this.home, ...queue.slice(1).map(spotOf)];
    queue[0]!.active = false;
    const seconds = WALK_SECONDS / 2;
    await Promise.all(queue.slice(1).map((who, i) => tween(who).to(seconds, places[i]!).start().done()));
    this.tell(`ask_${this.curStep + 1}`, ...this.wishNow()); // somebody else may say what he is like
  }

  async #relieveGuest(): Promise<void> {
    const who = this.guests[this.curStep - 1]!;
    const { x, y } = this.at(who).position;
    await this.#walk(who, { x: x + this.way.x, y: y + this.way.y });
    await this.#next(who);
  }
  // ---- what is done for them ---------------------------------------------------------------------

  #goOn = (): void => {};
  /** Where whoever is served stands. */
  protected home: Spot = { x: 0, y: 0, scaleX: 1, scaleY: 1 };

  protected override async react(id: number): Promise<void> {
    if (this.isWronged) {
      this.isWronged = false;
      await this.mistake(this.#tipAfter(id), [`miss_${id}`]);
      await this.tellSpoilt();
      return;
    }
    const who = this.served!;
    this.home = spotOf(who);
    this.#goOn = actMeanwhile(this.dict, `while_${id}`, 'while');
    this.#setHas(who, id, 1);
    for (const line of [`${id}`, `${id}_2`, `${id}_3`]) {
      this.#act(who, `gets_${line}`);
      await this.tell(line);
    }
    if (this.row(id)?.trap) this.#goOn();
    else if (this.isFinish() && this.leavesInTheEnd) await this.updateRoleState();
    else if (this.isFinish()) this.#calm(who, id);
  }
  /** Of a queue the last one goes as well before it ends. */
  protected get leavesInTheEnd(): boolean {
    return this.queue.length > 0;
  }

  /** Of several guests each wants something else. */
  protected override allows(use: Use<NodeName<S>>): boolean {
    const isLater = this.#hasGuests && use.id !== undefined && !this.row(use.id)?.trap && !this.row(use.id)?.extra;
    return super.allows(use) && (!isLater || use.id === this.curStep + 1);
  }

  /** Puts off a thing that suits somebody who comes later: the one who is here says again what he wants. */
  protected override tellEarly(step: TipId, at: Point, before?: readonly TipId[], thing?: Node): void {
    if (!this.#hasGuests) super.tellEarly(step, at, before, thing);
    else {
      this.moveHead('aside:no', at);
      this.ask();
    }
  }

  // ---- bowls -------------------------------------------------------------------------------------

  /**
   * The things for the bowl of each guest, where they want one. A tap puts a thing into it, and it is seen
   * there as "in_3", a second time as "in_3_2"; "count_3" says how often. What is in, is in. The
   * bowl goes to the guest. Whoever gets a wrong one says so and goes as well.
   */
  protected readonly orders: readonly (readonly number[])[] = [];
  inBowl: number[] = [];
  /** The guest who is here has got something else. */
  isWronged = false;

  /** Things that the guest who is here still misses, and whether there is anything that he doesn't want. */
  #compare(): { readonly missing: readonly number[]; readonly isSpoilt: boolean } {
    const missing = [...(this.orders[this.curStep] ?? [])];
    let isSpoilt = false;
    for (const food of this.inBowl) {
      const at = missing.indexOf(food);
      if (at === -1) isSpoilt = true;
      else missing.splice(at, 1);
    }
    return { missing, isSpoilt };
  }
  get #isRight(): boolean {
    const { missing, isSpoilt } = this.#compare();
    return missing.length === 0 && !isSpoilt;
  }

  /** Whether a thing can go into the bowl now, and whether the bowl can be served. */
  protected canAdd(_food: number): boolean {
    return true;
  }
  protected get isReady(): boolean {
    return this.inBowl.length > 0;
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    if (this.orders.length === 0) return super.boxOf(node);
    const food = Number(FOOD.exec(node.name)?.[1]);
    if (food) {
      const does = () => this.add(food, node.name as NodeName<S>);
      return { tap: Number.POSITIVE_INFINITY, stays: true, when: () => this.canAdd(food), does }; // many drag it to the bowl
    }
    if (node.name !== 'bowl') return super.boxOf(node);
    const serve = () => this.#serve();
    return { id: this.curStep + 1, onto: this.area, stays: true, when: () => this.isReady, does: serve };
  }

  protected add(food: number, card: NodeName<S>): void {
    this.putBack(card);
    this.inBowl.push(food);
    const count = this.inBowl.filter(one => one === food).length;
    this.setShown(count > 1 ? `in_${food}_${count}` : `in_${food}`, true);
    this.setText(`count_${food}`, `${count}`);
    if (this.#compare().isSpoilt) this.tellWrongOrder();
  }
  /** The guest who is here can't get what he wants any more, and shows it. */
  protected tellWrongOrder(): void {
    this.moveHead('aside:no', this.served!.worldMiddle);
    this.tellMistake(this.#tipAfter(this.curStep + 1));
  }
  #tipAfter(id: number): string {
    return corrected(this.row(id)!.tips, { after: '：' });
  }

  #empty(): void {
    this.putBack('bowl' as NodeName<S>);
    for (const food of this.inBowl) this.setText(`count_${food}`, '');
    this.inBowl.length = 0;
    for (const look of this.named('bowl').children) if (look.name.startsWith('in_')) look.active = false;
  }

  #serve(): void {
    this.isWronged = !this.#isRight;
    this.#empty();
  }

  /** First what is missing, then the bowl. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (this.orders.length === 0) return super.wayTo(step);
    if (Number(step) !== this.curStep + 1) return undefined;
    const { missing, isSpoilt } = this.#compare();
    const next = missing.find(food => this.canAdd(food));
    return this.wayWith((isSpoilt || next === undefined ? 'bowl' : `food_${next}`) as NodeName<S>);
  }
}
