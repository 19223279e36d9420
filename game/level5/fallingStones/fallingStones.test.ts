import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { Node } from '../../../engine/node.ts';
import { seed } from '../../../engine/random.ts';
import { stage } from '../../../engine/stage.ts';
import { newWorld, pass, quickHands } from '../../../player/play.ts';
import { openLevel, type Room } from '../../../player/room.ts';
import { CoinBoard } from './CoinBoard.ts';

/** A board as it is written, a letter for each colour; '.' has been cleared. */
function board(...rows: string[]): CoinBoard {
  const cells = [...rows.join('')].map(() => new Node());
  const made = new CoinBoard(
    cells,
    cells.map(() => new Node()),
    rows[0]!.length,
  );
  for (const [i, color] of [...rows.join('')].entries())
    Object.assign(made.coins[i]!, { color, finished: color === '.' });
  return made;
}
const places = (coins: readonly { place: { row: number; column: number } }[]) =>
  coins.map(({ place }) => `${place.row}${place.column}`).sort();

describe('coins', () => {
  test.each([
    [
      'a row and a column through one coin',
      ['bab', 'aaa', 'bab'],
      [
        ['10', '11', '12'],
        ['01', '11', '21'],
      ],
    ],
    ['a hole ends a run', ['abb', 'a.a', 'aab'], []],
    ['two are too few', ['bab', 'bab', 'bbb'], []],
  ])('%s', (_, rows, runs) => {
    const made = board(...rows);
    expect(made.getCleanCells(made.getCellByRC(1, 1)!).map(places)).toEqual(runs);
  });

  test('a move may clear only where the partner goes, and is found', () => {
    const made = board('abab', 'cdcd', 'abab');
    expect(made.findMove()).toBeUndefined();
    const other = board('aaba', 'bcca');
    expect(places(other.findMove()!)).toEqual(['02', '03']);
  });

  test('the rows to sweep begin where coins are left', () => {
    expect(places(board('...', '.b.', 'aba', 'bab').getRowCleanCells())).toEqual(['11', '20', '21', '22']);
    expect(places(board('...', '...', '.b.').getRowCleanCells())).toEqual(['21']);
    expect(board('...').getRowCleanCells()).toEqual([]);
  });

  test('no neighbours begin with the same colour, with three colours as well', () => {
    seed(5);
    const made = board(...Array(10).fill('?'.repeat(11)));
    made.colour({ 1: 1, 2: 5, 3: 1 });
    for (const coin of made.coins) {
      const near = [made.getNearCellByDir(coin, 'right'), made.getNearCellByDir(coin, 'down')];
      expect(near.map(one => one?.color)).not.toContain(coin.color);
    }
  });
});

describe('the finger', () => {
  let room: Room;
  let problems: string[];
  beforeEach(async () => {
    problems = newWorld();
    room = await openLevel(29185);
    await pass(3);
  });
  afterEach(() => {
    room.leave();
    expect(problems).toEqual([]);
    stage.reset();
  });

  test('takes a coin no further than to its neighbour, and changes neighbours when it comes back', async () => {
    const cells = [...room.level.find('game/grid')!.children];
    const [before, coin, after] = [cells[0]!, cells[1]!, cells[2]!];
    const homes = [before.x, coin.x, after.x];
    const start = coin.worldPosition;
    const at = async (dx: number, dy = 0) => {
      quickHands.move({ x: start.x + dx, y: start.y + dy });
      await pass(0.05);
      return [before.x, coin.x, after.x].map((x, i) => Math.round(x - homes[i]!));
    };
    quickHands.down(start);
    expect(await at(200, 30)).toEqual([0, 60, -60]);
    expect(await at(-40, 90)).toEqual([40, -40, 0]);
    expect(await at(-20)).toEqual([20, -20, 0]);
    quickHands.up();
    await pass(0.3);
    expect([before.x, coin.x, after.x]).toEqual(homes);
  });
});
