// The bird that picks a crocodile's teeth is on holiday, and somebody has to stand in. It misses its phone, and a lump rings.
// A fish can't leave: the worm in the bad tooth has it on the line.

import { dot, flip, line, oval, pair, rect } from '../../../art/draw.ts';
import { animal, drawIcon, drawing, drawProp, moving } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { listInventoryScene, works } from './listInventory.scene.ts';

const COTTON = drawProp('foam', { color: '#ffd9e6' });
/** It rings in there, and nobody hears it. */
const throbs = component('NodeAnimation', { motion: 'swing', size: 5, seconds: 0.4 });
/** The hand of whoever was in there. */
const BITTEN = collage(
  ['icon:raised-hand', 0, 0, 110],
  ['icon:adhesive-bandage', 4, -16, 60],
  ['icon:adhesive-bandage', -8, 18, 40, 70],
);
const BAD_TOOTH = drawProp('icon:tooth', { dirty: 1, high: 110 });
const lump = drawing(() => oval(0, -52, 70, 52, '#e0476a') + oval(-14, -68, 34, 18, '#ff9db0'));
/** An open gum, with what is in it: its lower lip lies over that. */
const pocket = drawing(() => oval(0, -38, 70, 36, '#ff9db0') + oval(0, -46, 52, 17, '#7d1f3d'));
const lip = drawing(() => '<path d="M-70 -40C-66 8 66 8 70 -40C40 -24 -40 -24 -70 -40Z" fill="#ff9db0"/>');
/** From the bad tooth to the fish, with a float. */
const LINE = drawing(
  () =>
    '<path d="M96 146C10 150 -6 70 84 8" fill="none" stroke="#ffffff" stroke-width="7" stroke-linecap="round"/>' +
    oval(32, 78, 20, 25, '#ffffff') +
    '<path d="M12 78A20 25 0 0 1 52 78Z" fill="#ff3b30"/>' +
    rect(29, 42, 6, 14, '#402a32', 3),
  () => ({ x: 0, y: 0, width: 100, height: 156 }),
);
const ROD = drawing(() => line('0,0 54,-84', '#f5c26b', 9));
const DRIPS = drawing(
  () =>
    [0, 46, 92]
      .map(y => `<path d="M14 ${y}C0 ${y + 20} 2 ${y + 34} 14 ${y + 34}S28 ${y + 20} 14 ${y}Z" fill="#8fdcff"/>`)
      .join(''),
  () => ({ x: 0, y: 0, width: 28, height: 126 }),
);
const stitches = drawing(
  () =>
    oval(0, -38, 70, 36, '#ff9db0') +
    '<path d="M-56 -30C-20 -46 20 -46 56 -30M-40 -56L-34 -16M-14 -62L-12 -22M14 -62L12 -22M40 -56L34 -16" fill="none" stroke="#402a32" stroke-width="7" stroke-linecap="round"/>',
);

/** Lids over the eyes of the open mouth. */
const lids = (outline: string) =>
  drawing(() => pair(s => dot(s * 160, -700, 48, '#4f9152') + line(flip(outline, s), '#402a32', 11)));

const crocodile = animal('crocodile', {
  mood: 'sad',
  acts: { aches: { motion: 'still', mood: 'cry' }, beams: { motion: 'happy', mood: 'joy' } },
});
const shut = animal('crocodile', {
  acts: { animation2: { motion: 'shake', mood: 'angry' } },
  mood: 'joy',
});
const bird = animal('bird', {
  mood: 'happy',
  slots: {
    suitcase: { icon: 'luggage', at: 'handRight' },
    bowl: { icon: 'bowl-with-spoon', at: 'handLeft' },
    phone: { icon: 'mobile-phone', at: 'handLeft', hidden: true },
  },
  acts: { returns: { motion: 'still', mood: 'shocked', shows: ['phone'], hides: ['bowl'] } },
});

export default listInventoryScene({
  id: 30882,
  name: '给鳄鱼拔牙',
  title: '给鳄鱼看牙',
  closes: '1_14',
  levelType: '动脑',
  view: {
    at: [0, 85],
    width: 740,
    of: { room: picture(backdrop('hospital')), mouth: picture('crocodileMouth', { stands: [0, -495] }) },
  },
  bubbles: {
    talk1: { at: [-60, 310], who: ['eyuSpine', 'eyes'], voice: 'monster' },
    talk2: { at: [-190, 10], who: 'bird', voice: 'girl' },
    talk3: { at: [60, 60], who: 'jiesuan', voice: 'monster', mood: 'sad' },
    talk4: { at: [-190, 10], voice: 'girl', who: 'bird2' },
  },
  lines: {
    '1_12': ['talk2', '我去度假，手机丢了，嘴交给你'],
    '1_12_2': ['talk3', '你慢慢来，嘴不会合上的，应该'],
    '1_14': ['talk4', '手机找着了，饭碗没了'],
    '1_15': ['talk1', '嘴自己合上的，不怪我'],
    no_3: ['talk1', '麻药呢，我可还醒着'],
    no_7: ['talk1', '包都没切开，你忙活啥'],
    not_2: ['talk1', '钻木头，想在我嘴里生火啊'],
    not_3: ['talk1', '现在就麻，把我磨成兔子咋办'],
    not_5: ['talk1', '牙里头的事，隔着牙夹不着'],
    not_6: ['talk1', '鱼说不是它不走，是走不了'],
    not_10: ['talk1', '鱼还在呢，喷完就成腌鱼了'],
    not_11: ['talk1', '牙洞还没有呢，堵哪儿'],
    no_5: ['talk1', '堵上了，钓鱼的在里头拍门'],
    no_6: ['talk1', '鱼还在滴水，棉花泡汤了'],
    no_8: ['talk1', '这个包还没掏，它又响了'],
    no_9: ['talk1', '口子还没缝，漏风'],
    no_10: ['talk1', '嘴还臭着，我自己都晕'],
    not_12: ['talk1', '这口牙还没修好，最后再刷'],
  },
  vain: {
    before_5: { fish: ['talk1', '别拽，那头拽得更使劲'] },
    fish: ['talk1', '别拽，它一哭就往下滴水'],
    hide_1: ['talk1', '牌子卡在里头，手短的够不着'],
    hide_2: ['talk1', '黄了八年，比墙还硬'],
    hide_4: ['talk1', '这颗一晃，鱼就跟着抖'],
    before_7: { hide_8: ['talk1', '里头一震一震的，就是不开门'] },
    hide_8: ['talk1', '门开了，它还赖着不出来'],
    show_8: ['talk1', '口子还没缝，漏风'],
    item6: ['talk1', '喷我干啥，我今早洗过脸了'],
    item8: ['talk1', '手别乱摸，我这嘴爱自己合上'],
    brought: ['talk1', '这儿又不疼，你也是替班的吧'],
    else: ['talk1', '你不会也是来度假的吧'],
  },
  sounds: { 15: { sound: 'scratch' } },
  tools: [
    { id: 1, name: '钩子', icon: 'icon:hook', tips: '拖动钩子到牌子', says: ['talk1', '这牌子天天说我坏话'] },
    {
      id: 2,
      name: '电钻',
      icon: 'drill',
      after: 1,
      tips: '拖动电钻到上面的黄牙',
      says: ['talk1', '别磨太圆，我还得吓人呢'],
    },
    {
      id: 3,
      name: '麻药',
      icon: 'icon:syringe',
      after: 2,
      tips: '拖动麻药到嘴里',
      says: ['talk1', '舌头麻了，一打嗝还是响铃'],
    },
    {
      id: 4,
      name: '钳子',
      icon: 'pliers',
      unless: 3,
      tips: '拖动钳子到坏牙',
      says: ['talk1', '我说咋老晃，有人在里头钓鱼'],
    },
    {
      id: 5,
      name: '镊子',
      icon: 'tweezers',
      after: 4,
      tips: '拖动镊子到牙洞里的虫子',
      says: ['talk1', '它钓了一礼拜，就这一条'],
    },
    {
      id: 6,
      name: '水枪',
      icon: 'icon:water-pistol',
      after: 5,
      tips: '拖动水枪到牙缝里的鱼',
      says: ['talk1', '上周的鱼，这周还能吃'],
    },
    {
      id: 7,
      name: '手术刀',
      icon: 'scalpel',
      unless: 3,
      tips: '拖动手术刀到肿包',
      says: ['talk1', '肿了三天，我以为长胖了'],
    },
    {
      id: 8,
      name: '手',
      icon: 'icon:pinching-hand',
      unless: 7,
      tips: '拖动手到肿包',
      says: ['talk1', '我说呢，谁打嗝还带来电的'],
    },
    {
      id: 9,
      name: '针线',
      icon: 'icon:sewing-needle',
      unless: 7,
      tips: '拖动针线到伤口',
      says: ['talk1', '缝好看点，我靠嘴吃饭'],
    },
    {
      id: 10,
      name: '喷壶',
      icon: 'sprayBottle',
      after: 6,
      tips: '拖动喷壶到喉咙',
      says: ['talk1', '薄荷味的，都不想咬人了'],
    },
    {
      id: 11,
      name: '棉花',
      icon: COTTON,
      after: 4,
      unless: [5, 6],
      tips: '拖动棉花到牙洞',
      says: ['talk1', '软软的，能蘸酱吗'],
    },
    {
      id: 12,
      name: '牙刷',
      icon: 'icon:toothbrush',
      after: 11,
      tips: '拖动牙刷到牙齿',
      says: ['talk1', '一天刷一次，一次刷一天'],
    },
  ],
  areas: {
    1: [260, 260, { at: [100, -20] }],
    2: [300, 160, { at: [110, 20] }],
    3: [560, 560, { at: [0, -140] }],
    4: [70, 80, { at: [150, -300] }],
    5: [180, 200, { at: [140, -325] }],
    6: [200, 200, { at: [190, -140] }],
    7: [110, 90, { at: [-180, -250] }],
    8: [110, 90, { at: [-180, -250] }],
    9: [110, 90, { at: [-180, -250] }],
    10: [300, 260, { at: [0, -120] }],
    11: [70, 80, { at: [150, -300] }],
    12: [560, 560, { at: [0, -140] }],
  },
  page0: {
    ward: picture(backdrop('hospital')),
    jiesuan: figure(crocodile, { at: [90, -430], scale: 1.25, starts: 'aches' }),
    bird: figure(bird, { at: [-220, -430] }),
  },
  body1: {
    room: picture(backdrop('hospital')),
    eyuNode: group(
      {
        mouth: picture('crocodileMouth', { stands: [0, -455] }),
        eyes: figure(
          moving(
            {
              hurt: { what: lids('186,-716,0 140,-699,0 186,-682,0'), hidden: true },
              glad: { what: lids('134,-688 160,-712 186,-688'), hidden: true },
            },
            {
              calm: { hides: ['hurt', 'glad'] },
              hurt: { shows: ['hurt'], hides: ['glad'] },
              glad: { shows: ['glad'], hides: ['hurt'] },
            },
          ),
          { at: [0, -455] },
        ),
        hide_2: group({
          yellow1: picture('stain', { at: [60, 62], size: 90, tint: '#e8b43d' }),
          yellow2: picture('stain', { at: [150, 40], size: 90, tint: '#e8b43d' }),
        }),
        hide_12: group({
          leaf1: picture('icon:leafy-green', { at: [-150, 36], size: 58 }),
          leaf2: picture('icon:leafy-green', { at: [-66, 58], size: 50, angle: 140 }),
        }),
        hide_1: picture(drawProp('sign', { show: 'crocodile' }), { at: [105, -15], angle: -8 }),
        hide_8: picture(lump, { stands: [-190, -300], has: [throbs] }),
        show_7: picture('crack', { at: [-190, -250], size: 90, hidden: true }),
        show_4: picture('icon:hole', { at: [150, -325], size: 84, hidden: true }),
        hide_5: group(
          {
            rod: picture(ROD, { at: [155, -290] }),
            worm: picture('icon:bug', { at: [145, -318], size: 80 }),
          },
          { hidden: true },
        ),
        hide_4: picture(BAD_TOOTH, {
          at: [150, -305],
          angle: 180,
          has: [component('NodeAnimation', { motion: 'swing', size: 7 })],
        }),
        hide_6: group({
          drips: picture(DRIPS, { at: [190, -232] }),
          fish: picture('icon:fish', {
            at: [200, -125],
            size: 130,
            has: [component('NodeAnimation', { motion: 'swing', size: 7 })],
          }),
        }),
        show_8: group(
          {
            pocket: picture(pocket, { at: [-190, -250] }),
            phone: figure(moving({ phone: drawProp('phone', { on: 1, call: 'bird' }) }, { animation: 'pop' }), {
              at: [-190, -270],
            }),
            lip: picture(lip, { at: [-190, -268] }),
          },
          { hidden: true },
        ),
        show_9: picture(stitches, { at: [-190, -250], hidden: true }),
        show_11: picture(COTTON, { at: [150, -315], size: 110, hidden: true }),
        hide_10: picture('steam', {
          at: [-40, -130],
          size: 180,
          opacity: 235,
          tint: '#c8e03a',
          has: [component('NodeAnimation', { size: 10 })],
        }),
        line: picture(LINE, { at: [104, -200] }),
        gouzi: works('icon:hook', 'rub', [110, -60], { scale: 1.5 }),
        damoji: works('drill', 'rub', [150, -20], { scale: 1.4 }),
        zhentong: works('icon:syringe', 'dab', [20, -220], { scale: 1.4 }),
        qianzi: figure(moving({ tooth: { what: BAD_TOOTH, at: [-40, 20] }, tool: 'pliers' }, { animation: 'pluck' }), {
          at: [185, -315],
          scale: 1.3,
          hidden: true,
        }),
        niezi: figure(
          moving({ worm: { what: drawIcon('bug'), at: [-50, 30] }, tool: 'tweezers' }, { animation: 'pluck' }),
          {
            at: [195, -315],
            hidden: true,
          },
        ),
        jieyaji: works('icon:water-pistol', 'rub', [80, -150], { scale: [-1.4, 1.4] }),
        shoushudao: works('scalpel', 'dab', [-150, -260], { scale: 1.3 }),
        shou: works('icon:pinching-hand', 'dab', [-160, -300], { scale: 1.5 }),
        fengzhen: works('icon:sewing-needle', 'rub', [-170, -280], { scale: 1.2 }),
        penhu: works(drawProp('sprayBottle', { on: 1 }), 'dab', [60, -160], { scale: 1.4 }),
        mianhua: works(COTTON, 'dab', [150, -340]),
        shuazi: works('icon:toothbrush', 'rub', [20, -60], { scale: 2.4 }),
      },
      { at: [0, -30], scale: 0.93 },
    ),
    eyuSpine: figure(shut, { at: [0, -800], scale: 3, hidden: true }),
    zhuahen: figure(moving({ marks: BITTEN }, { animation: 'strike' }), {
      at: [150, -390],
      scale: 2,
      hidden: true,
    }),
  },
  page2: {
    ward2: picture(backdrop('hospital')),
    patient: figure(crocodile, { at: [90, -430], scale: 1.25, starts: 'beams' }),
    sparkles: picture('sparkles', { at: [210, -60], size: 120 }),
    bird2: figure(bird, { at: [-220, -430], starts: 'returns' }),
  },
});
