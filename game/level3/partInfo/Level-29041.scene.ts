// Uncle is up in a balloon, and the torn manual says how to come down: have a long rope. The village lends whatever is long, and pulls. Then the balloon pulls.

import { line, oval, path, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, onShelf, picture, words } from '../../../workshop/kit/index.ts';
import { jigsaw } from './jigsaw.scene.ts';
import { partInfoScene } from './partInfo.scene.ts';

const hidden = true;
const [SKY, GROUND] = [165, -445];
const balloon = drawing(
  () =>
    path(
      'M150 0 C270 0 300 110 262 190 C240 236 200 260 186 280 H114 C100 260 60 236 38 190 C0 110 30 0 150 0 Z',
      '#f2574f',
    ) +
    path('M150 0 C200 40 206 200 168 280 H132 C94 200 100 40 150 0 Z', '#ffd54a') +
    line('116,278 122,330', '#8a5a38', 5) +
    line('184,278 178,330', '#8a5a38', 5),
  () => ({ x: 0, y: 0, width: 300, height: 332 }),
);
const basket = drawing(
  () => rect(0, 0, 92, 62, '#b57b45', 10) + line('4,20 88,20', '#8a5a38', 5) + line('4,40 88,40', '#8a5a38', 5),
  () => ({ x: 0, y: 0, width: 92, height: 62 }),
);
const paper = drawing(
  () =>
    rect(0, 0, 420, 280, '#e3cfa0', 4) +
    rect(6, 6, 408, 268, '#fff8e4', 4) +
    oval(366, 236, 26, 26, '#f2574f', 'opacity=".7"'),
  () => ({ x: 0, y: 0, width: 420, height: 280 }),
);
const manual = jigsaw({
  what: {
    zhi: picture(paper),
    biaoti: words('降落说明', { letters: 52, color: '#c0392b' }, { at: [0, 82] }),
    hang1: words('一、准备一根长绳', { letters: 38 }, { at: [0, 8] }),
    hang2: words('二、别忘了第一条', { letters: 38 }, { at: [0, -62] }),
  },
  size: [420, 280],
  grid: [3, 2],
  at: [0, -250],
  heap: [
    [150, -480],
    [-290, -480],
    [295, -480],
    [-145, -480],
    [70, -610],
    [-90, -610],
  ],
});

const uncle = person('farmer', {
  mood: 'scared',
  acts: {
    animation: { motion: 'wave', mood: 'scared' },
    at_14: { motion: 'still', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const villager = (role: 'mother' | 'boy' | 'oldMan', color: 'red' | 'teal' | 'brown') =>
  person(role, {
    color,
    mood: 'worried',
    acts: {
      animation: { motion: 'lookAround', mood: 'worried' },
      at_14: { motion: 'pull', mood: 'angry' },
      at_win: { motion: 'dangle', mood: 'shocked' },
    },
  });
const knot = (id: number, what: Parameters<typeof picture>[0], size = 58) => ({
  [`after_${id}`]: picture(what, { at: [0, 0], size, hidden }),
});

export default partInfoScene({
  id: 29041,
  name: '绳子再长一点',
  title: '拼好说明书，接长绳子救大伯',
  levelType: '动脑',
  view: { at: [0, 150], width: 740 },
  bubbles: {
    talk1: { at: [-10, 215], voice: 'man', mood: 'scared' },
    talk2: { at: [-250, -165], voice: 'woman' },
    talk3: { at: [255, -205], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '救命，这气球只会上，不会下'],
    start2: ['talk3', '说明书让山羊撕了，快拼上'],
    win: ['talk3', '大伯，我们怎么也上来了'],
    win2: ['talk1', '你们倒是松手呀'],
    win3: ['talk2', '松手就摔了，说明书第三条呢'],
    win4: ['', '山羊：咩，真好吃'],
  },
  vain: { jiba: ['talk1', '鞭炮不行，点着了就更高了'], else: ['talk3', '看着字拼，别拼反了'] },
  steps: [
    ...[1, 2, 3, 4, 5].map(id => ({ id, tips: '拖动碎纸片，拼好说明书' })),
    { id: 6, tips: '拖动碎纸片，拼好说明书' },
    { id: 7, tips: '拖动晾衣绳给大伯的篮子', says: ['talk2', '衣服没干，一起带上去'] },
    { id: 8, tips: '拖动长辫子给大伯的篮子', says: ['talk2', '留了十年，先借你'] },
    { id: 9, tips: '拖动红腰带给大伯的篮子', says: ['talk3', '爷爷提着裤子站那呢'] },
    { id: 10, tips: '拖动大葱给大伯的篮子', says: ['talk1', '这葱真长，我先闻闻'] },
    { id: 11, tips: '拖动蛇给大伯的篮子', says: ['talk1', '这段怎么还吐舌头'] },
    { id: 12, tips: '拖动面条给大伯的篮子', says: ['talk2', '手擀的，一根到底'] },
    { id: 13, tips: '拖动围巾给大伯的篮子', says: ['talk3', '奶奶还在那头织着'] },
    { id: 14, tips: '拖动牛缰绳给大伯的篮子', says: ['talk3', '够着了，大家一起拽'] },
    { id: 15, says: ['talk1', '谁点的火，我又上去了'], errorTips: '您已游戏失败，不能拖动鞭炮给大伯的篮子' },
  ],
  game: {
    village: picture(backdrop('village')),
    qiqiu: group({
      qiu: picture(balloon, {
        at: [0, SKY + 165],
        size: 260,
        has: [component('NodeAnimation', { size: 6, seconds: 3 })],
      }),
      dabo: figure(uncle, { at: [0, SKY - 190], scale: 0.44 }),
      lanzi: picture(basket, { at: [0, SKY - 140], size: 110 }),
      sheng: group({
        ...knot(7, 'rope'),
        ...knot(8, 'wig'),
        ...knot(9, 'belt'),
        ...knot(10, 'springOnion', 34),
        ...knot(11, 'icon:snake'),
        ...knot(12, 'noodles'),
        ...knot(13, 'icon:scarf'),
        ...knot(14, 'skippingRope'),
        ...knot(15, 'firecrackers'),
      }),
    }),
    cunmin: group({
      ma: figure(villager('mother', 'red'), { at: [-255, GROUND], scale: 0.62 }),
      hai: figure(villager('boy', 'teal'), { at: [255, GROUND], scale: 0.66 }),
      ye: figure(villager('oldMan', 'brown'), { at: [150, GROUND - 5], scale: 0.6 }),
    }),
    yang: figure(animal('sheep', { mood: 'happy' }), { at: [-130, GROUND], scale: 0.45 }),
    shuoming: manual.board,
  },
  boxes: {
    suipian: manual.pieces,
    huo: group(
      {
        dongxi: onShelf({
          liangyi: ['rope', '晾衣绳'],
          bianzi: ['wig', '长辫子'],
          yaodai: ['belt', '红腰带'],
          jiba: ['firecrackers', '鞭炮'],
          dacong: ['springOnion', '大葱'],
          she: ['icon:snake', '蛇'],
          miantiao: ['noodles', '面条'],
          weijin: ['icon:scarf', '围巾'],
          niusheng: ['skippingRope', '牛缰绳'],
        }),
      },
      { hidden },
    ),
  },
});
