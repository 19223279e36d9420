// A fire drill at the bath house: everybody stands outside in a robe, and somebody kind has carried out all the clothes.
// There was no drill, and only one of them is pleased.

import { rect } from '../../../art/draw.ts';
import { drawing, outfit, person, type RoleName } from '../../../art/index.ts';
import { type Art, backdrop, fullLength, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

const BATHERS: readonly (readonly [who: RoleName, clothes: Art, tip: string, says: string])[] = [
  ['policeman', outfit('police'), '戴警帽的大哥', '谁抱出来的，站出来'],
  ['chef', outfit('chef'), '戴厨师帽的大哥', '我锅里还炖着呢'],
  ['santa', outfit('santa'), '白胡子爷爷', '大冷天的，礼物就是裤子'],
  ['bride', outfit('wedding'), '戴头纱的姑娘', '让司仪再说两句，我马上到'],
  ['emperor', outfit('emperor'), '戴皇冠的大叔', '朕在拍戏，刚杀青去泡个澡'],
  ['nurse', outfit('nurse'), '戴护士帽的姑娘', '都别抖了，一会儿排队打针'],
  ['mermaid', outfit('mermaid'), '红头发的姑娘', '我没腿，抱我出来的人辛苦了'],
  ['thief', outfit('burglar'), '戴眼罩的男人', '谢我啥，衣服是我好心抱的'],
  ['worker', outfit('overalls'), '戴安全帽的大哥', '泡澡也戴帽子，安全第一'],
  ['schoolboy', outfit('schoolBoy'), '小男孩', '能说没找着吗，我不想上学'],
];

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
    late: ['', '冻不住了，先裹着浴袍回家吧'],
    win: ['', '都穿好了，消防队来电话'],
    win2: ['', '他们说，今天没有演习呀'],
  },
  vain: { else: ['', '穿错了，袖子短一截'] },
  around: { street: picture(backdrop('street', 'evening')) },
  headline: '大众浴池门口',
  sheet: ['#dfe8f4', '#7f95b8'],
  columns: 5,
  mixed: true,
  cell: [200, 330],
  cards: BATHERS.map(([who, icon, tip, says], i) => ({
    name: `穿搭${i + 1}`,
    icon: bagged(icon),
    empty: fullLength(person(who, { wears: 'robe', color: 'white', mood: who === 'thief' ? 'smug' : 'cold' })),
    full: fullLength(person(who, { mood: 'happy' })),
    size: 280,
    says,
    tip: `拖动穿搭${i + 1}给${tip}`,
  })),
  marks: 'icon:check-mark-button',
  finale: [portrait(person('thief', { mood: 'shocked' })), '抱衣服的好心人，先别走'],
});
