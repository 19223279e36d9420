// A boy hero has broken everything at home, and his mother is at the door.
// He puts plasters on it all. She asks whether it hurt, and nothing cried.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { HERO, heroSlots } from './myths.scene.ts';
import { carried, landing, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const FLOOR = -445;
const BACK = -240;
const hidden = true;

/** Something broken. With a plaster on it, it stands upright again. */
const hurt = (id: number, [x, y]: XY, what: Parameters<typeof picture>[0], size: number, high: number) => ({
  [`before_${id}`]: group(
    {
      thing: picture(what, { stands: [0, 0], size, angle: 14 }),
      crack: picture('crack', { at: [0, high / 2], size: size * 0.6 }),
    },
    { at: [x, y] },
  ),
  [`after_${id}`]: group(
    {
      thing: picture(what, { stands: [0, 0], size }),
      plaster: picture('icon:adhesive-bandage', { at: [0, high / 2], size: 62 }),
    },
    { at: [x, y], hidden },
  ),
});

const plaster = { plaster: picture('icon:adhesive-bandage', { size: 50 }) };

const hero = person('boy', {
  ...HERO,
  mood: 'happy',
  slots: { ...heroSlots, ball: { icon: 'draw:shuttlecock', at: 'feet', size: 90, dx: 70, dy: -100 } },
  acts: {
    animation: { motion: 'kick', mood: 'joy' },
    while_start2: { motion: 'scared', mood: 'shocked', hides: ['ball'] },
    at_lose: { motion: 'scared', mood: 'scared', hides: ['ball'] },
  },
});
const seated = person('boy', {
  ...HERO,
  pose: 'sit',
  mood: 'happy',
  slots: { ...heroSlots, gourd: { icon: 'draw:gourd', at: 'handLeft', size: 120, hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'shy' },
    drinks: { motion: 'drink', mood: 'joy', shows: ['gourd'] },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_win3: { motion: 'talk', mood: 'smug' },
  },
});
const mother = person('consort', {
  color: 'teal',
  mood: 'happy',
  acts: {
    animation: 'knock',
    at_13: { motion: 'lookAround', mood: 'neutral' },
    at_lose: { motion: 'argue', mood: 'angry' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'lookAround', mood: 'worried' },
  },
});
const monster = person('monster', { mood: 'joy', acts: { animation: 'dance' } });

/** He stands there, and at last he sits on the bed. */
const HIM = ['sittingSk', 'mainSk'];
const by = { voice: 'boy', speaks: [-80, -100], who: HIM } as const;

export default trayScene({
  id: 30733,
  name: '娘亲到门口了',
  title: '收拾好家里，再给娘亲开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    talk1: { at: [-80, -100], who: HIM },
    talk2: { at: [255, -35], who: 'sittingSk', tail: 'right' },
    talk3: { at: [-275, -75], who: 'human2' },
    talk4: { at: [-130, -75], who: 'human2' },
  },
  lines: {
    start: ['talk3', '儿子，娘亲来看你了', 2],
    start2: ['talk1', '不好，不能让娘亲发现我把家里弄得乱七八糟的，得整理下', 4],
    no_10: ['talk1', '书架还歪着，放不住书'],
    last: ['talk1', '就剩门了，贴好就请娘亲进来'],
    lose: ['talk4', '都3岁了，就知道玩，把家里弄得乱七八糟的！', 4],
    win: ['talk4', '我儿子真乖，家里真整齐', 1.5],
    win2: ['talk4', '怎么全家都贴着创可贴'],
    win3: ['talk2', '它们摔了一跤，都没哭'],
    gourd: ['talk1', '葫芦里有水，坐床上喝不呛'],
  },
  vain: {
    gourdBox: 'gourd',
    monsterSk: ['talk1', '他没坏，他该从窗户回家了'],
    monsterBox: ['talk1', '藏哪儿，娘亲都翻得出来'],
    human2: ['talk3', '乖，给娘亲开门'],
  },
  tray: { what: 'icon:adhesive-bandage', count: 10, size: 92 },
  steps: [
    {
      id: 1,
      tips: '拖动创可贴到花瓶',
      area: [90, 110, { at: [55, 115] }],
      says: '花瓶爷爷不哭，贴上就不疼',
      ...by,
    },
    {
      id: 2,
      tips: '拖动创可贴到柜子',
      area: [120, 110, { at: [305, -390] }],
      says: '柜子吐了个葫芦，我要上床喝',
      ...by,
    },
    {
      id: 3,
      tips: '拖动创可贴到墙上的画',
      area: [100, 150, { at: [300, 155] }],
      says: '画里的山别塌，我给你贴牢',
      ...by,
    },
    {
      id: 4,
      tips: '拖动创可贴到椅子',
      area: [110, 130, { at: [185, -385] }],
      says: '椅子歇歇，下回我骑门槛',
      ...by,
    },
    {
      id: 5,
      tips: '拖动创可贴到灯笼',
      area: [100, 110, { at: [55, 250] }],
      says: '灯笼贴好了，不漏光',
      ...by,
    },
    {
      id: 6,
      tips: '拖动创可贴到鼓',
      area: [110, 110, { at: [70, -390] }],
      says: '给鼓贴上嘴，它就不告状了',
      ...by,
    },
    {
      id: 7,
      tips: '拖动创可贴到风筝',
      area: [110, 110, { at: [185, 190] }],
      says: '风筝能飞，就是有点沉',
      ...by,
    },
    { id: 8, tips: '拖动小怪物到窗外', says: '你先去隔壁玩，我娘来了', ...by },
    {
      id: 9,
      tips: '拖动创可贴到破书',
      area: [100, 100, { at: [175, 110] }],
      says: '贴好了，它想回书架',
      ...by,
    },
    {
      id: 10,
      tips: '拖动创可贴到书架',
      area: [140, 190, { at: [70, -145] }],
      says: '书架站直了，别学我歪着',
      ...by,
    },
    { id: 11, after: 10, tips: '拖动书到书架', says: '书放好，装作看过', ...by },
    { id: 12, tips: '拖动哪吒到床上，|拖动葫芦给哪吒', says: '喝口水，装作很乖', ...by },
    {
      id: 13,
      tips: '收拾好后，|拖动创可贴到门上',
      area: [60, 420, { at: [-187, -230] }],
      says: '门也别哭，娘亲请进',
      ...by,
    },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-80, 160], size: 140 }),
    outdoors: window(
      [104, 128],
      { monsterSk2: figure(monster, { at: [0, -60], scale: 0.3, hidden }) },
      { at: [-80, 160] },
    ),
    windowNode: area([160, 170], { at: [-80, 160] }),
    ...hurt(5, [55, 205], 'icon:red-paper-lantern', 80, 80),
    ...hurt(7, [185, 150], 'icon:kite', 90, 90),
    ...hurt(3, [300, 80], 'scrollPainting', 90, 150),
    shelf1: picture('wallShelf', { at: [115, 50], size: 230 }),
    ...hurt(1, [55, 62], 'icon:amphora', 80, 90),
    before_9: hurt(9, [175, 62], 'icon:closed-book', 74, 74).before_9!,
    ...hurt(10, [70, BACK], 'bookshelf', 130, 190),
    bed: picture('bed', { stands: [260, BACK], size: 240 }),
    bedNode: area([240, 190], { at: [260, -170] }),
    sittingSk: figure(seated, { at: [265, BACK - 10], scale: 0.62, hidden }),
    mouthNode: area([170, 240], { at: [265, -110], hidden }),
    bookNode: area([150, 210], { at: [70, -145], hidden }),
    new_11: picture(
      'icon:closed-book',
      { at: [108, -200], size: 54, hidden },
      { plaster: picture('icon:adhesive-bandage', { size: 40 }) },
    ),
    ...landing(
      { human2: figure(mother, { at: [-280, FLOOR], scale: 0.7 }) },
      13,
      FLOOR - 20,
      backdrop('ancientStreet'),
    ),
    mainSk: figure(hero, { at: [-85, FLOOR + 5], scale: 0.85 }),
    ...hurt(6, [70, FLOOR], 'icon:drum', 96, 84),
    ...hurt(4, [185, FLOOR], 'chair', 84, 110),
    ...hurt(2, [305, FLOOR], 'nightstand', 110, 100),
    monsterSk: figure(monster, { at: [130, -330], scale: 0.3 }),
  },
  boxes: {
    heroBox: carried(undefined, { at: [-85, -290], size: [150, 310] }),
    monsterBox: carried(undefined, { at: [130, -255], size: [110, 150] }),
    bookBox: carried('icon:closed-book', { stands: [175, 62], size: 74, hidden }, plaster),
    gourdBox: carried('gourd', { at: [305, -330], size: 64, reach: [90, 100], hidden }),
  },
});
