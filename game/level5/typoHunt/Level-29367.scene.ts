// Mother holds him by the ear while he writes, and an ear slips in the text as well. The crow waits for its jam.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  forest: picture(backdrop('forest')),
  teacher: figure(person('teacher', { wears: 'casual', hair: 'ponytail', acts: { animation: 'point' } }), {
    at: [170, -480],
    scale: [-1, 1],
  }),
  boy: figure(
    person('boy', {
      mood: 'dizzy',
      slots: { pen: { icon: 'pencil', at: 'handRight', size: 90 } },
      acts: { animation: 'write' },
    }),
    { at: [-170, -480] },
  ),
  crow: picture('icon:black-bird', { at: [-172, -42], size: 120 }),
};

export default typoHuntScene({
  id: 29367,
  name: '作文全是错字',
  title: '把作文改好',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '难忘的一天',
    '今天【涨→张】老师带我们去树【村→林】里【才→采】蘑菇。',
    '我一脚【彩→踩】到西瓜皮，【划→滑】了十米远，同学都可以作证。',
    '中午大家坐下吃【泛→饭】，新《门<耳总→闻总》是说下雨，结果下来一只乌【牙→鸦】，抢走了我的面包。',
    '【朋→明】天我还想【在→再】来，给它带点果【将→酱】。',
  ],
  says: [
    '张老师，她没涨工资',
    '树林，村里没蘑菇',
    '采蘑菇，才华用不上',
    '踩到的，鞋底五颜六色',
    '滑，划船都没这么快',
    '吃饭，汤喝多了写成水了',
    '乌鸦，它没牙，抢得挺快',
    '明天，朋友不来也行',
    '再来，主要是乌鸦还在',
    '果酱，将就着吃',
  ],

  wrong: ['这个字没错，哎哟，轻点揪', '也没错，耳朵都红了', '不写了，我去数蘑菇'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
  helper: {
    who: ['icon:pinching-hand', { at: [-60, -530], size: 140 }],
    way: 'left',
    under: ['exerciseBook', { at: [-70, -590], size: 150 }],
  },
  lines: {
    start: ['', '我妈揪着耳朵让我写的'],
    odd: ['', '有个字的耳朵，也给揪出来了'],
    helper: ['', '妈，往左揪'],
    part1: ['', '耳朵塞回门里，又能听新闻了'],
    end: ['talkEnd', '乌鸦等你半天了，果酱呢'],
  },
  messageAt: [-60, -470],
  element: { pencil: picture('icon:pencil', { at: [220, -560], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('forest')) },
});
