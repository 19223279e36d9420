// The best swordsman of the land would rather sell noodles, and turns his school into a noodle house. Whatever
// he touches with the sword in his hand is cut. His rival comes to the duel with a sword full of kebabs.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { clothesline, DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
/** Of iron, with a red tuft. */
const helmet = drawing(
  () =>
    shape('44,26 34,2 50,10 60,-4 66,12 82,4 72,26', '#d8342c') +
    shape('8,76 10,40,0.6 58,18,0.9 106,40,0.6 108,76', '#8794ad') +
    rect(2, 70, 112, 14, '#f2c14e', 6) +
    rect(53, 22, 10, 50, '#f2c14e', 4) +
    oval(30, 50, 6, 12, '#b9c4d8'),
  () => ({ x: 2, y: -4, width: 112, height: 88 }),
);
const noodles = 'icon:steaming-bowl';
const board = drawing(
  () => rect(0, 0, 190, 92, '#a9713f', 10) + rect(8, 8, 174, 76, '#ffe9c0', 8),
  () => ({ x: 0, y: 0, width: 190, height: 92 }),
);
/** On its peg, with the sword in it or not. */
const scabbard = (isFull: boolean) =>
  drawing(
    () =>
      (isFull ? rect(26, 0, 18, 52, '#5a3a2a', 6) + rect(8, 48, 54, 12, '#f2c14e', 6) : '') +
      rect(20, 58, 30, 170, '#8a3a3a', 8) +
      rect(18, 58, 34, 14, '#f2c14e', 5) +
      rect(18, 206, 34, 22, '#f2c14e', 8),
    () => ({ x: 0, y: 0, width: 70, height: 228 }),
  );
/** Pulled by hand, and hung up to dry. */
const strands = (length: number) =>
  drawing(
    () =>
      Array.from({ length: 14 }, (_, i) =>
        line(`${10 + i * 14},4 ${10 + i * 14},${length - (i % 3) * 6}`, i % 2 ? '#f7e2a8' : '#ffefc4', 9),
      ).join(''),
    () => ({ x: 0, y: 0, width: 204, height: length + 6 }),
  );

const hero = person('scholar', {
  color: 'white',
  hair: 'topknot',
  mood: 'worried',
  slots: {
    after_8: { icon: 'draw:apron', at: 'chest', size: 170, hidden },
    after_14: { icon: 'draw:sword', at: 'handRight', size: 150, hidden },
    new_8: { icon: 'steaming-bowl', at: 'handRight', size: 90, hidden },
  },
  acts: {
    at_7: { motion: 'still', mood: 'happy' },
    at_8: { motion: 'give', mood: 'joy' },
    at_14: { motion: 'attack', mood: 'shocked' },
    at_15: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'bow', mood: 'happy' },
    at_win4: { motion: 'nod', mood: 'hungry' },
    at_lose: { motion: 'still', mood: 'scared' },
  },
});
const rival = person('man', {
  wears: 'scholar',
  color: 'black',
  hair: 'long',
  mood: 'angry',
  slots: { chuan: { icon: 'oden', at: 'handLeft', size: 170, turn: 20 } },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'point', mood: 'angry' },
    at_win3: { motion: 'give', mood: 'shy' },
    at_lose: { motion: 'attack', mood: 'evil', view: 'left' },
  },
});
/** Both are tired, and hungry. */
const tired = (color: 'white' | 'black') =>
  person('man', {
    wears: 'scholar',
    color,
    hair: color === 'white' ? 'topknot' : 'long',
    mood: 'hungry',
    acts: { animation: { motion: 'still', pose: 'floor', mood: 'hungry' } },
  });
const chef = { at: [-90, -200] } as const;

export default doorScene({
  id: 29182,
  name: '手里还握着剑',
  title: '不想比武，把武馆改成面馆',
  levelType: '动脑',
  view: { at: [-20, -90], width: 750 },
  messageAt: [0, -560],
  bubbles: {
    talk1: { at: [-90, 50], who: 'mainSk' },
    talk2: { at: [185, 50], who: 'guest', tail: 'right', mood: 'angry' },
    talk3: { at: [120, 40], who: 'thing_5', tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '中午有人来比武，可我只想卖面'],
    start2: ['talk1', '这剑见啥切啥，拿着它干不了活'],
    not_13: ['talk1', '这样的面馆，谁敢来吃'],
    win: ['talk2', '天下第一剑，出招吧'],
    win2: ['talk1', '客官几位'],
    win3: ['talk2', '一位，我自己带了串'],
    win4: ['', '你这剑法，火候正好'],
    nearly: ['talk2', '面都闻见了，怎么还有点像武馆'],
    lose_7: ['talk2', '面都煮上了，怎么还握着剑'],
    lose_8: ['talk2', '掌柜的，你这身像来比武的'],
    lose_12: ['talk2', '面馆开了，绳子上怎么没晾面'],
    lose: ['talk2', '武馆还开着，那就打吧'],
    lose_14: ['talk2', '剑都在手里了，出招吧'],
    lose_15: ['talk2', '面切得这么齐，还说不会剑'],
    lose2: ['', '打到半夜了，附近有面馆吗'],
  },
  tray: { what: noodles, count: 12, size: 96 },
  room: {
    wuguan: picture(backdrop('room'), { tint: '#f3dcc0' }),
    men: door('palaceGate'),
    pai: picture(board, { at: [-255, 320], size: 190 }),
    old_1: words('武馆', { letters: 44, color: '#c0392b' }, { at: [-255, 320] }),
    new_1: words('面馆', { letters: 44, color: '#2f8a4a' }, { at: [-255, 320], hidden }),
    sheng: picture(clothesline, { at: [25, 318], size: 320 }),
    jia: picture('wallShelf', { at: [10, 105], size: 330 }),
  },
  scene: {
    mainSk: figure(hero, { at: [-90, -420], scale: 0.86 }),
    after_14: picture(strands(22), { at: [-90, -432], size: 170, hidden }), // in eight hundred pieces
    guest: figure(rival, { at: [185, -420], scale: 0.86, hidden }),
  },
  things: { jian: { what: 'sword', at: [66, -156], size: 165 } },
  pages: {
    lose2: {
      ye: picture(backdrop('room', 'night')),
      chuang: picture(drawProp('window', { night: 1 }), { at: [-200, 200], size: 200 }),
      wo: figure(tired('white'), { at: [-120, -400], scale: 0.9 }),
      ta: figure(tired('black'), { at: [120, -400], scale: 0.9 }),
    },
  },
  steps: [
    { id: 1, tips: '拖动面条到牌匾', says: '武馆改面馆，就换一个字', area: [200, 100, { at: [-255, 320] }] },
    {
      id: 2,
      tips: '拖动面条到长枪',
      says: '长枪截短，正好一双筷子',
      on: [-285, -225],
      size: 175,
      was: 'spear',
      now: ['icon:chopsticks', 110],
    },
    {
      id: 3,
      tips: '拖动面条到铜锣',
      says: '铜锣翻过来，炒菜还带响',
      on: [-95, 120],
      size: 95,
      was: 'gong',
      now: 'pan',
    },
    {
      id: 4,
      tips: '拖动面条到头盔',
      says: '头盔倒过来，大碗',
      on: [10, 120],
      size: 85,
      was: helmet,
      now: 'bowl',
    },
    {
      id: 5,
      tips: '拖动面条到木人桩',
      says: '挨了十年打，终于吃上一碗',
      on: [95, -230],
      size: 230,
      was: 'trainingPost',
      gets: [noodles, 80],
    },
    {
      id: 6,
      tips: '拖动面条到沙袋',
      says: '沙袋改装面粉，打着更香',
      on: [-205, -455],
      size: 130,
      was: 'punchingBag',
      now: ['sack', 110],
    },
    {
      id: 7,
      tips: '拖动剑到剑鞘',
      says: '剑睡了，我的手总算空了',
      at: [-235, 60],
      size: 190,
      was: scabbard(false),
      now: scabbard(true),
      takes: 'jian',
      ends: [14, 15],
    },
    {
      id: 8,
      tips: '剑收好后，|拖动面条给大侠',
      says: '围裙一穿，这才叫出手',
      area: [170, 300, chef],
      after: 7,
    },
    {
      id: 14,
      says: '坏了，一碗面切成八百段',
      area: [170, 300, chef],
      trap: '您已游戏失败，大侠手里还握着剑，应该先把剑放进剑鞘',
      ends: [7, 8, 'jian'],
    },
    {
      id: 9,
      tips: '拖动面条到战书',
      says: '战书背面空着，写菜单',
      on: [-320, -455],
      size: 100,
      was: 'icon:envelope',
      now: 'icon:clipboard',
    },
    {
      id: 10,
      tips: '拖动面条到奖杯',
      says: '奖杯装醋，第一名的酸',
      on: [115, 120],
      size: 90,
      was: 'icon:trophy',
      now: 'sauceBottle',
    },
    {
      id: 11,
      tips: '拖动面条到战鼓',
      says: '战鼓当凳子，坐下就开席',
      on: [20, -455],
      size: 110,
      was: 'icon:drum',
      now: 'stool',
    },
    {
      id: 12,
      tips: '剑收好后，|拖动面条到绳子',
      says: '面晾上，一根都没断',
      area: [320, 130, { at: [25, 285] }],
      at: [25, 248],
      size: 220,
      now: strands(95),
      after: 7,
    },
    {
      id: 15,
      says: '剑一抬，面全断了，只能喝汤',
      area: [320, 130, { at: [25, 285] }],
      at: [25, 276],
      size: 220,
      now: strands(42),
      trap: '您已游戏失败，大侠手里还握着剑，应该先把剑放进剑鞘',
      ends: 12,
    },
    { id: 13, tips: '最后拖动面条到门', area: DOOR },
  ],
});
