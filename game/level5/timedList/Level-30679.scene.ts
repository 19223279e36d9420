// Grandmother remembers sixteen operas by one sentence each. Her pictures have fallen out of the album, four to a page. One of
// them shows no opera.

import { type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, picture, portrait, standee } from '../../../workshop/kit/index.ts';
import { chart, onCard, vignette } from './chart.scene.ts';

/** Grandmother at twenty, and the farmer next door. */
const YOUNG = [
  portrait(person('woman', { hair: 'braid', color: 'red', mood: 'shy' })),
  portrait(person('farmer', { mood: 'joy' })),
] as const;
const OPERAS: readonly (readonly [name: string, things: readonly (Art | PropName)[], about: string, says?: string])[] =
  [
    ['窦娥冤', ['icon:snowflake', 'icon:sun'], '她一生气\n棉袄白收了', '我生气也降温，你爷爷知道'],
    ['西厢记', ['icon:brick', 'icon:red-heart'], '有门他不走\n丫鬟还放哨', '我家那墙，也有人翻过'],
    ['牡丹亭', ['icon:zzz', 'icon:blossom'], '做了个梦\n对象就有了'],
    ['霸王别姬', ['icon:crossed-swords', 'icon:microphone'], '都输光了\n还要来一段', '唱得好，再输一回'],
    ['空城计', ['icon:violin', 'icon:castle'], '家里没人\n大门还敞着', '后来防盗门都白装了'],
    ['贵妃醉酒', ['icon:sake', 'icon:woozy-face'], '约的人没来\n她一点没浪费'],
    [
      '铡美案',
      ['icon:new-moon-face', 'icon:balance-scale'],
      '考上状元装单身\n有人脸都黑了',
      '该，判得好，我早看他不顺眼',
    ],
    ['穆桂英挂帅', ['icon:lipstick', 'icon:triangular-flag'], '男人全退休了\n她带队上班'],
    ['女驸马', ['icon:graduation-cap', 'icon:bride'], '想救老公\n先考了个状元', '顺手还娶了个公主'],
    ['桃花扇', ['icon:folding-hand-fan', 'icon:cherry-blossom'], '定情的礼物\n花是后添的'],
    ['孟姜女', ['icon:loudly-crying-face', 'icon:brick'], '嗓门太大\n工程白干了', '就是这出，我要看的就是这出'],
    ['天鹅湖', ['icon:swan', 'icon:ballet-shoes'], '认错了鹅\n差点结婚'],
    ['胡桃夹子', ['walnut', 'icon:mouse-face'], '圣诞收的礼物\n半夜打架去了', '我那个夹子，只会夹手'],
    ['图兰朵', ['icon:red-question-mark', 'icon:princess'], '别人答题得分\n他答题得老婆'],
    ['哈姆雷特', ['icon:skull', 'icon:thinking-face'], '他爸托了个梦\n他想了五幕', '想这么久，菜都凉了'],
    ['天仙配', YOUNG, '仙女下凡\n嫁给种地的', '这张不是戏，是我跟你爷爷'],
  ];
/** The opera goes on without her. */
const ASLEEP = collage(
  ['icon:television', -110, 20, 230],
  ['armchair', 110, -24, 220],
  [standee(person('oldWoman', { pose: 'sit', mood: 'asleep' }), 0.62), 110, 0],
  [vignette(YOUNG), -110, 190, 120],
  ['zzz', 196, 110, 80],
);

export default chart({
  set: { listens: 5.5 },
  id: 30679,
  name: '一句话猜剧',
  title: '帮奶奶找回剧照',
  levelType: '动脑',
  loses: { at: 3, back: 'mistake', offer: '复活恢复全部错误次数' },
  tries: true,
  unnamed: true,
  teller: 'oldWoman',
  view: {
    at: [0, 0],
    width: 700,
    of: {
      room: picture(backdrop('livingRoom')),
      one: picture(vignette(OPERAS[0]![1]), { at: [-170, 0], size: 300 }),
      two: picture(vignette(OPERAS[3]![1]), { at: [170, 0], size: 300 }),
    },
  },
  bubbles: {},
  lines: {
    start: ['', '剧照掉了一地，帮我贴回戏单上'],
    start2: ['', '我先看那个，嗓门最大的'],
    win: ['', '十六出，一张不少'],
    win2: ['', '好，那就从头开始看'],
  },
  vain: { else: ['', '串台了，换一张'] },
  around: { room: picture(backdrop('livingRoom')) },
  headline: '奶奶的戏单',
  sheet: ['#f7e3dd', '#b5605a'],
  pages: 4,
  columns: 8,
  cell: [375, 306],
  hints: { width: 330, letters: 27 },
  cards: OPERAS.map(([name, things, hint, says], i) => ({
    name,
    icon: onCard(things),
    full: vignette(things),
    at: [(i % 2) + 1 + Math.floor(i / 4) * 2, Math.floor((i % 4) / 2) + 1] as const,
    hint,
    size: [186, 140],
    empty: vignette([]),
    tip: `${name}——${hint.replace('\n', '，')}`,
    ...(says && { says }),
  })),
  finale: [ASLEEP, '看到第二出，梦里又有人翻墙'],
});
