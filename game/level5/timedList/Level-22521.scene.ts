// She sells her husband's hobbies on the pavement. One customer can't believe his luck and buys all of it: he.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const cloth = drawing(
  () =>
    rect(0, 0, 730, 470, '#d9605a', 18) +
    rect(12, 12, 706, 446, '#ffe3c9', 12) +
    repeat(9, i => rect(12 + i * 79, 12, 36, 446, '#ffd0b0')),
  () => ({ x: 0, y: 0, width: 730, height: 470 }),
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
  [12, -20, -560, 0],
  [13, 220, -540, 20],
  [14, -250, -540, -30],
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
    wife: { at: [-170, 238], voice: 'woman' },
    husband: { at: [175, 238], tail: 'right', voice: 'man' },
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
    wifeSk: figure(
      person('woman', {
        mood: 'smug',
        acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win3: { motion: 'still', mood: 'angry' } },
      }),
      {
        at: [-180, -15],
        scale: 0.5,
      },
    ),
    after_win: group(
      {
        man: figure(
          person('father', {
            mood: 'joy',
            acts: { at_win: { motion: 'clap', mood: 'joy' }, at_win2: { motion: 'still', mood: 'happy' } },
          }),
          { at: [180, -15], scale: 0.5 },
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
      [-272, -60],
      [-285, -490, 10],
      '钓了三年，没见过一条鱼',
    ),
    junk(2, '吉他', 'icon:guitar', 130, [-150, -70], [40, -490, 30], '三年就会一首，还是生日歌'),
    junk(3, '哑铃', 'dumbbell', 120, [0, -60], [290, -590, 10], '买回来那天举过，搬进门'),
    junk(4, '滑板', 'icon:skateboard', 130, [150, -60], [-130, -470, -20], '他负责滑，我负责接住他'),
    junk(5, '相机', 'icon:camera', 110, [290, -70], [170, -480, 20], '里面九百张，全是他的脚'),
    junk(6, '直升机', 'icon:helicopter', 120, [-280, -220], [-300, -600, 0], '飞一次，邻居家赔一盆花'),
    junk(7, '足球', 'icon:soccer-ball', 100, [-140, -210], [290, -470, 0], '踢进去的球门，叫电视'),
    junk(8, '望远镜', 'icon:telescope', 120, [0, -210], [-190, -600, -30], '说看星星，看的是谁家吃火锅'),
    junk(9, '手柄', 'icon:video-game', 110, [140, -215], [-60, -600, 20], '这个先别摆前面，我还有一关'),
    junk(10, '帐篷', 'icon:tent', 130, [285, -215], [190, -600, 0], '吵完架他就睡里面，在客厅'),
    junk(11, '鼓', 'icon:drum', 110, [-210, -340], [80, -610, 0], '楼下出五百，求我赶紧卖'),
    ...HATS.map(([id, x, y, angle], i) => ({
      ...junk(id, '帽子', 'icon:billed-cap', 100, [-60 + i * 120, -340], [x, y, angle], '头就一个，帽子倒有三顶'),
      kind: 'hat',
    })),
  ],
});
