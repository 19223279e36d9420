// She is locked out in her pyjamas before an interview, and a gale brings her whatever the neighbours have hung out. One of them interviews her.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from './dressUp.scene.ts';

const SKIRT = { color: 'wine', length: 0.5, flare: 16, folds: 3 } as const;
const SHORTS = { color: 'green', length: 0.4, flare: 16, print: 'dots' } as const;

const woman = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    kuzi: { wear: 'trousers', color: 'yellow', print: 'dots', ease: 5, flare: 7 },
    yifu: { wear: 'top', color: 'yellow', print: 'dots', sleeve: 'long', loose: 0.6, collar: 'white' },
  },
  acts: {
    at_start: { motion: 'knock', mood: 'shocked' },
    at_start_2: { motion: 'scared', mood: 'worried' },
    at_start_3: { motion: 'point', mood: 'happy' },
    at_over: { motion: 'float', mood: 'joy' },
    at_won: { motion: 'bow', mood: 'happy' },
    at_won_4: { motion: 'still', mood: 'shy' },
    at_lost: { motion: 'still', mood: 'shy' },
  },
});
const interviewer = person('teacher', {
  pose: 'desk',
  acts: {
    at_won: { motion: 'clap', mood: 'happy' },
    at_won_3: { motion: 'think', mood: 'neutral' },
    at_won_4: { motion: 'point', mood: 'shocked' },
    at_lost: { motion: 'no', mood: 'disgusted' },
  },
});
const blows = component('NodeAnimation', { motion: 'float', size: 26, seconds: 1.6 });
const swings = component('NodeAnimation', { motion: 'swing', size: 14, seconds: 1.2 });

export default dressUpScene({
  id: 27563,
  name: '飞来的新衣服',
  title: '捡风吹来的衣服去面试',
  levelType: '变美',
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    nv_talk2: { at: [-170, 20], voice: 'woman' },
    boss_talk: { at: [190, 45], tail: 'right', voice: 'woman', mood: 'happy' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '坏了，风把门关上了'],
    start_2: ['nv_talk', '半小时后面试，我还穿着睡衣'],
    start_3: ['nv_talk', '楼上的衣服飞下来了，借穿一下'],
    over: ['nv_talk', '顺风，我先走了'],
    won: ['boss_talk', '真准时，你从窗户进来的'],
    won_2: ['nv_talk2', '今天电梯挤，风不挤'],
    won_3: ['boss_talk', '裙子也不错，就是眼熟'],
    won_4: ['boss_talk', '等等，这是我家阳台上的'],
    lost: ['boss_talk', '我们招会计，不招杂技演员'],
    nothing: ['nv_talk', '光站着，又飞走两件'],
  },
  steps: [
    {
      asks: '头发乱飞，得找个东西扎上',
      left: ['袜子', 'icon:socks', '味道比风还大', { icon: 'socks', at: 'head', size: 110, dx: 40 }],
      right: ['蝴蝶结', 'icon:ribbon', '难怪会飞，是只蝴蝶', { look: 'bowHat', color: 'red' }],
      answer: 'right',
    },
    {
      asks: '发型还是不像能上班的',
      hides: ['hair'],
      left: ['假发', 'wig', '五楼王叔正扒着窗户喊呢', { hair: 'wavy', color: 'chestnut' }],
      right: ['拖把', 'mop', '谁家拖把，还滴着水', { hair: 'messy', color: 'grey' }],
      answer: 'left',
    },
    {
      asks: '脸都吹白了，要点血色',
      left: ['辣椒酱', 'sauceJar', '红是红了，还冒烟', [{ look: 'facePaint' }, { look: 'sweat' }]],
      right: ['口红', 'lipstick', '没盖盖子，自己画我嘴上了', { look: 'lipstick' }],
      answer: 'right',
    },
    {
      asks: '耳环要夹得紧的，风还没停',
      left: ['晾衣夹', 'hairClip', '夹得真紧，耳朵都精神了', { look: 'earrings', color: 'gold' }],
      right: [
        '铃铛',
        'icon:bell',
        '一走一响，像丢了的羊',
        [
          { icon: 'bell', at: 'head', size: 62, dx: -66, dy: 50 },
          { icon: 'bell', at: 'head', size: 62, dx: 66, dy: 50 },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '睡衣上印满了小点，得遮一遮',
      left: ['浴帘', 'curtains', '上面还喊呢，人家在洗澡', { look: 'cape', color: 'sky' }],
      right: [
        '小外套',
        outfit('coat', { color: 'navy' }),
        '还有太阳晒过的味道',
        { wear: 'coat', color: 'navy' },
        ['yifu'],
      ],
      answer: 'right',
    },
    {
      asks: '睡裤也露馅了，换一条',
      hides: ['kuzi'],
      left: ['裙子', outfit('skirt', SKIRT), '八楼的，风送货上门', { wear: 'skirt', ...SKIRT }],
      right: ['大裤衩', outfit('trousers', SHORTS), '一看就是一楼大爷的', { wear: 'trousers', ...SHORTS }],
      answer: 'left',
    },
    {
      asks: '光着脚，公司不让进',
      hides: ['shoes'],
      left: ['溜冰鞋', 'icon:roller-skate', '停不下来，坐过两站了', { icon: 'roller-skate', at: 'feet', size: 120 }],
      right: [
        '高跟鞋',
        drawProp('highHeel', { color: 'wine' }),
        '一只三楼，一只六楼，正好一双',
        { shoes: 'heels', color: 'wine' },
      ],
      answer: 'right',
    },
    {
      asks: '两个袋子都不像样，缝里好像夹着个包',
      left: [
        '垃圾袋',
        'rubbishBag',
        '提着它，保安给我指了个桶',
        { icon: 'draw:rubbishBag', at: 'handRight', size: 120 },
      ],
      right: ['塑料袋', 'plasticBag', '里面还有两根葱', { icon: 'draw:plasticBag', at: 'handRight', size: 110 }],
      third: [
        '公文包',
        'icon:briefcase',
        '里面有份简历，写得比我好',
        { icon: 'briefcase', at: 'handRight', size: 120 },
      ],
      opening: 'split',
      answer: 'third',
    },
    {
      asks: '来不及了，得飞过去，伞还没打开呢',
      left: ['自行车', 'icon:bicycle', '车飞来了，轮子没来', { icon: 'bicycle', at: 'handLeft', size: 190 }],
      right: [
        '收着的伞',
        'icon:closed-umbrella',
        '收着，只能当拐棍',
        { icon: 'closed-umbrella', at: 'handLeft', size: 150 },
      ],
      third: [
        '撑开的伞',
        'icon:umbrella',
        '抓稳了，这趟不停站',
        { icon: 'umbrella', at: 'head', size: 330, dy: -10, z: -5 },
      ],
      opening: 'doubleRight',
      tip: '双击收着的伞',
      answer: 'third',
    },
  ],
  s1: {
    street: picture(backdrop('street')),
    door: picture('door', { stands: [-270, -330], size: 190 }),
    wind1: picture('wind', { at: [240, -90], size: 190, has: [blows] }),
    wind2: picture('wind', { at: [-120, 40], size: 170, has: [blows] }),
    shirt: picture('icon:t-shirt', { at: [290, 90], size: 90, angle: 20, has: [swings] }),
    trousers: picture('icon:jeans', { at: [-300, 130], size: 90, angle: -24, has: [swings] }),
    nv: figure(woman, { at: [0, -540] }),
  },
  s2: {
    office: picture(backdrop('office')),
    boss: figure(interviewer, { at: [200, -480], scale: 0.98 }),
    desk: picture('desk', { stands: [200, -500], size: 330 }),
    jiesuan_nv: figure(woman, { at: [-170, -540], scale: 1 }),
  },
});
