// A rich woman has run after a young man for three streets, and he thinks that she wants to marry him. Gold slows him down. She only wants to give him back his telephone.

import { person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeoverScene } from './makeover.scene.ts';

const hidden = true;
const FRONT = -445;
const held = (icon: string, size: number, dx: number, dy: number) =>
  ({ icon, at: 'chest', size, dx, dy, z: 99, hidden }) as const;

const lady = person('mother', {
  hair: 'curly',
  wears: 'evening',
  color: 'purple',
  mood: 'worried',
  slots: {
    necklace: { look: 'necklace' },
    sunglasses: { look: 'sunglasses' },
    gift8: { shoes: 'sneakers', color: 'red', hidden },
    gift9: { icon: 'sports-medal', at: 'head', size: 60, hidden },
    gift10: { icon: 'beverage-box', at: 'handLeft', size: 80, hidden },
    phone: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden },
  },
  acts: { animation: 'run', at_win: { motion: 'give', mood: 'happy', shows: ['phone'] }, at_win3: 'laugh' },
});
const boy = person('man', {
  wears: 'casual',
  color: 'sky',
  mood: 'scared',
  slots: {
    gift1: held('draw:necklace', 120, 0, -10),
    gift2: held('draw:goldBar', 90, 0, 60),
    gift3: held('draw:safe', 120, -70, 120),
    gift4: held('crown', 110, 0, -190),
    gift5: held('draw:ingot', 90, 60, 90),
    gift6: held('gem-stone', 80, 70, 20),
    gift7: held('draw:piggyBank', 90, -60, 20),
  },
  acts: {
    animation: 'run',
    at_11: { motion: 'dance', mood: 'joy' },
    at_win: { motion: 'faint', mood: 'dizzy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
/** Two rows on the shelf. */
const slot = (i: number) => ({
  at: [-290 + (i % 6) * 116, i < 6 ? -520 : -614] as const,
  size: 84,
  reach: [92, 84] as const,
});

export default makeoverScene({
  id: 26120,
  name: '富婆追我三条街',
  title: '让富婆追上小伙子',
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [170, 0], tail: 'right', voice: 'man' },
    talk2: { at: [-200, 0], voice: 'woman' },
  },
  lines: {
    start: ['talk2', '小伙子，别跑，你站住'],
    start2: ['talk1', '阿姨，我们不合适'],
    lose: ['talk1', '谢谢阿姨，山水有相逢'],
    win: ['talk2', '追了三条街，你手机掉了'],
    win2: ['talk1', '早说呀，我以为你要娶我'],
    win3: ['talk2', '手机还你，金子还我'],
  },
  vain: {
    targetNode3: ['talk2', '我不缺沉的，我缺跑得快的'],
    targetNode2: ['talk1', '轻的不要，我还得跑路呢'],
  },
  tray: { what: 'banknotes', count: 0 },
  loses: { at: 'end' },
  onShelf: {
    props: group({
      drag1: carried('necklace', slot(0)),
      drag8: carried('icon:running-shoe', slot(1)),
      drag2: carried('goldBar', slot(2)),
      drag3: carried('safe', slot(3)),
      huaban: carried('icon:skateboard', slot(4)),
      drag4: carried('icon:crown', slot(5)),
      drag9: carried('ribbon', { ...slot(6), size: 42 }),
      drag5: carried('ingot', slot(7)),
      drag6: carried('icon:gem-stone', slot(8)),
      drag10: carried('icon:beverage-box', slot(9)),
      drag7: carried('piggyBank', slot(10)),
    }),
  },
  behind: { street: picture(backdrop('street')) },
  spots: [
    { id: 8, tips: '拖动跑鞋给富婆', says: ['talk2', '早该换了，高跟鞋追了我两条街'] },
    { id: 9, tips: '拖动发带给富婆', says: ['talk2', '头发扎好，风都让路'] },
    { id: 10, tips: '拖动饮料给富婆', says: ['talk2', '一口下去，我又十八了'] },
    { id: 1, tips: '拖动金链子给小伙子', says: ['talk1', '送我的？那我跑慢一点点'] },
    { id: 2, tips: '拖动金条给小伙子', says: ['talk1', '有点沉，可我舍不得扔'] },
    { id: 3, tips: '拖动保险柜给小伙子', says: ['talk1', '密码呢？先扛着再说'] },
    { id: 4, tips: '拖动皇冠给小伙子', says: ['talk1', '头一低就掉，只能走直线'] },
    { id: 5, tips: '拖动元宝给小伙子', says: ['talk1', '揣兜里，裤子往下掉'] },
    { id: 6, tips: '拖动宝石给小伙子', says: ['talk1', '别送了，我腿在抖'] },
    { id: 7, tips: '拖动存钱罐给小伙子', says: ['talk1', '里面还有硬币，一跑就响'] },
    { id: 11, errorTips: '您已游戏失败，不能把滑板给小伙子', says: ['talk1', '这个好，一会儿用得上'] },
  ],
  body: {
    fupo: figure(lady, { at: [-235, FRONT], scale: 0.72 }),
    targetNode3: area([170, 420], { at: [-235, -240] }),
    nan1: figure(boy, { at: [265, FRONT], scale: 0.72 }),
    targetNode2: area([170, 420], { at: [265, -240] }),
  },
});
