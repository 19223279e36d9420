// For sixty years they have met under the tree where they met first, and today she wants to surprise him: she comes
// as she was then. He looks past her. He is waiting for his old woman. An old woman runs back through the years.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/** She leans on its handle. */
const CANE = { icon: 'white-cane', at: 'handRight', size: 175, turn: -45, grip: [0.88, 0.12], flip: false } as const;
/**
 * Spread into each of her looks but the baby's, which sets only its mood, so that the dress keeps
 * one colour while the person under it changes. The spread comes first, so a look could still
 * override it. Without as const the two values would widen to plain strings.
 */
const red = { color: 'red', mood: 'happy' } as const;
/** He doesn't know her, before the run or after it. */
const forgotten = {
  at_open: { motion: 'idle', mood: 'sad' },
  at_won: { motion: 'idle', mood: 'happy' },
  at_won_3: { motion: 'idle', mood: 'sad' },
  at_lost: { motion: 'idle', mood: 'cry' },
} as const;
/** Her looks at each age. Her clothes grow and shrink with her. */
const looks: readonly Look[] = [
  {
    at: 99_999,
    is: person('oldWoman', {
      ...red,
      wears: 'cardigan',
      hair: 'tuft',
      slots: { gun: CANE },
      acts: { runs: 'crawl', ...forgotten },
    }),
  },
  {
    at: 99,
    is: person('oldWoman', {
      ...red,
      wears: 'cardigan',
      slots: { gun: CANE },
      acts: { runs: 'sneak', ...forgotten },
    }),
  },
  { at: 79, is: person('oldWoman', { ...red, wears: 'cardigan', acts: { runs: 'walk', ...forgotten } }) },
  {
    at: 54,
    is: person('mother', {
      ...red,
      wears: 'sundress',
      hair: 'curly',
      hairColor: 'grey',
      acts: { runs: 'walk', ...forgotten },
    }),
  },
  { at: 39, is: person('mother', { ...red, wears: 'sundress', hair: 'bun', hairColor: 'black', acts: forgotten }) },
  { at: 25, is: person('woman', { ...red, wears: 'sundress', hair: 'wavy', hairColor: 'black', acts: forgotten }) },
  {
    at: 20,
    is: person('woman', {
      ...red,
      wears: 'sundress',
      hair: 'braid',
      hairColor: 'black',
      acts: { runs: 'hop', ...forgotten },
    }),
  },
  {
    at: 13,
    is: person('girl', { ...red, wears: 'sundress', hair: 'twinTails', hairColor: 'black', acts: forgotten }),
    lift: -60,
  },
  { at: 4, is: person('baby', { mood: 'happy', acts: { runs: 'crawl', ...forgotten } }), lift: -160 },
];
/**
 * The half turn is meant: in open_2 he wonders why the girl in the photo is upside down. With the
 * picture upright that line would make no sense.
 */
const photo = { icon: 'draw:photo', at: 'handLeft', size: 130, turn: 180 } as const;
/**
 * One person serves the scenes before the run, after a win and after a loss, and the keys of acts
 * tell them apart. In won_2 he runs because he says he will go for a spin too; the cyclone next to
 * him is named after that same line. The photo sits in a slot, so he holds it in each of these
 * scenes.
 */
const grandpa = person('oldMan', {
  mood: 'bored',
  slots: { zhao: photo },
  acts: {
    at_open_2: { motion: 'think', mood: 'bored' },
    at_won: { motion: 'wave', mood: 'joy' },
    at_won_2: { motion: 'run', mood: 'joy' },
    at_lost: { motion: 'shout', mood: 'angry' },
  },
});
/**
 * This is the old man after his spin: she told him to turn once and he turned three times. He
 * stands where ye2 stood, at [190, -480], in the group 'young', which stays hidden until the level
 * class switches it on during the change of scene before won_3. He needs no acts, since only that
 * one line follows.
 */
const kid = person('boy', { wears: 'cardigan', color: 'green', mood: 'joy', slots: { hu: { look: 'moustache' } } });

/**
 * Age counts down from 80 to 17. Her looks are whole persons, and the groups runner1 to runner4
 * are left empty here. The bubbles name runner1_1 and runner4_6, and these endings agree with
 * places in looks counted from zero: 80 falls under the look at 99, number 1, and 17 under the
 * look at 20, number 6. A look put in before them would move both, so the bubbles would have to
 * follow.
 */
export default runScene({
  id: 28556,
  name: '奶奶要逆生长',
  title: '让奶奶从80岁跑回17岁',
  loses: { at: 'score' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'home' } },
  voice: 'oldWoman',
  speaksAt: [0, -140],
  bubbles: {
    talkNai: { at: [-150, 10], who: 'runner1_1' },
    talkNv: { at: [-170, 35], who: 'runner4_6' },
    talkYe: { at: [190, 10], who: ['ye1', 'ye3', 'ye2'], tail: 'right' },
  },
  lines: {
    open: ['talkNai', '老头子把我忘了，我要变年轻，让他想起来', 4],
    open_2: ['talkYe', '照片上这姑娘，怎么头朝下'],
    start: ['talkRun', '减得越多越年轻，你帮我算'],
    missed: ['', '漏了一个，岁月不饶人'],
    caught: ['', '碰了一下，老了一岁'],
    won: ['talkYe', '亲爱的，我来了', 2],
    won_2: ['talkYe', '等等我，我也去转一圈'],
    won_3: ['talkNv', '让你转一圈，你转了三圈'],
    lost: ['talkYe', '你是谁，怎么在我家里', 3],
  },
  looks,
  counts: 'icon:birthday-cake',
  from: 80,
  goal: 17,
  unit: -1,
  sums: 'scaled',
  good: { 时钟: 'icon:mantelpiece-clock', 男模杂志: 'magazine', 防晒霜: 'icon:lotion-bottle' },
  bad: { 炸鸡: 'icon:poultry-leg', 病毒: 'icon:microbe', 太阳: 'icon:sun-with-face' },
  calls: '奶奶',
  // A clean run goes 80, 73, 61, 52, 44 and 28 after the first five walls, each time less the good
  // things and the sign. Three more catches make 25, and the last sign, -2^3 or -8, makes 17. The
  // other one, -3！, is worth only -6 and would stop at 19. Catching nothing from 25 down costs
  // nothing, because the level class counts a miss only above 25. The tip gives the last sign by
  // its value, not as it is written on the wall.
  errorTipOf: () =>
    '您的操作已失误，正确操作为【接住时钟、男模杂志、防晒霜，躲开炸鸡、病毒、太阳，牌子依次选-2、-8、-6、-6、-10、-8，到了21至25岁什么都不接】',
  reach: 110,
  runsOn: true,
  stages: [
    {
      falls: [5, 5],
      right: ['-2', '', '-2'],
      wrong: ['+30', '', '+30'],
    },
    {
      falls: [4, 8],
      right: ['-8', '', '-8'],
      wrong: ['+30', '', '+30'],
    },
    {
      falls: [3, 7],
      right: ['-6', '', '-6'],
      wrong: ['-2', '', '-2'],
    },
    { falls: [2, 5], right: ['-6', '', '-6'], wrong: ['-4', '', '-4'] },
    { falls: [6, 6], right: ['-10', '', '-10'], wrong: ['-5', '', '-5'] },
    {
      falls: [5, 7],
      fallTip: '接住时钟、男模杂志、防晒霜，到了25岁就什么都不接',
      right: ['-2^3', '', '-8'],
      wrong: ['\u2002-3！', '', '-6'],
    },
  ],
  road: endlessWay(
    ['#b5d78a', '#e6cfa0', '#f5e8cc'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('streetLamp', { stands: [361, -260], scale: 0.6 }),
      picture('bench', { stands: [-340, -386], scale: 0.6 }),
      picture('tree', { stands: [372, -540], scale: 0.6 }),
      picture('icon:hourglass-done', { stands: [-335, -780], size: 90 }),
    ],
  ),
  before: {
    home1: picture(backdrop('livingRoom')),
    runner1: group({}, { at: [-150, -480] }),
    ye1: figure(grandpa, { at: [190, -480] }),
  },
  won: {
    park2: picture(backdrop('park')),
    runner2: group({}, { at: [-170, -480] }),
    before_won_3: group({ after_won_2: picture('icon:cyclone', { at: [190, -230], size: 400, hidden: true }) }),
    ye2: figure(grandpa, { at: [190, -480] }),
    young: group(
      {
        park4: picture(backdrop('park')),
        runner4: group({}, { at: [-170, -480] }),
        ye4: figure(kid, { at: [190, -480] }),
      },
      { hidden: true },
    ),
  },
  lost: {
    home3: picture(backdrop('livingRoom', 'evening')),
    runner3: group({}, { at: [-180, -480] }),
    ye3: figure(grandpa, { at: [190, -480] }),
  },
});
