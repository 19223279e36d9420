// A bookkeeper checks idioms with numbers on his abacus. His sums are right and make no sense, and the last one is his wage.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const bookkeeper = person('oldMan', { wears: 'scholar', color: 'teal', mood: 'smug' });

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
        slots: { purse: { icon: 'purse', at: 'handLeft', size: 90 } },
      }),
      { at: [-90, -290] },
    ),
    abacus: picture('icon:abacus', { at: [120, -30], size: 170 }),
  },
  bubbles: { talkEnd: { at: [-60, 170], voice: 'oldMan' } },
  columns: 4,
  lines: {
    start: ['', '成语里全是数，我来算一算'],
    no: ['', '这笔账，对不上'],
    end: ['talkEnd', '算了半天，我三个月没领钱'],
  },
  list: [
    ['丢三', '落四', undefined, '一共丢了七样'],
    ['七上', '八下', undefined, '这楼有十五层'],
    ['三言', '两语', undefined, '一共五句话'],
    ['五颜', '六色', undefined, '十一支蜡笔'],
    ['三头', '六臂', undefined, '买衣服得定做'],
    ['千军', '万马', undefined, '食堂做不过来'],
    ['九死', '一生', undefined, '剩一条，省着用'],
    ['十全', '十美', undefined, '满分二十'],
    ['一五', '一十', undefined, '老板数钱呢'],
    ['七嘴', '八舌', undefined, '有张嘴多长了一条'],
    ['七手', '八脚', undefined, '四个人，一只手插兜'],
    ['三心', '二意', undefined, '三颗心，用了两颗'],
    ['朝三', '暮四', undefined, '一天七颗，没少'],
    ['五湖', '四海', undefined, '九个地方都包邮'],
    ['四面', '八方', undefined, '绕了一圈又回来'],
    ['千方', '百计', undefined, '还是没想出来'],
    ['百发', '百中', undefined, '一个都没浪费'],
    ['一干', '二净', undefined, '碗都不用洗了'],
    ['三番', '五次', undefined, '我都听见八遍了'],
    ['五花', '八门', undefined, '先走哪个门'],
  ],
  game: { shop: picture(backdrop('shop')) },
});
