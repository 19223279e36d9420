// She has lain on the sofa for three months, and the whole house calls her a salted fish. When the last salt is
// gone she turns over, and lies on the other side. The fish gets less and less salty, until it can turn over.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/** The rest of the sofa on her. */
const looks: readonly Look[] = [
  {
    has: {
      yi: { wear: 'pyjamas' },
      xie: { shoes: 'slippers', color: 'pink' },
      fa: { hair: 'tangled', color: 'brown' },
      tan: { look: 'blanket' },
      yu: { icon: 'fish', at: 'handLeft', size: 170 },
      zhen: { icon: 'draw:pillow', at: 'handRight', size: 170 },
    },
  },
  { at: 788, has: { zhen: 'none' } },
  { at: 638, has: { tan: 'none' } },
  { at: 570, has: { fa: { hair: 'ponytail', color: 'brown' } } },
  { at: 260, has: { yi: { wear: 'casual', color: 'teal' } } },
  { at: 200, has: { xie: { shoes: 'sneakers', color: 'red' } } },
  { at: 100, has: { yu: 'none' } },
  {
    at: 0,
    has: {
      yi: { wear: 'modern', color: 'red' },
      fa: { hair: 'wavy', color: 'brown' },
      xie: { shoes: 'heels', color: 'red' },
    },
  },
];
/**
 * She is drawn without clothes, shoes or hair because the looks put them on by slot name. The
 * first look fills all six slots, and a later one names just what changes: at 788 the entry clears
 * zhen and leaves the pyjamas, blanket and fish alone. The back view is the runner, the front view
 * stands in the opening and, with the lying pose, on the sofa when it is lost.
 */
const woman = (view: 'front' | 'back', pose?: 'lie') =>
  person('woman', {
    view,
    pose,
    wears: 'nothing',
    hair: 'none',
    shoes: 'none',
    mood: 'bored',
    acts: {
      at_open_2: { motion: 'stomp', mood: 'angry' },
      at_lost: { motion: 'still', mood: 'asleep' },
    },
  });
/**
 * Both halves of the won scene use this one drawing: tang2 mirrors it with a negative horizontal
 * scale, and tang3 shows it the plain way round, so the swap between them reads as turning over.
 * The red modern dress and wavy hair repeat the look at 0 and have to be changed together with it.
 * She falls asleep at the third won line, which is tang3's own.
 */
const lying = person('woman', {
  pose: 'lie',
  wears: 'modern',
  color: 'red',
  hair: 'wavy',
  mood: 'joy',
  acts: { at_won_3: { motion: 'still', mood: 'asleep' } },
});
/**
 * The looks do not dress this one, so the pyjamas, tangled hair and fish of the first look are
 * repeated here by hand. She lies on the sofa in the first view and until the second opening line.
 */
const salted = person('woman', {
  pose: 'lie',
  wears: 'pyjamas',
  hair: 'tangled',
  mood: 'bored',
  slots: { yu: { icon: 'fish', at: 'handLeft', size: 150 } },
});
/** Her head is at the left, but for when she has turned over. */
const LIES = { at: [-130, -425], scale: 0.85 } as const;
/**
 * One figure serves the first view, the opening and both endings. That is why his porridge starts
 * hidden: it belongs to the lost line alone, where he says that a salted fish goes well with a
 * bowl of it.
 */
const man = person('man', {
  mood: 'smug',
  slots: { after_lost: { icon: 'draw:porridge', at: 'handLeft', size: 130, hidden: true } },
  acts: {
    at_open: { motion: 'laugh', mood: 'joy' },
    at_won_2: { motion: 'clap', mood: 'shocked' },
    at_lost: { motion: 'idle', mood: 'joy' },
  },
});

/** It stands where she has lain. */
const sofa = picture('sofa', { stands: [-130, -480], scale: 1.15 });

/**
 * The numbers leave nothing over. With three good catches of -10 before each right choice, 888
 * goes to 768, 628, 448, 209, 100 and 0. At the fourth stage 418 is halved to 209, where -99 would
 * leave 319. The last stage takes 70 from 70 by either its first or its third thing. Whoever
 * changes one value has to make up for it in another, and look at the thresholds of the looks
 * again. The speaker of open_2, runner1, stands in the group that starts hidden, so the two
 * opening groups must change places for that line.
 */
export default runScene({
  id: 30067,
  name: '清零就翻身',
  title: '咸度降到0，帮咸鱼翻身',
  levelType: '搞笑',
  view: {
    at: [0, -190],
    width: 740,
    of: {
      jia0: picture(backdrop('room')),
      shafa0: sofa,
      tang0: figure(salted, LIES),
      nan0: figure(man, { at: [200, -640] }),
    },
  },
  sounds: { bgm: { music: 'playful' } },
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-160, 35], who: 'runner1' },
    talkTang: { at: [-270, -205], who: 'tang3' },
    talkFan: { at: [0, -205], who: 'tang2' },
    talkNan: { at: [190, 35], who: ['nan1', 'nan3', 'nan2'], tail: 'right', mood: 'smug' },
  },
  lines: {
    open: ['talkNan', '躺了三个月，咸鱼还想翻身'],
    open_2: ['talkNv', '我先把盐去了，你等着'],
    missed: ['', '漏了一个，嘴里还是咸的'],
    caught: ['', '又咸了一截，躺回去半边'],
    won: ['talkFan', '咸度是零，我翻身啦'],
    won_2: ['talkNan', '翻身以后，你想干点啥'],
    won_3: ['talkTang', '换一边躺'],
    lost: ['talkNan', '咸鱼没翻身，正好配碗粥'],
  },
  runner: woman('back'),
  looks,
  counts: 'icon:salt',
  from: 888,
  goal: 0,
  unit: -10,
  good: { 清水: 'icon:droplet', 柠檬: 'icon:lemon' },
  bad: { 盐罐: 'icon:salt', 酱油: 'sauceBottle' },
  calls: '咸鱼',
  runsOn: true,
  stages: [
    {
      falls: [3, 2],
      right: ['泡温泉', 'icon:hot-springs', -90],
      wrong: ['泡海水', 'icon:water-wave', 80],
      idle: '+30',
    },
    {
      falls: [3, 3],
      right: ['过泼水节', 'icon:water-pistol', -110],
      wrong: ['进腌菜坛', 'icon:jar', 90],
      idle: '+30',
    },
    {
      falls: [3, 3],
      right: ['大哭一场', 'icon:loudly-crying-face', -150],
      wrong: ['憋着不哭', 'icon:zipper-mouth-face', 40],
      idle: '+30',
    },
    {
      falls: [3, 3],
      hint: '哪个去得多，躺久了脑子转得慢',
      right: ['/2', '', '/2'],
      wrong: ['-99', '', -99],
      idle: '+30',
    },
    {
      falls: [3, 3],
      hint: '听说盐怕出汗，我也怕',
      right: ['跑去上班', 'icon:briefcase', -79],
      wrong: ['配碗白粥', 'icon:bowl-with-spoon', 40],
      idle: '+30',
    },
    {
      falls: [3, 2],
      hint: '身子轻了，就差进锅颠一下',
      right: ['平底锅', 'pan', -70],
      wrong: ['大厨', 'icon:cook', 30],
      third: ['颠个勺', 'icon:cooking', -70],
      firstWillDo: true,
      idle: '-70',
    },
  ],
  road: endlessWay(
    ['#8fd0e6', '#f3dfb0', '#ffffff'],
    [
      picture('icon:fish', { stands: [-335, 0], size: 100 }),
      picture('icon:sailboat', { stands: [335, -260], size: 120 }),
      picture('icon:fish', { stands: [-335, -400], size: 80 }),
      picture('icon:octopus', { stands: [335, -620], size: 90 }),
      picture('icon:tropical-fish', { stands: [-335, -780], size: 90 }),
    ],
  ),
  before: {
    jia1: picture(backdrop('room')),
    shafa1: sofa,
    before_open_2: group({ tang1: figure(salted, LIES) }),
    after_open_2: group({ runner1: figure(woman('front'), { at: [-160, -480] }) }, { hidden: true }),
    nan1: figure(man, { at: [190, -480] }),
  },
  won: {
    jia2: picture(backdrop('room')),
    shafa2: sofa,
    nan2: figure(man, { at: [190, -480] }),
    before_won_3: group({ tang2: figure(lying, { at: [-130, -425], scale: [-0.85, 0.85] }) }),
    after_won_3: group({ tang3: figure(lying, LIES) }, { hidden: true }),
  },
  lost: {
    jia3: picture(backdrop('room', 'evening')),
    shafa3: sofa,
    runner3: figure(woman('front', 'lie'), LIES),
    nan3: figure(man, { at: [190, -480] }),
  },
});
