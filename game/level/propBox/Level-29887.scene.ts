// The boss comes out of his office, red with anger, and a clerk has ten ideas. He is angry with himself: he forgot to pay the wages.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size, hidden }) as const;

const boss = person('boss', {
  mood: 'angry',
  slots: {
    flower: held('tulip'),
    photo: held('draw:photo'),
    fan: held('folding-hand-fan', 120),
    cake: held('birthday-cake'),
    plant: held('draw:plant', 120),
    money: held('money-bag'),
  },
  acts: {
    animation: { motion: 'stomp', mood: 'angry' },
    while_1: { motion: 'think', mood: 'shy', shows: ['photo'] },
    while_2: { motion: 'happy', mood: 'love', shows: ['flower'] },
    while_3: { motion: 'clap', mood: 'joy' },
    while_4: { motion: 'coverEars', mood: 'shocked' },
    while_5: { motion: 'eat', mood: 'joy', shows: ['cake'] },
    while_6: { motion: 'lookAround', mood: 'shocked' },
    while_7: { motion: 'wipe', mood: 'happy', shows: ['fan'] },
    while_8: { motion: 'shake', mood: 'dizzy' },
    while_9: { motion: 'hug', mood: 'sad', shows: ['plant'] },
    at_lose: { motion: 'point', mood: 'cry' },
    at_win: { motion: 'still', mood: 'neutral' },
    at_win2: { motion: 'bow', mood: 'shy' },
  },
});
const clerk = person('clerk', {
  mood: 'scared',
  slots: { mic: held('microphone', 80) },
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    while_4: { motion: 'shout', mood: 'joy', shows: ['mic'] },
    at_win: { motion: 'wipe', mood: 'happy' },
    at_win3: { motion: 'stomp', mood: 'angry' },
  },
});

export default propBoxScene({
  id: 29887,
  name: '老板你冷静',
  title: '让老板消气',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -100], width: 740 },
  bubbles: { talk1: { at: [190, 115], tail: 'right', voice: 'man' }, talk2: { at: [-200, 105], voice: 'man' } },
  lines: {
    start: ['talk1', '气死我了，谁也别拦我'],
    start2: ['talk2', '老板出来了，我啥也没干呀'],
    lose: ['talk1', '连你也要走，公司散了吧'],
    win: ['talk2', '老板，您到底生谁的气'],
    win2: ['talk1', '我自己，上个月工资忘发了'],
    win3: ['talk2', '老板，这下该我冷静了'],
  },
  vain: { area_lf: ['talk2', '我冷静着呢，快给他'], else: ['talk1', '拿走，我正气着呢'] },
  steps: [
    { id: 1, tips: '拖动老照片给老板', says: ['talk1', '我小时候，多好哄呀'] },
    { id: 2, tips: '拖动花给老板', says: ['talk1', '真香，我骂到哪了'] },
    { id: 3, tips: '点击电视看股票', says: ['talk1', '涨了？坐下慢慢说'] },
    { id: 4, tips: '拖动话筒给员工', says: ['talk1', '别唱了，我忘了为啥生气'] },
    { id: 5, tips: '拖动蛋糕给老板', says: ['talk1', '甜的，火掉下去一半'] },
    { id: 6, tips: '双击百叶窗', says: ['talk1', '外面下雪了？不是，是墙皮'] },
    { id: 7, tips: '拖动扇子给老板', says: ['talk1', '凉快点了，再扇两下'] },
    { id: 8, tips: '长按按摩椅', says: ['talk1', '左边点，对，这事就算了'] },
    { id: 9, tips: '拖动盆栽给老板', says: ['talk1', '它比我还蔫，我不跟它急'] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能拖动钱给老板', says: ['talk1', '你给我钱？你不干了？'] },
  ],
  game: {
    office: picture(backdrop('office')),
    before_6: picture('blind', { at: [-60, 245], size: 190 }),
    after_6: picture('window', { at: [-60, 245], size: 180, hidden }),
    doubleBox_6: touched([190, 190], { at: [-60, 245] }),
    clickBox_3: touched(drawProp('television', {}), { at: [-280, 190], size: 150 }),
    while_3: picture('icon:chart-increasing', { at: [-280, 195], size: 70, hidden }),
    longBox_8: touched('armchair', { stands: [0, -400], size: 190 }),
    employee: figure(clerk, { at: [-230, -455], scale: 1 }),
    area_lf: area([190, 440], { at: [-230, -240] }),
    area_4: area([190, 440], { at: [-230, -240] }),
    mainRole: figure(boss, { at: [210, -455], scale: 1.04 }),
    area_role: area([230, 450], { at: [210, -240] }),
    propBox_1: carried('photo', { stands: [-315, -650], size: 95 }),
    propBox_2: carried('icon:tulip', { stands: [-215, -650], size: 84 }),
    propBox_4: carried('icon:microphone', { stands: [-120, -650], size: 80 }),
    propBox_5: carried('icon:birthday-cake', { stands: [-25, -650], size: 90 }),
    propBox_7: carried('icon:folding-hand-fan', { stands: [75, -650], size: 95 }),
    propBox_9: carried('plant', { stands: [180, -655], size: 90 }),
    propBox_10: carried('icon:money-bag', { stands: [290, -650], size: 90 }),
  },
});
