// It has rained for a month, and the baby has no dry trousers left. His mother runs after the sun.

import { rect } from '../../../art/draw.ts';
import { byItself, drawing, drawUi, outfit, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  cover,
  figure,
  picture,
  SHOWS_COUNT,
  shape,
  words,
} from '../../../workshop/kit/index.ts';
import { speedGateScene } from './speedGate.scene.ts';

const mother = (view: 'side' | 'front') =>
  person('mother', {
    view,
    slots: {
      faguang: { icon: 'draw:rays', at: 'behind', size: 620, hidden: true },
      chibang: { look: 'wings', color: 'yellow', hidden: true },
      guo: { icon: 'draw:pan', at: 'behind', size: 330, hidden: true },
      yifu1: { look: 'cape', color: 'sky', hidden: true },
      yifu2: { wear: 'raincoat', color: 'yellow', hidden: true },
      xie1: { shoes: 'sneakers', color: 'red', hidden: true },
      xie2: { shoes: 'boots', color: 'green', hidden: true },
      biaoqing2: { face: 'joy', hidden: true },
      biaoqing1: { face: 'cry', hidden: true },
      maozi2: { icon: 'sunflower', at: 'head', size: 150, hidden: true },
      maozi1: { look: 'strawHat', hidden: true },
      cong: { icon: 'draw:springOnion', at: 'handLeft', size: 120, hidden: true },
      shikuai: { icon: 'rock', at: 'handRight', size: 130, hidden: true },
    },
    acts: { animation: 'run', rest: 'handsOnHips', worry: { motion: 'think', mood: 'worried' } },
  });
const [small, large] = [mother('side'), mother('front')];
const baby = person('baby', { mood: 'sad', acts: { animation2: { motion: 'cry', mood: 'cry' } } });
const happyBaby = person('baby', { mood: 'shy', wears: 'shorts', color: 'green', shoes: 'none' });

const lane = drawing(
  () => rect(0, 0, 900, 66, '#ecd9ae', 12),
  () => ({ x: 0, y: 0, width: 900, height: 66 }),
);
const wet = component('NodeAnimation', { motion: 'float' });
const rope = drawing(
  () => rect(0, 0, 750, 7, '#8a6f5c'),
  () => ({ x: 0, y: 0, width: 750, height: 7 }),
);
const line = (y: number) => ({
  rope: picture(rope, { at: [0, y + 48] }),
  ...Object.fromEntries(
    [-250, -90, 70, 230].map((x, i) => [`shorts${i}`, picture('icon:shorts', { at: [x, y], size: 120, has: [wet] })]),
  ),
});

export default speedGateScene({
  id: 29346,
  name: '追着太阳跑',
  title: '追上太阳晒裤子',
  levelType: '动脑',
  view: { at: [0, 110], width: 740 },
  calls: '妈妈',
  bubbles: {
    talkBaby: { at: [205, -150], who: 'baby', tail: 'right', mood: 'cry' },
    talkMum: { at: [-235, 130], who: 'mumAtHome' },
    talkRun: { at: [185, -225], who: 'mainSk2', tail: 'right' },
    talkHome: { at: [205, -160], who: ['babyLost', 'babyWon'], tail: 'right' },
  },
  lines: {
    start: ['talkBaby', '妈妈，我一条干裤子都没了'],
    start1: ['talkMum', '太阳要下山了，我去追'],
    start2: ['talkRun', '撞到哪个，就拿哪个'],
    '1_1': ['talkRun', '床单披上，顺便也晒了'],
    '1_2': ['talkRun', '雨衣一穿，天又下雨了'],
    '2_1': ['talkRun', '小时候的跑鞋，就是挤脚'],
    '2_2': ['talkRun', '雨靴里还养着一条鱼'],
    '3_1': ['talkRun', '跟隔壁的鸡借的，明天还'],
    '3_2': ['talkRun', '背上锅，全小区的事都怪我'],
    '4_1': ['talkRun', '笑一个，太阳以为我们认识'],
    '4_2': ['talkRun', '一哭，裤子又湿了'],
    '5_1': ['talkRun', '向日葵带路，比导航准'],
    '5_2': ['talkRun', '戴草帽追太阳，它问我啥意思'],
    '6_1': ['talkRun', '啥都不拿，跑得真快'],
    '6_2': ['talkRun', '搬起石头，脚有点慌'],
    '7_1': ['talkRun', '穿过菜市场，顺手买了把葱'],
    '7_2': ['talkRun', '司机说，太阳那站不停'],
    '8_1': ['talkRun', '太阳停下系鞋带，伸手就够得着'],
    '8_2': ['talkRun', '一觉醒来，太阳下班了'],
    '9_1': ['talkRun', '吃了口冰棍，天下雪了'],
    '9_2': ['talkRun', '吹风机把云都吹回来了'],
    '9_3': ['talkRun', '抓到了，有点烫手'],
    win: ['talkHome', '裤子干了，可我又尿了'],
    lose: ['talkHome', '妈妈别追了，裤子我坐干了'],
  },
  steps: [
    { right: ['床单', 'quilt'], wrong: ['雨衣', outfit('raincoat', { color: 'yellow' })] },
    { right: ['跑鞋', byItself({ shoes: 'sneakers', color: 'red' })], wrong: ['雨靴', 'rainBoots'] },
    { right: ['翅膀', byItself({ look: 'wings', color: 'yellow' })], wrong: ['铁锅', 'pan'] },
    { right: ['笑一个', 'icon:grinning-face-with-smiling-eyes'], wrong: ['哭一场', 'icon:crying-face'] },
    { right: ['向日葵', 'icon:sunflower'], wrong: ['草帽', 'strawHat'] },
    { right: ['空手', 'icon:palms-up-together'], wrong: ['石头', 'boulder'] },
    { right: ['抄近路', 'stall'], wrong: ['等公交', 'icon:bus-stop'] },
    { right: ['喊太阳', 'icon:loudspeaker'], wrong: ['睡一觉', 'icon:bed'] },
    { right: ['冰棍', 'popsicle'], wrong: ['吹风机', 'hairDryer'], tip: '拖动太阳给妈妈' },
  ],
  opening: {
    roof: picture(backdrop('rooftop', 'evening')),
    rain: picture('rain', { at: [0, 150], size: 700, opacity: 180 }),
    ...line(190),
    mumAtHome: figure(large, { at: [-235, -400], starts: 'worry' }),
    baby: figure(baby, { at: [-600, -440], hidden: true }),
  },
  ground: {
    meadow: picture(backdrop('meadow')),
    farAway: picture('cloud', { at: [225, 480], size: 300 }),
    lane1: picture(lane, { at: [0, 30] }),
    lane2: picture(lane, { at: [0, -210] }),
  },
  scenery: [
    picture('tree', { stands: [-259, 190], scale: 0.5 }),
    picture('icon:house', { stands: [40, 100], size: 150 }),
    picture('fence', { stands: [260, 118], scale: 0.5 }),
    picture('tree', { stands: [470, 175], scale: 0.6 }),
    picture('streetLamp', { stands: [725, 192], scale: 0.45 }),
    picture('stone', { stands: [-120, -76], scale: 0.4 }),
    picture('grass', { stands: [330, -94], scale: 0.5 }),
    picture('bamboo', { stands: [600, -9], scale: 0.4 }),
  ],
  runner: { mainSk: figure(small, { scale: 0.45 }) },
  touched: {
    // Both of her: the one who runs, and the one below.
    roleCheckArea: area([230, 460], {
      at: [-250, 10],
      through: true,
      has: [shape([-125, 230], [120, 230], [120, -270], [625, -270], [625, -677], [-125, -677])],
    }),
    moveSunBox: picture('icon:sun-with-face', { at: [-20, 335], size: 140, hidden: true }),
  },
  beside: {
    bg2: cover({ opacity: 110, hidden: true, through: true }),
    moon: picture('icon:full-moon-face', { at: [150, 335], size: 130, hidden: true }),
    xue: picture('snow', { at: [0, 60], size: 720, hidden: true, through: true }),
    feng: picture('wind', { at: [0, 60], size: 600, hidden: true, through: true }),
    panel: picture(drawUi('panel', 730, 400), { at: [0, -470] }),
    trousers: picture('icon:shorts', { at: [-150, -410], size: 170 }),
    moveTrousers: picture('icon:shorts', { at: [-150, -410], size: 170, hidden: true }),
    scoreLabel: words('', { letters: 40 }, { at: [-150, -560], size: [380, 60], has: SHOWS_COUNT }),
    mainSk2: figure(large, { at: [195, -655], scale: 0.7 }),
  },
  won: {
    sunnyRoof: picture(backdrop('rooftop')),
    ...line(190),
    mumWon: figure(large, { at: [-235, -400], starts: 'rest' }),
    babyWon: figure(happyBaby, { at: [205, -430] }),
    puddle: picture('puddle', { stands: [205, -450], size: 200 }),
  },
  lost: {
    darkRoof: picture(backdrop('rooftop', 'night')),
    mumLost: figure(large, { at: [-235, -400], starts: 'worry' }),
    babyLost: figure(happyBaby, { at: [205, -430] }),
  },
});
