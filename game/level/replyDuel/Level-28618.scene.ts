// A mirror seller praises whoever looks into his mirror, and praise makes beautiful. The last one who looks is himself.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

const hidden = true;
const there = { at: [185, -465], scale: [-1, 1], hidden } as const;
/** With the right word "hao" is seen on her, and what troubled her isn't. */
const acts = {
  animation1: { motion: 'talk', mood: 'shy' },
  animation2: { motion: 'dance', mood: 'joy', shows: ['hao'], hides: ['huai'] },
  animation4: { motion: 'cry', mood: 'cry' },
} as const;

export default conversation({
  id: 28618,
  name: '一句话变美女',
  title: '把照镜子的人夸美',
  loses: { at: 1, back: 'step' },
  levelType: '变美',
  view: PAIR,
  bubbles: {
    nan_talk: { ...leftTalk('man', 130), who: 'nan' },
    nv_talk: { ...rightTalk('woman', 130), who: 'visitors' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nan_talk', '我卖镜子，先得会夸人'],
    '10002': ['nan_talk', '镜子一面没卖，人气哭了三个'],
    '10003': ['nv_talk', '老板，你自己怎么不照照'],
    '10003_2': ['nan_talk', '没人夸我呀，我照给谁看'],
  },
  steps: [
    {
      asks: '我脸上全是雀斑',
      replies: [
        ['是星星', '这是星星呀，别人得等到晚上', '星星，那我今晚不关灯'],
        ['遮得住', '没事，粉厚点遮得住', '要多厚，墙那么厚吗'],
        ['才二十颗', '不多，才二十颗', '你还数了'],
      ],
    },
    {
      asks: '我牙上戴着这么丑的牙套',
      replies: [
        ['笑起来发光', '你一笑就发光，灯都省了', '那我多笑笑，省电'],
        ['别张嘴', '别张嘴就看不见', '那我怎么吃饭'],
        ['两年就好', '再忍两年就好了', '呜，两年'],
      ],
    },
    {
      asks: '我戴眼镜，像个老师',
      replies: [
        ['像校长', '哪像老师，明明像校长，老师见了都站直', '校长好，那我天天戴'],
        ['摘了就好', '摘了就好看了', '摘了我看不见镜子'],
        ['老师好', '老师好', '作业交了没有'],
      ],
    },
    {
      asks: '我今天没洗头',
      replies: [
        ['这叫湿发妆', '这叫湿发造型，秀场上都这么走', '那我明天也不洗'],
        ['看出来了', '我看出来了', '你，你离远点看'],
        ['闻出来了', '我闻出来了', '我恨你'],
      ],
    },
  ],
  game: {
    street: picture(backdrop('shop', 'festive')),
    mirror: picture('dressingTable', { stands: [0, -300], size: 260 }),
    nan: figure(
      person('man', {
        wears: 'suit',
        color: 'purple',
        hair: 'slick',
        mood: 'happy',
        slots: { ...STRUCK, mirror: { icon: 'mirror', at: 'handLeft', size: 110 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(
        person('woman', {
          wears: 'casual',
          hair: 'braid',
          slots: { huai: { look: 'freckles' }, hao: { icon: 'glowing-star', at: 'head', size: 110, hidden } },
          acts,
        }),
        there,
      ),
      r2: figure(
        person('schoolgirl', {
          slots: { huai: { look: 'braces' }, hao: { icon: 'sparkles', at: 'face', size: 120, hidden } },
          acts,
        }),
        there,
      ),
      r3: figure(
        person('woman', {
          wears: 'blouseAndSkirt',
          hair: 'bun',
          slots: { huai: { look: 'glasses' }, hao: { look: 'sunglasses', hidden } },
          acts,
        }),
        there,
      ),
      r4: figure(
        person('woman', {
          wears: 'modern',
          hair: 'messy',
          slots: { huai: { icon: 'fly', at: 'head', size: 60 }, hao: { icon: 'crown', at: 'head', size: 110, hidden } },
          acts,
        }),
        there,
      ),
    }),
  },
});
