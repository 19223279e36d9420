// A woman gets ready for the class reunion, where somebody will be who ought to regret it.

import { byItself, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { swipeWallScene } from './swipeWall.scene.ts';

const PLAID = {
  color: 'green',
  print: 'checks',
  printColor: 'yellow',
  collar: 'cream',
  sleeve: 'long',
  loose: 1,
  ease: 12,
} as const;
const GOWN = { color: 'blue', trim: 'sky', neck: 'strap', sleeve: 'none', length: 0.62, flare: 30 } as const;
const VEST = { color: '#d5dcec', neck: 'v' } as const;
const BAGGY = { color: 'denim', ease: 8, flare: 13 } as const;
const HAIR = { hair: 'wavy', color: 'blonde' } as const;
const CURLS = { hair: 'curly', color: 'brown' } as const;
const BIKE_CARD = collage(['icon:identification-card', 0, 0, 120], ['icon:bicycle', 24, 14, 54]);
const GLASSES = { look: 'glasses', color: 'black' } as const;
const SOCKS = { look: 'longSocks', color: '#d5dcec' } as const;
const TSHIRT = { color: 'green', sleeve: 'short' } as const;
const CANVAS = { shoes: 'sneakers', color: 'sky' } as const;
/** As she is, and whatever a wall can bring. */
const woman = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'pyjamas',
  slots: {
    toufa1: { ...HAIR, hidden: true },
    toufa2: { ...CURLS, hidden: true },
    zhuang1: { look: 'freckles', hidden: true },
    zhuang2: { look: 'makeup', hidden: true },
    kouhong: { look: 'lipstick', hidden: true },
    erhuang: { look: 'earrings', hidden: true },
    yanjing: { ...GLASSES, hidden: true },
    txu: { wear: 'top', ...TSHIRT, hidden: true },
    kuzi: { wear: 'jeans', ...BAGGY, hidden: true },
    siwa: { ...SOCKS, hidden: true },
    lifu2: { wear: 'top', ...VEST, hidden: true },
    lifu1: { wear: 'dress', ...GOWN, hidden: true },
    waitao: { wear: 'top', ...PLAID, hidden: true },
    weiqun: { wear: 'apron', color: 'white', hidden: true },
    touhua: { icon: 'hibiscus', at: 'head', size: 80, hidden: true },
    baobao1: { icon: 'handbag', at: 'handLeft', size: 130, hidden: true },
    baobao2: { icon: 'draw:rubbishBag', at: 'handLeft', size: 130, hidden: true },
    yaoshi1: { icon: 'key', at: 'handRight', size: 80, hidden: true },
    yaoshi2: { icon: 'key', at: 'handRight', size: 80, hidden: true },
    danche: { icon: BIKE_CARD, at: 'handRight', size: 80, hidden: true },
    heika: { icon: 'briefcase', at: 'handRight', size: 120, hidden: true },
    xie1: { ...CANVAS, hidden: true },
    xie2: { shoes: 'heels', color: 'red', hidden: true },
  },
  acts: { gaoxing: { motion: 'happy', mood: 'joy' }, jingya: { motion: 'scared', mood: 'shocked' } },
});

const classmate = (who: 'woman' | 'man', hair: 'bob' | 'slick') => person(who, { hair, pose: 'desk', mood: 'happy' });
const sitting = [classmate('woman', 'bob'), classmate('man', 'slick')] as const;
/** Her first love. */
const ex = person('clerk', {
  mood: 'bored',
  acts: { animation2: { motion: 'pray', mood: 'love' }, animation3: { motion: 'shake', mood: 'shocked' } },
});

export default swipeWallScene({
  id: 27562,
  name: '同学会要惊艳',
  title: '打扮好去同学会',
  closes: 'won',
  levelType: '变美',
  view: { at: [0, -205], width: 620 },
  bubbles: {
    talk: { at: [0, -130], who: 'nv' },
    talkEx: { at: [215, 130], who: 'jiesuan1', tail: 'right' },
  },
  lines: {
    start: ['talk', '前男友也去同学会，我得惊艳全场', 4.5],
    over: ['talk', '打扮好了，谁也别拦我', 3],
    lost: ['talkEx', '服务员，这桌再加个菜', 2.5],
    won: ['talkEx', '老同学，当年是我眼瞎', 2],
    // Her lines to the first thing of a wall, to the second, to the third (0), and to nothing at all.
    '1_1': ['talk', '泡面没泡开就上头了'],
    '1_2': ['talk', '这头发，得买两张车票'],
    '2_1': ['talk', '抹了跟没抹一样，八十块'],
    '2_2': ['talk', '涂好了，今晚一口都不吃'],
    '3_1': ['talk', '一边一斤，头不敢低'],
    '3_2': ['talk', '戴上像来监考的'],
    '4_1': ['talk', '拉链拉上了，气先不喘了'],
    '4_2': ['talk', '往那一站，有人拿我当桌布'],
    '5_1': ['talk', '妈说了，再美也要穿秋衣'],
    '5_2': ['talk', '这是买洗衣粉送的'],
    '6_1': ['talk', '出门倒垃圾，顺便聚个会'],
    '6_2': ['talk', '里面就装了张公交卡'],
    '7_0': ['talk', '租的，十二点前得还'],
    '7_1': ['talk', '骑过去，妆都吹歪了'],
    '7_2': ['talk', '头盔一戴，头白做了'],
    '8_1': ['talk', '都别碰我，一碰就勾丝'],
    '8_2': ['talk', '这裤腿还能再住一个人'],
    '9_1': ['talk', '跑得快，好躲着买单'],
    '9_2': ['talk', '高了十厘米，空气都新鲜了'],
    '10_0': ['talk', '他公司下个月归我'],
    '10_1': ['talk', '你说啥都对，行了吧'],
    '10_2': ['talk', '来都来了，我去洗个碗'],
    nothing: ['talk', '站中间的，啥都轮不上'],
  },
  steps: [
    {
      left: ['土气卷毛', byItself(CURLS)],
      right: ['金色大波浪', byItself(HAIR)],
      answer: 'right',
    },
    { left: ['素颜霜', 'creamJar'], right: ['口红', 'icon:lipstick'], answer: 'right' },
    { left: ['精致耳环', 'earrings'], right: ['黑框眼镜', byItself(GLASSES)], answer: 'left' },
    { left: ['晚礼服', outfit('dress', GOWN)], right: ['绿格子外套', outfit('top', PLAID)], answer: 'left' },
    {
      left: ['白打底衫', outfit('top', VEST)],
      right: ['土味T恤', outfit('top', TSHIRT)],
      answer: 'left',
    },
    { left: ['垃圾袋', 'rubbishBag'], right: ['名牌包', 'icon:handbag'], answer: 'right' },
    {
      left: ['共享单车卡', BIKE_CARD],
      right: ['摩托车', 'icon:motor-scooter'],
      third: ['豪车', 'car'],
      opening: 'away',
      answer: 'third',
    },
    {
      left: ['白丝袜', byItself(SOCKS)],
      right: ['肥裤子', outfit('jeans', BAGGY)],
      answer: 'left',
    },
    { left: ['帆布鞋', byItself(CANVAS)], right: ['高跟鞋', 'icon:high-heeled-shoe'], answer: 'right' },
    {
      left: ['高情商', 'icon:brain'],
      right: ['温柔贤惠', 'icon:cooking'],
      third: ['商业机密', 'icon:briefcase'],
      opening: 'split',
      answer: 'third',
    },
  ],
  map1: {
    home: picture(backdrop('bedroom')),
    nv: figure(woman, { at: [0, -610], scale: 0.95 }),
  },
  map2: {
    park: picture(backdrop('park', 'evening')),
    car: picture('car', { stands: [-190, -215], name: '3', hidden: true }),
    motorbike: picture('icon:motor-scooter', { stands: [-282, -330], size: 180, name: '6', hidden: true }),
    bicycle: picture('icon:bicycle', { stands: [-282, -330], size: 180, name: '7', hidden: true }),
    jiesuan1: figure(ex, { at: [240, -330], scale: 0.9 }),
    guest1: figure(sitting[0], { at: [68, -555], scale: 0.98 }),
    guest2: figure(sitting[1], { at: [278, -565], scale: 0.98 }),
    table: picture('roundTable', { stands: [190, -619], scale: 1.1 }),
    hotpot: picture('hotpot', { stands: [190, -430] }),
    jiesuan2: figure(woman, { at: [-150, -520], scale: 1 }),
  },
});
