// Her first day at work, and she wants to look as if she had been there for ten years. The whole
// office takes her for the inspector.

import { animal, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/**
 * The coat of step 4, in the same navy as SKIRT so that the suit matches after step 5. Look 4_2
 * brings a white sleeveless top to go under it, since the step hides the pyjama top.
 */
const JACKET = { color: 'navy' } as const;
/**
 * Panel and look of step 5 both spread this. Keep its color equal to that of JACKET.
 */
const SKIRT = { color: 'navy', length: 0.45, flare: 4 } as const;
/**
 * The wrong coat of step 4, on the panel and on her from the same numbers. Unlike the suit, it
 * brings no top to go under it.
 */
const QUILTED = { color: 'red', loose: 1, ease: 12, length: 0.22, gap: 2, trim: 'white' } as const;
/**
 * clearBag draws the bag at half opacity and then the buns at full strength, so they stay easy to
 * see. It reads bag.box as soon as the module loads, so bag must be set before it. The first two
 * buns lie 48 apart at size 50, the third halfway between them and 28 further along y.
 */
const [bag, buns] = [
  drawProp('plasticBag', { color: 'blue' }),
  collage(['filledBun', -24, 24, 50], ['filledBun', 24, 24, 50], ['filledBun', 0, 52, 50]),
];
/** One sees what is in it. */
const clearBag = drawing(() => `<g opacity="0.5">${bag.svg()}</g>${buns.svg()}`, bag.box);
/**
 * Serves the worn look alone: the panel of step 5 draws its own 'shorts' prop, so a new color or
 * print here has to be matched there by hand.
 */
const SHORTS = { color: 'orange', length: 0.36, flare: 5, print: 'flowers', printColor: 'white' } as const;

/**
 * wears is 'nothing' because the pyjamas are two slots: step 4 can take off yifu while kuzi stays
 * until step 5. Steps 1 and 6 name 'hair' and 'shoes' in the same way. She plays in both s1 and
 * s2, so the acts for the endings belong here as well.
 */
const woman = person('woman', {
  hair: 'tangled',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'slippers',
  shoeColor: 'purple',
  slots: {
    kuzi: { wear: 'trousers', color: 'pink', print: 'stars', ease: 5, flare: 7 },
    yifu: { wear: 'top', color: 'pink', print: 'stars', sleeve: 'long', loose: 0.6, collar: 'white' },
  },
  acts: {
    at_start: { motion: 'wakeUp', mood: 'sleepy' },
    at_over: { motion: 'handsOnHips', mood: 'smug' },
    at_won: { motion: 'still', mood: 'shocked' },
    at_won_2: { motion: 'wave', mood: 'shy' },
    at_lost: { motion: 'scared', mood: 'shocked' },
    at_lost_2: { motion: 'still', mood: 'shy' },
  },
});
/**
 * Makes a new person at each call, with the same acts for all three in s2, so the office bows,
 * stares and laughs as one.
 */
const colleague = (who: 'boss' | 'clerk' | 'teacher') =>
  person(who, {
    acts: {
      at_won: { motion: 'bow', mood: 'worried' },
      at_won_2: { motion: 'still', mood: 'shocked' },
      at_won_3: { motion: 'still', mood: 'bored' },
      at_lost: { motion: 'laugh', mood: 'joy' },
    },
  });

/**
 * Level27942 adds no code of its own, so what is special to this level is in this data. The
 * answers must keep the order of the list in its play file, down to the third option of step 8,
 * which 'away' opens. Steps count from 1: 5_1 and 6_2 under beach are the flowered shorts and the
 * flip-flops, and a step put in before them shifts both.
 */
export default dressUpScene({
  id: 27942,
  loses: BY_PANELS,
  name: '上班第一天',
  title: '打扮好去上班',
  waits: true,
  set: { flightSeconds: 4, takesOnTheWay: true },
  levelType: '变美',
  lostWith: { beach: ['5_1', '6_2'] },
  view: { at: [30, -205], width: 690 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    cat_talk: { at: [275, -330], tail: 'right', voice: 'girl' },
    nv_talk2: { at: [-190, 20], who: 'jiesuan_nv' },
    boss_talk: { at: [120, 50], tail: 'right', mood: 'happy' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '第一天上班，得像干了十年的'],
    start_2: ['cat_talk', '先把拖鞋脱了吧'],
    over: ['nv_talk', '就这身，谁敢说我是新来的'],
    won: ['boss_talk', '领导好，欢迎来公司检查'],
    won_2: ['nv_talk2', '我是新来的实习生'],
    won_3: ['boss_talk', '实习生呀，那我白站了一早上'],
    lost: ['boss_talk', '姑娘，外卖放前台就行'],
    beach: ['boss_talk', '姑娘，海边往左拐'],
    lost_2: ['nv_talk2', '我，我是来上班的'],
    nothing: ['cat_talk', '站中间，啥也没穿上'],
  },
  steps: [
    {
      asks: '头发太长，会让打印机咬住',
      hides: ['hair'],
      left: ['爆炸头', 'head', '像是已经让打印机电过了', { hair: 'curly', color: 'black' }],
      right: ['精致短发', 'head', '短了，早上能多睡十分钟', { hair: 'bob', color: 'black' }],
      answer: 'right',
    },
    {
      asks: '要看着像睡够了',
      left: ['烟熏妆', 'head', '像是连加了三天班', { look: 'smokyEyes' }],
      right: ['淡妆', 'head', '好气色，其实四点才睡', { look: 'lipstick' }],
      answer: 'right',
    },
    {
      asks: '刘海夹住，可别像没收拾完',
      left: [
        '发夹',
        'hairClip',
        '这下老板在哪都看得见',
        { icon: 'draw:hairClip', at: 'head', size: 54, dx: 40, dy: 44 },
      ],
      right: ['卷发筒', 'head', '大家以为我在家里上班', { look: 'curlersHat' }],
      answer: 'left',
    },
    {
      asks: '空调十六度，可领导要来检查',
      hides: ['yifu'],
      left: ['大红棉袄', outfit('coat', QUILTED), '暖和，领导问我几点开席', { wear: 'coat', ...QUILTED }],
      right: [
        '西装',
        outfit('coat', JACKET),
        '往身上一套，工资好像涨了',
        [
          { wear: 'top', color: 'white', collar: 'white', sleeve: 'none' },
          { wear: 'coat', ...JACKET },
        ],
      ],
      answer: 'right',
    },
    {
      asks: '不是视频会，下半身也有人看',
      hides: ['kuzi'],
      left: [
        '花裤衩',
        drawProp('shorts', { show: 'flowers' }),
        '上半身开会，下半身度假',
        { wear: 'trousers', ...SHORTS },
      ],
      right: ['西裙', outfit('skirt', SKIRT), '迈不开步，正好显得不着急', { wear: 'skirt', ...SKIRT }],
      answer: 'right',
    },
    {
      asks: '走路得有声音，像个大人物',
      hides: ['shoes'],
      left: [
        '黑色高跟鞋',
        drawProp('highHeel', { color: 'black' }),
        '三层楼都知道我来了',
        { shoes: 'heels', color: 'black' },
      ],
      right: ['人字拖', 'flipFlops', '声音是有，啪嗒啪嗒', { shoes: 'slippers', color: 'teal' }],
      answer: 'left',
    },
    {
      asks: '带上早饭，别让人看出是早饭',
      left: ['名牌包包', 'icon:handbag', '里面就装了俩包子', { icon: 'handbag', at: 'handRight', size: 120 }],
      right: ['塑料袋', clearBag, '透明的，全楼都来问啥馅', { icon: clearBag, at: 'handRight', size: 120 }],
      answer: 'left',
    },
    {
      asks: '都刷不开公司的门，缝里还夹着一张',
      left: [
        '动物园门票',
        'icon:admission-tickets',
        '进去了，是猴山',
        { icon: 'admission-tickets', at: 'chest', size: 90 },
      ],
      right: ['饭卡', 'icon:credit-card', '门没开，滴一下扣了八块', { icon: 'credit-card', at: 'chest', size: 90 }],
      third: [
        '工牌',
        'icon:identification-card',
        '照片拍得像借我钱没还',
        { icon: 'identification-card', at: 'chest', size: 60, dx: 24, z: 70 },
      ],
      opening: 'away',
      answer: 'third',
    },
  ],
  s1: {
    bedroom: picture(backdrop('bedroom')),
    cat: figure(
      animal('cat', {
        acts: { at_right: { motion: 'jump', mood: 'joy' }, at_wrong: { motion: 'no', mood: 'bored' } },
      }),
      { at: [285, -540], scale: 0.62 },
    ),
    nv: figure(woman, { at: [0, -540] }),
  },
  s2: {
    office: picture(backdrop('office')),
    clerk1: figure(colleague('clerk'), { at: [20, -400], scale: 0.86 }),
    clerk2: figure(colleague('teacher'), { at: [285, -400], scale: 0.86 }),
    boss: figure(colleague('boss'), { at: [150, -520], scale: 0.98 }),
    jiesuan_nv: figure(woman, { at: [-190, -540] }),
  },
});
