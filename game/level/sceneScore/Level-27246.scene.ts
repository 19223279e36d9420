// A woman gives a talk about safety at home, live, in the most dangerous room in town. Her husband comes home with fireworks.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const DOOR = { stands: [128, -205], size: [150, 320] } as const;
const beats = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 0.5 });
const wobbles = component('NodeAnimation', { motion: 'swing', size: 5, seconds: 1 });

const hostess = person('woman', {
  color: 'teal',
  slots: { shui: { look: 'wet', hidden } },
  acts: {
    normal: { motion: 'talk', mood: 'happy' },
    proud: { motion: 'thumbsUp', mood: 'smug' },
    jingya: { motion: 'idle', mood: 'shocked' },
    wet: { motion: 'idle', mood: 'angry', shows: ['shui'] },
  },
});
const boy = person('boy', { acts: { animation2: { motion: 'laugh', mood: 'joy' } } });
const husband = person('father', {
  slots: {
    rockets: { icon: 'draw:firecrackers', at: 'handRight', size: 150 },
    more: { icon: 'draw:firecrackers', at: 'handLeft', size: 150 },
  },
  acts: { arrives: { motion: 'wave', mood: 'joy' } },
});

export default sceneScoreScene({
  id: 27246,
  name: '屋里有点危险',
  title: '收拾好八处危险',
  loses: {},
  levelType: '找茬',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nv_talk: { at: [10, 95] },
    fans_talk: { at: [240, -330], tail: 'right', voice: 'girl', who: 'ipad' },
    nan_talk: { at: [180, 10], who: 'nan1', tail: 'right' },
  },
  vain: {
    she: ['nv_talk', '假的，专门吓小偷，还吓我婆婆'],
    bigui1: {
      gangling: ['nv_talk', '它太沉，柜子会趴下，地毯经得住'],
      brought: ['nv_talk', '柜门还关着呢，东西又不会穿墙'],
    },
    dianzi: ['nv_talk', '一个靠枕，它又不扎人'],
    huo: ['nv_talk', '这叫氛围感，窗外那孩子够不着'],
    gangling: ['nv_talk', '举得起来，就放得到地上'],
    bin: { brought: ['nv_talk', '还能用呢，扔了多可惜'] },
    shisan: {
      gangling: ['nv_talk', '它太沉，柜子会趴下，地毯经得住'],
      brought: ['nv_talk', '这个别往柜子里塞'],
    },
    floor_box: { brought: ['nv_talk', '放地上，等着绊我呢'] },
    before_7: ['nv_talk', '别闹，我还站在凳子上呢'],
    nv: ['nv_talk', '别闹，平板那头三万人看着呢'],
  },
  lines: {
    '10001': ['nv_talk', '平板前的朋友，今天讲居家安全'],
    wish_1: ['fans_talk', '墙上那个，怎么自己过年了'],
    wish_2: ['fans_talk', '窗帘好亮，窗外有个玩水的孩子'],
    wish_3: ['fans_talk', '脚边那个带轮子的，正朝你溜过来'],
    wish_4: ['fans_talk', '头顶那个在晃，它想去地毯上'],
    wish_5: ['fans_talk', '地上那个黄的，专等人踩它'],
    wish_6: ['fans_talk', '地上那个会反光，我妈不敢看了'],
    wish_7: ['fans_talk', '主播今天怎么高了一截'],
    wish_8: ['fans_talk', '主播在烤什么，怎么还有袖子'],
    '10002': ['nv_talk', '看，我家就是这么安全'],
    win: ['nan_talk', '老婆，两串鞭炮放柜子里行吗'],
  },
  steps: [
    { id: 1, tips: '下滑拔掉插头', says: ['nv_talk', '插头要拔掉，我一向很自觉'] },
    { id: 2, tips: '双击窗户，|拖动水枪到着火的窗帘', says: ['nv_talk', '窗帘着火？不存在的，谁喷我'] },
    { id: 3, tips: '右滑柜门，|拖动滑板到柜子', says: ['nv_talk', '地上别放东西，我就从来不放'] },
    { id: 4, tips: '拖动头顶的哑铃到地毯', says: ['nv_talk', '重的东西，别放在别人头上'] },
    { id: 5, tips: '拖动香蕉皮到垃圾桶', says: ['nv_talk', '香蕉皮进垃圾桶，这还用教吗'] },
    { id: 6, tips: '右滑柜门，|拖动刀到柜子', says: ['nv_talk', '我家的刀，都自己回柜子'] },
    { id: 7, tips: '左滑脚下的凳子', says: ['nv_talk', '别站凳子上，刚才是示范'] },
    { id: 8, tips: '上滑取暖器上的衣服', says: ['nv_talk', '衣服别这么烤，除非赶时间'] },
  ],
  game: {
    room: picture(backdrop('room')),
    door_close: picture(drawProp('door', { color: 'brown' }), DOOR),
    door_open: picture(drawProp('door', { open: 1, color: 'brown' }), { ...DOOR, hidden }),
    window2: picture(drawProp('window', { open: 1 }), { at: [-250, 150], size: 210, hidden }),
    opening: window([170, 160], { nan2: figure(boy, { at: [0, -195], scale: 0.7, hidden }) }, { at: [-250, 140] }),
    sill: picture('wallShelf', { at: [0, 262], size: 210 }),
    drape: picture('curtains', { at: [265, 130], size: [170, 260] }),
    huo: picture('fire', { at: [250, 30], size: 120, has: [beats] }),
    candle: picture('waxCandle', { stands: [250, -80], size: 70 }),
    heat: group({
      before_8: picture(drawProp('heater', { on: 1 }), { stands: [285, -345], size: 150 }),
      after_8: picture('heater', { stands: [285, -345], size: 150, hidden }),
    }),
    socket: picture('socket', { at: [-310, -70], size: 90 }),
    spark: picture('spark', { at: [-270, -100], size: 110, has: [beats] }),
    carpet: picture('carpet', { at: [10, -560], size: [560, 190] }),
    shisan: picture(drawProp('cupboard', { open: 1 }), { stands: [-255, -400], size: 210, hidden }),
    huaban3: picture('icon:skateboard', { at: [-290, -304], size: 74, hidden }),
    knife3: picture('icon:kitchen-knife', { at: [-245, -360], size: 54, hidden }),
    dianzi2: picture('pillow', { at: [-118, -505], size: 104, hidden }), // behind her, when she steps aside
    nan1: figure(husband, { at: [170, -500], scale: 0.95, hidden, starts: 'arrives' }),
    nv: figure(hostess, { at: [10, -420], scale: 0.95, starts: 'normal' }),
    before_7: area([200, 480], { at: [10, -180] }), // where she is while she stands on the stool
    bin: picture('bin', { stands: [-310, -650], size: 110 }),
    gangling2: picture('dumbbell', { stands: [-215, -615], size: 100, hidden }),
    she: picture('icon:snake', { at: [245, -606], size: 100 }),
    floor_box: area([590, 425], { at: [75, -477] }),
    fire_box: area([190, 260], { at: [260, 70] }),
  },
  boxes: {
    window: touched('window', { at: [-250, 150], size: 210 }),
    window_shuiqiang: carried('icon:water-pistol', { at: [-200, 90], size: 100, hidden }),
    chatou: touched('icon:electric-plug', { at: [-310, -70], size: 90, angle: 180 }),
    gangling: carried('dumbbell', { at: [10, 300], size: 100, has: [wobbles] }),
    bigui1: touched('cupboard', { stands: [-255, -400], size: 210 }),
    knife: carried('icon:kitchen-knife', { at: [-160, -470], size: 90 }),
    dianzi: picture('pillow', { at: [-118, -505], size: 104 }),
    yizi: touched('stool', { stands: [10, -600], size: 190 }),
    huaban2: carried('icon:skateboard', { at: [-95, -585], size: 115 }),
    banana: carried('bananaPeel', { at: [140, -600], size: 116 }),
    shirt: touched('icon:t-shirt', { at: [285, -240], size: 120 }),
    ipad: touched(drawProp('tablet', { on: 1, show: 'eyes' }), { at: [285, -470], size: 150 }),
  },
});
