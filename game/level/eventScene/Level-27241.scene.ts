// A boy is lost among giants, who throw out whoever is small. So he becomes one. The others did the same.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, button, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const giant = { wears: 'rags', build: 'muscular', skin: 'tan', mood: 'angry' } as const;
const humble = { motion: 'idle', mood: 'shy' } as const;

const boy = person('boy', {
  wears: 'casual',
  color: 'sky',
  mood: 'scared',
  idle: 'crouches',
  slots: {
    rags: { wear: 'rags', ...hidden },
    mud: { look: 'dirty', ...hidden },
    mop: { hair: 'long', color: 'grey', ...hidden },
    trimmed: { hair: 'messy', color: 'grey', ...hidden },
    paint: { look: 'facePaint', ...hidden },
    brows: { look: 'monobrow', ...hidden },
    sour: { look: 'facePaint', color: 'yellow', ...hidden },
    bell: { icon: 'draw:barbell', at: 'chest', size: 230, ...hidden },
  },
  acts: {
    crouches: { motion: 'scared', pose: 'crouch' },
    stands: { motion: 'idle', pose: 'stand', mood: 'smug' },
    trains: { motion: 'jump', pose: 'stand', mood: 'angry', shows: ['bell'] },
    at_8: { motion: 'handsOnHips', pose: 'stand', mood: 'angry', hides: ['bell'] },
    proud: { motion: 'handsOnHips', pose: 'stand', mood: 'smug', hides: ['bell'] },
  },
});

const CUPBOARD = { stands: [300, -455], size: 130 } as const;

export default eventScene({
  id: 27241,
  name: '混进巨人堆',
  title: '把男孩伪装成巨人',
  loses: { at: 'end', back: 'first', seconds: 180 },
  levelType: '动脑',
  view: { at: [0, 120], width: 740 },
  bubbles: {
    nan_talk: { at: [30, -165], who: 'juren_sk' },
    da_talk: { at: [30, 60], who: 'juren_sk' },
    ju1_talk: { at: [-235, 250], voice: 'monster' },
    ju2_talk: { at: [20, 262], voice: 'monster' },
    ju3_talk: { at: [240, 250], tail: 'right', voice: 'monster' },
  },
  lines: {
    start: ['ju2_talk', '谁混进来了，矮的怕酸的都出去'],
    start2: ['nan_talk', '别慌，我把自己弄成巨人'],
    lift_chuizi: ['ju2_talk', '那是我的掏耳勺，小心点'],
    lift_ningmeng: ['nan_talk', '我怕酸，一吃脸就变色'],
    early: ['ju2_talk', '这个有点小，再长长'],
    not_2: ['nan_talk', '我还蹲着呢，先站起来'],
    not_4: ['nan_talk', '没力气，先来点蛋白粉'],
    not_7: ['nan_talk', '我自己的头发，别剪'],
    not_3: ['nan_talk', '我还蹲着呢，先站起来'],
    not_5: ['nan_talk', '我还蹲着呢，先站起来'],
    not_6: ['nan_talk', '我还蹲着呢，先站起来'],
    not_8: ['nan_talk', '我还蹲着呢，先站起来'],
    lose: ['ju2_talk', '越看越不像，你出去'],
    late: ['ju2_talk', '点名了，最矮的那个过来'],
    ready: ['da_talk', '我装完了，就差喊一声完成'],
    win: ['da_talk', '没人认出我，快跑'],
    win2: ['ju1_talk', '他跑啥，其实我也是混的'],
    win3: ['ju3_talk', '我也是，书包都没敢放下'],
    win4: ['ju2_talk', '那这儿，到底谁是巨人'],
  },
  steps: [
    { id: 1, tips: '上滑男孩让他站起来', says: ['nan_talk', '站起来，高了一半'] },
    { id: 2, tips: '拖动剪刀给男孩', says: ['nan_talk', '巨人的衣服，都没有下摆'] },
    { id: 3, tips: '下滑打开抽屉，|拖动蛋白粉给男孩', says: ['nan_talk', '干吃有点噎，我感觉我在长'] },
    { id: 4, tips: '拖动杠铃给男孩', says: ['nan_talk', '一下，够了，我已经壮了'] },
    { id: 5, tips: '双击打开柜子，|拖动锤子到地上，|拖动泥巴给男孩', says: ['nan_talk', '巨人从不洗澡，这点我擅长'] },
    { id: 6, tips: '拖动拖把给男孩', says: ['nan_talk', '长发及腰，有股地板味'] },
    { id: 7, tips: '再拖动剪刀给男孩', says: ['nan_talk', '刘海剪短点，巨人也要看路'] },
    { id: 8, tips: '拖动画笔给男孩', says: ['nan_talk', '画凶一点，像我妈看我成绩单'] },
    { id: 9, tips: '点击按钮“伪装完成”' },
    {
      id: 10,
      trap: true,
      errorTips: '您的操作已失误，不能拖动柠檬给男孩',
      says: [
        ['nan_talk', '不酸，一点都不酸'],
        ['ju2_talk', '你脸黄了，巨人吃酸不变脸'],
      ],
    },
    {
      id: 11,
      trap: true,
      errorTips: '您的操作已失误，不能拖动锤子给男孩',
      says: [
        ['nan_talk', '拿个锤子当武器，威风'],
        ['ju2_talk', '拿掏耳勺当武器，你不是巨人'],
      ],
    },
  ],
  vain: {
    ju1: ['ju1_talk', '别拉我裤子，不是，我的皮'],
    ju2: {
      ningmeng: ['ju2_talk', '拿走，谁吃了谁露馅'],
      chuizi: ['ju2_talk', '耳朵昨天刚掏过'],
      else: ['ju2_talk', '我身高三米，你别量'],
    },
    ju3: ['ju3_talk', '书包？什么书包，那是石头'],
    juren_box: ['nan_talk', '嘘，别叫我名字'],
    dimian: ['nan_talk', '这儿有条缝，底下好像是泥'],
    chouti: ['nan_talk', '空了，都在我肚子里'],
    guizi_open: ['nan_talk', '柜子空了'],
  },
  sounds: { crack: { sound: 'boom' } },
  game: {
    cave: picture(backdrop('cave')),
    ju1: figure(
      person('man', {
        ...giant,
        hair: 'long',
        shoes: 'sneakers',
        slots: { beard: { look: 'beard', color: 'brown' }, glasses: { look: 'glasses' } },
        acts: { humble },
      }),
      { at: [-245, -330], scale: 1.06 },
    ),
    ju3: figure(
      person('man', {
        ...giant,
        hair: 'curly',
        slots: { bag: { icon: 'backpack', at: 'behind', size: 260 }, brows: { look: 'monobrow' } },
        acts: { humble },
      }),
      { at: [245, -330], scale: 1.06 },
    ),
    ju2: figure(
      person('man', {
        ...giant,
        hair: 'messy',
        slots: { beard: { look: 'longBeard', color: 'black' }, paint: { look: 'facePaint' } },
        acts: { humble },
      }),
      { at: [0, -300], scale: 1.1 },
    ),
    guizi_open: picture(drawProp('cupboard', { open: 1, inside: [] }), { ...CUPBOARD, ...hidden }),
    chuizi: carried('icon:hammer', { at: [300, -375], size: 100, ...hidden }),
    guizi: touched('cupboard', CUPBOARD),
    chouti: picture(drawProp('nightstand', { open: 1 }), { stands: [-300, -470], size: 130, ...hidden }),
    danbaifen: carried('icon:jar', { at: [-300, -385], size: 96, ...hidden }),
    chouti_box: touched('nightstand', { stands: [-300, -470], size: 130 }),
    dimian: picture('crack', { at: [170, -455], size: 110 }),
    niba: carried('soil', { stands: [170, -500], size: 120, reach: [130, 90], ...hidden }),
    juren: group(
      {
        juren_sk: figure(boy, { scale: 0.66 }),
        juren_box: area([130, 236], { at: [0, 118] }),
        juren_dun_box: touched([190, 250], { at: [0, 120] }),
        juren_zhan_box: carried(undefined, { at: [0, 118], size: [130, 236], ...hidden }),
      },
      { at: [0, -490] },
    ),
    jiandao: carried('icon:scissors', { at: [-325, -595], size: 92 }),
    yaling: carried('barbell', { at: [-205, -595], size: 130 }),
    tuoba: carried('mop', { at: [-85, -595], size: 100 }),
    huabi: carried('icon:paintbrush', { at: [20, -600], size: 92 }),
    ningmeng: carried('icon:lemon', { at: [120, -600], size: 88 }),
    wancheng: group(
      { click: area([0, 0]), btn: button('伪装完成', [190, 84], {}, { letters: 32 }) },
      { at: [270, -600], size: [190, 84] },
    ),
  },
});
