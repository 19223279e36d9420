// A shy young man has a date at home, and whatever she touches goes wrong.
// She has put on a human face for the evening, and the mirror knows it.

import { line } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onShelf, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, scratched } from './propBox.scene.ts';

/**
 * Short form for the options of slots and pictures that wait for their cue.
 */
const hidden = true;
/**
 * Shared by the woman and the fox, so that the fox turns up exactly where she stood. The shower
 * and the touch area for her head use the same x, 190, and have to move with it.
 */
const HER = [190, -440] as const;

/**
 * The wet slot follows no step: Level31512 switches it between 0 and 1 by name whenever her
 * wetness changes. The ears are tied to losing. What she gets from the steps, such as dirt, foam
 * or paint, is given by their has entries and needs no slot here.
 */
const woman = person('woman', {
  color: 'orange',
  hair: 'wavy',
  hairColor: 'chestnut',
  mood: 'happy',
  slots: { wet: { look: 'wet', hidden }, after_lose: { look: 'catEarsHat', color: 'orange', hidden } },
  acts: { at_lose: { motion: 'scared', mood: 'scared' } },
});
/**
 * His acts follow the story rather than his own deeds: step 5 worries him because of the dog, and
 * the three win acts go with the three win lines, from clapping through shock to giving the
 * flowers he holds from the start.
 */
const host = person('man', {
  wears: 'suit',
  mood: 'shy',
  slots: { flowers: { icon: 'bouquet', at: 'handLeft', size: 110, turn: 45 } },
  acts: {
    at_5: { motion: 'still', mood: 'worried' },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'clap', mood: 'love' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'give', mood: 'love' },
  },
});
/**
 * She is seen from the second win line on, and the last line is his, so a single resting act will
 * do. The bubble talk1 lists both her and the woman as speakers, which lets one bubble serve
 * before and after the change.
 */
const fox = animal('fox', { mood: 'shy', acts: { animation: { motion: 'wave', mood: 'shy' } } });

/**
 * Used for the dry shower in the room and for the running one in the game, so the second covers
 * the first without a jump. The touch group huasha has its own copy of this position.
 */
const SHOWER = { at: [190, 190], size: 130 } as const;
/**
 * The closed and the open door share this place, and losing swaps one for the other.
 */
const DOOR = { stands: [-250, -238], size: 165 } as const;

/**
 * Two cords run from one nail at the top, x 40, out to x 4 and 76. The picture is given the size
 * of this box, 80 by 150, so nothing is stretched, and its x of 60 is that of the hanging pot in
 * step 7.
 */
const strings = drawing(
  () => line('40,0 4,150', '#b08a5a', 4) + line('40,0 76,150', '#b08a5a', 4),
  () => ({ x: 0, y: 0, width: 80, height: 150 }),
);

/**
 * Steps 1 to 9 carry no after, so they may come in many orders; the towel waits for the shower,
 * and the mask for the shelf that hides it. Those two have tips in two parts, split by a bar, one
 * for each action. Step 10 is the mirror, a trap that loses the game. The dog needs front because
 * it sits at the same x as the window of step 9 and overlaps it. Step 3 must keep its id, as
 * Level31512 tests for it. Sliding gezi swaps the shelf at x 95 for one at -40 and bares the mask
 * at 95.
 */
export default propBoxScene({
  id: 31512,
  name: '她每次来都变样',
  title: '别让她照镜子',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -90], width: 720 },
  sounds: { once_lose2: { sound: 'scratch' } },
  bubbles: {
    talk1: { at: [190, 10], who: ['after_win2', 'mainRole'], tail: 'right' },
    talk2: { at: [-220, 10], who: 'hostSk' },
  },
  lines: {
    elsewhere: ['talk1', '那儿用不着，给我用呀'],
    start: ['talk2', '第一次约会，她说不能有镜子'],
    start2: ['talk1', '我补个妆就来，你别急'],
    start3: ['talk2', '她一闲下来，就往镜子那儿走'],
    shower: ['talk1', '谁开的花洒，毛都湿了'],
    not_3: ['talk1', '我身上又没水，擦什么'],
    lose: ['talk1', '完了，耳朵出来了，你别看'],
    lose2: ['', '灯灭了，墙上多了三道印子'],
    win: ['talk2', '洗了九回，你真爱干净'],
    win2: ['talk1', '洗太狠了，把原形洗出来了'],
    win3: ['talk2', '没事，我从小就想养狐狸'],
    wish_3: ['talk2', '毛巾还是干的，她一次没用上'],
    wish_7: ['talk2', '我妈养花，专挂在人头顶上'],
    wish_8: ['talk1', '脸洗得紧绷绷，得敷点啥'],
    wish_5: ['talk2', '我家狗老盯着她'],
    wish_9: ['talk2', '外头正刮沙子，她刚化好妆'],
  },
  vain: {
    mojing: ['talk1', '戴上更得照照，配不配我'],
    old_10: { brought: ['talk2', '挡不住的，除非她一直在洗脸'] },
    hostSk: { brought: ['talk2', '别管我，快让她忙起来'], else: ['talk2', '花待会再送，先给她找点事'] },
    brought: 'elsewhere',
    otherWindow: { brought: 'elsewhere', else: ['talk2', '这扇打不开'] },
    else: ['talk1', '我就照一眼，真的就一眼'],
  },
  openers: {
    gezi: { by: 'left', was: 'wallShelf', at: [95, 95], size: [150, 60], says: '后面藏了片面膜' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动花盆给女人',
      takes: 'huapen',
      works: 'pour',
      says: '花盆漏了，一头土，我去洗洗',
      acts: ['cry', 'shake'],
      has: { look: 'dirty' },
    },
    {
      id: 2,
      tips: '拖动沐浴露给女人',
      takes: 'muyulu',
      works: 'dab',
      says: '泡泡越搓越多，我去冲掉',
      acts: ['happy', 'wipe'],
      has: { icon: 'draw:bubbles', at: 'chest', size: 230, dy: 60 },
    },
    {
      id: 3,
      tips: '双击花洒，|拖动毛巾给女人',
      takes: 'maojin',
      works: 'rub',
      ends: 'huasha',
      stays: true,
      says: '擦干了，毛又蓬起来了',
      acts: ['joy', 'shake'],
    },
    {
      id: 4,
      tips: '拖动油漆给女人',
      takes: 'youqi',
      works: 'pour',
      says: '这粉底怎么一股漆味，我去卸了',
      acts: ['disgusted', 'still'],
      has: { look: 'facePaint', color: 'red' },
    },
    {
      id: 5,
      tips: '点击窗台上的狗',
      by: 'any',
      at: [-172, 235],
      size: 100,
      front: true,
      was: 'icon:dog-face',
      now: 'icon:dog-face',
      stays: true,
      says: '你家有狗怎么不早说',
      acts: 'scared',
    },
    {
      id: 6,
      tips: '拖动洗面奶给女人',
      takes: 'ximian',
      works: 'pour',
      says: '进眼睛了，水在哪边',
      acts: ['sad', 'coverEyes'],
      has: { icon: 'draw:bubbles', at: 'face', size: 150 },
    },
    {
      id: 7,
      resets: true,
      tips: '双击吊篮',
      by: 'double',
      at: [60, 245],
      size: 120,
      was: 'icon:potted-plant',
      says: '土都掉头上了，你家的花恨我',
      acts: ['angry', 'stomp'],
      has: { look: 'dirty' },
    },
    {
      id: 8,
      tips: '左滑架子，|拖动面膜给女人',
      takes: 'mianmo',
      stays: true,
      says: '敷上了，别逗我笑',
      acts: 'neutral',
      has: { icon: 'draw:sheetMask', at: 'face', size: 150 },
    },
    {
      id: 9,
      resets: true,
      tips: '双击左边的窗户',
      by: 'double',
      at: [-172, 288],
      size: 205,
      was: 'window',
      now: drawProp('window', { open: 1 }),
      says: '好大的沙，我得重新化一遍',
      acts: ['disgusted', 'coverEyes'],
      has: { look: 'dirty' },
    },
    {
      id: 10,
      by: 'any',
      on: [-40, -235],
      size: 260,
      was: 'mirror',
      now: 'mirror',
      trap: '您已游戏失败，不能点击镜子',
      says: '你不是说，没有镜子吗',
      acts: ['shocked', 'still'],
    },
  ],
  things: {
    mojing: { what: 'icon:sunglasses', at: [-30, -400], size: 95 },
    mianmo: { what: 'sheetMask', at: [95, 95], size: 90, behind: 'gezi' },
  },
  goes: { lose: { mainRole: [60, -440] } },
  pages: { lose2: scratched('bathroom', 'day') },
  room: {
    wall: picture(backdrop('bathroom')),
    otherWindow: area([170, 130], { at: [168, 345] }),
    shower: picture('shower', SHOWER),
    before_lose: picture('door', DOOR),
    after_lose: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
  },
  game: {
    after_gezi: picture('wallShelf', { at: [-40, 95], size: 150, hidden }), // pushed aside
    strings: picture(strings, { at: [60, 330], size: [80, 150] }), // the hanging pot's
    huasha: group({ click: area([0, 0]) }, { at: [190, 190], size: [140, 140] }),
    runs: picture(drawProp('shower', { on: 1 }), { ...SHOWER, hidden }),
    hostSk: figure(host, { at: [-235, -440], scale: 0.95 }),
    before_win2: group({ mainRole: figure(woman, { at: HER, scale: 0.98 }) }),
    after_win2: figure(fox, { at: HER, scale: 1.05, hidden }),
    area_role: area([180, 100], { at: [190, 20] }), // her head: all of it is for that
    list: onShelf({
      huapen: ['plant', '花盆'],
      muyulu: ['pumpBottle', '沐浴露'],
      maojin: ['towel', '毛巾'],
      youqi: ['paintBucket', '油漆'],
      ximian: ['tube', '洗面奶'],
    }),
  },
});
