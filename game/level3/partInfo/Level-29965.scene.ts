// A bride of paper stands at his door at night, and all that is bad for paper does its best. She is an invitation: his old love marries.

import { heart, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, onShelf, picture, words } from '../../../workshop/kit/index.ts';
import { partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const FLOOR = -440;
const card = drawing(
  () =>
    rect(0, 0, 420, 560, '#b8202c', 18) +
    rect(18, 18, 384, 524, '#e0344a', 12) +
    rect(34, 34, 352, 492, 'none', 8, 'stroke="#ffd76a" stroke-width="5"') +
    heart(210, 130, 52, '#ffd76a'),
  () => ({ x: 0, y: 0, width: 420, height: 560 }),
);

const bride = person('oldBride', {
  mood: 'neutral',
  slots: {
    veil: { look: 'redVeil' },
    after_1: { look: 'wet', hidden },
    after_2: { icon: 'snowflake', at: 'chest', size: 110, dy: 40, hidden },
    after_4: { icon: 'draw:moustache', at: 'face', size: 100, z: 99, hidden },
    after_5: { icon: 'draw:tape', at: 'handLeft', size: 70, hidden },
    after_6: { icon: 'draw:sealPrint', at: 'chest', size: 60, dy: -10, hidden },
    after_7: { icon: 'linked-paperclips', at: 'handRight', size: 80, hidden },
    after_8: { icon: 'draw:crack', at: 'chest', size: 100, dy: 70, hidden },
  },
  acts: {
    animation: { motion: 'float', mood: 'neutral' },
    while_3: { motion: 'shake', mood: 'shocked' },
    at_2: { motion: 'still', mood: 'bored' },
  },
});
const groom = person('man', {
  wears: 'pyjamas',
  shoes: 'slippers',
  mood: 'scared',
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    at_9: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'think', mood: 'sad' },
    at_win4: { motion: 'faint', mood: 'cry' },
  },
});
const monk = person('oldMan', {
  wears: 'scholar',
  color: 'orange',
  hair: 'none',
  mood: 'neutral',
  slots: { zhu: { icon: 'prayer-beads', at: 'handRight', size: 80 } },
  acts: { animation: { motion: 'pray', mood: 'neutral' }, at_win3: { motion: 'bow', mood: 'shy' } },
});

export default partInfoScene({
  id: 29965,
  name: '纸新娘上门',
  title: '帮男主赶走纸新娘',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    talk1: { at: [-240, -25], voice: 'man', mood: 'scared' },
    talk2: { at: [145, 80], tail: 'right', voice: 'ghost' },
    talk3: { at: [-90, -45], voice: 'oldMan' },
  },
  lines: {
    start: ['talk2', '小哥哥，我来找你了'],
    start2: ['talk1', '大师快看，她是纸糊的'],
    start3: ['talk3', '纸怕什么，就给她什么'],
    more: ['talk2', '你们真不看看我背面'],
    win: ['', '小美和老王，明天中午结婚'],
    win2: ['talk1', '这是，前女友的请柬'],
    win3: ['talk3', '阿弥陀佛，这个贫僧赶不走'],
    win4: ['talk2', '份子钱八百，不收纸钱'],
  },
  vain: { nan: ['talk1', '别给我呀，给她'], dashi: ['talk3', '贫僧不怕这个'] },
  steps: [
    { id: 1, tips: '拖动水壶给纸新娘', says: ['talk2', '淋湿了，正好把皱压平'] },
    { id: 2, tips: '拖动剪刀给纸新娘', says: ['talk2', '手艺真好，把我剪成窗花了'] },
    { id: 3, tips: '拖动风扇给纸新娘', says: ['talk2', '吹出去了，又从窗户飘回来'] },
    { id: 4, tips: '拖动铅笔给纸新娘', says: ['talk2', '你给我画胡子，礼貌吗'] },
    { id: 5, tips: '拖动胶带给纸新娘', says: ['talk2', '谢谢，破的地方粘上了'] },
    { id: 6, tips: '拖动印章给纸新娘', says: ['talk2', '盖了章，我就是正式的了'] },
    { id: 7, tips: '拖动回形针给纸新娘', says: ['talk2', '别夹，我不是发票'] },
    { id: 8, tips: '拖动墨水给纸新娘', says: ['talk2', '这裙子一张纸才剪一条'] },
    { id: 9, tips: '左滑纸新娘，翻过来看看', says: ['talk2', '早让你们看背面'] },
    { id: 10, says: ['talk2', '动手动脚的，那今晚我不走了'] },
  ],
  game: {
    street: picture(backdrop('ancientStreet', 'creepy')),
    nan: figure(groom, { at: [-250, FLOOR], scale: 0.82 }),
    dashi: figure(monk, { at: [-95, FLOOR], scale: 0.8 }),
    mainSk: figure(bride, { at: [150, FLOOR + 10], scale: 0.98 }),
    after_9: group(
      {
        card: picture(card, { at: [150, -170] }),
        xi: words('囍', { letters: 120, color: '#ffd76a' }, { at: [150, -170] }),
        ming: words('小美和老王', { letters: 44, color: '#ffe9b0' }, { at: [150, -290] }),
        fen: words('份子钱八百', { letters: 34, color: '#ffe9b0' }, { at: [150, -360] }),
      },
      { hidden },
    ),
  },
  boxes: {
    xinniang: touched([210, 400], { at: [150, -200] }),
    huo: onShelf({
      shui: ['wateringCan', '水壶'],
      jiandao: ['icon:scissors', '剪刀'],
      fengshan: ['fan', '风扇'],
      qianbi: ['icon:pencil', '铅笔'],
      jiaodai: ['tape', '胶带'],
      yinzhang: ['stampSeal', '印章'],
      huixing: ['icon:linked-paperclips', '回形针'],
      moshui: ['icon:black-nib', '墨水'],
    }),
  },
});
