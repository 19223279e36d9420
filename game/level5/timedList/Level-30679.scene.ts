// Grandmother remembers sixteen operas by one sentence each. Her pictures have fallen out of the album, four to a page. One of
// them shows no opera: the farmer next door, who came over the wall as in her second one. He still does.

import { line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, picture, portrait, standee } from '../../../workshop/kit/index.ts';
import { chart, onCard, vignette } from './chart.scene.ts';

/**
 * Even rows have four bricks and odd rows three, shifted by 30 to break the joints. A fourth brick
 * in an odd row would run from 220 to 274, past the wall's edge at 250. The coping sticks out 8 on
 * both sides and 6 above, so the box starts at [-8, -6] and is larger than the wall itself.
 */
const wall = drawing(
  () =>
    rect(0, 0, 250, 150, '#c9694a') +
    repeat(5, row =>
      (row % 2 ? [0, 1, 2] : [0, 1, 2, 3])
        .map(i => rect(i * 62 + (row % 2 ? 34 : 4), row * 28 + 14, 54, 22, '#dd8461', 3))
        .join(''),
    ) +
    rect(-8, -6, 266, 18, '#7a6a70', 5),
  () => ({ x: -8, y: -6, width: 266, height: 156 }),
);
/** Grandmother at twenty, and the farmer next door. */
const YOUNG = [
  collage([portrait(person('farmer', { mood: 'joy' })), 0, 40, 130], [wall, 0, -40, 150]),
  portrait(person('woman', { hair: 'braid', color: 'red', mood: 'shy' })),
] as const;
/**
 * Every four rows fill one page, so the order decides which operas appear together. The numbers
 * under `vain` count from 1, while `OPERAS[0]` and `OPERAS[3]` in the view count from 0;
 * reordering affects both. `YOUNG` has to stay sixteenth, as `item16` and `place16` speak of it.
 */
const OPERAS: readonly (readonly [name: string, things: readonly (Art | PropName)[], about: string, says?: string])[] =
  [
    ['窦娥冤', ['icon:snowflake', 'icon:sun'], '她一生气\n棉袄白收了', '我生气也降温，你爷爷知道'],
    ['西厢记', ['icon:ladder', 'icon:red-heart'], '有门他不走\n丫鬟还放哨', '丫鬟不容易，得站一宿'],
    ['牡丹亭', ['icon:zzz', 'icon:blossom'], '做了个梦\n对象就有了'],
    ['霸王别姬', ['icon:crossed-swords', 'icon:microphone'], '都输光了\n还要来一段', '唱得好，再输一回'],
    ['空城计', ['icon:violin', 'icon:castle'], '家里没人\n大门还敞着', '后来防盗门都白装了'],
    ['贵妃醉酒', ['icon:sake', 'icon:woozy-face'], '约的人没来\n她一点没浪费'],
    [
      '铡美案',
      ['icon:new-moon-face', 'icon:balance-scale'],
      '状元不认老婆\n黑脸的不答应',
      '该，判得好，我早看他不顺眼',
    ],
    ['穆桂英挂帅', ['icon:lipstick', 'icon:triangular-flag'], '男人全退休了\n她带队上班'],
    ['女驸马', ['icon:graduation-cap', 'icon:bride'], '为了救老公\n娶了个公主', '状元也是她顺手考的'],
    ['桃花扇', ['icon:folding-hand-fan', 'icon:cherry-blossom'], '定情的礼物\n花是后添的'],
    ['孟姜女', ['icon:loudly-crying-face', 'icon:brick'], '大老远送棉袄\n工地先塌了', '我家墙也塌过，不是哭塌的'],
    ['天鹅湖', ['icon:swan', 'icon:ballet-shoes'], '长得太像\n差点娶错'],
    ['胡桃夹子', ['walnut', 'icon:mouse-face'], '圣诞收的礼物\n半夜打架去了', '我那个夹子，只会夹手'],
    ['图兰朵', ['icon:red-question-mark', 'icon:princess'], '别人猜谜得灯笼\n他猜谜得老婆'],
    ['哈姆雷特', ['icon:skull', 'icon:thinking-face'], '他爸半夜来了\n他想了五幕', '想这么久，菜都凉了'],
    ['天仙配', YOUNG, '仙女下凡\n嫁给种地的', '这出不用放，我演了六十年'],
  ];
/**
 * The open leaf swings out to x -46 and down to y 246, beyond the frame, which ends at 230. The
 * box therefore begins at -50 and is 246 high; a box of the frame's size would leave the leaf
 * outside it.
 */
const openDoor = drawing(
  () =>
    rect(0, 0, 120, 230, '#8a5a3a', 6) +
    rect(12, 12, 96, 218, '#ffe9a8') +
    shape('12,12,0 -46,34,0 -46,246,0 12,230,0', '#d2854a') +
    line('-36,136 -36,152', '#6b3f22', 7),
  () => ({ x: -50, y: 0, width: 170, height: 246 }),
);
/**
 * In `HOME` he is listed before the wall and shares its x, just as the farmer is in `YOUNG`, and
 * has the same joyful mood. That likeness is what links the two pictures, so change them together.
 */
const GRANDFATHER = person('oldMan', {
  mood: 'joy',
  slots: { hat: { look: 'strawHat' }, flowers: { icon: 'bouquet', at: 'handRight', size: 120 } },
});
/** What was written below her second opera. */
const HOME = collage(
  [standee(GRANDFATHER, 0.62), 120, 46],
  [wall, 120, -62, 270],
  [openDoor, -170, -10, 250],
  [standee(person('oldWoman', { mood: 'bored' }), 0.5), -60, -34],
);

/**
 * Each page is a block of two columns and two rows. Index 6 gives column 0 + 1 + 2 = 3 and row 2,
 * the lower left of the second page; index 15 gives [8, 2], the last cell. Four pages of two
 * columns make the 8 in `columns`, so these numbers and the divisor 4 in `at` must change
 * together. Rows without a fourth entry get no `says` key.
 */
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
    start2: ['', '顺便看着门，你爷爷该回来了'],
    win: ['', '齐了，喊你爷爷来看戏'],
    win2: ['', '门给他开着呢，人呢'],
  },
  vain: {
    place1: { item11: ['', '她哭归她哭，天没变'] },
    place2: { item16: ['', '这俩翻墙，哪来的丫鬟放哨'] },
    place3: { item15: ['', '他没做梦，他爸真来了'] },
    place7: { item9: ['', '这位当了状元，还惦记老公'] },
    place9: { item14: ['', '这位公主光出题，不救人'] },
    place11: { item1: ['', '她那儿光下雪，没塌东西'] },
    place12: { item9: ['', '这位没娶错，她就是新郎'] },
    place14: { item9: ['', '这位考的是试，不是谜语'] },
    place15: { item3: ['', '她做梦不想，醒了就去找'] },
    place16: { item2: ['', '这梯子是往上爬的，不下凡'] },
    brought: ['', '串台了，换一张'],
    else: ['', '猜猜戏单上写的是哪出戏'],
  },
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
  finale: [HOME, '有门他不走'],
});
