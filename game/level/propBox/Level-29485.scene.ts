// The emperor has opened a tea stall at his own gate, and tells from a face what goes into the cup. The last one in the queue wants him back at his papers.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { guestsScene } from './guests.scene.ts';

const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

export default guestsScene({
  id: 29485,
  name: '宫门口排长队',
  title: '帮皇上卖八杯奶茶',
  loses: {},
  levelType: '搞笑',
  place: picture(backdrop('ancientStreet')),
  host: person('emperor', {
    mood: 'happy',
    slots: { apron: { icon: 'bubble-tea', at: 'handRight', size: 110 } },
    acts: {
      while: { motion: 'nod', mood: 'joy' },
      at_win: { motion: 'happy', mood: 'joy' },
      at_win2: { motion: 'still', mood: 'shocked' },
      at_win3: { motion: 'run', mood: 'cry' },
    },
  }),
  voices: { host: 'man', guests: 'woman' },
  guests: [
    {
      who: person('scholar', { mood: 'cry' }),
      asks: '落榜了，给我来杯最苦的',
      gets: ['bitterGourd', '苦瓜'],
      tips: '要最苦的，拖动苦瓜给他',
      says: '真苦，比考试还苦，舒服了',
      act: { motion: 'drink', mood: 'cry' },
      has: inHand('bubble-tea'),
    },
    {
      who: person('scholar', {
        color: 'brown',
        mood: 'sleepy',
        slots: { spear: { icon: 'draw:spear', at: 'handLeft', size: 250 } },
      }),
      asks: '站了一宿，别让我睡着就行',
      gets: ['icon:hot-pepper', '辣椒'],
      tips: '怕睡着的，拖动辣椒给他',
      says: '醒了，嘴先醒的',
      act: { motion: 'jump', mood: 'shocked' },
      has: inHand('bubble-tea'),
    },
    {
      who: person('eunuch', { mood: 'smug' }),
      asks: '嗓子哑了，喊不动上朝了',
      gets: ['icon:pear', '梨'],
      tips: '嗓子哑的，拖动梨给他',
      says: '皇上驾到！哎，又亮了',
      act: { motion: 'shout', mood: 'joy' },
      has: inHand('bubble-tea'),
    },
    {
      who: person('consort', { color: 'pink', mood: 'love' }),
      asks: '刚跟他和好，要甜的，双份',
      gets: ['icon:honey-pot', '蜂蜜'],
      tips: '要甜的，拖动蜂蜜给她',
      says: '太甜了，他说的话都没这么甜',
      act: { motion: 'drink', mood: 'love' },
      has: inHand('bubble-tea'),
    },
    {
      who: person('beggar', { mood: 'hungry' }),
      asks: '有能嚼的吗，三天没吃了',
      gets: ['rice', '米饭'],
      tips: '想嚼点啥的，拖动米饭给他',
      says: '奶茶泡饭，再来一碗',
      act: { motion: 'eat', mood: 'joy' },
      has: inHand('draw:rice'),
    },
    {
      who: person('oldMan', { mood: 'happy' }),
      asks: '我牙口不好，别放珠子',
      gets: ['tofu', '豆腐'],
      tips: '牙不好的，拖动豆腐给他',
      says: '滑下去了，都没跟牙打招呼',
      act: { motion: 'drink', mood: 'happy' },
      has: inHand('bubble-tea'),
    },
    {
      who: person('farmer', { mood: 'bored', slots: { sweat: { look: 'sweat' } } }),
      asks: '地里热得冒烟，越冰越好',
      gets: ['icon:ice', '冰块'],
      tips: '要冰的，拖动冰块给他',
      says: '凉到脚后跟了，我下地去了',
      act: { motion: 'drink', mood: 'joy', hides: ['sweat'] },
      has: inHand('bubble-tea'),
    },
    {
      who: person('empress', { mood: 'angry' }),
      asks: '来杯下火的，我找个人找半天了',
      gets: ['icon:herb', '凉茶'],
      tips: '要下火的，拖动凉茶给她',
      says: '火下去了，皇上，奏折批完了吗',
      act: { motion: 'handsOnHips', mood: 'smug' },
      has: inHand('bubble-tea'),
    },
  ],
  trap: {
    gets: ['icon:wine-glass', '酒'],
    refused: '别放酒，朕一喝就乱封官',
  },
  lines: {
    start: ['host', '朕的奶茶摊，今天头一天开张'],
    win: ['host', '卖完了，比上朝有意思'],
    win2: ['guest', '八百本奏折，排队等您呢'],
    win3: ['host', '皇后，再给朕十文钱的时间'],
  },
  vain: { guest: '这个我不喝，你看看我的脸', host: '朕卖的，不喝自己的' },
});
