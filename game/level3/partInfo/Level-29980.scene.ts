// A factory pays its wages in plungers, and a family finds a use for each of them. Then the toilet is blocked.

import { line } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { trayScene } from './partInfo.scene.ts';

const hidden = true;
const FLOOR = -330;
const plunger = 'plunger';
const put = (at: readonly [number, number], size = 62, angle = 0) => picture(plunger, { at, size, angle, hidden });

const cord = drawing(
  () => line('3,0 3,1200', '#8a7a70', 5),
  () => ({ x: 0, y: 0, width: 6, height: 1200 }),
);

const father = person('worker', {
  mood: 'sad',
  slots: {
    hat: { look: 'builderHat', hidden },
    after_2: { icon: 'draw:plunger', at: 'head', size: 170, dy: 14, hidden },
  },
  acts: { at_2: { motion: 'handsOnHips', mood: 'smug' }, at_win2: { motion: 'still', mood: 'shocked' } },
});
const grandma = person('oldWoman', {
  mood: 'neutral',
  slots: { after_8: { icon: 'draw:plunger', at: 'chest', size: 130, turn: 90, dx: 60, z: 99, hidden } },
  acts: { at_8: { motion: 'still', mood: 'love' }, at_win3: { motion: 'give', mood: 'wink' } },
});
const daughter = person('girl', {
  mood: 'happy',
  slots: { after_9: { icon: 'draw:plunger', at: 'handRight', size: 110, turn: 180, hidden } },
  acts: { at_9: { motion: 'dance', mood: 'joy' }, at_win2: { motion: 'still', mood: 'shocked' } },
});

export default trayScene({
  id: 29980,
  name: '这堆东西放哪',
  title: '工资发了十一个马桶吸，全用上',
  levelType: '搞笑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [-170, 65], voice: 'man' },
    talk2: { at: [300, 60], tail: 'right', voice: 'woman', mood: 'angry' },
    talk3: { at: [20, 20], voice: 'oldWoman' },
  },
  lines: {
    start: ['talk1', '厂里没钱，工资发的马桶吸'],
    start2: ['talk3', '发都发了，总有用处'],
    win: ['talk2', '马桶堵了，快拿马桶吸'],
    win2: ['talk1', '完了，它们都上岗了'],
    win3: ['talk3', '我背上这个，借你用会'],
  },
  vain: { men: ['talk2', '别敲，我在里面呢'] },
  tray: { what: plunger, count: 11, size: 130, heap: [0, -560] },
  steps: [
    {
      id: 1,
      tips: '拖动马桶吸到灯泡',
      says: '灯罩有了，光往下走',
      area: [110, 120, { at: [-30, 290] }],
      speaks: [-170, 65],
    },
    {
      id: 2,
      tips: '拖动马桶吸给爸爸',
      says: '安全帽，台风都刮不掉',
      area: [140, 200, { at: [-170, -60] }],
      speaks: [-170, 65],
    },
    {
      id: 3,
      tips: '拖动马桶吸到手机',
      says: '手机架，就是取不下来',
      area: [100, 110, { at: [-70, -255] }],
      speaks: [-170, 65],
    },
    {
      id: 4,
      tips: '拖动马桶吸到电视',
      says: '天线一插，多了两个外国台',
      area: [150, 110, { at: [-285, 230] }],
      speaks: [-170, 65],
    },
    {
      id: 5,
      tips: '拖动马桶吸到窗户',
      says: '窗户拉手，一拉整扇都跟我走',
      area: [130, 130, { at: [120, 210] }],
      speaks: [20, 20],
      voice: 'oldWoman',
    },
    {
      id: 6,
      tips: '拖动马桶吸到花',
      says: '花盆有了，花站得比我直',
      area: [100, 120, { at: [-310, -210] }],
      speaks: [20, 20],
      voice: 'oldWoman',
    },
    {
      id: 7,
      tips: '拖动马桶吸到地上的大衣',
      says: '挂钩结实，能挂三个爸爸',
      area: [120, 100, { at: [-285, -395] }],
      speaks: [150, -60],
      voice: 'girl',
    },
    {
      id: 8,
      tips: '拖动马桶吸给奶奶',
      says: '拔火罐，这力道正好',
      area: [130, 210, { at: [20, -150] }],
      speaks: [20, 20],
      voice: 'oldWoman',
    },
    {
      id: 9,
      tips: '拖动马桶吸给女孩',
      says: '话筒还带回音，噗噗的',
      area: [120, 190, { at: [150, -220] }],
      speaks: [150, -60],
      voice: 'girl',
    },
    {
      id: 10,
      tips: '拖动马桶吸给猫',
      says: '它一踩就噗，玩了一下午',
      area: [100, 110, { at: [250, -370] }],
      speaks: [150, -60],
      voice: 'girl',
    },
    {
      id: 11,
      tips: '拖动马桶吸到奖状',
      says: '年度优秀员工奖，杯口朝下',
      area: [110, 110, { at: [10, 130] }],
      speaks: [-170, 65],
    },
  ],
  game: {
    room: picture(backdrop('room'), { tint: '#f7ead2' }),
    men: picture('door', { stands: [300, -222], scale: 0.85 }),
    xian: picture(cord, { at: [-30, 915] }),
    deng: picture('icon:light-bulb', { at: [-30, 282], size: 74, angle: 180 }),
    after_1: put([-30, 310], 80),
    tv: picture(drawProp('television', { on: 1 }), { at: [-285, 225], size: 160 }),
    after_4: put([-285, 320], 50),
    chuang: picture('window', { at: [120, 210], size: 150 }),
    after_5: put([120, 205], 54, -90),
    jiang: picture('certificate', { at: [10, 130], size: 110 }),
    after_11: put([10, 130], 54),
    hua: picture('icon:tulip', { at: [-310, -200], size: 90 }),
    after_6: put([-310, -275], 70, 180),
    baba: figure(father, { at: [-170, FLOOR], scale: 0.82 }),
    nainai: figure(grandma, { at: [20, FLOOR - 30], scale: 0.78 }),
    nv: figure(daughter, { at: [150, FLOOR - 60], scale: 0.74 }),
    shouji: picture('phone', { at: [-75, -265], size: 54 }),
    after_3: put([-75, -300], 50, 180),
    yi: picture('icon:coat', { at: [-285, -395], size: 110 }),
    after_7: put([-285, -325], 54, 90),
    mao: figure(animal('cat', { mood: 'bored', acts: { at_10: { motion: 'jump', mood: 'joy' } } }), {
      at: [250, -430],
      scale: 0.4,
    }),
    after_10: put([320, -410], 60, 90),
  },
});
