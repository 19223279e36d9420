// Somebody sits in a tank of water, in chains. Two visitors of a fair save him, one minute before his record. A clock, a cup
// and a banner that nobody reads have told it all the while.

import { group as moved, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { heartBar, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const glass = drawing(
  () => rect(0, 0, 330, 560, '#bfeaff') + rect(12, 12, 306, 536, '#8fd3f5'),
  () => ({ x: 0, y: 0, width: 330, height: 560 }),
);
const water = drawing(
  () => rect(0, 0, 306, 500, '#4fb3e8'),
  () => ({ x: 0, y: 0, width: 306, height: 500 }),
);
/** One half of the chain round the tank, from its left edge to the middle. */
const chain = drawing(() =>
  moved(
    'rotate(26)',
    repeat(3, i => rect(i * 62, -18, 52, 36, 'none', 18, 'stroke="#9b9b9b" stroke-width="12"')),
    repeat(3, i => rect(i * 62 + 42, -6, 32, 12, '#c4c4c4', 6)),
  ),
);
/** How long he has been in there. */
const board = drawing(
  () => rect(0, 0, 140, 76, '#33264a', 12),
  () => ({ x: 0, y: 0, width: 140, height: 76 }),
);
const pole = drawing(
  () => rect(0, 0, 14, 680, '#8a7f99'),
  () => ({ x: 0, y: 0, width: 14, height: 680 }),
);
const diver = person('man', {
  wears: 'shorts',
  color: 'red',
  mood: 'worried',
  slots: {
    cheeks: { look: 'puffyCheeks' },
    rope: { look: 'rope' },
    jie: { icon: 'ribbon', at: 'chest', size: 84, z: 99 },
  },
  acts: {
    animation: { motion: 'no', mood: 'worried' },
    at_2: { motion: 'no', mood: 'worried' },
    at_5: { motion: 'still', mood: 'asleep' },
  },
});
/** Out of the water, in front of everybody. */
const saved = person('man', {
  wears: 'shorts',
  color: 'red',
  mood: 'asleep',
  slots: {
    cheeks: { look: 'puffyCheeks' },
    wet: { look: 'wet' },
    after_each_7: { icon: 'fish', at: 'feet', size: 70, dx: -120, hidden },
    after_each_7_2: { icon: 'draw:slipper', at: 'feet', size: 70, dx: 110, hidden },
    after_each_7_3: { icon: 'draw:slipper', at: 'feet', size: 70, dx: 175, hidden },
  },
  acts: {
    animation: { motion: 'still', mood: 'asleep' },
    once_6: { motion: 'jump', mood: 'asleep' },
    at_7: { motion: 'shout', mood: 'angry', hides: ['cheeks'] },
    at_win: { motion: 'argue', mood: 'angry', hides: ['cheeks'] },
    at_win3: { motion: 'point', mood: 'smug', hides: ['cheeks'] },
  },
});
const man = person('man', {
  wears: 'casual',
  color: 'yellow',
  mood: 'scared',
  acts: {
    animation: { motion: 'scared', mood: 'scared' },
    at_6: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const woman = person('woman', {
  wears: 'sundress',
  color: 'pink',
  mood: 'shocked',
  acts: {
    animation: { motion: 'point', mood: 'shocked' },
    at_6: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shy' },
  },
});

export default propBoxScene({
  id: 31004,
  name: '水里锁着个人',
  title: '把水箱里的人救出来',
  loses: {},
  levelType: '动脑',
  counts: true,
  view: { at: [0, -45], width: 740 },
  bubbles: {
    talk1: { at: [-225, 130], who: 'manSk' },
    talk2: { at: [235, 120], who: 'womanSk', tail: 'right' },
    talk3: { at: [-10, 80], who: 'savedSk', mood: 'angry' },
  },
  sounds: { once_3: { sound: 'splash' }, bgm: { music: 'tense' }, bgm_6: { music: 'playful' } },
  lines: {
    start: ['talk2', '快看水里那人，还锁着呢'],
    start2: ['talk1', '他冲我们摇头，是在求救'],
    not_2: ['talk1', '横幅先别管，人还锁着呢'],
    not_3: ['talk1', '掀不开，上头还挂着字'],
    not_4: ['talk2', '爬上去，脑袋顶着盖子呀'],
    not_5: ['talk1', '先别放水，梯子没架，咋捞他'],
    not_6: ['talk1', '水太满了，手伸不下去'],
    not_7: ['talk2', '他捆得跟粽子似的，拍哪儿'],
    each_7: ['talk3', '咳，谁把小鱼放我嘴里'],
    each_7_2: ['talk3', '咳，还有只拖鞋'],
    each_7_3: ['talk3', '咳，拖鞋还是一对的'],
    each_7_4: ['talk3', '再拍，我可要张嘴了'],
    win: ['talk3', '世界纪录是四小时，我就差一分钟'],
    win2: ['talk1', '那你摇头是啥意思'],
    win3: ['talk3', '意思是别动，来，你俩下去赔我'],
  },
  vain: {
    manSk: ['talk1', '我不会游泳，我负责着急'],
    womanSk: ['talk2', '别管我，先救他'],
    clock: ['talk2', '三小时五十九分，谁挂的钟'],
    jiangbei: ['talk1', '谁把奖杯落这儿了，先救人'],
    before_5: { chuizi: ['talk2', '别砸，这一箱水得冲走咱俩'] },
    after_5: { chuizi: ['talk1', '水都没了，还砸啥'] },
    before_3: { quan: ['talk1', '盖着盖子呢，往哪扔'] },
    after_6: {
      quan: ['talk1', '人都上来了，给谁戴'],
      manSk: ['talk1', '人捞上来了，我不急了'],
      womanSk: ['talk2', '他腮帮子鼓着，含着啥呢'],
      jiangbei: ['talk1', '这奖杯，咋没人来领'],
    },
    after_3: { quan: ['talk2', '他手捆着呢，拿啥接'] },
  },
  things: {
    chuizi: { what: 'icon:hammer', at: [-290, -560], size: 105 },
    quan: { what: 'icon:ring-buoy', at: [150, -575], size: 100 },
  },
  goes: { 5: { diverSk: [0, -356] }, 6: { body: [0, -210] } },
  steps: [
    { id: 1, tips: '点击水箱上的两段铁链', says: ['talk2', '链子开了，本来就没锁'] },
    { id: 2, after: 1, tips: '下滑水箱上的横幅', says: ['talk1', '写的啥，没空看，救人要紧'] },
    { id: 3, after: 2, tips: '双击水箱的盖子', says: ['talk2', '开了，水里直冒泡'] },
    { id: 4, after: 3, tips: '下滑水箱边的梯子', says: ['talk1', '梯子靠好了，他头摇得更厉害了'] },
    { id: 5, after: 4, tips: '长按水箱下面的水龙头', says: ['talk2', '水放了，他怎么闭眼了'] },
    { id: 6, after: 5, ends: ['chuizi', 'quan'], tips: '下滑他身上的绳子', says: ['talk1', '解开了，还系的蝴蝶结'] },
    { id: 7, after: 6, tips: '点击他五次，拍拍他', says: ['talk3', '别拍了，我在憋气'] },
  ],
  game: {
    fair: picture(backdrop('park')),
    pole: picture(pole, { at: [-270, -70], size: [14, 680] }),
    clock: touched(board, { at: [-270, 270], size: [140, 76] }),
    time: words('3:59', { letters: 44, color: '#ffb03a' }, { at: [-270, 270] }),
    tank: picture(glass, { at: [0, -90], size: [330, 560] }),
    before_5: group({
      water: picture(water, { at: [0, -110], size: [306, 500] }),
      bubbles: picture('bubbles', { at: [115, -60], size: 80 }),
    }),
    after_5: picture(water, { at: [0, -335], size: [306, 50], hidden }),
    before_6: group({ diverSk: figure(diver, { at: [0, -340], scale: 0.8 }) }),
    tap: touched('faucet', { at: [160, -290], size: 110 }),
    body: touched([290, 600], { at: [-40, -210] }), // down to his shoes, also when he is out
    lidBox: touched('lid', { at: [0, 205], size: [330, 90] }),
    lockLeft: touched(chain, { at: [-82, -190], size: 168 }),
    lockRight: touched(chain, { at: [82, -190], size: 168, scale: [-1, 1] }),
    bannerBox: touched(drawProp('banner', { text: '憋气大赛' }), { at: [0, 182], size: [320, 100] }),
    ladderBox: touched('ladder', { at: [-172, 65], size: [80, 250] }),
    manSk: figure(man, { at: [-255, -420], scale: 0.88 }),
    womanSk: figure(woman, { at: [292, -440], scale: 0.85 }),
    after_4: picture('ladder', { stands: [-150, -400], size: [120, 560], hidden }),
    after_6: group(
      {
        savedSk: figure(saved, { at: [0, -500], scale: 1.05 }),
        bar1: heartBar(7, 5, [205, -20]),
      },
      { hidden },
    ),
    jiangbei: touched('icon:trophy', { at: [262, -478], size: 80 }),
  },
});
