// Eight salesmen on a jetty want to sell something to a man who only wants to fish. Each leaves with something he has bought from him.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

const acts = {
  animation1: DUEL.animation1,
  animation2: { motion: 'cry', mood: 'cry' },
  animation4: DUEL.animation4,
} as const;
const there = { at: [185, -465], scale: [-1, 1], hidden: true } as const;
const seller = (icon: string, look: Parameters<typeof person>[1]) =>
  figure(person('man', { ...look, slots: { goods: { icon, at: 'handRight', size: 110 } }, acts }), there);

export default conversation({
  id: 25371,
  name: '一个人怼八个',
  title: '让推销的反过来买你的',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    role_talk: { ...leftTalk('man'), who: 'role' },
    other_talk: { ...rightTalk('man'), who: 'visitors' },
  },
  asks: 'other_talk',
  replies: 'role_talk',
  lines: {
    '10001': ['role_talk', '我就想安静钓会鱼，怎么来这么多人'],
    '10002': ['role_talk', '我买了一堆东西，就是没钓着鱼'],
    '10003': ['role_talk', '卖得真好，鱼竿也没了，我拿啥钓'],
    '10003_2': ['other_talk', '老板，你们公司还招人吗'],
  },
  steps: [
    {
      asks: '先生，买把伞吧，要下雨了',
      replies: [
        ['我卖太阳镜', '等会就出太阳，我这有墨镜，八折', '八折，那给我来两副'],
        ['多少钱', '多少钱一把', '便宜，三百八'],
        ['不下雨', '不会下雨的', '下了你可别后悔，先买一把'],
      ],
    },
    {
      asks: '哥，办张健身卡吧，三年的',
      replies: [
        ['你站累了吧', '站一天累了吧，小板凳二十一个', '还真是，来一个'],
        ['我考虑下', '我考虑一下', '考虑三年也是三年，办吧'],
        ['我很瘦', '我不用练', '瘦人也有卡，更贵'],
      ],
    },
    {
      asks: '老板，看套房吧，能看见海',
      replies: [
        ['我这能闻见', '看见多贵呀，我这咸鱼能闻见海', '有道理，给我包两条'],
        ['有多大', '有多大的', '站着住刚刚好'],
        ['没钱', '我没钱', '没关系，贷六十年'],
      ],
    },
    {
      asks: '叔，买个会说话的闹钟吧',
      replies: [
        ['我的会打鸣', '我这只公鸡会打鸣，还下不了班', '不用充电，我要了'],
        ['它说什么', '它会说什么', '它说，快掏钱'],
        ['我不用起床', '我不用早起', '那它叫你睡觉'],
      ],
    },
    {
      asks: '朋友，我卖教你卖东西的课',
      replies: [
        ['你卖了几份', '你今天卖了几份，不如听听我的', '一份没有，老师，多少钱一节'],
        ['我想学', '我正想学这个', '一万八，先交钱'],
        ['骗人', '骗人的吧', '你不信，说明你更需要上课'],
      ],
    },
    {
      asks: '大哥，我是来买鱼的',
      replies: [
        ['鱼在水里', '鱼在水里，您先买根鱼竿', '有道理，这根我要了'],
        ['没有鱼', '一条都没钓着', '白跑一趟'],
        ['您自己抓', '您下去抓', '我不会游泳'],
      ],
    },
  ],
  game: {
    lake: picture(backdrop('lake')),
    jetty: picture('plank', { at: [0, -490], size: 980, angle: -15 }),
    role: figure(
      person('man', {
        wears: 'casual',
        color: 'green',
        slots: { ...STRUCK, hat: { look: 'strawHat' }, rod: { icon: 'draw:fishingRod', at: 'handLeft', size: 260 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: seller('umbrella', { wears: 'suit', hair: 'slick' }),
      r2: seller('draw:dumbbell', { wears: 'shorts', color: 'red', hair: 'short' }),
      r3: seller('house', { wears: 'suit', color: 'navy', hair: 'curly' }),
      r4: seller('alarm-clock', { wears: 'hoodie', color: 'purple', hair: 'messy' }),
      r5: seller('open-book', { wears: 'cardigan', color: 'teal', hair: 'tuft' }),
      r6: seller('basket', { wears: 'overalls', hair: 'balding' }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
