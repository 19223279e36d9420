import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import type { LineName, NodeName, Scene } from '../common/scene.ts';
import { TAP_REACH, type Way } from './gestures.ts';
import type { Losing } from './Losing.ts';
import { showPicture } from './pictures.ts';
import { StepLevel } from './StepLevel.ts';
import { type Box, type Told, type Use, usesOf } from './uses.ts';
import type { TipId, TipRow } from './ZcTipHelper.ts';

/** What a gesture on a thing achieves. Which gesture that is, its name says. */
export interface Deed<Name extends string = string, Line extends string = string> extends Use<Name> {
  /** So many deeds do the step together. Each says its own one of the step's lines. */
  readonly of?: number;
  /** Said afterwards; otherwise the lines with the step's number, where the scene has them. */
  readonly says?: Line;
  /** What happens when that has been said. */
  readonly afterwards?: () => void | Promise<void>;
}

const GUIDE_REACH = 130;

/** The first letter of a "Slide" says which way it goes. */
const SLIDES: Readonly<Record<string, Way>> = {
  U: 'up',
  D: 'down',
  L: 'left',
  R: 'right',
  H: 'sideways',
  V: 'up',
  A: 'any',
};

/**
 * A story whose things say by their names how they are touched: "move4" is carried, "LSlide2" swiped to the left,
 * "click1", "doubleClick5" and "longClick3" are tapped, tapped twice and held. Each of them is used up by that. Where the scene
 * says nothing else, the end judges all mistakes, and a revive goes back to the moment before the first one.
 */
export abstract class NamedGestureLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  /** What the gestures achieve; of several deeds of one thing the first that is possible. */
  protected override readonly boxes: {
    readonly [thing in NodeName<S>]?: Told<NodeName<S>, Deed<NodeName<S>, LineName<S>>>;
  } = {};
  protected override readonly loses: Losing = { at: 'end', back: 'first' };
  protected override readonly holdSeconds: number = 2;
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  override swipesAtOnce = true;
  override speed = 4000;
  override harmsOnlyWhenMeant = true;
  /** Nothing else can be done while somebody still speaks, acts or leaves. */
  protected readonly isOrderly: boolean = true;
  /** Where the pictures for cards lie. */
  protected readonly store: string = 'iconSpriteNodes';
  /** The room for a picture on a card. */
  protected readonly suitW: number = 140;
  protected readonly suitH: number = 140;
  curStep = 0;
  /** How many deeds each step has had. */
  protected readonly parts = new Map<number, number>();
  /** Things that have done what they are for. */
  protected readonly spent = new Set<Node>();
  /** The steps' rows in the order of this play. */
  dealtRows: readonly TipRow[] = [];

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
    for (const thing of [...this.named('scene').children]) {
      for (const part of [...thing.children]) this.addBox(part);
      this.addBox(thing);
    }
  }

  // ---- things ------------------------------------------------------------------------------------

  protected isCarried({ name }: Node): boolean {
    return name.includes('move') && !name.includes('Slide');
  }

  protected override addBox(thing: Node): void {
    const isCarried = this.isCarried(thing);
    if (!isCarried && !/Slide|click|Click/.test(thing.name)) return void this.rememberHome(thing);
    thing.add(new Node(isCarried ? 'move' : 'click'));
    super.addBox(thing);
    thing.on('touchStart', () => this.state === 'waitTouch' && this.stopGuideAnimAction(), this);
  }

  /** What its name says. */
  protected gestureFor({ name }: Node): Use<NodeName<S>> {
    if (name.includes('Slide')) return { swipe: SLIDES[name[0]!]! };
    if (name.includes('doubleClick')) return { doubleTap: name };
    return name.includes('longClick') ? { hold: this.holdSeconds } : { tap: TAP_REACH };
  }

  protected override boxOf(thing: Node): Box<NodeName<S>> {
    const box = super.boxOf(thing);
    if (this.spent.has(thing)) return { uses: [] };
    const gesture = this.gestureFor(thing);
    const uses = usesOf(box).map((use): Use<NodeName<S>> => {
      const does = async () => use.does?.(); // and what is said follows, whatever it is
      return { ...(use.onto ? {} : gesture), ...use, does };
    });
    return { ...box, uses };
  }

  protected override using(deed: Deed<NodeName<S>>, thing: Node): void {
    if (!(thing.name in this.boxes)) return;
    const { id, of = 1, returns } = deed;
    if (id === undefined) this.saveDeed();
    if (!returns) this.spent.add(thing);
    if (id === undefined) return;
    this.parts.set(id, (this.parts.get(id) ?? 0) + 1);
    if (this.isTrap(id) || this.parts.get(id)! < of) return;
    this.completed.add(id);
    this.tipsDelete(id);
  }

  protected override async used(deed: Deed<NodeName<S>, LineName<S>>, _thing: Node): Promise<void> {
    const { id, of = 1, says, afterwards } = deed;
    this.state = this.isOrderly ? 'checkWin' : 'waitTouch';
    const part = this.parts.get(id ?? 0) ?? 0;
    const isDone = id !== undefined && part >= of && !this.isTrap(id);
    if (says) await this.speak(says);
    else if (of > 1) await this.tell(part > 1 ? `${id}_${part}` : `${id}`);
    else if (id !== undefined) await this.sayStep(id);
    await afterwards?.();
    if (id !== undefined && this.isTrap(id) && !(await this.wrong(id))) return;
    if (isDone) this.finishCurStep();
    else if (this.state === 'checkWin') this.state = 'waitTouch';
  }

  /** Where several deeds do a step, its tip tells them in their order. */
  protected override doneBefore({ id, of, onto }: Deed<NodeName<S>>): number {
    const clauses = id === undefined ? undefined : this.getData(id)?.tips?.split('，').length;
    if (!of || of !== clauses) return 0;
    const all = (Object.values(this.boxes) as Told<string, Deed>[]).flatMap(usesOf<string, Deed>);
    return all.filter(deed => deed.id === id).findIndex(deed => deed.onto === onto);
  }

  /** A step that must come first has the word before anything else that is missing. */
  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    const first = `no_${before[0]}`;
    return this.table.lines?.[first] ? first : super.lineForEarly(step, before);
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

  // ---- steps -------------------------------------------------------------------------------------

  /** One more is done. The last one leads to the ending, which judges the play. */
  protected finishCurStep(): void {
    this.state = 'checkWin';
    this.curStep++;
    if (this.curStep < this.stepCount) this.state = 'waitTouch';
    else this.finish();
  }

  // ---- tips --------------------------------------------------------------------------------------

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

  /** A row of the level's own table. */
  protected getLevelData<Row>(id: TipId): Row {
    return (this.table.levelConfig as readonly (Row & { id: TipId })[]).find(row => String(row.id) === String(id))!;
  }

  // ---- mistakes ----------------------------------------------------------------------------------

  /** What was done is wrong, and the row of its step tells why. True while the play goes on. */
  protected wrong(step: TipId, says: readonly string[] = []): Promise<boolean> {
    return this.mistake(this.getData(step)?.errorTips ?? '', says);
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
