// A ghost has forgotten where her husband sleeps, and looks into the empty house again and
// again. The man who lives there for nothing hopes that she never finds him in the wardrobe.

import { oval, shape } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, collage, cover, figure, onShelf, picture } from '../../../workshop/kit/index.ts';
import { clawMarks, ghostFrom, propBoxScene, scratched } from './propBox.scene.ts';

/**
 * Named like the property it fills, for the shorthand in slots and pictures.
 */
const hidden = true;
/**
 * Where the woman stands in the room. She shares the height of -440 with the squatter at x = -235,
 * so the two are on one floor; the losing move to [-80, -440] keeps that height and brings her
 * over to his side.
 */
const HER = [172, -440] as const;
/**
 * Describes an icon carried in the woman's right hand, used by the has entries of the steps. Size
 * 110 suits the photo, while the spatula asks for 130 and the apple for 80. The mop is written out
 * in full there, because it also needs a turn.
 */
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

/** There is a hole in the pane. */
const hole = drawing(() =>
  shape(
    '-34,4,0 -14,-8,0 -18,-30,0 2,-14,0 22,-32,0 18,-6,0 38,4,0 16,12,0 20,34,0 0,18,0 -20,32,0 -14,12,0',
    '#12163a',
    'stroke="#dfe8ff" stroke-width="3"',
  ),
);
/**
 * The window after step 9. It is built from the same night window, at the same 150, that the step
 * shows beforehand, so when one picture replaces the other nothing seems to change but the hole.
 * The hole comes second in order to lie on top of the pane, a little off the centre.
 */
const SMASHED = collage([drawProp('window', { night: 1 }), 0, 0, 150], [hole, -18, -24, 66]);
/** Of bare feet. */
const footprints = drawing(
  () =>
    [
      [0, 0],
      [34, 26],
      [74, 4],
      [108, 30],
    ]
      .map(([x = 0, y = 0]) => oval(x + 9, y, 12, 8, '#2c2440') + oval(x - 9, y, 5, 6, '#2c2440'))
      .join(''),
  () => ({ x: -13, y: -8, width: 142, height: 46 }),
);

/**
 * She has just one act here, pointing at the man she takes home when the level is lost. Her
 * behaviour during a visit comes from the steps instead, each with a pair of mood and motion, such
 * as 'sad' and 'hug' for the photo. She goes through ghostFrom, not figure, because she changes at
 * win2.
 */
const woman = person('woman', {
  wears: 'sundress',
  color: 'white',
  hair: 'long',
  hairColor: 'black',
  mood: 'worried',
  acts: { at_lose: { motion: 'point', mood: 'joy' } },
});
/**
 * The bottle in his hand is a slot with the same name as the thing jiu, which is marked as worn
 * and placed at his hand. Steps 9 and 11 both take it and both return it, so he must be able to
 * hold it again after each. His acts follow the story: scared when she first speaks, shocked when
 * step 10 opens the wardrobe, and in tears at win3, when he gives up the house.
 */
const squatter = person('beggar', {
  mood: 'smug',
  slots: { jiu: { icon: 'draw:wineBottle', at: 'handRight', size: 110 } },
  acts: {
    at_start2: { motion: 'still', mood: 'scared' },
    at_10: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'no', mood: 'scared' },
    at_win: { motion: 'argue', mood: 'angry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'scared', mood: 'cry' },
  },
});
/**
 * He appears as after_10, once the wardrobe has been opened, at half scale so that he fits inside
 * it. The robe in front of him is huge, 490, and has a high z, so it covers his body like
 * something on a hanger. Its slot is named before_win2 and his waving at_win2: the disguise
 * belongs to the time before she recognises him, and the greeting to the moment she does.
 */
const husband = person('ghost', {
  hair: 'short',
  mood: 'sleepy',
  slots: { before_win2: { icon: outfit('robe', { color: 'plum' }), at: 'chest', size: 490, z: 100 } }, // he sleeps among the clothes
  acts: { at_win2: { motion: 'wave', mood: 'love' } },
});

/**
 * Steps 1 to 9 and 11 are the ten visits: each sends her out and has a back line for her return.
 * Step 10, the wardrobe, is extra: it has no back line, and its errorTips is the text for a player
 * who left it out. Step 12 is the trap with the apple, which the squatter merely refuses. The
 * bottle serves steps 9 and 11, so the target tells them apart. The sheet bu and the television of
 * step 7 share [322, -238], and the snoring before_10 and the husband after_10 share x = -35; move
 * such pairs together.
 */
export default propBoxScene({
  id: 30092,
  name: '十次进凶宅',
  title: '十次之内帮她找到老公',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -90], width: 720 },
  sounds: { once_win3: { sound: 'scratch' }, once_lose2: { sound: 'scratch' } },
  bubbles: {
    talk1: { at: [195, 10], who: ['after_win2', 'mainRole'], tail: 'right', voice: 'ghost' },
    talk2: { at: [-235, 10], who: 'badSk' },
  },
  lines: {
    start: ['talk2', '凶宅免房租，就是柜子打呼噜'],
    start2: ['talk1', '有人吗，我老公是不是睡这儿'],
    start3: ['talk2', '苹果别给她，谁给她就跟谁走'],
    lose: ['talk1', '不找了，就你吧，跟我回家'],
    lose2: ['', '门关上了，里面有人挠门'],
    win: ['talk2', '来十次了，你老公不在这儿'],
    win2: ['talk1', '老公，你睡这儿也不说一声'],
    win3: ['talk2', '这房子让给你们，我睡桥洞'],
    wish_1: ['talk1', '他长啥样来着，我都快忘了'],
    wish_2: ['talk1', '他爱做鬼脸，一做我就跑'],
    wish_3: ['talk1', '他冬天那件，领子是我缝的'],
    wish_5: ['talk1', '这个点，他也该下班了'],
    wish_7: ['talk1', '他一回家，就盯着会亮的那个'],
    wish_8: ['talk1', '他进门头一句，准是饿了'],
    wish_10: ['talk1', '他打呼噜，三条街都听得见'],
    wish_11: ['talk2', '她一听见碎的声音，准去拿扫把'],
  },
  vain: {
    badSk: {
      dayi: ['talk2', '我穿过，袖子短，不是我的'],
      pingguo: ['talk2', '我不会削皮，也别让她瞧见'],
      tuoba: ['talk2', '地上的脚印是我的，我不拖'],
      brought: ['talk2', '这屋的东西，都归我管'],
      else: ['talk2', '这屋的东西，都归我管'],
    },
    mainRole: { jiu: ['talk1', '我老公不喝酒，这瓶子一碰就碎'] },
    old_10: { brought: ['talk1', '里头有人睡着，轻点按'] },
    old_11: { brought: ['talk1', '这个不是我老公的'], else: ['talk2', '拿手摸可摸不碎'] },
    brought: ['talk1', '这个不是我老公的'],
    before_10: { else: ['talk1', '我自己都忘了他睡哪，你想想'] },
    else: ['talk1', '这呼噜真耳熟，是谁来着'],
  },
  things: { jiu: { what: 'wineBottle', at: [-144, -228], size: 110, worn: true } },
  openers: {
    bu: {
      by: 'up',
      was: 'dustSheet',
      now: [drawProp('television', { snow: 1 }), 110],
      stands: [322, -238],
      size: 113,
      says: '电视自己亮了，我先看看',
    },
  },
  steps: [
    {
      id: 1,
      resets: true,
      tips: '点击墙上的合影',
      by: 'tap',
      at: [-195, 310],
      size: 100,
      was: 'photo',
      says: '照片上就是他，我去问邻居',
      acts: ['sad', 'hug'],
      has: held('draw:photo', 110),
      back: '邻居看看照片，看看我，跑了',
    },
    {
      id: 2,
      tips: '拖动面具给女人',
      takes: 'mianju',
      says: '吓我一跳，我出去定定神',
      acts: ['scared', 'scared'],
      has: { icon: 'draw:demonMask', at: 'face', size: 170 },
      back: '门口的狗，倒被我吓一跳',
    },
    {
      id: 3,
      tips: '拖动大衣给女人',
      takes: 'dayi',
      says: '不是他的尺寸，我去问裁缝',
      acts: ['worried', 'think'],
      has: { wear: 'trenchCoat' },
      back: '裁缝的孙子说，裁缝走了',
    },
    {
      id: 4,
      tips: '拖动拖把给女人',
      takes: 'tuoba',
      says: '地上有脚印，我跟去看看',
      acts: ['happy', 'lookAround'],
      has: { icon: 'draw:mop', at: 'handRight', size: 200, turn: 180 },
      back: '跟了一圈，脚印是流浪汉的',
    },
    {
      id: 5,
      resets: true,
      tips: '双击挂钟',
      by: 'double',
      at: [75, 60],
      size: 100,
      was: drawProp('wallClock', { time: [6, 0] }),
      now: drawProp('wallClock', { time: [6, 0] }),
      says: '六点了，我去接他下班',
      acts: ['joy', 'run'],
      back: '单位拆了，六十年前就拆了',
    },
    {
      id: 6,
      resets: true,
      tips: '长按吊灯',
      by: 'hold',
      at: [75, 255],
      size: 120,
      was: drawProp('ceilingLamp', { on: 1 }),
      now: 'ceilingLamp',
      says: '灯坏了，我去买根蜡烛',
      acts: ['scared', 'lookAround'],
      back: '蜡烛一见我，火就绿了',
    },
    {
      id: 7,
      tips: '上滑布，|点击电视',
      by: 'tap',
      on: [322, -238],
      size: 110,
      behind: 'bu',
      says: '电视里有人，我去帮她出来',
      acts: ['shocked', 'still'],
      back: '她说不用，她自己会爬',
    },
    {
      id: 8,
      tips: '拖动锅铲给女人',
      takes: 'guochan',
      says: '该做饭了，我去买条鱼',
      acts: ['happy', 'nod'],
      has: held('draw:spatula', 130),
      back: '鱼贩子收了钱，钱烧起来了',
    },
    {
      id: 9,
      tips: '拖动男人的酒瓶到窗户',
      takes: 'jiu',
      returns: true,
      at: [-60, 290],
      size: 150,
      was: drawProp('window', { night: 1 }),
      now: SMASHED,
      says: '谁砸窗户，我下楼看看',
      acts: ['angry', 'lookAround'],
      back: '楼下没人，楼下问我谁在楼上',
    },
    {
      id: 10,
      extra: true,
      tips: '长按衣柜',
      errorTips: '缺少步骤：\n长按衣柜',
      by: 'hold',
      on: [-35, -238],
      size: 290,
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      says: '柜子开了，呼噜声好耳熟',
      acts: ['happy', 'lookAround'],
    },
    {
      id: 11,
      resets: true,
      tips: '拖动男人的酒瓶到花瓶',
      takes: 'jiu',
      returns: true,
      on: [20, -455],
      size: 110,
      was: 'vase',
      now: ['shards', 80],
      says: '花瓶碎了，我去拿扫把',
      acts: ['shocked', 'coverEars'],
      back: '扫把不肯进来，站门口了',
    },
    {
      id: 12,
      takes: 'pingguo',
      trap: '您已游戏失败，不能拖动苹果给女人',
      says: '给我削苹果，只有我老公会',
      acts: ['love', 'eat'],
      has: held('red-apple', 80),
    },
  ],
  goes: { lose: { mainRole: [-80, -440] } },
  pages: { lose2: scratched() },
  room: { wall: picture(backdrop('room', 'moonless')) },
  game: {
    pos1: area([10, 10], { at: [330, -330], scale: 0.8 }),
    pos2: area([10, 10], { at: [520, -300], scale: 0.7 }),
    jiaoyin: picture(footprints, { at: [-125, -372] }),
    before_10: picture('zzz', { at: [-35, -60], size: 110 }),
    after_10: figure(husband, { at: [-35, -230], scale: 0.5, hidden }),
    while_7: picture('icon:ghost', { at: [322, -196], size: 48, hidden }), // on the screen
    while_6: cover({ opacity: 110, hidden }),
    badSk: figure(squatter, { at: [-235, -440], scale: 0.95 }),
    ...ghostFrom('win2', woman, { at: HER, scale: 0.98 }),
    after_win3: clawMarks,
    list: onShelf({
      mianju: ['demonMask', '面具'],
      dayi: [outfit('trenchCoat', {}), '大衣'],
      tuoba: ['mop', '拖把'],
      guochan: ['spatula', '锅铲'],
      pingguo: ['icon:red-apple', '苹果'],
    }),
  },
});
