// Overnight her friends have begun to say what mothers say. Eight mothers are sent home. Then somebody wants to know whether she is warm enough, and that was nobody's doing.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const girls = [
  person('woman', { wears: 'hoodie', color: 'yellow', hair: 'ponytail' }),
  person('woman', { wears: 'playsuit', color: 'sky', hair: 'fringe', hairColor: 'black' }),
  person('woman', { wears: 'hoodie', color: 'pink', hair: 'bun' }),
];
const priest = person('man', {
  wears: 'robe',
  color: 'gold',
  hair: 'topknot',
  slots: { fu: { icon: 'draw:talisman', at: 'handRight', size: 120 } },
  acts: { at_win: { motion: 'wipe', mood: 'happy' }, at_win2: { motion: 'still', mood: 'shocked' } },
});

export default lookAlikes({
  id: 27822,
  name: '谁被附身了',
  title: '找出八个被妈附身的',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '附身了',
  voice: 'girl',
  known: '你是怎么发现我的',
  denied: '我没被附身，我就是困',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [170, 152], tail: 'right', voice: 'girl' },
    talk3: { at: [-170, 152], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '一夜之间，好多姑娘说话像她妈'],
    start2: ['talk1', '别慌，我带符了'],
    wrong: ['talk1', '这个是真懒，附不了身'],
    wrong_2: ['talk1', '贴错了，她睡三天了'],
    wrong_3: ['talk1', '符都给你贴没了'],
    lose: ['talk1', '满屋子都是妈，我先把被子叠了'],
    trapped: ['talk1', '她接过去，当擀面杖了'],
    win: ['talk1', '八位妈妈，都请回家了'],
    win2: ['talk2', '道长，你就穿这么点呀'],
    win3: ['talk3', '这个不是我附的，她自己长的'],
  },
  trap: ['sword', '桃木剑', '您已游戏失败，桃木剑不可以给到女孩'],
  fakes: girls,
  reals: girls,
  unmasked: [
    person('mother', { mood: 'angry' }),
    person('mother', { color: 'wine', hair: 'curly', mood: 'angry' }),
    person('mother', { color: 'purple', hair: 'bun', mood: 'angry' }),
  ],
  tests: [
    {
      what: ['icon:bowl-with-spoon', '昨天的剩菜'],
      fake: ['eat', 'happy', '别倒，热热又是一个新菜'],
      real: ['no', 'disgusted', '它刚才动了一下'],
      caught: '这盘菜，比你姐姐年纪都大',
    },
    {
      what: ['television', '电视'],
      by: 'tap',
      at: { at: [-262, 175], size: 150 },
      fake: ['pull', 'angry', '坐远点，眼睛要掉进去了'],
      real: ['cry', 'cry', '别挡，男主角要想起来了'],
      caught: '看完这集去洗头',
    },
    {
      what: ['icon:dog', '小狗'],
      fake: ['hug', 'love', '说了不许养，来，妈给你留了肉'],
      real: ['phone', 'joy', '别动，借我拍九张'],
      caught: '它比你听话',
    },
    {
      what: ['lightSwitch', '电灯开关'],
      by: 'double',
      at: { at: [20, 245], size: 90 },
      fake: ['run', 'angry', '人走灯关，谁还在厕所亮着'],
      real: ['sleep', 'sleepy', '黑了呀，那我接着睡'],
      caught: '这个月省了三毛，都给你攒着',
    },
    {
      what: ['plasticBag', '塑料袋'],
      fake: ['clap', 'joy', '给我，我有个装袋子的袋子'],
      real: ['throw', 'bored', '扔了吧，破的'],
      caught: '破的也行，破的装好的',
    },
    {
      what: ['icon:trousers', '秋裤'],
      fake: ['give', 'worried', '穿上，老了你就懂了'],
      real: ['no', 'cold', '不冷，我这是跳舞'],
      caught: '塞袜子里，塞紧点',
    },
    {
      what: ['icon:mobile-phone', '手机'],
      fake: ['shout', 'neutral', '喂，喂，我说话它咋不动'],
      real: ['write', 'bored', '打字吧，我不听语音'],
      caught: '六十秒不够，我再发一条',
    },
    {
      what: ['icon:hot-beverage', '感冒冲剂'],
      fake: ['point', 'angry', '都是玩手机玩的'],
      real: ['drink', 'disgusted', '好苦，有珍珠吗'],
      caught: '发烧也是玩手机玩的',
    },
  ],
  game: {
    room: picture(backdrop('bedroom')),
    mainSk: figure(priest, { at: [0, -240], scale: 0.74 }),
    after_win: figure(
      person('woman', {
        wears: 'hoodie',
        color: 'pink',
        hair: 'bun',
        acts: { at_win2: { motion: 'handsOnHips', mood: 'worried' }, at_win3: { motion: 'coverEyes', mood: 'shy' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('mother', { mood: 'smug', acts: { animation: 'crossArms' } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
