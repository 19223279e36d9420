// Eleven bowls of rice and nothing to eat with them: he makes do with whatever people are said to eat.

import { animal, drawProp, type Layer, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, shape, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

/** Each dish: the thing that he holds to his mouth, and the face that he makes. */
const DISHES = {
  1: ['draw:sauceBottle', 'disgusted'],
  2: ['draw:soil', 'cry'],
  3: ['watermelon', 'joy'],
  4: ['draw:photo', 'sad'],
  5: ['pancakes', 'bored'],
  6: ['draw:wind', 'cold'],
  7: ['draw:exerciseBook', 'dizzy'],
  8: ['draw:banknotes', 'shocked'],
  9: ['draw:soup', 'sad'],
  10: ['draw:hotpot', 'disgusted'],
  11: ['cooking', 'love'],
} as const;
type Dish = keyof typeof DISHES;
type Mood = (typeof DISHES)[Dish][1];

const each = <Name extends string, Value>(name: Name, make: (id: Dish, held: string, mood: Mood) => Value) =>
  Object.fromEntries(
    Object.entries(DISHES).map(([id, [held, mood]]) => [`${name}${id}`, make(Number(id) as Dish, held, mood)]),
  ) as Record<`${Name}${Dish}`, Value>;

const glutton = (build?: 'slim' | 'fat') =>
  person('man', {
    ...(build && { build }),
    wears: 'tshirt',
    color: 'yellow',
    pose: 'desk',
    mood: 'hungry',
    slots: each('dish', (_, icon): Layer => ({ icon, at: 'handRight', size: 110, hidden: true })),
    acts: {
      ...each('jiadongxi', (id, _, mood) => ({
        motion: 'eat' as const,
        seconds: 0.9,
        mood,
        shows: [`dish${id}` as const],
      })),
      ...each('jiao', (_, __, mood) => ({ motion: 'nod' as const, seconds: 0.8, mood })),
      full: { motion: 'sleep', mood: 'sick' },
    },
  });
const SEAT = [-100, -475] as const;
const rice = (x: number, y: number) => picture('rice', { stands: [x, y], size: 98 });
const swings = component('NodeAnimation', { motion: 'swing', size: 4, seconds: 3 });
/** Dishes are let go on him or on the table, and fan and poster hang beside both. */
const onTable = shape([-275, -300], [295, -300], [295, -150], [-275, -150]);
const onHim = shape([-105, -150], [190, -150], [190, 220], [-105, 220]);
const GATE = { stands: [210, -212], scale: 0.84 } as const;

export default propBoxScene({
  id: 29641,
  name: '一桌菜全吃光',
  title: '给他找点下饭的',
  loses: {},
  levelType: '动脑',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    talk1: { at: [-40, 88], who: ['mainRole3', 'mainRole', 'mainRole2'] },
    talk2: { at: [240, 85], who: 'mother', tail: 'right', voice: 'woman' },
  },
  vain: {
    yuBox: ['talk1', '生的呀，我又不是猫'],
    lanqiuBox: ['talk1', '这丸子也太大了'],
    denglongBox: ['talk1', '这番茄会亮，还挺烫手'],
    before_laid: { jige: ['talk1', '这鸡闲得慌，光踱步不下蛋'] },
    before_cooked: {
      suancai: ['talk1', '酸菜有了，就差条鱼'],
      yuBox: { denglongBox: 'noGrill' },
      denglongBox: { yuBox: 'noGrill' },
    },
    jidan: ['talk1', '生的呀，拿个烫手的来煎'],
    else: ['talk1', '碗里还是白饭，来点下饭的'],
  },
  ownCues: ['laid', 'cooked'],
  lines: {
    noGrill: ['talk1', '别烤，我想吃口酸的'],
    start: ['talk1', '我妈盛了十一碗饭，一个菜没有'],
    step: ['talk1', '还有吗', 0.8],
    wish_3: ['talk1', '楼上吵起来了，看热闹得配点啥'],
    wish_5: ['talk1', '老板说，明年一定给我涨工资'],
    wish_6: ['talk1', '钱花光了，往后只能喝风'],
    win: ['talk1', '终于饱了，一粒米都塞不下了'],
    win2: ['talk2', '菜做好了，饭呢', 2],
    start2: ['talk1', '别人能吃的，我都吃，就不吃亏'],
    wish_1: ['talk1', '前女友结婚，我心里酸溜溜的'],
    wish_2: ['talk1', '离发工资还有九天，吃点啥呢'],
    wish_4: ['talk1', '人家成双成对，单身的吃啥'],
    wish_7: ['talk1', '肚子饱了，脑子还饿着'],
    wish_8: ['talk1', '我好久没上班了，你猜我吃的啥'],
    wish_9: ['talk1', '去丈母娘家，连门都没让我进'],
    wish_10: ['talk1', '门外那坛子，好像在等一条鱼'],
    wish_11: ['talk1', '门外那只鸡，老想找人打球'],
  },
  steps: [
    { id: 1, tips: '拖动醋到饭桌', says: ['talk1', '这口醋，是替前女友吃的'] },
    { id: 2, tips: '拖动泥土到饭桌', says: ['talk1', '吃土管饱，就是牙碜'] },
    { id: 3, tips: '拖动西瓜到饭桌', says: ['talk1', '吃瓜喽，先别劝架'] },
    { id: 4, tips: '拖动情侣照片到饭桌', says: ['talk1', '这口狗粮，有点噎'] },
    { id: 5, tips: '拖动画着饼的海报到饭桌', says: ['talk1', '老板画的饼，从来没熟过'] },
    { id: 6, tips: '拖动风扇到饭桌', says: ['talk1', '西北风管饱，就是凉'] },
    { id: 7, tips: '双击打开柜子，|拖动书到饭桌', says: ['talk1', '精神食粮，有点塞牙'] },
    { id: 8, tips: '双击打开柜子，|拖动存款到饭桌', says: ['talk1', '吃老本，一口就没了'] },
    { id: 9, tips: '双击打开大门，|拖动门口的汤到饭桌', says: ['talk1', '这就是闭门羹呀，还是热的'] },
    {
      id: 10,
      wishedUntil: 'cooked',
      tips: '拖动鱼到大门外的酸菜坛，|拖动酸菜鱼到饭桌',
      says: ['talk1', '怎么混进来一个正经菜'],
    },
    {
      id: 11,
      wishedUntil: 'laid',
      tips: '拖动篮球给大门外的母鸡，|拖动灯笼到鸡蛋，|拖动煎蛋到饭桌',
      says: ['talk1', '会打球的鸡，蛋都有弹性'],
    },
  ],
  game: {
    room: picture(backdrop('room')),
    cord: picture(ground('#8a6f5c', { size: [5, 300] }).art!, { at: [10, 530], size: [5, 300] }),
    closeDoor: picture(drawProp('palaceGate', { color: '#b9713f' }), GATE),
    openDoor: group(
      {
        gate: picture(drawProp('palaceGate', { color: '#b9713f', open: 1 }), GATE),
        yard: window([286, 353], { village: picture(backdrop('village'), { scale: 0.45 }) }, { at: [210, -36] }),
        jige: figure(
          animal('chicken', {
            color: 'orange',
            slots: { qiu: { icon: 'basketball', at: 'handRight', size: 130, hidden: true } },
            acts: {
              animation2: { motion: 'dance', mood: 'joy', shows: ['qiu'] },
              animation3: { motion: 'jump', mood: 'shocked', seconds: 0.9, shows: ['qiu'] },
            },
          }),
          { at: [140, -208], scale: 0.5 },
        ),
        area_ji: area([130, 220], { at: [140, -100] }),
        jidan: picture('icon:egg', { stands: [190, -262], size: 80, hidden: true }),
        area_jidan: area([130, 190], { at: [190, -205] }), // up to the top of the egg
        suancai: picture(drawProp('sauceJar', { color: 'green', open: 1 }), { stands: [268, -208], size: 90 }),
        area_suancai: area([90, 120], { at: [268, -150] }),
      },
      { hidden: true },
    ),
    mainRole: figure(glutton('slim'), { at: SEAT, scale: 1.15 }),
    mainRole2: figure(glutton(), { at: SEAT, scale: 1.2, hidden: true }),
    mainRole3: figure(glutton('fat'), { at: [SEAT[0], SEAT[1] - 32], scale: 1.3, hidden: true }),
    mother: figure(person('oldWoman', { mood: 'happy', acts: { asks: 'lookAround' } }), {
      at: [250, -400],
      scale: 0.95,
      hidden: true,
    }),
    table: picture(drawProp('table', { cloth: '#f2596f' }), { stands: [-90, -520], size: [570, 230] }),
    fanRoot: group({
      1: rice(-260, -290),
      2: rice(-175, -290),
      3: rice(-90, -290),
      4: rice(-5, -290),
      5: rice(80, -290),
      6: rice(-302, -335),
      7: rice(-217, -335),
      8: rice(-132, -335),
      9: rice(-47, -335),
      10: rice(38, -335),
      11: rice(123, -335),
    }),
    cai: group(
      {
        chicken: picture('roastChicken', { stands: [-265, -290], size: 150 }),
        greens: picture('greens', { stands: [60, -290], size: 140 }),
        meat: picture('braisedMeat', { stands: [-185, -325], size: 150 }),
        fish: picture('steamedFish', { stands: [-20, -325], size: 150 }),
      },
      { hidden: true },
    ),
    area_fan: area([400, 440], { at: [-100, -140], has: [onTable, onHim] }),
    nightstand: picture('nightstand', { stands: [290, -630], scale: 1.15 }),
    chouti1: picture('drawer', { stands: [290, -552], scale: 1.15, hidden: true }),
    chouti2: picture('drawer', { stands: [290, -614], scale: 1.15, hidden: true }),
    guiziDoubleBox: touched([160, 160], { at: [290, -545] }),
    menDoubleBox: touched([285, 350], { at: [210, -70] }),
    propBox_1: carried('sauceBottle', { stands: [165, -625], size: 70 }),
    propBox_2: carried('soil', { stands: [-195, -620], size: 145 }),
    propBox_3: carried('icon:watermelon', { stands: [-315, -625], size: 110 }),
    propBox_4: carried('photo', { at: [-195, 290], size: 110 }),
    propBox_5: carried(drawProp('poster', { show: 'pancakes' }), { at: [-310, 190], size: 120 }),
    propBox_6: carried('fan', { stands: [-315, -190], size: 120 }),
    propBox_7: carried('exerciseBook', { stands: [318, -508], size: 80, hidden: true }),
    propBox_8: carried('banknotes', { stands: [262, -568], size: 110, hidden: true }),
    propBox_9: carried(drawProp('soup', { over: 'steam' }), { stands: [295, -330], size: 110, hidden: true }),
    propBox_10: carried('hotpot', { stands: [268, -208], size: 110, hidden: true }),
    propBox_11: carried('icon:cooking', { stands: [190, -262], size: 110, hidden: true }),
    yuBox: carried('icon:fish', { stands: [-75, -630], size: 110 }),
    lanqiuBox: carried('icon:basketball', { stands: [45, -630], size: 95 }),
    denglongBox: carried('icon:red-paper-lantern', { at: [10, 330], size: 110, has: [swings] }),
  },
});
