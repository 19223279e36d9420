// She dims the light, plays music and bares her arm. Who is she waiting for? For the mosquito that has kept her awake for three nights.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

const hidden = true;
const WINDOW = [255, 20] as const;
const lady = person('beauty', {
  wears: 'nothing',
  mood: 'smug',
  slots: {
    before_6: { wear: 'hoodie', color: 'grey' },
    after_6: { wear: 'sundress', color: 'red', hidden },
    pai: { icon: 'draw:swatter', at: 'handRight', size: 150, hidden },
  },
  acts: {
    at_6: { motion: 'handsOnHips', mood: 'kiss' },
    at_win: { motion: 'wave', mood: 'love' },
    at_win2: { motion: 'attack', mood: 'evil', shows: ['pai'] },
    at_win3: { motion: 'still', mood: 'smug', shows: ['pai'] },
    at_win4: { motion: 'still', mood: 'shocked', shows: ['pai'] },
    at_lose: { motion: 'angry', mood: 'angry' },
  },
});
const guest = (at: readonly [number, number], size: number) => picture('icon:mosquito', { at, size });

export default doorScene({
  id: 29365,
  name: '她在等谁来',
  title: '布置好屋子，再开窗等他',
  levelType: '搞笑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [-90, 75], voice: 'woman' },
    talk2: { at: [235, 60], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk1', '他连来了三晚，都在我睡着以后'],
    start2: ['talk1', '今晚我等他'],
    not_9: ['talk1', '先别开窗，他喜欢有气氛'],
    win: ['talk2', '美女，今天没睡呀'],
    win2: ['talk1', '等你呢，啪'],
    win3: ['talk1', '终于能睡了'],
    win4: ['talk2', '姐妹们，这家有烛光晚餐'],
    lose: ['talk2', '嗡，灯这么亮，改天再来'],
  },
  vain: { mainSk: { lazhu: ['talk1', '蜡烛是换灯用的，别烧着我'] } },
  tray: {
    lazhu: ['waxCandle', '蜡烛'],
    hongjiu: ['icon:wine-glass', '红酒'],
    pipa: ['pipa', '琵琶'],
    tanzi: ['quilt', '毯子'],
    meigui: ['icon:rose', '玫瑰'],
    qunzi: ['icon:dress', '裙子'],
    zhentou: ['pillow', '枕头'],
    saoba: ['icon:broom', '扫把'],
    shou: ['pointer', '推窗'],
  },
  room: {
    room: picture(backdrop('room', 'evening')),
    chuang: group({
      new_9: picture(drawProp('window', { open: 1, night: 1 }), { at: WINDOW, size: 230, hidden }),
      old_9: picture(drawProp('window', { night: 1 }), { at: WINDOW, size: 230 }),
    }),
    zhuo: picture('table', { stands: [-290, -330], size: 160 }),
    gui: picture('nightstand', { stands: [75, -250], size: 130 }),
  },
  scene: {
    mainSk: figure(lady, { at: [-90, -420], scale: 0.94 }),
    guest: group({ before_win3: guest([0, 0], 130) }, { at: [230, 0], size: [140, 140], hidden }),
    after_win4: group(
      { a: guest([150, 90], 90), b: guest([250, 130], 110), c: guest([310, -20], 90), d: guest([200, -60], 80) },
      { hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动蜡烛到吊灯',
      says: '灯太亮，他会害羞',
      at: [20, 320],
      size: 130,
      was: drawProp('ceilingLamp', { on: 1 }),
      now: drawProp('ceilingLamp'),
      takes: 'lazhu',
    },
    {
      id: 2,
      tips: '拖动红酒到桌子',
      says: '红酒是我的，他喝别的',
      area: [170, 120, { at: [-290, -260] }],
      on: [-290, -248],
      size: 90,
      now: 'icon:wine-glass',
      takes: 'hongjiu',
    },
    {
      id: 3,
      tips: '拖动琵琶到凳子',
      says: '放首曲子，他就爱嗡嗡的',
      on: [290, -455],
      size: 120,
      was: 'stool',
      now: ['pipa', 130],
      takes: 'pipa',
    },
    {
      id: 4,
      tips: '拖动毯子到电风扇',
      says: '风扇罩上，他站不稳',
      on: [95, -455],
      size: 170,
      was: drawProp('fan', { on: 1 }),
      now: ['quilt', 130],
      takes: 'tanzi',
    },
    {
      id: 5,
      tips: '拖动玫瑰到花露水',
      says: '花露水收走，他闻不了这味',
      on: [75, -130],
      size: 100,
      was: drawProp('sprayBottle', { on: 1 }),
      now: 'icon:rose',
      takes: 'meigui',
    },
    {
      id: 6,
      tips: '拖动裙子给女人',
      says: '胳膊露出来，他喜欢这边',
      area: [160, 250, { at: [-90, -230] }],
      takes: 'qunzi',
    },
    {
      id: 7,
      tips: '拖动枕头到墙上的拍子',
      says: '这个先藏好，别吓着他',
      at: [-290, 60],
      size: 130,
      was: 'swatter',
      now: 'pillow',
      takes: 'zhentou',
    },
    {
      id: 8,
      tips: '拖动扫把到蜘蛛网',
      says: '扫掉，那是他前任',
      at: [-170, 290],
      size: 130,
      was: 'icon:spider-web',
      now: ['sparkles', 80],
      takes: 'saoba',
    },
    { id: 9, tips: '最后拖动小手到窗户', area: [230, 230, { at: WINDOW }], takes: 'shou' },
  ],
});
