// It hasn't rained for years, and the dragon who makes the rain has lumps
// in both ears. Nine odd tools get them out, and he hears what he was called.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const ROW = -590;

/** Five lumps in his left ear, four in the right one. */
const LUMPS = {
  shi1: [102, -2],
  shi2: [120, -20],
  shi3: [126, 6],
  shi4: [110, 22],
  shi5: [-102, -2],
  shi6: [-120, -20],
  shi7: [-126, 6],
  shi8: [-110, 22],
  shi9: [-104, -24],
} as const;
const lump = (name: keyof typeof LUMPS) => {
  const [dx, dy] = LUMPS[name];
  return { icon: 'draw:walnut', at: 'face', size: 30, dx, dy, z: 99 } as const;
};

/** They work towards his head, in either ear. */
const inLeftEar = { at: 'face', size: 80, dx: -138, flip: true, grip: [0.5, 0.5], z: 100 } as const;
const inRightEar = { at: 'face', size: 80, dx: 138, grip: [0.5, 0.5], z: 100 } as const;
const TOOLS = {
  1: 'draw:can',
  2: 'draw:drill',
  5: 'hammer',
  7: 'draw:cottonSwab',
  8: 'key',
  9: drawProp('ladle', { color: 'red' }),
} as const;
const tool = (id: keyof typeof TOOLS) => ({ icon: TOOLS[id], ...inLeftEar });
const other = (id: keyof typeof TOOLS) => ({ icon: TOOLS[id], ...inRightEar, hidden });

const dragon = animal('dragon', {
  mood: 'neutral',
  slots: {
    left: { icon: 'draw:bigEar', at: 'face', size: 80, dx: -112, flip: true, z: 98 },
    right: { icon: 'draw:bigEar', at: 'face', size: 80, dx: 112, z: 98 },
    right1: other(1),
    right2: other(2),
    right5: other(5),
    right7: other(7),
    right8: other(8),
    right9: other(9),
    shi1: lump('shi1'),
    shi2: lump('shi2'),
    shi3: lump('shi3'),
    shi4: lump('shi4'),
    shi5: lump('shi5'),
    shi6: lump('shi6'),
    shi7: lump('shi7'),
    shi8: lump('shi8'),
    shi9: lump('shi9'),
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    at_win: { motion: 'shout', mood: 'angry' },
    at_win3: { motion: 'cry', mood: 'cry' },
  },
});
const farmer = person('farmer', {
  mood: 'worried',
  slots: { after_win3: { look: 'wet', hidden } },
  acts: {
    animation: { motion: 'shout', mood: 'worried' },
    while_6: { motion: 'scratch', mood: 'happy' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'bow', mood: 'shy' },
    at_win3: { motion: 'dance', mood: 'joy' },
  },
});

export default propBoxScene({
  id: 31859,
  name: '龙王耳朵堵了',
  title: '帮龙王掏耳朵',
  loses: {},
  levelType: '搞笑',
  counts: true,
  sounds: { once_4: { sound: 'electric' } },
  view: { at: [0, -60], width: 740 },
  bubbles: {
    talk1: { at: [-90, 160], who: 'mainRole', voice: 'monster' },
    talk2: { at: [245, -80], who: 'nongfu', tail: 'right' },
  },
  lines: {
    start: ['talk2', '龙王，地都裂了，来点大雨吧'],
    start2: ['talk1', '来点大鱼？行，放那儿吧'],
    start3: ['talk2', '上回下雨，还是您丢了钱包哭的'],
    win: ['talk1', '听见了，谁喊我老泥鳅'],
    win2: ['talk2', '我嗓子都喊哑了，您就听见这句'],
    win3: ['talk1', '太伤心了，我要哭了'],
    wish_1: ['talk1', '渴了，想喝口会打嗝的'],
    wish_2: ['talk1', '隔壁咋不装修了，静得睡不着'],
    wish_3: ['talk1', '嘴里没味，喷火都打不着了'],
    wish_4: ['talk1', '广场舞散了？咋没声了'],
    wish_5: ['talk1', '我爹以前，一敲我就听话'],
    wish_6: ['talk1', '看别人掏耳朵，我也痒'],
    wish_7: ['talk1', '硬的受够了，想听点软的'],
    wish_8: ['talk1', '这耳朵，像是上了锁'],
    wish_9: ['talk1', '喝完别扔，还能舀点啥'],
  },
  vain: {
    huatong: ['talk1', '听见了，大鱼，多放点葱'],
    nongfu: { huatong: ['talk2', '我嗓子比它响，他还当我卖鱼'], brought: ['talk2', '我耳朵好使，给他掏'] },
    else: ['talk1', '啥？大点声'],
  },
  openers: {
    dianzi: { by: 'up', was: 'carpet', at: [-290, -440], size: 175, front: true },
    dao: {
      by: 'carry',
      was: 'icon:kitchen-knife',
      at: [175, ROW],
      size: 90,
      onto: 'guanzi',
      works: 'rub',
      after: 1,
      front: true,
      says: ['talk2', '罐子割成勺，龙用的，人可别学'],
    },
  },
  things: {
    huatong: { what: 'icon:megaphone', at: [130, -485], size: 90 },
    kele: { what: 'can', at: [-310, ROW], size: 95 },
    dianzuan: { what: 'drill', at: [-215, ROW], size: 95 },
    lajiao: { what: 'icon:hot-pepper', at: [-115, ROW], size: 90 },
    chuizi: { what: 'icon:hammer', at: [-15, ROW], size: 90 },
    mianqian: { what: 'cottonSwab', at: [80, ROW], size: 90 },
    yaoshi: { what: 'icon:key', at: [-290, -440], size: 84, behind: 'dianzi' },
    shaozi: { what: drawProp('ladle', { color: 'red' }), at: [300, ROW], size: 90, behind: 'dao' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动可乐给龙王',
      takes: 'kele',
      says: '耳朵里放炮仗了？',
      acts: ['shocked', 'shake'],
      has: tool(1),
    },
    {
      id: 2,
      tips: '拖动电钻给龙王',
      takes: 'dianzuan',
      says: '隔壁又装修',
      acts: ['angry', 'shake'],
      has: tool(2),
    },
    { id: 3, gone: true, tips: '拖动辣椒给龙王', takes: 'lajiao', says: '火从耳朵出来了', acts: ['angry', 'shout'] },
    {
      id: 4,
      tips: '长按音箱',
      by: 'hold',
      at: [-315, -225],
      size: 150,
      says: '有蚊子？嗡嗡的',
      acts: ['bored', 'lookAround'],
    },
    {
      id: 5,
      tips: '拖动锤子给龙王',
      takes: 'chuizi',
      says: '敲一下，掉一块，有道理',
      acts: ['dizzy', 'nod'],
      has: tool(5),
    },
    {
      id: 6,
      tips: '左滑农夫的手',
      by: 'left',
      at: [262, -160], // both of his hands, beside the dragon's ear
      size: 195,
      says: '你掏你的，我怎么也痒了',
      acts: ['happy', 'scared'],
    },
    {
      id: 7,
      tips: '拖动棉签给龙王',
      takes: 'mianqian',
      says: '舒服，就在门口转转',
      acts: ['love', 'still'],
      has: tool(7),
    },
    {
      id: 8,
      tips: '上滑地毯，|拖动钥匙给龙王',
      takes: 'yaoshi',
      says: '咔哒，耳朵开锁了',
      acts: ['joy', 'nod'],
      has: tool(8),
    },
    {
      id: 9,
      tips: '先用可乐，再|拖动刀到空罐子，|拖动勺子给龙王',
      takes: 'shaozi',
      says: '这一勺，够种棵葱了',
      acts: ['happy', 'laugh'],
      has: tool(9),
    },
  ],
  room: {
    field: picture(backdrop('meadow', 'rainy')),
    before_win3: picture(backdrop('cave'), {}, { laba: picture('loudspeaker', { at: [-315, -225], size: 85 }) }),
  },
  game: {
    mainRole: figure(dragon, { at: [-50, -430], scale: 1.25 }),
    while_4: picture('notes', { at: [-240, -130], size: 110, hidden }),
    while_3: group(
      {
        left: picture('fire', { at: [-205, -45], size: 150, angle: 35 }),
        right: picture('fire', { at: [105, -45], size: 150, angle: -35 }),
      },
      { hidden },
    ),
    nongfu: figure(farmer, { at: [275, -440], scale: 0.72 }),
    after_1: group(
      { guanzi: group({ before_dao: picture('can', { size: 55, angle: 90 }) }, { size: [100, 100] }) },
      { at: [300, ROW], hidden },
    ),
    after_win3: picture('rain', { at: [0, 0], size: 760, hidden }),
  },
});
