// Animals tremble before a kitchen whose dishes are called after them. Only their names are wanted, until somebody orders a married couple.

import { dot, oval, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [146, 212, 160];
const plate = drawing(
  () => oval(66, 34, 66, 32, '#c9d3e6') + oval(66, 30, 64, 29, '#ffffff') + oval(66, 31, 46, 20, '#edf2fa'),
  () => ({ x: 0, y: 0, width: 132, height: 66 }),
);
const counter = drawing(
  () => rect(0, 0, 770, 16, '#dfe6ee') + rect(0, 14, 770, 64, '#9fb3c4'),
  () => ({ x: 0, y: 0, width: 770, height: 78 }),
);
const waits = drawing(
  () => dot(40, 40, 35, '#ffffff', 'opacity=".8" stroke="#e0453a" stroke-width="4" stroke-dasharray="10 8"'),
  () => ({ x: 0, y: 0, width: 80, height: 80 }),
);
const cell = (place: number) => [((place % 5) - 2) * ACROSS, TOP - Math.floor(place / 5) * DOWN] as const;

/** [where, what lies there, the dish, and the part of its name that is missing] */
const DISHES: readonly (readonly [PropName, string, string])[] = [
  ['noodles', '蚂蚁上树', '？上树'],
  ['icon:falafel', '狮子头', '？头'],
  ['steamedFish', '松鼠鱼', '？鱼'],
  ['icon:bell-pepper', '虎皮椒', '？皮椒'],
  ['icon:dumpling', '猫耳朵', '？耳朵'],
  ['icon:dango', '驴打滚', '？打滚'],
  ['icon:hot-dog', '热狗', '热？'],
  ['icon:mushroom', '猴头菇', '？头菇'],
  ['icon:steaming-bowl', '龙须面', '？须面'],
  ['hotpot', '鸳鸯锅', '两口子锅'],
];
const beast = <const Id extends number>(
  id: Id,
  name: string,
  icon: PropName,
  voice: VoiceName,
  says: string,
  dish = id as number,
  aside = 0,
) => {
  const [x, y] = cell(dish - 1);
  return {
    id,
    name,
    icon,
    ...(dish === 10 && { kind: 'duck' }),
    at: [x + aside, y + 62] as const,
    size: aside ? 64 : 84,
    empty: waits,
    voice,
    head: [0, 44] as const,
    says,
    tip: `拖动${name}到“${DISHES[dish - 1]![2]}”`,
  };
};

export default placing({
  id: 27210,
  name: '蚂蚁上树怎么做',
  title: '给菜名找齐动物',
  levelType: '搞笑',
  view: { at: [0, 180], width: 740 },
  bubbles: {
    chef: { at: [-215, -262], voice: 'man' },
    couple: { at: [180, -262], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['chef', '都别抖，只借名字，不下锅'],
    win: ['chef', '下一道，夫妻肺片'],
    win2: ['couple', '老公，快跑'],
  },
  vain: { else: ['chef', '这么配，菜名念不通'] },
  behind: {
    kitchen: picture(backdrop('kitchen')),
    shelves: group({
      upper: picture(counter, { at: [0, TOP - 62] }),
      lower: picture(counter, { at: [0, TOP - DOWN - 62] }),
    }),
    dishes: group(
      Object.fromEntries(
        DISHES.map(([what, name, riddle], i) => {
          const [x, y] = cell(i);
          const whole = words(name, { letters: 27, color: '#c0392b' }, { at: [0, -70], hidden: true });
          const part = words(riddle, { letters: 27 }, { at: [0, -70] });
          return [
            `dish${i + 1}`,
            group(
              {
                plate: picture(plate, { at: [0, -18] }),
                food: picture(what, { at: [0, 4], size: 86 }),
                ...(i === 9
                  ? {
                      part,
                      line: group({
                        line_10_11: picture(
                          drawing(
                            () => rect(0, 0, 130, 34, '#ffe9b8', 10),
                            () => ({ x: 0, y: 0, width: 130, height: 34 }),
                          ),
                          { at: [0, -70], hidden: true },
                          { name: words(name, { letters: 27, color: '#c0392b' }) },
                        ),
                      }),
                    }
                  : { [`after_${i + 1}`]: whole, [`before_${i + 1}`]: part }),
              },
              { at: [x, y] },
            ),
          ];
        }),
      ),
    ),
    cook: figure(person('chef', { acts: { at_win: 'point' } }), { at: [-220, -590], scale: 0.62 }),
    wife: figure(
      person('woman', {
        acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win2: { motion: 'run', mood: 'scared' } },
      }),
      { at: [170, -590], scale: 0.62 },
    ),
    man: figure(
      person('man', {
        acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win2: { motion: 'run', mood: 'scared' } },
      }),
      { at: [300, -590], scale: 0.62 },
    ),
  },
  cards: [
    beast(1, '蚂蚁', 'icon:ant', 'boy', '爬上去了，树呢'),
    beast(2, '狮子', 'icon:lion', 'man', '摸摸，头还在，吓死我了'),
    beast(3, '松鼠', 'icon:chipmunk', 'girl', '我的发型，它凭啥留'),
    beast(4, '老虎', 'icon:tiger', 'man', '就借皮，借完记得还'),
    beast(5, '猫', 'icon:cat', 'woman', '捏成这样，也算我耳朵'),
    beast(6, '驴', 'icon:donkey', 'man', '滚一圈就下班，这活好'),
    beast(7, '狗', 'icon:dog', 'boy', '我热，能把空调开开吗'),
    beast(8, '猴子', 'icon:monkey', 'boy', '头上长蘑菇，挺时髦'),
    beast(9, '龙', 'icon:dragon', 'oldMan', '剪两根胡子，凉快多了'),
    beast(10, '公鸭', 'icon:duck', 'man', '说是泡温泉，我才来的', 10, -34),
    beast(11, '母鸭', 'icon:duck', 'woman', '水有点辣，你往那边去点', 10, 34),
  ],
});
