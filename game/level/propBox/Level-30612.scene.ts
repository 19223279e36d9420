// Eight brides under eight veils knock at one door. Seven are animals who heard that there is cake.
// Everything that is tried on the first bride shows what she is, and she
// sinks into the ground. Only the eighth looks the same in the mirror.

import { dot, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, queue } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Starts a layer out of sight. What the bride holds, and the groom's flute, come out through the
 * `shows` list of an act, so a slot's name must match the one given there.
 */
const hidden = true;
/**
 * The first bride's feet. `area_role` is 420 high and set 210 above this, half its height, so its
 * lower edge rests on the same ground.
 */
const GROUND = -330;
/**
 * Boxes and what they hold share a place here: carton and wine jar both at x -320, chest and
 * mirror both at 10. The raw fish and the steamed one share 130 in the same way, one `behind` the
 * other.
 */
const ROW = -470;
/**
 * The lower line, 135 below `ROW`. The steamer stands on it too, at x 290, clear of the sweets at
 * 128.
 */
const SHELF = -605;
const OPENED = drawProp('carton', { open: 1 });
/**
 * Laid over her head to show what she is. Its z of 99 is one below the 100 of the things in her
 * hand, so these stay in front of the animal's face.
 */
const face = (icon: string) => ({ icon, at: 'face', size: 190, z: 99 }) as const;

/** Nobody comes in as long as it is shut. */
const wicket = drawing(
  () =>
    rect(0, 0, 149, 150, '#b3202e', 6) +
    rect(151, 0, 149, 150, '#b3202e', 6) +
    repeat(2, i => rect(16 + i * 151, 18, 117, 114, '#d8323f', 6) + dot(i ? 172 : 128, 76, 10, '#fcb62e')),
  () => ({ x: 0, y: 0, width: 300, height: 150 }),
);
/**
 * The first in the queue stands large in front of the gate, the others small and close together
 * behind her. For i = 1 this gives x 182, y -252 and scale 0.57, for i = 7 x 434, y -234 and scale
 * 0.51: further right, a little higher and smaller with each place.
 */
const place = (i: number) =>
  i === 0
    ? ({ at: [60, GROUND], scale: 0.85 } as const)
    : ({ at: [140 + i * 42, -255 + i * 3], scale: 0.58 - i * 0.01 } as const);

/**
 * One drawing serves all eight, so nothing tells them apart beforehand and the tests can come in
 * any order; the animal is added by the `has` of the step that was done. Steps 3, 5 and 6 have no
 * `holds_` slot because the flute goes to the groom and the fan and eagle work from outside. The
 * three winning acts each hide the veil.
 */
const bride = person('oldBride', {
  mood: 'happy',
  slots: {
    yu: { icon: 'fish', at: 'handRight', size: 100, z: 100, hidden },
    holds_1: { icon: 'draw:wineJar', at: 'handRight', size: 90, z: 100, hidden },
    holds_2: { icon: drawProp('incense', { on: 1 }), at: 'handRight', size: 90, z: 100, hidden },
    holds_4: { icon: 'draw:pillow', at: 'handRight', size: 100, z: 100, hidden },
    holds_7: { icon: 'draw:steamedFish', at: 'handRight', size: 100, z: 100, hidden },
  },
  acts: {
    leaves: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'still', mood: 'happy', hides: ['veil'] },
    at_win2: { motion: 'point', mood: 'smug', hides: ['veil'] },
    at_win3: { motion: 'still', mood: 'shocked', hides: ['veil'] },
  },
});
/**
 * His flute is seen in `works_3`, which the level class plays for a second before it returns him
 * to `animation`. The pig's face waits for `win3`, after the bride has asked him to look into the
 * mirror as well, and uses the same `face` layer as the false brides.
 */
const groom = person('groom', {
  mood: 'happy',
  color: 'red',
  slots: {
    flower: { icon: 'rosette', at: 'chest', size: 70 },
    dizi: { icon: 'flute', at: 'handRight', size: 120, turn: 50, dy: 16, hidden },
    after_win3: { ...face('pig-face'), hidden },
  },
  acts: {
    while: { motion: 'still', mood: 'shocked' },
    works_3: { motion: 'peer', mood: 'kiss', shows: ['dizi'] },
    while_8: { motion: 'happy', mood: 'love' },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'happy', mood: 'love' },
    at_win3: { motion: 'still', mood: 'worried' },
  },
});

/**
 * Steps 1 to 7 each unmask one bride, and the chest with the mirror lists all seven in `behind`,
 * so step 8 cannot come early. The raw fish has two uses: carried to the steamer it makes way for
 * `zhengyu`, which step 7 takes, but given to the bride it is the trap of step 9. Both steps show
 * a cat. The wicket is drawn after the groom, so it covers his lower part until the win takes it
 * away.
 */
export default propBoxScene({
  id: 30612,
  name: '八个新娘敲门',
  title: '给真正的新娘开门',
  levelType: '真假',
  counts: true,
  view: { at: [0, -60], width: 740 },
  bubbles: {
    talk1: { at: [60, 80], who: 'anybody' },
    talk2: { at: [-255, 80], who: 'nanSk' },
  },
  lines: {
    start: ['talk2', '哼哼，我就娶一个，怎么来了八个'],
    start2: ['talk1', '相公，她们都是假的，我是真的'],
    start3: ['talk1', '随便你试，我啥都不怕'],
    ask_2: ['talk1', '相公，刚才那个不是我'],
    ask_3: ['talk1', '别认错，我是你对门的翠花'],
    ask_4: ['talk1', '快开门，我妈还等我电话呢'],
    ask_5: ['talk1', '我盖头都盖热了'],
    ask_6: ['talk1', '相公，先把蛋糕端出来吧'],
    ask_7: ['talk1', '都走六个了，还不信我'],
    ask_8: ['talk1', '再不开门，我自己回家了'],
    lose: ['talk1', '喵，整条都归我，那我嫁了'],
    lose2: ['talk2', '娘，新娘子怎么长胡子了'],
    win: ['talk2', '照完还是你，快进来'],
    win2: ['talk1', '等等，你也照一下'],
    win3: ['talk2', '哼哼，要不咱先吃蛋糕'],
    wish_1: ['talk2', '有位新娘说话嘶嘶的，还不敢沾酒'],
    wish_2: ['talk2', '有位老凑我脖子，嗡嗡地说情话'],
    wish_3: ['talk2', '有位听我念诗，光嚼嘴不吭声'],
    wish_4: ['talk2', '有位说，她冬天从来不出门'],
    wish_5: ['talk2', '有位一直拽着石头，怕站不住'],
    wish_6: ['talk2', '有位的盖头，让耳朵顶起来了'],
    wish_7: ['talk2', '有位吃了生鱼就不走，熟的她怕刺'],
  },
  vain: {
    nanSk: {
      jingzi: ['talk2', '别照我，我从小不爱照镜子'],
      yu: ['talk2', '生鱼呀，那是喂猫的'],
      brought: ['talk2', '别给我，给她试试'],
    },
    dizi: ['talk1', '我不会吹，相公来一段'],
    tang: ['talk2', '喜糖谁都爱吃，试不出来'],
    hongbao: ['talk1', '钱我收了，人还是这个人'],
    brought: ['talk1', '试我呀，拿那边去干啥'],
    else: 'start3',
  },
  openers: {
    gui1: { by: 'tap', was: 'carton', now: OPENED, at: [-320, ROW], size: 95, front: true },
    gui2: { by: 'tap', was: 'carton', now: OPENED, at: [-210, ROW], size: 95, front: true },
    gui4: { by: 'tap', was: 'carton', now: OPENED, at: [-100, ROW], size: 95, front: true },
    yu: {
      by: 'carry',
      was: 'icon:fish',
      at: [130, ROW],
      size: 90,
      onto: 'zhenglong',
      says: ['talk2', '蒸好了，小心刺'],
    },
    jia: { by: 'double', was: 'chest', at: [10, ROW], size: 100, front: true, behind: [1, 2, 3, 4, 5, 6, 7] },
  },
  things: {
    jiu: { what: 'wineJar', at: [-320, ROW], size: 90, behind: 'gui1' },
    wenxiang: { what: drawProp('incense', { on: 1 }), at: [-210, ROW], size: 90, behind: 'gui2' },
    zhentou: { what: 'pillow', at: [-100, ROW], size: 90, behind: 'gui4' },
    tang: { what: 'icon:candy', at: [128, SHELF], size: 85 },
    hongbao: { what: 'icon:red-envelope', at: [260, ROW], size: 90 },
    dizi: { what: 'icon:flute', at: [-300, SHELF], size: 100 },
    fengshan: { what: 'fan', at: [-165, SHELF], size: 100 },
    laoying: { what: 'icon:eagle', at: [-25, SHELF], size: 100 },
    zhengyu: { what: 'steamedFish', at: [130, ROW], size: 100, behind: 'yu' },
    jingzi: { what: 'mirror', at: [10, ROW], size: 110, behind: 'jia' },
  },
  steps: [
    {
      id: 1,
      tips: '点击左边的箱子，|拖动酒给新娘',
      takes: 'jiu',
      says: '不能喝，一喝就现原形',
      acts: { motion: 'still', shows: ['holds_1'] },
      has: face('snake'),
    },
    {
      id: 2,
      tips: '点击中间的箱子，|拖动香给新娘',
      takes: 'wenxiang',
      says: '嗡，晕了，谁点的蚊香',
      acts: { motion: 'shake', shows: ['holds_2'] },
      has: face('mosquito'),
    },
    {
      id: 3,
      tips: '拖动笛子给新郎',
      takes: 'dizi',
      onto: 'nanSk',
      says: '哞，吹的什么，我听不懂',
      has: face('cow-face'),
    },
    {
      id: 4,
      tips: '点击右边的箱子，|拖动枕头给新娘',
      takes: 'zhentou',
      says: '困了，春天再拜堂吧',
      acts: { motion: 'still', shows: ['holds_4'] },
      has: face('bear'),
    },
    {
      id: 5,
      tips: '拖动风扇给新娘',
      takes: 'fengshan',
      works: 'blow',
      says: '别吹，我是气球，要飘了',
      has: face('balloon'),
    },
    {
      id: 6,
      tips: '拖动老鹰给新娘',
      takes: 'laoying',
      works: 'dab',
      says: '妈呀，不嫁了，我回洞里',
      has: face('rabbit-face'),
    },
    {
      id: 7,
      tips: '拖动鱼到蒸笼，|拖动蒸鱼给新娘',
      takes: 'zhengyu',
      says: '喵，吃太急，卡着刺了',
      acts: { motion: 'shake', shows: ['holds_7'] },
      has: face('cat-face'),
    },
    {
      id: 8,
      tips: '双击箱子，|拖动镜子给新娘',
      takes: 'jingzi',
      stays: true,
      says: '照吧，我就长这样',
      acts: ['smug', 'handsOnHips'],
    },
    {
      id: 9,
      takes: 'yu',
      trap: true,
      says: '生的！我最爱吃生的',
      acts: { motion: 'eat', mood: 'joy', shows: ['yu'] },
      has: face('cat-face'),
    },
  ],
  room: {
    yard: picture(backdrop('wedding', 'evening')),
    gate: picture(drawProp('palaceGate', { open: 1, beyond: '#ffd9a8' }), { stands: [-235, -316], size: 440 }),
  },
  game: {
    pos1: area([10, 10], { at: [60, GROUND - 30], scale: 0.03 }),
    roleLayer: queue(
      Array.from({ length: 8 }, () => bride),
      place,
    ),
    area_role: area([170, 420], { at: [60, GROUND + 210] }),
    nanSk: figure(groom, { at: [-235, -312], scale: 0.8 }),
    before_win: picture(wicket, { at: [-235, -246], size: [312, 150] }),
    zhenglong: picture('steamer', { at: [290, SHELF], size: 130 }),
  },
});
