// A rider has noodles for a star at the end of the red carpet, and the guard lets nobody pass but goddesses. The star comes in slippers.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from './dressUp.scene.ts';

const TOP = { color: 'plum', neck: 'bare', sleeve: 'none', to: 'waist', drop: 8 } as const;
const SKIRT = { color: 'plum', length: 0.96, flare: 40, print: 'stars', printColor: 'gold' } as const;
const RAINCOAT = { color: 'yellow', length: 0.5 } as const;
const OVERALLS = { color: 'grey', patch: 'brown' } as const;

const rider = person('woman', {
  hair: 'ponytail',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'sneakers',
  slots: {
    kuzi: { wear: 'trousers', color: 'navy' },
    yifu: { wear: 'top', color: 'orange', sleeve: 'long', trim: 'white' },
    toukui: { look: 'builderHat', color: 'orange' },
  },
  acts: {
    at_start: { motion: 'run', mood: 'worried' },
    at_start_3: { motion: 'think', mood: 'smug' },
    at_over: { motion: 'handsOnHips', mood: 'smug' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'bow', mood: 'happy' },
    at_lost: { motion: 'still', mood: 'worried' },
  },
});
const guard = person('policeman', {
  wears: 'suit',
  slots: { hat: { look: 'sunglasses' } },
  acts: {
    at_start_2: { motion: 'crossArms', mood: 'bored' },
    at_right: { motion: 'nod', mood: 'happy' },
    at_wrong: { motion: 'no', mood: 'disgusted' },
    at_won: { motion: 'bow', mood: 'love' },
    at_won_4: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'crossArms', mood: 'bored' },
  },
});

export default dressUpScene({
  id: 27715,
  name: '女神换装九连选',
  title: '扮成女神去送外卖',
  levelType: '变美',
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nv_talk: { at: [-20, 0], voice: 'woman' },
    guard_talk: { at: [295, -80], tail: 'right', voice: 'man' },
    nv_talk2: { at: [-30, 10], voice: 'woman' },
    star_talk: { at: [200, 20], tail: 'right', voice: 'woman' },
    guard_talk2: { at: [-270, 20], voice: 'man' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '让一让，麻辣烫要坨了'],
    start_2: ['guard_talk', '红毯只让女神走'],
    start_3: ['nv_talk', '行，那我当五分钟女神'],
    over: ['nv_talk', '闪开，女神来送餐了'],
    won: ['guard_talk2', '女神，里面请'],
    won_2: ['star_talk', '我的麻辣烫呢，饿死我了'],
    won_3: ['nv_talk2', '汤没洒，记得给好评'],
    won_4: ['star_talk', '好评，裙子能借我上台不'],
    lost: ['guard_talk2', '演得不错，外卖放门口'],
    nothing: ['guard_talk', '站中间的都不是女神'],
  },
  steps: [
    {
      asks: '戴了一天头盔，头发都压平了',
      hides: ['hair', 'toukui'],
      left: ['大波浪', 'head', '甩一下，能扇三桌人', { hair: 'wavy', color: 'chestnut' }],
      right: [
        '新头盔',
        'icon:rescue-workers-helmet',
        '更平了，雨水都能存住',
        [
          { hair: 'ponytail', color: 'black' },
          { icon: 'rescue-workers-helmet', at: 'head', size: 170, dy: 20 },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '女神的脸会发光',
      left: [
        '手电筒',
        'icon:flashlight',
        '亮是亮，我啥也看不见了',
        { icon: 'flashlight', at: 'head', size: 110, dy: 10 },
      ],
      right: ['红毯妆', 'head', '嘴这么贵，水都不敢喝', [{ look: 'makeup' }, { look: 'lipstick' }]],
      answer: 'right',
    },
    {
      asks: '耳朵上得挂点值钱的',
      left: ['珍珠耳环', 'earrings', '一晃就响，我老想接单', { look: 'earrings', color: 'white' }],
      right: [
        '小辣椒',
        'icon:hot-pepper',
        '客人备注了，多加辣',
        [
          { icon: 'hot-pepper', at: 'head', size: 62, dx: -64, dy: 60 },
          { icon: 'hot-pepper', at: 'head', size: 62, dx: 64, dy: 60 },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '工作服背后印着订餐电话',
      hides: ['yifu'],
      left: ['黄雨衣', outfit('coat', RAINCOAT), '记者问我，今天有雨吗', { wear: 'coat', ...RAINCOAT }],
      right: ['露肩上衣', outfit('top', TOP), '凉快，后背终于不打广告了', { wear: 'top', ...TOP }],
      answer: 'right',
    },
    {
      asks: '裤子上洒过三种汤',
      hides: ['kuzi'],
      left: ['长裙', outfit('skirt', SKIRT), '走过的地方，都不用扫了', { wear: 'skirt', ...SKIRT }],
      right: ['备用工装裤', outfit('trousers', OVERALLS), '这条洒过四种', { wear: 'trousers', ...OVERALLS }],
      answer: 'left',
    },
    {
      asks: '女神走路，离地得高一点',
      hides: ['shoes'],
      left: ['雨靴', 'alone', '不高，还咕叽咕叽响', { shoes: 'boots', color: 'green' }],
      right: [
        '高跟鞋',
        drawProp('highHeel', { color: 'gold' }),
        '高是高，台阶看着更远了',
        { shoes: 'heels', color: 'gold' },
      ],
      answer: 'right',
    },
    {
      asks: '保安要看一张烫金的纸',
      left: [
        '请柬',
        'icon:envelope-with-arrow',
        '菜单改的，金边是真的',
        { icon: 'envelope-with-arrow', at: 'handRight', size: 84 },
      ],
      right: ['外卖单', 'icon:receipt', '他念出来了，不要香菜', { icon: 'receipt', at: 'handRight', size: 84 }],
      answer: 'left',
    },
    {
      asks: '麻辣烫得藏起来，外卖箱能折两下',
      left: ['脸盆', 'basin', '端着它，像来洗脚的', { icon: 'draw:basin', at: 'handLeft', size: 130 }],
      right: [
        '外卖箱',
        'icon:takeout-box',
        '太香了，红毯上全在咽口水',
        { icon: 'takeout-box', at: 'handLeft', size: 120 },
      ],
      third: ['名牌包', 'icon:handbag', '别人的包没汤，我的有', { icon: 'handbag', at: 'handLeft', size: 120 }],
      opening: 'doubleRight',
      tip: '双击外卖箱',
      answer: 'third',
    },
    {
      asks: '骑电动车太寒酸，右边那辆蒙着布',
      left: [
        '电动车',
        'icon:motor-scooter',
        '骑到一半，系统又派单了',
        { icon: 'motor-scooter', at: 'feet', size: 210, dy: -20 },
      ],
      right: ['蒙布的车', 'dustSheet', '蒙着布开，撞上了花篮', { look: 'blanket' }],
      third: ['豪车', 'icon:oncoming-automobile', '掀开一看，正好等客呢'],
      opening: 'tapRight',
      tip: '点击蒙布的车',
      answer: 'third',
    },
  ],
  s1: {
    street: picture(backdrop('street', 'evening')),
    scooter: picture('icon:motor-scooter', { stands: [-285, -420], size: 170 }),
    guard: figure(guard, { at: [305, -500], scale: 0.8 }),
    nv: figure(rider, { at: [0, -540] }),
  },
  s2: {
    stage: picture(backdrop('stage')),
    carpet: picture('carpet', { at: [0, -520], size: [720, 230] }),
    guard2: figure(guard, { at: [-275, -450], scale: 0.88 }),
    star: figure(
      person('beauty', {
        wears: 'pyjamas',
        hair: 'bun',
        slots: { curlers: { look: 'curlersHat' } },
        acts: { at_won_2: { motion: 'run', mood: 'hungry' }, at_won_4: { motion: 'thumbsUp', mood: 'joy' } },
      }),
      { at: [205, -520], scale: 0.98 },
    ),
    jiesuan_nv: figure(rider, { at: [-30, -540] }),
  },
});
