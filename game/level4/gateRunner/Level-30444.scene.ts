// The boy with the wheels of fire trains for a fight that his master has run away from. It is about a jar that won't open.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/** The things that his strength brings him; the rest he takes from the walls. */
const looks: readonly Look[] = [
  { size: 0.85 },
  { at: 65, size: 0.9, has: { dai: { look: 'belt', color: 'gold' } } },
  { at: 175, size: 0.95, has: { yan: { look: 'redBrows' } } },
  {
    at: 350,
    size: 1,
    has: {
      lun: { icon: 'draw:fireWheel', at: 'feet', size: 120, dy: 12, z: 95 },
      ling: { look: 'scarf', color: 'red' },
      ling2: { look: 'sash', color: 'red' },
    },
  },
  { at: 655, size: 1.25, lift: 40 },
  { at: 10_774, size: 1.35, has: { guang: { icon: 'draw:aura', at: 'behind', size: 460, dy: -105 } }, lift: 40 },
];
const boy = person('boy', {
  hair: 'buns',
  wears: 'shorts',
  color: 'red',
  shoes: 'none',
  mood: 'happy',
  acts: {
    at_open: { motion: 'lookAround', mood: 'happy' },
    at_won: { motion: 'pull', mood: 'angry' },
    at_won_3: { motion: 'idle', mood: 'cry' },
    at_lost: { motion: 'idle', mood: 'cry' },
  },
});
/** Pickles. */
const JAR = { icon: 'draw:sauceJar', color: 'green', at: 'handLeft', size: 130 } as const;
const master = person('man', {
  build: 'round',
  hair: 'topknot',
  wears: 'scholar',
  color: 'purple',
  mood: 'happy',
  slots: {
    hu: { look: 'moustache' },
    before_won_2: JAR,
    after_won_2: { ...JAR, size: 106, drawn: { open: true }, hidden: true },
  },
  acts: {
    at_open: { motion: 'shake', mood: 'worried' },
    at_won_2: { motion: 'eat', mood: 'joy' },
    at_lost: { motion: 'think', mood: 'shy' },
  },
});

export default runScene({
  id: 30444,
  name: '战力破万',
  title: '战力从10练到10774',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -95], width: 740 },
  voice: 'boy',
  speaksAt: [0, -150],
  bubbles: {
    talkHai: { at: [-205, -90], who: 'runner2' },
    talkPang: { at: [180, 45], who: ['pang', 'pang3', 'pang2'], tail: 'right' },
  },
  lines: {
    open: ['talkPang', '徒弟，它太硬了，师父先撤'],
    start: ['talkRun', '师父跑了，我练到一万再打'],
    missed: ['', '漏了一样，战力掉进裤兜里了'],
    caught: ['', '吃错了，拳头软绵绵的'],
    nothing: ['talkRun', '高手不能站着发呆'],
    won: ['talkHai', '一万战力，给我开'],
    won_2: ['talkPang', '开了，这罐咸菜真香'],
    won_3: ['talkHai', '师父，就为了这口咸菜'],
    lost: ['talkPang', '要不，咱今天吃白粥吧'],
  },
  runner: boy,
  looks,
  counts: 'icon:flexed-biceps',
  from: 10,
  goal: 10_774,
  reach: 90,
  unit: 5,
  good: { 野菜: 'icon:herb', 哑铃: 'dumbbell' },
  bad: { 汉堡: 'icon:hamburger', 薯条: 'icon:french-fries' },
  calls: '男孩',
  stages: [
    {
      falls: [3, 2],
      hint: '师父留了两张符，哪张厉害',
      right: ['*3', '', '*3', '三倍，隔壁的鸡都飞走了'],
      wrong: ['+10', '', 10, '十，隔壁的鸡过来看了看'],
    },
    {
      falls: [3, 3],
      unit: 10,
      hint: '挑件兵器，要圆的',
      right: [
        '金圈',
        drawProp('bracelet', { color: 'gold' }),
        80,
        '套圈摊的老板，见我就收摊',
        { icon: 'draw:bracelet', color: 'gold', at: 'handLeft', size: 130 },
      ],
      wrong: ['鞭子', 'whip', 5, '一甩，先抽到自己屁股', { icon: 'draw:whip', at: 'handLeft', size: 190 }],
    },
    {
      falls: [3, 3],
      unit: 10,
      hint: '再挑一件，要带火的',
      right: ['火尖枪', 'spear', 150, '能打架，还能烤红薯', { icon: 'draw:spear', at: 'handRight', size: 280 }],
      wrong: ['大锤', 'icon:hammer', 5, '太沉了，它抡着我转', { icon: 'hammer', at: 'handRight', size: 200 }],
    },
    {
      falls: [3, 3],
      unit: 10,
      right: ['闭关修炼', 'icon:mountain', 300, '关了三天，其实是门坏了'],
      wrong: ['戴上牛角', 'icon:ox', 10, '牛魔王喊我大侄子', { look: 'devilHornsHat' }],
    },
    {
      falls: [3, 2],
      unit: 10,
      hint: '毛巾能裹手，可惜不辣',
      right: ['毛巾', 'towel', 10, '擦了擦汗，气势也擦没了'],
      wrong: ['辣椒', 'icon:hot-pepper', 10, '嘴里着火了，手没劲'],
      third: [
        '辣椒手套',
        'icon:boxing-glove',
        10_087,
        '手在发烫，就是现在',
        [
          { icon: 'boxing-glove', at: 'handLeft', size: 95, z: 99 },
          { icon: 'boxing-glove', at: 'handRight', size: 95, z: 99 },
        ],
        ['金圈', '鞭子', '火尖枪', '大锤'],
      ],
    },
  ],
  road: endlessWay(
    ['#bcd9a8', '#e0c79a', '#f5e8cc'],
    [
      picture('bamboo', { stands: [-345, 0], scale: 0.5 }),
      picture('boulder', { stands: [335, -260], scale: 0.6 }),
      picture('icon:jar', { stands: [-335, -420], size: 100 }),
      picture('stonePillar', { stands: [335, -620], scale: 0.4 }),
      picture('bamboo', { stands: [-345, -780], scale: 0.5 }),
    ],
  ),
  before: {
    shan1: picture(backdrop('village')),
    runner1: figure(boy, { at: [-170, -490] }),
    pang: figure(master, { at: [180, -480] }),
  },
  won: {
    shan2: picture(backdrop('village')),
    runner2: figure(boy, { at: [-60, -490] }),
    pang2: figure(master, { at: [180, -480] }),
  },
  lost: {
    shan3: picture(backdrop('village', 'evening')),
    runner3: figure(boy, { at: [-170, -490] }),
    pang3: figure(master, { at: [780, -480] }),
  },
});
