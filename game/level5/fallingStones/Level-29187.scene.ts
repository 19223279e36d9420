// A large caterpillar is on its way to a girl's salad, and keeps forgetting
// things at home. When the stones at last bar its way, it can fly, and has turned to nectar. Its back has itched all the time.
// The fork was not for itself: its child has sat in the salad from the start.

import { dot, oval, group as placed, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  collage,
  component,
  figure,
  group,
  picture,
  type Thing,
  words,
} from '../../../workshop/kit/index.ts';
import { stonesScene } from './fallingStones.scene.ts';

const ring = (color: string) => dot(50, 50, 46, '#4f9a3c') + dot(50, 50, 39, color);
const segment = (color: string) => drawing(() => ring(color) + oval(40, 34, 12, 7, '#ffffff66'));
const head = (mouth: string) =>
  drawing(() =>
    placed(
      'translate(-50 -100)',
      ring('#a9e06a'),
      dot(34, 44, 12, '#ffffff'),
      dot(66, 44, 12, '#ffffff'),
      dot(36, 47, 6, '#3c3350'),
      dot(68, 47, 6, '#3c3350'),
      mouth,
    ),
  );
const child = head(oval(50, 70, 13, 6, '#d8505f'));
const girl = person('girl', {
  wears: 'sundress',
  mood: 'scared',
  slots: {
    before_win3: { icon: collage(['icon:green-salad', 0, 0, 130], [child, -18, 34, 36]), at: 'handRight', size: 130 },
    after_win3: {
      icon: collage([child, -8, 72, 84], ['icon:green-salad', 0, 0, 130]),
      at: 'handRight',
      size: 180,
      hidden: true,
    },
  },
  acts: {
    shengli: { motion: 'happy', mood: 'joy' },
    cry: { motion: 'cry', mood: 'cry', hides: ['before_win3'] },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});

/** Half way down it smells the salad. */
const dragonHead = moving(
  { calm: head(oval(50, 70, 13, 6, '#d8505f')), hungry: { what: head(oval(50, 72, 20, 14, '#d8505f')), hidden: true } },
  {
    animation: { motion: 'still', shows: ['calm'], hides: ['hungry'] },
    animation2: { motion: 'beat', seconds: 0.5, shows: ['hungry'], hides: ['calm'] },
  },
);

/** Its house stands on it, and it comes down along the bark. */
const trunk = drawing(
  () => rect(0, 0, 34, 900, '#a8743f', 12) + rect(6, 20, 7, 860, '#c08a52', 4),
  () => ({ x: 0, y: 0, width: 34, height: 900 }),
);

/** What itches: the two bumps on its back grow whenever it has been at home, and at last they are wings. */
const wings = (size: number) =>
  drawing(() => [-1, 1].map(side => oval(side * (22 + size / 2), 0, size, size * 0.8, '#ff822d')).join(''));

const SEGMENTS = 7;
const SIZE = 60;
/** From one point of the way to the next, and so from one part of the body to the next. */
const STEP = 46;
const HOME = [-333, 320] as const;
/** Down beside the board, then along the ground to the salad. */
const DOWN = 19;
const ALONG = 12;
const point = (i: number) =>
  group(
    {},
    { at: [HOME[0] + Math.max(0, i - DOWN) * STEP, HOME[1] - (Math.min(i, DOWN) + 1) * STEP], angle: i % 2 ? 6 : -6 },
  );
/** Their names are told to nobody. */
const numbered = (name: string, from: number, to: number, make: (i: number) => Thing): object =>
  Object.fromEntries(Array.from({ length: to - from }, (_, i) => [`${name}${from + i}`, make(from + i)]));
const paths = group({
  ...numbered('path', 0, DOWN, point),
  middlePathPoint: point(DOWN),
  ...numbered('path', DOWN + 1, DOWN + ALONG + 1, point),
});
const tail = (size: number, place: (i: number) => readonly [number, number]) =>
  numbered('segment', -SEGMENTS, 0, i => picture(segment(i % 2 ? '#c9ee8f' : '#8fd35a'), { at: place(-i), size }));

const leaf = drawProp('token', { color: '#d8f3b8', show: 'icon:leafy-green' });
const tomato = drawProp('token', { color: '#ffc2b3', show: 'icon:tomato' });
const corn = drawProp('token', { color: '#fff0a8', show: 'icon:ear-of-corn' });
const aubergine = drawProp('token', { color: '#dcc8ff', show: 'icon:eggplant' });

export default stonesScene({
  id: 29187,
  name: '大虫子逼近了',
  title: '漏光石头，挡住大虫子',
  levelType: '动脑',
  room: 'meadow',
  loses: { seconds: 90 },
  columns: 10,
  keepsStones: true,
  walls: [[0, -717, 1000, 100]],
  view: {
    at: [0, -20],
    width: 620,
    of: {
      meadow: picture(backdrop('meadow')),
      bodies: group({ ...tail(110, i => [30 - i * 81, -90]) }),
      head: figure(dragonHead, { at: [30, -150], scale: 1.2 }),
      salad: picture('icon:green-salad', { at: [210, -90], size: 150 }),
    },
  },
  bubbles: {
    talk1: { at: [245, -405], who: 'guowang', tail: 'right' },
    talk2: { at: [-190, 262], who: 'segment0', voice: 'monster' },
    talk3: { at: [170, -90], who: 'guowang', tail: 'right', mood: 'happy' },
    talk5: { at: [150, -550], who: 'dragon_head', tail: 'right', voice: 'monster', mood: 'happy' },
    talk6: { at: [240, -312], tail: 'right', voice: 'baby', who: 'bowl' },
    talk4: { at: [-130, -170], who: 'butterfly', voice: 'monster', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '大虫子来吃沙拉，背上还鼓俩包'],
    start2: ['talk1', '三个一排，石头就掉'],
    early: ['talk1', '先消十五个再清'],
    back1: ['talk2', '背上痒得慌，回去挠挠'],
    back2: ['talk2', '叉子忘带了，顺便再挠挠'],
    back3: ['talk2', '衣服又紧了，回去换件大的'],
    tooSoon: ['talk1', '它才露个头，吓谁呀'],
    noBack: ['talk2', '挠够了，叉子也带齐了'],
    win: ['talk3', '石头挡着呢，看你咋过来'],
    win2: ['talk4', '难怪背上痒，我改喝花蜜了'],
    win3: ['talk6', '妈，那叉子给我'],
    lose: ['talk5', '味道不错，酱放多了点'],
  },
  tips: '拖动蔬菜，三个一样的连成一排',
  coins: [
    [leaf, 1],
    [tomato, 1],
    [corn, 1],
    [aubergine, 1],
  ],
  stones: ['boulder', drawProp('boulder', { color: '#b8a79a' })],
  game: {
    paths,
    guowang: figure(girl, { at: [285, -655], scale: 0.5 }),
    trunk: picture(trunk, { at: [HOME[0], -148] }),
    bodies: group({
      ...tail(SIZE, () => HOME),
      'segment-1': group(
        {
          before_back1: picture(wings(15)),
          after_back1: group({ before_back2: picture(wings(21)) }, { hidden: true }),
          after_back2: picture(wings(27), { hidden: true }),
          after_win: picture(wings(40), { hidden: true }),
          back: picture(segment('#c9ee8f'), { size: SIZE }),
        },
        { at: [HOME[0], HOME[1] + 22] },
      ),
      // Its head looks out from the start.
      segment0: group(
        { dragon_head: figure(dragonHead, { at: [0, -SIZE / 2 - 5], scale: 0.7 }) },
        { at: [HOME[0], HOME[1] - 45] },
      ),
    }),
    home: picture('icon:house', { at: [HOME[0], HOME[1] + 16], size: 84 }),
    heap: group(
      {
        0: picture('boulder', { at: [-330, -575], size: 150 }),
        1: picture('boulder', { at: [-110, -575], size: 150 }),
        2: picture('boulder', { at: [-220, -580], size: 170 }),
        3: picture('boulder', { at: [-275, -475], size: 140 }),
        4: picture('boulder', { at: [-165, -475], size: 140 }),
      },
      { hidden: true },
    ),
    butterfly: picture(
      'icon:butterfly',
      { at: [-130, -300], size: 170, hidden: true, has: [component('NodeAnimation', { size: 14 })] },
      { fork: picture('icon:fork-and-knife', { at: [4, -56], size: 70 }) },
    ),
    bowl: area([60, 60], { at: [240, -350] }),
    collisionClean3: area([1000, 250], { at: [0, -545] }),
    btnBack: button('吓退它', [140, 76], { at: [-195, -488] }, { letters: 30 }),
    backSeconds: words('30秒', { letters: 26, color: '#ffffff', rim: '#d8342a' }, { at: [-140, -452] }),
  },
});
