// The empress dowager wants a grandson, and nine consorts leave the palace, each with a reason of
// her own. The emperor would like to come along. Any excuse will do. Whoever falls asleep stays.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, cover, figure, picture, queue } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Named like the property it fills, so that a slot or a picture can say hidden in shorthand.
 */
const hidden = true;
/**
 * Height of the floor on which the front consort, the dowager and the emperor stand. The drop area
 * of the consort sits at GROUND + 210, half of its own height of 420, so a change to that height
 * needs a change to the 210 as well.
 */
const GROUND = -400;
/**
 * Height of the bottom row, shared by five things and the hammer. They run from x = -310 to 310 in
 * steps of about 125, so there is no room for a seventh without moving the others.
 */
const ROW = -590;
/**
 * Describes an icon in a consort's right hand. The const assertion keeps 'handRight' a literal
 * type instead of a plain string. Wide things pass their own size, as the basin does with 130.
 */
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

/**
 * One consort for each colour, in the order of the queue. There are nine, as many as the steps
 * that let somebody leave; step 10 is the trap and sends nobody out. A colour added or dropped
 * here needs a step to match.
 */
const COLORS = ['pink', 'teal', 'purple', 'orange', 'sky', 'green', 'red', 'yellow', 'plum'] as const;
/**
 * Where the consort at queue position i stands, and how large. Position 0 is the one being served,
 * at x = 40 like area_role, so things dropped on that area meet her. The rest wait further back,
 * smaller and closer together: i = 1 gives [166, -316] at scale 0.572, i = 8 gives [418, -302] at
 * 0.516. From i = 7 on, x is beyond 370, half the view's width, so the end of the queue stands
 * outside the picture.
 */
const place = (i: number) =>
  i === 0
    ? ({ at: [40, GROUND], scale: 0.82 } as const)
    : ({ at: [130 + i * 36, -318 + i * 2], scale: 0.58 - i * 0.008 } as const);

/**
 * Her acts are keyed by moment: while_1, while_6 and while_8 carry the ids of the steps they
 * belong to, and at_lose, at_win and at_win2 the names of the lines. Renumbering a step therefore
 * means renaming its act. The mask slot starts hidden and is shown by while_1, the step in which
 * she is given the eye mask.
 */
const dowager = person('oldWoman', {
  wears: 'palace',
  color: 'gold',
  mood: 'angry',
  slots: { crown: { look: 'phoenixHat' }, mask: { look: 'eyeMask', hidden } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'angry' },
    while_1: { motion: 'lookAround', mood: 'sleepy', shows: ['mask'] },
    while_6: { motion: 'lookAround', mood: 'hungry' },
    while_8: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'nod', mood: 'joy' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win2: { motion: 'faint', mood: 'dizzy' },
  },
});
/**
 * Her slot has the same name as the thing yanzhao, which is marked as worn and placed at her face.
 * The name and that position tie the mask on her to the one the player drags, so move or rename
 * them together.
 */
const maid = person('servant', {
  mood: 'asleep',
  slots: { yanzhao: { look: 'eyeMask' } },
  acts: { animation: { motion: 'sleep', mood: 'asleep', pose: 'sit' } },
});
/**
 * He has no acts of his own. He enters as after_win2, hidden until the second winning line, with
 * his suitcase already packed.
 */
const emperor = person('emperor', {
  mood: 'shy',
  slots: { bag: { icon: 'draw:suitcase', at: 'handLeft', size: 120 } },
});

/**
 * Steps may be done in various orders, but two things must be uncovered: the clothes lie behind
 * step 6, the window, and the quilt behind the hammer. The eye mask is taken by two steps, and the
 * target decides: on the dowager it is step 1, on a consort the trap of step 10. Steps that name
 * no target serve the consort in front. Several places are written twice and must move together:
 * the window and the clothes at [-60, 215], the crack and the quilt at [-275, 210], the lantern of
 * step 8 and its dimmed picture after_8 at [120, 180].
 */
export default propBoxScene({
  id: 30068,
  name: '妃子出宫靠演技',
  title: '帮九个妃子溜出宫',
  set: { doubleTapSeconds: 0.3 },
  loses: { at: 1, back: 'mistake', seconds: 180, unmarked: true },
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -100], width: 740 },
  bubbles: {
    talk1: { at: [40, 15], who: 'anybody', tail: 'right' },
    talk2: { at: [-250, 80], who: 'taihou' },
    talk3: { at: [90, 20], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['talk2', '没有一个妃子能够给皇上诞下皇嗣', 2.5],
    start2: ['talk1', '坏了，得想办法离开这里才行', 1.5],
    start3: ['talk2', '睡得香的都留下，皇上也别想溜'],
    lose: ['talk2', '躺下就着，身体好，留下'],
    win: ['talk2', '人呢，哀家的儿媳妇呢'],
    win2: ['talk3', '母后，江山您看着点，朕去去就来'],
    wish_1: ['talk2', '天这么亮，哀家怎么睡午觉'],
    wish_6: ['talk2', '屋里闷，想吃点街上的'],
    wish_8: ['talk1', '要是黑灯瞎火，谁也数不清人'],
    wish_2: ['talk2', '吃撑的别在这儿坐，晃得眼晕'],
    wish_3: ['talk2', '宫里没水了，哪个去打'],
    wish_4: ['talk2', '哀家眼花，会飘的都当是风'],
    wish_5: ['talk2', '大人留下，小孩哀家不拦'],
    wish_7: ['talk2', '倒垃圾的不用报，快走'],
    wish_9: ['talk2', '今天太阳好，啥都该晒晒'],
  },
  vain: {
    taihou: {
      fan: ['talk2', '哀家吃素，谁爱撑着谁吃'],
      lianzi: ['talk2', '哀家不当帘子，掉价'],
      beizi: ['talk2', '这被子潮，拿出去晒'],
      shu: ['talk2', '字太小，给上学的'],
      cha: ['talk2', '哀家不渴，那灯倒是上火'],
      brought: ['talk2', '哀家不缺这个'],
      else: ['talk2', '哀家眼花，耳朵可好使'],
    },
    gongnv: ['talk1', '她睡着呢，借啥都不知道'],
    brought: ['talk1', '这么用，当不了借口'],
    else: ['talk1', '光站着走不了，得有个借口'],
  },
  openers: {
    chuizi: {
      by: 'carry',
      was: 'icon:hammer',
      at: [310, ROW],
      size: 95,
      onto: 'dong',
      works: 'hit',
      ends: 'dong',
      front: true,
      says: ['talk1', '墙里藏着一床被子'],
    },
  },
  things: {
    yanzhao: { what: 'eyeMask', at: [-128, -155], size: 110, worn: true },
    fan: { what: 'roastChicken', at: [-310, ROW], size: 100 },
    pen: { what: 'basin', at: [-185, ROW], size: 105 },
    lianzi: { what: 'curtains', at: [-60, ROW], size: 95 },
    shu: { what: 'icon:open-book', at: [65, ROW], size: 95 },
    cha: { what: 'icon:teapot', at: [190, ROW], size: 95 },
    yifu: { what: 'icon:kimono', at: [-60, 215], size: 95, behind: 6 },
    beizi: { what: 'quilt', at: [-275, 210], size: 95, behind: 'chuizi' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动宫女的眼罩给太后',
      takes: 'yanzhao',
      onto: 'taihou',
      says: ['talk2', '天怎么黑了，都去睡吧'],
      acts: ['happy', 'sneak'],
      next: ['talk1', '臣妾告退，您慢慢睡'],
    },
    {
      id: 2,
      tips: '拖动烧鸡给妃子',
      takes: 'fan',
      says: '臣妾吃撑了，得去江南消消食',
      acts: ['joy', 'eat'],
      has: held('draw:roastChicken'),
      next: '走着去，不许坐船',
    },
    {
      id: 3,
      tips: '拖动脸盆给妃子',
      takes: 'pen',
      says: '臣妾去打水，井在宫外八十里',
      acts: ['happy', 'still'],
      has: held('draw:basin', 130),
      next: '去吧，别洒了',
    },
    {
      id: 4,
      tips: '拖动帘子给妃子',
      takes: 'lianzi',
      says: '臣妾是帘子，风一吹就走',
      acts: ['smug', 'float'],
      has: { icon: 'draw:curtains', at: 'chest', size: 330, dy: 0, z: 95 },
      next: '这帘子，怎么穿着鞋',
    },
    {
      id: 5,
      tips: '拖动书给妃子',
      takes: 'shu',
      says: '姐姐让让，我上学要迟到了',
      acts: ['shocked', 'run'],
      has: held('open-book'),
      next: '谁家孩子，快走，别迟到',
    },
    {
      id: 6,
      tips: '双击窗户',
      by: 'double',
      at: [-60, 215],
      size: 150,
      was: 'window',
      now: drawProp('window', { open: 1 }),
      says: ['talk2', '外面谁在卖糖葫芦'],
      acts: ['joy', 'wave'],
      next: ['talk1', '臣妾去买，您坐着等'],
    },
    {
      id: 7,
      tips: '双击窗户，|拖动衣服给妃子',
      takes: 'yifu',
      says: '奴婢倒垃圾的，借过',
      acts: ['happy', 'still'],
      has: { wear: 'scholar', color: 'blue' },
      next: '倒远点，味儿大',
    },
    {
      id: 8,
      tips: '拖动茶壶到灯上',
      takes: 'cha',
      works: 'pour',
      on: [120, 180],
      size: 100,
      was: 'icon:red-paper-lantern',
      says: ['talk2', '灯灭了，谁踩哀家的脚'],
      acts: ['shy', 'sneak'],
      next: ['talk1', '不是臣妾，臣妾都到门口了'],
    },
    {
      id: 9,
      tips: '拖动锤子到墙缝，|拖动被子给妃子',
      takes: 'beizi',
      says: '臣妾是一床被子，拿出去晒晒',
      acts: ['smug', 'hop'],
      has: { look: 'blanket', color: 'sky' },
      next: '今天太阳好，多晒会儿',
    },
    {
      id: 10,
      takes: 'yanzhao',
      trap: '您已游戏失败，不能拖动眼罩给妃子',
      says: '真黑，臣妾先眯一会儿',
      acts: ['asleep', 'faint'],
      has: { look: 'eyeMask' },
    },
  ],
  room: {
    hall: picture(backdrop('palace')),
    dong: picture('crack', { at: [-275, 210], size: 120 }),
    after_8: picture('icon:red-paper-lantern', { at: [120, 180], size: 78, tint: '#8a7f93', hidden }),
    after_chuizi: picture('wallHole', { at: [-275, 205], size: 165, hidden }),
  },
  game: {
    pos1: area([10, 10], { at: [-470, -190], scale: 0.6 }),
    while_8: cover({ opacity: 130, hidden }),
    gongnv: figure(maid, { at: [-130, -345], scale: 0.55 }),
    roleLayer: queue(
      COLORS.map(color => person('consort', { color, mood: 'worried' })),
      place,
    ),
    taihou: figure(dowager, { at: [-255, GROUND], scale: 0.88 }), // before those who leave behind her
    area_role: area([170, 420], { at: [40, GROUND + 210] }),
    after_win2: figure(emperor, { at: [90, GROUND], scale: 0.88, hidden }),
  },
});
