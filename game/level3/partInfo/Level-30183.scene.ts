// New Year, and uncle wants to see whether anybody gets a red envelope out of him. Ten
// children do, each in his own way. Then comes somebody to whom he is a child himself.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, queue, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const GROUND = -440;
const WALL = -215;
const CHILD = [0, GROUND] as const;
const UNCLE = [245, GROUND] as const;
const DOOR = 0;
/** On the floor before him, while his head meets it. */
const BASIN = picture('basin', { stands: [142, GROUND - 15], size: 110, hidden: true });
const COUPLET = { letters: 50, lineHeight: 62 } as const;

const inHand = (icon: string, size = 100) => ({ icon, at: 'handRight', size, hidden: true }) as const;

const COLOURS = ['red', 'yellow', 'teal', 'pink', 'orange', 'purple', 'green', 'red', 'sky', 'white'] as const;
const GIRLS = ['twinTails', 'buns', 'ponytail', 'bob', 'braid'] as const;
const BOYS = ['spiky', 'short', 'messy', 'curly', 'slick'] as const;
const child = (i: number) =>
  person(i % 2 ? 'girl' : 'boy', {
    hair: (i % 2 ? GIRLS : BOYS)[i >> 1]!,
    color: COLOURS[i]!,
    mood: 'happy',
    slots: {
      has_1: { icon: 'draw:basin', at: 'feet', size: 150, hidden: true },
      has_2: inHand('closed-book', 120),
      has_3: inHand('scissors'),
      has_4: inHand('mobile-phone', 90),
      has_5: inHand('draw:writingBrush', 90),
      has_6: { icon: 'draw:belt', at: 'chest', size: 120, dy: 62, hidden: true },
      has_7: inHand('microphone', 90),
      has_9: inHand('broom', 170),
      has_10: inHand('draw:firecrackers', 130),
      envelope: { icon: 'red-envelope', at: 'handLeft', size: 90, hidden: true },
    },
    acts: {
      gets_1_2: { motion: 'bow', pose: 'kneel', view: 'side', mood: 'joy', seconds: 0.66, hides: ['has_1'] },
      gets_1_3: { motion: 'still', pose: 'kneel', view: 'side', mood: 'happy', hides: ['has_1'] },
      gets_2: { motion: 'talk', mood: 'happy' },
      gets_3: { motion: 'wave', mood: 'smug' },
      gets_4: { motion: 'give', mood: 'smug' },
      writes: { motion: 'write', view: 'back' },
      gets_5: { motion: 'happy', mood: 'joy' },
      gets_6: { motion: 'still', mood: 'sad' },
      gets_7: { motion: 'still', mood: 'shy' },
      gets_7_2: { motion: 'shout', mood: 'joy' },
      gets_7_3: { motion: 'bow', mood: 'happy' },
      gets_8: { motion: 'shout', mood: 'smug' },
      sneaks: { motion: 'sneak', mood: 'smug' },
      gets_8_2: { motion: 'still', mood: 'smug' },
      gets_9: { motion: 'wipe', mood: 'happy' },
      gets_10: { motion: 'wave', mood: 'happy' },
      leaves: { motion: 'walk', mood: 'joy' },
      leaves_4: { motion: 'walk', mood: 'joy', hides: ['has_4'] },
      leaves_10: { motion: 'walk', mood: 'joy', hides: ['has_10'] },
    },
  });

const uncle = person('father', {
  wears: 'suit',
  color: 'wine',
  mood: 'smug',
  slots: {
    money: { icon: 'red-envelope', at: 'handLeft', size: 100 },
    phone: { icon: 'mobile-phone', at: 'chest', size: 60, dx: 40, dy: 130 },
    crackers: { icon: 'draw:firecrackers', at: 'handRight', size: 110, hidden: true },
  },
  acts: {
    gives: { motion: 'give', view: 'left', mood: 'sad' },
    at_1_2: { motion: 'coverEars', mood: 'shocked', hides: ['money'] },
    at_2_2: { motion: 'no', mood: 'scared' },
    at_3: { motion: 'scared', mood: 'scared' },
    at_4_2: { motion: 'still', mood: 'shocked' },
    at_5_2: { motion: 'nod', mood: 'shy' },
    at_6_2: { motion: 'argue', mood: 'bored' },
    at_7_2: { motion: 'coverEars', mood: 'cry', hides: ['money'] },
    at_8: { motion: 'no', view: 'back' },
    at_8_2: { motion: 'lookAround', mood: 'shocked' },
    at_9: { motion: 'scared', mood: 'scared' },
    at_10: { motion: 'scared', mood: 'scared' },
    at_win: { motion: 'wipe', mood: 'happy' },
    at_win3: { motion: 'bow', pose: 'kneel', mood: 'cry' },
  },
});

/** Along the wall, down to the smallest. */
const place = (i: number) =>
  i === 0 ? ({ at: CHILD, scale: 0.88 } as const) : ({ at: [-60 - i * 62, -385 + i * 2], scale: 0.72 } as const);

export default partInfoScene({
  id: 30183,
  name: '舅舅红包拿来',
  title: '帮十个孩子讨红包',
  loses: {},
  levelType: '搞笑',
  TimerNum: 180,
  view: { at: [0, -120], width: 740 },
  bubbles: {
    talk1: { at: [-20, -95], who: 'anybody', tail: 'right', voice: 'boy' },
    talk2: { at: [225, 25], who: 'badManSk', tail: 'right' },
    talk3: { at: [20, 25], who: 'granny' },
  },
  sounds: { bang: { sound: 'hit' }, '4_2': { sound: 'coins' }, once_9: { sound: 'swipe' } },
  lines: {
    start: ['talk1', '舅舅过年好，我们来找您讨红包啦', 2.5],
    start2: ['talk2', '我看看你们能不能从我身上得到红包', 2.5],
    win: ['talk2', '发完了，兜比脸还干净'],
    win2: ['talk3', '儿子，妈这还有一个，先磕头'],
    win3: ['talk2', '妈，我都四十了'],
  },
  vain: {
    pocketBox: ['talk2', '别动我手机，有密码的'],
    badManSk: { brought: ['talk2', '别给我，我是看节目的'], else: ['talk2', '想拿红包，先来个节目'] },
    couplet1: { writingBrushBox: ['talk1', '我会写，就差支笔'] },
  },
  steps: [
    {
      id: 1,
      tips: '拖动脸盆给孩子',
      says: [
        ['talk1', '舅舅，给您磕个响头'],
        ['talk1', '咣，咣，咣', 2],
        ['talk2', '停停停，楼下来敲门了'],
      ],
    },
    {
      id: 6,
      tips: '拖动皮带给孩子',
      says: ['talk1', '妈说今年勒紧裤腰带过年'],
      next: ['talk2', '你妈昨天刚换的新车'],
    },
    {
      id: 10,
      tips: '拖动鞭炮给孩子',
      says: ['talk1', '舅舅，这挂鞭炮放哪儿好'],
      next: ['talk2', '放下放下，红包给你，鞭炮给我'],
    },
    {
      id: 5,
      tips: '拖动毛笔给孩子',
      says: ['talk1', '上联夸您，下联夸红包'],
      next: ['talk2', '字歪了点，话说得挺正'],
    },
    {
      id: 3,
      tips: '双击衣柜，|拖动剪刀给孩子',
      says: ['talk1', '舅舅，我正月里想剪个头'],
      next: ['talk2', '别剪，正月剪头费舅舅'],
    },
    {
      id: 7,
      tips: '双击衣柜，|拖动话筒给孩子',
      says: [
        ['talk1', '舅舅，我给您唱一首'],
        ['talk1', '恭喜恭喜，红包拿来~', 2],
        ['talk2', '拿着，这是请你别唱的钱'],
      ],
    },
    {
      id: 2,
      tips: '双击窗户，|拖动字典给孩子',
      says: ['talk1', '祝福的话，我从第一页念起'],
      next: ['talk2', '一千多页，拿着，别念了'],
    },
    {
      id: 4,
      tips: '上滑舅舅的口袋，|拖动手机给孩子',
      says: [
        ['talk1', '没现金呀，那我扫您'],
        ['', '您的账户支出200.00元', 2],
        ['talk2', '你咋知道我的密码'],
      ],
    },
    {
      id: 8,
      tips: '双击门',
      says: ['talk1', '舅妈，舅舅在这数私房钱呢'],
      next: ['talk2', '没有没有，咦，我的红包呢'],
    },
    {
      id: 9,
      tips: '拖动扫把给孩子',
      says: ['talk1', '大年初一，我给您扫扫地'],
      next: ['talk2', '别扫，财都让你扫走了'],
    },
  ],
  game: {
    room: picture(backdrop('room', 'festive')),
    closet: picture('wardrobe', { stands: [-275, WALL], scale: 0.72 }),
    closet2: picture(drawProp('wardrobe', { open: 1 }), { stands: [-275, WALL], scale: 0.72, hidden: true }),
    window1: picture('window', { at: [275, 185], size: 180 }),
    window2: picture(drawProp('window', { open: 1 }), { at: [275, 185], size: 180, hidden: true }),
    after_8: picture(drawProp('door', { open: 1 }), { stands: [DOOR, WALL], scale: 0.88, hidden: true }),
    door: picture('door', { stands: [DOOR, WALL], scale: 0.88 }),
    couplet1: picture(drawProp('couplet', { plain: true }), { stands: [DOOR, WALL - 5], size: 340 }),
    couplet2: group(
      {
        right: words('舅\n舅\n最\n帅', COUPLET, { at: [DOOR + 124, 50], angle: 4 }),
        left: words('红\n包\n最\n厚', COUPLET, { at: [DOOR - 124, 50], angle: -4 }),
      },
      { hidden: true },
    ),
    before_9: group({
      auntSk: figure(
        person('mother', {
          mood: 'angry',
          slots: { saoba: { icon: 'broom', at: 'handRight', size: 210 } },
          acts: { at_8: { motion: 'no', mood: 'angry' } },
        }),
        { at: [DOOR, WALL], scale: 0.74, hidden: true },
      ),
    }), // without her broom she goes back to her kitchen
    coupletPos: area([10, 10], { at: [DOOR + 100, WALL - 30], scale: 0.8 }),
    stolenPos: area([10, 10], { at: [135, GROUND + 25], scale: 0.84 }),
    movePos1: area([10, 10], { at: [95, GROUND], scale: 0.9 }),
    movePos0: area([10, 10], { at: [470, GROUND + 40], scale: 0.8 }),
    roleLayer: queue(
      COLOURS.map((_, i) => child(i)),
      place,
    ),
    while_1_2: BASIN,
    while_1_3: BASIN,
    badManSk: figure(uncle, { at: UNCLE, scale: 0.88 }),
    granny: figure(person('oldWoman', { slots: { money: { icon: 'red-envelope', at: 'handLeft', size: 130 } } }), {
      at: [40, GROUND],
      scale: 0.88,
      hidden: true,
    }),
    mainNode: area([190, 340], { at: [CHILD[0], GROUND + 170] }),
  },
  boxes: {
    closetBox: touched([190, 320], { at: [-275, WALL + 170] }),
    windowBox: touched([180, 180], { at: [275, 185] }),
    doorBox: touched([160, 360], { at: [DOOR, WALL + 190] }),
    pocketBox: touched([100, 110], { at: [UNCLE[0] + 35, GROUND + 150] }),
    scissorsBox: carried('icon:scissors', { at: [-320, 60], size: 90, hidden: true }),
    microphoneBox: carried('icon:microphone', { at: [-230, 60], size: 90, hidden: true }),
    dictionaryBox: carried('icon:closed-book', { at: [275, 150], size: 100, hidden: true }),
    phoneBox: carried('icon:mobile-phone', { at: [UNCLE[0] + 45, GROUND + 215], size: 64, hidden: true }),
    broomBox: carried(undefined, { at: [DOOR + 65, WALL + 160], size: [100, 150], hidden: true }),
    basinBox: carried('basin', { stands: [-270, -640], size: 140 }),
    writingBrushBox: carried('writingBrush', { stands: [-90, -640], size: 100 }),
    beltBox: carried('belt', { stands: [90, -640], size: 110 }),
    firecrackerBox: carried('firecrackers', { stands: [270, -645], size: 78 }),
  },
});
