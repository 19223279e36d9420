// Two women quarrel through the curtain of a fitting room over the last dress of its kind. It's mother and daughter, and each wants it for the other.

import { drawProp, person } from '../../../art/index.ts';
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
  id: 25690,
  name: '隔着帘子吵架',
  title: '帮她抢到最后一条裙子',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    ma_talk: { ...rightTalk('oldWoman'), who: 'ma' },
  },
  asks: 'ma_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['ma_talk', '隔壁的，那条红裙子是我先看上的'],
    '10002': ['ma_talk', '那我拿走了，我闺女穿肯定好看'],
    '10003': ['nv_talk', '妈，你怎么在这儿'],
    '10003_2': ['ma_talk', '给你买裙子呀，差点让人抢了'],
  },
  steps: [
    {
      asks: '我摸过它了，摸过就是我的',
      replies: [
        ['我试过了', '我都穿上了，它还冲我笑', '裙子会笑，你没睡醒吧'],
        ['那给你', '行吧，那给你', '这就对了，尊老爱幼'],
        ['我也摸过', '我也摸过，我用的左手', '左手不算'],
      ],
    },
    {
      asks: '这颜色，年轻人穿着老气',
      replies: [
        ['我妈爱红', '我妈最爱红色，她穿着年轻', '巧了，我闺女也爱红色'],
        ['是有点', '是有点，那我换条灰的', '灰的好，灰的耐脏'],
        ['您更老气', '您声音听着更老气', '没礼貌，你妈没教你呀'],
      ],
    },
    {
      asks: '我加五十，你让给我',
      replies: [
        ['我加八十', '我加八十，攒了半年的奶茶钱', '攒钱给妈买，这孩子挺孝顺'],
        ['成交', '成交，五十给我', '哎，你这孩子真好说话'],
        ['一百', '一百我就让', '钻钱眼里了吧'],
      ],
    },
    {
      asks: '我闺女下礼拜过生日',
      replies: [
        ['我妈也是', '我妈生我那天，最该她过生日', '这话听着，我鼻子咋酸了'],
        ['生日快乐', '那祝她生日快乐，裙子归你', '谢谢，她知道了肯定高兴'],
        ['我不过生日', '过生日吃面就行，买啥裙子', '你这孩子没人疼吧'],
      ],
    },
    {
      asks: '你到底谁呀，声音这么耳熟',
      replies: [
        ['我是顾客', '我是顾客，排队排到现在', '排队的都说自己排队'],
        ['你猜', '你猜我是谁', '我猜你是卖裙子的'],
        ['不告诉你', '我妈说了，不跟陌生人说话', '你妈说得对，你妈是谁呀'],
      ],
      deed: ['ma_talk', '咦，这不是我闺女吗'],
      tips: '右滑帘子',
    },
  ],
  game: {
    shop: picture(backdrop('shop')),
    nv: figure(person('woman', { wears: 'casual', hair: 'ponytail', slots: STRUCK, acts: DUEL }), ON_LEFT),
    ma: figure(person('mother', { wears: 'cardigan', color: 'teal', slots: STRUCK, acts: DUEL }), ON_RIGHT),
    imgNode: group({
      open: picture(drawProp('curtains', { open: 1, color: 'pink' }), {
        at: [190, -190],
        size: [370, 600],
        hidden: true,
      }),
      lianzi_box: touched(drawProp('curtains'), { at: [195, -165], size: [430, 650] }),
    }),
    hearts: hearts(3),
  },
});
