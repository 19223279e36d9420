// He has broken something of his wife's, and apologises in seven ways. What helps in the end is one word, and it is for her mother.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 29284,
  name: '道歉要有诚意',
  title: '让老婆原谅你',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { ...leftTalk('man'), who: 'nan' },
    nv_talk: { ...rightTalk('woman'), who: 'nv' },
    ma_talk: { at: [0, 205], voice: 'oldWoman', who: 'last' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '我的口红，你拿去给车补漆'],
    '10002': ['nv_talk', '带上你的车，今晚睡车库'],
    '10003': ['ma_talk', '哎，乖女婿，口红妈赔她十支'],
    '10003_2': ['nv_talk', '妈，你到底是谁的妈'],
  },
  steps: [
    {
      asks: '你知道错哪了吗',
      replies: [
        ['色号选错了', '错在没问你，还涂了最贵的那支', '你还知道它最贵'],
        ['不知道', '不知道，你说我错哪了', '那你慢慢想，想到明年'],
        ['我没错', '车不也是你的车吗', '口红也是我的嘴'],
      ],
    },
    {
      asks: '光说有什么用',
      replies: [
        ['碗都洗了', '碗我洗了，马桶我刷了，狗我也遛了', '咱家，没养狗呀'],
        ['对不起', '对不起对不起对不起', '复读机也会'],
        ['那我不说了', '那我不说了', '你还敢不说话'],
      ],
    },
    {
      asks: '哪家的狗，你遛的',
      replies: [
        ['邻居家的', '邻居家的，我走得急，顺手牵的', '噗，你还给人家'],
        ['野狗', '一条野狗', '它咬你没有，咬得好'],
        ['骗你的', '骗你的，我没遛', '罪加一等'],
      ],
    },
    {
      asks: '我笑了，不代表原谅你',
      replies: [
        ['再笑两次', '那我再逗你两次，凑够三次算原谅', '谁跟你算这个'],
        ['你笑了就行', '笑了就是不气了', '气，更气了'],
        ['你笑得丑', '你笑起来眼睛都没了', '你今晚也没了'],
      ],
    },
    {
      asks: '除非，你叫一声好听的',
      replies: ['妈', '妈', '妈'],
      merges: ['妈妈', '妈！'],
      trap: true,
      deed: '妈，您怎么来了，快请坐',
      tips: '拖动所有选项合为一个，随后点击妈！',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    nan: figure(
      person('man', { wears: 'casual', color: 'yellow', mood: 'worried', slots: STRUCK, acts: DUEL }),
      ON_LEFT,
    ),
    nv: figure(
      person('woman', {
        wears: 'modern',
        hair: 'long',
        mood: 'angry',
        slots: STRUCK,
        acts: {
          ...DUEL,
          animation: { motion: 'crossArms', mood: 'angry' },
          animation1: { motion: 'argue', mood: 'angry' },
          animation3: { motion: 'still', mood: 'shocked' }, // her mother needs the place
        },
      }),
      ON_RIGHT,
    ),
    last: figure(
      person('oldWoman', { mood: 'happy', acts: { animation1: { motion: 'laugh', mood: 'joy' } } }),
      BETWEEN,
    ),
    hearts: hearts(3, [0, 395]),
  },
});
