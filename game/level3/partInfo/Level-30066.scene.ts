// A girl floats in a deep pool, and nine gates let the water out. Somebody up there has queued for the diving board all day.

import { dot, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -650;
/** The pool: its surface, and what one gate lets out. */
const TOP = 150;
const LAYER = 63;
const GROUND = TOP - 9 * LAYER;
const WALL = 55;
const hidden = true;
const ELEPHANT_AT = { at: [265, -170], size: 230 } as const;

const swept = { motion: 'scared', mood: 'shocked' } as const;
const girl = person('girl', {
  mood: 'scared',
  slots: { ring: { icon: 'ring-buoy', at: 'chest', size: 230 }, wet: { look: 'wet' } },
  acts: {
    animation: { motion: 'wave', mood: 'scared' },
    while_1: swept,
    while_2: swept,
    while_3: swept,
    while_4: swept,
    at_4: { motion: 'happy', mood: 'happy' },
    at_win: { motion: 'jump', mood: 'joy', hides: ['ring', 'wet'] },
    at_win2: { motion: 'lookAround', mood: 'shocked', hides: ['ring', 'wet'] },
  },
});
const diver = person('man', {
  wears: 'shorts',
  color: 'blue',
  hair: 'none',
  mood: 'bored',
  slots: { goggles: { look: 'glasses' }, cap: { look: 'beanieHat', color: 'yellow' } },
  acts: {
    animation: 'crossArms',
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win2: { motion: 'argue', mood: 'angry' },
  },
});

const [WIDE, HIGH] = [350, 9 * LAYER];
const tiles = drawing(
  () =>
    rect(0, 0, WIDE, HIGH + 20, '#cdeaf2') +
    repeat(11, i => rect(0, i * 54, WIDE, 5, '#ffffff')) +
    repeat(7, i => rect(i * 58, 0, 5, HIGH + 20, '#ffffff')) +
    rect(0, HIGH, WIDE, 20, '#8fb9cc'),
  () => ({ x: 0, y: 0, width: WIDE, height: HIGH + 20 }),
);
/** Where she can stand when the water is low enough. */
const ledge = drawing(
  () => rect(0, 0, 230, 28, '#8fb9cc', 6) + rect(0, 0, 230, 9, '#ffffff', 4),
  () => ({ x: 0, y: 0, width: 230, height: 28 }),
);
const panel = drawing(
  () =>
    rect(0, 0, 116, LAYER, '#5d6b8c', 6) +
    rect(4, 4, 108, LAYER - 8, '#8d9bbb', 5) +
    [12, 104].map(x => dot(x, 14, 4, '#5d6b8c') + dot(x, LAYER - 14, 4, '#5d6b8c')).join(''),
  () => ({ x: 0, y: 0, width: 116, height: LAYER }),
);

/** Somebody waits on it, whatever becomes of the gates. */
const tower = drawing(
  () =>
    [76, 94].map(x => rect(x, 8, 6, HIGH - 8, '#b9c4d6')).join('') +
    repeat(15, i => rect(76, 40 + i * 36, 24, 5, '#b9c4d6')) +
    rect(0, 0, 104, 10, '#ff8a5c', 4),
  () => ({ x: 0, y: 0, width: 104, height: HIGH }),
);

const [ELEPHANT, GREY] = [drawProp('icon:elephant'), '#9b9b9b'];
const elephant = (isTrunkUp: boolean) =>
  drawing(
    () =>
      isTrunkUp
        ? path('M-178 -455Q-276 -455 -276 -350V-200H-138V-455Z', GREY) +
          path('M-230 -280Q-362 -260 -352 -470', 'none', `stroke="${GREY}" stroke-width="64" stroke-linecap="round"`) +
          `<svg x="-217" y="-458" width="495" height="458" viewBox="-217 -458 495 458">${ELEPHANT.svg()}</svg>`
        : ELEPHANT.svg(),
    () => ({ x: -394, y: -514, width: 672, height: 514 }),
  );

/** A gate, and on it who or what keeps it shut. */
const gate = (n: number, keeper: Parameters<typeof picture>[0] | string) =>
  area(
    [116, LAYER],
    { at: [WALL, TOP - (n - 0.5) * LAYER] },
    {
      panel: picture(panel),
      keeper:
        typeof keeper === 'string' && keeper.startsWith('字')
          ? words(keeper.slice(1), { letters: 32, color: '#ffffff', rim: '#4a3558', rimWidth: 8 })
          : picture(keeper as Parameters<typeof picture>[0], { at: [0, 0], size: 54 }),
    },
  );
const over = (n: number, what: Parameters<typeof picture>[0], size = 90) =>
  picture(what, {
    at: [WALL + 10, TOP - (n - 0.5) * LAYER],
    size,
    hidden,
    has: [component('NodeAnimation', { size: 8, seconds: 0.6 })],
  });

export default partInfoScene({
  id: 30066,
  name: '九道水闸快打开',
  title: '打开九道水闸，放掉水',
  loses: {},
  levelType: '动脑',
  view: { at: [-20, 150], width: 650 },
  bubbles: {
    talk1: { at: [-170, 240], who: 'nvSk' },
    talk2: { at: [-170, 15], who: 'nvSk' },
    talk3: { at: [95, 300], who: 'diverSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '快点救救我', 1],
    win: ['talk2', '谢谢你好心人', 1.5],
    win2: ['talk3', '水呢，轮到我跳了'],
    dirty: ['talk1', '马说苹果没洗，丢给我洗'],
    washed: ['talk1', '泡过泳池水，算洗过了'],
    diver: ['talk3', '别催，我在排队跳水'],
    early: ['talk1', '从上往下开，一道一道来'],
    turn: ['talk1', '就是这道，啥能打开它'],
    trunk: ['talk1', '鼻子垂着，够不着花生'],
  },
  ownCues: ['rolled'],
  vain: {
    diverSk: 'diver',
    nvSk: { brought: ['talk1', '别给我，拿去开闸'] },
    apple1Box: 'dirty',
    before_rolled: { door1: { else: ['talk1', '钥匙应该在垫子底下，老地方'] } },
    before_2: { radioNode: ['talk1', '没信号，按住它别撒手'] },
    before_3: { sunBox: ['talk1', '太阳打瞌睡呢，得敲两下'] },
    before_5: { noseBox: 'trunk', elephant: 'trunk' },
    after_rolled: { door1: 'turn' },
    after_1: { door2: 'turn' },
    after_2: { door3: 'turn' },
    after_3: { apple1Box: 'dirty', door4: 'turn' },
    after_4: { door5: 'turn' },
    after_5: { door6: 'turn' },
    after_6: { door7: 'turn' },
    after_7: { door8: 'turn' },
    after_8: { door9: 'turn', else: ['talk1', '就剩最底下这道了'] },
    else: 'early',
  },
  steps: [
    { id: 1, tips: '上滑垫子，|拖动钥匙到第一道水闸', says: ['talk1', '钥匙压垫子下，谁家都一样'] },
    { id: 2, after: 1, tips: '长按收音机', says: ['talk1', '有信号了，先听个天气'] },
    { id: 3, after: 2, tips: '双击太阳', says: ['talk1', '向日葵抬头，闸也抬头了'] },
    { id: 4, after: 3, tips: '拖动苹果给女孩洗，|拖动苹果到第四道水闸', says: ['talk1', '马吃饱了，门也不顶了'] },
    { id: 5, after: 4, tips: '上滑大象的鼻子', says: ['talk1', '大象一抬鼻子，省十个人'] },
    { id: 6, after: 5, tips: '拖动手机到第六道水闸', says: ['talk1', '扫一下三块，放水还收费'] },
    { id: 7, after: 6, tips: '拖动西瓜到第七道水闸', says: ['talk1', '它连瓜带闸一起啃了'] },
    { id: 8, after: 7, tips: '拖动小鸟到第八道水闸', says: ['talk1', '虫子没了，螺丝也松了'] },
    { id: 9, after: 8, tips: '拖动柱子到第九道水闸', says: ['talk1', '顶住，最后一口水了'] },
  ],
  game: {
    place: picture(backdrop('seaside', 'sunless')),
    cloud: picture('cloud', { at: [-185, 185], size: 160 }), // before the palm of the beach
    pool: picture(tiles, { at: [WALL - 233, (TOP + GROUND) / 2 - 10] }),
    ledge: picture(ledge, { at: [-228, TOP - 140 - 4 * LAYER - 14] }),
    nvSk: figure(girl, { at: [-170, TOP - 140], scale: 0.62 }),
    basin: window(
      [WIDE, HIGH + 40],
      { water: picture('flood', { at: [0, HIGH / 2], anchor: [0.5, 1], size: [700, 720] }) },
      { at: [WALL - 233, (TOP + GROUND) / 2 + 20] },
    ),
    headNode: area([220, 170], { at: [-170, TOP] }),
    splash: picture('splash', { at: [-170, TOP + 10], size: 160, hidden }),
    doorRoot: group({
      door1: gate(1, 'icon:locked'),
      door2: gate(2, 'icon:satellite-antenna'),
      door3: gate(3, 'icon:sunflower'),
      door4: gate(4, 'icon:horse-face'),
      door5: gate(5, 'icon:peanuts'),
      door6: gate(6, '字扫码'),
      door7: gate(7, 'icon:pig-face'),
      door8: gate(8, 'icon:worm'),
      door9: gate(9, '字顶住'),
    }),
    waterSk: picture('splash', { at: [WALL + 100, 0], size: 150, hidden }),
    opener1: over(1, 'icon:old-key'),
    opener2: over(2, 'notes'),
    opener3: over(3, 'rays', 130),
    opener4: over(4, 'icon:red-apple'),
    opener5: picture('icon:peanuts', { at: [165, -65], size: 60, hidden }),
    opener6: over(6, 'icon:mobile-phone'),
    opener7: over(7, 'icon:watermelon'),
    opener8: over(8, 'icon:bird'),
    opener9: over(9, 'stonePillar', 40),
    tower: picture(tower, { at: [WALL + 50, (TOP + GROUND) / 2] }),
    diverSk: figure(diver, { at: [95, TOP], scale: 0.28 }),
    elephant: picture(elephant(false), ELEPHANT_AT),
    trunkUp: picture(elephant(true), { ...ELEPHANT_AT, hidden }),
    bird1Sk: figure(moving({ bird: 'icon:bird' }, { animation: 'hop' }), { at: [300, -108], scale: 0.8 }),
  },
  boxes: {
    sunBox: touched('icon:sun', { at: [290, 200], size: 120 }),
    apple1Box: carried('icon:red-apple', { stands: [240, -430], size: 84 }),
    apple2Box: carried('icon:red-apple', { stands: [240, -430], size: 90, hidden }),
    birdBox: carried(undefined, { at: [300, -58], size: [110, 110] }),
    noseBox: touched([110, 130], { at: [230, -200] }),
    bodyBox: touched('carpet', { at: [-285, -600], size: 175 }),
    keyBox: carried('icon:old-key', { at: [-290, -590], size: 90, hidden }),
    radioNode: touched('icon:radio', { stands: [-120, FLOOR], size: 110 }),
    phoneBox: carried('icon:mobile-phone', { stands: [0, FLOOR], size: 90 }),
    waterMelonBox: carried('icon:watermelon', { stands: [120, FLOOR], size: 115 }),
    pillarBox: carried('stonePillar', { at: [270, -575], size: 60, reach: [100, 150] }),
  },
});
