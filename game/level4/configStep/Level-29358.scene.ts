// A vampire's best friend comes to see him for the first time. It is
// the sun, and so as not to hurt him it has put on three down jackets.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand flag for what starts out of sight: the cream on him, the sunglasses, the bat, the
 * sweat and the guest.
 */
const hidden = true;
/**
 * What the steps leave on their targets. The vampire's three cream slots spell out 'draw:foam'
 * themselves, so a different cream has to be changed there as well.
 */
const cream = 'foam';
/**
 * One pulsing animation shared by the sun and by the bat that appears when the level is lost.
 */
const beats = component('NodeAnimation', { motion: 'beat' });
/**
 * Where the coffin stands, closed or open, as both pictures belong to the one opener. The
 * grandfather of step 15 is placed separately at the same x of -275, so he has to be moved along
 * with it. The as const keeps the position a pair of numbers instead of a plain array.
 */
const COFFIN = { stands: [-275, -240], scale: 0.8 } as const;

/**
 * Steps 9, 10 and 11 put cream on his face, cream on his hands and then the sunglasses. An object
 * can't hold the key after_10 twice, so the second hand has a slot with a name of its own,
 * zuoshou, and each act from at_10 on lists it under shows. An act added for a later moment needs
 * it too, or just one hand is creamed. at_9 leaves it out because the hands aren't done yet.
 */
const vampire = person('vampire', {
  mood: 'happy',
  slots: {
    after_9: { icon: 'draw:foam', at: 'face', size: 54, dy: 20, hidden },
    after_10: { icon: 'draw:foam', at: 'handLeft', size: 70, hidden },
    zuoshou: { icon: 'draw:foam', at: 'handRight', size: 70, hidden },
    after_11: { look: 'sunglasses', hidden },
  },
  acts: {
    at_9: { motion: 'still', mood: 'shy' },
    at_10: { motion: 'handsOnHips', mood: 'happy', shows: ['zuoshou'] },
    at_11: { motion: 'thumbsUp', mood: 'smug', shows: ['zuoshou'] },
    at_win: { motion: 'wave', mood: 'joy', shows: ['zuoshou'] },
    at_win2: { motion: 'think', mood: 'worried', shows: ['zuoshou'] },
    at_win4: { motion: 'point', mood: 'happy', shows: ['zuoshou'] },
  },
});

/**
 * The tray holds 15 tubes for 16 steps, since step 11 takes the sunglasses. These lie behind step
 * 1, and 11 also waits for 10, which waits for 9. The level class keeps the numbers 9, 10 and 11
 * in HIS_OWN, so renumbering them means changing that list and the vampire's slots. Step 15 lies
 * behind the coffin, which has to be swiped up first. The guest is one hidden group, so sun, scarf
 * and coats appear together; their positions count from the group's, which puts the sun at [215,
 * -80]. The coats shrink by 54 each: 290, 236, 182.
 */
export default doorScene({
  id: 29358,
  name: '墨镜戴好再开门',
  title: '抹好防晒，戴上墨镜再开门',
  set: { swipeReach: 90 },
  levelType: '动脑',
  view: { at: [-20, -120], width: 750 },
  bubbles: {
    talk1: { at: [-70, 28], who: 'nan', voice: 'man' },
    talk2: { at: [225, 60], who: 'lian', tail: 'right', voice: 'oldMan', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '好朋友头一回来看我'],
    start2: ['talk1', '他太热情了，大家先抹防晒'],
    no_9: ['talk1', '先抹脸，我靠脸吃饭'],
    not_11: ['talk1', '等等，脸和手还没抹完'],
    not_16: ['talk1', '等等，还有没抹的，一开门就没了'],
    win: ['talk2', '怕晒着你，我穿了三件羽绒服'],
    win2: ['talk1', '那你热不热'],
    win3: ['talk2', '热死我了'],
    win4: ['', '来我棺材躺会，里头凉快'],
    lose: ['', '咦，人呢，怎么变成蝙蝠了'],
  },
  tray: { what: 'tube', count: 15, size: 88 },
  room: {
    room: picture(backdrop('room'), { tint: '#d8cdf0' }),
    men: door('door', undefined, 16),
    jia: picture('wallShelf', { at: [-50, 140], size: 370 }),
  },
  openers: {
    guan: {
      by: 'up',
      was: 'coffin',
      now: drawProp('coffin', { open: 1 }),
      ...COFFIN,
      says: '爷爷，别睡了，来客人了',
    },
  },
  things: { mojing: { what: 'icon:sunglasses', at: [50, -425], size: 92, behind: 1 } },
  scene: {
    before_lose: group({ nan: figure(vampire, { at: [-70, -420], scale: 0.92 }) }),
    after_lose: picture('icon:bat', { at: [-70, -100], size: 150, hidden, has: [beats] }),
    guest: group(
      {
        lian: picture('icon:sun-with-face', { at: [0, 100], size: 250, has: [beats] }),
        after_win3: picture('icon:sweat-droplets', { at: [-95, 190], size: 90, hidden }),
        yi3: picture('icon:coat', { at: [0, -110], size: 290, tint: '#ff9a9a' }),
        yi2: picture('icon:coat', { at: [0, -120], size: 236, tint: '#9ac4ff' }),
        yi1: picture('icon:coat', { at: [0, -130], size: 182 }),
        wei: picture('icon:scarf', { at: [10, -10], size: 120 }),
      },
      { at: [215, -180], size: [300, 480], hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动防晒霜到蝙蝠',
      says: '太滑了，它把我墨镜掉地上了',
      at: [90, 320],
      size: 110,
      was: 'icon:bat',
      gets: cream,
    },
    {
      id: 2,
      tips: '拖动防晒霜到黑猫',
      says: '黑猫抹完，成奶牛猫了',
      on: [-190, 155],
      size: 95,
      was: 'icon:black-cat',
      gets: [cream, 46],
    },
    {
      id: 3,
      tips: '拖动防晒霜到杯子',
      says: '番茄汁，你别多想',
      on: [-100, 155],
      size: 90,
      was: 'icon:wine-glass',
      gets: [cream, 46],
    },
    {
      id: 4,
      tips: '拖动防晒霜到蘑菇',
      says: '蘑菇没见过他，说他从不上夜班',
      on: [-10, 155],
      size: 90,
      was: 'icon:mushroom',
      gets: [cream, 46],
    },
    {
      id: 5,
      tips: '拖动防晒霜到蜡烛',
      says: '蜡烛最紧张，他俩有过节',
      on: [80, 155],
      size: 90,
      was: 'icon:candle',
      gets: [cream, 46],
    },
    {
      id: 6,
      tips: '拖动防晒霜到蜘蛛',
      says: '八条腿，费了我半管',
      at: [-270, 300],
      size: 110,
      was: 'icon:spider',
      gets: cream,
    },
    {
      id: 7,
      tips: '拖动防晒霜给小鬼',
      says: '他说抹了也看不出来，那也得抹',
      at: [-90, 325],
      size: 110,
      was: 'icon:ghost',
      gets: cream,
    },
    {
      id: 8,
      tips: '拖动防晒霜到胶卷',
      says: '胶卷一见光就完，跟我一样',
      on: [-315, -455],
      size: 95,
      was: 'icon:film-frames',
      gets: [cream, 50],
    },
    { id: 9, tips: '拖动防晒霜给男人', says: '五百年没晒过，脸皮薄', area: [150, 260, { at: [-70, -130] }] },
    {
      id: 10,
      tips: '再拖动防晒霜给男人',
      says: '手也要抹，一会得握手',
      area: [190, 300, { at: [-70, -190] }],
      after: 9,
    },
    {
      id: 11,
      tips: '拖动地上的墨镜给男人',
      says: '他太耀眼了，我得挡着点',
      area: [190, 300, { at: [-70, -150] }],
      takes: 'mojing',
      after: 10,
    },
    {
      id: 12,
      tips: '拖动防晒霜到大蒜',
      says: '我俩有仇，可他也怕晒',
      on: [-205, -455],
      size: 85,
      was: 'icon:garlic',
      gets: [cream, 46],
    },
    {
      id: 13,
      tips: '拖动防晒霜到巧克力',
      says: '巧克力一见他就腿软',
      on: [155, -455],
      size: 90,
      was: 'icon:chocolate-bar',
      gets: [cream, 46],
    },
    {
      id: 14,
      tips: '拖动防晒霜给雪人',
      says: '他来避暑的，抹双份',
      on: [120, -280],
      size: 160,
      front: false,
      was: 'icon:snowman-without-snow',
      gets: cream,
    },
    {
      id: 15,
      tips: '上滑棺材盖，拖动防晒霜给爷爷',
      says: '爷爷八百岁，全靠防晒显年轻',
      at: [-275, -90],
      size: 120,
      was: 'icon:man-vampire',
      gets: cream,
      behind: 'guan',
    },
    { id: 16, tips: '最后拖动防晒霜到门', area: DOOR },
  ],
});
