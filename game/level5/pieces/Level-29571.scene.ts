// A family does a jigsaw, and three pieces are missing: everybody has hidden one, so as to be the one who lays the last. It is
// the baby in the end.

import { group as moved, rect } from '../../../art/draw.ts';
import { animal, drawBackdrop, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shards, standee, touched } from '../../../workshop/kit/index.ts';
import { type Part, piecesScene, strewn } from './pieces.scene.ts';

const [WIDTH, HEIGHT] = [450, 360];
const holiday = drawing(
  () =>
    `<clipPath id="holiday"><rect width="${WIDTH}" height="${HEIGHT}"/></clipPath><g clip-path="url(#holiday)">${
      moved('scale(.6) translate(0 -380)', drawBackdrop('seaside').svg()) +
      moved('translate(130 340)', standee(person('father', { mood: 'joy' }), 0.5).svg()) +
      moved('translate(220 345)', standee(person('baby', { mood: 'joy' }), 0.5).svg()) +
      moved('translate(305 340)', standee(person('mother', { mood: 'joy' }), 0.5).svg()) +
      moved('translate(400 345)', standee(animal('dog', { mood: 'joy' }), 0.5).svg())
    }</g>`,
  () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
);
const MIDDLE = [0, 40] as const;
const HIDDEN: Readonly<Record<number, readonly [number, number]>> = { 3: [-260, -560], 9: [260, -560], 14: [300, 200] };
const pieces = strewn(shards(holiday, [4, 4, 4, 4]), MIDDLE, [-190, -600, 380, 420]).map((part, i): Part => {
  const lies = HIDDEN[i + 1];
  return lies ? { ...part, lies, hidden: true, tip: '打开抽屉和窗帘，拖动藏起来的那片' } : part;
});

export default piecesScene({
  id: 29571,
  name: '抽屉里还有一片',
  title: '拼好全家福',
  levelType: '搞笑',
  view: { at: [0, 60], width: 620 },
  bubbles: {
    he: { at: [-250, -170], voice: 'man' },
    she: { at: [260, -170], tail: 'right', voice: 'woman' },
    old: { at: [260, 60], tail: 'right', voice: 'oldMan' },
    baby: { at: [10, -330], voice: 'baby' },
  },
  lines: {
    start: ['she', '老是差三片，谁拿的'],
    father: ['he', '那片留着，最后一片我来放'],
    mother: ['she', '我就替大家保管一下'],
    grandpa: ['old', '窗帘后面凉快，我放那晾晾'],
    win: ['he', '最后一片是我放的'],
    win_2: ['old', '胡说，是我'],
    win_3: ['baby', '拆了，重来'],
  },
  vain: {
    leftDrawer: ['he', '抽屉坏了，打不开，往下拉也不行'],
    rightDrawer: ['she', '里面是账单，别往下拉'],
    curtain: ['old', '往上一掀就漏风'],
  },
  picture: {
    home: picture(backdrop('room')),
    board: picture(
      drawing(() => rect(0, 0, WIDTH + 24, HEIGHT + 24, '#c9915f', 8) + rect(12, 12, WIDTH, HEIGHT, '#f3e3cc')),
      { at: MIDDLE },
    ),
    ghost: picture(holiday, { at: MIDDLE, opacity: 50 }),
    window: picture('window', { at: [300, 200], size: 120, hidden: true }),
    leftOpen: picture(drawProp('nightstand', { open: 1 }), { stands: [-270, -650], size: 170, hidden: true }),
    rightOpen: picture(drawProp('nightstand', { open: 1 }), { stands: [270, -650], size: 170, hidden: true }),
  },
  boxes: {
    leftDrawer: touched('nightstand', { stands: [-270, -650], size: 170 }),
    rightDrawer: touched('nightstand', { stands: [270, -650], size: 170 }),
    curtain: touched('curtains', { at: [300, 200], size: 140 }),
  },
  pieces,
  front: {
    heSk: figure(person('father', { acts: { at_win: { motion: 'jump', mood: 'joy' } } }), {
      at: [-300, -420],
      scale: 0.46,
    }),
    sheSk: figure(person('mother', { mood: 'smug' }), { at: [300, -420], scale: 0.46 }),
    oldSk: figure(person('oldMan', { mood: 'smug' }), { at: [310, -180], scale: 0.42 }),
    after_win_3: group(
      { babySk: figure(person('baby', { mood: 'evil', acts: { animation: 'clap' } }), { at: [0, -600], scale: 0.8 }) },
      { hidden: true },
    ),
  },
});
