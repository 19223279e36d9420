/*
 * Checks the rules of the shelf's board by itself: what a new one holds, how things move and are
 * sold, and what its help does. Where chance fills the board, the tests look at totals and depths;
 * elsewhere they write out a small shelf as strings, act on it and read it back. The last test
 * opens a whole level instead, to see how that follows its board.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { seed } from '../../../engine/random.ts';
import { visitLevel } from '../../../player/trial.ts';
import { type BoardSettings, Item, ShelfBoard, type ShelfBox } from './ShelfBoard.ts';

const KINDS = ['1', '2', '3', '4', '5', '6'];
const settings: BoardSettings = {
  map: { x: 3, y: 2 },
  typeTotal: 3,
  blockTotal: 7,
  emptyBoxTotal: 0,
  pairedTotal: 0,
  blankBoxConfig: '',
};

/** A shelf as it is written: boxes of three slots, each from the back to the front; '-' is a free place. */
function shelf(...boxes: (readonly [string, string, string])[]): ShelfBoard {
  // No triples are dealt, so the board holds just what is written. With a single row, box i of the
  // arguments is board.boxes[i].
  const board = new ShelfBoard(KINDS, { ...settings, map: { x: boxes.length, y: 1 }, blockTotal: 0 });
  for (const [i, slots] of boxes.entries()) {
    for (const [slot, things] of slots.entries()) {
      for (const kind of things) {
        const item = kind === '-' ? null : Object.assign(new Item(kind), { order: slot });
        // Pushed in reading order, so the last character stands in front: '3-' is a 3 behind a
        // free place.
        board.boxes[i]!.stacks[slot as 0].push(item);
      }
    }
  }
  return board;
}
const written = (box: ShelfBox) => box.stacks.map(stack => stack.map(item => item?.kind ?? '-').join(''));
const front = (board: ShelfBoard, box: number, slot: number) => board.boxes[box]!.stacks[slot as 0].at(-1)!;
/**
 * How many there are of each kind, without saying which. The sort goes by text, which suits sizes
 * of one digit.
 */
const counts = (items: readonly Item[]) =>
  [...new Set(items.map(({ kind }) => kind))].map(kind => items.filter(item => item.kind === kind).length).sort();

// Starts chance anew, so that a test gets the same boards whether it runs alone or after others.
beforeEach(() => seed(7));

describe('a new shelf', () => {
  test('shares its triples out among the kinds, and keeps out of the holes', () => {
    // Holes are column and row from one: [3,2] is box (2-1)*3 + (3-1) = 5, and [9,1] lies outside
    // and marks none. Seven triples are 21 things, here 6 + 6 + 9.
    const board = new ShelfBoard(KINDS, { ...settings, blankBoxConfig: '[1,1]-[3,2]-[9,1]' });
    expect(board.boxes.map(({ isBlank }) => isBlank)).toEqual([true, false, false, false, false, true]);
    expect(counts(board.items)).toEqual([6, 6, 9]);
  });

  test.each([
    ['every thing has a place to itself while there is room', 5, [1]],
    ['otherwise they stand behind each other', 12, [2]],
  ])('%s', (_, blockTotal, depths) => {
    // Six boxes have 18 places. Five triples, 15 things, fit side by side; twelve, 36 things, fill
    // each place two deep.
    const board = new ShelfBoard(KINDS, { ...settings, blockTotal });
    const found = board.boxes.flatMap(({ stacks }) => stacks.map(stack => stack.length)).filter(Boolean);
    expect([...new Set(found)]).toEqual(depths);
  });

  test('leaves something in front of each box, whatever chance opens', () => {
    // Asks for six free places where two boxes have just six in front, so a box could lose its
    // whole front.
    const many = { ...settings, map: { x: 2, y: 1 }, blockTotal: 4, emptyBoxTotal: 6 };
    for (let i = 0; i < 20; i++)
      for (const { stacks } of new ShelfBoard(KINDS, many).boxes) expect(stacks.some(stack => stack.at(-1))).toBe(true);
  });

  test('brings triples to the front without changing what there is', () => {
    const board = new ShelfBoard(KINDS, { ...settings, map: { x: 3, y: 3 }, typeTotal: 6, blockTotal: 18 });
    const before = counts(board.items);
    board.pairTops(6);
    // Rounded down for each kind, as four equal things in front are still one triple.
    const triples = KINDS.map(kind => Math.floor(board.tops.filter(item => item.kind === kind).length / 3));
    expect(triples.reduce((a, b) => a + b)).toBeGreaterThanOrEqual(6);
    expect(counts(board.items)).toEqual(before);
  });
});

describe('a thing that is moved', () => {
  test('leaves what is behind it covered, until the whole front of its box is free', () => {
    const board = shelf(['12', '3-', '4-'], ['', '5', '']);
    // The 2 is alone in the front layer. Once it goes, that layer falls away and 1, 3 and 4 come
    // forward together.
    board.move(front(board, 0, 0), board.boxes[1]!, 2);
    expect(board.boxes.map(written)).toEqual([
      ['1', '3', '4'],
      ['', '5', '2'],
    ]);
    board.move(front(board, 0, 0), board.boxes[1]!, 0);
    expect(board.boxes.map(written)).toEqual([
      ['', '3', '4'],
      ['1', '5', '2'],
    ]);
  });

  test('goes to the first free place when its own is taken, and nowhere in a full box or a hole', () => {
    const board = shelf(['1', '2', ''], ['1', '2', '3'], ['', '', '']);
    board.boxes[2]!.isBlank = true;
    expect(board.boxes.map(box => board.placeIn(box, 0))).toEqual([2, undefined, undefined]);
  });

  test('is sold with two of its kind, and what stood behind comes to the front', () => {
    const board = shelf(['31', '1', '21'], ['1', '1', '2']);
    expect(board.eliminate(board.boxes[0]!)).toHaveLength(3);
    expect(written(board.boxes[0]!)).toEqual(['3', '', '2']);
    expect(board.eliminate(board.boxes[1]!)).toEqual([]);
  });
});

describe('help', () => {
  test('shuffles the things that there are', () => {
    const board = new ShelfBoard(KINDS, { ...settings, typeTotal: 6, blockTotal: 9, emptyBoxTotal: 2 });
    const before = [counts(board.items), board.freePlaces];
    board.shuffle();
    expect([counts(board.items), board.freePlaces]).toEqual(before);
  });

  test('finds the rest of a triple wherever it is', () => {
    // Each kind has two things in front and its third behind the other kind.
    const board = shelf(['12', '21', '1'], ['2', '', '']);
    for (const left of [3, 0]) {
      expect(new Set(board.removeTriple().map(({ kind }) => kind)).size).toBe(1);
      expect(board.items).toHaveLength(left);
    }
    expect(board.removeTriple()).toEqual([]);
  });

  test('is needed when nothing can be sold and nothing can be cleared away', () => {
    // One free place can't take the three things in front of the 1, and no kind is in front three
    // times. The next two shelves each lift one of these conditions.
    expect(shelf(['12', '3', '4'], ['5', '6', '']).isStuck).toBe(true);
    expect(shelf(['12', '2', '4'], ['2', '6', '']).isStuck).toBe(false);
    expect(shelf(['12', '3', '4'], ['', '', '']).isStuck).toBe(false);
  });
});

test('the last sale decides the level, though it is still talked about: no tip is sold any more', async () => {
  const { level, player, leave } = await visitLevel(31623);
  const shop = level as unknown as { readonly board: ShelfBoard; readonly isDecided: boolean };
  await player.until(() => level.takesTouches, 'nothing can be touched');
  expect(shop.isDecided).toBe(false);
  // Empties the board directly and ends when no triple is left. Nothing is awaited before the
  // check, so the level must be decided at once.
  while (shop.board.removeTriple().length > 0);
  expect(shop.isDecided).toBe(true);
  leave();
});
