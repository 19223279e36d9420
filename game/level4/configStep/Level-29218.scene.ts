// A star has been a fairy for ten years, and visitors have heard that it is all put
// on. What they find on a Sunday is just as rumoured, and now they are disappointed.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;

const star = person('beauty', {
  hair: 'none',
  wears: 'nothing',
  mood: 'bored',
  slots: {
    before_7: { wear: 'evening', color: 'wine' },
    after_7: { wear: 'pyjamas', hidden },
    before_8: { hair: 'long', color: 'black' },
    after_8: { hair: 'tangled', color: 'black', hidden },
    after_12: { shoes: 'slippers', color: 'pink', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    at_7: { motion: 'laugh', mood: 'joy' },
    at_win: { motion: 'laugh', mood: 'joy' },
    at_lose: { motion: 'bow', mood: 'shy' },
  },
});
const visitor = person('clerk', {
  slots: { xiangji: { icon: 'camera', at: 'handLeft', size: 110 } },
  acts: {
    at_come: { motion: 'walk', mood: 'evil' },
    at_win: { motion: 'no', mood: 'sad' },
    at_lose: { motion: 'bow', mood: 'love' },
  },
});

export default doorScene({
  id: 29218,
  name: '明星人设塌了',
  title: '让女明星过周日再开门',
  set: { doubleTapSeconds: 0.3, swipeReach: 30 },
  loses: { at: 'end', back: 'mistake' },
  levelType: '搞笑',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-10, 105], who: 'mainSk' },
    talk2: { at: [230, 105], who: ['before_open', 'guest'], tail: 'right' },
  },
  lines: {
    start: ['talk2', '听说仙女都是演的，今天拆穿她'],
    start2: ['talk2', '开门开门'],
    not_13: ['talk1', '先别开，还有东西没过上周日'],
    win: ['talk2', '唉，跟传的一模一样，没意思'],
    lose: ['talk2', '真有仙气呀，白来一趟'],
    nearly: ['talk2', '都快像我家了，怎么还有点仙气'],
  },
  vain: {
    lingshi: {
      lingshi: ['talk1', '零食得躲着吃，别让人看见'],
      brought: ['talk1', '这个我天天吃，不用等周日'],
    },
    before_4: { lingshi: { lingshi: ['talk1', '零食我得躲着吃，先备好地方'] } },
    before_yushi: { yushi: { brought: ['talk1', '隔着门，周日进不去'] } },
  },
  tray: { what: 'icon:calendar', count: 12, word: '周日', size: 100 },
  room: {
    jia: picture(backdrop('room', 'day'), { tint: '#fff0f6' }),
    jiazi: picture('wallShelf', { at: [-110, 238], size: [480, 45] }),
    jiazi2: picture('wallShelf', { at: [-290, 94], size: [140, 40] }),
    men: door(),
  },
  openers: {
    yushi: {
      by: 'double',
      was: 'door',
      now: drawProp('door', { open: 1 }),
      stands: [-280, -250],
      scale: 0.78,
      says: '那是厕所，仙女不用的',
    },
  },
  things: { lingshi: { what: 'snackBag', at: [40, -400], size: 110 } },
  scene: {
    mainSk: figure(star, { at: [-80, -420], scale: 0.95 }),
    after_5: picture('snackBag', { at: [-270, -95], size: 70, hidden }),
    guest: figure(visitor, { at: [235, -420], scale: 0.95, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动周日到沙拉',
      says: '菜叶子让让，肉来了',
      at: [-290, 290],
      size: 100,
      was: 'icon:green-salad',
      now: 'icon:hamburger',
    },
    {
      id: 2,
      tips: '拖动周日到小提琴',
      says: '拉琴只会三个音，打游戏三百关',
      at: [-170, 300],
      size: 100,
      was: 'icon:violin',
      now: 'icon:video-game',
    },
    {
      id: 3,
      tips: '拖动周日到瑜伽垫',
      says: '我最会的瑜伽，是躺平',
      at: [140, -400],
      size: 90,
      was: 'yogaMat',
      now: 'pillow',
    },
    {
      id: 4,
      tips: '双击打开厕所门，|拖动周日到马桶',
      says: '报纸也备好了，今天谁也别叫我',
      on: [-270, -265],
      size: 140,
      was: 'toilet',
      gets: ['icon:newspaper', 70],
      behind: 'yushi',
    },
    {
      id: 5,
      tips: '拖动周日到马桶，|拖动零食到厕所',
      says: '零食也藏这儿，没人抢',
      area: [150, 180, { at: [-270, -195] }],
      takes: 'lingshi',
      after: 4,
    },
    {
      id: 6,
      tips: '拖动周日到名著',
      says: '看到第二页，看了三年',
      at: [-50, 300],
      size: 100,
      was: 'icon:books',
      now: 'icon:mobile-phone',
    },
    { id: 7, tips: '拖动周日到晚礼服', says: '松快，终于能喘气了', area: [150, 200, { at: [-80, -260] }] },
    { id: 8, tips: '拖动周日到女明星的头发', says: '梳它干嘛，晚上又要睡乱', area: [140, 120, { at: [-80, 50] }] },
    {
      id: 9,
      tips: '拖动周日到香水',
      says: '喷什么香水，蒜味也挺香',
      at: [70, 300],
      size: 100,
      was: 'perfume',
      now: 'icon:garlic',
    },
    {
      id: 10,
      tips: '拖动周日到奖杯',
      says: '奖杯晾袜子，干得快',
      on: [230, -455],
      size: 110,
      was: 'icon:trophy',
      gets: ['icon:socks', 70],
    },
    {
      id: 11,
      tips: '拖动周日到天鹅',
      says: '天鹅到了周日，就是只烤鸡',
      at: [-290, 150],
      size: 110,
      was: 'icon:swan',
      now: 'roastChicken',
    },
    {
      id: 12,
      tips: '拖动周日到高跟鞋',
      says: '脚说谢谢你，它十年没说话了',
      on: [-190, -455],
      size: 90,
      was: 'icon:high-heeled-shoe',
    },
    { id: 13, tips: '最后拖动周日到门', says: ['talk2', '来开门了，相机准备'], area: DOOR },
  ],
});
