// The sun will go dark, and everybody needs dark glasses, the spear included. It does get dark: a dragon has taken the sun for his pearl.

import { pair, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, cover, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-285, -600];
const WINDOW = { at: [125, 107], size: [204, 178] } as const;
const DOOR = { stands: [-185, -140], size: 140 } as const;
const TELLY = { stands: [272, -310], size: 180 } as const;
const SCREEN = [272, -210] as const;
const DRAGON = [-120, 225] as const;

/** A cardboard frame with flat foil, through which nothing is seen but the sun. */
const glasses = drawing(
  () =>
    rect(-62, -20, 124, 42, '#fff3d6', 8, 'stroke="#e8a13a" stroke-width="4"') +
    pair(s => rect(s * 29 - 21, -11, 42, 25, '#39324a', 3) + rect(s * 29 - 15, -7, 12, 5, '#8f86a6', 2)),
  () => ({ x: -64, y: -22, width: 128, height: 46 }),
);
const worn = (at: 'face' | 'head' | 'chest', dy = 0) => ({ icon: glasses, at, size: 118, dy, hidden: true }) as const;
const shades = worn('face');
const cool = { motion: 'still', mood: 'smug' } as const;

const father = person('father', {
  slots: { after_1_1: shades, after_1_2: worn('head', 36), after_1_3: worn('chest', 20) },
  acts: {
    at_1_1: { motion: 'still', mood: 'worried' },
    at_1_2: { motion: 'shake', mood: 'scared' },
    at_1_3: { motion: 'lookAround', mood: 'worried' },
    at_win: { motion: 'pointUp', mood: 'joy' },
  },
});
const mother = person('mother', {
  slots: { after_4_1: shades, after_4_2: worn('head', 36) },
  acts: { at_4_1: cool, at_4_2: { motion: 'handsOnHips', mood: 'kiss' } },
});
const hero = person('boy', {
  hairColor: 'black',
  wears: 'playsuit',
  color: 'red',
  slots: { after_7: shades },
  acts: { at_7: { motion: 'crossArms', mood: 'smug' }, at_win3: { motion: 'angry', mood: 'angry' } },
});
const brother = person('schoolboy', { slots: { after_2: shades }, acts: { at_2: { motion: 'dance', mood: 'smug' } } });
const aunt = person('woman', { hair: 'curly', pose: 'desk', slots: { after_10: shades }, acts: { at_10: cool } });
const master = person('oldMan', {
  wears: 'scholar',
  pose: 'desk',
  slots: { beard: { look: 'longBeard' }, after_8: shades },
  acts: { at_8: { motion: 'nod', mood: 'smug' } },
});
const shrimp = person('man', {
  skin: 'red',
  hair: 'none',
  wears: 'soldier',
  mood: 'sad',
  slots: { helmet: { icon: 'shrimp', at: 'head', size: 130 }, after_5: shades },
  acts: { at_5: { motion: 'happy', mood: 'joy' } },
});
const dragon = animal('dragon', {
  mood: 'sleepy',
  slots: {
    after_9: { ...worn('face'), size: 120 },
    after_win2: { icon: 'sun', at: 'handRight', size: 150, hidden: true },
  },
  acts: { at_9: { motion: 'happy', mood: 'smug' }, at_win2: { motion: 'nod', mood: 'shy' } },
});
const floats = component('NodeAnimation', { size: 8, seconds: 3 });

export default trayScene({
  id: 30443,
  name: '虾兵也要一份',
  title: '日食来了，把日食眼镜都发完',
  levelType: '搞笑',
  view: { at: [-60, -440], width: 620 },
  bubbles: {
    talk1: { at: [-95, 20], who: 'fatherSk' },
    talk2: { at: [-120, 330], who: 'dragonSk', voice: 'monster' },
    talk3: { at: [55, -45], who: 'heroSk' },
    talk4: { at: [-260, 10], who: 'motherSk' },
  },
  lines: {
    start: ['talk1', '墨镜可不行，得戴这种啥也看不见的'],
    more_1_1: ['talk1', '一副不保险，我胆子小'],
    more_1_2: ['talk1', '两副了，腿还是有点抖'],
    more_4_1: ['talk4', '脸遮住了，头顶还晒着'],
    win: ['talk1', '天黑了，日食开始了，快看'],
    win2: ['talk2', '对不起，我把太阳当龙珠玩了'],
    win3: ['talk3', '那这眼镜能退吗'],
  },
  tray: { what: glasses, count: 13, size: 92, heap: [-20, -620] },
  steps: [
    {
      id: 1,
      tips: '拖动日食眼镜给爸爸（三次）',
      area: [150, 230, { at: [-95, -55] }],
      who: 'fatherSk',
      says: '三副齐了，太阳在哪',
    },
    {
      id: 4,
      tips: '拖动日食眼镜给妈妈（两次）',
      area: [130, 230, { at: [-260, -65] }],
      who: 'motherSk',
      says: '这下像明星躲记者了',
      voice: 'woman',
    },
    {
      id: 7,
      tips: '拖动日食眼镜给红衣男孩',
      area: [120, 160, { at: [60, -135] }],
      who: 'heroSk',
      says: '我瞪太阳，它都得先眨眼',
      voice: 'boy',
    },
    {
      id: 5,
      tips: '拖动日食眼镜给虾兵',
      area: [140, 180, { at: [-285, -430] }],
      who: 'shrimpSk',
      says: '头回有我的份，我和长枪一人一副',
    },
    {
      id: 3,
      tips: '拖动日食眼镜到长枪',
      area: [100, 180, { at: [-150, -450] }],
      who: 'weaponSk',
      says: '长枪说，它看东西太尖锐',
      voice: 'girl',
    },
    {
      id: 6,
      tips: '拖动日食眼镜到向日葵',
      area: [130, 150, { at: [160, -480] }],
      who: 'sunflower',
      says: '看了一辈子太阳，才给我眼镜',
      voice: 'girl',
    },
    {
      id: 10,
      tips: '双击窗户，|拖动日食眼镜给大姨',
      area: [140, 140, { at: WINDOW.at }],
      who: 'auntSk',
      says: '我就看一眼，锅还开着',
      voice: 'woman',
    },
    {
      id: 2,
      tips: '左滑木门，|拖动日食眼镜给哥哥',
      area: [80, 210, { at: [-180, -15] }],
      who: 'brotherSk',
      says: '戴上就不用写作业了，看不见',
      voice: 'boy',
    },
    {
      id: 8,
      tips: '长按电视，|拖动日食眼镜给电视里的师父',
      area: [180, 120, { at: SCREEN }],
      who: 'masterSk',
      says: '徒儿，屏幕擦擦再戴',
      voice: 'oldMan',
    },
    {
      id: 9,
      tips: '长按乌云，|拖动日食眼镜给龙',
      area: [170, 170, { at: DRAGON }],
      who: 'dragonSk',
      says: '正好，我看上的珠子太晃眼',
      speaks: [-120, 330],
      voice: 'monster',
    },
  ],
  game: {
    village: picture(backdrop('meadow', 'sunless')),
    before_win: picture('icon:sun', { at: [-320, 350], size: 110 }),
    house: picture(drawProp('farmhouse', { plain: 1 }), { stands: [0, -140], size: 620 }),
    room10: window(
      [166, 154],
      { auntSk: figure(aunt, { at: [0, -145], scale: 0.46 }) },
      { at: WINDOW.at, hidden: true },
    ),
    window1: picture('window', WINDOW),
    door1: picture('door', DOOR),
    door2: group(
      {
        open: picture(drawProp('door', { open: 1 }), DOOR),
        brotherSk: figure(brother, { at: [-185, -140], scale: 0.42 }),
      },
      { hidden: true },
    ),
    dragonSk: figure(dragon, { at: [-120, 140], scale: 0.5, hidden: true, has: [floats] }),
    motherSk: figure(mother, { at: [-260, BACK], scale: 0.62 }),
    fatherSk: figure(father, { at: [-95, BACK], scale: 0.64 }),
    heroSk: figure(hero, { at: [60, BACK], scale: 0.64 }),
    screen1: picture('television', TELLY),
    screen2: group(
      {
        telly: picture(drawProp('television', { on: 1, screen: '#ffe3b0' }), TELLY),
        inside: window([164, 92], { masterSk: figure(master, { at: [0, -87], scale: 0.3 }) }, { at: [272, -246] }),
      },
      { hidden: true },
    ),
    shrimpSk: figure(shrimp, { at: [-285, FRONT], scale: 0.5 }),
    weaponSk: picture('spear', { at: [-160, -470], size: 150 }),
    after_3: picture(glasses, { at: [-105, -415], size: 84, hidden: true }),
    sunflower: picture('icon:sunflower', { stands: [160, FRONT], size: 160 }),
    after_6: picture(glasses, { at: [160, -465], size: 84, hidden: true }),
    after_win: cover({ opacity: 130, hidden: true }),
  },
  boxes: {
    windowBox: touched('window', WINDOW),
    doorBox: touched([110, 170], { at: [-185, 30] }),
    tvNode: touched([190, 140], { at: SCREEN }),
    cloudNode: touched(drawProp('cloud', { dark: 1 }), { at: DRAGON, size: 200 }),
  },
});
