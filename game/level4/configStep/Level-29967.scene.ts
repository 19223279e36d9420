// The last night of the holidays, and everybody does the subject that he is best at: grandma, the mouse
// in the wall, even the old poet, who fails in his own poem. Then the teacher has good news, and bad.

import { dot, oval, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Starts a slot, figure or group out of sight. In this scene it goes with the names in after_, and
 * the rest of such a name is the step or opener that brings the piece on: after_20 belongs to step
 * 20, after_hua to the opener hua. The before_ pieces go without it, since they are in view until
 * their step or opener is done.
 */
const hidden = true;
/**
 * The y on which the people, the dog and the armchair stand. Y grows upwards, so the floor is
 * negative while the clock hangs at 270. The plant at -455 and the sweeper at -430 have numbers of
 * their own, and so do the areas of the steps; none of them follows a change made here.
 */
const FLOOR = -440;
/** With the pencil that it was written with. */
const written = collage(['exerciseBook', 0, 0, 100], ['icon:pencil', 22, -12, 84]);
/**
 * What steps 2, 5, 6, 7 and 11 leave behind: the finished book at size 72. Steps 3, 8, 9, 10 and
 * 12 give their own sizes, from 54 to 62, so a change of the 72 does not reach them. The const
 * assertion keeps this a pair of drawing and number; a plain array would widen to a list of
 * either.
 */
const done = [written, 72] as const;

/** It sweeps by itself. */
const sweeper = drawing(
  () =>
    rect(4, 34, 122, 34, '#5d6480', 16) +
    rect(0, 22, 130, 32, '#e9edf6', 16) +
    rect(44, 10, 42, 18, '#5d6480', 9) +
    dot(48, 38, 6, '#2fc073') +
    dot(82, 38, 6, '#2fc073') +
    oval(16, 68, 15, 5, '#f2c14e') +
    oval(114, 68, 15, 5, '#f2c14e'),
  () => ({ x: 0, y: 10, width: 130, height: 63 }),
);
/** For marking. */
const redPen = drawProp('marker', { color: 'red' });
/** In the wall; somebody lives there. */
const mouseHole = drawing(
  () =>
    oval(50, 50, 50, 50, '#a98a6a') +
    rect(0, 50, 100, 50, '#a98a6a') +
    oval(50, 54, 40, 42, '#2b2030') +
    rect(10, 54, 80, 46, '#2b2030'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/**
 * His four closing acts follow the closing lines by key: worried at the phone while the teacher
 * speaks, a jump at the delay, shock at the extra book, and a faint when mum gives that book to
 * the dog. A line that is added or moved in between needs the acts renumbered too. The book in his
 * hand belongs to step 1.
 */
const pupil = person('schoolboy', {
  mood: 'cry',
  slots: { after_1: { icon: written, at: 'handLeft', size: 78, hidden } },
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    at_1: { motion: 'write', mood: 'worried' },
    at_win: { motion: 'phone', mood: 'worried' },
    at_win2: { motion: 'jump', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'faint', mood: 'dizzy' },
  },
});
/**
 * She sleeps under a blanket that is a slot of hers, while the opener tanzi is a bare area of 130
 * by 250 laid over her. Swiping it down ends before_tanzi and wakes her with at_tanzi; only then
 * can step 4, whose area has the same centre, take the pencil.
 */
const grandma = person('oldWoman', {
  pose: 'sit',
  mood: 'asleep',
  slots: { before_tanzi: { look: 'blanket' } },
  acts: {
    animation: { motion: 'sleep', mood: 'asleep' },
    at_tanzi: { motion: 'still', mood: 'happy' },
    at_4: { motion: 'write', mood: 'happy' },
  },
});
/**
 * She is served twice over one and the same area: step 20 takes the red pen, which lies behind the
 * backpack, and step 2 takes a pencil afterwards. Without the after on step 2 both steps would
 * compete for that area. The pen in her hand is the slot after_20, so it is there before she
 * writes.
 */
const mum = person('mother', {
  color: 'red',
  slots: { after_20: { icon: 'draw:marker', color: 'red', at: 'handLeft', size: 70, hidden } },
  acts: {
    at_20: { motion: 'point', mood: 'angry' },
    at_2: { motion: 'write', mood: 'smug' },
  },
});
/**
 * He is absent at first and is reached through a chain: the double tap on shouji brings on the
 * large calling phone, the tap on jiao takes that phone away again and shows him as after_jiao,
 * and step 6 can then give him his pencil.
 */
const brother = person('boy', {
  color: 'yellow',
  mood: 'joy',
  acts: { animation: { motion: 'jump', mood: 'joy' }, at_6: { motion: 'write', mood: 'happy' } },
});
/**
 * He lives in the hidden group after_hua, at scale 0.28, in front of a second copy of the scroll.
 * That copy has the place and size of the opener hua, so the picture seems to stay on the wall
 * when the opener gives way to the group; the two have to be moved together.
 */
const poet = person('scholar', {
  color: 'sky',
  mood: 'smug',
  slots: { beard: { look: 'beard', color: 'black' } },
  acts: { at_5: { motion: 'think', mood: 'worried' } },
});
/**
 * He comes out as after_30, once the cheese has been brought to the hole. Steps 30 and 3 share the
 * area around the hole, so step 3 waits for step 30 before it accepts a pencil.
 */
const mouse = animal('mouse', { mood: 'joy', acts: { at_3: { motion: 'write', mood: 'smug' } } });
/**
 * Nothing has to be opened for him. His closing act shares the key at_win4 with the pupil's faint,
 * so he eats the extra book in the same moment. A bare string gives the motion alone and names no
 * mood.
 */
const dog = animal('dog', { mood: 'happy', acts: { at_7: { motion: 'still', mood: 'shy' }, at_win4: 'eat' } });

/**
 * Of the fourteen steps two take a thing of their own, the red pen for 20 and the cheese for 30;
 * the other twelve use up the twelve pencils of the tray, so a new pencil step needs a higher
 * count. The target jiao is an invisible square that must lie on the button of the calling phone,
 * 68 to the right of and 194 below the phone's own position: move one and the other has to follow.
 * The computer stands at -110, which is the drawers' foot at -240 plus their size of 130.
 */
export default doorScene({
  id: 29967,
  name: '寒假最后一夜',
  title: '帮小学生写完寒假作业',
  set: { swipeReach: 50 },
  levelType: '搞笑',
  view: { at: [-60, -250], width: 720 },
  sounds: {
    once_hua: { sound: 'done' },
    once_tanzi: { sound: 'done' },
    once_shubao: { sound: 'done' },
    once_shouji: { sound: 'done' },
    once_jiao: { sound: 'done' },
    once_dianshi: { sound: 'done' },
  },
  bubbles: {
    talk1: { at: [-70, -115], who: 'haizi' },
    talk2: { at: [-190, -90], who: 'mama' },
    talk3: { at: [-300, -115], who: 'nainai' },
    talk4: { at: [-290, 130], who: 'shiren' },
    talk5: { at: [185, -100], voice: 'monster', who: 'after_30' },
    talk6: { at: [300, 30], tail: 'right', voice: 'ghost', who: 'after_dianshi' },
    talk7: { at: [40, -230], voice: 'monster', who: 'gou' },
    talk8: { at: [320, -290], tail: 'right', voice: 'ghost', who: 'zhiwu' },
    talk9: { at: [10, 190], voice: 'monster', who: 'niao' },
    talk10: { at: [-60, 190], voice: 'ghost', who: 'zhong' },
    talk11: { at: [225, -350], tail: 'right', voice: 'ghost', who: 'saodi' },
  },
  lines: {
    start: ['talk1', '明天开学，我一个字没写'],
    start2: ['talk2', '全家都拿笔，谁会啥写啥'],
    no_20: ['talk2', '铅笔先放着，我要批作业的红笔'],
    not_3: ['talk1', '洞里那位饿着呢，不肯出来写'],
    not_4: ['talk2', '奶奶睡得正香，毯子太暖和了'],
    not_5: ['talk1', '山里好像有人，敲敲看'],
    not_11: ['talk1', '电脑没开，它也在放假'],
    win: ['', '老师：因为下雪，推迟三天开学'],
    win2: ['talk1', '耶'],
    win3: ['', '老师：正好，再加一本作业'],
    win4: ['talk2', '那本给狗，它饿了'],
  },
  handsOut: 'first',
  tray: { what: 'icon:pencil', count: 12, size: 92 },
  letsIn: false,
  room: {
    room: picture(backdrop('room', 'night')),
    chuang: picture(drawProp('window', { night: 1, moonless: 1 }), { at: [150, 275], size: 130 }),
    xue1: picture('icon:snowflake', { at: [126, 300], size: 24 }),
    xue2: picture('icon:snowflake', { at: [172, 262], size: 28 }),
    xue3: picture('icon:snowflake', { at: [130, 246], size: 20 }),
    niao: picture(drawProp('birdcage', { inside: ['icon:parrot'] }), { at: [10, 275], size: [95, 130] }),
    zhong: picture('wallClock', { at: [-130, 270], size: 120 }),
    jia: picture('wallShelf', { at: [85, 70], size: 290 }),
    dong: picture(mouseHole, { at: [185, -169], size: 84 }),
    zhuozi: picture('drawers', { stands: [305, -240], size: 130 }),
    after_hua: group(
      {
        juan: picture('landscapeScroll', { at: [-290, 200], size: 164 }),
        shiren: figure(poet, { at: [-290, 132], scale: 0.28 }),
      },
      { hidden },
    ),
  },
  openers: {
    hua: { by: 'double', was: 'landscapeScroll', at: [-290, 200], size: 164, says: ['talk4', '谁敲老夫的山'] },
    tanzi: { by: 'down', was: [130, 250], at: [-300, -300], says: ['talk3', '天亮了吗，作业写了吗'] },
    shubao: {
      by: 'up',
      was: 'icon:backpack',
      now: 'icon:backpack',
      at: [105, 128],
      size: 124,
      says: ['talk1', '书包里就一支红笔，还是老师的'],
    },
    shouji: { by: 'double', was: 'phone', at: [0, 146], size: 128, says: ['talk1', '打给弟弟，他最爱乱画'] },
    jiao: { by: 'tap', was: [120, 120], at: [-17, -134], behind: 'shouji', front: true },
    dianshi: {
      by: 'double',
      was: 'computer',
      now: drawProp('computer', { on: 1 }),
      stands: [305, -110],
      size: 130,
      says: ['talk6', '网课开始，请打开摄像头'],
    },
  },
  things: {
    hongbi: { what: redPen, at: [110, 195], size: 80, behind: 'shubao' },
    nailao: { what: 'icon:cheese-wedge', at: [197, 122], size: 80 },
  },
  scene: {
    yizi: picture(drawProp('armchair', { color: 'wine' }), { stands: [-300, FLOOR], size: 165 }),
    nainai: figure(grandma, { at: [-300, FLOOR], scale: 0.72 }),
    mama: figure(mum, { at: [-190, FLOOR], scale: 0.76 }),
    haizi: figure(pupil, { at: [-70, FLOOR], scale: 0.74 }),
    gou: figure(dog, { at: [40, FLOOR], scale: 0.44 }),
    after_30: figure(mouse, { at: [185, -222], scale: 0.28, hidden }),
    zhiwu: picture('plant', { stands: [325, -455], size: 130 }),
    saodi: picture(sweeper, { at: [225, -430], size: [110, 53] }),
    after_jiao: figure(brother, { at: [130, FLOOR], scale: 0.56, hidden }),
    before_jiao: group({
      after_shouji: picture(drawProp('phone', { call: 'boy', high: 560 }), { at: [-85, 60], size: 300, hidden }),
    }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动铅笔给小学生',
      says: ['talk1', '名字我会写，剩下的靠你们了'],
      area: [100, 250, { at: [-70, -300] }],
    },
    {
      id: 20,
      tips: '上滑书包，|拖动红笔给妈妈',
      says: ['talk2', '红笔在手，先给他爸打个叉'],
      area: [110, 260, { at: [-190, -290] }],
      takes: 'hongbi',
    },
    {
      id: 2,
      tips: '拖动铅笔给妈妈',
      says: ['talk2', '算术简单，一斤抹掉两毛'],
      area: [110, 260, { at: [-190, -290] }],
      at: [-145, -330],
      gets: done,
      after: 20,
    },
    {
      id: 30,
      tips: '拖动奶酪到墙洞',
      says: ['talk1', '老鼠出来了，它也没睡'],
      area: [100, 110, { at: [185, -170] }],
      takes: 'nailao',
    },
    {
      id: 3,
      tips: '拖动铅笔给老鼠',
      says: ['talk5', '劳动课我写，我天天搬粮食'],
      area: [100, 110, { at: [185, -170] }],
      at: [225, -190],
      gets: [written, 54],
      after: 30,
    },
    {
      id: 4,
      tips: '下滑奶奶身上的毯子，再|拖动铅笔给奶奶',
      says: ['talk3', '手工我来，织了个地球仪'],
      area: [110, 250, { at: [-300, -300] }],
      at: [-255, -330],
      gets: ['icon:globe-showing-asia-australia', 60],
      after: 'tanzi',
    },
    {
      id: 5,
      tips: '双击画，|拖动铅笔给诗人',
      says: ['talk4', '默写我的诗，怎么还扣分了'],
      area: [140, 160, { at: [-290, 200] }],
      at: [-235, 140],
      gets: done,
      after: 'hua',
    },
    {
      id: 6,
      tips: '双击手机，|点击绿色按钮，|拖动铅笔给弟弟',
      says: ['talk1', '美术归弟弟，他画哪算哪'],
      area: [110, 190, { at: [130, -350] }],
      at: [165, -360],
      gets: done,
      after: 'jiao',
    },
    {
      id: 7,
      tips: '拖动铅笔给狗',
      says: ['talk7', '作文，我为什么吃掉作业'],
      area: [100, 140, { at: [40, -370] }],
      at: [70, -420],
      gets: done,
    },
    {
      id: 8,
      tips: '拖动铅笔给盆栽',
      says: ['talk8', '观察日记，他今天又没浇我'],
      area: [100, 130, { at: [325, -390] }],
      at: [345, -430],
      gets: [written, 62],
      front: true,
    },
    {
      id: 9,
      tips: '拖动铅笔给鹦鹉',
      says: ['talk9', '英语跟读，哈喽哈喽哈喽'],
      area: [110, 130, { at: [10, 275] }],
      at: [52, 226],
      gets: [written, 57],
    },
    {
      id: 10,
      tips: '拖动铅笔给挂钟',
      says: ['talk10', '认识钟表，这题我满分'],
      area: [120, 120, { at: [-130, 270] }],
      at: [-85, 224],
      gets: [written, 57],
    },
    {
      id: 11,
      tips: '双击电脑，|拖动铅笔给电脑',
      says: ['talk6', '网课我自己听，自己答到'],
      area: [130, 130, { at: [305, -50] }],
      at: [340, -90],
      gets: done,
      after: 'dianshi',
    },
    {
      id: 12,
      tips: '拖动铅笔给扫地的机器人',
      says: ['talk11', '体育，跑了八十圈'],
      area: [120, 100, { at: [225, -420] }],
      at: [225, -402],
      gets: [written, 62],
      front: true,
    },
  ],
});
