// The New-Year pig is to be caught. Six men pull at a rope, and what each has dropped tells who he is. At its other end is a log:
// hoofprints lead away from there, to the seat of honour. The pot isn't for the fire, where the kettle is, but the pig's bath. Once it has eaten, it wants to go, and now somebody does hold it down.

import { dot, group as inPlace, line, oval, rect, repeat, scatter } from '../../../art/draw.ts';
import type { PropName } from '../../../art/index.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { type Art, area, backdrop, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * The first function gives the SVG markup, the second the box it fills, and the two have to agree.
 * The same drawing is the ground twice, as it is behind the puzzle and tinted at night in
 * after_win, so a change here shows in both scenes.
 */
const snow = drawing(
  () =>
    rect(0, 0, 750, 1000, '#eef5fb') +
    scatter('60,40 160,90 300,30 420,110 560,50 690,120 90,220 240,300 400,240 620,280 700,360', ([x, y]) =>
      dot(x!, y!, 12, '#d8e6f2'),
    ),
  () => ({ x: 0, y: 0, width: 750, height: 1000 }),
);
/**
 * The seven planks are 36 wide and come every 42, so the last ends at 294 and leaves the same 6 as
 * the first. The snow on the roof juts out to -14 and -24, which is why the box begins there and
 * not at 0. The door runs from 96 to 204; the strips of the couplet have 118 between them, which
 * leaves 5 on either side of it.
 */
const barn = drawing(
  () =>
    rect(0, 0, 300, 230, '#a8583a') +
    repeat(7, i => rect(6 + i * 42, 6, 36, 218, '#b9694a')) +
    rect(96, 70, 108, 160, '#7a3d28') +
    rect(-14, -24, 328, 34, '#ffffff', 10),
  () => ({ x: -14, y: -24, width: 328, height: 254 }),
);
/** Heels in the snow, and it is no use. */
const pulling = (who: Parameters<typeof person>[0], shoes?: 'none'): Art => {
  // Spreading an undefined shoes adds no key, so person keeps its own default. Of the six men 姐夫
  // alone passes 'none', and that is a clue: a leather shoe lies at his place, and the words for
  // place6 say to look at the feet.
  const upright = fullLength(person(who, { mood: 'shocked', view: 'side', ...(shoes && { shoes }) }));
  // The turn needs the box of the upright man, as it goes about the middle of the lower edge: the
  // heels stay where they are and the head swings to the right. Turned about 0, 0 he would be
  // carried away from his place.
  const { x, y, width, height } = upright.box();
  // The new box is estimated from the turn, not measured. A man 80 wide and 200 high has the
  // middle of his upper edge moved about 68 to the right and lowered to 188 above the heels. The
  // box grows by 72 in width, begins 8 lower and ends 12 below the old foot line, for the side
  // that dips. Another angle needs other factors.
  return drawing(
    () => inPlace(`rotate(20 ${x + width / 2} ${y + height})`, upright.svg()),
    () => ({ x, y: y + height * 0.04, width: width + height * 0.36, height: height * 1.02 }),
  );
};
/**
 * Both coats of the rope follow these points, so they can't drift apart. The first is at 40, where
 * the loop ends: its middle is at 20 and its radius is 21.
 */
const ROPE = '40,24 130,16 250,24 380,18 500,24';
/**
 * The dark strokes go first and the narrower bright ones above them. This leaves a dark rim of 5
 * along the rope, from 22 and 12, and of 3.5 round the loop, from 15 and 8.
 */
const rope = drawing(
  () =>
    oval(20, 24, 21, 15, 'none', 'stroke="#7a4a28" stroke-width="15"') +
    line(ROPE, '#6a3c1c', 22) +
    oval(20, 24, 21, 15, 'none', 'stroke="#d9a050" stroke-width="8"') +
    line(ROPE, '#d98f36', 12),
  () => ({ x: -10, y: 0, width: 520, height: 48 }),
);
/** Two toes each, from the rope to the seat. */
const hoofprints = drawing(
  () =>
    scatter('8,0 30,14 18,38 40,52 28,76 50,90', ([x, y]) =>
      inPlace(`translate(${x} ${y}) rotate(-35)`, oval(-6, 10, 5.5, 9, '#7f95ad') + oval(6, 10, 5.5, 9, '#7f95ad')),
    ),
  () => ({ x: -4, y: -4, width: 66, height: 114 }),
);

/** On both sides of the barn door. */
const couplet = drawing(
  () =>
    [0, 150]
      .map(x => rect(x, 0, 32, 116, '#e0352b', 4) + repeat(3, i => dot(x + 16, 22 + i * 36, 9, '#ffd34d')))
      .join(''),
  () => ({ x: 0, y: 0, width: 182, height: 116 }),
);

/** The missing pieces of the picture: where each stands, how large it is, and what is said of it. */
const PIECES: readonly (readonly [
  name: string,
  what: Art | PropName,
  x: number,
  y: number,
  size: number,
  says?: string,
])[] = [
  ['年猪', fullLength(animal('pig', { mood: 'smug' })), -150, -332, 112, '它自己挑的座，还问几点开饭'],
  ['绳子', rope, 50, -172, 570, '一头是全村，那头沉着呢'],
  ['二叔', pulling('farmer'), -56, -150, 180, '我说抓住，我没说抓得住'],
  ['三叔', pulling('worker'), 18, -150, 180, '钉子都拔过，就没拔过猪'],
  ['三缺一', pulling('man'), 92, -150, 180, '说好打两圈，鞋底都磨圆了'],
  ['姐夫', pulling('clerk', 'none'), 166, -150, 180, '城里来的，鞋先没了'],
  ['村长', pulling('boss'), 240, -150, 180, '大家听我指挥，哎哎哎'],
  ['厨子', pulling('chef'), 314, -150, 180, '菜单写好了，一两肉都没有'],
  ['大锅', 'pot', -300, -262, 108, '水温正好，它还要人搓背'],
  ['柴火', 'icon:wood', -254, -166, 110, '全村拽了半天，拽的是根柴'],
  ['方桌', 'table', 10, -370, 160, '菜还没上，贵客的垫子先热了'],
  ['灯笼', 'icon:red-paper-lantern', 96, 156, 80],
  ['对联', couplet, 216, 62, 182, '横批呢，让猪啃了'],
  ['大碗', 'icon:bowl-with-spoon', 180, -385, 90, '最大的碗，碗底写着年猪'],
  ['鞭炮', 'icon:firecracker', 290, -380, 90, '先别放，猪怕响，我也怕'],
];

/**
 * The tip names what stands beside the gap, so the words hold as long as soap, stool, chopsticks
 * and match stay near these pieces. The names are the same eight as in GAPS. The rope is in
 * neither: it keeps its own shape as the gap, and the tip speaks of its shadow.
 */
const WHERE: { readonly [name: string]: string } = {
  大锅: '肥皂边上',
  年猪: '红垫子上',
  柴火: '绳子左头',
  方桌: '凳子左边',
  大碗: '筷子下面',
  鞭炮: '火柴边',
  灯笼: '屋檐的钩子上',
  对联: '门两边',
};
/**
 * A flat oval at the very bottom of an otherwise empty box, so that it lies where the piece will
 * stand. For dent(160, 90) its middle is at 80, 78 and it reaches from 66 down to 90. The widths
 * passed in are the sizes of those pieces in PIECES.
 */
const dent = (width: number, height: number) =>
  drawing(
    () => oval(width / 2, height - 12, width / 2, 12, '#cfdfec'),
    () => ({ x: 0, y: 0, width, height }),
  );
/** No shadow tells what stood here, but what is left there does. */
const GAPS: { readonly [name: string]: Art } = {
  大锅: drawing(
    () =>
      oval(60, 62, 58, 24, '#8fc6ea') +
      scatter('34,50,11 54,42,8 84,54,12 70,66,7', ([x, y, r]) =>
        dot(x!, y!, r!, '#ffffff', 'opacity=".9" stroke="#6fa9d4" stroke-width="2"'),
      ),
    () => ({ x: 0, y: 0, width: 120, height: 90 }),
  ),
  年猪: drawing(
    () => oval(48, 94, 42, 12, '#b3202c') + oval(48, 90, 42, 11, '#e0303f'),
    () => ({ x: 0, y: 0, width: 96, height: 106 }),
  ),
  柴火: dent(110, 110),
  方桌: dent(160, 90),
  大碗: dent(90, 80),
  鞭炮: dent(90, 90),
  灯笼: drawing(
    () => line('40,0 40,24', '#4a2a1c', 5) + line('40,24 52,32 40,42 32,36', '#4a2a1c', 5),
    () => ({ x: 0, y: 0, width: 80, height: 80 }),
  ),
  对联: drawing(
    () => rect(0, 0, 32, 116, '#d9a58a', 4) + rect(150, 0, 32, 116, '#d9a58a', 4),
    () => ({ x: 0, y: 0, width: 182, height: 116 }),
  ),
};
/** What each of the men has dropped in the snow. Their shadows are all alike. */
const DROPPED: { readonly [name: string]: readonly [what: PropName, word: string] } = {
  二叔: ['icon:carrot', '萝卜'],
  三叔: ['icon:hammer', '锤子'],
  三缺一: ['icon:mahjong-red-dragon', '麻将'],
  姐夫: ['leatherShoes', '皮鞋'],
  村长: ['icon:loudspeaker', '喇叭'],
  厨子: ['ladle', '勺子'],
};
/** They don't lie as they stand. */
const TRAY: Readonly<Record<string, number>> = { 二叔: 5, 三叔: 7, 三缺一: 3, 姐夫: 6, 村长: 2, 厨子: 4 };
/**
 * Being in DROPPED makes a piece a man: his card gets isNamed, the common shadow, and a tip that
 * reads the dropped thing without a further check. A new man needs an entry there and a free
 * number in TRAY, where the six share 2 to 7.
 */
const isMan = (name: string) => name in DROPPED;
/**
 * One colour for all the parts, as they overlap and a second tone would show seams in the shadow.
 */
const SHADE = '#a3abbb';
/**
 * He leans by the same 20 degrees as the men, about 60, 190, where his legs end, so the gap has
 * the posture of whoever fills it. The turn carries the middle of his head from 60, 42 to about
 * 111, 51; with the radius of 32 it ends close to 142, the right edge of the box.
 */
const somebody = drawing(
  () =>
    inPlace(
      'rotate(20 60 190)',
      dot(60, 42, 32, SHADE) +
        rect(34, 68, 52, 76, SHADE, 20) +
        line('44,84 6,112', SHADE, 16) +
        rect(38, 130, 18, 60, SHADE, 8) +
        rect(64, 130, 18, 60, SHADE, 8),
    ),
  () => ({ x: 30, y: 14, width: 112, height: 190 }),
);

/**
 * A card's number is its index in PIECES plus one, and vain speaks in these numbers: place6 is 姐夫,
 * item9 the pot. A piece put in between shifts all that follow. The first eight cards lie in the
 * upper row, the men by TRAY and the other two by their index: 二叔 with 5 comes to -325 + 465 =
 * 140. The remaining seven lie below, from -305 to 295. before_win3 and after_win3 hold the full
 * and the empty bowl at one spot, so the change looks like eating.
 */
export default placing({
  id: 30145,
  name: '年猪饭开席',
  title: '把杀年猪的画补全',
  levelType: '搞笑',
  solution: { at: [0, -70], size: [750, 730] },
  view: { at: [0, -176], width: 740 },
  bubbles: {
    elder: { at: [-230, 240], who: 'elderSk' },
    hero: { at: [-60, 232], who: 'heroSk', tail: 'right' },
    pig: { at: [20, -36], who: 'guestSk', voice: 'man' },
    holder: { at: [-130, -92], who: 'holderSk' },
  },
  lines: {
    start: ['elder', '这年猪，你按得住吗'],
    start2: ['hero', '我一个人就行'],
    win: ['', '都来吃年猪饭了'],
    win2: ['', '年猪饭，就是请年猪吃饭'],
    win3: ['pig', '吃饱了，我真得走了'],
    win4: ['holder', '我按住了，快给它添饭'],
  },
  vain: {
    place2: { item1: ['elder', '早溜了，脚印还热着'] },
    place10: { item1: ['elder', '早溜了，脚印还热着'] },
    item10: ['elder', '全村拽着的，总不能是空气'],
    place9: { item14: ['elder', '这碗，只够它泡个蹄子'] },
    hearth: { item9: ['elder', '火上烧着茶呢，挪不开'], item10: ['elder', '火够旺了，茶都烧干了'] },
    place3: { item8: ['elder', '他只炒萝卜，不种'], else: ['elder', '刚从地里来，草帽都没摘'] },
    before_6: { place6: ['elder', '看脚，谁没穿'] },
    place7: { item8: ['elder', '他嗓门也大，可只喊上菜'], else: ['elder', '谁开会爱讲三点'] },
    brought: ['elder', '不是那儿，看看边上留了啥'],
    else: ['elder', '看看边上留了啥'],
  },
  teller: 'oldMan',
  messageAt: [0, -18],
  goes: { win: { msg: [0, 170] }, win2: { msg: [0, 170] } },
  behind: {
    village: picture(backdrop('village', 'evening')),
    snow: picture(snow, { at: [0, -436] }),
    barn: picture(barn, { at: [216, 100] }),
    hearth: area(
      [120, 124],
      { at: [-300, -388] },
      { fire: picture('icon:fire', { at: [0, -26], size: 52 }), kettle: picture('kettle', { at: [0, 20], size: 62 }) },
    ),
    soap: picture('icon:soap', { at: [-346, -318], size: 44 }),
    sponge: picture('icon:sponge', { at: [-256, -318], size: 42 }),
    hoofprints: picture(hoofprints, { at: [-192, -264], size: 114 }),
    stool2: picture('stool', { at: [112, -398], size: 46 }),
    sticks: picture('icon:chopsticks', { at: [194, -348], size: 56 }),
    match: picture('match', { at: [344, -384], size: 50 }),
    elderSk: figure(person('oldMan'), { at: [-290, 20], scale: 0.52 }),
    dropped: group(
      Object.fromEntries(
        PIECES.flatMap(([name, , x]) =>
          DROPPED[name] ? [[`lost${name}`, picture(DROPPED[name][0], { at: [x - 8, -268], size: 52 })]] : [],
        ),
      ),
    ),
    hands: area([510, 130], { at: [120, -160] }),
    heroSk: figure(person('boy', { mood: 'smug', acts: { at_1: { motion: 'idle', mood: 'shocked' } } }), {
      at: [-130, 20],
      scale: 0.56,
    }),
  },
  before: {
    after_win: group(
      {
        night: picture(backdrop('village', 'night')),
        ground: picture(snow, { at: [0, -650], tint: '#b9c2ee' }),
        shut: picture(barn, { at: [0, 40], size: [520, 400] }),
        ...Object.fromEntries(
          (['farmer', 'worker', 'man', 'clerk', 'boss', 'chef'] as const).map((who, i) => [
            `guest${i}`,
            figure(person(who, { mood: 'joy' }), { at: [-300 + i * 120, -240], scale: 0.64 }),
          ]),
        ),
        guestSk: figure(animal('pig', { mood: 'smug', acts: { at_win4: { motion: 'idle', mood: 'shocked' } } }), {
          at: [0, -300],
          scale: 0.8,
        }),
        holderSk: figure(person('boy', { mood: 'joy', acts: { at_win4: { motion: 'hug', mood: 'joy' } } }), {
          at: [-120, -340],
          scale: 0.8,
        }),
        host: figure(person('oldMan', { mood: 'happy' }), { at: [150, -360], scale: 0.7 }),
        table: picture('table', { at: [0, -316], size: [660, 212] }),
        ...Object.fromEntries(
          (
            [
              ['icon:pot-of-food', -270],
              ['icon:steaming-bowl', -164],
              ['icon:shallow-pan-of-food', 232],
            ] as const
          ).map(([dish, x], i) => [`dish${i}`, picture(dish, { stands: [x, -216], size: 84 })]),
        ),
        // The pig's own.
        before_win3: picture('icon:bowl-with-spoon', { stands: [50, -216], size: 84 }),
        after_win3: picture(drawProp('bowl', { color: '#00a6ed' }), { stands: [50, -216], size: 84, hidden: true }),
      },
      { hidden: true },
    ),
  },
  cards: PIECES.map(([name, icon, x, y, size, says], i) => ({
    id: i + 1,
    name,
    icon,
    at: [x, y] as const,
    size,
    inHand: name === '对联' ? 84 : name === '绳子' ? 130 : Math.min(size, 120),
    ...(isMan(name) && { isNamed: true as const }),
    ...(name === '绳子' && { onto: 'hands' as const }),
    ...(isMan(name) ? { empty: somebody } : GAPS[name] ? { empty: GAPS[name] } : { shape: true as const }),
    lies: i < 8 ? [-325 + (TRAY[name] ?? i) * 93, -510, 0] : [-305 + (i - 8) * 100, -616, 0],
    tip: toDrag(name, isMan(name) ? `${DROPPED[name]![1]}后面` : (WHERE[name] ?? '它的影子')),
    ...(says && { says: ['', says] as const }),
  })),
});
