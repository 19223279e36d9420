// A rich woman courts a young man with land and gold. He takes it all,
// and then he takes a look at her. She had better be ready by then. He only wants to get away from his mother's fields.
// All her presents smell of fields, too, and the gold chain was a cow's. The last one isn't among them: her guard wears it.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from '../../level/propBox/propBox.scene.ts';

const hidden = true;
/** The floor and the wall on the left. */
const LEFT = ['fangjian', 'window'] as const;
const ROW = -520;
const SHELF = -622;
const carKey = drawing(
  () =>
    line('0,26 0,92', '#b9b3c9', 16) +
    line('10,60 10,84', '#b9b3c9', 8) +
    rect(-30, -52, 60, 86, '#3b3552', 18) +
    rect(-12, -36, 24, 16, '#7fd68f', 5) +
    rect(-12, -12, 24, 16, '#f0525f', 5) +
    dot(0, -62, 12, 'none', 'stroke="#b9b3c9" stroke-width="6"'),
);
/** It rings when he walks. Somebody else wore it before him. */
const chain = drawing(
  () =>
    repeat(13, (_, share) => {
      const at = Math.PI * share;
      return dot(Math.cos(at) * 56, -Math.sin(at) * -54 - 30, 8, (share * 12) % 2 ? '#f5b82e' : '#ffd976');
    }) +
    shape('-16,22,0.2 16,22,0.2 24,58 32,68,0 -32,68,0 -24,58', '#e09a1c') +
    rect(-34, 64, 68, 10, '#b97710', 5) +
    dot(0, 80, 9, '#8a5410'),
);
const ginseng = drawing(
  () =>
    [-1, 1]
      .map(
        side =>
          line(`0,10 ${side * 26},52 ${side * 20},92`, '#e3c592', 17) +
          line(`${side * 20},88 ${side * 34},118`, '#c9a468', 4) +
          line(`${side * 20},88 ${side * 8},120`, '#c9a468', 4) +
          line(`${side * 14},-18 ${side * 44},-6 ${side * 56},22`, '#e3c592', 10) +
          line(`${side * 54},18 ${side * 70},40`, '#c9a468', 4) +
          oval(side * 30, -78, 26, 12, '#3f9150'),
      )
      .join('') +
    oval(0, 0, 25, 38, '#e3c592') +
    line('-12,-12 10,-12', '#c9a468', 3) +
    line('-14,6 12,6', '#c9a468', 3) +
    line('0,-34 0,-84', '#3f9150', 7) +
    [-12, 0, 12].map((x, i) => dot(x, -96 - (i % 2) * 12, 9, '#e0404d')).join(''),
);
const treadmill = drawing(
  () =>
    line('-100,52 -100,70', '#3b3552', 14) +
    line('92,52 92,70', '#3b3552', 14) +
    rect(-124, 26, 240, 34, '#55506e', 14) +
    rect(-112, 18, 190, 18, '#2b2740', 9) +
    repeat(6, i => rect(-98 + i * 30, 22, 12, 8, '#8f8aa8', 3)) +
    line('92,34 72,-104', '#8f8aa8', 16) +
    line('76,-70 -6,-62', '#f0525f', 13) +
    rect(22, -132, 92, 44, '#3b3552', 10) +
    rect(30, -124, 76, 28, '#7fd68f', 5),
);
/** On the field outside. */
const sale = drawing(
  () =>
    rect(-6, 20, 12, 60, '#8a5a35') +
    rect(-62, -42, 124, 72, '#fff6dc', 8) +
    written('卖地', -54, -38, 108, 64, '#b3273e'),
);
const SUIT = { wear: 'suit', color: 'navy' } as const;
/** It leaves room for her stockings. */
const gown = { wear: 'evening', color: 'purple', length: 0.6 } as const;
const STOCKINGS = { look: 'tights' } as const;
const TOES = { shoes: 'loafers', color: 'black' } as const;

const lady = person('woman', {
  hair: 'curly',
  wears: 'nothing',
  shoes: 'none',
  mood: 'love',
  slots: {
    before_9: { body: 'fat' },
    after_9: { body: 'slim', hidden },
    yi: { ...gown, build: 'fat' },
    yi2: { ...gown, build: 'slim', hidden },
    before_8: { look: 'dirty' },
    wa: { ...STOCKINGS, build: 'fat', hidden },
    jiao: { ...TOES, build: 'fat', hidden },
    wa2: { ...STOCKINGS, build: 'slim', hidden },
    jiao2: { ...TOES, build: 'slim', hidden },
    drag5: { icon: 'closed-book', at: 'handRight', size: 80 },
  },
  acts: {
    while: { motion: 'give', mood: 'happy' },
    at_win: { motion: 'happy', mood: 'love' },
    at_win2: { motion: 'give', mood: 'joy' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const boy = person('man', {
  wears: 'tshirt',
  color: 'white',
  mood: 'shy',
  slots: {
    after_2: { icon: carKey, at: 'handRight', size: 70, hidden },
    after_4: { icon: chain, at: 'neck', size: 110, dy: 12, z: 66, hidden },
    after_10: { ...SUIT, hidden },
    hat: { look: 'strawHat', hidden },
  },
  acts: {
    while: { motion: 'still', mood: 'joy' },
    at_win: { motion: 'bow', mood: 'love' },
    at_win2: { motion: 'still', mood: 'shocked', shows: ['hat'] },
    at_win3: { motion: 'still', mood: 'shocked', shows: ['hat'] },
    at_lose: { motion: 'run', mood: 'scared' },
  },
});
const guard = person('boss', {
  wears: 'pyjamas',
  color: 'pink',
  slots: { glasses: { look: 'sunglasses' }, before_3: SUIT, drag10: { ...SUIT, hidden } },
});

export default propBoxScene({
  id: 26120,
  name: '富婆追我三条街',
  title: '帮富婆追到小伙子',
  sounds: { works: { sound: 'done' } },
  loses: { at: 'end', seconds: 180 },
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -112], width: 750 },
  bubbles: {
    talk1: { at: [-120, 60], who: 'nan1' },
    talk2: { at: [110, 60], who: 'fupo', tail: 'right' },
  },
  lines: {
    start: ['talk1', '姐，我妈喊我回家种地，我才不回'],
    start2: ['talk2', '收完礼就跟姐走，姐得先打扮好'],
    wish_7: ['talk2', '地上凉，姐的鞋陷泥里了'],
    wish_8: ['talk2', '这张脸，得好好补补'],
    wish_9: ['talk2', '过了个冬，裙子咋缩水了'],
    wish_10: ['talk1', '穿这身，我妈老远就认出我'],
    late: ['talk1', '我妈喊我回家了'],
    lose: ['talk1', '姐，您还没收拾好，我妈到楼下了'],
    win: ['talk1', '姐，以后我跟您干了'],
    win2: ['talk2', '太好了，明早五点咱下地'],
    win3: ['talk2', '铃铛别摘，牛只认这个响'],
  },
  vain: {
    nan1: {
      drag1: ['talk1', '太沉，揣兜里裤子都掉'],
      drag3: ['talk1', '现金呀，我妈见一张收一张'],
      drag5: ['talk1', '房产证别给我，我爱丢东西'],
      drag6: ['talk1', '这么大，抱着就没手拆了'],
      drag7: ['talk1', '我有鞋穿，光脚的先来'],
      drag8: ['talk1', '我二十出头，补啥呀'],
      drag9: ['talk1', '我追公交都不用练'],
    },
    fupo: {
      drag1: ['talk2', '金条我有，都拿来压咸菜'],
      drag2: ['talk2', '我开惯了，一小时八公里'],
      drag4: ['talk2', '我家那位戴过的，我嫌吵'],
      drag5: ['talk2', '房子是给他的，我天天在外头'],
      drag6: ['talk2', '哪有自己拆自己送的礼'],
      drag10: ['talk2', '我穿这个，弯不下腰'],
    },
    fangjian: {
      drag9: ['talk1', '我又不胖，放这儿也是晾衣服'],
    },
    xiangzi: { brought: ['talk2', '箱子塞满了，再塞就弹开了'] },
    after_xiangzi: ['talk2', '这箱只装现金，别的装不下'],
    baobiao: { brought: ['talk2', '他不用送，他只管拎东西'] },
    before_3: { baobiao: { else: ['talk2', '等地买下来，他这身就用不着了'] } },
    brought: ['talk2', '这个，不是往这儿送的'],
  },
  openers: {
    xiangzi: {
      by: 'down',
      was: 'suitcase',
      now: drawProp('suitcase', { open: 1, inside: ['banknotes', 'banknotes', 'banknotes'] }),
      stands: [300, -440],
      size: 184,
      front: true,
      says: ['talk2', '开箱，都是现金，花不完'],
    },
  },
  things: {
    drag1: { what: drawProp('goldBar'), at: [-310, ROW], size: 95 },
    drag2: { what: carKey, at: [-200, ROW], size: 84 },
    drag3: { what: 'banknotes', at: [300, -385], size: 95, behind: 'xiangzi' },
    drag4: { what: chain, at: [-90, ROW], size: 90 },
    drag5: { what: 'icon:closed-book', at: [45, -235], size: 90, worn: true },
    drag6: { what: 'gift', at: [20, ROW], size: 95 },
    drag7: { what: drawProp('silkStockings', { color: 'black' }), at: [-310, SHELF + 10], size: 100 },
    drag8: { what: ginseng, at: [20, ROW], size: 125, behind: 6 },
    drag9: { what: treadmill, at: [160, SHELF + 42], size: 165 },
    drag10: { what: 'suit', at: [300, -225], size: 180, behind: 3, worn: true },
  },
  steps: [
    {
      id: 1,
      tips: '拖动金条到房间左边的桌脚',
      takes: 'drag1',
      onto: LEFT,
      says: ['talk1', '垫桌脚正好，我家桌子晃'],
    },
    { id: 2, tips: '拖动车钥匙给小伙子', takes: 'drag2', onto: 'nan1', says: ['talk1', '这车钥匙，咋一股柴油味'] },
    {
      id: 3,
      tips: '下滑箱子，|拖动现金到窗外',
      takes: 'drag3',
      onto: LEFT,
      says: ['talk1', '窗外的地，都归我了？'],
    },
    { id: 4, tips: '拖动项链给小伙子', takes: 'drag4', onto: 'nan1', says: ['talk1', '好沉，一走还叮当响'] },
    {
      id: 5,
      tips: '拖动富婆手里的房产证到房间左边',
      takes: 'drag5',
      onto: LEFT,
      says: ['talk1', '我租的这屋，房东是您呀'],
    },
    {
      id: 6,
      tips: '拖动礼盒到房间左边',
      takes: 'drag6',
      onto: LEFT,
      says: ['talk1', '里面还有根人参，胡子比我爷爷长'],
    },
    { id: 7, tips: '拖动袜子给富婆', takes: 'drag7', onto: 'fupo', says: ['talk2', '暖和，地里的蚂蚁进不来了'] },
    { id: 8, tips: '拖动人参给富婆', takes: 'drag8', onto: 'fupo', says: ['talk2', '人参真补，脸上的泥都补没了'] },
    { id: 9, tips: '拖动跑步机给富婆', takes: 'drag9', onto: 'fupo', says: ['talk2', '瘦了，跑步比锄地轻松'] },
    {
      id: 10,
      tips: '拖动保镖的西装给小伙子',
      takes: 'drag10',
      onto: 'nan1',
      says: ['talk1', '这西装，兜里咋全是菜籽'],
    },
  ],
  room: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-230, 200], size: 180 }),
    before_3: group({
      sale: picture(sale, { at: [-230, 172], size: 124 }),
    }),
    after_3: picture('icon:sheaf-of-rice', { at: [-230, 190], size: 110, hidden }),
    after_win2: group({ before_win3: picture('icon:tractor', { at: [-230, 196], size: 130 }) }, { hidden }),
    after_win3: picture('icon:cow-face', { at: [-230, 190], size: 130, hidden }),
  },
  game: {
    fangjian: group(
      {
        before_1: picture('table', { at: [15, -186], size: 160, angle: -8 }),
        after_1: group(
          {
            gold: picture(drawProp('goldBar'), { at: [70, -232], size: 60 }),
            table: picture('table', { stands: [15, -225], size: 160 }),
          },
          { hidden },
        ),
        after_5: picture('icon:closed-book', { at: [-25, -113], size: 60, hidden }),
        after_6: picture('gift', { at: [45, -103], size: 80, hidden }),
      },
      { at: [-300, -170], size: [185, 580], anchor: [75 / 185, 330 / 580] }, // down to the feet of the table
    ),
    nan1: figure(boy, { at: [-130, -440], scale: 0.9 }),
    baobiao: figure(guard, { at: [300, -400], scale: 0.72 }),
    fupo: figure(lady, { at: [110, -440], scale: [-0.9, 0.9] }),
  },
});
