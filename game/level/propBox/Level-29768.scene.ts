// Father and son bake a cake, and mother must not come down before it is done. She never does sleep in. Her birthday was last month.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, cover, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

/**
 * Lets an entry say just `hidden` for `hidden: true`. Whatever carries it starts out of sight,
 * such as the cake, the drawn curtain or the dark cover.
 */
const hidden = true;
/**
 * Makes a slot for something in her right hand, 110 in size unless told otherwise; the quilt asks
 * for 170. All four slots use the same hand, so they start hidden and each act shows just the one
 * it needs. `as const` keeps 'handRight' as a literal type instead of a plain string.
 */
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;

/**
 * The number in an act is the id of the step it belongs to. In step 7 the purse is dragged to her,
 * and while_7 makes her think, worried, with the wallet slot in her hand. A name in `shows` has to
 * be one of the slots above. There is no while_12, because step 12 is the trap and at_lose answers
 * it. at_win2 goes with the line win2, in which she says when her birthday was.
 */
const mother = person('mother', {
  wears: 'pyjamas',
  color: 'pink',
  mood: 'sleepy',
  slots: {
    mirror: held('draw:mirror'),
    wallet: held('purse'),
    quilt: held('draw:quilt', 170),
    slipper: held('draw:slippers'),
  },
  acts: {
    walk: 'walk',
    while_1: { motion: 'coverEars', mood: 'angry' },
    while_2: { motion: 'lookAround', mood: 'worried' },
    while_3: { motion: 'dance', mood: 'happy' },
    while_4: { motion: 'shake', mood: 'shocked', shows: ['slipper'] },
    while_5: { motion: 'scared', mood: 'scared' },
    while_6: { motion: 'scared', mood: 'shocked', shows: ['mirror'] },
    while_7: { motion: 'think', mood: 'worried', shows: ['wallet'] },
    while_8: { motion: 'point', mood: 'worried' },
    while_9: { motion: 'lookAround', mood: 'scared' },
    while_11: { motion: 'run', mood: 'angry' },
    while_13: { motion: 'hug', mood: 'love', shows: ['quilt'] },
    at_lose: { motion: 'stomp', mood: 'angry' },
    at_win2: { motion: 'shake', mood: 'shy' },
  },
});
/**
 * He has no act for a single step, only his idle shake and two for the ending, so he looks the
 * same whichever step is played. The flour and the whisk aren't hidden and are on him from the
 * start. at_win is joy and at_win2 shock, because her answer in win2 spoils the surprise.
 */
const father = person('father', {
  wears: 'chef',
  mood: 'worried',
  slots: { flour: { look: 'dirty' }, whisk: { icon: 'spoon', at: 'handRight', size: 90 } },
  acts: {
    animation: { motion: 'shake', mood: 'worried' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * His acts skip win2, which is between the parents. at_win3 has him eating, to fit his line there,
 * in which he claims the cake.
 */
const boy = person('boy', {
  mood: 'worried',
  acts: { at_win: { motion: 'jump', mood: 'joy' }, at_win3: { motion: 'eat', mood: 'joy' } },
});

/**
 * A step's id ties its parts together: step 4 is dragged as propBox_4, played as while_4, and
 * back_4 is what she says when she comes down again. Ids are names and not positions: 10 is not
 * used, and trap 12 stands last and has no back line. before_8 and after_8 are the open and the
 * drawn curtain at the same place and size, so that one can take the other's place, and slideBox_8
 * is a bare region around the same point. If the window moves, all three must move with it.
 */
export default propBoxScene({
  id: 29768,
  name: '阻止女人下楼',
  title: '阻止妈妈下楼',
  levelType: '动脑',
  counts: true,
  view: { at: [0, -100], width: 720 },
  bubbles: {
    talk1: { at: [205, 105], tail: 'right', voice: 'woman' },
    talk2: { at: [-195, -30], voice: 'boy' },
    talk3: { at: [-50, 105], voice: 'man' },
  },
  lines: {
    start: ['talk3', '蛋糕进烤箱了，别让你妈下来'],
    start2: ['talk1', '你俩起这么早，干啥呢'],
    lose: ['talk1', '谁没关水，这厨房是我家的吗'],
    back_1: ['talk1', '才七点，那我下来做早饭'],
    back_2: ['talk1', '打错了，他管我叫妈'],
    back_3: ['talk1', '做完操，更精神了'],
    back_4: ['talk1', '换了一双，还是反的'],
    back_5: ['talk1', '想了想，该它怕我'],
    back_6: ['talk1', '梳好了，反正没人看'],
    back_7: ['talk1', '少了二十，买啥了'],
    back_8: ['talk1', '没下雨呀，太阳挺大'],
    back_9: ['talk1', '手电没电，我摸着下来的'],
    back_11: ['talk1', '它睡我枕头上了，我睡哪'],
    back_13: ['talk1', '睡不着，闻见糊味了'],
    win: ['talk3', '好了好了，老婆生日快乐'],
    win2: ['talk1', '我生日是上个月'],
    win3: ['talk2', '那今天这个归我'],
  },
  vain: {
    area_dad: ['talk3', '我走不开，快去拦你妈'],
    else: ['talk2', '这个拦不住她，换一个'],
  },
  steps: [
    { id: 1, tips: '点击闹钟', says: ['talk1', '楼上闹钟又响，我去按掉'] },
    { id: 2, tips: '长按电话', says: ['talk1', '手机在楼上响，谁这么早'] },
    { id: 3, tips: '双击收音机', says: ['talk1', '广播体操！我上去做，地方大'] },
    { id: 4, tips: '拖动拖鞋给妈妈', says: ['talk1', '难怪硌脚，我上去换一双'] },
    { id: 5, tips: '拖动玩具老鼠给妈妈', says: ['talk1', '老鼠！我先回床上站着'] },
    { id: 6, tips: '拖动镜子给妈妈', says: ['talk1', '头发炸成这样，我去梳梳'] },
    { id: 7, tips: '拖动钱包给妈妈', says: ['talk1', '钱包咋在楼下，我上去数数'] },
    { id: 8, tips: '左滑拉上窗帘', says: ['talk1', '天阴了？楼上被子还晒着'] },
    { id: 9, tips: '点击开关关灯', says: ['talk1', '停电了，我上去拿手电'] },
    { id: 11, tips: '拖动小鱼干给妈妈', says: ['talk1', '猫叼着鱼上楼了，站住'] },
    { id: 13, tips: '拖动被子给妈妈', says: ['talk1', '今天星期天呀，那我再躺会儿'] },
    { id: 12, trap: true, errorTips: '您已游戏失败，不能点击水龙头', says: ['talk1', '水咋哗哗响，我下来看看'] },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    window: picture(drawProp('window', { open: 1 }), { at: [20, 255], size: 210 }),
    after_8: picture(drawProp('curtains', { color: 'orange' }), { at: [20, 255], size: [250, 230], hidden }),
    before_8: picture(drawProp('curtains', { color: 'orange', open: 1 }), { at: [20, 255], size: [250, 230] }),
    stairs: picture('stairs', { stands: [265, -330], size: 240 }),
    oven: picture('oven', { stands: [-225, -330], size: 170 }),
    smoke: picture('steam', { at: [-225, -90], size: 110, has: [component('NodeAnimation', { motion: 'float' })] }),
    shelf: picture('wallShelf', { at: [-225, 92], size: 250 }),
    shelf2: picture('wallShelf', { at: [85, 52], size: 130 }),
    clickBox_1: touched('icon:alarm-clock', { at: [-280, 150], size: 92 }),
    longBox_2: touched('icon:telephone', { at: [-170, 150], size: 92 }),
    doubleBox_3: touched('icon:radio', { at: [85, 110], size: 100 }),
    slideBox_8: touched([250, 220], { at: [20, 255] }),
    clickBox_9: touched('lightSwitch', { at: [185, 210], size: 74 }),
    clickBox_12: touched('faucet', { at: [-325, -50], size: 84 }),
    while_9: cover({ opacity: 120, hidden }),
    fatherSk: figure(father, { at: [-60, -470], scale: 0.98 }),
    boySk: figure(boy, { at: [-205, -480], scale: 0.85 }),
    area_dad: area([230, 420], { at: [-110, -280] }),
    mainRole: figure(mother, { at: [205, -470], scale: 0.98 }),
    area_role: area([230, 450], { at: [205, -260] }),
    cake: picture('icon:birthday-cake', { at: [-60, -250], size: 130, hidden }),
    after_win: picture('icon:birthday-cake', { at: [70, -330], size: 150, hidden }),
    propBox_4: carried('slippers', { stands: [-310, -640], size: 95 }),
    propBox_5: carried('icon:mouse', { stands: [-205, -640], size: 95 }),
    propBox_6: carried('mirror', { stands: [-105, -650], size: 70 }),
    propBox_7: carried('icon:purse', { stands: [0, -640], size: 95 }),
    propBox_11: carried('icon:fish', { stands: [110, -640], size: 95 }),
    propBox_13: carried('quilt', { stands: [255, -650], size: 140 }),
  },
});
