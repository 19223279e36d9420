// A composition must have eight hundred characters, so he writes each one in two halves. Put together they leave a lot to write.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  forest: picture(backdrop('forest')),
  teacher: figure(person('teacher', { wears: 'casual', hair: 'ponytail', acts: { animation: 'point' } }), {
    at: [170, -480],
  }),
  boy: figure(
    person('boy', {
      mood: 'dizzy',
      slots: { pen: { icon: 'pencil', at: 'handRight', size: 90 } },
      acts: { animation: 'write' },
    }),
    { at: [-170, -480] },
  ),
  crow: picture('icon:black-bird', { at: [-40, 0], size: 120 }),
};

export default typoHuntScene({
  id: 29367,
  name: '作文全是错字',
  title: '把作文改好',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '难忘的一天',
    '今天天气很《女+子→好》，《弓+长→张》老师带我们去《木+木→林》子里【才→采】蘑菇。',
    '我一脚【彩→踩】到西瓜皮，【划→滑】了十米远，同学都夸我【泡→跑】得快。',
    '中午大家坐下吃【泛→饭】，我的面包被乌《牙+鸟→鸦》抢走了。',
    '《日+月→明》天我还想【在→再】来，给它带点果【将→酱】。',
  ],
  says: [
    '采蘑菇，才华用不上',
    '踩到的，鞋底五颜六色',
    '滑，划船都没这么快',
    '跑得快，没来得及泡澡',
    '吃饭，汤喝多了写成水了',
    '再来，主要是乌鸦还在',
    '果酱，将就着吃',
  ],

  wrong: ['这个字没错，别动，凑字数的', '也没错，少一个字要重写', '数乱了，我从头再凑一遍'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '要写八百字，我把字拆开凑的'],
    part1: ['', '好，两个变一个，亏了'],
    part2: ['', '张老师，合起来瘦了好多'],
    part3: ['', '林，又少一个字，心疼'],
    part4: ['', '鸦，把牙还给它'],
    part5: ['', '明，别拼了，真的不够了'],
    end: ['talkEnd', '拼完一数，还差七百个字'],
  },
  messageAt: [-60, -470],
  element: { pencil: picture('icon:pencil', { at: [220, -560], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('forest')) },
});
