import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { random } from '../../engine/random.ts';
import type { Touch } from '../../engine/touch.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import type { Gesture } from './gestures.ts';
import type { Losing } from './Losing.ts';
import { gestureByName, markByName } from './named.ts';
import { fillCard, type Room } from './pictures.ts';
import { StepLevel, type StepTable } from './StepLevel.ts';
import { isAt } from './shapes.ts';
import { type Box, type Use, usesOf } from './uses.ts';
import { waveHand } from './waveHand.ts';
import type { WayTo } from './ZovivLevelBase.ts';

/** Something on a wall: a picture of the store, a name, a value, or any of them. */
export interface Option {
  readonly name?: string;
  readonly icon?: string;
  readonly value?: string;
}

/**
 * How the third thing of a wall comes out: each half is slid away, or only the right one, the seam
 * between them is torn open, the two are slid together ("join": each by itself; "push": by the left one), the left one's
 * picture is carried "onto" the right one, one is tapped (the left one's name twice, the right one once or twice), or "moveTool"
 * is carried to the wall.
 */
export type Opening =
  'away' | 'awayRight' | 'split' | 'merge' | 'join' | 'push' | 'onto' | 'double' | 'tapRight' | 'doubleRight' | 'carry';
/** The node that a finger finds where a single thing is tapped. */
const TAPPED: { readonly [opening in Opening]?: string } = {
  double: 'doubleClickWall',
  tapRight: 'clickWall',
  doubleRight: 'doubleClickWall2',
};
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
  /** In whose place the third thing comes out, where it must still be taken. */
  readonly stands?: 1 | 2;
}

export interface WallTable extends StepTable {
  readonly levelConfig?: readonly WallRow[];
  /** Walls show pictures, and don't name them. */
  readonly nameless?: true;
}

/** Where the two things lie above each other, the halves are slid up and down. */
const HALVES = { x: ['LSlideWall', 'RSlideWall'], y: ['USlideWall', 'DSlideWall'] } as const;
const HANDLES = [...HALVES.x, ...HALVES.y, 'LSlideWall2', ...Object.values(TAPPED), 'glimmer'];

/** Lies in the scene, and is carried to a wall. */
const TOOL = 'moveTool';
const SLIDE_SECONDS = 0.3;
/** Of the right one of two things. */
const CORNER = { x: 195, y: 65 } as const;
/** Above what is written on the things. */
const SEAM_Y = 40;
const OFF_THE_WALL = 510;
/** Units a second for each point of `_wallMoveSpeed`. */
const PACE = 30;
/** So long the wall waits while a hand shows how it opens. */
const SHOW_SECONDS = 3;
/** Players who have chosen need not wait. */
const HURRY = 2.5;
/** Two things that can be slid strain that way: so far, once in so many seconds. */
const STRAIN = { by: 14, there: 0.12, back: 0.25, rests: 0.7 } as const;
/** So long it takes to see what is on a wall. */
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
  override harmsOnlyWhenMeant = true;
  curStep = 0;
  /** For a picture on the wall. */
  protected readonly pictureRoom?: Room;
  /** The third thing is out: it counts, wherever the player stands. */
  _sureFire = false;
  /** The first thing may stand on either side. */
  _randomItem: boolean = false;
  /** The lanes lie side by side (x) or above each other (y). */
  protected readonly axis: 'x' | 'y' = 'x';
  /** The one that goes to the seats. */
  protected role: NodeName<S> = 'role' as NodeName<S>;
  /** 0 the middle, 1 left or above, 2 right or below. */
  _roleSeat: 0 | 1 | 2 = 0;
  readonly _rolePosX: readonly [middle: number, left: number, right: number] = [0, -160, 160];
  readonly _wallMoveSpeed: number = 2;
  readonly _wallMoveScale: number = 1.2;
  /** Far away it may be smaller than it is. */
  readonly _wallFarScale: number = 1;
  #opening: Opening | undefined;
  /** In whose place the third thing comes out, where it must still be taken, and whether it has. */
  #stands: 1 | 2 | undefined;
  #isOut = false;
  /** The halves that were slid by themselves. */
  readonly #pushed = new Set<Node>();
  protected get isOut(): boolean {
    return this.#isOut;
  }
  /** The first thing stands on the right, or below. */
  #isSwapped = false;
  #awaited: (() => void)[] = [];
  /** Where standing still is never right, the first wall waits for whoever still reads. */
  protected readonly firstTouch = this.nextTouch();
  #coming: Tween<Node> | undefined;
  #seen = Promise.resolve();

  /** The opening. It ends with the first wall. */
  protected abstract startGame(): void | Promise<void>;
  /** A wall has done what it was for. */
  protected abstract finishCurStep(): void | Promise<void>;

  override onAssetLoadedAllFinishHandle(): void {
    this.state = 'init';
    this.setTips(this.rows);
    this.initAllEvent();
    this.startGame();
  }

  /** Things in the scene and on the wall answer by their names. */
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
    thing.on('touchStart', () => this.state === 'waitTouch' && this.stopGuideAnimAction(), this);
  }

  /** Things that aren't on the wall do a step as well. */
  protected override using({ id }: Use<NodeName<S>>): void {
    if (id === undefined) return;
    this.completed.add(id);
    this.tipsDelete(id);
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

  /** A hand shows how, until the player touches something himself. */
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

  /** Fills it with what the row of a step names. */
  protected fillWallFrom({ name1, icon1, name2, icon2, name3, icon3, opening, stands }: WallRow): void {
    const third = name3 || icon3 ? { name: name3, icon: icon3 } : undefined;
    const bare = this.table.nameless && { name: '' };
    const [one, two] = [
      { name: name1, icon: icon1, ...bare },
      { name: name2, icon: icon2, ...bare },
    ];
    this.fillWall(one, two, third && { ...third, ...bare }, opening, stands);
  }

  /**
   * Puts the wall back to where it comes from, with new things on it.
   * The third one `stands` in the place of another, or is taken at once.
   */
  protected fillWall(first: Option, second: Option, third?: Option, opening?: Opening, stands?: 1 | 2): void {
    const wall = this.named('wall');
    wall.stopTweens();
    Object.assign(wall, { ...this.homeOf(wall), scale: this._wallFarScale, opacity: 255, active: true });
    this._sureFire = false;
    this.#opening = opening;
    this.#stands = stands;
    this.#isOut = false;
    this.#pushed.clear();
    this.#isSwapped = this._randomItem && random() < 0.5;
    const handles = opening ? this.#handlesOf(opening) : [];
    for (const name of HANDLES) this.setShown(name, handles.includes(name));
    const isMerged = opening === 'merge' || opening === 'join' || opening === 'push';
    if (opening === 'away' || opening === 'awayRight' || opening === 'split' || isMerged) {
      // They lie on the half that they slide: away from the other one, or onto it.
      for (const [i, name] of HALVES[this.axis].entries()) {
        const half = isMerged ? 2 - i : i + 1;
        this.named(name)[this.axis] = this.homeOf(this.item(half))[this.axis];
      }
    }
    const glimmer = this.dict.get('glimmer');
    if (glimmer && this.axis === 'x') {
      const side = opening === 'double' ? -1 : opening && /Right$/.test(opening) ? 1 : 0;
      glimmer.position = side ? { x: side * CORNER.x, y: CORNER.y } : { x: 0, y: SEAM_Y };
    }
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
    if (opening === 'merge' || opening === 'join' || opening === 'away') this.#strain(1, opening);
    if (isMerged || opening === 'away' || opening === 'awayRight') this.#strain(opening === 'push' ? 1 : 2, opening);
    this.#loosen(opening === 'onto');
  }

  /** The picture on the left card. */
  get #leftPicture(): Node {
    return this.item(this.standing(1)).child('icon')!;
  }
  /** It can be carried, or stays where it is. */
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

  /** Things that can be slid show where to. */
  #strain(seat: 1 | 2, opening: Opening): void {
    const item = this.item(this.standing(seat));
    const home = item[this.axis];
    const outwards = /^away/.test(opening) ? 1 : -1;
    const there = home + outwards * Math.sign(home) * STRAIN.by;
    tween(item)
      .wait(STRAIN.rests)
      .to(STRAIN.there, { [this.axis]: there })
      .to(STRAIN.back, { [this.axis]: home })
      .forever()
      .start();
  }

  #handlesOf(opening: Opening): readonly string[] {
    if (opening === 'carry' || opening === 'onto') return [];
    if (opening === 'split') return [...HALVES[this.axis], 'LSlideWall2', 'glimmer']; // whoever pulls a half away tears it, too
    if (opening === 'push') return [HALVES[this.axis][1]];
    if (opening === 'merge' || opening === 'join') return [...HALVES[this.axis]]; // a light between them would say "stand here"
    // Where nobody has to go there, either half will do.
    if (opening === 'awayRight') return [...HALVES[this.axis].slice(this.#stands ? 1 : 0), 'glimmer'];
    const tapped = TAPPED[opening];
    return tapped ? [tapped, 'glimmer'] : [...HALVES[this.axis], 'glimmer'];
  }

  /** A role that stands right only waits. */
  protected override get besides() {
    return [];
  }

  /** How somebody gets a thing: he goes to its seat, or a gesture on the wall brings the third one out. */
  protected wayToItem(item: 0 | 1 | 2): WayTo | undefined {
    if (item === 0 && this.#opening === 'carry' && !this.#isOut) {
      const onto = this.item(this.#stands ?? 1);
      return { thing: this.named(TOOL), gesture: 'carry', onto };
    }
    if (item === 0 && this.#opening === 'onto' && !this.#isOut)
      return { thing: this.#leftPicture, gesture: 'carry', onto: this.item(this.standing(2)) };
    if (item === 0 && !this.#isOut) {
      const isMerged = this.#opening === 'merge' || this.#opening === 'join';
      // Tips tell what to do on the left and then what on the right: there lies the half that is slid to the left.
      const [first, second] = HALVES[this.axis];
      const both = [second, first];
      const shown: { readonly [opening in Opening]?: readonly string[] } = {
        awayRight: [second],
        merge: both,
        join: both,
        split: [TAPPED.double!, 'LSlideWall2'],
      };
      const handles = shown[this.#opening!] ?? HANDLES;
      const thing = handles.map(name => this.dict.get(name)).find(handle => handle?.live && this.gestureOn(handle));
      if (!thing) return undefined;
      const isOnTheRight = (isMerged && thing.name === first) || (this.#opening === 'away' && thing.name === second);
      return { thing, gesture: this.gestureOn(thing)!, done: isOnTheRight ? 1 : 0 };
    }
    const seat = this.thingAt(1) === item ? 1 : 2;
    if (seat === this._roleSeat) return undefined; // he is there
    const ways = this.axis === 'x' ? (['left', 'right'] as const) : (['up', 'down'] as const);
    return { thing: this.at(this.role), gesture: ways[seat - 1]!, done: this.#isOut ? 1 : 0 };
  }

  /** Which of the two came in front of a seat. */
  protected standing(seat: 1 | 2): 1 | 2 {
    return (seat === 1) === this.#isSwapped ? 2 : 1;
  }
  /** It was slid away, or into the middle, and nobody stands in front of it any more. */
  protected isPushed(item: 0 | 1 | 2): boolean {
    return this.#pushed.has(this.item(item));
  }
  /** The thing in front of it now. */
  protected thingAt(seat: 1 | 2): 0 | 1 | 2 {
    const item = this.standing(seat);
    return this.#isOut && item === this.#stands ? 0 : item;
  }

  /** Comes down to "wallEnd" and grows on the way, at its own speed or in so many seconds. */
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
    this.#seen = this.wait(LOOK_SECONDS);
  }
  /** The wall stands still until the player is ready. */
  protected holdWall(ready: Promise<void>): void {
    const coming = this.#coming;
    if (!coming) return;
    coming.speed = 0;
    ready.then(() => (coming.speed ||= 1));
  }
  protected hurry(speed = HURRY): void {
    if (this.#coming) this.#coming.speed = speed;
  }
  /** Players who moved before they knew the wall can still change their mind. */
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

  // ---- the third thing ---------------------------------------------------------------------------

  protected override boxOf(thing: Node): Box<NodeName<S>> {
    if (thing.name === 'HSlideRole') return { uses: [this.#steer(1), this.#steer(2)] };
    if (thing.name === TOOL) {
      const places = this.#stands ? [this.#stands] : ([1, 2] as const);
      const when = () => this.#opening === 'carry';
      const opens = { stays: true, when, does: () => void this.openWall(thing) } as const;
      return { uses: places.map(place => ({ onto: `item${place}` as NodeName<S>, ...opens })) };
    }
    if (thing === this.#leftPicture) return this.#boxOnto(thing);
    if (thing.parent !== this.named('wall')) return this.#boxBeside(thing);
    if (!HANDLES.includes(thing.name)) return { uses: [] }; // a card, which is run into
    const open = { stays: true, does: () => void this.openWall(thing) } as const;
    // A seam tears whichever way it is pulled.
    if (this.#opening === 'split' && thing.name === 'LSlideWall2') return { ...open, swipe: 'sideways' };
    return { ...gestureByName(thing.name, this.holdSeconds), ...open };
  }
  /** The card under the picture lies above the other one meanwhile. */
  #boxOnto(picture: Node): Box<NodeName<S>> {
    const onto = `item${this.standing(2)}` as NodeName<S>;
    const lifted = () => void (picture.parent!.zIndex = 1);
    const putBack = () => void (picture.parent!.zIndex = 0);
    const when = () => this.#opening === 'onto';
    return { onto, stays: true, when, lifted, putBack, does: () => void this.openWall(picture) };
  }
  /** Things that aren't on the wall are carried, or touched as their names say. */
  #boxBeside(thing: Node): Box<NodeName<S>> {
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
    this.takeSeat(seat);
  }
  override gestureOn(thing: Node): Gesture | undefined {
    const gesture = super.gestureOn(thing);
    return gesture && thing.name === 'HSlideRole' && this.axis === 'x' ? 'sideways' : gesture;
  }

  /** After any gesture that doesn't open it the wall waits, and a hand shows the one that does. */
  protected override handleTouchNode(thing: Node, touch: Touch): void {
    super.handleTouchNode(thing, touch);
    const isOnWall = thing.live && thing.isWithin(this.named('wall'));
    const gesture = isOnWall ? this.gestureOn(thing) : undefined;
    if (gesture && gesture !== 'tap') this.showOpening(gesture === 'carry' ? undefined : { thing, gesture });
  }

  /** Shows the right half to players who take hold of the wrong one, or of what shines between the two. */
  override refuse(thing: Node | undefined, at: Point): void {
    const parts = [this.dict.get('glimmer'), this.item(1), this.item(2)];
    const isMeant = this.state === 'waitTouch' && parts.some(part => part?.live && isAt(at, part));
    if (!(isMeant && this.showOpening())) super.refuse(thing, at);
  }

  /** False when nothing on the wall brings out a third thing, or it is out. */
  protected showOpening(way = this.wayToItem(0)): boolean {
    if (!way || this.#isOut || this.#opening === 'carry') return false;
    this.answered();
    this.guide(way);
    this.holdWall(this.wait(SHOW_SECONDS));
    return true;
  }

  protected async openWall(handle: Node): Promise<void> {
    const halves = [this.item(this.standing(1)), this.item(this.standing(2))] as const;
    const opening = this.#opening!;
    const away = (half: 0 | 1) => this.#slide(halves[half], half === 0 ? -OFF_THE_WALL : OFF_THE_WALL);
    handle.active = false;
    if (opening === 'away' || opening === 'join') {
      const half = /^[LU]/.test(handle.name) === (opening === 'away') ? 0 : 1;
      await (opening === 'away' ? away(half) : this.#slide(halves[half], 0));
      halves[half].active = opening === 'join';
      this.#pushed.add(halves[half]);
      if (this.state !== 'waitTouch') return;
      if (this.#pushed.size < 2) return void this.showOpening(); // of the other one
    }
    this.#isOut = true;
    if (this.#stands) return this.#bringOut(this.#stands);
    this._sureFire = true;
    for (const name of this.#handlesOf(opening)) this.setShown(name, false);
    if (opening === 'merge' || opening === 'push') await Promise.all(halves.map(half => this.#slide(half, 0)));
    if (opening === 'awayRight') await away(1);
    if (opening === 'split' || opening === 'carry') await Promise.all([away(0), away(1)]);
    for (const half of halves) half.active = false;
    this.item(0).active = opening !== 'carry'; // what is knocked off leaves nothing behind
  }

  /** It takes the place of one of the two, and whoever wants it goes there. */
  async #bringOut(place: 1 | 2): Promise<void> {
    const [third, other, rest] = [this.item(0), this.item(place), this.item(3 - place)];
    for (const name of this.#handlesOf(this.#opening!)) this.setShown(name, false);
    third.position = other.position;
    const isMerged = this.#opening === 'merge' || this.#opening === 'push';
    if (isMerged) await this.#slide(rest, other[this.axis] * (this.axis === 'x' ? 1 : -1));
    third.active = true;
    if (this.#opening === 'awayRight') await this.#slide(other, OFF_THE_WALL);
    if (isMerged || this.#opening === 'onto') rest.active = false;
    other.active = false;
  }

  #slide(item: Node, to: number): Promise<void> {
    const place = this.axis === 'x' ? { x: to } : { y: -to };
    item.stopTweens();
    return tween(item).to(SLIDE_SECONDS, place).start().done();
  }
}
