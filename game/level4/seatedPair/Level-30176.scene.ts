// The water in the girls' dormitory has run out, and since somebody has to carry it upstairs, nobody is strong any more. Things break in their gentle hands. Then a very large man knocks, with a jar.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const girls = [
  person('woman', { wears: 'sundress', color: 'pink', hair: 'twinTails' }),
  person('woman', { wears: 'sundress', color: 'sky', hair: 'long' }),
  person('woman', { wears: 'sundress', color: 'yellow', hair: 'braid' }),
];

export default lookAlikes({
  id: 30176,
  name: '谁是女汉子',
  title: '找出九个装柔弱的',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '你扛水',
  voice: 'girl',
  known: '你是怎么发现我的',
  denied: '不是的，我不是女汉子',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'woman' },
    talk2: { at: [-170, 152], voice: 'man' },
    talk3: { at: [170, 152], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk1', '水喝完了，谁下去扛'],
    start2: ['talk1', '昨天还掰手腕，今天都柔弱了'],
    wrong: ['talk1', '她真没劲，被书包压倒过'],
    wrong_2: ['talk1', '这个连酸奶盖都撕不开'],
    wrong_3: ['talk1', '你让她扛水？水扛她还差不多'],
    lose: ['talk1', '水桶等急了，自己滚下楼了'],
    trapped: ['talk1', '我拿着都柔弱，不算'],
    win: ['talk1', '九个人，一趟，整栋楼的水齐了'],
    win2: ['talk2', '姐，这罐头我拧不开'],
    win3: ['talk3', '拿来，你站远点'],
  },
  fakes: girls,
  reals: girls,
  tests: [
    {
      what: ['icon:teacup-without-handle', '水杯'],
      fake: ['still', 'shy', '好重呀，咦，怎么成粉了'],
      real: ['drink', 'happy', '有点烫，我吹吹'],
      caught: '我就轻轻握了一下',
    },
    {
      what: ['icon:canned-food', '罐头'],
      fake: ['pull', 'shy', '人家拧不开，呀，拧成两截了'],
      real: ['shake', 'worried', '垫块毛巾，再借两个人'],
      caught: '盖子没坏，是罐子没了',
    },
    {
      what: ['icon:cockroach', '蟑螂'],
      fake: ['stomp', 'scared', '人家好怕，好怕，好怕'],
      real: ['jump', 'scared', '它会飞，它为什么会飞'],
      caught: '地砖我明天补上',
    },
    {
      what: ['icon:mobile-phone', '妈妈来电'],
      fake: ['phone', 'shy', '嗯，牛先放着，我周末回去背'],
      real: ['phone', 'sad', '妈，快递太重了，我踢回来的'],
      caught: '小牛，才六百斤',
    },
    {
      what: ['icon:luggage', '行李箱'],
      fake: ['carry', 'shy', '好沉，我用小拇指勾着吧'],
      real: ['push', 'happy', '有轮子，它自己会走'],
      caught: '里面就一副杠铃',
    },
    {
      what: ['icon:soccer-ball', '足球'],
      fake: ['kick', 'shy', '人家不会踢，咦，门框呢'],
      real: ['hop', 'cry', '它撞我小腿了'],
      caught: '球在对面楼顶，我跳上去拿',
    },
    {
      what: ['door', '卡住的门'],
      fake: ['push', 'shy', '轻轻一推，墙也跟着开了'],
      real: ['knock', 'worried', '有人吗，我推了一节课了'],
      caught: '我会砌墙，晚饭前就好',
    },
    {
      what: ['walnut', '核桃'],
      fake: ['hug', 'shy', '我用手帕包着，出油了'],
      real: ['think', 'bored', '咬不动，留着盘吧'],
      caught: '核桃油，抹头发可好了',
    },
    {
      what: ['waterDispenser', '饮水机'],
      says: ['talk1', '先把它挪开'],
      fake: ['throw', 'shy', '挪哪，隔壁宿舍行吗'],
      real: ['push', 'dizzy', '它没动，我往后退了两米'],
      caught: '好吧，一手四桶，别说出去',
    },
  ],
  trap: ['icon:tulip', '花', '你已游戏失败，花不能拖给女孩'],
  game: {
    place: picture(backdrop('hallway')),
    mainSk: figure(
      person('woman', {
        wears: 'cardigan',
        color: 'wine',
        hair: 'bun',
        acts: { at_win: { motion: 'clap', mood: 'joy' } },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win2: figure(
      person('athlete', {
        slots: { guan: { icon: 'canned-food', at: 'handRight', size: 90 } },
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
