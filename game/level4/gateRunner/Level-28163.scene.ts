// Two brothers drift off on a raft rather than help with the washing-up. They live on what
// the sea brings, a container among it. Where they are saved its captain is waiting, and his
// ship lacks two men for the dishes.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * The first function draws, the second gives the box the drawing fills, so the two have to change
 * together. Planks lie 30 apart and are 27 high, which leaves a gap of 3. Even ones start at x 14
 * and odd ones at 0, hence a box 14 + 400 = 414 wide and 4 * 30 = 120 high. The two pale strips
 * come last in the string, so they lie over the planks.
 */
const raft = drawing(
  () =>
    [0, 1, 2, 3].map(i => rect(i % 2 ? 0 : 14, i * 30, 400, 27, i % 2 ? '#a9744a' : '#b98355', 13)).join('') +
    [70, 320].map(x => rect(x, 0, 16, 120, '#e7d2a4', 4)).join(''),
  () => ({ x: 0, y: 0, width: 414, height: 120 }),
);
/** The sea where a shark has bitten off the end of the raft. */
const bite = drawing(
  () =>
    rect(24, 0, 90, 150, '#63b8e0') +
    [14, 46, 78, 110, 138].map((y, i) => dot(24, y, i % 2 ? 24 : 17, '#63b8e0')).join(''),
  () => ({ x: 0, y: 0, width: 114, height: 150 }),
);
/**
 * One loose plank, with the height, corners and colour of the raft's even ones, so that it looks
 * broken off when the raft is lost.
 */
const log = drawing(
  () => rect(0, 0, 120, 27, '#b98355', 13),
  () => ({ x: 0, y: 0, width: 120, height: 27 }),
);
/**
 * The colour decides which brother it is: orange has messy hair, green has short hair and is the
 * one who waves at open_2, his own line. The at_ acts carry the names of the lines they go with,
 * so renaming a line means renaming the act too. With rows false the spread adds nothing, and
 * there is no paddle. Front and back views share all the acts; runs is the one that looks starts
 * on the raft.
 */
const brother = (view: 'front' | 'back', color: 'orange' | 'green', rows = false) =>
  person('man', {
    view,
    ...(rows && { slots: { jiang: { icon: 'draw:paddle', at: 'handLeft', size: 330 } } }),
    hair: color === 'orange' ? 'messy' : 'short',
    wears: 'shorts',
    color,
    shoes: 'none',
    mood: 'happy',
    acts: {
      runs: { motion: 'sneak', seconds: 1.2 },
      at_open_2: color === 'green' ? { motion: 'wave', mood: 'joy' } : 'idle',
      at_won: { motion: 'happy', mood: 'joy' },
      at_won_3: { motion: 'no', mood: 'shocked' },
      at_won_4: { motion: 'cry', mood: 'cry' },
      at_lost: { motion: 'shake', mood: 'scared' },
    },
  });
/** Its foot is behind the load. */
const pole = (what: 'icon:umbrella' | 'icon:palm-tree' | 'icon:chequered-flag', y: number) =>
  picture(what, { stands: [-185, y], size: 260 });
/**
 * She is angry by default and breaks into shouting and tears at open, the line she speaks herself.
 */
const wife = person('mother', {
  mood: 'angry',
  acts: { at_open: { motion: 'shout', mood: 'cry' } },
});
/**
 * The same woman at the rescue, as a figure of her own because she points from the start there and
 * needs no act for a line.
 */
const accuser = person('mother', { mood: 'angry', acts: { animation: { motion: 'point', mood: 'angry' } } });
/**
 * He changes his pose at won_4, his own line about the dishes, which is also where the brothers
 * start to cry.
 */
const captain = person('captain', { mood: 'smug', acts: { at_won_4: { motion: 'handsOnHips', mood: 'smug' } } });

/** The load that the sea has brought so far. */
const LOADS: readonly { readonly at: number; readonly load: Items }[] = [
  { at: 0, load: {} },
  { at: 33, load: { xiang0: picture('container', { stands: [-170, 0], size: 150 }) } },
  {
    at: 108,
    load: { san1: pole('icon:umbrella', 45), xiang1: picture('container', { stands: [-170, 0], size: 150 }) },
  },
  {
    at: 252,
    load: { ye2: pole('icon:palm-tree', 60), xiang2: picture('container', { stands: [-170, 0], size: 190 }) },
  },
  {
    at: 439,
    load: {
      ye3: pole('icon:palm-tree', 110),
      xiang3: picture('container', { stands: [-170, 0], size: 190 }),
      wu3: picture('icon:house', { stands: [-172, 84], size: 160 }),
    },
  },
  {
    at: 666,
    load: {
      qi4: pole('icon:chequered-flag', 130),
      xiang4: picture('container', { stands: [-170, 0], size: 190 }),
      wu4: picture('icon:house', { stands: [-172, 84], size: 160 }),
    },
  },
];
/**
 * Each name ends in the index, so no two looks share one; the loads carry theirs already. Later
 * entries lie in front: the raft, the green brother, the load, then the orange brother. Only the
 * looks at 439 and 666 pass the test for 400 and give him the paddle. Up to 439, each limit after
 * the first is one more than a faultless run has after a wall: 3 + 3 * 3 + 20 = 32, so the look
 * for 33 needs one more catch.
 */
const looks = LOADS.map(
  ({ at, load }, i): Look => ({
    at,
    is: group({
      [`fa${i}`]: picture(raft, { at: [-85, 5], size: [430, 140] }),
      [`di${i}`]: figure(brother('back', 'green'), { at: [62, 45], scale: 0.84, starts: 'runs' }),
      ...load,
      [`ge${i}`]: figure(brother('back', 'orange', at > 400), { scale: 0.9, starts: 'runs' }),
    }),
  }),
);

/**
 * The sums leave nothing to spare. If the first number of falls counts the things worth catching,
 * there are 3 + 5 + 8 + 9 + 10 = 35, at 3 points each 105. The right choices give 20 + 60 + 120 +
 * 160 + 198 = 558, and 3 + 105 + 558 is just 666. A change to from, unit, falls or a choice's
 * points therefore has to be balanced elsewhere. The title and missed_2 quote the goal in words,
 * and the last look in LOADS begins at it.
 */
export default runScene({
  id: 28163,
  name: '木筏漂流记',
  title: '攒够666分撑到得救',
  loses: { at: 'score' },
  levelType: '搞笑',
  voice: 'man',
  bubbles: {
    talkSao: { at: [-200, 35], who: ['sao', 'saoWon'] },
    talkGe: { at: [110, 35], who: 'geWon', tail: 'right' },
    talkDi: { at: [250, 35], who: ['di', 'diWon'], tail: 'right' },
    talkYu: { at: [230, -440], tail: 'right', who: 'sha', voice: 'oldMan' },
    talkChuan: { at: [-70, 50], who: 'chuan', voice: 'oldMan' },
  },
  lines: {
    open: ['talkSao', '亲爱的快救救我'],
    open_2: ['talkDi', '拜~嫂子有缘再见了'],
    missed: ['', '漏了一口吃的，海豚说谢谢'],
    missed_2: ['', '又漂走一口，六百六十六差一点都不行'],
    caught: ['', '这个不能吃，海豚都不要'],
    nothing: ['talkRun', '手没伸出去，全漂走了'],
    lost: ['talkRun', '啊！'],
    lost_2: ['talkYu', '全是木头，塞牙'],
    won: ['talkGe', '终于得救了'],
    won_2: ['talkDi', '兄弟还得是你!这下这些都是我们的了'],
    won_3: ['talkSao', '就是他们！'],
    won_4: ['talkChuan', '正好，船上有八百个碗没洗'],
  },
  looks,
  company: {
    // It is on board at once, and not only with the next catch.
    after_2_1: group({ before_4: picture('container', { stands: [-170, 0], size: 150 }) }, { hidden: true, z: 9 }),
    after_lost: group(
      {
        kou: picture(bite, { at: [115, 5] }),
        mu: picture(log, { at: [105, 20], angle: 20 }),
        sha: picture('icon:shark', { at: [165, 50], size: 230 }),
      },
      { hidden: true, z: 9 },
    ),
  },
  counts: 'icon:sailboat',
  from: 3,
  goal: 666,
  unit: 3,
  good: { 矿泉水: 'waterBottle', 饼干: 'icon:cookie' },
  bad: { 鲨鱼: 'icon:shark', 温度计: 'icon:thermometer' },
  calls: '木筏',
  // The text is the same whatever went wrong. It spells out the names in good and bad and the
  // right choice of all five walls in order, so it has to be edited by hand whenever one of those
  // changes.
  errorTipOf: () =>
    '您的操作已失误，正确操作为【1,躲避全部的鲨鱼和温度计，接住全部的矿泉水和饼干2, 接住道具：集装箱、保持体力、5！、菜叶、向小船行驶】',
  runsOn: true,
  stages: [
    {
      falls: [3, 3],
      hint: '兄弟，捞个能装下咱俩的',
      right: ['集装箱', 'container', 20, '里面咣当响，像一箱拖鞋'],
      wrong: ['漂流瓶', 'bottle', 10, '里面写着，我也在等船'],
    },
    {
      falls: [5, 5],
      hint: '力气用一点，少一点',
      right: ['保持体力', 'icon:person-in-bed', 60, '省着用，哈欠都只打一半'],
      wrong: ['跳舞求雨', 'icon:man-dancing', -20, '雨没来，木筏散了一根'],
    },
    {
      falls: [8, 8],
      hint: '两个数，哪个大来着',
      right: ['5！', '', 120, '五的感叹号，是一百二'],
      wrong: ['110', '', 110, '打过去，海上没信号'],
    },
    {
      falls: [9, 12],
      hint: '能喝的水，就剩一口了',
      right: ['菜叶', 'icon:leafy-green', 160, '嚼一口全是水，海豚也想来一片'],
      wrong: ['咸鱼', 'icon:fish', -20, '越吃越渴，它还笑我'],
    },
    {
      falls: [10, 15],
      hint: '前面好像有条小船',
      right: ['向小船行驶', 'icon:canoe', 198, '兄弟，划呀，别光加油'],
      wrong: ['向鲸鱼行驶', 'icon:whale', 100, '它打了个喷嚏，我们回去了'],
    },
  ],
  road: endlessWay(
    ['#8fd3ee', '#63b8e0', '#d6f1fb'],
    [
      picture('icon:desert-island', { stands: [-325, -80], size: 120 }),
      picture('icon:water-wave', { stands: [330, -260], size: 80 }),
      picture('boulder', { stands: [-335, -400], scale: 0.6 }),
      picture('icon:dolphin', { stands: [325, -620], size: 110 }),
      picture('icon:water-wave', { stands: [-335, -780], size: 80 }),
    ],
    true,
  ),
  before: {
    beach1: picture(backdrop('seaside')),
    wan: picture('dishPile', { stands: [-74, -492], scale: 0.9 }),
    sao: figure(wife, { at: [-215, -480] }),
    fa: picture(raft, { at: [180, -500], size: [400, 120] }),
    ge: figure(brother('front', 'orange'), { at: [100, -480] }),
    di: figure(brother('front', 'green'), { at: [255, -480] }),
  },
  won: {
    beach2: picture(backdrop('seaside'), { scale: [-1, 1] }),
    lun: picture('icon:ship', { stands: [-200, -70], size: 330 }),
    xiang: picture('container', { stands: [190, -440], size: 330 }),
    after_won_3: group(
      { chuan: figure(captain, { at: [-85, -470] }), saoWon: figure(accuser, { at: [-255, -480] }) },
      { hidden: true },
    ),
    geWon: figure(brother('front', 'orange'), { at: [95, -490] }),
    diWon: figure(brother('front', 'green'), { at: [260, -490] }),
  },
});
