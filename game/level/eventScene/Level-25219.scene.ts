// A surprise party, and she is on the stairs. Everybody turns into
// furniture. She is glad to be alone at last, and sits down on a friend.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, cover, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const SWITCH = { at: [325, 120], size: 80 } as const;
const still = { motion: 'still', mood: 'worried' } as const;

export default eventScene({
  id: 25219,
  name: '快藏好别露馅',
  title: '把朋友藏成家具',
  levelType: '动脑',
  view: { at: [0, -40], width: 740 },
  bubbles: {
    deng_talk: { at: [-255, 135] },
    hua_talk: { at: [-110, 125], voice: 'girl' },
    hua2_talk: { at: [65, 120] },
    lian_talk: { at: [235, 130], tail: 'right' },
    yizi_talk: { at: [-95, -190], mood: 'happy' },
    ta_talk: { at: [0, 20] },
  },
  lines: {
    start: ['deng_talk', '她到楼下了，都藏好，别露馅'],
    not_9: ['deng_talk', '先别关，还有没藏好的'],
    cake: ['yizi_talk', '别给我蛋糕，我忍不住的'],
    win: ['ta_talk', '终于到家了，今天谁也不想见'],
    win2: ['deng_talk', '那我们，还出不出来'],
  },
  steps: [
    { id: 1, tips: '拖动灯罩给左边的男人', says: ['deng_talk', '我是灯，坏的，别开我'] },
    { id: 2, tips: '拖动盆栽给绿衣服女孩', says: ['hua_talk', '三天浇一次水，谢谢'] },
    { id: 3, tips: '拖动画框给红衣服女人', says: ['hua2_talk', '别让我笑，画不会笑'] },
    { id: 4, tips: '拖动窗帘给男孩', says: ['lian_talk', '窗帘底下有鞋，正常吧'] },
    { id: 5, tips: '拖动沙发套给厨师', says: ['yizi_talk', '我是沙发，就怕有人坐'] },
    { id: 6, tips: '拖动蛋糕到纸箱', says: ['yizi_talk', '蛋糕藏哪了，我记得最牢'] },
    { id: 7, tips: '拖动气球到窗户', says: ['lian_talk', '飞了，八十块呢'] },
    { id: 8, tips: '上滑墙上的横幅', says: ['hua_talk', '生日快乐四个字，差点露馅'] },
    { id: 9, tips: '点击开关关灯', says: ['deng_talk', '嘘，她上楼了'] },
  ],
  vain: {
    before_1: { deng: ['deng_talk', '我一米八，就这脑袋没处藏'] },
    before_2: { hua: ['hua_talk', '我一紧张就抖，像刮风了'] },
    before_3: { hua2: ['hua2_talk', '我往墙上一靠就行'] },
    before_4: { lian: ['lian_talk', '我躲哪都露脚'] },
    yizi: { dangao: 'cake' },
    before_5: { yizi: { else: ['yizi_talk', '我肚子软，靠过的都不想起来'] } },
    chuang: { brought: ['lian_talk', '窗户不用藏，它就是窗户'], else: ['lian_talk', '跳窗不行，这是六楼'] },
    before_6: { zhixiang: ['yizi_talk', '这箱子是给蛋糕留的'] },
  },
  game: {
    room: picture(backdrop('room', 'evening')),
    hengfu: group(
      {
        click: area([0, 0]),
        bu: picture('banner', { size: 300 }),
        zi: words('生日快乐', { letters: 40, color: '#ffe27a' }, { at: [0, 12] }),
      },
      { at: [-90, 320], size: [300, 130] },
    ),
    chuang: picture(drawProp('window', { open: 1 }), { at: [160, 260], size: [130, 180] }),
    deng: figure(
      person('man', {
        color: 'yellow',
        mood: 'worried',
        slots: { shade: { icon: 'draw:lampshade', at: 'face', size: 210, dy: -20, ...hidden } },
        acts: { hides: still },
      }),
      { at: [-275, -270], scale: 0.72 },
    ),
    hua: figure(
      person('woman', {
        color: 'green',
        mood: 'shocked',
        slots: { plant: { icon: 'potted-plant', at: 'face', size: 200, dy: 30, ...hidden } },
        acts: { hides: still },
      }),
      { at: [-120, -270], scale: 0.7 },
    ),
    hua2: figure(
      person('beauty', {
        color: 'red',
        mood: 'happy',
        slots: { frame: { icon: 'draw:pictureFrame', at: 'behind', size: 330, dy: -95, ...hidden } },
        acts: { hides: still },
      }),
      { at: [50, -270], scale: 0.7 },
    ),
    lian: figure(
      person('schoolboy', {
        mood: 'scared',
        acts: { hides: still },
      }),
      { at: [225, -270], scale: 0.85 },
    ),
    after_4: picture('curtains', { stands: [225, -240], size: [190, 320], ...hidden }),
    yizi: figure(
      person('chef', {
        build: 'fat',
        slots: { sofa: { icon: 'draw:armchair', at: 'feet', size: 330, ...hidden } },
        acts: {
          hides: { ...still, pose: 'crouch' },
          squashed: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-100, -600], scale: 0.72 },
    ),
    unlit: picture('lightSwitch', SWITCH),
    lit: picture(drawProp('lightSwitch', { on: 1 }), SWITCH),
    kaiguan: touched([90, 90], { at: SWITCH.at }),
    zhixiang: carried('carton', { stands: [270, -490], size: 150 }),
    dangao: carried('icon:birthday-cake', { at: [65, -400], size: 120 }),
    qiqiu: carried('icon:balloon', { at: [320, -230], size: 96 }),
    dengzhao: carried('lampshade', { at: [-310, -400], size: 110 }),
    penzai: carried('icon:potted-plant', { at: [-320, -580], size: 110 }),
    huakuang: carried('pictureFrame', { at: [45, -585], size: 110 }),
    chuanglian: carried('curtains', { at: [180, -590], size: 110 }),
    shafatao: carried(drawProp('quilt', { color: '#f27b67' }), { at: [310, -595], size: 110 }),
    ye: cover({ hidden: true, opacity: 120 }),
    ta: figure(
      person('woman', {
        wears: 'suit',
        hair: 'bob',
        mood: 'sleepy',
        slots: { bag: { icon: 'handbag', at: 'handLeft', size: 100 } },
        acts: { walks: 'walk', sits: { motion: 'idle', pose: 'sit', mood: 'happy', hides: ['bag'] } },
      }),
      { at: [560, -560], scale: 0.7 },
    ),
  },
});
