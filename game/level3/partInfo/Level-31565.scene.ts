// Lost property on a long night: eight things look for their owners, and hardly anybody looks like himself.

import { line, oval, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { grandstand } from '../../../workshop/kit/crowd.ts';
import { area, backdrop, figure, group, picture, shelf, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const SCALE = 0.52;
/** Everybody stands in a place of his own; the back row looks over the heads of the other. */
const PLACES = {
  1: [-275, -70],
  4: [-92, -70],
  7: [92, -70],
  8: [275, -70],
  2: [-275, -378],
  3: [-92, -408],
  5: [92, -378],
  6: [275, -378],
} as const;
const HEAD = 236;
const at = (id: keyof typeof PLACES, up = 0) => [PLACES[id][0], PLACES[id][1] + up] as const;
const stands = (id: keyof typeof PLACES) => ({ at: PLACES[id], scale: SCALE }) as const;
const later = (id: keyof typeof PLACES) => ({ ...stands(id), hidden: true }) as const;
const owner = (id: keyof typeof PLACES) => area([130, 250], { at: at(id, 130) });
const mark = (id: keyof typeof PLACES) => area([100, 100], { at: at(id, 170), hidden: true });

const king = { hair: 'topknot', mood: 'smug' } as const;
const pupil = { wears: 'robe', color: 'navy', hair: 'short' } as const;
const hero = { color: 'green', mood: 'smug' } as const;
const suitor = { color: 'navy' } as const;
const bald = { hair: 'none', color: 'brown' } as const;
const book = { icon: 'closed-book', at: 'head', size: 120, turn: 90, grip: [0.5, 0.5], dy: -40 } as const;
const straw = { icon: 'draw:ceilingLamp', at: 'head', size: 190, dy: 6 } as const;
const bow = { icon: 'butterfly', at: 'neck', size: 74 } as const;
const grass = { icon: 'draw:grass', at: 'head', size: 150, dy: 16 } as const;

/** She buckles up with it. */
const vine = drawing(
  () =>
    line('0,30 28,4 60,26 92,50 124,20', '#2f7a45', 11) +
    repeat(7, i => oval(2 + i * 20, 28 + (i % 2 ? 20 : -20), 13, 19, i % 2 ? '#43b867' : '#6fd48a')),
  () => ({ x: -12, y: -12, width: 148, height: 80 }),
);
const witch = person('witch', {
  slots: { belt: { look: 'sash', color: 'green', hidden: true } },
  acts: { animation2: { motion: 'shake', mood: 'shocked' }, animation3: { motion: 'idle', shows: ['belt'] } },
});
const flies = { animation: 'sway' } as const;

export default partInfoScene({
  id: 31565,
  name: '八件宝贝认主人',
  title: '帮宝贝找主人',
  view: { at: [0, 65], width: 750 },
  closes: '6',
  loses: {},
  levelType: '动脑',
  bubbles: {},
  lines: {},
  messageAt: [0, -626],
  ownCues: [1, 2, 3, 4, 6, 7, 8].map(id => `dressed_${id}`),
  vain: {
    before_dressed_1: { item1Box: ['', '皇冠说，穿背心的不像主人'] },
    before_dressed_2: { item2Box: ['', '毕业证说，主人头上得有点书'] },
    before_dressed_3: { item3Box: ['', '扫把说，没安全带，藤条也行'] },
    before_dressed_4: { item4Box: ['', '宝剑说，戴锅的不像大侠'] },
    item5Box: ['', '奶瓶说，主人块头挺大'],
    before_dressed_6: { item6Box: ['', '梳子说，主人头上得先长点'] },
    before_dressed_7: { item7Box: ['', '戒指说，主人还没打领结'] },
    before_dressed_8: { item8Box: ['', '骨头说，主人月圆才出来'] },
    brought: ['', '缺的不是这个'],
  },
  steps: [
    { id: 1, tips: '拖动窗帘给穿背心的人，|拖动皇冠给披窗帘的人', says: ['', '皇冠一顶，主人最爱穿新衣'] },
    { id: 2, tips: '拖动书到学生头上，|拖动毕业证给学生', says: ['', '毕业证一张，主人就差一顶方帽子'] },
    { id: 3, tips: '拖动藤条给女巫，|拖动扫把给女巫', says: ['', '扫把一把，不系安全带不让飞'] },
    { id: 4, tips: '拖动吊灯到大侠头上，|拖动剑给大侠', says: ['', '宝剑一把，大侠得戴斗笠'] },
    { id: 5, tips: '拖动奶瓶给壮汉', says: ['', '奶瓶一个，主人一米八'] },
    { id: 6, tips: '拖动水壶到光头上，|拖动梳子给光头', says: ['', '梳子一把，主人说头发会有的'] },
    { id: 7, tips: '拖动蝴蝶给新郎，|拖动戒指给新郎', says: ['', '戒指一枚，主人要打领结的'] },
    { id: 8, tips: '双击月亮，|拖动骨头给右上角的人', says: ['', '骨头一根，主人说月亮圆了才饿'] },
  ],
  game: {
    office: picture(backdrop('room', 'evening')),
    stand: grandstand(-70, 160),
    window: picture(drawProp('window', { night: 1, moonless: 1 }), { at: [-60, 305], size: [165, 165] }),
    moon1: picture('icon:crescent-moon', { at: [-60, 310], size: 76 }),
    moon2: picture('icon:full-moon', { at: [-60, 310], size: 88, hidden: true }),
    cloth1: group({
      raw1: figure(person('man', { ...king, wears: 'nothing' }), stands(1)),
      new1: figure(person('man', { ...king, wears: 'robe', color: 'red' }), later(1)),
    }),
    cloth4: group({
      hero: figure(person('scholar', hero), stands(4)),
      raw4: picture(drawProp('pot'), { at: at(4, HEAD + 34), size: 110, angle: 180 }),
      new4: picture('ceilingLamp', { at: at(4, HEAD + 66), size: 120, hidden: true }),
    }),
    cloth7: group({
      groom: figure(person('groom', { ...suitor, slots: { flowers: { icon: 'bouquet' } } }), stands(7)),
      new7: picture('icon:butterfly', { at: at(7, 150), size: 44, hidden: true }),
    }),
    cloth8: group({
      mark1Sk: figure(person('clerk', { mood: 'hungry' }), stands(8)),
      new8: group({ mark2Sk: figure(animal('wolf', { mood: 'hungry' }), later(8)) }, { hidden: true }),
    }),
    ren1: figure(
      person('man', {
        ...king,
        wears: 'robe',
        color: 'red',
        slots: { crown: { icon: 'crown', at: 'head' } },
        acts: { animation: 'handsOnHips' },
      }),
      later(1),
    ),
    ren4: figure(
      person('scholar', {
        ...hero,
        slots: { hat: straw, sword: { icon: 'draw:sword', size: 190 } },
        acts: { animation: 'holdUp' },
      }),
      later(4),
    ),
    ren7: figure(
      person('groom', {
        ...suitor,
        pose: 'kneel',
        mood: 'love',
        slots: { bow, ring: { icon: 'ring' } },
        acts: { animation: 'give' },
      }),
      later(7),
    ),
    ren8: figure(
      animal('wolf', { mood: 'love', slots: { bone: { icon: 'bone', at: 'handRight' } }, acts: { animation: 'eat' } }),
      later(8),
    ),
    cloth2: group({
      pupil: figure(person('schoolboy', pupil), stands(2)),
      new2: picture('icon:closed-book', { at: at(2, 192), size: 52, angle: 90, hidden: true }),
    }),
    cloth3: group({
      witchSk: figure(witch, stands(3)),
      new3: words(
        '实习',
        { letters: 26, color: '#8a2f2f', rim: '#ffe066', rimWidth: 10 },
        { at: at(3, 60), hidden: true },
      ),
    }),
    cloth5: group({ giant: figure(person('athlete', { mood: 'cry', acts: { animation: 'cry' } }), stands(5)) }),
    cloth6: group({
      bald: figure(person('boss', bald), stands(6)),
      new6: group(
        {
          vineSk: figure(moving({ hair: 'grass' }, { animation: 'pop', animation2: 'sway' }), {
            at: at(6, HEAD + 12),
            scale: 0.6,
            loop: false,
          }),
        },
        { hidden: true },
      ),
    }),
    ren2: figure(
      person('schoolboy', {
        ...pupil,
        mood: 'joy',
        slots: { book, paper: { icon: 'scroll' } },
        acts: { animation: 'happy' },
      }),
      later(2),
    ),
    ren3: figure(
      person('witch', {
        mood: 'joy',
        slots: { belt: { look: 'sash', color: 'green' }, broom: { icon: 'broom', size: 220 } },
        acts: { animation: 'float' },
      }),
      later(3),
    ),
    ren5: figure(
      person('athlete', {
        mood: 'happy',
        slots: { bottle: { icon: 'baby-bottle' } },
        acts: { animation: 'drink' },
      }),
      later(5),
    ),
    ren6: figure(
      person('boss', {
        ...bald,
        mood: 'love',
        slots: { grass, comb: { icon: 'draw:comb', at: 'handLeft' } },
        acts: { animation: 'wave' },
      }),
      later(6),
    ),
    wateringSk: figure(moving({ kettle: 'kettle', drops: { what: 'drops', at: [-70, 60] } }, { animation: 'shake' }), {
      at: at(6, HEAD + 30),
      scale: 0.8,
      hidden: true,
    }),
    butterflySk: figure(moving({ butterfly: 'icon:butterfly' }, flies), { at: [212, 215], scale: 0.8 }),
    area1: owner(1),
    area2: owner(2),
    area3: owner(3),
    area4: owner(4),
    area5: owner(5),
    area6: owner(6),
    area7: owner(7),
    area8: owner(8),
    curtainNode: owner(1),
    bookNode: owner(2),
    vineNode: owner(3),
    ceilingLampNode: owner(4),
    kettleNode: owner(6),
    butterflyNode: owner(7),
    circleRoot: group({
      circle1: mark(1),
      circle2: mark(2),
      circle3: mark(3),
      circle4: mark(4),
      circle5: mark(5),
      circle6: mark(6),
      circle7: mark(7),
      circle8: mark(8),
    }),
    shelf,
    sign: words('失物招领', { letters: 46, color: '#b98a5a' }, { at: [110, -524] }),
  },
  boxes: {
    moonBox: touched([140, 140], { at: [-60, 310], hidden: true }),
    curtainBox: carried('curtains', { at: [-195, 320], size: [84, 200] }),
    ceilingLampBox: carried('ceilingLamp', { at: [110, 350], size: 130 }),
    butterflyBox: carried(undefined, { at: [212, 250], size: [90, 90] }),
    bookBox: carried('icon:closed-book', { at: [-60, -420], size: 76 }),
    vineBox: carried(vine, { at: [90, -420], size: 116 }),
    kettleBox: carried('kettle', { at: [235, -420], size: 90 }),
    itemRoot: group(
      {
        item1Box: carried('icon:crown', { size: 110, hidden: true }),
        item2Box: carried('icon:scroll', { size: 110, hidden: true }),
        item3Box: carried('icon:broom', { size: 110, reach: [80, 120], hidden: true }),
        item4Box: carried('sword', { size: 110, hidden: true }),
        item5Box: carried('icon:baby-bottle', { size: 110, hidden: true }),
        item6Box: carried('comb', { size: 110, hidden: true }),
        item7Box: carried('icon:ring', { size: 84, hidden: true }),
        item8Box: carried('icon:bone', { size: 110, reach: [100, 100], hidden: true }),
      },
      { at: [480, -494] },
    ),
  },
});
