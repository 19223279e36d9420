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
    '【清→请】假条',
    '【遵→尊】敬的王老师：',
    '我今天不能来上【客→课】了。昨天我在《土>平也→平地》上走路，也能【率→摔】一跤，【皮→屁】股肿得坐不下。',
    '我爸说【设→没】关系，站着也能写作【叶→业】。可是小狗把本子【叨→叼】走了，我【披→被】它追了三条街。',
    '【衣→医】生让我【体→休】息三天，多吃【水→冰】淇淋。请您【谁→准】假。',
    '此【至→致】　敬礼',
  ],
  says: [
    '请假条，又不是清仓条',
    '尊敬，我一急字都想走',
    '上课，上客的是公交车',
    '摔一跤，一点也不草率',
    '屁股，光写皮不够疼',
    '没关系，我爸心真大',
    '作业，写树叶上更容易丢',
    '叼走的，一句都没唠叨',
    '被它追，它跑得可高兴了',
    '医生，不是做衣服的',
    '休息，身体已经先躺了',
    '冰淇淋，化了才是水',
    '准假，谁会拿屁股开玩笑',
    '此致，我是站着致的',
  ],

  wrong: ['这个字没错，是我最会写的', '也没错，快点，我站累了', '算了，我还是站着上课吧'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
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
  },
  messageAt: [-60, -470],
  element: { book: picture('exerciseBook', { at: [220, -570], size: 130 }) },
  endPage: ending,
  game: { place: picture(backdrop('bedroom')) },
});
