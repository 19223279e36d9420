// A villain has buried her and looks for the other woman. She needs air and must be quiet; he has forgotten his lunch.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture, shadowless, standee } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const HELPS = ['straw', 'pipe', 'bag', 'pad', 'cola', 'potato', 'worm', 'grass'] as const;
type Help = (typeof HELPS)[number];
/** Nothing goes over her head: she drinks the air out of the bag. */
const shown = (help: Help) => (help === 'bag' ? (['bag', 'sip'] as const) : ([help] as const));
/** What stops up the straw and the pipe. */
const PLUGS = ['ants', 'sprout'] as const;
type Plug = (typeof PLUGS)[number];
const others = (help?: Help, plug?: Plug) => [
  ...HELPS.filter(other => other !== help),
  ...(help === 'bag' ? [] : (['sip'] as const)),
  ...PLUGS.filter(other => other !== plug),
];
const breathes = (help: Help, mood: 'joy' | 'smug' | 'love' | 'worried' | 'shocked', plug?: Plug) => ({
  motion: 'happy' as const,
  mood,
  shows: [...shown(help), ...(plug ? [plug] : [])],
  hides: [...others(help, plug), 'cheeks' as const],
});
const hidden = { hidden: true } as const;

const girl = person('woman', {
  hair: 'twinTails',
  pose: 'floor',
  wears: 'overalls',
  color: 'yellow',
  slots: {
    cheeks: { look: 'puffyCheeks' },
    straw: { icon: 'draw:straw', at: 'face', size: 130, dx: 14, dy: -24, ...hidden },
    pipe: { icon: 'draw:bambooPipe', at: 'face', size: 210, dx: 62, dy: -62, turn: -12, ...hidden },
    sip: { icon: 'draw:straw', at: 'face', size: 90, dx: 4, dy: 52, turn: 180, ...hidden },
    bag: { icon: 'draw:plasticBag', at: 'face', size: 110, dy: 126, ...hidden },
    pad: { icon: 'draw:sanitaryPad', at: 'face', size: 100, dy: 34, turn: 55, ...hidden },
    cola: { icon: 'draw:can', at: 'face', size: 90, dy: 66, ...hidden },
    potato: { icon: 'roasted-sweet-potato', at: 'face', size: 110, dy: 60, ...hidden },
    worm: { icon: 'worm', at: 'head', size: 110, dx: -100, dy: -50, ...hidden },
    ants: { icon: 'ant', at: 'face', size: 64, dx: 48, dy: -92, ...hidden },
    sprout: { icon: 'herb', at: 'face', size: 90, dx: 128, dy: -170, ...hidden },
    grass: { icon: 'seedling', at: 'head', size: 130, ...hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried', shows: ['cheeks'], hides: others() },
    air1: breathes('straw', 'joy'),
    air2: breathes('pipe', 'smug'),
    air3: breathes('bag', 'joy'),
    air4: breathes('pad', 'love'),
    air5: breathes('cola', 'joy'),
    air6: breathes('potato', 'smug'),
    air7: breathes('worm', 'joy'),
    air8: breathes('grass', 'love'),
    at_out1: breathes('straw', 'shocked', 'ants'),
    at_out2: breathes('pipe', 'shocked', 'sprout'),
    at_out3: breathes('bag', 'worried'),
    at_out4: breathes('pad', 'worried'),
    at_out5: breathes('cola', 'worried'),
    at_out6: breathes('potato', 'worried'),
    at_out7: breathes('worm', 'worried'),
    at_out8: breathes('grass', 'worried'),
    bitten: { motion: 'scared', mood: 'scared', hides: [...others(), 'cheeks'] },
    free: { motion: 'phone', mood: 'joy', hides: [...others(), 'cheeks'] },
  },
});
/** From her up to the grass. */
const airHole = drawing(
  () => rect(0, 0, 50, 200, '#a07a5f', 16) + rect(8, 0, 34, 200, '#f1dfc6', 12),
  () => ({ x: 0, y: 0, width: 50, height: 200 }),
);
const breathe = component('NodeAnimation', { motion: 'float', size: 5, seconds: 2.6 });

export default eventScene({
  id: 27403,
  name: '土里还有人',
  title: '帮女孩呼吸',
  closes: 'free',
  loses: { at: 1, seconds: 180 },
  levelType: '动脑',
  view: { at: [0, -375], width: 740 },
  bar: '坏人耐心：',
  bubbles: {
    nv_talk: { at: [30, -205], who: 'nvhai', voice: 'girl' },
    nan_talk: { at: [130, 300], tail: 'right' },
  },
  lines: {
    late: ['nan_talk', '天黑了，我就睡这儿吧'],
    start: ['nan_talk', '刚才那个人呢，哪去了', 1.5],
    start2: ['nv_talk', '坏人把我埋了，来点气，可别吓我', 3.5],
    wish_2: ['nv_talk', '地上长的，有没有肚子空的'],
    wish_3: ['nv_talk', '哪儿还剩一兜风，借我喘喘'],
    wish_4: ['nv_talk', '出门带的东西里，谁最透气'],
    wish_5: ['nv_talk', '有种气，一拉开就往外冒'],
    wish_8: ['nv_talk', '头发里掉了粒种子，就差点光'],
    lift_she_box: ['nv_talk', '谁在嘶嘶，我胆小，一怕就喊'],
    wish_6: ['nv_talk', '要是我自己能产气就好了'],
    wish_7: ['nv_talk', '谁会钻洞，别长牙的那种'],
    bitten: ['nv_talk', '妈呀，蛇咬我', 1.5],
    found: ['nan_talk', '谁在喊，吓死坏人了'],
    leaves: ['nan_talk', '没人，我去别处找，顺便吃个饭'],
    free: ['nv_talk', '喂，警察吗，来抓坏人，带把铲子'],
    out1: ['nv_talk', '吸管里住着蚂蚁，人家不让'],
    out2: ['nv_talk', '竹子发芽了，堵上了'],
    out3: ['nv_talk', '这袋风放久了，不新鲜'],
    out4: ['nv_talk', '透气是透气，就一片'],
    out5: ['nv_talk', '打了个嗝，又还回去了'],
    out6: ['nv_talk', '不行，我把自己熏着了'],
    out7: ['nv_talk', '蚯蚓下班了，一分钟不多干'],
    out8: ['nv_talk', '太阳用完了，头上的草也停工了'],
  },
  steps: [
    { id: 1, tips: '拖动吸管给女孩', says: ['nv_talk', '续上了，一股青草味', 1.5] },
    { id: 2, tips: '拖动竹子给女孩', says: ['nv_talk', '这根粗，一口顶三口', 1.5] },
    { id: 3, tips: '拖动塑料袋给女孩', says: ['nv_talk', '插根吸管，一袋风够喘两下', 1.5] },
    { id: 4, tips: '下滑打开女孩的包，|拖动卫生巾给女孩', says: ['nv_talk', '透气款，就是没说在地下', 2.5] },
    { id: 5, tips: '拖动可乐给女孩', says: ['nv_talk', '这气是甜的', 1.5] },
    { id: 6, tips: '上滑叶子，|拖动红薯给女孩', says: ['nv_talk', '吃了红薯，自己产气', 1.5] },
    { id: 7, tips: '拖动蚯蚓给女孩', says: ['nv_talk', '师傅，麻烦往上打个孔', 1.5] },
    { id: 8, tips: '拖动太阳给女孩', says: ['nv_talk', '头上长草了，草会换气', 1.5] },
  ],
  vain: {
    nan_box: ['nan_talk', '谁砸我，我可是坏人'],
    zhu: ['nan_talk', '铲子别动，还得还人家'],
    nv_box: {
      shanzi: ['nv_talk', '扇了半天，还是那口旧气'],
      qiqiu: ['nv_talk', '我自己吹的，里面也是旧气'],
      else: ['nv_talk', '别敲，他会听见的'],
    },
    she_box: ['nv_talk', '蛇别过来，我一叫他就听见了'],
    taiyang: ['nan_talk', '谁动我太阳，我正晒着呢'],
    baobao2: ['nv_talk', '包里还有手机，先喘气再打'],
    lvzhi: ['nv_talk', '上面那棵，根都长到我这边了'],
    baobao3: ['nv_talk', '包里塞了啥，我自己都忘了'],
    shanzi: ['nv_talk', '扇了半天，还是那口旧气'],
    qiqiu: ['nv_talk', '我自己吹的，里面也是旧气'],
    hole: ['nv_talk', '咚咚，这面是土，那面也是土'],
    nvhai: ['nv_talk', '别敲，他会听见的'],
    nan: ['nan_talk', '谁砸我，我可是坏人'],
  },
  game: {
    ground: picture(backdrop('underground')),
    nan: figure(
      person('thief', {
        mood: 'smug',
        idle: 'looks',
        acts: {
          looks: 'lookAround',
          leaves: { motion: 'run', view: 'side' },
          at_found: { motion: 'scared', mood: 'shocked' },
        },
      }),
      { at: [135, 15], scale: 0.56 },
    ),
    nan_box: area([150, 260], { at: [135, 140] }),
    zhulin_hua: picture('bamboo', { stands: [-285, 10], size: [130, 300] }),
    zhulin: carried(undefined, { at: [-285, 160], size: [130, 300], inHand: 'bambooPipe' }),
    zhu: picture('shovel', { stands: [-150, 5], size: 160 }),
    fanshu: carried('icon:roasted-sweet-potato', { at: [310, -55], size: 92, hidden: true }),
    lvzhi: touched('icon:herb', { stands: [308, 5], size: 120 }),
    qiuyin2: picture(shadowless(airHole), { at: [-72, -92], ...hidden }),
    nvhai: figure(girl, { at: [0, -492], scale: 0.72 }),
    nv_box: area([240, 270], { at: [0, -350] }),
    baobao2: picture(shadowless('icon:backpack'), { at: [170, -400], size: 96, angle: 80, hidden: true }),
    yimajin: carried('sanitaryPad', { at: [165, -400], size: 96, reach: [100, 90], hidden: true }),
    baobao3: touched('icon:backpack', { at: [170, -400], size: 96 }),
    qiuyin_box: carried('icon:worm', { at: [-318, -250], size: 92, has: [breathe] }),
    she_box: carried(standee(animal('snake', { mood: 'evil' })), { at: [-230, -600], size: 130, has: [breathe] }),
    xiguan: carried('straw', { at: [-90, -595], size: 64, reach: [90, 120] }),
    suliaodai: carried('plasticBag', { at: [50, -595], size: 92 }),
    kele: carried('can', { at: [180, -595], size: 64, reach: [90, 110] }),
    shanzi: carried('roundFan', { at: [318, -250], size: 100 }),
    qiqiu: carried('icon:balloon', { at: [-318, -430], size: 100 }),
    taiyang: carried('icon:sun', { at: [290, 195], size: 116, has: [breathe] }),
    hole: picture(drawProp('soil'), { stands: [300, -640], size: 110 }),
  },
});
