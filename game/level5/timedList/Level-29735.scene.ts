// He marries a widow, his father marries her daughter, and by noon he is his own grandfather.

import { line } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { type Actor, backdrop, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

const PEOPLE = {
  father: [-240, 196],
  daughter: [240, 196],
  me: [-240, -190],
  wife: [240, -190],
  baby: [0, 20],
} as const;
type Name = keyof typeof PEOPLE;
const WHO: Readonly<Record<Name, readonly [Actor, string]>> = {
  father: [person('oldMan', { wears: 'suit', mood: 'joy' }), '我爸'],
  daughter: [person('bride', { hair: 'ponytail' }), '小丽'],
  me: [person('groom', { mood: 'worried' }), '我'],
  wife: [person('bride', { hair: 'curly', slots: { g: { look: 'earrings' } } }), '李姐'],
  baby: [person('baby', { mood: 'happy' }), '宝宝'],
};
const TIES: readonly (readonly [Name, Name, string])[] = [
  ['father', 'daughter', '两口子'],
  ['me', 'wife', '两口子'],
  ['father', 'me', '父子'],
  ['daughter', 'wife', '母女'],
];
const onPaper = (name: Name) => `${PEOPLE[name][0] + 375},${400 - PEOPLE[name][1]},0`;
const knot = drawing(
  () =>
    TIES.map(([one, other]) => line(`${onPaper(one)} ${onPaper(other)}`, '#f2607c', 8)).join('') +
    line(`${onPaper('father')} ${onPaper('baby')} ${onPaper('daughter')}`, '#ffb02e', 8),
  () => ({ x: 0, y: 0, width: 750, height: 800 }),
);
const SIGN = [176, 44] as const;

const called = <const Id extends number>(
  id: Id,
  name: string,
  who: Name,
  row: number,
  hint: string,
  says: string,
  needs?: readonly number[],
) =>
  wordCard({
    id,
    name,
    hint,
    at: [PEOPLE[who][0], PEOPLE[who][1] - 92 - row * 50],
    size: SIGN,
    empty: board(...SIGN, '#d9cfe2', '#efe8f5'),
    full: board(...SIGN, '#e0453a', '#ffe3dc'),
    says: ['me', says],
    tip: `拖动“${name}”到“${hint}”`,
    ...(needs && { needs, early: ['me', '等等，先弄清别人'] as const }),
  });

export default placing({
  id: 29735,
  name: '关系乱成一团麻',
  title: '他们都是我的谁',
  levelType: '动脑',
  view: { at: [0, 90], width: 740 },
  bubbles: {
    me: { at: [-215, -112], voice: 'man' },
    baby: { at: [20, 98], voice: 'baby' },
  },
  lines: {
    start: ['me', '我和我爸，同一天结婚'],
    win: ['me', '那我就是我自己的外公'],
    win2: ['baby', '哥，外公，红包给两份'],
  },
  hints: { on: true, letters: 25 },
  vain: { else: ['me', '不对，越叫越乱'] },
  behind: {
    hall: picture(backdrop('room', 'festive')),
    knot: picture(knot, { at: [0, 0] }),
    ties: group(
      Object.fromEntries(
        TIES.map(([one, other, tie], i) => [
          `tie${i + 1}`,
          words(
            tie,
            { letters: 28, color: '#ffffff', rim: '#e0453a' },
            {
              at: [(PEOPLE[one][0] + PEOPLE[other][0]) / 2, i < 2 ? PEOPLE[one][1] + 8 : -20],
            },
          ),
        ]),
      ),
    ),
    faces: group(
      Object.fromEntries(
        Object.entries(WHO).map(([name, [who, called]]) => {
          const [x, y] = PEOPLE[name as Name];
          return [
            `${name}Face`,
            picture(
              portrait(who, '#ffe7f0'),
              { at: [x, y], size: 130 },
              { name: words(called, { letters: 26, rim: '#ffffff' }, { at: [78, 42] }) },
            ),
          ];
        }),
      ),
    ),
  },
  cards: [
    called(1, '爸爸', 'father', 0, '生我的人', '这个没变，先稳一稳'),
    called(2, '女婿', 'father', 1, '我女儿的老公', '爸，叫声爸听听'),
    called(3, '女儿', 'daughter', 0, '我老婆的女儿', '她比我小三岁，也行'),
    called(4, '后妈', 'daughter', 1, '我爸的老婆', '刚才叫闺女，现在叫妈'),
    called(5, '弟弟', 'baby', 0, '我爸的儿子', '弟弟，哥抱抱'),
    called(6, '外孙', 'baby', 1, '我女儿的儿子', '放下，外公抱抱'),
    called(7, '老婆', 'wife', 0, '我娶的人', '这总错不了吧'),
    called(8, '外婆', 'wife', 1, '我后妈的妈', '老婆，你别笑'),
    called(9, '外公', 'me', 0, '我外婆的老公', '外婆的老公，不就是', [8]),
  ],
});
