// The supermarket gives eggs to whoever comes first, and an old man
// runs for them. The winner gets one; the second prize is a basketful.

import { line, path } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { laneRunnerScene } from './laneRunner.scene.ts';

const hidden = true;
const parachute = drawing(
  () =>
    [-78, -28, 28, 78]
      .map(x =>
        line(
          [
            [x, 0],
            [0, 100],
          ],
          '#8a6f5c',
          4,
        ),
      )
      .join('') +
    path('M-80 2A80 78 0 0 1 80 2Q54 -16 28 2Q0 -16 -28 2Q-54 -16 -80 2Z', '#f5a623') +
    path('M-28 2Q-26 -60 0 -76Q26 -60 28 2Q0 -16 -28 2Z', '#e8505b'),
  () => ({ x: -82, y: -78, width: 164, height: 180 }),
);
const [can, fire] = [drawProp('can'), drawProp('fire')];
/** The bottle goes up by what it spits out. */
const colaRocket = drawing(
  () => `<g transform="rotate(180 0 20) scale(0.7)">${fire.svg()}</g>${can.svg()}`,
  () => ({ x: -45, y: -114, width: 90, height: 254 }),
);
const eggs = collage(
  ['icon:egg', -56, 0, 70],
  ['icon:egg', 56, 0, 70],
  ['icon:egg', -28, 34, 70],
  ['icon:egg', 28, 34, 70],
  ['icon:egg', 0, 0, 74],
);
const grandfather = person('oldMan', {
  view: 'back',
  wears: 'shorts',
  color: 'red',
  shoes: 'sneakers',
  slots: {
    beixin: { wear: 'top', sleeve: 'none', neck: 'strap', color: 'white' },
    fengshan: { icon: 'draw:fan', at: 'chest', size: 210, z: 90, hidden },
    san: { icon: parachute, at: 'head', size: 300, dy: 10, hidden },
    zhangyu: { icon: 'octopus', at: 'feet', size: 210, dy: -50, z: 80, hidden },
    huojian: { icon: 'rocket', at: 'chest', size: 190, turn: 180, z: 95, hidden },
    lanzi: { icon: 'basket', at: 'handRight', size: 120, hidden },
    guo: { icon: 'draw:pan', at: 'handRight', size: 170, hidden },
    huaban: { icon: 'skateboard', at: 'feet', size: 190, turn: 45, dx: -50, dy: 40, z: 85, hidden },
    guaizhang: { icon: 'crutch', at: 'handLeft', size: 230, hidden },
    penshe: { icon: 'draw:foam', at: 'feet', size: 300, dy: 40, z: 99, hidden },
  },
  acts: {
    animation: { motion: 'run', seconds: 0.6 },
    stands: 'idle',
    gaoxing: { motion: 'run', seconds: 0.3 },
    jingya: { motion: 'walk', seconds: 1.4 },
  },
});
const neighbour = (view: 'back' | 'front') =>
  person('oldWoman', {
    view,
    color: 'red',
    hair: 'curly',
    hairColor: 'black',
    acts: {
      animation: view === 'back' ? { motion: 'run', seconds: 0.6 } : 'idle',
      stands: 'idle',
      joy: { motion: 'laugh', mood: 'joy' },
    },
  });
const market = {
  shop: picture(backdrop('shop')),
  clerk: figure(person('maid', { mood: 'happy' }), { at: [-270, -440], scale: 0.86 }),
} as const;

export default laneRunnerScene({
  id: 27891,
  shuffles: false,
  copies: [],
  name: '冲线前别选错',
  title: '抢在王大妈前面冲线',
  levelType: '搞笑',
  TimerNum: 180,
  sounds: { gun_start: { sound: 'shot' } },
  view: {
    at: [0, -120],
    width: 740,
    of: {
      ...market,
      eggs0: picture(eggs, { at: [20, -210], size: 150 }),
      lao0: figure(person('oldMan', { wears: 'shorts', color: 'red', mood: 'angry' }), { at: [-120, -460] }),
      wang0: figure(neighbour('front'), { at: [190, -460], scale: 0.95 }),
    },
  },
  counts: '速度：',
  messageAt: [0, -612],
  bubbles: {
    talk: { at: [0, -120], who: 'role' },
    talkWang: { at: [235, 255], who: 'nan2', tail: 'right' },
    talkClerk: { at: [-240, 20], who: 'clerk', mood: 'happy' },
    talkYe: { at: [-40, 20], who: 'diyi' },
  },
  lines: {
    begin: ['talkWang', '老张别急，今天我让你先'],
    begin_2: ['talk', '免费鸡蛋你也让，准有诈'],
    over: ['talk', '前面就是超市了'],
    win0: ['talkClerk', '恭喜大爷，第一名送鸡蛋一个'],
    win1: ['talkClerk', '第二名，送一窝'],
    won: ['talkYe', '我现在倒回去行不行'],
    lost: ['talkWang', '老张你咋才来，害我得了第一'],
    // His lines to the first thing of a wall, to the second, to the third (0), and to nothing at all.
    '1_2': ['talk', '一听没了，腿自己就动了'],
    '1_1': ['talk', '聊完了，他孙子都会走路了'],
    '2_1': ['talk', '自己给自己吹，全程顺风'],
    '2_2': ['talk', '全村的风，都让我兜住了'],
    '3_1': ['talk', '八条腿，四条跑，四条歇着'],
    '3_2': ['talk', '装反了，再点火就到家了'],
    '4_2': ['talk', '篮子空着，心里就着急'],
    '4_1': ['talk', '先想好怎么炒，也得先有蛋'],
    '5_1': ['talk', '六十八了，头一回玩这个'],
    '5_2': ['talk', '稳是稳，蜗牛按喇叭了'],
    hint_6: ['', '听说两样都滑到中间，要出大事'],
    '6_0': ['talk', '让开让开，我刹不住了'],
    '6_1': ['talk', '光有可乐，只会晃荡'],
    '6_2': ['talk', '光有糖，瓶子不理我'],
  },
  steps: [
    { left: ['跟老李聊天', 'icon:speech-balloon'], right: ['听说快没了', 'icon:loudspeaker'], answer: 'right' },
    { left: ['背个电风扇', 'fan'], right: ['降落伞', parachute], answer: 'left' },
    { left: ['章鱼腿', 'icon:octopus'], right: ['反装的火箭', 'icon:rocket'], answer: 'left' },
    { left: ['炒菜锅', 'pan'], right: ['空篮子', 'icon:basket'], answer: 'right' },
    { left: ['滑板', 'icon:skateboard'], right: ['拐棍', 'icon:crutch'], answer: 'left' },
    {
      left: ['可乐', 'can'],
      right: ['薄荷糖', 'icon:candy'],
      third: ['可乐火箭', colaRocket],
      opening: 'join',
      answer: 'third',
    },
  ],
  roadside: [
    picture('tree', { stands: [-372, -10], scale: 0.65 }),
    picture('streetLamp', { stands: [356, -186], scale: 0.6 }),
    picture('grass', { stands: [-330, -404], scale: 0.7 }),
    picture('tree', { stands: [372, -550], scale: 0.65 }),
    picture('bench', { stands: [-340, -746], scale: 0.6 }),
  ],
  map1: { nan2: figure(neighbour('back'), { at: [250, 10], scale: 0.42, starts: 'stands' }) },
  runner: { mainRole: figure(grandfather, { scale: 0.95, starts: 'stands' }) },
  map2: {
    ...market,
    diyi: figure(
      person('oldMan', {
        wears: 'shorts',
        color: 'red',
        slots: {
          beixin: { wear: 'top', sleeve: 'none', neck: 'strap', color: 'white' },
          lanzi: { icon: 'basket', at: 'handRight', size: 120 },
        },
        acts: {
          animation: { motion: 'idle', mood: 'joy' },
          at_win1: { motion: 'still', mood: 'shocked' },
          at_won: { motion: 'still', mood: 'sad' },
        },
      }),
      { at: [-60, -480], scale: 1 },
    ),
    dier: figure(neighbour('front'), { at: [210, -480], scale: 0.95, starts: 'joy' }),
    prizes: group({
      egg: picture('icon:egg', { stands: [-60, -570], size: 74 }),
      eggs: picture(eggs, { stands: [210, -578], size: 150 }),
      no1: words('第一名', { letters: 30, color: '#ffffff', rim: '#b3173f' }, { at: [-60, -605] }),
      no2: words('第二名', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [210, -605] }),
    }),
  },
});
