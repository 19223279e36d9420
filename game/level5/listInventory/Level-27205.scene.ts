// A burger stall is famous for its taste of thirty years. Then somebody cleans the griddle.
// First all that comes off, then all that goes on. What comes off last was the recipe: never wash it.

import { shape as blob, dot, line, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  collage,
  component,
  figure,
  group,
  picture,
  shape,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { CLEANERS, CLEANING, scrubbing } from './griddle.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const PLATE = [0, -225] as const;

const griddle = drawing(
  () =>
    rect(-310, -90, 620, 190, '#6f6b88', 22) +
    rect(-290, -74, 580, 150, '#c9cbd8', 12) +
    line('-250,-50 -120,-50', '#ffffff', 10) +
    rect(-270, 100, 40, 40, '#4a4660') +
    rect(230, 100, 40, 40, '#4a4660'),
);
const blots = (colour: string, count: number, size: number) =>
  drawing(
    () =>
      [...Array(count)]
        .map((_, i) => dot(-240 + ((i * 137) % 480), -40 + ((i * 53) % 90), size + (i % 4) * 6, colour))
        .join(''),
    () => ({ x: -300, y: -80, width: 600, height: 170 }),
  );
const crust = blots('#3b2c26', 16, 34);
const grease = blots('#8a6a3a', 12, 26);
/** What is burnt in stays until it is scraped off. */
const stains = blots('#a08d7c', 11, 12);
const shine = blots('#f7e08a', 9, 14);
const bun = (top: boolean) =>
  drawing(() =>
    top
      ? rect(-62, -50, 124, 50, '#e8a350', 26) +
        [-30, 0, 28].map((x, i) => dot(x, -32 + (i % 2) * 8, 5, '#fff1c9')).join('')
      : rect(-62, -24, 124, 24, '#e8a350', 10),
  );
const BUN = collage([bun(false), 0, -18, 110], [bun(true), 0, 16, 110]);
const meat = drawing(() => oval(0, 0, 60, 42, '#d9766b') + oval(-12, -10, 34, 20, '#ea9488'));
const patty = (cheese: boolean) =>
  drawing(
    () =>
      rect(-66, -20, 132, 40, '#5e3527', 18) +
      rect(-60, -18, 120, 18, '#84503c', 9) +
      (cheese ? blob('-72,-24,0.1 72,-24,0.1 54,-6 30,8 4,-8 -26,14 -52,-6', '#ffc93c') : ''),
  );
const burger = (cheese: boolean) =>
  collage([bun(false), 0, -36, 116], [patty(cheese), 0, -6, 130], [bun(true), 0, 34, 116]);
const WRONG = '您已操作错误步骤,请重新开始游戏';
/** It has lain under the crust since 1998. */
const oldEgg = drawing(
  () => oval(0, 0, 48, 26, '#fffaf0') + oval(-24, 10, 26, 15, '#fffaf0') + oval(6, -4, 17, 12, '#c98f2e'),
);
const smokes = component('NodeAnimation', { motion: 'float', size: 10, seconds: 1.4 });

const cook = person('chef', {
  mood: 'happy',
  acts: {
    while_each: { motion: 'still', mood: 'worried' },
    at_10: { motion: 'still', mood: 'cry' },
    while_11: { motion: 'still', mood: 'cry' },
    at_12: { motion: 'still', mood: 'happy' },
    at_13: { motion: 'still', mood: 'happy' },
    at_18: { motion: 'give', mood: 'joy' },
    at_win2: { motion: 'cry', mood: 'cry' },
  },
});
const girl = person('girl', {
  hair: 'twinTails',
  mood: 'hungry',
  slots: {
    after_18: { icon: burger(true), at: 'handRight', size: 100, hidden },
    after_31: { icon: BUN, at: 'handRight', size: 100, hidden },
    after_32: { icon: patty(false), at: 'handRight', size: 100, hidden },
  },
  acts: {
    while_each: { motion: 'still', mood: 'bored' },
    at_18: { motion: 'eat', mood: 'happy' },
    at_win: { motion: 'think', mood: 'neutral' },
    at_lose: { motion: 'think', mood: 'disgusted' },
  },
});

export default toolJobScene({
  id: 27205,
  name: '铁板上的汉堡',
  title: '洗干净铁板，做个汉堡',
  levelType: '动脑',
  warns: true,
  sounds: { once_18: { sound: 'crunch' } },
  loses: { at: 'end' },
  view: { at: [0, 10], width: 750 },
  bubbles: {
    talk1: { at: [-195, 225], who: 'cook' },
    talk2: { at: [215, 130], who: ['girl', 'girl2'], tail: 'right' },
  },
  lines: {
    start: ['talk1', '三十年老味道，秘方写在锅上'],
    start2: ['talk2', '叔叔，你的锅三十年没洗吧'],
    begin: ['talk1', '洗，开蒸汽洗，洗完你别后悔'],
    no_1: ['talk1', '这层锅巴比我儿子还大，先铲'],
    no_4: ['talk2', '硬的铲了，油还没喷呢'],
    '5_after_6': ['talk1', '九八年的蛋，蒸了半天还赖着'],
    '6_after_5': ['talk1', '跟桑拿一样，就锅巴还板着脸'],
    no_5: ['talk2', '黑沫子还没擦，腌进去了'],
    no_7: ['talk1', '柠檬没切，锅巴没泡软，白刷'],
    no_8: ['talk1', '钢丝球没刷，刮板刮不动'],
    no_9: ['talk1', '印子还在，得拿刮板刮'],
    no_10: ['talk1', '虾还躺着，谁也挤不出一滴泪'],
    no_11: ['talk2', '叔叔的眼泪还在锅里呢'],
    no_12: ['talk2', '洋葱味还没盖住，就开始做菜了'],
    no_13: ['talk1', '没抹黄油，全粘锅上了'],
    lift_cleaner: ['talk1', '这么浓，倒下去锅都得化'],
    lift_can: ['talk1', '这壶空得能吹口哨'],
    '2_2': ['talk2', '叔叔，这下洗不成了，重来吧'],
    '3_2': ['talk1', '油都吹匀了，洗不成了，重来吧'],
    warn_lemon: ['talk1', '冷锅切柠檬，油化不开'],
    warn_wool: ['talk2', '叔叔，它还板着脸呢，搓不动'],
    warn_scraper: ['talk1', '慢着，印子还没搓松，刮不动'],
    warn_butter: ['talk2', '锅没洗完，还有味，黄油先别下'],
    warn_bread: ['talk1', '黄油还没抹，面包等会儿'],
    warn_meat: ['talk1', '黄油还没抹，肉先别下'],
    no_15: ['talk1', '肉饼还没上呢'],
    no_16: ['talk1', '肉饼翘着边，谁来坐一下'],
    no_17: ['talk2', '少了一片芝士，我数着呢'],
    no_6: ['talk1', '蒸汽忘开了，油还在里面'],
    lose: ['talk2', '闻着怪怪的，我还是不吃了'],
    lose2: ['talk1', '小朋友，这叫风味'],
    win: ['talk2', '好吃是好吃，不是以前那个味了'],
    win2: ['talk1', '秘方写在锅上，字呢'],
    win3: ['talk2', '我看见了，写着千万别洗锅'],
    win4: ['talk1', '那你咋不喊我'],
    win5: ['talk2', '你叫我别后悔，我没后悔'],
  },
  vain: {
    girl: ['talk2', '我等汉堡，别的不要'],
    shrimp: ['talk2', '它比我还大二十岁呢'],
    coin: ['talk1', '九八年找错的钱，原来在这'],
    secret: ['talk1', '祖上就传了这句，我也没找着'],
    after_10: { cook: { tissue: ['talk1', '脸上的不用擦，全掉锅里了'] } },
    before_15: { bun: 'no_15' },
    before_16: { bun: 'no_16' },
    cook: {
      burger: ['talk1', '我闻了三十年，给小朋友吧'],
      brought: ['talk1', '别冲我来，锅才是主角'],
    },
    cleaner: ['talk1', '这么浓，得灌进喷壶兑着使'],
    can: ['talk1', '喷壶空的，先灌点啥'],
    brought: ['talk1', '往铁板上使'],
  },
  tools: {
    ...CLEANERS,
    butter: ['icon:butter', '黄油'],
    bread: [BUN, '面包'],
    meat: [meat, '肉'],
    press: ['brick', '门口的砖'],
    cheese: ['icon:cheese-wedge', '芝士'],
  },
  places: { plate: '铁板', girl: '给女孩' },
  mixes: { spray: ['cleaner', 'can'], burger: ['bun', 'patty'] },
  last: 18,
  things: {
    bun: { what: BUN, at: [-150, -190], size: 130, behind: 14 },
    patty: { what: patty(false), at: [90, -190], size: 130, behind: 16, turns: { 17: patty(true) } },
  },
  page0: {
    cook: figure(cook, { at: [-185, -470], scale: 1.25 }),
    stall: group(
      {
        iron: picture(griddle),
        before_9b: picture(stains),
        before_5b: picture(grease),
        before_1: picture(crust),
      },
      { at: [-120, -500], scale: 0.8 },
    ),
    girl2: figure(girl, { at: [225, -620], scale: 1.4 }),
  },
  steps: [
    ...scrubbing('plate', WRONG, {
      1: ['talk1', '那块是我爷爷煎的，底下还有油'],
      2: ['talk1', '一瓶全倒了，喷壶干啥用的'],
      3: ['talk2', '叔叔，喷了口空气'],
      4: ['talk2', '冒泡了，黑的，叔叔你还看着'],
      5: ['talk1', '九八年的蛋，冷得跟铁板焊一块了'],
      6: ['talk1', '热乎了，锅巴还板着个脸'],
      7: ['talk2', '锅巴酸得脸都皱了，搓得动了'],
      8: ['talk1', '钢丝球秃了，印子还赖着'],
      9: ['talk2', '有只虾，三十年没人为它哭过'],
      10: ['talk1', '虾呀，我哭你，也哭我的三十年'],
      11: ['talk2', '别哭了，叔叔，想想海边'],
      12: ['talk1', '抹点椰子，闻着像放假'],
    }),
    { id: 13, takes: 'butter', onto: 'plate', works: 'rub', ends: CLEANING, says: ['talk1', '滋啦，这声音才对'] },
    { id: 14, takes: 'bread', onto: 'plate', ends: [13, ...CLEANING], says: ['talk2', '给我烤焦一点点'] },
    { id: 15, takes: 'meat', onto: 'plate', ends: [13, ...CLEANING], says: ['talk1', '趴好，哎，边翘了，谁来坐一下'] },
    { id: 16, takes: 'press', onto: 'plate', works: 'hit', after: 15, says: ['talk2', '压扁了，它说冷，想盖被子'] },
    { id: 17, takes: 'cheese', onto: 'plate', after: 16, says: ['talk1', '黄被子盖上，出汗了'] },
    { id: 18, takes: 'burger', onto: 'girl', tips: '拖动面包到肉饼，|拖动汉堡给女孩', says: ['talk2', '啊呜'] },
    {
      id: 31,
      takes: 'bun',
      onto: 'girl',
      ends: 18,
      atOnce: true,
      trap: WRONG,
      says: ['talk2', '光面包呀，我妈早上给过了'],
    },
    {
      id: 32,
      takes: 'patty',
      onto: 'girl',
      ends: 18,
      atOnce: true,
      trap: WRONG,
      says: ['talk2', '光肉呀，油都滴我鞋上了'],
    },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    sign: picture(drawProp('sign', { show: 'hamburger' }), { stands: [20, -130], size: 190 }),
    cook: figure(cook, { at: [-190, -215], scale: 0.9 }),
    // Her legs are behind the griddle: what lies there isn't for her.
    girl: figure(girl, {
      at: [225, -235],
      scale: 0.82,
      has: [shape([-120, 130], [120, 130], [120, 360], [-120, 360])],
    }),
    griddle: picture(griddle, { at: PLATE }),
    secret: group(
      {
        plank: picture(drawing(() => rect(-165, -30, 330, 60, '#6b3d2c', 10) + rect(-158, -23, 316, 46, '#9a5f3f', 7))),
        motto: words('祖传秘方，就在锅里', { letters: 30, color: '#ffe08a', rim: '#6b3d2c' }),
      },
      { at: [0, -352] },
    ),
    before_9: picture(stains, { at: PLATE }),
    before_5: picture(grease, { at: PLATE }),
    before_1: picture(crust, { at: PLATE }),
    from4to5: picture('foam', { at: PLATE, size: 480, tint: '#77707c', hidden }),
    from7to8: picture(shine, { at: PLATE, tint: '#e6f27a', hidden }),
    // It comes to light while the griddle is cleaned, and is scraped off; the butter takes it, where the scraper came too early.
    before_13b: group({
      from5to9: group(
        { recipe: words('千万别洗锅', { letters: 40, color: '#5a3b26' }, { at: [136, -186] }) },
        { hidden },
      ),
    }),
    from10to11: picture(shine, { at: PLATE, tint: '#f0d9ff', hidden }),
    before_13: group({ from5to8: picture(oldEgg, { at: [-60, -240], size: 96, hidden }) }),
    from9to11: group(
      {
        shrimp: picture('icon:shrimp', { at: [-90, -235], size: 74 }),
        coin: picture('icon:coin', { at: [60, -245], size: 50 }),
      },
      { hidden },
    ),
    from10to12: picture('stink', { at: [170, -150], size: 110, hidden, has: [smokes] }),
    from12to13: picture('sparkles', { at: [165, -250], size: 80, hidden }),
    after_13: picture(shine, { at: PLATE, hidden }),
    from6to12: picture('steam', { at: [-90, -110], size: 190, hidden, has: [smokes] }),
    switchBox: touched('lightSwitch', { at: [278, -285], size: 90 }),
    after_6: picture('lightSwitch', { at: [278, -285], size: 90, tint: '#9fe08a', hidden }),
    from15to16: picture(meat, { at: [90, -190], size: 110, hidden, has: [smokes] }),
    plate: area([600, 190], { at: PLATE }),
    burger: carried(
      undefined,
      { at: [0, -180], size: [150, 140], hidden },
      {
        before_17b: picture(burger(false), { size: 140 }),
        after_17b: picture(burger(true), { size: 140, hidden }),
      },
    ),
  },
});
