// Nine fridges have come for the girls' dormitory, and since somebody has to carry them upstairs, nobody
// is strong any more. Things break in their gentle hands. Then a very large man knocks, with a jar.

import { dot, line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene, wallHole } from './seatedPair.scene.ts';

/** In the tiles, under her foot. */
const crack = {
  icon: drawing(
    () =>
      line('-80,4 -46,-8 -14,6 20,-6 50,8 84,0', '#4a3f5c', 7) +
      line('-46,-8 -62,-22', '#4a3f5c', 5) +
      line('-14,6 -28,24', '#4a3f5c', 5) +
      line('20,-6 40,-22', '#4a3f5c', 5) +
      line('50,8 62,24', '#4a3f5c', 5),
  ),
  at: 'feet',
  size: 210,
  dy: 85,
  z: -1,
} as const;
/** Of the compact. */
const lid = drawing(
  () => dot(0, 0, 42, '#ff7fa9') + dot(0, 0, 33, '#bdeaff') + line('-16,8 4,-16', '#fff', 8),
  () => ({ x: -44, y: -44, width: 88, height: 88 }),
);
const pan = drawing(
  () =>
    oval(0, 6, 52, 22, '#ff7fa9') +
    oval(0, 0, 52, 22, '#ff9dbf') +
    oval(0, -2, 40, 15, '#ffe0c8') +
    oval(14, -8, 20, 10, '#fff'),
  () => ({ x: -54, y: -24, width: 108, height: 54 }),
);
const halves = [
  { icon: lid, at: 'handLeft', size: 84 },
  { icon: pan, size: 98 },
] as const;
const fridges = Object.fromEntries(
  Array.from({ length: 9 }, (_, i) => [
    `bingxiang${i}`,
    picture('fridge', { stands: [i * 65 - 190, -222], size: 165 }),
  ]),
);

export default seatedPairScene({
  id: 30176,
  name: '谁是女汉子',
  title: '找出九个装柔弱的',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '你来扛',
  voice: 'girl',
  them: '两个女孩',
  right: '你是怎么发现我的',
  wrong: '不是的，我不是女汉子',
  host: {
    who: person('woman', {
      wears: 'cardigan',
      color: 'wine',
      hair: 'bun',
      acts: { at_win: { motion: 'clap', mood: 'joy' } },
    }),
    voice: 'woman',
    called: '宿管阿姨',
    scale: 0.78,
  },
  cast: [
    person('woman', { wears: 'sundress', color: 'pink', hair: 'twinTails' }),
    person('woman', { wears: 'sundress', color: 'sky', hair: 'long' }),
    person('woman', { wears: 'sundress', color: 'yellow', hair: 'braid' }),
  ],
  bubbles: {
    talk2: { at: [-170, 152], who: 'after_win2' },
    talk3: { at: [170, 152], who: 'after_win3', tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['host', '冰箱到楼下了，把女汉子挑出来扛', 2.5],
    start2: ['host', '昨天还掰手腕，今天都柔弱了'],
    lose: ['host', '冰箱等急了，自己坐电梯走了'],
    win: ['host', '九个人，一趟，上来九台冰箱，鼓掌'],
    win2: ['talk2', '姐，这罐头我拧不开'],
    win3: ['talk3', '拿来，你站远点'],
    warn_prop_10: ['host', '花别送，一送又娇滴滴了'],
  },
  openers: {
    chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' },
    bao: { by: 'up', was: 'icon:handbag', now: drawProp('icon:handbag', { open: 1 }), called: '包包' },
    dianshi: { by: 'double', was: 'television', now: drawProp('television', { snow: 1 }), called: '电视' },
    dong: {
      by: 'double',
      was: collage([wallHole, 0, 0, 100], ['icon:cockroach', 0, -10, 40]),
      now: wallHole,
      called: '墙洞',
      at: [-320, -183],
      size: 90,
    },
    chuang: {
      by: 'double',
      was: 'window',
      now: [drawProp('window', { open: 1 }), 168],
      called: '窗户',
      at: [-247, 194],
      size: 170,
    },
  },
  tests: [
    {
      id: 1,
      what: ['cup', '水杯'],
      says: ['host', '先喝口水'],
      first: ['still', 'neutral'],
      fake: ['still', 'shy', '好重呀，咦，怎么碎了', { icon: 'draw:shards', size: 98 }],
      real: ['drink', 'happy', '有点烫，我吹吹'],
      caught: '我就轻轻握了一下',
    },
    {
      id: 2,
      what: ['icon:screwdriver', '螺丝刀'],
      behind: 'chouti',
      says: ['host', '凳子腿松了，拧一下'],
      first: ['still', 'neutral'],
      fake: [
        'wipe',
        'shy',
        '不用它，我用指甲拧好了',
        { icon: 'screwdriver', at: 'feet', size: 76, dx: 84, dy: 14, z: 95 },
      ],
      real: ['think', 'worried', '它是往哪边转来着'],
      caught: '拧太紧了，凳子瘦了一圈',
    },
    {
      id: 3,
      what: ['icon:ghost', '女鬼'],
      behind: 'dianshi',
      says: ['host', '电视里那位，也下来了'],
      first: ['still', 'neutral', '', { icon: 'ghost', at: 'beside', size: 120 }],
      fake: ['hit', 'scared', '好怕呀，别过来，啪', { icon: 'ghost', at: 'beside', size: 120 }],
      real: ['run', 'scared', '它没有脚，它追得好快', { icon: 'ghost', at: 'beside', size: 120 }],
      caught: '它刚才求我，放它回电视里',
    },
    {
      id: 4,
      what: ['icon:cockroach', '蟑螂'],
      behind: 'dong',
      host: ['still', 'scared'],
      says: ['host', '妈呀，哪来的蟑螂'],
      first: ['still', 'neutral', '', { icon: 'cockroach', at: 'beside', size: 70 }],
      fake: ['stomp', 'scared', '人家好怕，好怕，好怕', { icon: 'cockroach', at: 'beside', size: 70 }, crack],
      real: ['jump', 'scared', '它会飞，它为什么会飞'],
      caught: '地砖我明天补上',
    },
    {
      id: 5,
      what: ['compact', '粉饼'],
      behind: 'bao',
      says: ['host', '粉饼在这，补个妆吧'],
      first: ['still', 'neutral'],
      fake: ['still', 'shy', '盖子好紧呀，咦，两半了', ...halves],
      real: ['wipe', 'happy', '鼻子两边，再补一点'],
      caught: '镜子那半归你',
    },
    {
      id: 6,
      what: ['rice', '午饭'],
      says: ['host', '午饭来了，趁热'],
      first: ['eat', 'shy'],
      fake: ['eat', 'shy', '人家胃口小，再来八碗吧'],
      real: ['give', 'happy', '饱了，剩下的给你吃'],
      caught: '锅也给我，别浪费',
    },
    {
      id: 7,
      what: ['icon:alarm-clock', '闹钟'],
      says: ['host', '谁的，按一下'],
      first: ['still', 'neutral'],
      fake: ['still', 'shy', '轻轻一按，弹簧怎么出来了', { icon: 'draw:spring', size: 98 }],
      real: ['sleep', 'sleepy', '再响五分钟，我就起'],
      caught: '弹簧给我吧，拿来练手劲',
    },
    {
      id: 8,
      what: ['icon:dog', '大狗'],
      behind: 'chuang',
      says: ['host', '这大狗，怎么上来的'],
      first: ['still', 'neutral', '', { icon: 'dog', at: 'beside', size: 210 }],
      fake: ['carry', 'shy', '它走累了，我扛它上来的', { icon: 'dog', size: 210 }],
      real: ['scared', 'scared', '它冲我笑，它有好多牙', { icon: 'dog', at: 'beside', size: 210 }],
      caught: '它才八十斤，跟书包一样',
    },
    {
      id: 9,
      what: ['icon:mobile-phone', '手机'],
      to: 'host',
      host: ['phone', 'happy'],
      says: ['host', '你家里打来的，免提了'],
      fake: ['no', 'shy', '牛先放着，我周末回去背'],
      real: ['cry', 'sad', '妈，快递太重，我踢回来的'],
      caught: '小牛，才六百斤',
    },
    {
      id: 10,
      what: ['icon:tulip', '花'],
      trap: '你已游戏失败，花不能拖给女孩',
      says: ['host', '送花干啥，又都装上了'],
      fake: ['give', 'shy', '好香呀，人家站不稳了'],
      real: ['give', 'shy', '好香呀，人家也站不稳了'],
    },
  ],
  room: {
    place: picture(backdrop('room')),
    men: picture('door', { stands: [0, -225] }),
    after_win: group(fridges, { hidden: true }),
  },
  game: {
    while_2: picture('stool', { stands: [0, -330], size: 90, hidden: true }),
    after_win2: figure(
      person('athlete', {
        slots: { guan: { icon: 'jar', at: 'handRight', size: 90 } },
        acts: { animation: { motion: 'give', mood: 'shy' } },
      }),
      { at: [-190, -300], scale: 0.9, hidden: true },
    ),
    after_win3: figure(
      person('woman', {
        wears: 'sundress',
        color: 'pink',
        hair: 'twinTails',
        mood: 'smug',
        acts: { animation: 'handsOnHips' },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
