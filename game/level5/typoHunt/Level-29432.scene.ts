// A hungry poet writes down what everybody knows by heart, and his stomach writes along. With all that is edible
// taken out, he eats the paper,
// and somebody would have ordered all that for him. All that is wrong in the poems can be eaten, except for the wind and the rain.

import { path } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

/** What he has left of it. */
const bitten = drawing(() =>
  path(
    'M-30 40H30V-2A11 11 0 0 0 12 -12A13 13 0 0 0 -11 -22A12 12 0 0 0 -30 -12Z',
    '#fffdf4',
    'stroke="#b7a9c9" stroke-width="3"',
  ),
);

const ending = {
  place: picture(backdrop('ancientStreet', 'night')),
  one: figure(
    person('scholar', {
      mood: 'hungry',
      slots: { poem: { icon: bitten, at: 'handRight', size: 70 } },
      acts: { animation: 'eat' },
    }),
    { at: [-170, -480] },
  ),
  two: figure(person('oldMan', { wears: 'scholar', color: 'plum', mood: 'shocked' }), { at: [170, -480] }),
};

export default typoHuntScene({
  id: 29432,
  name: '这诗闻着真香',
  title: '改好饿出来的诗',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '饿诗五首',
    '春眠不觉【饺→晓】，处处闻【蹄→啼】鸟。',
    '夜来《雨~风》《风~雨》声，花落知多【烧→少】。',
    '床前明月【糕→光】，疑是地上【糖→霜】。',
    '举头望【茗→明】月，低头思【菇→故】乡。',
    '白日依【蒜→山】尽，黄河入【汤→海】流。',
    '欲穷千里目，更上一层【肉→楼】。',
    '鹅鹅鹅，曲项向天【鸽→歌】。',
    '白毛浮绿【茶→水】，红掌拨清【菠→波】。',
    '【醋→锄】禾日当午，汗滴禾下【豆→土】。',
    '谁知盘中餐，粒粒皆【辣→辛】苦。',
  ],
  says: [
    '不觉晓，梦里正包饺子',
    '闻啼鸟，我闻见的是猪蹄',
    '知多少，红烧的都不剩',
    '明月光，圆是圆，不是糕',
    '地上霜，我舔过，不甜',
    '望明月，喝茶越喝越饿',
    '思故乡，主要思那儿的蘑菇',
    '依山尽，蒜留着就饺子',
    '入海流，这么大一碗汤',
    '一层楼，楼上也没有肉',
    '向天歌，鸽子炖上就不唱了',
    '浮绿水，不是茶，别吹',
    '拨清波，菠菜也行，我不挑',
    '锄禾，醋是我带的',
    '禾下土，豆子还没长出来',
    '皆辛苦，咦，错字咋像张菜单',
  ],
  turnCounts: 1,
  wrong: ['这个字没错，诗里真有这道菜', '别点了，这个也不能吃', '算了，我连纸一起吃了'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'oldMan' }, talkPoet: { at: [-150, 60], voice: 'man' } },
  lines: {
    start: ['', '三天没吃饭，写出来全是菜'],
    odd: ['', '菜都端走了，还有一句念着拧巴'],
    inOrder: ['', '风雨声，还有我肚子叫'],
    end: ['talkEnd', '错字连起来是菜单，我照着请你吃'],
    end2: ['talkPoet', '晚了，菜单我吃完了'],
  },
  messageAt: [-60, -470],
  element: {
    bowl: picture('bowl', { at: [230, -560], size: 150 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('ancientStreet', 'night')) },
});
