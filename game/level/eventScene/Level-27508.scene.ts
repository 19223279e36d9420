// A woman shows the photo of a man whom she has looked for. In the right clothes the host of the programme is that man, and he
// owes her fifty yuan.

import { oval, rect, shape } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  collage,
  figure,
  fullLength,
  group,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

/**
 * The man in the photo. The host further down is built apart from him, from the same 'clerk' with
 * freckles, and his acts add the same straw hat, black moustache and green overalls. A change of
 * looks here has to be repeated there and in the costume, or host and photo no longer match.
 */
const wanted = person('clerk', {
  wears: 'overalls',
  color: 'green',
  mood: 'joy',
  slots: {
    hat: { look: 'strawHat' },
    beard: { look: 'moustache', color: 'black' },
    spots: { look: 'freckles' },
  },
});
/**
 * The figure is moved up by 60, shrunk to .74 and then set at (110, 24), so its point (0, 60)
 * lands at the middle of the card's width, 24 below its top. The clip cuts it to the 192 by 190
 * window, which leaves a border of 14 at the sides and top and 56 below. The clip's id and the url
 * that names it must stay the same.
 */
const photo = drawing(
  () =>
    `${rect(0, 0, 220, 260, '#fffdf6', 8)}${rect(14, 14, 192, 190, '#bfe3f5')}<clipPath id="wanted"><rect x="14" y="14" width="192" height="190"/></clipPath><g clip-path="url(#wanted)"><g transform="translate(110 24) scale(.74) translate(0 -60)">${fullLength(wanted).svg()}</g></g>`,
  () => ({ x: 0, y: 0, width: 220, height: 260 }),
);

/**
 * Drawn around the middle of the brim, with y counting downwards, so the crown rises to -34.
 * Places in a collage count upwards instead: there the hat sits at 78, above the snowman's head at
 * 50.
 */
const strawHat = drawing(
  () =>
    oval(0, 0, 50, 11, '#e9b44c') +
    shape('-28,0,0 -22,-26 0,-34 22,-26 28,0,0', '#f6cd6b') +
    rect(-28, -8, 56, 8, '#d8563a'),
);
/** Candidates who wait behind the scenes: each has one thing of the three that make the man. */
const CLAIMS = ['有草帽', '有胡子', '背带裤'] as const;
/**
 * The order has to follow CLAIMS, since one index picks candidate, claim, number and cover. Index
 * 1, the dog with the moustache, gets '有胡子', 2号 and cover1.
 */
const CANDIDATES = [
  collage(['snowmanBody', 0, 0, 80], ['snowmanHead', 0, 50, 46], [strawHat, 0, 78, 60]),
  collage(['icon:dog-face', 0, 0, 100], ['moustache', 0, -16, 50]),
  collage([outfit('overalls', { color: 'green' }), 0, -50, 84], ['icon:pumpkin', 0, 22, 90]),
] as const;
/** Hat and moustache lie with the trousers: he puts on all three. */
const costume = collage(
  [outfit('overalls', { color: 'green' }), -22, -10, 150],
  [strawHat, -22, 78, 70],
  ['moustache', 42, 20, 46],
);
/**
 * At 106 wide, with 112 from one candidate to the next, two neighbouring cards leave a gap of 6
 * between them.
 */
const card = drawing(() => rect(0, 0, 106, 290, '#7f78a8', 10) + rect(8, 8, 90, 274, '#9a94c4', 8));
/**
 * Counts from 0 and shows from 1, so cover0 reads 1号, just as btn0 does.
 */
const number = (i: number) => words(`${i + 1}号`, { letters: 40, color: '#ffffff', rim: '#4a3558' });
/**
 * The assertion holds for i from 0 to 2, as CLAIMS and CANDIDATES both have three entries. A
 * fourth candidate needs a fourth claim.
 */
const claim = (i: number) => words(CLAIMS[i]!, { letters: 28 }, { at: [0, -62], size: [104, 36] });
/**
 * The centres lie at x 50, 172 and 294. With a width of 112 and a step of 122, 10 stays free
 * between two buttons.
 */
const choice = (i: number) =>
  group({ click: area([0, 0]), one: button(`${i + 1}号`, [112, 76]) }, { at: [50 + i * 122, -570], size: [112, 76] });

/**
 * Step 1 is the change of clothes, step 2 the long look and step 3 the trap of choosing a
 * candidate. An act such as at_seen or at_2 bears the name of a line or step. Once he is changed,
 * the host's acts each repeat the same shows and hides, so a new act for that time needs them too.
 * The middle of the photo is hidden in itself and also lies in the hidden group enlarged, so both
 * must be shown before it can be held. The cast on candidates names just the covers, since those
 * are what the level hides.
 */
export default eventScene({
  id: 27508,
  name: '演播室的照片',
  title: '帮她找到照片里的人',
  sounds: { works: { sound: 'done' } },
  loses: { at: 1, seconds: 180 },
  levelType: '动脑',
  view: { at: [0, -140], width: 700 },
  bubbles: {
    host: { at: [-200, 60], who: 'hostSk' },
    she: { at: [210, -10], who: 'sheSk', tail: 'right' },
  },
  lines: {
    start: ['host', '今晚我们帮这位女士找个人'],
    start2: ['host', '后台来了三位，都说自己是'],
    start3: ['she', '草帽胡子背带裤，少一样都不是他'],
    unlike: ['host', '不像吗，您再看看照片'],
    seen: ['host', '不像吗，帘子后面有戏服'],
    wish_2: ['she', '等下，照片拿近点，我再认认'],
    lose: ['host', '没找到，进广告，广告，广告'],
    late: ['host', '时间到，下一位找人的'],
    win: ['she', '欠我那五十块，带利息'],
    win2: ['host', '进广告，快进广告'],
  },
  vain: {
    screen: { clothes: ['host', '隔着屏幕呢，衣服递不过去'] },
    hostArea: ['host', '看我干嘛，我脸熟而已'],
    sheSk: ['she', '他一脸芝麻点，一笑就挤一块'],
  },
  steps: [
    { id: 1, tips: '左滑幕布，|拖动衣服给主持人', says: ['host', '道具服？还挺合身，像定做的'] },
    { id: 2, tips: '点击照片放大，|长按照片中间', says: ['she', '草帽，胡子，等等，是你'] },
    {
      id: 3,
      trap: true,
      tips: '',
      errorTips: '您已游戏失败，不能选后台的三位',
      says: ['host', '您再看看，这位连人都不是'],
    },
  ],
  game: {
    studio: picture(backdrop('stage')),
    screen: picture(
      drawing(() => rect(0, 0, 360, 330, '#4a4560', 14) + rect(12, 12, 336, 306, '#bfe3f5', 8)),
      { at: [0, 190] },
    ),
    candidates: group(
      Object.fromEntries(
        CANDIDATES.flatMap((who, i) => [
          [`who${i}`, picture(who, { at: [i * 112 - 112, 190], size: 100 })],
          [`cover${i}`, picture(card, { at: [i * 112 - 112, 190] }, { number: number(i), claim: claim(i) })],
        ]),
      ) as { readonly [N in `cover${0 | 1 | 2}`]: ReturnType<typeof picture> },
    ),
    enlarged: group(
      {
        photo: touched(photo, { at: [0, 158], size: 264 }),
        middle: touched([150, 180], { at: [0, 188], hidden: true }),
      },
      { hidden: true },
    ),
    hostSk: figure(
      person('clerk', {
        mood: 'happy',
        slots: {
          spots: { look: 'freckles' },
          mic: { icon: 'microphone', at: 'handRight', size: 100 },
          after_1: { wear: 'overalls', color: 'green', hidden: true },
          hat: { look: 'strawHat', hidden: true },
          beard: { look: 'moustache', color: 'black', hidden: true },
        },
        acts: {
          at_start: { motion: 'talk', mood: 'happy' },
          at_start3: { motion: 'idle', mood: 'happy' },
          at_seen: { motion: 'talk', mood: 'happy' },
          at_unlike: { motion: 'talk', mood: 'happy', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
          at_1: { motion: 'idle', mood: 'happy', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
          at_2: { motion: 'still', mood: 'shocked', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
          at_win: { motion: 'shake', mood: 'scared', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
          at_win2: { motion: 'run', mood: 'scared', shows: ['hat', 'beard', 'after_1'], hides: ['clothes'] },
        },
      }),
      { at: [-220, -420], scale: 0.92 },
    ),
    sheSk: figure(
      person('woman', {
        mood: 'sad',
        acts: { at_2: { motion: 'point', mood: 'shocked' }, at_win: { motion: 'handsOnHips', mood: 'smug' } },
      }),
      {
        at: [230, -420],
        scale: 0.8,
      },
    ),
    photoButton: touched(photo, { at: [284, -240], size: 78, angle: 8, hidden: true }),
    hostArea: touched([230, 450], { at: [-220, -200] }),
    clothes: carried(costume, { at: [-240, -560], size: 170, hidden: true }),
    curtain: touched('curtains', { at: [-240, -560], size: [200, 190] }),
    btn: group(
      {
        btn0: choice(0),
        btn1: choice(1),
        btn2: choice(2),
      },
      { hidden: true },
    ),
    choose: group(
      { click: area([0, 0]), confirm: button('确定', [170, 76]) },
      { at: [170, -470], size: [170, 76], hidden: true },
    ),
  },
});
