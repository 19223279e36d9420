// He goes down for a bottle of soy sauce, and while he is there she wants eleven other things. Soy sauce is all that they have
// enough of at home.

import { type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** What it is, how large, where, its name, and what she wants it for. */
const LIST = {
  onion: ['springOnion', 60, [-290, 190], '大葱', '家里那根蔫了'],
  egg: ['icon:egg', 76, [90, 190], '鸡蛋', '煎给你妈看的'],
  pan: ['pan', 120, [230, 30], '平底锅', '上回那个你烧穿了'],
  sponge: ['icon:sponge', 90, [-120, 40], '海绵', '你洗碗用的'],
  cream: ['icon:lotion-bottle', 90, [-20, 180], '护手霜', '洗完碗，给我擦的'],
  towel: ['towel', 100, [310, 170], '毛巾', '蓝的那条，你别碰'],
  hook: ['icon:hook', 84, [-300, 20], '挂钩', '挂你的检讨'],
  hammer: ['icon:hammer', 96, [90, 30], '锤子', '钉挂钩，你来'],
  plaster: ['icon:adhesive-bandage', 84, [200, 180], '创可贴', '你一拿锤子就得用'],
  washer: ['washingMachine', 150, [-280, -180], '洗衣机', '扛上楼，不急'],
  cart: ['icon:shopping-cart', 150, [150, -200], '购物车', '我心疼你，推回来吧'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, string]>>;
type Item = keyof typeof LIST;

export default findTargets({
  id: 26534,
  name: '清单越找越长',
  title: '照老婆说的买',
  levelType: '找茬',
  view: { at: [-20, -230], width: 660 },
  unseen: 'plain',
  isListKnown: true,
  bubbles: { she: { at: [-40, -210], voice: 'woman' }, he: { at: [-40, -210], voice: 'man' } },
  lines: {
    start: ['she', '老公，下楼买瓶酱油'],
    start_2: ['she', '顺便，单子上的也带上来'],
    sauce_2: ['she', '酱油呀，家里还有三瓶'],
    win: ['he', '我到底是下来干嘛的'],
  },
  vain: { heSk: ['he', '我就是来买酱油的'] },
  picture: { shop: picture(backdrop('shop')) },
  targets: {
    ...(Object.fromEntries(
      Object.entries(LIST).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { at, size },
          size: [Math.max(88, size), Math.max(88, size)],
          card,
          tip: `点击${card}`,
          says: ['she', says],
        },
      ]),
    ) as { readonly [I in Item]: Hideout }),
    sauce: {
      what: 'sauceBottle',
      place: { stands: [300, -450], size: [60, 130] },
      card: '酱油',
      tip: '上滑收银台的卷帘，点击酱油',
      says: ['he', '最后一瓶，我抢到了'],
      cover: { what: touched('shutters', { at: [300, -370], size: [140, 170] }), gesture: 'up' },
    },
  },
  front: {
    heSk: figure(
      person('father', {
        mood: 'happy',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight' } },
        acts: {
          animation: 'phone',
          at_sauce_2: { motion: 'phone', mood: 'shocked' },
          at_win: { motion: 'phone', mood: 'cry' },
        },
      }),
      { at: [-70, -455], scale: 0.46 },
    ),
  },
});
