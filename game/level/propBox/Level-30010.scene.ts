// It rains names of dishes, and a little monster that can't speak eats the words. When it is full, it can.

import { line, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawUi, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  collage,
  figure,
  group,
  hearts,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
/** Full of gunpowder. */
const KEG = drawing(
  () =>
    line('60,12 74,-8 92,-4', '#f0d3ac', 7) +
    rect(10, 10, 100, 120, '#9a5b3c', 20) +
    repeat(2, i => rect(4, 30 + i * 66, 112, 14, '#4a3558', 6)),
  () => ({ x: 4, y: -14, width: 112, height: 146 }),
);
const explodes = (what: Art | PropName) =>
  picture(collage(['explosion', 0, 0, 250], [what, 0, 45, 105]), { at: [0, 200], hidden });
const monster = person('monster', {
  mood: 'hungry',
  slots: { after_bang: { look: 'dirty', hidden } },
  acts: {
    animation: { motion: 'lookAround', mood: 'hungry' },
    chi: { motion: 'eat', mood: 'joy' },
    pei: { motion: 'no', mood: 'disgusted' },
    du: { motion: 'shake', mood: 'dizzy' },
    at_lose: { motion: 'still', mood: 'sick' },
    at_hungry: { motion: 'still', mood: 'hungry' },
    at_win: { motion: 'happy', mood: 'joy' },
  },
});
const cook = person('chef', {
  mood: 'happy',
  acts: {
    animation: 'talk',
    at_lose: { motion: 'still', mood: 'disgusted' },
    at_hungry: { motion: 'still', mood: 'sad' },
    at_bang: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
const card = (kind: 'rose' | 'plum') =>
  picture(
    drawUi('button', kind, 210, 84),
    { hidden },
    { text: words('', { letters: 36, color: '#ffffff', rim: '#4a3558' }, { at: [0, 5], size: [194, 56] }) },
  );

export default propBoxScene({
  id: 30010,
  name: '天上掉字快吃',
  title: '接住十道真正的菜',
  loses: { at: 5 },
  sounds: { bomb: { sound: 'boom' }, firecracker: { sound: 'shot' }, keg: { sound: 'thunder' } },
  levelType: '动脑',
  counts: 'bar',
  view: {
    at: [0, -270],
    width: 620,
    of: {
      kitchen: picture(backdrop('restaurant')),
      eater: figure(monster, { at: [0, -560], scale: 0.95 }),
      dish: picture('icon:steaming-bowl', { at: [-190, -230], size: 130 }),
      other: picture('icon:minibus', { at: [190, -270], size: 150 }),
    },
  },
  bubbles: {
    talk1: { at: [0, -150], who: 'eater' },
    talk2: { at: [150, 40], who: 'cookSk', tail: 'right' },
  },
  lines: {
    start: ['talk2', '这饭桶不会说话，只会吃菜名'],
    start2: ['talk2', '骂人的不能吃，带响的更不能'],
    lose: ['talk2', '它吃坏了，吐了我一身拼音'],
    hungry: ['talk2', '菜都掉地上了，它还饿着'],
    bang: ['talk2', '这个词带响，谁让它吃的'],
    win: ['talk1', '嗝，我会说话了'],
    win2: ['talk1', '老板，你刚才叫谁饭桶呢'],
    win3: ['talk2', '它还是不会说话的时候可爱'],
  },
  data: {
    dishes: [
      '蚂蚁上树',
      '老婆饼',
      '狮子头',
      '佛跳墙',
      '夫妻肺片',
      '驴打滚',
      '口水鸡',
      '猫耳朵',
      '地三鲜',
      '棒棒鸡',
      '虎皮鸡蛋',
      '开水白菜',
      '过桥米线',
      '松鼠鳜鱼',
      '叫花鸡',
      '刀削面',
      '灯影牛肉',
      '虎皮青椒',
      '麻婆豆腐',
      '龙须面',
    ],
    others: [
      '老油条',
      '小鲜肉',
      '热锅蚂蚁',
      '铁公鸡',
      '后悔药',
      '铁饭碗',
      '西北风',
      '闭门羹',
      '落汤鸡',
      '笑面虎',
      '书呆子',
      '饭桶',
      '菜鸟',
      '墙头草',
      '醋坛子',
      '豆腐渣工程',
      '糖衣炮弹',
      '鸡皮疙瘩',
      '鱼尾纹',
      '面包车',
      '西瓜刀',
      '鸡毛掸子',
      '瓜皮帽',
      '黄牛票',
      '鸭舌帽',
      '羊角辫',
      '迷魂汤',
      '香蕉球',
      '灯笼裤',
      '蛋糕裙',
      '蜂窝煤',
      '纸老虎',
      '刀子嘴',
      '窝里横',
      '耳边风',
      '冰山一角',
    ],
    bangs: { 定时炸弹: 'bomb', 二踢脚: 'firecracker', 火药桶: 'keg' },
  },
  steps: [
    { id: 1, tips: '拖动小怪兽，接住能吃的菜' },
    { id: 2, trap: true, errorTips: '您已游戏失败，小怪兽只能吃真正的菜' },
    { id: 3, trap: true, errorTips: '您已游戏失败，不能接住会爆炸的词' },
    { id: 4, trap: true, errorTips: '您已游戏失败，应拖动小怪兽接住十道菜' },
  ],
  game: {
    kitchen: picture(backdrop('restaurant')),
    cookSk: figure(cook, { at: [270, -300], scale: 0.7 }),
    dish: card('rose'),
    bang: card('plum'),
    eater: figure(
      monster,
      { at: [0, -560], scale: 0.95 },
      {
        mouth: area([70, 60], { at: [0, 190] }),
        bomb: explodes('icon:bomb'),
        firecracker: explodes('icon:firecracker'),
        keg: explodes(KEG),
        eaten: words('', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [0, 160] }),
      },
    ),
    falls: group({}),
    hearts: hearts(5, [0, 300]),
    after_lose: words(
      'ā ó\nb ě m\nü p',
      { letters: 38, color: '#3f9d5c', rim: '#ffffff', lineHeight: 46 },
      { at: [268, -165], angle: 8, hidden },
    ), // all over the cook
  },
});
