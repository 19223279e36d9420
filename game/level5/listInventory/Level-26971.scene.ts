// There were two of them, and the other was never seen again after it had been washed. The dirt was what kept this one
// on the ground.
// Under every layer lies another one, and the last of them holds it down.
// What it is for is woven into it: one passenger.

import { dot, line, rect, star } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { LEFT, RIGHT, toolJobScene } from './toolJob.scene.ts';

/**
 * Spread together with a place, as in `{ ...HERE, hidden }`, it makes a new object and leaves HERE
 * as it was. That is why the grey rug can take HERE as it stands and be in view from the start,
 * while the bright one in the same spot waits for step 9.
 */
const hidden = true;
/** It lies on the ground, seen from the front. */
const HERE = { at: [0, -318], size: [600, 226] } as const;
/**
 * The frame shared by the rug and by what lies on it: x from -300 to 300, y from -170 to 170, with
 * the middle at zero. Staples, suds, water and mud report this frame instead of their own extent,
 * so that one size fits them all. In HERE, 600 by 340 becomes 600 by 226, and a staple still lands
 * on its corner.
 */
const ROOM = { x: -300, y: -170, width: 600, height: 340 };

/**
 * Dirty and clean rugs come from one pattern, so washing changes the colours and nothing shifts.
 * Later shapes cover earlier ones: the ground lies 26 inside the ring colour and leaves a border
 * that wide, and the discs of 78, 60 and 34 leave rings in the middle. The fifteen tassels a side
 * start at -152 and end at 142, within the height of the rug.
 */
const rug = (ground: string, ring: string, stars: string) =>
  drawing(
    () =>
      [...Array(15)]
        .map((_, i) => rect(-302, -152 + i * 21, 24, 6, '#e8c98a') + rect(278, -152 + i * 21, 24, 6, '#e8c98a'))
        .join('') +
      rect(-284, -166, 568, 332, ring, 16) +
      rect(-258, -140, 516, 280, ground, 10) +
      rect(-232, -114, 464, 228, 'none', 8, `stroke="${ring}" stroke-width="8"`) +
      dot(0, 0, 78, ring) +
      dot(0, 0, 60, ground) +
      dot(0, 0, 34, stars) +
      [
        [-180, -70],
        [180, -70],
        [-180, 70],
        [180, 70],
      ]
        .map(([x, y]) => star(x!, y!, 34, stars))
        .join(''),
    () => ROOM,
  );
/**
 * Three greys close to each other, so the pattern can just be made out under the dirt. It stays
 * until the brush of step 9, and on the losing page too if that step was not reached.
 */
const grey = rug('#9c948c', '#857c76', '#a9a199');
/**
 * Other parts repeat these colours as plain values: the woven words take the yellow of the stars,
 * and the bristles the red and the blue. Change them together, or words and hairs no longer seem
 * part of the rug.
 */
const bright = rug('#3d55c4', '#e8304f', '#ffd04a');
/**
 * A short bar of 32 at each corner. At 270 and 150 it sits inside the border, which runs from 258
 * to 284 across and from 140 to 166 down. The screwdriver of step 1 takes them away.
 */
const staples = drawing(
  () =>
    [
      [-270, -150],
      [270, -150],
      [-270, 150],
      [270, 150],
    ]
      .map(([x, y]) =>
        line(
          [
            [x! - 16, y!],
            [x! + 16, y!],
          ],
          '#d9dbe6',
          10,
        ),
      )
      .join(''),
  () => ROOM,
);
/**
 * Remainders scatter the bubbles, so they look random but are the same each time. For i = 4, 548 %
 * 460 gives 88 and x = -142, 244 % 230 gives 14 and y = -96, and the radius is 42. With radii of
 * at most 50 the foam stays inside ROOM. Both washes and the losing page use it.
 */
const suds = drawing(
  () =>
    [...Array(16)]
      .map((_, i) =>
        dot(-230 + ((i * 137) % 460), -110 + ((i * 61) % 230), 34 + (i % 3) * 8, '#ffffff', 'opacity=".92"'),
      )
      .join(''),
  () => ROOM,
);
/**
 * One puddle in two colours: near black after the first rinse, at step 6, and light blue after the
 * second, at step 10. It is half transparent, so the rug below still shows how far the washing has
 * come.
 */
const water = (color: string) =>
  drawing(
    () =>
      rect(-280, -160, 560, 320, color, 16, 'opacity=".55"') +
      line('-200,-80 -120,-80', '#ffffff', 8) +
      line('60,40 150,40', '#ffffff', 8),
    () => ROOM,
  );
/**
 * Scattered like the suds, with other factors and larger blobs. For i = 5 the centre is at -35, 55
 * and the radius is 50. The largest possible blob, 70 at y 99, ends at 169 and so just fits the
 * frame of 170. It goes with the polisher at step 5.
 */
const mud = drawing(
  () =>
    [...Array(9)]
      .map((_, i) =>
        dot(-200 + ((i * 113) % 400), -100 + ((i * 71) % 200), 40 + (i % 4) * 10, '#7d6248', 'opacity=".8"'),
      )
      .join(''),
  () => ROOM,
);
/** It makes hair stand on end. */
const SCARY = collage(['icon:closed-book', 0, 0, 120], ['icon:ghost', 6, 8, 62]);

/** Every hair of it, after that. */
const bristles = drawing(() =>
  [...Array(52)]
    .map((_, i) => {
      // Fifty-two hairs, 11 apart, run from -278 to 283 and so cover the width of the rug. A
      // different count or gap needs the other one adjusted.
      const x = -278 + i * 11;
      // Lean goes through -6, 0 and 6, height through 34, 41, 48 and 55, and colour alternates, so
      // the pattern repeats after twelve hairs. Hair 5 goes from x -223 to -217, stands 41 high
      // and is red. The minus sign makes it rise, as y grows downwards in a drawing.
      return line(`${x},0 ${x + (i % 3) * 6 - 6},${-34 - (i % 4) * 7}`, i % 2 ? '#e8304f' : '#3d55c4', 6);
    })
    .join(''),
);

/**
 * Given both to the clean rug and to the words on it. They are separate pieces, so they need the
 * same motion, or the words would slide about on the cloth.
 */
const stirs = component('NodeAnimation', { motion: 'float', size: 5, seconds: 1.8 });
/**
 * Three times the swing of the rug in the yard, for flying. It hangs on the whole group, so rug,
 * rider and words rise and sink as one.
 */
const floats = component('NodeAnimation', { motion: 'float', size: 16, seconds: 1.8 });

/**
 * One figure for the preview, the result page and the game. Her shock at the win goes with her
 * line asking where the rug is off to.
 */
const washer = person('woman', {
  wears: 'overalls',
  hair: 'bun',
  mood: 'happy',
  acts: {
    while_each: { motion: 'wipe', mood: 'happy' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'worried' },
  },
});
/**
 * The foam on his face waits hidden for step 5, where he says the rug has flung suds at him. He
 * needs no act for winning: on the result page he is in before_win, and the rider takes his place.
 */
const customer = person('oldMan', {
  wears: 'robe',
  color: 'purple',
  mood: 'sad',
  slots: {
    beard: { look: 'longBeard' },
    while_5: { icon: 'draw:foam', at: 'face', size: 90, dy: -30, z: 95, hidden },
  },
  acts: { at_lose: { motion: 'angry', mood: 'angry' } },
});
/**
 * The customer in a sitting pose, once the rug has flown off with him. Purple robe and long beard
 * must match the customer's, or he looks like a stranger; the green robe of the forefather keeps
 * the two apart.
 */
const rider = person('oldMan', {
  wears: 'robe',
  color: 'purple',
  pose: 'floor',
  mood: 'joy',
  slots: { beard: { look: 'longBeard' } },
  acts: { animation: 'wave' },
});

/** He washed the other one. */
const forefather = person('oldMan', {
  wears: 'robe',
  color: 'green',
  pose: 'floor',
  mood: 'worried',
  slots: { beard: { look: 'longBeard' } },
  acts: { animation: 'wave' },
});

/**
 * Soap, gun and squeegee each serve twice, so the carpet's state decides which step a drag means.
 * Steps 1 and 2 are free in their order, but soap before them loses. Step 4 does not ask for the
 * kettle, while step 5 does. Step 8 follows 6 and not 7, so the black water may be left under the
 * second foam; the squeegee is then used twice near the end, once for 7 and once for 11. The
 * losing page shows the rug grey or bright depending on step 9.
 */
export default toolJobScene({
  id: 26971,
  name: '地毯洗出原色',
  title: '帮顾客洗干净地毯',
  levelType: '动脑',
  badlySeen: ['after_9c'], // only when it is spoilt
  warns: true,
  view: {
    at: [0, -30],
    width: 750,
    of: {
      courtyard: picture(backdrop('ancientStreet')),
      washer: figure(washer, { at: [-230, -50], scale: 0.34 }),
      customer: figure(customer, { at: [230, -50], scale: 0.34 }),
      rug: picture(grey, { at: [0, -120], size: [560, 170] }),
      mud: picture(mud, { at: [0, -120], size: [560, 170] }),
    },
  },
  bubbles: {
    talk1: { at: [-250, 215], who: 'washer' },
    talk2: { at: [260, 200], who: 'customer', tail: 'right' },
    talk3: { at: [128, 175], who: 'rider', mood: 'happy' },
    talk4: { at: [-245, 200], who: 'forefather' },
  },
  lines: {
    warn_soap: ['talk1', '毯子上还有东西呢，先别下水'],
    warn_story: ['talk1', '先别念，它还没洗完，听不进去'],
    warn_dryer: ['talk1', '吹干就定型了，都弄好没'],
    not_13: ['talk1', '没弄好就吹，这下定型了'],
    start: ['talk2', '祖传两条地毯，那条一洗就没了'],
    start2: ['talk1', '放心，我家从来不丢东西'],
    '7_after_10': ['talk1', '头一锅黑汤刮走了，还有一汪'],
    '7_after_8': ['talk1', '黑汤躲在沫子底下，逮着了'],
    no_1: ['talk1', '四个角还钉着呢'],
    no_2: ['talk1', '小虫不肯搬，嘴刁，只吃羊毛'],
    no_4: ['talk1', '没放洗衣液，白费劲'],
    no_6: ['talk1', '一身泡沫，先冲了它'],
    no_8: ['talk2', '还不够红，我记得它很红'],
    no_5: ['talk1', '光倒不搓，它当饮料喝了'],
    no_7: ['talk1', '毯子上全是黑水，先刮走'],
    no_9: ['talk1', '泡着呢，这回用刷的'],
    no_11: ['talk1', '还在滴水，先刮一刮'],
    no_3: ['talk1', '太脏了，先用热水泡泡'],
    no_10: ['talk1', '又是一身泡沫，再冲冲'],
    bare: ['talk1', '空手可洗不动，得使家伙'],
    elsewhere: ['talk1', '往地毯上使，别处又不脏'],
    damp: ['talk2', '洗是洗干净了，可还潮着'],
    lose: ['talk2', '三百年没坏，你一上午洗坏了'],
    win: ['talk1', '哎，它去哪'],
    win2: ['talk3', '怪不得祖宗拿钉子钉着它'],
    win3: ['talk4', '乖孙，你带钉子没有'],
  },
  vain: {
    before_11: {
      customer: ['talk2', '洗它，我昨天洗过了'],
      carpet: 'bare',
      washer: { brought: 'elsewhere', else: 'bare' },
    },
    after_11: { customer: 'damp', carpet: 'damp' },
    brought: 'elsewhere',
  },
  tools: {
    screwdriver: ['icon:screwdriver', '螺丝刀'],
    yarn: ['icon:yarn', '毛线球'],
    kettle: ['kettle', '热水'],
    soap: ['detergent', '洗衣液'],
    polisher: ['polisher', '打磨机'],
    gun: ['pressureWasher', '水枪'],
    squeegee: ['scraper', '刮板'],
    brush: ['scrubBrush', '刷板'],
    story: [SCARY, '鬼故事'],
    dryer: ['hairDryer', '吹风机'],
  },
  places: { carpet: '地毯' },
  last: 13,
  page0: {
    after_lose: group(
      {
        before_9c: picture(grey, { size: [660, 190] }),
        after_9c: picture(bright, { size: [660, 190], hidden }),
        froth: picture(suds, { size: [660, 190] }),
      },
      { at: [0, -570], hidden },
    ),
    before_win: group({ customer: figure(customer, RIGHT) }),
    washer: figure(washer, LEFT),
    after_win: group(
      {
        rug: picture(bright, { at: [0, 0], size: [480, 200], angle: 6 }),
        load3: words('核载', { letters: 34, color: '#ffd04a' }, { at: [-104, -11], angle: 6 }),
        load4: words('一人', { letters: 34, color: '#ffd04a' }, { at: [104, 11], angle: 6 }),
        rider: figure(rider, { at: [0, 10], scale: 0.62 }),
      },
      { at: [150, -60], scale: 0.9, hidden, has: [floats] },
    ),
    after_win3: group(
      {
        other: picture(bright, { at: [0, 0], size: [205, 86], angle: -6 }),
        forefather: figure(forefather, { at: [0, 4], scale: 0.32 }),
      },
      { at: [-225, 195], hidden, has: [floats] },
    ),
  },
  steps: [
    { id: 1, takes: 'screwdriver', onto: 'carpet', works: 'shake', says: ['talk1', '谁把地毯钉地上，怕它跑呀'] },
    { id: 2, takes: 'yarn', onto: 'carpet', works: 'rub', says: ['talk2', '虫子跟着饭走了，它一身冰凉'] },
    { id: 3, takes: 'kettle', onto: 'carpet', works: 'pour', after: [1, 2], says: ['talk1', '暖和了，就是一股烤羊味'] },
    {
      id: 4,
      takes: 'soap',
      onto: 'carpet',
      works: 'pour',
      unless: [1, 2],
      says: ['talk1', '一瓶它全喝了，泥饼烫软才磨得动'],
    },
    {
      id: 5,
      takes: 'polisher',
      onto: 'carpet',
      works: 'rub',
      after: 4,
      unless: [3],
      says: ['talk2', '它抖了一下，沫子甩我一脸'],
    },
    { id: 6, takes: 'gun', onto: 'carpet', works: 'rub', after: 5, says: ['talk1', '冲出半斤沙子，一毯子黑汤'] },
    {
      id: 7,
      takes: 'squeegee',
      onto: 'carpet',
      works: 'rub',
      after: 6,
      says: ['talk1', '黑汤没了，它又渴了，不爱喝清水'],
    },
    { id: 8, takes: 'soap', onto: 'carpet', works: 'pour', after: 6, says: ['talk2', '又喝一瓶，打了个嗝，等人挠'] },
    { id: 9, takes: 'brush', onto: 'carpet', works: 'rub', after: 8, says: ['talk1', '红的，蓝的，星星上糊着沫子'] },
    {
      id: 10,
      takes: 'gun',
      onto: 'carpet',
      works: 'rub',
      after: 9,
      says: ['talk1', '它扭两下又趴了，一肚子水，吹到明年'],
    },
    {
      id: 11,
      takes: 'squeegee',
      onto: 'carpet',
      works: 'rub',
      after: 10,
      says: ['talk2', '水没了，毛全趴着，刷也刷不起来'],
    },
    {
      id: 12,
      takes: 'story',
      onto: 'carpet',
      works: 'shake',
      unless: [11],
      says: ['talk1', '才念到半夜敲门，毛全立起来了'],
    },
    { id: 13, takes: 'dryer', onto: 'carpet', works: 'shake', says: ['talk1', '吹干了，别吹太大'] },
  ],
  game: {
    courtyard: picture(backdrop('ancientStreet')),
    washer: figure(washer, { at: [-265, -200], scale: 0.69 }),
    customer: figure(customer, { at: [265, -200], scale: 0.74 }),
    before_9: picture(grey, HERE),
    after_9: picture(bright, { ...HERE, hidden, has: [stirs] }),
    after_9b: group(
      {
        load1: words('核载', { letters: 42, color: '#ffd04a' }, { at: [-124, 0] }),
        load2: words('一人', { letters: 42, color: '#ffd04a' }, { at: [124, 0] }),
      },
      { at: HERE.at, hidden, has: [stirs] },
    ),
    before_5: picture(mud, HERE),
    before_13: group({ after_12: picture(bristles, { stands: [0, -212], hidden }) }),
    before_1: picture(staples, HERE),
    before_2: group({
      bug1: picture('icon:beetle', { at: [-120, -350], size: 70 }),
      bug2: picture('icon:bug', { at: [130, -290], size: 70 }),
    }),
    from3to6: picture('steam', { at: [0, -190], size: 200, hidden }),
    from4to6: picture(suds, { ...HERE, hidden }),
    from6to7: picture(water('#2b211c'), { ...HERE, hidden }),
    from8to10: picture(suds, { ...HERE, hidden }),
    from10to11: picture(water('#7fc8ff'), { ...HERE, hidden }),
    carpet: area([590, 226], { at: HERE.at }),
  },
});
