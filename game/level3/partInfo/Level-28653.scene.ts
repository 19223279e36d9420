// A woman hides from an intruder in her fridge, in winter. She pulls out its plug, and he puts it back: one has manners.

import { byItself, type Drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { carried, openable, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -640;
const HER = [-110, -440] as const;
const hidden = true;
const plug = shadowless('icon:electric-plug');

const GINGER_TEA = drawProp('cup', { over: 'steam' });
const beach = drawProp('photo', { show: 'beach-with-umbrella', people: ['#8a4b2c'] });
const held = (icon: string | Drawing, size: number) => ({ icon, at: 'handRight', size, hidden }) as const;

const girl = person('woman', {
  hair: 'short',
  mood: 'cold',
  skin: 'pale',
  color: 'teal',
  slots: {
    hat: { look: 'beanieHat', color: 'red' },
    scarf: { look: 'scarf', hidden },
    patch: { icon: 'draw:plasterPad', at: 'face', dy: -48, size: 64, hidden },
    sweat: { look: 'sweat', hidden },
    music: { look: 'headphones', hidden },
    while_2: held(GINGER_TEA, 100),
    while_6: held('hot-pepper', 90),
    while_7: held('draw:phone', 80),
    while_8: held(beach, 130),
    while_9: held(drawProp('tablet', { show: 'icon:fire' }), 130),
  },
  acts: {
    animation: { motion: 'shake', mood: 'cold' },
    while_1: { motion: 'idle', mood: 'happy' },
    while_2: { motion: 'drink', mood: 'joy' },
    while_3: { motion: 'idle', mood: 'happy', shows: ['scarf'] },
    while_4: { motion: 'idle', mood: 'love', shows: ['patch'], hides: ['hat'] },
    while_4_2: { motion: 'idle', mood: 'love', shows: ['patch', 'sweat'], hides: ['hat'] },
    while_5: { motion: 'nod', mood: 'joy', shows: ['music'] },
    while_6: { motion: 'eat', mood: 'dizzy' },
    while_7: { motion: 'holdUp', mood: 'smug' },
    while_8: { motion: 'holdUp', mood: 'love' },
    while_9: { motion: 'holdUp', mood: 'happy' },
    while_10: { motion: 'jump', mood: 'joy' },
    while_10_2: { motion: 'still', mood: 'worried' },
    while_11: { motion: 'shake', mood: 'shocked' },
    while_12: { motion: 'shake', mood: 'cry' },
    at_lose: { motion: 'run', mood: 'cry' },
    at_win2: { motion: 'wipe', mood: 'happy' },
  },
});
const intruder = person('thief', {
  acts: {
    animation: 'lookAround',
    at_lose: { motion: 'point', mood: 'joy' },
    at_win: 'walk',
  },
});
const inArm = { at: [0, -215], hidden } as const;
/** It hasn't dried yet. */
const drops = {
  drop1: picture('icon:droplet', { at: [-50, -30], size: 34 }),
  drop2: picture('icon:droplet', { at: [5, -42], size: 34 }),
  drop3: picture('icon:droplet', { at: [55, -26], size: 34 }),
};
export default partInfoScene({
  id: 28653,
  name: '冰箱里的女人',
  title: '帮女孩提高体温',
  levelType: '动脑',
  view: { at: [0, -90], width: 750 },
  bubbles: {
    talk1: { at: [-125, 10], who: 'mainSk', tail: 'right' },
    talk3: { at: [-125, 95], who: 'mainSk', tail: 'right' },
    talk2: { at: [275, 60], who: 'nanSk', tail: 'right' },
    talk4: { at: [-230, -255], who: 'lineNanSk' },
  },
  lines: {
    start: ['talk2', '姜茶都泡好了，喝的人呢'],
    start2: ['talk1', '冻死我了，得撑到他走'],
    lose: ['talk2', '原来躲在冰箱里呀'],
    win: ['talk2', '在外面吧，我去看看'],
    win2: ['talk1', '终于走了，冰箱里可真不能躲人'],
    phone: ['talk2', '手机还挂着游戏，都快烤熟了'],
  },
  vain: { before_7: { nanSk: 'phone' }, nanSk: { brought: ['talk1', '别惊动他，他正找我呢'] } },
  steps: [
    {
      id: 1,
      tips: '上滑冰箱的插头',
      says: ['talk1', '插头拔了，总算不冒冷气'],
      next: ['talk4', '做贼也有素质，冰箱不能断电'],
    },
    { id: 2, tips: '拖动热水杯给女孩', says: ['talk1', '姜茶下肚，脚趾头回来了'], next: ['talk1', '回来了八个'] },
    { id: 3, tips: '拖动围巾给女孩', says: ['talk1', '围巾一戴，旁边的奶酪也想要'], next: ['talk1', '就是有点扎脖子'] },
    {
      id: 4,
      tips: '上滑打开书包，|拖动暖宝宝给女孩',
      says: ['talk1', '暖宝宝贴脑门，想啥都热'],
      next: ['talk1', '头发出汗了'],
    },
    { id: 5, tips: '拖动耳机给女孩', says: ['talk1', '来首广场舞，血都跟着转'], next: ['talk1', '差点扭起来'] },
    {
      id: 6,
      tips: '拖动辣椒给女孩',
      says: ['talk1', '这辣椒，冰箱都要冒烟了'],
      next: ['talk1', '旁边的奶酪都拉丝了'],
    },
    {
      id: 7,
      tips: '上滑男人的口袋，|拖动手机给女孩',
      says: ['talk1', '他手机玩游戏，烫得像红薯'],
      next: ['talk1', '顺手帮他赢了一局'],
    },
    { id: 8, tips: '拖动海滩照片给女孩', says: ['talk1', '去年夏天，我还嫌热呢'], next: ['talk1', '当时的我真不懂事'] },
    { id: 9, tips: '拖动平板给女孩', says: ['talk1', '平板里放篝火，烤烤手'], next: ['talk1', '火卡住了，正在加载'] },
    {
      id: 10,
      tips: '上滑女孩的身子',
      says: ['talk3', '跳一跳，腿别冻住了'],
      next: ['talk1', '差点踩着西瓜，不敢跳了'],
    },
    { id: 11, says: ['talk1', '冰的，冰的，我受不了了'], errorTips: '您已游戏错误，不能拖动可乐给女孩' },
    { id: 12, says: ['talk1', '被子刚洗的，还没干，受不了了'], errorTips: '您已游戏错误，不能拖动被子给女孩' },
  ],
  game: {
    kitchen: picture(backdrop('kitchen', 'night')),
    /** Behind its open door, where he can't see her. */
    nanSk: figure(intruder, { at: [285, -400], scale: [-0.8, 0.8] }),
    fridge: picture(drawProp('fridge', { open: 1 }), { stands: [HER[0] + 20, HER[1] - 20], scale: 1.5 }),
    mainSk: figure(girl, { at: [HER[0] + 10, HER[1] + 12], scale: 0.9 }),
    while_11: picture('icon:cup-with-straw', { ...inArm, size: 95 }),
    while_12: picture('quilt', { ...inArm, size: 170 }, drops),
    mainNode: area([280, 440], { at: [HER[0], -230] }),
    line1: picture('socket', { at: [-315, -440], size: 84 }),
    while_1: picture(plug, { at: [-315, -270], angle: 180, size: 90, hidden }),
    lineNanSk: figure(person('thief', { pose: 'crouch', mood: 'angry' }), { at: [-245, -620], scale: 0.72, hidden }),
    after_lose: group({ mark: picture('exclamation', { at: [190, 20], size: 80 }) }, { hidden }),
  },
  boxes: {
    bodyBox: touched([240, 220], { at: [HER[0], -340] }),
    lineBox: touched(plug, { at: [-315, -380], angle: 180, size: 90 }),
    pocketBox: touched([110, 100], { at: [305, -215] }),
    phoneBox: carried('phone', { at: [310, -190], size: [60, 100], hidden }),
    ...openable('bag', 'icon:backpack', { stands: [310, -480], size: 110 }),
    warmPasteBox: carried('plasterPad', { at: [310, -350], size: 90, hidden }),
    mp3Box: carried(byItself({ look: 'headphones' }), { at: [190, -432], size: 95 }),
    ipadBox: carried('tablet', { stands: [70, -500], size: 110 }),
    cupBox: carried(GINGER_TEA, { stands: [-325, FLOOR], size: 100 }),
    clothBox: carried('icon:scarf', { stands: [-225, FLOOR], size: 95 }),
    foodBox: carried('icon:hot-pepper', { stands: [-120, FLOOR], size: 90 }),
    pictureBox: carried(beach, { stands: [-10, FLOOR], size: 105 }),
    colaBox: carried('icon:cup-with-straw', { stands: [100, FLOOR], size: 95 }),
    quiltBox: carried('quilt', { stands: [250, FLOOR], size: 160 }, drops),
  },
});
