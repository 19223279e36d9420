// A pedlar gives a girl twelve cards that make old things new, and a letter
// from her parents is one of them. Ten years later they miss their sickle.

import { line, group as moved, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, component, counter, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { changeCards } from './changeCards.scene.ts';
import { chapter } from './chapters.scene.ts';
import { eventScene, touched } from './eventScene.scene.ts';

/**
 * Spread into the options of a single thing, or passed whole as the options of a group. Whatever
 * carries it starts out of sight and waits for a step or a gesture to bring it.
 */
const hidden = { hidden: true } as const;
/** Some of her twelve cards. */
const cardFan = drawing(() =>
  [-24, -8, 8]
    .map(turn =>
      moved(`rotate(${turn})`, rect(-34, -92, 68, 84, '#e9defa', 12) + written('变', -28, -80, 56, 60, '#f23d55')),
    )
    .join(''),
);
/**
 * The ids of the card steps. Step 20 takes them as its after and the trap 21 as its unless, so one
 * list decides what a tap on the door means: with eleven done it is the trap, with twelve the
 * right end. It has to agree with the number of cards dealt below and with the limit used for the
 * progress text.
 */
const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

/**
 * Shared by pedlar and girl, so the fan keeps its size as it passes from his hand to hers. Each of
 * them adds the hand and starts with it hidden.
 */
const CARDS = { icon: cardFan, size: 130 } as const;
/**
 * Acts for both pictures of the girl. 13, 15 and 19 are spoken lines, while 6, 8, 9, 11 and 12 are
 * card steps; the two kinds share the at_ names, so a new line must not take the number of a step.
 * Numbers without an entry, such as 10 or 14, have no act of their own here.
 */
const looks = {
  wears: 'cardigan',
  color: 'red',
  hair: 'twinTails',
  mood: 'sad',
  acts: {
    at_13: { motion: 'idle', mood: 'sad' },
    at_15: { motion: 'nod', mood: 'happy' },
    at_8: { motion: 'dance', mood: 'love' },
    at_6: { motion: 'clap', mood: 'joy' },
    at_9: { motion: 'laugh', mood: 'joy' },
    at_11: { motion: 'cry', mood: 'joy' },
    at_12: { motion: 'clap', mood: 'joy' },
    at_19: { motion: 'scared', mood: 'shocked' },
  },
} as const;
/**
 * The girl inside the room, with the plain looks. The one outside spreads the same looks and adds
 * the cards, so clothes and hair stay alike when the scene changes.
 */
const girl = person('girl', looks);
/** Outside, where she gets the cards. */
const receiver = person('girl', {
  ...looks,
  slots: { cards: { ...CARDS, at: 'handRight', hidden: true } },
  acts: {
    ...looks.acts,
    at_15: { ...looks.acts.at_15, shows: ['cards'] },
    at_19: { ...looks.acts.at_19, hides: ['cards'] },
  },
});
const pedlar = person('oldMan', {
  wears: 'casual',
  color: 'brown',
  mood: 'wink',
  slots: { hat: { look: 'strawHat' }, cards: { ...CARDS, at: 'handRight', hidden: true } },
  acts: { at_14: { motion: 'give', shows: ['cards'] }, at_15: { motion: 'idle', hides: ['cards'] } },
});
/** The wind that blows in with him takes her back. */
const neighbour = person('boy', { mood: 'shocked' });
/**
 * Used twice: for the mother who steps out of the letter at step 11, and for the one ten years
 * later. The later one adds grey hair in its own call, so what belongs to one age should be added
 * there and not here.
 */
const mother = { hair: 'bun', wears: 'cardigan', color: 'green' } as const;
/**
 * Shared in the same way by the father at step 11 and the grey one at the end. Both calls spread
 * it first and then add their own mood.
 */
const father = { wears: 'overalls', color: 'navy' } as const;
/**
 * The girl ten years later. She keeps the red but has other hair and clothes, and uses none of the
 * shared acts. Her one act belongs to win3, the line in which she is asked to change the sickle
 * back, and the mother has an act for that line too.
 */
const grownUp = person('woman', {
  wears: 'modern',
  color: 'red',
  hair: 'ponytail',
  mood: 'happy',
  acts: { at_win3: { motion: 'idle', mood: 'shocked' } },
});
/**
 * Hung on the sickle alone, so the doll that takes its place at step 8 does not swing.
 */
const sways = component('NodeAnimation', { motion: 'swing', size: 3, seconds: 3 });

/** She has drawn leaves on the crack, and hung up her mother's sickle for a moon. */
const leaves = drawing(
  () =>
    [
      [-10, -98],
      [-92, -14],
      [90, -42],
      [-48, -50],
      [40, -74],
      [50, 42],
    ]
      .map(
        ([x = 0, y = 0]) => oval(x, y, 22, 15, '#8ccf6a') + line(`${x - 14},${y + 2} ${x + 14},${y - 2}`, '#5fa84a', 4),
      )
      .join(''),
  () => ({ x: -116, y: -116, width: 232, height: 232 }),
);
/**
 * Drawn evenly around its own origin, 140 by 160, with the stars well inside the edge, so they do
 * not widen the picture. The defaults in [x = 0, y = 0] satisfy the type of a plain number array;
 * each star has both numbers, so they never take effect.
 */
const nightSky = drawing(
  () =>
    rect(-70, -80, 140, 160, '#46529c', 6) +
    [
      [-48, -58],
      [46, -36],
      [-50, 12],
      [50, 24],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 5, 5, '#ffe27a'))
      .join(''),
);
/**
 * The lumps rise to -20 and the base lies near 30, since a drawing counts y downwards. In the room
 * it is listed after the sickle and the doll and set lower than both, so it covers the foot of
 * whichever hangs there.
 */
const cloud = drawing(() => shape('-62,30 -66,8 -40,2 -28,-18 4,-20 20,-4 50,0 62,16 56,32', '#dfe6fa'));

/**
 * One place and size for the closed blue wardrobe and the open one, so nothing jumps when a hold
 * swaps them. The old wardrobe has numbers of its own, a little smaller at 226 and tilted by -3.
 */
const WARDROBE = { stands: [275, -300], size: 235 } as const;
/**
 * Shared by the closed and the open door, which have to cover the same spot. The neighbour stands
 * at the same x of 80, so he appears in the doorway; if the door moves, he has to move as well.
 */
const DOOR = { stands: [80, -262], size: 150 } as const;
/**
 * Closed and open carton share this place. The receipt has its own position, 40 above this middle,
 * and does not follow when the carton is moved.
 */
const CARTON = { at: [275, 85], size: 110 } as const;
/**
 * One drawing for the quilt before and after the swipe. It first lies at x -285, over the letter
 * at -290, and the second picture lies at -155, 130 further right and tilted by -8, which leaves
 * the letter in view.
 */
const QUILT = drawProp('quilt', { folded: 1 });

/**
 * Three scenes lie in one game: s1 with the pedlar, s2 the room and s3 ten years later, the last
 * two hidden at first. The pictures before_N and after_N belong to step N, and a name can occur
 * twice: before_4 is both the window frame and the shutters, so both turn new together. Cards are
 * dropped on separate areas such as bed_old, not on the pictures, so a picture can be moved only
 * along with its area. The areas for boat, bicycle and letter are hidden too, until a gesture
 * brings them.
 */
export default eventScene({
  id: 27568,
  name: '十二张变字卡',
  title: '把旧家变成新家',
  loses: { at: 1, back: 'mistake', seconds: 300, offer: '点击复活按钮复活到错误操作前' },
  levelType: '动脑',
  view: { at: [0, -55], width: 740 },
  bubbles: {
    s1_nv_talk: { at: [-130, 5], who: 'kc2' },
    s1_nan_talk: { at: [190, 60], who: 'nan', tail: 'right' },
    s2_nv_talk: { at: [30, -110] },
    ma_talk: { at: [-220, 130] },
    ba_talk: { at: [235, 140], tail: 'right' },
  },
  lines: {
    '13': ['s1_nv_talk', '爸妈来信了，今年又不回家'],
    '14': ['s1_nan_talk', '给你十二张变字卡，贴啥啥变新'],
    '15': ['s1_nv_talk', '那我先把家变新，他们就回来了'],
    '19': ['s1_nv_talk', '门一开，风把我吹回来了'],
    zhangdan: ['s2_nv_talk', '妈妈记的账，全是给我买糖的'],
    start: ['s2_nv_talk', '十二张全用完，我再开门'],
    wish_8: ['s2_nv_talk', '我墙上的月亮，怎么有个把'],
    wish_11: ['s2_nv_talk', '爸妈的话，我天天盖着睡'],
    wish_5: ['s2_nv_talk', '外面那条船，老得直喝水'],
    late: ['s2_nv_talk', '时间到了，变字卡不灵了'],
    win: ['ma_talk', '闺女，家里啥都好'],
    win2: ['ba_talk', '就是你妈那把镰刀'],
    win3: ['ma_talk', '你给变回来呗，我找十年了'],
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动“变”字卡到地上的坑', says: ['s2_nv_talk', '坑没了，以后只能平地摔'] },
    { id: 2, tips: '拖动“变”字卡到墙上的裂缝', says: ['s2_nv_talk', '墙不漏风了，还挂上画了'] },
    { id: 3, tips: '拖动“变”字卡到旧课桌', says: ['s2_nv_talk', '桌子新了，就是不会写作业'] },
    { id: 4, tips: '拖动“变”字卡到旧窗户', says: ['s2_nv_talk', '玻璃真干净，鸟可别往上撞'] },
    { id: 5, tips: '点击窗户，|拖动“变”字卡到窗外的小船', says: ['s2_nv_talk', '大轮船，就是开不出池塘'] },
    { id: 6, tips: '点击窗户，|拖动“变”字卡到窗外的自行车', says: ['s2_nv_talk', '爸爸回家不用蹬三天了'] },
    {
      id: 7,
      tips: '拖动“变”字卡到旧柜子',
      says: ['s2_nv_talk', '柜门终于不用我扶着了'],
      next: ['s2_nv_talk', '新柜子咋这么轻，装的啥呀'],
    },
    { id: 8, tips: '拖动“变”字卡到镰刀', says: ['s2_nv_talk', '月亮成娃娃了，妈妈拿啥割麦子'] },
    { id: 9, tips: '拖动“变”字卡到作业本', says: ['s2_nv_talk', '作业变电脑了，老师会懂的'] },
    { id: 10, tips: '拖动“变”字卡到旧床', says: ['s2_nv_talk', '翻身不响了，我都睡不着'] },
    { id: 11, tips: '右滑被子，|拖动“变”字卡到信', says: ['s2_nv_talk', '爸，妈，你们从信里回来的呀'] },
    { id: 12, tips: '长按新柜子，|拖动“变”字卡到空柜子', says: ['s2_nv_talk', '一柜子玩具，衣服明天再说'] },
    { id: 20, after: ALL, tips: '点击大门' },
    {
      id: 21,
      extra: true,
      trap: true,
      unless: ALL,
      errorTips: '您的操作已失误，正确操作为:需要将所有的变卡片消耗完，才能开门',
    },
  ]),
  vain: {
    s2_nv: ['s2_nv_talk', '我是新的，才八岁'],
    before_1: { diban_old_box: ['s2_nv_talk', '这是我的池塘，下雨天才有水'] },
    before_2: { qiang_old_box: ['s2_nv_talk', '我画的树，冬天从里面刮风'] },
    before_8: { liandao: ['s2_nv_talk', '妈妈挂的月亮，别碰，割手'] },
    door_close: { brought: ['s2_nv_talk', '门别换，换了爸妈认不出来'] },
    brought: ['s2_nv_talk', '这个不用换，贴旧的去'],
    fu: { brought: ['s2_nv_talk', '爸妈不用换，旧的好'] },
    mu: { brought: ['s2_nv_talk', '爸妈不用换，旧的好'] },
  },
  game: {
    s1: group({
      cun: picture(backdrop('village')),
      kc2: figure(receiver, { at: [-150, -470], scale: 1.15 }),
      nan: figure(pedlar, { at: [170, -470], scale: 1.15 }),
      xin: picture('icon:love-letter', { at: [-215, -300], size: 84 }),
    }),
    s2: group(
      {
        wu: picture(backdrop('room', 'evening')),
        before_2: group({
          feng: picture('crack', { at: [92, 215], size: 190 }),
          ye: picture(leaves, { at: [92, 215] }),
        }),
        after_2: picture('icon:framed-picture', { at: [142, 225], size: 160, ...hidden }),
        qiang_old_box: area([230, 210], { at: [92, 220] }),
        yuan: window(
          [214, 206],
          {
            tian: picture(backdrop('lake'), { at: [0, 40], scale: 0.34 }),
            an: picture(ground('#d9b48a', { size: [214, 62] }).art!, { at: [0, -76], size: [214, 62] }),
            before_5: picture('boat', { at: [-45, -10], size: 100 }),
            after_5: picture('icon:passenger-ship', { at: [-45, 5], size: 110, ...hidden }),
            before_6: picture('icon:bicycle', { at: [50, -62], size: 84 }),
            after_6: picture('icon:automobile', { at: [50, -62], size: 96, ...hidden }),
          },
          { at: [-220, 168] },
        ),
        before_4: picture(drawProp('windowFrame', { color: '#8a5a3c' }), { at: [-220, 170], size: 250 }),
        after_4: picture('windowFrame', { at: [-220, 170], size: 285, ...hidden }),
        window_old_box: area([250, 320], { at: [-220, 190] }),
        chuang_old_box: area([104, 100], { at: [-258, 162], ...hidden }),
        zixingche_a: area([100, 90], { at: [-168, 110], ...hidden }),
        window_close: touched(
          [250, 250],
          { at: [-220, 170] },
          {
            before_4: picture(drawProp('shutters', { color: '#8a5a3c' }), { size: 250 }),
            after_4: picture('window', { size: 262, ...hidden }),
          },
        ),
        door_open: picture(drawProp('door', { open: 1 }), { ...DOOR, ...hidden }),
        nanhai1: figure(neighbour, { at: [80, -290], scale: 0.7, ...hidden }),
        door_close: touched('door', DOOR),
        ye2: picture(nightSky, { at: [-14, 105] }),
        before_8: picture('sickle', { at: [-14, 115], size: 104, has: [sways] }),
        after_8: picture('ragDoll', { at: [-14, 112], size: 96, ...hidden }),
        yun: picture(cloud, { at: [-16, 62], size: 110 }),
        liandao: area([110, 100], { at: [-14, 100] }),
        before_7: picture(drawProp('wardrobe', { color: '#8f7a63' }), { stands: [275, -300], size: 226, angle: -3 }),
        after_7: group(
          {
            guizi_new: picture(drawProp('wardrobe', { color: '#5fa8e8' }), WARDROBE),
            guizi_hold: touched([200, 320], { at: [275, -120] }),
          },
          hidden,
        ),
        guizi_open: group(
          {
            guizi_open_empty: picture(drawProp('wardrobe', { color: '#5fa8e8', open: 1, inside: [] }), WARDROBE),
            after_12: group(
              {
                xiong: picture('icon:teddy-bear', { at: [235, -215], size: 110 }),
                qiu: picture('icon:basketball', { at: [315, -220], size: 80 }),
                feng: picture('icon:kite', { at: [275, -90], size: 110 }),
              },
              hidden,
            ),
          },
          hidden,
        ),
        hezi_close: touched('carton', CARTON),
        hezi_open: group(
          {
            he: picture(drawProp('carton', { open: 1 }), CARTON),
            dan: picture('icon:receipt', { at: [275, 125], size: 76 }),
          },
          hidden,
        ),
        guizi_old: area([180, 310], { at: [275, -130] }),
        after_11: group(
          {
            fu: figure(person('father', { ...father, mood: 'joy' }), { at: [-300, -350], scale: 0.66 }),
            mu: figure(person('mother', { ...mother, mood: 'love' }), { at: [-185, -350], scale: 0.66 }),
          },
          hidden,
        ),
        before_10: picture(drawProp('bed', { color: '#a08f7d', wood: '#6b5443' }), { stands: [-220, -455], size: 270 }),
        after_10: picture(drawProp('bed', { color: 'pink' }), { stands: [-220, -455], size: 280, ...hidden }),
        bed_old: area([260, 90], { at: [-220, -415] }),
        before_11: picture('icon:love-letter', { at: [-290, -300], size: 84 }),
        jiashu: area([90, 84], { at: [-290, -300], ...hidden }),
        beizi_box: touched(QUILT, { at: [-285, -300], size: 130 }),
        beizi_new: picture(QUILT, { at: [-155, -335], size: 130, angle: -8, ...hidden }),
        before_1: group({
          keng: picture('icon:hole', { at: [-20, -520], size: [170, 90] }),
          he2: picture('lotusLeaf', { at: [22, -528], size: 64 }),
          ya: picture('rubberDuck', { at: [-48, -506], size: 62 }),
        }),
        after_1: picture('carpet', { at: [-20, -520], size: 260, ...hidden }),
        diban_old_box: area([180, 100], { at: [-20, -520] }),
        before_3: picture(drawProp('schoolDesk', { color: '#8f7a63' }), { stands: [230, -530], size: 200 }),
        after_3: picture(drawProp('schoolDesk', { color: '#f2a65a' }), { stands: [230, -530], size: 200, ...hidden }),
        desk_old_box: area([200, 110], { at: [230, -475] }),
        before_9: picture('exerciseBook', { stands: [230, -392], size: 90 }),
        after_9: picture(drawProp('laptop', { on: 1 }), { stands: [230, -392], size: 130, ...hidden }),
        poshu: area([110, 90], { at: [230, -350] }),
        s2_nv: figure(girl, { at: [30, -480], scale: 0.95 }),
        progressText: counter([196, 418]),
        bian: changeCards('bian', 12, [-270, -600]),
      },
      hidden,
    ),
    s3: group(
      {
        ting: picture(backdrop('livingRoom')),
        ma: figure(
          person('mother', {
            ...mother,
            hairColor: 'grey',
            mood: 'happy',
            acts: { at_win3: { motion: 'think', mood: 'shy' } },
          }),
          { at: [-225, -450], scale: 1 },
        ),
        nv3: figure(grownUp, { at: [10, -480], scale: 1.05 }),
        ba: figure(person('father', { ...father, hairColor: 'grey', mood: 'worried' }), { at: [240, -450], scale: 1 }),
      },
      hidden,
    ),
  },
});
