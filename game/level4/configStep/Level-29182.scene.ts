// The best swordsman of the land would rather cook, and whatever he is handed he cuts. His rival comes to the duel with a sword full of kebabs.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

const hidden = true;
const board = drawing(
  () => rect(86, 0, 18, 190, '#8a5a38') + rect(0, 0, 190, 92, '#a9713f', 10) + rect(8, 8, 174, 76, '#ffe9c0', 8),
  () => ({ x: 0, y: 0, width: 190, height: 190 }),
);

const hero = person('scholar', {
  color: 'white',
  hair: 'topknot',
  mood: 'worried',
  slots: {
    before_8: { icon: 'draw:sword', at: 'handRight', size: 150 },
    after_8: { icon: 'draw:rollingPin', at: 'handRight', size: 110, hidden },
    after_5: { icon: 'draw:apron', at: 'chest', size: 170, hidden },
  },
  acts: {
    once_1: 'attack',
    once_2: 'attack',
    once_3: 'attack',
    once_4: 'attack',
    once_5: 'attack',
    once_6: 'attack',
    once_7: 'attack',
    at_8: { motion: 'still', mood: 'happy' },
    at_win2: { motion: 'bow', mood: 'happy' },
    at_win4: { motion: 'thumbsUp', mood: 'hungry' },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
const rival = person('man', {
  wears: 'scholar',
  color: 'black',
  hair: 'long',
  mood: 'angry',
  slots: { chuan: { icon: 'oden', at: 'handLeft', size: 170, turn: 20 } },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'point', mood: 'angry' },
    at_win3: { motion: 'give', mood: 'shy' },
    at_lose: { motion: 'attack', mood: 'evil' },
  },
});
const chef = { at: [-90, -200] } as const;

export default doorScene({
  id: 29182,
  name: '手里还握着剑',
  title: '不想比武，把家当砍成面馆',
  levelType: '动脑',
  view: { at: [-20, -90], width: 750 },
  bubbles: {
    talk1: { at: [-90, 60], voice: 'man' },
    talk2: { at: [235, 60], tail: 'right', voice: 'man', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '中午有人来比武，可我只想做饭'],
    start2: ['talk1', '东西递给我，我全砍成厨具'],
    not_9: ['talk1', '先别挂，这还不像面馆'],
    win: ['talk2', '天下第一剑，出招吧'],
    win2: ['talk1', '客官几位'],
    win3: ['talk2', '一位，我自己带了串'],
    win4: ['talk1', '你这剑法，火候正好'],
    lose: ['talk2', '剑都没收，你等我很久了吧'],
  },
  tray: {
    luobo: ['carrot', '萝卜'],
    zhuzi: ['bamboo', '竹子'],
    donggua: ['winterMelon', '冬瓜'],
    mian: ['steamedBun', '面团'],
    bu: ['quilt', '蓝布'],
    mutou: ['icon:wood', '木桩'],
    zhanshu: ['icon:envelope', '战书'],
    jianqiao: ['bambooPipe', '剑鞘'],
    zhaopai: ['icon:placard', '招牌'],
  },
  room: {
    hill: picture(backdrop('forest')),
    zhu: picture('bamboo', { stands: [-300, -200], scale: 0.9 }),
    zhu2: picture('bamboo', { stands: [330, -180], scale: 0.8 }),
    zhuo: picture('table', { stands: [95, -330], size: 210 }),
    pai: picture(board, { at: [130, -10], size: 170 }),
    old_9: words('今日比武', { letters: 30, color: '#c0392b' }, { at: [130, 34] }),
    new_9: words('今日有面', { letters: 30, color: '#2f8a4a' }, { at: [130, 34], hidden }),
  },
  scene: {
    mainSk: figure(hero, { at: [-90, -420], scale: 0.9 }),
    guest: figure(rival, { at: [240, -420], scale: 0.9, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动萝卜给大侠',
      says: '一剑八瓣，雕个花',
      area: [200, 300, chef],
      on: [150, -225],
      size: 80,
      now: 'icon:rose',
      takes: 'luobo',
      front: true,
    },
    {
      id: 2,
      tips: '拖动竹子给大侠',
      says: '这招叫一刀两断，简称筷子',
      area: [200, 300, chef],
      on: [75, -225],
      size: 80,
      now: 'icon:chopsticks',
      takes: 'zhuzi',
      front: true,
    },
    {
      id: 3,
      tips: '拖动冬瓜给大侠',
      says: '破山剑，挖个碗正好',
      area: [200, 300, chef],
      on: [20, -225],
      size: 80,
      now: 'bowl',
      takes: 'donggua',
      front: true,
    },
    {
      id: 4,
      tips: '拖动面团给大侠',
      says: '九九八十一剑，刀削面',
      area: [200, 300, chef],
      on: [115, -180],
      size: 100,
      now: 'noodles',
      takes: 'mian',
      front: true,
    },
    { id: 5, tips: '拖动蓝布给大侠', says: '师父的披风，现在是围裙', area: [200, 300, chef], takes: 'bu' },
    {
      id: 6,
      tips: '拖动木桩给大侠',
      says: '劈成凳子，一人一张',
      area: [200, 300, chef],
      on: [140, -455],
      size: 100,
      now: 'stool',
      takes: 'mutou',
    },
    {
      id: 7,
      tips: '拖动战书给大侠',
      says: '战书裁一裁，背面写菜单',
      area: [200, 300, chef],
      on: [-290, -440],
      size: 110,
      now: 'icon:clipboard',
      takes: 'zhanshu',
    },
    { id: 8, tips: '拖动剑鞘给大侠', says: '剑收好，掏出来的是擀面杖', area: [200, 300, chef], takes: 'jianqiao' },
    { id: 9, tips: '最后拖动招牌到木牌', area: [190, 110, { at: [130, 34] }], takes: 'zhaopai' },
  ],
});
