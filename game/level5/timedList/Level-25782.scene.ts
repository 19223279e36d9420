// The whole pilgrimage to the west, in 47 small pictures whose titles have been blown away. What is written below them reads
// that the scripture could have come by mail. It is blank: its letters do.

import { dot, line, oval, rect } from '../../../art/draw.ts';
import { animal, drawing, type PropName } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { chart, nameFor, vignette } from './chart.scene.ts';

/**
 * Radii of 46 and 13 make a ring seen from low at the side. The fill must stay 'none', or the hole
 * would close and it would look like a plate. Half of the stroke's 9 lies outside the oval, so the
 * ring reaches a little further than its radii say.
 */
const hoop = drawing(() => oval(0, 0, 46, 13, 'none', 'stroke="#f2b21f" stroke-width="9"'));
/**
 * What comes later is painted on top, so the body has to come first: the three brown spots lie
 * within its radii of 50 and 40 and would vanish beneath it. Smaller y is higher up. At x 22 the
 * body's edge is at about -36, so the ends of the green line at -38 stand just above the fruit,
 * while its middle at -32 lies on it.
 */
const persimmon = drawing(
  () =>
    oval(0, 0, 50, 40, '#ef7d22') +
    oval(-18, 8, 13, 9, '#8a4a1c') +
    oval(20, -4, 9, 7, '#8a4a1c') +
    dot(4, 22, 6, '#8a4a1c') +
    line('-22,-38 0,-32 22,-38', '#6d8a3a', 11),
);

/** Its letters went with the titles. */
const BLANK = collage(
  [
    drawing(
      () =>
        rect(0, 0, 300, 190, '#8a5a34', 12) +
        rect(10, 8, 138, 170, '#fffdf4', 8) +
        rect(152, 8, 138, 170, '#fffdf4', 8),
    ),
    0,
    0,
  ],
  ['icon:wind-face', -190, 60, 110],
);

/** Each title, what is seen of it, the words below, and what somebody says. */
const EPISODES: readonly (readonly [
  title: string,
  things: readonly (Art | PropName)[],
  hint: string,
  says?: string,
])[] = [
  ['石猴出世', ['icon:rock', 'icon:birthday-cake'], '没妈喊他起床'],
  ['猴子称王', ['icon:monkey', 'icon:crown'], '全票，选票是香蕉'],
  ['半夜学艺', ['icon:crescent-moon', 'icon:alarm-clock'], '头上敲三下才开课', '他真当是闹钟，反手给按了'],
  ['龙宫借宝', ['magicStaff', 'icon:receipt'], '说是借，真没还过', '几百年的利息，够买个龙宫'],
  ['弼马温', ['icon:horse-face', 'icon:bucket'], '头一份工作，管饭'],
  ['偷蟠桃', ['icon:peach', 'icon:locked'], '看园的就是贼'],
  ['偷仙丹', ['icon:pill', 'icon:candy'], '当糖豆嚼的', '太上老君问，甜不甜'],
  ['大战\n二郎神', ['icon:dog-face', 'icon:eye', 'icon:crossed-swords'], '三只眼，靠狗赢的'],
  ['炼丹炉', ['cauldron', 'icon:eyes'], '四十九天，没熟'],
  ['压\n五行山', ['icon:rock', 'icon:raised-hand'], '五百年没人带撬棍'],
  ['戴紧箍', [hoop, 'icon:speaking-head'], '一念经他就头疼', '师父送的帽子，就是摘不下来'],
  [
    '收\n白龙马',
    [fullLength(animal('horse', { view: 'left', color: 'white' })), 'icon:fork-and-knife'],
    '吃了马，只好当马',
  ],
  ['偷袈裟', ['icon:bear', 'icon:kimono'], '熊的尺码，扣不上'],
  ['高老庄招亲', ['icon:cooked-rice', 'icon:wedding'], '新郎一顿八桶饭', '饭量一露，婚事就黄了'],
  ['黄风怪', ['icon:wind-face', 'icon:cheese-wedge'], '刮风的爱吃奶酪', '这阵风爱吹字，专挑有字的'],
  ['流沙河', ['icon:water-wave', 'icon:luggage'], '大包小包有人挑了'],
  ['偷\n人参果', ['icon:baby', 'icon:deciduous-tree'], '一口吞，没尝出味'],
  ['三打\n白骨精', ['icon:girl', 'icon:old-woman', 'icon:old-man'], '一人领三份盒饭', '演得真好，就是太瘦'],
  ['黄袍怪', ['icon:wolf', 'icon:coat'], '衣服没地方放尾巴'],
  ['金角银角', ['icon:1st-place-medal', 'icon:2nd-place-medal'], '点名，谁应谁倒霉'],
  ['乌鸡国', ['icon:crown', 'icon:droplet'], '八戒找了三天鸡', '没鸡，井里捞出个国王'],
  ['红孩儿', ['icon:baby-bottle', 'icon:fire'], '玩火，得喊家长'],
  ['黑水河', ['icon:crocodile', 'icon:water-wave'], '洗澡越洗越黑'],
  ['三妖斗法', ['icon:tiger-face', 'icon:deer', 'icon:goat'], '三位大仙，俩吃草'],
  ['通天河', ['icon:turtle', 'icon:water-wave'], '驮人比邮差还慢', '托它办的事，师父给忘了'],
  ['青牛怪', ['icon:ox', 'icon:ring'], '套圈从来不空手'],
  ['女儿国', ['icon:droplet', 'icon:baby-bottle'], '喝口水，当了妈', '八戒也喝了，正挑名字呢'],
  ['蝎子精', ['icon:rooster', 'icon:running-shoe'], '公鸡一叫她就跑'],
  ['真假\n美猴王', ['icon:monkey-face', 'icon:monkey-face'], '都说自己是自己', '递根香蕉，真的先剥，假的先问价'],
  ['三借\n芭蕉扇', ['icon:fire-extinguisher', 'icon:volcano'], '其实这个更好用'],
  ['大战\n牛魔王', ['icon:water-buffalo', 'icon:crossed-swords'], '打完才喊大哥'],
  ['扫宝塔', ['icon:broom', 'icon:japanese-castle'], '出差还管打扫'],
  ['树精作诗', ['icon:evergreen-tree', 'icon:writing-hand'], '不吃人，只考作文'],
  ['小\n雷音寺', ['icon:bell', 'icon:ticket'], '庙是假的，票不假', '八戒问，假庙的斋饭真不真'],
  ['烂\n柿子路', [persimmon, 'icon:motorway'], '八百里，全靠拱'],
  ['牵线把脉', ['icon:thread', 'icon:crown'], '隔着墙看病', '线那头拴个板凳，他也敢开药'],
  ['盘丝洞', ['icon:spider-web', 'icon:antenna-bars'], '网速快，下不了线'],
  [
    '蜈蚣精',
    ['icon:running-shoe', 'icon:running-shoe', 'icon:running-shoe'],
    '光穿鞋就一上午',
    '等他系完鞋带，师父都走了',
  ],
  ['狮驼岭', ['icon:lion', 'icon:elephant'], '像动物园，不关门'],
  ['鹿精国丈', ['icon:deer', 'icon:top-hat'], '老丈人从不脱帽'],
  ['老鼠\n无底洞', ['icon:hole', 'icon:parachute'], '掉下来还没听见响', '师父还在掉，先贴下一张'],
  ['全城\n剃光头', ['icon:razor', 'icon:crown'], '国王早上头很凉'],
  ['豹子精', ['icon:leopard'], '这身花纹显瘦'],
  ['丢兵器', ['icon:lion', 'icon:hammer'], '八戒的耙子也没了'],
  ['犀牛\n偷灯油', ['icon:rhinoceros', 'icon:red-paper-lantern'], '偷油不炒菜，擦角'],
  ['玉兔精', ['icon:rabbit-face', 'icon:full-moon'], '月亮上太冷清', '嫦娥喊她回家，饭都捣好了'],
  ['取到真经', ['icon:books', 'icon:monkey-face', 'icon:pig-face'], '取的时候没翻开'],
];

/**
 * EPISODES gives both the cards and their numbers in vain, counted from 1: place1 and item10 are
 * the two pictures with a rock. Moving an entry means renumbering there. A title may hold one line
 * break, since replace takes out just the first: '大战\n二郎神' gives the name 大战二郎神, while breaks
 * keeps the title as written. The letters of reads are found in order in the hints, 真 in the 4th,
 * 经 in the 11th, 包 in the 16th and at last 取 in the 47th, so a hint cannot be reworded freely. The
 * headline states the number of entries too.
 */
export default chart({
  id: 25782,
  name: '西游故事对对碰',
  title: '把回目贴回画上',
  levelType: '动脑',
  teller: 'man',
  bubbles: {},
  lines: {
    start: ['', '一阵妖风，回目全吹跑了'],
    start2: ['', '画还在，名字得你来贴'],
    win: ['', '师父翻开真经，一个字没有'],
    win2: ['', '佛祖说，字是另外寄的，还在路上'],
  },
  vain: {
    place1: { item10: ['', '这块石头才刚过生日'] },
    place10: { item1: ['', '这块石头上头有只手'] },
    place21: { item27: ['', '喝了这水，只会打嗝'] },
    place22: { item27: ['', '这孩子喝奶，也玩火'] },
    place27: { item22: ['', '这孩子还没生呢'], item21: ['', '国王可生不了孩子'] },
    place28: { item21: ['', '有鸡，可没有国王'], item38: ['', '她跑得快，穿鞋也快'] },
    place38: { item28: ['', '她可没这么多脚'] },
    else: ['', '师父说，看看底下那行字'],
    brought: [
      ['', '贴错了，妖怪看了一眼，笑了'],
      ['', '这一回，不在这'],
      ['', '师父说，看看底下那行字'],
    ],
  },
  around: { road: picture(backdrop('cliff')) },
  headline: '西天取经四十七回',
  reads: '真经包邮不用来取',
  sheet: ['#f7ead0', '#b98a4a'],
  columns: 7,
  cards: EPISODES.map(([title, things, hint, says]) =>
    nameFor(title.replace('\n', ''), vignette(things), {
      breaks: title,
      size: 130,
      signAt: -62,
      hint,
      ...(says && { says }),
    }),
  ),
  finale: [BLANK, '真经九千页，您接着贴'],
});
