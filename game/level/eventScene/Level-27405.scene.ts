// A girl comes home and finds herself there, nine times. None of them
// is her, and she regrets it when they are gone: tomorrow is Monday.

import { dot } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inRows } from './lineup.scene.ts';

const same = { wears: 'sundress', color: 'red', hair: 'long', hairColor: 'black' } as const;
const leaves = { motion: 'float', mood: 'sad' } as const;
const hidden = { hidden: true } as const;
/** In a wall. */
const hole = drawing(() => dot(0, 0, 60, '#a58f9c') + dot(3, 4, 52, '#3a2a40'));

/** She stands apart, beside the curtain. */
const w1 = { at: [300, -215], scale: 0.58 } as const;
const [w2, w3, w4, w5, w6, w7, w8, w9] = inRows([3, 5], [-205, 0.5], [-375, 0.56], 560).map(
  ({ at: [x, y], scale }) => ({ at: [x + 75, y] as const, scale }),
);

export default eventScene({
  id: 27405,
  name: '九个她谁是诡',
  title: '家里有九个我，找出诡',
  loses: { at: 1, seconds: 180 },
  levelType: '真假',
  view: { at: [0, 0], width: 740 },
  messageAt: [0, -522],
  teller: 'ghost',
  bubbles: { nv_talk: { at: [-225, 265], voice: 'girl' } },
  lines: {
    start: ['nv_talk', '我下楼拿个快递，多了九个我'],
    start2: ['', '我不是诡，我是本地人'],
    start3: ['nv_talk', '报警也分不清，只能听谁说漏嘴'],
    wish_1: ['', '三百年了，也没人来接我'],
    wish_2: ['', '论辈分，你们都得喊我奶奶'],
    wish_4: ['', '别开风扇，我头发是搁上去的'],
    wish_5: ['', '我多美呀，就是自己没见过'],
    wish_6: ['', '三百年没开饭，锅巴也行'],
    wish_7: ['', '谁也别脱鞋，我闻了会散'],
    wish_8: ['', '别喊我，我一答应就没影了'],
    lift_phone: ['nv_talk', '警察分得清哪个是我吗'],
    lift_shizijia: ['', '洋节也过呀，礼物呢'],
    lift_chuizi: ['nv_talk', '别往脸上砸，那可是我的脸'],
    wish_3: ['', '快到点了，我该回去播出了'],
    wish_9: ['', '墙里那个，千万别拿出来'],
    late: ['nv_talk', '天都黑了，这么多我，一张床'],
    win: ['nv_talk', '咦，一个都不剩了'],
    win2: ['nv_talk', '完了，明天周一，谁替我上班'],
  },
  steps: [
    { id: 1, gone: true, tips: '右滑窗帘，|拖动吸血鬼给她们', says: ['', '三百年了，你咋才来接我'] },
    { id: 2, gone: true, tips: '下滑打开柜子，|拖动族谱给她们', says: ['', '第一页第一个，那是我'] },
    { id: 3, gone: true, tips: '双击打开电视，|拖动电视给她们', says: ['', '到点了，我得回去播出'] },
    { id: 4, gone: true, tips: '拖动吸尘器给她们', says: ['', '小点风，我头发还在外面'] },
    { id: 5, gone: true, tips: '拖动镜子给她们', says: ['', '镜子里没我，省了多少面膜'] },
    { id: 6, gone: true, tips: '拖动平底锅给她们', says: ['', '锅都来了，饭呢，饿三百年了'] },
    { id: 7, gone: true, tips: '拖动长袜给她们', says: ['', '我三百年没喘气了，还闻得见'] },
    { id: 8, gone: true, tips: '拖动葫芦给她们', says: ['', '谁喊我，哎，我在呢'] },
    { id: 9, gone: true, tips: '拖动锤子到墙缝，|拖动桃木剑给她们', says: ['', '桃木剑拿远点，桃罐头留下'] },
    {
      id: 10,
      trap: true,
      errorTips: '您已游戏失败，不能拖动手机给她们',
      says: ['nv_talk', '警察说长一样的，全部带走'],
    },
    {
      id: 12,
      trap: true,
      errorTips: '您已游戏失败，不能拖动十字架给她们',
      says: ['', '过圣诞呀，那我们全留下'],
    },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动锤子给她们', says: ['nv_talk', '哎哟，她们没事，我头疼'] },
  ],
  sounds: { hammer: { sound: 'hammer' } },
  vain: {
    w1: 'wish_1',
    w2: 'wish_2',
    w3: 'wish_3',
    w4: 'wish_4',
    w5: 'wish_5',
    w6: 'wish_6',
    w7: 'wish_7',
    w8: 'wish_8',
    w9: ['', '我没怕，就是一见桃树腿软'],
    weiren: {
      else: [
        ['', '我不是诡'],
        ['', '她才是，我就长得白'],
      ],
    },
    nv: ['nv_talk', '别试我，我有身份证'],
    door: ['nv_talk', '门口是我，里面也全是我'],
    liefeng: ['nv_talk', '墙里好像有东西，得砸开'],
    chuanglian: ['nv_talk', '窗帘后面咋有人叹气'],
    chuanglian_open: ['nv_talk', '窗帘后面还住着一个'],
    after_1: { chuanglian_open: ['nv_talk', '窗帘后面没人了，我数过'] },
    guizi_box: ['nv_talk', '柜子里收着老家的族谱'],
    dianshiji_box: ['nv_talk', '电视关着，里面咋有人哼歌'],
    guizi: ['nv_talk', '族谱上咋没有我'],
  },
  game: {
    room: picture(backdrop('room', 'evening')),
    door: picture('door', { stands: [-270, -200], size: [230, 480] }),
    nv: figure(
      person('woman', {
        ...same,
        mood: 'shocked',
        slots: {
          parcel: { icon: 'package', at: 'handRight', size: 110 },
          socks: { icon: 'draw:stockings', at: 'feet', size: 122, dx: 6, dy: 26 },
          phone: { icon: 'draw:phone', at: 'handRight', size: 80, ...hidden },
          cross: { icon: 'draw:cross', at: 'handRight', size: 110, ...hidden },
          hammer: { icon: 'hammer', at: 'handRight', size: 110, ...hidden },
        },
        acts: { hurt: { motion: 'shake', mood: 'dizzy' } },
      }),
      {
        at: [-275, -190],
        scale: 0.82,
      },
    ),
    guizi: picture(drawProp('cupboard', { open: 1, inside: [] }), { at: [-20, 215], size: [150, 180], hidden: true }),
    zupu: carried('icon:scroll', { at: [-20, 205], size: 104, hidden: true }),
    guizi_box: touched('cupboard', { at: [-20, 215], size: [150, 180] }),
    liefeng: picture('crack', { at: [130, 190], size: 110 }),
    dadong: picture(hole, { at: [130, 190], size: 120, hidden: true }),
    mujian: carried('peachSword', { at: [130, 190], size: 120, hidden: true }),
    chuang: picture(drawProp('window', { night: 1, moonless: 1 }), { at: [290, 85], size: [130, 200] }),
    chuanglian_open: picture(drawProp('curtains', { open: 1 }), { at: [290, 65], size: [170, 340] }),
    xixuegui: carried(
      undefined,
      { at: [290, 25], size: [120, 250], hidden: true },
      {
        look: figure(person('vampire', { mood: 'love' }), { at: [0, -140], scale: 0.52 }),
      },
    ),
    chuanglian: touched('curtains', { at: [290, 65], size: [170, 340] }),
    weiren: group({
      w1: figure(
        person('woman', {
          ...same,
          slots: { kiss: { look: 'kissMark' }, bride: { look: 'longVeil', ...hidden } },
          acts: { found: { motion: 'hug', mood: 'love', shows: ['bride'] }, leaves },
        }),
        w1,
      ),
      w2: figure(
        person('woman', {
          ...same,
          slots: { old: { look: 'wrinkles' }, tree: { icon: 'scroll', at: 'handRight', size: 120, ...hidden } },
          acts: { found: { motion: 'point', mood: 'smug', shows: ['tree'] }, leaves },
        }),
        w2,
      ),
      w3: figure(
        person('woman', {
          ...same,
          slots: {
            screen: { icon: 'draw:television', at: 'chest', size: 230, ...hidden },
            ghost: { icon: 'ghost', at: 'chest', size: 96, ...hidden },
          },
          acts: { found: { motion: 'haunt', mood: 'evil', shows: ['screen', 'ghost'] }, leaves },
        }),
        w3,
      ),
      w4: figure(
        person('woman', {
          ...same,
          slots: {
            blown: { hair: 'messy', color: 'black', ...hidden },
            vacuum: { icon: 'draw:vacuum', at: 'beside', size: 150, ...hidden },
          },
          acts: { found: { motion: 'shake', mood: 'dizzy', shows: ['blown', 'vacuum'], hides: ['hair'] }, leaves },
        }),
        w4,
      ),
      w5: figure(
        person('woman', {
          ...same,
          slots: { leaf: { look: 'leafOnTeeth' }, glass: { icon: 'mirror', at: 'handLeft', size: 130, ...hidden } },
          acts: { found: { motion: 'idle', mood: 'shocked', shows: ['glass'] }, leaves },
        }),
        w5,
      ),
      w6: figure(
        person('woman', {
          ...same,
          mood: 'hungry',
          slots: { pan: { icon: 'draw:pan', at: 'handRight', size: 130, ...hidden } },
          acts: { found: { motion: 'eat', mood: 'hungry', shows: ['pan'] }, leaves },
        }),
        w6,
      ),
      w7: figure(
        person('woman', {
          ...same,
          mood: 'sick',
          slots: { socks: { icon: 'draw:stockings', at: 'handRight', size: 130, ...hidden } },
          acts: { found: { motion: 'eat', mood: 'sick', shows: ['socks'], hides: ['shoes'] }, leaves },
        }),
        w7,
      ),
      w8: figure(
        person('woman', {
          ...same,
          slots: { gourd: { icon: 'draw:gourd', at: 'feet', size: 190, ...hidden } },
          acts: { found: { motion: 'wave', mood: 'happy', shows: ['gourd'] }, leaves },
        }),
        w8,
      ),
      w9: figure(
        person('woman', {
          ...same,
          mood: 'worried',
          slots: {
            sweat: { look: 'sweat', ...hidden },
            sword: { icon: 'draw:peachSword', at: 'beside', size: 150, ...hidden },
          },
          acts: { found: { motion: 'scared', mood: 'sick', shows: ['sweat', 'sword'] }, leaves },
        }),
        w9,
      ),
    }),
    shuaigui: figure(person('vampire', { acts: { animation: { motion: 'hug', mood: 'love' } } }), {
      at: [170, -395],
      scale: w1.scale * 1.3,
      ...hidden,
    }),
    /** The end that the phone, the hammer or the cross brings. */
    fail_anim: group(
      {
        after_10: figure(person('policeman', { mood: 'angry', acts: { animation: 'point' } }), {
          at: [70, -440],
          scale: 0.8,
          ...hidden,
        }),
        after_11: picture('icon:collision', { at: [-200, 140], size: 120, ...hidden }),
        after_12: picture('icon:christmas-tree', { stands: [70, -440], size: 280, ...hidden }),
      },
      hidden,
    ),
    weiren_box: area([570, 410], { at: [85, -165], through: true }),
    dianshiji: group(
      {
        move: area([0, 0]),
        off: picture('television', { size: 150 }),
        dianshiliang: picture('icon:ghost', { at: [0, 8], size: 64, hidden: true }),
      },
      { at: [-265, -446], size: [150, 110] },
    ),
    dianshiji_box: touched([160, 130], { at: [-265, -446] }),
    jingzi: carried('icon:mirror', { at: [-110, -446], size: 104 }),
    guopan: carried('pan', { at: [20, -446], size: 140, reach: [140, 90] }),
    siwa: carried(undefined, { at: [-275, -165], size: [130, 110] }),
    hulu: carried('gourd', { at: [295, -446], size: 110 }),
    xicengqi: carried('vacuum', { at: [-270, -602], size: 130 }),
    chuizi: carried('icon:hammer', { at: [-110, -602], size: 100 }),
    shizijia: carried('cross', { at: [30, -598], size: 92 }),
    phone: carried('phone', { at: [165, -602], size: 64, reach: [90, 120] }),
  },
});
