// A librarian wants quiet and hushes everybody. What goes on ringing is in
// her own pocket. Then it is six o'clock, and nobody is louder than she.

import { oval, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const FLOOR = -440;
const hidden = true;

const noisy = component('NodeAnimation', { motion: 'beat', size: 14, seconds: 0.5 });
const notes = (at: XY) => picture('notes', { at, size: 74, has: [noisy] });
/** The noise of part `id`, until it has been hushed. */
const noise = (id: number, at: XY, hush: XY = at) => ({
  [`before_${id}`]: notes(at),
  [`after_${id}`]: picture(
    'icon:speech-balloon',
    { at: hush, size: 62, hidden },
    { hush: words('嘘', { letters: 28, color: '#d23a4e' }, { at: [0, 4] }) },
  ),
});

const bruise = drawing(
  () => oval(32, 28, 32, 28, '#4f7fc4') + oval(27, 24, 17, 14, '#7a5bb5'),
  () => ({ x: 0, y: 0, width: 64, height: 56 }),
);
const pocket = drawing(
  () => rect(0, 0, 70, 64, '#8a5a96', 14) + rect(0, 0, 70, 12, '#a97bb4', 6),
  () => ({ x: 0, y: 0, width: 70, height: 64 }),
);
const paper = drawing(
  () => rect(0, 0, 400, 300, '#b5713c', 14) + rect(14, 14, 372, 272, '#fff6da', 8),
  () => ({ x: 0, y: 0, width: 400, height: 300 }),
);

const librarian = person('teacher', {
  wears: 'evening',
  color: 'plum',
  mood: 'angry',
  slots: {
    sleeves: { wear: 'armSleeves', color: 'plum' },
    before_6: { icon: 'draw:bracelet', at: 'handLeft', size: 74, dy: -30 },
    after_6: { icon: 'socks', at: 'handLeft', size: 84, hidden },
    before_7: { icon: 'draw:whistle', at: 'chest', size: 76, dy: 36 },
    after_7: { look: 'scarf', color: 'yellow', hidden },
    before_8: { icon: 'draw:snackBag', at: 'handRight', size: 130 },
    after_8: { icon: 'lollipop', at: 'handRight', size: 110, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'angry' },
    at_1: { motion: 'idle', mood: 'smug' },
    at_6: { motion: 'idle', mood: 'shy' },
    at_10: { motion: 'idle', mood: 'shocked' },
    at_win: { motion: 'idle', mood: 'happy' },
    at_win2: { motion: 'laugh', mood: 'joy' },
  },
});
const calm = (mood: 'asleep' | 'happy' | 'shy') => ({ motion: 'still', mood }) as const;
const baby = person('baby', {
  mood: 'cry',
  acts: { animation: { motion: 'cry', mood: 'cry' }, at_1: calm('asleep'), at_win3: { motion: 'cry', mood: 'cry' } },
});
const sleeper = person('oldMan', {
  mood: 'asleep',
  acts: {
    animation: { motion: 'sleep', mood: 'asleep' },
    at_2: calm('shy'),
    at_win3: { motion: 'scared', mood: 'shocked' },
  },
});
const drummer = person('schoolboy', {
  mood: 'joy',
  slots: { drum: { icon: 'drum', at: 'chest', size: 150, dy: 60 } },
  acts: {
    animation: { motion: 'clap', mood: 'joy' },
    at_3: calm('shy'),
    at_win3: { motion: 'scared', mood: 'shocked' },
  },
});
const dog = animal('dog', {
  mood: 'joy',
  acts: {
    animation: { motion: 'shout', mood: 'joy' },
    at_4: calm('shy'),
    at_win3: { motion: 'scared', mood: 'shocked' },
  },
});
const ELBOW = [-56, -152] as const;
const by = { voice: 'woman', speaks: [0, 95] } as const;

export default trayScene({
  id: 30881,
  name: '口袋里的手机',
  title: '贴十张嘘，让图书馆安静',
  touchedInPart: ['legBox'], // only one sleeve has something under it
  levelType: '搞笑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    talk1: { at: [0, 95], who: 'mainSk' },
    talk2: { at: [-255, -270], who: 'babySk' },
  },
  lines: {
    start: ['talk1', '嘘，这里是图书馆，谁在响'],
    win: ['talk1', '终于安静了，几点了'],
    win2: ['talk1', '下班啦！！！', 1.5],
    win3: ['talk2', '哇，又吵醒我'],
    else: ['talk1', '嘘只给出声的，听听哪儿在响'],
  },
  vain: {
    after_3: {
      before_10: {
        pocketBox: { brought: ['talk1', '隔着口袋呢，它听不见'], else: ['talk1', '是我口袋在响，得往上掏'] },
      },
    },
    after_7: { before_9: { legBox: { brought: ['talk1', '袖子挡着呢，疼的在里头'] } } },
    brought: 'else',
    else: ['talk1', '光摸不管用，哪儿响贴哪儿'],
  },
  tray: { what: 'icon:speech-balloon', count: 10, size: 96, word: '嘘' },
  steps: [
    {
      id: 1,
      tips: '拖动嘘到宝宝',
      area: [170, 212, { at: [-237, -336] }],
      who: 'babySk',
      says: '行吧，我睡还不行吗',
      voice: 'baby',
    },
    {
      id: 2,
      tips: '拖动嘘到打呼噜的爷爷',
      area: [150, 280, { at: [-270, -50] }],
      who: 'old',
      says: '我没睡，我用鼻子看书',
      voice: 'oldMan',
    },
    {
      id: 3,
      tips: '拖动嘘到打鼓的男孩',
      area: [150, 280, { at: [275, -50] }],
      who: 'boy',
      says: '好吧，我在心里敲',
      voice: 'boy',
    },
    { id: 4, tips: '拖动嘘到小狗', area: [180, 200, { at: [248, -344] }], who: 'dogSk', says: '小声汪', voice: 'baby' },
    {
      id: 5,
      tips: '拖动嘘到黑板上的字',
      area: [330, 110, { at: [75, 300] }],
      who: 'mainSk',
      says: '就它喊得最凶',
      ...by,
    },
    {
      id: 6,
      tips: '拖动嘘到她的手镯',
      area: [130, 90, { at: [-90, -194] }],
      who: 'mainSk',
      says: '套上袜子，镯子就不响了',
      ...by,
    },
    {
      id: 7,
      tips: '拖动嘘到她的哨子',
      area: [100, 120, { at: [-5, -175] }],
      who: 'mainSk',
      says: '围巾一裹，哨子闭嘴',
      ...by,
    },
    {
      id: 8,
      tips: '拖动嘘到她的薯片',
      area: [120, 130, { at: [90, -185] }],
      who: 'mainSk',
      says: '薯片不嚼了，含着总行吧',
      ...by,
    },
    {
      id: 9,
      tips: '上滑袖子，|拖动嘘到她青了的胳膊肘',
      area: [90, 76, { at: ELBOW, hidden }],
      who: 'mainSk',
      says: '胳膊肘也别喊疼，贴只小熊',
      ...by,
    },
    {
      id: 10,
      tips: '上滑她的口袋，|拖动嘘到手机',
      area: [110, 150, { at: [32, -243], hidden }],
      who: 'mainSk',
      says: '响了一下午的，是我的手机',
      ...by,
    },
  ],
  game: {
    room: picture(backdrop('classroom')),
    shelf1: picture('bookshelf', { stands: [-150, -190], size: 200 }),
    shelf2: picture('bookshelf', { stands: [150, -190], size: 200 }),
    before_5: words('安静！！！', { letters: 60, color: '#ffffff' }, { at: [75, 300] }),
    after_5: words('安静~', { letters: 38, color: '#ffffff' }, { at: [75, 300], hidden }),
    old: figure(sleeper, { at: [-270, -190], scale: 0.58 }),
    boy: figure(drummer, { at: [275, -190], scale: 0.62 }),
    mainSk: figure(librarian, { at: [0, FLOOR + 5], scale: 0.95 }),
    babySk: figure(baby, { at: [-255, FLOOR], scale: 0.7 }),
    dogSk: figure(dog, { at: [265, FLOOR], scale: 0.5 }),
    ...noise(1, [-190, -270], [-255, -350]),
    ...noise(2, [-200, 60], [-270, -60]),
    ...noise(3, [205, 60], [275, -70]),
    ...noise(4, [195, -280], [265, -350]),
    before_6: notes([-165, -190]),
    before_7: notes([60, -110]),
    phone2: picture('icon:mobile-phone', { at: [22, -250], size: 70, hidden }),
    pocket: picture(pocket, { at: [22, -262], size: 64 }),
    ringing: group({ ...noise(10, [6, -216], [22, -225]) }, { hidden }),
    aching: group({ before_9: notes([-72, -108]) }, { hidden }),
    elbow: group({ before_9: picture(bruise, { at: ELBOW, size: 26 }) }, { hidden }),
    after_9: picture(
      'icon:adhesive-bandage',
      { at: ELBOW, size: 64, hidden },
      { bear: picture('icon:bear', { size: 30 }) },
    ),
  },
  boxes: {
    pocketBox: touched([110, 130], { at: [35, -255], hidden }),
    legBox: touched([110, 150], { at: [-68, -150], hidden }),
    bigPoster: picture(
      paper,
      { at: [0, 250], size: 440, hidden },
      {
        rule: words('馆内大声说话，罚款十块', { letters: 34, color: '#5b3a1e' }, { at: [0, 60] }),
        record: words('本月罚款冠军：管理员', { letters: 36, color: '#d23a4e' }, { at: [0, -50] }),
      },
    ),
    bigPhone1: group(
      {
        phone: picture(drawProp('phone'), { at: [0, 0], size: 300 }),
        text: words('妈妈：你那儿怎么这么吵', { letters: 36, color: '#ffffff' }, { at: [0, 0], size: [220, 200] }),
      },
      { at: [0, -60], hidden },
    ),
  },
});
