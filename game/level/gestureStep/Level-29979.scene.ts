// A typhoon, and grandfather mends his cottage with what is at hand,
// the fridge included. Then the neighbour's perfect house is gone.

import { line, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, onShelf, picture, story } from '../../../workshop/kit/index.ts';

const hidden = true;
/** Where the fridge stands first. */
const FRIDGE = 156;
const hole = drawing(
  () =>
    shape('-80,-150 -20,-182 40,-160 84,-176 96,-90 70,-20 92,60 40,120 -30,104 -84,130 -100,40 -76,-40', '#3c4f7d') +
    line('-50,-110 -74,-50', '#a9c6ee', 6) +
    line('20,-90 -4,-30', '#a9c6ee', 6) +
    line('60,10 36,70', '#a9c6ee', 6) +
    line('-30,20 -54,80', '#a9c6ee', 6),
  () => ({ x: -104, y: -186, width: 204, height: 320 }),
);
const cable = (isDown: boolean) =>
  drawing(
    () => line(isDown ? '0,0 -20,150 -70,280 10,300 80,290' : '0,0 30,70 -30,130 40,190', '#3b3145', 12),
    () => (isDown ? { x: -90, y: -6, width: 190, height: 320 } : { x: -40, y: -6, width: 90, height: 210 }),
  );
const blows = component('NodeAnimation', { motion: 'swing', size: 7, seconds: 0.5 });

const grandpa = person('oldMan', {
  wears: 'trenchCoat',
  color: 'yellow',
  slots: {
    mao: { look: 'strawHat' },
    zha: { hair: 'spiky', color: 'white', hidden },
    dian: { icon: 'draw:spark', at: 'head', size: 160, hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'worried' },
    at_1: { motion: 'idle', mood: 'happy' },
    at_2: { motion: 'idle', mood: 'happy' },
    at_3: { motion: 'handsOnHips', mood: 'smug' },
    at_4: { motion: 'idle', mood: 'joy' },
    at_9: { motion: 'scared', mood: 'dizzy', shows: ['zha', 'dian'], hides: ['mao'] },
  },
});

export default story({
  id: 29979,
  name: '台风天补房子',
  title: '帮爷爷补好四个地方',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -30], width: 740 },
  bubbles: {
    ye_talk: { at: [-40, 30] },
    lin_talk: { at: [170, 140], tail: 'right' },
    chuang_talk: { at: [60, 205], who: 'linjia', voice: 'man' },
    nei_talk: { at: [-130, 140], who: 'guan', voice: 'oldMan' },
  },
  lines: {
    start: ['ye_talk', '风又来了，手边有啥用啥'],
    start2: ['chuang_talk', '我家新盖的，多大风都不怕'],
    blown_1: ['ye_talk', '全吹跑了，门缝还漏着风'],
    blown_2: ['ye_talk', '砖头滚了，电线还悬着呢'],
    blown_3: ['ye_talk', '桌布飞了，它后面是空的'],
    blown_4: ['ye_talk', '都吹脸上了，窗户还敞着'],
    wish_1: ['ye_talk', '门缝透风，正好塞点新闻'],
    wish_2: ['ye_talk', '电线老往水里钻，有电没电都吓人'],
    wish_3: ['ye_talk', '墙上那洞，得有个大块头去堵着'],
    wish_4: ['ye_talk', '浪都扑到窗台了，窗帘还看热闹'],
    win: ['lin_talk', '借个地方，我家飞了'],
    win2: ['nei_talk', '从冰箱进，当心鸡蛋'],
  },
  vain: {
    ye: { brought: ['ye_talk', '别给我，给房子'] },
    bing: { brought: ['ye_talk', '冰箱边上还漏风，这个遮不住'] },
    dong: { brought: ['ye_talk', '洞比这个大，挡不住'] },
    chuang: { brought: ['ye_talk', '窗户这么大，这个不够'] },
    men: {
      brought: ['ye_talk', '门缝这么细，这个塞不进去'],
      else: ['ye_talk', '就是这儿在响，风比我先进门'],
    },
    DSlide2: { move2: ['ye_talk', '线还吊着，砖头压不到'] },
    before_2: {
      before_click2: { DSlide2: ['ye_talk', '通着电呢，谁拽它咬谁'] },
      DSlide2: ['ye_talk', '这根线吊着，晃得人心慌'],
      xianqu: ['ye_talk', '线躺下也不老实，得拿重的压'],
    },
    before_3: { bing: ['ye_talk', '墙洞堵上了，边上还漏风'], dong: 'wish_3', feng3: 'wish_3' },
    before_4: { LSlide4: 'wish_4', feng4: 'wish_4' },
    else: ['ye_talk', '那儿不漏，漏的在响'],
  },
  steps: [
    { id: 1, tips: '拖动报纸到门，再|拖动扫把到门', says: ['ye_talk', '门不响了，我也出不去了'] },
    { id: 2, tips: '点击墙上的开关，|下滑电线，|拖动砖头到电线', says: ['ye_talk', '压住了，别跳舞了'] },
    { id: 3, tips: '右滑冰箱，|拖动桌布到冰箱', says: ['ye_talk', '冰箱挪过来，墙不用砌了'] },
    { id: 4, tips: '拖动冲浪板到窗户，|左滑窗帘', says: ['ye_talk', '浪来了，板子也准备好了'] },
    {
      id: 9,
      tips: '',
      trap: true,
      errorTips: '您已游戏失败，不能先碰冒火的电线',
      says: ['ye_talk', '这下不用点灯了'],
    },
  ],
  game: {
    wu: picture(backdrop('room', 'evening')),
    chuang: picture(drawProp('window', { open: 1, night: true, moonless: true }), { at: [50, 160], size: 162 }),
    // The neighbour's house is in sight until the wind has done half of its work.
    linjia: group({ before_2: picture('icon:house', { size: 76 }) }, { at: [50, 140], size: [76, 76] }),
    yu: picture('rain', { at: [50, 150], size: 96 }),
    lang: picture('icon:water-wave', { at: [26, 110], size: 54 }),
    dong: picture(hole, { at: [262, -130] }),
    // Shut, and the wind comes through its gaps. Barred, it takes nothing more.
    men: picture('door', { stands: [-262, -287], scale: 0.94 }),
    men2: picture('door', { stands: [-262, -287], scale: 0.94, hidden }),
    feng1: picture('wind', { at: [-200, -60], size: 130, has: [blows] }),
    feng4: picture('wind', { at: [60, 110], size: 130, has: [blows] }),
    feng3: picture('wind', { at: [250, 60], size: 130, has: [blows] }),
    baozhi: picture('icon:newspaper', { at: [-262, -300], size: 110, hidden }),
    saoba: picture('icon:broom', { at: [-262, -110], size: 190, angle: 50, hidden }),
    ban: picture('surfboard', { at: [50, 150], size: 190, angle: 72, hidden }),
    shui: picture('puddle', { at: [-100, -425], size: 220 }),
    xian2: picture(cable(true), { at: [-100, -255], hidden }),
    zhuan: picture('brick', { at: [-100, -380], size: 110, hidden }),
    scene: group({
      ye: figure(grandpa, { at: [0, -430], scale: 0.86 }),
      click2: picture(drawProp('lightSwitch', { on: 1 }), { at: [-136, 40], size: 80 }),
      guan: picture('lightSwitch', { at: [-136, 40], size: 80, hidden }),
      DSlide2: picture(cable(false), { at: [-110, -200] }, { huohua: picture('spark', { at: [30, -100], size: 110 }) }),
      LSlide4: picture(drawProp('curtains', { open: 1 }), { at: [50, 150], size: [260, 230], has: [blows] }),
      lian: picture('curtains', { at: [50, 150], size: [250, 226], hidden }),
      RSlide3: picture('fridge', { stands: [FRIDGE, -330], size: 200 }),
      bing: picture('fridge', { stands: [262, -330], size: 200, hidden }),
      zhuobu: picture('dustSheet', { at: [262, -90], size: 216, hidden }),
      list: onShelf({
        move1: ['icon:newspaper', '报纸'],
        move11: ['icon:broom', '扫把'],
        move2: ['brick', '砖头'],
        move3: ['dustSheet', '桌布'],
        move4: ['surfboard', '冲浪板'],
      }),
      xianqu: area([200, 340], { at: [-100, -270], hidden }),
    }),
    after_win: group(
      {
        hai: picture(backdrop('seaside')),
        wuzi: picture('farmhouse', { stands: [-170, -330], size: 460 }),
        bing2: picture('fridge', { stands: [10, -350], size: 165 }),
        lin: figure(
          person('man', {
            wears: 'suit',
            color: 'purple',
            hair: 'messy',
            slots: { men: { icon: 'draw:door', at: 'handRight', size: 150 } },
            acts: { animation: { motion: 'knock', mood: 'worried' } },
          }),
          { at: [150, -410], scale: 0.96 },
        ),
      },
      { hidden },
    ),
  },
});
