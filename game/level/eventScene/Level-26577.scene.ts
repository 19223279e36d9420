// She puts a wild garden in order while her husband gives advice. Then her phone rings: a film wants to rent it, just as it was.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { fence } from '../../../art/places/landscape.ts';
import { area, backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const GROUND = -330;
const woman = person('woman', {
  wears: 'jeans',
  color: 'orange',
  hair: 'ponytail',
  mood: 'worried',
  slots: {
    saoba: { icon: 'broom', at: 'handRight', size: 200, hidden: true },
    phone: { icon: 'draw:phone', at: 'handRight', size: 90, hidden: true },
  },
  acts: {
    sweeps: { motion: 'wipe', mood: 'happy', shows: ['saoba'] },
    at_1: { motion: 'handsOnHips', mood: 'happy', hides: ['saoba'] },
    at_8: { motion: 'pointLeft', mood: 'angry' },
    at_scene2: { motion: 'lookAround', mood: 'shocked' },
    at_9: { motion: 'phone', mood: 'happy', shows: ['phone'] },
    at_win: { motion: 'phone', mood: 'joy', shows: ['phone'] },
    at_win2: { motion: 'scared', mood: 'shocked', hides: ['phone'] },
  },
});
const husband = person('man', {
  wears: 'shorts',
  color: 'teal',
  pose: 'sit',
  mood: 'asleep',
  acts: {
    at_8: { motion: 'point', mood: 'smug' },
    at_win2: { motion: 'thumbsUp', mood: 'smug' },
  },
});

/** He has liked the garden since yesterday, from behind the fence. */
const filmer = person('man', {
  wears: 'suit',
  color: 'navy',
  mood: 'love',
  slots: {
    cap: { icon: 'billed-cap', at: 'head', size: 120, dy: 30 },
    phone: { icon: 'draw:phone', at: 'handRight', size: 80, hidden: true },
  },
  acts: { at_win: { motion: 'phone', mood: 'joy', shows: ['phone'] }, at_win2: { motion: 'wave', mood: 'joy' } },
});

/** The piece of the garden's fence that he stands behind. */
const pickets = drawing(
  () => fence(92, '#f0dec4'),
  () => ({ x: 450, y: 0, width: 150, height: 66 }),
);

const saddle = drawing(
  () => oval(0, 0, 44, 17, '#4a3f5c') + rect(-5, 10, 10, 34, '#8d86a3', 4),
  () => ({ x: -46, y: -18, width: 92, height: 64 }),
);
/** The tap is on it. */
const post = drawing(
  () => rect(0, 0, 26, 390, '#a5a0b8', 8) + rect(5, 6, 6, 378, '#c9c5d8', 3),
  () => ({ x: 0, y: 0, width: 26, height: 390 }),
);
const hose = drawing(
  () => rect(0, 0, 16, 60, '#3fa56b', 6) + rect(3, 0, 4, 60, '#7fd6a0', 2),
  () => ({ x: 0, y: 0, width: 16, height: 60 }),
);

export default eventScene({
  id: 26577,
  name: '院子该收拾了',
  title: '把院子收拾好',
  loses: { seconds: 150 },
  levelType: '动脑',
  view: { at: [0, -90], width: 740 },
  bubbles: {
    nv_talk: { at: [25, 100] },
    nan_talk: { at: [-235, -20] },
    shouji_talk: { at: [165, 120], mood: 'happy', who: 'paike' },
  },
  lines: {
    tooShort: ['nv_talk', '有水，就是管子不够长'],
    start: ['nv_talk', '这院子，猫进来都迷路'],
    start2: ['nan_talk', '昨天有人隔着栅栏，夸它乱得好'],
    wish_3: ['nv_talk', '我的车，被他拆了当家具使'],
    wish_6: ['nv_talk', '地上谁在滴水，天又没下雨'],
    wish_7: ['nv_talk', '有一包东西，他说明年有用'],
    wish_2: ['nv_talk', '谁渴得头都抬不起来了'],
    wish_8: ['nan_talk', '别收拾了，乱有乱的用处'],
    lift_cheling: ['nan_talk', '别动，那是叫你开饭的'],
    lift_zuodian: ['nan_talk', '我脚还搁着呢'],
    lift_lun1: ['nan_talk', '那是水表，我自己装的'],
    lift_lun2: ['nan_talk', '那个留着，明年当桌子'],
    bike1: ['nv_talk', '装上一样，先别急着骑'],
    bike2: ['nv_talk', '越装越像车了'],
    bike3: ['nv_talk', '就差一样，别问刹车在哪'],
    scene2: ['nv_talk', '等等，我裤兜在响'],
    late: ['nan_talk', '该吃饭了，剩下的明天我再指挥'],
    win: ['shouji_talk', '我们拍戏，就租您家那个乱院子'],
    win2: ['nan_talk', '昨天夸院子的就是他，蹲到现在'],
    win3: ['nv_talk', '叶子呢，快给我倒回来'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '拖动扫把给女人', says: ['nv_talk', '扫完了，风你别来'] },
      { id: 2, tips: '拖动水管到枯萎的花', says: ['nv_talk', '喝慢点，又没人跟你抢'] },
      { id: 3, tips: '拖动车轮、坐垫和车铃到自行车', says: ['nv_talk', '装好了，还多出来三颗螺丝'] },
      { id: 6, tips: '拖动湿衣服到晾衣架', says: ['nv_talk', '晾上了，它比我先歇着'] },
      { id: 7, tips: '拖动垃圾到垃圾桶', says: ['nv_talk', '他说这是留着有用的'] },
      { id: 8, tips: '左滑丈夫脸上的报纸', says: ['nan_talk', '我没睡，我在指挥'] },
    ]),
    ...chapter(2, [{ id: 9, tips: '上滑女人的裤兜，|点击手机', says: ['nv_talk', '喂，哪位呀'] }]),
  ],
  goes: { win: { paike: [0, -146] } },
  vain: {
    after_scene2: { nv: ['nv_talk', '响半天了，我两手都是土'] },
    nv: { saoba: 'start', else: ['nv_talk', '我就两只手，剩下的你来'] },
    longtou: 'tooShort',
    mao: ['nv_talk', '它干活，就是把土刨出来'],
    before_2: {
      before_2: ['nv_talk', '渴成这样，还没人家草长得好'],
      shuiguan_shen: ['nv_talk', '抓花洒，别抓管子'],
    },
    before_3: { zixingche_area: ['nv_talk', '我的嫁妆，就剩个架子了'] },
    before_1: {
      paike: ['shouji_talk', '我路过，这叶子可千万别扫'],
      nan: ['nan_talk', '左边一点，对，你扫你的'],
      yedi: ['nv_talk', '去年的叶子都还在'],
      tong: ['nv_talk', '桶是空的，地上是满的'],
    },
    before_7: { tong: ['nv_talk', '还有空，留给他那包宝贝'] },
    before_6: { jia: ['nv_talk', '架子都等干了'] },
    yizi: ['nan_talk', '椅子不脏，我坐着呢'],
    shuiguan_shen: 'tooShort',
    after_1: ['nv_talk', '倒进去容易，别再倒出来'],
    after_2: ['nv_talk', '喝饱了，脸都红了'],
    che: ['nv_talk', '能骑，就是刹不住'],
  },
  game: {
    garden: picture(backdrop('village')),
    shan: window([130, 260], { paike: figure(filmer, { at: [0, -198], scale: 0.42 }) }, { at: [152, -108] }),
    zhalan: picture(pickets, { at: [150, -206], size: [150, 66] }),
    yijia: group(
      {
        gan: picture(drawProp('clothesRack', { full: false }), { stands: [270, -120], size: 190 }),
        after_6: picture('icon:t-shirt', { at: [270, 25], size: 100, hidden: true }),
      },
      { size: [10, 10], at: [0, 0] },
    ),
    jia: area([190, 230], { at: [270, -20] }),
    before_2: picture('icon:wilted-flower', { stands: [-90, -250], size: 120 }),
    after_2: picture('icon:rose', { stands: [-90, -250], size: 150, hidden: true }),
    shuizhu: picture(post, { at: [-352, -55], size: [26, 390] }),
    longtou: picture('faucet', { at: [-320, 150], size: 100 }),
    shuiguan_shen: picture(hose, { at: [-282, 130], size: [16, 60], anchor: [0.5, 1] }),
    shuiguan: carried('icon:shower', { at: [-280, 38], size: 84 }),
    yizi: picture('armchair', { stands: [-240, GROUND - 20], size: 230 }),
    nan: figure(husband, { at: [-240, GROUND - 10], scale: 0.72 }),
    before_8: touched('icon:newspaper', { at: [-240, -85], size: 120 }),
    yezi: group({
      before_1: group({
        y1: picture('icon:fallen-leaf', { at: [-60, -480], size: 100 }),
        y2: picture('icon:fallen-leaf', { at: [30, -540], size: 90, angle: 60 }),
        y3: picture('icon:fallen-leaf', { at: [-150, -540], size: 90, angle: 140 }),
        y4: picture('icon:fallen-leaf', { at: [110, -470], size: 84, angle: 200 }),
      }),
      after_1: picture('icon:fallen-leaf', { at: [-300, -495], size: 90, hidden: true }),
    }),
    yedi: area([330, 170], { at: [-20, -510] }),
    zixingche_area: area([260, 180], { at: [205, -330] }),
    che: group(
      {
        che_lun1: picture('wheel', { at: [-108, -55], size: 104, hidden: true }),
        che_lun2: picture('wheel', { at: [108, -55], size: 104, hidden: true }),
        jiazi: picture('bicycleFrame', { size: 230 }),
        che_zuodian: picture(saddle, { at: [-48, 48], size: 80, hidden: true }),
        che_cheling: picture('bicycleBell', { at: [72, 62], size: 56, hidden: true }),
      },
      { at: [205, -330] },
    ),
    after_3: group(
      {
        ding1: picture('icon:nut-and-bolt', { at: [294, -532], size: 36 }),
        ding2: picture('icon:nut-and-bolt', { at: [348, -534], size: 36, angle: 70 }),
        ding3: picture('icon:nut-and-bolt', { at: [324, -484], size: 36, angle: -40 }),
      },
      { hidden: true },
    ),
    nv: figure(woman, { at: [20, GROUND], scale: 0.76 }),
    nv_box: area([150, 420], { at: [20, -130] }),
    koudai_box: touched('icon:vibration-mode', { at: [65, -165], size: 84, hidden: true }),
    phone: touched('phone', { at: [80, -130], size: 70, hidden: true }),
    mao: touched('cat', { stands: [-90, -640], size: 110 }),
    tong: picture('bin', { stands: [-300, -640], size: 130 }),
    saoba: carried('icon:broom', { at: [-185, -540], size: 130 }),
    lun1: carried('wheel', { at: [-334, -54], size: 80 }),
    lun2: carried('wheel', { at: [330, -480], size: 100 }),
    cheling: carried('bicycleBell', { at: [-150, -225], size: 84 }),
    zuodian: carried(saddle, { at: [-240, -385], size: 100 }),
    yifu: carried(
      'icon:t-shirt',
      { at: [222, -470], size: 100 },
      {
        drop1: picture('icon:droplet', { at: [-24, -52], size: 34 }),
        drop2: picture('icon:droplet', { at: [22, -62], size: 28 }),
      },
    ),
    laji: carried('rubbishBag', { at: [320, -610], size: 100 }),
  },
});
