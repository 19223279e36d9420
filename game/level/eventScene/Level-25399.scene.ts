// Ten cats live among the monkeys, because monkeys get bananas and no baths. The monkeys cover for them as well as they can.

import { line, mirrored, rect, scatter, shape } from '../../../art/draw.ts';
import { animal, drawAnimal, drawing, drawProp } from '../../../art/index.ts';
import { backdrop, component, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { eventScene, touched } from './eventScene.scene.ts';

const FUR = '#a9714b';
const WATER = '#5fbfe6';
const [STONE, JOINT] = ['#b9b4c4', '#99939f'];

/** It comes out from under the bridge and runs towards us, beyond the end of the longest phone. */
const river = drawing(
  () =>
    mirrored('0,0 132,0,0 140,70 166,160 166,460,0 0,460', '#d9c795') +
    mirrored('0,0 118,0,0 126,70 150,160 150,460,0 0,460', WATER) +
    scatter('-60,40 74,56 -96,120 20,150 104,130 -40,190 90,200', ([x, y]) =>
      line(`${x - 26},${y} ${x - 8},${y - 6} ${x + 10},${y + 3} ${x + 26},${y - 3}`, '#bfe6f7', 5),
    ),
  () => ({ x: -166, y: 0, width: 332, height: 460 }),
);
/** From one bank to the other, in one arch. */
const stoneBridge = drawing(
  () =>
    shape('-120,0,0 -104,-44 -58,-68 0,-74 58,-68 104,-44 120,0,0', '#3f86ad') +
    mirrored('0,-112 110,-98 214,-56,0 214,0,0 120,0,0 104,-44 58,-68 0,-74', STONE) +
    scatter('-196,-34 -150,-58 -188,-12 -142,-28 112,-58 158,-36 150,-12 -104,-76 54,-88 -20,-94', ([x, y]) =>
      rect(x, y, 34, 13, JOINT, 4),
    ) +
    line('-212,-58 -110,-100 0,-114 110,-100 212,-58', '#d6d2de', 14),
  () => ({ x: -219, y: -121, width: 438, height: 121 }),
);
/** What stands in the water is seen from there up. */
const wave = drawing(
  () =>
    shape('-100,8 -72,0 -44,9 -16,0 14,9 44,0 74,9 100,2 108,40 84,62 -84,62 -108,40', WATER) +
    line('-52,26 -34,20 -14,29 6,23', '#bfe6f7', 5),
  () => ({ x: -108, y: 0, width: 216, height: 62 }),
);
type Pair = readonly [x: number, y: number];

const monkeys = (['happy', 'smug', 'joy', 'bored'] as const).map(mood => fullLength(animal('monkey', { mood })));
/** In ears of paper. */
const eared = fullLength(animal('monkey', { mood: 'wink', slots: { ears: { look: 'catEarsHat', color: 'brown' } } }));
/** Behind a face of their own. */
const doubled = fullLength(
  animal('monkey', {
    slots: { ears: { look: 'catEarsHat', color: 'brown' }, mask: { icon: 'monkey-face', at: 'face', size: 150 } },
  }),
);
/** Has a cat by its tail. */
const puller = drawing(
  () => `<g transform="scale(-1 1)">${drawAnimal(animal('monkey', { mood: 'joy' }), { motion: 'pull' })}</g>`,
);
const PULLS = 21;
const monkey = (i: number) =>
  i === PULLS ? puller : i % 3 === 0 ? doubled : i % 3 === 1 ? eared : monkeys[i % monkeys.length]!;
const disguised = fullLength(animal('cat', { mood: 'smug', color: FUR }));
/** Behind a monkey's face, whose whiskers show. */
const masked = fullLength(
  animal('cat', { mood: 'smug', color: FUR, slots: { mask: { icon: 'monkey-face', at: 'face', size: 150 } } }),
);
/** With a monkey, until it is found. */
const FIGHTS = '26';
/** The others are only half seen. */
const MASKED: readonly string[] = ['28', '27', '30', '31', '24', '25', '29'];
const found = fullLength(animal('cat', { mood: 'joy', slots: { fish: { icon: 'fish', at: 'handRight', size: 130 } } }));

const HIGH = 136;
const tall = (art: typeof disguised, high = HIGH) => {
  const { width, height } = art.box();
  return [(width / height) * high, high] as const;
};

/** Where the cats are, by the numbers of their tips. */
const CATS = {
  28: { at: [-235, 215], tips: '点击左上角石头山上的小猫' },
  27: { at: [-330, 20], tips: '点击左边挂在石头山上的小猫' },
  30: { at: [60, 270], tips: '点击大树上的小猫' },
  31: { at: [235, 205], tips: '点击树屋屋顶上的小猫' },
  24: { at: [235, 40], tips: '点击树屋里的小猫' },
  26: { at: [-10, -130], tips: '点击中间和猴子打架的小猫' },
  25: { at: [-60, -345], tips: '点击石桥上被猴子骑着的小猫' },
  29: { at: [238, -560], tips: '点击右下角被猴子拉尾巴的小猫' },
  32: { at: [70, -510], tips: '点击石桥下水里的小猫' },
  33: { at: [-275, -575], tips: '左滑左下角的草丛，|点击小猫' },
} as const satisfies Record<number, { readonly at: Pair; readonly tips: string }>;
type CatId = keyof typeof CATS;

const SAID: Record<CatId, string> = {
  28: '喵，算你眼尖',
  27: '我在这装石头，差点成了',
  30: '面具二十块，耳朵没地方塞',
  31: '我帮他们看门，包吃住',
  24: '这屋没有洗澡盆，所以我来了',
  26: '抢鱼呢，没空当猫',
  25: '放我下来，轮到我骑了',
  29: '尾巴拉掉了，我也是猴',
  32: '猫不怕水，猫怕洗澡',
  33: '草丛也要翻，多没礼貌',
};

/** The monkeys, from the back to the front. */
const TROOP: readonly Pair[] = [
  [-26, 196],
  [-211, 109],
  [102, 101],
  [329, 85],
  [-4, 75],
  [325, -48],
  [102, -50],
  [-207, -52],
  [-309, -152],
  [112, -169],
  [-78, -142],
  [-222, -184],
  [207, -186],
  [321, -191],
  [108, -300],
  [-322, -311],
  [217, -319],
  [305, -437],
  [-332, -462],
  [-219, -464],
  [-115, -593],
  [316, -575],
  [-60, -248],
];

const cats = Object.fromEntries(
  Object.entries(CATS).flatMap(([id, { at }]) => [
    [
      `before_${id}`,
      touched(
        MASKED.includes(id) ? masked : disguised,
        { at, size: tall(disguised) },
        id === FIGHTS ? { fight: picture('icon:collision', { at: [-34, 30], size: 46 }) } : {},
      ),
    ],
    [`after_${id}`, picture(found, { at, size: tall(found, HIGH * 1.15), hidden: true })],
  ]),
) as { readonly [name in `before_${CatId}`]: ReturnType<typeof touched> };

export default eventScene({
  id: 25399,
  name: '猴群里混了猫',
  title: '找出十只猫',
  levelType: '找茬',
  view: { at: [0, -130], width: 740 },
  messageAt: [0, -628],
  bubbles: {
    mao_talk: { at: [0, 0], who: 'anybody', voice: 'baby', mood: 'smug' },
    hou_talk: { at: [0, 0], who: 'anybody', voice: 'baby', mood: 'happy' },
  },
  lines: {
    start: ['', '一共十只，脸能借，胡子借不着', 2.5],
    win: ['', '我们也是猫，鱼呢'],
    not_33: ['', '草丛长耳朵了，扒开看看'],
  },
  steps: Object.entries(CATS).map(([id, { tips }]) => ({
    id: Number(id),
    tips,
    says: ['mao_talk', SAID[Number(id) as CatId]] as const,
  })),
  vain: {
    hou: [
      ['hou_talk', '喵'],
      ['hou_talk', '喵喵，真的'],
      ['hou_talk', '我尾巴长，所以是长毛猫'],
      ['hou_talk', '真是猫，骗你我就是猴'],
      ['hou_talk', '我没胡子，早上刚刮的'],
    ],
    dashu: ['hou_talk', '树上的香蕉有主了'],
    mao: ['hou_talk', '这只都认了，你去抓别的'],
  },
  game: {
    jungle: picture(backdrop('forest')),
    shan: picture('boulder', { stands: [-290, -90], size: [290, 320] }),
    dashu: picture('tree', { stands: [60, -70], size: [290, 380] }),
    shuwu: picture('tree', { stands: [235, -175], size: [330, 470] }),
    wu: picture('icon:hut', { at: [235, 70], size: 260 }),
    he: picture(river, { at: [70, -710], size: [332, 460] }),
    qiao: picture(stoneBridge, { stands: [70, -480], size: [438, 121] }),
    hou: group(
      Object.fromEntries(TROOP.map((at, i) => [`hou${i}`, touched(monkey(i), { at, size: tall(monkey(i)) })])),
      { size: [10, 10] },
    ),
    mao: group(cats),
    shui: picture(wave, { at: [70, -566], size: [216, 62] }),
    caocong: touched(drawProp('grass', {}), { at: [-275, -592], size: 212 }),
    after_win: group(Object.fromEntries(TROOP.map((at, i) => [`er${i}`, picture(eared, { at, size: tall(eared) })])), {
      hidden: true,
      has: [component('NodeAnimation', { motion: 'beat', size: 3, seconds: 1 })],
    }),
  },
});
