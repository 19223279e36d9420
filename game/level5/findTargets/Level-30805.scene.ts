// Twelve things say that he hides a lady from her, and he has an excuse for each, even for the feathers of the pillow that she
// answers with. Only who looks twice sees that everything has been bitten. The lady has four legs, and isn't in the box: he has grown fat, and his stomach barks. One of the two has to go, and it
// isn't the dog. What is in the box is hers, like the wool and the fish, and now it is he who doesn't believe a word.

import { dot, line, group as moved, oval, rect } from '../../../art/draw.ts';
import { animal, drawIcon, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  carried,
  collage,
  figure,
  group,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, unseen } from './findTargets.scene.ts';

const fur = drawing(() =>
  ['-34,10 -20,-16 6,-22', '-24,16 -4,-10 22,-14', '-14,18 8,0 34,-4', '-30,2 -10,-26 16,-30', '-4,20 18,8 38,8']
    .map((hair, i) => line(hair, i % 2 ? '#a5683a' : '#c98f5a', 7))
    .join(''),
);
/** With a few bites out of it. */
const chewed = (
  icon: 'high-heeled-shoe' | 'lipstick' | 'love-letter',
  ...spots: readonly (readonly [number, number])[]
) =>
  drawing(() => {
    const thing = drawIcon(icon);
    const { x, y, width, height } = thing.box();
    const bites = spots.map(([right, down]) => dot(x + right * width, y + down * height, width * 0.1, '#000'));
    return `<mask id="${icon}">${rect(x, y, width, height, '#fff')}${bites.join('')}</mask><g mask="url(#${icon})">${thing.svg()}</g>`;
  });
/** As long as a neck is thick, with a telephone number on it. */
const collar = drawing(
  () =>
    '<ellipse cx="0" cy="-8" rx="40" ry="24" fill="none" stroke="#e0303f" stroke-width="11"/>' +
    [-30, -12, 12, 30].map(x => dot(x, 14 - Math.abs(x) * 0.3, 3, '#ffe7a8')).join('') +
    dot(0, 32, 15, '#ffc23c') +
    dot(0, 22, 3, '#a86d10'),
  () => ({ x: -48, y: -40, width: 96, height: 90 }),
);

const bouquet = collage(
  ['sausage', -22, 26, 70, 60],
  ['sausage', 22, 26, 70, 120],
  ['sausage', 0, 34, 70, 90],
  ['icon:bouquet', 0, -20, 110],
);
/** Under his jacket there is room for two. */
const belly = drawing(
  () =>
    oval(0, 0, 78, 70, '#3f74d8') +
    line('0,-68 0,68', '#2f5cb4', 4) +
    dot(10, -24, 6, '#ffffff') +
    dot(10, 20, 6, '#ffffff'),
);
/** Nothing more to see there: she holds it. */
const inHerHand = unseen(100, 100);
/** What one sees of him through the window. */
const peeping = drawing(
  () => {
    const father = standee(person('father', { mood: 'smug' }), 0.42);
    const head = moved(`translate(0 ${-86 - father.box().y})`, father.svg());
    return `<clipPath id="sill">${rect(-60, -110, 120, 110, '#000')}</clipPath><g clip-path="url(#sill)">${head}</g>`;
  },
  () => ({ x: -60, y: -110, width: 120, height: 110 }),
);
/** One more for each blow. */
const feathers = Object.fromEntries(
  Array.from({ length: 11 }, (_, i) => [
    `feather${i + 1}`,
    picture('icon:feather', {
      at: [120 + ((i * 67) % 250), -440 + ((i * 23) % 50)],
      size: 40,
      angle: i * 55,
      hidden: true,
    }),
  ]),
);

/** The picture, size, place and name of each, and his excuse. */
const CLUES = {
  noodles: ['icon:spaghetti', 92, [-80, -292], '地上的面', '我趴着吃，消化好'],
  fur: [fur, 90, [-20, -14], '几根头发', '换季，我掉毛'],
  shoe: [
    chewed('high-heeled-shoe', [0.42, 0.36], [0.56, 0.46], [0.9, 0.98], [0.76, 0.98]),
    90,
    [98, -286],
    '高跟鞋',
    '压力大，我啃的',
  ],
  collar: [collar, 84, [-310, 10], '项链', '我怕走丢，上头有电话'],
  letter: [
    chewed('love-letter', [0.98, 0.3], [0.94, 0.46], [0.98, 0.62]),
    76,
    [6, -296],
    '情书',
    '邮递员跑了，我叼回来的',
  ],
  puddle: ['puddle', 130, [0, -420], '地上一滩水', '我洒的茶，还热着呢'],
  lipstick: [
    chewed('lipstick', [0.3, 0.02], [0.5, 0.06], [0.7, 0.02]),
    50,
    [-108, -8],
    '口红',
    '我以为是辣条，咬了一口',
  ],
} as const satisfies Readonly<
  Record<string, readonly [PropName | Art, number, readonly [number, number], string, string]>
>;
type Clue = keyof typeof CLUES;

export default findTargets({
  id: 30805,
  name: '十二个破借口',
  title: '找出12个可疑的东西',
  set: { doubleTapSeconds: 0.8, swipeReach: 80 },
  levelType: '找茬',
  view: { at: [130, -230], width: 560 },
  unseen: 'plain',
  bubbles: {
    he: { at: [205, -222], who: 'heSk', tail: 'right' },
    she: { at: [300, -222], who: 'sheSk', tail: 'right', mood: 'angry' },
    outside: { at: [-70, 250], tail: 'right', who: '', voice: 'man' },
  },
  lines: {
    start: ['she', '老实交代，家里藏着谁'],
    '10001': ['she', '编，接着编'],
    feathers: ['he', '这地上的毛，我在学孵蛋'],
    last: ['she', '等下，谁在汪汪叫'],
    last_2: ['he', '我饿了，肚子叫的'],
    win: ['she', '狗留下，你走'],
    win_2: ['she', '这是，我请来抓老鼠的'],
    win_3: ['outside', '编，接着编'],
  },
  vain: {
    heSk: ['he', '看我干嘛，我最近吃胖了'],
    sheSk: ['she', '继续找，让他编'],
    carton: ['she', '我的快递，别拆'],
    wool: ['she', '我的，我要织毛衣，明年织'],
    fish: ['she', '我的，减肥，生吃'],
    feathers: ['he', '枕头掉的毛，这回真不是我'],
  },
  picture: {
    kitchen: picture(backdrop('kitchen')),
    fridge: picture(drawProp('fridge', { open: 1, inside: [] }), { stands: [272, -208], size: [175, 396] }),
    hook: picture('icon:hook', { at: [-150, 300], size: 50 }),
    box_8: picture('mirror', { at: [112, 60], size: 120 }),
    steam: picture('steam', { at: [112, 60], size: 90 }),
    bu: picture('towel', { at: [112, 60], size: 70, hidden: true }),
    after_win_2: picture(standee(animal('cat', { mood: 'smug' }), 0.42), { stands: [-190, -400], hidden: true }),
    carton: picture('carton', { stands: [-190, -450], size: 170 }),
    wool: picture('icon:yarn', { stands: [-322, -450], size: 72 }),
    fish: picture('icon:fish', { at: [-190, -20], size: 76 }),
    after_win_3: picture(peeping, { stands: [40, 300], hidden: true }),
    drawer: picture(drawProp('nightstand', { open: 1 }), { at: [-320, -230], size: 120, hidden: true }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(CLUES).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        { what, place: { at, size }, size: [Math.max(88, size), 88], card, tip: toTap(card), says: ['he', says] },
      ]),
    ) as { readonly [C in Clue]: Hideout }),
    bone: {
      what: 'icon:bone',
      place: { at: [296, -8], size: 64 },
      card: '冰箱里的骨头',
      tip: '双击冰箱，|点击骨头',
      says: ['he', '医生让我补钙'],
      cover: { what: touched('fridge', { stands: [272, -208], size: [175, 396] }), gesture: 'double' },
    },
    flowers: {
      what: bouquet,
      found: inHerHand,
      place: { at: [284, -352], size: 66 },
      hidden: true,
      card: '火腿肠花束',
      icon: bouquet,
      tip: '上滑锅盖，|拖动火腿肠花束给她',
      says: ['he', '送你的，花会谢，肠不会'],
    },
    paw: {
      what: 'icon:paw-prints',
      place: { at: [112, 60], size: 70 },
      hidden: true,
      card: '镜子上的爪印',
      tip: '拖动毛巾到镜子，|点击爪印',
      says: ['he', '我给你画的爱心，用脚'],
    },
    phone: {
      what: collage(['icon:mobile-phone', 0, 0, 100], ['icon:dog-face', 0, 4, 44]),
      place: { at: [-318, -212], size: [70, 100] },
      hidden: true,
      card: '手机壁纸',
      tip: '双击抽屉，|点击手机，再|点击壁纸',
      says: ['he', '这是我表弟，没刮胡子'],
    },
    puppy: {
      what: standee(animal('dog', { mood: 'joy' }), 0.4),
      found: standee(animal('dog', { mood: 'joy' }), 0.44),
      place: { stands: [124, -462] },
      hidden: true,
      card: '小狗',
      icon: 'dog',
      tip: '上滑他的肚子，|点击小狗',
      says: ['he', '这是，我请来看门的'],
      cover: {
        what: touched([100, 90], { at: [205, -350] }),
        gesture: 'up',
        quiet: true,
      },
      asked: true,
    },
  },
  boxes: {
    slide3: touched('lid', { at: [-280, -80], size: 130 }),
    x3: carried(bouquet, { at: [-280, -70], size: 110, hidden: true }),
    move_8: carried('towel', { at: [-150, 246], size: 90 }),
    doublelick9: touched('nightstand', { at: [-320, -230], size: 120 }),
    phone9: touched('icon:mobile-phone', { at: [-318, -212], size: [70, 100], hidden: true }),
  },
  front: {
    feathers: group(feathers),
    heSk: figure(
      person('father', {
        mood: 'shy',
        slots: { before_puppyCover: { icon: belly, at: 'chest', size: 180, dy: 70 } },
        acts: { beida: { motion: 'hit', mood: 'dizzy' }, tifei: { motion: 'flung', mood: 'cry' } },
      }),
      { at: [205, -450], scale: 0.41 },
    ),
    sheSk: figure(
      person('mother', {
        mood: 'angry',
        slots: {
          pillow: { icon: 'draw:pillow', at: 'handRight', size: 130 },
          after_flowers: { icon: bouquet, at: 'handLeft', size: 150, hidden: true },
        },
        acts: {
          animation: 'handsOnHips',
          at_win_2: { motion: 'still', mood: 'shy' },
          da: { motion: 'attack', mood: 'angry' },
          tifei: { motion: 'kick', mood: 'angry', view: 'left' },
        },
      }),
      { at: [318, -450], scale: 0.41 },
    ),
  },
});
