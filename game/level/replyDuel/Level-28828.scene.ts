// Two strangers hold the same umbrella, and the god of thunder strikes whoever is caught lying. Opened, it is
// large enough for two. It is his own, lost last week. She has found it and must not call
// it hers; whatever the other one says can be seen to be wrong. The owner's name is on the label,
// and it is the judge's. One of them has a new name for each label.

import { dot, path } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  backdrop,
  collage,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/**
 * Marks what the story brings in later: the rain of the eighth step, the open umbrella and its
 * label once the deed is done, and the closed umbrella he holds after a loss. The second label,
 * pai2, has a place of its own at [236, 66] and is no part of his figure, so it has to be moved by
 * hand whenever his place, his pose or the umbrella's size of 470 changes.
 */
const hidden = true;
/** The owner's name is on it. */
const tag = drawing(
  () =>
    path('M22 4H62L80 26V98H4V26Z', '#ffe9a8', 'stroke="#b98a3c" stroke-width="4" stroke-linejoin="round"') +
    dot(42, 20, 6, '#b98a3c'),
);

/** The umbrella with its label, in the hand. */
const labelled = collage(
  ['icon:closed-umbrella', 0, 0, 150],
  [drawing(() => tag.svg() + written('雷', 18, 40, 48, 40, '#4a3558'), tag.box), -55, 26, 74],
);

/** Hangs from the umbrella. */
const label = (at: readonly [number, number]) =>
  picture(tag, { at, size: 84 }, { lei0: words('雷', { letters: 30, color: '#4a3558' }, { at: [0, -8] }) });

/**
 * One wrong reply loses, and hearts(1) has to agree with loses.at. The pictures are evidence. The
 * label must read 雷: he claims 田, its lower half, the first reply points to the 雨 above, and the
 * ending finds the owner by it. The umbrella must be purple, or his fourth answer makes no sense.
 * With anytime set, the swipe wins from the first step on, while in the eighth even the first
 * reply loses. The deed sends the two to -160 and 140, which is 300 apart under an umbrella of
 * size 470.
 */
export default conversation({
  id: 28828,
  name: '雷公当裁判',
  title: '别让雨伞被人冒领',
  loses: { at: 1 },
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk(100), who: 'nv' },
    nan_talk: { ...rightTalk(110), who: 'nan' },
    lei_talk: { at: [-150, 205], voice: 'oldMan', mood: 'angry', who: 'lei' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    start: ['lei_talk', '伞是谁的，说假话的我就劈'],
    start2: ['nv_talk', '我刚捡的，正找失主呢'],
    lose: ['lei_talk', '劈完了，伞归那边，下一案'],
    win: ['nan_talk', '那，一起打吧，我送你'],
    win2: ['lei_talk', '等等，牌子上写着雷，这是我的伞呀'],
    win3: ['nan_talk', '巧了，我也姓雷'],
  },
  faces: { '601_1': 'sad', '701_1': 'shy' },
  steps: [
    {
      asks: '是我的，我打着它长大的',
      replies: [
        ['吊牌还在', '人都长大了，吊牌还没剪', '我，我这人仔细'],
        ['是我的', '不对，是我的', ['lei_talk', '刚说捡的，又成你的了，劈']],
        ['跟我更久', '它跟我更久', ['lei_talk', '捡来才五分钟，劈']],
      ],
    },
    {
      asks: '牌子上刻着个田，我就姓田',
      replies: [
        ['上头还有雨', '你往上看，田上头还有个雨', '那，那是昨天淋上去的'],
        ['我也姓田', '巧了，我也姓田', ['lei_talk', '哪来这么多姓田的，劈']],
        ['名字真好', '姓田，这姓真好', '好听吧，那伞我拿走了'],
      ],
    },
    {
      asks: '里面缝着我大名，叫不可漂白',
      replies: [
        ['那是洗标', '那是洗标吧', '姓不，名可漂白，怎么了'],
        ['好名字', '真是个好名字', '我爷爷起的，再见'],
        ['我缝的', '那是我缝的', ['lei_talk', '你连针都没有，劈']],
      ],
    },
    {
      asks: '这伞我闭着眼都认得，蓝的',
      replies: [
        ['睁眼看看', '那你睁开眼看看', '紫，紫是蓝的哥哥'],
        ['对，蓝的', '对对，是蓝的', ['lei_talk', '两个都没睁眼，一块劈']],
        ['是红的', '不对，是红的', ['lei_talk', '一个比一个会编，劈']],
      ],
    },
    {
      asks: '昨天我打着它，淋了一天雨',
      replies: [
        ['打伞还淋雨', '打着伞，你怎么淋的雨', '我，我打着它，没撑开'],
        ['我也淋了', '我昨天也打着它淋雨', ['lei_talk', '一把伞，你俩在哪遇见的，劈']],
        ['真可怜', '那你真可怜', '可怜吧，那伞归我'],
      ],
    },
    {
      asks: '伞给我，我请你吃火锅',
      replies: [
        ['我找失主', '不行，我得找失主', '我就是呀，你看我多失落'],
        ['辣不辣', '辣不辣', '雷公您看，她卖了'],
        ['两顿', '两顿，我就给你', ['lei_talk', '两顿也是卖，劈']],
      ],
    },
    {
      asks: '那掰成两半，一人一半',
      replies: [
        ['别掰它', '别掰，失主看见得多心疼', '哎哟，我现在就心疼上了'],
        ['掰吧', '掰就掰', '谁敢掰，我先掰谁'],
        ['要有布那半', '我要有布的那半', '那我拿根棍子打谁呀'],
      ],
    },
    {
      asks: '雨来了，这伞打开，能站几个人',
      replies: [
        ['一个', '就能站一个', '那就是我'],
        ['八个', '能站八个', '那还有六个是谁'],
        ['你跑快点', '你跑快点就淋不着', '我鞋也是借的'],
      ],
      deed: '别争了，正好站两个',
      by: 'up',
      of: 'san',
      anytime: true,
      tips: '上滑雨伞，把它撑开',
    },
  ],
  /** Under one umbrella there is no room for a quarrel. */
  goes: { '804': { nv: [-160, -465], nan: [140, -465] } },
  room: {
    street: picture(backdrop('street', 'evening')),
    yun: picture('icon:cloud', {
      at: [-190, 305],
      size: 330,
      tint: '#8a90ad',
      has: [component('NodeAnimation', { size: 8, seconds: 2 })],
    }),
  },
  game: {
    lei: figure(
      person('emperor', {
        mood: 'angry',
        color: 'purple',
        slots: { bolt: { icon: 'high-voltage', at: 'handRight', size: 110 } },
        acts: {
          animation1: { motion: 'shout', mood: 'angry' },
          at_win2: { motion: 'scared', mood: 'shocked' },
          at_win3: { motion: 'shout', mood: 'angry' },
        },
      }),
      { at: [-190, 225], scale: 0.35 },
    ),
    yu: group({
      after_8: group(
        {
          yu1: picture('rain', { at: [90, 60], size: 420 }),
          yu2: picture('rain', { at: [-285, 20], size: 280 }),
        },
        { hidden },
      ),
    }),
    nan: figure(
      person('man', {
        wears: 'trenchCoat',
        hair: 'short',
        slots: {
          ...STRUCK,
          after_804: { icon: 'umbrella', at: 'handRight', size: 470, z: -50, hidden },
          after_lose: { icon: labelled, at: 'handRight', size: 160, grip: [0.25, 0.2], hidden },
        },
        acts: {
          ...DUEL,
          at_804: { motion: 'holdUp', mood: 'happy' },
          at_win: { motion: 'holdUp', mood: 'happy' },
          at_win3: { motion: 'holdUp', mood: 'smug' },
          animation3: { motion: 'holdUp', mood: 'dizzy', shows: ['soot', 'frizz', 'bolt'], hides: ['hair'] }, // his last lie
          while_wrong: { motion: 'jump', mood: 'joy' },
        },
      }),
      ON_RIGHT,
    ),
    nv: figure(
      person('woman', {
        wears: 'suit',
        color: 'teal',
        hair: 'ponytail',
        slots: STRUCK,
        acts: { ...DUEL, animation4: { motion: 'jump', mood: 'joy' } },
      }),
      ON_LEFT,
    ),
    before_lose: group({
      san: touched('icon:closed-umbrella', { at: [0, -388], size: 170 }),
      before_804: label([-62, -358]),
    }),
    after_804: group({ pai2: label([236, 66]) }, { hidden }),
    hearts: hearts(1, [0, 395]),
  },
});
