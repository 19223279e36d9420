// The dog has taken the living room apart, and his master has half an hour until his wife comes home. She looks into one cupboard
// every day and never into the other, which is for what she must not find. The dog stands behind the curtain, which wags. Then she comes in with their dog, who is white, as the photograph on the wall has shown all the time.

import { dot, line, group as moved, oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawBackdrop, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  artOf,
  backdrop,
  figure,
  group,
  picture,
  type Shard,
  shards,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { inTurn, toDrag } from '../../stagecraft/tipWords.ts';
import { type Part, piecesScene, strewn } from './pieces.scene.ts';

const [WIDTH, HEIGHT] = [438, 426];
const ours = animal('dog', { color: 'white', mood: 'happy' });
const BOOKS = ['#e0566f', '#4f8fd0', '#f2b632', '#5aa874', '#9a6bc0', '#e8793f', '#3f9aa8', '#d98ab0', '#7a8fd0'];
/** Its numbers tell apart the pieces of an empty wall. */
const growthChart = [150, 130, 110, 90, 70, 50].map(
  (high, i) =>
    rect(389, 12 + i * 62, 38, 58, BOOKS[(i * 2) % 9]!, 5) + written(`${high}`, 391, 28 + i * 62, 34, 24, '#ffffff'),
);
/** What hangs on the wall: a family photograph, a clock, a hook without its lead, books, and that chart. */
const hung =
  growthChart.join('') +
  rect(250, 18, 130, 102, '#8a5a3a', 5) +
  [26, 74].map(y => rect(257, y, 116, 40, '#6d432b', 2)).join('') +
  BOOKS.map((colour, i) => rect(260 + i * 12, 34 + (i % 3) * 5, 10, 32 - (i % 3) * 5, colour, 2)).join('') +
  BOOKS.slice(0, 5)
    .map((colour, i) => rect(310 + i * 12, 80 + (i % 2) * 6, 10, 34 - (i % 2) * 6, colour, 2))
    .join('') +
  dot(280, 100, 14, '#f2a33a') +
  dot(217, 66, 24, '#7a5aa8') +
  dot(217, 66, 19, '#ffffff') +
  line('217,52,0 217,66,0 227,72,0', '#3b3348', 3) +
  rect(196, 128, 44, 16, '#8a5a3a', 4) +
  line('218,136 218,152 228,154 229,147', '#d9a441', 5) +
  rect(30, 222, 130, 10, '#8a5a3a', 3) +
  dot(60, 206, 16, '#f2a33a') +
  rect(94, 192, 22, 30, '#4f9a8a', 6) +
  rect(214, 192, 136, 94, '#a9743f', 6) +
  rect(222, 200, 120, 78, '#bfe0f0') +
  shape('230,278,0 232,262 254,254 276,262 278,278,0', '#ffffff') +
  dot(254, 234, 25, '#7a4a35') +
  rect(229, 234, 50, 22, '#7a4a35', 5) +
  dot(254, 239, 18, '#ffd7c2') +
  dot(247, 239, 2.5, '#3b3348') +
  dot(261, 239, 2.5, '#3b3348') +
  line('248,247 254,250 260,247', '#c9455a', 2.5) +
  shape('290,278,0 292,264 311,258 330,264 332,278,0', '#f7f5fb') +
  dot(311, 240, 22, '#f7f5fb') +
  oval(290, 240, 8, 17, '#b9b2c6') +
  oval(332, 240, 8, 17, '#b9b2c6') +
  dot(303, 236, 3, '#3b3348') +
  dot(319, 236, 3, '#3b3348') +
  oval(311, 245, 5, 3.5, '#3b3348') +
  line('304,250 311,254 318,250', '#c9455a', 2.5);
const home = drawing(
  () =>
    `<clipPath id="livingRoom"><rect width="${WIDTH}" height="${HEIGHT}"/></clipPath><g clip-path="url(#livingRoom)">${moved(
      'scale(.6) translate(-10 -205)',
      drawBackdrop('livingRoom').svg(),
    )}${hung}</g>`,
  () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
);
/** Seen through a wide doorway. */
const MIDDLE = [0, 6] as const;
const nightstand = drawProp('nightstand');
/** Both drawers stand open, with room for two things in each. */
const opened = drawing(
  () => {
    const { x, y, width, height } = nightstand.box();
    const hole = (from: number) => rect(x + width * 0.1, y + height * from, width * 0.8, height * 0.33, '#5a3328', 4);
    return nightstand.svg() + hole(0.1) + hole(0.47);
  },
  () => nightstand.box(),
);
/** Pulls the curtain up. */
const cord = drawing(
  () => line('0,-80 0,40', '#a9743f', 7) + dot(0, 52, 20, '#f2a33a') + dot(0, 52, 9, '#f3e3cc'),
  () => ({ x: -40, y: -80, width: 80, height: 160 }),
);
const dog = standee(animal('dog', { mood: 'joy' }), 0.34);

/** Things for the drawers and for behind the curtain, by their numbers: where they go from the middle of the room, and how wide. */
const INSIDE: Readonly<
  Record<number, readonly [art: PropName | typeof dog, at: readonly [number, number], name: string, size: number]>
> = {
  32: ['icon:socks', [-324, -122], '袜子', 38],
  33: ['remote', [-276, -122], '遥控器', 20],
  34: ['slippers', [-324, -166], '拖鞋', 42],
  35: ['icon:bone', [-276, -166], '骨头', 38],
  39: ['icon:cookie', [300, -124], '饼干', 32],
  40: ['piggyBank', [300, -166], '存钱罐', 44],
  43: [dog, [-300, -32], '狗', 84],
};
const walls = shards(home, [6, 6, 6, 6, 6, 6]);
let wall = 0;
const all = Array.from({ length: 43 }, (_, i): Shard => {
  const [what, at] = INSIDE[i + 1] ?? [];
  return what && at ? { art: artOf(what), at } : walls[wall++]!;
});
const pieces = strewn(all, MIDDLE, [-355, -660, 710, 435]).map((part, i): Part => {
  const [, , name, size] = INSIDE[i + 1] ?? [];
  if (!name) return part;
  const where = i + 1 === 43 ? '下滑拉绳，|拖动狗到窗帘后面' : inTurn('下滑打开柜子', toDrag(name, '抽屉'));
  return { ...part, size: size!, tip: where };
});

export default piecesScene({
  id: 29571,
  name: '狗把家拆了',
  title: '把拆成43块的家拼回去',
  levelType: '搞笑',
  view: {
    at: [0, 6],
    width: 460,
    of: { home: picture(home, { at: MIDDLE }), dog: picture(dog, { at: [90, 0], size: 150 }) },
  },
  bubbles: {
    he: { who: 'heSk', at: [125, 250], tail: 'right', mood: 'scared' },
    she: { at: [-60, -150], who: 'sheSk' },
  },
  lines: {
    start: ['he', '狗把家拆了，老婆半小时到'],
    start_2: ['he', '她眼尖，不该见的都得藏好'],
    half: ['he', '它一挠门，我就放它进来了，唉'],
    lfDrawer: ['he', '这个柜子，她天天翻'],
    rgDrawer: ['he', '这边是我的，她从来不翻'],
    pull: ['he', '这帘子，半年没人拉过'],
    found: ['he', '放这儿，她一翻就看见了'],
    lost: ['he', '放这儿，她要用就找不着'],
    seen: ['he', '站这儿，老婆一眼就看见了'],
    before: ['he', '帘子没拉开，站外面不算'],
    shut: ['he', '放不进去，是不是还没打开'],
    '35': ['he', '天天啃的骨头，它咋不认得'],
    '39': ['he', '说好减肥的，这个更得藏'],
    '40': ['he', '这个塞深点，她不知道'],
    '43': ['he', '站这别动，尾巴也别动'],
    win: ['she', '我遛狗回来了，家里真干净'],
    win_2: ['he', '那我放进来的，是谁家的狗'],
  },
  vain: {
    piece43: {
      piece43: ['he', '站这儿，老婆一眼就看见了'],
      piece35: ['he', '它啃了一屋子，早饱了'],
      piece39: ['he', '给它，又是一地渣'],
      brought: ['he', '别给它了，就是它拆的'],
    },
    touchBox_lfDrawer: ['he', '柜子卡住了，使点劲'],
    touchBox_rgDrawer: ['he', '柜子卡住了，使点劲'],
    touchBox_pull: ['he', '这绳子，得使点劲'],
    heSk: ['he', '别拉我，我腿都软了'],
    curtain: ['he', '外头没人，老婆还没到'],
  },
  picture: {
    place: picture(backdrop('room')),
    frame: picture(
      drawing(() => rect(0, 0, WIDTH + 28, HEIGHT + 14, '#b98a5e') + rect(14, 14, WIDTH, HEIGHT, '#f3e3cc')),
      { at: [MIDDLE[0], MIDDLE[1] + 7] },
    ),
    window: picture('window', { at: [-300, 104], size: 140 }),
    heSk: figure(
      person('father', { mood: 'scared', acts: { at_win: { motion: 'wipe', mood: 'shy', view: 'left' } } }),
      {
        at: [295, -185],
        scale: 0.45,
      },
    ),
    lfDrawer: picture(opened, { stands: [-300, -215], size: 136, hidden: true }),
    rgDrawer: picture(opened, { stands: [300, -215], size: 136, hidden: true }),
  },
  boxes: {
    touchBox_lfDrawer: touched('nightstand', { stands: [-300, -215], size: 136 }),
    touchBox_rgDrawer: touched('nightstand', { stands: [300, -215], size: 136 }),
    curtain: picture('curtains', { at: [-304, 50], size: [140, 270] }),
    touchBox_pull: touched(cord, { at: [-218, 110] }),
  },
  pieces,
  answers: 'piece43',
  traces: true,
  front: {
    after_win: group(
      {
        lfShut: picture(nightstand, { stands: [-300, -215], size: 136 }),
        rgShut: picture(nightstand, { stands: [300, -215], size: 136 }),
        sheSk: figure(person('mother', { mood: 'happy' }), { at: [-60, -600], scale: 0.9 }),
        ours: figure(ours, { at: [170, -600], scale: 0.7 }),
      },
      { hidden: true },
    ),
  },
});
