// In the third hour of a meeting his soul has left him, and a colleague talks it back. It returns a minute before the end, and the boss adds an hour.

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
import { leftTalk, rightTalk, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 30144,
  name: '灵魂出窍了',
  title: '把同事的魂劝回来',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: { at: [0, 20], width: 750 },
  messageAt: [0, 315],
  bubbles: {
    nv_talk: { ...leftTalk('woman', 110), who: 'nv' },
    hun_talk: { ...rightTalk('ghost', 165), who: 'hun' },
  },
  asks: 'hun_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '会开了三小时，小王的魂先走了'],
    '10002': ['hun_talk', '我去海边了，身体你们接着用'],
    '10003': ['hun_talk', '我回来了，会开完了吧'],
    '10003_2': ['', '老板：我再补充最后十点'],
  },
  steps: [
    {
      asks: '外面风好大，我要去吹吹',
      replies: [
        ['外面没空调', '外面三十八度，没空调', '那，那我在窗台坐会'],
        ['带上我', '带上我的魂一起', '走，它在门口等你呢'],
        ['去吧', '去吧，早点回来', '那我不回来了'],
      ],
    },
    {
      asks: '反正他坐着，也不用我',
      replies: [
        ['他流口水了', '他流口水了，流在你新买的衬衫上', '哎呀，三百八呢'],
        ['是不用', '是不用，他挺乖的', '那我放心走了'],
        ['他会说话', '他会说嗯', '够用了，开会只用嗯'],
      ],
    },
    {
      asks: '回去有什么好的',
      replies: [
        ['今天发工资', '今天发工资，得本人按手印', '发工资你不早说'],
        ['老板想你', '老板很想你', '那我走远点'],
        ['有茶', '还有半杯凉茶', '你喝吧'],
      ],
    },
    {
      asks: '那我怎么回去，门都关了',
      replies: [
        ['从鼻子进', '从鼻子进去', '他感冒了'],
        ['从耳朵进', '从耳朵进去', '一只进，一只又出来了'],
        ['从嘴巴进', '从嘴巴进去', '他正打哈欠，我进去又出来'],
      ],
      deed: ['hun_talk', '挤，挤一挤，进来了'],
      tips: '拖动飘着的魂到男人身上',
    },
  ],
  game: {
    office: picture(backdrop('office')),
    nv: figure(person('woman', { wears: 'suit', color: 'navy', hair: 'bob', slots: STRUCK, acts: DUEL }), {
      at: [-185, -465],
    }),
    shenti: figure(
      person('man', {
        pose: 'desk',
        wears: 'suit',
        mood: 'asleep',
        acts: { animation: { motion: 'sleep', mood: 'asleep' }, hui: { motion: 'happy', mood: 'shocked' } },
      }),
      { at: [165, -465], scale: 0.95 },
    ),
    zhuo: picture('table', { stands: [165, -520], size: 300 }),
    shenren: area([240, 330], { at: [165, -280] }),
    hun: figure(
      person('ghost', {
        hair: 'short',
        mood: 'happy',
        slots: { tie: { icon: 'necktie', at: 'neck', size: 90 } },
        acts: VISITOR,
      }),
      {
        at: [215, -60],
        scale: 0.5,
        has: [component('NodeAnimation', { size: 12, seconds: 2 })],
      },
    ),
    imgNode: group({
      hun_box: carried(undefined, { at: [215, 50], size: [170, 230], inHand: 'icon:ghost', hidden: true }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
