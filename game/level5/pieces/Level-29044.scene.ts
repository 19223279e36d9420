// He wanted to know why his father's alarm clock rings. Now it has to go together again, and one screw is left over. It works
// better than before: it can fly. What holds the hands is a button, and the only one sleeps on his father's chest. The screw was there to hold the time, and nobody can tell it now.

import { dot, line, group as moved, oval, rect, repeat, type Svg, shape } from '../../../art/draw.ts';
import { type Drawing, drawing, person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { type Part, piecesScene, shown } from './pieces.scene.ts';

/** So large that a thumb finds it. */
const LEAST = 84;
const graspable = (art: Drawing): Drawing =>
  drawing(art.svg, () => {
    const { x, y, width, height } = art.box();
    const [w, h] = [Math.max(width, LEAST), Math.max(height, LEAST)];
    return { x: x - (w - width) / 2, y: y - (h - height) / 2, width: w, height: h };
  });
/** Two gears are alike but for their holes, and each turns only on the axle that fits. */
const SQUARE = rect(-12, -12, 24, 24, '#7c1f33', 2);
const TRIANGLE = shape('0,-17,0 16,12,0 -16,12,0', '#7c1f33');
const gear = (hole: Svg) =>
  drawing(
    () =>
      repeat(10, i => moved(`rotate(${i * 36})`, rect(-8, -50, 16, 24, '#e0a13a', 3))) +
      dot(0, 0, 40, '#e0a13a') +
      dot(0, 0, 24, '#fff4de') +
      hole,
  );
const bell = graspable(
  drawing(() => shape('-62,20,0.1 -50,-24 0,-44 50,-24 62,20,0.1', '#ffc93a') + dot(0, -48, 9, '#d99a2a')),
);
const foot = graspable(drawing(() => rect(-13, -34, 26, 68, '#a03348', 12)));
const hand = (long: number, wide: number) =>
  graspable(drawing(() => rect(-wide / 2, -long, wide, long + 18, '#4a3558', wide / 2)));
const spring = graspable(
  drawing(() => line('-46,0 -34,-18 -22,18 -10,-18 2,18 14,-18 26,18 38,-18 46,0', '#8f8aa0', 7)),
);

const [X, Y] = [0, 110];
/** A part: its picture, its place from the middle of the clock, where it lies, the parts it needs, and its tip. */
const part = (
  art: Drawing,
  x: number,
  y: number,
  lies: readonly [number, number],
  tip: readonly [thing: string, place: string],
  needs?: readonly number[],
): Part => ({
  art,
  at: [X + x, Y + y],
  lies,
  tip: toDrag(...tip),
  ...(needs && { needs }),
});
const PARTS: readonly Part[] = [
  part(
    drawing(
      () =>
        dot(0, 0, 158, '#e8485f') +
        dot(0, 0, 132, '#c93650') +
        moved('translate(-52 -26)', SQUARE) +
        moved('translate(42 34)', TRIANGLE) +
        dot(-6, -56, 7, '#7c1f33') +
        dot(78, -56, 7, '#7c1f33'),
    ),
    0,
    0,
    [-215, -330],
    ['红色的外壳', '工作台中间'],
  ),
  part(gear(TRIANGLE), 42, -34, [-20, -250], ['三角孔的齿轮', '三角的轴上'], [1]),
  part(gear(SQUARE), -52, 26, [100, -260], ['方孔的齿轮', '方的轴上'], [1]),
  part(spring, 36, 56, [230, -260], ['弹簧', '两个小钉子上'], [1]),
  part(
    drawing(
      () =>
        dot(0, 0, 130, '#fffaf0') +
        repeat(12, i => moved(`rotate(${i * 30})`, rect(-4, -118, 8, i % 3 ? 14 : 24, '#4a3558', 3))),
    ),
    0,
    0,
    [172, -468],
    ['白色表盘', '外壳上'],
    [1, 2, 3, 4],
  ),
  part(hand(62, 16), 0, 22, [-42, -400], ['短针', '表盘上'], [5]),
  part(hand(98, 11), 0, 40, [16, -400], ['长针', '表盘上'], [5]),
  part(
    graspable(drawing(() => dot(0, 0, 17, '#4a3558') + dot(0, 0, 6, '#b4acbc'))),
    0,
    0,
    [313, -92],
    ['爸爸睡衣上的黑扣子', '指针中间'],
    [6, 7],
  ),
  part(bell, -76, 172, [-280, -570], ['铃铛', '外壳左上方'], [1]),
  part(bell, 76, 172, [-130, -590], ['铃铛', '外壳右上方'], [1]),
  part(foot, -92, -160, [332, -300], ['红色的短脚', '外壳左下方'], [1]),
  part(foot, 92, -160, [330, -570], ['红色的短脚', '外壳右下方'], [1]),
];
/** The others on his pyjamas are white. */
const sewn = drawing(() => dot(0, 0, 9, '#ffffff') + dot(0, 0, 3, '#8fb3c9'));
/** The case, its bells and its feet. */
const OUTSIDE = [0, 8, 9, 10, 11];
const screw = graspable(
  drawing(
    () =>
      rect(-9, -10, 18, 56, '#b4acbc', 4) +
      repeat(4, i =>
        line(
          [
            [-9, 6 + i * 10],
            [9, 2 + i * 10],
          ],
          '#7d7590',
          3,
        ),
      ) +
      oval(0, -14, 24, 12, '#8f8aa0') +
      rect(-14, -17, 28, 5, '#5a5570'),
  ),
);

export default piecesScene({
  id: 29044,
  name: '拼回原样',
  title: '把闹钟装回去',
  levelType: '搞笑',
  answers: 'slot1',
  view: {
    at: [0, 101],
    width: 750,
    of: {
      wall: picture(backdrop('room', 'evening')),
      clock: group(shown(PARTS, 'at'), { scale: 0.78 }),
      boy: figure(
        person('boy', { mood: 'smug', slots: { tool: { icon: 'screwdriver', at: 'handRight', size: 110 } } }),
        {
          at: [-290, -190],
          scale: 0.95,
        },
      ),
      left: picture(screw, { at: [270, 0], size: 130 }),
    },
  },
  bubbles: {
    boy: { at: [-250, 30], who: 'boySk' },
    father: { at: [260, 60], who: 'fatherSk', tail: 'right' },
  },
  lines: {
    start: ['boy', '它为啥会响'],
    not_5: ['boy', '先装里面的，盖上就进不去了'],
    not_6: ['boy', '表盘还没装好，针往哪指'],
    not_7: ['boy', '表盘还没装好，针往哪指'],
    5: ['boy', '盖上了，缺啥看不见'],
    6: ['boy', '短针懒，一天才走两圈'],
    7: ['boy', '两根针都松着，没东西扣住'],
    8: ['father', '谁解我扣子，凉飕飕的'],
    9: ['boy', '这个铃叫爸爸，他没醒过'],
    10: ['boy', '这个铃叫邻居，天天都醒'],
    11: ['boy', '有脚了，可别自己跑了'],
    half: ['boy', '爸爸说，少颗螺丝，时间会跑'],
    win: ['boy', '齐了，多颗螺丝'],
    win_2: ['father', '坏了，现在几点了'],
    win_3: ['boy', '刚飞过去，没看清'],
  },
  vain: {
    screw: ['boy', '没地方拧，先放着'],
    hammer: { piece8: ['boy', '敲不响，它像是扣住啥的'] },
    slot5: { screw: ['boy', '拧死了，时间都不走了'] },
    slot1: {
      screw: ['boy', '拧死了，时间都不走了'],
      piece2: ['boy', '套不上，孔不对'],
      piece3: ['boy', '套不上，孔不对'],
      piece4: ['boy', '弹簧得两头都挂住'],
    },
  },
  picture: {
    garage: picture(backdrop('room', 'evening')),
    hammer: area([90, 100], { at: [X, Y + 182], through: true }),
    bench: picture('table', { stands: [0, -224], size: [560, 140] }),
    // What is inside he has to find out.
    traces: group(
      Object.fromEntries(OUTSIDE.map(i => [`trace${i}`, picture(PARTS[i]!.art, { at: PARTS[i]!.at, opacity: 80 })])),
    ),
  },
  pieces: PARTS,
  boxes: { screw: carried(screw, { at: [-12, -590] }) },
  front: {
    after_win: group(
      {
        wing1: picture('icon:wing', { at: [-220, 130], size: 170, scale: [-1, 1] }),
        wing2: picture('icon:wing', { at: [220, 130], size: 170 }),
        flame: picture('fire', { at: [0, -108], size: 120, angle: 180 }),
      },
      { hidden: true },
    ),
    boySk: figure(
      person('boy', {
        slots: { tool: { icon: 'screwdriver', at: 'handRight', size: 110 } },
        acts: { at_win: { motion: 'jump', mood: 'joy' } },
      }),
      { at: [-304, -222], scale: 0.56 },
    ),
    fatherSk: figure(
      person('father', { wears: 'pyjamas', mood: 'sleepy', acts: { at_win_2: { motion: 'still', mood: 'shocked' } } }),
      { at: [312, -222], scale: 0.52 },
    ),
    buttons: group({
      button1: picture(sewn, { at: [313, -66] }),
      button2: picture(sewn, { at: [313, -118] }),
    }),
  },
});
