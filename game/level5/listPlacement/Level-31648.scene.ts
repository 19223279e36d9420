// The river rises, and everybody may take one treasure on board. The captain has brought his bed.
// One treasure each, and so nobody has brought the oars.

import { dot, oval, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, photoOf, picture, window } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

/** As large as a tub. */
const wok = drawing(
  () =>
    dot(-108, -4, 17, 'none', 'stroke="#2a2336" stroke-width="11"') +
    dot(108, -4, 17, 'none', 'stroke="#2a2336" stroke-width="11"') +
    shape('-106,-12,0 106,-12,0 78,50 0,78 -78,50', '#3a3346') +
    oval(0, -12, 106, 20, '#5d5470') +
    oval(0, -8, 90, 13, '#2a2336'),
);
const FAMILY = photoOf([
  person('father', { mood: 'happy' }),
  person('mother', { mood: 'happy' }),
  person('baby', { mood: 'joy' }),
]);
/** Everybody else on board. */
const CREW = [
  ['oldMan', -235],
  ['father', -175],
  ['oldWoman', -20],
  ['mother', 45],
  ['boss', 110],
  ['thief', 172],
  ['schoolboy', -205],
] as const;
/** It comes up to their ankles, and somebody's bed is already on its way. */
const water = window([750, 1760], {
  adrift: picture('bed', { at: [345, -285], size: 210, angle: 9 }),
  flood: picture('flood', { stands: [0, -352], size: [800, 56] }),
});

export default rolePagesScene({
  id: 31648,
  name: '一人一件宝贝',
  title: '一人带一件宝贝上船',
  levelType: '暖心',
  bubbles: {
    shout: { at: [250, 215], tail: 'right', voice: 'man' },
    captain: { at: [-80, 130], voice: 'man' },
    guest: { at: [250, 60], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['shout', '涨水了，一人一件，多一件都得沉'],
    win: ['guest', '船长，船咋不动，桨呢'],
    win2: ['captain', '一人一件，我带了床'],
  },
  pages: [
    {
      name: '老爷爷',
      who: { role: 'oldMan', mood: 'worried' },
      voice: 'oldMan',
      place: backdrop('village'),
      asks: '它一开口，半个村子都知道',
      refuses: '闻不着，不是我那个',
      declines: { 打卡钟: '它就会喊迟到，没有味儿' },
      things: { water },
      gifts: [
        { name: '酸菜坛', icon: 'wineJar', says: '比我儿子大三岁，比他听话', lies: { stands: [130, -335], size: 190 } },
      ],
    },
    {
      name: '小女孩',
      who: { role: 'girl', hair: 'twinTails', wears: 'pyjamas', mood: 'sad' },
      voice: 'girl',
      place: backdrop('bedroom', 'evening'),
      asks: '它从来不眨眼，晚上陪我守夜',
      refuses: '抱着这个睡，会硌醒的',
      declines: { 全家福: '照片不眨眼，可抱着没毛', 打卡钟: '它守夜，谁都别想睡' },
      gifts: [
        {
          name: '小熊',
          icon: 'icon:teddy-bear',
          says: '它晕船，正好，船上有枕头',
          worn: { icon: 'teddy-bear', at: 'handRight', size: 150 },
        },
      ],
    },
    {
      name: '爸爸',
      who: { role: 'father', mood: 'shy' },
      voice: 'man',
      place: backdrop('livingRoom'),
      asks: '老婆说有它没我，可水都到门口了',
      refuses: '外面那么多水，这个用不上',
      declines: { 游戏机: '那是儿子的，老婆也说有它没他' },
      gifts: [
        {
          name: '鱼竿',
          icon: 'fishingRod',
          says: '鱼自己游到家门口，能不带吗',
          worn: { icon: 'draw:fishingRod', at: 'handRight', size: 260, grip: [0.15, 0.85] },
        },
      ],
    },
    {
      name: '妈妈',
      who: { role: 'mother', mood: 'worried' },
      voice: 'woman',
      place: backdrop('hallway'),
      asks: '全家就那一回，没人眨眼',
      refuses: '这里面没有我们家',
      declines: { 小熊: '它不眨眼，可它不姓咱家的姓' },
      gifts: [
        {
          name: '全家福',
          icon: FAMILY,
          says: '那年你还没牙，得留个证据',
          worn: { icon: FAMILY, at: 'handRight', size: 150 },
        },
      ],
    },
    {
      name: '小男孩',
      who: { role: 'schoolboy', mood: 'smug' },
      voice: 'boy',
      place: backdrop('classroom'),
      asks: '它专吃时间，一口就是一下午',
      refuses: '这个吃不掉一下午',
      declines: { 打卡钟: '这个是吐时间的，一分都不少', 鱼竿: '爸爸那根也吃，可它没有三条命' },
      gifts: [
        {
          name: '游戏机',
          icon: 'icon:video-game',
          says: '唉，太可惜了，作业只能留下',
          worn: { icon: 'video-game', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '猫',
      who: { animal: 'cat', mood: 'bored' },
      voice: 'baby',
      place: backdrop('rooftop'),
      scale: 1.1,
      asks: '里面的你们拿走，外面的归我',
      refuses: '硬的不坐，满的不坐',
      declines: { 保险箱: '里面的不要，外面的太硬' },
      gifts: [
        { name: '纸箱', icon: 'carton', says: '这才叫船，你们那个是赠品', lies: { stands: [120, -335], size: 230 } },
      ],
    },
    {
      name: '奶奶',
      who: { role: 'oldWoman', mood: 'neutral' },
      voice: 'oldWoman',
      place: backdrop('kitchen'),
      asks: '家里啥事都赖我，我背了四十年',
      refuses: '背这个没用，得是黑的',
      declines: { 保险箱: '背是能背，炒不了菜' },
      gifts: [
        {
          name: '大铁锅',
          icon: wok,
          says: '背惯了，船漏了还能坐进去',
          worn: { icon: wok, at: 'handRight', size: 230 },
        },
      ],
    },
    {
      name: '老板',
      who: { role: 'boss', mood: 'angry' },
      voice: 'man',
      place: backdrop('office', 'evening'),
      asks: '它就会转圈，全公司见了都跑',
      refuses: '这个不转，没人跑',
      declines: { 鱼竿: '这个转圈是收线，不收人', 保险箱: '密码盘也转，可没人怕它' },
      gifts: [
        {
          name: '打卡钟',
          icon: 'wallClock',
          says: '都上船了，先打个卡',
          worn: { icon: 'draw:wallClock', at: 'handRight', size: 140 },
        },
      ],
    },
    {
      name: '小偷',
      who: { role: 'thief', mood: 'shy' },
      voice: 'man',
      place: backdrop('street', 'night'),
      asks: '哄了三天，它就是不开口',
      refuses: '这个太好开了，没劲',
      declines: { 酸菜坛: '它一开口，全村都知道我来过' },
      things: { water },
      gifts: [{ name: '保险箱', icon: 'safe', says: '别人家的，路上接着哄', lies: { stands: [130, -335], size: 220 } }],
    },
  ],
  finale: {
    flood: picture(backdrop('lake')),
    sea: picture('flood', { stands: [0, -350], size: [780, 190] }),
    ...Object.fromEntries(
      CREW.map(([role, x], i) => [
        `crew${i + 1}`,
        figure(person(role, { mood: 'happy' }), { at: [x, -225], scale: 0.5 }),
      ]),
    ),
    ship: picture('boat', { stands: [30, -330], size: [640, 230] }),
    cot: picture('bed', { stands: [40, -190], size: 270 }),
    cat: picture('cat', { stands: [70, -152], size: 92 }),
    captainSk: figure(person('captain', { mood: 'smug', acts: { at_win2: { motion: 'handsOnHips', mood: 'smug' } } }), {
      at: [-95, -195],
      scale: 0.72,
    }),
    guestSk: figure(
      person('girl', {
        hair: 'twinTails',
        wears: 'pyjamas',
        mood: 'shocked',
        slots: { bear: { icon: 'teddy-bear', at: 'handRight', size: 120 } },
      }),
      {
        at: [245, -190],
        scale: 0.6,
      },
    ),
  },
});
