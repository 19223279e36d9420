// One pair of socks, and everybody in the house wears a peg. The shoes give them back, the water faints, and the shoes
// drive out the mouse. Somebody has reported a gas leak, and the man from the gasworks takes off his shoes at the door.

import { dot, line, oval, group as pinned, rect } from '../../../art/draw.ts';
import { animal, drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand flag for what starts out of sight, such as the guest, the stink cloud and the peg on
 * the beak.
 */
const hidden = true;
/**
 * A clothes peg made of two strips and a round pivot. The strips tilt 6 degrees towards each
 * other, so they overlap at the top and stand apart at the bottom, and the pivot is drawn last to
 * lie over both. The box runs from x -18 to 102, which puts its middle at 42, the same x as the
 * pivot. Keep that when changing the width, or the peg will sit off centre on every nose.
 */
const peg = drawing(
  () =>
    rect(18, 0, 22, 120, '#d9a05b', 8, 'transform="rotate(6 30 60)"') +
    rect(44, 0, 22, 120, '#eab876', 8, 'transform="rotate(-6 55 60)"') +
    dot(42, 58, 15, '#9aa6b8') +
    dot(42, 58, 7, '#6f7b8f'),
  () => ({ x: -18, y: 0, width: 120, height: 122 }),
);

/**
 * Kept in a constant because the pegged boot below needs both its drawing and its box. Reusing the
 * box unchanged means that the added peg doesn't alter the frame, so boots with and without it
 * match at equal size: step 13 shows the plain one at 84, and xiezi is the pegged one at the same
 * place and size. At a scale of 0.38 the peg's strips of 120 come to about 46.
 */
const boot = drawIcon('hiking-boot');
/** With the peg at its heel. */
const pegged = drawing(() => boot.svg() + pinned('translate(-52 -62) scale(0.38)', peg.svg()), boot.box);
/** Where the mouse lives, with its doormat. */
const den = drawing(
  () =>
    oval(50, 50, 46, 48, '#8a6a4f') +
    oval(50, 54, 36, 42, '#2b2230') +
    rect(0, 84, 100, 16, '#c98f4f', 6) +
    line('14,92 86,92', '#8a5a38', 4),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/**
 * She waves in disgust until step 1 pegs her nose and at_1 makes her bored. The line win2 comes
 * from talk1, which is her bubble, and she points while it is spoken.
 */
const wife = person('mother', {
  mood: 'disgusted',
  acts: {
    animation: { motion: 'wave', mood: 'disgusted' },
    at_1: { motion: 'handsOnHips', mood: 'bored' },
    at_win2: { motion: 'point', mood: 'bored' },
    at_win4: { motion: 'still', mood: 'dizzy' },
  },
});
/**
 * He has no shoes on because his boots stand on the floor as the target of step 13. The drop areas
 * in the steps are placed by hand around the figures. His is 120 wide around x -80, so it ends at
 * -140, and his wife's around -240 ends at -180. That leaves 40 between them, and moving a figure
 * means moving its area and peg too.
 */
const husband = person('father', {
  shoes: 'none',
  mood: 'happy',
  acts: {
    at_win: { motion: 'still', mood: 'shy' },
    at_win4: { motion: 'pray', mood: 'love' },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
/**
 * The boots are a slot of their own over bare feet, because they have to come off: at_win3 and
 * at_win4 hide xie and show the cloud at his feet. With boots as his basic shoes there would be
 * nothing to hide. Both acts repeat the pair, as each act states its own shows and hides.
 */
const gasman = person('worker', {
  color: 'navy',
  hair: 'spiky',
  mood: 'angry',
  shoes: 'none',
  slots: {
    xie: { shoes: 'boots' },
    wei: { icon: 'draw:stinkCloud', at: 'feet', size: 230, z: 5, hidden },
  },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'lookAround', mood: 'angry' },
    at_win3: { motion: 'bow', mood: 'happy', hides: ['xie'], shows: ['wei'] },
    at_win4: { motion: 'still', mood: 'shy', hides: ['xie'], shows: ['wei'] },
    at_lose: { motion: 'shout', mood: 'dizzy' },
  },
});

/**
 * The tray holds 14 pegs for 16 steps, since 14 and 15 take the socks and the shoes. Those lie
 * behind step 13, and 15 waits for 14, so the order is peg, socks, shoes. Nested names limit a
 * picture at both ends: the boot in the hole sits in before_16 inside after_15, so it belongs to
 * the time between these two steps, and the mouse with its luggage leaves once the guest comes.
 * The hole goes at 16 because the open door covers it. Under vain, area_15 answers the socks
 * differently from anything else.
 */
export default doorScene({
  id: 29342,
  name: '臭袜子怎么办',
  title: '给全家夹好鼻子再开门',
  levelType: '搞笑',
  view: { at: [-20, -120], width: 750 },
  bubbles: {
    talk1: { at: [-240, 20], who: 'laopo' },
    talk2: { at: [235, 60], who: 'guest', tail: 'right', mood: 'angry' },
    talk3: { at: [-80, 25], who: 'laogong' },
  },
  lines: {
    start: ['talk1', '屋里这味，是你的袜子吧'],
    start2: ['talk3', '才一个月没洗，楼下就报煤气泄漏了'],
    no_15: ['talk1', '先别开，洞里还有个鼻子'],
    not_16: ['talk1', '先别开，还有鼻子没夹上'],
    no_14: ['talk1', '先别开，臭袜子还敞着呢'],
    not_15: ['talk1', '鞋先等等，袜子泡上再说'],
    win: ['talk2', '煤气公司的，谁家漏气'],
    win2: ['talk1', '没漏，是他的袜子'],
    win3: ['talk2', '那我换个鞋进来看看'],
    win4: ['', '师父，请收我为徒'],
    lose: ['', '漏气，全楼快跑'],
  },
  vain: {
    area_15: {
      wazi: ['talk1', '袜子得先泡水，熏它用更冲的'],
      else: ['talk1', '夹子够不着它，得拿味儿熏'],
    },
    wazi: ['talk1', '先泡水里，就是委屈了水'],
  },
  tray: { what: peg, count: 14, size: 88 },
  room: {
    room: picture(backdrop('room'), { tint: '#f4f3d8' }),
    men: door('door', undefined, 16),
    jia: picture('wallShelf', { at: [-100, 140], size: 360 }),
    xiangkuang: picture('pictureFrame', { at: [-60, 322], size: 152 }),
  },
  scene: {
    laopo: figure(wife, { at: [-240, -420], scale: 0.84 }),
    laogong: figure(husband, { at: [-80, -420], scale: 0.84 }),
    gou: figure(animal('dog', { mood: 'dizzy', acts: { animation: 'shake', at_3: 'idle' } }), {
      at: [75, -440],
      scale: 0.5,
    }),
    guest: figure(gasman, { at: [235, -420], scale: 0.88, hidden }),
    after_12: picture(peg, { at: [84, 340], size: 42, hidden }), // on the beak
    /** The open door covers the hole. */
    before_16: group({
      dong: picture(den, { at: [150, -180], size: 100 }),
      before_15: picture('icon:mouse-face', { at: [150, -172], size: 56 }),
    }),
    after_15: group(
      {
        before_16: group({ xie: picture(pegged, { at: [150, -180], size: 64 }) }),
        before_come: group({
          laoshu: picture('icon:mouse', { at: [155, -285], size: 80 }),
          xiangzi: picture('icon:luggage', { at: [218, -290], size: 70 }),
        }),
      },
      { hidden },
    ),
  },
  things: {
    wazi: { what: 'icon:socks', at: [-160, -340], size: 90, behind: 13 },
    xiezi: { what: pegged, at: [-160, -425], size: 84, behind: 13 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动夹子给妻子',
      says: '夹上好多了，世界真清静',
      area: [120, 190, { at: [-240, -90] }],
      at: [-240, -105],
      gets: [peg, 50],
      front: true,
    },
    {
      id: 2,
      tips: '拖动夹子给丈夫',
      says: ['talk3', '夹我干嘛，我觉得挺香'],
      area: [120, 190, { at: [-80, -90] }],
      at: [-80, -105],
      gets: [peg, 50],
      front: true,
    },
    {
      id: 3,
      tips: '拖动夹子给狗',
      says: '它鼻子灵，受的罪是我的八倍',
      area: [110, 140, { at: [75, -370] }],
      at: [75, -345],
      gets: [peg, 46],
      front: true,
    },
    {
      id: 4,
      tips: '拖动夹子给照片里的外婆',
      says: '外婆一直在笑，是憋着气笑的',
      at: [-60, 320],
      size: 98,
      was: 'icon:old-woman',
      gets: [peg, 44],
    },
    {
      id: 5,
      tips: '拖动夹子给存钱罐',
      says: '它鼻孔大，差点没夹住',
      on: [-235, 155],
      size: 88,
      was: 'piggyBank',
      gets: [peg, 42, [33, -10]],
    },
    {
      id: 6,
      tips: '拖动夹子给玩具熊',
      says: '它的鼻子是缝的，也受不了',
      on: [-145, 155],
      size: 88,
      was: 'icon:teddy-bear',
      gets: [peg, 36, [0, 15]],
    },
    {
      id: 7,
      tips: '拖动夹子给仙人掌',
      says: '沙漠里活过来的，快不行了',
      on: [-55, 155],
      size: 88,
      was: 'icon:cactus',
      gets: [peg, 46],
    },
    {
      id: 8,
      tips: '拖动夹子给玫瑰花',
      says: '花说以后它不香了，怕比',
      on: [300, -455],
      size: 110,
      was: 'icon:wilted-flower',
      now: 'icon:rose',
      gets: [peg, 46],
    },
    {
      id: 9,
      tips: '拖动夹子给金鱼',
      says: '鱼在水里都憋着气',
      on: [40, 155],
      size: 88,
      was: 'fishTank',
      gets: [peg, 42],
    },
    {
      id: 10,
      tips: '拖动夹子到电视',
      says: '主持人隔着屏幕都皱眉',
      at: [-265, 310],
      size: 110,
      was: drawProp('television', { show: 'woman-office-worker' }),
      gets: [peg, 46],
    },
    {
      id: 11,
      tips: '拖动夹子到电风扇',
      says: '别吹了，越吹越均匀',
      on: [-322, -455],
      size: 150,
      was: drawProp('fan', { on: 1 }),
      now: drawProp('fan'),
      gets: [peg, 46],
    },
    {
      id: 12,
      tips: '拖动夹子给鹦鹉',
      says: '鹦鹉学会了新词，好臭',
      at: [110, 310],
      size: 110,
      was: 'icon:parrot',
      now: 'icon:parrot',
    },
    {
      id: 13,
      tips: '拖动夹子到鞋子',
      says: '一夹鞋后跟，袜子自己走出来了',
      at: [-160, -425],
      size: 84,
      was: 'icon:hiking-boot',
    },
    {
      id: 14,
      tips: '夹住鞋子，|拖动袜子到水盆',
      says: '水先晕过去了，鞋比袜子还冲',
      on: [160, -455],
      size: 110,
      was: drawProp('basin', { full: 1 }),
      gets: ['icon:biohazard', 64],
      takes: 'wazi',
    },
    {
      id: 15,
      tips: '洗好袜子，|拖动鞋子到老鼠洞',
      says: '老鼠连夜搬家，押金都不要了',
      at: [150, -180],
      size: 100,
      takes: 'xiezi',
      after: 14,
    },
    { id: 16, tips: '最后拖动夹子到门', area: DOOR },
  ],
});
