// A dress costs 888, and she has never paid a price in her life. The lower the number, the
// lovelier she gets. The seller paid twenty. The lower the price, the lovelier she feels.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { type Look, runScene } from './run.scene.ts';

/**
 * Shared by the dress on sale and the one she wears in the last look, so that both keep the same
 * colour.
 */
const DRESS = { color: 'blue' } as const;
/**
 * Serves both as the dress on the hanger and as the picture of trying it on at the second wall.
 */
const dress = outfit('evening', DRESS);
/**
 * Has neither clothes, shoes nor hair, because the first look supplies all of them and later ones
 * swap them by slot. A look names only what changes, and 'none' takes a thing off: the sunglasses
 * come at 638 and go at 260, and the jeans go when the evening dress arrives at 50.
 */
const girl = person('woman', {
  wears: 'nothing',
  hair: 'none',
  shoes: 'none',
  mood: 'happy',
  acts: { at_won_2: { motion: 'dance', mood: 'joy' } },
});
/** The smaller the price, the better she looks already. */
const looks: readonly Look[] = [
  {
    has: {
      yi: { wear: 'hoodie', color: 'grey' },
      ku: { wear: 'jeans' },
      xie: { shoes: 'slippers', color: 'grey' },
      fa: { hair: 'tangled', color: 'brown' },
    },
  },
  { at: 788, has: { fa: { hair: 'ponytail', color: 'brown' } } },
  { at: 638, has: { jing: { look: 'sunglasses' } } },
  { at: 570, has: { xie: { shoes: 'heels', color: 'pink' } } },
  { at: 260, has: { jing: 'none', er: { look: 'earrings' } } },
  { at: 200, has: { fa: { hair: 'wavy', color: 'brown' } } },
  { at: 100, has: { lian: { look: 'necklace' } } },
  {
    at: 50,
    has: {
      yi: { wear: 'evening', ...DRESS },
      ku: 'none',
      guang: { icon: 'draw:sparkles', at: 'behind', size: 420 },
    },
  },
];
/**
 * One seller serves the road and all three scenes, so his acts cover the bargaining as well as the
 * ending. The numbered ones fit what the walls say: at_6_1 turns his back, as the third wall's
 * right remark tells, and at_12 brings out the abacus that the sixth wall's hint mentions. The
 * abacus starts hidden, and an act has to name suan in shows for it to be seen, which is why
 * at_12_3 repeats it. Change a remark and its act together.
 */
const seller = person('man', {
  hair: 'curly',
  mood: 'smug',
  slots: {
    after_won_3: { icon: 'mobile-phone', at: 'handRight', size: 90, hidden: true },
    suan: { icon: 'abacus', at: 'handLeft', size: 130, hidden: true },
  },
  acts: {
    // Behind his counter, while she bargains.
    animation: { motion: 'idle', mood: 'smug' },
    at_2_1: { motion: 'wave', mood: 'shocked' },
    at_4_1: { motion: 'idle', mood: 'shy' },
    at_6_1: { motion: 'still', view: 'back' },
    at_8_1: { motion: 'idle', mood: 'worried' },
    at_10_1: { motion: 'lookAround', mood: 'shocked' },
    at_12: { motion: 'think', mood: 'worried', shows: ['suan'] },
    at_12_3: { motion: 'still', mood: 'scared', shows: ['suan'] },
    at_lost: { motion: 'wave', mood: 'happy' },
    at_won: { motion: 'cry', mood: 'cry' },
    at_won_3: { motion: 'phone', mood: 'joy' },
  },
});

/** The dress hangs on a rail, between her and him. */
const rail = picture(drawProp('clothesRack', { full: false }), { stands: [10, -450], scale: 1.87 });
/**
 * Shares the x of 10 with the rail and the dress; move one and the other two have to follow.
 */
const hanger = picture('coatHanger', { stands: [10, 32], scale: 0.65 });
/**
 * Hangs in the scenes before and lost but not in won, where she has the dress on.
 */
const hung = picture(dress, { at: [10, -100], size: 165 });

/**
 * Catching every good thing and choosing right gives 888 - 30 - 150 = 708, then 578, (578 - 30) /
 * 2 = 274, 194, 124, 104 and 104 - 30 - 24 = 50, the goal. Halving beats -88 only above 176: 548
 * falls to 274 rather than 460. The sixth right thing is worth 0, so only the good things lower
 * the price there. Some looks come between walls, as at 260, which is passed when three good
 * things take 274 to 244. Right and third of the last wall both take 24.
 */
export default runScene({
  id: 30039,
  name: '数字越小越美',
  title: '把裙子从888砍到50',
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  voice: 'woman',
  bubbles: {
    talkMai: { at: [170, 30], who: ['mai', 'mai3', 'mai2'], tail: 'right' },
    talkNv: { at: [-150, 30], who: ['runner1', 'runner3', 'runner2'] },
  },
  lines: {
    open: ['talkMai', '美女好眼光，888，不讲价'],
    open_2: ['talkNv', '不讲价的意思，就是可以讲'],
    start: ['talkRun', '奶奶教过，越喜欢越要嫌弃'],
    missed: ['', '漏了一张，他把价签描粗了'],
    caught: ['', '拿出这个，他眼睛亮了'],
    nothing: ['talkRun', '不出招，他可不降价'],
    won: ['talkMai', '五十拿走，我今天白干了'],
    won_2: ['talkNv', '数字越小，我穿着越美'],
    won_3: ['talkMai', '媳妇，进价二十那条卖掉了'],
    lost: ['talkMai', '这价不卖，只能给您打个蝴蝶结'],
    lost_2: ['talkNv', '蝴蝶结能单卖吗'],
  },
  runner: girl,
  looks,
  counts: 'icon:label',
  from: 888,
  goal: 50,
  unit: -10,
  good: { 优惠券: 'icon:admission-tickets', 剪刀: 'icon:scissors' },
  bad: { 信用卡: 'icon:credit-card', 钻石: 'icon:gem-stone' },
  runsOn: true,
  stages: [
    {
      falls: [3, 2],
      right: ['转身就走', 'icon:footprints', -150, '走三步，他准喊我回来'],
      wrong: ['说太喜欢了', 'icon:smiling-face-with-heart-eyes', 100, '一句喜欢，贵了一百'],
    },
    {
      falls: [3, 3],
      right: ['挑个线头', 'icon:thread', -100, '老板，这儿露了根线'],
      wrong: ['穿上试试', dress, 90, '拉链卡住，脱不下来了'],
    },
    {
      falls: [3, 3],
      hint: '他让我自己选个折扣',
      right: ['/2', '', '/2', '五折，他当场背过身去了'],
      wrong: ['-88', '', -88, '减八十八，图个吉利，亏了'],
    },
    {
      falls: [3, 3],
      right: ['请奶奶出马', 'icon:old-woman', -50, '我奶奶买葱，能砍成送姜'],
      wrong: ['叫上男朋友', 'icon:man', 100, '他说，喜欢就买两条'],
    },
    {
      falls: [3, 3],
      right: ['说隔壁卖六十', 'icon:department-store', -40, '隔壁是卖鱼的，他又不知道'],
      wrong: ['夸老板帅', 'icon:smiling-face-with-sunglasses', 30, '他说，帅也是要收费的'],
    },
    {
      falls: [2, 3],
      hint: '他掏出算盘了，稳住别出声',
      right: ['叹口气', 'icon:face-exhaling', 0, '他也叹，比我叹得还长'],
      wrong: ['报个价', 'icon:speech-balloon', 60, '我说三百，他答应得好快'],
      neither: '谁先开口谁输，他先眨眼了',
    },
    {
      falls: [3, 2],
      hint: '两样拼一拼，能再便宜点吗',
      right: ['小时候的照片', 'photo', -24, '你看，我小时候路过这儿'],
      wrong: ['会员卡', 'icon:identification-card', 10, '办卡五百，打九九折'],
      third: ['老顾客价', 'icon:handshake', -24, '路过二十年，算老顾客'],
      firstWillDo: true,
    },
  ],
  road: { shop: picture(backdrop('shop')), mai0: figure(seller, { at: [300, -300], scale: 0.6 }) },
  before: {
    shop1: picture(backdrop('shop')),
    rail,
    hanger,
    dress: hung,
    runner1: figure(girl, { at: [-170, -480] }),
    mai: figure(seller, { at: [190, -480] }),
  },
  won: {
    shop2: picture(backdrop('shop')),
    runner2: figure(girl, { at: [-170, -480] }),
    mai2: figure(seller, { at: [190, -480] }),
  },
  lost: {
    shop3: picture(backdrop('shop', 'evening')),
    rail3: rail,
    hanger3: hanger,
    dress3: hung,
    runner3: figure(girl, { at: [-170, -480] }),
    mai3: figure(seller, { at: [190, -480] }),
  },
});
