// At midnight a vampire rises from his coffin. He is three hundred, and at midnight the sale begins.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, fullLength, picture } from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

const shopping = drawProp('phone', { show: 'shopping-cart' });
const maid = person('maid', {
  mood: 'scared',
  acts: { animation: { motion: 'shake', mood: 'scared' }, confess: { motion: 'wave', mood: 'shy' } },
});
const vampire = person('vampire', {
  mood: 'evil',
  slots: { phone: { icon: shopping } },
  acts: {
    animation: { motion: 'still', mood: 'evil' },
    animation3: { motion: 'appear', mood: 'evil' },
    animation2: { motion: 'point', mood: 'joy' },
    yawn: { motion: 'fallAsleep', mood: 'sleepy' },
  },
});
const fullCart = collage(
  ['icon:package', -10, 34, 46, 8],
  ['icon:wrapped-gift', 26, 36, 44, -6],
  ['icon:package', 10, 62, 40, -10],
  ['icon:shopping-cart', 0, 0, 120],
);
/** One clue, as a whole. */
const pile = collage(
  ['icon:package', -45, 67, 106],
  ['icon:package', 42, 63, 118],
  ['icon:package', 0, 135, 106],
  ['icon:package', -40, -10, 99],
  ['icon:package', 68, -7, 99],
  ['icon:package', 0, 0, 142],
);
const resting = person('vampire', { mood: 'evil' });
const CLOCK = [-40, -225] as const;
const DIAL = [CLOCK[0], CLOCK[1] + 374] as const;
const COFFIN = { stands: [262, -435], scale: [1.15, 1.4] } as const;

export default clueHunt({
  id: 25487,
  name: '午夜钟响时',
  levelType: '找茬',
  view: { at: [0, -20], width: 740 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkVampire: { at: [235, 100], who: 'xixuegui', tail: 'right', voice: 'monster' },
    talkMaid: { at: [-220, 85], who: 'maid1', mood: 'sad' },
  },
  lines: {
    asleep: ['', '棺材里打呼噜呢，十二点才起'],
    early: ['', '离午夜还有十分钟，老爷睡得正香'],
    busy: ['', '老爷眼皮都没抬，光顾着看亮光'],
    win1: ['talkVampire', '都别动，把网速给我留着'],
    win2: ['talkMaid', '老爷，钟是我拨快的，还差十分钟'],
    win3: ['talkVampire', '那我再躺会儿'],
  },
  sounds: { strike: { sound: 'bell' } },
  ownCues: ['midnight'],
  vain: { before_midnight: { clock: 'early' }, lying: 'busy', hbg: 'busy' },
  scenes: {
    1: {
      title: '查查老爷起来干嘛',
      opens: ['我新来古堡当女仆\n听说午夜钟一响\n老爷就从棺材里起来', 3.5],
      picture: {
        hall: picture(backdrop('hallway', 'creepy')),
        clock: picture('tallClock', { stands: CLOCK }),
        baizhong: picture('pendulum', {
          at: [CLOCK[0], CLOCK[1] + 285],
          anchor: [0.5, 1],
          has: [component('NodeAnimation', { motion: 'swing', size: 12, seconds: 2.4 })],
        }),
        zjobj: picture('clockHand', { at: DIAL, anchor: [0.5, 0], angle: 60 }),
        coffin: picture('coffin', COFFIN),
        hbg: picture(drawProp('coffin', { open: 1 }), { ...COFFIN, hidden: true }),
        lying: picture(fullLength(resting), { at: [262, -203], size: 178, hidden: true }),
        maid1: figure(maid, { at: [-255, -430], scale: 0.92 }),
        xixuegui: figure(vampire, { at: [250, -430], scale: 0.95, hidden: true }),
      },
      clues: {
        parcels: clue(pile, { stands: [-120, -456] }, '快递', '大厅堆满箱子，老爷说这是他的命', '点击地上的快递'),
        label: clue(
          'icon:label',
          { at: [192, -204], size: 76 },
          '吊牌',
          '棺材的吊牌没剪，说是七天能退',
          '点击棺材上的吊牌',
        ),
        sauce: clue(
          'sauceJar',
          { stands: [75, -430], size: 76 },
          '番茄酱',
          '屋里没有血，全是番茄酱，够喝一年',
          '点击地上的番茄酱',
        ),
        alarm: clue(
          'icon:alarm-clock',
          { at: [140, -290], size: 90 },
          '闹钟',
          '闹钟定了十二遍，全在午夜前一分钟',
          '点击地上的闹钟',
        ),
        cape: clue(
          'icon:coat',
          { at: [316, 86], size: 84 },
          '外套',
          '外套洗缩水了，差评他写了三页',
          '点击棺材上面的外套',
        ),
        garlic: clue(
          'icon:garlic',
          { at: [-10, -404], size: 84 },
          '大蒜',
          '吸血鬼家里有大蒜，说是凑数的',
          '点击地上的大蒜',
        ),
        banner: clue(
          'banner',
          { at: [200, 150], size: 170 },
          '横幅',
          '横幅写着：满300减50，老爷刚满三百',
          '点击右边墙上的横幅',
        ),
        cart: clue(
          fullCart,
          { at: [40, -285], size: 120, hidden: true },
          '购物车',
          '钟里掉出辆购物车，装了九十九件',
          '上滑大钟的长针，|点击购物车',
        ),
        coupon: clue(
          'icon:ticket',
          { at: [CLOCK[0], -130], size: 90, hidden: true },
          '优惠券',
          '优惠券写着：零点开抢，手慢没有',
          '点击大钟里的优惠券',
        ),
        light: clue(
          shopping,
          { at: [262, -255], size: 66, hidden: true },
          '亮光',
          '棺材里亮着光，他不咬人，他在等付款',
          '点击棺材里的亮光',
        ),
      },
      above: { zhizhen: area([170, 170], { at: DIAL, hidden: true }) },
    },
  },
});
