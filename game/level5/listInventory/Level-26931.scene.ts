// A ghost scratches at the windows of a house, floor by floor, and has her nails done after the eighteenth. The salon is on
// the nineteenth, as a sign there says, and one pays afterwards. No lamp does her good, so the moon has to help, and what has worn
// her nails down files them.
// Nineteen steps. The clippers are wanted twice, and so is the cotton, dipped anew each time.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, figure, group, picture, shadowless, window } from '../../../workshop/kit/index.ts';
import { ALCOHOL, GLUE, nails, OIL, onEach, SET } from './nails.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Lets an entry write plain `hidden` beside its place. In this scene the entries named after_,
 * from and while_ that show up during play carry it, and the before_ ones do not, because they are
 * there from the start. So after_2, the trimmed nails, begins hidden while before_2, the ragged
 * ones, begins in view.
 */
const hidden = true;
/**
 * One place for the hand and for the nail layers laid over it. They line up because they share
 * these numbers, so a layer with its own values would slip off the fingers. The drop area, the
 * four patches of dry skin, the powder, the moonbeam and the dust have coordinates of their own
 * and must be moved by hand if this changes.
 */
const HAND = { stands: [143, -310], scale: 0.86 } as const;
/**
 * The even false nails, shown once step 13 has trimmed them. Before that, after_11 shows the same
 * pink with five different lengths, 60, 88, 40, 96 and 52, so the second use of the clippers has
 * something to put right. The red nails use the same length of 60, so the paint follows the shape
 * left by the clippers.
 */
const TIPS = nails('#ffb3c9', { long: 60 });
/**
 * A lit window as markup, 26 wide and 30 high, reaching from -62 to -32. The bars cross at its
 * middle: x is 0, and y is -62 plus half of 30, which is -47. It is a function because the `on`
 * option of `nails` is given one, while `onEach` is given the finished string and so calls it
 * first.
 */
const pane = () =>
  rect(-13, -62, 26, 30, '#ffe08a', 3) + line('0,-62 0,-32', '#7a2140', 4) + line('-13,-47 13,-47', '#7a2140', 4);
/** Red, with a little window on each. */
const PAINTED = nails('#f2304f', { long: 60, on: pane });
/**
 * The windows without any nails under them, laid over the plain red ones when step 17 is done.
 * PAINTED holds red and windows in one picture for the hand outside at the end. Both draw from the
 * same `pane`, so a change there reaches the game and the ending alike, but the red and the length
 * of 60 are written out twice and must be kept equal.
 */
const PANES = onEach(pane());
/**
 * Three slanting strokes on each nail, joined into one string because `onEach` is handed markup
 * and not a list. They belong to from2to7: the first trim brings them to light and the polisher
 * takes them away. That is the reason step 7 stands before the base coat in step 8, and the spoken
 * hints about a pitted nail refer to these strokes.
 */
const PITS = onEach(['-13,-20 0,-15', '3,-3 15,-8', '-14,8 -3,13'].map(dent => line(dent, '#b9a3c9', 6)).join(''));
/**
 * One stroke on each side of the nail, starting at x -24 and 24 and running outwards to -38 and
 * 38. They share their colour with the outline of the dry skin, since they are what is left when
 * the pusher has removed it: before_4 ends and from4to6 begins with the same step. The scissors
 * end them at step 6.
 */
const HANGNAILS = onEach(line('-24,16 -38,0', '#a98592', 6) + line('24,20 38,6', '#a98592', 6));
/** Dry skin below a nail. */
const SKIN = drawing(() =>
  shape(
    '-24,2,0 -16,-13,0 -8,-2,0 0,-15,0 8,-2,0 16,-13,0 24,2,0 0,12',
    '#f0d2b8',
    'stroke="#a98592" stroke-width="3"',
  ),
);
/** What a file leaves on the fingers. */
const POWDER = drawing(() =>
  [-88, -62, -40, -14, 10, 34, 58, 84]
    .map((x, i) => dot(x, [0, 22, -8, 30, 6, 26, -4, -34][i]!, 9 + (i % 3) * 4, '#f0a070', 'opacity=".9"'))
    .join(''),
);
/** From the moon to the nails. */
const BEAM = drawing(() => shape('-215,-80,0 -225,-66,0 35,80,0 215,30,0', '#fff3b8', 'opacity=".4"'));

/**
 * The same figure is placed on the opening page and in the game, so a change of look or mood shows
 * in both. She nods happily through a step, with two exceptions: at 6 the scissors come near her
 * fingers, and at 9 the lamp is lit, which she says would scatter her. The numbers are step ids
 * from the table below and must change with them.
 */
const customer = person('ghost', {
  wears: 'cardigan',
  color: 'purple',
  mood: 'sad',
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    while_6: { motion: 'still', mood: 'scared' },
    while_9: { motion: 'still', mood: 'scared' },
    at_17: { motion: 'still', mood: 'joy' },
    at_lose: { motion: 'still', mood: 'angry' },
  },
});
/**
 * The customer again, seen through the window after the win. Robe of the joke is that she is
 * recognised, so cardigan and colour have to stay the same as the customer's. She has no acts and
 * keeps one mood throughout, and the `ghost` bubble speaks for her by this name.
 */
const scratcher = person('ghost', { wears: 'cardigan', color: 'purple', mood: 'happy' });
/**
 * She belongs to the ending alone and speaks through the bubble called `wakes`. Her moods follow
 * the lines: shocked at the knocking, worried at win3, when the banknote is shown and she says she
 * cannot spend it, and shocked again at win4, when the ghost tells her to keep it for later.
 */
const stylist = person('woman', {
  wears: 'apron',
  hair: 'long',
  mood: 'shocked',
  acts: { at_win3: { motion: 'still', mood: 'worried' }, at_win4: { motion: 'still', mood: 'shocked' } },
});
/** Where the salon is. */
const floor = picture(
  drawing(
    () =>
      rect(0, 0, 124, 54, '#ffe08a', 10) +
      rect(5, 5, 114, 44, '#4a3558', 7) +
      written('19楼', 16, 10, 92, 34, '#ffe08a'),
  ),
  { at: [-42, 314] },
);

/** It shines on the mirror. */
const moonlit = picture(
  drawing(
    () => dot(0, 0, 50, '#4a3558') + dot(0, 0, 42, '#2b3a78') + dot(0, 0, 27, '#fff3b8') + dot(9, -7, 6, '#ecd98e'),
  ),
  { at: [-166, 314] },
);

/** Nobody reads it before it is too late. */
const terms = picture(
  drawing(() => rect(0, 0, 150, 54, '#fff4de', 10) + written('先做后付', 12, 10, 126, 34, '#4a3558')),
  { at: [110, 314] },
);
/** What ghosts pay with. */
const NOTE = drawing(
  () =>
    rect(0, 0, 216, 112, '#4f9a6a', 8) +
    rect(7, 7, 202, 98, '#e6f3d6', 5) +
    written('地府银行', 20, 14, 176, 34, '#2f6b45') +
    written('一百亿', 20, 52, 176, 44, '#d8343f'),
  () => ({ x: 0, y: 0, width: 216, height: 112 }),
);

/**
 * Step ids tie the table together: `no_5`, `from5to6`, `unless: [4, 5]` and `last` all refer to
 * them, so renumbering a step means changing each of these. Rag and clippers may come in either
 * order, as neither names the other. Oil is the turning point: it needs step 2 and ends step 1, so
 * clippers, then oil with the dust still on loses the level. The swab is no step but a mix of
 * cotton and alcohol, made once for step 5 and again for step 15. Ids run from 1 to 17, then 19,
 * which `last` must match.
 */
export default toolJobScene({
  id: 26931,
  name: '帮女孩美甲',
  title: '帮女孩美甲',
  levelType: '变美',
  warns: true,
  view: { at: [0, 20], width: 740 },
  sounds: { once_lose: { sound: 'scratch' } },
  bubbles: {
    talk1: { at: [-215, 80], who: 'customer', tail: 'right' },
    ghost: { at: [215, 160], who: 'scratcher', tail: 'right' },
    wakes: { at: [-110, 110], who: 'stylist' },
  },
  lines: {
    start: ['talk1', '我从一楼挠起，刚挠完十八楼'],
    start2: ['talk1', '指甲全挠秃了，挠着都没声'],
    start3: ['talk1', '做好点，我回头还来'],
    warn_oil: ['talk1', '灰还没擦，一和就成泥了'],
    warn_pusher: ['talk1', '还硬着就推，诡也怕疼的'],
    warn_scissors: ['talk1', '这手摸过多少窗户，先弄干净'],
    warn_polisher: ['talk1', '有毛刺，一磨就勾线'],
    warn_base: ['talk1', '甲面坑坑洼洼，打底白打'],
    warn_lamp: ['talk1', '照啥呀，又没湿的'],
    warn_mirror: ['talk1', '照啥呀，里面又没有我'],
    warn_glue: ['talk1', '底下没干的，粘啥都得滑'],
    warn_tips: ['talk1', '光放上去呀，一挠就掉'],
    warn_paint: ['talk1', '颜色最后挑，还没弄利索'],
    warn_brush: ['talk1', '没底色，画了也白画'],
    warn_top: ['talk1', '这个一抹我就上班，都好了吗'],
    '1_after_2': ['talk1', '灰没了，边上的皮跟我一样僵'],
    '2_after_1': ['talk1', '剪齐了，边上的皮跟我一样僵'],
    no_1: ['talk1', '先擦擦灰，刚爬完十八楼'],
    ends_3: ['talk1', '灰和油和成泥了，擦不掉了'],
    no_4: ['talk1', '死皮还赖在那儿呢'],
    no_8: ['talk1', '光秃秃的，总得打个底'],
    no_11: ['talk1', '就这点长度，还挠啥玻璃'],
    no_2: ['talk1', '指甲长短不齐，先剪剪'],
    no_3: ['talk1', '没泡软就动手，气得我魂都出来了'],
    no_5: ['talk1', '还没消毒呢，我可爱干净了'],
    no_6: ['talk1', '手边还有毛刺，剪掉'],
    no_9: ['talk1', '底油还黏着，照干它'],
    no_12: ['talk1', '胶还没照干，一挠就飞'],
    no_13: ['talk1', '一根长一根短，先剪齐'],
    no_14: ['talk1', '边上还扎手呢'],
    no_15: ['talk1', '满手粉末，先擦干净'],
    no_16: ['talk1', '颜色还没上呢，我要大红的'],
    no_17: ['talk1', '画都没画，亮给谁看'],
    no_7: ['talk1', '甲面还坑坑洼洼的'],
    no_10: ['talk1', '没涂胶水，一挠就掉'],
    lose: ['talk1', '你这手艺，诡见了都摇头'],
    win: ['wakes', '谁呀，都打烊了还挠窗户'],
    win2: ['ghost', '姐，刚才忘给钱了'],
    win3: ['wakes', '一百亿，可我花不了呀'],
    win4: ['ghost', '存着，早晚用得上'],
  },
  vain: {
    alcohol: ['talk1', '别直接倒，倒棉片上'],
    cotton: ['talk1', '干的呀，先拿它去碰碰酒精'],
    paint: { brush: ['talk1', '大红的整桶倒，笔留着画花'] },
    after_11: { moonlit: { mirror: ['talk1', '月亮接着了，往我手上照'] } },
    else: ['talk1', '我都不急，你急啥'],
    brought: ['talk1', '这个先放放，我不赶时间'],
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
    brick: ['icon:brick', '砖头'],
    base: ['creamJar', '底油'],
    lamp: ['lamp', '烤灯'],
    mirror: ['icon:mirror', '镜子'],
    glue: ['glue', '胶水'],
    tips: [SET, '长甲片'],
    paint: ['paintBucket', '红颜料'],
    brush: ['writingBrush', '画笔'],
    top: ['perfume', '亮油'],
  },
  places: { hand: '手上' },
  mixes: { swab: ['cotton', 'alcohol'] },
  last: 19,
  judged: ['win'],
  page0: {
    customer: figure(customer, { at: [0, -620], scale: 1.6 }),
    after_win: group(
      {
        room: picture(backdrop('shop', 'night')),
        plain: picture(
          drawing(() => rect(0, 0, 330, 420, '#6e70a2')),
          { at: [176, 180] },
        ),
        floorThere: floor,
        termsThere: terms,
        window: picture(drawProp('window', { night: 1 }), { at: [190, 110], size: 330 }),
        outside: window(
          [276, 268],
          {
            scratcher: figure(scratcher, { at: [-60, -330], scale: 0.9 }),
            herHand: group(
              { palm: picture(drawProp('bigHand', { color: '#dfe8ff' })), red: picture(PAINTED) },
              { at: [76, -96], scale: 0.26 },
            ),
          },
          { at: [190, 118] },
        ),
        bars: picture(
          drawing(() => rect(-138, -5, 276, 10, '#f4f1fb') + rect(-5, -134, 10, 268, '#f4f1fb')),
          { at: [190, 118] },
        ),
        stylist: figure(stylist, { at: [-150, -620], scale: 1.4 }),
        after_win3: picture(NOTE, { at: [40, -385], scale: 1.3, angle: -6, hidden }),
        shine: group({ dots: picture('sparkles', { at: [290, 200], size: 80 }) }),
      },
      { hidden },
    ),
  },
  steps: [
    { id: 1, takes: 'rag', onto: 'hand', works: 'rub', says: ['talk1', '窗台灰，不是我的，真的'] },
    { id: 2, takes: 'clippers', onto: 'hand', works: 'dab', says: ['talk1', '剪齐了，手上的灰还在掉'] },
    {
      id: 3,
      takes: 'oil',
      onto: 'hand',
      works: 'pour',
      after: 2,
      ends: 1,
      errorTips: '您的操作已失误，抹布要在软化油之前使用',
      says: ['talk1', '软了软了，一碰它就想走'],
    },
    { id: 4, takes: 'pusher', onto: 'hand', works: 'rub', unless: [3], says: ['talk1', '死皮走了，十八层的细菌还在'] },
    {
      id: 5,
      takes: 'swab',
      onto: 'hand',
      works: 'rub',
      after: 4,
      says: ['talk1', '比我还凉，可毛刺勾我袖子'],
    },
    {
      id: 6,
      takes: 'scissors',
      onto: 'hand',
      works: 'dab',
      unless: [4, 5],
      says: ['talk1', '毛刺没了，甲面坑得像老墙'],
    },
    {
      id: 7,
      takes: 'polisher',
      onto: 'hand',
      works: 'rub',
      unless: [6],
      says: ['talk1', '这声音像我上班，磨得光秃秃的'],
    },
    { id: 8, takes: 'base', onto: 'hand', works: 'dab', unless: [7], says: ['talk1', '黏黏的，一挠准粘人家窗上'] },
    {
      id: 9,
      takes: 'lamp',
      onto: 'hand',
      works: 'shake',
      unless: [8],
      says: [
        ['talk1', '调暗点，我见光会散'],
        ['talk1', '干了，就这点长，够不着窗'],
      ],
    },
    { id: 10, takes: 'glue', onto: 'hand', works: 'dab', unless: [9], says: ['talk1', '多涂点，上次掉人家汤里了'] },
    {
      id: 11,
      takes: 'tips',
      onto: 'hand',
      unless: [10],
      says: [
        ['talk1', '三楼都能挠到，可胶还没干'],
        ['talk1', '别拿灯了，再烤我就透明了'],
      ],
    },
    {
      id: 12,
      takes: 'mirror',
      onto: 'hand',
      works: 'shake',
      unless: [11],
      says: ['talk1', '月亮照着真舒服，你瞧瞧齐不齐'],
    },
    {
      id: 13,
      takes: 'clippers',
      onto: 'hand',
      works: 'dab',
      after: 11,
      says: ['talk1', '边上扎手，挠墙那会儿可不扎'],
    },
    { id: 14, takes: 'brick', onto: 'hand', works: 'rub', after: 13, says: ['talk1', '这块墙我挠过，一手的灰'] },
    { id: 15, takes: 'swab', onto: 'hand', works: 'rub', after: 14, says: ['talk1', '干净了，夜里太素，没人看我'] },
    { id: 16, takes: 'paint', onto: 'hand', works: 'dab', unless: [15], says: ['talk1', '精神，可看不出我干哪行'] },
    { id: 17, takes: 'brush', onto: 'hand', works: 'dab', unless: [16], says: ['talk1', '小窗户，可惜不反光'] },
    { id: 19, takes: 'top', onto: 'hand', works: 'dab', says: ['talk1', '闪闪的，我接着往上挠了'] },
  ],
  game: {
    shop: picture(backdrop('shop', 'night')),
    floor,
    terms,
    moonlit,
    customer: figure(customer, { at: [-215, -992], scale: 2.1 }),
    before_lose: group({
      handSk: picture(shadowless(drawProp('bigHand', { color: '#dfe8ff' })), HAND),
      before_2: picture(nails('#cbbfd6', { on: () => line('-20,-34 -8,-18 2,-36 12,-16 22,-34', '#dfe8ff', 9) }), HAND),
      after_2: picture(nails('#e9dcf0'), { ...HAND, hidden }),
      from2to7: picture(PITS, { ...HAND, hidden }),
      from4to6: picture(HANGNAILS, { ...HAND, hidden }),
      from3to5: picture(OIL, { ...HAND, hidden }),
      from5to6: picture(ALCOHOL, { ...HAND, hidden }),
      after_8: picture(nails('#ffdfe9'), { ...HAND, hidden }),
      from10to11: picture(GLUE, { ...HAND, hidden }),
      before_13: group({ after_11: picture(nails('#ffb3c9', { long: [60, 88, 40, 96, 52] }), { ...HAND, hidden }) }),
      after_13: picture(TIPS, { ...HAND, hidden }),
      after_16: picture(nails('#f2304f', { long: 60 }), { ...HAND, hidden }),
      after_17: picture(PANES, { ...HAND, hidden }),
      while_9: picture(drawProp('lamp', { on: 1 }), { at: [300, 227], size: 110, hidden }),
      while_12: picture(BEAM, { at: [80, 220], hidden }),
      from14to15: picture(POWDER, { at: [190, 110], hidden }),
      after_19: picture('sparkles', { at: [110, 130], size: 330, hidden }),
      before_4: group({
        skin1: picture(SKIN, { at: [74, 108] }),
        skin2: picture(SKIN, { at: [146, 134] }),
        skin3: picture(SKIN, { at: [216, 116] }),
        skin4: picture(SKIN, { at: [290, 36] }),
      }),
      before_1: picture('dust', { at: [130, -60], size: 330, opacity: 230 }),
    }),
    hand: area([420, 560], { at: [110, -80] }),
    after_lose: picture(drawProp('scratches', { color: 'red' }), { at: [120, -60], size: 400, hidden }),
  },
});
