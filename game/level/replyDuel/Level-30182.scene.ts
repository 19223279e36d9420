// The toilet overflows, and her little brother runs out to borrow a plunger. Whatever
// he says on the way is acted out at once; what fails costs time, and the water rises.
// It was his rubber duck. What he says on the way is played, and what fails costs time.

import { animal, COVERED, person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  component,
  conversation,
  figure,
  group,
  picture,
  shadowless,
  window,
} from '../../../workshop/kit/index.ts';
import { CHILD_ON_LEFT, leftTalk, PAIR, PAST, rightTalk, wayThrough } from './replyDuel.scene.ts';

/**
 * Given to things that wait for their cue, such as the bucket of after_202 or the plunger in his
 * hand.
 */
const hidden = true;
/**
 * The second parameter of person, taken from its signature so that it follows any change there.
 * NonNullable removes the undefined of an optional parameter, so that the options can be spread
 * without a check.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * How those on the way behave, whether person or dog: they talk, nod at a right reply and shake at
 * a wrong one. Their idle pose is left to the figure itself.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'neutral' },
  while_right: { motion: 'nod', mood: 'joy' },
  while_wrong: { motion: 'shake', mood: 'shocked' },
} as const;
/**
 * Takes the role first and the place later, because wayThrough calls the returned function with
 * the place. A place of [200, -440] becomes [225, -440], and the negative scale turns the figure
 * round to face the boy. The acts come after the spread, so acts passed in the options would be
 * replaced.
 */
const there =
  (role: Parameters<typeof person>[0], how: Options = {}) =>
  (at: readonly [number, number]) =>
    figure(person(role, { ...how, acts }), { at: [at[0] + 25, at[1]], scale: [-0.98, 0.98] });
/**
 * One place for three blocks, so that the ice seems to be the same block when it freezes again.
 * With reply 402 the first block goes and the hammer comes; with the answer 402_1 the hammer goes
 * and the second block is there. Reply 403 does the same with the kettle and the third block. The
 * first block is nested in three conditions so that any of the three replies can remove it.
 * Turning off the cold air is the way to free the key: at 401_1 it lies there without ice.
 */
const ICE = { at: [20, -400], size: 190 } as const;
/**
 * The key is drawn fainter and a little smaller than the free one, so that it looks as if it were
 * inside the block.
 */
const FROZEN = { at: [15, -420], size: 84, opacity: 150 } as const;
/** The hammer breaks it, hot water melts it, and it freezes again. */
const ice = {
  before_402: group({
    before_403: group({
      before_401_1: group({
        kuai: picture('iceBlock', ICE),
        yao: picture('icon:key', FROZEN),
      }),
    }),
  }),
  after_402_1: group({ kuai2: picture('iceBlock', ICE), yao2: picture('icon:key', FROZEN) }, { hidden }),
  after_403_1: group({ kuai3: picture('iceBlock', ICE), yao3: picture('icon:key', FROZEN) }, { hidden }),
  before_402_1: group({ after_402: picture('icon:hammer', { at: [20, -380], size: 170, hidden }) }),
  before_403_1: group({ after_403: picture('kettle', { at: [30, -350], size: 170, hidden }) }),
  after_401_1: picture('icon:key', { at: [20, -430], size: 90, hidden }),
} as const;
/**
 * The mood comes first and the motion second; cry is valid as both. The mood is also her starting
 * face, so she looks right before her animation begins. Her act at win2 matters on the winning
 * page, where she has been jumping for joy until he wants to flush again.
 */
const sister = (mood: 'worried' | 'joy' | 'cry', motion: 'scared' | 'jump' | 'cry') =>
  person('woman', {
    wears: 'pyjamas',
    color: 'pink',
    hair: 'twinTails',
    mood,
    acts: { animation: { motion, mood }, at_win2: { motion: 'scared', mood: 'shocked' } },
  });
/**
 * The same boy is used in the view, in the boat and in the game. An act on a reply, such as the
 * dance at 302 when he offers a song, is paired with idle on its answer, 302_1, so that he stops
 * when the other one speaks. A new act needs its second half too. The plunger comes into his hand
 * at the cue chuan.
 */
const brother = person('boy', {
  mood: 'worried',
  slots: { after_chuan: { icon: 'draw:plunger', at: 'handLeft', size: 130, hidden } },
  acts: {
    animation1: { motion: 'talk', mood: 'happy' },
    while_right: { motion: 'happy', mood: 'joy' },
    while_wrong: { motion: 'scared', mood: 'shocked' },
    while_walking: { motion: 'run', mood: 'worried' },
    // He does what he says.
    at_103: { motion: 'shout', mood: 'joy' },
    at_103_1: 'idle',
    at_302: { motion: 'dance', mood: 'joy' },
    at_302_1: 'idle',
    at_303: { motion: 'run', mood: 'joy' },
    at_303_1: 'idle',
    at_503: { motion: 'jump', mood: 'joy' },
    at_503_1: 'idle',
    at_602: { motion: 'handsOnHips', mood: 'angry' },
    at_602_1: 'idle',
  },
});
/**
 * Both endings happen after the errand, so here he holds the plunger from the start, without
 * waiting for a cue.
 */
const done = person('boy', { mood: 'shy', slots: { chuan: { icon: 'draw:plunger', at: 'handLeft', size: 130 } } });

/** The way begins there, left of its first place. */
const HOME = 900;
/**
 * The strip of village is 900 - 744 = 156 wide and centred on 450, so it reaches from 372 to 528,
 * the gap between the bathroom and the first place. Its mirrored picture has its centre at 450 -
 * 297 = 153, and the real village has its own at 900; they mirror each other about 526.5, close to
 * the right end of the strip. So -297 fits this HOME and has to be worked out again if HOME
 * changes, and HOME must stay above 744 or the strip has no width.
 */
const home = group(
  {
    // The village on the way to its first place, mirrored, so that they meet.
    cun: window(
      [HOME - 744, COVERED.height],
      { cun1: picture(backdrop('village'), { at: [-297, 0], scale: [-1, 1] }) },
      { at: [HOME / 2, 0] },
    ),
    ce0: picture(backdrop('bathroom')),
    tong0: picture('toilet', { stands: [-230, -400], size: 190 }),
    shui0: window([750, 360], { shui: picture('flood', { size: [900, 360] }) }, { at: [0, -650] }),
  },
  { at: [-HOME, 0] },
);

/** The picture on each reply. */
const ICONS = [
  ['icon:ear-of-corn', 'icon:drum', 'icon:microphone'],
  ['icon:candy', 'icon:bucket', 'icon:hammer'],
  ['icon:banknotes', 'icon:musical-notes', 'icon:dashing-away'],
  ['icon:electric-plug', 'icon:hammer', 'icon:teapot'],
  ['icon:ladder', 'icon:basketball', 'icon:kangaroo'],
  ['icon:bone', 'icon:angry-face', 'icon:oncoming-fist'],
] as const;
/** It is also seen beside him, from his words until the answer to them. */
const chosen = Object.fromEntries(
  ICONS.flatMap((icons, step) =>
    icons.map((icon, i) => {
      // The indexes start at 0 and the cues at 1: step 0 with icon 2 gives 103, his crowing, and
      // step 5 with icon 0 gives 601, the bone.
      const reply = `${step + 1}0${i + 1}`;
      const shown = picture(shadowless(icon), { at: [125, 175], size: 100, hidden });
      // A name carries one condition, so two nested ones are needed: the inner picture appears
      // with the reply, and the outer group takes it away with the answer. For the first reply
      // these are new_101 inside old_101_1. The pairs become the keys that are spread into the
      // game.
      return [`old_${reply}_1`, group({ [`new_${reply}`]: shown })] as const;
    }),
  ),
);

/**
 * Mistakes don't cut the errand short; the result comes at the end, so even after the replies
 * +-=-+ the shoe is still given before the loss. The icons of a step must keep the order of its
 * replies, since chosen builds its cues from the same places in ICONS. The cue chuan is no step
 * number and is therefore declared in ownCues: at it the plunger leaves the shelf of the shop and
 * appears in his hand. Replies 601 to 603 get nowhere with the dog; cue 604 is the shoe.
 */
export default conversation({
  id: 30182,
  ownCues: ['chuan'],
  name: '说啥演啥',
  title: '给姐姐借回通马桶的',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      cun0: picture(backdrop('village')),
      di0: figure(brother, CHILD_ON_LEFT),
      ji0: figure(animal('chicken', { mood: 'angry' }), { at: [180, -430], scale: 1.3 }),
    },
  },
  visits: { to: PAST, road: ['lu'] },
  bubbles: {
    di_talk: { ...leftTalk(110), who: 'di' },
    ren_talk: { ...rightTalk(125), voice: 'man', who: 'anybody' },
    jie_talk: { at: [60, 150] },
    jie2_talk: { at: [210, 150], tail: 'right', who: 'jie2' },
    di2_talk: { at: [-20, 90], who: 'di2' },
    jie3_talk: { at: [210, 150], tail: 'right', who: 'jie3' },
    di3_talk: { at: [-20, 90], who: 'di3' },
  },
  asks: 'ren_talk',
  replies: 'di_talk',
  faces: { '601_1': 'bored' },
  lines: {
    start: ['jie_talk', '马桶漫水了，快去借通马桶的，别磨蹭'],
    lose: ['jie2_talk', '水都到膝盖了，你怎么才回来'],
    lose2: ['di2_talk', '姐，我的小鸭子自己游出来了'],
    win: ['jie3_talk', '通了，堵着的是你的小鸭子'],
    win2: ['di3_talk', '它要去看海的，我再冲一次'],
    '604_1': ['di_talk', '那是我爸的鞋，我妈不让进屋'],
  },
  steps: [
    {
      asks: '我家大公鸡，谁过啄谁',
      icons: ICONS[0],
      replies: [
        ['撒玉米', '给它撒把玉米', '吃饱就走，跟我一样'],
        ['敲鼓', '敲鼓，把它吓走', '它当天亮了，又叫了十分钟'],
        ['学它叫', '喔喔喔', '它说你跑调，教了你十分钟'],
      ],
    },
    {
      asks: '过河呀，船底的洞越漏越快',
      icons: ICONS[1],
      replies: [
        ['嚼糖堵上', '嚼过的糖，堵上', '草莓味的船，咦，你的鸭子呢'],
        ['用桶舀水', '用桶把水舀出去', '舀一桶，漏两桶，慢慢来'],
        ['再敲个洞', '再敲个洞，让水流出去', '两个洞了，咱游过去吧'],
      ],
    },
    {
      asks: '五块马上过桥，小孩也五块',
      icons: ICONS[2],
      replies: [
        ['给五块', '给您五块', '乖，回来还得五块'],
        ['唱首歌', '我给您唱首歌行吗', '唱，唱满二十分钟'],
        ['冲过去', '看，天上有飞碟，冲呀', '回来，重新走一遍'],
      ],
    },
    {
      asks: '冷气开太大，钥匙化开又冻上了',
      icons: ICONS[3],
      replies: [
        ['关冷气', '大叔，您先把冷气关了', '我说怎么穿大衣都冷'],
        ['拿锤子砸', '拿锤子砸开', '砸开了，哎，又冻上了'],
        ['开水浇', '用开水浇', '化开了，哎，又冻上了'],
      ],
    },
    {
      asks: '通马桶的在最高那层',
      icons: ICONS[4],
      replies: [
        ['搬梯子', '搬个梯子来', '早说嘛，梯子就在你身后'],
        ['拿球砸', '拿球把它砸下来', '下来的是我的眼镜，找一会'],
        ['跳着拿', '我跳，我再跳', '跳了十分钟，还差三层'],
      ],
    },
    {
      asks: '汪，地上什么味道，好香呀',
      icons: ICONS[5],
      replies: [
        ['给它骨头', '给你骨头，让我过去', '汪，天天吃，腻了'],
        ['瞪着它', '你看什么看', '汪，眼睛没我大'],
        ['举拳头', '你看我拳头', '汪，拳头没有味道'],
      ],
      deed: ['ren_talk', '汪，就是这个味道'],
      takes: 'xie',
      onto: 'r6',
      tips: '拖动臭鞋给大狗',
    },
  ],
  goes: { '604_1': { r6: [5500, -440] }, win2: { ya3: [-246, -234] } },
  pages: {
    lose: {
      ce: picture(backdrop('bathroom', 'evening')),
      tong: picture('toilet', { stands: [-250, -400], size: 190 }),
      jie2: figure(sister('cry', 'cry'), { at: [210, -520], scale: 1.05 }),
      di2: figure(done, { at: [-20, -540], scale: 1.25 }),
      shui: picture('flood', { at: [0, -560], size: [900, 360] }),
      ya: picture('rubberDuck', { at: [-230, -385], size: 110 }),
    },
    win: {
      ce3: picture(backdrop('bathroom', 'evening')),
      tong3: picture('toilet', { stands: [-250, -400], size: 190 }),
      jie3: figure(sister('joy', 'jump'), { at: [210, -480], scale: 1.05 }),
      di3: figure(done, { at: [-20, -480], scale: 1.25 }),
      ya3: picture('rubberDuck', { at: [-220, -460], size: 120 }),
    },
  },
  room: {
    lu: wayThrough(
      [
        {
          ground: backdrop('village'),
          who: there('farmer'),
          things: {
            home,
            after_1: group(
              {
                before_101_1: group({
                  ji: figure(
                    animal('chicken', {
                      mood: 'angry',
                      acts: {
                        at_101: { motion: 'eat', mood: 'joy' },
                        at_102: { motion: 'jump', mood: 'shocked' },
                        at_103: { motion: 'stomp', mood: 'angry' },
                      },
                    }),
                    { at: [20, -480], scale: 0.95 },
                  ),
                }),
                after_101: picture('icon:ear-of-corn', { at: [-30, -480], size: 80, hidden }),
              },
              { hidden },
            ),
          },
        },
        {
          ground: backdrop('meadow'),
          who: there('captain'),
          things: {
            he: picture('river', { at: [0, -250], size: [1000, 240] }),
            before_203: group({
              chuan: group(
                {
                  ke: figure(brother, { at: [0, 10], scale: 0.7, hidden }),
                  ti0: picture('boat', { stands: [0, 0], size: 230 }),
                  before_201: group({ lou: picture('leak', { at: [0, 55], size: 80 }) }),
                  after_201: picture('icon:candy', { at: [0, 45], size: 60, hidden }),
                },
                { at: [20, -300] },
              ),
            }),
            before_202_1: group({
              after_202: picture('icon:bucket', {
                at: [20, -235],
                size: 90,
                hidden,
                has: [component('NodeAnimation', { motion: 'swing', size: 30, seconds: 0.7 })],
              }),
            }),
            after_203: picture('boat', { stands: [20, -300], size: 230, angle: -35, hidden }),
          },
        },
        {
          ground: backdrop('park'),
          who: there('oldWoman', {
            color: 'wine',
            slots: { after_301: { icon: 'banknotes', at: 'handRight', size: 90, hidden } },
          }),
          things: {
            he2: picture('river', { at: [15, -510], size: [560, 220], angle: 90 }),
            qiao: picture('bridge', { stands: [15, -500], size: [330, 120] }),
          },
        },
        {
          ground: backdrop('shop'),
          who: there('man', { wears: 'trenchCoat', slots: { maozi: { look: 'beanieHat' } }, mood: 'cold' }),
          things: {
            kong: picture('airConditioner', { at: [-10, 90], size: 200 }),
            before_401: picture('snow', { at: [-10, -60], size: 190 }),
            ...ice,
          },
        },
        {
          ground: backdrop('shop', 'evening'),
          who: there('clerk', { slots: { before_502_1: { look: 'glasses' } } }),
          things: {
            before_chuan: picture('plunger', { at: [-250, 335], size: 90 }),
            ti: picture('ladder', { stands: [-290, -380], size: [170, 640] }),
            after_502_1: picture('icon:glasses', { at: [40, -480], size: 76, hidden }),
          },
        },
        {
          ground: backdrop('village', 'evening'),
          // The dog is no person, so it can't be made with there. It takes the place as it is
          // given, without the shift of 25, and is mirrored and enlarged by 1.7. The shoe is in
          // its paw from cue 604, when it has been given.
          who: at =>
            figure(
              animal('dog', {
                slots: { after_604: { icon: 'running-shoe', at: 'handRight', size: 70, hidden } },
                acts,
              }),
              { at, scale: [-1.7, 1.7] },
            ),
        },
      ],
      [HOME, 0],
    ),
  },
  game: {
    jie: figure(sister('worried', 'scared'), { at: [20, -455], scale: 0.95 }),
    di: figure(brother, { ...CHILD_ON_LEFT, hidden }),
    ...chosen,
    after_6: group(
      {
        xie: carried(
          'icon:running-shoe',
          { at: [-10, -385], size: 120, reach: [130, 180], anchor: [0.5, 65 / 180] }, // with its smell
          { chou: picture('stink', { at: [0, 70], size: 90 }) },
        ),
      },
      { hidden },
    ),
  },
});
