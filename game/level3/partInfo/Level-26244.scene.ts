// Two handsome men and a beauty look dreadful in their picture. It
// is no picture: somebody has paused them in the middle of a song.

import { armWith, person } from '../../../art/index.ts';
import { area, backdrop, counter, figure, picture, window } from '../../../workshop/kit/index.ts';
import { partInfoScene, touched } from './partInfo.scene.ts';

const FEET = -570;
const SCALE = 0.98;
const [LEFT, MIDDLE, RIGHT] = [-245, 0, 245];
const LAMP = [LEFT, 235] as const;
const HALF = [72, 144] as const;
const spot = (x: number, y: number, size: readonly [number, number] = [120, 100]) => touched(size, { at: [x, y] });

const slick = { hair: 'slick', color: 'navy' } as const;
const blond = { hair: 'spiky', hairColor: 'blonde' } as const;
const mic = { icon: 'microphone', at: 'handRight', size: 100 } as const;
const paused = { animation: { motion: 'still' } } as const;
const dances = { animation: 'dance' } as const;

const nan1 = person('groom', {
  ...slick,
  mood: 'happy',
  slots: {
    nan1shou1: { icon: 'plunger', at: 'handRight', size: 150, turn: 180 },
    nan1shou2: { ...mic, turn: -75, hidden: true },
    nan1nanzuoduzi: { look: 'roundBelly', color: 'white' },
    nan1zuoyanjing: { icon: 'goggles', at: 'face', size: 130, dy: -22 },
  },
  acts: paused,
});
const nv = person('beauty', {
  mood: 'joy',
  slots: {
    clothes: { wear: 'evening', color: 'red', hidden: true },
    shoes: { shoes: 'heels', color: 'gold', hidden: true },
    nvtou1: { look: 'longFringe', color: 'black' },
    nvyifu1: { wear: 'pyjamas' },
    nvshou1: { icon: 'draw:slippers', at: 'handLeft', size: 100 },
    nvtui1: { shoes: 'slippers', color: 'pink' },
    nvqiaopi: { look: 'leafOnTeeth' },
    nvshou5: {
      icon: armWith('victory-hand', { sleeve: 'wine' }),
      at: 'head',
      size: 190,
      dy: 110,
      dx: 34,
      turn: 14,
      z: 1,
    },
  },
  acts: paused,
});
const nan2 = person('groom', {
  ...blond,
  mood: 'smug',
  slots: {
    clothes: { wear: 'suit', color: 'wine', hidden: true },
    nan2youtui1: { wear: 'shorts', color: 'green' },
    hairy: { look: 'legHair' },
    nan2youshou1: { ...mic, at: 'handLeft', hidden: true },
  },
  acts: paused,
});
/** One half of what lets them go on. */
const half = (side: -1 | 1) => picture('icon:play-button', { at: [-side * 36, 0], size: 144 });
const piece = (side: -1 | 1, at: readonly [number, number]) =>
  window(HALF, { half: half(side), move: area([0, 0]) }, { at });

export default partInfoScene({
  id: 26244,
  name: '帅哥美女没拍好',
  title: '修好三个人的丑照',
  closes: 'legs',
  loses: { seconds: 180 },
  levelType: '找茬',
  view: { at: [0, -110], width: 750 },
  bar: '满意度：',
  sounds: { dance_bgm: { music: 'party' } },
  bubbles: {
    talk1: { at: [LEFT, 15], who: ['nan1', 'nan1Sk'] },
    talk2: { at: [MIDDLE, 15], who: ['nv', 'mainSk'] },
    talk3: { at: [RIGHT, 15], who: 'nan2Sk', tail: 'right' },
  },
  lines: {
    paused: ['talk2', '原来是视频，谁按的暂停'],
    press: ['talk2', '先别按，还没修好呢'],
    legs: ['talk1', '定了三天，腿都麻了'],
  },
  vain: { new_12: 'press' },
  steps: [
    { id: 1, tips: '点击左边帅哥手里的马桶吸', says: ['talk1', '拿错了，话筒是另一根'] },
    { id: 2, tips: '下滑左边帅哥的肚子', says: ['talk1', '我吸口气，能撑三秒'] },
    { id: 3, tips: '左滑左边帅哥的泳镜', says: ['talk1', '泳镜呀，我从泳池来的'] },
    { id: 4, tips: '点击左边帅哥头上的灯', says: ['talk1', '灯一打，我就值钱了'] },
    { id: 5, tips: '上滑美女的刘海', says: ['talk2', '头发让一让，我还有张脸'] },
    { id: 6, tips: '上滑美女的睡衣', says: ['talk2', '睡衣是彩排，这件才正式'] },
    { id: 7, tips: '下滑美女手里的拖鞋', says: ['talk2', '拿着拖鞋，是防他们抢镜'] },
    { id: 8, tips: '下滑美女的脚', says: ['talk2', '高跟鞋一穿，空气都新鲜'] },
    { id: 9, tips: '右滑美女的牙', says: ['talk2', '菜叶呀，留着当宵夜的'] },
    { id: 10, tips: '点击美女头上的手', says: ['talk2', '后排的，比耶要排队'] },
    { id: 11, tips: '点击右边帅哥的腿', says: ['talk3', '上台太急，忘了换裤子'] },
    { id: 12, tips: '拖动半个按钮到另外半个上', says: ['talk2', '凑一块，好像能按'] },
  ],
  game: {
    stage: picture(backdrop('stage')),
    progressLbl: counter([175, 346]),
    nan1dengmie: picture('lightBeam', { at: [LEFT, -60], size: [260, 560], opacity: 170, hidden: true }),
    lamp: picture('ceilingLamp', { at: LAMP, size: 120 }),
    nan1Sk: figure(nan1, { at: [LEFT, FEET], scale: SCALE }),
    nan2Sk: figure(nan2, { at: [RIGHT, FEET], scale: SCALE }),
    mainSk: figure(nv, { at: [MIDDLE, FEET], scale: SCALE }),
    nan1: figure(person('groom', { ...slick, mood: 'joy', slots: { mic }, acts: dances }), {
      at: [LEFT, FEET],
      scale: SCALE,
      hidden: true,
    }),
    nan2: figure(
      person('groom', {
        ...blond,
        color: 'wine',
        mood: 'joy',
        slots: { mic: { ...mic, at: 'handLeft' } },
        acts: dances,
      }),
      {
        at: [RIGHT, FEET],
        scale: SCALE,
        hidden: true,
      },
    ),
    nv: figure(person('beauty', { color: 'red', mood: 'joy', acts: dances }), {
      at: [MIDDLE, FEET],
      scale: SCALE,
      hidden: true,
    }),
    new_12: picture('icon:play-button', { at: [0, 240], size: 144, hidden: true }),
  },
  boxes: {
    touch4Box: spot(LAMP[0], LAMP[1]),
    touch3Box: spot(LEFT, -120, [150, 90]),
    touch2Box: spot(LEFT, -310, [120, 180]),
    touch1Box: spot(LEFT + 90, -365, [110, 170]),
    touch5Box: spot(MIDDLE, -130, [150, 80]),
    touch10Box: spot(MIDDLE + 73, -72, [90, 120]),
    touch9Box: spot(MIDDLE, -190, [120, 74]),
    touch6Box: spot(MIDDLE, -350, [110, 290]),
    touch7Box: spot(MIDDLE - 80, -325, [100, 90]),
    touch8Box: spot(MIDDLE, -560, [150, 90]),
    touch11Box: spot(RIGHT, -450, [150, 200]),
    raw11Box: piece(-1, [-110, 280]),
    raw12Box: piece(1, [130, 220]),
  },
});
