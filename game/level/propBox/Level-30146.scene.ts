// A pole falls from a window onto a scholar, and he takes it for love. Whatever she throws after it, he finds a sweet reason for. The pole was her neighbour's.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const scholar = person('scholar', {
  mood: 'love',
  slots: {
    fan: { icon: 'folding-hand-fan', at: 'handRight', size: 110 },
    plaster: { look: 'plaster' },
  },
  acts: {
    animation: { motion: 'dance', mood: 'love' },
    while: { motion: 'happy', mood: 'love' },
    at_win: { motion: 'bow', mood: 'love' },
    at_win3: { motion: 'run', mood: 'scared' },
    at_lose: { motion: 'faint', mood: 'dizzy' },
  },
});
const lady = person('consort', {
  mood: 'angry',
  acts: {
    animation: { motion: 'argue', mood: 'angry' },
    while: { motion: 'throw', mood: 'angry' },
    at_win: { motion: 'coverEyes', mood: 'sad' },
    at_win3: { motion: 'laugh', mood: 'joy' },
  },
});
const neighbour = person('oldWoman', {
  mood: 'shy',
  slots: { pole: { icon: 'draw:stick', at: 'handRight', size: 200 } },
  acts: { animation: { motion: 'wave', mood: 'love' } },
});

export default propBoxScene({
  id: 30146,
  name: '窗下掉竹竿',
  title: '帮她把书生赶走',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, 185], width: 740 },
  bubbles: {
    talk1: { at: [-80, 150], tail: 'right', voice: 'man' },
    talk2: { at: [60, 245], tail: 'right', voice: 'woman' },
    talk3: { at: [235, -20], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['talk1', '姑娘，你掉的竹竿砸中我了，缘分'],
    start2: ['talk2', '不是我掉的，你快走'],
    lose: ['talk2', '完了，这下得养他一辈子'],
    not_9: ['talk2', '先扔别的，水留到最后'],
    win: ['talk1', '姑娘的心意我懂，我上来提亲'],
    win2: ['talk3', '公子，竹竿是我掉的，我答应了'],
    win3: ['talk1', '我想起来了，我还得赶考'],
  },
  vain: { area_lady: ['talk2', '别给我，给他，往头上给'], neighbourDoor: ['talk3', '谁呀，我还在梳头呢'] },
  steps: [
    { id: 1, tips: '拖动扫把给书生', says: ['talk1', '她让我扫干净门口，好来接她'] },
    { id: 2, tips: '拖动一只鞋给书生', says: ['talk1', '一人一只，这叫成双成对'] },
    { id: 3, tips: '拖动白菜给书生', says: ['talk1', '百财，彩礼都替我想好了'] },
    { id: 4, tips: '拖动写着滚的信给书生', says: ['talk1', '滚，滚滚红尘的滚'] },
    { id: 5, tips: '拖动钟给书生', says: ['talk1', '送钟，一见钟情的钟'] },
    { id: 6, tips: '拖动梨给书生', says: ['talk1', '一整个梨，是不分离的意思'] },
    { id: 7, tips: '拖动镜子给书生', says: ['talk1', '让我照照，是说我好看'] },
    { id: 8, tips: '点击门口的狗', says: ['talk1', '连狗都出来认姑爷了'] },
    { id: 9, tips: '点击窗边的水盆', says: ['talk1', '怕我热着，给我冲个凉'] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能拖动花盆给书生', says: ['talk1', '好沉的一片心'] },
  ],
  game: {
    street: picture(backdrop('ancientStreet')),
    ladySk: figure(lady, { at: [205, 10], scale: 0.6 }),
    area_lady: area([170, 200], { at: [205, 170] }),
    sill: picture('fence', { at: [205, 45], size: [300, 90] }),
    basin: touched('basin', { at: [85, 115], size: 160 }),
    drops: picture('splash', { at: [-100, 30], size: 190, hidden }),
    neighbourDoor: touched('door', { stands: [250, -325], size: 150 }),
    after_win2: figure(neighbour, { at: [180, -335], scale: 0.8, hidden }),
    dogBox: touched('dog', { stands: [95, -340], size: 130 }),
    pole: picture('bamboo', { at: [-290, -320], size: 190, angle: 80 }),
    scholarSk: figure(scholar, { at: [-120, -325], scale: 0.95 }),
    area_role: area([260, 440], { at: [-120, -110] }),
    list: onTwoShelves({
      propBox_6: ['icon:pear', '梨'],
      propBox_3: ['icon:leafy-green', '白菜'],
      propBox_10: ['icon:potted-plant', '花盆'],
      propBox_1: ['icon:broom', '扫把'],
      propBox_7: ['icon:mirror', '镜子'],
      propBox_5: ['icon:mantelpiece-clock', '钟'],
      propBox_4: ['icon:envelope', '信'],
      propBox_2: ['icon:womans-flat-shoe', '一只鞋'],
    }),
  },
});
