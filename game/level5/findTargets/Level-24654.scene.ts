// A square in the evening sun, and everybody looks normal. Fourteen shadows don't. They are a party from Mars, and their guide has
// looked for them all the time: it is the player, whose own shadow falls into the picture. They fly home in the umbrella above its head.
// One of them is nothing but shadow. It seems to be the nurse's, who has none: she is a ghost, and from here.

import { dot, line, group as moved, oval, path, recoloured, rect, repeat, type Svg, shape } from '../../../art/draw.ts';
import { animal, COVERED, drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import { type Art, artOf, group, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says, unseen } from './findTargets.scene.ts';

/**
 * The houses are all 300 high and start at uneven heights: 330 for the first, 263 for the second,
 * 316 for the third. Their feet are uneven as well, but the lowest roof still ends below 470,
 * where the ground painted afterwards hides them. Odd rows of paving shift left by half a slab,
 * which is why six slabs are needed to reach 750. The same picture is laid over everything at the
 * end.
 */
const square = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#ffbf9a') +
    dot(130, 300, 70, '#ffe3a1') +
    repeat(9, i => rect(i * 90 - 20, 330 - ((i * 67) % 120), 78, 300, i % 2 ? '#c98a9c' : '#b87c95')) +
    rect(0, 470, 750, 1080, '#f9e2c6') +
    repeat(9, row => repeat(6, i => rect(i * 150 - (row % 2) * 75, 470 + row * 120, 146, 116, '#fbe9d2', 6))),
  () => COVERED,
);

/** Everything black, long and flat on the ground. */
const shadowOf = (what: Art, wide: number, high: number): Art =>
  drawing(() => {
    // The size of the owner before flattening. Everything below is measured from this box, so a
    // box that doesn't end at the feet would part the shadow from them.
    const { x, y, width, height } = what.box();
    // Read as four rows of five: red, green and blue ignore what was there and become 0.27, 0.17
    // and 0.35, a dark violet, and opacity is multiplied by 0.62. Empty areas therefore stay
    // empty, and the original colours don't matter.
    const black = '0 0 0 0 0.27 0 0 0 0 0.17 0 0 0 0 0.35 0 0 0 0.62 0';
    // Works from right to left: the middle of the bottom edge moves to the origin, then the size
    // is changed and the minus sign turns the head downwards, and skewX comes last. A figure of
    // 100 by 200 with a shadow of 62 by 92 is scaled by 0.62 and -0.46. Its head lands 92 below
    // the feet and about 67 to the right, while the feet stay at 0.
    const flat = `scale(${wide / width} ${-high / height}) translate(${-x - width / 2} ${-y - height})`;
    return recoloured(black, moved(`skewX(36) ${flat}`, what.svg()));
  });
/**
 * One scale for the people and the dog. The pram, the statue and the pair of girls are drawn to
 * sizes that suit it, so they need adjusting along with it.
 */
const SIZE = 0.33;
/**
 * The usual shadow in scene units. oddly() enlarges both for the extra room it adds, and
 * shadowAt() uses the length for the area that can be touched.
 */
const [WIDE, LONG] = [62, 92];
/**
 * Stretches whatever it gets to the given size without keeping its proportions. That makes the
 * pigeon's shadow fat, at 150 by 100, and lets a robot of 84 by 96 lie at the dog's feet.
 */
const shade = (what: Art | PropName, wide = WIDE, high = LONG) => shadowOf(artOf(what), wide, high);
/** Pointing at the shadow means its owner. It lies to the right of him, beside whoever stands below. */
const shadowAt = (place: number) => {
  // `at` is declared further down, which works because this function isn't called before the
  // targets are built at the end.
  const [x, y] = at(place);
  if (place === 3 || place === 8) {
    const all = unseen(136, 80); // the invisible one and a schoolgirl are all that stands below
    return { what: all, found: all, place: { at: [x + 56, y - 40] } } as const;
  }
  // The area runs from `left` to 108 beside the feet, and its middle is half their sum. In the
  // upper rows that is 32 to 108, a width of 76 around 70, which keeps clear of the person
  // standing below. In the last row it is -46 to 108, a width of 154 around 31.
  const left = place < 15 ? 32 : -46; // nobody stands below the last row
  const ground = unseen(108 - left, LONG);
  return { what: ground, found: ground, place: { at: [x + (108 + left) / 2, y - 58] } } as const;
};
/**
 * Passes on the box of the original, so the green figure takes exactly the place of the one that
 * was tapped.
 */
const green = (art: Art): Art =>
  drawing(() => {
    // Red and blue are halved, while green becomes 0.1 of red plus 0.9 of green plus 0.08. White
    // turns light green with its green channel at the limit, and black becomes a very dark green,
    // so outlines and faces can still be told apart.
    const values = '0.5 0 0 0 0 0.1 0.9 0 0 0.08 0 0 0.5 0 0 0 0 0 1 0';
    return recoloured(values, art.svg());
  }, art.box);

/** Somebody's shadow with more to it than he has. He is 100 wide and 200 high there, and there is room on both sides. */
function oddly(art: Art, more: Svg, has: Art = art): Art {
  // The owner's box is the frame for the additions, even when `has` is something else. Grandfather
  // passes an empty drawing there: his shadow consists of `more` alone, with the head in its hand,
  // but keeps his measure.
  const { x, y, width, height } = art.box();
  // The added limbs are scaled from 100 by 200 to the owner's box. The new box reaches 0.7 of a
  // width out on either side and 0.15 of a height above, and shade() gets the same factors, 2.4
  // and 1.15. So the body itself still comes out at 62 by 92, and the feet stay in the middle of
  // the bottom edge.
  const whole = drawing(
    () => has.svg() + moved(`translate(${x} ${y}) scale(${width / 100} ${height / 200})`, more),
    () => ({ x: x - 0.7 * width, y: y - 0.15 * height, width: 2.4 * width, height: 1.15 * height }),
  );
  return shade(whole, 2.4 * WIDE, 1.15 * LONG);
}
/**
 * The colour is lost when shadowOf() recolours the whole, so just the course and the thickness
 * count, both in the 100 by 200 measure of oddly().
 */
const limb = (way: string, wide = 15) => line(way, '#000000', wide);
const one = (role: RoleName, look: object = {}) => standee(person(role, look), SIZE);
/**
 * Two figures 56 apart in one drawing, so that they are tapped and turn green as one. Their shadow
 * is made from a single girl with a second head added.
 */
const two = drawing(
  () => moved('translate(-28 0)', one('girl').svg()) + moved('translate(28 0)', one('girl').svg()),
  () => ({ x: -62, y: one('girl').box().y, width: 124, height: one('girl').box().height }),
);
/**
 * The baby is drawn first and sits behind the side of the pram. The box ends at y = 0, where the
 * wheels touch the ground. oddly() spreads its grid over these 122 by 140, so the point 50,150
 * lies at -5,-35.
 */
const pram = drawing(
  () =>
    moved('translate(4 -34) scale(0.9)', one('baby').svg()) +
    line('-62,-92 -46,-64', '#6b5b7b', 8) +
    shape('-52,-66,0 52,-66,0 34,-22 -34,-22', '#ff8fb0') +
    shape('10,-66,0 52,-66,0 50,-104 30,-120', '#e8628c') +
    dot(-28, -12, 13, '#5c4d70') +
    dot(28, -12, 13, '#5c4d70'),
  () => ({ x: -66, y: -140, width: 122, height: 140 }),
);
const moai = artOf('icon:moai');
/**
 * Brings the icon to a height of 98 whatever its own measure is.
 */
const CARVED = 98 / moai.box().height;
const statue = drawing(
  () => moved(`scale(${CARVED})`, moai.svg()),
  () => {
    // The box must shrink by the same factor as the drawing, or the statue would stand beside its
    // place and the itching arm in its shadow would miss the body.
    const { x, y, width, height } = moai.box();
    return { x: CARVED * x, y: CARVED * y, width: CARVED * width, height: CARVED * height };
  },
);
const pigeon = artOf('icon:dove');
/**
 * To be spread or passed as options. It brings a complete `slots`, so it can't be combined with
 * another one by spreading.
 */
const holding = (icon: string, size: number) => ({ slots: { own: { icon, at: 'handRight', size } } });

/**
 * The columns are 145 apart and the rows 192, counted from the top, as y grows upwards in the
 * scene.
 */
const COLUMNS = [-325, -180, -35, 110, 255];
const ROWS = [112, -80, -272, -464];
/**
 * Places run from 0 to 19, left to right and then down; beyond that there is no row and the result
 * is no number. Odd places stand 8 lower, so the rows look less strict. Place 7 is column 2 of row
 * 1: x = -35 and y = -80 - 8 = -88.
 */
const at = (place: number) => [COLUMNS[place % 5]!, ROWS[Math.floor(place / 5)]! - (place % 2) * 8] as const;

/**
 * `shadow` is finished art that goes into the picture and not into the target, which skips it.
 * `tip` is a phrase for toTap(), and what follows is the voice and the words.
 */
type Visitor = readonly [who: Art, place: number, shadow: Art, tip: string, ...says: Says];
/**
 * Her shadow is made from a girl without the balloon, and a disc with a bar through it is drawn in
 * where the balloon would be. Using this figure there would show both.
 */
const girl = one('girl', holding('balloon', 170));
/** Each visitor, the place, the shadow, and what is said when somebody has looked down. */
const VISITORS = {
  fiddler: [
    one('groom', holding('violin', 150)),
    0,
    oddly(one('groom'), limb('85,70 130,40 150,0') + limb('50,75 -20,60 -45,10')),
    '影子有三只手的人',
    'man',
    '不是小偷，我一个人拉二重奏',
  ],
  granny: [
    one('oldWoman'),
    2,
    oddly(
      one('oldWoman'),
      limb('45,20 20,-10 10,-24', 9) +
        limb('55,20 85,-10 95,-24', 9) +
        dot(8, -18, 14, '#000') +
        dot(97, -18, 14, '#000'),
    ),
    '影子有触角的奶奶',
    'oldWoman',
    '天线，听戏用的',
  ],
  unseen: [one('athlete'), 8, shade(one('athlete')), '没有主人的影子', 'boy', '我隐身了，影子忘了隐'],
  officer: [
    one('policeman'),
    6,
    oddly(one('policeman'), limb('55,40 110,45 130,85 160,80', 18)),
    '影子有长鼻子的警察',
    'man',
    '哨子吹多了，鼻子长',
  ],
  selfie: [
    one('beauty', holding('mobile-phone', 90)),
    5,
    oddly(
      one('beauty'),
      limb('80,75 125,60 135,5') +
        dot(137, 0, 17, '#000') +
        limb('165,-15 178,5 168,25', 6) +
        limb('112,-20 100,0 106,20', 6),
    ),
    '自拍的美女',
    'woman',
    '我没招手，是它想家了',
  ],
  pram: [
    pram,
    9,
    oddly(
      pram,
      [
        '20,130 -40,150 -60,200',
        '30,150 -10,170 -20,200',
        '75,150 110,170 120,200',
        '85,130 140,150 160,200',
        '20,90 -40,90 -60,50',
        '90,90 150,90 165,40',
      ]
        .map(way => limb(way, 10))
        .join(''),
    ),
    '婴儿车',
    'baby',
    '人家还小，才八只手',
  ],
  fan: [
    girl,
    3,
    oddly(one('girl'), dot(128, 20, 34, '#000') + limb('65,45 128,22 190,-2', 12) + limb('95,130 125,50', 5)),
    '拿气球的女孩',
    'girl',
    '气球是我老家',
  ],
  waiter: [
    one('man', { wears: 'suit', color: 'black', ...holding('hot-beverage', 110) }),
    11,
    oddly(one('man'), limb('45,130 -10,150 -25,200', 17) + limb('55,130 110,150 125,200', 17)),
    '影子有四条腿的服务员',
    'man',
    '腿多，上菜快',
  ],
  twins: [
    two,
    12,
    oddly(one('girl'), dot(150, 30, 34, '#000') + limb('60,105 140,50', 22)),
    '双胞胎',
    'girl',
    '我俩合租一个影子',
  ],
  grandpa: [
    one('oldMan', { slots: { hat: { look: 'topHat', color: 'black' } } }),
    14,
    oddly(
      one('oldMan'),
      shape('25,75 75,75 82,140 18,140', '#000') +
        limb('38,135 36,200', 20) +
        limb('62,135 64,200', 20) +
        limb('75,85 108,82 118,55') +
        dot(118, 26, 27, '#000') +
        limb('25,85 12,135'),
      drawing(() => ''),
    ),
    '戴礼帽的爷爷',
    'oldMan',
    '脱帽算啥，我们那脱头',
  ],
  statue: [statue, 15, oddly(statue, limb('85,80 150,60 120,5 75,8', 16)), '雕像', 'man', '站了三百年，痒死了'],
  pigeon: [pigeon, 17, shade(pigeon, 150, 100), '鸽子', 'boy', '咕，我在老家算瘦的'],
} as const satisfies Readonly<Record<string, Visitor>>;
/**
 * The places that the twelve visitors and the dog leave free; together they fill all twenty, none
 * of them twice. With 'Sk' added, the names here are the keys under `vain`.
 */
const EARTHLINGS = { mother: 1, farmer: 4, nurse: 7, worker: 10, schoolgirl: 13, clerk: 16, man: 19 } as const;
/** Felt from the knees down only: higher up lies the shadow of the girl with the balloon. */
const nobody = (who: Art) =>
  drawing(
    () => '',
    () => ({ ...who.box(), y: who.box().y + 0.6 * who.box().height, height: 0.4 * who.box().height }),
  );
/**
 * Empty, but with the nurse's box, so that her shadow can be placed like the others and
 * earthlings() needs no exception.
 */
const nothing = drawing(() => '', one('nurse').box);
const shadeOf = (role: string) => (role === 'nurse' ? nothing : shade(looks(role)));
/**
 * Used for the figure and, through shadeOf(), for its shadow, so what the man holds shows up in
 * both. An honest shadow has to match its owner, as this is what players compare.
 */
const looks = (role: string) => one(role as RoleName, role === 'man' ? holding('world-map', 130) : {});
const dog = animal('dog', { mood: 'happy' });

/**
 * Plain markup, because the sunshade and the saucer both draw it in the same coordinates. That
 * lets the one turn into the other at the end.
 */
const canopy =
  path('M0 128Q6 12 90 6Q174 12 180 128z', '#e8483f') +
  path('M36 128Q44 24 90 6Q70 40 68 128zM112 128Q110 40 90 6Q136 24 144 128z', '#ffffff') +
  dot(90, 6, 6, '#a8703f');
const sunshade = drawing(
  () => canopy,
  () => ({ x: 0, y: 0, width: 180, height: 130 }),
);
/** Whoever holds the phone stands in front of the picture. */
const GUIDE = [0, -600] as const;
/**
 * An opaque colour, unlike the see-through shadows in the square. Head and shoulders are separate
 * pictures that overlap, and with a transparent colour the overlap would show as a darker patch.
 */
const SHADE = '#b5a2b6';
/**
 * Kept apart from the head, because the head alone is the target. The shoulders lie among the
 * ordinary shadows from the start.
 */
const shoulders = drawing(
  () => path('M-190 200Q-186 36 -110 24L-30 4L-24 -40L24 -40L30 4L110 24Q186 36 190 200z', SHADE),
  () => ({ x: -190, y: -100, width: 380, height: 300 }),
);
/**
 * `more` is drawn last, on top of the head, and is empty while the guide is still unnoticed. The
 * fixed box is the same either way, so the eyes open without the head moving.
 */
const headShade = (more: Svg = '') =>
  drawing(
    () =>
      line('-12,-10 -34,-56', SHADE, 9) +
      line('12,-10 34,-56', SHADE, 9) +
      dot(-36, -58, 14, SHADE) +
      dot(36, -58, 14, SHADE) +
      oval(0, 22, 42, 38, SHADE) +
      more,
    () => ({ x: -60, y: -72, width: 120, height: 144 }),
  );
/**
 * Needed twice: as the found state of the guide and again in after_win, where the new square has
 * covered the first one.
 */
const wideAwake = headShade(oval(-16, 20, 11, 14, '#8fd05a') + oval(16, 20, 11, 14, '#8fd05a'));
/** Off it goes, with all who have got on. */
const saucer = drawing(
  () =>
    oval(90, 236, 84, 10, '#4a3558', 'opacity=".3"') +
    shape('20,128,0 160,128,0 190,236,0 -10,236,0', '#fff3a8', 'opacity=".6"') +
    [30, 60, 90, 120, 150]
      .map(x => oval(x, 136, 13, 16, '#8fd05a') + oval(x - 5, 140, 3, 5, '#2c3a24') + oval(x + 5, 140, 3, 5, '#2c3a24'))
      .join('') +
    canopy,
  () => ({ x: -10, y: 0, width: 200, height: 246 }),
);

/**
 * Called four times with different endings, because the same people and their shadows appear both
 * in the picture and in the final group, and the names must not clash. Object.fromEntries forgets
 * which keys it got; the cast restores them, such as motherSk for the ending 'Sk'.
 */
const earthlings = <S extends string>(called: S, look: (role: string) => Art) =>
  Object.fromEntries(
    Object.entries(EARTHLINGS).map(([role, place]) => [`${role}${called}`, picture(look(role), { stands: at(place) })]),
  ) as { readonly [R in keyof typeof EARTHLINGS as `${R}${S}`]: ReturnType<typeof picture> };

/**
 * Twelve visitors, the dog and the guide make the fourteen of the title. A tap on the unseen
 * `twin` over a shadow counts for its owner. The guide is under the sunshade, which is swiped up.
 * After the win a fresh square covers the whole scene, and the shadows, the guide, the people who
 * belong here and the saucer are drawn on it in that order. The visitors vanish simply by not
 * being drawn again.
 */
export default findTargets({
  id: 24654,
  name: '影子不对劲',
  title: '找到14个外星影子',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [0, -60], width: 580 },
  unseen: 'plain',
  messageAt: [0, 340],
  lines: {
    start: ['', '火星团走散了，导游急着找'],
    last: ['', '团员齐了，导游呢'],
    win: ['', '导游，别玩手机了，起飞了'],
  },
  vain: {
    motherSk: ['woman', '我影子胖，是太阳的问题'],
    farmerSk: ['man', '我种地的，影子也接地气'],
    nurseSk: ['woman', '没影子就是外星人？我是诡，本地的'],
    workerSk: ['man', '影子也得戴安全帽'],
    schoolgirlSk: ['girl', '我在踩影子，别踩我的'],
    manSk: ['man', '我不是导游，我也迷路了'],
    clerkSk: ['man', '下班了，影子还在加班'],
  },
  picture: {
    square: picture(square),
    shadows: group({
      ...earthlings('Shade', shadeOf),
      ...Object.fromEntries(
        Object.entries(VISITORS).map(([name, [, place, shadow]]) => {
          // Uses the same place as the owner, whose feet the shadow starts from. The whole group
          // is listed before the figures, so no shadow falls across somebody in the row below.
          return [`${name}Shade`, picture(shadow, { stands: at(place) })];
        }),
      ),
      dogShade: picture(shade('icon:robot', 84, 96), { stands: at(18) }),
      shoulders: picture(shoulders, { at: [GUIDE[0], -672] }),
    }),
    ...earthlings('Sk', looks),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(VISITORS).map(([name, [who, place, , where, ...says]]): [string, Hideout] => [
        name,
        {
          what: name === 'unseen' ? nobody(who) : who,
          found: green(who),
          place: { stands: at(place) },
          twin: shadowAt(place),
          tip: toTap(where),
          says,
        },
      ]),
    ) as { readonly [N in keyof typeof VISITORS]: Hideout }),
    dog: {
      what: standee(dog, SIZE),
      found: green(standee(dog, SIZE)),
      place: { stands: at(18) },
      twin: shadowAt(18),
      tip: '点击小狗',
      says: ['boy', '汪，不对，哔哔'],
    },
    guide: {
      what: headShade(),
      found: wideAwake,
      place: { at: GUIDE },
      tip: '上滑遮阳伞，|点击伞下的影子',
      says: ['', '导游，全团就等你了'],
      cover: {
        what: touched(sunshade, { at: [GUIDE[0], GUIDE[1] + 4], size: 200 }),
        gesture: 'up',
        early: ['', '导游的伞，先别动'],
        quiet: true,
      },
    },
  },
  front: {
    after_win: group(
      {
        emptied: picture(square),
        ...earthlings('StaysShade', shadeOf),
        guideShoulders: picture(shoulders, { at: [GUIDE[0], -672] }),
        guideHead: picture(wideAwake, { at: GUIDE }),
        ...earthlings('Stays', looks),
        saucer: picture(saucer, { at: [GUIDE[0], -410], size: 220 }),
      },
      { hidden: true },
    ),
  },
});
