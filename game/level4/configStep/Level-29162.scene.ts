// A prince has run away from his lessons, and a consort covers up all that gives him away. His teacher would like to hide as well.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene, spot, turns } from './doorCheck.scene.ts';

const hidden = true;
const BOY = { at: [95, -425], scale: 0.72 } as const;

const consort = person('consort', {
  mood: 'worried',
  color: 'purple',
  acts: {
    at_7: { motion: 'handsOnHips', mood: 'smug' },
    at_caught: { motion: 'coverEyes', mood: 'worried' },
    at_win: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'pray', mood: 'cry' },
  },
});
const prince = person('boy', {
  wears: 'robe',
  color: 'yellow',
  hair: 'topknot',
  mood: 'smug',
  slots: {
    tang: { icon: 'draw:tanghulu', size: 120, hidden },
    bu: { look: 'blanket', hidden },
    hua: { icon: 'bouquet', at: 'head', size: 150, hidden },
  },
  acts: {
    at_caught: { motion: 'eat', mood: 'love', shows: ['tang'] },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const tutor = person('official', {
  mood: 'angry',
  hair: 'topknot',
  slots: { beard: { look: 'longBeard', color: 'grey' }, jiechi: { icon: 'straight-ruler', size: 130 } },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_caught: { motion: 'point', mood: 'joy' },
    at_win: { motion: 'sneak', mood: 'scared', hides: ['jiechi'] },
    at_lose: { motion: 'point', mood: 'joy' },
  },
});

export default doorScene({
  id: 29162,
  name: '娘娘藏了个孩子',
  title: '用布藏好孩子再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  TimerNum: 120,
  teller: 'boy',
  messageAt: [0, -530], // where the cloths lay
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-90, 95], voice: 'woman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk2', '娘娘开门，皇子又逃课了'],
    start2: ['talk1', '快拿布盖上，他作业一个字没写'],
    not_8: ['talk1', '先别开，满屋子都是他的东西'],
    caught: ['talk2', '嘎嘣响，一听就是皇子的牙'],
    win: ['talk2', '没人就好，让老臣也躲躲'],
    win2: ['talk2', '皇上要查我备课，我也一个字没写'],
    win3: ['', '老师，布底下还有空'],
    lose: ['talk2', '皇子的东西都在，人还能远'],
  },
  vain: {
    tang: ['talk1', '别给他，他吃糖嘴巴响'],
    kong: ['talk1', '柜子空了，连糖都没剩'],
    guizi: ['talk1', '柜子也得查，他最会塞东西'],
  },
  openers: { guizi: { by: 'tap', was: 'nightstand', stays: true, stands: [-290, -300], size: 140 } },
  steps: [
    { id: 1, tips: '拖动布到墙上的涂鸦', says: ['talk1', '遮一遮，就是挂了个窗帘'], area: spot([-270, 190], 170) },
    { id: 2, tips: '拖动布到木马', says: ['talk1', '盖上布，木马就是茶几'], area: spot([-290, -380], 150) },
    { id: 3, tips: '拖动布到足球', says: ['talk1', '足球包起来，坐着还挺软'], area: spot([260, -400], 130) },
    { id: 4, tips: '拖动布到水枪', says: ['talk1', '水枪包一包，改插花'], area: spot([-110, 285], 130) },
    { id: 5, tips: '拖动布到风筝', says: ['talk1', '风筝太显眼，换成灯笼'], area: spot([60, 285], 130) },
    {
      id: 6,
      behind: 'guizi',
      tips: '点击柜子，拖动布到作业本',
      says: ['talk1', '空白的作业，谁看了都生气'],
      area: [130, 110, { at: [-290, -75] }],
    },
    { id: 7, tips: '拖动布给孩子', says: ['talk1', '你是花瓶，花瓶不用上课'], area: [150, 300, { at: [95, -260] }] },
    { id: 8, tips: '最后拖动布到门', area: DOOR },
  ],
  tray: { what: 'handkerchief', count: 8 },
  scene: {
    room: picture(backdrop('room'), { tint: '#ffe3f0' }),
    men: door('palaceGate'),
    old_1: group({
      zhu: picture('icon:pig-face', { at: [-270, 210], size: 110, opacity: 190 }),
      taifu: words('太傅', { letters: 40, color: '#8a5a5a' }, { at: [-270, 125] }),
    }),
    new_1: picture('curtains', { at: [-270, 180], size: 190, hidden }),
    back: turns({
      5: ['icon:kite', 'icon:red-paper-lantern', [60, 290], 120],
      4: ['icon:water-pistol', 'vase', [-110, 285], 110],
    }),
    mainSk: figure(consort, { at: [-95, -420], scale: 0.95 }),
    haizi: figure(prince, BOY),
    guest: figure(tutor, { at: [230, -420], scale: 0.95, hidden }),
    after_guizi: group(
      {
        choulan: picture('drawer', { stands: [-290, -233], scale: 0.8 }),
        kong: area([150, 140], { at: [-290, -235] }),
        zuoye: turns({ 6: ['exerciseBook', 'icon:wrapped-gift', [-290, -90], 100] }),
      },
      { hidden },
    ),
    front: turns({
      2: ['icon:carousel-horse', drawProp('table', { cloth: '#f2596f' }), [-290, -390], 130],
      3: ['icon:soccer-ball', 'pillow', [270, -405], 110],
    }),
    tang: carried('tanghulu', { at: [180, -390], size: 60, reach: [80, 130] }),
  },
});
