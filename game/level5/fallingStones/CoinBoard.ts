import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { random } from '../../../engine/random.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';

export type Direction = 'left' | 'right' | 'up' | 'down';

const STEPS: Readonly<Record<Direction, readonly [rows: number, columns: number]>> = {
  left: [0, -1],
  right: [0, 1],
  up: [-1, 0],
  down: [1, 0],
};

/** A cell of the board, and the box under it that holds up the stones. Two coins that swap exchange their places. */
interface Cell {
  /** Row 0 is the top one. */
  readonly row: number;
  readonly column: number;
  readonly home: Point;
  readonly box: Node;
}

export interface Coin {
  readonly node: Node;
  color: string;
  place: Cell;
  /** Cleared, or about to be. */
  finished: boolean;
}

const RUN = 3;
const TRIES = 40;
const isThere = (coin: Coin | undefined): coin is Coin => coin?.node.active === true && !coin.finished;

/** The rules of the coins. What is cleared leaves a hole for good. */
export class CoinBoard {
  readonly coins: readonly Coin[];
  readonly #columns: number;

  constructor(cells: readonly Node[], boxes: readonly Node[], columns: number) {
    this.#columns = columns;
    this.coins = cells.map((node, i) => {
      const [row, column] = [Math.floor(i / columns), i % columns];
      return { node, color: '', finished: false, place: { row, column, home: node.position, box: boxes[i]! } };
    });
  }

  getCellByRC(row: number, column: number): Coin | undefined {
    return this.coins.find(({ place }) => place.row === row && place.column === column);
  }

  /** The neighbour that can be swapped or matched with. */
  getNearCellByDir({ place }: Coin, direction: Direction): Coin | undefined {
    const [rows, columns] = STEPS[direction];
    const near = this.getCellByRC(place.row + rows, place.column + columns);
    return isThere(near) ? near : undefined;
  }

  swap(one: Coin, other: Coin): void {
    [one.place, other.place] = [other.place, one.place];
  }

  /** The rows and columns of at least three equal coins that go through this one. */
  getCleanCells(coin: Coin): Coin[][] {
    if (!isThere(coin)) return [];
    const axes = [
      ['left', 'right'],
      ['up', 'down'],
    ] as const;
    return axes.map(ways => [coin, ...ways.flatMap(way => this.#equals(coin, way))]).filter(run => run.length >= RUN);
  }

  #equals(coin: Coin, way: Direction): Coin[] {
    const next = this.getNearCellByDir(coin, way);
    return next?.color === coin.color ? [next, ...this.#equals(next, way)] : [];
  }

  /** Two neighbours whose swap clears something. */
  findMove(): readonly [Coin, Coin] | undefined {
    for (const coin of this.coins.filter(isThere)) {
      for (const way of ['right', 'down'] as const) {
        const near = this.getNearCellByDir(coin, way);
        if (near && this.#wouldClear(coin, near)) return [coin, near];
      }
    }
    return undefined;
  }

  /** What is left changes places until two neighbours can clear something. False where that can't be. */
  shuffle(): boolean {
    const left = this.coins.filter(isThere);
    const places = left.map(({ place }) => place);
    const isFair = () => this.findMove() && left.every(coin => this.getCleanCells(coin).length === 0);
    for (let tries = 0; tries < TRIES; tries++) {
      for (const [i, place] of fisherYatesShuffle([...places]).entries()) left[i]!.place = place;
      if (isFair()) return true;
    }
    for (const [i, place] of places.entries()) left[i]!.place = place;
    return false;
  }

  #wouldClear(one: Coin, other: Coin): boolean {
    this.swap(one, other);
    const clears = [one, other].some(coin => this.getCleanCells(coin).length > 0);
    this.swap(one, other);
    return clears;
  }

  /** The rest of the first row that still holds coins, and of the row below it. */
  getRowCleanCells(): Coin[] {
    const left = this.coins.filter(isThere);
    const first = Math.min(...left.map(({ place }) => place.row));
    return left.filter(({ place }) => place.row <= first + 1);
  }

  /** Gives every coin its first colour, if the pool has none for it: never that of a neighbour, so that nothing lies in a row. */
  colour(weights: Readonly<Record<string, number>>, pool: string[] = []): void {
    for (const [i, coin] of this.coins.entries()) {
      pool[i] ??= this.getRandomColor(Math.floor(i / this.#columns), i % this.#columns, pool, weights);
      coin.color = pool[i]!;
    }
  }

  getRandomColor(
    row: number,
    column: number,
    pool: readonly string[],
    weights: Readonly<Record<string, number>>,
  ): string {
    const above = row > 0 ? pool[(row - 1) * this.#columns + column] : undefined;
    const before = column > 0 ? pool[row * this.#columns + column - 1] : undefined;
    const free = Object.entries(weights)
      .filter(([color]) => color !== above && color !== before)
      .sort(([, a], [, b]) => b - a);
    let left = random() * free.reduce((sum, [, weight]) => sum + weight, 0);
    return (free.find(([, weight]) => (left -= weight) < 0) ?? free.at(-1)!)[0];
  }
}
