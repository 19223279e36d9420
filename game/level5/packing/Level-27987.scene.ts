// A boy is afraid of the dark, and his whole family has to sleep in his bed. When they do, he goes and has his parents' one for
// himself.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { packingScene } from './packing.scene.ts';

/** The bed from above, in its wooden frame. */
const bed = drawing(
  () =>
    rect(-322, -272, 644, 50, '#a9622f', 24) +
    rect(-300, -250, 600, 480, '#c98045', 20) +
    rect(-322, 206, 644, 50, '#a9622f', 20),
);

/** Over their bed. */
const parents = collage(
  [drawing(() => rect(0, 0, 240, 150, '#8a5a34', 10) + rect(10, 10, 220, 130, '#fff3dc', 6)), 0, 0, 240],
  [portrait(person('father', { mood: 'happy' })), -50, 0, 100],
  [portrait(person('mother', { mood: 'happy' })), 50, 0, 100],
);

/**
 * The plan has six rows of seven entries, a bracketed pair counting as one; at 76 a cell that
 * makes 532 by 456, within the bed's inner 600 by 480. Positions of the heads come from their
 * order in the lists: in the view, schoolboy has i = 4, so column 1 and row 1 give [0, -30], while
 * on the end page the six heads run from -260 to 260 in steps of 104. The names are also the keys,
 * so one listed twice would keep just its last picture. Keys such as after_late and before_win2
 * end in the name of a line; rename them together.
 */
export default packingScene({
  id: 27987,
  name: '严丝合缝',
  title: '让全家挤进一张床',
  levelType: '动脑',
  view: {
    at: [0, 40],
    width: 600,
    of: {
      room: picture(backdrop('bedroom', 'night')),
      heads: group(
        Object.fromEntries(
          (['father', 'mother', 'oldMan', 'baby', 'schoolboy', 'girl'] as const).map((who, i) => [
            who,
            picture(portrait(person(who, { mood: 'asleep' })), {
              at: [((i % 3) - 1) * 170, 110 - Math.floor(i / 3) * 140],
              size: 150,
            }),
          ]),
        ),
      ),
    },
  },
  ground: '#f2ecff',
  cell: 76,
  plan: ['ABBCCDD', 'ABBCC(D/E)E', 'AA(A\\B)CFEE', '(G\\A)AA(C/J)FFE', 'GGHJF(F/I)I', 'GHHJJJI'],
  pieces: {
    A: {
      name: '爸爸',
      color: '#bcdcff',
      look: portrait(person('father', { mood: 'asleep' })),
      says: '爸一翻身，全家都得翻',
    },
    B: {
      name: '妈妈',
      color: '#ffc1d6',
      look: portrait(person('mother', { mood: 'asleep' })),
      says: '妈说她只要一个边',
    },
    C: {
      name: '爷爷',
      color: '#d9c2ff',
      look: portrait(person('oldMan', { mood: 'asleep' })),
      says: '爷爷的腿，半夜自己出门',
    },
    D: {
      name: '宝宝',
      color: '#fff0a8',
      look: portrait(person('baby', { mood: 'asleep' })),
      says: '宝宝最小，占得最横',
    },
    E: {
      name: '哥哥',
      color: '#cdeeb0',
      look: portrait(person('schoolboy', { mood: 'asleep' })),
      says: '哥哥梦里踢球，爸是球门',
    },
    F: {
      name: '妹妹',
      color: '#ffcfae',
      look: portrait(person('girl', { mood: 'asleep' })),
      says: '妹妹不许别人碰她的线',
    },
    G: { name: '狗', color: '#f0d2b0', look: 'icon:dog-face', says: '狗说它只是路过' },
    H: {
      name: '奶奶',
      color: '#e6c9f0',
      look: portrait(person('oldWoman', { mood: 'asleep' })),
      says: '奶奶睡着了，嘴没睡',
    },
    I: { name: '猫', color: '#ffd9b0', look: 'icon:cat-face', says: '猫守着床角，专咬脚趾头' },
    J: { name: '小熊', color: '#e3c49a', look: 'icon:teddy-bear', says: '小熊不打呼，就是占地方' },
  },
  teller: 'boy',
  bubbles: {
    talk1: { who: 'me', at: [0, 25], voice: 'boy' },
  },
  lines: {
    start: ['', '我怕黑，全家都来陪我睡'],
    late: ['', '天亮了，起床吃早饭吧'],
    win: ['', '人都睡着了，那我走了'],
    win2: ['talk1', '我不怕黑，我怕挤'],
  },
  endPage: {
    room: picture(backdrop('bedroom', 'night')),
    bed: picture('bed', { stands: [0, -420], size: 700 }),
    heads: group(
      Object.fromEntries(
        (['father', 'oldMan', 'schoolboy', 'mother', 'girl', 'oldWoman'] as const).map((who, i) => [
          who,
          picture(portrait(person(who, { mood: 'asleep' })), {
            at: [(i - 2.5) * 104, -130],
            size: 120,
          }),
        ]),
      ),
    ),
    baby: picture(portrait(person('baby', { mood: 'asleep' })), { at: [0, -262], size: 90 }),
    dog: picture('icon:dog-face', { at: [90, -262], size: 78 }),
    bear: picture('icon:teddy-bear', { at: [176, -262], size: 78 }),
    cat: picture('icon:cat-face', { at: [260, -262], size: 78 }),
    lamp: picture(drawProp('lamp', { on: 1 }), { stands: [232, 14], size: 130 }),
    before_win2: figure(
      person('boy', {
        wears: 'pyjamas',
        mood: 'smug',
        slots: { pillow: { icon: 'draw:pillow', at: 'handRight', size: 130 } },
      }),
      { at: [-230, -640], scale: 0.52 },
    ),
    after_win2: group(
      {
        otherRoom: picture(backdrop('room', 'night')),
        wedding: picture(parents, { at: [0, 225], size: 230 }),
        largeBed: picture('bed', { stands: [0, -420], size: 700 }),
        me: picture(portrait(person('boy', { wears: 'pyjamas', mood: 'smug' })), { at: [0, -120], size: 150 }),
      },
      { hidden: true },
    ),
  },
  game: {
    place: picture(backdrop('bedroom', 'night')),
    after_late: picture(backdrop('bedroom'), { hidden: true }),
    bed: picture(bed, { at: [0, 48], size: 644 }),
  },
});
