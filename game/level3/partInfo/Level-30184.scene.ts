// A village makes something of every hole in its road before the inspector comes. He likes it, and opens the whole road tomorrow: the pipes.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, onShelf, picture } from '../../../workshop/kit/index.ts';
import { partInfoScene } from './partInfo.scene.ts';

const hidden = true;
type XY = readonly [number, number];
const hole = (at: XY, size: number | XY = 140) => picture('icon:hole', { at, size });
const inHole = (what: Parameters<typeof picture>[0], [x, y]: XY, size = 90) =>
  picture(what, { at: [x, y + 24], size, hidden, has: [component('NodeAnimation', { size: 4 })] });

const road = drawing(
  () => rect(0, 0, 760, 400, '#b4aca6') + rect(0, 0, 760, 14, '#d6cfc6'),
  () => ({ x: 0, y: 0, width: 760, height: 400 }),
);
const lid = drawing(
  () =>
    oval(75, 40, 74, 38, '#5f6675') +
    oval(75, 36, 70, 34, '#8a93a5') +
    line('22,26 128,26', '#5f6675', 5) +
    line('8,38 142,38', '#5f6675', 5) +
    line('22,50 128,50', '#5f6675', 5),
  () => ({ x: 0, y: 0, width: 150, height: 80 }),
);

const chief = person('farmer', {
  mood: 'worried',
  acts: {
    animation: { motion: 'coverEyes', mood: 'worried' },
    right: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'still', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const inspector = person('clerk', {
  mood: 'happy',
  slots: { ban: { icon: 'clipboard', at: 'handLeft', size: 90 }, mao: { look: 'builderHat' } },
  acts: { at_win: { motion: 'clap', mood: 'joy' }, at_win2: { motion: 'point', mood: 'neutral' } },
});
const [PUDDLE, STEAM, GREEN, LONG, SOIL, MOLE, DEEP, OPEN]: readonly XY[] = [
  [-70, -130],
  [110, -150],
  [290, -160],
  [-40, -280],
  [165, -295],
  [315, -320],
  [40, -410],
  [220, -420],
];

export default partInfoScene({
  id: 30184,
  name: '小心脚下有坑',
  title: '八个坑变八个景，再挂横幅',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -230], width: 750 },
  bubbles: {
    talk1: { at: [-270, -85], voice: 'man' },
    talk2: { at: [240, 10], tail: 'right', voice: 'man', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '村口这路，坑比人多'],
    start2: ['talk1', '领导来检查，填不完就变个样'],
    start3: ['talk1', '没盖的那口井，可别乱扔东西'],
    lose: ['talk1', '谁往井里扔的，修水管的还在下面'],
    not_9: ['talk1', '先别挂，还有坑是白坑'],
    win: ['talk2', '全县就这条路有意思，第一名'],
    win2: ['talk2', '不过明天埋水管，整条挖开'],
    win3: ['talk1', '那坑能给我们留着吗'],
  },
  vain: { cunzhang: ['talk1', '别给我，给坑'], else: ['talk1', '这个坑不爱这个'] },
  steps: [
    { id: 1, tips: '拖动鸭子到积水的坑', says: ['talk1', '野鸭湖，门票两块'] },
    { id: 2, tips: '拖动青菜到冒热气的坑', says: ['talk1', '天然火锅，自带碗筷'] },
    { id: 3, tips: '拖动小球到插旗的坑', says: ['talk1', '八洞球场，村里人打七折'] },
    { id: 4, tips: '拖动被子到长长的坑', says: ['talk1', '露天客房，一晚一百颗星'] },
    { id: 5, tips: '拖动花到有土的坑', says: ['talk1', '花坛，一看就花了心思'] },
    { id: 6, tips: '拖动锤子到地鼠的坑', says: ['talk1', '打地鼠，它说轻点'] },
    { id: 7, tips: '拖动水桶到最深的坑', says: ['talk1', '千年古井，昨天刚古'] },
    { id: 8, tips: '拖动井盖到没盖的井', says: ['talk1', '这个真会掉人，老实盖上'] },
    { id: 9, tips: '最后拖动横幅到村口的杆子', says: ['talk1', '欢迎光临，小心脚下'] },
  ],
  game: {
    village: picture(backdrop('village')),
    lu: picture(road, { at: [0, -265] }),
    gan: picture('streetLamp', { stands: [-190, -60], size: 150 }),
    gan2: picture('streetLamp', { stands: [120, -60], size: 150 }),
    cunkou: picture('cloud', { at: [-30, 200], size: 300, opacity: 1 }),
    after_9: picture('banner', { at: [-30, 130], size: 330, hidden }),
    k1: hole(PUDDLE!),
    shui: picture('puddle', { at: PUDDLE!, size: 110 }),
    after_1: inHole('icon:duck', PUDDLE!),
    k2: hole(STEAM!),
    qi: picture('steam', { at: [110, -95], size: 80, has: [component('NodeAnimation')] }),
    after_2: inHole('hotpot', STEAM!, 110),
    k3: hole(GREEN!, 110),
    qizi: picture('icon:triangular-flag', { at: [310, -115], size: 80 }),
    after_3: inHole('icon:person-golfing', [250, -135], 100),
    k4: hole(LONG!, [210, 90]),
    after_4: inHole('icon:person-in-bed', [-40, -295], 110),
    k5: hole(SOIL!),
    tu: picture('soil', { at: SOIL!, size: 100 }),
    after_5: inHole('icon:bouquet', SOIL!),
    k6: hole(MOLE!, 120),
    dishu: picture('icon:hamster', { at: [315, -300], size: 80, has: [component('NodeAnimation')] }),
    after_6: picture('icon:hammer', { at: [345, -250], size: 80, hidden }),
    k7: hole(DEEP!, 160),
    after_7: inHole('well', [40, -400], 130),
    k8: hole(OPEN!, 130),
    after_8: picture(lid, { at: OPEN!, size: 140, hidden }),
    cunzhang: figure(chief, { at: [-270, -440], scale: 0.78 }),
    lingdao: figure(inspector, { at: [240, -430], scale: 0.92, hidden }),
  },
  boxes: {
    huo: onShelf({
      yazi: ['icon:duck', '鸭子'],
      qingcai: ['icon:leafy-green', '青菜'],
      xiaoqiu: ['icon:ping-pong', '小球'],
      beizi: ['quilt', '被子'],
      hua: ['icon:tulip', '花'],
      chuizi: ['icon:hammer', '锤子'],
      shuitong: ['icon:bucket', '水桶'],
      jinggai: [lid, '井盖'],
      hengfu: ['banner', '横幅'],
    }),
  },
});
