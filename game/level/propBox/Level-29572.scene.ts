// Everybody in the family lacks something, and it is all in two cupboards. So is what father has saved from his pocket money.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, hearts, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * For whatever must be out of sight at the start: the slots and figures named after_ and father's
 * power bank.
 */
const hidden = true;

/**
 * Steps 2 and 3 may come in either order, so teeth and glasses are separate looks that don't
 * depend on each other. The gap in his teeth is there from the start and belongs to before_2; the
 * glasses start hidden and belong to after_3.
 */
const grandpa = person('oldMan', {
  mood: 'sad',
  slots: { before_2: { look: 'missingTeeth' }, after_3: { look: 'glasses', hidden } },
  acts: { at_2: { motion: 'laugh', mood: 'joy' }, at_3: { motion: 'nod', mood: 'happy' } },
});
/**
 * The phone is drawn twice, dark for before_11 and lit for after_11, with the same hand and size
 * so that it doesn't jump when one replaces the other. The numbers in these names are step ids,
 * not places in the list: 11 is the fifth step. The power bank has a plain name and comes out
 * through shows in at_11.
 */
const father = person('father', {
  mood: 'bored',
  slots: {
    before_11: { icon: 'draw:phone', at: 'handRight', size: 80 },
    after_11: { icon: 'draw:phone', drawn: { on: 1 }, at: 'handRight', size: 80, hidden },
    dian: { icon: 'draw:powerBank', at: 'handLeft', size: 70, hidden },
  },
  acts: {
    while_4: { motion: 'clap', mood: 'joy' },
    at_11: { motion: 'phone', mood: 'joy', shows: ['dian'] },
    at_win: { motion: 'idle', mood: 'happy' },
    at_lose: { motion: 'coverEars', mood: 'scared' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'no', mood: 'scared' },
  },
});
/**
 * Crying is the resting animation and at_1 replaces it with drinking. at_lose has to name the
 * crying again, because a baby that already has its bottle would otherwise stay content while
 * mother shouts.
 */
const baby = person('baby', {
  mood: 'cry',
  slots: { after_1: { icon: 'baby-bottle', at: 'handRight', size: 90, hidden } },
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    at_1: { motion: 'drink', mood: 'happy' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Its act hangs on id 12, the step that takes yugan. Renumber that step and this key, before_12 in
 * vain and the step itself must change together.
 */
const cat = animal('cat', { mood: 'hungry', acts: { at_12: { motion: 'eat', mood: 'joy' } } });
/**
 * One drawing serves two hidden figures, after_win2 by the left cupboard and after_lose in the
 * middle. She is angry in both endings, so a single resting animation is enough; a change to it
 * shows in both.
 */
const mother = person('mother', { mood: 'angry', acts: { animation: { motion: 'handsOnHips', mood: 'angry' } } });

/**
 * No step has an after, so the family can be served in any order once the right cupboard is open.
 * What lies inside is behind zuoGui or youGui, and so is the plug of step 4, which is swiped where
 * it hangs instead of being dragged. loses.at and hearts(3) state the same limit and must be
 * changed together. The lit television after_4 has the place and size of the dark one in the room,
 * so it covers it exactly. The chest stands at x 275, in line with the right cupboard, and is what
 * the 'win2' line asks about.
 */
export default propBoxScene({
  id: 29572,
  name: '柜门别乱开',
  title: '给全家找东西，别给错人',
  loses: { at: 3 },
  levelType: '搞笑',
  view: { at: [0, -120], width: 740 },
  bubbles: {
    talk1: { at: [-95, 0], who: 'yeSk' },
    talk2: { at: [95, 0], who: 'baSk', tail: 'right' },
    talk3: { at: [235, -345], who: 'baoSk', tail: 'right' },
    talk4: { at: [-270, -365], who: 'maoSk', voice: 'baby' },
    talk5: { at: [-250, 20], who: 'after_win2' },
    talk6: { at: [15, 105], who: 'after_lose' },
  },
  lines: {
    start: ['talk1', '苹果咬不动，报纸看着像蚂蚁'],
    start2: ['talk2', '遥控器按秃了，两块屏幕还黑着'],
    start3: ['talk4', '喵，碗是空的'],
    lose: ['talk6', '吵什么，我一个人全包了'],
    win: ['talk2', '都有了，快把柜门关上'],
    win2: ['talk5', '等等，柜子里这个箱子是谁的'],
    win3: ['talk2', '不认识，它自己搬进来的'],
    wish_4: ['talk2', '手机能随身吃饭，电视得拴着吃'],
  },
  vain: {
    before_2: { yeSk: ['talk1', '啥？我没牙，说不利索'] },
    before_3: { yeSk: ['talk1', '啥？凑近点，看不清你是谁'] },
    yeSk: { brought: ['talk1', '这个又不能咬，又不能看'], else: ['talk1', '我看得清嚼得动，管管他们'] },
    before_11: { baSk: ['talk2', '我要的是电'] },
    after_11: { baSk: ['talk2', '有电了，谁都别跟我说话'] },
    before_4: { yaokong: ['talk2', '都按秃了，它没吃饭，叫不醒'] },
    yaokong: ['talk2', '都按秃了，留着砸核桃'],
    before_1: { baoSk: ['talk3', '哇，嘴里空空的'] },
    baoSk: {
      jiaya: ['talk3', '哇，我的牙自己会长'],
      brought: ['talk3', '哇，不是这个'],
      else: ['talk3', '咕咚，别抢我的'],
    },
    before_12: { maoSk: ['talk4', '喵，光摸我，碗还是空的'] },
    maoSk: {
      naiping: ['talk4', '喵，我断奶了'],
      brought: ['talk4', '喵，你自己吃'],
      else: ['talk4', '喵，吃饱了，随便摸'],
    },
  },
  openers: {
    zuoGui: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [-275, -235],
      size: 283,
      says: ['talk1', '我八年没开过这个柜子'],
    },
    youGui: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [275, -235],
      size: 283,
      says: ['talk2', '右边的，能不开就不开'],
    },
  },
  things: {
    jiaya: { what: 'icon:tooth', at: [-320, -95], size: 84, behind: 'zuoGui' },
    yanjing: { what: 'icon:glasses', at: [-235, -150], size: 90, behind: 'zuoGui' },
    yaokong: { what: 'remote', at: [225, -175], size: 84, behind: 'youGui' },
    naiping: { what: 'icon:baby-bottle', at: [225, -90], size: 84, behind: 'youGui' },
    chongdian: { what: 'powerBank', at: [320, -90], size: 84, behind: 'youGui' },
    yugan: { what: 'icon:fish', at: [320, -175], size: 84, behind: 'youGui' },
  },
  steps: [
    {
      id: 1,
      tips: '双击右边的柜子，|拖动奶瓶给宝宝',
      takes: 'naiping',
      onto: 'baoSk',
      says: ['talk3', '咕咚，今天先不哭了'],
    },
    {
      id: 2,
      tips: '双击左边的柜子，|拖动假牙给爷爷',
      takes: 'jiaya',
      onto: 'yeSk',
      gone: true,
      says: ['talk1', '装上了，谁说我咬不动'],
    },
    {
      id: 3,
      tips: '双击左边的柜子，|拖动眼镜给爷爷',
      takes: 'yanjing',
      onto: 'yeSk',
      says: ['talk1', '看清了，原来咱家有猫'],
    },
    {
      id: 4,
      tips: '双击左边的柜子，|上滑插头',
      by: 'up',
      at: [-275, -40],
      size: 84,
      was: 'icon:electric-plug',
      behind: 'zuoGui',
      says: ['talk2', '电视亮了，正好是广告'],
    },
    {
      id: 11,
      tips: '双击右边的柜子，|拖动充电宝给爸爸',
      takes: 'chongdian',
      onto: 'baSk',
      says: ['talk2', '百分之一，够我高兴半天'],
    },
    {
      id: 12,
      tips: '双击右边的柜子，|拖动鱼给猫',
      takes: 'yugan',
      onto: 'maoSk',
      says: ['talk4', '喵，这个家还有好人'],
    },
  ],
  room: {
    wall: picture(backdrop('livingRoom')),
    shelf: picture('wallShelf', { at: [160, 138], size: 230 }),
    tv: picture('television', { at: [160, 210], size: 190 }),
  },
  game: {
    hearts: hearts(3),
    after_4: picture(drawProp('television', { on: 1 }), { at: [160, 210], size: 190, hidden }),
    after_win2: figure(mother, { at: [-265, -335], scale: 0.82, hidden }),
    after_lose: figure(mother, { at: [0, -250], scale: 0.82, hidden }),
    yeSk: figure(grandpa, { at: [-95, -430], scale: 0.88 }),
    baSk: figure(father, { at: [95, -430], scale: 0.88 }),
    baoSk: figure(baby, { at: [255, -585], scale: 0.75 }),
    wan: picture('bowl', { stands: [-160, -595], size: 64 }),
    maoSk: figure(cat, { at: [-265, -585], scale: 0.6 }),
    after_win: picture('chest', { stands: [275, -210], size: 90, hidden }),
  },
});
