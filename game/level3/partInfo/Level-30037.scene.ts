// A girl sells matches in the snow, and two snowmen wait until she is one of them. In the end they buy a box themselves.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const GROUND = -660;
const WINDOW = { at: [-235, 90], size: 200 } as const;
const DOOR = { stands: [275, -215], size: 180 } as const;
const LAMP = { stands: [110, -205], size: 170 } as const;

const girl = person('girl', {
  pose: 'floor',
  hair: 'braid',
  wears: 'hoodie',
  color: 'wine',
  mood: 'cold',
  slots: {
    matches: { icon: 'draw:match', at: 'handLeft', size: 90 },
    scarf: { look: 'scarf' },
  },
  idle: 'animation',
  acts: {
    animation: { motion: 'shake', mood: 'cold', seconds: 0.5 },
    right: { motion: 'happy', mood: 'joy' },
    at_9: { motion: 'drink', mood: 'cold' },
    at_10: { motion: 'drink', mood: 'cold' },
    at_win: { motion: 'wave', mood: 'happy', pose: 'stand' },
    at_win3: { motion: 'no', mood: 'worried', pose: 'stand' },
  },
});
const snowman = moving(
  {
    body: drawProp('snowmanBody'),
    head: { what: drawProp('snowmanHead'), at: [0, -335], scale: 0.95 },
  },
  {
    animation: 'still',
    while_each: 'hop',
    while_each_2: 'shake',
    while_each_3: 'shake',
    while_each_4: 'shake',
    while_lose: 'hop',
    at_win2: 'hop',
  },
);
const woman = person('woman', {
  pose: 'desk',
  slots: {
    nvshouji: { icon: 'mobile-phone', at: 'handRight', size: 150 },
    nvbeizi: { icon: 'hot-beverage', at: 'handLeft', size: 150 },
  },
});
const glows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.2 });

export default partInfoScene({
  id: 30037,
  name: '卖火柴的小女孩',
  title: '别让她冻成雪人',
  levelType: '暖心',
  view: { at: [0, -400], width: 750 },
  bubbles: {
    talk1: { at: [20, -290], voice: 'girl' },
    talk4: { at: [-235, -210], voice: 'monster' },
    talk5: { at: [250, -210], tail: 'right', voice: 'monster' },
  },
  lines: {
    start: ['talk1', '一盒火柴都没卖出去，回家要挨说了', 3.5],
    start2: ['talk4', '她快冻住了，咱俩要有新同事了'],
    each: ['talk5', '居然还能坚持，真讨厌', 2.5],
    each_2: ['talk4', '她的胡萝卜我都选好了'],
    each_3: ['talk5', '别给她暖了，我都出汗了'],
    each_4: ['talk4', '我肚子好像小了一圈'],
    ad: ['talk1', '招雪人一名，包吃冰，不包住'],
    lose: ['talk4', '终于冻住了，小妹妹，明天来上班'],
    win: ['talk1', '暖和了，接着卖，火柴谁要呀'],
    win2: ['talk5', '给我来一盒，我站三天了，冷'],
    win3: ['talk1', '叔叔，你别点'],
    win4: ['talk4', '他总算下班了'],
    match: ['talk1', '火柴我自己有，舍不得点'],
  },
  vain: {
    mainNode: { mainSk: ['talk1', '腿冻麻了，我走不动'], else: 'match' },
    doorBox: ['talk1', '敲一下是风，敲两下是客人'],
    windowBox: ['talk1', '窗户冻住了，再敲一下'],
    treeBox: ['talk1', '树也在发抖，再摇一下'],
    nan1Sk: { kettleBox: ['talk4', '别浇，我明天还要上班'], else: ['talk4', '我不怕冷，我怕暖气费'] },
    nan2Sk: { kettleBox: ['talk5', '热水别过来，我会化的'], else: ['talk5', '我站岗呢，别跟我说话'] },
  },
  steps: [
    { id: 1, tips: '拖动路灯给女孩', says: ['talk1', '路灯借我抱抱，真烫手'], next: ['talk1', '它说它要加班，走了'] },
    { id: 2, tips: '拖动月亮给女孩', says: ['talk1', '月亮也是灯，就是瓦数小'], next: ['talk1', '它说它也怕冷'] },
    { id: 3, tips: '拖动木头给女孩', says: ['talk1', '火柴点木头，总算开张了'], next: ['talk1', '用掉一根，亏了'] },
    {
      id: 5,
      tips: '拖动雪堆给女孩',
      says: ['talk1', '堆个雪屋，屋里就没风了'],
      next: ['talk1', '物业来了，让我拆了'],
    },
    {
      id: 4,
      tips: '双击窗户，拖动手机给女孩',
      says: ['talk1', '开着三个游戏，手机真暖'],
      next: ['talk1', '没电了，也没热了'],
    },
    {
      id: 8,
      tips: '双击窗户，拖动热饮给女孩',
      says: ['talk1', '热可可，从鼻子暖到脚'],
      next: ['talk1', '杯子空了，还能闻闻'],
    },
    {
      id: 6,
      tips: '双击大树，拖动树叶给女孩',
      says: ['talk1', '树叶塞衣服里，就是羽绒服'],
      next: ['talk1', '里面还有只虫，它也暖和'],
    },
    {
      id: 7,
      tips: '双击木门，拖动坛子给女孩',
      says: ['talk1', '一坛热汤，先捂手再喝'],
      next: ['talk1', '喝完更饿了'],
    },
    { id: 9, says: ['talk1', '热水一泼，全结冰了'], errorTips: '您已游戏失败，不能拖动水壶给女孩' },
    { id: 10, says: ['talk1', '冰可乐，牙都冻住了'], errorTips: '您已游戏失败，不能拖动可乐给女孩' },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    snowfield: picture('snowField', { at: [0, -440], size: [900, 520] }),
    windowOpen: picture('windowFrame', { ...WINDOW, hidden: true }),
    nvSk: figure(woman, { at: [-235, -60], scale: 0.5, hidden: true }),
    door: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    streetLamp: picture('streetLamp', LAMP),
    treeSk: figure(moving({ tree: 'tree' }, { animation: 'still', animation2: 'shake' }), {
      at: [-60, -230],
      scale: 0.8,
    }),
    nan1Sk: figure(snowman, { at: [-235, -545], scale: 0.62 }),
    nan2Sk: figure(snowman, { at: [250, -545], scale: 0.62 }),
    after_win3: group(
      { puddle: picture('puddle', { size: 240 }), carrot: picture('carrot', { at: [10, 20], size: 80 }) },
      { at: [255, -450], hidden: true },
    ),
    mainSk: figure(girl, { at: [10, -620], scale: 0.95 }),
    fireSk: picture('fire', { at: [-130, -560], size: 110, hidden: true, has: [glows] }),
    mainNode: area([260, 300], { at: [10, -460] }),
    flakes1: picture('snow', { at: [-230, 240], size: 280 }),
    flakes2: picture('snow', { at: [230, 200], size: 280 }),
  },
  boxes: {
    windowBox: touched(drawProp('window', { night: 1 }), WINDOW),
    phoneBox: carried(undefined, { at: [-190, 40], size: [80, 100], inHand: 'icon:mobile-phone', hidden: true }),
    coffeeBox: carried(undefined, { at: [-285, 40], size: [80, 100], inHand: 'icon:hot-beverage', hidden: true }),
    doorBox: touched('door', DOOR),
    wineJarBox: carried('wineJar', { stands: [275, -215], size: 90, hidden: true }),
    treeBox: touched([150, 220], { at: [-60, -90] }),
    leavesBox: carried('icon:fallen-leaf', { at: [-60, -215], size: 100, hidden: true }),
    streetLampBox: carried(undefined, { at: [130, -20], size: [130, 340], inHand: 'lamp' }),
    moonBox: carried('moon', { at: [-60, 255], size: 100 }),
    pictureBox: touched('icon:page-facing-up', { at: [20, 0], size: 80 }),
    woodBox: carried('icon:wood', { stands: [-320, GROUND], size: 100 }),
    snowDriftBox: carried(drawProp('soil', { color: 'sky' }), { at: [-205, GROUND + 30], size: 120, reach: [120, 80] }),
    kettleBox: carried('kettle', { stands: [205, GROUND], size: 100 }),
    colaBox: carried('icon:cup-with-straw', { stands: [315, GROUND], size: 90 }),
  },
});
