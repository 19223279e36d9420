// The other foot of the giant lies in the next village, by the sea. There they have heard how it is done, but not all of it.
// Five white boats have never paid for their moorings.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { foot, kicked, longNail, NAIL, redPolish } from './feet.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

const fisher = person('farmer', {
  mood: 'worried',
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_12: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'handsOnHips', mood: 'angry' },
    at_lose: { motion: 'scared', mood: 'shocked' },
    at_lose2: { motion: 'float', mood: 'shocked' },
  },
});
const aunt = person('oldWoman', {
  mood: 'bored',
  acts: {
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'shocked' },
    at_lose2: { motion: 'float', mood: 'shocked' },
  },
});

/** A long way out, and up to the nails in the water. */
const finger = drawing(() => rect(-17, -80, 34, 80, '#e8ab8b', 16) + rect(-14, -77, 28, 77, '#ffcfae', 14));
const fingers = (up: number, place: Place = {}) =>
  group(
    Object.fromEntries(
      [40, 62, 70, 60, 44].flatMap((high, i) => {
        const x = 236 + i * 29;
        return [
          ...(up ? [[`finger${i + 1}`, picture(finger, { stands: [x, 12], size: [25, up + 8] })] as const] : []),
          [`sail${i + 1}`, picture(longNail, { stands: [x, 12 + up], size: [18, high] })] as const,
        ];
      }),
    ),
    place,
  );

/** It knows what comes after that. */
const wasabi = drawing(
  () =>
    oval(0, 0, 62, 36, '#b9c6dc') +
    oval(0, -4, 56, 30, '#ffffff') +
    oval(0, -5, 42, 20, '#5a2f22') +
    shape('4,-8 10,-34 26,-42 40,-30 44,-8', '#8fd45a'),
);
const canvas = drawing(
  () =>
    rect(-44, -68, 10, 136, '#8a5a34', 4) +
    shape('-32,-64,0.1 -32,50,0.1 64,50,0.1', '#a58c62') +
    shape('-26,-46,0.1 -26,44,0.1 50,44,0.1', '#ffffff') +
    line('-26,12 20,12', '#c9b48a', 5) +
    line('-26,-18 -4,-18', '#c9b48a', 5),
);

/** Whoever wants to cut them with something else hears why it won't do. */
const HARD = ['talk1', '趾甲比桅杆还粗，它啃不动'] as const;
const UNCUT = {
  scalpel: HARD,
  clamp: HARD,
  pincers: HARD,
  brought: ['talk2', '趾甲还能当桅杆呢，先剪了'],
} as const;

export default toolJobScene({
  id: 26977,
  name: '趾甲终于剪了',
  title: '帮巨人修剪趾甲',
  levelType: '动脑',
  warns: true,
  view: { at: [0, 235], width: 750 },
  sounds: { once_lose: { sound: 'growl' } },
  bubbles: {
    talk1: { at: [-295, -125], who: 'fisher' },
    talk2: { at: [290, -130], who: 'aunt', tail: 'right' },
    giant: { at: [-40, 240], who: ['paint3', 'long3'], voice: 'monster', mood: 'happy' },
    hand: { at: [250, 240], who: 'sail3', voice: 'monster', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '巨人翻了个身，这只脚归海边了'],
    start2: ['talk2', '别动刀别夹肉，隔壁村就这么飞的'],
    start3: ['talk1', '那五条白船，停船费一分没交'],
    warn_scissors: ['talk1', '海藻这么滑，剪歪了他会醒'],
    warn_dip: ['talk1', '章鱼一躲，船锚就扎他'],
    warn_scalpel: ['talk2', '放下，隔壁村就是动了刀'],
    warn_clamp: ['talk2', '夹着肉，咱可就出海了'],
    warn_tape: ['talk2', '胶布一粘就收工，都弄完没'],
    no_1: ['talk1', '脚上全是海藻，啥都打滑'],
    no_4: ['talk2', '趾甲还能当桅杆呢，先剪了'],
    no_5: ['talk1', '船锚还卡着，章鱼一蹬就扎他'],
    no_9: ['talk2', '药膏没抹，包起来会发芽'],
    no_8: ['talk2', '章鱼还抱着不放呢'],
    no_10: ['talk2', '晚上黑，船老撞他脚趾头'],
    no_11: ['talk1', '药膏还露着，胶布粘住汗毛了'],
    wish_10: ['talk2', '晚上黑，船老撞他脚趾头'],
    lose: ['giant', '谁在挠我'],
    lose2: ['talk2', '我就说让隔壁村来'],
    win: ['giant', '真舒服，手指甲也麻烦一下'],
    win2: ['talk1', '船是你的呀，停船费交一下'],
    win3: ['hand', '没带钱，拿指甲抵行吗'],
  },
  vain: {
    else: ['talk2', '小心点，他一蹬腿咱就出海了'],
    before_1: Object.fromEntries(NAIL.map(nail => [nail, { brought: 'no_1' }])),
    before_4: Object.fromEntries(NAIL.map(nail => [nail, UNCUT])),
    before_5: {
      anchor: {
        dip: ['talk1', '这玩意儿，蘸啥也咬不动'],
        brought: ['talk1', '甲缝这么窄，嘴宽的进不去'],
      },
    },
    before_8: {
      octopus: {
        brought: [
          ['talk1', '它八只手抱着，你才两只'],
          ['talk2', '它啥都不怕，就怕上桌'],
        ],
      },
    },
    foot: { dip: ['talk2', '蘸脚呀，我可下不去嘴'] },
    canoe: { sail: ['talk2', '这船还没晾干，帆先别挂'] },
    boats: {
      sail: ['talk1', '挂过帆，船自己缩回水里了'],
      brought: ['talk1', '别惹它们，急了就一块儿敲水'],
    },
    brought: ['talk1', '不是用在这儿的，换个地方'],
  },
  tools: {
    rag: ['rag', '擦布'],
    scalpel: ['scalpel', '手术刀'],
    clamp: ['icon:clamp', '夹钳'],
    scissors: ['icon:scissors', '大剪刀'],
    pincers: ['pliers', '尖嘴钳'],
    dip: [wasabi, '芥末酱油'],
    salve: ['creamJar', '药膏'],
    polish: [redPolish, '指甲油'],
    sail: [canvas, '船帆'],
    tape: ['icon:adhesive-bandage', '胶布'],
  },
  places: { foot: '脚', toes: '趾甲', before_5: '船锚', before_8: '章鱼' },
  last: 12,
  judged: ['win2', 'lose2'],
  page0: {
    before_lose2: group({
      harbour: group(
        { before_win2: fingers(0), after_win2: fingers(74, { hidden: true }) },
        { at: [-190, -6], scale: 1.5 },
      ),
      fisher: figure(fisher, { at: [-222, -620], scale: 1.2 }),
      aunt: figure(aunt, { at: [0, -620], scale: 1.2 }),
    }),
    after_lose2: kicked(
      {
        fisher: figure(fisher, { at: [-110, -200], scale: 0.9 }),
        aunt: figure(aunt, { at: [90, -200], scale: 0.9 }),
      },
      true,
    ),
  },
  steps: [
    { id: 1, takes: 'rag', onto: ['foot', ...NAIL], works: 'rub', says: ['talk1', '擦下来的海藻，够包一年饺子'] },
    {
      id: 4,
      takes: 'scissors',
      onto: NAIL,
      works: 'dab',
      unless: 1,
      says: [
        ['talk2', '剪下来的留着，今年不买船了'],
        ['talk1', '船锚还卡着，章鱼一躲就扎他'],
      ],
    },
    { id: 5, takes: 'pincers', onto: 'before_5', works: 'shake', after: 4, says: ['talk1', '我的船，原来是这么丢的'] },
    {
      id: 8,
      takes: 'dip',
      onto: 'before_8',
      works: 'dab',
      after: 4,
      unless: 5,
      says: ['talk2', '一见蘸料，它八只手全松了'],
    },
    {
      id: 9,
      takes: 'salve',
      onto: ['foot', 'toes'],
      works: 'rub',
      after: 5,
      says: ['talk1', '抹了半亩地，就怕一涨潮全冲没了'],
    },
    { id: 10, takes: 'polish', onto: NAIL, works: 'dab', after: 4, says: ['talk2', '红的好，晚上能当灯塔'] },
    {
      id: 11,
      takes: 'sail',
      onto: ['foot', 'toes'],
      after: 9,
      says: [
        ['talk1', '包住了，全村明天用手划船'],
        ['talk2', '胶布一粘就收工，都弄完了吗'],
      ],
    },
    { id: 12, takes: 'tape', onto: ['foot', 'toes'], says: ['talk2', '粘牢了，收工'] },
    {
      id: 2,
      takes: 'scalpel',
      onto: 'foot',
      works: 'dab',
      trap: '您已游戏失败，不能拖动手术刀到脚',
      says: ['talk1', '脚又没坏，你切哪儿呀'],
    },
    {
      id: 3,
      takes: 'clamp',
      onto: 'foot',
      works: 'shake',
      trap: '您已游戏失败，不能拖动夹钳到脚',
      says: ['talk2', '没东西可夹，你夹他肉干啥'],
    },
  ],
  game: {
    sea: picture(backdrop('seaside')),
    sails: fingers(0),
    boats: area([170, 110], { at: [294, 45] }),
    footRoot: foot({
      isLeft: true,
      stuck: {
        before_1: picture('stain', { at: [0, -190], size: 330, tint: '#5f9a6a' }),
        before_5: picture('icon:anchor', { at: [64, 60], size: 100, angle: 20 }, { anchor: area([100, 100]) }),
        before_8: picture('icon:octopus', { at: [0, -125], size: 96 }, { octopus: area([96, 96]) }),
      },
    }),
    after_4: picture(
      longNail,
      { at: [-190, -418], size: [34, 150], angle: 90, hidden: true },
      { canoe: area([34, 150]) },
    ),
    after_5: picture('icon:anchor', { stands: [-50, -432], size: 80, hidden: true }),
    after_8: picture('icon:octopus', { stands: [80, -432], size: 80, hidden: true }),
    fisher: figure(fisher, { at: [-305, -425], scale: 0.58 }),
    aunt: figure(aunt, { at: [305, -352], scale: 0.58 }),
  },
});
