// There is thunder, and the emperor wants a story. Nine ladies come to his bedchamber, and at
// each seat an emperor waits. Nobody should count them at night, but their pyjamas tell who the other eight are.

import { line, rect } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import {
  area,
  type Bubble,
  backdrop,
  component,
  figure,
  group,
  picture,
  portrait,
  type Thing,
  words,
} from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
/**
 * Taken from the second parameter of `person`, so it follows that signature by itself. The
 * parameter is optional, hence the `NonNullable`.
 */
type Look = NonNullable<Parameters<typeof person>[1]>;
/**
 * The look is spread after the default mood, so a lady may be hungry or sleepy instead of happy.
 * The acts come after the look, so all nine laugh together at `win2`.
 */
const lady = (role: RoleName, look: Look = {}) =>
  person(role, { mood: 'happy', ...look, acts: { at_win2: { motion: 'laugh', mood: 'joy' } } });
/**
 * The order is that of the seats and steps, not of the tool list: `seat` takes `LADIES[id - 1]`,
 * and the tools pick their portraits by index. `LADIES[2]`, say, is both the portrait of `hungry`
 * and the figure on seat 3.
 */
const LADIES = [
  lady('consort'),
  lady('consort', { color: 'sky', hair: 'topknot' }),
  lady('consort', { color: 'green', mood: 'hungry' }),
  lady('consort', { color: 'purple', hair: 'buns' }),
  lady('consort', { color: 'orange', hair: 'curly' }),
  lady('consort', { color: 'white', hair: 'long', mood: 'sleepy' }),
  lady('consort', { color: 'navy', hair: 'braid' }),
  lady('consort', { color: 'brown', hair: 'bob' }),
  lady('empress'),
];
/**
 * One description serves the emperor who talks and the eight who wait at the other seats, so they
 * all look alike until the letters appear.
 */
const emperor = person('emperor', {
  wears: 'pyjamas',
  mood: 'scared',
  slots: { story: { icon: 'icon:open-book', at: 'handRight', size: 130 } },
  acts: { animation: { motion: 'scared', mood: 'scared' }, at_win2: { motion: 'coverEyes', mood: 'scared' } },
});
/**
 * It is far wider than the view of 750, so no side edge shows, and the darker strip marks where
 * the wall ends.
 */
const floor = drawing(() => rect(-700, 0, 1400, 1000, '#5b4a78') + rect(-700, 0, 1400, 12, '#43355f'));
/** A seat with its number and what stands there, and who sits there in the end. What is low stands before them. */
const seat = (id: number, [x, y]: readonly [number, number], thing: Thing, isLow = false) =>
  ({
    ...(!isLow && { [`thing${id}`]: thing }),
    [`after_${id}`]: figure(LADIES[id - 1]!, { at: [x - HALF, y - 20], scale: 0.42, hidden }),
    ...(id < 9 && { [`nan${id}`]: figure(emperor, { at: [x + HALF, y - 20], scale: 0.42, hidden }) }),
    ...(isLow && { [`thing${id}`]: thing }),
    [`before_${id}`]: words(
      `${id}`,
      { letters: 44, color: '#ffe08a', rim: '#8a2f4a', rimWidth: 8 },
      { at: [x - HALF, y + 30] },
    ),
    [`seat_${id}`]: area([170, 200], { at: [x, y + 70] }),
  }) as Record<string, Thing>;
/** At each seat he calls, and she answers. */
const SUMMONS = [
  ['talk1', '爱妃，快来侍寝吧', 1.5],
  ['talk2', '皇上，臣妾来了', 1.5],
] as const;
/**
 * Seat 1 is the first row. Figures, numbers, drop areas, letters and bubbles are all reckoned from
 * these points, but the furniture in `game` has its own coordinates and has to be moved by hand.
 */
const SEATS = [
  [-285, -410],
  [-95, -170],
  [138, -610],
  [95, -170],
  [-205, -610],
  [285, -410],
  [-285, -180],
  [285, -180],
  [0, -450],
] as const;
/** Half of a couple. */
const HALF = 36;
/** One letter on each pair of pyjamas, by the seats, as they are read from the back to the front. */
const SECRET = { 7: '八', 2: '个', 4: '皇', 8: '上', 1: '是', 9: '太', 6: '监', 5: '装', 3: '的' } as const;
/**
 * Number-like keys are walked in rising order, so the order written in `SECRET` only helps whoever
 * reads it. Where a letter lands depends on its seat number alone.
 */
const embroidery = Object.fromEntries(
  Object.entries(SECRET).map(([id, letter]) => {
    // Keys arrive as text and seats count from 1, so '7' becomes index 6 and gives [-285, -180].
    const [x, y] = SEATS[Number(id) - 1]!;
    const look = { letters: 46, color: '#e0322b', rim: '#ffffff', rimWidth: 8 };
    // Adding `HALF` puts the letter on the emperor's side of the couple: for seat 7 that is [-249,
    // -132]. The `b` keeps the key apart from `after_7`, which is the lady.
    return [`after_${id}b`, words(letter, look, { at: [x + HALF, y + 48], hidden })];
  }),
);
/**
 * Moves both bubbles to the couple of the step being played. For step 1 the emperor's is at [-249,
 * -244] and the lady's at [-321, -244], each above its own speaker.
 */
const speaking = Object.fromEntries(
  SEATS.map(([x, y], i) => [i + 1, { talk1: [x + HALF, y + 166], talk2: [x - HALF, y + 166] } as const]),
);
/** What each lady says of herself as she is touched or lifted from the list: her bubble goes with her. */
const LIFTED = ['hungry', 'reader', 'cold', 'empress', 'music', 'rain', 'brave', 'sleepy', 'pretty'] as const;
/**
 * The names stand in the same order as in `tools`, and 82 apart, from -328 through 0 for the fifth
 * to 328. `Object.fromEntries` forgets the exact keys, so the cast gives them back to the type
 * checker. A lady added to the list needs both orders kept alike.
 */
const ownBubbles = Object.fromEntries(
  LIFTED.map((lady, i) => [`of_${lady}`, { at: [82 * (i - 4), 190], voice: 'woman', who: lady } as const]),
) as { readonly [B in `of_${(typeof LIFTED)[number]}`]: Bubble };
/** It rains outside. */
const pane = drawing(
  () =>
    rect(-70, -75, 140, 150, '#ffffff', 4) +
    rect(-60, -65, 120, 130, '#2b3566') +
    [-44, -22, 0, 22, 44]
      .flatMap((x, i) =>
        [-50, -10, 30].map(y => line(`${x + 4},${y + (i % 2) * 14} ${x - 4},${y + 18 + (i % 2) * 14}`, '#8fb4e8', 4)),
      )
      .join('') +
    rect(-4, -65, 8, 130, '#ffffff') +
    rect(-60, -4, 120, 8, '#ffffff') +
    rect(-82, 70, 164, 12, '#e6e3f2', 4),
);
const flash = component('NodeAnimation', { motion: 'beat', size: 30, seconds: 0.5 });

/**
 * No step waits for another, so the ladies may be seated in any order. The pieces in `game` run
 * from the back of the room to the front, so that nearer couples cover farther ones; a new seat
 * belongs where its y falls. Seat 9 gets an empty group because the bed is drawn earlier, and no
 * waiting emperor because `emperorSk` already sits there. That makes nine of them with the eight
 * from `seat`.
 */
export default toolJobScene({
  id: 28870,
  name: '九位娘娘入座',
  title: '给九位娘娘安排座位',
  loses: { at: 5, back: 'mistake' },
  onTop: true,
  levelType: '搞笑',
  view: { at: [0, -320], width: 750 },
  bubbles: {
    talk1: {
      at: [60, -240],
      who: 'emperorSk',
    },
    talk2: {
      at: [-120, 30],
      who: 'after_9',
    },
    ...ownBubbles,
  },
  lines: {
    start: ['talk1', '打雷了，朕们睡不着，要听故事'],
    lift_cold: ['of_cold', '臣妾带了个红薯，生的'],
    lift_rain: ['of_rain', '臣妾的衣裳还晾着，得盯住'],
    lift_hungry: ['of_hungry', '臣妾减肥呢，只吃月亮'],
    lift_pretty: ['of_pretty', '臣妾想坐美人对面'],
    lift_music: ['of_music', '雷一响，臣妾就想跟着弹'],
    lift_sleepy: ['of_sleepy', '您讲，臣妾躺着给您捧场'],
    lift_brave: ['of_brave', '臣妾进宫前是保安'],
    lift_reader: ['of_reader', '臣妾怕黑，一闪一闪的更怕'],
    lift_empress: ['of_empress', '本宫坐哪儿，哪儿是中间'],
    lose: ['talk1', '坐不下算了，朕们自己讲'],
    win: ['talk2', '人齐了，咋有九个皇上'],
    win2: ['talk1', '嘘，太后还没发现呢'],
    win3: ['talk1', '一人上一天朝，能歇八天'],
  },
  vain: {
    seat_1: {
      reader: ['talk1', '炉火一跳一跳的，她跟着抖'],
      sleepy: ['talk1', '那儿躺下，胡子都着了'],
    },
    seat_2: {
      hungry: ['talk1', '今晚打雷，窗外没月亮'],
      reader: ['talk1', '闪电一亮，她喊得比雷响'],
      pretty: ['talk1', '窗户照出来的，是朕'],
    },
    seat_9: {
      music: ['talk1', '床是睡的，弹坏了要赔'],
      sleepy: ['talk1', '中间有人定了，她有枕头就行'],
      pretty: ['talk1', '朕美是美，可她想看的是自己'],
    },
    seat_3: { cold: ['talk1', '朕的点心是熟的，红薯不是'] },
    seat_7: {
      rain: ['talk1', '从门口看，只看得见太监'],
      empress: ['talk1', '皇后守门，谁敢回家'],
    },
    seat_8: { sleepy: ['talk1', '灯这么亮，她装睡都累'] },
    seat_6: { reader: ['talk1', '那儿黑，她会抱走朕的枕头'] },
    seat_4: { empress: ['talk1', '两个皇后，朕更数不清了'] },
    brought: [
      ['talk1', '她不坐那儿，朕们都看出来了'],
      ['talk1', '换个位子，快，又打雷了'],
    ],
  },
  tools: {
    hungry: [portrait(LADIES[2]!), '桃妃'],
    reader: [portrait(LADIES[7]!), '梨妃'],
    cold: [portrait(LADIES[0]!), '兰妃'],
    empress: [portrait(LADIES[8]!), '皇后'],
    music: [portrait(LADIES[4]!), '梅妃'],
    rain: [portrait(LADIES[1]!), '菊妃'],
    brave: [portrait(LADIES[6]!), '竹妃'],
    sleepy: [portrait(LADIES[5]!), '柳妃'],
    pretty: [portrait(LADIES[3]!), '莲妃'],
  },
  places: {
    seat_1: '火炉边',
    seat_2: '窗边',
    seat_3: '点心旁',
    seat_4: '镜子前',
    seat_5: '琵琶旁',
    seat_6: '枕头上',
    seat_7: '门口',
    seat_8: '灯下',
    seat_9: '龙床中间',
  },
  steps: [
    { id: 1, takes: 'cold', onto: 'seat_1', says: [...SUMMONS, ['talk2', '讲吧，红薯熟了分您一半']] },
    { id: 2, takes: 'rain', onto: 'seat_2', says: [...SUMMONS, ['talk2', '衣裳，臣妾的衣裳飞了']] },
    { id: 3, takes: 'hungry', onto: 'seat_3', says: SUMMONS },
    { id: 4, takes: 'pretty', onto: 'seat_4', says: [...SUMMONS, ['talk2', '先讲白雪公主她后妈']] },
    { id: 5, takes: 'music', onto: 'seat_5', says: SUMMONS },
    { id: 6, takes: 'sleepy', onto: 'seat_6', says: [...SUMMONS, ['talk2', '呼']] },
    { id: 7, takes: 'brave', onto: 'seat_7', says: [...SUMMONS, ['talk2', '雷要进来，先问过本宫']] },
    { id: 8, takes: 'reader', onto: 'seat_8', says: SUMMONS },
    { id: 9, takes: 'empress', onto: 'seat_9', says: SUMMONS },
  ],
  game: {
    chamber: picture(backdrop('palace', 'night')),
    floor: picture(floor, { at: [0, -660] }),
    couch: picture('bed', { stands: [0, -475], size: 330 }),
    ...seat(
      2,
      SEATS[1],
      group(
        {
          frame: picture(pane, { size: 150 }),
          storm: picture('lightning', { at: [30, 0], size: 46, has: [flash] }),
        },
        { at: [-95, 20] },
      ),
    ),
    after_2c: picture('icon:kimono', {
      at: [-128, 62],
      size: 44,
      angle: 30,
      hidden,
      has: [component('NodeAnimation')],
    }),
    ...seat(4, SEATS[3], picture('dressingTable', { stands: [130, -176], size: 120 })),
    ...seat(7, SEATS[6], picture('door', { stands: [-330, -170], size: 100 })),
    ...seat(8, SEATS[7], picture('floorLamp', { stands: [340, -190], size: 58 })),
    ...seat(1, SEATS[0], picture('cauldron', { stands: [-285, -444], size: 80 }), true),
    after_1c: picture('icon:roasted-sweet-potato', { at: [-306, -360], size: 46, hidden }),
    ...seat(6, SEATS[5], picture('pillow', { stands: [285, -446], size: 110 }), true),
    ...seat(9, SEATS[8], group({})),
    emperorSk: figure(emperor, { at: [SEATS[8][0] + HALF, SEATS[8][1] - 20], scale: 0.42 }),
    ...seat(3, SEATS[2], picture('icon:moon-cake', { stands: [138, -646], size: 78 }), true),
    ...seat(5, SEATS[4], picture('pipa', { stands: [-205, -646], size: 60 }), true),
    embroidery: group(embroidery),
  },
  goes: speaking,
});
