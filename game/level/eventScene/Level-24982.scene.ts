// A jealous consort brings an apple that makes people sleep for three days. Refusing is rude, so it has to go round the table.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const GROUND = -430;
const lady = person('consort', {
  color: 'sky',
  mood: 'worried',
  slots: { shanzi: { icon: 'folding-hand-fan', at: 'handRight', size: 130, hidden: true } },
  acts: {
    at_1: { motion: 'think', mood: 'smug' },
    animation10: { motion: 'attack', mood: 'smug', shows: ['shanzi'] },
    at_5: { motion: 'idle', mood: 'happy' },
    at_6: { motion: 'eat', mood: 'joy' },
    at_7: { motion: 'still', mood: 'asleep' },
    at_win: { motion: 'bow', mood: 'happy' },
  },
});
const rival = person('consort', {
  color: 'wine',
  mood: 'smug',
  slots: {
    feng: { icon: 'yellow-circle', at: 'face', size: 30, dy: -46, hidden: true },
    wenzi: { icon: 'mosquito', at: 'face', size: 84, dy: -52, hidden: true },
  },
  acts: {
    at_3: { motion: 'idle', mood: 'shy', shows: ['feng'] },
    at_4: { motion: 'idle', mood: 'worried', shows: ['feng', 'wenzi'] },
    animation3: { motion: 'hit', mood: 'dizzy' },
    at_5_2: { motion: 'idle', mood: 'dizzy' },
    at_6: { motion: 'eat', mood: 'worried' },
    at_win: { motion: 'still', mood: 'asleep' },
    at_7_2: { motion: 'laugh', mood: 'evil' },
  },
});
const maid = person('servant', { mood: 'happy' });

const cloth = drawing(
  () => rect(0, 0, 330, 170, '#c9354f', 10) + rect(0, 0, 330, 26, '#e8667c', 10) + rect(0, 148, 330, 22, '#f5c453', 6),
  () => ({ x: 0, y: 0, width: 330, height: 170 }),
);

const WINDOW = { at: [0, 200], size: [360, 350] } as const;

export default eventScene({
  id: 24982,
  name: '被掉包的苹果',
  title: '别让娘娘吃到毒苹果',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -150], width: 740 },
  bubbles: {
    zh_talk: { at: [-200, 95], who: 'zhSk' },
    nv2_talk: { at: [205, 95], who: 'nv2_1', tail: 'right', mood: 'smug' },
    gongnv_talk: { at: [0, -365], voice: 'girl' },
    huangshang_talk: { at: [0, 165], who: 'after_win' },
  },
  lines: {
    start: ['nv2_talk', '姐姐，这苹果可甜了，你先吃'],
    no_1: ['zh_talk', '来路不明的苹果，先验一验'],
    no_2: ['zh_talk', '得有人换苹果，桌布底下咋在动'],
    not_4: ['zh_talk', '外面蚊子多，得有点甜的才来'],
    no_4: ['zh_talk', '脸上又没蚊子，拍她多没礼貌'],
    scene2: ['zh_talk', '妹妹也吃，咱俩一起'],
    win: ['huangshang_talk', '她咋站着就睡了'],
    win2: ['huangshang_talk', '朕三天没睡了，她吃的啥'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '拖动娘娘头上的发钗到苹果', says: ['zh_talk', '妹妹，苹果没洗吧'] },
      { id: 2, tips: '上滑桌布', says: ['gongnv_talk', '娘娘，我有个好的，等她不看'] },
      { id: 3, tips: '拖动蜂蜜给红衣妃子', says: ['zh_talk', '妹妹额头干，抹一点'] },
      { id: 4, after: [3], tips: '上滑打开窗户', says: ['nv2_talk', '哪来的蚊子，咋只盯我'] },
      {
        id: 5,
        after: [1, 2, 4],
        tips: '拖动扇子给娘娘',
        says: [
          ['zh_talk', '妹妹别谢我，蚊子打着了'],
          ['gongnv_talk', '换好了'],
        ],
      },
      {
        id: 7,
        trap: true,
        errorTips: '您已游戏失败，不能拖动毒苹果给娘娘',
        says: [
          ['zh_talk', '真甜，就是有点困'],
          ['nv2_talk', '姐姐睡了，我去陪皇上'],
        ],
      },
    ]),
    ...chapter(2, [{ id: 6, tips: '点击娘娘面前的红苹果', says: ['nv2_talk', '姐姐吃了，那我也得吃'] }]),
  ],
  vain: {
    zhSk: {
      fengmi: ['zh_talk', '我抹了，蚊子就来找我了'],
      fachai: ['zh_talk', '先别插回去，银的能验东西'],
      else: ['zh_talk', '这下敢吃了，就是有点饿'],
    },
    before_5: { zhSk: ['zh_talk', '不吃失礼，吃了怕醒不来'], pan2: ['nv2_talk', '我的盘子空着就好'] },
    nv2_1: {
      fachai: ['nv2_talk', '姐姐客气，我头上插满了'],
      else: ['nv2_talk', '我减肥，姐姐先请'],
    },
    apple1: {
      fengmi: ['zh_talk', '抹上蜜，也还是它'],
      shanzi: ['zh_talk', '扇不走，它又没翅膀'],
      else: ['nv2_talk', '别挪呀，就放姐姐面前'],
    },
    fengmi: ['zh_talk', '蜂蜜养颜，给妹妹留着'],
    apple2: ['gongnv_talk', '她盯着呢，现在换不了'],
    after_2: ['gongnv_talk', '嘘，我是来当桌腿的'],
    hei2: ['nv2_talk', '咦，我这个咋有点黑'],
    pan: ['nv2_talk', '盘子我擦过了，姐姐放心'],
    chuang_open: ['zh_talk', '外面凉快，就是蚊子多'],
    zhuozi: ['nv2_talk', '看啥桌子，看苹果'],
  },
  game: {
    palace: picture(backdrop('palace')),
    chuang_open: picture(drawProp('window', { open: 1 }), { ...WINDOW, hidden: true }),
    after_win: figure(person('emperor', { mood: 'shocked', acts: { at_win2: { motion: 'pray', mood: 'sleepy' } } }), {
      at: [0, -245],
      scale: 0.7,
      hidden: true,
    }),
    chuang: touched('window', WINDOW),
    wenzi: picture('icon:mosquito', { at: [0, 200], size: 84, hidden: true }),
    zhSk: figure(lady, { at: [-235, GROUND], scale: 0.88 }),
    nv2_1: figure(rival, { at: [235, GROUND], scale: 0.88 }),
    fachai: carried('hairpin', { at: [-272, 62], size: 80, reach: [90, 90] }),
    zhuozi: picture('table', { stands: [0, GROUND - 130], size: 350 }),
    after_2: group(
      {
        gongnv: figure(maid, { at: [0, -705], scale: 0.54 }),
        apple2: picture('icon:red-apple', { at: [75, -530], size: 84 }),
      },
      { hidden: true },
    ),
    before_2: touched(cloth, {
      at: [0, -490],
      has: [component('NodeAnimation', { motion: 'beat', size: 2, seconds: 1 })],
    }),
    pan: picture('plate', { at: [-95, -385], size: 110 }),
    pan2: picture('plate', { at: [95, -385], size: 110 }),
    apple1: carried(
      'icon:red-apple',
      { at: [-95, -345], size: 92 },
      { after_1: picture('icon:red-apple', { size: 92, tint: '#5b4a63', hidden: true }) },
    ),
    hei2: picture('icon:red-apple', { at: [95, -345], size: 92, tint: '#5b4a63', hidden: true }),
    apple3: carried('icon:red-apple', { at: [-95, -345], size: 92, hidden: true }),
    fengmi: carried('icon:honey-pot', { at: [0, -350], size: 84 }),
    shanzi: carried('icon:folding-hand-fan', { at: [-290, -560], size: 130 }),
  },
});
