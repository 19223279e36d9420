import { distance, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import { Node } from '../../../engine/node.ts';
import type { SpriteFrame } from '../../../engine/picture.ts';
import { copy } from '../../../engine/prefab.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { fingers } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { clearEvent, fisherYatesShuffle, follow, onClickEvent, touchEvent } from '../../common/LevelUtil.ts';
import type { LineName } from '../../common/scene.ts';
import { type ItemCard, ItemList } from '../../stagecraft/ItemList.ts';
import { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';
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
/** A piece is carried above the finger, which would hide it. */
const IN_HAND: Point = { x: 0, y: 71 };
const CELL = 60;
/** A finger that went no further has only tapped. */
const TREMBLE = 10;
const HOME_SECONDS = 0.3;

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
export default class Level26482 extends ZovivLevelBase<typeof scene> {
  override readonly showsHow = false;
  completeCount = 0;
  isVisiableIndex = false;
  /** The pieces that lie wrong, each with its slot, the first one first. */
  protected readonly wrong = new Map<Node, Node>();
  protected readonly locked = new Set<Node>();
  protected lit: Node | undefined;
  protected strayed = 0;

  override onAssetLoadedAllFinishHandle() {
    this.initList();
    onClickEvent(this.at('btn_index'), () => this.#showNumbers(!this.isVisiableIndex));
    this.tell('start');
    this.state = 'waitTouch';
  }

  // ---- the list ----------------------------------------------------------------------------------

  /** The edge first, as everybody does it. */
  protected initList() {
    const all = Array.from({ length: COUNT }, (_, i) => i + 1);
    const edge = fisherYatesShuffle(all.filter(isEdge));
    const inner = fisherYatesShuffle(all.filter(id => !isEdge(id)));
    const icons = this.named('iconSpriteNodes');
    Object.assign(this.#list, {
      reach: 10,
      inHand: IN_HAND,
      ready: () => this.takesTouches,
      touched: () => this.hideTips(),
      carried: ({ icon }: ItemCard) => {
        icon.scale = CELL / icon.child('img_Icon')!.width; // as large as its place
        this.changeSelectNode(this.checkIsCanSet(icon));
      },
      returned: ({ icon }: ItemCard) => {
        icon.scale = 1;
      },
      dropped: (card: ItemCard) => this.#setDown(card),
    });
    for (const id of [...edge, ...inner]) {
      const icon = icons.add(new Node(`icon${id}`));
      Object.assign(icon, { width: CELL, height: CELL, active: false });
      icon.put(new Sprite()).frame = this.#pictureOf(id);
      this.#list.add({ id, name: `${id}`, iconId: `icon${id}` });
    }
  }
  get #list(): ItemList {
    return this.named('nodeList1').get(ItemList)!;
  }
  #pictureOf(id: number): SpriteFrame | undefined {
    const whole = this.named('photo').get(Sprite)?.frame;
    return whole && cut(whole, id);
  }

  /** True when the piece stays on the picture, right or wrong. */
  #setDown({ icon, row }: ItemCard): boolean {
    const slot = this.#slotFor(icon, row.id);
    this.changeSelectNode(undefined);
    if (!slot || this.#pieceOn(slot) || !this.takesTouches) return false;
    const piece = this.named('pingtu_a').add(copy(this.at('pre_piece')), slot.position);
    piece.name = `piece${row.id}`;
    piece.active = true;
    piece.child('imgIcon')!.put(new Sprite()).frame = this.#pictureOf(row.id);
    piece.child('index')!.get(Label)!.text = `${row.id}`;
    this.#layOn(piece, slot);
    if (this.wrong.has(piece)) {
      this.#listen(piece);
      const remark = ASTRAY[++this.strayed];
      if (remark) this.speak(remark);
    }
    return true;
  }

  // ---- the picture -------------------------------------------------------------------------------

  protected checkIsCanSet(piece: Node): Node | undefined {
    return this.#slotAt(piece.worldPosition);
  }
  #slotAt(place: Point): Node | undefined {
    return this.named('pingtu').children.find(slot => !this.locked.has(slot) && slot.holds(place));
  }
  /** A piece goes where it is seen, or to its own place when the finger points at that. */
  #slotFor(piece: Node, id: number): Node | undefined {
    const { x, y } = piece.worldPosition;
    const pointedAt = this.#slotAt({ x: x - IN_HAND.x, y: y - IN_HAND.y });
    if (pointedAt?.name !== `slot${id}`) return this.checkIsCanSet(piece);
    const isFree = this.wrong.has(piece) || !this.#pieceOn(pointedAt); // those on the picture change places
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
    piece.position = slot.position;
    if (piece.name !== slot.name.replace('slot', 'piece')) return void this.wrong.set(piece, slot);
    this.wrong.delete(piece);
    clearEvent(piece);
    this.locked.add(slot);
    for (const mark of ['index', 'red_k']) piece.child(mark)!.active = false;
    this.playRemoteSound(AUDIO_URL.SUC);
    this.completeCount++;
    this.showProgress();
    this.checkWin();
  }
  #pieceOn(slot: Node): Node | undefined {
    return [...this.wrong].find(([, one]) => one === slot)?.[0];
  }

  #listen(piece: Node) {
    let finger: number | undefined;
    touchEvent(piece, {
      sFunc: touch => {
        if (!this.takesTouches || fingers.isDown(finger)) return;
        finger = touch.id;
        this.answered();
        this.hideTips();
        piece.stopTweens();
        piece.siblingIndex = COUNT;
        piece.position = { x: piece.x + IN_HAND.x, y: piece.y + IN_HAND.y };
        this.changeSelectNode(this.checkIsCanSet(piece));
      },
      mFunc: touch => {
        if (touch.id !== finger) return;
        follow(piece, touch);
        this.changeSelectNode(this.checkIsCanSet(piece));
      },
      eFunc: touch => {
        if (touch.id !== finger) return;
        finger = undefined;
        this.changeSelectNode(undefined);
        if (distance(touch.startAt, touch.at) > TREMBLE) this.#moveOn(piece);
        else piece.position = this.wrong.get(piece)!.position;
      },
    });
  }

  /** Lays a piece in its place; the one that lies there already goes where this one came from. */
  #moveOn(piece: Node) {
    const from = this.wrong.get(piece)!;
    const to = this.#slotFor(piece, Number(piece.name.replace('piece', '')));
    if (!to) return void tween(piece).to(HOME_SECONDS, from.position).start();
    const other = this.#pieceOn(to);
    if (other && other !== piece) this.#layOn(other, from);
    this.#layOn(piece, to);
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
  protected checkWin() {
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
    const [piece] = this.wrong.keys();
    const [card] = this.#list.cards;
    const from = piece ?? card?.icon;
    if (!from) return;
    if (!piece) this.#list.scrollToStart();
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
