// A young couple fits the rooms of its first flat together, without a gap. There was no gap left for the door,
// and he is inside, with his mother. His wife leaves them to each other.

import { rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { packingScene } from './packing.scene.ts';

/** Four windows, and nothing else. */
const house = drawing(
  () =>
    rect(30, 150, 440, 330, '#ffe6c4', 6) +
    shape('0,160,0 90,20,0 410,20,0 500,160,0', '#d9705a') +
    repeat(4, i => {
      // Even i gives the left column and odd i the right one; the first two are the upper row, as
      // y grows downwards here. So i = 1 gives 280, 180 and i = 2 gives 80, 340.
      const [x, y] = [i % 2 ? 280 : 80, i < 2 ? 180 : 340] as const;
      // The pane is drawn after the frame and inset by 10 on each side, which leaves a brown
      // border around 120 by 100 of blue. Drawn first, it would be hidden by the frame.
      return rect(x, y, 140, 120, '#8a5a34', 8) + rect(x + 10, y + 10, 120, 100, '#bfe6fa', 4);
    }),
  () => ({ x: 0, y: 0, width: 500, height: 480 }),
);

/**
 * The man and his mother in moveIn are placed to look out of the two upper windows. The first
 * window has its middle at 150, 240 in a drawing whose middle is 250, 240, so with the house at
 * [-90, -200] and size 500 it falls on [-190, -200], and the second on [10, -200]. Their
 * background is the colour of the panes. Moving or resizing the house, or changing its windows,
 * means changing both portraits as well. Each row of the plan has six entries, a bracketed pair
 * counting as one, and its letters are the keys of the pieces.
 */
export default packingScene({
  id: 28217,
  name: '拼好房子户型图',
  title: '拼好房子户型图',
  levelType: '动脑',
  view: {
    at: [0, -120],
    width: 700,
    of: {
      street: picture(backdrop('village')),
      man: figure(person('man', { wears: 'casual', mood: 'smug', slots: { hat: { look: 'builderHat' } } }), {
        at: [-170, -460],
      }),
      house: picture('farmhouse', { at: [140, -130], size: 300 }),
    },
  },
  ground: '#f4efe6',
  plan: ['LLLKKK', 'LLL(L\\K)BB', 'LLE(E/C)BB', 'M(M/T)ECCC', 'MTE(C/S)SS', 'MTTTSS'],
  pieces: {
    L: { name: '客厅', color: '#ffe0b8', says: '客厅大，沙发上能离家出走' },
    K: { name: '厨房', color: '#cdeeb0', says: '厨房小点，她说在外面吃' },
    B: { name: '浴室', color: '#bcdcff', says: '浴室归她，我洗脸排队' },
    E: { name: '走廊', color: '#e8e2f5', says: '走廊，通到哪还没想好' },
    M: { name: '主卧', color: '#ffc1d6', says: '主卧放衣柜，床只好竖着' },
    C: { name: '客房', color: '#fff0a8', says: '客房，我妈说就住两天' },
    S: { name: '书房', color: '#d9c2ff', says: '书房，专门放没看的书' },
    T: { name: '阳台', color: '#bfe8e8', says: '阳台，花养在朋友圈里' },
  },
  bubbles: {
    talk1: { who: 'man', at: [-90, 40], voice: 'man' },
    talk2: { at: [220, 60], who: 'woman', tail: 'right' },
  },
  lines: {
    start: ['', '设计费太贵，户型我自己拼'],
    late: ['', '房价又涨了，重新拼小一点'],
    win: ['talk1', '严丝合缝，一寸都没浪费'],
    win2: ['talk2', '门都没有，你跟你妈过吧'],
  },
  endPage: {
    street: picture(backdrop('village')),
    house: picture(house, { at: [-90, -200], size: 500 }),
  },
  moveIn: {
    man: picture(portrait(person('man', { mood: 'smug', slots: { hat: { look: 'builderHat' } } }), '#bfe6fa'), {
      at: [-190, -200],
      size: 104,
    }),
    // Only two days, she had said.
    mother: picture(portrait(person('oldWoman', { mood: 'happy' }), '#bfe6fa'), { at: [10, -200], size: 104 }),
    woman: figure(
      person('woman', { wears: 'cardigan', hair: 'ponytail', mood: 'smug', acts: { animation: 'handsOnHips' } }),
      {
        at: [262, -480],
      },
    ),
  },
  game: { place: picture(backdrop('office')) },
});
