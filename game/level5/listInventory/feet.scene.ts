// The feet of a sleeping giant, as large as a hill, with nails to cut.

import { type Hex, group as moved, rect, shape } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { area, artOf, backdrop, group, type Place, picture, type Thing } from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

const FOOT = [11, -311] as const;
const SCALE = 0.86;
/** The middle of each nail, how wide it is, and how far it has grown over the toe: from the big one to the small one. */
const NAILS = [
  [-108, 140, 92, 270],
  [-6, 143, 54, 170],
  [74, 118, 48, 130],
  [142, 77, 44, 100],
  [199, 26, 42, 76],
] as const;

/** Anywhere on a nail will do, however long it is. */
export const NAIL = ['toes', 'long1', 'long2', 'long3', 'long4', 'long5'] as const;

const hidden = true;
/** Cut off, or still on its toe. */
export const longNail = drawing(
  () =>
    shape('-58,0 -60,-150 -44,-300 10,-352 48,-300 56,-150 54,0', '#d9b79a') +
    shape('-50,0 -52,-150 -36,-292 8,-338 40,-292 48,-150 46,0', '#fff1d6'),
);
/** A bottle of nail polish. */
export const redPolish = drawing(
  () =>
    rect(-12, -62, 24, 58, '#3a3346', 8) +
    rect(-16, -12, 32, 14, '#574d6b', 4) +
    rect(-36, 0, 72, 62, '#f2304f', 18) +
    rect(-26, 10, 10, 34, '#ff9aab', 5),
);
const polish = drawing(() => shape('-50,30 -56,-20 -34,-62 0,-72 34,-62 56,-20 50,30 0,44', '#ff4f6d'));
const otherFoot = drawing(() => moved('scale(-1 1)', artOf('bigFoot').svg()));
const patch = (colour: Hex) =>
  drawing(() => shape('-190,-60 -120,-84 0,-70 120,-88 192,-50 200,70 90,96 0,80 -110,98 -196,64', colour));
const [salve, gauze] = [patch('#a8ecc4'), patch('#fffdf4')];

interface Foot {
  readonly isLeft?: true;
  /** Things that stick in it, and go with its step: "before_5". */
  readonly stuck: Items;
}

const across = (x: number, isLeft?: true) => FOOT[0] + (isLeft ? -1 : 1) * (x - FOOT[0]);
/** Something on each toe. */
const each = (
  name: string,
  isLeft: true | undefined,
  make: (x: number, y: number, width: number, long: number) => Thing,
  place: Place = {},
) =>
  group(
    Object.fromEntries(
      NAILS.map(([x, y, width, long], i) => [`${name}${i + 1}`, make(across(x, isLeft), y, width, long)]),
    ),
    place,
  );
const grown = (name: string, isLeft?: true) =>
  each(name, isLeft, (x, y, width, long) => picture(longNail, { stands: [x, y], size: [width, long] }));
const bare = (isLeft?: true) => picture(isLeft ? otherFoot : 'bigFoot', { stands: FOOT, scale: SCALE });
/** What the steps leave on it. */
const layers = (isLeft?: true) => ({
  paint: each('paint', isLeft, (x, y, width) => picture(polish, { at: [x, y], size: [width * 0.96, width] }), {
    hidden,
  }),
  ointment: picture(salve, { at: [across(20, isLeft), -60], scale: 0.8, hidden }),
  pad: picture(gauze, { at: [across(20, isLeft), -110], hidden }),
  plasters: group(
    {
      one: picture('icon:adhesive-bandage', { at: [across(-90, isLeft), -110], size: 150 }),
      other: picture('icon:adhesive-bandage', { at: [across(130, isLeft), -110], size: 150 }),
    },
    { hidden },
  ),
});

/** Step 4 cuts the nails, 9 brings ointment, 10 paints them, 11 and 12 bandage it. */
export const foot = ({ isLeft, stuck }: Foot): Thing<{ readonly [name in 'foot' | (typeof NAIL)[number]]: Item }> => {
  const { paint, ointment, pad, plasters } = layers(isLeft);
  return group({
    before_4: grown('long', isLeft),
    bigFoot: bare(isLeft),
    after_10: paint,
    foot: area([420, 420], { at: [across(20, isLeft), -130] }),
    toes: area([400, 245], { at: [across(40, isLeft), 108] }), // down to the nail of the smallest
    after_9: ointment,
    after_11: pad,
    ...stuck, // seen on the bandage too, by whoever has forgotten it
    after_12: plasters,
  }) as never;
};

/** He has kicked, and whoever stood there is above the clouds. No step 13 takes anything off again. */
export const kicked = (people: Items, isLeft?: true): Thing => {
  const { paint, ointment, pad, plasters } = layers(isLeft);
  const left = { from10to13: paint, from9to13: ointment, from11to13: pad, from12to13: plasters };
  return group(
    {
      sky: picture(backdrop('heaven')),
      kick: group({ before_4: grown('nail', isLeft), heel: bare(isLeft), ...left }, { at: [0, -420] }),
      ...people,
    },
    { hidden },
  );
};
