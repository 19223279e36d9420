// A fire drill at the bath house: everybody stands outside in a robe, and somebody kind has carried out all the clothes.
// There was no drill, and only one of them is pleased.

import { rect } from '../../../art/draw.ts';
import { drawing, outfit, person, type RoleName } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { toGive } from '../../stagecraft/tipWords.ts';
import { chart } from './chart.scene.ts';

/**
 * `saved` comes from the other locker of the same number: the chef at [2, 1] holds the syringe,
 * the nurse at [2, 2] the salt. `at` is the column from 1 to 5, then row 1 for upper or 2 for
 * lower, and no two bathers share one. `tip` points to the holder by that thing, so the two have
 * to change together.
 */
type Bather = readonly [
  who: RoleName,
  clothes: Art,
  saved: string,
  at: readonly [number, number],
  tip: string,
  says: string,
];
/** Upper and lower lockers: in the dark each has reached into the other one of the two. In a robe nobody is known by his clothes. */
const BATHERS: readonly Bather[] = [
  ['chef', outfit('chef'), 'syringe', [2, 1], '拿针筒的大哥', '我锅里还炖着呢'],
  ['bride', outfit('wedding'), 'draw:brick', [4, 1], '拿砖头的姑娘', '怪不得，这钻戒咋这么沉'],
  ['santa', outfit('santa'), 'soccer-ball', [1, 1], '抱足球的爷爷', '大冷天的，礼物就是裤子'],
  ['nurse', outfit('nurse'), 'icon:salt', [2, 2], '拿盐罐的姑娘', '都别抖了，一会儿排队打针'],
  ['emperor', outfit('emperor'), 'spiral-shell', [3, 1], '拿海螺的大叔', '朕在拍戏，刚杀青去泡个澡'],
  ['worker', outfit('overalls'), 'ring', [4, 2], '拿戒指的大哥', '谁见着我那块砖了，祖传的'],
  ['mermaid', outfit('mermaid'), 'clapper-board', [3, 2], '拿场记板的姑娘', '我没腿，抱我出来的人辛苦了'],
  ['schoolboy', outfit('schoolBoy'), 'deer', [1, 2], '牵着鹿的小男孩', '能说没找着吗，我不想上学'],
  ['policeman', outfit('police'), 'draw:handcuffs', [5, 2], '拿手铐的大哥', '怪了，他柜里咋有我的手铐'],
  ['thief', outfit('burglar'), 'draw:whistle', [5, 1], '拿哨子的男人', '他们都拿错了，就我没拿错'],
];
/**
 * These four get the towel hat hidden and stand bareheaded; the other six wear it.
 */
const BARE: readonly RoleName[] = ['schoolboy', 'mermaid', 'bride', 'nurse'];
/**
 * One hidden slot serves as mask, veil and wreath of each bather alike, so that none of the three
 * shows and gives away whose clothes are whose.
 */
const HIDDEN = { look: 'thiefMask', hidden: true } as const;
/**
 * Draws the empty place: the person in a robe, with the swapped thing in the right hand. The thief
 * alone is smug where the others are cold, which is the clue that the second opening line speaks
 * of.
 */
const bather = (who: RoleName, saved: string): Art =>
  fullLength(
    person(who, {
      wears: 'robe',
      color: 'white',
      mood: who === 'thief' ? 'smug' : 'cold',
      slots: {
        hat: { look: 'towelHat', color: 'sky', hidden: BARE.includes(who) },
        mask: HIDDEN,
        veil: HIDDEN,
        wreath: HIDDEN,
        saved: { icon: saved, at: 'handRight', size: 130 },
      },
    }),
  );

/** White clothes are seen on a coloured bag. */
const bagged = (clothes: Art): Art =>
  drawing(
    () => {
      // The bag stands out 34 at each side and 24 above and below: clothes of 100 by 200 get a bag
      // of 168 by 248. It is painted first, or it would cover them.
      const { x, y, width, height } = clothes.box();
      return rect(x - 34, y - 24, width + 68, height + 48, '#8fa6d6', 30) + clothes.svg();
    },
    () => {
      // Has to grow by the same 34 and 24 as the painted bag, or the picture would be measured
      // smaller than it is.
      const { x, y, width, height } = clothes.box();
      return { x: x - 34, y: y - 24, width: width + 68, height: height + 48 };
    },
  );

/**
 * Cards are numbered by their order in BATHERS, from 1, and `vain` speaks in these numbers, so
 * moving a bather means renumbering there. Each bather has an answer for the clothes of his locker
 * partner, which the thing in his hand suggests: place1, the chef with the syringe, answers item4,
 * the nurse's clothes. The hint is made from `at`: [2, 1] gives 2号上柜.
 */
export default chart({
  id: 28883,
  name: '这身该谁穿',
  title: '把衣服还给大家',
  levelType: '搞笑',
  loses: { seconds: 60 },
  set: { deductTime: 5, remaining: '剩余穿搭:' },
  view: { at: [0, 125], width: 660 },
  teller: 'oldWoman',
  bubbles: {},
  lines: {
    start: ['', '消防演习，摸黑把衣服全抱出来了'],
    start2: ['', '都裹着浴袍，就一个不冷'],
    late: ['', '冻不住了，先裹着浴袍回家吧'],
    win: ['', '都穿好了，消防队来电话'],
    win2: ['', '他们说，今天没有演习呀'],
  },
  vain: {
    place1: { item4: ['', '针是摸黑拿的，他自己怕打针'] },
    place2: { item6: ['', '砖是摸黑拿的，她还当是钻戒'] },
    place3: { item8: ['', '球是摸黑拿的，他八百岁了'] },
    place4: { item1: ['', '盐是摸黑拿的，她还当是药片'] },
    place5: { item7: ['', '海螺是摸黑拿的，胡子是真的'] },
    place6: { item2: ['', '戒指是摸黑拿的，他套不进去'] },
    place7: { item5: ['', '板子是摸黑拿的，她没长胡子'] },
    place8: { item3: ['', '鹿是摸黑牵的，他才一米二'] },
    place9: { item10: ['', '他冷得直抖，偷衣服的不冷'] },
    place10: { item9: ['', '哨子不是他的，你看他还笑'] },
    brought: ['', '穿错了，更衣柜里黑着呢'],
  },
  around: { street: picture(backdrop('street', 'evening')) },
  headline: '大众浴池，按柜子站好',
  sheet: ['#dfe8f4', '#7f95b8'],
  columns: 5,
  mixed: true,
  cell: [200, 340],
  hints: { letters: 30 },
  cards: BATHERS.map(([who, icon, saved, at, tip, says], i) => ({
    name: `穿搭${i + 1}`,
    icon: bagged(icon),
    empty: bather(who, saved),
    full: fullLength(person(who, { mood: 'happy' })),
    size: 280,
    at,
    hint: `${at[0]}号${at[1] === 1 ? '上' : '下'}柜`,
    says,
    tip: toGive(`穿搭${i + 1}`, tip),
  })),
  marks: 'icon:check-mark-button',
  finale: [
    collage(
      [fullLength(person('thief', { mood: 'smug' })), 0, 0, 300],
      ['icon:purse', -58, -52, 72],
      ['icon:purse', 58, -52, 72],
      ['icon:purse', 0, 14, 64],
    ),
    '不用谢，钱包我也抱出来了',
  ],
});
