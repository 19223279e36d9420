// A cat sits on a cloud, and a boy promises to fetch it. All he needs is to be lighter than air.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { gateRunnerScene } from './gateRunner.scene.ts';
import type { Run } from './run.ts';

/** Above his head, in a bunch. */
const balloon = (dx: number, dy: number) =>
  ({ icon: 'balloon', at: 'behind', size: 150, dx, dy: dy - 230, hidden: true }) as const;
const VEST = { sleeve: 'none', neck: 'strap', color: 'sky' } as const;
const boy = person('boy', {
  slots: {
    qiqiu1: balloon(50, 30),
    qiqiu2: balloon(-55, 25),
    qiqiu3: balloon(0, -20),
    qiqiu4: balloon(95, -30),
    qiqiu5: balloon(-95, -35),
    qiqiu6: balloon(25, -75),
    tie: { icon: 'adhesive-bandage', at: 'behind', size: 64, dx: 55, dy: -220, hidden: true },
    beixin: { wear: 'top', ...VEST, hidden: true },
    qiuku: { wear: 'trousers', color: 'grey', hidden: true },
    duanku: { wear: 'shorts', color: 'navy', hidden: true },
    gezi: { icon: 'dove', at: 'handLeft', size: 110, hidden: true },
    fengshan: { icon: 'draw:fan', at: 'feet', size: 150, hidden: true },
    shanzi: { icon: 'rocket', at: 'behind', size: 260, hidden: true },
  },
  acts: { animation3: { motion: 'dangle', mood: 'happy' }, late: { motion: 'think', mood: 'shy' } },
});
/** Above the trees. */
const blue = drawing(
  () => rect(0, 0, 1000, 2000, '#c5e7f9'),
  () => ({ x: 0, y: 0, width: 1000, height: 2000 }),
);
const girl = person('girl', { mood: 'cry', acts: { pa: { motion: 'happy', mood: 'joy' } } });
const cat = animal('cat', { mood: 'smug', slots: { mojing: { look: 'sunglasses' } } });

const CLOUD = drawProp('cloud', { color: 'white' });
const BUNCH = collage(
  ['icon:balloon', -44, 6, 84],
  ['icon:balloon', 46, 2, 84],
  ['icon:balloon', -20, 44, 84],
  ['icon:balloon', 24, 40, 84],
  ['icon:balloon', 0, -4, 84],
);
const floats = component('NodeAnimation', { size: 10, seconds: 3 });

const run: Run = {
  from: 0,
  goal: 0,
  unit: 2,
  units: {},
  sums: 'scaled',
  steps: 9,
  wears: {},
  looks: [],
  isSomebodyElse: false,
  drops: {},
  idle: {},
  hintsFirst: true,
  runsOn: false,
  seconds: 0,
};

export default gateRunnerScene({
  id: 29001,
  name: '左边还是右边',
  title: '飞上云救小猫',
  run,
  levelType: '动脑',
  view: { at: [0, -190], width: 640 },
  bubbles: {
    talkGirl: { at: [-150, -120], who: 'nv', mood: 'cry' },
    talkBoy: { at: [130, -110], who: 'nan', tail: 'right' },
    talkRoad: { at: [0, -235], who: 'jiuyuan' },
    talkRun: { at: [0, -130], who: 'jiuyuan' },
    talkCat: { at: [60, 210], who: 'sunbather', voice: 'oldMan', mood: 'smug' },
    talkCatDown: { at: [265, -45], who: 'back', tail: 'right', voice: 'oldMan', mood: 'smug' },
  },
  lines: {
    start1: ['talkGirl', '我的猫跑到云上去了'],
    start2: ['talkBoy', '小事，我飞上去接它'],
    start: ['talkRoad', '六块牌子，哪个帮我飞就选哪个'],
    '1': ['talkRoad', '按住我拉过去，站哪边拿哪边'],
    nothing: ['talkRun', '站中间啥也没拿到，光吹风了'],
    '1_1': ['talkRun', '老板说全拿走，他想下班'],
    '1_2': ['talkRoad', '保龄球也是球，就是不飞'],
    '3': ['talkRun', '脚离地了，穿得越少飞得越高'],
    '3_1': ['talkRun', '轻了两斤，就是有点冷'],
    '3_2': ['talkRun', '我妈说了，上天也得穿秋裤'],
    '5_1': ['talkRun', '鸽子说它顺路'],
    '5_2': ['talkRun', '吃饱了，飞不动了'],
    '7_1': ['talkRun', '漏气的地方贴好了'],
    '7_2': ['talkRun', '我不怕打针，气球怕'],
    '8_1': ['talkRun', '风从屁股底下来，真稳'],
    '8_2': ['talkRun', '凉快了，气球也缩了'],
    '9': ['talkRun', '就差一口气，别让糖掉进可乐呀'],
    '9_0': ['talkRun', '糖扔进可乐，抓稳呀'],
    '9_1': ['talkRun', '喝完打了个嗝，一点没升高'],
    '9_2': ['talkRun', '嘴里凉凉的，人还在老地方'],
    short: ['talkRun', '火箭够劲，可前头拿错过东西'],
    win: ['talkCat', '我在晒太阳，你上来干嘛'],
    fail: ['talkCatDown', '等你半天，我自己下来了'],
  },
  counts: 'icon:balloon',
  good: { 气球: 'icon:balloon', 羽毛: 'icon:feather' },
  bad: { 仙人掌: 'icon:cactus', 哑铃: 'dumbbell' },
  stages: [
    { right: ['整摊气球', BUNCH, '+20'], wrong: ['保龄球', 'icon:bowling', '-5'] },
    {
      falls: [3, 2],
      right: ['背心', outfit('top', VEST), '+8'],
      wrong: ['秋裤', outfit('trousers', { color: 'grey' }), '-8'],
    },
    { falls: [3, 3], right: ['鸽子', 'icon:dove', '+10'], wrong: ['火锅', 'hotpot', '-20'] },
    { falls: [4, 3], right: ['创可贴', 'icon:adhesive-bandage', '+6'], wrong: ['打针', 'icon:syringe', '-10'] },
    { right: ['电风扇', 'fan', '5*4'], wrong: ['空调', 'airConditioner', '/2'] },
    {
      right: ['可乐', 'icon:cup-with-straw', '+1'],
      wrong: ['薄荷糖', 'icon:candy', '+1'],
      both: ['可乐火箭', 'icon:rocket', '5!'],
    },
  ],
  road: {
    // It sinks while he rises.
    land: group({
      air: picture(blue, { at: [0, 1500] }),
      cloud1: picture(CLOUD, { at: [-230, 800], size: 260 }),
      cloud2: picture(CLOUD, { at: [200, 1060], size: 300 }),
      cloud3: picture(CLOUD, { at: [-120, 1330], size: 280 }),
      park: picture(backdrop('park', 'sunless')),
    }),
  },
  role: { jiuyuan: figure(boy, { scale: 0.95 }) },
  game: {
    map1: group({
      meadow: picture(backdrop('park')),
      cloud: group(
        {
          puff: picture(CLOUD, { size: 330 }),
          kitten: figure(cat, { at: [0, 20], scale: 0.5 }),
        },
        { at: [60, 140], has: [floats] },
      ),
      kaichang: group({
        nv: figure(girl, { at: [-170, -480] }),
        nan: figure(boy, { at: [150, -480] }),
      }),
      home: group(
        {
          happy: figure(girl, { at: [-170, -480], starts: 'pa' }),
          late: figure(boy, { at: [60, -480], starts: 'late' }),
          back: figure(cat, { at: [265, -290], scale: 0.6 }),
        },
        { hidden: true },
      ),
    }),
    map3: group(
      {
        sky: picture(backdrop('cliff')),
        bed: picture(CLOUD, { at: [40, -190], size: 700 }),
        sunbather: figure(cat, { at: [80, -60], scale: 0.8 }),
        arrived: figure(boy, { at: [-215, -300] }),
      },
      { hidden: true },
    ),
  },
});
