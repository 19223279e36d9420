// A coach has tipped a hundred balls on his goalkeeper, and the walls
// close in. All of them must get past him, which he has trained for. The coach is
// glad of it: each is a goal for the green team, and he wears green. Then it is half-time, and they change ends.
// A cobweb is a net as well, and whoever drinks lifts a cup.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { buried, stonesScene } from './fallingStones.scene.ts';

/**
 * The ending plays animation2 by name on the figure nan, so the act has to keep that name.
 */
const keeper = person('athlete', {
  mood: 'scared',
  acts: { animation2: { motion: 'handsOnHips', mood: 'smug' } },
});
/**
 * The level class plays claps by name but never touches before_win2 or at_lose; their names repeat
 * the ids of the lines win2 and lose, so check them when a line is renamed.
 */
const coach = person('boss', {
  wears: 'casual',
  color: 'green',
  hair: 'balding',
  mood: 'smug',
  slots: {
    whistle: { icon: 'draw:whistle', at: 'handLeft', size: 80 },
    before_win2: { look: 'moustache', color: 'black' },
  },
  acts: { claps: { motion: 'clap', mood: 'smug' }, at_lose: { motion: 'still', mood: 'angry' } },
});
/** After half-time. */
const beaten = person('boss', { hair: 'balding', mood: 'dizzy' });
/**
 * Both stand at the same height and mirror each other about x = 0.
 */
const [KEEPER, COACH] = [
  { at: [-265, -655], scale: 0.44 },
  { at: [265, -655], scale: 0.44 },
] as const;

/**
 * Each of the four kinds has its own token colour, so they differ by more than the icon.
 */
const shoe = drawProp('token', { color: '#ffc2b3', show: 'icon:running-shoe' });
const glove = drawProp('token', { color: '#cdeeb0', show: 'icon:gloves' });
const cup = drawProp('token', { color: '#bcdcff', show: 'icon:trophy' });
const net = drawProp('token', { color: '#e3ccff', show: 'icon:goal-net' });

/**
 * The two look-alikes share one grey, so only the icon tells that this one counts as a cup and the
 * cobweb as a net.
 */
const paperCup = drawProp('token', { color: '#e6e3ee', show: 'icon:cup-with-straw' });
const cobweb = drawProp('token', { color: '#e6e3ee', show: 'icon:spider-web' });

/**
 * One list feeds the stones and both buried figures, so the heaps in the endings show the same
 * kinds of ball as the level.
 */
const BALLS = ['icon:soccer-ball', 'icon:basketball', 'icon:volleyball'] as const;

/**
 * Six rows of bricks, alternately shifted by 30; the last starts at 8 + 5 * 48 = 248 and ends at
 * 288, inside the height of 300. The second function gives the bounds, equal to the size of the
 * walls below.
 */
const wall = drawing(
  () =>
    rect(0, 0, 160, 300, '#8a8fa8', 10) +
    [0, 1, 2, 3, 4, 5].map(i => rect(i % 2 ? 6 : 36, 8 + i * 48, 118, 40, '#a9aec4', 6)).join(''),
  () => ({ x: 0, y: 0, width: 160, height: 300 }),
);

const plate = (color: `#${string}`) => drawing(() => rect(0, 0, 140, 42, color, 10));
const SCORE = { letters: 28, color: '#ffffff' } as const;

/**
 * Each entry in walls has the place and size of a picture, qiang or topqiang, because the level
 * moves both by the same distance. The gap between them starts at 2 * (430 - 80) = 700, the width
 * of 10 columns at a pitch of 70. The level class sets columns to 10 as well, so change both
 * together. As balls fall the level rewrites away, while home keeps its 0.
 */
export default stonesScene({
  id: 29886,
  name: '一百个球压顶',
  title: '把一百个球全漏掉',
  levelType: '动脑',
  room: 'gym',
  columns: 10,
  rows: 9,
  pitch: 70,
  gap: 0,
  stone: 42,
  margin: 5,
  walls: [
    [430, 385, 160, 300],
    [-430, 385, 160, 300],
  ],
  view: {
    at: [0, 0],
    width: 620,
    of: {
      gym: picture(backdrop('gym')),
      keeper: figure(keeper, { at: [0, -420] }),
      balls: group({
        one: picture('icon:soccer-ball', { at: [-200, 90], size: 130 }),
        two: picture('icon:basketball', { at: [200, 80], size: 130 }),
        three: picture('icon:volleyball', { at: [-210, -60], size: 130 }),
        four: picture('icon:soccer-ball', { at: [205, -70], size: 130 }),
      }),
    },
  },
  bubbles: {
    talk1: { at: [-235, -425], who: 'nan' },
    talk2: { at: [235, -425], who: 'coach', tail: 'right', voice: 'oldMan' },
    talk3: { at: [-150, -70], who: 'nan', mood: 'happy' },
    talk5: { at: [-60, -65], voice: 'man', who: 'face' },
    talk4: { at: [150, -70], who: 'coach', tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk2', '放松，漏光也没事'],
    start2: ['talk1', '我只会漏，三个一排'],
    coin1: ['talk1', '教练，漏了你还笑'],
    coin2: ['talk2', '手套没了，正好'],
    coin3: ['talk2', '奖杯碎了，我还有'],
    coin4: ['talk1', '教练，咱队不穿红吗'],
    coin3also: ['talk2', '纸杯也是杯，我常捧'],
    coin4also: ['talk1', '蛛网也是网，也漏'],
    half: ['talk2', '墙过来了，我没推啊'],
    early: ['talk1', '先消十五个再清'],
    win: ['talk3', '一百比零，咱们输惨了'],
    win2: ['talk4', '谁跟你咱们'],
    win3: ['talk3', '那下半场换边，你来守'],
    win4: ['talk3', '放松，漏光也没事'],
    lose: ['talk5', '这回接住了，用脸接的'],
  },
  sounds: {
    1: { sound: 'bell' },
    2: { sound: 'danger' },
    3: { sound: 'boom' },
    4: { sound: 'applause' },
    bgm: { music: 'tense' },
  },
  tips: '拖动牌子，三个一样的连成一排（纸杯算奖杯，蛛网算球网）',
  coins: [
    [shoe, 1],
    [glove, 1],
    [cup, 1, paperCup],
    [net, 1, cobweb],
  ],
  stones: BALLS,
  game: {
    qiang: picture(wall, { at: [430, 385] }),
    topqiang: picture(wall, { at: [-430, 385] }),
    nan: figure(keeper, KEEPER),
    coach: figure(coach, COACH),
    face: area([110, 90], { at: [-95, -175] }),
    jiesuan: figure(buried(person('athlete', { mood: 'dizzy' }), BALLS), { at: [-95, -490], scale: 0.8, hidden: true }),
    secondHalf: figure(buried(beaten, BALLS), { at: [150, -506], scale: 0.55, hidden: true }),
    testNode: area([10, 10]),
    score: group(
      {
        red: picture(plate('#f2304f'), { at: [-72, 0] }, { home: words('咱们 0', SCORE) }),
        green: picture(plate('#2fb573'), { at: [72, 0] }, { away: words('0 对面', SCORE) }),
      },
      { at: [0, 358] },
    ),
  },
});
