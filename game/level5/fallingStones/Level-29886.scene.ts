// A coach has tipped a hundred balls on his goalkeeper, and the walls close in. All of them must get past him, which he has trained for.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { stonesScene } from './fallingStones.scene.ts';

const keeper = person('athlete', {
  mood: 'scared',
  acts: { shengli: { motion: 'handsOnHips', mood: 'smug' }, weeps: { motion: 'cry', mood: 'cry' } },
});
const coach = person('boss', {
  wears: 'casual',
  color: 'green',
  hair: 'balding',
  mood: 'angry',
  slots: { whistle: { icon: 'draw:whistle', at: 'handLeft', size: 80 } },
  acts: { claps: { motion: 'clap', mood: 'smug' } },
});
const [KEEPER, COACH] = [
  { at: [-265, -655], scale: 0.44 },
  { at: [265, -655], scale: 0.44 },
] as const;

const shoe = drawProp('token', { color: '#ffc2b3', show: 'icon:running-shoe' });
const glove = drawProp('token', { color: '#cdeeb0', show: 'icon:gloves' });
const cup = drawProp('token', { color: '#bcdcff', show: 'icon:trophy' });
const net = drawProp('token', { color: '#e3ccff', show: 'icon:goal-net' });

const wall = drawing(
  () =>
    rect(0, 0, 160, 300, '#8a8fa8', 10) +
    [0, 1, 2, 3, 4, 5].map(i => rect(i % 2 ? 6 : 36, 8 + i * 48, 118, 40, '#a9aec4', 6)).join(''),
  () => ({ x: 0, y: 0, width: 160, height: 300 }),
);

export default stonesScene({
  id: 29886,
  name: '一百个球压顶',
  title: '把一百个球全漏掉',
  levelType: '动脑',
  columns: 10,
  rows: 9,
  view: {
    at: [0, 0],
    width: 620,
    of: {
      gym: picture(backdrop('gym')),
      keeper: figure(keeper, { at: [0, -420] }),
      balls: group({
        one: picture('icon:soccer-ball', { at: [-200, 90], size: 130 }),
        two: picture('icon:basketball', { at: [200, 80], size: 130 }),
        three: picture('icon:volleyball', { at: [-210, -60], size: 130 }),
        four: picture('icon:soccer-ball', { at: [205, -70], size: 130 }),
      }),
    },
  },
  bubbles: {
    talk1: { at: [-130, -612], voice: 'man' },
    talk2: { at: [130, -612], tail: 'right', voice: 'oldMan' },
    talk3: { at: [-150, -70], voice: 'man', mood: 'happy' },
    talk4: { at: [150, -70], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk2', '守门练习，接住一百个再下班'],
    start2: ['talk1', '我只会漏球，三个一样的连一排'],
    half: ['talk2', '墙怎么也过来了，我没推啊'],
    early: ['talk1', '先消十五个，才能清两排'],
    win: ['talk3', '一百个，一个都没接住'],
    win2: ['talk4', '恭喜，对面球队要请你吃饭'],
    lose: ['talk1', '这回接住了，用脸接的'],
  },
  data: { rows: [{ id: 1, tips: '拖动牌子，三个一样的连成一排' }] },
  coins: [
    [shoe, 1],
    [glove, 1],
    [cup, 1],
    [net, 1],
  ],
  stones: ['icon:soccer-ball', 'icon:basketball', 'icon:volleyball'],
  game: {
    gym: picture(backdrop('gym')),
    qiang: picture(wall, { at: [-375, 312] }),
    topqiang: picture(wall, { at: [375, 312] }),
    guowang: figure(keeper, KEEPER),
    nv2: figure(coach, COACH),
  },
});
