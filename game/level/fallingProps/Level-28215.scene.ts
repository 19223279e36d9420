// A panda cub wants to sit on the seesaw with its keeper, who weighs a hundred pounds. When it does too, neither can get down.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { fallingPropsScene } from './fallingProps.scene.ts';

const cub = animal('panda', {
  mood: 'happy',
  acts: {
    runs: 'hop',
    sits: { motion: 'idle', mood: 'joy' },
    falls: { motion: 'scared', mood: 'shocked' },
  },
});
const keeper = person('girl', {
  wears: 'overalls',
  color: 'green',
  hair: 'ponytail',
  mood: 'happy',
  acts: { sits: { motion: 'wave', mood: 'joy' }, falls: { motion: 'scared', mood: 'shocked' } },
});
const plank = drawing(
  () => rect(0, 0, 640, 34, '#c9824c', 14) + rect(12, 6, 616, 8, '#dfa06a', 4),
  () => ({ x: 0, y: 0, width: 640, height: 34 }),
);
const HINGE = [0, -430] as const;

export default fallingPropsScene({
  id: 28215,
  name: '体重卡在一百斤',
  title: '让熊猫长到一百斤',
  levelType: '大师',
  loses: { at: 'score' },
  view: { at: [0, -260], width: 700 },
  teller: 'girl',
  bubbles: {
    s1_nan_talk: { at: [-170, -40], voice: 'girl' },
    s1_nv_talk: { at: [180, -130], tail: 'right', voice: 'baby' },
    s3_nan_talk: { at: [-200, 60], voice: 'girl' },
    s3_nv_talk: { at: [200, 60], tail: 'right', voice: 'baby' },
  },
  lines: {
    '10001': ['s1_nan_talk', '跷跷板要一样重，我一百斤'],
    '10002': ['s1_nv_talk', '我才三十斤，你等我吃两口'],
    '10005': ['s3_nan_talk', '太轻了，你咋上天了'],
    '10006': ['s3_nan_talk', '太重了，放我下来'],
    '10007': ['s3_nan_talk', '平了平了，一斤都不差'],
    stuck: ['s3_nv_talk', '那咱俩谁先下去'],
  },
  counts: '体重',
  good: ['icon:green-salad', 'dumbbell', 'magazine'],
  bad: ['icon:hot-beverage', 'icon:balloon'],
  run: [
    ['+-++', 3],
    { gives: { left: '5', right: '-8' }, takes: ['left'] },
    ['++-', 3],
    { gives: { left: '-10', right: '15' }, takes: ['right'] },
    ['+-+', 3],
    { gives: { left: '3！', right: '-5！' }, takes: ['left'] },
    ['-++', 3],
    { gives: { left: '-30', right: '/2' }, takes: ['middle'] },
    ['++', 3],
    { gives: { left: '100', right: '2^4' }, takes: ['right'] },
  ],
  steps: [{ id: 1, tips: '接住青菜、哑铃和杂志，长到99到106斤' }],
  failTips: '您的操作已失误，正确操作为【接住青菜、哑铃和杂志，牌子选5、15、3！和2^4，都变少就站中间，长到99到106斤】',
  role: figure(cub, { at: [0, 0], starts: 'runs' }),
  tall: 500,
  events: {},
  end: {
    yuan: picture(backdrop('zoo')),
    zhou: picture('boulder', { stands: [HINGE[0], HINGE[1] - 90], size: 190 }),
    ban: group(
      {
        mu: picture(plank),
        nan_s3: figure(keeper, { at: [-220, 14], scale: 0.95, starts: 'sits' }),
        nv_s3: figure(cub, { at: [220, 14], starts: 'sits' }),
      },
      { at: [HINGE[0], HINGE[1] + 20] },
    ),
  },
  game: {
    zoo: picture(backdrop('zoo')),
    s1: group({
      jiaolian_s1: figure(keeper, { at: [-200, -470], scale: 1.1 }),
      kong: area([0, 0]),
    }),
  },
});
