// A rabbit has pulled up the whole garden, and the farmer is on his way.
// When everything is back in its hole, one hole is left for the rabbit.

import { animal, person } from '../../../art/index.ts';
import { backdrop, component, figure, fullLength, picture } from '../../../workshop/kit/index.ts';
import { carried, lots, partInfoScene, shade } from './partInfo.scene.ts';

const hidden = true;
const grows = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 1.6 });

const rabbit = animal('rabbit', {
  mood: 'scared',
  acts: { animation: 'scared' },
});

/** In the garden's order, and its hole. */
const plant = (what: Parameters<typeof picture>[0], hole: number, size = 104) => {
  const at = [-280 + (hole % 5) * 140, 210 - Math.floor(hole / 5) * 236] as const;
  return {
    item: carried(what, { size: size * 1.15 }),
    room: [136, 190, { at }],
    there: picture(what, { at, size, has: [grows] }),
    before: { hole: shade(what, { at, size }) },
  } as const;
};

const { places, itemRoot } = lots(
  {
    1: plant('icon:carrot', 7),
    2: plant('icon:ear-of-corn', 3),
    3: plant('icon:mushroom', 10),
    4: plant('icon:eggplant', 1),
    5: plant('icon:broccoli', 12),
    6: plant('icon:hot-pepper', 9),
    7: plant('icon:potato', 5),
    8: plant('pumpkin', 0, 118),
    9: plant('icon:garlic', 14, 90),
    10: plant('icon:cucumber', 8),
    11: plant('melon', 4),
    12: plant('icon:leafy-green', 11),
    13: plant('icon:strawberry', 2, 90),
    14: plant('icon:pineapple', 6),
    15: plant(fullLength(rabbit), 13, 150),
  },
  { at: [250, -560] },
);

const farmer = person('farmer', {
  mood: 'happy',
  slots: { hoe: { icon: 'draw:hoe', at: 'handRight', size: 200 } },
  acts: { animation: 'walk', at_win: { motion: 'idle', mood: 'shocked' } },
});

export default partInfoScene({
  id: 28881,
  name: '十五个萝卜坑',
  title: '把菜种回十五个坑里',
  loses: { seconds: 180 },
  levelType: '动脑',
  view: { at: [0, -410], width: 750 },
  bubbles: {
    talk1: { at: [-160, -455], who: 'before_14_2', voice: 'boy' },
    talk2: { at: [-160, -400], who: 'after_win' },
    there: { at: [0, 0], who: 'anybody', voice: 'boy' },
  },
  sounds: { bgm: { music: 'home' } },
  lines: {
    win: ['talk2', '一棵没少，咦，这萝卜长耳朵'],
    win2: ['there', '我是新品种，得天天浇奶茶'],
    '1': ['talk1', '菜全让我拔了，农夫快回来了'],
    '1_2': ['there', '还是老坑暖和'],
    '2_2': ['there', '一粒都没少，你数数'],
    '3_2': ['there', '下雨叫我，我自带伞'],
    '4_2': ['there', '我只占一个坑，别挤'],
    '5_2': ['there', '我不是树，别往我身上爬'],
    '6_2': ['there', '谁刚才咬我，后悔了吧'],
    '7_2': ['there', '翻个身，接着睡'],
    '8_2': ['there', '让一让，我胖'],
    '9_2': ['there', '离我远点，我自己知道'],
    '10_2': ['there', '刚才差点被敷脸'],
    '11_2': ['there', '我躺这儿，熟了喊我'],
    '12_2': ['there', '我最普通，天天都有我'],
    '13_2': ['there', '谁把我放菜地里的'],
    '14_2': ['there', '我也是水果，算了'],
    '15_2': ['there', '坑还剩一个，我自己上'],
    hole: ['talk1', '一个萝卜一个坑，你看影子'],
  },
  vain: { before_14_2: ['talk1', '先把菜种回去，别管我'], else: 'hole' },
  steps: [
    { id: 1, tips: '拖动胡萝卜到它的坑里' },
    { id: 2, tips: '拖动玉米到它的坑里' },
    { id: 3, tips: '拖动蘑菇到它的坑里' },
    { id: 4, tips: '拖动茄子到它的坑里' },
    { id: 5, tips: '拖动西兰花到它的坑里' },
    { id: 6, tips: '拖动辣椒到它的坑里' },
    { id: 7, tips: '拖动土豆到它的坑里' },
    { id: 8, tips: '拖动南瓜到它的坑里' },
    { id: 9, tips: '拖动大蒜到它的坑里' },
    { id: 10, tips: '拖动黄瓜到它的坑里' },
    { id: 11, tips: '拖动西瓜到它的坑里' },
    { id: 12, tips: '拖动青菜到它的坑里' },
    { id: 13, tips: '拖动草莓到它的坑里' },
    { id: 14, tips: '拖动菠萝到它的坑里' },
    { id: 15, tips: '拖动兔子到它的坑里' },
  ],
  game: {
    park: picture(backdrop('park')),
    bed: picture('gardenBed', { stands: [0, -402] }),
    places,
    before_14_2: figure(rabbit, { at: [-250, -640], scale: 0.6 }),
    after_win: figure(farmer, { at: [-240, -650], scale: 0.46, hidden }),
  },
  boxes: { itemRoot },
});
