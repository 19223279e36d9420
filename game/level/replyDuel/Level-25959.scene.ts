// A couple has stopped under a cloud that strikes whoever lies. It stays until they know everything
// about each other, and the soup was never hers. The truth is always the most embarrassing of the three.

import { animal, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 25959,
  name: '说错话被雷劈',
  title: '乌云底下只能说真话',
  levelType: '搞笑',
  view: { at: [0, -115], width: 750 },
  bubbles: {
    nan_talk: { ...leftTalk('man', 60), who: 'nan' },
    nv_talk: { ...rightTalk('woman', 60), who: 'nv' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '这朵云专劈说谎的，正好问你几句'],
    '10002': ['nv_talk', '都糊成这样了，还嘴硬'],
    '10003': ['nan_talk', '该你了，那锅汤真是你炖的吗'],
    '10003_2': ['nv_talk', '是，是外卖，云呢，云走了吧'],
    '10003_3': ['nan_talk', '没走，它让你把菜也说说'],
  },
  steps: [
    {
      asks: '我做的菜好吃吗',
      replies: [
        ['我偷偷加盐', '我每次都偷偷加三勺盐'],
        ['天下第一', '好吃，天下第一', '天下都点头，云摇头了'],
        ['像饭店的', '跟饭店的一模一样', '哪家饭店，我去谢谢它'],
      ],
    },
    {
      asks: '昨晚真加班到十点吗',
      replies: [
        ['在楼下打球', '八点就下班了，在楼下打球'],
        ['十点零五', '加到十点零五', '那五分钟是真的'],
        ['在公司睡着', '在公司睡着了', '抱着篮球睡的吗'],
      ],
    },
    {
      asks: '我织的围巾，你怎么不戴',
      replies: [
        ['猫在戴', '给猫做窝了，它可喜欢了'],
        ['弄丢了', '弄丢了，对不起', '没丢，在那儿蹲着呢'],
        ['天太热', '天太热了，等下雪', '上礼拜刚下过'],
      ],
    },
    {
      asks: '你还有没有私房钱',
      replies: [
        ['鞋盒里三百', '鞋盒里有三百块'],
        ['一分没有', '一分都没有', '你鞋盒怎么自己响了'],
        ['钱都给你了', '我的钱就是你的钱', '那鞋盒是谁的鞋盒'],
      ],
    },
    {
      asks: '我化妆好看，还是素颜好看',
      replies: [
        ['我分不出来', '说真的，我分不出来'],
        ['都好看', '都好看，各有各的好看', '这话连云都听腻了'],
        ['素颜像仙女', '素颜，像仙女下凡', '仙女说，劈他'],
      ],
    },
  ],
  game: {
    meadow: picture(backdrop('meadow', 'evening')),
    yun: picture('icon:cloud', {
      tint: '#7a7f9c',
      at: [0, 285],
      size: 250,
      has: [component('NodeAnimation', { size: 10, seconds: 2 })],
    }),
    mao: figure(animal('cat', { mood: 'smug', slots: { wei: { look: 'scarf' } } }), { at: [0, -450], scale: 0.46 }),
    nan: figure(
      person('man', {
        wears: 'hoodie',
        slots: { ...STRUCK, qiu: { icon: 'icon:basketball', at: 'handLeft', size: 84 } },
        acts: DUEL,
      }),
      {
        ...ON_LEFT,
        scale: 0.98,
      },
    ),
    nv: figure(
      person('woman', {
        wears: 'sundress',
        hair: 'braid',
        slots: STRUCK,
        acts: DUEL,
      }),
      { ...ON_RIGHT, scale: [-0.98, 0.98] },
    ),
    hearts: hearts(3, [0, 400]),
  },
});
