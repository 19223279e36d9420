// She only went down for her dinner, and was bitten. Plasters, antibiotics, handcuffs and a bag of blood bring her
// back, and she wants to know what she has eaten meanwhile. A zombie becomes his girlfriend again, dose by dose.

import { line, path, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

const bloodBag = drawing(
  () =>
    line('50,140 50,172', '#d62f45', 9) +
    rect(36, -6, 28, 24, '#b9a3b4', 8) +
    rect(0, 10, 100, 134, '#f6e9ee', 20, 'stroke="#b9a3b4" stroke-width="6"') +
    rect(10, 40, 80, 94, '#d62f45', 14) +
    rect(26, 58, 48, 54, '#ffffff', 8) +
    path('M50 64Q70 92 50 106Q30 92 50 64Z', '#d62f45'),
  () => ({ x: -4, y: -8, width: 108, height: 186 }),
);
/** From a zombie back to his girlfriend. */
const looks: readonly Look[] = [
  {
    has: {
      ti: { body: 'normal', skin: 'green' },
      yi: { wear: 'rags' },
      fa: { hair: 'tangled', color: 'brown' },
      ya: { look: 'fangs' },
      yan: { look: 'eyeBags' },
    },
  },
  { at: 6, has: { beng: { look: 'bandage' } } },
  { at: 36, has: { ya: 'none' } },
  { at: 52, has: { kao: { icon: 'draw:handcuffs', at: 'handLeft', size: 130, skin: 'green' } } },
  { at: 560, has: { ti: { body: 'normal', skin: 'pale' }, yi: { wear: 'pyjamas' }, kao: 'none' } },
  { at: 694, has: { fa: { hair: 'ponytail', color: 'brown' }, yan: 'none' } },
  {
    at: 1422,
    has: {
      ti: { body: 'normal', skin: 'fair' },
      yi: { wear: 'sundress', color: 'red' },
      beng: 'none',
      fa: { hair: 'wavy', color: 'brown' },
    },
  },
];
const woman = person('woman', {
  wears: 'nothing',
  hair: 'none',
  shoes: 'sneakers',
  shoeColor: 'red',
  mood: 'happy',
  slots: { he: { icon: 'takeout-box', at: 'handRight', size: 90, hidden: true } },
  acts: {
    at_open_2: { motion: 'haunt', mood: 'bored', shows: ['he'] },
    runs: { motion: 'haunt', mood: 'hungry' },
    at_won: { motion: 'lookAround', mood: 'shocked' },
    at_won_3: { motion: 'idle', mood: 'shy' },
    at_lost: { motion: 'eat', mood: 'hungry', shows: ['he'] },
    at_lost_2: { motion: 'haunt', mood: 'hungry' },
  },
});
/** The thing in his hand: the keyboard, or what she has left of it. */
const man = (icon: string, size: number) =>
  person('man', {
    mood: 'worried',
    slots: { jian: { icon, at: 'handLeft', size, z: 99 } },
    acts: { at_won_2: { motion: 'idle', mood: 'cry' }, at_lost: { motion: 'shake', mood: 'shocked' } },
  });

export default runScene({
  id: 28887,
  name: '女友快醒醒',
  title: '让女友清醒到1422',
  loses: { at: 'score' },
  view: {
    at: [0, -70],
    width: 740,
    of: {
      lou0: picture(backdrop('hallway')),
      runner9: figure(woman, { at: [-150, -480] }),
      nan0: figure(man('keyboard', 150), { at: [180, -480] }),
    },
  },
  levelType: '搞笑',
  sounds: { once_start: { sound: 'growl' }, bgm: { music: 'tense' } },
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-150, 50], who: ['runner1', 'runner3', 'runner2'] },
    talkNan: { at: [170, 35], who: ['nan', 'nan3', 'nan2'], tail: 'right' },
  },
  lines: {
    open: ['talkNan', '外面全是僵尸，你别下楼'],
    open_2: ['talkNv', '晚了，拿外卖时被咬了一口'],
    start: ['talkRun', '饿，饿，药给我，病毒拿开'],
    missed: ['', '漏了一样，她盯着你的胳膊看'],
    caught: ['', '病毒，她说味道像果冻'],
    nothing: ['talkRun', '没人管我，我先啃会儿门'],
    won: ['talkNv', '我醒了，我刚才吃啥了'],
    won_2: ['talkNan', '我的键盘，从A吃到Z，就剩个1'],
    won_3: ['talkNv', '怪不得，一肚子话想说'],
    lost: ['talkNan', '宝贝，你怎么连盒子都吃'],
    lost_2: ['talkNv', '盒子吃完了，你过来'],
  },
  runner: woman,
  looks,
  counts: 'icon:brain',
  from: 0,
  goal: 1422,
  reach: 90,
  unit: 1,
  good: {
    绷带: 'icon:adhesive-bandage',
    抗生素: 'icon:pill',
    手铐: 'handcuffs',
    血包: bloodBag,
  },
  bad: { 病毒: 'icon:microbe', 新病毒: 'icon:alien-monster' },
  calls: '女友',
  stages: [
    {
      falls: [3, 2],
      hint: '数学，数学好吃吗',
      right: ['*5', '', '*5', '乘五，嘴里没那么淡了'],
      wrong: ['+4', '', 4, '四，塞牙'],
    },
    {
      falls: [3, 3],
      hint: '好香，越香我越不想当人',
      right: ['工资条', 'icon:receipt', 18, '怎么少了八块，谁扣的'],
      wrong: ['脑花火锅', 'hotpot', -10, '就是这个味，别拉我'],
    },
    {
      falls: [3, 3],
      unit: 2,
      hint: '两个数，我想吃大的',
      right: ['*10', '', '*10', '一下好多，想起我叫啥了'],
      wrong: ['+99', '', 99, '九十九，还差一口'],
    },
    {
      falls: [3, 3],
      unit: 5,
      hint: '好困，谁来气气我',
      right: ['前男友的照片', 'photo', 165, '一看就气醒了'],
      wrong: ['摇篮曲', 'icon:musical-notes', -60, '好听，我先躺回棺材'],
    },
    {
      falls: [3, 2],
      unit: 5,
      hint: '我要躺下，除非有人按门铃',
      right: ['快递到了', 'icon:package', 165, '哪个快递，我买了八个'],
      wrong: ['明天上班', 'icon:briefcase', -60, '那我还是当僵尸吧'],
    },
    {
      falls: [3, 2],
      unit: 2,
      hint: '最后一口，加和乘你挑一个',
      right: ['*2', '', '*2', '翻了一倍，天怎么这么亮'],
      wrong: ['+600', '', 600, '六百，没吃饱，又想咬人了'],
    },
  ],
  road: endlessWay(
    ['#c9d6ea', '#9aa6bd', '#ffffff'],
    [
      picture('streetLamp', { stands: [-309, -6], scale: 0.6 }),
      picture('icon:bus-stop', { stands: [335, -260], size: 90 }),
      picture('tree', { stands: [-372, -340], scale: 0.6 }),
      picture('bench', { stands: [345, -586], scale: 0.6 }),
      picture('bin', { stands: [-345, -743], scale: 0.5 }),
    ],
  ),
  before: {
    lou: picture(backdrop('hallway')),
    before_open_2: group({
      mei: figure(
        person('woman', { wears: 'sundress', color: 'red', shoes: 'sneakers', hair: 'wavy', hairColor: 'brown' }),
        {
          at: [-150, -480],
        },
      ),
    }),
    after_open_2: group({ runner1: figure(woman, { at: [-150, -480] }) }, { hidden: true }),
    nan: figure(man('keyboard', 150), { at: [180, -480] }),
  },
  won: {
    jia: picture(backdrop('livingRoom')),
    runner2: figure(woman, { at: [-150, -480] }),
    nan2: figure(man('keycap-1', 80), { at: [180, -480] }),
  },
  lost: {
    lou3: picture(backdrop('hallway')),
    runner3: figure(woman, { at: [-150, -480] }),
    nan3: figure(man('keyboard', 150), { at: [180, -480] }),
  },
});
