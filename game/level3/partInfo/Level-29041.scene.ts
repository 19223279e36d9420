// A torn plan leads into a villain's room, and the rope into it is too short.
// Ten long things are hidden there. One of them keeps up the rescuer's trousers.

import { dot, line, path, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { ropeRescueScene } from './ropeRescue.scene.ts';

/**
 * Lets a node be marked with the bare word `hidden` in its options.
 */
const hidden = true;
/**
 * The sheet is painted first and lies under all the rest. The dashed route comes next, so the
 * houses cover its ends: it starts at (60, 380) inside the blue house and stops at (530, 70),
 * which is also where the two strokes of the red cross meet. Keep those two points equal when the
 * target house is moved.
 */
const plan = drawing(
  () =>
    rect(0, 0, 600, 432, '#f6e3b4') +
    path(
      'M60 380 C140 300 60 220 180 190 S330 260 380 160 S520 120 530 70',
      'none',
      'stroke="#c0392b" stroke-width="9" stroke-dasharray="22 14"',
    ) +
    rect(30, 330, 90, 70, '#7fa7d8') +
    path('M22 334 L75 286 L128 334 Z', '#3b6fc0') +
    dot(250, 80, 46, '#7fbf7a') +
    rect(242, 110, 16, 50, '#8a5a38') +
    dot(450, 320, 54, '#7fbf7a') +
    rect(442, 356, 16, 54, '#8a5a38') +
    path('M220 330 C250 300 320 300 350 340 C330 380 250 390 220 330 Z', '#8fd4ff') +
    rect(478, 62, 104, 70, '#f0b48a') +
    rect(518, 92, 26, 40, '#a9713f') +
    path('M466 66L530 16L594 66Z', '#b5713c') +
    line('490,30 570,110', '#e0344a', 16) +
    line('570,30 490,110', '#e0344a', 16),
  () => ({ x: 0, y: 0, width: 600, height: 432 }),
);
/** As long as it is tempting. */
const bellPull = drawing(
  () =>
    path('M30 52C36 90 24 120 30 168', 'none', 'stroke="#b3343f" stroke-width="7"') +
    path('M30 160L18 196H42Z', '#b3343f') +
    path('M30 4C46 4 48 22 50 38L58 50H2L10 38C12 22 14 4 30 4Z', '#f2c94c') +
    dot(30, 54, 7, '#d9a520'),
  () => ({ x: 0, y: 0, width: 60, height: 198 }),
);
/**
 * The buckle is taller than the strap and runs from -5 to 35, so the bounds start at y -5 with a
 * height of 40; with bounds of 0 to 30 it would stick out. The smallest rectangle has the strap's
 * colour and looks like the opening of the buckle. The same drawing serves as rope 6 and as the
 * belt he wears.
 */
const belt = drawing(
  () => rect(0, 0, 120, 30, '#6b3f24', 8) + rect(44, -5, 34, 40, '#f2c94c', 6) + rect(52, 4, 18, 22, '#6b3f24', 3),
  () => ({ x: 0, y: -5, width: 120, height: 40 }),
);
/** The belt that he gives in the end. */
const BELT = { icon: belt, at: 'chest', size: 104, dy: 74 } as const;
/**
 * Shared by the three drawings of the rescuer: in the room, on the roofs and tied up on the
 * `lose2` page. Change his looks here, or he turns into somebody else between the pages.
 */
const hero = { wears: 'jeans', color: 'blue', hair: 'spiky' } as const;
/**
 * The `at_` acts carry the names of the closing lines. At `win` he pulls with joy, at `win2` he
 * stands with his hands on his hips, because the belt has gone into the rope. He has no act for
 * `win3`: that line is hers, and the woman has an `at_win3` of her own.
 */
const man = person('man', {
  ...hero,
  pose: 'crouch',
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    animation2: { motion: 'scared', mood: 'shy' },
    at_win: { motion: 'pull', mood: 'joy' },
    at_win2: { motion: 'handsOnHips', mood: 'shy' },
  },
});
/**
 * Used for her in the room and again on the `lose2` page, so that both show the same person.
 */
const woman = {
  wears: 'sundress',
  color: 'yellow',
} as const;

/**
 * Names and ids tie the parts of this table together. Ropes 2 to 11 are the ten to be tied, 12 is
 * the trap, and `ropei` with an id names a rope elsewhere, as in `his` and `vain`. A `behind` has
 * to be a key of `openers`, and the two places must agree: rope 11 and `huaxiang` share [-290,
 * 210], rope 10 lies 5 above the point of `mat`. The door and the boss share x 265 with the
 * doorway, so move the three together.
 */
export default ropeRescueScene({
  id: 29041,
  name: '绳子再长一点',
  title: '拼好图纸，接长绳子救人',
  set: { doubleTapSeconds: 0.5 },
  levelType: '动脑',
  sounds: { once_rope: { sound: 'swipe' }, once_12: { sound: 'bell' } },
  loses: { at: 1, back: 'mistake', seconds: 210, lateToo: true },
  bubbles: {
    nan_talk: { at: [-40, 262] },
    nv_talk: { at: [90, -270], tail: 'right' },
    huai_talk: { at: [255, 95], who: ['after_lose', 'before_lose'], tail: 'right', mood: 'angry' },
    way_talk: { at: [-40, 130] },
    end_talk: { at: [-130, 30], who: 'he' },
  },
  lines: {
    start: ['', '坏人把图纸撕了，拼好才找得到她'],
    '1': ['', '就是这间，打叉的地方'],
    way: ['way_talk', '嘘，我从屋顶进去'],
    rope: ['nan_talk', '绳子短了，有长的都递给我'],
    more: ['nan_talk', '还不够长，再找找'],
    warn_ropei12: ['nan_talk', '慢着，那头还拴着啥'],
    late: ['huai_talk', '天亮了，谁在我家屋顶'],
    lose: ['huai_talk', '大半夜的，谁按门铃'],
    lose2: ['end_talk', '这下好了，两个人等救'],
    win: ['nan_talk', '够长了，抓紧，我拉你'],
    win2: ['nan_talk', '不行，一松手裤子就掉'],
    win3: ['nv_talk', '那你提着，我自己爬'],
  },
  vain: { ropei12: 'warn_ropei12', brought: ['nan_talk', '递到我手上，我来绑'] },
  his: 'ropei6',
  climbs: 'win3',
  man,
  plan: { what: plan, room: backdrop('room', 'evening') },
  way: {
    roofs: picture(backdrop('rooftop', 'night')),
    sneaks: figure(
      person('man', { ...hero, slots: { dai: BELT }, acts: { animation: { motion: 'sneak', mood: 'smug' } } }),
      {
        at: [-50, -350],
        scale: 0.85,
      },
    ),
  },
  ropes: {
    2: { name: '围巾', what: 'icon:scarf', at: [-50, 38], size: 92, says: '奶奶织的，结实' },
    3: { name: '跳绳', what: 'skippingRope', at: [-270, -560], size: 100, says: '带手柄的，救人都不磨手' },
    4: { name: '领带', what: 'icon:necktie', at: [-130, 40], size: 92, says: '打个结，正式多了' },
    5: {
      name: '香肠',
      what: 'sausage',
      at: [195, -590],
      size: 96,
      behind: 'ljt',
      opens: '左滑垃圾桶',
      says: '香喷喷的，我先咬一口',
    },
    6: { name: '皮带', what: belt, at: [-60, 178], size: 76, says: '算了，皮带也绑上' },
    7: { name: '牛仔裤', what: 'icon:jeans', at: [-150, -330], size: 100, says: '两条腿，能接两段' },
    8: { name: '网线', what: 'wire', at: [310, -390], size: 84, says: '坏人明天没网了' },
    9: { name: '长袜', what: 'icon:socks', at: [320, -540], size: 92, says: '有味道，但是够长' },
    10: {
      name: '丝带',
      what: 'ribbon',
      at: [-70, -590],
      size: 96,
      behind: 'mat',
      opens: '双击地毯',
      says: '藏地毯下的，肯定是礼物',
    },
    11: {
      name: '毛线',
      what: 'wool',
      at: [-290, 210],
      size: 96,
      behind: 'huaxiang',
      opens: '双击画像',
      says: '坏人还会织毛衣',
    },
    12: { name: '门铃绳', what: bellPull, at: [168, -20], size: 190, trap: true, says: '叮咚，什么声音' },
  },
  openers: {
    huaxiang: { by: 'double', was: 'photo', at: [-290, 210], size: 130 },
    mat: { by: 'double', was: 'carpet', at: [-70, -595], size: 210, front: true },
    ljt: { by: 'left', was: 'bin', stands: [190, -640], size: 120, front: true, says: ['', '老鼠：轻点，我在吃饭'] },
  },
  game: {
    room: picture(backdrop('room'), { tint: '#d9d2e8' }),
    doorway: picture(
      drawing(() => rect(0, 0, 180, 330, '#2e2440', 8)),
      { at: [265, -35] },
    ),
    after_lose: figure(person('boss', { wears: 'pyjamas', mood: 'angry', acts: { animation: 'angry' } }), {
      at: [265, -198],
      scale: 0.52,
      hidden,
    }),
    before_lose: picture('door', { stands: [265, -200], size: 180 }),
    after_ljt: picture('icon:mouse', { at: [268, -628], size: 70, hidden }),
    nv: figure(
      person('woman', {
        ...woman,
        acts: {
          animation: { motion: 'wave', mood: 'worried' },
          at_win3: { pose: 'hang', motion: 'idle', mood: 'joy' },
        },
      }),
      {
        at: [75, -630],
        scale: 0.62,
      },
    ),
  },
  pages: {
    lose2: {
      cell: picture(backdrop('room', 'night')),
      he: figure(person('man', { ...hero, pose: 'tied', mood: 'cry', slots: { before_6: BELT } }), {
        at: [-130, -330],
        scale: 0.8,
      }),
      she: figure(person('woman', { ...woman, pose: 'tied', mood: 'bored' }), { at: [140, -330], scale: 0.8 }),
    },
  },
});
