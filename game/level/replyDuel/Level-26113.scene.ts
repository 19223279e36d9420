// Three days on a mountain without phones, they said. His belly lights up and rings, and he has ordered a hotpot.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const he = (text: string) => ['you_talk', text] as const;

export default conversation({
  id: 26113,
  name: '手机藏哪了',
  title: '问得他说不出话',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -65], width: 750 },
  messageAt: [0, 278],
  bubbles: {
    zuo_talk: { ...leftTalk('woman', 135), who: 'nv' },
    you_talk: { ...rightTalk('man', 135), who: 'nan' },
  },
  asks: '',
  replies: 'zuo_talk',
  lines: {
    '10002': ['you_talk', '你看，没有手机也挺好，叮咚'],
    '10003': ['zuo_talk', '到哪了，手机给我看看'],
    '10003_2': ['you_talk', '说好谁都不碰手机的'],
    '10003_3': ['zuo_talk', '那你要麻酱了没有'],
  },
  steps: [
    {
      asks: '说好不带手机，他肚子咋亮了',
      replies: [
        ['吹灭它', '亮着费电，我帮你吹灭', he('别，别吹，我怕痒')],
        ['是月亮', '是月亮照的吧', he('对对对，今晚月亮真低')],
        ['是萤火虫', '你是不是吃了萤火虫', he('对，吃了两只，有点噎')],
      ],
    },
    {
      asks: '他的肚子叮咚响了一声',
      replies: [
        ['再叮咚一声', '真好听，你再叮咚一声', he('叮，叮咚，你看，我行')],
        ['饿了吧', '你是饿了吧', he('对，我一饿就叮咚')],
        ['是小鸟', '山里的小鸟真好听', he('对，那是叮咚鸟')],
      ],
    },
    {
      asks: '他说明天九点十五下雨',
      replies: [
        ['现在几点', '那现在几点，我好算算', he('二十一点零七，我，我猜的')],
        ['听谁说的', '山里没电视，你听谁说的', he('蚂蚁搬家，它们说的')],
        ['快收衣服', '那得把衣服收进来', he('我来收，你歇着')],
      ],
    },
    {
      asks: '他去上厕所，去了一个小时',
      replies: [
        ['信号好吗', '辛苦了，那边信号好吗', he('满格，啊不，风很大')],
        ['哪来的厕所', '这山上哪来的厕所', he('所以我找了一个小时')],
        ['等我一下', '等等，我也要去', he('你排队，我先进去')],
      ],
    },
    {
      asks: '他对着一棵树比剪刀手',
      replies: [
        ['你闭眼了', '哎呀，这张你闭眼了', he('不会吧，我看看，啊，看啥')],
        ['谁在拍照', '你摆得挺好，谁在拍呀', he('没人拍，我练手指操')],
        ['我出石头', '石头，我赢了', he('行，你赢了，你先睡')],
      ],
    },
    {
      asks: '他说他早就不想手机了',
      replies: [
        ['有人发红包', '哎，群里有人发红包', he('哪个群，让我看看')],
        ['我信你', '你真棒，我信你', he('那当然，我说到做到')],
        ['我也不想', '我也一点都不想', he('那睡吧，我再坐会')],
      ],
    },
    {
      asks: '他说怀里揣的是块石头',
      replies: [
        ['那扔河里', '石头呀，那扔河里听个响', he('不行，我还有两年没还完')],
        ['当枕头吧', '正好，给我当枕头', he('这块太硬，我找块软的')],
        ['真方', '这石头真方', he('大自然嘛，什么都有')],
      ],
    },
    {
      asks: '手机到底藏在哪',
      replies: [
        ['在帐篷里', '我去帐篷里找找', he('对对，你慢慢找')],
        ['在树上', '是不是在树上', he('对对，你爬上去看看')],
        ['不找了', '算了，我不找了', he('早该这样了，叮咚')],
      ],
      deed: he('我给你点了火锅，骑手正爬山呢'),
      tips: '上滑男人的肚子，点击手机',
    },
  ],
  game: {
    forest: picture(backdrop('forest', 'night')),
    tent: picture('tent', { stands: [-30, -330], size: 400 }),
    fire: group({
      wood: picture('icon:wood', { stands: [25, -480], size: 110 }),
      flame: picture('icon:fire', { stands: [25, -440], size: 110 }),
    }),
    nv: figure(person('woman', { wears: 'hoodie', color: 'yellow', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nan: figure(
      person('man', {
        wears: 'hoodie',
        color: 'navy',
        mood: 'worried',
        slots: { ...STRUCK, shouji: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden: true } },
        acts: { ...DUEL, animation3: { motion: 'still', mood: 'shy' } },
      }),
      ON_RIGHT,
    ),
    glow: picture('icon:mobile-phone', {
      at: [185, -175],
      size: 84,
      opacity: 120,
      has: [component('NodeAnimation', { motion: 'beat' })],
    }),
    /** What he has ordered. */
    waimai: picture(
      'icon:mobile-phone',
      { at: [5, -200], size: 170, hidden: true },
      { guo: picture('hotpot', { at: [0, 0], size: 110 }) },
    ),
    imgNode: group({
      nan_box: touched([190, 300], { at: [185, -200] }),
      shouji_box: touched('icon:mobile-phone', { at: [185, -130], size: 130, hidden: true }),
    }),
    bars: quarrelBars('女友', '男友'),
  },
});
