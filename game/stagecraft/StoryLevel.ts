import { HAIR } from '../../engine/component.ts';
import { type Box, distance, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { stage } from '../../engine/stage.ts';
import { tween } from '../../engine/tween.ts';
import { ScrollView } from '../../engine/widgets/index.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import { levelFailEvent } from '../common/levelRevive/levelReviveHelper.ts';
import type { ActsOf, Aside, Line, LineName, NodeName, PartName, Scene, SlotsOf } from '../common/scene.ts';
import { ZovivLevelBase } from '../common/ZovivLevelBase.ts';
import { type TipId, type TipRow, ZcTipHelper } from '../level3/ZcTipHelper.ts';
import { Attention } from './Attention.ts';
import { Countdown } from './Countdown.ts';
import { followLine } from './cues.ts';
import type { Goes } from './deeds.ts';
import { type Gesture, middleOn } from './gestures.ts';
import { Haste } from './Haste.ts';
import { Hearts } from './Hearts.ts';
import { ItemList } from './ItemList.ts';
import { type Losing, Mistakes } from './Losing.ts';
import { copyOf, refill, remember } from './remember.ts';
import { Speech, TALK_FADE_SECONDS } from './Speech.ts';
import { isAt } from './shapes.ts';
import { keepInside } from './talk.ts';

/**
 * Only `waitTouch` takes gestures; `touchStart` holds while something is in the hand, `checkWin` while a step acts and
 * speaks, `init` while a scene is set up.
 */
export type PlayState = 'none' | 'init' | 'waitTouch' | 'touchStart' | 'checkWin' | 'over';

/** What is seen on a figure from now on, and what no longer. */
export interface Change<Slots extends string = string> {
  readonly shows?: readonly Slots[];
  readonly hides?: readonly Slots[];
}

/** Lines for what is tried in vain, as the scene has them: with this thing, on that place, or anything else. */
export interface VainRow {
  readonly thing?: string;
  readonly place?: string;
  readonly lines: readonly string[];
}

/** What does a step, and how; while that is hidden, what may bring it to light. */
export interface WayTo {
  readonly thing: Node;
  readonly gesture: Gesture;
  readonly onto?: Node | undefined;
  readonly isInSight: boolean;
}

/** A list brings what a tip speaks of into sight in this time. */
const SCROLL_SECONDS = 0.3;
/** Below the task, at its right end. */
const COUNT = { x: 196, y: -44 } as const;
const COUNT_LETTERS = { fontSize: 28, outline: { color: '#4a3558', width: 6 } };
/** What shows in other scenes how far the player is. */
const COUNTS =
  /^(progress|labProgress|countLabel|counts|counters|lblCount|lb_clue_count|scoreLabel|hearts|loveValueRoot|lblSubtitle)/;
/** Fewer steps need no count. */
const COUNTED = 4;
/** What every level has, and no revive brings back. */
const HOUSE = new Set(Object.keys(new ZovivLevelBase()));

/** Said of the right thing at the wrong time, where the scene has no better line. */
const EARLY = '好是好，就是早了点';
const EARLY_SECONDS = 2;

/** Things come and go in this time, bubbles and boxes faster. */
const FADE_SECONDS = 0.25;
const STROLL_SECONDS = 0.6;

/**
 * A level that tells a story: figures act and speak, things come and go, and in the end somebody has won or lost.
 * It knows the names of its scene `S`. What it waits for never comes when the level is closed meanwhile.
 */
export abstract class StoryLevel<S extends Scene = Scene> extends ZovivLevelBase {
  state: PlayState = 'none';
  tipHelper: ZcTipHelper | undefined;
  /** The level begins under the black cover, until `uncover`. */
  protected readonly startsDark: boolean = false;
  /** What the offer to go on promises. */
  protected readonly reviveText: string = '点击复活按钮恢复到错误操作前';
  /** How the family's levels are lost, where a scene says nothing. */
  protected readonly loses: Losing = { at: 1, back: 'mistake' };
  #made: Mistakes | undefined;
  /** Bubbles that stay over their speakers, where these change places. */
  protected readonly follows: { readonly [bubble in NodeName<S>]?: NodeName<S> } = {};
  readonly #attention = new Attention(this);
  readonly #talk = new Speech(this);
  readonly #haste = new Haste(this);
  #speech: object | undefined;
  /** What the task says of the steps done. */
  #counted = '';
  /** How often each of the lines for vain tries was wanted. */
  readonly #vain = new Map<VainRow, number>();
  #signs = 0;
  #goBack: (() => void) | undefined;
  /** What the player had to find. */
  #hidden: ReadonlySet<Node> = new Set();

  override onLoad(): void {
    super.onLoad();
    this.node.put(this.#attention);
    this.#haste.begin();
    this.#hidden = new Set([...this.dict.values()].filter(node => !node.active));
    if (this.startsDark) this.named('blackMask').active = true;
    const { seconds } = this.mistakes.rule;
    if (!seconds) return;
    this.useCountDown = true;
    this.setClock(seconds, () => this.#timeIsUp());
  }

  override onLevelUpdate(_seconds: number): void {
    for (const [bubble, speaker] of Object.entries(this.follows)) {
      const plate = this.named(bubble);
      plate.x = this.named(speaker as string).x;
      if (plate.active) keepInside(plate, this.titleNode);
    }
  }

  /** Asked by whoever plays without knowing the level. */
  get takesTouches(): boolean {
    return this.state === 'waitTouch' && !this.isEnd;
  }

  /** Somebody acts or speaks: a touch waits until it is over. */
  override get isBusy(): boolean {
    return !this.takesTouches && !this.isEnd && ['none', 'init', 'waitTouch', 'checkWin'].includes(this.state);
  }

  override get isDecided(): boolean {
    return this.isEnd || this.state === 'over';
  }

  /** What a thing wants to be done to it now: touched otherwise, it gives itself away. */
  gestureOn(thing: Node): Gesture | undefined {
    return thing.get(ItemList) && 'up';
  }

  /** The level's own tables. */
  protected get table(): Readonly<Record<string, unknown>> & { readonly lines?: Readonly<Record<string, Line>> } {
    return (this.levelJSON?.json[String(this.levelID)] ?? {}) as Record<string, unknown>;
  }

  // ---- things ------------------------------------------------------------------------------------

  protected at(name: NodeName<S>): Node {
    return this.named(name);
  }

  /** Who or what still belongs to a group. */
  protected partsOf<N extends NodeName<S>>(group: N): PartName<S, N>[] {
    return this.at(group)
      .children.filter(part => part.valid)
      .map(part => part.name as PartName<S, N>);
  }

  protected show(...names: NodeName<S>[]): void {
    for (const name of names) this.at(name).active = true;
  }

  protected hide(...names: NodeName<S>[]): void {
    for (const name of names) this.at(name).active = false;
  }

  /** Shows or hides what not every scene has. */
  protected setShown(name: string, isShown: boolean): void {
    const node = this.dict.get(name);
    if (node) node.active = isShown;
  }

  /** Writes on a label that not every scene has. */
  protected setText(name: string, text: string): void {
    const label = this.dict.get(name)?.get(Label);
    if (label) label.text = text;
  }

  protected playFadeInAnim(name: NodeName<S>, seconds = FADE_SECONDS): Promise<void> {
    const node = this.at(name);
    node.opacity = 0;
    node.active = true;
    return tween(node).to(seconds, { opacity: 255 }).start().done();
  }

  /** Away after the fade, and ready to be shown again. */
  protected playFadeOutAnim(name: NodeName<S>, seconds = FADE_SECONDS): Promise<void> {
    const gone = { active: false, opacity: 255 };
    return tween(this.at(name)).to(seconds, { opacity: 0 }).set(gone).start().done();
  }

  protected glide(name: NodeName<S>, to: Partial<Point>, seconds = 0.3): Promise<void> {
    return tween(this.at(name)).to(seconds, to).start().done();
  }

  // ---- figures -----------------------------------------------------------------------------------

  protected figure(name: NodeName<S>): Skeleton {
    const skeleton = this.at(name).get(Skeleton);
    if (!skeleton) throw new Error(`"${name}" of level ${this.levelID} is no figure`);
    return skeleton;
  }

  /** Starts an animation. Wait for its end only when it plays once; one that loops goes on for ever. */
  protected playAnimation<N extends NodeName<S>>(name: N, animation: ActsOf<S, N>, loop = true): Promise<void> {
    const figure = this.figure(name);
    figure.onComplete = undefined;
    figure.play(animation as string, loop);
    return new Promise(resolve => {
      if (!loop) figure.onComplete = resolve;
    });
  }

  /** A figure comes, plays once or for so many seconds, and goes. */
  protected async dealShowPlayAnim(name: NodeName<S>, seconds?: number): Promise<void> {
    const figure = this.figure(name);
    figure.node.active = true;
    figure.play('animation', seconds !== undefined);
    await new Promise<void>(resolve => {
      if (seconds === undefined) figure.onComplete = resolve;
      else this.after(seconds, resolve);
    });
    figure.onComplete = undefined;
    figure.node.active = false;
  }

  /** Shows (1) or hides (0) what a figure can wear, hold or be. */
  protected updataSlot<N extends NodeName<S>>(name: N, slot: SlotsOf<S, N>, alpha: 0 | 1): void {
    this.figure(name).setSlot(slot as string, alpha);
  }

  protected change<N extends NodeName<S>>(name: N, { shows = [], hides = [] }: Change<SlotsOf<S, N>>): void {
    for (const slot of hides) this.updataSlot(name, slot, 0);
    for (const slot of shows) this.updataSlot(name, slot, 1);
  }

  /** What happens with a line, a step or an opener: as `cues.ts` says, and the scene's `goes` tells who walks where. */
  protected follow(cue: string): void {
    followLine(this.dict, cue);
    for (const [who, [x, y]] of Object.entries((this.table.goes as Goes | undefined)?.[cue] ?? {}))
      if (this.named(who).child('text')) this.named(who).position = { x, y };
      else this.glide(who as NodeName<S>, { x, y }, STROLL_SECONDS);
  }

  // ---- talk --------------------------------------------------------------------------------------

  /** Says lines of the scene, one after the other, each by who says it there. Whoever speaks meanwhile has the word. */
  protected async speak(...names: LineName<S>[]): Promise<void> {
    const speech = (this.#speech = {});
    for (const [i, name] of names.entries()) {
      if (speech !== this.#speech) return;
      const { by, text, seconds } = this.table.lines![name]!;
      const page = this.dict.get(`page_${name}`);
      if (page?.active === false) await this.changeScene(() => void (page.active = true));
      this.#talk.hasNext = i < names.length - 1;
      if (by) await this.speakIn(by as NodeName<S>, name);
      else await this.showMsg(text, name, seconds);
    }
  }

  /** Says a line of the scene in any of the bubbles. */
  protected speakIn(bubble: NodeName<S>, line: string): Promise<void> {
    const { text, seconds } = this.table.lines![line]!;
    return this.showTalk(bubble, text, line, seconds);
  }

  /** Says those of the lines that the scene has. */
  protected async tell(...names: string[]): Promise<void> {
    await this.speak(...names.filter((name): name is LineName<S> => this.table.lines?.[name] !== undefined));
  }

  /** The same, with what happens at each of them. */
  protected async actOut(...names: string[]): Promise<void> {
    for (const name of names) {
      if (!this.table.lines?.[name]) this.follow(name);
      await this.tell(name);
    }
  }

  /** How often the lines that come in turn were said. */
  protected readonly timesSaid = new Map<string, number>();

  /** Of the lines "wrong", "wrong_2", "wrong_3" … the one whose turn it is. */
  protected nextOf(name: string): string {
    const lines = [name, ...[2, 3, 4, 5, 6, 7, 8, 9].map(n => `${name}_${n}`)].filter(one => this.table.lines?.[one]);
    const times = this.timesSaid.get(name) ?? 0;
    this.timesSaid.set(name, times + 1);
    return lines[times % lines.length] ?? name;
  }

  /** Says a line and waits as long as it takes, even when the next one cuts it short. */
  protected tellFor(name: string, more = 2 * TALK_FADE_SECONDS): Promise<void> {
    this.tell(name);
    return this.wait((this.table.lines?.[name]?.seconds ?? 0) + more);
  }

  /** A line in a talk bubble. The other bubbles beside it go away. */
  protected showTalk(bubble: NodeName<S>, text: string, sound: string, hold = 1): Promise<void> {
    this.hear(sound || text);
    this.follow(sound);
    const node = this.at(bubble);
    return this.#talk.say(node, text, sound, hold, node.parent?.children);
  }

  /** A line in the message box; without a text or a sound there is only the pause. */
  protected showMsg(text: string, sound: string, hold = 1): Promise<void> {
    this.hear(sound || text);
    this.follow(sound);
    if (!text || !sound) return this.wait(hold);
    return this.#talk.say(this.named('msg'), text, sound, hold);
  }

  override update(seconds: number): void {
    super.update(seconds);
    this.#haste.update(this.#attention.isUrged);
    this.#talk.update(seconds * this.#haste.pace, this.#attention.isAsked);
    if (this.mistakes.rule.seconds && this.isTimed) this.#runClock();
    this.#count();
  }

  /** A line that stays on the screen until somebody else speaks, or `hide` takes its bubble away. */
  isQuestion(_line: string): boolean {
    return false;
  }
  protected get isSpeaking(): boolean {
    return this.#talk.isGoingOn;
  }

  playSound(name: string): void {
    this.playLevelSound(name);
  }

  /** Something is told, and whoever plays again need not hear it any more. */
  protected hear(line: string): void {
    this.#haste.hear(line);
  }
  get isHurried(): boolean {
    return this.#haste.pace > 1;
  }

  // ---- right and wrong ---------------------------------------------------------------------------

  /** Told by a tone, a mark and a face, before anybody makes a joke of it. */
  protected verdict(isRight: boolean, at?: Node): void {
    this.playRemoteSound(isRight ? AUDIO_URL.RIGHT : AUDIO_URL.ERROR);
    if (isRight) this.playRightOnce(at);
    else this.playErrorOnce(at);
    this.moveHead(isRight ? 'aside:yes' : 'aside:no', middleOn(at ?? this.named('game')));
  }

  /** What was tried in vain gets one of the scene's lines for it, and the nearest person shakes his head. */
  refuse(thing: Node | undefined, at: Point): void {
    this.#sayInVain(this.#vainRow(thing, at));
    this.moveHead('aside:no', at);
  }
  /** Whether the scene has a line for that. */
  protected hasWordFor(thing: Node | undefined, at: Point): boolean {
    return this.#vainRow(thing, at) !== undefined;
  }
  /** Somebody says what the scene has about a thing that was touched, though not as it wants to be. */
  remarkOn(thing: Node, at: Point): boolean {
    const row = this.#vainRow(thing, at);
    if (row?.thing) this.#sayInVain(row);
    return row?.thing !== undefined;
  }
  #sayInVain(row: VainRow | undefined): void {
    if (!row) return;
    const count = this.#vain.get(row) ?? 0;
    this.#vain.set(row, count + 1);
    this.#remark(row.lines[count % row.lines.length]!);
  }

  /**
   * The right thing came too early: whoever is nearest nods, the line "not_3" of step 3 says what comes first, or "no_2" what is
   * wrong without step 2, and what can be done now gives a sign.
   */
  protected tellEarly(step: TipId, at: Point, before = this.comesFirst(step)): void {
    const line = this.lineForEarly(step, before);
    if (line) this.#remark(line);
    else this.#talk.interject(this.named('msg'), EARLY, '', EARLY_SECONDS);
    const way = this.#nextStep(before)?.way;
    if (way) this.sign(way.thing, way.gesture);
    this.moveHead('aside:yes', at);
  }

  protected lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    return [`not_${step}`, `no_${before[0]}`].find(name => this.table.lines?.[name]);
  }

  /** Who tries in vain again and again gets a sign: from the thing that can be used now, and later from its place. */
  beckon(): void {
    const way = this.#nextStep()?.way;
    if (!way) return;
    if (this.#signs++ % 2 === 1 && way.onto) this.sign(way.onto);
    else this.sign(way.thing, way.gesture);
  }
  protected sign(thing: Node, gesture?: Gesture): void {
    bringIntoSight(thing);
    if (thing.live) this.#attention.sign(thing, gesture);
  }

  /** What must be done before a step, as far as a family knows. */
  protected comesFirst(_step: TipId): readonly TipId[] {
    return [];
  }

  /** Says a line of the scene for which nobody waits. */
  #remark(name: string): void {
    const { by, text, seconds } = this.table.lines![name]!;
    const plate = this.named(by ?? 'msg');
    this.#talk.interject(plate, text, name, seconds, by ? plate.parent?.children : []);
  }
  /** The touch of now will be answered in a moment. */
  heed(): void {
    this.#attention.heed();
  }

  #vainRow(thing: Node | undefined, at: Point): VainRow | undefined {
    const isOf = (node: Node | undefined, name: string): boolean =>
      node !== undefined && (node.name === name || isOf(node.parent, name));
    const isThere = (name: string) => {
      const place = this.dict.get(name);
      return place?.live === true && isAt(at, place);
    };
    return ((this.table.vain ?? []) as VainRow[]).find(
      row => (!row.thing || isOf(thing, row.thing)) && (!row.place || isThere(row.place)),
    );
  }

  /** Whoever is nearest and awake shakes the head, or nods. */
  protected moveHead(aside: Aside, at: Point): void {
    const people = [...this.named('game').all()].flatMap(node => {
      const figure = node.live && node.opacity > 0 ? node.get(Skeleton) : undefined;
      const box = node.worldBox();
      const isOnScreen = box.x < stage.width && box.x + box.width > 0;
      const isPerson = figure?.animations.includes(aside) && isOnScreen && !sleeps(figure);
      return figure && isPerson ? [{ node, figure, away: awayFrom(at, box) }] : [];
    });
    const [nearest] = people.sort((one, other) => one.away - other.away);
    if (!nearest) return;
    this.#attention.calm(nearest.node);
    nearest.figure.play(aside, false, 1);
  }

  // ---- time --------------------------------------------------------------------------------------

  wait(seconds: number): Promise<void> {
    return tween(this.node).wait(Math.max(HAIR, seconds)).start().done(); // a movement, so that it can hurry
  }

  /** Fades to black, changes the scene under it, and fades in again. A cover of the level's own may hide a part of it alone. */
  protected async showTransition(
    change: () => void,
    hold = 0.5,
    fade = 0.5,
    mask = this.named('blackMask'),
  ): Promise<void> {
    if (!mask.active) Object.assign(mask, { active: true, opacity: 0 });
    await tween(mask)
      .to(fade, { opacity: 255 })
      .call(change)
      .wait(hold)
      .to(fade, { opacity: 0 })
      .set({ active: false })
      .start()
      .done();
  }

  /** Cuts to another map or another time, which the black cover may tell. */
  protected changeScene(change: () => void, hold = 0, caption = ''): Promise<void> {
    this.#writeOnCover(caption);
    return this.showTransition(change, hold, 0.3);
  }

  /** Prepares the level's own countdown, where the scene has a label for it. It starts with `clock?.begin()`. */
  protected setClock(seconds: number, onEnd: () => void, caption = '时间:'): void {
    const label = this.dict.get('lblTime');
    if (!label) return;
    label.active = this.useCountDown;
    const waits = () => this.state === 'over' || this.isEnd || label.opacity === 0;
    label.put(new Countdown(), { seconds, caption, waits, onEnd });
  }

  protected get clock(): Countdown | undefined {
    return this.useCountDown ? this.dict.get('lblTime')?.get(Countdown) : undefined;
  }

  /** The black cover of the beginning goes away, and what stands on it. */
  protected async uncover(seconds = 0.3): Promise<void> {
    await tween(this.named('blackMask')).to(seconds, { opacity: 0 }).set({ active: false }).start().done();
    this.#writeOnCover('');
  }

  /** An opening page: this line stands on the black cover, one clause below the other. Not every scene has one. */
  protected async readPage(name: string): Promise<void> {
    const line = this.table.lines?.[name];
    if (!line) return;
    const caption = this.#writeOnCover(line.text.replaceAll('，', '\n'));
    caption.opacity = 0;
    this.hear(name);
    await tween(caption).to(FADE_SECONDS, { opacity: 255 }).start().done();
    this.playSound(name);
    await this.wait(line.seconds);
  }

  #writeOnCover(text: string): Node {
    const caption = this.named('blackMask').child('caption')!;
    caption.get(Label)!.text = text;
    return caption;
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** The tips of what is to do, and of no mistake any more. */
  protected setTips(rows: readonly TipRow[]): void {
    this.tipHelper ??= this.node.put(new ZcTipHelper());
    this.tipHelper.isFailTips = false;
    this.tipHelper.initWordTip(rows);
  }

  /** Where the scene doesn't show it, the task says how many steps are done. */
  #count(): void {
    const { done, all } = this.tipHelper?.progress ?? { done: 0, all: 0 };
    const count = this.state === 'over' || all < COUNTED ? '' : `${done}/${all}`;
    const title = this.titleNode;
    if (!title || count === this.#counted || !(this.#counted || this.takesTouches)) return;
    this.#counted = count;
    const label =
      title.child('count')?.get(Label) ?? title.add(new Node('count'), COUNT).put(new Label(), COUNT_LETTERS);
    label.text = this.#countsItself() ? '' : count;
  }
  #countsItself(): boolean {
    return [...this.dict].some(([name, node]) => COUNTS.test(name) || /\d\/\d/.test(node.get(Label)?.text ?? ''));
  }

  /** From now on the tip tells of this mistake, unless it tells of an earlier one. */
  protected tellMistake(text: string): void {
    if (!this.tipHelper!.isFailTips) this.tipHelper!.setFailTips(text);
  }

  /** Tips that also ring what they speak of, on a layer of the scene. */
  protected setRingedTips(tips: readonly (readonly [thing: Node, text: string])[], layer?: Node): void {
    this.tipHelper ??= this.node.put(new ZcTipHelper());
    const key = this.tipHelper.tipKey;
    const things = tips.map(([thing, text]) => Object.assign(thing, { [key]: text }));
    this.tipHelper.initGreenCircle(things, layer);
  }

  /** How a step can be done at this moment; nothing when something else must come first, or when nobody knows. */
  protected wayTo(_step: TipId): WayTo | undefined {
    return undefined;
  }

  /** The step that a tip is for. Tips that ring what they speak of only count their places in the list. */
  protected stepOf(tip: TipId): TipId {
    return this.tipHelper?.isRinging ? '' : tip;
  }

  /** The first of these steps, or of all that are open, that can be done now. */
  #nextStep(among: readonly TipId[] = []): { readonly id: TipId; readonly way: WayTo } | undefined {
    const ids = among.length > 0 ? among : (this.tipHelper?.idList ?? []);
    const ways = ids.flatMap(id => {
      const way = this.wayTo(this.stepOf(id));
      return way ? [{ id, way }] : [];
    });
    return ways.find(({ way }) => way.isInSight) ?? ways[0];
  }

  /** Asked by the tip button: the first step that can be done now, and a hand that does it until the player touches something. */
  func_getTips(): string {
    const helper = this.tipHelper;
    if (!helper || helper.isFailTips) return helper?.show(1) ?? '';
    const next = this.#nextStep(helper.isRinging ? helper.idList.slice(0, 1) : []) ?? {
      id: helper.idList[0],
      way: undefined,
    };
    if (next.id === undefined) return '';
    const text = helper.isRinging ? helper.show(1) : helper.get([next.id]);
    if (!next.way) return text;
    this.guide(next.way);
    const { thing, onto, isInSight } = next.way;
    if (!isInSight) return text;
    // "open this, give that": what is open by now is not told.
    const wasHidden = [thing, onto].some(node => node?.live && this.#hidden.has(node));
    return wasHidden
      ? text
          .split('，')
          .at(-1)!
          .replace(/^(再|随后|然后)/, '')
      : text;
  }

  /** A hand does it until the player touches something. */
  protected guide({ thing, gesture, onto }: WayTo): void {
    const isScrolled = [thing, onto].map(node => node && bringIntoSight(node)).some(Boolean);
    if (thing.live) this.#attention.guide(gesture, thing, onto, isScrolled ? SCROLL_SECONDS : 0);
  }

  // ---- the way back ------------------------------------------------------------------------------

  /**
   * Remembers this moment: the scene, the tips, and what the level has in plain fields, its lists, sets and maps included.
   * Call the answer to come back. What a class keeps in private fields it adds itself.
   */
  protected moment(): () => void {
    const scene = remember(this.named('game'));
    const tips = this.tipHelper?.remember();
    const fields = Object.entries(this).filter(([name]) => !HOUSE.has(name));
    const before = fields.map(([name, value]) => [name, copyOf(value)] as const);
    return () => {
      this.#talk.end();
      this.#haste.begin();
      scene();
      this.#talk.clear();
      tips?.();
      const now = this as unknown as Record<string, unknown>;
      for (const [name, value] of before) now[name] = refill(now[name], value);
    };
  }

  /** A revive leads back to this moment, unless an earlier one is remembered. */
  protected saveData(before?: () => void): void {
    this.#goBack ??= before ?? this.moment();
  }
  /** A deed begins: until something is wrong, only the moment before the last one counts. */
  protected saveDeed(): void {
    this.mistakes.begins(this.moment());
    if (this.tipHelper?.isFailTips) return;
    this.#goBack = undefined;
    this.saveData();
  }

  // ---- lost and won ------------------------------------------------------------------------------

  protected get mistakes(): Mistakes {
    this.#made ??= new Mistakes((this.table.loses as Losing | undefined) ?? this.loses, this.dict);
    return this.#made;
  }

  /** Something was wrong, and these lines are said to it. True while the play goes on; otherwise it has been lost. */
  protected async mistake(tip: string, says: readonly string[] = [], trap?: number): Promise<boolean> {
    const isLost = this.mistakes.add(tip);
    if (isLost) this.state = 'over';
    if (this.mistakes.areToldInTheEnd) this.tellMistake(tip);
    await this.tell(...says);
    if (isLost) await this.lose(trap);
    return !isLost;
  }

  /** All is done: the end tells whether it is won. */
  protected finish(): Promise<void> | void {
    this.state = 'over';
    return this.isLostInTheEnd ? this.lose() : this.winAnim();
  }
  protected get isLostInTheEnd(): boolean {
    return this.mistakes.areToldInTheEnd;
  }

  /** What is seen of it. */
  protected winAnim(..._how: never[]): Promise<void> | void {}
  protected loseAnim(..._how: never[]): Promise<void> | void {}

  /** The bad end, and the way back that the rule knows. */
  protected async lose(mistake?: number): Promise<void> {
    this.state = 'over';
    if (this.mistakes.tip) this.tellMistake(this.mistakes.tip);
    await this.loseAnim(...([mistake] as never[]));
    const { wayBack, rule } = this.mistakes;
    if (!wayBack) return this.fail(1);
    this.playErrorOnce();
    await this.wait(1);
    levelFailEvent(rule.offer ?? this.reviveText, () => {
      wayBack();
      if (rule.seconds) this.clock!.change(rule.seconds - this.clock!.seconds);
      this.resume();
    });
  }
  /** The time runs from the moment on at which something can be done. */
  protected get isTimed(): boolean {
    return this.takesTouches;
  }
  #runClock(): void {
    this.setShown('lblTime', true); // whoever shows a level hides its time at first
    this.clock?.begin();
  }
  /** The line "late" says what has come of it. A revive goes on from here, with all the time again. */
  async #timeIsUp(): Promise<void> {
    this.mistakes.begins(this.moment());
    this.mistakes.add('');
    this.state = 'over';
    await this.tell('late');
    await this.lose();
  }
  /** The play goes on after a revive. */
  protected resume(): void {
    this.state = 'waitTouch';
  }

  // ---- endings -----------------------------------------------------------------------------------

  /**
   * The wrong mark, what went wrong, and a moment later the offer to go on from the moment before it. What else there is to do then, `restore` does.
   */
  protected async offerRevive(failTip: string, restore = () => {}, text = this.reviveText): Promise<void> {
    if (failTip) this.tipHelper?.setFailTips(failTip);
    if (!this.mistakes.rule.back) return this.fail();
    this.playErrorOnce();
    await this.wait(1);
    levelFailEvent(text, () => {
      this.#goBack?.();
      this.#goBack = undefined;
      restore();
    });
  }

  /**
   * A mistake breaks a heart, and its line is said. True while one is left. The last one loses, and a revive brings back all
   * of them.
   */
  protected async breakHeart(line: string, failTip = '', goOn?: () => void): Promise<boolean> {
    const hearts = this.named('hearts').get(Hearts)!;
    hearts.break();
    const isLast = hearts.left === 0;
    if (isLast) this.state = 'checkWin';
    await this.actOut(line);
    if (!isLast) return true;
    this.state = 'over';
    await this.actOut('lose', 'lose2');
    await this.offerRevive(failTip, () => {
      hearts.refill();
      this.state = 'waitTouch';
      goOn?.();
    });
    return false;
  }

  /** Won, after the closing scene. */
  async suc(delay = 1): Promise<void> {
    this.state = 'over';
    await this.wait(delay);
    this.playRight(undefined, 1);
  }

  /** Lost for good, or with `final` false only the wrong mark. */
  async fail(delay = 0, final = true): Promise<void> {
    this.state = 'over';
    await this.wait(delay);
    if (final) this.playError(undefined, 1);
    else this.playErrorOnce(undefined, 1);
  }
}

/** Scrolls the list, or moves the picture, that a thing lies in. False when there is nothing to move. */
function bringIntoSight(thing: Node): boolean {
  let view: ScrollView | doubleFingerScaleCtl | undefined;
  for (let node = thing.parent; node && !view; node = node.parent)
    view = node.get(ScrollView) ?? node.get(doubleFingerScaleCtl);
  return view?.show(thing, SCROLL_SECONDS) ?? false;
}

const sleeps = (figure: Skeleton): boolean =>
  ['face:asleep', 'face:dizzy'].some(face => figure.slots.includes(face) && figure.shownAlpha(face) > 0);

/** Nothing inside of the box. */
const awayFrom = ({ x, y }: Point, box: Box): number =>
  distance({ x, y }, { x: within(x, box.x, box.width), y: within(y, box.y, box.height) });
const within = (at: number, from: number, size: number) => Math.min(Math.max(at, from), from + size);
