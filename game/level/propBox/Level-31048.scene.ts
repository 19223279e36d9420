// A dragon is covered with barnacles, and has himself scraped. They paid rent.

import { line, oval, path, rect, repeat, type Svg } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { heartBar, propBoxScene, touched } from './propBox.scene.ts';

/**
 * Lets a picture's options say just hidden, by property shorthand, for parts that start out of
 * sight.
 */
const hidden = true;
/**
 * Height of the meat, which lies well below the tools: they sit at y -275, where the girl's hands
 * are.
 */
const ROW = -585;
/** The hands of the girl who has the tools. */
const [LEFT, RIGHT] = [
  [199, -275],
  [321, -275],
] as const;
/** A small volcano with a hole on top. */
const cone = (x: number, y: number, size: number): Svg =>
  path(`M${x - size} ${y}L${x - size * 0.45} ${y - size}H${x + size * 0.45}L${x + size} ${y}Z`, '#d9d3cf') +
  repeat(3, i => {
    // The index 0, 1, 2 becomes -1, 0, 1, so the ridges lie left of, on and right of the middle.
    const side = i - 1;
    // A ridge starts three quarters of the way up and ends 4 above the foot, spreading as it
    // falls. For the cone at (62, 96) with size 40, the right one runs from (72, 66) to (84, 92),
    // inside a slope that reaches x 102 at the foot.
    return line(`${x + side * size * 0.25},${y - size * 0.75} ${x + side * size * 0.55},${y - 4}`, '#a89ea3', 4);
  }) +
  oval(x, y - size, size * 0.5, size * 0.2, '#f4efe9') +
  oval(x, y - size, size * 0.32, size * 0.12, '#4a3558');
/**
 * The big cone comes last so that it overlaps the feet of the two small ones. The box leaves a
 * margin of 4 around the drawing: the cones reach from x 4 to 118 and from y 30, the rim of the
 * left one, to 96, while the box spans 0 to 122 and 26 to 100. Moving or enlarging a cone means
 * changing the box too.
 */
const BARNACLES = drawing(
  () => cone(34, 66, 30) + cone(92, 70, 26) + cone(62, 96, 40),
  () => ({ x: 0, y: 26, width: 122, height: 74 }),
);
/** Where a barnacle has been pulled off. */
const SORE = drawing(
  () => oval(30, 22, 28, 20, '#ff9a8a') + oval(30, 22, 16, 11, '#e0303f'),
  () => ({ x: 0, y: 0, width: 60, height: 44 }),
);
/**
 * Keeps the literal types of the slot, so that a misspelt place on the body fails to compile. The
 * offsets shift a clump from its anchor, which is how two of them fit on the one head.
 */
const barnacle = (at: 'chest' | 'head' | 'handLeft', size: number, dx = 0, dy = 0) =>
  ({ icon: BARNACLES, at, size, dx, dy }) as const;
/**
 * The numbers in the slot and act names are step ids. Four clumps go with steps 1, 2, 4 and 6;
 * step 3 has none, since it brings up a boat instead. After step 6 the sore takes the clump's
 * place on the left hand, and the plaster of step 7, 64 against 44, is big enough to cover it. The
 * swimmer spreads this object and changes just the view of the body, so the acts for step 9 and
 * for the win belong here, although they are played in the sea.
 */
const dragon = animal('dragon', {
  mood: 'sad',
  slots: {
    before_1: barnacle('chest', 150),
    before_2: barnacle('head', 125, 62, 45),
    before_4: barnacle('head', 110, -78, 95),
    before_6: barnacle('handLeft', 95),
    after_6: { icon: SORE, at: 'handLeft', size: 44, hidden },
    after_7: { icon: 'adhesive-bandage', at: 'handLeft', size: 64, hidden },
  },
  acts: {
    animation: { motion: 'dance', mood: 'sad' },
    while: { motion: 'shake', mood: 'happy' },
    at_5: { motion: 'eat', mood: 'joy' },
    at_8: { motion: 'float', mood: 'joy' },
    at_each_9: { motion: 'shake', mood: 'happy' },
    at_9: { motion: 'happy', mood: 'love' },
    at_win: { motion: 'float', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/** For the number of a flat. */
const plate = drawing(
  () => rect(0, 0, 104, 62, '#274f8f', 10) + rect(5, 5, 94, 52, '#3b76c4', 7),
  () => ({ x: 0, y: 0, width: 104, height: 62 }),
);
/** In profile, with his back to be scratched. */
const swimmer = { ...dragon, body: { ...dragon.body, view: 'left' } } as const;
/**
 * The tool slots bear the same names as the worn things of the scene, and a thing's hand must
 * agree with its spot: handLeft goes with LEFT, handRight with RIGHT. The hands are reused in
 * turn. Hammer and sandpaper are spent in steps 1 and 2, screwdriver and tweezers wait for step 3,
 * and the plaster waits for step 6, when the screwdriver has left the left hand. LEFT and RIGHT
 * are fixed points, so moving shifu means moving them as well.
 */
const keeper = person('girl', {
  wears: 'overalls',
  color: 'blue',
  mood: 'happy',
  slots: {
    hat: { look: 'strawHat' },
    chuizi: { icon: 'hammer', at: 'handLeft', size: 110 },
    shazhi: { icon: 'draw:sandpaper', at: 'handRight', size: 100 },
    luosidao: { icon: 'screwdriver', at: 'handLeft', size: 105, hidden },
    niezi: { icon: 'draw:tweezers', at: 'handRight', size: 105, hidden },
    bengdai: { icon: 'adhesive-bandage', at: 'handLeft', size: 100, hidden },
  },
  acts: { animation: { motion: 'idle', mood: 'happy' }, at_win: { motion: 'thumbsUp', mood: 'joy' } },
});

/**
 * The steps form one chain. Most name their forerunner with after, but 3 and 8 use behind, because
 * they share the same area over the dragon and must not both be open. Tools may land on the small
 * spot or on long, which covers the whole dragon, so aim is forgiving. The shore gives way to the
 * sea after step 8. The number 5 in step 9 has to agree with the heart bar and with the strokes:
 * four each_9 lines and sounds, then the step's own for the fifth. Step ids recur in slots, acts
 * and lines, so renumber them together.
 */
export default propBoxScene({
  id: 31048,
  name: '给龙刮藤壶',
  title: '把龙身上的藤壶清干净',
  loses: { at: 3, back: 'mistake' },
  levelType: '动脑',
  counts: true,
  view: { at: [0, -60], width: 740 },
  bubbles: {
    talk1: { at: [-60, 125], who: ['swims', 'dragonSk'], voice: 'monster' },
    talk2: { at: [265, 40], who: 'shifu', tail: 'right' },
    talk3: { at: [180, -310], who: 'tenants', tail: 'right', voice: 'baby' },
  },
  sounds: {
    ...Object.fromEntries(
      ['each_9', 'each_9_2', 'each_9_3', 'each_9_4', '9'].map(stroke => [
        `once_${stroke}`,
        { sound: 'scratch' } as const,
      ]),
    ),
    splash: { sound: 'splash' },
    bgm: { music: 'playful' },
    bgm_win: { music: 'party' },
  },
  lines: {
    start: ['talk1', '飞不动了，身上长了一层壳'],
    start2: ['talk2', '是藤壶，大的耳背，小的跟着大的'],
    not_2: ['talk1', '疼，大的不搬走，小的不肯走'],
    not_6: ['talk1', '疼，饿着肚子，更怕疼了'],
    each_9: ['talk1', '往左点'],
    each_9_2: ['talk1', '再往左点'],
    each_9_3: ['talk1', '过了，回来点'],
    each_9_4: ['talk1', '对对对，就这儿，我自己够不着'],
    lose: ['talk1', '疼死我了，不刮了，我长着'],
    win: ['talk1', '轻了八百斤，我又能飞了'],
    win2: ['talk3', '大哥，押金退一下，我们搬走了'],
    win3: ['talk1', '坏了，这些都是我的租客'],
  },
  vain: {
    shifu: ['talk2', '我只管递工具，你来弄'],
    brought: ['talk1', '这个放我身上干啥'],
    after_2: { before_3: { dragonSk: ['talk1', '嗝，还卡着呢'] } },
    before_6: { dragonSk: ['talk1', '光摸不管用，它们住惯了'] },
    before_7: { dragonSk: ['talk1', '轻点，刚夹过的地方还疼'] },
  },
  things: {
    chuizi: { what: 'icon:hammer', at: LEFT, size: 105, worn: true },
    shazhi: { what: 'sandpaper', at: RIGHT, size: 105, worn: true },
    luosidao: { what: 'icon:screwdriver', at: LEFT, size: 100, behind: 3, worn: true },
    niezi: { what: 'tweezers', at: RIGHT, size: 100, behind: 3, worn: true },
    rou: { what: 'icon:meat-on-bone', at: [200, ROW], size: 105, behind: 4 },
    bengdai: { what: 'icon:adhesive-bandage', at: LEFT, size: 100, behind: 6, worn: true },
  },
  steps: [
    {
      id: 1,
      tips: '拖动锤子到龙身上',
      takes: 'chuizi',
      onto: ['xiong', 'long'],
      works: 'hit',
      says: ['talk1', '咚咚咚，里面有人说请进'],
    },
    {
      id: 2,
      tips: '拖动砂纸到龙身上',
      takes: 'shazhi',
      onto: ['you', 'long'],
      works: 'rub',
      after: 1,
      says: ['talk1', '沙沙的，鳞片都反光了'],
      next: ['talk1', '嗝，嗝，我好像噎着了'],
    },
    {
      id: 3,
      tips: '点击龙拍拍他',
      by: 'tap',
      behind: 2,
      area: [340, 480, { at: [-75, -190] }],
      says: ['talk1', '嗝，吐出来一艘小船'],
      next: ['talk2', '这家装修过，拔不动，一转倒松了'],
    },
    {
      id: 4,
      tips: '拖动螺丝刀到龙身上',
      takes: 'luosidao',
      onto: ['zuo', 'long'],
      works: 'rub',
      after: 3,
      says: ['talk1', '还有个咬着我，我也饿着呢'],
    },
    { id: 5, tips: '拖动肉到龙嘴里', takes: 'rou', onto: 'zui', after: 4, says: ['talk1', '嘴忙着呢，疼也没空喊'] },
    {
      id: 6,
      tips: '拖动夹子到龙身上',
      takes: 'niezi',
      onto: ['shou', 'long'],
      works: 'dab',
      after: 5,
      says: ['talk2', '夹出来一块门牌，三零二'],
    },
    {
      id: 7,
      tips: '拖动创可贴到龙身上',
      takes: 'bengdai',
      onto: ['shou', 'long'],
      works: 'dab',
      after: 6,
      says: ['talk1', '这么大的龙，这么小的贴'],
      next: ['talk1', '晒一天了，再晒就成龙干了'],
    },
    {
      id: 8,
      tips: '滑动龙送他下水',
      by: 'any',
      behind: 7,
      area: [340, 480, { at: [-75, -190] }],
      says: ['talk1', '扑通'],
      next: ['talk1', '舒服，水位涨了两米，就是背还痒'],
    },
    {
      id: 9,
      tips: '滑动龙背五次给他挠痒',
      by: 'any',
      times: 5,
      of: 'bei',
      after: 8,
      says: ['talk1', '哎哟，就是这儿，升天了'],
    },
  ],
  game: {
    before_8_2: group({
      shore: picture(backdrop('seaside')),
      dragonSk: figure(dragon, { at: [-70, -430], scale: 1.2 }),
      shifu: figure(keeper, { at: [265, -440], scale: 0.85 }),
      after_3: picture('icon:sailboat', { at: [-235, -440], size: 90, hidden }),
      after_6: group(
        { plate: picture(plate, { size: [104, 62] }), number: words('302', { letters: 36, color: '#ffffff' }) },
        { at: [120, -440], hidden },
      ),
      while_2: picture('icon:sparkles', { at: [20, -55], size: 100, hidden }),
      splash: picture('splash', { at: [60, -215], size: 260, hidden }),
      zui: area([220, 320], { at: [-70, -115] }),
      long: area([420, 540], { at: [-70, -180] }),
      xiong: area([150, 110], { at: [-70, -280] }),
      you: area([125, 100], { at: [20, -15] }),
      zuo: area([110, 100], { at: [-185, -100] }),
      shou: area([100, 90], { at: [-130, -310] }),
    }),
    after_8_2: group(
      {
        sea: picture(backdrop('underwater')),
        swims: figure(swimmer, { at: [-60, -430], scale: 1.3 }),
        bubbles: picture('bubbles', { at: [190, -80], size: 200 }),
        bar1: heartBar(9, 5, [310, -150]),
        bei: touched([330, 420], { at: [-60, -180] }),
        after_win2: group(
          {
            tenants: picture(BARNACLES, { at: [180, -365], size: 160 }),
            luggage: picture('icon:luggage', { at: [300, -360], size: 80 }),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
  },
});
