// A girl says that anything is fine, and nothing is. Her glasses mirror what is on her mind, and the price still hangs on them.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  figure,
  fitted,
  group,
  picture,
  shelf,
  story,
  type Thing,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const GIRL = [-110, -470] as const;

const girl = person('woman', {
  hair: 'bob',
  wears: 'sundress',
  color: 'yellow',
  mood: 'neutral',
  slots: {
    yanjing: { look: 'glasses' },
    diaopai: { icon: 'label', at: 'face', size: 30, dx: 62, dy: 10, turn: -90, z: 98 },
    before_5: { icon: 'draw:phone', at: 'handRight', size: 110 },
    after_5: { icon: 'draw:phone', drawn: { on: 1 }, at: 'handRight', size: 110, hidden },
    cha: { icon: 'bubble-tea', at: 'handLeft', size: 84, hidden },
    hua: { icon: 'cactus', at: 'handLeft', size: 90, hidden },
    shu: { icon: 'roasted-sweet-potato', at: 'handLeft', size: 84, hidden },
    zhen: { icon: 'draw:pillow', at: 'handLeft', size: 110, hidden },
    dian: { icon: 'draw:powerBank', at: 'handLeft', size: 76, hidden },
    kan: { icon: 'draw:phone', drawn: { on: 1 }, at: 'handRight', size: 84, dy: 46, hidden },
  },
  acts: {
    animation: { motion: 'still', mood: 'neutral' },
    at_1: { motion: 'still', mood: 'happy', shows: ['cha'] },
    at_2: { motion: 'still', mood: 'happy', shows: ['hua'] },
    at_3: { motion: 'still', mood: 'happy', shows: ['shu'] },
    at_4: { motion: 'still', mood: 'sleepy', shows: ['zhen'] },
    at_5: { motion: 'still', mood: 'shocked', shows: ['dian'] },
    at_6: { motion: 'still', mood: 'joy' },
    at_6_2: { motion: 'think', mood: 'joy', shows: ['kan'], hides: ['after_5'] },
    at_cross1: { motion: 'still', mood: 'bored' },
    at_cross2: { motion: 'still', mood: 'smug' },
    at_8: { motion: 'leave', mood: 'angry' },
    at_win: { motion: 'happy', mood: 'joy', hides: ['yanjing', 'diaopai'] },
    at_win2: { motion: 'still', mood: 'shocked', hides: ['yanjing', 'diaopai'] },
  },
});
const boy = person('man', {
  wears: 'casual',
  color: 'teal',
  mood: 'worried',
  slots: {
    yanjing: { look: 'glasses', hidden },
    zuo: { icon: 'hamburger', at: 'face', size: 38, dx: -27, dy: 0, z: 99, hidden },
    you: { icon: 'hamburger', at: 'face', size: 38, dx: 27, dy: 0, z: 99, hidden },
  },
  acts: {
    animation: { motion: 'think', mood: 'worried' },
    at_8: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'jump', mood: 'joy', shows: ['yanjing'] },
    at_win2: { motion: 'still', mood: 'happy', shows: ['yanjing', 'zuo', 'you'] },
  },
});

/** Of her phone, seen from near. */
const screen = drawing(() => rect(-138, -254, 276, 508, '#fffdf6', 18));
/** A lens in the light of her phone. */
const lens = drawing(() => dot(0, 0, 23, '#fff1cc'));

type Round = 1 | 2 | 3 | 4 | 5 | 6;
type Offer = readonly [what: PropName, name: string];
type Cards<R extends Round> = { readonly [card in `click${R}${1 | 2 | 3}`]: Thing<Record<never, never>> };

/** What her glasses mirror. */
const mirrored = (what: PropName) => {
  const lensAt = (x: number) =>
    picture(lens, { at: [GIRL[0] + x, 52], opacity: 235 }, { what: picture(what, { size: fitted(what, 42) }) });
  return { one: lensAt(-34), other: lensAt(32) };
};

/** Three things on a tray. */
const round = <const R extends Round>(number: R, ...offers: readonly [Offer, Offer, Offer]): Thing<Cards<R>> => {
  const cards = offers.map(([what, name], i) => [
    `click${number}${i + 1}`,
    area(
      [220, 180],
      { at: [(i - 1) * 240, -562] },
      {
        look: picture(what, { at: [0, 16], size: fitted(what, 116) }),
        label: words(name, { letters: 28 }, { at: [0, -72], size: [220, 36] }),
      },
    ),
  ]);
  return group(Object.fromEntries(cards), { hidden: number > 1 });
};

export default story({
  id: 25469,
  name: '三选一选到哭',
  title: '选出她真正想要的',
  loses: { at: 1 },
  levelType: '动脑',
  view: { at: [40, 25], width: 620 },
  sounds: { e1: { sound: 'sparkle' }, e2: { sound: 'thunder' }, e3: { sound: 'page' } },
  bubbles: {
    talkNv: { at: [-150, 130], who: 'nv' },
    talkNan: { at: [270, 165], who: 'nan', tail: 'right' },
  },
  lines: {
    start: ['talkNan', '你想要什么'],
    start2: ['talkNv', '你选嘛，我都行'],
    start3: ['talkNan', '她眼镜该擦了，花花绿绿的'],
    cross1: ['talkNv', '没事，我没生气'],
    cross2: ['talkNv', '挺好的，真的，你喜欢就好'],
    not_7: ['talkNv', '别看我手机，先选完'],
    win: ['talkNv', '全对，眼镜给你戴，你想要啥'],
    win2: ['talkNan', '你选嘛，我都行'],
  },
  vain: {
    after_6: { nv: ['talkNan', '手机顶上好像有张单子，拉下来'] },
    before_4: { nv: ['talkNan', '眼镜上那东西，她是想要还是犯愁'] },
    after_5: { nv: ['talkNan', '她今天，脸上多了个小牌子'] },
    nv: ['talkNan', '手机都不亮了，她还攥着'],
    nan: ['talkNan', '别看我，我也不知道'],
    else: ['talkNan', '她愁啥，缺啥，都在她身上'],
  },
  steps: [
    {
      id: 1,
      tips: '选第一个',
      says: [
        ['talkNv', '加冰的，你咋知道'],
        ['talkNan', '咦，眼镜上飞过去一架飞机'],
      ],
    },
    {
      id: 2,
      tips: '选第一个',
      says: [
        ['talkNv', '我出差一个月，就它饿不死'],
        ['talkNan', '这回映出来一双手套'],
      ],
    },
    {
      id: 3,
      tips: '选第三个',
      says: [
        ['talkNv', '捧着暖手，凉了还能吃'],
        ['talkNan', '眼镜上咋跑出来一群羊'],
      ],
    },
    {
      id: 4,
      tips: '选第二个',
      says: [
        ['talkNv', '羊都数到三百了，我就想睡会儿'],
        ['talkNan', '咦，她眼镜上啥也没了，手机呢'],
      ],
    },
    {
      id: 5,
      tips: '选第三个',
      says: [
        ['talkNv', '手机黑了半天，总算有人发现'],
        ['talkNv', '那你说，我今天哪里不一样'],
      ],
    },
    {
      id: 6,
      tips: '选第三个',
      says: [
        ['talkNv', '新的，吊牌别摘，明天还能退'],
        ['talkNan', '她对着手机笑啥，让我看看'],
      ],
    },
    { id: 7, tips: '下滑女生的手机', says: ['talkNan', '原来你列了清单呀'] },
    { id: 8, trap: true, errorTips: '您已选错三次，答案就在她身上', says: ['talkNv', '我没生气，我先走了'] },
  ],
  game: {
    cafe: picture(backdrop('restaurant')),
    scene: group({
      nan: figure(boy, { at: [255, -470], scale: 1.1 }),
      nv: figure(girl, { at: GIRL, scale: 1.25 }),
      yun1: picture('icon:cloud', { at: [-180, 200], size: 130, hidden }),
      yun2: picture('icon:cloud-with-lightning-and-rain', { at: [-30, 190], size: 150, hidden }),
      DSlide7: area([130, 190], { at: [-7, -185] }),
      qingdan: group(
        {
          page: picture('phone', { size: [330, 560] }),
          lit: picture(screen),
          list: words(
            '1 奶茶加冰\n2 仙人球\n3 烤红薯\n4 睡一会儿\n5 充电宝\n6 夸我眼镜',
            { letters: 36, align: 'left' },
            { at: [22, 0], size: [260, 400] },
          ),
        },
        { at: [0, -60], hidden },
      ),
      before_8: group({
        before_1: group(mirrored('icon:bubble-tea')),
        after_1_2: group({ before_2: group(mirrored('icon:airplane')) }, { hidden }),
        after_2_2: group({ before_3: group(mirrored('gloves')) }, { hidden }),
        after_3_2: group({ before_4: group(mirrored('icon:ewe')) }, { hidden }),
      }),
      shelf,
      round1: round(1, ['icon:bubble-tea', '奶茶'], ['icon:hot-beverage', '咖啡'], ['glassOfWater', '白开水']),
      round2: round(2, ['icon:cactus', '仙人球'], ['icon:rose', '玫瑰'], ['icon:tulip', '郁金香']),
      round3: round(3, ['icon:cut-of-meat', '牛排'], ['icon:sushi', '寿司'], ['icon:roasted-sweet-potato', '烤红薯']),
      round4: round(
        4,
        ['icon:admission-tickets', '电影票'],
        ['pillow', '枕头'],
        ['icon:identification-card', '健身卡'],
      ),
      round5: round(5, ['necklace', '项链'], ['icon:lipstick', '口红'], ['powerBank', '充电宝']),
      round6: round(6, ['wig', '发型'], ['icon:dress', '裙子'], ['icon:glasses', '眼镜']),
    }),
  },
});
