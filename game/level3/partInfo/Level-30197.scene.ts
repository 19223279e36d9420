// The Lantern Festival at home, with twelve bowls of sweet dumplings. A friend takes a thirteenth: the moon is gone.
// Half of the guests have to be found, called or knocked free.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { feeding, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-225, -445];
const hidden = true;
const fed = feeding('draw:sweetDumplings', 100, { stays: true });
/** As he is printed and pasted on doors. */
const doorGod = person('official', { color: 'green', mood: 'angry', slots: { beard: { look: 'longBeard' } } });

const cord = drawing(
  () => rect(0, 0, 5, 600, '#8a6f5c'),
  () => ({ x: 0, y: 0, width: 5, height: 600 }),
);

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
      room: picture(backdrop('room', 'festive')),
      mother: figure(person('mother', { wears: 'cardigan', color: 'red', mood: 'happy' }), { at: [-210, -330] }),
      last: picture('sweetDumplings', { at: [0, -70], size: 210 }),
      boy: figure(person('boy', { color: 'yellow', mood: 'hungry' }), { at: [210, -290], scale: 1.1 }),
    },
  },
  sounds: { once_chuizi: { sound: 'hammer' } },
  bubbles: {
    talk1: { at: [-145, 95], who: 'motherSk' },
    talk2: { at: [150, 20], who: 'friendSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '快来吃元宵呀', 1.5],
    none: ['talk1', '看看谁还没吃上'],
    hole: ['talk1', '洞里吱了一声，嫌元宵太甜'],
    wall: ['talk1', '墙裂了条缝，隔壁有人吸鼻子'],
    win: ['talk1', '分完了，咦，月亮呢'],
    win2: ['talk2', '最大的，我也吃了'],
  },
  vain: {
    bingxiang: ['talk1', '冰箱里有人喊，关门，热'],
    chuanghu: ['talk1', '窗外那位，今晚最圆'],
    before_nailao: { dong: 'hole' },
    qiang: 'wall',
    brought: 'none',
  },
  tray: { what: 'sweetDumplings', count: 12, size: 118 },
  openers: {
    nailao: { by: 'carry', was: 'icon:cheese-wedge', at: [65, -425], size: 89, onto: 'dong' },
    shouji: {
      by: 'carry',
      was: 'icon:mobile-phone',
      at: [-50, -415],
      size: 100,
      onto: 'motherSk',
      says: ['talk1', '喂，来吃元宵，带嘴就行'],
    },
    chuizi: { by: 'carry', was: 'icon:hammer', at: [-185, -425], size: 84, onto: 'qiang', ends: 'qiang' },
    chuanghu: { by: 'double', was: 'blind', at: [-285, 190], size: 150 },
    dianshi: { by: 'double', was: 'television', at: [225, 235], size: 190 },
    bingxiang: { by: 'right', was: 'fridge', stands: [310, -225], size: 241 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动元宵给妈妈',
      area: [130, 230, { at: [-145, -75] }],
      who: 'motherSk',
      says: '芝麻馅的，牙黑了别笑',
      voice: 'woman',
    },
    {
      id: 2,
      tips: '拖动元宵给爸爸',
      area: [120, 230, { at: [-15, -75] }],
      who: 'fatherSk',
      says: '烫烫烫，粘我上颚了',
    },
    {
      id: 3,
      tips: '拖动元宵给兔子灯',
      area: [110, 120, { at: [95, 130] }],
      who: 'deng',
      says: '我吃了，更圆了',
      voice: 'girl',
    },
    {
      id: 4,
      tips: '拖动奶酪到洞口，|拖动元宵给老鼠',
      area: [110, 120, { at: [185, -390] }],
      behind: 'nailao',
      who: 'after_nailao',
      says: '吱，滚的，我追着吃',
      voice: 'girl',
    },
    {
      id: 5,
      tips: '拖动元宵给门神',
      area: [120, 170, { at: [-300, -60] }],
      who: 'guardSk',
      says: '站岗呢，吃完接着站',
    },
    {
      id: 6,
      tips: '拖动手机给妈妈，|拖动元宵给朋友',
      area: [130, 200, { at: [120, -110] }],
      behind: 'shouji',
      who: 'friendSk',
      says: '就一碗？我再看看别的',
      voice: 'boy',
    },
    {
      id: 7,
      tips: '拖动元宵给存钱罐',
      area: [110, 110, { at: [300, -395] }],
      who: 'pig',
      says: '叮当，这钱怎么是软的',
      voice: 'girl',
    },
    {
      id: 8,
      tips: '拖动元宵给小狗',
      area: [120, 120, { at: [-290, -385] }],
      who: 'dogSk',
      says: '汪，它咬住我牙不放',
      voice: 'monster',
    },
    {
      id: 9,
      tips: '右滑冰箱，|拖动元宵给雪人',
      area: [120, 220, { at: [310, -110] }],
      behind: 'bingxiang',
      who: 'open',
      says: '热的我不敢吃，放凉点',
    },
    {
      id: 10,
      tips: '双击窗户，|拖动元宵给月亮',
      area: [150, 150, { at: [-285, 190] }],
      behind: 'chuanghu',
      who: 'windowFrame',
      says: '像不像我小时候',
      voice: 'girl',
    },
    {
      id: 11,
      tips: '拖动锤子到墙缝，|拖动元宵给邻居',
      area: [130, 130, { at: [-80, 200] }],
      behind: 'chuizi',
      who: 'neighbourSk',
      says: '墙的事不提了，有花生的吗',
      voice: 'woman',
    },
    {
      id: 12,
      tips: '双击电视，|拖动元宵给唱戏的',
      area: [170, 120, { at: [225, 235] }],
      behind: 'dianshi',
      who: 'singerSk',
      says: '咿，呀，唔，粘住了',
      voice: 'woman',
    },
  ],
  goes: { shouji: { friend: [120, BACK] } },
  game: {
    room: picture(backdrop('room', 'festive')),
    pane: window([132, 123], { sky: picture(backdrop('seaside', 'moonless'), { at: [0, -300] }) }, { at: [-285, 190] }),
    windowFrame: picture('windowFrame', { at: [-285, 190], size: 150 }),
    before_win: group({
      moon: picture('icon:full-moon', { at: [-285, 190], size: 98 }),
      after_10: picture('sweetDumplings', { at: [-250, 158], size: 52, hidden }),
    }),
    qiang: picture('crack', { at: [-80, 200], size: 120 }),
    after_chuizi: group(
      {
        gap: picture('wallHole', { size: 165 }),
        behind: window([98, 96], {
          neighbourSk: figure(fed(11, person('oldWoman', { mood: 'hungry' })), { at: [0, -170], scale: 0.4 }),
        }),
      },
      { at: [-80, 200], hidden },
    ),
    tvShelf: picture('wallShelf', { at: [225, 166], size: 190 }),
    after_dianshi: group(
      {
        telly: picture(drawProp('television', { on: 1 }), { size: 190 }),
        singerSk: figure(fed(12, person('consort', { mood: 'happy' })), { at: [0, -55], scale: 0.2 }),
      },
      { at: [225, 235], hidden },
    ),
    before_3: group(
      {
        cord: picture(cord, { at: [0, 350] }),
        light: picture('icon:red-paper-lantern', { size: 124 }),
        rabbit: picture('icon:rabbit-face', { size: 76 }),
      },
      { at: [95, 130] },
    ),
    after_3: group(
      {
        cord: picture(cord, { at: [0, 350] }),
        deng: picture('icon:red-paper-lantern', { size: 124 }),
        rabbit: picture('icon:rabbit-face', { size: 76 }),
        bowl: picture('sweetDumplings', { at: [0, -50], size: 60 }),
      },
      { at: [95, 130], hidden, has: [component('NodeAnimation', { motion: 'float', size: 25, seconds: 2.4 })] },
    ),
    after_bingxiang: group(
      {
        open: picture(drawProp('fridge', { open: 1 }), { stands: [0, 0], size: 125 }),
        snowman: picture('icon:snowman', { at: [0, 115], size: 110 }),
        after_9: picture('sweetDumplings', { at: [30, 75], size: 60, hidden }),
      },
      { at: [310, -225], hidden },
    ),
    door: picture('door', { stands: [-295, BACK], size: 150 }),
    poster: picture(drawProp('poster', { plain: 1, color: 'red' }), { at: [-300, -75], size: [96, 150] }),
    guardSk: figure(fed(5, doorGod), {
      at: [-300, -138],
      scale: 0.24,
    }),
    motherSk: figure(
      fed(
        1,
        person('mother', {
          wears: 'cardigan',
          color: 'red',
          mood: 'happy',
          slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 90, hidden } },
          acts: { while_shouji: { motion: 'phone', mood: 'joy', shows: ['phone'] }, at_win: 'lookAround' },
        }),
      ),
      {
        at: [-145, BACK],
        scale: 0.62,
      },
    ),
    fatherSk: figure(fed(2, person('father', { mood: 'happy', acts: { at_2: { motion: 'eat', mood: 'shocked' } } })), {
      at: [-15, BACK],
      scale: 0.62,
    }),
    friend: group(
      {
        friendSk: figure(
          fed(
            6,
            person('boy', { color: 'yellow', mood: 'hungry', acts: { at_win2: { motion: 'still', mood: 'smug' } } }),
          ),
          { scale: 0.62 },
        ),
      },
      { at: [-600, BACK] },
    ),
    dogSk: figure(fed(8, animal('dog', { mood: 'hungry' })), { at: [-290, FRONT], scale: 0.42 }),
    dong: picture('icon:hole', { at: [185, -405], size: 100 }),
    after_nailao: figure(fed(4, animal('mouse', { mood: 'happy' })), { at: [185, FRONT], scale: 0.32, hidden }),
    pig: picture('piggyBank', { at: [300, -400], size: 100 }),
    after_7: picture('sweetDumplings', { at: [300, -364], size: 60, hidden }),
  },
});
