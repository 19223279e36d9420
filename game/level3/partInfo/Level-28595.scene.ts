// Friday evening at the office, eleven slices of pizza, and politeness: nobody takes the last one. Then the light goes out.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-225, -445];
const hidden = true;
const eats = { motion: 'eat', mood: 'joy' } as const;
const slice = { icon: 'pizza', at: 'handRight', size: 110, hidden } as const;

export default trayScene({
  id: 28595,
  name: '最后一块归谁',
  title: '分完十一块披萨',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-145, 95], voice: 'man' },
    talk2: { at: [0, 95], voice: 'woman' },
    talk3: { at: [145, 95], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '加班到九点，公司请吃披萨'],
    none: ['talk1', '放那儿干嘛，大家都饿着'],
    not_8: ['talk3', '门还关着，老板在里面装忙'],
    not_9: ['talk2', '屏幕还黑着，客户等着呢'],
    not_10: ['talk1', '窗外有人敲，先拉开百叶窗'],
    win: ['talk2', '还剩一块，你吃你吃'],
    win2: ['talk3', '我不饿，咦，谁关的灯'],
    win3: ['talk1', '灯亮了，披萨呢'],
  },
  vain: { else: 'none' },
  tray: { what: 'icon:pizza', count: 12, size: 92 },
  steps: [
    { id: 1, tips: '拖动披萨给小王', area: [130, 310, { at: [-145, -55] }], says: '这是我今天第三顿外卖' },
    { id: 2, tips: '拖动披萨给小李', area: [130, 310, { at: [0, -55] }], says: '我减肥，就吃上面那层', voice: 'woman' },
    { id: 3, tips: '拖动披萨给程序员', area: [130, 310, { at: [145, -55] }], says: '别动，我单手写代码' },
    {
      id: 4,
      tips: '拖动披萨给实习生',
      area: [120, 190, { at: [-280, -330] }],
      says: '公司管饭？那我明天还来',
      voice: 'boy',
    },
    {
      id: 5,
      tips: '拖动披萨给保洁阿姨',
      area: [130, 230, { at: [-140, -320] }],
      says: '吃慢点，渣我一会儿扫',
      voice: 'oldWoman',
    },
    {
      id: 6,
      tips: '拖动披萨给公司的猫',
      area: [120, 130, { at: [10, -380] }],
      says: '喵，我是行政部的',
      voice: 'girl',
    },
    {
      id: 7,
      tips: '拖动披萨到打印机',
      area: [150, 120, { at: [155, -380] }],
      says: '滋滋，卡住了，还是热的',
      voice: 'girl',
    },
    {
      id: 8,
      tips: '双击老板办公室的门，拖动披萨给老板',
      area: [120, 200, { at: [300, -110] }],
      says: '从谁的工资里扣，哦，谢谢',
    },
    {
      id: 9,
      tips: '点击电脑，拖动披萨给视频里的客户',
      area: [170, 120, { at: [240, 225] }],
      says: '方案不用改了，我也饿了',
    },
    {
      id: 10,
      tips: '左滑百叶窗，拖动披萨给擦窗师傅',
      area: [150, 150, { at: [-90, 250] }],
      says: '二十楼能吃上热的，真好',
    },
    {
      id: 11,
      tips: '拖动披萨给墙上的优秀员工',
      area: [120, 150, { at: [-285, 190] }],
      says: '挂三年了，头一回有人想起我',
    },
  ],
  game: {
    office: picture(backdrop('office', 'evening')),
    window1: picture('blind', { at: [-90, 250], size: 170 }),
    window2: group(
      {
        pane: picture(drawProp('window', { night: 1 }), { at: [-90, 250], size: 160 }),
        cleaner: figure(person('worker', { mood: 'happy', slots: { after_10: slice }, acts: { at_10: eats } }), {
          at: [-90, 185],
          scale: 0.25,
        }),
      },
      { hidden },
    ),
    frame: picture('photo', { at: [-285, 195], size: 130 }),
    bestSk: figure(person('clerk', { mood: 'smug', slots: { after_11: slice }, acts: { at_11: eats } }), {
      at: [-285, 140],
      scale: 0.22,
    }),
    screen1: picture('television', { at: [240, 225], size: 190 }),
    screen2: group(
      {
        telly: picture(drawProp('television', { on: 1 }), { at: [240, 225], size: 190 }),
        client: figure(person('boss', { mood: 'angry', slots: { after_9: slice }, acts: { at_9: eats } }), {
          at: [240, 170],
          scale: 0.2,
        }),
      },
      { hidden },
    ),
    door1: picture('door', { stands: [300, -225], size: 130 }),
    door2: group(
      {
        open: picture(drawProp('door', { open: 1 }), { stands: [300, -225], size: 150 }),
        bossSk: figure(
          person('boss', { color: 'wine', mood: 'hungry', slots: { after_8: slice }, acts: { at_8: eats } }),
          { at: [300, -225], scale: 0.5 },
        ),
      },
      { hidden },
    ),
    wangSk: figure(
      person('clerk', {
        mood: 'hungry',
        slots: { after_1: slice },
        acts: { at_1: eats, at_win3: { motion: 'lookAround', mood: 'shocked' } },
      }),
      { at: [-145, BACK], scale: 0.62 },
    ),
    liSk: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        color: 'teal',
        mood: 'hungry',
        slots: { after_2: slice },
        acts: { at_2: eats, at_win: { motion: 'give', mood: 'shy' } },
      }),
      { at: [0, BACK], scale: 0.62 },
    ),
    coderSk: figure(
      person('man', {
        wears: 'hoodie',
        color: 'green',
        hair: 'messy',
        mood: 'sleepy',
        slots: { glasses: { look: 'glasses' }, after_3: slice },
        acts: { at_3: eats },
      }),
      { at: [145, BACK], scale: 0.62 },
    ),
    internSk: figure(person('schoolboy', { mood: 'hungry', slots: { after_4: slice }, acts: { at_4: eats } }), {
      at: [-280, FRONT],
      scale: 0.62,
    }),
    auntSk: figure(person('oldWoman', { mood: 'happy', slots: { after_5: slice }, acts: { at_5: eats } }), {
      at: [-140, FRONT],
      scale: 0.58,
    }),
    catSk: figure(
      animal('cat', {
        mood: 'smug',
        slots: { after_6: slice, tie: { icon: 'necktie', at: 'neck', size: 70 } },
        acts: { at_6: eats, at_win3: { motion: 'eat', mood: 'smug', shows: ['after_6'] } },
      }),
      { at: [10, FRONT], scale: 0.42 },
    ),
    printer: picture('icon:printer', { at: [155, -385], size: 130 }),
    after_7: picture('icon:pizza', { at: [155, -320], size: 60, hidden }),
    after_win2: cover({ opacity: 235, hidden }),
  },
  boxes: {
    blindBox: touched([170, 170], { at: [-90, 250] }),
    tvNode: touched([190, 130], { at: [240, 225] }),
    doorBox: touched([130, 210], { at: [300, -115] }),
  },
});
