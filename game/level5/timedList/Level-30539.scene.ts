// Fourteen old tales as the neighbours tell them over the fence. She tells them to one listener only, and whatever he puts in its
// place becomes a book. Who lives in one house belongs together, which nobody says, and the pictures tempt: she who cries buries
// no flowers, the spade moves no mountain, and one glass isn't eighteen bowls.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { type Art, backdrop, collage, fullLength, group, picture, words } from '../../../workshop/kit/index.ts';
import { chart, gridOf, onCard, vignette } from './chart.scene.ts';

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
/** Four live in each house: the great novels, the old love stories, those from abroad, and two out of the school reader. */
const WORKS: readonly Work[] = [
  ['西游记', ['icon:pig-face', 'icon:horse-face'], '让他看桃园\n他把桃看没了', '后来罚他出差，一走十四年'],
  [
    '三国演义',
    ['icon:crossed-swords', 'icon:folding-hand-fan'],
    '仨人在桃园认亲\n后来天天打仗',
    '打了一辈子，便宜了司马家',
  ],
  ['水浒传', ['icon:tiger-face', 'icon:oncoming-fist'], '喝了十八碗\n非要走夜路', '碰上老虎，他当是猫'],
  ['红楼梦', ['icon:house-with-garden', 'shovel'], '她一边哭\n一边挖坑埋花', '埋完还写首诗，作业倒没写'],
  ['白蛇传', ['icon:umbrella', 'icon:wine-glass'], '过节喝了一杯\n老公才认清她', '她老公卖药的，自己先吓晕了'],
  ['梁祝', ['icon:butterfly', 'icon:butterfly'], '同桌到毕业\n没看出是女的', '近视嘛，又不肯配眼镜'],
  ['牛郎织女', ['icon:ox', 'icon:thread'], '丈母娘划条线\n两口子隔着河', '还得靠一群鸟给搭桥'],
  ['孟姜女', ['icon:loudly-crying-face', 'icon:coat'], '老公去修墙\n后来墙没了', '她嗓门大，我家玻璃也裂了'],
  ['皇帝的新装', ['icon:crown', 'icon:briefs'], '裁缝收了钱\n一根线没用', '全街就一个娃说了实话'],
  ['灰姑娘', ['icon:high-heeled-shoe', 'icon:mouse-face'], '玩到半夜才回\n车变成了菜', '三十六码，满街找，就找着一个'],
  ['罗密欧与朱丽叶', ['icon:rose', 'icon:ladder'], '两家打了半辈子\n孩子偷偷领证', '我早说了，阳台得装栏杆'],
  ['一千零一夜', ['icon:genie', 'icon:crescent-moon'], '话只说一半\n靠这个多活一天', '国王追更上瘾，没睡过整觉'],
  ['愚公移山', ['icon:old-man', 'icon:baby'], '家里采光不好\n孙子的孙子在忙', '劝过他买房，他不听'],
  ['桃花源记', ['icon:canoe', 'icon:cherry-blossom'], '那村子真好\n就是去不了二回', '回头再找，导航说没这条路'],
];
const houseOf = (i: number) => Math.floor(i / 4);
/** The last row keeps clear of the rim. */
const doorOf = (i: number) => [(i % 4) + (i < 12 ? 1 : 2), houseOf(i) + 0.91] as const;
const CELL = [240, 212] as const;
const { placeOf } = gridOf(4, 4, CELL);
const houses = group(
  Object.fromEntries(
    [0, 4, 8, 12].map((first, i) => {
      const [x, y] = placeOf(doorOf(first));
      return [`house${i + 1}`, words(`${i + 1}栋`, { letters: 30, color: '#4a7a30' }, { at: [x - 96, y + 34] })];
    }),
  ),
);

/** What was tried at the wrong door, and why it isn't theirs. */
const NOT_THEIRS: Readonly<Record<number, Readonly<Record<number, string>>>> = {
  1: { 14: '那村的桃树，还光开花呢' },
  2: { 14: '那村里没打过仗，可清净了', 1: '他家是四个，还搭匹马' },
  3: { 5: '她喝完躺下了，没出门' },
  4: {
    8: '她哭倒的是墙，花没事',
    13: '他挖的是山，没空管花',
    14: '那村的花没人埋，满地都是',
    11: '那花是送人的，舍不得埋',
  },
  5: { 3: '那家喝完打老虎，不吓老公' },
  7: { 6: '那俩一块飞走了，没分开', 11: '那俩隔的是阳台，没有河' },
  8: { 13: '他挖的是山，没动过墙', 4: '她就挖个小坑，没碰过墙' },
  9: { 7: '她可勤快了，天天织布' },
  10: { 12: '她天天熬夜，可从不出门' },
  11: { 2: '那边是三家，你少数了一家', 6: '那俩的爹妈，架都没吵过' },
  12: { 10: '她话没说完就跑了，鞋都掉了' },
  13: { 4: '那家院子大，不缺太阳' },
};
const answers = Object.fromEntries(
  WORKS.map((_, place) => [
    `place${place + 1}`,
    Object.fromEntries(
      WORKS.flatMap((_, item) => {
        const why = NOT_THEIRS[place + 1]?.[item + 1];
        const which = houseOf(item) === houseOf(place) ? 'door' : 'house';
        return item === place ? [] : [[`item${item + 1}`, why ? (['', why] as const) : which]];
      }),
    ),
  ]),
);

export default chart({
  id: 30539,
  name: '用大白话讲名著',
  title: '将全部的作品归位',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 120, lateToo: true, keepsTime: true, offer: '复活恢复全部错误次数' },
  set: { near: 66 },
  tries: true,
  unnamed: true,
  teller: 'oldWoman',
  bubbles: {},
  lines: {
    start: ['', '跟你说个事，你别往外传'],
    late: ['', '先走了，我锅里还炖着呢'],
    house: ['', '他家不住这栋楼'],
    door: ['', '楼没走错，门敲错了'],
    win: ['', '就跟你说了，咋全成书了'],
    win2: ['', '那稿费呢'],
  },
  vain: {
    ...answers,
    brought: ['', '这是往谁家送呢'],
    else: ['', '猜猜我说的是谁家'],
  },
  around: { street: picture(backdrop('street')) },
  headline: '小区最新消息',
  sheet: ['#eef5e8', '#88a86a'],
  columns: 4,
  cell: CELL,
  behind: { houses },
  hints: { width: 232, letters: 32, goes: true },
  cards: WORKS.map(([name, things, hint, says], i) => ({
    name,
    at: doorOf(i),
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
