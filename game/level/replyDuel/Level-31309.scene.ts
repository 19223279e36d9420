// A wolf, a fox and a tiger come to a rabbit's door one after the other, and want to borrow a pot, salt and a scale. They are cooking for its birthday.

import { animal } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, PAIR, rightTalk, VISITOR } from './replyDuel.scene.ts';

const there = { at: [180, -465], scale: [-1.5, 1.5], hidden: true } as const;
const acts = {
  animation1: VISITOR.animation1,
  animation2: { motion: 'shake', mood: 'shy' },
  animation4: { motion: 'handsOnHips', mood: 'smug' },
} as const;

export default conversation({
  id: 31309,
  name: '来者不善',
  title: '别让小兔子上当',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    tu_talk: { ...leftTalk('girl', 60), who: 'tu' },
    ke_talk: { ...rightTalk('monster', 90), who: 'visitors' },
    xiong_talk: { at: [0, 190], voice: 'monster', who: 'last' },
  },
  asks: 'ke_talk',
  replies: 'tu_talk',
  lines: {
    '10001': ['tu_talk', '天黑了，谁敲门都得先问清楚'],
    '10002': ['ke_talk', '那我们就不客气了，进来吧大家'],
    '10003': ['xiong_talk', '生日快乐，胡萝卜火锅好了'],
    '10003_2': ['tu_talk', '那你们问我几斤干嘛'],
    '10003_3': ['xiong_talk', '给你织毛衣呀'],
  },
  steps: [
    {
      asks: '兔兔，借口锅，大一点的',
      replies: [
        ['锅在洗澡', '锅在洗澡，没穿衣服，不见客', '那，那等它洗完'],
        ['要多大', '要多大的', '能装下你，咳，你的心意'],
        ['给你', '给你，最大的这口', '你自己躺进去试试大小'],
      ],
    },
    {
      asks: '小兔子，借点盐和辣椒',
      replies: [
        ['我是甜的', '我只有糖，我从头到脚都是甜的', '甜的呀，那，那配方得改'],
        ['要多少', '要多少', '够一只，够一锅就行'],
        ['我放好了', '放在我身上，你来拿', '这么主动，我都不好意思了'],
      ],
    },
    {
      asks: '问一下，你现在几斤了',
      replies: [
        ['连毛三两', '连毛带耳朵，三两半，全是骨头', '三两半，那得重新量'],
        ['八斤', '八斤，最近胖了', '八斤好，八斤正好'],
        ['你猜', '你猜猜看', '来，我抱一下就知道了'],
      ],
    },
    {
      asks: '出来一下，就差你了',
      replies: [
        ['差我干嘛', '差我的话，你们先把火灭了', '火灭了，菜就凉了'],
        ['马上来', '马上来，我换件衣服', '不用换，反正要，反正好看'],
        ['带什么', '我带什么去', '带你自己就行'],
      ],
    },
  ],
  game: {
    forest: picture(backdrop('forest', 'night')),
    home: picture('farmhouse', { stands: [-200, -300], size: 330 }),
    tu: figure(
      animal('rabbit', {
        mood: 'worried',
        acts: {
          animation1: { motion: 'talk', mood: 'smug' },
          animation2: { motion: 'scared', mood: 'scared' },
          animation4: { motion: 'happy', mood: 'joy' },
        },
      }),
      { at: [-185, -465], scale: 1.35 },
    ),
    visitors: group({
      r1: figure(animal('wolf', { mood: 'smug', acts }), there),
      r2: figure(animal('fox', { mood: 'smug', acts }), there),
      r3: figure(animal('tiger', { mood: 'smug', acts }), there),
      r4: figure(animal('wolf', { mood: 'happy', slots: { hat: { look: 'partyHat' } }, acts }), there),
    }),
    last: figure(
      animal('bear', {
        mood: 'joy',
        slots: { hat: { look: 'partyHat' }, pot: { icon: 'pot-of-food', at: 'handRight', size: 110 } },
        acts: { animation1: { motion: 'nod', mood: 'joy' } },
      }),
      { ...BETWEEN, scale: 1.5 },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
