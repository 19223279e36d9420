import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import { Node } from '../../../engine/node.ts';
import { seed } from '../../../engine/random.ts';
import { stage } from '../../../engine/stage.ts';
import { newWorld, pass, quickHands } from '../../../player/play.ts';
import { openLevel, type Room } from '../../../player/room.ts';
import type { TorqueWorld } from '../../physics/torque.ts';
import { CoinBoard } from './CoinBoard.ts';
import { _cleanStyles } from './Level-29886.ts';
import type { Solid } from './TorqueLevelBase.ts';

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

  test('without a move the coins change places, and nothing lies in a row; where that is no use they stay', () => {
    const stuck = board('abab', 'cdcd', 'abab');
    expect([stuck.shuffle(), stuck.findMove() !== undefined]).toEqual([true, true]);
    expect(stuck.coins.flatMap(coin => stuck.getCleanCells(coin))).toEqual([]);
    const few = board('a.b', '.a.', 'b.a');
    const before = few.coins.map(({ place }) => place);
    expect(few.shuffle()).toBe(false);
    expect(few.coins.map(({ place }) => place)).toEqual(before);
  });

  test('the rows to sweep begin where coins are left', () => {
    expect(places(board('...', '.b.', 'aba', 'bab').getRowCleanCells())).toEqual(['11', '20', '21', '22']);
    expect(places(board('...', '...', '.b.').getRowCleanCells())).toEqual(['21']);
    expect(board('...').getRowCleanCells()).toEqual([]);
  });

  test.each(_cleanStyles.map((rows, i) => [i, rows, [4, 6, 7, 4, 6][i]] as const))(
    'the planted corner %i has nothing in a row, and moves enough',
    (_, rows, moves) => {
      const made = board(...rows);
      expect(made.coins.flatMap(coin => made.getCleanCells(coin))).toEqual([]);
      const swaps = made.coins.flatMap(coin =>
        (['right', 'down'] as const).flatMap(way => {
          const near = made.getNearCellByDir(coin, way);
          if (!near) return [];
          made.swap(coin, near);
          const clears = [coin, near].some(one => made.getCleanCells(one).length > 0);
          made.swap(coin, near);
          return clears ? [near] : [];
        }),
      );
      expect(swaps).toHaveLength(moves!);
    },
  );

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

  test.each(['sets out crookedly', 'taps one coin and then the other'])('clears three when it %s', async how => {
    const { board } = room.component as unknown as { board: CoinBoard };
    const [one, other] = board.findMove()!.map(({ node }) => node.worldPosition) as [Point, Point];
    const [x, y] = [other.x - one.x, other.y - one.y];
    quickHands.down(one);
    if (how.startsWith('taps')) {
      quickHands.up();
      await pass(0.3);
      quickHands.down(other);
    } else {
      for (const place of [{ x: one.x + (y && 6), y: one.y + (x && 6) }, other]) {
        quickHands.move(place);
        await pass(0.05);
      }
    }
    quickHands.up();
    expect(board.coins.filter(({ finished }) => finished).length).toBeGreaterThanOrEqual(3);
    await pass(1);
  });
});

describe('the world under the coins', () => {
  let problems: string[];
  beforeEach(() => {
    problems = newWorld(2);
  });
  afterEach(() => {
    expect(problems).toEqual([]);
    stage.reset();
  });
  const worldOf = () => (globalThis as unknown as { torque: TorqueWorld }).torque;
  const bodyOf = (room: Room, path: string) => (room.level.find(`game/${path}`) as Solid).focus!;

  test('walls follow their pictures, balls that come down leave it, and a loss empties it', async () => {
    const room = await openLevel(29886);
    await pass(2.5);
    const [wall, picture] = [bodyOf(room, 'walls/wallArea6'), room.level.find('game/qiang')!];
    const [{ x, y }, from] = [wall.position.col(), picture.x];
    await pass(20);
    expect(from - picture.x).toBeCloseTo(25, 0);
    expect([x - wall.position.x, wall.position.y]).toEqual([expect.closeTo(from - picture.x, 0), y]);

    const ball = room.level.find('game/stoneContainer')!.children[0]! as Solid;
    const count = worldOf().getBodies().length;
    ball.focus!.setPosition(ball.focus!.position.x, 240);
    await pass(0.5);
    expect([ball.active, worldOf().getBodies().length]).toEqual([false, count - 1]);
    await pass(1);
    expect(room.level.find('game/counters/totalTxt')!.get(Label)!.text).toBe('总球：99');

    await pass(105);
    expect(worldOf().getBodies()).toEqual([]);
    room.leave();
    await pass(0.1);
    expect(worldOf()).toBeUndefined();
  });

  test('a caterpillar that has forgotten something loses half of its way, and the parts behind it as much', async () => {
    const room = await openLevel(29187);
    const parts = room.level.find('game/bodies')!.children;
    const home = parts[0]!.y;
    await pass(25);
    /** How far each part has come from home, the head first, in steps of the path. */
    const ways = () => parts.map(({ y }) => (home - y) / 46).reverse();
    const heading = Math.floor(ways()[0]!);
    quickHands.down(room.level.find('game/btnBack')!.worldPosition);
    quickHands.up();
    await pass(0.8);
    const after = ways();
    const goal = Math.ceil(heading / 2) + 1;
    for (const [i, way] of after.entries()) expect(Math.abs(way - Math.max(0, goal - i))).toBeLessThan(0.4);
    expect(heading).toBeGreaterThan(5);
    room.leave();
  });
});
