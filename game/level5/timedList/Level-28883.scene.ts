// A fire drill at the bath house: everybody stands outside in a robe, and somebody kind has carried out all the clothes.
// There was no drill, and only one of them is pleased.

import { rect } from '../../../art/draw.ts';
import { drawing, outfit, person, type RoleName } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

/** In a robe and a towel nobody is known by his hat, but each has saved something from the fire. */
const BATHERS: readonly (readonly [who: RoleName, clothes: Art, saved: string, tip: string, says: string])[] = [
  ['policeman', outfit('police'), 'draw:handcuffs', '拿手铐的大哥', '谁拿了我的哨子，站出来'],
  ['chef', outfit('chef'), 'icon:salt', '拿盐罐的大哥', '我锅里还炖着呢'],
  ['santa', outfit('santa'), 'deer', '牵着鹿的爷爷', '大冷天的，礼物就是裤子'],
  ['bride', outfit('wedding'), 'ring', '拿戒指的姑娘', '让司仪再说两句，我马上到'],
  ['emperor', outfit('emperor'), 'clapper-board', '拿场记板的大叔', '朕在拍戏，刚杀青去泡个澡'],
  ['nurse', outfit('nurse'), 'syringe', '拿针筒的姑娘', '都别抖了，一会儿排队打针'],
  ['mermaid', outfit('mermaid'), 'spiral-shell', '拿海螺的姑娘', '我没腿，抱我出来的人辛苦了'],
  ['thief', outfit('burglar'), 'draw:whistle', '拿哨子的男人', '哨子也是我好心捡的'],
  ['worker', outfit('overalls'), 'draw:brick', '拿砖头的大哥', '着火我先救的砖，它怕烧'],
  ['schoolboy', outfit('schoolBoy'), 'soccer-ball', '小男孩', '能说没找着吗，我不想上学'],
];
const HIDDEN = { look: 'thiefMask', hidden: true } as const;
const bather = (who: RoleName, saved: string): Art =>
  fullLength(
    person(who, {
      wears: 'robe',
      color: 'white',
      mood: who === 'thief' ? 'smug' : 'cold',
      slots: {
        hat: { look: 'towelHat', color: 'sky', hidden: who === 'schoolboy' || who === 'mermaid' },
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
      const { x, y, width, height } = clothes.box();
      return rect(x - 34, y - 24, width + 68, height + 48, '#8fa6d6', 30) + clothes.svg();
    },
    () => {
      const { x, y, width, height } = clothes.box();
      return { x: x - 34, y: y - 24, width: width + 68, height: height + 48 };
    },
  );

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
    start: ['', '消防演习，衣服全抱出来了'],
    start2: ['', '都裹着浴袍，就一个不冷'],
    late: ['', '冻不住了，先裹着浴袍回家吧'],
    win: ['', '都穿好了，消防队来电话'],
    win2: ['', '他们说，今天没有演习呀'],
  },
  vain: {
    place1: { item8: ['', '他冷得直抖，偷衣服的不冷'] },
    place8: { item1: ['', '哨子不是他的，你看他还笑'], item2: ['', '厨师服跑不快，他得跑得快'] },
    place2: { item6: ['', '护士不放盐，她放药'] },
    place6: { item2: ['', '拿针的做饭，谁敢吃'], item4: ['', '她不结婚，她给人打针'] },
    place4: { item6: ['', '戒指都掏了，还让人上班'] },
    place9: { item2: ['', '炒砖头，硌牙'] },
    brought: ['', '穿错了，看他手里抢出来啥'],
  },
  around: { street: picture(backdrop('street', 'evening')) },
  headline: '大众浴池门口',
  sheet: ['#dfe8f4', '#7f95b8'],
  columns: 5,
  mixed: true,
  cell: [200, 330],
  cards: BATHERS.map(([who, icon, saved, tip, says], i) => ({
    name: `穿搭${i + 1}`,
    icon: bagged(icon),
    empty: bather(who, saved),
    full: fullLength(person(who, { mood: 'happy' })),
    size: 280,
    says,
    tip: `拖动穿搭${i + 1}给${tip}`,
  })),
  marks: 'icon:check-mark-button',
  finale: [
    collage(
      [fullLength(person('thief', { mood: 'smug' })), 0, 0, 300],
      ['icon:purse', -130, -60, 90],
      ['icon:purse', 130, -70, 90],
      ['icon:purse', 120, 50, 70],
    ),
    '不用谢，钱包我也抱出来了',
  ],
});
