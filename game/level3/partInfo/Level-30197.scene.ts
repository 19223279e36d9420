// The Lantern Festival in the village, with twelve sweet dumplings. Somebody takes a thirteenth: the moon is gone.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-205, -445];
const hidden = true;
const eats = { motion: 'eat', mood: 'joy' } as const;
const bowl = { icon: 'draw:sweetDumplings', at: 'handRight', size: 100, hidden } as const;

export default trayScene({
  id: 30197,
  name: '一锅元宵怎么分',
  title: '分完十二碗元宵',
  TimerNum: 180,
  levelType: '搞笑',
  view: {
    at: [0, -10],
    width: 740,
    of: {
      village: picture(backdrop('village', 'evening')),
      granny: figure(person('oldWoman', { mood: 'happy' }), { at: [-210, -330] }),
      last: picture('sweetDumplings', { at: [0, -70], size: 210 }),
      boy: figure(person('boy', { color: 'yellow', mood: 'hungry' }), { at: [210, -290], scale: 1.1 }),
    },
  },
  bubbles: { talk1: { at: [-145, 110], voice: 'woman' }, talk2: { at: [290, -170], tail: 'right', voice: 'boy' } },
  lines: {
    start: ['talk1', '元宵节，快来吃元宵呀'],
    not_4: ['talk1', '树洞黑乎乎的，先叫一声'],
    not_6: ['talk1', '门关着，先敲两下'],
    not_10: ['talk1', '月亮让云挡着呢，拨开它'],
    none: ['talk1', '那儿没人，别浪费'],
    win: ['talk1', '分完了，咦，天咋黑了'],
    win2: ['talk2', '最大的那个，我也吃了'],
  },
  vain: { else: 'none' },
  tray: { what: 'sweetDumplings', count: 12, size: 118 },
  steps: [
    {
      id: 1,
      tips: '拖动元宵给妈妈',
      area: [130, 230, { at: [-145, -75] }],
      says: '芝麻馅的，牙黑了别笑',
      voice: 'woman',
    },
    { id: 2, tips: '拖动元宵给爸爸', area: [130, 230, { at: [0, -75] }], says: '烫烫烫，粘我上颚了' },
    { id: 3, tips: '拖动元宵给兔子灯', area: [130, 130, { at: [145, 20] }], says: '我吃了，更圆了', voice: 'girl' },
    {
      id: 4,
      tips: '点击树洞，拖动元宵给松鼠',
      area: [110, 120, { at: [-300, 20] }],
      says: '不是松果，也行，先藏起来',
      voice: 'girl',
    },
    { id: 5, tips: '拖动元宵给石狮子', area: [130, 150, { at: [-290, -370] }], says: '嘴里含着球呢，放不下' },
    {
      id: 6,
      tips: '双击木门，拖动元宵给邻居',
      area: [120, 200, { at: [285, -100] }],
      says: '闻着味就来了，有花生的吗',
    },
    {
      id: 7,
      tips: '拖动元宵给舞狮的（两次）',
      area: [170, 170, { at: [-135, -370] }],
      says: ['前面的吃了，后面的呢', '我在后面，啥也看不见'],
    },
    {
      id: 8,
      tips: '拖动元宵给小狗',
      area: [120, 120, { at: [15, -385] }],
      says: '汪，它咬住我牙不放',
      voice: 'monster',
    },
    {
      id: 9,
      tips: '拖动元宵给奶奶',
      area: [130, 230, { at: [150, -330] }],
      says: '软的好，牙今天放假',
      voice: 'oldWoman',
    },
    {
      id: 10,
      tips: '左滑乌云，拖动元宵给月亮',
      area: [150, 150, { at: [-30, 255] }],
      says: '像不像我小时候',
      voice: 'girl',
    },
    {
      id: 11,
      tips: '拖动元宵给弟弟',
      area: [120, 190, { at: [290, -340] }],
      says: '就一碗？我再看看别的',
      voice: 'boy',
    },
  ],
  game: {
    village: picture(backdrop('village', 'evening')),
    house: picture('farmhouse', { at: [190, 0], scale: [-0.51, 0.51] }),
    before_win2: picture('icon:full-moon', { at: [-30, 255], size: 150 }),
    tree: picture('tree', { stands: [-300, -200], size: 250 }),
    squirrel: figure(
      animal('mouse', { color: 'orange', mood: 'shocked', slots: { after_4: bowl }, acts: { at_4: eats } }),
      { at: [-300, -40], scale: 0.32, hidden },
    ),
    door2: group(
      {
        neighbour: figure(
          person('clerk', {
            wears: 'hoodie',
            color: 'teal',
            mood: 'hungry',
            slots: { after_6: bowl },
            acts: { at_6: eats },
          }),
          { at: [285, -205], scale: 0.5 },
        ),
      },
      { hidden },
    ),
    motherSk: figure(
      person('mother', {
        wears: 'cardigan',
        color: 'red',
        mood: 'happy',
        slots: { after_1: bowl },
        acts: { at_1: eats, at_win: 'lookAround' },
      }),
      { at: [-145, BACK], scale: 0.62 },
    ),
    fatherSk: figure(person('father', { mood: 'happy', slots: { after_2: bowl }, acts: { at_2: eats } }), {
      at: [0, BACK],
      scale: 0.62,
    }),
    lantern: picture('icon:rabbit-face', { at: [145, 20], size: 120 }),
    lamp: picture('icon:red-paper-lantern', { at: [145, 110], size: 70 }),
    pedestal: picture('stone', { stands: [-290, FRONT], size: 150 }),
    lion: picture('icon:lion', { at: [-290, -345], size: 105 }),
    dance: figure(
      animal('tiger', {
        color: 'red',
        mood: 'joy',
        slots: { after_7: bowl },
        acts: { animation: 'dance', at_7: eats, at_7_2: { motion: 'hop', mood: 'shocked' } },
      }),
      { at: [-135, FRONT], scale: 0.6 },
    ),
    dogSk: figure(animal('dog', { mood: 'hungry', slots: { after_8: bowl }, acts: { at_8: eats } }), {
      at: [15, FRONT],
      scale: 0.42,
    }),
    grannySk: figure(person('oldWoman', { mood: 'happy', slots: { after_9: bowl }, acts: { at_9: eats } }), {
      at: [150, FRONT],
      scale: 0.58,
    }),
    boySk: figure(
      person('boy', {
        color: 'yellow',
        mood: 'hungry',
        slots: { after_11: bowl },
        acts: { at_11: eats, at_win2: { motion: 'eat', mood: 'smug' } },
      }),
      { at: [290, FRONT], scale: 0.62 },
    ),
    after_10: picture('sweetDumplings', { at: [20, 215], size: 60, hidden }),
  },
  boxes: {
    cloudBox: touched('cloud', { at: [-30, 250], size: 210 }),
    holeBox: touched('icon:hole', { at: [-300, -10], size: 90 }),
    doorBox: touched('door', { stands: [285, -205], size: 110 }),
  },
});
