// Ten minutes before the wedding. All that the bride still lacks is in the room, but somebody else is wearing it.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
/** Somebody stands behind it. */
const breathes = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 1.2 });
/** Open at the top, and its slider hangs at the lower end. */
const zip = drawing(
  () =>
    line('18,4 30,84', '#b9b3cf', 9) +
    line('52,4 40,84', '#b9b3cf', 9) +
    rect(27, 80, 16, 20, '#8d86a3', 5) +
    rect(31, 98, 8, 20, '#ffc83d', 4),
  () => ({ x: 0, y: 0, width: 70, height: 120 }),
);
/** The veil, as she has tied it: with the flowers round her neck. */
const tied = drawing(
  () =>
    shape('26,10,0.3 94,10,0.3 124,92,0.3 60,104,0.4 -4,92,0.3', '#ffffff', 'opacity=".88"') +
    [4, 23, 42, 60, 78, 97, 116].map((x, i) => dot(x, 95 + (3 - Math.abs(i - 3)) * 3, 11, '#ffffff')).join('') +
    line('42,22 22,88', '#cfd9ee', 3) +
    line('60,22 60,92', '#cfd9ee', 3) +
    line('78,22 98,88', '#cfd9ee', 3) +
    [20, 40, 60, 80, 100].map(x => dot(x, 13, 11, '#ff9dbb') + dot(x, 13, 4, '#ffd45a')).join(''),
  () => ({ x: -8, y: 0, width: 136, height: 116 }),
);
const bride = person('bride', {
  wears: 'pyjamas',
  shoes: 'slippers',
  slots: {
    wedding: { wear: 'wedding', ...hidden },
    heels: { shoes: 'heels', color: 'red', ...hidden },
    veil: { look: 'longVeil', ...hidden },
    wreath: { look: 'veilHat', ...hidden },
    curlers: { look: 'curlersHat' },
    sheet: { icon: 'draw:sheetMask', at: 'face', size: 124 },
    bib: { icon: tied, at: 'neck', size: 136, dy: 40, z: 66 },
    noodles: { icon: 'draw:cupNoodles', at: 'handRight', size: 90 },
    pearls: { look: 'necklace', ...hidden },
    earrings: { look: 'earrings', ...hidden },
    lips: { look: 'lipstick', ...hidden },
    ring: { icon: 'ring', at: 'handRight', size: 56, ...hidden },
    flowers: { icon: 'bouquet', at: 'handLeft', size: 110, ...hidden },
  },
  acts: { asks: { motion: 'argue', mood: 'worried' } },
});
const mother = person('mother', {
  wears: 'wedding',
  mood: 'love',
  slots: {
    pyjamas: { wear: 'pyjamas', ...hidden },
    red: { wear: 'evening', color: 'red', ...hidden },
    ring: { icon: 'ring', at: 'handRight', size: 70 },
  },
});
const father = person('father', {
  wears: 'suit',
  mood: 'asleep',
  idle: 'lies',
  acts: { lies: { motion: 'sleep', pose: 'lie' }, stands: { motion: 'idle', pose: 'stand', mood: 'sleepy' } },
});
const brother = person('boy', {
  wears: 'suit',
  mood: 'smug',
  slots: {
    lips: { look: 'lipstick' },
    stick: { icon: 'lipstick', at: 'handRight', size: 80 },
    flowers: { icon: 'bouquet', at: 'handLeft', size: 120 },
  },
});

export default eventScene({
  id: 24493,
  name: '新娘还差一步',
  title: '帮新娘找齐东西',
  levelType: '变美',
  view: { at: [0, 0], width: 740 },
  photo: true,
  bubbles: {
    xinniang_talk: { at: [40, 175] },
    mama_talk: { at: [-250, 110], mood: 'happy' },
    baba_talk: { at: [-280, -520] },
    didi_talk: { at: [265, -370], tail: 'right' },
    xinlang_talk: { at: [255, 120], who: 'groom', tail: 'right' },
  },
  lines: {
    start: ['xinniang_talk', '十分钟后出门，我的东西呢'],
    sugar: ['xinniang_talk', '那是冰糖，戴上招蚂蚁'],
    empty: ['xinniang_talk', '桌上那支口红是空的，谁涂光了'],
    not_6: ['xinniang_talk', '先有婚纱，才有拉链'],
    not_10: ['xinniang_talk', '涂面膜上呀'],
    not_12: ['mama_talk', '我这件还没穿够呢'],
    wish_2: ['xinniang_talk', '头纱丢了，脖子咋这么暖和'],
    wish_5: ['xinniang_talk', '咋有人比我还像新娘'],
    wish_8: ['xinniang_talk', '我穿拖鞋，谁脚边放着高跟的'],
    wish_9: ['xinniang_talk', '妈今天一招手，咋那么晃眼'],
    wish_10: ['xinniang_talk', '我弟今天嘴咋这么红'],
    wish_7: ['xinniang_talk', '那猫今天咋这么贵气'],
    wish_15: ['xinniang_talk', '新郎还没来，屏风咋在喘气'],
    win: ['xinniang_talk', '到底是谁结婚呀'],
  },
  steps: [
    { id: 1, tips: '拖动新娘手里的泡面到柜子', says: ['xinniang_talk', '就吃三桶，垫垫肚子'] },
    { id: 2, tips: '拖动新娘脖子上的头纱到头上', says: ['xinniang_talk', '原来这不是围兜呀'] },
    { id: 3, tips: '上滑新娘头上的卷发筒', says: ['xinniang_talk', '难怪昨晚睡觉硌得慌'] },
    { id: 4, tips: '下滑新娘脸上的面膜', says: ['xinniang_talk', '还差五分钟呢，可惜了'] },
    { id: 5, tips: '拖动妈妈身上的婚纱给新娘', says: ['mama_talk', '妈就是替你试试'] },
    { id: 6, tips: '上滑婚纱的拉链', says: ['xinniang_talk', '吸口气，好了，今天不吃了'] },
    { id: 7, tips: '拖动猫脖子上的项链给新娘', says: ['xinniang_talk', '猫都比我先打扮好'] },
    { id: 8, tips: '拖动玩具熊的高跟鞋给新娘', says: ['xinniang_talk', '熊跟我一个码'] },
    { id: 9, tips: '拖动妈妈手上的戒指给新娘', says: ['mama_talk', '凉，妈先给你捂热了'] },
    { id: 10, tips: '拖动弟弟手里的口红给新娘', says: ['didi_talk', '就用了一点点，半根'] },
    { id: 11, tips: '拖动弟弟手里的捧花给新娘', says: ['didi_talk', '少的三朵，我送老师了'] },
    { id: 12, tips: '拖动红裙子给妈妈', says: ['mama_talk', '红的呀，那我得站中间'] },
    { id: 13, tips: '拖动玩具熊的耳环给新娘', says: ['xinniang_talk', '熊，借我戴一天'] },
    { id: 14, tips: '上滑睡着的爸爸', says: ['baba_talk', '嫁女儿太累，我先睡会'] },
    { id: 15, tips: '长按屏风', says: ['xinlang_talk', '我一小时前就好了'] },
  ],
  vain: {
    bingtang: 'sugar',
    paomian: ['xinniang_talk', '别拿太远，我还没吃完'],
    kongkouhong: 'empty',
    mao: ['xinniang_talk', '别逗猫了，逗它它也不帮忙'],
    xiong: ['xinniang_talk', '别看它，今天我出嫁'],
    mama: ['mama_talk', '你看妈这样，像不像二十'],
    didi: ['didi_talk', '姐，我涂的好看吗'],
    p1: {
      hongqunzi: ['xinniang_talk', '这是妈的裙子，那妈穿的是谁的'],
      else: ['xinniang_talk', '别光看，快帮帮我'],
    },
    after_5: { p1: { hongqunzi: ['xinniang_talk', '这是妈的裙子，快给她'] } },
    baba: ['baba_talk', '让我再睡五分钟'],
    mirror: 'empty',
    guizi: ['xinniang_talk', '别翻，里面是我的零食'],
    noodles: ['xinniang_talk', '给我留一口，回来吃'],
    p2_cloth_box: ['xinlang_talk', '屏风后面没人'],
    groom: ['xinlang_talk', '站了一小时，腿有点麻'],
  },
  game: {
    room: picture(backdrop('room', 'festive')),
    mirror: picture('dressingTable', { stands: [0, -218], scale: 1.1 }),
    kongkouhong: area([26, 56], { at: [-107, -37] }),
    groom: figure(person('groom', { acts: { ready: 'wave' } }), { at: [262, -255], scale: 0.7 }),
    p2_cloth_box: touched('screen', { stands: [262, -270], size: [200, 400], has: [breathes] }),
    p3: group(
      {
        mama: figure(mother, { at: [0, -200], scale: 0.82 }),
        p3_dress: carried(undefined, { at: [0, -70], size: [130, 220] }),
        diamond_move: carried(undefined, { at: [64, -20], size: [80, 90] }),
      },
      { at: [-255, -110], size: [180, 420] },
    ),
    p1: group(
      {
        xinniang: figure(bride, { at: [0, -250], scale: 0.96 }),
        head: area([190, 190], { at: [0, 170] }),
        juanfa_box: touched([140, 80], { at: [0, 225] }),
        mianmo_box: touched([120, 94], { at: [0, 139] }),
        lalian_box: touched(zip, { at: [0, -30], size: [70, 120], hidden: true }),
        p1_veil_move: carried(undefined, { at: [0, 48], size: [120, 88] }),
        paomian: carried(undefined, { at: [82, -40], size: [90, 110] }),
      },
      { at: [0, -160], size: [210, 520] },
    ),
    guizi: picture('nightstand', { stands: [155, -430], size: [120, 130] }),
    noodles: picture('cupNoodles', { stands: [128, -305], size: 56, hidden: true }),
    bingtang: carried('icon:gem-stone', { stands: [185, -305], size: 76 }),
    hongqunzi: carried(outfit('evening', { color: 'red' }), { at: [-325, -400], size: 80 }),
    baba: figure(father, { at: [-174, -677], scale: 0.55 }),
    baba_box: touched([300, 110], { at: [-195, -585] }),
    mao: picture('cat', { stands: [34, -650], size: 134 }),
    xianglian: carried('necklace', { at: [70, -609], size: 50, reach: [80, 80] }),
    xiong: picture('icon:teddy-bear', { stands: [160, -640], size: 150 }),
    erhuan: carried('earrings', { at: [160, -530], size: 100 }),
    gaogenxie: carried('icon:high-heeled-shoe', { at: [165, -622], size: 84 }),
    didi: group(
      {
        didi_sk: figure(brother, { at: [0, -130], scale: 0.72 }),
        kouhong: carried(undefined, { at: [46, -38], size: [80, 80] }),
        penghua: carried(undefined, { at: [-46, -38], size: [80, 100] }),
      },
      { at: [285, -525], size: [150, 260] },
    ),
  },
});
