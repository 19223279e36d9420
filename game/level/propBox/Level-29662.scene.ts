// At full moon he has to sing, and the house below has moved out once already. She keeps him busy until the moon is gone. Then it is her turn.

import { person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const singer = person('man', {
  hair: 'messy',
  wears: 'hoodie',
  mood: 'happy',
  slots: {
    microphone: { icon: 'icon:microphone', at: 'handRight', size: 90 },
    after_3: { icon: 'draw:faceMask', at: 'face', size: 96, dy: 20, hidden },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'joy' },
    while_1: { motion: 'phone', mood: 'smug' },
    while_2: { motion: 'eat', mood: 'happy' },
    while_4: { motion: 'shake', mood: 'cold' },
    while_5: { motion: 'still', mood: 'sad' },
    while_7: { motion: 'think', mood: 'dizzy' },
    while: { motion: 'nod', mood: 'neutral' },
    at_10: { motion: 'shout', mood: 'joy' },
    at_9: { motion: 'still', mood: 'sleepy' },
    at_win2: { motion: 'coverEars', mood: 'scared' },
  },
});
const girl = person('girl', {
  wears: 'cardigan',
  color: 'purple',
  mood: 'worried',
  slots: { after_win2: { icon: 'icon:microphone', at: 'handRight', size: 90, hidden } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'worried' },
    at_lose: { motion: 'coverEars', mood: 'cry' },
    at_win2: { motion: 'shout', mood: 'joy' },
  },
});
const glows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 2.4 });

export default propBoxScene({
  id: 29662,
  name: '月圆夜别出门',
  title: '别让他对着月亮唱歌',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  counts: true,
  view: { at: [0, 155], width: 750 },
  bubbles: {
    talk1: { at: [-215, 75], voice: 'girl' },
    talk2: { at: [70, 125], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk2', '月亮一圆，我嗓子就痒'],
    start2: ['talk1', '别，上个月唱走了三户邻居'],
    not_9: ['talk1', '云太轻，等他安静点再遮'],
    lose: ['talk1', '完了，狼都听哭了'],
    win: ['talk2', '没月亮了，嗓子也不痒了'],
    win2: ['talk1', '那该我唱了，我是没月亮就痒'],
    moon: ['talk2', '你看它多圆，像不像话筒'],
    hush: ['talk1', '让他忙起来，他就忘了唱'],
  },
  vain: { moon: 'moon', area_girl: 'hush', area_role: ['talk2', '咳咳，我先清清嗓子'], else: 'hush' },
  steps: [
    { id: 1, tips: '上滑女孩的口袋，拖动手机给男人', says: ['talk2', '上次唱的有人点赞，是我妈'] },
    { id: 2, tips: '拖动月饼给男人', says: ['talk2', '五仁的，嚼到天亮都行'] },
    { id: 3, tips: '拖动口罩给男人', says: ['talk2', '戴上以后，只有我自己感动'] },
    { id: 4, tips: '拖动冰棍给男人', says: ['talk2', '嗓子冻住了，高音下不来'] },
    { id: 5, tips: '左滑草丛，拖动青蛙给男人', says: ['talk2', '它起得比我准，我先听听'] },
    { id: 6, tips: '拖动木鱼给男人', says: ['talk2', '敲着敲着，我想出家了'] },
    { id: 7, tips: '下滑树上的苹果', says: ['talk2', '砸我一下，突然想学物理'] },
    { id: 8, tips: '点击打开垃圾桶，拖动差评给男人', says: ['talk2', '一星，说我像锯木头'] },
    { id: 9, tips: '拖动乌云到月亮', says: ['talk2', '咦，月亮下班了'] },
    {
      id: 10,
      trap: true,
      errorTips: '您已游戏失败，不能拖动电池给男人',
      says: ['talk2', '喂喂，楼下的朋友你们好吗'],
    },
  ],
  game: {
    roof: picture(backdrop('rooftop', 'moonless')),
    moon: touched('icon:full-moon', { at: [-60, 262], size: 150, has: [glows] }),
    area_9: area([200, 200], { at: [-60, 270] }),
    covered: picture('icon:cloud', { at: [-60, 262], size: 300, hidden }),
    tree: picture('tree', { stands: [300, -330], size: 260 }),
    girlSk: figure(girl, { at: [-215, -330], scale: 0.95 }),
    area_girl: area([170, 330], { at: [-215, -170] }),
    manSk: figure(singer, { at: [70, -340] }),
    area_role: area([210, 400], { at: [70, -150] }),
    slideBox_7: touched('icon:red-apple', { at: [300, -30], size: 86 }),
    propBox_9: carried('icon:cloud', { at: [-290, 200], size: 170 }),
    pocket: touched('phone', { at: [-185, -225], size: 70 }),
    propBox_1: carried('phone', { at: [-185, -190], size: 80, hidden }),
    propBox_5: carried('icon:frog', { at: [-290, -455], size: 110, hidden }),
    bush: touched('grass', { stands: [-290, -520], size: 170 }),
    propBox_2: carried('icon:moon-cake', { at: [-150, -470], size: 110 }),
    propBox_3: carried('faceMask', { at: [-30, -470], size: 130 }),
    propBox_4: carried('popsicle', { at: [80, -470], size: 80 }),
    propBox_6: carried('woodenFish', { at: [180, -470], size: 110 }),
    propBox_10: carried('icon:battery', { at: [0, -600], size: 90 }),
    propBox_8: carried('sheet', { at: [295, -430], size: 80, hidden }),
    bin: touched('icon:trash', { at: [295, -490], size: 110 }),
  },
});
