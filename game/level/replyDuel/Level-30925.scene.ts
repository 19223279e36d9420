// Two pirates on an island boast for who has to dig. The island is no island, and the cross marks its nose.

import { dot, line, oval, path, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

/** With its back full of sand. */
const whale = drawing(
  () =>
    oval(0, 250, 470, 250, '#4f7fb5') +
    oval(0, 300, 440, 190, '#6d9bcc') +
    path('M-330 92Q-250 18 0 12Q250 18 330 92Q170 130 0 120Q-170 130 -330 92z', '#f3d9a0') +
    repeat(7, i => dot(-240 + i * 80, 70 + (i % 3) * 14, 5, '#d9b36c')),
  () => ({ x: -470, y: 0, width: 940, height: 500 }),
);
const eye = drawing(
  () =>
    oval(0, 0, 42, 46, '#ffffff') +
    dot(8, 4, 24, '#2c1d3a') +
    dot(16, -6, 8, '#ffffff') +
    line('-46,-52 0,-66 46,-44', '#2f5a8c', 9),
  () => ({ x: -50, y: -72, width: 100, height: 122 }),
);
const spout = drawing(
  () =>
    path('M-60 470Q-40 260 -70 60H70Q40 260 60 470z', '#a9dcf7') +
    path('M-22 470Q-10 260 -26 60H20Q10 260 18 470z', '#e4f6ff') +
    oval(0, 470, 84, 18, '#f3fbff') +
    repeat(9, i => dot(-160 + i * 40, 60 - Math.sin((i / 8) * Math.PI) * 34, 46, i % 2 ? '#d5f0fd' : '#f3fbff')),
  () => ({ x: -210, y: -30, width: 420, height: 520 }),
);

const ORDINALS = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一'];

export default conversation({
  id: 30925,
  name: '你一句我一句',
  title: '吹牛吹过船长',
  loses: { strictly: { at: 1, back: 'step', offer: '复活到错误的问题' } },
  mistake: (tip, step) =>
    `您的操作已失误，第${ORDINALS[step - 1]}个选项${step === 11 ? '不要选' : '选'}：${tip.replace(/^选/, '')}`,
  sounds: { splash: { sound: 'splash' } },
  levelType: '搞笑',
  view: { at: [0, -65], width: 750 },
  bubbles: {
    nv_talk: { ...leftTalk('girl', 85), who: 'nv' },
    boy_talk: { ...rightTalk('man', 170), who: 'boy' },
    whale_talk: { at: [-230, -430], voice: 'monster', who: 'eye' },
  },
  asks: 'boy_talk',
  replies: 'nv_talk',
  lines: {
    '10002': ['boy_talk', '我赢了，你从这挖到天黑吧'],
    '10003': ['whale_talk', '谁在挖我的鼻孔'],
    '10003_2': ['boy_talk', '这回真上天了，不是吹的'],
  },
  steps: [
    {
      asks: '我这把胡子，能当船帆使',
      replies: [
        ['我能拖船', '我辫子一甩，能拖三条船'],
        ['该剪了', '是挺长的，该剪剪了'],
        ['我没胡子', '我没有胡子'],
      ],
    },
    {
      asks: '我见过比船还大的鱼',
      replies: [
        ['那是鱼苗', '那条呀，我家鱼缸里的鱼苗'],
        ['我也见过', '我也见过，跟你那条差不多'],
        ['我怕鱼', '我怕鱼，有刺'],
      ],
    },
    {
      asks: '我一顿能吃十头牛',
      replies: [
        ['塞牙缝', '十头呀，刚够我塞牙缝'],
        ['我吃两碗', '我一顿吃两碗饭'],
        ['撑不撑', '那你撑不撑呀'],
      ],
    },
    {
      asks: '我打个喷嚏，海上刮三天大风',
      replies: [
        ['我吹歪月亮', '我打个喷嚏，月亮歪到现在'],
        ['多穿点', '你感冒了，多穿点'],
        ['我也打过', '我打喷嚏，能吹灭蜡烛'],
      ],
    },
    {
      asks: '这岛昨天在东边，我一脚踢来的',
      replies: [
        ['我叫来的', '我吹声口哨，它自己游来的'],
        ['岛不会动', '岛又不会动'],
        ['脚疼不疼', '那你脚疼不疼'],
      ],
    },
    {
      asks: '龙王见了我，都得请我喝茶',
      replies: [
        ['我孙子孝顺', '我那孙子就是爱请客'],
        ['什么茶', '他请你喝什么茶'],
        ['请我喝水', '他上次请我喝了口海水'],
      ],
    },
    {
      asks: '我的船，比这会喘气的岛还大',
      replies: [
        ['在我汤里', '昨天我喝汤，捞出来一条，是你的吧'],
        ['船在哪', '那船呢，怎么没看见'],
        ['我有木盆', '我有个木盆，也能划'],
      ],
    },
    {
      asks: '我三岁就当船长了',
      replies: [
        ['没出生就当', '我在我妈肚子里就掌舵了'],
        ['我五岁', '我五岁才学会游泳'],
        ['三岁真小', '三岁还尿床呢'],
      ],
    },
    {
      asks: '我一拳把天打了个洞',
      replies: [
        ['我补的', '我说呢，那个洞是我补上的'],
        ['手疼不疼', '那你手疼不疼'],
        ['我打过沙袋', '我一拳能打歪沙袋'],
      ],
    },
    {
      asks: '我这辈子，从来没吹过牛',
      replies: [
        ['牛自己飞的', '我也没有，牛都是自己飞的'],
        ['你刚吹完', '你刚才吹了九个'],
        ['我吹过', '我吹过，刚才那些都是'],
      ],
    },
    {
      asks: '我吹不动了，铲子给你，你行你挖',
      replies: [
        ['你输了你挖', '你输了，该你挖', '我腰不好，上回扛山扛的'],
        ['我不会挖', '我不会挖', '吹了半天，连铲子都不会使'],
        ['明天再挖', '那明天再挖吧', '明天宝贝就游走了'],
      ],
      deed: '看好了，我一铲子挖到底',
      tips: '拖动铲子到沙滩上的叉',
      trap: true,
    },
  ],
  game: {
    sea: picture(backdrop('seaside')),
    whale: picture(whale, { at: [0, -640] }),
    penshui: picture(spout, { at: [0, -770], hidden: true }),
    box: picture('icon:cross-mark', { at: [0, -468], size: [110, 56] }),
    drops: picture('drops', { at: [0, -425], size: 60, has: [component('NodeAnimation', { motion: 'float' })] }),
    eye: picture(eye, { at: [-260, -560], hidden: true }),
    nv: figure(
      person('girl', {
        wears: 'playsuit',
        color: 'red',
        slots: {
          ...STRUCK,
          hat: { look: 'captainHat' },
          patch: { look: 'eyepatch' },
          chanzi: { icon: 'draw:shovel', at: 'handRight', size: 190, hidden: true },
        },
        acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' }, fei: { motion: 'float', mood: 'joy' } },
      }),
      { at: [-190, -440], scale: 1.36 },
    ),
    boy: figure(
      person('captain', {
        color: 'navy',
        mood: 'smug',
        slots: { ...STRUCK, beard: { look: 'longBeard', color: 'brown' } },
        acts: { ...DUEL, fei: { motion: 'float', mood: 'shocked' } },
      }),
      { at: [190, -440], scale: 1.08 },
    ),
    imgNode: group({ chan: carried('shovel', { stands: [60, -430], size: 130, hidden: true, reach: [130, 260] }) }),
    spot: area([150, 130], { at: [0, -468] }),
  },
});
