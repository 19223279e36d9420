// A boy makes his home look as if it had been robbed already, himself included, and
// an onion does the rest. The thief is so sorry for them that he leaves something.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { cord, DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Used as a shorthand property for slots, pictures and the guest group alike, so renaming it would
 * break every one of those places.
 */
const hidden = true;
/** Where something has hung for years. */
const pale = drawing(
  () => dot(60, 60, 58, '#fff6dd', 'opacity=".75"') + dot(60, 16, 6, '#8a7a70') + line('60,16 72,40', '#b9a99c', 4),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);

/**
 * The boy and the thief both hold this one drawing, which lets the same note seem to pass from
 * hand to hand. The pale field is drawn second, over the green, and leaves an even border of 6:
 * 120 - 2 * 6 = 108 wide and 64 - 2 * 6 = 52 high.
 */
const fifty = drawing(
  () =>
    rect(0, 0, 120, 64, '#4f9b78', 6) + rect(6, 6, 108, 52, '#dff3e6', 4) + written('50', 32, 12, 56, 40, '#2f7a58'),
  () => ({ x: 0, y: 0, width: 120, height: 64 }),
);

/**
 * His clothes come from the yifu slot, since the body itself wears nothing. Steps 9, 10 and 11
 * take off the hat, put the carton on him and start the tears. The two banknotes belong to no
 * step: they stay hidden until at_win3 and at_win4 name them in `shows`, so the slot names must
 * match those lists. Their z of 99 is above the carton's 90, which keeps the money in front of the
 * box. At win4 the tears are hidden as well, because he is jumping for joy.
 */
const boy = person('boy', {
  wears: 'nothing',
  mood: 'smug',
  slots: {
    yifu: { wear: 'playsuit', color: 'green' },
    before_9: { look: 'beanieHat', color: 'red' },
    after_10: { icon: 'draw:carton', at: 'face', size: 190, dy: 170, z: 90, hidden },
    after_11: { look: 'tears', hidden },
    fifty: { icon: fifty, at: 'handRight', size: 110, dy: -60, z: 99, hidden },
    earned: { icon: 'yen-banknote', at: 'handRight', size: 110, dy: -60, z: 99, hidden },
  },
  acts: {
    at_9: { motion: 'still', mood: 'cold' },
    at_10: { motion: 'still', mood: 'smug' },
    at_11: { motion: 'still', mood: 'cry' },
    at_win: { motion: 'still', mood: 'cry' },
    at_win3: { motion: 'still', mood: 'sad', shows: ['fifty'] },
    at_win4: { motion: 'jump', mood: 'joy', shows: ['earned'], hides: ['after_11'] },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
/**
 * The sack is in his left hand from the start, while the fifty in the right waits for at_win2. On
 * the next line the boy's own copy is shown, and that completes the handover. There is no act for
 * win4, as the scene takes him away by then. In at_lose2 he walks in side view, to match the move
 * that carries the guest group out.
 */
const thief = person('thief', {
  slots: {
    mask: { look: 'thiefMask' },
    hat: { look: 'beanieHat', color: 'black' },
    dai: { icon: 'draw:sack', size: 110, at: 'handLeft' },
    wushi: { icon: fifty, size: 90, at: 'handRight', flip: true, hidden },
  },
  acts: {
    at_come: { motion: 'sneak', mood: 'evil' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win2: { motion: 'give', mood: 'cry', shows: ['wushi'] },
    at_win3: { motion: 'still', mood: 'cry' },
    at_lose: { motion: 'laugh', mood: 'joy' },
    at_lose2: { motion: 'walk', mood: 'evil', view: 'side' },
  },
});

/**
 * Twelve cartons serve 15 steps, because 9 and 13 are swipes and 11 takes the onion. The onion
 * lies behind step 7 and step 11 also waits for 9 and 10; the fallen hat of 12 lies behind 9, the
 * safe of 14 behind 13. Step 4 removes the lamp, so the cord goes with it and the night backdrop
 * comes in. Step 13 lifts the picture from y 215 to 345, clear of the safe at 205. On lose2 the
 * guest goes to x 640, well past the right edge of the view at 0 + 750 / 2 = 375.
 */
export default doorScene({
  id: 28827,
  name: '小偷今晚要来',
  title: '把家装成被偷过再开门',
  levelType: '动脑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    talk1: { at: [-60, -30], who: 'mainSk' },
    talk2: { at: [230, 75], who: 'before_win4', tail: 'right' },
  },
  lines: {
    start: ['talk1', '小偷在楼下踩点了，轮到我家'],
    start2: ['talk1', '快装箱，装成已经被偷过'],
    no_9: ['talk1', '帽子还戴着呢，先往下拉'],
    no_10: ['talk1', '先别哭，我还没穿上纸箱'],
    no_11: ['talk1', '我还不够惨，他不会心软'],
    not_15: ['talk1', '这会儿开，他还有得偷'],
    win: ['talk2', '哪个同行干的，太狠了'],
    win2: ['talk2', '孩子，这五十拿去买双袜子'],
    win3: ['talk1', '谢谢叔叔，慢走'],
    win4: ['talk1', '爸，今晚第四个了，够换大电视'],
    nearly: ['talk2', '同行手脚真快，就是没搬干净'],
    lose_9: ['talk2', '家都搬空了，孩子还戴着新帽子'],
    lose_10: ['talk2', '家都搬空了，孩子穿得还挺好'],
    lose_11: ['talk2', '家都搬空了，孩子咋一滴泪没有'],
    lose: ['talk2', '东西还不少，我叫辆车'],
    lose2: ['talk2', '别锁门，我一会还来'],
  },
  vain: {
    before_11: { mainSk: ['talk1', '我这样够惨吗，要不哭一个'] },
    area_13: { brought: ['talk1', '画先别装，爸老往后面塞东西'] },
  },
  tray: { what: 'carton', count: 12, size: 100 },
  room: {
    room: picture(backdrop('room', 'evening')),
    after_4: picture(backdrop('room', 'night'), { hidden }),
    before_4: picture(cord, { at: [-290, 550], size: [4, 600] }),
    men: door(),
    tai: picture('wallShelf', { at: [-290, -118], size: 190 }),
    jia: picture('wallShelf', { at: [65, 165], size: 240 }),
    after_13: picture('icon:framed-picture', { at: [-150, 345], size: 130, hidden }),
  },
  scene: {
    mainSk: figure(boy, { at: [-60, -420], scale: 0.95 }),
    before_8: figure(animal('dog', { mood: 'happy' }), { at: [-215, -440], scale: 0.5 }),
    after_8: picture(drawProp('carton', { open: 1 }), { at: [-215, -395], size: 150, hidden }), // the dog needs air
    guest: group(
      { before_win4: figure(thief, { at: [0, -240], scale: 0.9 }) }, // gone when the boy tells
      { at: [230, -180], size: [220, 480], hidden },
    ),
  },
  things: { yangcong: { what: 'icon:onion', at: [295, -400], size: 90, behind: 7 } },
  goes: { lose2: { guest: [640, -180] } },
  steps: [
    {
      id: 1,
      tips: '拖动纸箱到电视',
      says: '电视没了，插头还在等它',
      on: [-290, -110],
      size: 160,
      was: 'television',
      now: ['icon:electric-plug', 80],
    },
    {
      id: 2,
      tips: '拖动纸箱到挂钟',
      says: '钟没了，时间停在被偷那天',
      at: [85, 325],
      size: 110,
      was: 'wallClock',
      now: [pale, 100],
    },
    {
      id: 3,
      tips: '拖动纸箱到存钱罐',
      says: '存钱罐我自己砸的，演得像',
      on: [0, 180],
      size: 90,
      was: 'piggyBank',
      now: drawProp('shards', { color: '#f58ba6' }),
    },
    {
      id: 4,
      tips: '拖动纸箱到吊灯',
      says: '灯也偷走，黑灯瞎火更惨',
      at: [-290, 190],
      size: 130,
      was: 'ceilingLamp',
    },
    {
      id: 5,
      tips: '拖动纸箱到鱼缸',
      says: '鱼缸搬走，鱼先去浴缸住',
      on: [125, 180],
      size: 110,
      was: 'fishTank',
      now: 'puddle',
    },
    {
      id: 6,
      tips: '拖动纸箱到烧鸡',
      says: '烧鸡拿走，盘子还是热的',
      on: [180, -450],
      size: 100,
      was: 'roastChicken',
      now: [drawProp('plate', { over: 'steam' }), 90],
    },
    {
      id: 7,
      tips: '拖动纸箱到菜',
      says: '菜也没放过，就剩个洋葱',
      on: [295, -450],
      size: 110,
      was: 'icon:leafy-green',
    },
    { id: 8, tips: '拖动纸箱给狗', says: '狗也被偷了，它都会自己进箱了', area: [130, 130, { at: [-215, -380] }] },
    {
      id: 9,
      tips: '下滑男孩的帽子',
      says: '帽子也没了，头发凉飕飕的',
      area: [190, 190, { at: [-60, -120] }],
      by: 'down',
      front: true,
    },
    {
      id: 10,
      tips: '下滑男孩的帽子，|拖动纸箱给男孩',
      says: '纸箱当外套，还挺合身',
      area: [150, 260, { at: [-60, -230] }],
      after: 9,
    },
    {
      id: 11,
      tips: '拖动洋葱给男孩',
      says: '呜呜，这洋葱真感人',
      area: [150, 330, { at: [-60, -200] }],
      takes: 'yangcong',
      after: 10,
    },
    {
      id: 12,
      tips: '下滑男孩的帽子，|拖动纸箱到地上的帽子',
      says: '帽子装箱，妈还以为我收拾了',
      on: [70, -450],
      size: 100,
      was: drawProp('knittedHat', { color: 'red' }),
      behind: 9,
    },
    {
      id: 13,
      tips: '上滑墙上的画',
      says: '画后面是爸的保险柜',
      at: [-150, 215],
      size: 150,
      was: 'icon:framed-picture',
      by: 'up',
    },
    {
      id: 14,
      tips: '上滑墙上的画，|拖动纸箱到保险柜',
      says: '爸的私房钱，这回真没了',
      at: [-150, 205],
      size: 130,
      was: 'safe',
      now: drawProp('safe', { open: 1, inside: [] }),
      behind: 13,
    },
    { id: 15, tips: '最后拖动纸箱到门', area: DOOR },
  ],
});
