// A cleaner wants the hall to himself, and it is full of people. First he makes them cheer, and then he says a single word, and everybody is gone.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';

const crowd = {
  animation: { motion: 'idle', mood: 'bored' },
  animation1: { motion: 'talk', mood: 'bored' },
  animation2: { motion: 'clap', mood: 'joy' },
  animation4: { motion: 'crossArms', mood: 'angry' },
} as const;

export default conversation({
  id: 29530,
  name: '一开口全场欢呼',
  title: '说台下最爱听的话',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: { at: [0, -20], width: 750 },
  bubbles: {
    nan_talk: { at: [0, 215], voice: 'man', who: 'nan' },
    tai_talk: { at: [-250, -100], voice: 'man', who: 'zuo' },
    tai2_talk: { at: [235, -100], tail: 'right', voice: 'woman', who: 'you' },
  },
  asks: 'tai_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nan_talk', '我是打扫礼堂的，他们不走，我没法拖地'],
    '10002': ['tai_talk', '下去吧，换个会讲的'],
    '10003': ['nan_talk', '都跑光了，终于可以拖地了'],
    '10003_2': ['tai2_talk', '师傅，我鞋跑丢了，借过一下'],
  },
  steps: [
    {
      asks: '又来一个讲话的',
      replies: [
        ['我讲三句', '我只讲三句，这是第一句', '好，三句好'],
        ['我讲三点', '我讲三点，每点三小点', '那是九点，天都黑了'],
        ['大家好', '大家好，大家辛苦了', '知道辛苦你还来'],
      ],
    },
    {
      asks: ['tai2_talk', '椅子硬，腰都坐断了'],
      replies: [
        ['站起来鼓掌', '第二句，大家站起来，伸个懒腰', ['tai2_talk', '舒服，讲得太好了']],
        ['忍一忍', '请大家忍一忍', ['tai2_talk', '忍了四个小时了']],
        ['换椅子', '明年给大家换椅子', ['tai2_talk', '去年也是这么说的']],
      ],
    },
    {
      asks: '食堂该关门了吧',
      replies: [
        ['今天有红烧肉', '第三句，今天食堂是红烧肉', '好，说到心里去了'],
        ['我不饿', '我不饿，我接着讲', '我们饿'],
        ['少吃点好', '晚饭少吃点好', '你少讲点更好'],
      ],
    },
    {
      asks: ['tai2_talk', '讲得真好，再讲一句，我们不走'],
      replies: ['借', '借', '借'],
      merges: ['借钱', '借点钱'],
      trap: true,
      deed: '那个，我想跟大家借点钱',
      tips: '拖动所有选项合为一个，随后点击借点钱',
    },
  ],
  game: {
    stage: picture(backdrop('stage')),
    nan: figure(
      person('man', {
        wears: 'overalls',
        hair: 'short',
        slots: { ...STRUCK, mop: { icon: 'draw:mop', at: 'handRight', size: 280 } },
        acts: DUEL,
      }),
      { at: [0, -300], scale: 0.92 },
    ),
    ren: group({
      a: figure(person('woman', { wears: 'suit', color: 'navy', acts: crowd }), { at: [-110, -560], scale: 0.72 }),
      b: figure(person('oldMan', { acts: crowd }), { at: [110, -560], scale: 0.74 }),
    }),
    zuo: figure(person('man', { wears: 'suit', hair: 'balding', acts: crowd }), { at: [-250, -530], scale: 0.8 }),
    you: figure(person('woman', { wears: 'blouseAndSkirt', hair: 'bob', acts: crowd }), {
      at: [250, -530],
      scale: 0.8,
    }),
    hearts: hearts(3, [0, 395]),
  },
});
