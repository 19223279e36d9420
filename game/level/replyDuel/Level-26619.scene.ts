// A matchmaker praises six suitors, and of each something can be seen that she doesn't mention. The girl takes the waiter, who has filled her glass six times.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR } from './replyDuel.scene.ts';

const acts = {
  animation2: { motion: 'cry', mood: 'cry' },
  animation4: { motion: 'handsOnHips', mood: 'smug' },
} as const;
const there = { at: [30, -465], scale: 0.96, hidden: true } as const;

export default conversation({
  id: 26619,
  name: '红娘急眼了',
  title: '看出相亲对象的毛病',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman', 140), who: 'nv' },
    niang_talk: { at: [250, 105], tail: 'right', voice: 'oldWoman', who: 'niang' },
    fu_talk: { at: [40, 170], voice: 'man', who: 'last' },
  },
  asks: 'niang_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['niang_talk', '姑娘，我这五个，个个没毛病'],
    '10002': ['niang_talk', '你自己看中的，退货我可不管'],
    '10003': ['niang_talk', '急死我了，你到底看上谁了'],
    '10003_2': ['fu_talk', '小姐，这是您的第七杯水'],
    '10003_3': ['nv_talk', '就他了，他眼里有我的杯子'],
  },
  steps: [
    {
      asks: '这个好，一心一意',
      replies: [
        ['他戴着戒指', '他手上的戒指，是谁给的', '摘，你快摘了'],
        ['他有点矮', '他是不是有点矮', '坐下一样高'],
        ['挺好的', '看着挺好的', '那就定了，礼金八万八'],
      ],
    },
    {
      asks: '这个独立，什么都自己来',
      replies: [
        ['他含着奶嘴', '阿姨，他嘴里是奶嘴吧', '他，他戒烟呢'],
        ['他头发乱', '他头发有点乱', '那叫个性'],
        ['挺独立', '我就喜欢独立的', '有眼光，他妈也这么说'],
      ],
    },
    {
      asks: '这个爱干净，天天洗澡',
      replies: [
        ['苍蝇跟着他', '那他头上的苍蝇，也是来洗澡的吗', '它，它迷路了'],
        ['他话少', '他怎么不说话', '张嘴你就知道了，别张'],
        ['我也爱洗澡', '我也爱洗澡', '多配呀，省水'],
      ],
    },
    {
      asks: '这个孝顺，听得进别人的话',
      replies: [
        ['他戴着耳机', '他戴着耳机，听的是歌吧', '听的是，听的是孝顺的歌'],
        ['他多大了', '他多大了', '比你大一点点，二十来岁'],
        ['那真孝顺', '孝顺的人错不了', '对，他妈选的，你也得听'],
      ],
    },
    {
      asks: '这个总年轻吧，二十出头',
      replies: [
        ['假发歪了', '他假发歪了，下面还有个年代', '快扶一下，扶左边'],
        ['我喜欢成熟', '我喜欢成熟点的', '那他正好，他可熟了'],
        ['真年轻', '看着真年轻', '我就说嘛，灯光暗点更年轻'],
      ],
    },
  ],
  game: {
    restaurant: picture(backdrop('restaurant')),
    nv: figure(person('woman', { wears: 'modern', hair: 'wavy', slots: STRUCK, acts: DUEL }), ON_LEFT),
    visitors: group({
      r1: figure(
        person('man', { wears: 'suit', slots: { ring: { icon: 'ring', at: 'handLeft', size: 80 } }, acts }),
        there,
      ),
      r2: figure(
        person('man', { wears: 'hoodie', hair: 'messy', slots: { pacifier: { look: 'pacifier' } }, acts }),
        there,
      ),
      r3: figure(
        person('man', {
          wears: 'casual',
          color: 'white',
          slots: { fly: { icon: 'fly', at: 'head', size: 70 }, dirt: { look: 'dirty' } },
          acts,
        }),
        there,
      ),
      r4: figure(
        person('man', { wears: 'jeans', hair: 'curly', slots: { music: { look: 'headphones' } }, acts }),
        there,
      ),
      r5: figure(
        person('oldMan', {
          wears: 'suit',
          color: 'navy',
          slots: { wig: { icon: 'draw:wig', at: 'head', size: 130, dx: 22, dy: 30 } },
          acts,
        }),
        there,
      ),
    }),
    last: figure(
      person('man', {
        wears: 'suit',
        hair: 'tuft',
        mood: 'happy',
        slots: { cup: { icon: 'glass-of-milk', at: 'handRight', size: 90 } },
        acts: { animation1: 'bow' },
      }),
      { at: [40, -465], scale: 0.96, hidden: true },
    ),
    niang: figure(
      person('oldWoman', {
        wears: 'cardigan',
        color: 'wine',
        slots: { ...STRUCK, fan: { icon: 'folding-hand-fan', at: 'handRight', size: 100 } },
        acts: DUEL,
      }),
      { at: [255, -465], scale: 0.95 },
    ),
    table: picture(drawProp('roundTable'), { stands: [-190, -560], size: 230 }),
    hearts: hearts(3, [0, 395]),
  },
});
