import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { echo } from '../../stagecraft/bubbles.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { readingTime } from '../../stagecraft/Speech.ts';
import { StepLevel, type StepRow, type StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { quoted, toPress, toTap } from '../../stagecraft/tipWords.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import { jointButton, lean, verdictButton } from '../../stagecraft/verdictButtons.ts';
import type { ExtraTip } from '../../stagecraft/ways.ts';

export type Who = 'fake' | 'real';
type Side = 'left' | 'right';
const BOTH: readonly Who[] = ['fake', 'real'];
const BUTTONS = { fake: 'choose1', real: 'choose2' } as const;
/** A button that is pushed no further than this isn't carried to anybody. */
const CARRIED = 60;

const SIDES = { left: -190, right: 190 } as const;
const OUTSIDE = 560;
const WALK_SECONDS = 0.35;
const SEAT_SECONDS = 0.5;
/** How long both do the same before they answer, where nobody speaks meanwhile. */
const FIRST_SECONDS = 1;
/** From their answers on. */
const PHOTO_SECONDS = 1;
/** Answers that are only seen, and deeds without a word, last so long. */
const LOOK_SECONDS = 1;
const SILENT_SECONDS = 2;
/** From the last line on. */
const PAGE_SECONDS = 1.3;
/** Nobody can have meant a button that came so lately. */
const UNSEEN_SECONDS = 0.4;
/** Where nobody says who he was. */
const SECRET_SECONDS = 1;

interface TestRow extends StepRow {
  readonly swaps?: true;
  readonly both?: true;
  readonly atOnce?: true;
}

export interface JudgeTable extends StepTable {
  /** The player himself tests them. With `calm` whoever has answered is as before. */
  readonly hands?: { readonly calm?: true };
  /** They sit there at once, the right one answers first, and whoever has answered is as before. */
  readonly fromRight?: true;
  /** The level's own sounds. */
  readonly noises: readonly string[];
  /** So many pairs there are to be seen, and so many who are unmasked. */
  readonly looks: number;
  readonly unmasked?: number;
  /** So much higher whoever is unmasked speaks. */
  readonly grows: number;
  /** The words on the buttons. */
  readonly pick: string;
}

/**
 * Pair after pair comes in, and one of the two is an impostor. Each thing of the room is a test for one pair, in any order:
 * both answer it, the one on the left first, and the player catches one. The end tells whether all were right.
 *
 * The scene tells all. What is called "while_3" is there as long as test 3 lasts, and whoever has such an animation does it;
 * "look_3" is only seen for a moment before they answer, and with "done_3" something changes after its verdict. The line
 * "pair_3" is said when the third pair has come in.
 *
 * A person in "startNode" tells the story before the first pair comes and after the last one has gone. With the line "end"
 * "endPage" comes.
 */
export class SeatedPairJudgeLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: JudgeTable;
  protected override readonly loses: Losing = { at: 'end', back: 'first' };
  /** The test that waits for a verdict. */
  protected round = 0;
  protected places: Record<Who, Side> = { fake: 'left', real: 'right' };
  /** Whether the right one was caught, pair by pair. */
  protected verdicts: boolean[] = [];
  /** Tests after which the wrong one was caught. */
  protected misjudged: number[] = [];
  #calmDown: (() => void) | undefined;

  override onLevelReady(): void {
    this.initTips();
    this.initNodeEvent(this.named('imgNode'));
    this.#begin();
  }

  async #begin(): Promise<void> {
    this.state = 'init';
    const hasPage = this.dict.has('startNode');
    await this.actOut('start', ...(hasPage ? ['start2'] : []));
    this.setShown('startNode', false);
    await this.bring();
    if (!hasPage && this.round === 0 && this.verdicts.length === 0) await this.actOut('start2');
  }

  // ---- the pair ----------------------------------------------------------------------------------

  protected somebody(who: Who | 'unmasked'): Node | undefined {
    const { looks, unmasked } = this.table;
    return this.dict.get(`${who}${(this.verdicts.length % (who === 'unmasked' ? (unmasked ?? 1) : looks)) + 1}`);
  }
  protected act(who: Who, act: string): void {
    const figure = this.somebody(who)!.get(Skeleton)!;
    if (figure.animations.includes(act)) figure.play(act, true);
  }
  protected answer(who: Who, line: string): Promise<void> {
    const unmasked = this.somebody('unmasked');
    this.speaker = unmasked?.live ? unmasked : this.somebody(who);
    return this.speakIn(this.places[who] as NodeName<S>, line);
  }
  /** The next thing happens when his words can have been read, though a touch waits. */
  async #lastWords(who: Who, line: string): Promise<void> {
    await Promise.all([this.answer(who, line), this.wait(readingTime(this.table.lines![line]!.seconds ?? 0))]);
  }
  protected get inTurn(): readonly Who[] {
    const order = BOTH.toSorted((one, other) => SIDES[this.places[one]] - SIDES[this.places[other]]);
    return this.table.fromRight ? order.reverse() : order;
  }

  /** The next two come in, one from each side. */
  protected async bring(): Promise<void> {
    this.state = 'checkWin';
    this.round = 0;
    const [fake, real] = fisherYatesShuffle<Side>(['left', 'right']) as [Side, Side];
    this.places = { fake, real };
    const areSeated = this.table.hands !== undefined || this.table.fromRight === true;
    for (const who of BOTH) {
      this.act(who, 'animation');
      const side = SIDES[this.places[who]];
      const x = areSeated ? side : Math.sign(side) * OUTSIDE;
      Object.assign(this.somebody(who)!, { active: !areSeated, opacity: 255, x });
    }
    await (areSeated ? this.wait(SEAT_SECONDS) : this.#walk());
    for (const who of BOTH) this.somebody(who)!.active = true;
    await this.tell(`pair_${this.verdicts.length + 1}`);
    this.state = 'waitTouch';
    this.mistakes.begins(this.moment(), true);
    const isOnThem = ({ of = [] }: StepRow) => of.some(name => name.startsWith('part_'));
    const isCovered = ({ id, takes, of = [`old_${id}`] }: StepRow) =>
      !(takes ?? of).some(name => this.dict.get(name)?.live);
    if (this.#open.every(row => isOnThem(row) || isCovered(row))) this.beckon(); // nothing else is left to be seen
  }
  /** After a revive they come in anew, and nobody knows where the impostor stands. */
  protected override resume(): void {
    this.#calmDown = undefined;
    this.bring();
  }

  async #walk(): Promise<void> {
    const go = (who: Who) => tween(this.somebody(who)!).to(WALK_SECONDS, { x: SIDES[this.places[who]] });
    await Promise.all(BOTH.map(who => go(who).start().done()));
  }

  // ---- the test ----------------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const who = BOTH.find(one => BUTTONS[one] === node.name);
    if (node.name === 'choose3') return jointButton(() => void this.pickBoth());
    if (!who) return this.#forHost(super.boxOf(node));
    const other = BUTTONS[who === 'fake' ? 'real' : 'fake'] as NodeName<S>;
    const button = verdictButton(
      node,
      other,
      () => this.#areBoth,
      () => void this.pick(who),
      () => this.#join(),
    );
    if (this.#areBoth) return button;
    return { ...button, uses: [...usesOf(button), ...BOTH.map(one => this.#carriedTo(one, node))], follows: by => by };
  }
  /** A button that is carried to one of them picks him, as a tap on his own does. */
  #carriedTo(who: Who, button: Node): Use<NodeName<S>> {
    const onto = `${this.places[who]}Node` as NodeName<S>;
    const when = () => isAt(button.worldMiddle, this.at(onto));
    return { onto, beyond: CARRIED, when, stays: true, unchecked: true, does: () => void this.pick(who) };
  }
  get #areBoth(): boolean {
    return (this.row(this.round) as TestRow | undefined)?.both === true;
  }

  /** The host nods as soon as something is lifted that is meant for him alone. */
  #forHost(box: Handling<NodeName<S>>): Handling<NodeName<S>> {
    const host = this.dict.get('hostSk');
    const places = usesOf(box).filter(({ id, onto }) => onto && id !== undefined && !this.isTrap(id));
    if (!host || places.length === 0 || places.some(({ onto }) => onto !== 'handNode')) return box;
    return { ...box, lifted: () => void this.moveHead('aside:yes', host.worldMiddle) };
  }

  /** A thing for the player's own hands stays where he lets it go. Neither of the two wants it. */
  protected override back(box: Node): void {
    const places = usesOf(this.boxOf(box)).flatMap(({ onto }) => onto ?? []);
    const isOwn = this.table.hands && places.length > 0 && places.every(place => place === 'handNode');
    if (!isOwn) {
      super.back(box);
      return;
    }
    this.leaveThere(box);
    const isGiven = (side: string) => isAt(box.worldMiddle, this.named(side));
    if (isGiven('leftNode') || isGiven('rightNode')) this.refuse(box, box.worldMiddle);
  }

  /** While a verdict is open, things only fly home. */
  protected override allows(use: Use<NodeName<S>>): boolean {
    return this.round === 0 && super.allows(use);
  }

  protected override used({ id }: Use<NodeName<S>>, box: Node): void {
    if (id !== undefined) this.tryOut(id);
    else if (!box.name.startsWith('choose')) this.state = 'waitTouch';
  }

  protected async tryOut(id: number): Promise<void> {
    this.state = 'checkWin';
    this.round = id;
    if (this.isTrap(id)) {
      if (this.table.lines?.right) this.verdict(false, this.dict.get('hostSk'));
      await this.mistake(this.row(id)!.errorTips!);
    }
    this.#calmDown = actMeanwhile(this.dict, `while_${id}`);
    if (this.#isNoisy(id)) this.playLevelSound(`while_${id}`, true);
    for (const who of BOTH) this.act(who, `first${id}`);
    const { swaps } = this.row(id) as TestRow;
    if (swaps) {
      this.places = { fake: this.places.real, real: this.places.fake };
      await this.#walk();
    }
    this.setShown(`hand_${id}`, true);
    if (this.table.lines?.[id]) await this.sayStep(id);
    else if (this.somebody('fake')!.get(Skeleton)!.animations.includes(`first${id}`)) await this.wait(FIRST_SECONDS);
    this.setShown(`hand_${id}`, false);
    this.#takePhoto(id);
    if (this.dict.has(`look_${id}`)) await this.#lookAt(`look_${id}` as NodeName<S>);
    await this.answers(id);
    for (const who of BOTH) this.#offer(who);
    if (this.#areBoth) lean(...BOTH.map(who => this.named(BUTTONS[who])));
    await this.wait(UNSEEN_SECONDS);
    this.state = 'waitTouch';
  }
  /** Whoever has touched a button before that has meant the talk. */
  override meantFor(thing: Node): string {
    return thing.name.startsWith('choose') ? this.state : super.meantFor(thing);
  }

  /** The host's phone shows what it has taken until the verdict. */
  async #takePhoto(id: number): Promise<void> {
    await this.wait(PHOTO_SECONDS);
    const calmDown = this.#calmDown;
    if (this.round !== id || !calmDown) return;
    const pair = (this.verdicts.length % this.table.looks) + 1;
    const putAway = actMeanwhile(this.dict, `${this.places.real}_${id}_${pair}`);
    this.#calmDown = () => {
      putAway();
      calmDown();
    };
  }

  /** There may be a sound "while_3" as well, until the verdict. */
  #isNoisy(id: number): boolean {
    return this.table.noises.includes(`while_${id}`);
  }

  async #lookAt(picture: NodeName<S>): Promise<void> {
    await this.playFadeInAnim(picture);
    await this.wait(LOOK_SECONDS);
    await this.playFadeOutAnim(picture);
  }

  /** Both show it at once where nobody says a word. */
  protected async answers(id: number): Promise<void> {
    const isSilent = BOTH.every(who => !this.table.lines?.[`${id}_${who}`]);
    const isCalm = this.table.hands?.calm || this.table.fromRight;
    if ((this.row(id) as TestRow).atOnce) for (const who of BOTH) this.act(who, `try${id}`);
    for (const [i, who] of this.inTurn.entries()) {
      this.act(who, `try${id}`);
      const line = `${id}_${who}`;
      if (this.table.lines?.[line]) await (i === 0 ? this.answer(who, line) : this.#lastWords(who, line));
      this.act(who, isCalm ? 'animation' : `then${id}`);
      if (i === 0 && !isCalm) this.act(who, `gave${id}`);
    }
    if (isSilent) await this.wait(SILENT_SECONDS);
  }

  #offer(who: Who): void {
    const button = this.named(BUTTONS[who]);
    button.stopTweens(); // it may have leant when it was taken away
    this.moveHome(button, { x: SIDES[this.places[who]], y: this.homeOf(button).y }); // it may have been carried to somebody
  }

  // ---- the verdict -------------------------------------------------------------------------------

  /** One button dropped on the other. */
  #join(): void {
    this.setShown('choose1', false);
    this.setShown('choose2', false);
    this.setShown('choose3', true);
  }

  protected async pick(who: Who): Promise<void> {
    const id = this.#closeVote();
    const { both } = this.row(id) as TestRow;
    const isTrap = this.isTrap(id);
    const isRight = !isTrap && (who === 'fake' || both === true);
    if (isTrap && !this.mistakes.rule.silent) this.tipHelper!.spoil(); // whatever it takes the place of
    const isMistake = !isTrap && (!isRight || both === true);
    const react = async () => {
      this.act(who === 'fake' ? 'real' : 'fake', 'left');
      await this.#tellVerdict(who, isRight);
      if (both) {
        // One of two impostors is not enough, and the other one knows it.
        this.act(who === 'fake' ? 'real' : 'fake', 'animation');
        await this.answer(who === 'fake' ? 'real' : 'fake', `${id}_both`);
      }
      if (isMistake) await this.tell(this.nextOf('wrong'));
    };
    if (isMistake) this.misjudged.push(id);
    if (!(await this.tellDeed(!isMistake, this.row(id)!.errorTips!, react))) return;
    await this.#closeRound(id, [isRight]);
  }

  protected async pickBoth(): Promise<void> {
    const id = this.#closeVote();
    this.playRemoteSound(AUDIO_URL.RIGHT);
    for (const who of BOTH) {
      this.playRightOnce(this.somebody(who)!);
      this.act(who, 'caught');
    }
    const { text } = this.table.lines!.right!;
    await echo(this, this.named(this.places.real), this.somebody('real')!, text, () => this.answer('fake', 'right'));
    await this.#closeRound(id, [true, true]);
  }

  /** Of several mistakes the tip tells the first test by its number, and a forbidden thing only where all were judged rightly. */
  protected override tellMistake(text: string): void {
    const first = this.rows.find(({ id }) => this.misjudged.includes(Number(id)));
    this.tipHelper!.setFailTips(first?.errorTips ?? text);
  }

  #closeVote(): number {
    this.state = 'checkWin';
    if (this.#isNoisy(this.round)) this.stopLevelSound(`while_${this.round}`);
    for (const button of ['choose1', 'choose2', 'choose3']) this.setShown(button, false);
    this.completed.add(this.round);
    return this.round;
  }

  /** The one who was caught has said "wrong" himself and is gone; somebody else may add "wrong_2". */
  protected override nextOf(name: string): string {
    return `${name}_2`;
  }

  /** Says the last words of the one who is caught, if he has any, and away with him. */
  async #tellVerdict(who: Who, isRight: boolean): Promise<void> {
    const accused = this.somebody(who)!;
    const { lines } = this.table;
    const unmasked = isRight ? this.somebody('unmasked') : undefined;
    if (lines?.right) {
      this.playRemoteSound(isRight ? AUDIO_URL.RIGHT : AUDIO_URL.ERROR);
      if (isRight) this.playRightOnce(accused);
      else this.playErrorOnce(accused);
      this.moveHead(isRight ? 'aside:yes' : 'aside:no', (this.dict.get('hostSk') ?? accused).worldMiddle);
      this.act(who, isRight ? 'caught' : 'wronged');
      if (isRight) this.act(who, `caught${this.round}`); // with what he has in his hands
      if (unmasked) {
        accused.active = false;
        Object.assign(unmasked, { active: true, x: accused.x });
      }
      await this.#lastWords(who, isRight ? 'right' : 'wrong');
      const own = `${this.round}_caught`;
      if (isRight && lines[own]) await this.#lastWords(who, own);
    } else {
      accused.active = false;
      this.#mark(isRight);
      await this.wait(SECRET_SECONDS);
    }
    if (unmasked) unmasked.active = false;
    accused.active = false;
  }

  async #closeRound(id: number, verdicts: readonly boolean[]): Promise<void> {
    this.#calmDown?.();
    this.#calmDown = undefined;
    this.follow(`done_${id}`);
    for (const who of BOTH) this.somebody(who)!.active = false;
    for (const isRight of verdicts) {
      this.#mark(isRight);
      this.verdicts.push(isRight);
    }
    for (const done of [id, ...this.ended]) this.tipHelper!.delete(done);
    if (this.#open.length > 0) await this.bring();
    else await this.finish();
  }
  protected override get isComplete(): boolean {
    return this.completed.has(this.round) && this.#open.length === 0;
  }
  /** The tests that are still to come. */
  get #open(): readonly StepRow[] {
    const isDone = (id: number) => this.completed.has(id) || this.ended.includes(id);
    return this.rows.filter(({ id, trap }) => !trap && !isDone(Number(id)));
  }

  /** Above them stands whom the player has caught, in the order of play. Nobody keeps count of those who are saved. */
  #mark(isRight: boolean): void {
    const mark = this.named('marks').children[this.verdicts.length];
    if (!mark) return;
    mark.active = true;
    if (this.table.lines?.right) mark.child(isRight ? 'found' : 'missed')!.active = true;
  }

  protected override async winAnim(): Promise<void> {
    this.setShown('startNode', true);
    await this.actOut('win', 'win2', 'win3', 'win4');
    if (!this.dict.has('endPage')) return void this.suc();
    this.after(PAGE_SECONDS, () => this.setShown('endPage', true));
    await this.actOut('end');
    this.suc(2);
  }
  protected override loseAnim(): Promise<void> {
    return this.actOut('lose', 'lose2', 'lose3');
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** Once something has been tried, only the verdict is left. */
  protected override get extraTip(): ExtraTip | undefined {
    if (this.round === 0) return undefined;
    const [thing, onto, both] = [this.named('choose1'), this.named('choose2'), this.dict.get('choose3')];
    if (both?.active) return { thing: both, gesture: 'tap', tip: toPress('两个都抓') };
    if (this.#areBoth) return { thing, gesture: 'carry', onto, tip: '把一个按钮拖到另一个上，两个都抓' };
    const side = this.places.fake === 'left' ? '左' : '右';
    return { thing, gesture: 'tap', tip: toTap(`${side}边的${quoted(this.table.pick)}`) };
  }

  /** While a verdict is open, whatever else is touched is answered by the buttons. */
  override refuse(thing: Node | undefined, at: Point): void {
    if (this.round === 0 || this.state !== 'waitTouch') super.refuse(thing, at);
    else this.sign(this.named('choose1'));
  }

  /** Only a tip tells who it is: to whoever is lost both buttons give a sign. */
  protected override sign(thing: Node, gesture?: Gesture): void {
    if (this.round === 0) super.sign(thing, gesture);
    else super.sign(this.named('choose1'), gesture, [this.named('choose2')]);
  }
}
