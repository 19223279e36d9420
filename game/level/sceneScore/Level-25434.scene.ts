// Twelve plain buns, and none may be left. After the first one she can't look at them any more, so they become something else.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
/** On the plate, the last to be eaten first. */
const onPlate = (row: string, height: number, ...xs: readonly number[]) =>
  Object.fromEntries(
    xs.map((x, i) => [`${row}${i}`, carried('steamedBun', { stands: [x, height - 26], size: 86, reach: [86, 70] })]),
  );
const FLOOR = -632;
const lies = (x: number, size = 96): Place => ({ stands: [x, FLOOR], size });
const becomes: Place = { at: [-25, -225], size: 180, hidden };

const girl = person('girl', {
  mood: 'worried',
  slots: {
    maozi: { icon: 'fire', at: 'face', size: 90, dy: 50, hidden },
    mantou: { icon: 'draw:steamedBun', at: 'handRight', size: 80, hidden },
  },
  acts: {
    chi: { motion: 'eat', mood: 'happy' },
    ken: { motion: 'eat', mood: 'happy', shows: ['mantou'] },
    la: { motion: 'shout', mood: 'shocked', shows: ['maozi'] },
    lei: { motion: 'eat', mood: 'hungry' },
    kuai: { motion: 'eat', mood: 'hungry', shows: ['mantou'] },
    shui: { motion: 'eat', mood: 'asleep' },
    ya: { motion: 'scared', mood: 'shocked' },
  },
});
const brother = person('boy', {
  mood: 'bored',
  slots: { mantou: { icon: 'draw:steamedBun', at: 'handRight', size: 80, hidden } },
  acts: { qiang: { motion: 'eat', mood: 'smug', shows: ['mantou'] } },
});
const mother = person('mother', {
  color: 'orange',
  mood: 'joy',
  slots: { zhenglong: { icon: 'draw:steamer', at: 'chest', size: 200, dy: 90, z: 90 } },
});

export default sceneScoreScene({
  id: 25434,
  name: '馒头一个不许剩',
  title: '吃光十二个馒头',
  loses: { at: 1, back: 'mistake' },
  levelType: '找茬',
  view: { at: [0, -90], width: 740 },
  messageAt: [0, 250],
  bubbles: {
    nv_talk: { at: [-60, 150], who: 'people' },
    di_talk: { at: [185, 140], who: 'child', tail: 'right' },
    ma_talk: { at: [-250, 150], who: 'mother' },
  },
  vain: {
    milk: ['nv_talk', '又是白的，快拿走'],
    pile: {
      mop: ['nv_talk', '拖把蘸馒头呀，先让我饿了再说'],
      slipper: ['nv_talk', '我妈一脱鞋，我啥都吃得下'],
      pillow: ['nv_talk', '睡着了，我就不知道它是馒头了'],
    },
    people: {
      people_move: 'full',
      'chilli paste': ['nv_talk', '我干吃呀，我又不是馒头'],
      firecracker: ['nv_talk', '别炸我，炸那个不开花的'],
      pile: ['nv_talk', '不要，它一点味都没有'],
      milk: ['nv_talk', '又是白的，快拿走'],
      brought: ['nv_talk', '这个也不能当菜呀'],
    },
    child: { pile: ['di_talk', '我也吃撑了，冰箱还空着'], else: ['di_talk', '妈说了，剩一个都不行'] },
    moon: { pile: 'other' },
    'chilli paste': { pile: 'other' },
    knife: { pile: 'other' },
    meat: { pile: 'other' },
    firecracker: { pile: 'other' },
    'potted plant': { pile: 'other' },
    baozhen: ['nv_talk', '藏这底下，我妈一脚就踩着了'],
    refrigerator_box: { brought: ['di_talk', '冰箱不缺这个，缺雪糕'] },
    toilet: {
      pile: ['nv_talk', '直接倒多浪费，得先经过我'],
      brought: ['nv_talk', '它又没吃撑，该去的是我'],
    },
    after_2: { toilet: { brought: '2' } },
    dish: ['nv_talk', '别催，上一个还堵在嗓子眼'],
    people_move: 'full',
  },

  lines: {
    other: ['nv_talk', '馒头别动，把它拿过来'],
    full: ['nv_talk', '我走不动了，除非是去厕所'],
    wish_1: ['nv_talk', '要是它不这么白，我还能吃一个'],
    wish_2: ['nv_talk', '肚子满到嗓子眼了，得腾个地方'],
    wish_8: ['nv_talk', '我吃得最快那回，是我妈站在边上'],
    wish_9: ['nv_talk', '昨晚我梦见啃鸡腿，醒来嘴里是被子'],
    wish_12: ['di_talk', '妈蒸的数不对，有一个跑了'],
    wish_4: ['nv_talk', '要是今天过中秋，我就吃得下'],
    wish_11: ['nv_talk', '白的吃多了，来点绿的才不胖'],
    wish_5: ['nv_talk', '我弟不爱吃，他只爱抢'],
    '10001': ['nv_talk', '还有十二个，我看见白的就饱'],
    not_3: ['nv_talk', '先拿刀切开，肉才塞得进去'],
    win: ['ma_talk', '那锅忘放糖了，重新吃这锅'],
  },
  steps: [
    { id: 1, tips: '拖动辣椒酱到馒头', says: ['nv_talk', '辣得我忘了它是馒头'] },
    { id: 2, tips: '拖动女孩到马桶', says: ['nv_talk', '马桶饱了，我又饿了'] },
    { id: 3, tips: '拖动刀到馒头，再|拖动肉到馒头', says: ['nv_talk', '塞块肉，它就升职了'] },
    { id: 4, tips: '右滑窗帘，|拖动月亮到馒头', says: ['nv_talk', '沾点月光，就算月饼'] },
    { id: 5, tips: '左滑弟弟面前的盘子', says: ['di_talk', '不给我，我偏要'] },
    { id: 6, tips: '拖动鞭炮到馒头', says: ['nv_talk', '炸开了，这叫爆米花'] },
    { id: 7, tips: '拖动拖把给女孩', says: ['nv_talk', '干完活，连拖把都香'] },
    { id: 8, gone: true, tips: '拖动妈妈的拖鞋给女孩', says: ['nv_talk', '鞋还没落地，我已经吃上了'] },
    { id: 9, tips: '拖动枕头给女孩', says: ['nv_talk', '梦里，它是个鸡腿'] },
    { id: 10, tips: '拖动馒头到冰箱', says: ['nv_talk', '冻一冻，插根棍就是雪糕'] },
    { id: 11, tips: '拖动盆栽到馒头', says: ['nv_talk', '有叶子，吃十二个也不胖'] },
    { id: 12, tips: '点击左边地上那个白的', says: ['nv_talk', '原来你躲这儿，装枕头呢'] },
    {
      id: 13,
      trap: true,
      errorTips: '您已游戏失败，不能拖动馒头到地毯',
      says: ['ma_talk', '这地方，我小时候也藏过'],
    },
  ],
  game: {
    kitchen: picture(backdrop('kitchen', 'night')),
    pane: picture(drawProp('window', { night: true, moonless: true }), { at: [31, 373], size: 178 }),
    window: group({
      boli: picture(drawProp('window', { night: true, moonless: true }), { at: [-285, 165], size: 165 }),
    }),
    men: picture(drawProp('door', { open: true }), { stands: [-301, -295], scale: 0.74 }),
    bingxiang: picture(drawProp('fridge', { color: '#8fd0ea' }), { stands: [282, -316], scale: 1.08 }),
    refrigerator_box: area([110, 470], { at: [325, -88] }),
    refrigerator_top: area([110, 68], { at: [215, 123] }), // above the boy
    toilet: picture('toilet', { stands: [-262, -290], size: 200 }),
    people: figure(girl, { at: [-60, -300], scale: 1.1 }),
    child: figure(brother, { at: [185, -310], scale: 1.02 }),
    mother: figure(mother, { at: [-236, -430], scale: 1, hidden }),
    tuoxie: picture('icon:slippers', { at: [-165, 60], size: 86, hidden }),
    desk: picture('table', { stands: [65, -540], size: [580, 250] }),
    dish: picture('plate', { stands: [-25, -318], size: 400 }),
  },
  boxes: {
    people_move: carried(undefined, { at: [-60, -60], size: [205, 330] }),
    curtain: touched('curtains', { at: [-285, 165], size: 185 }),
    moon: carried('moon', { at: [-285, 165], size: 90, hidden }),
    door2: touched('steamedBun', { stands: [-316, -424], size: 112 }),
    plate: touched(drawProp('plate', { inside: ['steamedBun'] }), { stands: [250, -328], size: 150 }),
    pile: group(
      {
        ...onPlate('low', 0, -148, -74, 0, 74, 148),
        bun: carried('steamedBun', { at: [0, -30], size: 92, reach: [96, 80] }),
        ...onPlate('high', 40, -74, 0, 74),
        ...onPlate('top', 80, 0),
      },
      { at: [-25, -270], size: [400, 160] },
    ),
    becomes: group({
      la: picture('icon:hot-pepper', becomes),
      qie: picture(collage(['steamedBun', 0, 0, 180], ['icon:kitchen-knife', 40, 60, 130]), becomes),
      rou: picture('filledBun', becomes),
      yue: picture('icon:moon-cake', becomes),
      bao: picture('icon:popcorn', becomes),
      ye: picture('icon:green-salad', becomes),
      gao: picture(drawProp('popsicle', { color: '#fff6e8' }), { ...becomes, size: 76 }),
      tui: picture('icon:poultry-leg', becomes),
    }),
    cang: picture('steamedBun', { at: [20, -437], size: 84, hidden }),
    baozhen: picture('carpet', { at: [20, -480], size: [360, 76] }),
    'chilli paste': carried('chilliJar', lies(-328, 76)),
    knife: carried('icon:kitchen-knife', lies(-246, 88)),
    meat: carried('icon:cut-of-meat', lies(-163, 88)),
    milk: carried('icon:glass-of-milk', lies(-82, 84)),
    slipper: carried('icon:slippers', lies(0, 86)),
    'potted plant': carried('icon:potted-plant', lies(82, 92)),
    pillow: carried('pillow', lies(166, 112)),
    firecracker: carried('firecrackers', lies(248, 92)),
    mop: carried('mop', lies(322, 96)),
  },
});
