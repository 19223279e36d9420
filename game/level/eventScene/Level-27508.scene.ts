// A woman shows the photo of a man whom she has looked for. In the right clothes the host of the programme is that man, and he
// owes her fifty yuan.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  collage,
  figure,
  fullLength,
  group,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const wanted = person('farmer', { mood: 'joy', slots: { beard: { look: 'moustache', color: 'black' } } });
const photo = drawing(
  () =>
    `${rect(0, 0, 220, 260, '#fffdf6', 8)}${rect(14, 14, 192, 190, '#bfe3f5')}<clipPath id="wanted"><rect x="14" y="14" width="192" height="190"/></clipPath><g clip-path="url(#wanted)"><g transform="translate(110 24) scale(.74) translate(0 -60)">${fullLength(wanted).svg()}</g></g>`,
  () => ({ x: 0, y: 0, width: 220, height: 260 }),
);
const clothes = collage(['icon:t-shirt', 0, 0, 110], ['icon:jeans', 0, -90, 110]);

export default eventScene({
  id: 27508,
  name: '演播室的照片',
  title: '帮她找到照片里的人',
  loses: { at: 1, seconds: 180 },
  levelType: '动脑',
  view: { at: [0, -140], width: 700 },
  bubbles: {
    host: { at: [-200, 60], voice: 'man' },
    she: { at: [210, -10], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['host', '今晚我们帮这位女士找个人'],
    start2: ['she', '就是他，找了十年了'],
    lose: ['host', '没找到，进广告，广告，广告'],
    late: ['host', '时间到，下一位找人的'],
    win: ['she', '欠我那五十块，带利息'],
    win2: ['host', '进广告，快进广告'],
  },
  vain: {
    photo: ['she', '照片别光看，先看看谁像他'],
    hostArea: ['host', '看我干嘛，我脸熟而已'],
    sheSk: ['she', '他戴草帽，穿背带裤，小胡子'],
  },
  steps: [
    { id: 1, tips: '左滑幕布，拖动衣服给主持人', says: ['host', '道具服？还挺合身，像定做的'] },
    { id: 2, tips: '长按照片中间的人', says: ['she', '草帽，胡子，等等，是你'] },
    { id: 3, trap: true, tips: '', errorTips: '您已游戏失败，不能按放弃按钮', says: ['host', '观众朋友们，再见'] },
  ],
  game: {
    studio: picture(backdrop('stage')),
    screen: picture(
      drawing(() => rect(0, 0, 300, 330, '#4a4560', 14) + rect(12, 12, 276, 306, '#2f2a44', 8)),
      { at: [0, 190] },
    ),
    photo: touched(photo, { at: [0, 192] }),
    hostSk: figure(
      person('clerk', {
        mood: 'happy',
        slots: {
          mic: { icon: 'microphone', at: 'handRight', size: 100 },
          after_1: { wear: 'overalls', color: 'green', hidden: true },
          hat: { look: 'strawHat', hidden: true },
          beard: { look: 'moustache', color: 'black', hidden: true },
        },
        acts: {
          at_1: { motion: 'idle', mood: 'happy', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
          at_2: { motion: 'still', mood: 'shocked', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
          at_win: { motion: 'shake', mood: 'scared', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
          at_win2: { motion: 'run', mood: 'scared', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
        },
      }),
      { at: [-220, -420], scale: 0.92 },
    ),
    sheSk: figure(
      person('woman', {
        mood: 'sad',
        acts: { at_2: { motion: 'point', mood: 'shocked' }, at_win: { motion: 'handsOnHips', mood: 'smug' } },
      }),
      {
        at: [230, -420],
        scale: 0.8,
      },
    ),
    hostArea: touched([230, 450], { at: [-220, -200] }),
    clothes: carried(clothes, { at: [30, -560], size: 120, hidden: true }),
    curtain: touched('curtains', { at: [30, -560], size: [200, 190] }),
    giveUp: touched(
      drawing(() => rect(0, 0, 170, 76, '#f2455f', 24) + rect(8, 6, 154, 30, '#ff7a8c', 16)),
      { at: [270, -590] },
    ),
    sure: group(
      { click: area([0, 0]), btn: button('确定', [170, 76]) },
      { at: [270, -490], size: [170, 76], hidden: true },
    ),
    giveUpWords: group({ text: words('放弃', { letters: 38, color: '#ffffff', rim: '#a02040' }) }, { at: [270, -590] }),
  },
});
