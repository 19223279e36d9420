// The first snow, and grandmother has something for every single part of a boy, though not always the part that one thinks of:
// last year he ended head first in the snow, as a photo shows, so he is dressed for that. He can't move any more, and has to go.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { byItself, drawing, outfit, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Shorthand for the options of slots, pictures and groups that start out unseen. The after_ parts
 * carry it, while before_win3 and before_17 go without, as they are there from the start.
 */
const hidden = true;
/**
 * Where his heels stand and how large he is: for the figure in view and in game and, by way of on,
 * for the spots and whatever is laid on him. HAND in Level29111 follows from this scale without
 * being tied to it: from the coat at (0, 150) to hand2 at (66, 116) is 66 * 1.5 = 99 across and
 * (116 - 150) * 1.5 = -51 up. With another SIZE it has to be worked out again.
 */
const [BOY, SIZE] = [[108, -345], 1.5] as const;
/** Somewhere on him: from his heels, as large as he was drawn. */
const on = (x: number, y: number) => [BOY[0] + x * SIZE, BOY[1] + y * SIZE] as const;
/**
 * The place grows with SIZE, but the area stays 70 by 70. The tummy at (0, 137) comes to (108,
 * -345 + 205.5), so (108, -139.5). Spots on the face overlap: nose and mouth are 13 * 1.5 = 19.5
 * apart, far less than the side of an area, so a thing can lie on both at once.
 */
const spot = (x: number, y: number) => area([70, 70], { at: on(x, y) });

/**
 * The coat is drawn around its own middle, so that it widens evenly to both sides when Level29111
 * scales it. In a drawing y grows downward, in the scene upward: the sleeves at (92, 4) here are
 * at [92, -4] for the pictures that are laid on them in the coat group. Moving a sleeve here means
 * moving those pictures, and SLEEVE in the level as well.
 */
const puffed = drawing(
  () =>
    oval(0, 0, 96, 88, '#ffd04a') +
    oval(-92, 4, 40, 30, '#ffd04a') +
    oval(92, 4, 40, 30, '#ffd04a') +
    line('-84,-26 84,-26', '#ffffff', 5, 'opacity=".5"') +
    line('-92,14 92,14', '#ffffff', 5, 'opacity=".5"') +
    dot(0, -52, 6, '#ffffff') +
    dot(0, -6, 6, '#ffffff') +
    dot(0, 40, 6, '#ffffff'),
);
/** A diamond of red silk that is tied at the neck and behind. */
const bellyBib = drawing(
  () =>
    line('-22,-46 -12,-76 12,-76 22,-46', '#ffb627', 6) +
    line('-80,-4 -52,0', '#ffb627', 6) +
    line('52,0 80,-4', '#ffb627', 6) +
    shape('-26,-46,0 26,-46,0 60,0,0 0,62,0 -60,0,0', '#e8304f') +
    line('-24,-44 24,-44', '#ffb627', 8) +
    dot(0, 4, 17, '#ffb627') +
    dot(0, 4, 8, '#e8304f'),
);
/** It snows outside, and less and less. */
const snowing = (flakes: number) =>
  drawing(
    () =>
      rect(-74, -80, 148, 160, '#ffffff', 6) +
      rect(-64, -70, 128, 140, '#8fa9c9') +
      [...Array(flakes)].map((_, i) => dot(-54 + ((i * 67) % 108), -58 + (i * 108) / flakes, 6, '#ffffff')).join('') +
      rect(-64, 56, 128, 14, '#ffffff') +
      rect(-4, -70, 8, 140, '#ffffff') +
      rect(-64, -4, 128, 8, '#ffffff'),
  );
/** How he was found last winter. */
const lastYear = drawing(
  () =>
    rect(-74, -92, 148, 184, '#a9744a', 8) +
    rect(-62, -80, 124, 136, '#9ccbee', 4) +
    [-1, 1]
      .map(
        side =>
          line(`${side * 12},40 ${side * 22},-34`, '#2b3f86', 24) +
          rect(side * 30 - 24, -62, 48, 24, '#e8304f', 10) +
          rect(side * 30 - 24, -66, 48, 9, '#ffffff', 4),
      )
      .join('') +
    shape('-62,56 -62,26,0.4 -20,10,0.6 20,10,0.6 62,26,0.4 62,56', '#ffffff') +
    written('去年冬天', -48, 62, 96, 24, '#fff3d8'),
);
/** One for each leg. */
const pair = (height: number, colour: string, light: string) =>
  drawing(() =>
    [-34, 34]
      .map(x => rect(x - 28, -height / 2, 56, height, colour, 14) + line(`${x - 16},0 ${x + 16},0`, light, 8))
      .join(''),
  );
/**
 * The order of the names has to match the order of the calls: the taller pair is for the knees,
 * the lower one for the ankles. Each serves both as the tool and as what he wears after its step.
 */
const [knees, ankles] = [pair(64, '#5a9e6f', '#9fd8a8'), pair(34, '#d86a8a', '#ffc2d2')];
/**
 * Tool and worn band are the same drawing; on his brow it is brought to size 170.
 */
const band = drawing(() => rect(-70, -16, 140, 32, '#8f6ad0', 12) + line('-58,0 58,0', '#d9c8f7', 6));
/**
 * A single sleeve for the coat group, which lays one on each arm of the coat, 92 to either side of
 * its middle. In there both move outward as the coat widens.
 */
const sleeve = drawing(() => rect(-14, -27, 28, 54, '#3fa7a0', 8));
/**
 * The two together, as the tool shows them. They are only 16 apart, from -8 to 8, too close to lie
 * on the arms of the coat, so what he wears is made of two single ones instead.
 */
const sleeves = drawing(() => [-34, 34].map(x => rect(x - 26, -50, 52, 100, '#3fa7a0', 14)).join(''));
/** The ribbon of a hat, tied under the chin. */
const ribbon = drawing(
  () =>
    rect(-90, -9, 180, 18, '#3f86dd', 9) +
    shape('0,0 -52,-30 -52,30', '#5aa2f2') +
    shape('0,0 52,-30 52,30', '#5aa2f2') +
    dot(0, 0, 14, '#2f6fc0'),
);
/**
 * What sticks out of his nose after step 13, one strip for each nostril; the tool itself is a
 * whole roll. The strips hang down from y 0, and the picture is placed at 252, a little below the
 * nose spot at 258.
 */
const tissue = drawing(() => rect(-13, 0, 11, 18, '#dcecfb', 5) + rect(3, 0, 11, 18, '#dcecfb', 5));
/**
 * A boot for a hand, drawn upside down: the sole is on top at -74 and the shaft ends at 8.
 * Level29111 relies on this when it turns the boots. At 180 degrees the sole points down, as on a
 * hanging arm, and at 90 and -90 the two lie sideways, once the coat covers his hands. Drawn the
 * right way up, they would need other angles there.
 */
const paw = drawing(
  () =>
    rect(-24, -54, 48, 62, '#9a5a3a', 10) +
    rect(-24, -66, 66, 28, '#9a5a3a', 12) +
    rect(-26, -74, 70, 12, '#5b3a2a', 5),
);
/** A glove on each foot, with a finger for each toe. */
const toes = drawing(() =>
  [-36, 36]
    .map(
      x => rect(x - 32, -30, 64, 36, '#a050d0', 14) + repeat(5, i => rect(x - 33 + i * 13, -8, 13, 30, '#b06ae0', 6)),
    )
    .join(''),
);
/**
 * The scarf as he wears it, round the waist; the tool is an icon. It is drawn 128 by 48 and
 * pressed to 172 by 34 in the coat group, at 48 below the middle of the coat, so it gets longer as
 * he gets rounder.
 */
const muffler = drawing(() => rect(-64, -24, 128, 48, '#e8304f', 22) + line('-48,4 48,4', '#ff7f8f', 6));
/** His eyes are seen through them. */
const goggles = drawing(
  () =>
    rect(-88, -9, 24, 18, '#5a46a8', 6) +
    rect(64, -9, 24, 18, '#5a46a8', 6) +
    rect(-66, -28, 132, 56, '#a8e4ff', 24, 'fill-opacity=".4" stroke="#1288cf" stroke-width="8"'),
);

/**
 * Four of the 22 things are worn by the figure itself, and their slots carry the ids of the steps:
 * 3 the long johns, 10 the hat, 14 the cream and 17 the earmuffs. The others are pictures in game,
 * laid over him. Whoever changes an id in steps has to change it here too, also in at_12 and
 * at_17, where the scarf makes him shy and the earmuffs make him dizzy.
 */
const boy = person('boy', {
  wears: 'downJacket',
  color: 'yellow',
  mood: 'bored',
  slots: {
    after_3: { wear: 'jeans', color: 'red', hidden },
    after_10: { look: 'beanieHat', color: 'blue', hidden },
    after_14: { look: 'makeup', hidden },
    after_17: { look: 'headphones', hidden },
  },
  acts: {
    at_12: { motion: 'still', mood: 'shy' },
    at_17: { motion: 'still', mood: 'dizzy' },
    at_win: { motion: 'still', mood: 'cry' },
  },
});
/**
 * She is placed alike in view and in game, so both have to be changed together. The bell, step 22,
 * brings her joy, and win2, her own line at the end, goes with the shock.
 */
const grandma = person('oldWoman', {
  mood: 'happy',
  acts: {
    at_22: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * The ids of the steps return in the after_, at_ and before_ names. What lies in the coat group is
 * stretched with the coat: with all 22 things on, Level29111 makes it 0.6 + 22 * 0.048 = 1.656
 * wide and 0.9 + 22 * 0.015 = 1.23 high. That class also places glove1, glove2, hand and hand2 by
 * name, which is why the gloves have no position here. A step such as the sleeves lists a spot for
 * either side, while places names just the first.
 */
export default toolJobScene({
  id: 29111,
  name: '从头穿到脚',
  title: '二十二件，各穿各的地方',
  TimerNum: 200,
  timeWaits: true,
  inTableOrder: true,
  levelType: '搞笑',
  reach: 80,
  inHand: 1.8,
  view: {
    at: [0, 10],
    width: 740,
    of: {
      hall: picture(backdrop('hallway')),
      window: picture(snowing(18), { at: [-252, 196], size: 176 }),
      child: figure(boy, { at: BOY, scale: SIZE }),
      coat: picture(puffed, { at: on(0, 150), scale: 1.5 }),
      granny: figure(grandma, { at: [-250, -345], scale: 0.88 }),
    },
  },
  bubbles: {
    talk1: { at: [-245, 30], who: 'grandma' },
    talk2: { at: [118, 236], who: 'boySk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '下雪了，一寸都不许露在外面'],
    start2: ['talk2', '我就堆个雪人，这回不会栽了'],
    win: ['talk2', '奶奶，我想尿尿'],
    win2: ['talk1', '憋着点，奶奶从第一件开始脱'],
    win3: ['talk2', '不用急，您看窗外，雪化了'],
    win4: ['talk2', '雪人倒是堆好了，就是我'],
  },
  vain: {
    sleeves: ['talk1', '擦鼻涕，你平时拿哪儿擦'],
    kneePads: ['talk1', '将来求婚，跪哪儿'],
    ankles: ['talk1', '去年下楼崴的哪儿，套哪儿'],
    band: ['talk1', '一动脑筋就皱的地方'],
    scarf: ['talk1', '你爷爷低头捡钱，闪了哪儿'],
    belt: ['talk1', '风一刮帽子就飞，得系在下巴底下'],
    gloves: ['talk1', '去年这手套，磨出俩大洞'],
    boots: ['talk1', '去年他那鞋底，干干净净'],
    quilt: ['talk1', '从最宽的地方披下去'],
    earmuffs: ['talk1', '一边一个，奶奶的话从那儿进'],
    goggles: ['talk1', '风一吹，哪儿睁不开挡哪儿'],
    cream: ['talk1', '哪儿红扑扑的，抹哪儿'],
    soup: ['talk1', '这件穿在肚子里头，从上面进'],
    sled: ['talk1', '去年他滑下坡，脚可没沾雪'],
    tissue: ['talk1', '哪儿漏水堵哪儿'],
    patch: ['talk1', '往雪地里一坐，哪儿先凉'],
    bottle: ['talk1', '手没空拿，得夹着'],
    grandma: ['talk1', '我不冷，奶奶穿着你的关心'],
    bell: ['talk1', '去年挂头上，埋雪里没响'],
    else: ['talk1', '站好别动，越动越漏风'],
    brought: ['talk2', '奶奶，这个不长那儿'],
  },
  tools: {
    belly: [bellyBib, '肚兜'],
    vest: ['shirtFront', '背心'],
    longJohns: [outfit('jeans', { color: 'red' }), '秋裤'],
    sleeves: [sleeves, '鼻涕抹布'],
    patch: ['plasterPad', '坐雪地用的'],
    band: [band, '动脑带'],
    ankles: [ankles, '防崴套'],
    sled: ['icon:sled', '雪橇'],
    scarf: ['icon:scarf', '捡钱保险'],
    hat: [byItself({ look: 'beanieHat', color: 'blue' }), '帽子'],
    kneePads: [knees, '求婚护垫'],
    belt: [ribbon, '帽子安全带'],
    tissue: ['icon:roll-of-paper', '漏水塞子'],
    cream: ['creamJar', '面霜'],
    gloves: ['icon:gloves', '手套'],
    boots: [byItself({ shoes: 'boots', color: 'brown' }), '靴子'],
    earmuffs: [byItself({ look: 'headphones' }), '耳罩'],
    quilt: ['quilt', '披着的被窝'],
    goggles: [goggles, '风镜'],
    soup: [collage(['bowl', 0, 0, 110], ['icon:ginger-root', 0, 30, 56]), '喝的棉袄'],
    bottle: ['thermos', '夹着的热水'],
    bell: ['icon:bell', '最高警报'],
  },
  quotes: true,
  places: {
    tummy: '肚子上',
    chest: '胸口',
    thighs: '大腿上',
    arm: '胳膊上',
    bottom: '屁股上',
    brow: '脑门上',
    ankle: '脚脖子上',
    topmost: '脑袋顶上',
    neck: '脖子上',
    crown: '头顶',
    knee: '膝盖上',
    waist: '腰上',
    nose: '鼻子上',
    cheek: '脸蛋上',
    hand: '手上',
    feet: '脚上',
    ear: '耳朵上',
    shoulder: '肩膀上',
    eyes: '眼睛上',
    mouth: '嘴边',
    armpit: '胳肢窝',
    sole: '脚底板上',
  },
  steps: [
    { id: 1, takes: 'belly', onto: 'tummy' },
    { id: 2, takes: 'vest', onto: 'chest' },
    { id: 3, takes: 'longJohns', onto: 'thighs' },
    { id: 4, takes: 'sleeves', onto: ['arm', 'arm2'] },
    { id: 5, takes: 'patch', onto: ['bottom', 'bottom2'], works: 'dab' },
    { id: 6, takes: 'band', onto: 'brow' },
    { id: 7, takes: 'ankles', onto: 'ankle' },
    { id: 8, takes: 'sled', onto: 'topmost' },
    { id: 9, takes: 'belt', onto: 'neck' },
    { id: 10, takes: 'hat', onto: 'crown' },
    { id: 11, takes: 'kneePads', onto: 'knee' },
    { id: 12, takes: 'scarf', onto: 'waist' },
    { id: 13, takes: 'tissue', onto: 'nose' },
    { id: 14, takes: 'cream', onto: ['cheek', 'cheek2'], works: 'rub' },
    { id: 15, takes: 'boots', onto: ['hand', 'hand2'] },
    { id: 16, takes: 'gloves', onto: 'feet' },
    { id: 17, takes: 'earmuffs', onto: ['ear', 'ear2'] },
    { id: 18, takes: 'quilt', onto: ['shoulder', 'shoulder2'] },
    { id: 19, takes: 'goggles', onto: 'eyes' },
    { id: 20, takes: 'soup', onto: 'mouth', works: 'pour' },
    { id: 21, takes: 'bottle', onto: ['armpit', 'armpit2'] },
    { id: 22, takes: 'bell', onto: 'sole' },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    window: picture('window', { at: [-252, 196], size: 170 }),
    before_win3: group(
      {
        few: picture(snowing(6), { size: 176 }),
        before_17: group({ many: picture(snowing(18), { size: 176 }) }),
      },
      { at: [-252, 196] },
    ),
    after_win3: picture('icon:sun', { at: [-236, 218], size: 56, hidden }),
    photo: picture(lastYear, { at: [304, 92], size: 136 }),
    boySk: figure(boy, { at: BOY, scale: SIZE }),
    after_16b: picture(toes, { at: on(0, 6), size: 136, hidden }),
    after_7: picture(ankles, { at: on(0, 26), size: 130, hidden }),
    after_11: picture(knees, { at: on(0, 54), size: 136, hidden }),
    after_5: picture('plasterPad', { at: on(44, 88), size: 56, hidden }),
    coat: picture(
      puffed,
      { at: on(0, 150), hidden },
      {
        after_18: picture('quilt', { at: [0, 66], size: [150, 54], hidden }),
        after_2: picture('shirtFront', { at: [0, 24], size: 78, hidden }),
        after_1: picture(bellyBib, { at: [0, -10], size: 78, hidden }),
        after_4: group(
          { left: picture(sleeve, { at: [-92, -4] }), right: picture(sleeve, { at: [92, -4] }) },
          { hidden },
        ),
        after_12: picture(muffler, { at: [0, -48], size: [172, 34], hidden }),
      },
    ),
    after_9: picture(ribbon, { at: on(0, 222), size: 130, hidden }),
    after_15: group({ glove1: picture(paw, { size: 84 }), glove2: picture(paw, { size: 84 }) }, { hidden }),
    after_21: picture('thermos', { at: on(62, 170), angle: -20, size: 84, hidden }),
    after_19: picture(goggles, { at: on(0, 278), size: 176, hidden }),
    after_6: picture(band, { at: on(0, 300), size: 170, hidden }),
    after_13: picture(tissue, { at: on(0, 252), size: [28, 18], hidden }),
    after_20: picture('sweat', { at: on(86, 290), size: 70, hidden, has: [component('NodeAnimation')] }),
    after_8: picture('icon:sled', { at: on(0, 388), size: 210, angle: 180, hidden }),
    after_22: picture('icon:bell', { at: on(38, 16), size: 62, angle: -14, hidden }),
    tummy: spot(0, 137),
    chest: spot(0, 182),
    thighs: spot(0, 83),
    arm: spot(-56, 165),
    arm2: spot(56, 165),
    bottom: spot(-42, 91),
    bottom2: spot(42, 91),
    brow: spot(0, 305),
    ankle: spot(0, 22),
    topmost: spot(0, 386),
    neck: spot(0, 212),
    crown: spot(0, 340),
    knee: spot(0, 54),
    waist: spot(0, 112),
    nose: spot(0, 258),
    cheek: spot(-42, 254),
    cheek2: spot(42, 254),
    hand: spot(-66, 116),
    hand2: spot(66, 116),
    feet: spot(0, 8),
    ear: spot(-67, 276),
    ear2: spot(67, 276),
    shoulder: spot(-40, 202),
    shoulder2: spot(40, 202),
    eyes: spot(0, 272),
    mouth: spot(0, 245),
    armpit: spot(-50, 158),
    armpit2: spot(50, 158),
    sole: spot(0, -12),
    grandma: figure(grandma, { at: [-250, -345], scale: 0.88 }),
  },
});
