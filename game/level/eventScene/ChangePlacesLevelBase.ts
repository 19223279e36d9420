import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle, sattoloShuffle } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { followLine } from '../../stagecraft/cues.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { type EventTable, RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

interface PlaceRow {
  readonly x: number;
  readonly y: number;
  readonly spot: number;
  readonly kind?: string;
}
interface GuestRow {
  readonly pair: number;
  readonly at: number;
  readonly kind?: string;
}
export interface PlacesTable extends EventTable {
  readonly places: readonly PlaceRow[];
  readonly guests: Readonly<Record<string, GuestRow>>;
  /** A pair is right only in the spot of its own number. */
  readonly numbered?: true;
}

/**
 * Everybody is in somebody else's place. Whoever is carried onto another one changes places with him; a spot is right when
 * all who are there belong together, and step 3 is done with pair 3.
 */
export abstract class ChangePlacesLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  declare protected readonly table: PlacesTable;
  protected override readonly talkLocks = false;
  /** To try costs nothing. */
  protected override readonly loses: Losing = {};
  /** Dropped so near to a place, a guest wants it. */
  protected readonly reach: number = 130;
  /** People in their places stay there, though they still need something. */
  protected readonly locks: boolean = false;
  /** Everybody is somewhere else each time; in one cycle no two are in each other's places. */
  protected readonly shuffles: boolean | 'inOneCycle' = false;
  /** The talk about the change of now. */
  #talk = { said: Promise.resolve() };
  /** The people in the places. */
  readonly seats: string[] = [];

  protected get places(): readonly PlaceRow[] {
    return this.table.places;
  }
  protected get people(): Readonly<Record<string, GuestRow>> {
    return this.table.guests;
  }
  get #spots(): readonly number[] {
    return [...new Set(this.places.map(({ spot }) => spot))];
  }

  protected override initNode(): void {
    for (const [name, { at }] of Object.entries(this.people)) this.seats[at] = name;
    const shuffle = this.shuffles === 'inOneCycle' ? sattoloShuffle : fisherYatesShuffle;
    while (this.shuffles && this.#spots.some(spot => this.#pairIn(spot) !== undefined)) {
      this.seats.splice(0, this.seats.length, ...shuffle([...this.seats]));
      for (const [i, name] of this.seats.entries()) {
        const { x, y } = this.places[i]!;
        this.named(name).position = { x, y };
      }
    }
    super.initNode();
  }

  // ---- who is where ------------------------------------------------------------------------------

  #guestsIn(spot: number): readonly string[] {
    return this.seats.filter((_, i) => this.places[i]!.spot === spot);
  }
  /** The pair that belongs there and is there. */
  #pairIn(spot: number): number | undefined {
    const pairs = this.#guestsIn(spot).map(name => this.people[name]!.pair);
    const pair = pairs[0]!;
    const all = Object.values(this.people).filter(guest => guest.pair === pair).length;
    const isRight = pairs.length === all && pairs.every(one => one === pair) && (!this.table.numbered || pair === spot);
    return isRight ? pair : undefined;
  }
  /** Without the steps that come first a pair is none yet, and the line "wants_3" says so, if there is one. */
  #missing(pair: number): readonly TipId[] {
    return this.comesFirst(pair);
  }
  #isSettled(spot: number): boolean {
    const pair = this.#pairIn(spot);
    return pair !== undefined && this.completed.has(pair);
  }
  /** People there keep their places. */
  protected isKept(spot: number): boolean {
    return this.#isSettled(spot) || (this.locks && this.#pairIn(spot) !== undefined);
  }

  // ---- changes -----------------------------------------------------------------------------------

  protected override handleTouchNode(box: Node, touch: Touch): void {
    const from = this.seats.indexOf(box.name);
    const to = from < 0 ? undefined : this.#placeMeant(box, from, touch.at);
    if (from < 0) super.handleTouchNode(box, touch);
    else if (to === undefined) this.back(box);
    else this.#change(from, to);
  }

  /** On a photo the finger means all of it, down to the caption. */
  #placeMeant(box: Node, from: number, finger: Point): number | undefined {
    const photos = this.dict.get('faceRoot')?.children ?? [];
    const photo = photos.findIndex(one => isAt(finger, one.children[0]!));
    if (photo === from && photo >= 0) return undefined;
    const spot = this.places[photo]?.spot;
    return spot === undefined || this.isKept(spot) ? this.placeNear(box, from) : photo;
  }
  /** The place that somebody is meant for who is let go there. */
  protected placeNear(box: Node, from: number): number | undefined {
    const { kind } = this.people[box.name]!;
    const near = this.places
      .map((place, i) => ({ i, place, away: distance(box.position, place) }))
      .filter(({ place, away }) => away < this.reach && place.kind === kind && !this.isKept(place.spot))
      .sort((one, other) => one.away - other.away)[0];
    return near && near.i !== from ? near.i : undefined;
  }

  async #change(from: number, to: number): Promise<void> {
    const [one, other] = [this.seats[from]!, this.seats[to]!];
    this.#saveBefore(this.named(one), this.places[from]!);
    [this.seats[from], this.seats[to]] = [other, one];
    this.#talk = { said: Promise.resolve() };
    this.state = 'checkWin';
    this.playClickSound();
    await this.changeHomes(this.named(one), this.named(other));
    this.state = 'waitTouch';
    const spots = [...new Set([to, from].map(place => this.places[place]!.spot))];
    if (this.#judge(spots)) return;
    const home = [to, from].filter(place => this.#isHome(place));
    for (const place of home) this.moveHead('aside:yes', this.named(this.seats[place]!).worldMiddle);
    if (home.length === 0) this.changed([one, other] as NodeName<S>[]);
  }

  /** A revive finds whoever is in the hand now in his old place. */
  #saveBefore(guest: Node, { x, y }: PlaceRow): void {
    const dropped = guest.position;
    guest.position = { x, y };
    this.saveDeed();
    guest.position = dropped;
  }

  /** Whether a numbered place has somebody of its own number, with or without his partner. */
  #isHome(place: number): boolean {
    return !!this.table.numbered && this.people[this.seats[place]!]!.pair === this.places[place]!.spot;
  }

  /** Keeps those who are right now. True when somebody is. */
  #judge(spots: readonly number[]): boolean {
    const right = spots.filter(spot => !this.#isSettled(spot) && this.#pairIn(spot) !== undefined);
    const waits = (spot: number) => this.#missing(this.#pairIn(spot)!).length > 0;
    for (const spot of right.filter(one => !waits(one)))
      if (this.state !== 'over') this.#settle(spot, this.#pairIn(spot)!);
    for (const spot of right.filter(waits)) this.#wait(spot, this.#pairIn(spot)!);
    return right.length > 0;
  }

  #wait(spot: number, pair: number): void {
    if (this.locks) this.#keep(spot);
    const talk = this.#talk;
    talk.said = talk.said.then(() => (talk === this.#talk ? this.tell(`wants_${pair}`) : undefined));
  }
  #keep(spot: number): void {
    for (const name of this.#guestsIn(spot)) this.clearEvent(this.named(name));
  }

  #settle(spot: number, pair: number): void {
    this.#keep(spot);
    this.setShown(`right${spot}`, true);
    tween(this.named(`right${spot}`))
      .to(0.15, { scale: 1.2 })
      .to(0.15, { scale: 1 })
      .start();
    this.takeStep(pair);
  }

  /**
   * Two have changed places, and neither is where he belongs. Where that can't lose, the one who was carried says what the scene
   * has for him.
   */
  protected changed([one]: readonly NodeName<S>[]): void {
    if (this.mistakes.rule.at !== undefined) this.mistake('您的错误次数已用完', ['wrong']);
    else if (one) this.remarkOn(this.at(one), this.at(one).worldMiddle);
  }

  /** Two pairs may be right at once: they speak one after the other, unless something new happens meanwhile. */
  protected override sayStep(id: number): Promise<void> {
    const talk = this.#talk;
    const say = () => (talk === this.#talk ? super.sayStep(id) : followLine(this.dict, `${id}`));
    talk.said = talk.said.then(say);
    return talk.said;
  }

  protected override async takeStep(id: number): Promise<void> {
    const isPair = Object.values(this.people).some(({ pair }) => pair === id);
    if (!isPair) {
      this.#talk = { said: Promise.resolve() };
      if (!this.table.lines?.[`${id}`]) this.follow(`${id}`); // whoever gets what he missed is glad without a word, too
    }
    const told = super.takeStep(id);
    if (!isPair && this.state !== 'over')
      this.#judge(this.#spots.filter(spot => this.row(this.#pairIn(spot) ?? 0)?.after?.includes(id)));
    await told;
  }

  // ---- tips --------------------------------------------------------------------------------------

  protected override wayTo(step: TipId): WayTo | undefined {
    const pair = Number(step);
    const guests = this.seats.filter(name => this.people[name]!.pair === pair);
    if (guests.length === 0) return super.wayTo(step);
    const missing = this.#missing(pair);
    if (missing[0] !== undefined) return beforehand(super.wayTo(missing[0]), missing.length);
    const spotOf = (name: string) => this.places[this.seats.indexOf(name)]!.spot;
    const spots = this.table.numbered ? [pair] : guests.map(spotOf).reverse();
    for (const spot of spots) {
      const lost = guests.find(name => spotOf(name) !== spot);
      const isFree = (place: PlaceRow, i: number) =>
        place.spot === spot && place.kind === this.people[lost!]!.kind && !guests.includes(this.seats[i]!);
      const to = lost ? this.places.findIndex(isFree) : -1; // whoever sits on a stool has no room for another one
      if (to >= 0) return { thing: this.named(lost!), gesture: 'carry', onto: this.named(`place${to}`) };
    }
    return undefined;
  }
}
