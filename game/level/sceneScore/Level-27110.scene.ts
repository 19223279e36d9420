// Uncle Jiao sells bananas, and his bicycle consists of them. When it is new again, it is much too good to be ridden.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { toolTrayScene } from './toolTray.scene.ts';

const FOOT = { stands: [0, 0] } as const;
const BANANA = 'icon:banana';
const beats = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 1.3 });

const uncle = person('farmer', {
  acts: {
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'worried' },
    proud: { motion: 'thumbsUp', mood: 'joy' },
    shiabi: { motion: 'idle', mood: 'dizzy' },
  },
});
const rider = person('farmer', { pose: 'ride', mood: 'joy' });
const guest = person('woman', {
  acts: { asks: { motion: 'idle', mood: 'shocked' }, gives: { motion: 'idle', mood: 'bored' } },
});
const bicycle = {
  newRear: picture('rim', { at: [-118, 78], size: 132 }),
  newFront: picture('rim', { at: [118, 78], size: 132 }),
  newRearTyre: picture('tyre', { at: [-118, 78], size: 156 }),
  newFrontTyre: picture('tyre', { at: [118, 78], size: 156 }),
  newMetal: picture(drawProp('bicycleFrame', { color: '#ffc21f' }), FOOT),
  newWheel: picture('cog', { at: [-14, 78], size: 52 }),
  newFeet: picture('pedals', { at: [-14, 78], size: 84 }),
  newSeat: picture('saddle', { stands: [-50, 190], size: 92 }),
  newBars: picture('handlebar', { stands: [66, 200], size: 76 }),
};

export default toolTrayScene({
  id: 27110,
  name: '香蕉大叔的单车',
  title: '修好大叔的单车',
  levelType: '动脑',
  view: {
    at: [0, -130],
    width: 740,
    of: {
      village: picture(backdrop('village')),
      uncle: figure(uncle, { at: [-220, -560], scale: 1.1 }),
      wreck: group(
        {
          metal: picture(drawProp('bicycleFrame', { color: '#9a7f6a', broken: 1 }), FOOT),
          seat: picture(BANANA, { stands: [-50, 184], size: 96 }),
          bars: picture(BANANA, { stands: [72, 190], size: 96 }),
        },
        { at: [120, -410], scale: 1.42 },
      ),
    },
  },
  bubbles: {
    nan_talk: { at: [-110, 195], voice: 'oldMan' },
    uncle_talk: { at: [-40, 220], voice: 'oldMan' },
    guest_talk: { at: [210, 130], tail: 'right', voice: 'woman' },
  },
  vain: { owner_box: ['nan_talk', '修车，不是修我'] },
  lines: {
    start: ['nan_talk', '我是卖香蕉的，车坏了'],
    start2: ['nan_talk', '哪儿坏了，就拿香蕉先顶着'],
    no_13: ['nan_talk', '等等，刹车还没装呢'],
    not_2: ['nan_talk', '车架还断着，先焊上'],
    not_4: ['nan_talk', '链条挂哪，齿轮还没装呢'],
    not_5: ['nan_talk', '齿轮还没装，踩的是空气'],
    not_8: ['nan_talk', '先装车头，刹车得有地方捏'],
    not_9: ['nan_talk', '车铃装车头上，车头呢'],
    not_10: ['nan_talk', '链条都没有，油滴我鞋上了'],
    not_11: ['nan_talk', '先装轮子，不然撑着个啥'],
    not_12: ['nan_talk', '车胎得套在轮毂上'],
    not_13: ['nan_talk', '还没修完呢，坐上去就散架'],
    not_14: ['nan_talk', '先把车座车头装好，再刷漆'],
    not_15: ['nan_talk', '先修车，买香蕉的等会儿'],
    lose: ['uncle_talk', '车没停住，香蕉替我停了'],
    win: ['guest_talk', '大叔，车修好了怎么扛着走'],
    win2: ['uncle_talk', '刚刷的漆，哪舍得骑'],
  },
  tools: [
    {
      id: 1,
      name: '电焊',
      icon: 'welder',
      sound: 'electric',
      tips: '拖动电焊到车架',
      says: ['nan_talk', '焊上了，这车架跟我腰一样硬'],
    },
    {
      id: 2,
      name: '轮毂',
      icon: 'rim',
      sound: 'drop',
      tips: '拖动轮毂到车架',
      says: ['nan_talk', '原来轮子是圆的，难怪好推'],
    },
    { id: 3, name: '齿轮', icon: 'cog', sound: 'drop', tips: '拖动齿轮到车架中间', says: ['nan_talk', '牙比我还齐'] },
    {
      id: 4,
      name: '车链',
      icon: 'bicycleChain',
      sound: 'scratch',
      tips: '拖动车链到齿轮',
      says: ['nan_talk', '链子有了，以后不掉链子'],
    },
    {
      id: 5,
      name: '脚蹬',
      icon: 'pedals',
      sound: 'drop',
      tips: '拖动脚蹬到齿轮',
      says: ['nan_talk', '脚总算有地方待了'],
    },
    {
      id: 6,
      name: '车座',
      icon: 'saddle',
      sound: 'drop',
      tips: '拖动车座到当座位的香蕉',
      says: ['nan_talk', '以前坐完，香蕉都打八折'],
    },
    {
      id: 7,
      name: '车头',
      icon: 'handlebar',
      sound: 'drop',
      tips: '拖动车头到当车把的香蕉',
      says: ['nan_talk', '旧车把熟透了，今天得吃'],
    },
    { id: 8, name: '刹车', icon: 'brake', sound: 'drop', tips: '拖动刹车到车头', says: ['nan_talk', '以前停车全靠喊'] },
    {
      id: 9,
      name: '车铃',
      icon: 'bicycleBell',
      sound: 'bell',
      tips: '拖动车铃到车头',
      says: ['nan_talk', '叮一声，比我嗓子省力'],
    },
    {
      id: 10,
      name: '润滑油',
      icon: 'oilBottle',
      sound: 'pour',
      tips: '拖动润滑油到车链',
      says: ['nan_talk', '不响了，邻居还以为我搬家了'],
    },
    {
      id: 11,
      name: '车梯',
      icon: 'kickstand',
      sound: 'drop',
      tips: '拖动车梯到后轮',
      says: ['nan_talk', '它会自己站着，比我儿子懂事'],
    },
    {
      id: 12,
      name: '车胎',
      icon: 'tyre',
      sound: 'drop',
      tips: '拖动车胎到轮毂',
      says: ['nan_talk', '有胎了，屁股谢谢你'],
    },
    {
      id: 13,
      name: '蕉叔',
      icon: portrait(uncle),
      sound: 'bell',
      tips: '拖动蕉叔到车座',
      says: ['nan_talk', '坐一下就行，别磨坏了车座'],
    },
    {
      id: 14,
      name: '油漆',
      icon: drawProp('paintBucket', { color: 'yellow' }),
      sound: 'splash',
      tips: '拖动油漆到车架',
      says: ['nan_talk', '香蕉黄，丢了我一眼认出来'],
    },
    {
      id: 15,
      name: '钱',
      icon: 'banknotes',
      sound: 'coins',
      tips: '拖动钱给大叔',
      says: ['nan_talk', '开张了！香蕉给你挑最弯的'],
    },
    {
      id: 16,
      name: '香蕉',
      icon: BANANA,
      sound: 'drop',
      tips: '拖动香蕉到车后的筐',
      says: ['nan_talk', '装满了，今天要卖到天黑'],
    },
  ],
  work: {
    yard: picture(backdrop('village')),
    owner: figure(uncle, { at: [-170, -400], scale: 1.08 }),
    owner_box: area([170, 260], { at: [-170, 20] }),
    che: group(
      {
        basket: picture('crate', { stands: [-150, 154], size: [110, 80], hidden: true }),
        loaded: group(
          {
            one: picture(BANANA, { at: [-176, 240], size: 64 }),
            two: picture(BANANA, { at: [-144, 244], size: 70 }),
            three: picture(BANANA, { at: [-118, 236], size: 60 }),
          },
          { hidden: true },
        ),
        stands: picture('kickstand', { stands: [-80, -2], size: 76, hidden: true }),
        rims: group(
          { rear: picture('rim', { at: [-118, 78], size: 132 }), front: picture('rim', { at: [118, 78], size: 132 }) },
          { hidden: true },
        ),
        tyres: group(
          {
            rear: picture('tyre', { at: [-118, 78], size: 156 }),
            front: picture('tyre', { at: [118, 78], size: 156 }),
          },
          { hidden: true },
        ),
        broken: picture(drawProp('bicycleFrame', { color: '#9a7f6a', broken: 1 }), FOOT),
        welded: picture(drawProp('bicycleFrame', { color: '#9a7f6a' }), { ...FOOT, hidden: true }),
        painted: picture(drawProp('bicycleFrame', { color: '#ffc21f' }), { ...FOOT, hidden: true }),
        chain: picture('bicycleChain', { at: [-66, 78], size: 136, hidden: true }),
        gear: picture('cog', { at: [-14, 78], size: 56, hidden: true }),
        feet: picture('pedals', { at: [-14, 78], size: 86, hidden: true }),
        oil: picture('drops', { at: [-66, 60], size: 60, hidden: true }),
        oldSeat: picture(BANANA, { stands: [-50, 184], size: 88, has: [beats] }),
        seat: picture('saddle', { stands: [-50, 190], size: 92, hidden: true }),
        oldBars: picture(BANANA, { stands: [72, 190], size: 88, has: [beats] }),
        bars: picture('handlebar', { stands: [66, 200], size: 80, hidden: true }),
        lever: picture('brake', { at: [110, 212], size: 54, hidden: true }),
        bell: picture('bicycleBell', { stands: [66, 244], size: 40, hidden: true }),
        rider: figure(rider, { at: [-50, 20], scale: 0.62, hidden: true }),
        frame_box: area([330, 210], { at: [0, 110] }),
        rear_box: area([160, 160], { at: [-118, 78] }),
        gear_box: area([120, 120], { at: [-24, 78] }),
        seat_box: area([110, 100], { at: [-50, 224] }),
        bars_box: area([120, 120], { at: [80, 232] }),
        basket_box: area([190, 360], { at: [-166, 250] }),
      },
      { at: [40, -445], scale: 1.42 },
    ),
  },
  lost: {
    street: picture(backdrop('street')),
    jiesuan2: figure(uncle, { at: [-90, -520], starts: 'shiabi' }),
    pieces: picture(drawProp('bicycleFrame', { color: '#ffc21f', broken: 1 }), { stands: [130, -560], size: 330 }),
    peel: picture(BANANA, { stands: [-86, -20], size: 110, angle: 160 }),
    peel2: picture(BANANA, { stands: [-240, -560], size: 90 }),
    peel3: picture(BANANA, { stands: [40, -600], size: 90, angle: 40 }),
  },
  won: {
    street: picture(backdrop('street')),
    guest: figure(guest, { at: [230, -460], starts: 'asks' }),
    jiesuan3: figure(uncle, { at: [-120, -560], scale: 0.95, starts: 'proud' }),
    prize: group(bicycle, { at: [-110, -85], scale: 1.15 }),
  },
});
