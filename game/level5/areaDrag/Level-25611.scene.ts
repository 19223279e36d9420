// The animals of the zoo have been hungry for so long that they look like things, and one has a letter wrong in its name. Feed brings them back. Only the
// monkey is on leave, says the keeper. He has sniffed at every sack, and is the monkey himself.

import { line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  figure,
  group,
  type Place,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { areaDragScene } from './areaDrag.scene.ts';

const feed = drawProp('sack', { color: '#d99b57' });
const keeper = person('farmer', {
  mood: 'worried',
  slots: {
    after_5: { icon: 'banana', at: 'handLeft', size: 90, hidden: true },
    sack: { icon: feed, at: 'handRight', size: 110, hidden: true },
  },
  acts: {
    animation2: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'eat', mood: 'joy', shows: ['sack'] },
  },
});
const chicken = animal('chicken', { mood: 'happy', acts: { animation3: { motion: 'jump', mood: 'joy' } } });

const monkey = animal('monkey', {
  mood: 'shy',
  slots: { hat: { look: 'strawHat' }, banana: { icon: 'banana', at: 'handLeft', size: 100 } },
  acts: { animation: 'scratch' },
});

/** So thick that it stands by itself, and it loses feathers. */
const downJacket = drawing(
  () =>
    [-1, 1]
      .map(side =>
        repeat(5, i => rect(side * (60 + i * 4) - 19, -52 + i * 24, 38, 26, i % 2 ? '#e0404d' : '#f0626c', 13)),
      )
      .join('') +
    repeat(6, i => rect(-48, -58 + i * 23, 96, 26, i % 2 ? '#e0404d' : '#f0626c', 13)) +
    rect(-30, -76, 60, 26, '#c22f3e', 13) +
    line('0,-56 0,76', '#ffe3a8', 5) +
    line('30,60 46,92', '#ffffff', 9) +
    line('-66,66 -78,94', '#ffffff', 8),
);

/** From a leg to a peg in the ground. */
const tether = drawing(
  () =>
    line('6,34 30,44 58,26 88,34', '#8a5a3c', 9) +
    line('6,34 30,44 58,26 88,34', '#f0d9a8', 5) +
    line('92,6 92,50', '#6b4630', 13),
  () => ({ x: 0, y: 0, width: 100, height: 54 }),
);
/** Clothes could hang from its horns. */
const antelope = drawing(
  () =>
    line('-34,-92 -22,-128 -30,-158', '#4a3548', 7) +
    line('-22,-90 -6,-124 -10,-154', '#6b4f5e', 7) +
    [-30, 34].map(x => line(`${x},-30 ${x + 2},28`, '#a86f38', 10)).join('') +
    oval(4, -40, 52, 25, '#d99a55') +
    oval(4, -27, 44, 11, '#fff1d6') +
    shape('-52,-40 -42,-88 -18,-88 -8,-52', '#d99a55') +
    shape('-78,-76 -44,-100 -16,-96 -20,-74 -70,-64', '#d99a55') +
    oval(-72, -70, 9, 7, '#6b4630') +
    oval(-8, -98, 15, 7, '#c4813f') +
    oval(-42, -84, 5, 6, '#3a2a3d') +
    [-42, 46].map(x => line(`${x},-30 ${x - 2},30`, '#d99a55', 11)).join('') +
    line('54,-48 66,-28', '#6b4630', 8),
);
const beats = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 1.4 });
const fed = (place: Place) => ({ hidden: true, has: [beats], ...place });

export default areaDragScene({
  id: 25611,
  name: '动物园开饭啦',
  title: '喂饱动物园',
  levelType: '动脑',
  view: { at: [20, -300], width: 640 },
  TimerNum: 180,
  teller: 'man',
  messageAt: [0, 340],
  bubbles: { talk1: { at: [290, -165], who: ['after_win2', 'nan'], tail: 'right' } },
  vain: {
    peel: ['talk1', '谁扔的皮？反正我是人'],
    egg: ['talk1', '蛋是它下的，别看我'],
    keeper: { gold: ['talk1', '我是人，不吃饲料，闻闻就行'] },
    new_6: 'tied',
    futouTarget1: 'tied',
    futouDrag: ['talk1', '别吓它们，一吓又变样了'],
    closet: { gold: ['talk1', '马桶不是马，我昨天还用过'] },
    milk: { gold: ['talk1', '牛奶里没牛，我喝到底了'] },
    menguan: { gold: ['talk1', '门都没开，你喂门呀'], futouDrag: ['talk1', '别劈，敲两下就开了'] },
    futouTarget2: { gold: ['talk1', '树晒太阳就饱了，咋还叽叽叫'], else: ['talk1', '这树没风也哆嗦'] },
  },
  lines: {
    start: ['talk1', '动物越饿越少，东西倒越堆越多'],
    start2: ['talk1', '猴子请假了，不用喂它'],
    wish_11: ['talk1', '有一位饿糊涂了，名字错了一个字'],
    tied: ['talk1', '它饱了，就是走不开'],
    win: ['talk1', '全喂饱了，袋底这点我舔舔'],
    win2: ['talk1', '坏了，请假的猴子就是我'],
  },
  spots: [
    {
      id: 1,
      tips: '拖动饲料给鳄鱼包',
      says: ['', '鳄鱼饿成包了，拉链一开还咬人'],
      area: [120, 110, { at: [-300, -385] }],
    },
    { id: 2, tips: '拖动饲料给羽绒服', says: ['', '大鹅差一点就上架了'], area: [140, 140, { at: [0, 130] }] },
    { id: 3, tips: '拖动饲料给衣帽架', says: ['', '羚羊站了三天，挂了一身衣服'], area: [140, 140, { at: [250, 130] }] },
    { id: 4, tips: '拖动饲料给存钱罐', says: ['', '猪吃饱了，肚子里还有五毛'], area: [110, 110, { at: [-165, -290] }] },
    { id: 5, tips: '拖动饲料给热狗', says: ['', '热狗凉了，狗回来了'], area: [110, 90, { at: [-50, -395] }] },
    {
      id: 6,
      tips: '拖动饲料给鸡毛掸子',
      says: ['', '掸子下了个蛋，喊着要下班'],
      area: [120, 110, { at: [-10, -105] }],
    },
    {
      id: 7,
      tips: '双击打开马棚，|拖动饲料给画里的马',
      says: ['', '画里的草早就被它吃光了'],
      area: [140, 150, { at: [-250, -100], hidden: true }],
    },
    { id: 8, tips: '拖动饲料给小猫', says: ['', '饿瘦了，大家都喊它咪咪'], area: [110, 100, { at: [75, -285] }] },
    { id: 9, tips: '拖动饲料给鼠标', says: ['', '老鼠跑了，电脑只好关机'], area: [90, 90, { at: [170, -390] }] },
    {
      id: 10,
      tips: '拖动斧头到大树，|拖动饲料给毽子',
      says: ['', '毽子自己飞走了，谁也没踢'],
      area: [130, 130, { at: [250, -95], hidden: true }],
    },
    { id: 11, tips: '拖动饲料给海报', says: ['', '海报念快一点，就是海豹'], area: [140, 140, { at: [-250, 130] }] },
    { id: 12, tips: '拖动斧头到小鸡的绳子', says: ['', '绳子一断，小鸡头也不回下班了'] },
  ],
  tray: { what: feed, count: 11 },
  body: {
    zoo: picture(backdrop('zoo')),
    pa_11: picture(drawProp('poster', { show: 'icon:water-wave' }), { at: [-250, 130], size: 126 }),
    new_11: picture('icon:seal', fed({ stands: [-250, 62], size: 150 })),
    pa_2: picture(downJacket, { at: [0, 130], size: 130 }),
    new_2: picture('icon:goose', fed({ stands: [0, 62], size: 140 })),
    pa_3: picture('clothesRack', { stands: [250, 60], size: 120 }),
    new_3: picture(antelope, fed({ stands: [250, 84], size: 140 })),
    menkai: picture(drawProp('door', { open: 1 }), { at: [-250, -86], size: [206, 186], hidden: true }),
    pa_7: picture(drawProp('poster', { show: 'horse', color: 'gold' }), { at: [-250, -95], size: 100 }),
    new_7: picture('horse', fed({ stands: [-250, -180], size: 170 })),
    menguan: touched('door', { at: [-250, -86], size: [206, 186] }),
    pa_6: picture('featherDuster', { at: [-10, -105], size: 90 }),
    new_6: figure(chicken, { at: [-10, -180], scale: 0.34, hidden: true }),
    egg: picture('icon:egg', { stands: [-62, -170], size: 36, hidden: true }),
    futouTarget1: area([175, 150], { at: [18, -135], hidden: true }),
    shengzi: picture(tether, { at: [42, -165], size: 100 }),
    tree: picture(drawProp('tree', { bare: 1 }), { stands: [250, -180], size: [90, 150] }),
    pa_10: picture('shuttlecock', { at: [262, -85], size: 84 }),
    new_10: picture('bird', fed({ at: [262, -80], size: 70 })),
    futouTarget2: area([150, 170], { at: [250, -110] }),
    shuzhi: picture('tree', { stands: [250, -185], size: [160, 170] }),
    pa_8: picture('cat', { at: [75, -285], size: 90 }),
    new_8: picture('tiger', fed({ at: [75, -280], size: 150 })),
    pa_4: picture('piggyBank', { at: [-165, -290], size: 100 }),
    new_4: picture('pig', fed({ at: [-165, -285], size: 125 })),
    pa_1: picture('icon:handbag', { at: [-300, -385], size: 110 }),
    new_1: picture('crocodile', fed({ at: [-285, -385], size: 165 })),
    pa_5: picture('icon:hot-dog', { at: [-50, -395], size: 100 }),
    new_5: picture('dog', fed({ at: [-50, -385], size: 120 })),
    pa_9: picture('icon:computer-mouse', { at: [170, -390], size: 76 }),
    new_9: picture('mouse', fed({ at: [170, -390], size: 90 })),
    closet: picture('toilet', { stands: [-325, -300], size: 62 }),
    milk: picture('milkCarton', { stands: [62, -440], size: 50 }),
    peel: picture('bananaPeel', { stands: [240, -440], size: 46 }),
    before_win2: group({
      nan: figure(keeper, { at: [295, -435], scale: 0.46 }),
    }),
    after_win2: figure(monkey, { at: [295, -435], scale: 0.46, hidden: true }),
    keeper: area([110, 250], { at: [300, -320] }),
    futouDrag: carried('hatchet', { at: [335, -385], size: 70 }),
  },
});
