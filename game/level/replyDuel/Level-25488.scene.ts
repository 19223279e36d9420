// A little girl asks her father one question after the other, and her mother listens to every answer. He
// survives them all, even the one about the sky. Whatever he tells his daughter, his wife hears it, and she sees what lies
// around him: the gallant answer is often the one that the room denies.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';
import { TALKS } from './replyDuel.scene.ts';

export default conversation({
  id: 25488,
  name: '爸爸答不上来',
  title: '帮爸爸老实回答女儿的问题',
  loses: { at: 3 },
  levelType: '搞笑',
  view: { at: [0, -95], width: 750 },
  bubbles: {
    ba_talk: { at: [-225, 125] },
    nv_talk: { at: [5, 22] },
    ma_talk: { at: [235, 125], tail: 'right' },
  },
  asks: 'nv_talk',
  replies: 'ba_talk',
  lines: { win: ['nv_talk', '妈妈，那我是利息吗'] },
  steps: [
    {
      asks: '爸爸跑两步就喘，说实话，谁追的谁',
      replies: [
        ['她追的我', '你妈追的我，追了三条街', ['ma_talk', '你吃面没给钱，我能不追吗']],
        ['我追的她', '我追的她，跑得可快了', ['ma_talk', '就你这肚子，是我追你要面钱']],
      ],
    },
    {
      asks: '妈妈开过面馆，做饭好吃吗',
      replies: [
        ['像面馆的', '好吃，跟当年那碗面一个味', ['ma_talk', '算你有良心，面钱还没给呢']],
        ['还不要钱', '好吃，还不要钱', ['ma_talk', '不要钱，你都欠十年了']],
      ],
    },
    {
      asks: '爸爸鞋里鼓鼓的，钱都放哪呀',
      replies: [
        ['在鞋里', '在鞋里，给妈妈攒着面钱呢', ['ma_talk', '我说这钱，咋一股脚味']],
        ['在妈妈那儿', '都在妈妈那儿，我兜比脸干净', ['ma_talk', '兜是干净，鞋里冒出来的是啥']],
      ],
    },
    {
      asks: '我八岁，你算算妈妈几岁啦',
      replies: [
        ['比爸爸小', '比爸爸小，看着小二十', ['ma_talk', '这话，可以多说两遍']],
        ['十八', '十八，年年都十八', ['ma_talk', '十八减八，你数学谁教的']],
      ],
    },
    {
      asks: '碗还堆在地上，爸爸最怕什么',
      replies: [
        ['怕她不说话', '怕你妈突然不说话', ['ma_talk', '那我说一句，洗碗去']],
        ['怕她洗碗累', '怕你妈洗碗累，碗都是我洗', ['ma_talk', '那地上那摞，是谁洗的']],
      ],
    },
    {
      asks: '下雨我没带伞，你的伞先给谁',
      replies: [
        ['给你和妈妈', '给你和妈妈，爸爸正好洗个头', ['ma_talk', '顺便把碗也淋淋']],
        ['先给妈妈', '当然先给妈妈', ['ma_talk', '女儿淋着雨，你让我打伞']],
      ],
    },
    {
      asks: '你昨天加班，鱼竿咋是湿的',
      replies: [
        ['钓鱼去了', '钓鱼去了，想给妈妈炖汤', ['ma_talk', '鱼呢，算了，心意我喝了']],
        ['给妈妈买鱼', '给妈妈买鱼，跑了三个菜场', ['ma_talk', '去菜场，还扛着鱼竿']],
      ],
    },
    {
      asks: '不许问妈妈，天为什么是蓝的',
      replies: [
        ['天早黑了', '你看看窗户，天早黑了', ['ma_talk', '天都黑十年了，面钱呢']],
        ['问妈妈', '这个妈妈最懂，老婆你来', ['ma_talk', '你不是全会吗，我等着听']],
      ],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'night')),
    ba: figure(
      person('father', {
        build: 'fat',
        slots: { gan: { icon: 'draw:fishingRod', at: 'handLeft', size: 230, turn: 55 } },
        acts: {
          ...TALKS,
          while_right: { motion: 'thumbsUp', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'scared' },
          at_8: { motion: 'think', mood: 'shocked' },
          at_win: { motion: 'laugh', mood: 'joy' },
          animation3: { motion: 'cry', mood: 'cry' },
        },
      }),
      { at: [-205, -465] },
    ),
    qian: group({
      yi: picture('icon:banknote', { at: [-284, -436], size: 92, angle: 62 }),
      er: picture('icon:banknote', { at: [-252, -428], size: 84, angle: 100 }),
    }),
    wan: picture('dishPile', { stands: [-108, -490], size: 100 }),
    ma: figure(
      person('mother', {
        wears: 'pyjamas',
        color: 'pink',
        acts: {
          animation: { motion: 'crossArms', mood: 'neutral' },
          animation1: { motion: 'talk', mood: 'angry' },
          while_right: { motion: 'nod', mood: 'happy' },
          while_wrong: { motion: 'handsOnHips', mood: 'angry' },
          at_801_1: { motion: 'handsOnHips', mood: 'smug' },
          at_win: { motion: 'still', mood: 'shocked' },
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
