// A man hears nothing of the dishes. His wife looks into his ear and finds out why.
// Whoever has lived in there for three years without paying does them now.

import { oval, repeat } from '../../../art/draw.ts';
import { drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { listInventoryScene, works } from './listInventory.scene.ts';

const EAR = [95, -350] as const;
const COTTON = drawProp('foam', { color: '#ffffff' });
const RING = drawing(
  () =>
    oval(0, 0, 52, 20, 'none', 'stroke="#6f7391" stroke-width="12"') +
    oval(0, -3, 52, 20, 'none', 'stroke="#b9bccb" stroke-width="5"'),
  () => ({ x: -60, y: -28, width: 120, height: 56 }),
);

const CLEAN = drawing(
  () => repeat(7, i => oval(0, -14 - i * 17, 74, 17, '#c3cfe0') + oval(0, -19 - i * 17, 74, 15, '#ffffff')),
  () => ({ x: -80, y: -140, width: 160, height: 142 }),
);

const husband = person('father', {
  mood: 'bored',
  acts: {
    calm: { motion: 'still', mood: 'neutral' },
    amazed: { motion: 'still', mood: 'shocked' },
    sly: { motion: 'still', mood: 'shy' },
    howls: { motion: 'still', mood: 'cry' },
    giggles: { motion: 'laugh', mood: 'joy' },
  },
});
const listener = person('father', {
  mood: 'bored',
  slots: { phone: { icon: 'mobile-phone', at: 'handRight' } },
  acts: {
    animation2: { motion: 'pray', mood: 'worried', hides: ['phone'] },
    at_1_14_4: { motion: 'still', mood: 'shocked', hides: ['phone'] },
    animation3: { motion: 'cry', mood: 'cry', hides: ['phone'] },
  },
});
const wife = person('mother', {
  mood: 'angry',
  slots: { bowl: { icon: 'bowl-with-spoon', at: 'handRight' } },
  acts: { animation: 'handsOnHips', at_1_14_4: { motion: 'handsOnHips', mood: 'joy' } },
});

const snores = component('NodeAnimation', { motion: 'beat', size: 6, seconds: 1.6 });

export default listInventoryScene({
  id: 26791,
  name: '耳朵里的宝藏',
  title: '帮老公掏耳朵',
  closes: '1_14_4',
  levelType: '动脑',
  view: { at: [0, 20], width: 640 },
  bubbles: {
    talk1: { at: [-190, 190], who: 'husband' },
    talk2: { at: [-150, 130], who: 'wife', mood: 'angry' },
    talk3: { at: [130, 130], who: 'jiesuan', tail: 'right' },
    talk4: { at: [-30, -215], voice: 'baby', who: 'mouse' },
  },
  lines: {
    '1_12': ['talk2', '老公，吃完饭该洗碗了'],
    '1_12_2': ['talk3', '吃饭？来了来了'],
    '1_12_3': ['talk2', '你耳朵里到底塞了啥，过来'],
    '1_13': ['talk3', '老婆，这下两只都听不见了'],
    '1_13_2': ['talk2', '那正好，碗不用听，用手洗'],
    begin: ['talk1', '网上啥都粘，老鼠一醒就收工'],
    no_1: ['talk1', '全粘网上了，蜘蛛说谢谢'],
    no_6: ['talk1', '疼疼疼，这只耳朵还醒着'],
    no_10: ['talk1', '元宝堵着门，它往里跑了'],
    not_3: ['talk1', '上面还盖着东西，喷不进去'],
    over_4: ['talk1', '药膏封上了，鱼说它先住着'],
    no_2: ['talk1', '遥控器还在里面，它换台了'],
    no_3: ['talk1', '奶茶还没擦，蚂蚁来排队了'],
    no_4: ['talk1', '鱼还在里面，我一动就冒泡'],
    no_5: ['talk1', '木耳还没摘，又开了两朵'],
    no_7: ['talk1', '还没拧呢，我不放心'],
    no_8: ['talk1', '耳朵后面可啥也没有'],
    no_9: ['talk1', '蚊子还没吃完呢'],
    warn_item7: ['talk1', '这只耳朵还醒着呢，拧了我可喊'],
    warn_item9: ['talk1', '药膏一抹，里面的可就搬不走了'],
    warn_item11: ['talk1', '一开饭谁还干活，都弄完没'],
    low: ['talk1', '讲得太低，传不到上面'],
    web: ['talk1', '越扯越黏，得拿一团软的滚走'],
    '1_14': ['talk2', '老公，去把碗洗了'],
    '1_14_2': ['talk3', '这回听见了，可碗呢'],
    '1_14_3': ['talk4', '我洗了，抵房租'],
    '1_14_4': ['talk2', '它留下，老公你收拾行李'],
  },
  vain: {
    hide_1: 'web',
    hide_2: ['talk1', '卡死了，好像还压着哪个钮'],
    hide_3: ['talk1', '都干在上面了，布都擦秃了'],
    hide_4: {
      item6: 'low',
      item10: ['talk1', '舀一条，剩一池，水还是那么多'],
      item11: ['talk1', '盛一碗鱼汤，剩下的还是一池'],
      item2: ['talk1', '它滑着呢，没水它才肯走'],
      brought: ['talk1', '鱼赖着水，水赖着我'],
    },
    hide_9: {
      item6: 'low',
      item7: ['talk1', '拍蚊子行，别连耳朵一起拍'],
      item8: ['talk1', '夹不住，它吃得太圆了'],
      brought: ['talk1', '它飞一圈又回来，认座'],
    },
    hide_10: {
      item6: 'low',
      item2: ['talk1', '别夹，这金子咋一捏一个印'],
      item8: ['talk1', '镊子太细，粘了一层金皮'],
      brought: ['talk1', '塞得紧，你就当它是耳屎'],
    },
    hide_11: {
      item6: ['talk1', '呼噜都打上了，还用你哄'],
      item7: ['talk1', '揪尾巴它当是按摩'],
      brought: ['talk1', '打雷都不醒，它跟我一个毛病'],
    },
    husband: {
      item6: ['talk1', '别念了，我一听第一点就犯困'],
      item11: ['talk1', '开饭了？这句我听得见'],
    },
    ear: { item6: 'low' },
    hong: { item6: 'low' },
    hint_8: { item7: ['talk1', '别让她翻，翻着就是她的了'] },
    area_5: { item6: 'low', else: ['talk1', '木耳立成一排，像夜市的奖品'] },
    area_8: ['talk1', '耳朵后面啥也没有，别翻'],
    area_9: ['talk1', '耳垂别碰，老婆捏惯了'],
    else: ['talk1', '嗯嗯，老婆说得对，说的啥'],
  },
  tools: [
    { id: 1, name: '棉花', icon: COTTON, tips: '拖动棉花到蜘蛛网', says: ['talk1', '网都结好了，难怪没人来'] },
    {
      id: 2,
      name: '钳子',
      icon: 'pliers',
      unless: 1,
      tips: '拖动钳子到遥控器',
      says: ['talk1', '遥控器按在静音上，难怪'],
    },
    {
      id: 3,
      name: '清洁剂',
      icon: 'sprayBottle',
      after: 2,
      unless: 1,
      tips: '拖动清洁剂到奶茶渍',
      says: ['talk1', '是我的奶茶，三分糖'],
    },
    {
      id: 4,
      name: '棉签',
      icon: 'cottonSwab',
      unless: 1,
      tips: '拖动棉签到水里的鱼',
      says: ['talk1', '去年游泳进的水，鱼都养大了'],
    },
    { id: 5, name: '铁圈', icon: RING, unless: 1, tips: '拖动铁圈到木耳', says: ['talk1', '耳朵太潮，长木耳了'] },
    {
      id: 6,
      name: '领导讲话',
      icon: 'icon:microphone',
      unless: 1,
      tips: '拖动领导讲话到耳朵上面',
      says: ['talk1', '才讲到第一点，耳朵就睡着了'],
    },
    {
      id: 7,
      name: '老婆的手',
      icon: 'icon:pinching-hand',
      unless: [1, 6],
      tips: '拖动老婆的手到耳朵',
      says: ['talk1', '咦，怎么拧都不疼'],
    },
    {
      id: 8,
      name: '镊子',
      icon: 'tweezers',
      unless: 1,
      tips: '拖动镊子到耳朵后面',
      says: ['talk1', '糟糕，私房钱露头了'],
    },
    {
      id: 9,
      name: '药膏',
      icon: 'tube',
      unless: 1,
      ends: 4,
      tips: '拖动药膏到耳垂',
      says: ['talk1', '蚊子闻了闻，说今天不饿'],
    },
    {
      id: 10,
      name: '挖耳勺',
      icon: 'icon:spoon',
      unless: 1,
      tips: '拖动挖耳勺到金元宝',
      says: ['talk1', '金元宝，咬一口，是巧克力'],
    },
    {
      id: 11,
      name: '空碗',
      icon: 'icon:bowl-with-spoon',
      unless: [1, 10],
      tips: '拖动空碗到老鼠',
      says: ['talk1', '房租从来不交，开饭头一个到'],
    },
  ],
  areas: {
    1: [420, 420, { at: [95, 0] }],
    2: [150, 190, { at: [130, 130] }],
    3: [170, 190, { at: [130, 130] }],
    4: [170, 130, { at: [80, -175] }],
    5: [120, 420, { at: [270, 40] }],
    6: [340, 270, { at: [125, 200] }],
    7: [340, 330, { at: [125, 150] }],
    8: [130, 200, { at: [290, -230] }],
    9: [200, 140, { at: [100, -290] }],
    10: [130, 130, { at: [60, -50] }],
    11: [130, 130, { at: [50, -20] }],
  },
  page0: {
    livingRoom: picture(backdrop('livingRoom')),
    wife: figure(wife, { at: [-170, -420], scale: 1.05 }),
    jiesuan: figure(listener, { at: [150, -420], scale: 1.05 }),
    before_1_14_2: picture('dishPile', { stands: [-21, -448], scale: 1.1 }),
    after_1_14_2: group(
      {
        clean: picture(CLEAN, { stands: [-21, -448], scale: 1.1 }),
        gleam: picture('sparkles', { at: [48, -350], size: 70 }),
        mouse: picture(drawProp('mouse', { mood: 'joy' }), { stands: [-21, -312], size: 110 }),
        sponge: picture('icon:sponge', { at: [42, -290], size: 56 }),
      },
      { hidden: true },
    ),
    after_1_14_4: picture('suitcase', { stands: [250, -440], size: 110, hidden: true }),
    js_win: group(
      {
        remote: picture('remote', { stands: [270, -560] }),
        ingot: picture('ingot', { stands: [170, -590], size: 110 }),
        fish: picture('icon:fish', { stands: [70, -570] }),
        money: picture('banknotes', { stands: [-40, -600] }),
      },
      { hidden: true },
    ),
    js_lose: group({ ear: picture('bigEar', { stands: [278, -45], size: 130, tint: '#ff9a9a' }) }, { hidden: true }),
  },
  body1: {
    room: picture(backdrop('livingRoom')),
    hint_8: picture('banknotes', { at: [232, -205], angle: 38, size: 130 }),
    husband: figure(husband, { at: [-205, -1005], scale: 2.3 }),
    ear: picture(shadowless('bigEar'), { stands: EAR }),
    hong: picture(shadowless('bigEar'), { stands: EAR, tint: '#ff9a9a', opacity: 150 }),
    hide_11: picture(drawProp('mouse', { mood: 'asleep' }), { at: [58, -28], size: 110, has: [snores] }),
    hide_10: picture('ingot', { at: [62, -78], size: 100 }),
    hide_3: picture('stain', { at: [138, 120], size: 150 }),
    hide_2: picture('remote', { at: [140, 135], scale: 1.2 }),
    hide_4: group(
      { puddle: picture('puddle', { at: [0, -20], size: 150 }), fish: picture('icon:fish', { at: [0, 0], size: 84 }) },
      { at: [82, -180] },
    ),
    fenci: group({
      woodEar1: picture('woodEar', { at: [262, 180], size: 90 }),
      woodEar2: picture('woodEar', { at: [284, 85], size: 80 }),
      woodEar3: picture('woodEar', { at: [276, -10], size: 92 }),
      woodEar4: picture('woodEar', { at: [252, -105], size: 78 }),
    }),
    erdong: picture('dots', { at: [100, -310], size: 60 }),
    nongshui: picture('sweat', { at: [160, -290], size: 60 }),
    hide_9: picture('icon:mosquito', { at: [85, -270], size: 100 }),
    show_6: picture('zzz', { at: [215, 320], size: 110, hidden: true }),
    show_8: picture('banknotes', { at: [300, -260], size: 150, hidden: true }),
    show_9: picture('foam', { at: [100, -290], size: 170, hidden: true }),
    hide_1: picture('icon:spider-web', { at: [95, 0], size: 420, opacity: 220 }),
    mianhua: works(COTTON, 'rub', [95, -60], { scale: 1.6 }),
    qianzi: works('pliers', 'pluck', [150, 90], { scale: 1.4 }),
    qingjie: works(drawProp('sprayBottle', { on: 1 }), 'rub', [230, 60], { scale: 1.3 }),
    mianqian: works('cottonSwab', 'dab', [110, -210], { scale: 1.2 }),
    tiequanRoot: group({
      ring1: works(RING, 'dab', [262, 130]),
      ring2: works(RING, 'dab', [284, 35]),
      ring3: works(RING, 'dab', [276, -60]),
      ring4: works(RING, 'dab', [252, -155]),
    }),
    zhen: works(drawIcon('microphone'), 'rub', [180, 260], { scale: 1.3 }),
    shou: works(drawIcon('pinching-hand'), 'rub', [180, 230], { scale: 1.6 }),
    niezi: works('tweezers', 'pluck', [300, -260], { scale: 1.3 }),
    yaogao: works('tube', 'dab', [120, -290], { scale: 1.2 }),
    waer: works(drawIcon('spoon'), 'rub', [110, -110], { scale: 1.3 }),
    jimao: works(drawIcon('bowl-with-spoon'), 'dab', [90, -50], { scale: 1.3 }),
  },
});
