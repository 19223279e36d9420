// A consort is back from the cold palace and gathers people against the empress, who has gathered hers. Then the music starts: one dancer was missing.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const hidden = true;
const ROBE = { color: 'plum', trim: 'gold', sash: 'gold' } as const;
const PLAIN = { color: 'grey', trim: 'white' } as const;
const dances = { motion: 'dance', mood: 'joy' } as const;
const FOLLOWS = { at_won_3: dances, at_won_4: dances, at_won_2: { motion: 'handsOnHips', mood: 'smug' } } as const;

const consort = person('consort', {
  hair: 'tangled',
  wears: 'nothing',
  slots: {
    yifu: { wear: 'raggedDress', color: 'grey' },
    zang: { look: 'dirty' },
  },
  acts: {
    at_start: { motion: 'handsOnHips', mood: 'smug' },
    at_over: { motion: 'point', mood: 'smug' },
    at_won: { motion: 'crossArms', mood: 'smug' },
    at_won_2: { motion: 'handsOnHips', mood: 'angry' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_won_4: dances,
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'cry', mood: 'cry' },
  },
});
const empress = person('empress', {
  acts: {
    at_won: { motion: 'point', mood: 'smug' },
    at_won_3: { motion: 'wave', mood: 'joy' },
    at_won_4: dances,
    at_lost: { motion: 'laugh', mood: 'joy' },
  },
});
const maid = person('servant', { acts: FOLLOWS });
const guard = person('scholar', {
  color: 'wine',
  slots: { mao: { icon: 'draw:spear', at: 'handRight', size: 260 } },
  acts: FOLLOWS,
});
const runner = person('scholar', {
  color: 'orange',
  slots: { cai: { icon: 'steaming-bowl', at: 'handLeft', size: 90 } },
  acts: FOLLOWS,
});
const dowager = person('oldWoman', {
  hair: 'palace',
  hairColor: 'grey',
  wears: 'palace',
  color: 'gold',
  acts: FOLLOWS,
});
const emperor = person('emperor', { acts: { at_won_4: { motion: 'pray', mood: 'shy' } } });

export default dressUpScene({
  id: 27620,
  name: '贵妃回宫了',
  title: '打扮好，带人见皇后',
  levelType: '搞笑',
  view: {
    at: [0, -150],
    width: 700,
    of: {
      palace0: picture(backdrop('palace')),
      nv0: figure(consort, { at: [-140, -560] }),
      hou0: figure(empress, { at: [140, -560] }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    tai_talk: { at: [270, -60], tail: 'right', voice: 'oldWoman' },
    nv_talk2: { at: [-210, 10], voice: 'woman' },
    hou_talk: { at: [210, 10], tail: 'right', voice: 'woman', mood: 'happy' },
    di_talk: { at: [20, 245], voice: 'man' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '冷宫待了三年，本宫回来了'],
    over: ['nv_talk', '人齐了，找皇后去'],
    won: ['hou_talk', '贵妃，你可算回来了'],
    won_2: ['nv_talk2', '少废话，我的人都在这'],
    won_3: ['hou_talk', '正好，广场舞就缺你领头'],
    won_4: ['di_talk', '朕能站前排不'],
    lost: ['hou_talk', '妹妹带来的，都是我的人'],
    lost_2: ['nv_talk2', '怪不得都不要工钱'],
    nothing: ['nv_talk', '站中间，谁也不得罪，谁也不来'],
  },
  steps: [
    {
      asks: '头发能孵蛋了，进宫得梳好',
      hides: ['hair'],
      left: ['蘑菇头', 'head', '宫门口让我买票参观', { hair: 'bob', color: 'black' }],
      right: ['旗头', 'head', '头一抬，气势就回来了', { hair: 'palace', color: 'black' }],
      answer: 'right',
    },
    {
      asks: '脸上还有冷宫的灰',
      hides: ['zang'],
      left: ['胭脂', 'compact', '三年没擦，手都生了', { look: 'makeup' }],
      right: ['锅底灰', 'pot', '更凶了，侍卫不让进', { look: 'dirty' }],
      answer: 'left',
    },
    {
      asks: '穿这身去，只能领粥',
      hides: ['yifu'],
      left: ['紫金宫装', outfit('palace', ROBE), '三年前的，扣子居然还扣得上', { wear: 'palace', ...ROBE }],
      right: ['素衣', outfit('palace', PLAIN), '太后以为我来化缘', { wear: 'palace', ...PLAIN }],
      answer: 'left',
    },
    {
      asks: '吵架得有个嗓门大的',
      left: ['画师', 'icon:artist-palette', '他只会默默画我输'],
      right: ['宫女小翠', 'icon:loudspeaker', '她喊一声开饭，三个宫都跑来'],
      answer: 'right',
    },
    {
      asks: '还得有个力气大的',
      left: ['御前侍卫', 'dumbbell', '宫门口的石狮子，他抱走过'],
      right: ['秀才', 'icon:books', '扶着书才站得住'],
      answer: 'left',
    },
    {
      asks: '报信的，腿脚得快',
      left: ['老太医', 'icon:mortar-board', '他还没到，病人就好了'],
      right: ['送菜的', 'icon:steaming-bowl', '菜还冒烟，人已经回来了'],
      answer: 'right',
    },
    {
      asks: '皇上赏了个盒子，双击左边打开看看',
      left: ['锦盒', 'gift', '不打开，谁知道赏了啥'],
      right: ['圣旨', 'scrollPainting', '就写了俩字，知道了'],
      third: ['大喇叭', 'loudspeaker', '这么响，皇上想让我吵赢'],
      opening: 'double',
      answer: 'third',
    },
    {
      asks: '右边帘子后面，好像坐着个大人物',
      left: ['太后的猫', 'icon:cat', '给条鱼，它就跟皇后走了'],
      right: ['帘子', 'curtains', '光带个帘子去，能挡风'],
      third: ['太后', 'icon:old-woman', ['tai_talk', '哀家早就想活动活动了']],
      opening: 'tapRight',
      tip: '点击帘子',
      answer: 'third',
    },
  ],
  s1: {
    gate: picture(backdrop('ancientStreet')),
    after_8_0: figure(dowager, { at: [290, -430], scale: 0.7, hidden }),
    after_6_2: figure(runner, { at: [-160, -420], scale: 0.66, hidden }),
    after_5_1: figure(guard, { at: [165, -450], scale: 0.72, hidden }),
    after_4_2: figure(maid, { at: [-285, -470], scale: 0.76, hidden }),
    nv: figure(consort, { at: [0, -540] }),
  },
  s2: {
    palace: picture(backdrop('palace')),
    di: figure(emperor, { at: [0, -190], scale: 0.7 }),
    w1: figure(dowager, { at: [-110, -400], scale: 0.7 }),
    w2: figure(runner, { at: [-300, -400], scale: 0.7 }),
    h1: figure(person('eunuch', { acts: FOLLOWS }), { at: [110, -400], scale: 0.7 }),
    h2: figure(person('official', { acts: FOLLOWS }), { at: [300, -400], scale: 0.7 }),
    w3: figure(guard, { at: [-310, -580], scale: 0.84 }),
    h3: figure(maid, { at: [310, -580], scale: 0.84 }),
    hou: figure(empress, { at: [150, -600], scale: 0.95 }),
    jiesuan_nv: figure(consort, { at: [-150, -600], scale: 0.95 }),
  },
});
