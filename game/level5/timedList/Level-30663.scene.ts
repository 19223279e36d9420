// A shop in fairyland reads its reviews. The names have gone, and the grandmother at the help desk
// has complained herself: the red hat that she ordered is on a girl's head. The real one is sitting beside her.

import { animal, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, onCard, vignette } from './chart.scene.ts';

/** What makes a grandmother. */
const DISGUISE = { glasses: { look: 'glasses' }, curlers: { look: 'curlersHat' } } as const;

/**
 * The order of the rows carries meaning: row i gets its position on the sheet from i, and the
 * answers under `vain` count the same rows from 1. So `place8` with `item3` is the fisherman's
 * review tried with the three pigs, and moving a row means renumbering those answers. A review
 * holds exactly one line break, because the tip replaces just the first one with a comma. The last
 * row wears `DISGUISE`, which the wolf in the finale wears too, so that both pictures can be
 * recognised as the same customer.
 */
const REVIEWS: readonly (readonly [
  who: string,
  things: readonly (Art | PropName)[],
  review: string,
  answer: string,
])[] = [
  [
    '白雪公主',
    [portrait(person('princess', { hairColor: 'black' })), 'icon:mirror'],
    '助眠水果真管用\n室友哭了一屋',
    '亲，睡得香也是好评呀',
  ],
  [
    '灰姑娘',
    [drawProp('highHeel', { color: 'sky' }), 'icon:broom'],
    '司机半夜就下班\n走时吱了一声',
    '亲，找鞋的王子也在等您',
  ],
  ['三只小猪', ['icon:pig-face', 'icon:pig-face', 'icon:pig-face'], '房子不抗风\n搬去弟弟家了', '亲，前两套是我吹的'],
  ['皇帝的新装', ['icon:crown', 'icon:briefs'], '料子特别透气\n就是找不着口袋', '亲，天冷，多穿几件空的'],
  ['阿拉丁', ['icon:diya-lamp', 'icon:gem-stone'], '擦了擦灰\n多了个大叔', '亲，那是赠品，不退不换'],
  ['海的女儿', ['icon:woman-merpeople', 'icon:spiral-shell'], '终于能穿鞋了\n好得说不出话', '亲，腿好用，嗓子不退哦'],
  ['匹诺曹', ['icon:lying-face', 'icon:wood'], '非常满意\n五星好评', '亲，您鼻子怎么越来越长'],
  ['渔夫和金鱼', ['icon:fishing-pole', 'icon:tropical-fish'], '换了三套房\n老婆还嫌小', '亲，这个我们真管不了'],
  ['龟兔赛跑', ['icon:turtle', 'icon:rabbit-face'], '枕头太舒服\n醒来别人领奖了', '亲，下回比赛别带枕头'],
  [
    '狼来了',
    ['icon:ewe', portrait(person('schoolboy', { mood: 'shocked' }))],
    '客服不理人\n喊三次没人来',
    '亲，我去过，没吃饱',
  ],
  ['叶公好龙', ['icon:dragon', 'icon:artist-palette'], '摆件太真了\n自己来敲门', '亲，那不是摆件'],
  ['睡美人', ['icon:bed', 'icon:sewing-needle'], '闹钟不响\n醒来牛奶过期了', '亲，过期一百年，不赔的'],
  ['拇指姑娘', ['icon:thumbs-up', 'icon:tulip'], '小号也太大\n当被子盖了', '亲，要不您看看娃娃装'],
  [
    '客服外婆',
    [portrait(person('oldWoman', { slots: DISGUISE })), 'icon:headphone'],
    '订了顶红帽子\n锅都烧开了',
    '亲，这条是我写的，您没看见',
  ],
];

/**
 * Fourteen cards leave two for the fourth row, and starting that row at column 2 instead of 1
 * centres them: index 11 sits at [4, 2.91], index 12 at [2, 3.91] and index 13 at [3, 3.91]. The
 * same `things` make both the card and the filled picture, so the two can't drift apart, while an
 * empty list makes the waiting place. In the finale the x values tell the joke from left to right:
 * wolf at -110, parcel at -10, door at 80, then the girl at 205 and her grandmother at 310.
 */
export default chart({
  id: 30663,
  name: '名著被玩坏了',
  title: '差评都是谁写的',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', offer: '复活恢复全部错误次数' },
  set: { near: 66 },
  tries: true,
  unnamed: true,
  teller: 'oldWoman',
  bubbles: {},
  lines: {
    start: ['', '亲，我是客服外婆，啥事不满意'],
    win: ['', '帽子不肯来，我自己上门取'],
    win2: ['', '亲，开下门，外婆来取件'],
  },
  vain: {
    place1: { item12: ['', '亲，她睡前扎了手，没吃东西'], item9: ['', '亲，他没室友，只有对手'] },
    place2: { item5: ['', '亲，他打车不用司机，坐毯子'] },
    place3: { item8: ['', '亲，他家只嫌小，没吹跑过'] },
    place5: { item2: ['', '亲，她天天擦灰，没擦出过人'] },
    place6: { item2: ['', '亲，她鞋多，话也多'] },
    place7: { item13: ['', '亲，那是身高，不是点赞'] },
    place8: { item3: ['', '亲，那三兄弟都单着呢'], item5: ['', '亲，他许愿，可还没老婆'] },
    place9: { item12: ['', '亲，她睡得久，可没参赛'], item1: ['', '亲，她就睡个觉，谁发奖呀'] },
    place12: {
      item1: ['', '亲，她睡着还有七个人叫'],
      item9: ['', '亲，兔子只睡了个午觉'],
    },
    place14: {
      item3: ['', '亲，他家那锅水，差点把我煮了'],
      item4: ['', '亲，他头上有了，缺的是裤子'],
    },
    item14: ['', '亲，我啥都不挑，就是饿'],
    brought: ['', '亲，这条是别人写的哦'],
    else: ['', '亲，帮我看看是谁写的'],
  },
  around: { shop: picture(backdrop('shop')) },
  headline: '童话商城：最新差评',
  sheet: ['#fdf0e4', '#e08a4a'],
  columns: 4,
  cell: [240, 212],
  hints: { width: 232, letters: 32 },
  cards: REVIEWS.map(([name, things, hint, says], i) => ({
    name,
    // The last row keeps clear of the rim.
    at: [(i % 4) + (i < 12 ? 1 : 2), Math.floor(i / 4) + 0.91],
    icon: onCard(things),
    full: vignette(things),
    hint,
    size: [140, 105],
    empty: vignette([]),
    says,
    tip: `${hint.replace('\n', '，')}——${name}`,
  })),
  finale: [
    collage(
      [fullLength(animal('wolf', { mood: 'happy', slots: { ...DISGUISE, teeth: { look: 'fangs' } } })), -110, 0, 290],
      ['icon:package', -10, -90, 90],
      ['door', 80, 10, 290],
      [
        fullLength(
          person('girl', { color: 'red', mood: 'shocked', slots: { hood: { look: 'hoodHat', color: 'red' } } }),
        ),
        205,
        -40,
        200,
      ],
      [fullLength(person('oldWoman', { mood: 'shocked' })), 310, -10, 250],
    ),
    '小红帽：可外婆就在我旁边',
  ],
});
