// He goes down for a bottle of soy sauce, and while he is there she wants eleven other things. Soy sauce is all that they have
// enough of at home.
// She has a list, and he has two hands. Whatever he would like himself isn't on it.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** Under the counter, where the best things are. */
const niche = drawing(() => rect(-70, -150, 140, 150, '#5b4a63', 8));
/** The picture, size, place and name of each, and her use for it. */
const LIST = {
  onion: ['springOnion', 44, [-285, 6], '大葱', '家里那根蔫了'],
  egg: ['icon:egg', 76, [85, 100], '鸡蛋', '煎给你妈看的'],
  pan: ['pan', 130, [245, 14], '平底锅', '上回那个你烧穿了'],
  sponge: ['icon:sponge', 84, [-85, 4], '海绵', '你洗碗用的'],
  cream: ['icon:lotion-bottle', 84, [-90, 100], '护手霜', '洗完碗，给我擦的'],
  towel: ['towel', 88, [-188, 104], '毛巾', '我洗脸的，你别碰'],
  hook: ['icon:hook', 84, [-185, 4], '挂钩', '挂你的检讨'],
  hammer: ['icon:hammer', 88, [95, 4], '锤子', '钉挂钩，你来'],
  washer: ['washingMachine', 150, [-280, -330], '洗衣机', '扛上楼，不急'],
  plaster: ['icon:adhesive-bandage', 76, [-282, -300], '创可贴', '你一拿锤子就得用'],
  cart: ['icon:shopping-cart', 150, [280, -450], '购物车', '我心疼你，推回来吧'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, string]>>;
type Item = keyof typeof LIST;

export default findTargets({
  id: 26534,
  name: '清单越找越长',
  title: '把老婆要的12样买齐',
  levelType: '找茬',
  view: { at: [-20, -230], width: 660 },
  unseen: 'plain',
  bubbles: { she: { at: [-40, -210], voice: 'woman' }, he: { at: [-40, -210], voice: 'man' } },
  lines: {
    start: ['she', '老公，下楼买瓶酱油'],
    start_2: ['she', '顺便再带十一样，你想要的不算'],
    last: ['she', '齐了，等等，你下楼买啥来着'],
    win: ['she', '对了，酱油家里还有三瓶'],
    win_2: ['he', '我到底是下来干嘛的'],
  },
  vain: {
    beer: ['she', '啤酒是你想要的，放回去'],
    gamepad: ['she', '手柄买了，碗谁洗'],
    rod: ['she', '鱼竿放下，你钓过鱼吗'],
    cheese: ['she', '那是奶酪，上回你拿它刷了碗'],
    heSk: ['he', '我就是来买酱油的'],
  },
  picture: {
    shop: picture(backdrop('shop')),
    niche: picture(niche, { stands: [190, -285] }),
    beer: picture('icon:beer-mug', { stands: [95, 196], size: 84 }),
    gamepad: picture('icon:video-game', { stands: [-285, 198], size: 74 }),
    rod: picture('icon:fishing-pole', { stands: [96, -446], size: 140 }),
    cheese: picture('icon:cheese-wedge', { stands: [200, 98], size: 84 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(LIST).map(([name, [what, size, stands, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { stands, size },
          size: [Math.max(88, size), name === 'pan' ? 88 : Math.max(88, size)],
          card,
          tip: `点击${card}`,
          says: ['she', says],
        },
      ]),
    ) as { readonly [I in Item]: Hideout }),
    sauce: {
      what: 'sauceBottle',
      place: { stands: [190, -280], size: [56, 130] },
      card: '酱油',
      tip: '上滑收银台的卷帘，点击酱油',
      says: ['he', '最后一瓶，我抢到了'],
      cover: { what: touched('blind', { at: [190, -208], size: [160, 164] }), gesture: 'up' },
    },
  },
  front: {
    heSk: figure(
      person('father', {
        mood: 'happy',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight' } },
        acts: {
          animation: 'phone',
          at_win: { motion: 'phone', mood: 'shocked' },
          at_win_2: { motion: 'phone', mood: 'cry' },
        },
      }),
      { at: [-70, -455], scale: 0.46 },
    ),
  },
});
