// A couple has stopped under a cloud that strikes whoever lies. It stays until they know everything
// about each other, and the soup was never hers. What is true can be seen, and each of her questions has a lie in it.

import { path } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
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

/** A pocket with nothing in it, turned inside out. */
const pocket = drawing(() =>
  path('M2 2H34L30 40Q18 54 7 40Z', '#fffdf6', 'stroke="#b9b3c9" stroke-width="3" stroke-linejoin="round"'),
);

/**
 * Five steps, all settled by replies. The first reply in each is the one the picture bears out, so
 * the props are clues and not decoration: the takeout box for the soup, the ball with its label on
 * for the late night, the scarf on the cat, the empty pockets and the banknote near her feet, the
 * lipstick in her hand. Whoever removes or covers one takes away the reason for its answer. The
 * pockets hang from the feet slot, raised by 210 and set 52 to either side, which brings them up
 * to his hips. Plain answers are hers, since nv_talk asks.
 */
export default conversation({
  id: 25959,
  name: '说错话被雷劈',
  title: '乌云底下只能说真话',
  levelType: '搞笑',
  view: { at: [0, -115], width: 750 },
  bubbles: {
    nan_talk: { ...leftTalk(60), who: 'nan' },
    nv_talk: { ...rightTalk(60), who: 'nv' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    start: ['nv_talk', '这朵云专劈说谎的，正好问你几句'],
    lose: ['nv_talk', '都糊成这样了，还嘴硬'],
    win: ['nan_talk', '它怎么老劈你呀'],
    win2: ['nv_talk', '行，汤是外卖，以后再不骗你'],
    win3: ['nan_talk', '它不信'],
  },
  steps: [
    {
      asks: '汤是我炖的，你咋一口没喝',
      replies: [
        ['像饭店的', '闻着像饭店的，连盒子都像', '巧，巧了嘛'],
        ['喝了三碗', '喝了，我喝了三碗', '三碗，那这碗怎么还满着'],
        ['咸了点', '没喝完，就是咸了点', '你一口没喝，怎么知道咸'],
      ],
    },
    {
      asks: '我昨晚十点就睡了，你上哪了',
      replies: [
        ['排队买球', '排队买球，到家都一点了', '对，我等到一点'],
        ['在楼下打球', '在楼下打球', '吊牌都没剪，打的什么球'],
        ['在公司加班', '加班，加到十点零五', '加班还发篮球呀'],
      ],
    },
    {
      asks: '照你身材织的围巾，咋不戴',
      replies: [
        ['戴不进去', '太小了，就猫戴得进去', '好吧，是照着猫织的'],
        ['给猫垫窝了', '对不起，我拿去给猫垫窝了', '它戴着呢，哪来的窝'],
        ['弄丢了', '弄丢了', '没丢，在那蹲着呢'],
      ],
    },
    {
      asks: '我从来不藏私房钱，你藏了吗',
      replies: [
        ['没藏', '没藏，兜都翻在外面', '那，那我脚底下是什么'],
        ['鞋盒里三百', '我老实说，鞋盒里有三百', '哪来的鞋盒，又吹牛'],
        ['兜里有一百', '兜里还有一百', '你兜都翻出来了'],
      ],
    },
    {
      asks: '我今天素颜，好看吧',
      replies: [
        ['口红好看', '好看，这支口红颜色好', '这，这是帮猫拿的'],
        ['素颜像仙女', '素颜，像仙女下凡', '仙女说，劈他'],
        ['我没看见', '天太黑，我没看见', '天还亮着呢'],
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
    waimai: picture('icon:takeout-box', { at: [322, -440], size: 96 }),
    qian: picture('icon:dollar-banknote', { at: [222, -474], size: 70 }),
    nan: figure(
      person('man', {
        wears: 'hoodie',
        slots: {
          ...STRUCK,
          qiu: { icon: 'icon:basketball', at: 'handLeft', size: 84 },
          pai: { icon: 'label', at: 'handLeft', size: 46, dx: 26, dy: 22 },
          dou1: { icon: pocket, at: 'feet', size: 44, dx: -52, dy: -210 },
          dou2: { icon: pocket, at: 'feet', size: 44, dx: 52, dy: -210 },
        },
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
        slots: { ...STRUCK, kouhong: { icon: 'icon:lipstick', at: 'handRight', size: 60 } },
        acts: DUEL,
      }),
      { ...ON_RIGHT, scale: [-0.98, 0.98] },
    ),
    tang: picture('soup', { at: [92, -470], size: 92 }),
    hearts: hearts(3, [0, 400]),
  },
});
