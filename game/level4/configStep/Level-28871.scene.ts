// Alone in a station on the moon, and somebody knocks. Everything must be
// taped down before the airlock opens. Would she move her rocket, please.

import { dot, line, group as moved, oval, rect, scatter } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Lets an entry be marked with the bare word `hidden`. Slots and scene entries so marked start out
 * of sight and belong to a later moment, such as `after_11` for the helmet once step 11 is done.
 */
const hidden = true;
/**
 * Two bands of tape crossed at 14 degrees either way, both turned about (65, 30), close to the
 * middle of the band. The box runs from y -6 to 64, taller than the flat band's 14 to 44, because
 * the turned ends reach above and below it. The same drawing patches the gas cylinder, covers the
 * suitcase in `after_2` and is what most taped steps get.
 */
const strip = drawing(
  () =>
    rect(0, 14, 130, 30, '#f3e2a0', 3, 'opacity=".92" transform="rotate(-14 65 30)"') +
    rect(0, 14, 130, 30, '#e8d27e', 3, 'opacity=".92" transform="rotate(14 65 30)"'),
  () => ({ x: 0, y: -6, width: 130, height: 70 }),
);
/**
 * Drawn once here so that `mended` can lay tape over it and still report the bare cylinder's box.
 * The tape therefore doesn't change how the picture is scaled: step 7 and `yangqi` both use [110,
 * -385] at size 130, and the patched bottle takes the leaking one's place without a jump. The
 * tape's middle (65, 30) lands at about (0, -113) after the scale of .95 and the shift.
 */
const cylinder = drawProp('gasCylinder');
/** It leaks no more. */
const mended = drawing(
  () => cylinder.svg() + moved('translate(-62 -142) scale(.95)', strip.svg()),
  () => cylinder.box(),
);
/** A round window on the earth. */
const porthole = drawing(
  () =>
    dot(110, 110, 108, '#aebbd0') +
    dot(110, 110, 90, '#1d2350') +
    dot(60, 70, 4, '#ffffff') +
    dot(150, 60, 3, '#ffffff') +
    dot(80, 150, 3, '#ffffff') +
    dot(128, 120, 38, '#4aa8e8') +
    dot(118, 110, 14, '#6cc070') +
    dot(140, 134, 11, '#6cc070'),
  () => ({ x: 0, y: 0, width: 220, height: 220 }),
);

/**
 * The helmet, whose glass is filled at only 35% opacity so that the face behind it still shows.
 * The box is 204 high rather than 200 because the orange collar reaches down to y 202. One drawing
 * serves the helmet in the suitcase, on her head and on both end pages, so a change here shows in
 * all of them.
 */
const dome = drawing(
  () =>
    dot(100, 100, 98, '#dff1ff', 'opacity=".35"') +
    dot(100, 100, 94, 'none', 'stroke="#ffffff" stroke-width="8"') +
    line('44,70 62,46', '#ffffff', 10) +
    rect(38, 176, 124, 26, '#ff8a4a', 12),
  () => ({ x: 0, y: 0, width: 200, height: 204 }),
);

/** Outside: grey ground under a black sky. */
const moonscape = drawing(
  () =>
    rect(0, 0, 750, 1334, '#151a3d') +
    scatter('60,330 150,210 250,380 330,250 430,160 520,330 610,240 690,390 90,520 660,560', ([x, y]) =>
      dot(x, y, 4, '#ffffff'),
    ) +
    dot(600, 400, 62, '#4aa8e8') +
    dot(584, 384, 22, '#6cc070') +
    dot(626, 424, 17, '#6cc070') +
    oval(375, 1330, 760, 560, '#b9bccb') +
    scatter('110,1000 640,960 350,1180 590,1230 130,1240', ([x, y]) => oval(x, y, 70, 24, '#9ea2b5')),
  () => ({ x: 0, y: 0, width: 750, height: 1334 }),
);
/**
 * One backdrop shared by the `win3` and `lose2` pages. Its size equals the drawing's own box, so
 * the coordinates in `moonscape` are shown at their natural scale. Both pages list it ahead of the
 * things placed over it.
 */
const outside = picture(moonscape, { at: [0, 0], size: [750, 1334] });

/**
 * The woman of the main scene. She floats at rest and still floats at step 11, when she has only
 * the helmet; `still` begins at step 12, when her boots are taped, and losing sets her afloat
 * again. The `at_` keys follow step ids and line names, so renaming a step or line means renaming
 * its act too. The cylinder is a slot in her hand, hidden until step 13, while the helmet is a
 * separate scene picture, `after_11`.
 */
const astronaut = person('woman', {
  wears: 'overalls',
  color: 'white',
  shoes: 'boots',
  hair: 'bob',
  mood: 'shocked',
  slots: { after_13: { icon: mended, at: 'handLeft', size: 110, hidden } },
  acts: {
    animation: { motion: 'float', mood: 'shocked' },
    at_11: { motion: 'float', mood: 'happy' },
    at_12: { motion: 'still', mood: 'neutral' },
    at_13: { motion: 'handsOnHips', mood: 'smug' },
    at_win2: { motion: 'lookAround', mood: 'shocked' },
    at_lose: { motion: 'float', mood: 'cry' },
    at_nearly: { motion: 'still', mood: 'cry' },
  },
});
/**
 * The same woman for the `win3` page, which builds its own figures. Her cylinder isn't hidden,
 * since winning includes step 13. The helmet is again a separate picture there, resized with her:
 * she goes from scale 0.92 to 0.8, so 214 becomes about 186, and its height above her feet goes
 * from 385 to about 335, which puts it at y -125.
 */
const parker = person('woman', {
  wears: 'overalls',
  color: 'white',
  shoes: 'boots',
  hair: 'bob',
  slots: { qi: { icon: mended, at: 'handLeft', size: 110 } },
  acts: { animation: { motion: 'still', mood: 'shy' } },
});
/**
 * The woman adrift on the `lose2` page, under the key `before_13`. Here the helmet is a slot on
 * her face, so it tilts and shrinks with her, and it stays hidden unless step 11 was done. Its
 * size is in her own unscaled units: 232 at the main scene's 0.92 gives about 213, close to the
 * 214 of the separate picture.
 */
const flown = person('woman', {
  wears: 'overalls',
  color: 'white',
  shoes: 'boots',
  hair: 'bob',
  mood: 'shocked',
  slots: { after_11: { icon: dome, at: 'face', size: 232, hidden } },
});
/**
 * The visitor behind the door. The figure is hidden in the scene at first, and its acts cover only
 * arriving, winning and losing, so it needs no pose for the taping steps.
 */
const rabbit = animal('rabbit', {
  mood: 'angry',
  acts: {
    at_come: 'hop',
    at_win: { motion: 'point', mood: 'angry' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * The rabbit of the `win3` page. It is placed with a scale of [-0.8, 0.8], which mirrors it so
 * that it points left, towards the rocket at x -210.
 */
const farmer = animal('rabbit', { mood: 'angry', acts: { animation: { motion: 'point', mood: 'angry' } } });
/**
 * Used only as `tuzi` on the `lose2` page, pleased with what has flown out. The scene entry called
 * `guest` is built from `rabbit`, not from this.
 */
const guest = animal('rabbit', { mood: 'joy', acts: { animation: { motion: 'happy', mood: 'joy' } } });
/**
 * Spread into things that are placed by hand, to keep them moving: the cat in the scene and the
 * loose belongings on `lose2`. Ordinary steps ask for their motion with `moves: 'float'` instead.
 */
const drifting = { has: [component('NodeAnimation')] };
/**
 * Shared by `old_5` and `new_5`, so the cat doesn't jump when one replaces the other. `as const`
 * keeps `at` a pair rather than a plain list of numbers.
 */
const cat = { at: [95, -60], scale: 0.42, angle: 24 } as const;
/** Out of the open door. */
const OUT = [640, -60] as const;

/**
 * The tray holds 12 tapes for 15 steps, because step 3 is a double tap and steps 11 and 13 take
 * the helmet and the cylinder; adding a taped step means raising the count. Step 12 waits for 11,
 * and 13 waits for 7 and 12, with the `not_` lines answering moves made too soon. In `goes`, `qi`
 * is a group, so its target is a shift: the steam at [165, -325] moved by [475, 265] ends at [640,
 * -60], the same point as `OUT`.
 */
export default doorScene({
  id: 28871,
  name: '门里门外两重天',
  title: '粘牢所有东西再开舱门',
  set: { doubleTapSeconds: 0.25 },
  levelType: '动脑',
  view: { at: [0, -60], width: 750 },
  messageAt: [0, -580],
  bubbles: {
    talk1: { at: [-70, 80], who: 'mainSk' },
    talk2: { at: [290, -70], who: 'guest', tail: 'right', voice: 'boy', mood: 'angry' },
    talk3: { at: [180, -60], who: 'tuzi', tail: 'right', voice: 'boy', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '月球上就我一个人，谁在敲门'],
    start2: ['talk1', '外面没空气，门最后粘，一粘就开'],
    not_12: ['talk1', '先给我头盔，脚等会再粘'],
    not_13: ['talk1', '我还飘着呢，拿不住'],
    not_15: ['talk1', '开不得，没粘牢的全得上天'],
    win: ['talk2', '你好，麻烦挪下车'],
    win2: ['talk1', '月球上哪来的车'],
    win3: ['talk3', '就这辆，堵我家萝卜地三天了'],
    win4: ['', '停车费两根萝卜，不然贴条'],
    nearly: ['talk1', '就差一点，全白粘了'],
    lose_11: ['talk1', '光顾着粘猫，忘了粘我自己'],
    lose_12: ['talk1', '光顾着粘猫，忘了粘我自己'],
    lose_13: ['talk1', '忘了带气，脚一软就飘了'],
    lose: ['talk1', '我的家当飞走了，慢点飞呀'],
    lose2: ['', '你们地球人串门，真舍得送'],
  },
  tray: { what: 'tape', count: 12, size: 96 },
  room: {
    station: picture(backdrop('room'), { tint: '#cfd9ee' }),
    chuang: picture(porthole, { at: [-250, 220], size: 190 }),
    men: door('lift'),
  },
  scene: {
    mainSk: figure(astronaut, { at: [-70, -410], scale: 0.92 }),
    after_11: picture(dome, { at: [-70, -25], size: 214, hidden }),
    old_5: figure(animal('cat', { mood: 'dizzy' }), { ...cat, ...drifting }),
    new_5: figure(animal('cat', { mood: 'dizzy' }), { ...cat, ...drifting, hidden }),
    after_2: picture(strip, { at: [-285, -290], size: 90, hidden }),
    qi: group({ before_7: picture('steamBlast', { at: [165, -325], size: 80 }) }), // out of the bottle
    guest: figure(rabbit, { at: [260, -420], scale: 0.75, hidden }),
  },
  things: {
    toukui: { what: dome, at: [-285, -215], size: 110, behind: 3 },
    yangqi: { what: mended, at: [110, -385], size: 130, behind: 7 },
  },
  /** Whatever isn't taped down. */
  goes: {
    lose: {
      old_1: OUT,
      old_2: OUT,
      old_4: OUT,
      old_5: OUT,
      old_6: OUT,
      old_7: OUT,
      qi: [475, 265],
      old_8: OUT,
      old_9: OUT,
      old_10: OUT,
      old_14: OUT,
    },
  },
  pages: {
    win3: {
      yueqiu: outside,
      huojian: picture('rocket', { stands: [-210, -300], size: 420 }),
      luobo1: picture('icon:carrot', { at: [-330, -470], size: 90 }),
      luobo2: picture('icon:carrot', { at: [-210, -480], size: 90 }),
      luobo3: picture('icon:carrot', { at: [-90, -470], size: 90 }),
      ta: figure(parker, { at: [20, -460], scale: 0.8 }),
      zhao: picture(dome, { at: [20, -125], size: 186 }),
      tuzi: figure(farmer, { at: [200, -460], scale: [-0.8, 0.8] }), // the rocket is on his other side,
    },
    /** Only what flew out. */
    lose2: {
      yueqiu: outside,
      before_1: picture('fishTank', { at: [-250, 120], size: 120, angle: 30, ...drifting }),
      before_14: picture('steamer', { at: [-60, 230], size: 110, angle: -20, ...drifting }),
      before_6: picture('icon:guitar', { at: [-280, -90], size: 130, angle: 40, ...drifting }),
      before_5: figure(animal('cat', { mood: 'joy' }), { at: [-90, -40], scale: 0.5, angle: 60, ...drifting }),
      before_2: picture('suitcase', { at: [-190, -230], size: 110, angle: 20, ...drifting }),
      before_4: picture('photo', { at: [90, 130], size: 100, angle: 15, ...drifting }),
      before_7: picture('gasCylinder', { at: [0, -150], size: 84, angle: 35, ...drifting }),
      before_8: picture('icon:cactus', { at: [300, 30], size: 100, angle: -30, ...drifting }),
      before_9: picture('sauceJar', { at: [-220, 290], size: 90, angle: -25, ...drifting }),
      before_10: picture('icon:globe-showing-asia-australia', { at: [70, -10], size: 90, angle: 20, ...drifting }),
      before_13: figure(flown, { at: [20, -290], scale: 0.5, angle: 50, ...drifting }),
      tuzi: figure(guest, { at: [180, -460], scale: 0.85 }),
    },
  },
  steps: [
    {
      id: 1,
      tips: '拖动胶带到鱼缸',
      says: '鱼缸粘牢，鱼以为自己在飞',
      at: [-80, 230],
      size: 120,
      was: 'fishTank',
      now: 'fishTank',
      gets: strip,
      moves: 'float',
    },
    {
      id: 2,
      tips: '拖动胶带到行李箱',
      says: '箱子不飘了，可以打开了',
      at: [-285, -240],
      size: 130,
      was: shadowless('suitcase'),
      moves: 'float',
    },
    {
      id: 3,
      tips: '双击粘牢的行李箱',
      says: '头盔在这，我拿它养过葱',
      at: [-285, -240],
      size: 130,
      was: 'suitcase',
      now: drawProp('suitcase', { open: 1 }),
      by: 'double',
      behind: 2,
    },
    {
      id: 4,
      tips: '拖动胶带到全家福',
      says: '爸妈别动，外面冷',
      at: [-290, 40],
      size: 110,
      was: 'photo',
      now: 'photo',
      gets: strip,
      moves: 'float',
    },
    {
      id: 5,
      tips: '拖动胶带到猫',
      says: '它飘了半年，都忘了怎么走路',
      area: [130, 130, { at: [95, 10] }],
      at: [70, -20],
      gets: strip,
      front: true,
    },
    {
      id: 6,
      tips: '拖动胶带到吉他',
      says: '外面听不见，弹了也白弹',
      at: [-225, -100],
      size: 120,
      was: 'icon:guitar',
      now: 'icon:guitar',
      gets: strip,
      moves: 'float',
    },
    {
      id: 7,
      tips: '拖动胶带到漏气的氧气瓶',
      says: '氧气瓶不漏了，一会我得带上',
      at: [110, -385],
      size: 130,
      was: shadowless('gasCylinder'),
      moves: 'float',
    },
    {
      id: 8,
      tips: '拖动胶带到仙人掌',
      says: '粘它最疼，扎了我八下',
      at: [-290, -400],
      size: 110,
      was: shadowless('icon:cactus'),
      now: 'icon:cactus',
      gets: strip,
      moves: 'float',
    },
    {
      id: 9,
      tips: '拖动胶带到辣酱',
      says: '辣酱飞了，我还活着干嘛',
      at: [110, 160],
      size: 100,
      was: 'sauceJar',
      now: 'sauceJar',
      gets: strip,
      moves: 'float',
    },
    {
      id: 10,
      tips: '拖动胶带到地球仪',
      says: '地球上停车难，这儿的绿地随便停',
      at: [100, -210],
      size: 110,
      was: shadowless('icon:globe-showing-asia-australia'),
      now: shadowless('icon:globe-showing-asia-australia'),
      gets: strip,
      moves: 'float',
    },
    {
      id: 11,
      tips: '双击粘牢的行李箱，|拖动头盔给女孩',
      says: '戴好了，说话有回音',
      area: [170, 180, { at: [-70, -10] }],
      takes: 'toukui',
    },
    {
      id: 12,
      tips: '拖动胶带到女孩的靴子',
      says: '脚也粘上，我比猫重要',
      area: [130, 90, { at: [-70, -410] }],
      at: [-70, -420],
      gets: [strip, 90],
      front: true,
      after: 11,
    },
    {
      id: 13,
      tips: '拖动粘好的氧气瓶给女孩',
      says: '气够喘三天，够吵一架了',
      area: [170, 300, { at: [-70, -190] }],
      takes: 'yangqi',
      after: [7, 12],
    },
    {
      id: 14,
      tips: '拖动胶带到包子',
      says: '包子粘墙上，吃的时候揭下来',
      at: [60, 300],
      size: 100,
      was: 'steamer',
      now: 'steamer',
      gets: strip,
      moves: 'float',
    },
    { id: 15, tips: '最后拖动胶带到舱门', area: DOOR },
  ],
});
