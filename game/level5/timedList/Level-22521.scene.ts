// She sells her husband's hobbies on the pavement. One customer can't believe his luck and buys all of it: he.

import { rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

/** Paving up to the houses, and the cloth on it, narrower at its far end. */
const pavement = drawing(
  () =>
    rect(0, 0, 750, 1000, '#6d6a9c') +
    rect(0, 0, 750, 12, '#8b88b8') +
    repeat(6, i => rect(0, 110 + i * 150, 750, 3, '#5d5a8c')),
  () => ({ x: 0, y: 0, width: 750, height: 1000 }),
);
const cloth = drawing(
  () =>
    shape('20,8,0 722,8,0 738,478,0 4,478,0', '#4a477a') +
    shape('20,0,0 722,0,0 738,466,0 4,466,0', '#d9605a') +
    shape('32,10,0 710,10,0 724,454,0 18,454,0', '#ffe3c9') +
    repeat(5, i =>
      shape(
        [
          [100 + i * 135, 10, 0],
          [167 + i * 135, 10, 0],
          [159 + i * 141, 454, 0],
          [88 + i * 141, 454, 0],
        ],
        '#ffd0b0',
      ),
    ),
  () => ({ x: 0, y: 0, width: 742, height: 480 }),
);

const junk = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  size: number,
  at: readonly [number, number],
  lies: readonly [number, number, number],
  says: string,
) => ({ id, name, icon, size, at, lies, shape: true, says: ['wife', says], tip: `拖动${name}到它的影子` }) as const;

/** They are all alike, and lie anywhere. */
const HATS = [
  [12, 0, -490, 0],
  [13, 205, -480, 20],
  [14, 215, -600, -20],
] as const;

export default placing({
  id: 22521,
  component: 'PlacingLevelBase',
  name: '地摊开张啦',
  title: '把地摊摆起来',
  levelType: '搞笑',
  TimerNum: 120,
  view: { at: [0, 110], width: 740 },
  bubbles: {
    wife: { at: [-170, 290], voice: 'woman' },
    husband: { at: [175, 290], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['wife', '他买的这些，今晚全清了'],
    win: ['husband', '老板，这一摊我全要了'],
    win2: ['wife', '你带钱了吗，老公'],
    win3: ['husband', '老婆，你咋知道我爱钓鱼'],
  },
  vain: { brought: ['wife', '不是这个坑，往旁边挪'] },
  behind: {
    street: picture(backdrop('street', 'night')),
    pavement: picture(pavement, { at: [0, -372] }),
    wifeSk: figure(
      person('woman', {
        mood: 'smug',
        acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win3: { motion: 'still', mood: 'angry' } },
      }),
      {
        at: [-180, 72],
        scale: 0.4,
      },
    ),
    after_win: group(
      {
        man: figure(
          person('father', {
            mood: 'joy',
            acts: { at_win: { motion: 'clap', mood: 'joy' }, at_win2: { motion: 'still', mood: 'happy' } },
          }),
          { at: [180, 72], scale: 0.4 },
        ),
      },
      { hidden: true },
    ),
    cloth: picture(cloth, { at: [0, -170] }),
  },
  cards: [
    junk(
      1,
      '鱼竿',
      drawProp('fishingRod', { color: 'yellow' }),
      150,
      [-262, -60],
      [-310, -480, 10],
      '钓了三年，没见过一条鱼',
    ),
    junk(2, '吉他', 'icon:guitar', 130, [-150, -70], [-100, -480, 30], '三年就会一首，还是生日歌'),
    junk(3, '哑铃', 'dumbbell', 120, [0, -60], [312, -600, 10], '买回来那天举过，搬进门'),
    junk(4, '滑板', 'icon:skateboard', 130, [150, -60], [-205, -485, -20], '他负责滑，我负责接住他'),
    junk(5, '相机', 'icon:camera', 110, [276, -70], [105, -480, 20], '里面九百张，全是他的脚'),
    junk(6, '直升机', 'icon:helicopter', 120, [-280, -220], [-310, -600, 0], '飞一次，邻居家赔一盆花'),
    junk(7, '足球', 'icon:soccer-ball', 100, [-140, -210], [312, -480, 0], '踢进去的球门，叫电视'),
    junk(8, '望远镜', 'icon:telescope', 120, [0, -210], [-200, -600, -30], '说看星星，看的是谁家吃火锅'),
    junk(9, '手柄', 'icon:video-game', 110, [140, -215], [-95, -600, 20], '这个先别摆前面，我还有一关'),
    junk(10, '帐篷', 'tent', 130, [276, -215], [112, -600, 0], '吵完架他就睡里面，在客厅'),
    junk(11, '鼓', 'icon:drum', 110, [-210, -340], [8, -600, 0], '楼下出五百，求我赶紧卖'),
    ...HATS.map(([id, x, y, angle], i) => ({
      ...junk(id, '帽子', 'icon:billed-cap', 100, [-60 + i * 120, -340], [x, y, angle], '头就一个，帽子倒有三顶'),
      kind: 'hat',
    })),
  ],
});
