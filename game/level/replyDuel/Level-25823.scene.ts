// Two children in the back of the car quarrel over the line between them. They have quarrelled for an hour, and the car is still in the garage.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 25823,
  name: '这架吵不完',
  title: '守住你的半边座位',
  levelType: '搞笑',
  view: PAIR,
  messageAt: [0, 215],
  bubbles: {
    jie_talk: { ...leftTalk('girl', 70), who: 'jie' },
    di_talk: { ...rightTalk('boy', 70), who: 'di' },
  },
  asks: 'di_talk',
  replies: 'jie_talk',
  lines: {
    '10001': ['di_talk', '姐，你胳膊过线了'],
    '10002': ['di_talk', '整排都是我的了，我躺下睡会'],
    '10003': ['di_talk', '爸，到外婆家还要多久'],
    '10003_2': ['', '爸爸：你俩吵完没有，吵完我就开车'],
  },
  steps: [
    {
      asks: '线在这儿，我用口水画的',
      replies: [
        ['口水干了', '口水干了，线没了', '那我再画一条，呸'],
        ['好恶心', '好恶心，我往那边坐', '你过去一点，我过去两点'],
        ['我也画', '我也画一条，在你那边', '你的线比我的臭'],
      ],
    },
    {
      asks: '你头发飘到我这边了',
      replies: [
        ['收过路费', '你的风路过我头发，得交过路费', '啊，那我把风叫回来'],
        ['对不起', '对不起，我扎起来', '罚你一块糖'],
        ['剪了吧', '那你帮我剪了吧', '好呀，妈妈，剪刀呢'],
      ],
    },
    {
      asks: '你的影子也过线了',
      replies: [
        ['找太阳去', '影子归太阳管，你跟它说去', '太阳，你过来一下'],
        ['我缩一缩', '那我缩一缩', '缩了也还有，再缩'],
        ['我踩你影子', '我踩你影子', '哎哟，好疼，妈妈她踩我'],
      ],
    },
    {
      asks: '妈妈说了，大的要让小的',
      replies: [
        ['你饭量大', '你昨天吃了三碗，你才是大的', '那，那今天我吃两碗'],
        ['那让你', '好吧，让你一点', '一点不够，要一大点'],
        ['我没听见', '妈妈哪说了，我没听见', '妈妈，你再说一遍'],
      ],
    },
    {
      asks: '那你说，中间归谁',
      replies: [
        ['归我', '归我', '归我'],
        ['归你', '归你', '我不信，你有阴谋'],
        ['一人一半', '一人一半，再画条线', '用你的口水'],
      ],
      deed: ['di_talk', '行，中间归狗，它不吵架'],
      tips: '拖动小狗到两人中间',
    },
  ],
  game: {
    car: picture(backdrop('carInside')),
    line: picture('icon:droplet', { at: [0, -330], size: 60 }),
    zhongjian: area([720, 460], { at: [0, -260] }),
    gou: picture('icon:dog-face', { at: [0, -260], size: 170, hidden: true }),
    jie: figure(
      person('girl', {
        pose: 'sit',
        wears: 'sundress',
        slots: STRUCK,
        acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } },
      }),
      { at: [-190, -480], scale: 1.3 },
    ),
    di: figure(
      person('boy', { pose: 'sit', slots: STRUCK, acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } } }),
      { at: [190, -480], scale: 1.3 },
    ),
    imgNode: group({ gou_box: carried('icon:dog-face', { at: [300, 185], size: 120 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
