// Two mothers praise their children at the gate of the kindergarten. The children listen, and in the end
// they say themselves what they are like. Her child shows each time that it isn't true.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  backdrop,
  collage,
  conversation,
  DUEL,
  figure,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { TALKS } from './replyDuel.scene.ts';

/** For eating up. */
const award = collage(
  [drawing(() => rect(0, 0, 150, 108, '#ffd23e', 8) + rect(9, 9, 132, 90, '#fff6d8', 5)), 0, 0],
  ['icon:cooked-rice', -26, 0, 62],
  ['icon:1st-place-medal', 36, 0, 54],
);

/**
 * The boast of the first step is that he eats without dropping a grain, and this one sticks to the
 * cheek of hai2 in his slot before_2. The first reply there asks who dropped it, so the joke fails
 * if the grain can't be seen. White alone would be lost on a pale face, which is why the ellipse
 * has a brown outline. It is drawn 30 wide around its own middle, 15 to either side, so dx and dy
 * in the slot shift that middle away from where the face is anchored.
 */
const grain = drawing(() => oval(0, 0, 15, 9, '#ffffff', 'stroke="#c9b48a" stroke-width="3"'));
/**
 * The book of Tang poems that hai2 holds in the second step, in his slot before_3. The slot turns
 * it by 180, and the first reply of that step says that he holds it upside down. The title is what
 * lets the player notice: a plain red cover would look the same either way. The lettering starts
 * at 12 and is 86 wide, which leaves 110 - 98 = 12 on the other side, so it stays centred across
 * the cover when it is turned.
 */
const poems = drawing(() => rect(0, 0, 110, 130, '#d8504e', 8) + written('唐诗', 12, 36, 86, 56, '#fff6d8'));

/**
 * Six steps are won by words, where the first reply is the right one. The seventh needs a deed:
 * its three replies are wrong. A double tap on wa1, the touch area over hai1, wins even after
 * three wrong replies, as the win in the play script shows with '+-=-++'. The other way is to hold
 * shubao, take out jiangzhuang and drag it to you. That mother is mirrored by scale -1, so her
 * copy of the award is flipped back to keep its medal readable. Her own acts follow ...DUEL, or
 * DUEL's animation3 would replace hers.
 */
export default conversation({
  id: 30794,
  name: '嘴皮子大比拼',
  title: '夸娃不能输',
  set: { doubleTapSeconds: 0.25, reactsToDeeds: false },
  loses: { at: 3, inTheEnd: true, back: 'step', strictly: { at: 3, back: 'step' } },
  levelType: '搞笑',
  view: {
    at: [0, -72],
    width: 750,
    of: {
      park0: picture(backdrop('park')),
      zuo0: figure(person('mother', { wears: 'trenchCoat', color: 'teal', hair: 'wavy', mood: 'smug' }), {
        at: [-245, -465],
      }),
      you0: figure(person('mother', { wears: 'evening', hair: 'curly', mood: 'smug' }), { at: [245, -465] }),
      hai10: figure(person('boy', { mood: 'bored' }), { at: [-72, -450], scale: 1.05 }),
      hai20: figure(person('boy', { mood: 'bored', hair: 'tuft', color: 'green' }), { at: [82, -450], scale: 1.05 }),
    },
  },
  bubbles: {
    zuo_talk: { at: [-230, 125] },
    you_talk: { at: [230, 125], tail: 'right' },
    wa1_talk: { at: [-62, 125], who: 'hai1' },
    wa2_talk: { at: [75, 125], who: 'hai2' },
  },
  asks: 'you_talk',
  replies: 'zuo_talk',
  faces: {
    '101_1': 'worried',
    '201_1': 'worried',
    '301_1': 'worried',
    '401_1': 'worried',
    '501_1': 'worried',
    jiangzhuang: 'joy',
  },
  lines: {
    start: ['you_talk', '我家这个可省心了，从不跟我说话'],
    lose: ['you_talk', '还是我家的好，走，宝贝'],
    lose2: ['wa2_talk', '妈，刚才那些，说的是谁呀'],
    win: ['wa2_talk', '妈，我也会，是你没空听'],
    win2: ['you_talk', '妈听，妈现在就听'],
    wa1: ['zuo_talk', '宝贝，告诉阿姨，你会什么'],
    jiangzhuang: ['wa1_talk', '阿姨，我念给您听，吃饭第一名'],
    wa1_1: ['wa1_talk', '别的我都不会，就会爱妈妈'],
  },
  steps: [
    {
      asks: '我家的，自己吃饭，一粒不掉',
      replies: [
        ['脸上那粒呢', '那他脸上这粒，是谁掉的', '没掉，留着晚上吃的'],
        ['我家的喂我', '我家的吃完，还喂我两口', '你这么大了，还要人喂呀'],
        ['我家掉一地', '我家的掉一地', '养鸡呢这是'],
      ],
    },
    {
      asks: '我家的三岁就看唐诗，你看，正看着呢',
      replies: [
        ['书拿反了', '那书，怎么是倒着拿的', '正着的，他早看完了'],
        ['他写了一首', '我家的自己写了一首，就一个字，啊', '啊，后面的呢'],
        ['我家看漫画', '我家的看漫画', '漫画，那不成画家了'],
      ],
    },
    {
      asks: '我家的从来不哭',
      replies: [
        ['那现在呢', '从来不哭，那他现在干嘛呢', '他给眼睛洗澡呢'],
        ['替别人哭', '我家的看别人摔了，他替人哭', '那摔的人，哭啥'],
        ['那是憋的', '那是憋着呢', '憋着也比嚎着强'],
      ],
    },
    {
      asks: '我家的，昨天跟我聊了一宿',
      replies: [
        ['他不说话呀', '您刚说，他从不跟您说话', '我聊，他听着'],
        ['跟狗都聊', '我家的，跟狗都能聊一宿', '狗，第二天上班吗'],
        ['聊什么呀', '聊一宿，聊什么呀', '国家大事，你不懂'],
      ],
    },
    {
      asks: '我家的会说三国话',
      replies: [
        ['哪三国', '哪三国呀', '魏国，蜀国，吴国'],
        ['会说狗话', '我家的会说狗话', '怪不得，狗都不理他'],
        ['会说四国话', '我家的会说四国话', '那你让他说说，第四国'],
      ],
    },
    {
      asks: '我家的睡着了都在学习，你看',
      replies: [
        ['那您小点声', '嘘，那您小点声，他上课呢', '也对，那我不说了'],
        ['梦里当老师', '我家的梦里当老师', '那我家的，梦里当校长'],
        ['我家坐着学', '我家的，坐着就能学', '那多累，还是躺着学好'],
      ],
    },
    {
      asks: '我家的最爱妈妈，你家的会说吗',
      replies: [
        ['我家爱爸爸', '我家的最爱爸爸', '那你白养了'],
        ['我家爱糖', '我家的最爱糖', '一看就没教好'],
        ['我家也爱我', '我家的也爱我', '带个也字，你就输了'],
      ],
      deed: true,
      by: 'double',
      of: 'wa1',
      takes: 'jiangzhuang',
      onto: 'you',
      saves: true,
      tips: '双击左边的孩子，或者长按他的书包，|拖动奖状给右边的妈妈',
    },
  ],
  openers: { shubao: { by: 'hold', was: 'icon:backpack', at: [-150, -440], size: 124, after: 6, front: true } },
  things: { jiangzhuang: { what: award, at: [-150, -430], size: 110, behind: 'shubao' } },
  room: { park: picture(backdrop('park')) },
  game: {
    zuo: figure(
      person('mother', {
        wears: 'trenchCoat',
        color: 'teal',
        hair: 'wavy',
        slots: STRUCK,
        acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } },
      }),
      {
        at: [-235, -440],
      },
    ),
    you: figure(
      person('mother', {
        wears: 'evening',
        hair: 'curly',
        slots: { ...STRUCK, after_jiangzhuang: { icon: award, at: 'handRight', size: 110, flip: true, hidden: true } },
        acts: {
          ...DUEL,
          animation3: { motion: 'still', mood: 'shy' },
          at_win: { motion: 'still', mood: 'shocked' },
          at_win2: { motion: 'hug', mood: 'cry' },
        },
      }),
      { at: [235, -440], scale: [-1, 1] },
    ),
    wa1: touched([130, 300], { at: [-62, -300] }),
    hai1: figure(person('boy', { mood: 'bored', acts: { ...TALKS, at_wa1_1: { motion: 'shout', mood: 'joy' } } }), {
      at: [-62, -490],
      scale: 0.85,
    }),
    hai2: figure(
      person('boy', {
        mood: 'bored',
        hair: 'tuft',
        color: 'green',
        slots: {
          before_2: { icon: grain, at: 'face', size: 26, dx: 34, dy: 34 },
          before_3: { icon: poems, at: 'handRight', size: 92, turn: 180 },
        },
        acts: {
          ...TALKS,
          at_3: { motion: 'cry', mood: 'cry' },
          at_4: { motion: 'idle', mood: 'bored' },
          at_6: { motion: 'idle', mood: 'asleep' },
          at_7: { motion: 'idle', mood: 'bored' },
          at_win: { motion: 'talk', mood: 'shy' },
        },
      }),
      {
        at: [75, -490],
        scale: 0.85,
      },
    ),
  },
});
