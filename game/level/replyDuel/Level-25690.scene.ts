// In two fitting rooms, with a curtain between them, two women quarrel about the last red dress. They are mother
// and daughter, and meanwhile the grandmother has put it on. They can't see each other, or they wouldn't quarrel.

import { byItself, drawProp, person } from '../../../art/index.ts';
import {
  BEATEN,
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK_GREY,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk, TALKS } from './replyDuel.scene.ts';

const hidden = true;

export default conversation({
  id: 25690,
  name: '隔着帘子吵架',
  title: '帮她抢最后一条红裙子',
  sounds: { once_lost: { sound: 'scratch' } },
  loses: { at: 3 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: leftTalk(),
    ma_talk: { ...rightTalk(), voice: 'oldWoman' },
    ke_talk: { at: [10, 150], voice: 'woman', who: 'after_win3' },
  },
  asks: 'ma_talk',
  replies: 'nv_talk',
  lines: {
    start: ['ma_talk', '隔壁的，那条红裙子我先看上的'],
    lose: ['ma_talk', '那我拿走了，我闺女穿肯定好看'],
    win: ['nv_talk', '妈，怎么是你呀'],
    win2: ['ma_talk', '给你买裙子呢，差点让人抢了'],
    win3: ['ke_talk', '别抢了，我穿着正好'],
    win4: ['ke_talk', '哎哟，就是静电太大'],
    win5: ['ma_talk', '妈，怎么是你呀'],
  },
  steps: [
    {
      asks: '裙子还挂在架子上，我可摸过了',
      replies: [
        ['我试过了', '我刚试过，腰正好', '腰正好，那你得多吃点'],
        ['我穿着呢', '我都穿在身上了', '那架子上挂的是啥'],
        ['我也摸过', '我也摸过，我用的左手', '左手不算'],
      ],
    },
    {
      asks: '这颜色，年轻人穿着老气',
      replies: [
        ['给我妈的', '不是我穿，是给我妈的', '巧了，我是给闺女的'],
        ['我长得老', '没事，我长得就老气', '声音这么脆，骗谁呢'],
        ['您更老气', '您声音听着更老气', '没礼貌，你妈没教你呀'],
      ],
    },
    {
      asks: '打折裙子我加五十，你让给我',
      replies: [
        ['我加八十', '我加八十，攒了半年奶茶钱', '真孝顺，我妈还在外头等我呢'],
        ['成交', '成交，五十给我', '哎，这孩子真好说话'],
        ['我加一万', '我加一万', '有一万，还抢打折的裙子'],
      ],
    },
    {
      asks: '我闺女属兔，穿红的吉利',
      replies: [
        ['我也属兔', '我也属兔，今年还没穿过红', '属兔的嘴都这么利吗'],
        ['我属老虎', '我属老虎，兔子得让着我', '老虎穿黄的，还带条纹'],
        ['那是迷信', '阿姨，那是迷信', '迷信怎么了，灵就行'],
      ],
    },
    {
      asks: '我闺女下礼拜过生日',
      replies: [
        ['我也是', '我也是，我妈准忘了', '瞎说，当妈的哪会忘'],
        ['生日快乐', '那祝她生日快乐，裙子归你', '谢谢，她知道了肯定高兴'],
        ['吃碗面就行', '过生日吃碗面就行，买啥裙子', '你这孩子没人疼吧'],
      ],
    },
    {
      asks: '你这声音，咋这么耳熟',
      replies: [
        ['您也耳熟', '您也耳熟，像天天催我起床那个', '我是天天催，催了二十年'],
        ['我是店员', '我是店员，裙子不卖了', '店员刚让我支走了'],
        ['您听错了', '您听错了', '我耳朵好得很，别想骗裙子'],
      ],
    },
    {
      asks: '你把帘子拉开，我看看你是谁',
      replies: [
        ['您先拉', '您先拉，您离得近', '跟我闺女一样懒，架子咋响了'],
        ['我没穿好', '等会，我没穿好', '那你慢慢穿，我先去付钱'],
        ['我不敢', '我不敢，您太凶了', '知道凶就好，裙子递过来'],
      ],
    },
  ],
  game: {
    shop: picture(backdrop('room')),
    rack: picture(drawProp('clothesRack', { full: false }), { stands: [-10, -320], size: 460 }),
    before_lose: group({
      before_win3: picture(byItself({ wear: 'dress', color: 'red' }), { at: [0, -95], size: 190 }),
    }),
    nv: figure(
      person('woman', {
        wears: 'casual',
        hair: 'ponytail',
        acts: {
          ...TALKS,
          while_right: { motion: 'handsOnHips', mood: 'smug' },
          while_wrong: { motion: 'stomp', mood: 'angry' },
          at_win: { motion: 'talk', mood: 'shocked' },
          at_lose: { motion: 'still', mood: 'cry' },
          at_win3: { motion: 'still', mood: 'shocked' },
          at_win4: BEATEN,
        },
      }),
      ON_LEFT,
    ),
    ma: figure(
      person('mother', {
        wears: 'cardigan',
        color: 'teal',
        acts: {
          ...TALKS,
          at_win: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'still', mood: 'shocked' },
          at_win5: { motion: 'talk', mood: 'shocked' },
        },
      }),
      ON_RIGHT,
    ),
    after_win3: figure(
      person('oldWoman', {
        wears: 'dress',
        color: 'red',
        mood: 'smug',
        slots: STRUCK_GREY,
        acts: {
          at_win3: { motion: 'handsOnHips', mood: 'smug' },
          at_win4: { ...DUEL.animation2, loop: true },
        },
      }),
      {
        at: [0, -480],
        hidden,
      },
    ),
    before_win: picture(drawProp('curtains'), { at: [195, -165], size: [430, 650] }),
    after_lose: picture(drawProp('scratches', { color: 'cream' }), { at: [195, -190], size: 260, hidden }),
  },
});
