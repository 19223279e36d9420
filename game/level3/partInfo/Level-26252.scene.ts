// A hairdresser lets nobody go without a membership card, and his mirror lies in pieces on the floor. She gets out. Half of her curls do.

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
  slots: { curlers: { look: 'curlersHat' }, towel: { look: 'cape', color: 'sky' } },
  acts: { walks: 'sneak', daiji2: { motion: 'idle', mood: 'happy' } },
});
const hairdresser = person('groom', {
  mood: 'smug',
  hair: 'spiky',
  hairColor: 'pink',
  slots: { scissors: { icon: 'scissors', at: 'handRight' }, card: { icon: 'credit-card', at: 'handLeft', size: 80 } },
  idle: 'daiji1',
  acts: {
    daiji1: { motion: 'idle' },
    daiji2: { motion: 'point', mood: 'evil' },
    daiji3: { motion: 'dance', mood: 'joy' },
  },
});
const offer = (place: number) =>
  carried(
    undefined,
    { at: [-338 + place * 73, -88], size: [72, 84] },
    {
      screen: picture(drawProp('tablet', { on: 1 }), { size: 70 }),
      offer: words('办卡', { letters: 24, color: '#ffffff', rim: '#e0313a' }),
    },
  );
const stone = (what: Parameters<typeof picture>[0], size = 115) => picture(what, { size });

export default partInfoScene({
  id: 26252,
  name: '满地碎玻璃',
  title: '铺七步路，溜出理发店',
  loses: { at: 1 },
  levelType: '动脑',
  view: { at: [0, -430], width: 750 },
  bubbles: {
    talk1: { at: [0, 0], voice: 'woman' },
    talk2: { at: [115, 70], voice: 'man' },
  },
  lines: {
    '12': ['talk1', '不办卡不让走，我得悄悄溜', 2.5],
    not_7: ['talk1', '毛巾太滑，第一步不敢踩'],
    laid: ['talk1', '路铺好了，得让他看别处'],
    again: ['talk1', '他又看过来了，再逗他一次'],
    borrowed: ['talk1', '屏幕借我踩一下', 1.1],
    signed: ['talk2', '恭喜您，一脚办了十年卡'],
    '15': ['talk2', '抓到你了，卡还没办呢', 3],
    '13': ['talk1', '跑出来了，头发才烫了一半', 3],
    last: ['talk2', '回来，拆卷子要会员卡'],
  },
  steps: [
    { id: 1, tips: '拖动包包到碎玻璃上', says: ['talk1', '包踩坏了，正好换新的'] },
    { id: 2, tips: '拖动日历到碎玻璃上', says: ['talk1', '踩过今天，就自由了'] },
    { id: 3, tips: '拖动杯子到碎玻璃上', says: ['talk1', '一杯水泼开，碎片让路了'] },
    { id: 4, tips: '拖动小熊到碎玻璃上', says: ['talk1', '小熊，委屈你一脚'] },
    { id: 5, tips: '拖动树叶到碎玻璃上', says: ['talk1', '叶子小了点，我踮着'] },
    { id: 6, tips: '下滑打开抽屉，拖动合同到碎玻璃上', says: ['talk1', '办卡合同呀，那使劲踩'] },
    { id: 7, tips: '拖动毛巾到碎玻璃上', says: ['talk1', '铺条毛巾，像走红毯'] },
    { id: 8, tips: '双击空调', says: ['talk1', '热风一吹，他忙着护发型'] },
    { id: 9, tips: '双击音箱', says: ['talk1', '谢谢音箱，他最爱这首'] },
    { id: 10, errorTips: '您已游戏失败，不能拖动办卡屏幕到碎玻璃上' },
    { id: 11, errorTips: '您已游戏失败，不能双击窗户' },
    { id: 12, errorTips: '您已游戏失败，路没铺好不能惊动他' },
  ],
  game: {
    salon: picture(backdrop('room')),
    window: picture('window', { at: WINDOW, size: 160 }),
    curtainSk: figure(
      moving(
        { shut: { what: drawProp('curtains', { open: 1 }), scale: 0.8 } },
        { animation: 'still', animation2: 'shake' },
      ),
      { at: [CURTAINS.at[0], CURTAINS.at[1] - 120], scale: 0.9 },
    ),
    mirror: picture(drawProp('mirror'), { at: [-110, 90], size: 120 }),
    airConditioner1: picture('airConditioner', COOLER),
    airConditioner2: picture(drawProp('airConditioner', { on: 1 }), { ...COOLER, hidden: true }),
    door: picture('door', DOOR),
    wayOut: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    desk: picture('desk', { stands: [-195, WALL], size: 340 }),
    soundSk: figure(moving({ box: 'loudspeaker' }, { animation: 'still', xiang: 'beat' }), {
      at: [SPEAKER.stands[0], SPEAKER.stands[1]],
      scale: 0.6,
    }),
    badMan: figure(hairdresser, { at: [85, WALL - 20], scale: 0.62 }),
    glass: group(
      Object.fromEntries(SHARDS.map((at, i) => [`shards${i}`, picture('shards', { at, size: 170, angle: i * 40 })])),
    ),
    mainArea: area([480, 230], { at: [0, -475] }),
    itemRoot: results({
      1: stone('icon:handbag'),
      2: stone('icon:tear-off-calendar'),
      3: stone('puddle', 140),
      4: stone('icon:teddy-bear'),
      5: stone('icon:fallen-leaf'),
      6: stone('icon:scroll'),
      7: stone('towel', 140),
      10: stone('tablet', 100),
    }),
    mainSk: figure(her, { at: [-300, -560], scale: 0.52 }),
  },
  boxes: {
    windowBox: touched([170, 200], { at: WINDOW, hidden: true }),
    airConditionerBox: touched([200, 90], { at: COOLER.at }),
    soundBox: touched([100, 130], { at: [SPEAKER.stands[0], WALL + 60] }),
    drawerBox: touched([110, 120], { at: [-85, WALL + 70] }),
    paperBox: carried('icon:scroll', { at: [-85, -300], size: 84, hidden: true }),
    computer1Box: offer(0),
    computer2Box: offer(1),
    computer3Box: offer(2),
    computer4Box: offer(3),
    computer5Box: offer(4),
    calendarBox: carried('icon:tear-off-calendar', { at: [-30, 250], size: 90 }),
    leafBox: carried('icon:fallen-leaf', { stands: [310, FLOOR], size: 84 }),
    bagBox: carried('icon:handbag', { stands: [-190, FLOOR], size: 84 }),
    cupBox: carried('cup', { stands: [-90, FLOOR], size: 76 }),
    toyBox: carried('icon:teddy-bear', { stands: [10, FLOOR], size: 84 }),
    clothBox: carried('towel', { stands: [130, FLOOR], size: 100 }),
  },
});
