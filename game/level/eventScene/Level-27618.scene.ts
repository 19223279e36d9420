// Ten nails are wet, and for an hour she can't touch anything. So somebody does everything for her. Then there are her toes.

import { line, shape } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, shape as outline, picture, window } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const keeps = (mood: 'happy' | 'joy' | 'love' | 'smug') => ({ motion: 'haunt' as const, mood });

/** Crumpled, for a nose. */
const tissue = drawing(
  () =>
    shape('-40,-22 -14,-34 6,-24 30,-34 42,-8 32,24 6,34 -26,28 -44,8', '#ffffff') +
    line('-18,-14 -4,4 -14,20', '#cfd6e4', 4) +
    line('14,-12 18,10', '#cfd6e4', 4),
);
const girl = person('beauty', {
  wears: 'pyjamas',
  color: 'pink',
  shoes: 'none',
  mood: 'worried',
  idle: 'waits',
  slots: {
    nails: { look: 'longNails', color: 'red' },
    full: { look: 'puffyCheeks', ...hidden },
    spoon: { icon: 'spoon', at: 'face', size: 70, dx: 34, dy: 48, ...hidden },
    wet: { look: 'wet', ...hidden },
    quilt: { look: 'blanket', ...hidden },
    fluff: { icon: 'feather', at: 'handRight', size: 70, ...hidden },
    down: { icon: 'feather', at: 'handLeft', size: 70, ...hidden },
    can: { icon: 'draw:can', at: 'handRight', size: 80, ...hidden },
    phone: { icon: drawProp('phone', { on: 1 }), at: 'handRight', size: 90, ...hidden },
    tissue: { icon: tissue, at: 'face', size: 30, dx: -8, dy: 20, ...hidden },
  },
  acts: {
    waits: { motion: 'haunt' },
    at_1: { ...keeps('joy'), shows: ['full', 'spoon'] },
    at_2: { ...keeps('happy'), hides: ['full'] },
    once_3: { ...keeps('shocked' as 'joy'), seconds: 2.5, loop: false, hides: ['full'], shows: ['tissue'] },
    at_4: { ...keeps('love'), hides: ['full'] },
    at_5: { ...keeps('happy'), hides: ['full'] },
    at_6: { ...keeps('love'), hides: ['full'] },
    at_wish_7: { motion: 'shake', mood: 'worried', hides: ['full'] },
    at_7: { motion: 'dance', mood: 'joy', hides: ['full'] },
    at_8: { ...keeps('smug'), hides: ['full'] },
    at_9: { motion: 'cry', mood: 'cry', hides: ['full'], shows: ['wet'] },
    at_10: { motion: 'shake', mood: 'shocked', hides: ['full'], shows: ['quilt', 'fluff', 'down'] },
    at_13: { motion: 'shake', mood: 'cry', hides: ['full'], shows: ['can'] },
    at_14: { motion: 'shake', mood: 'angry', hides: ['full', 'nails'], shows: ['phone'] },
    at_win: { motion: 'clap', mood: 'joy', hides: ['full'] },
    at_win2: { motion: 'point', mood: 'shocked', hides: ['full'] },
    at_win3: { motion: 'point', mood: 'wink', hides: ['full'] },
  },
});
const husband = person('man', { wears: 'casual', color: 'teal', mood: 'worried', acts: { at_win4: 'sneak' } });

const neighbour = person('oldMan', {
  wears: 'tshirt',
  color: 'green',
  mood: 'joy',
  slots: { nails: { look: 'longNails', color: 'red' } },
  acts: { animation: 'wave' },
});

/** Her arms are spread, and what lies below them isn't hers. */
const OUTLINE = outline(
  [-95, 530],
  [95, 530],
  [95, 390],
  [190, 390],
  [190, 230],
  [65, 230],
  [65, 40],
  [-65, 40],
  [-65, 230],
  [-190, 230],
  [-190, 390],
  [-95, 390],
);
const FRIDGE = { stands: [-290, -330], size: 190 } as const;
const WARDROBE = { stands: [265, -330], size: 230 } as const;

export default eventScene({
  id: 27618,
  name: '照顾她别帮倒忙',
  title: '照顾她到指甲油干',
  loses: { at: 1, back: 'mistake', seconds: 300, offer: '点击复活按钮复活到错误操作前' },
  levelType: '动脑',
  wishesFirst: true,
  view: { at: [0, -90], width: 740 },
  bubbles: {
    nv_talk: { at: [30, 90] },
    nan_talk: { at: [250, 90], tail: 'right' },
  },
  lines: {
    start: ['nv_talk', '刚涂好指甲油，我啥也不能碰'],
    start2: ['nv_talk', '这一小时，你就是我的手'],
    wish_1: ['nv_talk', '饿了，可瓶子罐子我都拿不了'],
    wish_2: ['nv_talk', '对面冲我招手，我又不能招回去'],
    wish_3: ['nv_talk', '鼻子里有东西，正往下走'],
    wish_4: ['nv_talk', '想追剧，可屏幕我一摸就花'],
    wish_5: ['nv_talk', '吹了半天指甲，腮帮子都酸了'],
    wish_6: ['nv_talk', '手得干着，脸干得直掉渣'],
    wish_7: ['nv_talk', '空调吹得直抖，可我沾不得一根毛'],
    wish_8: ['nv_talk', '地上那身衣服，看得我手痒'],
    late: ['nv_talk', '没忍住挠了一下，全花了'],
    win: ['nv_talk', '干了干了，我又有手了'],
    win2: ['nv_talk', '对面没招手，他也在晾指甲'],
    win3: ['nv_talk', '来，接着涂脚指甲'],
    win4: ['nan_talk', '老婆，我突然想加班'],
  },
  sounds: { rattles: { sound: 'knock' }, '7': { sound: 'star' } },
  steps: [
    { id: 1, tips: '点击打开冰箱，|拖动米饭给女孩', says: ['nv_talk', '啊，再来一口，勺子拿稳'] },
    { id: 2, tips: '左滑窗帘', says: ['nv_talk', '他可算不招了，憋得我手痒'] },
    { id: 3, tips: '拖动纸巾给女孩', says: ['nv_talk', '左边鼻孔，对，用点力'] },
    { id: 4, tips: '双击电脑', says: ['nv_talk', '下一集，下一集，再下一集'] },
    { id: 5, tips: '点击空调', says: ['nv_talk', '凉快，它肺活量比我大'] },
    { id: 6, tips: '双击加湿器', says: ['nv_talk', '手要干，脸不能干'] },
    { id: 7, tips: '长按留声机', says: ['nv_talk', '跳跳就热乎了，趁脚还空着'] },
    { id: 8, tips: '长按打开衣柜，|拖动衣服到衣柜', says: ['nv_talk', '这身衣服，终于不用我叠了'] },
    {
      id: 9,
      trap: true,
      errorTips: '游戏已失败，水不能给女孩，您可复活保存进度',
      says: ['nv_talk', '洒了，十个指甲一起哭'],
      next: ['nv_talk', '别愣着，从头涂'],
    },
    {
      id: 10,
      trap: true,
      errorTips: '游戏已失败，被子不能给女孩，您可复活保存进度',
      says: ['nv_talk', '粘了一手毛，我成猫了'],
      next: ['nv_talk', '揭不下来，连被子一起洗吧'],
    },
    {
      id: 13,
      trap: true,
      errorTips: '游戏已失败，可乐不能给女孩，您可复活保存进度',
      says: ['nv_talk', '可乐开了，指甲也开了'],
      next: ['nv_talk', '黏住了，罐子归我了'],
    },
    {
      id: 14,
      trap: true,
      errorTips: '游戏已失败，手机不能给女孩，您可复活保存进度',
      says: ['nv_talk', '指纹解锁成功，指甲油没了'],
      next: ['nv_talk', '它还说，请再按一次'],
    },
  ],
  vain: {
    kele: ['nv_talk', '可乐先别开，一喷全花了'],
    shuibei: ['nv_talk', '水拿远点，一洒就白涂了'],
    beizi: ['nv_talk', '被子掉毛，沾上就揭不下来'],
    shouji: ['nv_talk', '手机先不摸，指纹会留在甲上'],
    brought: ['nv_talk', '放那儿干啥，我人在这呢'],
    lengfeng: ['nv_talk', '别关，指甲还没吹干呢'],
    guimen: { yifu: ['nv_talk', '柜门紧，先按住它，开了再放'] },
    nv_box: {
      yifu: ['nv_talk', '袖子一蹭就完，先收起来吧'],
      else: ['nv_talk', '别碰我手，碰一下赔十个指甲'],
    },
  },
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [225, 190], size: 220 }),
    duimian: window([156, 156], { linju: figure(neighbour, { at: [-30, -150], scale: 0.4 }) }, { at: [225, 190] }),
    chuangkuang: picture('windowFrame', { at: [225, 190], size: 239 }),
    before_2: picture(drawProp('curtains', { open: 1 }), { at: [225, 190], size: 290 }),
    after_2: group({ before_win2: picture('curtains', { at: [225, 190], size: 290 }) }, hidden),
    after_win2: picture(drawProp('curtains', { open: 1 }), { at: [225, 190], size: 290, ...hidden }),
    chuanglian: touched([280, 260], { at: [225, 190] }),
    before_5: picture('airConditioner', { at: [-225, 262], size: 230 }),
    after_5: group(
      { lengfeng: picture(drawProp('airConditioner', { on: 1 }), { at: [-225, 262], size: 230 }) },
      hidden,
    ),
    kongntiao_off: touched([240, 110], { at: [-225, 262] }),
    bingxiang_open: picture(drawProp('fridge', { open: 1, inside: [] }), {
      ...FRIDGE,
      ...hidden,
    }),
    mifan: carried('rice', { at: [-290, -150], size: 84, ...hidden }),
    kele: carried('can', { at: [-254, -246], size: 56, reach: [62, 82], ...hidden }),
    bingxiang_box: touched('fridge', FRIDGE),
    gui2: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, ...hidden }),
    after_8: picture(outfit('hoodie'), { at: [265, -165], size: 110, ...hidden }),
    guimen: touched('wardrobe', WARDROBE),
    gui_box: area([220, 330], { at: [265, -160], ...hidden }),
    nv: figure(girl, { at: [0, -470], scale: 0.95, has: [OUTLINE] }),
    nv_box: area([270, 560], { at: [0, -200] }),
    desk: picture('nightstand', { stands: [-170, -500], size: 170 }),
    diannao: picture('laptop', { stands: [-170, -375], size: 160 }),
    after_4: picture(drawProp('laptop', { on: 1 }), { stands: [-170, -375], size: 160, ...hidden }),
    diannao_screen: touched([160, 120], { at: [-170, -325] }),
    before_6: picture('humidifier', { stands: [-310, -500], size: 100 }),
    after_6: picture(drawProp('humidifier', { on: 1 }), { stands: [-310, -500], size: 100, ...hidden }),
    jiasiqi: touched([100, 130], { at: [-310, -440] }),
    liushengji_box: touched('gramophone', { stands: [170, -500], size: 130 }),
    after_7: picture('notes', { at: [200, -350], size: 110, ...hidden }),
    yifu: carried(outfit('hoodie'), { at: [310, -470], size: 130 }),
    paper: carried('icon:roll-of-paper', { at: [-300, -595], size: 100 }),
    shuibei: carried('waterBottle', { at: [-150, -595], size: 60, reach: [96, 110] }),
    beizi: carried(drawProp('quilt', { folded: 1 }), { at: [10, -595], size: 150 }),
    shouji: carried(drawProp('phone', { on: 1 }), { at: [165, -595], size: 66, reach: [100, 110] }),
    after_win4: group(
      {
        ting: picture(backdrop('livingRoom', 'evening')),
        jiao: figure(girl, { at: [-60, -470], scale: 1.05, starts: 'at_win3' }),
        nan: figure(husband, { at: [240, -470] }),
      },
      hidden,
    ),
  },
});
