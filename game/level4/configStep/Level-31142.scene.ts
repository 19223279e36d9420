// The cat writes that he comes for dinner, and the mice make their home a dog's. He is glad: he is afraid of mice.

import { dot, line, path, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp } from '../../../art/index.ts';
import { backdrop, carried, figure, group, photoOf, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, doorScene } from './doorCheck.scene.ts';

/**
 * Marks what appears later: the dog faces, the guest, the open door, the night window, the new
 * words on the sign and the dropped cake.
 */
const hidden = true;
/** A hole in the skirting board, with a door of its own. */
const hole = (isOpen: boolean) =>
  drawing(
    () =>
      path('M0 340 V150 A115 150 0 0 1 230 150 V340 Z', '#7a5238') +
      path('M16 340 V154 A99 134 0 0 1 214 154 V340 Z', isOpen ? '#2c2440' : '#c98d55') +
      (isOpen
        ? dot(70, 90, 4, '#fff3c8') + dot(150, 130, 3, '#fff3c8')
        : line('80,36 80,336', '#a9713f', 5) + line('150,36 150,336', '#a9713f', 5) + dot(190, 210, 10, '#ffd76a')),
    () => ({ x: 0, y: 0, width: 230, height: 340 }),
  );
/**
 * Only the board, with a border of 8 all round: 8 + 174 + 8 is 190, and 8 + 68 + 8 is 84. The
 * words are separate, so step 12 can change `old_12` for `new_12` at the same point while the
 * board stays.
 */
const sign = drawing(
  () => rect(0, 0, 190, 84, '#a9713f', 10) + rect(8, 8, 174, 68, '#ffe9c0', 8),
  () => ({ x: 0, y: 0, width: 190, height: 84 }),
);

/**
 * The body is 90 high and the tail takes the other 26 of the 116. The middle of the body is
 * therefore 13 above the middle of the picture, about 12 at size 110, and that is why the word in
 * `wang` is set at [0, 12]. A longer tail would need a larger offset.
 */
const bubble = drawing(
  () =>
    path('M20 0 H100 Q120 0 120 20 V70 Q120 90 100 90 H50 L24 116 L28 90 H20 Q0 90 0 70 V20 Q0 0 20 0 Z', '#ffffff'),
  () => ({ x: 0, y: 0, width: 120, height: 116 }),
);

/**
 * The two seams mirror each other, 12 and 30 on the left against 68 and 50 on the right. Their
 * ends are about 39.6 from the centre, just within the radius of 40, so they run right up to the
 * edge of the ball.
 */
const ball = drawing(
  () => dot(40, 40, 40, '#cfe84a') + line('12,12 30,40 12,68', '#ffffff', 6) + line('68,12 50,40 68,68', '#ffffff', 6),
  () => ({ x: 0, y: 0, width: 80, height: 80 }),
);

/**
 * One dog's face shared by the three mice. Each uses it in a slot named after their own step, so
 * they are disguised one at a time; a change here shows on all of them.
 */
const disguise = { icon: 'dog-face', at: 'face', size: 235, z: 99, hidden } as const;
/**
 * He trembles until his bone in step 5 gives him the face and some courage. `at_win` makes him
 * hold still in front of the guest, and `at_win3` lets him be shocked when the child squeaks.
 */
const father = animal('mouse', {
  mood: 'scared',
  slots: { after_5: disguise },
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    at_5: { motion: 'handsOnHips', mood: 'smug' },
    at_win: 'still',
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'faint', mood: 'dizzy' },
  },
});
/**
 * She needs two steps: a bone in step 3 for the face and the word in step 20 for the bark. The
 * first is tied to the slot, the second to the act `at_20`. The line `no_20` is there for a door
 * opened without the bark.
 */
const mother = animal('mouse', {
  mood: 'worried',
  slots: { after_3: disguise },
  acts: { at_3: 'idle', at_20: 'shout', at_win: 'still', at_lose: 'shake' },
});
/**
 * Hops about until step 1. The jump at `win3` goes with her own line, two barks and a squeak, and
 * the cat faints at the next one, `win4`.
 */
const child = animal('mouse', {
  mood: 'happy',
  slots: { after_1: disguise },
  acts: { animation: 'hop', at_1: 'idle', at_win3: 'jump' },
});
/**
 * He holds the cake in a slot until he faints. `win4` hides it there, and the scene's `after_win4`
 * shows a cake on the floor at the same moment, so it seems to fall; both must keep the same
 * moment. On a loss he keeps it and walks off at `lose2` to x 640. The view is 750 wide around -20
 * and ends at 355, so he is well out of sight.
 */
const cat = animal('cat', {
  mood: 'happy',
  slots: { dangao: { icon: 'birthday-cake', at: 'handLeft', size: 130 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'wave', mood: 'joy' },
    at_win2: { motion: 'talk', mood: 'happy' },
    at_win4: { motion: 'faint', mood: 'dizzy', hides: ['dangao'] },
    at_lose: { motion: 'stomp', mood: 'angry' },
    at_lose2: { motion: 'walk', mood: 'angry' },
  },
});

/**
 * There are 20 steps but only 19 bones, because step 20 takes the word `wang` instead. The door is
 * step 9 though it comes last, and the number is also in `not_9`, `old_9`, `new_9` and `letsIn`.
 * In a step, `now` replaces the thing and `gets` adds something to it: the trap keeps its shape
 * and gets a bone. A pair sets a new size, so the candle of 180 becomes a street lamp of 250. Step
 * 15 puts up the moon itself, which is why the night window is `moonless`; otherwise there could
 * be two.
 */
export default doorScene({
  id: 31142,
  name: '贵客临门',
  title: '把老鼠洞变成狗窝再开门',
  levelType: '动脑',
  view: { at: [-20, -200], width: 750 },
  bubbles: {
    talk1: { at: [-245, -80], who: 'baba', voice: 'man' },
    talk2: { at: [225, 50], who: 'guest', tail: 'right', voice: 'man', mood: 'happy' },
    talk3: { at: [65, -170], who: 'haizi', tail: 'right', voice: 'girl' },
    talk4: { at: [-90, -90], who: 'mama', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '猫来信说今晚来吃饭，字写得直哆嗦'],
    start2: ['talk4', '他没说吃什么，快扮成狗'],
    no_20: ['talk1', '先别开，孩子他妈还不会叫'],
    not_9: ['talk4', '先别开，老鼠味太重了'],
    win: ['talk2', '晚上好，我带了蛋糕'],
    win2: ['talk2', '有狗我就放心了，我怕老鼠'],
    win3: ['talk3', '汪，汪，吱'],
    win4: ['talk1', '孩子他妈，他晕过去了'],
    nearly: ['talk2', '都是狗，怎么还有一股老鼠味'],
    lose: ['talk2', '我怕老鼠，也没人提前说一声'],
    lose2: ['talk4', '他气什么，该跑的是咱们'],
  },
  vain: { wang: ['talk1', '我会了，让孩子他妈叫一声'] },
  handsOut: 'last',
  tray: { what: 'icon:bone', count: 19, size: 92, heap: [0, -600] },
  room: {
    wall: picture(backdrop('room'), { tint: '#f6dfb8' }),
    men: group({
      new_9: picture(hole(true), { at: [275, -98], size: 215, hidden }),
      old_9: picture(hole(false), { at: [275, -98], size: 215 }),
    }),
    before_15: picture('window', { at: [85, 315], size: 150 }),
    after_15: picture(drawProp('window', { night: 1, moonless: 1 }), { at: [85, 315], size: 150, hidden }),
    pai: picture(sign, { at: [-90, 330], size: 210 }),
    old_12: words('老鼠之家', { letters: 38 }, { at: [-90, 330] }),
    new_12: words('内有恶犬', { letters: 38, color: '#c0392b' }, { at: [-90, 330], hidden }),
    jia: picture('wallShelf', { at: [-175, 55], size: 360 }),
    jia2: picture('wallShelf', { at: [115, 125], size: 210 }),
  },
  scene: {
    baba: figure(father, { at: [-245, -420], scale: 0.62 }),
    mama: figure(mother, { at: [-90, -420], scale: 0.6 }),
    haizi: figure(child, { at: [65, -420], scale: 0.45 }),
    guest: figure(cat, { at: [230, -420], scale: 0.95, hidden }),
    after_win4: picture('icon:birthday-cake', { stands: [268, -465], size: 110, hidden }), // he has dropped it
    wang: carried(
      undefined,
      { at: [10, 20], size: [120, 116] },
      { pao: picture(bubble, { size: 110 }), zi: words('汪', { letters: 50, color: '#c0392b' }, { at: [0, 12] }) },
    ),
  },
  letsIn: 9,
  goes: { win4: { guest: [110, -580] }, lose2: { guest: [640, -420] } },
  steps: [
    { id: 1, tips: '拖动骨头给小老鼠', says: ['talk3', '妈妈，我是什么品种'], area: [110, 150, { at: [65, -330] }] },
    {
      id: 2,
      tips: '拖动骨头到奶酪',
      says: '奶酪收了，狗不看这个',
      on: [-310, 70],
      size: 85,
      was: 'icon:cheese-wedge',
      now: 'icon:meat-on-bone',
    },
    {
      id: 3,
      tips: '拖动骨头给老鼠妈妈',
      says: ['talk4', '狗脸有了，照镜子吓一跳'],
      area: [130, 180, { at: [-90, -270] }],
    },
    {
      id: 20,
      tips: '拖动汪字给老鼠妈妈',
      says: ['talk4', '汪，外语也不难嘛'],
      area: [140, 200, { at: [-90, -270] }],
      takes: 'wang',
    },
    {
      id: 4,
      tips: '拖动骨头到闹钟',
      says: ['talk4', '闹钟改成狗叫，六点汪三声'],
      on: [-220, 70],
      size: 85,
      was: 'icon:alarm-clock',
      now: 'icon:megaphone',
    },
    { id: 5, tips: '拖动骨头给老鼠爸爸', says: '汪，孩子他妈，听着像不像', area: [130, 180, { at: [-245, -270] }] },
    {
      id: 6,
      tips: '拖动骨头到火柴盒',
      says: '火柴盒床换成狗窝，睡着硌',
      on: [-130, 70],
      size: 90,
      was: drawProp('drawer'),
      now: 'icon:basket',
    },
    {
      id: 7,
      tips: '拖动骨头到全家福',
      says: ['talk4', '全家福换一张，反正都有毛'],
      at: [-285, 255],
      size: 150,
      was: photoOf([animal('mouse'), animal('mouse'), animal('mouse')]),
      now: photoOf([animal('dog'), animal('dog', { mood: 'joy' }), animal('dog')]),
    },
    {
      id: 8,
      tips: '拖动骨头到捕鼠夹',
      says: '捕鼠夹夹根骨头，狗喜欢',
      on: [155, -455],
      size: 100,
      was: 'icon:mouse-trap',
      gets: 'icon:bone',
    },
    {
      id: 10,
      tips: '拖动骨头到花生',
      says: '花生换成飞盘，谁去捡',
      on: [-325, -455],
      size: 85,
      was: 'icon:peanuts',
      now: 'icon:flying-disc',
    },
    {
      id: 11,
      tips: '拖动骨头到蜡烛',
      says: ['talk4', '立个路灯，狗都爱来'],
      on: [130, -225],
      size: 180,
      was: 'icon:candle',
      now: ['streetLamp', 250],
    },
    { id: 12, tips: '拖动骨头到门牌', says: ['talk4', '恶犬，写的就是我'], area: [210, 90, { at: [-90, 330] }] },
    {
      id: 13,
      tips: '拖动骨头到毛线球',
      says: '毛线球换网球，这个才上头',
      on: [-45, 70],
      size: 75,
      was: 'icon:yarn',
      now: ball,
    },
    {
      id: 14,
      tips: '拖动骨头到杯子',
      says: ['talk4', '杯子换成盆，低头舔'],
      on: [50, 140],
      size: 75,
      was: 'cup',
      now: 'basin',
    },
    {
      id: 15,
      tips: '拖动骨头到太阳',
      says: '换个月亮，半夜得对着嚎',
      at: [85, 318],
      size: 90,
      was: 'icon:sun',
      now: 'moon',
    },
    {
      id: 16,
      tips: '拖动骨头到奖状',
      says: '奖状换成邮差的裤腿',
      at: [190, 270],
      size: 85,
      was: 'certificate',
      now: ['icon:jeans', 90],
    },
    {
      id: 17,
      tips: '拖动骨头到拖鞋',
      says: '拖鞋咬一口，味道像爸',
      on: [-170, -455],
      size: 80,
      was: 'slippers',
      gets: ['icon:tooth', 46],
    },
    {
      id: 18,
      tips: '拖动骨头到电视',
      says: ['talk3', '狗看动画片，也看羊'],
      on: [155, 140],
      size: 90,
      was: 'television',
      gets: ['icon:ewe', 50],
    },
    {
      id: 19,
      tips: '拖动骨头到筷子',
      says: '筷子换木头，叼着走',
      on: [-10, -455],
      size: 80,
      was: 'icon:chopsticks',
      now: 'icon:wood',
    },
    { id: 9, tips: '最后拖动骨头到门', area: DOOR },
  ],
});
