// A father mends the games console of his childhood for his son. It works, and keeps the best score: his mother's.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onLongShelf, picture, words } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Lets a part say { hidden } for { hidden: true }. It belongs on whatever must not be seen when
 * the level opens, such as the lit console or the smoke; `open` goes without it, because the
 * closed console in `gai` covers it.
 */
const hidden = true;
/**
 * The place of the console on the table, shared by `open`, `after_6` and `after_10`, so that
 * changing one drawing for another moves nothing. The closed console of the beginning lies in the
 * group `gai`: the group is at y -125, the picture stands at -92 within it, and -125 - 92 = -217,
 * the same height as here. Move one of them and the others have to follow, or the console jumps
 * when it is opened.
 */
const ON_TABLE = { stands: [0, -217], size: 300 } as const;
/**
 * The numbers and names in the acts are those used further down: while_13 goes with step 13, the
 * cartridge put in unblown, and so frightens him where the plain `while` lets him nod; at_win2
 * goes with the line win2, where he reads the score and is shocked right after his joy in at_win.
 */
const father = person('father', {
  mood: 'worried',
  acts: {
    while: { motion: 'nod', mood: 'happy' },
    while_13: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * He is bored with his phone until the console works. The phone is a slot, not part of the
 * drawing, so at_win can hide it by name; rename the slot and `hides` has to change too.
 */
const son = person('boy', {
  mood: 'bored',
  slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
  acts: { animation: { motion: 'phone', mood: 'bored' }, at_win: { motion: 'happy', mood: 'joy', hides: ['phone'] } },
});
/**
 * One act is enough, since she appears only as `after_win3`, hidden at first, and speaks the last
 * line, win3, through the bubble talk3.
 */
const grandmother = person('oldWoman', { mood: 'smug', acts: { animation: { motion: 'handsOnHips', mood: 'smug' } } });
/**
 * A picture hidden from the start, for what gets added to the console or rises from it. x and y
 * are places in the scene, not in the console, so these parts have to be moved by hand if ON_TABLE
 * changes. The first parameter takes its type from `picture`, so whatever is refused there is
 * refused here too.
 */
const part = (what: Parameters<typeof picture>[0], x: number, y: number, size: number) =>
  picture(what, { at: [x, y], size, hidden });

/**
 * Steps 1 to 5 form a chain, 6 to 9 are free in order once 5 is done, 10 waits for all four, and
 * 11 for 10. Step 12 has no `after`, so it doesn't wait for the repair. Steps 13 and 14 take the
 * same thing to the same place: 13 is the trap unless 12 is done, 14 needs 12 and 11. The ids are
 * also used in `goes`, in keys of lines and pictures, and in the level's `boxes` and `deeds`, so a
 * new number means changes in all of them.
 */
export default propBoxScene({
  id: 28660,
  name: '老游戏机复活',
  title: '修好爸爸的老游戏机',
  loses: { at: 'end', back: 'first' },
  levelType: '动脑',
  counts: true,
  view: { at: [0, -45], width: 740 },
  bubbles: {
    talk1: { at: [-255, 110], who: 'fatherSk' },
    talk2: { at: [250, 60], who: 'sonSk', tail: 'right' },
    talk3: { at: [-118, 80], who: 'after_win3' },
  },
  lines: {
    start: ['talk1', '儿子，看爸小时候的游戏机'],
    start2: ['talk2', '这不是饭盒吗'],
    start3: ['talk1', '二十年没动，卡带上都是灰'],
    lose: ['talk1', '冒烟了，卡槽里全是灰'],
    not_2: ['talk1', '干擦擦不掉，灰都住二十年了'],
    not_3: ['talk1', '灰没擦净，螺丝刀老打滑'],
    not_4: ['talk1', '灰不怕吹，螺丝更不怕'],
    not_5: ['talk1', '胶还硬着，它怕热不怕撬'],
    no_5: ['talk1', '盖子还没撬开呢'],
    not_10: ['talk1', '盖子留到最后，里头还没修完'],
    no_10: ['talk1', '还没修完，插上它得跳舞'],
    warn_kadai: ['talk1', '卡带得先吹一口，这是规矩'],
    no_11: ['talk1', '没插电，插啥都不亮'],
    wish_6: ['talk1', '两根线断了，谁给拉个手'],
    wish_9: ['talk1', '光哼哼不转，缺颗牙'],
    wish_7: ['talk1', '它啥都不记得了，得补补脑子'],
    wish_8: ['talk1', '最高分存不住，它夜里也得吃点电'],
    win: ['talk2', '亮了，爸，这个好玩'],
    win2: ['talk1', '最高分，九十九万，谁打的'],
    win3: ['talk3', '你睡着以后，我嗑着瓜子打的'],
  },
  vain: {
    sonSk: ['talk2', '我不会修，我只会玩'],
    brought: ['talk1', '往机器上用，别往我身上用'],
    before_11: { fatherSk: { brought: ['talk1', '我哪都没坏，拿去修它'], else: ['talk1', '我没坏，坏的是它'] } },
    fatherSk: ['talk1', '它醒了，肚子里还空着'],
  },
  steps: [
    {
      id: 1,
      tips: '拖动酒精到游戏机',
      takes: 'jiujing',
      onto: 'ji',
      works: 'pour',
      says: ['talk1', '这味儿，跟打针一样'],
    },
    {
      id: 2,
      tips: '拖动棉片到游戏机',
      takes: 'mianpian',
      onto: 'ji',
      works: 'rub',
      after: 1,
      says: ['talk1', '原来是白的，我一直以为是黄的'],
    },
    {
      id: 3,
      tips: '拖动螺丝刀到游戏机',
      takes: 'luosidao',
      onto: 'ji',
      works: 'rub',
      after: 2,
      says: ['talk1', '四颗螺丝，掉了五颗'],
    },
    {
      id: 4,
      tips: '拖动吹风筒到游戏机',
      takes: 'fengtong',
      onto: 'ji',
      works: 'blow',
      after: 3,
      says: ['talk1', '吹热了，胶就软了'],
    },
    {
      id: 5,
      tips: '拖动撬棒到游戏机',
      takes: 'qiaobang',
      onto: 'ji',
      works: 'hit',
      after: 4,
      says: ['talk1', '开了，里面怎么有新鲜瓜子'],
    },
    {
      id: 6,
      tips: '拖动胶带到游戏机',
      takes: 'jiaodai',
      onto: 'ji',
      after: 5,
      says: ['talk1', '线接上了，黄的接黄的，大概'],
    },
    {
      id: 7,
      tips: '拖动芯片到游戏机',
      takes: 'xinpian',
      onto: 'ji',
      after: 5,
      says: ['talk1', '芯片装反了？没事，它不知道'],
    },
    {
      id: 8,
      tips: '拖动电池到游戏机',
      takes: 'dianchi',
      onto: 'ji',
      after: 5,
      says: ['talk1', '遥控器的电池，先借一下'],
    },
    {
      id: 9,
      tips: '拖动齿轮到游戏机',
      takes: 'chilun',
      onto: 'ji',
      after: 5,
      says: ['talk1', '齿缝里也卡着瓜子壳，老鼠吧'],
    },
    {
      id: 10,
      tips: '拖动盖子到游戏机',
      takes: 'gaizi',
      onto: 'ji',
      after: [6, 7, 8, 9],
      says: ['talk1', '啪嗒，还是那个声音'],
    },
    {
      id: 11,
      tips: '拖动插头到游戏机',
      takes: 'chatou',
      onto: 'ji',
      after: 10,
      says: ['talk1', '通电了，开关咋磨得这么亮'],
    },
    { id: 12, tips: '点击卡带，吹一口气', says: ['talk1', '呼，别问为啥，就得吹'] },
    {
      id: 13,
      extra: true,
      takes: 'kadai',
      onto: 'ji',
      returns: true,
      trap: '您已操作失败，不能直接使用卡槽',
      unless: 12,
      says: ['talk1', '坏了，没吹，灰掉进卡槽掏不出来了'],
    },
    {
      id: 14,
      tips: '拖动吹过的卡带到游戏机',
      takes: 'kadai',
      onto: 'ji',
      after: [12, 11],
      says: ['talk1', '插进去了，手心全是汗'],
    },
  ],
  goes: { 5: { gai: [-700, -120] } },
  room: {
    room: picture(backdrop('room', 'evening')),
    ledge: picture('wallShelf', { stands: [0, 138], size: 300 }),
    telly: picture('television', { at: [0, 245], size: 270 }),
    after_win: group(
      {
        on: picture(drawProp('television', { on: 1 }), { size: 270 }),
        after_win2: words('最高分 999999', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [0, 58], hidden }),
      },
      { at: [0, 245], hidden },
    ),
  },
  game: {
    fatherSk: figure(father, { at: [-260, -325], scale: 0.82 }),
    sonSk: figure(son, { at: [265, -325], scale: 0.85 }),
    table: picture('table', { stands: [0, -345], size: [370, 130] }),
    guazi: picture('seeds', { at: [-166, -206], size: 46 }),
    open: picture(drawProp('retroConsole', { open: 1 }), ON_TABLE),
    after_6: picture(drawProp('retroConsole', { open: 1, on: 1 }), { ...ON_TABLE, hidden }),
    after_5: part('seeds', 25, -58, 60),
    after_7: part('graphicsCard', -85, -80, 70),
    after_8: part('icon:battery', 85, -80, 54),
    after_9: part('cog', 0, -105, 46),
    gai: group(
      {
        before_5: picture('retroConsole', { stands: [0, -92], size: 300 }),
        while_5: picture('consoleLid', { at: [0, 58], size: 296, hidden }),
        before_1: picture('stain', { at: [-60, 10], size: 110, opacity: 210 }),
        before_2: picture('stain', { at: [75, -20], size: 100, opacity: 210 }),
      },
      { at: [0, -125] },
    ),
    luosi: group(
      {
        nails: picture('screw', { size: 34 }),
        ...Object.fromEntries(
          [-120, -60, 60, 120].map((x, i) => [`nail${i}`, picture('screw', { at: [x, 0], size: 34 })]),
        ),
      },
      { at: [0, -160] },
    ),
    /** In its side. */
    after_11: picture('icon:electric-plug', { at: [166, -188], size: 60, angle: 90, hidden }),
    after_10: picture('retroConsole', { ...ON_TABLE, hidden }),
    after_13: part('smoke', 0, -20, 70),
    after_14: part('gameCartridge', 0, -25, 90),
    after_lose: part('smoke', 0, 60, 170),
    after_win3: figure(grandmother, { at: [-125, -400], scale: 0.85, hidden }), // before the table
    ji: area([330, 230], { at: [0, -130] }),
    list: onLongShelf({
      dianchi: ['icon:battery', '电池'],
      qiaobang: ['crowbar', '撬棒'],
      mianpian: ['cottonPad', '棉片'],
      gaizi: ['consoleLid', '盖子'],
      kadai: ['gameCartridge', '卡带'], // clear of the arrows, as a tap on it counts
      jiaodai: ['tape', '胶带'],
      chatou: ['icon:electric-plug', '插头'],
      luosidao: ['icon:screwdriver', '螺丝刀'],
      xinpian: ['graphicsCard', '芯片'],
      fengtong: ['hairDryer', '吹风筒'],
      chilun: ['cog', '齿轮'],
      jiujing: ['medicineBottle', '酒精'],
    }),
  },
});
