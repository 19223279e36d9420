// The whole pilgrimage to the west, in 47 small pictures whose titles have been blown away. In the end the
// scripture is blank, and it was the same wind.

import { dot, line, oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, type PropName } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { chart, nameFor, vignette } from './chart.scene.ts';

const hoop = drawing(() => oval(0, 0, 46, 13, 'none', 'stroke="#f2b21f" stroke-width="9"'));
const crowned = collage(['icon:monkey-face', 0, 0, 110], [hoop, 0, 30, 84]);
const persimmon = drawing(
  () =>
    oval(0, 0, 50, 40, '#ef7d22') +
    oval(-18, 8, 13, 9, '#8a4a1c') +
    oval(20, -4, 9, 7, '#8a4a1c') +
    dot(4, 22, 6, '#8a4a1c') +
    line('-22,-38 0,-32 22,-38', '#6d8a3a', 11),
);
const centipede = drawing(
  () =>
    repeat(8, i => line(`${i * 22},${-30 + (i % 2) * 8} ${i * 22},${30 + (i % 2) * 8}`, '#e2850f', 6)) +
    repeat(8, i => dot(i * 22, (i % 2) * 8, 16, '#9a3324')) +
    line('160,0 184,-26', '#9a3324', 5) +
    line('164,10 190,24', '#9a3324', 5) +
    dot(158, 2, 5, '#ffffff'),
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
  ['icon:wind-face', 190, 60, 110],
);

const EPISODES: readonly (readonly [title: string, things: readonly (Art | PropName)[], says?: string])[] = [
  ['石猴出世', ['icon:rock', 'icon:monkey-face'], '生下来就没人喊他起床'],
  ['猴子称王', ['icon:monkey', 'icon:crown'], '全票当选，选票是香蕉'],
  ['半夜学艺', ['icon:monkey-face', 'icon:open-book', 'icon:crescent-moon'], '师父敲他三下，他当成了闹钟'],
  ['龙宫借宝', ['icon:dragon-face', 'magicStaff', 'icon:receipt'], '说是借，几百年了也没还'],
  ['弼马温', ['icon:horse-face', 'icon:bucket'], '头一份工作，给马倒水'],
  ['偷蟠桃', ['icon:monkey-face', 'icon:peach'], '看桃园的是他，偷桃的也是他'],
  ['偷仙丹', ['icon:monkey-face', 'icon:pill'], '当糖豆嚼的'],
  ['大战二郎神', ['icon:dog-face', 'icon:eye', 'icon:crossed-swords'], '打了一天，是狗咬赢的'],
  ['炼丹炉', ['cauldron', 'icon:monkey-face'], '炼出一双火眼，没炼出文凭'],
  ['压五行山', ['icon:raised-hand', 'icon:mountain'], '五百年了，就没人带根撬棍'],
  ['戴紧箍', [crowned], '师父送的帽子，就是摘不下来'],
  ['收白龙马', [fullLength(animal('horse', { color: 'white' })), 'icon:dragon-face'], '他把马吃了，只好自己当马'],
  ['偷袈裟', ['icon:bear', 'icon:kimono'], '熊偷了件衣服，扣子扣不上'],
  ['高老庄招亲', ['icon:pig-face', 'icon:wedding'], '饭量一露，婚事就黄了'],
  ['黄风怪', ['icon:rat', 'icon:wind-face'], '这阵风爱吹字，专挑有字的'],
  ['流沙河', ['icon:water-wave', 'icon:prayer-beads'], '从此行李有人挑了'],
  ['偷人参果', ['icon:baby', 'icon:deciduous-tree'], '八戒一口吞，没尝出味'],
  ['三打白骨精', ['icon:girl', 'icon:old-woman', 'icon:old-man'], '一家三口，都是她一个人演的'],
  ['黄袍怪', ['icon:wolf', 'icon:coat'], '黄袍挺合身，就是尾巴没处放'],
  ['金角银角', ['icon:goblin', 'icon:ogre'], '他一点名，谁答到谁倒霉'],
  ['乌鸡国', ['icon:rooster', 'icon:crown'], '八戒找了三天，没找着鸡'],
  ['红孩儿', ['icon:boy', 'icon:fire'], '孩子玩火，家长过几集才来'],
  ['黑水河', ['icon:crocodile', 'icon:water-wave'], '师父又丢了，这回是湿的'],
  ['三妖斗法', ['icon:tiger-face', 'icon:deer', 'icon:goat'], '三位大仙，有两位爱吃草'],
  ['通天河', ['icon:turtle', 'icon:water-wave'], '托它办的事，师父给忘了'],
  ['青牛怪', ['icon:ox', 'icon:ring'], '他套圈，从来不空手'],
  ['女儿国', ['icon:droplet', 'icon:baby-bottle'], '河里的水，真不能乱喝'],
  ['蝎子精', ['icon:rooster', 'icon:scorpion'], '公鸡喔喔一声，她扭头就走'],
  ['真假美猴王', ['icon:monkey-face', 'icon:monkey-face'], '递根香蕉，真的先剥，假的先问价'],
  ['三借芭蕉扇', ['icon:fire-extinguisher', 'icon:volcano'], '借啥扇子，灭火器一瓶就够'],
  ['大战牛魔王', ['icon:water-buffalo', 'icon:crossed-swords'], '打完才想起，这是我大哥'],
  ['扫宝塔', ['icon:broom', 'icon:japanese-castle'], '说好取经，咋还管打扫卫生'],
  ['树精作诗', ['icon:evergreen-tree', 'icon:writing-hand'], '别的妖怪吃人，这几位吃墨水'],
  ['小雷音寺', ['icon:bell', 'icon:monkey-face'], '假庙，门票倒是真的'],
  ['烂柿子路', ['icon:pig-face', persimmon], '八戒拱了八百里，没嫌脏'],
  ['牵线把脉', ['icon:thread', 'icon:crown'], '线那头拴个板凳，他也敢开药'],
  ['盘丝洞', ['icon:spider', 'icon:spider-web'], '网是真好，就是下不了线'],
  ['蜈蚣精', [centipede], '他老迟到，光穿鞋就一上午'],
  ['狮驼岭', ['icon:lion', 'icon:elephant'], '八戒问，这动物园几点关门'],
  ['鹿精国丈', ['icon:deer', 'icon:old-man'], '老丈人姓鹿，角藏在帽子里'],
  ['老鼠无底洞', ['icon:mouse-face', 'icon:hole'], '师父掉下去，还没听见响'],
  ['全城剃光头', ['icon:razor', 'icon:crown'], '国王一觉醒来，头很凉快'],
  ['豹子精', ['icon:leopard'], '八戒说，这身花纹真显瘦'],
  ['丢兵器', ['icon:lion', 'icon:hammer'], '耙子丢了，八戒只吃了八碗'],
  ['犀牛偷灯油', ['icon:rhinoceros', 'icon:red-paper-lantern'], '偷油不炒菜，拿去擦角了'],
  ['玉兔精', ['icon:rabbit-face', 'icon:full-moon'], '月亮上太冷清，她下来相亲'],
  ['取到真经', ['icon:books', 'icon:monkey-face', 'icon:pig-face'], '师父翻开一看，半天没说话'],
];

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
    win: ['', '回目贴齐了，真经咋一个字没有'],
    win2: ['', '坏了，也是那阵风吹的'],
  },
  vain: {
    else: [
      ['', '贴错了，妖怪看了一眼，笑了'],
      ['', '这一难，不在这'],
      ['', '师父说，再想想'],
    ],
  },
  around: { road: picture(backdrop('cliff')) },
  headline: '西天取经四十七难',
  sheet: ['#f7ead0', '#b98a4a'],
  columns: 7,
  cards: EPISODES.map(([title, things, says]) =>
    nameFor(title, vignette(things), { size: 130, signAt: 66, ...(says && { says }) }),
  ),
  finale: [BLANK, '真经九千页，您接着贴'],
});
