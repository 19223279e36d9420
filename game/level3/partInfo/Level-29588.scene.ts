// He drives and weeps, and she scolds. He is comforted with all that the car
// holds, and she goes up with a balloon, from where she sees the way even better.

import { dot, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, openable, partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const ROOF = { at: [-150, 345], size: [230, 84] } as const;
/** A hatch over her head: a lid, and behind it the sky. */
const hatch = (inside: string) =>
  drawing(
    () => rect(0, 0, 230, 84, '#a08a7c', 22) + rect(12, 12, 206, 60, inside, 14),
    () => ({ x: 0, y: 0, width: 230, height: 84 }),
  );

/** Each seat has a switch of its own, with a lamp that its step lights. */
const massage = (step: number, at: readonly [number, number]) => {
  const lamp = (colour: string, hidden = false) =>
    picture(
      drawing(() => dot(0, 0, 17, '#5b4668') + dot(0, 0, 12, colour)),
      { at: [34, 40], hidden },
    );
  return touched(
    'icon:control-knobs',
    { at, size: 96 },
    {
      name: words('按摩', { letters: 30, color: '#ffffff', rim: '#5b4668' }, { at: [0, -44] }),
      [`before_${step}`]: lamp('#8a7b92'),
      [`after_${step}`]: lamp('#5cf08a', true),
    },
  );
};

/** The quilt round his shoulders, open in front. */
const shawl = drawing(() =>
  [-1, 1]
    .map(
      side =>
        path(`M${side * 14} 0Q${side * 84} 4 ${side * 104} 62L${side * 122} 170H${side * 52}Z`, '#5fa8e8') +
        path(`M${side * 14} 0L${side * 52} 170H${side * 34}L${side * -2} 22Z`, '#cfe5f8') +
        [
          [58, 44],
          [74, 88],
          [88, 134],
        ]
          .map(([x, y]) => path(`M${side * x!} ${y! - 15}l13 15l-13 15l-13 -15Z`, '#82bbed'))
          .join(''),
    )
    .join(''),
);
const driver = person('man', {
  pose: 'desk',
  mood: 'cry',
  slots: {
    after_6: { icon: shawl, at: 'neck', size: 290, dy: 74, z: 90, hidden },
    kafei: { icon: 'hot-beverage', at: 'handRight', size: 90, hidden },
    jitui: { icon: 'poultry-leg', at: 'handRight', size: 90, hidden },
    zhijin: { icon: 'roll-of-paper', at: 'handRight', size: 70, hidden },
    qianbao: { icon: 'purse', at: 'handRight', size: 90, hidden },
    qiqiubie: { icon: 'balloon', at: 'face', size: 60, dy: 70, z: 99, hidden },
    qiqiugu: { icon: 'balloon', at: 'face', size: 150, dy: 90, z: 99, hidden },
  },
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    blows: { motion: 'still', mood: 'kiss', shows: ['qiqiubie'] },
    blown: { motion: 'still', mood: 'kiss', shows: ['qiqiugu'] },
    right: { motion: 'drive', mood: 'happy' },
    while_1: { motion: 'drink', mood: 'happy', shows: ['kafei'] },
    while_4: { motion: 'eat', mood: 'joy', shows: ['jitui'] },
    while_5: { motion: 'eat', mood: 'happy', shows: ['zhijin'] },
    while_7: { motion: 'phone', mood: 'shocked', shows: ['qianbao'] },
    at_win: { motion: 'drive', mood: 'joy' },
    at_win3: { motion: 'cry', mood: 'cry' },
  },
});
const woman = person('woman', {
  pose: 'desk',
  mood: 'angry',
  slots: {
    before_1: { icon: 'hot-beverage', at: 'handRight', size: 90 },
    after_8: { icon: 'candy', at: 'face', size: 52, dy: 44, hidden },
    qiqiu: { icon: 'balloon', at: 'handRight', size: 190, hidden },
    lifts: { icon: 'balloon', at: 'head', size: 190, dx: 54, dy: -46, hidden },
  },
  acts: {
    animation: { motion: 'argue', mood: 'angry' },
    /** Her cup stays where it is touched. */
    at_8: { motion: 'argue', mood: 'angry' },
    at_10: { motion: 'dangle', pose: 'hang', mood: 'shocked', shows: ['lifts'], hides: ['qiqiu'] },
    at_14: { motion: 'shout', mood: 'angry', hides: ['after_8'] },
    at_win2: { motion: 'dangle', pose: 'hang', mood: 'joy', shows: ['lifts'], hides: ['after_8', 'qiqiu'] },
  },
});

/** As he sees her through the windscreen. */
const flier = person('woman', {
  slots: { qiqiu: { icon: 'balloon', at: 'handRight', size: 230 } },
  acts: { animation: { motion: 'dangle', mood: 'joy' } },
});

export default partInfoScene({
  id: 29588,
  name: '司机哭着开车',
  title: '哄好哭着开车的司机',
  levelType: '搞笑',
  view: { at: [0, -115], width: 750 },
  sounds: { bgm_3: { music: 'party' } },
  bubbles: {
    talk1: { at: [190, 20], who: 'mainSk', tail: 'right' },
    talk2: { at: [-190, 20], who: 'nvSk' },
    talk3: { at: [-150, 300], who: 'flier' },
  },
  lines: {
    start: ['talk1', '我开得好好的，她骂了我一路', 2.5],
    start2: ['talk2', '左转都不会，还哭', 1.5],
    not_10: ['talk1', '先别管她，我还没哄好呢'],
    lose: ['talk1', '我现在连耳朵都哭了'],
    win: ['talk1', '没人喊，我倒会左转了'],
    win2: ['talk3', '上面看得真清楚，前面左转'],
    win3: ['talk1', '完了，这下全城都知道我不会开'],
  },
  vain: {
    before_7: { handbagBox: ['talk2', '我包里可没有你的私房钱'] },
    before_8: {
      armrestBoxBox: ['talk2', '里面的糖别给我，粘嘴'],
      nvNode: { brought: ['talk2', '我又没哭，你哄他去'] },
    },
    mainNode: { tapeBox: ['talk1', '糖粘嘴，给嘴不停的那位'] },
  },
  steps: [
    { id: 1, tips: '拖动咖啡给司机', says: ['talk1', '真苦，但没我苦'] },
    {
      id: 2,
      tips: '点击司机前面的按摩开关',
      says: ['talk1', '座椅会按摩，它比你温柔'],
      next: ['talk2', '别碰我的，一震我更想喊'],
    },
    { id: 3, tips: '点击收音机', says: ['talk1', '这首好听，路也不堵了'] },
    { id: 4, tips: '上滑纸箱，|拖动鸡腿给司机', says: ['talk1', '好吃，眼泪正好当盐'] },
    { id: 5, tips: '拖动垃圾袋到垃圾桶，|拖动纸巾给司机', says: ['talk1', '擦干净了，后面怎么排了一串车'] },
    { id: 6, tips: '双击行李箱，|拖动毯子给司机', says: ['talk1', '披上毯子，像有人抱着我'] },
    { id: 7, tips: '上滑手提包，|拖动钱包给司机', says: ['talk1', '私房钱原来在这儿，还是她会藏'] },
    { id: 8, tips: '上滑扶手箱，|拖动糖给女人', says: ['talk2', '唔，这糖真粘牙'] },
    { id: 9, tips: '上滑扶手箱，|拖动苍蝇拍到苍蝇', says: ['talk1', '它也嗡嗡了一路，解气'] },
    {
      id: 10,
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9],
      tips: '拖动气球给司机，|下滑天窗，|拖动大气球给女人',
      says: ['talk2', '唔，我怎么飘起来了'],
    },
    { id: 14, says: ['talk2', '谁让你按的，左转左转左转'], errorTips: '您已游戏失败，不能点击女人前面的按摩开关' },
  ],
  game: {
    roof: ground('#eaded5', { at: [0, 840], size: [760, 140] }), // higher up than the car reaches on long phones
    car: picture(backdrop('carInside', 'day'), { at: [0, -120] }),
    while_5: group(
      {
        third: picture('icon:oncoming-bus', { at: [-4, 118], size: 34 }),
        second: picture('icon:oncoming-taxi', { at: [10, 92], size: 52 }),
        first: picture('icon:oncoming-automobile', { at: [-8, 56], size: 76 }),
      },
      { hidden },
    ),
    skylight: picture(hatch('#cdbcae'), ROOF, { name: words('天窗', { letters: 34, color: '#7a6353' }) }),
    sky: picture(hatch('#6fc8ff'), { ...ROOF, hidden }),
    after_win2: window([206, 60], { flier: figure(flier, { at: [0, -122], scale: 0.32 }) }, { at: ROOF.at, hidden }),
    while_14: picture('speedLines', { at: [-190, -190], size: 360, hidden }),
    nvSk: figure(woman, { at: [-190, -500], scale: 1.28 }),
    mainSk: figure(driver, { at: [190, -500], scale: 1.28 }),
    fangxiangpan: picture('steeringWheel', { at: [190, -285], size: 260 }),
    mainNode: area([280, 400], { at: [190, -200] }),
    nvNode: area([260, 340], { at: [-190, -170] }),
    dashboard: picture(drawProp('counter', { color: 'plum' }), { at: [0, -540], size: [900, 390] }),
    before_9: picture('flies', {
      at: [10, 170],
      size: 90,
      has: [component('NodeAnimation', { size: 12, seconds: 0.8 })],
    }),
    weaponNode: area([130, 130], { at: [10, 170] }),
    tong: picture('bin', { at: [-310, -495], size: 90 }),
    while_3: picture('notes', {
      at: [0, -290],
      size: 76,
      hidden: true,
      has: [component('NodeAnimation', { motion: 'beat', size: 9, seconds: 1 })],
    }),
  },
  boxes: {
    skylightBox: touched(ROOF.size, { at: ROOF.at }),
    coffeeBox: carried(undefined, { at: [33, -187], size: [110, 120] }),
    leftSwitchBox: massage(14, [-190, -495]),
    rightSwitchBox: massage(2, [190, -495]),
    soundBox: touched('icon:radio', { at: [310, -495], size: 110 }),
    garbage3Box: carried('icon:roll-of-paper', { at: [70, -500], size: 90, hidden }),
    garbage2Box: carried('rubbishBag', { at: [70, -500], size: 100 }),
    ...openable('garbage1', 'carton', { at: [190, -620], size: 110 }),
    foodBox: carried('icon:poultry-leg', { at: [190, -590], size: 100, hidden }),
    trunkBox: touched('suitcase', { at: [310, -615], size: 100 }),
    trunkOpen: picture(drawProp('suitcase', { open: 1, inside: [] }), { at: [305, -625], size: 64, hidden }),
    clothBox: carried('quilt', { at: [310, -610], size: 110, hidden }),
    ...openable('handbag', 'icon:handbag', { at: [-310, -615], size: 110 }),
    welletBox: carried('icon:purse', { at: [-310, -575], size: 90, hidden }),
    ...openable('armrestBox', 'icon:toolbox', { at: [-60, -600], size: 130 }),
    tapeBox: carried('icon:candy', { at: [-60, -500], size: 80, reach: [90, 90], hidden }),
    weaponBox: carried('swatter', { at: [-180, -615], size: 110, hidden }),
    balloon1Box: carried('icon:balloon', { at: [45, -615], size: 80, reach: [90, 100], hidden }),
    balloon2Box: carried('icon:balloon', { at: [70, -615], size: 130, hidden }),
  },
});
