// A star has been a fairy for ten years and would like one Sunday. The press finds her in pyjamas, and praises how well she acts.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene, ledge, spot, turns } from './doorCheck.scene.ts';

const hidden = true;
const HER = { at: [-80, -60] } as const;

const star = person('beauty', {
  mood: 'bored',
  slots: {
    after_6: { wear: 'pyjamas', hidden },
    after_7: { hair: 'tangled', color: 'black', hidden },
    after_8: { icon: 'popcorn', at: 'handLeft', size: 130, hidden },
  },
  acts: {
    at_8: { motion: 'eat', mood: 'joy' },
    at_win: { motion: 'no', mood: 'shocked' },
    at_lose: { motion: 'bow', mood: 'sad' },
  },
});
const reporter = person('clerk', {
  slots: { xiangji: { icon: 'camera', at: 'handRight', size: 130 } },
  acts: {
    at_come: { motion: 'walk', mood: 'happy' },
    at_win: { motion: 'clap', mood: 'love', hides: ['xiangji'] },
    at_lose: { motion: 'bow', mood: 'love' },
  },
});

export default doorScene({
  id: 29218,
  name: '明星人设塌了',
  title: '让女明星过周日再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [0, 95], voice: 'woman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk2', '开开门，拍一下仙女在家啥样'],
    start2: ['talk1', '当了十年仙女，我就想过个周日'],
    not_10: ['talk1', '先别开，这还是周一到周六的我'],
    win: ['talk2', '穿睡衣吃零食，这是在体验生活'],
    win2: ['talk1', '没演，我平时就这样'],
    win3: ['talk2', '太敬业了，影后非她莫属'],
    lose: ['talk2', '真是仙女，我们明天还来拍'],
  },
  vain: { yigui: ['talk1', '柜子里藏着我的命根子，点开看看'] },
  openers: { yigui: { by: 'tap', was: 'nightstand', now: 'drawer', stands: [-285, -300], size: 140 } },
  things: { baomihua: { what: 'icon:popcorn', at: [-285, 30], size: 110, behind: 'yigui' } },
  steps: [
    { id: 1, tips: '拖动周日到沙拉', says: ['talk1', '菜叶子让让，肉来了'], area: spot([-285, -110], 130) },
    { id: 2, tips: '拖动周日到小提琴', says: ['talk1', '拉琴只会三个音，打游戏会三百关'], area: spot([60, 285], 130) },
    { id: 3, tips: '拖动周日到瑜伽垫', says: ['talk1', '我最会的瑜伽，是躺平'], area: spot([120, -390], 150) },
    { id: 4, tips: '拖动周日到高跟鞋', says: ['talk1', '脚说谢谢你，它十年没说话了'], area: spot([-285, -385], 140) },
    { id: 5, tips: '拖动周日到名著', says: ['talk1', '看到第二页，看了三年'], area: spot([-110, 290], 130) },
    { id: 6, tips: '拖动周日到晚礼服', says: ['talk1', '松快，终于能喘气了'], area: [150, 220, { at: [-80, -270] }] },
    {
      id: 7,
      by: 'left',
      of: 'toufa',
      tips: '左滑女明星的头发',
      says: ['talk1', '梳它干嘛，晚上又要睡乱'],
      area: spot([-80, 60], 110),
    },
    {
      id: 8,
      takes: 'baomihua',
      tips: '点击柜子，拖动爆米花给女明星',
      says: ['talk1', '仙女喝露水，那是渴的'],
      area: [170, 200, HER],
    },
    { id: 9, tips: '拖动周日到奖杯', says: ['talk1', '奖杯晾袜子，干得快'], area: spot([255, -385], 130) },
    { id: 10, tips: '最后拖动周日到门', area: DOOR },
  ],
  tray: { what: 'icon:calendar', count: 8, word: '周日' },
  scene: {
    room: picture(backdrop('room', 'day'), { tint: '#fff0f6' }),
    men: door(),
    ledge,
    back: turns({
      1: ['icon:green-salad', 'icon:hamburger', [-285, -115], 100],
      2: ['icon:violin', 'icon:video-game', [60, 285], 120],
      5: ['icon:books', 'icon:mobile-phone', [-110, 290], 110],
    }),
    mainSk: figure(star, { at: [-80, -420], scale: 0.95 }),
    guest: figure(reporter, { at: [230, -420], scale: 0.95, hidden }),
    front: turns({
      3: ['yogaMat', 'pillow', [120, -395], 130],
      4: ['icon:high-heeled-shoe', 'slippers', [-285, -390], 120],
      9: ['icon:trophy', 'icon:socks', [255, -385], 120],
    }),
    toufa: touched([190, 240], { at: [-80, -10] }),
  },
});
