// A noodle stall. The noodles cook for fifteen seconds, and who wants something cooked with them has to be quick about it.

import { oval } from '../../../art/draw.ts';
import { drawing, drawProp, person, type Recipe } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { atTheStand, BROTH, bowlStand, CHOPPED, type Food, NOODLES } from './bowl.scene.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const walk = { walk: { motion: 'walk' } } as const;
const eats = { motion: 'eat', mood: 'joy' } as const;
const cook = person('chef', {
  mood: 'happy',
  acts: {
    while: { motion: 'thumbsUp', mood: 'joy' },
    at_spoilt: { motion: 'still', mood: 'worried' },
    at_win: { motion: 'wipe', mood: 'hungry' },
    at_win3: { motion: 'run', mood: 'shocked' },
  },
});
const guests = [
  person('clerk', { mood: 'hungry', acts: { ...walk, while_1: eats } }),
  person('beauty', { mood: 'smug', acts: { ...walk, while_2: { motion: 'eat', mood: 'cry' } } }),
  person('oldWoman', { mood: 'happy', acts: { ...walk, while_3: eats } }),
  person('worker', { mood: 'hungry', acts: { ...walk, while_4: eats } }),
  person('schoolboy', {
    mood: 'worried',
    slots: { after_win4: { look: 'chefHat', hidden } },
    acts: { ...walk, while_5: eats, at_win4: { motion: 'handsOnHips', mood: 'smug' } },
  }),
];
/** All have eaten, and nobody has paid. */
const runs = (who: Recipe): Recipe => ({ ...who, animations: { animation: { motion: 'run', mood: 'joy' } } });
/** Out of its pan. */
const EGG = drawing(
  () => oval(50, 34, 48, 30, '#ffffff') + oval(52, 32, 19, 17, '#ffb52e'),
  () => ({ x: 0, y: 2, width: 100, height: 64 }),
);
const POT: { readonly [food: number]: Food } = {
  3: { card: ['trotter', '猪脚'] },
  4: { card: ['woodEar', '木耳'] },
  5: { card: ['icon:leafy-green', '空心菜'] },
  11: { card: ['tofuSkin', '腐竹'] },
  12: { card: ['tofu', '豆腐泡'] },
  13: { card: ['sausage', '火腿肠'] },
  14: { card: ['icon:poultry-leg', '炸鸭脚'] },
  17: { card: ['bamboo', '酸笋'] },
  18: { card: ['icon:cooking', '炸鸡蛋'], loose: EGG },
};
const inPot = Object.fromEntries(
  Object.entries(POT).map(([food, { card, loose = card[0] }], i) => [
    `pot_${food}`,
    picture(loose, { at: [-40 + (i % 5) * 20, 52 + Math.floor(i / 5) * 22], size: 46, hidden }),
  ]),
);

export default propBoxScene({
  id: 30316,
  name: '老板来碗粉',
  title: '煮好五碗粉',
  loses: { at: 'end' },
  levelType: '动脑',
  counts: true,
  view: atTheStand(picture(backdrop('street', 'evening')), cook, guests[0]!),
  bubbles: {
    talk1: { at: [175, 120], who: 'anybody', tail: 'right' },
    talk2: { at: [-205, 105], who: 'hostSk' },
    talk3: { at: [100, 150], who: 'guest5' },
  },
  messageAt: [0, -300],
  lines: {
    start: ['talk2', '先下粉，煮十五秒，菜趁这会儿放'],
    start2: ['talk2', '辣椒一勺微辣，两勺中辣，三勺特辣'],
    start3: ['talk2', '香菜酸萝卜葱花，出锅才放碗里'],
    ask_1: ['talk1', '微辣，加酸笋空心菜腐竹木耳'],
    ask_2: ['talk1', '特辣，真竹子假竹子空心菜，撒葱花'],
    ask_3: ['talk1', '不辣，要空心的，像耳朵的，撒葱花'],
    ask_4: ['talk1', '中辣，碗里全要，酸笋空心菜腐竹木耳，不下水的脚'],
    ask_5: ['talk1', '微辣，锅里的九样全要，碗里的不要'],
    spoilt: ['talk2', '卖错一碗，今天招牌砸了'],
    soon: ['', '快出锅了，锅里还缺菜'],
    lacks: ['', '缺了菜就出锅了，这碗补不上了'],
    check: ['', '先别端，客人要的还没放齐'],
    early: ['talk2', '先下粉，粉煮好了就加不了菜'],
    cooks: ['talk2', '粉下锅了，要煮的菜趁现在'],
    poured: ['talk2', '粉出锅了，看看客人还要啥'],
    miss_1: ['talk1', '这是谁点的，反正不是我'],
    miss_2: ['talk1', '真竹子是笋，假竹子是腐竹，特辣'],
    miss_3: ['talk1', '我要空心菜木耳，撒葱花，不辣'],
    miss_4: ['talk1', '我要五样下锅，三样进碗，两勺辣'],
    miss_5: ['talk1', '我要锅里那九样，一勺辣，没了'],
    lose: ['talk2', '粉没卖错，是客人点错了'],
    win: ['talk2', '五碗全对，我自己也来一碗'],
    win2: ['talk1', '老板，我还没给钱呢'],
    win3: ['talk2', '站住，都别跑'],
    win4: ['talk3', '老板也跑了，下一位吃点啥'],
    extra: ['talk2', '客人没点这个，下了就捞不出来'],
    cooked: ['talk2', '粉出锅了，锅里的菜进不去了'],
    later: ['talk2', '这个不下锅，等出锅放碗里'],
    inside: ['talk2', '这个放过了，再放就咸了'],
  },
  vain: { else: 'early' },
  steps: [
    { id: 1, tips: '下粉，|放酸笋空心菜腐竹木耳，|出锅放一勺辣椒', says: ['talk1', '就是这味，臭得正宗'] },
    { id: 2, tips: '下粉，|放酸笋空心菜腐竹，|出锅放葱花和三勺辣椒', says: ['talk1', '不辣，我是感动哭的'] },
    { id: 3, tips: '下粉，|放空心菜木耳，|出锅放葱花', says: ['talk1', '清清淡淡，像我老伴'] },
    { id: 4, tips: '下粉，|放酸笋空心菜腐竹木耳猪脚，|出锅放三样和两勺辣椒', says: ['talk1', '吃完这碗，能搬到天亮'] },
    { id: 5, tips: '下粉，|放锅里的九样，|出锅放一勺辣椒', says: ['talk1', '九样加一勺，明天考十分'] },
  ],
  goes: { win4: { hostSk: [640, -325] } },
  game: {
    street: picture(backdrop('street', 'evening')),
    after_win3: group(
      {
        before_win4: group(
          Object.fromEntries(
            guests
              .slice(0, 4)
              .map((who, i) => [`runs${i}`, figure(runs(who), { at: [-110 + i * 125, -245], scale: 0.6 })]),
          ),
        ),
      },
      { hidden },
    ),
    ...bowlStand(
      group({}),
      cook,
      guests,
      {
        1: { card: ['noodles', '粉'], loose: NOODLES },
        ...POT,
        15: { card: ['icon:hot-pepper', '辣椒'], loose: BROTH, most: 3 },
        6: { card: ['greens', '香菜'] },
        7: { card: ['carrot', '酸萝卜'] },
        10: { card: [CHOPPED, '葱花'] },
      },
      [
        [17, 5, 4],
        [17, 5, 10],
        [5, 4],
        [5, 3, 7],
        [18, 13, 5],
      ],
    ),
    zhufen: picture(
      'pot',
      { at: [-115, -185], size: 130 },
      { fen: picture(NOODLES, { at: [0, 40], size: 80, hidden }), ...inPot },
    ),
    steam: picture('steam', { at: [-115, -70], size: 90, hidden }),
    timer: group(
      {
        face: picture('wallClock', { size: 120 }),
        second: picture(drawProp('clockHand', {}), { size: 60, anchor: [0.5, 0] }),
      },
      { at: [0, -15], hidden },
    ),
  },
});
