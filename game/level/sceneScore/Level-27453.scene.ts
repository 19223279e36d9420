// A blind date between two who hide something: he crows, and she has no legs. Once both have told it,
// the waiter has something to tell as well.

import { oval, shape } from '../../../art/draw.ts';
import { animal, byItself, drawing, drawProp, type Layer, outfit, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  carried,
  collage,
  figure,
  fitted,
  group,
  picture,
  type Said,
  type Step,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { corrected, toGive } from '../../stagecraft/tipWords.ts';
import { sceneScoreScene } from './sceneScore.scene.ts';

const hidden = true;
const COMB = { hair: 'spiky', color: 'red' } as const;
const boxOfWorms = collage(['carton', 0, 0, 130], ['icon:worm', -24, 52, 70], ['icon:worm', 26, 60, 70, 30]);
const HEART = { icon: 'red-heart', at: 'chest', size: 84, z: 90 } as const;
const inHand = (icon: string) => ({ icon, at: 'handLeft', size: 100 }) as const;

/**
 * One of the things that a card offers: its name, what it is called, its picture, what is said of it, and what is worn or held.
 */
type Offer = readonly [
  name: string,
  called: string,
  what: Art | PropName,
  says: string | Said<'nan_talk' | 'nv_talk'>,
  looks?: Layer,
];
interface Card {
  readonly asks: string;
  /** For him and for her. The first is right. */
  readonly nan: readonly Offer[];
  readonly nv: readonly Offer[];
}
const CARDS: readonly Card[] = [
  {
    asks: '东西拿混了，先藏好头',
    nan: [
      ['limao', '大礼帽', byItself({ look: 'topHat' }), '鸡冠盖住了，它在里面敲门', { look: 'topHat' }],
      ['shuzi', '梳子', 'comb', '梳完更精神了，鸡冠也是', { icon: 'draw:comb', at: 'head', size: 110, dy: 30 }],
    ],
    nv: [
      ['kouzhao', '口罩', 'faceMask', '舌头藏好了，就说感冒，嘶', { look: 'mask' }],
      [
        'bangbangtang',
        '棒棒糖',
        'icon:lollipop',
        '两根舌头抢一根糖',
        { icon: 'lollipop', at: 'face', size: 70, dy: 40, z: 95 },
      ],
    ],
  },
  {
    asks: '穿啥才不露馅',
    nan: [
      ['fengyi', '大风衣', outfit('trenchCoat'), '翅膀裹紧了，掉毛不要紧', { wear: 'trenchCoat' }],
      [
        'duanxiu',
        '短袖',
        outfit('casual', { color: 'sky' }),
        '袖子太短，羽毛都出来透气了',
        { wear: 'casual', color: 'sky' },
      ],
    ],
    nv: [
      [
        'changqun',
        '拖地长裙',
        outfit('evening', { color: 'purple' }),
        '尾巴藏好了，走得特别稳',
        { wear: 'evening', color: 'purple' },
      ],
      ['niuzai', '牛仔裤', outfit('jeans'), '两条裤腿，我该进哪条', { wear: 'mermaid', color: 'blue' }],
    ],
  },
  {
    asks: '见面礼，别送自己馋的',
    nan: [
      ['hua', '花', 'icon:bouquet', '花里那条虫，我先吃了', inHand('bouquet')],
      ['chongzi', '一盒虫子', boxOfWorms, '鲜活的，我都舍不得吃', inHand('worm')],
    ],
    nv: [
      ['weijin', '围巾', byItself({ look: 'scarf' }), '围巾不用量，我缠一圈就知道', { look: 'scarf', color: 'red' }],
      [
        'danzi',
        '鸡毛掸子',
        'featherDuster',
        ['nan_talk', '这毛色，像我二叔'],
        { icon: 'draw:featherDuster', at: 'handRight', size: 130 },
      ],
    ],
  },
  {
    asks: '点菜，别点到亲戚',
    nan: [
      [
        'yumi',
        '玉米浓汤',
        'icon:bowl-with-spoon',
        '不用低头啄，好不习惯',
        { icon: 'bowl-with-spoon', at: 'handRight', size: 96 },
      ],
      ['jidan', '茶叶蛋', 'icon:egg', '不行，里面有我侄子', { icon: 'egg', at: 'handRight', size: 80 }],
    ],
    nv: [
      ['shala', '沙拉', 'icon:green-salad', '隔着口罩闻，草也挺香', inHand('green-salad')],
      ['kaoji', '整只烤鸡', 'roastChicken', ['nan_talk', '这位，我好像认识'], inHand('draw:roastChicken')],
    ],
  },
  {
    asks: '他想打鸣，她冷得想冬眠',
    nan: [
      [
        'runhou',
        '润喉糖',
        'icon:candy',
        '压住了，今天太阳自己升',
        { icon: 'candy', at: 'face', size: 46, dy: 58, z: 95 },
      ],
      [
        'huatong',
        '话筒',
        'icon:microphone',
        '喔喔喔，全城都醒了',
        { icon: 'microphone', at: 'face', size: 80, dy: 60, z: 95 },
      ],
    ],
    nv: [
      ['guan', '窗户', 'window', '窗一关，我又活过来了'],
      [
        'bingqilin',
        '冰淇淋',
        'icon:ice-cream',
        '吃完就困，明年春天见',
        { icon: 'ice-cream', at: 'face', size: 70, dy: 50, z: 95 },
      ],
      [
        'shanzi',
        '扇子',
        'icon:folding-hand-fan',
        '别扇了，我都硬了',
        { icon: 'folding-hand-fan', at: 'face', size: 80, dy: 60, z: 95 },
      ],
    ],
  },
  {
    asks: '最后一句，都装累了',
    nan: [
      ['xin1', '真心', 'icon:red-heart', '我有件事，一直瞒着你', HEART],
      [
        'mianju1',
        '面具',
        'demonMask',
        '装到底，大不了天天戴帽子',
        { icon: 'draw:demonMask', at: 'face', size: 140, z: 95 },
      ],
    ],
    nv: [
      ['xin2', '真心', 'icon:red-heart', '我也有件事，有点长', HEART],
      [
        'mianju2',
        '面具',
        'demonMask',
        '装一辈子，会憋死蛇的',
        { icon: 'draw:demonMask', at: 'face', size: 140, z: 95 },
      ],
    ],
  },
];

/** Steps 1 and 2 belong to the first card. What is wrong for step 3 has the numbers 103 and 203. */
const offers = (who: 'nan' | 'nv') =>
  CARDS.flatMap((card, i) =>
    card[who].map((offer, j) => [2 * i + (who === 'nan' ? 1 : 2), 100 * j, offer, card[who]] as const),
  );
const STEPS = (['nan', 'nv'] as const).flatMap(who =>
  offers(who).map(([id, wrong, [name, called, , says], all]): Step<'nan_talk' | 'nv_talk'> => {
    const [, right] = all[0]!;
    const tips = all[0]![0] === 'guan' ? '双击窗户，把它关上' : toGive(right, who === 'nan' ? '公鸡' : '小蛇');
    const { nan, nv } = CARDS[Math.ceil(id / 2) - 1]!;
    const alike = [...nan, ...nv].flatMap(([other, calledSo]) => (calledSo === called ? [other] : []));
    return {
      id: id + wrong,
      tips,
      says: typeof says === 'string' ? [`${who}_talk`, says] : says,
      ...(name === 'guan' ? { by: 'double', of: 'guan' } : { takes: alike, onto: who }),
      ends: all.flatMap(([other], j) => (other === name ? [] : [id + 100 * j, other])),
      ...(wrong > 0 && { trap: corrected(tips, { because: `${called}不行，` }), extra: true }),
    };
  }),
);
/** Clothes and things in their hands come with the steps; what one card gave goes with its next use. */
const slotsOf = (who: 'nan' | 'nv'): Readonly<Record<string, Layer>> =>
  Object.fromEntries(
    offers(who).flatMap(([id, wrong, [, , , , looks]]) =>
      looks ? [[`after_${id + wrong}`, { ...looks, hidden }]] : [],
    ),
  );
const clothes = (who: 'nan' | 'nv') => (who === 'nan' ? [3, 103] : [4, 104]);

const acts = {
  daiji: { motion: 'idle', mood: 'worried' },
  hao: { motion: 'nod', mood: 'happy' },
  huai: { motion: 'shake', mood: 'shocked' },
} as const;
const rooster = person('man', {
  wears: 'nothing',
  hair: 'none',
  shoes: 'none',
  idle: 'daiji',
  slots: {
    ...Object.fromEntries(clothes('nan').map(id => [`before_${id}`, { wear: 'casual', color: 'white' } as const])),
    jiguan: COMB,
    chibang: { look: 'wings' },
    ...slotsOf('nan'),
  },
  acts,
});
/** Lies on the floor, round and round, where a mermaid has her fin. */
const coils = drawing(
  () =>
    shape('60,14 100,6 118,-26,0 126,8 96,34 50,34', '#2b9a66') +
    oval(0, 12, 96, 30, '#2b9a66') +
    oval(0, 4, 92, 25, '#41b883') +
    oval(0, -14, 76, 24, '#2b9a66') +
    oval(0, -21, 72, 20, '#41b883'),
  () => ({ x: -98, y: -44, width: 226, height: 88 }),
);
const snake = person('woman', {
  wears: 'nothing',
  hair: 'long',
  hairColor: 'green',
  shoes: 'none',
  idle: 'daiji',
  slots: {
    ...Object.fromEntries(clothes('nv').map(id => [`before_${id}`, { wear: 'mermaid', color: 'green' } as const])),
    shetou: { look: 'forkedTongue' },
    wei: { icon: coils, at: 'feet', size: 226, dx: 15, dy: 84, z: 49 },
    ...slotsOf('nv'),
  },
  acts,
});

/** A third one hides something, and stands there from the beginning. */
const FUR = '#ff7a35';
const tail = { icon: drawProp('furTail', { color: FUR }), at: 'feet', size: 180, z: 1 } as const;
const waiter = person('clerk', {
  mood: 'smug',
  slots: {
    wei: { ...tail, dx: 66, dy: -50 },
    pan: { icon: 'fork-and-knife-with-plate', at: 'handLeft', size: 100 },
  },
});
const fox = animal('fox', { mood: 'joy', acts: { animation: { motion: 'bow', mood: 'joy' } } });

const panel = (x: number) => picture(ground('#fff6e4', { size: [350, 170] }).art!, { at: [x, -560], size: [350, 170] });
/** They got mixed up: his and hers lie in both panels, for each card in another way. */
const SPOTS = [-267, -107, 107, 267] as const;
const MIXED = [
  [2, 0, 1, 3],
  [1, 3, 0, 2],
  [3, 1, 2, 0],
  [0, 2, 3, 1],
  [2, 1, 0, 3],
  [1, 2, 3, 0],
] as const;
const things = ({ nan, nv }: Card, card: number) =>
  Object.fromEntries(
    [...nan, ...nv]
      .filter(([name]) => name !== 'guan')
      .map(([name, called, what], i) => {
        const word = words(called, { letters: 24 }, { at: [0, -66] });
        const at = [SPOTS[MIXED[card]![i]!]!, -545] as const;
        return [name, carried(what, { at, size: fitted(what, 100), reach: [130, 120] }, { word })];
      }),
  );

/** It blows in. */
const WINDY = {
  feng: picture('icon:wind-face', { at: [0, 60], size: 90 }),
  guan: touched([150, 150], { at: [0, 70] }),
};

export default sceneScoreScene({
  id: 27453,
  name: '相亲别选错',
  title: '打扮好去相亲',
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  view: { at: [0, -95], width: 740 },
  bubbles: {
    nan_talk: { at: [-175, 105] },
    nv_talk: { at: [175, 105], who: ['she', 'nv'], tail: 'right' },
    fu_talk: { at: [0, 0], who: ['fu', 'huli'] },
  },
  vain: {
    guan: { brought: 'draught', else: ['nv_talk', '这窗有点卡，一下关不上'] },
    ping: 'draught',
    fu: ['fu_talk', '二位慢慢来，我等的菜还没熟'],
    nan: {
      kouzhao: ['nan_talk', '我嘴尖，一戴一个洞'],
      bangbangtang: ['nan_talk', '我没牙，舔不了这个'],
      changqun: ['nan_talk', '我有两条腿，藏它干啥'],
      weijin: ['nan_talk', '我自带羽绒，给怕冷的吧'],
      shala: ['nan_talk', '草我在家啄够了'],
      else: ['nan_talk', '不用不用，咯'],
    },
    nv: {
      limao: ['nv_talk', '我头顶没秘密，秘密在嘴里'],
      fengyi: ['nv_talk', '没这么长的，尾巴全露了'],
      hua: ['nv_talk', '花得他送，我自己拿像啥'],
      runhou: ['nv_talk', '我不喊，我就是冷'],
      else: ['nv_talk', '不用啦，嘶'],
    },
  },
  lines: {
    '10001': ['nan_talk', '今天相亲，可不能让她看出我是只鸡'],
    '10002': ['nv_talk', '今天相亲，可不能让他看出我是条蛇'],
    draught: ['nv_talk', '窗边有风，我一冷就犯困'],
    win: ['nan_talk', '其实，我是只鸡'],
    win2: ['nv_talk', '我是条蛇，放心，我吃沙拉'],
    win3: ['fu_talk', '巧了，我是狐狸，我也吃沙拉'],
    lose: ['nan_talk', '咯，坏了，装不下去了'],
    lose2: ['nv_talk', '你早说是鸡呀，我都饿了'],
  },
  steps: STEPS,
  game: {
    restaurant: picture(backdrop('restaurant')),
    ping: picture(drawProp('window', { open: 1 }), { at: [0, 70], size: 150 }),
    guanhao: picture('window', { at: [0, 70], size: 150, hidden }),
    fu: figure(waiter, { at: [-8, -330], scale: 0.62 }),
    huli: figure(fox, { at: [0, -330], scale: 0.9, hidden }),
    nan: figure(rooster, { at: [-175, -460], scale: 0.98 }),
    nv: figure(snake, { at: [175, -460], scale: 0.98 }),
    ji: figure(animal('chicken', { mood: 'shy', acts: { pao: { motion: 'scared', mood: 'shocked' } } }), {
      at: [-175, -460],
      scale: 1.2,
      hidden,
    }),
    she: figure(animal('snake', { mood: 'shy' }), { at: [175, -460], scale: 1.2, hidden }),
    zhuozi: picture('table', { stands: [0, -600], size: [560, 230], hidden: true }),
    mask_left: panel(-187),
    mask_right: panel(187),
    chooseLayer: group(
      Object.fromEntries(
        CARDS.map(({ asks }, i) => [
          `card${i + 1}`,
          picture(
            ground('#ffe08a', { size: [430, 84] }).art!,
            { at: [0, 318], size: [430, 84], hidden: true },
            { text: words(asks, { letters: 34 }, { size: [400, 60] }) },
          ),
        ]),
      ),
    ),
  },
  boxes: Object.fromEntries(
    CARDS.map((card, i) => [`things${i + 1}`, group({ ...things(card, i), ...(i === 4 && WINDY) }, { hidden: true })]),
  ),
});
