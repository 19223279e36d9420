import { Component, HAIR } from '../../engine/component.ts';
import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import { LevelArt } from '../common/level/art.ts';
import { LevelMarks, type MarkPlace } from '../common/level/marks.ts';
import { enterNames } from '../common/level/names.ts';
import { LevelSounds, type VoiceOf } from '../common/level/sounds.ts';
import { releaseOldSounds, type Texts } from '../common/level/store.ts';
import type { ActsOf, Aside, Line, LineName, NodeName, PartName, Scene, SlotsOf } from '../common/scene.ts';
import { LEVEL_WIDTH } from '../common/window.ts';
import { Attention } from './Attention.ts';
import type { Countdown } from './Countdown.ts';
import { changeBehind, lift, writeOn } from './cover.ts';
import { changeScenery, followed, followLine } from './cues.ts';
import { ANYBODY, type Goes, type Speakers } from './deeds.ts';
import { Ending } from './Ending.ts';
import type { Gesture } from './gestures.ts';
import { HEARTS, type Losing, Mistakes } from './Losing.ts';
import { isOnPerson } from './onPeople.ts';
import { remember, rememberEntries, rememberFields } from './remember.ts';
import { SkipKnown } from './SkipKnown.ts';
import { Speech, TALK_FADE_SECONDS } from './Speech.ts';
import { personAt } from './seenAt.ts';
import { isAt } from './shapes.ts';
import { everybodyIsBehind, fallsOut, isSomebody } from './sights.ts';
import { Tips } from './Tips.ts';
import { moveHead, VainLines, type VainRow } from './VainLines.ts';
import { beforehand, type ExtraTip, type Move, type WayTo, wayAmong } from './ways.ts';
import { type RingLayer, type TipId, type TipRow, ZcTipHelper } from './ZcTipHelper.ts';

export type { Move, WayTo } from './ways.ts';

/**
 * Only `waitTouch` takes gestures; `touchStart` holds while something is in the hand, `checkWin` while a step acts and
 * speaks, `init` while a scene is set up.
 */
export type PlayState = 'none' | 'init' | 'waitTouch' | 'touchStart' | 'checkWin' | 'over';

/** Slots of a figure that are seen from now on, and slots that are hidden. */
export interface Change<Slots extends string = string> {
  readonly shows?: readonly Slots[];
  readonly hides?: readonly Slots[];
}

/** The tables of a scene that every level knows. */
export interface LevelTable {
  /** The steps with their tips. */
  readonly rows?: readonly TipRow[];
  readonly lines?: Readonly<Record<string, Line>>;
  readonly loses?: Losing;
  readonly vain?: readonly VainRow[];
  readonly speakers?: Speakers;
  readonly goes?: Goes;
}

/** How a mistake is told: in lines that the scene may lack, or by what people do and say. */
export type Telling = readonly string[] | (() => unknown);

/**
 * Lines for a right deed that comes too early, where the scene has none of its own: about a thing or a person that was brought,
 * or about something that was only touched.
 */
const EARLY = {
  thing: '这个用得上，先放一放',
  person: '这位先歇会儿，还没轮到',
  touch: '这儿先不急，等会儿再来',
} as const;
const EARLY_SECONDS = 2;

/** Things come and go in this time, bubbles and boxes faster. */
const FADE_SECONDS = 0.25;
const STROLL_SECONDS = 0.6;
const FLASH_SECONDS = 0.5;

/**
 * A level that tells a story: figures act and speak, things come and go, and in the end somebody has won or lost. It knows the
 * names of its scene `S`. Promises of a level that has been closed never resolve.
 */
export abstract class ZovivLevelBase<S extends Scene = Scene> extends Component {
  // Told by the prefab.
  /** A negative number. */
  levelID = -1;
  /** The level's folder on the asset server. Without one the id stands for it. */
  folder = '';
  /**
   * The addresses of its sounds: of its spoken lines, by their names, and of its own. "bgm" goes on in a loop, "once_3" is heard
   * with the line or the step 3, "once_lost" at a loss, "lifts" when a thing is lifted, and "works" in place of the click.
   */
  takes: Readonly<Record<string, string>> = {};
  /** Files of the art that the prefab brings along, as each would cost a request. The others are downloaded. */
  texts: Texts = {};
  /** Whether the ready hooks wait for the art. */
  preloadAsset = true;
  /** The level's tables; most levels read the entry under their id. */
  levelJSON: { readonly json: Readonly<Record<string, LevelTable>> } | undefined;

  /** Told by the scene. A family that is told more declares it: `declare protected readonly table: MyTable`. */
  protected table: LevelTable = {};
  /** The nodes of the playfield by name. */
  readonly dict = new Map<string, Node>();
  dgNode: Node | undefined;
  cwNode: Node | undefined;
  titleNode: Node | undefined;
  /** Whether the level counts down by itself. */
  useCountDown = false;
  readonly #sounds = new LevelSounds(this);
  readonly #art = new LevelArt(this);
  readonly #marks = new LevelMarks(this, this.#art);

  #state: PlayState = 'none';
  tipHelper: ZcTipHelper | undefined;
  readonly #attention = new Attention(this);
  readonly #speech = new Speech(this);
  readonly #skipKnown = new SkipKnown(this);
  readonly #vainLines = new VainLines(this, () => this.table.vain);
  readonly #tips = new Tips(this, tip => this.wayTo(this.stepOf(tip)));
  /** Stands for the last call of `speak`. */
  #latestCall: object | undefined;
  #mistakes: Mistakes | undefined;
  readonly #ending = new Ending(this, () => this.mistakes.rule);

  /** Names for what goes on right now, such as a telephone that "rings". A revive empties it. */
  protected readonly ongoing = new Set<string>();

  // ---- what a family answers ---------------------------------------------------------------------

  /** The level begins under the black cover, until `uncover`. */
  protected readonly startsDark: boolean = false;

  /**
   * All deeds that do no harm and are possible, or will be when what hides them has gone. Tips look for their way among these.
   */
  protected doable(): readonly Move[] {
    return [];
  }
  /** How a step can be done at this moment; nothing when another one must come first, or when nobody knows. */
  protected wayTo(step: TipId): WayTo | undefined {
    const moves = this.doable();
    const way =
      wayAmong(moves, move => String(move.step) === String(step)) ??
      beforehand(wayAmong(moves, move => move.for?.some(one => String(one) === String(step)) === true));
    const preparation = way ? undefined : this.comesFirst(step).find(one => !this.hasTip(one));
    return way ?? (preparation === undefined ? undefined : beforehand(this.wayTo(preparation)));
  }
  /** The step that a tip is for. None for tips with rings: their ids are only places in the list. */
  protected stepOf(tip: TipId): TipId {
    return this.tipHelper?.isRinging ? '' : tip;
  }
  /** Steps that must be done before this one, as far as a family knows. */
  protected comesFirst(_step: TipId): readonly TipId[] {
    return [];
  }
  /** The name of the line for a step that comes too early, as the steps `before` are missing. */
  protected lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    return [`not_${step}`, `no_${before[0]}`].find(name => this.table.lines?.[name]);
  }
  /** The gesture that a thing wants now. A thing that is touched in another way shows this one. */
  gestureOn(_thing: Node): Gesture | undefined {
    return undefined;
  }
  /** Whether a hand shows each deed of the tips. It doesn't where words are hunted for, or where one has to be quick. */
  readonly showsHow: boolean = true;
  /** A line that stays on the screen until somebody else speaks, or `hide` takes its bubble away. */
  isQuestion(_line: string): boolean {
    return false;
  }

  /** Writes how far the player is, where the scene has a counter or a bar of its own. Only what is right counts. */
  protected showProgress(): void {}

  /** How a level is lost whose scene has no row `loses`. */
  protected readonly loses: Losing = { at: 1, back: 'mistake' };
  /** The words of the offer to go on, where the rule has none. */
  protected get offer(): string {
    return '点击复活按钮恢复到错误操作前';
  }
  /** The time runs from the moment on at which something can be done. */
  protected get isTimed(): boolean {
    return this.takesTouches;
  }
  protected get isLostInTheEnd(): boolean {
    return this.mistakes.areToldInTheEnd;
  }
  /** A mistake has lost it, and no revive will lead back. */
  get isLostForGood(): boolean {
    return this.isLostInTheEnd && !this.mistakes.rule.back;
  }
  /** The closing scene, up to `suc`. Only `finish` begins it. */
  protected async winAnim(): Promise<void> {
    await this.ending();
    this.suc();
  }
  /** The lines of the closing scene. */
  protected ending(): Promise<void> {
    return this.tell('win', 'win2', 'win3', 'win4', 'win5');
  }
  protected async loseAnim(_mistake?: number): Promise<void> {
    await this.tell('lose', 'lose2');
  }
  /** The play goes on after a revive. */
  protected resume(): void {
    this.state = 'waitTouch';
  }

  // ---- hooks, in the order of their first call ---------------------------------------------------

  /** Before anything is bound, named or loaded. */
  onLevelInitial(): void {}
  /** All nodes have their names; the art is on its way. */
  onLevelLoad(): void {}
  onLevelEnable(): void {}
  /** After each file, with its name; with "" when there is nothing to wait for. */
  onLevelAssetsLoaded(_file: string): void {}
  /** After the files marked as important. */
  onLevelImportantReady(): void {}
  /** After all files. */
  onAssetLoadedAllFinishHandle(): void {}
  onLevelAllAssetsLoaded(): void {}
  onLevelReady(): void {}
  /** After `onLevelReady`, in the preview of an editor only. */
  onLevelReadyOnEditor(): void {}
  onLevelDisable(): void {}
  onLevelDestory(): void {}

  // ---- life --------------------------------------------------------------------------------------

  override onLoad(): void {
    this.table = this.levelJSON?.json[String(this.levelID)] ?? {};
    this.onLevelInitial();
    releaseOldSounds(this.levelID);
    this._installDafaultData();
    this.#marks._installLevelCWDGSprite();
    this.#art._installNodesAsset();
    this._installNodeTree();
    this.onLevelLoad();
    this.node.put(this.#attention);
    Skeleton.turnsRound = ({ node }, { aims, falls }) =>
      (aims !== undefined && everybodyIsBehind(node, aims)) || (falls !== undefined && fallsOut(node, falls));
    this.#skipKnown.begin();
    if (this.startsDark) this.named('blackMask').active = true;
    this.useCountDown = this.mistakes.rule.seconds !== undefined;
    this.#ending.setClock(() => this.timeIsUp());
  }

  override onEnable(): void {
    this.onLevelEnable();
  }
  override onDisable(): void {
    this.onLevelDisable();
  }
  override onDestroy(): void {
    this.#art.close();
    this.stopLevelAllSound();
    this.onLevelDestory();
  }

  _installDafaultData(): void {
    this.cwNode = this.node.child('cw');
    this.dgNode = this.node.child('dg');
    this.titleNode = this.node.child('title');
    for (const mark of [this.cwNode, this.dgNode]) if (mark) mark.active = false; // they are patterns: `LevelMarks` shows copies
  }

  _installNodeTree(): void {
    const game = this.node.child('game');
    if (!game) return;
    this.dict.set('game', game);
    enterNames(game, this.dict);
    const temp = this.node.child('temp');
    if (!temp) return;
    this.dict.set('temp', temp);
    enterNames(temp, this.dict);
  }

  onLevelUpdate(_seconds: number): void {}

  /** Only a revive leads out of "over": setting another state changes nothing then. */
  get state(): PlayState {
    return this.#state;
  }
  set state(state: PlayState) {
    if (this.#state !== 'over') this.#state = state;
  }

  /** True while a touch can do something. */
  get takesTouches(): boolean {
    return this.state === 'waitTouch' && !this.isDecided;
  }

  /** Somebody acts or speaks: touches wait until that is over (`EarlyTouches`). */
  get isBusy(): boolean {
    return !this.takesTouches && !this.isDecided && this.state !== 'touchStart';
  }

  /**
   * The progress as a text. It changes with each deed that counts, right or wrong: then the player is asked for something else.
   */
  get soFar(): string {
    return `${this.tipHelper?.delete_ids.length} ${this.mistakes.made}`;
  }
  /**
   * The person whom a touch on this thing serves, where people are served one after the other: a touch that was made for the
   * last one is dropped.
   */
  meantFor(_thing: Node): string {
    return '';
  }

  /** The last step is done, though its line may still be said. */
  protected get isComplete(): boolean {
    return false;
  }
  /** It is won or lost, though the end may still be told. */
  get isDecided(): boolean {
    return this.isEnd || this.state === 'over' || this.isComplete;
  }

  get ownFolder(): string {
    return this.folder || String(this.levelID);
  }

  // ---- things ------------------------------------------------------------------------------------

  /** A node that the level cannot do without. */
  named(name: string): Node {
    const node = this.dict.get(name);
    if (!node) throw new Error(`level ${this.levelID} has no node "${name}"`);
    return node;
  }

  protected at(name: NodeName<S>): Node {
    return this.named(name);
  }

  /** The people and things that still belong to a group. */
  protected partsOf<N extends NodeName<S>>(group: N): PartName<S, N>[] {
    return this.at(group)
      .children.filter(part => part.valid)
      .map(part => part.name as PartName<S, N>);
  }

  protected show(...names: NodeName<S>[]): void {
    for (const name of names) this.#turn(this.at(name), true);
  }

  protected hide(...names: NodeName<S>[]): void {
    for (const name of names) this.#turn(this.at(name), false);
  }
  #turn(node: Node, isShown: boolean): void {
    if (node.active !== isShown) this.#attention.acts();
    node.active = isShown;
  }

  /** Shows or hides a node, if the scene has it. */
  protected setShown(name: string, isShown: boolean): void {
    const node = this.dict.get(name);
    if (node) this.#turn(node, isShown);
  }

  /** Writes on a label, if the scene has it. */
  protected setText(name: string, text: string): void {
    const label = this.dict.get(name)?.get(Label);
    if (!label) return;
    if (label.text !== text) this.#attention.acts();
    label.text = text;
  }

  protected playFadeInAnim(name: NodeName<S>, seconds = FADE_SECONDS): Promise<void> {
    const node = this.at(name);
    this.#turn(node, true);
    node.opacity = 0;
    return tween(node).to(seconds, { opacity: 255 }).start().done();
  }

  /** Fades out and is hidden then, ready to be shown again. */
  protected playFadeOutAnim(name: NodeName<S>, seconds = FADE_SECONDS): Promise<void> {
    const gone = { active: false, opacity: 255 };
    return tween(this.at(name)).to(seconds, { opacity: 0 }).set(gone).start().done();
  }

  /** Somebody takes a photo: the shutter clicks, and all is white for a moment. */
  protected flash(): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SHUTTER_SOUND);
    this.named('flash').active = true;
    return this.playFadeOutAnim('flash' as NodeName<S>, FLASH_SECONDS);
  }

  protected glide(name: NodeName<S>, to: Partial<Point & { angle: number }>, seconds = 0.3): Promise<void> {
    this.#attention.acts();
    const node = this.at(name);
    const arrive = () => {
      for (const one of node.all()) one.get(Skeleton)?.lookRound();
    };
    return tween(node).to(seconds, to).call(arrive).start().done();
  }

  /** Slides in from beside the screen, to where the scene has it. */
  protected async comesIn(name: NodeName<S>, side: 'left' | 'right' = 'right', seconds = 0.5): Promise<void> {
    const node = this.at(name);
    const { x } = node;
    node.x = x + (side === 'right' ? LEVEL_WIDTH : -LEVEL_WIDTH);
    node.active = true;
    await this.glide(name, { x }, seconds);
  }

  // ---- figures -----------------------------------------------------------------------------------

  protected figure(name: NodeName<S>): Skeleton {
    const skeleton = this.at(name).get(Skeleton);
    if (!skeleton) throw new Error(`"${name}" of level ${this.levelID} is no figure`);
    return skeleton;
  }

  /** Starts an animation. Await it only with `loop` false: one that loops never ends. */
  protected playAnimation<N extends NodeName<S>>(name: N, animation: ActsOf<S, N>, loop = true): Promise<void> {
    this.#attention.acts();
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

  /** The first time that a line, a step or an opener happens: plays its sound "once_3" and its music "bgm_3". */
  #playFirst(cue: string): void {
    if (followed(this.dict).has(cue)) return;
    this.effect(`once_${cue}`);
    if (this.takes[`bgm_${cue}`]) this.playMusic(`bgm_${cue}`);
  }
  /** Shows and hides the things of a step. People act only with its line: that is `follow`. */
  protected changeWith(step: number): void {
    this.#playFirst(`${step}`);
    changeScenery(this.dict, `${step}`);
  }
  /** Shows what comes with a line, a step or an opener: as `cues.ts` says, and the scene's `goes` tells who walks where. */
  protected follow(cue: string): void {
    this.#playFirst(cue);
    followLine(this.dict, cue);
    for (const [who, [x, y, angle]] of Object.entries(this.table.goes?.[cue] ?? {}))
      if (who.startsWith('old_') && !this.named(who).active)
        continue; // it has gone already
      else if (this.named(who).child('text')) this.named(who).position = { x, y };
      else this.glide(who as NodeName<S>, { x, y, ...(angle !== undefined && { angle }) }, STROLL_SECONDS);
  }

  // ---- talk --------------------------------------------------------------------------------------
  // `speak` says lines of the scene, `tell` those that it may lack, and `remark` one for which nothing waits. All else here
  // helps them.

  get scenery(): Node {
    return this.named('game');
  }
  /** The task, and the hearts below it: no bubble covers them. */
  get overhead(): readonly Node[] {
    return [this.titleNode, ...HEARTS.map(name => this.dict.get(name))].filter(node => node !== undefined);
  }

  /** Where the last finger was: no bubble covers what it has done. */
  get touchedAt(): Point | undefined {
    return this.#attention.touchedAt;
  }

  /** The person who speaks in the bubbles of "anybody". Levels set it. */
  protected speaker: Node | undefined;
  /** The same, in families where people are served, asked or driven one by one: the one whose turn it is. */
  protected get served(): Node | undefined {
    return this.speaker;
  }
  /** All who may speak in a bubble now: the first of them who is seen does. */
  speakersIn(bubble: string): readonly Node[] {
    const names = this.table.speakers?.[bubble] ?? [];
    const all = this.scenery.all();
    return names.flatMap(who => (who === ANYBODY ? (this.served ?? []) : all.filter(({ name }) => name === who)));
  }

  /** Says lines of the scene, one after the other, each in its own bubble. Another call of `speak` meanwhile cuts the rest. */
  protected async speak(...names: LineName<S>[]): Promise<void> {
    const call = (this.#latestCall = {});
    for (const [i, name] of names.entries()) {
      if (call !== this.#latestCall) return;
      const { by = 'msg' } = this.table.lines![name]!;
      const page = this.dict.get(`page_${name}`);
      if (page?.active === false) await this.changeScene(() => void (page.active = true));
      this.#speech.hasNext = i < names.length - 1;
      await this.speakIn(by as NodeName<S>, name);
    }
  }

  /** Says a line of the scene in this bubble, whichever its row names. */
  protected speakIn(bubble: NodeName<S>, line: string): Promise<void> {
    const { text, seconds } = this.table.lines![line]!;
    return this.showTalk(bubble, text, line, seconds);
  }

  /** The same for lines that the scene may lack: those are left out. */
  protected async tell(...names: string[]): Promise<void> {
    await this.speak(...names.filter((name): name is LineName<S> => this.table.lines?.[name] !== undefined));
  }

  /** The same, but what comes and goes with a line (`follow`) does so even where the scene lacks it. */
  protected async actOut(...names: string[]): Promise<void> {
    for (const name of names) {
      if (!this.table.lines?.[name]) this.follow(name);
      await this.tell(name);
    }
  }

  /** How often each of the lines that come in turn was said. */
  protected readonly timesSaid = new Map<string, number>();

  /** The line whose turn it is, of "wrong", "wrong_2", "wrong_3" … */
  protected nextOf(name: string): string {
    const lines = [name, ...[2, 3, 4, 5, 6, 7, 8, 9].map(n => `${name}_${n}`)].filter(one => this.table.lines?.[one]);
    const times = this.timesSaid.get(name) ?? 0;
    this.timesSaid.set(name, times + 1);
    return lines[times % lines.length] ?? name;
  }

  /** Says a line and waits for all of its time, even when another line cuts it short. */
  protected tellFor(name: string, more = 2 * TALK_FADE_SECONDS): Promise<void> {
    this.tell(name);
    return this.wait((this.table.lines?.[name]?.seconds ?? 0) + more);
  }

  /**
   * Every line is said here: in a talk bubble, while the others beside it go away, or in the message box "msg". A line without a
   * text is a pause.
   */
  protected showTalk(bubble: NodeName<S>, text: string, sound: string, hold = 1): Promise<void> {
    this.#attention.acts();
    this.hear(sound || text);
    this.follow(sound);
    if (!text) return this.wait(hold);
    const node = this.at(bubble);
    return this.#speech.say(node, text, sound, hold, bubble === 'msg' ? [] : node.parent?.children);
  }
  protected showMsg(text: string, sound: string, hold?: number): Promise<void> {
    return this.showTalk('msg' as NodeName<S>, text, sound, hold);
  }

  override update(seconds: number): void {
    this.onLevelUpdate(seconds);
    this.#skipKnown.update(this.#attention.isUrged);
    this.#speech.update(seconds * this.#skipKnown.pace, this.#attention.isTouchWaiting);
    if (this.mistakes.rule.seconds && this.isTimed) this.#ending.runClock();
    this.#tips.count();
    const way = this.#tips.wayAfterAll(seconds);
    if (way) this.guide(way);
  }

  protected get isSpeaking(): boolean {
    return this.#speech.isGoingOn;
  }

  /** Plays a sound of the game. All but the click answer the finger that is lifted at this moment. */
  playRemoteSound(path: string, loop?: boolean, volume?: number): Promise<number | undefined> {
    if (path !== AUDIO_URL.CLICK) this.#attention.acts();
    return this.#sounds.playRemoteSound(path, loop, volume);
  }
  /** One of the level's own sounds: a spoken line by its number, "bgm", … */
  playLevelSound(name: string, loop?: boolean, volume?: number): Promise<number | undefined> {
    this.#attention.acts();
    return this.#sounds.playLevelSound(name, loop, volume);
  }
  /** Plays music in a loop, in place of the music before. */
  playMusic(name = 'bgm'): void {
    this.#stopMusic();
    if (this.takes[name]) this.#sounds.playLevelSound(name, true);
  }
  #stopMusic(): void {
    for (const name of Object.keys(this.takes)) if (name.startsWith('bgm')) this.stopLevelSound(name);
  }
  /** Plays a sound that the scene may have, and answers whether it has. Alone it is no answer to a finger. */
  protected effect(name: string): boolean {
    const isThere = this.takes[name] !== undefined;
    if (isThere) this.#sounds.playLevelSound(name);
    return isThere;
  }
  /** The sound of a right deed: "works", or the click. */
  protected playWorks(): void {
    if (!this.effect('works')) this.playClickSound();
  }
  playClickSound(): void {
    this.playRemoteSound(AUDIO_URL.CLICK);
  }
  stopLevelSound(name: string): void {
    this.#sounds.stopLevelSound(name);
  }
  stopLevelAllSound(): void {
    this.#sounds.stopLevelAllSound();
  }
  playSound(name: string, voice?: VoiceOf): void {
    this.#attention.acts();
    this.#sounds.playLevelSound(name, false, 1, voice);
  }

  /** Notes that the player hears this line: when he plays again, it may run by fast (`SkipKnown`). */
  protected hear(line: string): void {
    this.#skipKnown.hear(line);
  }
  get isHurried(): boolean {
    return this.#skipKnown.pace > 1;
  }

  // ---- right and wrong ---------------------------------------------------------------------------

  /** Tells right from wrong by a tone, a mark, and the nearest person, who nods or shakes his head. */
  protected verdict(isRight: boolean, at?: Node): void {
    this.mark(isRight, at);
    this.moveHead(isRight ? 'aside:yes' : 'aside:no', (at ?? this.named('game')).worldMiddle);
  }
  /** The same by tone and mark alone, where people show by themselves what they think. */
  protected mark(isRight: boolean, at?: Node): void {
    this.answered();
    this.playRemoteSound(isRight ? AUDIO_URL.RIGHT : AUDIO_URL.ERROR);
    if (isRight) this.playRightOnce(at);
    else this.playErrorOnce(at);
  }

  /** True only while a touch is answered that carried nothing. */
  protected get isHandEmpty(): boolean {
    return this.#attention.isHandEmpty;
  }

  /** Whether a thing that was let go there was meant for this place, or for the person on whom the place is. */
  protected isMeantAt(at: Point, place: Node): boolean {
    return place.live && (isAt(at, place) || isOnPerson(at, place, this.named('game')));
  }

  /** Says the scene's line for a try in vain, and the nearest person shakes his head. */
  refuse(thing: Node | undefined, at: Point): void {
    this.#vainLines.answer(thing, at, this.isHandEmpty);
    this.moveHead('aside:no', at, personAt(this.named('game'), at, this.isHandEmpty ? undefined : thing));
  }
  /** Says the scene's line about a thing that was touched in the wrong way. False where it has none. */
  remarkOn(thing: Node, at: Point): boolean {
    return this.#vainLines.remarkOn(thing, at, this.isHandEmpty);
  }

  /** A thing was touched in the wrong way: it gives a sign, and the next time a hand shows how. */
  protected showWay(thing: Node, gesture: Gesture): void {
    this.#attention.showWay(thing, gesture);
  }

  /**
   * Answers a right deed that comes too early. The line "not_3" of step 3 says what comes first, or "no_2" what is wrong without
   * step 2. Where the scene has neither, the nearest person nods. What can be done now gives a sign.
   */
  protected tellEarly(step: TipId, at: Point, before = this.comesFirst(step), thing?: Node): void {
    const line = this.lineForEarly(step, before);
    if (line) this.remark(line);
    else if (!thing || !this.remarkOn(thing, at))
      this.#speech.interject(
        this.named('msg'),
        EARLY[this.isHandEmpty ? 'touch' : thing && isSomebody(thing) ? 'person' : 'thing'],
        '',
        EARLY_SECONDS,
      );
    const way = this.#tips.next(before)?.way;
    if (way) this.sign(way.thing, way.gesture);
    if (!line) this.moveHead('aside:yes', at); // who refuses it in words doesn't nod as well
  }

  /** Gives a sign to a player who is stuck: the thing that can be used now moves a little, and the next time its place does. */
  beckon(): void {
    const sign = this.#tips.nextSign(this.extraTip);
    if (sign) this.sign(sign.thing, sign.gesture);
  }
  protected sign(thing: Node, gesture?: Gesture, alike?: readonly Node[]): void {
    this.#attention.sign(thing, gesture, alike);
  }

  /**
   * Says a line of the scene by the way: nothing waits for it, and it interrupts nobody. `_about` is what was touched in vain.
   */
  remark(name: string, _about?: Node): void {
    this.#attention.acts();
    const { by, text, seconds } = this.table.lines![name]!;
    const plate = this.named(by ?? 'msg');
    this.#speech.interject(plate, text, name, seconds, by ? plate.parent?.children : []);
  }
  /** Nothing new is said before the lines of now can have been read. */
  protected letRead(): void {
    this.#speech.letRead();
  }
  /**
   * Says that the fingers of now have got their answer. The verbs of the story say so by themselves (`show`, `speak`, `mistake`,
   * any sound …); call this where a touch does something else, or it counts as tried in vain.
   */
  answered(): void {
    this.#attention.answered();
  }

  /** The nearest person who is awake shakes his head, or nods: `first` the one who is meant, if he is. */
  protected moveHead(aside: Aside, at: Point, first?: Node): void {
    const nearest = moveHead(aside, at, this.named('game'), first);
    if (nearest) this.#attention.calm(nearest);
  }

  // ---- time --------------------------------------------------------------------------------------

  wait(seconds: number): Promise<void> {
    return tween(this.node).wait(Math.max(HAIR, seconds)).start().done(); // a movement, as `SkipKnown` can make those faster
  }

  /** Fades to black, changes the scene under it, and fades in again. A cover of the level's own may hide a part of it alone. */
  protected showTransition(change: () => void, hold = 0.5, fade = 0.5, mask = this.named('blackMask')): Promise<void> {
    const changeAll = () => {
      this.#attention.touchedAt = undefined; // what lay there is out of sight by then
      change();
    };
    return changeBehind(mask, changeAll, hold, fade);
  }

  /** Cuts to another map or another time, which the black cover may tell. */
  protected changeScene(change: () => void, hold = 0, caption = ''): Promise<void> {
    writeOn(this.named('blackMask'), caption);
    return this.showTransition(change, hold, 0.3);
  }

  protected get clock(): Countdown | undefined {
    return this.#ending.clock;
  }

  /** Takes away the black cover of the beginning, with what is written on it. */
  protected uncover(seconds = 0.3): Promise<void> {
    return lift(this.named('blackMask'), seconds);
  }

  /** Shows an opening page, if the scene has this line: it stands on the black cover, one clause below the other. */
  protected async readPage(name: string): Promise<void> {
    const line = this.table.lines?.[name];
    if (!line) return;
    const caption = writeOn(this.named('blackMask'), line.text.replaceAll('，', '\n'));
    caption.opacity = 0;
    this.hear(name);
    await tween(caption).to(FADE_SECONDS, { opacity: 255 }).start().done();
    this.playSound(name);
    await this.wait(line.seconds);
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** Sets the tips of the steps. A mistake of which the tip told is forgotten. */
  protected setTips(rows: readonly TipRow[]): void {
    this.tipHelper ??= this.node.put(new ZcTipHelper());
    Object.assign(this.tipHelper, { isFailTips: false, isSpoilt: false });
    this.tipHelper.initWordTip(rows);
  }

  protected hasTip(step: TipId): boolean {
    return !!this.tipHelper?.getData(step)?.tips;
  }
  /** How many of the steps that are done were done wrongly. Counters leave them out. */
  protected get wrongSteps(): number {
    return this.tipHelper?.progress.wrong ?? 0;
  }

  /** Lets the tip tell of this mistake from now on, unless it tells of an earlier one that stays. */
  protected tellMistake(text: string): void {
    if (!this.tipHelper!.isFailTips || this.mistakes.rule.tells === 'last') this.tipHelper!.setFailTips(text);
  }

  /** Tips that also ring what they speak of, on a layer of the scene. */
  protected setRingedTips(tips: readonly (readonly [thing: Node, text: string])[], layer?: RingLayer): void {
    this.tipHelper ??= this.node.put(new ZcTipHelper());
    const key = this.tipHelper.tipKey;
    const things = tips.map(([thing, text]) => Object.assign(thing, { [key]: text }));
    this.tipHelper.initGreenCircle(things, layer);
  }

  /** The tip for a deed that comes before all steps now and is none itself, such as pressing the button at the end. */
  protected get extraTip(): ExtraTip | undefined {
    return undefined;
  }
  /** The number of the deed that comes next in a tip, where its way doesn't tell: from 0, or from the last one, which is -1. */
  doneInTip(_tip: TipId): number | undefined {
    return undefined;
  }
  /** For the tip button: returns the words of the tip, and lets a hand show the deed. */
  func_getTips(): string {
    const { text, way } = this.#tips.tell(this.extraTip);
    if (way) this.guide(way);
    return text;
  }

  /** Lets a hand show a deed until the player touches something. */
  protected guide({ thing, gesture, onto }: WayTo): void {
    this.#attention.lead(gesture, thing, onto);
  }
  /** Takes that hand away. */
  letGuideGo(): void {
    this.#attention.letGuideGo();
  }

  // ---- the way back ------------------------------------------------------------------------------

  /**
   * Remembers this moment: the scene, the tips, what was to happen after a while, and what the level has in plain fields, its
   * lists, sets and maps included. Returns a function that begins a new play there: promises of the old one never resolve, as when
   * the level is closed. A class that keeps more in #fields, which can't be seen here, overrides this and adds them.
   */
  protected moment(): () => void {
    this.#attention.calm(); // or a thing that sways now would stay bent
    const parts = [
      this.rememberTimers(),
      remember(this.named('game')),
      this.#speech.remember(),
      this.tipHelper?.remember(),
      rememberEntries(followed(this.dict)),
      rememberFields(this),
    ];
    return () => {
      this.node.stopTweens();
      this.#speech.forget();
      this.ongoing.clear();
      this.#skipKnown.begin();
      for (const restore of parts) restore?.();
    };
  }

  /** Call it before a deed changes anything: a revive may lead back to this moment. */
  protected saveDeed(): void {
    this.answered();
    this.mistakes.begins(this.moment());
  }

  // ---- lost and won ------------------------------------------------------------------------------

  protected get mistakes(): Mistakes {
    this.#mistakes ??= new Mistakes(this.table.loses ?? this.loses, this.dict, () => this.tipHelper);
    return this.#mistakes;
  }

  /**
   * Something was wrong: it counts at once, whatever is being said, and then it is `told`. Call it at the moment of the deed. True
   * while the play goes on; otherwise it has been lost.
   */
  protected async mistake(tip: string, told: Telling = [], trap?: number): Promise<boolean> {
    this.answered();
    const isLost = this.mistakes.add(tip);
    this.showProgress();
    if (this.mistakes.areToldInTheEnd && !this.mistakes.rule.silent) this.tellMistake(tip);
    if (isLost) await this.lose(trap, told);
    else await this.#tellOf(told);
    return !isLost;
  }
  /** Tells of a deed, right or wrong: a wrong one is a `mistake`, of which `tip` speaks. True while the play goes on. */
  protected async tellDeed(isRight: boolean, tip: string, told: Telling): Promise<boolean> {
    if (!isRight) return this.mistake(tip, told);
    await this.#tellOf(told);
    return true;
  }
  async #tellOf(told: Telling): Promise<void> {
    if (typeof told === 'function') await told();
    else await this.tell(...told);
  }

  /** Says the line "spoilt" after the mistake that decides, in levels that are played to the end although they are lost. */
  protected async tellSpoilt(): Promise<void> {
    const { rule, made } = this.mistakes;
    const decisive = rule.at === 'end' ? 1 : rule.inTheEnd && rule.at;
    if (made === decisive) await this.tell('spoilt');
  }

  /** Ends the level when all is done: lost if the mistakes say so, otherwise won. Only the first call counts. */
  protected finish(): Promise<void> | void {
    if (this.#ending.result) return;
    this.answered();
    this.state = 'over';
    if (this.isLostInTheEnd) return this.lose();
    this.#ending.result = 'won';
    return this.winAnim();
  }

  /** Ends the level badly: what was wrong is `told` before. Offers the revive that the row `loses` knows. */
  protected async lose(mistake?: number, told: Telling = []): Promise<void> {
    this.answered();
    this.state = 'over';
    if (this.#ending.result === 'lost') return;
    this.#ending.result = 'lost';
    if (this.mistakes.tip) this.tellMistake(this.mistakes.tip);
    await this.#tellOf(told);
    if (!this.table.lines?.lost) this.effect('once_lost'); // the line "lost" plays it by itself
    await this.loseAnim(mistake);
    await this.#offer(this.mistakes.wayBack);
  }
  #offer(wayBack?: () => void): Promise<void> {
    const goBack = () => {
      this.#state = 'none';
      wayBack!();
    };
    return this.#ending.offer(wayBack && goBack, this.offer, () => this.resume());
  }
  /** Loses because the time is over. The line "late" tells it, and no mark or tip speaks of a mistake. */
  protected async timeIsUp(): Promise<void> {
    const wayBack = this.mistakes.lateWayBack(this.moment());
    this.state = 'over';
    this.#ending.result = 'lost';
    await this.tell('late');
    await this.#offer(wayBack);
  }

  // ---- endings: the music ends with the result ---------------------------------------------------

  /** Set by the first result; no second one follows. A level that revives itself sets it back. */
  get isEnd(): boolean {
    return this.#marks.isEnd;
  }
  set isEnd(isEnd: boolean) {
    this.#marks.isEnd = isEnd;
  }
  /** Won: the host hears of it when `delay` seconds have passed and the mark has been seen. */
  playRight(target?: MarkPlace, delay?: number): void {
    this.#stopMusic();
    this.#marks.playRight(target, delay);
  }
  /** Lost for good. A loss that can be revived is `playErrorOnce` and an offer by `levelReviveHelper`. */
  playError(target?: MarkPlace, delay?: number): void {
    this.#stopMusic();
    this.#marks.playError(target, delay);
  }
  /** Only the mark, at once. */
  playErrorOnce(target?: MarkPlace, delay?: number): void {
    this.#marks.playErrorOnce(target, delay);
  }
  playRightOnce(target?: MarkPlace, delay?: number): void {
    this.#marks.playRightOnce(target, delay);
  }

  /** Won, after the closing scene. */
  async suc(delay = 1): Promise<void> {
    this.state = 'over';
    await this.wait(delay);
    if (this.#ending.result !== 'lost') this.playRight(undefined, 1);
  }

  /** Lost for good. */
  async fail(delay = 0): Promise<void> {
    this.state = 'over';
    this.#ending.result = 'lost';
    await this.wait(delay);
    this.playError(undefined, 1);
  }
}
