// An apprentice has sneezed, and twelve constellations have fallen out of the sky. One star sits on the sleeping master's nose.

import { dot, line, rect, repeat, shape, star as starShape } from '../../../art/draw.ts';
import { COVERED, drawing, person } from '../../../art/index.ts';
import { figure, picture, touched } from '../../../workshop/kit/index.ts';
import { inTurn, toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

type Dot = readonly [number, number];
/** Its stars, and which of them are joined; lines of one number more than the next go round. */
interface Wire {
  /**
   * The order counts: `lines` refers to stars by their index here, and the ladle's first one is
   * the star that is lost.
   */
  readonly dots: readonly Dot[];
  /**
   * Each row is a path through star indexes, and a row of n numbers draws n - 1 lines. To close a
   * shape, the row has to repeat its first number at the end.
   */
  readonly lines: readonly (readonly number[])[];
}
/**
 * Spreads the stars evenly on a circle around 50 50. Taking off a quarter turn puts the first at
 * the top: with i = 0 it is [50, 8], as y grows downward in a drawing.
 */
const ring = (count: number, radius = 42): Dot[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * Math.PI * 2 - Math.PI / 2;
    return [50 + Math.cos(angle) * radius, 50 + Math.sin(angle) * radius];
  });
/**
 * The path that closes a ring: 3 gives 0, 1, 2, 0. It must get the same count as `ring`, or it
 * would name stars that don't exist or leave some unjoined.
 */
const round = (count: number) => [...Array(count).keys(), 0];

/**
 * The number of stars is the clue that the tips give, and it is unique but for two pairs: chair
 * and haws have 6 each, ladle and kettle 7 each. Those pairs have the `alike` answers in `vain`,
 * so adding or removing a star may call for a change there. The cat's last two stars are in no
 * line on purpose: they are its eyes.
 */
const WIRES = {
  kite: {
    dots: [
      [50, 6],
      [80, 36],
      [50, 94],
      [20, 36],
    ],
    lines: [
      [0, 1, 2, 3, 0],
      [0, 2],
      [1, 3],
    ],
  },
  fish: {
    dots: [
      [8, 50],
      [48, 24],
      [70, 50],
      [48, 76],
      [94, 28],
    ],
    lines: [
      [0, 1, 2, 3, 0],
      [2, 4],
    ],
  },
  chair: {
    dots: [
      [24, 6],
      [24, 50],
      [76, 50],
      [24, 94],
      [76, 94],
      [50, 50],
    ],
    lines: [
      [0, 1, 5, 2, 4],
      [1, 3],
    ],
  },
  haws: {
    dots: [
      [14, 90],
      [28, 74],
      [42, 58],
      [56, 42],
      [70, 26],
      [84, 10],
    ],
    lines: [[0, 1, 2, 3, 4, 5]],
  },
  ladle: {
    dots: [
      [6, 18],
      [26, 24],
      [44, 34],
      [58, 48],
      [62, 76],
      [92, 80],
      [94, 50],
    ],
    lines: [[0, 1, 2, 3, 4, 5, 6, 3]],
  },
  kettle: {
    dots: [
      [30, 40],
      [70, 40],
      [78, 86],
      [22, 86],
      [4, 46],
      [50, 12],
      [50, 40],
    ],
    lines: [
      [4, 3, 2, 1, 6, 0, 3],
      [0, 5, 1],
    ],
  },
  ladder: {
    dots: [
      [32, 6],
      [68, 6],
      [30, 34],
      [70, 34],
      [28, 64],
      [72, 64],
      [26, 94],
      [74, 94],
    ],
    lines: [
      [0, 2, 4, 6],
      [1, 3, 5, 7],
      [0, 1],
      [2, 3],
      [4, 5],
    ],
  },
  scissors: {
    dots: [
      [20, 6],
      [80, 6],
      [50, 48],
      [34, 68],
      [66, 68],
      [16, 74],
      [26, 94],
      [84, 74],
      [74, 94],
    ],
    lines: [
      [0, 2, 4, 7, 8, 4],
      [1, 2, 3, 5, 6, 3],
    ],
  },
  cat: {
    dots: [
      [14, 8],
      [34, 28],
      [66, 28],
      [86, 8],
      [90, 56],
      [70, 86],
      [30, 86],
      [10, 56],
      [36, 54],
      [64, 54],
    ],
    lines: [[0, 1, 2, 3, 4, 5, 6, 7, 0]],
  },
  umbrella: {
    dots: [
      [50, 4],
      [78, 14],
      [94, 40],
      [72, 34],
      [50, 42],
      [28, 34],
      [6, 40],
      [22, 14],
      [50, 66],
      [50, 90],
      [34, 92],
    ],
    lines: [
      [0, 1, 2, 3, 4, 5, 6, 7, 0],
      [4, 8, 9, 10],
    ],
  },
  slippers: {
    dots: [
      [16, 20],
      [34, 8],
      [44, 30],
      [42, 66],
      [28, 90],
      [10, 66],
      [66, 8],
      [84, 20],
      [90, 66],
      [72, 90],
      [58, 66],
      [56, 30],
    ],
    lines: [
      [0, 1, 2, 3, 4, 5, 0],
      [6, 7, 8, 9, 10, 11, 6],
    ],
  },
  mooncake: { dots: ring(13), lines: [round(13)] },
} satisfies Record<string, Wire>;

/**
 * The type doesn't check that the index exists. A wrong number in `lines` gives undefined here,
 * and `joined` then fails when it spreads it.
 */
const at = (name: keyof typeof WIRES, i: number) => WIRES[name].dots[i]! as Dot;
const joined = (name: keyof typeof WIRES, colour: string, width: number) =>
  WIRES[name].lines
    .map(row =>
      repeat(row.length - 1, i =>
        line(
          [
            [...at(name, row[i]!), 0],
            [...at(name, row[i + 1]!), 0],
          ],
          colour,
          width,
        ),
      ),
    )
    .join('');
/**
 * One box for all three drawings, with a margin of 6 around the 100 × 100 field, so that a star
 * keeps its spot when one picture gives way to another. Its width of 112 is used again for placing
 * the returned star.
 */
const whole = () => ({ x: -6, y: -6, width: 112, height: 112 });
const LOST = at('ladle', 0);
/** As it lies in the list, as it waits in the sky, and as it shines there. */
const wire = (name: keyof typeof WIRES) =>
  drawing(
    () => joined(name, '#a8683a', 5) + WIRES[name].dots.map(([x, y]) => dot(x!, y!, 7, '#e2850f')).join(''),
    whole,
  );
/**
 * No lines are drawn here, only stars, so the shape has to be guessed. The ladle leaves out star
 * 0, the same one as LOST, though its tip still counts all seven.
 */
const stars = (name: keyof typeof WIRES) =>
  drawing(
    () =>
      WIRES[name].dots
        .filter((_, i) => name !== 'ladle' || i > 0)
        .map(([x, y]) => dot(x!, y!, 9, '#ffffff', 'opacity=".25"') + starShape(x!, y!, 7, '#fff6cf'))
        .join(''),
    whole,
  );
/**
 * The lines come first so that the stars cover their ends. Nothing is left out here: the ladle has
 * its seventh star again.
 */
const shining = (name: keyof typeof WIRES) =>
  drawing(
    () =>
      joined(name, '#ffe08a', 4) +
      WIRES[name].dots
        .map(([x, y]) => dot(x!, y!, 11, '#ffe08a', 'opacity=".4"') + starShape(x!, y!, 9, '#ffffff'))
        .join(''),
    whole,
  );

const [ACROSS, DOWN, TOP, SIZE] = [182, 142, 212, 130];
/**
 * Places run from 0 to 11, in rows of four from the top left. Place 6 is column 2 of row 1: x = (2
 * - 1.5) × 182 = 91 and y = 212 - 142 = 70.
 */
const spot = (place: number) => [((place % 4) - 1.5) * ACROSS, TOP - Math.floor(place / 4) * DOWN] as const;
/**
 * `place` is apart from the id, so that the sky has another order than the list. Each place from 0
 * to 11 must be used once, or two constellations would lie on one another. Only the ladle, id 5,
 * has a tip about the star on the master's nose before the usual one.
 */
const fallen = <const Id extends number>(
  id: Id,
  name: string,
  what: keyof typeof WIRES,
  place: number,
  says: string,
) => ({
  id,
  name,
  icon: wire(what),
  empty: stars(what),
  full: shining(what),
  at: spot(place),
  size: SIZE,
  says: ['apprentice', says] as const,
  tip: inTurn(id === 5 ? '点击师父鼻子上的星星' : '', toDrag(name, `像${name}的${WIRES[what].dots.length}颗星`)),
});
/**
 * This must be the place given to the ladle in `cards`, since the returned star is positioned from
 * it.
 */
const [LX, LY] = spot(6);

/**
 * The hidden `returned` star fills the gap in the ladle. Its offset from the middle of the drawing
 * is scaled from 112 to SIZE, and y is subtracted because the scene counts upward: LOST at [6, 18]
 * comes to about [39.9, 107.1]. It looks like the stars in `stars`, so it blends in with the other
 * six.
 */
export default placing({
  id: 24918,
  name: '把星座挂回去',
  title: '把星座挂回天上',
  levelType: '动脑',
  view: { at: [0, 127], width: 740 },
  zoom: 2,
  bubbles: {
    apprentice: { at: [175, -322], who: 'pupil', tail: 'right' },
    master: { at: [-170, -290], who: 'sleeper' },
  },
  lines: {
    start: ['apprentice', '一个喷嚏，星座全掉下来了'],
    not_5: ['apprentice', '勺子少一颗星，掉哪去了'],
    star: ['apprentice', '轻点，师父鼻子痒会醒的'],
    alike: ['apprentice', '数是对了，连出来不像'],
    win: ['master', '梦见吃糖葫芦，凉飕飕的'],
    win2: ['apprentice', '师父，您舔的那是星星'],
    win3: ['master', '难怪鼻子痒，阿嚏'],
    win4: ['apprentice', '这回您挂，梯子在最底下'],
  },
  vain: {
    sleeper: ['apprentice', '嘘，师父睡着呢'],
    place3: { item4: 'alike' },
    place4: { item3: 'alike' },
    place5: { item6: 'alike' },
    place6: { item5: 'alike' },
    brought: ['apprentice', '星星数不对，挂不住'],
  },
  behind: {
    sky: picture(
      drawing(
        () =>
          rect(0, COVERED.y, 750, COVERED.height, '#262a5e') +
          repeat(60, i => dot((i * 211) % 750, (i * 137) % 900, 1 + (i % 3) * 0.6, '#8f98e0')) +
          shape('0,960,0 160,880,0 330,960,0 420,930,0 560,860,0 750,950,0 750,1334,0 0,1334,0', '#1a1c42'),
        () => COVERED,
      ),
    ),
    sleeper: figure(
      person('oldMan', {
        mood: 'asleep',
        acts: {
          at_win: { motion: 'think', mood: 'neutral' },
          at_win3: { motion: 'shake', mood: 'cold' },
          at_win4: { motion: 'still', mood: 'shy' },
        },
      }),
      {
        at: [-180, -590],
        scale: 0.62,
      },
    ),
    pupil: figure(
      person('schoolboy', {
        mood: 'worried',
        acts: { at_win: { motion: 'still', mood: 'shy' }, at_win4: { motion: 'handsOnHips', mood: 'angry' } },
      }),
      { at: [180, -600], scale: 0.72 },
    ),
    returned: picture(
      drawing(
        () => dot(10, 10, 9, '#ffffff', 'opacity=".25"') + starShape(10, 10, 7, '#fff6cf'),
        () => ({ x: 0, y: 0, width: 20, height: 20 }),
      ),
      { at: [LX + ((LOST[0] - 50) / 112) * SIZE, LY - ((LOST[1] - 50) / 112) * SIZE], size: 24, hidden: true },
    ),
  },
  before: {
    star: touched([84, 84], { at: [-180, -372] }, { look: picture('icon:glowing-star', { size: 34 }) }),
  },
  cards: [
    fallen(1, '风筝', 'kite', 3, '挂高点，今晚风大'),
    fallen(2, '小鱼', 'fish', 9, '天河里总得有条鱼吧'),
    fallen(3, '椅子', 'chair', 4, '神仙站一天了，也得坐会儿'),
    fallen(4, '糖葫芦', 'haws', 11, '咋是湿的，刚才谁舔了'),
    fallen(5, '勺子', 'ladle', 6, '七颗，北边又找得着了'),
    fallen(6, '水壶', 'kettle', 0, '下雨，就是它又漏了'),
    fallen(7, '梯子', 'ladder', 10, '早知道有梯子，我还扔啥'),
    fallen(8, '剪刀', 'scissors', 2, '离风筝远点，求你了'),
    fallen(9, '小猫', 'cat', 7, '它盯着鱼呢，今晚别睡'),
    fallen(10, '雨伞', 'umbrella', 8, '水壶底下，得撑把伞'),
    fallen(11, '拖鞋', 'slippers', 5, '哪位神仙半夜起来上厕所'),
    fallen(12, '月饼', 'mooncake', 1, '月亮不在，拿它顶一晚'),
  ],
});
