// Three flatmates quarrel who takes the rubbish out, until the bag goes by itself. The cat has slept in it.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

export default conversation({
  id: 30445,
  name: '三个人吵成一团',
  title: '别让垃圾轮到你倒',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  messageAt: [0, 315],
  bubbles: {
    nan_talk: { at: [-225, 130], voice: 'man', who: 'nan' },
    pang_talk: { at: [0, 190], voice: 'man', who: 'pang' },
    nv_talk: { at: [225, 115], tail: 'right', voice: 'woman', who: 'nv' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '垃圾满了三天了，今天谁倒'],
    '10002': ['nv_talk', '就你了，顺便把楼道也扫了'],
    '10003': ['pang_talk', '它，它自己走出去了'],
    '10003_2': ['', '垃圾袋：喵'],
  },
  steps: [
    {
      asks: '昨天是我，今天该你',
      replies: [
        ['昨天没人倒', '昨天要是倒了，这袋是谁生的', '它，它长得快'],
        ['好吧', '好吧，我去', '那以后都是你'],
        ['前天是我', '前天是我', '那你有经验'],
      ],
    },
    {
      asks: ['pang_talk', '谁扔得多谁倒，我就扔了张纸'],
      replies: [
        ['包着八盒面', '你那张纸，包着八个泡面盒', ['pang_talk', '它，它们怕冷']],
        ['我没扔', '我一点都没扔', ['pang_talk', '那这袜子怎么跟你脚上一样']],
        ['那我倒', '那我扔得多，我倒', ['pang_talk', '真诚实，快去']],
      ],
    },
    {
      asks: '石头剪刀布，输的去',
      replies: [
        ['你先出', '行，你先出，我看清楚再说', '我出石头，哎，不对'],
        ['来就来', '来就来，布', '剪刀，去吧'],
        ['我不会', '我不会猜拳', '不会的算输'],
      ],
    },
    {
      asks: ['pang_talk', '要不，谁先动谁去倒'],
      replies: [
        ['好', '好', ['pang_talk', '你嘴动了']],
        ['我不干', '我不干', ['pang_talk', '说话也算动']],
        ['你鼻子动了', '你鼻子动了', ['pang_talk', '你手指我了']],
      ],
      deed: ['nv_talk', '都不许动，咦，那是谁在动'],
      saves: true,
      tips: '长按垃圾袋',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    nan: figure(person('man', { wears: 'hoodie', color: 'teal', hair: 'messy', slots: STRUCK, acts: DUEL }), {
      at: [-225, -465],
      scale: 0.98,
    }),
    pang: figure(person('man', { wears: 'casual', color: 'orange', hair: 'curly', slots: STRUCK, acts: DUEL }), {
      at: [0, -430],
      scale: 0.95,
    }),
    nv: figure(person('woman', { wears: 'pyjamas', color: 'pink', hair: 'bun', slots: STRUCK, acts: DUEL }), {
      at: [225, -465],
      scale: 0.98,
    }),
    imgNode: group({
      daizi_box: touched('rubbishBag', {
        stands: [0, -525],
        size: 170,
        has: [component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.6 })],
      }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
