// A girl may spend her New Year's money herself, to the last yuan, on
// everybody at home. Her father will remember it, and so will she.

import { oval } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shape, type Thing, words } from '../../../workshop/kit/index.ts';
import { trayScene } from './partInfo.scene.ts';

type Look = Parameters<typeof picture>[0];
type XY = readonly [number, number];

const DAD = [-95, -5] as const;
const by = { voice: 'man', speaks: DAD } as const;

const price = (yuan: number, at: XY) =>
  words(`${yuan}元`, { letters: 30, color: '#e0313a', rim: '#ffffff', rimWidth: 8 }, { at });
/** A wish, with its price. */
const wish = (yuan: number, at: XY, what?: Look, size = 100): Thing =>
  group({ ...(what && { what: picture(what, { size }) }), tag: price(yuan, [0, -size / 2 - 4]) }, { at });
const got = (what: Look, [x, y]: XY, size = 100) => picture(what, { at: [x, y], size, hidden: true });

/** Where moths have been at it. */
const holes = drawing(
  () => oval(14, 14, 13, 10, '#efe6f5') + oval(20, 44, 8, 13, '#efe6f5') + oval(6, 70, 6, 7, '#efe6f5'),
  () => ({ x: 0, y: 0, width: 30, height: 80 }),
);

const LAMP = [-30, 285] as const;
const TELLY = [255, 85] as const;
const SHOES = [-165, -405] as const;
const PLANT = [-320, -215] as const;
const WINDOW = [-265, 140] as const;
/** On both sides of the children outside, and above them. */
const CURTAINS = shape(
  [-125, 40],
  [125, 40],
  [125, -235],
  [75, -235],
  [75, -80],
  [-65, -80],
  [-65, -235],
  [-125, -235],
);
const TANK = [255, -150] as const;
const SEAT = [265, -390] as const;
const CAT = [-300, -425] as const;

const girl = person('girl', {
  wears: 'nothing',
  mood: 'happy',
  slots: {
    before_5: { wear: 'casual' },
    after_5: { wear: 'princess', color: 'pink', hidden: true },
    new_5: { icon: 'label', at: 'chest', size: 84, dx: -40, dy: 10, z: 99, hidden: true },
    phone: { icon: 'mobile-phone', at: 'handRight', size: 70 },
  },
  acts: { right: { motion: 'happy', mood: 'joy' } },
});
const dad = person('father', { acts: { talks: 'talk', weeps: { motion: 'cry', mood: 'cry' } } });
const child = (kind: 'boy' | 'girl', x: number) =>
  figure(person(kind, { mood: 'joy', pose: 'desk', acts: { animation: 'wave' } }), { at: [x, 30], scale: 0.3 });

export default trayScene({
  id: 30308,
  name: '压岁钱自己花',
  title: '把5050元压岁钱花光',
  levelType: '暖心',
  view: { at: [0, -180], width: 750 },
  messageAt: [0, -560],
  bubbles: {
    talk1: { at: DAD, who: 'nanSk' },
    talk3: { at: [-140, 40], who: 'father' },
    talk4: { at: [120, 40], who: 'daughter', tail: 'right' },
  },
  lines: {
    start: ['talk1', '宝贝，今年的压岁钱爸爸不帮你保管了，你自己花', 3],
    not_8: ['talk1', '先买鱼缸，鱼才有地方住'],
    win: ['talk4', '爸，我决定每个月给你5000块养老钱', 2.5],
    win2: ['talk3', '太好了', 1],
    win3: ['', '您的账户到账50.00元', 2.5],
  },
  tray: { what: 'banknotes', count: 11, size: 96, heap: [-165, -615] },
  vain: {
    nanSk: { brought: ['talk1', '别给爸爸，给家里添点东西'] },
    brought: ['talk1', '花在有价钱的东西上'],
    else: ['talk1', '光摸不花钱，跟我逛商场一样'],
  },
  sounds: { bgm: { music: 'home' } },
  steps: [
    {
      id: 1,
      tips: '拖动压岁钱到不亮的灯',
      area: [150, 110, { at: LAMP }],
      who: 'nanSk',
      says: '灯亮了，原来咱家这么大',
      ...by,
    },
    {
      id: 2,
      tips: '拖动压岁钱到碎掉的电视',
      area: [190, 150, { at: TELLY }],
      who: 'nanSk',
      says: '两千五，爸爸替你疼一下',
      ...by,
    },
    {
      id: 3,
      tips: '拖动压岁钱到爸爸的旧鞋',
      area: [120, 110, { at: SHOES }],
      who: 'nanSk',
      says: '给我买的？爸爸没哭，沙子进眼',
      ...by,
    },
    {
      id: 4,
      tips: '拖动压岁钱到花盆',
      area: [120, 130, { at: PLANT }],
      who: 'nanSk',
      says: '五十块买花，花得好',
      ...by,
    },
    {
      id: 5,
      tips: '拖动压岁钱给女孩',
      area: [170, 330, { at: [90, -285] }],
      who: 'nanSk',
      says: '裙子真好看，标签先别剪',
      ...by,
    },
    {
      id: 6,
      tips: '拖动压岁钱到破窗帘',
      area: [250, 80, { at: [-265, 250], has: [CURTAINS] }],
      who: 'nanSk',
      says: '窗帘换了，虫子得搬家了',
      ...by,
    },
    { id: 7, tips: '拖动压岁钱到空柜子上', area: [150, 110, { at: TANK }], who: 'nanSk', says: '缸有了，鱼呢', ...by },
    {
      id: 8,
      after: 7,
      tips: '拖动压岁钱到鱼缸',
      area: [150, 130, { at: TANK }],
      who: 'nanSk',
      says: '年年有鱼，就是余额没余',
      ...by,
    },
    {
      id: 9,
      tips: '拖动压岁钱给窗外的孩子',
      area: [140, 130, { at: [-260, 105] }],
      who: 'nanSk',
      says: '请人吃糖，你当上孩子王了',
      ...by,
    },
    {
      id: 10,
      tips: '拖动压岁钱到奶奶的板凳',
      area: [160, 310, { at: [265, -390] }],
      who: 'nanSk',
      says: '妈，那椅子我也想坐会儿',
      ...by,
    },
    {
      id: 11,
      tips: '拖动压岁钱给小猫',
      area: [130, 130, { at: CAT }],
      who: 'nanSk',
      says: '又多一张嘴，比你还能吃',
      ...by,
    },
  ],
  game: {
    room: picture(backdrop('room')),
    before_1: wish(100, LAMP, drawProp('ceilingLamp', { color: 'grey' })),
    after_1: group(
      { lamp: picture('ceilingLamp', { at: LAMP, size: 100 }), glow: picture('glow', { at: [-30, 230], size: 190 }) },
      { hidden: true },
    ),
    view: picture('window', { at: WINDOW, size: 210 }),
    boy: child('boy', -300),
    sister: child('girl', -230),
    outside: figure(girl, { at: [-265, 45], scale: 0.32, hidden: true }),
    after_9: got('icon:lollipop', [-265, 66], 66),
    frame: picture('windowFrame', { at: WINDOW, size: 210 }),
    before_9: wish(200, [-230, 105]),
    before_6: group({
      rag: picture(drawProp('curtains', { open: 1, color: 'brown' }), { at: [-265, 150], size: [250, 270] }),
      hole: picture(holes, { at: [-352, 130] }),
      hole2: picture(holes, { at: [-174, 190], angle: 180 }),
      tag: price(150, [-265, 236]),
    }),
    after_6: picture(drawProp('curtains', { open: 1, color: 'red' }), {
      at: [-265, 150],
      size: [250, 270],
      hidden: true,
    }),
    before_2: group({
      telly: picture('television', { at: TELLY, size: 180 }),
      crack: picture('crack', { at: TELLY, size: 110 }),
      tag: price(2500, [255, 6]),
    }),
    after_2: got(drawProp('television', { on: 1 }), TELLY, 230),
    chest: picture('nightstand', { stands: [255, -330], size: 150 }),
    before_7: group({ dream: picture('fishTank', { at: TANK, size: 130, opacity: 90 }), tag: price(200, [255, -204]) }),
    after_7: group(
      { tank: picture(drawProp('fishTank', { inside: [] }), { at: TANK, size: 150 }), tag: price(50, [255, -130]) },
      { hidden: true },
    ),
    after_8: got('fishTank', TANK, 150),
    before_4: wish(50, PLANT, drawProp('plant', { color: 'brown', dead: 1 }), 110),
    after_4: group(
      {
        pot: picture(drawProp('plant', { empty: 1 }), { at: [-320, -245], size: 70 }),
        tulip: picture('icon:tulip', { at: [-320, -185], size: 90 }),
      },
      { hidden: true },
    ),
    before_10: wish(1000, [265, -460], 'stool', 120),
    after_10: got('armchair', SEAT, 210),
    nainai: figure(
      person('oldWoman', { pose: 'sit', mood: 'happy', acts: { at_10: { motion: 'laugh', mood: 'joy' } } }),
      { at: [265, -480], scale: 0.56 },
    ),
    nanSk: figure(dad, { at: [-95, -450], scale: 0.82 }),
    before_3: wish(200, SHOES, drawProp('leatherShoes', { color: 'grey' }), 90),
    after_3: got('leatherShoes', SHOES, 100),
    mainSk: figure(girl, { at: [90, -450], scale: 0.8 }),
    before_5: wish(500, [90, -330]),
    catSk: figure(animal('cat', { mood: 'sad', acts: { at_11: { motion: 'happy', mood: 'love' } } }), {
      at: [-300, -490],
      scale: 0.4,
    }),
    before_11: wish(100, [-300, -440]),
    moneyLbl: words(
      '余额：5050.00元',
      { letters: 40, color: '#ffffff', rim: '#4a3558', rimWidth: 8 },
      { at: [190, -625] },
    ),
    showLbl: words('', { letters: 44, color: '#e0313a', rim: '#ffffff', rimWidth: 8 }, { hidden: true }),
    winNode: group(
      {
        later: picture(backdrop('livingRoom')),
        daughter: figure(
          person('beauty', {
            hairColor: 'brown',
            acts: { at_win: { motion: 'talk', mood: 'smug' }, at_win3: { motion: 'wave', mood: 'shy' } },
          }),
          { at: [120, -520], scale: 1 },
        ),
        father: figure(
          person('oldMan', {
            slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
            acts: {
              at_win2: { motion: 'happy', mood: 'joy' },
              at_win3: { motion: 'holdUp', mood: 'shocked' },
              weeps: { motion: 'cry', mood: 'cry' },
            },
          }),
          { at: [-140, -520], scale: 1 },
        ),
      },
      { hidden: true },
    ),
  },
});
