// A hen has sat on an egg that somebody left in the woods. The chick eats and grows, and grows. "It
// takes after me", says the hen. A chick grows with all that it eats, and its mother has no doubts.

import { oval, rect } from '../../../art/draw.ts';
import { animal, drawing } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { type Look, runScene } from './run.scene.ts';

/**
 * She is in all the scenes, on the road at a smaller scale. Her joy comes with won_2, where she
 * finds the family likeness.
 */
const hen = animal('chicken', { mood: 'happy', acts: { at_won_2: { motion: 'idle', mood: 'joy' } } });
/**
 * He is there for the opening and the won ending only, so he has no act for a loss.
 */
const dog = animal('dog', { mood: 'worried', acts: { at_won: { motion: 'shake', mood: 'scared' } } });
/**
 * Shared because the looks change from one animal to the other on the way, and each of them starts
 * with 'hops'. Without the const the motions and moods would widen to plain strings.
 */
const acts = {
  hops: 'hop',
  at_short: { motion: 'hop', mood: 'sad' },
  at_lost: { motion: 'idle', mood: 'sad' },
} as const;
/**
 * The little one is drawn as a duck and serves for the looks below 36.
 */
const chick = animal('duck', { mood: 'happy', acts });
/**
 * Takes over at 36. In the won scene it stands at 1.7, bigger still than the 1.45 of the last
 * look.
 */
const dinosaur = animal('dinosaur', { mood: 'happy', acts });

/**
 * The unfilled square holds the box at 120 by 120, so that the grain, 26 by 44, looks tiny in it.
 */
const grain = drawing(
  () => rect(-60, -60, 120, 120, 'none') + oval(0, 0, 13, 22, '#fffdf6', 'stroke="#b9a98c" stroke-width="4"'),
  () => ({ x: -60, y: -60, width: 120, height: 120 }),
);
/**
 * Later parts lie over earlier ones, so the basket comes last and covers the fish in part. The
 * photo below needs the same order, with its paper first.
 */
const basket = collage(
  ['icon:fish', -30, 46, 80, 60],
  ['icon:fish', 32, 46, 80, 120],
  ['icon:fish', 0, 54, 84, 90],
  ['icon:basket', 0, 0, 130],
);
/**
 * The blue leaves 10 free at the top and sides but 26 at the bottom, like the border of an instant
 * photo.
 */
const paper = drawing(
  () => rect(0, 0, 130, 110, '#ffffff', 6, 'stroke="#b9a98c" stroke-width="4"') + rect(10, 10, 110, 74, '#8fd3f5', 4),
);
/**
 * Paper and fish get the same last number, so that they stay aligned.
 */
const photo = collage([paper, 0, 0, 130, 6], ['icon:fish', 0, 8, 78, 6]);

/** It has its mother's eyebrows, at first. */
const looks: readonly Look[] = [
  [0, chick, 0.42],
  [12, chick, 0.55],
  [24, chick, 0.7],
  [36, dinosaur, 0.76],
  [48, dinosaur, 0.86],
  [60, dinosaur, 1],
  [72, dinosaur, 1.2],
  [100, dinosaur, 1.45],
].map(([at, who, scale]) => ({
  at: at as number,
  is: figure(who as typeof chick, { scale: scale as number, starts: 'hops' }),
  lift: (at as number) < 72 ? -120 : 30,
}));

/**
 * No runner is given, since each look brings a whole figure of its own. With three catches of 2 at
 * each stage the right things lead to 14, 30, 46, 64, 82 and exactly 100, so a single missed catch
 * ends at 98. The chick becomes a dinosaur at 36, which those catches reach on the third stretch,
 * before its choice, and the lines change from a chirp to a roar around there. At the last stage
 * the bread and the third thing both add 12, the meat only 2, which would stop at 90. Changed
 * values need the thresholds checked as well.
 */
export default runScene({
  id: 30310,
  name: '越长越大只',
  title: '把小鸡喂到100斤',
  levelType: '搞笑',
  sounds: { bgm: { music: 'home' } },
  view: { at: [20, -300], width: 740 },
  voice: 'baby',
  speaksAt: [0, -170],
  bubbles: {
    talkJi: { at: [-235, -190], who: ['ji', 'ji3', 'ji2'], voice: 'woman', mood: 'happy' },
    talkMa: { at: [-230, 0], who: 'ma', voice: 'woman', mood: 'happy' },
    talkGou2: { at: [-30, -345], who: 'gou2', voice: 'man', mood: 'worried' },
    talkGou: { at: [225, -180], who: 'gou', tail: 'right', voice: 'man', mood: 'worried' },
  },
  lines: {
    open: ['talkJi', '我家老幺，看着有点瘦'],
    open_2: ['talkGou', '你下的蛋，壳怎么是灰的'],
    missed: ['talkMa', '漏了一口，它哭得像打雷'],
    caught: ['talkMa', '谁家孩子吃这个，瘦了一圈'],
    nothing: ['talkRun', '我饿着呢，给一个吧'],
    won: ['talkGou2', '大姐，你家孩子是恐龙'],
    won_2: ['talkJi', '胡说，这眉眼多像我'],
    won_3: ['talkJi', '就是挑食，看把孩子瘦的'],
    lost: ['talkJi', '又没长肉，妈给你再孵孵'],
  },
  looks,
  counts: 'icon:balance-scale',
  from: 0,
  goal: 100,
  reach: 100,
  unit: 2,
  good: { 玉米: 'icon:ear-of-corn', 虫子: 'icon:worm' },
  bad: { 减肥茶: 'icon:teapot', 跳绳: 'skippingRope' },
  calls: '小鸡',
  hintsFirst: true,
  stages: [
    {
      falls: [3, 2],
      hint: ['talkRun', '叽，我想吃饭'],
      right: ['一碗米', 'icon:cooked-rice', 8, '叽，碗也挺脆的'],
      wrong: ['一粒米', grain, -1, '叽，它从牙缝里溜了'],
    },
    {
      falls: [3, 3],
      hint: ['talkMa', '我家老幺，胃口刚打开'],
      right: ['一筐鱼', basket, 10, '叽，猫在后面哭'],
      wrong: ['鱼的照片', photo, -2, '叽，看着更饿'],
    },
    {
      falls: [3, 3],
      hint: ['talkRun', '叽，声音怎么变粗了'],
      right: ['整棵白菜', 'icon:leafy-green', 10, '叽嗷，菜园子让我吃平了'],
      wrong: ['一片菜叶', 'icon:herb', -2, '叽嗷，塞牙都不够'],
    },
    {
      falls: [3, 3],
      hint: ['talkMa', '都怪这门，长小了'],
      right: ['婚宴剩菜', 'icon:bento-box', 12, '嗷，十八桌，刚好垫个底'],
      wrong: ['婚礼请帖', 'icon:love-letter', -2, '嗷，帖子吃了，没座位'],
    },
    {
      falls: [3, 3],
      hint: ['talkRun', '嗷，他们见了我都跑'],
      right: ['全村的早饭', 'icon:pancakes', 12, '嗷，他们跑得急，饭都没带'],
      wrong: ['追上去问问', 'icon:person-running', -4, '嗷，一跑就瘦了'],
    },
    {
      falls: [3, 2],
      hint: ['talkMa', '光有饼没有肉，孩子多可怜'],
      right: ['一张大饼', 'icon:flatbread', 12, '嗷，噎着了，也算饱'],
      wrong: ['一块烤肉', 'icon:cut-of-meat', 2, '嗷，光有肉，烫爪子'],
      third: ['肉夹馍', 'icon:stuffed-flatbread', 12, ['', '', 1]],
      firstWillDo: true,
    },
  ],
  road: {
    farm: picture(backdrop('village')),
    ma: figure(hen, { at: [-308, -268], scale: 0.6 }),
    after_12_0: picture('icon:stuffed-flatbread', { at: [0, 150], size: 330, hidden: true }),
  },
  before: {
    farm1: picture(backdrop('village')),
    ji: figure(hen, { at: [-220, -480] }),
    egg: picture('icon:hatching-chick', { stands: [25, -490], size: 190 }),
    gou: figure(dog, { at: [230, -480] }),
  },
  won: {
    farm2: picture(backdrop('village')),
    long: figure(dinosaur, { at: [165, -400], scale: 1.7 }),
    ji2: figure(hen, { at: [-240, -500] }),
    gou2: figure(dog, { at: [-40, -590], scale: 0.85 }),
  },
  lost: {
    farm3: picture(backdrop('village', 'evening')),
    ji3: figure(hen, { at: [-215, -480] }),
    runner3: group({}, { at: [140, -490] }),
  },
});
