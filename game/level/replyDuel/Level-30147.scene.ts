// The thunder comes nearer all night, and a boy doesn't want to hear it. His grandmother has an explanation each time. It's his father, who snores on his way to the fridge.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30147,
  name: '雷声越来越近',
  title: '哄好怕打雷的孙子',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  sounds: { lei: { sound: 'thunder' } },
  bubbles: {
    nai_talk: { ...leftTalk('oldWoman', 100), who: 'nai' },
    wa_talk: { ...rightTalk('boy', 60), who: 'wa' },
    ba_talk: { at: [0, 200], voice: 'man', who: 'last' },
  },
  asks: 'wa_talk',
  replies: 'nai_talk',
  lines: {
    '10001': ['wa_talk', '轰隆，奶奶，雷在找我'],
    '10002': ['wa_talk', '哇，我要跟雷公说，奶奶骗人'],
    '10003': ['wa_talk', '爸爸，打雷的是你呀'],
    '10003_2': ['ba_talk', '呼，轰隆，还有剩的鸡腿吗'],
  },
  steps: [
    {
      asks: '它为什么叫那么大声',
      replies: [
        ['它肚子饿', '它跟你一样，肚子饿了就叫', '那它晚饭没吃青菜吧'],
        ['它生气了', '它生气了，谁不睡它找谁', '哇，我睡不着，它找我'],
        ['没声音', '没有声音呀', '奶奶，你耳朵也吓坏了'],
      ],
    },
    {
      asks: '刚才还亮了一下',
      replies: [
        ['给你拍照', '老天爷给你拍照呢，笑一个', '茄子，我闭眼没有'],
        ['那是闪电', '那是闪电，碰到就焦了', '我不要焦'],
        ['灯坏了', '灯坏了吧', '灯在屋里，它在外面'],
      ],
    },
    {
      asks: '它越来越近了',
      replies: [
        ['来听故事', '它想听故事，咱讲小点声，它得凑近', '那讲三只小猪，它没听过'],
        ['快躲起来', '快躲床底下', '床底下还有个更黑的'],
        ['数一数', '数数几秒，就知道多远', '一，轰隆，才一秒'],
      ],
    },
    {
      asks: '它，它到门口了',
      replies: [
        ['别开门', '别开门', '它自己会拧门把手'],
        ['你去开', '你去开门看看', '奶奶，你是大人'],
        ['喊爸爸', '喊你爸爸来', '爸爸，爸爸，轰隆，他应了'],
      ],
      deed: ['wa_talk', '咦，雷公穿着睡衣'],
      saves: true,
      tips: '点击门',
    },
  ],
  game: {
    room: picture(backdrop('room', 'night')),
    nai: figure(person('oldWoman', { wears: 'pyjamas', slots: STRUCK, acts: DUEL }), { at: [-195, -465], scale: 1.05 }),
    wa: figure(
      person('boy', { wears: 'pyjamas', mood: 'scared', slots: { ...STRUCK, bei: { look: 'blanket' } }, acts: DUEL }),
      { at: [195, -465], scale: [-1.2, 1.2] },
    ),
    last: figure(
      person('man', {
        wears: 'pyjamas',
        mood: 'asleep',
        hair: 'messy',
        acts: { animation: { motion: 'sneak', mood: 'asleep' }, animation1: { motion: 'sneak', mood: 'asleep' } },
      }),
      { ...BETWEEN, at: [0, -300] },
    ),
    imgNode: group({ men_box: touched('door', { stands: [0, -235], size: 200 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
