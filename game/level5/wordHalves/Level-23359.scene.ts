// A cook puts a torn menu together, and each dish behaves oddly like a guest. No guest is eaten: the ox and the sheep don't get
// the meat that fits them. It was the guest book, and his wife is in it too.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, portrait, shadowless, words } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const icon = (name: string, x: number, y: number, size: number, more: { angle?: number } = {}) =>
  picture(`icon:${name}`, { at: [x, y], size, ...more });

/** It stands in the room from the start, behind the torn words. */
const desk = drawing(
  () => rect(0, 20, 520, 110, '#c0504d', 14) + oval(260, 24, 260, 24, '#f6e3c8'),
  () => ({ x: 0, y: 0, width: 520, height: 130 }),
);

const table = picture(
  shadowless(desk),
  { at: [100, -225] },
  { text: words('签到处', { letters: 44, color: '#ffe3a6' }, { at: [0, -22] }) },
);

export default wordHalvesScene({
  id: 23359,
  name: '拼个词变张画',
  title: '把菜名拼完整',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: {
      room: picture(backdrop('restaurant')),
      plate: picture('plate', { at: [0, -60], size: 520 }),
      donkey: icon('donkey', 0, 40, 260, { angle: 180 }),
    },
  },
  teller: 'man',
  who: person('chef'),
  endPage: {
    chef: figure(person('chef', { mood: 'shocked' }), { at: [-270, -290], scale: 0.8 }),
    butterfly: icon('butterfly', 275, -18, 80),
    wife: figure(person('mother', { mood: 'smug', acts: { animation: 'handsOnHips' } }), {
      at: [110, -290],
      scale: 0.8,
    }),
    sheep: icon('ewe', -110, -130, 120),
    lion: icon('lion', 10, -110, 140),
    squirrel: icon('chipmunk', 205, -120, 110),
    duck: icon('duck', 300, -134, 110),
    table,
    ...Object.fromEntries(
      [-90, 10, 110, 210, 300].map((x, i) => [`plate${i}`, picture('plate', { at: [x, -184], size: 74 })]),
    ),
  },
  bubbles: { talkEnd: { at: [150, 145], tail: 'right', who: 'wife' } },
  lines: {
    start: ['', '老婆吃席去了，菜单碎了'],
    no: ['', '这么上菜，客人要跑的'],
    八宝饭: ['', '这菜有，可饭让人用手抓走了'],
    手抓饼: ['', '饼给老婆留着呢，别上手'],
    龙须面: ['', '面已经拌了酱，胡子会沾上'],
    豆腐羹: ['', '羹是羊点的，豆腐得动动脑'],
    龙须糖: ['', '糖粘在棉花上了，扯不下来'],
    蝴蝶面: ['', '面在炸弹那桌，它不敢去'],
    八宝菜: ['', '菜缠龙胡子上了，解不开'],
    龙须酥: ['', '酥让蝴蝶点走了，它就来半块'],
    end: ['talkEnd', '老公，我们签完到了，菜呢'],
  },
  columns: 4,
  place: size => picture('plate', { size }),
  list: [
    ['炸酱', '面', { noodles: icon('spaghetti', 0, -26, 120), bomb: icon('bomb', 10, 34, 84) }, '它说别上太烫的，会炸'],
    [
      '狮子',
      '头',
      { bowl: picture('bowl', { at: [0, -34], size: 140 }), lion: icon('lion', 0, 24, 100) },
      '盛好了，它问我要勺子',
    ],
    [
      '蚂蚁',
      '上树',
      { tree: icon('deciduous-tree', 10, 0, 150), ant: icon('ant', -34, -26, 70, { angle: 70 }) },
      '蚂蚁问，楼上有没有包间',
    ],
    [
      '驴',
      '打滚',
      { dust: picture('dust', { at: [0, -48], size: 150 }), donkey: icon('donkey', 0, 10, 120, { angle: 180 }) },
      '滚了一身灰，先问哪儿洗手',
    ],
    [
      '手抓',
      '饭',
      { rice: icon('cooked-rice', 0, -24, 130), hand: icon('raised-hand', 0, 36, 84) },
      '筷子还没递，手先到了',
    ],
    [
      '过桥',
      '米线',
      { bridge: picture('bridge', { at: [0, -34], size: 160 }), noodles: icon('steaming-bowl', 0, 34, 84) },
      '大老远过桥来的，汤都没洒',
    ],
    ['牛', '轧糖', { cow: icon('cow-face', 0, 20, 110), candy: icon('candy', 0, -40, 80) }, '牛说，别点它就行'],
    ['棉花', '糖', { cloud: icon('cloud', 0, 14, 140), candy: icon('candy', 0, -30, 80) }, '这糖，是它自己带来的'],
    [
      '松鼠',
      '桂鱼',
      { fish: icon('fish', 0, -30, 130), squirrel: icon('chipmunk', 4, 36, 84) },
      '松鼠问，吃不完能打包吗',
    ],
    [
      '佛跳',
      '墙',
      { wall: icon('brick', 0, -28, 88), monk: icon('person-in-lotus-position', 0, 36, 80) },
      '有门不走，说是怕排队',
    ],
    [
      '鱼香',
      '肉丝',
      {
        pork: icon('bacon', 0, -40, 84, { angle: 90 }),
        fish: icon('tropical-fish', -22, 24, 104),
        perfume: picture('perfume', { at: [50, 26], size: 54 }),
      },
      '这鱼，出门还喷香水',
    ],
    [
      '猫',
      '耳朵',
      { cat: icon('cat-face', 0, -10, 110), ear: icon('ear', 60, 26, 70), other: icon('ear', -60, 26, 70) },
      '我刚掀锅盖，它就听见了',
    ],
    [
      '羊',
      '羹',
      { bowl: picture('bowl', { at: [0, -40], size: 120 }), sheep: icon('ewe', 0, 26, 110) },
      '羊看完菜单，总算敢坐了',
    ],
    [
      '豆腐',
      '脑',
      { tofu: picture('tofu', { at: [0, -34], size: 120 }), brain: icon('brain', 0, 30, 90) },
      '动了脑子，专挑靠窗的',
    ],
    [
      '蝴蝶',
      '酥',
      { butterfly: icon('butterfly', 0, 20, 130), crust: icon('croissant', 0, -30, 80) },
      '它说在减肥，就来半块',
    ],
    [
      '夫妻',
      '肺片',
      {
        lungs: icon('lungs', 0, -24, 120),
        husband: picture(portrait(person('man')), { at: [-34, 34], size: 76 }),
        wife: picture(portrait(person('woman')), { at: [38, 34], size: 76 }),
      },
      '这两口子，非要挨着',
    ],
    [
      '龙须',
      '菜',
      { dragon: icon('dragon-face', 0, 20, 110), greens: icon('leafy-green', 0, -40, 80) },
      '它刚低头，胡子先喝上汤了',
    ],
    [
      '鸳鸯',
      '锅',
      {
        one: icon('duck', -30, 30, 84),
        two: icon('duck', 34, 30, 84),
        pot: picture('pot', { at: [0, -34], size: 140 }),
      },
      '这一对，拆都拆不开',
    ],
    [
      '老婆',
      '饼',
      {
        cake: icon('moon-cake', 0, -22, 120),
        wife: picture(portrait(person('mother', { mood: 'smug' })), { at: [0, 26], size: 96 }),
      },
      '老婆，你不是吃席去了吗',
    ],
    [
      '八宝',
      '粥',
      {
        bowl: picture('porridge', { at: [0, -28], size: 120 }),
        gem: icon('gem-stone', -30, 36, 64),
        ring: icon('ring', 34, 38, 64),
      },
      '金银珠宝，谁随的礼',
    ],
  ],
  game: { room: picture(backdrop('restaurant')), desk: table },
});
