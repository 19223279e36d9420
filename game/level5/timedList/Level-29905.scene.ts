// The air conditioner of the wax museum has failed, and fifteen heads have come off. Six of the bodies are still under
// their sheets, the others wear pyjamas at night, and a list tells who stands where. One has come in his own clothes,
// with a ticket. When all are on again, one complains who is no
// figure at all: he took his own off, so as not to be the only one.

import { line, rect, shape } from '../../../art/draw.ts';
import { COVERED, drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import type { Mood } from '../../../art/people/face.ts';
import {
  area,
  type CardParts,
  cardShelf,
  carried,
  component,
  counter,
  figure,
  figureBox,
  fullLength,
  group,
  picture,
  story,
  type Thing,
  timeLabel,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';

type Id = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15;
/** Each figure's head, its name, how the list describes him, often by another one, and what it says when it is taken. */
const FIGURES: readonly (readonly [RoleName, string, string, string])[] = [
  ['emperor', '皇上', '管的人最多', '朕滚到地上，差点被当西瓜拍'],
  ['chef', '厨师', '颠勺的，自己没吃', '闻着像糊了，是我自己'],
  ['bride', '新娘', '衣服就穿一次', '新郎呢，也化了？'],
  ['santa', '圣诞老人', '一年上一天班', '天这么热，我早说别摆我'],
  ['policeman', '警察', '追了6号八年', '谁偷了我的头，原来是空调'],
  ['thief', '小偷', '跑得比谁都快', '我的头也有人偷？'],
  ['doctor', '医生', '写的字没人认识', '头掉了，这个我治不了'],
  ['schoolboy', '学生', '一见15号就哭', '脑袋空了一会儿，真舒服'],
  ['athlete', '运动员', '昨天还没有他', '怪了，大家都化，就我没化'],
  ['ghost', '女鬼', '走路没声音', '没头的时候，我才像样'],
  ['worker', '工人', '盖房子的，没房子', '戴了安全帽，也没用'],
  ['princess', '公主', '一直等人来救', '总算有人来救我的头'],
  ['boss', '老板', '老当自己是1号', '没头也照样开会'],
  ['farmer', '农民', '看天吃饭', '脑袋落地了，没发芽'],
  ['nurse', '护士', '就她认识7号的字', '别动，先给你降降温'],
];
/** Long hair would stay with the body. */
const actor = (role: RoleName, face: { readonly mood?: Mood } = {}) =>
  person(role, { ...(role === 'princess' || role === 'ghost' ? { hair: 'bob' } : {}), ...face });
const SCALE = 0.4;
/** From the neck to the top of the hair, with room for a hat, and from the neck to the hip. */
const [HEAD, TRUNK] = [226, 230];
const neckOf = (role: RoleName) => 560 - figureBox(actor(role)).height + 166;
/** By day everybody wears his own things, and smiles. */
const whole = (role: RoleName) =>
  drawing(
    () => {
      const id = `${role}_whole`;
      return `<clipPath id="${id}"><rect x="-130" y="${neckOf(role) - HEAD}" width="260" height="${HEAD + TRUNK}"/></clipPath><g clip-path="url(#${id})">${fullLength(actor(role, { mood: 'joy' })).svg()}</g>`;
    },
    () => ({ x: -130, y: neckOf(role) - HEAD, width: 260, height: HEAD + TRUNK }),
  );
const sleeper = person('man', { wears: 'pyjamas' });
const NECK = 560 - figureBox(sleeper).height + 166;
const pyjamas = drawing(
  () =>
    `<clipPath id="pyjamas"><rect x="-130" y="${NECK}" width="260" height="${TRUNK}"/></clipPath><g clip-path="url(#pyjamas)">${fullLength(sleeper).svg()}</g>`,
  () => ({ x: -130, y: NECK, width: 260, height: TRUNK }),
);
const cut = (role: RoleName, isHead: boolean, face?: { readonly mood: Mood }) =>
  drawing(
    () => {
      const top = isHead ? neckOf(role) - HEAD : neckOf(role);
      const id = `${role}_${isHead ? 'head' : 'trunk'}`;
      return `<clipPath id="${id}"><rect x="-130" y="${top}" width="260" height="${isHead ? HEAD : TRUNK}"/></clipPath><g clip-path="url(#${id})">${fullLength(actor(role, face)).svg()}</g>`;
    },
    () => ({ x: -130, y: isHead ? neckOf(role) - HEAD : neckOf(role), width: 260, height: isHead ? HEAD : TRUNK }),
  );
const cards = FIGURES.map(([role, name], i) => ({ id: (i + 1) as Id, name, icon: cut(role, true) }));
/** Where the neck is. */
const placeOf = (i: number) => [-292 + (i % 5) * 146, 126 - Math.floor(i / 5) * 206] as const;

/** A sheet keeps the dust off. */
const sheet = drawing(
  () =>
    shape('-56,-44,0.3 0,-58 56,-44,0.3 66,44 40,50 20,42 0,50 -20,42 -40,50 -66,44', '#e9e4f4') +
    line('-30,-30 -36,36', '#c9c0e0', 4) +
    line('28,-30 34,34', '#c9c0e0', 4),
);
/** Things that come to light beside some of them, as soon as they have any head at all. */
const SHOWN: Readonly<Record<number, PropName>> = {
  7: 'icon:thermometer',
  9: 'icon:camera',
  10: 'icon:candle',
  11: 'icon:brick',
  13: 'icon:money-bag',
};
const PANEL = { width: 600, height: 126, row: 31.5 } as const;
const descriptions = FIGURES.flatMap(([, , text], i) => {
  const [column, row] = [i % 2, Math.floor(i / 2)];
  const at = [-PANEL.width / 2 + 14 + column * 300, -(row + 0.5) * PANEL.row] as const;
  return [
    [`des${i + 1}`, words(`${i + 1}号 ${text}`, { letters: 24 }, { at, anchor: [0, 0.5] })] as const,
    [
      `desRight${i + 1}`,
      picture('icon:check-mark-button', { at: [at[0] + 268, at[1]], size: 26, hidden: true }),
    ] as const,
  ];
});
const paper = drawing(
  () =>
    rect(0, 0, PANEL.width + 20, PANEL.height + 16, '#c9a05a', 16) +
    rect(5, 5, PANEL.width + 10, PANEL.height + 6, '#fffdf4', 12),
  () => ({ x: 0, y: 0, width: PANEL.width + 20, height: PANEL.height + 16 }),
);

const hall = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#5b4a6b') +
    [0, 1, 2]
      .map(row => rect(0, 633 + row * 206, 750, 32, '#c9a05a') + rect(0, 633 + row * 206, 750, 8, '#f0cf85'))
      .join(''),
  () => COVERED,
);

export default story({
  id: 29905,
  name: '脑袋找主人',
  title: '把15个脑袋装回去',
  levelType: '找茬',
  loses: { at: 'end' },
  view: { at: [0, -10], width: 740 },
  bubbles: {
    talk1: { at: [0, 0], who: 'anybody' },
    guest: { at: [210, -196], who: 'visitor', tail: 'right' },
  },
  messageAt: [0, -420],
  teller: 'man',
  lines: {
    start: ['', '半夜空调坏了，蜡像的头全掉了'],
    seen: ['', '这一下，馆长看见了'],
    lose: ['', '齐是齐了，可馆长看见你装错过'],
    win: ['', '装齐了，开门迎客'],
    win_2: ['guest', '等等，我是活的，来参观的'],
    win_3: ['', '那你的头，怎么也掉了'],
    win_4: ['guest', '大家都没有，我不好意思留'],
    ...(Object.fromEntries(FIGURES.map(([, , , says], i) => [`${i + 1}`, ['talk1', says]])) as Record<never, never>),
  },
  data: { rows: cards.map(({ id, name }) => ({ id, name, tips: toDrag(`${name}的头`, `${id}号`) })) },
  game: {
    hall: picture(hall),
    places: group(
      Object.fromEntries(
        FIGURES.flatMap(([role], i) => {
          const [x, y] = placeOf(i);
          const shown = SHOWN[i + 1];
          const all: readonly (readonly [string, Thing] | false | undefined)[] = [
            [
              `bust${i + 1}`,
              picture(i < 6 || role === 'athlete' ? cut(role, false) : pyjamas, {
                at: [x, y - (TRUNK * SCALE) / 2],
                scale: SCALE,
              }),
            ],
            role === 'athlete' && ['ticket', picture('icon:ticket', { at: [x - 50, y - 58], size: 52 })],
            i < 6 && [`hide_${i + 1}`, picture(sheet, { at: [x, y - 46], size: 118 })],
            shown && [
              `show_${i + 1}`,
              picture(shown, { at: [x + (role === 'athlete' ? 62 : 46), y - 64], size: 50, hidden: true }),
            ],
            [`place${i + 1}`, area([110, 110], { at: [x, y + (HEAD * SCALE) / 2] })],
            [`number${i + 1}`, words(`${i + 1}号`, { letters: 24, color: '#4a3558' }, { at: [x, y - 108] })],
          ];
          return all.filter(one => !!one);
        }),
      ),
    ) as unknown as Thing<{ readonly [I in Id as `place${I}`]: Thing }>,
    bg: group(
      Object.fromEntries(
        FIGURES.map(([role], i) => [
          `slot${i + 1}`,
          picture(whole(role), {
            at: [placeOf(i)[0], placeOf(i)[1] + ((HEAD - TRUNK) * SCALE) / 2],
            scale: SCALE,
            hidden: true,
          }),
        ]),
      ),
    ) as unknown as Thing<{ readonly [I in Id as `slot${I}`]: Thing }>,
    prop_12: picture('icon:frog', { at: [placeOf(11)[0] + 50, placeOf(11)[1] - 66], size: 56, hidden: true }),
    // A head on a wrong neck.
    things: group(
      Object.fromEntries(
        FIGURES.map(([role], i) => [
          `loose${i + 1}`,
          carried(cut(role, true, { mood: 'cry' }), { scale: SCALE, hidden: true }),
        ]),
      ),
    ) as unknown as Thing<{ readonly [I in Id as `loose${I}`]: Thing }>,
    right: picture('icon:check-mark-button', { size: 44, hidden: true }),
    wrong: picture('icon:cross-mark', { size: 44, hidden: true }),
    paper: picture(paper, { at: [-62, 300] }),
    more: area([110, 64], { at: [311, 244] }, { arrow: picture('icon:down-arrow', { size: 56 }) }),
    desListScrollView: window(
      [PANEL.width, PANEL.height],
      {
        content: area(
          [PANEL.width, Math.ceil(FIGURES.length / 2) * PANEL.row],
          { anchor: [0.5, 1] },
          Object.fromEntries(descriptions),
        ),
      },
      { at: [-62, 300 + PANEL.height / 2], anchor: [0.5, 1], has: [component('ScrollView', { vertical: true })] },
    ),
    seat: area([750, 900], { at: [0, -20] }),
    countLabel: counter([0, 402]),
    list: cardShelf(cards) as unknown as Thing<CardParts<readonly { readonly id: Id }[]>>,
    lblTime: timeLabel([250, 405]),
    after_win_2: group(
      {
        left: picture(
          drawing(() => rect(0, 0, 180, 172, '#5b4a6b')),
          { at: [placeOf(8)[0], placeOf(8)[1] - 6] },
        ),
        visitor: figure(
          person('athlete', {
            mood: 'angry',
            slots: { ticket: { icon: 'ticket', at: 'handLeft', size: 120 } },
            acts: { at_win_4: { motion: 'still', mood: 'shy' } },
          }),
          {
            at: [230, -450],
            scale: 0.6,
          },
        ),
      },
      { hidden: true },
    ),
  },
});
