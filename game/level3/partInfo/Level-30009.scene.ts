// Ten girls hide under water from a fox fairy who asks after them all
// the time. She has to order ten cups, or the milk tea isn't delivered.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, queue } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const JETTY = -8;
const FLOOR = -600;
const HER = [-20, -570] as const;

/** From her mouth up to the air. */
const snorkel = drawing(
  () =>
    rect(0, 372, 118, 22, '#6cbf5a', 8) +
    rect(94, 0, 24, 394, '#6cbf5a', 6) +
    repeat(6, i => rect(90, 30 + i * 62, 32, 8, '#4a8f45', 3)),
  () => ({ x: 0, y: 0, width: 122, height: 394 }),
);

const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden: true }) as const;
const COLOURS = ['pink', 'yellow', 'green', 'sky', 'orange', 'purple', 'red', 'teal', 'white', 'blue'] as const;
const HAIR = ['ponytail', 'bob', 'buns', 'braid', 'wavy'] as const;
const girl = (i: number) =>
  person('girl', {
    hair: HAIR[i % HAIR.length]!,
    wears: 'playsuit',
    color: COLOURS[i]!,
    mood: 'worried',
    slots: {
      cheeks: { look: 'puffyCheeks' },
      grass: { icon: 'draw:grass', at: 'head', size: 170, hidden: true },
      puffer: held('blowfish', 120),
      frog: held('frog'),
      bamboo: { icon: snorkel, at: 'face', size: 394, dx: 64, dy: -158, hidden: true },
      balloon: { icon: 'balloon', at: 'chest', size: 130, hidden: true },
      bag: { icon: 'draw:plasticBag', at: 'chest', size: 110, hidden: true },
      straw: { icon: 'draw:straw', at: 'face', size: 90, dy: 62, hidden: true },
      cola: held('cup-with-straw'),
      worm: { icon: 'worm', at: 'head', size: 90, hidden: true },
      ring: { icon: 'ring-buoy', at: 'neck', size: 150, hidden: true },
      leak: { icon: 'draw:bubbles', at: 'face', size: 100, dx: 62, dy: 60, hidden: true },
      wood: held('wood', 130),
    },
    idle: 'animation',
    acts: {
      animation: { motion: 'float', mood: 'worried' },
      gets_1: { motion: 'still', mood: 'smug', shows: ['grass'] },
      gets_2: { motion: 'kiss', mood: 'kiss', shows: ['puffer'] },
      gets_3: { motion: 'talk', mood: 'happy', shows: ['frog'] },
      gets_4: { motion: 'still', mood: 'happy', shows: ['bamboo'] },
      gets_5: { motion: 'hugSelf', mood: 'joy', shows: ['balloon'] },
      gets_6: { motion: 'still', mood: 'joy', shows: ['bag', 'straw'] },
      gets_7: { motion: 'drink', mood: 'joy', shows: ['cola'] },
      gets_8: { motion: 'nod', mood: 'bored', shows: ['worm'] },
      gets_9: { motion: 'happy', mood: 'joy', shows: ['ring', 'leak'] },
      gets_10: { motion: 'pinchNose', mood: 'shy', hides: ['cheeks'] },
      gets_11: { motion: 'float', mood: 'scared', shows: ['wood'] },
      gets_12: { motion: 'float', mood: 'scared', shows: ['ring'] },
      leaves: { motion: 'run', mood: 'happy' },
    },
  });
const fox = person('beauty', {
  hairColor: 'red',
  slots: {
    ears: { look: 'catEarsHat', color: 'orange' },
    tea: { icon: 'bubble-tea', at: 'handRight', size: 100 },
    phone: { icon: 'mobile-phone', at: 'handRight', size: 90, hidden: true },
  },
  idle: 'animation',
  acts: {
    animation: { motion: 'drink', mood: 'joy' },
    at_lose: { motion: 'point', mood: 'evil' },
    at_win: { motion: 'phone', mood: 'worried', shows: ['phone'], hides: ['tea'] },
    at_win3: { motion: 'give', mood: 'love' },
  },
});
/** All ten, in two rows. */
const ashore = COLOURS.map((color, i) =>
  figure(
    person('girl', {
      hair: HAIR[i % HAIR.length]!,
      wears: 'playsuit',
      color,
      mood: 'joy',
      acts: { animation: 'wave' },
    }),
    i < 5 ? { at: [45 + i * 66, JETTY + 50], scale: 0.38 } : { at: [72 + (i - 5) * 66, JETTY], scale: 0.42 },
  ),
);

/** The first one in front, the others behind her as far as one sees. */
const place = (i: number) =>
  i === 0 ? ({ at: HER, scale: 0.85 } as const) : ({ at: [100 + i * 85, -400 + (i % 2) * 26], scale: 0.42 } as const);
const rises = component('NodeAnimation', { size: 14, seconds: 2 });

export default partInfoScene({
  id: 30009,
  name: '池塘下的姐妹',
  title: '帮十个女孩在水下换气',
  loses: { at: 1, back: 'mistake', unmarked: true },
  levelType: '动脑',
  sounds: { work_hit: { sound: 'hammer' } },
  view: { at: [0, -330], width: 740 },
  messageAt: [0, -625],
  bubbles: {
    talk1: { at: [-15, -215], who: 'anybody', voice: 'girl' },
    talk2: { at: [-60, 255], who: 'badManSk' },
    talk3: { at: [150, 225], who: 'girl2', tail: 'right' },
  },
  lines: {
    start: ['talk2', '这人类真美味，刚刚那一群女的呢', 3.5],
    start2: ['talk1', '太可怕了，上面那只狐狸精还在吸食人类精气', 2.5],
    lose: ['talk2', '发现你了', 1.5],
    win: ['talk2', '人呢，奶茶满十杯才送'],
    win2: ['talk3', '姐姐，算我一杯，少冰'],
    win3: ['talk2', '早说呀，我找你们一下午了'],
    shovel: ['talk1', '别铲我，我不是土'],
    warn_lifeBuoy1Box: ['talk1', '这圈气太足，一抱就浮上去了'],
  },
  vain: {
    mainNode: { shovelBox: 'shovel' },
    bodyNode: ['talk1', '气全从鼻子跑了，手又腾不开'],
    bubbles: ['talk1', '这点泡泡，还不够我打个嗝'],
    chopNode: ['talk1', '竹子长在泥里，拔不动'],
  },
  steps: [
    { id: 1, tips: '拖动水草给女孩', says: ['talk1', '头顶水草，谁也认不出我'] },
    { id: 3, tips: '拖动青蛙给女孩', says: ['talk1', '青蛙说，它用皮肤喘气'] },
    { id: 5, tips: '拖动气球给女孩', says: ['talk1', '抱紧点，气都在里头存着'] },
    { id: 6, tips: '拖动塑料袋给女孩', says: ['talk1', '插根吸管，喝的是超市冷气'] },
    { id: 10, tips: '长按女孩', says: ['talk1', '捏住鼻子，鼻子就不漏水了'] },
    { id: 2, tips: '长按河豚，|拖动鼓起来的河豚给女孩', says: ['talk1', '它正在气头上，分我一口'] },
    { id: 4, tips: '拖动铲子到竹子，|拖动竹管给女孩', says: ['talk1', '竹管通上去，听见她在数人头'] },
    { id: 8, tips: '拖动铲子到土堆，|拖动蚯蚓给女孩', says: ['talk1', '蚯蚓在土里都没憋死，学学它'] },
    { id: 7, tips: '双击书包，|拖动可乐给女孩', says: ['talk1', '喝口汽水，自己冒泡'] },
    { id: 9, tips: '拖动铲子到救生圈，|拖动漏气的救生圈给女孩', says: ['talk1', '它漏气，漏给我正好'] },
    { id: 11, says: ['talk1', '木头要上去，我拉不住它'], errorTips: '您已游戏失败，不能拖动木头给女孩' },
    { id: 12, says: ['talk1', '救生圈，别救我呀'], errorTips: '您已游戏失败，不能拖动没漏气的救生圈给女孩' },
  ],
  game: {
    lake: picture(backdrop('lake')),
    badManSk: figure(fox, { at: [-90, JETTY], scale: 0.52 }),
    schoolBag1: picture('icon:backpack', { stands: [300, JETTY], size: 120, angle: 80, hidden: true }),
    chopNode: picture('bamboo', { stands: [-325, FLOOR + 20], size: 110 }),
    digNode: picture('soil', { stands: [300, FLOOR], size: 130 }),
    winNode: group(Object.fromEntries(ashore.map((one, i) => [`girl${i}`, one])), { hidden: true }),
    puffer1Sk: figure(moving({ fish: { what: 'icon:blowfish', scale: 0.7 } }, { animation: 'sway' }), {
      at: [-300, -270],
      scale: 1.2,
    }),
    bubbles: picture('bubbles', { at: [110, -270], size: 90, has: [rises] }),
    roleLayer: queue(
      COLOURS.map((_, i) => girl(i)),
      place,
    ),
    mainNode: area([270, 330], { at: [HER[0], HER[1] + 170] }),
    loseNode: picture('exclamation', { at: [-10, 240], size: 90, hidden: true }),
  },
  boxes: {
    bodyNode: touched([200, 250], { at: [HER[0], HER[1] + 170] }),
    schoolBagBox: touched('icon:backpack', { stands: [300, JETTY], size: 120 }),
    colaBox: carried('icon:cup-with-straw', { at: [215, 40], size: 84, hidden: true }),
    frogBox: carried('icon:frog', { at: [-280, JETTY + 45], size: 96 }),
    pufferNode: touched([130, 120], { at: [-300, -215] }),
    puffer2Box: carried('icon:blowfish', { at: [-300, -215], size: 130, hidden: true }),
    balloonBox: carried('icon:balloon', { at: [-195, -140], size: 100 }),
    plasticBagBox: carried('plasticBag', { at: [310, -150], size: 96, has: [rises] }),
    lifeBuoy1Box: carried('icon:ring-buoy', { at: [190, -110], size: 110 }),
    lifeBuoy2Box: carried('icon:ring-buoy', { at: [190, -110], size: [120, 70], angle: 20, hidden: true }),
    grassBox: carried('grass', { stands: [-112, FLOOR - 30], size: 100 }),
    bambooBox: carried(drawProp('bambooPipe'), { at: [-325, FLOOR + 90], size: 130, reach: [120, 90], hidden: true }),
    woodBox: carried('icon:wood', { stands: [-205, FLOOR - 50], size: 96 }),
    earthwormBox: carried('icon:worm', { at: [300, FLOOR + 50], size: 90, hidden: true }),
    shovelBox: carried('shovel', { at: [190, FLOOR + 10], size: 110 }),
  },
});
