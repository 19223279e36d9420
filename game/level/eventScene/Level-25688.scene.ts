// Grandmother wraps dumplings with whatever she is handed, one for each in the family. She herself has ordered noodles.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const dumpling = (i: number) => carried('zongzi', { at: [(i - 3.5) * 88, 0], size: 84, hidden: true });

const DUMPLINGS = [1, 2, 3, 4, 5, 6, 7, 8].map(i => `zongzi${i}`);

/** Meat hangs on it. */
const string = drawing(
  () => line('0,0 0,60', '#c99a5b', 6),
  () => ({ x: -3, y: 0, width: 6, height: 60 }),
);
const CUPBOARD = { stands: [280, -262], size: [190, 440] } as const;

export default eventScene({
  id: 25688,
  name: '奶奶的黑暗粽子',
  title: '帮奶奶包九种粽子',
  loses: { at: 1, seconds: 150 },
  levelType: '动脑',
  view: { at: [0, -70], width: 740 },
  bubbles: {
    nainai_talk: { at: [15, 180] },
    nvhai_talk: { at: [-230, 0] },
  },
  lines: {
    start: ['nainai_talk', '正经馅我不包，太嫩的一煮就散'],
    wish_1: ['nainai_talk', '二姨要那种，一半人闻了就跑的'],
    wish_2: ['nainai_talk', '三叔那个，得在房梁上挂半年'],
    wish_3: ['nainai_talk', '爷爷半夜看球，得给他补补'],
    wish_4: ['nainai_talk', '孙女不爱吃粽子，就爱吸溜'],
    wish_5: ['nainai_talk', '舅舅那个，洗八遍还有味'],
    wish_6: ['nainai_talk', '姑姑减肥，来个难吃的'],
    lift_doufu_w: ['nainai_talk', '太嫩，下锅就散，得先学点坏'],
    wish_8: ['nvhai_talk', '爸爸说，越臭他越爱吃'],
    wish_9: ['nvhai_talk', '我要最甜的，墙上那么甜'],
    more: ['nainai_talk', '怪馅没了，还差一个，包啥呢'],
    late: ['nainai_talk', '节都过完了，明年再包吧'],
    win: ['nvhai_talk', '奶奶，你咋不吃'],
    win2: ['nainai_talk', '你们吃，我点了牛肉面'],
  },
  steps: [
    { id: 1, tips: '拖动香菜给奶奶', says: ['nainai_talk', '爱吃的抢，不爱吃的跑'] },
    { id: 2, tips: '拖动腊肉给奶奶', says: ['nainai_talk', '这个正常，凑个数'] },
    { id: 3, tips: '双击打开柜门，|拖动枸杞给奶奶', says: ['nainai_talk', '多放一把，加时赛他也顶得住'] },
    { id: 4, tips: '拖动女孩手里的奶茶给奶奶', says: ['nainai_talk', '珍珠当糯米，黏得正好'] },
    { id: 5, tips: '拖动肥肠给奶奶', says: ['nainai_talk', '肥肠的香，别问为啥香'] },
    { id: 6, tips: '拖动苦瓜给奶奶', says: ['nainai_talk', '先苦后甜，甜的在下一个里'] },
    { id: 8, tips: '拖动豆腐到木桶，|拖动臭豆腐给奶奶', says: ['nainai_talk', '够臭，这下煮不散了'] },
    { id: 9, tips: '拖动墙上的海报给奶奶', says: ['nainai_talk', '你说她甜，那就是甜粽'] },
    { id: 7, tips: '拖动包好的粽子给奶奶', says: ['nainai_talk', '粽子包粽子，吃一个顶俩'] },
    {
      id: 10,
      trap: true,
      errorTips: '您已游戏失败，不能拖动嫩豆腐给奶奶',
      says: ['nainai_talk', '看吧，粽子变豆花了'],
    },
  ],
  vain: {
    huasheng: ['nainai_talk', '花生留着，我看戏的时候嗑'],
    lizi: ['nainai_talk', '栗子的？超市都有，哪用我包'],
    hongdou: ['nainai_talk', '豆沙的太老实，没人记得住'],
    jidan: ['nainai_talk', '蛋黄的？那是隔壁正经人家'],
    mifan: ['nainai_talk', '白米谁不会包，我要惊喜'],
    nvhai: {
      ...Object.fromEntries(DUMPLINGS.map(name => [name, ['nvhai_talk', '里头包了啥，我都看见了'] as const])),
      else: ['nvhai_talk', '我不会包，我会吃'],
    },
    nainai: { brought: ['nainai_talk', '等一下，手里这个还没包完'], else: ['nainai_talk', '别包我，拿馅来'] },
    door_open: ['nainai_talk', '柜子包不下，也不好煮'],
    mutong_box: ['nainai_talk', '那桶泡过臭豆腐，别伸手'],
  },
  sounds: { splash: { sound: 'splash' } },
  game: {
    kitchen: picture(backdrop('kitchen')),
    idom: carried('poster', { at: [-185, 265], size: 130 }),
    /** What hangs and grows in a kitchen is a filling as well. */
    string: picture(string, { at: [-315, 265], anchor: [0.5, 1] }),
    larou: carried('icon:bacon', { at: [-315, 175], size: 100 }),
    huotui: carried('intestine', { at: [-140, 15], size: 96 }),
    penzi: picture('bowl', { stands: [280, 178], size: 90 }),
    xiangcai: carried('icon:herb', { at: [280, 228], size: 78 }),
    door_open: picture(drawProp('cupboard', { open: 1, inside: [] }), { ...CUPBOARD, ...hidden }),
    gouqi: carried('goji', { at: [240, 0], size: 84, ...hidden }),
    jidan: carried('icon:egg', { at: [318, 8], size: 72, ...hidden }),
    mifan: carried('rice', { at: [272, -200], size: 96, ...hidden }),
    door: touched('cupboard', CUPBOARD),
    nainai: figure(
      person('oldWoman', {
        mood: 'happy',
        slots: { apron: { icon: 'draw:apron', at: 'chest', size: 190, dy: 70 } },
        acts: { wraps: { motion: 'wipe', mood: 'joy' } },
      }),
      { at: [20, -430], scale: 1.12 },
    ),
    nainai_box: area([270, 430], { at: [20, -50] }),
    nvhai: figure(
      person('girl', {
        slots: { naicha: { icon: 'bubble-tea', at: 'handRight', size: 100 } },
        acts: { misses: { motion: 'idle', mood: 'sad' } },
      }),
      { at: [-260, -360], scale: 0.95 },
    ),
    naicha_s: carried(undefined, { at: [-199, -232], size: [90, 110] }),
    table: picture('table', { stands: [0, -560], size: [740, 290] }),
    zongzi: group(
      {
        zongzi1: dumpling(0),
        zongzi2: dumpling(2),
        zongzi3: dumpling(3),
        zongzi4: dumpling(4),
        zongzi5: dumpling(5),
        zongzi6: dumpling(6),
        zongzi7: dumpling(7),
        zongzi8: dumpling(1),
      },
      { at: [0, -240] },
    ),
    after_10: group(
      { wan: picture('bowl', { size: 120, stands: [0, 0] }), douhua: picture('tofu', { stands: [0, 44], size: 72 }) },
      { at: [120, -282], ...hidden },
    ),
    huasheng: carried('icon:peanuts', { at: [-310, -600], size: 96 }),
    lizi: carried('icon:chestnut', { at: [-195, -600], size: 84 }),
    hongdou: carried('icon:beans', { at: [-80, -600], size: 90 }),
    kugua: carried('bitterGourd', { at: [40, -600], size: 96 }),
    doufu_w: carried('tofu', { at: [155, -600], size: 96 }),
    mutong_box: picture('woodenTub', { at: [290, -590], size: 130 }),
    cangying: picture('flies', { at: [290, -490], size: 70 }),
    doufu_b: carried(drawProp('tofu', { stinky: 1, over: 'flies' }), { at: [290, -490], size: 90, ...hidden }),
  },
});
