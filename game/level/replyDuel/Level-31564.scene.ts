// Two neighbours call from their windows and want her for dinner, each on her own. She can't offend either. In the end all eat on the stairs between them.

import { drawProp, person } from '../../../art/index.ts';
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
import { VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 31564,
  name: '左邻右舍都喊你',
  title: '两边邻居谁也别得罪',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: { at: [0, 20], width: 750 },
  bubbles: {
    zuo_talk: { at: [-230, 225], voice: 'oldWoman', who: 'zuo' },
    you_talk: { at: [230, 95], tail: 'right', voice: 'oldWoman', who: 'you' },
    nv_talk: { at: [20, -115], voice: 'woman', who: 'nv' },
  },
  asks: 'zuo_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '左边王婶右边李婶，都喊我吃饭'],
    '10002': ['you_talk', '行，以后你家停电别找我借蜡烛'],
    '10003': ['zuo_talk', '她家饺子，还真比我家的香'],
    '10003_2': ['you_talk', '那你教我，你那面是怎么擀的'],
  },
  steps: [
    {
      asks: '姑娘，来我家吃面',
      also: ['you_talk', '来我家，吃饺子'],
      replies: [
        ['都闻饱了', '两边一起香，我站中间都闻饱了', ['you_talk', '光闻哪行，给你盛着']],
        ['吃面', '我去吃面', ['you_talk', '哦，饺子让狗吃吧']],
        ['不饿', '我不饿', '不饿，不饿你站我窗前咽口水'],
      ],
    },
    {
      asks: '你说，谁家的菜好吃',
      also: ['you_talk', '对，当着她面说'],
      replies: [
        ['面配饺子汤', '王婶的面，就差李婶那勺饺子汤', ['you_talk', '她那面，是有点干']],
        ['都好吃', '都好吃都好吃', '敷衍，晚上别想吃了'],
        ['我妈做的', '我妈做的好吃', ['you_talk', '那你回娘家吃去']],
      ],
    },
    {
      asks: '她上次借我醋，没还',
      also: ['you_talk', '她借我的蒜呢'],
      replies: [
        ['正好蘸饺子', '她有醋，您有蒜，就差坐一块了', '哼，谁跟她坐一块'],
        ['我来还', '我替你们还', ['you_talk', '你还，她记着，我也记着']],
        ['算了吧', '算了吧，一瓶醋', '一瓶醋，那是山西的'],
      ],
    },
    {
      asks: '那你今天，到底进谁家',
      also: ['you_talk', '进谁家'],
      replies: [
        ['进左边', '进左边', ['you_talk', '砰，听见没，关窗了']],
        ['进右边', '进右边', '我这就把门焊上'],
        ['我回家', '我回我自己家', '你家锅都没有'],
      ],
      deed: ['zuo_talk', '院里吃，我带板凳来'],
      tips: '拖动桌子到两家中间',
    },
  ],
  game: {
    yard: picture(backdrop('village', 'evening')),
    wall: picture(drawProp('farmhouse'), { stands: [-240, -150], size: 400 }),
    wall2: picture(drawProp('farmhouse'), { stands: [240, -270], size: 400 }),
    chuang1: picture(drawProp('window', { open: 1 }), { at: [-230, 30], size: 190 }),
    chuang2: picture(drawProp('window', { open: 1 }), { at: [230, -90], size: 190 }),
    zuo: figure(
      person('oldWoman', {
        pose: 'desk',
        wears: 'blouse',
        slots: { mian: { icon: 'steaming-bowl', at: 'handRight', size: 100 } },
        acts: VISITOR,
      }),
      { at: [-230, -45], scale: 0.62 },
    ),
    you: figure(
      person('oldWoman', {
        pose: 'desk',
        color: 'teal',
        hair: 'curly',
        slots: { jiao: { icon: 'dumpling', at: 'handLeft', size: 100 } },
        acts: VISITOR,
      }),
      { at: [230, -165], scale: 0.62 },
    ),
    zhongjian: area([260, 330], { at: [0, -330] }),
    zhuo: picture('table', { stands: [0, -560], size: 260, hidden: true }),
    nv: figure(
      person('woman', { wears: 'casual', color: 'pink', hair: 'ponytail', mood: 'worried', slots: STRUCK, acts: DUEL }),
      { at: [0, -480], scale: 0.72 },
    ),
    imgNode: group({ zhuo_box: carried('table', { at: [-270, -400], size: 150 }) }),
  },
});
