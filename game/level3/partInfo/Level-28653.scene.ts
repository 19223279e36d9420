// She was promised an easy slope, and hides from the ski instructor as a snowman. The other snowmen have taken the same course.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -640;
const HER = [-110, -440] as const;
const hidden = true;

const girl = person('girl', {
  hair: 'short',
  mood: 'cold',
  skin: 'pale',
  slots: {
    hat: { look: 'beanieHat', color: 'red' },
    pink: { look: 'makeup', hidden },
    scarf: { look: 'scarf', hidden },
    patch: { icon: 'draw:plasterPad', at: 'face', dy: -70, size: 80, hidden },
    music: { look: 'headphones', hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'cold' },
    while_2: { motion: 'drink', mood: 'joy', shows: ['pink'] },
    while_3: { motion: 'idle', mood: 'happy', shows: ['scarf', 'pink'] },
    while_4: { motion: 'idle', mood: 'love', shows: ['patch', 'pink'] },
    while_5: { motion: 'nod', mood: 'joy', shows: ['music', 'pink'] },
    while_6: { motion: 'shout', mood: 'dizzy', shows: ['pink'] },
    while_7: { motion: 'idle', mood: 'smug', shows: ['pink'] },
    while_8: { motion: 'idle', mood: 'love', shows: ['pink'] },
    while_9: { motion: 'idle', mood: 'happy', shows: ['pink'] },
    while_10: { motion: 'jump', mood: 'joy', shows: ['pink'] },
    while_11: { motion: 'shake', mood: 'shocked' },
    while_12: { motion: 'idle', mood: 'love', shows: ['pink'] },
    at_win: { motion: 'lookAround', mood: 'happy' },
    at_win2: { motion: 'shake', mood: 'shocked' },
  },
});
const coach = person('athlete', {
  hair: 'short',
  slots: {
    jacket: { wear: 'hoodie', color: 'orange' },
    hat: { look: 'beanieHat', color: 'blue' },
    glasses: { look: 'sunglasses' },
    whistle: { icon: 'draw:whistle', at: 'neck', size: 60 },
  },
  acts: {
    animation: 'lookAround',
    at_1_2: 'argue',
    at_2: 'lookAround',
    at_lose: { motion: 'point', mood: 'joy' },
    at_win: 'wave',
  },
});
const cannon = moving(
  { fan: 'fan', snow: 'snow' },
  { animation: 'shake', while_1: { motion: 'still', hides: ['snow'] } },
);
const pupil = (who: 'man' | 'woman') =>
  person(who, {
    mood: 'cold',
    slots: { hat: { look: 'beanieHat', color: 'green' } },
    acts: { animation: 'lookAround' },
  });
const inArm = (what: Parameters<typeof picture>[0], size = 95) => picture(what, { at: [0, -215], size, hidden });
const falls = component('NodeAnimation', { size: 14, seconds: 3 });

export default partInfoScene({
  id: 28653,
  name: '帮女孩提高体温',
  title: '帮女孩提高体温',
  levelType: '动脑',
  bubbles: {
    talk1: { at: [-70, 70], voice: 'girl' },
    talk2: { at: [190, 130], tail: 'right', voice: 'man' },
    talk3: { at: [-260, 200], voice: 'man' },
  },
  lines: {
    start: ['talk2', '刚才那学员呢，该滑高级道了'],
    start2: ['talk1', '我就是个雪人，快冻成真的了'],
    lose: ['talk2', '原来在这儿，缆车等你呢'],
    win: ['talk2', '人都跑光了，今天提前下课'],
    win2: ['talk3', '教练走了没，我蹲两节课了'],
    win3: ['talk1', '那边的雪人，你也报了十节'],
    snowman: ['talk1', '别动它，人家站得比我像'],
    coach: ['talk2', '这雪人的鼻子怎么在抖'],
  },
  vain: { nanSk: 'coach', snowman1: 'snowman', snowman2: 'snowman' },
  steps: [
    {
      id: 1,
      tips: '上滑造雪机的插头',
      says: ['talk1', '插头拔了，天都晴了'],
      next: ['talk2', '再急也不能拔人家插头呀'],
    },
    { id: 2, tips: '拖动热水杯给女孩', says: ['talk1', '姜茶下肚，脚趾头回来了'], next: ['talk1', '回来了八个'] },
    { id: 3, tips: '拖动围巾给女孩', says: ['talk1', '雪人戴围巾，谁也不会怀疑'], next: ['talk1', '就是有点扎脖子'] },
    {
      id: 4,
      tips: '上滑打开书包，拖动暖宝宝给女孩',
      says: ['talk1', '暖宝宝贴脑门，想啥都热'],
      next: ['talk1', '头发出汗了'],
    },
    { id: 5, tips: '拖动耳机给女孩', says: ['talk1', '来首广场舞，血都跟着转'], next: ['talk1', '差点扭起来'] },
    { id: 6, tips: '拖动辣椒给女孩', says: ['talk1', '这辣椒，我能把雪山吹化'], next: ['talk1', '现在吃雪都是甜的'] },
    {
      id: 7,
      tips: '上滑教练的口袋，拖动手机给女孩',
      says: ['talk1', '他手机玩游戏，烫得像红薯'],
      next: ['talk1', '顺手帮他赢了一局'],
    },
    { id: 8, tips: '拖动海滩照片给女孩', says: ['talk1', '去年夏天，我还嫌热呢'], next: ['talk1', '当时的我真不懂事'] },
    { id: 9, tips: '拖动平板给女孩', says: ['talk1', '平板里放篝火，烤烤手'], next: ['talk1', '火卡住了，正在加载'] },
    {
      id: 10,
      tips: '上滑雪人的身子',
      says: ['talk1', '跳一跳，雪人也要锻炼'],
      next: ['talk1', '肚子上的扣子掉了一颗'],
    },
    { id: 11, says: ['talk1', '冰的，冰的，我受不了了'], errorTips: '您已游戏错误，不能拖动可乐给女孩' },
    { id: 12, says: ['talk1', '真暖和，咦，我的肚子呢'], errorTips: '您已游戏错误，不能拖动被子给女孩' },
  ],
  game: {
    sky: picture(backdrop('park')),
    snow: picture('snowField', { at: [0, -760], anchor: [0.5, 0] }),
    flakes: picture('snow', { at: [-120, 260], size: 420, has: [falls] }),
    pupil1: figure(pupil('man'), { at: [-265, -150], scale: 0.5 }),
    snowman1: picture('snowmanBody', { stands: [-265, -165], size: 230 }),
    before_win2: picture('snowmanHead', { stands: [-265, 12], size: 100 }),
    pupil2: figure(pupil('woman'), { at: [45, -95], scale: 0.42 }),
    snowman2: picture('snowmanBody', { stands: [45, -115], size: 196 }),
    before_win3: picture('snowmanHead', { stands: [45, 34], size: 86 }),
    nanSk: figure(coach, { at: [200, -330], scale: 0.8 }),
    mainSk: figure(girl, { at: [HER[0], HER[1] + 88], scale: 0.95 }),
    body: picture('snowmanBody', { stands: [HER[0], HER[1] - 25], size: 370 }),
    while_2: inArm('cup'),
    while_6: inArm('icon:hot-pepper'),
    while_7: inArm('phone'),
    while_8: inArm('icon:beach-with-umbrella', 120),
    while_9: inArm(drawProp('tablet', { show: 'icon:fire' }), 130),
    while_11: inArm('icon:cup-with-straw'),
    while_12: picture('puddle', { stands: [HER[0], HER[1] - 30], size: 300, hidden }),
    mainNode: area([280, 440], { at: [HER[0], -230] }),
    cannonSk: figure(cannon, { at: [-300, -400], scale: 0.5 }),
    loseNode: group({ mark: picture('exclamation', { at: [110, 90], size: 80 }) }, { hidden }),
  },
  boxes: {
    bodyBox: touched([240, 220], { at: [HER[0], -340] }),
    lineBox: touched('icon:electric-plug', { at: [-300, -450], size: 90 }),
    pocketBox: touched([100, 100], { at: [240, -130] }),
    phoneBox: carried('phone', { at: [260, -110], size: [60, 100], hidden }),
    bagBox: touched('icon:backpack', { stands: [310, -480], size: 110 }),
    warmPasteBox: carried('plasterPad', { at: [310, -350], size: 90, hidden }),
    mp3Box: carried('icon:headphone', { stands: [190, -480], size: 95 }),
    ipadBox: carried('tablet', { stands: [70, -500], size: 110 }),
    cupBox: carried('cup', { stands: [-325, FLOOR], size: 80 }),
    clothBox: carried('icon:scarf', { stands: [-225, FLOOR], size: 95 }),
    foodBox: carried('icon:hot-pepper', { stands: [-120, FLOOR], size: 90 }),
    pictureBox: carried('icon:beach-with-umbrella', { stands: [-10, FLOOR], size: 100 }),
    colaBox: carried('icon:cup-with-straw', { stands: [100, FLOOR], size: 95 }),
    quiltBox: carried('quilt', { stands: [250, FLOOR], size: 160 }),
  },
});
