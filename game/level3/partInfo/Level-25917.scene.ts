// A girl has thieves at home and calls the police. Ten of them come out, and one has watered her plants.

import { path } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, somebody, touched } from './partInfo.scene.ts';

const WALL = -270;
const WARDROBE = { stands: [-280, WALL + 74], scale: 0.66 } as const;
const CURTAINS = { at: [-95, 110], size: [190, 270] } as const;
const DOOR = { stands: [90, WALL + 61], scale: 0.72 } as const;
const FRIDGE = { stands: [285, WALL + 60], scale: 0.72 } as const;
const TABLE = { stands: [130, -500], size: 250 } as const;
const FLOOR = [-50, -370] as const;
const HOLE = [187, -205] as const;

/** Between two boards, as one sees a floor. */
const gapInFloor = drawing(
  () =>
    path('M0 20L34 8L52 16L88 4L108 14L150 6L128 26L104 22L76 34L50 24L22 32Z', '#4a3040') +
    path('M52 16L60 4M104 22L118 36', 'none', 'stroke="#4a3040" stroke-width="5"'),
  () => ({ x: 0, y: 0, width: 150, height: 38 }),
);
/** As mice have it, above the skirting board. */
const mouseHole = drawing(
  () =>
    path('M0 70V40A40 40 0 0 1 80 40V70Z', '#4a3040') +
    path('M0 70V40A40 40 0 0 1 80 40V70', 'none', 'stroke="#b98a78" stroke-width="7"'),
  () => ({ x: -4, y: -4, width: 88, height: 76 }),
);
const thief = person('thief', { mood: 'worried', acts: { hides: 'scared' } });
const upright = (at: readonly [number, number], hidden = true) =>
  somebody(thief, { at, size: [110, 190], scale: 0.36, hidden });
const asLamp = person('thief', { mood: 'smug', slots: { hat: { icon: 'draw:ceilingLamp', at: 'head', size: 210 } } });
const crawls = person('thief', { pose: 'crawl', mood: 'hungry' });
const crouches = person('thief', { pose: 'crouch', mood: 'worried' });

const CAUGHT = portrait(person('thief', { mood: 'cry' }), '#b8c7e8');
const caught = (number: number) => picture(CAUGHT, { at: [(number - 5.5) * 73, -617], size: 68 });

export default partInfoScene({
  id: 25917,
  name: '屋里有十个贼',
  title: '抓住屋里的十个贼',
  closes: 'plants',
  levelType: '找茬',
  view: { at: [0, -420], width: 750 },
  bubbles: {
    talk1: { at: [0, -570], who: 'anybody' },
    talk2: { at: [-300, -300], who: 'girl' },
  },
  lines: {
    '11': ['talk2', '警官快看，家里进贼了', 2],
    '12': ['talk2', '谢谢警官，终于清静了', 2],
    plants: ['talk2', '就是以后没人浇花了'],
    floor: ['talk2', '地板老响，缝太细，手指夹不出来'],
    hole: ['talk2', '洞里有人咽口水'],
    plant: ['talk2', '仨月没浇水，它咋还这么绿'],
  },
  vain: {
    before_3: { plantBox: 'plant', thief3Sk: 'plant' },
    floorNode: 'floor',
    holdNode: 'hole',
    girl: { brought: ['talk2', '我不饿，先抓贼'], else: ['talk2', '别看我，看贼呀'] },
  },
  steps: [
    { id: 1, tips: '点击头顶灯罩的贼', says: ['talk1', '我是灯，今天停电'] },
    { id: 2, tips: '点击墙上的画像', says: ['talk1', '我是这家的太爷爷'] },
    { id: 3, tips: '滑开花盆，|点击花盆后面的贼', says: ['talk1', '我就是来浇花的'] },
    { id: 4, tips: '左滑打开冰箱，|点击冰箱里的贼', says: ['talk1', '快关门，开着多费电'] },
    { id: 5, tips: '双击打开衣柜，|点击衣柜里的贼', says: ['talk1', '我是买柜子送的'] },
    { id: 6, tips: '上滑桌布，|点击桌下的贼', says: ['talk1', '嘘，我当你是房东'] },
    { id: 7, tips: '左滑窗帘，|点击窗帘后面的贼', says: ['talk1', '拉上，我在等天黑'] },
    { id: 8, tips: '拖动筷子到地板缝，|点击钻出来的贼', says: ['talk1', '楼下偷完了，上来看看'] },
    { id: 9, tips: '右滑打开门，|点击门口的贼', says: ['talk1', '前面还有几位，我排队'] },
    { id: 10, tips: '拖动奶酪到墙洞，|点击爬出来的贼', says: ['talk1', '我属鼠，闻不得这个'] },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    window: picture('window', { at: [-95, 120], size: 160 }),
    curtain1: picture(drawProp('curtains', { color: 'green' }), CURTAINS),
    curtain2: picture(drawProp('curtains', { open: 1, color: 'green' }), { ...CURTAINS, hidden: true }),
    cabinet1: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden: true }),
    cabinet: picture('wardrobe', WARDROBE),
    door1: picture('door', DOOR),
    door2: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    refrigerator1: picture('fridge', FRIDGE),
    refrigerator2: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, hidden: true }),
    hole: picture(mouseHole, { at: HOLE, size: 72 }),
    holdNode: area([120, 120], { at: HOLE }),
    cheese: picture('icon:cheese-wedge', { at: [HOLE[0], HOLE[1] - 58], size: 54, hidden: true }),
    crack: picture(gapInFloor, { at: FLOOR, size: 130 }),
    floorNode: area([140, 110], { at: FLOOR }),
    floorSk: figure(moving({ chopsticks: 'icon:chopsticks' }, { animation: 'still', animation2: 'pluck' }), {
      at: FLOOR,
      scale: 0.9,
      hidden: true,
    }),
    pit: picture('icon:hole', { at: FLOOR, size: [160, 90], hidden: true }),
    desk2: picture('table', TABLE),
    thief3Sk: figure(crouches, { at: [290, -575], scale: 0.46 }),
    girl: figure(
      person('girl', {
        mood: 'scared',
        acts: { calm: { motion: 'happy', mood: 'joy' } },
      }),
      { at: [-300, -560], scale: 0.5 },
    ),
    officer: figure(person('policeman'), { at: [-180, -560], scale: 0.5 }),
    itemRoot: results(Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, caught(i + 1)]))),
  },
  boxes: {
    thief2Box: touched(portrait(person('thief', { mood: 'neutral' }), '#d9c39a'), { at: [195, 150], size: 105 }),
    thief5Box: upright([-280, -105]),
    thief7Box: somebody(crouches, { at: [-95, 110], size: [130, 130], scale: 0.34, hidden: true }),
    thief9Box: upright([90, -115]),
    thief4Box: upright([285, -115]),
    thief1Box: somebody(asLamp, { at: [5, -165], size: [90, 220], scale: 0.4 }),
    thief8Box: upright([FLOOR[0], FLOOR[1] + 90]),
    thief10Box: somebody(crawls, { at: [HOLE[0], HOLE[1] - 88], size: [170, 110], scale: 0.4, hidden: true }),
    thief6Box: somebody(crouches, { at: [130, -450], size: [130, 130], scale: 0.28, hidden: true }),
    thief3Box: touched([150, 170], { at: [290, -490], hidden: true }),
    cabinetBox: touched([180, 300], { at: [-280, -95] }),
    curtainBox: touched([190, 270], { at: [-95, 110] }),
    doorBox: touched([140, 300], { at: [90, -95] }),
    refrigeratorBox: touched([140, 300], { at: [285, -95] }),
    deskBox: touched('tablecloth', { at: [130, -425], size: [232, 130] }),
    plantBox: carried('plant', { stands: [290, -580], size: 150 }),
    chopsticksBox: carried('icon:chopsticks', { at: [70, -325], size: 90 }),
    cheeseBox: carried('icon:cheese-wedge', { at: [175, -330], size: 80 }),
  },
});
