// His mother has introduced them, and he writes one syllable at a time.
// So she has to ask what he can answer with it, and would.
// She gets him to her door, in a dress. He says what he always says.

import { outfit, person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { replyIn } from '../../stagecraft/tipWords.ts';
import { chat, DING, writes } from './chat.scene.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

/**
 * Pairs a text with the man's chat bubble, for questions and answers alike: he('嗯') gives
 * ['his_chat', '嗯']. The questions need it because the conversation's own "asks" names girl_talk,
 * the bubble in which she thinks aloud, while his words belong in the chat. "as const" keeps the
 * bubble's name a literal.
 */
const he = (text: string) => ['his_chat', text] as const;
/**
 * What follows both wrong replies in each of the first seven steps. It is no message from him:
 * read_chat is written on the woman's side and enters the chat as herRead, a mark under her own
 * words. The eighth step doesn't use it, since there he answers all three.
 */
const READ = ['read_chat', '已读'] as const;

/**
 * One mistake is enough to lose, but the loss comes after the eighth step: the single heart goes
 * at once, and the losing play still taps on to the end. The red dress on the hanger appears at
 * the last step only if no mistake was made, and dragging it to her swaps slot "dress" for her
 * clothes and the porridge stain. The number 8 is also written in ti8, in the mistake text and in
 * the class's box, so a new step means changing all of them. girl_talk names two speakers because
 * nv is hidden when the street with nv_zhan is shown.
 */
export default conversation({
  id: 29503,
  name: '已读不回怎么办',
  title: '发一句他能回的',
  loses: { at: 'end' },
  // The verb for choosing is put in front of the bracket for steps 1 to 7 and left out at step 8,
  // where the right move is a drag and not a reply. If replyIn takes 吃了吗 out of the first tip, the
  // text ends in 前面应该选【吃了吗】; at the eighth there is no 选 before the bracket.
  mistake: (tip, step) => `您已游戏错误，前面应该${step < 8 ? '选' : ''}【${replyIn(tip)}】`,
  levelType: '搞笑',
  view: {
    at: [0, -95],
    width: 700,
    of: {
      bedroom0: picture(backdrop('bedroom', 'evening')),
      yi0: picture(outfit('evening', { color: 'red' }), { at: [-170, -110], size: 190 }),
      nv0: figure(
        person('woman', {
          wears: 'pyjamas',
          color: 'pink',
          mood: 'angry',
          slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 110 } },
        }),
        { at: [130, -465], scale: 1.04 },
      ),
    },
  },
  sounds: { ...DING, works: { sound: 'done' } },
  bubbles: {
    girl_talk: { ...rightTalk(205), at: [195, 205], who: ['nv', 'nv_zhan'] },
    he_talk: { ...leftTalk(150), who: 'nan' },
    my_chat: writes('woman'),
    his_chat: writes('man'),
    read_chat: writes('woman'),
  },
  asks: 'girl_talk',
  replies: 'my_chat',
  lines: {
    start: ['girl_talk', '他妈说，他只会嗯，嗯就是喜欢'],
    ti1: ['girl_talk', '问啥他能嗯呢'],
    ti2: ['girl_talk', '别让他打第二个字'],
    ti3: ['girl_talk', '得让他嗯得出来'],
    ti8: ['girl_talk', '他穿西装，我身上还挂着粥'],
    lose: ['girl_talk', '这聊天框，比冰箱还冷'],
    win: ['girl_talk', '三秒换好，好看吧'],
    win2: ['he_talk', '嗯'],
  },
  steps: [
    {
      asks: he('嗯'),
      replies: [
        ['吃了吗', '吃了吗', he('嗯')],
        ['吃的啥', '吃的啥', READ],
        ['咋不说话', '你咋不说话', READ],
      ],
    },
    {
      asks: he('嗯？'),
      replies: [
        ['我也吃了', '我也吃了，喝的粥', he('嗯嗯')],
        ['你嗯什么', '你嗯什么', READ],
        ['几点睡', '你一般几点睡', READ],
      ],
    },
    {
      asks: he('嗯~嗯~嗯~'),
      replies: [
        ['在唱歌吗', '你在唱歌吗', he('嗯~')],
        ['唱的哪首', '真好听，唱的哪首', READ],
        ['谁打你了', '谁打你了', READ],
      ],
    },
    {
      asks: he('嗯！嗯！嗯！'),
      replies: [
        ['在健身吗', '你在健身吗', he('嗯！')],
        ['练哪呢', '练哪块肉呢', READ],
        ['睡着了吗', '你睡着了吗', READ],
      ],
    },
    {
      asks: he('嗯，嗯，嗯'),
      replies: [
        ['紧张吗', '你是不是紧张', he('嗯')],
        ['不想聊了吗', '你不想聊了吗', READ],
        ['紧张什么', '紧张什么，我又不吃人', READ],
      ],
    },
    {
      asks: he('嗯嗯'),
      replies: [
        ['七点见吗', '七点见，行吗', he('嗯')],
        ['六点还是七点', '六点见，还是七点见', READ],
        ['几点见', '那我们几点见', READ],
      ],
    },
    {
      asks: he('嗯~'),
      replies: [
        ['喜欢我吗', '你喜欢我吗', he('嗯嗯嗯嗯')],
        ['喜欢我哪', '你喜欢我哪', READ],
        ['讨厌我吗', '你讨厌我吗', READ],
      ],
    },
    {
      asks: he('我在你楼下，穿了西装，你呢'),
      replies: [
        ['马上下来', '马上下来', he('你先照照镜子')],
        ['洗个头', '等我洗个头', he('那我站到明天')],
        ['嗯', '嗯', he('嗯？')],
      ],
      deed: ['my_chat', '来了'],
      tips: '拖动裙子给女孩',
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'evening')),
    hanger: picture('coatHanger', { at: [-82, 352], size: 76 }),
    chat: chat({
      title: '相亲对象',
      at: [-135, -145],
      size: [470, 690],
      messages: { my_chat: 'hers', his_chat: 'his', read_chat: 'herRead' },
    }),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        slots: {
          ...STRUCK,
          phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 },
          zhou: { icon: 'draw:stain', color: 'yellow', at: 'chest', size: 68, dx: 14, turn: 50 },
          dress: { wear: 'evening', color: 'red', hidden: true },
        },
        acts: {
          animation1: 'talk',
          animation2: DUEL.animation2,
          animation4: { motion: 'happy', mood: 'joy', seconds: 1, loop: false },
          at_lose: { motion: 'stomp', mood: 'angry' },
        },
      }),
      { at: [235, -465], scale: 1.04 },
    ),
    hearts: hearts(1),
    win: group(
      {
        street: picture(backdrop('street', 'night')),
        nan: figure(
          person('man', { wears: 'suit', mood: 'shy', acts: { animation1: { motion: 'still', mood: 'love' } } }),
          {
            at: [-185, -465],
            scale: 1.12,
          },
        ),
        nv_zhan: figure(
          person('woman', {
            wears: 'evening',
            color: 'red',
            acts: { animation: { motion: 'handsOnHips', mood: 'smug' } },
          }),
          { at: [185, -465], scale: 1.12 },
        ),
      },
      { hidden: true },
    ),
    imgNode: group({ yi: carried(outfit('evening', { color: 'red' }), { at: [-82, 286], size: 112, hidden: true }) }),
  },
});
