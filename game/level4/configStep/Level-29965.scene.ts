// A bride of paper wants in at night, and he turns his wedding room into a temple and himself
// into a monk. She is an invitation: his old love marries, and monks don't have to give money.

import { heart, line, rect, shape } from '../../../art/draw.ts';
import { armWith, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, carried, figure, group, shape as outline, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for whatever has to wait: the new word on the wall, the later forms of the groom, the
 * guest and her card.
 */
const hidden = true;
/**
 * Used for the tray and again for what step 5 leaves on the pillow, so the beads lying there are
 * the ones that were dragged.
 */
const BEADS = 'icon:prayer-beads';
/** The boy, and his slingshot beside him. */
const HIS = outline([-65, 110], [65, 110], [65, -60], [130, -60], [130, -155], [-65, -155]);
/**
 * Shared by steps 20 and 21, which are one mistake in two moves: the slingshot hits the groom,
 * then he is put on the pillow. It names the slingshot in both, as 21 can't come about without 20.
 */
const TRAP = '您已游戏失败，不能拖动弹弓给新郎';
/**
 * Three rectangles inside one another, later ones painted over earlier ones. The second is set in
 * by 18 on each side, so 420 by 560 becomes 384 by 524; the third, set in by 34, is a gold line
 * without a fill. The heart sits high, at 130 of 560, and leaves the middle and the bottom for the
 * words that the scene lays on top. The box repeats the outer rectangle, so change both together.
 */
const card = drawing(
  () =>
    rect(0, 0, 420, 560, '#b8202c', 18) +
    rect(18, 18, 384, 524, '#e0344a', 12) +
    rect(34, 34, 352, 492, 'none', 8, 'stroke="#ffd76a" stroke-width="5"') +
    heart(210, 130, 52, '#ffd76a'),
  () => ({ x: 0, y: 0, width: 420, height: 560 }),
);
/**
 * Fork, handle, rubber band and pad, in that order, because what comes later covers what came
 * before: the pad hides the band's lowest point at 50,34. The handle ends at 120 and its stroke is
 * 16 wide, so a box 128 high leaves half a stroke below it.
 */
const slingshot = drawing(
  () =>
    line('14,10 50,62 86,10', '#7a4a22', 14) +
    line('50,62 50,120', '#7a4a22', 16) +
    line('14,12 50,34 86,12', '#d8342c', 5) +
    rect(40, 26, 20, 14, '#3b2a20', 4),
  () => ({ x: 0, y: 0, width: 100, height: 128 }),
);
/** A hole that fire has left in the paper of the window. */
const tear = drawing(
  () =>
    shape('10,40 26,22 34,6 56,16 78,4 86,28 106,44 90,62 94,84 66,82 50,96 36,80 12,82 22,60', '#f0a44a') +
    shape('18,42 32,26 38,14 56,24 74,13 80,32 98,46 83,62 86,77 64,75 50,87 40,73 20,75 30,58', '#5b3a22') +
    shape('28,44 40,30 44,24 57,33 70,25 74,38 86,48 75,61 76,68 61,67 50,77 43,65 31,67 38,56', '#1c1830'),
  () => ({ x: 0, y: 0, width: 110, height: 100 }),
);

/**
 * He is bald underneath, and his hair is a slot that lasts until step 12. The razor therefore
 * takes the slot away and needs no second groom. The dizzy groom is built the same way, so the two
 * match before the shave.
 */
const groom = person('groom', {
  hair: 'none',
  mood: 'scared',
  slots: { before_12: { hair: 'short', color: 'black' } },
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    at_12: { motion: 'still', mood: 'shy' },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
/**
 * Shared by the standing and the sitting monk, who are one man before and after step 14. A change
 * of robe made in just one of them would show as he sits down. The orange is also that of the
 * tablecloth he wears.
 */
const robed = { wears: 'scholar', color: 'orange', hair: 'none' } as const;
/**
 * Replaces the groom after step 13, inside a carried box that has no picture of its own. The box
 * is centred at y -230 and he stands 180 below that, at -410, which is the groom's own height.
 * With the same x of -60 and the same scale of 0.8, he changes clothes without a jump. Move one
 * and the other has to follow.
 */
const monk = person('man', { ...robed, mood: 'neutral', acts: { animation: { motion: 'bow', mood: 'neutral' } } });
/**
 * Shown on the pillow once the standing monk has been dragged there. Each act repeats the sitting
 * pose, so he stays down through the whole talk with the bride. His face follows the lines: smug
 * at win2, shocked when he sees the invitation at win3, and a wink with his last word at win5.
 */
const praying = person('man', {
  ...robed,
  mood: 'neutral',
  slots: { zhu: { icon: 'prayer-beads', at: 'handRight', size: 80 } },
  acts: {
    animation: { motion: 'pray', pose: 'sit', mood: 'neutral' },
    at_win2: { motion: 'pray', pose: 'sit', mood: 'smug' },
    at_win3: { motion: 'still', pose: 'sit', mood: 'shocked' },
    at_win4: { motion: 'pray', pose: 'sit', mood: 'neutral' },
    at_win5: { motion: 'still', pose: 'sit', mood: 'wink' },
  },
});
/** The groom, dizzy from the slingshot. */
const dizzy = (pose: 'stand' | 'sit') =>
  person('groom', {
    hair: 'none',
    mood: 'dizzy',
    slots: { before_12: { hair: 'short', color: 'black' }, bao: { look: 'plaster' } },
    acts: { animation: { motion: 'still', pose, mood: 'dizzy' } },
  });
/**
 * The cape and the lollipop change places at step 11: one key begins with before and the other
 * with after. The cape is orange because it is the tablecloth that then lies beside him for the
 * groom. His drop area also reaches over the slingshot: it lies at 180,-405 and he is centred at
 * 95,-290, so it is 85 to the right and 115 down, within the outline's lower right part.
 */
const nephew = person('boy', {
  mood: 'joy',
  slots: {
    before_11: { look: 'cape', color: 'orange' },
    after_11: { icon: 'lollipop', at: 'handRight', size: 90, hidden },
  },
  acts: { animation: { motion: 'handsOnHips', mood: 'smug' }, at_11: { motion: 'still', mood: 'love' } },
});
/**
 * The `guest` of this level, and her bubble has a ghost's voice. At win5 she goes to x 640, well
 * out of a view that is 750 wide around -20 and so ends at 355.
 */
const bride = person('oldBride', {
  mood: 'neutral',
  slots: { veil: { look: 'redVeil' } },
  acts: { animation: { motion: 'float', mood: 'neutral' }, at_win: { motion: 'lookAround', mood: 'neutral' } },
});
/**
 * Lies at the same place as the hole in the window. The hand is in `before_8` and the hole in
 * `after_8`, so the candle of step 8 turns one into the other. The hole is also inside `before_10`
 * and goes when the scroll covers it.
 */
const hand = picture(armWith('hand-with-fingers-splayed'), { at: [-285, 200], size: 76 });

/**
 * Nine beads serve steps 1 to 7, 9 and the door; the other steps take things found on the way.
 * Those come in chains: the gift at 6 hides the razor for 12, the sweets at 3 the lollipop for 11,
 * and the boy then gives up the tablecloth for 13. The two ways shut each other out. Step 11 ends
 * the slingshot and step 20, while step 20 ends 11 to 14, so the groom is either shaved and robed
 * or dizzy. Steps 12, 13 and 20 share one area, and what is dragged decides between them.
 */
export default doorScene({
  id: 29965,
  name: '纸新娘上门',
  title: '帮男主赶走纸新娘',
  set: { doubleTapSeconds: 0.25, swipeReach: 30 },
  levelType: '搞笑',
  view: { at: [-20, -100], width: 750 },
  bubbles: {
    talk1: { at: [-60, 10], who: ['seng', 'nan', 'yun', 'after_14', 'after_21'] },
    talk2: { at: [215, 40], who: 'guest', tail: 'right', voice: 'ghost' },
    talk3: { at: [95, -110], who: 'waisheng' },
    talk4: { at: [-215, -100], who: ['after_21', 'after_14'] },
    talk5: { at: [-270, 300], voice: 'ghost', who: 'chuang' },
  },
  lines: {
    start: ['talk5', '小哥哥开开门呀'],
    start2: ['talk1', '先别开门，得让她以为这是庙'],
    no_12: ['talk1', '头发还在呢，哪有这样的和尚'],
    not_10: ['talk1', '她手还伸着呢，先赶走'],
    not_15: ['talk1', '先别开，还不像庙'],
    win: ['talk2', '大师，这家的新郎官呢'],
    win2: ['talk4', '他出家了，就刚才'],
    win3: ['talk4', '前女友的请柬呀'],
    win4: ['talk2', '份子钱八百，大师您给吗'],
    win5: ['talk4', '贫僧没钱，慢走'],
    nearly: ['talk2', '这庙哪都对，怎么还有点像婚房'],
    lose: ['talk2', '哪有庙，这不就是婚房嘛'],
    lose_20: ['talk2', '新郎官不就在这嘛，哪是庙'],
    lose2: ['talk2', '前女友结婚，份子钱八百'],
  },
  vain: {
    waisheng: { dangong: ['talk3', '我的弹弓，拿好吃的来换'] },
    before_11: { waisheng: { gold: ['talk3', '我不当和尚，我要吃糖'] } },
    nan: { gold: ['talk1', '先给屋里开光，我最后'] },
    after_14: { gold: ['talk4', '我够了，屋里像庙了就开门'] },
    after_10: { heshang: { gold: ['talk1', '我够像了，念经站哪好'] } },
    heshang: { gold: ['talk1', '屋里还不像庙，先别开门'] },
    after_13: { thing_5: ['talk1', '别搬枕头，搬我'] },
    shou: { brought: ['talk5', '拿走拿走，我只怕火'] },
    dong: { brought: ['talk1', '窗户漏风，得拿纸糊上'] },
  },
  tray: { what: BEADS, count: 9 },
  goes: { 14: { talk1: [-215, -100] }, 21: { talk1: [-215, -100] }, win5: { guest: [640, -400] } },
  room: {
    room: picture(backdrop('room'), { tint: '#ffdcd6' }),
    men: door('palaceGate'),
    chuang: picture(drawProp('window', { night: 1 }), { at: [-285, 205], size: 180 }),
    old_1: words('囍', { letters: 110, color: '#d8342c' }, { at: [35, 300] }),
    new_1: words('静', { letters: 100, color: '#5a4632' }, { at: [35, 300], hidden }),
    jia: picture('wallShelf', { at: [35, 130], size: 330 }),
    jia2: picture('wallShelf', { at: [-260, 0], size: 220 }),
  },
  scene: {
    before_10: group({ after_8: group({ dong: picture(tear, { at: [-285, 200], size: 110 }) }, { hidden }) }),
    before_8: group({ shou: hand }),
    before_13: group({ before_20: group({ nan: figure(groom, { at: [-60, -410], scale: 0.8 }) }) }),
    after_13: group(
      {
        heshang: carried(
          undefined,
          { at: [-60, -230], size: [150, 360] },
          { seng: figure(monk, { at: [0, -180], scale: 0.8 }) },
        ),
      },
      { hidden },
    ),
    after_20: group(
      {
        xinlang2: carried(
          undefined,
          { at: [-60, -230], size: [150, 360] },
          { yun: figure(dizzy('stand'), { at: [0, -180], scale: 0.8 }) },
        ),
      },
      { hidden },
    ),
    after_14: figure(praying, { at: [-215, -425], scale: 0.8, hidden }),
    after_21: figure(dizzy('sit'), { at: [-215, -425], scale: 0.8, hidden }),
    waisheng: figure(nephew, { at: [95, -410], scale: 0.62 }),
    guest: figure(bride, { at: [215, -400], scale: 0.84, hidden }),
    after_win3: group(
      {
        before_win5: group({
          card: picture(card, { at: [190, -190], size: 380 }),
          xi: words('囍', { letters: 90, color: '#ffd76a' }, { at: [190, -185] }),
          ming: words('小美和老王', { letters: 34, color: '#ffe9b0' }, { at: [190, -270] }),
          fen: words('份子钱八百', { letters: 28, color: '#ffe9b0' }, { at: [190, -325] }),
        }),
      },
      { hidden },
    ),
  },
  things: {
    lazhu: { what: drawProp('waxCandle', { on: 1 }), at: [-325, 55], size: 90, behind: 7 },
    jingshu: { what: 'icon:scroll', at: [-255, 50], size: 84, behind: 9 },
    bangbangtang: { what: 'icon:lollipop', at: [35, 185], size: 84, behind: 3 },
    tixudao: { what: 'icon:razor', at: [-180, 50], size: 84, behind: 6 },
    jiasha: { what: drawProp('tablecloth', { color: 'orange' }), at: [188, -425], size: 96, behind: 11 },
    dangong: { what: slingshot, at: [180, -405], size: 90 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动佛珠到喜字',
      says: '喜字摘了，换个静字',
      at: [35, 300],
      size: 120,
    },
    {
      id: 2,
      tips: '拖动佛珠到酒',
      says: '酒换成茶，大师不能醉',
      on: [-75, 145],
      size: 100,
      was: 'icon:sake',
      now: 'icon:teapot',
    },
    { id: 3, tips: '拖动佛珠到喜糖', says: '喜糖上供了，剩一根棒棒糖', on: [35, 145], size: 84, was: 'icon:candy' },
    {
      id: 4,
      tips: '拖动佛珠到鸡腿',
      says: '鸡腿换青菜，我先哭一会',
      on: [140, 145],
      size: 90,
      was: 'icon:poultry-leg',
      now: 'icon:leafy-green',
    },
    {
      id: 5,
      tips: '拖动佛珠到枕头',
      says: '枕头当蒲团，念经不怕睡着',
      on: [-215, -455],
      size: 100,
      was: 'pillow',
      front: false,
      gets: [BEADS, 50],
    },
    {
      id: 6,
      tips: '拖动佛珠到礼盒',
      says: '丈母娘送的剃须刀，来得正好',
      on: [-180, 14],
      size: 84,
      was: 'icon:wrapped-gift',
    },
    { id: 7, tips: '拖动佛珠到喜烛', says: '喜烛点上，就是长明灯', on: [-325, 14], size: 90, was: 'waxCandle' },
    {
      id: 8,
      tips: '拖动蜡烛到窗户上的手',
      says: ['talk5', '烫烫烫我是纸糊的'],
      area: [130, 140, { at: [-285, 205] }],
      takes: 'lazhu',
      behind: 7,
    },
    {
      id: 9,
      tips: '拖动佛珠到礼金簿',
      says: '礼金簿改成经书，念着都是钱',
      on: [-255, 14],
      size: 84,
      was: 'icon:ledger',
    },
    {
      id: 10,
      tips: '拖动经书到窗户上的洞',
      says: '经书糊窗户，风都不敢进',
      area: [130, 140, { at: [-285, 205] }],
      at: [-285, 200],
      gets: ['icon:scroll', 100],
      takes: 'jingshu',
      after: 8,
    },
    {
      id: 11,
      tips: '拖动棒棒糖给披桌布的男孩',
      says: ['talk3', '成交，弹弓收了，桌布归你'],
      area: [130, 220, { at: [95, -290], has: [HIS] }],
      takes: 'bangbangtang',
      ends: ['dangong', 20],
    },
    {
      id: 12,
      tips: '拖动剃须刀给新郎',
      says: '头顶凉快，心里更凉',
      area: [140, 300, { at: [-60, -230] }],
      takes: 'tixudao',
      gone: true,
      behind: 6,
    },
    {
      id: 13,
      tips: '拖动桌布给新郎',
      says: '桌布一披，就是袈裟',
      area: [140, 300, { at: [-60, -230] }],
      takes: 'jiasha',
      after: 12,
    },
    {
      id: 14,
      tips: '拖动和尚到枕头',
      says: ['talk4', '站稳了，谁也别逗我笑'],
      area: [150, 260, { at: [-225, -340] }],
      takes: 'heshang',
      after: 13,
    },
    { id: 15, tips: '最后拖动佛珠到门', area: DOOR },
    {
      id: 20,
      says: ['talk3', '打中了，舅舅眼冒金星'],
      area: [140, 300, { at: [-60, -230] }],
      takes: 'dangong',
      trap: TRAP,
      ends: [11, 12, 13, 14],
    },
    {
      id: 21,
      says: ['talk4', '怎么有三个外甥'],
      area: [150, 260, { at: [-225, -340] }],
      takes: 'xinlang2',
      trap: TRAP,
      behind: 20,
    },
  ],
  letsIn: 15,
});
