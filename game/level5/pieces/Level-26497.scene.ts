// Twenty-three shards of the emperor's most precious vessel. Two professors kneel before it until somebody's grandmother
// recognises it: it went under the bed.

import { dot, line, group as moved, oval, rect, shape } from '../../../art/draw.ts';
import { drawIcon, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shards, standee } from '../../../workshop/kit/index.ts';
import { piecesScene, strewn } from './pieces.scene.ts';

const BLUE = '#3457b8';
const vessel = drawing(
  () =>
    oval(196, 10, 62, 90, 'none', 'stroke="#e9edf7" stroke-width="34"') +
    oval(196, 10, 62, 90, 'none', `stroke="${BLUE}" stroke-width="5"`) +
    shape('-170,-130,0.3 170,-130,0.3 206,-20 190,110 130,170,0.3 -130,170,0.3 -190,110 -206,-20', '#f4f6fc') +
    rect(-184, -150, 368, 40, '#e3e8f5', 18) +
    rect(-176, -136, 352, 8, BLUE, 4) +
    line('-204,-30 -120,-50 -40,-20 50,-52 130,-22 204,-34', BLUE, 8) +
    line('-190,96 -100,116 0,96 100,116 190,96', BLUE, 8) +
    moved('translate(0 104) scale(2.1)', drawIcon('dragon').svg()) +
    [-150, -110, 110, 150].map(x => dot(x, 36, 16, '#f2455f') + dot(x, 36, 8, '#ffc93a')).join('') +
    rect(-120, 160, 240, 22, '#dfe5f3', 8),
  () => ({ x: -210, y: -152, width: 480, height: 336 }),
);

export default piecesScene({
  id: 26497,
  name: '碎成二十三片',
  title: '把23块碎片拼回去',
  levelType: '搞笑',
  view: { at: [0, 60], width: 660 },
  bubbles: {
    he: { at: [-230, 260], voice: 'oldMan' },
    she: { at: [230, 260], tail: 'right', voice: 'woman' },
    granny: { at: [150, -190], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['he', '皇上天天离不开的国宝，碎了'],
    half: ['she', '看这釉色，闻这，咦'],
    win: ['he', '千年国宝，双手捧着'],
    win_2: ['granny', '这不是夜壶吗，我家床底也有'],
  },
  picture: {
    cave: picture(backdrop('cave')),
    ghost: picture(vessel, { at: [0, 0], opacity: 56 }),
    heSk: figure(person('oldMan', { wears: 'overalls', acts: { at_win_2: { motion: 'still', mood: 'sick' } } }), {
      at: [-290, 30],
      scale: 0.42,
    }),
    sheSk: figure(
      person('woman', {
        wears: 'overalls',
        slots: { glasses: { look: 'glasses' } },
        acts: { at_win_2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [290, 30], scale: 0.42 },
    ),
  },
  pieces: strewn(shards(vessel, [5, 6, 6, 6], 'none'), [0, 0], [-350, -650, 700, 420]),
  front: {
    after_win_2: group(
      { grannySk: picture(standee(person('oldWoman', { mood: 'happy' }), 0.6), { stands: [190, -460] }) },
      { hidden: true },
    ),
  },
});
