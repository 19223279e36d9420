// A father mends the games console of his childhood for his son. It works, and keeps the best score: his mother's.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture, words } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const ON_TABLE = { stands: [0, -217], size: 220 } as const;
const father = person('father', {
  mood: 'worried',
  acts: {
    while: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const son = person('boy', {
  mood: 'bored',
  slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
  acts: { animation: { motion: 'phone', mood: 'bored' }, at_win: { motion: 'jump', mood: 'joy', hides: ['phone'] } },
});
const grandmother = person('oldWoman', { mood: 'smug', acts: { animation: { motion: 'handsOnHips', mood: 'smug' } } });

export default propBoxScene({
  id: 28660,
  name: '老游戏机复活',
  title: '修好爸爸的老游戏机',
  loses: { at: 'end', back: 'first' },
  levelType: '动脑',
  counts: true,
  view: { at: [0, 0], width: 740 },
  bubbles: {
    talk1: { at: [-220, 195], voice: 'man' },
    talk2: { at: [215, 160], tail: 'right', voice: 'boy' },
    talk3: { at: [110, 200], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['talk1', '儿子，看爸小时候的游戏机'],
    start2: ['talk2', '这不是饭盒吗'],
    lose: ['talk1', '冒烟了，我的童年冒烟了'],
    not_2: ['talk1', '外面还脏着，先用酒精擦擦'],
    not_3: ['talk1', '螺丝没拧开，盖子打不开'],
    not_4: ['talk1', '盖子还盖着，吹给谁看'],
    not_5: ['talk1', '灰还在呢，先吹吹'],
    not_6: ['talk1', '先把线接好，再装电池'],
    not_7: ['talk1', '没电，按哪儿都没用'],
    not_8: ['talk1', '先把盖子装回去'],
    not_9: ['talk1', '卡带得先吹一口，这是规矩'],
    win: ['talk2', '亮了，爸，这个好玩'],
    win2: ['talk1', '最高分，九十九万，谁打的'],
    win3: ['talk3', '你每天睡着以后，我打的'],
  },
  vain: { area_son: ['talk2', '我不会修，我只会玩'], else: ['talk1', '往机器上用，别往我身上用'] },
  steps: [
    { id: 1, tips: '拖动酒精棉到游戏机', says: ['talk1', '原来是白的，我一直以为是黄的'] },
    { id: 2, tips: '拖动螺丝刀到游戏机', says: ['talk1', '四颗螺丝，多出来一颗'] },
    { id: 3, tips: '拖动撬棒到游戏机', says: ['talk1', '开了，里面有我的小学校徽'] },
    { id: 4, tips: '拖动吹风筒到游戏机', says: ['talk1', '三十年的灰，还挺舍不得'] },
    { id: 5, tips: '拖动胶带到断掉的线', says: ['talk1', '接上了，红的接红的，大概'] },
    { id: 6, tips: '拖动电池到游戏机', says: ['talk1', '遥控器的电池，先借一下'] },
    { id: 7, tips: '拖动盖子到游戏机', says: ['talk1', '啪嗒，还是那个声音'] },
    { id: 8, tips: '点击卡带，吹一口气', says: ['talk1', '呼，别问为啥，就得吹'] },
    { id: 9, tips: '拖动吹过的卡带到游戏机', says: ['talk1', '插进去了，手心全是汗'] },
    { id: 10, trap: true, errorTips: '您已操作失败，不能直接使用卡槽', says: ['talk1', '滋啦，啥味儿，先拔出来'] },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    telly: picture('television', { at: [0, 235], size: 290 }),
    after_win: picture(drawProp('television', { on: 1 }), { at: [0, 235], size: 290, hidden }),
    after_win2: words('最高分 999999', { letters: 30, color: '#ffffff' }, { at: [0, 245], hidden }),
    fatherSk: figure(father, { at: [-225, -325], scale: 0.95 }),
    sonSk: figure(son, { at: [225, -325], scale: 0.95 }),
    area_son: area([170, 350], { at: [230, -150] }),
    after_win3: figure(grandmother, { at: [110, -325], scale: 0.85, hidden }),
    table: picture('table', { stands: [0, -345], size: [260, 130] }),
    after_5: picture(drawProp('retroConsole', { open: 1, on: 1 }), { ...ON_TABLE, hidden }),
    before_5: picture(drawProp('retroConsole', { open: 1 }), ON_TABLE),
    before_4: picture('dust', { at: [0, -125], size: 120, opacity: 220 }),
    before_3: picture('retroConsole', ON_TABLE),
    after_7: picture('retroConsole', { ...ON_TABLE, hidden }),
    before_1: picture('stain', { at: [-40, -165], size: 100, opacity: 210 }),
    area_role: area([290, 240], { at: [0, -170] }),
    list: onTwoShelves({
      propBox_6: ['icon:battery', '电池'],
      propBox_3: ['crowbar', '撬棒'],
      propBox_1: ['cottonSwab', '酒精棉'],
      propBox_7: ['consoleLid', '盖子'],
      propBox_5: ['tape', '胶带'],
      cartridge: ['gameCartridge', '卡带'],
      propBox_2: ['icon:screwdriver', '螺丝刀'],
      propBox_4: ['hairDryer', '吹风筒'],
    }),
  },
});
