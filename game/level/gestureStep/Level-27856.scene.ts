// She can't hold it any longer, and his toilet is a disgrace. He makes it so beautiful that she forgets what she has come for.

import { rect } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, drawUi, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { eventScene, touched } from '../eventScene/eventScene.scene.ts';
import { hiddenCard, wordCards } from './wordCards.scene.ts';

const hidden = true;
const gold = { color: 'gold' } as const;
const old = { dirty: 1, cracked: 1 } as const;
const ceiling = drawing(
  () => rect(0, 0, 580, 520, '#d9cce6') + rect(0, 506, 580, 14, '#fbf7ff'),
  () => ({ x: 0, y: 0, width: 580, height: 520 }),
);
const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

const boy = person('man', {
  mood: 'worried',
  slots: { waimai: { icon: 'takeout-box', at: 'handRight', size: 100, hidden } },
  acts: {
    at_10: { motion: 'holdUp', mood: 'happy', shows: ['waimai'] },
    at_win: { motion: 'happy', mood: 'love', shows: ['waimai'] },
    at_win2: { motion: 'still', mood: 'worried', shows: ['waimai'] },
  },
});
const girl = person('woman', {
  hair: 'long',
  wears: 'sundress',
  color: 'pink',
  mood: 'worried',
  acts: {
    animation: { motion: 'hop', mood: 'scared' },
    clutches: { motion: 'hugSelf', mood: 'scared' },
    at_win: { motion: 'happy', mood: 'love' },
    at_win3: { motion: 'hop', mood: 'shocked' },
    at_12_2: { motion: 'no', mood: 'disgusted' },
  },
});

export default eventScene({
  id: 27856,
  name: '女神要借厕所',
  title: '先把厕所变漂亮再开门',
  loses: { at: 1, back: 'mistake', offer: '点击复活按钮恢复到错误操作前' },
  levelType: '变美',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talkNan: { at: [-20, -40], who: 'nan' },
    talkNv: { at: [290, 10], who: ['waiting', 'nv'], tail: 'right', voice: 'girl', mood: 'scared' },
    talkIn: { at: [165, 10], who: 'nv', tail: 'right', voice: 'girl', mood: 'happy' },
  },
  lines: {
    wish_7: ['talkNan', '她要是蹲久了，会不会冷'],
    wish_9: ['talkNan', '桌子光秃秃的，不像约会'],
    wish_10: ['talkNv', '我攥着一张，一松手就憋不住了'],
    wish_11: ['talkNv', '开门呀，街舞我都跳会两段了'],
    start: ['talkNv', '帮帮忙，我憋不住了，借个厕所'],
    start2: ['talkNan', '马上来，这厕所给你看见我就没戏了'],
    not_9: ['talkNan', '桌子还没有呢，先把破桶变了'],
    not_10: ['talkNan', '先别管我，屋里还没变完'],
    not_11: ['talkNan', '别开门，还没弄完呢'],
    win: ['talkIn', '太美了，我们以后就在这儿约会'],
    win2: ['talkNan', '你刚才，不是憋不住了吗'],
    win3: ['talkIn', '完了，我忘了来干嘛的'],
    win4: ['talkNan', '我室友也搬了，嫌涨房租'],
  },
  vain: {
    zhuwang: ['talkNan', '我室友家，它交了房租的'],
    juanzhi: ['talkNan', '纸别变，一会儿谁都用得上'],
    longClick10: ['talkNv', '你按住我，我才敢松手'],
    brought: ['talkNan', '这个还能用，变别的吧'],
    nan: { else: ['talkNan', '我先不急，她急'] },
  },
  goes: { win: { nan: [-240, -440], talkNan: [-240, -60] } },
  steps: chapter(1, [
    { id: 1, tips: '拖变字纸到破马桶', says: ['talkNan', '金的，坐上去都不敢使劲'] },
    { id: 2, tips: '拖变字纸到破洞漏风的小窗户', says: ['talkNan', '以前上个厕所，发型都得重做'] },
    { id: 3, tips: '拖变字纸到水浸的地板', says: ['talkNan', '泡了三年，我都准备养鱼了'] },
    {
      id: 4,
      tips: '拖变字纸到破碎的墙壁',
      says: [
        ['talkNan', '这墙一打喷嚏就掉渣'],
        ['talkNan', '网别变，蜘蛛是我室友'],
      ],
    },
    { id: 5, tips: '拖变字纸到破洞爆水的洗手盆', says: ['talkNan', '换个高级的，水都往上流'] },
    { id: 6, tips: '拖变字纸到破洞天花板', says: ['talkNan', '以后下雨天上厕所，不用打伞了'] },
    { id: 7, tips: '拖变字纸到破椅子', says: ['talkNan', '烧几块桑拿石，蹲着还能出汗'] },
    { id: 8, tips: '拖变字纸到水桶', says: ['talkNan', '破桶不要了，摆张桌子'] },
    { id: 9, after: [8], tips: '拖变字纸到桌子', says: ['talkNan', '再来点红酒，蜡烛还能去味'] },
    {
      id: 10,
      after: ALL.slice(0, 9),
      tips: '长按女孩子，随后|拖变字纸给男生',
      says: ['talkNan', '再点份外卖，怕她蹲饿了'],
    },
    { id: 11, after: ALL, tips: '点击打开门', says: ['talkNv', '让让让让，我进来了'] },
    {
      id: 12,
      unless: ALL,
      extra: true,
      trap: true,
      says: [
        ['talkNv', '让让让让，我进来了'],
        ['talkNv', '还没弄好呀，我还是憋回家吧'],
      ],
    },
  ]),
  game: {
    room: picture(backdrop('room')),
    ding: picture(ceiling, { at: [-85, 625] }),
    before_2: group(
      {
        pane: picture(drawProp('window', old), { size: 140 }),
        feng: picture('wind', { at: [70, -40], size: 130, has: [component('NodeAnimation')] }),
      },
      { at: [-285, 130] },
    ),
    after_2: group(
      {
        pane: picture('window', { size: 140 }),
        curtains: picture(drawProp('curtains', { open: 1 }), { size: [180, 170] }),
      },
      { at: [-285, 130], hidden },
    ),
    area2: area([160, 170], { at: [-285, 130] }),
    // Neither is broken, whatever it looks like.
    zhuwang: picture('icon:spider-web', { at: [125, 200], size: 110 }),
    juanzhi: picture('icon:roll-of-paper', { at: [30, 35], size: 70 }),
    before_6: group(
      { hole: picture('icon:hole', { size: 130 }), drops: picture('leak', { at: [0, -70], size: 80 }) },
      { at: [-110, 402] },
    ),
    after_6: picture(drawProp('ceilingLamp', { on: 1 }), { at: [-110, 320], size: 150, hidden }),
    after_win4: group(
      {
        zhizhu: picture('icon:spider', { at: [-40, 0], size: 90 }),
        xiang: picture('suitcase', { at: [50, -10], size: 90 }),
      },
      { at: [-85, -520], hidden },
    ),
    area6: area([170, 160], { at: [-110, 300] }),
    before_4: picture('crack', { at: [-85, 100], size: 160 }),
    after_4: picture('icon:framed-picture', { at: [-85, 100], size: 150, hidden }),
    area4: area([160, 150], { at: [-85, 100] }),
    before_1: picture(drawProp('toilet', old), { stands: [-165, -250], size: 130 }),
    after_1: picture(drawProp('toilet', gold), { stands: [-165, -250], size: 130, hidden }),
    area1: area([130, 170], { at: [-165, -170] }),
    before_5: group(
      {
        pen: picture(drawProp('sink', old), { stands: [0, -90], size: 130 }),
        splash: picture('splash', { at: [0, 70], size: 110 }),
      },
      { at: [115, -160] },
    ),
    after_5: picture(drawProp('sink', gold), { stands: [115, -250], size: 130, hidden }),
    area5: area([130, 190], { at: [115, -150] }),
    before_7: picture(drawProp('chair', { broken: 1 }), { stands: [-300, -300], size: 110 }),
    after_7: group(
      {
        steam: picture('smoke', { at: [0, 95], size: 100, opacity: 170, has: [component('NodeAnimation')] }),
        coal: picture('charcoal', { stands: [0, 0], size: 110 }),
        stone1: picture('stone', { stands: [-26, 28], size: 60 }),
        stone2: picture('stone', { stands: [28, 28], size: 60 }),
      },
      { at: [-310, -300], hidden },
    ),
    area7: area([120, 170], { at: [-315, -220] }),
    before_3: picture('puddle', { at: [-215, -450], size: 250 }),
    after_3: picture(drawProp('carpet', { color: 'pink' }), { at: [-215, -445], size: 250, hidden }),
    area3: area([250, 110], { at: [-215, -445] }),
    nan: figure(boy, { at: [-25, -440], scale: 0.72 }),
    before_8: picture(drawProp('icon:bucket', { cracked: 1 }), { stands: [95, -455], size: 110 }),
    after_8: picture('roundTable', { stands: [95, -470], size: 140, hidden }),
    area8: area([130, 120], { at: [95, -410] }),
    after_9: group(
      {
        candle: picture('waxCandle', { stands: [-30, 0], size: 40 }),
        wine: picture('icon:wine-glass', { at: [30, 35], size: 74 }),
      },
      { at: [95, -405], hidden },
    ),
    corridor: window(
      [170, COVERED.height],
      {
        place: picture(backdrop('street')),
        waiting: figure(girl, { at: [0, -390], scale: 0.66, starts: 'clutches' }),
      },
      { at: [290, 0] },
    ),
    zhi: picture(
      drawUi('card', 124, 128),
      { at: [290, -186], size: 54 },
      { word: words('变', { letters: 36, color: '#d8232f' }, { at: [0, 2] }) },
    ),
    longClick10: touched([150, 380], { at: [290, -210] }),
    opened: picture('door', { stands: [268, -400], size: [120, 420], hidden }),
    before_11: picture('door', { stands: [205, -400], size: [80, 420] }),
    click11: touched([90, 420], { at: [205, -190] }),
    nv: figure(girl, { at: [165, -510], scale: 0.78, hidden }),
    cards: wordCards('变', 9, [-25, -585]),
    zhi10: hiddenCard('变', [150, -300]),
  },
});
