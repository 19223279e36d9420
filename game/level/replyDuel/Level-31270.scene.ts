// Somebody in the house has won the lottery, and the neighbours ask him two at a time. He gives nothing away. His wife comes home with eleven bags.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { BETWEEN, PAIR } from './replyDuel.scene.ts';

export default conversation({
  id: 31270,
  name: '众人围着问',
  title: '别让邻居看出你中奖了',
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [-215, 125], voice: 'man', who: 'nan' },
    yi_talk: { at: [-10, 232], voice: 'oldWoman', who: 'yi' },
    shu_talk: { at: [245, 120], tail: 'right', voice: 'man', who: 'shu' },
    qi_talk: { at: [-40, 205], voice: 'woman', who: 'last' },
  },
  asks: 'yi_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nan_talk', '中了五百万，邻居问什么都不能说漏'],
    '10002': ['yi_talk', '他中奖了，大家快来借钱'],
    '10003': ['qi_talk', '老公，商场让我搬空了，车在楼下'],
    '10003_2': ['yi_talk', '哟，大白菜涨价了是吧'],
  },
  steps: [
    {
      asks: '你笑什么呢，从早笑到晚',
      also: ['shu_talk', '嘴都歪了'],
      replies: [
        ['牙疼', '我牙疼，疼得合不上嘴', ['shu_talk', '疼还笑，你真坚强']],
        ['有好事', '有点好事', '什么好事，几个零'],
        ['没笑', '我没笑呀，哈哈哈', '你听听你自己'],
      ],
    },
    {
      asks: '听说楼里有人中了五百万',
      also: ['shu_talk', '彩票站就在咱楼下'],
      replies: [
        ['谁呀借我点', '谁呀，能不能借我三百交电费', ['shu_talk', '别看我，我也没有']],
        ['不是我', '不是我不是我不是我', '没说是你呀'],
        ['税后四百万', '到手才四百万', ['shu_talk', '你连税都算了']],
      ],
    },
    {
      asks: '你今天怎么没去上班',
      also: ['shu_talk', '三年没请过假的人'],
      replies: [
        ['被开除了', '左脚先进公司，让人开除了', '啊，可怜，阿姨给你盛碗粥'],
        ['不用上了', '以后都不用上了', ['shu_talk', '有钱人才这么说话']],
        ['休息', '休息一天', '休息还穿着西装'],
      ],
    },
    {
      asks: '兜里鼓鼓的，是什么',
      also: ['shu_talk', '掏出来看看'],
      replies: [
        ['纸', '就是张纸', '纸，上面有数字没有'],
        ['没什么', '没什么没什么', ['shu_talk', '那你捂着干嘛']],
        ['手绢', '是手绢', '手绢上印着七个球'],
      ],
      deed: ['yi_talk', '嗨，原来是个馒头，散了散了'],
      tips: '拖动馒头给邻居',
    },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    linju: area([330, 420], { at: [150, -230] }),
    nan: figure(
      person('man', {
        wears: 'suit',
        mood: 'joy',
        slots: STRUCK,
        acts: { ...DUEL, animation: { motion: 'idle', mood: 'joy' } },
      }),
      { at: [-215, -465] },
    ),
    yi: figure(person('oldWoman', { color: 'wine', slots: STRUCK, acts: DUEL }), { at: [60, -465], scale: 0.98 }),
    shu: figure(person('man', { wears: 'casual', color: 'grey', hair: 'balding', slots: STRUCK, acts: DUEL }), {
      at: [245, -465],
      scale: 0.98,
    }),
    last: figure(
      person('woman', {
        wears: 'princess',
        hair: 'wavy',
        mood: 'joy',
        slots: { dai: { icon: 'shopping-bags', at: 'handRight', size: 150 }, mo: { look: 'sunglasses' } },
        acts: { animation1: { motion: 'talk', mood: 'joy' } },
      }),
      { ...BETWEEN, at: [-60, -400] },
    ),
    imgNode: group({ mantou_box: carried('steamedBun', { at: [-170, -300], size: 100, reach: [100, 90] }) }),
  },
});
