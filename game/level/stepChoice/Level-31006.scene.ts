// The till of a supermarket rolls after a girl with an ice lolly, and scans whatever stands about. It owes her twenty cents.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, stepChoiceScene, touched } from './stepChoice.scene.ts';

const girl = person('girl', {
  wears: 'playsuit',
  mood: 'worried',
  slots: {
    lolly: { icon: 'draw:popsicle', at: 'handRight', size: 80, dy: -30 },
    code: { icon: 'draw:barcode', at: 'chest', size: 84, dy: 10, hidden: true },
  },
  acts: {
    found: { motion: 'hop', mood: 'shocked' },
    relieved: { motion: 'wipe', mood: 'happy' },
    tired: { motion: 'handsOnHips', mood: 'disgusted' },
  },
});
/** What can be seen of her when she squats behind something. */
const peeping = person('girl', {
  wears: 'playsuit',
  mood: 'scared',
  slots: { code: { icon: 'draw:barcode', at: 'head', size: 90, dy: 50, hidden: true } },
});
const beam = drawing(
  () => rect(-34, -560, 68, 1120, '#ff4d5e', 34, 'opacity=".22"') + rect(-7, -560, 14, 1120, '#ff2740', 7),
  () => ({ x: -34, y: -560, width: 68, height: 1120 }),
);
const pit = drawing(
  () => oval(0, 0, 150, 46, '#6b4a2f') + oval(0, 8, 126, 34, '#3f2a1c'),
  () => ({ x: -150, y: -46, width: 300, height: 92 }),
);

const FEET = [-70, -330] as const;

export default stepChoiceScene({
  id: 31006,
  name: '激光扫过来了',
  title: '别被激光扫到',
  closes: '10002_2',
  levelType: '动脑',
  view: { at: [40, -110], width: 700 },
  ready: '躲好了',
  sounds: { beam: { sound: 'electric' } },
  bubbles: {
    talk1: { at: [-70, 70], voice: 'girl' },
    talk2: { at: [200, 160], tail: 'right', voice: 'monster' },
  },
  vain: {
    bigSk: ['talk2', '请勿触摸，请排队'],
    nv1Box: { treeBox: ['talk1', '树没我宽，两边都露着'], else: 'run' },
    nv2Box: { benchBox: ['talk1', '长椅底下有人占座了'], else: 'run' },
    nv3Box: { hayBox: ['talk1', '里面有只鸡，它先来的'], else: 'run' },
    bambooBasket: ['talk1', '别扣我，我自己进去'],
    cabbageBox: ['talk1', '白菜当帽子，遮不住脸'],
    umbrellaBox: ['talk1', '激光又不是雨'],
    cupBox: ['talk1', '它要是喝完能消气就好了'],
    treeBox: 'look',
    benchBox: 'look',
    hayBox: 'look',
  },
  lines: {
    '10001': ['talk2', '前面的顾客，请停下扫一扫'],
    '10001_2': ['talk1', '买根冰棍，收银机追我三条街'],
    start2: ['talk2', '地面以上的，我都要扫'],
    start2_2: ['talk1', '地面以上，那地面以下呢'],
    start3: ['talk2', '有条码的放行，没条码的站住'],
    start3_2: ['talk1', '那我得当一回水果'],
    '10002': ['talk2', '西瓜女士，冰棍多收您两毛'],
    '10002_2': ['talk1', '追我三条街，就为两毛'],
    '10003': ['talk2', '扫到了，请跟我回收银台'],
    safe1: ['talk2', '白菜一筐，三块五'],
    safe2: ['talk2', '地面以上，没有顾客'],
    safe3: ['talk2', '西瓜六个，都有条码'],
    run: ['talk1', '站这儿不行，它一扫一个准'],
    look: ['talk1', '得找个能把我装下的地方'],
    dig: ['talk1', '再深点，头还露着呢'],
    not_12: ['talk1', '我还没进筐，先别盖'],
    not_22: ['talk1', '坑还没挖好，我蹲谁头上'],
    not_32: ['talk1', '西瓜都有条码，我也得有'],
  },
  steps: [
    { id: 11, tips: '拖动女孩到竹筐', says: ['talk1', '刚好一筐，就差个盖子'] },
    { id: 12, tips: '拖动白菜到竹筐', says: ['talk1', '白菜盖头，谁也不认识我'] },
    {
      id: 13,
      trap: true,
      errorTips: '您已游戏失败，不能拖动镜子给女孩',
      says: ['talk1', '好亮，我成路灯了'],
    },
    { id: 21, tips: '拖动铲子到草地，挖三下', says: ['talk1', '挖好了，还挖出一枚硬币'] },
    { id: 22, tips: '拖动女孩到坑里', says: ['talk1', '地下一层，没信号也没激光'] },
    { id: 31, tips: '拖动西瓜上的条码给女孩', says: ['talk1', '贴上了，我现在两块一斤'] },
    { id: 32, tips: '拖动女孩到西瓜堆', says: ['talk1', '我是第六个西瓜，保熟'] },
  ],
  scenes: {
    scene1: {
      street: picture(backdrop('street')),
      treeBox: touched('tree', { stands: [-270, -250], size: 200 }),
      peep1: figure(peeping, { at: [130, -528], scale: 0.82, hidden: true }),
      bambooBasket: touched('icon:basket', { stands: [130, -540], size: 250 }),
      cover1: picture('icon:leafy-green', { at: [130, -300], size: 220, hidden: true }),
      nv1Box: figure(girl, { at: FEET }, { move: area([0, 0]) }),
      cabbageBox: carried('icon:leafy-green', { at: [-260, -440], size: 130 }),
      mirrorBox: carried('icon:mirror', { at: [-110, -470], size: 120 }),
    },
    scene2: {
      park: picture(backdrop('park')),
      benchBox: touched('bench', { stands: [-250, -300], size: 210 }),
      ground: area([320, 150], { at: [130, -440] }),
      mark: picture('icon:cross-mark', { at: [130, -440], size: 90, opacity: 130 }),
      hole1: picture(pit, { at: [130, -440], size: 130, hidden: true }),
      hole3: picture(pit, { at: [130, -440], hidden: true }),
      peep2: picture('popsicle', { at: [130, -410], size: 60, hidden: true }),
      nv2Box: figure(girl, { at: FEET }, { move: area([0, 0]) }),
      shovelBox: carried('shovel', { at: [-260, -470], size: 180 }),
      umbrellaBox: carried('icon:umbrella', { at: [-110, -500], size: 120 }),
    },
    scene3: {
      village: picture(backdrop('village')),
      hayBox: touched('haystack', { stands: [-250, -250], size: 220 }),
      peep3: figure(peeping, { at: [150, -548], scale: 0.86, hidden: true }),
      melonsBox: area([320, 210], { at: [150, -450] }),
      melon1: picture('melon', { at: [70, -400], size: 120 }),
      melon2: picture('melon', { at: [230, -400], size: 120 }),
      melon3: picture('melon', { at: [20, -490], size: 130 }),
      melon4: picture('melon', { at: [150, -500], size: 130 }),
      melon5: picture('melon', { at: [280, -490], size: 130 }),
      codeBox: carried('barcode', { at: [150, -490], size: 100 }),
      nv3Box: figure(girl, { at: FEET }, { move: area([0, 0]) }),
      cupBox: carried('icon:bubble-tea', { at: [-250, -470], size: 120 }),
    },
  },
  beside: {
    wheels: picture('trolley', { stands: [275, -280], size: 190 }),
    bigSk: touched('icon:robot', { at: [270, -30], size: 170 }),
    laserRoot: picture(beam, { at: [-420, -60], hidden: true }),
  },
  lost: {
    receipt: picture('icon:receipt', { at: [0, 150], size: 300 }),
  },
});
