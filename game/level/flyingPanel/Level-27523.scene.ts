// The sedan chair is already waiting for a bride who has just got up, and her grandmother has views on weddings.
// The groom is short-sighted, and greets the grandmother.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/** White wedding dresses would not be seen on a white card. */
const [SHORT, LONG] = ['#d6e6ff', '#ffd3e3'] as const;

/** With a golden rim: everybody here wears red. */
const envelope = collage(
  [drawing(() => rect(0, 0, 104, 108, '#ffe08a', 14)), 0, 0, 104],
  ['icon:red-envelope', 0, 0, 96],
);

/** Matchmakers have one beside the mouth. */
const mole = drawing(() => dot(0, 0, 8, '#3a2430'));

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
  slots: {
    hongbao: {
      icon: envelope,
      at: 'handRight',
      size: 110,
      hidden: true,
    },
  },
  acts: {
    at_right: { motion: 'nod', mood: 'joy' },
    at_wrong: { motion: 'shout', mood: 'angry' },
    at_won: { motion: 'still', mood: 'shocked' },
    at_won_2: { motion: 'point', mood: 'angry' },
    at_won_3: { motion: 'give', mood: 'smug', shows: ['hongbao'] },
    at_lost: { motion: 'still', mood: 'worried' },
  },
});
const groom = person('groom', {
  wears: 'scholar',
  color: 'red',
  acts: {
    animation: { motion: 'wave', mood: 'love' },
    at_won: { motion: 'bow', mood: 'love' },
    at_won_2: { motion: 'scared', mood: 'shocked' },
    at_lost: { motion: 'scared', mood: 'shocked' },
  },
});

export default dressUpScene({
  id: 27523,
  loses: BY_PANELS,
  name: '凤冠霞帔别选错',
  title: '打扮中式新娘',
  waits: true,
  levelType: '变美',
  view: { at: [0, -185], width: 620 },
  effect: 'hearts',
  bubbles: {
    nv_talk: { at: [0, 0] },
    nainai_talk: { at: [250, -140], tail: 'right' },
    groom_talk: { at: [215, 40], who: 'jiesuan_nan', tail: 'right' },
    nainai_talk2: { at: [-230, -60], who: 'nainai2' },
  },
  speaks: 'nv_talk',
  endsEarly: true,
  mistake: tip => corrected(tip, { after: '：' }),
  lines: {
    start: ['nainai_talk', '花轿到了，按老规矩穿，红包管够'],
    over: ['nv_talk', '打扮好了，起轿'],
    won: ['groom_talk', '娘子，你今天头发真白'],
    won_2: ['nainai_talk2', '看清楚，我是她奶奶'],
    won_3: ['nainai_talk2', '红包拿去，配副眼镜'],
    lost: ['groom_talk', '这位娘子，你是不是上错花轿了'],
    nothing: ['nainai_talk', '光站着不行，动动手'],
  },
  goes: { won: { jiesuan_nan: [-165, -400] } },
  steps: [
    {
      asks: '头发梳体面点，别让客人喊我倒茶',
      hides: ['hair'],
      left: ['中式盘发', 'head', '盘得真紧，笑都笑不动了', { hair: 'palace', color: 'black' }],
      right: ['丫鬟头', 'head', ['nainai_talk', '丫鬟，快去倒茶，咦，是你呀'], { hair: 'buns', color: 'black' }],
      answer: 'left',
    },
    {
      asks: '新郎近视，别让他接错了人',
      left: [
        '红盖头',
        'redVeil',
        ['nainai_talk', '盖成这样，我都认不出你'],
        { look: 'redVeil' },
        ['中式盘发', '丫鬟头'],
      ],
      right: ['凤冠', 'head', '五斤重，嫁妆全在头上了', { look: 'phoenixHat' }],
      answer: 'right',
    },
    {
      asks: '脸上要喜气，可别抢了媒婆饭碗',
      left: ['中式妆容', 'head', '粉有点厚，一笑就掉渣', [{ look: 'makeup' }, { look: 'lipstick' }]],
      right: [
        '媒婆妆',
        'head',
        ['nainai_talk', '这颗痣一点，能说成三对'],
        [{ look: 'makeup' }, { look: 'lipstick' }, { icon: mole, at: 'face', size: 16, dx: 30, dy: 34 }],
      ],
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
      asks: '轿子门矮，奶奶撞过三回',
      hides: ['shoes'],
      left: ['绣花鞋', 'clothShoes', '奶奶照自己的脚绣，小了两码', { shoes: 'flats', color: 'red' }],
      right: [
        '红高跟鞋',
        'icon:high-heeled-shoe',
        ['nainai_talk', '踩着高跷，轿子门进不去'],
        { shoes: 'heels', color: 'wine' },
      ],
      answer: 'left',
    },
    {
      asks: '两件都不中式，后面好像还压着一件',
      hides: ['clothes'],
      left: [
        '短婚纱',
        'whole',
        ['nainai_talk', '腿冷不冷，快盖上毯子'],
        { wear: 'wedding', color: SHORT, length: 0.5, flare: 46 },
      ],
      right: ['长婚纱', 'whole', ['nainai_talk', '拖这么长，它得另叫一顶轿子'], { wear: 'wedding', color: LONG }],
      third: ['汉服', 'whole', '压箱底的，一股樟脑味', { wear: 'palace' }],
      opening: 'away',
      tip: '左滑左边的婚纱，|右滑右边的婚纱',
      answer: 'third',
    },
    {
      asks: '轿子没窗，坐到那儿我就熟了',
      left: [
        '红绣球',
        'silkFlower',
        ['nainai_talk', '喜庆是喜庆，抱着更热'],
        { icon: 'draw:silkFlower', at: 'handRight', size: 130 },
      ],
      right: [
        '扇子',
        'icon:folding-hand-fan',
        '凉快，还能挡着打哈欠',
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
    jiesuan_nan: figure(groom, { at: [245, -440], scale: 0.86 }),
    nainai2: figure(grandmother, { at: [-280, -500], scale: 0.78 }),
    jiesuan_nv: figure(bride, { at: [50, -540], scale: 1 }),
  },
});
