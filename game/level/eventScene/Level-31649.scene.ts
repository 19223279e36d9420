// A clerk sneezes, and the nine faces of his working day are blown about. Each belongs to a moment of it,
// and a detail tells which. The boss has gone out, and his shoe still stands in the door.

import { person } from '../../../art/index.ts';
import { backdrop, figure, headOf, picture } from '../../../workshop/kit/index.ts';
import { album } from './changePlaces.scene.ts';
import { eventScene } from './eventScene.scene.ts';

const icon = (name: Parameters<typeof picture>[0], x = -74, y = 68) => ({
  thing: picture(name, { at: [x, y], size: 70 }),
});

/** The detail that tells what really happened. */
const detail = (name: Parameters<typeof picture>[0], x = 80, y = -44, size = 54) => ({
  detail: picture(name, { at: [x, y], size }),
});

const day = album(
  [
    {
      who: person('clerk', { mood: 'asleep' }),
      caption: '闹钟响了八遍',
      colour: '#c9c3f0',
      with: icon('icon:alarm-clock'),
    },
    {
      who: person('clerk', { mood: 'sick' }),
      caption: '司机以前开赛车',
      colour: '#d4efc4',
      with: icon('icon:oncoming-bus'),
    },
    {
      who: person('clerk', { mood: 'cold' }),
      caption: '邻座说她怕热',
      colour: '#c8ecff',
      with: icon('icon:snowflake'),
    },
    {
      who: person('clerk', { mood: 'hungry' }),
      caption: '说好今天减肥',
      colour: '#ffe2bd',
      with: icon('icon:bento-box'),
    },
    {
      who: person('clerk', { mood: 'disgusted' }),
      caption: '同事请我喝抹茶',
      colour: '#dff2a9',
      with: { ...icon('icon:teacup-without-handle'), ...detail('icon:cucumber') },
    },
    {
      who: person('clerk', { mood: 'shocked' }),
      caption: '方案终于写完了',
      colour: '#d9d9e6',
      with: { ...icon('icon:laptop'), ...detail('icon:electric-plug') },
    },
    {
      who: person('clerk', { mood: 'cry' }),
      caption: '五点五十九开会',
      colour: '#c5d3ea',
      with: icon('icon:spiral-calendar'),
    },
    {
      who: person('clerk', { mood: 'love' }),
      caption: '就盼每月这一天',
      colour: '#ffd3dc',
      with: icon('icon:money-bag'),
    },
    {
      who: person('clerk', { mood: 'evil' }),
      caption: '老板出门了',
      colour: '#f3d7f5',
      with: { ...icon('icon:door'), ...detail('icon:mans-shoe', -78, 26, 40) },
    },
  ],
  'face',
  0.72,
  'icon:check-mark-button',
);

const boss = person('boss', { mood: 'evil', acts: { animation: { motion: 'crossArms', mood: 'evil' } } });

export default eventScene({
  id: 31649,
  name: '九张脸全乱了',
  title: '把九张脸换回去',
  levelType: '搞笑',
  data: day.data,
  view: {
    at: [0, -115],
    width: 740,
    of: {
      room: picture(backdrop('office')),
      pages: day.pages,
      one: picture(headOf(person('clerk', { mood: 'love' })), { at: [-243, -83], scale: 0.72 }),
      two: picture(headOf(person('clerk', { mood: 'asleep' })), { at: [0, -83], scale: 0.72 }),
      three: picture(headOf(person('clerk', { mood: 'evil' })), { at: [243, -83], scale: 0.72 }),
    },
  },
  teller: 'man',
  messageAt: [0, 345],
  bubbles: { boss_talk: { at: [60, -40], who: 'after_win', mood: 'happy' } },
  lines: {
    start: ['', '阿嚏，糟糕，我的脸全吹乱了'],
    win: ['boss_talk', '我出门了，没说我走远'],
    win2: ['boss_talk', '最后那张脸，再做一遍我看看'],
  },
  vain: {
    else: [
      ['', '照片角上有东西，看清出了啥事'],
      ['', '都是我，可心情不一样'],
    ],
  },
  steps: [
    { id: 1, tips: '拖动睡着的脸到闹钟旁边', says: ['', '再睡五分钟，就睡了一小时'] },
    { id: 2, tips: '拖动发绿的脸到公交旁边', says: ['', '他说这不叫急刹，叫漂移'] },
    { id: 3, tips: '拖动冻僵的脸到雪花旁边', says: ['', '谁开的十六度，我眉毛都硬了'] },
    { id: 4, tips: '拖动流口水的脸到盒饭旁边', says: ['', '是别人点的，我就闻闻'] },
    { id: 5, tips: '拖动吐舌头的脸到茶杯旁边', says: ['', '黄瓜榨的，哪来的茶'] },
    { id: 6, tips: '拖动瞪大眼的脸到电脑旁边', says: ['', '谁踢的插头，我还没保存'] },
    { id: 7, tips: '拖动大哭的脸到日历旁边', says: ['', '饭都约好了，我请客'] },
    { id: 8, tips: '拖动爱心眼的脸到钱袋旁边', says: ['', '发工资了，够我活到十五号'] },
    { id: 9, tips: '拖动坏笑的脸到门旁边', says: ['', '兄弟们，瓜子拿出来'] },
  ],
  game: {
    office: picture(backdrop('office')),
    faceRoot: day.pages,
    places: day.places,
    marks: day.marks,
    imgNode: day.guests,
    after_win: figure(boss, { at: [0, -640], scale: 1.05, hidden: true }),
  },
});
