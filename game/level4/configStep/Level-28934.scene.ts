// A bat brings the count the news that the dentist is on her way. Everything that has teeth is brushed, the piano included. But she has come for his blood.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const shine = 'sparkles';

const count = person('vampire', {
  mood: 'scared',
  slots: { after_10: { icon: 'toothbrush', at: 'face', size: 110, dx: 40, dy: 40, hidden } },
  acts: {
    at_10: { motion: 'still', mood: 'neutral' },
    at_win: { motion: 'still', mood: 'joy' },
    at_win3: { motion: 'shake', mood: 'scared' },
    at_win4: { motion: 'faint', mood: 'dizzy' },
    at_lose: { motion: 'coverEyes', mood: 'cry' },
  },
});
const dentist = person('doctor', {
  hair: 'ponytail',
  mood: 'happy',
  slots: { zhen: { icon: 'syringe', at: 'handLeft', size: 130, hidden } },
  acts: {
    at_come: 'walk',
    at_win2: { motion: 'nod', mood: 'happy' },
    at_win3: { motion: 'give', mood: 'happy', shows: ['zhen'] },
    at_win4: { motion: 'still', mood: 'shocked', shows: ['zhen'] },
    at_lose: { motion: 'angry', mood: 'angry' },
  },
});

export default doorScene({
  id: 28934,
  name: '蝙蝠来报信',
  title: '刷完所有牙齿再开门',
  levelType: '动脑',
  view: { at: [-20, -60], width: 750 },
  bubbles: {
    talk1: { at: [-80, 90], voice: 'man' },
    talk2: { at: [235, 85], tail: 'right', voice: 'woman' },
    talk3: { at: [45, 265], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk3', '伯爵，牙医上山了'],
    start2: ['talk1', '快刷牙，我三百年没复查了'],
    not_12: ['talk1', '先别开，屋里还有没刷的牙'],
    win: ['talk1', '大夫你看，全家牙都刷了'],
    win2: ['talk2', '真白，不过今天不看牙'],
    win3: ['talk2', '今天抽血'],
    win4: ['talk3', '他晕血，一直没好意思说'],
    lose: ['talk2', '连锯子都一嘴牙垢，补吧'],
  },
  tray: { what: 'icon:toothbrush', count: 12, size: 96 },
  room: {
    castle: picture(backdrop('room', 'creepy')),
    men: door(12),
    guancai: picture('coffin', { stands: [-290, -209], scale: 0.75 }),
    jia: picture('wallShelf', { at: [-130, 130], size: 300 }),
  },
  scene: {
    mainSk: figure(count, { at: [-80, -420], scale: 0.94 }),
    guest: figure(dentist, { at: [235, -420], scale: 0.9, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动牙刷到蝙蝠',
      says: ['talk3', '我就两颗，刷完还你'],
      at: [40, 210],
      size: 110,
      was: 'icon:bat',
      gets: [shine, 80],
      moves: 'float',
    },
    {
      id: 2,
      tips: '拖动牙刷到梳子',
      says: '梳子牙最齐，天天咬头发',
      on: [-230, 145],
      size: 100,
      was: 'comb',
      gets: shine,
    },
    {
      id: 3,
      tips: '拖动牙刷到骷髅',
      says: '骷髅天天咧嘴笑，牙最上镜',
      on: [-125, 145],
      size: 90,
      was: 'icon:skull',
      gets: shine,
    },
    {
      id: 4,
      tips: '拖动牙刷到南瓜灯',
      says: '它牙缝大，好刷',
      on: [-30, 145],
      size: 90,
      was: 'icon:jack-o-lantern',
      gets: shine,
    },
    {
      id: 5,
      tips: '拖动牙刷到钢琴键盘',
      says: '这么多颗黑的，得补',
      on: [-190, -455],
      size: 150,
      was: 'icon:musical-keyboard',
      gets: shine,
    },
    {
      id: 6,
      tips: '拖动牙刷到锯子',
      says: '锯子牙疼，咬木头咬的',
      at: [-150, 300],
      size: 120,
      was: 'icon:carpentry-saw',
      gets: shine,
    },
    {
      id: 7,
      tips: '拖动牙刷到鳄鱼',
      says: '刷它的时候，手要快',
      on: [80, -455],
      size: 160,
      was: 'icon:crocodile',
      gets: shine,
    },
    {
      id: 8,
      tips: '拖动牙刷到耙子',
      says: '耙子缺一颗，别告诉大夫',
      on: [110, -250],
      size: 190,
      was: 'rake',
      gets: shine,
    },
    {
      id: 9,
      tips: '拖动牙刷到齿轮',
      says: '齿轮全身都是牙，我刷了一圈',
      at: [-290, 230],
      size: 110,
      was: 'cog',
      gets: shine,
    },
    { id: 10, tips: '拖动牙刷给伯爵', says: '薄荷味的，辣死我了', area: [160, 210, { at: [-80, -40] }] },
    {
      id: 11,
      tips: '拖动牙刷到拉链包',
      says: '拉链也是牙，两排对着咬',
      on: [300, -455],
      size: 110,
      was: 'icon:luggage',
      gets: shine,
    },
    { id: 12, tips: '最后拖动牙刷到门', area: DOOR },
  ],
});
