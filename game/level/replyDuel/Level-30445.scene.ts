// Three flatmates quarrel who takes the rubbish out, and two of them agree that it's the third. Then the
// bag moves by itself. The cat has slept in it. Two against one, and each of them can be caught out.

import { group as drawn, oval, path, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

/**
 * Lets a part be marked with the bare word `hidden`. Here it goes on what must not be seen from
 * the start: the papers of step five, nan's bags, and the group with the opened bag and the cat.
 */
const hidden = true;
/** The rubbish bag, after the cat has come out of it. */
const openBag = drawing(
  () =>
    path('M22,34C-6,90 -2,150 30,156H150C182,150 186,90 158,34Z', '#4a4468') +
    path('M20,40L4,12L42,20L66,0L94,16L128,2L142,20L176,10L160,40Q90,66 20,40Z', '#6a6390') +
    oval(90, 36, 60, 14, '#2b2742'),
);
/**
 * The same 34 by 84 card with the same border as the ones in `slips`, but without the two dark
 * bars of writing. pang holds this one in step five, where he says that his is empty, while nv
 * holds the three written ones. Change size or border in both drawings, or they no longer look
 * like one set.
 */
const blank = drawing(() => rect(0, 0, 34, 84, '#fffdf6', 4, 'stroke="#b9b0cc" stroke-width="4"'));
/** Three of them, as in a hand of cards. */
const slips = drawing(() =>
  [-26, 0, 26]
    .map(turn =>
      drawn(
        `rotate(${turn})`,
        rect(-17, -96, 34, 84, '#fffdf6', 4, 'stroke="#b9b0cc" stroke-width="4"') +
          rect(-8, -80, 16, 6, '#5b4a78') +
          rect(-8, -68, 16, 6, '#5b4a78'),
      ),
    )
    .join(''),
);
/**
 * Acts shared by nv and pang, the two who side against nan, so their moods run opposite to his: a
 * right reply shocks them, a wrong one makes them laugh while he is scared. The throw at the loss
 * belongs to the line that tells him to catch, and he then has a bag in his hand. In `at_704` the
 * 7 is the step and 04 comes after its three spoken replies, 701 to 703, so it means the deed,
 * holding the bag. Both figures spread this after `animation1`, so one added here would replace
 * theirs.
 */
const others = {
  while_right: { motion: 'shake', mood: 'shocked' },
  while_wrong: { motion: 'laugh', mood: 'joy' },
  at_lose: { motion: 'throw', mood: 'joy' },
  at_704: { motion: 'scared', mood: 'shocked' },
} as const;

/**
 * Three misses lose, but not before the end: with three among the first six replies, holding the
 * bag in the last step still wins, because that step has `saves: true`. A reply lists the button,
 * nan's words and the answer; a plain answer belongs to nv, who asks, and a pair such as
 * `['pang_talk', ...]` gives it to pang. `of: 'daizi'` must match the name of the bag in
 * `before_lose`, and the three hearts match `at: 3`. The cat lies in `after_704`, so it is there
 * to speak the `win` line once the bag was held.
 */
export default conversation({
  id: 30445,
  name: '三个人吵成一团',
  title: '别让垃圾轮到你倒',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: PAIR,
  bubbles: {
    nv_talk: { at: [-240, 120], who: 'nv' },
    nan_talk: { at: [0, 150], who: 'nan' },
    pang_talk: { at: [240, 120], tail: 'right', who: 'pang' },
    mao_talk: { at: [-60, -300], voice: 'baby', who: 'mao' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  faces: { '701_1': 'smug' },
  lines: {
    start: ['nv_talk', '垃圾三天没倒，猫也不见了，谁倒'],
    lose: ['nv_talk', '就是你，接着'],
    lose2: ['pang_talk', '还有我这袋'],
    win: ['mao_talk', '喵，刚睡着，吵什么'],
    win2: ['pang_talk', '猫都搬出来住了，真该倒了'],
    win3: ['nv_talk', '猫先动的，猫去倒'],
  },
  steps: [
    {
      asks: '昨天是我，今天该你',
      also: ['pang_talk', '对，该你'],
      replies: [
        ['昨天没人倒', '昨天要是倒了，这袋是谁生的', '反正长得不像我'],
        ['好吧', '好吧，我去', '那以后都是你'],
        ['前天是我', '前天是我倒的', '那你有经验'],
      ],
    },
    {
      asks: '谁扔得多，谁去倒',
      also: ['pang_talk', '我就扔了一张纸'],
      replies: [
        ['包着八盒面', '你那张纸，包着八个泡面盒', ['pang_talk', '我怕它们冷']],
        ['我没扔', '我一点都没扔', '袋里那袜子，怎么像你的'],
        ['那我倒', '那我扔得多，我倒', ['pang_talk', '真诚实，快去']],
      ],
    },
    {
      asks: '石头剪刀布，输的去',
      also: ['pang_talk', '我来喊，一二三'],
      replies: [
        ['你们先出', '你们先出，我看清楚再说', '我出石头，哎，不对'],
        ['出布', '来就来，布', '剪刀，去吧'],
        ['我不会', '我不会猜拳', ['pang_talk', '不会的，算输']],
      ],
    },
    {
      asks: '谁个子高谁倒，够得着电梯',
      also: ['pang_talk', '他最高'],
      replies: [
        ['头发也算', '头发也得算，她扎起来比我高', '那我现在就拆了'],
        ['我蹲下', '那我蹲下', ['pang_talk', '蹲着正好捡垃圾']],
        ['按钮不高', '电梯按钮又不高', '那你更够得着了'],
      ],
    },
    {
      asks: '抽签吧，纸条我写好了',
      also: ['pang_talk', '我的是空的，到你了'],
      replies: [
        ['三张都是我', '这三张，怎么全写着我', '这笔只会写你的名字'],
        ['我来抓', '好，我来抓', '哇，就是你，真巧'],
        ['我不抓', '我不抓', ['pang_talk', '不抓，就等于抓到了']],
      ],
    },
    {
      asks: '猫都臭跑了，那就比谁能忍',
      also: ['pang_talk', '我鼻子堵了，我能忍一年'],
      replies: [
        ['放你床边', '那我先把它放你床边', ['pang_talk', '别放，我鼻子通了']],
        ['我也能忍', '我也能忍，呕', ['pang_talk', '你忍，我们看着']],
        ['忍不了', '我忍不了了', '忍不了的，去倒'],
      ],
    },
    {
      asks: '玩木头人，谁先动谁倒',
      also: ['pang_talk', '我看见了，有个东西在动'],
      replies: [
        ['我没动', '我没动', '你嘴动了'],
        ['你动了', '你鼻子动了', '你手指我了'],
        ['我不玩', '我不玩了', ['pang_talk', '说话，就算动']],
      ],
      deed: '动的是它，袋子自己动了',
      saves: true,
      by: 'hold',
      of: 'daizi',
      tips: '长按会动的垃圾袋',
    },
  ],
  room: { room: picture(backdrop('livingRoom', 'evening')) },
  game: {
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        hair: 'bun',
        slots: { while_5: { icon: slips, at: 'handLeft', size: 110, grip: [0.5, 0.9], hidden } },
        acts: { animation1: { motion: 'argue', mood: 'happy' }, ...others },
      }),
      { at: [-240, -465], scale: 0.98 },
    ),
    nan: figure(
      person('man', {
        wears: 'hoodie',
        color: 'teal',
        hair: 'messy',
        slots: {
          ...STRUCK,
          after_lose: { icon: 'draw:rubbishBag', at: 'handLeft', size: 130, hidden },
          dai: { icon: 'draw:rubbishBag', at: 'head', size: 150, hidden },
        },
        acts: {
          ...DUEL,
          animation3: { motion: 'scared', mood: 'shocked' },
          while_wrong: { motion: 'scared', mood: 'worried' },
          at_lose2: { motion: 'scared', mood: 'cry', shows: ['dai'] },
        },
      }),
      { at: [0, -465], scale: 0.96 },
    ),
    pang: figure(
      person('man', {
        wears: 'casual',
        color: 'orange',
        hair: 'curly',
        slots: { while_5: { icon: blank, at: 'handLeft', size: 76, grip: [0.5, 0.9], hidden } },
        acts: { animation1: { motion: 'argue', mood: 'happy' }, ...others },
      }),
      { at: [240, -465], scale: [-0.9, 0.9] },
    ),
    before_lose: group({
      daizi: touched('rubbishBag', {
        stands: [0, -500],
        size: 190,
        has: [component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.6 })],
      }),
    }),
    after_704: group(
      {
        dai: picture(openBag, { at: [115, -440], size: 150 }),
        mao: figure(animal('cat', { mood: 'sleepy', slots: { gai: { icon: 'fish', at: 'head', size: 80 } } }), {
          at: [-30, -545],
          scale: 0.8,
        }),
      },
      { hidden },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
