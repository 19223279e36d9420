// His mother-in-law should have been here long ago, and he can't repair a thing. So every fault of the room becomes a
// luxury. The lamp flickers whatever he pays, as long as the mouse has its wire between the teeth. The poster giggles at each: she sits behind the hole in the wall, and knows them all. This is the room where
// her own husband told them to her.

import { line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import { ceiling, renovationScene } from './renovation.scene.ts';

const FLOOR = -445;

const waterfall = drawing(
  () =>
    rect(-70, 0, 140, 190, '#6fc0f2', 14) +
    repeat(6, i => rect(-60 + i * 21, 8 + (i % 3) * 16, 8, 150 - (i % 2) * 40, i % 2 ? '#ffffff' : '#bfe6ff', 4)) +
    repeat(6, i => oval(-75 + i * 30, 190 - (i % 2) * 10, 24, 18, '#ffffff')),
);

const hammock = drawing(
  () =>
    shape('-100,0,0 -60,40 0,54 60,40 100,0,0 60,14 0,20 -60,14', '#e08a3c') +
    [-60, -20, 20, 60].map(x => line(`${x - 12},20 ${x + 8},46`, '#8a5230', 4)).join('') +
    line('-100,0 -128,-34', '#8a5230', 6) +
    line('100,0 128,-34', '#8a5230', 6),
);
/** Where the bricks have come out. */
const gap = drawing(
  () =>
    shape(
      '-88,-34,0 -52,-66,0 -6,-52,0 40,-70,0 90,-30,0 76,18,0 92,50,0 30,66,0 -24,54,0 -70,68,0 -94,22,0',
      '#c98d6e',
    ) +
    shape(
      '-68,-26,0 -40,-48,0 0,-36,0 38,-50,0 68,-22,0 58,16,0 66,38,0 24,48,0 -22,38,0 -56,48,0 -72,18,0',
      '#3a2a4d',
    ) +
    [
      [-82, -20],
      [58, 30],
      [46, -58],
      [-60, 50],
    ]
      .map(([x, y]) => rect(x!, y!, 26, 11, '#e0ab8b', 2))
      .join(''),
);
/** One of its legs lies under it. */
const lameTable = drawing(
  () =>
    [-60, 46].map(x => rect(x, -52, 12, 40, '#7a4828', 2)).join('') +
    rect(76, -52, 15, 52, '#9a5f34', 2) +
    shape('-86,-52,0 -71,-52,0 -71,-34,0 -76,-40,0 -80,-30,0 -86,-38,0', '#9a5f34') +
    line('-92,-6 -46,-8', '#9a5f34', 13) +
    shape('-92,-64,0 -64,-94,0 68,-94,0 96,-64,0', '#d9975a') +
    rect(-92, -66, 188, 15, '#b5713c', 3),
);
/** What it stands on, now that it is art. */
const plinth = drawing(() => rect(-80, -44, 160, 44, '#fffaf0', 4) + rect(-88, -50, 176, 12, '#ffcf4a', 4));
/** The evening outside, where a pane should be. */
const outside = drawing(() => rect(-60, -75, 120, 150, '#6f83b8') + oval(22, 34, 12, 12, '#ffeaa8'));
/** What is left of the panes. */
const shards = drawing(() =>
  [
    '-50,-60,0 -8,-60,0 -24,-42,0 -30,-46,0 -36,-14,0 -50,-22,0',
    '50,-60,0 50,-14,0 38,-30,0 30,-48,0 14,-60,0',
    '-50,60,0 -50,16,0 -38,34,0 -24,38,0 -12,60,0',
    '50,60,0 16,60,0 26,42,0 38,46,0 50,8,0',
  ]
    .map(shard => shape(shard, '#d9efff'))
    .join(''),
);
/** The living room next door, seen through the wall. */
const arch = drawing(() => rect(-95, -85, 190, 170, '#ffb627', 34) + rect(-80, -71, 160, 156, '#fbe3c2', 26));

const tenant = person('man', {
  wears: 'casual',
  color: 'sky',
  mood: 'worried',
  acts: {
    while_start: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'still', mood: 'shy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
const landlord = person('boss', {
  wears: 'casual',
  color: 'brown',
  slots: { keys: { icon: 'key', at: 'handLeft', size: 80 } },
  acts: { at_9: { motion: 'dance', mood: 'love' } },
});
const guest = person('oldWoman', { color: 'wine', mood: 'joy', acts: { animation: 'wave' } });
const mother = person('oldWoman', {
  color: 'wine',
  mood: 'smug',
  acts: { at_win: 'point', at_win2: { motion: 'still', mood: 'love' } },
});

const giggle = (text: string) =>
  words(text, { letters: 34, color: '#b3273e', rim: '#ffffff' }, { at: [-48, 44], angle: 12 });

/** From the lamp along the ceiling and down to whoever gnaws at it. */
const wire = drawing(
  () => line('170,-300,0 170,-318,0 98,-318,0 98,405,0 76,428,0', '#3a2a4d', 6),
  () => ({ x: 70, y: -330, width: 110, height: 770 }),
);

const flickers = (size: number) => component('NodeAnimation', { motion: 'fade', size, seconds: 0.5 });

export default renovationScene({
  id: 24553,
  name: '破屋变豪宅',
  title: '把破屋变成豪宅',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-60, -30], who: 'mainSk' },
    talk2: { at: [290, 10], who: 'landlord', tail: 'right' },
    talk3: { at: [120, -45], who: 'new_win', tail: 'right' },
  },
  lines: {
    start: ['talk1', '丈母娘上楼半天了，咋还没敲门'],
    start2: ['talk2', '我是房东，装太好我就收回来'],
    not_7: ['talk1', '换过八个灯泡了，照样闪'],
    win: ['talk3', '你老丈人当年也管漏雨叫瀑布'],
    win2: ['talk3', '我一听，就嫁了'],
    win3: ['talk2', '就是这间，漏到现在没修过'],
  },
  vain: {
    mainSk: { brought: ['talk1', '别给我，丈母娘只看房子'] },
    poster: { gold: ['talk1', '海报又没坏，就是老盯着我'], else: ['talk1', '这海报刚才眨眼了'] },
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  behind: {
    room: picture(backdrop('room')),
    ceiling: ceiling(300),
    wire: picture(wire, { at: [125, -55] }),
  },
  spots: [
    {
      id: 1,
      tips: '拖动钱到漏水的天花板',
      at: [-200, 240],
      reach: [170, 170],
      was: ['leak', 130],
      becomes: group({
        water: picture(waterfall, { at: [-200, 240], size: 180 }),
        fish: picture('icon:tropical-fish', { at: [-190, 215], size: 70 }),
      }),
      says: ['talk1', '这不叫漏雨，叫室内瀑布'],
    },
    {
      id: 2,
      tips: '拖动钱到没玻璃的窗户',
      at: [20, 200],
      reach: [170, 170],
      was: group({
        sky: picture(outside, { at: [20, 200], size: 138 }),
        shards: picture(shards, { at: [20, 200], size: 110 }),
        bare: picture('windowFrame', { at: [20, 200], size: 150 }),
      }),
      becomes: group({
        evening: picture(outside, { at: [20, 200], size: 138 }),
        frame: picture('windowFrame', { at: [20, 200], size: 150 }),
        wind: picture('wind', { at: [10, 185], size: 90 }),
        blown: picture(drawProp('curtains', { open: 1, color: 'gold' }), { at: [20, 200], size: 190 }),
      }),
      says: ['talk1', '中央空调，不插电的'],
    },
    {
      id: 3,
      tips: '拖动钱到歪地板',
      stands: [-270, FLOOR],
      reach: [150, 110],
      was: ['plank', 150],
      becomes: ['icon:playground-slide', 170],
      says: ['talk1', '从卧室滑到厨房，不用走'],
    },
    {
      id: 4,
      tips: '拖动钱到蜘蛛网',
      at: [285, 180],
      was: ['icon:spider-web', 110],
      becomes: [hammock, 150],
      says: ['talk1', '纯手工吊床，设计师还住这'],
    },
    {
      id: 5,
      tips: '拖动钱给老鼠',
      stands: [40, FLOOR - 15],
      reach: [110, 110],
      was: ['mouse', 80],
      becomes: group({
        mouse: picture('mouse', { stands: [40, FLOOR - 15], size: 100 }),
        hat: picture('icon:top-hat', { at: [66, FLOOR + 64], size: 44 }),
      }),
      says: ['talk1', '这是管家，从没请过假'],
    },
    {
      id: 6,
      tips: '拖动钱到缺腿的桌子',
      stands: [150, FLOOR + 10],
      reach: [150, 150],
      was: picture(lameTable, { stands: [150, FLOOR + 10], size: 150 }),
      becomes: group({
        plinth: picture(plinth, { stands: [150, FLOOR + 10], size: 150 }),
        table: picture(lameTable, { stands: [150, FLOOR + 52], size: 120 }),
        shine: picture('sparkles', { at: [205, FLOOR + 120], size: 60 }),
      }),
      says: ['talk1', '少条腿，那是艺术'],
    },
    {
      id: 7,
      tips: '拖动钱到闪烁的灯泡',
      at: [170, 270],
      reach: [110, 120],
      was: group({
        shine: picture('glow', { at: [170, 258], size: 150, has: [flickers(100)] }),
        bulb: picture('icon:light-bulb', { at: [170, 264], size: 70, angle: 180, has: [flickers(50)] }),
      }),
      becomes: ['icon:mirror-ball', 110],
      says: ['talk1', '管家接的线，闪得能跳舞'],
    },
    {
      id: 8,
      tips: '下滑海报，|拖动钱到墙洞',
      at: [190, 60],
      reach: [190, 180],
      hidden: true,
      was: group({
        gap: picture(gap, { at: [190, 60], size: 170 }),
        stare: picture('icon:eyes', { at: [190, 70], size: 46 }),
      }),
      becomes: group({
        arch: picture(arch, { at: [190, 60], size: 190 }),
        before_win: figure(guest, { at: [190, -12], scale: 0.27 }),
        seat: picture('sofa', { stands: [190, -22], size: 130 }),
      }),
      says: ['talk1', '妈，您走错门了？那全听见了？'],
    },
    {
      id: 9,
      errorTips: '您已游戏失败，不能拖动钱给房东',
      at: [300, -195],
      reach: [130, 200], // not his legs, which stand beside the table
      says: ['talk2', '原来你有钱，房租翻十倍'],
    },
  ],
  body: {
    poster: touched(
      'poster',
      { at: [190, 60], size: 180 },
      {
        peeps: picture('icon:eyes', { at: [0, 10], size: 46 }),
        after_2: group({ before_5: giggle('噗') }, { hidden: true }),
        after_5: group({ laughter: giggle('哈哈') }, { hidden: true }),
      },
    ),
    before_5: picture('icon:high-voltage', { at: [66, FLOOR + 88], size: 54 }),
    landlord: figure(landlord, { at: [295, FLOOR], scale: 0.76 }),
    mainSk: figure(tenant, { at: [-80, FLOOR], scale: 0.8 }),
    new_win: figure(mother, { at: [110, FLOOR - 5], scale: [-0.76, 0.76], hidden: true }),
  },
});
