// The maths teacher comes to borrow the sports lesson once more. One punch each, and the classroom is a boxing ring.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  component,
  figure,
  picture,
  SKIPPING,
  seatIn,
  shape,
  words,
} from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

const DESK = [50, -350] as const;
const WRITING = [50, 350] as const;
/** The blackboard, without the clock that stands before it. */
const BOARD = shape([-252, 95], [225, 95], [225, -90], [60, -90], [60, -220], [-252, -220]);

/** A punching bag hangs on it. */
const gallows = drawing(
  () => oval(62, 200, 52, 10, '#4a4f63') + line('62,200 62,8 8,8', '#5d6480', 9) + rect(3, 4, 10, 16, '#4a4f63', 3),
  () => ({ x: 0, y: 0, width: 116, height: 212 }),
);

const coach = person('athlete', {
  wears: 'nothing',
  shoes: 'sneakers',
  mood: 'worried',
  slots: {
    laoshi1: { wear: 'suit' },
    laoshi2: { wear: 'playsuit', color: 'red', hidden: true },
    shou1: { icon: 'closed-book', at: 'handLeft' },
    shou2: { icon: 'stopwatch', at: 'handLeft', hidden: true },
    jiaobian: { icon: 'draw:stick', at: 'handRight' },
    quantao: { icon: 'draw:boxingGlove', color: 'red', at: 'handRight', z: 99, hidden: true },
  },
  acts: { cheers: { motion: 'happy', mood: 'joy' }, cries: { motion: 'no', mood: 'cry' } },
});
const pupil = person('schoolgirl', {
  pose: 'desk',
  mood: 'asleep',
  slots: {
    right: { icon: 'draw:boxingGlove', color: 'red', at: 'handRight', z: 99, hidden: true },
    sheng: { ...SKIPPING, size: 245, hidden: true },
  },
  acts: {
    animation: { motion: 'sleep' },
    animation2: { motion: 'wakeUp', mood: 'shocked', pose: 'stand', loop: true, seconds: 2 },
    animation3: { motion: 'hop', mood: 'joy', pose: 'stand', shows: ['sheng'], seconds: 0.8 },
    animation4: { motion: 'hop', mood: 'happy', pose: 'stand', shows: ['sheng'] },
    animation5: { motion: 'hop', mood: 'evil', pose: 'stand', shows: ['right'], seconds: 0.6 },
    animation6: { motion: 'attack', mood: 'joy', pose: 'stand', shows: ['right'] },
    cry: { motion: 'cry', mood: 'cry', pose: 'stand' },
  },
});
const borrower = person('teacher', {
  mood: 'smug',
  slots: { papers: { icon: 'books', at: 'handRight' } },
  acts: {
    walk: 'walk',
    smiles: { motion: 'point', mood: 'happy' },
    gapes: { motion: 'scared', mood: 'shocked' },
  },
});

export default doorScene({
  id: 28686,
  name: '老师戴着拳套',
  title: '把教室改成拳馆再开门',
  levelType: '动脑',
  view: { at: [-45, -55], width: 640 },
  teller: 'man',
  messageAt: [-20, 242], // on the blackboard: lower down lie things to touch
  bubbles: {
    talk1: { at: [-215, 120], who: 'laoshi', mood: 'scared' },
    talk2: { at: [30, 20], who: 'nv1' },
    talk3: { at: [205, 150], who: 'nv2', tail: 'right' },
    talk4: { at: [205, 150], who: 'nv2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '我教体育，课全被数学老师借走了'],
    start2: ['talk1', '改成拳馆，她就不敢来借了'],
    lose: ['talk3', '体育老师病了，这节上数学'],
    not_10: ['', '她还睡着，先叫醒再跳'],
    not_11: ['', '戴拳套以前，得先热个身'],
    early: ['talk2', '门开早了，我还没戴上拳套呢'],
    win: ['talk4', '你们继续，我就是路过'],
  },
  vain: {
    before_11: { nv1: { brought: ['talk2', '我要的不是这只蓝的'] } },
    new_5: ['', '绳子是拿来跳的，得找个闲不住的'],
    brought: ['', '这儿挨一拳，也变不出花样'],
  },
  steps: [
    { id: 1, tips: '拖动拳套到教鞭', says: ['', '教鞭没收，拳套发一只'], area: [70, 90, { at: [-125, -170] }] },
    {
      id: 2,
      tips: '拖动拳套到老师的西装',
      says: ['', '西装底下一直穿着球衣，就等今天'],
      area: [150, 400, { at: [-240, -125] }],
    },
    {
      id: 3,
      tips: '拖动拳套到黑板',
      says: ['', '鸡兔别同笼了，上台打一场'],
      area: [430, 200, { at: [20, 320], has: [BOARD] }],
    },
    { id: 4, tips: '拖动拳套到课本', says: ['', '书背不动，哑铃倒举得动'], area: [130, 130, { at: [-290, -390] }] },
    { id: 5, tips: '拖动拳套到书包', says: ['', '书包带子拆下来，正好跳绳'], area: [130, 130, { at: [-90, -390] }] },
    { id: 6, tips: '拖动拳套到闹钟', says: ['', '下课铃没人听，改敲锣'], area: [90, 100, { at: [130, 160] }] },
    {
      id: 7,
      tips: '拖动拳套到地球仪',
      says: ['', '地球挨了一拳，改行当沙袋了'],
      area: [140, 160, { at: [300, -330] }],
    },
    { id: 8, tips: '拖动拳套到奖状', says: ['', '奖状怕挨打，连夜升成奖杯'], area: [130, 140, { at: [-300, 330] }] },
    {
      id: 9,
      tips: '拖动拳套到睡觉的女孩',
      says: ['', '她醒了，手和脚闲不住，原地直蹦'],
      area: [200, 310, { at: [60, -170] }],
    },
    {
      id: 10,
      takes: 'new_5',
      after: 9,
      tips: '拖动跳绳给女孩',
      says: ['', '她跳够了，嫌拳套没有红的'],
      area: [200, 380, { at: [60, -135] }],
    },
    {
      id: 11,
      takes: 'quantao',
      after: 10,
      tips: '拖动老师的拳套给女孩',
      says: ['', '她问老师，这个算家庭作业吗'],
      area: [200, 380, { at: [60, -135] }],
    },
    { id: 12, tips: '最后拖动拳套到门', area: [130, 300, { at: [300, -60] }] },
  ],
  tray: { what: drawProp('boxingGlove'), count: 10 },
  scene: {
    classroom: picture(backdrop('classroom')),
    old_3: words('鸡兔同笼', { letters: 60, color: '#ffffff' }, { at: WRITING }),
    new_3: words('鸡 3 : 0 兔', { letters: 60, color: '#ffe27a' }, { at: WRITING, hidden: true }),
    old_8: picture('certificate', { at: [-300, 330], size: 120 }),
    new_8: picture('icon:trophy', { at: [-300, 330], size: 130, hidden: true }),
    old_6: picture('icon:alarm-clock', { at: [130, 158], size: 84 }),
    new_6: picture('gong', { at: [130, 165], size: 100, hidden: true }),
    after_open: picture(drawProp('door', { open: 1 }), { stands: [300, -230], hidden: true }),
    nv2: figure(borrower, { at: [520, -300], scale: 0.85, hidden: true }),
    before_open: picture('door', { stands: [300, -230] }),
    laoshi: figure(coach, { at: [-235, -330], scale: 0.8 }),
    chair: picture(drawProp('schoolDesk', { part: 'back' }), { stands: [DESK[0], DESK[1] - 19], scale: 1.1 }),
    nv1: figure(pupil, seatIn('schoolDesk', DESK, pupil, 1.1)),
    desk: picture(drawProp('schoolDesk', { part: 'front' }), { stands: [DESK[0], DESK[1] - 19], scale: 1.1 }),
    old_4: picture('icon:books', { at: [-290, -390], size: 100 }),
    new_4: picture('dumbbell', { at: [-290, -390], size: 130, hidden: true }),
    old_5: picture('icon:backpack', { at: [-90, -390], size: 110 }),
    new_5: carried('skippingRope', { at: [-90, -390], size: 130, hidden: true }),
    old_7: picture('icon:globe-showing-asia-australia', { at: [300, -340], size: 110 }),
    after_7: picture(gallows, { at: [324, -300], size: [116, 212], hidden: true }),
    new_7: picture(drawProp('punchingBag'), {
      at: [278, -295],
      scale: 0.6,
      hidden: true,
      has: [component('NodeAnimation', { motion: 'swing' })],
    }),
    quantao: carried(undefined, { at: [-128, -175], size: [110, 110], hidden: true }),
    bangEff: figure(moving({ bang: 'fightCloud' }, { animation: 'beat' }), { at: [170, -150], hidden: true }),
  },
});
