// Ten ghosts let themselves be scared away, one after the other. They compete for the most steps of the day.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { rowBehind } from './ghostScare.scene.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const girl = person('girl', {
  slots: {
    wazi: { look: 'longSocks', color: 'blue' },
    robe: { wear: 'scholar', color: 'yellow', length: 0.66, hidden: true }, // her socks are seen below it
    hat: { hair: 'topknot', color: 'brown', hidden: true },
  },
  acts: {
    animation2: { motion: 'idle', mood: 'worried' },
    animation4: { motion: 'point', mood: 'smug' },
    animation: { motion: 'idle', mood: 'shocked' },
  },
});
const ghost = person('ghost', {
  slots: {
    sweat: { look: 'sweat' },
    tie: { icon: 'draw:talisman', at: 'chest', size: 110, dx: 14, turn: 18, hidden: true },
    ji: { icon: drawProp('phone', { on: 1 }), at: 'handRight', size: 100, hidden: true },
  },
  acts: {
    animation: { motion: 'float', mood: 'smug' },
    animation2: { motion: 'float', mood: 'angry' },
    animation3: { motion: 'float', mood: 'shocked' },
    animation4: { motion: 'float', mood: 'worried' },
    animation5: { motion: 'float', mood: 'dizzy' },
    animation6: { motion: 'float', mood: 'disgusted' },
    animation7: { motion: 'float', mood: 'worried', shows: ['tie'] },
    animation8: { motion: 'float', mood: 'bored' },
    wins: { motion: 'float', mood: 'joy', shows: ['ji'] },
    glad: { motion: 'float', mood: 'joy' },
  },
});

export default sceneScoreScene({
  id: 26858,
  name: '女鬼到底怕啥',
  title: '把十个女鬼吓跑',
  levelType: '搞笑',
  view: { at: [0, -145], width: 740 },
  bubbles: {
    nv_talk: { at: [-110, 20], who: 'nvzhu' },
    gui_talk: { at: [90, 50], who: 'nvgui', tail: 'right' },
  },
  vain: {
    huopenSp: ['gui_talk', '没点火，这是洗脚水吧'],
    nvgui: { cloth: ['gui_talk', '这衣服我不合身，给小妹妹穿'], brought: ['gui_talk', '这个不怕，换一个换一个'] },
    nvzhu: {
      huopenSp: ['nv_talk', '没点火呢，她当洗脚盆'],
      pc_close: ['nv_talk', '还合着呢，她当枕头'],
      brought: ['nv_talk', '给我干嘛，她在那边'],
    },
  },
  lines: {
    '14': ['gui_talk', '小妹妹，我们十个爬了十八楼'],
    cold: ['nv_talk', '电脑还合着，跟块凉枕头似的'],
    warn_huopenSp: ['nv_talk', '没点火呢，她当洗脚盆'],
    wish_1: ['gui_talk', '外头都传，我值不少钱'],
    wish_2: ['gui_talk', '我生前可是村花'],
    wish_3: ['gui_talk', '还没过年吧，红包我可没备'],
    wish_4: ['gui_talk', '别喊我名字，我怕答应'],
    wish_5: ['gui_talk', '我鼻子灵，八里外都闻得见'],
    wish_6: ['gui_talk', '我这人，东西歪了就难受'],
    wish_7: ['gui_talk', '好不容易死了，可别叫我加班'],
    wish_8: ['gui_talk', '这妆化了仨小时，一烤就花'],
    wish_9: ['gui_talk', '幸好你不是道士'],
    wish_10: ['gui_talk', '今天走了多少步来着'],
    back_1: ['gui_talk', '九个了，你家电梯啥时候修'],
    back_5: ['gui_talk', '剩一半了，别停'],
    back_6: ['gui_talk', '四个了，飘得腿都酸了'],
    back_8: ['gui_talk', '就俩了，保持心率'],
    back_9: ['gui_talk', '只剩我了，谁也别想超我'],
    '15': ['gui_talk', '三万步，群里我第一'],
    win: ['nv_talk', '你们十个，就为这个呀'],
  },
  steps: [
    { id: 1, tips: '拖动墙上的悬赏令给女鬼', says: ['gui_talk', '我才值两块五？我找他们去'] },
    { id: 2, tips: '拖动镜子给女鬼', says: ['gui_talk', '妈呀，这谁，吓死我了'] },
    { id: 3, tips: '拖动对联给女鬼', says: ['gui_talk', '过年了？红包没带，我先撤'] },
    { id: 4, tips: '拖动葫芦给女鬼', says: ['gui_talk', '别吸别吸，我自己走'] },
    { id: 5, tips: '拖动女孩的袜子给女鬼', says: ['gui_talk', '这袜子，比我走得还早'] },
    { id: 6, tips: '上滑小猫，|拖动符给女鬼', says: ['gui_talk', '贴歪了，我看着难受'] },
    { id: 7, tips: '双击柜子，|上滑电脑，|拖动电脑给女鬼', says: ['gui_talk', '一打开就是表格，告辞'] },
    { id: 8, tips: '双击柜子，|拖动打火机到火盆，再|拖动火盆给女鬼', says: ['gui_talk', '别烤了，妆要花了'] },
    { id: 9, tips: '双击柜子，|拖动道袍给女孩', says: ['gui_talk', '道长好，道长再见'] },
    { id: 10, tips: '双击柜子，|拖动手机给女鬼', says: ['gui_talk', '等下，让我看看步数'] },
    { id: 12, trap: true, errorTips: '您已游戏失败，电脑要先打开', says: ['gui_talk', '这枕头真凉快，我不走了'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，火盆要先点火', says: ['gui_talk', '泡脚真舒服，我不走了'] },
  ],
  game: {
    hall: picture(backdrop('hallway', 'night')),
    shanglou: picture('stairs', { stands: [250, -640], size: 270 }),
    closet: picture(drawProp('wardrobe', { open: 1 }), { stands: [285, -225], size: [200, 455], hidden: true }),
    cat2: picture('icon:cat', { at: [-305, -420], size: 120, hidden: true }),
    nvzhu: figure(girl, { at: [-125, -560], scale: 1.1, starts: 'animation2' }),
  },
  boxes: {
    door_close: touched('wardrobe', { stands: [285, -225], size: [200, 455] }),
    nvguiParent: rowBehind(person('ghost', { mood: 'smug' }), 9, [85, -480], 0.95, 19),
    nvgui: figure(ghost, { at: [85, -480], scale: 0.95, size: [300, 528] }),
    pen: picture('basin', { stands: [85, -474], size: 160, hidden: true }),
    wantedOrder: carried(drawProp('poster', { show: 'ghost', text: '2.5元' }), { at: [-290, 190], size: 130 }),
    mirror: carried('icon:mirror', { at: [-290, 40], size: 110 }),
    couplets: carried('couplet', { at: [60, 300], size: 120 }),
    gourd: carried('gourd', { at: [-300, -110], size: 110 }),
    socks: carried(undefined, {
      at: [-125, -520],
      size: [110, 90],
    }),
    fu: carried('talisman', { at: [-300, -590], size: 90, hidden: true }),
    cat: touched('icon:cat', { at: [-300, -590], size: 150 }),
    phone: carried(drawProp('phone', { on: 1 }), { at: [245, 115], size: [56, 106], reach: [86, 110], hidden: true }),
    lighter: carried(drawProp('lighter', { on: 1 }), {
      at: [325, 115],
      size: [44, 86],
      reach: [80, 110],
      hidden: true,
    }),
    pc_close: carried(drawProp('laptop', { folded: 1 }), { at: [285, 5], size: 120, hidden: true }),
    pc_open: carried(drawProp('laptop', { on: 1, show: 'bar-chart' }), { at: [285, 5], size: 120, hidden: true }),
    cloth: carried(outfit('scholar', { color: 'gold' }), { at: [285, -90], size: 100, hidden: true }),
    huopenSp: carried('basin', { at: [60, -600], size: 140 }),
    huopen_move: carried(collage(['basin', 0, 0, 140], ['fire', 0, 70, 110]), {
      at: [60, -550],
      size: 150,
      hidden: true,
    }),
  },
});
