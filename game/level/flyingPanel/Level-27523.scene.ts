// The sedan chair is already waiting for a bride who has just got up, and her grandmother has views on weddings.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/** White wedding dresses would not be seen on a white card. */
const [SHORT, LONG] = ['#d6e6ff', '#ffd3e3'] as const;

const bride = person('woman', {
  hair: 'tangled',
  hairColor: 'black',
  wears: 'pyjamas',
  color: 'purple',
  acts: {
    at_over: { motion: 'wave', mood: 'smug' },
    at_won: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'no', mood: 'worried' },
  },
});
const grandmother = person('oldWoman', {
  color: 'red',
  mood: 'happy',
  slots: { hongbao: { icon: 'red-envelope', at: 'handRight', size: 80, hidden: true } },
  acts: {
    at_right: { motion: 'nod', mood: 'joy' },
    at_wrong: { motion: 'shout', mood: 'angry' },
    at_won: { motion: 'give', mood: 'smug', shows: ['hongbao'] },
  },
});
const groom = person('groom', {
  wears: 'scholar',
  color: 'red',
  acts: { animation: { motion: 'wave', mood: 'love' }, at_lost: { motion: 'scared', mood: 'shocked' } },
});

export default dressUpScene({
  id: 27523,
  loses: BY_PANELS,
  name: '凤冠霞帔别选错',
  title: '打扮中式新娘',
  levelType: '变美',
  view: { at: [0, -185], width: 620 },
  effect: 'hearts',
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    nainai_talk: { at: [250, -140], tail: 'right', voice: 'oldWoman' },
    groom_talk: { at: [215, 40], tail: 'right', voice: 'man' },
    nainai_talk2: { at: [-230, -60], voice: 'oldWoman' },
  },
  speaks: 'nv_talk',
  endsEarly: true,
  soundsRight: true,
  mistake: tip => `您的操作已失误，正确操作为:${tip}`,
  lines: {
    start: ['nainai_talk', '花轿到了，按老规矩穿，红包管够'],
    over: ['nv_talk', '打扮好了，起轿'],
    won: ['nainai_talk2', '红包也按老规矩，两个铜板'],
    lost: ['groom_talk', '这位娘子，你是不是上错花轿了'],
    nothing: ['nainai_talk', '别站中间，左边右边挑一个'],
  },
  steps: [
    {
      asks: '先把这鸡窝头盘上去',
      hides: ['hair'],
      left: ['中式盘发', 'head', '盘得真紧，笑都笑不动了', { hair: 'palace', color: 'black' }],
      right: ['洋气卷发', 'head', ['nainai_talk', '一早上没看住，咋让电给打了'], { hair: 'curly', color: 'blonde' }],
      answer: 'left',
    },
    {
      asks: '脖子酸不酸，全看头上这件',
      left: [
        '白头纱',
        'head',
        ['nainai_talk', '大喜的日子，披个蚊帐干啥'],
        [{ look: 'longVeil' }, { look: 'veilHat' }],
      ],
      right: ['凤冠', 'head', '五斤重，嫁妆全在头上了', { look: 'phoenixHat' }],
      answer: 'right',
    },
    {
      asks: '脸上要喜气，见谁都像在笑',
      left: ['中式妆容', 'head', '粉有点厚，一笑就掉渣', [{ look: 'makeup' }, { look: 'lipstick' }]],
      right: ['烟熏妆', 'head', ['nainai_talk', '咋抹成这样，刚掏完灶膛呀'], { look: 'smokyEyes' }],
      answer: 'left',
    },
    {
      asks: '脖子上那件，奶奶要咬一口验验',
      left: [
        '珍珠项链',
        drawProp('necklace', { color: '#e3bfd4' }),
        ['nainai_talk', '这珍珠，奶茶里捞的吧'],
        { look: 'necklace', color: 'white' },
      ],
      right: [
        '金项链',
        drawProp('necklace', { color: 'gold' }),
        '奶奶咬过了，是真金',
        { look: 'necklace', color: 'gold' },
      ],
      answer: 'right',
    },
    {
      asks: '手上那件，戴了吃饭得人喂',
      left: [
        '大钻戒',
        'icon:ring',
        ['nainai_talk', '这么大一块冰糖，快含着'],
        { icon: 'ring', at: 'handLeft', size: 70 },
      ],
      right: ['护甲', 'nailGuards', '真好看，就是手机解不了锁', { look: 'longNails', color: 'gold' }],
      answer: 'right',
    },
    {
      asks: '轿子门矮，鞋要平底的',
      hides: ['shoes'],
      left: ['绣花鞋', 'clothShoes', '奶奶绣了三年，小了两码', { shoes: 'flats', color: 'red' }],
      right: [
        '高跟鞋',
        'icon:high-heeled-shoe',
        ['nainai_talk', '踩着高跷，轿子门进不去'],
        { shoes: 'heels', color: 'wine' },
      ],
      answer: 'left',
    },
    {
      asks: '两件都不中式，后面好像还压着一件',
      hides: ['clothes'],
      left: ['短婚纱', 'whole', ['nainai_talk', '腿冷不冷，快盖上毯子'], { wear: 'modern', color: SHORT }],
      right: ['长婚纱', 'whole', ['nainai_talk', '拖这么长，门口都扫干净了'], { wear: 'wedding', color: LONG }],
      third: ['汉服', 'whole', '压箱底的，一股樟脑味', { wear: 'palace' }],
      opening: 'away',
      tip: '左滑左边的婚纱，右滑右边的婚纱',
      answer: 'third',
    },
    {
      asks: '手里拿个能挡脸的',
      left: [
        '捧花',
        'icon:bouquet',
        ['nainai_talk', '买葱就买葱，还扎个蝴蝶结'],
        { icon: 'bouquet', at: 'handRight', size: 130 },
      ],
      right: [
        '扇子',
        'icon:folding-hand-fan',
        '一会儿打哈欠，拿它挡着',
        { icon: 'folding-hand-fan', at: 'handRight', size: 120 },
      ],
      answer: 'right',
    },
  ],
  s1: {
    room: picture(backdrop('weddingRoom')),
    nainai: figure(grandmother, { at: [285, -560], scale: 0.8 }),
    nv: figure(bride, { at: [0, -540], scale: 0.95 }),
  },
  s2: {
    street: picture(backdrop('ancientStreet')),
    sedanChair: picture('sedanChair', { stands: [30, -281], scale: 1.2 }),
    nainai2: figure(grandmother, { at: [-270, -420], scale: 0.72 }),
    jiesuan_nan: figure(groom, { at: [235, -480], scale: 0.92 }),
    jiesuan_nv: figure(bride, { at: [-40, -540], scale: 1 }),
  },
});
