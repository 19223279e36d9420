// A little circus wants a poster of all six, and mending one thing tears the next. The tear is what makes the poster.

import { rect } from '../../../art/draw.ts';
import { armWith, drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = true;
const SCALE = 0.72;
const front = (x: number) => ({ at: [x, -560], scale: SCALE }) as const;
const back = (x: number) => ({ at: [x, -170], scale: SCALE }) as const;

const platform = drawing(
  () =>
    rect(0, 0, 760, 300, '#e5405c') +
    rect(0, 0, 760, 22, '#ffd45a') +
    Array.from({ length: 6 }, (_, i) => rect(40 + i * 128, 22, 50, 278, '#f7f1ff')).join(''),
  () => ({ x: 0, y: 0, width: 760, height: 300 }),
);

const clown = person('man', {
  hair: 'curly',
  hairColor: 'red',
  wears: 'overalls',
  color: 'yellow',
  mood: 'smug',
  slots: { nose: { icon: 'red-circle', at: 'face', size: 34, dy: 12 } },
  acts: {
    animation: { motion: 'pinchNose', view: 'left' },
    breathes: { motion: 'idle', view: 'left' },
    turns: { motion: 'pinchNose', mood: 'happy' },
    free: { motion: 'idle', mood: 'happy' },
    at_win: { motion: 'happy', mood: 'joy' },
  },
});
const singer = person('beauty', {
  mood: 'happy',
  slots: { fan: { icon: 'folding-hand-fan', at: 'handLeft', size: 90, hidden } },
  acts: { at_3: { motion: 'idle', mood: 'shy', shows: ['fan'] } },
});
const acrobat = person('man', {
  wears: 'jeans',
  color: 'teal',
  hair: 'spiky',
  mood: 'joy',
  shoes: 'none',
  slots: { shod: { shoes: 'sneakers', color: 'grey', hidden } },
  acts: {
    animation: { motion: 'kick', mood: 'joy' },
    barefoot: { motion: 'idle', mood: 'shocked' },
    at_7: { motion: 'handsOnHips', mood: 'smug' },
    at_win2: { motion: 'idle', mood: 'shy' },
  },
});
const magician = person('clerk', {
  mood: 'happy',
  slots: {
    hat: { look: 'topHat' },
    glove: { icon: 'gloves', at: 'handRight', size: 84, hidden },
    flowers: { icon: 'bouquet', at: 'handRight', size: 120, hidden },
  },
  acts: {
    animation: { motion: 'bow', mood: 'happy', view: 'side', seconds: 5 },
    at_10: { motion: 'idle', mood: 'happy' },
    at_win: { motion: 'wave', mood: 'joy' },
  },
});
const strong = person('athlete', {
  mood: 'smug',
  acts: { at_8: { motion: 'crossArms', mood: 'happy' }, at_win2: { motion: 'point', mood: 'angry', view: 'left' } },
});
const photographer = person('man', {
  wears: 'hoodie',
  color: 'green',
  mood: 'worried',
  slots: { camera: { icon: 'camera', at: 'chest', size: 96 } },
  acts: { at_11: { motion: 'idle', mood: 'joy' } },
});

export default eventScene({
  id: 24499,
  name: '六人合影别眨眼',
  title: '拍好照片',
  levelType: '找茬',
  photo: true,
  loses: { seconds: 150 },
  view: { at: [0, 100], width: 740 },
  bubbles: {
    p1_talk: { at: [-230, -150] },
    p2_talk: { at: [0, -150] },
    p3_talk: { at: [0, 240] },
    p4_talk: { at: [-230, 230] },
    p5_talk: { at: [230, 235], tail: 'right', voice: 'monster' },
    p6_talk: { at: [290, -150], tail: 'right', voice: 'boy' },
  },
  lines: {
    patched: ['p3_talk', '洞补好了，一颗就够'],
    start: ['p6_talk', '今晚卖不卖得出票，就看这张海报'],
    late: ['p6_talk', '马戏开演了，海报还没拍'],
    not_5: ['p1_talk', '味儿还在天上飘，松不了手'],
    wish_4: ['p1_talk', '不是我放的，味儿从天上飘来的'],
    wish_8: ['p4_talk', '手光着，变啥都露馅'],
    wish_10: ['p4_talk', '我看了半天，全是自己的鞋'],
    wish_12: ['p6_talk', '前排谁举着手，我问三遍了'],
    hat: ['p1_talk', '这鞋当帽子有点味儿'],
    win: ['p4_talk', '票卖光了，都来看这条破裤子'],
    win2: ['p5_talk', '那是我的裤子，我光腿找了一天'],
  },
  vain: {
    after_8: { before_9: { p4_hand_right_black_box: ['p4_talk', '别急，变魔术得按住不放'] } },
    after_7: { star: 'patched', star2: 'patched' },
    before_1: { p1: ['p1_talk', '我是小丑，站歪了也算表演'] },
    before_12: { p2: ['p2_talk', '我没问题，是他们挡着我'] },
    before_6: { p3: ['p3_talk', '我一紧张就踢腿'] },
    before_10: { p4: ['p4_talk', '谢谢大家，我鞠躬起不来了'] },
    p5: ['p5_talk', '我没动，是肌肉自己在动'],
    p6: ['p6_talk', '十秒自拍，我跑得慢'],
    else: ['p6_talk', '人有毛病，幕布上的也能拿来补'],
  },
  steps: [
    { id: 1, tips: '下滑小丑的头', says: ['p1_talk', '哦，镜头在前面，不在左边'] },
    { id: 2, tips: '点击歌手头上的手', says: ['p1_talk', '给她加两只耳朵，不收钱'] },
    { id: 3, tips: '左滑扇子', says: ['p2_talk', '我说后面咋没人说话，挡着脸呢'] },
    { id: 4, tips: '拖动飞着的鞋给踢腿的人', says: ['p3_talk', '刚才踢太高，鞋先下班了'] },
    { id: 5, tips: '点击小丑捂鼻子的手', says: ['p1_talk', '鞋穿上了，可以呼吸了'] },
    {
      id: 6,
      tips: '下滑踢着的腿',
      says: [
        ['p3_talk', '坏了，裤子开了个天窗'],
        ['p5_talk', '天窗外面，晚上该有点啥'],
      ],
    },
    { id: 7, tips: '拖动幕布上的星星到裤子破洞', says: ['p3_talk', '贴上就看不出了，裤子是借的'] },
    {
      id: 8,
      tips: '拖动大力士头上的手套给魔术师',
      says: [
        ['p5_talk', '怪不得我这帽子有五个角'],
        ['p4_talk', '手套里咋有东西在拱我'],
      ],
    },
    { id: 9, tips: '长按魔术师的手套', says: ['p4_talk', '花呢，我找了一个月'] },
    { id: 10, tips: '上滑鞠躬的魔术师', says: ['p4_talk', '还没开演，我先谢幕了'] },
    { id: 11, tips: '左滑右边的摄影师', says: ['p6_talk', '每次合影，我都只有半张脸'] },
    { id: 12, tips: '点击镜头上的手', says: ['p6_talk', '是我的手呀，我说咋没人认'] },
  ],
  game: {
    tent: picture(backdrop('stage')),
    star: carried('icon:star', { at: [-90, 300], size: 90 }),
    star2: carried('icon:star', { at: [120, 330], size: 60 }),
    base: picture(platform, { at: [0, -175], anchor: [0.5, 1] }),
    p4: figure(magician, back(-258)),
    p3: figure(acrobat, back(0)),
    p5: figure(strong, back(230)),
    before_6: group({ p3_leg: touched([270, 180], { at: [60, -80] }) }),
    p3_foot: area([150, 90], { at: [0, -130] }),
    after_6: group(
      { tear: picture('crack', { at: [0, -18], size: 56 }), crotch: area([90, 80], { at: [0, -18] }) },
      { hidden },
    ),
    after_7: picture('icon:star', { at: [0, -18], size: 64, hidden }),
    p4_body_box: touched([190, 200], { at: [-228, 60] }),
    p4_hand_right: area([170, 150], { at: [-215, -25] }),
    after_8: group({ p4_hand_right_black_box: touched([170, 150], { at: [-215, -25] }) }, { hidden }),
    p5_black: carried('icon:gloves', { at: [230, 225], size: 96 }),
    shoe: carried('icon:running-shoe', { at: [-115, 190], size: 90 }),
    p2_hand_right: touched('icon:folding-hand-fan', { at: [0, 150], size: 150 }),
    p1_hand_right: touched(armWith('victory-hand', { sleeve: 'yellow' }), { at: [-30, -172], size: 72, angle: 8 }),
    p1: figure(clown, front(-230)),
    p2: figure(singer, front(0)),
    p1_head: touched([170, 400], { at: [-230, -340] }),
    p1_hand_left: touched([170, 120], { at: [-218, -284] }),
    p6: figure(photographer, front(385)),
    p6_body_box: touched([110, 330], { at: [320, -390] }),
    p6_hand: touched('icon:raised-hand-light', { at: [90, -560], size: 230, angle: -20 }),
  },
});
