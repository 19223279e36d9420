// A ghost climbs out of a well every night, since there is no signal down there. Ten gifts later the well is better than the flat.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;
const ghost = person('ghost', {
  mood: 'bored',
  slots: {
    it1: held('satellite-antenna', 130),
    it2: held('draw:quilt', 130),
    it3: held('light-bulb'),
    it4: held('cup-with-straw'),
    it5: held('television', 150),
    it6: held('draw:fan', 130),
    it7: held('teddy-bear', 130),
    it8: held('draw:carpet', 150),
    it9: held('cat', 130),
    it10: held('bathtub', 150),
    torch: held('flashlight'),
  },
  acts: {
    walk: { motion: 'float', mood: 'happy' },
    while_1: { motion: 'happy', mood: 'joy', shows: ['it1'] },
    while_2: { motion: 'hug', mood: 'love', shows: ['it2'] },
    while_3: { motion: 'lookAround', mood: 'joy', shows: ['it3'] },
    while_4: { motion: 'drink', mood: 'joy', shows: ['it4'] },
    while_5: { motion: 'clap', mood: 'joy', shows: ['it5'] },
    while_6: { motion: 'float', mood: 'happy', shows: ['it6'] },
    while_7: { motion: 'hug', mood: 'shy', shows: ['it7'] },
    while_8: { motion: 'nod', mood: 'smug', shows: ['it8'] },
    while_9: { motion: 'hug', mood: 'love', shows: ['it9'] },
    while_10: { motion: 'dance', mood: 'joy', shows: ['it10'] },
    at_lose: { motion: 'haunt', mood: 'evil', shows: ['torch'] },
    at_win2: { motion: 'wave', mood: 'smug' },
  },
});
const man = person('man', {
  wears: 'pyjamas',
  mood: 'scared',
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    while: { motion: 'wave', mood: 'worried' },
    at_win: { motion: 'wipe', mood: 'happy' },
    at_win3: { motion: 'lookAround', mood: 'love' },
  },
});

export default propBoxScene({
  id: 28063,
  name: '井里爬出个人',
  title: '把她哄回井里十次',
  loses: { at: 1, back: 'mistake', seconds: 180 },
  levelType: '搞笑',
  counts: true,
  view: { at: [0, 50], width: 740 },
  bubbles: { talk1: { at: [150, 205], tail: 'right', voice: 'ghost' }, talk2: { at: [-210, 195], voice: 'man' } },
  lines: {
    start: ['talk1', '有人吗，井里没信号'],
    start2: ['talk2', '大姐，你缺啥，我给你送下去'],
    late: ['talk1', '等你半天，我自己上来了'],
    lose: ['talk1', '你看，像不像电影里那个'],
    back_1: ['talk1', '信号满格，就是有点冷'],
    back_2: ['talk1', '暖和了，可是看不见手机'],
    back_3: ['talk1', '亮堂了，才发现嘴里没味'],
    back_4: ['talk1', '喝完了，晚上干点啥呢'],
    back_5: ['talk1', '电视好看，热得我出汗'],
    back_6: ['talk1', '风大，把我头发吹打结了'],
    back_7: ['talk1', '它坐着，我也想有个坐的'],
    back_8: ['talk1', '地毯铺好了，缺个踩它的'],
    back_9: ['talk1', '猫说它不洗澡，我想洗'],
    back_10: ['talk1', '泡完澡了，还差一样'],
    win: ['talk2', '都齐了，这回别上来了'],
    win2: ['talk1', '三室一厅，冬暖夏凉，还带猫'],
    win3: ['talk2', '大姐，还招租客吗'],
  },
  vain: { area_man: ['talk2', '给井里那位，别给我'], else: ['talk1', '这个井里有了'] },
  steps: [
    { id: 1, tips: '拖动天线给女鬼', says: ['talk1', '这个好，我下去试试'] },
    { id: 2, tips: '拖动被子给女鬼', says: ['talk1', '头一回盖上带花的'] },
    { id: 3, tips: '拖动灯泡给女鬼', says: ['talk1', '原来我手长这样'] },
    { id: 4, tips: '拖动奶茶给女鬼', says: ['talk1', '珍珠，我以前那颗也这么大'] },
    { id: 5, tips: '拖动电视给女鬼', says: ['talk1', '有我演的吗，有我就看'] },
    { id: 6, tips: '拖动风扇给女鬼', says: ['talk1', '吹一吹，裙子飘得更像了'] },
    { id: 7, tips: '拖动小熊给女鬼', says: ['talk1', '它不怕我，那我怕它'] },
    { id: 8, tips: '拖动地毯给女鬼', says: ['talk1', '踩上去，像有脚一样'] },
    { id: 9, tips: '拖动小猫给女鬼', says: ['talk1', '它看我一眼，就睡了'] },
    { id: 10, tips: '拖动浴缸给女鬼', says: ['talk1', '井里有水，就缺这个'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动手电筒给女鬼', says: ['talk1', '哎，有手电呀'] },
  ],
  game: {
    yard: picture(backdrop('village', 'night')),
    manSk: figure(man, { at: [-220, -325], scale: 0.95 }),
    area_man: area([190, 430], { at: [-230, -110] }),
    mainRole: figure(ghost, { at: [150, -260], scale: 0.95 }),
    well: picture(drawProp('well', {}), { stands: [150, -340], size: 270 }),
    area_role: area([260, 470], { at: [150, -100] }),
    list: onTwoShelves({
      propBox_7: ['icon:teddy-bear', '小熊'],
      propBox_2: ['quilt', '被子'],
      propBox_10: ['icon:bathtub', '浴缸'],
      propBox_4: ['icon:bubble-tea', '奶茶'],
      propBox_11: ['icon:flashlight', '手电筒'],
      propBox_9: ['icon:cat', '小猫'],
      propBox_1: ['icon:satellite-antenna', '天线'],
      propBox_6: ['fan', '风扇'],
      propBox_3: ['icon:light-bulb', '灯泡'],
      propBox_8: ['carpet', '地毯'],
      propBox_5: ['television', '电视'],
    }),
  },
});
