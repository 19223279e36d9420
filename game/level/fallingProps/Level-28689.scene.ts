// Her flower has spent the night on the balcony, and she runs to save it. It would have survived anything: it is made of plastic.

import { drawProp, person } from '../../../art/index.ts';
import { touched } from '../../../workshop/kit/boxes.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { fallingPropsScene, offers } from './fallingProps.scene.ts';

const LOOKS = ['ren1', 'ren2', 'ren3', 'ren4', 'ren5', 'ren6'] as const;
type Look = (typeof LOOKS)[number];
const flower = (icon: string, size = 190) => ({ icon, at: 'chest', size, dy: 40, z: 90, hidden: true }) as const;
const holds = (look: Look, mood: 'cry' | 'sad' | 'worried' | 'happy' | 'joy' | 'love') =>
  ({ motion: 'carry', mood, shows: [look], hides: LOOKS.filter(other => other !== look) }) as const;

const girl = person('woman', {
  wears: 'pyjamas',
  color: 'sky',
  hair: 'bun',
  mood: 'worried',
  slots: {
    ren1: { ...flower('draw:iceBlock', 190), z: 91 },
    ren2: flower('wilted-flower'),
    ren3: flower('seedling'),
    ren4: flower('tulip'),
    ren5: flower('hibiscus'),
    ren6: flower('sunflower', 230),
    tie: { icon: 'draw:bandage', at: 'chest', size: 80, dx: 20, dy: 60, z: 92, hidden: true },
    plaster: { icon: 'adhesive-bandage', at: 'chest', size: 80, dx: 20, dy: 60, z: 92, hidden: true },
  },
  acts: {
    a1: { motion: 'carry', mood: 'cry', shows: ['ren1', 'ren2'], hides: ['ren3', 'ren4', 'ren5', 'ren6'] },
    a2: holds('ren2', 'sad'),
    a3: holds('ren3', 'worried'),
    a4: holds('ren4', 'happy'),
    a5: holds('ren5', 'joy'),
    a6: holds('ren6', 'love'),
    stands: { motion: 'carry', mood: 'happy', shows: ['ren6'] },
    stunned: { motion: 'carry', mood: 'shocked', shows: ['ren6'] },
    shocked: { motion: 'carry', mood: 'shocked', shows: ['ren2'] },
  },
});
const doctor = person('doctor', {
  mood: 'neutral',
  acts: {
    looks: { motion: 'think', mood: 'neutral' },
    laughs: { motion: 'laugh', mood: 'joy' },
    no: { motion: 'no', mood: 'bored' },
  },
});

export default fallingPropsScene({
  id: 28689,
  name: '活下去的希望',
  title: '救活她的花',
  levelType: '大师',
  loses: { at: 'end', back: 'first' },
  view: {
    at: [0, -75],
    width: 640,
    of: {
      street0: picture(backdrop('street', 'evening')),
      nv0: figure(
        person('woman', {
          wears: 'pyjamas',
          color: 'sky',
          hair: 'bun',
          mood: 'cry',
          slots: { hua: { icon: 'wilted-flower', at: 'handRight', size: 170 } },
        }),
        { at: [-130, -470] },
      ),
      yi0: figure(doctor, { at: [150, -470] }),
    },
  },
  teller: 'woman',
  messageAt: [0, -615],
  bubbles: {
    nv_talk: { at: [0, 20], voice: 'woman' },
    yi_talk: { at: [190, 120], tail: 'right', voice: 'man' },
    nv3_talk: { at: [-170, 70], voice: 'woman' },
  },
  lines: {
    start: ['nv_talk', '完了，花在阳台冻成冰块了'],
    start2: ['nv_talk', '坚持住，我带你去看医生'],
    w8: ['', '它冷，得晒晒'],
    w23: ['', '叶子断了，包厚实点'],
    w40: ['', '听说花爱听好话'],
    w57: ['', '它渴了，别动剪子'],
    w77: ['', '空调才16度，点它一下再去右边'],
    '10002': ['yi_talk', '再晚一步，塑料都冻裂了'],
    '10003': ['yi_talk', '放心，塑料花，能活一万年'],
    water: ['nv3_talk', '那我给它浇了三年水'],
  },
  counts: '希望',
  good: ['thermos', drawProp('drip', { full: 1 })],
  bad: ['icon:microbe', 'icon:ice', 'icon:hot-pepper'],
  run: [
    ['++', 1],
    { shows: 'taiyang', gives: { left: '5', right: '-5' }, takes: ['left'], warns: 'w8' },
    ['+-+', 2],
    { shows: 'bao', gives: { left: '3', right: '10' }, takes: ['right'], warns: 'w23' },
    ['-++', 3],
    { shows: 'ge', gives: { left: '12', right: '-9' }, takes: ['left'], warns: 'w40' },
    ['+-+', 4],
    { shows: 'shui', gives: { left: '-15', right: '15' }, takes: ['right'], warns: 'w57' },
    ['++', 4],
    { shows: 'kongtiao', gives: { left: '-10', right: '30' }, takes: ['right'], warns: 'w77' },
  ],
  steps: [
    { id: 1, tips: '接住热水和营养液，去左边晒太阳' },
    { id: 2, tips: '拖动女孩到绷带下面' },
    { id: 3, tips: '拖动女孩到夸它下面' },
    { id: 4, tips: '拖动女孩到浇水下面' },
    { id: 5, tips: '点击空调，拖动女孩到空调下面' },
  ],
  failTips: '您的操作已失误，正确操作为【接住所有热水和营养液，选晒太阳、绷带、夸它、浇水，点击空调再选空调25°】',
  role: figure(girl, { at: [0, 0], starts: 'a1' }),
  events: {
    taiyang: offers(['晒太阳', 'icon:sun-with-face'], ['放冰箱', 'fridge']),
    bao: offers(['创可贴', 'icon:adhesive-bandage'], ['绷带', 'bandage']),
    ge: offers(['夸它', 'icon:red-heart'], ['骂它', 'anger']),
    shui: offers(['剪短', 'icon:scissors'], ['浇水', 'wateringCan']),
    kongtiao: offers(['电风扇', 'fan'], ['空调16°', 'airConditioner'], {
      after_tap: picture(drawProp('airConditioner', { on: 1, hot: 1 }), { at: [170, 68], size: 150, hidden: true }),
      step5ClickBox: touched([250, 250], { at: [170, 40] }),
    }),
  },
  end: {
    yiyuan: picture(backdrop('hospital')),
    nv3: figure(girl, { at: [-170, -500], scale: 1.05, starts: 'stands' }),
    yi: figure(doctor, { at: [190, -480], scale: 1.08, starts: 'looks' }),
  },
  game: {
    road: picture(backdrop('street', 'evening')),
  },
});
