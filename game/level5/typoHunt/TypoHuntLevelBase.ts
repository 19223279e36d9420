import { distance, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent, touchEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { type Box, BoxLevel } from '../../stagecraft/BoxLevel.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { isAt } from '../../stagecraft/shapes.ts';

const FADE_SECONDS = 0.3;
const ELEMENT_SECONDS = 0.5;
/** So long a finger rests on a gap until it is filled. */
const INK_SECONDS = 1;
/** The ids of their tips begin here. */
const [FIRST_PART, FIRST_TILE] = [100, 200];
const TURN_REACH = 40;
const TURN_SECONDS = 0.4;

const textOf = (tile: Node) => tile.child('text')!.get(Label)!.text;

/**
 * A page with wrong words: a tap puts a word right, a tap on a right one uses up one of few tries. Some places take
 * another gesture, which the level's boxes know.
 */
export class TypoHuntLevelBase<S extends Scene = Scene> extends BoxLevel<S> {
  /** Wrong taps. */
  protected override readonly loses: Losing = { at: 3 };
  _curMisspellNum = 0;
  readonly #corrected = new Set<Node>();
  #page = 0;
  /** Who stands in the place of whom. */
  #places: Node[] = [];

  override onAssetLoadedAllFinishHandle(): void {
    this.initMisspellText(this.table.count as number);
    this.setWrongNum();
    this.setTips(this.table.rows as []);
    this.initNodeEvent(this.named('imgNode'));
    this.#places = (this.table.tiles as string[]).map((_, i) => this.named(`tile${i + 1}`));
    this.#tellNextTile();
    if (this.#pages > 1) this.initPageTouch(this.named('page'));
    onClickEvent(this.named('page'), touch => this.takesTouches && this.#tap(touch));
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

  // ---- pages -------------------------------------------------------------------------------------

  get #pages(): number {
    return this.table.pages as number;
  }

  /** A swipe to the left turns to the next page, one to the right back. */
  protected initPageTouch(page: Node): void {
    let start = 0;
    touchEvent(page, {
      sFunc: ({ at }) => {
        start = at.x;
      },
      eFunc: ({ at }) => {
        const moved = at.x - start;
        if (Math.abs(moved) > TURN_REACH) this.#turn(page, moved < 0 ? 1 : -1);
      },
    });
  }

  #turn(page: Node, by: number): void {
    const next = this.#page + by;
    if (next < 0 || next >= this.#pages || !this.takesTouches) return;
    this.#page = next;
    this.playSound('turn');
    this.setText(
      'lblPage',
      next + 1 < this.#pages ? `左滑翻页 ${next + 1}/${this.#pages}` : `${next + 1}/${this.#pages}`,
    );
    page.stopTweens();
    tween(page)
      .to(TURN_SECONDS, { x: -next * (page.width / this.#pages) }, 'sineInOut')
      .start();
  }

  // ---- words in each other's places, and parts that slipped into the neighbour ----------------------

  protected override boxOf(node: Node): Box<NodeName<S>> {
    if (/^tile\d/.test(node.name)) return this.#tileBox(node);
    const [, part] = node.name.match(/^part(\d+)$/) ?? [];
    if (!part) return super.boxOf(node);
    return { id: FIRST_PART + Number(part), onto: `goal${part}` as NodeName<S>, does: () => this.#putBackPart(part) };
  }

  /** The loose part of what was tapped. */
  #slippedAt(at: Point): Node | undefined {
    const parts = (this.table.slips as number[]).map((_, i) => i + 1);
    const id = parts.find(part => isAt(at, this.named(`pair${part}`)) && this.named(`part${part}`).active);
    return id === undefined ? undefined : this.named(`part${id}`);
  }
  #hop(part: Node): void {
    const { x } = part;
    tween(part)
      .to(0.12, { x: x + 16 })
      .to(0.16, { x: x - 12 })
      .to(0.1, { x })
      .start();
  }

  async #putBackPart(part: string): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.tipHelper!.delete(FIRST_PART + Number(part));
    const worth = (this.table.slips as number[])[Number(part) - 1]!;
    if (worth > 1) this.updateCurMisspellNum(worth - 1);
    this.tell(`part${part}`);
    await this.correctionWord(this.named(`pair${part}`));
    this.checkIsWin();
  }

  #isInPlace(tile: Node): boolean {
    return (this.table.tiles as string[])[this.#places.indexOf(tile)] === textOf(tile);
  }
  get #wrongTiles(): Node[] {
    return this.#places.filter(tile => !this.#isInPlace(tile));
  }
  /** Whoever stands where this one belongs. */
  #standsFor(tile: Node): Node {
    return this.#wrongTiles.find(one => (this.table.tiles as string[])[this.#places.indexOf(one)] === textOf(tile))!;
  }

  #tileBox(tile: Node): Box<NodeName<S>> {
    if (this.#isInPlace(tile)) return { uses: [] };
    const others = this.#wrongTiles.filter(one => one !== tile);
    const first = this.#standsFor(tile);
    const id = this.#tileTip!;
    return {
      uses: [first, ...others.filter(one => one !== first)].map(other => ({
        id,
        onto: other.name as NodeName<S>,
        stays: true,
        does: () => this.changePosAnim(tile, other),
      })),
    };
  }
  get #tileTip(): number | undefined {
    return this.tipHelper!.idList.map(Number).find(id => id > FIRST_TILE);
  }
  #tellNextTile(): void {
    const row = this.tipHelper!.getData(this.#tileTip ?? '');
    const [tile] = this.#wrongTiles;
    if (row && tile) Object.assign(row, { tips: `拖动${textOf(tile)}字到${textOf(this.#standsFor(tile))}字上` });
  }

  protected async changePosAnim(one: Node, other: Node): Promise<void> {
    const before = this.#wrongTiles;
    const [from, to] = [this.#places.indexOf(one), this.#places.indexOf(other)];
    this.#places[from] = other;
    this.#places[to] = one;
    this.tipHelper!.delete(this.#tileTip!);
    this.#tellNextTile();
    await this.changeHomes(one, other);
    this.playRemoteSound(AUDIO_URL.SUC);
    const right = before.filter(tile => this.#isInPlace(tile));
    for (const tile of right) this.createRedCircle(tile);
    this.updateCurMisspellNum(right.length);
    if (this.#wrongTiles.length === 0) this.tell('inOrder');
    this.checkIsWin();
  }

  // ---- a finger on the page ----------------------------------------------------------------------

  #tap(touch: Touch): void {
    const at = touch.startAt;
    const away = (word: Node) => distance(at, word.worldPosition);
    const [word] = this.named('mapLayer')
      .children.filter(one => isAt(at, one))
      .sort((one, other) => away(one) - away(other));
    const slipped = this.#slippedAt(at);
    if (word) this.onItemClickBtn(word);
    else if (slipped) this.#hop(slipped);
    else if (this.named('otherWords').children.some(text => isAt(at, text))) this.missed(touch);
  }

  protected onItemClickBtn(word: Node): void {
    if (this.#corrected.has(word)) return;
    this.playRemoteSound(AUDIO_URL.SUC);
    this.correctionWord(word);
    this.tipHelper!.delete(word.name.replace('click_', ''));
    this.tell(word.name);
    this.checkIsWin();
  }

  /** The wrong word fades, the right one comes, and the teacher's pen goes round it. */
  protected async correctionWord(word: Node): Promise<void> {
    this.#corrected.add(word);
    this.updateCurMisspellNum();
    const [wrong, right] = [word.child('0')!, word.child('1')!];
    Object.assign(right, { active: true, opacity: 0 });
    await tween(wrong).to(FADE_SECONDS, { opacity: 0 }).start().done();
    await tween(right).to(FADE_SECONDS, { opacity: 255 }).start().done();
    this.createRedCircle(word);
  }

  protected createRedCircle(word: Node): void {
    const circle = word.add(copy(this.named('redCircle')));
    Object.assign(circle, { x: 0, y: 0, scaleX: Math.max(1, word.width / 110), active: true });
  }

  /** The word was right. */
  protected missed(touch: Touch): void {
    this.playErrorOnce(touch);
    this.mistake('', [`wrong${this.#triesLeft - 1}`]);
    this.setWrongNum();
  }

  /** The page is torn down. */
  protected override async loseAnim(): Promise<void> {
    const page = this.named('pageScrollView');
    await tween(page).to(0.6, { scaleX: 0.1, scaleY: 0.1, angle: 200, y: -600 }).start().done();
  }

  /** Written as long as the finger rests there; `instead` is not needed any more. */
  protected gap(shown: NodeName<S>, ...instead: NodeName<S>[]) {
    return {
      uses: [
        {
          hold: INK_SECONDS,
          does: async () => {
            this.hide(...instead);
            await this.playFadeInAnim(shown);
            this.#forgetGapTip();
            this.updateCurMisspellNum();
            this.tell(shown);
            this.state = 'waitTouch';
            this.checkIsWin();
          },
        },
        { stays: true, does: () => void this.tell('hold') },
      ],
    } as const;
  }

  /** The tips of the gaps come after those of the words. */
  #forgetGapTip(): void {
    const words = this.named('mapLayer').children.length;
    const id = this.tipHelper!.idList.find(one => Number(one) > words && Number(one) <= FIRST_PART);
    if (id !== undefined) this.tipHelper!.delete(id);
  }

  protected async checkIsWin(): Promise<void> {
    if (this._curMisspellNum > 0 || this.state === 'over') return;
    this.state = 'over';
    await this.wait(2);
    await this.ending();
    this.suc();
  }

  /** What becomes of it now that everybody can read it. */
  protected async ending(): Promise<void> {
    await this.changeScene(() => this.setShown('endPage', true));
    await this.tell('end', 'end2');
  }
}
