// A painter of signs has done a whole street in an afternoon. Where it says "公厕" with a slip, people queue with their hair wet.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

export default typoHuntScene({
  id: 29438,
  name: '整条街写错了',
  title: '改好整条街的招牌',
  levelType: '找茬',
  view: {
    at: [0, -200],
    width: 700,
    of: {
      place0: picture(backdrop('street')),
      one: figure(
        person('man', {
          wears: 'overalls',
          mood: 'shy',
          slots: { brush: { icon: 'paintbrush', at: 'handRight', size: 120 } },
          acts: { animation: 'still' },
        }),
        { at: [-170, -480] },
      ),
      two: figure(
        person('oldWoman', { mood: 'angry', slots: { curl: { look: 'curlersHat' } }, acts: { animation: 'argue' } }),
        { at: [170, -480] },
      ),
    },
  },
  text: [
    '光明【衔→街】招牌',
    '王姐【里→理】发店，烫【友→发】八折。',
    '老李【水→冰】棍批发。',
    '【干→千】层饼，一口掉渣。',
    '停【军→车】场，每小时五元。',
    '公共厕【听→所】，左转二十米。',
    '请勿随地【土→吐】痰，小心碰头。',
    '本店【出→诚】招服务员，包吃住。',
  ],
  says: [
    '光明街，马嘴里才是衔',
    '理发，里面没有发',
    '烫发，朋友不能烫',
    '冰棍，水棍我卖过，化了',
    '千层饼，干的那是饼干',
    '停车场，吓得我敬了个礼',
    '厕所，进去不是为了听',
    '吐痰，地上的土是自己的',
    '诚招，不是出去招手',
  ],
  wrong: ['这个字没错，就是歪了点', '也没错，梯子高，别催', '不改了，招牌我拿回家当桌子'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'oldWoman' } },
  lines: {
    start: ['', '一下午写了一条街，手有点飘'],
    end: ['talkEnd', '小伙子，我进去烫头，里面怎么全是坑'],
  },
  messageAt: [-60, -470],
  element: {
    brush: picture('icon:paintbrush', { at: [220, -560], size: 130 }),
  },
  endPage: {
    place1: picture(backdrop('street')),
    one: figure(
      person('man', {
        wears: 'overalls',
        mood: 'shy',
        slots: { brush: { icon: 'paintbrush', at: 'handRight', size: 120 } },
        acts: { animation: 'still' },
      }),
      { at: [-170, -480] },
    ),
    two: figure(
      person('oldWoman', { mood: 'angry', slots: { curl: { look: 'curlersHat' } }, acts: { animation: 'argue' } }),
      { at: [170, -480] },
    ),
  },
  game: { place: picture(backdrop('street')) },
});
