// He goes down for a bottle of soy sauce, and whatever he puts into the cart makes her think of something else. At the till he
// has everything but soy sauce, and there is still some at home.

import { type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** In the order in which she thinks of them: what it is, how large, where, its name, and what it reminds her of. */
const LIST = {
  onion: ['springOnion', 60, [-290, 190], '大葱', '有葱得有蛋，拿几个鸡蛋'],
  egg: ['icon:egg', 76, [90, 190], '鸡蛋', '鸡蛋得用新锅煎，买个平底锅'],
  pan: ['pan', 120, [230, 30], '平底锅', '锅脏了得洗，海绵也来一块'],
  sponge: ['icon:sponge', 90, [-120, 40], '海绵', '洗多了伤手，买瓶护手霜'],
  cream: ['icon:lotion-bottle', 90, [-20, 180], '护手霜', '擦完手没毛巾，再来一条'],
  towel: ['towel', 100, [310, 170], '毛巾', '毛巾往哪挂，买个挂钩'],
  hook: ['icon:hook', 84, [-300, 20], '挂钩', '挂钩得钉，拿把锤子'],
  hammer: ['icon:hammer', 96, [90, 30], '锤子', '你肯定砸到手，创可贴'],
  plaster: ['icon:adhesive-bandage', 84, [200, 180], '创可贴', '手伤了没法洗碗，洗衣机能洗吗'],
  washer: ['washingMachine', 150, [-280, -180], '洗衣机', '那么重，买辆车推回来'],
  cart: ['icon:shopping-cart', 150, [150, -200], '购物车', '好了，就这些'],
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
    start_2: ['she', '等等，先拿根大葱'],
    other: ['he', '这个老婆没让买'],
    other_2: ['he', '买错了，回家得写检讨'],
    other_3: ['he', '先听她说完，她没说完'],
    last: ['she', '酱油呢，叫你下楼干嘛的'],
    sauce_2: ['he', '最后一瓶，我抢到了'],
    win: ['she', '算了，家里还有三瓶'],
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
      says: ['he', '差点忘了我来干嘛'],
      cover: {
        what: touched('shutters', { at: [300, -370], size: [140, 170] }),
        gesture: 'up',
        early: ['he', '那边收银，还没买完呢'],
      },
    },
  },
  front: {
    heSk: figure(
      person('father', {
        mood: 'happy',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight' } },
        acts: {
          animation: 'phone',
          at_last: { motion: 'phone', mood: 'shocked' },
          at_win: { motion: 'phone', mood: 'cry' },
        },
      }),
      { at: [-70, -455], scale: 0.46 },
    ),
  },
});
