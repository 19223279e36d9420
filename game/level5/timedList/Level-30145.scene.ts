// The village is asked to a pig's New-Year dinner, and looks forward to pork. The pig is the cook.

import { oval } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const table = drawing(
  () =>
    oval(362, 196, 362, 186, '#8a4a2a') +
    oval(362, 180, 358, 178, '#c9763f') +
    oval(362, 178, 318, 152, '#d98a50') +
    oval(362, 176, 96, 48, '#c9763f'),
  () => ({ x: 0, y: 0, width: 724, height: 384 }),
);
const dish = <const Id extends number>(
  id: Id,
  name: string,
  icon: PropName,
  size: number,
  at: readonly [number, number],
  lies: readonly [number, number, number],
  says: string,
) => ({ id, name, icon, size, at, lies, shape: true, says: ['pig', says], tip: `拖动${name}到桌上的空位` }) as const;

export default placing({
  id: 30145,
  name: '年猪饭开席',
  title: '摆好年猪饭',
  levelType: '搞笑',
  view: { at: [0, 110], width: 740 },
  bubbles: {
    pig: { at: [10, 252], voice: 'man' },
    boy: { at: [-250, 190], voice: 'boy' },
    uncle: { at: [250, 240], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['uncle', '年猪饭年猪饭，猪在哪呢'],
    start2: ['pig', '在这，都坐下，我来上菜'],
    win: ['boy', '菜齐了，肉呢'],
    win2: ['pig', '年猪饭，年猪做的饭'],
    win3: ['uncle', '好吃，明年还请它做'],
  },
  vain: { else: ['pig', '这个位子不合适，挪挪'] },
  behind: {
    village: picture(backdrop('village', 'festive')),
    uncleSk: figure(
      person('oldMan', {
        mood: 'hungry',
        acts: { at_win: { motion: 'idle', mood: 'hungry' }, at_win3: { motion: 'eat', mood: 'joy' } },
      }),
      { at: [250, -20], scale: 0.5 },
    ),
    boySk: figure(person('boy', { mood: 'hungry', acts: { at_win3: { motion: 'eat', mood: 'joy' } } }), {
      at: [-250, -10],
      scale: 0.54,
    }),
    aunt: figure(person('mother', { acts: { at_win3: { motion: 'eat', mood: 'joy' } } }), {
      at: [-130, 10],
      scale: 0.48,
    }),
    farmer: figure(person('farmer', { mood: 'hungry', acts: { at_win3: { motion: 'eat', mood: 'joy' } } }), {
      at: [138, 10],
      scale: 0.48,
    }),
    pigSk: figure(
      animal('pig', {
        mood: 'happy',
        slots: { hat: { look: 'chefHat' } },
        acts: { at_win2: { motion: 'happy', mood: 'joy' } },
      }),
      { at: [5, 0], scale: 0.64 },
    ),
    table: picture(table, { at: [0, -132] }),
  },
  cards: [
    dish(1, '饺子', 'dumplings', 124, [-225, -50], [-290, -420, 0], '韭菜鸡蛋馅，我亲手包的'),
    dish(2, '豆腐', 'tofu', 104, [-80, -22], [-150, -420, 0], '豆腐不说话，最会做人'),
    dish(3, '汤', 'soup', 120, [80, -22], [10, -420, 0], '萝卜汤，我拱出来的萝卜'),
    dish(4, '米饭', 'rice', 118, [225, -50], [165, -425, 0], '管够，剩的都归我'),
    dish(5, '玉米', 'icon:ear-of-corn', 110, [-285, -150], [300, -420, 20], '我平时舍不得吃，今天过年'),
    dish(6, '花生', 'icon:peanuts', 104, [285, -150], [-290, -570, 0], '下酒的，酒我没喝'),
    dish(7, '沙拉', 'icon:green-salad', 120, [-170, -232], [-140, -570, 0], '地里挑的，虫子都请走了'),
    dish(8, '红薯', 'icon:roasted-sweet-potato', 104, [0, -262], [10, -575, 0], '烤的，灶里可没有我亲戚'),
    dish(9, '火锅', 'hotpot', 132, [0, -128], [160, -570, 0], '素的，大家别盯着我看'),
    dish(10, '年糕', 'steamedBun', 104, [170, -232], [300, -565, 0], '年年高，我也想年年在'),
  ],
});
