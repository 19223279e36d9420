// A robot made to order is put together before an audience, and becomes more human with every
// part. It can dance. It can't do anything else. A robot is put together in front of an audience.

import { dot, rect, repeat } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const METAL = '#b9c6d3';
const BABBLE = { letters: 60, color: '#ffffff', rim: '#4a3558' } as const;
const SHIRT = { color: 'red', sleeve: 'short' } as const;

/** It has no face yet. */
const plate = drawing(
  () =>
    rect(-56, -46, 112, 108, METAL, 40) +
    rect(-46, -36, 92, 86, '#cdd8e4', 30) +
    [-40, 40].map(x => dot(x, 44, 4, '#7d8a9c')).join(''),
  () => ({ x: -61, y: -53, width: 122, height: 122 }),
);
/** … or one of lamps. */
const lamps = drawing(
  () =>
    [-26, 26].map(x => rect(x - 15, -18, 30, 30, '#2f3a52', 7) + rect(x - 9, -12, 18, 18, '#5df0e0', 4)).join('') +
    rect(-26, 26, 52, 14, '#2f3a52', 5) +
    repeat(5, i => rect(-22 + i * 9, 29, 5, 8, '#5df0e0', 1)),
  () => ({ x: -50, y: -50, width: 100, height: 100 }),
);
const robot = person('man', {
  skin: 'fair',
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    tie: { body: 'normal', skin: METAL },
    kuzi: { wear: 'trousers', color: 'grey' },
    yifu: { wear: 'top', color: 'grey', sleeve: 'none' },
    mian: { icon: plate, at: 'face', size: 122, dy: 4, z: 78 },
    chilun: { icon: 'draw:cog', at: 'chest', size: 80 },
    guang: { icon: 'sparkles', at: 'head', size: 46, dx: -26, dy: 26 },
    tianxian: { icon: 'satellite-antenna', at: 'head', size: 80, dy: -18 },
  },
  acts: {
    /** Behind the stage. */
    hou: { motion: 'still', hides: ['tie', 'kuzi', 'yifu', 'mian', 'chilun', 'guang', 'tianxian', 'face'] },
    once_begin_2: { motion: 'appear' },
    at_start: { motion: 'idle', mood: 'neutral' },
    at_6_1: { motion: 'cry', mood: 'cry' },
    animation: { motion: 'idle', mood: 'neutral' },
    gaoxing: { motion: 'nod', mood: 'joy' },
    at_won: { motion: 'dance', mood: 'joy' },
    at_won_2: { motion: 'dance', mood: 'joy' },
    at_won_3: { motion: 'dance', mood: 'smug' },
    at_lost: { motion: 'bow', mood: 'joy' },
    at_lost_2: { motion: 'bow', mood: 'joy' },
  },
});
const presenter = person('clerk', {
  wears: 'suit',
  color: 'purple',
  slots: { hua: { icon: 'microphone', at: 'handRight', size: 80 } },
  acts: {
    at_start: { motion: 'wave', mood: 'joy' },
    at_start_2: { motion: 'point', mood: 'smug' },
    at_won: { motion: 'clap', mood: 'joy' },
    at_lost_2: { motion: 'no', mood: 'smug' },
  },
});
const woman = person('mother', {
  wears: 'casual',
  color: 'orange',
  hair: 'ponytail',
  acts: {
    at_start: { motion: 'clap', mood: 'joy' },
    at_right: { motion: 'clap', mood: 'joy' },
    at_wrong: { motion: 'coverEars', mood: 'worried' },
    at_6_0: { motion: 'dance', mood: 'joy' },
    at_won: { motion: 'clap', mood: 'love' },
    at_won_2: { motion: 'point', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'scared', mood: 'shocked' },
    at_lost_2: { motion: 'angry', mood: 'angry' },
  },
});

export default dressUpScene({
  id: 30214,
  name: '机器人到货了',
  title: '把机器人装得像真人',
  levelType: '搞笑',
  who: 'ji',
  copies: ['jiesuan_ji'],
  counts: '完成度',
  view: {
    at: [30, -165],
    width: 740,
    of: {
      stage0: picture(backdrop('stage')),
      nv0: figure(woman, { at: [265, -500], scale: 0.84 }),
      ji0: figure(robot, { at: [-20, -540] }),
    },
  },
  bubbles: {
    zhu_talk: { at: [-240, 0], mood: 'happy' },
    nv_talk: { at: [265, -60], tail: 'right', who: 'nv' },
    ji_talk: { at: [0, 0] },
    nv_talk2: { at: [220, 0], who: 'nv2', tail: 'right' },
    ji_talk2: { at: [-60, 20], who: 'jiesuan_ji' },
    zhu_talk2: { at: [-240, 30], who: 'zhu2' },
  },
  speaks: 'ji_talk',
  still: 1,
  puffs: 'whenTaken',
  waits: true,
  set: { flightSeconds: 7 },
  goes: { begin: { zhu: [-250, -340] }, hint_1: { zhu: [-640, -340] } },
  lines: {
    begin: ['', '', 1],
    begin_2: ['', '', 1],
    start: ['zhu_talk', '女士，您定做的机器人到货了'],
    start_2: ['zhu_talk', '装好了，它啥都会'],
    won: ['ji_talk2', '开机成功，先跳一个'],
    won_2: ['nv_talk2', '跳得真好，那去把碗洗了'],
    won_3: ['ji_talk2', '洗碗功能，请充会员'],
    lost: ['ji_talk2', '欢迎光临，欢迎光临'],
    lost_2: ['zhu_talk2', '亲，拆封了不退哦'],
  },
  steps: [
    {
      asks: '脑子是空的，给它装一个',
      left: ['普通芯片', 'graphicsCard', '一加一等于，请稍后再拨'],
      right: ['神经大脑', 'icon:brain', '我醒了，请问几点下班', { icon: lamps, at: 'face', size: 100, z: 79 }],
      answer: 'right',
    },
    {
      asks: '指挥它，得腾出两只手嗑瓜子',
      hides: ['tianxian'],
      left: ['控制手柄', 'icon:video-game', '你一按，我就原地跳'],
      right: [
        '脑机接口',
        'headMassager',
        '你刚才在想火锅，我也想',
        { icon: 'draw:headMassager', at: 'head', size: 130, dy: 20 },
      ],
      answer: 'right',
    },
    {
      asks: '一身铁皮，走路像搬家',
      hides: ['chilun', 'mian', '神经大脑', '脑机接口'],
      left: ['机械身体', 'icon:mechanical-arm', '更响了，楼下上来敲门了', { icon: 'draw:cog', at: 'chest', size: 110 }],
      right: ['仿生皮肤', 'icon:flexed-biceps', '别捏，我怕痒', { body: 'normal', skin: 'fair' }, ['tie']],
      answer: 'right',
    },
    {
      asks: '头顶反光，装点头发，别像报警灯',
      hides: ['hair', 'guang'],
      left: ['白头发', 'head', '染的，我才出厂三天', { hair: 'spiky', color: 'white' }],
      right: ['红头发', 'head', '滴滴，我是不是着火了', { hair: 'spiky', color: 'red' }],
      answer: 'left',
    },
    {
      asks: '上台得穿件像样的',
      hides: ['yifu'],
      left: ['红短袖', outfit('top', SHIRT), '穿这个，我该去送外卖', { wear: 'top', ...SHIRT }],
      right: [
        '红西装',
        outfit('suit', { color: 'red' }),
        '扣子一系，腿就想跳舞',
        [
          { wear: 'suit', color: 'red' },
          { shoes: 'loafers', color: 'black' },
        ],
      ],
      answer: 'right',
    },
    {
      asks: '两节课撞一块了，都不能缺',
      left: ['人类情感', 'icon:red-heart', '呜呜，拖把断了一根毛'],
      right: ['人类语言', 'icon:speech-balloon', '您好您好您好您好您好'],
      third: ['人类行为', 'icon:footprints', '学会了，先刷会手机', { icon: 'mobile-phone', at: 'handRight', size: 80 }],
      opening: 'merge',
      answer: 'third',
    },
  ],
  s1: {
    stage: picture(backdrop('stage')),
    zhu: figure(presenter, { at: [-640, -340], scale: 0.74 }),
    after_6_1: words('呜呜呜', BABBLE, { at: [70, -130], angle: 12, hidden: true }),
    after_6_2: words('您好您好', BABBLE, { at: [-220, -60], angle: 12, hidden: true }),
    nv: figure(woman, { at: [292, -480], scale: 0.8 }),
    ji: figure(robot, { at: [-20, -540], starts: 'hou' }),
  },
  s2: {
    stage2: picture(backdrop('stage', 'festive')),
    zhu2: figure(presenter, { at: [-255, -340], scale: 0.76 }),
    nv2: figure(woman, { at: [250, -520], scale: 0.92 }),
    jiesuan_ji: figure(robot, { at: [0, -540] }),
  },
});
