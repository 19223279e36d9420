// All the town are zombies, and they are after him: he smells of brains. He has a portion of them
// in his bag, from the hotpot place, the last one of today. When he can't get any further they take
// out their chopsticks. He runs from a whole town of zombies, with what they are after in his bag.

import { dot, line, rect } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

const hidden = true;
const man = (view: 'front' | 'back') =>
  person('man', {
    view,
    hair: 'messy',
    wears: 'hoodie',
    color: 'yellow',
    shoes: 'sneakers',
    mood: 'scared',
    slots: { waimai: { icon: 'takeout-box', at: 'handRight', size: 120 } },
    acts: { at_won_2: { motion: 'give', mood: 'shy' }, at_lost: { motion: 'fallAsleep', mood: 'dizzy' } },
  });
/** The vehicle that carries him by then, seen from behind as he is. */
const rides = (icon: Drawing, size: number, dy = 0) => ({ che: { icon, at: 'feet', size, dy, z: 95 } }) as const;
const tyre = (x: number, width: number, high: number) =>
  rect(x - width / 2, -high, width, high, '#2f2a3d', width / 2.4);
const board = drawing(() => tyre(-42, 18, 26) + tyre(42, 18, 26) + rect(-74, -38, 148, 16, '#8a63d2', 8));
const scooter = drawing(() => tyre(0, 18, 40) + rect(-34, -50, 68, 14, '#38b8a6', 7) + dot(0, -43, 5, '#ff5a5f'));
const bicycle = drawing(
  () =>
    tyre(0, 18, 110) +
    rect(-6, -150, 12, 60, '#ff9a3d', 5) +
    rect(-42, -168, 84, 24, '#2f2a3d', 12) +
    dot(0, -116, 9, '#ff5a5f'),
);
const moped = drawing(
  () =>
    tyre(0, 34, 70) +
    rect(-52, -140, 104, 100, '#ef4056', 26) +
    rect(-46, -160, 92, 30, '#2f2a3d', 14) +
    rect(-26, -112, 52, 16, '#ffd24a', 8) +
    rect(-22, -84, 44, 24, '#ffffff', 4),
);
const looks: readonly Look[] = [
  {},
  { at: 360, has: rides(board, 170, 20) },
  { at: 411, has: rides(scooter, 90, 15) },
  { at: 461, has: rides(bicycle, 190, -50) },
  { at: 730, has: rides(moped, 200, -45) },
  { at: 780, has: rides(drawProp('carRear'), 300, 22) },
  { at: 1000, has: { che: { icon: 'rocket', at: 'chest', size: 210, z: 95, turn: -45 } } },
];
const zombie = (who: 'zombie' | 'undead') =>
  person(who, {
    slots: {
      after_won: { icon: 'chopsticks', at: 'handRight', size: 120, hidden },
      after_lost: { icon: who === 'undead' ? 'draw:sauceJar' : 'chopsticks', at: 'handRight', size: 110, hidden },
    },
    acts: {
      animation: { motion: 'walk', seconds: 1.4 },
      at_won: 'idle',
      at_won_3: { motion: 'eat', mood: 'joy' },
    },
  });

const RUNS = { motion: 'run', seconds: 0.9 } as const;
/** They do what he tells of them, until the next wall comes. */
const chaser = (who: 'zombie' | 'undead') =>
  person(who, {
    view: 'back',
    acts: { animation: RUNS, at_2_1: 'lookAround', at_3: RUNS, at_5_1: 'still', at_6: RUNS, at_8: 'dance', at_9: RUNS },
  });
const escalator = drawing(
  () =>
    drawProp('stairs', { color: 'grey' }).svg() +
    line(
      [
        [-160, -100],
        [-130, -130],
        [150, -350],
      ],
      '#3b3552',
      22,
    ),
);

export default runScene({
  id: 28885,
  name: '僵尸围城快跑',
  title: '拉开僵尸1000米',
  loses: { at: 'score' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'tense' }, lost: { sound: 'scratch' } },
  voice: 'man',
  bubbles: {
    talkNan: { at: [20, 35], who: ['runner1', 'nan2'] },
    talkJiang: { at: [-200, 25], who: ['z1', 'z3'] },
    talkJiang2: { at: [215, 25], who: ['z6', 'z4'], tail: 'right' },
  },
  lines: {
    open: ['talkJiang', '脑，脑，脑花'],
    open_2: ['talkNan', '全城僵尸都在追我，快跑'],
    missed: ['', '漏了一个，后面的口水声近了'],
    caught: ['', '没躲开，鞋里进了只手'],
    nothing: ['talkRun', '站中间，他们更近了'],
    won: ['talkJiang', '别跑了，锅底都开了'],
    won_2: ['talkNan', '你们要的是这份脑花呀'],
    won_3: ['talkJiang2', '最后一份，让你买走了'],
    lost: ['', '刺啦一声，墙上多了三道印', 1.5],
    lost_2: ['talkJiang2', '跑什么，你蘸料忘拿了'],
  },
  runner: man('back'),
  looks,
  sums: 'assigned',
  counts: 'icon:dashing-away',
  from: 0,
  goal: 1000,
  reach: 90,
  unit: 10,
  good: { 跑鞋: 'icon:running-shoe', 香蕉: 'icon:banana' },
  bad: { 大坑: 'icon:hole', 路障: 'icon:construction' },
  stages: [
    {
      falls: [5, 5],
      hint: '他们闻着味就来了',
      right: ['喷点榴莲味', 'durian', 110, '他们停下来，问谁剥的榴莲'],
      wrong: ['喷点香水', 'perfume', -40, '他们夸我好闻，跑得更快了'],
    },
    {
      hint: '哪条路甩得更远，快算',
      right: ['*2', '', '*2', '翻了一倍，他们还在数手指头'],
      wrong: ['+99', '', '+99', '九十九米，刚好是个包子铺'],
    },
    {
      falls: [5, 5],
      hint: '有门的别进，一开全是他们',
      right: ['上扶梯', escalator, 50, '他们靠右站立，很有素质'],
      wrong: ['进电梯', 'icon:elevator', -60, '门一开，满员，全是他们'],
    },
    {
      hint: '两条都是回头路，选短的',
      right: ['-5', '', '-5', '退五米，捡回一只拖鞋'],
      wrong: ['/4', '', '/4', '除以四，闻到他们的早饭了'],
    },
    {
      falls: [5, 5],
      hint: '他们走着走着，扭起来了',
      right: ['放广场舞', 'icon:radio', 120, '他们一进去就出不来了'],
      wrong: ['放催眠曲', 'icon:musical-notes', -50, '他们没睡，我睡着了'],
    },
    {
      hint: '来点活人见了都绕着走的',
      right: ['发传单', 'icon:page-facing-up', 150, '他们一人接一张，接完才追'],
      wrong: ['发红包', 'icon:red-envelope', -40, '他们拉了个群，群里有我定位'],
    },
    {
      falls: [5, 5],
      hint: '这两个，哪个不吃亏',
      right: ['/1', '', '/1', '除以一，等于没跑错'],
      wrong: ['*0', '', '*0', '乘以零，从头跑吧'],
    },
    {
      hint: '他们一高兴，就跑得快',
      right: ['说明天上班', 'icon:briefcase', 50, '一听上班，他们腿都软了'],
      wrong: ['说今天放假', 'icon:beach-with-umbrella', -50, '他们高兴得跑起来了'],
    },
    {
      falls: [5, 5],
      hint: '木板不会弹，弹簧没处踩',
      right: ['弹簧', 'spring', 10, '弹了弹，还在原地'],
      wrong: ['木板', 'plank', 10, '架起来，僵尸走得很稳'],
      third: ['大跳板', collage(['spring', 0, -34, 74], ['plank', 0, 20, 150, 14]), 150, '我飞了，脑花也飞了'],
    },
  ],
  road: {
    ...endlessWay(
      ['#6b6f8e', '#4d5070', '#9aa0c2'],
      [
        picture('streetLamp', { stands: [-309, -6], scale: 0.6 }),
        picture('bin', { stands: [340, -230], scale: 0.6 }),
        picture('sign', { stands: [-335, -376], scale: 0.6 }),
        picture('streetLamp', { stands: [361, -546], scale: 0.6 }),
        picture('rubbishBag', { stands: [-345, -757], scale: 0.6 }),
      ],
    ),
    // Nearer to us than he is, and at his heels.
    zuo: figure(chaser('zombie'), { at: [-318, -760], scale: 0.85 }),
    you: figure(chaser('undead'), { at: [318, -760], scale: 0.85 }),
  },
  before: {
    street1: picture(backdrop('street', 'night')),
    z1: figure(zombie('zombie'), { at: [-215, -470], scale: 0.95 }),
    z2: figure(zombie('undead'), { at: [230, -470], scale: 0.95 }),
    runner1: figure(man('front'), { at: [10, -520] }),
  },
  won: {
    street2: picture(backdrop('street', 'night')),
    z3: figure(zombie('zombie'), { at: [-215, -470], scale: 0.95 }),
    z4: figure(zombie('undead'), { at: [230, -470], scale: 0.95 }),
    nan2: figure(man('front'), { at: [10, -500] }),
    guo: picture('hotpot', { stands: [-150, -590], size: 230 }),
  },
  lost: {
    street3: picture(backdrop('street', 'night')),
    after_lost: picture(drawProp('scratches', { color: 'cream' }), { at: [10, 60], size: 330, hidden }),
    z5: figure(zombie('zombie'), { at: [-215, -470], scale: 0.95 }),
    z6: figure(zombie('undead'), { at: [560, -470], scale: 0.95 }),
    nan3: figure(man('front'), { at: [10, -520] }),
  },
});
