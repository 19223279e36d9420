// Two neighbours quarrel on their balconies whose washing drips on whom, until it thunders. The sky drips on both.

import { drawProp, outfit, person } from '../../../art/index.ts';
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
  id: 28619,
  name: '吵到打雷',
  title: '吵赢对面阳台的邻居',
  levelType: '搞笑',
  view: PAIR,
  messageAt: [0, 315],
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    nan_talk: { ...rightTalk('man'), who: 'nan' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nan_talk', '你家衣服滴水，滴我被子上了'],
    '10002': ['nan_talk', '说不过了吧，把衣服收了'],
    '10003': ['nan_talk', '下雨了，收衣服，快收衣服'],
    '10003_2': ['nv_talk', '先收你的，你的是被子'],
  },
  steps: [
    {
      asks: '我被子昨天才晒的',
      replies: [
        ['上个月的', '你这被子从上个月晒到现在，都成咸菜了', '它，它喜欢太阳'],
        ['对不起', '对不起，我给你擦擦', '擦，用吹风机擦'],
        ['又不是我', '又不是我滴的', '那衣服是自己洗的'],
      ],
    },
    {
      asks: '我要找物业评理',
      replies: [
        ['你就是物业', '你去年不就是物业吗，让人赶出来了', '旧，旧事别提'],
        ['找就找', '找就找', '他是我表哥'],
        ['别找了', '别找了，多伤和气', '怕了吧'],
      ],
    },
    {
      asks: '你家花盆，半夜还砸我一下',
      replies: [
        ['花没事吧', '花没事吧，我那盆开了三年才开', '花没事，我，我头也没事'],
        ['砸哪了', '砸哪了，疼不疼', '疼，赔两千'],
        ['活该', '谁让你半夜不睡', '我半夜收被子'],
      ],
    },
    {
      asks: '我吵了二十年架，没输过',
      replies: [
        ['你老婆说的', '你老婆说，你在家一句都没赢过', '她，她怎么什么都说'],
        ['我也没输过', '我也没输过', '那今天得有一个'],
        ['你赢了', '好好好，你赢了', '没意思，你再吵两句嘛'],
      ],
    },
    {
      asks: '有本事，让老天爷来评评理',
      replies: [
        ['评就评', '评就评，老天爷你说', '老天爷还在想'],
        ['他不在家', '老天爷不在家', '那是谁家灯亮着'],
        ['发誓', '我敢发誓', '发呀，用左手发'],
      ],
      deed: ['nv_talk', '轰隆，听见没，他说你错了'],
      tips: '拖动闪电到乌云',
    },
  ],
  game: {
    roof: picture(backdrop('rooftop', 'evening')),
    yun: picture('icon:cloud', {
      at: [-40, 300],
      size: 260,
      tint: '#8a90ad',
      has: [component('NodeAnimation', { size: 8, seconds: 2 })],
    }),
    yunduo: area([240, 150], { at: [-40, 300] }),
    yu: picture('rain', { at: [-40, 190], size: 240, hidden: true }),
    beizi: picture('quilt', { at: [290, -60], size: 150 }),
    yifu: picture(outfit('pyjamas', { color: 'sky' }), { at: [-300, 60], size: 110 }),
    nv: figure(person('woman', { wears: 'casual', color: 'pink', hair: 'bun', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nan: figure(
      person('man', { wears: 'casual', color: 'white', hair: 'balding', slots: STRUCK, acts: DUEL }),
      ON_RIGHT,
    ),
    balcony: picture(drawProp('fence'), { stands: [0, -520], size: 780 }),
    imgNode: group({ shandian_box: carried('icon:high-voltage', { at: [0, -330], size: 110 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
