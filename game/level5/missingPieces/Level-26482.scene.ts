// A New Year's picture of a hundred and twenty-one pieces, and the cat has
// been on the table. Its edge reads what happens to whoever kicks it apart, and that one of the horses isn't quite one. The boy
// who says that it was the cat has left a footprint with a star on its heel, and his shoe has lain beside the picture all the time.

import { group as drawnGroup, type Hex, line, oval, path, rect, repeat, shape, star } from '../../../art/draw.ts';
import { animal, drawing, drawProp } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  artOf,
  backdrop,
  button,
  figure,
  group,
  onLongShelf,
  picture,
  story,
  timeLabel,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';

const [SIDE, CELL] = [11, 60] as const;
const SIZE = SIDE * CELL;
const MIDDLE = -48;

const put = (what: Parameters<typeof artOf>[0], x: number, y: number, size: number, flip = 1) => {
  const art = artOf(what);
  const box = art.box();
  const scale = size / Math.max(box.width, box.height);
  const middle = `translate(${-box.x - box.width / 2} ${-box.y - box.height / 2})`;
  return drawnGroup(`translate(${x} ${y}) scale(${scale * flip} ${scale}) ${middle}`, art.svg());
};
const [RED, GOLD] = ['#c8323c', '#ffd166'] as const;
const HORSES = [
  [110, 330, 96],
  [205, 300, 84],
  [450, 300, 84],
  [555, 335, 96],
  [95, 420, 120],
  [215, 400, 112],
  [445, 400, 112],
  [570, 430, 120],
  [98, 535, 140],
  [204, 545, 128],
  [464, 545, 128],
  [570, 535, 140],
] as const;
/** Day and night, ears of corn in a vase, and as many horses as there is room for: each of them is a wish. One is a cat in a horse's coat. */
const photo = drawing(
  () =>
    rect(0, 0, SIZE, SIZE, RED) +
    rect(30, 30, SIZE - 60, SIZE - 60, '#8fd3ff') +
    rect(SIZE / 2, 30, SIZE / 2 - 30, 260, '#39407f') +
    scatterStars() +
    path('M30 250Q150 170 260 235T480 215T630 250V340H30Z', '#7fb069') +
    path('M30 300Q200 250 330 290T630 290V630H30Z', '#a7c957') +
    path('M30 440Q220 400 400 450T630 430V630H30Z', '#d9b26a') +
    repeat(14, i => oval(60 + i * 42, 590 + (i % 3) * 14, 26, 9, '#c29a55')) +
    put('icon:sun-with-face', 135, 125, 150) +
    put('icon:full-moon-face', 530, 120, 130) +
    put('icon:cloud', 250, 90, 90) +
    put('icon:red-paper-lantern', 60, 215, 74) +
    put('icon:red-paper-lantern', 600, 215, 74) +
    HORSES.map(([x, y, size], i) => put('icon:horse', x, y, size, i % 2 ? -1 : 1)).join('') +
    put('icon:cat-face', 424, 512, 50) +
    put('icon:fish', 398, 534, 34) +
    [-36, -12, 12, 36].map(earOfWheat).join('') +
    put(drawProp('vase', { empty: 1 }), 331, 432, 136) +
    footprint() +
    border(),
  () => ({ x: 0, y: 0, width: SIZE, height: SIZE }),
);
function scatterStars() {
  return repeat(9, i => star(350 + ((i * 83) % 270), 50 + ((i * 47) % 130), 7 + (i % 3) * 3, GOLD));
}
/** Out of the vase, so far to the side. */
function earOfWheat(angle: number) {
  const grains = repeat(5, i => oval(-9, -88 - i * 15, 8, 11, '#f7b92e') + oval(9, -88 - i * 15, 8, 11, '#e09a1f'));
  return drawnGroup(
    `translate(331 378) rotate(${angle})`,
    rect(-3, -90, 6, 90, '#c98a1a') + grains + oval(0, -164, 8, 13, '#f7b92e'),
  );
}
const SOLE = '0,-78 27,-68 36,-38 29,-4 20,16 25,44 20,68 0,78 -20,68 -25,44 -19,16 -27,-4 -33,-38 -25,-68';
/** With a star on its heel. */
function sole(colour: Hex, tread: Hex) {
  const waves = [-46, -28, -10].map(y => line(`-25,${y},0 -12,${y - 9},0 0,${y},0 12,${y - 9},0 25,${y},0`, tread, 6));
  return shape(SOLE, colour) + waves.join('') + star(0, 46, 19, tread);
}
const footprint = () => drawnGroup('translate(334 556) rotate(42) scale(.84)', sole('#5b3d2b', '#f3d9a0'));
/** Somebody has kicked it off, and it lies upside down. */
const sneaker = drawing(() => drawnGroup('scale(1.16 1.1)', shape(SOLE, '#d8323f')) + sole('#fffaf0', '#5b3d2b'));
/** Written around it: who kicks it apart washes up on New Year's Eve, and something about one of the horses. */
const RIM = {
  top: '踢散这幅画的洗年夜饭碗',
  left: '十二匹马里头有猫腻',
  right: '有匹不吃草专偷鱼干',
  bottom: '此处有脚印但不是本猫的',
} as const;
const BAND = 40;
/** One letter on each piece of the edge. */
function border() {
  const inner = SIZE - 2 * BAND;
  const letter = (text: string, x: number, y: number, color: Hex) => written(text, x - 17, y - 17, 34, 34, color);
  const along = (text: string, make: (at: number) => readonly [number, number], from: number, color: Hex) =>
    [...text].map((one, i) => letter(one, ...make((i + from + 0.5) * CELL), color)).join('');
  return (
    rect(0, 0, SIZE, BAND, RED) +
    rect(0, SIZE - BAND, SIZE, BAND, RED) +
    rect(0, BAND, BAND, inner, RED) +
    rect(SIZE - BAND, BAND, BAND, inner, RED) +
    along(RIM.top, at => [at, BAND / 2], 0, GOLD) +
    along(RIM.left, at => [BAND / 2, at], 1, '#ffffff') +
    along(RIM.right, at => [SIZE - BAND / 2, at], 1, '#ffffff') +
    along(RIM.bottom, at => [at, SIZE - BAND / 2], 0, GOLD)
  );
}

const field = drawing(
  () => rect(0, 0, CELL, CELL, '#b99a78') + rect(1, 1, CELL - 2, CELL - 2, '#dcc4a4'),
  () => ({ x: 0, y: 0, width: CELL, height: CELL }),
);
const edge = (colour: string) =>
  drawing(
    () => rect(3, 3, CELL - 6, CELL - 6, 'none', 4, `stroke="${colour}" stroke-width="6"`),
    () => ({ x: 0, y: 0, width: CELL, height: CELL }),
  );
const number = (text: string) => words(text, { letters: 26, color: '#ffffff', rim: '#4a3558' });
const slots = Array.from({ length: SIDE * SIDE }, (_, i) => {
  const at = [((i % SIDE) + 0.5) * CELL - SIZE / 2, SIZE / 2 - (Math.floor(i / SIDE) + 0.5) * CELL] as const;
  const index = words(`${i + 1}`, { letters: 24, color: '#8a6a48' }, { hidden: true });
  return [
    `slot${i + 1}`,
    picture(field, { at }, { index, card_s: picture(edge('#3aa0ff'), { hidden: true }) }),
  ] as const;
});

const cat = animal('cat', { mood: 'asleep' });

export default withParts(
  story({
    id: 26482,
    name: '补全拼图',
    title: '补全拼图',
    levelType: '动脑',
    TipsType: 3,
    view: { at: [0, 0], width: SIZE, of: { photo: picture(photo) } },
    loses: { seconds: 600 },
    teller: 'boy',
    messageAt: [0, 335],
    bubbles: { talk1: { at: [-130, 140], who: 'cat', voice: 'girl', mood: 'sleepy' } },
    lines: {
      start: ['', '刚拼齐十二匹马，猫一脚踢散了'],
      paw: ['', '奶奶在边上写了字，猫装不识字'],
      edge: ['', '边上齐了，猫悄悄把碗藏了'],
      flat: ['', '猫来催了，叫我拼平一点'],
      half: ['', '麦穗插瓶，日月挨着，说的啥'],
      beard: ['', '奶奶数马，数了三遍，没吭声'],
      third: ['', '猫拿爪子去比脚印，我没让它比'],
      red: ['', '框红了，是放错了，猫偏说对'],
      proud: ['', '猫说，它当初就是这么摆的'],
      sunny: ['', '它还问，哪边晒得着太阳'],
      last: ['', '奶奶问，洗碗的来了没'],
      soon: ['', '快点快点，猫都打哈欠了'],
      late: ['', '猫又上桌了，白拼了'],
      win2: ['talk1', '那三个小圈是我踩的，大的不是'],
      win3: ['', '奶奶没看猫，低头看我的鞋'],
    },
    game: {
      room: picture(backdrop('livingRoom', 'evening')),
      shoe: picture(sneaker, { at: [-285, -424], size: 52, angle: 78 }),
      pingtu: group(Object.fromEntries(slots), { at: [0, MIDDLE] }),
      pingtu_a: group({}, { at: [0, MIDDLE] }),
      // Of a piece that lies wrong.
      marks: group({ index: number(''), red_k: picture(edge('#f23d3d')) }, { scale: 92 / CELL, hidden: true }),
      btn_index: button('显示编号', [190, 62], { at: [0, -420] }, { kind: 'quiet', letters: 28 }),
      lblTime: timeLabel([-70, 405]),
      count: words(`0/${SIDE * SIDE}`, { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [100, 405] }),
      ...onLongShelf({ piece: [field, ' '] }).parts,
      tips_view: group({ tips_img: area([CELL, CELL]) }, { hidden: true }),
      result_view: group(
        {
          photo: picture(photo, { at: [0, MIDDLE] }),
          wish: words(
            '祝你：岁岁平安、日月长明、万马奔腾、平安无恙。。。',
            { letters: 36, color: '#ffffff', rim: '#c8323c', rimWidth: 10 },
            { at: [0, -512], size: [620, 130] },
          ),
          cat: figure(cat, { at: [250, -20], angle: 90, scale: 1.1, hidden: true }),
        },
        { hidden: true },
      ),
      before_late: group({
        watcher: figure(animal('cat', { mood: 'smug', acts: { animation: 'lookAround' } }), {
          at: [322, -455],
          scale: 0.2,
        }),
      }),
      after_late: figure(animal('cat', { mood: 'smug' }), { at: [0, -300], scale: 1.25, hidden: true }),
    },
  }),
);
