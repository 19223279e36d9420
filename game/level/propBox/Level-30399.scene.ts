// A boy has hidden a torn exam paper all over the room. His father finds
// every piece and glues them together: it is his own, of thirty years ago.

import { dot, line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;

// ---- the paper -----------------------------------------------------------------------------------

const [COLUMNS, ROWS, SIZE] = [4, 3, 120];
const [WIDE, HIGH] = [COLUMNS * SIZE, ROWS * SIZE];
const RED = '#e8344c';
const paper =
  rect(0, 0, WIDE, HIGH, '#fff6df') +
  repeat(8, i => rect(24, 86 + i * 34, WIDE - 48, 4, '#d9cfe8')) +
  rect(24, 24, 150, 12, '#6b5a86', 6) +
  line('300,50 326,26 350,48 330,84 296,122,0 356,122', RED, 15) +
  oval(410, 52, 22, 24, 'none', `stroke="${RED}" stroke-width="15"`) +
  oval(410, 98, 27, 27, 'none', `stroke="${RED}" stroke-width="15"`) +
  line('284,142 440,146', RED, 8) +
  repeat(5, i => line(`${40 + i * 88},${176 + (i % 2) * 62} ${66 + i * 88},${204 + (i % 2) * 62}`, RED, 7)) +
  repeat(5, i => line(`${66 + i * 88},${176 + (i % 2) * 62} ${40 + i * 88},${204 + (i % 2) * 62}`, RED, 7)) +
  // He has drawn the teacher as a potato.
  oval(400, 296, 46, 38, '#c99a63') +
  dot(386, 290, 5, '#4a3558') +
  dot(414, 290, 5, '#4a3558') +
  line('384,312 400,306 416,312', '#4a3558', 4) +
  line('30,330 60,300 90,330 120,300 150,330 180,300', '#3f9bf0', 6);

/** Nobody tears straight. */
const torn = (i: number, j: number) => {
  const isEdge = { x: i === 0 || i === COLUMNS, y: j === 0 || j === ROWS };
  const wobble = (n: number) => ((n * 37) % 25) - 12;
  return [i * SIZE + (isEdge.x ? 0 : wobble(i * 5 + j * 3 + 1)), j * SIZE + (isEdge.y ? 0 : wobble(i * 7 + j * 2 + 4))];
};
const scrap = (n: number) => {
  const [i, j] = [(n - 1) % COLUMNS, Math.floor((n - 1) / COLUMNS)];
  const corners = [torn(i, j), torn(i + 1, j), torn(i + 1, j + 1), torn(i, j + 1)];
  const id = `scrap${n}`;
  return drawing(
    () =>
      `<clipPath id="${id}"><path d="M${corners.map(([x, y]) => `${x} ${y}`).join('L')}z"/></clipPath>` +
      `<g clip-path="url(#${id})">${paper}</g>` +
      line(corners.map(([x, y]) => `${x},${y},0`).join(' '), '#cbb58c', 2),
    () => ({ x: i * SIZE - 14, y: j * SIZE - 14, width: SIZE + 28, height: SIZE + 28 }),
  );
};
const numbers = Array.from({ length: COLUMNS * ROWS }, (_, i) => i + 1);
const [LEFT, TOP] = [-WIDE / 2, 330];
const placeOf = (n: number) =>
  [LEFT + ((n - 1) % COLUMNS) * SIZE + SIZE / 2, TOP - Math.floor((n - 1) / COLUMNS) * SIZE - SIZE / 2] as const;
/** The two lower corners of the sheet. */
const STARS = [
  [LEFT + 50, TOP - HIGH + 45],
  [-LEFT - 50, TOP - HIGH + 45],
] as const;
/** Dealt out in two rows, no piece near its neighbour. */
const dealt = (n: number) => {
  const i = (n * 5) % 12;
  return { at: [-300 + (i % 6) * 120, i < 6 ? -115 : -250], angle: ((n * 29) % 30) - 15 } as const;
};
type Scrap = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;
type Named<P extends string> = Record<`${P}${Scrap}`, ReturnType<typeof picture>>;
const each = <const P extends string>(name: P, thing: (n: number) => ReturnType<typeof picture>) =>
  Object.fromEntries(numbers.map(n => [`${name}${n}`, thing(n)])) as Named<P>;

const peeps = (n: number, at: readonly [number, number], angle: number, more = {}) =>
  touched(scrap(n), { at, size: 92, angle, ...more });

// ---- the people ----------------------------------------------------------------------------------

const father = person('father', {
  mood: 'angry',
  acts: {
    animation: { motion: 'handsOnHips', mood: 'angry' },
    while: { motion: 'point', mood: 'angry' },
    at_win3: { motion: 'wipe', mood: 'shy' },
  },
});
const boy = person('boy', {
  mood: 'worried',
  acts: {
    animation: { motion: 'lookAround', mood: 'worried' },
    at_win2: { motion: 'handsOnHips', mood: 'smug' },
  },
});

/** It hangs from the shelf. */
const puppet = person('man', {
  hair: 'curly',
  hairColor: 'red',
  wears: 'overalls',
  color: 'green',
  mood: 'joy',
  acts: {
    animation: { motion: 'dance', mood: 'joy' },
    animation2: { motion: 'faint', mood: 'shocked' },
    animation3: { motion: 'still', mood: 'dizzy', pose: 'sit' },
  },
});
const strings = drawing(
  () => line('10,0 0,120', '#4a3558', 3) + line('50,0 50,60', '#4a3558', 3) + line('90,0 100,120', '#4a3558', 3),
  () => ({ x: -2, y: 0, width: 104, height: 120 }),
);

export default propBoxScene({
  id: 30399,
  name: '找完还要拼',
  title: '找齐十二片试卷，再拼起来',
  sounds: { works: { sound: 'right' } },
  loses: { at: 8 },
  levelType: '动脑',
  counts: true,
  triesLabel: '剩余错误次数:',
  view: { at: [0, -80], width: 740 },
  bubbles: {
    talk1: { at: [-60, 90], who: 'fatherSk' },
    talk2: { at: [150, 10], who: 'sonSk', tail: 'right' },
    talk3: { at: [-240, -350], who: 'fatherSk2' },
    talk4: { at: [250, -370], who: 'sonSk2', tail: 'right' },
  },
  lines: {
    lose: ['talk3', '胶水都让你用完了，明天再粘'],
    start: ['talk1', '卷子撕了，就当没考过是吧'],
    start2: ['talk2', '爸，这张真不是我的'],
    board: ['talk3', '十二片齐了，我倒要看看几分'],
    win: ['talk3', '二十八分，你考的什么东西'],
    win2: ['talk4', '爸，你再看看名字'],
    win3: ['talk3', '王大强，这人我认识，就是我'],
    help: ['talk2', '别找了，我是为你好'],
    angry: ['talk1', '我像你这么大，回回一百分'],
    cut: ['talk1', '木偶肚里沙沙响，它又不吃饭'],
    sweep: ['talk1', '沙发底下我够不着，你倒会藏'],
    star: ['talk3', '角上这张苦脸，老师没给朵花吗'],
    bill: ['talk1', '这是电费单，比卷子还难看'],
    prize: ['talk2', '那是我爸的奖状，跳绳的'],
  },
  vain: {
    sonSk: 'help',
    fatherSk: 'angry',
    kuilei: 'cut',
    sofa: 'sweep',
    danzi: 'bill',
    jiangzhuang: 'prize',
  },
  steps: [
    { id: 1, tips: '点击花盆边的碎片', says: ['talk1', '埋花盆里，它也发不了芽'] },
    { id: 2, tips: '拖动扫把到沙发底下，|点击碎片', says: ['talk1', '还扫出一双袜子'] },
    { id: 3, tips: '右滑地毯，|点击碎片', says: ['talk1', '压地毯底下，你倒会铺路'] },
    { id: 4, tips: '点击鱼缸里的碎片', says: ['talk1', '鱼都看完了，就我没看'] },
    { id: 5, tips: '点击吊灯上的碎片', says: ['talk1', '挂灯上，倒挺护眼'] },
    { id: 6, tips: '点击猫身后的碎片', says: ['talk1', '猫也帮你瞒，收了几条鱼'] },
    { id: 7, tips: '点击窗帘边的碎片', says: ['talk1', '夹窗帘里，想让它晒晒太阳'] },
    { id: 8, tips: '点击挂钟后面的碎片', says: ['talk1', '藏钟后面，准时交卷了'] },
    { id: 9, tips: '点击拖鞋里的碎片', says: ['talk1', '鞋里这片，我先憋口气'] },
    { id: 10, tips: '拖动剪刀到木偶，|点击碎片', says: ['talk1', '木偶肚里都有墨水，你肚里有啥'] },
    { id: 11, tips: '点击书里的碎片', says: ['talk1', '这本书，你还是头回翻'] },
    { id: 12, tips: '点击爸爸身上的碎片', says: ['talk1', '啥，贴我身上一下午了'] },
    ...numbers.map(n => ({ id: 20 + n, tips: '拖动碎片到纸上对得上的地方' })),
    { id: 33, tips: '拖动小红花到卷子的角上', says: ['talk3', '老师还给了朵花，安慰的'] },
  ],
  game: {
    room: group({
      home: picture(backdrop('room', 'evening')),
      clickBox_5: peeps(5, [-190, 238], 14),
      lamp: picture('ceilingLamp', { at: [-215, 280], size: 130 }),
      clickBox_8: peeps(8, [228, 207], -16),
      clock: picture('wallClock', { at: [200, 175], size: 110 }),
      window: picture('window', { at: [-20, 190], size: 150 }),
      clickBox_7: peeps(7, [-115, 140], 10),
      curtain: picture(drawProp('curtains', { open: 1 }), { at: [-20, 200], size: 230 }),
      shelf: picture('wallShelf', { at: [-290, 95], size: 150 }),
      clickBox_11: peeps(11, [-300, 165], 8),
      book: picture('icon:closed-book', { at: [-300, 135], size: 90 }),
      tank: picture('fishTank', { stands: [290, -215], size: 170 }),
      clickBox_4: peeps(4, [285, -120], 20, { opacity: 190 }),
      sofa: touched('sofa', { stands: [-220, -255], size: 290 }),
      strings: picture(strings, { at: [-290, 0] }),
      kuileiSk: figure(puppet, { at: [-290, -175], scale: 0.33 }),
      kuilei: touched([130, 210], { at: [-290, -75] }),
      clickBox_10: peeps(10, [-290, -120], -12, { hidden }),
      jiandao: picture('icon:scissors', { at: [-290, 20], size: 90, hidden }),
      clickBox_1: peeps(1, [-282, -385], -20),
      danzi: picture('icon:receipt', { at: [110, 105], size: 84, angle: -8 }),
      jiangzhuang: picture(drawProp('poster', { text: '奖状' }), { at: [305, 60], size: 90 }),
      plant: picture('plant', { stands: [-310, -455], size: 110 }),
      fatherSk: figure(father, { at: [-60, -400], scale: 0.92 }, { click: area([0, 0]) }),
      clickBox_12: peeps(12, [34, -185], 12),
      clickBox_2: peeps(2, [-190, -275], 9, { hidden }),
      after_2: picture('icon:socks', { at: [-205, -300], size: 80, hidden }),
      sonSk: figure(boy, { at: [152, -470], scale: 0.9 }, { click: area([0, 0]) }),
      clickBox_6: peeps(6, [282, -436], -30),
      cat: picture(drawProp('cat', { mood: 'smug' }), { stands: [300, -480], size: 130 }),
      clickBox_3: peeps(3, [-215, -560], 12, { hidden }),
      carpet: touched('carpet', { at: [-215, -560], size: 230 }),
      clickBox_9: peeps(9, [5, -532], 0),
      slippers: picture('slippers', { at: [10, -560], size: 110 }),
      broom: carried('icon:broom', { at: [130, -575], size: 130 }),
      scissors: carried('icon:scissors', { at: [270, -580], size: 100 }),
    }),
    board: group(
      {
        study: picture(backdrop('room', 'night')),
        sheet: picture(
          drawing(
            () => rect(0, 0, WIDE, HIGH, '#ffffff', 0, 'stroke="#cbb58c" stroke-width="6" stroke-dasharray="18 12"'),
            () => ({ x: 0, y: 0, width: WIDE, height: HIGH }),
          ),
          { at: [0, TOP - HIGH / 2], opacity: 150 },
        ),
        ...each('fixed_', n => picture(scrap(n), { at: placeOf(n), hidden })),
        ...each('place_', n => area([SIZE, SIZE], { at: placeOf(n) }) as ReturnType<typeof picture>),
        fatherSk2: figure(father, { at: [-250, -640], scale: 0.52 }),
        sonSk2: figure(boy, { at: [250, -640], scale: 0.56 }),
        ...each('piece_', n => carried(scrap(n), dealt(n)) as ReturnType<typeof picture>),
        place_star: area([SIZE, SIZE], { at: STARS[0] }),
        place_star2: area([SIZE, SIZE], { at: STARS[1] }),
        fixed_star: picture('icon:hibiscus', { at: STARS[0], size: 84, hidden }),
        fixed_star2: picture('icon:hibiscus', { at: STARS[1], size: 84, hidden }),
        star: carried('icon:hibiscus', { at: [0, -390], size: 90 }),
        name: words('姓名：王大强', { letters: 28, color: '#6b5a86' }, { at: [LEFT + 124, TOP - 62], hidden }),
      },
      { hidden },
    ),
  },
});
