// A woman hides in a lake, and a villain on the jetty waits for her bag. Whatever has air in it will do, and what he is after
// is in use by then.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const HELPS = ['straw', 'pipe', 'bag', 'oxygen', 'plant', 'pad', 'cola', 'battery'] as const;
type Help = (typeof HELPS)[number];
/** Nothing goes over her head: she drinks the air out of the bag. */
const shown = (help: Help) => (help === 'bag' ? (['bag', 'sip'] as const) : ([help] as const));
/** What stops up the straw and the pipe. */
const PLUGS = ['fish', 'frog'] as const;
type Plug = (typeof PLUGS)[number];
const others = (help?: Help, plug?: Plug) => [
  ...HELPS.filter(other => other !== help),
  ...(help === 'bag' ? [] : (['sip'] as const)),
  ...PLUGS.filter(other => other !== plug),
];
const breathes = (help: Help | undefined, mood: 'worried' | 'joy' | 'smug' | 'love' | 'shocked', plug?: Plug) => ({
  motion: 'float' as const,
  mood,
  shows: [...(help ? shown(help) : (['cheeks'] as const)), ...(plug ? [plug] : [])],
  hides: [...others(help, plug), ...(help ? (['cheeks'] as const) : [])],
});
const atMouth = { at: 'face', hidden: true } as const;

const woman = person('woman', {
  color: 'teal',
  slots: {
    cheeks: { look: 'puffyCheeks' },
    straw: { icon: 'draw:straw', size: 120, dx: 14, dy: -24, ...atMouth },
    pipe: { icon: 'draw:bambooPipe', size: 250, dx: 64, dy: -82, turn: -12, ...atMouth },
    sip: { icon: 'draw:straw', size: 90, dx: 4, dy: 52, turn: 180, ...atMouth },
    bag: { icon: 'draw:plasticBag', size: 100, dy: 122, ...atMouth },
    oxygen: { icon: 'draw:gasCylinder', size: 130, dy: 84, ...atMouth },
    plant: { icon: 'potted-plant', size: 120, dy: 70, ...atMouth },
    pad: { icon: 'draw:sanitaryPad', size: 90, dy: 32, turn: 55, ...atMouth },
    cola: { icon: 'draw:can', size: 84, dy: 66, ...atMouth },
    battery: { icon: 'battery', size: 90, dy: 66, ...atMouth },
    fish: { icon: 'tropical-fish', size: 64, dx: 4, dy: 56, ...atMouth },
    frog: { icon: 'frog', size: 84, dx: 132, dy: -205, ...atMouth },
    balloon: { icon: 'balloon', at: 'handRight', size: 150, hidden: true },
  },
  acts: {
    animation: breathes(undefined, 'worried'),
    air1: breathes('straw', 'joy'),
    air2: breathes('pipe', 'smug'),
    air3: breathes('bag', 'joy'),
    air4: breathes('oxygen', 'love'),
    air5: breathes('plant', 'joy'),
    air6: breathes('pad', 'smug'),
    air7: breathes('cola', 'joy'),
    air8: breathes('battery', 'smug'),
    at_out1: breathes('straw', 'shocked', 'fish'),
    at_out2: breathes('pipe', 'shocked', 'frog'),
    at_out3: breathes('bag', 'worried'),
    at_out4: breathes('oxygen', 'worried'),
    at_out5: breathes('plant', 'worried'),
    at_out6: breathes('pad', 'worried'),
    at_out7: breathes('cola', 'worried'),
    at_out8: breathes('battery', 'worried'),
    lifted: { motion: 'float', mood: 'shocked', shows: ['balloon'], hides: [...others(), 'cheeks'] },
    surfaces: { motion: 'float', mood: 'joy', hides: [...others(), 'cheeks'] },
    rises: breathes(undefined, 'shocked'),
    twitches: { motion: 'shake', mood: 'dizzy' },
  },
});
const villain = person('thief', {
  mood: 'angry',
  idle: 'daiji2',
  acts: { daiji1: { motion: 'lookAround', mood: 'bored' }, leaves: { motion: 'run', view: 'side', mood: 'bored' } },
});
const bobs = component('NodeAnimation', { motion: 'float', size: 6, seconds: 2.6 });

export default eventScene({
  id: 26271,
  name: '水下憋气大师',
  title: '帮她水下呼吸',
  closes: 'free',
  loses: { at: 1, seconds: 150 },
  levelType: '动脑',
  view: { at: [0, -205], width: 740 },
  bar: '坏人耐心：',
  bubbles: {
    nv_talk: { at: [55, -75] },
    /** The bamboo pipe leaves the water at her other side. */
    pipe_talk: { at: [-75, -75], who: 'nv', tail: 'right' },
    up_talk: { at: [75, 50], who: 'nv', mood: 'happy' },
    nan_talk: { at: [128, 240], mood: 'angry' },
  },
  lines: {
    late: ['nan_talk', '我就坐这儿等，你总得换气吧'],
    start: ['nan_talk', '她那包鼓鼓的，人躲哪去了', 2.5],
    start2: ['nv_talk', '来点气，可别让我浮上去'],
    wish_2: ['nv_talk', '要是吸管会长高就好了'],
    wish_3: ['nv_talk', '岸上空气真好，能打包吗'],
    wish_4: ['nv_talk', '谁肚里有气，还沉得住'],
    wish_5: ['nv_talk', '有谁光吐气，还不收钱的'],
    wish_7: ['nv_talk', '谁让人一晃就炸，气性真大'],
    wish_8: ['nv_talk', '水里有氧，一节电池就能电出来'],
    wish_9: ['nv_talk', '他要是看不见，我就冒个头'],
    lift_qiqiu: ['nv_talk', '它老往上跑，我可不能露头'],
    lift_miehuqi: ['nv_talk', '那个劲大，对着我我就上天了'],
    wish_6: ['nv_talk', '广告天天说，谁最透气来着'],
    cabinet: ['nv_talk', '着火才开的柜子，水里也算急事'],
    balloon: ['nv_talk', '完了，它往上我也往上', 2.5],
    foam: ['nv_talk', '气太足了，我按不住自己', 2.5],
    found: ['nan_talk', '我就说水里咋冒出个头', 1.5],
    leaves: ['nan_talk', '谁能憋这么久，包我不要了', 2.5],
    free: ['up_talk', '我去报警，为个空包，他追我半天', 2.5],
    out1: ['nv_talk', '吸管太短，吸进来一条鱼', 2.5],
    out2: ['pipe_talk', '堵了，有青蛙', 1.5],
    out3: ['nv_talk', '袋子空了，我也是', 1.5],
    out4: ['nv_talk', '没了，这瓶去年就该换了', 2.5],
    out5: ['nv_talk', '它说它要下班了', 1.5],
    out6: ['nv_talk', '透气是透气，就是也透水', 2.5],
    out7: ['nv_talk', '气没了，只剩甜水', 1.5],
    out8: ['nv_talk', '没电了，谁带充电器了', 1.5],
  },
  vain: {
    nan: ['nan_talk', '谁碰我，是不是在水里'],
    mianzhao: ['nv_talk', '管子够不着水面，一吸一口鱼'],
    yu: ['nv_talk', '它教我用腮，我没长'],
    nv: ['nv_talk', '气呢，我只缺气'],
    after_wish_9: { before_9: { nv: 'wish_9' } },
    zhuzi_box: [
      ['nv_talk', '站得笔直，肚子里是空的'],
      ['nv_talk', '根扎在岸上，拔是拔不动'],
    ],
    shoudiantong: ['nv_talk', '泡水里还亮，肚子里有好东西'],
    door_left_close: 'cabinet',
    door_right_close: 'cabinet',
    cabinet: 'cabinet',
    baobao: ['nv_talk', '他就盯着这个包，里面有啥来着'],
    dianxian: ['nv_talk', '别拽，这么大的电，鱼都熟了'],
    lamp: ['nan_talk', '路灯后面也没有'],
    else: ['nv_talk', '咕噜咕噜'],
  },
  sounds: { miehuoqi: { sound: 'smoke' }, dian: { sound: 'electric' }, zhua: { sound: 'danger' } },
  steps: [
    { id: 1, tips: '拖动吸管给女人', says: ['nv_talk', '续上了', 0.5] },
    { id: 2, tips: '双击打开消防柜，|拖动斧头到竹子，再|拖动竹筒给女人', says: ['pipe_talk', '加长版吸管', 1.5] },
    { id: 3, tips: '拖动塑料袋给女人', says: ['nv_talk', '插根吸管，这袋空气还热乎', 1.5] },
    { id: 4, tips: '拖动氧气瓶给女人', says: ['nv_talk', '还剩一口，省着吸', 1.5] },
    { id: 5, tips: '拖动盆栽给女人', says: ['nv_talk', '它吐一口，我吸一口', 1.5] },
    { id: 6, tips: '双击打开手提包，|拖动卫生巾给女人', says: ['nv_talk', '广告说它最透气，我信了', 2.5] },
    { id: 7, tips: '拖动可乐给女人', says: ['nv_talk', '可乐我不喝，我只喝气', 2.5] },
    { id: 8, tips: '拖动锤子到手电筒，再|拖动电池给女人', says: ['nv_talk', '电解水，老师没白教', 1.5] },
    { id: 9, gone: true, tips: '双击打开消防柜，|拖动灭火器给坏人', says: ['up_talk', '趁他看不见，多吸两口', 1.5] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能使用电线', says: ['nv_talk', '麻麻麻麻，麻了', 1.5] },
  ],
  game: {
    lake: picture(backdrop('lake')),
    cabinet: picture('fireCabinet', { stands: [-255, -23] }),
    futou_box: carried('icon:axe', { at: [-304, 75], size: 100, hidden: true }),
    miehuqi: carried('icon:fire-extinguisher', { at: [-206, 75], size: 100, hidden: true }),
    door_left_open: picture(drawProp('fireDoor', { open: 1 }), { stands: [-375, -11], hidden: true }),
    door_right_open: picture(drawProp('fireDoor', { open: 1 }), { stands: [-135, -11], hidden: true }),
    door_left_close: touched('fireDoor', { stands: [-304, -13] }),
    door_right_close: touched('fireDoor', { stands: [-206, -13] }),
    lamp: picture('streetLamp', { stands: [153, 14], scale: 0.8 }),
    zhuzi_box: picture('bamboo', { stands: [305, 27], scale: 0.75 }),
    nan: figure(villain, { at: [0, -23], scale: 0.64 }),
    nan_box: area([150, 330], { at: [0, 140] }),
    dianxian: touched('wire', { at: [168, 130], size: 110, angle: 70 }),
    nv: figure(woman, { at: [0, -540], scale: 0.9 }),
    nv_box: area([190, 440], { at: [0, -310] }),
    dianxian2: group(
      {
        xian: picture('wire', { at: [158, -20], size: 230, angle: 80 }),
        dian: picture('lightning', { at: [150, -200], size: 150 }),
      },
      { hidden: true },
    ),
    xiguan: carried('straw', { at: [-300, -160], size: 62, has: [bobs] }),
    lajidai: carried('plasticBag', { at: [-185, -235], size: 96, has: [bobs] }),
    yangqiping: carried('gasCylinder', { at: [-305, -335], size: 76, has: [bobs] }),
    pengzai: carried('icon:potted-plant', { at: [-190, -440], size: 110 }),
    baobao: touched('icon:handbag', { at: [300, -165], size: 116 }),
    baobao_open: picture('icon:handbag', { at: [300, -165], size: 116, angle: 24, hidden: true }),
    yimajing: carried('sanitaryPad', { at: [290, -130], size: 78, hidden: true }),
    kele: carried('can', { at: [190, -265], size: 66, has: [bobs] }),
    chuizi_box: carried('icon:hammer', { at: [305, -340], size: 104 }),
    shoudiantong: picture('icon:flashlight', { at: [200, -440], size: 110 }),
    shoudiantong_huai: picture(drawProp('icon:flashlight', { broken: 1 }), {
      at: [200, -440],
      size: 130,
      hidden: true,
    }),
    dianchi: carried('icon:battery', { at: [200, -440], size: 72, hidden: true }),
    mianzhao: carried('icon:diving-mask', { at: [-320, -590], size: 96 }),
    yu: carried('icon:tropical-fish', { at: [-185, -585], size: 96, has: [bobs] }),
    qiqiu: carried('icon:balloon', { at: [160, -126], size: 92, has: [bobs] }),
    zhuzi: carried('bambooPipe', { at: [232, 85], size: 160, hidden: true }),
    yanwu: figure(moving({ smoke: 'smoke' }, { animation: 'beat' }), { at: [0, 110], scale: 1.6, hidden: true }),
    jieshu: figure(moving({ cage: drawProp('cage', { part: 'front' }) }, { animation: 'drop' }), {
      at: [0, -435],
      scale: 1.5,
      hidden: true,
    }),
  },
});
