// The matchmaker's files: whatever she writes is true, and still nobody would guess who it is. Who goes to every meeting and only
// sits by? She herself.

import { dot, group as inPlace, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, type Art, backdrop, collage, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { chart, gridOf, known } from './chart.scene.ts';

/** Her flower is on the files, too. */
const matchmaker = collage([portrait(person('oldWoman')), 0, 0, 100], ['icon:hibiscus', 24, 30, 30]);

/**
 * `about` is two lines split by a line break, and the first one is also quoted in the tip, so it
 * has to make sense alone. Rows are referred to by position: from 0 in `view`, from 1 in `vain`.
 * The matchmaker must stay the 14th, as item14 is her own remark.
 */
const SINGLES: readonly (readonly [name: string, who: Actor | Art | PropName, about: string, says: string])[] = [
  ['冰冰', 'icon:snowman', '身材圆润\n一晒太阳就瘦', '见面地点，我选冷库'],
  ['伯爵', person('vampire'), '白天在家\n只喝红的', '番茄汁，他妈妈也在场'],
  ['阿闹', 'icon:alarm-clock', '每天起得最早\n一见面就被按住', '上回对方说，再睡五分钟'],
  ['老圣', person('santa'), '半夜翻进人家\n出来时包空了', '爬烟囱进门，丈母娘要习惯'],
  ['阿飘', person('ghost'), '脚不沾地\n走路没声音', '挑来挑去，非要找个怕晒的'],
  ['顺子', person('thief'), '爱串门\n从不空手走', '他说对我家很满意'],
  ['小鱼', known(person('mermaid'), 'icon:spiral-shell'), '住海景房\n不爱逛街', '不是不爱逛，是没鞋'],
  ['阿僵', person('undead'), '作风正派\n从不拐弯', '路口直走，然后就撞墙了'],
  ['石头', person('worker'), '家里有矿\n天天亲自挖', '矿是老板的，家在矿上'],
  ['大王', person('emperor'), '房子很大\n家人有点多', '三千个，还说自己单身'],
  ['阿灯', 'icon:genie', '随叫随到\n住得有点紧', '婚房就是那盏灯'],
  ['木木', 'icon:deciduous-tree', '秋天头发掉光\n春天又长满', '约会得去他那，他走不开'],
  ['老龙', 'icon:dragon', '会做烧烤\n从来不用炭', '上回相亲，把茶楼点着了'],
  ['王大妈', matchmaker, '天天去相亲\n每回都坐旁边', '看啥，王大妈就不能单身吗'],
];
/**
 * The file measures 690 by 216, which leaves 22 across and 20 down between neighbours.
 */
const CELL = [712, 236] as const;
const { placeOf } = gridOf(1, SINGLES.length, CELL);
/**
 * Both shifts are added, so a negative `by` goes up, and `left` moves to the right unless it is
 * negative.
 */
const lower = ([x, y]: readonly [number, number], by: number, left = 0) => [x + left, y + by] as const;

/**
 * The paper lies 5 inside the brown sheet on every side, and what shows of that is the border.
 */
const file = drawing(
  () => rect(0, 0, 690, 216, '#c9a06a', 14) + rect(5, 5, 680, 206, '#fffdf4', 11),
  () => ({ x: 0, y: 0, width: 690, height: 216 }),
);
const photo = drawing(
  () => rect(0, 0, 100, 100, '#cfc6da', 10) + dot(50, 40, 18, '#efe8f5') + rect(20, 62, 60, 38, '#efe8f5', 16),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/**
 * With 54 to either side, portraits 100 wide fill the box from -104 to 104 and keep a gap of 8.
 */
const couple = drawing(
  () =>
    inPlace('translate(-54 0)', portrait(person('vampire', { mood: 'love' })).svg()) +
    inPlace('translate(54 0)', portrait(person('ghost', { mood: 'shy' })).svg()),
  () => ({ x: -104, y: -50, width: 208, height: 100 }),
);

export default chart({
  id: 30441,
  name: '档案照贴错了',
  title: '把照片贴回档案',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake' },
  tries: true,
  teller: 'oldWoman',
  view: {
    at: placeOf([1, 7]),
    width: 700,
    of: Object.fromEntries(
      [0, 4, 3].map((single, i) => {
        const [, who] = SINGLES[single]!;
        // The test for a string must come first, because `in` throws on one. Prop names and
        // finished drawings pass as they are; only a bare actor still needs a portrait made.
        const look = typeof who === 'string' || 'svg' in who ? who : portrait(who);
        return [`more${i}`, picture(look, { at: lower(placeOf([1, 7]), 16, i * 150 - 70), size: 136 })];
      }),
    ),
  },
  bubbles: {},
  lines: {
    start: ['', '风一吹，照片全掉了，我可句句实话'],
    win: ['', '伯爵说，我怕晒'],
    win2: ['', '阿飘说，我也怕晒'],
    win3: ['', '干了三十年，头回成一对'],
  },
  vain: {
    place4: { item6: ['', '顺子的包，出来是鼓的'] },
    place6: { item4: ['', '他出门时，手上啥也没剩'] },
    place14: { item10: ['', '他从不去，都是人家来'] },
    item14: ['', '我长啥样，我还不清楚'],
    brought: ['', '我写的不是他，我有数'],
  },
  around: { office: picture(backdrop('office')) },
  headline: '王大妈相亲档案',
  sheet: ['#f4e2c8', '#a8784a'],
  columns: 1,
  cell: CELL,
  behind: Object.fromEntries([
    ...[-236, 236].map((x, i) => [
      `flower${i}`,
      picture('icon:hibiscus', { at: lower(placeOf([1, 1]), 163, x), size: 56 }),
    ]),
    ...SINGLES.flatMap(([, , about], i) => {
      // Everything on one file is measured from this point, so the paper, the label and the text
      // move together.
      const at = placeOf([1, i + 1]);
      return [
        [`file${i}`, picture(file, { at })],
        [`asks${i}`, words('姓名：', { letters: 34 }, { at: lower(at, 62, 10) })],
        [`about${i}`, words(about, { letters: 34, lineHeight: 48 }, { at: lower(at, -28, 110) })],
      ];
    }),
  ]),
  above: Object.fromEntries(
    SINGLES.flatMap(([name], i) => {
      // The hidden name shares the 62 of the label behind it and stands 100 further right, so it
      // appears on the line that was left blank. Its key counts from 1, those of the files from 0.
      const at = placeOf([1, i + 1]);
      return [
        [
          `number${i}`,
          words(`${i + 1}`, { letters: 32, color: '#8a5a2a', rim: '#ffffff' }, { at: lower(at, 82, -312) }),
        ],
        [`after_${i + 1}`, words(name, { letters: 36, color: '#e0453a' }, { at: lower(at, 62, 110), hidden: true })],
      ];
    }),
  ),
  cards: SINGLES.map(([, who, about, says], i) => {
    // Steps of 5 through 14 letters: the first cards are C, H, M and D. Since 5 and 14 share no
    // divisor, A to N each occur once; a 15th single would be a second C.
    const letter = String.fromCharCode(65 + ((i * 5 + 2) % 14));
    // Places are counted in cells here, so pixels are divided by the cell's size: the photo sits
    // 230 left of the file's middle and 16 above it. `onto` has to match the key given to the file
    // in `behind`.
    return {
      name: letter,
      icon: typeof who === 'string' || 'svg' in who ? who : portrait(who),
      at: [1 - 230 / CELL[0], i + 1 - 16 / CELL[1]] as const,
      size: 168,
      empty: photo,
      onto: `file${i}`,
      says,
      tip: toDrag(letter, quoted(about.split('\n')[0]!)),
    };
  }),
  finale: [couple, '婚礼定在半夜，不拉窗帘'],
});
