// A zombie is on night duty in a block of flats. He counts to a hundred before each round, which is only fair.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture, words } from '../../../workshop/kit/index.ts';
import { carried, stepChoiceScene, touched } from './stepChoice.scene.ts';

const girl = person('schoolgirl', {
  wears: 'pyjamas',
  mood: 'worried',
  slots: {
    mask: { look: 'facePaint', color: 'green', hidden: true },
    lampshade: { icon: 'draw:lampshade', at: 'face', size: 226, dy: -22, hidden: true },
    plant: { icon: 'potted-plant', at: 'chest', size: 440, dy: -30, z: 90, hidden: true },
    curtain: { icon: 'draw:curtains', at: 'chest', size: 400, dy: -45, z: 90, hidden: true },
    window: { icon: 'draw:windowFrame', at: 'chest', size: 340, dy: -16, z: 90, hidden: true },
  },
  acts: {
    dage: { motion: 'hop', mood: 'shocked' },
    jingya: { motion: 'scared', mood: 'shocked' },
    buDong: { motion: 'still', mood: 'neutral' },
    jiangshi: { motion: 'haunt', mood: 'bored' },
  },
});
const guard = { wears: 'police', slots: { hat: { look: 'policeHat' } } } as const;
const counting = person('zombie', { ...guard, view: 'back', acts: { animation: 'coverEyes' } });
const patrolling = person('zombie', {
  ...guard,
  view: 'side',
  mood: 'bored',
  acts: { animation: 'walk', looks: 'idle', found: { motion: 'haunt', mood: 'joy' } },
});
/** As the rules want him: the poster shows how. */
const trainee = person('zombie', { ...guard, acts: { animation: { motion: 'haunt', mood: 'happy' } } });
const beats = component('NodeAnimation', { motion: 'beat', size: 18, seconds: 0.8 });
const FEET = [-60, -330] as const;

const hole = drawing(
  () => rect(0, 0, 210, 250, '#27306e') + rect(0, 190, 210, 60, '#1d2554'),
  () => ({ x: 0, y: 0, width: 210, height: 250 }),
);

const badge = drawing(
  () => rect(0, 0, 220, 140, '#fffdf6', 18) + rect(0, 0, 220, 44, '#3b78e7', 18) + rect(85, 14, 50, 12, '#27306e', 6),
  () => ({ x: 0, y: 0, width: 220, height: 140 }),
);

export default stepChoiceScene({
  id: 30487,
  name: '僵尸巡逻中',
  title: '躲过僵尸巡逻',
  closes: '10002',
  levelType: '动脑',
  view: { at: [10, -55], width: 730 },
  ready: '躲好了',
  bubbles: {
    talk1: { at: [-40, 110], who: ['nv3', 'nv1', 'nv2'] },
    talkCount: { at: [250, 75], who: 'zombieRoot1', tail: 'right', voice: 'monster' },
    talk2: { at: [0, 40], who: 'zombieSk2', voice: 'monster', mood: 'happy' },
    talk3: { at: [-40, 110], who: 'nv3' },
  },
  vain: {
    zombieRoot1: 'count',
    nv1: { lampshadeBox: 'one', plantBox: 'one', curtainBox: 'one' },
    cat1Box: 'cat',
    before_22: { nv2: 'girl2' },
    toolBox: 'toolBox',
    nv3: 'perfume',
  },
  lines: {
    '10001': ['talkCount', '我数到一百，再开始巡逻'],
    '10001_2': ['talk1', '快把我藏起来，嗝，坏了，嗝'],
    start2: ['talkCount', '这层我也数到一百'],
    start2_2: ['talk1', '他要是以为我在窗外就好了'],
    start3: ['talkCount', '最后一条街，巡完下班'],
    start3_2: ['talk1', '街上没处躲，只能混进去了'],
    '10002': ['talk3', '躲了一晚上，躲出一份工作'],
    '10003': ['talk2', '找到你了，今晚陪我值夜班'],
    safe1: ['talk2', '这家的家具还穿拖鞋，挺讲究'],
    safe2: ['talk2', '她在窗外，窗外不归我管'],
    safe3: ['talk2', '新来的，手再抬高点'],
    // Nice tries.
    cat: ['talk1', '它翻了个身，得连敲两下'],
    awake: ['talk1', '它还瞪着我呢，让它静静'],
    water: ['talk1', '喝饱了，嗝，更响了'],
    full: ['talk1', '嗝好了，再喝就得找厕所了'],
    hiccup: ['talk1', '嗝，谁吓我一跳就好了'],
    lamp: ['talk1', '沙发底下塞不进，装个家具还行'],
    one: ['talk1', '一个人只能当一件家具'],
    hidden: ['talk1', '我不动了，他快数到一百了吧'],
    asLamp: ['talk1', '我是一盏灯，我没交电费'],
    asPlant: ['talk1', '我是一盆花，三天没浇了'],
    asCurtain: ['talk1', '我是窗帘，别拉我'],
    toolBox: ['talk1', '扣得紧，得连敲两下'],
    opened: ['talk1', '开了，就一把螺丝刀'],
    door: ['talk1', '门外是他同事，在排队打卡'],
    count: ['talkCount', '别碰我，又得从一数起'],
    smashed: ['talk1', '这一锤，窗户没了，我躲哪儿'],
    windowNode: ['talk1', '四颗螺丝拧着呢，搬不动'],
    girl2: ['talk1', '他要是以为我在窗外就好了'],
    perfume: ['talk1', '喷这么香，三条街外都闻得到'],
    girl3: ['talk1', '海报上的手，都是往上抬的'],
    outside: ['talk1', '别跟我说话，我在窗外'],
    rosy: ['talk1', '我脸色太好，一看就是活人'],
    undead: ['talk1', '别逗我，僵尸不笑'],
  },
  steps: [
    { id: 11, tips: '双击睡着的猫', says: ['talk1', '吓死我了，咦，不打嗝了'] },
    { id: 12, tips: '拖动灯罩给女孩' },
    { id: 21, tips: '双击打开工具箱，|拖动螺丝刀到窗户', says: ['talk1', '窗户下来了，风也进来了'] },
    { id: 22, tips: '拖动窗框给女孩', says: ['talk1', '我在外面，我在外面'] },
    { id: 31, tips: '拖动绿面膜给女孩', says: ['talk1', '补水，还补僵尸气'] },
    { id: 32, tips: '上滑女孩的手', says: ['talk1', '手抬平，像刚起床找厕所'] },
  ],
  scenes: {
    scene1: {
      home: picture(backdrop('livingRoom', 'night')),
      lampPole: picture(drawProp('floorLamp', { bare: 1, on: 1 }), { stands: [-270, -250] }),
      lampshadeBox: carried('lampshade', { stands: [-270, 62] }),
      nv1: figure(girl, { at: FEET, starts: 'dage' }, { click: area([0, 0]) }),
      hic: words('嗝！', { letters: 56, color: '#ffe27a', rim: '#4a3558' }, { at: [70, -20], has: [beats] }),
      plantBox: carried('icon:potted-plant', { at: [-300, -580], size: 105 }),
      curtainBox: carried('curtains', { at: [-200, -440], size: 100 }),
      waterBox: carried('icon:glass-of-milk', { at: [-312, -440], size: 100 }),
      cat1Box: touched(drawProp('cat', { mood: 'asleep' }), { stands: [10, -454], size: 190 }),
      zzz: picture('zzz', { at: [130, -320], size: 80 }),
      cat2Box: touched(drawProp('cat', { mood: 'angry' }), { stands: [10, -454], size: 190, hidden: true }),
      carton: picture('carton', { stands: [10, -518], size: 176 }),
    },
    scene2: {
      corridor: picture(backdrop('room', 'night')),
      sky: picture(hole, { at: [-250, 96] }),
      doorBox: touched('door', { stands: [250, -205] }),
      crack: picture('crack', { at: [-250, 96], size: 190, hidden: true }),
      windowBox: touched('windowFrame', { stands: [-250, -47] }),
      window2Box: carried('windowFrame', { stands: [-250, -400], hidden: true }),
      nv2: figure(girl, { at: FEET }, { click: area([0, 0]) }),
      toolBox: touched('icon:toolbox', { stands: [-230, -570], size: 160 }),
      hammerBox: carried('icon:hammer', { at: [250, -470], size: 120 }),
      screwdriverBox: carried('icon:screwdriver', { at: [-70, -450], size: 120, hidden: true }),
    },
    scene3: {
      street: picture(backdrop('street', 'night')),
      poster: picture(drawUi('card', 230, 300), { at: [-245, 90] }),
      model: figure(trainee, { at: [-245, -10], scale: 0.42 }),
      rules: words('员工标准站姿', { letters: 26 }, { at: [-245, -32] }),
      nv3: figure(girl, { at: FEET }, { click: area([0, 0]) }),
      faceBox: carried(drawProp('creamJar', { color: 'green' }), { at: [-250, -450], size: 120 }),
      perfumeBox: carried('perfume', { at: [70, -460], size: 110 }),
    },
  },
  beside: {
    zombieRoot1: figure(counting, { at: [270, -350], scale: 0.8 }, { click: area([0, 0]) }),
    zombieSk2: figure(patrolling, { at: [500, -470], scale: 0.95, hidden: true }),
  },
  lost: {
    badge: picture(badge, { at: [-30, -500], size: [220, 140] }),
    shift: words('夜班工', { letters: 40 }, { at: [-30, -517] }),
  },
});
