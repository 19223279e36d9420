// His father-in-law will search the washroom in a minute, and his savings are in there. The old man never does any
// housework, so he won't touch whatever smells of it. Every note sticks out, but his glasses have been lying here since his
// last visit. So have his savings.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { trayScene } from '../../level3/partInfo/partInfo.scene.ts';

const hidden = true;
const [BACK, FRONT] = [-190, -445];
const by = { speaks: [-110, 10] } as const;
/** Of the cubicle. */
const cubicle = drawing(
  () => rect(-65, -380, 130, 380, '#8b62bf', 6) + rect(-53, -366, 106, 352, '#a583d1', 4) + dot(45, -180, 7, '#fcb62e'),
  () => ({ x: -65, y: -380, width: 130, height: 380 }),
);
const DOOR = [135, 400] as const;
/** What stays when its door is open. */
const stall = drawing(
  () =>
    rect(-78, -505, 156, 505, '#8b62bf', 6) +
    rect(-65, -380, 130, 380, '#e4dbf0') +
    rect(-65, -492, 130, 98, '#a583d1', 4),
  () => ({ x: -78, y: -505, width: 156, height: 505 }),
);
/** Where a door has been. */
const gap = drawing(
  () => rect(0, 0, 70, 130, '#8a6a48', 4) + rect(7, 8, 56, 122, '#3c3350'),
  () => ({ x: 0, y: 0, width: 70, height: 130 }),
);
/** Who cleans on which day: it is always the same one. */
const roster = drawing(
  () =>
    rect(-50, -50, 100, 100, '#fff6dc', 6) +
    written('值日表', -44, -46, 88, 34, '#b3273e') +
    repeat(3, i => line(`-40,${i * 18 + 4} -4,${i * 18 + 4}`, '#8a7fa0', 5) + dot(22, i * 18 + 4, 6, '#5fb8ff')),
);
const note = (x: number, y: number, size = 50) => picture('banknotes', { at: [x, y], size, hidden });

/** His pyjamas have them over a belly of notes, too. */
const dots = drawing(() =>
  repeat(20, i => dot((i % 5) * 22 - 44, Math.floor(i / 5) * 24 + (i % 2) * 8, 4.5, '#ffffff')),
);
const husband = person('man', {
  wears: 'pyjamas',
  color: 'sky',
  mood: 'worried',
  slots: {
    after_9: { look: 'roundBelly', color: 'sky', hidden },
    new_9: { icon: dots, at: 'chest', size: 92, dy: 34, z: 66, hidden },
  },
  acts: {
    while_start: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const father = person('oldMan', {
  color: 'brown',
  mood: 'smug',
  slots: {
    after_11: { icon: 'draw:banknotes', at: 'chest', size: 46, dx: 26, dy: 12, z: 70, hidden },
    sweat: { look: 'sweat', hidden },
  },
  acts: {
    animation: 'lookAround',
    at_lose: { motion: 'laugh', mood: 'joy' },
    at_win: { motion: 'wipe', mood: 'worried', shows: ['sweat'] },
    at_win2: { motion: 'still', mood: 'shy', shows: ['sweat'] },
  },
});

export default trayScene({
  id: 26119,
  name: '厕所里的私房钱',
  title: '藏好私房钱，再开门',
  loses: { at: 1, seconds: 120 },
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-80, 10], who: 'mainSk' },
    talk2: { at: [160, 20], who: 'yuefu', tail: 'right' },
    outside: { at: [300, 60], tail: 'right', voice: 'oldMan', who: '' },
  },
  lines: {
    start: ['talk1', '老丈人要来搜钱，他这人从不干活'],
    none: ['talk1', '那儿不行，他一摸就摸着'],
    full: ['talk1', '那儿塞满了，再塞就露馅了'],
    last: ['outside', '开门呀，我手都伸酸了'],
    empty: ['talk1', '空着手去开？他手还伸着呢'],
    late: ['outside', '一，二，三，我撞了啊'],
    lose: ['talk2', '钱还没藏完呀，我帮你收着'],
    win: ['talk2', '翻了三遍，啥也没有，我眼镜呢'],
    win2: ['talk2', '那水箱里，我那份也没人动吧'],
    win3: ['talk1', '爸，您家里也有人搜呀'],
  },
  vain: {
    yanjing: ['talk1', '他上回落下的，没它他瞎转'],
    qian: ['talk1', '这袋太鼓，塞这儿露一截'],
    mainSk: { gold: ['talk1', '再塞，扣子就崩了'] },
    zhi: ['talk1', '他一蹲半小时，纸能抽到头'],
    tuoxie: ['talk1', '他进门先换这双拖鞋'],
    yazi: ['talk1', '这鸭子，他每回都捏两下'],
    baozhi: ['talk1', '报纸他一来就卷走'],
    jingzi: { gold: ['talk1', '贴镜子上，一张变两张，更显眼'] },
    longtou: { gold: ['talk1', '水一开，钱就去下水道了'] },
    gemen: ['talk1', '隔间门关着，先左滑拉开'],
    after_gemen: ['talk1', '单张的一泡就烂，捞都捞不起'],
    chouti: ['talk1', '抽屉他准翻，里头那袋得挪窝'],
    after_chouti: ['talk1', '抽屉他一来就翻'],
    after_1: { plunger: { gold: 'full' } },
    after_2: { sponge: { gold: 'full' } },
    after_3: { apron: { gold: 'full' } },
    after_4: { matong: { gold: 'full' } },
    after_5: { basket: { gold: 'full' }, socks: { gold: 'full' } },
    after_6: { geban: { gold: 'full' } },
    after_7: { broom: { gold: 'full' } },
    after_8: { bucket: { gold: 'full' }, mop: { gold: 'full' } },
    door: ['talk1', '钱没藏完，我就不在家'],
    after_last: { door: 'empty', hand: 'empty' },
    brought: 'none',
  },
  tray: { what: 'banknotes', count: 10, size: 104 },
  openers: {
    gemen: { by: 'left', was: cubicle, stands: [150, BACK - 20], size: 380 },
    chouti: {
      by: 'down',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-290, BACK - 40],
      size: 110,
    },
  },
  things: { qian: { what: 'icon:money-bag', at: [-290, -150], size: 84, behind: 'chouti' } },
  steps: [
    {
      id: 1,
      tips: '拖动钱到马桶吸',
      area: [100, 130, { at: [-228, -390] }],
      who: 'mainSk',
      says: '吸得牢，钱也跑不掉',
      ...by,
    },
    {
      id: 2,
      tips: '拖动钱到海绵',
      area: [110, 90, { at: [-10, 35] }],
      who: 'mainSk',
      says: '这块海绵，吸水又吸金',
      ...by,
    },
    {
      id: 3,
      tips: '拖动钱到围裙',
      area: [110, 130, { at: [0, -75] }],
      who: 'mainSk',
      says: '围裙有兜，全家就我知道',
      ...by,
    },
    {
      id: 4,
      tips: '左滑隔间门，|拖动钱到马桶水箱',
      area: [130, 200, { at: [150, -60] }],
      behind: 'gemen',
      who: 'mainSk',
      says: '咦，这儿怎么已经有钱了',
      ...by,
    },
    {
      id: 5,
      tips: '拖动钱到脏衣篮',
      area: [110, 110, { at: [-318, -395] }],
      who: 'mainSk',
      says: '臭袜子看着，比狗管用',
      ...by,
    },
    {
      id: 6,
      tips: '拖动钱到隔间上的值日表',
      area: [130, 110, { at: [150, 235] }],
      who: 'mainSk',
      says: '值日表后头，他绕着走',
      ...by,
    },
    {
      id: 7,
      tips: '拖动钱到扫把',
      area: [100, 130, { at: [22, -215] }],
      who: 'mainSk',
      says: '扫把他怕，丈母娘拿它追过他',
      ...by,
    },
    {
      id: 8,
      tips: '拖动钱到拖把桶',
      area: [120, 220, { at: [178, -345] }],
      who: 'mainSk',
      says: '他这辈子没拖过地，这儿最安全',
      ...by,
    },
    {
      id: 9,
      tips: '拖动钱给男人，塞进睡衣',
      area: [150, 350, { at: [-120, -250] }],
      who: 'mainSk',
      says: '塞衣服里，就说我吃胖了',
      ...by,
    },
    {
      id: 11,
      tips: '钱全部藏好后，再|拖动剩下的钱到大门',
      area: [130, 330, { at: [308, -80] }],
      who: 'mainSk',
      says: '这张孝敬您，门怎么倒了',
      ...by,
    },
    {
      id: 10,
      tips: '左滑隔间门，|下滑抽屉，|拖动钱袋到马桶',
      who: 'mainSk',
      says: '扑通，先存水里，过会儿再捞',
      ...by,
    },
  ],
  game: {
    room: picture(backdrop('washroom')),
    jingzi: area([330, 200], { at: [-165, 235] }),
    longtou: area([60, 80], { at: [-256, 45] }),
    yanjing: picture('icon:glasses', { at: [-192, 22], size: 74 }),
    zhi: picture('icon:roll-of-paper', { at: [-310, 20], size: 84 }),
    baozhi: picture('icon:rolled-up-newspaper', { at: [-290, -105], size: 84 }),
    after_2: note(15, 60, 44),
    sponge: picture('icon:sponge', { at: [-10, 30], size: 80 }),
    after_3: note(30, -25, 50),
    apron: picture('apron', { at: [0, -80], size: 120 }),
    after_7: note(45, -185, 50),
    broom: picture('icon:broom', { at: [22, -215], size: 125 }),
    stall: picture(stall, { stands: [150, BACK - 20], size: [156, 505] }),
    after_gemen: group(
      { after_4: note(20, 146, 54), matong: picture('toilet', { stands: [0, -133], size: 175 }) },
      { at: [150, -80], size: [150, 200], hidden },
    ),
    geban: group(
      { after_6: note(45, 45, 50), roster: picture(roster, { size: 100 }) },
      { at: [150, 235], size: [120, 110] },
    ),
    before_11: group({
      door: picture('door', { at: [308, BACK + 170], size: DOOR }),
      after_last: group({ hand: picture('icon:palm-up-hand', { at: [285, BACK - 28], size: 64 }) }, { hidden }),
    }),
    after_11: group(
      {
        gap: picture(gap, { at: [308, BACK + 170], size: DOOR }),
        fallen: picture('door', { at: [165, BACK - 105], size: DOOR, angle: 84 }),
      },
      { hidden },
    ),
    after_5: note(-340, -350, 50),
    socks: picture('icon:socks', { at: [-305, -362], size: 60 }),
    basket: picture('icon:basket', { at: [-318, -400], size: 96 }),
    after_1: note(-205, -365, 46),
    plunger: picture('icon:plunger', { at: [-228, -395], size: 96 }),
    tuoxie: picture('slippers', { at: [45, -420], size: 100 }),
    yazi: picture('rubberDuck', { at: [322, -412], size: 84 }),
    after_8: note(137, -345, 50),
    mop: picture('mop', { stands: [187, FRONT + 20], size: 175 }),
    bucket: picture('icon:bucket', { stands: [172, FRONT], size: 100 }),
    mainSk: figure(husband, { at: [-120, FRONT], scale: 0.8 }),
    guests: group({ yuefu: figure(father, { at: [95, 0], scale: 0.8 }) }, { at: [620, FRONT] }),
  },
});
