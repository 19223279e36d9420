// Other people have a car. A father builds one of what there is at home, and his son has read how things go into each other.
// Nothing is called what it becomes. Parts that go under the shell have to be there before it, just as
// the plan tells. It hangs upside down, and is one of a plane.

import { line, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, collage, component, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const MIDDLE = [0, -352] as const;

const spins = component('NodeAnimation', { motion: 'swing', size: 30, seconds: 0.5 });
const hums = component('NodeAnimation', { motion: 'beat', size: 3, seconds: 0.4 });

/** The parts in their order, two rows of four, for whoever turns his head. */
const PARTS = ['bed', 'slippers', 'basin', 'washingMachine', 'oilBottle', 'icon:potato', 'lid', 'bathtub'] as const;
const plan = collage(
  [drawing(() => rect(-196, -146, 392, 292, '#2f5f9e', 14) + rect(-186, -136, 372, 272, '#4f86c6', 8)), 0, 0],
  [drawing(() => written('图纸', -60, -28, 120, 56, '#ffffff')), -44, 98],
  ['icon:small-airplane', 62, 98, 62],
  ...PARTS.map((part, i) => [part, -135 + (i % 4) * 90, i < 4 ? 20 : -78, 82] as const),
);
const strap = drawing(() => line('-52,64 46,-52', '#8a5a34', 20) + rect(-18, -8, 36, 30, '#ffc53d', 6));

const father = person('father', {
  mood: 'happy',
  acts: {
    while_each: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'still', mood: 'worried' },
    at_win: { motion: 'coverEyes', mood: 'scared' },
  },
});
const son = person('boy', {
  mood: 'happy',
  acts: {
    while_each: { motion: 'clap', mood: 'joy' },
    at_lose: { motion: 'still', mood: 'worried' },
    at_win: { motion: 'still', mood: 'joy' },
  },
});
const stranded = person('boy', { mood: 'shocked' });
const passenger = person('father', { pose: 'sit', mood: 'scared' });
const builder = person('father', { mood: 'cry' });
const grandma = person('oldWoman', {
  pose: 'sit',
  mood: 'smug',
  acts: { animation: { motion: 'talk', mood: 'smug' } },
});

export default toolJobScene({
  id: 26030,
  name: '一起来造车',
  title: '一起来造车',
  sounds: { once_lose: { sound: 'crash' } },
  loses: { at: 1, seconds: 150 },
  levelType: '搞笑',
  badlySeen: ['after_1b', 'after_3b', 'after_4b', 'after_8b', 'after_14b'], // only when it all falls apart
  warns: true,
  view: {
    at: [0, 0],
    width: 740,
    of: {
      sky: picture(backdrop('rooftop')),
      granny: figure(grandma, { at: [80, -90], scale: 0.72 }),
      child: figure(son, { at: [-70, -170], scale: 0.72 }),
      tub: picture('bathtub', { stands: [0, -190], size: [520, 200], angle: 6 }),
    },
  },
  bubbles: {
    talk1: { at: [-290, 5], who: ['driver', 'father'] },
    talk2: { at: [290, -100], who: ['rider', 'son'], tail: 'right' },
    talk3: { at: [80, 90], who: 'after_14' },
    talk4: { at: [-70, 170], who: ['child', 'son2'], mood: 'happy' },
    talk5: { at: [90, 200], who: 'grandma2' },
    talk6: { at: [230, 110], who: 'builder', tail: 'right' },
    talk7: { at: [-140, 190], who: 'father2' },
  },
  lines: {
    couplet: ['talk2', '爸贴的，他贴对联也这样'],
    start: ['talk2', '爸，别人家都有车'],
    start2: ['talk1', '一起来造车'],
    start3: ['talk2', '家里有啥用啥，照图纸装'],
    no_4: ['talk1', '油给谁喝，还缺个轰隆响的'],
    no_8: ['talk1', '车还没造好，先等等'],
    ends_3: ['talk2', '脸盆挡着，拖鞋刹车塞不进去了'],
    ends_7: ['talk1', '锅盖封死了，土豆电池进不去了'],
    ends_8: ['talk1', '外壳扣上了，里面还缺东西'],
    no_9: ['talk2', '人还在外面站着呢'],
    warn_wheels: ['talk2', '会滚是会滚，咋停下来呀'],
    warn_guard: ['talk1', '这个封底，电可就塞不进去了'],
    warn_shell: ['talk1', '先装它？一扣上，里面全封死了'],
    warn_key: ['talk2', '钥匙一拧就上路，都装齐了吗'],
    wish_14: ['talk1', '我一上路就分不清左右'],
    late: ['talk2', '爸，我都放学了，车呢'],
    win: ['talk4', '芜湖起飞咯'],
    win2: ['talk7', '图纸贴反了，是飞机'],
    win3: ['talk5', '前方左转，去看二姨'],
    lose: ['talk4', '完了全散了'],
    lose2: ['talk6', '偏离路线了，先捡零件'],
  },
  vain: {
    blueprint: 'couplet',
    stillThere: 'couplet',
    tyres: ['talk2', '轮胎是隔壁的，借了得还'],
    brought: [
      ['talk1', '车上用的，别往人身上装'],
      ['talk2', '爸，这个装哪都会掉'],
    ],
  },
  tools: {
    chassis: ['bed', '大床'],
    brake: ['slippers', '拖鞋'],
    wheels: ['basin', '脸盆'],
    engine: ['washingMachine', '洗衣机'],
    oil: ['oilBottle', '花生油'],
    battery: ['icon:potato', '土豆'],
    guard: ['lid', '锅盖'],
    shell: ['bathtub', '浴缸'],
    dashboard: ['wallClock', '挂钟'],
    pedals: ['scales', '体重秤'],
    belt: ['belt', '皮带'],
    wheel: ['steeringWheel', '方向盘'],
    ai: [portrait(grandma), '姥姥'],
    key: ['icon:key', '大门钥匙'],
  },
  last: 15,
  judged: ['win', 'lose'],
  steps: [
    { id: 1, takes: 'chassis', onto: 'car', tips: '使用车底盘', says: ['talk1', '床当底盘，困了能直接睡'] },
    { id: 2, takes: 'brake', onto: 'car', tips: '使用刹车片', says: ['talk2', '刹车就靠脚蹭地，妈说费鞋'] },
    {
      id: 3,
      takes: 'wheels',
      onto: 'car',
      ends: 2,
      tips: '使用车轮',
      errorTips: '游戏已经失败，请重新开始游戏（车轮需在安装刹车片之后安装）',
      says: ['talk1', '脸盆当轮子，今晚都别洗脚了'],
    },
    { id: 4, takes: 'engine', onto: 'car', tips: '使用发动机', says: ['talk2', '发动机有了，甩干档，时速两百'] },
    {
      id: 5,
      takes: 'oil',
      onto: 'car',
      works: 'pour',
      after: 4,
      tips: '使用机油',
      says: ['talk1', '当机油使，跑起来一路香'],
    },
    { id: 6, takes: 'battery', onto: 'car', tips: '使用电池', says: ['talk2', '科学课说了，土豆有电'] },
    {
      id: 7,
      takes: 'guard',
      onto: 'car',
      ends: 6,
      tips: '使用硬护板',
      errorTips: '游戏已经失败，请重新开始游戏（硬护板需在安装电池之后安装）',
      says: ['talk1', '当护板使，过坑还能听响'],
    },
    {
      id: 8,
      takes: 'shell',
      onto: 'car',
      ends: [1, 2, 3, 4, 5, 6, 7],
      tips: '使用车外壳',
      errorTips: '游戏已经失败，请重新开始游戏（车架部分需在安装车外壳安装之前安装）',
      says: ['talk1', '外壳有了，下雨还能泡澡'],
    },
    { id: 9, of: 'clickCar', by: 'tap', after: 8, tips: '点击车辆', says: ['talk2', '上车，里面还空着'] },
    { id: 10, takes: 'dashboard', onto: 'car', after: 9, tips: '使用仪表盘', says: ['talk1', '现在时速，十点十分'] },
    { id: 11, takes: 'pedals', onto: 'car', after: 9, tips: '使用踏板', says: ['talk2', '踩一脚油门，报一次体重'] },
    { id: 12, takes: 'belt', onto: 'car', after: 9, tips: '使用安全带', says: ['talk1', '我的裤子先坚持一下'] },
    { id: 13, takes: 'wheel', onto: 'car', after: 9, tips: '使用方向盘', says: ['talk2', '图纸上的翅膀装哪儿'] },
    { id: 14, takes: 'ai', onto: 'car', after: 9, tips: '使用人工智能', says: ['talk3', '我认路，开慢点，系好扣子'] },
    { id: 15, takes: 'key', onto: 'car', after: 8, tips: '使用车钥匙', says: ['talk1', '开大门的，反正都是开'] },
  ],
  game: {
    garage: picture(backdrop('garage')),
    before_9: group({
      blueprint: picture(plan, { at: [86, 188], size: 330, angle: 180 }),
      tyres: area([100, 110], { at: [285, -5] }),
    }),
    father: figure(father, { at: [-300, -352], scale: 0.72 }),
    before_win: group({
      son: figure(son, { at: [300, -352], scale: 0.72 }),
      after_4: picture('washingMachine', { stands: [-140, -230], size: 150, hidden, has: [hums] }),
      after_1: picture('bed', { stands: MIDDLE, size: [470, 170], hidden }),
      after_6: picture('icon:potato', { at: [30, -225], size: 80, hidden }),
      after_7: picture('lid', { at: [30, -232], size: 130, hidden }),
      after_8: picture('bathtub', { stands: [0, -332], size: [520, 200], hidden }),
      after_3: group(
        {
          wheel1: picture('basin', { stands: [-160, -358], size: 130 }),
          wheel2: picture('basin', { stands: [165, -358], size: 130 }),
        },
        { hidden },
      ),
      after_2: picture('slippers', { stands: [0, -354], size: 90, hidden }),
    }),
    clickCar: area([500, 260], { at: [0, -210] }, { click: area([0, 0]) }),
    from8to9: picture('pointer', {
      at: [40, -120],
      size: 90,
      hidden,
      has: [component('NodeAnimation', { size: 20, seconds: 0.6 })],
    }),
    after_9: group(
      {
        inside: picture(backdrop('garage', 'evening')),
        stillThere: picture(plan, { at: [60, 266], size: 200, angle: 180 }),
        after_14: figure(grandma, { at: [0, -250], scale: 0.95, hidden }),
        driver: figure(father, { at: [-215, -330], scale: 0.95 }),
        rider: figure(son, { at: [225, -330], scale: 0.95 }),
        after_10: picture('wallClock', { at: [95, -165], size: 110, hidden }),
        after_11: picture('scales', { at: [-45, -185], size: 110, hidden }),
        after_12: picture(strap, { at: [-215, -110], hidden }),
        after_13: picture('steeringWheel', { at: [-190, -165], size: 160, hidden }),
        tub: picture('bathtub', { stands: [0, -560], size: [1100, 420] }),
      },
      { hidden },
    ),
    car: area([560, 380], { at: [0, -190] }),
    after_win: group(
      {
        sky: picture(backdrop('rooftop')),
        flying: group(
          {
            father2: figure(passenger, { at: [-150, 0], scale: 0.72 }),
            grandma2: figure(grandma, { at: [140, 20], scale: 0.72 }),
            son2: figure(son, { at: [0, -20], scale: 0.66 }),
            wheel2: picture('steeringWheel', { at: [-130, 140], size: 90 }),
            shell2: picture('bathtub', { stands: [0, -70], size: [520, 200] }),
            fan1: picture('basin', { at: [-160, -50], size: 130, has: [spins] }),
            fan2: picture('basin', { at: [165, -50], size: 130, has: [spins] }),
            smoke: picture('puff', { at: [-330, -40], size: 110 }),
          },
          { at: [30, -130], angle: 8, has: [component('NodeAnimation', { size: 24, seconds: 1.4 })] },
        ),
      },
      { hidden },
    ),
    after_lose: group(
      {
        road: picture(backdrop('street')),
        after_1b: picture('bed', { at: [60, -200], size: [420, 150], angle: -12, hidden }),
        after_4b: picture('washingMachine', { at: [-250, -235], size: 150, angle: -30, hidden }),
        after_8b: picture('bathtub', { at: [70, -290], size: [380, 145], angle: 172, hidden }),
        after_14b: figure(grandma, { at: [-160, -300], scale: 0.72, hidden }),
        builder: figure(builder, { at: [240, -330], scale: 0.8 }),
        child: figure(stranded, { at: [-70, -340], scale: 0.72 }),
        after_3b: group(
          {
            wheel3: picture('basin', { at: [-290, -350], size: 130, angle: 70 }),
            wheel4: picture('basin', { at: [90, -385], size: 110, angle: -20 }),
          },
          { hidden },
        ),
        dust: picture('puff', { at: [120, -130], size: 160 }),
      },
      { hidden },
    ),
  },
  goes: {
    9: { talk1: [-215, 130], talk2: [235, 50], talk3: [20, 110] },
    win: { talk4: [10, 230], talk5: [150, 215] },
    lose: { talk4: [-70, 10] },
  },
});
