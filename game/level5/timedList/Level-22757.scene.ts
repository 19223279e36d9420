// "来一套" is one pancake with everything, and also a set of clothes. The cook takes the freezing man at his word.

import { dot, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const counter = drawing(
  () =>
    rect(0, 0, 750, 26, '#ffe3a8', 6) +
    rect(0, 24, 750, 520, '#e2850f') +
    repeat(8, i => rect(i * 100, 24, 50, 520, '#f0a03a')),
  () => ({ x: 0, y: 0, width: 750, height: 544 }),
);
const sheet = drawing(
  () =>
    `<ellipse cx="70" cy="52" rx="70" ry="50" fill="#dba457"/><ellipse cx="70" cy="48" rx="66" ry="45" fill="#f2cf8c"/>${repeat(14, i => rect(20 + ((i * 37) % 100), 18 + ((i * 23) % 60), 7, 5, '#dba457', 2))}`,
  () => ({ x: 0, y: 0, width: 140, height: 104 }),
);
const roll = drawing(
  () => rect(0, 0, 150, 34, '#c98a3f', 17) + rect(4, 5, 142, 10, '#e8b765', 5) + rect(10, 19, 130, 5, '#a8683a', 2),
  () => ({ x: 0, y: 0, width: 150, height: 34 }),
);

const egg = drawing(
  () =>
    shape('10,50 30,14 70,6 112,20 120,60 90,86 40,84', '#fffefa', 'stroke="#e8dcc0" stroke-width="4"') +
    dot(66, 46, 22, '#ffb92e'),
  () => ({ x: 4, y: 2, width: 122, height: 90 }),
);
const skin = drawing(
  () => rect(0, 0, 130, 84, '#e0a95a', 8) + repeat(4, i => rect(10, 12 + i * 18, 110, 4, '#c98a3f', 2)),
  () => ({ x: 0, y: 0, width: 130, height: 84 }),
);
const seaweed = drawing(
  () => rect(0, 0, 100, 40, '#2b3b33', 8) + rect(10, 9, 76, 6, '#47604f', 3),
  () => ({ x: 0, y: 0, width: 100, height: 40 }),
);

const X = -150;
const layer = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  part: string,
  at: readonly [number, number, number, number],
  lies: readonly [number, number, number],
  says: string,
) =>
  ({
    id,
    name,
    icon,
    at: [X + at[0], at[1]],
    size: [at[2], at[3]],
    empty: null,

    lies,
    inHand: 118,
    says: ['guest', says],
    tip: `拖动${name}到他${part}`,
  }) as const;

export default placing({
  id: 22757,
  name: '煎饼果子来一套',
  title: '给顾客来一套',
  levelType: '搞笑',
  view: { at: [0, 120], width: 700 },
  bubbles: {
    guest: { at: [X + 40, 262], voice: 'man' },
    cook: { at: [200, 160], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['guest', '大姐，冻死我了，来一套'],
    start2: ['cook', '从头到脚，一套给你穿齐'],
    win: ['guest', '暖和了，多少钱'],
    win2: ['cook', '你往后看，别让狗追上就行'],
  },
  vain: {
    item1: ['guest', '这么大一张，够裹全身'],
    item2: ['guest', '这么长，得绕着脖子来'],
    item3: ['guest', '圆圆的，像顶帽子'],
    item4: ['guest', '扎腰上吧，省得漏风'],
    item5: ['guest', '我腿还光着呢'],
    item6: ['guest', '软乎乎的，踩着肯定舒服'],
    item7: ['guest', '黑黑一条，像我刮掉的胡子'],
    item8: ['guest', '热的，给我端着就行'],
    else: ['guest', '套错地方了，硌得慌'],
  },
  behind: {
    street: picture(backdrop('street')),
    cookSk: figure(person('oldWoman', { wears: 'chef', slots: { hat: { look: 'chefHat' } } }), {
      at: [200, -230],
      scale: 0.72,
    }),
    man: figure(
      person('man', {
        wears: 'nothing',
        mood: 'sad',
        acts: {
          at_6: { motion: 'idle', mood: 'happy' },
          at_win: { motion: 'happy', mood: 'joy' },
          at_win2: { motion: 'scared', mood: 'scared' },
        },
        slots: {
          shoes: { shoes: 'none', color: 'brown' },
        },
      }),
      { at: [X, -190], scale: 0.86 },
    ),
    after_win2: figure(
      animal('dog', { mood: 'joy', idle: 'at_win2', acts: { at_win2: { motion: 'run', mood: 'joy' } } }),
      {
        at: [40, -205],
        scale: 0.62,
        hidden: true,
      },
    ),
    counter: picture(counter, { at: [0, -470] }),
  },
  cards: [
    layer(1, '薄饼', sheet, '身上', [0, 30, 170, 150], [-275, -320, 0], '这大衣热乎，还带花边'),
    layer(2, '油条', roll, '脖子', [0, 118, 150, 60], [-90, -320, 20], '围脖真酥，别使劲系'),
    layer(3, '煎蛋', egg, '头上', [0, 236, 140, 80], [90, -320, 0], '头上顶个太阳似的'),
    layer(4, '生菜', 'icon:leafy-green', '腰上', [0, -40, 150, 60], [270, -320, 0], '绿腰带，精神'),
    layer(5, '豆皮', skin, '腿上', [0, -106, 130, 90], [-265, -470, -10], '裤子有豆香，谁闻谁知道'),
    layer(6, '花卷', 'steamedBun', '脚上', [0, -178, 150, 50], [-90, -470, 0], '一脚一个，软和'),
    layer(7, '海苔', seaweed, '嘴上', [0, 146, 84, 30], [90, -470, 15], '留点胡子，晚上当夜宵'),
    layer(8, '豆浆', 'icon:cup-with-straw', '手里', [-104, -30, 70, 90], [265, -470, 0], '手套不要，这个就行'),
  ],
});
