// Forty-one degrees, and a girl fries eggs on the bonnet of a parked car. She washes it first, and then its owner comes.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const HOOD = [0, -190] as const;

const car = drawing(
  () =>
    shape('-170,-330,0.4 170,-330,0.4 240,-170,0.2 -240,-170,0.2', '#3f7fd6') +
    shape('-150,-312,0.3 150,-312,0.3 206,-184,0.1 -206,-184,0.1', '#bfe6ff') +
    line('-90,-300 -130,-200', '#ffffff', 14) +
    shape('-246,-176,0.3 246,-176,0.3 316,20,0.4 300,60,0.3 -300,60,0.3 -316,20,0.4', '#2f67b8') +
    shape('-232,-168,0.3 232,-168,0.3 292,14,0.4 -292,14,0.4', '#4a8fe0') +
    oval(-250, 40, 44, 24, '#fff4b0') +
    oval(250, 40, 44, 24, '#fff4b0') +
    rect(-110, 24, 220, 30, '#1f3f73', 12),
  () => ({ x: -320, y: -340, width: 640, height: 410 }),
);
const spots = (colour: string, count: number, size: number) =>
  drawing(
    () =>
      [...Array(count)]
        .map((_, i) => dot(-200 + ((i * 149) % 400), -140 + ((i * 61) % 130), size + (i % 3) * 7, colour))
        .join(''),
    () => ({ x: -250, y: -170, width: 500, height: 190 }),
  );
const cake = (colour: string, wide: number) =>
  drawing(() => oval(0, 0, wide, wide * 0.42, '#d79a45') + oval(0, -5, wide - 6, wide * 0.38, colour));
const stripes = drawing(
  () => line('-70,-20 -20,-10 40,-24 80,-8', '#a8322a', 10) + line('-60,12 0,20 70,14', '#a8322a', 10),
);
const sizzles = component('NodeAnimation', { motion: 'float', size: 10, seconds: 1.2 });

const girl = person('girl', {
  hair: 'buns',
  wears: 'skirt',
  mood: 'happy',
  slots: { apron: { look: 'sweat' } },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'still', mood: 'shy' },
    at_win3: { motion: 'give', mood: 'joy' },
  },
});
const owner = person('boss', {
  mood: 'shocked',
  acts: { animation: { motion: 'still', mood: 'shocked' }, at_win2: { motion: 'think', mood: 'hungry' } },
});

export default toolJobScene({
  id: 29907,
  name: '铁板煎蛋香',
  title: '在车盖上煎个蛋饼',
  levelType: '搞笑',
  view: { at: [0, -20], width: 750 },
  bubbles: {
    talk1: { at: [-270, 140], voice: 'girl' },
    talk2: { at: [260, 210], tail: 'right', voice: 'man' },
  },
  lines: {
    not_14: ['talk1', '没倒油，面会长在车上'],
    not_18: ['talk1', '翻了面再刷酱'],
    start: ['talk1', '四十一度，煤气都不用开'],
    start2: ['talk1', '这块铁板真大，就是有点脏'],
    no_1: ['talk1', '鸟屎不铲，算谁放的酱'],
    no_4: ['talk1', '光擦没用，得喷点清洁剂'],
    no_12: ['talk1', '还没擦干，油会跳'],
    no_14: ['talk1', '没有面糊，蛋会流到轮子上'],
    no_5: ['talk1', '泡都起了，还没擦呢'],
    no_6: ['talk1', '一车泡沫，车自己能喷水'],
    no_7: ['talk1', '全是水，先刮一刮'],
    no_8: ['talk1', '边角还脏着呢'],
    no_9: ['talk1', '没打蜡，蛋会粘锅'],
    no_16: ['talk1', '面糊堆成一坨，先摊圆'],
    no_15: ['talk1', '光有饼，蛋呢'],
    no_17: ['talk1', '还没撒葱花呢'],
    no_21: ['talk1', '这面熟了，该翻了'],
    no_18: ['talk1', '干巴巴的，先刷酱'],
    no_20: ['talk1', '喷壶是空的，先灌清洁剂'],
    win: ['talk2', '你在我车上干啥呢'],
    win2: ['talk2', '等等，这车，你洗的'],
    win3: ['talk1', '洗车送蛋饼，加肠两块'],
  },
  vain: {
    cleaner: ['talk1', '直接倒太费，灌进喷壶'],
    can: ['talk1', '喷壶是空的，喷了口气'],
    girl: ['talk1', '我都快熟了，别往我身上放'],
    else: ['talk1', '放车盖上，那儿最烫'],
  },
  tools: {
    shovel: ['spatula', '铲子'],
    cleaner: ['detergent', '清洁剂'],
    can: [drawProp('sprayBottle', { color: '#cfd6e2' }), '空喷壶'],
    spray: [drawProp('sprayBottle', { on: 1 }), '清洁喷壶'],
    rag: ['rag', '抹布'],
    sponge: ['icon:sponge', '海绵'],
    scraper: ['scraper', '刮水板'],
    wax: ['creamJar', '车蜡'],
    towel: ['towel', '毛巾'],
  },
  tools2: {
    oil: ['oilBottle', '花生油'],
    batter: ['bowl', '面糊'],
    roller: ['rollingPin', '刮圆杆'],
    egg: ['icon:egg', '鸡蛋'],
    sauce: ['sauceBottle', '甜面酱'],
    onion: ['springOnion', '葱花'],
    sausage: ['sausage', '火腿肠'],
    crisp: ['icon:cracker', '脆饼'],
    flip: ['scraper', '翻面铲'],
  },
  places: { hood: '车盖' },
  mixes: { spray: ['cleaner', 'can'] },
  steps: [
    { id: 1, takes: 'shovel', onto: 'hood', works: 'rub', says: ['talk1', '鸟屎铲了，树叶也请走'] },
    {
      id: 4,
      takes: 'spray',
      onto: 'hood',
      works: 'dab',
      after: 1,
      tips: '拖动清洁剂到空喷壶，拖动清洁喷壶到车盖',
      says: ['talk1', '刚喷上就干了，真省事'],
    },
    { id: 5, takes: 'sponge', onto: 'hood', works: 'rub', after: 4, says: ['talk1', '原来是蓝车，不是土车'] },
    { id: 6, of: 'wiper', by: 'tap', after: 5, tips: '点击雨刷喷水', says: ['talk1', '它自己会喷水，懂事'] },
    { id: 7, takes: 'scraper', onto: 'hood', works: 'rub', after: 6, says: ['talk1', '刮一道，亮一道'] },
    { id: 8, takes: 'rag', onto: 'hood', works: 'rub', after: 7, says: ['talk1', '边边角角，客人看得见'] },
    { id: 9, takes: 'wax', onto: 'hood', works: 'dab', after: 8, says: ['talk1', '打个蜡，蛋不粘锅'] },
    { id: 12, takes: 'towel', onto: 'hood', works: 'rub', after: 9, says: ['talk1', '擦干了，开火，哦，不用开'] },
    { id: 13, takes: 'oil', onto: 'hood', works: 'pour', chapter: 2, says: ['talk1', '滋啦，太阳，调小一点'] },
    {
      id: 14,
      takes: 'batter',
      onto: 'hood',
      works: 'pour',
      chapter: 2,
      after: 13,
      says: ['talk1', '往右流了，车没停平'],
    },
    { id: 16, takes: 'roller', onto: 'hood', works: 'rub', chapter: 2, after: 14, says: ['talk1', '转一圈，比月亮圆'] },
    { id: 15, takes: 'egg', onto: 'hood', works: 'hit', chapter: 2, after: 16, says: ['talk1', '双黄的，车主有福气'] },
    {
      id: 17,
      takes: 'onion',
      onto: 'hood',
      works: 'shake',
      chapter: 2,
      after: 15,
      says: ['talk1', '葱花撒进散热口两颗，算它的'],
    },
    {
      id: 21,
      takes: 'flip',
      onto: 'hood',
      works: 'hit',
      chapter: 2,
      after: 17,
      says: ['talk1', '翻面，漂亮，没掉地上'],
    },
    { id: 18, takes: 'sauce', onto: 'hood', works: 'rub', chapter: 2, after: 21, says: ['talk1', '刷酱，画个车标'] },
    { id: 19, takes: 'crisp', onto: 'hood', chapter: 2, after: 18, says: ['talk1', '放脆饼，咔嚓一声'] },
    { id: 22, takes: 'sausage', onto: 'hood', chapter: 2, unless: [18], says: ['talk1', '加根肠，那是我自己的'] },
  ],
  game: {
    street: picture(backdrop('street')),
    sun: picture('icon:sun-with-face', {
      at: [-110, 300],
      size: 130,
      has: [component('NodeAnimation', { motion: 'beat', size: 6 })],
    }),
    girl: figure(girl, { at: [-275, -200], scale: 0.86 }),
    after_win: figure(owner, { at: [265, -215], scale: 0.95, hidden }),
    car: picture(car, { stands: [0, -281], scale: 1.08 }),
    wiper: area(
      [280, 84],
      { at: [0, -95] },
      { arm: picture(drawing(() => line('-130,0 0,-16 120,-6', '#2a2336', 12))), click: area([0, 0]) },
    ),
    before_5: picture(spots('#a58a63', 18, 24), { at: HOOD, scale: 1.05, opacity: 210 }),
    before_1: group({
      leaf: picture('icon:fallen-leaf', { at: [-140, -250], size: 90 }),
      splat1: picture('stain', { at: [120, -200], size: 100, tint: '#f5f5f0' }),
      splat2: picture('stain', { at: [-40, -170], size: 76, tint: '#f5f5f0' }),
    }),
    from4to6: picture('foam', { at: HOOD, size: 420, hidden }),
    from6to7: picture('drops', { at: HOOD, size: 260, hidden }),
    after_9: picture('sparkles', { at: [170, -150], size: 110, hidden }),
    from13to14: picture(spots('#ffe08a', 8, 12), { at: HOOD, hidden }),
    from14to16: picture(cake('#fff1c9', 70), { at: HOOD, hidden }),
    after_16: picture(cake('#fff1c9', 150), { at: HOOD, hidden }),
    from15to21: group(
      {
        yolk: picture(
          drawing(() => oval(0, 0, 74, 30, '#ffffff') + dot(-20, -4, 17, '#ffb62e') + dot(22, -2, 17, '#ffb62e')),
          { at: HOOD },
        ),
      },
      { hidden },
    ),
    from17to21: picture('confetti', { at: HOOD, size: 130, tint: '#4caf50', hidden }),
    after_21: picture(cake('#e8b45a', 150), { at: HOOD, hidden }),
    after_18: picture(stripes, { at: HOOD, hidden }),
    after_19: picture('icon:cracker', { at: [-46, -186], size: 90, hidden }),
    after_22: picture('sausage', { at: [46, -186], size: 110, hidden }),
    after_13: picture('steam', { at: [0, -60], size: 130, hidden, has: [sizzles] }),
    hood: area([520, 200], { at: HOOD }),
  },
});
