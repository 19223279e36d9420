// He takes the fan apart and cleans it, piece by piece, on the hottest day of the year. When it runs, it snows.
// The window tells the season. The photo on the wall tells how many years it has been: the baby has a son. It hangs on the
// three screws that he has put away so well.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  collage,
  component,
  figure,
  group,
  type Place,
  picture,
  portrait,
  shadowless,
  touched,
} from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Allows the shorthand `{ hidden }` on whatever must start out of sight. A picture whose name
 * begins with `after_` or `from` needs it, or it would show from the very start; one named
 * `before_` does without.
 */
const hidden = true;
/**
 * The middle of the fan, shared by its parts when they come off and when they go back on, so
 * moving it moves them together. The screws are offsets from it: screw1 sits at [70 - 110, -20 +
 * 90], which is [-40, 70], and tight1 repeats the same sum so that it returns to the same hole.
 * The stand, the fluff on the parts being washed and the `fan` drop area have their own numbers
 * and must be moved by hand.
 */
const HUB = [70, -20] as const;
/** Where its parts are washed. */
const TUB = [70, -270] as const;

/**
 * Drawn upwards from its foot, with negative y going up: the base ends at 2, the pole reaches -230
 * and the motor sits at -236. That suits `stands`, by which both the opening page and the game
 * place it. Its colours are fixed, because the stand has no dirty picture of its own; the fluff is
 * laid over it instead.
 */
const stand = drawing(
  () => rect(-12, -230, 24, 220, '#8fb8d8') + rect(-90, -20, 180, 22, '#5f93ba', 11) + dot(0, -236, 46, '#5f93ba'),
);
/**
 * Twelve spokes, one every 30 degrees: i = 3 gives an angle of half pi and ends at [0, 134]. The
 * outer ring is 12 thick around radius 138, so it covers 132 to 144 and the spoke ends are hidden
 * in it. Both nets use this drawing and differ by colour alone: greys while dirty, a pale green in
 * the basin, blues when clean.
 */
const guard = (colour: string) =>
  drawing(
    () =>
      dot(0, 0, 138, 'none', `stroke="${colour}" stroke-width="12"`) +
      dot(0, 0, 92, 'none', `stroke="${colour}" stroke-width="5"`) +
      [...Array(12)]
        .map((_, i) =>
          line(
            [
              [0, 0],
              [134 * Math.cos((i * Math.PI) / 6), 134 * Math.sin((i * Math.PI) / 6)],
            ],
            colour,
            5,
          ),
        )
        .join(''),
  );
/**
 * One blade, turned by 0, 120 and 240 degrees around the origin, which must stay the axis or the
 * blades would wobble when they spin. The hub comes last to cover the three roots, and keeps its
 * blue whatever colour the blades have. The farthest corner, 30,-124, is about 128 from the
 * middle, so the blades stay within the guard's outer ring, which begins at 132.
 */
const blades = (colour: string) =>
  drawing(
    () =>
      [0, 120, 240]
        .map(turn => `<g transform="rotate(${turn})">${shape('0,0 -46,-60 -30,-120 30,-124 52,-70', colour)}</g>`)
        .join('') + dot(0, 0, 24, '#5f93ba'),
  );
/**
 * A tree before a sky, in a square of 180 around the origin. Given a leaf colour it gets three
 * round crowns; without one it gets two bare branches. `more` is markup and is added last, so that
 * the sun or the snow lies on top of the tree.
 */
const view = (sky: string, leaves: string, more = '') =>
  drawing(
    () =>
      rect(-90, -90, 180, 180, sky) +
      rect(-10, -10, 20, 100, '#8a6a4a') +
      (leaves
        ? dot(-26, -26, 34, leaves) + dot(28, -30, 36, leaves) + dot(0, -56, 34, leaves)
        : line('0,0 -36,-50', '#8a6a4a', 8) + line('0,-4 34,-56', '#8a6a4a', 8)) +
      more,
  );
/**
 * Plain markup and not a drawing, since it is handed to `view` as `more` and joined to a string
 * there. The white strip runs from 66 to 90, the bottom edge of the view, and so covers the foot
 * of the trunk. The points are typed as number arrays and not as pairs, hence the `!` after x and
 * y.
 */
const flakes =
  [
    [-60, -60],
    [50, -70],
    [-40, 10],
    [66, 30],
    [-70, 60],
  ]
    .map(([x, y]) => dot(x!, y!, 8, '#ffffff'))
    .join('') + rect(-90, 66, 180, 24, '#ffffff');
/**
 * The head is at the top and the cord hangs below it. Three pictures share this drawing: `plug` at
 * y -165, `plug2` at -275 once step 1 is done, and `after_20b` at -165 again. The plug thus comes
 * down by 110 and ends where it began.
 */
const plug = drawing(() => line('0,-20 0,40', '#3a3346', 12) + rect(-22, -50, 44, 36, '#3a3346', 8));
/**
 * Stands between the still rotor and the turning blades while the fan runs. Without it the rotor,
 * which is there from the start to be taken off later, would show through behind the moving ones.
 */
const disc = drawing(() => dot(0, 0, 124, '#d8d2cc'));
/** All of it, or one half. */
const fluff = (half?: 0 | 1) =>
  drawing(
    () =>
      [...Array(12)]
        .map((_, i) =>
          half === undefined || i % 2 === half
            ? oval(-90 + ((i * 67) % 180), -80 + ((i * 53) % 160), 28 + (i % 3) * 7, 17, '#b3aaa0', 'opacity=".92"')
            : '',
        )
        .join(''),
    () => ({ x: -130, y: -100, width: 260, height: 200 }),
  );
/**
 * Just a ring, with no fill, so that the net stays visible inside it. At 20 thick around radius
 * 140 it covers 130 to 150, which hides the guard's own edge at 132 to 144. The 300 given to
 * `ring` in the game is therefore its full width.
 */
const rim = drawing(() => dot(0, 0, 140, 'none', 'stroke="#4a7fb0" stroke-width="20"'));
/**
 * All three in one picture, because they are dragged back as one thing, `bolts`. The same collage
 * hangs by the photo from step 9 to 18, at the same place and size as `bolts`, so the one can take
 * over from the other without a jump. Until step 9 single screws lie in the bowl.
 */
const screws = collage(['screw', -40, 0, 56], ['screw', 0, 8, 56], ['screw', 40, 0, 56]);
/**
 * The bar is 48 long on a dot 60 wide, so it stays inside the edge.
 */
const knob = drawing(() => dot(0, 0, 30, '#5f93ba') + rect(-5, -24, 10, 48, '#3f6f94', 4));
/** One of its parts, as it sits there. */
const part = (what: ReturnType<typeof drawing>, size: number) => touched(what, { at: HUB, size: [size, size] });
/** Of soap, on their way like wild geese. */
const bubbles = drawing(() =>
  [...Array(7)]
    .map((_, i) => dot(i * 34 - 102, Math.abs(i - 3) * 20 - 30, 13, '#dff3ff', 'stroke="#7fc0ee" stroke-width="4"'))
    .join(''),
);
/**
 * Shared by the blades that run before step 1, those that run after step 20 and the whole fan on
 * the opening page, so that they all turn at one pace.
 */
const spins = component('NodeAnimation', { motion: 'swing', size: 180, seconds: 0.6 });

/**
 * His slots are named after steps, and so the work ages him: shorts and sweat give way to a hoodie
 * at 9, a moustache comes at 12, a scarf and grey hair at 16, a hat and a white beard at 18. A
 * letter at the end, as in `before_9b`, keeps the key unique where two slots share a step. The
 * same figure serves the opening page and the game, so a change here shows in both.
 */
const father = person('father', {
  wears: 'nothing',
  shoes: 'sneakers',
  mood: 'sad',
  slots: {
    before_9b: { wear: 'shorts' },
    before_9: { look: 'sweat' },
    after_9: { wear: 'hoodie', color: 'orange', hidden },
    after_16: { look: 'scarf', color: 'red', hidden },
    after_12: { look: 'moustache', color: 'grey', hidden },
    after_16b: { hair: 'short', color: 'grey', hidden },
    after_18: { look: 'beanieHat', color: 'red', hidden },
    after_18b: { look: 'longBeard', color: 'white', hidden },
  },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_7: { motion: 'still', mood: 'happy' },
    at_20: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'still', mood: 'cold' },
    at_lose: { motion: 'still', mood: 'sad' },
  },
});
/**
 * Appears on the page after the win, under the name `after_win2`, which the bubble `talk2` points
 * at; rename both together. His winter clothes go with his line that it is eight below zero
 * outside.
 */
const son = person('man', {
  wears: 'trenchCoat',
  color: 'navy',
  mood: 'cold',
  slots: { hat: { look: 'beanieHat' }, scarf: { look: 'scarf' } },
  acts: { animation: { motion: 'still', mood: 'cold' } },
});
/**
 * Appears as `after_win3` and speaks through `talk3`. He asks his grandfather what a fan is, so he
 * must look clearly younger: his scale is 0.65 beside the son's 1.2.
 */
const grandson = person('boy', {
  wears: 'hoodie',
  color: 'yellow',
  mood: 'happy',
});
/** The son, as old as he is by now. */
const photo = (...people: readonly Art[]) =>
  collage(
    [drawing(() => rect(-62, -62, 124, 124, '#c9913f', 6) + rect(-52, -52, 104, 104, '#fff3d9', 3)), 0, 0],
    ...people.map((who, i) => [who, people.length > 1 ? i * 46 - 23 : 0, 0, people.length > 1 ? 54 : 84] as const),
  );

/**
 * Made anew on each call, as the page and the game each hold one. The seasons meet at steps 10, 15
 * and 18, where one view ends and the next begins, so a changed bound must be changed in both
 * neighbours or the window shows two views or none. The frame comes last and, at 210, reaches over
 * the edges of the 180 wide views.
 */
const outside = () =>
  group(
    {
      before_10: picture(view('#8fd4ff', '#5fb85a', dot(60, -60, 22, '#ffd04a'))),
      from10to15: picture(view('#ffe0b0', '#f0922e'), { hidden }),
      from15to18: picture(view('#cfd6e2', ''), { hidden }),
      after_18: picture(view('#b9c6dc', '', flakes), { hidden }),
      frame: picture('windowFrame', { size: 210 }),
    },
    { at: [132, 246] },
  );
/** As it stands there before, and when all is done. */
const wholeFan = (colour: string, place: Place = {}) =>
  group(
    {
      blades: picture(shadowless(blades(colour)), { has: [spins] }),
      net: picture(shadowless(guard('#7fb0d4'))),
      edge: picture(shadowless(rim)),
    },
    place,
  );

/**
 * The order comes from `after`, not from the ids: 31 to 35 run one by one between 18 and 19. Step
 * 18 takes `wet`, which `mixes` makes of `dry` and `water`. Step 20 asks just for step 1, as plug2
 * can be swiped from then on; the play script loses by doing so before the parts are back. The
 * loose parts in `things` take over at 18 from pictures in `laidDown` with the same place and
 * size, such as the rim at [200, -385] and 110, so change both together.
 */
export default toolJobScene({
  id: 31310,
  sounds: {
    once_1: { sound: 'pop' },
    ...Object.fromEntries(
      ['screw1', 'screw2', 'screw3', '2'].map(screw => [`once_${screw}`, { sound: 'zip' } as const]),
    ),
    ...Object.fromEntries([3, 4, 6, 7].map(part => [`once_${part}`, { sound: 'drop' } as const])),
    once_5: { sound: 'swipe' },
    once_20: { sound: 'pop' },
  },
  name: '风扇积了层灰',
  title: '把风扇拆开洗干净',
  set: { swipeReach: 30 },
  loses: { at: 15, back: 'mistake' },
  levelType: '搞笑',
  warns: true,
  counts: '剩余错误次数:',
  view: { at: [0, 40], width: 750 },
  bubbles: {
    talk1: { at: [-255, 150], who: 'father' },
    talk2: { at: [290, 130], who: 'after_win2', tail: 'right' },
    talk3: { at: [-60, -350], who: 'after_win3' },
  },
  lines: {
    start: ['talk1', '四十度，风扇吹出来全是灰'],
    start2: ['talk1', '拆开洗洗，很快就好'],
    each_2: ['talk1', '一颗，放碗里，别滚了'],
    each_2_2: ['talk1', '第二颗，碗里有伴了'],
    no_1: ['talk1', '插头先往下拔，我还想见到秋天'],
    no_2: ['talk1', '三颗螺丝还拧着呢'],
    no_3: ['talk1', '外面那圈卡着，先抽下来'],
    no_4: ['talk1', '前网罩还挡着呢'],
    no_5: ['talk1', '扇叶上有个旋钮，先点开'],
    no_6: ['talk1', '扇叶挡着后网罩呢'],
    no_7: ['talk1', '后网罩还没拆，先别忙着洗'],
    no_8: ['talk1', '灰比我还硬，啥都啃不动'],
    no_9: ['talk1', '灰软了，就等刷子来请'],
    no_10: ['talk1', '扇叶一手油，啥上去都打滑'],
    no_11: ['talk1', '泡泡都到齐了，刷子人呢'],
    no_12: ['talk1', '扇叶还没冲干净'],
    no_13: ['talk1', '网眼比针眼还小，糊死了'],
    not_14: ['talk1', '洗洁精不急，等网罩蹭过再用'],
    no_14: ['talk1', '还是一手油，越抹越匀'],
    no_15: ['talk1', '网罩还得擦一圈'],
    no_16: ['talk1', '网罩上还有沫，冲一冲'],
    no_17: ['talk1', '别弄湿，里头有人睡觉'],
    no_18: ['talk1', '底座还没擦，先别装'],
    wish_19: ['talk1', '碗咋空了，三颗螺丝我放得可好了'],
    no_19: ['talk1', '还没装完就通电，扇叶会上天'],
    no_31: ['talk1', '里面的先装，后网罩呢'],
    no_32: ['talk1', '该装扇叶了'],
    no_33: ['talk1', '扇叶没拧住，旋钮呢'],
    no_34: ['talk1', '该扣前网罩了'],
    no_35: ['talk1', '外圈还没箍上'],
    lose: ['talk1', '不洗了，我去对门蹭空调'],
    win: ['talk1', '一家人都来吹风扇'],
    win2: ['talk2', '爸，外面零下八度'],
    win3: ['talk3', '爷爷，啥是风扇'],
  },
  vain: {
    before_17: { dry: ['talk1', '这块布最后才轮到它'], water: ['talk1', '别乱泼，这桶水最后才用'] },
    dry: ['talk1', '干布擦不动，拿清水浇一浇'],
    water: ['talk1', '别乱泼，往干布上倒'],
    else: ['talk1', '别急，天黑前准好'],
    brought: ['talk1', '这个等会儿，很快就好'],
  },
  tools: {
    softener: ['sprayBottle', '软化剂'],
    brush: ['scrubBrush', '刷子'],
    cleaner: ['detergent', '清洁剂'],
    gun: ['icon:water-pistol', '水枪'],
    wool: [drawProp('wool', { color: 'grey' }), '钢丝球'],
    soap: ['pumpBottle', '洗洁精'],
    pad: ['rag', '百洁布'],
    duster: ['featherDuster', '鸡毛掸子'],
    dry: [drawProp('rag', { color: 'sky' }), '干的百洁布'],
    water: ['icon:bucket', '清水'],
    wet: [drawProp('rag', { color: 'teal' }), '湿的百洁布'],
  },
  places: { fan: '风扇' },
  mixes: { wet: ['dry', 'water'] },
  last: 20,
  things: {
    backGuard: { what: guard('#7fb0d4'), at: [-140, -300], size: 110, behind: 18 },
    cleanBlades: { what: blades('#5fc8e8'), at: [320, -385], size: 110, behind: 18 },
    knob: { what: knob, at: [-30, -392], size: 80, behind: 18 },
    frontGuard: { what: guard('#5f93ba'), at: [-150, -385], size: 110, behind: 18 },
    rim: { what: rim, at: [200, -385], size: 110, behind: 18 },
    bolts: { what: screws, at: [305, 156], size: 124, behind: 18 },
  },
  judged: ['win'],
  page0: {
    outside: outside(),
    standing: group(
      {
        foot: picture(stand, { stands: [0, -369], scale: 1.35 }),
        before_win: wholeFan('#9c948c'),
        after_win: wholeFan('#5fc8e8', { hidden }),
      },
      { at: [198, -205], scale: 1.08 },
    ),
    father: figure(father, { at: [-200, -620], scale: 1.4 }),
    after_win2: figure(son, { at: [40, -620], scale: 1.2, hidden }),
    after_win3: figure(grandson, { at: [-78, -645], scale: 0.65, hidden }),
  },
  steps: [
    { id: 1, of: 'plug', by: 'down', tips: '下滑拔掉插头', says: ['talk1', '它叹了口气，不转了'] },
    {
      id: 2,
      of: ['screw1', 'screw2', 'screw3'],
      all: true,
      by: 'tap',
      tips: '点击三颗螺丝',
      says: ['talk1', '螺丝放好，待会儿肯定找不着'],
    },
    { id: 3, of: 'ring', by: 'down', after: [1, 2], tips: '下滑外圈', says: ['talk1', '外圈下来了，像个呼啦圈'] },
    { id: 4, of: 'front', by: 'down', after: 3, tips: '下滑前网罩', says: ['talk1', '灰厚得能织毛衣'] },
    { id: 5, of: 'cap', by: 'tap', after: 4, tips: '点击旋钮', says: ['talk1', '反着拧的，说明书没骗我'] },
    { id: 6, of: 'rotor', by: 'down', after: 5, tips: '下滑扇叶', says: ['talk1', '扇叶到手，后头还有一层网'] },
    { id: 7, of: 'rear', by: 'down', after: 6, tips: '下滑后网罩', says: ['talk1', '拆完了，说了很快吧'] },
    { id: 8, takes: 'softener', onto: 'fan', works: 'dab', after: 7, says: ['talk1', '让它泡着，我先切个西瓜'] },
    { id: 9, takes: 'brush', onto: 'fan', works: 'rub', after: 8, says: ['talk1', '还是油，咦，没装上就凉快了'] },
    { id: 10, takes: 'cleaner', onto: 'fan', works: 'pour', after: 9, says: ['talk1', '起泡了，咋越洗越凉快'] },
    { id: 11, takes: 'brush', onto: 'fan', works: 'rub', after: 10, says: ['talk1', '满盆都是沫，汗都洗没了'] },
    { id: 12, takes: 'gun', onto: 'fan', works: 'shake', after: 11, says: ['talk1', '网罩三百格，刷子太胖钻不进'] },
    { id: 13, takes: 'wool', onto: 'fan', works: 'rub', after: 12, says: ['talk1', '三百格蹭完了，还是油乎乎的'] },
    { id: 14, takes: 'soap', onto: 'fan', works: 'pour', after: 13, says: ['talk1', '泡泡都排着队往南飞'] },
    { id: 15, takes: 'pad', onto: 'fan', works: 'rub', after: 14, says: ['talk1', '一圈沫，没插电都这么凉'] },
    { id: 16, takes: 'gun', onto: 'fan', works: 'shake', after: 15, says: ['talk1', '水冰手了，咦，底座里有呼噜声'] },
    {
      id: 17,
      takes: 'duster',
      onto: 'fan',
      works: 'shake',
      after: 16,
      says: ['talk1', '底座里有只蛐蛐，说开春再叫它'],
    },
    { id: 18, takes: 'wet', onto: 'fan', works: 'rub', after: 17, says: ['talk1', '亮了，现在装回去，里面的先装'] },
    { id: 31, extra: true, takes: 'backGuard', onto: 'fan', after: 18 },
    { id: 32, extra: true, takes: 'cleanBlades', onto: 'fan', after: 31 },
    { id: 33, extra: true, takes: 'knob', onto: 'fan', after: 32 },
    { id: 34, extra: true, takes: 'frontGuard', onto: 'fan', after: 33, says: ['talk1', '咔嗒，对上了'] },
    { id: 35, extra: true, takes: 'rim', onto: 'fan', after: 34 },
    {
      id: 19,
      takes: 'bolts',
      onto: 'fan',
      after: [31, 32, 33, 34, 35],
      tips: '从里到外拖动零件到风扇，|拖动照片上的螺丝到风扇',
      says: ['talk1', '装好了，照片先在地上歇会'],
    },
    { id: 20, of: 'plug2', by: 'up', after: 1, tips: '上滑插上插头', says: ['talk1', '转了，转了，阿嚏'] },
  ],
  game: {
    room: picture(backdrop('room')),
    outside: outside(),
    before_19: group({
      photos: group(
        {
          before_7: picture(photo(portrait(person('baby', { mood: 'joy' })))),
          from7to12b: picture(photo(portrait(person('schoolboy', { mood: 'happy' }))), { hidden }),
          from12to16b: picture(
            photo(portrait(person('man', { mood: 'happy', slots: { hat: { look: 'graduateHat' } } }))),
            {
              hidden,
            },
          ),
          from16to18c: picture(
            photo(portrait(person('man', { mood: 'joy' })), portrait(person('bride', { mood: 'joy' }))),
            {
              hidden,
            },
          ),
          after_18c: picture(
            photo(portrait(person('man', { mood: 'joy' })), portrait(person('baby', { mood: 'joy' }))),
            {
              hidden,
            },
          ),
        },
        { at: [305, 90] },
      ),
      from9to18: picture(screws, { at: [305, 156], size: 124, hidden }),
    }),
    after_19: picture(photo(portrait(person('man', { mood: 'joy' })), portrait(person('baby', { mood: 'joy' }))), {
      at: [-120, -372],
      angle: 12,
      hidden,
    }),
    father: figure(father, { at: [-255, -345], scale: 1 }),
    socket: picture('socket', { at: [275, -130], size: 120 }),
    plug: touched(plug, { at: [275, -165], size: [90, 130] }),
    after_1: group({ plug2: touched(plug, { at: [275, -275], size: [90, 130] }) }, { hidden }),
    stand: picture(stand, { stands: [70, -389], scale: 1.35 }),
    rear: part(guard('#8a837b'), 270),
    rotor: part(blades('#9c948c'), 240),
    before_1: group({ blur: picture(disc), turning2: picture(blades('#9c948c'), { has: [spins] }) }, { at: HUB }),
    cap: part(knob, 80),
    front: part(guard('#9c948c'), 280),
    ring: part(rim, 300),
    before_4: picture(fluff(), { at: HUB }),
    screw1: touched('screw', { at: [HUB[0] - 110, HUB[1] + 90], size: 80 }),
    screw2: touched('screw', { at: [HUB[0] + 110, HUB[1] + 90], size: 80 }),
    screw3: touched('screw', { at: [HUB[0], HUB[1] - 140], size: 80 }),
    bowl: picture('bowl', { stands: [-325, -430], size: 84 }),
    before_9: group({
      after_each_2: picture('screw', { at: [-346, -380], size: 50, hidden }),
      after_each_2_2: picture('screw', { at: [-306, -380], size: 50, hidden }),
    }),
    from17to18: picture('icon:cricket', { at: [150, -338], size: 80, hidden }),
    while_14: picture(shadowless(bubbles), { at: [70, 90], hidden }),
    laidDown: group({
      from7to12c: picture(guard('#8a837b'), { at: [-140, -300], size: 110, hidden }),
      from16to18d: picture(guard('#7fb0d4'), { at: [-140, -300], size: 110, hidden }),
      from2to9: picture('screw', { at: [-325, -378], size: 50, hidden }),
      from3to18: picture(rim, { at: [200, -385], size: 110, hidden }),
      from4to12: picture(guard('#9c948c'), { at: [-150, -385], size: 110, hidden }),
      from16to18: picture(guard('#5f93ba'), { at: [-150, -385], size: 110, hidden }),
      from5to18: picture(knob, { at: [-30, -392], size: 80, hidden }),
      from6to7: picture(blades('#9c948c'), { at: [320, -385], size: 110, hidden }),
      from12to18: picture(blades('#5fc8e8'), { at: [320, -385], size: 110, hidden }),
    }),
    from16to17: picture(fluff(0), { at: [74, -68], scale: 0.38, hidden }),
    from16to18b: picture(fluff(1), { at: [74, -68], scale: 0.38, hidden }),
    atWork: group({
      from7to12: group(
        {
          blade4: picture(blades('#a8c9c4')),
          before_9: picture(fluff(0), { at: [0, 62], scale: 0.4 }),
          before_11: picture(fluff(1), { at: [0, 62], scale: 0.4 }),
        },
        { at: TUB, hidden },
      ),
      from12to16: group(
        { grid3: picture(guard('#a8c9c4')), before_13: picture(fluff(0)), before_15: picture(fluff(1)) },
        { at: TUB, hidden },
      ),
      from8to9: picture('drops', { at: [TUB[0], TUB[1] + 40], size: 110, hidden }),
      from10to12: picture('foam', { at: TUB, size: 230, hidden }),
      from14to16: picture('foam', { at: TUB, size: 230, hidden }),
      from7to16: picture('basin', { stands: [70, -415], size: 290, hidden }),
    }),
    spray: picture(shadowless('splash'), { at: [TUB[0], TUB[1] + 50], size: 230, hidden }),
    after_31: picture(guard('#7fb0d4'), { at: HUB, hidden }),
    after_32: group(
      {
        before_20: picture(blades('#5fc8e8')),
        after_20: group(
          {
            air: picture('wind', { at: [-190, 50], size: 150 }),
            turning: picture(blades('#5fc8e8'), { has: [spins] }),
          },
          { hidden },
        ),
      },
      { at: HUB, hidden },
    ),
    after_33: picture(knob, { at: HUB, hidden }),
    after_34: picture(guard('#5f93ba'), { at: HUB, hidden }),
    after_35: picture(rim, { at: HUB, hidden }),
    after_19b: group(
      {
        tight1: picture('screw', { at: [HUB[0] - 110, HUB[1] + 90], size: 80 }),
        tight2: picture('screw', { at: [HUB[0] + 110, HUB[1] + 90], size: 80 }),
        tight3: picture('screw', { at: [HUB[0], HUB[1] - 140], size: 80 }),
      },
      { hidden },
    ),
    after_20b: picture(plug, { at: [275, -165], size: [90, 130], hidden }),
    fan: area([320, 520], { at: [70, -130] }),
  },
});
