// No guest has come to the moon for three thousand years, so its lady opens a
// resort. Water freezes and toads sleep as long as her palace is called the cold one, and the whole moon quakes as long as a tree is being felled. The woodcutter needs the holiday most. Then there are too many guests, and she
// wants some quiet, which is also the rabbit's name.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, component, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { board, renovationScene } from './renovation.scene.ts';

/**
 * Lets an object say just { hidden } for something that is there from the start but not yet seen:
 * the still tree and the group of guests.
 */
const hidden = true;
/**
 * Heights of the two floor lines, with y growing upwards in the scene: the woodcutter and his
 * armchair stand on BACK, the lady, the rabbit and the toad on FRONT. The lower line is the nearer
 * one, which is why the lady is drawn at 0.6 and the woodcutter at 0.42.
 */
const [BACK, FRONT] = [-170, -445];

/**
 * Scattered by remainders and not by chance, so the sky comes out the same each time. Star 6 has 6
 * * 379 = 2274, less 1900, so x 374, and 6 * 211 = 1266, less 900, so y 366, with radius 2. Radii
 * run from 2 to 4, and y stays below 900, where the ground begins.
 */
const STARS = Array.from({ length: 60 }, (_, i) => [(i * 379) % 1900, (i * 211) % 900, 2 + (i % 3)] as const);
/**
 * Layers are painted in the order they are joined: night, stars, ground, craters. Here y grows
 * downwards, so the ground, an oval centred at 1900 that reaches 1000 up, has its top at 900,
 * beneath the stars. Craters are half as high as they are wide. The second function states the
 * bounds, since the ground oval goes far past the 1900 by 2000 sheet.
 */
const moon = drawing(
  () =>
    rect(0, 0, 1900, 2000, '#232651') +
    STARS.map(([x, y, r]) => oval(x, y, r, r, '#fff3c4')).join('') +
    oval(950, 1900, 1500, 1000, '#d9dbe6') +
    [
      [700, 1330, 60],
      [1180, 1260, 44],
      [1010, 1560, 70],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.5, '#c3c6d6'))
      .join(''),
  () => ({ x: 0, y: 0, width: 1900, height: 2000 }),
);
/** Of a toad. */
const lids = drawing(() =>
  [-30, 30].map(x => oval(x, 0, 18, 18, '#00c261') + line(`${x - 12},3 ${x},9 ${x + 12},3`, '#12603a', 4)).join(''),
);
/** He has been at it for three thousand years. */
const quakes = component('NodeAnimation', { motion: 'swing', size: 2.5, seconds: 0.25 });
/**
 * Wider and slower than the quakes in the tree: 14 against 2.5, and 0.7 seconds against 0.25. It
 * hangs on the axe itself, so it leaves the stage with it.
 */
const chops = component('NodeAnimation', { motion: 'swing', size: 14, seconds: 0.7 });
/**
 * The keys after while_ and at_ take up names from the scene below: start and win are lines, and 9
 * is the spot with the saw, where the level is lost. Renaming a line or renumbering that spot
 * means changing them here too.
 */
const lady = person('consort', {
  color: 'sky',
  mood: 'bored',
  acts: {
    while_start: 'talk',
    at_win: { motion: 'coverEars', mood: 'dizzy' },
    at_9: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * Drawn twice for spot 8, at the same place and scale, so that he seems to sit down where he
 * stood. The sunglasses have their slot in both forms and are merely hidden while he works:
 * woodcutter(false) stands sleepy, woodcutter(true) sits smug with them on.
 */
const woodcutter = (rests: boolean) =>
  person('farmer', {
    mood: rests ? 'smug' : 'sleepy',
    pose: rests ? 'sit' : 'stand',
    slots: { sunglasses: { look: 'sunglasses', hidden: !rests } },
    acts: { animation: 'idle' },
  });
/**
 * The three guests differ in nothing but who they are; hat, camera and wave are shared. They stand
 * in the new_win group, which starts hidden.
 */
const tourist = (who: 'woman' | 'man' | 'boy') =>
  person(who, {
    mood: 'joy',
    slots: { hat: { look: 'strawHat' }, camera: { icon: 'camera', at: 'handRight', size: 100 } },
    acts: { animation: 'wave' },
  });

/**
 * Eight banknotes serve spots 1 to 8; spot 9 has errorTips in place of tips, because a note there
 * loses. The axe lies where 8 and 9 overlap, so 8 starts hidden, and swiping the axe away brings
 * it and hides 9. That swipe also tells noAxe, and the big tree is there twice for it,
 * before_noAxe shaking and after_noAxe still, so both copies must keep one place and size. Spots
 * 1, 4, 5 and 7 can be refused, hence their not_ lines.
 */
export default renovationScene({
  id: 25237,
  name: '月宫重新开业',
  title: '让月宫重新开业',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    talk1: { at: [-60, -50], who: 'mainSk' },
    talk2: { at: [220, 50], who: ['man', 'pa_8'], tail: 'right' },
    talk3: { at: [-250, -260], who: ['rabbit', 'stall'], voice: 'girl' },
  },
  lines: {
    start: ['talk1', '三千年没来过客人，先弄个温泉'],
    start2: ['talk3', '我叫静静，谁渴了找我'],
    wish_8: ['talk2', '树要是真倒了，我就没班上了'],
    not_1: ['talk1', '水一倒就冻上，我也没开空调呀'],
    not_4: ['talk1', '它冬眠三千年了，嘴都掰不开'],
    not_5: ['talk1', '秋千刚支上，抖得坐不住人'],
    not_7: ['talk1', '灯一挂就掉，月亮也闹地震？'],
    noAxe: ['talk2', '斧头呢？我手都停不下来'],
    win: ['talk1', '客人太多了，我想静静'],
    win2: ['talk3', '想我啦？奶茶要几分糖'],
  },
  vain: {
    after_8: { cutterSk: ['talk2', '放假不谈钱，谈钱又成上班了'] },
    cutterSk: ['talk2', '腾不出手，没看我忙着吗'],
    mainSk: ['talk1', '钱给月宫花，我不出门'],
    axe: ['talk2', '别拦我，砍完这棵就下班'],
    earth: ['talk1', '那边人太多，我才搬出来的'],
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  behind: {
    moon: picture(moon, { at: [0, 0] }),
    earth: picture('icon:globe-showing-asia-australia', { at: [-280, 240], size: 90 }),
    palace: picture('palaceGate', { stands: [-110, -10], size: 180 }),
  },
  spots: [
    {
      id: 7,
      tips: '滑开斧头，|拖动钱到大桂花树',
      at: [250, 205],
      reach: [250, 260],
      was: group({
        before_noAxe: picture('tree', { at: [250, 170], size: 260, has: [quakes] }),
        after_noAxe: picture('tree', { at: [250, 170], size: 260, hidden }),
      }),
      becomes: group({
        tree: picture('tree', { at: [250, 170], size: 260 }),
        one: picture('sparkles', { at: [200, 230], size: 80 }),
        two: picture('sparkles', { at: [300, 190], size: 80 }),
        three: picture('sparkles', { at: [240, 130], size: 60 }),
      }),
      says: ['talk1', '晚上才好看，这里全是晚上'],
    },
    {
      id: 3,
      tips: '拖动钱到广寒宫的招牌',
      at: [-110, 118],
      reach: [190, 256],
      was: picture(board('广寒宫', '#5b7fd0'), { at: [-110, 205], size: 150 }),
      becomes: group({
        sign: picture(board('广暖宫', '#e0313a'), { at: [-110, 205], size: 165 }),
        fire: picture('fire', { at: [-5, 225], size: 45 }),
      }),
      says: ['talk1', '寒字不好卖，换个暖的'],
    },
    {
      id: 5,
      tips: '滑开斧头，|拖动钱到挂着的旧飘带',
      at: [135, 85],
      reach: [110, 150],
      was: picture('ribbon', { at: [140, 115], size: 52 }),
      becomes: picture('swing', { stands: [75, -5], size: 130 }),
      says: ['talk1', '旧飘带也能上班，当秋千'],
    },
    {
      id: 1,
      tips: '拖动钱到大坑',
      at: [-260, -90],
      reach: [190, 130],
      was: group({
        hole: picture('icon:hole', { at: [-260, -90], size: 170 }),
        ice: picture('icon:snowflake', { at: [-260, -88], size: 62 }),
      }),
      becomes: group({
        pool: picture('puddle', { at: [-260, -110], size: 210 }),
        steam: picture('steam', { at: [-260, -40], size: 100 }),
        duck: picture('duck', { at: [-235, -95], size: 60 }),
      }),
      says: ['talk1', '坑里倒点热水，就叫温泉'],
    },
    {
      id: 8,
      tips: '滑走斧头，|拖动钱给砍树的人',
      at: [230, -70],
      reach: [150, 230],
      hidden: true,
      was: figure(woodcutter(false), { at: [230, BACK], scale: 0.42 }),
      becomes: group({
        chair: picture('armchair', { stands: [230, BACK], size: 150 }),
        man: figure(woodcutter(true), { at: [230, BACK], scale: 0.42 }),
        drink: picture('icon:tropical-drink', { at: [320, -100], size: 70 }),
      }),
      says: ['talk2', '砍了三千年，先请一天假'],
    },
    {
      id: 9,
      errorTips: '您已游戏失败，不能拖动钱到斧头',
      at: [140, -20],
      reach: [100, 110],
      becomes: group({
        tree: picture('tree', { at: [50, 40], size: 260, angle: 90 }),
        saw: picture('icon:carpentry-saw', { at: [165, -45], size: 90 }),
      }),
      says: ['talk2', '换了把好锯，一秒砍完，我下岗了'],
    },
    {
      id: 2,
      tips: '拖动钱给捣药的兔子',
      stands: [-260, FRONT],
      reach: [150, 170],
      was: group({
        rabbit: picture('icon:rabbit', { stands: [-280, FRONT], size: 110 }),
        name: picture(board('静静', '#e0313a'), { at: [-300, -318], size: 90 }),
        mortar: picture('icon:bowl-with-spoon', { stands: [-205, FRONT], size: 75 }),
      }),
      becomes: group({
        stall: picture('stall', { stands: [-260, FRONT], size: 190 }),
        rabbit: picture('icon:rabbit', { at: [-260, -320], size: 80 }),
        tea: picture('icon:bubble-tea', { at: [-190, -350], size: 60 }),
        name: picture(board('静静奶茶', '#e0313a'), { at: [-260, -405], size: 130 }),
      }),
      says: ['talk3', '药捣了三千年，改捣珍珠奶茶'],
    },
    {
      id: 6,
      tips: '拖动钱到大脚印',
      at: [90, -400],
      reach: [120, 110],
      was: ['icon:footprints', 90],
      becomes: group({
        rope: picture(board('名人脚印', '#e0313a'), { at: [90, -345], size: 130 }),
        print: picture('icon:footprints', { at: [90, -408], size: 75 }),
      }),
      says: ['talk1', '就踩了一脚，踩出个景点'],
    },
    {
      id: 4,
      tips: '拖动钱给蛤蟆',
      stands: [270, FRONT],
      reach: [140, 140],
      was: group({
        frog: picture('icon:frog', { stands: [270, FRONT], size: 110 }),
        lids: picture(lids, { at: [267, -354] }),
        sleeps: picture('icon:zzz', { at: [325, -330], size: 52 }),
        ice: picture('icon:snowflake', { at: [215, -425], size: 44 }),
      }),
      becomes: group({
        frog: picture('icon:frog', { stands: [270, FRONT], size: 130 }),
        ticket: picture('icon:ticket', { at: [270, -408], size: 60, angle: 90 }),
      }),
      says: ['talk1', '张嘴就收钱，天生的售票机'],
    },
  ],
  body: {
    cutterSk: area([150, 230], { at: [230, -70] }),
    axe: touched('icon:axe', { at: [160, -32], size: 100, has: [chops] }),
    mainSk: figure(lady, { at: [-60, FRONT], scale: 0.6 }),
    new_win: group(
      {
        rocket: picture('rocket', { stands: [-300, -20], size: 75 }),
        one: figure(tourist('woman'), { at: [-170, -240], scale: 0.36 }),
        two: figure(tourist('man'), { at: [70, -250], scale: 0.36 }),
        three: figure(tourist('boy'), { at: [150, -270], scale: 0.36 }),
      },
      { hidden },
    ),
  },
});
