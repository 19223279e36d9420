// A consort never says what she means, and her maid has learned to look round the room. "Nothing is wrong" is the broken vase.

import { oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, fitted, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

const bench = drawing(
  () =>
    rect(0, 0, 700, 20, '#a8442f', 6) +
    rect(10, 18, 680, 12, '#7d2d22') +
    [30, 220, 460, 650].map(x => rect(x, 28, 20, 66, '#8c3a2a')).join(''),
  () => ({ x: 0, y: 0, width: 700, height: 94 }),
);
/** What has broken off, in a puddle. The vase lies on it. */
const shards = drawing(
  () =>
    oval(110, 74, 108, 22, '#9fd8f5', 'opacity=".8"') +
    shape('14,84,0 30,58,0 44,70,0 56,88,0', '#5fb8ff', 'stroke="#2f86d6" stroke-width="4"') +
    shape('150,92,0 158,60,0 182,52,0 196,80,0', '#5fb8ff', 'stroke="#2f86d6" stroke-width="4"') +
    shape('96,98,0 108,80,0 128,96,0', '#5fb8ff', 'stroke="#2f86d6" stroke-width="4"'),
  () => ({ x: 0, y: 0, width: 220, height: 100 }),
);
const dusty = drawing(
  () =>
    shape('0,60,0 30,14 80,26 130,6 190,20 220,60,0', '#b5523a') +
    shape('10,64,0 40,34 90,44 140,30 200,44 226,64,0', '#8d7a99', 'opacity=".5"') +
    rect(0, 52, 230, 14, '#e0705a', 4) +
    repeat(11, i => rect(4 + i * 21, 66, 6, 10, '#f2c14e')),
  () => ({ x: 0, y: 0, width: 230, height: 76 }),
);
const portrayed = portrait(person('emperor', { mood: 'smug' }));

const meant = <const Id extends number>(
  id: Id,
  name: string,
  what: Art | PropName,
  [x, y]: readonly [number, number],
  size: number,
  thing: string,
  says: string,
) => {
  const [width, height] = fitted(what, size);
  return {
    what,
    own: [width, height] as const,
    ...wordCard({
      id,
      name,
      at: [x, y],
      size: [Math.max(width, 96), Math.max(height, 96)],
      empty: null,
      full: null,
      says: ['maid', says],
      tip: `拖动“${name}”到${thing}`,
    }),
  };
};
const MEANT = [
  meant(1, '本宫不饿', 'roastChicken', [-285, -66], 116, '烧鸡', '是不饿，鸡就剩个架子了'),
  meant(2, '马上就好', 'makeup', [-165, -64], 100, '化妆盒', '马上，就是再来两个时辰'),
  meant(3, '最后一把', 'icon:mahjong-red-dragon', [-52, -64], 84, '麻将', '从除夕打到元宵，都是最后一把'),
  meant(4, '没花多少', 'icon:gem-stone', [60, -66], 92, '宝石', '是没多少，也就一座城'),
  meant(5, '昨晚早睡', 'waxCandle', [172, -52], 110, '蜡烛', '蜡烛替她熬了一夜'),
  meant(6, '不用送礼', 'gift', [284, -58], 104, '礼盒', '不用送，是不用送便宜的'),
  meant(7, '没想皇上', portrayed, [0, 180], 150, '墙上的画', '看，鼻子都亲花了'),
  meant(8, '一点不冷', 'fire', [285, -350], 110, '炭火', '一点不冷，就是牙在打架'),
  meant(9, '扫过地了', dusty, [20, -415], 210, '地毯', '扫过了，都在地毯底下'),
  meant(10, '本宫没事', shards, [-235, -405], 200, '花瓶', '完了，娘娘说没事，快躲'),
] as const;

export default placing({
  id: 28278,
  name: '娘娘话里有话',
  title: '听懂娘娘的意思',
  levelType: '动脑',
  hearts: 5,
  view: { at: [0, 110], width: 740 },
  bubbles: {
    consort: { at: [-210, 250], voice: 'woman' },
    maid: { at: [195, 238], tail: 'right', voice: 'girl' },
    emperor: { at: [0, -165], voice: 'man' },
  },
  lines: {
    start: ['maid', '娘娘说东，咱得往西看'],
    win: ['emperor', '爱妃说没事，那朕走了'],
    win2: ['consort', '慢走，不送'],
    win3: ['maid', '皇上，这句的意思是别走'],
  },
  vain: { else: ['maid', '娘娘说的，不是这个意思'] },
  behind: {
    room: picture(backdrop('palace', 'evening')),
    consortSk: figure(person('consort', { mood: 'smug', acts: { at_10: { motion: 'crossArms', mood: 'angry' } } }), {
      at: [-215, -30],
      scale: 0.54,
    }),
    maidSk: figure(person('servant', { acts: { at_10: { motion: 'idle', mood: 'scared' } } }), {
      at: [205, -30],
      scale: 0.52,
    }),
    bench: picture(bench, { at: [0, -156] }),
    frame: picture('pictureFrame', { at: [0, 180], size: 200 }),
    room2: group(
      Object.fromEntries(MEANT.map(({ id, what, own, at }) => [`thing${id}`, picture(what, { at, size: own })])),
    ),
    vase: picture('vase', { at: [-235, -385], angle: 80, size: 120 }),
    kiss: picture('icon:kiss-mark', { at: [4, 168], angle: 10, size: 34 }),
    after_win: figure(person('emperor', { acts: { at_win3: { motion: 'still', mood: 'shocked' } } }), {
      at: [0, -440],
      scale: 0.54,
      hidden: true,
    }),
  },
  before: {
    signs: group(
      Object.fromEntries(
        MEANT.map(({ id, name, own, at: [x, y] }) => [
          `after_${id}`,
          picture(
            board(112, 34, '#e0453a', '#ffe9b8'),
            { at: [x, y - own[1] / 2 - 4], hidden: true },
            { word: words(name, { letters: 24 }, { size: [104, 30] }) },
          ),
        ]),
      ),
    ),
  },
  cards: MEANT,
});
