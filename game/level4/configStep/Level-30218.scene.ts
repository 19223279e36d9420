// Grandfather's birthday noodle has no end, so the whole house eats it at once: uncle from behind his paper,
// the cat out of her box, the thief out of the wardrobe. At its two ends sit grandfather and grandmother.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person, type RoleName } from '../../../art/index.ts';
import { backdrop, figure, group, picture, type Thing } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Lets `{ hidden }` mark whatever must not be seen at the start; in this scene that goes with the
 * `after_` names, while `before_` groups start visible.
 */
const hidden = true;
/**
 * A point in the scene, x first, with y growing upwards.
 */
type XY = readonly [number, number];
/**
 * The heights figures stand at: the front row, the back row and the people along the wall. The
 * mouths below are absolute numbers that already include these, so moving a row means moving its
 * mouths too. Mum stands at -445 and her mouth is at -212, which is 233 higher.
 */
const [FRONT, BACK, WALL] = [-445, -245, 90];
/** Where everybody sits or stands, and how high each mouth is. */
const GRANDPA: XY = [-285, -240];
const MUM: XY = [-110, -212];
/**
 * Only 153 above the front floor, against 233 for mum. The sister's mouth is also 153 above her
 * own floor, -92 against -245.
 */
const BOY: XY = [60, -292];
/**
 * Nearly the same point as the newspaper at [235, -205], so the paper covers the mouth until it is
 * pulled down.
 */
const UNCLE: XY = [235, -208];
const AUNT: XY = [285, -10];
/**
 * The courier and the thief share a height because both stand at WALL with the same scale, 0.38.
 */
const COURIER: XY = [180, 220];
const THIEF: XY = [30, 220];
const SISTER: XY = [120, -92];
const FATHER: XY = [-50, -10];
/**
 * The cat doesn't stand at WALL but at 115, inside the carton, so her mouth is only 55 above her
 * feet.
 */
const CAT: XY = [-130, 170];
const NEIGHBOUR: XY = [-290, 208];
const GRANDMA: XY = [-230, -50];
/**
 * Where the loose end of a strand goes while the next eater in the chain hasn't eaten yet. It lies
 * 35 above the centre of the bowl's picture at [-25, -420], so strands end in the noodles and not
 * in the middle of the dish.
 */
const BOWL: XY = [-25, -385];
/** The two old ones in the end. */
const [HIM, HER]: readonly [XY, XY] = [
  [-318, -240],
  [-222, -240],
];

/** Flowers on the window sill, before whoever looks in. */
const flowers = drawing(
  () =>
    [12, 38, 64, 90, 116, 142]
      .map((x, i) => dot(x, 24, 17, '#5aa845') + dot(x, 14 + (i % 2) * 8, 8, i % 2 ? '#ffd34d' : '#ff6f91'))
      .join('') + rect(0, 30, 154, 52, '#b5713c', 8),
  () => ({ x: -6, y: 0, width: 166, height: 82 }),
);

/** A length of the noodle, from one mouth to the next. It hangs a little. */
function noodle([x1, y1]: XY, [x2, y2]: XY, isShown = false) {
  // The upper left corner of the picture in scene coordinates, 20 outside the outermost mouth on
  // the left and 20 above the higher one, so that the thick line isn't cut off at its ends. From
  // grandpa [-285, -240] to mum [-110, -212] this is [-305, -192].
  const [left, top] = [Math.min(x1, x2) - 20, Math.max(y1, y2) + 20];
  // The 40 is the margin of 20 on both sides. The 100 in the height has to hold the 20 at the top
  // and the sag of 45 below the lower mouth, which leaves 35 for the thickness of the line.
  // Grandpa to mum gives 215 by 128.
  const [width, height] = [Math.abs(x2 - x1) + 40, Math.abs(y2 - y1) + 100];
  // Three points in the drawing's own coordinates, where y grows downwards, hence `top - y`. The
  // middle one hangs 45 below the lower mouth, halfway across. Grandpa to mum becomes 20,48 then
  // 107.5,93 then 195,20, all within 215 by 128.
  const way = [
    [x1, y1],
    [(x1 + x2) / 2, Math.min(y1, y2) - 45],
    [x2, y2],
  ]
    .map(([x, y]) => `${x! - left},${top - y!}`)
    .join(' ');
  // The darker line is 16 wide and comes first, so the lighter one of 9 on top leaves an edge of
  // 3.5 on either side. The fixed frame has to match the width and height used for placing, or the
  // ends would miss the mouths.
  const art = drawing(
    () => line(way, '#c98f1f', 16) + line(way, '#ffe08a', 9),
    () => ({ x: 0, y: 0, width, height }),
  );
  // Turns the corner back into a centre: for grandpa to mum, [-305 + 107.5, -192 - 64] is [-197.5,
  // -256]. A strand starts hidden unless told otherwise. Those inside a `before_` group pass true,
  // because the group around them already does the hiding.
  return picture(art, { at: [left + width / 2, top - height / 2], hidden: !isShown });
}

/** Out of the bowl into somebody's mouth, until the next one eats as well. */
const eaten = (mouth: XY, next: number, onwards: Thing) =>
  group({ [`before_${next}`]: group({ mian: noodle(mouth, BOWL, true) }), [`after_${next}`]: onwards }, { hidden });
/** In the end the old ones stand elsewhere. */
const moved = (before: readonly [XY, XY], after: readonly [XY, XY]) =>
  group({ before_win: group({ mian: noodle(...before, true) }), after_win: noodle(...after) }, { hidden });

/**
 * Used in slots named `after_` and a step, so the chopsticks turn up in a hand once that step is
 * done. The cat, the neighbour, the thief and the courier have no such slot.
 */
const sticks = { icon: 'chopsticks', at: 'handRight', size: 90, hidden } as const;
/**
 * The act for the moment of eating. It keeps the body still, so the mouth stays where the end of
 * the noodle is drawn.
 */
const eats = { motion: 'still', mood: 'hungry' } as const;
/**
 * Builds a family member from the number of the step that feeds them: hungry at that step,
 * chopsticks in hand after it. The merged slots must come after `...look`, otherwise the look's
 * own slots would replace the chopsticks. The sister, with part 6 and headphones, ends up with the
 * slots `before_erji` and `after_6` and the act `at_6`. The cast to never switches off type
 * checking for the whole object, so a misspelt slot or act goes unnoticed here.
 */
const eater = <N extends number>(
  role: RoleName,
  part: N,
  mood: 'bored' | 'happy' | 'neutral',
  look: { slots?: object; hair?: string; color?: string } = {},
) =>
  person(role, {
    mood,
    ...look,
    slots: { ...look.slots, [`after_${part}`]: sticks },
    acts: { [`at_${part}`]: eats },
  } as never);
/**
 * Takes only the x of a mouth. The height is fixed at 118, which is 77 below the window centres at
 * 195, so the neighbour's flowers land at [-290, 118] and the courier's at [180, 118].
 */
const looksIn = ([x]: XY) => picture(flowers, { at: [x, 118], size: 150 });
/**
 * Spread into the acts of both grandparents, so that they turn shy and then kiss at the same
 * moments. It holds no step of their own; those are `at_1` for him and `at_8` for her.
 */
const old = { at_win: { motion: 'still', mood: 'shy' }, at_win2: { motion: 'still', mood: 'kiss' } } as const;
/**
 * The same role as grandma, told apart by the orange colour. She is part of the `after_lian`
 * group, so she can't be seen before the curtains are open.
 */
const neighbour = person('oldWoman', {
  color: 'orange',
  mood: 'shy',
  acts: { animation: { motion: 'idle', mood: 'shy' }, at_10: eats },
});
/**
 * Has a real eating motion, unlike the people, who hold still.
 */
const cat = animal('cat', { mood: 'hungry', acts: { at_9: { motion: 'eat', mood: 'love' } } });
const thief = person('thief', { mood: 'scared', acts: { at_11: eats } });
/**
 * The parcel's z of 90 belongs to its slot on the chest.
 */
const courier = person('man', {
  color: 'orange',
  mood: 'love',
  slots: { bao: { icon: 'package', at: 'chest', size: 190, z: 90 } },
  acts: { at_12: eats },
});
/**
 * The area that takes the chopsticks, placed at the very mouth where the noodle ends. Steps and
 * strands share these points, so moving a mouth moves both together.
 */
const place = ([x, y]: XY) => [125, 150, { at: [x, y] }] as const;
/**
 * Where a speech bubble goes for the two rows in front, 165 over the mouth: grandpa's -240 becomes
 * -75. The cat and the three along the wall have their bubbles set by hand, only 65 to 90 above
 * the mouth.
 */
const above = ([x, y]: XY): XY => [x, y + 165];

/**
 * The noodle is a ring: 1, 2, 3, 5, 4, 12, 11, 6, 7, 9, 10, 8 and back to 1. Each `after_` strand
 * names its successor, so people may eat in another order than the ring's. If the aunt (4) eats
 * before the uncle (5), her strand runs to the bowl until 12 has eaten, and his goes straight to
 * her. A new eater has to be put between two neighbours of the ring. `behind` ties a step to its
 * opener, and step 5 needs two, as the clock comes after the newspaper. The tray's 12 chopsticks
 * match the 12 steps.
 */
export default doorScene({
  id: 30218,
  name: '全家开吃',
  title: '一根长寿面，全家一起吃',
  set: { doubleTapSeconds: 0.8, swipeReach: 50 },
  levelType: '搞笑',
  view: { at: [0, -50], width: 750 },
  sounds: {
    once_lian: { sound: 'done' },
    once_zhixiang: { sound: 'done' },
    once_yigui: { sound: 'done' },
    once_chuang: { sound: 'done' },
    once_erji: { sound: 'done' },
    once_mianmo: { sound: 'done' },
    once_shouji: { sound: 'done' },
    once_baozhi: { sound: 'done' },
    once_naozhong: { sound: 'done' },
  },
  bubbles: {
    talk1: { at: above(GRANDPA), who: 'yeye' },
    talk2: { at: above(GRANDMA), who: 'nainai' },
    talk3: { at: above(BOY), who: 'haizi' },
    talk4: { at: above(MUM), who: 'mama' },
    talk5: { at: above(UNCLE), who: 'jiujiu', tail: 'right' },
    talk6: { at: above(AUNT), who: 'gugu', tail: 'right' },
    talk7: { at: above(SISTER), who: 'jiejie', tail: 'right' },
    talk8: { at: above(FATHER), who: 'baba' },
    talk9: { at: [-130, 235], who: 'mao', voice: 'monster' },
    talk10: { at: [-270, 298], who: 'linju' },
    talk11: { at: [30, 298], who: 'xiaotou' },
    talk12: { at: [180, 298], who: 'kuaidi', tail: 'right' },
  },
  lines: {
    start: ['talk1', '八十大寿，这碗面就一根'],
    start2: ['talk1', '长寿面不能断，在家的都来吃'],
    not_naozhong: ['talk3', '舅舅躲报纸后面，往下拉'],
    plays: ['talk3', '等会，这局打完'],
    masked: ['talk6', '别碰，还有十分钟'],
    win: ['talk2', '老头子，你怎么越来越近'],
    win2: ['talk1', '面没断，一直连着你呢'],
    win3: ['talk3', '妈，他俩亲上了'],
  },
  vain: {
    baozhi: 'not_naozhong',
    before_baozhi: { jiujiu: 'not_naozhong' },
    shouji: 'plays',
    before_shouji: { haizi: 'plays' },
    mianmo: 'masked',
    before_mianmo: { gugu: 'masked' },
    before_erji: { jiejie: ['talk7', '你说啥，我听不见'] },
    before_naozhong: { jiujiu: ['talk3', '舅舅睡着了，拿闹钟叫他'] },
  },
  handsOut: 'last',
  goes: { win: { yeye: [HIM[0], FRONT], nainai: [HER[0], FRONT] } },
  tray: { what: 'icon:chopsticks', count: 12, size: 96 },
  letsIn: false,
  room: {
    room: picture(backdrop('room', 'festive')),
    jia: picture('wallShelf', { at: [-45, 75], size: 310 }),
  },
  openers: {
    lian: {
      by: 'double',
      was: drawProp('curtains'),
      at: [-290, 190],
      size: 150,
      says: ['talk10', '我不看，我就闻闻'],
    },
    zhixiang: {
      by: 'double',
      was: 'carton',
      stands: [-130, 90],
      size: 120,
      says: ['talk9', '喵，谁说开饭了'],
    },
    yigui: {
      by: 'double',
      was: 'wardrobe',
      stands: [30, 70],
      scale: 0.5,
      says: ['talk11', '我是来修柜子的'],
    },
    chuang: {
      by: 'right',
      was: 'window',
      at: [180, 195],
      size: 152,
      says: ['talk12', '您的快递，咋这么香'],
    },
    erji: { by: 'double', was: [110, 110], at: [120, -30], front: true, says: ['talk7', '耳机一摘，听见肚子叫了'] },
    mianmo: { by: 'double', was: 'sheetMask', at: [285, 15], size: 84, front: true, says: ['talk6', '行吧，脸先放着'] },
    shouji: { by: 'double', was: 'phone', at: [60, -262], size: 110, front: true, says: ['talk3', '别关，我快赢了'] },
    baozhi: {
      by: 'down',
      was: 'icon:newspaper',
      at: [235, -205],
      size: 150,
      front: true,
      says: ['talk3', '舅舅没看报，他睡着了'],
    },
    naozhong: {
      by: 'carry',
      was: 'icon:alarm-clock',
      at: [150, -420],
      size: 89,
      onto: 'jiujiu',
      after: 'baozhi',
      front: true,
      says: ['talk5', '到，我没睡，我看报呢'],
    },
  },
  scene: {
    after_lian: group(
      {
        chuang1: picture(drawProp('window', { open: 1 }), { at: [-290, 195], size: 150 }),
        linju: figure(neighbour, { at: [-290, WALL], scale: 0.38 }),
      },
      { hidden },
    ),
    after_zhixiang: group(
      {
        mao: figure(cat, { at: [-130, 115], scale: 0.3 }),
        xiang1: picture(drawProp('carton', { open: 1 }), { stands: [-130, 90], size: 120 }),
      },
      { hidden },
    ),
    after_yigui: group(
      {
        gui1: picture(drawProp('wardrobe', { open: 1, inside: [] }), { stands: [30, 70], scale: 0.5 }),
        xiaotou: figure(thief, { at: [30, WALL], scale: 0.38 }),
      },
      { hidden },
    ),
    after_chuang: group(
      {
        chuang2: picture(drawProp('window', { open: 1 }), { at: [180, 195], size: 150 }),
        kuaidi: figure(courier, { at: [180, WALL], scale: 0.38 }),
      },
      { hidden },
    ),
    after_4: eaten(AUNT, 12, noodle(COURIER, AUNT)),
    after_12: eaten(COURIER, 11, noodle(THIEF, COURIER)),
    after_11: eaten(THIEF, 6, noodle(SISTER, THIEF)),
    after_7: eaten(FATHER, 9, noodle(CAT, FATHER)),
    after_9: eaten(CAT, 10, noodle(NEIGHBOUR, CAT)),
    after_10: eaten(NEIGHBOUR, 8, moved([NEIGHBOUR, GRANDMA], [NEIGHBOUR, HER])),
    hua1: looksIn(NEIGHBOUR),
    hua2: looksIn(COURIER),
    nainai: figure(
      person('oldWoman', { color: 'red', mood: 'happy', slots: { after_8: sticks }, acts: { at_8: eats, ...old } }),
      {
        at: [-230, BACK],
        scale: 0.62,
      },
    ),
    baba: figure(eater('father', 7, 'happy'), { at: [-50, BACK], scale: 0.62 }),
    jiejie: figure(eater('girl', 6, 'neutral', { slots: { before_erji: { look: 'headphones' } } }), {
      at: [120, BACK],
      scale: 0.64,
    }),
    gugu: figure(eater('woman', 4, 'bored', { hair: 'curly', color: 'teal' }), { at: [285, BACK], scale: 0.62 }),
    after_6: eaten(SISTER, 7, noodle(FATHER, SISTER)),
    yeye: figure(
      person('oldMan', { color: 'red', mood: 'happy', slots: { after_1: sticks }, acts: { at_1: eats, ...old } }),
      {
        at: [-285, FRONT],
        scale: 0.62,
      },
    ),
    mama: figure(eater('mother', 2, 'happy'), { at: [-110, FRONT], scale: 0.62 }),
    haizi: figure(eater('boy', 3, 'happy'), { at: [60, FRONT], scale: 0.64 }),
    jiujiu: figure(
      person('boss', {
        color: 'brown',
        mood: 'asleep',
        slots: { after_5: sticks },
        acts: { at_naozhong: { motion: 'still', mood: 'shocked' }, at_5: eats },
      }),
      { at: [235, FRONT], scale: 0.62 },
    ),
    after_1: eaten(GRANDPA, 2, moved([GRANDPA, MUM], [HIM, MUM])),
    after_2: eaten(MUM, 3, noodle(BOY, MUM)),
    after_3: eaten(BOY, 5, noodle(UNCLE, BOY)),
    after_5: eaten(UNCLE, 4, noodle(AUNT, UNCLE)),
    after_8: eaten(GRANDMA, 1, moved([GRANDMA, GRANDPA], [HIM, HER])),
    wan: picture('noodles', { at: [-25, -420], size: 150 }),
    after_win2: group({ xin: picture('hearts', { at: [-270, -130], size: 90 }) }, { hidden }),
  },
  steps: [
    { id: 1, tips: '拖动筷子给爷爷', says: ['talk1', '这头我咬住了，别拽'], area: place(GRANDPA) },
    { id: 2, tips: '拖动筷子给妈妈', says: ['talk4', '我接着，先闻一口'], area: place(MUM) },
    {
      id: 3,
      tips: '双击男孩的手机，|拖动筷子给男孩',
      says: ['talk3', '比作业还长'],
      area: place(BOY),
      behind: 'shouji',
    },
    {
      id: 4,
      tips: '双击揭下面膜，|拖动筷子给姑姑',
      says: ['talk6', '减肥从下一根开始'],
      area: place(AUNT),
      behind: 'mianmo',
    },
    {
      id: 5,
      tips: '下滑报纸，|拖动闹钟给舅舅，再|拖动筷子给舅舅',
      says: ['talk5', '梦里也在吃面，没这个烫'],
      area: place(UNCLE),
      behind: 'naozhong',
    },
    {
      id: 6,
      tips: '双击女孩的耳机，|拖动筷子给女孩',
      says: ['talk7', '什么歌，吸溜吸溜的'],
      area: place(SISTER),
      behind: 'erji',
    },
    { id: 7, tips: '拖动筷子给爸爸', says: ['talk8', '我和的面，能当跳绳'], area: place(FATHER) },
    { id: 8, tips: '拖动筷子给奶奶', says: ['talk2', '这头归我，归了五十年了'], area: place(GRANDMA) },
    {
      id: 9,
      tips: '双击打开纸箱，|拖动筷子给猫',
      says: ['talk9', '毛线能吃了，总算想通了'],
      area: place(CAT),
      behind: 'zhixiang',
    },
    {
      id: 10,
      tips: '双击拉开窗帘，|拖动筷子给邻居',
      says: ['talk10', '一口，从这头到那头'],
      area: place(NEIGHBOUR),
      behind: 'lian',
    },
    {
      id: 11,
      tips: '双击打开衣柜，|拖动筷子给小偷',
      says: ['talk11', '叔，我可是空手来的'],
      area: place(THIEF),
      behind: 'yigui',
    },
    {
      id: 12,
      tips: '右滑窗户，|拖动筷子给快递员',
      says: ['talk12', '麻烦签收，用嘴也行'],
      area: place(COURIER),
      behind: 'chuang',
    },
  ],
});
