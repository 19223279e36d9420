// A turtle and a fish live on the coins that people throw into a wishing well. Both become human, go to work, and throw one in.

import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
/** On their way down. */
const COINS = Array.from({ length: 10 }, (_, i) => [(i - 4.5) * 66, 30 + ((i * 97) % 230)] as const);
const turtle = animal('turtle', {
  slots: { jing: { look: 'sunglasses', hidden }, suit: { wear: 'suit', hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'happy', mood: 'smug' },
    animation3: { motion: 'sleep', mood: 'asleep' },
  },
});
const fish = animal('fish', {
  slots: { jiafa: { hair: 'bob', color: 'chestnut', hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'idle', mood: 'joy' },
    animation3: { motion: 'float', mood: 'smug' },
  },
});

const dirtyWater = drawing(
  () => drawProp('glassOfWater').svg().replaceAll('#8fd6f7', '#9a7b4f').replaceAll('#c7ebfb', '#b39463'),
  () => drawProp('glassOfWater').box(),
);

const manySushi = collage(['icon:sushi', -28, -24, 64], ['icon:sushi', 28, -24, 64], ['icon:sushi', 0, 24, 64]);

export default upgradeContest({
  id: 27154,
  name: '乌龟和鱼都在卷',
  title: '给乌龟和鱼各花5块',
  levelType: '动脑',
  view: { at: [0, -110], width: 740 },
  wants: 5,
  props: { what: 'icon:coin' },
  sides: {
    left: { who: '乌龟', button: '乌龟变人', errorTips: '您已游戏失败，乌龟这边硬币花多了' },
    right: { who: '鱼', button: '鱼变人', errorTips: '您已游戏失败，鱼这边硬币花多了' },
  },
  bubbles: {
    gui_talk: { at: [-190, 190], who: ['gui0', 'fangdong', 'guiren', 'gui'], voice: 'oldMan' },
    yu_talk: { at: [190, 190], who: ['fupo', 'yuren', 'yu'], tail: 'right', voice: 'girl' },
  },
  vain: {
    pangxie: ['gui_talk', '那是租客，别给他装修'],
    bao: ['yu_talk', '有人变完人扔的，说再也不背了'],
    zhong: ['gui_talk', '八点一到它就叫，谁扔下来的'],
    gui: ['gui_talk', '我不急，我什么时候急过'],
    yu: ['yu_talk', '你刚才说啥，我忘了'],
  },
  lines: {
    wish_2: ['gui_talk', '我的床老往上长，醒来在水面'],
    wish_3: ['gui_talk', '我家一开门，嘭的一声'],
    wish_4: ['gui_talk', '我嘴都吃绿了'],
    wish_6: ['gui_talk', '都换新了，就剩个八十年的没换'],
    wish_7: ['yu_talk', '一转身，尾巴抽自己一嘴巴'],
    wish_8: ['yu_talk', '今天的水，是咖啡味的'],
    wish_10: ['yu_talk', '天天嗑这个，又没电影看'],
    wish_11: ['yu_talk', '还有个旧的，我在镜子里见过'],
    '10001': ['gui_talk', '有人扔十块求变回鱼，咱平分了变人'],
    wish_5: ['gui_talk', '晒个壳还得看天，谁来管管天'],
    wish_9: ['yu_talk', '我吐了点啥，好像飘隔壁去了'],
    ready: ['gui_talk', '钱花光了，该变人了'],
    won_left: ['gui_talk', '成了，变了人还是得迟到'],
    won_right: ['yu_talk', '我变成人了，我来干嘛的'],
    few_left: ['gui_talk', '钱不够，我再当八十年乌龟'],
    few_right: ['yu_talk', '没变成呀，刚才我要变啥来着'],
    lost_left: ['gui_talk', '变人了，班不上，我收房租'],
    lost_right: ['yu_talk', '我变成富婆了，钱放哪儿来着'],
    win: ['gui_talk', '上班太累了，想缩回壳里'],
    win2: ['yu_talk', '扔块钱许个愿，让我变回鱼'],
  },
  steps: [
    { id: 2, side: 'left', betters: 'grass', tips: '拖动硬币到水草', says: ['gui_talk', '坐上这个，壳都不想背了'] },
    {
      id: 3,
      side: 'left',
      betters: 'yilaguan',
      tips: '拖动硬币到易拉罐',
      says: ['gui_talk', '以前住罐头，一翻身全塘都醒'],
    },
    { id: 4, side: 'left', betters: 'cai', tips: '拖动硬币到青菜', says: ['gui_talk', '吃了八十年素，总算开荤了'] },
    { id: 5, side: 'left', betters: 'sun', tips: '拖动硬币到太阳', says: ['gui_talk', '晒壳不用看天气了'] },
    { id: 6, side: 'left', betters: 'gui', tips: '拖动硬币给乌龟', says: ['gui_talk', '穿成这样，走得慢叫稳重'] },
    { id: 7, side: 'right', betters: 'shuipen', tips: '拖动硬币到脸盆', says: ['yu_talk', '地方大了，终于能掉头了'] },
    {
      id: 8,
      side: 'right',
      betters: 'zangshui',
      tips: '拖动硬币到脏水',
      says: ['yu_talk', '这么清，我都舍不得吐泡泡'],
    },
    {
      id: 9,
      side: 'right',
      betters: 'qipao',
      tips: '拖动硬币到气泡',
      says: ['yu_talk', '吐了半辈子泡泡，今天喝带泡的'],
    },
    {
      id: 10,
      side: 'right',
      betters: 'fish_food',
      tips: '拖动硬币到鱼食',
      says: ['yu_talk', '这寿司好眼熟，是我二姨吗'],
    },
    { id: 11, side: 'right', betters: 'yu', tips: '拖动硬币给鱼', says: ['yu_talk', '有了头发，谁还看得出我是鱼'] },
  ],
  game: { water: picture(backdrop('underwater'), { at: [0, 110] }) },
  left: {
    sun: looks(116, [-312, 95], 'icon:sun', 'heater', 'icon:volcano'),
    gui: figure(turtle, { at: [-190, -150], scale: 0.86 }),
    grass: looks(150, [-285, -215], 'grass', 'sofa', 'throne'),
    yilaguan: looks(140, [-90, -215], 'can', 'icon:house', 'icon:castle'),
    pangxie: picture('icon:crab', { at: [-318, -372], size: 84 }),
    zhong: picture('icon:alarm-clock', { at: [-72, -372], size: 80, angle: -18 }),
    cai: looks(140, [-190, -370], 'greens', 'icon:pizza', 'roastChicken'),
  },
  right: {
    yu: figure(fish, { at: [190, -120], scale: 0.9 }),
    shuipen: looks(160, [95, -215], 'basin', 'bathtub', 'icon:fountain'),
    zangshui: looks(140, [290, -215], dirtyWater, 'waterDispenser', 'icon:sake'),
    // Somebody has been human before them.
    bao: picture('icon:briefcase', { at: [110, -375], size: 92, angle: 14 }),
    qipao: looks(104, [-66, 130], 'bubbles', 'icon:cup-with-straw', 'icon:bottle-with-popping-cork'),
    fish_food: looks(120, [285, -370], 'seeds', 'icon:sushi', manySushi),
  },
  ends: {
    win_left: {
      guiren: figure(
        person('clerk', {
          slots: { ke: { look: 'shell' }, zhong: { icon: 'alarm-clock', at: 'handLeft', size: 100, hidden } },
          acts: { animation2: { pose: 'kneel', mood: 'sleepy' } },
        }),
        {
          at: [-190, -430],
          scale: 1.1,
        },
      ),
    },
    win_right: {
      yuren: figure(
        person('woman', {
          mood: 'shocked',
          slots: {
            bi: { icon: 'coin', at: 'handRight', size: 80, hidden },
            bao: { icon: 'briefcase', at: 'handLeft', size: 120, hidden },
          },
          acts: { animation2: { motion: 'pray', mood: 'worried' } },
        }),
        { at: [190, -430], scale: 1.1 },
      ),
    },
    fail_left: {
      fangdong: figure(
        person('clerk', {
          mood: 'smug',
          slots: {
            ke: { look: 'shell' },
            mao: { look: 'topHat' },
            qian: { icon: 'money-bag', at: 'handRight', size: 110 },
          },
        }),
        { at: [-190, -430], scale: 1.1 },
      ),
    },
    fail_right: {
      fupo: figure(
        person('woman', {
          mood: 'smug',
          slots: { jing: { look: 'sunglasses' }, qian: { icon: 'money-bag', at: 'handRight', size: 110 } },
        }),
        { at: [190, -430], scale: 1.1 },
      ),
    },
  },
  boxes: {
    scene1: group({
      sand: ground('#f1dfb5', { at: [0, -840], size: [760, 140] }), // lower down than the water reaches on long phones
      chi: picture(backdrop('underwater'), { at: [0, 110] }),
      gui0: figure(turtle, { at: [-190, -330], scale: 1.1 }),
      yu0: figure(fish, { at: [190, -300], scale: 1.1 }),
      bi: group(
        Object.fromEntries(COINS.map((at, i) => [`bi${i}`, picture('icon:coin', { at, size: 76, angle: i * 40 })])),
        { has: [component('NodeAnimation', { motion: 'float', size: 12, seconds: 2 })] },
      ),
    }),
  },
});
