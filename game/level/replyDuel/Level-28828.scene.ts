// Two strangers hold the same umbrella, and the god of thunder decides whose it is. Whoever lies gets wet. It is his own, lost last week.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 28828,
  name: '雷公当裁判',
  title: '在雷公面前要回雨伞',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman', 110), who: 'nv' },
    nan_talk: { ...rightTalk('man', 110), who: 'nan' },
    lei_talk: { at: [-120, 160], voice: 'oldMan', mood: 'angry', who: 'lei' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['lei_talk', '伞是谁的，说假话的我就劈'],
    '10002': ['lei_talk', '劈完了，伞归那边，下一案'],
    '10003': ['nan_talk', '那，一起打吧，我送你'],
    '10003_2': ['lei_talk', '等等，这伞怎么像我上礼拜丢的'],
  },
  steps: [
    {
      asks: '伞是我的，我早上带出来的',
      replies: [
        ['早上是晴天', '早上大太阳，你打伞给谁看', '给，给影子看'],
        ['我的我的', '明明是我的', '声音大不算，雷公声音更大'],
        ['那算你的', '那算你的吧', '谢谢，再见'],
      ],
    },
    {
      asks: '伞把上刻着个王，我就姓王',
      replies: [
        ['那是三条杠', '那是三道牙印加一竖，我家狗啃的', '怪不得，闻着有骨头味'],
        ['我也姓王', '我也姓王', '天下姓王的多了，伞就一把'],
        ['擦掉就好', '擦掉就没了', '雷公，她毁灭证据'],
      ],
    },
    {
      asks: '我知道它打开是什么颜色',
      replies: [
        ['打不开', '它坏了，打不开，你试试', '使劲，使劲，真，真打不开'],
        ['蓝色', '是蓝色', '你看，她都认得我的伞'],
        ['你说', '你说是什么颜色', '晴天的颜色'],
      ],
    },
    {
      asks: '雨来了，你就忍心看我淋着',
      replies: [
        ['不忍心', '不忍心，可我也没带别的', '那咱俩都淋着'],
        ['忍心', '忍心', '心真硬，雷公劈她'],
        ['你跑快点', '你跑快点就淋不着', '我鞋也是借的'],
      ],
      deed: ['nv_talk', '别争了，这不就够两个人吗'],
      tips: '拖动雨伞到两人中间',
    },
  ],
  game: {
    street: picture(backdrop('street', 'evening')),
    yun: picture('icon:cloud', {
      at: [-170, 270],
      size: 330,
      tint: '#8a90ad',
      has: [component('NodeAnimation', { size: 8, seconds: 2 })],
    }),
    lei: figure(
      person('emperor', {
        mood: 'angry',
        color: 'purple',
        slots: { bolt: { icon: 'high-voltage', at: 'handRight', size: 110 } },
        acts: { animation1: { motion: 'shout', mood: 'angry' } },
      }),
      { at: [-170, 180], scale: 0.42 },
    ),
    zhongjian: area([720, 560], { at: [0, 20] }),
    san: picture('icon:umbrella', { at: [0, 60], size: 330, hidden: true }),
    nv: figure(person('woman', { wears: 'suit', color: 'teal', hair: 'ponytail', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nan: figure(person('man', { wears: 'trenchCoat', hair: 'short', slots: STRUCK, acts: DUEL }), ON_RIGHT),
    imgNode: group({ san_box: carried('icon:closed-umbrella', { at: [0, -360], size: 130, hidden: true }) }),
    hearts: hearts(1, [0, 395]),
  },
});
