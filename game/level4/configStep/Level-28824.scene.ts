// The emperor has slept through the morning audience, and turns the morning back into
// night before his minister comes. The minister is relieved: he has overslept as well.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { door, doorScene } from './doorCheck.scene.ts';

/**
 * Lets an option say just `hidden`, for whatever belongs to the night or to a later step and must
 * not be seen in the morning.
 */
const hidden = true;
/** Over the emperor's head when he sits. */
const SEATED = -45;
/** Light enough to be found at night. */
const WHIP = '#e0a05c';
/** Of a calendar. */
const page = drawing(
  () => rect(0, 0, 110, 106, '#fffaf2', 8) + rect(0, 0, 110, 26, '#d8342c', 8) + rect(0, 18, 110, 8, '#d8342c'),
  () => ({ x: 0, y: 0, width: 110, height: 106 }),
);
/**
 * He wears 'nothing' because robe and pyjamas are slots that change places at step 5. The hat is a
 * slot too, so that an act can hide it. He sits from step 5 on, and since each act describes the
 * whole pose, every one of them repeats the sitting and the hidden hat; a new act for a later
 * moment needs both as well. On win3 he wakes just long enough to explain the rooster away, and on
 * win4 he is asleep again.
 */
const emperor = person('emperor', {
  wears: 'nothing',
  shoes: 'flats',
  shoeColor: 'wine',
  mood: 'scared',
  slots: {
    before_5: { wear: 'emperor' },
    after_5: { wear: 'pyjamas', color: 'gold', hidden },
    hat: { look: 'emperorHat' },
  },
  acts: {
    at_5: { pose: 'sit', mood: 'worried', hides: ['hat'] },
    at_6: { pose: 'sit', mood: 'bored', hides: ['hat'] },
    at_14: { motion: 'sleep', pose: 'sit', mood: 'asleep', hides: ['hat'] },
    at_win2: { motion: 'still', pose: 'sit', mood: 'shocked', hides: ['hat'] },
    at_win3: { motion: 'point', pose: 'sit', mood: 'sleepy', hides: ['hat'] },
    at_win4: { motion: 'sleep', pose: 'sit', mood: 'asleep', hides: ['hat'] },
  },
});
/**
 * Step 13 gives her the straw hat of a shepherd and step 14 the whip. The whip in her hand has the
 * same colour as the one that is dragged, through WHIP, so that it is plainly the same whip. At 14
 * she swings it with the motion 'throw', while the sheep appear. On win2 the crowing shocks her
 * like the two men, and on win3 she is smug again.
 */
const consort = person('consort', {
  color: 'pink',
  mood: 'worried',
  slots: {
    after_13: { look: 'strawHat', hidden },
    after_14: { icon: 'draw:whip', color: WHIP, at: 'handRight', size: 150, hidden },
  },
  acts: {
    at_13: { motion: 'handsOnHips', mood: 'smug' },
    at_14: { motion: 'throw', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
  },
});
/**
 * The sweat is a slot of its own because he arrives running. The acts of the winning end hide it,
 * for by then he is relieved to be on time; those for coming in and for losing leave it on. On
 * win4 he falls asleep like the emperor, as he has been told to.
 */
const minister = person('official', {
  color: 'green',
  mood: 'scared',
  slots: { beard: { look: 'longBeard', color: 'grey' }, han: { look: 'sweat' } },
  acts: {
    at_come: { motion: 'run', mood: 'scared' },
    at_win: { motion: 'happy', mood: 'joy', hides: ['han'] },
    at_win2: { motion: 'still', mood: 'shocked', hides: ['han'] },
    at_win4: { motion: 'sleep', mood: 'asleep', hides: ['han'] },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});
/**
 * Only place and pace differ between the sheep. The three get 1.3, 1.5 and 1.4 seconds, so that
 * they do not jump in step. They share the height -455 and the small scale, which keeps them in
 * one row on the floor in front of the people.
 */
const sheep = (x: number, seconds: number) =>
  figure(animal('sheep', { mood: 'happy', acts: { animation: { motion: 'jump', seconds } } }), {
    at: [x, -455],
    scale: 0.32,
  });

/**
 * The tray holds 13 moons for 15 steps, as 6 takes the basin and 14 the whip. Step 6 needs both 5
 * and 9: the emperor must be out of his robe, and the basin is behind 9, in the very place of the
 * washbasin. Step 14 needs 6 and 13 in the same way. Step 1 swaps the whole room, and after_come
 * sits inside before_1, so a bright sky can show in the open gate only if the sun was never
 * covered. `goes` lowers the emperor's bubble from 35 to -45 when he sits down.
 */
export default doorScene({
  id: 28824,
  name: '大臣来了快收拾',
  title: '把早上变回半夜再开门',
  levelType: '动脑',
  view: { at: [-20, -130], width: 750 },
  bubbles: {
    talk1: { at: [-215, 35], who: 'huangshang' },
    talk2: { at: [215, 30], who: 'guest', tail: 'right', voice: 'oldMan' },
    talk3: { at: [-5, 30], who: 'nv' },
    talk4: { at: [-95, 270], who: 'new_2', voice: 'monster' },
  },
  lines: {
    start: ['talk1', '坏了，朕睡过了早朝'],
    start2: ['talk1', '大臣跑着来了，快把天变黑'],
    not_15: ['talk1', '让他候着，有的地方天还亮着'],
    no_6: ['talk1', '急啥，朕还没泡脚呢'],
    no_14: ['talk1', '再拖会，还没人陪朕数羊'],
    who: ['talk1', '三更半夜的，谁呀'],
    win: ['talk2', '天还黑着，臣没迟到'],
    win2: ['talk4', '喔喔喔'],
    win3: ['talk1', '猫头鹰说梦话呢，爱卿也睡吧'],
    win4: ['talk2', '臣遵旨，呼'],
    nearly: ['talk2', '臣差点信了，您再收拾收拾'],
    lose: ['talk2', '皇上，这哪是半夜，臣又不傻'],
  },
  vain: {
    huangshang: {
      xijiaopen: ['talk1', '朕还穿着龙袍呢，泡什么脚'],
      bianzi: ['talk1', '朕还没泡脚，先别赶羊'],
    },
    nv: { bianzi: ['talk3', '皇上还没泡脚，先别赶羊'] },
  },
  tray: { what: 'icon:crescent-moon', count: 13, size: 96 },
  room: {
    zaoshang: picture(backdrop('room'), { tint: '#fff0c8' }),
    after_1: group(
      {
        ye: picture(backdrop('room', 'night')),
        ye1: picture(drawProp('window', { night: 1, moonless: 1 }), { at: [-285, 175], size: 190 }),
        ye2: picture(drawProp('window', { night: 1, moonless: 1 }), { at: [-120, 345], size: 150 }),
      },
      { hidden },
    ),
    men: door('palaceGate'),
    before_1: group({
      tian1: picture('window', { at: [-285, 175], size: 190 }),
      tian2: picture('window', { at: [-120, 345], size: 150 }),
      after_come: picture(drawProp('palaceGate', { open: 1, beyond: '#bfe4ff' }), {
        stands: [275, -186],
        scale: 0.68,
        hidden,
      }),
    }),
    rili: picture(page, { at: [175, 345], size: 110 }),
    old_12: words('今天', { letters: 40 }, { at: [175, 335] }),
    new_12: words('昨天', { letters: 40 }, { at: [175, 335], hidden }),
    jia: picture('wallShelf', { at: [30, 160], size: 300 }),
    chuang: picture(drawProp('bed', { kind: 'palace', color: 'gold' }), { stands: [-215, -335], size: 290 }),
  },
  scene: {
    huangshang: figure(emperor, { at: [-215, -420], scale: 0.76 }),
    after_6: picture(drawProp('basin', { full: 1 }), { at: [-215, -425], size: 130, hidden }),
    nv: figure(consort, { at: [-5, -410], scale: 0.76 }),
    guest: figure(minister, { at: [215, -405], scale: 0.78, hidden }),
    after_14: group({ yang1: sheep(-110, 1.3), yang2: sheep(60, 1.5), yang3: sheep(125, 1.4) }, { hidden }),
  },
  things: {
    bianzi: { what: drawProp('whip', { color: WHIP }), at: [100, -300], size: 120, behind: 13 },
    xijiaopen: { what: drawProp('basin', { full: 1 }), at: [110, -425], size: 130, behind: 9 },
  },
  goes: { 5: { talk1: [-215, SEATED] } },
  steps: [
    {
      id: 1,
      tips: '拖动月亮到太阳',
      says: '太阳下班了，朕批的',
      at: [-285, 180],
      size: 110,
      was: 'icon:sun',
      now: 'moon',
    },
    {
      id: 2,
      tips: '拖动月亮到公鸡',
      says: '公鸡夜里叫猫头鹰',
      on: [-80, 175],
      size: 95,
      was: 'icon:rooster',
      now: 'icon:owl',
    },
    {
      id: 3,
      tips: '拖动月亮到包子',
      says: '早点晚上吃，就叫夜宵',
      on: [130, 175],
      size: 95,
      was: 'steamer',
      now: 'hotpot',
    },
    {
      id: 4,
      tips: '拖动月亮到向日葵',
      says: '向日葵找不着太阳，也睡了',
      on: [310, -455],
      size: 120,
      was: 'icon:sunflower',
      gets: ['icon:zzz', 70],
    },
    { id: 5, tips: '拖动月亮给皇上', says: '龙袍一脱就犯困，就是脚还冰着', area: [150, 230, { at: [-215, -120] }] },
    {
      id: 6,
      tips: '拖动洗脚盆给皇上',
      says: '脚是热了，还得有人陪朕数羊',
      area: [190, 280, { at: [-215, -300] }],
      takes: 'xijiaopen',
      after: 5,
    },
    {
      id: 7,
      tips: '拖动月亮到蝴蝶',
      says: '蝴蝶上夜班，叫蝙蝠',
      at: [30, 345],
      size: 95,
      was: 'icon:butterfly',
      now: 'icon:bat',
    },
    {
      id: 8,
      tips: '拖动月亮到奏折',
      says: '奏折夜里看，叫睡前故事',
      on: [-322, -455],
      size: 100,
      was: 'icon:scroll',
      now: 'icon:open-book',
    },
    {
      id: 9,
      tips: '拖动月亮到洗脸盆',
      says: '洗脸水放到晚上，是洗脚水',
      at: [110, -425],
      size: 130,
      was: 'basin',
    },
    {
      id: 10,
      tips: '拖动月亮到蜡烛',
      says: '蜡烛点上，白天谁点它',
      on: [25, 175],
      size: 90,
      was: 'waxCandle',
      now: drawProp('waxCandle', { on: 1 }),
    },
    {
      id: 11,
      tips: '拖动月亮到风筝',
      says: '半夜放什么风筝，放星星',
      at: [-120, 350],
      size: 95,
      was: 'icon:kite',
      now: 'icon:glowing-star',
    },
    {
      id: 12,
      tips: '拖动月亮到日历',
      says: '日历翻回去，昨天再用一遍',
      at: [175, 345],
      size: 110,
    },
    {
      id: 13,
      tips: '拖动月亮给娘娘',
      says: ['talk3', '臣妾白天当妃子，晚上放羊'],
      area: [140, 250, { at: [-5, -130] }],
    },
    {
      id: 14,
      tips: '拖动鞭子给娘娘',
      says: '一只羊，两只羊，呼',
      area: [330, 330, { at: [-90, -230] }],
      takes: 'bianzi',
      after: 6,
    },
    { id: 15, tips: '最后拖动月亮到门', area: [130, 300, { at: [290, -80] }] },
  ],
});
