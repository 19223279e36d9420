import { distance, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { random } from '../../engine/random.ts';
import type { Touch } from '../../engine/touch.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import { type Gesture, TAP_REACH } from './gestures.ts';
import type { Losing } from './Losing.ts';
import { gestureByName, markByName } from './named.ts';
import { type Half, OPENINGS, type Opening, type OpeningRow } from './openings.ts';
import { fillCard, type Room } from './pictures.ts';
import { StepLevel, type StepTable } from './StepLevel.ts';
import { isAt } from './shapes.ts';
import type { ToolMotion } from './toolWork.ts';
import { type Handling, type Use, usesOf } from './uses.ts';
import { waveHand } from './waveHand.ts';
import type { WayTo } from './ZovivLevelBase.ts';

/** One of the things on a wall: its name, its picture ("iconSpriteNodes" has them all), its value, or any of these. */
export interface Option {
  readonly name?: string;
  readonly icon?: string;
  readonly value?: string;
}

/** The things on the wall of a step: two, and perhaps a third that comes out of them. */
export interface WallRow {
  readonly id: string;
  readonly name1: string;
  readonly icon1: string;
  readonly name2: string;
  readonly icon2: string;
  readonly name3?: string;
  readonly icon3?: string;
  readonly opening?: Opening;
  /** The thing in whose place the third one comes out, if the role must still go there to take it. */
  readonly stands?: 1 | 2;
}

export interface WallTable extends StepTable {
  readonly levelConfig?: readonly WallRow[];
  /** How the tool is seen at work on a wall. */
  readonly toolWorks?: ToolMotion;
  /**
   * Words of the bad end that only fit after certain mistakes: { crown: ['2_2', '7'] } says "crown" in place of "lost" and
   * "crown_2" in place of "lost_2", as far as there are any, to whoever took the second thing of wall 2 or did wall 7 wrong.
   */
  readonly lostWith?: { readonly [line: string]: readonly string[] };
}

/** Where the two things lie above each other, the halves are slid up and down. */
const HALVES = { x: ['LSlideWall', 'RSlideWall'], y: ['USlideWall', 'DSlideWall'] } as const;
const SEAM = 'LSlideWall2';
/** Handles that are tapped or torn. They come before those that are slid. */
const TOUCHED = ['doubleClickWall', 'clickWall', 'doubleClickWall2', SEAM] as const;
const HANDLES: readonly string[] = [...HALVES.x, ...HALVES.y, ...TOUCHED];
/** Shows where the handles are. A touch on it opens nothing. */
const GLIMMER = 'glimmer';

/** The thing that is carried to a wall, from elsewhere in the scene. */
const TOOL = 'moveTool';
const SLIDE_SECONDS = 0.3;
/** The place of the glimmer on the right thing; on the left one x is negative. */
const CORNER = { x: 195, y: 65 } as const;
/** The height of the glimmer between the two, above what is written on them. */
const SEAM_Y = 40;
const OFF_THE_WALL = 510;
/** Units a second for each point of `_wallMoveSpeed`. */
const PACE = 30;
/** How long the wall waits while a hand shows how it opens. */
export const SHOW_SECONDS = 3;
/** How many times faster a wall comes when the player has chosen. */
const HURRY = 2.5;
/** Things that can be slid show where to: they move `by` so much and back again, and then rest. */
const STRAIN = { by: 14, there: 0.12, back: 0.25, rests: 0.7 } as const;
/** The tip when the role stands in front of the right thing already. */
export const STANDS_RIGHT = '站对了，等着就行';
/** Players need so long to see what is on a wall. */
const LOOK_SECONDS = 1;

/**
 * Two things on a wall that comes closer, and sometimes a third one that only a gesture on the wall brings out. The role
 * stands in the middle or goes to the seat in front of one of the two.
 */
export abstract class WallLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: WallTable;
  protected override readonly loses: Losing = { at: 'end', back: 'first' };
  protected override readonly holdSeconds = 2;
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  override swipesAtOnce = true;
  override speed = 4000;
  curStep = 0;
  /** The room for a picture on a card of the wall. */
  protected readonly pictureRoom?: Room;
  /** The third thing is out: it counts, wherever the player stands. */
  _sureFire = false;
  /** Things that were taken, "3_1", and walls that went wrong, "3". */
  readonly got: string[] = [];
  /** The step of the last wall that has arrived. */
  passed = 0;
  /** Whether the first thing may stand on either side. */
  _randomItem: boolean = false;
  /** The lanes lie side by side (x) or above each other (y). */
  protected readonly axis: 'x' | 'y' = 'x';
  /** The one that goes to the seats: places in front of the two things. */
  protected role: NodeName<S> = 'role' as NodeName<S>;
  /** Where the role stands: 0 in the middle, 1 left or above, 2 right or below. */
  _roleSeat: 0 | 1 | 2 = 0;
  readonly _rolePosX: readonly [middle: number, left: number, right: number] = [0, -160, 160];
  readonly _wallMoveSpeed: number = 2;
  readonly _wallMoveScale: number = 1.2;
  /** The wall's size while it is far away. */
  readonly _wallFarScale: number = 1;
  _isSlow = false;
  /** The pace of walls that were slowed down. */
  protected readonly slowPace: number = 1;
  #opening: OpeningRow | undefined;
  /** The thing in whose place the third one comes out, if the role must still go there to take it. */
  #stands: 1 | 2 | undefined;
  /** The third thing has come out. */
  #isOut = false;
  /** Things that were slid away, or into the middle, one by one. */
  readonly #pushed = new Set<Node>();
  protected get isOut(): boolean {
    return this.#isOut;
  }
  /** The first thing stands on the right, or below. */
  #isSwapped = false;
  /** Resolve the promises of `nextTouch`. */
  #awaited: (() => void)[] = [];
  /** The player's first touch. Some levels let the first wall wait for it, as he may still read. */
  protected readonly firstTouch = this.nextTouch();
  /** The movement of the wall that comes now. */
  #coming: Tween<Node> | undefined;
  /** The last hold decides when it goes on. */
  #held: Promise<void> | undefined;
  /** Resolves when the player has had the time to see what is on that wall. */
  #seen = Promise.resolve();

  /** Tells the beginning of the story, and brings the first wall. */
  protected abstract startGame(): void | Promise<void>;
  /** A step is done, and the next one follows, or the end. */
  protected abstract finishCurStep(): void | Promise<void>;

  override onAssetLoadedAllFinishHandle(): void {
    this.state = 'init';
    this.setTips(this.rows);
    this.initAllEvent();
    this.startGame();
  }

  /** Makes boxes of all things in the scene and on the wall whose names tell a gesture (`named.ts`). */
  protected initAllEvent(): void {
    const things = this.named('scene').children.flatMap(thing => [...thing.children, thing]);
    for (const thing of things) this.addBox(thing);
    this.rememberHome(this.named('wall'));
    this.rememberHome(this.at(this.role));
    for (const part of [...this.named('wall').children]) this.addBox(part);
    for (const seat of [1, 2]) this.rememberHome(this.item(seat).child('icon')!);
  }
  protected override addBox(thing: Node): void {
    if (!markByName(thing)) return void this.rememberHome(thing);
    super.addBox(thing);
    const touched = () => {
      // A tap on a role in the middle doesn't take it anywhere: the hand goes on showing how, and the wall waits.
      const isIdle = thing.name === 'HSlideRole' && this._roleSeat === 0;
      if (this.state === 'waitTouch' && !isIdle) this.stopGuideAnimAction();
    };
    thing.on('touchStart', touched, this);
  }

  /** Things that aren't on the wall may do a step as well. */
  protected override using({ id }: Use<NodeName<S>>): void {
    if (id === undefined) return;
    this.complete(id);
  }
  protected override used({ id }: Use<NodeName<S>>): void {
    if (id === undefined) this.state = 'waitTouch';
    else this.finishCurStep();
  }

  /** A puff wraps somebody who has just changed. */
  protected async upgradeAnim(): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SMOKE);
    await this.dealShowPlayAnim('shengji' as NodeName<S>);
  }

  /** A hand shows how to swipe, until the player touches something. */
  protected showGuideAnimAction(axis: 'x' | 'y' = 'x'): void {
    waveHand(this.named('guideHand'), axis);
  }
  protected stopGuideAnimAction(): void {
    this.setShown('guideHand', false);
    for (const goOn of this.#awaited.splice(0)) goOn();
  }
  protected nextTouch(): Promise<void> {
    return new Promise(resolve => this.#awaited.push(resolve));
  }

  protected item(index: number): Node {
    return this.named(`item${index}`);
  }

  /** Brings a new wall with the things that the row of a step names. */
  protected fillWallFrom({ name1, icon1, name2, icon2, name3, icon3, opening, stands }: WallRow): void {
    const third = name3 || icon3 ? { name: name3, icon: icon3 } : undefined;
    this.fillWall({ name: name1, icon: icon1 }, { name: name2, icon: icon2 }, third, opening, stands);
  }

  /**
   * Puts the wall back to where it comes from, with new things on it. The third one comes out in the place where it `stands`, or
   * without that is taken at once.
   */
  protected fillWall(first: Option, second: Option, third?: Option, opening?: Opening, stands?: 1 | 2): void {
    const wall = this.named('wall');
    wall.stopTweens();
    Object.assign(wall, { ...this.homeOf(wall), scale: this._wallFarScale, opacity: 255, active: true });
    this._sureFire = false;
    this.#opening = opening && OPENINGS[opening];
    this.#stands = stands;
    this.#isOut = false;
    this.#pushed.clear();
    this.#isSwapped = this._randomItem && random() < 0.5;
    const handles = this.#handles;
    for (const name of [...HANDLES, GLIMMER]) this.setShown(name, handles.includes(name));
    const { slid, glimmers, carried } = this.#opening ?? {};
    if (slid)
      for (const half of [0, 1] as const)
        this.named(HALVES[this.axis][half])[this.axis] = this.homeOf(this.item(this.#seatUnder(half)))[this.axis];
    const glimmer = this.dict.get(GLIMMER);
    if (glimmer && this.axis === 'x')
      glimmer.position = glimmers ? { x: glimmers * CORNER.x, y: CORNER.y } : { x: 0, y: SEAM_Y };
    const options = [third, first, second];
    for (const [i, option] of options.entries()) {
      const item = this.item(i);
      item.stopTweens();
      item.position = this.homeOf(this.item(this.#isSwapped && i > 0 ? 3 - i : i));
      item.active = i > 0;
      if (!option) continue;
      const picture = option.icon ? this.named('iconSpriteNodes').child(option.icon) : undefined;
      fillCard(item, option.name ?? '', picture, option.value, this.pictureRoom);
    }
    this.#strain();
    this.#loosen(carried === 'picture');
  }

  /** The place of the thing that a half slides: away from the other one, or onto it. */
  #seatUnder(half: Half): 1 | 2 {
    return (half === 0) === (this.#opening!.slid === 'apart') ? 1 : 2;
  }

  /** The picture on the left card. */
  get #leftPicture(): Node {
    return this.item(this.standing(1)).child('icon')!;
  }
  /** Whether the left picture can be carried now. */
  #loosen(isLoose: boolean): void {
    const picture = this.#leftPicture;
    if (picture.child('move')) {
      this.clearEvent(picture);
      picture.position = this.homeOf(picture);
      for (const part of [...picture.children]) part.destroy();
    }
    if (!isLoose) return;
    picture.add(new Node('move'));
    super.addBox(picture);
  }

  /** Lets things that can be slid show where to, unless the wall has another handle. */
  #strain(): void {
    const { halves = [], handle, slid } = this.#opening ?? {};
    for (const half of handle ? [] : halves) {
      const item = this.item(this.standing(this.#seatUnder(half)));
      const home = item[this.axis];
      const there = home + (slid === 'apart' ? 1 : -1) * Math.sign(home) * STRAIN.by;
      tween(item)
        .wait(STRAIN.rests)
        .to(STRAIN.there, { [this.axis]: there })
        .to(STRAIN.back, { [this.axis]: home })
        .forever()
        .start();
    }
  }

  get #handles(): readonly string[] {
    const { halves = [], orOther, handle, glimmers } = this.#opening ?? {};
    const slid = orOther && !this.#stands ? ([0, 1] as const) : halves;
    return [
      ...slid.map(half => HALVES[this.axis][half]),
      ...(handle ? [handle] : []),
      ...(glimmers === undefined ? [] : [GLIMMER]),
    ];
  }

  /** The way to get a thing of the wall: the role goes to its seat, or a gesture brings the third one out. */
  protected wayToItem(item: 0 | 1 | 2): WayTo | undefined {
    if (item === 0 && !this.#isOut) return this.#wayToOpen();
    const seat = this.thingAt(1) === item ? 1 : 2;
    const ways = this.axis === 'x' ? (['left', 'right'] as const) : (['up', 'down'] as const);
    const way = { thing: this.at(this.role), gesture: ways[seat - 1]! };
    return seat === this._roleSeat || (item === 0 && this._sureFire) ? { ...way, waits: STANDS_RIGHT } : way;
  }

  #wayToOpen(): WayTo | undefined {
    const { halves = [], carried } = this.#opening ?? {};
    const carry = { gesture: 'carry', done: 0 } as const;
    if (carried === 'tool') return { ...carry, thing: this.named(TOOL), onto: this.item(this.#stands ?? 1) };
    if (carried) return { ...carry, thing: this.#leftPicture, onto: this.item(this.standing(2)) };
    const slid: readonly string[] = halves.map(half => HALVES[this.axis][half]);
    const handles = [...TOUCHED, ...slid].flatMap(name => this.dict.get(name) ?? []);
    const thing = handles.find(handle => handle.live && this.gestureOn(handle));
    return thing && { thing, gesture: this.gestureOn(thing)!, done: Math.max(0, slid.indexOf(thing.name)) };
  }

  /** Which of the first two things the wall has brought to a seat. */
  protected standing(seat: 1 | 2): 1 | 2 {
    return (seat === 1) === this.#isSwapped ? 2 : 1;
  }
  /** Whether a thing was slid away, or into the middle: then it is at no seat any more. */
  protected isPushed(item: 0 | 1 | 2): boolean {
    return this.#pushed.has(this.item(item));
  }
  /** The thing at a seat now: the third one may have taken its place. */
  protected thingAt(seat: 1 | 2): 0 | 1 | 2 {
    const item = this.standing(seat);
    return this.#isOut && item === this.#stands ? 0 : item;
  }

  /** The wall comes down to "wallEnd" and grows on the way, at its own speed or in so many seconds. */
  protected approach(arrive: () => void, inSeconds?: number): void {
    const wall = this.named('wall');
    const { y } = this.named('wallEnd');
    const seconds = inSeconds ?? (wall.y - y) / (this._wallMoveSpeed * PACE);
    const scale = this._wallMoveScale;
    const arrives = () => {
      this.letGuideGo();
      arrive();
    };
    this.#coming = tween(wall).to(seconds, { y, scaleX: scale, scaleY: scale }).call(arrives).start();
    this.#coming.speed = this.wallPace;
    this.#seen = this.wait(LOOK_SECONDS);
  }
  /** The wall stands still until `ready`. */
  protected holdWall(ready: Promise<void>): void {
    const coming = this.#coming;
    if (!coming) return;
    coming.speed = 0;
    this.#held = ready;
    ready.then(() => {
      if (this.#held === ready) coming.speed ||= this.wallPace;
    });
  }
  /** How fast walls come that nobody hurries: 1, or `slowPace` after the player has asked for that. */
  protected get wallPace(): number {
    return this._isSlow ? this.slowPace : 1;
  }
  /** Makes all further walls slow, as the host offers to players who find them too fast. */
  protected slowDown(): void {
    this._isSlow = true;
    this.changePace();
  }
  /** The wall that comes now changes its pace; one that waits for the player goes on waiting. */
  protected changePace(): void {
    if (this.#coming?.speed) this.#coming.speed = this.wallPace;
  }
  protected hurry(speed = HURRY): void {
    if (this.#coming) this.#coming.speed = speed;
  }
  /** The same, but only when the player has had the time to see the wall: he may still change his mind. */
  protected async hurryOnceSeen(speed = HURRY): Promise<void> {
    const coming = this.#coming;
    await this.#seen;
    if (coming === this.#coming) this.hurry(speed);
  }

  // ---- seats -------------------------------------------------------------------------------------

  protected takeSeat(seat: 1 | 2): void {
    if (seat === this._roleSeat) return;
    this._roleSeat = seat;
    this.toSeat(seat);
  }
  protected toSeat(seat: 0 | 1 | 2): Promise<void> {
    return this.glide(this.role, this.seatAt(seat), SLIDE_SECONDS);
  }
  protected seatAt(seat: 0 | 1 | 2): Partial<Point> {
    return { x: this._rolePosX[seat] };
  }

  // ---- the bad end -------------------------------------------------------------------------------

  protected get lostLines(): readonly string[] {
    const { lines = {} } = this.table;
    return ['', '_2', '_3', '_4'].flatMap(n => [`${this.#lostWith}${n}`, `lost${n}`].find(line => lines[line]) ?? []);
  }
  get #lostWith(): string | undefined {
    const { lostWith = {} } = this.table;
    return Object.keys(lostWith).find(line => lostWith[line]!.some(mistake => this.got.includes(mistake)));
  }
  /** With a line that is said in place of "lost" the same happens as with "lost". */
  protected override follow(cue: string): void {
    const other = this.#lostWith;
    if (other && cue.startsWith(other)) super.follow(cue.replace(other, 'lost'));
    super.follow(cue);
  }

  // ---- the third thing ---------------------------------------------------------------------------

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    if (thing.name === 'HSlideRole') return { uses: [this.#steer(1), this.#steer(2)] };
    if (thing.name === TOOL) {
      const places = this.#stands ? [this.#stands] : ([1, 2] as const);
      const when = () => this.#opening?.carried === 'tool' && !this.#isOut;
      const opens = { stays: true, when, does: () => void this.openWall(thing) } as const;
      return { uses: places.map(place => ({ onto: `item${place}` as NodeName<S>, ...opens })) };
    }
    if (thing === this.#leftPicture) return this.#boxOnto(thing);
    if (thing.parent !== this.named('wall')) return this.#boxBeside(thing);
    if (!HANDLES.includes(thing.name)) return { uses: [] }; // a card: the role only runs into it
    const open = { stays: true, does: () => void this.openWall(thing) } as const;
    const isTorn = this.#opening?.handle === SEAM && [SEAM, ...HALVES.x].includes(thing.name);
    if (isTorn) return { ...open, swipe: 'sideways' }; // whichever way it is pulled
    return { ...gestureByName(thing.name, this.holdSeconds), ...open };
  }
  /** The left picture can be carried onto the other card. Its own card lies above that one meanwhile. */
  #boxOnto(picture: Node): Handling<NodeName<S>> {
    const onto = `item${this.standing(2)}` as NodeName<S>;
    const lifted = () => void (picture.parent!.zIndex = 1);
    const putBack = () => void (picture.parent!.zIndex = 0);
    const when = () => this.#opening?.carried === 'picture';
    return { onto, stays: true, when, lifted, putBack, does: () => void this.openWall(picture) };
  }
  /** Things that aren't on the wall: what is not carried is touched as its name says. */
  #boxBeside(thing: Node): Handling<NodeName<S>> {
    const box = super.boxOf(thing);
    const gesture = gestureByName(thing.name, this.holdSeconds);
    return { ...box, uses: usesOf(box).map(use => (use.onto ? use : { ...gesture, ...use })) };
  }
  #steer(seat: 1 | 2): Use<NodeName<S>> {
    const swipe = ({ x: ['left', 'right'], y: ['up', 'down'] } as const)[this.axis][seat - 1]!;
    return { swipe, turns: true, stays: true, does: () => this.swipeRole(seat) };
  }
  /** The player has swiped the role to this side. */
  protected swipeRole(seat: 1 | 2): void {
    this.stopGuideAnimAction();
    this.takeSeat(seat);
  }
  override gestureOn(thing: Node): Gesture | undefined {
    const gesture = super.gestureOn(thing);
    return gesture && thing.name === 'HSlideRole' && this.axis === 'x' ? 'sideways' : gesture;
  }

  /** When a gesture has not opened the wall, it waits, and a hand shows the one that does: also for a tap between its things. */
  protected override handleTouchNode(thing: Node, touch: Touch): void {
    super.handleTouchNode(thing, touch);
    const isOnWall = thing.live && thing.isWithin(this.named('wall'));
    const isTap = distance(touch.startAt, touch.at) <= TAP_REACH;
    const isBetween = ['board', GLIMMER].some(name => this.dict.get(name)?.live && isAt(touch.at, this.named(name)));
    if (!isOnWall && isTap && isBetween) this.showOpening();
    const gesture = isOnWall ? this.gestureOn(thing) : undefined;
    if (gesture && gesture !== 'tap') this.showOpening(gesture === 'carry' ? undefined : { thing, gesture });
  }

  /** Shows how the wall opens when the player touches a wrong part of it, such as the glimmer. */
  override refuse(thing: Node | undefined, at: Point): void {
    const parts = [this.dict.get(GLIMMER), this.item(1), this.item(2)];
    const isMeant = this.state === 'waitTouch' && parts.some(part => part?.live && isAt(at, part));
    if (!(isMeant && this.showOpening())) super.refuse(thing, at);
  }

  /** The wall waits while a hand shows how it opens. False when no gesture on the wall brings out a third thing, or it is out. */
  protected showOpening(way = this.wayToItem(0)): boolean {
    if (!way || way.waits || this.#isOut || this.#opening?.carried === 'tool') return false;
    this.answered();
    this.guide(way);
    this.holdWall(this.wait(SHOW_SECONDS));
    return true;
  }

  /** The gesture on this handle was made: brings out the third thing. */
  protected async openWall(handle: Node): Promise<void> {
    const { oneByOne, slid, makeWay, carried } = this.#opening!;
    const { toolWorks } = this.table;
    const isAtWork = carried === 'tool' && toolWorks !== undefined;
    if (!isAtWork) handle.active = false;
    if (oneByOne) {
      const seat = this.#seatUnder(/^[LU]/.test(handle.name) ? 0 : 1);
      const thing = this.item(this.standing(seat));
      await (slid === 'apart' ? this.#leave(seat) : this.#slide(thing, 0));
      thing.active = slid === 'together';
      this.#pushed.add(thing);
      if (this.state !== 'waitTouch') return;
      if (this.#pushed.size < 2) return void this.showOpening(); // now of the other half
    }
    this.#isOut = true;
    if (this.#stands) return this.#bringOut(this.#stands);
    this._sureFire = true;
    for (const name of this.#handles) this.setShown(name, false);
    if (isAtWork) {
      const { worldPosition } = handle;
      handle.setParent(this.named('wall')); // so that it lies in front of the things there
      handle.worldPosition = worldPosition;
      await this.workWith(TOOL as NodeName<S>, 'wall' as NodeName<S>, toolWorks);
    }
    const things = [this.item(1), this.item(2)];
    if (makeWay === 'meet') await Promise.all(things.map(thing => this.#slide(thing, 0)));
    if (makeWay === 'rightLeaves') await this.#leave(2);
    if (makeWay === 'bothLeave') await Promise.all([this.#leave(1), this.#leave(2)]);
    for (const thing of things) thing.active = false;
    this.item(0).active = carried !== 'tool'; // a tool only knocks the two off
  }
  #leave(seat: 1 | 2): Promise<void> {
    return this.#slide(this.item(this.standing(seat)), seat === 1 ? -OFF_THE_WALL : OFF_THE_WALL);
  }

  /** The third thing takes the place of one of the two: the role has to go there. */
  async #bringOut(place: 1 | 2): Promise<void> {
    const [third, other, rest] = [this.item(0), this.item(place), this.item(3 - place)];
    const { makeWay, carried } = this.#opening!;
    for (const name of this.#handles) this.setShown(name, false);
    third.position = other.position;
    if (makeWay === 'meet') await this.#slide(rest, other[this.axis] * (this.axis === 'x' ? 1 : -1));
    third.active = true;
    if (makeWay === 'rightLeaves') await this.#slide(other, OFF_THE_WALL);
    if (makeWay === 'meet' || carried === 'picture') rest.active = false;
    other.active = false;
  }

  #slide(item: Node, to: number): Promise<void> {
    const place = this.axis === 'x' ? { x: to } : { y: -to };
    item.stopTweens();
    return tween(item).to(SLIDE_SECONDS, place).start().done();
  }
}
