// Her mother comes to see the company that she is said to run, and finds
// it in her flat: everything there wears a badge. The cat is chairman.

import { line, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { landing, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const FLOOR = -445;

const badge = drawing(
  () =>
    line('20,2 45,34 70,2', '#3b7dd8', 9) +
    rect(2, 28, 86, 66, '#2f5fa8', 10) +
    rect(6, 32, 78, 58, '#ffffff', 7) +
    rect(6, 32, 78, 15, '#5b9bf0', 6) +
    rect(14, 54, 22, 28, '#ffb47a', 8) +
    rect(44, 56, 32, 8, '#9fb2cc') +
    rect(44, 70, 24, 8, '#9fb2cc'),
  () => ({ x: 0, y: 0, width: 90, height: 96 }),
);
const plate = drawing(
  () =>
    line('58,-22 75,2 92,-22', '#3b7dd8', 8) +
    rect(0, 0, 150, 56, '#2f5fa8', 10) +
    rect(5, 5, 140, 46, '#ffffff', 7) +
    rect(11, 14, 20, 28, '#ffb47a', 7),
  () => ({ x: 0, y: -24, width: 150, height: 80 }),
);
/** The department that something has become. */
const post = (name: string, at: XY) =>
  picture(plate, { at, size: 112, hidden: true }, { name: words(name, { letters: 25 }, { at: [11, -9] }) });

const girl = person('woman', {
  hair: 'ponytail',
  wears: 'nothing',
  mood: 'worried',
  slots: {
    before_8: { wear: 'hoodie', color: 'black' },
    belly: { look: 'roundBelly', color: 'white' },
    trousers: { wear: 'jeans', color: 'black' },
    after_8: { wear: 'suit', color: 'navy', hidden: true },
    before_9: { icon: 'panda', at: 'face', size: 215, dy: 10, z: 99 },
  },
  acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win2: { motion: 'talk', mood: 'shy' } },
});
const mum = person('oldWoman', {
  color: 'red',
  slots: { bag: { icon: 'draw:plasticBag', at: 'handLeft', size: 100 } },
  acts: {
    animation: 'knock',
    at_12: 'idle',
    at_lose: { motion: 'argue', mood: 'angry' },
    at_win: { motion: 'bow', mood: 'happy' },
    at_win3: { motion: 'thumbsUp', mood: 'joy' },
  },
});
const by = { voice: 'woman', speaks: [-40, 20] } as const;

export default trayScene({
  id: 31050,
  name: '换个头再开门',
  title: '给全家发工牌，门最后发',
  sounds: { strikes: { sound: 'danger' } },
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    talk1: { at: [-40, 20], who: 'mainSk' },
    talk2: { at: [-270, 0], who: 'mumSk' },
    talk3: { at: [-110, 20], who: 'mumSk' },
  },
  lines: {
    start: ['talk1', '完了，妈来看我的公司，我哪有公司'],
    lose: ['talk3', '这叫公司？还有人没工牌'],
    win: ['talk3', '董事长好，我闺女听话吧'],
    win2: ['talk1', '妈，领导不爱搭理人'],
    win3: ['talk3', '有架子，一看就是大公司'],
  },
  vain: {
    mumSk: { brought: ['talk2', '从门缝塞啥呢，快开门'], else: ['talk2', '磨蹭啥呢，快开门'] },
    mainSk: { brought: ['talk1', '这儿不用，别处还缺呢'], else: ['talk1', '别看我，工牌还没发完'] },
    sofa: ['talk1', '沙发是会议室，不用打卡'],
  },
  tray: { what: badge, count: 12, size: 96 },
  steps: [
    {
      id: 8,
      tips: '拖动工牌到女孩身上',
      area: [170, 190, { at: [-70, -300] }],
      who: 'mainSk',
      says: '熊猫下班，老板上班',
      ...by,
    },
    {
      id: 9,
      tips: '拖动工牌到熊猫头上',
      area: [170, 150, { at: [-70, -110] }],
      who: 'mainSk',
      says: '换个头，差点闷成熟猫',
      ...by,
    },
    {
      id: 3,
      tips: '拖动工牌给小猫',
      area: [130, 160, { at: [305, 95] }],
      who: 'mainSk',
      says: '它当董事长，睡醒就骂人',
      ...by,
    },
    {
      id: 1,
      tips: '拖动工牌到冰箱',
      area: [130, 210, { at: [305, -110] }],
      who: 'mainSk',
      says: '冰箱是冷静部，专管吵架',
      ...by,
    },
    {
      id: 2,
      tips: '拖动工牌到鱼缸',
      area: [110, 100, { at: [185, 110] }],
      who: 'mainSk',
      says: '鱼是客服，问啥都吐泡泡',
      ...by,
    },
    {
      id: 4,
      tips: '拖动工牌到存钱罐',
      area: [100, 100, { at: [65, 110] }],
      who: 'mainSk',
      says: '财务部，一年进账八块',
      ...by,
    },
    {
      id: 5,
      tips: '拖动工牌到挂钟',
      area: [110, 110, { at: [125, 240] }],
      who: 'mainSk',
      says: '考勤部，就它天天准点',
      ...by,
    },
    {
      id: 6,
      tips: '拖动工牌到电风扇',
      area: [110, 190, { at: [170, -350] }],
      who: 'mainSk',
      says: '宣传部，最会吹',
      ...by,
    },
    {
      id: 7,
      tips: '拖动工牌到仙人掌',
      area: [100, 130, { at: [315, -380] }],
      who: 'mainSk',
      says: '前台，谁闹事就扎谁',
      ...by,
    },
    {
      id: 10,
      tips: '拖动工牌到垃圾桶',
      area: [100, 120, { at: [60, -385] }],
      who: 'mainSk',
      says: '意见箱，天天清空',
      ...by,
    },
    {
      id: 11,
      tips: '拖动工牌到窗户',
      area: [130, 150, { at: [-85, 180] }],
      who: 'mainSk',
      says: '市场部，天天往外看',
      ...by,
    },
    {
      id: 12,
      tips: '发完别的工牌，再|拖动一张工牌到门上',
      area: [60, 420, { at: [-187, -230] }],
      who: 'mainSk',
      says: '来啦，欢迎光临本公司',
      ...by,
    },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-85, 180], size: 130 }),
    after_11: post('市场部', [-85, 140]),
    clock: picture('wallClock', { at: [125, 245], size: 100 }),
    after_5: post('考勤部', [125, 200]),
    wallShelf: picture('wallShelf', { at: [125, 50], size: 240 }),
    tank: picture('fishTank', { stands: [185, 62], size: 105 }),
    after_2: post('客服部', [185, 75]),
    piggy: picture('piggyBank', { stands: [65, 62], size: 90 }),
    after_4: post('财务部', [65, 75]),
    sofa: picture('sofa', { stands: [80, -225], size: 290 }),
    fridge: picture('fridge', { stands: [305, -235], size: 135 }),
    after_1: post('冷静部', [305, -80]),
    catSk: figure(animal('cat', { mood: 'bored', acts: { at_win3: { motion: 'still', mood: 'smug' } } }), {
      at: [305, 8],
      scale: 0.4,
    }),
    after_3: post('董事长', [305, 40]),
    ...landing({ mumSk: figure(mum, { at: [-290, FLOOR], scale: 0.75 }) }, 12, FLOOR - 20),
    mainSk: figure(girl, { at: [-70, FLOOR], scale: 0.8 }),
    bin: picture('bin', { stands: [60, FLOOR], size: 90 }),
    after_10: post('意见箱', [60, -390]),
    fan: picture('fan', { stands: [170, FLOOR], size: 105 }),
    after_6: post('宣传部', [170, -400]),
    cactus: picture('icon:cactus', { stands: [315, FLOOR], size: 120 }),
    after_7: post('前台', [315, -400]),
  },
});
