// A whole tomb has run out of paper, and behind its door somebody has waited for new bandages
// for three thousand years. An explorer gives away nineteen rolls, and then he needs some.

import { dot, line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

const hidden = true;
type Shape = 'king' | 'queen' | 'cat' | 'baby' | 'dog';
const SIZES: Readonly<Record<Shape, readonly [number, number]>> = {
  king: [150, 330],
  queen: [130, 300],
  cat: [120, 150],
  baby: [100, 170],
  dog: [170, 130],
};
/** Wrapped from head to foot, in rags or in new paper. */
const mummy = (who: Shape, isNew: boolean) => {
  const [w, h] = SIZES[who];
  const [cloth, gap] = isNew ? ['#ffffff', '#cfe0ee'] : ['#c9b184', '#7c6844'];
  const head = Math.min(w * 0.42, h * 0.3);
  return drawing(
    () =>
      (who === 'cat' || who === 'dog'
        ? rect(w / 2 - head, 0, 26, 40, cloth, 8) + rect(w / 2 + head - 26, 0, 26, 40, cloth, 8)
        : '') +
      rect(w * 0.14, head * 1.5, w * 0.72, h - head * 1.5, cloth, w * 0.2) +
      dot(w / 2, head + 6, head, cloth) +
      repeat(Math.floor((h - 20) / 26), i => {
        const y = 18 + i * 26;
        const half = y < head * 1.9 ? head * 0.8 : w * 0.34;
        return line(`${w / 2 - half},${y + (i % 2) * 6} ${w / 2 + half},${y + 8 - (i % 2) * 6}`, gap, isNew ? 3 : 6);
      }) +
      rect(w / 2 - head * 0.72, head * 0.72, head * 1.44, head * 0.56, '#3a3040', head * 0.25) +
      dot(w / 2 - head * 0.34, head, head * 0.19, '#ffffff') +
      dot(w / 2 + head * 0.34, head, head * 0.19, '#ffffff') +
      dot(w / 2 - head * 0.3, head, head * 0.09, '#2b2230') +
      dot(w / 2 + head * 0.38, head, head * 0.09, '#2b2230') +
      (who === 'king' ? rect(w / 2 - 46, -6, 92, 18, '#ffc533', 5) + dot(w / 2, -8, 11, '#e0344a') : '') +
      (who === 'queen' ? oval(w / 2, 4, 40, 9, '#ffc533') : ''),
    () => ({ x: 0, y: -20, width: w, height: h + 20 }),
  );
};
/** Dark, where the stone was. */
const doorway = drawing(
  () =>
    rect(0, 0, 230, 330, '#6b4f35', 110) +
    rect(0, 165, 230, 165, '#6b4f35') +
    rect(18, 20, 194, 310, '#2e2230', 92) +
    rect(18, 170, 194, 160, '#2e2230'),
  () => ({ x: 0, y: 0, width: 230, height: 330 }),
);
/** Of paper, for somebody without hair. */
const curls = drawing(
  () =>
    repeat(5, i => dot(20 + i * 20, 26 + Math.abs(2 - i) * 5, 18, '#9fb0c8')) +
    repeat(
      5,
      i =>
        dot(20 + i * 20, 26 - Math.abs(2 - i) * -5, 15, '#ffffff') +
        dot(20 + i * 20, 26 - Math.abs(2 - i) * -5, 6, '#cfe0ee'),
    ),
  () => ({ x: 0, y: 6, width: 120, height: 50 }),
);
const column = drawing(
  () =>
    rect(10, 0, 100, 22, '#e0c48d', 4) +
    rect(24, 22, 72, 130, '#d0b077') +
    rect(10, 152, 100, 22, '#e0c48d', 4) +
    line('40,28 40,146', '#b08f58', 4) +
    line('80,28 80,146', '#b08f58', 4) +
    line('20,80 44,96 62,74 82,98 100,82', '#4a3558', 7),
  () => ({ x: 10, y: 0, width: 100, height: 174 }),
);
const floats = component('NodeAnimation', { size: 5, seconds: 3 });
const wrapped = (id: number, who: Shape, at: readonly [number, number]) =>
  group({
    [`before_${id}`]: picture(mummy(who, false), { at, has: [floats] }),
    [`after_${id}`]: picture(mummy(who, true), { at, hidden, has: [floats] }),
  });

const explorer = person('detective', {
  hair: 'spiky',
  mood: 'happy',
  slots: {
    hat: { look: 'strawHat' },
    bao: { icon: 'backpack', at: 'handLeft', size: 100 },
    zhi: { icon: 'roll-of-paper', at: 'handRight', size: 90, hidden },
  },
  acts: {
    at_men: { motion: 'still', mood: 'shocked' },
    at_1: { motion: 'bow', mood: 'happy' },
    at_win: { motion: 'stomp', mood: 'worried' },
    at_win2: { motion: 'stomp', mood: 'scared' },
    at_win4: { motion: 'run', mood: 'joy', shows: ['zhi'] },
  },
});
/** Seen from its end, so that each of a heap is seen. */
const ROLL = drawing(
  () =>
    dot(60, 60, 58, '#b9c3d6') +
    dot(60, 60, 53, '#ffffff') +
    dot(60, 60, 40, 'none', 'stroke="#dde4ef" stroke-width="3"') +
    dot(60, 60, 29, 'none', 'stroke="#dde4ef" stroke-width="3"') +
    dot(60, 60, 20, '#c79a6b') +
    dot(60, 60, 13, '#6b4a34'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);

export default doorScene({
  id: 30142,
  name: '推开那扇门',
  title: '推开墓门，发完十九卷纸',
  /** The stone needs two quick pushes. */
  set: { doubleTapSeconds: 0.25 },
  levelType: '搞笑',
  view: {
    at: [0, -50],
    width: 750,
    of: {
      mu: picture(backdrop('cave'), { tint: '#ffe2ae' }),
      ta1: picture(mummy('king', false), { at: [15, -70] }),
      ta2: picture(mummy('queen', false), { at: [175, -90] }),
      ta3: picture(mummy('baby', false), { at: [-110, -130] }),
      ta4: figure(explorer, { at: [-270, -420], scale: 0.76 }),
    },
  },
  bubbles: {
    talk1: { at: [-290, -195], voice: 'man' },
    talk2: { at: [5, 75], voice: 'monster' },
    talk3: { at: [215, 65], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '三千年的古墓，宝藏就在门后'],
    win: ['talk1', '陛下，您这厕所在哪'],
    win2: ['talk1', '完了，我一张纸没留'],
    win3: ['talk2', '朕解一圈给你，省着用'],
    win4: ['talk1', '这才是宝藏'],
  },
  vain: { men: ['talk1', '石门很沉，得推两下'] },
  tray: { what: ROLL, count: 19, size: 92, heap: [40, -620] },
  letsIn: false,
  room: {
    tomb: picture(backdrop('cave'), { tint: '#ffe2ae' }),
    dong: picture(doorway, { at: [5, -30], size: 250 }),
    bihua: picture('sheet', { at: [-290, 260], size: 130 }),
    dan: picture('icon:bowl-with-spoon', { at: [-300, 268], size: 50 }),
    shitai1: picture('wallShelf', { at: [-300, 38], size: 150, tint: '#d8c19a' }),
    shitai2: picture('wallShelf', { at: [272, 76], size: 200, tint: '#d8c19a' }),
    before_8: picture('stain', { at: [-285, 255], size: 110 }),
  },
  openers: {
    men: { by: 'double', was: 'boulder', at: [5, -45], size: 340, says: ['talk2', '来了呀，纸带了吗'] },
  },
  goes: { men: { after_men: [5, -95] } },
  scene: {
    after_men: group({ wang: wrapped(1, 'king', [0, 0]) }, { at: [5, -10], hidden }),
    hou: wrapped(2, 'queen', [215, -95]),
    bao: wrapped(4, 'baby', [-155, -165]),
    before_18: group({
      lei1: picture('icon:droplet', { at: [-322, -54], size: 26 }),
      lei2: picture('icon:droplet', { at: [-282, -54], size: 26 }),
    }),
    kulou: picture('icon:skull', { at: [330, -380], size: 90 }),
    after_11: picture(curls, { at: [330, -342], size: 96, hidden }),
    mainSk: figure(explorer, { at: [-290, -560], scale: 0.72 }),
    mao: wrapped(3, 'cat', [115, -345]),
    gou: wrapped(5, 'dog', [-110, -380]),
  },
  steps: [
    {
      id: 1,
      tips: '双击石门，拖动卷纸给国王',
      says: ['talk2', '三层加厚的，登基都没这么舒服'],
      area: [150, 300, { at: [5, -95] }],
      behind: 'men',
    },
    {
      id: 2,
      tips: '拖动卷纸给王后',
      says: ['talk3', '带花纹的呀，显腰'],
      area: [130, 280, { at: [215, -90] }],
    },
    {
      id: 3,
      tips: '拖动卷纸给木乃伊猫',
      says: '它拆得比裹得快',
      area: [120, 130, { at: [115, -345] }],
    },
    {
      id: 4,
      tips: '拖动卷纸给木乃伊宝宝',
      says: '三千年没换尿布了',
      area: [110, 170, { at: [-155, -165] }],
    },
    {
      id: 5,
      tips: '拖动卷纸给木乃伊狗',
      says: '它把自己的骨头包好，埋了',
      area: [150, 120, { at: [-110, -380] }],
    },
    {
      id: 6,
      tips: '拖动卷纸到没鼻子的石像',
      says: '鼻子补上了，阿嚏',
      at: [320, 148],
      size: 120,
      was: 'icon:moai',
      gets: ['icon:nose', 56],
    },
    {
      id: 7,
      tips: '拖动卷纸到棺材',
      says: '床铺软点，再睡三千年',
      on: [325, -250],
      size: 190,
      was: 'coffin',
      gets: [ROLL, 70],
    },
    { id: 8, tips: '拖动卷纸到墙上的画', says: '壁画擦干净，原来是菜单', area: [130, 130, { at: [-290, 260] }] },
    {
      id: 9,
      tips: '拖动卷纸给蛇',
      says: '浑身都是脖子，围巾费纸',
      on: [225, -420],
      size: 100,
      was: 'icon:snake',
      gets: [ROLL, 54],
    },
    {
      id: 10,
      tips: '拖动卷纸给蝙蝠',
      says: '它要个吊床，倒着睡的',
      at: [-155, 285],
      size: 100,
      was: 'icon:bat',
      gets: [ROLL, 56],
    },
    {
      id: 11,
      tips: '拖动卷纸给骷髅头',
      says: '三千年，终于又有刘海了',
      area: [110, 120, { at: [330, -375] }],
    },
    {
      id: 12,
      tips: '拖动卷纸给蜘蛛',
      says: '现成的丝，它今天不加班',
      at: [-30, 290],
      size: 90,
      was: 'icon:spider',
      now: ['icon:spider-web', 100],
    },
    {
      id: 13,
      tips: '拖动卷纸到漏水的陶罐',
      says: '堵上了，漏了两个朝代',
      on: [-190, -345],
      size: 100,
      was: 'icon:amphora',
      gets: [ROLL, 50],
    },
    {
      id: 14,
      tips: '拖动卷纸给鳄鱼',
      says: '擦擦嘴，它说没吃过探险家',
      on: [0, -470],
      size: 110,
      was: 'icon:crocodile',
      gets: [ROLL, 50],
    },
    {
      id: 15,
      tips: '拖动卷纸给骆驼',
      says: '驼峰包好了，怕着凉',
      at: [-300, 110],
      size: 130,
      was: 'icon:camel',
      gets: [ROLL, 60],
    },
    {
      id: 16,
      tips: '拖动卷纸给圣甲虫',
      says: '不滚粪球了，改滚纸球',
      on: [-215, -475],
      size: 80,
      was: 'icon:beetle',
      gets: [ROLL, 56],
    },
    {
      id: 17,
      tips: '拖动卷纸到滴水的屋顶',
      says: '屋顶不漏了，他们养的鱼不干了',
      at: [85, 290],
      size: 80,
      was: 'icon:sweat-droplets',
      now: [ROLL, 80],
      moves: 'float',
    },
    {
      id: 18,
      tips: '拖动卷纸给哭鼻子的鬼',
      says: '哭了三千年，头一回有人递纸',
      at: [-300, -70],
      size: 110,
      was: 'icon:ghost',
      gets: [ROLL, 56],
      moves: 'float',
    },
    {
      id: 19,
      tips: '拖动卷纸到断了的石柱',
      says: '柱子打上石膏，伤筋动骨一百年',
      on: [215, 92],
      size: 110,
      was: column,
      gets: [ROLL, 64],
    },
  ],
});
