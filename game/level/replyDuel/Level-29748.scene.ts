// A girl comes home to her village, and under the tree sit those who know everything. She knows more about them. The eighth mouth is grandmother's, who started it all.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING } from './replyDuel.scene.ts';

const acts = {
  animation1: { motion: 'talk', mood: 'smug' },
  animation2: { motion: 'shake', mood: 'shy' },
  animation4: { motion: 'laugh', mood: 'joy' },
} as const;

export default conversation({
  id: 29748,
  name: '村口八张嘴',
  title: '平安走过村口大树',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    yi_talk: { ...rightTalk('oldWoman', 110), who: 'visitors' },
    nai_talk: { at: [20, 170], voice: 'oldWoman', who: 'nai' },
  },
  asks: 'yi_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '村口情报站，不能让她们问出一个字'],
    '10002': ['yi_talk', '问清楚了，晚饭前全村都知道'],
    '10003': ['nv_talk', '奶奶，你怎么也坐这儿'],
    '10003_2': ['nai_talk', '这椅子是我摆的，我是站长'],
  },
  steps: [
    {
      asks: '哟，回来啦，一个月挣多少',
      replies: [
        ['您儿子知道', '跟您儿子一样多，他没告诉您吗', '他，他说他没挣钱呀'],
        ['八千', '八千', '八千，传下去，八万'],
        ['保密', '这个保密', '保密就是没挣'],
      ],
    },
    {
      asks: '有对象没有，多大了',
      replies: [
        ['您当年几岁', '婶，听说您当年相了二十八个', '谁说的，就，就二十七个'],
        ['还没有', '还没有呢', '传下去，她在等王子'],
        ['有了', '有了', '传下去，她下礼拜结婚'],
      ],
    },
    {
      asks: '这包不便宜吧，谁买的',
      replies: [
        ['装咸菜的', '装您上次送的咸菜，三年了还没吃完', '那，那咸菜是挺结实的'],
        ['我自己买的', '我自己买的', '传下去，她乱花钱'],
        ['朋友送的', '朋友送的', '传下去，有个朋友'],
      ],
    },
    {
      asks: '怎么瘦了，城里吃不饱吧',
      replies: [
        ['您家炖鸡了', '大娘，您家锅里炖着鸡吧，都糊了', '哎呀，我的鸡，让开让开'],
        ['减肥呢', '我减肥呢', '传下去，她改吃草了'],
        ['吃得饱', '吃得饱', '那你带馒头回来干嘛'],
      ],
    },
  ],
  game: {
    village: picture(backdrop('village')),
    shu: picture('tree', { stands: [120, -250], size: 360 }),
    nai: figure(
      person('oldWoman', {
        pose: 'sit',
        color: 'teal',
        mood: 'smug',
        slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 100 } },
        acts: { animation1: { motion: 'laugh', mood: 'joy' } },
      }),
      { at: [20, -330], scale: 0.7 },
    ),
    nv: figure(
      person('woman', {
        wears: 'casual',
        color: 'navy',
        hair: 'wavy',
        slots: { ...STRUCK, bag: { icon: 'luggage', at: 'handLeft', size: 160, dy: 60 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(
        person('oldWoman', {
          wears: 'cardigan',
          color: 'wine',
          slots: { gua: { icon: 'sunflower', at: 'handRight', size: 80 } },
          acts,
        }),
        VISITING,
      ),
      r2: figure(person('oldWoman', { wears: 'blouse', color: 'green', hair: 'curly', acts }), VISITING),
      r3: figure(
        person('mother', {
          wears: 'cardigan',
          color: 'yellow',
          slots: { xian: { icon: 'yarn', at: 'handRight', size: 90 } },
          acts,
        }),
        VISITING,
      ),
      r4: figure(
        person('oldWoman', {
          wears: 'trenchCoat',
          slots: { shao: { icon: 'spoon', at: 'handRight', size: 100 }, hat: { look: 'curlersHat' } },
          acts,
        }),
        VISITING,
      ),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
