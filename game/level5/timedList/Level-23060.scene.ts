// A house in which everybody knows everybody. Whoever comes home lights a window, and nobody
// has any soy sauce: the signs on the doors together tell who has hidden it all.
// He who wrote them has lost to her at chess.

import { rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, collage, fullLength, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { chart, known } from './chart.scene.ts';

/**
 * The names run from the roof down, while the floor numbers in NEIGHBOURS run from the ground up:
 * index 0 here is floor 7 there. The labels step down by FLOOR from index to index, and the roof's
 * sits one storey above that of the sixth floor, within the sky: 646 against 436.
 */
const FLOORS = ['天台', '六楼', '五楼', '四楼', '三楼', '二楼', '一楼'] as const;
/**
 * The four numbers depend on each other: a sky of 340 and six storeys of 210 make exactly 1600.
 * Whoever changes FLOOR or SKY must change HEIGHT too, or the house ends too early or too late.
 * FLOOR is also the height of a chart cell, which keeps the neighbours in step with the painted
 * storeys.
 */
const [WIDTH, HEIGHT, FLOOR, SKY] = [750, 1600, 210, 340] as const;

/**
 * Six bands in two shades begin under the sky, at 340, 550 and so on. There are seven lines for
 * six storeys, because the upper and the lower edge both get one. A line starts 4 above its edge
 * and is 8 high, so it lies half on either side and has to be painted after the bands.
 */
const house = drawing(
  () =>
    rect(0, 0, WIDTH, HEIGHT, '#f7dcb4') +
    rect(0, 0, WIDTH, SKY, '#ffd0a8') +
    repeat(6, i => rect(0, SKY + FLOOR * i, WIDTH, FLOOR, i % 2 ? '#f9cfa6' : '#fbe3bd')) +
    repeat(7, i => rect(0, SKY + FLOOR * i - 4, WIDTH, 8, '#d99f6c')),
  () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
);

/** They have all come for the same thing, and he with the brush has sent them. */
const QUEUE = collage(
  [
    fullLength(person('oldMan', { mood: 'smug', slots: { brush: { icon: 'paintbrush', at: 'handLeft', size: 120 } } })),
    -215,
    0,
    230,
  ],
  ['door', -75, 10, 250],
  ...[person('undead'), person('emperor', { mood: 'smug' }), person('thief'), person('santa')].map(
    (who, i) => [fullLength(who), 35 + i * 78, i % 2 ? -12 : -4, 220] as const,
  ),
  ['sauceBottle', -8, -84, 64],
);
/** Floor, window, who it is, and what the neighbours say when he comes. They say nothing of who is there already. */
const NEIGHBOURS = [
  [1, 1, '爷爷', person('oldMan', { mood: 'worried' }), '下棋输了的', ''],
  [1, 2, '奶奶', person('oldWoman', { mood: 'smug' }), '下棋赢了的', ''],
  [1, 3, '狗子', animal('dog'), '藏着房产证的', '房产证上写的是它的名字'],
  [1, 4, '猫咪', animal('cat'), '专挠打瞌睡的', '狗看门，它看狗有没有偷懒'],
  [2, 1, '爸爸', person('father', { mood: 'worried' }), '藏私房钱的', ''],
  [2, 2, '妈妈', person('mother', { mood: 'smug' }), '找私房钱的', ''],
  [2, 3, '女儿', person('schoolgirl'), '写作业的', ''],
  [2, 4, '宝宝', person('baby', { mood: 'cry' }), '喝奶喝到半夜', '喝完就唱，全楼的闹钟'],
  [3, 1, '新娘', person('bride'), '等人来接的', '婚纱穿好了，酱油还没买'],
  [3, 2, '新郎', person('groom'), '忘了接谁的', '刚才帮邻居搬冰箱去了'],
  [3, 3, '厨师', person('chef'), '做喜酒的', ''],
  [3, 4, '圣诞老人', person('santa'), '一年上一天班', '地址写错了，干脆住下了'],
  [4, 1, '医生', person('doctor'), '写字没人认得', '隔壁老板一画饼，他就有活干'],
  [4, 2, '老板', person('boss'), '只会画饼的', '画了一墙，没一个能吃'],
  [4, 3, '警察', person('policeman'), '盯隔壁三天了', '抓了弟弟八回，还没抓完'],
  [4, 4, '小偷', person('thief'), '主人出远门了', '他不住这，可数他最熟'],
  [5, 1, '女鬼', person('ghost'), '欠租三百年', '房东换了六代，没一个敢上门催'],
  [5, 2, '吸血鬼', person('vampire'), '晕血改喝奶的', '棺材头上还挂着个奶瓶'],
  [5, 3, '僵尸', person('undead'), '买椅子没坐过', '膝盖不打弯，坐下就起不来'],
  [5, 4, '妖怪', person('monster'), '住床底下的', ''],
  [6, 1, '皇上', person('emperor'), '退休打酱油的', '出门一下午，空着瓶子回来'],
  [6, 2, '皇后', person('empress'), '管退休金的', ''],
  [6, 3, '娘娘', person('consort'), '油瓶倒了不扶', '当了群主，不点赞的都打入冷宫'],
  [6, 4, '小李子', person('eunuch'), '是快递都归他', '取了三十个，娘娘要退二十九个'],
  [7, 2, '天使', person('angel'), '晒翅膀的', ''],
  [7, 3, '恶魔', person('devil'), '烤翅膀的', ''],
] as const;

/** What they have beside them all the time. */
const BADGES = { 爷爷: 'icon:paintbrush', 奶奶: 'sauceBottle' } as const;

/**
 * Taking the floor from 7.92 turns the count upside down for the chart: the roof comes to row 0.92
 * and the ground floor to 6.92. The row number in NEIGHBOURS is the number used in vain, so item21
 * is the emperor, and a row put in between shifts those after it. A row with words to say gets
 * them, another one is marked as given. Links go by name and join people who stand side by side.
 * The hints carry the letters of reads, with 酱 in 退休打酱油的, 油 in 油瓶倒了不扶 and 是 in 是快递都归他, so a new
 * wording must keep them.
 */
export default chart({
  id: 23060,
  name: '情景喜剧全家福',
  title: '送邻居们回家',
  levelType: '搞笑',
  view: { at: [0, -350], width: 720 },
  TimerNum: 300,
  teller: 'oldWoman',
  bubbles: {},
  lines: {
    start: ['', '楼里天天有热闹，先把人送回家'],
    win: ['', '谁写墙上的，我才藏了八百瓶'],
    win2: ['', '老头子，输盘棋你就往外说'],
  },
  vain: {
    place3: { item14: ['', '老板的房子，还是租的'], item15: ['', '他看全城的门，不看这个'] },
    place4: { item14: ['', '老板自己就爱打瞌睡'] },
    place8: { item17: ['', '她半夜只叹气，不喝奶'], item18: ['', '他也喝奶，可他不哭'] },
    place9: { item8: ['', '宝宝哪也不去，半夜有演出'] },
    place12: { item21: ['', '他退休了，一天都不上'] },
    place13: { item8: ['', '宝宝不写字，光画墙'], item21: ['', '圣旨写错了，也没人敢不认'] },
    place15: { item16: ['', '他从来不盯，直接进'], item4: ['', '猫盯三分钟就睡着了'] },
    place14: { item21: ['', '他不画饼，他发圣旨'] },
    place16: {
      item15: ['', '警察进门得先敲门'],
      item12: ['', '他走烟囱，放下就走'],
      item3: ['', '狗子的家，写着它的名字'],
    },
    place17: { item16: ['', '小偷按月交，就是不说哪来的'] },
    place19: { item17: ['', '她坐得下，就是不交房租'], item14: ['', '老板的椅子会转，天天坐'] },
    place18: {
      item13: ['', '医生晕血，那还得了'],
      item4: ['', '猫牙是尖，可它不晕'],
      item8: ['', '宝宝还没长牙，晕啥血'],
    },
    brought: ['', '敲错门了，门牌上写着呢'],
  },
  around: { street: picture(backdrop('street', 'evening')) },
  headline: '隔壁邻居',
  reads: '酱油是奶奶藏的',
  columns: 4,
  cell: [180, FLOOR],
  sheet: house,
  behind: Object.fromEntries(
    FLOORS.map((name, i) => [
      `floor${i + 1}`,
      words(name, { letters: 22, color: '#b0713d' }, { at: [-338, HEIGHT / 2 - SKY - FLOOR * (i - 1) - 24] }),
    ]),
  ),
  cards: NEIGHBOURS.map(([floor, window, name, who, hint, says]) => ({
    name,
    icon: name in BADGES ? known(who, BADGES[name as keyof typeof BADGES]) : portrait(who),
    // The last row keeps clear of the rim.
    at: [window, 7.92 - floor],
    hint,
    ...(says ? { says } : { given: true }),
  })),
  links: [
    ['爷爷', '奶奶', '老伴'],
    ['狗子', '猫咪', '上司'],
    ['爸爸', '妈妈', '怕'],
    ['女儿', '宝宝', '姐弟'],
    ['新娘', '新郎', '新婚'],
    ['医生', '老板', '气病'],
    ['警察', '小偷', '兄弟'],
    ['女鬼', '吸血鬼', '饭友'],
    ['僵尸', '妖怪', '同事'],
    ['皇上', '皇后', '怕'],
    ['娘娘', '小李子', '跑腿'],
    ['天使', '恶魔', '合租'],
  ],
  finale: [QUEUE, '爷爷：谁叫你吃我的车'],
});
