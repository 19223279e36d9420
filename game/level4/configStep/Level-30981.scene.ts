// A heap of eggs in the forest that nobody has laid. Whoever sits on one decides what
// comes out. They were for Easter, and the rabbit who had hidden them comes home.

import { dot, line, oval, path } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Marks what must not be seen at the start: whatever has hatched, the guest, the open burrow, and
 * the nest and the plank in their new places.
 */
const hidden = true;
/** They are painted, if one looks closely. */
const egg = drawing(
  () =>
    oval(45, 60, 43, 56, '#b98a5a') +
    oval(45, 59, 39, 52, '#fff4df') +
    line('10,44 24,54 38,44 52,54 66,44 80,54', '#f2789a', 7) +
    line('12,80 78,80', '#5bb8e8', 8) +
    dot(32, 26, 5, '#ffc533') +
    dot(56, 26, 5, '#ffc533'),
  () => ({ x: 0, y: 0, width: 90, height: 118 }),
);
/** The rabbit's, in a green hill. */
const burrow = (isOpen: boolean) =>
  drawing(
    () =>
      path('M0 300 C0 90 60 0 130 0 S260 90 260 300 Z', '#7fbf5a') +
      path('M44 300 V170 A86 96 0 0 1 216 170 V300 Z', '#7a5238') +
      path('M58 300 V172 A72 82 0 0 1 202 172 V300 Z', isOpen ? '#3a2a4a' : '#f2a65a') +
      (isOpen
        ? dot(110, 180, 5, '#fff3c8') + dot(140, 180, 5, '#fff3c8')
        : line('106,100 106,298', '#d9863c', 5) + line('154,100 154,298', '#d9863c', 5) + dot(184, 210, 9, '#fff3c8')),
    () => ({ x: 0, y: 0, width: 260, height: 300 }),
  );
/**
 * The dark oval is smaller and sits 4 lower than the earth around it, so the far rim looks broader
 * than the near one and the pit seems deep. It is shown at size 140, and the plank that later lies
 * over it at 150, so the plank reaches across both edges.
 */
const pit = drawing(
  () => oval(80, 26, 78, 24, '#8a6a48') + oval(80, 30, 66, 18, '#3a2a24'),
  () => ({ x: 0, y: 0, width: 160, height: 52 }),
);
/**
 * Covers the bone of step 11: the mound lies at [205, -425] and the bone stands on [205, -450], at
 * the same x. It is an opener with `front`, and step 11 is `behind` it. Its foot is flat at the
 * bottom of the frame, so it seems to rest on the ground.
 */
const mound = drawing(
  () =>
    path('M0 70 C20 20 50 0 80 0 S140 20 160 70 Z', '#a9784f') + dot(60, 36, 6, '#8a5a38') + dot(100, 48, 7, '#8a5a38'),
  () => ({ x: 0, y: 0, width: 160, height: 70 }),
);
/**
 * The second branch starts at 50,62, just below the bend of the first at 50,60, so the two join
 * without a gap. The fork hangs at [-230, 115] and the nest ends up at [-230, 140], 25 higher,
 * between the branches. Step 12 takes its egg at that same point, so the fork, the nest and the
 * area have to move together.
 */
const fork = drawing(
  () => line('50,100 50,60 12,12', '#8a5a38', 13) + line('50,62 90,8', '#8a5a38', 11),
  () => ({ x: 0, y: 0, width: 100, height: 106 }),
);
/** Things that have come out, beside whoever sat on them. */
const out = (what: Parameters<typeof picture>[0], at: readonly [number, number], size = 75) =>
  picture(what, { at, size, hidden, has: [component('NodeAnimation', { motion: 'beat' })] });

/**
 * Asleep until step 1, then he hugs what has hatched. The teddy of `after_1` appears at [75,
 * -300], which is 50 above his feet at [75, -350] and so in front of his body.
 */
const bear = animal('bear', { mood: 'asleep', acts: { animation: 'sleep', at_1: { motion: 'hug', mood: 'love' } } });
/**
 * The straw hat is a slot of his and no separate picture. The opener `caomao` therefore has only a
 * size, 120 by 80, to be tapped over his head, and the hat goes because its slot is named
 * `before_caomao`. The nest at [-255, -158] waits behind that opener and has to be carried to the
 * fork before step 12 can take an egg. If he is moved, the tap area and the nest must follow.
 */
const grandpa = person('oldMan', {
  pose: 'sit',
  slots: { before_caomao: { look: 'strawHat' } },
  acts: {
    animation: 'scratch', // there is something under his hat
    at_caomao: { motion: 'still', mood: 'shocked' },
    at_10: { motion: 'talk', mood: 'happy' },
    at_win2: { motion: 'clap', mood: 'joy' },
  },
});
/** Hatched out of chocolate. */
const baby = animal('rabbit', { color: 'brown', mood: 'joy' });
/**
 * The young one is shown in turn by three things, so that there is never more than one. The egg
 * lies at the door from step 16 until `win2`, `xiaotu` stands there from `win2` until `win4`, and
 * then the slot `wa` puts it on her chest. `shows` and `hides` swap it for the basket in the same
 * act, since she can't hug with a basket in her hand. If one of these moments is changed, the
 * other two must change as well, or the little one is there twice or not at all.
 */
const bunny = animal('rabbit', {
  mood: 'happy',
  slots: {
    lan: { icon: 'basket', at: 'handLeft', size: 130 },
    wa: { icon: fullLength(baby), at: 'chest', size: 190, hidden },
  },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'lookAround', mood: 'worried' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'hug', mood: 'love', shows: ['wa'], hides: ['lan'] },
    at_lose: { motion: 'stomp', mood: 'angry' },
  },
});

/**
 * There are 16 eggs for 16 steps, and as they are handed out from the last, the plays begin with
 * `gold16` and end with `gold1`. The door is step 16, and its number is also in `not_16`,
 * `old_16`, `new_16` and `after_16`, so renumbering means renaming those. Steps 1, 10, 12, 14 and
 * 16 have only an area, because what they point at is drawn elsewhere. Where `was` and `now` are
 * equal, the thing keeps its look and the hatchling comes from `out`. One opener can free several
 * steps: `dong` is in front of both 7 and 8.
 */
export default doorScene({
  id: 30981,
  name: '树洞和鸟窝',
  title: '给蛋找好妈妈再敲门',
  levelType: '搞笑',
  view: { at: [0, -250], width: 750 },
  bubbles: {
    talk1: { at: [-255, -165], who: 'yeye' },
    talk2: { at: [285, 60], who: 'guest', tail: 'right', voice: 'girl' },
    talk3: { at: [200, -130], who: 'xiaotu', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '谁下的蛋，怎么还堆成堆'],
    start2: ['talk1', '谁孵出来，像谁就归谁'],
    not_16: ['talk1', '先别敲，还有蛋没找着妈'],
    win: ['talk2', '我藏的巧克力彩蛋呢'],
    win2: ['talk3', '妈妈'],
    win3: ['talk2', '巧克力的也能孵呀'],
    win4: ['talk2', '行吧，今年过节不送了，带娃'],
    lose: ['talk2', '我藏好的彩蛋，谁扒出来的'],
  },
  vain: {
    chao: ['talk1', '鸟窝得放树杈上'],
    muban: ['talk1', '木板盖坑上，别绊着刺猬'],
    before_dong: { dong: { brought: ['talk1', '洞里有人住，先看看是谁'] } },
    before_tu: { tu: { brought: ['talk1', '先刨开看看，底下是谁'] } },
    before_muban: { keng: { brought: ['talk1', '坑里没有妈，谁敢住呀'] } },
    before_chao: { cha: { brought: ['talk1', '光一根树杈，蛋坐不住'] } },
  },
  handsOut: 'last',
  tray: { what: egg, count: 16, size: 88, heap: [10, -625] },
  room: {
    forest: picture(backdrop('park')),
    tree: picture('tree', { stands: [-235, -200], scale: 1.15 }),
    men: group({
      new_16: picture(burrow(true), { at: [285, -95], size: 230, hidden }),
      old_16: picture(burrow(false), { at: [285, -95], size: 230 }),
    }),
    cha: picture(fork, { at: [-230, 115], size: 130 }),
    keng: picture(pit, { at: [15, -432], size: 140 }),
  },
  openers: {
    dong: { by: 'tap', was: 'icon:hole', at: [-255, -20], size: 95, stays: true, says: '树洞里还挤着两位' },
    caomao: { by: 'tap', was: [120, 80], at: [-255, -190], says: '怪不得头痒，帽子里有个鸟窝' },
    chao: {
      by: 'carry',
      was: 'icon:empty-nest',
      at: [-255, -158],
      size: 95,
      onto: 'cha',
      behind: 'caomao',
      front: true,
    },
    tu: { by: 'tap', was: mound, at: [205, -425], size: 140, says: '土里埋着老前辈', front: true },
    muban: { by: 'carry', was: 'plank', at: [-70, -300], size: 130, onto: 'keng', says: '坑盖上了，刺猬敢过来了' },
  },
  scene: {
    after_chao: picture('icon:empty-nest', { at: [-230, 140], size: 110, hidden }),
    after_muban: picture('plank', { at: [15, -425], size: 150, hidden }),
    xiong: figure(bear, { at: [75, -350], scale: 0.5 }),
    mudun: picture('icon:wood', { at: [-255, -395], size: 105 }),
    yeye: figure(grandpa, { at: [-255, -440], scale: 0.68 }),
    after_1: out('icon:teddy-bear', [75, -300]),
    after_2: out('icon:moai', [-40, -170], 70),
    after_3: out('icon:penguin', [135, -95], 75),
    after_4: out('icon:cooking', [-120, -350], 75),
    after_5: out('icon:dove', [120, 315]),
    after_6: out('icon:cactus', [82, -385], 65),
    after_7: out('icon:peanuts', [-330, -25], 50),
    after_8: out('icon:panda', [-85, 15], 65),
    after_9: out('icon:love-letter', [30, 10], 60),
    after_10: out('icon:baby-chick', [-255, -345], 65),
    after_11: out('icon:t-rex', [205, -380], 120),
    after_12: out('icon:front-facing-baby-chick', [-230, 170], 70),
    after_13: out('icon:rooster', [320, 58], 75),
    after_14: out('stool', [240, -325], 60),
    after_15: out('icon:umbrella', [322, -350], 65),
    guest: figure(bunny, { at: [285, -250], scale: 0.62, hidden }),
    before_win2: group({ after_16: picture(egg, { at: [200, -230], size: 75, hidden }) }),
    after_win2: group({ before_win4: group({ xiaotu: figure(baby, { at: [200, -262], scale: 0.28 }) }) }, { hidden }),
  },
  steps: [
    { id: 1, tips: '拖动蛋给熊', says: '孵出来个布的，抱着正好', area: [150, 150, { at: [75, -270] }] },
    { id: 2, tips: '拖动蛋到石头', says: '石头孵了个石头脸', at: [-100, -180], size: 90, was: 'stone', now: 'stone' },
    {
      id: 3,
      tips: '拖动蛋到雪人',
      says: '它一出来就找冰箱',
      at: [65, -80],
      size: 110,
      was: 'icon:snowman',
      now: 'icon:snowman',
    },
    {
      id: 4,
      tips: '拖动蛋到篝火',
      says: '蛋熟了，怎么越煎越甜',
      on: [-120, -455],
      size: 100,
      was: 'fire',
      now: 'fire',
    },
    { id: 5, tips: '拖动蛋到云', says: '云孵了个会飞的，没落地', at: [40, 300], size: 100, was: 'cloud', now: 'cloud' },
    {
      id: 6,
      tips: '拖动木板盖住坑，|拖动蛋到刺猬',
      says: '浑身是刺，亲生的',
      on: [15, -425],
      size: 85,
      was: 'icon:hedgehog',
      now: 'icon:hedgehog',
      behind: 'muban',
    },
    {
      id: 7,
      tips: '点击树洞，|拖动蛋到松鼠',
      says: '松鼠孵了颗花生，不许吃',
      at: [-285, -20],
      size: 75,
      was: 'icon:chipmunk',
      now: 'icon:chipmunk',
      behind: 'dong',
    },
    {
      id: 8,
      tips: '点击树洞，|拖动蛋到猫头鹰',
      says: '天天熬夜，孩子自带黑眼圈',
      at: [-150, 20],
      size: 85,
      was: 'icon:owl',
      now: 'icon:owl',
      behind: 'dong',
    },
    {
      id: 9,
      tips: '拖动蛋到邮筒',
      says: '孵出一封信，还没贴邮票',
      at: [-30, -60],
      size: 120,
      was: 'icon:postbox',
      now: 'icon:postbox',
    },
    { id: 10, tips: '拖动蛋给爷爷', says: '随我，一出壳就秃', area: [150, 170, { at: [-255, -330] }] },
    {
      id: 11,
      tips: '点击土堆，|拖动蛋到恐龙骨头',
      says: '这位妈妈等了六千万年',
      on: [205, -450],
      size: 90,
      was: 'icon:bone',
      now: 'icon:bone',
      behind: 'tu',
    },
    {
      id: 12,
      tips: '点击爷爷的草帽，|拖动鸟窝到树杈，再|拖动蛋到鸟窝',
      says: '这个正常，就是嗓门大',
      area: [120, 110, { at: [-230, 140] }],
      behind: 'chao',
    },
    {
      id: 13,
      tips: '拖动蛋到闹钟',
      says: '闹钟孵了只公鸡，随它妈',
      on: [245, 26],
      size: 85,
      was: 'icon:alarm-clock',
      now: 'icon:alarm-clock',
    },
    {
      id: 14,
      tips: '拖动蛋到长椅',
      says: '长椅孵出小板凳，一个样',
      area: [150, 120, { at: [235, -305] }], // the park's own
    },
    {
      id: 15,
      tips: '拖动蛋到蘑菇',
      says: '蘑菇孵了把伞，下雨认亲',
      on: [320, -455],
      size: 90,
      was: 'icon:mushroom',
      now: 'icon:mushroom',
    },
    { id: 16, tips: '最后拖动蛋到兔子家的门', area: [170, 220, { at: [285, -120] }] },
  ],
});
