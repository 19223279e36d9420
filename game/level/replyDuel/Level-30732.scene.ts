// Mother scolds for an hour, and he says nothing: he is saving it up. What comes out in the end is a hug, and she has forgotten what it was about.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { BETWEEN, CHILD_ON_LEFT, leftTalk, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30732,
  name: '憋个大招',
  title: '挨骂时选最好的表情',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    wa_talk: { ...leftTalk('boy', 110), who: 'wa' },
    ma_talk: { ...rightTalk('woman', 150), who: 'ma' },
    ba_talk: { at: [0, 200], voice: 'man', who: 'last' },
  },
  asks: 'ma_talk',
  replies: 'wa_talk',
  lines: {
    '10001': ['ma_talk', '这花瓶谁打的，给我站好'],
    '10002': ['ma_talk', '还敢顶嘴，站到你爸下班'],
    '10003': ['ma_talk', '好了好了，妈妈也有不对'],
    '10003_2': ['ba_talk', '咦，我打的花瓶呢'],
  },
  steps: [
    {
      asks: '我说话你听见没有',
      replies: [
        ['低头看脚', '嗯', '嗯，还算知道低头'],
        ['看电视', '电视里说，明天有雨', '我看你头上现在就有雨'],
        ['打哈欠', '啊，听见了', '我讲得很无聊是吧'],
      ],
    },
    {
      asks: '那你说，妈妈为什么生气',
      replies: [
        ['怕我划着', '怕我踩到碎片，扎着脚', '你，你知道就好'],
        ['花瓶贵', '因为花瓶很贵', '它两块钱，你气我才贵'],
        ['你没睡好', '因为你昨晚没睡好', '我没睡好是谁闹的'],
      ],
    },
    {
      asks: '笑，你还笑得出来',
      replies: [
        ['妈妈好看', '妈妈生气也好看，我没憋住', '少，少来这套，真的吗'],
        ['我没笑', '我没笑，是脸抽筋', '那我给你揉揉，用鸡毛掸子'],
        ['想起笑话', '我想起一个笑话', '讲，讲不好笑你试试'],
      ],
    },
    {
      asks: '最后问你，以后怎么办',
      replies: [
        ['不敢了', '我再也不敢了', '这话我听了八百遍'],
        ['买塑料的', '以后买塑料的', '你还有以后'],
        ['问爸爸', '你问问爸爸', '你爸我等会再骂'],
      ],
      deed: ['wa_talk', '妈妈，抱一个'],
      saves: true,
      tips: '长按男孩的爱心',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    suipian: picture('icon:amphora', { stands: [0, -540], size: 110, angle: 70 }),
    wa: figure(person('boy', { mood: 'sad', slots: STRUCK, acts: DUEL }), CHILD_ON_LEFT),
    ma: figure(
      person('mother', {
        mood: 'angry',
        slots: STRUCK,
        acts: { ...DUEL, animation: { motion: 'handsOnHips', mood: 'angry' } },
      }),
      ON_RIGHT,
    ),
    last: figure(person('father', { mood: 'shy', acts: { animation1: { motion: 'talk', mood: 'shy' } } }), BETWEEN),
    imgNode: group({
      xin_box: touched('icon:red-heart', {
        at: [-190, -225],
        size: 84,
        has: [component('NodeAnimation', { motion: 'beat', size: 14, seconds: 1 })],
      }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
