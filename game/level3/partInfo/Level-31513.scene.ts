// A ghost rides home with a man every night. Seven times he gets rid of her, and six times she gets in again.

import { dot, line, oval, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const [HERS, HIS, SEAT] = [-195, 200, -500];
const BAR = { at: [-305, -430], size: 100 } as const;
const wheel = { icon: 'draw:steeringWheel', at: 'handLeft', size: 150, dx: 20, dy: 20 } as const;

/** Long hair, a white dress, and she has got in at a cemetery: what did he think? */
const woman = person('woman', {
  wears: 'dress',
  color: 'white',
  hair: 'long',
  hairColor: 'black',
  pose: 'desk',
  mood: 'smug',
  slots: {
    after_2: { icon: 'icon:handbag', at: 'handRight', size: 110, hidden },
    after_4: { icon: 'icon:ribbon', at: 'head', size: 90, hidden },
    zhizhu: { icon: 'icon:spider', at: 'chest', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    at_1: { motion: 'scared', mood: 'shocked' },
    at_2: { motion: 'talk', mood: 'worried' },
    at_3: { motion: 'no', mood: 'disgusted' },
    at_4: { motion: 'talk', mood: 'shocked' },
    at_5: { motion: 'scared', mood: 'shocked', shows: ['zhizhu'] },
  },
});
const unmasked = person('ghost', {
  mood: 'happy',
  slots: {
    after_8: { icon: 'draw:paperMoney', at: 'handRight', size: 100, hidden },
    after_9: { look: 'talisman', hidden },
  },
  acts: {
    animation: { motion: 'float', mood: 'happy' },
    at_9: { motion: 'float', mood: 'angry' },
    scratches: { motion: 'attack', mood: 'evil' },
  },
});
const him = { hair: 'messy', wears: 'hoodie', color: 'teal' } as const;
const driver = person('man', {
  ...him,
  pose: 'desk',
  mood: 'worried',
  slots: { wheel, tudou: { icon: 'roasted-sweet-potato', at: 'handRight', size: 90, hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    right: { motion: 'lookAround', mood: 'smug' },
    while_3: { motion: 'eat', mood: 'happy', shows: ['tudou'] },
    at_8: { motion: 'still', mood: 'shocked' },
    at_9: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'wipe', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const mat = drawing(
  () => rect(0, 0, 170, 110, '#4a3a5e', 16) + [22, 46, 70].map(y => rect(20, y, 130, 8, '#6b5884', 4)).join(''),
  () => ({ x: 0, y: 0, width: 170, height: 110 }),
);
const hole = drawing(
  () => oval(85, 50, 85, 50, '#2c2238') + oval(85, 56, 74, 40, '#8b8694') + rect(78, 34, 14, 44, '#ffffff', 3),
  () => ({ x: 0, y: 0, width: 170, height: 100 }),
);
/** Before the knees of whoever sits there. */
const panel = drawing(
  () => rect(0, 0, 236, 130, '#5d4377', 20) + rect(0, 0, 236, 16, '#8a6f9f', 8) + rect(58, 44, 120, 10, '#4a3463', 5),
  () => ({ x: 0, y: 0, width: 236, height: 130 }),
);
const gauge = (hand: string) =>
  drawing(
    () =>
      dot(60, 60, 60, '#2c2238') +
      dot(60, 60, 52, '#fff6da') +
      line('24,78 18,56', '#e0362c', 9) +
      line('96,78 102,56', '#3fbf7f', 9) +
      line(hand, '#e0362c', 6) +
      dot(60, 74, 8, '#2c2238') +
      rect(50, 22, 16, 22, '#5b4a78', 3) +
      line('66,28 74,34 74,44', '#5b4a78', 4),
    () => ({ x: 0, y: 0, width: 120, height: 120 }),
  );
const [EMPTY, FULL] = [gauge('60,74 26,62'), gauge('60,74 94,62')];
const pocket = drawing(
  () => rect(0, 0, 74, 56, '#1f8f95', 10) + rect(0, 0, 74, 9, '#4cc7c7', 4),
  () => ({ x: 0, y: 0, width: 74, height: 56 }),
);
const sleeve = drawing(
  () => path('M0 14Q4 0 20 0H50V82H24Q0 78 0 50Z', '#24b3b3') + rect(42, 0, 10, 84, '#1f8f95', 5),
  () => ({ x: 0, y: 0, width: 52, height: 84 }),
);
/** Her seat is empty in it. */
const mirror = drawing(
  () =>
    rect(78, -26, 14, 30, '#2c2238') +
    rect(0, 0, 170, 62, '#2c2238', 24) +
    rect(7, 7, 156, 48, '#aeb6dc', 18) +
    rect(62, 12, 46, 20, '#6b5884', 8) +
    rect(48, 30, 74, 25, '#7d6a97', 8),
  () => ({ x: 0, y: -26, width: 170, height: 88 }),
);
/** Where the road comes from. */
const mountains = drawing(
  () =>
    path('M40 90Q70 66 88 30Q104 2 120 32Q138 72 172 90Z', '#525aa6') +
    path('M0 90Q28 76 46 46Q60 26 74 48Q92 80 124 90Z', '#454b93'),
  () => ({ x: 0, y: 0, width: 172, height: 90 }),
);
/** Breath on the pane, on which a spider stands out. */
const breath = drawing(
  () => oval(60, 60, 60, 60, '#dfe3f4'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);
const beats = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 1.2 });

export default partInfoScene({
  id: 31513,
  name: '副驾坐着谁',
  title: '摆脱副驾上的女人',
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [205, 5], who: 'nanBox', tail: 'right' },
    talk2: { at: [-205, 20], who: 'nvSk' },
    talk3: { at: [-205, 20], who: 'nvSk2' },
    talk4: { at: [0, -60], who: 'while_7' },
    talk5: { at: [85, 235], who: 'winNode' },
  },
  lines: {
    start: ['talk2', '师傅，去西山墓园'],
    start2: ['talk1', '我没停车，她怎么上来的'],
    start3: ['talk1', '她装人，我就装不知道'],
    win: ['talk1', '总算甩掉了，回家睡觉'],
    win2: ['talk5', '师傅，明晚见'],
    her: ['talk2', '你开你的，我不晕车'],
    him: ['talk1', '她不下去，我就不敢停'],
  },
  vain: {
    nvNode: {
      nanBox: ['talk1', '我可不坐她腿上'],
      sweetPotatoBox: ['talk2', '我只闻香，不吃'],
      gasCanBox: ['talk2', '我又不烧油'],
      else: 'her',
    },
    nanBox: { nanBox: 'him', brought: ['talk1', '给我没用，得让她下去'], else: 'him' },
    before_6: { gaugeNode: ['talk1', '快没油了，甩不掉她'] },
    before_5: { nvNode: { else: ['talk2', '你开你的，我啥都不怕，除了腿多的'] } },
  },
  steps: [
    { id: 1, tips: '下滑拉杆', says: ['talk1', '副驾弹射，走你'] },
    { id: 2, tips: '拖动包给女人', says: ['talk2', '口红掉路上了，我下去捡'] },
    { id: 3, tips: '上滑男人的口袋，|拖动红薯给男人', says: ['talk2', '谁放屁，我下去透口气'] },
    { id: 4, tips: '左滑男人的袖子，|拖动蝴蝶结给女人', says: ['talk2', '后视镜里怎么没有我'] },
    { id: 5, tips: '拖动蜘蛛给女人', says: ['talk2', '有虫子，我最怕虫子'] },
    { id: 6, tips: '点击打开储物盒，|拖动油桶到油表', says: ['talk1', '油加满，车起飞'] },
    { id: 7, tips: '上滑脚垫，|拖动男人到车底的洞', says: ['talk4', '车不够快，我用脚跑'] },
    { id: 8, errorTips: '您已游戏失败，不能拖动纸钱给女人', says: ['talk3', '这钱我能花，那我不装了'] },
    { id: 9, errorTips: '您已游戏失败，不能拖动符咒给女人', says: ['talk3', '贴我一脸胶水'] },
  ],
  game: {
    car: picture(backdrop('carInside', 'night')),
    behind: window(
      [176, 250],
      {
        mountain: picture(mountains, { at: [0, 12], size: 172 }),
        road: group({
          left: picture('icon:evergreen-tree', { stands: [-75, -90], size: 80 }),
          right: picture('icon:evergreen-tree', { stands: [75, -90], size: 80 }),
        }),
        winNode: figure(unmasked, { at: [0, -120], scale: 0.38, hidden }),
      },
      { at: [0, 235] },
    ),
    mirror: picture(mirror, { at: [135, 305], size: 160 }),
    breath: picture(breath, { at: [-235, 250], size: 130, opacity: 200 }),
    web: picture('icon:spider-web', { at: [-235, 250], size: 120 }),
    nvSk: figure(woman, { at: [HERS, SEAT], scale: 1.1 }),
    nvNode: area([260, 380], { at: [HERS, -270] }, { click: area([0, 0]) }),
    nvSeen: area([260, 290], { at: [HERS, -200] }), // above the dashboard
    nvSk2: figure(unmasked, { at: [HERS, SEAT - 40], scale: 1.05, hidden }),
    steering: picture('steeringWheel', { at: [HIS - 3, -213], size: 165, hidden }),
    herKnees: picture(panel, { at: [HERS, -402] }),
    hole: picture(hole, { at: [0, -420], size: 150 }),
    while_7: figure(person('man', { ...him, mood: 'angry', acts: { animation: { motion: 'run', mood: 'angry' } } }), {
      at: [0, -440],
      scale: 0.8,
      hidden,
    }),
    while_3: picture('stinkCloud', { at: [70, -330], size: 130, hidden, has: [beats] }),
    dashboard: picture(drawProp('counter', { color: 'plum' }), { at: [0, -600], size: [900, 300] }),
    before_6: picture(EMPTY, { at: [310, -500], size: 110, has: [beats] }),
    after_6: picture(FULL, { at: [310, -500], size: 110, hidden }),
    bar2: picture(drawProp('pointsLever', { on: 1 }), { ...BAR, hidden }),
    glove2: picture(drawProp('carton', { open: 1 }), { stands: [-280, -655], size: 130, hidden }),
  },
  boxes: {
    nanBox: figure(driver, { at: [HIS, SEAT], scale: 1.1 }, { move: area([0, 0]) }),
    hisKnees: touched(panel, { at: [HIS, -402] }),
    gaugeNode: touched([130, 130], { at: [320, -500] }),
    while_6: picture('gasCan', { at: [235, -450], size: 100, angle: -60, hidden, has: [beats] }),
    holdNode: area([150, 110], { at: [0, -420], hidden }),
    coverBox: touched(mat, { at: [0, -420], size: 170 }),
    pocketBox: touched(
      [90, 104],
      { at: [262, -308] },
      {
        potato: picture('icon:roasted-sweet-potato', { at: [0, 8], size: 80 }),
        pocket: picture(pocket, { at: [0, -18], size: 74 }),
      },
    ),
    sleeveBox: touched(
      [94, 90],
      { at: [107, -305] },
      {
        ribbon: picture('icon:ribbon', { at: [3, 0], size: 80 }),
        sleeve: picture(sleeve, { at: [-16, 2], size: 52 }),
      },
    ),
    barBox: touched('pointsLever', BAR),
    bagBox: carried('icon:handbag', { at: [-60, -560], size: 110 }),
    spiderBox: carried('icon:spider', { at: [-235, 240], size: 90 }),
    sweetPotatoBox: carried('icon:roasted-sweet-potato', { at: [262, -305], size: 90, hidden }),
    hairTieBox: carried('icon:ribbon', { at: [110, -330], size: 90, hidden }),
    gasCanBox: carried('gasCan', { stands: [-280, -600], size: 100, hidden }),
    boxBox: touched('carton', { stands: [-280, -655], size: 130 }),
    paperMoneyBox: carried('paperMoney', { at: [80, -570], size: 100 }),
    charmBox: carried('talisman', { at: [200, -590], size: 80 }),
    scratchSk: picture('scratches', { at: [HIS, -300], size: 260, hidden }),
  },
});
