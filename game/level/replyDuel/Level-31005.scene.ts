// An aunt haggles for an hour over a bunch of scallions, and gets it for nothing. Outside, her car has been given a ticket.
// The price falls with each word that is true. All the time a sign has said that scallions come free with greens.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  picture,
  STRUCK,
  STRUCK_GREY,
  words,
} from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/**
 * It is 176 wide and shown at size 176, so it keeps its own scale. The four characters on it at 34
 * each take about 136 and leave some 20 on either side; a longer text needs a wider plate. `pai`
 * and `zi` share the point [0, -205] and have to move together.
 */
const plate = drawing(() => rect(0, 0, 176, 62, '#fff6d8', 10));

/**
 * The steps can't change places, because the answer to the good first reply names the price the
 * next step opens with: three, two and a half, two, one, a half, and then nothing. In step 2 three
 * bunches for eight is the trick, as 3 × 2.5 is 7.5, which is why she asks for half a yuan back.
 * Both `back`s are `first`, where the price stands at three. The onion leaves the counter at
 * `401_1`, once he is told to move it, and the greens pass from the counter to her hand at `win`.
 */
export default conversation({
  id: 31005,
  name: '吵完再算账',
  title: '把三块钱的葱砍到白送',
  loses: { at: 'end', back: 'first', strictly: { at: 1, back: 'first' } },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    yi_talk: { ...leftTalk(100), who: 'yi' },
    lao_talk: { ...rightTalk(), who: 'lao' },
    jing_talk: { at: [0, 205], who: 'last' },
  },
  faces: { '101_1': 'worried', '4': 'cry', start: 'smug' },
  asks: 'lao_talk',
  replies: 'yi_talk',
  lines: {
    start: ['yi_talk', '停车费我都省了，这葱也别想收我钱'],
    lose: ['lao_talk', '收您三块，塑料袋另算五毛'],
    win: ['lao_talk', '拿走拿走，我认输，这菜也送您'],
    win2: ['jing_talk', '大娘，外面停一小时那辆车是您的吧'],
  },
  steps: [
    {
      asks: '葱三块一把，不讲价',
      replies: [
        ['叶子黄了', '三块，你看它，黄得都想家了', '说得我也想家，两块五'],
        ['有虫眼', '有虫眼，你看', '虫在哪，您指给我看看'],
        ['太细了', '这葱也太细了', '细的才香，我挑了一早上'],
      ],
    },
    {
      asks: '两块五一把，三把算您八块',
      replies: [
        ['找我五毛', '八块，那你得找我五毛', '嘘，小点声，两块一把'],
        ['八块吉利', '八块好，吉利', '再来三把，更吉利'],
        ['送我一根', '八块行，再送我一根', '送您一根，我还多赚四毛'],
      ],
    },
    {
      asks: '两块，我还得供孩子上学呢',
      replies: [
        ['我教他算账', '账都算错，你孩子我来教', '您还会教算术，那一块'],
        ['我也有孙子', '我还有孙子呢', '那咱们都不容易，两块'],
        ['真不容易', '你也真不容易', '是吧，那您给三块'],
      ],
    },
    {
      asks: '一块，您看，我眼泪都下来了',
      replies: [
        ['洋葱拿远点', '你先把洋葱拿远点', '咦，真不想哭了，那五毛'],
        ['我也哭', '那我也哭，呜', '您那是干哭，没眼泪'],
        ['给你纸', '来，给你张纸', '纸五毛'],
      ],
    },
    {
      asks: '五毛，外面有车叫半天了，您买不买',
      replies: [
        ['买颗青菜', '不买葱了，买颗青菜', '坏了，牌子忘摘了'],
        ['一毛', '一毛', '您把我也带走吧'],
        ['明天再给', '明天再给你', '您昨天也是这么说的'],
      ],
    },
  ],
  game: {
    market: picture(backdrop('shop')),
    before_win: picture('icon:leafy-green', { stands: [-25, -125], size: 92 }),
    before_401_1: picture('icon:onion', { stands: [82, -125], size: 70 }),
    pai: picture(plate, { at: [0, -205], size: 176 }),
    zi: words('买菜送葱', { letters: 34, color: '#c23a50' }, { at: [0, -205] }),
    last: figure(
      person('policeman', {
        slots: { dan: { icon: 'receipt', at: 'handLeft', size: 90 } },
        acts: { animation1: { motion: 'talk', mood: 'neutral' } },
      }),
      { ...BETWEEN, at: [48, -365] },
    ),
    yi: figure(
      person('oldWoman', {
        wears: 'cardigan',
        color: 'wine',
        slots: {
          ...STRUCK_GREY,
          cong: { icon: 'draw:springOnion', color: '#c4b43a', at: 'handRight', size: 150 },
          after_win: { icon: 'leafy-green', at: 'handLeft', size: 92, hidden: true },
        },
        acts: { ...DUEL, at_win: { motion: 'still', mood: 'joy' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      ON_LEFT,
    ),
    lao: figure(
      person('man', {
        wears: 'overalls',
        hair: 'balding',
        slots: STRUCK,
        acts: DUEL,
      }),
      ON_RIGHT,
    ),
  },
});
