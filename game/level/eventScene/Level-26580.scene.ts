// Two snakes have rented a flat in town, and the caretaker comes to look at it. Whatever is too much of a snake has to look human, and nobody else in the house is.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const GROUND = -400;
const hidden = { hidden: true } as const;

const white = person('woman', {
  wears: 'palace',
  color: 'white',
  hair: 'palace',
  hairColor: 'black',
  mood: 'worried',
  slots: {
    tail: { icon: 'draw:snakeTail', color: 'white', at: 'feet', size: 210, dx: -60, flip: true },
    tongue: { look: 'forkedTongue' },
    dress: { wear: 'sundress', color: 'sky', ...hidden },
    hair2: { hair: 'long', color: 'black', ...hidden },
    ice: { icon: 'soft-ice-cream', at: 'handLeft', size: 90, ...hidden },
  },
});
const green = person('woman', {
  wears: 'palace',
  color: 'green',
  hair: 'twinTails',
  hairColor: 'black',
  mood: 'happy',
  slots: {
    skin: { body: 'normal', skin: 'green' },
    fair: { body: 'normal', skin: 'fair', ...hidden },
    tail: { icon: 'draw:snakeTail', at: 'feet', size: 210, dx: 60 },
    jeans: { wear: 'jeans', color: 'teal', ...hidden },
    mouse: { icon: 'mouse-face', at: 'handLeft', size: 110 },
    tea: { icon: 'bubble-tea', at: 'handLeft', size: 110, ...hidden },
    phone: { icon: 'draw:phone', at: 'handRight', size: 84, ...hidden },
  },
});
const scholar = person('scholar', {
  mood: 'happy',
  slots: {
    umbrella: { icon: 'umbrella', at: 'handLeft', size: 230, dy: -90 },
    tail: { icon: 'draw:furTail', color: 'orange', at: 'behind', size: 260, dx: 90, dy: 120, ...hidden },
  },
  acts: { at_win2: { motion: 'laugh', mood: 'joy', shows: ['tail'] } },
});
const monk = person('oldMan', {
  wears: 'scholar',
  color: 'gold',
  hair: 'none',
  mood: 'smug',
  slots: { bowl: { icon: 'draw:bowl', at: 'handLeft', size: 130 } },
});

export default eventScene({
  id: 26580,
  name: '两条蛇进城了',
  title: '帮两条蛇装成人',
  loses: { at: 1, seconds: 180 },
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    bai_talk: { at: [-110, 95], voice: 'woman' },
    qing_talk: { at: [115, 95], tail: 'right', voice: 'woman', mood: 'happy' },
    shu_talk: { at: [0, 130], voice: 'man' },
    fa_talk: { at: [0, 130], voice: 'oldMan' },
  },
  lines: {
    start: ['bai_talk', '妹妹，物业要来查房了'],
    scene2: ['bai_talk', '像人了，开门吧'],
    late: ['qing_talk', '敲门了，我尾巴还露着呢'],
    win: ['shu_talk', '两位别躲了，我是三楼的狐狸'],
    win2: ['shu_talk', '这栋楼里，没一个是人'],
    win3: ['qing_talk', '那我的老鼠还我'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '双击打开衣柜，拖动蓝裙子给白姐姐', says: ['bai_talk', '这裙子凉快，就是藏不住尾巴尖'] },
      { id: 2, tips: '双击打开衣柜，拖动牛仔裤给小青', says: ['qing_talk', '裤子咋有两个洞，我就一条'] },
      { id: 3, tips: '双击打开冰箱，拖动甜筒给白姐姐', says: ['bai_talk', '我没吐信子，我在舔甜筒'] },
      { id: 4, tips: '双击打开吊柜，拖动粉饼给小青', says: ['qing_talk', '扑了三盒，总算不绿了'] },
      { id: 5, tips: '拖动奶茶给小青', says: ['qing_talk', '珍珠挺像老鼠眼睛，我爱喝'] },
      { id: 6, tips: '左滑窗上挂着的蛇皮', says: ['bai_talk', '那是丝袜，超长款'] },
      { id: 7, tips: '双击打开冰箱，拖动鸟蛋到冰箱', says: ['qing_talk', '进去吧表弟，别孵出来'] },
      { id: 8, tips: '拖动雄黄酒到垃圾桶', says: ['bai_talk', '扔远点，我闻着就想现原形'] },
      { id: 9, tips: '上滑地上的被子，拖动手机给小青', says: ['qing_talk', '低头看手机，谁都像人'] },
      {
        id: 50,
        trap: true,
        needs: [1, 2, 3, 4, 5, 6, 7, 8, 9],
        errorTips: '您已游戏失败，两条蛇装成人之前不能开门',
        says: ['fa_talk', '两位，跟我回山上交房租'],
      },
    ]),
    ...chapter(2, [{ id: 14, tips: '双击打开大门', says: ['shu_talk', '物业查房，顺便躲个雨'] }]),
  ],
  vain: {
    bai: { shouji: ['bai_talk', '给妹妹吧，我还不会打字'], else: ['bai_talk', '你看我哪里不像人'] },
    qing: ['qing_talk', '我觉得我挺像的，就是有点绿'],
    dan: ['qing_talk', '轻点，里面有亲戚'],
    jiu: ['bai_talk', '别拿过来，我过敏'],
    tong: ['qing_talk', '我昨晚睡这，挺暖和'],
    yigui_kai: ['qing_talk', '剩下的我都蜕过皮了'],
    bingxiang_kai: ['qing_talk', '我的老鼠呢，谁给吃了'],
    diaogui_kai: ['bai_talk', '里面没了，就一盒粉'],
  },
  game: {
    scene1: group({
      room: picture(backdrop('livingRoom', 'evening')),
      before_6: touched(drawProp('snakeTail', { color: 'white' }), { at: [-290, 225], size: 150, angle: 60 }),
      men_kai: group(
        {
          door: picture(drawProp('door', { open: 1 }), { stands: [0, -215], size: [250, 430] }),
          after_14: figure(scholar, { at: [0, -225], scale: 0.62, hidden: true }),
          after_50: figure(monk, { at: [0, -225], scale: 0.62, hidden: true }),
        },
        hidden,
      ),
      men: touched('door', { stands: [0, -215], size: [220, 430] }),
      yigui_kai: picture(drawProp('wardrobe', { open: 1 }), { stands: [-280, -215], size: 215, hidden: true }),
      qunzi: carried('icon:dress', { at: [-320, -50], size: 92, hidden: true }),
      niuzai: carried('icon:jeans', { at: [-235, -50], size: 92, hidden: true }),
      yigui: touched('wardrobe', { stands: [-280, -215], size: 200 }),
      bingxiang_kai: picture(drawProp('fridge', { open: 1 }), { stands: [285, -215], size: 190, hidden: true }),
      binggun: carried('icon:soft-ice-cream', { at: [285, 20], size: 84, hidden: true }),
      bingxiang: touched('fridge', { stands: [285, -215], size: 160 }),
      diaogui_kai: picture(drawProp('cupboard', { open: 1 }), { at: [160, 300], size: 150, hidden: true }),
      fenbing: carried('compact', { at: [160, 300], size: 84, hidden: true }),
      diaogui: touched('cupboard', { at: [160, 300], size: 150 }),
    }),
    bai: figure(white, { at: [-125, GROUND], scale: 0.8 }),
    qing: figure(green, { at: [125, GROUND], scale: 0.8 }),
    tong: picture('bin', { stands: [315, -480], size: 110 }),
    dan: carried('icon:nest-with-eggs', { at: [-300, -420], size: 110 }),
    jiu: carried('wineJar', { at: [-190, -550], size: 100 }),
    naicha: carried('icon:bubble-tea', { at: [-60, -560], size: 90 }),
    shouji: carried('phone', { at: [140, -570], size: 64, reach: [90, 130], hidden: true }),
    beizi: touched(drawProp('quilt', { folded: 1 }), { at: [140, -570], size: 190 }),
    bingxiang_box: area([170, 400], { at: [285, 0], hidden: true }),
  },
});
