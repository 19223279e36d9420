// A dog can't bear to see how its master lives, and tidies up before a lady comes. It's her dog that it has in mind.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, carried, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const dog = animal('dog', {
  mood: 'bored',
  slots: { after_8: { look: 'scarf', color: 'red', hidden } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'bored' },
    at_8: { motion: 'still', mood: 'smug' },
    at_win3: { motion: 'still', mood: 'love' },
    at_lose: { motion: 'coverEyes', mood: 'cry' },
  },
});
const master = person('man', {
  wears: 'nothing',
  shoes: 'slippers',
  mood: 'sleepy',
  slots: {
    before_6: { wear: 'pyjamas', color: 'grey' },
    after_6: { wear: 'suit', color: 'blue', hidden },
    before_5: { look: 'beard', color: 'black' },
    before_7: { look: 'blanket' },
  },
  acts: {
    animation: { motion: 'sleep', mood: 'asleep' },
    at_5: { motion: 'still', mood: 'shocked' },
    at_6: { motion: 'still', mood: 'happy' },
    at_win: { motion: 'wave', mood: 'love' },
    at_win4: { motion: 'still', mood: 'shocked' },
  },
});
const lady = person('woman', {
  hair: 'long',
  hairColor: 'chestnut',
  color: 'red',
  mood: 'happy',
  acts: {
    at_come: 'walk',
    at_win: { motion: 'wave', mood: 'shy' },
    at_win4: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'leave', mood: 'disgusted' },
  },
});
const poodle = animal('dog', {
  color: 'white',
  mood: 'kiss',
  slots: { hudie: { look: 'bowHat' } },
  acts: { at_win4: { motion: 'still', mood: 'wink' } },
});

export default doorScene({
  id: 29885,
  name: '狗子看不下去了',
  title: '替主人收拾好再开门',
  levelType: '搞笑',
  view: { at: [-20, -130], width: 750 },
  bubbles: {
    talk1: { at: [-245, -50], voice: 'boy', thinks: true },
    talk2: { at: [285, 65], tail: 'right', voice: 'woman' },
    talk3: { at: [-75, 55], voice: 'man' },
    talk4: { at: [150, -110], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk1', '今天他相亲，他还在睡'],
    start2: ['talk1', '指望不上他，我来'],
    not_9: ['talk1', '先别开，这屋我都嫌弃'],
    win: ['talk2', '你好，我来早了吗'],
    win2: ['talk3', '没有没有，家里一直这么干净'],
    win3: ['talk1', '其实是我想见你'],
    win4: ['talk4', '我知道，他俩还当是自己呢'],
    lose: ['talk2', '打扰了，我走错垃圾站了'],
  },
  tray: { what: 'icon:key', count: 1, size: 100 },
  room: {
    room: picture(backdrop('room'), { tint: '#e9f0d8' }),
    men: door(9),
    chuang: picture('window', { at: [-250, 190], size: 190 }),
    old_3: picture('curtains', { at: [-250, 190], size: 230 }),
    new_3: picture(drawProp('curtains', { open: 1 }), { at: [-250, 190], size: 230, hidden }),
    old_4: picture(drawProp('television', { on: 1 }), { at: [10, 250], size: 190 }),
    new_4: picture('television', { at: [10, 250], size: 190, hidden }),
  },
  scene: {
    mainSk: figure(dog, { at: [-245, -430], scale: 0.75 }),
    zhuren: figure(master, { at: [-75, -420], scale: 0.88 }),
    guest: group(
      { nv: figure(lady, { at: [45, -240], scale: 0.88 }), juan: figure(poodle, { at: [-75, -250], scale: 0.55 }) },
      { at: [235, -185], size: [300, 480], hidden },
    ),
    tong: picture('bin', { stands: [70, -300], size: 120 }),
    chuanglian: touched([220, 190], { at: [-250, 190] }),
    dianshi: touched([190, 130], { at: [10, 250] }),
    laji: carried('rubbish', { at: [-155, -415], size: 120 }),
    wazi: carried('icon:socks', { at: [120, -405], size: 90 }),
    tidao: carried('shaver', { at: [310, -390], size: 64 }),
    xizhuang: carried('suit', { at: [130, 120], size: 120 }),
    lingjie: carried('icon:ribbon', { at: [215, -400], size: 90 }),
    tanzi: touched([150, 190], { at: [-75, -230] }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动垃圾到垃圾桶',
      says: '外卖盒都长毛了，比我还密',
      area: [140, 160, { at: [70, -240] }],
      takes: 'laji',
    },
    {
      id: 2,
      tips: '拖动袜子到垃圾桶',
      says: '袜子自己能站起来，扔',
      area: [140, 160, { at: [70, -240] }],
      takes: 'wazi',
    },
    { id: 3, tips: '左滑窗帘', says: '阳光好，他三个月没见过', area: [220, 190, { at: [-250, 190] }] },
    { id: 4, tips: '长按电视', says: '电视关了，看你也没睁眼', area: [190, 130, { at: [10, 250] }] },
    { id: 7, tips: '下滑主人身上的毯子', says: '起来，太阳晒屁股了', area: [150, 190, { at: [-75, -230] }] },
    { id: 5, tips: '拖动剃须刀给主人', says: '原来下巴长这样', area: [150, 150, { at: [-75, -40] }], takes: 'tidao' },
    {
      id: 6,
      tips: '先掀毯子，再拖动西装给主人',
      says: '人靠衣装，他全靠我',
      area: [150, 190, { at: [-75, -230], hidden }],
      takes: 'xizhuang',
    },
    {
      id: 8,
      tips: '拖动红领结给狗子自己',
      says: '我也打扮下，别多想',
      area: [150, 220, { at: [-245, -280] }],
      takes: 'lingjie',
    },
    { id: 9, tips: '最后拖动钥匙到门', area: DOOR },
  ],
});
