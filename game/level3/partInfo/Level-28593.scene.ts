// The court poses for a painting, and nobody stands where he belongs. When all do, they learn how long a painting takes.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person, type RoleName } from '../../../art/index.ts';
import {
  area,
  backdrop,
  figure,
  figureBox,
  fullLength,
  group,
  type Place,
  picture,
  type Thing,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried, lots, partInfoScene, touched } from './partInfo.scene.ts';

const SCALE = 0.45;
const BACK = 90;
const MIDDLE = -150;
const FRONT = -390;
const hidden = true;

type Spot = readonly [x: number, y: number];
type Look = Omit<NonNullable<Parameters<typeof person>[1]>, 'acts' | 'idle'>;
/** Somebody who comes with his name on him, and stands beside what belongs to him until he hears how long it takes. */
const courtier = <const Before extends Items>(
  name: string,
  [who, look = {}]: readonly [RoleName, Look?],
  [x, y]: Spot,
  own: (place: Place) => Thing,
  before: Before,
  there: Look & { readonly saddle?: number } = {},
) => {
  const acts = { at_win: 'still', at_win2: { motion: 'scared', mood: 'shocked' } } as const;
  const recipe = person(who, { ...look, acts });
  const { saddle = 0, ...pose } = there;
  const label = (at: Spot, letters = 32) =>
    words(name, { letters, color: '#ffffff', rim: '#a8323f', rimWidth: letters / 3.5 }, { at });
  return {
    item: carried(fullLength(recipe), { scale: SCALE }, { name: label([0, 20 - figureBox(recipe).height / 2], 62) }),
    room: [170, 230, { at: [x, y + 110] }],
    there: group(
      {
        [`${who}Own`]: own({ stands: [0, 0] }),
        [`${who}Sk`]: figure(person(who, { ...look, ...pose, acts }), { at: [0, saddle], scale: SCALE }),
        [`${who}Name`]: label([0, 6]),
      },
      { at: [x, y] },
    ),
    before,
  } as const;
};
const painter = person('scholar', {
  mood: 'happy',
  color: 'green',
  slots: {
    palette: { icon: 'artist-palette', at: 'handLeft', size: 120 },
    brush: { icon: 'paintbrush', at: 'handRight', size: 110 },
  },
});
const own = (what: Parameters<typeof picture>[0], size: number) => (place: Place) => picture(what, { ...place, size });

const POT = { stands: [224, -640], size: 100 } as const;
const stream = drawing(
  () => rect(0, 0, 12, 66, '#a8613a', 6),
  () => ({ x: 0, y: 0, width: 12, height: 66 }),
);
const THRONE: Spot = [0, BACK];
const TABLE: Spot = [-95, MIDDLE];
const CHEST: Spot = [-280, MIDDLE];
const PIPA: Spot = [280, MIDDLE];
const CARPET: Spot = [-200, FRONT];
const [throne, chair, swords] = [own('throne', 160), own('armchair', 170), own('icon:crossed-swords', 130)];
const [pot, table, chest, pipa] = [
  own('hotpot', 150),
  own('roundTable', 160),
  own(drawProp('cupboard', { open: 1, inside: ['gourd', 'icon:herb', 'elixir', 'gourd'] }), 170),
  own('pipa', 130),
];
const [horse, clothes, gold] = [own('icon:carousel-horse', 170), own('clothesRack', 180), own('ingot', 140)];
const toyOnCarpet = (place: Place) =>
  group({ carpet: picture('carpet', { stands: [0, 0], size: 170 }), toy: horse({ stands: [0, 0] }) }, place);
const cupOfTea = drawProp('cup', { color: 'grey', full: 1 });
const teaTable = (place: Place) =>
  group({ table: table({ stands: [0, 0] }), tea: picture(cupOfTea, { at: [52, 92], size: 50 }) }, place);
const robed = { wears: 'scholar', hair: 'topknot', hairColor: 'black' } as const;

const { places, itemRoot } = lots(
  {
    1: courtier(
      '太子',
      ['boy', { ...robed, wears: 'robe', color: 'gold' }],
      CARPET,
      toyOnCarpet,
      {
        raw1: picture('carpet', { stands: CARPET, size: 170 }),
        new1: toyOnCarpet({ at: CARPET, hidden }),
      },
      { pose: 'ride', view: 'left', saddle: 55 },
    ),
    2: courtier('贵妃', ['consort'], PIPA, pipa, { new2: pipa({ stands: PIPA, hidden }) }),
    3: courtier('皇后', ['empress'], [200, BACK], chair, {
      chair: chair({ stands: [200, BACK] }),
      crown: picture('icon:crown', { at: [200, BACK + 140], size: 70 }),
    }),
    4: courtier('总管', ['eunuch'], [200, FRONT], gold, { gold: gold({ stands: [200, FRONT] }) }),
    5: courtier('太医', ['official', { color: 'teal' }], CHEST, chest, { new5: chest({ stands: CHEST, hidden }) }),
    6: courtier('太后', ['oldWoman', { wears: 'palace', color: 'purple' }], TABLE, teaTable, {
      raw6: table({ stands: TABLE }),
      new6: teaTable({ at: TABLE, hidden }),
    }),
    7: courtier('侍卫', ['man', { ...robed, color: 'grey' }], [-200, BACK], swords, {
      swords: swords({ stands: [-200, BACK] }),
    }),
    8: courtier('御厨', ['chef', { ...robed, color: 'white' }], [95, MIDDLE], pot, {
      pot: pot({ stands: [95, MIDDLE] }),
    }),
    9: courtier('宫女', ['servant'], [0, FRONT], clothes, { clothes: clothes({ stands: [0, FRONT] }) }),
    10: courtier('皇上', ['emperor'], THRONE, throne, {
      throne: throne({ stands: THRONE }),
      new10: area([1, 1], { hidden }),
    }),
  },
  { at: [-300, -515] },
);

export default partInfoScene({
  id: 28593,
  name: '宫里站位乱了',
  title: '让宫里十个人各就各位',
  loses: { seconds: 180 },
  levelType: '动脑',
  view: { at: [0, 150], width: 750 },
  bubbles: {
    talk1: { at: [-150, -515], who: 'anybody', voice: 'woman' },
    talk2: { at: [180, -500], who: 'painter', tail: 'right' },
    talk3: { at: [-200, 300], who: 'manSk' },
    there: { at: [0, 0], who: 'anybody', voice: 'man' },
  },
  sounds: { bgm: { music: 'home' } },
  lines: {
    win: ['talk2', '很好，都别动，画三个月'],
    win2: ['talk3', '我先去趟茅房'],
    ready_2: ['talk1', '本宫会弹三个音，琴都等急了'],
    ready_6: ['talk1', '哀家腿酸，桌上那茶还热着呢'],
    ready_10: ['talk1', '朕的位子，怎么一股猫味'],
    carpet: ['talk1', '木马得放小地毯上，我才骑得稳'],
    pot: ['talk1', '茶得先倒进杯子里'],
    tea: ['talk1', '热茶总得有张桌子搁'],
    place: ['talk1', '站这儿，我会被画丑的'],
  },
  vain: { flagonBox: 'pot', cupBox: 'tea', toyBox: 'carpet', brought: 'place' },
  steps: [
    {
      id: 1,
      tips: '拖动木马到地毯，|拖动太子到木马',
      says: ['talk1', '没有木马，我不站'],
      next: ['there', '驾，去把作业踩了'],
    },
    {
      id: 2,
      tips: '点击白布，|拖动贵妃到琵琶',
      says: ['talk1', '本宫会弹三个音，谁把它盖上了'],
      next: ['there', '就会三个音，够画了'],
    },
    {
      id: 3,
      tips: '拖动皇后到放凤冠的椅子',
      says: ['talk1', '本宫还有一顶，落哪把椅子上了'],
      next: ['there', '站直了，下巴只画一个'],
    },
    {
      id: 4,
      tips: '拖动总管到金元宝',
      says: ['talk1', '站哪儿都行，让咱家数着钱就行'],
      next: ['there', '皱纹少画两道，有赏'],
    },
    {
      id: 5,
      tips: '双击药柜，|拖动太医到药柜',
      says: ['talk1', '谁站晕了，我一转身就得有药'],
      next: ['there', '谁站晕了，先吃我的药'],
    },
    {
      id: 6,
      tips: '拖动茶壶到空杯，|拖动茶到圆桌，|拖动太后到圆桌',
      says: ['talk1', '哀家腿酸，桌上连口热的都没有'],
      next: ['there', '这茶画出来还是热的吧'],
    },
    { id: 7, tips: '拖动侍卫到刀剑', says: ['talk1', '手里没家伙，站哪儿都心虚'], next: ['there', '我平时也不动'] },
    { id: 8, tips: '拖动御厨到火锅', says: ['talk1', '我一走就糊，快让我回去'], next: ['there', '画快点，肉要老了'] },
    { id: 9, tips: '拖动宫女到晾衣架', says: ['talk1', '娘娘的衣服才晾一半'], next: ['there', '少画黑眼圈，多画裙子'] },
    {
      id: 10,
      tips: '点击龙椅上的猫，|拖动皇上到龙椅',
      says: ['talk1', '朕的位子，今天有人替朕坐了'],
      next: ['there', '还热乎着，它坐了一上午'],
    },
  ],
  game: {
    palace: picture(backdrop('palace')),
    steps: picture('poseSteps', { stands: [0, FRONT - 22] }),
    places,
    after_win: group({ painter: figure(painter, { at: [180, -655], scale: 0.5 }) }, { hidden }),
  },
  boxes: {
    raw10Box: touched('icon:black-cat', { at: [0, BACK + 95], size: 90 }),
    raw5Box: touched('cupboard', { stands: CHEST, size: 170 }),
    raw2Box: touched(drawProp('dustSheet', { color: 'white' }), { stands: PIPA, size: 130 }),
    toyBox: carried('icon:carousel-horse', { stands: [326, -650], size: 100 }),
    emptyCup: picture(drawProp('cup', { color: 'grey' }), { stands: [126, -640], size: 80 }),
    cupBox: carried(cupOfTea, { stands: [126, -640], size: 80, hidden }),
    pouring: group(
      {
        tea: picture(stream, { at: [126, -572], size: [12, 66] }),
        pot: picture('icon:teapot', { at: [173, -520], size: 100, angle: 35 }),
      },
      { hidden },
    ),
    before_win: group({ flagon: picture('icon:teapot', { ...POT, hidden }) }),
    flagonBox: carried('icon:teapot', POT),
    itemRoot,
  },
});
