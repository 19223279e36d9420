// When they parted, the class cut up its photo, and everybody took a piece. Thirty years later all have brought it. One was
// glued over the teacher's face, and still is.

import { rect } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import { type Actor, backdrop, figure, figureBox, fullLength, picture } from '../../../workshop/kit/index.ts';
import { type Part, piecesScene, shown } from './pieces.scene.ts';

const [WIDTH, HEIGHT] = [112, 118];
const WALLS = ['#bfe3f5', '#cfeacb', '#ffe2b8', '#f7cfdc', '#d9d2f2'];
/** Somebody's piece of the photo. */
const faceOf = (who: Actor, i: number) =>
  drawing(
    () => {
      const top = 560 - figureBox(who).height;
      return `${rect(0, 0, WIDTH, HEIGHT, WALLS[i % 5]!)}<clipPath id="face"><rect width="${WIDTH}" height="${HEIGHT}"/></clipPath><g clip-path="url(#face)"><g transform="translate(${WIDTH / 2} 14) scale(.44) translate(0 ${-top})">${fullLength(who).svg()}</g></g>${rect(2, 2, WIDTH - 4, HEIGHT - 4, 'none', 2, 'stroke="#ffffff" stroke-width="4"')}`;
    },
    () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  );
const MOODS = ['happy', 'smug', 'shy', 'joy', 'bored', 'wink', 'sleepy', 'kiss'] as const;
const HAIR = ['short', 'spiky', 'messy', 'slick', 'twinTails', 'ponytail', 'bob', 'braid', 'buns', 'curly'] as const;
const pupil = (i: number) => {
  const isGirl = i % 2 === 1;
  const role: RoleName = isGirl ? 'schoolgirl' : 'schoolboy';
  return person(role, {
    mood: MOODS[i % MOODS.length]!,
    hair: HAIR[isGirl ? 4 + ((i >> 1) % 6) : (i >> 1) % 4]!,
    ...(i % 5 === 3 && { slots: { more: { look: 'glasses' } } }),
    ...(i % 7 === 2 && { slots: { more: { look: 'freckles' } } }),
  });
};
const clown = person('schoolboy', { mood: 'joy', hair: 'tuft', slots: { teeth: { look: 'missingTeeth' } } });
const sheet = drawing(() => rect(0, 0, 610, 520, '#fffdf6', 10));
const teacher = person('teacher', { mood: 'angry', hairColor: 'black' });

const placeOf = (i: number) => [-232 + (i % 5) * 116, 234 - Math.floor(i / 5) * 122] as const;
/** In the middle of the second row. */
const TEACHER = 7;
const CLOWN = 19;
const others = Array.from({ length: 20 }, (_, i) => i).filter(i => i !== TEACHER && i !== CLOWN);
const pieces: readonly Part[] = [
  ...others.map((place, i): Part => {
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
    tip: '拼好老师，再拖动缺牙的男孩到最后一格',
    hidden: true,
  },
  { art: faceOf(teacher, 1), at: placeOf(TEACHER), lies: [212, -590], tip: '拖动老师到中间' },
];

export default piecesScene({
  id: 29570,
  name: '少一片都不行',
  title: '拼好毕业照',
  levelType: '搞笑',
  traces: true,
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
    she: { at: [-310, -330], voice: 'woman' },
    he: { at: [310, -330], tail: 'right', voice: 'man' },
    teacher: { at: [0, 200], voice: 'woman', mood: 'angry' },
  },
  lines: {
    start: ['she', '三十年了，你那片带来没'],
    half: ['he', '我带了，就是胖了，塞不进去'],
    20: ['she', '老师这张，摸着怎么厚一层'],
    19: ['he', '当年怕她看见我，贴她脸上了'],
    '19_2': ['she', '胶水真好，又粘回去了'],
    win: ['teacher', '我早看见了，放学留下'],
  },
  picture: {
    classroom: picture(backdrop('classroom')),
    sheet: picture(sheet, { at: [0, 50] }),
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
