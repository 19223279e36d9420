// A barbecue stall has lost its prices, but each of them stands in the dish's name. Snacks are 零食, so they cost nothing,
// and what costs a hundred million is paid in as many parts.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  component,
  figure,
  group,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [COLUMNS, ACROSS, DOWN] = [6, 117, 112];
const slate = drawing(
  () => rect(0, 0, 736, 370, '#a06a3c', 22) + rect(14, 14, 708, 342, '#2f5d50', 14),
  () => ({ x: 0, y: 0, width: 736, height: 370 }),
);
const chalk = drawing(
  () => dot(50, 50, 44, '#3c7263', 'stroke="#dff2ea" stroke-width="3" stroke-dasharray="11 9"'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

const grill = (coals: string) =>
  drawing(
    () =>
      rect(20, 60, 12, 90, '#4a4458') +
      rect(188, 60, 12, 90, '#4a4458') +
      rect(0, 24, 220, 46, '#5d566e', 8) +
      rect(8, 18, 204, 12, coals, 6) +
      repeat(
        6,
        i => rect(16 + i * 34, 0, 8, 40, '#c9935a', 3) + rect(11 + i * 34, 2, 18, 22, i % 2 ? '#b5523a' : '#8fbf55', 6),
      ),
    () => ({ x: 0, y: 0, width: 220, height: 150 }),
  );

const chicken = drawProp('roastChicken');
/** Cut through the middle. */
const HALF_CHICKEN = drawing(
  () => {
    const { x, y, width, height } = chicken.box();
    const half = `${x} ${y} ${width / 2} ${height}`;
    return (
      `<svg x="${x}" y="${y}" width="${width / 2}" height="${height}" viewBox="${half}">${chicken.svg()}</svg>` +
      oval(x + width / 2, y + height * 0.46, width * 0.07, height * 0.34, '#ffe3bd')
    );
  },
  () => {
    const { x, y, width, height } = chicken.box();
    return { x, y, width: width * 0.58, height };
  },
);
/** Without a bone. */
const CHICKEN_FOOT = drawing(
  () =>
    ['50,104 50,58', '50,58 22,44 12,18', '50,58 50,28 50,8', '50,58 78,44 88,18', '52,78 76,84']
      .map(toe => line(toe, '#e9a05c', 18))
      .join('') +
    line('46,98 46,62', '#f7c48d', 5) +
    dot(30, 42, 4, '#d93a2b') +
    dot(58, 70, 4, '#d93a2b') +
    dot(72, 42, 4, '#d93a2b'),
  () => ({ x: 0, y: 0, width: 100, height: 114 }),
);

/** Browned outside, and still pink in the middle. */
const STEAK = drawing(
  () =>
    shape('8,44 30,10 72,8 96,34 88,72 52,88 16,78', '#6b3a24') +
    shape('15,45 34,18 70,15 88,36 81,66 52,79 22,71', '#a35a3a') +
    shape('32,46 46,32 66,32 74,44 66,58 48,62', '#f08a83') +
    line('26,34 44,20', '#5a2f1c', 5) +
    line('22,60 34,70', '#5a2f1c', 5) +
    line('66,72 84,52', '#5a2f1c', 5),
  () => ({ x: 0, y: 0, width: 100, height: 94 }),
);
/** Whoever counts its arms finds eight. */
const OCTOPUS = drawing(
  () =>
    [
      '34,52 14,46 4,58',
      '36,56 18,62 8,80',
      '40,58 30,74 24,96',
      '46,60 44,78 42,98',
      '54,60 56,78 58,98',
      '60,58 70,74 76,96',
      '64,56 82,62 92,80',
      '66,52 86,46 96,58',
    ]
      .map(arm => line(arm, '#e8553f', 8))
      .join('') +
    oval(50, 32, 28, 31, '#ff8255') +
    dot(40, 38, 5, '#402a32') +
    dot(60, 38, 5, '#402a32'),
  () => ({ x: 0, y: 0, width: 100, height: 102 }),
);
const CARVED_BONE = collage(
  ['icon:meat-on-bone', 0, 0, 100],
  [drawing(() => line('0,0 18,0', '#402a32', 5)), 31, -31, 20, 45],
);

/** They lie in the tray as they came out of the box. */
const spot = (id: number) => ((id * 7) % 16) + 1;
const tray = drawing(
  () => rect(0, 0, 750, 244, '#a06a3c', 16) + rect(10, 10, 730, 224, '#f6e3c3', 10),
  () => ({ x: 0, y: 0, width: 750, height: 244 }),
);

const dish = <const Id extends number>(id: Id, name: string, icon: Art | PropName, price: string, says: string) => ({
  id,
  name,
  icon,
  hint: price,
  tip: `拖动${name}到${price}`,
  at: [(((id - 1) % COLUMNS) - (id > 12 ? 1.5 : 2.5)) * ACROSS, 216 - Math.floor((id - 1) / COLUMNS) * DOWN] as const,
  size: 78,
  empty: chalk,
  lies: [-326 + ((spot(id) - 1) % 8) * 93, -458 - Math.floor((spot(id) - 1) / 8) * 118] as const,
  inHand: 56,
  isNamed: true as const,
  hidden: true,
  lifted: says,
});

/** What the owner says of each dish when its price is right, and in turn how he begins. */
const SOLD = [
  '白拿也得排队',
  '另外半只在隔壁桌',
  '二字骨还没长出来',
  '谁也别想单飞',
  '鱼说它没见过三文钱',
  '闰年也不加价',
  '六花的还在长膘',
  '牛说跟你就七分熟',
  '握手得握八回',
  '割完还会长',
  '少一样就叫九全',
  '第十三香我也没闻到',
  '翻到哪折个角',
  '吃到顶层能看海',
  '计算器没那么多零',
  '鸡也在找那根骨头',
];
const praises = Object.fromEntries(
  ['对', '行', '没错'].flatMap((praise, turn) =>
    SOLD.map((joke, i) => [`praise${turn + 1}_${i + 1}`, ['owner', `${praise}，${joke}`] as const]),
  ),
);

export default placing({
  id: 24140,
  component: 'PlacingLevelBase',
  name: '烧烤摊报菜价',
  title: '点开箱子标菜价',
  levelType: '动脑',
  cardVoice: 'man',
  loses: { at: 3 },
  TimerNum: 240,
  view: { at: [0, -320], width: 740 },
  bubbles: {
    owner: { at: [-220, -275], voice: 'man' },
    guest: { at: [150, -255], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['owner', '价目表烤糊了，我光记得菜名'],
    opened: ['owner', '菜名是爷爷起的，他也老忘价'],
    ...praises,
    wrong1: ['owner', '爷爷听了得骂我，再念念菜名'],
    wrong2: ['owner', '又错，隔壁摊派你来的吧'],
    wrong3: ['owner', '收摊，炉子都气灭了'],
    lose: ['owner', '这么卖，明天我去给你打工'],
    win: ['guest', '老板，零食来一百份'],
    win2: ['owner', '谁点份意大利面吧，求你们了'],
    win3: ['guest', '我点，分一亿期，先付一块'],
  },
  hints: { letters: 28, width: 116, color: '#ffe79a', rim: '#2f5d50' },
  vain: { else: ['owner', '放到黑板的圈里'] },
  behind: {
    street: picture(backdrop('street', 'night')),
    slate: picture(slate, { at: [0, 85] }),
    chef: figure(
      person('chef', {
        acts: {
          at_wrong3: { motion: 'still', mood: 'angry' },
          at_win: { motion: 'still', mood: 'shocked' },
          at_win2: { motion: 'cry', mood: 'cry' },
          at_win3: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-250, -505], scale: 0.45 },
    ),
    before_wrong3: group({
      grill: picture(grill('#ff8a3d'), { at: [-60, -390] }),
      smoke: picture('smoke', { at: [-60, -272], size: 80, opacity: 150 }),
    }),
    after_wrong3: picture(grill('#3a3548'), { at: [-60, -390], hidden: true }),
    girl: figure(
      person('schoolgirl', {
        mood: 'hungry',
        slots: { after_win3: { icon: 'coin', at: 'handLeft', size: 80, hidden: true } },
        acts: { at_win: { motion: 'jump', mood: 'joy' }, at_win3: { motion: 'happy', mood: 'smug' } },
      }),
      {
        at: [180, -490],
        scale: 0.62,
      },
    ),
    boy: figure(person('schoolboy', { acts: { at_win: { motion: 'clap', mood: 'joy' } } }), {
      at: [300, -490],
      scale: 0.62,
    }),
  },
  before: {
    tray: picture(tray, { at: [0, -545] }),
    before_opened: group({
      box: touched('icon:package', {
        at: [66, -402],
        size: 124,
        has: [component('NodeAnimation', { motion: 'beat', size: 15, seconds: 0.4 })],
      }),
    }),
  },
  cards: [
    dish(1, '零食', 'snackBag', '0元', '零食零食，收钱就不对了'),
    dish(2, '半只鸡', HALF_CHICKEN, '5毛', '整只才一块，谁让你点半只'),
    dish(3, '一字骨', CARVED_BONE, '1元', '骨头上真有个一，是我刻的'),
    dish(4, '双拼肠', collage(['sausage', 0, 0, 90], ['sausage', 6, 34, 90]), '2元', '两根都想当老大，只好一样贵'),
    dish(5, '三文鱼', 'steamedFish', '3元', '以前只收三文，现在涨价了'),
    dish(6, '四季豆', 'icon:pea-pod', '4元', '一季一块，冬天那块最甜'),
    dish(7, '五花肉', 'icon:bacon', '5元', '五块一份，花不收钱'),
    dish(8, '七分熟牛排', STEAK, '7元', '烤到全熟，得再加三块'),
    dish(9, '八爪鱼', OCTOPUS, '8元', '一只爪一块，它自己数的'),
    dish(10, '韭菜', 'springOnion', '9元', '念一遍，你就知道多少钱'),
    dish(11, '十全大补汤', 'soup', '10元', '喝完还虚，再来十块的'),
    dish(12, '十三香龙虾', 'icon:lobster', '13元', '少闻到一香，退你一块'),
    dish(13, '百叶豆腐', 'tofu', '100元', '一百叶，不信您翻翻'),
    dish(14, '千层饼', 'icon:pancakes', '1000元', '一层一块，良心价'),
    dish(15, '意大利面', 'icon:spaghetti', '1亿', '亿大利面，分期也行'),
    dish(16, '无骨鸡爪', CHICKEN_FOOT, '无价', '连骨头都没有，哪来的价'),
  ],
});
