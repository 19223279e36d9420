// The ghosts of her grandparents make their rounds at night, and both the granddaughter and the burglar keep very still.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, photoOf, picture, seatIn } from '../../../workshop/kit/index.ts';
import { carried, claws, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * The girl and both halves of the bed are placed from this point. The halves stand 48 lower, at y
 * -478, while `seatIn` gets the point itself. In the scene the girl is listed between `bedBack`
 * and `bedFront`, so that the front half covers her; keep that order.
 */
const BED = [90, -430] as const;
/**
 * Goes to both halves of the bed and to `seatIn`, so that the girl still fits when the bed is
 * resized.
 */
const BED_SCALE = 1.45;
/**
 * The drips are placed on their own at [-290, -170], above the basin, and have to be moved along
 * with it.
 */
const BASIN = { stands: [-290, -300], size: 150 } as const;
/**
 * Shared by the dull, tinted `picture1` and the clear `picture2`, which is hidden at first. As
 * they lie exactly on each other, swapping them looks like wiping off the dust.
 */
const PHOTO = { at: [-265, 150], size: 190 } as const;
/**
 * Shared by the phone that can be tapped and `phone2`, the lit one with the red envelope, which
 * appears in its place when the player gives in to it.
 */
const PHONE = { stands: [330, -650], size: 70 } as const;
/**
 * Shared by the lamp that can be held and the switched-off one in `after_8`, which has to cover it
 * exactly. That group also holds a dark sheet of 1200 by 1800 and is listed last among the boxes,
 * so that the darkness falls on them too. The glow `light` has its own position.
 */
const LAMP = { stands: [250, -98], size: 130 } as const;
/**
 * The flame and steam of `aromaSk` are placed apart from the candle, at the same x of 338 and 84
 * above its foot: -98 + 84 = -14.
 */
const AROMA = { stands: [338, -98], size: 70 } as const;

/** Both when they were young. */
const couple = photoOf([person('man', { mood: 'happy', wears: 'suit' }), person('woman', { mood: 'joy' })]);

/**
 * The props are hidden slots that an act puts on by naming them in `shows`. Step 2 as an example:
 * in `while_2` she lies asleep with the milk carton, and in `while_2_2` she is awake again with a
 * white ring round her mouth, the milk moustache of that step's `next` line. The slot `after_1` is
 * the eye mask of step 1, and `at_9` and `at_10` are her acts for the phone and the water.
 */
const girl = person('girl', {
  wears: 'pyjamas',
  pose: 'desk',
  mood: 'worried',
  slots: {
    after_1: { look: 'eyeMask', hidden: true },
    niunai: { icon: 'draw:milkCarton', at: 'handRight', size: 80, hidden: true },
    ring: { look: 'moustache', color: 'white', hidden: true },
    shu: { icon: 'closed-book', at: 'face', size: 130, hidden: true },
    shui: { icon: 'draw:glassOfWater', at: 'handRight', size: 80, hidden: true },
    anmo: { icon: 'draw:massager', at: 'head', size: 100, dy: 60, hidden: true },
  },
  acts: {
    right: { motion: 'lieDown', mood: 'asleep' },
    while_2: { motion: 'lieDown', mood: 'asleep', shows: ['niunai'] },
    while_2_2: { motion: 'still', mood: 'worried', shows: ['ring'] },
    while_3: { motion: 'lieDown', mood: 'asleep', shows: ['shu'] },
    while_4: { motion: 'lieDown', mood: 'asleep', shows: ['anmo'] },
    next: { motion: 'idle', mood: 'worried' },
    at_9: { motion: 'still', mood: 'joy' },
    at_10: { motion: 'drink', mood: 'shocked', shows: ['shui'] },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'lieDown', mood: 'asleep' },
  },
});
/**
 * The two differ in role alone, so they nod, haunt and wave alike. Being ghosts, they are pale
 * here and are drawn at an opacity of 215 in the scene.
 */
const grandparent = (who: 'oldMan' | 'oldWoman') =>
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
 * The mask on his face is the slot `before_1`, the counterpart of the girl's `after_1`: step 1
 * takes it from him and gives it to her. That is why `blinderBox` has no picture, just a size of
 * 150 by 110 laid over his head. He crouches except in `at_win` and `leaves`, which set a standing
 * pose of their own.
 */
const thief = person('thief', {
  pose: 'crouch',
  mood: 'worried',
  slots: { before_1: { look: 'eyeMask' } },
  acts: {
    while_each: { motion: 'scared', mood: 'scared' },
    while_lose: { motion: 'coverEyes', mood: 'scared' },
    at_win: { motion: 'scared', mood: 'scared', pose: 'stand' },
    leaves: { motion: 'run', mood: 'scared', pose: 'stand' },
  },
});
/**
 * One description for both ghosts, so that they hover by the same amount and at the same pace.
 */
const floats = component('NodeAnimation', { size: 10, seconds: 3 });

/**
 * Steps are found by id, not by position: 1 is listed after 8, and its tip has two halves parted
 * by `|`, as the cloth must go up before the mask can be dragged. Steps 9 and 10 are the mistakes
 * and have `errorTips` in place of `tips`. `vain` is looked up by target and then by the thing
 * dropped, with `else` for the rest. An answer is either the name of a line or a bubble with its
 * text: `towel1Box` on the girl or on the photo gives `drip`. `closes` names the last line spoken.
 */
export default partInfoScene({
  id: 30036,
  name: '爷爷奶奶来查夜',
  title: '让孙女像睡着了一样',
  closes: 'flee',
  levelType: '动脑',
  sounds: { work_rub: { sound: 'scratch' } },
  view: { at: [0, 40], width: 750 },
  bubbles: {
    talk1: { at: [-20, -145], who: 'mainSk' },
    talk2: { at: [-85, 225], who: 'nanSk', voice: 'ghost' },
    talk3: { at: [105, 215], who: 'nainaiSk', tail: 'right', voice: 'ghost' },
    talk6: { at: [-250, -300], who: 'nvSk' },
  },
  lines: {
    start: ['talk2', '老婆，你看这些人都睡着了耶', 2.5],
    start2: ['talk3', '还没有呢，还有一个没睡的，我们就爱收拾那些没好好睡觉的孩子', 4.5],
    start3: ['talk1', '手机可别亮，一亮我就想看'],
    each: ['talk2', '老婆，你看，她真的睡着了', 2.5],
    photo: ['talk1', '擦亮了，爷爷奶奶年轻时真好看'],
    lose: ['talk3', '我就知道你还没睡', 1.5],
    win: ['talk1', '真困了，晚安', 1.5],
    win2: ['talk3', '乖孙女睡了，奶奶放心走了', 3.5],
    win3: ['talk2', '别踢被子，爷爷的手穿过去，盖不上', 4.5],
    win4: ['talk1', '爷爷奶奶', 1.5],
    flee: ['talk6', '这家闹鬼，我再也不来偷了', 2.5],
    drip: ['talk1', '滴答滴答，吵得我睡不着'],
    wet: ['talk1', '湿的别给我，擦擦那张照片'],
    swat: ['talk1', '别拍我，拍蚊子'],
    warm: ['talk1', '打火机别给我，点香薰蜡烛'],
  },
  vain: {
    nanSk: { waterBox: ['talk2', '睡前喝水，半夜得起来'], else: ['talk2', '爷爷不用睡，孙女得睡'] },
    nainaiSk: { waterBox: ['talk3', '睡前喝水，半夜得起来'], else: ['talk3', '别管奶奶，看孙女睡了没'] },
    mainNode: {
      towel1Box: 'drip',
      towel2Box: 'wet',
      swatterBox: 'swat',
      lighterBox: 'warm',
      else: ['talk1', '装睡好难呀，快帮帮我'],
    },
    picture1: { towel1Box: 'drip' },
    nvSk: ['talk6', '嘘，别出声，我也在装睡'],
  },
  steps: [
    { id: 2, tips: '拖动牛奶给孙女', says: ['talk1', '热牛奶下肚，眼皮沉了'], next: ['talk1', '嘴上还有圈奶胡子'] },
    {
      id: 3,
      tips: '拖动书给孙女',
      says: ['talk1', '数学书盖脸上，这次真困'],
      next: ['talk1', '第一题我就没看懂'],
    },
    { id: 4, tips: '拖动按摩器给孙女', says: ['talk1', '按按头，魂都按跑了'], next: ['talk1', '魂又回来了'] },
    { id: 5, tips: '拖动打火机到香薰蜡烛', says: ['talk1', '薰衣草味，闻着像周末'], next: ['talk1', '明天才周二'] },
    {
      id: 6,
      tips: '拖动电蚊拍到蚊子',
      says: ['talk1', '蚊子没了，不用打自己了'],
      next: ['talk1', '它临走还嗡了我一句'],
    },
    {
      id: 7,
      tips: '拖动毛巾到滴水的脸盆',
      says: ['talk1', '盆里不滴答了，清静'],
      next: ['talk1', '一清静，我又想说话'],
    },
    { id: 8, tips: '长按台灯', says: ['talk1', '灯一关，黑眼圈都看不见'], next: ['talk1', '好黑，我数数他们几个'] },
    {
      id: 1,
      tips: '上滑绿布，|拖动眼罩给孙女',
      says: ['talk1', '小偷的眼罩，还热乎着'],
      next: ['talk1', '他戴着眼罩怎么偷'],
    },
    { id: 9, says: ['talk1', '谁发的红包，我就看一眼'], errorTips: '您已游戏失败，不能点击手机' },
    { id: 10, says: ['talk1', '喝了一大杯，我想上厕所'], errorTips: '您已游戏失败，不能拖动水杯给孙女' },
  ],
  game: {
    bedroom: picture(backdrop('room', 'night')),
    window: picture(drawProp('window', { night: 1 }), { at: [285, 170], size: 220 }),
    nightstand: picture('nightstand', { stands: [285, -245], size: 190 }),
    light: picture(drawProp('glow'), { at: [250, -20], size: 260, opacity: 150 }),
    picture1: picture(couple, { ...PHOTO, tint: '#8d8577' }),
    picture2: picture(couple, { ...PHOTO, hidden: true }),
    nanSk: figure(grandparent('oldMan'), { at: [-85, -190], scale: 0.86, opacity: 215, has: [floats] }),
    nainaiSk: figure(grandparent('oldWoman'), { at: [105, -190], scale: 0.84, opacity: 215, has: [floats] }),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 48], scale: BED_SCALE }),
    mainSk: figure(girl, seatIn('bed', BED, girl, BED_SCALE)),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 48], scale: BED_SCALE }),
    mainNode: area([330, 260], { at: [10, -290] }),
    rail: picture('sheet', { at: [-300, -22], size: [130, 12], tint: '#b98a5a' }),
    washbasin1: picture('basin', BASIN),
    drips: picture('drops', { at: [-290, -170], size: 70 }),
    aromaSk: figure(
      moving(
        { flame: { what: 'fire', scale: 0.5, hidden: true }, smell: { what: 'steam', at: [0, -60], hidden: true } },
        { animation: 'still', animation2: { motion: 'beat', shows: ['flame', 'smell'] } },
      ),
      { at: [338, -14], scale: 0.6 },
    ),
    mosquitoSk: figure(moving({ mosquito: 'icon:mosquito' }, { animation: 'sway', animation2: 'fallOff' }), {
      at: [-140, -260],
      scale: 1,
    }),
    mosquitoNode: area([150, 150], { at: [-140, -210] }),
    phone2: picture(drawProp('phone', { on: 1, show: 'red-envelope' }), { ...PHONE, hidden: true }),
    loseNode: claws([-15, -360], 2.4),
    nvSk: figure(thief, { at: [-250, -640], scale: 0.62, hidden: true }),
  },
  boxes: {
    lampBox: touched('lamp', LAMP),
    aromaNode: touched('waxCandle', AROMA),
    clothBox: touched('dustSheet', { stands: [-250, -650], size: 250 }),
    blinderBox: carried(undefined, { at: [-250, -420], size: [150, 110], hidden: true }),
    milkBox: carried('milkCarton', { stands: [-90, -650], size: 90 }),
    bookBox: carried('icon:closed-book', { stands: [0, -650], size: 90 }),
    massageDeviceBox: carried('massager', { stands: [95, -650], size: 100 }),
    lighterBox: carried('lighter', { stands: [180, -650], size: 80 }),
    waterBox: carried('icon:glass-of-milk', { stands: [255, -650], size: 80, tint: '#8fd6ff' }),
    phoneBox: touched('phone', PHONE),
    swatterBox: carried('swatter', { at: [-90, -470], size: 120 }),
    towel1Box: carried('towel', { at: [-300, -70], size: 100 }),
    towel2Box: carried('towel', { at: [-290, -230], size: 100, tint: '#9cc8e8', hidden: true }),
    after_8: group(
      {
        off: picture(drawProp('lamp', { on: false }), { ...LAMP, tint: '#77719a' }),
        dark: picture('sheet', { size: [1200, 1800], tint: '#1c1426', opacity: 95 }),
      },
      { hidden: true },
    ),
  },
});
