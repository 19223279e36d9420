// The boss wants to know who is busy and who only looks it. The best actors are promoted.

import { dot, line } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

const hidden = { hidden: true } as const;
/** The colleague who comes to the middle, with what gives him away. */
const comes = (number: number) =>
  carried(
    undefined,
    { at: [0, -215], size: [210, 430], ...hidden },
    {
      [`ren${number}`]: figure(TEAM[number - 1] as Parameters<typeof figure>[0], {
        at: [0, -225],
        scale: 0.92,
        starts: 'does',
      }),
    },
  );
const held = (icon: string, at: 'handLeft' | 'handRight' | 'chest' | 'face', size: number, more: object = {}) =>
  ({ icon, at, size, ...more }) as const;

const sixOClock = drawing(
  () =>
    dot(-52, -158, 28, '#fcb62e') +
    dot(52, -158, 28, '#fcb62e') +
    line('-44,-14 -62,14', '#8a5c47', 14) +
    line('44,-14 62,14', '#8a5c47', 14) +
    drawProp('wallClock', { time: [6, 0] }).svg(),
);
const TEAM = [
  person('woman', {
    wears: 'blouseAndSkirt',
    mood: 'worried',
    slots: { one: held('draw:phone', 'handLeft', 90), two: held('draw:phone', 'handRight', 90) },
    acts: { does: 'phone' },
  }),
  person('man', {
    wears: 'suit',
    color: 'navy',
    mood: 'worried',
    slots: {
      one: held('draw:carton', 'chest', 240, { dy: 60 }),
      two: held('draw:carton', 'chest', 170, { dy: -70, z: 89 }),
    },
    acts: { does: 'carry' },
  }),
  person('clerk', {
    wears: 'cardigan',
    hair: 'messy',
    mood: 'angry',
    slots: { bags: { look: 'eyeBags' }, paper: held('memo', 'chest', 130, { dy: 40 }) },
    acts: { does: 'write' },
  }),
  person('man', {
    wears: 'suit',
    color: 'grey',
    mood: 'asleep',
    slots: { wet: { look: 'wet', ...hidden }, paper: held('memo', 'chest', 130, { dy: 40, ...hidden }) },
    acts: { does: 'idle', at_14: { motion: 'write', mood: 'neutral', shows: ['wet', 'paper'] } },
  }),
  person('beauty', {
    wears: 'suit',
    color: 'purple',
    mood: 'sleepy',
    slots: { bags: { look: 'eyeBags' }, tape: held('draw:tapeMeasure', 'handRight', 100, hidden) },
    acts: { does: 'idle', at_15: { motion: 'peer', mood: 'bored', shows: ['tape'] } },
  }),
  person('man', {
    wears: 'cardigan',
    color: 'teal',
    mood: 'smug',
    slots: { news: held('newspaper', 'chest', 230, { turn: 180, dy: 10 }) },
    acts: { does: 'carry' },
  }),
  person('woman', {
    wears: 'modern',
    color: 'yellow',
    hair: 'bob',
    mood: 'smug',
    slots: { banana: held('banana', 'handRight', 100) },
    acts: { does: 'phone' },
  }),
  person('man', {
    wears: 'suit',
    color: 'brown',
    hair: 'curly',
    mood: 'sad',
    slots: { lunch: held('takeout-box', 'handRight', 100, hidden) },
    acts: { does: 'idle', at_18: { motion: 'eat', mood: 'love', shows: ['lunch'] } },
  }),
  person('woman', {
    wears: 'blouseAndSkirt',
    color: 'green',
    hair: 'ponytail',
    mood: 'happy',
    slots: { bag: held('handbag', 'handLeft', 110, hidden) },
    acts: { does: 'handsOnHips', at_19: { motion: 'run', mood: 'joy', shows: ['bag'] } },
  }),
  person('man', {
    wears: 'suit',
    color: 'wine',
    mood: 'neutral',
    slots: { mask: { look: 'eyeMask' }, eyes: held('eyes', 'face', 96, { dy: -14, z: 90 }) },
    acts: { does: 'sleep' },
  }),
] as const;
const boss = person('boss', { mood: 'smug', acts: { at_start: 'crossArms', at_win: { motion: 'clap', mood: 'joy' } } });
const door = (name: string, color: '#3fbf7f' | '#ff8a3c', x: number) =>
  group(
    {
      men: picture(drawProp('door', { color }), { stands: [0, 0], size: 165 }),
      pai: words(name, { letters: 46, color: '#ffffff', rim: '#4a3558' }, { at: [0, 265] }),
    },
    { at: [x, -262] },
  );

export default eventScene({
  id: 31183,
  name: '往左还是往右',
  title: '真忙往左，装忙往右',
  loses: { at: 'end', back: 'first', seconds: 180, offer: '点击复活按钮恢复到错误操作前' },
  levelType: '真假',
  view: {
    at: [0, -60],
    width: 740,
    of: {
      office0: picture(backdrop('office')),
      boss0: figure(boss, { at: [0, -400] }),
      busy0: figure(TEAM[0], { at: [-220, -430] }),
      asleep0: figure(TEAM[9], { at: [220, -430] }),
    },
  },
  bubbles: {
    talk1: { at: [-105, 192], who: 'boss' },
    talk2: { at: [50, 65], who: ['ren9', 'ren3', 'ren5', 'ren1', 'ren7'] },
    talk3: { at: [50, 65], who: ['ren8', 'ren4', 'ren2', 'ren6', 'ren10'] },
  },
  vain: {
    foodBox: ['talk1', '不吃，换一个试'],
    waterBox: ['talk1', '人家醒着呢，别泼'],
    come5: { waterBox: ['talk1', '她没睡，是眼袋太沉，睁不开'] },
    come10: { waterBox: ['talk1', '水到跟前，他眼都不眨一下'] },
    flexibleRuleBox: ['talk1', '这个不用量，看得出来'],
    clockBox: ['talk1', '闹钟没用，换一个试'],
  },
  ...inTurn(
    [
      {
        to: 'leftBox',
        asks: ['talk2', '不忙，就俩电话，你先说'],
        tips: '拖动打两个电话的同事到左边',
        says: ['talk1', '耳朵都接红了，真忙'],
      },
      {
        to: 'leftBox',
        asks: ['talk3', '不忙不忙，就捎俩箱子'],
        tips: '拖动抱箱子的同事到左边',
        says: ['talk1', '箱子比人高，真忙'],
      },
      {
        to: 'leftBox',
        asks: ['talk2', '忙死了，这都第八版了'],
        tips: '拖动写稿子的同事到左边',
        says: ['talk1', '第八版，我说的还是用第一版'],
      },
      {
        to: 'leftBox',
        test: 14,
        tips: '拖动水杯给同事，再|拖动拿水杯的同事到左边',
        says: ['talk1', '泼醒了接着写，真忙'],
      },
      {
        to: 'leftBox',
        test: 15,
        tips: '拖动卷尺给同事，再|拖动拿卷尺的同事到左边',
        says: ['talk1', '这眼袋，公司得给它发工资'],
      },
      {
        to: 'rightBox',
        asks: ['talk3', '忙死了，行业新闻看不完'],
        tips: '拖动看报纸的同事到右边',
        says: ['talk1', '报纸拿反了还点头，好演技'],
      },
      {
        to: 'rightBox',
        asks: ['talk2', '我不忙，李总，您慢慢讲'],
        tips: '拖动拿香蕉打电话的同事到右边',
        says: ['talk1', '李总在香蕉里呀，我差点信了'],
      },
      {
        to: 'rightBox',
        test: 18,
        tips: '拖动盒饭给同事，再|拖动拿盒饭的同事到右边',
        says: ['talk1', '饭盒都舔干净了，装忙'],
      },
      {
        to: 'rightBox',
        test: 19,
        tips: '拖动闹钟给同事，再|拖动拿闹钟的同事到右边',
        says: ['talk1', '刚到六点，包都背上了'],
      },
      {
        to: 'rightBox',
        asks: ['talk3', '老板，我忙得没合过眼'],
        tips: '拖动眼睛画在眼罩上的同事到右边',
        says: ['talk1', '眼睛是画的，还画了双眼皮'],
      },
    ],
    {
      start: ['talk1', '嘴上忙的不算，我看手上'],
      miss_leftBox: ['talk1', '这叫真忙？我都比这忙'],
      miss_rightBox: ['talk1', '刚才那位真在干活，我亏大了'],
      not_4: ['talk1', '真累还是装睡？弄醒看他先干啥'],
      not_5: ['talk1', '眼袋是熬的吗，咱得有个准数'],
      not_8: ['talk1', '蔫成这样，真忙得吃不下吗'],
      not_9: ['talk1', '真忙的人，都忘了几点下班'],
      lose: ['talk1', '分成这样，你才是装忙的'],
      late: ['talk1', '下班了，真忙假忙都走了'],
      win: ['talk1', '左边的，接着干'],
      win2: ['talk1', '右边的演得真好，都升经理'],
    },
    [
      { id: 14, says: ['talk3', '谁下雨了，等我写完这行'] },
      { id: 15, says: ['talk2', '三厘米，熬了三天攒的'] },
      { id: 18, says: ['talk3', '我忙得没胃口，嗝'] },
      { id: 19, says: ['talk2', '六点了呀，明天见'] },
    ],
  ),
  game: {
    office: picture(backdrop('office')),
    left: door('真忙', '#3fbf7f', -285),
    right: door('装忙', '#ff8a3c', 285),
    leftBox: touched([130, 470], { at: [-310, -60] }),
    rightBox: touched([130, 470], { at: [310, -60] }),
    boss: figure(boss, { at: [-125, -262], scale: 0.84 }),
    come1: comes(1),
    come2: comes(2),
    come3: comes(3),
    come4: comes(4),
    come5: comes(5),
    come6: comes(6),
    come7: comes(7),
    come8: comes(8),
    come9: comes(9),
    come10: comes(10),
    waterBox: carried('cup', { at: [-270, -575], size: 100 }),
    flexibleRuleBox: carried('tapeMeasure', { at: [-90, -575], size: 110 }),
    foodBox: carried('icon:takeout-box', { at: [90, -575], size: 110 }),
    clockBox: carried(sixOClock, { at: [270, -575], size: 110 }),
  },
});
