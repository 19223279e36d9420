import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { fingers, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent, touchEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import { hurdlesOn } from '../../stagecraft/ways.ts';

const FADE_SECONDS = 0.3;
const ELEMENT_SECONDS = 0.5;
/** So long a finger rests on a gap until it is filled. */
const INK_SECONDS = 1;
/** A finger that moved so far sideways turns the page, and taps nothing. */
const TURN_REACH = 10;
const TURN_SECONDS = 0.4;
const TURNS = '左滑翻页 ';
/** The last word that was put right can be read, and what is said of it. */
const READ_SECONDS = 3.5;

/** Things fade, come and glide in so much time. */
const SLIDE_SECONDS = 0.25;
/** A ring is so much wider than the box of one word, or than two that changed places. */
const [AROUND_ONE, AROUND_BOTH] = [-15, 30];

/** A place on the page that takes another gesture than a tap, and what is put right there. */
export interface OddPlace {
  /** Its tip. */
  readonly id: number;
  readonly by: 'hold' | 'carry' | 'up' | 'left' | 'sideways';
  /** Where it belongs. */
  readonly to?: string;
  /** Possible when these words are right. */
  readonly after?: readonly string[];
  /** Wrong words, one after the other. */
  readonly corrects?: readonly string[];
  /** Two that change places. */
  readonly turns?: readonly [string, string];
  /** The words that are written there, and those that are not needed any more. */
  readonly shows?: string;
  readonly hides?: readonly string[];
  /** So many slips less. */
  readonly counts: number;
  readonly says: string;
}
export interface TypoTable extends StepTable {
  /** So many slips there are. */
  readonly count: number;
  readonly pages: number;
  readonly places: Readonly<Record<string, OddPlace>>;
  /** The tip of what is wrong outside of the text. */
  readonly elsewhere?: number;
  /** The way that a helper is swiped. */
  readonly helps?: 'left' | 'right';
}

/**
 * A page with wrong words: a tap puts a word right, a tap anywhere else uses up one of few tries. Some places take
 * another gesture, as the scene tells.
 */
export class TypoHuntLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: TypoTable;
  override readonly showsHow = false;
  /** Wrong taps. */
  protected override readonly loses: Losing = { at: 3 };
  _curMisspellNum = 0;
  protected readonly corrected = new Set<Node>();
  protected page = 0;

  override onAssetLoadedAllFinishHandle(): void {
    this.initMisspellText(this.table.count);
    this.setWrongNum();
    this.setTips(this.rows);
    this.initNodeEvent(this.named('imgNode'));
    if (this.table.helps) this.initNodeEvent(this.named('helpers'));
    if (this.#pages > 1) this.initPageTouch(this.named('page'));
    else touchEvent(this.named('page'), { eFunc: touch => this.#pull(touch) });
    this.named('pageScrollView').on('scrolling', () => this.setShown('more', false)); // now players know that it goes on
    const isAlone = () => !fingers.isDown(this.#finger) && this.takesTouches;
    onClickEvent(this.named('page'), touch => isAlone() && !this.#turns(touch) && this.#tap(touch));
    this.after(ELEMENT_SECONDS, () => this.setShown('element', true));
    this.tell('start');
    this.state = 'waitTouch';
  }

  // ---- the counts --------------------------------------------------------------------------------

  protected initMisspellText(count: number): void {
    this._curMisspellNum = count;
    this.setText('lblSubtitle', `${count}`);
  }

  protected updateCurMisspellNum(count = 1): void {
    this.initMisspellText(this._curMisspellNum - count);
  }

  get #triesLeft(): number {
    return Number(this.mistakes.rule.at) - this.mistakes.made;
  }
  protected setWrongNum(): void {
    this.setText('wrongNumLabel', `剩余错误次数:${this.#triesLeft}`);
  }

  /** Tips go through the text. Words that take another gesture than a tap come last. */
  override func_getTips(): string {
    const helper = this.tipHelper;
    const isTapped = helper && !helper.isFailTips && this.dict.has(`click_${helper.idList[0]}`);
    return isTapped ? helper.show(1) : super.func_getTips();
  }

  // ---- pages -------------------------------------------------------------------------------------

  get #pages(): number {
    return this.table.pages;
  }

  /** The first one on the pages: no other counts until it is lifted. */
  #finger: Fleeting<number | undefined>;

  /** A swipe to the left turns to the next page, one to the right back. */
  protected initPageTouch(page: Node): void {
    touchEvent(page, {
      sFunc: ({ id }) => {
        if (!fingers.isDown(this.#finger)) this.#finger = id;
      },
      eFunc: touch => {
        if (touch.id !== this.#finger) return;
        this.#finger = undefined;
        if (this.#turns(touch)) this.#turn(page, touch.at.x < touch.startAt.x ? 1 : -1);
      },
    });
  }
  #turns({ at, startAt }: Touch): boolean {
    return this.#pages > 1 && Math.abs(at.x - startAt.x) >= TURN_REACH;
  }

  #turn(page: Node, by: number): void {
    const next = this.page + by;
    if (next < 0 || next >= this.#pages || !this.takesTouches) return;
    this.page = next;
    this.playSound('turn');
    this.setText('lblPage', `${next + 1 < this.#pages ? TURNS : ''}${next + 1}/${this.#pages}`);
    page.stopTweens();
    tween(page)
      .to(TURN_SECONDS, { x: -next * (page.width / this.#pages) }, 'sineInOut')
      .start();
  }

  // ---- places that take another gesture than a tap ---------------------------------------------------

  get #odd(): Readonly<Record<string, OddPlace>> {
    return this.table.places;
  }
  #isWrong(place: OddPlace): boolean {
    return this.tipHelper!.idList.some(id => Number(id) === place.id);
  }
  #isReady(place: OddPlace): boolean {
    const isRight = (name: string) =>
      this.#odd[name] ? !this.#isWrong(this.#odd[name]) : this.corrected.has(this.named(name));
    return this.#isWrong(place) && (place.after ?? []).every(isRight);
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const place = this.#odd[node.name];
    if (place) return this.#boxFor(node, place);
    if (node.name === 'helperCover') return { swipe: 'down', stays: true, does: () => this.#uncoverHelper(node) };
    if (node.name !== 'helper') return super.boxOf(node);
    const next = Object.keys(this.#odd).find(name => this.#isReady(this.#odd[name]!));
    return {
      swipe: this.table.helps!,
      stays: true,
      when: () => next !== undefined,
      does: () => this.#help(node, this.named(next!)),
    };
  }

  #boxFor(box: Node, place: OddPlace): Handling<NodeName<S>> {
    const { id, by } = place;
    const use = { id, stays: true, when: () => this.#isReady(place), does: () => this.#mend(box, place) } as const;
    if (by === 'carry') {
      const waits = () => this.#isWrong(place) && !this.#isReady(place) && this.#hop(box.name);
      return { ...use, onto: place.to as NodeName<S>, putBack: waits }; // from one letter to the next is no way for a drag
    }
    if (by !== 'hold') return { ...use, swipe: by };
    const isTooShort = { stays: true, when: use.when, does: () => void this.tell('hold') } as const;
    return { uses: [{ ...use, hold: INK_SECONDS }, isTooShort] };
  }

  async #mend(box: Node, { id, to, corrects = [], turns, shows, hides = [], counts, says }: OddPlace): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.tipHelper!.delete(id);
    this.updateCurMisspellNum(counts);
    for (const name of hides) this.setShown(name, false);
    if (to) await tween(box).to(SLIDE_SECONDS, this.named(to).position).start().done();
    if (!corrects.includes(box.name)) box.active = false;
    if (shows) await this.playFadeInAnim(shows as NodeName<S>);
    if (turns) await this.changePosAnim(turns, box, counts);
    this.tell(says);
    for (const name of corrects) await this.correctionWord(this.named(name));
    this.checkIsWin();
  }

  /** Two words change places, and a ring goes round each of them, or round both. */
  protected async changePosAnim(turns: readonly [string, string], both: Node, rings: number): Promise<void> {
    const [one, other] = turns.map(name => this.named(name)) as [Node, Node];
    const places = [other.position, one.position] as const;
    const go = (word: Node, to: Point) => tween(word).to(SLIDE_SECONDS, to, 'sineInOut').start().done();
    await Promise.all([go(one, places[0]), go(other, places[1])]);
    if (rings === 2) for (const word of [one, other]) this.createRedCircle(word);
    else this.createRedCircle(Object.assign(both, { active: true }), AROUND_BOTH);
  }

  async #uncoverHelper(cover: Node): Promise<void> {
    await tween(cover)
      .to(0.4, { y: cover.y - 300, opacity: 0 }, 'quadIn')
      .set({ active: false })
      .start()
      .done();
    this.tell('helper');
  }
  async #help(helper: Node, box: Node): Promise<void> {
    const { x } = helper;
    const way = this.table.helps === 'left' ? -1 : 1;
    await tween(helper)
      .to(0.5, { x: x + way * 160 }, 'quadOut')
      .start()
      .done();
    tween(helper).to(0.4, { x }).start();
    await this.#mend(box, this.#odd[box.name]!);
  }

  /** The loose part of a page: that of a word that was only tapped. Or one that is right by now. */
  #looseAt(at: Point, isLoose = true): string | undefined {
    const isThere = (name: string) => isAt(at, this.named(name));
    return Object.keys(this.#odd).find(name => {
      const { corrects = [], turns = [] } = this.#odd[name]!;
      return this.#isWrong(this.#odd[name]!) === isLoose && [...corrects, ...turns].some(isThere);
    });
  }
  /** A part was dragged that has to wait until another one has moved. */
  #pull({ at, startAt }: Touch): void {
    const loose = this.takesTouches && distance(at, startAt) > TURN_REACH && this.#looseAt(startAt);
    if (loose) this.#hop(loose);
  }
  /** It moves a little, says so if it has to wait, and a hand shows what can be done there now. */
  #hop(name: string): void {
    this.answered();
    const early = `not_${this.#odd[name]!.id}`;
    if (this.table.lines?.[early] && !this.#isReady(this.#odd[name]!)) this.remark(early);
    const part = this.named(name);
    const next = Object.values(this.#odd).find(place => this.#isReady(place));
    const way = next && this.wayTo(next.id);
    if (way && hurdlesOn(way) === 0) this.guide(way);
    const { x } = part;
    tween(part)
      .to(0.12, { x: x + 16 })
      .to(0.16, { x: x - 12 })
      .to(0.1, { x })
      .start();
  }

  /** A tap on a part that has to wait gets the same answer, and so does one between two words that change places. */
  override refuse(thing: Node | undefined, at: Point): void {
    const isBetween = ([name, place]: [string, OddPlace]) =>
      place.turns && this.#isReady(place) && isAt(at, this.named(name));
    const loose = this.isHandEmpty && (this.#looseAt(at) ?? Object.entries(this.#odd).find(isBetween)?.[0]);
    if (loose) this.#hop(loose);
    else super.refuse(thing, at);
  }

  // ---- a finger on the page ----------------------------------------------------------------------

  #tap(touch: Touch): void {
    const at = touch.startAt;
    const away = (word: Node) => distance(at, word.worldPosition);
    const [word] = this.named('mapLayer')
      .children.filter(one => isAt(at, one))
      .sort((one, other) => away(one) - away(other));
    const loose = this.#looseAt(at);
    if (word) this.onItemClickBtn(word);
    else if (loose) this.#hop(loose);
    else if (this.#isWritten(at) && !this.#looseAt(at, false)) this.missed(touch); // it was still wrong when the finger set out
  }
  /** Nobody has picked a word who taps on bare paper. */
  #isWritten(at: Point): boolean {
    return this.named('otherWords').children.some(words => isAt(at, words));
  }

  protected onItemClickBtn(word: Node): void {
    if (this.corrected.has(word)) return;
    this.saveDeed();
    this.playRemoteSound(AUDIO_URL.SUC);
    this.updateCurMisspellNum();
    this.correctionWord(word);
    this.tipHelper!.delete(word.name.replace('click_', ''));
    this.#bringOut();
    const isLastTap = this.named('mapLayer').children.every(one => this.corrected.has(one));
    this.tell(word.name, isLastTap && this._curMisspellNum > 0 ? 'odd' : '');
    this.checkIsWin();
  }

  /** Mends things that aren't on the page. */
  protected mendElsewhere(): void {
    this.tipHelper!.delete(this.table.elsewhere!);
    this.updateCurMisspellNum();
    this.checkIsWin();
  }

  /** Some places can only be seen when the words between them are right. */
  #bringOut(): void {
    for (const [name, place] of Object.entries(this.#odd))
      if (place.turns && this.#isReady(place)) this.named(name).active = true;
  }

  /** The wrong word fades, the right one comes, and the teacher's pen goes round it. */
  protected async correctionWord(word: Node): Promise<void> {
    this.corrected.add(word);
    const [wrong, right] = [word.child('0')!, word.child('1')!];
    Object.assign(right, { active: true, opacity: 0 });
    await tween(wrong).to(FADE_SECONDS, { opacity: 0 }).start().done();
    await tween(right).to(FADE_SECONDS, { opacity: 255 }).start().done();
    this.createRedCircle(word);
  }

  protected createRedCircle(word: Node, wider = AROUND_ONE): void {
    const circle = word.add(copy(this.named('redCircle')));
    Object.assign(circle, { x: 0, y: 0, scaleX: Math.max(0.7, (word.width + wider) / 92), active: true });
  }

  /** Nothing is wrong there. */
  protected missed(touch: Touch): void {
    this.playErrorOnce(touch);
    this.saveDeed();
    this.mistake('', [`wrong${this.#triesLeft - 1}`]);
    this.setWrongNum();
  }

  /** The page is torn down. */
  protected override async loseAnim(): Promise<void> {
    this.setShown('more', false);
    this.setShown('lblPage', false);
    const page = this.named('pageScrollView');
    await tween(page).to(0.6, { scaleX: 0.1, scaleY: 0.1, angle: 200, y: -600 }).start().done();
  }

  protected override get isComplete(): boolean {
    return this._curMisspellNum <= 0;
  }
  protected checkIsWin(): Promise<void> | void {
    if (this.isComplete) return this.finish();
  }
  /** First the last word is read. */
  protected override async winAnim(): Promise<void> {
    await this.wait(READ_SECONDS);
    await super.winAnim();
  }

  /** Nothing of the hunt is left behind it: talk would keep clear of the words. */
  protected showEndPage(): void {
    for (const name of ['pageScrollView', 'lblTitle', 'lblPage', 'element', 'helpers']) this.setShown(name, false);
    this.setShown('endPage', true);
  }

  /** Plays the end, now that everybody can read it. */
  protected override async ending(): Promise<void> {
    await this.changeScene(() => this.showEndPage());
    await this.tell('end', 'end2', 'end3');
  }
}
