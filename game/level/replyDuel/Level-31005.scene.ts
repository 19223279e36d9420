// An aunt haggles for an hour over a bunch of scallions, and gets it for nothing. Outside, her car has been given a ticket.
// With each good word the price falls.

import { person } from '../../../art/index.ts';
import { AT_PEACE, backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 31005,
  name: '吵完再算账',
  title: '把三块钱的葱砍到白送',
  loses: { at: 'end', back: 'first', strictly: { at: 1, back: 'first' } },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    yi_talk: { ...leftTalk('oldWoman', 100), who: 'yi' },
    lao_talk: { ...rightTalk('man'), who: 'lao' },
    jing_talk: { at: [0, 205], voice: 'man', who: 'last' },
  },
  faces: { '401': 'cry', '10001': 'smug' },
  asks: 'lao_talk',
  replies: 'yi_talk',
  lines: {
    '10001': ['yi_talk', '停车费我都省了，这葱也别想收我钱'],
    '10002': ['lao_talk', '收您三块，塑料袋另算五毛'],
    '10003': ['lao_talk', '拿走拿走，我认输，再送您头蒜'],
    '10003_2': ['jing_talk', '大娘，外面停一小时那辆车是您的吧'],
  },
  steps: [
    {
      asks: '葱三块一把，不讲价',
      replies: [
        ['叶子黄了', '三块，你看它，黄得都想家了', '那，那两块五'],
        ['便宜点', '便宜点嘛', '不讲价，写着呢'],
        ['来两把', '给我来两把', '六块，好嘞'],
      ],
    },
    {
      asks: '两块五一把，三把算您八块',
      replies: [
        ['你算错了', '三把七块五，你多算我五毛', '嘘，小点声，两块一把'],
        ['八块吉利', '八块好，吉利', '再来三把，更吉利'],
        ['来三把', '行，那就来三把', '八块，慢走'],
      ],
    },
    {
      asks: '两块，我还得供孩子上学呢',
      replies: [
        ['我教他算账', '账都算错，你孩子我来教', '您还会教算术，那一块'],
        ['我也有孙子', '我还有孙子呢', '那咱们都不容易，两块'],
        ['几年级', '孩子几年级了', '大三，学费贵，三块'],
      ],
    },
    {
      asks: '一块，再少我就哭了',
      replies: [
        ['我先哭', '我先哭，我这辈子就想吃口带葱的面', '别，别哭，您一哭我也想哭'],
        ['五毛', '五毛', '哇，我真哭了，精神损失两块'],
        ['给你纸', '来，给你张纸', '纸五毛'],
      ],
    },
    {
      asks: '外面有车叫半天了，您到底给多少',
      replies: [
        ['我给你吆喝', '我站这儿喊两嗓子，客人不就来了', '来了来了，排队了，葱您拿走'],
        ['一毛', '一毛', '您把我也带走吧'],
        ['明天再给', '明天再给你', '您昨天也是这么说的'],
      ],
    },
  ],
  game: {
    market: picture(backdrop('shop')),
    cai: picture('greens', { stands: [0, -125], size: 130 }),
    before_10003: group({
      after_501_1: group(
        {
          ke1: figure(person('woman', { wears: 'casual', hair: 'bob' }), { at: [-60, -350], scale: 0.9 }),
          ke2: figure(person('man', { wears: 'tshirt', color: 'orange' }), { at: [50, -360], scale: 0.9 }),
        },
        { hidden: true },
      ),
    }),
    last: figure(
      person('policeman', {
        slots: { dan: { icon: 'receipt', at: 'handRight', size: 90 } },
        acts: { animation1: { motion: 'talk', mood: 'neutral' } },
      }),
      { ...BETWEEN, at: [48, -365] },
    ),
    yi: figure(
      person('oldWoman', {
        wears: 'cardigan',
        color: 'wine',
        slots: {
          ...STRUCK,
          frizz: { hair: 'curly', color: 'grey', hidden: true },
          cong: { icon: 'draw:springOnion', color: '#c4b43a', at: 'handRight', size: 150 },
          after_10003: { icon: 'garlic', at: 'handLeft', size: 80, hidden: true },
        },
        acts: { ...DUEL, at_10003: { motion: 'happy', mood: 'joy' } },
      }),
      ON_LEFT,
    ),
    lao: figure(
      person('man', {
        wears: 'overalls',
        hair: 'balding',
        slots: STRUCK,
        acts: { ...DUEL, animation3: AT_PEACE },
      }),
      ON_RIGHT,
    ),
  },
});
