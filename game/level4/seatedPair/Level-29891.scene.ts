// Fake people have moved into the house. They look like us, but love Mondays,
// queues and terms of use. When they are gone, somebody has to do the dishes.

import { group as stretched } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

const sings = {
  slots: { mai: { icon: 'microphone', at: 'handRight', size: 70 } },
  acts: { animation: { motion: 'eat', mood: 'joy' } },
} as const;
/** From the chin to the feet. */
const covered = {
  icon: drawing(
    () => stretched('scale(1 2.4)', drawProp('quilt').svg()),
    () => ({ x: -80, y: -272, width: 160, height: 280 }),
  ),
  at: 'chest',
  size: 400,
  dy: 130,
  z: 95,
} as const;
const grey = { skin: 'pale', mood: 'joy' } as const;

export default seatedPairScene({
  id: 29891,
  name: '屋里有个伪人',
  title: '找出九个伪人',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '伪人',
  voice: 'man',
  them: '两个嫌疑人',
  right: '你是怎么看出来的',
  wrong: '我真的是好人呀',
  host: {
    who: person('man', {
      wears: 'casual',
      color: 'green',
      hair: 'messy',
      slots: { dianhua: { icon: 'mobile-phone', size: 70, hidden: true } },
      acts: {
        at_win: 'thumbsUp',
        at_win2: { motion: 'still', mood: 'shocked' },
        at_win3: { motion: 'phone', mood: 'worried', shows: ['dianhua'] },
      },
    }),
    voice: 'man',
    scale: 0.78,
  },
  cast: [
    person('man', { wears: 'hoodie', color: 'orange' }),
    person('woman', { wears: 'hoodie', color: 'teal', hair: 'ponytail' }),
    person('man', { wears: 'hoodie', color: 'purple', hair: 'curly' }),
  ],
  unmasked: [
    person('man', { ...grey, wears: 'hoodie', color: 'orange' }),
    person('woman', { ...grey, wears: 'hoodie', color: 'teal', hair: 'ponytail' }),
    person('man', { ...grey, wears: 'hoodie', color: 'purple', hair: 'curly' }),
  ],
  messageAt: [0, 262],
  bubbles: { talk2: { at: [170, 152], who: 'after_win', tail: 'right' } },
  lines: {
    start: ['', '合租屋里混进了伪人，这事很重要，帮我找出来', 3.5],
    start2: ['host', '它们啥都像人，就是热爱生活'],
    lose: ['host', '伪人五点起床，开始唱歌了'],
    win: ['host', '伪人都请走了，全是真人'],
    win2: ['talk2', '那地上这堆碗，谁洗'],
    win3: ['host', '喂，能退回来一个伪人吗'],
    warn_prop_10: ['host', '被子别给，躺下谁都像人'],
  },
  tests: [
    {
      id: 1,
      by: 'double',
      at: [-290, 205],
      size: 170,
      was: 'window',
      now: drawProp('window', { open: 1, sunny: 1 }),
      tips: '双击打开窗户',
      says: ['host', '出太阳了'],
      fake: ['clap', 'love', '它今天又准时来了，鼓掌'],
      real: ['coverEyes', 'sleepy', '拉上，周末没有太阳'],
      caught: '明早五点，我请大家看它起床',
    },
    {
      id: 2,
      by: 'tap',
      at: [290, 225],
      size: 115,
      was: 'wallClock',
      now: 'wallClock',
      tips: '点击墙上的钟',
      says: ['host', '一睁眼，又是周一'],
      fake: ['jump', 'joy', '终于周一了，我等了两天'],
      real: ['coverEars', 'cry', '是谁发明的周一'],
      caught: '周五下班，我还哭了一场',
    },
    {
      id: 3,
      what: ['cup', '没洗的杯子'],
      says: ['host', '这杯子谁洗'],
      first: ['think', 'neutral'],
      fake: ['hug', 'joy', '都给我，谁也别跟我抢'],
      real: ['sneak', 'worried', '先泡着，泡到它自己想通'],
      caught: '留个锅底给我，就一个',
    },
    {
      id: 4,
      part: 'body',
      swaps: true,
      tips: '右滑左边的人，让两人换位子',
      says: ['host', '你俩换个位子'],
      fake: ['clap', 'joy', '两边都好，地板都这么平'],
      real: ['pull', 'worried', '我充电线够不着了'],
      caught: '中间那块地板，我也想试试',
    },
    {
      id: 5,
      by: 'hold',
      what: ['television', '电视'],
      now: drawProp('television', { snow: 1 }),
      tips: '长按打开电视',
      says: ['host', '全是雪花'],
      fake: ['still', 'joy', '别跳过，我要看结局'],
      real: ['sleep', 'bored', '坏了，那我接着睡'],
      caught: '第三片雪花，后来去哪了',
    },
    {
      id: 6,
      what: ['icon:mobile-phone', '推销电话'],
      says: ['host', '推销电话，谁接'],
      first: ['still', 'neutral'],
      fake: ['phone', 'love', '您慢慢说，我有一下午'],
      real: ['throw', 'bored', '不买，不办，我在坐飞机'],
      caught: '他先挂了，我还没聊到房子',
    },
    {
      id: 7,
      what: [drawProp('sheet', { text: '物业/登记表' }), '表格'],
      says: ['host', '物业的表格，填一下'],
      first: ['write', 'neutral'],
      fake: ['write', 'joy', '一式八份，能多给我两份吗'],
      real: ['write', 'worried', '又写错了，有没有新的'],
      caught: '交了，每个字都在格子正中间',
    },
    {
      id: 8,
      part: 'hands',
      by: 'up',
      tips: '上滑一个人的手',
      says: ['host', '谁下楼倒垃圾，举手'],
      fake: ['wave', 'joy', '我，我，还有我'],
      real: ['crossArms', 'sick', '手抽筋，举不起来'],
      caught: '昨天的没舍得倒，攒到今天',
    },
    {
      id: 9,
      what: ['floss', '牙线'],
      says: ['host', '牙线，谁在用'],
      first: ['still', 'neutral'],
      fake: ['nod', 'joy', '一天三次，每颗牙都有名字'],
      real: ['think', 'shy', '买过，在抽屉里陪着跳绳'],
      caught: '左上那颗，叫小芳',
    },
    {
      id: 10,
      what: ['quilt', '被子'],
      inHand: true,
      trap: '您的操作已失误，不能把被子给嫌疑人',
      says: ['host', '被子一盖，谁都一样'],
      fake: ['sleep', 'asleep', '呼', covered],
      real: ['sleep', 'asleep', '呼，明天再说', covered],
    },
  ],
  room: { place: picture(backdrop('room')) },
  game: {
    after_lose: group(
      {
        chang: figure(person('woman', { ...grey, ...sings, wears: 'hoodie', color: 'teal', hair: 'ponytail' }), {
          at: [-200, -300],
          scale: 0.86,
        }),
        chang2: figure(person('man', { ...grey, ...sings, wears: 'hoodie', color: 'purple', hair: 'curly' }), {
          at: [200, -300],
          scale: 0.86,
        }),
      },
      { hidden: true },
    ),
    while_4: group(
      {
        one: picture('icon:electric-plug', { at: [-325, -310], size: 84, angle: 90 }),
        two: picture('icon:electric-plug', { at: [325, -310], size: 84, angle: -90 }),
      },
      { hidden: true },
    ),
    while_1: picture('lightBeam', { at: [-90, -30], size: [420, 660], angle: 38, opacity: 150, hidden: true }),
    after_win: figure(
      person('woman', { wears: 'hoodie', color: 'teal', hair: 'ponytail', acts: { animation: 'point' } }),
      { at: [225, -300], scale: 0.86, hidden: true },
    ),
    after_win2: picture('dishPile', { stands: [-190, -300], size: 230, hidden: true }),
  },
});
