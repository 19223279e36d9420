// Twelve dumplings on New Year's Eve, and a coin in one of them. Everybody eats slowly. The dog rattles.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-225, -445];
const hidden = true;
const eats = { motion: 'eat', mood: 'joy' } as const;
const dumpling = { icon: 'dumpling', at: 'handRight', size: 110, hidden } as const;

export default trayScene({
  id: 30186,
  name: '饺子不够分了',
  title: '分完十二个饺子',
  TimerNum: 180,
  levelType: '搞笑',
  view: {
    at: [0, -90],
    width: 740,
    of: {
      room: picture(backdrop('room', 'festive')),
      daughter: figure(person('girl', { color: 'red', mood: 'hungry' }), { at: [-210, -330], scale: 1.1 }),
      last: picture('icon:dumpling', { at: [0, -110], size: 190 }),
      dog: figure(animal('dog', { mood: 'hungry' }), { at: [210, -330], scale: 0.85 }),
    },
  },
  bubbles: { talk1: { at: [-145, 95], voice: 'woman' }, talk2: { at: [-280, -170], voice: 'girl' } },
  lines: {
    start: ['', '今天除夕，来吧，吃饺子', 1.5],
    start2: ['talk1', '有一个里面包了硬币，慢点咬'],
    window: ['talk1', '窗关着，雪人够不着'],
    telly: ['talk1', '电视都没开，喂谁呀'],
    hole: ['talk1', '老鼠不知道过年，拿奶酪请一下'],
    stove: ['talk1', '锅里没了，就这十二个'],
    win: ['talk1', '都吃完了，硬币谁吃着了'],
    win2: ['talk2', '你们听，旺财一走路就响'],
  },
  vain: { chuanghu: 'window', dianshi: 'telly', dong: 'hole', else: 'stove' },
  tray: { what: 'icon:dumpling', count: 12, size: 92 },
  openers: {
    chuanghu: { by: 'double', was: 'window', at: [-60, 250], size: 160 },
    dianshi: { by: 'double', was: 'television', at: [240, 225], size: 190 },
    bingxiang: { by: 'right', was: 'fridge', stands: [-290, -225], size: 115 },
    nailao: { by: 'carry', was: 'icon:cheese-wedge', at: [-290, -130], size: 80, behind: 'bingxiang', onto: 'dong' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动饺子给妈妈',
      area: [130, 230, { at: [-145, -95] }],
      says: '我包的，皮在外面就算成功',
      voice: 'woman',
    },
    { id: 2, tips: '拖动饺子给爸爸', area: [130, 230, { at: [0, -95] }], says: '我咬慢点，怕硌着牙' },
    {
      id: 3,
      tips: '拖动饺子给女儿',
      area: [120, 190, { at: [-280, -330] }],
      says: '没有，我先把馅还给你',
      voice: 'girl',
    },
    {
      id: 10,
      tips: '拖动饺子给爷爷',
      area: [130, 230, { at: [145, -95] }],
      says: '硬币我不要，给我换成醋',
      voice: 'oldMan',
    },
    {
      id: 4,
      tips: '拖动饺子给小狗',
      area: [130, 120, { at: [-140, -385] }],
      says: '汪，没嚼，直接进去了',
      voice: 'monster',
    },
    {
      id: 5,
      tips: '拖动饺子给金鱼',
      area: [130, 120, { at: [10, -385] }],
      says: '咕噜，它还没我嘴大呢',
      voice: 'girl',
    },
    {
      id: 6,
      tips: '拖动饺子给发财树',
      area: [120, 170, { at: [150, -365] }],
      says: '浇点饺子汤，明年结硬币',
      voice: 'girl',
    },
    {
      id: 7,
      tips: '双击窗户，拖动饺子给雪人',
      area: [150, 150, { at: [-60, 250] }],
      behind: 'chuanghu',
      says: '热的！我只敢闻一下',
      voice: 'man',
    },
    {
      id: 8,
      tips: '双击电视，拖动饺子给主持人',
      area: [170, 120, { at: [240, 225] }],
      behind: 'dianshi',
      says: '观众朋友们，我也饿了',
      voice: 'woman',
    },
    {
      id: 9,
      tips: '右滑冰箱，拖动奶酪到洞口，拖动饺子给老鼠',
      area: [110, 110, { at: [300, -385] }],
      behind: 'nailao',
      says: '吱，过年好，明年还来',
      voice: 'girl',
    },
    {
      id: 11,
      tips: '拖动饺子给邻居',
      area: [120, 200, { at: [300, -110] }],
      says: '我来借醋的，那就不客气了',
    },
    { id: 12, tips: '拖动饺子给门神', area: [120, 150, { at: [-285, 190] }], says: '站了一年岗，总算管饭了' },
  ],
  game: {
    room: picture(backdrop('room', 'festive')),
    after_chuanghu: group(
      {
        pane: window([140, 140], { snowman: picture('snowmanHead', { at: [0, -20], size: 120 }) }, { at: [-60, 250] }),
        after_7: picture('icon:dumpling', { at: [-20, 205], size: 50, hidden }),
        frame: picture('windowFrame', { at: [-60, 250], size: 160 }),
      },
      { hidden },
    ),
    god: picture('poster', { at: [-285, 195], size: 130 }),
    godSk: figure(
      person('soldier', {
        wears: 'emperor',
        color: 'green',
        mood: 'angry',
        slots: { after_12: dumpling },
        acts: { at_12: eats },
      }),
      { at: [-285, 100], scale: 0.3 },
    ),
    tvShelf: picture('wallShelf', { at: [240, 156], size: 190 }),
    after_dianshi: group(
      {
        telly: picture(drawProp('television', { on: 1 }), { at: [240, 225], size: 190 }),
        anchor: figure(person('beauty', { mood: 'happy', slots: { after_8: dumpling }, acts: { at_8: eats } }), {
          at: [240, 170],
          scale: 0.2,
        }),
      },
      { hidden },
    ),
    after_bingxiang: picture(drawProp('fridge', { open: 1 }), { stands: [-290, -225], size: 140, hidden }),
    door: picture(drawProp('door', { open: 1 }), { stands: [300, -225], size: 150 }),
    neighbour: figure(
      person('clerk', {
        wears: 'hoodie',
        color: 'orange',
        mood: 'happy',
        slots: { after_11: dumpling },
        acts: { at_11: eats },
      }),
      { at: [300, -225], scale: 0.5 },
    ),
    motherSk: figure(
      person('mother', { mood: 'happy', slots: { after_1: dumpling }, acts: { at_1: eats, at_win: 'lookAround' } }),
      { at: [-145, BACK], scale: 0.62 },
    ),
    fatherSk: figure(
      person('father', { mood: 'hungry', slots: { after_2: dumpling }, acts: { at_2: eats, at_win: 'lookAround' } }),
      { at: [0, BACK], scale: 0.62 },
    ),
    grandpaSk: figure(person('oldMan', { mood: 'happy', slots: { after_10: dumpling }, acts: { at_10: eats } }), {
      at: [145, BACK],
      scale: 0.6,
    }),
    daughterSk: figure(
      person('girl', {
        color: 'red',
        mood: 'hungry',
        slots: { after_3: dumpling },
        acts: { at_3: eats, at_win2: { motion: 'point', mood: 'joy' } },
      }),
      { at: [-280, FRONT], scale: 0.62 },
    ),
    dogSk: figure(
      animal('dog', {
        mood: 'hungry',
        slots: { after_4: dumpling },
        acts: { at_4: eats, at_win2: { motion: 'hop', mood: 'shocked' } },
      }),
      { at: [-140, FRONT], scale: 0.42 },
    ),
    after_win2: picture('icon:coin', { at: [-90, -310], size: 60, hidden }),
    fish: picture(drawProp('fishTank', { inside: ['tropical-fish'] }), { stands: [10, FRONT], size: 135 }),
    after_5: picture('icon:dumpling', { at: [40, -375], size: 50, hidden }),
    tree: picture('plant', { stands: [150, FRONT], size: 120 }),
    after_6: picture('icon:dumpling', { at: [150, -330], size: 60, hidden }),
    dong: picture('icon:hole', { at: [300, -400], size: 90 }),
    after_nailao: figure(animal('mouse', { mood: 'happy', slots: { after_9: dumpling }, acts: { at_9: eats } }), {
      at: [300, FRONT],
      scale: 0.32,
      hidden,
    }),
  },
});
