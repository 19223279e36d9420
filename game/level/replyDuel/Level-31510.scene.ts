// Six in the morning, and the two halves of her brain quarrel whether to get up. She settles it for both. Then the telephone says what day it is.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  conversation,
  figure,
  group,
  hearts,
  picture,
} from '../../../workshop/kit/index.ts';
import { VISITOR } from './replyDuel.scene.ts';

const half = (mood: 'sleepy' | 'happy', color: 'purple' | 'yellow') =>
  person('girl', { wears: 'pyjamas', color, mood, acts: VISITOR });

export default conversation({
  id: 31510,
  name: '左脑右脑打架',
  title: '让左脑右脑都同意起床',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: { at: [0, 8], width: 750 },
  bubbles: {
    zuo_talk: { at: [-215, 222], voice: 'girl', who: 'zuo' },
    you_talk: { at: [225, 92], tail: 'right', voice: 'girl', who: 'you' },
    nv_talk: { at: [-90, -150], voice: 'woman', who: 'nv' },
  },
  asks: 'zuo_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '闹钟响了，我脑子里先吵起来了'],
    '10002': ['you_talk', '二比一，接着睡，呼'],
    '10003': ['zuo_talk', '起来了，牙刷了，鞋也穿了'],
    '10003_2': ['you_talk', '手机说，今天星期六'],
  },
  steps: [
    {
      asks: '六点了，该起床跑步',
      also: ['you_talk', '外面那么黑，跑给谁看'],
      replies: [
        ['床上跑', '先在床上跑两步，热热身', ['you_talk', '行，躺着跑，我同意']],
        ['去跑步', '起来，跑步去', ['you_talk', '救命，她要冻死我']],
        ['不跑了', '算了，不跑了', '你昨天也算了'],
      ],
    },
    {
      asks: '早饭要吃燕麦和青菜',
      also: ['you_talk', '炸鸡，还有奶茶'],
      replies: [
        ['菜卷炸鸡', '青菜包着炸鸡吃，谁也看不见', ['you_talk', '包得厚点，让我感动一下']],
        ['吃青菜', '听左边的，吃青菜', ['you_talk', '那我罢工，你自己想密码']],
        ['吃炸鸡', '听右边的，吃炸鸡', '你的裤子有话要说'],
      ],
    },
    {
      asks: '再不起，就要迟到了',
      also: ['you_talk', '五分钟，就五分钟'],
      replies: [
        ['先坐起来', '那先坐起来，坐着也能眯五分钟', '坐起来就好办，嘿嘿'],
        ['就五分钟', '好，就五分钟', '上次五分钟是三小时'],
        ['现在就起', '不行，现在就起', ['you_talk', '腿不听你的，腿听我的']],
      ],
    },
    {
      asks: '别吵了，看看几点了',
      also: ['you_talk', '别看，看了就醒了'],
      replies: [
        ['再吵会', '你俩再吵会', '吵到中午吧'],
        ['都闭嘴', '你俩都闭嘴', ['you_talk', '那谁来思考']],
        ['扔硬币', '扔个硬币吧', '硬币竖起来了'],
      ],
      deed: ['you_talk', '哎，亮，好亮，醒了醒了'],
      tips: '拖动手机给床上的女孩',
    },
  ],
  game: {
    bedroom: picture(backdrop('room', 'night')),
    bed: picture('bed', { stands: [0, -560], size: 560 }),
    nvren: area([300, 240], { at: [0, -330] }),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        hair: 'twinTails',
        hairColor: 'brown',
        pose: 'sit',
        mood: 'sleepy',
        acts: { ...VISITOR, animation: { motion: 'nod', mood: 'sleepy' }, xing: { motion: 'happy', mood: 'shocked' } },
      }),
      { at: [0, -440], scale: 0.85 },
    ),
    zuo: figure(half('happy', 'yellow'), {
      at: [-215, -50],
      scale: 0.68,
      has: [component('NodeAnimation', { size: 8, seconds: 2 })],
    }),
    you: figure(half('sleepy', 'purple'), {
      at: [215, -165],
      scale: 0.68,
      has: [component('NodeAnimation', { size: 8, seconds: 2.6 })],
    }),
    imgNode: group({ shouji_box: carried('phone', { at: [290, -370], size: 80 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
