// A couple dresses up for a wedding all morning, and rides there on a scooter. With helmets on they are taken for a delivery.

import { byItself, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const HELMET = { icon: 'draw:helmet', at: 'head', size: 176, dy: 78, z: 98 } as const;
const BUN = { hair: 'bun', color: 'chestnut' } as const;
const DRESS = { color: 'red' } as const;
const VEST = { color: 'white', sleeve: 'none', neck: 'strap' } as const;

const wife = person('woman', {
  hair: 'tangled',
  hairColor: 'chestnut',
  wears: 'casual',
  color: 'grey',
  slots: { toukui2: { ...HELMET, color: 'pink', hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    hao: { motion: 'happy', mood: 'joy' },
    huai: { motion: 'no', mood: 'worried' },
    dai: { motion: 'idle', mood: 'happy', shows: ['toukui2'] },
    leng: { motion: 'idle', mood: 'shocked', shows: ['toukui2'] },
    outu: { motion: 'handsOnHips', mood: 'angry' },
  },
});
const husband = person('man', {
  wears: 'nothing',
  shoes: 'loafers',
  shoeColor: 'brown',
  hair: 'short',
  mood: 'neutral',
  slots: {
    clothes: { wear: 'casual', color: 'brown' },
    huzi: { look: 'beard', color: 'black' },
    ni: { icon: 'draw:stain', at: 'feet', size: 110, dy: 16 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    hao: { motion: 'thumbsUp', mood: 'happy' },
    huai: { motion: 'think', mood: 'worried' },
    zou: { motion: 'wave', mood: 'worried' },
    outu: { motion: 'bow', mood: 'sad' },
  },
});
const doorman = person('clerk', {
  color: 'wine',
  acts: { animation: { motion: 'point', mood: 'bored' }, xiao: { motion: 'laugh', mood: 'smug' } },
});
const officer = person('policeman', { acts: { animation: { motion: 'point', mood: 'angry' } } });

export default makeOverScene({
  id: 26974,
  name: '两口子大变身',
  title: '打扮好去吃喜酒',
  levelType: '变美',
  who: 'nv_1',
  speaks: 'nv_talk',
  view: { at: [-60, -60], width: 700 },
  bubbles: {
    nv_talk: { at: [-230, 200], voice: 'woman' },
    nan_talk: { at: [-10, 200], tail: 'right', voice: 'man' },
    men_talk: { at: [235, 128], tail: 'right', voice: 'man' },
  },
  lines: {
    not_8: ['nan_talk', '先不戴，等打扮完了再说'],
    '10001': ['nv_talk', '今天去吃喜酒，咱俩得体面点'],
    '10002': ['nan_talk', '你说了算，我站着别动就行'],
    win: ['men_talk', '外卖放门口就行'],
    win2: ['nan_talk', '我们是来吃席的'],
    win3: ['nv_talk', '早知道，头发不盘了'],
    lose: ['men_talk', '来砸场子的，走后门'],
    lose2: ['nv_talk', '都怪你，站着也能站错'],
    fa: ['men_talk', '头盔呢，下来学交规'],
    fa2: ['nan_talk', '席都散了，我才背到第八条'],
  },
  steps: [
    {
      asks: '我头发炸了，得盘起来',
      hides: ['hair'],
      cards: {
        fazan: ['发簪', 'hairpin', '盘好了，脖子都长出来了', BUN],
        jiaodai: [
          '胶带',
          'tape',
          '粘是粘住了，撕的时候叫我',
          [
            { hair: 'tangled', color: 'chestnut' },
            { icon: 'draw:tape', at: 'head', size: 80, dy: 30 },
          ],
        ],
        fengshan: ['电风扇', 'fan', '吹完了，我成蒲公英了', { hair: 'curly', color: 'chestnut' }],
      },
    },
    {
      asks: '他胡子扎人，亲戚还要抱呢',
      on: 'nan',
      hides: ['huzi'],
      cards: {
        tixudao: ['剃须刀', 'icon:razor', ['nan_talk', '刮干净了，儿子问叔叔你找谁']],
        ranfa: ['染发膏', 'tube', ['nan_talk', '黄的，像面条没吃完'], { look: 'beard', color: 'blonde' }],
        jiaoshui: [
          '胶水',
          'glue',
          ['nan_talk', '粘住了，我闭嘴就是了'],
          [{ look: 'beard', color: 'black' }, { look: 'plaster' }],
        ],
      },
    },
    {
      asks: '我穿哪件，可不能抢了新娘的',
      hides: ['clothes'],
      cards: {
        hongqun: ['红裙子', outfit('modern', DRESS), '喜庆，像个大红包', { wear: 'modern', ...DRESS }],
        hunsha: ['婚纱', 'weddingDress', '新娘在看我，眼神不太对', { wear: 'wedding' }],
        shuiyi: ['睡衣', outfit('pyjamas'), '省事，吃完直接能睡', { wear: 'pyjamas' }],
      },
    },
    {
      asks: '他得穿得像个老板',
      on: 'nan',
      hides: ['clothes'],
      cards: {
        xizhuang: ['西装', 'suit', ['nan_talk', '扣上扣子，就别让我喘气了'], { wear: 'suit' }],
        beixin: [
          '老头衫',
          outfit('top', { ...VEST, color: 'sky' }),
          ['nan_talk', '像老板，破产以后那种'],
          [
            { wear: 'top', ...VEST },
            { wear: 'shorts', color: 'brown' },
          ],
        ],
        weiqun: [
          '围裙',
          'apron',
          ['nan_talk', '一进门，就喊我端菜'],
          [
            { wear: 'casual', color: 'brown' },
            { wear: 'apron', color: 'white' },
          ],
        ],
      },
    },
    {
      asks: '我脸上没精神，弄点颜色',
      cards: {
        huazhuang: ['化妆品', 'makeup', '有气色了，省得喝酒上脸', { look: 'makeup' }],
        mianmo: ['面膜', 'sheetMask', '忘摘了，吓哭两个小孩', { look: 'facePaint', color: 'white' }],
        lajiao: ['辣椒酱', 'sauceJar', '有颜色了，还会冒烟', { look: 'facePaint', color: 'red' }],
      },
    },
    {
      asks: '空着手去，人家要说闲话',
      on: 'nan',
      cards: {
        hongbao: [
          '红包',
          'icon:red-envelope',
          ['nan_talk', '包厚了，今天我得多吃点'],
          { icon: 'red-envelope', at: 'handRight', size: 90 },
        ],
        chuizi: [
          '锤子',
          'icon:hammer',
          ['nan_talk', '拿这个去，叫砸场子'],
          { icon: 'hammer', at: 'handRight', size: 120 },
        ],
        fanhe: [
          '饭盒',
          'icon:bento-box',
          ['nan_talk', '还没吃呢，先想着打包'],
          { icon: 'bento-box', at: 'handRight', size: 100 },
        ],
      },
    },
    {
      asks: '他鞋上都是泥，快擦擦',
      on: 'nan',
      hides: ['ni'],
      cards: {
        xieyou: [
          '鞋刷',
          'scrubBrush',
          ['nan_talk', '太亮了，能照见我双下巴'],
          { icon: 'sparkles', at: 'feet', size: 90, dy: 6 },
        ],
        naiyou: [
          '奶油',
          'icon:soft-ice-cream',
          ['nan_talk', '走一路，狗跟了一路'],
          { icon: 'dog', at: 'feet', size: 110, dx: 60 },
        ],
        suliaodai: [
          '塑料袋',
          'plasticBag',
          ['nan_talk', '套上了，走路沙沙响'],
          [
            { icon: 'draw:plasticBag', at: 'feet', size: 74, dx: -34, dy: 10 },
            { icon: 'draw:plasticBag', at: 'feet', size: 74, dx: 34, dy: 10 },
          ],
        ],
      },
    },
    {
      asks: ['nan_talk', '齐了，骑车走，头上是不是还差点啥'],
      tips: '拖动头盔给丈夫',
      on: 'nan',
      cards: {
        lifuMao: ['礼帽', byItself({ look: 'topHat' }), ['nan_talk', '风一吹，帽子先到了'], { look: 'topHat' }],
        hudiejie: ['蝴蝶结', 'icon:ribbon', ['nan_talk', '好看，就是不扛摔'], { look: 'bowHat' }],
        mojing: ['墨镜', byItself({ look: 'sunglasses' }), ['nan_talk', '帅，就是看不见红灯'], { look: 'sunglasses' }],
      },
      deed: [['nv_talk', '戴上吧，发型没有命要紧'], { ...HELMET, color: 'yellow' }],
    },
  ],
  cues: {
    ask: { nv_1: 'animation', nan: 'animation' },
    right: { nv_1: 'hao', nan: 'hao' },
    wrong: { nv_1: 'huai', nan: 'huai' },
    did8: { nv_1: 'dai' },
    win: { jiudian: true, men: true },
    win2: { nan: 'zou' },
    win3: { nv_1: 'leng' },
    lose: { jiudian: true, men: true },
    lose2: { nv_1: 'outu', nan: 'outu', men: 'xiao' },
    fa: { jingcha: true, che: { x: 330 } },
    fa2: { nan: 'outu', nv_1: 'outu' },
  },
  game: {
    lu: picture(backdrop('village')),
    jiudian: group(
      {
        zhuang: picture(backdrop('wedding')),
        xi: picture(
          'banner',
          { at: [60, 245], size: 300 },
          { zi: words('喜结良缘', { letters: 40, color: '#ffffff' }) },
        ),
      },
      { hidden },
    ),
    che: picture('icon:motor-scooter', { stands: [220, -405], size: 270 }),
    nv_1: figure(wife, { at: [-230, -395], scale: 1.02 }),
    nan: figure(husband, { at: [-30, -395], scale: 1.02 }),
    men: figure(doorman, { at: [270, -400], scale: [-0.92, 0.92], hidden }),
    jingcha: figure(officer, { at: [250, -400], scale: [-0.96, 0.96], hidden }),
  },
  boxes: { toukui: carried(drawProp('helmet', { color: 'yellow' }), { at: [170, -150], size: 104 }) },
});
