// Mother has come to visit, and everything she has brought must go into his fridge. One bag is soft: her pillow, to be cool at
// night. She stays: the numbers on her things are days, and don't tell where they go.
// A fridge, and what a mother calls a little.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { packingScene } from './packing.scene.ts';

/** The fridge, open: its door to the right, with what has always been in it. */
const open = drawing(
  () =>
    rect(-236, -296, 472, 640, '#aab6c6', 34) +
    rect(-228, -288, 456, 640, '#f4f7fb', 28) +
    rect(232, -270, 116, 640, '#aab6c6', 20) +
    rect(240, -262, 100, 640, '#f4f7fb', 14) +
    [-110, 70].map(y => rect(252, y - 84, 30, 80, '#7cc47a', 8) + rect(292, y - 64, 34, 60, '#ffb25c', 8)).join('') +
    [-110, 70].map(y => rect(240, y - 24, 100, 34, '#c9dcec', 6)).join(''),
);

export default packingScene({
  id: 27986,
  name: '拼图塞不进去',
  title: '把妈带的菜全塞进冰箱',
  levelType: '动脑',
  view: {
    at: [0, -120],
    width: 700,
    of: {
      room: picture(backdrop('kitchen')),
      mother: figure(person('oldWoman', { mood: 'joy' }), { at: [-180, -460] }),
      hen: picture('icon:chicken', { at: [30, -60], size: 150 }),
      melon: picture('icon:watermelon', { at: [160, -180], size: 170 }),
      cabbage: picture('icon:leafy-green', { at: [20, -210], size: 150 }),
    },
  },
  sounds: { bgm: { music: 'home' } },
  ground: '#e6f4ff',
  cell: 76,
  plan: ['AA(A\\B)BB', 'AACCB', 'DD(D\\C)CC', 'DEEFF', '(D/G)E(E/I)FF', 'GGI(F/H)H', 'GIIIH'],
  isNumbered: true,
  zooms: true,
  pieces: {
    F: { name: '西瓜', color: '#b8e6b0', look: 'icon:watermelon', says: '一号西瓜，今晚咱俩看电视吃' },
    H: { name: '鱼', color: '#bcdcff', look: 'icon:fish', says: '二号鱼，明天蒸，别看它眼睛' },
    E: { name: '老母鸡', color: '#f0d2b0', look: 'icon:chicken', says: '鸡后天炖，这两天还能下蛋' },
    D: { name: '白菜', color: '#cdeeb0', look: 'icon:leafy-green', says: '白菜，自家种的，虫也是' },
    C: { name: '饺子', color: '#f7e3c8', look: 'icon:dumpling', says: '饺子，吃完了咱再包' },
    A: { name: '鸡蛋', color: '#fff0c2', look: 'icon:egg', says: '鸡蛋二十个，就碎了十九个' },
    I: { name: '辣酱', color: '#ffc08a', look: 'sauceJar', says: '辣酱，冰箱门都关不住它' },
    B: { name: '腊肉', color: '#ffb3a8', look: 'icon:bacon', says: '腊肉，够吃到你退休' },
    G: { name: '别打开', color: '#d9c2ff', look: 'sack', isNote: true, says: '这包是软的，别打开，晚上有用' },
  },
  bubbles: {
    talk1: { at: [-190, 60], who: 'son' },
    talk2: { at: [50, 60], who: 'mother', tail: 'right' },
  },
  lines: {
    start: ['', '妈来看我，就带了一点点菜'],
    start2: ['', '妈说，鸡蛋怕压搁最上，辣酱垫底'],
    late: ['', '菜都化了，妈说再回去拿一趟'],
    win: ['talk1', '终于关上了，妈，几点的车回去'],
    win2: ['talk2', '一天吃一个号，枕头都冰好了'],
  },
  endPage: {
    room: picture(backdrop('kitchen')),
    fridge: picture('fridge', { stands: [272, -300] }),
    son: figure(person('man', { wears: 'hoodie', mood: 'dizzy', acts: { animation: 'still' } }), { at: [-220, -480] }),
    mother: figure(
      person('oldWoman', {
        mood: 'joy',
        slots: { after_win2: { icon: 'draw:pillow', at: 'handLeft', size: 130, hidden: true } },
        acts: { animation: 'still' },
      }),
      { at: [60, -480] },
    ),
  },
  game: { place: picture(backdrop('kitchen')), fridge: picture(open, { at: [56, -22], size: 640 }) },
});
