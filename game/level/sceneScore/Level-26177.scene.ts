// A thin man wants to fetch his milk tea in a storm, and takes everything heavy that he has. Now the house weighs nothing.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, standee } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const blows = component('NodeAnimation', { motion: 'float', size: 14, seconds: 1 });

const man = person('man', {
  build: 'slim',
  color: 'sky',
  slots: {
    yizi: { icon: 'draw:chair', at: 'behind', size: 260, dy: -150, hidden },
    tiebing1: { icon: 'draw:barbell', at: 'neck', size: 300, dy: 12, hidden },
    xianshiqi: { icon: 'draw:computer', at: 'chest', size: 150, dy: 40, hidden },
    matong: { icon: 'draw:toilet', at: 'head', size: 170, dy: 16, hidden },
    penzai: { icon: 'potted-plant', at: 'handLeft', size: 120, hidden },
    lajitong: { icon: 'draw:bin', at: 'handRight', size: 130, hidden },
    shuitong: { icon: 'bucket', at: 'feet', size: 110, dx: -34, dy: 16, z: 99, hidden },
  },
  acts: {
    ju1: { motion: 'shake', mood: 'worried' },
    ju2: { motion: 'idle', mood: 'smug' },
    ju3: { motion: 'scared', mood: 'scared' },
    eats: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
  },
});
const boy = person('boy', {
  mood: 'dizzy',
  acts: { daiji: { motion: 'idle', mood: 'dizzy' }, daiji3: { motion: 'idle', mood: 'joy' } },
});
const shelf = (x: number) => picture('wallShelf', { at: [x, 200], size: 190 });

export default sceneScoreScene({
  id: 26177,
  name: '风大别被吹跑',
  title: '让他站稳了再出门',
  levelType: '搞笑',
  view: {
    at: [0, -110],
    width: 740,
    of: {
      room: picture(backdrop('room')),
      gust: picture('wind', { at: [-250, -60], size: 230 }),
      gust2: picture('wind', { at: [250, -150], size: 230 }),
      loaded: figure(
        person('man', {
          build: 'slim',
          color: 'sky',
          mood: 'worried',
          slots: {
            matong: { icon: 'draw:toilet', at: 'head', size: 150, dy: 16 },
            tiebing: { icon: 'draw:barbell', at: 'neck', size: 300, dy: 12 },
            penzai: { icon: 'potted-plant', at: 'handLeft', size: 130 },
            lajitong: { icon: 'draw:bin', at: 'handRight', size: 140 },
          },
        }),
        { at: [0, -545] },
      ),
    },
  },
  bubbles: {
    far_talk: { at: [20, 60], voice: 'man', who: '' },
    nan_talk: { at: [20, 60] },
    boy_talk: { at: [185, -290], who: ['nanhai5', 'nanhai2'], tail: 'right' },
  },
  vain: {
    nanhai2: { brought: ['boy_talk', '别压我，我还没长高呢'] },
    nanhai: { brought: ['nan_talk', '别压他，他还没长高呢'] },
    nan: {
      book: ['nan_talk', '知识有分量，就是没斤两'],
      coffee: ['nan_talk', '喝了只长精神，不长肉'],
      water: ['nan_talk', '一瓶才一斤，风都笑了'],
      brought: ['nan_talk', '这个太轻了'],
    },
  },

  lines: {
    weak_3: ['nan_talk', '胳膊快断了，教练那粉呢'],
    weak_4: ['nan_talk', '再拿一样，我可要上天了'],
    wish_1: ['nan_talk', '胳膊又抖了，教练给的粉放哪了'],
    wish_2: ['nan_talk', '还没出门，肚子先轻了'],
    wish_4: ['nan_talk', '出门顺手的事，是啥来着'],
    wish_5: ['nan_talk', '奶茶喝完，路上急了咋办'],
    wish_6: ['nan_talk', '脚底发飘，连双靴子都没有'],
    wish_7: ['nan_talk', '老板说，路上也得盯着屏幕'],
    wish_8: ['nan_talk', '奶茶店排队，得站俩小时'],
    wish_9: ['nan_talk', '有样最重的，买来就没动过'],
    wish_10: ['nan_talk', '孩子的脸叫风吹歪了，抱来捋一捋'],
    '16': ['nan_talk', '去拿奶茶，胳膊没劲，吹回来三次'],
    '15': ['nan_talk', '站稳了！咦，我家房子呢'],
    win: ['boy_talk', '叔叔，它去拿奶茶了'],
  },
  steps: [
    { id: 1, extra: true, tips: '下滑抽屉，|拖动蛋白粉给男人', says: ['nan_talk', '喝完它，我连房租都扛得动'] },
    { id: 2, tips: '拖动鸡腿给男人', says: ['nan_talk', '重了半斤，心里踏实了'] },
    { id: 3, tips: '拖动盆栽给男人', says: ['nan_talk', '抱盆花，吹跑了也好看'] },
    { id: 4, tips: '拖动垃圾桶给男人', says: ['nan_talk', '正好，顺手把垃圾倒了'] },
    { id: 5, tips: '双击右边的门，|拖动马桶给男人', says: ['nan_talk', '出门在外，带上它最安心'] },
    { id: 6, tips: '双击左边的门，|拖动水桶给男人', says: ['nan_talk', '水桶当靴子，走一步响三声'] },
    { id: 7, tips: '拖动显示器给男人', says: ['nan_talk', '路上还能加个班'] },
    { id: 8, tips: '拖动椅子给男人', says: ['nan_talk', '累了能坐，咦，地板怎么在晃'] },
    { id: 9, tips: '拖动杠铃给男人', says: ['nan_talk', '头一回举，上回是送货的举的'] },
    { id: 10, tips: '拖动小男孩给男人，再|下滑小男孩的脸', says: ['boy_talk', '我的脸总算吹回来了'] },
    {
      id: 14,
      trap: true,
      errorTips: '缺少步骤：下滑抽屉，拖动蛋白粉给男人',
      says: ['far_talk', '我先飞了，奶茶替我喝了'],
    },
  ],
  game: {
    room: picture(backdrop('room')),
    shelves: group({ left: shelf(-190), middle: shelf(0), right: shelf(190) }),
    outside: picture(drawProp('door', { open: 1, color: 'brown' }), { stands: [-298, -230], size: [130, 280], hidden }),
    loo: picture(drawProp('door', { open: 1, color: 'teal' }), { stands: [300, -230], size: [130, 280], hidden }),
    nan: figure(man, { at: [0, -530], scale: 0.98, starts: 'ju1' }),
    nanhai2: figure(boy, { at: [130, -620], scale: 0.78, hidden, starts: 'daiji' }),
    feng1: picture('wind', { at: [-190, -120], size: 210, has: [blows], hidden }),
    feng2: picture('wind', { at: [150, -60], size: 170, has: [blows], hidden }),
    jieshu: group(
      {
        meadow: picture(backdrop('meadow')),
        fliesOff: picture('icon:house-with-garden', { at: [-130, 260], size: 240, angle: 14, has: [blows] }),
        gust: picture('wind', { at: [160, 250], size: 240 }),
        nan5: figure(man, { at: [-30, -520], starts: 'amazed' }),
        nanhai5: figure(boy, { at: [190, -560], scale: 0.78, starts: 'daiji3' }),
      },
      { hidden },
    ),
  },
  boxes: {
    plant: carried('icon:potted-plant', { at: [-215, 265], size: 100 }),
    coffee: carried('icon:hot-beverage', { at: [-128, 250], size: 74 }),
    book: carried('icon:closed-book', { at: [-50, 252], size: 74 }),
    chijitui: carried('icon:poultry-leg', { at: [30, 252], size: 78 }),
    water: carried('waterBottle', { at: [106, 268], size: 84, reach: [72, 90] }),
    monitor: carried('computer', { at: [200, 262], size: 112 }),
    toilet: carried('toilet', { stands: [300, -220], size: 110, hidden }),
    barrel: carried('icon:bucket', { stands: [-298, -220], size: 100, hidden }),
    door1: touched(drawProp('door', { color: 'brown' }), { stands: [-298, -230], size: [130, 280] }),
    door_toilet: touched(drawProp('door', { color: 'teal' }), { stands: [300, -230], size: [130, 280] }),
    bin: carried('bin', { stands: [-190, -640], size: 110 }),
    chair: carried('chair', { stands: [310, -560], size: [96, 210] }),
    iron: carried('barbell', { at: [20, -605], size: 180 }),
    drawer_box: touched('drawers', { stands: [-305, -645], size: 130 }),
    drawer: picture(drawProp('drawers', { open: 1, inside: [] }), { stands: [-305, -645], size: 130, hidden }),
    protein_powder: carried(drawProp('creamJar', { color: 'orange' }), { stands: [-305, -560], size: 100, hidden }),
    nanhai: carried(standee(boy, 0.78), { stands: [205, -600] }),
    boyFace: touched([130, 120], { at: [130, -390], hidden }),
  },
});
