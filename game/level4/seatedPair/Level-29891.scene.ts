// Fake people have moved into the house. They look like us, but love Mondays, queues and terms of use. When they are gone, somebody has to do the dishes.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const mates = [
  person('man', { wears: 'hoodie', color: 'orange' }),
  person('woman', { wears: 'hoodie', color: 'teal', hair: 'ponytail' }),
  person('man', { wears: 'hoodie', color: 'purple', hair: 'curly' }),
];
const grey = { skin: 'pale', mood: 'joy' } as const;

export default lookAlikes({
  id: 29891,
  name: '屋里有个伪人',
  title: '找出九个伪人',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '伪人',
  voice: 'man',
  known: '你是怎么看出来的',
  denied: '我真的是好人呀',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [170, 152], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '合租屋里混进了伪人'],
    start2: ['talk1', '它们啥都像人，就是热爱生活'],
    wrong: ['talk1', '这是真人，三天没洗头了'],
    wrong_2: ['talk1', '他叹气叹得多标准，是人'],
    wrong_3: ['talk1', '真人让你赶走了，房租少一份'],
    lose: ['talk1', '伪人五点起床，开始唱歌了'],
    trapped: ['talk1', '全睡着了，明天再说吧'],
    win: ['talk1', '伪人都请走了，全是真人'],
    win2: ['talk2', '那水池里的碗，谁洗'],
    win3: ['talk1', '喂，能退回来一个伪人吗'],
  },
  fakes: mates,
  reals: mates,
  unmasked: [
    person('man', { ...grey, wears: 'hoodie', color: 'orange' }),
    person('woman', { ...grey, wears: 'hoodie', color: 'teal', hair: 'ponytail' }),
    person('man', { ...grey, wears: 'hoodie', color: 'purple', hair: 'curly' }),
  ],
  opener: {
    name: '冰箱',
    by: 'double',
    shut: 'fridge',
    open: drawProp('fridge', { open: 1 }),
    at: { stands: [-312, -205], size: 150 },
  },
  tests: [
    {
      what: ['icon:alarm-clock', '周一的闹钟'],
      fake: ['jump', 'joy', '终于周一了，我等了两天'],
      real: ['coverEars', 'cry', '是谁发明的周一'],
      caught: '周五下班，我还哭了一场',
    },
    {
      what: ['window', '窗户'],
      by: 'double',
      at: { at: [-150, 245], size: [120, 120] },
      says: ['talk1', '楼上在钻墙'],
      fake: ['clap', 'love', '这段独奏真好，他换气了'],
      real: ['angry', 'angry', '我上去谈谈，带着锅'],
      caught: '明早七点还有一场',
    },
    {
      what: ['television', '电视广告'],
      by: 'hold',
      at: { at: [286, 150], size: 130 },
      fake: ['still', 'joy', '别跳过，我要看结局'],
      real: ['sleep', 'bored', '九十秒，够我洗个澡'],
      caught: '那支牙膏，后来幸福吗',
    },
    {
      what: ['dishPile', '脏碗'],
      inside: true,
      fake: ['run', 'joy', '都放着，谁也别跟我抢'],
      real: ['sneak', 'worried', '先泡着，泡到它自己想通'],
      caught: '留个锅底给我，就一个',
    },
    {
      what: ['floss', '牙线'],
      fake: ['nod', 'joy', '一天三次，每颗牙都有名字'],
      real: ['think', 'shy', '买过，在抽屉里陪着跳绳'],
      caught: '左上那颗，叫小芳',
    },
    {
      what: ['icon:telephone', '推销电话'],
      fake: ['phone', 'love', '您慢慢说，我有一下午'],
      real: ['throw', 'bored', '不买，不办，我在坐飞机'],
      caught: '他先挂了，我还没聊到房子',
    },
    {
      what: ['icon:clipboard', '表格'],
      fake: ['write', 'joy', '一式八份，能多给我两份吗'],
      real: ['write', 'worried', '又写错了，有没有新的'],
      caught: '每个字，都写在格子正中间',
    },
    {
      what: ['icon:ticket', '排队号'],
      fake: ['happy', 'joy', '前面还有两百个人，真热闹'],
      real: ['argue', 'worried', '我就问一句，问完就走'],
      caught: '轮到我了，我又去后面排了',
    },
    {
      what: ['dumbbell', '健身卡'],
      fake: ['attack', 'joy', '办了一年，去了三百六十五天'],
      real: ['think', 'shy', '办了一年，去洗过一次澡'],
      caught: '除夕也去了，教练哭了',
    },
  ],
  trap: ['quilt', '被子', '您的操作已失误，不能把被子给嫌疑人'],
  game: {
    place: picture(backdrop('room', 'evening')),
    mainSk: figure(
      person('man', {
        wears: 'casual',
        color: 'green',
        hair: 'messy',
        acts: {
          at_win: 'thumbsUp',
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'phone', mood: 'worried' },
        },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win: figure(
      person('woman', { wears: 'hoodie', color: 'teal', hair: 'ponytail', acts: { animation: 'point' } }),
      {
        at: [190, -300],
        scale: 0.86,
        hidden: true,
      },
    ),
    after_win2: picture('dishPile', { stands: [-190, -300], size: 230, hidden: true }),
  },
});
