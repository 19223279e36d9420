import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { gather, settle } from '../../stagecraft/gather.ts';
import { PUSH, SHORT_TAP_REACH, TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** A row for the level's code. */
export interface CardRow {
  readonly step: number;
  readonly isRight: boolean;
  readonly who: string;
  readonly shows: readonly string[];
  readonly hides: readonly string[];
  /** Looks that are only seen on who has chosen these cards. */
  readonly on?: { readonly [look: string]: readonly string[] };
  /** Half of the right thing: cards that it can be pushed into, and what they make. */
  readonly meets?: readonly string[];
  readonly makes?: string;
}

/** A cue as the level's code reads it. */
export interface CueRow {
  readonly node: string;
  readonly shown?: boolean;
  readonly act?: string;
  readonly once?: boolean;
  readonly to?: { readonly x?: number; readonly y?: number };
}

export interface ChoiceTable extends StepTable {
  readonly cards: Readonly<Record<string, CardRow | undefined>>;
  /** The changes that come with a line. */
  readonly cues: Readonly<Record<string, readonly CueRow[]>>;
  /** People who come in with a line, and from how far. */
  readonly comes?: { readonly [line: string]: { readonly [who: string]: number } };
  /** The cards lie as they are written. */
  readonly isInOrder?: boolean;
  /** The word between the names of two cards that are one by now. */
  readonly joint?: string;
}

const GROW_SECONDS = 0.35;
/** Then nobody can have read them yet: a thumb may still be tapping the last answer away. */
const UNREAD_SECONDS = 0.4;
const FLIGHT_SECONDS = 0.25;
/** Where nobody says what has come of it, there is time to see it. */
const LOOK_SECONDS = 1;
const BEFORE_SECONDS = 1;
const LEAVE_SECONDS = 1;
/** The first two halves that lean on each other so long are pushed together by a hand. */
const LEAN_SECONDS = 1;

/**
 * Somebody is made over step by step. A line says what is wanted, and one of three cards brings it, or something in the scene
 * does: a box with the number of the step. Every choice is answered at once, and seen from then on; the end judges them all.
 * The line "praise" follows whatever was right.
 */
export class MakeOverLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: ChoiceTable;
  protected override readonly startsDark = true;
  protected override readonly loses: Losing = { at: 'end' };
  protected override readonly talkLocks = false;
  override swipeReach = 20;
  override swipesAtOnce = true;
  override doubleTapSeconds = 1;
  /** A thing that missed is home at once. */
  override speed = Number.POSITIVE_INFINITY;
  /** From 1 on. */
  curStep = 0;
  /** The cards chosen so far. */
  readonly myChoose: string[] = [];
  /** Cards that were pushed into others, by the card that they are on now. */
  readonly joined = new Map<string, readonly string[]>();
  /** A card is chosen as soon as a finger touches it. */
  protected readonly choosesAtOnce: boolean = false;
  /** With these lines somebody is knocked down, which is heard. */
  protected readonly hitWith: readonly string[] = [];
  /** Cards whose things are put down again before the next question. */
  protected readonly onlyHeld: readonly string[] = [];
  /** Walks off when all is lost, before the last scene. */
  protected readonly leaver: NodeName<S> | undefined = undefined;

  protected get cards(): Readonly<Record<string, CardRow | undefined>> {
    return this.table.cards;
  }
  /** The cards of this step, on the shelf while somebody chooses. */
  protected get group(): Node | undefined {
    return this.named('chooseLayer').children[this.curStep - 1];
  }
  protected override get isComplete(): boolean {
    return this.myChoose.length >= this.stepCount;
  }
  protected get isAsking(): boolean {
    return this.state === 'waitTouch' && this.curStep > 0;
  }
  /** Whoever pulls a card to somebody has chosen it, too. Where cards can be joined he may only be trying that. */
  protected get pullChooses(): boolean {
    return !Object.values(this.cards).some(card => card?.step === this.curStep && card.makes !== undefined);
  }
  /** Cards take touches when they can be read. */
  override get takesTouches(): boolean {
    return super.takesTouches && !this.ongoing.has('deals');
  }
  /** A touch before that is dropped: nobody can have chosen one. */
  override meantFor(thing: Node): string {
    return this.cards[thing.name] ? `${this.ongoing.has('deals')}` : super.meantFor(thing);
  }

  override onLevelReady(): void {
    this.initTips();
    this.initLevelNode();
    this.initNodeEvent(this.named('imgNode'));
    this.#begin();
  }
  async #begin(): Promise<void> {
    await this.uncover();
    await this.opening();
  }

  /** Prepares the scene while it is still dark. */
  protected initLevelNode(): void {
    this.initNodeEvent(this.named('chooseLayer'));
    for (const who of Object.values(this.table.comes ?? {}))
      for (const [name, by] of Object.entries(who)) this.named(name).x += by;
  }

  /** A place called "before" is seen first. */
  protected async opening(): Promise<void> {
    this.state = 'checkWin';
    if (this.dict.has('before')) {
      await this.wait(BEFORE_SECONDS);
      await this.showTransition(() => this.setShown('before', false));
    }
    await this.tell('10001', '10002', '10003', '10004', '10005', '10006');
    await this.#goHome(false);
    this.nextStep();
  }

  /** "scene0" covers all others: there the story begins, and ends, whatever comes of it. */
  async #goHome(isThere = true): Promise<void> {
    if (this.dict.has('scene0')) await this.showTransition(() => this.setShown('scene0', isThere));
  }

  // ---- cues --------------------------------------------------------------------------------------

  /** Plays the scene's cue for a line; "ask", "right" and "wrong" belong to every question. */
  protected cue(line: string): void {
    if (this.hitWith.includes(line)) this.playRemoteSound(AUDIO_URL.HIT);
    for (const [name, by] of Object.entries(this.table.comes?.[line] ?? {}))
      tween(this.named(name)).by(0.3, { x: -by }).start();
    for (const { node, shown, act, once, to } of this.table.cues[line] ?? []) {
      const thing = this.named(node);
      if (shown !== undefined) thing.active = shown;
      if (act) this.playAnimation(node as never, act as never, !once);
      if (to) tween(thing).to(0.4, to, 'sineInOut').start();
    }
  }
  protected override showTalk(bubble: NodeName<S>, text: string, sound: string, hold?: number): Promise<void> {
    this.cue(sound);
    return super.showTalk(bubble, text, sound, hold);
  }

  // ---- a step ------------------------------------------------------------------------------------

  /**
   * A place called "scene3" is where the story goes with step 3; the line "scene3" has no words, but its cues.
   * After the last step it may go to "sceneWon" or "sceneLost".
   */
  protected async nextStep(): Promise<void> {
    const end = this.isLostInTheEnd ? 'sceneLost' : 'sceneWon';
    const next = this.curStep === this.stepCount && this.dict.has(end) ? end : `scene${this.curStep + 1}`;
    if (this.curStep > 0 && this.dict.has(next)) await this.showTransition(() => this.#moveOn(next));
    this.#putDown();
    this.curStep++;
    if (this.curStep > this.stepCount) this.finish();
    else this.updateChooseView();
  }
  #putDown(): void {
    const card = this.myChoose.at(-1);
    if (card === undefined || !this.onlyHeld.includes(card)) return;
    const { who, shows } = this.cards[card]!;
    this.change(who as NodeName<S>, { hides: shows as SlotsOf<S, NodeName<S>>[] });
  }
  #moveOn(next: string): void {
    for (let step = 1; step <= this.curStep; step++) this.setShown(`scene${step}`, false);
    this.setShown(next, true);
    this.cue(next);
  }

  /** Asks, and lays out the cards meanwhile. */
  protected updateChooseView(): void {
    const { group } = this;
    if (!group) throw new Error(`level ${this.levelID} has no step ${this.curStep}`);
    this.cue('ask');
    if (this.table.lines?.[`${this.curStep}`]) this.#ask();
    else this.cue(`${this.curStep}`);
    const places = group.children.filter(place => place.name.startsWith('place'));
    if (!this.table.isInOrder) this.#deal(places);
    Object.assign(group, { active: true, scale: 0.5 });
    this.ongoing.add('deals');
    tween(group)
      .to(GROW_SECONDS, { scale: 1 }, 'backOut')
      .wait(UNREAD_SECONDS)
      .call(() => void this.ongoing.delete('deals'))
      .start();
    this.#gather();
    this.#showHowToJoin();
    this.state = 'waitTouch';
    this.mistakes.begins(this.moment(), true);
  }

  /** Where two cards become one, the third doesn't lie between them. */
  #deal(places: readonly Node[]): void {
    const spots = fisherYatesShuffle(places.map(place => place.position));
    for (const [i, place] of places.entries()) place.position = spots[i]!;
    const [one, other, ...more] = places.filter(isHalf(this.cards));
    const between = places.find(place => other && (place.x - one!.x) * (place.x - other.x) < 0);
    if (!between || more.length > 0) return;
    [one!.position, between.position] = [between.position, one!.position];
  }

  protected hasShownJoining = false;
  /** Halves on their way to each other, and where they lie at rest. */
  protected readonly gathering: (readonly [half: Node, home: Point])[] = [];
  #gather(): void {
    const halves = this.group!.children.filter(isHalf(this.cards));
    if (halves.length < 2) return;
    const homes = halves.map(half => half.position);
    this.gathering.push(...halves.map((half, i) => [half, homes[i]!] as const));
    gather(halves, homes);
  }
  /** Nobody knows that cards can be joined before he has seen it. */
  #showHowToJoin(): void {
    const [half, other] = this.gathering.map(([one]) => one);
    if (!half || !other || this.hasShownJoining) return;
    const { makes = '' } = this.cards[half.children[0]!.name]!;
    if (!this.cards[makes]?.isRight) return; // some halves only tempt
    this.hasShownJoining = true;
    this.after(LEAN_SECONDS, () => {
      if (this.gathering.length > 0 && this.isAsking) this.guide({ thing: half, gesture: 'carry', onto: other });
    });
  }

  /** The one that was lifted stays in the hand. */
  #standStill(card: Node): void {
    const inHand = card.worldPosition;
    this.#straighten();
    card.worldPosition = inHand;
  }
  #straighten(): void {
    settle(
      this.gathering.map(([half]) => half),
      this.gathering.map(([, home]) => home),
    );
    this.gathering.length = 0;
  }

  protected override back(thing: Node): void {
    super.back(thing);
    if (this.isAsking && this.cards[thing.name]?.meets && this.gathering.length === 0) this.#gather();
  }

  override isQuestion(line: string): boolean {
    return line === `${this.curStep}` && this.isAsking;
  }
  async #ask(): Promise<void> {
    if (this.ongoing.has('asks')) return;
    this.ongoing.add('asks');
    await this.tell(`${this.curStep}`);
    this.ongoing.delete('asks');
  }

  /** Brings the question back, whatever else is said meanwhile. */
  override update(seconds: number): void {
    super.update(seconds);
    const isSeen = (bubble: Node) => bubble.active && bubble.opacity > 0;
    if (this.isAsking && !this.isSpeaking && ![...this.named('talk').children, this.named('msg')].some(isSeen))
      this.#ask();
  }

  // ---- choosing ----------------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const card = this.cards[node.name];
    if (!card || node.name in this.boxes) return super.boxOf(node);
    const { step, isRight, meets } = card;
    const choice = { stays: true, ...(isRight ? { id: step } : { does: async () => {} }) } as const;
    const tap = meets ? SHORT_TAP_REACH : TAP_REACH; // a half that is pushed a little may only be on its way
    const chosen = { tap, ...(this.choosesAtOnce && ({ atOnce: true } as const)), ...choice } as const;
    // Off its shelf it is meant for somebody.
    const pulled = this.pullChooses ? [{ swipe: 'up', past: PUSH, ...choice } as const] : [];
    const others = (meets ?? []).filter(other => this.named(other).active);
    const merges = others.map((other): Use<NodeName<S>> => {
      const { makes } = this.cards[other]!;
      return {
        onto: other as NodeName<S>,
        ...(makes && { brings: [makes as NodeName<S>] }),
        times: others.length,
        each: () => {
          if (others.length === 1) return; // then they are what they make
          node.active = false;
          this.#join(node.name, other);
        },
      };
    });
    // Who has just pushed two cards together carries on with what they have become.
    const isMade = Object.values(this.cards).some(one => one?.makes === node.name);
    const given = isMade ? [{ ...choice, onto: card.who as NodeName<S> }] : [];
    return { uses: [...merges, chosen, ...pulled, ...given], ...(meets && { lifted: () => this.#standStill(node) }) };
  }

  protected override missingFor({ id }: Use<NodeName<S>>): readonly TipId[] {
    const row = id === undefined ? undefined : (this.row(id) as { readonly after?: readonly number[] } | undefined);
    return (row?.after ?? []).filter(one => !this.completed.has(one));
  }

  /** Deeds in place of a choice have their time. */
  protected override allows(use: Use<NodeName<S>>): boolean {
    const isStep = use.id !== undefined && !this.row(use.id)?.extra;
    return super.allows(use) && (!isStep || (use.id === this.curStep && this.isAsking));
  }

  /** A card is chosen, and not pushed into another one. */
  #isChoice({ onto }: Use<NodeName<S>>, box: Node): boolean {
    return this.cards[box.name] !== undefined && (onto === undefined || this.cards[onto] === undefined);
  }

  protected override using(use: Use<NodeName<S>>, box: Node): void {
    if (!this.#isChoice(use, box)) return;
    this.#straighten();
    this.saveDeed();
  }

  protected override used(use: Use<NodeName<S>>, box: Node): void {
    if (this.#isChoice(use, box))
      this.choose(box.name); // or what looks like an answer
    else super.used(use, box);
  }

  protected override takeStep(id: number): Promise<void> | void {
    return id === this.curStep ? this.choose(`did${id}`) : super.takeStep(id);
  }

  /** Two of three are something already. */
  #join(card: string, other: string): void {
    const parts = [other, card].flatMap(one => this.joined.get(one) ?? [one]);
    const names = Object.keys(this.cards).filter(one => parts.includes(one));
    const text = names.map(one => this.named(`${one}_name`).get(Label)!.text).join(this.table.joint);
    this.joined.set(other, names);
    this.setText(`${other}_name`, text);
    const [there, more] = [this.named(`${other}_sp`), copy(this.named(`${card}_sp`))];
    there.scale = 0.7;
    there.add(more, { x: 85, y: -20 });
    this.playClickSound();
  }

  /** A card that was not there takes the place of the one that it was made of. */
  protected override bringToLight(names: readonly NodeName<S>[], by: Node, place?: Node): void {
    super.bringToLight(names, by, place);
    const gone = [place, by].find(node => node && this.cards[node.name]);
    for (const name of names) if (gone && this.cards[name]) this.reveal(name, gone);
  }
  protected reveal(card: NodeName<S>, gone: Node): void {
    const made = this.at(card);
    made.parent!.position = gone.parent!.position;
    gone.active = false;
    Object.assign(made, { active: true, scale: 0.6 });
    tween(made).to(0.3, { scale: 1 }, 'backOut').start();
    this.playClickSound();
  }

  /** Where nothing tells right from wrong, every choice sounds the same. */
  protected override playWorks(): void {
    if (this.mistakes.rule.silent) this.playRemoteSound(AUDIO_URL.SUC);
    else super.playWorks();
  }

  protected async choose(name: string): Promise<void> {
    this.state = 'checkWin';
    const [missing] = this.cards[name]!.isRight ? this.missingFor({ id: this.curStep }) : [];
    const isRight = this.cards[name]!.isRight && missing === undefined;
    const card = this.dict.get(name);
    this.myChoose.push(name);
    const { silent } = this.mistakes.rule;
    const seemsRight = isRight || silent === true;
    if (seemsRight) this.tipHelper!.delete(this.curStep);
    if (!silent) this.verdict(isRight, card);
    this.cue(seemsRight ? 'right' : 'wrong');
    const isOnShelf = card?.parent?.parent === this.group;
    const own = this.joined.has(name) ? `half_${this.curStep}` : name;
    const says = this.table.lines?.[`no_${missing}`] ? [`no_${missing}`] : [own, `${own}_2`, `${own}_3`];
    const react = async () => {
      if (card && isOnShelf) await this.#bring(card);
      this.group!.active = false;
      this.dress(name);
      if (isRight) await this.tell(...says, 'praise');
      else if (!silent) await this.tell(...says);
    };
    if (!(await this.tellDeed(isRight, this.row(this.curStep)!.errorTips ?? '', react))) return;
    if (silent) await this.wait(LOOK_SECONDS);
    else if (!isRight) await this.tellSpoilt();
    if (!this.isEnd) this.nextStep();
  }

  /** Works on with the picture of a card once it is there. */
  protected atWork(_picture: Node): Promise<void> | void {}

  /** The picture flies to whoever is made over, and the other cards go. */
  async #bring(card: Node): Promise<void> {
    const picture = card.children[0]!;
    picture.moveTo(this.named('effectLayer'));
    this.group!.active = false;
    const to = this.named('effectLayer').toLocal(this.named(this.cards[card.name]!.who).worldMiddle);
    await tween(picture)
      .to(FLIGHT_SECONDS, { ...to, scale: 1.2 })
      .start()
      .done();
    await this.atWork(picture);
    await tween(picture).to(0.1, { scale: 0 }).start().done();
  }

  /** Shows the things that are worn from now on. */
  protected dress(name: string): void {
    const { who, shows: all, hides, on = {} } = this.cards[name]!;
    const shows = all.filter(look => (on[look] ?? []).every(card => this.myChoose.includes(card)));
    const there = who as NodeName<S>;
    const { slots } = this.figure(there);
    const earlier = (look: string) => this.myChoose.find(card => slots.includes(`${look}_of_${card}`));
    const looks = shows.map(look => (earlier(look) ? `${look}_of_${earlier(look)}` : look));
    this.change(there, { shows: looks as SlotsOf<S, typeof there>[], hides: hides as SlotsOf<S, typeof there>[] });
    const figure = this.at(there);
    const { scaleX, scaleY } = figure;
    tween(figure)
      .to(0.08, { scaleX: scaleX * 1.06, scaleY: scaleY * 0.96 })
      .to(0.12, { scaleX, scaleY })
      .start();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (this.row(step)?.extra) return super.wayTo(step);
    if (Number(step) !== this.curStep || !this.isAsking) return undefined;
    const [missing] = this.missingFor({ id: this.curStep });
    return missing === undefined ? super.wayTo(step) : beforehand(super.wayTo(missing));
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3', 'win4');
    if (this.table.lines?.home) await this.#goHome();
    await this.tell('home', 'home2', 'home3', 'home4');
    this.suc();
  }

  /** The lines of the bad end, where the scene has several. */
  protected get lastWords(): string {
    return 'lose';
  }

  protected override async loseAnim(): Promise<void> {
    const words = this.lastWords;
    if (this.leaver) await this.glide(this.leaver, { x: this.at(this.leaver).x - LEVEL_WIDTH }, LEAVE_SECONDS);
    await this.#goHome();
    await this.tell(words, `${words}2`, `${words}3`);
  }
}

const isHalf = (cards: Readonly<Record<string, CardRow | undefined>>) => (place: Node) => {
  const card = place.children[0]!;
  return card.active && cards[card.name]?.makes !== undefined;
};
