import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import { ScrollView } from '../../../engine/widgets/index.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-29905.scene.ts';

type Name = NodeName<typeof scene>;
/** A wrong head on one of these is a fault, and they have a sheet over them. */
const COVERED = 6;
/** She doesn't stay on somebody else's neck. */
const NURSE = 15;
const PRINCESS = 12;
const NEAR = 72;
const MARK_SECONDS = 0.8;
const BESIDE = { x: 48, y: 26 } as const;
const FADE_SECONDS = 0.3;
const TURN_SECONDS = 0.3;
const HEAD = /^(?:loose|item)(\d+)$/;

/** Fifteen heads, as many necks, and a list that tells who stands where. A wrong head stays there until somebody moves it. */
export default class Level29905 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;
  /** The head on each neck, by the number of the place. */
  readonly placeInfo = new Map<number, number>();

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    this.#turnPages();
    this.tell('start');
  }

  /** The arrow beside the list leads to its end, and from there back. */
  #turnPages() {
    const [arrow, list] = [this.named('arrow'), this.named('desListScrollView').get(ScrollView)!];
    const isBelow = () => list.offset.y > list.largestOffset.y / 2;
    list.node.on('scrolling', () => {
      arrow.angle = isBelow() ? 180 : 0;
    });
    onClickEvent(this.named('more'), () => {
      this.answered();
      this.playClickSound();
      list.scrollToShare({ y: isBelow() ? 0 : 1 }, TURN_SECONDS);
    });
  }

  /**
   * No head talks into what is told in the message box, which is in the same place. Its words stay at its card, or they would cover
   * the head when it is carried to the edge.
   */
  protected override sayOver(icon: Node, line: string) {
    if (!this.named('msg').opacity) super.sayOver(this.dict.get(`card_${icon.name}`) ?? icon, line);
  }

  // ---- heads -------------------------------------------------------------------------------------

  protected override pieceOf(head: Node): CardRow | undefined {
    return this.rowOf(Number(HEAD.exec(head.name)?.[1]));
  }
  /** To any neck without a head, or to its own. A head that stands wrong is carried on, or back into the list. */
  protected override boxOf(node: Node): Handling<Name> {
    const id = Number(HEAD.exec(node.name)?.[1]);
    if (!id) return super.boxOf(node);
    const isLoose = node.name.startsWith('loose');
    const uses = this.rows
      .filter(row => row.id === id || !this.placeInfo.has(row.id))
      .flatMap(({ id: place }) =>
        [`place${place}`, `bust${place}`].map(onto => ({
          ...(place === id && { id }),
          ...(isLoose && { stays: true as const }),
          onto: onto as Name,
          within: NEAR,
          does: () => this.#land(id, place),
        })),
      );
    return isLoose ? { uses, lifted: () => this.pick(node) } : { uses };
  }
  protected override used() {
    this.state = this.isComplete ? 'over' : 'waitTouch';
  }
  /** Beside them all nothing is wrong. */
  protected override misplaced() {}
  protected override back(box: Node) {
    const id = Number(/^loose(\d+)$/.exec(box.name)?.[1]);
    if (!id || !isOn(box, this.named('shelfCards'))) return super.back(box);
    this.#sendBack(id);
  }
  #sendBack(id: number) {
    this.#leave(id);
    this.named(`loose${id}`).active = false;
    this.putBack(`item${id}` as Name);
    const card = this.named(`card_item${id}`);
    card.zIndex = card.parent!.children.at(-1)!.zIndex + 1;
  }
  #leave(id: number) {
    for (const [place, head] of this.placeInfo) if (head === id) this.placeInfo.delete(place);
  }

  /** A figure comes out from under its sheet with any head it gets. */
  #land(id: number, place: number) {
    this.#leave(id);
    const other = this.placeInfo.get(place);
    if (other) this.#sendBack(other);
    const isRight = id === place;
    this.#mark(isRight, place);
    const sheet = this.dict.get(`hide_${place}`);
    if (sheet?.active) tween(sheet).to(FADE_SECONDS, { opacity: 0 }).set({ active: false }).start();
    const shown = this.dict.get(`show_${place}`);
    if (shown && !shown.active) this.playFadeInAnim(shown.name as Name, FADE_SECONDS);
    if (id === PRINCESS) this.setShown('prop_12', !isRight);
    const loose = this.named(`loose${id}`);
    if (isRight) {
      this.placeInfo.set(place, id);
      loose.active = false;
      this.setShown(`bust${id}`, false); // it is in the slot's picture, and dressed
      this.setShown(`desRight${id}`, true);
      this.fill(this.named(`slot${id}`), this.rowOf(id)!);
      return;
    }
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.setShown('talk1', false); // it was said where the head came from
    if (place <= COVERED) {
      this.missed(this.rowOf(place)!.tips ?? '');
      this.tell('seen');
    }
    this.placeInfo.set(place, id);
    this.moveHome(loose, this.named(`place${place}`).position);
    if (id === NURSE) this.#dismiss(place);
  }
  /** She cries there once, and flies home when no finger is at work. */
  #dismiss(place: number) {
    this.after(MARK_SECONDS, () => {
      if (this.isDecided || this.placeInfo.get(place) !== NURSE) return;
      if (this.isTouched) return this.#dismiss(place);
      this.#sendBack(NURSE);
      const card = this.named(`item${NURSE}`);
      card.worldPosition = this.named(`place${place}`).worldPosition;
      super.back(card);
    });
  }
  #mark(isRight: boolean, place: number) {
    const mark = this.named('game').add(copy(this.at(isRight ? 'right' : 'wrong')));
    const { x, y } = this.named(`place${place}`).worldPosition;
    mark.worldPosition = { x: x + BESIDE.x, y: y + BESIDE.y }; // nobody's face is under it
    mark.active = true;
    this.after(MARK_SECONDS, () => mark.destroy());
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected override async finish() {
    this.state = 'over';
    await this.wait(2);
    await super.finish();
  }
  protected override async ending() {
    for (const line of ['win', 'win_2', 'win_3', 'win_4'] as const) {
      changeScenery(this.dict, line);
      followLine(this.dict, line);
      await this.tellFor(line);
    }
  }
}
