// The palace scribe paints whatever he can't write, and the wind has taken his pictures. Read aloud, each of them is a word.
// The emperor, who sits there with his pillow, answers in the same way: it was he who taught the scribe.

import { line, oval, path, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, type Art, backdrop, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { placing, wordCard } from './placing.scene.ts';

const WIDTH = 750;
const [ROOF, STOREY, STAIRS] = [124, 170, 108] as const;
const LETTERS = 34;
const GAP = 72;

// ---- what has been blown away ---------------------------------------------------------------------

const twig = drawing(
  () =>
    line('20,96,0 40,62 46,30 38,6', '#a8683a', 11) +
    line('42,54 66,38 88,12', '#a8683a', 9) +
    line('45,36 24,26 12,10', '#a8683a', 7) +
    shape('38,8,0 26,-8 44,-16,0 50,-2', '#e8623a') +
    shape('88,14,0 84,-6 104,-8,0 102,8', '#d94a2a') +
    shape('68,38,0 84,34 92,50,0 76,50', '#e8623a') +
    shape('12,12,0 -4,8 -2,-8,0 12,-4', '#d94a2a'),
  () => ({ x: -6, y: -18, width: 112, height: 118 }),
);
const landingNet = drawing(
  () =>
    line('62,52,0 100,100,0', '#a8683a', 10) +
    path('M4 30Q10 92 40 88Q72 84 70 30z', '#bfe3f5', 'opacity=".7"') +
    ['14,34,0 26,86,0', '30,38,0 34,88,0', '46,38,0 44,88,0', '60,34,0 54,84,0', '8,52,0 68,52,0', '14,70,0 62,70,0']
      .map(cord => line(cord, '#5f9fc4', 3))
      .join('') +
    oval(37, 28, 34, 13, 'none', 'stroke="#2f86d6" stroke-width="8"'),
  () => ({ x: 0, y: 8, width: 106, height: 98 }),
);

const sky = drawing(
  () => rect(0, 0, 100, 100, '#7cc4f2', 18),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/** A thing, and the sound that it stands for. */
const THINGS = [
  [1, '树杈', '树', twig],
  [2, '葫芦', '葫芦', 'gourd'],
  [3, '枫叶', '枫', 'icon:maple-leaf'],
  [4, '老虎', '虎', 'icon:tiger-face'],
  [5, '橙子', '橙', 'icon:tangerine'],
  [6, '白云', '云', collage([sky, 0, 0, 100], ['icon:cloud', 0, 0, 88])],
  [7, '黄瓜', '黄', 'icon:cucumber'],
  [8, '西红柿', '柿', 'icon:tomato'],
  [9, '鸡腿', '腿', 'icon:poultry-leg'],
  [10, '鸟巢', '巢', 'icon:nest-with-eggs'],
  [11, '渔网', '网', landingNet],
  [12, '小猪', '猪', 'icon:pig-face'],
  [13, '弓箭', '弓', 'icon:bow-and-arrow'],
  [14, '花瓶', '瓶', 'vase'],
  [15, '小船', '船', 'boat'],
  [16, '卷纸', '纸', 'icon:roll-of-paper'],
  [17, '猴子', '猴', 'icon:monkey-face'],
  [18, '大象', '象', 'icon:elephant'],
  [19, '螃蟹', '蟹', 'icon:crab'],
  [20, '龙', '龙', 'icon:dragon-face'],
] as const satisfies readonly (readonly [number, string, string, Art | PropName])[];

// ---- who says what --------------------------------------------------------------------------------

type Acts = Readonly<Record<string, { readonly motion: 'happy'; readonly mood: 'joy' }>>;
/** Somebody, his words with a gap for each thing, line by line, and how they are read aloud. */
type Saying = readonly [who: (acts: Acts) => Actor, text: readonly string[], aloud: string];

const STOREYS: readonly (readonly Saying[])[] = [
  [[acts => person('eunuch', { acts }), ['奉天{5}{6}，{7}帝诏曰'], '奉天橙云，黄帝诏曰，今天吃素']],
  [
    [acts => person('emperor', { acts }), ['众爱卿', '{14}身'], '众爱卿瓶身，轻拿轻放'],
    [acts => person('official', { color: 'navy', acts }), ['圣{16}到'], '圣纸到，三层加厚'],
  ],
  [
    [acts => person('consort', { acts }), ['皇上{3}我', '当贵妃'], '皇上枫我当贵妃，秋天就掉'],
    [acts => person('empress', { acts }), ['少吓{4}本宫'], '少吓虎本宫，本宫是属武松的'],
  ],
  [
    [acts => person('consort', { color: 'sky', acts }), ['臣妾冤{11}啊'], '臣妾冤网啊，一条鱼都没捞着'],
    [acts => person('servant', { acts }), ['求皇上', '做{12}'], '求皇上做猪，给奴婢评评理'],
  ],
  [[acts => person('official', { acts }), ['有{8}启奏，无事{9}{10}'], '有柿启奏，无事腿巢，鸡腿留下']],
  [
    [acts => person('consort', { color: 'purple', acts }), ['本{13}乏了'], '本弓乏了，弦都松了'],
    [acts => person('eunuch', { color: 'green', acts }), ['快{15}太医'], '快船太医，晕船也得来'],
  ],
  [
    [
      acts => person('oldWoman', { hair: 'palace', wears: 'palace', color: 'purple', acts }),
      ['哀家心里', '有{1}'],
      '哀家心里有树，都发芽了',
    ],
    [acts => person('servant', { color: 'pink', acts }), ['太{17}吉{18}'], '太猴吉象，香蕉备好了'],
  ],
  [
    [acts => person('consort', { color: 'green', acts }), ['你{2}里', '卖的什么药'], '你葫芦里卖的什么药，给我也来点'],
    [acts => person('scholar', { acts }), ['{19}主{20}恩'], '蟹主龙恩，微臣横着退下'],
  ],
];

const idsIn = (text: readonly string[]) => [...text.join('').matchAll(/\{(\d+)\}/g)].map(([, id]) => Number(id));
const HEIGHT = ROOF + STOREYS.length * STOREY + STAIRS;

// ---- the palace -----------------------------------------------------------------------------------

const roof = drawing(
  () =>
    shape('0,118,0 26,96 88,74 150,18,0 600,18,0 662,74 724,96 750,118,0', '#e0a030') +
    repeat(13, i =>
      line(
        [
          [150 + i * 37.5, 22, 0],
          [40 + i * 56, 108, 0],
        ],
        '#c9852a',
        5,
      ),
    ) +
    rect(140, 6, 470, 18, '#f2c14e', 9) +
    rect(0, 108, WIDTH, 16, '#3f8f7f'),
  () => ({ x: 0, y: 0, width: WIDTH, height: ROOF }),
);
const wall = (rooms: number) =>
  drawing(
    () => {
      const room = WIDTH / rooms;
      return (
        rect(0, 0, WIDTH, STOREY, '#c0503f') +
        repeat(
          rooms,
          i =>
            rect(i * room + 8, 6, room - 16, STOREY - 18, '#f2c14e', 12) +
            rect(i * room + 13, 11, room - 26, STOREY - 28, '#ffe9c9', 8),
        ) +
        rect(0, STOREY - 10, WIDTH, 10, '#8c3a2a')
      );
    },
    () => ({ x: 0, y: 0, width: WIDTH, height: STOREY }),
  );
const stairs = drawing(
  () => repeat(6, i => rect(0, i * 18, WIDTH, 18, i % 2 ? '#d9d3cc' : '#efeae4')),
  () => ({ x: 0, y: 0, width: WIDTH, height: STAIRS }),
);
const plate = (width: number, side: -1 | 1) =>
  drawing(
    () =>
      shape(
        side < 0 ? '14,70,0 -12,92,0 14,98,0' : `${width - 14},70,0 ${width + 12},92,0 ${width - 14},98,0`,
        '#ffffff',
      ) + rect(0, 0, width, 128, '#ffffff', 22),
    () => ({ x: -12, y: 0, width: width + 24, height: 128 }),
  );
const decree = drawing(
  () =>
    rect(0, 0, 600, 300, '#e0a030', 26) + rect(14, 14, 572, 272, '#c0392b', 18) + rect(20, 20, 560, 260, '#fff3c4', 14),
  () => ({ x: 0, y: 0, width: 600, height: 300 }),
);
const seal = drawing(
  () => rect(0, 0, 70, 70, '#d8382f', 8),
  () => ({ x: 0, y: 0, width: 70, height: 70 }),
);
const gap = drawing(
  () => rect(2, 2, 68, 68, '#efe8f5', 14, 'stroke="#a58fc0" stroke-width="4" stroke-dasharray="9 7"'),
  () => ({ x: 0, y: 0, width: GAP, height: GAP }),
);

/** The runs of letters and the gaps of a line, side by side around its middle. */
function written(text: string, x: number, y: number) {
  const runs = text.split(/(\{\d+\})/).filter(Boolean);
  const widthOf = (run: string) => (run.startsWith('{') ? GAP + 4 : run.length * LETTERS);
  let next = x - runs.reduce((sum, run) => sum + widthOf(run), 0) / 2;
  return runs.map(run => {
    const at = [next + widthOf(run) / 2, y] as const;
    next += widthOf(run);
    return { run, at };
  });
}

const places = new Map<number, readonly [x: number, y: number]>();
function storey(sayings: readonly Saying[], row: number): Items {
  const top = HEIGHT / 2 - ROOF - row * STOREY;
  const parts: Record<string, Items[string]> = {
    [`wall${row}`]: picture(wall(sayings.length), { at: [0, top - STOREY / 2] }),
  };
  for (const [i, [who, text]] of sayings.entries()) {
    const id = `${row}${i}`;
    const side = i === 0 ? -1 : 1;
    const width = sayings.length > 1 ? 236 : 580;
    const middle = side * (246 - width / 2);
    const mine = { [`once_cfg${idsIn(text).join('_')}`]: { motion: 'happy', mood: 'joy' } } as const;
    parts[`speaker${id}`] = figure(who(mine), { at: [side * 306, top - 260], scale: 0.44 });
    if (id === '10') parts.nap = picture('pillow', { at: [-330, top - 138], size: 74, angle: -12 });
    parts[`plate${id}`] = picture(plate(width, side), { at: [middle, top - 80] });
    const above = (text.length - 1) * 30;
    for (const [l, one] of text.entries()) {
      for (const [r, { run, at }] of written(one, middle, top - 80 + above - l * 60).entries()) {
        if (run.startsWith('{')) places.set(Number(run.slice(1, -1)), at);
        else parts[`words${id}${l}${r}`] = words(run, { letters: LETTERS }, { at });
      }
    }
  }
  return parts;
}
const palace = Object.assign({}, ...STOREYS.map(storey)) as Items;

/** Said with the last of its pictures. */
const aloud = Object.fromEntries(
  STOREYS.flat().map(([, text, said]) => [`cfg${idsIn(text).join('_')}`, ['', said] as const]),
);

export default placing({
  id: 28278,
  name: '娘娘话里有话',
  title: '按名字把画补上',
  levelType: '动脑',
  loses: { at: 5 },
  uncounted: true,
  unsolved: true,
  teller: 'man',
  view: {
    at: [0, HEIGHT / 2 - ROOF - 2 * STOREY],
    width: 740,
    of: {
      ...palace,
      things: group(
        Object.fromEntries(
          THINGS.map(([id]) => [`thing${id}`, picture('icon:red-question-mark', { at: places.get(id)!, size: GAP })]),
        ),
      ),
    },
  },
  sounds: { bgm: { music: 'playful' }, down_effect: { sound: 'put' }, up_effect: { sound: 'boing' } },
  bubbles: {},
  lines: {
    ...aloud,
    start: ['', '奴才不会写的字，全画成了画'],
    start2: ['', '风一吹，画跑了，只剩名字'],
    wrong: ['', '不像话'],
    lose: ['', '再念下去，奴才脑袋要搬家'],
    win: ['', '皇上批了四个字，你来念'],
    win2: ['', '奴才这手字，就是皇上教的'],
  },
  vain: { else: ['', '这儿没少东西'] },
  data: { texts: STOREYS.flat().map(([, text]) => text.join('')), sounds: THINGS.map(([, , sound]) => sound) },
  map: { size: [WIDTH, HEIGHT], around: { court: picture(backdrop('palace')) } },
  behind: {
    ...palace,
    roof: picture(roof, { at: [0, (HEIGHT - ROOF) / 2] }),
    stairs: picture(stairs, { at: [0, (STAIRS - HEIGHT) / 2] }),
  },
  cards: THINGS.map(([id, name, , icon]) =>
    wordCard({
      id,
      name,
      full: icon,
      empty: gap,
      signAt: null,
      at: places.get(id)!,
      size: GAP - 4,
      tip: name,
    }),
  ),
  before: {
    after_win: group(
      {
        paper: picture(decree),
        pillow: picture('pillow', { at: [-166, 0], size: 150 }),
        rest: words('知道了', { letters: 96 }, { at: [80, 4] }),
        seal: picture(seal, { at: [222, -86] }, { written: words('印', { letters: 44, color: '#fff1dd' }) }),
      },
      { hidden: true },
    ),
  },
});
