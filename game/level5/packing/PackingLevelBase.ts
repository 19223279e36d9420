import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { follow, touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StoryLevel, type WayTo } from '../../stagecraft/StoryLevel.ts';

/** Column and row, from the upper left one. */
type Cell = readonly [column: number, row: number];

export interface PieceRow {
  readonly id: number;
  /** From its own upper left corner. */
  readonly cells: readonly Cell[];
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

/** On its way into somebody's hand a piece takes its true size. */
const GROW_SECONDS = 0.1;
const HOME_SECONDS = 0.2;

const keyOf = ([column, row]: Cell) => `${column},${row}`;

/**
 * Pieces of all shapes that must all lie on a board. What already lies where a piece is dropped has to move out again.
 * The line "3" is said when piece 3 lies there for the first time.
 */
export abstract class PackingLevelBase<S extends Scene = Scene> extends StoryLevel<S> {
  protected override readonly loses: Losing = { seconds: 120 };
  readonly #homes = new Map<Node, { readonly at: Point; readonly scale: number }>();
  /** Where each piece lies. */
  readonly #lying = new Map<PieceRow, Cell>();
  readonly #told = new Set<number>();
  #touch: number | undefined;

  get #pieces(): readonly PieceRow[] {
    return this.table.pieces as PieceRow[];
  }
  get #board(): BoardRow {
    return this.table.board as BoardRow;
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.table.rows as []);
    for (const piece of this.#pieces) this.#listen(piece);
    this.tell('start');
    this.state = 'waitTouch';
  }

  // ---- the finger --------------------------------------------------------------------------------

  #listen(piece: PieceRow): void {
    const node = this.named(`item${piece.id}`);
    this.#homes.set(node, { at: node.position, scale: node.scale });
    const isHeld = (touch: Touch) => this.#touch === touch.id;
    touchEvent(node, {
      sFunc: touch => {
        if (this.#touch !== undefined || !this.takesTouches) return;
        this.#touch = touch.id;
        this.heed();
        this.playClickSound();
        this.#lying.delete(piece);
        node.stopTweens();
        node.siblingIndex = 99;
        tween(node).to(GROW_SECONDS, { scaleX: 1, scaleY: 1 }).start();
      },
      mFunc: touch => {
        if (!isHeld(touch)) return;
        follow(node, touch);
        this.#light(piece, this.#placeUnder(piece));
      },
      eFunc: touch => {
        if (!isHeld(touch)) return;
        this.#touch = undefined;
        this.#light(piece);
        this.#drop(piece);
      },
    });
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
  #cellsAt({ cells }: PieceRow, [column, row]: Cell): readonly string[] {
    return cells.map(([x, y]) => keyOf([column + x, row + y]));
  }

  #light(piece: PieceRow, place?: Cell): void {
    const lit = place ? this.#cellsAt(piece, place) : [];
    for (const block of this.named('blockRoot').children)
      block.child('bg')!.active = lit.includes(block.name.replace('block', ''));
  }

  #drop(piece: PieceRow): void {
    const place = this.#placeUnder(piece);
    if (!place) {
      this.#goHome(piece);
      return;
    }
    const cells = this.#cellsAt(piece, place);
    for (const [other, there] of [...this.#lying])
      if (this.#cellsAt(other, there).some(cell => cells.includes(cell))) this.#goHome(other);
    this.#lying.set(piece, place);
    const node = this.named(`item${piece.id}`);
    node.siblingIndex = 0;
    tween(node).to(GROW_SECONDS, this.#middleOf(piece, place)).start();
    this.playSound('put');
    this.#countTips();
    if (!this.#told.has(piece.id)) this.tell(`${piece.id}`);
    this.#told.add(piece.id);
    if (this.#lying.size === this.#pieces.length) this.checkWin();
  }

  #middleOf(piece: PieceRow, [column, row]: Cell): Point {
    const { columns, rows, cell } = this.#board;
    const board = this.named('blockRoot');
    const x = (column + piece.columns / 2 - columns / 2) * cell;
    const y = (rows / 2 - row - piece.rows / 2) * cell;
    return this.named(`item${piece.id}`).parent!.toLocal(board.toWorld({ x, y }));
  }

  #goHome(piece: PieceRow): void {
    this.#lying.delete(piece);
    const node = this.named(`item${piece.id}`);
    const { at, scale } = this.#homes.get(node)!;
    tween(node)
      .to(HOME_SECONDS, { ...at, scaleX: scale, scaleY: scale })
      .start();
    this.#countTips();
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** A piece has its tip until it lies where it lies in the end. */
  #countTips(): void {
    for (const piece of this.#pieces) {
      if (this.#isRight(piece)) this.tipHelper!.delete(piece.id);
      else this.tipHelper!.undo(piece.id);
    }
  }
  #isRight(piece: PieceRow): boolean {
    const place = this.#lying.get(piece);
    return place !== undefined && keyOf(place) === keyOf(piece.place);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const id = Number(step);
    return { thing: this.named(`item${id}`), gesture: 'carry', onto: this.named(`spot${id}`), isInSight: true };
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected async checkWin(): Promise<void> {
    this.state = 'over';
    this.playRemoteSound(AUDIO_URL.SUC);
    await this.wait(1.5);
    this.setShown('lblTime', false);
    await this.changeScene(() => this.setShown('endPage', true));
    await this.tell('win', 'win2');
    this.suc();
  }
}
