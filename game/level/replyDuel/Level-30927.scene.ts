// Her best friend writes that she needs money at once, and sounds strange. Whoever writes can't know what only friends know. The real one rings up: she has lent the same swindler fifty.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture } from '../../../workshop/kit/index.ts';
import { chat, chatView, DING, writes } from './chat.scene.ts';
import { rightTalk } from './replyDuel.scene.ts';

const they = (text: string) => ['their_chat', text] as const;

const place = picture(backdrop('bedroom', 'evening'));
const me = person('woman', {
  wears: 'pyjamas',
  color: 'yellow',
  hair: 'twinTails',
  slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
  acts: {
    animation1: { motion: 'phone', mood: 'happy' },
    animation2: { motion: 'shake', mood: 'shocked' },
    animation4: { motion: 'happy', mood: 'joy' },
  },
});

export default conversation({
  id: 30927,
  name: '闺蜜发来消息',
  title: '识破假闺蜜',
  loses: { at: 3, inTheEnd: true, back: 'step' },
  levelType: '搞笑',
  view: chatView(
    { place0: place, me0: figure(me, { at: [240, -390], scale: 1.02 }) },
    'icon:money-bag',
    'icon:pig-face',
  ),
  sounds: DING,
  bubbles: {
    me_talk: { ...rightTalk('woman', 205), at: [240, 190], who: 'me' },
    my_chat: writes('woman'),
    their_chat: writes('woman'),
  },
  asks: 'their_chat',
  replies: 'my_chat',
  lines: {
    hello: ['their_chat', '亲爱的，急用五千，快'],
    '10001': ['me_talk', '她平时都喊我猪，今天怎么喊亲爱的'],
    '10002': ['their_chat', '钱收到了，谢谢亲爱的，再来五千'],
    '10003': ['their_chat', '算我倒霉，你俩话真多'],
    '10003_2': ['me_talk', '喂，猪，什么，你借了他五十'],
  },
  steps: [
    {
      asks: they('是我呀，我手机坏了'),
      replies: [
        ['我外号叫啥', '那你说，你平时喊我什么', they('喊你，喊你美女')],
        ['坏哪了', '手机坏哪了', they('坏了，字还能打')],
        ['转了', '转过去了', they('亲爱的最好了')],
      ],
    },
    {
      asks: they('真的急，我在医院'),
      replies: [
        ['你哪儿疼', '你哪不舒服，又是笑岔气吧', they('对对对，笑，笑岔气，住院了')],
        ['哪个医院', '哪个医院，我来看你', they('别来，来了传染，钱来就行')],
        ['多少钱', '要多少钱', they('五千，凑整一万')],
      ],
    },
    {
      asks: they('我们不是最好的朋友吗'),
      replies: [
        ['还我奶茶', '是呀，那你欠我的三十八杯奶茶呢', they('这，这个月手头紧')],
        ['当然是', '当然是', they('那一万，不多吧')],
        ['不是吧', '不是吧', they('伤感情了，两万')],
      ],
    },
    {
      asks: they('你到底借不借'),
      replies: [
        ['发张自拍', '借，发张你最丑的自拍，我有对比', they('我，我只有身份证照')],
        ['借', '借借借', they('爽快，卡号发你')],
        ['没钱', '我没钱', they('那你找别人借了给我')],
      ],
    },
  ],
  game: {
    place,
    chat: chat({
      title: '最好的闺蜜',
      at: [-135, -145],
      size: [470, 690],
      messages: { my_chat: 'hers', their_chat: 'his' },
    }),
    me: figure(me, { at: [240, -465], scale: 1.02 }),
    hearts: hearts(3, [0, 395]),
  },
});
