// A child wants to be born, and the road is full. A kind driver makes his cart faster with
// whatever comes by. They arrive just in time, and the child gets a name that suits the day.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, SHOWS_COUNT, words } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene } from './run.scene.ts';

/**
 * Shorthand for the options below. It marks what appears in the course of the ride, such as the
 * fire or the rats, and the mother and child behind the empty bed.
 */
const hidden = true;
/**
 * One vest for three places: the picture on offer at stage 3, the slot he wears after picking it,
 * and `LIGHT` at the hospital. A change here keeps them alike.
 */
const VEST = { sleeve: 'none', neck: 'strap', color: 'yellow' } as const;
/** As he arrives. */
const LIGHT = { clothes: { wear: 'jeans' }, beixin: { wear: 'top', ...VEST } } as const;
/**
 * The back view drives on the road, and the front view stands in the scenes before and after.
 * `slots` is empty unless given; `si2` passes `LIGHT`, which puts jeans in the slot `clothes` and
 * adds the vest, so he arrives without his hoodie. Stage 3 names the same slot `clothes` when the
 * vest is put on.
 */
const driver = (view: 'front' | 'back', slots = {}) =>
  person('man', {
    view,
    hair: 'spiky',
    wears: 'hoodie',
    color: 'orange',
    mood: 'happy',
    slots,
    acts: { runs: { motion: 'drive' }, at_won_3: { motion: 'laugh', mood: 'joy' } },
  });
/**
 * He is scared by default, which suits the start, the ride and the lost scene, where he is turned
 * left towards the bed. The acts for the won scene lift his mood in two steps, and the laugh
 * belongs to `won_2`, where he names the child.
 */
const father = (view: 'front' | 'left') =>
  person('father', {
    view,
    mood: 'scared',
    acts: {
      runs: { motion: 'push' },
      at_won: { motion: 'idle', mood: 'happy' },
      at_won_2: { motion: 'laugh', mood: 'joy' },
    },
  });
/** Both hands are on the tailboard. */
const pushing = person('father', { view: 'back', acts: { runs: 'drive' } });
/**
 * Before the birth, waiting at the roadside and sitting on the cart. The bump has a colour of its
 * own, which has to match the dress.
 */
const mother = person('mother', {
  wears: 'sundress',
  color: 'pink',
  mood: 'worried',
  slots: { du: { look: 'babyBump', color: 'pink' } },
});
/**
 * After the birth: the same dress without the bump, and arms held to cradle. The child is not part
 * of her but a figure of its own, so wherever she stands a `baby` has to be placed as well.
 */
const happy = person('mother', {
  pose: 'cradle',
  wears: 'sundress',
  color: 'pink',
  mood: 'happy',
  acts: { at_won_3: { motion: 'laugh', mood: 'joy' } },
});
/**
 * Placed by hand into the mother's arms, at the same x and higher up. In the won scene it is 150
 * above her at scale 0.75. In the lost scene she has scale 0.85, so the offset shrinks to 130 and
 * the scale to 0.64, about 0.85 times each. Moving or scaling her means doing the same here.
 */
const baby = person('baby', { pose: 'swaddled', mood: 'happy' });

/**
 * Three discs on one centre, painted from the largest to the smallest so that each leaves a ring
 * of the one below. With radius 62 the wheels at x 40 and x 400 reach from -22 to 462 and down to
 * y 192, which the bounds of `cart` just enclose. A larger wheel needs larger bounds.
 */
const wheel = (x: number) => dot(x, 130, 62, '#5a3d2b') + dot(x, 130, 46, '#c79a68') + dot(x, 130, 14, '#5a3d2b');
/** Seen from the side, where it waits. */
const cart = drawing(
  () =>
    wheel(40) +
    wheel(400) +
    rect(40, 0, 360, 120, '#b5713c', 16) +
    rect(40, 38, 360, 8, '#8d542a') +
    rect(40, 78, 360, 8, '#8d542a'),
  () => ({ x: -24, y: 0, width: 488, height: 194 }),
);
/** From behind, on the road. */
const tailboard = drawing(
  () =>
    [-22, 396].map(x => rect(x, 40, 56, 150, '#43384f', 16) + rect(x + 25, 46, 6, 138, '#6b5f7a')).join('') +
    rect(20, 0, 390, 130, '#b5713c', 14) +
    rect(20, 40, 390, 8, '#8d542a') +
    rect(20, 84, 390, 8, '#8d542a') +
    [56, 374].map(x => dot(x, 66, 13, '#ff5a5f')).join(''),
  () => ({ x: -22, y: 0, width: 474, height: 190 }),
);
/**
 * The backrest, with two seams that divide it into three boards. It shares z 1 with the two
 * passengers, between the steering wheel at z -1 and the tailboard at z 2. The load and whatever
 * lands on the cart follow at z 3.
 */
const bench = drawing(
  () => rect(0, 0, 350, 170, '#9a5f31', 18) + rect(0, 56, 350, 7, '#7d4925') + rect(0, 112, 350, 7, '#7d4925'),
  () => ({ x: 0, y: 0, width: 350, height: 170 }),
);
/**
 * Shared by the picture of the suit and the coat he then wears, as `VEST` is for the other choice
 * of stage 3.
 */
const LEATHERS = { color: 'navy' } as const;

/**
 * The third value of a choice is the speed it adds. From 20, six good picks add 60 and the `third`
 * of stage 7 adds 20, which makes exactly 100, the goal. There is no slack: one poor pick adds 5
 * instead of 10 and ends at 95. At stage 7 both single things add 5, so neither is enough without
 * being combined. Changing one gain means balancing the others or the goal. The speed lines in
 * `looks` also wait for 100.
 */
export default runScene({
  id: 28047,
  sounds: { once_start: { sound: 'car' }, once_1_1: { sound: 'car' } },
  name: '快让路要生了',
  title: '车速从20提到100',
  seconds: 5,
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  voice: 'man',
  speaksAt: [0, -60],
  bubbles: {
    talkBa: { at: [-20, 35], who: ['ba1', 'ba3', 'ba2'] },
    talkSi: { at: [210, 35], who: 'si1', tail: 'right' },
    talkMa: { at: [-200, 35], who: 'ma2' },
    talkHui: { at: [205, 50], who: 'ma3', tail: 'right' },
  },
  lines: {
    open: ['talkBa', '好心人我老婆快生了，快帮帮我'],
    open_2: ['talkSi', '快上车'],
    start: ['talkRun', '让开让开，快点让开', 1.5],
    start_2: ['talkRun', '左右滑我，别撞错东西'],
    nothing: ['talkRun', '方向盘别松，选一个'],
    won: ['talkMa', '谢谢你好心人，幸亏有你我母子才得救'],
    won_2: ['talkBa', '孩子小名，就叫堵堵'],
    won_3: ['talkMa', '他哥叫高架'],
    lost: ['talkBa', '坏了，还是来晚了一步，我老婆孩子全没了'],
    lost_2: ['talkHui', '他爸又走错病房了，咱先回家'],
  },
  runner: figure(driver('back'), { at: [0, 150], scale: 0.85, starts: 'runs' }),
  company: {
    // Both sit with their backs to him.
    pan: picture('steeringWheel', { at: [0, 370], size: 250, z: -1 }),
    kao: picture(bench, { at: [0, 210], z: 1 }),
    ma: figure(mother, { at: [-110, 85], scale: 0.66, z: 1 }),
    before_5_1: figure(father('front'), { at: [110, 85], scale: 0.66, z: 1 }),
    che: picture(tailboard, { at: [0, 100], z: 2 }),
    before_6_1: group({ before_6_2: picture('sack', { stands: [-150, 130], size: 110 }) }, { z: 3 }),
    before_7: group(
      {
        after_6_1: group(
          {
            liang: picture('sack', { stands: [-150, 130], size: 90 }),
            shu1: picture('icon:rat', { at: [-205, 165], size: 80 }),
            shu2: picture('icon:rat', { at: [-100, 160], size: 80 }),
          },
          { hidden },
        ),
      },
      { z: 3 },
    ),
    after_6_2: group(
      { shi: picture('sack', { stands: [-150, 130], size: 130 }), di: picture('drops', { at: [-150, 230], size: 90 }) },
      { hidden, z: 3 },
    ),
    after_4_2: picture('fire', { at: [0, 20], size: 260, hidden, z: 3 }),
    after_5_2: picture('towel', { at: [110, 330], size: 110, hidden, z: 3 }),
    after_7_0: picture('icon:control-knobs', { at: [0, 170], size: 150, hidden, z: 3 }),
    after_7_1: picture('icon:optical-disk', { at: [0, 170], size: 110, hidden, z: 3 }),
    after_7_2: picture('icon:laptop', { at: [0, 170], size: 130, hidden, z: 3 }),
    after_5_1: figure(pushing, { at: [110, -40], scale: 0.7, z: 3, hidden, starts: 'runs' }),
  },
  counts: 'icon:stopwatch',
  from: 20,
  goal: 100,
  unit: 1,
  looks: [{}, { at: 100, has: { jiasu: { icon: 'draw:speedLines', at: 'behind', size: 560 } } }],
  // The tip follows 应该 directly, so it has to start with a verb. For stage 2 this reads
  // 您已操作失误，第2轮应该使用馒头.
  errorTipOf: (step, tip) => `您已操作失误，第${step}轮应该${tip}`,
  calls: '司机',
  stages: [
    {
      tip: '使用金嗓仔',
      hint: '得喊一嗓子，可我腾不出手',
      right: ['金嗓仔', 'icon:candy', 10, '快~点~走~开'],
      wrong: ['扩音器', 'icon:loudspeaker', 5, '双手开车，用不了扩音器'],
    },
    {
      tip: '使用馒头',
      hint: '车不饿，蹬车的饿了',
      right: ['馒头', 'steamedBun', 10, '百公里油耗十个馒头'],
      wrong: ['汽油', 'gasCan', 5, '你见过谁一边开车一边加油的'],
    },
    {
      tip: '使用背心',
      hint: '车太沉，从我身上减点',
      right: ['背心', outfit('top', VEST), 10, '轻装上阵', [{ wear: 'top', ...VEST }, { wear: 'jeans' }], ['clothes']],
      wrong: ['骑士服', outfit('coat', LEATHERS), 5, '这一套衣服得两百斤了', { wear: 'coat', ...LEATHERS }],
    },
    {
      tip: '使用气球',
      hint: '想再轻点，能飘，别冒烟',
      right: [
        '气球',
        'icon:balloon',
        10,
        '车子更加轻了',
        { icon: 'balloon', at: 'behind', size: 200, dx: -130, dy: -210 },
      ],
      wrong: ['火箭', 'icon:rocket', 5, '这玩意把我的车给点着了'],
    },
    {
      tip: '使用运动鞋',
      hint: '车上还坐着个闲人',
      right: ['运动鞋', 'icon:running-shoe', 10, '你坐车上干嘛，给我到后面推车'],
      wrong: ['湿毛巾', 'towel', 5, '这样你可以舒服一点'],
    },
    {
      tip: '使用老鼠',
      hint: '粮食太沉，倒了又可惜',
      right: ['老鼠', 'icon:rat', 10, '快吃吧小老鼠们，吃完了我车子才轻'],
      wrong: ['矿泉水', 'waterBottle', 5, '把我粮食浇湿了，粮食不能吃了，车子还更重了'],
    },
    {
      hint: '没点音乐，开不动',
      right: ['光盘', 'icon:optical-disk', 5, '给我这玩意干嘛'],
      wrong: ['电脑', 'icon:laptop', 5, '给我这玩意干嘛'],
      tip: '拖动电脑与光盘结合使用中控台',
      third: ['中控台', 'icon:control-knobs', 20, '有音乐就来劲了，冲'],
    },
  ],
  road: {
    ...endlessWay(
      ['#b7d3a1', '#8f97ad', '#ffffff'],
      [
        picture('carRear', { stands: [-215, 10], scale: 0.42 }),
        picture('streetLamp', { stands: [366, -126], scale: 0.6 }),
        picture('carRear', { stands: [215, -260], scale: 0.42 }),
        picture('tree', { stands: [-372, -340], scale: 0.6 }),
        picture('carRear', { stands: [-215, -570], scale: 0.42 }),
        picture('sign', { stands: [340, -736], scale: 0.6 }),
      ],
    ),
    scoreLabel: words(
      '',
      { letters: 36, color: '#ffffff', rim: '#4a3558' },
      { at: [0, 408], size: [400, 50], has: SHOWS_COUNT },
    ),
    sky: area([130, 130], { at: [0, 315] }),
    // In his way until he has shouted.
    before_1_2: group({
      che1: picture('carRear', { stands: [91, 60], scale: 0.42 }),
      che2: picture('carRear', { stands: [-91, 140], scale: 0.36 }),
    }),
  },
  before: {
    street1: picture(backdrop('street')),
    che0: picture(cart, { at: [225, -410], size: 300 }),
    ma1: figure(mother, { at: [-260, -480] }),
    ba1: figure(father('front'), { at: [-95, -480] }),
    si1: figure(driver('front'), { at: [90, -490] }),
  },
  won: {
    ward: picture(backdrop('hospital')),
    ma2: figure(happy, { at: [-200, -480] }),
    ba2: figure(father('front'), { at: [0, -480] }),
    hai: figure(baby, { at: [-200, -330], scale: 0.75 }),
    si2: figure(driver('front', LIGHT), { at: [215, -480] }),
  },
  // He stands before an empty bed. Behind him she and the child are on their way home.
  lost: {
    ward3: picture(backdrop('hospital')),
    chuang: picture('bed', { stands: [-200, -420], scale: 1 }),
    ba3: figure(father('left'), { at: [-10, -500] }),
    after_lost_2: group(
      {
        ma3: figure(happy, { at: [190, -450], scale: 0.85 }),
        hai3: figure(baby, { at: [190, -320], scale: 0.64 }),
      },
      { hidden },
    ),
  },
});
