// A hungry poet writes down what everybody knows by heart, and his stomach writes along. With all that is edible taken out, he eats the paper.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

export default typoHuntScene({
  id: 29432,
  name: '这诗闻着真香',
  title: '把诗里的吃的改掉',
  levelType: '找茬',
  view: {
    at: [0, -200],
    width: 700,
    of: {
      place0: picture(backdrop('ancientStreet', 'night')),
      one: figure(person('scholar', { mood: 'hungry', acts: { animation: 'eat' } }), { at: [-170, -480] }),
      two: figure(person('oldMan', { wears: 'scholar', mood: 'shocked' }), { at: [170, -480] }),
    },
  },
  text: [
    '饿诗两首',
    '床前明月【羹→光】，疑是地上【汤→霜】。',
    '举头【旺→望】明月，低头思【锅→故】【香→乡】。',
    '锄禾日当【卤→午】，汗滴禾下【兔→土】。',
    '谁知盘中【参→餐】，粒粒皆辛【酥→苦】。',
  ],
  says: [
    '对，是光，我说怎么不能喝',
    '霜，霜不能泡馍',
    '是望，不是旺火的旺',
    '思故乡，我写的时候想着锅',
    '香倒是真香',
    '是午，不是卤肉的卤',
    '汗滴禾下土，兔子跑了',
    '盘中餐，没有人参',
    '是苦，我这会儿就挺苦',
  ],
  wrong: ['这个字没错，它就是长得下饭', '别点了，这个也不能吃', '算了，我连纸一起吃了'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'oldMan' } },
  lines: {
    start: ['', '三天没吃饭，写出来全是菜'],
    end: ['talkEnd', '你的诗呢，我说的是纸'],
  },
  messageAt: [-60, -470],
  element: {
    bowl: picture('bowl', { at: [230, -560], size: 150 }),
  },
  endPage: {
    place1: picture(backdrop('ancientStreet', 'night')),
    one: figure(person('scholar', { mood: 'hungry', acts: { animation: 'eat' } }), { at: [-170, -480] }),
    two: figure(person('oldMan', { wears: 'scholar', mood: 'shocked' }), { at: [170, -480] }),
  },
  game: { place: picture(backdrop('ancientStreet', 'night')) },
});
