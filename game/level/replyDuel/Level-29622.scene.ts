// He writes to the girl he likes, and she answers with a single word each time. What she likes to hear is
// eggs, clean windows and water pipes. It is her mother. What keeps the talk alive is what a mother likes to hear.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture, words } from '../../../workshop/kit/index.ts';
import { chat, chatView, DING, writes } from './chat.scene.ts';

const hidden = true;
/** A word that he writes stands on the list as a whole. */
const word = (text: string, answer: string) => [text, text, ['their_chat', answer]] as const;
/**
 * Shared by before_win and after_win, so that the mother turns up exactly where the young woman
 * stood. Moving only one of them would make the exchange look like a jump.
 */
const SHE = { at: [240, -350], scale: 0.94 } as const;
/**
 * These belong to the young woman alone. The mother has her own, with at_win3 for the line that
 * she speaks last.
 */
const acts = {
  animation: { motion: 'idle', mood: 'bored' },
  while_right: { motion: 'happy', mood: 'joy' },
  while_wrong: { motion: 'angry', mood: 'angry' },
} as const;

/**
 * One picture for two uses, as place0 in the view and as place in the game, so the room is the
 * same in both.
 */
const place = picture(backdrop('room', 'night'));
/**
 * Used twice as well: larger as her0 in the view, and as before_win in the game. Clothes, hair and
 * phone are therefore settled here, and only place and scale where she is used.
 */
const her = person('woman', {
  wears: 'pyjamas',
  color: 'pink',
  hair: 'long',
  slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
  acts,
});

/**
 * The first reply of each step is the right one, and a single miss ends the talk; hearts(1) shows
 * the same number as loses.at and has to change with it. Some of the wrong replies open with the
 * very words of the right one, as in step 2, where both begin with 蛋破了, so the list has to show
 * them whole, which word() sees to. The three lines of win depend on their order: she says who she
 * is, he asks for 小美, and the answer to that comes with at_win3. The after_win figure starts
 * hidden, so that nothing gives her away.
 */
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
  column: 'wide',
  asks: 'their_chat',
  replies: 'my_chat',
  lines: {
    page: ['', '追了三年，今天她回我消息了'],
    start: ['my_chat', '在吗'],
    lose: ['their_chat', '哦，我去洗澡了'],
    win: ['their_chat', '小伙子不错，明天来家吃饭，我是她妈'],
    win2: ['my_chat', '阿姨好，那，那小美呢'],
    win3: ['their_chat', '她看见你就去洗澡了'],
  },
  steps: [
    {
      asks: '在',
      replies: [
        word('我在煮面，你说放一个蛋还是两个', '两个，别煮老了'),
        word('在干嘛', '没干嘛'),
        word('哦', '哦'),
        word('你不光在线，还在我心里住了三年', '搬走了'),
      ],
    },
    {
      asks: '嗯',
      replies: [
        word('蛋破了，怎么救', '加一勺醋，记住了'),
        word('嗯嗯', '嗯'),
        word('吃了吗', '吃了'),
        word('蛋破了，倒了重煮', '一个蛋一块二呢，不聊了'),
      ],
    },
    {
      asks: '在忙',
      replies: [
        word('我也忙，正擦窗户，纱窗咋拆', '往上一提就下来，记得洗'),
        word('忙什么呢', '忙'),
        word('再忙也要想我，我给你写了首诗', '字太多'),
        word('我也忙，窗户脏了，正好不用拉窗帘', '你懒得还挺有道理'),
      ],
    },
    {
      asks: '呵呵',
      replies: [
        word('我家猫也会', '你还养猫，公的母的'),
        word('呵呵呵', '呵'),
        word('你别呵呵', '哈哈'),
        word('你一笑，我冰西瓜都多吃了半个', '半夜吃冰的，肚子疼去吧'),
      ],
    },
    {
      asks: '随便',
      replies: [
        word('外面降温了，我秋裤穿了两条', '好孩子，膝盖也包上'),
        word('随便是什么意思', '随便就是随便'),
        word('外面降温了，你的手借我捂捂', '戴手套'),
        word('外面降温了，我光脚出去拍雪', '鞋都不穿，不想说你'),
      ],
    },
    {
      asks: '一般',
      replies: [
        word('工资也一般，全交我妈', '交妈好，交妈最放心'),
        word('哪里一般了', '都一般'),
        word('我也一般', '看出来了'),
        word('我工资也一般，月初全花在游戏上', '那你跟游戏过吧'),
      ],
    },
    {
      asks: '困了',
      replies: [
        word('睡前说个菜，红烧排骨放不放糖', '放，炒出糖色再下排骨，哎我又精神了'),
        word('晚安', '安'),
        word('睡前帮我挑个外卖，炸鸡还是烧烤', '天天外卖，锅是摆设呀'),
        word('睡前我给你唱首情歌', '扰民'),
      ],
    },
    {
      asks: '那个',
      replies: [
        word('那个，你家水管漏吗，我会修', '漏，漏三天了'),
        word('哪个呀', '没事了'),
        word('那个，你家灯泡坏了吧，我不会修', '不会修你问啥'),
        word('那个，我心里有句话，憋了三年', '憋着'),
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
    labProgress: words('', { letters: 30, color: '#ffffff' }, { at: [35, 230] }),
    before_win: figure(her, SHE),
    after_win: figure(
      person('oldWoman', {
        slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
        acts: { animation: { motion: 'laugh', mood: 'joy' }, at_win3: { motion: 'handsOnHips', mood: 'smug' } },
      }),
      { ...SHE, hidden },
    ),
    hearts: hearts(1, [0, 395]),
  },
});
