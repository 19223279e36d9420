// A bookkeeper has written idioms as sums: 7÷2 is neither three nor four, an E is a three that turns its back, and four noughts
// aren't the four empty ones, but ten thousand without its one. His boss has promised him a bonus of ten
// thousand, and "nothing can get lost", which is also "ten thousand without one: lost". The boss keeps the one.

import { INK, line, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const bookkeeper = person('oldMan', { wears: 'scholar', color: 'teal', mood: 'smug' });

/** Its left edge is torn, where the first figure was. */
const paySlip = drawing(
  () =>
    shape('-128,-95,0 150,-95,0 150,95,0 -128,95,0 -108,60,0 -134,28,0 -106,-4,0 -132,-40,0 -110,-70,0', '#e2a94f') +
    shape('-116,-85,0 140,-85,0 140,85,0 -114,85,0 -98,58,0 -122,28,0 -96,-4,0 -120,-40,0 -100,-68,0', '#fffaf0') +
    written('奖金', -56, -72, 140, 44, INK) +
    written('0000', -76, -20, 190, 80, '#c8323a'),
);
const theOne = drawing(
  () =>
    shape('-52,-95,0 44,-95,0 62,-70,0 40,-40,0 66,-4,0 38,28,0 64,60,0 44,95,0 -52,95,0', '#e2a94f') +
    shape('-42,-85,0 38,-85,0 50,-68,0 30,-40,0 54,-4,0 28,28,0 52,58,0 36,85,0 -42,85,0', '#fffaf0') +
    line('-20,-26 4,-46 4,48', '#c8323a', 17),
);

export default wordHalvesScene({
  id: 24920,
  name: '成语来算账',
  title: '把二十个成语的账算清',
  levelType: '搞笑',
  view: {
    at: [0, -80],
    width: 640,
    of: {
      shop: picture(backdrop('shop')),
      bookkeeper: figure(bookkeeper, { at: [-130, -400] }),
      abacus: picture('icon:abacus', { at: [140, -90], size: 230 }),
    },
  },
  teller: 'oldMan',
  who: bookkeeper,
  endPage: {
    bookkeeper: figure(
      person('oldMan', {
        wears: 'scholar',
        color: 'teal',
        mood: 'cry',
        slots: {
          purse: { icon: 'purse', at: 'handLeft', size: 90 },
          slip: { icon: paySlip, at: 'handRight', size: 236, grip: [0.18, 0.7] },
        },
      }),
      { at: [-205, -290], scale: 0.9 },
    ),
    boss: figure(
      person('boss', {
        mood: 'smug',
        slots: { one: { icon: theOne, at: 'handRight', size: 130, grip: [0.45, 0.95] } },
      }),
      {
        at: [215, -290],
        scale: 0.9,
      },
    ),
  },
  bubbles: { talkEnd: { at: [-170, 230], who: 'bookkeeper' } },
  columns: 3,
  lines: {
    start: ['', '老板说奖金一万，万无一失'],
    no: ['', '这笔账，对不上'],
    '0000四大皆空': ['', '空是空，可哪儿大了'],
    '10001万无一失': ['', '没丢呀，还多出来一块'],
    '13579独一无二': ['', '光少个二吗，四六八也没来'],
    '1345丢三落四': ['', '三和四都在，丢的是老二'],
    '1256独一无二': ['', '二不就在那站着吗'],
    '10001独一无二': ['', '一头一尾，俩一呢'],
    '1:1始终如一': ['', '这俩一，不是一家的'],
    '1+1=1始终如一': ['', '开头是两个，末了剩一个'],
    '1E颠三倒四': ['', '倒是倒了一个，四没来呀'],
    '1E不三不四': ['', '人家正经着呢，就是背对着你'],
    '99十拿九稳': ['', '稳啥呀，刚才还是整数'],
    end: ['talkEnd', '说好万无一失，一呢'],
  },
  list: [
    ['7÷2', '不三不四', undefined, '三块五，不上不下'],
    ['1256', '丢三落四', undefined, '数到二，直接数五'],
    ['1E', '举一反三', undefined, '三在那罚站呢，脸冲墙'],
    ['2468', '无独有偶', undefined, '单数都请假了'],
    ['13579', '天下无双', undefined, '双数一个没来'],
    ['1345', '独一无二', undefined, '一在，二去上厕所了'],
    ['0000', '万无一失', undefined, '老板说，奖金就照这个发'],
    ['99', '百里挑一', undefined, '挑走的那个，是老板他侄子'],
    ['1:1', '不相上下', undefined, '踢了九十分钟'],
    ['4XL=0', '四大皆空', undefined, '四件大号的，里头都没人'],
    ['9寸+1寸', '得寸进尺', undefined, '再借一寸就行'],
    ['7/8', '七上八下', undefined, '电梯也就这样'],
    ['2到9', '缺衣少食', undefined, '一和十，都没来'],
    ['9÷10', '十拿九稳', undefined, '还有一成，看老婆'],
    ['1+1=1', '合二为一', undefined, '两口子，一个钱包'],
    ['0+0=1', '无中生有', undefined, '没本钱，老板管这叫生意'],
    ['12435', '颠三倒四', undefined, '喝完酒都这么数'],
    ['20÷3', '陆续不断', undefined, '六块六毛六，没完'],
    ['10001', '始终如一', undefined, '头尾都是一，中间全扣了'],
    ['5，10', '一五一十', undefined, '老板数到十，说累了'],
  ],
  game: { shop: picture(backdrop('shop')) },
});
