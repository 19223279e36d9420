// The land of the dogs is full of cats who wear dogs' faces. Two suspects sit before the desk of whoever
// plays; on it lie his paws, a drawer, and lunch. Whose face was a mask shows when all nine are behind bars.

import { line, mirrored, oval, pair, rect, repeat, group as together } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture, portrait, touched } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

const FUR = '#ff8a3c';
const ARM = 392;
const PAWS = -506;

/** From the far edge of the desk to below the longest phone. */
const desk = drawing(
  () => rect(0, 0, 750, 600, '#5d9c94') + rect(0, 0, 750, 16, '#8cc4ba') + rect(0, 16, 750, 6, '#467f7a'),
  () => ({ x: 0, y: 0, width: 750, height: 600 }),
);
/** Behind the suspects, as in every file. */
const heights = drawing(
  () =>
    rect(0, 0, 660, 420, '#fbf6ff', 10) +
    repeat(8, (i, share) => rect(0, 24 + share * 364, 660, i % 2 ? 4 : 8, '#b9b0cf')),
  () => ({ x: 0, y: 0, width: 660, height: 420 }),
);
/** An officer's arm that comes from below the screen, flat on the desk or held out. */
const arm = (isOpen: boolean) =>
  mirrored('0,96,0 40,96,0 54,380,0 0,380,0', '#3f6fd1') +
  rect(-46, 88, 92, 26, '#ffd23d', 8) +
  mirrored('0,6 34,12 54,44 48,92,0.3 0,100', FUR) +
  pair(s => oval(s * 40, 26, 17, 20, FUR) + oval(s * 15, 10, 17, 20, FUR)) +
  (isOpen
    ? oval(0, 62, 26, 20, '#ffb3a7') +
      pair(s => oval(s * 38, 26, 9, 11, '#ffb3a7') + oval(s * 14, 12, 9, 11, '#ffb3a7'))
    : pair(s => line(`${s * 28},14 ${s * 27},34`, '#c9601c', 4)) + line('0,6 0,28', '#c9601c', 4));
const armsBox = { x: -160, y: -ARM, width: 320, height: ARM };
/** Figures are touched above their ground only: the arms stand on theirs, below the screen. */
const SUNK = ARM - 12;
const onDesk = drawing(
  () => together(`translate(-95 ${-SUNK})`, arm(false)) + together(`translate(95 ${-SUNK})`, arm(false)),
  () => armsBox,
);
const heldOut = drawing(
  () => together(`translate(0 ${-SUNK})`, arm(true)),
  () => armsBox,
);
const bars = drawing(
  () =>
    repeat(4, (_, share) => rect(-74 + share * 141, -74, 7, 148, '#57506b', 3)) +
    rect(-80, -82, 160, 12, '#57506b', 6) +
    rect(-80, 70, 160, 12, '#57506b', 6),
  () => ({ x: -80, y: -82, width: 160, height: 164 }),
);
const bird = collage(
  ['icon:framed-picture', 0, 0, 150],
  ['icon:deciduous-tree', -8, -6, 74],
  ['icon:bird', 24, 30, 40],
);

const CATS = ['orange', 'grey', 'white'] as const;
const MOODS = ['shocked', 'smug', 'angry', 'bored'] as const;
/** Behind every face there is a cat, unless it was none. */
const cell = (i: number) =>
  group(
    {
      cat: picture(portrait(animal('cat', { color: CATS[i % 3]!, mood: MOODS[i % 4]! })), { size: 140 }),
      dog: picture(portrait(animal('dog', { color: 'brown', mood: 'cry' })), { size: 140 }),
      face: picture(portrait(animal('dog', { color: 'brown' })), { size: 140 }),
      bars: picture(bars),
    },
    { at: [((i % 3) - 1) * 185, 265 - Math.floor(i / 3) * 180], size: [160, 164] },
  );
const chief = animal('dog', {
  color: 'orange',
  mood: 'smug',
  slots: {
    hat: { look: 'policeHat' },
    phone: { icon: 'telephone-receiver', at: 'handRight', size: 66, dx: 34, hidden: true },
  },
  acts: {
    calls: { motion: 'phone', mood: 'neutral', shows: ['phone'] },
    sorry: { motion: 'coverEyes', mood: 'shocked' },
  },
});

const quilt = drawProp('quilt', { folded: 1 });
const typing = { icon: 'draw:laptop', drawn: { on: 1 }, at: 'handRight', size: 110 } as const;
const hungry = { icon: 'draw:noodles', at: 'handRight', size: 90 } as const;

export default seatedPairScene({
  id: 27559,
  name: '抓住敌国特务',
  title: '抓住敌国特务',
  levelType: '真假',
  loses: { at: 'end', back: 'first', silent: true },
  view: { at: [0, -60], width: 640 },
  sounds: { '1': { sound: 'door' }, '7_real': { sound: 'dog' }, pop: { sound: 'pop' } },
  voice: 'boy',
  pick: '关押',
  them: '两个嫌疑人',
  host: { voice: 'man', called: '桌上的手', talks: [-40, -400] },
  cast: (
    [
      'strawHat',
      'chefHat',
      'bowHat',
      'builderHat',
      'graduateHat',
      'beanieHat',
      'topHat',
      'partyHat',
      'captainHat',
    ] as const
  ).map(look => animal('dog', { color: 'brown', slots: { hat: { look } } })),
  bubbles: {
    boss: { at: [40, -330], who: 'chief', voice: 'man' },
    phone: { at: [205, -265], who: 'after_win2', tail: 'right', voice: 'woman' },
    jail: { at: [0, 240], who: 'dog', voice: 'boy' },
  },
  lines: {
    start: ['host', '狗国混进九只猫，都戴着狗脸'],
    start2: ['host', '我还没吃饭，爪子都饿抖了'],
    faces: ['boss', '关满了，面具都摘了吧'],
    win: ['boss', '九只猫，一只不少'],
    win2: ['phone', '喂，猫国，换俘虏吗'],
    win3: ['phone', '我们也抓了九只，戴着猫脸摇尾巴'],
    innocent: ['jail', '汪，我真的是狗呀'],
    lose: ['boss', '坏了，那猫在谁家沙发上'],
  },
  openers: {
    computerBox: { by: 'up', was: 'laptop', called: '电脑', at: [5, -440], size: 125, front: true },
    drawerBox: {
      by: 'down',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      called: '抽屉',
      stands: [290, -650],
      size: 150,
      front: true,
    },
  },
  tools: { prop_10: { onto: 'handNode', where: '桌上的手', says: ['host', '面归我，袋子留着审他们'] } },
  tests: [
    {
      id: 1,
      by: 'hold',
      at: [300, 190],
      size: 130,
      was: 'loudspeaker',
      now: 'loudspeaker',
      tips: '长按广播',
      says: ['host', '各位注意，主人回来了'],
      fake: ['sleep', 'asleep', '回来就回来呗'],
      real: ['jump', 'joy', '回来了，回来了，回来了'],
    },
    {
      id: 2,
      what: [quilt, '被子'],
      at: [-285, -440],
      says: ['host', '夜里凉，给你们条被子'],
      fake: ['stomp', 'love', '我先踩踩，踩软了再睡', { icon: quilt, at: 'feet', size: 170, dy: 40, z: -1 }],
      real: ['no', 'worried', '妈妈不让上床，你别害我', { icon: quilt, at: 'handRight', size: 105 }],
    },
    {
      id: 3,
      what: ['carton', '纸箱'],
      at: [-285, -580],
      says: ['host', '这箱子谁的'],
      fake: ['still', 'love', '借过，我进去坐一会', { icon: 'draw:carton', at: 'feet', size: 190, z: 95 }],
      real: ['think', 'neutral', '里面是空的，寄给谁'],
    },
    {
      id: 4,
      what: [bird, '画'],
      at: [-285, 190],
      tips: '拖动墙上的画给两个嫌疑人',
      says: ['host', '这画挂得咋样'],
      fake: ['lookAround', 'hungry', '这鸟画得真香'],
      real: ['kick', 'happy', '这树画得真好，我去抬个腿'],
    },
    {
      id: 5,
      what: [drawProp('laptop', { on: 1 }), '电脑'],
      at: [5, -440],
      behind: 'computerBox',
      says: ['host', '口供自己打，我打字慢'],
      fake: ['sleep', 'sleepy', '键盘真暖和，我困了', typing],
      real: ['write', 'happy', '姓名旺财，特长捡东西', typing],
    },
    {
      id: 6,
      what: ['plasticBag', '外卖袋子'],
      at: [185, -440],
      behind: 'prop_10',
      tips: '拖动外卖到桌上的手，|拖动外卖袋子给两个嫌疑人',
      says: ['host', '面没了，就剩个袋子'],
      fake: ['still', 'joy', '袋子归我，我住这了', { icon: 'draw:plasticBag', at: 'feet', size: 170, z: 95 }],
      real: ['eat', 'sad', '一滴汤都不剩，你舔过了吧'],
    },
    {
      id: 7,
      what: ['icon:newspaper', '报纸'],
      at: [-185, -440],
      says: ['host', '今天的报纸到了'],
      fake: ['crossArms', 'smug', '你看哪版，我坐哪版'],
      real: ['happy', 'joy', '我叼来的，快夸我'],
    },
    {
      id: 8,
      by: 'up',
      of: 'handBox',
      tips: '上滑桌上的手',
      says: ['host', '来，握个手'],
      fake: ['crossArms', 'bored', '你先伸着，我考虑考虑'],
      real: ['give', 'joy', '给，这只也给你'],
    },
    {
      id: 9,
      what: ['icon:yarn', '毛线'],
      at: [285, -440],
      behind: 'drawerBox',
      says: ['host', '谁的毛线，接着织'],
      fake: ['dance', 'joy', '别管我，我在办正事'],
      real: ['nod', 'happy', '是奶奶织的，我给叼回去'],
    },
    {
      id: 10,
      what: [drawProp('plasticBag', { inside: ['noodles'] }), '外卖'],
      at: [185, -440],
      takes: 'prop_10',
      onto: ['leftBody', 'rightBody'],
      trap: '您的操作已失误，正确操作为： {先把外卖拖动桌面上的手，随后拖动外卖袋子给嫌疑人}',
      ends: 6,
      says: ['host', '你们先吃，我看看谁可疑'],
      fake: ['eat', 'joy', '真香，再来一份', hungry],
      real: ['eat', 'joy', '真香，我也再来一份', hungry],
    },
  ],
  room: { room: picture(backdrop('room')), heights: picture(heights, { at: [0, -85] }) },
  game: {
    desk: picture(desk, { at: [0, -590] }),
    arms: figure(
      moving(
        { shut: onDesk, open: { what: heldOut, hidden: true } },
        { animation: 'shake', while_8: { motion: 'still', shows: ['open'], hides: ['shut'] } },
      ),
      { at: [0, PAWS - SUNK] },
    ),
    before_6: group({ after_prop_10: picture('noodles', { at: [-95, -505], size: 110, hidden: true }) }),
    after_6: picture(drawProp('bowl', { color: 'red' }), { at: [-95, -517], size: 110, hidden: true }),
    // The noodles lie just below their feet, and a small push isn't meant for them.
    leftBody: area([200, 355], { at: [-190, -72] }),
    rightBody: area([200, 355], { at: [190, -72] }),
    // Lower than the paws are seen: the laptop lies close behind them, and a small push gives it to nobody.
    handNode: area([260, 120], { at: [0, -605] }),
    handBox: touched([330, 170], { at: [0, -585] }),
    endNode: group(
      {
        jailRoom: picture(backdrop('prison')),
        cells: group(Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`cell${i + 1}`, cell(i)]))),
        chief: figure(chief, { at: [0, -640], scale: 0.8 }),
        after_win2: picture(portrait(animal('cat', { color: 'grey', mood: 'smug' }), '#bfe6f5'), {
          at: [270, -385],
          size: 150,
          hidden: true,
        }),
      },
      { hidden: true },
    ),
  },
});
