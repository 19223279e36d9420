// A little girl asks her father one question after the other, and her mother listens to every answer. He
// survives them all, even the one about the sky. Whatever he tells his daughter, his wife hears it.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, picture } from '../../../workshop/kit/index.ts';
import { TALKS } from './replyDuel.scene.ts';

export default conversation({
  id: 25488,
  name: '爸爸答不上来',
  title: '帮爸爸回答女儿的问题',
  loses: { at: 3 },
  levelType: '搞笑',
  view: { at: [0, -95], width: 750 },
  bubbles: {
    ba_talk: { at: [-225, 125], voice: 'man' },
    nv_talk: { at: [5, 22], voice: 'girl' },
    ma_talk: { at: [235, 125], tail: 'right', voice: 'woman' },
  },
  asks: 'nv_talk',
  replies: 'ba_talk',
  lines: {},
  closes: '801_1',
  steps: [
    {
      asks: '你和妈妈谁追的谁',
      replies: [
        ['我追的她', '我追的，追了三条街，鞋都跑掉了'],
        ['她追的我', '你妈追的我，拦都拦不住', ['ma_talk', '我追你，是你吃面没给钱']],
      ],
    },
    {
      asks: '妈妈做的饭好吃吗',
      replies: [
        ['看我肚子', '好吃，爸爸的肚子就是证据'],
        ['像饭店的', '好吃，跟楼下饭店一模一样', ['ma_talk', '你天天说加班，是在哪吃的']],
      ],
    },
    {
      asks: '爸爸的钱都放在哪呀',
      replies: [
        ['在妈妈那儿', '都在妈妈那儿，爸爸兜比脸干净'],
        ['在鞋里', '嘘，在左边那只鞋里', ['ma_talk', '哦，原来是左边那只']],
      ],
    },
    {
      asks: '妈妈今年几岁啦',
      replies: [
        ['十八', '十八，去年也是十八'],
        ['十七', '十七，一年比一年小', ['ma_talk', '十七还不能结婚，你想干嘛']],
      ],
    },
    {
      asks: '爸爸最怕什么',
      replies: [
        ['怕妈妈累着', '怕妈妈累着，所以碗都是我洗'],
        ['怕你妈', '怕你妈，尤其是她不说话的时候', ['ma_talk', '那我说话了，洗碗去']],
      ],
    },
    {
      asks: '下雨了，你的伞先给谁',
      replies: [
        ['给你和妈妈', '给你和妈妈，爸爸正好洗个头'],
        ['先给妈妈', '当然先给妈妈', ['ma_talk', '女儿淋着雨，你让我打伞']],
      ],
    },
    {
      asks: '你昨天加班，怎么一身鱼味',
      replies: [
        ['给妈妈买鱼', '给妈妈买鱼去了，跑了三个菜场'],
        ['没有加班', '没加班，爸爸去钓鱼了', ['ma_talk', '鱼呢，钓了半宿就一身味']],
      ],
    },
    {
      asks: '爸爸全会，天空为什么是蓝的',
      replies: [
        ['问妈妈', '这个嘛，妈妈最懂，老婆你来一下', ['ma_talk', '都几点了，天早就黑了，睡觉']],
        ['冻的', '冻的，冻蓝了', ['ma_talk', '那你去阳台陪它冻着']],
      ],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'night')),
    ba: figure(
      person('father', {
        build: 'fat',
        acts: {
          ...TALKS,
          while_right: { motion: 'thumbsUp', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'scared' },
          at_8: { motion: 'think', mood: 'shocked' },
          animation3: { motion: 'cry', mood: 'cry' },
        },
      }),
      { at: [-225, -465] },
    ),
    ma: figure(
      person('mother', {
        wears: 'pyjamas',
        color: 'pink',
        acts: {
          animation: { motion: 'crossArms', mood: 'neutral' },
          animation1: { motion: 'talk', mood: 'angry' },
          while_right: { motion: 'nod', mood: 'happy' },
          while_wrong: { motion: 'handsOnHips', mood: 'angry' },
          at_801_1: { motion: 'talk', mood: 'sleepy' },
        },
      }),
      { at: [235, -465], scale: [-1, 1] },
    ),
    nv: figure(
      person('girl', {
        wears: 'playsuit',
        mood: 'happy',
        acts: { ...TALKS, while_wrong: { motion: 'laugh', mood: 'joy' } },
      }),
      { at: [10, -480], scale: [-1.12, 1.12] },
    ),
  },
});
