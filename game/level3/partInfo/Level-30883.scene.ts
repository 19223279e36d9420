// A kitten is stuck on a loose shelf under a roof, and a woman gets up there on all that stands about. It comes down her way, and now she is up there.

import { rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const FLOOR = -655;
const hidden = true;

const house = drawing(
  () =>
    rect(0, 0, 540, 800, '#f3d3b0') +
    repeat(20, row => repeat(5, i => rect((row % 2) * 47 + i * 94 + 12, 30 + row * 39, 60, 6, '#e7bf97', 3))) +
    rect(0, 0, 560, 34, '#c9775b') +
    rect(0, 34, 560, 10, '#a85c46') +
    rect(0, 770, 540, 30, '#c9a283'),
  () => ({ x: 0, y: 0, width: 560, height: 800 }),
);
/** Behind the curtains. */
const indoors = drawing(
  () => rect(0, 0, 130, 150, '#8d7aa6'),
  () => ({ x: 0, y: 0, width: 130, height: 150 }),
);
const girl = person('woman', {
  wears: 'casual',
  color: 'green',
  hair: 'ponytail',
  mood: 'worried',
  slots: { after_8: { shoes: 'heels', color: 'red', hidden } },
  acts: {
    animation: { motion: 'lookAround', mood: 'worried' },
    walks: { motion: 'climb', mood: 'happy' },
    at_8: { motion: 'dance', mood: 'smug' },
    falls: { motion: 'float', mood: 'shocked' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'scared', mood: 'cry' },
  },
});
const kitten = animal('cat', {
  mood: 'scared',
  acts: {
    animation: { motion: 'scared', mood: 'scared' },
    at_win2: { motion: 'idle', mood: 'happy' },
    walks: { motion: 'walk', mood: 'happy' },
    at_win3: { motion: 'idle', mood: 'smug' },
  },
});
const floats = component('NodeAnimation', { size: 8, seconds: 2.2 });
const step = (what: Parameters<typeof picture>[0], size = 130, parts = {}) => picture(what, { size }, parts);
const welcome = { zi: words('热烈欢迎', { letters: 30, color: '#ffe27a' }, { at: [0, 4] }) };
/** It has no bottom, and is torn. */
const torn = { crack: picture('crack', { at: [0, -12], size: 46 }) };

export default partInfoScene({
  id: 30883,
  name: '小猫困在楼上',
  title: '垫十二样东西，爬上去救猫',
  levelType: '动脑',
  view: { at: [40, 160], width: 620 },
  sounds: { once_7: { sound: 'swipe' } },
  bubbles: {
    talk1: { at: [0, 0], who: 'mainSk' },
    talk2: { at: [0, 0], who: 'mainSk' },
    talk3: { at: [0, 0], who: 'catSk', voice: 'baby' },
  },
  lines: {
    start: ['talk1', '小猫要掉下来了，我得救救它', 2],
    win: ['talk1', '小猫别怕，姐姐来了'],
    win2: ['talk3', '有楼梯了，我先下去吃饭'],
    win3: ['talk1', '等等，快帮我叫消防叔叔'],
    cat: ['talk3', '喵，你那边还差多少'],
  },
  vain: { catSk: 'cat' },
  steps: [
    { id: 1, tips: '拖动狗子垫在脚下', says: ['talk1', '狗子站稳，回头请你吃骨头'], next: ['talk2', '你是真的狗', 1] },
    { id: 2, tips: '拖动垃圾桶垫在脚下', says: ['talk1', '垃圾桶，憋气三秒'] },
    { id: 3, tips: '拖动空调外机垫在脚下', says: ['talk1', '外机吹热风，我蹿得快'] },
    { id: 4, tips: '拖动报纸垫在脚下', says: ['talk1', '踩着头条，我也算上过'], next: ['talk3', '喵，这级有点薄'] },
    { id: 5, tips: '拖动草丛垫在脚下', says: ['talk1', '草丛扎脚，快走快走'] },
    { id: 6, tips: '拖动横幅垫在脚下', says: ['talk1', '热烈欢迎，欢迎我'] },
    { id: 7, tips: '双击云，|拖动老鹰垫在脚下', says: ['talk1', '老鹰别飞，就站一下'] },
    { id: 8, tips: '拖动高跟鞋给女孩', says: ['talk1', '高跟鞋，白捡十厘米'] },
    { id: 9, tips: '拖动课桌垫在脚下', says: ['talk1', '课桌，你总算有用了'] },
    { id: 10, tips: '拖动篮球垫在脚下', says: ['talk1', '篮球会滚，别喘气'], next: ['talk3', '喵，这级有点圆'] },
    { id: 11, tips: '右滑窗帘，|拖动浴缸垫在脚下', says: ['talk1', '谁在洗澡，借用一下'] },
    { id: 12, tips: '右滑窗帘，|拖动沐浴露垫在脚下', says: ['talk1', '还有点滑，站稳站稳'] },
    { id: 13, says: ['talk1', '我就知道'], errorTips: '您已游戏失败，不能拖动破箱子垫在脚下' },
  ],
  game: {
    street: picture(backdrop('street')),
    house: picture(house, { at: [-95, -100] }),
    dark1: picture(indoors, { at: [-265, 160], size: [125, 142] }),
    room1: picture('windowFrame', { at: [-265, 160], size: 150 }),
    curtain12: picture(drawProp('curtains', { open: 1 }), { at: [-265, 165], size: 180, hidden }),
    dark2: picture(indoors, { at: [-265, -285], size: [125, 142] }),
    room2: picture('windowFrame', { at: [-265, -285], size: 150 }),
    curtain22: picture(drawProp('curtains', { open: 1 }), { at: [-265, -280], size: 180, hidden }),
    loose: picture('wallShelf', { at: [98, 72], size: 130, angle: -14 }),
    catSk: figure(kitten, { at: [98, 78], scale: 0.42 }),
    itemRoot: results({
      1: step('icon:dog', 84),
      2: step('icon:trash', 70),
      3: step('outdoorUnit', 90),
      4: step('icon:newspaper', 84),
      5: step('grass', 120),
      6: step('banner', 150, welcome),
      7: step('icon:eagle', 100),
      9: step('schoolDesk', 90),
      10: step('icon:basketball', 62),
      11: step('bathtub', 130),
      12: step('icon:lotion-bottle', 66),
      13: step(drawProp('carton', { open: 1 }), 52, torn),
    }),
    mainSk: figure(girl, { at: [0, -620], scale: 0.42 }),
    mainNode: area([230, 800], { at: [0, -260] }),
    downRef: area([10, 10], { at: [0, -620] }),
  },
  boxes: {
    curtain1Box: touched('curtains', { at: [-265, 165], size: 180 }),
    bodyWashBox: carried('icon:lotion-bottle', { at: [-265, 150], size: 96, hidden }),
    bannerBox: carried('banner', { at: [-265, 15], size: 170, reach: [170, 90] }, welcome),
    airconditionalBox: carried('outdoorUnit', { at: [-265, -130], size: 130 }),
    eagleBox: carried('icon:eagle', { at: [265, 160], size: 130, hidden, has: [floats] }),
    cloudBox: touched('icon:cloud', { at: [265, 160], size: 170, has: [floats] }),
    curtain2Box: touched('curtains', { at: [-265, -280], size: 180 }),
    bathtubBox: carried('bathtub', { at: [-265, -300], size: 130, reach: [140, 100], hidden }),
    paperBox: carried('icon:newspaper', { at: [-300, -440], size: 96 }),
    shoesBox: carried('icon:high-heeled-shoe', { at: [-190, -440], size: 90 }),
    deskBox: carried('schoolDesk', { stands: [210, -480], size: 110 }),
    brokenBoxBox: carried(drawProp('carton', { open: 1 }), { at: [318, -445], size: 63, reach: [96, 90] }, torn),
    dogBox: carried('icon:dog', { stands: [-310, FLOOR], size: 110 }),
    trashCanBox: carried('icon:trash', { stands: [-190, FLOOR], size: 90 }),
    bushBox: carried('grass', { stands: [200, FLOOR], size: 120 }),
    basketballBox: carried('icon:basketball', { stands: [315, FLOOR], size: 90 }),
  },
});
