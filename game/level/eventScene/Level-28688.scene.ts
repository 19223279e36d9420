// A guest orders by what he does not want not to have. In the end it is a bowl of noodles, and he has not brought no money.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, fitted, group, picture } from '../../../workshop/kit/index.ts';
import { eventScene } from './eventScene.scene.ts';
import { inTiles, type Picked, sayAgain } from './pickTiles.scene.ts';

/** In the order in which he gets them. */
const FOODS: readonly Picked[] = [
  ['icon:birthday-cake', '蛋糕'],
  ['icon:ice-cream', '冰淇淋'],
  ['icon:watermelon', '西瓜'],
  ['can', '可乐'],
  ['icon:fish', '鱼'],
  ['icon:shrimp', '虾'],
  ['icon:poultry-leg', '鸭腿'],
  ['dumplings', '饺子'],
  ['filledBun', '包子'],
  ['rice', '米饭'],
  ['tofu', '豆腐'],
  ['steamedBun', '馒头'],
  ['icon:hot-pepper', '辣椒'],
  ['hotpot', '火锅'],
  ['noodles', '面条'],
];

/** They only sound like it, or look like it. */
const SODA: Picked = ['can', '苏打水'];
/**
 * The slices cut `FOODS` into consecutive rounds of 4, 3, 2, 3, 2 and 1, fifteen in all, so moving
 * a food can put it under the wrong wish. Each page comes to twelve tiles: nine wanted and three
 * others, then six and six. Ice cream and cola are right on the first page but wrong on the
 * second. The wishes are double negatives: "nothing that isn't sweet" asks for the four sweet
 * things. `tiles` is taken out because it belongs among the nodes of `game`, while the rest is
 * spread into the scene itself.
 */
const { tiles, ...asked } = inTiles(
  [
    {
      says: ['guest', '菜单我看一半，不是不看完'],
      rounds: [
        {
          asks: ['guest', '不是甜的，都别上'],
          tiles: FOODS.slice(0, 4),
          miss: ['guest', '这个不甜，怎么还上'],
          says: ['guest', '我没说不好吃'],
        },
        {
          asks: ['guest', '不会游泳的，我不吃'],
          tiles: FOODS.slice(4, 7),
          miss: ['guest', '它下水就沉，我不是没试过'],
          says: ['guest', '鸭子也不是不会游'],
        },
        {
          asks: ['guest', '没有馅的，别给我'],
          tiles: FOODS.slice(7, 9),
          miss: ['guest', '咬穿了，也没有馅'],
          says: ['guest', '馅呢，我不是没尝出来'],
        },
      ],
      others: [SODA, ['icon:shallow-pan-of-food', '鱼香肉丝'], ['icon:flatbread', '饺子皮']],
    },
    {
      says: ['guest', '我不是没吃饱，再翻一页'],
      rounds: [
        {
          asks: ['guest', '不白的，都端走'],
          tiles: FOODS.slice(9, 12),
          miss: ['guest', '不白，我不是分不清颜色'],
          says: ['guest', '白的好，我爱白吃'],
        },
        {
          asks: ['guest', '不辣的，别来见我'],
          tiles: FOODS.slice(12, 14),
          miss: ['guest', '一滴汗没流，我不是没等'],
          says: ['guest', '我没哭，不是没辣着'],
        },
        {
          asks: ['guest', '不是面的，我没一样想吃'],
          tiles: FOODS.slice(14, 15),
          miss: ['guest', '这个吃不饱，我不是看不见'],
        },
      ],
      others: [
        ['icon:leafy-green', '白菜'],
        ['glassOfWater', '白开水'],
        ['icon:bell-pepper', '甜椒'],
        ['demonMask', '面具'],
        ['icon:ice-cream', '冰淇淋'],
        ['can', '可乐'],
      ],
    },
  ],
  {
    start: ['guest', '我这人，不是不好伺候'],
    lose: ['guest', '五次都不对，我不是没耐心'],
    win: ['guest', '一碗面，我不是早说了吗'],
    win2: ['guest', '钱我不是没带，是没带够'],
  },
  [0, -374],
);

/**
 * The paler band is painted over the body, 34 high along its edge at y = 0. At 800 wide, the
 * counter runs past both sides of the 740 view.
 */
const counter = drawing(() => rect(-400, -700, 800, 700, '#c98a55') + rect(-400, -34, 800, 34, '#e3ab74'));
/** He waves his hand at each wish. */
const asks = Object.fromEntries(
  [1, 2, 3, 4, 5, 6].flatMap(round => [
    [`once_ask${round}`, { motion: 'talk', mood: 'smug' } as const],
    ...(round < 6 ? [[`at_done${round}`, { motion: 'idle', mood: 'happy' } as const]] : []),
  ]),
);
/**
 * `asked` is spread first, so a field written out below it wins if both have one. The counter
 * comes after both figures and so covers their lower parts, and the dishes come after the counter.
 * Dishes are named `after_1` to `after_15` by their place in `FOODS`. The first eight stand 54
 * apart from x = -330 to 48. The other seven form a nearer row, 14 lower and shifted by half a
 * step: the ninth stands at -330 + 0 + 27 = -303, the last at -330 + 324 + 27 = 21.
 */
export default eventScene({
  ...asked,
  id: 28688,
  component: 'PickTilesLevelBase',
  name: '听清楚再点',
  title: '客人要什么，就点什么',
  loses: { at: 5, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, 60], width: 740 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    guest: { at: [-130, 180], who: 'guestSk' },
  },
  vain: {
    guestSk: { else: ['guest', '我不是不饿，你别不上菜'] },
  },
  game: {
    restaurant: picture(backdrop('restaurant')),
    guestSk: figure(
      person('boss', { mood: 'smug', acts: { ...asks, at_win2: { motion: 'crossArms', mood: 'happy' } } }),
      {
        at: [-150, -310],
        scale: 0.85,
      },
    ),
    waiterSk: figure(
      person('maid', {
        mood: 'happy',
        acts: { at_lose: { motion: 'still', mood: 'angry' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [170, -290], scale: 0.8 },
    ),
    counter: picture(counter, { at: [0, -100], anchor: [0.5, 1] }),
    // Dishes that have been served pile up before him.
    dishes: group(
      Object.fromEntries(
        FOODS.map(([what], i) => [
          `after_${i + 1}`,
          picture(what, {
            stands: [-330 + (i % 8) * 54 + (i >= 8 ? 27 : 0), i < 8 ? -98 : -112],
            size: fitted(what, 60),
            hidden: true,
          }),
        ]),
      ),
    ),
    tiles,
    shuo: sayAgain([-310, 60]),
  },
});
