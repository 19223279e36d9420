// She has paid for a year of swimming lessons and went once. Now her coach walks round the pool, and she is at the bottom of it.

import { line, oval, path, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, eventScene } from './eventScene.scene.ts';

/**
 * Lets a slot or a group say `hidden` in shorthand.
 */
const hidden = true;
/**
 * A thing in her right hand, out of sight until an act shows it: holds('battery', 90) gives the
 * icon battery, handRight, 90 and hidden. What is passed in `more` comes last and so wins over
 * these defaults.
 */
const holds = (icon: string, size: number, more: object = {}) =>
  ({ icon, at: 'handRight', size, hidden, ...more }) as const;

/**
 * The same drawing lies in the hall as lajidai and hangs on the woman as dai, so the bag she
 * breathes from looks like the one that was dragged to her.
 */
const binBag = drawProp('plasticBag', { color: '#4a4a5c' });
/**
 * Her goggles and the straw in her hair show from the start; the other slots wait for an act. The
 * acts at_1 to at_12 follow the ids of the steps, and `shows` names the slots that a step brings
 * out: step 3 brings both the bag and the small straw. The straws have z 96 and the bag 95, so the
 * straw stays in front of it. Slot names are her own: shui is the can in her hand here, but the
 * water of the pool in the scene. She is drawn twice, in the pool and larger in after_caught, so a
 * change shows in both.
 */
const woman = person('woman', {
  wears: 'playsuit',
  color: 'pink',
  hair: 'bun',
  mood: 'worried',
  slots: {
    jing: { icon: 'goggles', at: 'head', size: 92, dy: 34 },
    cha: { icon: 'draw:straw', at: 'head', size: 140, dx: 54, dy: 30, turn: 50 },
    guan: { icon: 'draw:straw', at: 'face', size: 235, dx: 62, dy: -62, turn: 14, z: 96, hidden },
    zhu: { icon: 'draw:bambooPipe', at: 'face', size: 170, dx: 18, dy: -56, turn: -30, z: 96, hidden },
    dai: { icon: binBag, at: 'chest', size: 130, dx: 84, dy: 40, z: 95, hidden },
    xi: { icon: 'draw:straw', at: 'face', size: 130, dx: 52, dy: 100, turn: 115, z: 96, hidden },
    ping: { icon: 'draw:gasCylinder', at: 'behind', size: 300, dx: 70, hidden },
    pen: holds('potted-plant', 150),
    mian: { icon: 'draw:sanitaryPad', at: 'feet', size: 150, hidden },
    shui: holds('draw:can', 70),
    chi: holds('battery', 90),
    pao: { icon: 'draw:bubbles', at: 'head', size: 160, dx: -70, dy: 10, hidden },
    mo: { icon: 'draw:foam', at: 'chest', size: 240, hidden },
    qiu: holds('balloon', 190),
    after_caught: { look: 'wet', hidden },
    dian: { icon: 'draw:spark', at: 'head', size: 230, dy: 60, hidden },
  },
  acts: {
    animation: { motion: 'float', mood: 'worried' },
    at_start2: { motion: 'scared', mood: 'scared', shows: ['pao'] },
    at_1: { motion: 'float', mood: 'happy', shows: ['guan'] },
    at_2: { motion: 'float', mood: 'smug', shows: ['zhu'] },
    at_3: { motion: 'float', mood: 'joy', shows: ['dai', 'xi'] },
    at_4: { motion: 'float', mood: 'love', shows: ['ping'] },
    at_5: { motion: 'hugSelf', mood: 'happy', shows: ['pen'] },
    at_6: { motion: 'float', mood: 'smug', shows: ['mian'] },
    at_7: { motion: 'drink', mood: 'joy', shows: ['shui', 'pao'] },
    at_8: { motion: 'float', mood: 'shocked', shows: ['chi', 'pao'] },
    at_9_2: { motion: 'happy', mood: 'joy' },
    at_10: { motion: 'shake', mood: 'dizzy', shows: ['mo'] },
    at_11: { motion: 'happy', mood: 'shocked', shows: ['qiu'] },
    at_12: { motion: 'shake', mood: 'dizzy', shows: ['dian'] },
    at_win: { motion: 'float', mood: 'smug' },
    at_win2: { motion: 'float', mood: 'shocked' },
  },
});
/**
 * Step 9 has two lines, and both acts name the smoke and the covered eyes, so that he stays
 * blinded during the second, when she comes up for air. He too is drawn twice: beside the pool he
 * looks around, while the large one in after_caught starts in at_lose and points at her from the
 * first moment.
 */
const coach = person('athlete', {
  mood: 'angry',
  slots: {
    shao: { icon: 'draw:whistle', at: 'chest', size: 60 },
    wu: { icon: 'draw:smoke', at: 'face', size: 330, hidden },
  },
  acts: {
    animation: 'lookAround',
    at_9: { motion: 'coverEyes', mood: 'dizzy', shows: ['wu'] },
    at_9_2: { motion: 'coverEyes', mood: 'dizzy', shows: ['wu'] },
    at_lose: { motion: 'point', mood: 'joy' },
    at_late: { motion: 'point', mood: 'joy' },
    at_win: { motion: 'no', mood: 'bored' },
  },
});
/**
 * He waves and winks all along and needs no other act, because he waits far down at y = -1200. The
 * win moves him up by 560 to -640, and then he has the last line. Until then the bubbles pao2 are
 * the one sign of him; they sit in before_win, close to where he comes up.
 */
const other = person('man', {
  wears: 'playsuit',
  color: 'green',
  mood: 'wink',
  slots: { jing: { icon: 'diving-mask', at: 'head', size: 130, dy: 50 } },
  acts: { animation: { motion: 'wave', mood: 'wink' } },
});
/**
 * Shared by the bubbles at her head and those of the other man, so both bob by the same 12 in the
 * same 2 seconds.
 */
const rises = component('NodeAnimation', { motion: 'float', size: 12, seconds: 2 });

/**
 * The edge of the pool, where the cupboards, the bamboo and the coach stand. It fits the water:
 * that picture is 560 high around y = -490, so its top is at -210, and the waves, drawn 6 to 20
 * below the top, lie between -216 and -230. Whoever moves the water has to move this too, or the
 * coach stands in it or above it. On his way out he keeps this height.
 */
const SURFACE = -225;
/**
 * The first nine points are the waves from left to right; the last two go down to the bottom
 * corners and close the shape. The light line repeats the same nine points, so a change to the
 * waves has to be made in both or the crest leaves the water. With 800 it is wider than the view
 * of 750, so its sides stay out of sight.
 */
const water = drawing(
  () =>
    shape('0,20 100,6 200,20 300,6 400,20 500,6 600,20 700,6 800,20 800,560,0 0,560,0', '#4db4f0', 'opacity=".6"') +
    line('0,20 100,6 200,20 300,6 400,20 500,6 600,20 700,6 800,20', '#e6f7ff', 8),
  () => ({ x: 0, y: 0, width: 800, height: 560 }),
);

/** A swimming hall: tiles, tall windows and the edge of the pool. */
const hall = drawing(
  () =>
    rect(0, 0, 900, 1900, '#d5edf6') +
    repeat(15, i => rect(i * 62, 0, 4, 1900, '#ffffff')) +
    repeat(31, i => rect(0, i * 62, 900, 4, '#ffffff')) +
    repeat(4, i => rect(92 + i * 186, 610, 156, 330, '#a9dcf2', 14, 'stroke="#ffffff" stroke-width="12"')) +
    rect(0, 1060, 900, 840, '#b7cfd9') +
    rect(0, 1060, 900, 14, '#f06a7a'),
  () => ({ x: 0, y: 0, width: 900, height: 1900 }),
);
/**
 * The order of drawing makes it look open: the bag covers the ends of the handle, and the dark
 * oval lies over the bag's upper edge at y = 44. It takes the place of the closed handbag at the
 * same point, where the thing for step 6 lies behind it.
 */
const openBag = drawing(
  () =>
    path('M30 44Q30 4 60 4Q90 4 90 44', 'none', 'stroke="#7a4a36" stroke-width="8"') +
    path('M4 44L116 44L108 116L12 116z', '#e9a55f') +
    oval(60, 44, 56, 14, '#5c3a33'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);

/**
 * `behind` makes chains: the bamboo lies behind the axe, and the axe behind zuogui, so the
 * cupboard must be opened before step 2 can be done. The straw for step 1 isn't among the things;
 * xiguan is a bare area laid over the one in her hair. The extinguisher belongs to two steps, and
 * its target decides: on the coach it is step 9, on her it is the trap of step 10. `goes` gives
 * end points, not distances: step 6 takes the water from -490 to -535, so it sinks by 45, and 9_2
 * lifts her by 80.
 */
export default eventScene({
  id: 28066,
  name: '躲好别被发现',
  title: '帮女孩在水下换气',
  loses: { at: 1, back: 'mistake', seconds: 150, offer: '点击复活按钮复活到错误操作前' },
  levelType: '动脑',
  view: { at: [0, -290], width: 750 },
  bar: '教练耐心：',
  ownCues: ['caught'],
  bubbles: {
    nv_talk: { at: [40, -215] },
    nan_talk: { at: [-60, 175], mood: 'angry' },
    ta_talk: { at: [-150, -250], mood: 'happy', who: 'ta' },
  },
  lines: {
    start: ['nan_talk', '办了年卡只来一次，人呢'],
    start2: ['nv_talk', '咕噜，我那根奶茶吸管插哪了'],
    wish_1: ['nv_talk', '奶茶吸管呢，我顺手插哪了'],
    wish_2: ['nv_talk', '细的喘不过来，岸上谁肚子是空的'],
    wish_5: ['nv_talk', '谁光晒太阳不吃饭，还往外吐气'],
    wish_6: ['nv_talk', '这水要是能浅一点就好了'],
    wish_8: ['nv_talk', '电池泡水里，会咕嘟咕嘟冒泡'],
    wish_9: ['nv_talk', '他看不见的话，我就上去喘'],
    lose: ['nan_talk', '找到了，先游八百米'],
    late: ['nan_talk', '这泡冒得，有点眼熟'],
    win: ['nan_talk', '算了，水里没人，就是爱冒泡'],
    win2: ['ta_talk', '姐，你也办了年卡吧'],
  },
  sounds: { once_caught: { sound: 'danger' }, '9': { sound: 'smoke' }, '12': { sound: 'electric' } },
  openers: {
    zuogui: {
      by: 'double',
      was: 'cupboard',
      now: drawProp('cupboard', { open: 1 }),
      stands: [-300, SURFACE],
      scale: 0.62,
    },
    yougui: {
      by: 'double',
      was: 'cupboard',
      now: drawProp('cupboard', { open: 1 }),
      stands: [300, SURFACE],
      scale: 0.62,
    },
    baobao: { by: 'double', was: 'icon:handbag', now: openBag, at: [-300, -400], size: 110, front: true },
    futou_s: {
      by: 'carry',
      was: 'icon:axe',
      at: [-300, -150],
      size: 111,
      behind: 'zuogui',
      onto: 'zhuzi_box',
      front: true,
    },
    chuizi_s: { by: 'carry', was: 'icon:hammer', at: [190, -420], size: 92, onto: 'shoudiantong', front: true },
  },
  things: {
    zhuzi: { what: 'bambooPipe', at: [58, -160], size: 90, behind: 'futou_s' },
    lajidai: { what: binBag, at: [-195, -450], size: 100 },
    yangqiping: { what: 'gasCylinder', at: [-300, -560], size: 140 },
    pengzai: { what: 'icon:potted-plant', at: [-180, -590], size: 120 },
    yimajing: { what: 'sanitaryPad', at: [-300, -400], size: 90, behind: 'baobao' },
    qishui: { what: 'can', at: [190, -310], size: 100 },
    dianchi: { what: 'icon:battery', at: [300, -420], size: 90, behind: 'chuizi_s' },
    miehuoqi: { what: 'icon:fire-extinguisher', at: [300, -150], size: 96, behind: 'yougui' },
    qiqiu: { what: 'icon:balloon', at: [190, -560], size: 110 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动头发上的吸管给女孩',
      says: ['nv_talk', '通了，还有点奶茶味'],
      next: ['nv_talk', '珍珠，珍珠上来了'],
    },
    {
      id: 2,
      tips: '双击打开左边的柜子，|拖动斧头到竹子，再|拖动竹筒给女孩',
      takes: 'zhuzi',
      onto: 'nv_box',
      says: ['nv_talk', '这根粗，两个鼻孔一起用'],
      next: ['nan_talk', '池子里咋长竹子了'],
    },
    {
      id: 3,
      tips: '拖动垃圾袋给女孩',
      takes: 'lajidai',
      onto: 'nv_box',
      says: ['nv_talk', '用吸管喝袋里的气，香蕉味的'],
      next: ['nv_talk', '嗝，是上周的香蕉'],
    },
    {
      id: 4,
      tips: '拖动氧气瓶给女孩',
      takes: 'yangqiping',
      onto: 'nv_box',
      says: ['nv_talk', '这瓶真大，够喝到年卡过期'],
      next: ['nan_talk', '咋有两个地方在冒泡'],
    },
    {
      id: 5,
      tips: '拖动盆栽给女孩',
      takes: 'pengzai',
      onto: 'nv_box',
      says: ['nv_talk', '花叶子一张嘴，我就跟着张嘴'],
      next: ['nv_talk', '它吐得慢，催催它'],
    },
    {
      id: 6,
      tips: '双击打开手提包，|拖动姨妈巾给女孩',
      takes: 'yimajing',
      onto: 'nv_box',
      says: ['nv_talk', '真能吸，水都浅了一截'],
      next: ['nan_talk', '水咋少了，谁喝的'],
    },
    {
      id: 7,
      tips: '拖动汽水给女孩',
      takes: 'qishui',
      onto: 'nv_box',
      says: ['nv_talk', '一半是水，一半是气，嗝'],
      next: ['nan_talk', '谁打嗝'],
    },
    {
      id: 8,
      tips: '拖动锤子到手电筒，再|拖动电池给女孩',
      takes: 'dianchi',
      onto: 'nv_box',
      says: ['nv_talk', '咕嘟咕嘟，一节够喘半天'],
      next: ['nv_talk', '就是舌头有点麻'],
    },
    {
      id: 9,
      tips: '双击打开右边的柜子，|拖动灭火器给教练',
      takes: 'miehuoqi',
      onto: 'nan_box',
      says: [
        ['nan_talk', '哪来的雾'],
        ['nv_talk', '趁现在，上来喘一口'],
      ],
    },
    {
      id: 10,
      takes: 'miehuoqi',
      onto: 'nv',
      trap: '您已游戏失败，不能对女孩使用灭火器',
      says: ['nv_talk', '阿嚏，我又没着火'],
    },
    {
      id: 11,
      takes: 'qiqiu',
      onto: 'nv',
      trap: '您已游戏失败，不能使用气球',
      says: ['nv_talk', '完了，它要带我上去'],
    },
    {
      id: 12,
      by: 'down',
      was: 'icon:electric-plug',
      at: [300, -560],
      size: 100,
      front: true,
      trap: '您已游戏失败，不能使用电线',
      says: ['nv_talk', '麻麻麻，头发站起来了'],
    },
  ],
  goes: {
    6: { shui: [0, -535] },
    '9_2': { nv: [0, -530] },
    10: { nv: [0, -560] },
    11: { nv: [0, -520] },
    12: { nv: [0, -560] },
    win: { ta: [-160, -640] },
    win2: { nv: [0, -560], nan: [560, SURFACE] },
  },
  vain: {
    pao2: ['nv_talk', '那边的泡，不是我吐的'],
    qiqiu: ['nv_talk', '这个一松手就往上跑'],
    nan_box: ['nan_talk', '别挡着，我找会员呢'],
    nv_box: { brought: ['nv_talk', '咕噜，这个不出气'], else: ['nv_talk', '咕噜，别戳，一笑就呛水'] },
    zhuzi_box: {
      chuizi_s: ['nv_talk', '别砸，砸扁了我咋吸气'],
      else: ['nv_talk', '竹子真结实，手掰不动'],
    },
    shoudiantong: ['nv_talk', '盖子锈死了，拧不开'],
    old_12: ['nv_talk', '这个电太大，我只要一点点'],
  },
  room: { pool: picture(hall) },
  game: {
    zhuzi_box: picture('bamboo', { stands: [150, SURFACE], size: 120 }),
    nan: figure(coach, { at: [-90, SURFACE], scale: 0.7 }),
    nan_box: area([170, 400], { at: [-90, -30] }),
    shui: picture(water, { at: [0, -490], through: true }),
    ta: figure(other, { at: [-160, -1200], scale: 0.62 }),
    nv: figure(woman, { at: [0, -610], scale: 0.66 }),
    nv_box: area([220, 380], { at: [0, -430] }),
    xiguan: carried(undefined, { at: [62, -262], size: [140, 90] }),
    pao1: picture('bubbles', { at: [95, -290], size: 60, through: true, has: [rises] }),
    before_win: group({
      pao2: picture('bubbles', { at: [-85, -632], size: 64, through: true, has: [rises] }),
    }),
    shi: picture('stone', { stands: [152, -652], size: 66 }),
    after_caught: group(
      {
        an: picture(hall),
        jiao: figure(coach, { at: [-110, -470], scale: 1.05, starts: 'at_lose' }),
        zhua: figure(woman, { at: [170, -470], scale: 1.05 }),
      },
      { hidden, z: 200 },
    ),
    shoudiantong: area([100, 100], { at: [300, -320] }),
    before_chuizi_s: picture('icon:flashlight', { at: [300, -320], size: 92 }),
    after_chuizi_s: group(
      {
        tou: window([46, 92], { ban1: picture('icon:flashlight', { at: [23, 0], size: 92 }) }, { at: [262, -335] }),
        wei: window([46, 92], { ban2: picture('icon:flashlight', { at: [-23, 0], size: 92 }) }, { at: [330, -310] }),
      },
      { hidden: true },
    ),
  },
});
