// Nine people queue at the palace gate because of a notice: the emperor gives lunch. Each lacks what the guard wants to see.
// They go in as they stand there, each with what he lacks, and are seen on the steps behind. The bride stays with her prince.

import { type Layer, person, type RoleName } from '../../../art/index.ts';
import { area, backdrop, figure, onShelf, picture, queue } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
/**
 * Height of the feet for the front of the queue, the emperor and the prince. area_role is 420 high
 * and centred at GROUND + 210, so its lower edge falls exactly on this line; change its height and
 * the 210 has to become half of the new one.
 */
const GROUND = -440;
/**
 * The same object serves as a step's has and as the gift slot on the palace steps, so a thing
 * keeps its size and hand when its owner has gone in.
 */
const held = (icon: string, size = 130) => ({ icon, at: 'handRight', size }) as const;
/** What each of them gets, and takes in. */
const GIFTS = {
  1: held('draw:hoe', 220),
  2: held('stethoscope', 90),
  3: held('draw:writingBrush', 110),
  4: held('broom', 190),
  5: held('coin', 70),
  6: held('folding-hand-fan', 100),
  8: held('scroll', 100),
} as const;

/**
 * The order is the order of the queue: index i belongs to step i + 1, to ask_(i + 1) and to the
 * same key in GIFTS, so moving a name means moving those too. The bride has to stay last, because
 * slice(0, 8) leaves her out of the figures on the steps.
 */
const PEOPLE: readonly RoleName[] = [
  'farmer',
  'doctor',
  'scholar',
  'servant',
  'beggar',
  'consort',
  'soldier',
  'official',
  'oldBride',
];
/**
 * The first in line is large and the rest stand smaller behind. For i = 1 this gives [178, -372]
 * at scale 0.59, for i = 8 it gives [444, -351] at 0.52. The view ends at x 370, so the tail of
 * the queue waits outside it.
 */
const place = (i: number) =>
  i === 0
    ? ({ at: [60, GROUND], scale: 0.85 } as const)
    : ({ at: [140 + i * 38, -375 + i * 3], scale: 0.6 - i * 0.01 } as const);
/** On the steps behind the gate, where they wait for lunch. */
const inside = (i: number) => {
  // The soldier, index 6, looks up key 7, which GIFTS lacks because he beats the drum and gets
  // nothing to hold. The cast hides that gap from the compiler, so the written type brings
  // undefined back and forces the check below.
  const gift: Layer | undefined = GIFTS[(i + 1) as keyof typeof GIFTS];
  const who = { mood: 'hungry', acts: { at_win: { motion: 'clap', mood: 'joy' } } } as const;
  // Odd places stand 34 higher, so neighbours 52 apart cover each other less: i = 0 is at [-190,
  // -130], i = 1 at [-138, -96]. The slots key is left out altogether when there is no gift. Calls
  // pass 0 to 7, which keeps PEOPLE[i]! within the list.
  return figure(person(PEOPLE[i]!, gift ? { ...who, slots: { gift } } : who), {
    at: [-190 + i * 52, -130 + (i % 2) * 34],
    scale: 0.36,
    hidden,
  });
};

/**
 * The phone is a hidden slot named for step 9, the step that takes shouji. The three win poses
 * follow the lines: he claps at 'win', worries when asked where the food is, and bows when he has
 * to explain.
 */
const emperor = person('emperor', {
  mood: 'happy',
  slots: { after_9: { icon: 'mobile-phone', at: 'handRight', size: 84, hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    while: { motion: 'nod', mood: 'happy' },
    at_9: { motion: 'phone', mood: 'joy' },
    at_9_2: { motion: 'idle', mood: 'happy' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'worried' },
    at_win3: { motion: 'bow', mood: 'shy' },
  },
});
/**
 * He has the same role as the scholar in the queue, so the colour and the crown tell them apart.
 * He starts at x -560, beyond the view's left edge at -370, and goes brings him to -90 at 9_2,
 * before his own line.
 */
const prince = person('scholar', {
  color: 'plum',
  mood: 'love',
  slots: { crown: { icon: 'crown', at: 'head', size: 84 } },
  acts: { at_9_2: { motion: 'wave', mood: 'love' } },
});

/**
 * Each step from 2 on names the one before it in after, which fixes the order. The pig and the
 * coin share one place and size, and the coin is behind the hammer's opener, so it can't be taken
 * before the pig is broken. The phone goes onto huangshangSk while the other gifts go to the
 * queue. pos2 has scale 0.36, the same as inside(), so somebody shrunk to it matches his figure on
 * the steps.
 */
export default propBoxScene({
  id: 29485,
  name: '宫门口排长队',
  title: '让九个人挨个进宫',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [60, -20], who: 'anybody', tail: 'right' },
    talk2: { at: [-255, -20], who: 'huangshangSk' },
    talk3: { at: [-90, -20], who: 'taiziSk', voice: 'boy' },
  },
  lines: {
    start: ['talk2', '朕今天请客，吃饭的家伙自己带'],
    ask_1: ['talk1', '御花园的花不顶饱，我来改成葱'],
    ask_2: ['talk1', '皇上肚子打雷，把我这副震聋了'],
    ask_3: ['talk1', '听说菜单还空着，我来补上'],
    ask_4: ['talk1', '落叶太多了，我用嘴吹不完'],
    ask_5: ['talk1', '我来还钱的，钱在猪里砸不开'],
    ask_6: ['talk1', '我来跳舞的，脸吃圆了得挡挡'],
    ask_7: ['talk1', '我来报时的，站这儿敲不着'],
    ask_8: ['talk1', '我来告状的，状子早上包了油条'],
    ask_9: ['talk1', '我等太子三年了，他到底走到哪了'],
    win: ['talk2', '人齐了，开饭'],
    win2: ['talk1', '皇上，饭在哪儿呀'],
    win3: ['talk2', '吃饭的家伙，朕说的是锅和菜'],
  },
  vain: {
    zhu: { chuizi: ['talk2', '慢着，等它主人排到了再砸'] },
    area_role: { chuizi: ['talk1', '别冲我来，我又不是存钱罐'] },
    after_8: { area_role: { shouji: ['talk1', '我没太子号码，皇上有'] } },
    huangshangSk: { brought: ['talk2', '朕是请客的，让客人拿着'] },
    brought: ['talk1', '我不缺这个'],
  },
  openers: {
    chuizi: {
      by: 'carry',
      was: 'icon:hammer',
      at: [-85, -420],
      size: 100,
      after: 4,
      onto: 'zhu',
      works: 'hit',
      ends: 'zhu',
      says: ['talk1', '碎了，十年就攒了八文'],
    },
  },
  things: { qian: { what: 'icon:coin', at: [140, -425], size: 84, behind: 'chuizi' } },
  steps: [
    {
      id: 1,
      tips: '拖动锄头给农民',
      takes: 'chutou',
      says: '娘娘的牡丹，先挪一挪',
      acts: ['joy', 'happy'],
      has: GIFTS[1],
    },
    {
      id: 2,
      tips: '拖动听诊器给大夫',
      after: 1,
      takes: 'tingzhen',
      says: '皇上没病，就是饿的',
      acts: ['happy', 'nod'],
      has: GIFTS[2],
    },
    {
      id: 3,
      tips: '拖动毛笔给书生',
      after: 2,
      takes: 'maobi',
      says: '我给菜单题个字',
      acts: ['smug', 'write'],
      has: GIFTS[3],
    },
    {
      id: 4,
      tips: '拖动扫把给宫女',
      after: 3,
      takes: 'saoba',
      says: '先说好，我扫地不洗碗',
      acts: ['smug', 'wipe'],
      has: GIFTS[4],
    },
    {
      id: 5,
      tips: '拖动锤子到存钱罐，|拖动钱给乞丐',
      after: 4,
      takes: 'qian',
      says: '八文，够皇上加个蛋',
      acts: ['joy', 'give'],
      has: GIFTS[5],
    },
    {
      id: 6,
      tips: '拖动扇子给娘娘',
      after: 5,
      takes: 'shanzi',
      says: '有扇子，胖瘦都挡得住',
      acts: ['shy', 'dance'],
      has: GIFTS[6],
    },
    {
      id: 7,
      tips: '点击鼓',
      after: 6,
      by: 'tap',
      on: [-160, -460],
      size: 110,
      was: 'icon:drum',
      now: 'icon:drum',
      says: '咚，午时到，吃饭喽',
      acts: ['joy', 'shout'],
    },
    {
      id: 8,
      tips: '拖动奏折给大臣',
      after: 7,
      takes: 'zouzhe',
      says: '臣要参御膳房，菜太咸',
      acts: ['angry', 'point'],
      has: GIFTS[8],
    },
    {
      id: 9,
      tips: '拖动手机给皇上',
      after: 8,
      takes: 'shouji',
      onto: 'huangshangSk',
      says: [
        ['talk2', '喂，太子，你媳妇在门口'],
        ['', '', 0.8], // he comes in
        ['talk3', '来了来了，吃饭也不叫我'],
      ],
      acts: ['love', 'still'],
    },
  ],
  goes: { '9_2': { taiziSk: [-90, GROUND] }, win: { taiziSk: [205, GROUND] } },
  room: { palace: picture(backdrop('palace')) },
  game: {
    ...Object.fromEntries(PEOPLE.slice(0, 8).map((_, i) => [`after_gone_${i + 1}`, inside(i)])),
    pos1: area([10, 10], { at: [-60, -200], scale: 0.5 }),
    pos2: area([10, 10], { at: [-60, -130], scale: 0.36 }),
    huangshangSk: figure(emperor, { at: [-265, GROUND], scale: 0.85 }),
    taiziSk: figure(prince, { at: [-560, GROUND], scale: 0.85 }),
    roleLayer: queue(
      PEOPLE.map(who => person(who)),
      place,
    ),
    area_role: area([340, 420], { at: [115, GROUND + 210] }), // the whole queue
    zhu: picture('piggyBank', { at: [140, -425], size: 84 }),
    list: onShelf({
      saoba: ['icon:broom', '扫把'],
      zouzhe: ['icon:scroll', '奏折'],
      tingzhen: ['icon:stethoscope', '听诊器'],
      chutou: ['hoe', '锄头'],
      shouji: ['icon:mobile-phone', '手机'],
      shanzi: ['icon:folding-hand-fan', '扇子'],
      maobi: ['writingBrush', '毛笔'],
    }),
  },
});
