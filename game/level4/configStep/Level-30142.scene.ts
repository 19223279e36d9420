// A whole tomb has run out of paper, and behind its door somebody has waited for new bandages
// for three thousand years. An explorer gives away nineteen rolls, and then he needs some.

import { dot, line, oval, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Used as a shorthand property on pieces that must not show at the start: the after_ pictures and
 * the roll in the explorer's hand.
 */
const hidden = true;
/**
 * A new name here also needs an entry in SIZES, or the Record type fails to compile. The ears and
 * the crowns are chosen by comparing names, so a new shape gets neither unless the drawing is
 * extended.
 */
type Shape = 'king' | 'queen' | 'cat' | 'baby' | 'dog';
/**
 * Width and height in drawing units. They set the proportions of the figure and also its bounding
 * box, so a change here moves the head, the bands and the outline together.
 */
const SIZES: Readonly<Record<Shape, readonly [number, number]>> = {
  king: [150, 330],
  queen: [130, 300],
  cat: [120, 150],
  baby: [100, 170],
  dog: [170, 130],
};
/** Wrapped from head to foot, in rags or in new paper. */
const mummy = (who: Shape, isNew: boolean) => {
  // The measurements depend on the shape alone and not on isNew, so the ragged and the fresh
  // version match in outline and can be exchanged without a jump.
  const [w, h] = SIZES[who];
  // The first colour fills the body, the head and the ears; the second draws the lines between the
  // wrappings.
  const [cloth, gap] = isNew ? ['#ffffff', '#cfe0ee'] : ['#c9b184', '#7c6844'];
  // Radius of the head, held back by whichever side is short. The king gets min(63, 99) = 63 from
  // his width, while the dog gets min(71.4, 39) = 39 from its height; without the second limit its
  // head would be 143 across on a figure 130 high.
  const head = Math.min(w * 0.42, h * 0.3);
  // The pieces are joined into one string and later ones paint over earlier ones, so the dark eye
  // slit must follow the bands or they would cross the eyes. The body begins at 1.5 heads and the
  // head ends 6 below 2 heads, which leaves no gap at the neck. Both pupils sit 0.04 of a head to
  // the right of their eyes, which gives a sideways look. The box starts at -20 because the jewel
  // on the king's crown reaches up to -8 - 11 = -19.
  return drawing(
    () =>
      (who === 'cat' || who === 'dog'
        ? rect(w / 2 - head, 0, 26, 40, cloth, 8) + rect(w / 2 + head - 26, 0, 26, 40, cloth, 8)
        : '') +
      rect(w * 0.14, head * 1.5, w * 0.72, h - head * 1.5, cloth, w * 0.2) +
      dot(w / 2, head + 6, head, cloth) +
      repeat(Math.floor((h - 20) / 26), i => {
        // Bands lie 26 apart. The count is rounded down, so the last one ends at least 20 above
        // the feet: a king of 330 has 11 bands, the last starting at 278 and ending at 286.
        const y = 18 + i * 26;
        // Bands on the head are narrower than those on the body. For the dog the change comes at
        // 39 * 1.9 = 74.1, so the bands at 18, 44 and 70 reach 31.2 to each side and the one at 96
        // reaches 57.8. The body itself is 0.36 of the width to each side, so 0.34 stops just
        // short of its edge.
        const half = y < head * 1.9 ? head * 0.8 : w * 0.34;
        // Neighbouring bands tilt opposite ways, which makes them look wound by hand: an even one
        // drops 8 from left to right, an odd one goes from y + 6 to y + 2 and so rises 4. Rags get
        // thicker lines than new paper.
        return line(`${w / 2 - half},${y + (i % 2) * 6} ${w / 2 + half},${y + 8 - (i % 2) * 6}`, gap, isNew ? 3 : 6);
      }) +
      rect(w / 2 - head * 0.72, head * 0.72, head * 1.44, head * 0.56, '#3a3040', head * 0.25) +
      dot(w / 2 - head * 0.34, head, head * 0.19, '#ffffff') +
      dot(w / 2 + head * 0.34, head, head * 0.19, '#ffffff') +
      dot(w / 2 - head * 0.3, head, head * 0.09, '#2b2230') +
      dot(w / 2 + head * 0.38, head, head * 0.09, '#2b2230') +
      (who === 'king' ? rect(w / 2 - 46, -6, 92, 18, '#ffc533', 5) + dot(w / 2, -8, 11, '#e0344a') : '') +
      (who === 'queen' ? oval(w / 2, 4, 40, 9, '#ffc533') : ''),
    () => ({ x: 0, y: -20, width: w, height: h + 20 }),
  );
};
/** Dark, where the stone was. */
const doorway = drawing(
  () =>
    rect(0, 0, 230, 330, '#6b4f35', 110) +
    rect(0, 165, 230, 165, '#6b4f35') +
    rect(18, 20, 194, 310, '#2e2230', 92) +
    rect(18, 170, 194, 160, '#2e2230'),
  () => ({ x: 0, y: 0, width: 230, height: 330 }),
);
/** Of paper, for somebody without hair. */
const curls = drawing(
  () =>
    repeat(5, i => dot(20 + i * 20, 26 + Math.abs(2 - i) * 5, 18, '#9fb0c8')) +
    repeat(
      5,
      i =>
        dot(20 + i * 20, 26 - Math.abs(2 - i) * -5, 15, '#ffffff') +
        dot(20 + i * 20, 26 - Math.abs(2 - i) * -5, 6, '#cfe0ee'),
    ),
  () => ({ x: 0, y: 6, width: 120, height: 50 }),
);
/**
 * The zigzag comes last so that it runs across the grooves as a crack. It spans 20 to 100 where
 * the shaft spans 24 to 96, so the break goes right through. The box starts at x 10, where the
 * capital does, and has no empty margin.
 */
const column = drawing(
  () =>
    rect(10, 0, 100, 22, '#e0c48d', 4) +
    rect(24, 22, 72, 130, '#d0b077') +
    rect(10, 152, 100, 22, '#e0c48d', 4) +
    line('40,28 40,146', '#b08f58', 4) +
    line('80,28 80,146', '#b08f58', 4) +
    line('20,80 44,96 62,74 82,98 100,82', '#4a3558', 7),
  () => ({ x: 10, y: 0, width: 100, height: 174 }),
);
/** Moved aside to get in. */
const slab = drawing(
  () =>
    rect(0, 0, 200, 262, '#a58d68', 90) +
    rect(0, 120, 200, 142, '#a58d68', 6) +
    rect(12, 12, 176, 240, '#c2a981', 80) +
    rect(12, 120, 176, 132, '#c2a981', 4) +
    oval(100, 92, 40, 20, '#8a7350') +
    oval(100, 92, 30, 13, '#e6d3ad') +
    dot(100, 92, 11, '#5d4b33') +
    line('78,112 70,136', '#8a7350', 6) +
    line('110,112 122,138 140,132', '#8a7350', 6) +
    line('40,176 160,176', '#8a7350', 5) +
    line('40,206 160,206', '#8a7350', 5),
  () => ({ x: 0, y: 0, width: 200, height: 262 }),
);
/**
 * The lower strip is inset by 14 on both sides and reads as a shadowed support. The room has two
 * of these. The one at y 80 is drawn at its own size of 200, so its top is at 80 + 13 = 93, and
 * the broken column of step 19 stands on 92; move a ledge and what rests on it has to follow.
 */
const ledge = drawing(
  () => rect(0, 0, 200, 16, '#c2a981', 4) + rect(14, 16, 172, 10, '#9c835c', 4),
  () => ({ x: 0, y: 0, width: 200, height: 26 }),
);
/**
 * The outer path and the box are repeated exactly in the open version below, which takes its place
 * in step 7. Edit both or the coffin will seem to shift when it opens. The four stripes lose 4 at
 * each end as they go down, from 80 wide to 56, to follow the taper of the case. The join with an
 * empty string is needed because an array turned into text would put commas between the shapes.
 */
const sarcophagus = drawing(
  () =>
    path('M50 0 Q92 4 96 60 Q112 84 104 120 L84 236 L16 236 L-4 120 Q-12 84 4 60 Q8 4 50 0 Z', '#d99a1f') +
    path('M50 8 Q84 12 88 64 L78 92 L22 92 L12 64 Q16 12 50 8 Z', '#2f5fb0') +
    oval(50, 52, 23, 29, '#ffd76a') +
    dot(41, 48, 4, '#2b2230') +
    dot(59, 48, 4, '#2b2230') +
    line('42,66 58,66', '#a8642a', 4) +
    [116, 146, 176, 206].map((y, i) => line(`${10 + i * 4},${y} ${90 - i * 4},${y}`, '#2f5fb0', 9)).join(''),
  () => ({ x: -10, y: 0, width: 120, height: 236 }),
);
/** Without its lid: a bed with a pillow. */
const made = drawing(
  () =>
    path('M50 0 Q92 4 96 60 Q112 84 104 120 L84 236 L16 236 L-4 120 Q-12 84 4 60 Q8 4 50 0 Z', '#d99a1f') +
    path('M50 9 Q82 12 86 62 Q101 86 94 119 L76 226 L24 226 L6 119 Q-1 86 14 62 Q18 12 50 9 Z', '#4b3326') +
    path('M6 96 H94 L93 119 L76 226 L24 226 L7 119 Z', '#ffffff') +
    line('16,128 84,122', '#c3d2e2', 4) +
    line('22,162 78,156', '#c3d2e2', 4) +
    line('26,196 74,190', '#c3d2e2', 4) +
    rect(18, 44, 64, 42, '#ffffff', 16) +
    line('30,58 40,66', '#c3d2e2', 4) +
    line('70,58 60,66', '#c3d2e2', 4),
  () => ({ x: -10, y: 0, width: 120, height: 236 }),
);
/** A king's head of stone, and where its nose has been. */
const statue = drawing(
  () =>
    path('M60 0 Q104 4 108 70 L118 132 L2 132 L12 70 Q16 4 60 0 Z', '#b99f74') +
    [24, 50, 76, 102]
      .map(y => line(`${16 - y / 10},${y} 32,${y}`, '#93794f', 5) + line(`88,${y} ${104 + y / 10},${y}`, '#93794f', 5))
      .join('') +
    oval(60, 66, 32, 44, '#dcc59b') +
    dot(47, 54, 5, '#4b3d2a') +
    dot(73, 54, 5, '#4b3d2a') +
    path('M54 60 L66 58 L70 78 L60 74 L50 80 Z', '#8a7350') +
    line('48,92 60,95 72,92', '#8a5a3a', 5),
  () => ({ x: 2, y: 0, width: 116, height: 132 }),
);
/**
 * Shared by the paper things that follow, so that they look cut from the same roll. The bedding in
 * the open coffin has its colours written out and will not follow a change made here.
 */
const PAPER = '#ffffff';
/**
 * Draws creases and edges, without which white paper would have no visible shape of its own.
 */
const FOLD = '#c3d2e2';
/**
 * Has the same tapering form as the dark scar on the statue, and step 6 lays it there at size 34,
 * small enough for a face that is drawn at 120.
 */
const nose = drawing(
  () => path('M20 0 L38 44 Q20 56 2 44 Z', PAPER) + line('20,4 14,44', FOLD, 3) + line('4,44 20,50 36,44', FOLD, 3),
  () => ({ x: 0, y: 0, width: 40, height: 54 }),
);
/**
 * Serves three steps at different sizes: the jar (66), the dripping roof (90) and the column (64).
 * Each crease climbs 10 from left to right, and the outermost ones run from 19 to 9 and from 47 to
 * 37, which keeps them inside the height of 56.
 */
const bandage = drawing(
  () => rect(0, 0, 100, 56, PAPER, 12) + [14, 28, 42].map(y => line(`4,${y + 5} 96,${y - 5}`, FOLD, 4)).join(''),
  () => ({ x: 0, y: 0, width: 100, height: 56 }),
);
/**
 * The hanging end starts at 14, inside the neck piece that is 26 high, so the two overlap by 12
 * and show no seam. It ends at 14 + 58 = 72, which is the height of the box.
 */
const scarf = drawing(
  () =>
    rect(0, 0, 80, 26, PAPER, 12) +
    rect(48, 14, 24, 58, PAPER, 5) +
    line('6,13 74,13', FOLD, 4) +
    line('52,62 68,62', FOLD, 4),
  () => ({ x: 0, y: 0, width: 80, height: 72 }),
);
/** Below whoever sleeps in it. */
const hammock = drawing(
  () =>
    path('M4 40 Q70 120 136 40 Q128 104 70 108 Q12 104 4 40 Z', PAPER) +
    line('4,40 18,0', FOLD, 5) +
    line('136,40 122,0', FOLD, 5) +
    line('24,74 70,98 116,74', FOLD, 4),
  () => ({ x: 0, y: 0, width: 140, height: 110 }),
);
/**
 * Used twice, for the crocodile's mouth at 50 and for the weeping ghost at 60, so a new shape has
 * to suit both.
 */
const tissue = drawing(
  () =>
    path('M4 10 Q26 -4 44 8 Q66 0 76 12 L70 66 Q48 58 36 68 Q18 60 8 66 Z', PAPER) +
    line('20,24 58,20', FOLD, 4) +
    line('22,42 56,40', FOLD, 4),
  () => ({ x: 0, y: -2, width: 80, height: 72 }),
);
/** From the king's waist to the explorer's hand. */
const strip = drawing(
  () => {
    // One curve kept in a variable, because it is stroked twice and both strokes must follow it
    // exactly. It runs out to x -14 at the bottom; with half of the wider stroke added it reaches
    // -27, which is why the box begins at -30.
    const way = 'M200 10 C150 120 110 20 70 110 S30 190 -14 274';
    // The wide stroke goes first and the narrow one on top, leaving (26 - 21) / 2 = 2.5 of the
    // crease colour along both edges. The fill must be 'none', or the bends of the curve would be
    // filled in as solid shapes.
    return (
      path(way, 'none', `stroke="${FOLD}" stroke-width="26"`) + path(way, 'none', `stroke="${PAPER}" stroke-width="21"`)
    );
  },
  () => ({ x: -30, y: 0, width: 244, height: 288 }),
);
/** Over a camel's back. */
const hump = drawing(
  () =>
    path('M58 46 Q70 6 88 12 Q106 8 118 48 L116 62 L58 62 Z', PAPER) +
    line('64,36 112,34', FOLD, 4) +
    line('60,50 116,50', FOLD, 4),
  () => ({ x: 0, y: 0, width: 140, height: 130 }),
);
/** With the corners of its mouth down. Its tears are drawn apart. */
const ghost = drawing(
  () =>
    path('M8 110 V54 Q8 4 55 4 Q102 4 102 54 V110 L86 98 L70 110 L55 98 L40 110 L24 98 Z', '#f4f6ff') +
    line('24,34 42,27', '#4a3f63', 5) +
    line('68,27 86,34', '#4a3f63', 5) +
    oval(34, 46, 7, 9, '#4a3f63') +
    oval(76, 46, 7, 9, '#4a3f63') +
    path('M38 80 Q55 58 72 80', 'none', 'stroke="#4a3f63" stroke-width="5" stroke-linecap="round"'),
  () => ({ x: 0, y: 0, width: 110, height: 114 }),
);
/**
 * One setting for every wrapped mummy. The ragged and the new picture both carry it, so a mummy
 * goes on hovering after it has been given its paper.
 */
const floats = component('NodeAnimation', { size: 5, seconds: 3 });
/**
 * Builds the two states of one mummy in the same spot, with only the ragged one visible at first.
 * The id must be the number of the step that wraps it: wrapped(3, 'cat', ...) makes before_3 and
 * after_3. The step keeps its own drop area, so moving a mummy means moving that as well. The king
 * is given [0, 0] because the group around him holds his position.
 */
const wrapped = (id: number, who: Shape, at: readonly [number, number]) =>
  group({
    [`before_${id}`]: picture(mummy(who, false), { at, has: [floats] }),
    [`after_${id}`]: picture(mummy(who, true), { at, hidden, has: [floats] }),
  });

/**
 * The same figure appears on the cover and in the level. The roll in his right hand stays hidden
 * until at_win4 lists it under shows, after the king has unwound some paper for him. The acts
 * before it lead up to that: worried, then scared, then shy.
 */
const explorer = person('detective', {
  hair: 'spiky',
  mood: 'happy',
  slots: {
    hat: { look: 'strawHat' },
    bao: { icon: 'backpack', at: 'handLeft', size: 100 },
    zhi: { icon: 'roll-of-paper', at: 'handRight', size: 90, hidden },
  },
  acts: {
    at_men: { motion: 'still', mood: 'shocked' },
    at_1: { motion: 'bow', mood: 'happy' },
    at_win: { motion: 'stomp', mood: 'worried' },
    at_win2: { motion: 'stomp', mood: 'scared' },
    at_win3: { motion: 'still', mood: 'shy' },
    at_win4: { motion: 'run', mood: 'joy', shows: ['zhi'] },
  },
});
/** Seen from its end, so that each of a heap is seen. */
const ROLL = drawing(
  () =>
    dot(60, 60, 58, '#b9c3d6') +
    dot(60, 60, 53, '#ffffff') +
    dot(60, 60, 40, 'none', 'stroke="#dde4ef" stroke-width="3"') +
    dot(60, 60, 29, 'none', 'stroke="#dde4ef" stroke-width="3"') +
    dot(60, 60, 20, '#c79a6b') +
    dot(60, 60, 13, '#6b4a34'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);

/**
 * The tray holds 19 rolls for 19 steps, so add or remove both together. Step 1 is behind 'men':
 * the slab must be opened before the king can be reached, and after_men then goes from y -10 to
 * -95, where the drop area waits. Steps with only an area act on something already in the scene,
 * the others bring their own thing in `was`. Extras are tied to steps by number, such as the stain
 * before_8, the curls after_11 and the tears before_18, so renumbering a step means renaming them.
 * The level class repeats the 0.25 seconds, and the two should stay equal.
 */
export default doorScene({
  id: 30142,
  name: '推开那扇门',
  title: '推开墓门，发完十九卷纸',
  /** The stone needs two quick pushes. */
  set: { doubleTapSeconds: 0.25 },
  levelType: '搞笑',
  view: {
    at: [0, -50],
    width: 750,
    of: {
      mu: picture(backdrop('cave'), { tint: '#ffe2ae' }),
      ta1: picture(mummy('king', false), { at: [15, -70] }),
      ta2: picture(mummy('queen', false), { at: [175, -90] }),
      ta3: picture(mummy('baby', false), { at: [-110, -130] }),
      ta4: figure(explorer, { at: [-270, -420], scale: 0.76 }),
    },
  },
  bubbles: {
    talk1: { at: [-290, -195], who: 'mainSk' },
    talk2: { at: [5, 75], who: ['after_1', 'dong'], voice: 'monster' },
    talk3: { at: [215, 65], who: 'after_2', tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '三千年的古墓，宝藏就在门后'],
    win: ['talk1', '陛下，您这厕所在哪'],
    win2: ['talk1', '完了，我一张纸没留'],
    win3: ['talk2', '朕解一圈给你，省着用'],
    win4: ['talk1', '这才是宝藏'],
  },
  vain: { men: ['talk1', '石门很沉，得推两下'], mainSk: { brought: ['talk1', '我用不着，发给别人吧'] } },
  tray: { what: ROLL, count: 19, size: 92, heap: [40, -620] },
  letsIn: false,
  room: {
    tomb: picture(backdrop('cave'), { tint: '#ffe2ae' }),
    dong: picture(doorway, { at: [5, -30], size: 250 }),
    bihua: picture('sheet', { at: [-290, 260], size: 130 }),
    dan: picture('icon:bowl-with-spoon', { at: [-300, 268], size: 50 }),
    shitai1: picture(ledge, { at: [-300, 36], size: 150 }),
    shitai2: picture(ledge, { at: [272, 80], size: 200 }),
    before_8: picture('stain', { at: [-285, 255], size: 110 }),
  },
  openers: {
    men: { by: 'double', was: slab, at: [5, -45], size: [206, 330], says: ['talk2', '来了呀，纸带了吗'] },
  },
  goes: { men: { after_men: [5, -95] } },
  scene: {
    after_men: group({ wang: wrapped(1, 'king', [0, 0]) }, { at: [5, -10], hidden }),
    hou: wrapped(2, 'queen', [215, -95]),
    bao: wrapped(4, 'baby', [-155, -165]),
    before_18: group({
      lei1: picture('icon:droplet', { at: [-322, -54], size: 26 }),
      lei2: picture('icon:droplet', { at: [-282, -54], size: 26 }),
    }),
    after_win3: picture(strip, { at: [-125, -259], hidden }),
    kulou: picture('icon:skull', { at: [330, -380], size: 90 }),
    after_11: picture(curls, { at: [330, -342], size: 96, hidden }),
    mainSk: figure(explorer, { at: [-290, -560], scale: 0.72 }),
    mao: wrapped(3, 'cat', [115, -345]),
    gou: wrapped(5, 'dog', [-110, -380]),
    after_16: picture(ROLL, { at: [-152, -449], size: 52, hidden }), // rolled by the scarab
  },
  steps: [
    {
      id: 1,
      tips: '双击石门，|拖动卷纸给国王',
      says: ['talk2', '三层加厚的，登基都没这么舒服'],
      area: [150, 300, { at: [5, -95] }],
      behind: 'men',
    },
    {
      id: 2,
      tips: '拖动卷纸给王后',
      says: ['talk3', '带花纹的呀，显腰'],
      area: [130, 280, { at: [215, -90] }],
    },
    {
      id: 3,
      tips: '拖动卷纸给木乃伊猫',
      says: '它拆得比裹得快',
      area: [120, 130, { at: [115, -345] }],
    },
    {
      id: 4,
      tips: '拖动卷纸给木乃伊宝宝',
      says: '三千年没换尿布了',
      area: [110, 170, { at: [-155, -165] }],
    },
    {
      id: 5,
      tips: '拖动卷纸给木乃伊狗',
      says: '浑身是骨头，裹上省得它啃自己',
      area: [150, 120, { at: [-110, -380] }],
    },
    {
      id: 6,
      tips: '拖动卷纸到没鼻子的石像',
      says: '鼻子补上了，阿嚏',
      at: [320, 148],
      size: 120,
      was: statue,
      gets: [nose, 34],
    },
    {
      id: 7,
      tips: '拖动卷纸到棺材',
      says: '床铺软点，再睡三千年',
      on: [325, -250],
      size: 190,
      was: sarcophagus,
      now: made,
    },
    { id: 8, tips: '拖动卷纸到墙上的画', says: '壁画擦干净，原来是菜单', area: [130, 130, { at: [-290, 260] }] },
    {
      id: 9,
      tips: '拖动卷纸给蛇',
      says: '浑身都是脖子，围巾费纸',
      on: [225, -420],
      size: 100,
      was: 'icon:snake',
      gets: [scarf, 62],
    },
    {
      id: 10,
      tips: '拖动卷纸给蝙蝠',
      says: '它要个吊床，倒着睡的',
      at: [-155, 285],
      size: 100,
      was: 'icon:bat',
      gets: [hammock, 130],
    },
    {
      id: 11,
      tips: '拖动卷纸给骷髅头',
      says: '三千年，终于又有刘海了',
      area: [110, 120, { at: [330, -375] }],
    },
    {
      id: 12,
      tips: '拖动卷纸给蜘蛛',
      says: '现成的丝，它今天不加班',
      at: [-30, 290],
      size: 90,
      was: 'icon:spider',
      now: ['icon:spider-web', 100],
    },
    {
      id: 13,
      tips: '拖动卷纸到漏水的陶罐',
      says: '堵上了，这水声听得我有点急',
      on: [-190, -345],
      size: 100,
      front: false,
      was: 'icon:amphora',
      gets: [bandage, 66],
    },
    {
      id: 14,
      tips: '拖动卷纸给鳄鱼',
      says: '擦擦嘴，它说没吃过探险家',
      on: [0, -470],
      size: 110,
      was: 'icon:crocodile',
      gets: [tissue, 50],
    },
    {
      id: 15,
      tips: '拖动卷纸给骆驼',
      says: '驼峰包好了，怕着凉',
      at: [-300, 110],
      size: 130,
      was: 'icon:camel',
      gets: [hump, 118],
    },
    {
      id: 16,
      tips: '拖动卷纸给圣甲虫',
      says: '不滚粪球了，改滚纸球',
      on: [-215, -475],
      size: 80,
      was: 'icon:beetle',
      now: 'icon:beetle',
    },
    {
      id: 17,
      tips: '拖动卷纸到滴水的屋顶',
      says: '屋顶不漏了，谁也别想洗澡',
      at: [85, 290],
      size: 80,
      was: 'icon:sweat-droplets',
      now: [bandage, 90],
      moves: 'float',
    },
    {
      id: 18,
      tips: '拖动卷纸给哭鼻子的鬼',
      says: '哭了三千年，头一回有人递纸',
      at: [-300, -70],
      size: 110,
      was: ghost,
      gets: [tissue, 60],
      moves: 'float',
    },
    {
      id: 19,
      tips: '拖动卷纸到断了的石柱',
      says: '柱子打上石膏，伤筋动骨一百年',
      on: [215, 92],
      size: 110,
      was: column,
      gets: [bandage, 64],
    },
  ],
});
