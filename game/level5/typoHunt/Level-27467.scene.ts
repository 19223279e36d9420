// A sign painter's advertisement has three slips of the pen, and only two are
// on the paper. The third is in the words above it, which he has painted too. He pays in words, at a yuan each.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, shadowless } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  street: picture(backdrop('street', 'evening')),
  painter: figure(
    person('oldMan', {
      wears: 'overalls',
      mood: 'cry',
      slots: { note: { icon: 'memo', at: 'handRight', size: 100 } },
      acts: { animation: { motion: 'still', mood: 'cry' }, at_end2: { motion: 'give', mood: 'smug' } },
    }),
    { at: [-170, -480] },
  ),
  customer: figure(person('man', { wears: 'casual', mood: 'smug', acts: { animation: 'crossArms' } }), {
    at: [170, -480],
  }),
};

export default typoHuntScene({
  id: 27467,
  name: '三个错别字',
  title: '找出三个错别字',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '老李写字社',
    '本店写字又快又好，不信您抬头看看。',
    '写招牌，写【保→包】子铺的菜单，写给丈母娘的保证书。',
    '写一个字一元，写错一个字，【培→赔】您十元。',
    '开业三天，老板已经赔了六百元。',
    '请放心，这张纸上没有错别字了。',
  ],
  says: ['包子，保证有肉', '赔您，所以我挺怕改的'],
  counts: '还有　　个错别宇',
  elsewhere: ['点击上面“错别宇”的“宇”字', 1],
  wrong: ['这个字没错，别吓我，十块呢', '也没错，我数过十遍了', '不干了，我去给包子铺揉面'],
  bubbles: {
    talkEnd: { at: [150, 60], who: 'customer', tail: 'right' },
    talkHe: { at: [-150, 60], who: 'painter' },
  },
  lines: {
    start: ['', '有三个错别字，找到一个赔十元'],
    last: ['', '纸上没有了，第三个在哪呢'],
    sign: ['', '上面那块牌子，也是我写的'],
    end: ['talkEnd', '三个，赔我三十，写张欠条吧'],
    end2: ['talkHe', '欠条写了三十一个字，你欠我一块'],
  },
  vain: { else: ['', '凡是我写的，都有可能错'] },
  messageAt: [-60, -470],
  element: { brush: picture(shadowless('writingBrush'), { at: [250, -575], size: 130, angle: -45 }) },
  endPage: ending,
  game: { place: picture(backdrop('street', 'evening')), wrongSign: area([80, 74], { at: [-35, 392] }) },
});
