// A girl is shut into her room, and ties a rope out of all that is in it,
// her plait included. Then she climbs out: they live on the ground floor.

import { oval, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const FLOOR = -655;
const POSTER = { at: [-105, 225], size: 140 } as const;
const TOILET = { stands: [285, -395], size: 150 } as const;
/** From the hall into her room. */
const DOOR = { stands: [0, -217], size: 400 } as const;
const BIN = { stands: [60, FLOOR], size: 100 } as const;

/** Cut off, with its ribbon. */
const braid = drawing(
  () =>
    [0, 1, 2, 3, 4].map(i => oval(0, i * 26, 22 - i * 2, 18, i % 2 ? '#7a4a34' : '#8b573e')).join('') +
    oval(0, 122, 12, 8, '#f2596f'),
  () => ({ x: -23, y: -19, width: 46, height: 150 }),
);

const girl = person('schoolgirl', {
  hair: 'short',
  hairColor: 'brown',
  mood: 'bored',
  slots: { nvtoufa: { hair: 'braid' } },
  acts: { right: { motion: 'happy', mood: 'joy' }, at_11: { motion: 'still', mood: 'shocked' } },
});
const dad = person('father', { mood: 'angry', acts: { leaves: 'walk', at_start: 'point' } });
const standee = person('father', {
  mood: 'angry',
  pose: 'stand',
  slots: { tie: { icon: 'draw:necktie', at: 'chest', size: 130, dy: 40 } },
  acts: { animation: { motion: 'still', mood: 'angry' } },
});
/** He is printed on it, and it stands on a foot. */
const cardboard = drawing(
  () =>
    path('M30 330L4 372H176L150 330Z', '#b98d58') +
    rect(0, 0, 180, 350, '#d9b27c', 22) +
    rect(9, 9, 162, 332, '#f3e3c4', 16),
  () => ({ x: 0, y: 0, width: 180, height: 372 }),
);
const length = (what: Parameters<typeof picture>[0], size = 96, angle = 0) => picture(what, { size, angle });

export default partInfoScene({
  id: 30447,
  name: '头发也能当绳',
  title: '接十样东西，从窗户逃走',
  levelType: '动脑',
  view: { at: [90, -15], width: 420 },
  bubbles: {
    talk1: { at: [170, -20], who: 'startNanSk' },
    talk3: { at: [170, -235], who: 'free', tail: 'right' },
    talk4: { at: [265, 225], who: 'badManSk', tail: 'right' },
    talk5: { at: [-10, -262], who: 'mainSk' },
    talk6: { at: [-170, -60], who: 'gardener' },
  },
  sounds: { once_lost: { sound: 'danger' }, bgm: { music: 'tense' } },
  lines: {
    start: ['talk1', '你今天很不乖，进去给我好好反思下', 3],
    reason: ['talk5', '走门没劲，绑根绳子走窗户才气派'],
    task: ['', '请务必拯救自己于水火中', 2],
    more: ['talk5', '还不够，需要再长一些', 1.5],
    warn_rope2Box: ['talk5', '这根系着铃铛，爸爸听得见'],
    standee: ['talk5', '爸爸的纸板，专门盯着我'],
    win: ['talk3', '终于逃出来了！', 2],
    win2: ['talk6', '一楼也不许爬，走门'],
    win3: ['talk3', '那我这辫子白剪了'],
  },
  ownCues: ['bagOut'],
  vain: {
    nanSk: 'standee',
    order: 'standee',
    window: ['talk5', '绳子够不着窗户，往床头那根上接'],
    knot: ['talk5', '这头拴好了，往这儿接'],
    bed: ['talk5', '床别动，绳子拴在它上面'],
    trashbinBox: ['talk5', '桶后头好像有东西在动'],
    posterBox: ['talk5', '海报后面鼓鼓的，敲两下'],
    before_bagOut: { toiletBox: ['talk5', '水箱里咣当响，再敲一下'] },
  },
  steps: [
    { id: 1, tips: '拖动被子到绳子上', says: ['talk5', '被子一上，绳子都胖了'] },
    { id: 3, tips: '拖动枕头到绳子上', says: ['talk5', '枕头也带上，逃累了睡会'] },
    { id: 2, tips: '拖动塑料袋到绳子上', says: ['talk5', '超市的袋子，说好承重十斤'] },
    { id: 5, tips: '拖动爸爸纸板上的领带到绳子上', says: ['talk5', '领带本来就是打结用的'] },
    { id: 6, tips: '拖动马桶吸到绳子上', says: ['talk5', '吸得真牢，就是有点味'] },
    { id: 8, tips: '拖动水草到绳子上', says: ['talk5', '水草一编，跟麻绳一样'] },
    { id: 7, tips: '拖动女孩的辫子到绳子上', says: ['talk5', '留了五年，就等今天'] },
    { id: 4, tips: '左滑垃圾桶，|拖动老鼠到绳子上', says: ['talk5', '咬住了别松口，回头请你吃奶酪'] },
    { id: 9, tips: '双击马桶，|拖动挎包到绳子上', says: ['talk5', '妈妈的包，原来藏水箱里'] },
    { id: 10, tips: '双击海报，|拖动海报后面的绳子到绳子上', says: ['talk5', '有绳子，不早说'] },
    { id: 11, says: ['talk4', '想逃？你这样一点都不乖', 2], errorTips: '您已游戏失败，不能拖动带铃铛的绳子' },
  ],
  game: {
    room: picture(backdrop('room')),
    after_11: picture(drawProp('window', { open: 1 }), { at: [265, 120], size: 230, hidden: true }),
    badManSk: figure(person('father', { mood: 'angry', pose: 'desk', acts: { animation: 'no' } }), {
      at: [265, -59],
      scale: 0.62,
      hidden: true,
    }),
    window: picture('window', { at: [265, 120], size: 230 }),
    bed: picture('bed', { stands: [-240, -250], size: 270 }),
    knot: picture('rope', { at: [-135, -95], size: 80 }),
    mainNode: area([420, 170], { at: [40, -45] }),
    itemRoot: results({
      1: length('quilt', 110),
      2: length('plasticBag', 80),
      3: length('pillow', 100),
      4: length('icon:rat', 90),
      5: length('necktie', 44, 75),
      6: length('icon:plunger', 90),
      7: length(braid, 34, 80),
      8: length('kelp', 84, 90),
      9: length('icon:handbag', 84),
      10: length('rope', 90),
      11: picture('rope', { size: 90 }, { bell: picture('icon:bell', { at: [0, -55], size: 56 }) }),
    }),
    board: picture(cardboard, { at: [-282, -450] }),
    nanSk: figure(standee, { at: [-285, -600], scale: 0.6 }),
    order: words('盯', { letters: 54, color: '#ffffff', rim: '#e0313a', rimWidth: 8 }, { at: [-285, -262] }),
    mouse: picture('icon:rat', { at: [60, FLOOR + 40], size: 84, hidden: true }),
    mouseSk: figure(moving({ mouse: 'icon:rat' }, { animation: 'hop' }), {
      at: [-130, FLOOR],
      scale: 0.9,
      hidden: true,
    }),
    mainSk: figure(girl, { at: [-40, -585], scale: 0.82 }),
    loseNode: picture('exclamation', { at: [120, 225], size: 70, hidden: true }),
    winNode: group(
      {
        yard: picture(backdrop('village')),
        house: picture(drawProp('farmhouse'), { stands: [-60, -330], size: 560 }),
        hangs: group({
          knot: picture('rope', { at: [55, -185], size: 70 }),
          quilt: picture('quilt', { at: [55, -235], size: 80 }),
          kelp: picture('kelp', { at: [62, -290], size: 70 }),
          braid: picture(braid, { at: [54, -365], size: 36 }),
          plunger: picture('icon:plunger', { at: [64, -440], size: 66 }),
        }),
        free: figure(
          person('schoolgirl', {
            hair: 'short',
            hairColor: 'brown',
            acts: { at_win: 'happy', at_win3: { motion: 'think', mood: 'sad' } },
          }),
          {
            at: [170, -600],
            scale: 0.82,
          },
        ),
        gardener: figure(
          person('father', {
            slots: { can: { icon: 'draw:wateringCan', at: 'handLeft', size: 120 } },
            acts: { at_win2: 'talk' },
          }),
          { at: [-170, -600], scale: 0.95 },
        ),
      },
      { hidden: true },
    ),
  },
  boxes: {
    quiltBox: carried('quilt', { at: [-190, -165], size: 130 }),
    pillowBox: carried('pillow', { at: [-320, -140], size: 100 }),
    rope1Box: carried('rope', { at: [-105, 205], size: 110, hidden: true }),
    posterBox: touched('poster', POSTER),
    rope2Box: carried('rope', { at: [110, 225], size: 90 }, { bell: picture('icon:bell', { at: [0, -55], size: 56 }) }),
    tieBox: carried(undefined, { at: [-285, -435], size: [90, 110] }),
    hairBox: carried(undefined, { at: [-105, -390], size: [80, 130], inHand: braid }),
    toiletBox: touched('toilet', TOILET),
    bagBox: carried('icon:handbag', { at: [285, -235], size: 90, hidden: true }),
    grassBox: carried('kelp', { stands: [178, -290], size: 96 }),
    plungerBox: carried('icon:plunger', { at: [165, -400], size: 96 }),
    mouseBox: carried(undefined, { at: [-130, FLOOR + 45], size: [110, 100], hidden: true }),
    trashbinBox: touched('bin', BIN),
    pasticBagBox: carried('plasticBag', { stands: [285, FLOOR], size: 110 }),
    startNode: group({
      hall: picture(backdrop('hallway')),
      doorway: group({
        open: picture(drawProp('door', { open: 1 }), DOOR),
        sentIn: figure(girl, { at: [0, -225], scale: 0.7 }),
      }),
      startNanSk: figure(dad, { at: [170, -470], scale: 0.95 }),
    }),
  },
});
