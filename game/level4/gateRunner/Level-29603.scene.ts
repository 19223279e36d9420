// A hot-air balloon takes nobody above seventy kilos, and she is up there already. He
// runs until he may get in. She has eaten all that he went without, so it doesn't rise.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene, slimming } from './run.scene.ts';

/**
 * Points on the counter at which his build changes, so the first has to match from and the last
 * goal in the scene below. With every good thing caught and every right thing taken, the first
 * wall brings him to 768, past 788, the second to exactly 638 and the third to 498, past 570. The
 * last wall takes 114 down to 70 and so passes 100 and 70 in one step.
 */
const WEIGHTS = [888, 788, 638, 570, 260, 200, 100, 70] as const;
/**
 * The callback is given a build and hands it on to trousers, top and shoes alike. A new garment
 * needs it too, or it would not follow his body as he gets thinner.
 */
const looks = slimming(WEIGHTS, build => ({
  ku: { wear: 'trousers', color: 'navy', build },
  yi: { wear: 'top', color: 'orange', sleeve: 'long', ease: 5, build },
  xie: { shoes: 'sneakers', color: 'red', build },
}));
/**
 * Bare on purpose: his clothes come from looks, cut for the build he has at the moment. He is seen
 * from the back on the road and from the front in the scenes before and after it.
 */
const man = (view: 'front' | 'back') =>
  person('man', {
    view,
    wears: 'nothing',
    shoes: 'none',
    mood: 'happy',
    acts: {
      at_open: { motion: 'wave', mood: 'joy' },
      at_open_3: { motion: 'handsOnHips', mood: 'happy' },
      at_won_3: { motion: 'idle', mood: 'shocked' },
      at_lost: { motion: 'faint', mood: 'dizzy' },
    },
  });
/**
 * Slim both before the run and at the start of the won scene, so that the change to full can be
 * seen.
 */
const girl = person('woman', { mood: 'love', build: 'slim' });
/**
 * Stands in for girl from won_3 on, when she owns up to eating all that he gave up. In the won
 * scene she starts hidden, at the same place and scale as nv2, so that only her figure seems to
 * change.
 */
const full = person('woman', {
  build: 'stout',
  mood: 'shy',
  slots: { ji: { icon: 'poultry-leg', at: 'handRight', size: 110 } },
  acts: { at_won_3: { motion: 'eat', mood: 'shy' } },
});

/** Its box on two wheels hides the bicycle's back one. */
const tricycle = collage(
  ['icon:bicycle', 0, 0, 130],
  ['rim', 64, -22, 56],
  ['rim', 38, -26, 56],
  ['crate', 52, 22, 88],
);

/**
 * Each stage's first falls number counts the good things ahead of its wall, worth unit apiece.
 * Catching them all and choosing right gives 888 - 30 - 90 = 768, then 638, 498, (498 - 30) / 2 =
 * 234, 164, 144 and exactly 70, so a change to one number moves the end. Halving beats -50 only
 * above 100. The girl and her balloon share the group qiu, so one move at open_3 lifts both. No
 * lost scene is given: he faints by at_lost.
 */
export default runScene({
  id: 29603,
  name: '瘦到一百四',
  title: '跑到70公斤上热气球',
  levelType: '搞笑',
  goes: { open_3: { qiu: [0, 330] } },
  voice: 'man',
  speaksAt: [0, -60],
  bubbles: {
    talkPang: { at: [-160, 35], who: ['runner2', 'runner1'] },
    talkNv: { at: [190, -95], who: ['nv1', 'nv2', 'after_won_3'], tail: 'right' },
  },
  lines: {
    open: ['talkPang', '亲爱的等我，我上来了'],
    open_2: ['talkNv', '牌子上写着，限重七十公斤'],
    open_3: ['talkPang', '你先飘着，我跑两圈'],
    start: ['talkRun', '青菜不能漏，炸鸡不能碰'],
    missed: ['', '漏了一口菜，气球打了个嗝'],
    missed_2: ['', '又漏一口，气球又飘高了'],
    caught: ['', '就一口，裤腰先知道了'],
    nothing: ['talkRun', '站着不动，肉也不动'],
    won: ['talkPang', '七十公斤，一两不多'],
    won_2: ['talkNv', '快上来，怎么飞不动了'],
    won_3: ['talkNv', '你忌口的那些，我都替你吃了'],
    lost: ['talkRun', '不行了，让气球下来接我吧'],
  },
  runner: man('back'),
  looks,
  counts: 'icon:balance-scale',
  from: 888,
  goal: 70,
  reach: 149,
  unit: -10,
  good: { 青菜: 'icon:leafy-green', 黄瓜: 'icon:cucumber' },
  bad: { 炸鸡: 'icon:poultry-leg', 奶茶: 'icon:bubble-tea' },
  calls: '他',
  runsOn: true,
  stages: [
    {
      falls: [3, 2],
      hint: '电梯里贴着烧烤广告，太危险',
      right: ['走楼梯', 'stairs', -90, '走到十楼，楼梯先喘了'],
      wrong: ['等电梯', 'icon:elevator', 40, '等来了一份别人的外卖'],
    },
    {
      falls: [3, 3],
      hint: '天上怎么掉下来块鸡骨头',
      right: ['遛狗', 'icon:dog', -100, '三条街了，是它在遛我'],
      wrong: ['撸猫', 'icon:cat', 50, '撸着撸着，一起躺下了'],
    },
    {
      falls: [3, 3],
      right: ['擦窗户', 'icon:window', -110, '擦到二十楼，保安让我下来'],
      wrong: ['看风景', 'icon:sunrise', 40, '风景里有家烤鸭店'],
    },
    {
      falls: [3, 3],
      hint: '这个我会，减得多的那个',
      right: ['/2', '', '/2', '砍了一半，裤子先掉了'],
      wrong: ['-50', '', -50, '买菜砍价都没这么小气'],
    },
    {
      falls: [3, 3],
      right: ['蹬三轮', tricycle, -40, '蹬到山顶，还收了六块车费'],
      wrong: ['坐三轮', 'icon:auto-rickshaw', 50, '师傅热情，见着早点摊就停'],
    },
    {
      falls: [2, 3],
      hint: '奶茶店老板在喊我名字',
      right: ['要杯白水', 'waterBottle', 0, '喝着喝着，喝出了珍珠'],
      wrong: ['第二杯半价', 'icon:bubble-tea', 80, '为了半价，我买了四杯'],
      neither: '我闭着眼走的，鼻子哭了',
    },
    {
      falls: [3, 2],
      hint: '困了，还差几十斤，能一起办吗',
      right: ['跳绳', 'skippingRope', -44, '跳了一千个，绳子累了'],
      wrong: ['睡觉', 'icon:person-in-bed', 30, '梦里吃了顿火锅'],
      third: ['梦里跳绳', 'icon:zzz', -44, '边睡边跳，两头都没耽误'],
      firstWillDo: true,
    },
  ],
  road: endlessWay(
    ['#b9dfa6', '#e0906f', '#ffffff'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('icon:balloon', { stands: [330, -250], size: 100 }),
      picture('bench', { stands: [-340, -386], scale: 0.6 }),
      picture('icon:bone', { stands: [335, -400], size: 80 }),
      picture('scales', { stands: [335, -560], scale: 0.5 }),
      picture('tree', { stands: [-372, -743], scale: 0.6 }),
    ],
  ),
  before: {
    cao1: picture(backdrop('meadow')),
    qiu: group({
      nv1: figure(girl, { at: [190, -430], scale: 0.78 }),
      lan1: picture('hotAirBalloon', { stands: [190, -480], scale: 0.95 }),
    }),
    pai: picture(drawProp('sign', { text: '限70公斤' }), { stands: [20, -500], scale: 0.9 }),
    runner1: figure(man('front'), { at: [-170, -480], scale: 0.95 }),
  },
  won: {
    cao2: picture(backdrop('meadow')),
    before_won_3: group({ nv2: figure(girl, { at: [190, -430], scale: 0.78 }) }),
    after_won_3: figure(full, { at: [190, -430], scale: 0.78, hidden: true }),
    lan2: picture('hotAirBalloon', { stands: [190, -480], scale: 0.95 }),
    runner2: figure(man('front'), { at: [-160, -480], scale: 0.95 }),
  },
});
