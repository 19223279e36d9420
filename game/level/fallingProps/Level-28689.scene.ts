// Grandmother has looked for her false teeth in the snow all morning. They are in her ice lolly.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { touched } from '../../../workshop/kit/boxes.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { fallingPropsScene, offers } from './fallingProps.scene.ts';

const hidden = true;
const bump = drawing(
  () => oval(0, 0, 26, 20, '#e0607a') + oval(-7, -6, 8, 5, '#f6b0bd'),
  () => ({ x: -26, y: -20, width: 52, height: 40 }),
);
/** A block of ice round each foot. */
const frozenFeet = drawing(
  () =>
    [-62, 4]
      .map(x => rect(x, -34, 58, 68, '#8fd3f7', 12, 'opacity=".85"') + line(`${x + 14},-20 ${x + 14},6`, '#ffffff', 7))
      .join(''),
  () => ({ x: -62, y: -34, width: 124, height: 68 }),
);
/** She has looked for them all morning. */
const teeth = drawing(
  () =>
    rect(-44, -26, 88, 52, '#e0607a', 22) +
    [-32, -16, 0, 16].map(x => rect(x, -16, 14, 15, '#ffffff', 4) + rect(x, 2, 14, 15, '#ffffff', 4)).join(''),
  () => ({ x: -44, y: -26, width: 88, height: 52 }),
);
const toothy = collage(['popsicle', 0, 0, 150], [teeth, 0, 26, 84]);
const granny = person('oldWoman', {
  slots: {
    '1bingkuai': { icon: 'draw:iceBlock', at: 'chest', size: 330, dy: 20, z: 91, hidden },
    coldFeet: { icon: frozenFeet, at: 'feet', size: 130, dy: 34, hidden },
    wound: { icon: bump, at: 'face', size: 34, dx: 24, dy: -36, hidden },
    bengdai: { look: 'bandage', hidden },
    chuangketie: { look: 'plaster', hidden },
    gums: { look: 'teeth', color: '#8c1636', hidden },
    yaren: { icon: toothy, at: 'handRight', size: 150, hidden },
    bingbang: { icon: 'draw:popsicle', at: 'handRight', size: 110, hidden },
  },
  acts: {
    animation: { motion: 'still', mood: 'asleep', shows: ['1bingkuai'] },
    cold: { motion: 'shake', mood: 'sad' },
    a1: { motion: 'still', mood: 'asleep', shows: ['1bingkuai', 'wound'] },
    a2: { motion: 'shake', mood: 'sad', shows: ['wound'] },
    a3: { motion: 'scared', mood: 'worried' },
    a4: { motion: 'idle', mood: 'sleepy', shows: ['coldFeet'] },
    a5: { motion: 'idle', mood: 'happy', shows: ['gums'] },
    a6: { motion: 'happy', mood: 'joy', shows: ['gums'], hides: ['bengdai', 'chuangketie'] },
    at_bing: { motion: 'eat', mood: 'love', shows: ['bingbang', 'gums'], hides: ['bengdai', 'chuangketie'] },
    at_yao: { motion: 'give', mood: 'shocked', shows: ['yaren', 'gums'], hides: ['bengdai', 'chuangketie'] },
    at_10002: { motion: 'still', mood: 'asleep', shows: ['1bingkuai'] },
  },
});
const girl = person('girl', {
  view: 'side',
  hair: 'ponytail',
  acts: {
    animation: { motion: 'push', mood: 'worried' },
    at_10003: { motion: 'jump', mood: 'joy' },
    at_bing: { motion: 'still', mood: 'shocked' },
    at_yao: { motion: 'laugh', mood: 'joy' },
    at_10002: { motion: 'cry', mood: 'cry' },
  },
});
const doctor = person('doctor', {
  acts: {
    animation: { motion: 'think', mood: 'neutral' },
    at_10003: { motion: 'clap', mood: 'happy' },
    at_bing: { motion: 'coverEyes', mood: 'dizzy' },
    at_yao: { motion: 'think', mood: 'worried' },
    at_10002: { motion: 'point', mood: 'neutral' },
  },
});

/** A bag that is seen against the snow. */
const nutrient = drawing(
  () =>
    line('0,-74 0,-92', '#3a4a78', 7) +
    line('0,74 0,104', '#3a4a78', 7) +
    rect(-50, -76, 100, 152, '#2f6fd6', 26) +
    rect(-38, -30, 76, 94, '#ffd34f', 16) +
    rect(-7, -12, 14, 50, '#e5484d', 3) +
    rect(-25, 6, 50, 14, '#e5484d', 3),
);

export default fallingPropsScene({
  id: 28689,
  name: '活下去的希望',
  title: '救活冻住的奶奶',
  closes: 'yao',
  levelType: '大师',
  view: { at: [0, -260], width: 640 },
  teller: 'girl',
  messageAt: [0, -615],
  sounds: { freezes: { sound: 'wind' } },
  bubbles: {
    nv_talk: { at: [-150, -50], who: 'sunnv' },
    yi_talk: { at: [215, 130], tail: 'right' },
    nai_talk: { at: [0, -10], who: 'nai3', voice: 'woman' },
  },
  lines: {
    start: ['nv_talk', '奶奶在雪地里找假牙，找了一上午'],
    start2: ['nv_talk', '冻成冰棍了，快送医院'],
    start3: ['nv_talk', '一样都别漏，漏一样她又得冻上'],
    spoilt: ['nv_talk', '出错了，奶奶又得冻上，这趟白推了'],
    w8: ['', '冰得慢慢化，急了奶奶要炸'],
    w23: ['', '头上磕了一大块，小的盖不住'],
    w40: ['', '肚子里还凉着，她又没牙嚼'],
    w57: ['', '脚还是两块冰，捂着更化不了'],
    w77: ['', '右边空调才16度，得先调热点'],
    '10002': ['yi_talk', '还硬着呢，先放太阳底下吧'],
    '10003': ['yi_talk', '活过来了，奶奶想吃点啥'],
    bing: ['nai_talk', '来根冰棍，没牙也能吃'],
    yao: ['nai_talk', '哎哟，冰棍咬我，这不是我的牙吗'],
  },
  counts: '希望',
  good: ['thermos', nutrient],
  bad: ['icon:microbe', 'icon:ice', 'icon:hot-pepper'],
  rule: '漏一个就救不活',
  run: [
    ['++', 1],
    { shows: 'taiyang', gives: { left: '5', right: '-5' }, takes: ['left'], warns: 'w8' },
    ['+-+', 2],
    { shows: 'bao', gives: { left: '3', right: '10' }, takes: ['right'], warns: 'w23' },
    ['-++', 3],
    { shows: 'tang', gives: { left: '12', right: '-9' }, takes: ['left'], warns: 'w40' },
    ['+-+', 4],
    { shows: 'jiao', gives: { left: '-15', right: '15' }, takes: ['right'], warns: 'w57' },
    ['++', 4],
    { shows: 'kongtiao', gives: { left: '-10', right: '-30' }, takes: ['right'], warns: 'w77' },
  ],
  steps: [
    { id: 1, tips: '接住热水和营养液，去左边晒太阳' },
    { id: 2, tips: '拖动奶奶到绷带下面' },
    { id: 3, tips: '拖动奶奶到热汤下面' },
    { id: 4, tips: '拖动奶奶到泡脚下面' },
    { id: 5, tips: '点击空调，|拖动奶奶到空调下面' },
  ],
  failTips: '您的操作已失误，正确操作为【接住所有热水和营养液，选晒太阳、绷带、热汤、泡脚，点击空调再选空调25°】',
  role: group({
    sunnv: figure(girl, { at: [-125, 0], scale: 0.72 }),
    danjia: picture('stretcher', { stands: [20, -20], size: 330 }),
    nai: figure(granny, { at: [20, 50], scale: 0.86, starts: 'a1' }),
    laonainai_hp: picture('heartMonitor', { at: [135, 85], size: 84 }),
  }),
  events: {
    taiyang: offers(['晒太阳', 'icon:sun-with-face'], ['烤大火', 'fire']),
    bao: offers(['创可贴', 'icon:adhesive-bandage'], ['绷带', 'bandage']),
    tang: offers(['热汤', 'soup'], ['烤玉米', 'icon:ear-of-corn']),
    jiao: offers(['厚棉袜', 'icon:socks'], ['泡脚', drawProp('basin', { full: 1 })]),
    kongtiao: offers(['电风扇', 'fan'], ['空调16°', 'airConditioner'], {
      hot: picture(drawProp('airConditioner', { on: 1, hot: 1 }), { at: [170, 68], size: 150, hidden }),
      step5ClickBox: touched([250, 250], { at: [170, 40] }),
    }),
  },
  end: {
    yiyuan: picture(backdrop('hospital')),
    yi: figure(doctor, { at: [220, -480] }),
    danjia3: picture('stretcher', { stands: [0, -560], size: 360 }),
    nai3: figure(granny, { at: [0, -490], scale: 0.95, starts: 'a6' }),
    nv3: figure(girl, { at: [-230, -540], scale: 0.95 }),
  },
  game: {
    road: picture(backdrop('street', 'sunless')),
    snow: picture('snowField', { stands: [0, -900], scale: 0.85 }),
  },
});
