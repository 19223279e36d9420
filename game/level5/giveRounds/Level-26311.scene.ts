// A maid took the young lady's necklace, and her place with it. Twenty years later she
// gets all that is sweet, and the other one gets a broom, a book and her father's spear,
// on which the first one has dried her robes all the time: the twelfth thing is not brought, but found.
// What looks like hers may not be: the nurse counts the bones, and embroidery kicks.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { type Act, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  artOf,
  backdrop,
  carried,
  figure,
  group,
  picture,
  type Shard,
  shards,
  window,
} from '../../../workshop/kit/index.ts';
import { propBoxScene } from '../../level/propBox/propBox.scene.ts';
import { corrected, forbidden, inTurn, toGive } from '../../stagecraft/tipWords.ts';

const hidden = true;
const GROUND = -440;
const PILE = [0, -545] as const;
const ON_WALL = [-235, 215] as const;

/** A coin with a square hole, as it was used long ago. */
const COPPER = drawing(
  () => dot(60, 60, 58, '#a9602f') + dot(60, 60, 48, '#c9803f') + rect(42, 42, 36, 36, '#5f3418', 3),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);
/** Bound with thread, as books were then. Whoever is embroidered there stands on one leg, with a needle as long as himself. */
const MANUAL = drawing(
  () =>
    rect(-47, -130, 100, 130, '#fff6dc', 4) +
    rect(-53, -136, 100, 130, '#d9608f', 4) +
    [-116, -86, -56, -26].map(y => line(`-53,${y} -39,${y}`, '#fff6dc', 3)).join('') +
    line('-39,-134 -39,-8', '#fff6dc', 3) +
    rect(-32, -130, 74, 38, '#fff6dc', 3) +
    written('绣花', -28, -129, 66, 36, '#402a32') +
    rect(-32, -88, 74, 76, '#fff6dc', 3) +
    dot(0, -74, 8, '#402a32') +
    line('0,-66 -4,-42', '#402a32', 6) +
    line('-4,-42 -8,-17', '#402a32', 6) +
    line('-4,-42 14,-44 34,-56', '#402a32', 6) +
    line('-1,-60 -16,-50 -20,-62', '#402a32', 5) +
    line('-1,-60 14,-62', '#402a32', 5) +
    line('-27,-40 -17,-84', '#8e9bb3', 4),
  () => ({ x: -53, y: -136, width: 106, height: 136 }),
);
/** A bed sheet on the line, down to the ground. */
const sheet = (more = '') =>
  drawing(
    () =>
      rect(0, 0, 8, 230, '#9a6a43', 4) +
      rect(172, 0, 8, 230, '#9a6a43', 4) +
      rect(4, 10, 172, 4, '#fff7e6') +
      shape('16,12,0 164,12,0 168,206,0.3 130,196 90,210 50,196 12,206,0.3', '#a9d8ff') +
      line('60,24 56,190', '#8cc2ee', 6) +
      line('118,24 122,190', '#8cc2ee', 6) +
      more,
    () => ({ x: 0, y: 0, width: 180, height: 230 }),
  );
const WASHING = sheet();
/** With a sword behind it. */
const HIDDEN = sheet(line('90,48 90,168', '#93c6ee', 13) + line('66,146 114,146', '#93c6ee', 11));
/** Thrown over its line, with the hole that was behind it. */
const LIFTED = drawing(
  () =>
    rect(0, 0, 8, 230, '#9a6a43', 4) +
    rect(172, 0, 8, 230, '#9a6a43', 4) +
    oval(90, 204, 68, 22, '#2b1a3a') +
    shape('14,6,0 166,6,0 168,52,0.3 130,44 90,56 50,44 12,52,0.3', '#a9d8ff') +
    line('60,16 57,40', '#8cc2ee', 6) +
    line('118,16 121,40', '#8cc2ee', 6),
  () => ({ x: 0, y: 0, width: 180, height: 230 }),
);
/** A spear, whoever looks at its end. */
const POLE = drawing(
  () =>
    line('-128,0 84,0', '#a8713f', 12) +
    shape('74,-8 92,-21 140,0,0 92,21 74,8', '#8e9bb3') +
    shape('82,-4 94,-14 136,0,0 82,0', '#dfe6f0') +
    line('76,0 66,26', '#d8323f', 7) +
    line('80,0 80,30', '#d8323f', 7) +
    rect(-92, -6, 120, 96, '#ff8fb8', 8) +
    rect(-94, 78, 124, 16, '#ffc53d', 4) +
    rect(-40, -6, 14, 84, '#ffc53d'),
  () => ({ x: -134, y: -22, width: 276, height: 118 }),
);
/** Where each thing belongs, what is said there, and what the other one says to it. */
const THINGS = [
  ['酒', 'wineJar', 'left', '好酒，明天那坛也拿来', '我就喝一口'],
  ['扫帚', 'icon:broom', 'right', '扫了二十年，一帚倒十个', '正好，把你扫地出门'],
  ['烤鸡', 'roastChicken', 'left', '一只鸡，还不够左边的牙吃', '真香，坏了，骨头少了一根'],
  ['绣花书', MANUAL, 'right', '第一针，扎马步，是本武功秘籍', '咋绣着绣着就踢腿，扔了'],
  ['琵琶', 'pipa', 'left', '我弹一首，邻居搬一家', '一拨就断，我手劲太大了'],
  ['镰刀', 'sickle', 'right', '割完草，顺便练了套刀法', '月亮掉下来了？扔了'],
  ['胭脂', 'compact', 'left', '再涂一层，能挡风', '不用涂，我晒得够红了'],
  ['剑', 'sword', 'right', '藏好了，晚上出来练', '削苹果都嫌长，扔了'],
  ['首饰盒', drawProp('chest', { open: 1, inside: [] }), 'left', '锁好了，钥匙也锁在里面', '空的，我拿啥往里装'],
  ['铜钱', COPPER, 'right', '攒着，回家给家丁发工钱', '铜的？我只认得金的'],
  ['木桶', 'woodenTub', 'left', '泡脚正好，就是味儿有点怪', '这是马桶，我刷了二十年'],
  ['长枪', POLE, 'right', '爹的枪，我单手就能转', '太沉了，我都累哭了'],
] as const satisfies readonly (readonly [string, Art | PropName, 'left' | 'right', string, string])[];
/** The first one throws these away. */
const THROWN = [24, 26, 28, 30] as const;
/** Snapped at the neck. */
const [NECK, BELLY] = shards(artOf('pipa'), [1, 1], 'none') as readonly [Shard, Shard];
const [WINE, BROOM, BOOK, SWORD, COIN, SPEAR] = [1, 2, 4, 8, 10, 12];

const LEFT = { to: '左边的假小姐', onto: 'nv1', talk: 'talk1' } as const;
const RIGHT = { to: '右边的真小姐', onto: 'nv2', talk: 'talk2' } as const;

const steps = THINGS.map(([name, , side, says], i) => {
  const { to, onto, talk } = side === 'left' ? LEFT : RIGHT;
  const id = i + 1;
  const first = id === SWORD && {
    tips: inTurn('上滑晾着的床单', toGive(name, to)),
    after: 'chuang',
    onto: [onto, 'after_chuang'] as const, // the hole is as good
  };
  const gone = (id === BOOK || id === COIN) && { gone: true as const };
  return { id, tips: toGive(name, to), takes: `dong${id}`, onto, says: [talk, says] as const, ...first, ...gone };
});
/** Step 21 is the first thing for the wrong one. */
const slips = THINGS.map(([name, , side, , says], i) => {
  const { to, onto, talk } = side === 'left' ? RIGHT : LEFT;
  const id = i + 1;
  const isOver = id === WINE || id === BROOM;
  const trap = isOver ? forbidden(toGive(name, to)) : corrected(steps[i]!.tips, { after: '：' });
  return { id: 20 + id, takes: `dong${id}`, onto, says: [talk, says] as const, trap, extra: true } as const;
});

const does = (who: 'left' | 'right', act: Act) =>
  Object.fromEntries(THINGS.flatMap(([, , side], i) => (side === who ? [[`while_${i + 1}`, act]] : [])));

const false1 = person('woman', {
  hair: 'bun',
  wears: 'palace',
  color: 'pink',
  mood: 'smug',
  slots: {
    chain: { icon: 'draw:necklace', at: 'chest', size: 80 },
    after_7: { look: 'makeup', hidden },
    while_32: { look: 'tears', hidden },
    after_32: { icon: 'draw:spear', at: 'handRight', size: 260, hidden },
    after_22: { icon: 'broom', at: 'handRight', size: 170, hidden },
    after_win2: { icon: 'broom', at: 'handRight', size: 170, hidden },
  },
  acts: {
    ...does('left', { motion: 'happy', mood: 'joy' }),
    while_10: { motion: 'still', mood: 'shocked' },
    ...Object.fromEntries(THROWN.map(id => [`while_${id}`, { motion: 'pointLeft', mood: 'disgusted', away: true }])),
    while_22: { motion: 'wipe', mood: 'joy' },
    at_32: { motion: 'still', mood: 'cry' },
    at_33: { motion: 'handsOnHips', mood: 'angry' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'still', mood: 'cry' },
    at_lose: { motion: 'laugh', mood: 'joy' },
  },
});
const true1 = person('woman', {
  hair: 'braid',
  wears: 'rags',
  color: 'green',
  mood: 'neutral',
  slots: {
    after_2: { icon: 'broom', at: 'handLeft', size: 170, hidden },
    after_6: { icon: 'draw:sickle', at: 'handRight', size: 110, hidden },
    after_12: { icon: 'draw:spear', at: 'handRight', size: 260, hidden },
  },
  acts: {
    ...does('right', { motion: 'happy', mood: 'smug' }),
    at_21: { motion: 'still', mood: 'dizzy' },
    at_21_2: { motion: 'sleep', mood: 'asleep' },
    at_33: { motion: 'still', mood: 'cry' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'still', mood: 'bored' },
  },
});
const thrown = (what: Art | PropName) => picture(what, { at: [-190, -170], size: 110, hidden });

export default propBoxScene({
  id: 26311,
  name: '二十年后谁后悔',
  title: '让假小姐享福，让真小姐练功',
  loses: { at: 'end' },
  levelType: '动脑',
  view: {
    at: [0, -45],
    width: 740,
    of: {
      gong: picture(backdrop('palace')),
      nv1: figure(false1, { at: [-170, GROUND] }),
      nv2: figure(true1, { at: [170, GROUND] }),
    },
  },
  bubbles: {
    talk1: { at: [-180, 60], who: ['ya1', 'nv1'], voice: 'woman' },
    talk2: { at: [180, 60], who: 'nv2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '你爹给的金项链归我，小姐也归我当'],
    hide: ['talk1', '别让我看见兵器，看见就关'],
    chicken: ['talk2', '别看我，后头那位在数骨头'],
    book: ['talk1', '绣花书呀，这人咋单腿站着绣'],
    lute: ['talk2', '从小爱弹，昨天拧抹布，拧成两块'],
    coin: ['talk1', '铜的也叫钱呀'],
    box: ['talk2', '首饰早被拿光了，空得能养蛐蛐'],
    tub: ['talk2', '这桶我天天刷，你猜装啥的'],
    pole: ['talk2', '数来数去少一样，爹的枪呢'],
    spoilt: ['talk1', '这么分，小姐还归我当'],
    '21_2': ['', '又过了二十年...'],
    33: ['talk2', '糟了，还没地方藏'],
    '33_2': ['talk1', '偷藏兵器，关起来'],
    locked: ['talk1', '她关着呢，这回又是我赢'],
    win: ['talk2', '枪我拿得动，家也该还我了'],
    win2: ['talk2', '扫帚送她了，我用了二十年，很顺手'],
    lose: ['talk1', '再来二十年'],
    lose2: ['talk2', '再来二十年'],
  },
  vain: {
    gan: ['talk1', '别碰，那是我的晾衣杆'],
    chuang: { dong8: ['talk2', '掀开床单，后头才藏得住'] },
    nv2: { brought: 'locked' }, // only when she is locked up
  },
  openers: {
    chuang: { by: 'up', was: WASHING, now: LIFTED, at: [290, -300], size: 210, front: true },
  },
  steps: [
    ...steps,
    ...slips,
    {
      id: 33,
      takes: 'dong8',
      onto: 'nv2',
      extra: true,
      trap: corrected(steps[SWORD - 1]!.tips, { after: '：' }),
    },
  ],
  goes: {
    ...Object.fromEntries(THROWN.map(id => [id, { [`after_${id}`]: [-700, -100] }])),
  },
  room: {
    gong: picture(backdrop('palace')),
  },
  game: {
    yuan: window([375, 2400], { cun: picture(backdrop('village'), { at: [-187, 0] }) }, { at: [187, 0], hidden }),
    gan: picture(POLE, { at: ON_WALL, size: 240, hidden }),
    after_5: picture('pipa', { stands: [-66, -290], size: 130, hidden }),
    nurse: figure(
      person('oldWoman', {
        mood: 'angry',
        slots: { bone: { icon: 'bone', at: 'handLeft', size: 120 } },
      }),
      { at: [62, -262], scale: 0.56, hidden },
    ),
    after_9: picture('chest', { stands: [-325, -310], size: 110, hidden }),
    ya1: figure(
      person('girl', {
        wears: 'rags',
        color: 'green',
        mood: 'smug',
        slots: { after_start: { icon: 'draw:necklace', at: 'handRight', size: 80, hidden } },
      }),
      { at: [-150, GROUND] },
    ),
    ya2: figure(
      person('girl', {
        hair: 'braid',
        color: 'pink',
        mood: 'sad',
        slots: { before_start: { icon: 'draw:necklace', at: 'handLeft', size: 80 } },
      }),
      { at: [150, GROUND] },
    ),
    nv1: figure(false1, { at: [-190, GROUND], scale: 0.92, hidden }),
    nv2: figure(true1, { at: [165, GROUND], scale: 0.92, hidden }),
    after_33: picture('bars', { at: [165, -220], size: 420, hidden }),
    after_1: picture('wineJar', { stands: [-335, GROUND - 10], size: 100, hidden }),
    after_3: picture('roastChicken', { stands: [-60, GROUND - 10], size: 90, hidden }),
    after_21: picture('wineJar', { stands: [250, GROUND - 40], size: 90, hidden }),
    after_25: group(
      { neck: picture(NECK.art, { at: [-62, -8], angle: 40 }), belly: picture(BELLY.art, { at: [34, 0], angle: -10 }) },
      { at: [280, -445], scale: 0.9, hidden },
    ),
    after_29: picture(drawProp('chest', { open: 1, inside: [] }), { stands: [50, -345], size: 80, hidden }),
    after_11: picture('woodenTub', { stands: [-265, GROUND - 90], size: 120, hidden }),
    after_31: picture('woodenTub', { stands: [50, GROUND + 110], size: 90, hidden }),
    after_4: picture(MANUAL, { stands: [70, GROUND - 10], size: 90, hidden }),
    tongqian: picture(COPPER, { at: [320, -425], size: 56, hidden }),
    after_8: picture(HIDDEN, { at: [290, -300], size: 182, hidden }),
    after_24: thrown(MANUAL),
    after_26: thrown('sickle'),
    after_28: thrown('sword'),
    after_30: thrown(COPPER),
    ...(Object.fromEntries(
      THINGS.map(([, what], i) => [
        `dong${i + 1}`,
        carried(what, { at: i + 1 === SPEAR ? ON_WALL : PILE, size: i + 1 === SPEAR ? 240 : 140, hidden }),
      ]),
    ) as Record<`dong${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12}`, ReturnType<typeof carried>>),
  },
});
