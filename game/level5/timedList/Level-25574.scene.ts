// After years of playing together the whole guild meets for dinner, and each has brought along what his name comes from.
// One has stayed invisible, as always. The newcomer who is to tell them apart finds himself in the mirror.

import { dot, group as inPlace } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, type Art, artOf, backdrop, collage, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, nameFor } from './chart.scene.ts';

/** Somebody's head, and what he has brought, large enough to be known from afar. */
const guest = (who: Actor, by: PropName): Art =>
  drawing(
    () => {
      // Looked up once, for both its box and its drawing are needed: the first gives the scale for
      // the second.
      const thing = artOf(by);
      // A box need not start at zero, so its corner counts as well as its size.
      const { x, y, width, height } = thing.box();
      // SVG applies these from right to left: first the middle of the thing moves to the origin,
      // then it is scaled until its longer side is 50. A box of 100 by 80 at zero gives scale(0.5)
      // translate(-50 -40) and ends up 50 by 40 around the origin. The box must have some extent,
      // or the division has no finite result.
      const size = `scale(${50 / Math.max(width, height)}) translate(${-x - width / 2} ${-y - height / 2})`;
      // The white disc lies over the head and the thing over the disc, both around (43, 31). With
      // a radius of 30 the disc reaches 73 across and 61 down, one unit short of the box below; a
      // larger one would need a larger box.
      return portrait(who).svg() + inPlace('translate(43 31)', dot(0, 0, 30, '#ffffff') + inPlace(size, thing.svg()));
    },
    () => ({ x: -50, y: -50, width: 124, height: 112 }),
  );
/**
 * The round ground for the two cards that show no portrait.
 */
const plate = drawing(
  () => dot(50, 50, 50, '#fbe6b8'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/** His chair, and his glasses in the air. */
const NOBODY = collage([plate, 0, 0, 100], ['chair', 0, -14, 44], ['icon:sunglasses', 0, 32, 50]);
/**
 * The mirror is smaller than the plate, 86 against 100, so a rim of the plate stays visible around
 * it.
 */
const YOU = collage([plate, 0, 0, 100], ['icon:mirror', 0, 0, 86]);

/**
 * Where `who` is null, `by` has to be a finished picture; otherwise it is the name of a prop,
 * which `guest` puts beside the head. The type does not tie the two together, and the casts at the
 * cards rely on it. There are 32 entries, the number that `win` in the play file passes to `upTo`.
 */
const GUILD: readonly (readonly [name: string, who: Actor | null, by: PropName | Art, says?: string])[] = [
  ['小仙女', person('athlete', { mood: 'wink' }), 'icon:magic-wand', '魔法棒三块五，还包邮'],
  ['冷面杀手', person('clerk'), 'icon:steaming-bowl', '一碗冷面，三分钟消灭'],
  ['一针见血', person('nurse'), 'icon:syringe', '别躲，上回副本你也这么躲'],
  ['千里眼', person('oldMan'), 'icon:glasses', '谁在说话，走近点'],
  ['攒钱大佬', person('schoolboy', { mood: 'smug' }), 'piggyBank', '两块钱，我存着呢'],
  ['不眠者', person('father', { mood: 'sleepy' }), 'icon:baby-bottle', '娃三点醒，我三点上线'],
  ['孤狼', person('oldWoman'), 'icon:wolf', '别怕，它吃素，我才吃肉'],
  ['喷火女侠', person('woman', { mood: 'angry' }), 'icon:hot-pepper', '老板，再来一盆辣椒'],
  ['水上漂', person('captain'), 'icon:ring-buoy', '我不会游泳，只能漂着'],
  ['飞毛腿', person('man', { hair: 'messy' }), 'icon:razor', '毛是真的，飞是吹的'],
  ['召唤师', person('mother'), 'icon:bell', '我喊一声，全家出来吃饭'],
  ['风之子', person('worker', { color: 'yellow' }), 'icon:motor-scooter', '超时扣五块，能不快吗'],
  ['隐身刺客', null, NOBODY, '从不下线，没人见他亮过'],
  ['护盾勇士', person('maid'), 'icon:umbrella', '下雨天，我挡在最前面'],
  ['奶妈', person('farmer'), 'icon:cow', '我家三十头，全是奶妈'],
  ['驯兽师', person('teacher'), 'icon:pencil', '一个班四十二头，哦，四十二个'],
  ['炼丹师', person('chef'), 'icon:pot-of-food', '火候到了，炖肉开锅'],
  ['神射手', person('baby', { mood: 'joy' }), 'icon:droplet', '换尿布的时候，从没失过手'],
  ['无敌战神', person('groom'), 'icon:ring', '老婆来电话了，我先跪下'],
  ['寂寞高手', person('oldMan', { color: 'brown', mood: 'smug' }), 'icon:chess-pawn', '公园里没人肯跟我下了'],
  ['雷神', person('worker'), 'icon:high-voltage', '谁家跳闸，都赖我劈的'],
  ['土豪', person('farmer', { color: 'brown', mood: 'joy' }), 'icon:potato', '今年土豆，又是大丰收'],
  ['冰雪女王', person('woman', { hair: 'bun', color: 'sky' }), 'icon:soft-ice-cream', '两块一根，会员也两块'],
  ['不死鸟', person('man', { wears: 'pyjamas', mood: 'happy' }), 'icon:pill', '体检完，大夫跟我合了影'],
  ['追风少年', person('oldMan', { color: 'red', mood: 'happy' }), 'icon:kite', '六十八了，风筝还没追上'],
  ['影帝', person('beggar', { mood: 'smug' }), 'icon:clapper-board', '演了八年死人，一次没笑场'],
  ['吃鸡王者', person('boss', { mood: 'hungry' }), 'icon:poultry-leg', '我是真吃'],
  ['国服第一', person('mother', { hair: 'bun', color: 'purple' }), 'icon:sewing-needle', '衣服是我缝的，针脚第一'],
  ['暗夜守卫', person('policeman', { mood: 'sleepy' }), 'icon:flashlight', '小区保安，专上夜班'],
  ['单刀赴会', person('chef', { hairColor: 'black', mood: 'smug' }), 'icon:kitchen-knife', '刀带来了，鱼在哪'],
  ['大魔王', person('schoolgirl', { mood: 'smug' }), 'icon:backpack', '我妈也来了，她坐中间'],
  ['萌新', null, YOU, '照啥呢，头一天来的就你'],
];

/**
 * Each of the 32 names stands in exactly one clue: 6 + 2 + 3 + 3 + 2 + 4 + 2 + 2 + 8. A new guest
 * needs a place in one of them, and several headings state their count in words. With seven
 * columns the cards fill four rows and leave four over. The limit of 5 under `loses` goes with the
 * five wrong names in the play file's `lose`. The backpack of the finale is the one 大魔王 has
 * brought.
 */
export default chart({
  id: 25574,
  name: '名字对不上脸',
  title: '给网友对上网名',
  levelType: '搞笑',
  loses: { at: 5, seconds: 390 },
  set: { near: 60 },
  teller: 'girl',
  bubbles: {},
  lines: {
    start: ['', '头回见真人，新来的帮忙认认'],
    late: ['', '别认了，菜都凉了'],
    lose: ['', '连队友都不认识，踢出公会'],
    win: ['', '散会，八点前我得到家'],
    win2: ['', '会长慢走，过马路牵着妈妈'],
  },
  vain: {
    brought: ['', '叫错人了，先自罚一杯茶'],
    else: ['', '看人家带了啥来'],
  },
  around: { hall: picture(backdrop('restaurant')) },
  headline: '《退休江湖》公会第一次聚餐',
  columns: 7,
  clues: [
    ['带着吃的，炼丹也算', ['冷面杀手', '喷火女侠', '吃鸡王者', '冰雪女王', '炼丹师', '土豪']],
    ['带着动物，有个奶妈', ['孤狼', '奶妈']],
    ['当爷爷了，还叫少年', ['千里眼', '寂寞高手', '追风少年']],
    ['没满十八，三个', ['大魔王', '攒钱大佬', '神射手']],
    ['怕老婆或怕水，两个', ['无敌战神', '水上漂']],
    ['刚下班赶来，四个', ['一针见血', '暗夜守卫', '雷神', '单刀赴会']],
    ['嗓门大，两个', ['召唤师', '驯兽师']],
    ['说没影就没影，两个', ['风之子', '隐身刺客']],
    ['剩下八个，算上你', ['萌新', '小仙女', '飞毛腿', '不眠者', '不死鸟', '影帝', '国服第一', '护盾勇士']],
  ],
  cards: GUILD.map(([name, who, by, says]) =>
    nameFor(name, who ? guest(who, by as PropName) : (by as Art), says ? { says } : {}),
  ),
  finale: ['icon:backpack', '会长作业还没写完'],
});
