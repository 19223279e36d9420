// Six stills have lost their sound. Who said that? And why does the groom's mother turn up in all places?

import { dot, oval, rect, repeat } from '../../../art/draw.ts';
import { animal, type BackdropName, drawing, drawProp, person } from '../../../art/index.ts';
import { type Actor, backdrop, fullLength, group, picture, portrait, touched } from '../../../workshop/kit/index.ts';
import { inTurn, toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * The keys are the names shown on the cards. With satisfies the values are checked as actors while
 * the keys stay exact, which is what Name below is made from.
 */
const CAST = {
  医生: person('doctor', { mood: 'scared', slots: { needle: { icon: 'syringe', at: 'handRight', size: 90 } } }),
  小朋友: person('boy', { mood: 'smug' }),
  女鬼: person('ghost', { mood: 'scared' }),
  // As a shadow she has only her feet to be told from the ghost by.
  敷面膜的: person('woman', {
    wears: 'robe',
    color: 'white',
    hair: 'fringe',
    hairColor: 'black',
    slots: { mask: { look: 'facePaint', color: 'green' } },
  }),
  小偷: person('thief', { mood: 'shocked' }),
  警察: person('policeman'),
  // Their shadows are the same.
  老板: person('boss', { build: 'normal', mood: 'sleepy' }),
  员工: person('clerk', { hair: 'slick', mood: 'bored' }),
  新郎: person('groom', { mood: 'cry' }),
  新娘: person('bride', { mood: 'smug' }),
  新郎他妈: person('oldWoman', { color: 'red', mood: 'joy' }),
  小羊: animal('sheep', { mood: 'angry' }),
  大灰狼: animal('wolf', { mood: 'smug' }),
  狼外婆: animal('wolf', { mood: 'joy', slots: { hat: { look: 'curlersHat' }, glasses: { look: 'glasses' } } }),
  圣诞老人: person('santa'),
} satisfies Record<string, Actor>;
/**
 * A misspelt name in STILLS, IDLE or SIZES thus fails to compile.
 */
type Name = keyof typeof CAST;

/**
 * The order here numbers the shadows straight through, from the doctor as 1 to the groom's mother
 * in the last room as 15. COVERS, FIRST, the bubbles and the voiced table use those numbers, so a
 * person put in between shifts the ones that follow. The thief and the mother stand in two stills
 * and have two numbers each: 5 and 9, 12 and 15.
 */
const STILLS: readonly (readonly [where: BackdropName, who: readonly Name[]])[] = [
  ['hospital', ['医生', '小朋友']],
  ['hauntedHouse', ['女鬼', '敷面膜的']],
  ['livingRoom', ['小偷', '警察']],
  ['office', ['老板', '员工', '小偷']],
  ['wedding', ['新郎', '新娘', '新郎他妈']],
  ['room', ['小羊', '大灰狼', '新郎他妈']],
];
/**
 * They have cards but no shadow. Their ids follow the fifteen shadows, so the wolf in curlers is
 * 16, the item that the replies under place14 and place15 speak of.
 */
const IDLE: readonly Name[] = ['狼外婆', '圣诞老人'];
/**
 * From the number of a shadow to the thing that has to be opened for it. The names must match
 * those under covers and in the before groups below.
 */
const COVERS: Readonly<Record<number, string>> = { 12: 'cake', 14: 'door', 15: 'quilt' };
/**
 * What a tip says before the drag itself, for the same three shadows as in COVERS; the others pass
 * an empty text.
 */
const FIRST: Readonly<Record<number, string>> = { 12: '长按蛋糕', 14: '右滑门', 15: '长按床' };
/**
 * The size of whoever is missing from SIZES.
 */
const SIZE = 370;
/** Children and sheep are smaller, and stand on the same floor. */
const SIZES: { readonly [N in Name]?: number } = { 小朋友: 285, 小羊: 310 };
/**
 * Turns the stills into one flat list, in which the index plus 1 is the card's id. Scene counts on
 * through the stills, while place starts at 1 again in each, as the tip counts from the left of
 * one picture.
 */
const shadows = STILLS.flatMap(([, who], scene) =>
  who.map((name, i) => {
    const size = SIZES[name] ?? SIZE;
    // Centres the row on x 0 with 236 between neighbours: two people stand at -118 and 118, three
    // at -236, 0 and 236. Whoever is smaller moves down by half the difference. The sheep, 310
    // high, gets -190, and its lower edge is -190 - 155 = -345, the same as -160 - 185 for the
    // full size.
    const at = [(i - (who.length - 1) / 2) * 236, -160 - (SIZE - size) / 2] as const;
    return { name, scene: scene + 1, place: i + 1, at, size };
  }),
);
/**
 * Where the bubble of a shadow goes, so that bubbles follow when sizes or places change. The id
 * has to be one from 1 to 15, since the lookup isn't checked.
 */
const above = (id: number) => {
  const { at, size } = shadows[id - 1]!;
  // The point lies 6 over the top edge: 31 for the full size, and -54 for the boy, whose middle is
  // at -202.5.
  const [x, y] = at;
  const who = [`place${id}`, `slot${id}`];
  // Speakers at the right, such as those at 118 and 236, get the tail on that side. For the rest
  // the spread of false adds no tail at all.
  return { at: [x, y + size / 2 + 6] as const, who, ...(x > 60 && { tail: 'right' as const }) };
};

/** The wall of the last room, with a doorway that a door hides at first, and a bed that somebody lies under. */
const WALL = drawing(
  () =>
    rect(0, 0, 750, 1030, '#f2e9d8') +
    repeat(10, i => rect(i * 80, 0, 34, 1030, '#ecdfc8')) +
    rect(0, 1004, 750, 26, '#c9a06a'),
  () => ({ x: 0, y: 0, width: 750, height: 1030 }),
);
/**
 * The index in STILLS, counted from 0, of the room that gets the wall, the open door and the bed.
 * It has to move if a still is added before it.
 */
const LAST = 5;
/** Somebody's bun looks out, and the quilt is not flat. */
const LUMP = drawing(
  () =>
    dot(80, 14, 13, '#a9a3b5') +
    dot(80, 30, 22, '#bdb7c8') +
    oval(80, 66, 78, 36, '#6db6ef') +
    oval(62, 56, 34, 12, '#8cc8f5'),
  () => ({ x: 0, y: 0, width: 160, height: 102 }),
);
/**
 * Shared by the plain bed in the scene and the one that can be pressed, so both lie on exactly the
 * same spot and the lump seems to be in one bed.
 */
const BED = { stands: [236, -350], size: 270 } as const;

/**
 * The parts hang together by card number. The cake asks for 10 and 11 first, the door for 13 and
 * the quilt for 14, so the last room is solved from sheep to wolf to bed. The mother has one
 * bubble for two places, hence her longer who list, and the last shadow adds a remark of hers
 * through says. Two cards with the same name also have the same kind.
 */
export default placing({
  covers: {
    cake: { by: 'hold', after: [10, 11] },
    door: { by: 'right', after: [13] },
    quilt: { by: 'hold', after: [14] },
  },
  voiced: {
    1: 'start',
    2: 'start2',
    3: 'scene2',
    4: 'scene2_2',
    5: 'scene3',
    6: 'scene3_2',
    7: 'scene4',
    8: 'scene4_2',
    9: 'overtime',
    10: 'scene5',
    11: 'wife',
    12: 'cake',
    13: 'scene6',
    14: 'door',
    15: 'quilt',
  },
  id: 27388,
  name: '给剧照配个音',
  title: '这话到底是谁说的',
  levelType: '搞笑',
  unsolved: true,
  view: {
    at: [0, -100],
    width: 740,
    of: { party: picture(backdrop('wedding')), her: picture(portrait(CAST.新郎他妈), { at: [0, -100], size: 320 }) },
  },
  sounds: { pages: { sound: 'page' }, works: { sound: 'done' } },
  bubbles: {
    doctor: { ...above(1), voice: 'man' },
    child: { ...above(2), voice: 'boy' },
    ghost: { ...above(3), voice: 'woman' },
    masked: { ...above(4), voice: 'woman' },
    thief: { ...above(5), voice: 'man' },
    police: { ...above(6), voice: 'man' },
    boss: { ...above(7), voice: 'man' },
    clerk: { ...above(8), voice: 'man' },
    burglar: { ...above(9), voice: 'man' },
    groom: { ...above(10), voice: 'man' },
    bride: { ...above(11), voice: 'woman' },
    mum: { ...above(12), who: ['place12', 'slot12', 'place15', 'slot15'], voice: 'oldWoman' },
    sheep: { ...above(13), voice: 'girl' },
    wolf: { ...above(14), voice: 'man' },
  },
  lines: {
    start: ['doctor', '我晕针'],
    start2: ['child', '别怕，我帮您扶着'],
    scene2: ['ghost', '妈呀，有诡'],
    scene2_2: ['masked', '别逗我，脸要裂了'],
    scene3: ['thief', '警察同志，家里进贼了'],
    scene3_2: ['police', '那你咋还没跑'],
    scene4: ['boss', '这会啥时候散'],
    scene4_2: ['clerk', '等您讲完'],
    overtime: ['burglar', '你们开，我来搬电脑的'],
    scene5: ['groom', '我想我妈了'],
    wife: ['bride', '又来了，早上刚见过'],
    cake: ['mum', '儿子，妈在蛋糕里呢'],
    scene6: ['sheep', '房东又涨房租'],
    door: ['wolf', '不租就搬走'],
    quilt: ['mum', '别管我，你们演你们的'],
    win: ['wolf', '这位又是谁'],
    win2: ['mum', '我儿子在隔壁剧组'],
  },
  vain: {
    cake: ['', '先认出新郎新娘，蛋糕才开口'],
    quilt: ['', '先认出门外那位，被子才开口'],
    after_10: { after_11: { cake: ['', '蛋糕憋不住了，按住它'] } },
    after_14: { quilt: ['', '被子憋不住了，按住它'] },
    place3: { item4: ['', '这位飘着呢，脚都没有'] },
    place4: { item3: ['', '女鬼不穿拖鞋，她没脚'] },
    place7: { item8: ['', '他要敢问这话，早下班了'] },
    place8: { item7: ['', '谁管自己叫您呀'] },
    place14: { item16: ['', '眼镜没戴，卷发筒也没有'] },
    place15: { item16: ['', '那对耳朵，被子可盖不住'] },
    brought: ['', '嘴型对不上'],
  },
  behind: {},
  scenes: STILLS.map(([where], i) => ({
    [`still${i}`]: picture(backdrop(where)),
    ...(i === LAST && {
      wall: picture(WALL, { at: [0, 195] }),
      after_door: picture(drawProp('door', { open: 1 }), {
        stands: [6, -316],
        size: 222,
        scale: [-1, 1],
        hidden: true,
      }),
      bed: picture('bed', BED),
    }),
  })),
  before: {
    before_scene6: group({
      after_scene5: group({ cake: touched('icon:birthday-cake', { at: [236, -250], size: 200 }) }, { hidden: true }),
      after_cake: picture('icon:birthday-cake', { at: [236, -250], size: 200, hidden: true }),
    }),
    after_scene6: group(
      {
        door: touched('door', { stands: [0, -316], size: 222 }),
        quilt: touched('bed', BED, { lump: picture(LUMP, { at: [0, 8], size: 150 }) }),
      },
      { hidden: true },
    ),
  },
  cards: [
    ...shadows.map(({ name, scene, at, size, place }, i) => ({
      id: i + 1,
      name,
      icon: portrait(CAST[name]),
      full: fullLength(CAST[name]),
      kind: name,
      scene,
      at,
      size,
      shape: true as const,
      tip: inTurn(FIRST[i + 1] ?? '', toDrag(name, `左起第${place}个位置`)),
      ...(i + 1 === shadows.length && { says: ['mum', '你们聊，我就看看吃得好不好'] as const }),
      ...(COVERS[i + 1] && { covered: COVERS[i + 1] }),
    })),
    ...IDLE.map((name, i) => ({
      id: shadows.length + i + 1,
      name,
      icon: portrait(CAST[name]),
      kind: name,
      tip: '',
    })),
  ],
});
