// He takes the fan apart and cleans it, piece by piece, on the hottest day of the year. When it runs, it snows.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const HUB = [70, -20] as const;

const stand = drawing(
  () => rect(-12, -230, 24, 220, '#8fb8d8') + rect(-90, -20, 180, 22, '#5f93ba', 11) + dot(0, -236, 46, '#5f93ba'),
);
const guard = (colour: string) =>
  drawing(
    () =>
      dot(0, 0, 138, 'none', `stroke="${colour}" stroke-width="12"`) +
      dot(0, 0, 92, 'none', `stroke="${colour}" stroke-width="5"`) +
      [...Array(12)]
        .map((_, i) =>
          line(
            [
              [0, 0],
              [134 * Math.cos((i * Math.PI) / 6), 134 * Math.sin((i * Math.PI) / 6)],
            ],
            colour,
            5,
          ),
        )
        .join(''),
  );
const blades = (colour: string) =>
  drawing(
    () =>
      [0, 120, 240]
        .map(turn => `<g transform="rotate(${turn})">${shape('0,0 -46,-60 -30,-120 30,-124 52,-70', colour)}</g>`)
        .join('') + dot(0, 0, 24, '#5f93ba'),
  );
const view = (sky: string, leaves: string, more = '') =>
  drawing(
    () =>
      rect(-90, -90, 180, 180, sky) +
      rect(-10, -10, 20, 100, '#8a6a4a') +
      (leaves
        ? dot(-26, -26, 34, leaves) + dot(28, -30, 36, leaves) + dot(0, -56, 34, leaves)
        : line('0,0 -36,-50', '#8a6a4a', 8) + line('0,-4 34,-56', '#8a6a4a', 8)) +
      more,
  );
const flakes =
  [
    [-60, -60],
    [50, -70],
    [-40, 10],
    [66, 30],
    [-70, 60],
  ]
    .map(([x, y]) => dot(x!, y!, 8, '#ffffff'))
    .join('') + rect(-90, 66, 180, 24, '#ffffff');
const fluff = drawing(() =>
  [...Array(12)]
    .map((_, i) =>
      oval(-90 + ((i * 67) % 180), -80 + ((i * 53) % 160), 28 + (i % 3) * 7, 17, '#b3aaa0', 'opacity=".92"'),
    )
    .join(''),
);
const spins = component('NodeAnimation', { motion: 'swing', size: 180, seconds: 0.6 });

const father = person('father', {
  wears: 'shorts',
  mood: 'sad',
  slots: {
    before_9: { look: 'sweat' },
    after_9: { wear: 'hoodie', color: 'orange', hidden },
    after_16: { look: 'scarf', color: 'red', hidden },
    after_18: { look: 'beanieHat', color: 'red', hidden },
  },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_20: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'still', mood: 'cold' },
  },
});
const son = person('boy', {
  wears: 'trenchCoat',
  color: 'navy',
  mood: 'cold',
  slots: { hat: { look: 'beanieHat' }, scarf: { look: 'scarf' } },
  acts: { animation: { motion: 'scared', mood: 'cold' } },
});

export default toolJobScene({
  id: 31310,
  name: '风扇积了层灰',
  title: '把风扇拆开洗干净',
  loses: { at: 15, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, 40], width: 750 },
  bubbles: {
    talk1: { at: [-255, 150], voice: 'man' },
    talk2: { at: [290, 20], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '四十度，风扇吹出来全是灰'],
    start2: ['talk1', '拆开洗洗，很快就好'],
    no_1: ['talk1', '插头先往下拔，我还想见到秋天'],
    no_2: ['talk1', '三颗螺丝还拧着呢'],
    no_8: ['talk1', '灰都硬了，先软化一下'],
    no_12: ['talk1', '扇叶还没洗完'],
    no_18: ['talk1', '底座还没擦，先别装'],
    no_3: ['talk1', '网罩还挡着呢'],
    no_9: ['talk1', '灰泡软了，还没刷呢'],
    no_10: ['talk1', '光刷不行，得来点清洁剂'],
    no_11: ['talk1', '有泡沫了，再刷一遍'],
    no_13: ['talk1', '网罩还黑着，先蹭一蹭'],
    no_15: ['talk1', '网罩蹭完了，还得擦一圈'],
    no_16: ['talk1', '网罩上还有沫，冲一冲'],
    no_17: ['talk1', '底座还一层灰，掸一掸'],
    no_30: ['talk1', '干布擦不亮，先沾点水'],
    no_19: ['talk1', '扇叶还没装回去'],
    no_21: ['talk1', '网罩还没装回去'],
    lose: ['talk1', '不洗了，我去对门蹭空调'],
    win: ['talk1', '来，一家人一起吹'],
    win2: ['talk2', '爸，外面零下八度'],
  },
  vain: {
    dry: ['talk1', '干布擦不动，先沾点水'],
    water: ['talk1', '别泼，布沾一沾就行'],

    else: [
      ['talk1', '这个等会儿，反正夏天还长'],
      ['talk1', '别急，太阳还没下山'],
    ],
  },
  tools: { handFan: ['icon:folding-hand-fan', '扇子'] },
  tools2: {
    softener: ['sprayBottle', '软化剂'],
    brush: ['scrubBrush', '刷子'],
    cleaner: ['detergent', '清洁剂'],
    gun: ['icon:water-pistol', '水枪'],
    wool: ['wool', '钢丝球'],
    pad: ['rag', '百洁布'],
    duster: ['featherDuster', '鸡毛掸子'],
    dry: ['towel', '干布'],
    water: ['icon:bucket', '清水'],
    wet: [drawProp('towel', { color: 'teal' }), '湿布'],
  },
  places: { fan: '风扇' },
  mixes: { wet: ['dry', 'water'] },
  steps: [
    { id: 1, of: 'plug', by: 'down', tips: '下滑拔掉插头', says: ['talk1', '它叹了口气，不转了'] },
    { id: 2, of: 'screws', by: 'tap', after: 1, tips: '点击三颗螺丝', says: ['talk1', '螺丝放好，待会儿肯定找不着'] },
    { id: 3, of: 'frontGuard', by: 'down', after: 2, tips: '下滑拆下前网罩', says: ['talk1', '灰厚得能织毛衣'] },
    { id: 6, of: 'dirtyBlades', by: 'down', after: 3, tips: '下滑拆下扇叶', says: ['talk1', '扇叶到手，先洗它'] },
    { id: 8, takes: 'softener', onto: 'fan', works: 'dab', chapter: 2, says: ['talk1', '泡着，我切个西瓜'] },
    { id: 9, takes: 'brush', onto: 'fan', works: 'rub', chapter: 2, after: 8, says: ['talk1', '刷着刷着，有点凉快了'] },
    {
      id: 10,
      takes: 'cleaner',
      onto: 'fan',
      works: 'pour',
      chapter: 2,
      after: 9,
      says: ['talk1', '树叶怎么黄了，晒的吧'],
    },
    {
      id: 11,
      takes: 'brush',
      onto: 'fan',
      works: 'rub',
      chapter: 2,
      after: 10,
      says: ['talk1', '刷到第三片，月饼都上市了'],
    },
    { id: 12, takes: 'gun', onto: 'fan', works: 'dab', chapter: 2, after: 11, says: ['talk1', '冲干净了，该洗网罩'] },
    {
      id: 13,
      takes: 'wool',
      onto: 'fan',
      works: 'rub',
      chapter: 2,
      after: 12,
      says: ['talk1', '一格一格擦，一共三百格'],
    },
    { id: 15, takes: 'pad', onto: 'fan', works: 'rub', chapter: 2, after: 13, says: ['talk1', '擦完一圈，叶子掉光了'] },
    { id: 16, takes: 'gun', onto: 'fan', works: 'dab', chapter: 2, after: 15, says: ['talk1', '水有点冰手，戴个围巾'] },
    {
      id: 17,
      takes: 'duster',
      onto: 'fan',
      works: 'shake',
      chapter: 2,
      after: 16,
      says: ['talk1', '底座里睡着一只蝉，它也等晚了'],
    },
    {
      id: 18,
      takes: 'wet',
      onto: 'fan',
      works: 'rub',
      chapter: 2,
      after: 17,
      tips: '拖动干布到清水，拖动湿布到风扇',
      says: ['talk1', '亮了，现在装回去'],
    },
    {
      id: 19,
      of: 'cleanBlades',
      by: 'tap',
      after: 18,
      chapter: 2,
      tips: '点击扇叶装回去',
      says: ['talk1', '咔嗒，多出来两颗螺丝'],
    },
    {
      id: 21,
      of: 'cleanGuard',
      by: 'tap',
      after: 19,
      chapter: 2,
      tips: '点击网罩装回去',
      says: ['talk1', '装好了，就差通电'],
    },
    {
      id: 20,
      of: 'plug2',
      by: 'up',
      unless: [21],
      chapter: 2,
      tips: '上滑插上插头',
      says: ['talk1', '转了，转了，阿嚏'],
    },
  ],
  game: {
    room: picture(backdrop('room')),
    outside: group(
      {
        before_10: picture(view('#8fd4ff', '#5fb85a', dot(60, -60, 22, '#ffd04a'))),
        from10to15: picture(view('#ffe0b0', '#f0922e'), { hidden }),
        from15to18: picture(view('#cfd6e2', ''), { hidden }),
        after_18: picture(view('#b9c6dc', '', flakes), { hidden }),
        frame: picture('windowFrame', { size: 210 }),
      },
      { at: [-130, 215] },
    ),
    father: figure(father, { at: [-255, -345], scale: 1 }),
    socket: picture('socket', { at: [275, -130], size: 120 }),
    plug: picture(
      drawing(() => line('0,-20 0,40', '#3a3346', 12) + rect(-22, -50, 44, 36, '#3a3346', 8)),
      { at: [275, -165], size: [90, 130] },
      { click: area([0, 0]) },
    ),
    plug2: picture(
      drawing(() => line('0,-20 0,40', '#3a3346', 12) + rect(-22, -50, 44, 36, '#3a3346', 8)),
      { at: [275, -275], size: [90, 130], hidden },
      { click: area([0, 0]) },
    ),
    stand: picture(stand, { stands: [70, -389], scale: 1.35 }),
    dirtyBlades: group(
      { blade: picture(blades('#9c948c')), dirt1: picture(fluff), click: area([0, 0]) },
      { at: HUB, size: [250, 250], hidden },
    ),
    frontGuard: group(
      {
        blade2: picture(blades('#9c948c')),
        grid: picture(guard('#9c948c')),
        dirt2: picture(fluff),
        click: area([0, 0]),
      },
      { at: HUB, size: [280, 280], hidden },
    ),
    screws: group(
      {
        blade3: picture(blades('#9c948c')),
        grid2: picture(guard('#9c948c')),
        dirt3: picture(fluff),
        s1: picture('screw', { at: [-104, 90], size: 46 }),
        s2: picture('screw', { at: [104, 90], size: 46 }),
        s3: picture('screw', { at: [0, -136], size: 46 }),
        click: area([0, 0]),
      },
      { at: HUB, size: [290, 290] },
    ),
    atWork: group({
      from6to12: group(
        { blade4: picture(blades('#a8c9c4'), { scale: 1 }), before_11: picture(fluff, { scale: 0.9 }) },
        { at: HUB, hidden },
      ),
      from12to16: group({ grid3: picture(guard('#a8c9c4')), before_15: picture(fluff) }, { at: HUB, hidden }),
      from16to18: picture(fluff, { at: HUB, scale: 0.5, hidden }),
      from10to12: picture('foam', { at: HUB, size: 230, hidden }),
    }),
    cleanBlades: picture(blades('#5fc8e8'), { at: [250, 60], scale: 0.72, hidden }, { click: area([0, 0]) }),
    cleanGuard: picture(guard('#5f93ba'), { at: [255, -20], scale: 0.62, hidden }, { click: area([0, 0]) }),
    after_19: picture(blades('#5fc8e8'), { at: HUB, hidden }),
    after_21: picture(guard('#5f93ba'), { at: HUB, hidden }),
    after_20: group(
      {
        air: picture('wind', { at: [-120, 30], size: 150 }),
        turning: picture(blades('#5fc8e8'), { at: HUB, has: [spins] }),
      },
      { hidden },
    ),
    after_win: figure(son, { at: [290, -345], scale: 0.8, hidden }),
    fan: area([320, 400], { at: [70, -80] }),
  },
});
