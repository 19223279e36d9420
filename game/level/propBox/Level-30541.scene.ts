// Two boys play truant and want to know who the woman under the umbrella is. She hits a dog's nose with a piece of chalk.

import { area, figure, onShelf, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';
import { AT, BUBBLES, behindHer, boys, fromBehind, street, teacher, umbrella } from './umbrella.scene.ts';

const hidden = true;

export default propBoxScene({
  id: 30541,
  name: '伞下的女人',
  title: '看清伞下的女人是谁',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  counts: true,
  view: behindHer({ rain: picture('rain', { at: [0, 0], size: 700, opacity: 150 }) }),
  bubbles: BUBBLES,
  lines: {
    start: ['talk1', '逃课真爽，哎，那女的谁啊'],
    start2: ['talk2', '背影像明星，让她回个头'],
    not_3: ['talk2', '别送给她，按一下听个响'],
    not_6: ['talk2', '伞拽得紧，先想别的办法'],
    horn_1: ['talk1', '一声，没回头'],
    horn_2: ['talk2', '两声，肩膀动了一下'],
    horn_3: ['talk1', '三声，她在本子上记了一笔'],
    horn_4: ['talk2', '四声，又记了一笔'],
    win: ['talk3', '明星没有，班主任有一个'],
    win2: ['talk3', '下雨等你俩一上午了，作业呢'],
  },
  vain: {
    area_woman: ['talk2', '别拍肩膀，多不好意思'],
    tallSk: ['talk1', '推我干嘛，你去问'],
    smallSk: ['talk2', '我不去，我害羞'],
  },
  steps: [
    { id: 1, tips: '右滑乌云', says: ['talk1', '天晴了，她怎么还打着'] },
    { id: 2, tips: '拖动小狗到她脚边', says: ['talk2', '她扔了根粉笔，正中狗鼻子'] },
    { id: 3, tips: '点击喇叭五次', says: ['talk3', '再按，写检查'] },
    { id: 4, tips: '拖动奶茶给她', says: ['talk1', '她说谢谢，上课不许喝'] },
    { id: 5, tips: '拖动手机给她', says: ['talk2', '加上了，头像是一摞卷子'] },
    { id: 6, tips: '上滑雨伞', says: ['talk1', '这脸，好眼熟'] },
  ],
  game: {
    street: street(),
    cloudBox: touched('icon:cloud', { at: [-215, 255], size: 230 }),
    before_1: picture('rain', { at: [0, 0], size: 700, opacity: 150 }),
    after_1: picture('icon:sun', { at: [-215, 255], size: 130, hidden }),
    ...boys,
    before_6: figure(fromBehind, { at: AT }),
    after_6: figure(teacher, { at: AT, hidden }),
    after_2: picture('dog', { stands: [300, -420], size: 120, hidden }),
    umbrella,
    area_woman: area([230, 420], { at: [165, -130] }),
    list: onShelf({
      propBox_4: ['icon:bubble-tea', '奶茶'],
      horn: ['icon:postal-horn', '喇叭'],
      propBox_5: ['icon:mobile-phone', '手机'],
      propBox_2: ['dog', '小狗'],
    }),
  },
});
