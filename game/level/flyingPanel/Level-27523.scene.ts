// The sedan chair is already waiting for a bride who has just got up, and her grandmother has views on weddings.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, fullLength, picture, portrait } from '../../../workshop/kit/index.ts';
import { flyingPanelScene } from './flyingPanel.scene.ts';

/** White wedding dresses would not be seen on a white card. */
const [SHORT, LONG] = ['#d6e6ff', '#ffd3e3'] as const;

/** As she got up, and whatever a panel can bring. */
const bride = person('woman', {
  hair: 'tangled',
  hairColor: 'black',
  wears: 'pyjamas',
  color: 'pink',
  slots: {
    toufa1: { hair: 'curly', color: 'blonde', hidden: true },
    toufa2: { hair: 'palace', color: 'black', hidden: true },
    toushaa: { look: 'longVeil', hidden: true },
    toushab: { look: 'veilHat', hidden: true },
    fengguan: { look: 'phoenixHat', hidden: true },
    tou2: { look: 'smokyEyes', hidden: true },
    tou3: { look: 'makeup', hidden: true },
    zuihong: { look: 'lipstick', hidden: true },
    tui2: { shoes: 'heels', color: 'blue', hidden: true },
    tui3: { shoes: 'flats', color: 'red', hidden: true },
    yifu1: { wear: 'wedding', color: LONG, hidden: true },
    yifu2: { wear: 'palace', hidden: true },
    yifu3: { wear: 'modern', color: SHORT, hidden: true },
    peishi1: { look: 'necklace', color: 'white', hidden: true },
    peishi2: { look: 'necklace', color: 'gold', hidden: true },
    jiezi: { icon: 'ring', at: 'handLeft', size: 70, hidden: true },
    zhijia: { look: 'longNails', color: 'gold', hidden: true },
    hua: { icon: 'bouquet', at: 'handRight', size: 130, hidden: true },
    shanzi: { icon: 'folding-hand-fan', at: 'handRight', size: 120, hidden: true },
  },
  acts: { gaoxing: { motion: 'happy', mood: 'joy' }, jingya: { motion: 'no', mood: 'worried' } },
});
const grandmother = person('oldWoman', {
  color: 'red',
  mood: 'happy',
  acts: { manyi: { motion: 'nod', mood: 'joy' }, shengqi: { motion: 'shout', mood: 'angry' } },
});
const groom = person('groom', {
  wears: 'scholar',
  color: 'red',
  acts: { animation: { motion: 'wave', mood: 'love' }, animation2: { motion: 'scared', mood: 'shocked' } },
});

const head = (look: Parameters<typeof person>[1]) => portrait(person('woman', { hairColor: 'black', ...look }));
const dressed = (look: Parameters<typeof person>[1]) => fullLength(person('woman', { hairColor: 'black', ...look }));

export default flyingPanelScene({
  id: 27523,
  name: '凤冠霞帔别选错',
  title: '打扮中式新娘',
  levelType: '变美',
  TimerNum: 180,
  view: { at: [0, -205], width: 620 },
  effect: 'hearts',
  mistake: tip => `您的操作已失误，正确操作为:${tip}`,
  bubbles: {
    talkNv: { at: [0, -130], voice: 'woman' },
    talkNainai: { at: [285, -165], tail: 'right', voice: 'oldWoman' },
    talkXinlang: { at: [215, 40], tail: 'right', voice: 'man' },
    talkNainai2: { at: [-230, -60], voice: 'oldWoman' },
  },
  lines: {
    '10001': ['talkNainai', '花轿到了，按老规矩穿，红包管够'],
    '10004': ['talkNv', '打扮好了，起轿'],
    '10002': ['talkXinlang', '这位娘子，你是不是上错花轿了'],
    '10003': ['talkNainai2', '红包也按老规矩，两个铜板'],
    // What is said to the first thing of a panel, to the second, to the third (0), and to nothing at all.
    '1_1': ['talkNv', '盘得真紧，笑都笑不动了'],
    '1_2': ['talkNainai', '一早上没看住，咋让电给打了'],
    '2_1': ['talkNainai', '大喜的日子，披个蚊帐干啥'],
    '2_2': ['talkNv', '五斤重，嫁妆全在头上了'],
    '3_1': ['talkNv', '粉有点厚，一笑就掉渣'],
    '3_2': ['talkNainai', '谁打你了，奶奶去找他'],
    '4_1': ['talkNainai', '这珍珠，奶茶里捞的吧'],
    '4_2': ['talkNv', '奶奶咬过了，是真金'],
    '5_1': ['talkNainai', '这么大一块冰糖，快含着'],
    '5_2': ['talkNv', '真好看，就是手机解不了锁'],
    '6_1': ['talkNv', '奶奶绣了三年，小了两码'],
    '6_2': ['talkNainai', '踩着高跷，轿子门进不去'],
    hint_7: ['talkNainai', '两件都不中式，给我扒拉到两边去'],
    '7_0': ['talkNv', '压箱底的，一股樟脑味'],
    '7_1': ['talkNainai', '腿冷不冷，快盖上毯子'],
    '7_2': ['talkNainai', '拖这么长，门口都扫干净了'],
    '8_1': ['talkNainai', '买葱就买葱，还扎个蝴蝶结'],
    '8_2': ['talkNv', '挡着脸，打哈欠没人看见'],
    nothing: ['talkNainai', '别站中间，左边右边挑一个'],
  },
  steps: [
    {
      left: ['中式盘发', head({ hair: 'palace' })],
      right: ['洋气卷发', head({ hair: 'curly', hairColor: 'blonde' })],
      answer: 'left',
    },
    {
      left: ['白头纱', head({ hair: 'bun', slots: { veil: { look: 'longVeil' }, wreath: { look: 'veilHat' } } })],
      right: ['凤冠', head({ hair: 'palace', slots: { crown: { look: 'phoenixHat' } } })],
      answer: 'right',
    },
    {
      left: ['中式妆容', head({ hair: 'bun', slots: { a: { look: 'makeup' }, b: { look: 'lipstick' } } })],
      right: ['烟熏妆', head({ hair: 'bun', slots: { a: { look: 'smokyEyes' } } })],
      answer: 'left',
    },
    {
      left: ['珍珠项链', drawProp('necklace', { color: '#e3bfd4' })],
      right: ['金项链', drawProp('necklace', { color: 'gold' })],
      answer: 'right',
    },
    { left: ['大钻戒', 'icon:ring'], right: ['护甲', 'nailGuards'], answer: 'right' },
    {
      left: ['绣花鞋', drawProp('slippers', { color: 'red' })],
      right: ['高跟鞋', 'icon:high-heeled-shoe'],
      answer: 'left',
    },
    {
      left: ['短婚纱', dressed({ hair: 'bun', wears: 'modern', color: SHORT })],
      right: ['长婚纱', dressed({ hair: 'bun', wears: 'wedding', color: LONG })],
      third: ['汉服', dressed({ hair: 'palace', wears: 'palace' })],
      opening: 'away',
      tip: '左滑左边的婚纱，右滑右边的婚纱',
      answer: 'third',
    },
    { left: ['捧花', 'icon:bouquet'], right: ['扇子', 'icon:folding-hand-fan'], answer: 'right' },
  ],
  s1: {
    room: picture(backdrop('weddingRoom')),
    nainai: figure(grandmother, { at: [285, -615], scale: 0.88 }),
    nv: figure(bride, { at: [0, -610], scale: 0.95 }),
  },
  s2: {
    street: picture(backdrop('ancientStreet')),
    sedanChair: picture('sedanChair', { stands: [30, -240], scale: 1.2 }),
    nainai2: figure(grandmother, { at: [-270, -420], scale: 0.72 }),
    jiesuan_nan: figure(groom, { at: [235, -480], scale: 0.92 }),
    jiesuan_nv: figure(bride, { at: [-40, -540], scale: 1 }),
  },
});
