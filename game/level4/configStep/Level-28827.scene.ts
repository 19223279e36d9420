// A boy makes his home look as if it had been robbed already. The thief is so sorry for them that he leaves something.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
/** Where something has hung for years. */
const pale = drawing(
  () =>
    rect(0, 0, 160, 110, '#fff6dd', 4, 'opacity=".75"') + dot(80, 10, 6, '#8a7a70') + line('80,10 96,40', '#b9a99c', 4),
  () => ({ x: 0, y: 0, width: 160, height: 110 }),
);

const boy = person('boy', {
  wears: 'nothing',
  mood: 'smug',
  slots: {
    before_10: { wear: 'playsuit', color: 'orange' },
    after_10: { wear: 'rags', hidden },
    qian: { icon: 'banknotes', at: 'handRight', size: 90, hidden },
  },
  acts: {
    at_10: { motion: 'still', mood: 'sad' },
    at_win: { motion: 'cry', mood: 'cry' },
    at_win3: { motion: 'bow', mood: 'sad', shows: ['qian'] },
    at_win4: { motion: 'jump', mood: 'joy', shows: ['qian'] },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
const thief = person('thief', {
  slots: {
    mask: { look: 'thiefMask' },
    hat: { look: 'beanieHat', color: 'black' },
    dai: { icon: 'draw:sack', size: 110, at: 'handLeft' },
  },
  acts: {
    at_come: { motion: 'sneak', mood: 'evil' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win2: { motion: 'give', mood: 'cry' },
    at_lose: { motion: 'laugh', mood: 'joy' },
  },
});

export default doorScene({
  id: 28827,
  name: '小偷今晚要来',
  title: '把家变成被偷过再开门',
  levelType: '动脑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    talk1: { at: [-60, 20], voice: 'boy' },
    talk2: { at: [230, 75], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '小偷在楼下踩点了，轮到我家'],
    start2: ['talk1', '快装箱，装成已经被偷过'],
    not_12: ['talk1', '先别开，还有值钱的'],
    win: ['talk2', '哪个同行干的，太狠了'],
    win2: ['talk2', '孩子，这五十拿去买双袜子'],
    win3: ['talk1', '谢谢叔叔，慢走'],
    win4: ['talk1', '爸，今晚第四个了，够换大电视'],
    lose: ['talk2', '这家东西真全，我叫辆车'],
  },
  vain: { guizi: ['talk1', '抽屉太整齐，往下一拉就乱'] },
  tray: { what: 'carton', count: 11, size: 104 },
  room: {
    room: picture(backdrop('room', 'evening')),
    men: door(12),
    tai: picture('nightstand', { stands: [-290, -237], scale: 0.95 }),
    jia: picture('wallShelf', { at: [30, 165], size: 260 }),
  },
  scene: {
    after_9: picture('rubbish', { at: [100, -230], size: 150, hidden }),
    guizi: touched('drawers', { stands: [100, -240], size: 180 }),
    mainSk: figure(boy, { at: [-60, -420], scale: 0.95 }),
    before_11: figure(animal('dog', { mood: 'happy' }), { at: [-200, -440], scale: 0.5 }),
    after_11: picture('carton', { at: [-200, -395], size: 140, hidden }),
    guest: group(
      { before_win4: figure(thief, { at: [0, -240], scale: 0.9 }) }, // gone when the boy tells
      { at: [230, -180], size: [220, 480], hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动纸箱到电视',
      says: '电视没了，墙上留个印',
      on: [-290, -110],
      size: 160,
      was: 'television',
      now: ['icon:electric-plug', 80],
    },
    {
      id: 2,
      tips: '拖动纸箱到墙上的画',
      says: '画也偷，他懂艺术',
      at: [-130, 270],
      size: 160,
      was: 'icon:framed-picture',
      now: pale,
    },
    {
      id: 3,
      tips: '拖动纸箱到吊灯',
      says: '灯罩偷走，灯泡留下照我多惨',
      at: [-280, 190],
      size: 130,
      was: 'ceilingLamp',
      now: ['icon:light-bulb', 70],
    },
    {
      id: 4,
      tips: '拖动纸箱到存钱罐',
      says: '存钱罐我自己砸的，演得像',
      on: [-50, 180],
      size: 90,
      was: 'piggyBank',
      now: 'shards',
    },
    {
      id: 5,
      tips: '拖动纸箱到鱼缸',
      says: '鱼缸搬走，鱼在浴缸写作业',
      on: [90, 180],
      size: 110,
      was: 'fishTank',
      now: 'puddle',
    },
    {
      id: 6,
      tips: '拖动纸箱到挂钟',
      says: '钟没了，时间停在被偷那天',
      at: [60, 320],
      size: 110,
      was: 'wallClock',
      now: [pale, 100],
    },
    {
      id: 7,
      tips: '拖动纸箱到花',
      says: '连花都没放过，剩个盆',
      on: [295, -450],
      size: 120,
      was: 'plant',
      now: drawProp('plant', { empty: 1 }),
    },
    {
      id: 8,
      tips: '拖动纸箱到烧鸡',
      says: '烧鸡拿走，碗还是热的',
      on: [60, -450],
      size: 110,
      was: 'roastChicken',
      now: [drawProp('bowl'), 90],
    },
    { id: 9, tips: '下滑抽屉柜', says: '翻乱了，专业', area: [160, 150, { at: [100, -170], hidden }] },
    { id: 10, tips: '拖动纸箱给男孩的衣服', says: '衣服也扒走，我太惨了', area: [150, 190, { at: [-60, -230] }] },
    { id: 11, tips: '拖动纸箱给狗', says: '狗也被偷了，别叫', area: [130, 130, { at: [-200, -380] }] },
    { id: 12, tips: '最后拖动纸箱到门', area: DOOR },
  ],
});
