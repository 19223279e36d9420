// Two friends before their tent hear things at night, and a hand comes nearer with each. It only wants
// a light: its marshmallow is cold. There is a harmless reason for everything, but for
// who touched her foot.

import { oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  figure,
  group,
  picture,
  touched,
  window,
} from '../../../workshop/kit/index.ts';
import { ARGUES, PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Marks parts that wait for their moment, such as the eyes, the thumb, the claws and the bear.
 */
const hidden = true;
/** It comes out of the tent, draws back when all is explained, and comes a little further the next time. */
const HAND = [
  [-24, -90],
  [22, -65],
  [-18, -35],
  [18, -5],
  [-10, 25],
  [0, 80],
] as const;
/** A bear's, with as much of the arm as the tent lets out. */
const paw = drawing(
  () =>
    rect(-38, 10, 76, 330, '#8a5a3c', 34) +
    [-50, -18, 18, 50].map((x, i) => oval(x, i % 3 === 0 ? -34 : -52, 21, 23, '#8a5a3c')).join('') +
    oval(0, 0, 66, 58, '#8a5a3c') +
    oval(0, 10, 34, 27, '#e8b48f') +
    [-44, -16, 16, 44].map((x, i) => oval(x, i % 3 === 0 ? -34 : -50, 10, 11, '#e8b48f')).join(''),
  () => ({ x: -72, y: -76, width: 144, height: 416 }),
);
/** It presses a lighter that isn't there. */
const thumb = drawing(() => oval(0, 0, 20, 36, '#8a5a3c') + oval(0, -14, 10, 13, '#e8b48f'));
/** The claws grow with each wrong reply. */
const claws = drawing(() =>
  [-62, -30, 2, 34, 62].map((x, i) => shape(`${x - 9},0 ${x + 9},0 ${x + (i - 2) * 8},-46`, '#4a2a3d')).join(''),
);
/** In the dark of the tent. */
const eyes = drawing(() => [-16, 16].map(x => oval(x, 0, 11, 9, '#7dff6a') + oval(x, 0, 3, 8, '#1d3b22')).join(''));
/**
 * A log, 210 wide and 74 high, with a pale cut end on the right. It is drawn upwards from y = 0,
 * so its lower edge is the line that `stands` sets on the ground. Both friends get one on the
 * `win2` page, at the same x as the figure that sits on it, -240 and 235; move a seat and its
 * sitter together.
 */
const seat = drawing(
  () =>
    rect(-105, -74, 210, 74, '#8d6244', 26) + rect(-92, -60, 150, 8, '#a97b58', 4) + oval(82, -37, 23, 35, '#d9ae80'),
);
/** What the bear roasts. */
const marshmallows = drawing(
  () =>
    rect(-4, -150, 8, 150, '#b98755', 4) +
    [-150, -112, -74].map(y => rect(-27, y, 54, 36, '#fffaf0', 12) + rect(-27, y + 22, 54, 14, '#e0a868', 7)).join(''),
);
/**
 * Both friends freeze with the same look at `win4`, when the bear denies having touched her foot.
 * `as const` keeps the words as literals instead of plain strings.
 */
const SHOCKED = { motion: 'still', mood: 'shocked' } as const;
/**
 * Where the hand is out of the way, counted inside the window `kou` and not on the whole stage. It
 * is 200 below the lowest place in `HAND`, -90, and the paw hangs another 110 lower in its group.
 * The hand starts here, comes back after the first reply in steps one to five, and goes here when
 * the flashlight is held, so that the bear can show itself instead.
 */
const AWAY = [0, -290] as const;
/**
 * Builds the hand's way from `HAND`. For i = 0 it makes `1`, which puts the hand at [-24, -90],
 * and `101_1`, which sends it to `AWAY` with the answer to the first reply. Replies 102 and 103
 * get no entry, so the hand stays out until step two moves it to [22, -65]. For i = 5 there is
 * only `6`, at [0, 80]. `HAND` therefore needs one place for each step: with a seventh step but no
 * seventh place, step six would still lack its retreat and step seven its move.
 */
const moves = Object.fromEntries(
  HAND.flatMap((place, i) => [
    [`${i + 1}`, { shou: place }],
    ...(i < HAND.length - 1 ? [[`${i + 1}01_1`, { shou: AWAY }]] : []), // in the end no words help
  ]),
);

/**
 * The last step can't be won with words; even its first reply counts as a miss. It is settled by
 * dragging the lighter to the hand or by holding the flashlight, and just the flashlight is named
 * in `saves`: after three misses it still wins, while the lighter loses. The eyes sit in three
 * nested groups because three conditions meet: they appear from step three, and go once the
 * charger has explained them, or at step four at the latest. `nv2_talk` exists because the `win2`
 * page has figures of its own.
 */
export default conversation({
  id: 30540,
  name: '那只手伸过来了',
  title: '别让她吓得不敢睡',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [-215, 110] },
    nv_talk: { at: [215, 110], tail: 'right' },
    xiong_talk: { at: [0, 110], voice: 'monster' },
    nv2_talk: { at: [235, 60], tail: 'right' },
  },
  asks: 'nv_talk',
  faces: { '601_1': 'scared' },
  replies: 'nan_talk',
  lines: {
    start: ['nv_talk', '棉花糖少了一串，帐篷里还有动静'],
    lose: ['nv_talk', '我不睡了，睁眼到天亮，你也是'],
    win: ['nv_talk', '爪子肉乎乎的，还挺懂礼貌'],
    win2: ['xiong_talk', '谢谢，棉花糖总算烤上了'],
    win3: ['nv2_talk', '刚才摸我脚的，也是你吧'],
    win4: ['xiong_talk', '不是我呀，我最怕脚臭'],
    not_6: ['nan_talk', '嘘，先别理它，我还没哄好她'],
    huoji: ['nan_talk', '它比划的是，借个火'],
    diandeng: ['nan_talk', '照一照，咦，是只小熊'],
  },
  steps: [
    {
      asks: '沙沙沙，是什么在走路',
      replies: [
        ['是树在挠痒', '是风在给树挠痒', '那它咋不抹点花露水'],
        ['没穿鞋的', '听着像，没穿鞋的', '啊，你别说了'],
        ['我去看看', '我进去看看', '别走，我一个人更怕'],
      ],
    },
    {
      asks: '刚才有东西，摸了我的脚',
      replies: [
        ['是我的脚', '是我的脚，它想找双袜子', '冰死了，给你一只'],
        ['不是我', '不是我摸的', '不是你，那是谁'],
        ['数数脚', '你数数，睡袋里几只脚', '一，二，三，四，五'],
      ],
    },
    {
      asks: '有双绿眼睛在看我',
      replies: [
        ['是充电器', '是我的充电器，快充满了', '哦，那它看着还挺亲切'],
        ['别看它', '别看它，一看它就过来', '它眨了，它眨了'],
        ['哪呢', '哪呢，我怎么看不见', '只有我看得见，完了'],
      ],
    },
    {
      asks: '帐篷里，伸出来一只手',
      replies: [
        ['在打招呼', '人家挥手，是打招呼呢', '那我也跟它挥一下'],
        ['六个手指', '我数了，六个手指', '你还不如不数'],
        ['闭上眼', '闭上眼就没了', '闭上眼，它更大了'],
      ],
    },
    {
      asks: '你听，它在咽口水',
      replies: [
        ['是我饿了', '是我肚子，晚上那包面没泡开', '活该，让你省热水'],
        ['它也饿了', '它也饿了吧', '饿了，它想吃谁'],
        ['好大一口', '好大一口', '你还给它配音'],
      ],
    },
    {
      asks: '它伸过来，大拇指一按一按的',
      replies: [
        ['打它', '打它', '它举着手，等你呢'],
        ['给它钱', '给它点钱', '它还在按，它不要钱'],
        ['装睡', '快装睡', '它不走，像有事求咱们'],
      ],
      deed: true,
      takes: 'huoji',
      onto: 'shou',
      by: 'hold',
      of: 'diandeng',
      saves: 'diandeng',
      tips: '拖动打火机给那只手，或者长按手电筒',
    },
  ],
  goes: { ...moves, diandeng: { shou: AWAY } },
  things: { huoji: { what: 'lighter', at: [-303, -250], size: 90 } },
  room: { forest: picture(backdrop('forest', 'night')), tent: picture('tent', { stands: [0, -420], size: 760 }) },
  game: {
    before_4: group({ before_301_1: group({ after_3: picture(eyes, { at: [0, -155], size: 52, hidden }) }) }),
    kou: window(
      [190, 370],
      {
        after_diandeng: figure(animal('bear', { mood: 'shy' }), { at: [0, -180], scale: 0.6, hidden }),
        shou: group(
          {
            while_6: picture(thumb, {
              at: [64, 34],
              size: 66,
              hidden,
              has: [component('NodeAnimation', { motion: 'swing', size: 28, seconds: 0.7 })],
            }),
            zhang: picture(paw, { at: [0, -110], size: 130 }),
            while_wrong: picture(claws, { at: [0, 64], size: 115, hidden }),
            after_lose: picture(claws, { at: [0, 64], size: 115, hidden }),
            after_huoji: picture('lighter', { at: [0, 72], size: 56, hidden }),
          },
          { at: AWAY },
        ),
      },
      { at: [0, -235] },
    ),
    nan: figure(
      person('man', {
        wears: 'pyjamas',
        color: 'navy',
        slots: { after_diandeng: { icon: 'flashlight', at: 'handRight', size: 90, flip: true, hidden } },
        acts: { ...ARGUES, animation3: { motion: 'still', mood: 'scared' } },
      }),
      {
        at: [-215, -465],
        scale: 0.98,
      },
    ),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'yellow',
        hair: 'braid',
        mood: 'scared',
        slots: { blanket: { look: 'blanket' } },
        acts: {
          ...ARGUES,
          animation1: { motion: 'talk', mood: 'worried' },
          at_win: { motion: 'talk', mood: 'happy' },
          while_right: { motion: 'nod', mood: 'happy' },
          while_wrong: { motion: 'scared', mood: 'scared' },
          animation4: { motion: 'scared', mood: 'scared' }, // she has won nothing
        },
      }),
      { at: [215, -465], scale: [-0.98, 0.98] },
    ),
    diandeng: touched('icon:flashlight', { at: [55, -445], size: 110 }),
  },
  pages: {
    win2: {
      forest2: picture(backdrop('forest', 'night')),
      huo: picture('icon:fire', { at: [100, -430], size: 130 }),
      xiong: figure(
        animal('bear', {
          mood: 'joy',
          slots: { tang: { icon: marshmallows, at: 'handRight', size: 150, grip: [0.5, 0.9] } },
          acts: { animation1: { motion: 'nod', mood: 'joy' } },
        }),
        {
          at: [0, -400],
          scale: 1.1,
        },
      ),
      zuo: picture(seat, { stands: [-240, -468] }),
      zuo2: picture(seat, { stands: [235, -468] }),
      nan2: figure(
        person('man', {
          wears: 'pyjamas',
          color: 'navy',
          pose: 'sit',
          mood: 'happy',
          acts: { animation: { motion: 'still', mood: 'happy' }, at_win4: SHOCKED },
        }),
        {
          at: [-240, -480],
        },
      ),
      nv2: figure(
        person('woman', {
          wears: 'pyjamas',
          color: 'yellow',
          hair: 'braid',
          pose: 'sit',
          acts: { ...TALKS, at_win4: SHOCKED },
        }),
        {
          at: [235, -480],
          scale: [-1, 1],
        },
      ),
    },
  },
});
