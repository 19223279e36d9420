// Friday evening, eleven slices of pizza, and a home full of people and animals who can smell it. It
// was meant for the people upstairs. Eleven slices for eleven mouths, three of which aren't there yet.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { feeding, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-225, -445];
const hidden = true;
const fed = feeding('pizza');
const FULL = { motion: 'still', mood: 'shocked' } as const;

export default trayScene({
  id: 28595,
  name: '最后一块归谁',
  title: '分完十一块披萨',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -55], width: 740 },
  bubbles: {
    talk1: { at: [-145, 95], who: 'fatherSk' },
    talk2: { at: [165, -165], who: 'after_win2' },
  },
  lines: {
    start: ['talk1', '谁点的披萨，先分了'],
    none: ['talk1', '看看谁还没吃上'],
    hole: ['talk1', '洞里那位，空手不来'],
    win: ['talk1', '一块都没剩，真香'],
    win2: ['talk2', '不好意思，送错了'],
    win3: ['talk2', '这披萨，是楼上的'],
  },
  vain: {
    baozhi: ['talk1', '爷爷呢，怎么就剩张报纸坐着'],
    dianhua: ['talk1', '有个朋友，一闻见香就路过'],
    before_nailao: { dong: { brought: ['talk1', '洞里那位，没听说过披萨'], else: 'hole' } },
    brought: 'none',
  },
  tray: { what: 'icon:pizza', count: 11, size: 92 },
  openers: {
    nailao: { by: 'carry', was: 'icon:cheese-wedge', at: [165, -410], size: 93, onto: 'dong' },
    dianhua: { by: 'hold', was: 'icon:telephone', now: 'icon:telephone', at: [-110, 235], size: 95 },
    baozhi: { by: 'double', was: 'icon:newspaper', at: [-285, -320], size: 120 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动披萨给爸爸',
      area: [130, 310, { at: [-145, -55] }],
      who: 'fatherSk',
      says: '我减肥，就吃上面那层',
    },
    {
      id: 2,
      tips: '拖动披萨给妈妈',
      area: [130, 310, { at: [0, -55] }],
      who: 'motherSk',
      says: '今天不用洗碗，值了',
      voice: 'woman',
    },
    {
      id: 3,
      tips: '拖动披萨给女儿',
      area: [120, 190, { at: [145, -110] }],
      who: 'daughterSk',
      says: '香肠给弟弟，咦，我没弟弟',
      voice: 'girl',
    },
    {
      id: 4,
      tips: '拖动披萨给画里的人',
      area: [120, 150, { at: [-285, 190] }],
      who: 'paintedSk',
      says: '挂了三百年，头一口热的',
      voice: 'woman',
    },
    {
      id: 5,
      tips: '双击报纸，|拖动披萨给爷爷',
      area: [130, 210, { at: [-285, -330] }],
      behind: 'baozhi',
      who: 'after_baozhi',
      says: '这大饼，馅怎么漏外面了',
      voice: 'oldMan',
    },
    {
      id: 6,
      tips: '拖动奶酪到洞口，|拖动披萨给老鼠',
      area: [110, 120, { at: [300, -385] }],
      behind: 'nailao',
      who: 'after_nailao',
      says: '吱，这奶酪怎么还带饼',
      voice: 'girl',
    },
    {
      id: 7,
      tips: '拖动披萨给兔子',
      area: [120, 140, { at: [-140, -375] }],
      who: 'rabbitSk',
      says: '我吃素，把香肠挑出来',
      voice: 'girl',
    },
    {
      id: 8,
      tips: '拖动披萨给蜘蛛',
      area: [120, 120, { at: [45, 245] }],
      who: 'spider',
      says: '八只手，你就给一块',
      voice: 'monster',
    },
    {
      id: 9,
      tips: '长按电话，|拖动披萨给朋友',
      area: [130, 260, { at: [295, -85] }],
      behind: 'dianhua',
      who: 'friendSk',
      says: '我就在楼下，刚好路过三小时',
    },
    {
      id: 10,
      tips: '拖动披萨给电视里的人',
      area: [170, 120, { at: [240, 225] }],
      who: 'newsSk',
      says: '观众朋友们，是双层芝士',
      voice: 'woman',
    },
    {
      id: 11,
      tips: '拖动披萨给猫',
      area: [120, 130, { at: [20, -380] }],
      who: 'catSk',
      says: '喵，放下，转过去，我自己来',
      voice: 'girl',
    },
  ],
  goes: { dianhua: { friend: [295, BACK] } },
  game: {
    room: picture(backdrop('room', 'evening')),
    frame: picture('pictureFrame', { at: [-285, 190], size: [130, 150] }),
    paintedSk: figure(fed(4, person('princess', { mood: 'smug' })), { at: [-285, 125], scale: 0.25 }),
    tvShelf: picture('wallShelf', { at: [240, 156], size: 190 }),
    telly: picture(drawProp('television', { on: 1 }), { at: [240, 225], size: 190 }),
    onAir: window(
      [176, 100],
      { newsSk: figure(fed(10, person('clerk', { mood: 'neutral', hair: 'bob' })), { at: [0, -165], scale: 0.42 }) },
      { at: [240, 231] },
    ),
    phoneShelf: picture('wallShelf', { at: [-110, 191], size: 120 }),
    web: picture('icon:spider-web', { at: [45, 275], size: 130 }),
    spider: picture('icon:spider', { at: [45, 245], size: 80 }),
    before_win: group({ after_8: picture('icon:pizza', { at: [45, 200], size: 50, hidden }) }),
    fatherSk: figure(fed(1, person('father', { mood: 'hungry', acts: { at_win2: FULL } })), {
      at: [-145, BACK],
      scale: 0.62,
    }),
    motherSk: figure(fed(2, person('mother', { mood: 'hungry', acts: { at_win2: FULL } })), {
      at: [0, BACK],
      scale: 0.62,
    }),
    daughterSk: figure(fed(3, person('girl', { mood: 'hungry', acts: { at_win2: FULL } })), {
      at: [145, BACK],
      scale: 0.62,
    }),
    friend: group(
      { friendSk: figure(fed(9, person('man', { wears: 'hoodie', color: 'teal', mood: 'joy' })), { scale: 0.62 }) },
      { at: [595, BACK] },
    ),
    armchair: picture('armchair', { stands: [-285, FRONT], size: 160 }),
    after_baozhi: figure(fed(5, person('oldMan', { pose: 'sit', mood: 'hungry' })), {
      at: [-285, FRONT],
      scale: 0.56,
      hidden,
    }),
    rabbitSk: figure(fed(7, animal('rabbit', { mood: 'hungry' })), { at: [-140, FRONT], scale: 0.42 }),
    catSk: figure(fed(11, animal('cat', { mood: 'smug' })), { at: [20, FRONT], scale: 0.42 }),
    dong: picture('icon:hole', { at: [300, -400], size: 100 }),
    after_nailao: figure(fed(6, animal('mouse', { mood: 'happy' })), { at: [300, FRONT], scale: 0.32, hidden }),
    after_win2: figure(
      person('worker', {
        color: 'yellow',
        mood: 'shy',
        slots: { box: { icon: 'draw:carton', at: 'handLeft', size: 110 } },
      }),
      { at: [165, -450], scale: 0.5, hidden },
    ),
  },
});
