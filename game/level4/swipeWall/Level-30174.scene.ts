// She freezes in her basin and he boils in his, and people hand them one thing after the other. Then
// a neighbour asks why they don't change basins. What the one can't stand does the other one good.

import { line, path } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { bambooBed, heatLamp, overHead } from './bath.scene.ts';
import { pairStoryScene } from './pairStory.scene.ts';

/**
 * For the sixth step's microphone and phone. The microphone adds a `z` of 94, which lifts it above
 * the basin at 92.
 */
const held = (icon: string, size = 96) => ({ icon, at: 'handRight', size }) as const;
/**
 * The other hand, for the paper and the shaver of the seventh step, so they don't land on what the
 * sixth step put in the right one. Inside the steps, `left:` is a key for a choice and has nothing
 * to do with this function, though `left('roll-of-paper')` calls it.
 */
const left = (icon: string, size = 84) => ({ icon, at: 'handLeft', size }) as const;
/** On the rim of the basin, where it stays. */
const rim = (icon: string, dx: number, size = 70) => ({ icon, at: 'feet', size, dx, dy: -121, z: 94 }) as const;
/** On the ground before it. */
const before = (icon: string, dx: number, size = 96) => ({ icon, at: 'feet', size, dx, dy: -8, z: 95 }) as const;
/**
 * The ice is listed first and larger, 110 against 84, so it shows all round the fish that lies on
 * it. The result sits in her slot `bing`, on the edge of the basin.
 */
const frozenFish = collage(['icon:ice', 0, 0, 110], ['icon:tropical-fish', 0, 0, 84]);
/** Crumbs of ice, away from her eyes and her mouth. */
const frost = drawing(
  () =>
    [
      [24, 10],
      [70, 2],
      [116, 10],
      [4, 52],
      [136, 52],
      [20, 84],
      [120, 84],
    ]
      .map(([x, y]) => path(`M${x} ${y! - 11}l8 11l-8 11l-8 -11Z`, '#e4f7ff', 'stroke="#5fb8ff" stroke-width="3"'))
      .join(''),
  () => ({ x: 0, y: 0, width: 140, height: 110 }),
);
/** The towel round her head and her bun, with a slit for the eyes. */
const turban = drawing(
  () =>
    path(
      'M0 -136 C44 -136 50 -86 72 -56 C88 -20 86 48 58 80 Q30 100 0 100 Q-30 100 -58 80 C-86 48 -88 -20 -72 -56 C-50 -86 -44 -136 0 -136 Z M-52 -18 Q0 -28 52 -18 V18 Q0 24 -52 18 Z',
      '#5fb8ff',
      'fill-rule="evenodd"',
    ) +
    line('-62,-56 0,-34 62,-62', '#3f96dc', 5) +
    line('-70,44 0,58 70,40', '#3f96dc', 5) +
    line('-44,-88 0,-74 44,-92', '#ffffff', 6),
  () => ({ x: -118, y: -136, width: 236, height: 236 }),
);
/**
 * Depth is set by hand: the basin is at 92, the fish at 93, things on the rim at 94, things on the
 * ground at 95 and the towel round her head at 96. A new piece needs a `z` that fits this order,
 * or the basin will cover it. Two slots are there to be taken away: the fire hides `bing` and the
 * shaver hides `zha`, so neither name can change alone.
 */
const cold = person('woman', {
  hair: 'bun',
  hairColor: 'black',
  wears: 'sundress',
  color: 'sky',
  pose: 'sit',
  shoes: 'none',
  slots: {
    zha: { icon: frost, at: 'face', size: 112 },
    bing: { icon: frozenFish, at: 'feet', size: 90, dx: -70, dy: -113, z: 93 },
    pen: { icon: 'draw:basin', at: 'feet', size: 300, dy: 8, z: 92, color: 'sky' },
  },
  acts: {
    animation: { motion: 'shake', mood: 'cold' },
    wrong: { motion: 'shake', mood: 'angry' },
    at_won: { motion: 'idle', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * His basin has the same size, shift and depth as hers and differs in colour, so what the steps
 * place on the rim or the ground fits either person. He has no `bing` and no `zha`, which is why
 * the fire and the shaver have a separate `second` form without `hides`. The steam stands at 84 to
 * one side, where her fish is at -70 to the other.
 */
const hot = person('athlete', {
  pose: 'sit',
  shoes: 'none',
  slots: {
    han: { look: 'sweat' },
    qi: { icon: 'draw:steam', at: 'feet', size: 130, dx: 84, dy: -129, z: 93 },
    pen: { icon: 'draw:basin', at: 'feet', size: 300, dy: 8, z: 92, color: 'red' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'angry' },
    wrong: { motion: 'shake', mood: 'angry' },
    at_won: { motion: 'idle', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * She is first in `people`, so `first` says what she should get: in the second step `right` gives
 * her the heat lamp and him the bamboo bed. Things pile up over the steps, so their places are
 * spread out: the fire at -20 and 76 wide reaches to 18, and the heater or fan at 70 and 96 wide
 * begins at 22. In the last step she gets both pieces and he nothing, so `says` has one line. The
 * neighbour stays hidden until `won_2`, and her bubble names her by the same `after_won_2`.
 */
export default pairStoryScene({
  id: 30174,
  name: '一盆冰一盆火',
  title: '别把东西送错盆',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    at: [0, -190],
    width: 720,
    of: {
      cun0: picture(backdrop('village')),
      a0: figure(cold, { at: [-150, -500], scale: 1.1 }),
      b0: figure(hot, { at: [150, -500], scale: 1.1 }),
    },
  },
  calls: '冷盆里的她',
  secondFirst: true,
  takerAlone: true,
  endsHere: ['won', 'lost'],
  size: 1.1,
  people: [cold, hot],
  bubbles: {
    talk1: { at: [-165, 60], who: ['a1', 'nv1'] },
    talk2: { at: [165, 60], who: ['b1', 'nv2'], tail: 'right' },
    lin_talk: { at: [0, 130], who: 'after_won_2' },
  },
  lines: {
    begin: ['talk1', '谁打的水，盆里有条冻鱼'],
    begin_2: ['talk2', '我这盆能下面条了'],
    won: ['talk2', '送了八样，总算舒服了'],
    won_2: ['lin_talk', '你俩把盆换一下不就行了'],
    lost: ['talk2', '我不泡了，我已经入味了'],
  },
  steps: [
    {
      asks: '东西自己掉，拖人去接',
      left: ['冰块', 'icon:ice', rim('ice', -20)],
      right: [
        '柴火',
        'icon:fire',
        { first: { shows: before('fire', -20, 76), hides: ['bing'] }, second: { shows: before('fire', -20, 76) } },
      ],
      first: 'right',
      says: ['盆底一热，冻鱼游走了', '嘶的一声，我不冒泡了'],
      wrong: ['你嫌我冻得还不够整齐', '水开了，谁去拿面条'],
    },
    {
      asks: '谁家抬来这么大两样',
      left: ['竹凉床', bambooBed, { icon: bambooBed, at: 'behind', size: 290, dy: 40 }],
      right: ['浴霸', heatLamp, overHead],
      first: 'right',
      says: ['它一亮，眉毛先化了', '后背一靠，凉到脚后跟'],
      wrong: ['我是来洗澡的，不是来冬眠的', '上面烤下面煮，我是火锅吗'],
    },
    {
      asks: '谁家搬来两台机器',
      left: ['电暖气', drawProp('heater', { on: 1 }), { ...before('draw:heater', 70), drawn: { on: 1 } }],
      right: ['电风扇', 'fan', before('draw:fan', 70)],
      first: 'left',
      says: ['它一热，我给它让半个盆', '上半身凉了，下半身还在煮'],
      wrong: ['一阵风，把我冻成了雕像', '它也热我也热，谁给谁扇'],
    },
    {
      asks: '洗澡总得用点啥',
      left: ['十三合一', 'pumpBottle', rim('draw:pumpBottle', 100)],
      right: ['生姜浴盐', 'icon:ginger-root', rim('ginger-root', 100)],
      first: 'right',
      says: ['姜一搓，后背有人放炮', '洗头洗脚洗车，一瓶全凉快'],
      wrong: ['凉上加凉，十三种凉', '又煮又放姜，是要去腥吗'],
    },
    {
      asks: '泡澡得有个伴',
      left: ['一盆热泡泡', 'icon:bubbles', { icon: 'draw:foam', at: 'chest', size: 150, dy: 50 }],
      right: ['小黄鸭', 'rubberDuck', { icon: 'draw:rubberDuck', at: 'chest', size: 96, dy: 60 }],
      first: 'left',
      says: ['一身热泡泡，像穿了件毛衣', '鸭子说水温刚好，它骗人'],
      wrong: ['鸭子游一圈，冻成了冰雕', '泡泡一盖，我成了汤圆'],
    },
    {
      asks: '闲着也是闲着，解个闷',
      left: ['话筒', 'icon:microphone', { ...held('microphone'), z: 94 }],
      right: ['烫手的手机', 'icon:mobile-phone', held('mobile-phone')],
      first: 'right',
      says: ['刷了一天，烫得正好捂手', '唱首雪花飘，越唱越凉'],
      wrong: ['一开口，全是颤音', '手机也发烧，我俩抱头哭'],
    },
    {
      asks: '她一脸冰碴子，他一头汗',
      left: ['纸巾', 'icon:roll-of-paper', left('roll-of-paper')],
      right: [
        '剃须刀',
        'shaver',
        { first: { shows: left('draw:shaver'), hides: ['zha'] }, second: { shows: left('draw:shaver') } },
      ],
      first: 'right',
      says: ['刮一刮，冰碴子都下来了', '擦了一卷，汗还没排完队'],
      wrong: ['擤出来俩冰球', '刮完才发现，胡子是挡汗的'],
    },
    {
      asks: '要出盆了，他说谁也别给他盖',
      left: ['毛巾', 'towel', { look: 'scarf', color: 'sky' }],
      right: ['浴衣', 'icon:kimono', { wear: 'robe', color: 'blue' }],
      both: [
        '毛巾+浴衣',
        collage(['icon:kimono', 24, -14, 110], ['towel', -44, 20, 84]),
        [
          { wear: 'robe', color: 'blue' },
          { icon: turban, at: 'face', size: 236, dy: -20, z: 96 },
        ],
      ],
      opening: 'onto',
      stands: 'right',
      first: 'right',
      says: ['裹严实了，就露俩眼睛'],
      wrong: ['就给一样，我又冻上了', '刚凉下来，你又给我捂上'],
    },
  ],
  map1: {
    cun1: picture(backdrop('village')),
    a1: figure(cold, { at: [-150, -500], scale: 1.1 }),
    b1: figure(hot, { at: [150, -500], scale: 1.1 }),
  },
  map2: {
    cun: picture(backdrop('village')),
    after_won_2: figure(person('oldWoman', { acts: { at_won_2: { motion: 'point', mood: 'smug' } } }), {
      at: [0, -330],
      scale: 0.85,
      hidden: true,
    }),
  },
  map3: {},
});
