// The till of a supermarket rolls after a girl with an ice lolly, and scans whatever stands about. It owes her twenty cents.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, type Place, picture } from '../../../workshop/kit/index.ts';
import { carried, stepChoiceScene, touched } from './stepChoice.scene.ts';

const girl = person('girl', {
  wears: 'playsuit',
  mood: 'worried',
  slots: {
    lolly: { icon: 'draw:popsicle', at: 'handRight', size: 80 },
  },
  acts: {
    runs: { motion: 'run', mood: 'worried' },
    found: { motion: 'hop', mood: 'shocked' },
    hit: { motion: 'faint', mood: 'dizzy' },
    tired: { motion: 'handsOnHips', mood: 'disgusted' },
  },
});
/** The part of her that can be seen when she squats behind something. */
const peeping = person('girl', {
  wears: 'playsuit',
  mood: 'scared',
});
const beam = drawing(
  () => rect(-34, -560, 68, 1120, '#ff4d5e', 34, 'opacity=".22"') + rect(-7, -560, 14, 1120, '#ff2740', 7),
  () => ({ x: -34, y: -560, width: 68, height: 1120 }),
);
/** It looks for her through this, and shines on her from both eyes. */
const cross = drawing(
  () =>
    oval(0, 0, 52, 52, 'none', 'stroke="#ff2740" stroke-width="9"') +
    line('-76,0 -24,0', '#ff2740', 9) +
    line('24,0 76,0', '#ff2740', 9) +
    line('0,-76 0,-24', '#ff2740', 9) +
    line('0,24 0,76', '#ff2740', 9),
  () => ({ x: -80, y: -80, width: 160, height: 160 }),
);
const ray = drawing(
  () => rect(0, -6, 100, 12, '#ff2740'),
  () => ({ x: 0, y: -6, width: 100, height: 12 }),
);
const pit = drawing(
  () => oval(0, 0, 150, 46, '#6b4a2f') + oval(0, 8, 126, 34, '#3f2a1c'),
  () => ({ x: -150, y: -46, width: 300, height: 92 }),
);

const FEET = [-70, -265] as const;
const standing = () => figure(girl, { at: FEET }, { move: area([0, 0]) });
/** She can be taken out again, and hidden elsewhere. */
const hiding = (place: Place) => figure(peeping, { ...place, hidden: true }, { move: area([0, 0]) });

export default stepChoiceScene({
  id: 31006,
  name: '激光扫过来了',
  title: '别被激光扫到',
  closes: '10002_2',
  levelType: '动脑',
  view: { at: [40, -110], width: 700 },
  ready: '躲好了',
  sounds: {
    runs: { sound: 'steps' },
    beam: { sound: 'electric' },
    aims: { sound: 'countdown' },
    shoots: { sound: 'boom' },
  },
  bubbles: {
    talk1: {
      at: [-70, 70],
      who: [
        'nv0',
        'nv1Box',
        'nv2Box',
        'nv3Box',
        'basketPeep',
        'treePeep',
        'umbrellaPeep',
        'groundPeep',
        'deepPeep',
        'benchPeep',
        'bushPeep',
        'melonsPeep',
        'hayPeep',
        'barrelPeep',
      ],
    },
    talk2: { at: [200, 160], tail: 'right', voice: 'monster', who: 'bigSk' },
  },
  vain: {
    bigSk: ['talk2', '请勿触摸，请排队'],
    umbrellaBox: 'moveMe',
    bambooBasket: 'moveMe',
    groundPeep: { shovelBox: ['talk1', '先把我抱出来，再往下挖'] },
    shovelBox: 'start2_2',
    brought: 'run',
  },
  lines: {
    '10001': ['talk1', '买根冰棍，收银机追我三条街'],
    '10001_2': ['talk2', '前面的顾客，请停下扫一扫'],
    start1: ['talk2', '是人就站住，是菜就算了'],
    start2: ['talk2', '地面以上的，我都要扫'],
    start2_2: ['talk1', '地面以上，那地面以下呢'],
    start3: ['talk2', '在两个地方扫到同一个人，罚款'],
    start3_2: ['talk1', '那我只当一样，当了就不换'],
    '10002': ['talk2', '顾客别跑，冰棍多收您两毛'],
    '10002_2': ['talk1', '追我三条街，就为两毛'],
    '10003': ['talk2', '扫到了，请跟我回收银台'],
    safe1: ['talk2', '白菜一筐，三块五'],
    safe2: ['talk2', '地面以上，没人，两毛的事没完'],
    safe3: ['talk2', '东西都在，顾客不在'],
    moveMe: ['talk1', '别动它，动我'],
    run: ['talk1', '站这儿不行，一扫就是我'],
    bambooBasket: ['talk1', '刚好一筐，白菜盖头，谁也不认识我'],
    treeBox: ['talk1', '树没我宽，两边都露着'],
    umbrellaBox: ['talk1', '激光又不是雨，腿还露着'],
    dig: ['talk1', '才埋得下一根冰棍'],
    dig_2: ['talk1', '光挖宽了，还没挖深'],
    dig_3: ['talk1', '够深了，比我家床还宽'],
    ground: ['talk1', '地下一层，没信号也没激光'],
    shallow: ['talk1', '坑太浅，浑身都露着'],
    benchBox: ['talk1', '长椅底下漏风，还漏我'],
    bushBox: ['talk1', '草太短，我太长'],
    melonsBox: ['talk1', '我是第六个西瓜，保熟'],
    hayBox: ['talk1', '我是第二垛干草，别拿我喂牛'],
    barrelBox: ['talk1', '水桶是满的，头得露外面'],
    both: ['talk1', '坏了，干草和西瓜，我都当过了'],
  },
  steps: [
    { id: 11, tips: '拖动女孩到竹筐' },
    { id: 21, tips: '拖动铲子到草地，挖三下，|拖动女孩到坑里' },
    { id: 31, tips: '拖动女孩到西瓜堆，不再换地方' },
  ],
  scenes: {
    scene0: {
      town: picture(backdrop('street')),
      nv0: figure(girl, { at: FEET }),
    },
    scene1: {
      street: picture(backdrop('street')),
      treePeep: hiding({ at: [-270, -260], scale: 0.75 }),
      treeBox: picture('tree', { stands: [-270, -270], size: 200 }),
      basketPeep: hiding({ at: [130, -506], scale: 0.82 }),
      cai: picture('icon:leafy-green', { at: [95, -323], size: 110 }),
      bambooBasket: picture('icon:basket', { stands: [130, -518], size: 250 }),
      cabbage: picture('icon:leafy-green', { at: [130, -278], size: 220, hidden: true }),
      nv1Box: standing(),
      umbrellaPeep: hiding({ at: [-200, -560], scale: 0.75 }),
      umbrellaBox: picture('icon:umbrella', { at: [-200, -420], size: 200 }),
    },
    scene2: {
      park: picture(backdrop('meadow')),
      benchPeep: hiding({ at: [-250, -320], scale: 0.75 }),
      benchBox: picture('bench', { stands: [-250, -320], size: 230 }),
      ground: area([320, 150], { at: [130, -440] }),
      mark: picture('icon:cross-mark', { at: [130, -440], size: 90, opacity: 130 }),
      hole1: picture(pit, { at: [130, -440], size: 130, hidden: true }),
      hole2: picture(pit, { at: [130, -440], size: 210, hidden: true }),
      hole3: picture(pit, { at: [130, -440], hidden: true }),
      groundPeep: hiding({ at: [130, -450], scale: 0.7 }),
      deepPeep: carried('popsicle', { at: [130, -410], size: 70, hidden: true }),
      nv2Box: standing(),
      bushPeep: hiding({ at: [290, -600], scale: 0.75 }),
      bushBox: picture('grass', { stands: [290, -600], size: 170 }),
      shovelBox: carried('shovel', { at: [-270, -500], size: 180 }),
    },
    scene3: {
      village: picture(backdrop('village')),
      hayPeep: hiding({ at: [-250, -270], scale: 0.75 }),
      hayBox: picture('haystack', { stands: [-250, -280], size: 230 }),
      hay2: picture('haystack', { at: [-250, -50], size: 240, hidden: true }),
      melonsPeep: hiding({ at: [150, -508], scale: 0.86 }),
      melonsBox: area([320, 210], { at: [150, -410] }),
      melon6: picture('melon', { at: [150, -305], size: 300, hidden: true }),
      melon1: picture('melon', { at: [70, -360], size: 120 }),
      melon2: picture('melon', { at: [230, -360], size: 120 }),
      melon3: picture('melon', { at: [20, -450], size: 130 }),
      melon4: picture('melon', { at: [150, -460], size: 130 }),
      melon5: picture('melon', { at: [280, -450], size: 130 }),
      nv3Box: standing(),
      barrelPeep: hiding({ at: [-230, -560], scale: 0.75 }),
      barrelBox: picture('icon:bucket', { stands: [-230, -590], size: 170 }),
    },
  },
  beside: {
    wheels: picture('trolley', { stands: [275, -280], size: 190 }),
    bigSk: touched('icon:robot', { at: [270, -30], size: 170 }),
    laserRoot: picture(beam, { at: [-420, -60], hidden: true }),
    line1: picture(ray, { at: [246, -48], anchor: [0, 0.5], hidden: true }),
    line2: picture(ray, { at: [294, -48], anchor: [0, 0.5], hidden: true }),
    aim: picture(cross, { at: [270, -48], hidden: true }),
    boom: picture('explosion', { size: 230, hidden: true }),
  },
  lost: {
    receipt: picture('icon:receipt', { at: [205, -215], size: 120 }),
  },
});
