// First day at the barber's: there are too few wigs, and a beginner takes the names of the others at their word. The wigs that
// there are were still warm. Even what sounds like hair isn't: what is black, long and straight is a road.

import { group as inPlace, line, oval, rect, repeat } from '../../../art/draw.ts';
import { byItself, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, artOf, backdrop, collage, picture, portrait } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { chart } from './chart.scene.ts';

/** Black, long and straight. */
const road = drawing(
  () => rect(0, 0, 44, 130, '#2b2b33', 4) + repeat(4, i => rect(19, 8 + i * 32, 6, 18, '#ffffff')),
  () => ({ x: 0, y: 0, width: 44, height: 130 }),
);
/** From behind, it would be hair like any other. */
const fringe = drawing(
  () =>
    oval(60, 44, 60, 44, '#7a4a2e') +
    rect(0, 40, 120, 40, '#7a4a2e') +
    repeat(7, i => line(`${15 + i * 15},34 ${15 + i * 15},80`, '#5c3520', 3)),
  () => ({ x: 0, y: 0, width: 120, height: 80 }),
);

type Options = NonNullable<Parameters<typeof person>[1]>;
const STYLES: readonly (readonly [
  who: 'woman' | 'man' | 'girl' | 'boy' | 'oldMan' | 'baby' | 'consort',
  hair: NonNullable<Options['hair']>,
  color: NonNullable<Options['hairColor']>,
  name: string,
  says?: string,
  /** Comes with the wig, where two look alike. */
  by?: PropName,
  /** Takes the wig's place, and the name at its word. */
  instead?: readonly [what: Art | PropName, name: string],
])[] = [
  ['woman', 'long', 'black', '黑长直', '后面堵车了，快点剪', undefined, [road, '马路']],
  ['girl', 'fringe', 'brown', '齐刘海', '门口咋有人捂着头哭'],
  ['woman', 'wavy', 'chestnut', '大波浪', '等等，鞋湿了', undefined, ['icon:water-wave', '海浪']],
  ['woman', 'bob', 'red', '蘑菇头', '下雨天，它会不会再长'],
  ['girl', 'ponytail', 'black', '马尾辫', '尾巴有了，老想甩两下'],
  ['girl', 'twinTails', 'blonde', '羊角辫', '这是辫子，谁也别啃', undefined, ['icon:croissant', '面包']],
  ['woman', 'bun', 'black', '三丸子头', '别凑过来闻', undefined, ['icon:dango', '丸子']],
  ['girl', 'buns', 'black', '哪吒头', '别踩，一踩就飞了', undefined, ['icon:wheel', '轮子']],
  ['woman', 'curly', 'brown', '羊毛卷', '别拽线头，一拽就秃了', undefined, ['icon:yarn', '毛线']],
  ['woman', 'braid', 'black', '麻花辫', '扎完了，能咬一口吗', undefined, ['icon:pretzel', '拧着的面包']],
  ['man', 'short', 'black', '小平头', '这假发咋还热乎着'],
  ['boy', 'spiky', 'brown', '刺猬头', '它睡着了，大家小点声'],
  ['man', 'messy', 'brown', '鸡窝头', '还带俩蛋，早饭有了', 'icon:egg'],
  ['woman', 'tangled', 'red', '爆炸头', '别吹热风，它还会响', undefined, ['icon:popcorn', '爆米花']],
  ['man', 'slick', 'black', '大背头', '是挺大，里头有梳子吗', undefined, ['icon:backpack', '书包']],
  ['baby', 'tuft', 'chestnut', '一撮毛', '就这一根，你看着剪'],
  ['oldMan', 'balding', 'grey', '地中海', '哎哎，谁告诉你的', undefined, ['icon:desert-island', '小岛']],
  ['consort', 'palace', 'black', '格格头', '一格一格的，还脆', undefined, ['icon:waffle', '华夫饼']],
  ['man', 'topknot', 'black', '书生头', '头发一扎，就想背诗'],
  ['man', 'none', 'black', '大光头', '省电，晚上不用开灯'],
];
/** What tips call those that are no other thing. */
const WIGS: { readonly [H in NonNullable<Options['hair']>]?: string } = {
  fringe: '剪齐的假发',
  bob: '红假发',
  ponytail: '带尾巴的假发',
  short: '黑色短假发',
  spiky: '带尖刺的假发',
  messy: '带俩蛋的假发',
  tuft: '一小撮假发',
  topknot: '带发髻的假发',
  none: '灯泡',
};
type Who = (typeof STYLES)[number][0];
const bare = (who: Who) => portrait(person(who, { hair: 'none', mood: 'worried' }));
const on = (by: Art | PropName, x: number, y: number, size: number) => {
  const { svg, box } = artOf(by);
  const { x: left, y: top, width, height } = box();
  const middle = `translate(${-left - width / 2} ${-top - height / 2})`;
  return inPlace(`translate(${x} ${y}) scale(${size / Math.max(width, height)}) ${middle}`, svg());
};
/** What came with the wig stays on top of it, and the bald one shines. */
const head = (who: Who, hair: NonNullable<Options['hair']>, hairColor: Options['hairColor'], by?: PropName): Art => {
  const styled = portrait(person(who, { hair, hairColor, mood: 'happy' }));
  const top =
    hair === 'none'
      ? () => on('icon:sparkles', 20, -32, 34) + on('icon:sparkles', -24, -28, 22)
      : by && (() => on(by, -9, -34, 18) + on(by, 9, -34, 18));
  return top ? drawing(() => styled.svg() + top(), styled.box) : styled;
};

/** The beginner has put it on the customer's head. */
const capped = (who: Who, what: Art | PropName): Art => {
  const bald = portrait(person(who, { hair: 'none', mood: 'shocked' }));
  return drawing(() => bald.svg() + on(what, 0, -30, 56), bald.box);
};

/** Alone on a card, a tuft would look as large as a tail. */
const scalp = drawing(
  () => oval(0, 0, 50, 46, '#ffd9b8'),
  () => ({ x: -50, y: -46, width: 100, height: 92 }),
);
const wig = (hair: NonNullable<Options['hair']>, color: Options['hairColor'], by?: PropName): Art => {
  const alone = byItself({ hair, color });
  if (hair === 'balding') return collage([scalp, 0, 8, 88], [alone, 0, 0, 100]);
  if (hair === 'fringe') return fringe;
  if (hair === 'tuft') return collage([scalp, 0, -8, 84], [alone, 0, 44, 24]);
  return by ? collage([alone, 0, 0, 100], [by, -16, 20, 32], [by, 16, 20, 32]) : alone;
};

/** Those whose hair it was, one for each wig. */
const ROBBED = STYLES.filter(([, hair, , , , , instead]) => !instead && hair !== 'none').map(([who]) =>
  portrait(person(who, { hair: 'none', mood: 'angry' })),
);

export default chart({
  id: 30880,
  name: '这发型叫啥',
  title: '将全部的发型归位',
  levelType: '搞笑',
  solution: { at: [0, 0], size: [1010, 970] },
  loses: { at: 3, back: 'mistake', seconds: 120, lateToo: true, keepsTime: true, offer: '复活恢复全部错误次数' },
  tries: true,
  unnamed: true,
  uncounted: true,
  teller: 'man',
  bubbles: {},
  lines: {
    start: ['', '头回上班，假发不够，东西来凑'],
    late: ['', '打烊了，您先戴个帽子'],
    win: ['', '二十个头，一个没戴错'],
    win2: ['', '师傅说，那是人家真头发'],
  },
  vain: {
    place1: { item5: ['', '够黑够长，可它是扎着的'] },
    place2: { item11: ['', '这个弯弯的，哪儿齐了'] },
    place3: { item17: ['', '岛上没浪，中间晒得光光的'] },
    place6: { item9: ['', '毛线一团，哪来的角'], item10: ['', '这个拧过，羊角不拧'] },
    place7: { item19: ['', '就一个髻，还像要去赶考'] },
    place8: { item7: ['', '哪吒那俩圆的，不在头上'] },
    place9: { item6: ['', '弯弯的俩尖，那不是毛'] },
    place10: { item6: ['', '这个没拧过'] },
    place14: { item7: ['', '丸子不炸，咬着没声'] },
    place18: { item5: ['', '哪有格，一根是一根'], item10: ['', '拧的是圈，不是格'] },
    place17: { item3: ['', '全是水，中间没露头'] },
    brought: ['', '客人要的不是这个'],
  },
  around: { shop: picture(backdrop('shop')) },
  headline: '阿强发型屋',
  sheet: ['#e6f3f2', '#5fa8a4'],
  columns: 5,
  cell: [196, 210],
  hints: { letters: 30 },
  cards: STYLES.map(([who, hair, color, name, says, by, instead]) => ({
    name,
    icon: instead?.[0] ?? (hair === 'none' ? 'icon:light-bulb' : wig(hair, color, by)),
    hint: name,
    empty: bare(who),
    full: instead ? capped(who, instead[0]) : head(who, hair, color, by),
    size: 120,
    tip: toDrag(instead?.[1] ?? WIGS[hair]!, quoted(name)),
    ...(says && { says }),
  })),
  finale: [
    collage(...ROBBED.map((one, i) => [one, (i % 4) * 100 - 150, i < 4 ? 50 : -50, 96] as const)),
    '门外八位光头，找你',
  ],
});
