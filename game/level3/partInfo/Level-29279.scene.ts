// Eleven Swiss rolls and a family. Mother has cut them, and always says that she isn't hungry. Somebody might give her all of them.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-225, -445];
const hidden = true;
const eats = { motion: 'eat', mood: 'joy' } as const;

const roll = { icon: 'draw:swissRoll', at: 'handRight', size: 110, hidden } as const;

export default trayScene({
  id: 29279,
  name: '分配瑞士卷',
  title: '分完十一个瑞士卷',
  loses: { at: 'end' },
  levelType: '暖心',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [0, 95], voice: 'woman' },
    talk2: { at: [-145, 95], voice: 'man' },
  },
  lines: {
    start: ['talk1', '刚切好的，你们先吃，我不饿'],
    again: ['talk1', '还给我？那我可真吃了'],
    only: ['talk2', '都给妈吧，我们看着就饱'],
    not_4: ['talk2', '电视还黑着呢，先开开'],
    not_5: ['talk1', '洞里有动静，先敲敲门'],
    not_7: ['talk2', '窗外好像有人，开窗看看'],
    win: ['talk2', '一人一个，谁也没少'],
    win2: ['talk1', '头一回，我吃的不是边角料'],
    none: ['talk1', '凭什么老娘不配吃了', 2.5],
    hungry: ['', '还有人没吃上', 1.5],
    all: ['talk1', '十一个，我全吃了，舒服'],
    all2: ['talk2', '妈，你嘴角还有一个'],
  },
  tray: { what: 'swissRoll', count: 11, size: 92 },
  steps: [
    {
      id: 2,
      tips: '拖动一个瑞士卷给妈妈',
      area: [130, 310, { at: [0, -55] }],
      says: '我吃中间的？以前都吃边',
      voice: 'woman',
      errorTips: '您已操作失误，瑞士卷要么只给妈妈一个，要么全部都给妈妈',
    },
    { id: 1, tips: '拖动一个瑞士卷给爸爸', area: [130, 310, { at: [-145, -55] }], says: '一口一个，别问味道' },
    {
      id: 3,
      tips: '拖动一个瑞士卷给女儿',
      area: [120, 190, { at: [145, -110] }],
      says: '我先把它拆开，像卷尺',
      voice: 'girl',
    },
    {
      id: 8,
      tips: '拖动一个瑞士卷给儿子',
      area: [120, 190, { at: [-280, -330] }],
      says: '妈，妹妹那个比我大',
      voice: 'boy',
    },
    {
      id: 9,
      tips: '拖动一个瑞士卷给奶奶',
      area: [130, 230, { at: [-140, -320] }],
      says: '不甜，正好，再甜点就好了',
      voice: 'oldWoman',
    },
    {
      id: 6,
      tips: '拖动一个瑞士卷给小狗',
      area: [130, 120, { at: [15, -380] }],
      says: '汪，是卷的，我以为是尾巴',
      voice: 'monster',
    },
    {
      id: 11,
      tips: '拖动一个瑞士卷给小猫',
      area: [120, 130, { at: [150, -380] }],
      says: '喵，放下，转过去，我自己来',
      voice: 'girl',
    },
    {
      id: 5,
      tips: '点击墙角的洞，拖动一个瑞士卷给老鼠',
      area: [110, 110, { at: [300, -385] }],
      says: '吱，头一回有人请我',
      voice: 'girl',
    },
    {
      id: 4,
      tips: '点击电视，拖动一个瑞士卷给电视里的农民',
      area: [170, 120, { at: [240, 225] }],
      says: '种了一年小麦，总算见着面了',
    },
    {
      id: 7,
      tips: '点击窗户，拖动一个瑞士卷给邻居',
      area: [150, 150, { at: [-90, 250] }],
      says: '我就路过，怎么还有我的',
      voice: 'woman',
    },
    { id: 10, tips: '拖动一个瑞士卷给财神爷', area: [120, 150, { at: [-285, 180] }], says: '都送钱给我，没人送吃的' },
    {
      id: 12,
      tips: '',
      area: [125, 240, { at: [300, -105] }],
      says: '放冰箱，我又舍不得吃了',
      voice: 'woman',
      errorTips: '您已操作失误，瑞士卷不能放进冰箱',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    window1: picture('window', { at: [-90, 250], size: 160 }),
    window2: group(
      {
        pane: window(
          [140, 140],
          {
            view: figure(
              person('woman', {
                wears: 'apron',
                color: 'green',
                mood: 'happy',
                slots: { after_7: roll },
                acts: { at_7: eats },
              }),
              { at: [0, -215], scale: 0.55 },
            ),
          },
          { at: [-90, 250] },
        ),
        frame: picture('windowFrame', { at: [-90, 250], size: 160 }),
      },
      { hidden },
    ),
    god: picture('poster', { at: [-285, 185], size: 120 }),
    godSk: figure(
      person('boss', {
        wears: 'scholar',
        color: 'red',
        mood: 'happy',
        slots: { after_10: roll },
        acts: { at_10: eats },
      }),
      { at: [-285, 90], scale: 0.3 },
    ),
    screen1: picture('television', { at: [240, 225], size: 190 }),
    screen2: group(
      {
        telly: picture(drawProp('television', { on: 1 }), { at: [240, 225], size: 190 }),
        farmerSk: figure(person('farmer', { mood: 'happy', slots: { after_4: roll }, acts: { at_4: eats } }), {
          at: [240, 170],
          scale: 0.2,
        }),
      },
      { hidden },
    ),
    fatherSk: figure(
      person('father', { mood: 'hungry', slots: { after_1: roll }, acts: { at_1: eats, at_win: 'thumbsUp' } }),
      { at: [-145, BACK], scale: 0.62 },
    ),
    motherSk: figure(
      person('mother', {
        wears: 'apron',
        mood: 'happy',
        slots: { after_2: roll },
        acts: { at_2: eats, at_all: { motion: 'dance', mood: 'joy' }, at_win2: { motion: 'happy', mood: 'love' } },
      }),
      { at: [0, BACK], scale: 0.62 },
    ),
    daughterSk: figure(person('girl', { mood: 'hungry', slots: { after_3: roll }, acts: { at_3: eats } }), {
      at: [145, BACK],
      scale: 0.62,
    }),
    fridgeBox: picture('fridge', { stands: [300, -225], size: 130 }),
    sonSk: figure(person('boy', { mood: 'hungry', slots: { after_8: roll }, acts: { at_8: eats } }), {
      at: [-280, FRONT],
      scale: 0.62,
    }),
    grannySk: figure(person('oldWoman', { mood: 'happy', slots: { after_9: roll }, acts: { at_9: eats } }), {
      at: [-140, FRONT],
      scale: 0.58,
    }),
    dogSk: figure(animal('dog', { mood: 'hungry', slots: { after_6: roll }, acts: { at_6: eats } }), {
      at: [15, FRONT],
      scale: 0.42,
    }),
    catSk: figure(animal('cat', { mood: 'smug', slots: { after_11: roll }, acts: { at_11: eats } }), {
      at: [150, FRONT],
      scale: 0.42,
    }),
    mouseSk: figure(animal('mouse', { mood: 'shocked', slots: { after_5: roll }, acts: { at_5: eats } }), {
      at: [300, FRONT],
      scale: 0.32,
      hidden,
    }),
  },
  boxes: {
    windowBox: touched([160, 160], { at: [-90, 250] }),
    tvNode: touched([190, 130], { at: [240, 225] }),
    holeBox: touched('icon:hole', { at: [300, -400], size: 90 }),
  },
});
