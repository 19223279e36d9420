// Everybody who woos her loves something: her Wi-Fi, her parking space, her second ice cream at half price. The one who means her finds out what she has been after.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const suitors = [
  person('groom', { color: 'navy' }),
  person('groom', { color: 'white', hairColor: 'black' }),
  person('groom', { color: 'teal', hair: 'short' }),
];

export default lookAlikes({
  id: 27685,
  name: '他根本不爱我',
  title: '拒绝九个假真心',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '拒绝',
  voice: 'man',
  known: '不要拒绝我呀，我挺好的呀',
  denied: '为什么要拒绝我，是不是误会了',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'woman' },
    talk2: { at: [170, 152], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '都说爱我，爱我家啥呀'],
    start2: ['talk1', '东西摆出来，看他们眼睛'],
    wrong: ['talk1', '别赶他，他给我奶奶捶过背'],
    wrong_2: ['talk1', '他跪着来的，裤子都磨破了'],
    wrong_3: ['talk1', '这个是真心的，心跳我都听见了'],
    lose: ['talk1', '真心的走光了，剩下的在连网'],
    trapped: ['talk1', '看吧，踮着脚一米八'],
    win: ['talk1', '你是真心的，那我也说实话'],
    win2: ['talk1', '我看上的，是你家狗'],
    win3: ['talk2', '狗是我借的'],
  },
  fakes: suitors,
  reals: suitors,
  opener: {
    name: '冰箱',
    by: 'double',
    shut: 'fridge',
    open: drawProp('fridge', { open: 1 }),
    at: { stands: [318, -200], size: 150 },
  },
  tests: [
    {
      what: ['router', '路由器'],
      fake: ['phone', 'love', '满格，我们明天就领证'],
      real: ['still', 'shy', '没网呀，我看你就行'],
      caught: '分手可以，密码别改',
    },
    {
      what: ['icon:bucket', '漏水的桶'],
      fake: ['point', 'bored', '漏了，你家男人也不管管'],
      real: ['wipe', 'happy', '我堵上了，用我的领结'],
      caught: '我是来谈感情的，不带工具',
    },
    {
      what: ['icon:soft-ice-cream', '冰淇淋'],
      inside: true,
      says: ['talk1', '第二支半价'],
      fake: ['eat', 'joy', '所以我才要找个对象'],
      real: ['give', 'happy', '尖尖归你，脆皮也归你'],
      caught: '那我找别人拼单去',
    },
    {
      what: ['certificate', '车位证'],
      fake: ['kiss', 'love', '你的车位，长得真好看'],
      real: ['think', 'neutral', '我没车，我背你'],
      caught: '停一晚，就停一晚',
    },
    {
      what: ['icon:package', '快递'],
      fake: ['no', 'angry', '又买，退了给我换个键盘'],
      real: ['carry', 'happy', '六楼是吧，你先上'],
      caught: '键盘你也能用，我睡着的时候',
    },
    {
      what: ['icon:telephone', '我妈的电话'],
      fake: ['coverEars', 'scared', '就说我不在，从来都不在'],
      real: ['bow', 'shy', '阿姨好，叔叔好，电话也好'],
      caught: '我对象她妈，管得也严',
    },
    {
      what: ['icon:hot-beverage', '热水'],
      says: ['talk1', '我肚子疼'],
      fake: ['phone', 'bored', '多喝热水，我再打一局'],
      real: ['run', 'scared', '医生我背来了，他有点晕'],
      caught: '热水又没说错',
    },
    {
      what: ['nightstand', '抽屉'],
      by: 'down',
      at: { stands: [-290, -215], size: 130 },
      says: ['talk1', '里面有我小时候的照片'],
      fake: ['laugh', 'smug', '还好有美颜，不然我都不来'],
      real: ['hug', 'love', '缺颗牙也好看，风能进去'],
      caught: '照片不说话，我可没说错',
    },
    {
      what: ['icon:jeans', '他的口袋'],
      fake: ['scared', 'worried', '七张电影票，都是跟妹妹看的'],
      real: ['give', 'shy', '糖纸，你去年给我的'],
      caught: '七个妹妹，一天生日',
    },
  ],
  trap: ['tapeMeasure', '尺子', '您已操作失误，不应该使用尺子'],
  game: {
    room: picture(backdrop('livingRoom')),
    mainSk: figure(
      person('woman', { wears: 'sundress', color: 'pink', acts: { at_win2: { motion: 'coverEyes', mood: 'shy' } } }),
      {
        at: [0, -240],
        scale: 0.74,
      },
    ),
    after_win2: figure(animal('dog', { mood: 'love' }), { at: [-180, -300], scale: 0.8, hidden: true }),
    after_win: figure(
      person('groom', { color: 'navy', mood: 'happy', acts: { at_win2: { motion: 'still', mood: 'shocked' } } }),
      {
        at: [190, -300],
        scale: 0.86,
        hidden: true,
      },
    ),
  },
});
