import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { idOf, PlacingLevelBase, type PlacingRow } from './PlacingLevelBase.ts';

/**
 * There is no list: the pieces lie about in the scene, "item3" for "place3". Where one fits nowhere, it stays as it was dropped.
 */
export class LoosePiecesLevelBase<S extends Scene = Scene> extends PlacingLevelBase<S> {
  protected pieceOf(thing: Node): PlacingRow | undefined {
    const [, id] = /^item(\d+)$/.exec(thing.name) ?? [];
    return id ? this.rowOf(Number(id)) : undefined;
  }

  protected override boxOf(thing: Node): Box<NodeName<S>> {
    const row = this.pieceOf(thing);
    if (!row) return super.boxOf(thing);
    const line = `lift_${row.id}`;
    return {
      uses: this.slotsFor(row).map(slot => ({ id: row.id, onto: `place${idOf(slot)}` as NodeName<S> })),
      ...(this.table.lines?.[line] && { lifted: () => this.sayOver(thing, line) }),
    };
  }

  protected override back(box: Node): void {
    const isKept = this.pieceOf(box) && isAt(box.worldPosition, this.named('seat'));
    if (isKept) this.moveHome(box, box.position);
    else this.flyBack(box);
  }
  /** To where it lay. */
  protected flyBack(box: Node): void {
    super.back(box);
  }

  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || this.comesFirst(id).length === 0;
  }

  protected override used(use: Use<NodeName<S>>, box: Node): void {
    super.used(use, box);
    const row = this.pieceOf(box);
    if (!row || !use.onto) return;
    const id = Number((use.onto as string).replace('place', ''));
    this.tipHelper?.delete(row.id);
    this.fill(this.named(`slot${id}`), { ...row, id });
  }
}
