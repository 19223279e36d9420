// Ten robbers guard a plumber, and each goes as soon as he gets something.
// They have no use for a ransom: their pipe has leaked for three days.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { gallery } from './gallery.scene.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FRONT = -345;
const BACK = 165;
const FLOOR = -650;
const hidden = true;

/** One in front of her, the others at the back wait for their turn. */
const inLine = (n: number): Place =>
  n === 1 ? { at: [190, FRONT], scale: 0.74, z: 20 } : { at: [265 - (n - 2) * 68, BACK], scale: 0.28, z: 20 - n };

const heels = collage(['icon:high-heeled-shoe', 0, 10, 100], ['icon:high-heeled-shoe', 40, -10, 100]);
const gift = (icon: string | typeof heels, size = 150) => ({ icon, at: 'handLeft', size, hidden }) as const;
const takes = { motion: 'holdUpLeft', mood: 'joy' } as const;
const robber = (color: 'black' | 'navy' | 'wine', isWet = false) =>
  person('thief', {
    color,
    mood: 'evil',
    slots: {
      wet: { icon: 'draw:drops', at: 'feet', size: 120, dy: -60, hidden: !isWet },
      gets_1: gift(heels),
      gets_2: gift('broom', 200),
      gets_3: gift('framed-picture'),
      gets_4: gift('lotion-bottle'),
      gets_5: gift('cricket-game', 170),
      gets_6: gift('draw:oilBottle'),
      gets_7: gift('fire', 130),
      gets_9: gift('draw:pot', 170),
      gets_10: gift('cat', 170),
      gets_11: {
        icon: 'draw:stockings',
        color: 'purple',
        at: 'head',
        size: 170,
        turn: 180,
        grip: [0.4, 0.1],
        dy: 24,
        hidden,
      },
    },
    acts: {
      animation: 'crossArms',
      gets: takes,
      leaves: { motion: 'run', mood: 'joy' },
      walks: 'walk',
      while_8: { motion: 'lookAround', mood: 'shocked' },
      at_11: { motion: 'laugh', mood: 'evil' },
      at_win2: { motion: 'pray', mood: 'cry' },
    },
  });
const [one, two, three, wet] = [robber('black'), robber('navy'), robber('wine'), robber('navy', true)];

const plumber = person('woman', {
  wears: 'overalls',
  color: 'orange',
  hair: 'ponytail',
  shoes: 'heels',
  shoeColor: 'red',
  pose: 'tied',
  mood: 'worried',
  slots: {
    hat: { look: 'builderHat' },
    rope: { look: 'rope' },
    socks: { look: 'longSocks', color: 'purple' },
    whistle: { icon: 'draw:notes', at: 'face', size: 90, dx: -100, dy: 30, hidden },
  },
  acts: {
    animation: { motion: 'no', pose: 'tied', mood: 'worried' },
    while_8: { motion: 'still', pose: 'tied', mood: 'kiss', shows: ['whistle'] },
    at_lose: { motion: 'no', pose: 'tied', mood: 'cry' },
    at_win: { motion: 'still', pose: 'tied', mood: 'shocked' },
    at_win3: { motion: 'handsOnHips', mood: 'smug', hides: ['rope'] },
  },
});
const drips = component('NodeAnimation', { size: 10, seconds: 0.8 });

const WINDOW = { at: [308, 0], size: 110 } as const;
const FRIDGE = { stands: [110, FLOOR], size: 110 } as const;

export default partInfoScene({
  id: 30919,
  name: '水管工被绑了',
  title: '打发走十个坏人',
  levelType: '动脑',
  view: { at: [0, -120], width: 750 },
  sounds: { once_lost: { sound: 'danger' } },
  bubbles: {
    talk1: { at: [-150, 60], who: 'nvSk' },
    talk2: { at: [190, 50], who: 'anybody', tail: 'right' },
  },
  lines: {
    start: ['talk1', '我正在修水管呢，可被人抓住了，快帮帮我！', 2.5],
    comes_1: ['talk2', '别出声，这儿我说了算'],
    comes_2: ['talk2', '换我看着你，别盯我的湿裤腿'],
    comes_3: ['talk2', '我可没他俩好说话'],
    comes_4: ['talk2', '前面几个呢，上厕所了'],
    comes_5: ['talk2', '别想收买我，先看看东西'],
    comes_6: ['talk2', '你修水管贵不贵，我随便问问'],
    comes_7: ['talk2', '他们都有，我的那份呢'],
    comes_8: ['talk2', '就剩三个了，我有点慌'],
    comes_9: ['talk2', '我不贪，给啥拿啥'],
    comes_10: ['talk2', '都走了，那水管谁修'],
    warn_silkStockingsBox: ['talk1', '套上这个，他胆子就大了'],
    lose: ['talk1', '完了，他连脸都不要了'],
    win: ['talk1', '十个人绑我，到底图啥'],
    win2: ['talk2', '家里漏三天了，师傅太难约'],
    win3: ['talk1', '修水管五十，绑人另算'],
    pipe: ['talk1', '手绑着呢，修不了'],
    else: ['talk2', '这个不用，我自己有'],
  },
  vain: {
    pipe: 'pipe',
    bucket: ['talk1', '桶别动，楼下都上来两回了'],
    before_8: { mouthBox: ['talk1', '嘴没绑，还能吹个口哨'], nvSk: ['talk1', '手绑着，嘴可没绑'] },
    door2: ['talk2', '这些我家冰箱也有'],
    mainNode: { brought: 'else' },
  },
  steps: [
    { id: 1, tips: '拖动鞋子给坏人', says: ['talk2', '高跟鞋，踩点正好用'] },
    { id: 2, tips: '拖动扫把给坏人', says: ['talk2', '差点忘了，今天我值日'] },
    { id: 3, tips: '拖动墙上的画给坏人', says: ['talk2', '名画，发财了，这山我爬过'] },
    { id: 4, tips: '拖动沐浴露给坏人', says: ['talk2', '玫瑰味的，我先洗个澡'] },
    { id: 5, tips: '拖动球棒给坏人', says: ['talk2', '球赛几点来着，我是替补'] },
    { id: 6, tips: '双击打开冰箱，|拖动花生油给坏人', says: ['talk2', '我妈让我买油，三天了'] },
    { id: 7, tips: '点击炉子，|拖动火给坏人', says: ['talk2', '有火了，我去烤红薯'] },
    { id: 8, tips: '双击女人的嘴', says: ['talk2', '谁吹口哨，是不是警察'] },
    { id: 9, tips: '右滑打开柜子，|拖动锅给坏人', says: ['talk2', '这锅我背，你们先撤'] },
    { id: 10, tips: '双击打开窗户，|上滑树，|拖动猫给坏人', says: ['talk2', '不抓人了，抓猫'] },
    { id: 11, says: ['talk2', '真够味，套头上才像打劫'], errorTips: '您已游戏失败，不能拖动长筒袜给坏人' },
  ],
  game: {
    room: picture(backdrop('room')),
    gallery: picture(gallery, { at: [0, BACK - 110] }),
    pipe: picture('pipe', { at: [-325, 60], size: 110, angle: 90 }),
    drops: picture('drops', { at: [-325, -30], size: 70, has: [drips] }),
    bucket: picture('icon:bucket', { stands: [-325, -265], size: 90 }),
    window2: picture(drawProp('window', { open: 1 }), { ...WINDOW, hidden }),
    lockRoot: group({
      sk1: figure(one, inLine(1)),
      sk2: figure(wet, inLine(2)),
      sk3: figure(three, inLine(3)),
      sk4: figure(one, inLine(4)),
      sk5: figure(two, inLine(5)),
      sk6: figure(three, inLine(6)),
      sk7: figure(one, inLine(7)),
      sk8: figure(two, inLine(8)),
      sk9: figure(three, inLine(9)),
      sk10: figure(one, inLine(10)),
    }),
    nvSk: figure(plumber, { at: [-160, FRONT], scale: 0.74 }),
    mainNode: area([230, 400], { at: [190, -160] }),
    door2: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, hidden }),
    cabinet2: picture(drawProp('cupboard', { open: 1 }), { stands: [-290, FLOOR], size: 150, hidden }),
    stove: picture('stove', { stands: [-110, FLOOR], size: 130 }),
  },
  boxes: {
    paintingBox: carried('icon:framed-picture', { at: [20, 20], size: 100 }),
    windowBox: touched('window', WINDOW),
    treeBox: touched('icon:deciduous-tree', { at: [308, -5], size: 84, hidden }),
    catBox: carried('icon:cat', { at: [308, -8], size: 76, hidden }),
    shoesBox: carried(undefined, { at: [-160, -350], size: [130, 60], inHand: heels }),
    mouthBox: touched([110, 70], { at: [-160, -85] }),
    cabinetBox: touched('cupboard', { stands: [-290, FLOOR], size: 150 }),
    potBox: carried('pot', { at: [-290, -600], size: 74, reach: [90, 80], hidden }),
    silkStockingsBox: carried(undefined, {
      at: [-160, -288],
      size: [120, 64],
    }),
    switchBox: touched([130, 140], { at: [-110, -580] }),
    fireBox: carried('icon:fire', { at: [-110, -570], size: 90, hidden }),
    doorBox: touched('fridge', FRIDGE),
    peanutOilBox: carried('oilBottle', { at: [110, -560], size: 50, reach: [90, 110], hidden }),
    bodyWashBox: carried('icon:lotion-bottle', { stands: [5, FLOOR], size: 90 }),
    broomBox: carried('icon:broom', { stands: [220, FLOOR], size: 120 }),
    batBox: carried('icon:cricket-game', { stands: [320, FLOOR], size: 90 }),
  },
});
