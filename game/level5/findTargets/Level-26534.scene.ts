// He goes down for a bottle of soy sauce, and while he is there she wants eleven other things. Soy sauce is all that they have
// enough of at home. Whatever he would like himself isn't on her list, and the last thing on it is he: the dishes at home are
// waiting for him.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, portrait, touched } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, unseen } from './findTargets.scene.ts';

/** Under the counter, where the best things are. */
const niche = drawing(() => rect(-70, -150, 140, 150, '#5b4a63', 8));
/** He stands there already. */
const himself = unseen(110, 244);
/** Why she wants a sponge, and him. */
const atHome = collage(
  [drawing(() => rect(-230, -170, 460, 340, '#fffdf6', 12) + rect(-214, -154, 428, 308, '#bfe3f5', 6)), 0, 0],
  [drawing(() => rect(-214, 0, 428, 64, '#8fb7b5') + rect(-214, -8, 428, 16, '#b98f66')), 0, -122],
  ...[-182, -142, -102].map(x => ['sauceBottle', x, -36, 104] as const),
  ...[-30, 56, 142].map(x => ['dishPile', x, -50, 96] as const),
  ...[12, 98].map(x => ['dishPile', x, 20, 96] as const),
  ['dishPile', 55, 90, 96],
);
/** The picture, size, place and name of each, and her use for it. */
const LIST = {
  onion: ['springOnion', 34, [-285, 36], '大葱', '家里那根蔫了'],
  egg: ['icon:egg', 76, [85, 100], '鸡蛋', '煎给你妈看的'],
  sponge: ['icon:sponge', 70, [-85, 20], '海绵', '你洗碗用的'],
  cream: ['icon:lotion-bottle', 84, [-90, 100], '护手霜', '洗完碗，给我擦的'],
  towel: ['towel', 44, [-98, -352], '毛巾', '我洗脸的，你别擦汗'],
  hook: ['icon:hook', 62, [262, 164], '挂钩', '挂你的检讨，鱼竿放下'],
  hammer: ['icon:hammer', 88, [95, 4], '锤子', '钉挂钩，你来'],
  washer: ['washingMachine', 150, [-280, -330], '洗衣机', '扛上楼，不急'],
  plaster: ['icon:adhesive-bandage', 76, [-282, -300], '创可贴', '你一拿锤子就得用'],
  cart: ['icon:shopping-cart', 150, [280, -450], '购物车', '我心疼你，推回来吧'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, string]>>;
/**
 * The ten keys of LIST, kept literal by `as const`. They type the targets built from the table,
 * whose names Object.fromEntries would otherwise widen to string. The sauce and the husband are
 * written out by hand and bring the count to the twelve of the title, so the list can't grow or
 * shrink on its own. The tests on 'onion', 'towel' and 'washer' below compare plain strings, so a
 * key renamed here has to be renamed there by hand.
 */
type Item = keyof typeof LIST;

/**
 * An area is at least 88 each way: the egg of 76 gets 88 by 88, the washer 150 by 180, the thin
 * onion 88 by 124. Only the onion brings a jar behind it, at the same x, so that it seems to stand
 * in it; for the others the spread of false adds nothing. The husband's target is unseen and lies
 * over heSk, so both must keep the same `stands` and `at`, and the towel on his arm must follow
 * them. She has no figure, hence a bubble with an empty `who` and a voice of its own.
 */
export default findTargets({
  id: 26534,
  name: '清单越找越长',
  title: '把老婆要的12样买齐',
  levelType: '找茬',
  set: { swipeReach: 80 },
  view: { at: [-20, -230], width: 660 },
  unseen: 'plain',
  bubbles: { she: { at: [-40, -210], who: '', voice: 'woman' }, he: { at: [-40, -210], who: 'heSk' } },
  lines: {
    start: ['she', '老公，下楼买瓶酱油'],
    start_2: ['she', '顺便再带十一样，你想要的不算'],
    last: ['she', '等等，还差一样，老落在外头'],
    last_2: ['she', '不要钱，一到家就喊饿'],
    husband_2: ['she', '头一样就是你，快回来'],
    win: ['she', '对了，酱油家里还有三瓶'],
    win_2: ['he', '那我到底是下来干嘛的'],
    win_3: ['she', '海绵都买了，你说呢'],
  },
  vain: {
    beer: ['she', '啤酒是你想要的，放回去'],
    gamepad: ['she', '手柄买了，碗谁洗'],
    rod: ['she', '鱼竿不要，上头挂的倒用得着'],
    ball: ['she', '那是橄榄球，煎不熟'],
    wine: ['she', '那是红酒，你拿它炒过菜'],
    flower: ['she', '花不买，插葱的瓶子也不买'],
    cheese: ['she', '那是奶酪，上回你拿它刷了碗'],
    dishes: ['she', '碗不用买，家里堆着呢'],
    plate: ['she', '盘子也不买，家里也堆着呢'],
    jar: ['she', '瓶子不买，里头的葱要一根'],
  },
  picture: {
    shop: picture(backdrop('shop')),
    niche: picture(niche, { stands: [190, -285] }),
    beer: picture('icon:beer-mug', { stands: [95, 196], size: 84 }),
    gamepad: picture('icon:video-game', { stands: [-285, 198], size: 74 }),
    rod: picture('fishingRod', { stands: [215, 194], size: 116 }),
    ball: picture('icon:rugby-football', { stands: [188, 100], size: 76 }),
    wine: picture('wineBottle', { stands: [74, -104], size: 66 }),
    flower: picture('vase', { stands: [-185, 198], size: 46 }),
    // Each lies where the other belongs.
    dishes: picture('dishPile', { stands: [-204, 100], size: 72 }),
    cheese: picture('icon:cheese-wedge', { stands: [-146, 100], size: 50 }),
    plate: picture('plate', { stands: [-85, 4], size: 108 }),
    heSk: figure(
      person('father', {
        mood: 'happy',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight' } },
        acts: {
          animation: 'phone',
          at_husband_2: { motion: 'phone', mood: 'love' },
          at_win: { motion: 'phone', mood: 'shocked' },
          at_win_3: { motion: 'phone', mood: 'cry' },
        },
      }),
      { at: [-70, -455], scale: 0.46 },
    ),
  },
  front: { after_win_3: picture(atHome, { at: [0, 150], hidden: true }) },
  targets: {
    ...(Object.fromEntries(
      Object.entries(LIST).map(([name, [what, size, stands, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { stands, size },
          size: [Math.max(88, size), name === 'washer' ? 180 : name === 'onion' ? 124 : Math.max(88, size)],
          card,
          tip: name === 'towel' ? '点击他胳膊上的毛巾' : toTap(card),
          says: ['she', says],
          ...(name === 'onion' && { behind: { jar: picture('icon:amphora', { stands: [-285, 6], size: 64 }) } }),
        },
      ]),
    ) as { readonly [I in Item]: Hideout }),
    sauce: {
      what: 'sauceBottle',
      place: { stands: [190, -280], size: [56, 130] },
      card: '酱油',
      tip: '上滑收银台的卷帘，|点击酱油',
      says: ['he', '最后一瓶，我抢到了'],
      cover: { what: touched('blind', { at: [190, -208], size: [160, 164] }), gesture: 'up' },
    },
    husband: {
      what: himself,
      place: { stands: [-70, -455] },
      icon: portrait(person('father', { mood: 'love' })),
      card: '老公',
      tip: '点击老公',
      says: ['he', '我也在单子上呀'],
      asked: true,
    },
  },
});
