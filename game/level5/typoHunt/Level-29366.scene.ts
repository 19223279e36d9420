// A boy asks for leave because he fell on flat ground, and the ground has lost its earth. The
// teacher excuses him, but not the dog. The earth has slipped out of the ground that he fell on.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  room: picture(backdrop('classroom')),
  teacher: figure(person('teacher', { mood: 'smug', acts: { animation: 'handsOnHips' } }), { at: [170, -480] }),
  boy: figure(
    person('schoolboy', { mood: 'shocked', slots: { plaster: { look: 'plaster' } }, acts: { animation: 'still' } }),
    { at: [-190, -480] },
  ),
  dog: figure(animal('dog', { mood: 'worried' }), { at: [0, -590], scale: 0.9 }),
};

export default typoHuntScene({
  id: 29366,
  name: '请假条太离谱',
  title: '改好小明的请假条',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '请假条',
    '王老师好，我今天上【下→不】了课，浑身【冬→疼】，尤其是屁股。《土>平也→平地》上走路，【找→我】也能摔一跤。',
    '我一摔，小狗【救→就】叼走了作业本。我看它【匙→是】早【相→想】好了。我【再→在】后面追了三条街，它跑回【嫁→家】了。',
    '医生让我心【理→里】别急，多【着→看】远处，休息【丁→一】整【夭→天】。手机也快没【申→电】了，请您重【规→视】。',
    '此致　敬礼',
  ],
  says: [
    '上不了课，下课倒是会',
    '浑身疼，就是病给写漏了',
    '我也能，平地都能找着坑',
    '就叼走，它不是来救我的',
    '是早想好的，汤匙都带了',
    '想好了，它比我有计划',
    '在后面追，再快也追不上',
    '跑回家，又不是出嫁',
    '心里，道理我都懂',
    '看远处，比如客厅那头',
    '一整天，少一集都不行',
    '从早到晚，八点开始',
    '没电了，别打电话来查',
    '重视，近视以后再说',
  ],

  wrong: ['这个字没错，是我最会写的', '也没错，快点，我站累了', '算了，我还是站着上课吧'],
  bubbles: { talkEnd: { at: [150, 60], who: 'teacher', tail: 'right' } },
  helper: {
    who: ['icon:tractor', { at: [-225, -555], size: 150 }],
    way: 'right',
    under: ['icon:memo', { at: [-235, -590], size: 150 }],
  },
  lines: {
    start: ['', '屁股疼，趴着写的，帮我看看'],
    odd: ['', '坪也上，这是啥地方'],
    helper: ['', '拖拉机，专门拖土的'],
    part1: ['', '地上有土了，怪不得我摔'],
    end: ['talkEnd', '假我准了，狗明天来补作业'],
    end2: ['talkEnd', '电视先别关，我今晚来家访'],
  },
  messageAt: [-60, -470],
  element: { book: picture('exerciseBook', { at: [220, -570], size: 130 }) },
  endPage: ending,
  game: { place: picture(backdrop('bedroom')) },
});
