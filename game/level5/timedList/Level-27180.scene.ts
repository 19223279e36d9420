// The emperor has sneezed, and the palace hands it on. Everybody hears what he would like to hear, and in the end the emperor runs to see it.

import { line } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { type Actor, backdrop, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { board, placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [366, 128, 196];
/** Down on the left, and across each time. */
const cell = (i: number) => {
  const row = Math.floor(i / 2);
  const column = row % 2 ? 1 - (i % 2) : i % 2;
  return [(column - 0.5) * ACROSS, TOP - row * DOWN] as const;
};
const way = drawing(
  () =>
    line(
      '0,0,0 366,0,0 366,128,0 0,128,0 0,256,0 366,256,0 366,384,0 0,384,0 0,512,0 366,512,0',
      '#c0392b',
      12,
      'stroke-linejoin="round" stroke-dasharray="4 18" stroke-linecap="round"',
    ),
  () => ({ x: -6, y: -6, width: 378, height: 524 }),
);
const CARD = [344, 112] as const;

const ear = <const Id extends number>(id: Id, name: string, who: Actor, heard: string, says: string) => {
  const [x, y] = cell(id);
  return {
    heard,
    id,
    name,
    icon: portrait(who),
    at: [x - 114, y] as const,
    size: 96,
    says: ['', says] as const,
    tip: `拖动${name}到“${heard}”`,
  };
};
const EARS = [
  ear(1, '太医', person('scholar', { color: 'green' }), '皇上着凉了', '扎一针就好，要不扎十针'),
  ear(2, '御厨', person('chef'), '皇上想喝姜汤', '大火熬上，料我随便放'),
  ear(3, '贵妃', person('consort'), '皇上在想我', '打一个喷嚏，就是想一次'),
  ear(4, '皇后', person('empress'), '有人背后骂他', '不是本宫，本宫都当面骂'),
  ear(5, '将军', person('soldier'), '敌人放毒烟了', '传令下去，全军捂住鼻子'),
  ear(6, '裁缝', person('servant'), '皇上缺件棉袄', '量过了，腰围先不外传'),
  ear(7, '账房', person('official'), '国库买不起炭', '嘘，这句是真的'),
  ear(8, '小皇子', person('boy', { hair: 'topknot' }), '父皇会喷火了', '我亲眼听说的'),
  ear(
    9,
    '太后',
    person('oldWoman', { hair: 'palace', wears: 'palace', color: 'purple' }),
    '宫里来了条龙',
    '快搬张椅子，哀家要坐前排',
  ),
] as const;

const heard = (text: string) => words(text, { letters: 29 }, { at: [52, 0], size: [224, 84] });

export default placing({
  id: 27180,
  name: '后宫关系网',
  title: '这话是谁传的',
  levelType: '搞笑',
  view: { at: [0, 132], width: 740 },
  messageAt: [0, -412],
  teller: 'man',
  bubbles: { emperor: { at: [cell(0)[0] - 90, 252], voice: 'man' } },
  lines: {
    start: ['emperor', '阿嚏'],
    win: ['', '皇上，听说宫里来了条龙'],
    win2: ['emperor', '真的，快带朕去看'],
  },
  vain: { else: ['', '这话可不像他说的'] },
  behind: {
    palace: picture(backdrop('palace')),
    way: picture(way, { at: [0, TOP - 2 * DOWN] }),
    first: picture(
      board(...CARD, '#e2850f', '#ffe9b8'),
      { at: cell(0) },
      {
        face: picture(portrait(person('emperor')), { at: [-114, 0], size: 96 }),
        said: heard('皇上打了个喷嚏'),
      },
    ),
    cards: group(
      Object.fromEntries(
        EARS.map(one => [`card${one.id}`, picture(board(...CARD), { at: cell(one.id) }, { said: heard(one.heard) })]),
      ),
    ),
  },
  cards: EARS,
});
