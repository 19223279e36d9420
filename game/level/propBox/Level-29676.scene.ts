// Ten children queue for an injection, and each has a reason why not. A clown has come along to cheer them up, and he is next.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;

/** All of them want to go home, until they get what they need. */
const child = (
  who: 'boy' | 'girl',
  color: 'red' | 'teal' | 'orange' | 'purple' | 'green',
  hair: 'spiky' | 'messy' | 'bun' | 'twinTails' | 'ponytail' | 'short' | 'bob',
) =>
  person(who, {
    color,
    hair,
    mood: 'scared',
    slots: {
      bear: held('teddy-bear', 150),
      glasses: { look: 'sunglasses', hidden },
      music: { look: 'headphones', hidden },
      clock: held('alarm-clock'),
      sweet: held('lollipop'),
      dinosaur: held('sauropod', 150),
      towel: held('draw:towel'),
      camera: held('camera'),
      crown: { icon: 'crown', at: 'head', size: 110, hidden },
      balloon: held('balloon', 170),
    },
    acts: {
      animation: { motion: 'shake', mood: 'scared' },
      walk: { motion: 'walk', mood: 'worried' },
      while_1: { motion: 'hug', mood: 'happy', shows: ['bear'] },
      while_2: { motion: 'handsOnHips', mood: 'smug', shows: ['glasses'] },
      while_3: { motion: 'dance', mood: 'joy', shows: ['music'] },
      while_4: { motion: 'still', mood: 'shocked', shows: ['clock'] },
      while_5: { motion: 'eat', mood: 'love', shows: ['sweet'] },
      while_6: { motion: 'shout', mood: 'evil', shows: ['dinosaur'] },
      while_7: { motion: 'wipe', mood: 'happy', shows: ['towel'] },
      while_8: { motion: 'wave', mood: 'joy', shows: ['camera'] },
      while_9: { motion: 'handsOnHips', mood: 'smug', shows: ['crown'] },
      while_11: { motion: 'scared', mood: 'cry' },
      while_10: { motion: 'jump', mood: 'joy', shows: ['balloon'] },
    },
  });
const nurse = person('nurse', {
  mood: 'happy',
  slots: { needle: { icon: 'syringe', at: 'handLeft', size: 90 } },
  acts: { animation: 'idle', while: { motion: 'nod', mood: 'happy' }, at_win: { motion: 'wave', mood: 'smug' } },
});
const clown = person('man', {
  wears: 'playsuit',
  color: 'red',
  hair: 'curly',
  hairColor: 'red',
  mood: 'joy',
  slots: { nose: { icon: 'red-circle', at: 'head', size: 40, dy: 118, z: 99 } },
  acts: {
    animation: { motion: 'dance', mood: 'joy' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win2: { motion: 'shake', mood: 'scared' },
    at_win3: { motion: 'faint', mood: 'dizzy', loop: false },
  },
});
const HERE = { at: [30, -325], scale: 0.95, hidden } as const;

export default propBoxScene({
  id: 29676,
  name: '小丑也来凑热闹',
  title: '哄十个小朋友打针',
  levelType: '暖心',
  counts: true,
  view: {
    at: [0, 0],
    width: 740,
    of: {
      hospital: picture(backdrop('hospital')),
      nurse: figure(nurse, { at: [-235, -325], scale: 0.95 }),
      child: figure(child('boy', 'orange', 'spiky'), { at: [20, -290], scale: 0.95 }),
      clown: figure(clown, { at: [255, -325], scale: 0.95 }),
    },
  },
  bubbles: {
    talk1: { at: [-20, 165], voice: 'boy' },
    talk2: { at: [-240, 225], voice: 'woman' },
    talk3: { at: [240, 225], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk2', '今天十个小朋友打针，排好队'],
    start2: ['talk3', '别怕别怕，我来给你们加油'],
    ask_1: ['talk1', '我怕疼，手里得抱着点啥'],
    ask_2: ['talk1', '我一看见针就哭，你别让我看见'],
    ask_3: ['talk1', '她哭得我害怕，我不想听'],
    ask_4: ['talk1', '我睡着了，真的，明天再打'],
    ask_5: ['talk1', '打完有啥好处，先说清楚'],
    ask_6: ['talk1', '我是恐龙，恐龙皮厚，打不进去'],
    ask_7: ['talk1', '我刚吃完冰棍，手黏，会粘住你'],
    ask_8: ['talk1', '没人给我拍照，那不白勇敢了'],
    ask_9: ['talk1', '我是公主，公主不排队打针'],
    ask_10: ['talk1', '我太重了，怕坐坏你凳子'],
    lose: ['talk2', '都别跑，回来，回来呀'],
    win: ['talk2', '十个都打完了，下一位'],
    win2: ['talk3', '我呀？我就是来凑热闹的'],
    win3: ['talk3', '谁来给我加个油'],
  },
  vain: {
    area_nurse: ['talk2', '我不怕打针，给小朋友'],
    area_clown: ['talk3', '我有红鼻子，够了'],
    else: ['talk1', '这个没用，我还是怕'],
  },
  steps: [
    { id: 1, tips: '怕疼的，拖动小熊给他', says: ['talk1', '你先打它，它不哭我就不哭'] },
    { id: 2, tips: '怕看见针的，拖动墨镜给她', says: ['talk1', '天黑了？那针也看不见我'] },
    { id: 3, tips: '怕听见哭的，拖动耳机给他', says: ['talk1', '打完了？我还以为前奏呢'] },
    { id: 4, tips: '装睡的，拖动闹钟给他', says: ['talk1', '醒了醒了，它比针还吓人'] },
    { id: 5, tips: '要好处的，拖动棒棒糖给她', says: ['talk1', '那边胳膊也打一下，我要两根'] },
    { id: 6, tips: '说自己是恐龙的，拖动恐龙给他', says: ['talk1', '它都打过了？那恐龙也得打'] },
    { id: 7, tips: '手黏的，拖动毛巾给她', says: ['talk1', '擦干净了，也没借口了'] },
    { id: 8, tips: '想拍照的，拖动相机给他', says: ['talk1', '拍我笑的，哭的那张删掉'] },
    { id: 9, tips: '说自己是公主的，拖动皇冠给她', says: ['talk1', '公主说了，打吧，轻点'] },
    { id: 10, tips: '嫌自己重的，拖动气球给他', says: ['talk1', '轻多了，我都快飞起来了'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动大针筒给小朋友', says: ['talk1', '妈呀，这么大一根'] },
  ],
  game: {
    hospital: picture(backdrop('hospital')),
    nurseSk: figure(nurse, { at: [-235, -325], scale: 0.95 }),
    area_nurse: area([190, 430], { at: [-240, -110] }),
    clownSk: figure(clown, { at: [255, -325], scale: 0.95 }),
    area_clown: area([190, 430], { at: [255, -110] }),
    stool: picture('stool', { stands: [30, -330], size: 100 }),
    guest1: figure(child('boy', 'orange', 'spiky'), HERE),
    guest2: figure(child('girl', 'red', 'twinTails'), HERE),
    guest3: figure(child('boy', 'teal', 'messy'), HERE),
    guest4: figure(child('boy', 'purple', 'short'), HERE),
    guest5: figure(child('girl', 'green', 'bun'), HERE),
    guest6: figure(child('boy', 'green', 'spiky'), HERE),
    guest7: figure(child('girl', 'orange', 'bob'), HERE),
    guest8: figure(child('boy', 'red', 'short'), HERE),
    guest9: figure(child('girl', 'purple', 'ponytail'), HERE),
    guest10: figure(child('boy', 'orange', 'messy'), HERE),
    area_role: area([230, 430], { at: [30, -110] }),
    list: onTwoShelves({
      propBox_4: ['icon:alarm-clock', '闹钟'],
      propBox_9: ['icon:crown', '皇冠'],
      propBox_1: ['icon:teddy-bear', '小熊'],
      propBox_7: ['towel', '毛巾'],
      propBox_10: ['icon:balloon', '气球'],
      propBox_3: ['icon:headphone', '耳机'],
      propBox_6: ['icon:sauropod', '恐龙'],
      propBox_2: ['icon:sunglasses', '墨镜'],
      propBox_8: ['icon:camera', '相机'],
      propBox_5: ['icon:lollipop', '棒棒糖'],
      propBox_11: ['icon:syringe', '大针筒'],
    }),
  },
});
