// For their mother's birthday three brothers take a photo of thirty years ago
// once more. Nothing has changed, she
// says: the money for their brides still hangs in the tree.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { standee } from '../../../workshop/kit/crowd.ts';
import { backdrop, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * For the shorthand `{ hidden }`, on slots as well as on the places of faults that open later.
 */
const hidden = true;
/**
 * Kept as a prop because the cake without flames is made from its drawing and takes over its box.
 * With equal boxes, the burning cake in `flames` covers the other exactly, as both have the same
 * place and size, and only the fire seems to be new.
 */
const lit = drawProp('icon:birthday-cake');
/** The same cake without its flames, the only yellow in it. */
const unlit = drawing(
  () => lit.svg().replace(/<path fill="#(?:fcd53f|ffb02e)"[^>]*>/g, ''),
  () => lit.box(),
);
/** They hang in the tree, one for each bride. */
const envelopes = collage(
  ['icon:red-envelope', -74, 0, 60, -8],
  ['icon:red-envelope', 0, 0, 60],
  ['icon:red-envelope', 74, 0, 60, 8],
);
/**
 * The brothers share one row and differ in x: `stands(-240)` gives `{ at: [-240, -560], scale: 0.9
 * }`.
 */
const stands = (x: number) => ({ at: [x, -560], scale: 0.9 }) as const;

/**
 * One hat for the youngest brother and for the boy he was. Only `dy` differs: -70 floats above the
 * head, 24 sits on it.
 */
const straw = { icon: 'womans-hat', at: 'head', size: 150 } as const;
/**
 * He wears `nothing` so that his clothes are slots and can be changed one by one. Most go in
 * pairs, the present one visible and the old one hidden: crying and laughing face, coat and red
 * shirt, jeans and blue shorts. The end of it has to match `boys.one`. The white shirt with the
 * tie has no successor and is taken off along with the coat, and the leg hair comes with the
 * shorts.
 */
const first = person('man', {
  hair: 'messy',
  wears: 'nothing',
  slots: {
    face: { face: 'cry' },
    '1touxiao': { face: 'joy', hidden },
    shirt: { wear: 'top', color: 'white', collar: 'white', tie: 'red', sleeve: 'none' },
    '1shenti1': { wear: 'coat', color: 'navy' },
    '1shenti2': { wear: 'tshirt', color: 'red', hidden },
    '1tui1': { wear: 'jeans' },
    '1tui2': { wear: 'shorts', color: 'blue', hidden },
    mao: { look: 'legHair', hidden },
    phone: { icon: 'mobile-phone', at: 'handRight', size: 96 },
    '1chengzi': { icon: 'tangerine', at: 'head', size: 90, z: 99 },
  },
});
/**
 * A patch 100 by 66 with a lighter strip 10 high along the top, where the opening is. The drawing
 * fills its box exactly, so the slot's size of 84 is that of the patch itself, with no margin.
 */
const pocket = drawing(
  () => rect(0, 0, 100, 66, '#2b9a66', 14) + rect(0, 0, 100, 10, '#5fce95', 5),
  () => ({ x: 0, y: 0, width: 100, height: 66 }),
);
/**
 * He begins in a crouch, though in the old photo the middle boy stands. `up` names no pose and so
 * gets him on his feet, and `shy` leaves it out too, so that he does not sink down again. The
 * beard is a slot because the fault `beard` hides it.
 */
const second = person('man', {
  hairColor: 'brown',
  wears: 'hoodie',
  color: 'green',
  shoes: 'none',
  slots: { '2bai1': { look: 'beard', color: 'brown' }, dou: { icon: pocket, at: 'chest', size: 84, dy: 34 } },
  acts: {
    animation: { pose: 'crouch', mood: 'happy' },
    up: { motion: 'idle', mood: 'happy' },
    shy: { motion: 'still', mood: 'shy' },
  },
});
/**
 * The reverse of his brother: he begins upright and has to crouch, as `boys.three` does. `shy`
 * repeats the crouch to keep what was put right. The hat exists twice, and the swipe hides the one
 * in the air and shows the one at 24, the same height as in the old photo.
 */
const third = person('man', {
  hair: 'spiky',
  wears: 'hoodie',
  color: 'yellow',
  shoes: 'none',
  slots: {
    '3maozi1': { ...straw, dy: -70 },
    '3maozi2': { ...straw, dy: 24, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    down: { pose: 'crouch', mood: 'joy' },
    shy: { pose: 'crouch', motion: 'still', mood: 'shy' },
  },
});

/**
 * Spread first into each boy, so anything a boy sets after it would win.
 */
const small = { mood: 'joy', shoes: 'none' } as const;
/**
 * The pattern for the whole level, shown small in the old photo: what these three wear and how
 * they stand is what the faults lead to. A change of colour, pose or hat here needs the same
 * change in the brothers' slots and acts.
 */
const boys = {
  one: person('boy', {
    ...small,
    hair: 'messy',
    hairColor: 'black',
    wears: 'nothing',
    slots: { shirt: { wear: 'tshirt', color: 'red' }, shorts: { wear: 'shorts', color: 'blue' } },
  }),
  two: person('boy', { ...small, hair: 'short', wears: 'hoodie', color: 'green' }),
  three: person('boy', {
    ...small,
    hair: 'spiky',
    hairColor: 'black',
    wears: 'hoodie',
    color: 'yellow',
    pose: 'crouch',
    slots: { hat: { ...straw, dy: 24 } },
  }),
};
/**
 * The sleeping dog is the thing of the `dog` fault, and the happy one appears in the old photo and
 * as `awake`, at the same scale and almost the same spot as the sleeper it replaces.
 */
const dog = (mood: 'asleep' | 'joy') => animal('dog', { mood });

/**
 * Three faults form a chain: the crouching brother has to rise before his pocket can be used, and
 * the pocket yields the lighter. `pocket` has no tip of its own, so that of `candles` tells both
 * moves. Where a fault has `at` in its place, that decides where it is seen: the socks hang at y
 * 190, just below the rope at 235, though `on` names a brother's hat. The cloud lies where the
 * hidden sun waits, at 285 and 175, so opening `sun` fills the gap it leaves.
 */
export default groupPhotoScene({
  id: 31887,
  name: '笑一个别哭',
  title: '照着老照片，重拍一张',
  set: { swipeReach: 30 },
  TimerNum: 0,
  levelType: '找茬',
  photo: '三十年后，一个没少',
  teller: 'oldWoman',
  view: { at: [0, -150], width: 740 },
  voices: { p1: 'man', p2: 'man', p3: 'man' },
  vain: {
    old: ['p2_talk', '照片上咋站，咱就咋站'],
    cake: ['p2_talk', '那年许的愿，妈还记着呢'],
    hong: ['p2_talk', '妈挂的，说还不到给的时候'],
    p1: ['p1_talk', '跟照片比比，还有哪儿不像'],
    pocket: ['p2_talk', '就这个兜，往边上掏'],
    p2: ['p2_talk', '照片上咋站，咱就咋站'],
    p3: ['p3_talk', '那年妈说，长大就有媳妇了'],
  },
  lines: {
    wish_1: ['p1_talk', '妈盼咱变，还是盼咱不变呀'],
    wish_8: ['p2_talk', '蛋糕黑着呢，我兜里硌得慌'],
    win: ['', '跟三十年前一模一样'],
    win2: ['p2_talk', '妈，我们可都四十了'],
    win3: ['', '可不，给媳妇的红包还挂着呢'],
  },
  people: { p1: figure(first, stands(-240)), p2: figure(second, stands(0)), p3: figure(third, stands(240)) },
  faults: {
    face: {
      on: ['p1', 'face'],
      hides: 'face',
      shows: '1touxiao',
      tips: '点击左边哥哥的哭脸',
      says: '没哭，妈煮的面太辣',
    },
    orange: {
      on: ['p1', 'hat', 0, 20],
      swipe: 'down',
      hides: '1chengzi',
      tips: '下滑头上的橘子',
      says: '妈让带上，我手里没空',
    },
    shirt: {
      on: ['p1', 'chest'],
      hold: 1,
      hides: '1shenti1',
      shows: '1shenti2',
      takes: { p1: ['shirt'] },
      tips: '长按左边哥哥的西装',
      says: '小时候的衣服，吸口气还行',
    },
    legs: {
      on: ['p1', 'knees'],
      double: true,
      hides: '1tui1',
      gives: { p1: ['1tui2', 'mao'] },
      tips: '双击左边哥哥的裤腿',
      says: '短裤凉快，就是腿毛抢镜',
    },
    phone: {
      on: ['p1', 'handRight'],
      swipe: 'down',
      hides: 'phone',
      tips: '下滑左边哥哥的手机',
      says: '那年全村就一部，还得摇',
    },
    pose: {
      on: ['p2', 'belly'],
      place: { size: [230, 300] },
      swipe: 'up',
      acts: 'up',
      opens: 'pocket',
      tips: '上滑蹲着的哥哥',
      says: '我站着，那年我是大哥',
    },
    beard: {
      on: ['p2', 'face', 0, 40],
      place: { size: [130, 220] },
      hides: '2bai1',
      tips: '点击中间哥哥的胡子',
      says: '胡子一刮，年轻三十岁',
    },
    pocket: { on: ['p2', 'belly', 0, 30], place: { hidden }, swipe: 'right', opens: 'candles' },
    candles: {
      on: ['p2', 'feet', -10, 60],
      thing: 'lighter',
      place: { size: 80, hidden },
      onto: 'cake',
      tips: '右滑中间哥哥的口袋，|拖动打火机到蛋糕',
      says: '点三根就行，多了妈不认',
    },
    hat: {
      on: ['p3', 'hat', 0, 40],
      swipe: 'down',
      hides: '3maozi1',
      shows: '3maozi2',
      tips: '下滑右边弟弟头顶的草帽',
      says: '风吹的，还能戴，我头没长',
    },
    squat: {
      on: ['p3', 'belly'],
      place: { size: [230, 300] },
      swipe: 'down',
      acts: 'down',
      tips: '下滑右边的弟弟',
      says: '我蹲着，那年才这么高',
    },
    socks: {
      on: ['p1', 'hat'],
      thing: 'icon:socks',
      place: { at: [-285, 190], size: 110 },
      swipe: 'right',
      tips: '右滑晾着的袜子',
      says: '袜子别入镜，有味道',
    },
    cloud: {
      on: ['p3', 'hat'],
      thing: 'icon:cloud-with-lightning-and-rain',
      place: { at: [285, 175], size: 130 },
      double: true,
      opens: 'sun',
      tips: '双击乌云',
      says: '天晴了，妈叫它走的',
    },
    dog: {
      on: ['p3', 'feet'],
      thing: standee(dog('asleep'), 0.5),
      place: { at: [130, -585], angle: 90 },
      double: true,
      opens: 'awake',
      tips: '双击睡着的小狗',
      says: ['p3_talk', '起来，照片上是你太爷爷'],
    },
  },
  game: {
    yard: picture(backdrop('village', 'day', ['sun'])),
    hong: picture(envelopes, { at: [0, 2], size: [214, 66] }),
    rope: picture(ground('#8d6a50').art!, { at: [-285, 235], size: [180, 8] }),
    sun: picture('icon:sun-with-face', { at: [285, 175], size: 120, hidden }),
    old: picture(
      ground('#fffdf6').art!,
      { at: [0, 165], size: [290, 220] },
      {
        view: picture(ground('#cfe7c0').art!, { at: [0, 10], size: [260, 180] }),
        one: picture(standee(boys.one, 0.34), { at: [-80, -60], anchor: [0.5, 0] }),
        two: picture(standee(boys.two, 0.38), { at: [0, -60], anchor: [0.5, 0] }),
        three: picture(standee(boys.three, 0.34), { at: [85, -60], anchor: [0.5, 0] }),
        puppy: picture(standee(dog('joy'), 0.2), { at: [42, -78], anchor: [0.5, 0] }),
        dangao: picture('icon:birthday-cake', { at: [-40, -62], size: 34 }),
        year: words('三十年前', { letters: 22 }, { at: [0, -94] }),
      },
    ),
    awake: figure(dog('joy'), { at: [130, -600], scale: 0.5, hidden }),
    cake: picture(unlit, { at: [-120, -528], size: 110 }),
    flames: group({ fire: picture('icon:birthday-cake', { at: [-120, -528], size: 110 }) }, { hidden }),
  },
});
