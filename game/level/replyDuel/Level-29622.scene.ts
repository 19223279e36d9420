// He writes to the girl he likes, and she answers with a single word each time. He keeps the talk alive for an hour. It was her mother.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture } from '../../../workshop/kit/index.ts';
import { chat, chatView, DING, writes } from './chat.scene.ts';
import { rightTalk } from './replyDuel.scene.ts';

const they = (text: string) => ['their_chat', text] as const;

const place = picture(backdrop('room', 'night'));
const me = person('man', {
  wears: 'hoodie',
  color: 'navy',
  hair: 'messy',
  mood: 'love',
  slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
  acts: {
    animation1: { motion: 'phone', mood: 'happy' },
    animation2: { motion: 'shake', mood: 'shocked' },
    animation4: { motion: 'happy', mood: 'joy' },
  },
});

export default conversation({
  id: 29622,
  name: '别把天聊死',
  title: '把天聊下去',
  loses: { at: 1 },
  levelType: '搞笑',
  view: chatView(
    { place0: place, me0: figure(me, { at: [240, -390], scale: 1.02 }) },
    'icon:sleeping-face',
    'icon:steaming-bowl',
  ),
  sounds: DING,
  bubbles: {
    me_talk: { ...rightTalk('man', 205), at: [240, 190], who: 'me' },
    my_chat: writes('man'),
    their_chat: writes('man'),
  },
  asks: 'their_chat',
  replies: 'my_chat',
  lines: {
    hello: ['my_chat', '在吗'],
    '10001': ['me_talk', '追了三年，今天她居然回我了'],
    '10002': ['their_chat', '哦，我去洗澡了'],
    '10003': ['their_chat', '小伙子不错，明天来家吃饭，我是她妈'],
    '10003_2': ['me_talk', '那，那小美呢'],
  },
  steps: [
    {
      asks: they('在'),
      replies: [
        ['吃面几个蛋', '我在煮面，你说放一个蛋还是两个', they('两个，别煮老了')],
        ['在干嘛', '在干嘛', they('没干嘛')],
        ['哦', '哦', they('哦')],
      ],
    },
    {
      asks: they('嗯'),
      replies: [
        ['蛋煮破了', '蛋破了，怎么救', they('加一勺醋，记住了')],
        ['嗯嗯', '嗯嗯', they('嗯')],
        ['吃了吗', '吃了吗', they('吃了')],
      ],
    },
    {
      asks: they('呵呵'),
      replies: [
        ['笑什么', '你一笑，我家猫都抬头了', they('你还养猫，公的母的')],
        ['呵呵呵', '呵呵呵', they('呵')],
        ['别呵呵', '你别呵呵', they('哈哈')],
      ],
    },
    {
      asks: they('困了'),
      replies: [
        ['讲个菜谱', '睡前说个菜，红烧排骨放不放糖', they('放，炒出糖色再下排骨，哎我又精神了')],
        ['晚安', '晚安', they('安')],
        ['那睡吧', '那你快睡吧', they('好')],
      ],
    },
  ],
  game: {
    place,
    chat: chat({
      title: '小美',
      at: [-135, -145],
      size: [470, 690],
      messages: { my_chat: 'hers', their_chat: 'his' },
    }),
    me: figure(me, { at: [240, -465], scale: 1.02 }),
    hearts: hearts(1, [0, 395]),
  },
});
