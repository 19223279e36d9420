// A boy has fifty yuan and needs seventeen of them for his mother's present. Every pleasure costs three. The present costs seventeen and a half.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture, words } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;
const boy = person('schoolboy', {
  mood: 'happy',
  slots: {
    bag: { icon: 'backpack', at: 'chest', size: 90 },
    money: held('draw:banknotes'),
    flower: held('bouquet', 130),
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'hungry' },
    while: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'give', mood: 'happy', shows: ['money'] },
    at_win2: { motion: 'still', mood: 'worried' },
    at_win3: { motion: 'hug', mood: 'love', shows: ['flower'] },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const seller = person('oldWoman', {
  wears: 'apron',
  color: 'green',
  mood: 'happy',
  acts: {
    while: { motion: 'nod', mood: 'joy' },
    at_win2: { motion: 'shake', mood: 'neutral' },
    at_win3: { motion: 'wave', mood: 'happy' },
  },
});

export default propBoxScene({
  id: 29640,
  name: '一分都不能错',
  title: '五十块花到刚好剩十七',
  loses: { at: 1, back: 'mistake' },
  levelType: '暖心',
  counts: true,
  view: { at: [0, -30], width: 740 },
  bubbles: { talk1: { at: [-190, 140], voice: 'boy' }, talk2: { at: [220, 205], tail: 'right', voice: 'oldWoman' } },
  lines: {
    start: ['talk1', '花要十七块，剩下的都能花掉'],
    start2: ['talk2', '小摊上的，样样三块'],
    lose: ['talk1', '全没了，妈，生日快乐'],
    win: ['talk1', '刚好十七，奶奶，我要那束花'],
    win2: ['talk2', '十七块五，差五毛呀'],
    win3: ['talk2', '给妈妈的吧，拿走，算我一份'],
  },
  vain: { area_seller: ['talk2', '我卖的，你自己吃'], else: ['talk1', '这个买给我的'] },
  steps: [
    { id: 1, tips: '拖动糖葫芦给男孩', says: ['talk1', '三块，酸得眼睛都闭上了'] },
    { id: 2, tips: '拖动烤肠给男孩', says: ['talk1', '三块，它自己爆了个花'] },
    { id: 3, tips: '拖动棉花糖给男孩', says: ['talk1', '三块，一半是空气'] },
    { id: 4, tips: '拖动气球给男孩', says: ['talk1', '三块，里面全是空气'] },
    { id: 5, tips: '拖动风筝给男孩', says: ['talk1', '三块，跑起来才飞，亏了腿'] },
    { id: 6, tips: '拖动豆浆给男孩', says: ['talk1', '三块，热的，捂捂手'] },
    { id: 7, tips: '拖动陀螺给男孩', says: ['talk1', '三块，它晕我不晕'] },
    { id: 8, tips: '拖动包子给男孩', says: ['talk1', '三块两个，给楼下小狗一个'] },
    { id: 9, tips: '拖动贴纸给男孩', says: ['talk1', '三块，贴作业本上装满分'] },
    { id: 10, tips: '拖动橡皮给男孩', says: ['talk1', '三块，总算买了个正经的'] },
    { id: 11, tips: '拖动小鸭子给男孩', says: ['talk1', '三块，一捏它就笑我'] },
    { id: 12, trap: true, errorTips: '您已游戏失败，不能让男孩抓娃娃', says: ['talk1', '就差一点，再来一次，再来'] },
    { id: 13, trap: true, errorTips: '您已游戏失败，不能让男孩买刮刮乐', says: ['talk1', '谢谢，谢谢，还是谢谢'] },
  ],
  game: {
    street: picture(backdrop('street')),
    stall: picture('stall', { stands: [215, -335], size: 330 }),
    sellerSk: figure(seller, { at: [220, -325], scale: 0.88 }),
    before_win3: picture('icon:bouquet', { at: [110, -130], size: 110 }),
    tag: words('17', { letters: 40, color: '#d8323f' }, { at: [110, -215] }),
    area_seller: area([230, 430], { at: [230, -110] }),
    purse: picture(drawProp('banknotes', {}), { at: [-60, 285], size: 90 }),
    lblValue: words('50', { letters: 64, color: '#2f8a4a' }, { at: [50, 285] }),
    mainRole: figure(boy, { at: [-190, -325], scale: 1.05 }),
    area_role: area([230, 400], { at: [-190, -130] }),
    list: onTwoShelves({
      propBox_1: ['tanghulu', '糖葫芦'],
      propBox_12: ['icon:joystick', '抓娃娃'],
      propBox_2: ['sausage', '烤肠'],
      propBox_3: ['cottonCandy', '棉花糖'],
      propBox_4: ['icon:balloon', '气球'],
      propBox_5: ['icon:kite', '风筝'],
      propBox_6: ['icon:cup-with-straw', '豆浆'],
      propBox_7: ['icon:yo-yo', '陀螺'],
      propBox_8: ['steamedBun', '包子'],
      propBox_13: ['icon:ticket', '刮刮乐'],
      propBox_9: ['icon:glowing-star', '贴纸'],
      propBox_10: ['icon:pink-heart', '橡皮'],
      propBox_11: ['icon:baby-chick', '小鸭子'],
    }),
  },
});
