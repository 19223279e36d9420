// Six women stand in line before a mirror shop, and each finds something wrong with herself. The seller finds
// a better word for it. His boss sleeps as long as nobody cries. There is a better word for everything,
// and what each of them carries or says tells which one she would like to hear.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';
import { PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Carried by each charm in `LOOKS`, so that a woman starts with her flaw alone. The boss at the
 * end has it too.
 */
const hidden = true;
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Indexing this with `string` gives the type of a single layer, which is what each flaw and each
 * charm in `LOOKS` is. A layer may be a look, an icon or a piece of clothing, so all three kinds
 * fit the same table.
 */
type Slots = NonNullable<Options['slots']>;
/** Looks that she doesn't like, and what a good word makes of them. */
const LOOKS: readonly (readonly [Options, flaw: Slots[string], charm: Slots[string]])[] = [
  [{ wears: 'casual', hair: 'braid' }, { look: 'freckles' }, { icon: 'glowing-star', at: 'head', size: 120, hidden }],
  [
    { wears: 'school', hair: 'ponytail' },
    { look: 'braces' },
    { icon: 'sparkles', at: 'face', size: 62, dx: 16, dy: 30, hidden },
  ],
  [{ wears: 'blouseAndSkirt', hair: 'bun' }, { look: 'monobrow' }, { look: 'graduateHat', hidden }],
  [
    { wears: 'modern', hair: 'messy', hairColor: 'black' },
    { icon: 'fly', at: 'head', size: 64 },
    { look: 'bowHat', hidden },
  ],
  [
    { wears: 'hoodie', color: 'grey', hair: 'short' },
    { look: 'eyeBags' },
    { icon: 'panda', at: 'head', size: 120, hidden },
  ],
  [{ wears: 'nothing', hair: 'bob' }, { wear: 'raggedDress' }, { wear: 'evening', color: 'gold', hidden }],
];
/** … and what she carries. */
const LIKES: readonly string[] = [
  'icon:telescope',
  'icon:flashlight',
  'icon:books',
  'icon:lotion-bottle',
  'icon:admission-tickets',
  'icon:camera',
];
/**
 * Shared by all the wrong replies, so that whichever is chosen, she cries in the same way.
 */
const CRYING = { motion: 'cry', mood: 'cry' } as const;
/** The catwalk for those who have been praised. */
const catwalk = drawing(
  () => rect(0, 0, 620, 400, '#f3d3df', 10) + rect(0, 0, 620, 34, '#d9405f', 10) + rect(0, 34, 620, 8, '#ffd23e'),
  () => ({ x: 0, y: 0, width: 620, height: 400 }),
);
/**
 * The position in `LOOKS` decides everything: index 0 becomes `r1` and belongs to step 1. `LIKES`
 * is read with the same index, and the `!` silences the check, so both lists need the same length
 * and the order of `steps`. A new woman needs an entry in all three.
 */
const women = Object.fromEntries(
  LOOKS.map(([how, flaw, charm], i) => {
    // Step, then 0, then the reply, then `_1` for the answer to it: the first woman gets `101_1`,
    // the sixth `601_1`. The praising reply therefore has to stay first in its step.
    const praised = `${i + 1}01_1`;
    // Flaw and charm hang on the same moment, so one goes as the other comes. The last woman wears
    // `nothing` of her own because both her dresses are layers, and a fixed outfit would not
    // change with them. Replies 2 to 4 get the crying act for everybody, though only step 6 has a
    // fourth; for the others `at_104_1` to `at_504_1` match no reply.
    const figureOf = person('woman', {
      ...how,
      slots: {
        [`before_${praised}`]: flaw,
        [`after_${praised}`]: charm,
        wu: { icon: LIKES[i]!, at: 'handLeft', size: 96 },
      },
      acts: {
        animation: { motion: 'still', mood: 'sad' },
        animation1: { motion: 'talk', mood: 'sad' },
        [`at_${praised}`]: { motion: 'happy', mood: 'joy' },
        zou: { motion: 'walk', mood: 'sad' },
        struts: { motion: 'walk', mood: 'joy' },
        stays: { motion: 'idle', mood: 'happy' },
        ...Object.fromEntries([2, 3, 4].map(reply => [`at_${i + 1}0${reply}_1`, CRYING])),
      },
    });
    // They stand 175 apart, from 120 for the first to 120 + 5 * 175 = 995 for the sixth. The place
    // at 120 is where `nv_talk` points and where the `while_right` sparkles appear, so these
    // numbers belong together.
    return [`r${i + 1}`, figure(figureOf, { at: [120 + i * 175, -465], scale: 0.86 })];
  }),
);

/**
 * One wrong reply loses, and `back: 'step'` lets a revived player repeat that step instead of
 * starting over. The ending runs on names: at `win` the dressing table and the seller's hand
 * mirror go, which fits the line that the mirrors are sold out. At `win3` the sleeping boss
 * disappears with his group, and a second figure of him stands at 120, where the women stood, and
 * speaks through `xing_talk`. The chair lies outside that group and so stays behind empty.
 */
export default conversation({
  id: 28618,
  name: '一句话变美女',
  title: '把照镜子的人夸美',
  loses: { at: 1, back: 'step' },
  levelType: '变美',
  view: PAIR,
  visits: { to: [-290, 135, 0.4] },
  bubbles: {
    nan_talk: { at: [-240, 15] },
    nv_talk: { at: [120, 15], voice: 'woman', who: 'anybody' },
    lao_talk: { at: [-70, -95], who: 'lao' },
    xing_talk: { at: [120, 35], who: 'after_win3' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    start: ['', '老板在打盹，谁一哭，他就醒'],
    start2: ['nan_talk', '放心，我只夸别人，自己从来不照'],
    lose: ['lao_talk', '怎么又气哭一个，扣钱'],
    win: ['', '镜子全卖光了，六个人都走秀去了'],
    win2: ['nan_talk', '六个都夸美了，谁来夸夸我'],
    win3: ['xing_talk', '你真俊，哭醒我也得扣钱'],
  },
  steps: [
    {
      asks: '一脸雀斑，我天黑才敢出门',
      replies: [
        ['是星星', '这是星星呀，白天也看得见', '星星，那我不用等天黑了'],
        ['像太阳', '一笑像个小太阳', '太阳出来，我就得回屋了'],
        ['像小花', '像撒了一脸小花，真好看', '天都黑了，谁看得见花'],
      ],
    },
    {
      asks: '牙套这么丑，走夜路我都不敢笑',
      replies: [
        ['会发光', '你一笑就发光，夜路都亮了', '那我多笑笑，手电都省了'],
        ['像珍珠', '像一串珍珠，多贵气', '走夜路戴珍珠，等着人抢呀'],
        ['多文静', '不笑也好看，多文静', '我不是文静，我是怕黑'],
      ],
    },
    {
      asks: '明天第一天当老师，眉毛还连着',
      replies: [
        ['校长眉', '这叫校长眉，学生见了都站直', '同学们好，那我天天皱着'],
        ['像海鸥', '像只海鸥，多自由', '那学生上课，光看鸟了'],
        ['多可爱', '多可爱，像个小朋友', '全班都是小朋友，谁听谁的'],
      ],
    },
    {
      asks: '我没洗头，谁也别跟我提油',
      replies: [
        ['湿发造型', '这叫湿发造型，走秀都这么走', '那我明天也不洗，你咋不照照'],
        ['乌黑发亮', '乌黑发亮，能当镜子', '发亮，不就是油吗'],
        ['加油', '没事，加油', '说好了不提油的'],
      ],
    },
    {
      asks: '黑眼圈到下巴了，别叫我动物名',
      replies: [
        ['你是国宝', '国宝才有的，多少人排队看呢', '国宝，那我今晚接着熬'],
        ['你真牛', '天天熬夜，你真牛', '牛，牛不是动物吗'],
        ['夜猫子', '夜猫子都这样，精神', '猫，猫也是动物'],
      ],
    },
    {
      asks: '这裙子，是我妈年轻时候的',
      replies: [
        ['这叫复古', '这叫复古，现在有钱都买不着', '那我明天穿我奶奶的'],
        ['送你新的', '我送你条新的', '我妈留了三十年，你让我扔了'],
        ['新买的吧', '真好看，新买的吧', '我刚说完，你就没听'],
        ['你妈更美', '那你妈年轻时一定很美', '那你去夸我妈'],
      ],
    },
  ],
  room: {
    shop: picture(backdrop('shop', 'festive')),
    tai: picture(catwalk, { at: [-60, -65] }),
    mirror: picture('dressingTable', { stands: [-60, -300], size: 190, name: 'before_win' }),
  },
  game: {
    yizi: picture('chair', { stands: [-75, -362], size: 100 }),
    before_win3: group({
      lao: figure(
        person('boss', {
          pose: 'sit',
          acts: {
            animation: { motion: 'sleep', mood: 'asleep' },
            animation1: { motion: 'argue', mood: 'angry' },
            at_lose: { motion: 'angry', mood: 'angry' },
          },
        }),
        { at: [-75, -360], scale: 0.52 },
      ),
    }),
    nan: figure(
      person('man', {
        wears: 'suit',
        color: 'purple',
        hair: 'slick',
        slots: { before_win: { icon: 'mirror', at: 'handLeft', size: 110 } },
        acts: {
          ...TALKS,
          at_lose: { motion: 'scared', mood: 'scared' },
          at_win2: { motion: 'talk', mood: 'cry' },
          at_win3: { motion: 'scared', mood: 'shocked' },
        },
      }),
      { at: [-245, -465], scale: 0.86 },
    ),
    visitors: group(women),
    after_win3: figure(person('boss', { mood: 'smug', acts: TALKS }), { at: [120, -465], scale: 0.88, hidden }),
    while_right: picture('sparkles', { at: [120, -230], size: 300, hidden }),
  },
});
