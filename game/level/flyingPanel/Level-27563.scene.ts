// She is locked out in her pyjamas before her divorce, and a gale brings her whatever the neighbours have hung out.
// He would like to stay married.

import { path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

const SKIRT = { color: 'wine', length: 0.5, flare: 16, folds: 3 } as const;
const SHORTS = { color: 'green', length: 0.4, flare: 16, print: 'dots' } as const;

const woman = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    kuzi: { wear: 'trousers', color: 'yellow', print: 'dots', ease: 5, flare: 7 },
    yifu: { wear: 'top', color: 'yellow', print: 'dots', sleeve: 'long', loose: 0.6, collar: 'white' },
  },
  acts: {
    at_start: { motion: 'knock', mood: 'shocked' },
    at_start_2: { motion: 'scared', mood: 'worried' },
    at_start_3: { motion: 'point', mood: 'happy' },
    at_spoilt: { motion: 'still', mood: 'worried' },
    at_over: { motion: 'drive', mood: 'joy' },
    at_won: { motion: 'handsOnHips', mood: 'smug' },
    at_lost: { motion: 'point', mood: 'smug' },
  },
});
const husband = person('man', {
  wears: 'suit',
  acts: {
    at_won: { motion: 'lookAround', mood: 'bored' },
    at_won_3: { motion: 'pray', mood: 'love' },
    at_won_4: { motion: 'scared', mood: 'shocked' },
    at_lost_2: { motion: 'laugh', mood: 'smug' },
  },
});
/** Neighbours without their wig, skirt and shoe. */
const robbed = [
  person('man', { wears: 'tshirt', color: 'green', hair: 'none', mood: 'angry' }),
  person('woman', { wears: 'pyjamas', color: 'pink', hair: 'bob', mood: 'angry' }),
  person('man', { wears: 'shorts', color: 'red', hair: 'spiky', mood: 'angry' }),
];
const peg = drawing(
  () => rect(0, 0, 15, 92, '#e3b377', 6) + rect(18, 0, 15, 92, '#c98f50', 6) + rect(-4, 36, 41, 12, '#8a93a0', 4),
  () => ({ x: -4, y: 0, width: 41, height: 92 }),
);
/** Her house, in a row with the shops. */
const house = drawing(
  () =>
    path('M-12 52L24 0L296 0L332 52z', '#b8705c') + rect(0, 50, 320, 400, '#f0dcc0') + rect(0, 438, 320, 12, '#cdb496'),
  () => ({ x: -12, y: 0, width: 344, height: 450 }),
);
const blows = component('NodeAnimation', { motion: 'float', size: 26, seconds: 1.6 });
const swings = component('NodeAnimation', { motion: 'swing', size: 14, seconds: 1.2 });

export default dressUpScene({
  id: 27563,
  loses: BY_PANELS,
  name: '飞来的新衣服',
  title: '捡风吹来的衣服去离婚',
  set: { doubleTapSeconds: 0.6, flightSeconds: 6 },
  levelType: '变美',
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nv_talk2: { at: [-170, 20], who: 'jiesuan_nv' },
    nan_talk: { at: [200, 65], who: 'jiesuan3', tail: 'right' },
  },
  speaks: 'nv_talk',
  waits: true,
  lines: {
    start: ['nv_talk', '坏了，风把门关上了'],
    start_2: ['nv_talk', '半小时后去离婚，我还穿着睡衣'],
    start_3: ['nv_talk', '楼上飞衣服了，九样都别穿错'],
    over: ['nv_talk', '顺风，我先走了'],
    won: ['nan_talk', '美女，排队去，我等我老婆'],
    won_2: ['nv_talk2', '我就是'],
    won_3: ['nan_talk', '那咱不离了，行不行'],
    won_4: ['nv_talk2', '行，后面排队的，是来要衣服的'],
    lost: ['nv_talk2', '签吧，后悔也晚了'],
    lost_2: ['nan_talk', '风刮来的都敢穿，我不后悔'],
    spoilt: ['nv_talk', '错了一样，今天丢人丢定了'],
    nothing: ['nv_talk', '光站着，两件都飞走了，追不回来'],
  },
  steps: [
    {
      asks: '风里有个东西扑着翅膀，抓来扎头发',
      left: ['袜子', 'icon:socks', '味道比风还大', { icon: 'socks', at: 'head', size: 110, dx: 40 }],
      right: ['蝴蝶结', 'icon:ribbon', '难怪会飞，是只蝴蝶', { look: 'bowHat', color: 'red' }],
      answer: 'right',
    },
    {
      asks: '头发得藏好，进门还要摘帽子',
      left: ['假发', 'wig', '五楼王叔正扒着窗户喊呢', { hair: 'wavy', color: 'chestnut' }, ['hair']],
      right: ['草帽', 'head', '进门一摘，鸟窝还在', { look: 'strawHat' }, ['蝴蝶结']],
      answer: 'left',
    },
    {
      asks: '嘴得是红的，脸可不能红',
      left: ['辣椒酱', 'chilliJar', '嘴红了，脸比嘴还红', [{ look: 'facePaint' }, { look: 'sweat' }]],
      right: ['口红', 'lipstick', '没盖盖子，自己画我嘴上了', { look: 'lipstick' }],
      answer: 'right',
    },
    {
      asks: '他说话声小，耳边别太吵',
      left: [
        '晾衣夹',
        peg,
        '夹得真紧，耳朵都精神了',
        [
          { icon: peg, at: 'head', size: 50, dx: -72, dy: 96 },
          { icon: peg, at: 'head', size: 50, dx: 72, dy: 96 },
        ],
      ],
      right: [
        '铃铛',
        'icon:bell',
        '一走一响，像丢了的羊',
        [
          { icon: 'bell', at: 'head', size: 62, dx: -66, dy: 50 },
          { icon: 'bell', at: 'head', size: 62, dx: 66, dy: 50 },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '小圆点得遮住，手还得有地方插',
      left: ['红披风', drawProp('cape', { color: 'red' }), '真威风，就是手没地方插', { look: 'cape', color: 'red' }],
      right: [
        '小外套',
        outfit('coat', { color: 'navy' }),
        '兜里有张纸条，写着老婆别走',
        { wear: 'coat', color: 'navy' },
        ['yifu'],
      ],
      answer: 'right',
    },
    {
      asks: '换一条，别让一楼大爷认出来',
      hides: ['kuzi'],
      left: ['裙子', outfit('skirt', SKIRT), '八楼的，风送货上门', { wear: 'skirt', ...SKIRT }],
      right: [
        '大裤衩',
        drawProp('shorts', { color: 'green' }),
        '大爷在后面喊，那是我的',
        { wear: 'trousers', ...SHORTS },
      ],
      answer: 'left',
    },
    {
      asks: '得比他高半头，还得站得住',
      hides: ['shoes'],
      left: [
        '溜冰鞋',
        'icon:roller-skate',
        '是高了，可我停不下来',
        [
          { icon: 'roller-skate', at: 'feet', size: 78, dx: -34 },
          { icon: 'roller-skate', at: 'feet', size: 78, dx: 34 },
        ],
      ],
      right: [
        '高跟鞋',
        drawProp('highHeel', { color: 'wine' }),
        '一只三楼，一只六楼，正好一双',
        { shoes: 'heels', color: 'wine' },
      ],
      answer: 'right',
    },
    {
      asks: '两个袋子都不像样，中间夹着啥',
      left: [
        '垃圾袋',
        'rubbishBag',
        '提着它，保安给我指了个桶',
        { icon: 'draw:rubbishBag', at: 'handRight', size: 120 },
      ],
      right: ['塑料袋', 'plasticBag', '里面还有两根葱', { icon: 'draw:plasticBag', at: 'handRight', size: 110 }],
      third: [
        '包和结婚证',
        collage([drawProp('certificate', { wedding: 1 }), -38, 26, 84], ['icon:handbag', 26, -14, 110]),
        '证也夹在里面，风比我还急',
        [
          { icon: 'handbag', at: 'handRight', size: 120 },
          { icon: 'draw:certificate', at: 'handLeft', size: 90, drawn: { wedding: true } },
        ],
      ],
      opening: 'split',
      answer: 'third',
    },
    {
      asks: '走着去输气势，钥匙按一下没反应',
      left: ['自行车', 'icon:bicycle', '车飞来了，铃铛还在天上'],
      right: ['车钥匙', 'icon:key', '光有钥匙，车还没按出来', { icon: 'key', at: 'chest', size: 80 }],
      third: ['跑车', 'icon:racing-car', '七楼小伙的，油是满的'],
      opening: 'doubleRight',
      tip: '双击车钥匙',
      answer: 'third',
    },
  ],
  s1: {
    street: picture(backdrop('street')),
    house: picture(house, { at: [-245, -110] }),
    door: picture('door', { stands: [-270, -330], size: 190 }),
    wind1: picture('wind', { at: [240, -90], size: 190, has: [blows] }),
    wind2: picture('wind', { at: [-120, 40], size: 170, has: [blows] }),
    shirt: picture('icon:t-shirt', { at: [290, 90], size: 90, angle: 20, has: [swings] }),
    trousers: picture('icon:jeans', { at: [-300, 130], size: 90, angle: -24, has: [swings] }),
    nv: figure(woman, { at: [0, -540] }),
    after_9_0: picture('icon:racing-car', { stands: [-75, -575], size: 660, hidden: true }),
    after_9_1: picture('icon:bicycle', { stands: [10, -600], size: 330, hidden: true }),
  },
  s2: {
    office: picture(backdrop('office')),
    after_won_4: group(
      Object.fromEntries(
        robbed.map((who, i) => [`lin${i}`, figure(who, { at: [-30 + i * 72, -450 + i * 8], scale: 0.62 })]),
      ),
      { hidden: true },
    ),
    jiesuan3: figure(husband, { at: [215, -540], scale: 0.9 }),
    jiesuan_nv: figure(woman, { at: [-170, -540], scale: 1 }),
  },
});
