// Everything that is warm in her student room wants electricity, and there is one
// socket with five lamps. What warms her is the bicycle that she bought and never rode.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeoverScene } from './makeover.scene.ts';

const hidden = true;
const [BACK, FRONT] = [-190, -445];

const girl = person('woman', {
  hair: 'bun',
  wears: 'casual',
  color: 'pink',
  mood: 'cold',
  slots: { quilt: { look: 'blanket', color: 'blue' }, scarf: { look: 'scarf', color: 'red' } },
  acts: { animation: 'scared', at_9: { motion: 'scared', mood: 'shocked' } },
});
const rider = person('woman', {
  hair: 'bun',
  wears: 'casual',
  color: 'pink',
  mood: 'joy',
  pose: 'sit',
  acts: { animation: 'drive' },
});
const lamps = Array.from({ length: 8 }, (_, i) => [`lamp${i + 1}`, -230 + (i % 5) * 27] as const);

export default makeoverScene({
  id: 24999,
  name: '一个插座不够用',
  title: '让冷宿舍暖起来',
  TimerNum: 180,
  levelType: '动脑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-50, -70], voice: 'woman' },
    talk2: { at: [140, 10], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '冷死了，我得充会儿电'],
    win: ['talk2', '热死了，谁开的暖气'],
  },
  vain: {
    socket: ['talk1', '插座就这一个，顶多带五样'],
    mainSk: { brought: ['talk1', '我又不插电，给会发热的'] },
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  behind: {
    room: picture(backdrop('room', 'evening')),
    window: picture('window', { at: [-265, 225], size: 130 }),
    snow: picture('icon:snowflake', { at: [-265, 225], size: 50 }),
    socket: picture('socket', { at: [-176, 110], size: 90 }),
    off: group(
      Object.fromEntries(
        lamps.slice(0, 5).map(([name, x]) => [`${name}off`, picture('icon:white-circle', { at: [x, 45], size: 22 })]),
      ),
    ),
    ...(Object.fromEntries(
      lamps.map(([name, x]) => [name, picture('icon:green-circle', { at: [x, 45], size: 24, hidden })]),
    ) as Record<never, never>),
  },
  spots: [
    {
      id: 1,
      tips: '拖动钱到冰凉的床',
      stands: [-265, BACK],
      reach: [180, 130],
      was: group({
        bed: picture('bed', { stands: [-265, BACK], size: 190 }),
        ice: picture('icon:ice', { at: [-260, -95], size: 50 }),
      }),
      becomes: group({
        bed: picture('bed', { stands: [-265, BACK], size: 190 }),
        steam: picture('steam', { at: [-260, -60], size: 80 }),
      }),
      says: ['talk1', '电热毯，被窝有反应了'],
    },
    {
      id: 5,
      tips: '拖动钱到台灯',
      stands: [0, BACK + 95],
      reach: [120, 130],
      under: { desk: picture('desk', { stands: [10, BACK], size: 200 }) },
      was: ['lamp', 80],
      becomes: group({
        lamp: picture('lamp', { stands: [0, BACK + 95], size: 80 }),
        glow: picture('glow', { at: [0, -40], size: 190 }),
      }),
      says: ['talk1', '灯亮了，原来室友在屋里'],
    },
    {
      id: 4,
      tips: '拖动钱到吹风机和湿袜子',
      at: [60, 210],
      reach: [150, 140],
      was: group({
        dryer: picture('hairDryer', { at: [20, 210], size: 80 }),
        socks: picture('icon:socks', { at: [100, 190], size: 60 }),
      }),
      becomes: group({
        dryer: picture('hairDryer', { at: [20, 210], size: 80 }),
        wind: picture('wind', { at: [70, 220], size: 60 }),
        socks: picture('icon:socks', { at: [120, 230], size: 90, angle: 60 }),
      }),
      says: ['talk1', '袜子站起来了，比我先暖'],
    },
    {
      id: 3,
      tips: '拖动钱到烧水壶',
      at: [285, 190],
      under: { ledge: picture('wallShelf', { at: [270, 130], size: 190 }) },
      was: ['kettle', 85],
      becomes: group({
        kettle: picture('kettle', { at: [285, 190], size: 85 }),
        steam: picture('steam', { at: [250, 260], size: 70 }),
      }),
      says: ['talk1', '先暖手，再喝'],
    },
    {
      id: 8,
      tips: '拖动钱到堆满衣服的健身车',
      stands: [210, BACK],
      reach: [180, 190],
      was: group({
        bicycle: picture('icon:bicycle', { stands: [210, BACK], size: 190 }),
        coat: picture('icon:coat', { at: [165, -70], size: 100 }),
        jeans: picture('icon:jeans', { at: [260, -80], size: 90 }),
        shirt: picture('icon:t-shirt', { at: [210, -50], size: 90 }),
      }),
      becomes: group({
        rider: figure(rider, { at: [195, -155], scale: 0.42 }),
        bicycle: picture('icon:bicycle', { stands: [210, BACK], size: 190 }),
        spark: picture('icon:high-voltage', { at: [300, -60], size: 70 }),
      }),
      says: ['talk2', '自己发电，买了两年第一次骑'],
    },
    {
      id: 2,
      tips: '拖动钱到电暖器',
      stands: [-270, FRONT],
      reach: [130, 150],
      was: [drawProp('heater', { color: 'grey' }), 110],
      becomes: group({
        heater: picture('heater', { stands: [-270, FRONT], size: 110 }),
        glow: picture('glow', { at: [-270, -365], size: 170 }),
      }),
      says: ['talk1', '脚又是我的了，去掉一层被子'],
    },
    {
      id: 6,
      tips: '拖动钱到冷锅',
      stands: [95, FRONT],
      reach: [120, 130],
      was: ['pot', 110],
      becomes: group({
        pot: picture('pot', { stands: [95, FRONT], size: 110 }),
        bowl: picture('porridge', { at: [95, -330], size: 80 }),
      }),
      says: ['talk1', '粥一开，室友全醒了'],
    },
    {
      id: 7,
      tips: '拖动钱到洗衣机',
      stands: [275, FRONT],
      reach: [150, 170],
      was: ['washingMachine', 135],
      becomes: group({
        machine: picture('washingMachine', { stands: [275, FRONT], size: 135, angle: 6 }),
        bubbles: picture('bubbles', { at: [330, -290], size: 70 }),
      }),
      says: ['talk1', '它也冷得直发抖'],
    },
    { id: 9, errorTips: '您已游戏失败，五个灯全亮时不能再插电器', says: ['talk1', '全楼都黑了，好像是我'] },
  ],
  body: {
    mainSk: figure(girl, { at: [-90, FRONT], scale: 0.62 }),
    dark: cover({ opacity: 190, hidden }),
  },
});
