// Nothing that she has sown comes up: everybody has eaten some of it. A few seeds are left, and one grows, with four guests in it.
// Whoever has eaten squints with content, or has turned into a melon; the hungry look at her with big eyes.
// The scarecrow has seen it all: she has eaten while she sowed.

import { oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  carried,
  collage,
  figure,
  foundRing,
  group,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { inTurn, toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * The moods that a maker handed to fed must accept. The hungry look of the sheep and the cat is
 * left out on purpose of the clue: whoever is built with fed has eaten.
 */
type Mood = 'smug' | 'shy' | 'bored' | 'happy';
/**
 * Calls the maker twice, so the hidden and the found look differ in mood alone: smug while he
 * still hides, shy once he is caught. Scale, pose and slots stay the same, and the figure does not
 * jump when it is found.
 */
const fed = (make: (mood: Mood) => Art) => ({ what: make('smug'), found: make('shy') });
/**
 * The short form for an animal that needs nothing but a kind and a scale: beast('pig', 0.44) gives
 * a smug pig and a shy one, both at 0.44. The hamster and the mouse call fed themselves, as the
 * hamster also has a colour.
 */
const beast = (kind: 'bird' | 'chicken' | 'pig' | 'duck' | 'cow', scale: number) =>
  fed(mood => standee(animal(kind, { mood }), scale));

/**
 * Drawn upwards from its base at 0,0, so it can be placed by where it stands. The body narrows
 * from 104 at the top to 76 at the base; the rim reaches from y -108 to -78 and hides the body's
 * upper edge, and the soil is painted last to lie on the rim. The falling drops and the sunflower
 * share the pot's x of 180, so the three move together.
 */
const pot = drawing(
  () =>
    shape(
      [
        [-52, -90, 0],
        [52, -90, 0],
        [38, 0, 0.2],
        [-38, 0, 0.2],
      ],
      '#d9774a',
    ) +
    rect(-62, -108, 124, 30, '#e88d5d', 8) +
    oval(0, -106, 50, 8, '#6b4430'),
);

/** What is left of sunflower seeds, at her feet from the start. */
const husks = drawing(() =>
  [
    [-92, 4, 20],
    [-70, -8, 70],
    [-52, 8, 130],
    [58, -6, 40],
    [76, 8, 100],
    [98, -2, 160],
  ]
    .map(
      ([x, y, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})">${oval(0, 0, 11, 6, '#3a2f45')}${oval(0, 0, 8, 1.6, '#fff6e0')}</g>`,
    )
    .join(''),
);

/**
 * One row each: looks, standing point, words for the tip, then voice and line, which the rest
 * pattern below gathers into says. The parrot and the chipmunk have a bare icon as what, with no
 * mood to change, so they get a drop of sweat when found. A bare icon is also placed by its
 * centre, 40 above the point given: the parrot's 170,60 becomes 170,100 at size 100.
 */
const THIEVES = {
  bird: [beast('bird', 0.4), [-262, 150], '稻草人帽子上的小鸟', 'girl', '种子？我以为是自助餐'],
  pig: [beast('pig', 0.44), [-110, 40], '篱笆前面的猪', 'man', '撒地上的，不算偷'],
  hen: [beast('chicken', 0.42), [40, 30], '母鸡', 'woman', '我帮你松土，工钱自取'],
  granny: [
    fed(mood =>
      standee(
        person('oldWoman', {
          pose: 'floor',
          mood,
          slots: { bag: { icon: 'draw:snackBag', at: 'handRight', size: 110 } },
        }),
        0.46,
      ),
    ),
    [300, -20],
    '嗑瓜子的奶奶',
    'oldWoman',
    '这瓜子炒得不够香',
  ],
  parrot: [
    { what: 'icon:parrot', found: collage(['icon:parrot', 0, 0, 110], ['sweat', 50, 40, 40]) },
    [170, 60],
    '鹦鹉',
    'boy',
    '不是我，不是我，是我',
  ],
  father: [
    {
      what: collage(['shortLegs', 0, -62, 54], ['haystack', 0, 0, 150]),
      found: standee(
        person('father', {
          mood: 'shy',
          pose: 'floor',
          slots: { bag: { icon: 'draw:snackBag', at: 'handRight', size: 110 } },
        }),
        0.46,
      ),
    },
    [-300, -130],
    '长着脚的草堆',
    'man',
    '别说话，草堆在嗑瓜子',
  ],
  hamster: [
    fed(mood => standee(animal('mouse', { mood, color: 'orange' }), 0.34)),
    [-150, -130],
    '橙色的小仓鼠',
    'baby',
    '嘴里没东西，真没有',
  ],
  duck: [beast('duck', 0.42), [150, -130], '鸭子', 'girl', '我种肚子里了，等发芽呢'],
  boy: [
    {
      what: collage(['shortLegs', 0, -56, 48], ['icon:watermelon', 0, 0, 120]),
      found: collage([standee(person('boy', { mood: 'shy' }), 0.46), 0, 0], ['icon:watermelon', 0, -24, 54]),
    },
    [0, -130],
    '长着脚的西瓜',
    'boy',
    '妈妈没骗我，吞了籽真长西瓜',
  ],
  chipmunk: [
    { what: 'icon:chipmunk', found: collage(['icon:chipmunk', 0, 0, 100], ['sweat', 50, 40, 40]) },
    [310, -160],
    '花栗鼠',
    'boy',
    '藏起来怕忘，就吃了',
  ],
  cow: [beast('cow', 0.46), [-320, -420], '奶牛', 'woman', '我有四个胃，一个胃一把'],
} as const satisfies Readonly<
  Record<string, readonly [Pick<Hideout, 'what' | 'found'>, readonly [number, number], string, ...Says]>
>;
/**
 * The eleven names, to cast the targets back after Object.fromEntries has widened them to plain
 * strings.
 */
type Thief = keyof typeof THIEVES;

/** They come with the flower. */
const GUESTS = {
  chick: ['icon:baby-chick', [110, -190], '花上的小鸡', 'baby', '开饭了吗'],
  rat: ['icon:rat', [250, -220], '花上的老鼠', 'boy', '我要靠窗的位子'],
  worm: ['icon:worm', [110, -330], '花瓣上的虫子', 'man', '筷子呢'],
  bee: ['icon:honeybee', [265, -340], '花瓣上的蜜蜂', 'girl', '甜品我来做'],
} as const satisfies Readonly<Record<string, readonly [PropName, readonly [number, number], string, ...Says]>>;
/**
 * Serves the same cast for the four guests. The level class lists these names again to reveal them
 * and to count without them, so a guest added here must be added there.
 */
type Guest = keyof typeof GUESTS;
/**
 * Three steps divided by bars: swipe the door, drag the seeds, drag the can. They go before the
 * tip of the first guest, the chick; the others get an empty string. The level counts how many are
 * done, 0 to 2, so their number and order must match its own.
 */
const OPENS = '右滑柜门，|拖动种子到花盆，再|拖动水壶到花盆';

/**
 * Shared by the closed door, which takes the swipe, and the open wardrobe that is shown
 * afterwards, so that one replaces the other on the same spot. The seeds are placed at the same x,
 * 300, and must follow if it moves.
 */
const WARDROBE = { stands: [300, -660], size: 130 } as const;

/**
 * The sixteen of the title are eleven thieves, the mouse under the haystack and four guests. The
 * guests start hidden and are revealed by the level class once the pot has been watered, so twelve
 * can be found before the door is opened, and the class counts on that for the line left. The
 * mouse's tip has two parts, as the haystack must be held before he can be tapped. Names such as
 * after_sown and at_grown repeat the ids of lines, so a renamed line needs them renamed as well.
 */
export default findTargets({
  id: 26932,
  name: '种子发芽了吗',
  title: '找到16个偷吃种子的',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [60, -510], width: 630 },
  unseen: 'plain',
  bubbles: {
    gardener: { at: [-60, -390], who: 'gardenerSk' },
    besideFlower: { at: [-90, -390], tail: 'right', who: 'gardenerSk' },
    witness: { at: [-235, 120], who: 'scarecrow', voice: 'man' },
  },
  lines: {
    moreLeft: ['man', '我都看见了，还有没抓到的'],
    start: ['gardener', '种了一百颗，一颗没发芽'],
    left: ['gardener', '就剩最后几颗，锁柜子里了'],
    sown: ['gardener', '给它浇点水，谁也别过来'],
    grown: ['besideFlower', '发芽啦，等等，上面坐的谁'],
    win: ['besideFlower', '十六个，全抓齐了'],
    win_2: ['witness', '不对，十七个，她边种边嗑'],
  },
  vain: {
    mouseCover: ['boy', '风吹的，草堆自己会嚼'],
    before_sown: { can: ['gardener', '种子都没有，浇啥'] },
    after_sown: { can: 'sown' },
    gardenerSk: { brought: ['gardener', '别给我，花盆在那边'], else: ['gardener', '我没吃，我是种的'] },
    husks: ['gardener', '瓜子皮？风刮来的'],
    sheepSk: ['woman', '我瞪着眼呢，吃饱的才眯眼'],
    catSk: ['girl', '我等老鼠，老鼠等种子'],
    scarecrow: ['man', '我都看见了，草堆打了个嗝'],
    after_left: { scarecrow: 'moreLeft' },
    after_grown: { scarecrow: 'moreLeft' },
  },
  picture: {
    village: picture(backdrop('meadow')),
    fence: picture('fence', { stands: [-60, 60], size: 260 }),
    scarecrow: picture('scarecrow', { stands: [-262, 0], size: 170 }),
    sheepSk: picture(standee(animal('sheep', { mood: 'hungry' }), 0.32), { stands: [-50, -300] }),
    catSk: picture(standee(animal('cat', { mood: 'hungry' }), 0.3), { stands: [-215, -288] }),
    shelfInside: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden: true }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(THIEVES).map(([name, [looks, stands, where, ...says]]): [string, Hideout] => [
        name,
        {
          ...looks,
          place: typeof looks.what === 'string' ? { at: [stands[0], stands[1] + 40], size: 100 } : { stands },
          tip: toTap(where),
          says,
        },
      ]),
    ) as { readonly [T in Thief]: Hideout }),
    mouse: {
      ...fed(mood => standee(animal('mouse', { mood }), 0.42)),
      place: { stands: [-170, -440] },
      tip: '长按草堆，|点击草堆里的老鼠',
      says: ['boy', '冬天的存粮，别说出去'],
      cover: { what: touched('haystack', { stands: [-170, -470], size: 160 }), gesture: 'hold' },
      behind: { after_grown: picture('icon:sunflower', { at: [180, -350], size: 310, hidden: true }) },
    },
    ...(Object.fromEntries(
      Object.entries(GUESTS).map(([name, [what, at, where, ...says]], i): [string, Hideout] => [
        name,
        { what, place: { at, size: 90 }, tip: inTurn(i === 0 ? OPENS : '', toTap(where)), says, hidden: true },
      ]),
    ) as { readonly [G in Guest]: Hideout }),
  },
  front: {
    husks: picture(husks, { at: [-20, -644] }),
    pot: picture(pot, { stands: [180, -650] }),
    pouring: group(
      {
        tipped: picture('wateringCan', { at: [270, -440], size: 130, angle: 30 }),
        drops: picture('drops', { at: [180, -500], size: 70 }),
      },
      { hidden: true },
    ),
    gardenerSk: figure(
      person('girl', {
        mood: 'sad',
        acts: {
          at_grown: { motion: 'clap', mood: 'joy' },
          at_win: { motion: 'idle', mood: 'smug' },
          at_win_2: { motion: 'still', mood: 'shy' },
        },
      }),
      {
        at: [-20, -660],
        scale: 0.66,
      },
    ),
    after_win_2: picture(foundRing, { at: [-20, -540], size: 250, hidden: true }),
  },
  boxes: {
    seeds: carried('seeds', { at: [300, -580], size: 116, hidden: true }),
    door: touched('wardrobe', WARDROBE),
    can: carried('wateringCan', { at: [-250, -600], size: 130 }),
  },
});
