// A girl keeps a place in the queue for her friend, and everybody wants it. When the friend comes, it's the queue for the gents.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'shake', mood: 'shy' },
  animation4: { motion: 'handsOnHips', mood: 'smug' },
} as const;
const there = { at: [185, -465], scale: [-1, 1], hidden: true } as const;

export default conversation({
  id: 31141,
  name: '厕所插队话术',
  title: '别让人插你闺蜜的队',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman', 120), who: 'nv' },
    cha_talk: { ...rightTalk('woman', 120), who: 'visitors' },
    mi_talk: { at: [0, 195], voice: 'woman', who: 'last' },
  },
  asks: 'cha_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '我闺蜜还在路上，这位置谁也别想要'],
    '10002': ['nv_talk', '完了，前面都站到明天了'],
    '10003': ['mi_talk', '我来了，咦，这里怎么全是男的'],
    '10003_2': ['nv_talk', '啊，这边是男厕所呀'],
  },
  steps: [
    {
      asks: '美女，我就进去洗个手',
      replies: [
        ['水池在外面', '洗手池在您后面，里面只有马桶', '哟，马桶也能，算了'],
        ['那您先', '那您先吧', '谢谢，我洗个四十分钟'],
        ['我也洗手', '我也是来洗手的', '那咱俩一起，挤挤'],
      ],
    },
    {
      asks: '姐姐，我妈在里面喊我',
      replies: [
        ['你妈在那边', '拿扫把找你那个，是你妈吧', '糟糕，我先躲一下'],
        ['快去吧', '那快进去吧', '嘻嘻，大人真好骗'],
        ['我没听见', '我怎么没听见', '她喊得小声'],
      ],
    },
    {
      asks: '我是这儿的保洁，让一让',
      replies: [
        ['拖把呢', '您的拖把，怎么是把雨伞', '它，它今天兼职'],
        ['您请', '您请，辛苦了', '不辛苦，我憋了半天了'],
        ['我刚拖过', '我刚拖过地了', '那我检查检查'],
      ],
    },
    {
      asks: '你一个人，怎么占两个位',
      replies: [
        ['她在补妆', '她在路上补妆，再五分钟，她说的', '懂了，那得两小时，我换一层'],
        ['我比较宽', '我比较宽', '看着也不宽呀'],
        ['那你来', '那你站这儿吧', '哎，谢谢啊'],
      ],
    },
    {
      asks: '你好，我们是一起的吧',
      replies: [
        ['我叫什么', '那你说，我叫什么', '你叫，你叫美女'],
        ['你是谁', '你是谁呀', '这你都忘了，快让让'],
        ['是吧', '好像是吧', '那我先进去等你'],
      ],
    },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    nv: figure(
      person('woman', { wears: 'casual', color: 'sky', hair: 'twinTails', slots: STRUCK, acts: DUEL }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(
        person('woman', {
          wears: 'modern',
          hair: 'curly',
          slots: { lip: { icon: 'lipstick', at: 'handRight', size: 80 } },
          acts,
        }),
        there,
      ),
      r2: figure(
        person('boy', { mood: 'smug', slots: { top: { icon: 'lollipop', at: 'handRight', size: 90 } }, acts }),
        { ...there, scale: [-1.2, 1.2] },
      ),
      r3: figure(
        person('oldWoman', { slots: { mop: { icon: 'closed-umbrella', at: 'handRight', size: 150 } }, acts }),
        there,
      ),
      r4: figure(person('man', { wears: 'hoodie', color: 'green', hair: 'messy', acts }), there),
      r5: figure(
        person('woman', { wears: 'suit', hair: 'bob', slots: { glasses: { look: 'sunglasses' } }, acts }),
        there,
      ),
    }),
    last: figure(
      person('woman', {
        wears: 'princess',
        hair: 'wavy',
        mood: 'shocked',
        acts: { animation1: { motion: 'talk', mood: 'shocked' } },
      }),
      BETWEEN,
    ),
  },
});
