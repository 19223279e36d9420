// One mosquito, and she wants to sleep. She arms herself, and looks for friends who eat mosquitoes and are not related to it.

import { moving, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from './dressUp.scene.ts';

const DRESS = { color: 'pink', neck: 'strap', length: 0.45, flare: 16 } as const;

const girl = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'shorts',
  color: 'sky',
  shoes: 'none',
  slots: { beixin: { wear: 'top', color: 'white', sleeve: 'none', neck: 'strap' } },
  acts: {
    at_start: { motion: 'scared', mood: 'angry' },
    at_start_2: { motion: 'shout', mood: 'angry' },
    at_over: { motion: 'attack', mood: 'angry' },
    at_won: { motion: 'clap', mood: 'smug' },
    at_won_2: { motion: 'sleep', mood: 'sleepy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'coverEars', mood: 'cry' },
  },
});
const mosquito = moving(
  { wen: 'icon:mosquito' },
  { animation: 'float', at_won: 'spin', at_won_2: 'vanish', at_lost: 'beat' },
);
const floats = (seconds: number) => ({ has: [component('NodeAnimation', { motion: 'float', size: 9, seconds })] });
const friend = (icon: 'frog' | 'bat' | 'lizard' | 'spider' | 'person-vampire' | 'honeybee' | 'fly' | 'cockroach') =>
  `icon:${icon}` as const;

export default dressUpScene({
  id: 27767,
  name: '选对队友再开打',
  title: '跟蚊子决一死战',
  levelType: '搞笑',
  sounds: { bgm: { music: 'tense' } },
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    wen_talk: { at: [275, -150], tail: 'right', voice: 'girl', mood: 'angry' },
    nv_talk2: { at: [-150, 10], voice: 'woman' },
    wen_talk2: { at: [215, -60], tail: 'right', voice: 'girl', mood: 'angry' },
    all_talk: { at: [200, 150], tail: 'right', voice: 'baby' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['wen_talk', '嗡，开饭了'],
    start_2: ['nv_talk', '今晚不是它睡，就是我睡'],
    over: ['nv_talk', '出来，单挑'],
    won: ['wen_talk2', '说好单挑，你带了四个'],
    won_2: ['nv_talk2', '终于能睡个好觉了'],
    won_3: ['all_talk', '妈，我们放学了'],
    won_4: ['nv_talk2', '谁没关窗户'],
    lost: ['wen_talk2', '谢谢，你把我亲戚都请来了'],
    lost_2: ['nv_talk2', '怪我，没看户口本'],
    nothing: ['wen_talk', '站着别动，马上吃好'],
  },
  steps: [
    {
      asks: '它专挑脑门下嘴',
      left: ['花环', 'head', '它以为是自助餐', { look: 'wreathHat' }],
      right: ['安全帽', 'head', '当的一声，它撞懵了', { look: 'builderHat' }],
      tips: '右滑角色：选安全帽',
      answer: 'right',
    },
    {
      asks: '胳膊腿露着，等于上菜',
      hides: ['clothes', 'beixin'],
      left: ['作战服', outfit('soldier'), '从头到脚，没有一道菜', { wear: 'soldier' }],
      right: ['吊带裙', outfit('dress', DRESS), '它边吃边夸好看', { wear: 'dress', ...DRESS }],
      tips: '左滑角色：选作战服',
      answer: 'left',
    },
    {
      asks: '脚脖子最招它喜欢',
      hides: ['shoes'],
      left: ['凉鞋', 'icon:womans-sandal', '十个脚趾头，它排着队来', { shoes: 'slippers', color: 'pink' }],
      right: ['马丁靴', 'alone', '它咬了一口，牙没了', { shoes: 'boots', color: 'black' }],
      tips: '右滑角色：选马丁靴',
      answer: 'right',
    },
    {
      asks: '拍一下躲一下，要个能连发的',
      left: [
        '加特林',
        'icon:water-pistol',
        '灌的花露水，一秒八十下',
        { icon: 'water-pistol', at: 'handLeft', size: 180 },
      ],
      right: ['苍蝇拍', 'swatter', '拍了八下，六下是我自己', { icon: 'draw:swatter', at: 'handLeft', size: 190 }],
      tips: '左滑角色：选加特林',
      answer: 'left',
    },
    {
      asks: '装备齐了，找队友，得爱吃蚊子的',
      left: ['吸血鬼', friend('person-vampire'), '他跟蚊子聊起口味来了'],
      right: ['青蛙', friend('frog'), '它说管饭就来'],
      tips: '右滑角色：选青蛙',
      answer: 'right',
    },
    {
      asks: '再来一个会飞的',
      left: ['蝙蝠', friend('bat'), '一晚上吃三千只，今天亏了'],
      right: ['蜜蜂', friend('honeybee'), '它说都是扎针的，下不去手'],
      tips: '左滑角色：选蝙蝠',
      answer: 'left',
    },
    {
      asks: '天花板上也得有人守',
      left: ['苍蝇', friend('fly'), '它管蚊子叫表姐'],
      right: ['壁虎', friend('lizard'), '倒着上班，从不迟到'],
      tips: '右滑角色：选壁虎',
      answer: 'right',
    },
    {
      asks: '窗边还缺个会布网的',
      left: ['蜘蛛', friend('spider'), '网好了，密码不告诉蚊子'],
      right: ['蟑螂', friend('cockroach'), '全家都来了，没一个干活的'],
      tips: '左滑角色：选蜘蛛',
      answer: 'left',
    },
    {
      asks: '光有准头不行，光有力气也不行',
      left: ['命中率', 'icon:bullseye', '打得准，它说挺舒服'],
      right: ['体力', 'icon:flexed-biceps', '力气大，墙上多了个洞'],
      third: ['一巴掌', 'icon:clapping-hands', '这一下，全楼的灯都亮了'],
      opening: 'merge',
      tips: '右滑命中率，左滑体力，选一巴掌',
      answer: 'third',
    },
  ],
  s1: {
    bedroom: picture(backdrop('bedroom', 'evening')),
    wen: figure(mosquito, { at: [285, -330], scale: 1.9 }),
    nv: figure(girl, { at: [0, -540] }),
    duiyou: group({
      after_5_2: picture(friend('frog'), { at: [-315, -500], size: 110, hidden: true, ...floats(1.3) }),
      after_6_1: picture(friend('bat'), { at: [-300, -20], size: 120, hidden: true, ...floats(0.9) }),
      after_7_2: picture(friend('lizard'), { at: [-320, -180], size: 110, hidden: true, ...floats(2) }),
      after_8_1: picture(friend('spider'), { at: [-315, -340], size: 100, hidden: true, ...floats(1.6) }),
      after_5_1: picture(friend('person-vampire'), { at: [-315, -500], size: 120, hidden: true }),
      after_6_2: picture(friend('honeybee'), { at: [-300, -20], size: 110, hidden: true }),
      after_7_1: picture(friend('fly'), { at: [-320, -180], size: 100, hidden: true }),
      after_8_2: picture(friend('cockroach'), { at: [-315, -340], size: 100, hidden: true }),
    }),
  },
  s2: {
    bedroom2: picture(backdrop('bedroom', 'evening')),
    after_won_3: group(
      {
        w1: picture('icon:mosquito', { at: [60, 60], size: 80, ...floats(0.8) }),
        w2: picture('icon:mosquito', { at: [160, 110], size: 90, ...floats(0.6) }),
        w3: picture('icon:mosquito', { at: [250, 40], size: 80, ...floats(0.7) }),
        w4: picture('icon:mosquito', { at: [300, 140], size: 70, ...floats(0.9) }),
        w5: picture('icon:mosquito', { at: [120, -20], size: 70, ...floats(1) }),
      },
      { hidden: true },
    ),
    wen2: figure(mosquito, { at: [215, -350], scale: 2.6 }),
    jiesuan_nv: figure(girl, { at: [-130, -540] }),
  },
});
