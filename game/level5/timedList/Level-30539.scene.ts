// Fourteen old tales as the neighbours tell them over the fence. She tells them to one listener only,
// and whatever he puts in its place becomes a book.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { chart, onCard, vignette } from './chart.scene.ts';

const snake = drawProp('icon:snake');
const whiteSnake = drawing(
  () => snake.svg().replaceAll('fill="#00d26a"', 'fill="#ffffff" stroke="#8fa9c4" stroke-width="1"'),
  snake.box,
);

const COVERS = ['#c2453e', '#3f7cb8', '#4c9a5b', '#8a5bb0'] as const;
/** What was gossip is bound now. */
const bound = (things: Work[1], i: number): Art => {
  const seen = vignette(things);
  return drawing(
    () => rect(-82, -54, 152, 108, COVERS[i % COVERS.length]!, 8) + rect(-74, -54, 5, 108, '#ffffff66') + seen.svg(),
    () => ({ x: -82, y: -54, width: 152, height: 108 }),
  );
};
const bestseller = drawing(
  () =>
    rect(0, 0, 190, 250, '#c2453e', 10) +
    rect(12, 0, 6, 250, '#e58a7c') +
    rect(36, 30, 136, 64, '#fff6e3', 6) +
    written('别往外传', 42, 38, 124, 48, '#4a3558') +
    written('八百版', 66, 190, 76, 36, '#ffd98a'),
);

type Work = readonly [title: string, things: readonly (Art | PropName)[], rumour: string, says: string];
const WORKS: readonly Work[] = [
  ['西游记', ['icon:monkey-face', 'icon:pig-face', 'icon:horse-face'], '四个人出差\n走了十四年', '领导还是骑着马去的'],
  [
    '三国演义',
    ['icon:crossed-swords', 'icon:folding-hand-fan'],
    '三家打了一辈子\n第四家赢了',
    '隔壁也没干过，便宜了老会计',
  ],
  ['水浒传', ['icon:tiger-face', 'icon:sake'], '一百零八个人\n上山团建', '饭量大得呀，天天大碗喝'],
  ['白蛇传', [whiteSnake, 'icon:umbrella'], '端午别劝酒\n老婆会变长', '她老公卖药的，自己先吓晕了'],
  ['梁祝', ['icon:butterfly', 'icon:books'], '同桌三年\n没看出是女的', '近视嘛，又不肯配眼镜'],
  ['愚公移山', ['icon:mountain', 'icon:pick'], '嫌门口挡光\n叫孙子接着挖', '劝过他买房，他不听'],
  ['牛郎织女', ['icon:ox', 'icon:thread'], '两口子异地\n一年见一回', '还得靠一群鸟给搭桥'],
  ['皇帝的新装', ['icon:crown', 'icon:briefs'], '今年最薄一款\n全街都夸好看', '全街就一个娃说了实话'],
  ['红楼梦', ['icon:house-with-garden', 'icon:bouquet'], '一大家子\n天天写诗吃螃蟹', '作业也没人写，全在写诗'],
  ['桃花源记', ['icon:canoe', 'icon:cherry-blossom'], '出门打鱼\n串了个神仙村', '回头再找，导航说没这条路'],
  [
    '灰姑娘',
    ['icon:high-heeled-shoe', 'icon:jack-o-lantern'],
    '半夜跑太快\n鞋掉了一只',
    '三十六码，满街找，就找着一个',
  ],
  ['格列佛游记', ['icon:sailboat', 'icon:ant'], '头回出国太大\n二回出国太小', '他那衣服，哪国都没法买'],
  ['罗密欧与朱丽叶', ['icon:rose', 'icon:ladder'], '两家不说话\n孩子爬阳台', '我早说了，阳台得装栏杆'],
  ['一千零一夜', ['icon:genie', 'icon:crescent-moon'], '天天讲故事\n讲一半就睡', '国王追更追了三年，没睡好'],
];

export default chart({
  id: 30539,
  name: '用大白话讲名著',
  title: '将全部的作品归位',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 120, offer: '复活恢复全部错误次数' },
  set: { isExact: true },
  tries: true,
  unnamed: true,
  teller: 'oldWoman',
  bubbles: {},
  lines: {
    start: ['', '跟你说个事，你别往外传'],
    late: ['', '先走了，我锅里还炖着呢'],
    win: ['', '就跟你说了，咋全成书了'],
    win2: ['', '那稿费呢'],
  },
  vain: {
    place1: { item3: ['', '那家人多，一辆车坐不下'] },
    place3: { item6: ['', '他家挖山，不爬山'] },
    place7: { item5: ['', '那俩一块飞走了，没分开'] },
    place10: { item12: ['', '他也坐船，可没碰见神仙'] },
    place12: { item10: ['', '他就打个鱼，没办护照'] },
    place13: { item2: ['', '那是三家，早动手了'] },
    place14: { item9: ['', '那家写诗，不讲故事'] },
    brought: ['', '那是另一家的事'],
    else: ['', '猜猜我说的是谁家'],
  },
  around: { street: picture(backdrop('street')) },
  headline: '小区最新消息',
  sheet: ['#eef5e8', '#88a86a'],
  columns: 4,
  cell: [240, 212],
  hints: { width: 232, letters: 32, goes: true },
  cards: WORKS.map(([name, things, hint, says], i) => ({
    name,
    // The last row keeps clear of the rim.
    at: [(i % 4) + (i < 12 ? 1 : 2), Math.floor(i / 4) + 0.91],
    icon: onCard(things),
    full: bound(things, i),
    hint,
    size: [140, 105],
    sign: name,
    signAt: 82,
    signLetters: 33,
    empty: vignette([]),
    says,
    tip: `${hint.replace('\n', '，')}——${name}`,
  })),
  finale: [
    collage([fullLength(person('oldWoman', { mood: 'shocked' })), -110, 0, 290], [bestseller, 90, 0, 230]),
    '书店：您那位邻居领走了',
  ],
});
