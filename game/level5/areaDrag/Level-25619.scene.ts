// Nobody gets well in this clinic, as Death has taken a seat there. Money makes
// doctors out of patients, but he only minds a door that is kept by somebody with a diploma, and the one who studies at night is the rat. He runs so fast that he needs a doctor.

import { shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, carried, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { board, ceiling, renovationScene, strawMat } from './renovation.scene.ts';

const hidden = true;
const [BACK, FRONT] = [-250, -445];

const mousehole = drawing(
  () =>
    shape('-44,0,0 -44,-34 -24,-68 24,-68 44,-34 44,0,0', '#b98f86') +
    shape('-35,0,0 -35,-32 -18,-58 18,-58 35,-32 35,0,0', '#3a2a4d'),
);

const patient = person('man', { wears: 'pyjamas', color: 'sky', mood: 'scared', acts: { animation: 'scared' } });
const doctor = person('doctor', { mood: 'happy', acts: { at_1: 'thumbsUp' } });
const lady = person('woman', { wears: 'pyjamas', color: 'pink', mood: 'scared', acts: { animation: 'scared' } });
const nurse = person('nurse', { mood: 'happy', acts: { at_4: 'wave', at_win: 'clap' } });
const colleague = person('doctor', { hair: 'balding', mood: 'joy', acts: { animation: 'wave' } });
/** He fetches the souls, and likes short ways. */
const death = person('official', {
  color: 'black',
  skin: 'pale',
  mood: 'smug',
  slots: { list: { icon: 'notebook', at: 'handLeft', size: 90 } },
  acts: {
    animation4: { motion: 'scared', mood: 'shocked' },
    at_11: { motion: 'laugh', mood: 'evil' },
    at_13: { motion: 'write', mood: 'joy' },
  },
});
/** He has run too fast, and has heard what the rat takes. */
const firstPatient = person('official', {
  color: 'black',
  skin: 'pale',
  mood: 'sick',
  slots: { fee: { icon: 'icon:cheese-wedge', at: 'handRight', size: 90 } },
  acts: { animation: { motion: 'give', mood: 'sick' } },
});
const graduate = (at: readonly [number, number], isHidden = false) =>
  group(
    {
      rat: picture('icon:rat', { at, size: 95 }),
      cap: picture('icon:graduation-cap', { at: [at[0] - 22, at[1] + 34], size: 55 }),
    },
    { hidden: isHidden },
  );

export default renovationScene({
  id: 25619,
  name: '破诊所变医院',
  title: '把破诊所变成大医院',
  TimerNum: 180,
  levelType: '动脑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-192, -60], who: ['pa_1', 'new_1'] },
    talk2: { at: [226, -70], who: ['pa_4', 'new_4'], tail: 'right' },
    talk3: { at: [48, -80], who: 'sishen', tail: 'right' },
    talk4: { at: [8, -80], who: 'patient', tail: 'right' },
  },
  lines: {
    start: ['talk3', '门口没个有文凭的，我死神随便进'],
    start2: ['talk2', '半夜谁在背书？肚子叫得比书响'],
    wish_8: ['talk3', '电梯快修好，我好上楼接人'],
    flees: ['talk3', '真有文凭呀，我改天再来', 2],
    win: ['talk2', '死神跑了，头一位病人请进'],
    win2: ['talk4', '我跑岔气了，挂鼠大夫的号'],
  },
  vain: {
    sishen: {
      ratDrag: ['talk3', '拿远点，我见那帽子就头晕'],
      gold: ['talk3', '别给我塞钱，我又不看病'],
      else: ['talk3', '别催，我等着接人呢'],
    },
    nainaoDrag: ['talk2', '那是夜宵，谁用功谁吃'],
    before_12: { zuoTarget: ['talk1', '门没坏，是没人敢走'] },
    after_12: {
      zuoTarget: ['talk1', '门没坏，死神就是这么跑的'],
      before_8: { else: ['talk2', '楼上的专家还等着电梯呢'] },
    },
  },
  tray: { what: 'banknotes', count: 9, size: 116 },
  behind: {
    room: picture(backdrop('room', 'evening')),
    ceiling: ceiling(300),
    ledge: picture('wallShelf', { at: [165, 22], size: 110 }),
    door: picture(drawProp('door', { open: 1 }), { at: [-305, -115], size: [130, 270] }),
  },
  spots: [
    {
      id: 2,
      tips: '拖动钱到开裂的墙',
      at: [-70, 205],
      was: ['crack', 110],
      becomes: ['certificate', 130],
      says: ['talk1', '墙补好了，还补了张奖状'],
    },
    {
      id: 6,
      tips: '拖动钱到油灯',
      at: [75, 225],
      was: [collage(['wallShelf', 0, -22, 120], ['icon:diya-lamp', 0, 11, 70]), 120],
      becomes: group({
        lamp: picture('ceilingLamp', { at: [75, 240], size: 110 }),
        glow: picture('glow', { at: [75, 190], size: 180 }),
      }),
      says: ['talk1', '亮堂，原来我一直在看墙'],
    },
    {
      id: 7,
      tips: '拖动钱到病危的牌子',
      at: [-255, 200],
      reach: [150, 130],
      was: picture(board('病危', '#7a6a5a'), { at: [-250, 200], size: 150, angle: -12 }),
      becomes: picture(board('病好', '#e0313a'), { at: [-250, 200], size: 165 }),
      says: ['talk1', '牌子一换，病都不敢危了'],
    },
    {
      id: 8,
      tips: '赶走死神后，|拖动钱到坏电梯',
      at: [285, -110],
      reach: [140, 260],
      was: group({
        lift: picture('lift', { at: [285, -115], size: [165, 270] }),
        before_13: picture('icon:cross-mark', { at: [285, 2], size: 62 }),
        after_13: picture(drawProp('lift', { open: 1 }), { at: [285, -115], size: [165, 270], hidden }),
      }),
      becomes: group({
        lift: picture(drawProp('lift', { open: 1 }), { at: [285, -115], size: [165, 270] }),
        man: figure(colleague, { at: [292, BACK], scale: 0.38 }),
      }),
      says: ['talk2', '电梯一开，专家就到了'],
    },
    {
      id: 9,
      tips: '拖动钱到破木桌',
      stands: [122, BACK],
      reach: [130, 140],
      was: picture('table', { stands: [122, BACK], size: 140, angle: -6 }),
      becomes: group({
        desk: picture('desk', { stands: [122, BACK], size: 150 }),
        screen: picture('computer', { stands: [100, BACK + 70], size: 75 }),
      }),
      says: ['talk2', '有电脑了，先看会儿电视剧'],
    },
    {
      id: 3,
      tips: '拖动钱到草席',
      stands: [-172, BACK],
      reach: [130, 110],
      was: [strawMat, 170],
      becomes: ['bed', 190],
      says: ['talk1', '病床这么软，都不想出院'],
    },
    {
      id: 10,
      errorTips: '您已游戏失败，不能拖动钱到老鼠洞',
      stands: [-48, -214],
      reach: [100, 100],
      was: group({
        hole: picture(mousehole, { stands: [-48, -214], size: 66 }),
        book: picture('icon:open-book', { at: [-56, -222], size: 50 }),
      }),
      becomes: group({
        hole: picture(mousehole, { stands: [-48, -214], size: 66 }),
        one: picture('icon:rat', { stands: [-48, -222], size: 56 }),
        two: picture('icon:rat', { stands: [-120, -265], size: 70 }),
        three: picture('icon:rat', { stands: [-60, -290], size: 70 }),
      }),
      says: ['talk2', '老鼠拿钱开了家分店'],
    },
    {
      id: 1,
      tips: '拖动钱给害怕的男人',
      at: [-212, -270],
      reach: [130, 300],
      was: figure(patient, { at: [-212, FRONT], scale: 0.6 }),
      becomes: figure(doctor, { at: [-212, FRONT], scale: 0.6 }),
      says: ['talk1', '没上过学，病多了就会看了'],
    },
    {
      id: 4,
      tips: '拖动钱给害怕的女人',
      at: [222, -270],
      reach: [130, 300],
      was: figure(lady, { at: [222, FRONT], scale: 0.6 }),
      becomes: figure(nurse, { at: [222, FRONT], scale: 0.6 }),
      says: ['talk2', '换身衣服，就不怕打针了'],
    },
    {
      id: 5,
      tips: '拖动奶酪到老鼠洞，再|拖动钱给老鼠',
      at: [-85, -410],
      reach: [130, 110],
      hidden,
      was: ['icon:rat', 95],
      becomes: graduate([-85, -410]),
      says: ['talk2', '它读完医学院了，睡觉都戴着帽子'],
    },
    { id: 12, tips: '拖动鼠大夫到门口' },
    { id: 11, errorTips: '您已游戏失败，死神走之前不能拖动医生到门口', says: ['talk3', '又来一个，正好凑一桌'] },
    { id: 13, errorTips: '您已游戏失败，要先赶走死神再修电梯', says: ['talk3', '专家也来啦，快请进'] },
  ],
  body: {
    funds: words('当前资金 90000', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [-40, 405] }),
    sishen: figure(death, { at: [28, FRONT], scale: 0.6 }),
    expert: figure(colleague, { at: [292, BACK], scale: 0.38, hidden }),
    after_11: figure(doctor, { at: [-300, BACK], scale: 0.38, hidden }),
    before_win2: group({ laoshu_5: graduate([-290, -225], true) }),
    after_win2: group(
      { patient: figure(firstPatient, { at: [-2, FRONT], scale: 0.6 }), rat: graduate([-105, -420]) },
      { hidden },
    ),
    zuoTarget: area([140, 280], { at: [-300, -115] }),
    nainaoDrag: carried('icon:cheese-wedge', { at: [165, 62], size: 70 }),
    doctorDrag: carried(undefined, {
      at: [-212, -270],
      size: [120, 280],
      hidden,
    }),
    ratDrag: carried(undefined, {
      at: [-85, -410],
      size: [130, 110],
      hidden,
    }),
  },
});
