// He slips out to fish at four in the morning, past everybody in four rooms. His wife has been in the car for half an hour; what lies in her bed is a pillow, too.

import { animal, drawProp, person } from '../../../art/index.ts';

import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, stepChoiceScene, touched } from './stepChoice.scene.ts';

const hidden = true;
const DOOR = { stands: [285, -228], scale: 0.9 } as const;
const snores = component('NodeAnimation', { motion: 'float' });
const zzz = (at: readonly [number, number]) => picture('zzz', { at, size: 80, has: [snores] });

const angler = person('man', {
  color: 'green',
  mood: 'worried',
  slots: {
    hat: { look: 'strawHat' },
    gan: { icon: 'fishing-pole', at: 'handRight', size: 130, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    zou: { motion: 'sneak', mood: 'worried' },
    jing: { motion: 'scared', mood: 'shocked' },
  },
});
const wife = person('woman', {
  color: 'orange',
  mood: 'smug',
  slots: { hat: { look: 'strawHat' }, gan: { icon: 'fishing-pole', at: 'handRight', size: 130 } },
  acts: { animation: { motion: 'wave', mood: 'smug' } },
});

export default stepChoiceScene({
  id: 29097,
  name: '溜出四个房间',
  title: '四点去钓鱼，溜出四个房间',
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  ready: '溜',
  bubbles: {
    nan_talk: { at: [40, 60], voice: 'man' },
    chuang_talk: { at: [-210, -50], voice: 'baby' },
    nv_talk: { at: [150, 30], voice: 'woman' },
  },
  lines: {
    '10001': ['nan_talk', '凌晨四点，鱼起了，老婆没起'],
    '10001_2': ['nan_talk', '门会吱呀叫，闹钟四点零五响'],
    start2: ['nan_talk', '儿子房间，一地都是会叫的玩具'],
    start2_2: ['nan_talk', '他嘴里要是有东西，就不哭'],
    start3: ['nan_talk', '丈母娘看着电视睡着了'],
    start3_2: ['nan_talk', '千万别关电视，一关她就醒'],
    start4: ['nan_talk', '最后一关，狗，还有我的鱼竿'],
    start4_2: ['nan_talk', '它要是叫一声，全楼都起床'],
    caught1: ['nan_talk', '吱呀，这门比我还爱说话'],
    caught2: ['chuang_talk', '哇'],
    caught3: ['chuang_talk', '去哪呀，带点葱回来'],
    caught4: ['chuang_talk', '汪汪汪汪'],
    '10003': ['nan_talk', '我，我起来喝口水'],
    '10002': ['nv_talk', '怎么才来，我等半个钟头了'],
    win2: ['nan_talk', '那床上睡着的是谁'],
    win3: ['nv_talk', '枕头，跟你学的'],
  },
  vain: {
    lao: ['nan_talk', '睡得真沉，一动不动'],
    ying: ['nan_talk', '嘘，别摸，一摸就醒'],
    zhangmu: ['nan_talk', '手里还握着遥控器呢'],
  },
  steps: [
    { id: 11, tips: '拖动油瓶到门', says: ['nan_talk', '门喝了油，嘴就滑了'] },
    { id: 12, tips: '长按闹钟', says: ['nan_talk', '你也再睡会'] },
    { id: 13, tips: '拖动枕头到我的被窝', says: ['nan_talk', '枕头兄弟，你替我打呼'] },
    { id: 21, tips: '拖动奶嘴给宝宝', says: ['nan_talk', '堵上了，他在梦里干杯'] },
    { id: 22, tips: '左滑地上的小黄鸭', says: ['nan_talk', '鸭子靠边，别嘎'] },
    { id: 31, tips: '拖动毯子给丈母娘', says: ['nan_talk', '盖暖和点，睡到中午'] },
    { id: 32, tips: '拖动拖鞋给我的脚', says: ['nan_talk', '棉的，走路像没长脚'] },
    { id: 33, trap: true, errorTips: '您已游戏失败，不能关丈母娘的电视', says: ['chuang_talk', '关什么，我看着呢'] },
    { id: 41, tips: '拖动骨头给狗', says: ['nan_talk', '拿着，你什么都没看见'] },
    { id: 42, tips: '点击鱼竿', says: ['nan_talk', '老伙计，走'] },
  ],
  scenes: {
    scene1: {
      room: picture(backdrop('room', 'night')),
      men1: touched('door', DOOR),
      chuang: picture('bed', { stands: [-200, -260], size: 330 }),
      lao: touched('wig', { at: [-270, -165], size: 90 }),
      beizi1: picture('quilt', { at: [-200, -215], size: 200 }),
      after_13: picture('pillow', { at: [-150, -165], size: 90, hidden }),
      z1: zzz([-240, -60]),
      gui: picture('nightstand', { stands: [143, -250], size: 100 }),
      naozhong: touched('icon:alarm-clock', { at: [143, -115], size: 86 }),
      you: carried('oilBottle', { at: [-290, -440], size: 64 }),
      zhentou: carried('pillow', { at: [-150, -440], size: 110 }),
    },
    scene2: {
      room2: picture(backdrop('room', 'night'), { tint: '#ffe6f2' }),
      men2: picture('door', DOOR),
      lan: picture(drawProp('bed', { single: 1 }), { stands: [-210, -290], size: 250 }),
      ying: figure(person('baby', { mood: 'asleep', acts: { animation: 'sleep' } }), { at: [-210, -215], scale: 0.8 }),

      after_21: picture('icon:baby-bottle', { at: [-190, -150], size: 60, hidden }),
      z2: zzz([-140, -30]),
      yazi: touched('icon:duck', { at: [150, -420], size: 110 }),
      after_22: picture('icon:duck', { at: [-330, -440], size: 80, hidden }),
      naizui: carried('icon:baby-bottle', { at: [-80, -440], size: 100 }),
    },
    scene3: {
      room3: picture(backdrop('room', 'night'), { tint: '#fff0d0' }),
      men3: picture('door', DOOR),
      shafa: picture('sofa', { stands: [-210, -270], size: 300 }),
      zhangmu: figure(person('oldWoman', { pose: 'sit', mood: 'asleep', acts: { animation: 'sleep' } }), {
        at: [-230, -300],
        scale: 0.7,
      }),
      after_31: picture('quilt', { at: [-230, -230], size: 150, hidden }),
      z3: zzz([-150, 10]),
      dianshi: touched(drawProp('television', { on: 1 }), { at: [40, 120], size: 210 }),
      tanzi: carried('quilt', { at: [-290, -450], size: 110 }),
      tuoxie: carried('slippers', { at: [-120, -450], size: 110 }),
    },
    scene4: {
      room4: picture(backdrop('garage', 'night')),
      men4: picture('door', DOOR),
      gou: figure(animal('dog', { mood: 'angry', acts: { at_41: { motion: 'still', mood: 'love' } } }), {
        at: [-210, -400],
        scale: 0.72,
      }),
      after_41: picture('icon:bone', { at: [-150, -330], size: 80, hidden }),
      yugan: touched('fishingRod', { at: [40, 110], size: 230 }),
      gutou: carried('icon:bone', { at: [-300, -470], size: 100 }),
    },
  },
  beside: {
    nan: figure(angler, { at: [40, -440], scale: 0.85 }),
    waimian: group(
      {
        lu: picture(backdrop('street', 'night')),
        che: picture('car', { stands: [170, -420], size: 380 }),
        laopo: figure(wife, { at: [150, -435], scale: 0.72 }),
        che2: picture('car', { stands: [170, -450], size: 400 }),
        nan2: figure(angler, { at: [-210, -440], scale: 0.85 }),
      },
      { hidden },
    ),
  },
  lost: { deng: picture('icon:light-bulb', { at: [0, 200], size: 220 }) },
});
