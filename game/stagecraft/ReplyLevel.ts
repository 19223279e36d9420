import { distance, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import type { Touch } from '../../engine/touch.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import { fisherYatesShuffle, follow, onClickEvent, touchEvent } from '../common/LevelUtil.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import { place } from './bubbles.ts';
import { actMeanwhile } from './cues.ts';
import type { Visits } from './deeds.ts';
import { gather, settle } from './gather.ts';
import type { Losing } from './Losing.ts';
import type { Fleeting } from './remember.ts';
import { StepLevel, type StepRow, type StepTable } from './StepLevel.ts';
import { isOn } from './shapes.ts';
import { write } from './talk.ts';
import { type Handling, type Use, usesOf } from './uses.ts';
import { moveUp, placeOn, slideTo, walk } from './visitors.ts';
import type { TipId } from './ZcTipHelper.ts';
import type { WayTo } from './ZovivLevelBase.ts';

/** A step of the conversation, and what is special about it. */
interface ReplyRow extends StepRow {
  /** No reply is right at this step: something must be done instead. */
  readonly deed?: true;
  /** The deed can already be done at any earlier step, and ends the talk. */
  readonly anytime?: true;
  /** A deed here brings the next replies at once, without their question. A right reply may take its place. */
  readonly leads?: true;
  /** A deed at this last step wins in spite of all mistakes, or only the one with this thing. */
  readonly saves?: true | string;
  /** Every reply is right once this opener is open, and none before. */
  readonly any?: string;
  /** The replies can be pushed into one; what stands on it after each push. */
  readonly merges?: readonly string[];
}

export interface ReplyTable extends StepTable {
  readonly rows: readonly ReplyRow[];
  /** The words on the buttons, by step and place: "301" is the first one of step 3. */
  readonly options: Readonly<Record<string, string>>;
  /** People who speak along in a bubble: they move as its speaker does. */
  readonly together?: Readonly<Record<string, readonly string[]>>;
  readonly visits?: Visits;
  /** Lightning makes no sound. */
  readonly isQuiet?: true;
}

/** Animations of figures while somebody talks, and when lightning hits them. */
export interface Acts {
  readonly idle: string;
  readonly talk: string;
  /** Without it nobody is struck. */
  readonly hit?: string;
  /** Of the loser in the end, and of the winner, also after a right reply. */
  readonly loses?: string;
  readonly triumphs?: string;
}

/** A finger that has gone further was pushing a button, and not tapping it. */
const PUSH_REACH = 30;
/** Things to handle in place of a reply give a sign so soon after the replies have come, and again and again after so long. */
const FIRST_SIGN_SECONDS = 0.8;
const HESITATION_SECONDS = 6;
/** The pause after a reply when lightning strikes nobody, and the time to see how people react. */
const PAUSE_SECONDS = 0.5;
const REACTION_SECONDS = 1.4;
const BAR_LENGTH = 246;
/** A place beside the screen, on the right. */
const BESIDE = 540;
const LAST_WORDS = ['win', 'win2', 'win3', 'win4', 'win5'] as const;
type Bar = 'progress1' | 'progress2';

const middleOf = (places: readonly Point[]) => places.reduce((sum, { x }) => sum + x, 0) / places.length;

/**
 * A conversation in steps: somebody says a line, the player picks one of the replies, which stand in new places every
 * time, and the reply is judged. The first button always has the right one. Wrong replies cost a heart or a bit of a
 * bar, whichever the scene has; without either they are remembered until the end.
 *
 * While a reply is judged, whoever has an animation "while_right" or "while_wrong" does it, and things called so are there. The
 * lines "right" and "wrong" are said then, "right_2" the next time. With
 * the answer to step 3 "before_done_3" goes, and "after_done_3" comes. "while_3" is there until the next step.
 *
 * When it is won, the lines "win", "win2", "win3" … are the last words; somebody called "last" comes in for his own.
 * "lose" … are those of who has lost. "visitors" come one by one, or stand in a queue, or along a road.
 */
export abstract class ReplyLevel<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: ReplyTable;
  protected override readonly startsDark = true;
  protected readonly acts: Acts = { idle: 'daiji', talk: 'shuohua', hit: 'leipi' };
  protected override readonly loses: Losing = { at: 3 };
  /** Whether people react to a deed as they do to a right reply. */
  protected readonly reactsToDeeds: boolean = true;

  /** The step of now, from 1 on. */
  curStep = 0;
  /** The number of buttons that were pushed into others at this step. */
  hebingCount = 0;
  /** The seconds before the next question: fewer when people have reacted to the reply. */
  #breath = 1;
  /** The buttons by the numbers of their replies, whichever of them lies on top. */
  protected buttons: readonly Node[] = [];
  /** The places of all buttons, as the scene has them. */
  #choosePosList: Point[] = [];
  /** Where the buttons stand at this step. */
  readonly #places = new Map<Node, Point>();
  /** Buttons that can be merged lean towards each other now. */
  #isLeaning: Fleeting = false;
  /** Gives a sign again and again from things to handle in place of a reply. */
  #hint: Tween<Node> | undefined;
  /** Places where the right reply has not stood yet: every one has its turn. */
  #turns: Point[] = [];
  /** Ends "while_3", which is there only during step 3. */
  protected endStep = (): void => {};
  /** Whether the last reply or deed was right. */
  protected isRight = true;
  /** The thing whose deed has answered the step; "" after a reply. */
  protected means = '';
  /** The step at which that deed was done: it may belong to a later one (`anytime`). */
  protected doneAt = 0;

  get totalStep(): number {
    return this.rows.length;
  }
  protected get step(): ReplyRow | undefined {
    return this.row(this.curStep);
  }
  protected get chooseLayer(): Node {
    return this.named('chooseLayer');
  }

  // ---- start -------------------------------------------------------------------------------------

  override onLevelReady(): void {
    this.state = 'init';
    const waiting = (this.dict.get('visitors')?.children ?? []).filter(one => one.active);
    this.queue.push(...waiting.map(one => one.position));
    this.setTips(this.rows);
    this.buttons = [...this.chooseLayer.children];
    this.#choosePosList = this.buttons.map(button => button.position);
    for (const [index, button] of this.buttons.entries()) {
      onClickEvent(button, () => this.state === 'waitTouch' && !this.#isPushed && this.#tap(index), true);
      touchEvent(button, {
        sFunc: () => void (this.#isPushed = false),
        mFunc: touch => this.#push(button, touch),
        eFunc: touch => this.#letGo(button, touch),
      });
    }
    const things = this.dict.get('imgNode');
    if (things) this.initNodeEvent(things);
    this.#open();
  }

  async #open(): Promise<void> {
    await this.readPage('page');
    await this.uncover();
    await this.showPrologue();
    this.updateTalk();
  }

  /** Says the lines "start". A road slides from its end to the first visitor before. */
  protected async showPrologue(): Promise<void> {
    const first = this.visits.road && this.visitorFor(1);
    if (first) await this.#walkTo(first, ...this.visits.road!);
    await this.tell('start', 'start2');
  }

  // ---- talk --------------------------------------------------------------------------------------

  /** The speaker moves while his line is read, unless the scene has another animation for him at that line. */
  protected override async showTalk(bubble: NodeName<S>, text: string, sound: string, hold?: number): Promise<void> {
    const speakers = [this.speakerOf(bubble), ...this.#companionsOf(bubble)];
    for (const one of speakers) if (one?.animations.includes(this.acts.talk)) one.play(this.acts.talk);
    const talk = super.showTalk(bubble, text, sound, hold);
    const face = `face:${this.table.lines?.[sound]?.face}`;
    for (const one of speakers)
      if (one?.current?.name === this.acts.talk && one.animations.includes(face)) one.play(face, true, 1);
    await talk;
    for (const one of speakers) if (one?.current?.name === this.acts.talk) one.play(this.acts.idle);
  }

  /** People who say the same with him. */
  #companionsOf(bubble: string): readonly (Skeleton | undefined)[] {
    return (this.table.together?.[bubble] ?? []).map(name => this.dict.get(name)?.get(Skeleton));
  }

  /** The figure of the person who speaks in a bubble. */
  protected speakerOf(bubble: string): Skeleton | undefined {
    const speakers = bubble ? this.speakersIn(bubble) : [];
    return (speakers.find(({ live }) => live) ?? speakers[0])?.get(Skeleton);
  }

  protected override get served(): Node | undefined {
    return this.visitor;
  }

  /** The speaker of a line of the scene. */
  protected whoSays(line: string): Skeleton | undefined {
    return this.speakerOf(this.table.lines?.[line]?.by ?? '');
  }

  /** Figures play an animation once, all at the same time, and are idle again. */
  protected async act(animation: string, ...figures: readonly (Skeleton | undefined)[]): Promise<void> {
    const playing = figures.flatMap(figure => {
      if (!figure?.node.live) return [];
      figure.play(animation, false);
      return new Promise<void>(resolve => {
        figure.onComplete = resolve;
      }).then(() => {
        figure.onComplete = undefined;
        figure.play(this.acts.idle);
      });
    });
    await Promise.all(playing);
  }

  /** Lightning hits these figures, or there is a pause where nobody can be hit. */
  protected strike(...figures: readonly (Skeleton | undefined)[]): Promise<void> {
    const { hit } = this.acts;
    if (!hit || !figures.some(figure => figure?.animations.includes(hit))) return this.wait(PAUSE_SECONDS);
    if (!this.table.isQuiet) this.playRemoteSound(AUDIO_URL.LIGHTNINGSTROKE);
    return this.act(hit, ...figures);
  }

  // ---- a step ------------------------------------------------------------------------------------

  /** Begins the next step: says its line and shows the replies. `isLed`: the line is only written, as `leads` says. */
  protected async updateTalk(delay = this.#breath, isLed = false): Promise<void> {
    this.state = 'checkWin';
    this.endStep();
    this.mistakes.begins(this.moment(), true);
    this.curStep++;
    this.endStep = actMeanwhile(this.dict, `while_${this.curStep}`);
    this.hebingCount = 0;
    this.fillBar(this.curStep / this.totalStep, `${this.curStep}/${this.totalStep}`);
    await this.wait(delay);
    if (isLed) this.#writeQuestion();
    else await this.ask();
    if (!this.isEnd) this.updateChooseView();
  }

  /** Shows the replies of the step, each on a button in a new place. */
  protected updateChooseView(): void {
    const { options } = this.table;
    const asked = this.buttons.filter((_, index) => options[this.replyId(index)] !== undefined);
    const places = this.#deal(this.#choosePosList.slice(this.buttons.length - asked.length));
    const aside = (row: number) => middleOf(places.filter(({ y }) => y === row)); // fewer than usual stand in the middle
    for (const [index, button] of this.buttons.entries()) {
      button.active = asked.includes(button);
      if (!button.active) continue;
      const { x, y } = places[asked.indexOf(button)]!;
      this.#places.set(button, { x: x - aside(y), y });
      button.stopTweens();
      Object.assign(button, { position: this.#places.get(button), zIndex: index, scale: 1 });
      this.#write(button, options[this.replyId(index)]!);
    }
    this.showQuestion(true);
    if (this.step?.merges) this.#lean();
    else if (this.#wantsMore) this.#hintAtDeed();
    this.chooseLayer.active = true;
    this.state = 'waitTouch';
  }

  /** Lets things that can be handled in place of a reply give a sign now and then. */
  #hintAtDeed(): void {
    const step = this.curStep;
    const sign = () => {
      const way = this.curStep === step && this.chooseLayer.active ? this.wayTo(step) : undefined;
      if (way) this.sign(way.thing, way.gesture === 'tap' ? undefined : way.gesture); // from side to side it is seen
    };
    this.#hint?.stop();
    const again = () => {
      sign();
      this.#hint = tween(this.chooseLayer).wait(HESITATION_SECONDS).call(sign).forever().start();
    };
    this.#hint = tween(this.chooseLayer).wait(FIRST_SIGN_SECONDS).call(again).start();
  }

  /** Shuffles the places. The first one is for the right reply, and is chosen so that every place has its turn. */
  #deal(places: readonly Point[]): readonly Point[] {
    if (places.length === 0) return places;
    if (!places.some(place => this.#turns.includes(place))) this.#turns = fisherYatesShuffle([...places]);
    const first = this.#turns.find(place => places.includes(place))!;
    this.#turns.splice(this.#turns.indexOf(first), 1);
    return [first, ...fisherYatesShuffle(places.filter(place => place !== first))];
  }

  /** A question, "3" and "3_1", can be read until it is answered. */
  override isQuestion(line: string): boolean {
    return this.#question.includes(line);
  }
  get #question(): readonly string[] {
    return [`${this.curStep}`, `${this.curStep}_1`];
  }
  /** Writes the question on its bubbles without saying it. */
  #writeQuestion(): void {
    for (const name of this.#question) {
      const line = this.table.lines?.[name];
      if (line) write(this.named(line.by ?? 'msg'), line.text);
    }
  }
  protected showQuestion(shown: boolean): void {
    const plates = this.#question.flatMap(name => {
      const line = this.table.lines?.[name];
      return line ? [line.by ?? 'msg'] : [];
    });
    for (const name of plates) this.showPlate(name, shown);
    if (!shown || new Set(plates).size < 2) return;
    const second = this.named(plates[1]!);
    second.opacity = 0; // it makes room at once
    place(second, this);
    second.opacity = 255;
  }
  protected showPlate(name: string, shown: boolean): void {
    Object.assign(this.named(name), { active: shown, opacity: 255 });
  }

  #write(button: Node, words: string): void {
    button.children[0]!.get(Label)!.text = words;
  }

  protected replyId = (index: number): string =>
    index === 0 && this.#turned !== undefined ? `${this.curStep}04` : `${this.curStep}0${index + 1}`;

  /** The new text of the first reply once the opener of `any` is open. */
  get #turned(): string | undefined {
    const { any } = this.step ?? {};
    return any !== undefined && this.isDone(any) ? this.table.options[`${this.curStep}04`] : undefined;
  }
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue === this.step?.any && this.#turned) this.#write(this.buttons[0]!, this.#turned);
  }

  #tap(index: number): void {
    this.playClickSound();
    if (this.step?.merges && this.#standing.length === 1) this.deed();
    else this.reply(index);
  }

  /** Whether the reply on that button is right. */
  protected isRightReply(index: number): boolean {
    const { any, deed } = this.step ?? {};
    return any ? this.isDone(any) : index === 0 && !deed;
  }

  protected async reply(index: number): Promise<void> {
    const isRight = this.isRightReply(index);
    this.means = '';
    this.mark(isRight, this.buttons[index]);
    if (!isRight) this.tipHelper!.spoil(); // it is no progress
    this.#answered(isRight);
    const reply = this.replyId(index);
    const answer = this.step?.any ? `${isRight ? 'yes' : 'no'}_${this.curStep}` : `${reply}_1`;
    await this.tell(reply, answer);
    if (!this.table.lines?.[answer]) this.follow(answer); // what belongs to that line comes all the same
    await this.#judge(isRight, index);
  }

  /** While the player chooses, only what comes before its question, or has a line of its own, is answered in words. */
  override refuse(thing: Node | undefined, at: Point): void {
    if (!this.chooseLayer.active || this.#tooSoon(thing)) super.refuse(thing, at);
    else if (!thing || this.isHandEmpty || !this.remarkOn(thing, at)) this.moveHead('aside:no', at);
  }
  /** No reply gives a sign then: it would be the right one. */
  protected override tellEarly(step: TipId, at: Point, before?: readonly TipId[], thing?: Node): void {
    const line = this.chooseLayer.active && this.#tooSoon(thing);
    if (line) this.remark(line);
    else super.tellEarly(step, at, before, thing);
  }
  /** The line for a thing that comes before its question: "not_bag", or "not_8" of its step. */
  #tooSoon(thing: Node | undefined): string | undefined {
    const steps = thing ? usesOf(this.boxOf(thing)).map(({ id }) => id) : [];
    return [thing?.name, ...steps].map(name => `not_${name}`).find(line => this.table.lines?.[line]);
  }

  /** The question comes back after whatever is said while the player chooses. */
  override async remark(line: string): Promise<void> {
    if (!this.chooseLayer.active) return super.remark(line);
    await this.tell(line);
    if (!this.chooseLayer.active || this.isSpeaking) return;
    this.#writeQuestion();
    this.showQuestion(true);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const [right] = this.buttons;
    const isAsked = Number(step) === this.curStep;
    if (isAsked && this.step?.merges) {
      const [one, other] = this.#standing;
      return other ? { thing: other, gesture: 'carry', onto: one, before: 1 } : one && { thing: one, gesture: 'tap' };
    }
    const orElse = this.step?.takes && { done: 0 }; // its tip tells the reply first, or the touch that does the same
    if (isAsked && !this.#wantsMore) return { thing: right!, gesture: 'tap', ...orElse };
    const opener = [this.step?.any, ...(this.step?.after ?? [])].find(
      cue => typeof cue === 'string' && !this.isDone(cue),
    );
    const own = super.wayTo(step);
    if (own) return isAsked && !own.onto && !own.before ? { ...own, ...orElse } : own;
    const way = isAsked && opener ? this.wayWith(opener as NodeName<S>) : undefined;
    return way && { ...way, done: 0 };
  }

  /** A reply alone does not help at this step. */
  get #wantsMore(): boolean {
    const { deed, leads, any } = this.step ?? {};
    return deed === true || leads === true || (any !== undefined && !this.isDone(any));
  }

  /** A deed answers the step in place of a reply. */
  protected async deed(): Promise<void> {
    this.#answered(true);
    const hasSpoken = await this.#sayDeed();
    if (this.step?.leads) this.updateTalk(0, true);
    else await this.#judge(true, 0, hasSpoken);
  }

  /**
   * Says the line of the deed, which is called like its thing, or "304" at step 3. One that was done sooner may have the line
   * of that step. False when the scene has none.
   */
  async #sayDeed(): Promise<boolean> {
    const [cue, sooner] = [this.cueOf(this.curStep), this.cueOf(this.doneAt)];
    const line = [this.means, sooner].find(one => this.table.lines?.[one]) ?? cue;
    if (line === sooner && line !== cue) this.follow(cue);
    await this.tell(line, `${line}_1`);
    return this.table.lines?.[line] !== undefined;
  }

  protected override cueOf(step: number): string {
    return `${step}04`;
  }

  /** Notes that the step has been answered, and takes question and replies away. */
  #answered(isRight: boolean): void {
    this.isRight = isRight;
    this.state = 'checkWin';
    this.#hint?.stop();
    this.chooseLayer.active = false;
    this.showQuestion(false);
    this.tipHelper!.delete(this.curStep);
    this.completed.add(this.curStep);
    this.show(...this.broughtBy(this.curStep));
    this.follow(`done_${this.curStep}`);
  }

  /** Shows on people whether it was right, says "right" or "wrong", and goes on. */
  async #judge(isRight: boolean, index: number, hasSpoken = false): Promise<void> {
    const word = isRight ? 'right' : 'wrong';
    const calmDown = actMeanwhile(this.dict, `while_${word}`);
    const isReaction = this.#showsReaction(`while_${word}`);
    this.#breath = isReaction ? 0.3 : 1;
    const isSilent = isRight && this.means !== '' && !this.reactsToDeeds;
    await Promise.all([
      isSilent ? this.wait(PAUSE_SECONDS) : isRight ? this.chooseRight(index) : this.chooseWrong(index),
      isReaction && this.wait(REACTION_SECONDS),
    ]);
    if (!hasSpoken) await this.tell(this.nextOf(word));
    if (!this.isEnd) calmDown();
    if (!this.isEnd) await this.updateHp(isRight);
  }

  /** Whether somebody is seen to play this animation. */
  #showsReaction(act: string): boolean {
    return [...this.dict.values()].some(one => one.live && one.get(Skeleton)?.current?.name === act);
  }

  /** Shows a right reply on people: lightning hits the one who asked. */
  protected async chooseRight(index: number): Promise<void> {
    const winner = this.whoSays(this.replyId(index));
    const { triumphs = '' } = this.acts;
    const isProud = winner?.animations.includes(triumphs);
    if (isProud) winner!.play(triumphs);
    await Promise.all([this.strike(this.whoSays(`${this.curStep}`)), isProud && this.wait(REACTION_SECONDS)]);
    if (isProud) winner!.play(this.acts.idle);
  }
  /** Shows a wrong reply on people: lightning hits the one who replied. */
  protected chooseWrong(index: number): void | Promise<void> {
    return this.strike(this.whoSays(this.replyId(index)));
  }

  protected get errorTips(): string {
    return this.step?.errorTips ?? '';
  }

  // ---- things to do in place of a reply: their boxes have the number of the step ---------------------

  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || ((id === this.curStep || this.#isAnytime(id)) && this.chooseLayer.active);
  }

  /** A step with a `deed` is no trap, though its replies lose. */
  protected override isTrap(id: number): boolean {
    return (this.row(id) as ReplyRow | undefined)?.deed !== true && super.isTrap(id);
  }

  #isAnytime(id: number): boolean {
    return (this.row(id) as ReplyRow | undefined)?.anytime === true;
  }

  /** Takes the question and the replies away before anything happens. */
  protected override using({ id }: Use<NodeName<S>>): void {
    if (id === undefined) return;
    if (!this.isTrap(id)) this.playRemoteSound(AUDIO_URL.SUC);
    this.chooseLayer.active = false;
    this.showQuestion(false);
  }

  protected override used({ id }: Use<NodeName<S>>, thing: Node): void {
    if (id === undefined) this.state = 'waitTouch';
    else {
      this.state = 'checkWin';
      this.doneAt = this.curStep;
      this.curStep = id;
      this.means = thing.name;
      this.opened.push(thing.name);
      this.deed();
    }
  }

  // ---- replies that become one -------------------------------------------------------------------

  get #standing(): readonly Node[] {
    return this.buttons.filter(button => button.active);
  }

  /** Lets buttons that can be merged lean towards each other. */
  #lean(): void {
    const buttons = this.#standing;
    if (buttons.length < 2) return;
    const homes = buttons.map(button => this.#places.get(button)!);
    gather(buttons, homes);
    this.#isLeaning = true;
  }
  #standStill(pushed: Node): void {
    if (!this.#isLeaning) return;
    const { position } = pushed;
    settle(
      this.#standing,
      this.#standing.map(button => this.#places.get(button)!),
    );
    pushed.position = position;
    this.#isLeaning = false;
  }

  /** Pushed away and brought back, a button is not tapped. */
  #isPushed = false;
  #push(button: Node, touch: Touch): void {
    if (!this.step?.merges || this.state !== 'waitTouch' || this.#standing.length < 2) return;
    this.#isPushed ||= distance(touch.startAt, touch.at) > PUSH_REACH;
    this.#standStill(button);
    button.zIndex = 99;
    follow(button, touch);
  }

  #letGo(button: Node, touch: Touch): void {
    if (!this.step?.merges || this.state !== 'waitTouch') return;
    const index = this.buttons.indexOf(button);
    const other = this.#standing.find(one => one !== button && isOn(button, one));
    if (!other || distance(touch.startAt, touch.at) <= PUSH_REACH) {
      tween(button).to(0.15, this.#places.get(button)!).set({ zIndex: index }).start();
      if (!this.#isLeaning) this.#lean();
      return;
    }
    button.active = false;
    this.playClickSound();
    const words = this.step.merges[this.hebingCount++];
    if (words) this.#write(other, words);
    const place = this.#standing.length === 1 ? { x: 0, y: other.y } : other.position; // there is room for a large one
    this.#places.set(other, place);
    tween(other)
      .to(0.12, { scale: 1.3, ...place })
      .to(0.15, { scale: this.#standing.length === 1 ? 1 + this.hebingCount * 0.12 : 1 })
      .start();
    this.#lean();
  }

  // ---- score -------------------------------------------------------------------------------------

  /** Drains a bar or breaks a heart, whichever the scene has. Goes on if the play isn't lost by that. */
  protected async updateHp(isRight: boolean): Promise<void> {
    if (this.dict.has('progress1')) await this.updateProgress(isRight ? 'progress1' : 'progress2');
    if (!isRight && !(await this.mistake(this.errorTips))) return;
    if (!isRight && !this.isLastStep) await this.tellSpoilt();
    if (!isRight && this.step?.trap) await this.lose();
    else this.checkWin();
  }

  /** The number of replies that empty a bar. */
  protected get barSteps(): number {
    return this.totalStep;
  }

  /** A reply drains a bar by one step: a right one the first, which is the other side's, a wrong one the player's. */
  protected updateProgress(bar: Bar): Promise<void> {
    const x = (-BAR_LENGTH * Math.min(this.barSteps, this.drained(bar) + 1)) / this.barSteps;
    return tween(this.named(bar)).to(0.3, { x }).start().done();
  }

  /** The number of steps by which a bar is drained. */
  protected drained(bar: Bar): number {
    return Math.round((-this.named(bar).x * this.barSteps) / BAR_LENGTH);
  }

  /** Whether the other side's bar is drained further than the player's. */
  protected barsAreWon(): boolean {
    return this.drained('progress1') > this.drained('progress2');
  }

  protected override get isComplete(): boolean {
    return this.isLastStep && this.completed.has(this.curStep);
  }
  protected get isLastStep(): boolean {
    return this.curStep >= this.totalStep;
  }

  protected override get isLostInTheEnd(): boolean {
    const { saves } = this.step ?? {};
    if (this.isRight && saves && (saves === true || saves === this.means)) return false;
    return this.dict.has('progress1') ? !this.barsAreWon() : super.isLostInTheEnd;
  }

  protected override checkWin(): void {
    this.checkIsWin();
  }
  /** Ends the talk at its last step, or goes on. */
  protected checkIsWin(): void {
    const isLeft = !this.isRight && this.step?.deed === true && !this.dict.has('progress1') && !this.isLostInTheEnd;
    if (!this.isLastStep) this.updateTalk();
    else if (isLeft) this.#happensAnyway();
    else this.finish();
  }

  /**
   * Lets the last deed happen by itself when the player hasn't done it, but wins as he has hearts left. The last words are about
   * that deed.
   */
  async #happensAnyway(): Promise<void> {
    for (const button of this.buttons) button.active = false;
    this.chooseLayer.active = true; // or things can't be handled
    if (!(await this.happen(this.curStep))) this.finish();
  }

  protected override resume(): void {
    this.updateTalk(0);
  }

  /** The box of a cover that can be swiped away at the last step only. */
  protected uncovering(use: Pick<Use<NodeName<S>>, 'hides' | 'brings' | 'does' | 'past'>): Handling<NodeName<S>> {
    return { swipe: 'up', when: () => this.isLastStep, ...use };
  }

  // ---- visitors: one after the other stands before the player's side -------------------------------------

  /** Visitors who have had their turn. */
  protected readonly gone = new Set<Node>();
  /** The places of the queue, the foremost first. */
  protected readonly queue: Point[] = [];

  protected get visits(): Visits {
    return this.table.visits ?? {};
  }

  /** The visitor who is there now, or first in the queue. */
  protected get visitor(): Node | undefined {
    return this.dict.get('visitors')?.children.find(one => one.active && !this.gone.has(one));
  }

  /** The visitor whose turn it is at a step; each has one unless the level says otherwise. */
  protected visitorFor(step: number): Node | undefined {
    return this.dict.get('visitors')?.children[step - 1];
  }

  /** Opens a step: its visitor comes and says "3". A second line, "3_1", is the other side's. */
  protected async ask(): Promise<void> {
    const next = this.visitorFor(this.curStep);
    if (this.visitor && next && next !== this.visitor) await this.visitorLeaves(this.visitor);
    if (next?.active === false) await this.visitorComes(next);
    if (next && this.visits.road) await this.#walkTo(next, ...this.visits.road);
    else await this.#moveUp();
    await this.tell(`${this.curStep}`, `${this.curStep}_1`);
  }

  protected async visitorComes(visitor: Node): Promise<void> {
    const there = visitor.position;
    visitor.position = this.entranceOf(visitor);
    visitor.active = true;
    await walk(visitor, there, this.acts.idle);
  }
  /** Where a visitor comes from, and where he goes: beside the screen. */
  protected entranceOf({ y }: Node): Point {
    return { x: BESIDE, y };
  }
  protected exitOf({ y }: Node): Point {
    return { x: BESIDE, y };
  }

  protected async visitorLeaves(visitor: Node): Promise<void> {
    const { to, past = to } = this.visits;
    const { x, y, scaleX, scaleY } = visitor;
    const way = this.isRight ? to : past;
    const place = way ? placeOn(this.named('game'), way, visitor) : this.exitOf(visitor);
    const isLetIn = !this.isRight && past !== to;
    if (isLetIn) this.#openGate(true);
    this.gone.add(visitor);
    const size = way?.[2] ?? 1;
    await walk(visitor, { ...place, scaleX: scaleX * size, scaleY: scaleY * size }, this.acts.idle);
    this.hasLeft(visitor, { x, y, scaleX, scaleY });
    if (isLetIn) this.#openGate(false);
  }
  /** Hides a visitor who has left, and puts him back to where he was: he may come again. */
  protected hasLeft(visitor: Node, before: Partial<Node>): void {
    Object.assign(visitor, before, { active: false });
  }

  /** Visitors who have talked themselves in pass through "open", which is "shut" for all others. */
  #openGate(isOpen: boolean): void {
    this.setShown('open', isOpen);
    this.setShown('shut', !isOpen);
  }

  /** Everybody in the queue takes the place of the one before him. */
  async #moveUp(): Promise<void> {
    if (this.queue.length === 0) return;
    const waiting = this.named('visitors').children.filter(one => one.active && !this.gone.has(one));
    await moveUp(waiting, this.queue, this.acts.idle);
  }

  /**
   * Slides the road until a visitor stands before the player's side. Meanwhile figures play "while_walking", if they have such an
   * animation.
   */
  async #walkTo(visitor: Node, ...[name, meets]: NonNullable<Visits['road']>): Promise<void> {
    const arrive = actMeanwhile(this.dict, 'while_walking');
    await slideTo(this.named(name), visitor, meets && placeOn(this.named('game'), meets, visitor));
    arrive();
  }

  /** After a loss: the "chaser" of the visitor who was answered wrongly comes running. */
  async #chase(): Promise<void> {
    const { catches } = this.visits;
    const chaser = catches && this.visitor?.child('chaser');
    if (chaser) await walk(chaser, placeOn(this.named('game'), catches, chaser), this.acts.idle);
  }

  // ---- who has won ---------------------------------------------------------------------------------------

  /** The loser faints after his last line, and "last" comes in before his first one. */
  protected override async winAnim(): Promise<void> {
    const words = LAST_WORDS.filter(line => this.table.lines?.[line]);
    const speakers = words.map(line => this.whoSays(line));
    const loser = this.whoSays(`${this.curStep}`);
    const last = this.dict.get('last');
    const comes = last ? Math.max(0, speakers.indexOf(last.get(Skeleton))) : -1;
    for (const [i, line] of [...words, ''].entries()) {
      if (i === speakers.lastIndexOf(loser) + 1) this.#faint(`${this.curStep}`);
      if (i === comes) await this.#lastComes();
      if (line) await this.tell(line);
    }
    this.suc();
  }

  async #lastComes(): Promise<void> {
    if (this.table.visits && this.visitor) await this.visitorLeaves(this.visitor); // "last" takes his place
    await this.playFadeInAnim('last' as NodeName<S>);
  }

  protected override async loseAnim(): Promise<void> {
    this.#faint(this.replyId(0));
    await this.#chase();
    await this.tell('lose', 'lose2', 'lose3');
    this.#faint(this.replyId(0), true);
    const winner = this.whoSays(`${this.curStep}`);
    const { triumphs = '', idle } = this.acts;
    if (winner?.current?.name === idle && winner.animations.includes(triumphs)) winner.play(triumphs);
  }

  /** The speaker of a line shows that he has lost, if he can. `isUpAgain`: once more, if he has got up for his last words. */
  #faint(line: string, isUpAgain = false): void {
    const loser = this.whoSays(line);
    const { loses, idle } = this.acts;
    if (isUpAgain && loser?.current?.name !== idle) return;
    if (loses && loser?.animations.includes(loses)) loser.play(loses, false);
  }
}
