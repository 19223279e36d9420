import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import type { SpriteFrame } from '../../../engine/picture.ts';
import { copy } from '../../../engine/prefab.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { fisherYatesShuffle, onClickEvent } from '../../common/LevelUtil.ts';
import type { LineName } from '../../common/scene.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-26482.scene.ts';

const SIDE = 11;
const COUNT = SIDE * SIDE;
const EDGE = 4 * (SIDE - 1);
/** What is said when so many pieces lie right. */
const REMARKS: Readonly<Record<number, LineName<typeof scene>>> = {
  12: 'paw',
  [EDGE]: 'edge',
  50: 'flat',
  [Math.ceil(COUNT / 2)]: 'half',
  70: 'beard',
  80: 'sunny',
  92: 'third',
  [COUNT - EDGE / 2]: 'last',
  113: 'soon',
};
/** What is said when so many pieces have been laid wrong. */
const ASTRAY: Readonly<Record<number, LineName<typeof scene>>> = { 1: 'red', 4: 'proud' };
const ABOVE_FINGER = 71;
/** How large a piece is on its card, and on the picture. */
const [ON_CARD, CELL] = [92, 60];

const isPlaceOf = (piece: Node, slot: Node) => piece.name === slot.name.replace('slot', 'piece');
const isEdge = (id: number) => {
  const [row, column] = [Math.floor((id - 1) / SIDE), (id - 1) % SIDE];
  return [row, column].some(place => place === 0 || place === SIDE - 1);
};
/** A part of the whole picture. */
function cut(frame: SpriteFrame, id: number): SpriteFrame {
  const { texture } = frame;
  const { x, y, width, height } = frame.area ?? { x: 0, y: 0, width: texture.width, height: texture.height };
  const [w, h] = [width / SIDE, height / SIDE];
  return {
    texture,
    area: { x: x + ((id - 1) % SIDE) * w, y: y + Math.floor((id - 1) / SIDE) * h, width: w, height: h },
  };
}

/**
 * A jigsaw of a hundred and twenty-one pieces. One in the wrong place stays there with a red frame, and changes places with
 * another wrong one.
 */
export default class Level26482 extends StepLevel<typeof scene> {
  override readonly showsHow = false;
  override speed = 3000;
  completeCount = 0;
  isVisiableIndex = false;
  /** The pieces that lie wrong, each with its slot, the first one first. */
  protected readonly astray = new Map<Node, Node>();
  protected readonly locked = new Set<Node>();
  protected lit: Node | undefined;
  protected strayed = 0;

  override onAssetLoadedAllFinishHandle() {
    this.initList();
    onClickEvent(this.at('btn_index'), () => this.#showNumbers(!this.isVisiableIndex));
    this.tell('start');
    this.state = 'waitTouch';
  }

  // ---- pieces ------------------------------------------------------------------------------------

  /** The edge first, as everybody does it. */
  protected initList() {
    const all = Array.from({ length: COUNT }, (_, i) => i + 1);
    const edge = fisherYatesShuffle(all.filter(isEdge));
    const inner = fisherYatesShuffle(all.filter(id => !isEdge(id)));
    const [first, model] = [this.at('card_piece'), this.at('piece')];
    Object.assign(model, { width: ON_CARD, height: ON_CARD }).add(this.at('marks'));
    const cards = [first, ...all.slice(1).map(() => first.parent!.add(copy(first)))];
    for (const [i, id] of [...edge, ...inner].entries()) {
      const piece = cards[i]!.child('thing')!.children[0]!;
      cards[i]!.name = `card${id}`;
      piece.name = `piece${id}`;
      piece.child('look')!.get(Sprite)!.frame = this.#pictureOf(id);
      for (const number of [cards[i]!.child('cardName')!, piece.find('marks/index')!])
        number.get(Label)!.text = `${id}`;
    }
    this.initNodeEvent(this.at('shelfCards'));
  }
  #pictureOf(id: number): SpriteFrame | undefined {
    const whole = this.named('photo').get(Sprite)?.frame;
    return whole && cut(whole, id);
  }

  protected override boxOf(piece: Node): Handling<never> {
    const follows = (by: Point) => {
      this.changeSelectNode(this.checkIsCanSet(piece));
      return by;
    };
    const putBack = () => {
      if (piece.closest(LongShelf)) piece.scale = 1;
    };
    return { uses: [], follows, putBack };
  }

  /** It is carried above the finger, which would hide it, and is as large as its place. */
  protected override lift(piece: Node) {
    this.hideTips();
    const { x, y } = this.touchedAt!;
    piece.worldPosition = { x, y: y + ABOVE_FINGER };
    piece.scale = CELL / ON_CARD;
  }

  /** A piece of the shelf goes where nothing lies; those on the picture change places. */
  protected override handleTouchNode(piece: Node, { at }: Touch) {
    this.hideTips();
    this.changeSelectNode(undefined);
    const from = this.astray.get(piece);
    const to = this.awayFromHome(piece) > 0 ? this.#slotFor(piece, at) : undefined;
    const other = to && this.#pieceOn(to);
    if (!to || (other && !from)) return this.back(piece);
    if (other && other !== piece) this.#layOn(other, from!);
    this.#layOn(piece, to);
    const remark = !from && this.astray.has(piece) && ASTRAY[++this.strayed];
    if (remark) this.speak(remark);
  }

  // ---- the picture -------------------------------------------------------------------------------

  protected checkIsCanSet(piece: Node): Node | undefined {
    return this.#slotAt(piece.worldPosition);
  }
  #slotAt(place: Point): Node | undefined {
    return this.named('pingtu').children.find(slot => !this.locked.has(slot) && slot.holds(place));
  }
  /** A piece goes where it is seen, or to its own place when the finger points at that. */
  #slotFor(piece: Node, finger: Point): Node | undefined {
    const pointedAt = this.#slotAt(finger);
    if (!pointedAt || !isPlaceOf(piece, pointedAt)) return this.checkIsCanSet(piece);
    const isFree = this.astray.has(piece) || !this.#pieceOn(pointedAt); // those on the picture change places
    return isFree ? pointedAt : this.checkIsCanSet(piece);
  }
  protected changeSelectNode(slot: Node | undefined) {
    for (const [one, isLit] of [
      [this.lit, false],
      [slot, true],
    ] as const)
      if (one) one.child('card_s')!.active = isLit;
    this.lit = slot;
  }

  /** Where it belongs it stays for good. */
  #layOn(piece: Node, slot: Node) {
    if (piece.closest(LongShelf)) {
      piece.parent!.parent!.active = false;
      piece.setParent(this.at('pingtu_a'));
    }
    this.moveHome(piece, slot.position);
    const isRight = isPlaceOf(piece, slot);
    piece.child('marks')!.active = !isRight;
    if (!isRight) return void this.astray.set(piece, slot);
    this.astray.delete(piece);
    this.clearEvent(piece);
    this.locked.add(slot);
    this.playRemoteSound(AUDIO_URL.SUC);
    this.completeCount++;
    this.showProgress();
    this.checkWin();
  }
  #pieceOn(slot: Node): Node | undefined {
    return [...this.astray].find(([, one]) => one === slot)?.[0];
  }

  #showNumbers(isShown: boolean) {
    this.isVisiableIndex = isShown;
    for (const slot of this.named('pingtu').children) slot.child('index')!.active = isShown;
    this.named('btn_index').child('text')!.get(Label)!.text = isShown ? '隐藏编号' : '显示编号';
  }

  protected override showProgress() {
    this.setText('count', `${this.completeCount}/${COUNT}`);
  }

  protected override get isComplete() {
    return this.completeCount === COUNT;
  }
  protected override checkWin() {
    const remark = REMARKS[this.completeCount];
    if (remark) this.speak(remark);
    if (this.isComplete) this.finish();
  }
  protected override async winAnim() {
    this.hideTips();
    await this.wait(0.5);
    this.hide('btn_index', 'watcher');
    this.show('result_view');
    await this.wait(2.5);
    await this.playFadeInAnim('cat');
    await this.speak('win2');
    await this.speak('win3');
    this.suc(2);
  }

  // ---- tips --------------------------------------------------------------------------------------

  func_checktips() {
    return this.takesTouches;
  }
  /** The host puts its own in this place. */
  func_tipsCb: () => void = () => {};
  override func_getTips() {
    this.func_tips();
    return '';
  }

  /** A piece flies to its place, again and again: one that lies wrong, or else the first of the list. */
  func_tips() {
    this.hideTips();
    if (!this.takesTouches) return;
    const [piece] = this.astray.keys();
    const shelf = this.at('shelfCards').get(LongShelf)!;
    const from = piece ?? shelf.content.all().find(({ name, live }) => live && name.startsWith('piece'));
    if (!from) return;
    if (!piece) shelf.scrollToStart();
    const id = Number(from.name.replace(/\D+/, ''));
    const shown = this.at('tips_img');
    this.show('tips_view');
    (shown.get(Sprite) ?? shown.put(new Sprite())).frame = this.#pictureOf(id);
    const placeOf = (node: Node) => shown.parent!.toLocal(node.worldPosition);
    shown.position = placeOf(from);
    tween(shown)
      .to(0.5, placeOf(this.named(`slot${id}`)))
      .wait(1)
      .set(placeOf(from))
      .forever()
      .start();
  }
  protected hideTips() {
    this.hide('tips_view');
    this.at('tips_img').stopTweens();
    this.func_tipsCb();
  }
}
