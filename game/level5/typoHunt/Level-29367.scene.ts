// Mother holds him by the ear while he writes, and an ear slips in the text as well. What he put right is a
// confession to Miss Wen, whom it makes a manager, and the crow waits for its jam.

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
    '新《门<耳总→闻总》说下雨，我们还是去树林春游。中午吃凉【而→面】。我把书【抱→包】放好，尤【期→其】小心天上。',
    '老【头→实】说，雨没下来，下来的【提→是】一只大黑鸟，抢走了【找→我】的早饭。',
    '我喊了一声【偎→喂】，它头也不回，钻进【鸟→乌】云里。',
    '全班【鸭→鸦】雀无声。这真是难忘【约→的】一天。',
  ],
  says: [
    '凉面，而且是真的凉',
    '书包，一路抱着来的',
    '尤其小心，我一直抬着头',
    '老实说，头顶一滴没下',
    '是一只，我早就看见它了',
    '我的早饭，它自己找来的',
    '喊喂，喊得挺小声',
    '乌云，少一点就看不清了',
    '鸦雀无声，鸭子那天没来',
    '难忘的，红圈画齐了是句话',
  ],

  wrong: ['这个字没错，哎哟，轻点揪', '也没错，耳朵都红了', '不写了，我去数蘑菇'],
  bubbles: { talkEnd: { at: [150, 60], who: 'teacher', tail: 'right' } },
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
    end: ['talkEnd', '红圈我念了，我是闻老师，不是闻总'],
    end2: ['talkEnd', '还有，你头上那位问，果酱呢'],
  },
  messageAt: [-60, -470],
  element: { pencil: picture('icon:pencil', { at: [220, -560], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('forest')) },
});
