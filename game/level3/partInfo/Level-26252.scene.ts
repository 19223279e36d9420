// A kidnapper is new to the job and doesn't know how ransom is spelt. The
// floor is full of broken glass, and she crosses it without a scratch.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const WALL = -275;
const FLOOR = -655;
const DOOR = { stands: [300, WALL + 61], scale: 0.72 } as const;
const WINDOW = [-270, 185] as const;
const CURTAINS = { at: [-270, 175], size: [190, 230] } as const;
const COOLER = { at: [130, 290], size: 180 } as const;
const SPEAKER = { stands: [195, WALL], size: 84 } as const;
const SHARDS = [
  [-180, -430],
  [-60, -520],
  [60, -430],
  [170, -510],
] as const;

const her = person('woman', {
  mood: 'worried',
  acts: { walks: 'sneak', daiji2: { motion: 'idle', mood: 'happy' } },
});
const kidnapper = person('thief', {
  mood: 'smug',
  slots: { pen: { icon: 'pencil', at: 'handRight', size: 80 }, letter: { icon: 'memo', at: 'handLeft', size: 90 } },
  idle: 'daiji1',
  acts: {
    daiji1: { motion: 'idle' },
    daiji2: { motion: 'point', mood: 'evil' },
    daiji3: { motion: 'dance', mood: 'joy' },
    catches: { motion: 'angry', mood: 'evil' },
  },
});
/** He has tried five ways to write it. */
const ransom = (word: string) => words(word, { letters: 24, color: '#ffffff', rim: '#e0313a' });
const letter = (place: number, word: string) =>
  carried(
    undefined,
    { at: [-338 + place * 73, -88], size: [72, 84] },
    {
      screen: picture(drawProp('tablet', { on: 1 }), { size: 70 }),
      letter: ransom(word),
    },
  );
const stone = (what: Parameters<typeof picture>[0], size = 115) => picture(what, { size });

export default partInfoScene({
  id: 26252,
  name: '满地碎玻璃',
  title: '铺七步路，逃出房间',
  sounds: { once_8: { sound: 'wind' }, once_9: { sound: 'laugh' }, once_11: { sound: 'wind' } },
  loses: { at: 1 },
  levelType: '动脑',
  view: { at: [0, -430], width: 750 },
  bubbles: {
    talk1: { at: [0, 0], who: 'mainSk' },
    talk2: { at: [115, 70], who: 'badMan' },
  },
  vain: {
    before_laid: { mainSk: { brought: ['talk1', '手不怕扎，怕扎的是脚'] } },
    after_laid: { door: 'laid', badMan: 'laid', mainSk: 'laid' },
  },
  lines: {
    '12': ['talk1', '满地碎玻璃，我得悄悄出去', 2.5],
    not_7: ['talk1', '毛巾太滑，第一步不敢踩'],
    laid: ['talk1', '路铺好了，逗逗他，别让他看出我要逃'],
    again: ['talk1', '他又看过来了，再逗他一次'],
    borrowed: ['talk1', '平板借我踩一下', 1.1],
    signed: ['talk2', '别踩呀，我刚写对一个字'],
    '15': ['talk2', '抓到你了，往哪跑', 3.5],
    '13': ['talk1', '快跑，报警去', 3.5],
    last: ['talk2', '回来，赎金的赎咋写'],
  },
  steps: [
    { id: 1, tips: '拖动包包到碎玻璃上', says: ['talk1', '包踩坏了，正好换新的'] },
    { id: 2, tips: '拖动日历到碎玻璃上', says: ['talk1', '踩过今天，就自由了'] },
    { id: 3, tips: '拖动杯子到碎玻璃上', says: ['talk1', '一杯水泼开，碎片让路了'] },
    { id: 4, tips: '拖动小熊到碎玻璃上', says: ['talk1', '小熊，委屈你一脚'] },
    { id: 5, tips: '拖动树叶到碎玻璃上', says: ['talk1', '叶子小了点，我踮着脚走'] },
    { id: 6, tips: '下滑打开抽屉，|拖动绑架信到碎玻璃上', says: ['talk1', '绑架信呀，错字比玻璃还多'] },
    { id: 7, tips: '拖动毛巾到碎玻璃上', says: ['talk1', '铺上毛巾，就当走红毯'] },
    { id: 8, after: [1, 2, 3, 4, 5, 6, 7], tips: '双击空调', says: ['talk1', '冷风一吹，他跳着取暖'] },
    { id: 9, after: [1, 2, 3, 4, 5, 6, 7], tips: '双击音箱', says: ['talk1', '谢谢音箱，他最爱这首'] },
    { id: 10, errorTips: '您已游戏失败，不能拖动平板到碎玻璃上' },
    { id: 11, errorTips: '您已游戏失败，不能双击窗户' },
    { id: 12, errorTips: '您已游戏失败，路没铺好不能惊动他' },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: WINDOW, size: 160 }),
    windowOpen: picture(drawProp('window', { open: 1 }), { at: WINDOW, size: 160, hidden: true }),
    curtainSk: figure(
      moving(
        {
          shut: { what: drawProp('curtains', { open: 1 }), scale: 0.8 },
          wind: { what: 'wind', hidden: true, at: [30, -90], scale: 0.8 },
        },
        { animation: 'still', animation2: { motion: 'shake', seconds: 0.8, shows: ['wind'] } },
      ),
      { at: [CURTAINS.at[0], CURTAINS.at[1] - 120], scale: 0.9 },
    ),
    airConditioner1: picture('airConditioner', COOLER),
    airConditioner2: picture(drawProp('airConditioner', { on: 1 }), { ...COOLER, hidden: true }),
    door: picture('door', DOOR),
    wayOut: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    desk: picture('desk', { stands: [-195, WALL], size: 340 }),
    deskOpen: picture(drawProp('desk', { open: 1 }), { stands: [-195, WALL], size: 340, hidden: true }),
    soundSk: figure(moving({ box: 'loudspeaker' }, { animation: 'still', xiang: 'beat' }), {
      at: [SPEAKER.stands[0], SPEAKER.stands[1]],
      scale: 0.6,
    }),
    badMan: figure(kidnapper, { at: [85, WALL - 20], scale: 0.62 }),
    glass: group(
      Object.fromEntries(SHARDS.map((at, i) => [`shards${i}`, picture('shards', { at, size: 170, angle: i * 40 })])),
    ),
    mainArea: area([480, 230], { at: [0, -475] }),
    itemRoot: results({
      1: stone('icon:handbag'),
      2: stone('icon:tear-off-calendar'),
      3: picture('puddle', { size: 140 }, { cup: picture('cup', { at: [34, 22], size: 56, angle: 105 }) }),
      4: stone('icon:teddy-bear'),
      5: stone('icon:fallen-leaf'),
      6: stone('icon:scroll'),
      7: picture(drawProp('towel', { color: 'red' }), { size: [150, 76] }),
      10: picture(drawProp('tablet', { on: 1 }), { size: 100 }, { trodden: ransom('') }),
      12: stone('slippers', 90),
    }),
    mainSk: figure(her, { at: [-300, -560], scale: 0.52 }),
  },
  boxes: {
    windowBox: touched([170, 200], { at: WINDOW, hidden: true }),
    airConditionerBox: touched([200, 90], { at: COOLER.at }),
    soundBox: touched([100, 130], { at: [SPEAKER.stands[0], WALL + 60] }),
    drawerBox: touched([110, 120], { at: [-85, WALL + 70] }),
    paperBox: carried('icon:scroll', { at: [-85, -300], size: 84, hidden: true }),
    computer1Box: letter(0, '输金'),
    computer2Box: letter(1, '属金'),
    computer3Box: letter(2, '熟金'),
    computer4Box: letter(3, '树金'),
    computer5Box: letter(4, '叔金'),
    calendarBox: carried('icon:tear-off-calendar', { at: [-30, 250], size: 90 }),
    leafBox: carried('icon:fallen-leaf', { stands: [310, FLOOR], size: 84 }),
    bagBox: carried('icon:handbag', { stands: [-190, FLOOR], size: 84 }),
    cupBox: carried('cup', { stands: [-90, FLOOR], size: 76 }),
    toyBox: carried('icon:teddy-bear', { stands: [10, FLOOR], size: 84 }),
    clothBox: carried(drawProp('towel', { color: 'red' }), { stands: [130, FLOOR], size: 100 }),
  },
});
