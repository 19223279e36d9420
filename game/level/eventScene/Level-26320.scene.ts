// Two families owe each other money, all round. One banknote pays everything, and it is a toy.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { storey } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const [UP, DOWN] = [-130, -625];
const wants = { motion: 'wave', mood: 'joy' } as const;
const content = { motion: 'idle', mood: 'happy' } as const;

const baba = person('father', {
  mood: 'happy',
  acts: {
    at_1: content,
    at_5: wants,
    at_6: { motion: 'clap', mood: 'joy' },
    at_7: { motion: 'give', mood: 'worried' },
    at_win: { motion: 'scared', mood: 'shocked' },
  },
});
const mama = person('mother', { acts: { at_1: wants, at_2: content } });
const yeye = person('oldMan', { acts: { at_3: wants, at_4: content } });
const nver = person('girl', { mood: 'bored', acts: { at_7: { motion: 'point', mood: 'angry' } } });
const lishu = person('man', {
  wears: 'overalls',
  color: 'green',
  acts: { at_start: wants, at_1: content, at_win2: { motion: 'think', mood: 'worried' } },
});
const nainai = person('oldWoman', { acts: { at_2: wants, at_3: content } });
const xiaopang = person('boy', { color: 'orange', acts: { at_4: wants, at_5: content } });

export default eventScene({
  id: 26320,
  name: '一张钞票两个家',
  title: '用一张钱还清两家的债',
  TimerNum: 150,
  levelType: '动脑',
  view: { at: [0, 40], width: 750 },
  bubbles: {
    baba_talk: { at: [-255, 225], voice: 'man' },
    mama_talk: { at: [-95, 215], voice: 'woman' },
    yeye_talk: { at: [110, 220], tail: 'right', voice: 'oldMan' },
    nver_talk: { at: [275, 145], tail: 'right', voice: 'girl' },
    li_talk: { at: [-225, -210], voice: 'man' },
    nainai_talk: { at: [20, -225], voice: 'oldWoman' },
    pang_talk: { at: [250, -295], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['baba_talk', '地上捡到一百，正好还老李'],
    win: ['nver_talk', '爸，这是我过家家的钱'],
    win2: ['li_talk', '那咱们这债，算还了没有'],
  },
  steps: [
    { id: 1, tips: '拖动钱给楼下的李叔叔', says: ['li_talk', '还没捂热，又得还你老婆'] },
    { id: 2, tips: '拖动钱给楼上的妈妈', says: ['mama_talk', '他买咸菜的钱，我拿去还李奶奶'] },
    { id: 3, tips: '拖动钱给楼下的奶奶', says: ['nainai_talk', '昨晚打牌，输给楼上老头了'] },
    { id: 4, tips: '拖动钱给楼上的爷爷', says: ['yeye_talk', '赢来的，得还小胖的压岁钱'] },
    { id: 5, tips: '拖动钱给楼下的小胖', says: ['pang_talk', '完了，我还砸过楼上的窗户'] },
    { id: 6, tips: '拖动钱给楼上的爸爸', says: ['baba_talk', '谁也不欠谁了，钱还在我手里'] },
    { id: 7, tips: '右滑爸爸攥着钱的手', says: ['baba_talk', '别掰，让我再捂一会儿'] },
  ],
  vain: {
    baba: { else: ['baba_talk', '欠债的事，一家一家来'] },
    mama: ['mama_talk', '谁招手，谁就等着钱呢'],
    yeye: ['yeye_talk', '不急，我先摸一圈'],
    nver: ['nver_talk', '没人欠我钱，就是没人陪我玩'],
    lishu: ['li_talk', '我家账多，让我理一理'],
    nainai: ['nainai_talk', '我记性好，欠谁的都记着'],
    xiaopang: ['pang_talk', '先说好，打碎的不止一块'],
    boli: ['pang_talk', '风吹的，风穿着我的球鞋'],
    xiancai: ['mama_talk', '这坛一百，碟子另算'],
    paizhuo: ['nainai_talk', '别动牌，这把我快胡了'],
    wanju: ['nver_talk', '我的超市少了一张钱'],
  },
  game: {
    downstairs: storey(backdrop('room', 'evening'), [-850, -170], 300),
    upstairs: storey(backdrop('room'), [-160, 850], 115),
    boli: touched(drawProp('window', { cracked: 1 }), { at: [60, 290], size: 130 }),
    xiancai: touched('wineJar', { stands: [0, -140], size: 84 }),
    wanju: touched('icon:convenience-store', { stands: [185, -145], size: 84 }),
    baba: figure(baba, { at: [-285, UP], scale: 0.6 }),
    mama: figure(mama, { at: [-125, UP], scale: 0.58 }),
    yeye: figure(yeye, { at: [85, UP], scale: 0.6 }),
    nver: figure(nver, { at: [295, UP - 5], scale: 0.6 }),
    paizhuo: touched('icon:mahjong-red-dragon', { stands: [135, -635], size: 80 }),
    lishu: figure(lishu, { at: [-255, DOWN], scale: 0.68 }),
    nainai: figure(nainai, { at: [-10, DOWN], scale: 0.7 }),
    xiaopang: figure(xiaopang, { at: [265, DOWN], scale: 0.7 }),
    qian: carried('banknotes', { at: [-225, 5], size: 110 }),
    after_1: carried('banknotes', { at: [-190, DOWN + 140], size: 110, hidden: true }),
    after_2: carried('banknotes', { at: [-65, -5], size: 110, hidden: true }),
    after_3: carried('banknotes', { at: [60, DOWN + 140], size: 110, hidden: true }),
    after_4: carried('banknotes', { at: [145, -5], size: 110, hidden: true }),
    after_5: carried('banknotes', { at: [205, DOWN + 120], size: 110, hidden: true }),
    after_6: group(
      {
        zhichao: picture('banknotes', { at: [-225, 5], size: 110 }),
        shou: touched('icon:raised-fist-light', { at: [-222, 3], size: 92 }),
      },
      { hidden: true },
    ),
  },
});
