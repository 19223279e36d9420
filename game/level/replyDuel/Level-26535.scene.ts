// At three in the night a judge of the underworld and his two messengers come for a man. He has something in
// his pocket: he works for them, on the night shift. They come for everybody, but nobody takes a colleague.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture, touched, words } from '../../../workshop/kit/index.ts';
import { PAIR, TALKS } from './replyDuel.scene.ts';

const hidden = true;
const POCKET = [-163, -268] as const;
const paper = drawing(
  () =>
    rect(0, 0, 300, 210, '#fffaf0', 10) + rect(14, 14, 272, 182, '#e5566d', 6) + rect(20, 20, 260, 170, '#fffaf0', 4),
);
/** His pocket, with something thick in it. */
const pocket = drawing(
  () => rect(0, 6, 64, 62, '#15807c', 22) + rect(4, 10, 56, 54, '#2cc4bd', 19) + rect(0, 0, 64, 14, '#15807c', 6),
);
const corner = drawing(
  () => rect(0, 0, 56, 40, '#fffaf0', 5) + rect(8, 10, 40, 5, '#e5566d') + rect(8, 21, 30, 5, '#e5566d'),
);

/** One in black, one in white. They float, and they take whoever they are told to take. */
const messenger = (color: 'black' | 'white') =>
  person('man', {
    skin: 'pale',
    hair: 'long',
    wears: 'scholar',
    color,
    mood: 'bored',
    slots: { mao: { look: 'topHat', color } },
    acts: {
      animation: { motion: 'float', mood: 'bored' },
      at_10002_2: { motion: 'give', mood: 'evil' },
      at_10003: { motion: 'float', mood: 'happy' },
    },
  });

export default conversation({
  id: 26535,
  name: '他兜里鼓鼓的',
  title: '别让他们把人带走',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    pan_talk: { at: [150, 110], tail: 'right', voice: 'oldMan' },
    nan_talk: { at: [-120, 110], voice: 'man' },
  },
  asks: 'pan_talk',
  replies: 'nan_talk',
  lines: {
    page: ['', '半夜三点，有人敲门，门没开，人进来了'],
    '10002': ['pan_talk', '就你话多，带走'],
    '10002_2': ['', '黑白二位：下一个，别让人家久等'],
    '10003': ['pan_talk', '原来是同事，早说嘛'],
    '10003_2': ['nan_talk', '那我这个月，算全勤吗'],
  },
  steps: [
    {
      asks: '时辰到了，跟我们走一趟',
      replies: [
        ['还在加班呀', '都三点了，你们还在加班呀'],
        ['走就走', '走就走，谁怕谁', '痛快，省得我费嘴'],
        ['你们是谁', '你们是谁呀', '看帽子，还用问'],
      ],
    },
    {
      asks: '你叫小明，没错吧',
      replies: [
        ['这是小名', '小明是小名，大名还没想好'],
        ['没错', '没错，是我', '那在这儿签个字'],
        ['到', '到', '声音挺亮，走吧'],
      ],
    },
    {
      asks: '你能活八十，今天到期',
      replies: [
        ['我才三十', '我才三十，你们的表快了五十年'],
        ['能续费吗', '能续费吗', '不能，系统关了'],
        ['这么快', '这么快就到了', '快什么，后面还排着队呢'],
      ],
    },
    {
      asks: '鸡一叫就下班，不能空手回去',
      replies: [
        ['带点橘子', '那带两斤橘子回去，可甜了'],
        ['带上我吧', '那把我带上吧', '就等你这句'],
        ['带我的猫', '那带我的猫吧', '猫有九条命，账不好算'],
      ],
    },
    {
      asks: '路上冷，你多穿一件',
      replies: [
        ['等衣服干', '衣服没干，太阳一出来就干'],
        ['谢谢', '谢谢关心，我穿上了', '穿好了，走吧'],
        ['我不怕冷', '我不怕冷', '那更省事，走'],
      ],
    },
    {
      asks: '三点了，你怎么一点都不困',
      replies: [
        ['夜里才精神', '我白天睡觉，夜里才精神'],
        ['困死了', '我都困死了', '死了，那正好登记'],
        ['等你们呢', '我等你们呢', '那还等什么，走'],
      ],
    },
    {
      asks: '你兜里鼓鼓的，藏着什么',
      replies: [
        ['是我的手', '是我的手，它怕冷'],
        ['没什么', '没什么', '没什么就走吧'],
        ['是馒头', '是个馒头', '正好，路上吃'],
      ],
    },
    {
      asks: '最后问你，走不走',
      replies: [
        ['不走', '我不走', '由不得你'],
        ['明天走', '明天走行吗', '明天人更多'],
        ['走', '走吧', '早说呀'],
      ],
      deed: '我上夜班，也归你们管',
      by: 'double',
      of: 'dou',
      after: 'doukou',
      tips: '上滑男人的口袋，再双击露出来的纸',
    },
  ],
  openers: { doukou: { by: 'up', was: [120, 120], now: corner, at: POCKET, size: 56, after: 7, front: true } },
  goes: {
    '10002_2': { hei: [-235, -450], bai: [15, -450], pan: [235, -465] },
    '10003_2': { hei: [-290, 900], bai: [290, 900], pan: [130, -380] },
  },
  room: { room: picture(backdrop('bedroom', 'night')) },
  game: {
    hearts: hearts(1),
    hei: figure(messenger('black'), { at: [-290, -400], scale: 0.86 }),
    bai: figure(messenger('white'), { at: [290, -400], scale: [-0.86, 0.86] }),
    nan: figure(
      person('man', {
        wears: 'pyjamas',
        color: 'teal',
        mood: 'worried',
        acts: {
          ...TALKS,
          at_804: { motion: 'give', mood: 'smug' },
          at_10002_2: { motion: 'still', mood: 'shocked' },
          at_10003_2: { motion: 'talk', mood: 'smug' },
        },
      }),
      { at: [-120, -465] },
    ),
    gu: picture(pocket, { at: [-154, -268], size: 62 }),
    pan: figure(
      person('official', {
        color: 'red',
        mood: 'bored',
        slots: { beard: { look: 'longBeard', color: 'black' }, shu: { icon: 'open-book', at: 'handLeft', size: 110 } },
        acts: {
          ...TALKS,
          at_10002: { motion: 'stomp', mood: 'angry' },
          at_10003: { motion: 'laugh', mood: 'joy' },
          at_10003_2: { motion: 'float', mood: 'happy' },
        },
      }),
      { at: [130, -465], scale: [-1, 1] },
    ),
    dou: touched([130, 130], { at: POCKET }),
    closeUp: group(
      { zhi: picture(paper, { size: 540 }), zi: words('聘用书', { letters: 76, color: '#c23a50' }) },
      { at: [0, -150], hidden },
    ),
  },
});
