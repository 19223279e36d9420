// The beasts of the mountain feast, and people aren't let in. A small dragon who cooks there dresses
// a girl in what his kitchen has: she is let in, as a dish. A dragon made of what a kitchen has.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { fur, tiers } from './dressUp.scene.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Written as a shorthand property, `{ hidden }` starts a part out of sight. The groups and
 * pictures under `room` and `game` whose names begin with `after_` carry it, while their `before_`
 * counterparts do not, so a new pair needs it on the `after_` half alone.
 */
const hidden = true;
/**
 * Height of the upper line of loose things, where y grows upwards. Kelp, lotus leaf, green leaf
 * and wood ear lie on it at x -325, -225, -125 and -20. The places are 100 or 105 apart and the
 * things at most 90 wide, so neighbours keep a gap of at least 10.
 */
const ROW = -510;
/**
 * The second line, 105 below `ROW`, which leaves 15 between two things of size 90 lying above each
 * other. It uses the same four columns and a fifth at x 90 for the hammer, so moving one of the
 * two heights means checking the other.
 */
const SHELF = -615;
/** Of his legs. */
const HAIR = ['#0d5f6b', '#0a4550'] as const;
/** Two roots of ginger. */
const HORNS = collage(['icon:ginger-root', -48, 0, 80, -20], ['icon:ginger-root', 48, 0, 80, 70]);

/**
 * Draws her in both states, so that the finished look cannot drift away from the one she is
 * dressed in step by step. `girl()` is the one who is played with, and `girl(true)` stands in the
 * view and on the winning plate with everything on. The flag turns each `hidden` round: twin tails
 * out, green kelp hair and ginger horns in. Keys of the `tiers` table are step ids, and the first
 * numbers run from 1 to 10 with none used twice. Step 10 is left out there because its ginger is a
 * layer on the head, `after_10`.
 */
const girl = (isDressed = false) =>
  person('girl', {
    wears: 'tshirt',
    color: 'yellow',
    hair: 'none',
    mood: isDressed ? 'joy' : 'hungry',
    slots: {
      before_1: { hair: 'twinTails', color: 'brown', hidden: isDressed },
      after_1: { hair: 'wavy', color: 'green', hidden: !isDressed },
      shorts: { wear: 'shorts', color: 'denim' },
      ...tiers(
        {
          2: [10, 'orange'],
          3: [8, 'teal'],
          4: [9, 'green'],
          5: [7, 'black'],
          6: [6, 'cream'],
          7: [5, 'white'],
          8: [4, 'purple'],
          9: [3, 'teal'],
          11: [1, 'red'],
          12: [2, 'gold'],
        },
        isDressed,
      ),
      after_10: { icon: HORNS, at: 'head', size: 165, dy: 52, hidden: !isDressed },
    },
    acts: { while: { motion: 'happy', mood: 'joy' }, at_win3: { motion: 'scared', mood: 'shocked' } },
  });
/**
 * Two of his layers are also things to be taken from him. The apron slot bears the same name as
 * the thing `weiqun`, which is marked `worn`, so the two names have to change together. The tufts,
 * 26 to either side of the middle, are there until the scissors have been used; the loose hair
 * `tuimao` is drawn with the same `HAIR` colours, so that what she gets matches what he lost.
 * Steps 2 and 13 and the scissors each have a reaction of his own.
 */
const cook = animal('dragon', {
  color: 'teal',
  mood: 'happy',
  slots: {
    before_jiandao: {
      icon: collage([fur(...HAIR), -26, 0, 46], [fur(...HAIR), 26, 0, 46]),
      at: 'feet',
      size: 98,
      dy: -8,
    },
    weiqun: { icon: 'draw:apron', at: 'chest', size: 150 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    at_2: { motion: 'coverEyes', mood: 'shy' },
    at_jiandao: { motion: 'shake', mood: 'cold' },
    at_13: { motion: 'clap', mood: 'joy' },
  },
});
/**
 * He sleeps behind the door: his figure is in `after_men` and the hat is `behind` the same opener,
 * so both come with one swipe. The hat is his slot `maozi` and the worn thing `maozi` in one.
 * Being without it and step 7 are separate acts, shocked first and then looking around with a cold
 * head.
 */
const chef = person('man', {
  wears: 'chef',
  hair: 'balding',
  mood: 'sleepy',
  slots: { maozi: { look: 'chefHat' } },
  acts: {
    animation: { motion: 'sleep', mood: 'sleepy' },
    without_maozi: { motion: 'still', mood: 'shocked' },
    at_7: { motion: 'lookAround', mood: 'cold' },
  },
});

/**
 * Twelve steps dress her, and step 13 names all of them in `after`, so the fish tank is hit last.
 * The ginger has the longest way: a tap on the left drawer gives the shovel, an upward swipe on
 * the tree uncovers `keng`, the shovel goes there, and then `jiang` can be taken. A shovel used
 * before the tree is up gets the line `deep`. `tui` is a bare area over the cook's legs, as the
 * scissors need a target smaller than his whole figure. `after_chanzi` and `after_jiandao` put the
 * shut drawers back at the openers' own places.
 */
export default propBoxScene({
  id: 30488,
  name: '小兽也来打扮',
  title: '把女孩打扮成小龙',
  loses: {},
  levelType: '变美',
  counts: 'bar',
  view: {
    at: [0, -90],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen')),
      girl: figure(girl(true), { at: [-110, -460], scale: 1.2 }),
      cook: figure(cook, { at: [200, -430], scale: 1 }),
    },
  },
  bubbles: {
    talk1: { at: [-70, 30], who: ['dish', 'mainRole'] },
    talk2: { at: [235, -215], who: 'shouSk', voice: 'monster' },
    talk3: { at: [235, 60], who: 'nanSk', tail: 'right' },
    talk4: { at: [235, 40], who: 'tiger', tail: 'right', voice: 'monster' },
  },
  lines: {
    start: ['talk2', '神兽聚餐，人不让进，菜能进'],
    start2: ['talk1', '那你把我扮成小龙呗，我饿'],
    not_13: ['talk2', '先穿好，龙再下水'],
    win: ['', '各位神兽，第一道菜来了'],
    win2: ['talk4', '这道菜好，自己会走'],
    win3: ['talk1', '我是来吃的，不是来上菜的'],
    wish_8: ['talk2', '龙是紫的，拍照时大家都喊它'],
    wish_9: ['talk2', '真龙腿上都有毛，不信你看我'],
    wish_10: ['talk2', '龙角嘛，越老越辣'],
    wish_1: ['talk2', '龙的头发，长在海里，能凉拌'],
    wish_2: ['talk2', '裙边要有葱花味，谁身上有呢'],
    wish_3: ['talk2', '来层圆的，青蛙坐过的'],
    wish_4: ['talk2', '来层绿的，虫子都说好'],
    wish_5: ['talk2', '来层黑的，泡泡水就长个'],
    wish_6: ['talk1', '来层能充饥的，我怕等太久'],
    wish_7: ['talk2', '里屋睡着一位，头顶有朵白云'],
    wish_11: ['talk2', '腰得勒紧，红瓤绿边的最勒'],
    wish_12: ['talk2', '镶道金边，一粒一粒的那种'],
    wish_13: ['talk2', '龙有了，水呢'],
    deep: ['talk2', '树挡着呢，先往上拔一拔'],
    dig: ['talk2', '铲子是挖土的，土在树底下'],
  },
  vain: {
    before_2: {
      nanSk: {
        else: ['talk3', '别闹，今天切葱的是那条龙'],
      },
    },
    before_chanzi: {
      keng: {
        else: ['talk2', '姜抓着土不撒手，得挖'],
      },
    },
    before_shu: { shu: { chanzi: 'deep' }, pot: { chanzi: 'deep' } },
    shouSk: {
      haidai: ['talk2', '我有角就够了，头发给她'],
      jiang: ['talk2', '我的角是真的，不信你咬'],
      chanzi: 'dig',
      chuizi: ['talk2', '敲我没水，鱼那儿才有'],
      brought: ['talk2', '我天生就是龙，给她'],
    },
    mainRole: {
      jiandao: ['talk1', '我腿上没毛，谁有剪谁'],
      chanzi: ['talk1', '老的辣的，还埋在树底下呢'],
      chuizi: ['talk1', '别敲，我还没熟'],
    },
    jiandao: ['talk2', '剪刀别过来，我腿毛怕生'],
    chanzi: 'dig',
    chuizi: ['talk2', '敲这儿，敲不出水'],
    brought: ['talk1', '给我呀，我还不够像'],
  },
  openers: {
    men: { by: 'right', was: 'door', stands: [290, -236], size: 365 },
    chouti1: {
      by: 'tap',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-325, -238],
      size: 105,
    },
    chouti2: {
      by: 'tap',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-215, -238],
      size: 105,
    },
    jiandao: {
      by: 'carry',
      was: 'icon:scissors',
      at: [-215, -180],
      size: 80,
      behind: 'chouti2',
      onto: 'tui',
      works: 'rub',
      says: ['talk2', '轻点，我腿毛从小没剪过'],
    },
    chanzi: {
      by: 'carry',
      was: 'shovel',
      at: [-325, -170],
      size: 100,
      behind: 'chouti1',
      onto: 'keng',
    },
    shu: { by: 'up', was: 'tree', stands: [110, -175], size: 257 },
  },
  things: {
    haidai: { what: 'kelp', at: [-325, ROW], size: 90 },
    weiqun: { what: 'apron', at: [235, -420], size: 110, worn: true },
    heye: { what: 'lotusLeaf', at: [-225, ROW], size: 90 },
    caiye: { what: 'icon:leafy-green', at: [-125, ROW], size: 90 },
    zicai: { what: 'woodEar', at: [-20, ROW], size: 84 },
    mianpi: { what: 'icon:flatbread', at: [-325, SHELF], size: 90 },
    maozi: { what: 'chefHat', at: [304, 52], size: 90, behind: 'men', worn: true },
    qiezi: { what: 'icon:eggplant', at: [-225, SHELF], size: 90 },
    tuimao: { what: fur(...HAIR), at: [100, -440], size: 100, behind: 'jiandao' },
    jiang: { what: 'icon:ginger-root', at: [110, -150], size: 90, behind: 'chanzi' },
    xigua: { what: 'icon:watermelon', at: [-125, SHELF], size: 90 },
    yumi: { what: 'icon:ear-of-corn', at: [-20, SHELF], size: 90 },
    chuizi: { what: 'icon:hammer', at: [90, SHELF], size: 90 },
  },
  steps: [
    { id: 1, tips: '拖动海带给女孩', takes: 'haidai', says: '头发滑溜溜的，别往锅里掉' },
    {
      id: 2,
      tips: '拖动小兽的围裙给女孩',
      takes: 'weiqun',
      says: '裙边有了，还有葱花味',
      next: ['talk2', '都给你了，我就剩一身鳞'],
    },
    { id: 3, tips: '拖动荷叶给女孩', takes: 'heye', says: '荷叶的，青蛙别跳上来' },
    { id: 4, tips: '拖动菜叶给女孩', takes: 'caiye', says: '青菜做的，虫子看了得排队' },
    { id: 5, tips: '拖动木耳给女孩', takes: 'zicai', says: '木耳花边，泡水还能大一圈' },
    { id: 6, tips: '拖动大饼给女孩', takes: 'mianpi', says: '这层我先咬一口' },
    {
      id: 7,
      tips: '右滑打开门，|拖动帽子给女孩',
      takes: 'maozi',
      says: '帽子拆开，正好一圈',
      next: ['talk3', '我头顶怎么凉了'],
    },
    { id: 8, tips: '拖动茄子给女孩', takes: 'qiezi', says: '茄子色，拍照都不用喊' },
    { id: 9, tips: '点击右边的柜子，|拖动剪刀到小兽，|拖动腿毛给女孩', takes: 'tuimao', says: '真龙毛，还打卷呢' },
    {
      id: 10,
      tips: '上滑大树，点击左边的柜子，|拖动铲子到树根，|拖动姜给女孩',
      takes: 'jiang',
      says: '姜当龙角，老的辣',
    },
    { id: 11, tips: '拖动西瓜给女孩', takes: 'xigua', says: '西瓜皮束腰，勒得我直打嗝' },
    { id: 12, tips: '拖动玉米给女孩', takes: 'yumi', says: '金边，一粒一粒缝的' },
    {
      id: 13,
      tips: '拖动锤子到鱼缸',
      takes: 'chuizi',
      onto: 'yugang',
      works: 'hit',
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
      says: '龙得有水，水来了',
    },
  ],
  pages: {
    win: {
      sea: picture(backdrop('underwater')),
      fox: figure(animal('fox', { acts: { animation: { motion: 'clap', mood: 'hungry' } } }), {
        at: [-265, -290],
        scale: 0.7,
      }),
      tiger: figure(animal('tiger', { acts: { animation: { motion: 'clap', mood: 'joy' } } }), {
        at: [265, -290],
        scale: 0.7,
      }),
      plate: picture('plate', { stands: [0, -480], size: 420 }),
      dish: figure(girl(true), { at: [0, -425], scale: 1.15 }),
    },
  },
  room: {
    wall: picture(backdrop('kitchen')),
    after_men: group(
      {
        open: picture(drawProp('door', { open: 1 }), { stands: [290, -236], size: 190 }),
        nanSk: figure(chef, { at: [290, -245], scale: 0.6 }),
      },
      { hidden },
    ),
    stand: picture('table', { stands: [-270, -133], size: 200 }),
  },
  game: {
    after_chanzi: group(
      {
        shut: picture('nightstand', { stands: [-325, -238], size: 105 }),
        back: picture('tree', { stands: [110, -175], size: 200 }),
      },
      { hidden },
    ),
    after_jiandao: picture('nightstand', { stands: [-215, -238], size: 105, hidden }),
    yugang: group({ before_13: picture('fishTank', { size: 150 }) }, { at: [-270, 20], size: [170, 150] }),
    after_shu: group(
      {
        keng: group(
          {
            before_chanzi: group({
              tree: picture('tree', { stands: [0, 35], size: 200 }),
              root: picture('icon:ginger-root', { size: 60, angle: 60 }),
            }),
          },
          { at: [110, -130], size: [120, 210] },
        ),
      },
      { hidden },
    ),
    pot: picture('icon:bucket', { stands: [110, -240], size: 95 }),
    mainRole: figure(girl(), { at: [-75, -440], scale: 1.1 }),
    shouSk: figure(cook, { at: [235, -530], scale: 0.85 }),
    tui: area([150, 100], { at: [235, -500] }), // his legs
    after_13: group(
      {
        shards: picture('shards', { stands: [-270, -38], size: 110 }),
        water: picture('flood', { at: [0, -560], size: [800, 420] }),
        fish: picture('icon:tropical-fish', { at: [-230, -480], size: 80 }),
        other: picture('fish', { at: [70, -560], size: 70 }),
      },
      { hidden },
    ),
  },
});
