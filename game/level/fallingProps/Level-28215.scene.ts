// A seesaw contest wants partners who weigh the same, and he weighs a hundred pounds. When she does too, neither can get down.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import type { Build } from '../../../art/people/body.ts';
import type { Mood } from '../../../art/people/face.ts';
import { backdrop, disguise, figure, group, picture } from '../../../workshop/kit/index.ts';
import { fallingPropsScene } from './fallingProps.scene.ts';

/**
 * Build and mood are all that changes from look to look. `wears` is `nothing` because the two
 * slots dress her instead.
 */
const her = (build: Build, mood: Mood) =>
  person('woman', {
    build,
    mood,
    hair: 'ponytail',
    wears: 'nothing',
    shoes: 'sneakers',
    slots: {
      kuzi: { wear: 'shorts', color: 'navy' },
      yifu: { wear: 'top', color: 'red', sleeve: 'short', trim: 'white' },
    },
  });
/**
 * From thin to round as the number grows. There is no plain `animation` among them, so the figure
 * on the road names its own start, `animation3`, which leaves one hungrier-looking step above it
 * and one bored one below for `animation2`.
 */
const runs = disguise({
  animation2: [her('slim', 'bored'), 'hop'],
  animation3: [her('slim', 'hungry'), 'hop'],
  animation4: [her('slim', 'neutral'), 'hop'],
  animation5: [her('normal', 'neutral'), 'hop'],
  animation6: [her('normal', 'happy'), 'hop'],
  animation7: [her('plump', 'joy'), 'hop'],
  animation8: [her('fat', 'hungry'), 'hop'],
  animation9: [her('round', 'love'), 'hop'],
});
/**
 * Seen only in the opening group `s1`, where the bubble `s1_nan_talk` finds him by the name
 * `jiaolian_s1`; the two names must stay in step.
 */
const coach = person('athlete', { slots: { shao: { icon: 'draw:whistle', at: 'chest', size: 60 } } });
/**
 * Dressed through slots just as she is, so the same slot names, `kuzi` and `yifu`, hold for both
 * of them.
 */
const him = person('man', {
  hair: 'spiky',
  wears: 'nothing',
  shoes: 'sneakers',
  slots: {
    kuzi: { wear: 'shorts', color: 'black' },
    yifu: { wear: 'top', color: 'green', sleeve: 'short', trim: 'white' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    animation2: { motion: 'walk', mood: 'bored' },
    animation3: { motion: 'wave', mood: 'love' },
    flies: { motion: 'scared', mood: 'scared' },
  },
});
/**
 * The first three act names are the same as his, but the motions are not: `animation3` waves for
 * him and stomps for her. Look up the figure before playing one.
 */
const rival = person('beauty', {
  hair: 'bun',
  wears: 'casual',
  color: 'purple',
  acts: {
    animation: { motion: 'crossArms', mood: 'smug' },
    animation2: { motion: 'walk', mood: 'love' },
    animation3: { motion: 'stomp', mood: 'angry' },
  },
});
/**
 * The lighter strip is set in by 12 at both ends (12 + 616 + 12 = 640). The box repeats the size
 * of the board by hand, so a longer board needs both changed.
 */
const plank = drawing(
  () => rect(0, 0, 640, 34, '#c9824c', 14) + rect(12, 6, 616, 8, '#dfa06a', 4),
  () => ({ x: 0, y: 0, width: 640, height: 34 }),
);
/**
 * Boulder and board are both placed from this point, the boulder standing 90 below it and the
 * board 20 above, at -520 and -410. Move the seesaw here, and the two stay together.
 */
const HINGE = [0, -430] as const;

/**
 * More is not better here: `rule` wants 99 to 106. By her own line she starts at 50. Three good
 * props and 5 make 58, two and 15 make 75, two and 3！ (6) make 83, two and the middle make 85, two
 * and 2^4 (16) make 103. That leaves room to miss four of the eleven good props, for 99. At the
 * fourth sign both sides take something away, so the middle is right; at the last one 100 would
 * end at 187. `rule` and `failTips` repeat the range and the signs in words, so change them along
 * with `run`.
 */
export default fallingPropsScene({
  id: 28215,
  name: '体重卡在一百斤',
  title: '长到一百斤去比赛',
  closes: 'stuck',
  levelType: '大师',
  sounds: { wrong_select: { sound: 'pick' } },
  loses: { at: 'score' },
  view: { at: [0, -80], width: 700 },
  teller: 'girl',
  bubbles: {
    s1_nan_talk: { at: [-170, 90], who: 'jiaolian_s1' },
    s1_nv_talk: { at: [180, 50], who: 'nv', tail: 'right', voice: 'woman' },
    s3_nan_talk: { at: [-200, 130], who: 'nan_s3' },
    s3_nv_talk: { at: [200, 130], who: 'nv_s3', tail: 'right', voice: 'woman' },
    s3_nv2_talk: { at: [60, 90], who: 'nv2_s3', tail: 'right', voice: 'girl' },
  },
  lines: {
    '10001': ['s1_nan_talk', '跷跷板比赛，男神缺个一百斤的搭档'],
    '10002': ['s1_nv_talk', '我现在五十，等我吃两口'],
    '10005': ['s3_nv_talk', '哎哎，我怎么上天了'],
    '10006': ['s3_nv_talk', '你在上面，看见我家没'],
    '10007': ['s3_nan_talk', '平了平了，一斤都不差'],
    w3: ['', '那叹号不是喊，是从一往上乘'],
    w4: ['', '一块减，一块减半，中间有条缝'],
    w5: ['', '最后一块牌子了，差多少自己算'],
    cross: ['s3_nv2_talk', '都怪我早上多吃一个饺子'],
    stuck: ['s3_nv_talk', '那咱俩谁先下去'],
  },
  counts: '体重',
  good: ['icon:green-salad', 'dumbbell', 'magazine'],
  bad: ['icon:hot-beverage', 'icon:pill'],
  rule: '99到106斤，都算一百斤',
  run: [
    ['+-++', 1],
    { gives: { left: '5', right: '-8' }, takes: ['left'] },
    ['++-', 1],
    { gives: { left: '-10', right: '15' }, takes: ['right'] },
    ['+-+', 1],
    { gives: { left: '3！', right: '-5！' }, takes: ['left'], warns: 'w3' },
    ['-++', 1],
    { gives: { left: '-30', right: '/2' }, takes: ['middle'], warns: 'w4' },
    ['++', 1],
    { gives: { left: '100', right: '2^4' }, takes: ['right'], warns: 'w5' },
  ],
  steps: [
    { id: 1, tips: '接住青菜鸡胸肉、哑铃、美男杂志，牌子选+5' },
    { id: 2, tips: '避开咖啡、减肥药，牌子选+15' },
    { id: 3, tips: '拖动女孩到+3！下面' },
    { id: 4, tips: '-30和/2都不选，拖动女孩到中间' },
    { id: 5, tips: '拖动女孩到+2^4下面' },
  ],
  failTips:
    '您的操作已失误，正确操作为：1, 接住青菜鸡胸肉、哑铃、美男杂志，避开咖啡、减肥药 直到体重达到99~106; 2, 牌子选5,15,3!,-30和/2不选，2^4; 3, 体重保持在99~106范围即可通关',
  role: figure(runs, { at: [0, 0], starts: 'animation3' }),
  events: {},
  end: {
    yuan: picture(backdrop('park')),
    nv2_s3: figure(rival, { at: [30, -330], scale: 0.72 }),
    zhou: picture('boulder', { stands: [HINGE[0], HINGE[1] - 90], size: 190 }),
    ban: group(
      {
        mu: picture(plank),
        nan_s3: figure(him, { at: [-185, 14], scale: 0.95 }),
        nv_s3: figure(runs, { at: [185, 14], scale: 0.95 }),
      },
      { at: [HINGE[0], HINGE[1] + 20] },
    ),
  },
  game: {
    park: picture(backdrop('park')),
    s1: group({ jiaolian_s1: figure(coach, { at: [-180, -500], scale: 0.98 }) }),
  },
});
