// A magic mirror says that the queen is not the fairest, and she makes herself up for an hour. Then somebody wipes the mirror.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, blush, figure, group, lens, onLongShelf, picture } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { eventScene } from '../eventScene/eventScene.scene.ts';

/**
 * Shorthand for slots and groups that wait out of sight for their step or line.
 */
const hidden = true;
/**
 * Scales the queen and, through on(), the heights of the drop areas, so they stay on her when it
 * changes. The sizes of those areas are not scaled and have to be fitted by hand.
 */
const SIZE = 1.2;
/**
 * The point where she stands. on() adds a scaled height to it: lian at 395 lands at -350 + 395 *
 * 1.2 = 124, and shou at 230 lands at -74. The eyes, at 144.4, and the mouth, at 96.4, come so
 * close to the face's point that their areas overlap it.
 */
const [X, Y] = [95, -350];
/** A place on her, as high above her feet as it is drawn. */
const on = (size: readonly [number, number], high: number, x = 0) =>
  area(size, { at: [X + x * SIZE, Y + high * SIZE] });

/**
 * The box leaves 4 beyond the outermost points, 0 and 110, because half of the 7-wide stroke, 3.5,
 * reaches past them and would otherwise fall outside.
 */
const brows = drawing(
  () => line('0,14 22,2 46,8', '#4a2f28', 7) + line('64,8 88,2 110,14', '#4a2f28', 7),
  () => ({ x: -4, y: -4, width: 118, height: 24 }),
);
/** The colour of her new lenses. */
const GREEN = '#3f9b8c';
/**
 * Spread into five face slots, all hidden at first, of which an act shows one at a time. The iris
 * colour is also that of the lens on the shelf, item5, so the two stay alike.
 */
const eyes = { iris: GREEN, hidden } as const;
/**
 * Drawn with full: 0 so that halfFull can put in a level of its own.
 */
const bottle = drawProp('perfume', { full: 0 });
/**
 * The liquid is laid over the bottle from y -24 to -5. The bottle's own box is kept, so the
 * addition does not change the measure of the picture.
 */
const halfFull = drawing(() => bottle.svg() + rect(-28, -24, 56, 19, '#ff9dc4', 6), bottle.box);
/**
 * Her looks follow the step ids. The before_ slots are on her from the start, while the after_
 * slots begin hidden. Each lv_ act repeats the motion of the at_ act with the same number but
 * shows a green-eyed face where that one sets a mood: at_5 is smug, and lv_5 shows deyi, which is
 * smug with the new irises. A change of motion in one of such a pair belongs in the other too.
 * at_win4 hides after_14 because the apple then appears in the mirror's after_win4 group.
 */
const queen = person('empress', {
  hair: 'palace',
  hairColor: 'black',
  mood: 'angry',
  slots: {
    before_2: { look: 'eyeBags' },
    before_5: { look: 'spots' },
    after_21: { look: 'smokyEyes', hidden },
    before_12: { look: 'leafOnTeeth' },
    meitong: { face: 'happy', ...eyes },
    deyi: { face: 'smug', ...eyes },
    xia: { face: 'shocked', ...eyes },
    huai: { face: 'evil', ...eyes },
    hai: { face: 'shy', ...eyes },
    after_7: { icon: brows, at: 'face', size: 100, dy: -36, hidden },
    after_8: { look: 'lashes', hidden },
    after_9: { look: 'lipstick', hidden },
    after_10: { look: 'makeup', hidden },
    after_11: { icon: blush, at: 'face', size: 108, dy: 27, hidden },
    after_14: { icon: drawProp('icon:red-apple', { dirty: 1 }), at: 'handRight', size: 90, hidden },
    shan: { icon: 'sparkles', at: 'face', size: 56, dx: 62, dy: -34, hidden },
    fen: { icon: 'dashing-away', at: 'face', size: 64, dx: 74, dy: 10, hidden },
  },
  acts: {
    at_1: { motion: 'happy', mood: 'happy', shows: ['shan'] },
    at_2: { motion: 'happy', mood: 'joy' },
    at_3: { motion: 'nod', mood: 'happy', shows: ['shan'] },
    at_4: { motion: 'shake', mood: 'dizzy', shows: ['fen'] },
    at_5: { motion: 'still', mood: 'smug' },
    at_6: { motion: 'still', shows: ['meitong'] },
    at_7: { motion: 'still', mood: 'evil' },
    at_8: { motion: 'still', mood: 'joy' },
    at_9: { motion: 'still', mood: 'kiss' },
    at_10: { motion: 'still', mood: 'love' },
    at_11: { motion: 'still', mood: 'shy' },
    at_12: { motion: 'laugh', mood: 'joy' },
    at_13: { motion: 'wave', mood: 'joy' },
    at_14: { motion: 'handsOnHips', mood: 'smug' },
    at_21: { motion: 'shake', mood: 'cry' },
    lv_1: { motion: 'happy', shows: ['meitong', 'shan'] },
    lv_3: { motion: 'nod', shows: ['meitong', 'shan'] },
    lv_5: { motion: 'still', shows: ['deyi'] },
    lv_7: { motion: 'still', shows: ['huai'] },
    lv_11: { motion: 'still', shows: ['hai'] },
    lv_14: { motion: 'handsOnHips', shows: ['deyi'] },
    at_10002: { motion: 'shake', mood: 'cry' },
    at_10003: { motion: 'handsOnHips', shows: ['deyi'] },
    at_win3: { motion: 'still', shows: ['xia'] },
    at_win4: { motion: 'still', shows: ['huai'], hides: ['after_14'] },
  },
});

/**
 * Only steps 2 and 3 wait for another, step 20; the rest have no order among them. Step 20 lets
 * either of item14 and item15 be dragged onto the other. Either one brought to the eyes by itself
 * is step 21, the trap, which returns the piece so that play can go on to the end. Sounds s1 to
 * s14, s20 and s21 carry the step ids. In the mirror, the smile before_win4 sits inside the
 * after_win3 group, so it is seen only from win3 until win4, while the glass stays outside these
 * groups and remains throughout.
 */
export default eventScene({
  id: 27203,
  name: '魔镜说她不美',
  title: '帮王后打扮得最美',
  loses: { at: 'end', tells: 'last' },
  levelType: '变美',
  view: { at: [0, 105], width: 750 },
  sounds: {
    s1: { sound: 'bubbles' },
    s2: { sound: 'splash' },
    s3: { sound: 'pour' },
    s4: { sound: 'smoke' },
    s5: { sound: 'put' },
    s6: { sound: 'sparkle' },
    s7: { sound: 'scratch' },
    s8: { sound: 'click' },
    s9: { sound: 'heart' },
    s10: { sound: 'page' },
    s11: { sound: 'pop' },
    s12: { sound: 'scratch' },
    s13: { sound: 'swipe' },
    s14: { sound: 'drop' },
    s20: { sound: 'pour' },
    s21: { sound: 'cry' },
  },
  bubbles: {
    jing_talk: { at: [-250, 225], who: 'jingzi', voice: 'oldMan' },
    nv_talk: { at: [-50, 222], tail: 'right' },
  },
  lines: {
    wish_8: ['jing_talk', '睫毛都趴着，还没起床吧'],
    wish_12: ['jing_talk', '您笑一个，牙上咋长叶子了'],
    wish_7: ['jing_talk', '眉毛淡得，像跟别人借的'],
    wish_10: ['jing_talk', '眼皮上阴天，就差一片晚霞'],
    wish_11: ['jing_talk', '脸皮真厚，一点都不会害羞'],
    wish_13: ['jing_talk', '脸笑开了，手还皱着眉'],
    wish_14: ['jing_talk', '手里空空的，就差一点坏心眼'],
    wish_5: ['jing_talk', '您脸上撒的，是红豆吗'],
    start: ['jing_talk', '最美的是白雪，你咋灰头土脸的'],
    '10001': ['nv_talk', '胡说，最美的是我'],
    start2: ['jing_talk', '那眼袋，干贴可救不回来'],
    lift_item14: ['jing_talk', '这瓶辣眼睛，眼贴倒爱喝'],
    lift_item15: ['jing_talk', '眼贴渴了半年，先喂它喝点'],
    '10002': ['nv_talk', '太丑了，魔法失灵了'],
    lose2: ['jing_talk', '不怪苹果，怪眼贴没先喝精华'],
    no_20: ['nv_talk', '先拿精华泡泡眼贴'],
    '10003': ['nv_talk', '我才是最美的女人'],
    win2: ['jing_talk', '哎，原来是我脸上有灰'],
    win3: ['jing_talk', '擦干净一看，最美的是我'],
    win4: ['nv_talk', '苹果不送白雪了，你吃'],
  },
  vain: {
    jingzi: { brought: ['jing_talk', '给我干啥，我又不化妆'], else: ['jing_talk', '先别管我，您打扮完我再洗脸'] },
    lian: {
      item11: ['nv_talk', '脸不用刷，是牙上长草了'],
      item12: ['nv_talk', '脸够滑了，手都看得眼红了'],
    },
    item13: ['nv_talk', '拿去送白雪的，我可不吃'],
    item15: ['nv_talk', '干巴巴的，得泡点精华'],
  },
  steps: chapter(1, [
    { id: 1, takes: 'item0', onto: 'lian', tips: '拖动水光针给脸' },
    { id: 20, takes: ['item14', 'item15'], onto: ['item15', 'item14'], extra: true },
    {
      id: 2,
      takes: 'item1',
      onto: 'yanjing',
      after: [20],
      tips: '拖动满瓶精华和眼贴组合成眼部精华，|拖动眼部精华给眼睛',
    },
    {
      id: 3,
      takes: 'item2',
      onto: 'lian',
      after: [20],
      tips: '拖动半瓶精华给脸',
    },
    { id: 4, takes: 'item3', onto: 'lian', tips: '拖动粉扑给脸' },
    { id: 5, takes: 'item4', onto: 'lian', tips: '拖动遮瑕给脸', says: ['nv_talk', '红豆收好，晚上熬粥'] },
    { id: 6, takes: 'item5', onto: 'yanjing', tips: '拖动美瞳给眼睛' },
    { id: 7, takes: 'item6', onto: 'meimao', tips: '拖动眉笔给眉毛', says: ['nv_talk', '眉毛有了，不用跟人借了'] },
    { id: 8, takes: 'item7', onto: 'yanjing', tips: '拖动睫毛夹给眼睛', says: ['nv_talk', '睫毛起床了，快来给我请安'] },
    { id: 9, takes: 'item8', onto: 'zuiba', tips: '拖动口红给嘴巴' },
    { id: 10, takes: 'item9', onto: 'yanjing', tips: '拖动眼影盘给眼睛' },
    { id: 11, takes: 'item10', onto: 'lian', tips: '拖动腮红给脸', says: ['nv_talk', '脸红了，其实是气的'] },
    { id: 12, takes: 'item11', onto: 'zuiba', tips: '拖动牙刷给嘴巴', says: ['nv_talk', '这片菜叶，还是昨天的呢'] },
    { id: 13, takes: 'item12', onto: 'shou', tips: '拖动护手霜给手', says: ['nv_talk', '手嫩了，拿啥都显得善良'] },
    { id: 14, takes: 'item13', onto: 'shou', tips: '拖动烂苹果给手' },
    {
      id: 21,
      extra: true,
      takes: ['item14', 'item15'],
      onto: 'yanjing',
      returns: true,
      says: [
        ['nv_talk', '辣眼睛，这两样咋不合着用'],
        ['jing_talk', '眼睛熏黑了，美不回来，重来吧'],
      ],
      trap: '您的操作已失误请重新开始：拖动满瓶精华和眼贴组合成眼部精华，拖动眼部精华给眼睛',
    },
  ]),
  game: {
    palace: picture(backdrop('palace', 'evening')),
    jingzi: group(
      {
        glass: picture('mirror', { size: [250, 440] }),
        before_win3: group({
          dust: picture('stain', { at: [-10, 60], size: 150, opacity: 170 }),
          face: picture('icon:neutral-face', { at: [0, 30], size: 130 }),
        }),
        after_win3: group(
          { before_win4: picture('icon:grinning-face-with-smiling-eyes', { size: 130 }) },
          { at: [0, 30], hidden },
        ),
        after_win4: group(
          {
            scared: picture('icon:face-screaming-in-fear', { at: [0, 30], size: 130 }),
            apple: picture(drawProp('icon:red-apple', { dirty: 1 }), { at: [62, -40], size: 100 }),
          },
          { hidden },
        ),
      },
      { at: [-240, -60], size: [250, 440] },
    ),
    nv: figure(queen, { at: [X, Y], scale: SIZE }),
    lian: on([230, 210], 395),
    yanjing: on([200, 70], 412),
    meimao: on([200, 60], 440),
    zuiba: on([130, 100], 372),
    shou: on([330, 130], 230),
    shelves: onLongShelf(
      {
        item0: ['icon:syringe', '水光针'],
        item3: ['compact', '粉扑'],
        item4: ['tube', '遮瑕'],
        item5: [lens(GREEN), '美瞳'],
        item6: ['browPencil', '眉笔'],
        item7: ['hairClip', '睫毛夹'],
        item8: ['icon:lipstick', '口红'],
        item9: ['makeup', '眼影盘'],
        item10: ['creamJar', '腮红'],
        item11: ['icon:toothbrush', '牙刷'],
        item12: ['icon:lotion-bottle', '护手霜'],
        item13: [drawProp('icon:red-apple', { dirty: 1 }), '烂苹果'],
        item14: ['perfume', '满瓶精华'],
        item15: ['eyeMask', '眼贴'],
        item1: [drawProp('eyeMask', { wet: 1 }), '眼部精华'],
        item2: [halfFull, '半瓶精华'],
      },
      ['item1', 'item2'],
    ),
  },
});
