// Her ex-husband gets married again and gives her a seat at the children's table. She comes as a goddess, and he sits there.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/**
 * Read twice in the fourth step, for the picture on the panel and for what she puts on, so the two
 * stay alike. `GAUZE` spreads it too, so a new neck or sleeve here also changes the white top, the
 * wrong answer. Its own `color` must stay after the spread to win.
 */
const TOP = { color: 'plum', neck: 'bare', sleeve: 'none', to: 'waist', drop: 8 } as const;
/** As a bride wears it. */
const GAUZE = { ...TOP, color: 'white' } as const;
/**
 * The skirt that wins the fifth step; panel picture and garment both take their values from here.
 */
const SKIRT = { color: 'plum', length: 0.96, flare: 40, print: 'stars', printColor: 'gold' } as const;
/**
 * The trousers that lose the fifth step. That step hides `kuzi`, so the grey pair goes whichever
 * side she takes.
 */
const SUIT = { color: 'navy' } as const;

/**
 * Builds her once for each place: standing in `s1` and `s2`, kneeling on the lost page. The steps
 * take things off by slot name, `yifu` in the fourth and `kuzi` in the fifth, so a renamed slot
 * has to be renamed there. `yanquan` is named by the makeup choice alone, not by the sunglasses
 * beside it. An `at_` key follows a key in `lines`, as `at_won_2` follows `won_2`, but not every
 * line has one.
 */
const guest = (pose: 'stand' | 'kneel') =>
  person('woman', {
    pose,
    hair: 'messy',
    hairColor: 'black',
    wears: 'nothing',
    shoes: 'slippers',
    shoeColor: 'pink',
    slots: {
      yanquan: { look: 'eyeBags' },
      kuzi: { wear: 'trousers', color: 'grey' },
      yifu: { wear: 'top', color: 'orange', sleeve: 'short' },
    },
    acts: {
      at_start: { motion: 'phone', mood: 'shocked' },
      at_start_2: { motion: 'handsOnHips', mood: 'smug' },
      at_spoilt: { motion: 'still', mood: 'worried' },
      at_over: { motion: 'wave', mood: 'smug' },
      at_won: { motion: 'still', mood: 'bored' },
      at_won_2: { motion: 'point', mood: 'smug' },
      at_won_4: { motion: 'still', mood: 'wink' },
      at_lost: { motion: 'still', mood: 'shy' },
      at_lost_2: { motion: 'still', mood: 'bored' },
    },
  });
/**
 * Serves both endings, as `xinlang` in `s2` and as `xinlang2` on the lost page. He dangles at
 * `at_won_3` while `goes.won_3` lifts him from y -500 to -360 and his bubble from 20 to 200, so
 * the three share one key and have to keep it.
 */
const groom = person('groom', {
  slots: { hua: { icon: 'rosette', at: 'chest', size: 62, dx: 24 } },
  acts: {
    at_won: { motion: 'pray', mood: 'love' },
    at_won_3: { motion: 'dangle', mood: 'scared' },
    at_lost: { motion: 'still', mood: 'smug' },
    at_lost_2: { motion: 'point', mood: 'smug' },
  },
});
/**
 * All guards come from here, the five figures as well as the two in `RIDE`. Before they carry at
 * `at_won_3`, `goes.won_2` has set the pair at x -70 and 150. The middle of that is 40, just where
 * the groom stands, so he hangs between them.
 */
const bodyguard = person('clerk', {
  color: 'black',
  hair: 'slick',
  build: 'muscular',
  slots: { mojing: { look: 'sunglasses' } },
  acts: { animation: { motion: 'crossArms' }, at_won_3: { motion: 'carry', mood: 'bored' } },
});

/**
 * Only the panel picture of the last step's third choice. The street has its own car and guards in
 * `after_9_0`, so a change here doesn't reach them.
 */
const RIDE = collage(
  ['carFront', 0, 0, 130],
  [fullLength(bodyguard), -62, -8, 120],
  [fullLength(bodyguard), 62, -8, 120],
);

/**
 * A choice lists its name, picture, remark and, if there is something to put on, that too. Node
 * names count the steps: `after_9_1` is the scooter, left in the ninth, and `after_9_0` belongs to
 * `third`, so a step put in earlier means renaming them. A bubble's `who` has to stand where its
 * line is spoken: `nvgui` and `xinlang2` are only on the lost page. In `won_4` the groom and both
 * guards all move by -750 in x, which keeps them together.
 */
export default dressUpScene({
  id: 27715,
  loses: BY_PANELS,
  name: '女神换装九连选',
  title: '扮成女神去前夫婚礼',
  set: { doubleTapSeconds: 0.6 },
  levelType: '变美',
  copies: ['jiesuan_nv', 'nvgui'],
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nv_talk2: { at: [-200, 20], who: 'jiesuan_nv' },
    gui_talk: { at: [-130, -110], who: 'nvgui', tail: 'right' },
    nan_talk: { at: [60, 20], who: 'xinlang', tail: 'right' },
    nan_talk2: { at: [170, 20], who: 'xinlang2', tail: 'right' },
    xinniang_talk: { at: [280, -10], tail: 'right', voice: 'girl' },
  },
  speaks: 'nv_talk',
  waits: true,
  lines: {
    start: ['nv_talk', '前夫结婚，给我留了小孩那桌'],
    start_2: ['nv_talk', '行，我去，收拾一下就去'],
    start_3: ['nv_talk', '九样全对，才坐得上主桌'],
    over: ['nv_talk', '出发，份子钱可不能白给'],
    won: ['nan_talk', '老婆，我不结了，我跟你回家'],
    won_2: ['nv_talk2', '保镖，送他去小孩那桌'],
    won_3: ['nan_talk', '哎哎，我是新郎呀'],
    won_4: ['xinniang_talk', '谢谢姐，我差点就签字了'],
    lost: ['gui_talk', '鞋卡住了，不是求你'],
    lost_2: ['nan_talk2', '都一样，小孩那桌在那边'],
    spoilt: ['nv_talk', '错了一样，小孩那桌坐定了'],
    nothing: ['nv_talk', '光站着，小孩那桌都开饭了'],
  },
  goes: {
    won_2: { baobiao4: [-70, -500], baobiao5: [150, -500] },
    won_3: { xinlang: [40, -360], nan_talk: [60, 200] },
    won_4: { baobiao4: [-820, -500], baobiao5: [-600, -500], xinlang: [-710, -360] },
  },
  steps: [
    {
      asks: '要卷的，别让人看出刚卷的',
      hides: ['hair'],
      left: ['大波浪', 'head', '甩一下，能扇三桌人', { hair: 'wavy', color: 'chestnut' }],
      right: ['卷发筒', 'head', '卷到一半，信号还挺好', [{ hair: 'bun', color: 'black' }, { look: 'curlersHat' }]],
      answer: 'left',
    },
    {
      asks: '眼圈比猫黑，可我还要瞪他',
      left: ['墨镜', 'icon:sunglasses', '瞪了他半天，他没看见', { look: 'sunglasses' }],
      right: ['女神妆', 'head', '嘴这么贵，水都不敢喝', [{ look: 'makeup' }, { look: 'lipstick' }], ['yanquan']],
      answer: 'right',
    },
    {
      asks: '得让他一听见就回头',
      left: ['水滴耳环', 'earrings', '一晃就响，谁都得回头', { look: 'earrings', color: 'gold' }],
      right: ['耳机', 'head', '我听得可清楚，他啥也没听见', { look: 'headphones' }],
      answer: 'left',
    },
    {
      asks: '换件好看的，别抢新娘的颜色',
      hides: ['yifu'],
      left: ['白纱上衣', outfit('top', GAUZE), '司仪把我领到台上去了', { wear: 'top', ...GAUZE }],
      right: ['露肩上衣', outfit('top', TOP), '真凉快，气都消了一半', { wear: 'top', ...TOP }],
      answer: 'right',
    },
    {
      asks: '他穿过的，今天一条也不要',
      hides: ['kuzi'],
      left: ['长裙', outfit('skirt', SKIRT), '他要敢穿，我还真想看看', { wear: 'skirt', ...SKIRT }],
      right: ['西裤', outfit('trousers', SUIT), '兜里还有他的停车票', { wear: 'trousers', ...SUIT }],
      answer: 'left',
    },
    {
      asks: '没下雨，可我走路要打雷',
      hides: ['shoes'],
      left: ['雨靴', 'alone', '雷没响，倒像在等下雨', { shoes: 'boots', color: 'green' }],
      right: [
        '高跟鞋',
        drawProp('highHeel', { color: 'gold' }),
        '咔咔响，我自己都让路',
        { shoes: 'heels', color: 'gold' },
      ],
      answer: 'right',
    },
    {
      asks: '门口要查，现在跟新郎啥关系',
      left: [
        '离婚证',
        drawProp('certificate', { divorce: 1 }),
        '没关系，有证的',
        { icon: 'draw:certificate', at: 'handRight', size: 84, drawn: { divorce: true } },
      ],
      right: [
        '结婚证',
        drawProp('certificate', { wedding: 1 }),
        '过期了，新娘在里头站着呢',
        { icon: 'draw:certificate', at: 'handRight', size: 84, drawn: { wedding: true } },
      ],
      answer: 'left',
    },
    {
      asks: '还空着一只手，上月买的还没拆呢',
      left: ['菜篮子', 'icon:basket', '一进门，就有人问我茄子多少钱', { icon: 'basket', at: 'handLeft', size: 120 }],
      right: ['快递', 'icon:package', '抱着它，像来退货的', { icon: 'package', at: 'handLeft', size: 110 }],
      third: ['名牌包', 'icon:handbag', '拆开了，原来我早就买了', { icon: 'handbag', at: 'handLeft', size: 120 }],
      opening: 'doubleRight',
      tip: '双击快递',
      answer: 'third',
    },
    {
      asks: '坐什么去呢，有一辆还没起床',
      left: ['电动车', 'icon:motor-scooter', '就剩一格电，正好够到门口'],
      right: [
        '蒙布的车',
        collage(['car', 0, 0, 200], ['dustSheet', 0, 24, 96]),
        '车没开走，布跟我走了',
        { look: 'blanket' },
      ],
      third: ['豪车保镖', RIDE, '租一小时，保镖是送的'],
      opening: 'tapRight',
      tip: '点击蒙布的车',
      answer: 'third',
    },
  ],
  s1: {
    street: picture(backdrop('street')),
    after_9_0: group(
      {
        haoche: picture('carFront', { stands: [0, -430], size: 420 }),
        baobiao1: figure(bodyguard, { at: [-290, -480], scale: 0.8 }),
        baobiao2: figure(bodyguard, { at: [295, -480], scale: 0.8 }),
        baobiao3: figure(bodyguard, { at: [190, -440], scale: 0.74 }),
      },
      { hidden: true },
    ),
    after_9_1: picture('icon:motor-scooter', { stands: [150, -560], size: 280, hidden: true }),
    nv: figure(guest('stand'), { at: [0, -540] }),
  },
  s2: {
    hall: picture(backdrop('wedding')),
    xinniang: figure(
      person('bride', {
        acts: { at_won: { motion: 'scared', mood: 'shocked' }, at_won_4: { motion: 'clap', mood: 'joy' } },
      }),
      {
        at: [270, -480],
        scale: 0.88,
      },
    ),
    xinlang: figure(groom, { at: [40, -500], scale: 0.95 }),
    baobiao4: figure(bodyguard, { at: [-330, -450], scale: 0.88 }),
    baobiao5: figure(bodyguard, { at: [560, -450], scale: 0.88 }),
    jiesuan_nv: figure(guest('stand'), { at: [-190, -550] }),
  },
  pages: {
    lost: {
      hall2: picture(backdrop('wedding')),
      xinlang2: figure(groom, { at: [190, -520] }),
      nvgui: figure(guest('kneel'), { at: [-150, -550] }),
    },
  },
});
