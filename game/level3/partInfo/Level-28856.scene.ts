// Two removal men and a sofa that doesn't fit through the door. Butter helps, and it goes in, and out at the window. It was the old one anyway; the new one stands below.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

/**
 * Everybody's feet are at this height, and heights grow upwards. The sofa stands 19 higher, at
 * -426.
 */
const FLOOR = -445;
/**
 * Lets an options object say just hidden. The open window and the cat start that way, while
 * before_11 and before_8 are on show.
 */
const hidden = true;
/**
 * A strip 24 wide, with a see-through black band over its last 5 as shade. It is placed at x -196,
 * which is also the right edge of the hallway when that is centred on its place: -364 + 336 / 2 =
 * -196. Move one and the other has to follow.
 */
const wall = drawing(
  () => rect(0, 0, 24, 900, '#c9b3a4') + rect(19, 0, 5, 900, '#00000022'),
  () => ({ x: 0, y: 0, width: 24, height: 900 }),
);

/**
 * The keys of acts follow the step ids and the names of the lines. He runs at 5, when his soles
 * are buttered, talks at win2, which is his own line, and covers his eyes at win4, when the crash
 * is heard.
 */
const pusher = person('worker', {
  mood: 'sad',
  acts: {
    animation: { motion: 'push', mood: 'sad' },
    at_5: { motion: 'run', mood: 'shocked' },
    at_win2: { motion: 'talk', mood: 'worried' },
    at_win4: { motion: 'coverEyes', mood: 'shocked' },
  },
});
/**
 * His dizzy pull belongs to step 6, the butter handed to him. He stands in zu with the other man
 * and the tail, so one glide of that group takes all three along.
 */
const puller = person('worker', {
  color: 'green',
  hair: 'spiky',
  mood: 'angry',
  acts: { animation: { motion: 'pull', mood: 'angry' }, at_6: { motion: 'pull', mood: 'dizzy' }, at_win: 'still' },
});
/**
 * Step 10 is her own butter. She waves while she says win, and at win4 she freezes, because what
 * has been hit is her new sofa.
 */
const lady = person('woman', {
  hair: 'bob',
  color: 'purple',
  mood: 'bored',
  acts: {
    animation: { motion: 'crossArms', mood: 'bored' },
    at_10: { motion: 'clap', mood: 'love' },
    at_win: { motion: 'wave', mood: 'happy' },
    at_win4: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * Ids 1 to 10 are the butter, one area each, which is why the tray counts ten. 11 and 12 are the
 * two ends of the same swipe and have no area. The level moves the sofa by 9 for each piece, so it
 * goes from -150 to -60 before it flies, and areas 2, 3, 5, 6 and 8 move with it. The other five
 * lie on things that stay. The cat stands outside zu for the same reason: it is out from under the
 * sofa and keeps its place.
 */
export default trayScene({
  id: 28856,
  name: '两个男人一扇门',
  title: '沙发卡住了，抹十块黄油',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -200], width: 750 },
  bubbles: {
    talk1: { at: [-290, -75], voice: 'man' },
    talk2: { at: [235, -20], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '沙发进不来，也出不去'],
    start2: ['talk2', '我冰箱里有黄油，管够'],
    start3: ['talk1', '没抹够别硬推，一推就卡死'],
    win: ['talk2', '飞了就飞了，旧的本来要扔'],
    win2: ['talk1', '那新沙发呢'],
    win3: ['talk2', '在楼下，就这扇窗底下'],
    win4: ['', '楼下：咣当'],
  },
  sounds: { fly: { sound: 'crash' } },
  tray: { what: 'icon:butter', count: 10, size: 96 },
  steps: [
    {
      id: 1,
      tips: '拖动黄油到门框',
      says: '门框滑了，进来半寸',
      speaks: [-290, -75],
      area: [110, 130, { at: [-196, 30] }],
    },
    {
      id: 2,
      tips: '拖动黄油到沙发扶手',
      says: '扶手滑得扶不住，叫滑手',
      speaks: [-290, -75],
      area: [90, 130, { at: [-60, -350] }],
    },
    {
      id: 3,
      tips: '拖动黄油到沙发垫',
      says: '坐垫抹油，坐下就站起来了',
      speaks: [-290, -75],
      area: [130, 130, { at: [-180, -350] }],
    },
    {
      id: 4,
      tips: '拖动黄油到地板',
      says: '冬天不用去溜冰场了',
      speaks: [235, -20],
      voice: 'woman',
      area: [110, 70, { at: [120, -440] }],
    },
    {
      id: 5,
      tips: '拖动黄油到外面师傅的脚底',
      says: '脚底抹油，我真想溜了',
      speaks: [-290, -75],
      area: [110, 90, { at: [-320, -430] }],
    },
    {
      id: 6,
      tips: '拖动黄油给屋里的师傅',
      says: '手滑了，工钱可别滑',
      speaks: [50, -75],
      area: [110, 200, { at: [50, -210] }],
    },
    {
      id: 7,
      tips: '拖动黄油到门铃',
      says: '门铃按下去，弹不回来了',
      speaks: [-290, -75],
      area: [100, 100, { at: [-310, 40] }],
    },
    {
      id: 8,
      tips: '拖动黄油到沙发底下的尾巴',
      says: '猫滑出来了，是它在拽',
      speaks: [235, -20],
      voice: 'woman',
      area: [100, 70, { at: [-110, -440] }],
    },
    {
      id: 9,
      tips: '拖动黄油到窗台',
      says: '窗台也抹，我爱干净',
      speaks: [235, -20],
      voice: 'woman',
      area: [180, 110, { at: [150, 100] }],
    },
    {
      id: 10,
      tips: '拖动黄油给女孩',
      says: '嘴上抹点油，师傅你真帅',
      speaks: [235, -20],
      voice: 'woman',
      area: [120, 200, { at: [240, -190] }],
    },
    { id: 11, tips: '右滑沙发', says: '老板娘，沙发飞出去了', speaks: [-290, -75] },
    {
      id: 12,
      tips: '',
      says: '咔，这下彻底卡死了',
      speaks: [-290, -75],
      errorTips: '您已游戏失败，抹完黄油才能右滑沙发',
    },
  ],
  game: {
    room: picture(backdrop('room'), { tint: '#ffeede' }),
    outside: window([336, 2400], { hall: picture(backdrop('hallway'), { at: [-90, 0] }) }, { at: [-364, 0] }),
    wall: picture(wall, { at: [-196, 480] }),
    bell: picture('bicycleBell', { at: [-310, 40], size: 70 }),
    before_11: picture('window', { at: [150, 130], size: 210 }),
    after_11: picture(drawProp('window', { open: 1 }), { at: [150, 130], size: 210, hidden }),
    zu: group({
      pusher: figure(pusher, { at: [-325, FLOOR], scale: 0.76 }),
      puller: figure(puller, { at: [50, FLOOR], scale: 0.76 }),
      before_8: picture('furTail', { at: [-110, -430], size: 70, angle: 60 }),
    }),
    after_8: figure(animal('cat', { mood: 'shocked', acts: { at_win: { motion: 'scared', mood: 'scared' } } }), {
      at: [130, FLOOR],
      scale: 0.42,
      hidden,
    }),
    lady: figure(lady, { at: [240, FLOOR], scale: 0.8 }),
  },
  boxes: { shafa: touched('sofa', { stands: [-150, FLOOR + 19], scale: 0.8 }) },
});
