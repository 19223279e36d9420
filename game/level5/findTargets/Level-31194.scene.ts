// Once a month the teddy bears are washed, and they know the day. Ten of them hide; the eleventh, in the machine already, is
// father in his bear pyjamas.

import { animal, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, picture, standee } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

const teddy: PropName = 'icon:teddy-bear';
/** Where it hides, how a tip calls that, and how it talks its way out. */
const BEARS = {
  lamp: [
    collage([teddy, 0, 0, 110], ['lampshade', 0, 54, 110]),
    [-290, 110],
    '戴灯罩的小熊',
    'boy',
    '我是台灯，别拔插头',
  ],
  plant: [
    collage([teddy, 0, 0, 110], ['icon:seedling', 0, 66, 70]),
    [-150, 140],
    '头上长草的小熊',
    'girl',
    '我是盆栽，忌水',
  ],
  shelf: [
    collage([teddy, 0, 0, 100], ['icon:blue-book', -50, -4, 84], ['icon:green-book', 50, -4, 84]),
    [150, 150],
    '夹在书里的小熊',
    'oldMan',
    '我是一本书，熊的自传',
  ],
  clock: [
    collage([teddy, 0, 0, 120], ['icon:timer-clock', 0, -16, 64]),
    [310, 60],
    '抱着钟的小熊',
    'man',
    '现在不洗澡点整',
  ],
  cushion: [
    collage([teddy, 0, 0, 110, 90], ['pillow', 0, -30, 130]),
    [-290, -90],
    '躺平的小熊',
    'boy',
    '我是靠垫，已经很干净了',
  ],
  cake: [
    collage([teddy, 0, 30, 90], ['icon:birthday-cake', 0, -30, 110]),
    [20, 20],
    '蛋糕里的小熊',
    'girl',
    '我是蛋糕，洗了就化',
  ],
  robot: [
    collage([teddy, 0, 0, 110], ['carton', 0, -20, 90]),
    [190, -90],
    '穿纸箱的小熊',
    'monster',
    '我是机器人，进水漏电',
  ],
  mirror: [
    collage([teddy, 0, 0, 110], ['icon:sunglasses', 0, 22, 70]),
    [-130, -110],
    '戴墨镜的小熊',
    'man',
    '你认错熊了',
  ],
  twin: [
    collage([teddy, 0, 0, 110], ['icon:graduation-cap', 0, 54, 80]),
    [320, -190],
    '戴博士帽的小熊',
    'oldMan',
    '书上说，洗澡伤棉花',
  ],
} as const satisfies Readonly<Record<string, readonly [Art, readonly [number, number], string, ...Says]>>;
type Bear = keyof typeof BEARS;

export default findTargets({
  id: 31194,
  name: '又藏哪儿去了',
  title: '找到10只要洗的小熊',
  levelType: '找茬',
  TimerNum: 120,
  view: { at: [0, 10], width: 660 },
  unseen: 'plain',
  fliesOut: true,
  loses: { at: 3, back: 'mistake' },
  bubbles: { she: { at: [20, -320], voice: 'woman' }, dad: { at: [-130, -360], voice: 'man' } },
  lines: {
    start: ['she', '洗熊日到了，一只都别想跑'],
    father_2: ['dad', '老婆，关小点，水有点凉'],
    win: ['she', '正好，你也一个月没洗了'],
    lose: ['she', '找错三回了，熊都笑了'],
  },
  picture: { room: picture(backdrop('room')), machine: picture('washingMachine', { stands: [-230, -650], size: 230 }) },
  targets: {
    ...(Object.fromEntries(
      Object.entries(BEARS).map(([name, [what, at, where, ...says]]): [string, Hideout] => [
        name,
        { what, place: { at }, tip: `点击${where}`, says },
      ]),
    ) as { readonly [B in Bear]: Hideout }),
    father: {
      what: standee(animal('bear', { mood: 'asleep' }), 0.46),
      found: collage(
        [standee(person('father', { wears: 'pyjamas', color: 'brown', mood: 'shy' }), 0.5), 0, 0],
        ['bubbles', 60, 40, 80],
      ),
      place: { stands: [-230, -640] },
      foundAt: { stands: [-230, -660] },
      tip: '点击洗衣机里的大熊',
      says: ['dad', '我说这睡衣太像了'],
    },
  },
  front: {
    sheSk: figure(
      person('mother', { mood: 'smug', slots: { basket: { icon: 'basket', at: 'handRight', size: 150 } } }),
      { at: [40, -655], scale: 0.6 },
    ),
  },
});
