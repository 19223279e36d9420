// A caveman has lived in town for three years, and his parents come. He makes his flat a cave again. They ask for the password of his Wi-Fi.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const son = person('clerk', {
  wears: 'nothing',
  shoes: 'none',
  hair: 'none',
  mood: 'worried',
  slots: {
    before_1: { wear: 'suit', color: 'navy' },
    after_1: { wear: 'rags', color: 'orange', hidden },
    before_2: { hair: 'slick', color: 'brown' },
    after_2: { hair: 'tangled', color: 'brown', hidden },
  },
  acts: {
    at_1: { motion: 'stomp', mood: 'joy' },
    at_win: { motion: 'hug', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'still', mood: 'shy' },
    at_lose: { motion: 'bow', mood: 'shy' },
  },
});
const father = person('oldMan', {
  wears: 'rags',
  color: 'orange',
  hair: 'tangled',
  shoes: 'none',
  mood: 'happy',
  slots: {
    beard: { look: 'longBeard', color: 'grey' },
    ya: { icon: 'mobile-phone', at: 'handRight', size: 70 },
    mo: { look: 'sunglasses' },
  },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'phone', mood: 'smug' },
    at_win3: { motion: 'talk', mood: 'smug' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});
const mother = person('oldWoman', {
  wears: 'raggedDress',
  shoes: 'sneakers',
  hair: 'curly',
  mood: 'happy',
  slots: { gan: { icon: 'draw:selfieStick', at: 'handLeft', size: 150 }, er: { look: 'headphones' } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'wave', mood: 'joy' },
    at_win3: { motion: 'lookAround', mood: 'disgusted' },
  },
});

export default doorScene({
  id: 30034,
  name: '亲戚突然登门',
  title: '把家变回山洞再开门',
  levelType: '搞笑',
  view: { at: [-20, -90], width: 750 },
  bubbles: {
    talk1: { at: [-80, 80], voice: 'man' },
    talk2: { at: [285, 55], tail: 'right', voice: 'oldMan' },
    talk3: { at: [180, 30], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['talk1', '爸妈从山洞来看我了'],
    start2: ['talk1', '不能让他们知道我用上电了'],
    not_12: ['talk1', '先别开，还有不像石头的'],
    win: ['talk2', '儿啊，无线密码多少'],
    win2: ['talk1', '爸，山洞里哪来的网'],
    win3: ['talk2', '咱村早通了，你怎么还住洞里'],
    win4: ['talk3', '直播呢，家人们快看原始人'],
    lose: ['talk2', '这冰墙里还冻着火腿，变天了'],
  },
  tray: { what: 'boulder', count: 12, size: 96 },
  room: {
    room: picture(backdrop('room'), { tint: '#f0e4d2' }),
    men: door(12),
    jia: picture('wallShelf', { at: [-50, 165], size: 300 }),
  },
  scene: {
    mainSk: figure(son, { at: [-80, -420], scale: 0.92 }),
    before_11: figure(animal('cat', { mood: 'happy' }), { at: [-210, -445], scale: 0.42 }),
    after_11: figure(animal('tiger', { mood: 'happy' }), { at: [-215, -445], scale: 0.58, hidden }),
    guest: group(
      { ba: figure(father, { at: [50, -240], scale: 0.86 }), ma: figure(mother, { at: [-60, -245], scale: 0.78 }) },
      { at: [235, -185], size: [300, 480], hidden },
    ),
  },
  steps: [
    { id: 1, tips: '拖动石头给男人的西装', says: '这才是老家的正装', area: [150, 190, { at: [-80, -230] }] },
    { id: 2, tips: '拖动石头给男人的头发', says: '发胶掉了，风吹着真亲', area: [160, 120, { at: [-80, 0] }] },
    {
      id: 3,
      tips: '拖动石头到电视',
      says: '电视就一个台，看火',
      on: [-290, -250],
      size: 170,
      was: drawProp('television', { on: 1 }),
      now: ['fire', 150],
    },
    {
      id: 4,
      tips: '拖动石头到手机',
      says: '手机换石板，发一条刻三天',
      on: [-160, 185],
      size: 90,
      was: 'phone',
      now: 'brick',
    },
    {
      id: 5,
      tips: '拖动石头到闹钟',
      says: '天亮了就是天亮了',
      on: [-50, 185],
      size: 90,
      was: 'icon:alarm-clock',
      now: 'icon:rooster',
    },
    {
      id: 6,
      tips: '拖动石头到披萨',
      says: '披萨切成八块，祖宗看了笑话',
      on: [55, 185],
      size: 90,
      was: 'icon:pizza',
      now: 'icon:meat-on-bone',
    },
    {
      id: 7,
      tips: '拖动石头到结婚照',
      says: '墙上的画，得自己拿手印',
      at: [-200, 320],
      size: 120,
      was: 'photo',
      now: 'handPrint',
    },
    {
      id: 8,
      tips: '拖动石头到吊灯',
      says: '灯灭了，蝙蝠会回来的',
      at: [30, 325],
      size: 120,
      was: drawProp('ceilingLamp', { on: 1 }),
      now: 'icon:bat',
    },
    {
      id: 9,
      tips: '拖动石头到台式电脑',
      says: '算账还是用石子快',
      on: [80, -250],
      size: 140,
      was: drawProp('computer', { on: 1 }),
      now: ['stone', 120],
    },
    {
      id: 10,
      tips: '拖动石头到自行车',
      says: '轮子还没发明呢，收好',
      on: [95, -455],
      size: 160,
      was: 'icon:bicycle',
      now: ['icon:mammoth', 150],
    },
    { id: 11, tips: '拖动石头给猫', says: '猫往前倒几万年，就这样', area: [130, 130, { at: [-210, -380] }] },
    { id: 12, tips: '最后拖动石头到门', area: DOOR },
  ],
});
