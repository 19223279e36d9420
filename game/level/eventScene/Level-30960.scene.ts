// A waiter has lost the slip of table four. Who needs what is written
// on their faces. Who pays has said so himself, and the bill is heavy.

import { line, recoloured, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, type Layer, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { artOf, backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

const hidden = { hidden: true } as const;
const sushi = collage(
  ['icon:sushi', 0, 0, 110],
  [
    drawing(() => shape('-24,0 -18,-20 0,-30 18,-20 24,0', '#8ccf4d') + line('-8,-16 6,-18', '#c4ec8f', 5)),
    66,
    -34,
    44,
  ],
);
const garlic = artOf('icon:garlic');
const blackGarlic = drawing(
  () => recoloured('.2 .1 .05 0 0  .12 .08 .05 0 0  .12 .06 .1 0 0  0 0 0 1 0', garlic.svg()),
  () => garlic.box(),
);
const iceWater = drawing(
  () =>
    shape('-40,-104,0 40,-104,0 32,0,0.1 -32,0,0.1', '#e3f4fb') +
    shape('-37,-76,0 37,-76,0 31,-5,0.1 -31,-5,0.1', '#9bd8f2') +
    rect(-28, -84, 28, 26, '#f4fcff', 5) +
    rect(2, -74, 26, 24, '#f4fcff', 5) +
    line('-26,-44 -22,-14', '#ffffff', 5),
);
/** What has been eaten is written on the pot itself. */
const bill = collage(
  ['cauldron', 0, 0, 200],
  [drawing(() => rect(-44, -28, 88, 56, '#fffdf6', 4) + written('账单', -36, -22, 72, 44, '#c9302c')), 0, 8, 104],
);
const sits = { pose: 'desk' } as const;
const does = (mood: 'joy' | 'love' | 'happy' | 'shocked' | 'smug' | 'dizzy' | 'shy' | 'neutral' | 'cold') => ({
  motion: 'idle' as const,
  mood,
});
const steaming: Layer = { icon: 'draw:steam', at: 'head', size: 150, ...hidden };

/** The effect of a dish on somebody who didn't need it. */
const WRONG = {
  hot: { icon: 'fire', at: 'face', size: 80, dy: 62, ...hidden },
  stinks: { icon: 'draw:smoke', at: 'face', size: 130, dy: 40, ...hidden },
  sweet: { icon: 'candy', at: 'face', size: 80, dy: 62, ...hidden },
  chilled: { icon: 'snowflake', at: 'face', size: 80, dy: 62, ...hidden },
} as const satisfies Readonly<Record<string, Layer>>;
const grandpa = person('oldMan', {
  ...sits,
  mood: 'hungry',
  slots: { ...WRONG, teeth: { look: 'missingTeeth' } },
  acts: { at_2: does('love') },
});
const blocked = person('man', {
  ...sits,
  wears: 'hoodie',
  color: 'sky',
  mood: 'cold',
  slots: {
    ...WRONG,
    tissue: { icon: 'roll-of-paper', at: 'handLeft', size: 84 },
    nose: { icon: 'draw:drops', at: 'face', size: 50, dy: 30 },
    fire: { icon: 'fire', at: 'face', size: 80, dy: 62, ...hidden },
    juding: { icon: bill, at: 'head', size: 210, dy: 6, ...hidden },
  },
  acts: {
    at_1: { ...does('shocked'), hides: ['nose'], shows: ['fire'] },
    at_5: { ...does('joy'), hides: ['nose'] },
    at_ask7: { motion: 'idle', mood: 'smug', hides: ['nose'] },
    at_7: { motion: 'scared', mood: 'shocked', hides: ['nose', 'tissue'], shows: ['juding'] },
  },
});
const heartbroken = person('woman', {
  ...sits,
  wears: 'sundress',
  color: 'pink',
  mood: 'cry',
  slots: { ...WRONG, ink: { look: 'smokyEyes' }, phone: { icon: 'broken-heart', at: 'handRight', size: 90 } },
  acts: {
    at_3: { ...does('happy'), hides: ['phone'] },
    at_6: { ...does('love'), hides: ['phone', 'ink'] },
  },
});
const furious = person('boss', {
  ...sits,
  mood: 'angry',
  slots: { ...WRONG, flame: { icon: 'fire', at: 'head', size: 130, dy: 20 }, steam: steaming },
  acts: {
    at_4: { ...does('neutral'), hides: ['flame'], shows: ['steam'] },
    at_ask5: { ...does('happy'), hides: ['flame'] },
    at_win2: { ...does('joy'), hides: ['flame'] },
  },
});
const waiter = person('clerk', { mood: 'worried', acts: { at_win: { motion: 'clap', mood: 'joy' } } });

const seat = (x: number, y: number) => ({ at: [x, y], scale: 0.92 }) as const;
const dish = (what: Parameters<typeof carried>[0], size = 110) =>
  carried(what, { at: [0, -560], size, reach: [205, Math.max(size, 130)], ...hidden });

export default eventScene({
  id: 30960,
  name: '芥末给谁吃',
  title: '每道菜给对人',
  loses: { at: 3, back: 'mistake', offer: '点击复活按钮恢复到错误操作前' },
  levelType: '动脑',
  view: { at: [0, 20], width: 740 },
  bubbles: {
    p1_talk: { at: [-240, 135], who: 'girl1' },
    p2_talk: { at: [-60, 135], who: 'girl2' },
    p3_talk: { at: [90, 135], who: 'girl3', tail: 'right' },
    p4_talk: { at: [250, 135], who: 'girl4', tail: 'right', mood: 'angry' },
    shang_talk: { at: [-225, -330] },
  },
  ...inTurn(
    [
      {
        to: 'girl2Box',
        asks: ['shang_talk', '芥末寿司，专给闻不见味的'],
        tips: '拖动芥末给流鼻涕的男人',
        says: ['p2_talk', '通了，我闻见隔壁桌的菜了'],
        misses: { girl3Box: ['p3_talk', '鼻子好着呢，我堵的是心'], girl4Box: ['p4_talk', '我闻得见，我头上正糊着呢'] },
      },
      {
        to: 'girl1Box',
        asks: ['shang_talk', '黑蒜，软和，吃完没人敢亲'],
        tips: '拖动黑蒜给老人',
        says: ['p1_talk', '真软，假牙都能放假了'],
        misses: { girl3Box: ['p3_talk', '哭就够了，还要我有味'] },
      },
      {
        to: 'girl3Box',
        asks: ['shang_talk', '巧克力，专补碎了的东西'],
        tips: '拖动巧克力给哭的女人',
        says: ['p3_talk', '真甜，他叫啥来着'],
        misses: { girl1Box: ['p1_talk', '我碎的是牙，越补越碎'] },
      },
      {
        to: 'girl4Box',
        asks: ['shang_talk', '这盆水，不是喝的'],
        tips: '拖动水给冒火的老板',
        says: ['p4_talk', '灭了，我刚才气啥呢'],
        misses: { girl2Box: ['p2_talk', '我头上又没着火'], girl3Box: ['p3_talk', '妆防水的，水洗不掉'] },
      },
      {
        to: 'girl2Box',
        asks: ['shang_talk', '冰水，头上的火灭了，嘴里的呢'],
        tips: '拖动冰水给吃过芥末的男人',
        says: ['p2_talk', '活过来了，芥末谁点的'],
        misses: {
          girl3Box: ['p3_talk', '妆防水，冰的也洗不掉'],
          girl4Box: ['p4_talk', '我的火灭了，再浇就感冒了'],
        },
      },
      {
        to: 'girl3Box',
        asks: ['shang_talk', '白酒，不是喝的，水办不到的它办'],
        tips: '拖动白酒给哭花妆的女人',
        says: ['p3_talk', '擦干净了，剩的我喝了'],
        misses: { girl4Box: ['p4_talk', '往我头上倒，又得着'] },
      },
      {
        to: 'girl2Box',
        test: 8,
        asks: ['shang_talk', '账单在窗口，太沉，谁说过大话来着'],
        tips: '点击窗口，|拖动账单给说请客的男人',
        says: ['p2_talk', '这么沉，谁点了一鼎的菜'],
        misses: { girl4Box: ['p4_talk', '我就是长得像买单的'] },
      },
    ],
    {
      start: ['p2_talk', '今天我请客，随便点'],
      start2: ['shang_talk', '单子丢了，只能看脸上菜了'],
      '3_2': ['p3_talk', '就是这妆防水，洗不掉'],
      miss_girl1Box: ['p1_talk', '我就剩这几颗牙，别吓它们'],
      miss_girl2Box: ['p2_talk', '我脸上写着这个吗'],
      miss_girl3Box: ['p3_talk', '不是我的，啥都不是我的'],
      miss_girl4Box: ['p4_talk', '你看我像点这个的吗'],
      lose: ['shang_talk', '又上错了，我去后厨洗碗'],
      win: ['shang_talk', '您自己说的，随便点'],
      win2: ['p4_talk', '他请客呀，那我重新点'],
    },
    [{ id: 8, by: 'tap', of: 'before_8', after: 6, says: ['shang_talk', '就是它，两个厨子抬来的'] }],
  ),
  game: {
    ting: picture(backdrop('restaurant')),
    girl1: figure(grandpa, seat(-270, -330)),
    girl2: figure(blocked, seat(-90, -345)),
    girl3: figure(heartbroken, seat(90, -345)),
    girl4: figure(furious, seat(270, -345)),
    zhuo: picture(drawProp('table', { cloth: '#f2596f' }), { stands: [0, -420], size: [770, 250] }),
    girl1Box: touched([170, 300], { at: [-270, -50] }),
    girl2Box: touched([170, 300], { at: [-90, -50] }),
    girl3Box: touched([170, 300], { at: [90, -50] }),
    girl4Box: touched([170, 365], { at: [270, -18] }),
    shang: figure(waiter, { at: [-240, -900], scale: 1.05 }),
    pan: picture('plate', { at: [0, -590], size: 210 }),
    come1: dish(sushi, 124),
    come2: dish(blackGarlic),
    come3: dish('icon:chocolate-bar'),
    come4: dish(drawProp('basin', { full: 1 }), 170),
    come5: dish(iceWater, 84),
    come6: dish('icon:sake'),
    chuang: picture(drawProp('shutters', { open: 1 }), { stands: [262, -632], size: 210 }),
    chufang: picture(ground('#6b4f4a', { size: [164, 188] }).art!, { at: [262, -526], size: [164, 188] }),
    come7: carried(bill, { at: [262, -545], size: 130, ...hidden }),
    before_8: touched('shutters', { stands: [262, -632], size: 210 }),
  },
});
