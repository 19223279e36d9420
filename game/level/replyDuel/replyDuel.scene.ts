// Two people quarrel. Here is what quarrels share: where the two stand, where their bubbles are, and what is left of what
// each has to say.

import { line, path, rect, repeat, star } from '../../../art/draw.ts';
import { COVERED, drawing } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  BEATEN,
  bar,
  DUEL,
  figure,
  group,
  picture,
  type Thing,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

/** The player's side is on the left, and the other side turns to it. Children are drawn larger. */
export const ON_LEFT = { at: [-185, -465], scale: 1.12 } as const;
export const ON_RIGHT = { at: [185, -465], scale: [-1.12, 1.12] } as const;
export const CHILD_ON_LEFT = { at: [-190, -465], scale: 1.36 } as const;
/** The list shows both, from their heads down to their belts. */
export const PAIR = { at: [0, -72], width: 750 } as const;
/** For people whom no lightning hits. */
export const TALKS = { animation1: { motion: 'talk', mood: 'happy' } } as const;
/** The same in a quarrel that somebody loses. */
export const ARGUES = {
  animation1: DUEL.animation1,
  animation3: BEATEN,
  animation4: DUEL.animation4,
} as const;
/** Where somebody comes in who has the last word. */
export const BETWEEN = { at: [0, -365], scale: 1, hidden: true } as const;

export const leftTalk = (y = 150) => ({ at: [-185, y] }) as const;
export const rightTalk = (y = 150) => ({ at: [185, y], tail: 'right' }) as const;

/** Visitors stand where the other side stands, one at a time; a right reply sends them away. */
export const VISITING = { at: [185, -465], scale: [-1, 1], hidden: true } as const;
export const VISITOR = {
  animation1: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'shake', mood: 'shocked' },
  animation4: { motion: 'handsOnHips', mood: 'smug' },
} as const;

/** Both bars with their names. Each right reply drains that of the other side. */
export function quarrelBars(mine: string, theirs: string, y = 395): Thing {
  const name = (text: string, x: number) =>
    words(text, { letters: 24, color: '#ffffff', rim: '#4a3558' }, { at: [x, y - 34] });
  return group({
    mine: bar('progress2', 'rose', { at: [-130, y] }),
    theirs: bar('progress1', 'secondary', { at: [130, y] }),
    myName: name(mine, -130),
    theirName: name(theirs, 130),
  });
}

/** Somebody stands behind it, and it can break. */
export const GLASS: Art = drawing(
  () =>
    rect(0, 0, 300, 400, '#cfeaf7', 10, 'opacity=".22"') +
    line('40,120 120,40', '#ffffff', 12, 'stroke-linecap="round" opacity=".5"') +
    rect(0, 0, 300, 400, 'none', 10, 'stroke="#e8edf5" stroke-width="16"'),
);

const HOLE =
  'M70,262 34,214 92,150 40,96 118,84 150,28 186,92 262,70 226,150 268,206 210,252 232,334 150,296 96,352 60,310Z';
/** The rest of a broken window. */
export const BROKEN_GLASS: Art = drawing(
  () =>
    path(`M0,0H300V400H0Z${HOLE}`, '#cfeaf7', 'opacity=".6" fill-rule="evenodd"') +
    rect(0, 0, 300, 400, 'none', 10, 'stroke="#e8edf5" stroke-width="16"'),
);

/** Over whoever is in bed. */
export const QUILT: Art = drawing(
  () =>
    rect(0, 0, 720, 330, '#74a8e0', 46) +
    rect(0, 0, 720, 70, '#e6f0fb', 34) +
    repeat(9, i => star(60 + (i % 5) * 150 + (i > 4 ? 70 : 0), i > 4 ? 250 : 140, 20, '#a9ccf0')),
  () => ({ x: 0, y: 0, width: 720, height: 330 }),
);

/** Somebody who waits in a queue faces whoever stands behind him, and walks off past her. */
export const WAITS = {
  animation1: { motion: 'talk', mood: 'happy' },
  zou: { motion: 'walk', view: 'side', mood: 'happy' },
} as const;
/** The same for people who may be pleased or angry. */
export const QUEUES = {
  ...WAITS,
  while_right: { motion: 'happy', mood: 'joy' },
  while_wrong: { motion: 'angry', mood: 'angry' },
} as const;
const [SCREEN, PLACE, FEET] = [750, 235, -465];
const TILE = SCREEN - 20;

/**
 * A road as long as the queue on it: the first one stands before the player's side, and the goal is at the far left end. It takes
 * `visits: { to: PAST, road: ['lu', MEETS] }`.
 */
export function queueRoad(
  ground: Art,
  people: readonly ((at: readonly [number, number]) => Items[string])[],
  goal: Thing,
): Thing {
  const length = PLACE * people.length + SCREEN;
  const grounds = Array.from({ length: Math.ceil(length / SCREEN) + 1 }, (_, i): [string, Thing] => [
    `di${i}`,
    window(
      [TILE + 2, COVERED.height], // without its own edges, which are not straight
      { [`di${i}_0`]: picture(ground, { scale: [i % 2 === 0 ? 1 : -1, 1] }) }, // mirrored, so that they meet
      { at: [i * TILE, 0] },
    ),
  ]);
  const end = group({ men: { ...goal, place: { ...goal.place, at: [0, -FEET] } } } as Items, { at: [40, FEET] });
  const queue = people.map((one, i): [string, Items[string]] => [
    `r${i + 1}`,
    one([PLACE * (people.length - i), FEET]),
  ]);
  return group(
    { ...Object.fromEntries(grounds), visitors: group({ ...Object.fromEntries(queue), goal: end } as Items) },
    { at: [-150, 0] },
  );
}
export const MEETS = [-75, FEET] as const;
export const PAST = [640, FEET] as const;

/** Where somebody waits on a way of places, right of the player's side. */
export const THERE = [185, FEET] as const;
interface Place {
  readonly ground: Art;
  readonly who: (at: readonly [number, number]) => Items[string];
  /** Other things there, counted from the place's middle. */
  readonly things?: Items;
}

/** The edges of a place are not seen from the next one. */
const BETWEEN_PLACES = SCREEN + 150;
/**
 * A way from place to place, with a meeting at each. It takes
 * `visits: { to: PAST, road: ['lu'] }`. Whoever sets out from elsewhere has it lie further right `at` first.
 */
export function wayThrough(places: readonly Place[], at: readonly [number, number] = [0, 0]): Thing {
  const grounds = places.map(({ ground, things = {} }, i): [string, Thing] => [
    `place${i + 1}`,
    group({ between: picture(ground, { at: [BETWEEN_PLACES / 2, 0] }), ground: picture(ground), ...things } as Items, {
      at: [BETWEEN_PLACES * i, 0],
    }),
  ]);
  const people = places.map(({ who }, i): [string, Items[string]] => [
    `r${i + 1}`,
    who([THERE[0] + BETWEEN_PLACES * i, FEET]),
  ]);
  return group({ ...Object.fromEntries(grounds), visitors: group(Object.fromEntries(people) as Items) }, { at });
}

const HALF = [130, 640] as const;
/** One side of somebody, as far as his middle; he is "half-1" or "half1" in it. */
export const half = (who: Actor, side: -1 | 1, { x = 0, hidden = false } = {}): Thing =>
  window(
    HALF,
    { [`half${side}`]: figure(who, { at: [(-side * HALF[0]) / 2, -HALF[1] / 2 + 10] }) },
    { at: [x + (side * HALF[0]) / 2, FEET + HALF[1] / 2 - 10], hidden },
  );

/** A guard who sprays away whoever is not what he seems. */
export const SPRAY = {
  pen: { icon: 'draw:insectSpray', at: 'handRight', size: 130, flip: true, hidden: true },
  wu: { icon: 'dashing-away', at: 'handRight', size: 110, dx: 92, dy: -52, flip: true, hidden: true },
} as const;
export const SPRAYS = { sprays: { motion: 'give', mood: 'smug', shows: ['pen', 'wu'] } } as const;
