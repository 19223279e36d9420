// An old robot has rust on her face, and outside somebody buys up scrap.
// When everything runs like new, she shows him that her legs do, too.

import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, landing, touched, trayScene } from './partInfo.scene.ts';

const FLOOR = -445;
const LAMP = { stands: [195, -232], size: 100 } as const;
const CHEST = { stands: [305, -235], size: 140 } as const;
const runs = (motion: 'beat' | 'float' | 'swing') => [component('NodeAnimation', { motion, size: 6, seconds: 0.8 })];

const rust = (dx: number, dy: number, size: number, hidden = false) =>
  ({ icon: 'draw:stain', color: 'brown', at: 'face', size, dx, dy, z: 100, hidden }) as const;
/** Her head before it is as good as new: faded, and with hardly any light in its eyes. */
const NEW_HEAD = drawProp('icon:robot');
const FADED = { f8312f: '9a7668', ffb02e: 'a8957a', cdc4d6: 'a89c96', '00a6ed': '557487' } as const;
const oldHead = drawing(
  () => Object.entries(FADED).reduce((svg, [bright, dull]) => svg.replaceAll(`#${bright}`, `#${dull}`), NEW_HEAD.svg()),
  () => NEW_HEAD.box(),
);
const robot = person('oldWoman', {
  hair: 'none',
  skin: 'blue',
  wears: 'nothing',
  slots: {
    before_10: { wear: 'raggedDress' },
    after_10: { wear: 'maid', hidden: true },
    head: { icon: NEW_HEAD, at: 'face', size: 172, z: 98 },
    oldHead: { icon: oldHead, at: 'face', size: 172, z: 98 },
    after_11: { icon: 'satellite-antenna', at: 'head', size: 100, z: 101, hidden: true },
    after_12: { icon: 'sparkles', at: 'chest', size: 90, z: 99, hidden: true },
    rust1: rust(-38, 30, 56),
    rust2: rust(40, -4, 62, true),
    rust3: rust(4, 46, 70, true),
  },
  acts: {
    right: 'happy',
    at_lose: { motion: 'scared', mood: 'scared' },
    kicks: { motion: 'kick', view: 'left' },
    rests: 'handsOnHips',
  },
});
const dealer = person('worker', {
  wears: 'overalls',
  slots: {
    phone: { icon: 'megaphone', at: 'handLeft', size: 90 },
  },
  acts: {
    animation: 'knock',
    at_19: 'idle',
    at_win: { motion: 'still', mood: 'shocked' },
    at_lose: 'point',
    flies: { motion: 'flung', mood: 'shocked' },
  },
});
export default trayScene({
  id: 31307,
  name: '脸上长斑了',
  title: '全家装好电池，门最后装',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    talk1: { at: [-40, -10], who: 'mainSk' },
    talk2: { at: [-270, -20], who: 'dealerSk' },
    talk3: { at: [-120, -10], who: 'dealerSk' },
  },
  lines: {
    start: ['talk2', '收旧冰箱，旧彩电，旧机器人'],
    start2: ['talk1', '坏了，我脸上长锈斑了'],
    not_11: ['talk1', '先换身衣服，再弄头'],
    not_12: ['talk1', '先换身衣服，再慢慢擦'],
    lose: ['talk3', '还有旧的，整屋按斤收'],
    win: ['talk3', '这么新呀，那也按斤卖给我吧'],
  },
  vain: {
    dealerSk: { brought: ['talk2', '这个不收，机器人有吗'] },
  },
  tray: { what: 'icon:battery', count: 13, size: 92 },
  steps: [
    {
      id: 10,
      tips: '拖动电池到机器人的破衣服',
      area: [150, 170, { at: [-70, -330] }],
    },
    { id: 11, after: 10, tips: '拖动电池到机器人头上', area: [150, 110, { at: [-70, -120] }] },
    { id: 1, tips: '拖动电池到挂钟', area: [120, 120, { at: [125, 240] }] },
    { id: 2, tips: '拖动电池到收音机', area: [110, 100, { at: [65, 110] }] },
    { id: 4, tips: '拖动电池到小火车', area: [120, 100, { at: [185, 110] }] },
    { id: 3, tips: '拖动电池到台灯', area: [110, 150, { at: [195, -165] }] },
    { id: 5, tips: '拖动电池到电风扇', area: [110, 180, { at: [180, -350] }] },
    { id: 6, tips: '拖动电池给机器狗', area: [110, 130, { at: [60, -385] }] },
    { id: 7, tips: '拖动电池到体重秤', area: [130, 70, { at: [-60, -430] }] },
    { id: 8, tips: '拖动电池到电动牙刷', area: [100, 110, { at: [330, -25] }] },
    { id: 9, tips: '拖动电池到洗衣机', area: [130, 150, { at: [310, -370] }] },
    {
      id: 13,
      tips: '双击抽屉，|拖动电池到喷雾器',
      area: [130, 110, { at: [305, -130], hidden: true }],
    },
    {
      id: 12,
      after: 10,
      tips: '拖动抹布到机器人身上',
    },
    {
      id: 14,
      tips: '拖动喷雾到机器人脸上',
    },
    { id: 19, tips: '全家都有电了，再|拖动一节电池到门上', area: [60, 420, { at: [-187, -230] }] },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    window: picture('window', { at: [-85, 180], size: 130 }),
    clock: picture('wallClock', { at: [125, 245], size: 105 }),
    after_1: picture('notes', { at: [195, 270], size: 60, hidden: true, has: runs('float') }),
    wallShelf: picture('wallShelf', { at: [125, 50], size: 240 }),
    radio: picture('icon:radio', { stands: [65, 62], size: 95 }),
    after_2: picture('notes', { at: [45, 170], size: 60, hidden: true, has: runs('float') }),
    train: picture('icon:locomotive', { stands: [185, 62], size: 95 }),
    after_4: picture('steam', { at: [160, 165], size: 60, hidden: true, has: runs('float') }),
    after_8: picture('bubbles', { at: [330, 50], size: 70, hidden: true, has: runs('float') }),
    chest: picture('drawers', CHEST),
    drawer1: picture(drawProp('drawers', { open: 1 }), { ...CHEST, hidden: true }),
    before_13: picture('sprayBottle', { at: [305, -120], size: 80, tint: '#9aa3b5', hidden: true }),
    brush: picture('icon:toothbrush', { at: [330, -30], size: 80, angle: -45 }),
    cup: picture('cup', { stands: [330, -92], size: 62 }),
    lamp: picture('lamp', LAMP),
    after_3: picture('glow', { at: [195, -150], size: 200, hidden: true }),
    ...landing({ dealerSk: figure(dealer, { at: [-290, FLOOR], scale: 0.72 }) }, 19, FLOOR - 20),
    mainSk: figure(robot, { at: [-70, FLOOR + 20], scale: 0.85 }),
    scales: picture('scales', { at: [-70, -435], size: 120 }),
    before_19: group({
      after_7: words(
        '88',
        { letters: 32, color: '#7df59a', rim: '#2b2446', rimWidth: 6 },
        { at: [-67, -428], hidden: true },
      ),
    }),
    dogSk: figure(
      animal('dog', {
        mood: 'asleep',
        slots: { head: { icon: 'robot', at: 'face', size: 150, z: 98 } },
        acts: { at_6: 'happy' },
      }),
      {
        at: [60, FLOOR],
        scale: 0.42,
      },
    ),
    fan: picture('fan', { stands: [180, FLOOR], size: 105 }),
    after_5: picture('wind', { at: [120, -340], size: 80, hidden: true, has: runs('float') }),
    washer: picture('washingMachine', { stands: [310, FLOOR], size: 125 }),
    after_9: picture('bubbles', { at: [350, -300], size: 70, hidden: true, has: runs('float') }),
    clothNode: area([150, 170], { at: [-70, -330] }),
    faceNode: area([140, 130], { at: [-70, -170] }),
  },
  boxes: {
    drawerBox: touched([140, 150], { at: [305, -165], hidden: true }),
    clothBox: carried('rag', { at: [300, -290], size: 95, hidden: true }),
    elixirBox: carried('sprayBottle', { at: [305, -120], size: 80, hidden: true }),
  },
});
