// Somebody comes out of the bath, and there is one towel for her hair and, on a broom, for her back. One shirt is
// dirty, the jeans are wet, and so is the dog. Broom, dryer and hair dryer lie ready for worse ideas until the right thing is done.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const SHELF = -608;
const LONG = collage(['icon:broom', 0, 0, 120], ['towel', 30, -30, 80]);

const girl = person('woman', {
  wears: 'nothing',
  hair: 'none',
  mood: 'cold',
  slots: {
    before_9: { hair: 'long', color: 'brown' },
    zhamao: { hair: 'curly', color: 'brown', hidden },
    chui: { icon: 'draw:hairDryer', at: 'handRight', size: 110, hidden },
    mao: { icon: 'draw:towel', at: 'handRight', size: 90, hidden },
    chang: { icon: LONG, at: 'behind', size: 330, turn: 180, hidden }, // the towel is at her back
    sao: { icon: 'broom', at: 'chest', size: 200, dy: 20, z: 95, hidden },
    before_5: { look: 'wet' },
    after_2: { shoes: 'slippers', color: 'pink', hidden },
    after_9: { look: 'towelHat', color: 'pink', hidden },
    before_8: { wear: 'robe', color: 'white' },
    after_8: { wear: 'sundress', color: 'blue', hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'cold' },
    at_count_5: { motion: 'idle', mood: 'happy' },
    while_1: { motion: 'shake', mood: 'happy', shows: ['chang'] },
    while_5: { motion: 'still', mood: 'cold', shows: ['mao'] },
    while_6: { motion: 'nod', mood: 'happy' },
    while_11: { motion: 'idle', mood: 'shocked', shows: ['chui'] },
    while_12: { motion: 'still', mood: 'angry', shows: ['sao'] },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'dance', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const dog = animal('dog', {
  mood: 'sad',
  slots: { before_4: { look: 'wet' }, after_win: { look: 'wet', hidden } },
  acts: {
    animation: { motion: 'shake', mood: 'cold' },
    at_4: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'jump', mood: 'joy' },
  },
});

export default propBoxScene({
  id: 30008,
  name: '洗完澡快擦干',
  title: '帮女孩擦干穿好',
  levelType: '搞笑',
  counts: true,
  view: { at: [-60, -75], width: 700 },
  bubbles: {
    talk1: { at: [-50, 10], who: 'mainRole' },
    talk2: { at: [-265, -262], who: ['while_10', 'gouSk'], voice: 'boy' },
  },
  lines: {
    start: ['talk1', '就一条毛巾，后背还够不着'],
    start2: ['talk1', '衣服脏的，裤子湿的，狗也湿的'],
    start3: ['talk1', '吹风筒脾气大，专炸长头发'],
    lose: ['talk1', '这下，咱俩谁也出不了门了'],
    win: ['talk1', '又香又干，出门'],
    win2: ['talk2', '汪，抱抱，我刚跳进浴缸'],
  },
  vain: {
    zangyi: ['talk1', '这衣服上，全是火锅'],
    shiku: ['talk1', '还滴水呢，穿上又白擦了'],
    thing_3: { shiku: ['talk1', '这台是洗的，越洗越湿'] },
    gouSk: {
      else: ['talk2', '汪，滴着水呢，滚筒我可不进'],
    },
    before_4: {
      gouSk: { brought: ['talk2', '汪，我毛厚，这个弄不干'] },
      shiku: { chuifeng: ['talk1', '裤子太厚，吹到明年也不干'] },
    },
    after_4: { gouSk: ['talk2', '汪，别碰，刚蓬起来'] },
    after_5: { maojin: ['talk1', '后背够不着，毛巾太短'], thing_7: { maojin: ['talk1', '烘干了，也够不着后背'] } },
    brought: ['talk1', '放这儿用不上'],
  },
  openers: {
    chouti: { by: 'down', was: 'drawers', now: drawProp('drawers', { open: 3 }), stands: [325, -235], size: 151 },
    saoba: {
      by: 'carry',
      was: 'icon:broom',
      at: [-320, SHELF],
      size: 120,
      onto: 'maojin',
      ends: 'maojin',
      says: ['talk1', '绑上去，这下够长了'],
    },
  },
  things: {
    maojin: { what: 'towel', at: [15, SHELF], size: 100 },
    changmao: { what: LONG, at: [-320, SHELF], size: 130, behind: 'saoba' },
    tuoxie: { what: 'slippers', at: [325, -205], size: 80, behind: 'chouti' },
    zangyi: { what: drawProp('icon:t-shirt', { over: 'flies' }), at: [-210, SHELF], size: 90 },
    shiku: { what: drawProp('icon:jeans', { over: 'drops' }), at: [230, SHELF], size: 90 },
    qunzi: { what: drawProp('icon:dress', { over: 'sparkles' }), at: [325, SHELF], size: 90 },
    chuifeng: { what: 'hairDryer', at: [-100, SHELF], size: 100 },
    mianshuang: { what: 'creamJar', at: [125, SHELF], size: 80 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动扫把到毛巾，|拖动毛巾给女孩',
      takes: 'changmao',
      gone: true,
      ends: 12,
      says: '后背擦到了，比我老公仔细',
    },
    { id: 2, tips: '下滑抽屉，|拖动拖鞋给女孩', takes: 'tuoxie', says: '地上凉，谢谢' },
    {
      id: 3,
      tips: '拖动脏衣服到洗衣机',
      takes: 'zangyi',
      on: [150, -460],
      size: 150,
      was: 'washingMachine',
      gets: ['bubbles', 90],
      says: '洗衣服十分钟，洗我一小时',
    },
    {
      id: 4,
      tips: '拖动吹风筒给狗',
      takes: 'chuifeng',
      onto: 'gouSk',
      works: 'blow',
      ends: 10,
      says: ['talk2', '汪，我胖了一圈'],
    },
    { id: 5, tips: '拖动毛巾给女孩', takes: 'maojin', gone: true, says: '毛巾一拧，够浇三盆花' },
    { id: 6, tips: '拖动面霜给女孩', takes: 'mianshuang', says: '脸不能干，别的地方要干' },
    {
      id: 7,
      tips: '拖动湿裤子到烘干机',
      takes: 'shiku',
      on: [290, -460],
      size: 150,
      was: drawProp('washingMachine', { color: 'yellow' }),
      front: false, // a dog may spin behind its glass
      gets: ['steam', 90],
      says: '烘干了，小了两号，给狗吧',
    },
    { id: 8, tips: '拖动裙子给女孩', takes: 'qunzi', says: '你转过去，好了，转回来' },
    {
      id: 9,
      tips: '点击头巾',
      by: 'tap',
      at: [255, 60],
      size: 100,
      was: 'handkerchief',
      ends: 11,
      says: '头发包上，不用吹了',
    },
    {
      id: 10,
      takes: 'gouSk',
      onto: 'area_7',
      trap: '您已游戏失败，不能拖动狗子到烘干机',
      says: ['talk2', '汪，这个滑梯会转'],
    },
    { id: 11, takes: 'chuifeng', trap: '您已游戏失败，不能拖动吹风筒到女孩', says: '头发吹炸了，我像蒲公英' },
    { id: 12, takes: 'saoba', trap: '您已游戏失败，不能拖动扫把给女孩', says: '你用扫把擦我，我白洗了' },
  ],
  goes: { 10: { talk2: [290, -235] }, win2: { mainRole: [5, -430] } },
  room: { wall: picture(backdrop('bathroom')) },
  game: {
    mainRole: figure(girl, { at: [-50, -430], scale: 0.95 }),
    gouSk: figure(dog, { at: [-265, -455], scale: 0.62 }, { move: picture('dots', { size: 1, opacity: 0 }) }),
    while_8: picture('curtains', { at: [-50, -185], size: [300, 560], hidden }), // she changes behind it
    after_10: picture('icon:dog-face', {
      at: [290, -399],
      size: 60,
      hidden,
      has: [component('NodeAnimation', { motion: 'swing', size: 180, seconds: 1.6 })],
    }), // behind the glass
    while_10: picture('dizzy', { at: [290, -300], size: 110, hidden }),
  },
});
