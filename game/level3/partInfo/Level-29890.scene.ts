// The monkey king is to do the housework, and has a hair for each job: it becomes a little
// monkey. Then fourteen sit down to dinner, and he has no hair left for the dishes.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, touched, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
type Motion = 'attack' | 'push' | 'wipe' | 'hit' | 'eat' | 'write' | 'carry' | 'clap' | 'dance' | 'throw' | 'give';
const CLOSET = { stands: [300, -255], size: 150 } as const;
const GATE = { at: [-225, -115], size: [250, 280] } as const;

const HAIR = drawProp('strands', { color: 'brown' });
const monkey = (tool: string, motion: Motion, size = 130, turn = 0) =>
  animal('monkey', {
    mood: 'joy',
    slots: { tool: { icon: tool, at: 'handRight', size, turn } },
    acts: { animation: { motion, mood: 'joy' } },
  });
/** A hair that has become a monkey, at work. */
const worker = (tool: string, motion: Motion, at: XY, size?: number, turn?: number) =>
  figure(monkey(tool, motion, size, turn), { at, scale: 0.34, hidden: true });

const king = animal('monkey', {
  mood: 'smug',
  slots: {
    clothes: { wear: 'emperor' },
    crown: { icon: 'crown', at: 'head', size: 100 },
  },
  acts: {
    right: { motion: 'point', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'shake', mood: 'cold' },
  },
});
const pig = animal('pig', {
  mood: 'bored',
  slots: { clothes: { wear: 'scholar', color: 'navy' } },
  acts: { at_8: { motion: 'sleep', mood: 'happy' } },
});
/** In the suit that nobody else wears. */
const dancer = animal('monkey', {
  mood: 'joy',
  slots: {
    clothes: { wear: 'suit', color: 'navy' },
    tool: { icon: 'folding-hand-fan', at: 'handRight', size: 130 },
  },
  acts: { animation: { motion: 'dance', mood: 'joy' } },
});

export default trayScene({
  id: 29890,
  name: '家务人人有份',
  title: '一根猴毛，干一样家务',
  levelType: '搞笑',
  view: { at: [0, -250], width: 750 },
  messageAt: [0, 320],
  bubbles: {
    talk1: { at: [10, -210], who: 'mainSk', voice: 'boy' },
    talk2: { at: [100, -430], who: 'after_win' },
    talk3: { at: [190, -300], who: 'one', tail: 'right', voice: 'boy' },
  },
  lines: {
    win: ['talk2', '活都干完了？洗手吃饭'],
    win2: ['talk3', '来啦，一共十四碗'],
    win3: ['talk1', '完了，毛用光了，谁洗碗'],
  },
  vain: {
    mainSk: { brought: ['talk1', '往我身上贴啥，我是监工'], else: ['talk1', '我是监工，动嘴不动腿'] },
    babySk: ['talk1', '他还不会走，先不算人手'],
    danceNode: { gold: ['talk1', '地毯得踩着洗，谁爱蹦跶谁去'] },
    closetDoorBox: ['talk1', '柜子里也有活，五百年没人干'],
    doorBox: ['talk1', '院子里也有活，鸡都叫了'],
    danceBox: { else: ['talk1', '光会蹦跶，地毯正缺人踩'] },
  },
  tray: { what: HAIR, count: 13, size: 100, heap: [20, -615] },
  steps: [
    {
      id: 1,
      tips: '拖动猴毛到木头',
      area: [130, 120, { at: [-165, -580] }],
      says: '劈柴我在行，别劈着猴',
      speaks: 'message',
    },
    {
      id: 2,
      tips: '拖动猴毛到锅',
      area: [140, 120, { at: [90, -120] }],
      says: '炒个香蕉，再炖个香蕉',
      speaks: 'message',
    },
    {
      id: 3,
      tips: '拖动猴毛到破裤子',
      area: [120, 130, { at: [-150, -370] }],
      says: '补好了，尾巴洞要留着',
      speaks: 'message',
    },
    {
      id: 4,
      tips: '拖动猴毛给大哭的宝宝',
      gone: true,
      area: [120, 140, { at: [-290, -370] }],
      says: '不哭不哭，香蕉分你一半',
      speaks: 'message',
    },
    {
      id: 5,
      tips: '拖动猴毛到蔫了的花',
      area: [110, 140, { at: [160, -370] }],
      says: '喝吧，喝完结个桃',
      speaks: 'message',
    },
    {
      id: 6,
      tips: '拖动猴毛到脏窗户',
      area: [170, 150, { at: [60, 150] }],
      says: '擦太干净，鸟又该撞了',
      speaks: 'message',
    },
    {
      id: 7,
      tips: '拖动猴毛到地上的水',
      area: [130, 110, { at: [-300, -590] }],
      says: '拖地要倒着走，我倒着生的',
      speaks: 'message',
    },
    {
      id: 8,
      tips: '拖动猴毛给躺着的猪',
      gone: true,
      area: [150, 120, { at: [280, -590] }],
      says: '师兄，往左点，再往左点',
      speaks: 'message',
    },
    {
      id: 11,
      tips: '双击大门，|拖动猴毛到落叶',
      area: [80, 110, { at: [-225, -190] }],
      says: '扫了又掉，跟我掉毛一样',
      speaks: 'message',
    },
    {
      id: 10,
      tips: '双击大门，|拖动猴毛给母鸡',
      gone: true,
      area: [80, 110, { at: [-310, -190] }],
      says: '鸡吃饱了，别啄我',
      speaks: 'message',
    },
    {
      id: 13,
      tips: '双击大门，|拖动猴毛到湿衣服',
      area: [90, 130, { at: [-150, -195] }],
      says: '虎皮裙不能机洗',
      speaks: 'message',
    },
    {
      id: 12,
      tips: '双击柜子，|拖动猴毛到灰尘',
      area: [130, 90, { at: [300, -195] }],
      says: '这灰，五百年没动过',
      speaks: 'message',
    },
    { id: 14, tips: '', area: [130, 90, { at: [300, -95] }], says: '这只不干活，光跳舞', speaks: 'message' },
    {
      id: 9,
      tips: '双击柜子，|拖动猴毛到西装，再|拖动跳舞的小猴到脏地毯',
      says: '踩着抹布跳，地毯也干净了',

      speaks: 'message',
    },
  ],
  game: {
    room: picture(backdrop('room')),
    view6: picture('window', { at: [60, 150], size: 170 }),
    before_6: picture('stain', { at: [60, 150], size: 110 }),
    after_6: worker('draw:rag', 'wipe', [60, 75], 120),
    counter: picture('cupboard', { stands: [90, -255], size: 160 }),
    stove: picture('stove', { stands: [90, -160], size: 120 }),
    pot: picture('pot', { stands: [90, -140], size: 90 }),
    after_2: group(
      {
        stool: picture('stool', { stands: [-35, -262], size: 56 }),
        one: figure(monkey('draw:ladle', 'give'), { at: [-35, -212], scale: 0.34 }),
      },
      { hidden: true },
    ),
    yard: group(
      {
        garden: window(GATE.size, { view: picture(backdrop('village'), { at: [0, 60], scale: 0.5 }) }, { at: GATE.at }),
        left: picture('door', { at: [-352, -115], size: [34, 290] }),
        right: picture('door', { at: [-98, -115], size: [34, 290] }),
        hen: figure(animal('chicken', { mood: 'hungry', acts: { at_10: 'happy' } }), { at: [-318, -250], scale: 0.2 }),
        after_10: worker('draw:seeds', 'give', [-285, -252]),
        before_11: picture('icon:fallen-leaf', { at: [-225, -225], size: 70 }),
        after_11: worker('broom', 'write', [-225, -252], 150),
        clothes: picture('clothesRack', { stands: [-150, -250], size: 90 }),
        before_13: picture('tigerSkirt', { at: [-150, -186], size: 62 }),
        after_13: worker('draw:tigerSkirt', 'carry', [-150, -252], 190),
      },
      { hidden: true },
    ),
    door: group({
      left: picture('door', { at: [-288, -115], size: [126, 280] }),
      right: picture('door', { at: [-162, -115], size: [126, 280] }),
    }),
    closetDoor1: picture('wardrobe', CLOSET),
    closetDoor2: group(
      {
        open: picture(drawProp('wardrobe', { open: 1, inside: [] }), CLOSET),
        before_14: picture('suit', { at: [300, -118], size: 66 }),
        before_12: picture('dust', { at: [300, -195], size: 110 }),
      },
      { hidden: true },
    ),
    after_12: worker('draw:featherDuster', 'wipe', [300, -250], 150),
    carpet: picture('carpet', { at: [290, -410], size: 160 }),
    before_9: picture('stain', { at: [290, -410], size: 110 }),
    after_9: group(
      { rag: picture('rag', { at: [290, -420], size: 80 }), one: figure(dancer, { at: [290, -415], scale: 0.36 }) },
      { hidden: true },
    ),
    dance1Sk: figure(dancer, { at: [245, -345], scale: 0.34, hidden: true }),
    babySk: figure(
      person('baby', { acts: { animation: { motion: 'cry', mood: 'cry' }, at_4: { motion: 'clap', mood: 'joy' } } }),
      { at: [-300, -440], scale: 0.52 },
    ),
    after_4: worker('banana', 'dance', [-230, -445]),
    trousers: picture('icon:jeans', { at: [-150, -375], size: 80 }),
    before_3: picture('crack', { at: [-150, -365], size: 56 }),
    after_3: worker('sewing-needle', 'write', [-150, -440], 90),
    mainSk: figure(king, { at: [10, -455], scale: 0.6 }),
    before_5: picture('icon:wilted-flower', { stands: [160, -440], size: 110 }),
    after_5: group(
      {
        rose: picture('icon:rose', { stands: [190, -440], size: 100 }),
        one: figure(monkey('draw:wateringCan', 'give'), { at: [120, -440], scale: 0.34 }),
      },
      { hidden: true },
    ),
    before_7: picture('puddle', { at: [-300, -600], size: 150 }),
    after_7: worker('draw:mop', 'write', [-300, -640], 230, 180),
    wood: picture('icon:wood', { stands: [-130, -635], size: 100 }),
    after_1: worker('axe', 'attack', [-205, -640], 150),
    pigSk: figure(pig, { at: [368, -585], scale: 0.5, angle: 90 }),
    after_8: worker('draw:massager', 'push', [318, -655], 130),
    danceNode: area([170, 110], { at: [290, -410] }),
    after_win: figure(person('oldMan', { wears: 'scholar', color: 'yellow', hair: 'none', mood: 'happy' }), {
      at: [100, -645],
      scale: 0.5,
      hidden: true,
    }),
  },
  boxes: {
    closetDoorBox: touched([150, 215], { at: [300, -145] }),
    doorBox: touched([250, 270], { at: GATE.at }),
    danceBox: carried(undefined, { at: [245, -280], size: [90, 130], hidden: true }),
  },
});
