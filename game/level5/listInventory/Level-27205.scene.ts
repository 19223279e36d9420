// A burger stall is famous for its taste of thirty years. Then somebody cleans the griddle.

import { dot, line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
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
const shine = blots('#f7e08a', 9, 14);
const bun = (top: boolean) =>
  drawing(() =>
    top
      ? rect(-62, -50, 124, 50, '#e8a350', 26) +
        [-30, 0, 28].map((x, i) => dot(x, -32 + (i % 2) * 8, 5, '#fff1c9')).join('')
      : rect(-62, -24, 124, 24, '#e8a350', 10),
  );
const smokes = component('NodeAnimation', { motion: 'float', size: 10, seconds: 1.4 });

const cook = person('chef', {
  mood: 'happy',
  acts: {
    while_each: { motion: 'still', mood: 'worried' },
    at_18: { motion: 'give', mood: 'joy' },
    at_win2: { motion: 'cry', mood: 'cry' },
  },
});
const girl = person('girl', {
  hair: 'twinTails',
  mood: 'hungry',
  slots: { after_18: { icon: 'hamburger', at: 'handRight', size: 110, hidden } },
  acts: {
    while_each: { motion: 'still', mood: 'bored' },
    at_18: { motion: 'eat', mood: 'happy' },
    at_win: { motion: 'think', mood: 'neutral' },
  },
});

export default toolJobScene({
  id: 27205,
  name: '铁板上的汉堡',
  title: '洗干净铁板，做个汉堡',
  levelType: '动脑',
  view: { at: [0, 10], width: 750 },
  bubbles: {
    talk1: { at: [-195, 225], voice: 'man' },
    talk2: { at: [215, 130], tail: 'right', voice: 'girl' },
  },
  lines: {
    not_7: ['talk1', '干刮伤锅，先开蒸汽'],
    not_14: ['talk1', '没抹油，面包会粘住'],
    not_21: ['talk1', '盖子最后盖，里面还空着'],
    start: ['talk1', '三十年老味道，全城就这一口'],
    start2: ['talk2', '叔叔，你的锅三十年没洗吧'],
    no_1: ['talk1', '这层锅巴比我儿子还大'],
    no_4: ['talk2', '硬的铲了，油还没喷呢'],
    no_12: ['talk2', '还没洗完就做，我看得见'],
    no_15: ['talk1', '肉饼还没上呢'],
    no_5: ['talk1', '油都化了，先擦掉'],
    no_7: ['talk1', '蒸软了，该刮了'],
    no_8: ['talk1', '还有黑印，得使劲蹭'],
    no_9: ['talk2', '还有股油味，来点酸的'],
    no_13: ['talk1', '铁板还没抹油呢'],
    no_14: ['talk1', '底下没面包，肉饼躺哪'],
    no_16: ['talk1', '肉饼翘边了，找个重的压压'],
    no_17: ['talk2', '少了一片芝士'],
    no_19: ['talk2', '还没放菜呢，我妈会问'],
    no_21: ['talk1', '面包盖还没盖上'],
    no_20: ['talk1', '喷壶是空的，先灌清洁剂'],
    win: ['talk2', '好吃是好吃，不是以前那个味了'],
    win2: ['talk1', '锅巴呢，谁把我的秘方倒了'],
  },
  vain: {
    cleaner: ['talk1', '直接倒太费，灌进喷壶'],
    can: ['talk2', '叔叔，喷壶是空的'],
    girl: ['talk2', '我等汉堡，别的不要'],
    cook: ['talk1', '我不用洗，我是新的'],
    else: ['talk1', '往铁板上使'],
  },
  tools: {
    shovel: ['spatula', '铲子'],
    cleaner: ['detergent', '清洁剂'],
    can: [drawProp('sprayBottle', { color: '#cfd6e2' }), '空喷壶'],
    spray: [drawProp('sprayBottle', { on: 1 }), '清洁喷壶'],
    rag: ['rag', '抹布'],
    scraper: ['scraper', '刮板'],
    wool: ['wool', '钢丝球'],
    vinegar: ['sauceBottle', '白醋'],
    tissue: ['icon:roll-of-paper', '纸巾'],
  },
  tools2: {
    butter: ['icon:butter', '黄油'],
    bread: [bun(false), '面包底'],
    meat: ['braisedMeat', '肉饼'],
    brick: ['brick', '压肉砖'],
    cheese: ['icon:cheese-wedge', '芝士'],
    greens: ['icon:leafy-green', '生菜'],
    top: [bun(true), '面包盖'],
  },
  places: { plate: '铁板', girl: '给女孩' },
  mixes: { spray: ['cleaner', 'can'] },
  steps: [
    { id: 1, takes: 'shovel', onto: 'plate', works: 'rub', says: ['talk1', '慢点，那块是我爷爷煎的'] },
    {
      id: 4,
      takes: 'spray',
      onto: 'plate',
      works: 'dab',
      after: 1,
      tips: '拖动清洁剂到空喷壶，拖动清洁喷壶到铁板',
      says: ['talk2', '冒泡了，泡是黑的'],
    },
    { id: 5, takes: 'rag', onto: 'plate', works: 'rub', after: 4, says: ['talk1', '一九九八年的蛋，我找了它好久'] },
    { id: 6, of: 'switchBox', by: 'tap', after: 5, tips: '点击蒸汽开关', says: ['talk1', '开了蒸汽，跟桑拿一样'] },
    { id: 7, takes: 'scraper', onto: 'plate', works: 'rub', after: 6, says: ['talk2', '刮出来半只虾，还有一枚硬币'] },
    { id: 8, takes: 'wool', onto: 'plate', works: 'rub', after: 7, says: ['talk1', '原来铁板是银的呀'] },
    { id: 9, takes: 'vinegar', onto: 'plate', works: 'pour', after: 8, says: ['talk2', '酸的，闻着更饿了'] },
    { id: 12, takes: 'tissue', onto: 'plate', works: 'rub', after: 9, says: ['talk1', '亮得能照人，我帽子戴歪了'] },
    { id: 13, takes: 'butter', onto: 'plate', works: 'rub', chapter: 2, says: ['talk1', '滋啦，这声音才对'] },
    { id: 14, takes: 'bread', onto: 'plate', chapter: 2, after: 13, says: ['talk2', '给我烤焦一点点'] },
    { id: 15, takes: 'meat', onto: 'plate', chapter: 2, after: 14, says: ['talk1', '肉饼趴好，别缩'] },
    {
      id: 16,
      takes: 'brick',
      onto: 'plate',
      works: 'hit',
      chapter: 2,
      after: 15,
      says: ['talk2', '叔叔，你家用砖做饭'],
    },
    { id: 17, takes: 'cheese', onto: 'plate', chapter: 2, after: 16, says: ['talk1', '盖上被子，出汗了'] },
    { id: 19, takes: 'greens', onto: 'plate', chapter: 2, after: 17, says: ['talk2', '菜可以不放的，真的'] },
    { id: 21, takes: 'top', onto: 'plate', chapter: 2, after: 19, says: ['talk1', '齐了，给小朋友端过去'] },
    { id: 18, takes: 'burger', onto: 'girl', chapter: 2, after: 21, tips: '拖动汉堡给女孩', says: ['talk2', '啊呜'] },
    {
      id: 31,
      trap: true,
      takes: 'bread',
      onto: 'girl',
      chapter: 2,
      errorTips: '您已游戏失败，汉堡没做好不能给女孩',
      says: ['talk2', '光面包呀，我妈早上给过了'],
    },
    {
      id: 32,
      trap: true,
      takes: 'meat',
      onto: 'girl',
      chapter: 2,
      errorTips: '您已游戏失败，汉堡没做好不能给女孩',
      says: ['talk2', '生的，它还在看我'],
    },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    sign: picture(drawProp('sign', { show: 'hamburger' }), { stands: [20, -130], size: 190 }),
    cook: figure(cook, { at: [-190, -215], scale: 0.9 }),
    girl: figure(girl, { at: [225, -235], scale: 0.82 }),
    griddle: picture(griddle, { at: PLATE }),
    before_5: picture(grease, { at: PLATE }),
    before_1: picture(crust, { at: PLATE }),
    from4to5: picture('foam', { at: PLATE, size: 480, hidden }),
    from7to12: picture(grease, { at: PLATE, opacity: 90, hidden }),
    after_12: picture('sparkles', { at: [190, -190], size: 110, hidden }),
    after_13: picture(shine, { at: PLATE, hidden }),
    from6to12: picture('steam', { at: [-40, -110], size: 190, hidden, has: [smokes] }),
    switchBox: picture('lightSwitch', { at: [278, -285], size: 78 }, { click: area([0, 0]) }),
    raw: group({
      from14to21: picture(bun(false), { stands: [0, -230], hidden }),
      from15to21: picture('braisedMeat', { stands: [0, -216], size: 118, hidden }),
      from17to21: picture('icon:cheese-wedge', { stands: [4, -180], size: 84, hidden }),
      from19to21: picture('icon:leafy-green', { stands: [0, -160], size: 90, hidden }),
      from15to17: picture('smoke', { at: [60, -100], size: 90, hidden, has: [smokes] }),
    }),
    plate: area([600, 190], { at: PLATE }),
    burger: picture('icon:hamburger', { at: [0, -180], size: 150, hidden }, { move: area([0, 0]) }),
  },
});
