/*
 * Turns scene nodes into pieces that can be dragged onto places, with the number in a node's name
 * as the link to its table row. A piece under an active cover offers only a hold; once the cover
 * is gone, the same piece offers drops onto its slots. An accepted drop runs the inherited
 * handling first and then fills the slot, while a failed one ends in the choice between staying
 * and going back.
 */
import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { idOf, PlacingLevelBase, type PlacingRow } from './PlacingLevelBase.ts';

const HELD_SECONDS = 1;
/** Half of a place, where only a piece's middle counts. */
export const EXACTLY = 66;

/**
 * There is no list: the pieces lie about in the scene, "item3" for "place3". Where one fits nowhere, it stays as it was dropped.
 */
export class LoosePiecesLevelBase<S extends Scene = Scene> extends PlacingLevelBase<S> {
  /** Otherwise a piece that fits nowhere goes back. */
  protected readonly stays: boolean = true;

  /**
   * Undefined means the node is no piece, and the overrides below then fall back to the inherited
   * behaviour or do nothing.
   */
  protected pieceOf(thing: Node): PlacingRow | undefined {
    const [, id] = /^item(\d+)$/.exec(thing.name) ?? [];
    return id ? this.rowOf(Number(id)) : undefined;
  }

  /** What lies on a piece. */
  #coverOf(id: number): Node | undefined {
    // A cover counts only while active, so a hidden one no longer blocks its piece.
    const cover = this.dict.get(`cover${id}`);
    return cover?.active ? cover : undefined;
  }
  #uncover(id: number): void {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.setShown(`cover${id}`, false);
    this.setShown(`look${id}`, true);
    this.tell(`open_${id}`);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const piece = this.#coverOf(Number(step)) && this.named(`item${step}`);
    return piece ? { thing: piece, gesture: 'hold' } : super.wayTo(step);
  }

  protected override boxOf(thing: Node): Box<NodeName<S>> {
    const row = this.pieceOf(thing);
    if (!row) return super.boxOf(thing);
    // This must come before the uses are built, or a covered piece could be dragged away.
    if (this.#coverOf(row.id)) return { hold: HELD_SECONDS, stays: true, does: () => this.#uncover(row.id) };
    const exactly = this.isExact && { within: EXACTLY };
    const useOf = (slot: Node) => ({ id: row.id, onto: `place${idOf(slot)}` as NodeName<S>, ...exactly });
    const line = `lift_${row.id}`;
    return {
      uses: this.slotsFor(row).map(useOf),
      ...(this.table.lines?.[line] && { lifted: () => this.sayOver(thing, line) }),
    };
  }

  protected override back(box: Node): void {
    // Only a piece dropped within "seat" stays; elsewhere it goes back even when `stays` is true.
    const isKept = this.stays && this.pieceOf(box) && isAt(box.worldPosition, this.named('seat'));
    if (isKept) this.moveHome(box, box.position);
    else super.back(box);
  }

  protected override allows({ id }: Use<NodeName<S>>): boolean {
    // A use without an id belongs to no piece and passes; a piece waits until nothing has to come
    // before it.
    return id === undefined || this.comesFirst(id).length === 0;
  }

  protected override used(use: Use<NodeName<S>>, box: Node): void {
    super.used(use, box);
    const row = this.pieceOf(box);
    if (!row || !use.onto) return;
    // The slot follows the place that was hit, the row follows the piece: "item3" dropped on
    // "place5" fills "slot5" with row 3.
    this.fill(this.named((use.onto as string).replace('place', 'slot')), row);
  }
}
