// A bear wants to sleep through the winter, and his neighbour keeps dropping in. When she stays away at last, it is spring.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onShelf, picture, seatIn } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

/**
 * Lets an entry say just `hidden` for what must not be seen at the start, such as the open
 * curtains or the snowflake.
 */
const hidden = true;
/**
 * The bear and both halves of the bed take their place from here. The halves stand 27 lower, at
 * -430 - 27 = -457, and share the scale of 1.25 with his seat, so moving or scaling one without
 * the others pulls him out of the bed.
 */
const BED = [-170, -430] as const;

/**
 * All three acts keep the pose 'bed', because he is set between the back and the front half of the
 * bed and another pose would no longer fit there. The line win2 is told by nobody, so he has no
 * act for it.
 */
const bear = animal('bear', {
  mood: 'sleepy',
  slots: { cap: { look: 'beanieHat' } },
  acts: {
    animation: { motion: 'still', pose: 'bed', mood: 'sleepy' },
    at_win: { motion: 'sleep', pose: 'bed', mood: 'asleep' },
    at_win3: { motion: 'still', pose: 'bed', mood: 'cry' },
  },
});
/**
 * Things in the rabbit's hand start hidden, and an act brings one out by naming its slot in
 * `shows`. A slot that no act names would stay unseen.
 */
const held = (icon: string) => ({ icon, at: 'handRight', size: 110, hidden }) as const;
/**
 * The number in while_N is the id of the step she reacts to: step 5 plays while_5, which shows the
 * cabbage. The names in `shows` must match the slot keys, not the icons. All eight things share
 * the right hand, so an act shows one at most. There is no while_10 because no step has that id.
 */
const rabbit = animal('rabbit', {
  mood: 'happy',
  slots: {
    scarf: { look: 'scarf', color: 'red' },
    carrot: held('carrot'),
    flower: held('tulip'),
    mirror: held('draw:mirror'),
    cabbage: held('leafy-green'),
    basket: held('basket'),
    phone: held('mobile-phone'),
    honey: held('honey-pot'),
    wine: held('wine-glass'),
  },
  acts: {
    walk: { motion: 'hop', mood: 'happy' },
    while_1: { motion: 'happy', mood: 'love', shows: ['carrot'] },
    while_2: { motion: 'lookAround', mood: 'shocked', shows: ['mirror'] },
    while_3: { motion: 'shake', mood: 'shy', shows: ['flower'] },
    while_4: { motion: 'phone', mood: 'happy', shows: ['phone'] },
    while_5: { motion: 'happy', mood: 'joy', shows: ['cabbage'] },
    while_6: { motion: 'shake', mood: 'disgusted', shows: ['honey'] },
    while_7: { motion: 'nod', mood: 'happy', shows: ['basket'] },
    while_8: { motion: 'scared', mood: 'scared' },
    while_9: { motion: 'coverEars', mood: 'scared' },
    while_11: { motion: 'jump', mood: 'joy' },
    while_12: { motion: 'drink', mood: 'dizzy', shows: ['wine'] },
    at_lose: { motion: 'dance', mood: 'dizzy' },
    at_win3: { motion: 'wave', mood: 'joy' },
  },
});

/**
 * The ids tie the parts together: step 5 takes propBox_5 from the shelf, plays while_5 on the
 * rabbit and has back_5 for her return. Ids 1 to 9 and 11 make the ten visits of the title; 12 is
 * the trap with the wine and has no back line. Steps done by touch need a box with the same id,
 * such as clickBox_8 over the candle. Both curtain pictures and slideBox_11 share the window's
 * centre, so move them together.
 */
export default propBoxScene({
  id: 29830,
  name: '兔子又来串门',
  title: '把兔子哄走十次',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -120], width: 720 },
  bubbles: {
    talk1: { at: [190, 95], tail: 'right', voice: 'girl' },
    talk2: { at: [-210, -50], voice: 'man' },
  },
  lines: {
    start: ['talk2', '冬眠了，春天前谁也别叫我'],
    start2: ['talk1', '熊，在家吗，我来坐坐'],
    lose: ['talk1', '喝高兴了，给你唱到开春'],
    back_1: ['talk1', '筐拿来了，胡萝卜呢'],
    back_2: ['talk1', '睡醒了，眼睛还是红的'],
    back_3: ['talk1', '裙子都脏，我就这么来了'],
    back_4: ['talk1', '吃完了，咱接着聊'],
    back_5: ['talk1', '弟弟们怕你，就我来了'],
    back_6: ['talk1', '洗好了，你闻闻香不香'],
    back_7: ['talk1', '买了八十斤萝卜，你付钱'],
    back_8: ['talk1', '哦，你就是熊，那不怕了'],
    back_9: ['talk1', '呼噜停了，我就又来了'],
    back_11: ['talk1', '雪人堆好了，它不爱说话'],
    win: ['talk2', '这回真走了，晚安'],
    win2: ['', '第二天，花开了'],
    win3: ['talk1', '熊，起床啦，春天到了'],
  },
  vain: {
    area_bear: ['talk2', '别给我，给她，让她走'],
    else: ['talk1', '这个给我呀'],
  },
  steps: [
    { id: 1, tips: '拖动胡萝卜给兔子', says: ['talk1', '就一根呀，我回家拿个筐'] },
    { id: 2, tips: '拖动镜子给兔子', says: ['talk1', '眼睛怎么红了，我回去补觉'] },
    { id: 3, tips: '拖动花给兔子', says: ['talk1', '送我花呀，我去换条裙子'] },
    { id: 4, tips: '点击兔子的手机', says: ['talk1', '我妈喊吃饭，先走一步'] },
    { id: 5, tips: '拖动白菜给兔子', says: ['talk1', '白菜！我叫八个弟弟来搬'] },
    { id: 6, tips: '拖动蜂蜜给兔子', says: ['talk1', '毛粘一块了，我回去洗洗'] },
    { id: 7, tips: '拖动篮子给兔子', says: ['talk1', '让我帮你买菜？行'] },
    { id: 8, tips: '点击蜡烛吹灭它', says: ['talk1', '这么黑，万一有熊呢'] },
    { id: 9, tips: '长按熊，让它打呼噜', says: ['talk1', '打雷了，我得回去收衣服'] },
    { id: 11, tips: '左滑窗帘', says: ['talk1', '下雪了，我去堆个雪人'] },
    { id: 12, trap: true, errorTips: '您已游戏失败，不能拖动酒给兔子', says: ['talk1', '好酒，我嗓子开了'] },
  ],
  game: {
    cave: picture(backdrop('cave')),
    window: picture(drawProp('window', { night: 1 }), { at: [-40, 250], size: 190 }),
    before_11: picture(drawProp('curtains', { color: 'red' }), { at: [-40, 250], size: [230, 220] }),
    after_11: picture(drawProp('curtains', { color: 'red', open: 1 }), { at: [-40, 250], size: [230, 220], hidden }),
    snow: picture('icon:snowflake', { at: [-40, 250], size: 80, hidden }),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 27], scale: 1.25 }),
    bearSk: figure(bear, seatIn('bed', BED, person('boy', { pose: 'bed' }), 1.25)),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 27], scale: 1.25 }),
    area_bear: area([280, 240], { at: [-190, -290] }),
    before_8: picture('icon:candle', { at: [-310, 60], size: 110 }),
    while_8: picture('icon:dashing-away', { at: [-240, 70], size: 80, hidden }),
    while_9: picture('icon:zzz', { at: [-220, -40], size: 110, hidden }),
    mainRole: figure(rabbit, { at: [190, -440], scale: 1.1 }),
    area_role: area([230, 420], { at: [190, -250] }),
    longBox_9: touched([250, 210], { at: [-190, -270] }),
    clickBox_8: touched([110, 130], { at: [-310, 60] }),
    slideBox_11: touched([230, 220], { at: [-40, 250] }),
    clickBox_4: touched('phone', { at: [285, -290], size: 66, angle: 12 }),
    list: onShelf({
      propBox_1: ['carrot', '胡萝卜'],
      propBox_2: ['mirror', '镜子'],
      propBox_3: ['icon:tulip', '花'],
      propBox_5: ['icon:leafy-green', '白菜'],
      propBox_6: ['icon:honey-pot', '蜂蜜'],
      propBox_7: ['icon:basket', '篮子'],
      propBox_12: ['icon:wine-glass', '酒'],
    }),
  },
});
