// The stories: levels in a row that tell a tale, in the words of a neighbour.
// His line leads to its own level and never speaks of the one before, so a new level can join between any two. It has
// room for nine characters before the comma, and nine behind it.

import type { LevelScene } from './kit/scene.ts';

interface Section {
  readonly level: number;
  readonly name: string;
  readonly lead: string;
}

const MILK_TEA_BRIDE: readonly Section[] = [
  { level: 27454, name: '小哥笑了', lead: '奶茶小哥冲她笑了，她把奶茶塞给我就跑' },
  { level: 26428, name: '今晚有约', lead: '小哥约她吃晚饭，她从早上就开始洗头' },
  { level: 26964, name: '谁提钱谁买单', lead: '头一回约会，两个人都没带钱包' },
  { level: 27562, name: '前男友也来', lead: '同学会她本来不去，看完名单又去了' },
  { level: 25693, name: '两个求婚的', lead: '跑车和单车都来了，都说要娶她' },
  { level: 27523, name: '奶奶说了算', lead: '出嫁这天，奶奶翻出一箱老规矩' },
  { level: 23060, name: '全楼走错门', lead: '全楼都来看新娘，看完没一个走对门' },
  { level: 27449, name: '轿子里有人', lead: '花轿抬到楼下，里面已经坐了一个' },
  { level: 22139, name: '新郎看镜头', lead: '拍合影了，新郎站到伴娘边上' },
  { level: 29526, name: '鸡腿少了六只', lead: '喜酒少了六只鸡腿，先说好不是我' },
  { level: 27181, name: '五星级蜜月', lead: '蜜月说好住五星级，星星倒是真有五颗' },
  { level: 30455, name: '火锅打三折', lead: '火锅打三折，他俩比老板到得早' },
  { level: 30806, name: '剪刀在哪呢', lead: '小两口过日子，找不着就再买一个' },
  { level: 26791, name: '他听不见洗碗', lead: '小哥耳朵挺灵，就听不见洗碗俩字' },
  { level: 29531, name: '爸爸先考试', lead: '娃要上幼儿园了，老师说先考考爸爸' },
];

/** The story's levels are kept for it: the challenge of the day leaves them out. */
export const isTold = (id: number): boolean => MILK_TEA_BRIDE.some(({ level }) => level === id);

/** The chapters in their order. Those after the first are still being made. */
export const CHAPTERS = [
  {
    Name: '奶茶新娘',
    Opening: '楼上的小糖每天买三杯奶茶，她说是口渴',
    Ending: '小哥招了，第二杯一直是半价\n小糖招了，她从来不喝奶茶\n我也招了，这几年都是我喝的',
  },
  { Name: '女鬼来合租', Waiting: '女鬼嫌房租贵，还没搬进来' },
  { Name: '贵妃想辞职', Waiting: '辞职信交了，皇上装没看见' },
  { Name: '大妈是神探', Waiting: '案子不急，大妈先去买菜了' },
].map((chapter, i) => ({ plotType: i + 1, ...chapter }));

/** The sections of the first chapter. */
export const sectionsOf = (levels: readonly LevelScene[]) =>
  MILK_TEA_BRIDE.map(({ level, name, lead }, i) => {
    if (!levels.some(({ id }) => id === level)) throw new Error(`the story names level ${level}, which has no scene`);
    return { id: i + 1, BaseID: -level, Name: name, Lead: lead.replace('，', '，\n') };
  });
