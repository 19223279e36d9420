// Others have eight muscles on their bellies, he has one large one. So he borrows, and hardly anybody's are made of muscle.

import { rect } from '../../../art/draw.ts';
import { drawing, moving, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, figure, picture, SKIPPING } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const HIM = { at: [0, -860], scale: 1.8 } as const;
const [BACK, FRONT] = [-265, -590];
const FLOOR = -650;
const BELLY = [0, -300] as const;
const CALENDAR = [-110, 205] as const;

const him = (build: 'fat' | 'plump' | 'normal', mood: 'sad' | 'happy') =>
  person('athlete', {
    build,
    mood,
    hair: 'short',
    color: 'blue',
    pose: 'hang',
    slots: { rope: { ...SKIPPING, hidden: true } },
    acts: { animation2: { motion: 'hop', mood: 'sick', pose: 'stand', shows: ['rope'] } },
  });
/** One page for each day. */
const day = (name: string) =>
  drawing(
    () =>
      rect(0, 8, 130, 132, '#ffffff', 10) +
      rect(0, 8, 130, 36, '#f2574f', 10) +
      rect(30, 0, 10, 24, '#5b4668', 5) +
      rect(90, 0, 10, 24, '#5b4668', 5) +
      written(name, 14, 54, 102, 74, '#5b4668'),
    () => ({ x: 0, y: 0, width: 130, height: 140 }),
  );
const page = (name: string) => picture(day(name), { at: CALENDAR, size: 112 });
const abs = (icon: string) => ({ icon, at: 'chest', size: 84, dy: 36 }) as const;
const stands = (x: number, y: number) => ({ at: [x, y], scale: 0.58 }) as const;
const onBelly = (x: number, y: number) => ({ at: [x, y + 165], size: [90, 90] }) as const;
const block = (what: Parameters<typeof picture>[0], column: number, row: number) =>
  picture(what, { at: [BELLY[0] + column * 58, BELLY[1] - row * 54], size: 56 });

export default partInfoScene({
  id: 25809,
  name: '练出八块零食',
  title: '给他凑齐九块腹肌',
  loses: { seconds: 180 },
  levelType: '变美',
  view: { at: [0, -70], width: 750 },
  bubbles: {
    talk1: { at: [60, 75], who: ['mainSk', 'main2Sk', 'main3Sk'] },
    talk2: { at: [290, 75], tail: 'right', who: 'ren2Sk' },
  },
  lines: {
    laughs: ['', '别人八块腹肌，你就一整块', 2],
    thin: ['talk1', '瘦是瘦了，一块都没剩下'],
    no_1: ['talk1', '肚子太圆，贴上就滚下来'],
    not_9: ['talk1', '肚子挡着，杠铃都看不见'],
    calendar: ['talk1', '薯条后天才卖，日子过得真慢'],
    end: ['talk2', '哇，九块腹肌，什么馅的'],
    last: ['talk1', '八块随便吃，有一块是借的'],
  },
  vain: {
    calendar: 'calendar',
    barbellBox: ['talk1', '我举不动，谁一块都没有谁练'],
    ropeBox: ['talk1', '别跳了，再跳就没人了'],
  },
  steps: [
    { id: 1, gone: true, tips: '拖动跳绳给中间的男人' },
    { id: 2, after: 1, tips: '拖动右上角男人的腹肌给他', says: ['talk1', '他的是饼干，别说出去'] },
    { id: 3, after: 1, tips: '下滑左下角女人的手，|拖动腹肌给他', says: ['talk1', '难怪捂着，是面包做的'] },
    { id: 4, after: 1, tips: '拖动右下角男人的腹肌给他', says: ['talk1', '奶酪的，还带透气孔'] },
    { id: 5, after: 1, tips: '拖动巧克力给他', says: ['talk1', '巧克力自带格子，省事'] },
    { id: 6, after: 1, tips: '拖动右上角男人手里的罐子给他', says: ['talk1', '喝着太慢，整罐贴上'] },
    { id: 7, after: 1, tips: '拖动甜甜圈给他', says: ['talk1', '甜甜圈放中间，当肚脐'] },
    { id: 8, after: 1, tips: '拖动冰淇淋给他', says: ['talk1', '快看，这块要化了'] },
    {
      id: 9,
      after: 1,
      tips: '拖动杠铃给左上角的男人，|拖动左上角男人的腹肌给中间的男人',
      says: ['talk1', '这块是真的，还热乎'],
    },
    { id: 10, after: 1, tips: '上滑日历两次，|拖动薯条给他', says: ['talk1', '薯条贴上去，线条多分明'] },
  ],
  game: {
    gym: picture(backdrop('gym')),
    dayAfter: page('后天'),
    tomorrow: page('明天'),
    today: page('今天'),
    calendar: area([130, 150], { at: CALENDAR }),
    shelf: picture('wallShelf', { at: [120, 76], size: [210, 30] }),
    snackShopSk: figure(moving({ stall: 'stall', snackBucket: 'icon:french-fries' }), {
      at: [120, 90],
      scale: 0.5,
      hidden: true,
    }),
    ren4Sk: figure(person('athlete', { mood: 'bored', wears: 'casual', build: 'normal' }), stands(-290, BACK)),
    ren5Sk: figure(
      person('athlete', {
        mood: 'angry',
        slots: { ren5fuji: abs('flexed-biceps'), barbell: { icon: 'draw:barbell', at: 'head', size: 260, dy: 92 } },
        pose: 'hang',
      }),
      { ...stands(-290, BACK), hidden: true },
    ),
    ren2Sk: figure(
      person('athlete', {
        build: 'normal',
        mood: 'smug',
        color: 'green',
        hair: 'slick',
        slots: {
          ren2fuji: abs('pretzel'),
          ren2fen: { icon: 'draw:can', at: 'handLeft', size: 120 },
          ren2biaoqing: { face: 'shocked', hidden: true },
        },
      }),
      stands(290, BACK),
    ),
    ren1Sk: figure(
      person('woman', {
        mood: 'joy',
        wears: 'shorts',
        hair: 'ponytail',
        slots: {
          top: { wear: 'tshirt', color: 'pink' },
          ren1fuji: abs('bread'),
          ren1biaoqing1: { face: 'shocked', hidden: true },
        },
        acts: { ren1shou2: 'crossArms' },
      }),
      stands(-290, FRONT),
    ),
    ren3Sk: figure(
      person('athlete', {
        build: 'normal',
        mood: 'happy',
        color: 'purple',
        hair: 'none',
        slots: { ren3fuji: abs('cheese-wedge') },
      }),
      stands(290, FRONT),
    ),
    mainSk: figure(him('fat', 'sad'), HIM),
    main2Sk: figure(him('plump', 'happy'), { ...HIM, starts: 'animation2', hidden: true }),
    main3Sk: figure(him('normal', 'happy'), { ...HIM, hidden: true }),
    mainNode: area([330, 380], { at: [0, -390] }),
    itemMan: area([330, 380], { at: [0, -390] }),
    itemRoot: results({
      2: block('icon:pretzel', -1, -1),
      3: block('icon:bread', 0, -1),
      4: block('icon:cheese-wedge', 1, -1),
      5: block('icon:chocolate-bar', -1, 0),
      7: block('icon:doughnut', 0, 0),
      6: block('can', 1, 0),
      8: block('icon:soft-ice-cream', -1, 1),
      10: block('icon:french-fries', 0, 1),
      9: block('icon:flexed-biceps', 1, 1),
    }),
  },
  boxes: {
    calendar1Box: touched([130, 150], { at: CALENDAR, hidden: true }),
    calendar2Box: touched([130, 150], { at: CALENDAR, hidden: true }),
    franchFryBox: carried(undefined, { at: [120, 112], size: [110, 110], hidden: true }),
    muscle5Box: carried(undefined, { ...onBelly(-290, BACK), hidden: true }),
    muscle2Box: carried(undefined, { ...onBelly(290, BACK) }),
    canBox: carried(undefined, { at: [235, BACK + 120], size: [80, 90] }),
    muscle1Box: carried(undefined, { ...onBelly(-290, FRONT), hidden: true }),
    ren1Box: touched([120, 120], { at: [-290, FRONT + 150], hidden: true }),
    muscle3Box: carried(undefined, { ...onBelly(290, FRONT) }),
    ropeBox: carried('skippingRope', { stands: [-170, FLOOR], size: 100 }),
    chocolateBox: carried('icon:chocolate-bar', { stands: [-70, FLOOR], size: 80 }),
    tian1Box: carried('icon:doughnut', { stands: [15, FLOOR], size: 80 }),
    tian2Box: carried('icon:soft-ice-cream', { stands: [100, FLOOR], size: 80 }),
    barbellBox: carried('barbell', { stands: [200, FLOOR], size: 120 }),
  },
});
