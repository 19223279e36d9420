// The world is being made, and the parts have run out. The animals get what is in the kitchen, and man what is left.
// Twelve animals, and a kitchen drawer.

import { line, oval } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

/** One on each side. */
const wings = collage(['palmFan', -96, 0, 130, 65], ['palmFan', 96, 0, 130, -65]);
/** Row over row, as wide as he is there. */
const scales = collage(
  ...[2, 3, 4, 3, 2].flatMap((count, row) =>
    [...Array(count)].map((_, i) => ['roofTiles', (i - (count - 1) / 2) * 42, 68 - row * 34, 60] as const),
  ),
);
/** One stick across the other, below the nose. */
const whiskers = drawing(() =>
  [-1, 1]
    .map(
      side =>
        line(`-75,${side * 10} 75,${side * -10}`, '#b8243f', 7) +
        line(`45,${side * -6} 75,${side * -10}`, '#4a1a2e', 7),
    )
    .join(''),
);
/**
 * A flex with a tail's curl, made of one short lead-in, four open rings and a lead-out. The rings
 * sit 22 apart and are 30 wide, so neighbours overlap by 8 and look like one wound cord. They are
 * stroked with no fill, which keeps the loops see-through. The ends are set to meet: the first
 * ring reaches -36 - 15 = -51 where the lead-in stops at -52, and the last reaches 30 + 15 = 45
 * where the lead-out starts at 44. Move a ring and its neighbouring end must move too. The pig's
 * page uses it twice, as the thing to give and as the tail he then has.
 */
const coil = drawing(
  () =>
    line('-74,10 -52,4', '#3f7fd6', 9) +
    [-36, -14, 8, 30].map(x => oval(x, 0, 15, 22, 'none', 'stroke="#3f7fd6" stroke-width="9"')).join('') +
    line('44,4 66,-10', '#3f7fd6', 9),
);
/**
 * Where an animal stands unless its page says otherwise. `as const` keeps it a pair of fixed
 * numbers; without it the type would widen to a list of any length. It is read only through
 * `usual` below; the `at` keys in the pages are ordinary property names and have nothing to do
 * with it.
 */
const at = [0, -335] as const;
/**
 * Place and size shared by eleven of the twelve pages through a spread. The fish is the exception:
 * it writes its own place, higher up at -250, and a scale of 1.3. A page that wants just one of
 * the two changed has to write it after the spread, since the later property wins. The offsets and
 * sizes of what the animals wear are written page by page, so after a change here look at the worn
 * things again, from the horn to the duster.
 */
const usual = { at, scale: 1.25 } as const;

/**
 * Names and numbers tie the parts together. A key in `declines` is the exact name of another
 * page's gift: 筷子 under the horse and the dinosaur is the cat's gift, 鸡毛掸子 is the fox's, so rename
 * both ends. Page numbers count from 1: `raw_1` and `who1` belong to the horse, and the 8 in
 * `goes` is the bird, so a page put in front shifts them. The speaker in `lines` is a key of
 * `bubbles`, whose `who` may name a finale figure. What is worn may differ from the gift: the
 * mouse gets two biscuits and wears one, having eaten the other.
 */
export default rolePagesScene({
  id: 31676,
  name: '每人都缺一样',
  title: '给动物补上缺的零件',
  levelType: '搞笑',
  bubbles: {
    maker: { at: [372, 215], who: '', tail: 'right', voice: 'oldMan' },
    maker2: { at: [-130, 190], who: 'maker3' },
    man: { at: [190, 170], who: 'firstMan', tail: 'right' },
    who1: { at: [12, 136], who: 'ren1', voice: 'man' }, // over the horn
  },
  lines: {
    start: ['maker', '零件发完了，厨房找找，别动我手机'],
    win: ['man', '那我呢，我没有角也没有毛'],
    win2: ['maker2', '就剩这个了，省着点看'],
  },
  pages: [
    {
      name: '马',
      who: { animal: 'horse', mood: 'sad' },
      voice: 'man',
      place: backdrop('meadow'),
      ...usual,
      asks: '童话里那匹，跟我就差头上一点',
      refuses: '顶不住，小朋友也不认',
      declines: { 筷子: '两根的那是牛，我要一根尖的' },
      gifts: [
        {
          name: '甜筒',
          icon: 'icon:soft-ice-cream',
          says: '独角兽，就是夏天得快点跑',
          worn: { icon: 'soft-ice-cream', at: 'head', size: 92, turn: 180, grip: [0.5, 0.12], dy: 36 },
        },
      ],
      things: { raw_1: area([260, 140], { at: [0, 140] }) }, // a horn stands on the head
    },
    {
      name: '公鸡',
      who: { animal: 'chicken', mood: 'worried', lacks: 'crest' },
      voice: 'boy',
      place: backdrop('village'),
      ...usual,
      asks: '喊了三遍没人起床，说我头上没官',
      refuses: '得一排尖尖，才像个官',
      declines: { 鸡毛掸子: '红的才是官，这是我舅舅' },
      gifts: [
        {
          name: '红手套',
          icon: 'gloves',
          says: '十个尖，比我爸多一倍',
          worn: { icon: 'draw:gloves', at: 'head', size: 110, dy: 30 },
        },
      ],
    },
    {
      name: '恐龙',
      who: { animal: 'dinosaur', mood: 'angry' },
      voice: 'monster',
      place: backdrop('forest'),
      ...usual,
      asks: '大家都鼓掌，我两只手没见过面',
      refuses: '还是碰不上，差一大截',
      declines: { 筷子: '夹得起菜，鼓不了掌' },
      gifts: [
        {
          name: '钳子',
          icon: 'pliers',
          says: '拍上了，哎，夹着手了',
          worn: { icon: 'draw:pliers', at: 'chest', size: 110, dy: 24, z: 96 },
        },
      ],
      cheers: { motion: 'clap', mood: 'shocked' },
    },
    {
      name: '蛇',
      who: { animal: 'snake', mood: 'sad' },
      voice: 'woman',
      place: backdrop('seaside'),
      ...usual,
      asks: '沙子烫脚，我浑身都是脚',
      refuses: '踩不进去，还得往前走',
      gifts: [
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '有人说多余，他没光脚走过沙滩',
          worn: { icon: 'draw:slippers', at: 'feet', size: 130 },
        },
      ],
    },
    {
      name: '猫',
      who: { animal: 'cat', mood: 'bored', lacks: 'marks' },
      voice: 'girl',
      place: backdrop('livingRoom'),
      ...usual,
      asks: '钻门缝没量好，卡到天亮',
      refuses: '脸还是光的，量不了门缝',
      gifts: [
        {
          name: '筷子',
          icon: 'icon:chopsticks',
          says: '胡子有了，饭也能自己夹',
          worn: { icon: whiskers, at: 'face', size: 150, dy: 21 },
        },
      ],
    },
    {
      name: '老鼠',
      who: { animal: 'mouse', mood: 'scared', lacks: 'ears' },
      voice: 'baby',
      place: backdrop('kitchen'),
      ...usual,
      asks: '猫来了喊我，啊，你喊了吗',
      refuses: '啊，你说啥',
      gifts: [
        {
          name: '两片饼干',
          icon: collage(['icon:cookie', -24, 0, 62], ['icon:cookie', 26, 8, 62]),
          says: '这只耳朵真灵，那只我吃了',
          worn: { icon: 'cookie', at: 'head', size: 100, dx: 58, dy: 30 },
        },
      ],
    },
    {
      name: '鱼',
      who: { animal: 'fish', mood: 'cold' },
      voice: 'boy',
      place: backdrop('underwater'),
      at: [0, -250],
      scale: 1.3,
      asks: '龙有，蛇也有，就我光着洗澡',
      refuses: '这个盖不住，得一片压一片',
      gifts: [
        {
          name: '瓦片',
          icon: 'roofTiles',
          says: '一片压一片，下雨都不漏',
          worn: { icon: scales, at: 'face', size: 172, dy: -8, z: 71 },
        },
      ],
    },
    {
      name: '小鸟',
      who: { animal: 'bird', mood: 'worried', lacks: 'wings' },
      voice: 'girl',
      place: backdrop('cliff'),
      ...usual,
      asks: '妈妈说跳下去就会了，我少两样吧',
      refuses: '拿这个跳，我不敢',
      declines: { 鸡毛掸子: '毛是有了，扇不出风' },
      gifts: [
        {
          name: '蒲扇',
          icon: 'palmFan',
          says: '飞起来了，还凉快',
          worn: { icon: wings, at: 'behind', size: 330, dy: -10 },
        },
      ],
      cheers: { motion: 'float', mood: 'joy' },
    },
    {
      name: '龙',
      who: { animal: 'dragon', mood: 'shy' },
      voice: 'monster',
      place: backdrop('cave'),
      ...usual,
      asks: '烤串摊不要我，说我吹的是凉风',
      refuses: '呼，还是凉的',
      gifts: [
        {
          name: '辣椒酱',
          icon: 'chilliJar',
          says: '呼，谁要烤串，我包了',
          worn: { icon: 'fire', at: 'face', size: 120, dx: 66, dy: 44, turn: 90 },
        },
      ],
      cheers: { motion: 'nod', mood: 'joy' },
    },
    {
      name: '乌龟',
      who: { animal: 'turtle', mood: 'shy' },
      voice: 'oldMan',
      place: backdrop('seaside', 'evening'),
      ...usual,
      behind: { rain: picture('rain', { at: [0, 60], size: 560 }) },
      asks: '壳盖不到头，得顶块没缝的',
      refuses: '漏了，雨还是浇脑门',
      gifts: [
        {
          name: '平底锅',
          icon: 'pan',
          says: '下雨当屋顶，饿了翻过来',
          worn: { icon: 'draw:pan', at: 'head', size: 230, turn: 180, grip: [0.5, 0.36], dy: 14 },
        },
      ],
    },
    {
      name: '猪',
      who: { animal: 'pig', mood: 'sad', lacks: 'tail' },
      voice: 'boy',
      place: backdrop('village', 'evening'),
      ...usual,
      asks: '后面光光的，想烫个卷',
      refuses: '不卷，退货',
      declines: { 鸡毛掸子: '毛是直的，我要烫过的' },
      gifts: [
        {
          name: '电话线',
          icon: coil,
          says: '卷得真好，还能接电话',
          worn: { icon: coil, at: 'chest', size: 90, dx: 96, dy: 34 },
        },
      ],
    },
    {
      name: '狐狸',
      who: { animal: 'fox', mood: 'smug' },
      voice: 'woman',
      place: backdrop('forest', 'evening'),
      ...usual,
      asks: '修了一千年，照镜子还差八条',
      refuses: '不毛茸茸，人家不要',
      gifts: [
        {
          name: '鸡毛掸子',
          icon: 'featherDuster',
          says: '成仙前，先把家里掸一遍',
          worn: { icon: 'draw:featherDuster', at: 'behind', size: 190, dx: -70, dy: 10, flip: true },
        },
      ],
    },
  ],
  goes: { 8: { ren8: [120, -215] } },
  finale: {
    heaven: picture(backdrop('heaven')),
    maker3: figure(
      person('oldMan', {
        wears: 'robe',
        color: 'white',
        hairColor: 'white',
        mood: 'happy',
        slots: { beard: { look: 'longBeard' }, before_win2: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
        acts: { animation: 'give' },
      }),
      { at: [-140, -335] },
    ),
    firstMan: figure(
      person('man', {
        wears: 'rags',
        shoes: 'none',
        mood: 'sad',
        acts: { at_win2: { motion: 'phone', mood: 'love' } },
      }),
      { at: [170, -335] },
    ),
  },
});
