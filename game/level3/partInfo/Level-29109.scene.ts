// A notice in the hall complains of "certain people", and eight neighbours say that it can't mean them. Each has left something behind. So has whoever glued the notice to the new paint.

import { person } from '../../../art/index.ts';
import { backdrop, figure, onShelf, picture, triesLeft, words } from '../../../workshop/kit/index.ts';
import { partInfoScene } from './partInfo.scene.ts';

/**
 * Stands for the option of the same name, here for the stain that waits for `win2`.
 */
const hidden = true;
/**
 * Heights of the two rows: `n1` to `n3` stand in the back one, `n4` to `n7` and `dama` in the
 * front one.
 */
const [BACK, FRONT] = [-175, -430];
/**
 * Builds the act for the moment when a neighbour's step is done: `caught(4)` gives `at_4`, still
 * and shy. A computed key is a mere string to the type checker, and `never` fits wherever acts are
 * expected, so a wrong number goes unnoticed by the compiler. `n3` and `n7` write their acts out,
 * having an `animation` of their own besides.
 */
const caught = (part: number) => ({ [`at_${part}`]: { motion: 'still', mood: 'shy' } }) as never;

/**
 * The glue in her hand and the print on her chest are in view from the start, and no act hides
 * them, so the clue to the ending can be seen all along. She is startled at `win2`, when the stain
 * appears, and ashamed from `win3` on; `win4` has no act of its own.
 */
const scout = person('oldWoman', {
  color: 'red',
  mood: 'angry',
  slots: {
    jiao: { icon: 'draw:glue', at: 'handLeft', size: 70 },
    xiuzhang: { icon: 'draw:sealPrint', at: 'chest', size: 40, dx: -40 },
  },
  acts: {
    animation: { motion: 'point', mood: 'angry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'still', mood: 'shy' },
  },
});

/**
 * The number of a step links thing, neighbour and bubble. `tong` is step 6, goes to `n6`, and the
 * answer comes from `f3`, which has the same x of 150: `b1` to `b3` speak for the back row, `f1`
 * to `f4` for the front. The order on the shelf differs from that of the steps and gives nothing
 * away. `loses.at` and `triesLeft` both say 5 and have to change together, or the display no
 * longer fits the rule.
 */
export default partInfoScene({
  id: 29109,
  name: '人物对号入座',
  title: '把七样证据还给邻居',
  loses: { at: 5, back: 'mistake' },
  levelType: '真假',
  view: { at: [0, -50], width: 750 },
  bubbles: {
    da: { at: [-300, -205], voice: 'oldWoman', mood: 'angry' },
    b1: { at: [-180, 65], voice: 'man' },
    b2: { at: [0, 65], voice: 'woman' },
    b3: { at: [180, 65], tail: 'right', voice: 'man' },
    f1: { at: [-150, -215], voice: 'boy' },
    f2: { at: [0, -175], voice: 'oldMan' },
    f3: { at: [150, -175], tail: 'right', voice: 'woman' },
    f4: { at: [295, -175], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['da', '告示贴了，某些人心里有数'],
    start2: ['b1', '说谁呢，反正不是我'],
    win: ['da', '七个全认了，散会'],
    win2: ['b2', '大妈，这墙昨天刚刷的'],
    win3: ['b3', '胶水印，跟您手上的一样'],
    win4: ['da', '那什么，某些人也有我'],
  },
  vain: { dama: ['da', '我是来抓人的，不在名单上'], else: ['da', '看看谁身上还带着呢'] },
  steps: [
    { id: 1, tips: '拖动断琴弦给抱吉他的男人', says: ['b1', '半夜弹琴的是我，断的也是我心'] },
    { id: 2, tips: '拖动鞋跟给站不平的女人', says: ['b2', '楼下说像啄木鸟，原来是我'] },
    { id: 3, tips: '拖动空外卖盒给嘴油的男人', says: ['b3', '我以为是送我的，写着我爱吃的'] },
    { id: 4, tips: '拖动碎玻璃给拿球的男孩', says: ['f1', '球自己想进去看看'] },
    { id: 5, tips: '拖动瓜子壳给嗑瓜子的大爷', says: ['f2', '我是留着喂鸟，鸟没来'] },
    { id: 6, tips: '拖动漏水壶给抱花的女人', says: ['f3', '花渴了，楼下的被子也渴了'] },
    { id: 7, tips: '拖动狗绳给找狗的男人', says: ['f4', '难怪它今天回来得这么自由'] },
  ],
  game: {
    hall: picture(backdrop('room'), { tint: '#efe7d8' }),
    cuowu: triesLeft(5, [0, 372]),
    gao: picture('sheet', { at: [0, 240], size: 190 }),
    zi: words('某些人\n注意点', { letters: 42, color: '#c0392b', lineHeight: 52 }, { at: [0, 250] }),
    after_win2: picture('stain', { at: [0, 140], size: 150, hidden }),
    n1: figure(
      person('man', {
        hair: 'messy',
        hairColor: 'blonde',
        color: 'black',
        slots: { qin: { icon: 'guitar', at: 'chest', size: 150, dy: 30 } },
        acts: caught(1),
      }),
      { at: [-180, BACK], scale: 0.56 },
    ),
    n2: figure(
      person('beauty', {
        shoes: 'none',
        slots: { xie: { icon: 'high-heeled-shoe', at: 'handRight', size: 80 } },
        acts: caught(2),
      }),
      { at: [0, BACK], scale: 0.56 },
    ),
    n3: figure(
      person('man', {
        color: 'orange',
        slots: { tui: { icon: 'poultry-leg', at: 'handRight', size: 80 } },
        acts: { animation: 'eat', at_3: { motion: 'still', mood: 'shy' } },
      }),
      { at: [180, BACK], scale: 0.56 },
    ),
    n4: figure(
      person('boy', {
        mood: 'smug',
        slots: { qiu: { icon: 'soccer-ball', at: 'handRight', size: 80 } },
        acts: caught(4),
      }),
      { at: [-150, FRONT], scale: 0.6 },
    ),
    n5: figure(
      person('oldMan', { slots: { gua: { icon: 'draw:snackBag', at: 'handRight', size: 80 } }, acts: caught(5) }),
      { at: [0, FRONT], scale: 0.58 },
    ),
    n6: figure(
      person('mother', {
        hair: 'curly',
        slots: { hua: { icon: 'draw:plant', at: 'chest', size: 110, dy: 30 } },
        acts: caught(6),
      }),
      { at: [150, FRONT], scale: 0.56 },
    ),
    n7: figure(
      person('father', {
        color: 'green',
        mood: 'worried',
        slots: { gu: { icon: 'bone', at: 'handRight', size: 80 } },
        acts: { animation: 'lookAround', at_7: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [295, FRONT], scale: 0.56 },
    ),
    dama: figure(scout, { at: [-300, FRONT], scale: 0.62 }),
  },
  boxes: {
    huo: onShelf({
      waimai: ['icon:takeout-box', '空外卖盒'],
      xian: ['wire', '断琴弦'],
      boli: ['shards', '碎玻璃'],
      gen: ['lipstick', '掉的鞋跟'],
      sheng: ['skippingRope', '断狗绳'],
      ke: ['seeds', '瓜子壳'],
      tong: ['wateringCan', '漏水壶'],
    }),
  },
});
