// When they parted, the class cut up its photo, and everybody took a piece. Thirty years later all have brought it. One was
// glued over the teacher's face, and still is. She knew: what she wrote of each pupil stands where his piece belongs.

import { rect } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import {
  type Actor,
  backdrop,
  figure,
  figureBox,
  fullLength,
  group,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import { type Part, piecesScene, shown } from './pieces.scene.ts';

/**
 * Cells are 116 by 122 apart, which leaves a gap of 4 between tiles both ways.
 */
const [WIDTH, HEIGHT] = [112, 118];
/**
 * Chosen by faceOf's second argument. Pupils pass their cell, so a column shares one colour; the
 * clown passes 3 and the teacher 1, whatever their columns are.
 */
const WALLS = ['#bfe3f5', '#cfeacb', '#ffe2b8', '#f7cfdc', '#d9d2f2'];
/** Somebody's piece of the photo. */
const faceOf = (who: Actor, i: number) =>
  drawing(
    () => {
      // Lines up heads of figures that differ in height: a box 500 high gives 60, and the point at
      // y 60 then lands 14 below the tile's upper edge.
      const top = 560 - figureBox(who).height;
      // The transforms work from right to left: lift by top, shrink, then move to the middle. The
      // white border comes last, so it covers the clipped figure's edges. The clip id is the same
      // in every piece, which works because the rectangle is the same too.
      return `${rect(0, 0, WIDTH, HEIGHT, WALLS[i % 5]!)}<clipPath id="face"><rect width="${WIDTH}" height="${HEIGHT}"/></clipPath><g clip-path="url(#face)"><g transform="translate(${WIDTH / 2} 14) scale(.44) translate(0 ${-top})">${fullLength(who).svg()}</g></g>${rect(2, 2, WIDTH - 4, HEIGHT - 4, 'none', 2, 'stroke="#ffffff" stroke-width="4"')}`;
    },
    () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  );
type Worn = 'braces' | 'glasses' | 'headphones' | 'inkSpots' | 'lipstick' | 'moustache' | 'plaster' | 'sunglasses';
/**
 * Taken from person's own options, so a mood or hair that person doesn't accept fails to compile
 * in PUPILS.
 */
type Face = NonNullable<Parameters<typeof person>[1]>;
/** Row by row: what the teacher wrote, and the face that she meant. Every second one is a girl. */
const PUPILS: readonly (readonly [remark: string, mood?: Face['mood'], hair?: Face['hair'], worn?: Worn])[] = [
  ['上课\n全程闭眼', 'asleep', 'short'],
  ['妈妈口红\n用得比妈快', 'happy', 'ponytail', 'lipstick'],
  ['第二节课\n就饿了', 'hungry', 'spiky'],
  ['抄作业前\n先使眼色', 'wink', 'bob'],
  ['牙比黑板\n还反光', 'happy', 'messy', 'braces'],
  ['给校长\n飞过吻', 'kiss', 'twinTails'],
  ['自己给自己\n开家长会', 'neutral', 'slick', 'moustache'],
  ['这格是我\n谁也别贴'],
  ['一点名\n就吓一跳', 'shocked', 'short'],
  ['同桌过线\n一厘米', 'angry', 'buns'],
  ['嫌黑板\n太亮', 'neutral', 'spiky', 'sunglasses'],
  ['坐第一排\n还看不清', 'neutral', 'curly', 'glasses'],
  ['下课跑太快\n撞了门框', 'happy', 'messy', 'plaster'],
  ['食堂的菜\n没夸过', 'disgusted', 'braid'],
  ['照镜子\n比看书久', 'smug', 'slick'],
  ['考九十九\n哭一天', 'cry', 'bob'],
  ['钢笔喝墨\n他也喝', 'happy', 'short', 'inkSpots'],
  ['上课铃\n从没听见', 'joy', 'twinTails', 'headphones'],
  ['一见数学\n就转圈', 'dizzy', 'spiky'],
  ['爱往我脸上\n贴东西'],
];
/**
 * Takes a cell from 0 to 19, not a piece number. Cell 1 is odd, so it gives a schoolgirl, with a
 * ponytail and lipstick. Cells 7 and 19 have no face in PUPILS and are left out of others.
 */
const pupil = (i: number) => {
  const role: RoleName = i % 2 === 1 ? 'schoolgirl' : 'schoolboy';
  const [, mood, hair, worn] = PUPILS[i]!;
  return person(role, { mood, hair, ...(worn && { slots: { more: { look: worn } } }) });
};
/**
 * The tuft and the missing teeth come back on the clerk in front, which shows whose piece this is.
 * Change both together.
 */
const clown = person('schoolboy', { mood: 'joy', hair: 'tuft', slots: { teeth: { look: 'missingTeeth' } } });
/**
 * The tiles cover 576 by 484, so a rim of 17 or 18 stays free around them.
 */
const sheet = drawing(() => rect(0, 0, 610, 520, '#fffdf6', 10));
const teacher = person('teacher', { mood: 'angry', hairColor: 'black' });

/**
 * Cells count from 0, row by row from the upper left. Cell 7 is column 2 of row 1, so it lies at
 * [0, 112].
 */
const placeOf = (i: number) => [-232 + (i % 5) * 116, 234 - Math.floor(i / 5) * 122] as const;
/** In the middle of the second row. */
const TEACHER = 7;
/**
 * A cell, like TEACHER. The clown is also the 19th piece, but the teacher in cell 7 is piece 20,
 * which is the number the level class uses for her.
 */
const CLOWN = 19;
/**
 * Leaves 18 cells. Up to cell 6 the piece number is the cell plus one; from cell 8 on the two are
 * equal, because cell 7 is skipped.
 */
const others = Array.from({ length: 20 }, (_, i) => i).filter(i => i !== TEACHER && i !== CLOWN);
/** All alike: only what is written tells whose place it is. */
const tile = drawing(() => rect(0, 0, WIDTH, HEIGHT, '#f3e6cd', 4));
/**
 * The keys matter beyond this group: the teacher's bubble names remark7 as its speaker.
 */
const remarks = group(
  Object.fromEntries(
    PUPILS.map(([remark], i) => [
      `remark${i}`,
      picture(
        tile,
        { at: placeOf(i) },
        { written: words(remark, { letters: 22, color: '#7a4a2a' }, { size: [110, 64] }) },
      ),
    ]),
  ),
);
/**
 * The order gives the numbers that the lines, the play and the level class rely on: pupils 1 to
 * 18, clown 19, teacher 20. The clown starts hidden on the teacher's cell, not among the loose
 * pieces.
 */
const pieces: readonly Part[] = [
  ...others.map((place, i): Part => {
    // Mixes the pieces without putting two on one spot, since 5 and 19 share no factor. The first
    // gets lot 2 and lies at [0, -290], the second lot 7, one row lower. Lot 16 stays empty, and
    // the teacher's piece lies where lot 19 would be.
    const lot = (i * 5 + 2) % 19;
    return {
      art: faceOf(pupil(place), place),
      at: placeOf(place),
      lies: [-212 + (lot % 5) * 106, -290 - Math.floor(lot / 5) * 100],
    };
  }),
  {
    art: faceOf(clown, 3),
    at: placeOf(CLOWN),
    lies: placeOf(TEACHER),
    tip: '拼好老师，再|拖动缺牙的男孩到最后一格',
    hidden: true,
  },
  { art: faceOf(teacher, 1), at: placeOf(TEACHER), lies: [212, -590], tip: '拖动老师到中间' },
];

/**
 * The view takes the first 18 pieces, so it shows the pupils alone and gives away neither the
 * clown nor the teacher.
 */
export default piecesScene({
  id: 29570,
  name: '少一片都不行',
  title: '拼好毕业照',
  levelType: '搞笑',
  answers: 'sheet',
  view: {
    at: [0, 60],
    width: 640,
    of: {
      wall: picture(backdrop('classroom')),
      paper: picture(sheet, { at: [0, 50] }),
      ...shown(pieces.slice(0, 18), 'at'),
    },
  },
  bubbles: {
    she: { at: [-310, -330], who: 'sheSk' },
    he: { at: [310, -330], who: 'heSk', tail: 'right' },
    teacher: { at: [0, 200], who: 'remark7', voice: 'woman', mood: 'angry' },
  },
  lines: {
    start: ['she', '三十年了，你那片带来没'],
    start_2: ['he', '老师写的评语，一格一句'],
    half: ['he', '我带了，就是胖了，塞不进去'],
    20: ['she', '老师脸上，咋还糊着一张'],
    19: ['he', '当年怕她看见我，贴她脸上了'],
    '19_2': ['she', '胶水真好，又粘回去了'],
    win: ['teacher', '我早看见了，放学留下'],
  },
  picture: {
    classroom: picture(backdrop('classroom')),
    sheet: picture(sheet, { at: [0, 50] }),
    remarks,
  },
  vain: {
    brought: [
      ['she', '评语说的不是这位'],
      ['he', '老师眼尖，写的不是这张脸'],
    ],
  },
  pieces,
  front: {
    sheSk: figure(person('woman', { mood: 'happy', acts: { at_win: 'laugh' } }), { at: [-322, -600], scale: 0.5 }),
    heSk: figure(
      person('clerk', {
        hair: 'tuft',
        mood: 'shy',
        slots: { teeth: { look: 'missingTeeth' } },
        acts: { at_win: { mood: 'scared' } },
      }),
      { at: [322, -600], scale: 0.5 },
    ),
  },
});
