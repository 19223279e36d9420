// The umbrella is back, and the two truants check first whether it is the teacher. It is a mop. She stands behind them this time.

import { drawProp, outfit } from '../../../art/index.ts';
import { area, figure, group, onShelf, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';
import { AT, BUBBLES, behindHer, boys, fromBehind, street, teacher, umbrella } from './umbrella.scene.ts';

const hidden = true;

export default propBoxScene({
  id: 30884,
  name: '伞又打开了',
  title: '确认伞下不是班主任',
  loses: {},
  levelType: '搞笑',
  counts: true,
  view: behindHer(),
  bubbles: { ...BUBBLES, talk3: { at: [-200, 240], voice: 'woman' } },
  lines: {
    start: ['talk1', '完了，那把伞又打开了'],
    start2: ['talk2', '别慌，先试试是不是她'],
    not_4: ['talk2', '先用东西试，拍错人就完了'],
    not_5: ['talk1', '先拍拍看，别急着掀'],
    pat_1: ['talk1', '一下，挺硬'],
    pat_2: ['talk2', '两下，有点潮'],
    pat_3: ['talk1', '三下，掉毛了'],
    pat_4: ['talk2', '四下，一股地板味'],
    win: ['talk1', '哈哈，没有老师，走，上网去'],
    win2: ['talk3', '走啊，我送你们'],
  },
  vain: {
    tallSk: ['talk1', '别推，我腿软'],
    smallSk: ['talk2', '我负责放哨，后面不用看'],
    else: ['talk2', '给她，别给我'],
  },
  steps: [
    { id: 1, tips: '拖动空作业本给她', says: ['talk1', '空作业本都不骂，不像她'] },
    { id: 2, tips: '拖动粉笔给她', says: ['talk2', '粉笔都不接，肯定不是她'] },
    { id: 3, tips: '拖动闹钟给她', says: ['talk1', '上课铃响了，她一动没动'] },
    { id: 4, tips: '点击她五次，拍拍肩膀', says: ['talk1', '五下，胳膊掉了'] },
    { id: 5, tips: '上滑雨伞', says: ['talk2', '是个拖把，还穿着老师的衣服'] },
  ],
  game: {
    street: street(),
    after_win2: figure(teacher, { at: [-190, -290], scale: 1.05, hidden }),
    ...boys,
    before_5: figure(fromBehind, { at: AT }),
    after_5: group(
      {
        mop: picture('mop', { at: [0, 0], size: 330, angle: 40 }),
        clothes: picture(outfit('blouseAndSkirt', { color: 'wine' }), { at: [-10, -40], size: 190 }),
      },
      { at: [165, -170], hidden },
    ),
    umbrella,
    woman: area([230, 330], { at: [165, -175] }, { click: area([0, 0]) }),
    list: onShelf({
      propBox_3: ['icon:alarm-clock', '闹钟'],
      propBox_1: ['exerciseBook', '空作业本'],
      propBox_2: [drawProp('stick', { color: '#cfdcf5' }), '粉笔'],
    }),
  },
});
