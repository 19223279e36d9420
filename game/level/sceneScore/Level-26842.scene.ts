// A girl scares eight ghosts out of her flat, one after the other.
// Then she sees what they have kept away all the time: a cockroach.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, picture, portrait, standee } from '../../../workshop/kit/index.ts';
import { rowBehind } from './ghostScare.scene.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const floats = component('NodeAnimation', { motion: 'float', size: 8, seconds: 2 });

const GOWN = { color: 'white', sleeve: 'long', length: 0.9, flare: 20 } as const;
const girl = person('woman', {
  wears: 'pyjamas',
  color: 'pink',
  slots: {
    gown: { wear: 'dress', ...GOWN, hidden: true },
    jing: { icon: 'mirror', at: 'handLeft', size: 110, hidden: true },
    dao: { icon: 'kitchen-knife', at: 'handLeft', size: 90, hidden: true },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    brave: { motion: 'handsOnHips', mood: 'smug' },
    animation3: { motion: 'scared', mood: 'scared', shows: ['jing'] },
    animation4: { motion: 'idle', mood: 'shocked', shows: ['dao'] },
    animation6: { motion: 'scared', mood: 'scared' },
  },
});
/** There are still embers in it. */
const firePan = collage(
  [drawProp('basin', { color: '#4b4753' }), 0, 0, 170],
  ['charcoal', 0, 24, 90],
  ['icon:fire', -4, 44, 30],
);
const doorGod = person('official', { color: 'green', mood: 'angry', slots: { beard: { look: 'longBeard' } } });
const poster = collage([drawProp('poster', { plain: 1, color: 'red' }), 0, 0, 132], [standee(doorGod), 0, 0, 108]);
const ghost = person('ghost', {
  acts: {
    animation: { motion: 'float', mood: 'smug' },
    shocked: { motion: 'float', mood: 'shocked' },
    annoyed: { motion: 'float', mood: 'angry' },
    shy: { motion: 'float', mood: 'shy' },
    scared: { motion: 'float', mood: 'scared' },
    glad: { motion: 'float', mood: 'joy' },
  },
});

export default sceneScoreScene({
  id: 26842,
  name: '把女鬼吓跑',
  title: '吓跑八个女鬼',
  levelType: '搞笑',
  view: { at: [-20, -112], width: 640 },
  bubbles: {
    nv_talk: { at: [-130, 40], who: 'nvzhu' },
    gui_talk: { at: [90, 50], who: 'nvgui', tail: 'right' },
  },
  vain: {
    knife: ['nv_talk', '切瓜给她吃？她会赖着不走的'],
    nvgui: {
      cloth: ['gui_talk', '白裙子我身上就有'],
      paperMoney: ['gui_talk', '没烧过的，我可花不了'],
      mirror: ['gui_talk', '别照了，照不出我'],
      else: ['gui_talk', '就这？我可是专业的'],
    },
    nvzhu: { brought: ['nv_talk', '别给我，吓的是她'] },
    mirror: ['nv_talk', '别照，我还没卸妆'],
    peek: ['nv_talk', '钟后面黑黑的，是影子吧'],
  },
  lines: {
    '10003': ['gui_talk', '小姐姐，我们八姐妹来陪你聊天'],
    wish_1: ['gui_talk', '我上夜班的，天亮才能走'],
    wish_2: ['gui_talk', '我刚分手，千万别提他'],
    wish_3: ['gui_talk', '一会儿约了人，嘴里得香'],
    wish_4: ['gui_talk', '我熬夜这事，别告诉我妈'],
    wish_5: ['gui_talk', '我的照片，没美颜不许看'],
    wish_6: ['gui_talk', '半年没发工资，哪也不想去'],
    wish_7: ['gui_talk', '我这裙子，全城就一条'],
    wish_8: ['gui_talk', '你家没请保安吧，那我住下'],
    back_1: ['gui_talk', '大姐走了，没事，还有七个'],
    back_4: ['gui_talk', '剩四个，正好凑桌麻将'],
    back_6: ['gui_talk', '就俩了，钟后面那位又敢探头了'],
    '10002': ['nv_talk', '终于都走了，咦，墙上那是啥'],
    roach: ['nv_talk', '蟑螂！姐姐你快回来'],
    win: ['gui_talk', '有蟑螂？姐姐们等等我'],
  },
  steps: [
    { id: 1, tips: '点击墙上的钟', says: ['gui_talk', '六点了？我先下班'] },
    { id: 2, tips: '左滑窗帘，|拖动僵尸给女鬼', says: ['gui_talk', '前男友怎么在这，晦气'] },
    { id: 3, tips: '拖动大蒜给女鬼', says: ['gui_talk', '晚上还约了人，不吃这个'] },
    { id: 4, tips: '点击电脑，|拖动视频里的老太太给女鬼', says: ['gui_talk', '妈，我没熬夜，这就回去睡'] },
    { id: 5, tips: '左滑衣柜门，|拖动照片给女鬼', says: ['gui_talk', '谁拍的，连美颜都没开'] },
    { id: 6, tips: '点击抽屉，|拖动纸钱到火盆', says: ['gui_talk', '发工资了？我去逛个街'] },
    { id: 7, tips: '拖动白裙子给女孩', says: ['gui_talk', '撞衫了，我回去换一件'] },
    { id: 8, tips: '左滑衣柜门，|拖动门神给女鬼', says: ['gui_talk', '保安大哥，我走错门了'] },
    { id: 9, trap: true, errorTips: '您已游戏失败，不能拖动镜子给女孩', says: ['nv_talk', '啊，有诡！哦，是我自己'] },
    {
      id: 10,
      trap: true,
      errorTips: '您已游戏失败，不能拖动水果刀给女孩',
      says: ['gui_talk', '还给我切瓜，那我住下了'],
    },
  ],
  game: {
    room: picture(backdrop('room', 'night')),
    xialou: picture(drawProp('stairs', { color: '#8d86b8' }), { stands: [285, -505], size: 210 }),
    window: picture(drawProp('window', { night: 1 }), { at: [-255, 165], size: 190 }),
    door2: picture(drawProp('wardrobe', { open: 1 }), { stands: [298, -250], size: [176, 320], hidden: true }),
    peek: picture('icon:cockroach', { at: [-31, 270], size: 74, angle: -130 }),
    clock2: picture(drawProp('wallClock', { time: [6, 0] }), { at: [-70, 300], size: 120, hidden: true }),
    desk: picture('desk', { stands: [-250, -610], size: 190 }),
    cabinet_open: picture(drawProp('drawers', { open: 1 }), { stands: [290, -650], size: 150, hidden: true }),
    curtain2: picture(drawProp('curtains', { open: 1 }), { at: [-255, 165], size: 220, hidden: true }),
    fire_paper: picture('fire', { stands: [20, -585], size: 130, hidden: true }),
    nvzhu: figure(girl, { at: [-150, -480], scale: 0.95 }),
    // Mirror and knife lie beside her, and a small push isn't meant for her.
    body: area([130, 385], { at: [-150, -190] }),
    gua: picture('icon:watermelon', { stands: [-30, -500], size: 110, hidden: true }),
    cockroach: picture('icon:cockroach', { at: [62, -60], size: 130, hidden: true, has: [floats] }),
  },
  boxes: {
    door: touched('wardrobe', { stands: [298, -250], size: [176, 320] }),
    nvguiParent: rowBehind(person('ghost', { mood: 'smug' }), 7, [106, -470], 0.95, 24),
    nvgui: figure(ghost, { at: [106, -470], scale: 0.95 }),
    gui_man: carried(standee(person('zombie', { mood: 'love' }), 0.29), { at: [-255, 158], hidden: true }),
    curtain: touched('curtains', { at: [-255, 165], size: 220 }),
    clock: touched(drawProp('wallClock', { time: [0, 0] }), { at: [-70, 300], size: 120 }),
    photo: carried(drawProp('photo', { show: 'ghost' }), { at: [298, -10], size: 100, hidden: true }),
    guardian: carried(poster, { at: [300, -165], size: 110, hidden: true }),
    cloth: carried(outfit('dress', GOWN), { at: [-312, 0], size: 72 }),
    mirror: carried('icon:mirror', { at: [-312, -152], size: 108 }),
    pc_box: touched(drawProp('computer', { on: 1 }), { stands: [-250, -514], size: 150 }),
    gui_woman: carried(portrait(person('oldWoman', { mood: 'angry' })), { at: [-250, -448], size: 120, hidden: true }),
    bowl: picture(firePan, { stands: [20, -640], size: 140 }),
    food: carried('icon:garlic', { at: [165, -600], size: 90 }),
    knife: carried('icon:kitchen-knife', { at: [-100, -600], size: 90 }),
    cabinet_box: touched('drawers', { stands: [290, -650], size: 150 }),
    paperMoney: carried('paperMoney', { at: [290, -530], size: 100, hidden: true }),
  },
});
