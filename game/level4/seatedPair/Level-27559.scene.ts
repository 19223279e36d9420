// The land of the dogs is full of cats who wear dogs' faces. Two suspects sit before the desk of whoever plays; on it lie his paws, a drawer, and lunch. Whose face was a mask shows when all nine are behind bars.

import { line, mirrored, oval, pair, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  collage,
  component,
  figure,
  group,
  picture,
  portrait,
  touched,
} from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

const hidden = true;
const FUR = '#ff8a3c';
/** How long an arm is, and how far it goes to be out of sight. */
const ARM = 392;
const HAND = -690;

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
/** Who has had no lunch. */
const trembles = [component('NodeAnimation', { motion: 'swing', size: 1.2, seconds: 0.24 })];
/** An officer's arm that comes from below the screen, flat on the desk or held out. */
const arm = (isOpen: boolean) =>
  drawing(
    () =>
      mirrored('0,96,0 40,96,0 54,380,0 0,380,0', '#3f6fd1') +
      rect(-46, 88, 92, 26, '#ffd23d', 8) +
      mirrored('0,6 34,12 54,44 48,92,0.3 0,100', FUR) +
      pair(s => oval(s * 40, 26, 17, 20, FUR) + oval(s * 15, 10, 17, 20, FUR)) +
      (isOpen
        ? oval(0, 62, 26, 20, '#ffb3a7') +
          pair(s => oval(s * 38, 26, 9, 11, '#ffb3a7') + oval(s * 14, 12, 9, 11, '#ffb3a7'))
        : pair(s =>
            line(
              [
                [s * 28, 14],
                [s * 27, 34],
              ],
              '#c9601c',
              4,
            ),
          ) + line('0,6 0,28', '#c9601c', 4)),
    () => ({ x: -60, y: -12, width: 120, height: ARM }),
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

const held = (icon: string, size = 96) => ({ icon, at: 'handRight', size, hidden }) as const;
const things = {
  quilt: held('draw:quilt', 120),
  carton: held('draw:carton'),
  laptop: held('draw:laptop', 110),
  bag: held('draw:plasticBag'),
  paper: held('newspaper'),
  yarn: held('yarn', 90),
  food: held('draw:noodles', 90),
  pair1: { look: 'strawHat', hidden },
  pair2: { look: 'chefHat', hidden },
  pair3: { look: 'bowHat', hidden },
  pair4: { look: 'builderHat', hidden },
  pair5: { look: 'graduateHat', hidden },
  pair6: { look: 'beanieHat', hidden },
  pair7: { look: 'topHat', hidden },
  pair8: { look: 'partyHat', hidden },
  pair9: { look: 'captainHat', hidden },
} as const;
const hungry = { motion: 'eat', mood: 'joy', shows: ['food'] } as const;

const spy = animal('dog', {
  color: 'brown',
  slots: {
    ...things,
    house: { icon: 'draw:carton', at: 'feet', size: 190, z: 95, hidden },
    hood: { icon: 'draw:plasticBag', at: 'head', size: 150, dy: 70, z: 95, hidden },
  },
  acts: {
    round1: { motion: 'sleep', mood: 'asleep' },
    round2: { motion: 'stomp', mood: 'love', shows: ['quilt'] },
    round3: { motion: 'still', mood: 'love', shows: ['house'] },
    round4: { motion: 'lookAround', mood: 'hungry' },
    round5: { motion: 'sleep', mood: 'sleepy', shows: ['laptop'] },
    round6: { motion: 'still', mood: 'joy', shows: ['hood'] },
    round7: { motion: 'crossArms', mood: 'smug', shows: ['paper'] },
    round8: { motion: 'crossArms', mood: 'bored' },
    round9: { motion: 'dance', mood: 'joy', shows: ['yarn'] },
    round10: hungry,
  },
});
const dog = animal('dog', {
  color: 'brown',
  slots: things,
  acts: {
    round1: { motion: 'jump', mood: 'joy' },
    round2: { motion: 'no', mood: 'worried', shows: ['quilt'] },
    round3: { motion: 'think', mood: 'neutral', shows: ['carton'] },
    round4: { motion: 'kick', mood: 'happy' },
    round5: { motion: 'write', mood: 'happy', shows: ['laptop'] },
    round6: { motion: 'eat', mood: 'sad', shows: ['bag'] },
    round7: { motion: 'happy', mood: 'joy', shows: ['paper'] },
    round8: { motion: 'give', mood: 'joy' },
    round9: { motion: 'nod', mood: 'happy', shows: ['yarn'] },
    round10: hungry,
  },
});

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
    { at: [((i % 3) - 1) * 185, 285 - Math.floor(i / 3) * 180], size: [160, 164] },
  );
const chief = animal('dog', {
  color: 'orange',
  mood: 'smug',
  slots: {
    hat: { look: 'policeHat' },
    phone: { icon: 'telephone-receiver', at: 'handRight', size: 66, dx: 12, hidden },
  },
  acts: {
    calls: { motion: 'phone', mood: 'neutral', shows: ['phone'] },
    sorry: { motion: 'coverEyes', mood: 'shocked' },
  },
});

export default seatedPairScene({
  id: 27559,
  name: '抓住敌国特务',
  title: '抓住敌国特务',
  levelType: '真假',
  view: { at: [0, -60], width: 640 },
  sounds: { door: { sound: 'door' }, bark: { sound: 'dog' }, pop: { sound: 'pop' } },
  bubbles: {
    talk1: { at: [-70, -480], voice: 'man' },
    boss: { at: [40, -330], voice: 'man' },
    phone: { at: [40, -330], voice: 'woman' },
    jail: { at: [0, 240], voice: 'boy' },
  },
  lines: {
    start: ['talk1', '狗国混进九只猫，都戴着狗脸'],
    start2: ['talk1', '我还没吃饭，爪子都饿抖了'],
    fed: ['talk1', '面归我，袋子留着审他们'],
    faces: ['boss', '关满了，面具都摘了吧'],
    win: ['boss', '九只猫，一只不少'],
    win2: ['phone', '喂，猫国，换俘虏吗'],
    win3: ['phone', '我们也抓了九只，戴着猫脸摇尾巴'],
    innocent: ['jail', '汪，我真的是狗呀'],
    lose: ['boss', '坏了，那猫在谁家沙发上'],
  },
  vain: {
    handNode1: { hand1Box: ['talk1', '想握手呀，往上拉'], else: ['talk1', '别给我，给他们俩'] },
    handNode2: { hand2Box: ['talk1', '想握手呀，往上拉'], else: ['talk1', '别给我，给他们俩'] },
  },
  impostor: spy,
  other: dog,
  walker: animal('dog', { color: 'brown', slots: things, acts: { animation: 'walk' } }),
  unmasked: animal('cat'),
  voice: 'boy',
  pick: '关押',
  tests: [
    {
      id: 1,
      tips: '长按广播',
      says: ['talk1', '各位注意，主人回来了'],
      impostor: '回来就回来呗',
      other: '回来了，回来了，回来了',
      sign: '主人回来也不理的',
    },
    {
      id: 2,
      tips: '拖动被子给两个嫌疑人',
      says: ['talk1', '夜里凉，给你们条被子'],
      impostor: '我先踩踩，踩软了再睡',
      other: '妈妈不让上床，你别害我',
      sign: '踩被子的',
    },
    {
      id: 3,
      tips: '拖动纸箱给两个嫌疑人',
      says: ['talk1', '这箱子谁的'],
      impostor: '借过，我进去坐一会',
      other: '里面是空的，寄给谁',
      sign: '坐进纸箱的',
    },
    {
      id: 4,
      tips: '拖动墙上的画给两个嫌疑人',
      says: ['talk1', '这画挂得咋样'],
      impostor: '这鸟画得真香',
      other: '这树画得真好，我去抬个腿',
      sign: '说鸟香的',
    },
    {
      id: 5,
      tips: '上滑电脑，拖动电脑给两个嫌疑人',
      says: ['talk1', '口供自己打，我打字慢'],
      impostor: '我趴着打，键盘暖和',
      other: '姓名旺财，特长捡东西',
      sign: '趴在键盘上的',
    },
    {
      id: 6,
      tips: '拖动外卖到桌上的手，拖动外卖袋子给两个嫌疑人',
      says: ['talk1', '面没了，就剩个袋子'],
      impostor: '袋子归我，我住这了',
      other: '一滴汤都不剩，你舔过了吧',
      sign: '钻进袋子的',
    },
    {
      id: 7,
      tips: '拖动报纸给两个嫌疑人',
      says: ['talk1', '今天的报纸到了'],
      impostor: '你看哪版，我坐哪版',
      other: '我叼来的，快夸我',
      sign: '要坐在报纸上的',
    },
    {
      id: 8,
      tips: '上滑桌上的手',
      says: ['talk1', '来，握个手'],
      impostor: '你先伸着，我考虑考虑',
      other: '给，这只也给你',
      sign: '不肯握手的',
    },
    {
      id: 9,
      tips: '下滑抽屉，拖动毛线给两个嫌疑人',
      says: ['talk1', '这毛衣谁接着织'],
      impostor: '别管我，我在办正事',
      other: '奶奶织的，我给送回去',
      sign: '玩毛线的',
    },
  ],
  forbidden: {
    id: 10,
    spoils: 6,
    says: ['talk1', '你们先吃，我看看谁可疑'],
    impostor: '真香，再来一份',
    other: '真香，我也再来一份',
    errorTips: '您的操作已失误，正确操作为： {先把外卖拖动桌面上的手，随后拖动外卖袋子给嫌疑人}',
  },
  game: {
    room: picture(backdrop('room')),
    heights: picture(heights, { at: [0, -85] }),
    handNode1: area([150, 190], { at: [-95, -565] }),
    handNode2: area([150, 190], { at: [95, -565] }),
  },
  boxes: {
    desk: picture(desk, { at: [0, -590] }),
    propBox_4: carried(bird, { at: [-285, 190], size: 140 }),
    broadcastNode: touched('loudspeaker', { at: [300, 150], size: 100 }),
    propBox_2: carried(drawProp('quilt', { folded: 1 }), { at: [-285, -455], size: 140 }),
    propBox_3: carried('carton', { at: [-285, -590], size: 125 }),
    propBox_7: carried('icon:newspaper', { at: [-140, -440], size: 110 }),
    computerBox: touched(drawProp('laptop', { on: 0 }), { at: [5, -440], size: 125 }),
    propBox_5: carried(drawProp('laptop', { on: 1 }), { at: [5, -440], size: 125, hidden }),
    propBox_10: carried(drawProp('plasticBag', { inside: ['noodles'] }), { at: [150, -435], size: 105 }),
    propBox_6: carried('plasticBag', { at: [150, -435], size: 105, hidden }),
    drawer: picture(drawProp('nightstand', { open: 1 }), { stands: [290, -650], size: 150, hidden }),
    drawerBox: touched('nightstand', { stands: [290, -650], size: 150 }),
    propBox_9: carried('icon:yarn', { at: [285, -440], size: 100, hidden }),
    hand1: group({
      arm1: picture(arm(false), { at: [-95, HAND], has: trembles }),
      arm2: picture(arm(false), { at: [95, HAND], has: trembles }),
    }),
    hand2: picture(arm(true), { at: [0, HAND - ARM], hidden }),
    noodle1: picture('noodles', { at: [-95, -505], size: 110, hidden }),
    noodle2: picture('noodles', { at: [95, -505], size: 110, hidden }),
    hand1Box: touched([130, 170], { at: [-95, -575] }),
    hand2Box: touched([130, 170], { at: [95, -575] }),
    endNode: group(
      {
        jailRoom: picture(backdrop('prison')),
        cells: group(Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`cell${i + 1}`, cell(i)]))),
        chief: figure(chief, { at: [0, -640], scale: 0.8 }),
      },
      { hidden },
    ),
  },
});
