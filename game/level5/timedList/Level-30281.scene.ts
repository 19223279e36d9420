// Two days' work for a bowl of sweet dumplings, and three seconds to eat them. Then grandmother opens the freezer.

import { line, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, fitted, group, picture, words } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [184, 188, 172];
/** There and back again. */
const cell = (step: number) => {
  const row = Math.floor(step / 4);
  const column = row % 2 ? 3 - (step % 4) : step % 4;
  return [(column - 1.5) * ACROSS, TOP - row * DOWN] as const;
};
const tile = drawing(
  () => rect(0, 0, 164, 170, '#e0b878', 18) + rect(5, 5, 154, 160, '#fffdf4', 14),
  () => ({ x: 0, y: 0, width: 164, height: 170 }),
);
const way = drawing(
  () => line('0,0,0 552,0,0 552,188,0 0,188,0 0,376,0 552,376,0', '#e2850f', 16, 'stroke-linejoin="round"'),
  () => ({ x: -8, y: -8, width: 568, height: 392 }),
);
const SIGN = [138, 42] as const;

const step = <const Id extends number>(
  id: Id,
  name: string,
  time: string,
  one: PropName,
  other: PropName,
  says: string,
) => {
  const [x, y] = cell(id - 1);
  return {
    time,
    shows: [one, other],
    ...wordCard({
      id,
      name,
      at: [x, y - 52],
      size: SIGN,
      empty: board(...SIGN, '#d9cfe2', '#efe8f5'),
      full: board(...SIGN, '#e2850f', '#ffe9b8'),
      says: ['granny', says],
      tip: `拖动“${name}”到第${id}格`,
    }),
  };
};
const STEPS = [
  step(1, '泡米', '一夜', 'rice', 'waterBottle', '米睡一觉，我也睡一觉'),
  step(2, '磨浆', '三小时', 'icon:glass-of-milk', 'whetstone', '转三千圈，我都走出村了'),
  step(3, '压干', '半天', 'sack', 'stone', '石头坐着，比我坐得稳'),
  step(4, '揉面', '一小时', 'icon:raised-fist', 'steamedBun', '想着你爷爷，就有劲了'),
  step(5, '炒芝麻', '一小时', 'pan', 'seeds', '跑出来十七粒，我数着呢'),
  step(6, '捣碎', '两小时', 'icon:hammer', 'seeds', '楼下以为我家装修'),
  step(7, '拌糖', '十分钟', 'icon:honey-pot', 'icon:spoon', '手一抖，多放了半罐'),
  step(8, '包馅', '半天', 'icon:moon-cake', 'icon:coin', '一个包一块糖，一个包一个硬币'),
  step(9, '搓圆', '两小时', 'icon:palms-up-together', 'icon:full-moon', '越搓越圆，手越搓越扁'),
  step(10, '下锅', '十分钟', 'pot', 'fire', '浮上来的先吃，沉底的害羞'),
  step(11, '盛碗', '一分钟', 'sweetDumplings', 'ladle', '两天两夜，就等这一碗'),
  step(12, '吃掉', '三秒', 'icon:mouth', 'icon:spoon', '慢点，我还没拍照呢'),
] as const;

export default placing({
  id: 30281,
  name: '汤圆怎么来的',
  title: '排出汤圆的做法',
  levelType: '动脑',
  view: { at: [0, -320], width: 740 },
  bubbles: {
    granny: { at: [-215, -320], voice: 'oldWoman' },
    boy: { at: [230, -320], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['granny', '汤圆可不是超市里长出来的'],
    win: ['boy', '奶奶，还有吗'],
    win2: ['granny', '有，冰箱里还冻着八袋'],
    win3: ['boy', '那咱俩这两天忙啥呢'],
  },
  vain: { else: ['granny', '顺序错了，汤圆要散架'] },
  behind: {
    kitchen: picture(backdrop('kitchen', 'festive')),
    way: picture(way, { at: [0, TOP - DOWN] }),
    tiles: group(
      Object.fromEntries(
        STEPS.map(({ id, time, shows: [one, other] }) => [
          `tile${id}`,
          picture(
            tile,
            { at: cell(id - 1) },
            {
              one: picture(one!, { at: [-26, 10], size: fitted(one!, 74) }),
              other: picture(other!, { at: [38, 0], size: fitted(other!, 56) }),
              time: words(time, { letters: 22, color: '#b0713d' }, { at: [0, 66] }),
            },
          ),
        ]),
      ),
    ),
    grannySk: figure(person('oldWoman', { acts: { at_win2: 'happy' } }), { at: [-230, -600], scale: 0.56 }),
    boySk: figure(
      person('boy', {
        mood: 'hungry',
        acts: {
          at_12: { motion: 'eat', mood: 'joy' },
          at_win: { motion: 'idle', mood: 'hungry' },
          at_win3: { motion: 'still', mood: 'shocked' },
        },
      }),
      {
        at: [240, -590],
        scale: 0.62,
      },
    ),
  },
  cards: STEPS,
});
