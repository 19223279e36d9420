// He cooks for the first time, for her, with a video. All that is left in the pan is black, and has the shape of a heart.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const cook = person('man', {
  wears: 'casual',
  color: 'sky',
  mood: 'worried',
  slots: { apron: { wear: 'apron', color: 'yellow' }, phone: { icon: 'mobile-phone', at: 'handLeft', size: 90 } },
  acts: {
    animation: { motion: 'lookAround', mood: 'worried' },
    while: { motion: 'shake', mood: 'shocked' },
    at_win: { motion: 'give', mood: 'shy' },
    at_lose: { motion: 'run', mood: 'scared' },
    at_win3: { motion: 'happy', mood: 'love' },
  },
});
const girl = person('woman', {
  color: 'pink',
  mood: 'hungry',
  slots: { food: { icon: 'takeout-box', at: 'handLeft', size: 110, hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'hungry' },
    at_win2: { motion: 'laugh', mood: 'joy' },
    at_win3: { motion: 'hug', mood: 'love', shows: ['food'] },
  },
});

export default propBoxScene({
  id: 31806,
  name: '爱心晚餐要糊了',
  title: '帮他做完爱心晚餐',
  loses: { at: 10, back: 'mistake' },
  levelType: '暖心',
  counts: true,
  view: {
    at: [0, 20],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen')),
      cook: figure(cook, { at: [-225, -325], scale: 0.95 }),
      girl: figure(girl, { at: [240, -325], scale: 0.92 }),
      pan: picture('pan', { at: [10, -100], size: 210 }),
      fire: picture('fire', { at: [0, 10], size: 190 }),
    },
  },
  bubbles: { talk1: { at: [-220, 195], voice: 'man' }, talk2: { at: [235, 185], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['talk1', '今天我下厨，视频我看了八遍'],
    start2: ['talk2', '那我买八份外卖备着'],
    lose: ['talk1', '厨房要没了，快跑'],
    not_2: ['talk1', '没开火，放油是泡脚吗'],
    not_3: ['talk1', '先倒油，不然粘锅'],
    not_4: ['talk1', '锅里还没东西，盐放给谁'],
    not_5: ['talk1', '先调味，一会儿就没空了'],
    not_6: ['talk1', '还没着火呢，盖它干嘛'],
    not_7: ['talk1', '火还在锅里跳舞呢'],
    not_8: ['talk1', '烟这么大，盘子都找不着'],
    not_9: ['talk1', '先装盘，再摆花'],
    not_10: ['talk1', '还没摆好，别关灯'],
    win: ['talk1', '全糊了，就这块是心形的'],
    win2: ['talk2', '嘎嘣脆，像在吃锅'],
    win3: ['talk2', '我带了外卖，你的心我收下'],
  },
  vain: { area_girl: ['talk2', '我只管吃，不管做'], else: ['talk1', '视频里没这一步'] },
  steps: [
    { id: 1, tips: '点击灶台开火', says: ['talk1', '火开了，手还在，很好'] },
    { id: 2, tips: '拖动油到锅里', says: ['talk1', '少许，我倒了半瓶'] },
    { id: 3, tips: '拖动鸡蛋到锅里', says: ['talk1', '壳也进去了，补钙'] },
    { id: 4, tips: '拖动盐到锅里', says: ['talk1', '一勺，两勺，咦，刚才那是糖'] },
    { id: 5, tips: '拖动酱油到锅里', says: ['talk1', '黑了，它怎么着了'] },
    { id: 6, tips: '拖动锅盖到锅里', says: ['talk1', '盖上了，看不见就是没着'] },
    { id: 7, tips: '点击抽油烟机', says: ['talk1', '烟走了，我眉毛也少了点'] },
    { id: 8, tips: '拖动盘子到锅边', says: ['talk1', '倒不出来，我敲敲，当当当'] },
    { id: 9, tips: '拖动玫瑰到盘子', says: ['talk1', '花一摆，贵了八十块'] },
    { id: 10, tips: '点击开关关灯', says: ['talk1', '烛光晚餐，黑的看不出来'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动水到锅里', says: ['talk1', '轰的一声，它更高兴了'] },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    after_10: picture(backdrop('kitchen', 'night'), { hidden }),
    hood: touched('vent', { at: [20, 140], size: 120 }),
    clickBox_10: touched('lightSwitch', { at: [140, 160], size: 74 }),
    cookSk: figure(cook, { at: [-225, -325], scale: 0.95 }),
    girlSk: figure(girl, { at: [240, -325], scale: 0.92 }),
    area_girl: area([170, 400], { at: [245, -130] }),
    table: picture('table', { stands: [10, -345], size: [270, 150] }),
    stove: picture('stove', { stands: [10, -200], size: 170 }),
    clickBox_1: touched([210, 110], { at: [10, -180] }),
    after_1: picture('fire', { at: [10, -150], size: 60, hidden }),
    pan: picture('pan', { at: [10, -115], size: 180 }),
    after_3: picture('icon:cooking', { at: [-15, -125], size: 90, hidden }),
    after_5: picture('fire', { at: [10, -60], size: 130, hidden }),
    after_6: picture('lid', { at: [10, -95], size: 160, hidden }),
    smoke: picture('smoke', { at: [10, 20], size: 150, hidden }),
    after_8: picture('plate', { at: [10, -75], size: 130, hidden }),
    after_win: picture('icon:black-heart', { at: [10, -65], size: 70, hidden }),
    after_9: picture('icon:rose', { at: [75, -50], size: 70, hidden }),
    area_role: area([270, 260], { at: [10, -130] }),
    list: onTwoShelves({
      propBox_4: ['icon:salt', '盐'],
      propBox_8: ['plate', '盘子'],
      propBox_2: ['oilBottle', '油'],
      propBox_11: ['waterBottle', '水'],
      propBox_6: ['lid', '锅盖'],
      propBox_3: ['icon:egg', '鸡蛋'],
      propBox_9: ['icon:rose', '玫瑰'],
      propBox_5: ['sauceBottle', '酱油'],
    }),
  },
});
