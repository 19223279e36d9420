// A swordswoman dresses for a duel, and only wants to be able to move. Her enemy has dressed for looks, and treads on his cloak.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const CLOTH = { color: 'red', collar: 'cream', sleeve: 'short', sash: 'cream' } as const;
const SLEEVES = { color: 'pink', trim: 'white' } as const;
const BREECHES = { color: 'brown', ease: 8, length: 0.8 } as const;
const TRAIN = { color: 'pink', length: 0.97, flare: 80, hem: 'wavy', folds: 6 } as const;

const heroine = person('woman', {
  hair: 'long',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    kuzi: { wear: 'trousers', color: 'cream', ease: 5 },
    yifu: { wear: 'top', color: 'cream', sleeve: 'long', loose: 0.6 },
  },
  acts: {
    at_start: { motion: 'kick', mood: 'smug' },
    at_over: { motion: 'kick', mood: 'joy' },
    at_won: { motion: 'crossArms', mood: 'bored' },
    at_won_2: { motion: 'crossArms', mood: 'bored' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_won_4: { motion: 'point', mood: 'smug' },
    at_lost_2: { motion: 'pull', mood: 'worried' },
  },
});
const enemy = person('scholar', {
  hair: 'long',
  hairColor: 'white',
  color: 'purple',
  slots: {
    pifeng: { look: 'cape', color: 'red' },
    guan: { icon: 'crown', at: 'head', size: 90, dy: -20 },
    yumao: { icon: 'feather', at: 'head', size: 110, dx: 30, dy: -60 },
  },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'smug' },
    at_won: { motion: 'handsOnHips', mood: 'smug' },
    at_won_2: { motion: 'dance', mood: 'smug' },
    at_won_3: { pose: 'kneel', motion: 'still', mood: 'dizzy' },
    at_won_4: { pose: 'kneel', motion: 'cry', mood: 'cry' },
    at_lost: { motion: 'point', mood: 'joy' },
  },
});

export default dressUpScene({
  id: 28385,
  name: '女侠穿啥去打架',
  title: '穿得能打，去决斗',
  levelType: '变美',
  view: {
    at: [0, -150],
    width: 720,
    of: {
      cliff0: picture(backdrop('cliff')),
      nv0: figure(heroine, { at: [-150, -560] }),
      di0: figure(enemy, { at: [140, -560] }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    nv_talk2: { at: [-170, 20], voice: 'woman' },
    di_talk: { at: [190, 50], tail: 'right', voice: 'man', mood: 'happy' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '明早决斗，得穿得抬得动腿'],
    over: ['nv_talk', '收拾好了，决斗去'],
    won: ['di_talk', '慢着，等我把披风抖开'],
    won_2: ['nv_talk2', '抖了半个时辰了'],
    won_3: ['di_talk', '哎哟，谁踩我披风'],
    won_4: ['nv_talk2', '你自己，打完了没，我回家喂鸡'],
    lost: ['di_talk', '女侠，选美在隔壁山头'],
    lost_2: ['nv_talk2', '等等，我先把自己解开'],
    nothing: ['nv_talk', '站中间，俩暗器都打着我了'],
  },
  steps: [
    {
      asks: '上身要抡得开胳膊',
      hides: ['yifu'],
      left: ['粗布短褂', outfit('top', CLOTH), '胳膊转一圈，风都来了', { wear: 'top', ...CLOTH }],
      right: ['大水袖', outfit('palace', SLEEVES), '拳头到了，袖子还在山下', { wear: 'palace', ...SLEEVES }],
      answer: 'left',
    },
    {
      asks: '下身要踢得起腿',
      hides: ['kuzi'],
      left: ['拖地长裙', outfit('skirt', TRAIN), '一转身，把自己捆上了', { wear: 'skirt', ...TRAIN }],
      right: ['灯笼裤', outfit('trousers', BREECHES), '踢过头顶，裤子没响', { wear: 'trousers', ...BREECHES }],
      answer: 'right',
    },
    {
      asks: '山路都是石头，脚上穿啥',
      hides: ['shoes'],
      left: ['恨天高', 'alone', '站稳就已经费了八成功力', { shoes: 'heels', color: 'red' }],
      right: ['草鞋', 'alone', '跑丢一只，路边再编一只', { shoes: 'flats', color: 'yellow' }],
      answer: 'right',
    },
    {
      asks: '这长头发，一打就糊脸上',
      hides: ['hair'],
      left: ['丸子头', 'head', '想揪我头发，没门', { hair: 'bun', color: 'black' }],
      right: ['大波浪', 'head', '打了十招，九招打的头发', { hair: 'wavy', color: 'black' }],
      answer: 'left',
    },
    {
      asks: '兵器要大点的，使着顺手',
      left: ['擀面杖', 'rollingPin', '天天擀面，它比剑听话', { icon: 'draw:rollingPin', at: 'handRight', size: 170 }],
      right: [
        '绣花针',
        'icon:sewing-needle',
        '扎他十针，他说挺解乏',
        { icon: 'sewing-needle', at: 'handRight', size: 90 },
      ],
      answer: 'left',
    },
    {
      asks: '脸上要有杀气，还不怕出汗',
      left: ['烟熏妆', 'head', '一出汗，像只黑眼圈的熊', { look: 'smokyEyes' }],
      right: ['一字浓眉', 'head', '眉毛一立，狗都坐下了', { look: 'monobrow' }],
      answer: 'right',
    },
    {
      asks: '这俩帮手靠不住，中间好像有道缝',
      left: ['鹦鹉', 'icon:parrot', '它给对面喊加油'],
      right: ['大公鸡', 'icon:rooster', '它只管叫，不管打'],
      third: [
        '武功秘籍',
        'icon:closed-book',
        '就一页，写着趁他没站稳',
        { icon: 'closed-book', at: 'handLeft', size: 80 },
      ],
      opening: 'split',
      answer: 'third',
    },
  ],
  s1: {
    village: picture(backdrop('village', 'evening')),
    nv: figure(heroine, { at: [0, -540] }),
  },
  s2: {
    cliff: picture(backdrop('cliff')),
    di: figure(enemy, { at: [130, -540] }),
    jiesuan_nv: figure(heroine, { at: [-180, -540] }),
  },
});
