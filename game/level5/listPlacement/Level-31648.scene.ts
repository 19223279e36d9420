// The river rises, and everybody may take one treasure on board. The captain has brought his bed.
// One treasure each, and so nobody has brought the oars.

import { dot, oval, rect, shape } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, photoOf, picture, standee, window } from '../../../workshop/kit/index.ts';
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
/** Somebody sits behind it. */
const cartonFront = drawing(
  () =>
    rect(-88, -122, 176, 122, '#d9a066', 4) + rect(34, -46, 36, 28, '#ad8052', 3) + rect(-16, -122, 32, 18, '#f6d9a8'),
);
/**
 * The old man's treasure, used both as its picture in the list and as what he holds at size 150.
 * Three faces are needed, because the lines count them: he speaks of three who keep him company at
 * meals without lifting their chopsticks, his refusal of the bear says that his are three, and the
 * boss says of the photo that these three never worked for him. He is not in it himself, and the
 * father in it is the son he talks about on getting it.
 */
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
const water = window([750, COVERED.height], {
  adrift: picture('bed', { at: [345, -285], size: 210, angle: 9 }),
  flood: picture('flood', { stands: [0, -352], size: [800, 56] }),
});

/**
 * Nine pages, one gift each, so a gift's number is also its page's number. Names such as raw_4,
 * new_4_he and new_6 carry it: the fishing rod is the fourth gift, the carton the sixth. Father
 * before and after the rod stands on one spot, and only his mood differs. The carton's back and
 * front share place and scale, with the cat between them, so move both together. Keys under
 * declines and almost must match gift names exactly. In the finale seven of the crew, the cat and
 * the girl with her clock make up all nine owners; at_win2 goes with the captain's line.
 */
export default rolePagesScene({
  id: 31648,
  name: '一人一件宝贝',
  title: '一人带一件宝贝上船',
  levelType: '暖心',
  bubbles: {
    shout: { at: [250, 215], tail: 'right', voice: 'man', who: '' },
    captain: { at: [-80, 130], who: 'captainSk' },
    guest: { at: [250, 60], who: 'guestSk', tail: 'right' },
  },
  lines: {
    start: ['shout', '涨水了，一人一件，多一件都得沉'],
    win: ['guest', '船长，船咋不动，桨呢'],
    win2: ['captain', '一人一件，我带了床'],
  },
  pages: [
    {
      name: '老爷爷',
      who: { role: 'oldMan', mood: 'sad' },
      place: backdrop('village'),
      asks: '仨人顿顿陪我，谁也不动筷子',
      refuses: '这个陪不了我吃饭',
      declines: { 小熊: '它就一个，我家那是仨' },
      // Three more bowls are full.
      things: {
        water,
        table: picture('roundTable', { stands: [160, -335], size: 300 }),
        bowl1: picture('icon:cooked-rice', { stands: [70, -205], size: 76 }),
        bowl2: picture('icon:cooked-rice', { stands: [160, -190], size: 76 }),
        bowl3: picture('icon:cooked-rice', { stands: [250, -205], size: 76 }),
      },
      gifts: [
        {
          name: '全家福',
          icon: FAMILY,
          says: '儿子总说忙，这回一家都上船了',
          almost: { 酸菜坛: '这个下饭，可它不叫我爸' },
          worn: { icon: FAMILY, at: 'handRight', size: 150 },
        },
      ],
    },
    {
      name: '小女孩',
      who: { role: 'girl', hair: 'twinTails', wears: 'pyjamas', mood: 'angry' },
      place: backdrop('bedroom', 'evening'),
      asks: '妈妈看它一眼，就说我该睡了',
      refuses: '妈妈看了这个，也不会赶我睡',
      gifts: [
        {
          name: '大钟',
          icon: 'wallClock',
          says: '从今天起，几点我说了算',
          almost: { 小熊: '它也不想睡，它做不了主', 游戏机: '这个她看一眼，直接没收' },
          worn: { icon: 'draw:wallClock', at: 'handRight', size: 140 },
        },
      ],
    },
    {
      name: '爸爸',
      who: { role: 'father', mood: 'shy' },
      place: backdrop('livingRoom'),
      asks: '里面有我私房钱，老婆见了绕着走',
      refuses: '这个藏不住钱',
      declines: { 纸箱: '上回藏纸箱，老婆连钱一起卖了' },
      gifts: [
        {
          name: '酸菜坛',
          icon: 'wineJar',
          says: '钱是酸了点，还能花',
          almost: { 保险箱: '密码是老婆生日，她自己设的' },
          lies: { stands: [130, -335], size: 190 },
        },
      ],
    },
    {
      name: '妈妈',
      who: { role: 'mother', mood: 'worried' },
      place: backdrop('hallway'),
      asks: '老公喊不动，带上它，他自己会来',
      refuses: '带上这个，他头都不回',
      declines: { 酸菜坛: '他是来了，我先熏跑了' },
      // He looks at what swims by.
      things: {
        water,
        raw_4: picture(standee(person('father', { mood: 'love' }), 0.9), { stands: [130, -335] }),
        new_4_he: picture(standee(person('father', { mood: 'joy' }), 0.9), { stands: [130, -335] }),
        swims: picture('icon:fish', { at: [245, -306], size: 90 }),
      },
      gifts: [
        {
          name: '鱼竿',
          icon: 'fishingRod',
          says: '看，一甩，他就上钩了',
          almost: { 全家福: '拍照那天，也是这么喊不动他' },
          worn: { icon: 'draw:fishingRod', at: 'handRight', size: 260, grip: [0.15, 0.85] },
        },
      ],
    },
    {
      name: '小男孩',
      who: { role: 'schoolboy', mood: 'smug' },
      place: backdrop('classroom'),
      asks: '它专吃时间，一口就是一下午',
      refuses: '这个吃不掉一下午',
      declines: { 大钟: '这个是吐时间的，一分都不少', 鱼竿: '爸爸那根也吃，可它没有三条命' },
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
      gifts: [{ name: '纸箱', icon: 'carton', says: '这才叫船，你们那个是赠品' }],
      behind: { new_6_back: picture(drawProp('carton', { open: 1 }), { stands: [-125, -360], scale: 1.45 }) },
      things: { new_6: picture(cartonFront, { stands: [-125, -360], scale: 1.45 }) },
    },
    {
      name: '奶奶',
      who: { role: 'oldWoman', mood: 'neutral' },
      place: backdrop('kitchen'),
      asks: '家里啥事都赖我，我背了四十年',
      refuses: '背这个没用，得是黑的',
      declines: { 保险箱: '背是能背，炒不了菜' },
      gifts: [
        {
          name: '大铁锅',
          icon: wok,
          says: '背惯了，船漏了还能坐进去',
          worn: { icon: wok, at: 'behind', size: 270 },
        },
      ],
    },
    {
      name: '小偷',
      who: { role: 'thief', mood: 'shy' },
      place: backdrop('street', 'night'),
      asks: '哄了三天，它就是不开口',
      refuses: '这个连锁都没有，没劲',
      declines: { 酸菜坛: '它一开口，全村都知道我来过' },
      things: { water },
      gifts: [{ name: '保险箱', icon: 'safe', says: '别人家的，路上接着哄', lies: { stands: [130, -335], size: 220 } }],
    },
    {
      name: '老板',
      who: { role: 'boss', mood: 'angry' },
      place: backdrop('office', 'evening'),
      asks: '我最好的员工，开会眼都不眨',
      refuses: '这个开会，坐都坐不住',
      declines: { 全家福: '这三位没在我这儿上过班' },
      gifts: [
        {
          name: '小熊',
          icon: 'icon:teddy-bear',
          says: '白天陪我开会，晚上给我守夜',
          almost: { 大钟: '它一到六点就喊下班，我能留吗' },
          worn: { icon: 'teddy-bear', at: 'handRight', size: 150 },
        },
      ],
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
        slots: { clock: { icon: 'draw:wallClock', at: 'handRight', size: 110 } },
      }),
      {
        at: [245, -190],
        scale: 0.6,
      },
    ),
  },
});
