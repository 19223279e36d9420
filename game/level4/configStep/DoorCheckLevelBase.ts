import { type Point, union } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { isStep, StepLevel, type StepRow, type StepTable } from '../../stagecraft/StepLevel.ts';
import { isGround, isPerson, type Seen, seenAt } from '../../stagecraft/seenAt.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { Use } from '../../stagecraft/uses.ts';
import { hurdlesOn, type WayTo } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';

const LAST_SECONDS = 7;
/** From the first word of a loss to the sound "blow", where the scene has one. */
const BLOW_SECONDS = 0.2;
/** Of "gold12". */
const numberOf = ({ name }: Node) => Number(name.slice('gold'.length));
/** So few missing things are nearly none. */
const FEW = 2;

/** A step as `doorScene` tells it, with more than other rows have. */
interface DoorRow extends StepRow {
  readonly atOnce?: true;
}

/** How somebody is let in, where that is not as usual. */
export interface DoorRules {
  /** Whichever of those that are all alike is touched, this one comes to the finger. */
  readonly handsOut?: 'first' | 'last';
  /** The step that lets somebody in, where it isn't the last one. With `false` nobody comes: it ends when all is done. */
  readonly letsIn?: number | false;
}
export interface DoorTable extends StepTable, DoorRules {
  readonly rows: readonly DoorRow[];
}

/**
 * A place is made ready, in any order that its steps allow, and then somebody is let in who sees whether all is done. The scene
 * tells it all. Whoever has an animation "at_come" does that when the
 * guest comes in, then "at_win", "at_win2" … or "at_lose" with each line.
 */
export class DoorCheckLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: DoorTable;
  protected override readonly loses: Losing = { at: 'end' };
  override doubleTapSeconds = 0.5;
  override swipeReach = 10;
  /** The player may begin while the opening is told. Whoever does is spared its last lines. */
  protected readonly beginsAtOnce: boolean = true;

  /** The step that lets the visitor in; nothing where nobody comes. */
  protected get finalStep(): number | undefined {
    return this.table.letsIn || undefined;
  }

  /** Things that are all alike may be handed out from one end. */
  override handedOut(touched: Node): Node {
    const { handsOut } = this.table;
    if (!handsOut || !/^gold\d+$/.test(touched.name)) return super.handedOut(touched);
    const left = this.named('gold').children.filter(one => one.active);
    // By their names, as what is carried lies above all others.
    const inTurn = left.toSorted((one, other) => numberOf(one) - numberOf(other));
    return inTurn.at(handsOut === 'last' ? -1 : 0) ?? touched;
  }

  // ---- start -------------------------------------------------------------------------------------

  override onLevelReady(): void {
    this.state = 'init';
    this.initTips();
    for (const root of ['scene', 'gold', 'goods']) if (this.dict.has(root)) this.initNodeEvent(this.named(root));
    this.#open();
  }

  async #open(): Promise<void> {
    const page = this.dict.get('page_start');
    if (this.beginsAtOnce && !page) this.state = 'waitTouch';
    await this.tell('start', 'start_2');
    if (page) await this.changeScene(() => void (page.active = false));
    if (this.beginsAtOnce) this.state = 'waitTouch';
    for (const line of ['start2', 'start3']) if (this.completed.size === 0) await this.tell(line);
    if (this.state === 'init') this.state = 'waitTouch';
  }

  // ---- steps -------------------------------------------------------------------------------------

  protected override used({ id }: Use<NodeName<S>>): void {
    if (this.state !== 'over') this.state = 'waitTouch';
    if (id !== undefined) this.takeStep(id);
  }

  /** Steps that should be done before the visitor is let in. */
  protected get missing(): readonly number[] {
    const ids = this.rows.filter(isStep).map(({ id }) => Number(id));
    return ids.filter(id => id !== this.finalStep && !this.completed.has(id));
  }
  /** Those of them that can be done now: what waits for them is no second thing. */
  get #next(): readonly number[] {
    return this.missing.filter(id => this.comesFirst(id).length === 0);
  }
  protected override missingFor({ id }: Use<NodeName<S>>): readonly number[] {
    return id !== undefined && id === this.finalStep && !this.isLostInTheEnd ? this.missing : [];
  }
  /** After a trap nothing helps any more: the hand leads to the door, and not on. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const isLate = this.isLostInTheEnd && this.finalStep && Number(step) !== this.finalStep;
    return isLate ? undefined : super.wayTo(step);
  }
  protected override comesFirst(step: TipId): readonly TipId[] {
    return step === this.finalStep ? this.missing : super.comesFirst(step);
  }

  /** When nearly all is done, the line of what is missing comes first, but not where it refuses another step that is missing. */
  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    const awaited = before.flatMap(id => this.comesFirst(id));
    const own = `no_${before.find(id => !awaited.includes(id))}`;
    return before.length <= FEW && this.table.lines?.[own] ? own : super.lineForEarly(step, before);
  }

  /**
   * Says what is missing to players who only touch the door. Before anything else is done, and when only the door is left, a
   * hand brings what a place wants.
   */
  override refuse(thing: Node | undefined, at: Point): void {
    const id = this.isHandEmpty && this.tipHelper!.idList.findLast(id => this.#isPlaceOf(id, at));
    const way = id ? this.wayTo(id) : undefined;
    if (id && Number(id) === this.finalStep && this.missing.length > 0) this.tellEarly(id, at);
    else if (way && hurdlesOn(way) === 0 && way.thing.parent?.name === 'gold' && this.#isFirstOrLast) this.guide(way);
    else super.refuse(thing, at);
  }
  get #isFirstOrLast(): boolean {
    return this.completed.size === 0 || this.missing.length === 0;
  }
  #isPlaceOf(id: TipId, at: Point): boolean {
    const place = this.dict.get(`area_${id}`);
    return place?.live === true && isAt(at, place);
  }

  /** Its place is narrower than the door that is seen, as too early it loses. Once nothing else is missing, all of it counts. */
  #widenDoor(): void {
    const place = this.dict.get(`area_${this.finalStep}`);
    const isDoor = (one: Seen) => !isPerson(one) && !isGround(one.node);
    const door = place && seenAt(this.scenery, place.worldMiddle).find(isDoor)?.node;
    if (!door) return;
    const { x, y, width, height } = union(place.worldBox(), door.worldBox());
    const [low, high] = [place.parent!.toLocal({ x, y }), place.parent!.toLocal({ x: x + width, y: y + height })];
    Object.assign(place, { width: high.x - low.x, height: high.y - low.y });
    place.position = { x: (low.x + high.x) / 2, y: (low.y + high.y) / 2 };
  }

  /** When only one thing can be done, it moves now and then: nobody has to guess the last steps. */
  #pointOutTheLast(): void {
    const { size } = this.completed;
    if (this.#next.length > 1) return;
    this.after(LAST_SECONDS, () => {
      if (this.isDecided || size !== this.completed.size) return;
      if (this.takesTouches && !this.isTouched) this.beckon();
      this.#pointOutTheLast();
    });
  }

  protected override async takeStep(id: number): Promise<void> {
    const { errorTips, atOnce } = this.row(id) as DoorRow;
    const isTrapped = this.isTrap(id);
    this.complete(id);
    this.#puff(this.dict.get(`area_${id}`));
    if (isTrapped && atOnce) return this.spoil(errorTips!, [`${id}`]);
    if (isTrapped) this.mistake(errorTips!);
    const isLast = this.finalStep === undefined ? this.missing.length === 0 : id === this.finalStep;
    if (isLast) await this.#end(id);
    else {
      if (this.missing.length === 0) this.#widenDoor();
      this.#pointOutTheLast();
      const spoils = isTrapped && this.table.lines?.[`spoilt_${id}`];
      if (spoils) this.follow(`${id}`);
      await this.tell(spoils ? `spoilt_${id}` : `${id}`);
    }
  }

  /** A little cloud hides how a picture changes. */
  #puff(area: Node | undefined): void {
    if (!area) return;
    this.named('puff').worldPosition = area.toWorld({ x: 0, y: -area.height / 2 });
    this.dealShowPlayAnim('puff' as NodeName<S>);
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected override get isComplete(): boolean {
    return this.missing.length === 0 && (this.finalStep === undefined || this.completed.has(this.finalStep));
  }
  /** Deeds while the last step's line is said still count. */
  async #end(last: number): Promise<void> {
    if (this.table.lines?.[last]) await this.tellFor(`${last}`);
    if (this.state === 'over') return; // a trap has lost it meanwhile
    this.state = 'over';
    this.named('msg').active = false; // what was said of the last deed is cut short
    if (this.named('shelf').width > 0) this.setShown('gold', false); // nothing more is handed out; a heap stays where it lies
    const [missing] = this.missing;
    await this.tell('who');
    this.follow('open');
    if (missing !== undefined && !this.isLostInTheEnd) this.mistake(`缺少步骤：\n${this.row(missing)!.tips}`);
    await this.finish();
  }

  /** To the place that the scene has for the guest, if anybody comes. */
  protected async arrive(): Promise<void> {
    const guest = this.dict.get('guest');
    if (!guest || guest.active) return;
    const { x, y, scale } = guest;
    this.standAtDoor(guest);
    this.follow('come');
    await tween(guest).to(1, { x, y, scale }).start().done();
  }
  /** Where he comes from. */
  protected standAtDoor(guest: Node): void {
    Object.assign(guest, { x: LEVEL_WIDTH / 2 + guest.width / 2, active: true });
  }

  protected override async winAnim(): Promise<void> {
    await this.arrive();
    await this.playOut('win');
    this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    if (this.finalStep === undefined || this.completed.has(this.finalStep)) await this.arrive();
    await this.playOut('lose');
  }
  /**
   * What the guest says, where the scene has such a line: "lose_4" of the trap 4 or of step 4, if that is all that is missing, and
   * "nearly" to whoever has done nearly all.
   */
  get #verdict(): string {
    const { lines } = this.table;
    const trap = this.rows.find(row => row.errorTips === this.mistakes.tip && this.completed.has(Number(row.id)));
    const [only = 0, another] = this.#next;
    const isAlone = another === undefined && !this.row(only)?.trap; // the line of a trap is about whoever fell for it
    const why = trap?.id ?? (isAlone && only);
    if (lines?.[`lose_${why}`]) return `lose_${why}`;
    return !trap && this.#next.length <= FEW && lines?.nearly ? 'nearly' : 'lose';
  }

  /** The lines "win", "win2" …, each with what happens at it. The visitor looks round before he says the first. */
  protected async playOut(end: 'win' | 'lose'): Promise<void> {
    this.follow(end);
    await this.wait(1);
    if (end === 'lose') this.after(BLOW_SECONDS, () => void this.effect('blow'));
    await this.tell(end === 'lose' ? this.#verdict : end);
    for (let i = 2; this.table.lines?.[`${end}${i}`]; i++) await this.tell(`${end}${i}`);
  }
}
