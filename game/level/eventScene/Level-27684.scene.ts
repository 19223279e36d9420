// At six in the morning the emperor calls the roll, and his whole court is there: it is dummies. One after the other slips into
// his place. Then it turns out who sits on the throne.

import { dot, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, counter, figure, group, picture, standee } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

/**
 * The order of this list carries the level: index i gives the place in the hall and, counted from
 * 1, the number in before_1 to before_10 and after_1 to after_10. The turns further down run
 * through the colours in the same order, so red is turn 1 and brown turn 10. A colour moved here
 * has to move there as well, or a lady would appear in somebody else's place.
 */
const COLOURS = ['red', 'orange', 'yellow', 'green', 'sky', 'navy', 'purple', 'pink', 'white', 'brown'] as const;
/**
 * Taken from the list itself, so that a colour added or dropped above also changes what lady,
 * dummy and spots accept.
 */
type Colour = (typeof COLOURS)[number];
/**
 * Two rows of five, with columns 150 apart from -300 to 300. The remainder picks the column and i
 * < 5 the row: pink is index 7, so 7 % 5 = 2 gives x = 0, and y is -272, in the front row. The
 * point is where the feet go; what belongs higher up on a body adds its own offset to it.
 */
const placeOf = (i: number) => [-300 + (i % 5) * 150, i < 5 ? -30 : -272] as const;
/**
 * One scale for the dummies and for the ladies who replace them, so that a swap doesn't change the
 * size. The ladies who are still arriving are a little larger, at 0.46.
 */
const HEIGHT = 0.42;

/**
 * The options are spread after the colour, so a mood given by the caller is added and a colour
 * given there would win.
 */
const lady = (color: Colour, options: object = {}) => person('consort', { color, ...options });
/**
 * No hair, pale skin and a blank face set a dummy apart from the lady in the same robe. Black is
 * allowed besides the ten colours because the purple place starts with a black dummy, before_17,
 * standing at the very point where the purple one stands.
 */
const dummy = (color: Colour | 'black') =>
  standee(person('consort', { color, hair: 'none', skin: 'pale', mood: 'neutral' }), HEIGHT);
/** Nobody has had time to dress: only what she says tells which dummy is hers. */
const comes = (hair: 'tangled' | 'long' | 'bun' | 'curly' | 'bob' | 'messy') =>
  carried(
    undefined,
    { at: [0, -520], size: [130, 250], hidden: true },
    {
      lady: figure(person('consort', { wears: 'pyjamas', color: 'white', hair, mood: 'scared' }), {
        at: [0, -130],
        scale: 0.46,
      }),
    },
  );

/** The dummy that crouches until it is pulled up. */
const LAZY = 8;
/** She hasn't slept. */
const TIRED = 7;
/**
 * She shares place 8 with an upright white dummy. Both sit in the group before_9 under the names
 * before_19 and after_19, after the test that pulls her up, and the upright one starts hidden.
 */
const lazy = standee(person('consort', { color: 'white', hair: 'none', skin: 'pale', pose: 'crouch' }), HEIGHT);
/**
 * Every colour yields two entries, the dummy as before_ and the lady as after_, at the same point
 * and scale, with the lady hidden at first. flatMap lays the pairs out in one flat list of twenty,
 * which fromEntries needs. Index 8 becomes before_9, a group of two dummies instead of one; index
 * 7 becomes after_8, the lady with the sleepy face. The speech bubbles look the ladies up by these
 * after_ names, so the numbering has to stay in step with them.
 */
const places = Object.fromEntries(
  COLOURS.flatMap((color, i) => [
    [
      `before_${i + 1}`,
      i === LAZY
        ? group({
            before_19: picture(lazy, { stands: placeOf(i) }),
            after_19: picture(dummy(color), { stands: placeOf(i), hidden: true }),
          })
        : picture(dummy(color), { stands: placeOf(i) }),
    ],
    [
      `after_${i + 1}`,
      figure(lady(color, { mood: i === TIRED ? 'sleepy' : 'happy' }), {
        at: placeOf(i),
        scale: HEIGHT,
        hidden: true,
      }),
    ],
  ]),
);
/**
 * The areas are keyed by plain colour, the same words that the turns use in `to` and the level
 * class lists as its places. Feet are at placeOf, so the area is raised by 105, about half its
 * height of 220: red stands at (-300, -30) and its area is at (-300, 75). The cast gives back the
 * ten key names, which Object.fromEntries widens to any string.
 */
const spots = Object.fromEntries(
  COLOURS.map((color, i) => [color, touched([130, 220], { at: [placeOf(i)[0], placeOf(i)[1] + 105] })]),
) as { readonly [C in Colour]: ReturnType<typeof touched> };
/**
 * Both hats come from one drawing and are put at the same point and size, green as hatBox and red
 * as the hidden after_14. When one takes over from the other, nothing but the colour changes.
 */
const hat = (colour: '#3fae6a' | '#e8394f') =>
  drawing(() => dot(0, -12, 32, colour) + rect(-46, 4, 92, 14, colour, 7) + oval(0, 4, 34, 5, '#ffffff55'));
/**
 * The fill is none, so the yellow dummy stays visible inside. The second function gives the
 * bounds, which must take in the stroke: it is 14 wide and reaches 7 beyond the rectangle, from
 * -73 to 73 across, and the bounds run from -74 to 74. Tighter bounds would cut into the wood.
 */
const frame = drawing(
  () => rect(-66, -244, 132, 256, 'none', 8, 'stroke="#8a5c2a" stroke-width="14"'),
  () => ({ x: -74, y: -252, width: 148, height: 272 }),
);
/** The back row stands on it. */
const dais = drawing(
  () => rect(-400, 0, 800, 22, '#eebf6c') + rect(-400, 22, 800, 204, '#c9655a') + rect(-400, 22, 800, 8, '#00000022'),
);
/** A place beside one of the ladies. */
const on = (i: number, dx: number, dy: number) => [placeOf(i)[0] + dx, placeOf(i)[1] + dy] as const;

/** Where a lady has something to say once she stands there. */
const above = (i: number) =>
  ({ at: [placeOf(i)[0], placeOf(i)[1] + 190], voice: 'woman', who: `after_${i + 1}` }) as const;

/**
 * inTurn gets three lists: the ten turns, the extra lines and the seven tests. A test's id is its
 * turn's number plus ten, so green, turn 4, has test 14; the level class repeats these ids in its
 * boxes. A done line replaces a lady's complaint once her dummy is ready. There is none for turns
 * 5 and 6, where the class falls back to the usual question. The ladies speak through the bubbles
 * above(0) to above(8); the tenth turn ends with the emperor instead, so brown has no bubble of
 * its own.
 */
export default eventScene({
  id: 27684,
  name: '后宫点名啦',
  title: '让10位娘娘顶替假人',
  set: { doubleTapSeconds: 0.8 },
  TimerNum: 180,
  loses: {},
  closes: '10',
  levelType: '动脑',
  view: { at: [0, 80], width: 740 },
  bubbles: {
    who: { at: [4, -377], who: 'lady' },
    red_talk: above(0),
    orange_talk: above(1),
    yellow_talk: above(2),
    green_talk: above(3),
    sky_talk: above(4),
    navy_talk: above(5),
    purple_talk: above(6),
    pink_talk: above(7),
    white_talk: above(8),
    eunuch: { at: [-230, -400], who: 'eunuchSk' },
    real: { at: [190, -320], who: 'emperorSk', tail: 'right' },
  },
  messageAt: [0, 335],
  ...inTurn(
    [
      {
        to: 'red',
        asks: ['who', '睡衣都没换，我那身像糖葫芦'],
        tips: '拖动娘娘到红衣假人',
        says: ['red_talk', '假人比我站得直'],
      },
      {
        to: 'orange',
        asks: ['who', '早饭没吃，我那身能榨果汁'],
        tips: '拖动娘娘到橙衣假人',
        says: ['orange_talk', '肚子叫了，不是我'],
      },
      {
        to: 'yellow',
        asks: ['who', '我跟皇上撞色，被框起来反省了'],
        tips: '拖动娘娘到相框里',
        says: ['yellow_talk', '框着也好，歪了没人看见'],
      },
      {
        to: 'green',
        test: 14,
        asks: ['who', '帽子也是绿的，我那身像根葱'],
        tips: '点击绿衣假人的帽子，|拖动娘娘到绿衣假人',
        says: ['green_talk', '不像葱了，像倒着的萝卜'],
      },
      {
        to: 'sky',
        test: 15,
        asks: ['who', '我那身像晴天，手里天天拿花'],
        tips: '拖动花到蓝衣假人，再|拖动娘娘到蓝衣假人',
        says: ['sky_talk', '花是塑料的，人是真的'],
      },
      {
        to: 'navy',
        test: 16,
        asks: ['who', '我那身像深海，怀里天天有个暖的'],
        tips: '拖动宝座上的猫到深蓝衣假人，再|拖动娘娘到深蓝衣假人',
        says: ['navy_talk', '猫比我先到的'],
      },
      {
        to: 'purple',
        test: 17,
        asks: ['who', '谁给它套了件黑的，我那身红掺蓝'],
        tips: '双击黑衣假人，再|拖动娘娘到黑衣假人',
        says: ['purple_talk', '我也是刚换的'],
      },
      {
        to: 'pink',
        test: 18,
        asks: ['who', '红袍洗掉色了，修仙的家伙也没了'],
        tips: '拖动拂尘到粉衣假人，再|拖动娘娘到粉衣假人',
        says: ['pink_talk', '修仙修了一夜，困'],
      },
      {
        to: 'white',
        test: 19,
        asks: ['who', '我的假人咋蹲着，偷懒呢'],
        tips: '上滑蹲着的白衣假人，再|拖动娘娘到白衣假人',
        says: ['white_talk', '它蹲累了，换我站会儿'],
      },
      {
        to: 'brown',
        test: 20,
        asks: ['who', '我早上起不来，有个替我喊到的'],
        tips: '拖动鸟到棕衣假人，再|拖动娘娘到棕衣假人',
        says: ['real', '朕刚买完煎饼，点到谁了'],
      },
    ],
    {
      ...(Object.fromEntries(
        COLOURS.map(color => [`miss_${color}`, ['eunuch', '名册上，她不是这个色']]),
      ) as unknown as { readonly miss_red: readonly ['eunuch', string] }),
      done4: ['who', '我穿绿的，假人戴红帽子，真精神'],
      done7: ['who', '我穿紫的，假人也换好了'],
      done8: ['who', '我穿粉的，假人拿着法器，比我像神仙'],
      done9: ['who', '我穿白的，它站得比我直'],
      done10: ['who', '我穿棕的，鸟比我先到'],
      not_4: ['who', '先给帽子换个色'],
      not_5: ['who', '假人手里没花，我不换'],
      not_6: ['who', '猫蹲皇上手边呢，他也不吭声'],
      not_7: ['who', '先给它换成紫的'],
      not_8: ['who', '谁拿我法器去掸帘子了'],
      not_9: ['who', '它蹲着，我怎么站'],
      not_10: ['who', '替我喊到的，还关着呢'],
    },
    [
      { id: 14, tips: '点击绿衣假人的帽子', says: ['', '绿的变红的，喜庆多了'] },
      { id: 15, tips: '拖动花到蓝衣假人', says: ['', '假人闻了闻，没反应'] },
      { id: 16, tips: '拖动猫到深蓝衣假人', says: ['', '猫抱走了，皇上眼都没眨'] },
      { id: 17, tips: '双击黑衣假人', says: ['', '假人换衣服，比真人快'] },
      { id: 18, tips: '拖动拂尘到粉衣假人', says: ['', '假人一下子有仙气了'] },
      { id: 19, tips: '上滑蹲着的假人', says: ['', '站直了，膝盖还响了一下'] },
      { id: 20, tips: '拖动鸟到棕衣假人', says: ['', '鸟说，到'] },
    ],
  ),
  vain: {
    before_17: {
      purple: {
        catBox: ['eunuch', '这位穿的是黑的，不是深蓝'],
        brought: ['eunuch', '她外头那件黑的，先换下来'],
      },
    },
  },
  game: {
    palace: picture(backdrop('palace')),
    longyi: picture('throne', { stands: [0, 40], size: 330 }),
    throne: picture(standee(person('emperor', { pose: 'sit', skin: 'pale', mood: 'neutral' }), 0.42), {
      stands: [0, 150],
    }),
    old_10: picture('birdcage', { at: [190, -575], size: 130 }),
    dais: picture(dais, { at: [0, -26], anchor: [0.5, 1] }),
    places: group(places),
    after_15: picture('icon:hibiscus', { at: on(4, -40, 90), size: 50, hidden: true }),
    after_16: picture('cat', { at: on(5, 8, 104), size: 70, hidden: true }),
    after_14: picture(hat('#e8394f'), { at: on(3, 0, 230), size: 100, hidden: true }),
    frame: picture(frame, { stands: on(2, 0, -12) }),
    before_17: picture(dummy('black'), { stands: placeOf(6) }),
    after_18: picture('whisk', { at: on(7, 44, 90), size: 90, hidden: true }),
    after_20: picture('icon:parrot', { at: on(9, 34, 140), size: 54, hidden: true }),
    ...spots,
    hatBox: touched(hat('#3fae6a'), { at: on(3, 0, 230), size: 100 }),
    robeBox: touched([120, 210], { at: on(6, 0, 105) }),
    poseBox: touched([130, 180], { at: on(8, 0, 90) }),
    curtain: picture('curtains', { stands: [320, -665], size: [110, 210] }),
    flowerBox: carried('icon:hibiscus', { at: [-310, -560], size: 90 }),
    catBox: carried('cat', { at: [-92, 232], size: 100 }),
    whiskBox: carried('whisk', { at: [320, -560], size: 100 }),
    birdBox: carried('icon:parrot', { at: [190, -590], size: 70 }),
    progressText: counter([196, 418]),
    eunuchSk: figure(person('eunuch', { mood: 'smug' }), { at: [-200, -670], scale: 0.46 }),
    new_10: group(
      {
        emperorSk: figure(
          person('emperor', { mood: 'happy', slots: { cake: { icon: 'flatbread', at: 'handLeft', size: 90 } } }),
          { at: [170, -670], scale: 0.6 },
        ),
      },
      { hidden: true },
    ),
    come1: comes('tangled'),
    come2: comes('long'),
    come3: comes('messy'),
    come4: comes('curly'),
    come5: comes('tangled'),
    come6: comes('bun'),
    come7: comes('messy'),
    come8: comes('long'),
    come9: comes('tangled'),
    come10: comes('bob'),
  },
});
