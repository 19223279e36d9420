import { distance, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { BlockInput, TOUCH_KINDS, type Touch } from '../../engine/touch.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { NodeAnimation } from '../common/component/NodeAnimation.ts';
import { movedFor } from '../common/LevelUtil.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import { type Gesture, TAP_REACH, Taps, WAYS } from './gestures.ts';
import { LongShelf } from './LongShelf.ts';
import { RestPlaces } from './RestPlaces.ts';
import { refill } from './remember.ts';
import { isAt, isOn, isSeen, placeOnPerson } from './shapes.ts';
import { type Box, gestureOf, type Use, usesOf } from './uses.ts';
import type { TipId } from './ZcTipHelper.ts';
import { type Move, type WayTo, ZovivLevelBase } from './ZovivLevelBase.ts';

export { type Box, type Use, usesOf } from './uses.ts';

const LIFT_REACH = 5;
/** What can be carried is lifted sooner than it is tapped. */
const SHORT_TAP_REACH = 15;
const DRAGGED = 99;

/** A thing may look different in the hand ("sp", "show") and where it lies ("hide"). */
function dress(box: Node, inHand: boolean): void {
  for (const look of box.children) {
    if (look.name === 'sp' || look.name === 'show') look.active = inHand;
    else if (look.name === 'hide') look.active = !inHand;
  }
}

/** The long shelf on whose cards a thing lies, where it does. */
const shelfOf = (box: Node) => box.closest(LongShelf);

/** The picture to zoom and move in which something lies that is only touched: its finger moves the picture as well. */
const pictureAround = (box: Node) => (box.child('move') ? undefined : box.closest(doubleFingerScaleCtl));

/** What floats or swings by itself keeps still in the hand, or it would not follow the finger. */
function setAfloat(box: Node, isAfloat: boolean): void {
  for (const life of box.getAll(NodeAnimation)) life.enabled = isAfloat;
}

const apart = (one: Node, other: Node) => distance(one.worldMiddle, other.worldMiddle);

/**
 * A story with boxes: things to carry, tap, swipe and hold. One finger counts at a time; a thing dropped in the wrong
 * place flies home. Each level says in a table what its boxes do.
 */
export abstract class BoxLevel<S extends Scene = Scene> extends ZovivLevelBase<S> {
  protected readonly boxes: { readonly [box in NodeName<S>]?: Box<NodeName<S>> } = {};
  /** Units a second, on the way home. */
  speed = 800;
  /** So long a tap waits for a second one, where one tap means something and two mean something else. */
  doubleTapSeconds = 0.3;
  /** A swipe goes further than this. */
  swipeReach = 30;
  /** Swipes count before the finger is lifted. */
  swipesAtOnce = false;
  /** Nothing else can be touched while a thing flies home. */
  waitsForReturn = false;
  readonly #restPlaces = new RestPlaces(box => this.#settle(box));
  /** What is used now. Whoever goes back to this moment finds it where it belongs. */
  #inHand: Node | undefined;
  readonly #taps = new Taps();
  readonly #counts = new Map<Use<NodeName<S>>, number>();
  #curTouchId = -1;
  /** Nothing when the finger came while no touches were taken. */
  #startTouchPos: Point | undefined;
  /** The finger has caught it on its way home. */
  #isCaught = false;
  #holding: Tween<Node> | undefined;
  #lifted: Node | undefined;

  /** A finger is on one of the boxes. */
  protected get isTouched(): boolean {
    return this.#curTouchId !== -1;
  }

  /** Whether a use is possible now. */
  protected allows(_use: Use<NodeName<S>>): boolean {
    return true;
  }
  /** What is missing when a use would lose the level only for that. */
  protected missingFor(_use: Use<NodeName<S>>): readonly TipId[] {
    return [];
  }
  /** Whether a step loses, as things stand. */
  protected isTrap(_id: number): boolean {
    return false;
  }
  /** It would lose, or spoil something. */
  protected isHarmful(use: Use<NodeName<S>>): boolean {
    return use.harms === true || (use.id !== undefined && (this.isTrap(use.id) || this.missingFor(use).length > 0));
  }
  /** A box is about to be used; nothing has changed yet. */
  protected using(_use: Use<NodeName<S>>, _box: Node): void {}
  /** A box was used as it should be. */
  protected used(_use: Use<NodeName<S>>, _box: Node): void {
    this.state = 'waitTouch';
  }

  /** Every thing below `root` with a child "move" or "click" becomes a box. */
  protected initNodeEvent(root: Node): void {
    for (const [index, child] of [...root.children].entries()) {
      child.zIndex = index;
      if (child.child('move') || child.child('click')) {
        this.#restPlaces.add(child);
        child.add(Object.assign(new Node('clickBox'), { width: child.width, height: child.height }));
        if (!child.get(BlockInput) && !shelfOf(child) && !pictureAround(child)) child.put(new BlockInput());
        this.addTouchEvent(child);
      }
      this.initNodeEvent(child);
    }
  }

  // ---- the finger --------------------------------------------------------------------------------

  protected addTouchEvent(box: Node): void {
    box.on('touchStart', (touch: Touch) => this.#startTouch(this.handedOut(box), touch), this);
    box.on('touchMove', (touch: Touch) => this.#moveTouch(this.handedOut(box), touch, box), this);
    box.on('touchEnd', (touch: Touch) => this.#endTouch(this.handedOut(box), touch), this);
    box.on('touchCancel', (touch: Touch) => this.#endTouch(this.handedOut(box), touch), this);
  }
  /** Whoever reaches for one of many that are alike may get another one. */
  handedOut(touched: Node): Node {
    return touched;
  }

  /** The box answers no more fingers. */
  protected clearEvent(box: Node): void {
    for (const kind of TOUCH_KINDS) box.off(kind, undefined, this);
    const blocker = box.get(BlockInput);
    if (blocker) box.remove(blocker);
    this.#restPlaces.layBack(box);
  }

  #startTouch(box: Node, touch: Touch): void {
    if (this.#curTouchId !== -1) return;
    this.#curTouchId = touch.id;
    this.#startTouchPos = this.state === 'waitTouch' ? touch.at : undefined;
    if (!this.#startTouchPos) return;
    this.#isCaught = this.#restPlaces.stop(box);
    const now = usesOf(this.boxOf(box)).find(one => one.atOnce && this.#isPossible(one));
    if (now) return void this.#useNow(box, now);
    const use = usesOf(this.boxOf(box)).find(one => one.hold !== undefined && this.#isPossible(one));
    if (!use) return;
    const held = () => this.state === 'waitTouch' && this.#useNow(box, use);
    this.#holding = tween(box).wait(use.hold!).call(held).start();
  }

  #moveTouch(box: Node, touch: Touch, touched: Node): void {
    const start = this.#startTouchPos;
    if (touch.id !== this.#curTouchId || this.state !== 'waitTouch' || !start) return;
    const moved = { x: touch.at.x - start.x, y: touch.at.y - start.y };
    const { lifted, follows } = this.boxOf(box);
    const atOnce = (one: Use<NodeName<S>>) => one.after !== undefined || (this.swipesAtOnce && one.swipe !== undefined);
    const now = usesOf(this.boxOf(box)).find(one => atOnce(one) && this.#fits(one, box, moved));
    if (now) return void this.#useNow(box, now);
    if (!box.child('move')) return;
    if (this.#lifted !== box && shelfOf(box)?.gives(touch, this.#partnersOf(box)) === false) return;
    const by = movedFor(box, touch);
    const step = follows ? follows(by, moved) : by;
    if (!step) return;
    shelfOf(box)?.stop();
    if (touched !== box && this.#lifted !== box && !box.holds(start)) box.worldPosition = start;
    setAfloat(box, false);
    box.zIndex = DRAGGED;
    box.x += step.x;
    box.y += step.y;
    if (this.#lifted === box || Math.max(Math.abs(moved.x), Math.abs(moved.y)) <= LIFT_REACH) return;
    this.#lifted = box;
    this.#holding?.stop(); // it is carried now
    dress(box, true);
    lifted?.();
    this.#foretell(box);
  }

  /** With these things of its shelf it can be joined. */
  #partnersOf(box: Node): readonly Node[] {
    const places = usesOf(this.boxOf(box)).flatMap(({ onto }) => (onto ? [this.at(onto)] : []));
    return places.filter(place => shelfOf(place) === shelfOf(box));
  }

  /** Whoever is nearest to where a thing can go shakes his head as soon as it is lifted, if it can only do harm now. */
  #foretell(box: Node): void {
    const places = usesOf(this.boxOf(box)).filter(use => use.onto && this.#isPossible(use));
    if (places.length > 0 && places.every(use => this.isHarmful(use)))
      this.moveHead('aside:no', this.at(places[0]!.onto!).worldMiddle);
  }

  #endTouch(box: Node, touch: Touch): void {
    if (touch.id !== this.#curTouchId) return;
    this.#curTouchId = -1;
    this.#holding?.stop();
    if (!touch.lifted) {
      if (this.state === 'waitTouch' && box.child('move')) this.back(box);
      return;
    }
    const isPush = distance(touch.startAt, touch.at) > (pictureAround(box)?.moveOffset ?? Number.POSITIVE_INFINITY);
    if (this.state === 'waitTouch' && this.#startTouchPos && !isPush) this.handleTouchNode(box, touch);
  }

  /** The boxes that stand for a part, step or trap. */
  protected boxesFor(id: number): NodeName<S>[] {
    const table = Object.entries(this.boxes) as [NodeName<S>, Box][];
    return table.flatMap(([name, box]) => (usesOf(box).some(use => use.id === id) ? [name] : []));
  }

  /** What a box is for: what the level's table says, or whatever a family reads from its name. */
  protected boxOf(node: Node): Box<NodeName<S>> {
    return (this.boxes as Record<string, Box<NodeName<S>> | undefined>)[node.name] ?? { uses: [] };
  }

  /** A finger lifted from a box: the first use that fits happens, and a thing that was carried otherwise goes home. */
  protected handleTouchNode(box: Node, touch: Touch): void {
    const start = this.#startTouchPos!;
    const moved = { x: touch.at.x - start.x, y: touch.at.y - start.y };
    const fitting = this.#fitting(box, moved);
    const beneath = fitting.length === 0 && !isSeen(box) && this.#meantBeneath(box, start, moved);
    if (beneath) {
      if (box.child('move')) this.back(box);
      this.handleTouchNode(beneath, touch);
      return;
    }
    const [first] = fitting;
    const use = first?.onto
      ? this.#nearest(box, fitting, touch.at)
      : (first ?? this.#meantOnPerson(box, touch.at, moved));
    if (use?.doubleTap !== undefined)
      this.#tapTwice(
        box,
        use,
        use.doubleTap,
        fitting.find(one => !one.doubleTap),
      );
    else if (use) this.#use(box, use);
    else if (box.child('move')) this.back(box);
  }

  #fitting(box: Node, moved: Point): readonly Use<NodeName<S>>[] {
    return usesOf(this.boxOf(box)).filter(one => one.hold === undefined && this.#fits(one, box, moved));
  }

  /** Where a place lies on another one, or on a thing, it leaves to that the gesture that it doesn't want itself. */
  #meantBeneath(above: Node, at: Point, moved: Point): Node | undefined {
    const isTapped = ({ swipe, onto }: Use) => !swipe && !onto;
    const wantsTaps = usesOf(this.boxOf(above)).some(one => isTapped(one) && this.#isPossible(one));
    const isMeant = (use: Use<NodeName<S>>) =>
      !use.onto && !(wantsTaps && isTapped(use)) && (use.id === undefined || !this.isTrap(use.id));
    return this.#restPlaces.things.findLast(
      box => box !== above && box.live && box.holds(at) && this.#fitting(box, moved).some(isMeant),
    );
  }

  /** Dropped on several places at once, a thing is for the one under the finger, or else for the nearest. */
  #nearest(box: Node, uses: readonly Use<NodeName<S>>[], finger: Point): Use<NodeName<S>> | undefined {
    const drops = uses.filter(({ onto }) => onto !== undefined);
    const pointedAt = drops.filter(({ onto, within }) => within === undefined && isAt(finger, this.at(onto!)));
    const away = ({ onto }: Use<NodeName<S>>) => apart(box, this.at(onto!));
    return (pointedAt.length > 0 ? pointedAt : drops).toSorted((one, other) => away(one) - away(other))[0];
  }

  /** Nobody loses for what was let go only somewhere near. */
  #meantOnPerson(box: Node, finger: Point, moved: Point): Use<NodeName<S>> | undefined {
    const isTrap = ({ id }: Use) => id !== undefined && this.isTrap(id);
    const isToDo = (use: Use) => use.id === undefined || isTrap(use) || this.#isOpen(use.id);
    const uses = box.child('move') && !this.#isOnlyTouched(box, moved) ? usesOf(this.boxOf(box)) : [];
    const drops = uses.filter(use => use.onto && use.within === undefined && isToDo(use));
    const places = drops.map(({ onto }) => this.at(onto!));
    const place = placeOnPerson(finger, places, this.named('game'));
    const isHarmless = (use: Use<NodeName<S>>) => !isTrap(use) && this.missingFor(use).length === 0;
    return drops.find((use, i) => places[i] === place && this.#isPossible(use) && isHarmless(use));
  }

  /**
   * The second tap comes in time, or is a first one again. Where one
   * tap means something as well, it happens when no other follows.
   */
  #tapTwice(box: Node, twice: Use<NodeName<S>>, word: string, once?: Use<NodeName<S>>): void {
    if (this.#taps.isSecond(word, this.doubleTapSeconds)) return void this.#use(box, twice);
    if (!once) return;
    this.answered();
    const isLonely = this.#taps.lonely(word);
    this.after(
      this.doubleTapSeconds,
      () => isLonely() && this.state === 'waitTouch' && box.live && this.#use(box, once),
    );
  }

  /** Whoever lets a thing go over its shelf has thought better of it, or wanted to scroll. */
  #isPutBack(thing: Node, at: Point): boolean {
    return (
      this.#restPlaces.has(thing) && this.#restPlaces.away(thing) > TAP_REACH && shelfOf(thing)?.isAbove(at) === false
    );
  }

  /** What was right but comes too early is told so: by the line "not_3" of step 3, or by what is to be done before. */
  override refuse(thing: Node | undefined, at: Point): void {
    if (thing && this.#isPutBack(thing, at)) return;
    const early = thing && (this.#boxWith(thing) ? this.#earlyStep(thing, at) : this.#earlyPart(at));
    if (early === undefined) super.refuse(thing, at);
    else this.tellEarly(early, at);
  }

  /** Somebody may be drawn by the scene, and a box only marks where he is touched: what he says to it, if anything. */
  #earlyPart(at: Point): number | undefined {
    const place = this.#restPlaces.things.findLast(box => box.live && !box.child('move') && isAt(at, box));
    const step = place && this.#earlyStep(place, at);
    return step !== undefined && this.lineForEarly(step, this.comesFirst(step)) ? step : undefined;
  }

  /** Whoever tries this step too early is told so. */
  protected isToDo(id: number): boolean {
    return this.#isOpen(id);
  }
  /** One of the steps that are still to do. */
  #isOpen(id: number): boolean {
    return this.tipHelper?.openSteps.some(one => Number(this.stepOf(one)) === id) === true;
  }

  /** A box itself, or the one that a thing is a part of. */
  #boxWith(thing: Node): Node | undefined {
    return [thing, thing.parent].find(node => node && this.#restPlaces.has(node));
  }

  #earlyStep(thing: Node, at: Point): number | undefined {
    const box = this.#boxWith(thing);
    return (
      box &&
      usesOf(this.boxOf(box)).find(use => {
        const { id, onto, within } = use;
        const place = onto && this.at(onto);
        const isThere = !place || (within === undefined ? this.isMeantAt(at, place) : apart(box, place) <= within);
        return id !== undefined && this.isToDo(id) && isThere && !this.#isPossible(use);
      })?.id
    );
  }

  override gestureOn(thing: Node): Gesture | undefined {
    const uses = usesOf(this.boxOf(thing)).filter(one => this.#isPossible(one));
    const use = uses.find(one => !this.isHarmful(one));
    if (use) return gestureOf(use);
    return uses.length === 0 && thing.child('move') ? 'carry' : super.gestureOn(thing); // no hand leads into a trap
  }

  /** What the table tells comes first, in its order. */
  protected override doable(): readonly Move[] {
    const told = Object.keys(this.boxes);
    const placeOf = ({ name }: Node) => (told.includes(name) ? told.indexOf(name) : told.length);
    const things = this.#restPlaces.things.toSorted((one, other) => placeOf(one) - placeOf(other));
    return things.flatMap(thing => {
      const uses = thing.valid ? usesOf(this.boxOf(thing)) : [];
      return uses.filter(use => this.#isPossible(use) && !this.isHarmful(use)).map(use => this.#moveWith(thing, use));
    });
  }

  /** What can be done with a thing now. */
  protected wayWith(name: NodeName<S>): WayTo | undefined {
    const thing = this.dict.get(name);
    const use = thing?.live && usesOf(this.boxOf(thing)).find(one => this.#isPossible(one));
    return use ? this.#moveWith(thing, use) : undefined;
  }

  #moveWith(thing: Node, use: Use<NodeName<S>>): Move {
    const onto = use.onto && this.at(use.onto);
    const isThere = thing.live && use.within !== undefined; // the place need not be seen
    const brings = [...(use.brings ?? []), ...(use.makes ?? [])].map(name => this.at(name));
    return { thing, gesture: gestureOf(use), onto, step: use.id, brings, ...(isThere && { before: 0 }) };
  }

  #isPossible(use: Use<NodeName<S>>): boolean {
    return use.when?.() !== false && (use.unchecked === true || this.allows(use));
  }

  /** Though it may lie in its place already. What the player himself has left there, before its time, is taken by a touch. */
  #isOnlyTouched(box: Node, { x, y }: Point): boolean {
    return Math.hypot(x, y) < LIFT_REACH && (this.#isCaught || this.#restPlaces.displaced(box) < LIFT_REACH);
  }
  #fits(use: Use<NodeName<S>>, box: Node, moved: Point): boolean {
    const length = Math.hypot(moved.x, moved.y);
    if ((use.beyond !== undefined && length <= use.beyond) || !this.#isPossible(use)) return false;
    if (use.onto && this.#isOnlyTouched(box, moved)) return false;
    if (use.onto && use.within !== undefined) return apart(box, this.at(use.onto)) <= use.within;
    if (use.onto) return this.at(use.onto).live && isOn(box, this.at(use.onto));
    if (use.swipe) return WAYS[use.swipe](moved) > (use.after ?? this.swipeReach);
    return length < Math.max(use.tap ?? 0, box.child('move') ? SHORT_TAP_REACH : TAP_REACH);
  }

  #isEnough(use: Use<NodeName<S>>, times: number): boolean {
    const count = (this.#counts.get(use) ?? 0) + 1;
    this.#counts.set(use, count % times);
    use.each?.(count);
    return count === times;
  }

  /** While the finger is still down. Hidden by what happens now, a box never hears of its end. */
  #useNow(box: Node, use: Use<NodeName<S>>): void {
    this.#curTouchId = -1;
    this.#use(box, use);
  }

  async #use(box: Node, use: Use<NodeName<S>>): Promise<void> {
    this.answered();
    if (use.times && !this.#isEnough(use, use.times)) return this.playClickSound();
    if (use.id !== undefined) {
      this.#inHand = box;
      this.saveDeed();
      this.#inHand = undefined;
      if (this.isTrap(use.id)) this.tipHelper?.spoil();
    }
    this.using(use, box);
    if (!use.stays) box.active = false;
    this.#change(use, box);
    this.#lifted = undefined;
    this.playClickSound();
    const change = use.does?.();
    if (change) {
      this.state = 'checkWin';
      await change;
    }
    this.#give(use, use.makes, box);
    if (use.id !== undefined || change) this.used(use, box);
  }

  #change(use: Use<NodeName<S>>, box: Node): void {
    this.hide(...(use.hides ?? []));
    this.#give(use, use.brings, box);
  }
  #give({ onto }: Use<NodeName<S>>, things: readonly NodeName<S>[] = [], box: Node): void {
    if (things.length > 0) this.bringToLight(things, box, onto && this.at(onto));
  }

  /** Something happens without the player: what does it goes there by itself. */
  protected async doByItself(id: number): Promise<void> {
    for (const box of this.#restPlaces.things) {
      const use = usesOf(this.boxOf(box)).find(one => one.id === id);
      if (!use || !box.valid) continue;
      box.active = true;
      if (use.onto) {
        const way = tween(box).to(0.5, box.parent!.toLocal(this.at(use.onto).worldMiddle), 'sineInOut');
        await way.start().done();
      }
      if (!use.stays) box.active = false;
      this.#change(use, box);
      await use.does?.();
      return this.#give(use, use.makes, box);
    }
  }

  protected override moment(): () => void {
    const goBack = super.moment();
    const counts = new Map(this.#counts);
    const homes = this.#restPlaces.remember();
    const inHand = this.#inHand;
    const isAway = (box: Node) => this.#restPlaces.away(box) > 1;
    const away = this.#restPlaces.things.filter(box => box.live && box !== inHand && isAway(box));
    return () => {
      goBack();
      refill(this.#counts, counts);
      homes();
      for (const box of away) if (box.valid && !isAway(box)) this.#restPlaces.put(box); // it was on its way
      if (inHand?.valid && inHand.child('move')) this.#layDown(inHand);
    };
  }

  // ---- home --------------------------------------------------------------------------------------

  /** How far a box is from where it belongs. */
  protected awayFromHome(box: Node): number {
    return this.#restPlaces.away(box);
  }

  protected homeOf(box: Node): Point {
    return this.#restPlaces.of(box);
  }

  /** Flies home, and looks as before. */
  protected back(box: Node): void {
    this.#flyHome(box);
  }
  async #flyHome(box: Node): Promise<void> {
    if (this.waitsForReturn) this.state = 'checkWin';
    await this.#restPlaces.fly(box, this.#restPlaces.away(box) / this.speed);
    if (this.waitsForReturn && this.state === 'checkWin') this.state = 'waitTouch';
  }

  /** After a revive: the things are where they were at the start. */
  protected putBack(...names: NodeName<S>[]): void {
    for (const name of names) this.#layDown(this.at(name));
  }

  /** It belongs here from now on. */
  protected moveHome(box: Node, position: Point): void {
    this.#restPlaces.move(box, position);
    box.active = true;
  }

  /** Two things change places for good. */
  protected changeHomes(one: Node, other: Node, seconds = 0.4): Promise<void> {
    return this.#restPlaces.exchange(one, other, seconds);
  }

  #layDown(box: Node): void {
    this.#restPlaces.put(box);
    box.active = true;
  }

  #settle(box: Node): void {
    setAfloat(box, true);
    dress(box, false);
    if (this.#lifted === box) this.#lifted = undefined;
    this.boxOf(box).putBack?.();
  }
}
