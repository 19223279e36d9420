import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { deepCopy, onClickEvent } from '../../common/LevelUtil.ts';
import type { LineName, Scene } from '../../common/scene.ts';
import { Taps } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { without } from '../../stagecraft/tipWords.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import { type LevelTable, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

/** Somebody on a card. What he says is the line of his number. */
interface Person {
  readonly id: number;
  act: '好人' | '坏人';
}
export interface PeopleTable extends LevelTable {
  readonly rows: readonly TipRow[];
  readonly people: readonly Person[];
}

const FAR = 0.6;
const COME_SECONDS = 0.6;
const BANNER_SECONDS = 1.5;
const FADE_SECONDS = 0.2;
const DOUBLE_TAP_SECONDS = 0.8;
const POINT_SECONDS = 0.5;
const BARS_SECONDS = 0.3;
/** The bars are looked at before anything lies over them. */
const BEHIND_BARS_SECONDS = 1;

/**
 * People on closed cards, some of them bad. Whoever opens one has said before whether he is good or bad, and what the
 * open ones say tells about the others.
 */
export class GoodAndBadLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> {
  declare protected readonly table: PeopleTable;
  override readonly showsHow = false;
  protected override readonly loses: Losing = { at: 5, back: 'mistake', offer: '复活恢复全部选择次数和错误次数' };
  /** Cards that may be opened. */
  protected readonly allTtimes: number = 10;
  /** Bad people there are, and how many have been found. */
  protected readonly cuoNum: number = 6;
  protected zhaoCuo = 0;
  findCount = 0;
  /** The player's choice for the next card; nothing before he has chosen. */
  isGood: boolean | undefined;
  protected people: Person[] = [];
  readonly #taps: Fleeting<Taps> = new Taps();

  /** Somebody with a note in his pocket, if there is one, and whom it makes a bad one. Both have something to hide in the scene. */
  protected readonly clue: readonly [holder: number, turncoat: number] | readonly [] = [];
  /** Cards that must be open before anybody can make sense of it. */
  protected readonly clueNeeds: readonly number[] = [];
  protected readonly shown = new Set<number>();

  override onLevelReady(): void {
    this.setTips(this.table.rows);
    this.people = deepCopy([...this.table.people]);
    this.mistakes.begins(this.moment());
    for (const { id } of this.people) onClickEvent(this.card(id), () => this.#tap(id));
    for (const [name, isGood] of [['btn1', true] as const, ['btn2', false] as const]) {
      onClickEvent(this.named(name), () => this.#say(isGood), true);
    }
    this.#updateCounts();
    this.#open();
  }

  async #open(): Promise<void> {
    const board = this.named('bg');
    board.scale = FAR;
    await tween(board).to(COME_SECONDS, { scaleX: 1, scaleY: 1 }, 'sineInOut').start().done();
    this.named('touchNode').get(doubleFingerScaleCtl)!.map = board;
    const banner = this.named('start');
    banner.active = true;
    await tween(banner).wait(BANNER_SECONDS).to(FADE_SECONDS, { opacity: 0 }).set({ active: false }).start().done();
    this.state = 'waitTouch';
    this.#point();
    this.speak('start' as LineName<S>);
  }

  /** A hand shows the two buttons, until one is touched. */
  #point(): void {
    const hand = this.named('guideHand');
    hand.active = true;
    const { x, y } = hand;
    tween(hand).to(POINT_SECONDS, { x: -x, y }).to(POINT_SECONDS, { x, y }).repeat(5).set({ active: false }).start();
  }

  // ---- cards -------------------------------------------------------------------------------------

  protected card(id: number): Node {
    return this.named(`card${id}`);
  }
  protected person(id: number): Person {
    return this.people.find(one => one.id === id)!;
  }
  protected isOpen(id: number): boolean {
    return !this.card(id).child('cover')!.active;
  }

  #say(isGood: boolean): void {
    if (this.state !== 'waitTouch') return;
    this.playClickSound();
    this.isGood = isGood;
    this.named('guideHand').active = false;
    for (const [name, isChosen] of [['btn1', isGood] as const, ['btn2', !isGood] as const]) {
      const [plain, chosen] = this.named(name).children as [Node, Node];
      plain.active = !isChosen;
      chosen.active = isChosen;
    }
    this.setText('sutitle', isGood ? '现在选出好人' : '现在选出坏人');
  }

  #tap(id: number): void {
    if (this.state !== 'waitTouch') return;
    if (this.isOpen(id)) this.#tapOpen(id);
    else if (this.isGood === undefined) this.speak('choose' as LineName<S>);
    else this.#changeBrand(id);
  }

  #tapOpen(id: number): void {
    if (this.#taps.isSecond(id, DOUBLE_TAP_SECONDS)) this.#doubleTapped(id);
    else this.speak(`${id}` as LineName<S>);
  }

  #doubleTapped(id: number): void {
    const [holder, turncoat] = this.clue;
    if (this.shown.has(id)) return;
    if (id === holder && !this.clueNeeds.every(one => this.isOpen(one))) this.tell(`${id}`);
    else if (id === holder) this.findClue();
    else if (id === turncoat && this.shown.has(holder!)) {
      this.confess(turncoat);
      this.foundBad(turncoat);
    }
  }

  protected findClue(): void {
    const [holder, turncoat] = this.clue as readonly [number, number];
    this.confess(holder);
    this.person(turncoat).act = '坏人';
    if (this.isOpen(turncoat)) {
      this.setMark(turncoat);
      this.speak('again' as LineName<S>);
    } else this.tell(`hide${holder}`);
  }

  protected confess(id: number): void {
    this.shown.add(id);
    this.playRemoteSound(AUDIO_URL.SUC);
    this.card(id).find('face/hide')!.active = true;
    if (id === this.clue[1]) this.tipHelper!.delete('1');
  }

  /** The first tip leads to the turncoat, the other one lists the bad ones. What is open and what is known is told no more. */
  override func_getTips(): string {
    const text = super.func_getTips();
    if (this.clue.length > 0 && this.tipHelper!.told === '1') return text;
    const open = this.people.filter(({ id }) => this.isOpen(id)).map(({ id }) => this.card(id).find('face/name')!);
    return without(
      text,
      open.map(node => node.get(Label)!.text),
    );
  }
  override doneInTip(tip: TipId): number | undefined {
    const [holder] = this.clue;
    if (!holder || tip !== '1') return undefined;
    if (this.shown.has(holder)) return 2;
    return [holder, ...this.clueNeeds].every(id => this.isOpen(id)) ? 1 : 0;
  }

  #changeBrand(id: number): void {
    const isBad = this.person(id).act === '坏人';
    const card = this.card(id);
    this.findCount++;
    this.openBox(id);
    this.speak(`${id}` as LineName<S>);
    const isWrong = isBad === this.isGood;
    if (isWrong) this.playErrorOnce(card);
    this.playRemoteSound(isWrong ? AUDIO_URL.ERROR : AUDIO_URL.SUC);
    if (isWrong) this.mistake('');
    if (isBad) this.foundBad(id);
    this.#updateCounts();
    if (this.findCount > this.allTtimes && this.takesTouches) this.#openTooMany();
  }

  #openTooMany(): void {
    this.mistakes.add('');
    this.lose();
  }

  protected openBox(id: number): void {
    this.card(id).child('cover')!.active = false;
    this.setMark(id);
    const [holder, turncoat] = this.clue;
    // Opened after the clue, the turncoat confesses at once.
    if (id === turncoat && this.shown.has(holder!) && !this.shown.has(id)) this.confess(id);
  }

  /** Shows on an open card what its person is. */
  protected setMark(id: number): void {
    const face = this.card(id).child('face')!;
    const isBad = this.person(id).act === '坏人';
    for (const [name, isShown] of [['bad', isBad] as const, ['good', !isBad] as const]) {
      face.child(name)!.active = isShown;
      face.child(`${name}Mark`)!.active = isShown;
    }
  }

  protected foundBad(_id: number): void {
    this.zhaoCuo++;
    this.#updateCounts();
    if (this.isComplete) this.finish();
  }

  #updateCounts(): void {
    this.setText('lblCount', `翻牌${this.findCount}/${this.allTtimes}`);
    this.setText('badNum', `坏人${this.zhaoCuo}/${this.cuoNum}`);
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected override get isComplete(): boolean {
    return this.zhaoCuo >= this.cuoNum;
  }
  /** All bad ones were found: they go behind bars, and the others may speak. */
  protected override async winAnim(): Promise<void> {
    await this.wait(1);
    this.playRemoteSound(AUDIO_URL.SUC);
    for (const { id, act } of this.people) {
      this.openBox(id);
      if (act === '好人') continue;
      const bars = this.card(id).child('lan')!;
      const { y } = bars;
      Object.assign(bars, { active: true, y: y + 200 });
      tween(bars).to(BARS_SECONDS, { y }).start();
    }
    await this.wait(BARS_SECONDS + BEHIND_BARS_SECONDS);
    await this.speak('win' as LineName<S>);
    await this.suc(0);
  }

  /** What is open stays open, and ten more can be. */
  protected override moment(): () => void {
    return () => void (this.findCount = 0);
  }

  protected override resume(): void {
    super.resume();
    this.#updateCounts();
    if (this.isComplete) this.finish(); // the last bad one was found by the mistake that decided
  }
}
