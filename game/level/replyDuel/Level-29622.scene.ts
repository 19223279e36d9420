// He writes to the girl he likes, and she answers with a single word each time. What she likes to hear is
// eggs, quilts and water pipes. It is her mother. What keeps the talk alive is what a mother likes to hear.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture, words } from '../../../workshop/kit/index.ts';
import { chat, chatView, DING, writes } from './chat.scene.ts';

const hidden = true;
const they = (text: string) => ['their_chat', text] as const;
const SHE = { at: [240, -350], scale: 0.94 } as const;
const acts = {
  animation: { motion: 'idle', mood: 'bored' },
  while_right: { motion: 'happy', mood: 'joy' },
  while_wrong: { motion: 'angry', mood: 'angry' },
} as const;

const place = picture(backdrop('room', 'night'));
const her = person('woman', {
  wears: 'pyjamas',
  color: 'pink',
  hair: 'long',
  slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
  acts,
});

export default conversation({
  id: 29622,
  component: 'ChatReplyLevel',
  name: '别把天聊死',
  title: '把天聊下去',
  loses: { at: 1 },
  levelType: '搞笑',
  view: chatView(
    { place0: place, her0: figure(her, { at: [240, -390], scale: 1.02 }) },
    'icon:sleeping-face',
    'icon:steaming-bowl',
  ),
  sounds: DING,
  bubbles: { my_chat: writes('man'), their_chat: writes('woman') },
  list: true,
  asks: 'their_chat',
  replies: 'my_chat',
  lines: {
    page: ['', '追了三年，今天她回我消息了'],
    '10001': ['my_chat', '在吗'],
    '10002': ['their_chat', '哦，我去洗澡了'],
    '10003': ['their_chat', '小伙子不错，明天来家吃饭，我是她妈'],
    '10003_2': ['my_chat', '阿姨好，那，那小美呢'],
    '10003_3': ['their_chat', '她看见你就去洗澡了'],
  },
  steps: [
    {
      asks: '在',
      replies: [
        ['吃面几个蛋', '我在煮面，你说放一个蛋还是两个', they('两个，别煮老了')],
        ['在干嘛', '在干嘛', they('没干嘛')],
        ['哦', '哦', they('哦')],
        ['你猜', '你猜我在哪', they('不猜')],
      ],
    },
    {
      asks: '嗯',
      replies: [
        ['蛋煮破了', '蛋破了，怎么救', they('加一勺醋，记住了')],
        ['嗯嗯', '嗯嗯', they('嗯')],
        ['吃了吗', '吃了吗', they('吃了')],
        ['多喝热水', '多喝热水', they('喝了')],
      ],
    },
    {
      asks: '在忙',
      replies: [
        ['收被子', '我也忙，要下雨了，我先收被子', they('对，先收被子，再关窗')],
        ['忙什么', '忙什么呢', they('忙')],
        ['那你忙', '那你先忙', they('好')],
        ['忙完找我', '忙完找我', they('再说')],
      ],
    },
    {
      asks: '呵呵',
      replies: [
        ['猫听见了', '你一笑，我家猫都抬头了', they('你还养猫，公的母的')],
        ['呵呵呵', '呵呵呵', they('呵')],
        ['别呵呵', '你别呵呵', they('哈哈')],
        ['笑什么', '你笑什么', they('没笑')],
      ],
    },
    {
      asks: '随便',
      replies: [
        ['穿秋裤', '外面降温了，我秋裤穿了两条', they('好孩子，膝盖也包上')],
        ['随便是啥', '随便是什么意思', they('随便就是随便')],
        ['你定吧', '那你定吧', they('随便')],
        ['我也随便', '那我也随便', they('哦')],
      ],
    },
    {
      asks: '一般',
      replies: [
        ['工资交妈', '我工资也一般，都交给我妈管', they('交妈好，交妈最放心')],
        ['哪里一般', '哪里一般了', they('都一般')],
        ['我也一般', '我也一般', they('看出来了')],
        ['有多一般', '有多一般', they('很一般')],
      ],
    },
    {
      asks: '困了',
      replies: [
        ['讲个菜谱', '睡前说个菜，红烧排骨放不放糖', they('放，炒出糖色再下排骨，哎我又精神了')],
        ['晚安', '晚安', they('安')],
        ['那睡吧', '那你快睡吧', they('好')],
        ['我不困', '我不困呀', they('我困')],
      ],
    },
    {
      asks: '那个',
      replies: [
        ['我会修水管', '那个，你家水管漏吗，我会修', they('漏，漏三天了')],
        ['哪个', '哪个呀', they('没事了')],
        ['你说呀', '你说呀', they('不说了')],
        ['这个', '这个', they('哪个')],
      ],
    },
  ],
  game: {
    place,
    chat: chat({
      title: '小美',
      at: [-135, -75],
      size: [470, 560],
      messages: { my_chat: 'hers', their_chat: 'his' },
    }),
    labProgress: words('', { letters: 30, color: '#8d80a3' }, { at: [35, 160] }),
    before_10003: figure(her, SHE),
    after_10003: figure(
      person('oldWoman', {
        slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
        acts: { animation: { motion: 'laugh', mood: 'joy' }, at_10003_3: { motion: 'handsOnHips', mood: 'smug' } },
      }),
      { ...SHE, hidden },
    ),
    hearts: hearts(1, [0, 395]),
  },
});
