// A decorator does his girlfriend's nails as he does walls. He had to: her nail polish is on the wall.
// As on a wall: everything twice, and dry in between. He names each job as if it were one.

import { dot, line, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, shadowless } from '../../../workshop/kit/index.ts';
import { ALCOHOL, cuticles, GLUE, nails, OIL, onEach, SET } from './nails.scene.ts';
import { LEFT, RIGHT, toolJobScene } from './toolJob.scene.ts';

/**
 * Shorthand for layers that wait for their step. The old nails, the cuticles and the stain go
 * without it, as they are there from the beginning and are removed by steps 2, 4 and 1.
 */
const hidden = true;
/**
 * Every layer of nails, oil, glue and dust is laid with this same place and scale, which is what
 * keeps them on the fingertips. The hand beneath borrows only the scale and has its own position,
 * as do the sleeve and the touch area, so moving the hand means changing all four.
 */
const HAND = { at: [10, -164], scale: 0.55 } as const;
/**
 * The cuff is painted second and is 8 wider on either side, so it stands out over the arm. In
 * `game` the sleeve is listed before the hand, which therefore comes out of it instead of lying
 * under it.
 */
const sleeve = drawing(() => rect(-92, 0, 184, 700, '#5db4ff', 26) + rect(-100, 0, 200, 36, '#3f8fd6', 16));
/**
 * The tips as glued on, at length 60. They are shown from step 11 until the clippers of step 13,
 * when the same pink returns at 26, and the red coats keep that 26 so that the nails don't change
 * length under the paint.
 */
const TIPS = nails('#ffc2d4', { long: 60 });
/**
 * Three short dents for one nail, each string holding the two ends of a line: the first runs from
 * -13,-20 to 0,-15. It is a function because `nails` takes its decoration as a callback, which may
 * use the number of the nail; this one ignores it, so the dents are alike on all.
 */
const pits = () => ['-13,-20 0,-15', '3,-3 15,-8', '-14,8 -3,13'].map(dent => line(dent, '#c9917c', 7)).join('');
/**
 * Drawn together with `pits`, not instead of them. The layer `from4to6` lies over `from2to7` with
 * the same nail colour, so it has to repeat the dents or they would disappear while the ragged
 * skin shows. Once the scissors remove it, the dented layer beneath is seen again until the
 * polisher.
 */
const hangnails = () => line('-24,16 -42,-4', '#b5705c', 8) + line('24,20 42,2', '#b5705c', 8);
/** What a file leaves on the fingers. */
const DUST = onEach([-26, -9, 8, 24].map((x, i) => dot(x, i % 2 ? 34 : 46, 9 + (i % 3) * 3, '#f4efe6')).join(''));
/** What the machine throws about the room. */
const flying = drawing(() =>
  [...Array(26)]
    .map((_, i) => dot(-210 + ((i * 97) % 420), -150 + ((i * 61) % 290), 5 + (i % 3) * 3, '#c2ab97'))
    .join(''),
);
/** Of the violet lamp, over all nails. */
const shine = drawing(() =>
  [1, 0.8].map(size => oval(0, 0, 150 * size, 105 * size, '#b184ff', 'opacity=".26"')).join(''),
);
/**
 * Paints two flowers on a nail, centred at y -42 and -14. For the upper one the inner loop sets
 * petals at -7,-42, then 0,-49, then 7,-42, then 0,-35: each x does double duty as a sideways and
 * an upright offset. The yellow heart is added after the petals have been joined, so it lies on
 * top of them. Odd nails get white petals and even ones pink, so neighbours differ.
 */
const wallpaper = (i: number) =>
  [-42, -14]
    .map(
      y =>
        [-7, 7]
          .map(x => dot(x, y, 6, i % 2 ? '#ffffff' : '#ffd9e6') + dot(0, y + x, 6, i % 2 ? '#ffffff' : '#ffd9e6'))
          .join('') + dot(0, y, 5, '#ffc72e'),
    )
    .join('');
/**
 * The answer to where the polish went. It comes up on the start page at `win2`, as he owns up, and
 * is listed first there so that both people stand in front of it. The pink is the same as in
 * `lastDrop`, in the dregs of `emptyBottle` and on his chest; it is written out in each drawing,
 * and the hint is lost if one of them is recoloured alone.
 */
const pinkWall = drawing(
  () => rect(-380, -420, 760, 420, '#ff8fb1') + dot(-250, -330, 26, '#ffb3c9') + dot(210, -240, 34, '#ffb3c9'),
);

/** What a wall looks like where the last drop of nail polish went. */
const lastDrop = drawing(
  () =>
    rect(-30, -96, 60, 150, '#ff8fb1', 6) +
    rect(-30, 30, 14, 46, '#ff8fb1', 7) +
    rect(4, 20, 14, 76, '#ff8fb1', 7) +
    dot(-46, 88, 7, '#ff8fb1'),
);

/** Lies about like any painter's things. */
const emptyBottle = drawing(
  () =>
    rect(-9, -50, 18, 46, '#4a3558', 6) +
    rect(-24, -8, 48, 52, '#ffe3ec', 10, 'stroke="#d9638a" stroke-width="4"') +
    rect(-20, 32, 40, 9, '#ff8fb1', 4),
);

/**
 * During the work she is shocked, apart from the top coat of step 19, which has a mood of its own.
 * The closing acts go with the talk: calm as she asks for her pink polish at `win`, shocked at
 * `win2` when she hears it is on the wall, and stamping at `win3` when the lipstick turns out to
 * be gone too. Their keys must stay in step with `lines`.
 */
const girl = person('woman', {
  hair: 'wavy',
  hairColor: 'chestnut',
  wears: 'cardigan',
  color: 'sky',
  mood: 'worried',
  acts: {
    while_each: { motion: 'still', mood: 'shocked' },
    while_19: { motion: 'still', mood: 'love' },
    at_win: { motion: 'still', mood: 'neutral' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'stomp', mood: 'angry' },
    at_lose: { motion: 'still', mood: 'angry' },
  },
});
/**
 * A splash of her polish that gives him away early: its slot isn't hidden, so he wears it on his
 * chest from the first line on, long before he confesses.
 */
const lastDropOnHim = drawing(() => dot(-10, 0, 12, '#ff8fb1') + dot(12, -9, 7, '#ff8fb1') + dot(8, 12, 5, '#ff8fb1'));
/**
 * One figure for the start page and the game. A loss plays as a small scene across several
 * entries: the `slap` sound of `once_lose`, his `hit` at `lose`, the mark that `after_lose` leaves
 * on him, and his fright at `lose2` while he offers her tiles. Change one and look at the others.
 */
const painter = person('worker', {
  mood: 'smug',
  slots: {
    polish: { icon: lastDropOnHim, at: 'chest', size: 34, dy: 6 },
    after_lose: { look: 'slap', hidden },
  },
  acts: {
    at_win2: { motion: 'handsOnHips', mood: 'smug' },
    at_win3: { motion: 'scratch', mood: 'shy' },
    at_lose: { motion: 'hit', mood: 'shocked' },
    at_lose2: { motion: 'scared', mood: 'worried' },
  },
});

/**
 * Two kinds of condition guard the steps. `after` makes a step wait, as filing waits for the cut;
 * `unless` names what must be done already if the step isn't to be a mistake, so glue before the
 * lamp of step 9 loses the game. Oil also ends step 1, hence its own `errorTips`. Rag and clippers
 * may come in either order, as may torch and the second cut, and lines such as `12_after_13` suit
 * the swapped order. The top coat has no condition and can be put on too early. In `game` later
 * layers cover earlier ones, so red may lie over pink without removing it.
 */
export default toolJobScene({
  id: 30666,
  name: '美甲又翻车了',
  title: '帮女友做美甲',
  levelType: '变美',
  warns: true,
  view: { at: [0, -150], width: 750 },
  sounds: { once_lose: { sound: 'slap' } },
  bubbles: {
    talk1: { at: [-285, 0], who: 'girl', voice: 'girl' },
    talk2: { at: [295, -10], who: 'painter', tail: 'right' },
  },
  lines: {
    start: ['talk1', '指甲油不见了，美甲店也关门了'],
    start2: ['talk2', '我来，我刷过八百面墙'],
    start3: ['talk2', '手也是墙，照着装修来'],
    warn_oil: ['talk2', '灰没扫就浇水，一墙泥'],
    warn_pusher: ['talk2', '墙皮没泡就铲，崩一脸'],
    warn_scissors: ['talk2', '甲醛没除，先别修边'],
    warn_polisher: ['talk2', '毛边没修，越磨越毛'],
    warn_base: ['talk2', '墙没磨，漆挂不住'],
    warn_lamp: ['talk2', '一层漆没刷，你烤空气呀'],
    warn_glue: ['talk2', '底下没有干漆，砖要跑'],
    warn_tips: ['talk2', '瓷砖背后光溜溜，一敲就掉'],
    warn_torch: ['talk2', '砖没贴，你晒水泥呢'],
    warn_paint: ['talk2', '面漆压轴，墙还没弄利索'],
    warn_top: ['talk2', '罩完这层就交房，都齐了吗'],
    '1_after_2': ['talk2', '灰没了，墙太干，得浇透'],
    '2_after_1': ['talk2', '拆完了，墙太干，得浇透'],
    '12_after_13': ['talk2', '照牢了，刮台风都不掉'],
    no_1: ['talk2', '这手灰，能种葱了，先擦擦'],
    no_2: ['talk2', '墙外头还伸着一截旧的'],
    no_3: ['talk1', '干着就弄，你给我铲墙呢'],
    no_4: ['talk2', '死皮没推，等于墙没铲'],
    no_5: ['talk1', '没消毒呢，碰哪哪疼'],
    no_6: ['talk2', '毛边没修，越弄越毛'],
    no_7: ['talk2', '没打磨，漆挂不住'],
    no_8: ['talk2', '底漆没上，后头全白干'],
    no_9: ['talk2', '底漆没干，一碰一个手印'],
    no_10: ['talk1', '没涂胶，贴啥都掉汤里'],
    no_11: ['talk2', '甲片没贴，先贴砖再勾缝'],
    no_12: ['talk1', '没照牢，我一挥手全飞了'],
    no_13: ['talk2', '一根长一根短，先剪齐'],
    no_14: ['talk1', '边上扎手，先磨磨'],
    no_15: ['talk2', '粉没擦，漆里全是疙瘩'],
    no_16: ['talk2', '底色没刷，花画给谁看'],
    no_17: ['talk1', '说好的花呢'],
    not_14: ['talk2', '锉条是收尾的，这才哪到哪'],
    not_15: ['talk2', '这会儿擦了，也是白擦'],
    lose: ['talk1', '你看看我这手，像不像毛坯房'],
    lose2: ['talk2', '像，要不我再给你贴层瓷砖'],
    win: ['talk1', '真好看，那我的粉色指甲油呢'],
    win2: ['talk2', '刷墙了，显白'],
    win3: ['talk2', '一瓶不够，口红也兑进去了'],
  },
  vain: {
    alcohol: ['talk2', '一瓶全倒，整面墙都醉了'],
    cotton: ['talk1', '干的呀，擦完一手毛'],
    card_paint: { brush: ['talk2', '笔不蘸桶，底色上了墙再画'] },
    tips: { glue: ['talk2', '胶抹墙上，抹砖上粘我一手'] },
    lastDrop: ['talk2', '那块没干，别摸，也别问'],
    bottle: ['talk2', '那是我的料，别动'],
    lipstick: ['talk2', '那是我的料，别动'],
    painter: ['talk2', '别管我，我这手是刮腻子的'],
    brought: ['talk1', '往手上使，我脸不用装修'],
  },
  tools: {
    rag: ['rag', '抹布'],
    clippers: ['nailClippers', '指甲刀'],
    oil: ['oilBottle', '软化油'],
    pusher: ['spatula', '小推板'],
    cotton: ['cottonPad', '棉片'],
    alcohol: ['medicineBottle', '酒精'],
    swab: [drawProp('cottonPad', { color: 'sky' }), '酒精棉'],
    scissors: ['icon:scissors', '小剪刀'],
    polisher: ['polisher', '打磨机'],
    file: ['sandpaper', '锉条'],
    base: ['creamJar', '底油'],
    lamp: ['lamp', '烤灯'],
    torch: ['icon:flashlight', '紫光灯'],
    glue: ['glue', '胶水'],
    tips: [SET, '长甲片'],
    paint: ['paintBucket', '红颜料'],
    brush: ['writingBrush', '画笔'],
    top: ['perfume', '亮油'],
  },
  places: { hand: '手上' },
  mixes: { swab: ['cotton', 'alcohol'] },
  last: 19,
  judged: ['win2'],
  page0: {
    after_win2: picture(pinkWall, { stands: [0, -60], size: [760, 820], hidden }),
    girl: figure(girl, LEFT),
    painter: figure(painter, RIGHT),
  },
  steps: [
    { id: 1, takes: 'rag', onto: 'hand', works: 'rub', says: ['talk2', '灰没了，前任的瓷砖都伸出墙外了'] },
    { id: 2, takes: 'clippers', onto: 'hand', works: 'dab', says: ['talk2', '拆完了，就是一手灰'] },
    {
      id: 3,
      takes: 'oil',
      onto: 'hand',
      works: 'pour',
      after: 2,
      ends: 1,
      errorTips: '您的操作已失误，抹布要在软化油之前使用',
      says: ['talk2', '泡透了，墙皮自己都想走'],
    },
    {
      id: 4,
      takes: 'pusher',
      onto: 'hand',
      works: 'rub',
      unless: 3,
      says: [
        ['talk1', '轻点，那是我的手，不是墙皮'],
        ['talk2', '铲干净了，就是有股味'],
      ],
    },
    { id: 5, takes: 'swab', onto: 'hand', works: 'rub', after: 4, says: ['talk2', '一点味没有，墙边起毛刺了'] },
    {
      id: 6,
      takes: 'scissors',
      onto: 'hand',
      works: 'dab',
      unless: [4, 5],
      says: ['talk2', '毛边齐了，墙面还坑坑洼洼'],
    },
    {
      id: 7,
      takes: 'polisher',
      onto: 'hand',
      works: 'rub',
      unless: 6,
      says: ['talk1', '灰飞了一屋，墙都露底了'],
    },
    { id: 8, takes: 'base', onto: 'hand', works: 'dab', unless: 7, says: ['talk2', '底漆上了，谁摸谁一手'] },
    { id: 9, takes: 'lamp', onto: 'hand', works: 'shake', unless: 8, says: ['talk2', '平得能停车，就是没贴砖'] },
    { id: 10, takes: 'glue', onto: 'hand', works: 'dab', unless: 9, says: ['talk2', '胶满铺了，蚊子落上就住下'] },
    {
      id: 11,
      takes: 'tips',
      onto: 'hand',
      unless: 10,
      says: [
        ['talk1', '一下长高了，加盖了一层'],
        ['talk2', '加盖的这层，风一吹直晃'],
      ],
    },
    { id: 12, takes: 'torch', onto: 'hand', works: 'shake', unless: 11, says: ['talk2', '牢了，就是楼盖超高了'] },
    { id: 13, takes: 'clippers', onto: 'hand', works: 'dab', after: 11, says: ['talk2', '违建拆了，边上还扎手'] },
    { id: 14, takes: 'file', onto: 'hand', works: 'rub', after: 13, says: ['talk1', '又是灰，你们装修都这样'] },
    { id: 15, takes: 'swab', onto: 'hand', works: 'rub', after: 14, says: ['talk2', '保洁做完，这墙太素'] },
    { id: 16, takes: 'paint', onto: 'hand', works: 'dab', unless: 15, says: ['talk2', '大红的，喜庆，就差贴墙纸'] },
    { id: 17, takes: 'brush', onto: 'hand', works: 'dab', after: 16, says: ['talk1', '还真是墙纸，就是不反光'] },
    { id: 19, takes: 'top', onto: 'hand', works: 'dab', says: ['talk2', '罩光，保修十年，别洗手就行'] },
  ],
  game: {
    room: picture(backdrop('room')),
    lastDrop: picture(lastDrop, { at: [345, 130] }),
    bottle: picture(emptyBottle, { at: [204, -312], size: 62, angle: 98 }),
    lipstick: picture('icon:lipstick', { at: [206, -368], size: 50, angle: -70 }),
    girl: figure(girl, { at: [-285, -352], scale: 0.65 }),
    sleeve: picture(sleeve, { at: [33, -630], scale: 0.79 }),
    handSk: picture('bigHand', { at: [8, -197], scale: HAND.scale }),
    before_2: picture(nails('#7fc6c0', { long: 44, on: i => dot(8 - i * 3, -6, 13, '#ffd0ad') }), HAND),
    after_7: picture(nails('#f3d9cc'), { ...HAND, hidden }),
    from2to7: picture(nails('#f3d9cc', { on: pits }), { ...HAND, hidden }),
    from4to6: picture(nails('#f3d9cc', { on: () => pits() + hangnails() }), { ...HAND, hidden }),
    from3to5: picture(OIL, { ...HAND, hidden }),
    from5to6: picture(ALCOHOL, { ...HAND, hidden }),
    after_8: picture(nails('#ffdfe9'), { ...HAND, hidden }),
    from10to11: picture(GLUE, { ...HAND, hidden }),
    from11to13: picture(TIPS, { ...HAND, hidden }),
    after_13: picture(nails('#ffc2d4', { long: 26 }), { ...HAND, hidden }),
    from14to15: picture(DUST, { ...HAND, hidden }),
    after_16: picture(nails('#e0263f', { long: 26 }), { ...HAND, hidden }),
    after_17: picture(nails('#e0263f', { long: 26, on: wallpaper }), { ...HAND, hidden }),
    after_19: picture('sparkles', { at: [-45, -37], size: 90, hidden }),
    before_4: picture(cuticles, HAND),
    before_1: picture('stain', { at: [35, -241], size: 150, opacity: 200 }),
    hand: area([290, 370], { at: [18, -225] }),
    painter: figure(painter, { at: [290, -352], scale: 0.6 }),
    while_12: picture(shadowless(shine), { at: [34, -88], hidden }),
    while_7: picture(flying, { at: [10, 50], hidden }),
  },
});
