import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { fingers, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { follow, touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import { type LevelTable, type WayTo, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

/** Column and row, from the upper left one. */
type Cell = readonly [column: number, row: number];
/** A whole cell, or half of one: a1 and b1 lie above and below the diagonal "/", a2 and b2 below and above "\\". */
export type CellType = 'cell' | 'cell_a1' | 'cell_b1' | 'cell_a2' | 'cell_b2';

export interface PieceRow {
  readonly id: number;
  readonly name: string;
  /** The words of its tip, unless it lies in the way. */
  readonly tips: string;
  /** From its own upper left corner. */
  readonly cells: readonly (readonly [column: number, row: number, type: CellType])[];
  readonly columns: number;
  readonly rows: number;
  /** Where it lies when everything fits. */
  readonly place: Cell;
}
export interface BoardRow {
  readonly columns: number;
  readonly rows: number;
  readonly cell: number;
}
export interface PackTable extends LevelTable {
  readonly rows: readonly TipRow[];
  readonly board: BoardRow;
  readonly pieces: readonly PieceRow[];
}

/** On its way into somebody's hand a piece takes its true size. */
const GROW_SECONDS = 0.1;
const HOME_SECONDS = 0.2;
/** The end is an empty house for so long. */
const MOVE_IN_SECONDS = 1.2;

const SHAKE = { by: 5, seconds: 0.025 } as const;

const keyOf = ([column, row]: Cell) => `${column},${row}`;
/** A field takes one cell, or two halves that complete each other. */
const OTHER_HALF: Readonly<Partial<Record<CellType, CellType>>> = {
  cell_a1: 'cell_b1',
  cell_b1: 'cell_a1',
  cell_a2: 'cell_b2',
  cell_b2: 'cell_a2',
};

/**
 * Pieces of all shapes that must all lie on a board. Fields that would take a piece turn blue under it, the
 * others red; from those it flies back. The line "3" is said when piece 3 lies there for the first time.
 */
export class PackingLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> {
  declare protected readonly table: PackTable;
  override readonly showsHow = false;
  protected override readonly loses: Losing = { seconds: 120 };
  protected readonly homes = new Map<Node, { readonly at: Point; readonly scale: number }>();
  /** Where each piece lies. */
  protected readonly lying = new Map<PieceRow, Cell>();
  protected readonly told = new Set<number>();
  #touch: Fleeting<number | undefined>;

  get #pieces(): readonly PieceRow[] {
    return this.table.pieces;
  }
  get #board(): BoardRow {
    return this.table.board;
  }

  /** Where the board can be zoomed. */
  get #zoom(): doubleFingerScaleCtl | undefined {
    return this.named('boardView').get(doubleFingerScaleCtl);
  }

  override onAssetLoadedAllFinishHandle(): void {
    if (this.#zoom) this.#zoom.map = this.named('board');
    this.setTips(this.table.rows);
    for (const piece of this.#pieces) this.#listen(piece);
    this.tell('start', 'start2');
    this.state = 'waitTouch';
  }

  // ---- the finger --------------------------------------------------------------------------------

  #listen(piece: PieceRow): void {
    const node = this.named(`item${piece.id}`);
    const tray = node.parent!;
    this.homes.set(node, { at: node.position, scale: node.scale });
    const isHeld = (touch: Touch) => this.#touch === touch.id;
    touchEvent(node, {
      sFunc: touch => {
        if (!this.#isOn(piece, touch.at)) return touch.letThrough(); // a neighbour lies in its corner
        if (fingers.isDown(this.#touch) || !this.takesTouches) return;
        this.#touch = touch.id;
        this.answered();
        this.playClickSound();
        this.lying.delete(piece);
        this.#showNumber(node, true);
        node.stopTweens();
        node.moveTo(tray);
        if (this.#zoom) this.#zoom.locked = true;
        const scale = this.named('board').scale;
        tween(node).to(GROW_SECONDS, { scaleX: scale, scaleY: scale }).start();
      },
      mFunc: touch => {
        if (!isHeld(touch)) return;
        follow(node, touch);
        this.#light(piece, this.#placeUnder(piece));
      },
      eFunc: touch => {
        if (!isHeld(touch)) return;
        this.#touch = undefined;
        if (this.#zoom) this.#zoom.locked = false;
        this.#light(piece);
        this.#drop(piece);
      },
    });
  }

  /** In the tray a piece may be taken anywhere. */
  #isOn(piece: PieceRow, at: Point): boolean {
    if (!this.lying.has(piece)) return true;
    const { cell } = this.#board;
    const { x, y } = this.named(`item${piece.id}`).toLocal(at);
    const [column, row] = [x / cell + piece.columns / 2, piece.rows / 2 - y / cell];
    const [right, down] = [column % 1, row % 1];
    const isInHalf: Readonly<Record<CellType, boolean>> = {
      cell: true,
      cell_a1: right + down < 1,
      cell_b1: right + down >= 1,
      cell_a2: right < down,
      cell_b2: right >= down,
    };
    return piece.cells.some(([x, y, type]) => x === Math.floor(column) && y === Math.floor(row) && isInHalf[type]);
  }

  /** Where a piece would lie now; at the edge it is pushed in. */
  #placeUnder(piece: PieceRow): Cell | undefined {
    const { columns, rows, cell } = this.#board;
    const board = this.named('blockRoot');
    const at = board.toLocal(this.named(`item${piece.id}`).worldPosition);
    const [left, top] = [(-columns * cell) / 2, (rows * cell) / 2];
    if (Math.abs(at.x) > -left + cell / 2 || Math.abs(at.y) > top + cell / 2) return undefined;
    const column = Math.round((at.x - left) / cell - piece.columns / 2);
    const row = Math.round((top - at.y) / cell - piece.rows / 2);
    const within = (value: number, most: number) => Math.min(most, Math.max(0, value));
    return [within(column, columns - piece.columns), within(row, rows - piece.rows)];
  }
  #cellsAt({ cells }: PieceRow, [column, row]: Cell) {
    return cells.map(([x, y, type]) => ({ field: keyOf([column + x, row + y]), type }));
  }

  /** The contents of the fields besides a piece. */
  #blockData(piece: PieceRow): ReadonlyMap<string, readonly CellType[]> {
    const data = new Map<string, CellType[]>();
    for (const [other, place] of this.lying)
      if (other !== piece)
        for (const { field, type } of this.#cellsAt(other, place)) data.set(field, [...(data.get(field) ?? []), type]);
    return data;
  }
  /** The fields that a piece would need there, and whether each of them would take it. */
  #fieldsFor(piece: PieceRow, place: Cell): ReadonlyMap<string, boolean> {
    const data = this.#blockData(piece);
    const takes = (held: readonly CellType[], type: CellType) =>
      held.length === 0 || (held.length === 1 && held[0] === OTHER_HALF[type]);
    return new Map(this.#cellsAt(piece, place).map(({ field, type }) => [field, takes(data.get(field) ?? [], type)]));
  }
  #fits(piece: PieceRow, place: Cell): boolean {
    return [...this.#fieldsFor(piece, place).values()].every(Boolean);
  }

  #light(piece: PieceRow, place?: Cell): void {
    const fields = place ? this.#fieldsFor(piece, place) : new Map<string, boolean>();
    for (const block of this.named('blockRoot').children) {
      const takesIt = fields.get(block.name.replace('block', ''));
      block.child('bg')!.active = takesIt === true;
      block.child('bgRed')!.active = takesIt === false;
    }
  }

  #drop(piece: PieceRow): void {
    const place = this.#placeUnder(piece);
    if (!place || !this.#fits(piece, place)) {
      this.#flyBack(piece, place !== undefined);
      return;
    }
    this.lying.set(piece, place);
    const node = this.named(`item${piece.id}`);
    this.#showNumber(node, false);
    node.moveTo(this.named('placed'));
    tween(node)
      .to(GROW_SECONDS, { ...this.#middleOf(piece, place), scaleX: 1, scaleY: 1 })
      .start();
    this.playSound('put');
    this.#countTips();
    if (!this.told.has(piece.id)) this.tell(`${piece.id}`);
    this.told.add(piece.id);
    if (this.isComplete) this.finish();
  }

  #showNumber(piece: Node, isShown: boolean): void {
    const number = piece.child('number');
    if (number) number.active = isShown;
  }

  #middleOf(piece: PieceRow, [column, row]: Cell): Point {
    const { columns, rows, cell } = this.#board;
    return { x: (column + piece.columns / 2 - columns / 2) * cell, y: (rows / 2 - row - piece.rows / 2) * cell };
  }

  async #flyBack(piece: PieceRow, isRefused: boolean): Promise<void> {
    if (isRefused) {
      this.playRemoteSound(AUDIO_URL.ERROR);
      await this.#shakeNode(this.named(`item${piece.id}`));
    }
    this.#goHome(piece);
  }
  async #shakeNode(node: Node): Promise<void> {
    const { by, seconds } = SHAKE;
    const { x } = node;
    const shake = tween(node)
      .to(seconds, { x: x - by })
      .to(seconds, { x })
      .to(seconds, { x: x + by })
      .to(seconds, { x });
    await shake.repeat(2).start().done();
  }

  #goHome(piece: PieceRow): void {
    this.lying.delete(piece);
    const node = this.named(`item${piece.id}`);
    const { at, scale } = this.homes.get(node)!;
    tween(node)
      .to(HOME_SECONDS, { ...at, scaleX: scale, scaleY: scale })
      .start();
    this.#countTips();
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** A piece has its tip until it lies where it lies in the end. Who lies in the way of others is taken off first. */
  #countTips(): void {
    for (const piece of this.#pieces) {
      if (this.#isRight(piece)) this.tipHelper!.delete(piece.id);
      else this.tipHelper!.undo(piece.id);
      const row = this.tipHelper!.getData(piece.id);
      if (row) Object.assign(row, { tips: this.#isInTheWay(piece) ? `先拿开${piece.name}` : piece.tips });
    }
  }
  #isRight(piece: PieceRow): boolean {
    const place = this.lying.get(piece);
    return place !== undefined && keyOf(place) === keyOf(piece.place);
  }
  #isInTheWay(piece: PieceRow): boolean {
    return this.lying.has(piece) && !this.#fits(piece, piece.place);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const piece = this.#pieces.find(({ id }) => id === Number(step))!;
    const isFree = this.#fits(piece, piece.place);
    if (!isFree && !this.lying.has(piece)) return undefined;
    const onto = this.named(isFree ? `spot${piece.id}` : 'tray');
    return { thing: this.named(`item${piece.id}`), gesture: 'carry', onto };
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected override get isComplete(): boolean {
    return this.lying.size === this.#pieces.length;
  }
  protected override async ending(): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SUC);
    await this.wait(1.5);
    while (this.isSpeaking) await this.wait(0.1); // of the last piece
    this.setShown('lblTime', false);
    await this.changeScene(() => {
      for (const part of ['boardView', 'itemRoot', 'tray']) this.setShown(part, false);
      this.setShown('endPage', true);
    });
    if (this.dict.has('moveIn')) {
      await this.wait(MOVE_IN_SECONDS);
      this.setShown('moveIn', true);
    }
    await super.ending();
  }
}
