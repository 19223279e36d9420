// The warden makes his round in the girls' dormitory, and all that is forbidden hides
// behind books, even the man who brought the tripe. After eleven, nobody may study.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Written as a shorthand property, so the constant has to keep the name of the option it sets.
 * Whatever carries it starts out of sight.
 */
const hidden = true;
/**
 * One book in the right hand serves the dancer, the caller, the masked woman and the courier, each
 * under the after_ slot of her or his own step. A change of size or hand here shows on all four.
 */
const reads = { icon: 'open-book', at: 'handRight', size: 90, hidden } as const;
/**
 * Despite the name this is a nod, the pose of somebody reading. It replaces the dance at step 15,
 * the phone call at step 4 and the mask-wearer's idle pose at step 6.
 */
const still = { motion: 'nod', mood: 'neutral' } as const;
/** By the warden. */
const caught = { motion: 'still', mood: 'shocked' } as const;
/**
 * Passed whole as `acts` to all six diners on the win3 page. It sets `animation`, the act tied to
 * no step, so they eat without any move by the player.
 */
const eats = { animation: { motion: 'eat', mood: 'joy' } } as const;

/**
 * Numbers in slot and act keys are step ids from the scene below. Step 15 takes the headphones
 * away, brings out the hidden book and ends the dance, so giving that step another id means
 * changing before_15, after_15 and at_15 together.
 */
const dancer = person('girl', {
  wears: 'pyjamas',
  color: 'pink',
  mood: 'joy',
  slots: { after_15: reads, before_15: { look: 'headphones' } },
  acts: { animation: 'dance', at_15: still, at_lose: caught, at_win2: { motion: 'still', mood: 'shocked' } },
});
/**
 * Phone and book share the right hand, which is why they are a before_4 and after_4 pair: without
 * the pair both would sit in one hand at once.
 */
const caller = person('girl', {
  wears: 'pyjamas',
  color: 'yellow',
  hair: 'braid',
  mood: 'love',
  slots: { before_4: { icon: 'mobile-phone', at: 'handRight', size: 60 }, after_4: reads },
  acts: {
    animation: { motion: 'talk', mood: 'love' },
    at_4: still,
    at_lose: caught,
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Spread into the jumper, the reader and the sixth diner, so that three separate figures pass for
 * the same girl. Change her look here and nowhere else.
 */
const inBed = { wears: 'pyjamas', color: 'teal', hair: 'ponytail' } as const;
/**
 * The girl on the bed is two figures, since she changes pose, height and scale at step 5: jumping
 * at y -150 and scale 0.52, then sitting at y -180 and scale 0.56. Only this one has an at_lose
 * act, for it is the one on view when step 5 was left out.
 */
const jumper = person('girl', {
  ...inBed,
  mood: 'joy',
  acts: { animation: { motion: 'jump', mood: 'joy' }, at_lose: caught },
});
/**
 * Her book is not marked hidden and its slot names no step, because the room hides and shows the
 * whole figure as after_5.
 */
const reader = person('girl', {
  ...inBed,
  slots: { shu: { icon: 'open-book', at: 'handRight', size: 90 } },
  acts: { animation: { motion: 'still', pose: 'sit', mood: 'sleepy' } },
});
/**
 * The sheet mask sits in a slot without a step number, so it stays on her face when the book comes
 * at step 6. She is mainSk, and her at_win2 act makes her talk while the win2 line is hers.
 */
const masked = person('woman', {
  wears: 'pyjamas',
  color: 'green',
  hair: 'bun',
  mood: 'neutral',
  slots: { mo: { icon: 'draw:sheetMask', at: 'face', size: 130 }, after_6: reads },
  acts: { at_6: still, at_win2: { motion: 'talk', mood: 'worried' }, at_lose: { motion: 'coverEyes', mood: 'cry' } },
});
/**
 * His steps run 11, 13, 12 and not in order of number: the book replaces the takeout box, then the
 * stick goes into the left hand, and last the graduate hat replaces the helmet. The stick has no
 * before_ partner, as that hand starts empty.
 */
const courier = person('worker', {
  color: 'orange',
  mood: 'scared',
  slots: {
    before_12: { look: 'builderHat' },
    after_12: { look: 'graduateHat', hidden },
    before_11: { icon: 'takeout-box', at: 'handRight', size: 80 },
    after_11: reads,
    after_13: { icon: 'draw:stick', at: 'handLeft', size: 130, turn: 90, hidden },
  },
  acts: {
    at_11: { motion: 'still', mood: 'worried' },
    at_13: { motion: 'point', mood: 'happy' },
    at_12: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
/**
 * Placed as the hidden guest, he needs an act for coming in and one for each outcome. The old man
 * at the hotpot on the win3 page is another person object, without the flashlight, so a change
 * here doesn't reach him.
 */
const warden = person('oldMan', {
  mood: 'angry',
  slots: { deng: { icon: 'flashlight', at: 'handLeft', size: 90 } },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'handsOnHips', mood: 'angry' },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});

/**
 * The tray holds 14 books for 15 steps because step 13 takes the stick instead. That stick lies
 * behind step 9, so the courier's chain needs 9 and 11, then 13, then 12, all on one shared area.
 * Neighbouring areas must stay apart: the dancer's is 110 wide round x -310 and ends at -255, the
 * caller's begins at -245. The start line belongs to talk2 while the guest is still hidden, hence
 * its second speaker before_open. Lines win3 and win4 are spoken by chi4, who is placed only on
 * the win3 page.
 */
export default doorScene({
  id: 28826,
  name: '房间不能见人',
  title: '用书遮好宿舍再开门',
  levelType: '动脑',
  view: { at: [-20, -120], width: 750 },
  bubbles: {
    talk1: { at: [100, -30], who: 'mainSk' },
    talk2: { at: [225, 35], who: ['before_open', 'guest'], tail: 'right' },
    talk3: { at: [-310, -110], who: 'wuSk' },
    talk4: { at: [-190, -110], who: 'dianSk' },
    talk5: { at: [-60, -30], who: 'waimai' },
    talk6: { at: [-230, 110], who: 'after_5' },
    talk7: { at: [260, 45], who: 'chi4', tail: 'right' },
  },
  lines: {
    start: ['talk2', '查房，只查没在学习的'],
    no_11: ['talk5', '我就是送毛肚的，先给我本书'],
    no_12: ['talk5', '还不行，哪有老师戴头盔的'],
    no_13: ['talk5', '光有书不像老师，得有根教鞭'],
    not_14: ['talk1', '先别开，还有违规的没学习'],
    win: ['talk2', '十一点了还学习，书全部没收'],
    win2: ['talk1', '那火锅呢'],
    win3: ['talk7', '火锅吃完再睡，谁也不许看书'],
    win4: ['talk7', '教授，再来份毛肚'],
    nearly: ['talk2', '满屋子都是书，还是没藏住'],
    lose: ['talk2', '十一点了，你们学的哪门子习'],
  },
  tray: { what: 'icon:closed-book', count: 14, size: 92 },
  room: {
    dorm: picture(backdrop('room', 'night')),
    men: door(),
    jia: picture('wallShelf', { at: [-220, 185], size: 280 }),
    chuang: picture('bed', { stands: [-225, -240], size: 290 }),
    before_5: figure(jumper, { at: [-230, -150], scale: 0.52 }),
    after_5: figure(reader, { at: [-230, -180], scale: 0.56, hidden }),
  },
  pages: {
    win3: {
      ye: picture(backdrop('room', 'night')),
      chi1: figure(person('girl', { wears: 'pyjamas', color: 'pink', acts: eats }), { at: [-310, -400], scale: 0.72 }),
      chi5: figure(person('girl', { wears: 'pyjamas', color: 'yellow', hair: 'braid', acts: eats }), {
        at: [-205, -390],
        scale: 0.72,
      }),
      chi2: figure(person('woman', { wears: 'pyjamas', color: 'green', hair: 'bun', acts: eats }), {
        at: [-95, -390],
        scale: 0.72,
      }),
      chi3: figure(person('worker', { color: 'orange', slots: { mao: { look: 'graduateHat' } }, acts: eats }), {
        at: [35, -390],
        scale: 0.74,
      }),
      chi6: figure(person('girl', { ...inBed, acts: eats }), { at: [145, -390], scale: 0.72 }),
      chi4: figure(person('oldMan', { acts: eats }), { at: [270, -400], scale: 0.78 }),
      zhuo: picture('table', { stands: [-20, -590], size: 520 }),
      guo: picture('hotpot', { at: [-20, -300], size: 150 }),
    },
  },
  scene: {
    wuSk: figure(dancer, { at: [-310, -420], scale: 0.66 }),
    dianSk: figure(caller, { at: [-190, -425], scale: 0.66 }),
    waimai: figure(courier, { at: [-60, -425], scale: 0.66 }),
    mainSk: figure(masked, { at: [105, -430], scale: 0.66 }),
    guest: figure(warden, { at: [235, -430], scale: 0.85, hidden }),
  },
  goes: { 14: { mainSk: [60, -430], talk1: [60, -30] } },
  steps: [
    {
      id: 1,
      tips: '拖动书到火锅',
      says: '化学实验，牛油溶于牛肉',
      on: [20, -460],
      size: 100,
      was: 'hotpot',
      now: 'icon:alembic',
    },
    {
      id: 2,
      tips: '拖动书到吉他',
      says: '尺子，上一份工作是吉他',
      at: [0, 290],
      size: 120,
      was: 'icon:guitar',
      now: 'icon:triangular-ruler',
    },
    {
      id: 3,
      tips: '拖动书到蛋糕',
      says: '数蜡烛，也算数学',
      on: [-250, -460],
      size: 84,
      was: 'icon:birthday-cake',
      now: 'icon:abacus',
    },
    {
      id: 4,
      tips: '拖动书给打电话的女孩',
      says: ['talk4', '英语听力，宝贝就是baby'],
      area: [110, 200, { at: [-190, -290] }],
    },
    {
      id: 5,
      tips: '拖动书给床上的女孩',
      says: ['talk6', '蹦床也算课，我先预习'],
      area: [150, 190, { at: [-230, -60] }],
    },
    {
      id: 6,
      tips: '拖动书给敷面膜的女孩',
      says: '我在美术馆，当石膏像',
      area: [120, 350, { at: [105, -250] }],
    },
    {
      id: 7,
      tips: '拖动书到吹风机',
      says: '研究风从哪来',
      on: [-290, 200],
      size: 84,
      was: 'hairDryer',
      now: 'icon:wind-chime',
    },
    {
      id: 8,
      tips: '拖动书到薯片',
      says: '地理作业，薯片产自超市',
      on: [-160, 200],
      size: 84,
      was: 'snackBag',
      now: 'icon:globe-showing-asia-australia',
    },
    {
      id: 9,
      tips: '拖动书到自拍杆',
      says: '自拍杆一抽，就是教鞭',
      at: [185, -405],
      size: 120,
      was: 'selfieStick',
    },
    {
      id: 10,
      tips: '拖动书到明星海报',
      says: '校长年轻时候',
      at: [130, 270],
      size: 120,
      was: drawProp('poster'),
      now: 'icon:teacher',
    },
    {
      id: 11,
      tips: '拖动书给送外卖的',
      says: ['talk5', '我送个毛肚，还得装老师'],
      area: [130, 350, { at: [-60, -250] }],
    },
    {
      id: 13,
      tips: '拖动教鞭给送外卖的',
      says: ['talk5', '同学们，别看头盔，看书'],
      area: [130, 350, { at: [-60, -250] }],
      takes: 'jiaobian',
      after: 11,
    },
    {
      id: 12,
      tips: '再拖动一本书给送外卖的',
      says: ['talk5', '书往头上一扣，就是博士帽'],
      area: [130, 350, { at: [-60, -250] }],
      after: 13,
    },
    {
      id: 15,
      tips: '拖动书给跳舞的女孩',
      says: ['talk3', '体育课，理论部分'],
      area: [110, 200, { at: [-310, -290] }],
    },
    { id: 14, tips: '最后拖动书到门', area: DOOR },
  ],
  things: { jiaobian: { what: 'stick', at: [185, -405], size: 120, behind: 9 } },
});
