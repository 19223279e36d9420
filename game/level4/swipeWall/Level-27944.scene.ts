// Two ghosts ask a man eight questions at night, and only the number of letters decides. It is the crossword puzzle of their paper.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const man = person('man', {
  hair: 'spiky',
  wears: 'hoodie',
  color: 'orange',
  mood: 'scared',
  slots: { bao: { icon: 'backpack', at: 'handLeft', size: 90 } },
  acts: {
    at_start: { motion: 'scared', mood: 'scared' },
    at_over: { motion: 'wipe', mood: 'happy' },
    at_won: { motion: 'still', mood: 'shocked' },
    at_won_2: { motion: 'wave', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'cry' },
    at_lost: { motion: 'scared', mood: 'shocked' },
    at_lost_2: { motion: 'write', mood: 'cry' },
  },
});
const ghost = (gender: 'she' | 'he') =>
  person('ghost', {
    hair: gender === 'she' ? 'long' : 'short',
    hairColor: 'black',
    slots: {
      bao: { icon: 'newspaper', at: 'chest', size: 150, dy: 50, z: 95, hidden: true },
      bi: { icon: 'pencil', at: 'handRight', size: 80, hidden: true },
    },
    acts: {
      animation: { motion: 'float', mood: 'neutral' },
      at_right: { motion: 'float', mood: 'joy', shows: ['bi'] },
      at_wrong: { motion: 'no', mood: 'evil' },
      at_over: { motion: 'float', mood: 'happy', shows: ['bi'] },
      at_won: { motion: 'float', mood: 'joy', shows: ['bao'] },
      at_won_2: { motion: 'float', mood: 'happy', shows: ['bao'] },
      at_won_3: { motion: 'float', mood: 'smug', shows: ['bao'] },
      at_lost: { motion: 'haunt', mood: 'smug' },
    },
  });

export default dressUpScene({
  id: 27944,
  name: '答错被诡抓走',
  title: '答对八道题就能走',
  levelType: '动脑',
  who: 'nan',
  copies: ['jiesuan_nan'],
  view: { at: [0, -155], width: 740 },
  bubbles: {
    nan_talk: { at: [0, 0], voice: 'man' },
    nv_talk: { at: [-250, 20], voice: 'woman' },
    gui_talk: { at: [250, 20], tail: 'right', voice: 'man' },
    nv_talk2: { at: [-240, 30], voice: 'woman', mood: 'happy' },
    nan_talk2: { at: [0, 50], voice: 'man' },
    gui_talk2: { at: [240, 30], tail: 'right', voice: 'man', mood: 'happy' },
  },
  speaks: 'nan_talk',
  lines: {
    start: ['nv_talk', '小哥哥，答对八题就放你走'],
    start_2: ['gui_talk', '数清楚，几个字就是几个字'],
    over: ['nan_talk', '答完了，你俩拿笔记啥呢'],
    won: ['nv_talk2', '填满了，这报纸卡了我们一百年'],
    won_2: ['nan_talk2', '填字游戏呀，那我走了'],
    won_3: ['gui_talk2', '慢走，明晚的报纸也到了'],
    lost: ['gui_talk2', '错了，留下来陪我们查字典'],
    lost_2: ['nan_talk2', '能先从拼音查起不'],
    nothing: ['nv_talk', '不说话，格子可就空着了'],
  },
  steps: [
    {
      asks: '两个字，晚上看见最吓人的是啥',
      left: ['没关的水龙头', 'faucet', ['gui_talk', '是吓人，可多出四个字']],
      right: ['账单', 'icon:receipt', '账单，比你俩吓人多了'],
      answer: 'right',
    },
    {
      asks: '三个字，小孩听见就跑的是啥',
      left: ['写作业', 'exerciseBook', '写作业，喊完人都到村口了'],
      right: ['洗澡', 'bathtub', ['nv_talk', '我儿子也怕，可少了一个字']],
      answer: 'left',
    },
    {
      asks: '一个字，越急越找不着的是啥',
      left: ['钥匙', 'icon:key', ['nv_talk', '钥匙俩字，挤不进去']],
      right: ['笔', 'icon:pen', '笔，你们手里那支就是我的'],
      answer: 'right',
    },
    {
      asks: '四个字，妈妈天天说的是啥',
      left: ['多穿衣服', 'icon:coat', '多穿衣服，三伏天她也这么说'],
      right: ['早点睡', 'bed', ['gui_talk', '我妈也说，可是缺一个字']],
      answer: 'left',
    },
    {
      asks: '三个字，老板一提就没下文的是啥',
      left: ['奖金', 'banknotes', ['nv_talk', '俩字，跟你的奖金一样不够']],
      right: ['下个月', 'icon:calendar', '下个月，我等了三年的下个月'],
      answer: 'right',
    },
    {
      asks: '两个字，冰箱里最先没的是啥',
      left: ['西瓜', 'icon:watermelon', '西瓜，中间那口最先没'],
      right: ['冰淇淋', 'icon:soft-ice-cream', ['gui_talk', '化了也还是三个字']],
      answer: 'left',
    },
    {
      asks: '五个字，天下最难的事。双击左边补全',
      left: ['早起', 'icon:alarm-clock', ['gui_talk', '是难，可是还差三个字']],
      right: ['放手机', 'phone', ['nv_talk', '难是难，还是不够长']],
      third: ['冬天里早起', 'icon:cold-face', '冬天里早起，我练了二十年'],
      opening: 'double',
      answer: 'third',
    },
    {
      asks: '两个字，你现在最想干啥',
      left: ['回家', 'icon:house', '回家，这题我会抢答'],
      right: ['上厕所', 'toilet', ['gui_talk', '憋着，你多了一个字']],
      answer: 'left',
    },
  ],
  s1: {
    house: picture(backdrop('hauntedHouse', 'creepy')),
    nvgui: figure(ghost('she'), { at: [-270, -430], scale: 0.82 }),
    nangui: figure(ghost('he'), { at: [270, -430], scale: 0.82 }),
    nan: figure(man, { at: [0, -560] }),
  },
  s2: {
    house2: picture(backdrop('hauntedHouse', 'creepy')),
    nvgui2: figure(ghost('she'), { at: [-235, -500], scale: 0.95 }),
    nangui2: figure(ghost('he'), { at: [235, -500], scale: 0.95 }),
    jiesuan_nan: figure(man, { at: [0, -560] }),
  },
});
