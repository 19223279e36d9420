// The ghosts of two parents make sure that their daughter eats properly. When her bowl is empty they can go.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, cover, figure, group, photoOf, picture } from '../../../workshop/kit/index.ts';
import { carried, claws, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * The family photo and the stain over it share this spot and the size 145, so hiding the stain
 * uncovers exactly the photo.
 */
const PHOTO = [80, 260] as const;
/**
 * Sized by `scale`, unlike the other props here. The cherries and the banana are placed by hand at
 * x 290, so they do not follow when the fridge moves.
 */
const FRIDGE = { stands: [314, -331], scale: 0.72 } as const;
/**
 * Shared by the closed and the open door. The towel behind it has its own position at the same x,
 * -310.
 */
const DOOR = { stands: [-310, -350], size: 200 } as const;
/**
 * Only the soup uses this. The lid at [295, -560] and the steam at [295, -520] are written out
 * separately and have to be moved along with it.
 */
const POT = { stands: [295, -660], size: 150 } as const;
/**
 * Serves the shut drawers and the open ones; the sauce jar at [-290, -530] is placed on its own.
 */
const DRAWERS = { stands: [-290, -650], size: 150 } as const;

/** She has it in her hand while she eats. */
const food = (icon: string) => ({ icon, at: 'handRight', size: 80, hidden: true }) as const;
/**
 * Builds the act for eating one food: `eats('lajiao')` shows the full cheeks and the pepper for
 * 0.8 seconds. The type parameter keeps the slot name as a literal, so the act's type still says
 * which slot it shows.
 */
const eats = <S extends string>(slot: S) =>
  ({ motion: 'eat', mood: 'happy', shows: ['full', slot], seconds: 0.8 }) as const;

/**
 * Drawn once and used twice, at 145 on the wall and at 430 on the `win5` page. The parents have no
 * pale skin here, unlike the two figures floating in the room.
 */
const family = photoOf([
  person('father', { mood: 'happy', pose: 'kneel' }),
  person('girl', { mood: 'joy' }),
  person('mother', { mood: 'happy', pose: 'kneel' }),
]);

/**
 * The acts `while_1` to `while_5` carry the ids of the five steps that feed her something, so
 * `while_3` shows the cherries of step 3. The phone, the air conditioner and the pot put nothing
 * in her hand and have no numbered act. `while_1_2` and `while_2_2` fit the `next` lines of their
 * steps: the cheeks stay swollen after the pepper, and the bone is left after the chicken. Every
 * slot starts hidden, so an act has to name what it shows.
 */
const child = person('girl', {
  mood: 'bored',
  pose: 'desk',
  slots: {
    full: { look: 'puffyCheeks', hidden: true },
    lajiao: food('hot-pepper'),
    jitui: food('poultry-leg'),
    gutou: food('bone'),
    yingtao: food('cherries'),
    xiangjiao: food('banana'),
    lajiang: food('draw:sauceJar'),
    kele: food('cup-with-straw'),
  },
  acts: {
    right: { motion: 'eat', mood: 'happy', shows: ['full'], seconds: 0.8 },
    while_1: eats('lajiao'),
    while_1_2: { motion: 'idle', mood: 'bored', shows: ['full'] },
    while_2: eats('jitui'),
    while_2_2: { motion: 'wave', mood: 'bored', shows: ['gutou'] },
    while_3: eats('yingtao'),
    while_4: eats('xiangjiao'),
    while_5: eats('lajiang'),
    next: { motion: 'idle', mood: 'bored' },
    at_9: { motion: 'drink', mood: 'joy', shows: ['kele'] },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win4: { motion: 'still', mood: 'sad' },
  },
});
/**
 * Both parents get the same acts, so they nod, haunt and wave together. They are made see-through
 * where they are placed, with an opacity of 215, and not here.
 */
const parent = (who: 'father' | 'mother') =>
  person(who, {
    skin: 'pale',
    mood: 'smug',
    acts: {
      while_each: { motion: 'nod', mood: 'happy' },
      at_lose: { motion: 'haunt', mood: 'angry' },
      at_win2: { motion: 'wave', mood: 'love' },
    },
  });
/**
 * One setting shared by both parents; `blows` below is shared by the wind and the steam.
 */
const floats = component('NodeAnimation', { size: 10, seconds: 3 });
const blows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.2 });

/** A heap of eight, of which the uppermost goes first. */
const riceBall = (x: number, y: number) => picture('icon:rice-ball', { at: [x, y], size: 54 });

/**
 * Steps 1 to 8 stand for the eight rice balls, and step 9, the cola, is the one that loses. The
 * balls are numbered in the order they vanish: `rice1` lies on top at y -420 and `rice8` at -492,
 * so a ninth helpful step would need a ninth ball. The list follows the order of play, 1, 2, 6, 7,
 * 8, 5, 3, 4, while the ids tie each step to its box and act. `phoneBox` and `phone2` repeat the
 * same position and size, so change them together.
 */
export default partInfoScene({
  id: 30213,
  name: '爸妈看你吃饭',
  title: '让孩子吃完八个饭团',
  closes: 'win3',
  levelType: '动脑',
  sounds: { work_rub: { sound: 'scratch' } },
  view: { at: [0, -385], width: 750 },
  bubbles: {
    talk1: { at: [30, -205], who: 'mainSk' },
    talk2: { at: [-85, 205], who: 'nanSk', voice: 'ghost' },
    talk3: { at: [95, 195], who: 'mamaSk', tail: 'right', voice: 'ghost' },
  },
  lines: {
    start: ['talk2', '老婆你看这些小孩都在好好吃饭', 2.5],
    start2: ['talk3', '还没呢，这里就有一个没好好吃饭的', 2.5],
    each: ['talk2', '老婆你看他真的好好在吃饭', 2.5],
    dirty: ['talk1', '照片擦亮了，咱们仨都在'],
    lose: ['talk3', '我就知道你不肯好好吃饭', 1.5],
    win: ['talk1', '吃完了，一粒都没剩', 1.5],
    win2: ['talk2', '真乖，那爸妈就放心走了', 3.5],
    win3: ['talk3', '等下，青菜也要吃呀', 2.5],
    win4: ['talk1', '爸爸，妈妈', 2],
    win5: ['', '今日发生一起车祸，车上夫妻当场死亡，其女儿在夫妻保护下存活送医', 5.5],
    towel: ['talk1', '我嘴不脏，照片脏'],
  },
  vain: {
    nanSk: { colaBox: ['talk2', '喝饱了汽，哪还吃得下饭'], else: ['talk2', '爸妈不饿，给孩子吃'] },
    mamaSk: { colaBox: ['talk3', '喝饱了汽，哪还吃得下饭'], else: ['talk3', '爸妈不饿，给孩子吃'] },
    mainNode: { towelBox: 'towel' },
    balls: ['talk1', '光有饭团，没胃口'],
    before_6: { phoneBox: ['talk1', '手机黑着，没下饭的看'] },
  },
  steps: [
    { id: 1, tips: '拖动辣椒给孩子', says: ['talk1', '好辣，快拿饭堵嘴'], next: ['talk1', '嘴肿了，像还含着一口'] },
    { id: 2, tips: '拖动鸡腿给孩子', says: ['talk1', '一口肉两口饭，骨头都香'], next: ['talk1', '肉没了，骨头我留着'] },
    {
      id: 6,
      tips: '双击手机',
      says: ['talk1', '看人吃播，他一口我一口'],
      next: ['talk1', '他吃了八碗，我认输'],
    },
    { id: 7, tips: '双击空调', says: ['talk1', '一凉快，肚子就醒了'], next: ['talk1', '肚子又睡了'] },
    { id: 8, tips: '长按锅盖', says: ['talk1', '锅一开，隔壁都来敲门'], next: ['talk1', '别开门，不够分'] },
    {
      id: 5,
      tips: '下滑抽屉，|拖动辣酱给孩子',
      says: ['talk1', '拌上这个，鞋垫都好吃'],
      next: ['talk1', '我说着玩的，不吃鞋垫'],
    },
    {
      id: 3,
      tips: '双击冰箱，|拖动樱桃给孩子',
      says: ['talk1', '酸得流口水，正好泡饭'],
      next: ['talk1', '牙软了，饭也得软点'],
    },
    {
      id: 4,
      tips: '双击冰箱，|拖动香蕉给孩子',
      says: ['talk1', '香蕉当勺子，勺子也能吃'],
      next: ['talk1', '勺子吃完了，咋办'],
    },
    { id: 9, says: ['talk1', '一杯可乐下去，饱了'], errorTips: '您已游戏失败，不能拖动可乐给孩子' },
  ],
  pages: {
    win5: {
      night: cover({ opacity: 255 }),
      photo: picture(family, { at: [0, 60], size: 430 }),
    },
  },
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    picture2: picture(family, { at: PHOTO, size: 145 }),
    picture1: picture('stain', { at: PHOTO, size: 145 }),
    before_win4: group({
      nanSk: figure(parent('father'), { at: [-85, -250], scale: 0.86, opacity: 215, has: [floats] }),
      mamaSk: figure(parent('mother'), { at: [95, -250], scale: 0.84, opacity: 215, has: [floats] }),
    }),
    airSk1: picture(drawProp('wind'), { at: [250, 5], size: 110, hidden: true, has: [blows] }),
    refrigerator2: picture(
      drawProp('fridge', { open: 1, inside: ['glass-of-milk', 'cheese-wedge', 'egg', 'leafy-green'] }),
      { ...FRIDGE, hidden: true },
    ),
    door: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    drawer2: picture(drawProp('drawers', { open: 1 }), { ...DRAWERS, hidden: true }),
    pot: picture('soup', POT),
    airSk2: picture(drawProp('steam'), { at: [295, -520], size: 120, hidden: true, has: [blows] }),
    mainSk: figure(child, { at: [0, -590], scale: 1.2 }),
    mainNode: area([260, 260], { at: [0, -340] }),
    table: picture(drawProp('counter', { color: 'brown' }), { at: [0, -575], size: [490, 250] }),
    rice: picture('plate', { at: [0, -507], size: 230 }),
    balls: group({
      rice1: riceBall(0, -420),
      rice2: riceBall(-28, -454),
      rice3: riceBall(28, -454),
      rice4: riceBall(-56, -488),
      rice5: riceBall(56, -488),
      rice6: riceBall(-19, -488),
      rice7: riceBall(19, -488),
      rice8: riceBall(0, -492),
    }),
    loseNode: claws([0, -430], 2.2),
    phone2: picture(drawProp('phone', { on: 1, show: 'steaming-bowl' }), {
      at: [165, -500],
      size: 70,
      hidden: true,
    }),
  },
  boxes: {
    airBox: touched('airConditioner', { at: [270, 85], size: 190 }),
    doorBox: touched('door', DOOR),
    towelBox: carried('towel', { at: [-310, -170], size: 100, hidden: true }),
    refrigeratorBox: touched('fridge', FRIDGE),
    plumBox: carried('icon:cherries', { at: [290, -170], size: 84, hidden: true }),
    bananaBox: carried('icon:banana', { at: [290, -270], size: 90, hidden: true }),
    coverBox: touched('lid', { at: [295, -560], size: 150 }),
    drawerBox: touched('drawers', DRAWERS),
    sauceBox: carried('sauceJar', { at: [-290, -530], size: 80, hidden: true }),
    phoneBox: touched('phone', { at: [165, -500], size: 70 }),
    chilliBox: carried('icon:hot-pepper', { at: [-180, -500], size: 84 }),
    chickenWingBox: carried('icon:poultry-leg', { at: [-165, -620], size: 100 }),
    colaBox: carried('icon:cup-with-straw', { at: [165, -620], size: 90 }),
  },
});
