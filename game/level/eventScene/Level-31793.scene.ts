// A boy has cut up the family album for his homework, and glued the heads on by heart. His own he put on the best pupil.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, group, headOf, picture, triesLeft } from '../../../workshop/kit/index.ts';
import { album } from './changePlaces.scene.ts';
import { eventScene } from './eventScene.scene.ts';

const extra = (name: Parameters<typeof picture>[0], x = -74, y = 66, size = 70) => ({
  thing: picture(name, { at: [x, y], size }),
});

const family = album(
  [
    {
      who: person('father', { wears: 'suit', mood: 'happy' }),
      caption: '奶奶的儿子结婚',
      colour: '#ffd9dd',
      with: extra('silkFlower'),
    },
    {
      who: person('mother', { wears: 'wedding', mood: 'happy' }),
      caption: '舅舅的姐姐结婚',
      colour: '#ffd9dd',
      with: extra('icon:bouquet'),
    },
    {
      who: person('oldMan', { wears: 'cardigan', mood: 'smug' }),
      caption: '爸爸的爸爸钓鱼',
      colour: '#c8ecff',
      with: { ...extra('icon:fishing-pole'), price: picture('icon:label', { at: [-52, 34], size: 34 }) },
    },
    {
      who: person('oldWoman', { wears: 'cardigan', color: 'pink', mood: 'joy' }),
      caption: '爸爸的妈妈跳舞',
      colour: '#e6d4f7',
      with: extra('icon:trophy'),
    },
    {
      who: person('baby', { mood: 'cry' }),
      caption: '弟弟的弟弟百天',
      colour: '#fff0b8',
      with: extra('icon:baby-bottle'),
    },
    { who: animal('dog', { mood: 'joy' }), caption: '会看门，才一岁', colour: '#d4efc4', with: extra('icon:bone') },
    { who: person('athlete', { mood: 'wink' }), caption: '妈妈的弟弟健身', colour: '#d9d9e6', with: extra('dumbbell') },
    {
      who: person('schoolgirl', { mood: 'happy', hair: 'twinTails' }),
      caption: '我考第一名',
      colour: '#ffe2bd',
      with: extra('certificate'),
    },
    {
      who: person('boy', { mood: 'sad', wears: 'hoodie' }),
      caption: '我弟弟罚站',
      colour: '#cdd6e6',
      with: extra('door', -80, 40, 110),
    },
  ],
  'faceBox_',
  0.72,
  'icon:check-mark-button',
);
const mum = person('mother', { mood: 'angry', acts: { animation: { motion: 'handsOnHips', mood: 'angry' } } });

export default eventScene({
  id: 31793,
  name: '脸贴错地方了',
  title: '把全家福的头贴对',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', offer: '复活恢复全部错误次数' },
  data: family.data,
  view: {
    at: [0, -115],
    width: 740,
    of: {
      room: picture(backdrop('room')),
      pages: family.pages,
      one: picture(headOf(animal('dog', { mood: 'joy' })), { at: [-243, -83], scale: 0.72 }),
      two: picture(headOf(person('oldMan', { mood: 'smug' })), { at: [0, -83], scale: 0.72 }),
      three: picture(headOf(person('baby', { mood: 'cry' })), { at: [243, -83], scale: 0.72 }),
    },
  },
  teller: 'boy',
  messageAt: [0, 345],
  bubbles: { mum_talk: { at: [60, -40], who: 'after_win', mood: 'angry' } },
  lines: {
    start: ['', '脸贴乱了，还好姐姐写了字'],
    wrong: ['', '不对，这下更不像一家人了'],
    lose: ['', '越贴越乱，先把相册藏床底下'],
    win: ['mum_talk', '作业写得咋样，相册咋这么厚'],
    win2: ['', '妈，旺财刚才还长着人脸'],
  },
  vain: {
    else: [
      ['', '衣服没剪坏，看衣服认人'],
      ['', '字是姐姐写的，那个我不是我'],
    ],
  },
  steps: [
    { id: 1, tips: '拖动爸爸的头到红花旁边', says: ['', '爸爸那时候还有腰'] },
    { id: 2, tips: '拖动妈妈的头到捧花旁边', says: ['', '妈妈说这天她没吃饱'] },
    { id: 3, tips: '拖动爷爷的头到鱼竿旁边', says: ['', '鱼是买的，价签还挂着'] },
    { id: 4, tips: '拖动奶奶的头到奖杯旁边', says: ['', '第二名换了个广场跳'] },
    { id: 5, tips: '拖动宝宝的头到奶瓶旁边', says: ['', '我弟一见相机就哭'] },
    { id: 6, tips: '拖动狗头到骨头旁边', says: ['', '全家就它笑得最自然'] },
    { id: 7, tips: '拖动舅舅的头到哑铃旁边', says: ['', '就去了一天，拍了三百张'] },
    { id: 8, tips: '拖动姐姐的头到奖状旁边', says: ['', '好吧，第一名还给姐姐'] },
    { id: 9, tips: '拖动男孩的头到门旁边', says: ['', '罚站的是我，我以为没人记得'] },
  ],
  game: {
    room: picture(backdrop('room')),
    faceRoot: family.pages,
    places: family.places,
    marks: family.marks,
    imgNode: family.guests,
    wrongNumLabel: group({ tries: triesLeft(3, [0, 412], '剩余错误次数:') }),
    after_win: figure(mum, { at: [0, -640], scale: 1.05, hidden: true }),
  },
});
