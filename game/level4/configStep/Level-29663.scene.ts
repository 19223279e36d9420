// A cleaner's parents come to see the office that he has told them of, and his tools become those of a manager. The boss has heard it all, and brings the tea.

import { dot, line, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const plate = drawing(
  () => rect(0, 0, 150, 60, '#8a5a38', 8) + rect(6, 6, 138, 48, '#ffe9c0', 6),
  () => ({ x: 0, y: 0, width: 150, height: 60 }),
);
/** A putting green of the size that offices have. */
const green = drawing(
  () =>
    oval(80, 66, 78, 20, '#5fc06c') +
    oval(112, 64, 14, 5, '#2c5a34') +
    line('112,62 112,6', '#f3f0ea', 5) +
    rect(112, 6, 40, 24, '#e0344a') +
    dot(40, 62, 9, '#ffffff'),
  () => ({ x: 0, y: 0, width: 160, height: 88 }),
);

const cleaner = person('man', {
  wears: 'nothing',
  shoes: 'none',
  mood: 'worried',
  slots: {
    before_1: { wear: 'overalls', color: 'teal' },
    after_1: { wear: 'suit', color: 'navy', hidden },
    before_2: { shoes: 'boots' },
    after_2: { shoes: 'loafers', hidden },
    after_3: { icon: 'draw:handkerchief', at: 'chest', size: 44, dx: 32, dy: -12, hidden },
  },
  acts: {
    at_1: { motion: 'still', mood: 'smug' },
    at_win: { motion: 'hug', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'bow', mood: 'cry' },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
const boss = person('boss', {
  color: 'grey',
  mood: 'happy',
  slots: { cha: { icon: 'teacup-without-handle', at: 'handRight', size: 80 } },
  acts: { at_win2: { motion: 'bow', mood: 'happy' }, at_win4: { motion: 'talk', mood: 'wink' } },
});
const mother = person('oldWoman', {
  color: 'red',
  slots: { lan: { icon: 'basket', at: 'handLeft', size: 90 } },
  acts: { at_come: 'walk', at_win: { motion: 'clap', mood: 'joy' }, at_lose: { motion: 'still', mood: 'sad' } },
});
const father = person('oldMan', {
  color: 'brown',
  slots: { hat: { look: 'strawHat' } },
  acts: { at_come: 'walk', at_win3: { motion: 'thumbsUp', mood: 'joy' }, at_lose: { motion: 'still', mood: 'sad' } },
});

export default doorScene({
  id: 29663,
  name: '打工人的体面',
  title: '把保洁工具变成经理的，再开门',
  levelType: '动脑',
  view: { at: [-20, -110], width: 750 },
  bubbles: {
    talk1: { at: [-60, 65], voice: 'man' },
    talk2: { at: [180, 10], tail: 'right', voice: 'oldWoman' },
    talk3: { at: [295, 25], tail: 'right', voice: 'oldMan' },
    talk4: { at: [-245, 45], voice: 'man', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '爸妈来看我，我说我是经理'],
    start2: ['talk1', '其实这层楼，是我拖的'],
    not_9: ['talk1', '等等，这样一看就是保洁'],
    win: ['talk2', '儿啊，这么大屋子都归你管'],
    win2: ['talk4', '经理，您的茶'],
    win3: ['talk3', '这小伙子不错，给他涨工资'],
    win4: ['talk4', '谢谢叔，经理要先给自己涨'],
    lose: ['talk2', '经理怎么还自己拖地'],
  },
  tray: {
    xifu: ['suit', '西装'],
    pixie: ['icon:mans-shoe', '皮鞋'],
    mabu: ['handkerchief', '抹布'],
    saoba: ['icon:broom', '扫把'],
    shuitong: ['icon:bucket', '水桶'],
    tuobu: ['mop', '拖把'],
    mantou: ['steamedBun', '馒头'],
    paizi: [plate, '门牌'],
    yaoshi: ['icon:key', '钥匙'],
  },
  room: {
    office: picture(backdrop('office')),
    men: door(9),
    zhuo: picture('desk', { stands: [-240, -330], size: 230 }),
    paizi8: picture(plate, { at: [205, 185], size: 130 }),
    old_8: words('保洁间', { letters: 28 }, { at: [205, 185] }),
    new_8: words('经理室', { letters: 28, color: '#c0392b' }, { at: [205, 185], hidden }),
  },
  scene: {
    after_win2: figure(boss, { at: [-245, -420], scale: 0.86, hidden }),
    mainSk: figure(cleaner, { at: [-60, -420], scale: 0.9 }),
    guest: group(
      { ma: figure(mother, { at: [-55, -240], scale: 0.8 }), ba: figure(father, { at: [60, -250], scale: 0.82 }) },
      { at: [235, -180], size: [280, 480], hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动西装给男人',
      says: '西装是洗衣房忘取的，合身',
      area: [150, 180, { at: [-60, -210] }],
      takes: 'xifu',
    },
    {
      id: 2,
      tips: '拖动皮鞋给男人的脚',
      says: '鞋也擦亮，这个我专业',
      area: [150, 90, { at: [-60, -410] }],
      takes: 'pixie',
    },
    {
      id: 3,
      tips: '先穿西装，再拖动抹布到西装口袋',
      says: '口袋巾，擦过三层楼',
      area: [150, 130, { at: [-60, -190], hidden }],
      takes: 'mabu',
    },
    {
      id: 4,
      tips: '拖动扫把到高尔夫球',
      says: '经理都打球，一杆进簸箕',
      on: [100, -455],
      size: 150,
      was: green,
      gets: ['icon:broom', 110],
      takes: 'saoba',
    },
    {
      id: 5,
      tips: '拖动水桶到香槟',
      says: '香槟桶，昨天还装拖布',
      on: [-170, -230],
      size: 110,
      was: 'wineBottle',
      now: ['icon:bucket', 110],
      takes: 'shuitong',
    },
    {
      id: 6,
      tips: '拖动拖把到光头石像',
      says: '艺术品，刚接了头发',
      on: [100, -245],
      size: 130,
      was: 'icon:moai',
      gets: ['mop', 110],
      takes: 'tuobu',
    },
    {
      id: 7,
      tips: '拖动馒头到空盘子',
      says: '商务简餐，一口八十八',
      on: [-290, -230],
      size: 90,
      was: 'plate',
      gets: ['steamedBun', 70],
      takes: 'mantou',
    },
    {
      id: 8,
      tips: '拖动门牌到保洁间的牌子',
      says: '牌子翻个面，升职真快',
      area: [140, 80, { at: [205, 185] }],
      takes: 'paizi',
    },
    { id: 9, tips: '最后拖动钥匙到门', area: DOOR, takes: 'yaoshi' },
  ],
});
