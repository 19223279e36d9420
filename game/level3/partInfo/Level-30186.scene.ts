// Twelve dumplings on New Year's Eve, and a coin in one of them. Everybody eats slowly. The dog rattles.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { feeding, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-225, -445];
const hidden = true;
const fed = feeding('dumpling', 110);
/** As he is printed and pasted on doors. */
const doorGod = person('official', { color: 'green', mood: 'angry', slots: { beard: { look: 'longBeard' } } });
/** He only came for vinegar. */
const neighbour = person('clerk', {
  wears: 'hoodie',
  color: 'orange',
  mood: 'happy',
  pose: 'hold',
  slots: { before_11: { icon: 'draw:plate', color: 'sky', at: 'handRight', size: 130, dy: -20 } },
});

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
  bubbles: {
    talk1: { at: [-145, 95], who: 'motherSk' },
    talk2: { at: [-280, -170], who: 'daughterSk' },
  },
  lines: {
    start: ['talk1', '今天除夕，来吧，吃饺子', 1.5],
    start2: ['talk1', '有一个包了硬币，咬慢点'],
    none: ['talk1', '看看谁还没吃上'],
    hole: ['talk1', '洞里没动静，得拿它最爱的请'],
    win: ['talk1', '都吃完了，硬币谁吃着了'],
    win2: ['talk2', '你们听，旺财一走路就响'],
  },
  vain: {
    bingxiang: ['talk1', '冰箱的灯，平时是谁关的'],
    dianshi: ['talk1', '电视没开，里面咋有人咽口水'],
    chuanghu: ['talk1', '窗外有人端着个空碟子'],
    before_nailao: { dong: 'hole' },
    brought: 'none',
  },
  tray: { what: 'icon:dumpling', count: 12, size: 92 },
  openers: {
    nailao: { by: 'carry', was: 'icon:cheese-wedge', at: [225, -425], size: 89, onto: 'dong' },
    chuanghu: { by: 'double', was: 'window', at: [-60, 250], size: 162 },
    dianshi: { by: 'double', was: 'television', at: [240, 225], size: 190 },
    bingxiang: { by: 'right', was: 'fridge', stands: [300, -225], size: 241 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动饺子给妈妈',
      area: [130, 230, { at: [-145, -95] }],
      who: 'motherSk',
      says: '我包的，皮在外面就算成功',
      voice: 'woman',
    },
    { id: 2, tips: '拖动饺子给爸爸', area: [130, 230, { at: [0, -95] }], who: 'fatherSk', says: '我咬慢点，怕硌着牙' },
    {
      id: 3,
      tips: '拖动饺子给女儿',
      area: [120, 190, { at: [-280, -330] }],
      who: 'daughterSk',
      says: '没有，我先把馅还给你',
      voice: 'girl',
    },
    {
      id: 10,
      tips: '拖动饺子给爷爷',
      area: [130, 230, { at: [145, -95] }],
      who: 'grandpaSk',
      says: '硬币我不要，给我换成醋',
      voice: 'oldMan',
    },
    {
      id: 4,
      tips: '拖动饺子给小狗',
      area: [130, 120, { at: [-140, -385] }],
      who: 'dogSk',
      says: '汪，没嚼，直接进去了',
      voice: 'monster',
    },
    {
      id: 5,
      tips: '拖动饺子给金鱼',
      area: [130, 120, { at: [10, -385] }],
      who: 'fish',
      says: '咕噜，它比我嘴还大',
      voice: 'girl',
    },
    {
      id: 6,
      tips: '拖动饺子给发财树',
      area: [120, 170, { at: [150, -365] }],
      who: 'tree',
      says: '浇点饺子汤，明年结硬币',
      voice: 'girl',
    },
    {
      id: 7,
      tips: '右滑冰箱，|拖动饺子给企鹅',
      area: [120, 220, { at: [300, -110] }],
      behind: 'bingxiang',
      who: 'penguin',
      says: '热的！我小口小口吃',
    },
    {
      id: 8,
      tips: '双击电视，|拖动饺子给主持人',
      area: [170, 120, { at: [240, 225] }],
      behind: 'dianshi',
      who: 'anchorSk',
      says: '观众朋友们，我也饿了',
      voice: 'woman',
    },
    {
      id: 9,
      tips: '拖动奶酪到洞口，|拖动饺子给老鼠',
      area: [110, 110, { at: [300, -385] }],
      behind: 'nailao',
      who: 'after_nailao',
      says: '吱，过年好，明年还来',
      voice: 'girl',
    },
    {
      id: 11,
      tips: '双击窗户，|拖动饺子给邻居',
      area: [150, 150, { at: [-60, 250] }],
      behind: 'chuanghu',
      who: 'neighbourSk',
      says: '我来借醋的，那就不客气了',
    },
    {
      id: 12,
      tips: '拖动饺子给门神',
      area: [120, 150, { at: [-285, 190] }],
      who: 'godSk',
      says: '站了一年岗，总算管饭了',
    },
  ],
  game: {
    room: picture(backdrop('room', 'festive')),
    after_chuanghu: group(
      {
        pane: window([132, 140], {
          garden: picture(backdrop('village'), { at: [0, -200] }),
          neighbourSk: figure(fed(11, neighbour), { at: [34, -190], scale: 0.5 }),
        }),
        frame: picture('windowFrame', { size: 160 }),
      },
      { at: [-60, 250], hidden },
    ),
    god: picture(drawProp('poster', { plain: 1, color: 'red' }), { at: [-285, 180], size: [130, 190] }),
    godSk: figure(fed(12, doorGod), {
      at: [-285, 100],
      scale: 0.3,
    }),
    tvShelf: picture('wallShelf', { at: [240, 156], size: 190 }),
    after_dianshi: group(
      {
        telly: picture(drawProp('television', { on: 1 }), { size: 190 }),
        anchorSk: figure(fed(8, person('beauty', { mood: 'happy' })), { at: [0, -55], scale: 0.2 }),
      },
      { at: [240, 225], hidden },
    ),
    after_bingxiang: group(
      {
        open: picture(drawProp('fridge', { open: 1 }), { stands: [0, 0], size: 125 }),
        penguin: picture('icon:penguin', { at: [0, 115], size: 110 }),
      },
      { at: [300, -225], hidden },
    ),
    motherSk: figure(fed(1, person('mother', { mood: 'happy', acts: { at_win: 'lookAround' } })), {
      at: [-145, BACK],
      scale: 0.62,
    }),
    fatherSk: figure(
      fed(2, person('father', { mood: 'hungry', acts: { at_win: { motion: 'lookAround', mood: 'happy' } } })),
      {
        at: [0, BACK],
        scale: 0.62,
      },
    ),
    grandpaSk: figure(fed(10, person('oldMan', { mood: 'happy' })), { at: [145, BACK], scale: 0.6 }),
    daughterSk: figure(
      fed(3, person('girl', { color: 'red', mood: 'hungry', acts: { at_win2: { motion: 'point', mood: 'joy' } } })),
      { at: [-280, FRONT], scale: 0.62 },
    ),
    dogSk: figure(fed(4, animal('dog', { mood: 'hungry', acts: { at_win2: { motion: 'hop', mood: 'shocked' } } })), {
      at: [-140, FRONT],
      scale: 0.42,
    }),
    after_win2: picture('icon:coin', { at: [-90, -310], size: 60, hidden }),
    fish: picture(drawProp('fishTank', { inside: ['tropical-fish'] }), { stands: [10, FRONT], size: 135 }),
    tree: picture('plant', { stands: [150, FRONT], size: 120 }),
    before_win: group({
      after_5: picture('icon:dumpling', { at: [40, -375], size: 50, hidden }),
      after_6: picture('icon:dumpling', { at: [150, -330], size: 60, hidden }),
      after_7: picture('icon:dumpling', { at: [330, -150], size: 60, hidden }),
    }),
    dong: picture('icon:hole', { at: [300, -400], size: 95 }),
    after_nailao: figure(fed(9, animal('mouse', { mood: 'happy' })), { at: [300, FRONT], scale: 0.32, hidden }),
  },
});
