// She sells her husband's hobbies on the pavement, each by what he really did with it. What sounds at night by itself is no
// drum, but the tent: he still sleeps in it, and buys it all back.

import { dot, line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/** Paving up to the houses, and the cloth on it, narrower at its far end. */
const pavement = drawing(
  () =>
    rect(0, 0, 750, 1000, '#b3b0cf') +
    rect(0, 0, 750, 12, '#cdcbe2') +
    repeat(6, i => rect(0, 110 + i * 150, 750, 3, '#a19ebf')),
  () => ({ x: 0, y: 0, width: 750, height: 1000 }),
);
/**
 * Three layers, each painted over the one before: a dark shape that shows as a 12 unit edge below,
 * the red border, and the pale middle with its stripes. The stripes widen towards the near end as
 * the cloth does, so they step by 135 at the top but by 141 at the bottom. The fifth one, with i =
 * 4, runs from 640 to 707 above and from 652 to 723 below, just inside the pale shape's corners at
 * 710 and 724. A sixth stripe or a wider step would run over the border.
 */
const cloth = drawing(
  () =>
    shape('20,8,0 722,8,0 738,478,0 4,478,0', '#4a477a') +
    shape('20,0,0 722,0,0 738,466,0 4,466,0', '#d9605a') +
    shape('32,10,0 710,10,0 724,454,0 18,454,0', '#ffe3c9') +
    repeat(5, i =>
      shape(
        [
          [100 + i * 135, 10, 0],
          [167 + i * 135, 10, 0],
          [159 + i * 141, 454, 0],
          [88 + i * 141, 454, 0],
        ],
        '#ffd0b0',
      ),
    ),
  () => ({ x: 0, y: 0, width: 742, height: 480 }),
);

/** With its line and float, so that it is a rod at this size, too. */
const rod = drawing(
  () =>
    line('-64,64 -22,16', '#7a4a2c', 15) +
    line('-26,20 54,-70', '#e0303f', 9) +
    dot(-24, 36, 14, '#3c3558') +
    dot(-24, 36, 6, '#d5dbe8') +
    line('54,-70 62,-20 56,34', '#5b7fd6', 4) +
    dot(56, 42, 13, '#ff9a2e'),
);

/**
 * Builds the row for one thing on sale. The hint is used twice, as the row's own text and quoted
 * inside the tip, so both change together. A plain string in says becomes a single line spoken by
 * the wife. A thing with more to say passes an empty string and sets its own list of lines after
 * the spread; put before the spread, that list would be overwritten by the empty line. The three
 * numbers in lies are x, y and angle, as the hats show. The const type parameter keeps each id a
 * literal type.
 */
const junk = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  size: number,
  at: readonly [number, number],
  lies: readonly [number, number, number],
  hint: string,
  says: string,
) => ({ id, name, icon, size, at, lies, hint, says: ['wife', says], tip: toDrag(name, quoted(hint)) }) as const;

/** They are all alike, and lie anywhere. Each cap has one that keeps the sun off it. */
const HATS = [
  [12, -8, -438, 0, '出门挡太阳', '头就一个，帽子倒有三顶'],
  [13, 226, -484, 20, '替左边挡着', '帽子都有帽子，我连把伞都没有'],
  [14, 232, -605, -20, '替左边挡着', '这顶打折，不买他睡不着'],
] as const;
/** The tent on the pavement, before which somebody has taken off his slippers. */
const CAMP = [-10, -538] as const;

/**
 * Ids tie the parts together: in vain, place5 with item10 is the tent tried on the camera's place,
 * so a renumbered card needs its keys there changed too. The word sign in vain names the entry in
 * lines. The tent's place, the sleeper and the slippers all hang on CAMP: with -10, -538 the
 * sleeper is at -10, -608 and the slippers are at -2, -636, so they move as one. The husband's
 * bubble belongs to man, who stands in a group that starts hidden, and his lines are win and win3.
 * The hats take ids 12 to 14 and x -50, 90 and 230.
 */
export default placing({
  id: 22521,
  component: 'ListPictureLevelBase',
  name: '地摊开张啦',
  title: '把地摊摆起来',
  levelType: '搞笑',
  TimerNum: 120,
  view: { at: [0, 110], width: 740 },
  teller: 'man',
  messageAt: [0, -425],
  bubbles: {
    wife: { at: [-170, 290], who: 'wifeSk' },
    husband: { at: [175, 290], who: 'man', tail: 'right' },
  },
  lines: {
    start: ['wife', '他买的这些，今晚全清了'],
    sign: ['wife', '底下都写着呢，他那点事'],
    win: ['husband', '老板，这一摊我全要了'],
    win2: ['wife', '你带钱了吗，老公'],
    win3: ['husband', '老婆，你咋知道我爱钓鱼'],
  },
  hints: { goes: true, letters: 22, color: '#a8443c', width: 138 },
  vain: {
    place5: { item10: ['wife', '那里头是没有我，可有别人'] },
    place7: { item9: ['wife', '它跟电视好着呢'] },
    place9: { item7: ['wife', '他不怪球，他怪没电'] },
    place10: {
      item2: ['wife', '吉他得有人弹，这个不用'],
      item11: ['wife', '鼓得有人敲，这个不用'],
    },
    place12: { item10: ['wife', '他拿帐篷挡的是我'] },
    brought: 'sign',
    wifeSk: 'sign',
    dozing: { brought: 'sign', else: ['wife', '他不卖，卖的是他那个窝'] },
  },
  behind: {
    street: picture(backdrop('street', 'night')),
    pavement: picture(pavement, { at: [0, -372] }),
    wifeSk: figure(
      person('woman', {
        mood: 'smug',
        acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win3: { motion: 'still', mood: 'angry' } },
      }),
      {
        at: [-180, 72],
        scale: 0.4,
      },
    ),
    after_win: group(
      {
        man: figure(
          person('father', {
            wears: 'pyjamas',
            mood: 'joy',
            acts: { at_win: { motion: 'clap', mood: 'joy' }, at_win2: { motion: 'still', mood: 'happy' } },
          }),
          { at: [180, 72], scale: 0.4 },
        ),
      },
      { hidden: true },
    ),
    cloth: picture(cloth, { at: [0, -170] }),
    before_win: group({
      dozing: figure(person('father', { wears: 'pyjamas', pose: 'floor', mood: 'asleep' }), {
        at: [CAMP[0], CAMP[1] - 70],
        scale: 0.33,
      }),
      slippers: picture('slippers', { at: [CAMP[0] + 8, CAMP[1] - 98], size: 62 }),
    }),
  },
  cards: [
    junk(1, '鱼竿', rod, 100, [-280, 6], [-325, -485, 10], '下水也白搭', '鱼见了它，还绕着游'),
    junk(2, '吉他', 'icon:guitar', 100, [-140, 6], [-232, -480, 0], '一年响一回', '就会生日歌，还跑调'),
    junk(3, '哑铃', 'dumbbell', 100, [0, 6], [-140, -480, 10], '风大靠它顶门', '他没举过，门倒站得挺直'),
    junk(4, '滑板', 'icon:skateboard', 100, [140, 6], [-316, -605, -20], '得有人接着', '他负责滑，我负责接住他'),
    junk(5, '相机', 'icon:camera', 100, [280, 6], [130, -485, 0], '里头没有我', '九百张，全是他的脚'),
    junk(6, '直升机', 'icon:helicopter', 100, [-280, -141], [-244, -600, 0], '天热对着它吹', '三档风，开到三档就飞了'),
    junk(7, '足球', 'icon:soccer-ball', 100, [-140, -141], [322, -480, 0], '电视最怕它', '他拿电视当球门，进了'),
    junk(8, '望远镜', 'icon:telescope', 100, [0, -141], [322, -600, -10], '最懂邻居晚饭', '说是看星星，看的全是火锅'),
    {
      ...junk(9, '手柄', 'icon:video-game', 100, [140, -141], [-160, -605, 10], '一输就怪它', ''),
      says: [
        ['wife', '他一输就说没电'],
        ['wife', '这个先别卖，我还有一关没过'],
      ],
    },
    {
      ...junk(10, '帐篷', 'tent', 100, [280, -141], [...CAMP, 0], '半夜自己会响', ''),
      inHand: 230,
      says: [
        ['', '谁把门拿走了，漏风'],
        ['wife', '买帐篷，送呼噜'],
      ],
    },
    junk(11, '鼓', 'icon:drum', 100, [-210, -288], [138, -605, 0], '楼下最恨它', '楼下出五百，求我赶紧卖'),
    ...HATS.map(([id, x, y, angle, hint, says], i) => ({
      ...junk(id, '帽子', 'icon:billed-cap', 100, [-50 + i * 140, -288], [x, y, angle], hint, says),
      kind: 'hat',
      tip: '拖动帽子到最后一排', // any of the three will do
    })),
  ],
});
