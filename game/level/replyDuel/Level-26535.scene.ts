// Something bulges in his pocket, and she is sure that it is a ring. He mustn't tell: it is a sweet potato, kept warm for three streets. The ring is in it.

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
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 26535,
  name: '他兜里鼓鼓的',
  title: '别让她猜出兜里是什么',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { ...leftTalk('man'), who: 'nan' },
    nv_talk: { ...rightTalk('woman'), who: 'nv' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '你兜里鼓鼓的，是不是有惊喜'],
    '10002': ['nv_talk', '我猜着了，惊喜变成了喜'],
    '10003': ['nv_talk', '红薯呀，我白化了两小时妆'],
    '10003_2': ['nan_talk', '小口咬，里面有颗硬的'],
  },
  steps: [
    {
      asks: '圆圆的，是戒指盒吧',
      replies: [
        ['是我的手', '是我的手，天冷，它也想圆一圆', '那你另一只手在哪'],
        ['不是盒子', '不是盒子，没有盒子', '那就是没有盒子的戒指'],
        ['你怎么知道', '你怎么知道', '哈，真是呀'],
      ],
    },
    {
      asks: '它怎么还冒热气',
      replies: [
        ['我太热情', '见到你，我浑身都冒热气', '油嘴滑舌，额头也冒了'],
        ['刚出炉的', '刚出炉的，当然热', '什么出炉，金子吗'],
        ['着火了', '坏了，着火了', '救命，戒指着火了'],
      ],
    },
    {
      asks: '我闻到甜味了',
      replies: [
        ['是你香水', '是你的香水，今天喷多了', '是吗，那我少喷点'],
        ['是红薯', '是烤红薯', '啊，你就送我这个'],
        ['我没闻到', '我感冒了，没闻到', '感冒了还笑得这么甜'],
      ],
    },
    {
      asks: '让我摸一下，就一下',
      replies: [
        ['先牵手', '那得先牵手，两只手都给我', '讨厌，那我没手摸了'],
        ['摸吧', '摸吧，别烫着', '烫，烫手的戒指'],
        ['不给摸', '不给，就不给', '不给摸就分手'],
      ],
    },
    {
      asks: '再不说，我可回家了',
      replies: [
        ['再等等', '再等等，还没到时候', '你上回也是这么说的'],
        ['我送你', '那我送你回家', '我要的是送回家吗'],
        ['回吧', '回吧，路上小心', '你完了'],
      ],
      deed: ['nan_talk', '给，捂了三条街，还热着'],
      tips: '双击男人鼓鼓的兜',
    },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    nan: figure(person('man', { wears: 'hoodie', color: 'navy', hair: 'short', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nv: figure(
      person('woman', { wears: 'trenchCoat', color: 'pink', hair: 'curly', slots: STRUCK, acts: DUEL }),
      ON_RIGHT,
    ),
    hongshu: picture('icon:roasted-sweet-potato', { at: [-95, -180], size: 130, hidden: true }),
    imgNode: group({ dou_box: touched('icon:roasted-sweet-potato', { at: [-140, -290], size: 78 }) }),
    hearts: hearts(1, [0, 395]),
  },
});
