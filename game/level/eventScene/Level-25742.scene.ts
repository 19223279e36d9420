// She wants spring on her head for a photo. Not everything that looks like a flower is one, and a sheep doesn't care.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, print, window } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
/** In two rows round her head, from one ear to the other. */
const inHair = (icon: string, i: number, size = 84) => {
  const [count, wide, high, first, low] = i < 8 ? [8, 98, 100, 0, 70] : [6, 62, 30, 8, 34];
  const angle = Math.PI * (0.04 + (0.92 * (i - first)) / (count - 1));
  return {
    icon,
    at: 'head' as const,
    size,
    dx: Math.round(-Math.cos(angle) * wide),
    dy: Math.round(low - Math.sin(angle) * high),
    ...hidden,
  };
};

const girl = person('woman', {
  wears: 'sundress',
  color: 'green',
  hair: 'long',
  mood: 'happy',
  slots: {
    t8: inHair('leaf-fluttering-in-wind', 0),
    t13: inHair('broccoli', 4, 100),
    t14: inHair('mushroom', 1),
    t10: inHair('draw:foam', 2, 90),
    t11: inHair('roll-of-paper', 5),
    t7: inHair('spider-web', 6),
    t9: inHair('draw:noodles', 7, 90),
    t12: { ...inHair('broom', 3, 130), dx: -45, dy: -95, turn: 115 },
    t6: inHair('ribbon', 8, 74),
    t1: inHair('blossom', 9, 74),
    t5: inHair('rose', 10, 80),
    t4: inHair('draw:banknotes', 11, 80),
    t3: inHair('rosette', 12, 74),
    t2: inHair('draw:morningGlory', 13, 84),
  },
  acts: { tidies: { motion: 'happy', mood: 'joy' }, misses: { motion: 'lookAround', mood: 'shocked' } },
});
const father = person('father', {
  pose: 'sit',
  mood: 'asleep',
  acts: { stands: { motion: 'idle', pose: 'stand', mood: 'worried' } },
});

const DOOR = { stands: [-265, -190], size: [200, 400] } as const;
const FRIDGE = { stands: [290, -175], size: [150, 330] } as const;

export default eventScene({
  id: 25742,
  name: '头上插西兰花',
  title: '把春天插在她头上',
  loses: { seconds: 150 },
  levelType: '变美',
  view: { at: [0, -12], width: 740 },
  photo: true,
  bar: '头上的花：',
  bubbles: {
    nv_talk: { at: [120, 175], voice: 'girl', mood: 'happy' },
    baba_talk: { at: [-255, 210] },
    yang_talk: { at: [235, -330], tail: 'right', voice: 'boy' },
  },
  sounds: { result: { sound: 'sparkle' } },
  lines: {
    start: ['nv_talk', '春天拍照，头上得插满花'],
    not_15: ['nv_talk', '还没插满呢，别动我头'],
    ready: ['nv_talk', '满了，面条那边沉，往左推推我'],
    wish_1: ['nv_talk', '要朵大的，晒干了也行'],
    wish_2: ['nv_talk', '来一朵会吹喇叭的'],
    wish_3: ['nv_talk', '花有了，谁来当配角'],
    wish_5: ['nv_talk', '下完雨，草地上撑小伞的也行'],
    wish_6: ['nv_talk', '有没有本来就该戴头上的'],
    wish_7: ['nv_talk', '云够不着，地上不是有一朵吗'],
    wish_8: ['nv_talk', '白玫瑰，一卷能开一百朵'],
    wish_9: ['nv_talk', '谁在墙角织了半天，自己不戴'],
    wish_10: ['nv_talk', '有一朵天天贴着地走，真可怜'],
    wish_11: ['nv_talk', '有种菊花，热水一泡就开'],
    wish_12: ['nv_talk', '送人那种也行，就是有点俗'],
    wish_14: ['nv_talk', '牡丹太贵，手巧的自己缝'],
    wish_4: ['nv_talk', '名字里带花的，也算花'],
    wish_13: ['nv_talk', '爸爸老说，钱就是用来花的'],
    late: ['nv_talk', '春天过去了，我拍夏天吧'],
    win: ['nv_talk', '咦，我的春天呢'],
    win2: ['yang_talk', '有点咸，花里咋有方便面'],
  },
  steps: [
    { id: 1, tips: '拖动扫把到女孩头上', says: ['nv_talk', '向日葵，就是晒干了'] },
    { id: 2, tips: '拖动牵牛花到女孩头上', says: ['nv_talk', '终于来了朵真的'] },
    { id: 3, tips: '拖动树叶到女孩头上', says: ['nv_talk', '红花还得绿叶配'] },
    { id: 4, tips: '点击打开冰箱，|拖动西兰花到女孩头上', says: ['nv_talk', '西兰花，名字里有花'] },
    { id: 5, tips: '拖动蘑菇到女孩头上', says: ['nv_talk', '雨后刚开的，新鲜'] },
    { id: 6, tips: '点击打开柜子，|拖动发圈到女孩头上', says: ['nv_talk', '总算有个正经头饰'] },
    {
      id: 7,
      tips: '拖动绵羊身上的毛到女孩头上',
      says: [
        ['nv_talk', '棉花糖味的棉花'],
        ['yang_talk', '毛拿去，记得管我顿饭'],
      ],
    },
    { id: 8, tips: '拖动纸巾到女孩头上', says: ['nv_talk', '撕一截就是一朵，还能擦嘴'] },
    { id: 9, tips: '拖动蜘蛛网到女孩头上', says: ['nv_talk', '纯手工蕾丝，八只手织的'] },
    { id: 10, tips: '拖动鞋上的花到女孩头上', says: ['nv_talk', '别闻，看就行'] },
    { id: 11, tips: '拖动方便面到锅里，|拖动面条到女孩头上', says: ['nv_talk', '这朵是菊花，趁热戴'] },
    { id: 12, tips: '拖动玫瑰到女孩头上', says: ['nv_talk', '玫瑰呀，有点普通'] },
    {
      id: 13,
      tips: '右滑厕所门，|上滑马桶上的爸爸，|拖动钱到女孩头上',
      says: ['baba_talk', '那是我的私房，不，私房花'],
    },
    { id: 14, tips: '拖动针线到毛巾，|拖动毛巾花到女孩头上', says: ['nv_talk', '牡丹，擦过脚的'] },
    { id: 15, tips: '左滑女孩的头', says: ['nv_talk', '好了，快拍，蜜蜂要来了'] },
  ],
  vain: {
    yang: ['yang_talk', '看啥看，我就路过'],
    baba: ['baba_talk', '我想事呢，别催'],
    after_13: { baba: ['baba_talk', '没了，真没了'] },
    window: ['nv_talk', '外面的花别人戴走了'],
    tieguo: ['nv_talk', '锅太大，戴上看不见脸'],
    yujin: ['nv_talk', '毛巾不像花，得缝两针'],
    nv_tou: {
      xianren: ['nv_talk', '它开花，可它也扎人'],
      maozi: ['nv_talk', '帽子一扣，春天全压扁了'],
      cha: ['nv_talk', '茶叶是泡开了，可没开花'],
      laba: ['nv_talk', '会吹，可它不会开'],
      yusan: ['nv_talk', '它一开，花全看不见了'],
      luosifen: ['nv_talk', '干的扎头皮，得煮软了'],
      zhenxian: ['nv_talk', '别缝我头，又没破'],
    },
    nv: {
      luosifen: ['nv_talk', '干的扎头皮，得煮软了'],
      zhenxian: ['nv_talk', '别缝我头，又没破'],
      brought: ['nv_talk', '插头上，别给我手里'],
    },
    after_ready: { nv: { brought: ['nv_talk', '满了，一根草都插不下了'] } },
    door_close: ['baba_talk', '有人，蹲麻了，再等会儿'],
    xiezi: ['nv_talk', '鞋不要，花要'],
    bingxiang_open: ['nv_talk', '就西兰花名字里有花'],
    guizi_open: ['nv_talk', '别翻了，里面没花了'],
  },
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-190, 270], size: 150 }),
    maozi: carried('icon:womans-hat', { at: [290, 215], size: 96 }),
    cha: carried('icon:teacup-without-handle', { stands: [-305, -262], size: 64 }),
    laba: carried('icon:trumpet', { at: [-85, -470], size: 84 }),
    yusan: carried('icon:umbrella', { at: [130, -475], size: 84 }),
    xianren: carried('icon:cactus', { at: [-190, 226], size: 84 }),
    zhizhuwang: carried('icon:spider-web', { at: [200, 300], size: 100 }),
    door_open: picture(drawProp('door', { open: 1 }), { ...DOOR, ...hidden }),
    chair: picture('toilet', { stands: [-265, -180], size: 170 }),
    baba: figure(father, { at: [-265, -185], scale: 0.7 }),
    money: carried('banknotes', { at: [-190, -145], size: 110, ...hidden }),
    men_box: touched([170, 260], { at: [-265, -40], ...hidden }),
    door_close: touched('door', DOOR),
    bingxiang_open: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, ...hidden }),
    caihua: carried('icon:broccoli', { at: [290, 10], size: 96, ...hidden }),
    bingxiang_box: touched('fridge', FRIDGE),
    nv: figure(girl, { at: [20, -520], scale: 1.1 }),
    nv_tou: area([330, 330], { at: [20, 15] }),
    nv_tou_box: touched([280, 260], { at: [20, 15], ...hidden }),
    saoba: carried('icon:broom', { at: [-165, -330], size: 120 }),
    guizi_open: picture(drawProp('nightstand', { open: 1 }), { stands: [-305, -400], size: [120, 140], ...hidden }),
    jiaoquang: carried('icon:ribbon', { at: [-305, -320], size: 84, ...hidden }),
    guizi_open_box: touched('nightstand', { stands: [-305, -400], size: [120, 140] }),
    qiangniuhua_hua: carried('morningGlory', { at: [165, -260], size: 84 }),
    yang: picture('sheep', { stands: [255, -480], size: 190 }),
    after_win: picture('morningGlory', { at: [238, -432], size: 52, angle: 35, hidden: true }),
    yangmao: carried('foam', { at: [220, -390], size: 110, reach: [130, 90] }),
    tieguo: picture('pot', { at: [-305, -475], size: 120 }),
    luosifen: carried('cupNoodles', { at: [-190, -475], size: 80 }),
    miantiao: carried('noodles', { at: [-305, -475], size: 110, ...hidden }),
    yezi: carried('icon:leaf-fluttering-in-wind', { at: [-320, -600], size: 84 }),
    jinzhengu: carried('icon:mushroom', { at: [-225, -600], size: 80 }),
    zhijin: carried('icon:roll-of-paper', { at: [-130, -600], size: 80 }),
    xiezi: picture('icon:flat-shoe', { at: [-25, -615], size: 100 }),
    xiezi_hua: carried('icon:blossom', { at: [-25, -590], size: 72 }),
    xianhua: carried('icon:rose', { at: [80, -600], size: 84 }),
    yujin: picture(drawProp('towel', { color: 'orange' }), { at: [190, -595], size: 96 }),
    maojinhua: carried('icon:rosette', { at: [190, -595], size: 96, ...hidden }),
    zhenxian: carried('icon:sewing-needle', { at: [310, -600], size: 84 }),
    result: group(
      {
        xx: window(
          [530, 720],
          { garden: picture(backdrop('park'), { at: [0, 60] }), nv2: figure(girl, { at: [0, -620], scale: 1.55 }) },
          { at: [0, -15] },
        ),
        paper: print('我的春天', [560, 780], { at: [0, -30], hidden: false }),
      },
      { at: [0, -110], ...hidden },
    ),
  },
});
