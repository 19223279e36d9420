// Eight children play vegetables that guard a garden. When at last each stands where he belongs, the canteen's cook comes in.

import { dot } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { type Actor, area, backdrop, component, figure, picture, window } from '../../../workshop/kit/index.ts';
import { changing, type Guest } from '../eventScene/changePlaces.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

/**
 * Lets an object literal say just `hidden`. Here it marks what the window gives later, the signs
 * of the two upgrades and the cook.
 */
const hidden = true;
/**
 * Four columns, 184 apart and even about the middle. A place is 150 wide, which leaves a gap of 34
 * between neighbours.
 */
const COLUMNS = [-276, -92, 92, 276];
/**
 * The rows lie 324 apart. A place is 265 high, so 59 remain between them, and the name at a
 * child's feet needs part of that.
 */
const ROWS = [-176, -500];
/**
 * Counts along the upper row first and then the lower: index 5 gives column 1 and row 1, so [-92,
 * -500]. It is meant for 0 to 7, as 8 would land on the same spot as 4.
 */
const spotOf = (i: number) => [COLUMNS[i % 4]!, ROWS[i < 4 ? 0 : 1]!] as const;

/** The roles, as they are written at everybody's feet. */
const ROLES = ['绿叶', '生瓜蛋子', '太阳女王', '土味少年', '爆米花炮手', '冷面公子', '彩虹小姐', '铜墙铁壁'] as const;

/**
 * Puts a thing in front of the chest, so each child shows his role by what he holds. Size is the
 * only choice; who needs a shift sideways spreads the result and adds dx, as the girl with both
 * corn and potato does.
 */
const holds = (icon: string, size = 130) => ({ icon, at: 'chest', size, dy: 46 }) as const;
/**
 * Serves as the base of the many-coloured mushroom, which adds four dots to this drawing and keeps
 * its box, so the dots use the same coordinates as the mushroom.
 */
const plain = drawProp('icon:brown-mushroom');
/** In all colours. */
const mixed = drawing(
  () =>
    plain.svg() +
    [
      [-24, '#f23d55'],
      [-8, '#ffc83d'],
      [8, '#3fbf7f'],
      [24, '#3f78e0'],
    ]
      .map(([x, c]) => dot(Number(x), -20, 8, String(c)))
      .join(''),
  plain.box,
);
/**
 * Named after the line win2, in which the teacher tells them to run. All eight share it, and the
 * two with an upgrade spread it beside an act of their own.
 */
const flees = { at_win2: { motion: 'scared', mood: 'shocked' } } as const;
/**
 * The order is the rule here: the child at index i becomes move i + 1, plays ROLES[i] and finishes
 * step i + 1. Index 2 is therefore move3 with the sunflower, and moving an entry would part a
 * child from role, tip and step. The third has slots and an act for step 9, the sixth for step 10.
 * The const assertion with `satisfies` checks each entry as an actor and still keeps the exact
 * names of slots and acts.
 */
const KIDS = [
  person('girl', {
    wears: 'hoodie',
    color: 'green',
    hairColor: 'green',
    slots: { yezi: holds('herb', 110) },
    acts: flees,
  }),
  person('boy', { wears: 'casual', color: 'red', slots: { gua: holds('watermelon', 150) }, acts: flees }),
  person('girl', {
    hair: 'bob',
    wears: 'sundress',
    color: 'yellow',
    mood: 'sleepy',
    slots: {
      hua: holds('sunflower'),
      before_9: { icon: 'droplet', at: 'head', size: 80, dx: 84, dy: -10 },
      after_9: { icon: 'crown', at: 'head', hidden },
    },
    acts: { ...flees, at_9: { motion: 'happy', mood: 'joy' } },
  }),
  person('boy', { hair: 'short', wears: 'casual', color: 'blue', slots: { dou: holds('potato') }, acts: flees }),
  person('girl', {
    hair: 'ponytail',
    wears: 'sundress',
    color: 'red',
    slots: { yumi: { ...holds('ear-of-corn'), dx: -34 }, dou: { ...holds('potato', 90), dx: 40 } },
    acts: flees,
  }),
  person('boy', {
    hair: 'slick',
    hairColor: 'black',
    wears: 'casual',
    color: 'white',
    mood: 'worried',
    slots: {
      bingkuai: { icon: 'draw:iceBlock', at: 'chest', size: 130, dy: 40 },
      mogu: holds('mushroom', 84),
      after_10: { icon: 'snowflake', at: 'head', size: 90, hidden },
    },
    acts: { ...flees, at_10: { motion: 'crossArms', mood: 'cold' } },
  }),
  person('girl', {
    hair: 'wavy',
    hairColor: 'pink',
    wears: 'sundress',
    color: 'purple',
    slots: {
      mogu: { icon: mixed, at: 'chest', size: 120, dy: 46 },
      caihong: { icon: 'rainbow', at: 'head', size: 130, dy: 14 },
    },
    acts: flees,
  }),
  person('boy', {
    wears: 'playsuit',
    color: 'grey',
    slots: {
      jia: { icon: 'draw:armour', color: 'grey', at: 'chest', size: 190, dy: 30 },
      kui: { icon: 'military-helmet', at: 'head', size: 150, dy: 30 },
    },
    acts: flees,
  }),
] as const satisfies readonly Actor[];

/**
 * Builds the places and the children from the same index, so that they match. Index 5 makes the
 * spot [-92, -500, 6] and the guest move6 with pair 6; that shared number is what says where a
 * child belongs. ROLES gives both the number of places and the names written on them, so it has to
 * stay as long as KIDS.
 */
const team = changing(
  ROLES.map((_, i) => [...spotOf(i), i + 1] as const),
  Object.fromEntries(
    KIDS.map((who, i): [string, Guest] => [`move${i + 1}`, { who, pair: i + 1, at: i, scale: 0.58 }]),
  ) as {
    /**
     * Object.fromEntries only knows string keys. This type names move1 to move8 again, so the list
     * of numbers has to grow or shrink together with KIDS.
     */
    readonly [N in 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 as `move${N}`]: Guest;
  },
  { size: [150, 265], stands: true, numbered: true, names: ROLES, nameAt: [0, -24] },
);

/**
 * Steps 1 to 8 are the children, while 9 and 10 are extra ones that upgrade two of them. Step 3
 * waits for 9 and step 6 for 10, so those two may stand right and still not be done; wants_3 and
 * wants_6 are their words for it. The way to both leads through the shutters: the hat held outside
 * gives rainHat for move3, and a double tap on the sky gives the snowflake for move6. The tips
 * take their names from ROLES, so a renamed role changes sign and tip together. `data`, places,
 * guests and marks all have to come from the same team.
 */
export default eventScene({
  id: 27300,
  name: '花园守卫队',
  title: '让守卫都站到自己的名牌上',
  set: { doubleTapSeconds: 0.25, swipeReach: 20 },
  levelType: '动脑',
  data: team.data,
  view: { at: [0, -330], width: 740 },
  teller: 'girl',
  messageAt: [0, -604],
  bubbles: {
    talkTeacher: { at: [40, 225], who: 'laoshi', mood: 'scared' },
    talkCook: { at: [245, 225], who: 'after_win', tail: 'right', mood: 'happy' },
  },
  lines: {
    stillHot: ['talkTeacher', '抱冰块那位还在冒汗，嫌不够冷'],
    thirsty: ['talkTeacher', '拿向日葵那位，渴得眼都睁不开'],
    wants_3: ['', '站对了，可我渴，只喝天上的水'],
    wants_6: ['', '站对了，还不够冷，天上有凉快的吗'],
    win: ['talkCook', '菜都到齐了呀，中午吃火锅'],
    win2: ['talkTeacher', '守卫队，快跑'],
  },
  vain: {
    LSlide3: ['talkTeacher', '窗户往左边推，外面下雨呢'],
    hat: ['talkTeacher', '帽子能接水，伸到窗外去'],
    sky: ['talkTeacher', '云上面还有雪，敲两下'],
    rainHat: 'thirsty',
    snowflake: 'stillHot',
    before_9: { move3: ['', '我渴，谁给我接点雨水'] },
    move6: ['', '我冷起来，连火锅都结冰'],
    after_wants_3: { before_9: { else: 'thirsty' } },
    after_wants_6: { before_10: { else: 'stillHot' } },
    else: ['talkTeacher', '看看怀里抱着啥，再看看名牌'],
  },
  steps: [
    { id: 1, tips: `${ROLES[0]}：一身绿色的女生`, says: ['', '别人当红花，我绿得最认真'] },
    { id: 2, tips: `${ROLES[1]}：抱着西瓜的男生`, says: ['', '别拍我的瓜，我俩都还没熟'] },
    {
      id: 3,
      after: 9,
      tips: `${ROLES[2]}：拿着向日葵的女生，需要先|左滑打开窗户，|拖动中间胖子的帽子到窗外获得雨水。|拖动雨水给拿着向日葵的女生升级`,
      says: ['', '叫我陛下，太阳也得排队'],
    },
    { id: 4, tips: `${ROLES[3]}：抱着土豆的蓝衣服男生`, says: ['', '我妈说，我这叫接地气'] },
    { id: 5, tips: `${ROLES[4]}：抱着一个玉米+土豆的红裙女生`, says: ['', '玉米负责打，土豆负责挡，我负责喊'] },
    {
      id: 6,
      after: 10,
      tips: `${ROLES[5]}：抱着冰块蘑菇的白衬衫男生，需要在开窗后|双击窗外的蓝天出现雪花，|拖动雪花给白衬衫男生升级`,
      says: ['', '我不爱说话，嘴冻住了'],
    },
    { id: 7, tips: `${ROLES[6]}：彩色头发抱着彩色蘑菇的女生`, says: ['', '彩虹是自己跟来的，赶不走'] },
    { id: 8, tips: `${ROLES[7]}：穿着铠甲的男生`, says: ['', '谁也别想过去，我也走不动'] },
    { id: 9, extra: true, says: ['', '活过来了，皇冠都长出来了'] },
    { id: 10, extra: true, says: ['', '够冷了，说话都掉冰渣'] },
  ],
  game: {
    room: picture(backdrop('room'), { at: [0, 312], scale: 1.36 }),
    frame: picture('windowFrame', { at: [-215, 225], size: [314, 212] }),
    outside: window(
      [250, 180],
      {
        garden: picture(backdrop('village'), { scale: 0.5, at: [0, -60] }),
        xiayu: picture('rain', { size: [290, 210] }),
        xue: picture('snow', { size: [290, 210], hidden }),
        cloud: picture('cloud', { at: [0, 45], size: 150, has: [component('NodeAnimation', { motion: 'float' })] }),
      },
      { at: [-215, 225] },
    ),
    area3: area([270, 190], { at: [-215, 225], hidden }),
    sky: touched([270, 190], { at: [-215, 225], hidden }),
    LSlide3: touched('shutters', { at: [-215, 225], size: [290, 210] }),
    laoshi: figure(
      person('man', {
        build: 'fat',
        wears: 'casual',
        color: 'teal',
        mood: 'happy',
        slots: { du: { look: 'roundBelly' } },
        acts: { guang: { motion: 'scared', mood: 'shocked' }, at_win2: { motion: 'shout', mood: 'scared' } },
      }),
      {
        at: [20, -60],
        scale: 0.56,
      },
    ),
    after_win: figure(
      person('chef', { mood: 'joy', slots: { guo: { icon: 'draw:pot', at: 'handLeft', size: 150 } } }),
      {
        at: [245, -60],
        scale: 0.6,
        hidden,
      },
    ),
    places: team.places,
    people: team.guests,
    marks: team.marks,
    hat: carried('icon:top-hat', { at: [20, 245], size: 100 }),
    rainHat: carried(
      'icon:top-hat',
      { at: [-275, 170], size: 100, angle: 180, hidden },
      { water: picture('icon:droplet', { at: [0, -50], size: 56, angle: 180 }) },
    ),
    snowflake: carried('icon:snowflake', { at: [-155, 180], size: 90, hidden }),
  },
});
