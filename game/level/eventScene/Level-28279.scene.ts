// Something smells in the office, and all look at her. She covers it up in ten ways. The worst was to blame
// the shop downstairs: it is the boss's, and the smell is in his briefcase.

import { dot, line, oval, pair, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, cover, figure, picture, shadowless } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const NOT_ME = ['nv_talk', '真不是我，我连水都没喝'] as const;

/** In the window: what it sucks out goes upstairs. */
const exhaust = (isOn: boolean) =>
  drawing(
    () =>
      rect(0, 0, 120, 120, '#8d86a3', 12) +
      dot(60, 60, 50, '#3d3560') +
      pair(s => oval(60 + s * 24, 60, 23, 14, '#d5d3df') + oval(60, 60 + s * 24, 14, 23, '#d5d3df')) +
      (isOn ? dot(60, 60, 48, '#bfe3f7', 'opacity=".45"') : '') +
      dot(60, 60, 10, '#8d86a3'),
    () => ({ x: 0, y: 0, width: 120, height: 120 }),
  );

/** Opened today, one floor below. */
const advert = drawing(
  () =>
    rect(0, 0, 130, 150, '#ffd23d', 10) +
    rect(8, 8, 114, 134, '#fff3c4', 6) +
    [0, 1, 2].map(i => rect(24 + i * 30, 34 + (i % 2) * 12, 26, 24, '#7a8a5a', 4)).join('') +
    [0, 1, 2].map(i => line(`${34 + i * 30},28 ${28 + i * 30},20 ${38 + i * 30},12`, '#8fbf4a', 4)).join('') +
    rect(20, 84, 90, 12, '#e5405c', 4) +
    rect(32, 106, 66, 12, '#e5405c', 4),
  () => ({ x: 0, y: 0, width: 130, height: 150 }),
);

/** Flies tell it from a bush. */
const smell = shadowless(collage(['stinkCloud', 0, 0, 170], ['stink', 10, 95, 120]));

export default eventScene({
  id: 28279,
  name: '谁在办公室放屁',
  title: '帮她把味道盖过去',
  loses: { at: 1, back: 'mistake', seconds: 300 },
  levelType: '动脑',
  wishesFirst: true,
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nv_talk: { at: [25, 130] },
    nan_talk: { at: [235, 105], tail: 'right' },
    xiaohai_talk: { at: [-235, -60] },
  },
  lines: {
    start: ['nan_talk', '什么味'],
    start2: ['nv_talk', '不是我呀，可他们都怪我'],
    wish_2: ['nv_talk', '谁手里有又大又平的，借我扇扇'],
    wish_3: ['nv_talk', '抽风机跟我手机一样，早没电了'],
    wish_5: ['nv_talk', '要是能赖给楼下就好了'],
    wish_6: ['xiaohai_talk', '好臭，下场雪盖住它吧'],
    wish_7: ['nv_talk', '要是谁也看不见谁就好了'],
    wish_8: ['nv_talk', '我得装得像个受害者'],
    wish_9: ['nv_talk', '味道沉底了，踩着都黏脚'],
    wish_10: ['nv_talk', '要不先从我开始，不喘气'],
    late: ['nan_talk', '开窗吧，大家先下班'],
    win: ['nan_talk', '谢谢你帮我打广告，楼下那店我开的'],
    win2: ['nan_talk', '包里还有十盒，给大家分分'],
    win3: ['nv_talk', '早知道，就说是我放的'],
  },
  steps: [
    { id: 1, tips: '双击打开女人的包，|拖动香水给女人', says: ['nv_talk', '喷多了，现在是玫瑰味的臭'] },
    {
      id: 2,
      tips: '拖动老板的公文包给女人',
      says: [
        ['nv_talk', '借我扇扇，咋越扇越臭'],
        ['nan_talk', '轻点扇，包里有汤'],
      ],
    },
    { id: 3, tips: '拖动女人手里的充电宝到风扇', says: ['nv_talk', '抽走了，楼上开始问了'] },
    { id: 4, tips: '拖动花给女人', says: ['nv_talk', '花闻了一下，说想回花店'] },
    { id: 5, tips: '拖动臭豆腐广告给女人', says: ['nv_talk', '是它，楼下臭豆腐今天开业'] },
    { id: 6, tips: '拖动灭火器给小孩', says: ['xiaohai_talk', '哇，下雪了，还是臭的'] },
    { id: 7, tips: '右滑电灯开关', says: ['nv_talk', '黑了就不知道是谁了'] },
    { id: 8, tips: '拖动老板口袋里的手帕给女人', says: ['nv_talk', '捂上鼻子，我也是受害者'] },
    { id: 9, tips: '拖动拖把给女人', says: ['nv_talk', '拖一拖，味道更均匀了'] },
    { id: 10, tips: '长按女人，让她憋气', says: ['nv_talk', '都别呼吸，谁先吸谁输'] },
    {
      id: 11,
      trap: true,
      errorTips: '您已游戏失败，不能拖动小孩的耳机给老板',
      says: ['xiaohai_talk', '刚才噗的一声，是谁呀'],
    },
  ],
  vain: {
    miehuoqi: ['xiaohai_talk', '往我头上下，我要堆雪人'],
    nan: ['nan_talk', '找我干嘛，我是老板'],
    xiaohai: ['xiaohai_talk', '我在听歌，别叫我'],
    diannao: ['nv_talk', '上网查了，没说咋办'],
    nv: {
      erji: ['nv_talk', '戴上它，味道又不会小点'],
      else: [NOT_ME, ['nv_talk', '要不我先憋一口气']],
    },
    after_10: { nv: NOT_ME },
    qi: ['nan_talk', '这团绿的咋还跟着我'],
    before_3: { choufengji_box: ['nv_talk', '它转不动，插座又够不着'] },
    fan_on: ['nv_talk', '吹吧，吹到隔壁公司去'],
    baobao_open: ['nv_talk', '包里没别的了，就一瓶香水'],
  },
  sounds: { smells: { sound: 'smoke' }, foam: { sound: 'smoke' }, off: { sound: 'click' } },
  game: {
    office: picture(backdrop('office')),
    choufengji_box: picture(exhaust(false), { at: [-205, 245], size: 120 }),
    fan_on: picture(exhaust(true), { at: [-205, 245], size: 120, ...hidden }),
    after_7: picture('lightSwitch', { at: [-320, 130], size: 84, ...hidden }),
    deng_box: touched(drawProp('lightSwitch', { on: 1 }), { at: [-320, 130], size: 84 }),
    diannao: picture('computer', { stands: [-262, -78], size: 96 }),
    shujia: picture('bookshelf', { stands: [255, -190], size: [200, 400] }),
    qi: picture(smell, {
      at: [130, -195],
      size: 190,
      opacity: 215,
      has: [component('NodeAnimation', { motion: 'float', size: 10 })],
    }),
    nan: figure(
      person('boss', {
        mood: 'angry',
        slots: {
          gongwenbao: { icon: 'briefcase', at: 'handRight', size: 105 },
          shoupa: { icon: 'draw:handkerchief', at: 'chest', size: 60, dx: 30 },
          erji: { look: 'headphones', ...hidden },
        },
        acts: { shy: { motion: 'idle', mood: 'shy' } },
      }),
      { at: [232, -390], scale: 0.88 },
    ),
    gongwenbao_s: carried(undefined, { at: [312, -230], size: [90, 110] }),
    shoupa: carried(undefined, { at: [252, -130], size: [90, 80] }),
    nv: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        color: 'teal',
        mood: 'worried',
        slots: {
          cheeks: { look: 'puffyCheeks', ...hidden },
          chongdianbao: { icon: 'draw:powerBank', at: 'handLeft', size: 90 },
          pa: { icon: 'draw:handkerchief', at: 'face', size: 70, dy: 34, ...hidden },
        },
        acts: {
          holds: { motion: 'still', mood: 'shocked', shows: ['cheeks'] },
          reels: { motion: 'scared', mood: 'dizzy' },
        },
      }),
      { at: [10, -420], scale: 0.98 },
    ),
    nv_top_box: touched([150, 170], { at: [10, 40] }),
    nv_box: area([200, 500], { at: [10, -160] }),
    xiaohai: figure(
      person('boy', {
        mood: 'happy',
        slots: { erji: { look: 'headphones', color: 'red' } },
        acts: { points: { motion: 'point', mood: 'shocked' }, reels: { motion: 'pinchNose', mood: 'dizzy' } },
      }),
      { at: [-245, -420], scale: 0.85 },
    ),
    after_win2: picture(drawProp('tofu', { stinky: 1 }), { at: [50, -590], size: 104, ...hidden }),
    after_6: picture('foam', { at: [-245, -95], size: 130, ...hidden }),
    erji: carried(undefined, { at: [-245, -170], size: [140, 90] }),
    baobao_open: picture('icon:handbag', { at: [-120, -560], size: 120, angle: 24, ...hidden }),
    xiangshui: carried('perfume', { at: [-120, -520], size: 84, ...hidden }),
    nv_baobao_box: touched('icon:handbag', { at: [-120, -560], size: 120 }),
    chongdianbao: carried(undefined, { at: [-75, -200], size: [96, 110] }),
    hua: carried('icon:bouquet', { at: [-215, -600], size: 96 }),
    ad: carried(advert, { at: [-10, -590], size: 110 }),
    miehuoqi: carried('icon:fire-extinguisher', { at: [125, -585], size: 110 }),
    tuoba: carried('mop', { at: [260, -575], size: 110 }),
    hei: cover({ hidden: true, opacity: 190, z: 200 }),
  },
});
