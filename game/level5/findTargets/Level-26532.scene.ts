// She can't sleep and counts sheep. Twelve of them are something else: some are white, and nine have
// come in real wool. The last one isn't in the meadow: a tail hangs out of her own bed. He counts people, and needs one.
// She has counted so long that all the real sheep are asleep by now. One of them only looks like a wolf:
// he took its wool, and left it his fur.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  artOf,
  backdrop,
  collage,
  figure,
  group,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** A face and four legs, and anything white is a sheep. */
const woolly = (what: Art | PropName, size: number) => {
  const { width, height } = artOf(what).box();
  const low = -(size * height) / Math.max(width, height) / 2;
  return collage(['shortLegs', 0, low - 6, 40], [what, 0, 0, size], ['plainFace', 0, 0, 36]);
};
const COLUMNS = [-310, -186, -62, 62, 186, 310];
const at = (place: number) => [COLUMNS[place % 6]!, 196 - Math.floor(place / 6) * 122 - (place % 2) * 16] as const;

const WHITE = {
  llama: ['icon:llama', 13, '羊驼', '我姓羊，是它们的远房表哥'],
  swan: ['icon:swan', 16, '天鹅', '我脖子长，装得好累'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, string, string]>>;
type White = keyof typeof WHITE;

const beard = drawing(() => shape('-16,0 16,0 6,46 0,58,0 -6,46', '#b4acbc'));
const zip = drawing(
  () =>
    line('0,0 0,70', '#8a7f99', 9) + line('0,0 0,70', '#ffe3a8', 4, 'stroke-dasharray="4 4"') + dot(0, 4, 9, '#f2455f'),
);
/** In wool from head to foot, but for one thing; who that is, and the rest as above. */
const IN_WOOL = {
  cloud: [
    { rain: { icon: 'sweat-droplets', at: 'feet', size: 110 } },
    collage(['cloud', 0, 0, 100], ['icon:droplet', -14, -42, 24], ['icon:droplet', 16, -48, 24]),
    92,
    2,
    '云',
    '憋不住了，下了两滴',
  ],
  popcorn: [
    { corn: { icon: 'popcorn', at: 'handLeft', size: 80 } },
    artOf('icon:popcorn'),
    92,
    5,
    '爆米花',
    '我是炸开的羊，带着家人来的',
  ],
  pillow: [{}, artOf('pillow'), 92, 9, '枕头', '数什么羊，枕着我睡'],
  moon: [
    { shine: { icon: 'sparkles', at: 'chest', size: 130 } },
    artOf('icon:full-moon'),
    92,
    14,
    '月亮',
    '天太黑？对不起，我在这',
  ],
  goat: [
    { beard: { icon: beard, at: 'face', size: 96, dy: 74 } },
    artOf('icon:goat'),
    92,
    11,
    '山羊',
    '胡子忘刮了，我是山羊',
  ],
  dog: [{ zip: { icon: zip, at: 'chest', size: 140 } }, artOf('dog'), 92, 8, '牧羊犬', '草我都学会吃了，让拉链害了'],
  croissant: [
    { horns: { icon: 'croissant', at: 'head', size: 90, dy: 50 } },
    artOf('icon:croissant'),
    92,
    6,
    '羊角面包',
    '头上真有羊角，不信你咬',
  ],
  snowman: [
    { nose: { icon: 'draw:carrot', at: 'face', size: 90 } },
    artOf('icon:snowman'),
    92,
    23,
    '雪人',
    '毛是借的，鼻子忘换了',
  ],
  shepherd: [
    { whistle: { icon: 'draw:whistle', at: 'handRight', size: 110 } },
    standee(person('farmer', { mood: 'shy' }), 0.24),
    0,
    19,
    '放羊的',
    '混进来数一遍，老数不对',
  ],
} as const;
type Woolly = keyof typeof IN_WOOL;
const SHEEP = [0, 1, 3, 4, 7, 10, 12, 17, 18, 20, 21, 22];
/** The sheep that he has changed clothes with. */
const SWAPPED = 15;
const swapped = (mood: 'shy' | 'asleep') =>
  standee(animal('wolf', { mood, slots: { wool: { icon: 'cloud', at: 'head', size: 120, dy: 40 } } }), 0.3);

const CLUES: { readonly [W in Woolly]: string } = {
  cloud: '脚下滴水的羊',
  popcorn: '拿爆米花的羊',
  pillow: '闭着眼的羊',
  moon: '会发光的羊',
  goat: '长胡子的羊',
  dog: '肚子上有拉链的羊',
  croissant: '头上顶着面包的羊',
  snowman: '胡萝卜鼻子的羊',
  shepherd: '拿哨子的羊',
};

/** No sheep has such a one. It hangs out of the bed. */
const tail = drawing(
  () =>
    shape('-40,-34 0,-38 34,-12 40,36,0 8,24 -14,0 -40,-8', '#7d829c') + shape('40,36,0 35,0 20,12 14,26', '#e6e8f2'),
);

/** Drawn up over whoever lies there. */
const quilt = drawProp('quilt', { color: 'pink' });

/** Hides the meadow's flowers: behind a sheep they would look like a clue. */
const lawn = drawing(() => rect(0, 0, 900, 110, '#4d647f'));

const BED = { stands: [70, -450], size: 400 } as const;
/** The bed again, from the fold of its cover downwards: whoever lies in it is tucked in. */
const bedding = drawing(
  () =>
    `<clipPath id="tucked"><rect x="-400" y="-118" width="800" height="200"/></clipPath><g clip-path="url(#tucked)">${artOf('bed').svg()}</g>`,
  () => artOf('bed').box(),
);

export default findTargets({
  id: 26532,
  name: '混进来的在哪',
  title: '找出12只假绵羊',
  levelType: '找茬',
  set: { swipeReach: 80 },
  view: { at: [0, 100], width: 700 },
  unseen: 'plain',
  bubbles: {
    she: { at: [-150, -300], who: 'sheSk' },
    wolf: { at: [170, -212], tail: 'right', who: 'sleeper', voice: 'man' },
  },
  lines: {
    start: ['she', '数到三千只了，越数越精神'],
    last: ['she', '还差一只，不数了，我先躺会'],
    real: ['girl', '我是真的，你数得我好困'],
    sleeper_2: ['she', '那你数我，我数你'],
    win: ['wolf', '一个人，呼'],
    win_2: ['she', '坏了，羊全让我数睡了'],
  },
  vain: {
    sleeperCover: ['man', '没人，咩'],
    swappedSk: ['girl', '咩，我是羊，毛让人换走了'],
    ...Object.fromEntries(SHEEP.map(place => [`sheep${place}`, 'real'])),
    sheSk: ['she', '别吵，我数忘了又得从头来'],
  },
  picture: {
    meadow: picture(backdrop('meadow', 'moonless')),
    lawn: picture(lawn, { at: [0, -213] }),
    before_win_2: group({
      flock: group(
        Object.fromEntries(
          SHEEP.map(place => [
            `sheep${place}`,
            picture(standee(animal('sheep'), 0.3), { stands: [at(place)[0], at(place)[1] - 54] }),
          ]),
        ),
      ),
      swappedSk: picture(swapped('shy'), { stands: [at(SWAPPED)[0], at(SWAPPED)[1] - 54] }),
    }),
    after_win_2: group(
      Object.fromEntries(
        [...SHEEP, SWAPPED].map((place, i) => [
          `asleep${place}`,
          picture(place === SWAPPED ? swapped('asleep') : standee(animal('sheep', { mood: 'asleep' }), 0.3), {
            at: [at(place)[0], at(place)[1] - 36],
            angle: i % 2 ? 84 : -84,
          }),
        ]),
      ),
      { hidden: true },
    ),
    bed: picture('bed', BED),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(WHITE).map(([name, [what, place, card, says]], i): [string, Hideout] => [
        name,
        {
          what: woolly(what, 88),
          found: collage([what, 0, 0, 92]),
          place: { at: at(place) },
          size: [96, 108],
          card,
          icon: what,
          tip: toTap(card),
          says: [(['boy', 'woman', 'man', 'girl'] as const)[i % 4]!, says],
        },
      ]),
    ) as { readonly [W in White]: Hideout }),
    ...(Object.fromEntries(
      Object.entries(IN_WOOL).map(([name, [slots, found, size, place, card, says]]): [string, Hideout] => {
        const [x, y] = at(place);
        return [
          name,
          {
            what: standee(animal('sheep', name === 'pillow' ? { mood: 'asleep' } : ({ slots } as never)), 0.3),
            found: size ? collage([found, 0, 0, size]) : found,
            place: { stands: [x, y - 54] },
            size: 'horns' in slots ? [112, 134] : [96, 108], // with what it has on its head
            card,
            icon: found,
            tip: toTap(CLUES[name as Woolly]),
            says: ['man', says],
          },
        ];
      }),
    ) as { readonly [W in Woolly]: Hideout }),
    sleeper: {
      what: standee(animal('sheep', { mood: 'sleepy' }), 0.44),
      found: standee(animal('wolf', { mood: 'sleepy' }), 0.44),
      place: { stands: [160, -396] },
      behind: { bedding: picture(bedding, BED) },
      card: '大灰狼',
      icon: 'icon:wolf',
      tip: '上滑被子，|点击床上的羊',
      says: ['man', '羊皮借的，我就想睡个觉'],
      cover: {
        what: touched(collage([tail, 132, -64, 80], [quilt, 0, 0, 240]), { at: [154, -332] }),
        gesture: 'up',
        quiet: true,
      },
    },
  },
  front: {
    after_sleeperCover: picture(tail, { at: [276, -396], size: 80, hidden: true }),
    after_win: picture('zzz', { at: [214, -222], size: 90, hidden: true }),
    sheSk: figure(
      person('woman', {
        wears: 'pyjamas',
        pose: 'sit',
        mood: 'worried',
        acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win_2: { motion: 'still', mood: 'cry' } },
      }),
      {
        at: [-110, -450],
        scale: 0.46,
      },
    ),
  },
});
