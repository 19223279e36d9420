import { distance, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import type { Touch } from '../../engine/touch.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import { follow } from '../common/LevelUtil.ts';
import type { LineName, NodeName, Scene } from '../common/scene.ts';
import type { TipId, TipRow } from '../level3/ZcTipHelper.ts';
import { type Gesture, TAP_REACH, Taps } from './gestures.ts';
import { Homes } from './Homes.ts';
import type { Losing } from './Losing.ts';
import { showPicture } from './pictures.ts';
import { refill } from './remember.ts';
import type { StepRow } from './StepLevel.ts';
import { type Move, StoryLevel } from './StoryLevel.ts';
import { isAt, placeOnPerson } from './shapes.ts';

export type Direction = 'up' | 'down' | 'left' | 'right';

/** What a gesture on a thing achieves. Which gesture that is, its name says. */
export interface Deed<Name extends string = string, Line extends string = string> {
  /** Where a thing must be dropped. Anywhere else it flies home. */
  readonly onto?: Name;
  readonly when?: () => boolean;
  /** Steps that come first. Until then it is refused with the line "not_3" of its own step 3, or "no_2" of the missing step 2. */
  readonly after?: readonly TipId[];
  /**
   * The step that is done with it, or a trap, which is a mistake. Without one the gesture only changes the scene.
   */
  readonly tip?: TipId;
  /** It only spoils something: no hand shows it. */
  readonly harms?: true;
  /** So many deeds do the step together. Each says its own one of the step's lines. */
  readonly of?: number;
  /** What makes way, and what comes to light. So tips know where that is hidden. */
  readonly hides?: readonly Name[];
  readonly brings?: readonly Name[];
  /** What has come of it when `does` is over. */
  readonly makes?: readonly Name[];
  /** One of the scene's own sounds. */
  readonly sound?: string;
  /** What else changes. When it takes time, the level waits for it. */
  readonly does?: () => void | Promise<void>;
  /** Said afterwards; otherwise the lines with the step's number, where the scene has them. */
  readonly says?: Line;
  /** What happens when that has been said. */
  readonly afterwards?: () => void | Promise<void>;
  /** The thing stays to be seen, though it is used up. */
  readonly stays?: true;
  /** It flies home, and may be used for something else. */
  readonly returns?: true;
}

const SWIPE_REACH = 20;
/** What has not been lifted so far was only touched, though it may lie where it is wanted. */
const LIFT_REACH = 5;
const HOME_SECONDS = 0.1;
const GUIDE_REACH = 130;
/** Above its siblings, while a finger carries it. */
const CARRIED = 999;

const sideways = ({ x }: Point): Direction | undefined =>
  Math.abs(x) < SWIPE_REACH ? undefined : x > 0 ? 'right' : 'left';
const upright = ({ y }: Point): Direction | undefined =>
  Math.abs(y) < SWIPE_REACH ? undefined : y > 0 ? 'up' : 'down';
const only = (wanted: Direction, way: Direction | undefined) => (way === wanted ? way : undefined);
/** The first letter of a "Slide" says which way it goes. */
const SLIDES: Readonly<Record<string, (moved: Point) => Direction | undefined>> = {
  U: moved => only('up', upright(moved)),
  D: moved => only('down', upright(moved)),
  L: moved => only('left', sideways(moved)),
  R: moved => only('right', sideways(moved)),
  H: sideways,
  V: upright,
  A: moved => (Math.hypot(moved.x, moved.y) < SWIPE_REACH ? undefined : (sideways(moved) ?? upright(moved) ?? 'right')),
};

const WANTS: Readonly<Record<string, Gesture>> = {
  U: 'up',
  D: 'down',
  L: 'left',
  R: 'right',
  H: 'sideways',
  V: 'up',
  A: 'any',
};

const isSlide = (node: Node) => node.name.includes('Slide');
const isTapped = (node: Node) => /click|doubleClick|longClick/.test(node.name);
/** One tap is enough. */
const isClicked = (node: Node) => isTapped(node) && !/doubleClick|longClick/.test(node.name);
/** Whatever is to be tapped or held on somebody does not keep a finger from carrying him. */
const isCarriedOff = ({ parent }: Node) => parent?.zIndex === CARRIED;
const isNamed = (node: Node) => /move|Slide|click|Click/.test(node.name);

/**
 * A story whose things say by their names how they are touched: "move4" is carried, "LSlide2" swiped to the left,
 * "click1", "doubleClick5" and "longClick3" are tapped, tapped twice and held. Where the scene says nothing else, the end
 * judges all mistakes, and a revive goes back to the moment before the first one.
 */
export abstract class NamedGestureLevelBase<S extends Scene = Scene> extends StoryLevel<S> {
  /** What the gestures achieve; of several deeds of one thing the first that is possible. */
  protected readonly deeds: {
    readonly [thing in NodeName<S>]?: Deed<NodeName<S>, LineName<S>> | readonly Deed<NodeName<S>, LineName<S>>[];
  } = {};
  protected override readonly loses: Losing = { at: 'end', back: 'first' };
  protected readonly holdSeconds: number = 2;
  protected readonly doubleTapSeconds: number = 0.25;
  /** Nothing else can be done while somebody still speaks, acts or leaves. */
  protected readonly isOrderly: boolean = true;
  /** Where the pictures for cards lie. */
  protected readonly store: string = 'iconSpriteNodes';
  /** The room for a picture on a card. */
  protected readonly suitW: number = 140;
  protected readonly suitH: number = 140;
  curStep = 0;
  /** The steps done, and how many deeds each step has had. */
  protected readonly completed = new Set<string>();
  protected readonly parts = new Map<string, number>();
  /** The steps' rows in the order of this play. */
  dealtRows: readonly TipRow[] = [];
  readonly #homes = new Homes(thing => this.reveal(thing, false));
  readonly #done = new Set<Node>();
  readonly #taps = new Taps();
  readonly #presses = new Map<Node, Tween<Node>>();
  /** Which way a thing was swiped by the finger that is still on it. */
  readonly #swiped = new Map<Node, Direction>();

  /** The opening. It ends with `state = 'waitTouch'`. */
  protected abstract startGame(): void | Promise<void>;

  override onAssetLoadedAllFinishHandle(): void {
    this.state = 'init';
    this.initNewTips();
    this.initAllEvent();
    this.startGame();
  }

  /** Whatever stands in the scene, or on something there, answers by its name. */
  protected initAllEvent(): void {
    for (const thing of this.named('scene').children) {
      this.addTouchEvent(thing);
      for (const part of thing.children) this.addTouchEvent(part);
    }
  }

  // ---- fingers -----------------------------------------------------------------------------------

  protected isCarried(thing: Node): boolean {
    return thing.name.includes('move') && !isSlide(thing);
  }

  protected addTouchEvent(thing: Node): void {
    this.rememberHome(thing);
    const moves = this.isCarried(thing) || isSlide(thing);
    if (!moves && !isTapped(thing)) return;
    const listen = (event: string, act: (touch: Touch) => void) =>
      thing.on(
        event,
        (touch: Touch) => {
          if (!isCarriedOff(thing)) touch.stop();
          act(touch);
        },
        this,
      );
    const answers = () => this.state === 'waitTouch' && !this.isDone(thing);
    listen('touchStart', touch => answers() && this.onTouchStart(thing, touch));
    if (moves) listen('touchMove', touch => answers() && this.onTouchMove(thing, touch));
    for (const end of ['touchEnd', 'touchCancel']) {
      listen(end, touch => {
        this.#presses.get(thing)?.stop();
        if (answers()) this.onTouchEnd(thing, touch);
        else if (thing.zIndex === CARRIED) this.turnBack(thing); // the level went on with the thing in the player's hand
      });
    }
  }

  protected onTouchStart(thing: Node, _touch: Touch): void {
    this.playClickSound();
    this.#homes.stop(thing);
    this.stopGuideAnimAction();
    this.#swiped.delete(thing);
    if (thing.name.includes('doubleClick')) {
      if (this.#taps.isSecond(thing, this.doubleTapSeconds)) {
        this.doubleClickCB(thing);
        return;
      }
    } else if (thing.name.includes('longClick')) this.#press(thing);
    if (!isSlide(thing) && !this.isCarried(thing)) this.reveal(thing);
  }

  #press(thing: Node): void {
    const act = () => this.state === 'waitTouch' && !isCarriedOff(thing) && this.longClickCB(thing);
    this.#presses.set(thing, tween(thing).wait(this.holdSeconds).call(act).start());
  }

  protected onTouchMove(thing: Node, touch: Touch): void {
    if (isSlide(thing)) {
      const direction = this.slideWay(thing, { x: touch.at.x - touch.startAt.x, y: touch.at.y - touch.startAt.y });
      if (!direction || this.#swiped.get(thing) === direction) return;
      this.#swiped.set(thing, direction);
      this.slideFinish(thing, direction);
      return;
    }
    if (thing.zIndex !== CARRIED) this.reveal(thing);
    thing.zIndex = CARRIED;
    follow(thing, touch);
  }

  /** Where a swipe goes, once it is long enough for this thing. */
  protected slideWay(thing: Node, moved: Point): Direction | undefined {
    return SLIDES[thing.name[0]!]?.(moved);
  }

  protected onTouchEnd(thing: Node, touch: Touch): void {
    const moved = distance(touch.startAt, touch.at);
    if (isClicked(thing)) {
      if (moved <= TAP_REACH && (touch.kind === 'touchEnd' || touch.lifted)) this.clickCB(thing);
    } else if (this.isCarried(thing) && !(moved > LIFT_REACH && this.tryDeed(thing, touch.at))) this.turnBack(thing);
  }

  /** A swipe is long enough, or has turned round. */
  protected slideFinish(thing: Node, _direction: Direction): void {
    this.reveal(thing);
    this.tryDeed(thing);
  }
  protected clickCB(thing: Node): void {
    this.tryDeed(thing);
  }
  protected doubleClickCB(thing: Node): void {
    this.tryDeed(thing);
  }
  protected longClickCB(thing: Node): void {
    this.tryDeed(thing);
  }

  override gestureOn(thing: Node): Gesture | undefined {
    if (this.isDone(thing)) return undefined;
    if (this.isCarried(thing)) return 'carry';
    const deeds = this.#deedsOf(thing);
    if (deeds.length > 0 && !deeds.some(deed => this.#isPossible(deed) && !this.#isTrap(deed))) return undefined;
    if (isSlide(thing)) return WANTS[thing.name[0]!];
    if (!isTapped(thing)) return super.gestureOn(thing);
    return thing.name.includes('doubleClick') ? 'double' : thing.name.includes('longClick') ? 'hold' : 'tap';
  }

  protected override doable(): readonly Move[] {
    return (Object.keys(this.deeds) as NodeName<S>[]).flatMap(name => {
      const thing = this.dict.get(name);
      const gesture = thing && this.gestureOn(thing);
      if (!gesture) return [];
      const possible = this.#deedsOf(thing).filter(deed => this.#isPossible(deed));
      if (possible[0] && !possible[0].onto && this.#isTrap(possible[0])) return []; // the gesture would do that first
      const deeds = possible.filter(deed => !this.#isTrap(deed) && !deed.harms);
      return deeds.map((deed): Move => {
        const { onto, tip, brings = [], makes = [] } = deed;
        const found = [...brings, ...makes].map(one => this.at(one));
        return { thing, gesture, onto: onto && this.at(onto), step: tip, brings: found, done: this.#partsBefore(deed) };
      });
    });
  }

  /** Where several deeds do a step, its tip tells them in their order. */
  #partsBefore(deed: Deed<NodeName<S>, LineName<S>>): number {
    const clauses = deed.tip === undefined ? undefined : this.getData(deed.tip)?.tips?.split('，').length;
    const all = Object.values(this.deeds).flat() as Deed<NodeName<S>, LineName<S>>[];
    return deed.of && deed.of === clauses ? all.filter(({ tip }) => tip === deed.tip).indexOf(deed) : 0;
  }

  /** What is drawn open is named "show…", what is drawn closed "hide…". */
  protected reveal(thing: Node, isOpen = true): void {
    for (const part of thing.children) {
      if (this.isDone(part)) continue;
      if (part.name.includes('show')) part.active = isOpen;
      if (part.name.includes('hide')) part.active = !isOpen;
    }
  }

  /** A hand shows how, until the player touches something himself. */
  protected showGuideAnimAction(axis: 'x' | 'y' = 'x'): void {
    const hand = this.dict.get('guideHand');
    if (!hand) return;
    const home = hand[axis];
    hand.active = true;
    tween(hand)
      .to(0.7, { [axis]: home + GUIDE_REACH }, 'sineInOut')
      .to(0.7, { [axis]: home - GUIDE_REACH }, 'sineInOut')
      .forever()
      .start();
  }

  protected stopGuideAnimAction(): void {
    this.setShown('guideHand', false);
  }

  // ---- deeds -------------------------------------------------------------------------------------

  /** The thing has done its part, and answers no more fingers until it is taken back. */
  protected flag(thing: Node, isDone = true): void {
    if (isDone) this.#done.add(thing);
    else this.#done.delete(thing);
  }
  protected isDone(thing: Node): boolean {
    return this.#done.has(thing);
  }

  #deedsOf(thing: Node): readonly Deed<NodeName<S>, LineName<S>>[] {
    return [this.deeds[thing.name as NodeName<S>] ?? []].flat();
  }
  #isTrap({ tip }: Deed): boolean {
    return tip !== undefined && (this.getData(tip) as StepRow | undefined)?.trap === true;
  }
  #missingFor({ after = [] }: Deed): readonly TipId[] {
    return after.filter(step => !this.completed.has(String(step)));
  }
  #isPossible(deed: Deed): boolean {
    return !this.completed.has(`${deed.tip}`) && deed.when?.() !== false && this.#missingFor(deed).length === 0;
  }
  #isOnPlace({ onto }: Deed<NodeName<S>>, at: Point | undefined): boolean {
    const place = onto && this.at(onto);
    return !place || (place.live && at !== undefined && isAt(at, place));
  }
  /**
   * What is carried by its end lies on a place with its middle, and what is let go on somebody is for the only place on him.
   * Nobody loses for what was let go only somewhere near.
   */
  #deedAt(thing: Node, finger: Point): Deed<NodeName<S>, LineName<S>> | undefined {
    const drops = this.#deedsOf(thing).filter(({ onto, tip }) => onto && !this.completed.has(`${tip}`));
    const places = drops.map(({ onto }) => this.at(onto!));
    const middle = thing.worldMiddle;
    const place =
      places.find(one => one.live && isAt(middle, one)) ?? placeOnPerson(finger, places, this.named('game'));
    return drops.find((deed, i) => places[i] === place && this.#isPossible(deed) && !this.#isTrap(deed));
  }

  /** Does what the thing is for, if that is possible here and now. */
  protected tryDeed(thing: Node, dropped?: Point): boolean {
    const exact = this.#deedsOf(thing).find(one => this.#isOnPlace(one, dropped) && this.#isPossible(one));
    const deed = exact ?? (dropped && this.#deedAt(thing, dropped));
    if (!deed) return false;
    this.#do(thing, deed);
    return true;
  }

  async #do(thing: Node, deed: Deed<NodeName<S>, LineName<S>>): Promise<void> {
    const { tip, of = 1, brings = [], makes = [], hides = [] } = deed;
    const place = deed.onto && this.at(deed.onto);
    this.saveDeed();
    this.heed();
    if (this.isOrderly) this.state = 'checkWin';
    if (deed.returns) this.turnBack(thing);
    else this.flag(thing);
    if (!deed.stays && !deed.returns) thing.active = false;
    const part = (this.parts.get(`${tip}`) ?? 0) + 1;
    this.parts.set(`${tip}`, part);
    const isTrap = this.#isTrap(deed);
    const isStep = tip !== undefined && !isTrap && part >= of;
    if (isStep) {
      this.completed.add(`${tip}`);
      this.tipsDelete(tip);
    }
    this.hide(...hides);
    this.bringToLight(brings, thing, place);
    if (deed.sound) this.playLevelSound(deed.sound);
    await deed.does?.();
    this.bringToLight(makes, thing, place);
    if (deed.says) await this.speak(deed.says);
    else if (of > 1) await this.tell(part > 1 ? `${tip}_${part}` : `${tip}`);
    else if (tip !== undefined) await this.tell(`${tip}`, `${tip}_2`, `${tip}_3`);
    await deed.afterwards?.();
    if (isTrap && !(await this.wrong(tip!))) return;
    if (isStep) this.finishCurStep();
    else if (this.state === 'checkWin') this.state = 'waitTouch';
  }

  /** What comes too early is told so. */
  override refuse(thing: Node | undefined, at: Point): void {
    const meant = this.#meantBy(thing, at);
    const isThere = ({ onto }: Deed<NodeName<S>>) => !onto || this.isMeantAt(at, this.at(onto));
    const early =
      meant &&
      this.#deedsOf(meant).find(deed => !this.completed.has(`${deed.tip}`) && isThere(deed) && !this.#isPossible(deed));
    if (early) this.tellEarly(early.tip ?? meant.name, at, this.#missingFor(early));
    else super.refuse(thing, at);
  }

  /** A step that must come first has the word before anything else that is missing. */
  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    const first = `no_${before[0]}`;
    return this.table.lines?.[first] ? first : super.lineForEarly(step, before);
  }

  /** Whatever answers by its name: the thing, what it is a part of, or the place that was touched on it. */
  #meantBy(thing: Node | undefined, at: Point): Node | undefined {
    for (let node = thing; node; node = node.parent) if (this.#homes.has(node) && isNamed(node)) return node;
    return this.#homes.things.findLast(node => node.live && isNamed(node) && isAt(at, node));
  }

  // ---- steps -------------------------------------------------------------------------------------

  /** One more is done. The last one leads to the ending, which judges the play. */
  protected finishCurStep(): void {
    this.state = 'checkWin';
    this.curStep++;
    if (this.curStep < this.stepCount) this.state = 'waitTouch';
    else this.finish();
  }

  /** How many steps finish the level. */
  protected get stepCount(): number {
    return (this.rows as readonly StepRow[]).filter(({ trap, extra }) => !trap && !extra).length;
  }

  // ---- homes -------------------------------------------------------------------------------------

  protected rememberHome(thing: Node): void {
    this.#homes.add(thing);
  }
  protected homeOf(thing: Node): Point {
    return this.#homes.of(thing);
  }

  protected turnBack(thing: Node, seconds = HOME_SECONDS): Promise<void> {
    return this.#homes.fly(thing, seconds);
  }

  // ---- tips --------------------------------------------------------------------------------------

  get rows(): readonly TipRow[] {
    return (this.table.rows ?? []) as readonly TipRow[];
  }

  protected initNewTips(): void {
    this.dealtRows = this.dealtRows.length > 0 ? this.dealtRows : this.rows;
    this.setTips(this.dealtRows);
  }

  protected getData(id: TipId): TipRow | undefined {
    return this.rows.find(row => String(row.id) === String(id));
  }

  protected tipsDelete(id: TipId): void {
    this.tipHelper!.delete(String(id));
  }

  /** A step that the player took back is the next one to do. */
  protected tipsBack(id: TipId): void {
    this.tipHelper!.undo(id);
  }

  func_getAnswer(): string {
    return this.tipHelper?.show(Number.MAX_SAFE_INTEGER) ?? '';
  }

  /** A row of the level's own table. */
  protected getLevelData<Row>(id: TipId): Row {
    return (this.table.levelConfig as readonly (Row & { id: TipId })[]).find(row => String(row.id) === String(id))!;
  }

  // ---- mistakes ----------------------------------------------------------------------------------

  /** What was done is wrong, and the row of its step tells why. True while the play goes on. */
  protected wrong(step: TipId, says: readonly string[] = []): Promise<boolean> {
    return this.mistake(this.getData(step)?.errorTips ?? '', says);
  }

  protected override moment(): () => void {
    const goBack = super.moment();
    const done = new Set(this.#done);
    return () => {
      goBack();
      refill(this.#done, done);
      for (const thing of this.#homes.things) {
        if (!thing.valid || !this.isCarried(thing) || this.isDone(thing)) continue;
        thing.position = this.#homes.of(thing);
        this.#homes.layBack(thing);
      }
    };
  }

  // ---- looks -------------------------------------------------------------------------------------

  /** Somebody at the end looks as the player has made somebody else. */
  protected copyLook(from: NodeName<S>, to: NodeName<S>): void {
    this.figure(to).look = this.figure(from).look;
  }

  /** Whoever has just changed is wrapped in a puff. */
  protected async upgradeAnim(): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SMOKE);
    await this.dealShowPlayAnim('shengji' as NodeName<S>);
  }

  // ---- cards -------------------------------------------------------------------------------------

  /** A picture of the store. */
  protected getSpriteFrame(name: string | undefined): Node | undefined {
    return name ? this.named(this.store).child(name) : undefined;
  }

  /** Writes on a card, and puts a thing's picture on it. */
  protected fillCard(card: Node, name: string, thing?: Node, value = ''): void {
    for (const [part, text] of Object.entries({ name, value })) {
      const label = card.child(part)?.get(Label);
      if (label) label.text = text;
    }
    const icon = card.child('icon');
    if (!icon) return;
    icon.active = thing !== undefined;
    if (!thing) return;
    showPicture(icon, thing, this.suitW, this.suitH);
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected win(delay = 0): Promise<void> {
    this.setShown('shiningParticle', true);
    return this.suc(delay);
  }

  protected override winAnim(): Promise<void> {
    return this.win();
  }

  // ---- maps --------------------------------------------------------------------------------------

  /** From one map to the next under the black cover, which may tell the time, with whatever else changes there. */
  protected cut(from: string, to: string, change: () => void = () => {}, caption = ''): Promise<void> {
    const swap = () => {
      this.setShown('guideHand', false);
      this.named(from).active = false;
      this.named(to).active = true;
      change();
    };
    return this.changeScene(swap, caption ? 1 : 0, caption);
  }

  /** Somebody goes on on another map, as they look now. */
  protected enter(name: NodeName<S>, map: NodeName<S>, [x, y]: readonly [number, number]): void {
    this.at(name).setParent(this.at(map));
    Object.assign(this.at(name), { x, y, zIndex: 0 });
  }
}
