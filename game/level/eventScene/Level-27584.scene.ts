// The court drives to its summer palace, and the carriage does not move.
// Thirty things have to get off, and then there is still the horse.

import { dot, line, oval, pair, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, component, figure, group, picture, type Thing } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { eventScene, touched } from './eventScene.scene.ts';

/**
 * The height at which the five people are placed. The board reaches from -360 down to -480 and is
 * listed after them, so it covers whatever of them hangs below its upper edge.
 */
const SEAT = -345;
const SCALE = 0.56;

/** Roof, posts, floor and board; its middle is that of the floor. */
const wagon = drawing(
  () =>
    rect(-350, -480, 700, 470, '#8f3a3a', 12) +
    repeat(7, i => rect(-330 + i * 96, -450, 84, 440, '#a84a44', 6)) +
    rect(-372, -500, 744, 34, '#e8b23d', 12) +
    pair(s => rect(s * 350 - 14, -480, 28, 480, '#e8b23d', 6)),
  () => ({ x: -372, y: -500, width: 744, height: 500 }),
);
/**
 * Drawn from its upper edge downwards, 120 high, with the lower stripe ending at 104 + 16 = 120.
 * The scene places it by its middle, so -420 there means from -360 to -480.
 */
const board = drawing(
  () =>
    rect(-365, 0, 730, 120, '#b8433f', 10) +
    rect(-365, 0, 730, 18, '#e8b23d', 8) +
    rect(-365, 104, 730, 16, '#e8b23d', 8),
  () => ({ x: -365, y: 0, width: 730, height: 120 }),
);

/** Around whatever is found. */
const ring = drawing(() => dot(0, 0, 60, 'none', 'stroke="#ffd23f" stroke-width="12"'));

/**
 * One thing to throw off. Its place in LOADS gives its number: the first is step 1 and thing1.
 */
interface Load {
  readonly what: Art | PropName;
  /**
   * The middle of the thing, except on the roof: there just x counts, and y is a mark that cargo
   * replaces by TOP.
   */
  readonly at: readonly [x: number, y: number];
  /**
   * 92 if left out, on the roof as well.
   */
  readonly size?: number;
  /**
   * In degrees, 0 if left out. Cargo does not pass it on for things on the roof.
   */
  readonly angle?: number;
  /** Behind the people. */
  readonly behind?: true;
  readonly tips: string;
  readonly says: string;
  /**
   * Set for the apple, the fries and the basketball, whose tips ask for a gesture on a person
   * first. Like the angle, it is not passed on for things on the roof.
   */
  readonly hidden?: true;
}
/**
 * The name goes into the tip and is not kept. Since more is spread last, it can replace what was
 * set before: the apple brings its own tip in two parts instead of the one made from its name.
 */
const load = (name: string, what: Art | PropName, at: Load['at'], says: string, more: Partial<Load> = {}): Load => ({
  what,
  at,
  says,
  tips: toTap(name),
  ...more,
});
/**
 * Heights for the loads. HUB is that of the wheels, so the lid at x 230 and the wreath at -230
 * each cover one. ROOF is compared by value in cargo, so anything given y 215 is stood on the
 * roof.
 */
const [ROOF, HIGH, LOW, HUB] = [215, 75, -355, -560];
/** Things on the roof stand there. */
const TOP = 128;

/** Things that are thrown off, and what the emperor says to them. */
const LOADS: readonly Load[] = [
  load('按摩仪', 'massager', [-335, LOW + 10], '朕的腰好了，扔'),
  load('彩灯球', 'icon:mirror-ball', [-280, HIGH], '大白天的，闪给谁看'),
  load('车顶的稻草人', 'scarecrow', [-230, ROOF], '难怪车不动，赶车的是他'),
  load('皇上头上的耳机', 'icon:headphone', [-12, -75], '难怪朕听不见早朝', { size: 108 }),
  load('左边柱子上的法棍', 'icon:baguette-bread', [-336, -30], '谁拿它顶的车顶，真硬', { size: 104, angle: 42 }),
  load('皇后的假发', 'wig', [-132, -65], '皇后，头又轻了三斤', { size: 104 }),
  load('风扇', drawProp('fan', { on: 1 }), [-225, LOW], '车跑起来，自己就有风'),
  load('右边车轮上的锅盖', 'lid', [230, HUB], '难怪车轮有股红烧味', { size: 120 }),
  load('弓箭', 'icon:bow-and-arrow', [50, HIGH], '朕只会拉，不会射'),
  load('车顶的鸡', 'icon:rooster', [-125, ROOF], '它有腿，让它走着去'),
  load('镜子', 'icon:mirror', [165, HIGH], '朕好不好看，朕心里有数'),
  load('口香糖', 'gum', [190, -215], '越嚼越饿，扔', { size: 80 }),
  load('车板上的火腿', 'sausage', [150, -436], '先让朕咬一口，再扔', { size: 116, angle: -34 }),
  load('龙椅', 'throne', [-12, -200], '朕站一会儿，不累', { size: 230, behind: true }),
  load('车顶的小猫', 'cat', [0, ROOF], '猫说，它自己有车'),
  load('牛奶', 'milkCarton', [-115, LOW], '喝完了，盒子扔', { size: 70 }),
  load('苹果', 'icon:red-apple', [-255, -165], '偷藏苹果，也不分朕一半', { hidden: true, tips: '长按太监，|点击苹果' }),
  load('皇上腰上的青椒', 'icon:bell-pepper', [-14, -262], '朕当它是玉佩，戴了三天', { size: 72 }),
  load('皇上手里的权杖', 'sceptre', [50, -215], '举着手酸，又不能挠痒', { size: 120 }),
  load('皇后的手机', 'phone', [-85, -215], '没信号，扔了省心', { size: 70 }),
  load('车顶的小猪', 'pig', [140, ROOF], '它比朕还会享福'),
  load('左边车轮上的花圈', 'funeralWreath', [-230, HUB], '这不是车轮，谁盼着朕呢', { size: 130 }),
  load('薯条', 'icon:french-fries', [115, -170], '凉了，藏着也没用', { hidden: true, tips: '双击妃子，|点击薯条' }),
  load('篮球', 'icon:basketball', [300, -190], '将军的肚子，原来是球', { hidden: true, tips: '长按将军，|点击篮球' }),
  load('将军脚下的体重秤', 'scales', [288, LOW - 8], '站上去一看，将军哭了', { size: 132 }),
  load('太监身上的情书', 'icon:love-letter', [-235, -245], '写给御厨的，情有可原', { size: 92 }),
  load('将军头上的西瓜', 'icon:watermelon', [298, -45], '将军，你头上熟了', { size: 96 }),
  load('车底的鞋盒', 'carton', [0, -575], '皇后说，就带了一双鞋', { size: 130 }),
  load('皇上身后的娃娃', 'ragDoll', [-72, -62], '这娃，真不是朕的', { size: 116, behind: true }),
  load('马脖子上的相机', 'icon:camera', [306, 172], '马也拍照，它是来玩的吧', { size: 94 }),
];

/** A robe over a ball. */
const belly = drawing(
  () =>
    dot(0, 4, 62, '#2d9a62') +
    dot(0, 0, 60, '#3fbf7f') +
    line('-59,10 -30,22 0,25 30,22 59,10', '#2b4a86', 14) +
    oval(-22, -26, 14, 9, '#7fdcae'),
);
/**
 * Two names here depend on the order of LOADS: the ball under the robe is before_24, for the
 * basketball, and at_25 is for the scales. A load inserted earlier shifts those numbers, and also
 * after_22 in the scene's vain answers.
 */
const court = {
  huanghou: person('empress', { mood: 'smug' }),
  taijian: person('eunuch', { mood: 'worried' }),
  huangshang: person('emperor', {
    mood: 'bored',
    acts: { at_win: { motion: 'point', mood: 'joy' }, at_win3: { motion: 'think', mood: 'shocked' } },
  }),
  feizi: person('consort', { color: 'pink', mood: 'happy' }),
  jiangjun: person('man', {
    wears: 'scholar',
    color: 'green',
    hair: 'topknot',
    mood: 'happy',
    slots: { before_24: { icon: belly, at: 'chest', size: 190, dy: 66 } },
    acts: { at_25: { motion: 'cry', mood: 'cry' } },
  }),
};

/**
 * Numbers are given before the filter, so each thing keeps its id from the full list: the throne
 * is thing14, though it comes first in the group behind the people. The cat at [0, 215] stands at
 * [0, 128]. The cast gives back the names that Object.fromEntries loses, but it accepts any
 * number, so thing31 would pass the type check.
 */
const cargo = (isBehind: boolean) =>
  group(
    Object.fromEntries(
      LOADS.map((one, i) => [i + 1, one] as const)
        .filter(([, one]) => (one.behind ?? false) === isBehind)
        .map(([id, { what, at, size = 92, angle = 0, hidden = false }]) => [
          `thing${id}`,
          touched(what, at[1] === ROOF ? { stands: [at[0], TOP], size } : { at, size, angle, hidden }),
        ]),
    ),
  ) as unknown as Thing<{ readonly [name in `thing${number}`]: Item }>;

/**
 * The order in game is the order of the layers. Throne and doll come before the people, the other
 * loads after the people and their touch boxes, so the love letter lies over taijian_box and can
 * be tapped there. Steps are numbered by index just as cargo numbers its things, which keeps tip,
 * words and picture together. Time is the one limit set under loses: 300 seconds, with no count of
 * mistakes.
 */
export default eventScene({
  id: 27584,
  name: '皇上的车超载了',
  title: '把没用的三十样扔下车',
  loses: { seconds: 300 },
  levelType: '找茬',
  view: { at: [0, -120], width: 760 },
  teller: 'man',
  messageAt: [0, 335],
  bubbles: { ma_talk: { at: [235, 280], tail: 'right', voice: 'baby', mood: 'smug' } },
  lines: {
    start: ['', '车超载了，没用的都扔下去'],
    start2: ['', '朕催了半天，车就是不动'],
    stay: ['', '人留下，多带的扔下去'],
    late: ['', '还没动呢，避暑山庄都关门了'],
    win: ['', '轻了，出发去避暑山庄'],
    win2: ['ma_talk', '皇上，我也在车上呢'],
    win3: ['', '那谁在拉车'],
  },
  steps: LOADS.map(({ tips, says }, i) => ({ id: i + 1, tips, says: ['', says] as const })),
  vain: {
    huangshang: ['', '朕不能扔，朕有用'],
    huanghou: ['', '皇后扔不得，朕试过'],
    taijian_box: ['', '他衣服里鼓鼓的，按一按'],
    feizi_box: ['', '她袖子里有味，再点一下'],
    jiangjun_box: ['', '他肚子咋这么圆，按一按'],
    ma: ['', '马走累了，朕让它歇歇'],
    taijian: 'stay',
    feizi: 'stay',
    jiangjun: 'stay',
    lun: ['', '轮子有用，可朕的轮子上没有花'],
    after_22: { lun: ['', '轮子不能扔，车还得跑'] },
  },
  game: {
    road: picture(backdrop('ancientStreet')),
    wagon: picture(wagon, { at: [0, -120] }),
    behind: cargo(true),
    taijian: figure(court.taijian, { at: [-255, SEAT], scale: SCALE }),
    huanghou: figure(court.huanghou, { at: [-132, SEAT], scale: SCALE }),
    huangshang: figure(court.huangshang, { at: [-12, SEAT], scale: SCALE }),
    feizi: figure(court.feizi, { at: [140, SEAT], scale: SCALE }),
    jiangjun: figure(court.jiangjun, { at: [290, SEAT], scale: SCALE }),
    taijian_box: touched([110, 250], { at: [-255, -200] }),
    feizi_box: touched([110, 250], { at: [140, -200] }),
    jiangjun_box: touched([130, 250], { at: [290, -200] }),
    board: picture(board, { at: [0, -420] }),
    lun: group({
      l1: picture('wheel', { at: [-230, -560], size: 170 }),
      l2: picture('wheel', { at: [230, -560], size: 170 }),
    }),
    ma: touched('horse', {
      stands: [290, TOP],
      size: 130,
      has: [component('NodeAnimation', { motion: 'beat', size: 3, seconds: 1.6 })],
    }),
    things: cargo(false),
    quan: picture(ring, { hidden: true }),
  },
});
