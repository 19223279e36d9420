// She follows her prince three hundred years into the future, and makes his old room new.
// He was the bird in it, and won't go home to a palace without a fan that runs by itself.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { changeCards } from './changeCards.scene.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

const lady = person('consort', {
  mood: 'sad',
  slots: {
    before_3: { icon: 'folding-hand-fan', at: 'handRight', size: 150 },
    before_9: { icon: 'draw:writingBrush', at: 'head', size: 130, dy: 16, turn: 30 },
  },
  acts: {
    at_12: { motion: 'cry', mood: 'cry' },
    at_14: { motion: 'run', mood: 'angry' },
    at_15: { motion: 'lookAround', mood: 'shocked' },
    at_3: { motion: 'dance', mood: 'joy' },
    at_5: { motion: 'happy', mood: 'love' },
    at_8: { motion: 'lookAround', mood: 'shocked' },
    at_11: { motion: 'hug', mood: 'love' },
    at_18: { motion: 'cry', mood: 'cry' },
  },
});
const prince = person('scholar', {
  wears: 'palace',
  color: 'navy',
  mood: 'smug',
  acts: { at_17: { motion: 'crossArms', mood: 'smug' }, at_17_2: 'no' },
});
const eunuch = person('eunuch', { mood: 'happy', acts: { at_17_3: { motion: 'phone', mood: 'joy' } } });
const portal = moving({ glow: shadowless('glow') }, { animation: 'spin', opens: 'pop', animation2: 'vanish' });
const floats = component('NodeAnimation', { motion: 'float', size: 8, seconds: 1.6 });

const DOOR = { stands: [235, -262], size: 165 } as const;

export default eventScene({
  id: 27654,
  name: '把王爷变回来',
  title: '把王爷变回来',
  closes: '17_3',
  loses: { at: 1, back: 'mistake', seconds: 120, offer: '点击复活按钮恢复到错误操作前', unmarked: true },
  levelType: '动脑',
  view: { at: [0, -45], width: 740 },
  bubbles: {
    fei_talk: { at: [-60, 50] },
    wang_talk: { at: [170, 90], who: 'brother', tail: 'right' },
    fei2_talk: { at: [-125, 130], tail: 'right' },
    wang2_talk: { at: [85, 115] },
    men_talk: { at: [235, 95], who: ['doorNode', 'gong2'], tail: 'right' },
    dan_talk: { at: [-50, -480], who: 'before_8', voice: 'man' },
    s1_fei: { at: [-130, 215], who: 'kaichang_nv' },
    s1_wang: { at: [180, 215], who: 'nan1', tail: 'right' },
  },
  lines: {
    looksOut: ['fei_talk', '它不理我，光往窗外看'],
    wish_3: ['fei_talk', '摇了三百年，手腕都酸了'],
    wish_9: ['fei_talk', '我这发簪，写字还得先拔下来'],
    wish_11: ['fei_talk', '王爷以前，也爱往窗外看'],
    late: ['fei_talk', '来不及了，臣妾又得等三百年'],
    '12': ['s1_wang', '爱妃，本王要去三百年后了'],
    '13': ['s1_fei', '王爷，带上我呀', 2.5],
    '14': ['s1_fei', '你等着，我追过去', 1.5],
    '19': ['men_talk', '娘娘，皇上让您回宫'],
    '15': ['dan_talk', '别去，旧的没变完，我还没飞呢'],
    '16': ['fei_talk', '王爷都没了，我只能回宫'],
    '17': ['wang2_talk', '回什么宫，宫里有空调吗', 2.5],
    '17_2': ['fei2_talk', '就是，宫里连网都没有'],
    '17_3': ['men_talk', '那奴才也不走了，密码多少'],
    '18': ['s1_fei', '咋又回来了，他人呢', 1.5],
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动“变”字纸到画卷', says: ['fei_talk', '这画会动，还卖牙刷'] },
    { id: 2, tips: '拖动“变”字纸到蜡烛', says: ['fei_talk', '吹了半天，它咋不灭'] },
    { id: 3, tips: '拖动“变”字纸到女人手里的扇子', says: ['fei_talk', '不用摇，它自己会生气'] },
    { id: 4, tips: '拖动“变”字纸到铜镜', says: ['fei_talk', '这镜子会美颜，皇后没这个'] },
    { id: 5, tips: '拖动“变”字纸到琵琶', says: ['fei_talk', '没人弹也响，乐师该急了'] },
    { id: 6, tips: '拖动“变”字纸到洗衣盆', says: ['fei_talk', '它洗衣服，还自己转圈圈'] },
    { id: 7, tips: '拖动“变”字纸到酒坛', says: ['fei_talk', '酒呢，怎么光有开水'] },
    { id: 8, tips: '拖动“变”字纸到鸟蛋', says: ['fei_talk', '这鸟的眼神，咋有点眼熟'] },
    { id: 9, tips: '拖动“变”字纸到女人头上的毛笔', says: ['fei_talk', '写错能撤回，圣旨也该这样'] },
    { id: 10, tips: '拖动“变”字纸到凳子', says: ['fei_talk', '软的，难怪后人不爱站着'] },
    { id: 11, after: [8], tips: '拖动小鸟到窗外', says: ['wang_talk', '爱妃，本王在蛋里等你三天了', 2.5] },
    { id: 20, after: [...ALL, 11], tips: '点击大门' },
    { id: 21, extra: true, trap: true, unless: ALL, errorTips: '您已操作失误，“变”字纸需要全部使用' },
    { id: 22, extra: true, trap: true, unless: [11], errorTips: '您已操作失误，小鸟需要拖动到窗外' },
  ]),
  vain: {
    birdBox: 'looksOut',
    windowNode: ['fei_talk', '窗户不用变，开着就好'],
    doorNode: ['fei_talk', '门不用变，关着就好'],
    brought: ['fei_talk', '这个变过了，再变又旧了'],
    fei: {
      birdBox: 'looksOut',
      else: ['fei_talk', '我不用变，我本来就新鲜'],
    },
    before_9: { fei: ['fei_talk', '我不用变，头上别的倒是旧的'] },
  },
  game: {
    wu: picture(backdrop('room', 'evening')),
    windowNode: picture(drawProp('shutters', { open: 1 }), { at: [-215, 165], size: 230 }),
    before_1: picture(drawProp('scrollPainting', { open: 1 }), { at: [10, 190], size: 110 }),
    after_1: picture(drawProp('television', { show: 'toothbrush' }), { at: [10, 190], size: 190, ...hidden }),
    area_1: area([140, 170], { at: [10, 190] }),
    after_3: picture(drawProp('airConditioner', { on: 1 }), { at: [225, 190], size: 220, ...hidden }),
    door_open: picture(drawProp('door', { open: 1 }), { ...DOOR, ...hidden }),
    gong: figure(eunuch, { at: [235, -290], scale: 0.72, ...hidden }),
    doorNode: touched(drawProp('door', { color: '#b5483a' }), DOOR),
    before_2: picture(drawProp('waxCandle', { on: 1 }), { stands: [-325, -270], size: 70 }),
    after_2: picture(drawProp('floorLamp', { on: 1 }), { stands: [-315, -280], size: 130, ...hidden }),
    area_2: area([100, 170], { at: [-320, -200] }),
    before_4: picture('icon:mirror', { stands: [-215, -262], size: 120 }),
    after_4: picture(drawProp('phone', { on: 1, show: 'icon:princess' }), {
      stands: [-215, -262],
      size: 76,
      ...hidden,
    }),
    area_4: area([120, 130], { at: [-215, -200] }),
    before_5: picture('pipa', { stands: [-310, -470], size: 90 }),
    after_5: picture(drawProp('loudspeaker', { on: 1 }), { stands: [-310, -470], size: 130, ...hidden }),
    area_5: area([120, 180], { at: [-310, -380] }),
    before_6: picture(drawProp('basin', { full: 1 }), { stands: [-195, -490], size: 140 }),
    after_6: picture(drawProp('washingMachine', { on: 1 }), { stands: [-195, -490], size: 130, ...hidden }),
    area_6: area([140, 100], { at: [-195, -450] }),
    before_7: picture('wineJar', { stands: [320, -400], size: 100 }),
    after_7: picture('waterDispenser', { stands: [320, -400], size: 95, ...hidden }),
    area_7: area([110, 130], { at: [320, -340] }),
    before_10: picture('stool', { stands: [150, -560], size: 110 }),
    after_10: picture('sofa', { stands: [150, -590], size: 230, ...hidden }),
    area_10: area([120, 110], { at: [150, -510] }),
    after_9: picture(drawProp('laptop', { on: 1 }), { stands: [322, -560], size: 100, ...hidden }),
    before_8: picture('icon:nest-with-eggs', { at: [-50, -555], size: 120 }),
    after_8: picture('icon:empty-nest', { at: [-50, -555], size: 120, ...hidden }),
    area_8: area([130, 110], { at: [-50, -555] }),
    fei: figure(lady, { at: [-60, -450], scale: 0.95 }),
    area_3: area([230, 170], { at: [-15, -190] }),
    area_9: area([170, 110], { at: [-60, 90] }),
    brother: figure(prince, { at: [130, -440], scale: 0.95, ...hidden }),
    birdBox: carried('icon:bird', { at: [-50, -530], size: 110, has: [floats], ...hidden }),
    flyBird: picture('icon:bird', { at: [-215, 130], size: 110, ...hidden }),
    gold: changeCards('zhi', 10, [-270, -605], '#4a3558'),
    winNode: group(
      {
        gong2: figure(eunuch, { at: [235, -390], scale: 0.8 }),
        fei2: figure(lady, { at: [-75, -450], scale: 0.95 }),
        wang2: figure(prince, { at: [100, -440], scale: 0.95 }),
      },
      hidden,
    ),
    scene1: group({
      gong1: picture(backdrop('palace')),
      kaichang_csm: figure(portal, { at: [170, -420], scale: 1.6 }),
      nan1: figure(prince, { at: [170, -470], scale: 1.1 }),
      kaichang_nv: figure(lady, { at: [-150, -470], scale: 1.1 }),
    }),
  },
});
