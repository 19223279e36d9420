// She has taken down the moon for her little sister, and all who need one get a plate. Then the lady from up there asks where her flat is.

import { dot } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { trayScene } from './partInfo.scene.ts';

const hidden = true;
const plate = drawing(
  () =>
    dot(60, 62, 58, '#b9c6dd') + dot(60, 60, 58, '#ffffff') + dot(60, 60, 40, '#eaf0fb') + dot(60, 60, 38, '#f7faff'),
  () => ({ x: 0, y: 0, width: 120, height: 122 }),
);
const hung = (id: number, at: readonly [number, number], size = 84) =>
  ({ [`after_${id}`]: picture(plate, { at, size, hidden }) }) as Record<never, never>;

const elder = person('woman', {
  hair: 'braid',
  color: 'teal',
  mood: 'love',
  acts: {
    animation: { motion: 'point', mood: 'happy' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'still', mood: 'shy' },
  },
});
const little = person('girl', {
  wears: 'pyjamas',
  color: 'yellow',
  mood: 'happy',
  slots: { deng: { icon: 'teddy-bear', at: 'handRight', size: 90 } },
  acts: { animation: 'clap', at_win4: { motion: 'hug', mood: 'love' } },
});
const lady = person('consort', {
  color: 'white',
  mood: 'worried',
  slots: { tu: { icon: 'rabbit', at: 'handLeft', size: 130 } },
  acts: { at_win3: { motion: 'wave', mood: 'happy' } },
});
const poet = person('scholar', {
  color: 'sky',
  mood: 'sad',
  slots: { jiu: { icon: 'draw:wineJar', at: 'handLeft', size: 80 }, beard: { look: 'beard', color: 'black' } },
  acts: { animation: { motion: 'lookAround', mood: 'sad' }, at_2: { motion: 'wave', mood: 'hungry' } },
});

export default trayScene({
  id: 28879,
  name: '摘下月亮送你',
  title: '月亮摘走了，给大家挂九个盘子',
  levelType: '搞笑',
  view: { at: [0, -230], width: 750 },
  bubbles: {
    talk1: { at: [-130, -95], voice: 'woman' },
    talk2: { at: [60, 140], voice: 'woman', mood: 'sad' },
    talk3: { at: [-290, -170], voice: 'girl' },
  },
  lines: {
    start: ['talk3', '姐姐，月亮真的送我啦'],
    start2: ['talk1', '送你当小夜灯，别人先用盘子'],
    win: ['talk2', '打扰一下，我家呢'],
    win2: ['talk1', '在我妹床头，我这就还你'],
    win3: ['talk2', '别还了，上面冷，我住这'],
    win4: ['talk3', '那兔子睡我被窝'],
  },
  vain: { yueliang: ['talk3', '这是我的小夜灯'], meimei: ['talk3', '我有真的，不要盘子'] },
  tray: { what: plate, count: 9, size: 100 },
  steps: [
    {
      id: 1,
      tips: '拖动盘子给狼',
      says: '嗷，这月亮有红烧肉味',
      area: [140, 140, { at: [80, -390] }],
      voice: 'monster',
    },
    { id: 2, tips: '拖动盘子给诗人', says: '举头望盘子，低头想吃饭', area: [130, 200, { at: [285, -250] }] },
    {
      id: 3,
      tips: '拖动盘子给猫头鹰',
      says: '圆的就行，我又不挑',
      area: [110, 110, { at: [-300, 110] }],
      voice: 'oldMan',
    },
    { id: 4, tips: '拖动盘子给情侣', says: '亲爱的，盘子代表我的心', area: [150, 110, { at: [30, -110] }] },
    { id: 5, tips: '拖动盘子给火箭', says: '报告，月球表面有洗洁精味', area: [120, 130, { at: [170, 190] }] },
    { id: 6, tips: '拖动盘子给飞蛾', says: '不发光呀，那我减肥', area: [100, 100, { at: [-30, 230] }], voice: 'girl' },
    {
      id: 7,
      tips: '拖动盘子到月饼摊',
      says: '月饼配盘子，反倒好卖了',
      area: [110, 100, { at: [180, -400] }],
      voice: 'oldWoman',
    },
    {
      id: 8,
      tips: '拖动盘子到澡盆里的船',
      says: '没有月亮不涨潮，有盘子也行',
      area: [130, 100, { at: [310, -420] }],
      voice: 'boy',
    },
    { id: 9, tips: '拖动盘子给猫', says: '盘子里没鱼，差评', area: [100, 110, { at: [-170, 60] }], voice: 'boy' },
  ],
  game: {
    roof: picture(backdrop('rooftop', 'moonless')),
    ...hung(1, [60, 60]),
    ...hung(2, [290, 90]),
    ...hung(3, [-300, 230]),
    ...hung(4, [50, 20], 70),
    ...hung(5, [250, 240]),
    ...hung(6, [-60, 320], 74),
    ...hung(7, [180, 40], 70),
    ...hung(8, [330, 180], 70),
    ...hung(9, [-170, 190], 74),
    rocket: picture('icon:rocket', { at: [170, 190], size: 110, has: [component('NodeAnimation')] }),
    owl: picture('icon:owl', { at: [-300, 105], size: 100 }),
    moth: picture('icon:butterfly', { at: [-30, 230], size: 80, has: [component('NodeAnimation')] }),
    mao: picture('icon:cat', { at: [-170, 55], size: 100 }),
    pair: group({
      ta: figure(person('man', { color: 'green', mood: 'love' }), { at: [5, -185], scale: 0.32 }),
      tade: figure(person('woman', { color: 'red', mood: 'love' }), { at: [62, -185], scale: 0.32 }),
    }),
    shiren: figure(poet, { at: [285, -350], scale: 0.55 }),
    yueliang: picture('icon:full-moon', {
      at: [-270, -110],
      size: 190,
      has: [component('NodeAnimation', { motion: 'beat' })],
    }),
    jiejie: figure(elder, { at: [-130, -440], scale: 0.72 }),
    meimei: figure(little, { at: [-290, -440], scale: 0.68 }),
    wolf: figure(animal('wolf', { mood: 'sad', acts: { at_1: { motion: 'happy', mood: 'hungry' } } }), {
      at: [70, -450],
      scale: 0.45,
    }),
    bing: picture('icon:moon-cake', { at: [180, -405], size: 90 }),
    pen: group({
      pen: picture('basin', { at: [310, -430], size: 130 }),
      chuan: picture('icon:sailboat', { at: [310, -390], size: 70, has: [component('NodeAnimation')] }),
    }),
    change: figure(lady, { at: [60, -240], scale: 0.72, hidden, has: [component('NodeAnimation')] }),
  },
});
