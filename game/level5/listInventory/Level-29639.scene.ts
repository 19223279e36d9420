// A girl warms her flat to 25 degrees: with a mouse that has a key, and a cat that has cocoa. Her flatmate is a snowman.
// Flatmates must agree about the heating. In a room where the calendar says winter, it is winter. Once it is warm, she wants her ice lolly back.

import { dot, type Hex, line, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, collage, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { LEFT, toolJobScene } from './toolJob.scene.ts';

/**
 * Marks the parts that start invisible, by shorthand. It also serves inside the girl's slots,
 * where the cup and its steam wait for step 11.
 */
const hidden = true;
/**
 * Shared by the flame in the stove and the steam of the kettle. The steam is `after_5b` inside
 * `after_8`, so it shows only when the stove is lit and the kettle is filled, whichever came
 * first.
 */
const burns = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.7 });
/**
 * Foot of the snowman, both as he starts and as he stands after the bucket of step 13. Grown by
 * 1.3 from the same foot, his hat rises from -48 to about 40, still below the calendar, whose
 * lower edge is at 106. The first snowman sits in `before_2` and `before_13`, one inside the
 * other, so either step removes him. The fridge has a position of its own and doesn't follow this
 * one.
 */
const HIS_PLACE = [245, -340] as const;
/**
 * Centre of the winter leaf, of the spring leaf and of the `season` area, so the leaf changes in
 * place and the target stays on it. The area is 130 by 150 round a leaf of 104 by 134, which
 * leaves 13 units to spare at the sides and about 8 above and below.
 */
const CALENDAR = [262, 172] as const;

/**
 * Each ball is a blue disc with a smaller white one set a little up and to the left, which leaves
 * the shade at the lower right: on the body the blue shows 2 units at the left and 10 at the
 * right. The scarf comes after both balls to cover the join. One drawing serves three sizes, 1,
 * 1.3 and 0.72 in the fridge, so a change to his shape shows in all of them.
 */
const snowman = drawing(
  () =>
    dot(0, -62, 76, '#cfe2f7') +
    dot(-4, -66, 70, '#ffffff') +
    dot(0, -180, 58, '#cfe2f7') +
    dot(-3, -183, 53, '#ffffff') +
    dot(-20, -194, 7, '#402a32') +
    dot(20, -194, 7, '#402a32') +
    shape('-2,-184 52,-176 -2,-166', '#ff8f3d') +
    line('-18,-154 0,-144 18,-154', '#402a32', 5) +
    line('-48,-128 0,-116 48,-128', '#e8304f', 18) +
    rect(-42, -246, 84, 14, '#3a3346', 6) +
    rect(-28, -292, 56, 50, '#3a3346', 6),
);

/**
 * A darker outline, a paler sheet and then the cracks, in that order so that the cracks stay on
 * top. In the scene it reaches from -220 to 100, and the carpet of step 4 from -240 to 160, enough
 * to hide it whole. A wider sheet would stick out from under the carpet. The `floor` area is
 * narrower, from -190 to 70, so the tips of the ice are no target.
 */
const ice = drawing(
  () =>
    shape('-160,4 -118,-26 -20,-34 90,-28 160,0 110,28 -10,34 -112,28', '#9fd0ee') +
    shape('-150,0 -112,-26 -20,-34 86,-28 150,-4 104,20 -10,26 -106,20', '#e6f6ff') +
    line('-80,-14 -40,2 -52,16', '#a9d6f0', 4) +
    line('-40,2 10,-8 40,8 90,2', '#a9d6f0', 4) +
    line('10,-8 20,-24', '#a9d6f0', 4),
);

/**
 * Replaces the ice lolly in the snowman's hand when the line `win2` is spoken, tilted by the same
 * -20 degrees. Both lie inside `after_2`, so they depend on step 2, which the winning moves
 * include.
 */
const lollyStick = drawing(() => rect(-7, -40, 14, 80, '#a8713f', 7) + rect(-4, -37, 8, 74, '#f0cf95', 4));

/**
 * The dark strip is drawn first and the box over its lower 14 units, so 16 units of it remain
 * visible as the open top. It stands on the same point as the wrapped gift, which step 9 removes,
 * and the flower appears beside it after that same step. Moving the gift means moving this too.
 */
const emptyBox = drawing(
  () =>
    rect(-60, -120, 120, 30, '#8a2436', 4) +
    rect(-68, -104, 136, 104, '#f2455f', 6) +
    rect(-14, -104, 28, 104, '#ffc83d'),
);

/** As large as the cold one, with the steam above it. */
const hotCocoa = drawing(
  () => collage(['icon:hot-beverage', 0, 0, 100], ['steam', -6, 66, 64]).svg(),
  () => ({ x: -50, y: -100, width: 100, height: 100 }),
);

/** A leaf of the calendar; the flower is its picture of spring. */
const calendar = (season: string, head: Hex) =>
  drawing(
    () =>
      rect(-52, -66, 104, 132, '#c9b79a', 10) +
      rect(-50, -68, 100, 130, '#ffffff', 10) +
      rect(-50, -68, 100, 46, head, 10) +
      written(season, -44, -64, 88, 38, '#ffffff'),
    () => ({ x: -52, y: -68, width: 104, height: 134 }),
  );

/**
 * Used twice at the same point, [-205, -318]: as the thing to drag, which waits behind step 1, and
 * as `after_5c`, which leaves the lamp standing there once it has lit the stove. The two positions
 * have to be changed together, or the lamp would come back somewhere else. The base is drawn last
 * and covers the bottom 2 units of the glass.
 */
const oilLamp = drawing(
  () =>
    line('-24,-70 -24,-96 24,-96 24,-70', '#6f4a35', 6) +
    shape('-26,-20 -32,-50 -18,-78 18,-78 32,-50 26,-20', '#d9f0ff') +
    shape('-11,-24 -13,-42 0,-66 13,-42 11,-24', '#ff9a3d') +
    dot(0, -34, 7, '#ffe08a') +
    rect(-34, -22, 68, 22, '#8a5a3a', 6),
);

/**
 * One figure for both places, `girl2` on `page0` and `girl` in the game, so a change of looks or
 * moods reaches both. The cup has its own key, `after_11`, but the steam is shown only through
 * `shows` in `at_11`. The entry `at_cold` has no such list, so cocoa that never went to the stove
 * is held without steam.
 */
const girl = person('girl', {
  hair: 'twinTails',
  wears: 'pyjamas',
  mood: 'cold',
  slots: {
    after_11: { icon: 'hot-beverage', at: 'handRight', size: 84, hidden },
    hot: { icon: 'draw:steam', at: 'handRight', size: 54, dy: -62, z: 96, hidden },
  },
  acts: {
    animation: { motion: 'scared', mood: 'cold' },
    while_each: { motion: 'hop', mood: 'happy' },
    at_7: { motion: 'still', mood: 'happy' },
    at_12: { motion: 'faint', mood: 'dizzy' },
    at_lose: { motion: 'still', mood: 'cold' },
    at_cold: { motion: 'still', mood: 'cold' },
    at_11: { motion: 'still', mood: 'joy', shows: ['hot'] },
  },
});

/** Watered he grows, and with a lolly he moves into the fridge. */
const changed = () =>
  group({
    after_13: picture(snowman, { stands: HIS_PLACE, scale: 1.3, hidden }),
    after_2: group(
      {
        fridgeDoor: picture(drawProp('fridge', { open: 1 }), { stands: [0, 0], size: 230 }),
        cold: picture(snowman, { stands: [14, 79], scale: 0.72 }),
        before_win2: picture('popsicle', { at: [66, 150], size: 36, angle: -20 }),
        after_win2: picture(lollyStick, { at: [62, 160], size: 15, angle: -20, hidden }),
      },
      { at: [270, -345], hidden },
    ),
  });

/**
 * Eleven steps add 5 each: -30 + 11 × 5 = 25, the number in the title. Step 20, heating the cocoa,
 * is `extra` and no part of that sum; it decides what step 11 is worth. After the ten other steps
 * the gauge reads 20. Hot cocoa lifts it to 25, but cold cocoa adds only 3 and ends at 23, a loss
 * told at the end. Step 11 `ends` 20, since a cup already drunk can't be heated. The cage, the
 * gift and the snowman are targets inside `before_N` groups, so each goes away with its own step.
 */
export default toolJobScene({
  id: 29639,
  name: '冰窖变暖房',
  title: '把温度上升到25°',
  loses: { at: 'end' },
  levelType: '暖心',
  warns: true,
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-60, 60], who: ['girl', 'girl2'] },
    talk2: { at: [240, 10], who: ['roommate', 'roommate2', 'after_13', 'cold'], tail: 'right', voice: 'man' },
    fridge: { at: [240, 50], who: 'cold', tail: 'right', voice: 'man', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '零下三十度，哈气都站住了'],
    start2: ['talk2', '挺舒服呀，这房子我选的'],
    wish_10: ['talk1', '花都开了，这屋咋还在过冬天'],
    no_1: ['talk1', '炉子是空的，点谁呀'],
    no_5: ['talk1', '炉子没着，热不了'],
    no_6: ['talk1', '钥匙在老鼠那儿，它爱吃带洞的'],
    no_20: ['talk1', '冰可可，先热热'],
    cold: ['talk1', '噗，冰的，牙都冻麻了'],
    20: ['talk1', '可可冒泡了，趁热'],
    lose: ['talk1', '阿嚏，还不到二十五度'],
    lose2: ['talk2', '我觉得刚刚好'],
    win: ['talk1', '二十五度，好热，我的冰棍呢'],
    win2: ['fridge', '冰我吃了，棍给你留着'],
  },
  vain: {
    floor: { hammer: ['talk1', '敲碎了更滑，盖上点吧'] },
    girl: {
      hammer: ['talk2', '你敲冰呢，那是她的脚'],
      flower: ['talk1', '戴着好看，可今天还是大冬天'],
      popsicle: ['talk1', '牙正打架呢，哪敢吃它'],
    },
    after_7: { girl: { popsicle: ['talk1', '等够二十五度，我再吃它'] } },
    roommate: { brought: ['talk2', '这个我不要，来点凉的'], else: ['talk2', '再暖和一点，我可就搬家了'] },
    before_8: { kettle: ['talk1', '壶里是空的，一晃全是回音'] },
    after_8: { before_5: { kettle: ['talk1', '水有了，它比我还怕冷'] } },
    before_1: { stove: ['talk1', '炉子饿了一冬天，肚子空空的'] },
    before_9: { gift: ['talk1', '丝带冻硬了，手解不开'] },
    kettle: ['talk1', '水壶光会喊热，不干别的'],
    else: ['talk2', '对，别暖和'],
    brought: ['talk1', '这个放那儿，不暖和'],
  },
  tools: {
    wood: ['icon:wood', '木柴'],
    popsicle: ['popsicle', '冰棍'],
    tape: ['tape', '胶带'],
    carpet: ['carpet', '地毯'],
    cheese: ['icon:cheese-wedge', '奶酪'],
    bucket: [collage(['icon:bucket', 0, 0, 110], ['icon:droplet', 0, -12, 52]), '水桶'],
    scissors: ['icon:scissors', '剪刀'],
    hammer: ['icon:hammer', '锤子'],
  },
  places: {
    window: '破窗户',
    floor: '地上的冰',
    stove: '炉子',
    roommate: '给雪人',
    hole: '老鼠洞',
    gift: '礼盒',
    kettle: '水壶',
  },
  gauge: { from: -30, by: 5, unit: '°' },
  things: {
    lamp: { what: oilLamp, at: [-205, -318], behind: 1 },
    key: { what: 'icon:old-key', at: [95, -322], behind: 6 },
    flower: { what: 'icon:hibiscus', at: [-115, -318], behind: 9 },
    cocoa: {
      what: 'icon:hot-beverage',
      at: [114, -328],
      behind: 7,
      turns: { 20: hotCocoa },
    },
  },
  page0: {
    girl2: figure(girl, LEFT),
    flatmate: group(
      {
        before_2: group({ before_13: group({ roommate2: picture(snowman, { stands: HIS_PLACE }) }) }),
        changed: changed(),
      },
      { at: [-200, -110], scale: 1.5 },
    ),
  },
  steps: [
    { id: 1, takes: 'wood', onto: 'stove', says: ['talk2', '那是我预备当胳膊的'] },
    { id: 5, takes: 'lamp', onto: 'stove', after: 1, tips: '拖动油灯到炉子', says: ['talk1', '着了，雪人的脸都白了'] },
    { id: 2, takes: 'popsicle', onto: 'roommate', says: ['talk2', '草莓味的，我去冰箱里慢慢吃'] },
    { id: 3, takes: 'tape', onto: 'window', works: 'rub', says: ['talk1', '粘住了，风在外面骂我'] },
    { id: 4, takes: 'carpet', onto: 'floor', says: ['talk1', '脚丫子说谢谢'] },
    { id: 6, takes: 'cheese', onto: 'hole', says: ['talk1', '它拿钥匙换的，老鼠也讲信用'] },
    { id: 7, takes: 'key', onto: 'cage', after: 6, tips: '拖动钥匙到笼子', says: ['talk1', '猫来暖脚了，还带了可可'] },
    { id: 8, takes: 'bucket', onto: 'kettle', works: 'pour', says: ['talk1', '灌满了，水一开满屋子都是云'] },
    { id: 9, takes: 'scissors', onto: 'gift', works: 'dab', says: ['talk1', '去年的礼物，冻到现在才拆'] },
    {
      id: 10,
      takes: 'flower',
      onto: 'season',
      after: 9,
      tips: '拖动花到日历',
      says: ['talk1', '花开了，从今天起算春天'],
    },
    {
      id: 11,
      takes: 'cocoa',
      onto: 'girl',
      after: 7,
      unless: 20,
      ends: 20,
      wrongly: 3,
      tips: '拖动可可到炉子热一热，再|拖动热可可给女孩',
      errorTips: '您已操作错误步骤,请重新开始游戏',
      says: ['talk1', '真甜，这猫手艺不错'],
    },
    { id: 20, extra: true, takes: 'cocoa', onto: ['stove', 'kettle'], after: 5 },
    {
      id: 12,
      takes: 'hammer',
      onto: 'herHead',
      works: 'hit',
      atOnce: true,
      wrongly: -243,
      trap: '您已操作错误步骤,请重新开始游戏',
      says: ['talk2', '你敲冰呢，那是她脑袋'],
    },
    {
      id: 13,
      takes: 'bucket',
      onto: 'roommate',
      works: 'pour',
      atOnce: true,
      wrongly: -243,
      trap: '您已操作错误步骤,请重新开始游戏',
      says: ['talk2', '谢谢，我又长高了，开窗，开窗'],
    },
  ],
  game: {
    hut: picture(backdrop('room', 'night')),
    before_3: picture(drawProp('window', { night: 1, broken: 1 }), { at: [-60, 215], size: 210 }),
    after_3: group(
      {
        mended: picture(drawProp('window', { night: 1 }), { size: 210 }),
        strips: picture(
          drawing(
            () =>
              line('-66,20 -10,66', '#f2d27a', 14) +
              line('-10,20 -66,66', '#f2d27a', 14) +
              line('12,64 64,24', '#f2d27a', 14),
          ),
        ),
      },
      { at: [-60, 215], hidden },
    ),
    before_3b: picture('icon:snowflake', { at: [-150, 90], size: 56, has: [component('NodeAnimation', { size: 18 })] }),
    window: area([230, 220], { at: [-60, 215] }),
    gauge: group(
      {
        plate: picture(drawing(() => rect(-84, -40, 168, 116, '#fff6e3', 20) + rect(-84, 62, 168, 14, '#f3d9b1', 7))),
        caption: words('当前温度:', { letters: 28, color: '#4a3558' }, { at: [0, 30] }),
        degrees: words('', { letters: 50, color: '#3f7fd6' }, { at: [0, -12] }),
      },
      { at: [-268, 190] },
    ),
    before_4: picture(ice, { at: [-60, -335] }),
    after_4: picture('carpet', { at: [-40, -330], size: [400, 90], hidden }),
    floor: area([260, 90], { at: [-60, -330] }),
    stoveBody: picture(
      drawing(
        () =>
          rect(-75, -170, 150, 156, '#5d5470', 16) +
          rect(-53, -128, 106, 84, '#2a2336', 12) +
          rect(-60, -16, 18, 18, '#3a3346') +
          rect(42, -16, 18, 18, '#3a3346') +
          rect(-18, -480, 36, 312, '#8d8aa3'),
      ),
      { stands: [-285, -340] },
    ),
    after_5c: picture(oilLamp, { at: [-205, -318], hidden }),
    after_1: picture('icon:wood', { at: [-285, -265], size: 70, hidden }),
    after_5: picture('icon:fire', { at: [-285, -250], size: 90, hidden, has: [burns] }),
    kettleRoot: picture('kettle', { stands: [-285, -172], size: 96 }),
    after_8: group({ after_5b: picture('steam', { at: [-255, 0], size: 110, hidden, has: [burns] }) }, { hidden }),
    stove: area([160, 150], { at: [-285, -265] }),
    kettle: area([160, 120], { at: [-285, -120] }),
    hole: group(
      {
        dark: picture(
          drawing(() => shape('-40,0 -40,-40 -20,-64 20,-64 40,-40 40,0', '#1f1a2e')),
          { stands: [0, 0] },
        ),
        after_6: picture('icon:mouse', { stands: [18, -30], size: 70, hidden }),
      },
      { at: [85, -204], size: [110, 110] },
    ),
    chain: picture(
      drawing(() => rect(-3, -300, 6, 300, '#d9a441')),
      { at: [112, 350] },
    ),
    after_7: picture('birdcage', { at: [112, 265], size: 130, hidden }),
    before_7: group({
      cage: picture(drawProp('birdcage', { inside: ['cat-face'] }), { at: [112, 265], size: 130 }),
    }),
    before_10: picture(collage([calendar('冬天', '#4f8fd6'), 0, 0], ['icon:snowflake', 0, -22, 62]), { at: CALENDAR }),
    after_10: picture(collage([calendar('春天', '#5fb85a'), 0, 0], ['icon:hibiscus', 0, -22, 74]), {
      at: CALENDAR,
      hidden,
    }),
    season: area([130, 150], { at: CALENDAR }),
    before_9: group({ gift: picture('gift', { stands: [-170, -290], size: 110 }) }),
    after_9: picture(emptyBox, { stands: [-170, -290], size: 98, hidden }),
    girl: figure(girl, { at: [-60, -345], scale: 0.84 }),
    herHead: area([170, 170], { at: [-60, -100] }),
    after_7b: picture('icon:cat', { stands: [5, -350], size: 100, hidden }),
    before_2: group({ before_13: group({ roommate: picture(snowman, { stands: HIS_PLACE }) }) }),
    changed: changed(),
  },
  goes: { 2: { talk2: [240, 50] } },
});
