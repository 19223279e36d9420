// Sixteen visitors of a zoo are lost. What each has in his hand misleads, until one hears him on the phone.
// The ghost is not in the haunted house: the bride is. Only the guide stands before the map: this one. When all are there, the driver has gone to look for them.

import { dot, line, oval, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { chart, known, vignette } from './chart.scene.ts';

/** Paths lead past all places, two of them are lakes, and the monkeys have a hill. */
const ZOO = drawing(
  () =>
    rect(0, 0, 950, 1034, '#7fa85a', 18) +
    rect(10, 10, 930, 1014, '#dff0c8', 12) +
    oval(130, 236, 112, 92, '#a9dcf2') +
    oval(590, 914, 112, 92, '#a9dcf2') +
    shape('706,322,0 752,190 820,140 886,190 936,322,0', '#b9d48c') +
    [
      '475,1020 478,800 240,790 246,560 478,570 470,345 246,340 244,130',
      '478,570 706,560 702,790 930,796',
      '470,345 700,340 706,560 936,566',
    ]
      .map(way => line(way, '#f3dfae', 28))
      .join('') +
    scatter(
      '40,340,17 62,352,13 40,800,17 590,345,15 820,345,14 360,560,14 830,800,15 590,1000,15 250,1000,14 700,1000,14 60,570,15',
      ([x, y, r]) => dot(x!, y!, r!, '#8cc26a'),
    ),
  () => ({ x: 0, y: 0, width: 950, height: 1034 }),
);
/** Seen against the sky. */
const CLOUD = collage(
  [
    drawing(
      () => rect(0, 0, 100, 100, '#6db9ee', 30),
      () => ({ x: 0, y: 0, width: 100, height: 100 }),
    ),
    0,
    0,
    100,
  ],
  ['icon:cloud', 0, 0, 84],
);
/** Who it is and what he holds, where he is and what is to be seen there, what he says on the phone, and when he is found. */
const LOST: readonly (readonly [
  who: string,
  look: Actor,
  by: PropName | Art,
  where: string,
  things: readonly (PropName | Art)[],
  phones: string,
  says: string,
])[] = [
  [
    '奶奶',
    person('oldWoman'),
    'icon:newspaper',
    '猴山',
    ['icon:monkey', 'icon:glasses'],
    '报纸看不清，眼镜它戴着呢',
    '它戴我老花镜，还嫌度数深',
  ],
  [
    '弟弟',
    person('boy', { mood: 'dizzy' }),
    'icon:bread',
    '迷宫',
    ['icon:brick', 'icon:brick'],
    '面包撒一路认道，鸭子全吃了',
    '这堵墙，我见过八回了',
  ],
  [
    '大叔',
    person('man', { mood: 'worried' }),
    'icon:hot-pepper',
    '厕所',
    ['icon:toilet'],
    '串真香，辣椒真多，我真急',
    '别催，前面还有十二个人',
  ],
  [
    '美女',
    person('beauty', { mood: 'shocked' }),
    'icon:coin',
    '观景台',
    ['icon:telescope', 'icon:sunrise-over-mountains'],
    '投了一块钱，看见我家没关灯',
    '再投一块，看见我妈来关了',
  ],
  [
    '小明',
    person('schoolboy', { mood: 'joy' }),
    'icon:chopsticks',
    '小吃街',
    ['icon:oden', 'icon:dango'],
    '第九串了，还没逛到头',
    '签子攒着，够搭个笼子了',
  ],
  [
    '阿姨',
    person('mother'),
    'icon:compass',
    '礼品店',
    ['icon:teddy-bear', 'icon:wrapped-gift'],
    '我就问个路，八百块没了',
    '买三送一，路还是没问着',
  ],
  [
    '新娘',
    person('bride', { mood: 'angry' }),
    'icon:lipstick',
    '鬼屋',
    ['icon:derelict-house'],
    '我进来补个妆，人全跑了',
    '老公跑得最快，鞋都没穿',
  ],
  [
    '爷爷',
    person('oldMan', { mood: 'sleepy' }),
    'icon:banana',
    '长椅',
    ['bench', 'icon:zzz'],
    '香蕉谁也不给，我先眯会儿',
    '打上呼噜了，香蕉攥得更紧',
  ],
  [
    '司机',
    person('captain', { mood: 'angry' }),
    'icon:old-key',
    '停车场',
    ['icon:bus', 'icon:p-button'],
    '空调都吹凉了，人呢',
    '五十个座，我挨个坐了一遍',
  ],
  [
    '小偷',
    person('thief', { mood: 'scared' }),
    'icon:purse',
    '警务室',
    ['icon:police-car-light'],
    '这家店真客气，进门就让坐',
    '他们还问我叫啥，要留我吃饭',
  ],
  [
    '摄影师',
    person('detective', { mood: 'bored' }),
    'icon:camera',
    '孔雀园',
    ['icon:peacock'],
    '它背对着我，三个钟头了',
    '我一换电池，它开屏了',
  ],
  [
    '大厨',
    person('chef', { mood: 'hungry' }),
    'icon:kitchen-knife',
    '鸭子湖',
    ['icon:duck', 'icon:duck'],
    '我就看看，真的只是看看',
    '我一来，它们全游对岸去了',
  ],
  [
    '老板',
    person('boss', { mood: 'shocked' }),
    CLOUD,
    '缆车',
    ['icon:aerial-tramway'],
    '停电了，会接着开',
    '员工在底下挥手，笑得真开心',
  ],
  [
    '女鬼',
    person('ghost'),
    'icon:candle',
    '划船湖',
    ['icon:canoe', 'icon:water-wave'],
    '岸上喊没人了，我不是人吗',
    '他们说，那条空船自己会划',
  ],
  [
    '宝宝',
    person('baby', { mood: 'joy' }),
    'icon:baby-bottle',
    '寻人处',
    ['icon:loudspeaker'],
    '阿姨给糖，先别来接',
    '喇叭里喊的，是我爸走丢了',
  ],
  [
    '导游',
    person('teacher', { mood: 'cry' }),
    'icon:triangular-flag',
    '您在此处',
    [ZOO, 'icon:round-pushpin'],
    '我在哪，我也想问你',
    '咦，您怎么一直盯着我看',
  ],
];

/**
 * LOST gives each visitor a number from 1, used for the name on the card and for vain: item14 is
 * the ghost, place7 the haunted house. The tip tells number and place but not who it is. ZOO is
 * made for this grid: four cells of 230 by 226 need 920 by 904 of its 950 by 1034, and its lakes
 * are two columns and three rows apart, at 130,236 and 590,914. Changing columns or cell means
 * drawing paths, lakes and hill anew. ZOO also serves as the guide's own place and in the finale.
 * The win line says sixteen, so it must follow the list.
 */
export default chart({
  id: 27097,
  name: '地图上找他们',
  title: '在地图上找到游客',
  levelType: '动脑',
  teller: 'woman',
  bubbles: {},
  lines: {
    start: ['', '人全走丢了，好在电话都通'],
    win: ['', '十六位都齐了，上车吧'],
    win2: ['', '车在，司机下去找咱们了'],
  },
  vain: {
    place1: { item8: ['', '猴子那么吵，爷爷可眯不着'] },
    place2: { item6: ['', '迷宫不收钱，她可掏了钱'] },
    place13: { item6: ['', '缆车可没这么贵'] },
    place14: { item7: ['', '船上没镜子，她补不了妆'] },
    place7: { item14: ['', '鬼屋她不敢去，怕黑'] },
    place3: { item7: ['', '那儿排队呢，谁也没跑'] },
    place6: { item10: ['', '礼品店只让掏钱，不让坐'] },
    place8: { item1: ['', '奶奶不困，她在追眼镜'] },
    place12: { item2: ['', '鸭子吃饱了，他还在绕'], item14: ['', '鸭子没怕她，怕她的在岸上'] },
    item1: ['', '不在那儿，找找谁戴着眼镜'],
    item3: ['', '辣椒早吃完了，他现在急得冒汗'],
    item4: ['', '这一块钱不买东西，投进去看远处'],
    item8: ['', '不在那儿，爷爷困得站不住'],
    item15: ['', '他嗓门小，得有人替他喊'],
    item16: ['', '哪个景点都没她，她就在您跟前'],
    brought: ['', '不在那儿，再听听电话里咋说的'],
  },
  around: { zoo: picture(backdrop('zoo')) },
  headline: '动物园导览图',
  sheet: ZOO,
  columns: 4,
  mixed: true,
  cell: [230, 226],
  hints: { goes: true, letters: 30, color: '#3f6b2a' },
  cards: LOST.map(([who, look, by, where, things, phones, says], i) => ({
    name: `${i + 1}号`,
    icon: known(look, by),
    lifted: phones,
    says,
    empty: vignette(things, '#f4fbe8'),
    size: 140,
    hint: where,
    sign: who,
    signAt: 88,
    signLetters: 30,
    tip: toDrag(`${i + 1}号`, quoted(where)),
  })),
  finale: [
    collage([ZOO, 0, 0, 330], [fullLength(person('captain', { mood: 'dizzy' })), 20, -30, 300]),
    '司机：你们别动，我来找',
  ],
});
