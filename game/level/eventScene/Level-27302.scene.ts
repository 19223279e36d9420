// An old school, and nobody sits at his own desk. The pupils can be told apart only by their faces, and the master misses his
// ruler. He needs it for his back.

import { rect, repeat } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, type Layer, type PropName, person } from '../../../art/index.ts';
import { group, picture, portrait, tipOf } from '../../../workshop/kit/index.ts';
import { changing } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

/** A thing on each desk tells whose it is. */
const THINGS: readonly PropName[] = [
  'icon:teapot',
  'icon:poultry-leg',
  'pillow',
  'icon:love-letter',
  'quilt',
  'icon:boxing-glove',
  'icon:roll-of-paper',
  'icon:1st-place-medal',
  'medicineBottle',
  'icon:mirror',
];
/** Low, and seen from the front. */
const desk = drawing(
  () =>
    rect(-124, -112, 18, 112, '#8a5c47', 4) +
    rect(106, -112, 18, 112, '#8a5c47', 4) +
    rect(-112, -104, 224, 56, '#c98a55', 4) +
    rect(-140, -126, 280, 24, '#e3ab74', 8),
);
/**
 * The master sits alone in front at the top, the nine pupils in rows of three below. Index 5 gives
 * (5 - 1) % 3 = 1 and floor(4 / 3) = 1, which is [0, -260].
 */
const placeOf = (i: number) =>
  i === 0 ? ([0, 120] as const) : ([-236 + ((i - 1) % 3) * 236, -70 - Math.floor((i - 1) / 3) * 190] as const);
/**
 * Taken from the signature of person(), so a new mood there is known here at once. The options and
 * the mood in them may both be left out, hence NonNullable twice.
 */
type Mood = NonNullable<NonNullable<Parameters<typeof person>[1]>['mood']>;
/**
 * Shared by master and pupils, so that everyone fits behind any desk.
 */
const scale = 0.45;
/**
 * The same boy nine times over; mood and sign are the only difference, and they are the player's
 * clue. The sign's keys serve twice, as slots and as the list of what to hide, so a new sign
 * vanishes by itself at the right desk. With no sign that list is empty. For pair 4 the act is
 * at_4, and at win3 the one in love cries while the others are shocked.
 */
const pupil = (mood: Mood, pair: number, at: number, sign: Readonly<Record<string, Layer>> = {}) => ({
  who: person('boy', {
    pose: 'sit',
    wears: 'scholar',
    hair: 'topknot',
    hairColor: 'black',
    mood,
    slots: sign,
    acts: {
      [`at_${pair}`]: { motion: 'idle', mood: 'joy', hides: Object.keys(sign) },
      at_win3: { motion: 'idle', mood: mood === 'love' ? 'cry' : 'shocked', hides: Object.keys(sign) },
    },
  }),
  pair,
  at,
  scale,
});
/**
 * There are two rulers, one in his hand and one behind his back, and the acts swap them: at_win
 * shows the back and hides the hand, at_win3 does the reverse. Change both sides together, or he
 * holds two at once.
 */
const master = person('oldMan', {
  pose: 'sit',
  wears: 'scholar',
  color: 'wine',
  mood: 'worried',
  slots: {
    after_11: { icon: 'straight-ruler', at: 'handRight', size: 120, hidden: true },
    back: { icon: 'straight-ruler', at: 'behind', size: 210, dx: -50, dy: -120, hidden: true },
  },
  acts: {
    at_11: { motion: 'idle', mood: 'happy' },
    at_win: { motion: 'shake', mood: 'joy', shows: ['back'], hides: ['after_11'] },
    at_win3: { motion: 'point', mood: 'angry', hides: ['back'], shows: ['after_11'] },
  },
});
/**
 * hungry has pair 2 and at 6: he starts at the seventh desk and belongs at the second. The
 * starting places are all different, with nobody at home. The ten names follow the desks and are
 * cut at the spaces.
 */
const seats = changing(
  THINGS.map((_, i) => [...placeOf(i), i + 1] as const),
  {
    master: { who: master, pair: 1, at: 4, scale },
    hungry: pupil('hungry', 2, 6, { drool: { icon: 'droplet', at: 'face', size: 40, dx: 16, dy: 52 } }),
    sleepy: pupil('asleep', 3, 0, { snores: { icon: 'zzz', at: 'head', size: 84, dx: -74, dy: 20 } }),
    love: pupil('love', 4, 7),
    cold: pupil('cold', 5, 9),
    angry: pupil('angry', 6, 2),
    crying: pupil('cry', 7, 1),
    smug: pupil('smug', 8, 3),
    sick: pupil('sick', 9, 5),
    kiss: pupil('kiss', 10, 8, { lips: { icon: 'kiss-mark', at: 'face', size: 46, dy: 34 } }),
  },
  {
    size: [120, 170],
    stands: true,
    numbered: true,
    mark: 'icon:check-mark',
    markAt: [60, 150],
    nameAt: [0, 10],
    names: '夫子的 馋猫的 瞌睡虫的 情圣的 冻梨的 铁拳的 水龙头的 状元的 药罐子的 臭美鬼的'.split(' '),
  },
);

/**
 * Wall and posts start at the top edge of COVERED, so the room fills whatever that covers. The
 * posts end at 500, and the skirting from 484 to 504 is painted later and hides their feet.
 */
const room = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#efe0c2') +
    [20, 250, 480, 710].map(x => rect(x, COVERED.y, 20, 500 - COVERED.y, '#b07f55')).join('') +
    rect(0, 300, 750, 16, '#b07f55') +
    rect(0, 484, 750, 20, '#8a5c47') +
    rect(0, 504, 750, COVERED.height, '#d9b48a') +
    repeat(7, i => rect(0, 590 + i * 120, 750, 5, '#c49a6c')),
  () => COVERED,
);
/**
 * Kept in a constant because the tip shows the same room as the game.
 */
const school = picture(room);
const desks = group(
  Object.fromEntries(
    THINGS.flatMap((what, i) => {
      // The same spots as the seats, so desks follow the pupils.
      const [x, y] = placeOf(i);
      // Index 0 at [0, 120] puts the desk at [0, 102] and its thing at [46, 182].
      return [
        [`desk${i + 1}`, picture(desk, { stands: [x, y - 18], size: [140, 66] })],
        [`thing${i + 1}`, picture(what, { at: [x + 46, y + 62], size: 54 })],
      ];
    }),
  ),
);

/**
 * One stand and size for the shut and the open door, so it opens without moving.
 */
const DOOR = { stands: [-284, 152], size: 96 } as const;

/**
 * Step 1 waits for the ruler of step 11; the other desks can be done in any order. The acts at_win
 * and at_win3 share their names with the closing lines, so renaming a line parts it from its act.
 * The two bubbles are placed by hand above the desks of master and love, at x 0 and 236, and don't
 * follow placeOf. The tip is built from the same school, desks and master as the game, so a change
 * to those shows in both.
 */
export default eventScene({
  id: 27302,
  name: '谁丢了戒尺',
  title: '让大家坐回自己的桌子',
  levelType: '找茬',
  data: seats.data,
  tip: {
    class: group(tipOf({ at: [0, -70], size: [640, 800] }, { school, seated: seats.seated, desks }), { at: [-78, 0] }),
    door: picture('door', { at: [188, 112], size: 74 }),
    press: picture('icon:backhand-index-pointing-up', { at: [206, 44], size: 64 }),
    ruler: picture('icon:straight-ruler', { at: [188, -46], size: 70 }),
    down: picture('icon:down-arrow', { at: [188, -96], size: 36 }),
    master: picture(portrait(master), { at: [188, -156], size: 80 }),
  },
  view: { at: [0, -40], width: 700 },
  messageAt: [0, -600],
  bubbles: {
    fuzi_talk: { at: [0, 275], who: 'master' },
    qing_talk: { at: [236, 78], tail: 'right', who: 'love' },
  },
  lines: {
    start: ['', '夫子眯了一觉，全班换了座'],
    wants_1: ['', '戒尺呢，老夫背痒，不，手痒'],
    win: ['fuzi_talk', '背痒了三天，就等它'],
    win2: ['qing_talk', '原来是挠背呀，那我白藏了'],
    win3: ['fuzi_talk', '哦，手伸出来'],
  },
  vain: {
    before_11: { master: ['', '没有戒尺，老夫浑身不自在'] },
    after_11: { before_1: { master: ['', '戒尺在手，就差口茶'] } },
    before_2: { hungry: ['', '夫子，什么时候吃饭'] },
    sleepy: ['', '我在默背，闭着眼背'],
    angry: ['', '他先动的手，我动的脚'],
    door: ['', '这门后面闹鬼，按住它别跑'],
  },
  steps: [
    { id: 11, extra: true, tips: '长按木门，|拖动戒尺给夫子' },
    { id: 1, after: 11, tips: '拖动夫子到有茶壶的桌子', says: ['', '茶凉了，学生也凉了'] },
    { id: 2, tips: '拖动流口水的学生到有鸡腿的桌子', says: ['', '书里真有鸡腿'] },
    { id: 3, tips: '拖动犯困的学生到有枕头的桌子', says: ['', '上课带枕头，准备充分'] },
    { id: 4, tips: '拖动眼冒爱心的学生到有信的桌子', says: ['', '写给隔壁私塾的，有错字'] },
    { id: 5, tips: '拖动发抖的学生到有被子的桌子', says: ['', '窗户是他自己砸的'] },
    { id: 6, tips: '拖动生气的学生到有拳套的桌子', says: ['', '文的不行，他来武的'] },
    { id: 7, tips: '拖动大哭的学生到有卷纸的桌子', says: ['', '背到第三句就哭，诗人呀'] },
    { id: 8, tips: '拖动得意的学生到有奖牌的桌子', says: ['', '考了第一，一共来了一个人'] },
    { id: 9, tips: '拖动脸色发绿的学生到有药瓶的桌子', says: ['', '一考试就肚子疼，很准'] },
    { id: 10, tips: '拖动嘟着嘴的学生到有镜子的桌子', says: ['', '书没看，脸看了八遍'] },
  ],
  game: {
    school,
    places: seats.places,
    roles: seats.guests,
    desks,
    marks: seats.marks,
    door: touched('door', DOOR),
    openDoor: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    rulerBox: carried('icon:straight-ruler', { at: [-180, 200], size: 100, hidden: true }),
  },
});
