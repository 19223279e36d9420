// Before the holidays seven pupils get back what was taken from them.
// Nobody is what he seems to need. The teacher misses something, too.

import { path, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, shelf } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/** There is nothing in it but air. */
const emptyBottle = drawing(
  () =>
    rect(17, 0, 26, 18, '#8d93a5', 5) +
    path(
      'M20 18H40V32C54 40 58 50 58 62V138C58 146 54 150 46 150H14C6 150 2 146 2 138V62C2 50 6 40 20 32Z',
      '#ffffff',
      'fill-opacity=".75" stroke="#8d93a5" stroke-width="4"',
    ) +
    path('M14 64V134', 'none', 'stroke="#cfd5e2" stroke-width="6"'),
  () => ({ x: 0, y: 0, width: 60, height: 152 }),
);
const sneaker = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${path('M4 10C16 18 26 16 34 4L78 34C94 40 100 46 98 58H4Z', '#8d93a5')}${rect(2, 54, 98, 12, '#ffffff', 6)}${path('M44 16L36 28M56 24L48 36', 'none', 'stroke="#ffffff" stroke-width="5"')}</g>`;
/** A pair. */
const sneakers = drawing(
  () => sneaker(22, 0) + sneaker(0, 34),
  () => ({ x: 0, y: 0, width: 124, height: 102 }),
);
const SCALE = 0.56;
const [BACK, FRONT] = [-215, -440];
const SEATS = {
  1: [-300, BACK],
  3: [-130, BACK],
  4: [45, BACK],
  7: [210, BACK],
  5: [-235, FRONT],
  2: [-30, FRONT],
  6: [160, FRONT],
} as const;
type Pupil = keyof typeof SEATS;
const stands = (id: Pupil) => ({ at: SEATS[id], scale: SCALE }) as const;
const place = (id: Pupil) =>
  SEATS[id][1] === BACK
    ? touched([150, 150], { at: [SEATS[id][0], BACK + 165] })
    : touched([150, 215], { at: [SEATS[id][0], FRONT + 108] });
const cross = { motion: 'angry', mood: 'angry' } as const;
const glad = (...shows: readonly ['thing']) => ({ motion: 'happy', mood: 'joy', shows }) as const;
const gets = (icon: string | typeof emptyBottle, more: object = {}) =>
  ({ thing: { icon, hidden: true, ...more } }) as const;

const pupil = { hair: 'short', wears: 'schoolBoy' } as const;
const acts = { shengqi: cross, happy: glad('thing') } as const;

export default partInfoScene({
  id: 27410,
  name: '东西拿错了',
  title: '把七样东西还给主人',
  loses: { at: 1 },
  levelType: '动脑',
  view: { at: [0, -452], width: 750 },
  messageAt: [0, 320],
  bubbles: {
    talk1: { at: [0, 0], who: 'anybody' },
    talk2: { at: [-100, -285], who: 'teacher' },
    talk3: { at: [120, -285], who: 'headmaster' },
  },
  lines: {
    start: ['', '放假了，没收的东西还给你们'],
    hint1: ['talk1', '好困，就差个枕头'],
    hint2: ['talk1', '地板真凉，站了一学期'],
    hint3: ['talk1', '耳机有了，插哪儿呢'],
    hint4: ['talk1', '头发打结，鸟都来看房了'],
    hint5: ['talk1', '校长好，您今天真绿'],
    hint6: ['talk1', '它不肯起床，得吹首曲子'],
    hint7: ['talk1', '背了一上午书，嗓子冒烟'],
    warn1: ['talk1', '这个枕着硌脸'],
    warn2: ['talk1', '这个套脚上走不了路'],
    warn3: ['talk1', '这上面没有耳机孔'],
    warn4: ['talk1', '这个越梳越乱'],
    warn5: ['talk1', '看不清，但不像我的'],
    warn6: ['talk1', '这个吹不响，它翻了个身'],
    warn7: ['talk1', '这个不解渴'],
    enough: ['talk1', '两次都不对，我找校长去'],
    empty: ['talk1', '空的，得先去接水'],
    end: ['talk2', '校长，那我的手机呢'],
    last: ['talk3', '开学再说'],
  },
  vain: { bottle1Box: 'empty' },
  steps: [
    { id: 1, tips: '拖动书给打瞌睡的男孩', says: ['talk1', '这本书，翻一页就睡着'] },
    { id: 2, tips: '拖动鞋子给光脚的女孩', says: ['talk1', '终于有鞋了，先跑一圈'] },
    { id: 3, tips: '拖动笔记本电脑给戴耳机的男孩', says: ['talk1', '我的游戏，不对，我的作业'] },
    { id: 4, tips: '拖动梳子给头发乱的女孩', says: ['talk1', '别赶鸟，它交过房租了'] },
    { id: 5, tips: '拖动眼镜给对着盆栽鞠躬的男孩', says: ['talk1', '原来您不是校长，是盆栽'] },
    { id: 6, tips: '拖动笛子给养蛇的女孩', says: ['talk1', '它醒了，说再睡五分钟'] },
    { id: 7, tips: '拖动空瓶子到水池，|拖动水瓶给流汗的男孩', says: ['talk1', '一口闷，还有股粉笔味'] },
    ...[11, 12, 13, 14, 15, 16, 17].map(id => ({ id, errorTips: '您已游戏失败，不能两次给同一个人错的东西' })),
  ],
  game: {
    classroom: picture(backdrop('classroom')),
    plant: picture('plant', { stands: [-335, FRONT], size: 100 }),
    snake: figure(animal('snake', { mood: 'asleep', acts: { at_6: { motion: 'idle', mood: 'neutral' } } }), {
      at: [265, FRONT],
      scale: 0.32,
    }),
    sink: picture(drawProp('sink', { on: 1 }), { stands: [325, -265], size: 110 }),
    waterNode: area([90, 130], { at: [335, -170] }),
    pupils: group({
      pupil1: figure(
        person('schoolboy', {
          mood: 'sleepy',
          slots: gets('closed-book', { at: 'behind', size: 250, dy: -110 }),
          acts: { ...acts, happy: { motion: 'sleep', mood: 'asleep', shows: ['thing'] } },
        }),
        stands(1),
      ),
      pupil3: figure(
        person('schoolboy', {
          ...pupil,
          mood: 'bored',
          hair: 'spiky',
          slots: { ears: { look: 'headphones' }, ...gets('laptop') },
          acts,
        }),
        stands(3),
      ),
      pupil4: figure(
        person('schoolgirl', {
          mood: 'sad',
          hair: 'tangled',
          slots: { bird: { icon: 'hatching-chick', at: 'head', size: 74 }, ...gets('draw:comb') },
          acts,
        }),
        stands(4),
      ),
      pupil7: figure(
        person('schoolboy', {
          ...pupil,
          mood: 'sick',
          hair: 'messy',
          slots: { sweat: { look: 'sweat' }, ...gets(emptyBottle) },
          acts,
        }),
        stands(7),
      ),
      pupil5: figure(
        person('schoolboy', {
          ...pupil,
          mood: 'happy',
          hairColor: 'chestnut',
          slots: gets('glasses', { at: 'face', size: 110 }),
          acts: { ...acts, greets: 'bow' },
        }),
        stands(5),
      ),
      pupil2: figure(
        person('schoolgirl', {
          mood: 'cold',
          shoes: 'none',
          slots: { thing: { shoes: 'sneakers', color: 'grey', hidden: true } },
          acts,
        }),
        stands(2),
      ),
      pupil6: figure(
        person('schoolgirl', {
          mood: 'worried',
          hair: 'twinTails',
          slots: gets('flute', { at: 'handRight', size: 110, turn: 50, dy: 16 }),
          acts: { ...acts, happy: { motion: 'peer', mood: 'kiss', shows: ['thing'] } },
        }),
        stands(6),
      ),
    }),
    shelf,
    winNode: group(
      {
        teacher: figure(person('teacher', { mood: 'shy' }), { at: [-100, -640], scale: 0.66 }),
        headmaster: figure(person('boss', { slots: { phone: { icon: 'mobile-phone' } } }), {
          at: [120, -640],
          scale: 0.66,
        }),
      },
      { hidden: true },
    ),
  },
  boxes: {
    thief1Box: place(1),
    thief2Box: place(2),
    thief3Box: place(3),
    thief4Box: place(4),
    /** Narrow, as what is brought to the plant is not for him. */
    thief5Box: touched([100, 215], { at: [SEATS[5][0], FRONT + 108] }),
    /** She and her snake. */
    thief6Box: touched([215, 215], { at: [192, FRONT + 108] }),
    thief7Box: place(7),
    laptopBox: carried('laptop', { at: [-310, -560], size: 100, reach: [96, 96] }),
    fluteBox: carried('icon:flute', { at: [-207, -560], size: 90 }),
    shoseBox: carried(sneakers, { at: [-104, -560], size: 90 }),
    glassBox: carried('icon:glasses', { at: [0, -560], size: 90 }),
    bottle1Box: carried(emptyBottle, { at: [104, -560], size: 46, reach: [90, 110] }),
    bottle2Box: carried('waterBottle', { at: [320, -200], size: 46, reach: [90, 110], hidden: true }),
    bookBox: carried('icon:closed-book', { at: [207, -560], size: 90 }),
    brushBox: carried('comb', { at: [310, -560], size: 90 }),
  },
});
