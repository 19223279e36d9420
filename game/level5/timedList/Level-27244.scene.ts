// 《半饱宫》 has lost its sound. Six scenes, 21 shadows, and sixteen people who are in more than one of them.

import { dot, group as inPlace, line, rect, scatter, shape } from '../../../art/draw.ts';
import { type BackdropName, drawing, person } from '../../../art/index.ts';
import { type Actor, backdrop, fullLength, group, picture, touched } from '../../../workshop/kit/index.ts';
import { inTurn, toDrag } from '../../stagecraft/tipWords.ts';
import { COURT as COURT_ORDER, type Courtier, courtier, faceOf } from './palace.scene.ts';
import { placing } from './placing.scene.ts';

/** The people of each scene, from the left. A curtain lies over the last two. */
const SCENES: readonly (readonly [where: BackdropName, who: readonly Courtier[]])[] = [
  ['palace', ['皇上', '皇后']],
  ['palace', ['太医', '粥嫔']],
  ['palace', ['馒公公', '御厨']],
  ['park', ['辣常在', '柠答应', '冰妃']],
  ['palace', ['皇上', '丞相', '谏官', '将军', '状元', '胖王爷', '瘦王爷', '馒公公']],
  ['palace', ['饺贵妃', '馒公公', '馒公公', '皇上']],
];
/**
 * Indexes into SCENES counted from 0, as the map over scenes uses them. The scene number on a
 * shadow counts from 1, so the court is 4 here and 5 there.
 */
const [SICKROOM, KITCHEN, COURT] = [1, 2, 4];
/**
 * Runs parallel to SCENES, one light for each; a scene added without one falls back to day.
 */
const LIGHT = ['day', 'evening', 'evening', 'day', 'day', 'festive'] as const;
/**
 * They have no shadow in any scene. Their cards get the numbers after the last shadow, 22 to 25,
 * and an empty tip.
 */
const IDLE: readonly Courtier[] = ['面妃', '糖贵人', '刺客', '御猫'];
/**
 * Shadow numbers from 1. The cards test for at least the first of them, so the covered shadows
 * have to stay the last ones in SCENES.
 */
const COVERED = [20, 21] as const;
/** The back row stands on it. */
const dais = drawing(
  () => rect(0, 0, 750, 230, '#b5564a') + rect(0, 0, 750, 46, '#e9cfa6') + rect(0, 46, 750, 8, '#e2a94f'),
  () => ({ x: 0, y: 0, width: 750, height: 230 }),
);
/** The emperor behind the curtain, in a borrowed hat. Only his voice gives him away. */
const EATING = person('eunuch', {
  build: 'fat',
  mood: 'smug',
  slots: { beard: { look: 'beard', color: 'black' }, food: { icon: 'dumpling', at: 'handLeft', size: 84 } },
});

/** In the kitchen somebody else wears the cook's hat. */
const DISGUISED: Readonly<Record<number, Actor>> = {
  5: person('eunuch', { build: 'fat', slots: { hat: { look: 'chefHat' } } }),
  6: person('chef', { mood: 'angry', slots: { hat: { look: 'chefHat', hidden: true } } }),
  21: EATING,
};

/** Lunch for the whole crew, eaten up. */
const emptied = drawing(
  () =>
    scatter('50,90 150,90 250,90 100,50 200,50 150,10', ([x, y]) =>
      inPlace(
        `translate(${x} ${y})`,
        shape('-48,22,0 -38,-20,0 38,-20,0 48,22,0 44,40,0 -44,40,0', '#c0322b') +
          shape('-40,18,0 -33,-14,0 6,-14,0 6,18,0', '#3a2230') +
          shape('12,18,0 12,-14,0 33,-14,0 40,18,0', '#3a2230') +
          dot(-22, 10, 3.5, '#ffffff') +
          line('-30,-24 34,12', '#f0c27a', 5) +
          line('-20,-28 42,6', '#f0c27a', 5),
      ),
    ),
  () => ({ x: 0, y: -20, width: 300, height: 152 }),
);

/**
 * Flattens the scenes into one list, where index + 1 is the shadow's number: the court starts at
 * 10 and the last scene at 18. DISGUISED, voiced, vain, COVERED and the play use these numbers, so
 * adding a person in an early scene shifts all the later ones.
 */
const shadows = SCENES.flatMap(([, who], scene) =>
  who.map((name, i) => {
    const few = who.length < 5;
    // Up to four people stand in one centred row: two at -115 and 115, four at -264, -88, 88 and
    // 264. A larger scene has two rows of four, the first four at the back and higher up. It holds
    // eight at most, as a ninth would land on the spot of the fifth.
    const [x, y, size] = few
      ? [(i - (who.length - 1) / 2) * (who.length > 3 ? 176 : 230), -150, 400]
      : [((i % 4) - 1.5) * 172, i < 4 ? 110 : -230, 290];
    const row = few ? '' : i < 4 ? '上排' : '下排';
    // Number 14 is the fifth person at court, index 4, and so becomes 下排左起第1个位置. With a single row
    // the prefix is empty.
    const where = `${row}左起第${(few ? i : i % 4) + 1}个位置`;
    return { name, scene: scene + 1, at: [x, y] as const, size, where };
  }),
);
/** As often as the emperor, so he lies beside him. */
const NEEDED: Courtier = '馒公公';
/** Faces lie in the list as in the cast, by the first shadow of each; tips keep the order of the others. */
const turnOf = ({ id, name }: { readonly id: number; readonly name: Courtier }) => {
  // Number of the first shadow with this name, or 0 for somebody who has none.
  const first = shadows.findIndex(one => one.name === name) + 1;
  // A half fits between the whole numbers of the cast, so this card comes after index 0 and before
  // index 1 without moving anybody.
  if (name === NEEDED && first === id) return 0.5;
  // First shadows and idle people sort by their place in the cast. Later shadows of the same
  // person go behind them all by number: 10 is the emperor again, so he gets the length plus 10.
  return first === 0 || first === id ? COURT_ORDER.indexOf(name) : COURT_ORDER.length + id;
};
/** Where a bubble points that the shadow of this number speaks in. */
const above = (id: number) => {
  // The number counts from 1 and must belong to a shadow; any other would fail here, as there is
  // nothing to unpack.
  const { at, size } = shadows[id - 1]!;
  const who = [`place${id}`, `slot${id}`];
  // The bubble sits 6 above the top of the figure: number 1 is at height -150 with size 400, which
  // gives 56. Right of 60 the tail changes side, as for number 2 at 115.
  return { at: [at[0], at[1] + size / 2 + 6] as const, who, ...(at[0] > 60 && { tail: 'right' as const }) };
};

/**
 * A card's kind is the person's name, so one card serves all his shadows: the play puts card 5 on
 * 17, 19 and 20 too. Numbers are given before the sort, which therefore changes just the order in
 * the list. The curtain waits for 19; once 18 is named as well, wrong moves before it is drawn are
 * answered with allNamed. Each key in voiced is a shadow and its value a line, and the level class
 * adds a box for each of those keys.
 */
export default placing({
  covers: { curtain: { by: 'left', after: [19] } },
  voiced: {
    1: 'start',
    2: 'start2',
    3: 'scene2',
    4: 'porridge',
    5: 'scene3',
    6: 'cook',
    7: 'scene4',
    8: 'scene4_2',
    9: 'ice',
    10: 'court',
    11: 'scene5',
    12: 'scene5_2',
    13: 'general',
    14: 'scholar',
    15: 'fat',
    16: 'thin',
    17: 'steward',
    18: 'scene6',
    19: 'taster',
    20: 'scolded',
    21: 'curtain',
  },
  id: 27244,
  name: '后宫配音间',
  title: '听声音找人',
  levelType: '动脑',
  unsolved: true,
  view: {
    at: [0, -100],
    width: 740,
    of: {
      palace: picture(backdrop('palace')),
      cast: picture(faceOf('皇上'), { at: [-180, -100], size: 300 }),
      other: picture(faceOf('皇后'), { at: [180, -100], size: 300 }),
    },
  },
  sounds: { pages: { sound: 'page' }, works: { sound: 'done' } },
  bubbles: {
    emperor: { ...above(1), voice: 'man' },
    empress: { ...above(2), voice: 'woman' },
    doctor: { ...above(3), voice: 'oldMan' },
    porridge: { ...above(4), voice: 'woman' },
    cook: { ...above(6), voice: 'man' },
    ice: { ...above(9), voice: 'woman' },
    ruler: { ...above(10), voice: 'man' },
    steward: { ...above(17), voice: 'man' },
    taster: { ...above(19), voice: 'man' },
    eunuch: { ...above(5), voice: 'man' },
    hot: { ...above(7), voice: 'woman' },
    sour: { ...above(8), voice: 'woman' },
    minister: { ...above(11), voice: 'man' },
    censor: { ...above(12), voice: 'man' },
    warrior: { ...above(13), voice: 'man' },
    first: { ...above(14), voice: 'man' },
    stout: { ...above(15), voice: 'man' },
    slim: { ...above(16), voice: 'man' },
    dumpling: { ...above(18), voice: 'woman' },
    double: { ...above(20), voice: 'man' },
    behind: { ...above(21), voice: 'man' },
  },
  lines: {
    start: ['emperor', '把厨房钥匙借朕一晚'],
    start2: ['empress', '不借，上回借走一锅肉'],
    scene2: ['doctor', '张嘴，啊，你这是饿的'],
    scene3: ['eunuch', '我掌勺的，尝三碗咋了'],
    scene4: ['hot', '我没生气，我说话就烫嘴'],
    scene4_2: ['sour', '皇上看她一眼，我牙都倒了'],
    scene5: ['minister', '臣这袖子，天生就腥'],
    scene5_2: ['censor', '皇上，您该吃素了'],
    general: ['warrior', '本将没哭，是切菜切的'],
    scholar: ['first', '要考试了，别给我圆的吃'],
    fat: ['stout', '本王没带点心，就带条鸡腿'],
    thin: ['slim', '又只剩骨头给我'],
    scene6: ['dumpling', '谁在帘子后头吃我饺子'],
    porridge: ['porridge', '求求了，来口干的'],
    cook: ['cook', '谁把我帽子戴走了'],
    ice: ['ice', '谁拉我的手，会粘住'],
    court: ['ruler', '上朝，谁带了点心'],
    steward: ['steward', '皇上，点心奴才替您尝了'],
    taster: ['taster', '奴才只尝馅，皮还在'],
    scolded: ['double', '不是我吃的，我只管挨骂'],
    allNamed: ['', '影子都认完了，帘子往左拉'],
    curtain: ['behind', '奴才吃的，朕没吃'],
    win: ['dumpling', '配完了，剧组盒饭呢'],
    win2: ['behind', '也是朕吃的'],
    win3: ['double', '得，都来骂我吧'],
  },
  vain: {
    curtain: ['', '帘子让前头那位拽着，先认出他'],
    after_19: {
      curtain: ['', '前头那位松手了，帘子往左拉'],
      after_18: {
        before_curtain: { brought: 'allNamed', else: 'allNamed' },
      },
    },
    place5: { item6: ['', '真厨子只尝一口，咸淡就有数'] },
    place6: { item5: ['', '这位丢的帽子，是高的'] },
    place21: { item5: ['behind', '对对对，朕就是馒公公'] },
    else: ['', '点点影子，听他说句话'],
    brought: [
      ['', '声音对不上这张脸'],
      ['', '点点影子，听他说句话'],
    ],
  },
  hints: { goes: true, width: 220 },
  behind: {},
  scenes: SCENES.map(([where], i) => ({
    [`place${i}bg`]: picture(backdrop(where, LIGHT[i] ?? 'day')),
    ...(i === COURT && { dais: picture(dais, { at: [0, -127] }) }),
    ...(i === SICKROOM && { bed: picture('bed', { stands: [0, -250], size: 420 }) }),
    ...(i === KITCHEN && {
      cauldron: picture('cauldron', { stands: [-285, -250], size: 170 }),
      steamer: picture('steamer', { stands: [285, -250], size: 170 }),
    }),
  })),
  before: {
    after_win2: group({ emptied: picture(emptied, { at: [190, -372], size: 300 }) }, { hidden: true }),
    after_scene6: group({ curtain: touched('curtains', { at: [180, -150], size: [360, 430] }) }, { hidden: true }),
  },
  cards: [
    ...shadows.map(({ name, scene, at, size, where }, i) => ({
      id: i + 1,
      name,
      icon: faceOf(name),
      full: fullLength(DISGUISED[i + 1] ?? courtier(name)),
      kind: name,
      scene,
      at,
      size,
      shape: true as const,
      ...(i < 2 && { hint: '点我，再说一遍' }),
      tip: inTurn(i + 1 >= COVERED[0] ? '左滑帘子' : '', toDrag(name, where)),
      ...(i + 1 === COVERED[0] && { says: ['double', '我是他替身，专门替他挨骂'] as const }),
      ...(i + 1 === COVERED[1] && { says: ['behind', '帽子都借了，咋还听得出来'] as const }),
      ...(i + 1 >= COVERED[0] && { covered: 'curtain' }),
    })),
    ...IDLE.map((name, i) => ({ id: shadows.length + i + 1, name, icon: faceOf(name), kind: name, tip: '' })),
  ].sort((one, other) => turnOf(one) - turnOf(other)),
});
