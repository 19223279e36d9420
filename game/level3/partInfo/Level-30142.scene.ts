// Behind the door of a tomb somebody has waited for three thousand years: for new bandages. An explorer gives all his toilet paper, and then he needs some.

import { dot, line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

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
const floats = component('NodeAnimation', { size: 5, seconds: 3 });
const wrapped = (id: number, who: Shape, at: readonly [number, number]) =>
  group({
    [`before_${id}`]: picture(mummy(who, false), { at, has: [floats] }),
    [`after_${id}`]: picture(mummy(who, true), { at, hidden, has: [floats] }),
  });

const explorer = person('detective', {
  hair: 'spiky',
  mood: 'happy',
  slots: { hat: { look: 'strawHat' }, bao: { icon: 'backpack', at: 'handLeft', size: 100 } },
  acts: {
    at_men: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'stomp', mood: 'worried' },
    at_win2: { motion: 'stomp', mood: 'scared' },
    at_win4: { motion: 'run', mood: 'joy' },
  },
});

export default trayScene({
  id: 30142,
  name: '推开那扇门',
  title: '推开墓门，发完八卷纸',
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
    talk1: { at: [-270, -65], voice: 'man' },
    talk2: { at: [15, 130], voice: 'monster' },
  },
  lines: {
    start: ['talk1', '三千年的古墓，宝藏就在门后'],
    men: ['talk2', '来了呀，纸带了吗'],
    men2: ['talk2', '这身绷带，我穿了三千年'],
    win: ['talk1', '陛下，您这厕所在哪'],
    win2: ['talk1', '完了，我一张纸没留'],
    win3: ['talk2', '朕解一圈给你，省着用'],
    win4: ['talk1', '这才是宝藏'],
  },
  vain: { men: ['talk1', '石门很沉，得推两下'] },
  tray: { what: 'icon:roll-of-paper', count: 8, size: 100 },
  steps: [
    {
      id: 1,
      tips: '双击石门，拖动卷纸给国王',
      says: '三层加厚的，登基都没这么舒服',
      area: [150, 300, { at: [15, -60], hidden }],
      voice: 'monster',
    },
    {
      id: 2,
      tips: '双击石门，拖动卷纸给王后',
      says: '带花纹的呀，显腰',
      area: [130, 280, { at: [175, -80], hidden }],
      voice: 'woman',
    },
    {
      id: 3,
      tips: '双击石门，拖动卷纸给木乃伊猫',
      says: '它拆得比裹得快',
      area: [120, 130, { at: [100, -360], hidden }],
      voice: 'monster',
    },
    {
      id: 4,
      tips: '双击石门，拖动卷纸给木乃伊宝宝',
      says: '三千年没换尿布了',
      area: [110, 170, { at: [-110, -200], hidden }],
      voice: 'woman',
    },
    {
      id: 5,
      tips: '双击石门，拖动卷纸给木乃伊狗',
      says: '汪，骨头是我自己的',
      area: [150, 120, { at: [-60, -390], hidden }],
      voice: 'boy',
    },
    {
      id: 6,
      tips: '双击石门，拖动卷纸到没鼻子的石像',
      says: '鼻子补上了，阿嚏',
      area: [130, 140, { at: [295, 110], hidden }],
      voice: 'oldMan',
    },
    {
      id: 7,
      tips: '双击石门，拖动卷纸到棺材',
      says: '床铺软点，再睡三千年',
      area: [130, 220, { at: [300, -230], hidden }],
      voice: 'monster',
    },
    {
      id: 8,
      tips: '双击石门，拖动卷纸到墙上的画',
      says: '壁画擦干净，原来是菜单',
      area: [150, 120, { at: [-110, 190], hidden }],
      voice: 'woman',
    },
  ],
  game: {
    tomb: picture(backdrop('cave'), { tint: '#ffe2ae' }),
    mushi: group(
      {
        bihua: picture('sheet', { at: [-110, 200], size: 150 }),
        dan: picture('icon:bowl-with-spoon', { at: [-130, 210], size: 50 }),
        before_8: picture('stain', { at: [-105, 195], size: 130 }),
        shixiang: picture('icon:moai', { at: [295, 110], size: 130 }),
        after_6: picture('icon:nose', { at: [290, 105], size: 60, hidden }),
        guancai: picture('coffin', { at: [300, -230], size: 130 }),
        hufu: picture('icon:nazar-amulet', { at: [300, -199], size: 92 }),
        after_7: picture('icon:roll-of-paper', { at: [300, -170], size: 70, hidden }),
        wang: wrapped(1, 'king', [15, -70]),
        hou: wrapped(2, 'queen', [175, -90]),
        bao: wrapped(4, 'baby', [-110, -200]),
        mao: wrapped(3, 'cat', [100, -365]),
        gou: wrapped(5, 'dog', [-60, -395]),
      },
      { hidden },
    ),
    mainSk: figure(explorer, { at: [-270, -440], scale: 0.76 }),
  },
  boxes: { men: touched('boulder', { at: [70, -90], size: [560, 640] }) },
});
