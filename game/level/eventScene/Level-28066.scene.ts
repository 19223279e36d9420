// She has paid for a year at the gym and went once. Now her coach is in the park, and she does her best to be a tree.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const still = (mood: 'happy' | 'joy' | 'smug' | 'love' | 'worried' | 'shocked') => ({ motion: 'still' as const, mood });

const woman = person('woman', {
  wears: 'overalls',
  color: 'brown',
  hair: 'bun',
  mood: 'worried',
  idle: 'stands',
  slots: {
    leaves: { icon: 'draw:plasticBag', color: 'green', at: 'chest', size: 250, dy: 30, ...hidden },
    bamboo: { icon: 'draw:bamboo', at: 'behind', size: 420, dx: -70, ...hidden },
    sign: { icon: 'no-littering', at: 'chest', size: 100, ...hidden },
    green: { look: 'facePaint', color: 'green', ...hidden },
    grass: { icon: 'draw:grass', at: 'head', size: 170, ...hidden },
    bird: { icon: 'bird', at: 'handLeft', size: 100 },
    pot: { icon: 'draw:basin', color: 'brown', at: 'feet', size: 210, dy: 60, ...hidden },
    ants: { icon: 'ant', at: 'neck', size: 60, dx: 40, ...hidden },
    foam: { icon: 'draw:foam', at: 'chest', size: 240, ...hidden },
    lights: { icon: 'draw:sparkles', at: 'chest', size: 260, ...hidden },
  },
  acts: {
    stands: { motion: 'still' },
    at_1: still('happy'),
    at_2: still('smug'),
    at_3: still('joy'),
    at_4: still('smug'),
    at_5: still('happy'),
    at_6: still('love'),
    at_7: still('worried'),
    at_8: still('joy'),
    at_9: { motion: 'drink', mood: 'joy' },
    at_10: { motion: 'scared', mood: 'shocked', shows: ['foam'] },
    at_11: { motion: 'float', mood: 'shocked' },
    at_12: { motion: 'shake', mood: 'shocked', shows: ['lights'] },
    at_win2: still('shocked'),
  },
});
const coach = person('athlete', {
  mood: 'angry',
  slots: { whistle: { icon: 'draw:whistle', at: 'chest', size: 60 } },
  acts: {
    animation: 'lookAround',
    at_lose: { motion: 'point', mood: 'joy' },
    at_win: { motion: 'no', mood: 'bored' },
    leaves: { motion: 'run', view: 'side', mood: 'bored' },
  },
});
const other = person('man', {
  wears: 'overalls',
  color: 'green',
  mood: 'wink',
  slots: { grass: { icon: 'draw:grass', at: 'head', size: 170 }, paint: { look: 'facePaint', color: 'green' } },
  acts: { at_win2: { motion: 'wave', mood: 'wink' } },
});
const sways = component('NodeAnimation', { motion: 'float', size: 6, seconds: 2.4 });

export default eventScene({
  id: 28066,
  name: '躲好别被发现',
  title: '把女孩扮成一棵树',
  loses: { at: 1, back: 'mistake', offer: '点击复活按钮复活到错误操作前', seconds: 150 },
  levelType: '动脑',
  view: { at: [0, 25], width: 750 },
  bar: '教练耐心：',
  bubbles: {
    nv_talk: { at: [35, 45], voice: 'woman' },
    nan_talk: { at: [-185, 175], voice: 'man', mood: 'angry' },
    shu_talk: { at: [245, 150], tail: 'right', voice: 'man', mood: 'happy' },
  },
  lines: {
    start: ['nan_talk', '办了年卡只来一次，人呢'],
    start2: ['nv_talk', '快，我是一棵树，给我长点叶子'],
    lose: ['nan_talk', '找到了，先来一百个深蹲'],
    late: ['nan_talk', '这树我上个月咋没见过'],
    win: ['nan_talk', '算了，这树站得比她久'],
    win2: ['shu_talk', '姐，你也办了年卡吧'],
  },
  sounds: { chop: { sound: 'chop' }, '8': { sound: 'duck' }, '9': { sound: 'smoke' }, '12': { sound: 'electric' } },
  steps: [
    { id: 1, tips: '拖动青草给女孩', says: ['nv_talk', '头上有草，像了三成'] },
    {
      id: 2,
      tips: '双击打开左边的柜子，拖动斧头到竹子，再拖动竹子给女孩',
      says: ['nv_talk', '有竹子陪着，显得我更直'],
    },
    { id: 3, tips: '拖动绿色垃圾袋给女孩', says: ['nv_talk', '风一吹哗哗响，跟真的一样'] },
    { id: 4, tips: '拖动牌子给女孩', says: ['nv_talk', '挂上牌子，谁也别动我'] },
    { id: 5, tips: '拖动花盆给女孩', says: ['nv_talk', '脚进盆，这下我有根了'] },
    { id: 6, tips: '双击打开手提包，拖动绿面膜给女孩', says: ['nv_talk', '又补水，又发芽'] },
    { id: 7, tips: '拖动可乐给女孩', says: ['nv_talk', '蚂蚁都来了，它们也信了'] },
    { id: 8, tips: '拖动锤子到手电筒，再拖动电池给女孩', says: ['nv_talk', '两节电池，鸟叫一个下午'] },
    {
      id: 9,
      tips: '双击打开右边的柜子，拖动灭火器给教练',
      says: ['nan_talk', '哪来的雾'],
      next: ['nv_talk', '趁现在，我动一下腰'],
    },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能对女孩使用灭火器', says: ['nv_talk', '阿嚏'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能使用气球', says: ['nv_talk', '完了，我连根起来了'] },
    { id: 12, trap: true, errorTips: '您已游戏失败，不能使用电线', says: ['nv_talk', '亮了，全公园都在看我'] },
  ],
  vain: {
    nan_box: ['nan_talk', '别挡着，我找会员呢'],
    nv_box: ['nv_talk', '树上不长这个'],
    zhuzi_box: ['nv_talk', '竹子长得结实，得用斧头'],
    shoudiantong: ['nv_talk', '盖子锈住了，得敲开'],
  },
  game: {
    park: picture(backdrop('park')),
    shu: picture('tree', { stands: [275, -215], size: 330 }),
    after_win2: group({ ta: figure(other, { at: [255, -330], scale: 0.85 }) }, hidden),
    zhuzi_box: picture('bamboo', { stands: [120, -215], size: 110 }),
    zhuzi: carried('bambooPipe', { at: [120, -90], size: 110, ...hidden }),
    nan: figure(coach, { at: [-185, -260], scale: 0.8 }),
    nan_box: area([170, 400], { at: [-185, -50] }),
    door_left_open: picture(drawProp('cupboard', { open: 1 }), { stands: [-315, -400], size: 150, ...hidden }),
    futou_s: carried('icon:axe', { at: [-315, -310], size: 96, ...hidden }),
    door_left_close: touched('cupboard', { stands: [-315, -400], size: 120 }),
    door_right_open: picture(drawProp('cupboard', { open: 1 }), { stands: [315, -400], size: 150, ...hidden }),
    miehuoqi: carried('icon:fire-extinguisher', { at: [315, -310], size: 96, ...hidden }),
    door_right_close: touched('cupboard', { stands: [315, -400], size: 120 }),
    nv: figure(woman, { at: [0, -530], scale: 1 }),
    nv_box: area([220, 540], { at: [0, -270] }),
    yanwu: figure(moving({ smoke: 'smoke' }, { animation: 'beat' }), { at: [-185, -100], scale: 1.6, ...hidden }),
    xiguan: carried('grass', { at: [-185, -460], size: 110 }),
    lajidai: carried(drawProp('plasticBag', { color: 'green' }), { at: [-310, -480], size: 100 }),
    yangqiping: carried('icon:no-littering', { at: [185, -470], size: 90 }),
    pengzai: carried(drawProp('basin', { color: 'brown' }), { at: [310, -480], size: 130, reach: [130, 90] }),
    baobao_open: picture('icon:handbag', { at: [-310, -600], size: 110, angle: 24, ...hidden }),
    yimajing: carried(drawProp('sheetMask', { color: 'green' }), { at: [-310, -585], size: 90, ...hidden }),
    baobao_close: touched('icon:handbag', { at: [-310, -600], size: 110 }),
    qishui: carried('can', { at: [-195, -600], size: 62, reach: [90, 110] }),
    chuizi_s: carried('icon:hammer', { at: [-85, -605], size: 100 }),
    shoudiantong: picture('icon:flashlight', { at: [30, -605], size: 100 }),
    dianchi: carried('icon:battery', { at: [30, -605], size: 90, ...hidden }),
    dianxian1: touched('icon:electric-plug', { at: [150, -605], size: 96 }),
    qiqiu: carried('icon:balloon', { at: [290, -600], size: 110, has: [sways] }),
  },
});
