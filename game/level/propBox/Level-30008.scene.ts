// A girl comes home soaked, and has to be dry in time for a date. It's the day on which everybody throws water at everybody.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;

const girl = person('woman', {
  wears: 'trenchCoat',
  color: 'yellow',
  hair: 'tangled',
  mood: 'worried',
  slots: {
    drops: { look: 'tears' },
    towel: held('draw:towel', 130),
    comb: held('draw:comb', 80),
    socks: held('socks'),
    tea: held('teacup-without-handle'),
    warmer: { look: 'blanket', hidden },
    umbrella: held('umbrella', 170),
  },
  acts: {
    animation: { motion: 'shake', mood: 'worried' },
    while_1: { motion: 'wipe', mood: 'happy', shows: ['towel'] },
    while_2: { motion: 'shake', mood: 'worried', shows: ['comb'] },
    while_4: { motion: 'happy', mood: 'happy', shows: ['socks'] },
    while_5: { motion: 'drink', mood: 'joy', shows: ['tea'] },
    while_6: { motion: 'hug', mood: 'love', shows: ['warmer'] },
    at_win: { motion: 'dance', mood: 'joy', hides: ['drops'] },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
const friend = (color: 'red' | 'green') =>
  person('boy', {
    color,
    mood: 'joy',
    slots: { gun: { icon: 'water-pistol', at: 'handRight', size: 120 } },
    acts: { animation: { motion: 'attack', mood: 'joy' } },
  });

export default propBoxScene({
  id: 30008,
  name: '洗完澡快擦干',
  title: '帮淋湿的女孩变干',
  levelType: '动脑',
  counts: true,
  view: { at: [0, 35], width: 740 },
  bubbles: {
    talk1: { at: [-40, 190], voice: 'woman' },
    talk2: { at: [235, 150], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '淋成落汤鸡，一会儿还有约会'],
    start2: ['talk1', '快，把我弄干'],
    lose: ['talk1', '这下好，约会改天吧'],
    win: ['talk1', '干透了，出门'],
    win2: ['talk2', '姐姐，今天泼水节'],
    win3: ['talk1', '早说呀，我就不擦了'],
  },
  vain: {
    area_role: {
      propBox_10: ['talk1', '别舔了，越舔越湿'],
      propBox_8: ['talk1', '雨都停了，才想起打伞'],
      propBox_7: ['talk1', '这拖把比我还湿'],
      propBox_3: ['talk1', '湿的我已经穿着一身了'],
      else: ['talk1', '光看是看不干的'],
    },
    area_8: { propBox_3: ['talk1', '晾到明天？约会是今晚'] },
    else: ['talk1', '那儿是干的，湿的在我身上'],
  },
  steps: [
    { id: 1, tips: '拖动毛巾给女孩', says: ['talk1', '头发能拧出一碗汤'] },
    { id: 2, tips: '下滑抽屉，拖动梳子给女孩', says: ['talk1', '梳下来一片树叶，一条小鱼'] },
    { id: 3, tips: '拖动湿衣服到洗衣机', says: ['talk1', '甩三分钟，它比我先干'] },
    { id: 4, tips: '拖动袜子给女孩', says: ['talk1', '脚趾头泡得像核桃'] },
    { id: 5, tips: '拖动热茶给女孩', says: ['talk1', '从里往外烘，效果好'] },
    { id: 6, tips: '拖动被子给女孩', says: ['talk1', '裹成粽子，我都冒热气了'] },
    { id: 7, tips: '拖动拖把到水坑', says: ['talk1', '地也干了，差点养上鱼'] },
    { id: 8, tips: '拖动雨伞到墙上的钉子', says: ['talk1', '伞也晾晾，它最辛苦'] },
    { id: 9, tips: '左滑窗帘', says: ['talk1', '出太阳了？刚才你躲哪了'] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能拖动狗子到洗衣机', says: ['talk1', '快停下，它转晕了'] },
    {
      id: 11,
      trap: true,
      errorTips: '您已游戏失败，不能拖动吹风筒到女孩',
      says: ['talk1', '麻了一下，头发全站起来了'],
    },
    { id: 12, trap: true, errorTips: '您已游戏失败，不能拖动扫把给女孩', says: ['talk1', '现在是又湿又脏'] },
  ],
  game: {
    washroom: picture(backdrop('room')),
    window: picture('window', { at: [-200, 215], size: 190 }),
    after_9: picture('icon:sun', { at: [-200, 220], size: 100, hidden }),
    before_9: picture(drawProp('curtains', { color: 'teal' }), { at: [-200, 215], size: [230, 220] }),
    slideBox_9: touched([230, 220], { at: [-200, 215] }),
    area_8: area([170, 170], { at: [145, 200] }),
    hook: picture('nail', { at: [145, 250], size: 40 }),
    after_8: picture('icon:umbrella', { at: [145, 190], size: 130, hidden }),
    washer: picture('washingMachine', { stands: [270, -205], size: 170 }),
    area_3: area([190, 220], { at: [270, -105] }),
    before_7: picture('puddle', { at: [0, -318], size: 230 }),
    area_7: area([260, 110], { at: [0, -310] }),
    mainRole: figure(girl, { at: [-30, -312], scale: 0.95 }),
    area_role: area([230, 430], { at: [-30, -85] }),
    after_win2: figure(friend('red'), { at: [235, -330], scale: 0.95, hidden }),
    slideBox_drawer: touched('nightstand', { stands: [-285, -275], size: 140 }),
    propBox_2: carried('comb', { at: [-285, -100], size: 90, hidden }),
    list: onTwoShelves({
      propBox_4: ['icon:socks', '袜子'],
      propBox_11: ['hairDryer', '吹风筒'],
      propBox_1: ['towel', '毛巾'],
      propBox_7: ['mop', '拖把'],
      propBox_10: ['icon:dog-face', '狗子'],
      propBox_3: ['icon:t-shirt', '湿衣服'],
      propBox_8: ['icon:umbrella', '雨伞'],
      propBox_12: ['icon:broom', '扫把'],
      propBox_5: ['icon:teacup-without-handle', '热茶'],
      propBox_6: ['quilt', '被子'],
    }),
  },
});
