// Six children play their parents' work for the kindergarten's photo, and it consists of what they see of it at home. The one whose father is a leader only needs a cup.

import { person } from '../../../art/index.ts';
import { backdrop, figure, onTwoShelves, picture, triesLeft, words } from '../../../workshop/kit/index.ts';
import { partInfoScene } from './partInfo.scene.ts';

const hidden = true;
const [FRONT, BACK] = [-305, -12];
const X = [-255, 0, 255] as const;
const name = (text: string, x: number, y: number) =>
  words(text, { letters: 26, color: '#ffffff', rim: '#4a3558' }, { at: [x, y - 8] });
const plays = (first: number, second: number) =>
  ({
    [`at_${first}`]: { motion: 'still', mood: 'smug' },
    [`at_${second}`]: { motion: 'still', mood: 'smug' },
    at_win: { motion: 'still', mood: 'happy' },
  }) as unknown as { readonly at_win: { readonly motion: 'still'; readonly mood: 'happy' } };

export default partInfoScene({
  id: 28886,
  name: '匹配角色形象',
  title: '匹配角色形象',
  loses: { at: 5, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, 105], width: 750 },
  bubbles: {
    laoshi: { at: [0, 245], voice: 'woman' },
    h1: { at: [-255, 232], voice: 'boy' },
    h2: { at: [0, 232], voice: 'girl' },
    h3: { at: [255, 232], tail: 'right', voice: 'boy' },
    h4: { at: [-255, -45], voice: 'girl' },
    h5: { at: [0, -45], voice: 'boy' },
    h6: { at: [255, -45], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['', '今天拍照，演爸爸妈妈上班的样子'],
    start2: ['', '在家看到什么，就带什么'],
    win: ['', '真像，爸爸妈妈都在门口看着呢'],
    win2: ['h5', '老师，我爸说他没睡，在思考'],
    win3: ['', '那老师的孩子演什么'],
    win4: ['h2', '她在改作业，改哭了'],
  },
  teller: 'woman',
  messageAt: [0, 345],
  vain: { else: ['', '谁在家用这个，想一想'] },
  steps: [
    { id: 1, tips: '拖动锅铲给演厨师的孩子', says: ['h1', '爸爸在饭店，一天炒三百盘'] },
    { id: 2, tips: '拖动泡面给演厨师的孩子', says: ['h1', '回家他就吃这个'] },
    { id: 3, tips: '拖动听诊器给演医生的孩子', says: ['h2', '妈妈说早睡早起身体好'] },
    { id: 4, tips: '拖动黑眼圈给演医生的孩子', says: ['h2', '她自己三天没睡'] },
    { id: 5, tips: '拖动方向盘给演司机的孩子', says: ['h3', '爸爸一天绕城八圈'] },
    { id: 6, tips: '拖动导航给演司机的孩子', says: ['h3', '去外婆家，他每回都开错'] },
    { id: 7, tips: '拖动计算器给演会计的孩子', says: ['h4', '妈妈算公司的账，一分不差'] },
    { id: 8, tips: '拖动空钱包给演会计的孩子', says: ['h4', '自家的账，她不敢算'] },
    { id: 9, tips: '拖动茶杯给演领导的孩子', says: ['h5', '我爸上班，就带这个'] },
    { id: 10, tips: '拖动枕头给演领导的孩子', says: ['h5', '还有这个，开会用'] },
    { id: 11, tips: '拖动小喇叭给演老师的孩子', says: ['h6', '坐好，说你呢，妈妈就这么喊'] },
    { id: 12, tips: '拖动润喉糖给演老师的孩子', says: ['h6', '回家她只点头，不说话'] },
  ],
  game: {
    room: picture(backdrop('classroom')),
    cuowu: triesLeft(5, [0, 372]),
    hai1: figure(
      person('boy', {
        color: 'orange',
        slots: {
          hat: { look: 'chefHat' },
          after_1: { icon: 'draw:spatula', at: 'handRight', size: 90, hidden },
          after_2: { icon: 'draw:cupNoodles', at: 'handLeft', size: 80, hidden },
        },
        acts: plays(1, 2),
      }),
      { at: [X[0], BACK], scale: 0.62 },
    ),
    hai2: figure(
      person('girl', {
        wears: 'doctor',
        slots: { after_3: { look: 'stethoscope', hidden }, after_4: { look: 'eyeBags', hidden } },
        acts: plays(3, 4),
      }),
      { at: [X[1], BACK], scale: 0.62 },
    ),
    hai3: figure(
      person('boy', {
        color: 'yellow',
        hair: 'short',
        slots: {
          hat: { look: 'captainHat' },
          after_5: { icon: 'draw:steeringWheel', at: 'chest', size: 110, dy: 20, hidden },
          after_6: { icon: 'world-map', at: 'handLeft', size: 80, hidden },
        },
        acts: plays(5, 6),
      }),
      { at: [X[2], BACK], scale: 0.62 },
    ),
    ming1: name('爸爸是厨师', X[0], BACK),
    ming2: name('妈妈是医生', X[1], BACK),
    ming3: name('爸爸是司机', X[2], BACK),
    hai4: figure(
      person('girl', {
        wears: 'blouseAndSkirt',
        hair: 'bun',
        slots: {
          jing: { look: 'glasses' },
          after_7: { icon: 'abacus', at: 'handRight', size: 80, hidden },
          after_8: { icon: 'draw:wallet', at: 'handLeft', size: 70, hidden },
        },
        acts: plays(7, 8),
      }),
      { at: [X[0], FRONT], scale: 0.62 },
    ),
    hai5: figure(
      person('boy', {
        wears: 'suit',
        hair: 'slick',
        mood: 'smug',
        slots: {
          after_9: { icon: 'draw:thermos', at: 'handRight', size: 80, hidden },
          after_10: { look: 'pillow', hidden },
        },
        acts: { at_10: { motion: 'sleep', mood: 'asleep' }, at_win2: { motion: 'still', mood: 'shy' } },
      }),
      { at: [X[1], FRONT], scale: 0.62 },
    ),
    hai6: figure(
      person('girl', {
        wears: 'blouseAndSkirt',
        color: 'wine',
        hair: 'short',
        slots: {
          after_11: { icon: 'megaphone', at: 'handRight', size: 80, hidden },
          after_12: { icon: 'candy', at: 'handLeft', size: 60, hidden },
        },
        acts: plays(11, 12),
      }),
      { at: [X[2], FRONT], scale: 0.62 },
    ),
    ming4: name('妈妈是会计', X[0], FRONT),
    ming5: name('爸爸是领导', X[1], FRONT),
    ming6: name('妈妈是老师', X[2], FRONT),
  },
  boxes: {
    huo: onTwoShelves({
      chabei: ['thermos', '茶杯'],
      guochan: ['spatula', '锅铲'],
      laba: ['icon:megaphone', '小喇叭'],
      qianbao: ['wallet', '空钱包'],
      daohang: ['icon:world-map', '导航'],
      tingzhen: ['icon:stethoscope', '听诊器'],
      paomian: ['cupNoodles', '泡面'],
      zhentou: ['pillow', '枕头'],
      suanpan: ['icon:abacus', '计算器'],
      tang: ['icon:candy', '润喉糖'],
      yanquan: ['icon:panda', '黑眼圈'],
      fangxiang: ['steeringWheel', '方向盘'],
    }),
  },
});
