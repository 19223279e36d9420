// Noon in a crèche: one teacher, and fourteen babies stacked like plates. Each is particular about where
// he sleeps, and there are thirteen places.

import { group as drawn, rect } from '../../../art/draw.ts';
import { drawIcon, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  figure,
  fitted,
  fullLength,
  group,
  headOf,
  type Place,
  picture,
  story,
  type Thing,
  window,
} from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';

const hidden = true;
const BABIES = 14;
/** From one baby of the pile to the next. */
const PILE = { height: 73, spacing: -30 } as const;

const COLOURS = ['pink', 'yellow', 'sky', 'green', 'orange', 'purple', 'red'] as const;
const baby = (i: number, mood: 'joy' | 'asleep') =>
  person('baby', { pose: 'swaddled', mood, slots: { bei: { look: 'swaddle', color: COLOURS[i % COLOURS.length]! } } });

const teacher = person('man', {
  hair: 'messy',
  wears: 'casual',
  color: 'green',
  pose: 'sit',
  mood: 'dizzy',
  slots: { wa: { look: 'blanket', hidden } },
  acts: {
    animation: { motion: 'still', mood: 'worried' },
    at_14: { motion: 'sleep', mood: 'asleep' },
    at_loud: { motion: 'cry', mood: 'cry' },
    // Until the next one sleeps.
    ...Object.fromEntries(
      Array.from({ length: BABIES - 1 }, (_, i) => [`at_${i + 1}`, { motion: 'still', mood: 'worried' } as const]),
    ),
  },
});
const mother = (i: number) =>
  person(i % 2 ? 'mother' : 'woman', {
    color: COLOURS[i]!,
    mood: 'happy',
    acts: { animation: 'sneak', at_win2: { motion: 'sleep', pose: 'floor', mood: 'asleep' } },
  });

/** Upside down, as magicians have it, and lower than the other places. */
const hat = drawing(
  () => drawn('translate(0 -82) scale(1 -1)', drawIcon('top-hat').svg()),
  () => ({ x: -56, y: -84, width: 112, height: 86 }),
);

/** Where a baby sleeps, what is heard from there, what kind of baby wants it, and the same more plainly. */
const PLACES: readonly (readonly [what: Art | PropName, name: string, says: string, wants: string, plainly: string])[] =
  [
    ['icon:violin', '小提琴', '这个睡出了音乐梦', '这个爱让人夹在脖子底下', '找个带弦的，硬点他不怕'],
    [hat, '帽子', '变出来容易，别变没了', '这个昨天跟兔子抢过床', '魔术师的兔子也住那儿'],
    ['icon:cat', '小猫', '呼噜，呼噜，分不清谁打的', '这个认生，旁边得有打呼噜的', '没毛的，他睡不着'],
    ['drawers', '抽屉', '标签写上，娃，上层', '这个怕亮，一推天就黑了才好', '他要一拉一推的那种'],
    [drawProp('plant', { empty: 1 }), '花盆', '千万别浇水', '这个说睡醒就能长高', '种下去才长得高'],
    ['icon:baguette-bread', '面包', '软的那根是娃', '这个半夜要加餐，又懒得起来', '枕头外皮得是脆的'],
    ['icon:hiking-boot', '大靴子', '码数刚好，三个月穿的', '这个脚臭，找个不嫌他的', '那儿本来就是那个味'],
    ['icon:delivery-truck', '玩具车', '到站了也别叫他', '这个上车就困，可他要自己开', '没人推也能走的那种'],
    ['basin', '洗衣盆', '别跟袜子一起洗了', '这个尿了三回，别弄湿木头', '湿了也不怕，还能搓'],
    ['bookshelf', '书架', '放在儿童读物那一格', '这个跟他爸一样，一看字就困', '字越多，他睡得越快'],
    ['icon:basket', '篮子', '挑菜的别挑他', '他妈理财的，说别全放一个里头', '鸡蛋装哪儿，他就装哪儿'],
    ['icon:shopping-cart', '小推车', '推走之前先数数', '这个要人推着逛，才肯闭眼', '超市门口排队的那种'],
    ['cradle', '摇篮', '这个是真的床，他最不习惯', '这个最怪，非要睡真的床', '就剩一张了'],
  ];
/** Said when the baby comes to lie on top, and when he is brought to another place. */
const wishes = Object.fromEntries(
  PLACES.flatMap(([, , , wants, plainly], i) => [
    [`wish_${i + 1}`, ['', wants]],
    [`no_${i + 1}`, ['', plainly]],
  ]),
) as { readonly [line in `${'wish' | 'no'}_${number}`]: readonly ['', string] };
const board = drawing(() => rect(-72, -6, 144, 12, '#b97b4b', 5));
/** In two columns, from above. */
const at = (i: number) => [i % 2 ? 290 : -290, 215 - Math.floor(i / 2) * 122] as const;
type None = Record<never, never>;
type Num = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13;
const places: Thing<{ readonly [place in `area${Num}`]: Thing<None> }> = group(
  Object.fromEntries(
    PLACES.map(([what], i) => [
      `area${i + 1}`,
      area([150, 118], { at: at(i) }, { look: picture(what, { stands: [0, -52], size: fitted(what, 108) }) }),
    ]),
  ),
) as never;
/** What isn't on the floor stands on a board at the wall. */
const boards = group(
  Object.fromEntries(
    PLACES.slice(0, 8).map((_, i) => [`board${i}`, picture(board, { at: [at(i)[0], at(i)[1] - 57] })]),
  ),
);
/** The places as the babies want them, so that each is known by his colour on the pile and in his bed. */
const ORDER = [3, 1, 2, 7, 9, 4, 6, 8, 5, 10, 11, 12, 13];
/** How they lie there, in the places' order: from the middle of each, and whether deep in it. */
const LIE: readonly (readonly [x: number, y: number, isIn: boolean, place?: Place])[] = [
  [0, -26, false, { angle: 90, size: 48 }],
  [0, 28, true, { size: 44 }],
  [10, -26, false, { angle: 90, size: 48 }],
  [0, -20, false, { size: 46 }],
  [0, 24, true, { size: 46 }],
  [0, -26, false, { angle: 90, size: 48 }],
  [-32, 8, true],
  [-18, 4, true],
  [0, -4, true],
  [0, 0, false, { angle: 90, size: 34 }],
  [0, 6, true],
  [-4, 0, true, { angle: 90 }],
  [4, 8, true, { angle: 90, size: 46 }],
];
const sleeper = (i: number) => {
  const [x, y, , place] = LIE[i]!;
  return picture(headOf(baby(ORDER.indexOf(i + 1), 'asleep')), { at: [x, y], size: 54, ...place });
};
/** He looks out of the upper drawer. */
const drawer = {
  open: picture('drawer', { at: [0, 12], size: 92 }),
  baby: window([70, 44], { look: sleeper(3) }, { at: [0, 42] }),
};
const sleepers = (areIn: boolean) =>
  Object.fromEntries(
    LIE.flatMap(([, , isIn], i) =>
      isIn === areIn ? [[`after_${i + 1}`, group(i === 3 ? drawer : { look: sleeper(i) }, { at: at(i), hidden })]] : [],
    ),
  );

export default story({
  id: 25541,
  name: '宝宝叠罗汉',
  title: '哄十四个宝宝睡午觉',
  levelType: '搞笑',
  view: { at: [0, -330], width: 740 },
  teller: 'man',
  messageAt: [0, 368],
  sounds: { e1: { sound: 'snore' }, e2: { sound: 'alarm' } },
  bubbles: {
    talkNan: { at: [60, -330], who: 'nan' },
    talkMa: { at: [-190, -170], who: 'ma0', mood: 'happy' },
  },
  lines: {
    ...wishes,
    wish_14: ['', '就剩个鼓了，\n这屋里还有谁是软的'],
    start: ['talkNan', '午睡时间，一个一个来'],
    start2: ['talkNan', '抽哪个都一样，出来的是最上面那个'],
    busy: ['', '还有空地方，先别往我身上放'],
    loud: ['', '那个会响，他又醒了'],
    win: ['talkMa', '嘘，都睡了，老师也睡了'],
    win2: ['talkMa', '那我们也眯一会儿'],
  },
  vain: {
    moveBaby: ['', '那儿有人了，再找找'],
    else: ['', '轻点，最上面那个快睡着了'],
  },
  steps: [
    ...PLACES.map(([, name, says], i) => ({ id: i + 1, tips: toDrag('宝宝', name), says: ['', says] as const })),
    { id: 14, tips: '拖动最后一个宝宝给老师', says: ['talkNan', '还是人肉垫子最舒服'] },
  ],
  data: { pile: PILE },
  game: {
    room: picture(backdrop('room', 'day'), { tint: '#dff3ff' }),
    scene: group({
      boards,
      ...sleepers(true),
      places,
      ...sleepers(false),
      gu: picture('icon:drum', { at: [290, -517], size: 112 }),
      zhong: picture('icon:alarm-clock', { at: [150, -590], size: 100 }),
      mamas: group({
        after_win: group(
          Object.fromEntries(
            [0, 1, 2, 3].map(i => [
              `ma${i}`,
              figure(mother(i), { at: [[-205, -120, 120, 205][i]!, -430], scale: 0.5 }),
            ]),
          ),
          { hidden },
        ),
      }),
      nan: figure(teacher, { at: [0, -640], scale: 0.85 }),
      after_14: picture(headOf(baby(13, 'asleep')), { at: [0, -440], size: 84, hidden }),
      babyList: group(
        Object.fromEntries(
          Array.from({ length: BABIES }, (_, i) => [
            `baby${i + 1}`,
            // The lowest one is laid down last.
            picture(fullLength(baby(BABIES - 1 - i, 'joy')), {
              at: [(i % 3) * 8 - 8, i * (PILE.height + PILE.spacing)],
              size: 130,
              angle: i % 2 ? 90 : -90,
            }),
          ]),
        ),
        { at: [0, -262] },
      ),
      moveBaby: area(
        [180, 80],
        { at: [0, 260] },
        {
          top: group(
            Object.fromEntries(
              Array.from({ length: BABIES }, (_, i) => [
                `top${i + 1}`,
                picture(fullLength(baby(i, 'joy')), { size: 130, angle: 90, hidden: i > 0 }),
              ]),
            ),
          ),
        },
      ),
    }),
  },
});
