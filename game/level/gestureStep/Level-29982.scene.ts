// She breaks a training post a day, and comes to see him for the first time.
// His flat is full of glass. She falls for the only thing that stands firm.

import { COVERED, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, picture, window } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, onShelf, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const THINGS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const STEPS = [...THINGS, 10];
const pins = collage(['rollingPin', 0, 24, 130, 12], ['rollingPin', 0, -24, 130, -12]);
const pin = { icon: 'draw:rollingPin', size: 130, hidden } as const;

const boy = person('man', {
  hair: 'messy',
  mood: 'scared',
  slots: {
    left: { ...pin, at: 'handLeft' },
    right: { ...pin, at: 'handRight' },
    cha: { icon: 'icon:teacup-without-handle', at: 'handRight', size: 90, hidden },
  },
  acts: {
    at_10: { motion: 'shake', mood: 'scared', shows: ['left', 'right'] },
    at_11: { motion: 'carry', mood: 'happy' },
    at_win2: { motion: 'give', mood: 'happy', shows: ['cha'] },
    at_win3: { motion: 'give', mood: 'sad', shows: ['cha'] },
    at_win4: { motion: 'scared', mood: 'scared' },
  },
});
const fighter = person('woman', {
  hair: 'ponytail',
  hairColor: 'black',
  wears: 'scholar',
  color: 'red',
  mood: 'smug',
  acts: {
    animation: { motion: 'idle', mood: 'angry' },
    da: { motion: 'slap', mood: 'angry', away: true },
    at_win: { motion: 'attack', mood: 'joy' },
    at_win2: { motion: 'hug', mood: 'love' },
    at_win4: { motion: 'attack', mood: 'joy' },
    at_12: { motion: 'kick', mood: 'bored' },
    at_12_2: { motion: 'no', mood: 'disgusted' },
  },
});

export default eventScene({
  id: 29982,
  name: '她在练木人桩',
  title: '把怕打的都护好再开门',
  levelType: '搞笑',
  view: { at: [40, -130], width: 700 },
  sounds: { hit: { sound: 'planks' }, glass: { sound: 'glass' } },
  bubbles: {
    talkNan: { at: [-20, -40], who: 'nan', mood: 'scared' },
    talkNv: { at: [290, 10], who: 'waiting', tail: 'right' },
    talkOff: { at: [-320, -40], who: '', voice: 'man' },
    talkTea: { at: [-255, -20], who: 'nan' },
    talkIn: { at: [25, 115], who: 'nv', mood: 'happy' },
  },
  lines: {
    start: ['talkNv', '又坏一个，没一个经打的'],
    start2: ['talkNv', '这个结实，我要了'],
    start3: ['talkNan', '她要来我家，九样都用上，最后护我'],
    not_9: ['talkNan', '拳套给谁戴呀，椅子上还没人'],
    not_10: ['talkNan', '先护好东西，最后再护我'],
    not_11: ['talkNan', '别开门，还有东西没包上'],
    corner: ['talkNan', '墙边画了个红圈，站那儿'],
    win: ['talkIn', '打了一圈，一个都没坏'],
    win2: ['talkIn', '还是这个最结实，我要了'],
    win3: ['talkTea', '我也挺结实的，咋不要我'],
    win4: ['talkIn', '那我试试'],
  },
  vain: {
    doubleClick10: ['talkNan', '橱柜门紧，得敲两下'],
    post: 'corner',
    waiting: { post: 'corner', brought: ['talkNan', '她不用护，是我们怕她'] },
    before_10: { nan: ['talkNan', '我比玻璃便宜，最后用橱柜里的'] },
    brought: ['talkNan', '这个护不住，她一拳就到了'],
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动枕头到花瓶', says: ['talkNan', '花瓶睡着了，谁都别叫它'] },
    { id: 2, tips: '拖动木桩到墙边', says: ['talkNan', '站直了，一会儿全靠你了'] },
    { id: 3, tips: '拖动被子到镜子', says: ['talkNan', '盖上，省得她跟自己打起来'] },
    { id: 4, tips: '拖动锅盖到电视', says: ['talkNan', '有盾牌了，动画片也安全了'] },
    { id: 5, tips: '拖动纸箱到吊灯', says: ['talkNan', '戴个头盔，灯暗点没事'] },
    { id: 6, tips: '拖动救生圈到鱼缸', says: ['talkNan', '鱼说它会游，就是怕她'] },
    { id: 7, tips: '拖动地毯到玻璃茶几', says: ['talkNan', '裹三层，饺子皮都没这么厚'] },
    { id: 8, tips: '拖动小熊到椅子', says: ['talkNan', '你坐这儿，替我陪她聊聊'] },
    { id: 9, after: [8], tips: '拖动拳套给小熊', says: ['talkNan', '熊有准备了，我还没有'] },
    { id: 10, after: THINGS, tips: '双击橱柜，|拖动擀面杖给男孩', says: ['talkNan', '我也来当木桩，像不像'] },
    { id: 11, after: STEPS, tips: '点击打开门', says: ['talkOff', '请进，我去倒茶'] },
    {
      id: 12,
      unless: STEPS,
      extra: true,
      trap: true,
      says: [
        ['talkIn', '我就轻轻摸了一下'],
        ['talkIn', '又坏一个，没一个经打的'],
      ],
    },
  ]),
  game: {
    room: picture(backdrop('room')),
    jingzi: picture('mirror', { at: [-300, 130], size: 130 }),
    after_3: picture(drawProp('quilt', { color: 'purple' }), { at: [-300, 120], size: [165, 235], hidden }),
    area3: area([150, 200], { at: [-300, 130] }),
    diaodeng: picture(drawProp('ceilingLamp', { on: 1 }), { at: [-105, 320], size: 160 }),
    after_5: picture('carton', { at: [-105, 295], size: 130, hidden }),
    area5: area([170, 150], { at: [-105, 300] }),
    jia: picture('wallShelf', { stands: [95, 60], size: 180 }),
    yugang: picture('fishTank', { stands: [95, 78], size: 150 }),
    after_6: picture('icon:ring-buoy', { at: [95, 130], size: 130, hidden }),
    area6: area([170, 140], { at: [95, 135] }),
    chugui: picture('cupboard', { stands: [-175, -215], size: 190 }),
    doubleClick10: touched([180, 90], { at: [-175, -175] }),
    dianshi: picture(drawProp('television', { on: 1 }), { stands: [-175, -105], size: 170 }),
    after_4: picture('lid', { at: [-175, -40], size: 170, hidden }),
    area4: area([180, 130], { at: [-175, -40] }),
    quan: picture('icon:hollow-red-circle', { at: [85, -228], size: [130, 44] }),
    after_2: picture(drawProp('trainingPost', { bare: 1 }), { stands: [85, -232], size: 110, hidden }),
    area2: area([140, 230], { at: [85, -140] }),
    huaping: picture('vase', { stands: [-325, -330], size: 80 }),
    after_1: picture('pillow', { at: [-325, -265], size: 130, hidden }),
    area1: area([110, 170], { at: [-325, -260] }),
    nan: figure(boy, { at: [-25, -440], scale: 0.72 }),
    chaji: picture(drawProp('roundTable', { color: 'sky' }), { stands: [-215, -455], size: 190 }),
    after_7: picture(drawProp('carpet', { color: 'wine' }), { at: [-215, -385], size: 190, hidden }),
    area7: area([200, 130], { at: [-215, -420] }),
    yizi: picture('chair', { stands: [125, -452], size: 110 }),
    after_8: picture('icon:teddy-bear', { stands: [125, -405], size: 110, hidden }),
    after_9: picture('boxingGlove', { at: [75, -362], size: 60, hidden }),
    area8: area([130, 180], { at: [125, -372] }),
    corridor: window(
      [170, COVERED.height],
      {
        yard: picture(backdrop('street')),
        huai1: picture('plank', { at: [-40, -445], size: 90, angle: 12 }),
        huai2: picture('plank', { at: [30, -452], size: 80, angle: -20 }),
        muzhuang: picture('trainingPost', { stands: [56, -400], size: 120 }),
        waiting: figure(fighter, { at: [-2, -420], scale: 0.62 }),
      },
      { at: [290, 0] },
    ),
    opened: picture('door', { stands: [268, -400], size: [120, 420], hidden }),
    before_11: picture('door', { stands: [205, -400], size: [80, 420] }),
    click11: touched([90, 420], { at: [205, -190] }),
    nv: figure(fighter, { at: [25, -340], scale: 0.78, hidden }),
    zhuang: picture('trainingPost', { stands: [60, -345], size: 170, hidden }),
    suipian: picture('shards', { at: [-90, -425], size: 170, hidden }),
    move10: carried(pins, { at: [-175, -265], size: 130, reach: [140, 90], hidden }),
    babyList: onShelf({
      pillow: ['pillow', '枕头'],
      post: [drawProp('trainingPost', { bare: 1 }), '木桩'],
      quilt: [drawProp('quilt', { color: 'purple' }), '被子'],
      lid: ['lid', '锅盖'],
      carton: ['carton', '纸箱'],
      buoy: ['icon:ring-buoy', '救生圈'],
      carpet: [drawProp('carpet', { color: 'wine' }), '地毯'],
      bear: ['icon:teddy-bear', '小熊'],
      gloves: ['boxingGlove', '拳套'],
    }),
  },
});
