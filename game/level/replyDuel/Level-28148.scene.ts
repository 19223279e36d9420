// She can't wait, and five people stand before her at the public toilet. She talks them away, changes the price,
// and whoever is in there hears what three hours cost. Everybody in the queue has a reason to be elsewhere,
// which can be seen, or has been said.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  BEATEN,
  backdrop,
  component,
  conversation,
  figure,
  group,
  picture,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { MEETS, PAIR, PAST, queueRoad, WAITS } from './replyDuel.scene.ts';

/**
 * Shorthand for parts that start out of sight. In the pairs below, the `before_` part starts
 * visible and the `after_` part at the same spot carries this flag, so the two never overlap at
 * the start.
 */
const hidden = true;
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Works in two calls. The first fixes who stands there and what they carry, the second takes the
 * place, so the list in `room` can name the people in order and leave the positions to
 * `queueRoad`. `acts` is spread after `WAITS`, so an entry with the same key replaces the common
 * one. `slots` and `acts` also follow `how`, so any given inside `how` would be lost. To reach
 * `at`, a caller has to pass `acts` too, as the last person does with an empty object.
 */
const waiting =
  (
    role: Parameters<typeof person>[0],
    how: Options,
    icon: string,
    acts = {},
    at: 'handLeft' | 'handRight' = 'handLeft',
  ) =>
  (place: readonly [number, number]) =>
    figure(person(role, { ...how, slots: { wu: { icon, at, size: 90 } }, acts: { ...WAITS, ...acts } }), { at: place });

/**
 * The door is inset evenly: 22 + 206 leaves 22 of the 250 on the right, and 96 + 464 ends exactly
 * at the bottom, 560. The roof begins 12 to the left and is 274 wide, so it juts out 12 on either
 * side. The preview and the road share this drawing, so a change shows in both.
 */
const booth = drawing(
  () =>
    rect(0, 0, 250, 560, '#5fb3c8', 14) + rect(22, 96, 206, 464, '#3d7f92', 6) + rect(-12, -18, 274, 34, '#3d7f92', 10),
);
/**
 * Here the lettering is part of the drawing, with margins of 14 at the sides and 8 above and
 * below. It can't change during play, which is enough for the preview.
 */
const nameplate = drawing(() => rect(0, 0, 130, 62, '#fff6d8', 10) + written('厕所', 14, 8, 102, 46, '#c23a50'));
/**
 * Left blank so that the price can lie over it as separate words and be swapped without drawing
 * the plate again.
 */
const plate = drawing(() => rect(0, 0, 230, 62, '#fff6d8', 10));
/**
 * Dark ground for the clock. The three texts shown on it repeat its position, [0, -45], so they
 * have to move together with it.
 */
const board = drawing(() => rect(0, 0, 150, 56, '#2f2440', 8));
const sign = { letters: 27, color: '#c23a50' } as const;
/**
 * Written on the still plate and again on the swinging one that takes its place at step 5. Sharing
 * the text keeps the price the same through that exchange, until `jiage` is opened.
 */
const PRICE = '厕所1元/次';
const clock = { letters: 32, color: '#7dffb0' } as const;

/**
 * A part has one name and so one condition, and nesting joins two. `after_604` sits inside
 * `before_win3`, so the three hours appear late and still make way when `after_win3` comes up on
 * the same board. The door works alike: `before_win` gives way to the man, and `after_win3` closes
 * it again. The still plate and the swinging one also share [0, 40], so the plate doesn't jump
 * when it starts to move.
 */
const toilet = group({
  fang: picture(booth, { at: [0, -195], size: 250 }),
  after_win: figure(
    person('man', {
      wears: 'tshirt',
      color: 'orange',
      mood: 'shocked',
      slots: { shouji: { icon: 'mobile-phone', at: 'handRight', size: 70 } },
      acts: { at_win: { motion: 'scared', mood: 'shocked' }, at_win2: { motion: 'run', mood: 'scared' } },
    }),
    { at: [0, -465], scale: 0.74, hidden },
  ),
  before_win: picture('door', { stands: [0, -475], size: 196 }),
  after_win3: picture('door', { stands: [0, -475], size: 196, hidden }),
  before_5: group({ jiapai: picture(plate, { at: [0, 40], size: 216 }, { jia: words(PRICE, sign) }) }),
  after_5: group(
    {
      songpai: group(
        {
          pai: picture(plate, { size: 216 }),
          before_jiage: words(PRICE, sign),
          after_jiage: words('厕所10元/分钟', sign, { hidden }),
        },
        { at: [0, 40], has: [component('NodeAnimation', { motion: 'swing', size: 7, seconds: 0.7 })] },
      ),
    },
    { hidden },
  ),
  shipai: picture(board, { at: [0, -45], size: 150 }),
  before_604: words('5分钟', clock, { at: [0, -45] }),
  before_win3: group({ after_604: words('3小时', clock, { at: [0, -45], hidden }) }),
  youren: group({ after_win3: words('有人', clock, { at: [0, -45], hidden }) }),
});

/**
 * The first reply of a step is the right one, and with `loses.at` at 1 a single wrong word ends
 * the game. Step 5 differs: its replies have no answers of their own and use `yes_5` or `no_5`.
 * Before `jiage` is opened even the first reply loses, afterwards any will do. Step 6 has no
 * replies and waits for a tap on `after_6`, whose area repeats the clock's height of -45. At
 * `win2` the man runs off at the height he stood at, -465, so only his x changes.
 */
export default conversation({
  id: 28148,
  component: 'ToiletQueueLevel',
  name: '憋不住了让让我',
  title: '说服排队的人让你先上',
  set: { doubleTapSeconds: 0.8 },
  loses: { at: 1 },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      park: picture(backdrop('park')),
      fang: picture(booth, { at: [-215, -195], size: 250 }),
      men: picture('door', { stands: [-215, -475], size: 196 }),
      pai: picture(nameplate, { at: [-215, -62], size: 130 }),
      er: figure(
        person('woman', {
          wears: 'casual',
          color: 'yellow',
          hair: 'ponytail',
          mood: 'worried',
          slots: { han: { look: 'sweat' } },
        }),
        { at: [225, -465], scale: [-1, 1] },
      ),
      yi: figure(person('man', { wears: 'hoodie', color: 'red' }), { at: [30, -465] }),
    },
  },
  visits: { to: PAST, road: ['lu', MEETS] },
  bubbles: {
    dui_talk: { at: [-75, 125], tail: 'right', who: 'anybody' },
    nv_talk: { at: [195, 125], tail: 'right', who: 'after_start' },
    li_talk: { at: [-75, 80], voice: 'man', who: '' }, // a tail would hide what three hours cost
    men_talk: { at: [-75, 80], voice: 'woman', who: '' },
  },
  asks: 'dui_talk',
  replies: 'nv_talk',
  sounds: { once_jiage: { sound: 'done' }, once_win: { sound: 'door' }, bgm: { music: 'playful' } },
  lines: {
    start: ['nv_talk', '九点半了，前面五个，里面还有一个'],
    lose: ['nv_talk', '不用排了，谁有多的裤子'],
    win: ['li_talk', '我就等了会信号，一千八'],
    win2: ['nv_talk', '慢走，别忘了交钱'],
    win3: ['men_talk', '总算轮到我了，坏了，纸成飞机了'],
    yes_5: ['dui_talk', '一分钟十块，我回家上'],
    no_5: ['dui_talk', '才一块钱，我要坐到天黑'],
  },
  steps: [
    {
      asks: '我在等外卖，边排边等',
      replies: [
        ['外卖到了', '后面那辆车，等你半天了', '坏了，我的酸辣粉'],
        ['送到这来', '让他送到厕所来', '行，我边排边吃'],
        ['吃完再来', '你都还没吃，来厕所干嘛', '我提前占个位'],
      ],
    },
    {
      asks: '我九点还有个会，得快点上',
      replies: [
        ['你迟到了', '那你迟到半小时了', '怪不得没人催，这儿一点信号都没有'],
        ['还来得及', '别急，还有十分钟呢', '那我进去坐十分钟'],
        ['带着开会', '你可以进去开会', '行，那我开两个小时'],
      ],
    },
    {
      asks: '我就想找个地方，联网玩会游戏',
      replies: [
        ['里面没信号', '里面一格信号都没有', '没信号，那我拿卷纸折飞机去'],
        ['里面很吵', '里面可吵了', '吵才好，输了没人听见'],
        ['你没电了', '你手柄快没电了', '刚充的，够玩到晚上'],
      ],
    },
    {
      asks: '我不急，我就爱排队',
      replies: [
        ['那边更长', '那边卖鸡蛋的，队伍拐了三个弯', '三个弯，哪儿哪儿哪儿'],
        ['那边没人', '那边还有个厕所，没人排队', '没人排，那多没意思'],
        ['我也爱排队', '我也爱排队', '知音呀，咱俩慢慢聊'],
      ],
    },
    {
      asks: '才一块钱，我要上够本',
      also: ['nv_talk', '牌子在晃，背面好像有字'],
      replies: [
        ['里面很臭', '里面可臭了，您还上吗'],
        ['您快一点', '您快一点行吗'],
        ['让让我吧', '求您了，让让我吧'],
      ],
      any: 'jiage',
      turned: ['十块一分钟', '您看牌子，十块钱一分钟'],
      tips: '双击厕所的价格牌，再|随便选一句',
    },
    {
      asks: ['nv_talk', '里面才五分钟吗，这表准不准'],
      deed: ['nv_talk', '都三小时了，一分钟十块哦'],
      by: 'tap',
      of: 'after_6',
      tips: '点击厕所门上的计时牌',
    },
  ],
  openers: { jiage: { by: 'double', was: [240, 100], at: [-270, 40], after: 4, front: true } },
  goes: { win2: { after_win: [-700, -465] } },
  room: {
    lu: queueRoad(
      backdrop('park', 'sunless'),
      [
        waiting('man', { wears: 'hoodie', color: 'red' }, 'mobile-phone', { at_101_1: BEATEN }),
        waiting('clerk', {}, 'briefcase'),
        waiting('man', { wears: 'tshirt', color: 'purple', hair: 'messy' }, 'video-game'),
        waiting('oldMan', {}, 'folding-hand-fan', { at_401_1: BEATEN }),
        waiting('boss', {}, 'rolled-up-newspaper', {}, 'handRight'), // his other one is behind the toilet
      ],
      toilet,
    ),
  },
  game: {
    before_win3: group({
      after_start: figure(
        person('woman', {
          wears: 'casual',
          color: 'yellow',
          hair: 'ponytail',
          slots: { han: { look: 'sweat' } },
          acts: {
            animation: { motion: 'shake', mood: 'worried', seconds: 0.9 },
            animation1: { motion: 'talk', mood: 'worried' },
            at_lose: { ...BEATEN, mood: 'cry' },
          },
        }),
        { at: [195, -465], scale: [-1, 1], hidden },
      ),
    }),
    after_1: group({ before_101_1: picture('icon:motor-scooter', { at: [322, -330], size: 112 }) }, { hidden }),
    after_lose: picture('anger', { at: [290, -110], size: 90, hidden }),
    after_6: touched([190, 90], { at: [-75, -45], hidden }),
  },
});
