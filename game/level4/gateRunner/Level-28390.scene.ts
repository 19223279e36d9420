// Somebody far out shouts for help, and the lifeguard runs to him, on the water. The man stands up: it reaches to his knees. The
// lifeguard doesn't let go of him. He has always run because he can't swim.

import { dot, line, oval, path, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene } from './run.scene.ts';

/**
 * The back view is the runner, the front view stands in the scenes before and after the run. The
 * buoy is a slot in his left hand, so he holds it in both views, and the give motion at won has
 * something to hold out. At won_3 the motion stays and only the mood turns to scared, as that is
 * the line in which he admits he can't swim. He is barefoot, and several choices put something at
 * his feet.
 */
const guard = (view: 'front' | 'back') =>
  person('athlete', {
    view,
    shoes: 'none',
    mood: 'happy',
    slots: { quan: { icon: 'ring-buoy', at: 'handLeft', size: 130 } },
    acts: {
      at_open_3: { motion: 'scared', mood: 'shocked' },
      at_won: { motion: 'give', mood: 'happy' },
      at_won_3: { motion: 'give', mood: 'scared' },
      at_lost: { motion: 'shake', mood: 'cry' },
    },
  });
/** The sea, up to his chin. */
const deep = drawing(
  () => rect(0, 16, 210, 130, '#96d3de', 30) + oval(105, 22, 92, 14, '#c9ecf1') + oval(105, 25, 74, 10, '#96d3de'),
  () => ({ x: 0, y: 0, width: 210, height: 146 }),
);
/** Rusty, as a blue one can't be seen on the sea. */
const anchor = drawing(
  () =>
    dot(50, 16, 12, 'none', 'stroke="#a8442a" stroke-width="8"') +
    line('50,28 50,104', '#a8442a', 12) +
    line('28,44 72,44', '#a8442a', 10) +
    path('M10 66 Q14 104 50 106 Q86 104 90 66', 'none', 'stroke="#a8442a" stroke-width="12" stroke-linecap="round"') +
    path('M0 76 L8 54 L24 72 Z M100 76 L92 54 L76 72 Z', '#a8442a'),
  () => ({ x: 0, y: 0, width: 100, height: 114 }),
);
/**
 * One man in three situations. Without a named start, as shui1, he waves in fear behind the patch
 * of deep sea; with sits he looks about happily, in the boat and again after a loss; from won on
 * he is shy. The mood in an act stands against the scared one he has by default, so an act without
 * a mood of its own would need a look at that. The poses at won_2 and lost go with his own lines,
 * when he is on his feet.
 */
const swimmer = person('man', {
  wears: 'shorts',
  color: 'yellow',
  shoes: 'none',
  mood: 'scared',
  acts: {
    animation: { motion: 'wave', mood: 'scared' },
    sits: { motion: 'lookAround', mood: 'happy' },
    at_lost: { motion: 'idle', mood: 'shy' },
    at_won: { motion: 'idle', mood: 'shy' },
    at_won_2: { motion: 'handsOnHips', mood: 'shy' },
  },
});

/**
 * The walls alone don't reach the goal: five right choices at 15 make 75, the third choice of the
 * last wall adds 20, and the 5 still lacking take three catches at 2. At that last wall right and
 * wrong give 1 each, so only the third is worth having. The list after the seagull names the three
 * earlier choices that put something at his feet, and its strings have to stay equal to those
 * names. The caught line speaks of two points, which is unit, and the title quotes the goal. Deep
 * water and sea front come after the figures so that they cover them.
 */
export default runScene({
  id: 28390,
  name: '海上飞奔救人',
  title: '轻功练到100跑过海',
  loses: { at: 'score' },
  levelType: '搞笑',
  voice: 'man',
  bubbles: {
    talkJiu: { at: [-150, 35], who: ['runner1', 'runner3', 'runner2'] },
    talkShui: { at: [235, 20], who: ['shui0', 'shui1'], tail: 'right', mood: 'scared' },
    talkZhan: { at: [180, -10], who: ['shui3', 'shui2'], tail: 'right' },
  },
  lines: {
    open: ['talkShui', '我拖鞋掉水里了，我下去捡'],
    open_2: ['talkJiu', '别跳，你不会游泳'],
    open_3: ['talkShui', '救命呀，水好深'],
    start: ['talkRun', '轻的接着，沉的躲开'],
    missed: ['', '漏了一个，脚底有点湿'],
    caught: ['', '接到个沉的，往下掉了两分'],
    nothing: ['talkRun', '停下来就沉了，快选'],
    won: ['talkJiu', '抓住我，没事了'],
    won_2: ['talkZhan', '不好意思，站起来才到膝盖'],
    won_3: ['talkJiu', '你别松手，我不会游泳'],
    lost: ['talkZhan', '别跑了，我自己站起来了'],
    lost_2: ['talkJiu', '早说呀，我喝了半个海'],
  },
  runner: guard('back'),
  looks: [{}],
  counts: 'icon:feather',
  from: 0,
  goal: 100,
  unit: 2,
  good: { 羽毛: 'icon:feather', 泡泡: 'bubbles' },
  bad: { 螃蟹: 'icon:crab', 铁锚: anchor },
  calls: '救生员',
  hintsFirst: true,
  stages: [
    {
      hint: '按住我拉到要的那边',
      right: [
        '左脚踩右脚',
        'icon:footprints',
        15,
        '右脚再踩左脚，人就上来了',
        { icon: 'draw:splash', at: 'feet', size: 240 },
      ],
      wrong: ['先热个身', 'icon:person-cartwheeling', -4, '热完身，他漂到隔壁海了'],
    },
    {
      falls: [3, 2],
      hint: '海水太软，想踩点硬的',
      right: ['踩着乌龟', 'icon:turtle', 15, '师傅，能开快点不', { icon: 'turtle', at: 'feet', size: 190, z: 95 }],
      wrong: [
        '踩着水母',
        'icon:jellyfish',
        -4,
        '又软又麻，像按摩椅漏电',
        { icon: 'jellyfish', at: 'feet', size: 130, z: 95 },
      ],
    },
    {
      falls: [3, 3],
      hint: '要是能贴着水面蹦过去就好了',
      right: ['打个水漂', 'stone', 15, '石头弹八下就沉了，我还在跑'],
      wrong: ['打个水仗', 'icon:water-pistol', -4, '对面是鲸鱼，我输了'],
    },
    {
      falls: [3, 3],
      hint: '脚都泡皱了，想离水远点',
      right: [
        '海鸥拎着我',
        'seagull',
        15,
        '一根薯条，飞一百米',
        { icon: 'draw:seagull', at: 'head', size: 190, dy: -12 },
        ['踩着乌龟', '踩着水母', '左脚踩右脚'],
      ],
      wrong: ['河豚驮着我', 'icon:blowfish', -5, '它一紧张，变成了个球', { icon: 'blowfish', at: 'behind', size: 300 }],
    },
    {
      hint: '师父说，一想起脚下是海就会沉',
      right: ['假装是旱地', 'icon:see-no-evil-monkey', 15, '只要不低头，就不会沉'],
      wrong: ['低头看一眼', 'icon:eyes', -6, '看见了海底，也看见了我拖鞋'],
    },
    {
      hint: '还剩最后一个浪，得借点力',
      right: ['一头鲸鱼', 'icon:spouting-whale', 1, '它在睡觉，叫不醒'],
      wrong: ['一瓶胡椒', 'icon:salt', 1, '我自己先打了个喷嚏'],
      third: ['鲸鱼喷嚏', 'icon:sneezing-face', 20, '阿嚏一声，我到了'],
    },
  ],
  road: endlessWay(
    ['#7fd0d8', '#4fb3cf', '#c9f0f5'],
    [
      picture('icon:coral', { stands: [-330, -80], size: 90 }),
      picture('icon:water-wave', { stands: [330, -260], size: 80 }),
      picture('icon:sailboat', { stands: [-325, -420], size: 110 }),
      picture('icon:ring-buoy', { stands: [335, -620], size: 80 }),
      picture('icon:water-wave', { stands: [-335, -780], size: 80 }),
    ],
    true,
  ),
  before: {
    beach1: picture(backdrop('seaside')),
    before_open_3: group({ shui0: figure(swimmer, { at: [245, -240], scale: 0.55, starts: 'sits' }) }),
    chuan: picture('boat', { at: [245, -205], size: 240 }),
    after_open_3: group(
      {
        shui1: figure(swimmer, { at: [75, -190], scale: 0.45 }),
        lang1: picture(deep, { at: [75, -132] }),
      },
      { hidden: true },
    ),
    runner1: figure(guard('front'), { at: [-150, -490] }),
  },
  won: {
    beach2: picture(backdrop('seaside')),
    shui2: figure(swimmer, { at: [170, -500], scale: 0.95 }),
    runner2: figure(guard('front'), { at: [-120, -500], scale: 0.95 }),
    lang2: picture('seaFront', { at: [0, -560], size: [900, 300] }),
  },
  lost: {
    beach3: picture(backdrop('seaside', 'evening')),
    runner3: figure(guard('front'), { at: [-120, -490] }),
    shui3: figure(swimmer, { at: [160, -490], starts: 'sits' }),
    lang3: picture('seaFront', { at: [0, -560], size: [900, 300] }),
  },
});
