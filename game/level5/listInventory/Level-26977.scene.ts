// A cat has its claws cut, after three years. Outside somebody passes who sharpens knives.

import { line, oval } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const CAT = [95, -352] as const;
const breathes = component('NodeAnimation', { motion: 'beat', size: 2, seconds: 1.5 });

const claws = drawing(() =>
  [-36, -12, 12, 36]
    .map(
      x =>
        line(
          [
            [x, 0],
            [x * 1.3, -58],
            [x * 1.3 + 12, -78],
          ],
          '#fffdf4',
          13,
        ) +
        line(
          [
            [x, 0],
            [x * 1.3, -58],
            [x * 1.3 + 12, -78],
          ],
          '#b9a8cf',
          3,
        ),
    )
    .join(''),
);
const wrap = drawing(
  () =>
    oval(0, -95, 128, 98, '#e5789a') +
    oval(0, -99, 120, 92, '#ff9db8') +
    line('-96,-150 40,-60 100,-30', '#e5789a', 12) +
    line('-110,-90 10,-20', '#ffc2d4', 14),
);

const cat = animal('cat', {
  mood: 'angry',
  acts: {
    animation: { motion: 'still', mood: 'angry' },
    at_1: { motion: 'eat', mood: 'joy' },
    at_2: { motion: 'still', mood: 'disgusted' },
    at_4: { motion: 'still', mood: 'shocked' },
    at_8: { motion: 'still', mood: 'bored' },
    at_win2: { motion: 'wave', mood: 'smug' },
  },
});
const owner = person('woman', {
  hair: 'bob',
  wears: 'hoodie',
  color: 'teal',
  mood: 'scared',
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_8: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const grinder = person('oldMan', {
  mood: 'happy',
  slots: { stone: { icon: 'draw:whetstone', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'shout', mood: 'happy' } },
});

export default toolJobScene({
  id: 26977,
  name: '趾甲终于剪了',
  title: '给猫剪趾甲',
  levelType: '搞笑',
  view: { at: [0, -25], width: 740 },
  bubbles: {
    talk1: { at: [-230, 105], voice: 'woman' },
    talk2: { at: [110, 75], voice: 'boy' },
    talk3: { at: [260, 150], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    not_8: ['talk1', '先收拾完，再给它新玩具'],
    start: ['talk1', '三年没剪，沙发换了四个'],
    start2: ['talk2', '你过来，我保证不动手'],
    no_1: ['talk1', '它瞪我呢，先哄哄'],
    no_2: ['talk1', '爪子在外面，我不敢，包起来'],
    no_4: ['talk2', '还尖着呢，别客气'],
    win: ['talk3', '磨剪子嘞，戗菜刀'],
    win2: ['talk2', '师傅，十八把，加急'],
  },
  vain: { owner: ['talk1', '给它用，我的早咬秃了'], else: ['talk2', '你再拿这个试试'] },
  tools: {
    fish: ['icon:fish', '小鱼干'],
    towel: ['towel', '毛巾'],
    comb: ['comb', '梳子'],
    clippers: ['nailClippers', '指甲刀'],
    file: ['sandpaper', '锉条'],
    cream: ['creamJar', '护爪霜'],
    plaster: ['icon:adhesive-bandage', '创可贴'],
    board: ['carpet', '猫抓板'],
    cucumber: ['icon:cucumber', '黄瓜'],
    vacuum: ['vacuum', '吸尘器'],
  },
  places: { cat: '给猫', sofa: '沙发' },
  steps: [
    { id: 1, takes: 'fish', onto: 'cat', says: ['talk2', '先吃，吃完再翻脸'] },
    { id: 2, takes: 'towel', onto: 'cat', after: 1, says: ['talk1', '包成卷饼，露个头'] },
    { id: 3, takes: 'comb', onto: 'cat', works: 'rub', after: 1, says: ['talk1', '梳下来一只猫，还多一只'] },
    { id: 4, takes: 'clippers', onto: 'cat', works: 'dab', unless: [2], says: ['talk2', '我记住你了，还有这把剪刀'] },
    { id: 5, takes: 'file', onto: 'cat', works: 'rub', after: 4, says: ['talk1', '磨圆了，以后抓人像按摩'] },
    { id: 6, takes: 'cream', onto: 'cat', works: 'dab', after: 4, says: ['talk2', '肉垫归肉垫，仇归仇'] },
    { id: 7, takes: 'plaster', onto: 'sofa', says: ['talk1', '沙发乖，贴上就不疼了'] },
    { id: 8, takes: 'board', onto: 'cat', unless: [3, 5, 6, 7], says: ['talk2', '这板子，没沙发有嚼头'] },
    {
      id: 9,
      trap: true,
      takes: 'cucumber',
      onto: 'cat',
      errorTips: '您已游戏失败，不能拖动黄瓜给猫',
      says: ['talk2', '蛇，蛇，窗帘我先走了'],
    },
    {
      id: 10,
      trap: true,
      takes: 'vacuum',
      onto: 'cat',
      errorTips: '您已游戏失败，不能拖动吸尘器给猫',
      says: ['talk2', '你把它放出来，那我走'],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    before_7: picture('scratches', { at: [-62, -70], size: 150 }),
    after_7: picture('icon:adhesive-bandage', { at: [-62, -70], size: 130, hidden }),
    sofa: area([170, 190], { at: [-62, -80] }),
    curtainMarks: picture('scratches', { at: [-290, 190], size: 120 }),
    after_8: picture('carpet', { stands: [290, -352], size: 150, hidden }),
    after_win: figure(grinder, { at: [275, -330], scale: 0.8, hidden }),
    cat: figure(cat, { at: CAT, scale: 1.35 }),
    after_2: picture(wrap, { stands: [95, -352], hidden, has: [breathes] }),
    before_4: picture(claws, { at: [20, -150], angle: 14 }),
    before_4b: picture(claws, { at: [172, -150], angle: -14 }),
    after_3: picture('wool', { stands: [255, -352], size: 90, hidden }),
    owner: figure(owner, { at: [-235, -352], scale: 0.9 }),
  },
});
