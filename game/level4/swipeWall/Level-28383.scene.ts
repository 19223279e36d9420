// Whatever is good for people makes this patient worse. He needs oil, a screwdriver and a battery, and his guarantee ended yesterday.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const hidden = true;
const patient = person('man', {
  skin: '#b9c6d3',
  hair: 'none',
  wears: 'pyjamas',
  color: 'sky',
  shoes: 'none',
  mood: 'dizzy',
  slots: {
    before_7_0: { icon: 'draw:spark', at: 'head', size: 110, dx: -50, dy: -40 },
    zang: { look: 'dirty' },
    lou: { icon: 'draw:leak', at: 'handLeft', size: 90 },
    luosi: { icon: 'draw:screw', at: 'head', size: 46, dx: 74, dy: 70 },
    deng: { icon: 'light-bulb', at: 'head', size: 90, dy: -70, hidden },
  },
  acts: {
    animation: { motion: 'still', mood: 'dizzy' },
    at_over: { motion: 'wave', mood: 'joy', shows: ['deng'] },
    at_won: { motion: 'wave', mood: 'happy', shows: ['deng'] },
    at_won_2: { motion: 'still', mood: 'happy', shows: ['deng'] },
    at_won_3: { motion: 'talk', mood: 'happy', shows: ['deng'] },
    at_lost: { motion: 'sleep', mood: 'asleep' },
    at_lost_2: { motion: 'sleep', mood: 'asleep' },
  },
});
const doctor = person('doctor', {
  acts: {
    at_start: { motion: 'run', mood: 'shocked' },
    at_right: { motion: 'thumbsUp', mood: 'joy' },
    at_wrong: { motion: 'scared', mood: 'shocked' },
    at_won: { motion: 'wipe', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'talk', mood: 'worried' },
  },
});
const wife = person('oldWoman', {
  acts: { at_won_2: { motion: 'give', mood: 'happy' }, at_won_3: { motion: 'angry', mood: 'angry' } },
});

export default dressUpScene({
  id: 28383,
  name: '病人等不了了',
  title: '抢救冒火花的病人',
  levelType: '搞笑',
  who: 'ren',
  copies: ['jiesuan_ren'],
  view: { at: [60, -165], width: 700 },
  bubbles: {
    yi_talk: { at: [270, -60], tail: 'right', voice: 'man' },
    ren_talk: { at: [0, 0], voice: 'man' },
    yi_talk2: { at: [-220, 20], voice: 'man' },
    qi_talk: { at: [230, -50], tail: 'right', voice: 'oldWoman' },
    ren_talk2: { at: [10, 50], voice: 'man' },
  },
  speaks: 'yi_talk',
  speaker: 'yi',
  lines: {
    start: ['yi_talk', '病人都冒火花了，快抢救'],
    over: ['yi_talk', '他眼睛亮了，真亮了，六十瓦'],
    won: ['yi_talk2', '手术成功，电池别装反就行'],
    won_2: ['qi_talk', '我家扫地机器人，还保修吧'],
    won_3: ['ren_talk2', '滴，保修昨天到期，请续费'],
    lost: ['ren_talk2', '滴，电量不足，再见'],
    lost_2: ['yi_talk2', '家属，说明书带了吗'],
    nothing: ['yi_talk', '别愣着，他又冒烟了'],
  },
  steps: [
    {
      asks: '先推进手术室，他可不轻',
      left: ['担架', 'stretcher', '八个人抬，杆子先断了'],
      right: ['小推车', 'wheelbarrow', '他还说了声，倒车请注意'],
      answer: 'right',
    },
    {
      asks: '胳膊一动，嘎吱嘎吱响',
      left: ['止疼片', 'icon:pill', '从后背的小窗掉出来了'],
      right: ['一瓶油', 'oilBottle', '喝完不响了，还打了个滑'],
      answer: 'right',
    },
    {
      asks: '脑袋右边，好像松了',
      hides: ['luosi'],
      left: ['螺丝刀', 'icon:screwdriver', '拧三圈，会背乘法口诀了'],
      right: ['绷带', 'bandage', '包好了，里面还在转', { look: 'bandage' }],
      answer: 'left',
    },
    {
      asks: '浑身是灰，他又见不得水',
      hides: ['zang'],
      left: ['热水澡', 'icon:shower', '他死机了，重启了半小时', { icon: 'draw:steam', at: 'head', size: 130, dy: -40 }],
      right: ['鸡毛掸子', 'featherDuster', '掸干净了，这怎么有个开关'],
      answer: 'right',
    },
    {
      asks: '胳膊在漏，赶紧止住',
      hides: ['lou'],
      left: ['胶带', 'tape', '缠两圈，一滴都不漏', { icon: 'draw:tape', at: 'handLeft', size: 60 }],
      right: [
        '红糖水',
        'icon:teacup-without-handle',
        '喝多少，漏多少',
        { icon: 'draw:leak', at: 'handLeft', size: 130 },
      ],
      answer: 'left',
    },
    {
      asks: '他突然没声了，跟我家电视一样',
      left: ['听诊器', 'icon:stethoscope', '里面有人说，请插卡'],
      right: ['拍两下', 'icon:waving-hand', '拍好了，他接着报天气预报'],
      answer: 'right',
    },
    {
      asks: '输哪种血都不对，两袋都划走',
      left: ['A型血', drawProp('medicineBottle', { color: 'red' }), '他问有没有九五号的'],
      right: ['B型血', drawProp('medicineBottle', { color: 'orange' }), '他尝了尝，说缺点机油'],
      third: ['五号电池', 'icon:battery', '原来他是五号的', { icon: 'battery', at: 'chest', size: 70, turn: 90 }],
      opening: 'away',
      answer: 'third',
    },
  ],
  s1: {
    corridor: picture(backdrop('hospitalCorridor')),
    yi: figure(doctor, { at: [285, -490], scale: 0.82 }),
    ren: figure(patient, { at: [-20, -540] }),
  },
  s2: {
    ward: picture(backdrop('hospital')),
    yi2: figure(doctor, { at: [-215, -520], scale: 0.92 }),
    qi: figure(wife, { at: [235, -560], scale: 0.95 }),
    jiesuan_ren: figure(patient, { at: [10, -540], scale: 0.95 }),
  },
});
