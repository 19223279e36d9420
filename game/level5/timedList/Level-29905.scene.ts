// The air conditioner of the wax museum has failed, and fifteen heads have come off. When all are on again, somebody complains
// who is no figure at all.

import { rect } from '../../../art/draw.ts';
import { COVERED, drawing, person, type RoleName } from '../../../art/index.ts';
import {
  area,
  counter,
  figure,
  figureBox,
  fullLength,
  group,
  type ItemListParts,
  itemList,
  itemRows,
  picture,
  story,
  type Thing,
  timeLabel,
  words,
} from '../../../workshop/kit/index.ts';

type Id = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15;
/** Whose head it is, its name, what is written under his body, and what he says when he has it back. */
const FIGURES: readonly (readonly [RoleName, string, string, string])[] = [
  ['emperor', '皇上', '管人最多', '朕刚才在老板脖子上，差点开会'],
  ['chef', '厨师', '天天颠勺', '闻着像糊了，是我自己'],
  ['bride', '新娘', '只穿一次', '新郎呢，也化了？'],
  ['santa', '圣诞老人', '一年一班', '天这么热，我早说别摆我'],
  ['policeman', '警察', '抓人的', '谁偷了我的头，哦，是空调'],
  ['thief', '小偷', '被抓的', '我的头也有人偷？'],
  ['doctor', '医生', '治头疼的', '头掉了，这个我治不了'],
  ['schoolboy', '学生', '背书包的', '脑袋空了一会儿，真舒服'],
  ['athlete', '运动员', '不爱穿衣服', '我跑得快，头没跟上'],
  ['ghost', '女鬼', '走路没声', '没头的时候，我才像样'],
  ['worker', '工人', '盖房子的', '戴了安全帽，也没用'],
  ['princess', '公主', '等人来救', '总算有人来救我的头'],
  ['boss', '老板', '不干活的', '没头也照样开会'],
  ['farmer', '农民', '种地的', '脑袋落地了，没发芽'],
  ['nurse', '护士', '打针的', '别动，先给你降降温'],
];
const actor = (role: RoleName) => person(role);
const SCALE = 0.4;
/** From the neck to the top of the hair, with room for a hat, and from the neck to the hip. */
const [HEAD, TRUNK] = [226, 230];
const neckOf = (role: RoleName) => 560 - figureBox(actor(role)).height + 166;
const cut = (role: RoleName, isHead: boolean) =>
  drawing(
    () => {
      const top = isHead ? neckOf(role) - HEAD : neckOf(role);
      const id = `${role}_${isHead ? 'head' : 'trunk'}`;
      return `<clipPath id="${id}"><rect x="-130" y="${top}" width="260" height="${isHead ? HEAD : TRUNK}"/></clipPath><g clip-path="url(#${id})">${fullLength(actor(role)).svg()}</g>`;
    },
    () => ({ x: -130, y: isHead ? neckOf(role) - HEAD : neckOf(role), width: 260, height: isHead ? HEAD : TRUNK }),
  );
const cards = FIGURES.map(([role, name], i) => ({ id: (i + 1) as Id, name, icon: cut(role, true) }));
/** Where the neck is. */
const placeOf = (i: number) => [-292 + (i % 5) * 146, 214 - Math.floor(i / 5) * 228] as const;

const hall = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#5b4a6b') +
    [0, 1, 2]
      .map(row => rect(0, 545 + row * 228, 750, 40, '#c9a05a') + rect(0, 545 + row * 228, 750, 8, '#f0cf85'))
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
  bubbles: {},
  messageAt: [0, -420],
  teller: 'man',
  lines: {
    start: ['', '空调坏了，蜡像馆的头全掉了'],
    lose: ['', '齐是齐了，可馆长看见你装错过'],
    win: ['', '装齐了，开门迎客'],
    win_2: ['', '等等，我是来参观的，这头不是我的'],
    ...(Object.fromEntries(FIGURES.map(([, , , says], i) => [`cfg${i + 1}`, ['', says]])) as Record<never, never>),
  },
  data: { rows: itemRows(cards).map((row, i) => ({ ...row, tips: `拖动${row.name}的头到“${FIGURES[i]![2]}”` })) },
  game: {
    hall: picture(hall),
    places: group(
      Object.fromEntries(
        FIGURES.flatMap(([role, , hint], i) => {
          const [x, y] = placeOf(i);
          return [
            [`bust${i + 1}`, picture(cut(role, false), { at: [x, y - (TRUNK * SCALE) / 2], scale: SCALE })],
            [`place${i + 1}`, area([110, 110], { at: [x, y + (HEAD * SCALE) / 2] })],
            [`hint${i + 1}`, words(hint, { letters: 24, color: '#4a3558' }, { at: [x, y - 112], size: [140, 32] })],
          ];
        }),
      ),
    ) as unknown as Thing<{ readonly [I in Id as `place${I}`]: Thing }>,
    bg: group(
      Object.fromEntries(
        FIGURES.map(([role], i) => [
          `slot${i + 1}`,
          picture(cut(role, true), {
            at: [placeOf(i)[0], placeOf(i)[1] + (HEAD * SCALE) / 2],
            scale: SCALE,
            hidden: true,
          }),
        ]),
      ),
    ) as unknown as Thing<{ readonly [I in Id as `slot${I}`]: Thing }>,
    seat: area([750, 900], { at: [0, -20] }),
    countLabel: counter([0, 405]),
    list: itemList(cards) as unknown as Thing<ItemListParts<readonly { readonly id: Id }[]>>,
    lblTime: timeLabel([250, 405]),
    after_win_2: group(
      {
        visitor: figure(person('man', { mood: 'angry', hair: 'curly', hairColor: 'pink' }), {
          at: [230, -450],
          scale: 0.6,
        }),
      },
      { hidden: true },
    ),
  },
});
