// Four people are stuck in a lift, and somebody in it has eaten garlic. Everybody has a reason why it
// wasn't him. The lift asks them to be quiet. Four people, and each says that it was somebody else.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture } from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

const acts = {
  animation1: { motion: 'talk', mood: 'angry' },
  animation2: { motion: 'shake', mood: 'dizzy' },
  animation3: { motion: 'coverEyes', mood: 'sick' },
  animation4: { motion: 'handsOnHips', mood: 'smug' },
} as const;

export default conversation({
  id: 25117,
  name: '四个人吵翻天',
  title: '证明不是她吃的大蒜',
  levelType: '搞笑',
  view: PAIR,
  messageAt: [0, 320],
  bubbles: {
    yi_talk: { at: [-270, 40], voice: 'oldWoman', who: 'role4' },
    nv_talk: { at: [-95, 95], voice: 'woman', who: 'role2' },
    nan_talk: { at: [95, 95], tail: 'right', voice: 'man', who: 'role1' },
    wa_talk: { at: [270, -30], tail: 'right', voice: 'boy', who: 'role3' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nan_talk', '电梯停了，谁在里面吃大蒜了'],
    '10002': ['nan_talk', '就是你，快对着墙站'],
    '10003': ['wa_talk', '叔叔，你兜里掉出一瓣蒜'],
    '10003_2': ['', '电梯：请各位闭嘴，空气不多了'],
  },
  steps: [
    {
      asks: '刚才就你打了个嗝',
      replies: [
        ['那是饿的', '我那是饿的，吃了蒜还会饿吗', '有道理，那是谁呢'],
        ['我没有', '我没有，不是我', '我都没说是什么呢'],
        ['嗝', '我，嗝，没有', '还嘴硬，蒜味都出来了'],
      ],
    },
    {
      asks: ['yi_talk', '姑娘，大蒜杀菌，吃了就认嘛'],
      replies: [
        ['阿姨您懂', '阿姨您这么懂，您天天吃吧', ['yi_talk', '我，我今天吃的是韭菜']],
        ['谢谢阿姨', '谢谢阿姨理解我', ['yi_talk', '你看，她承认了']],
        ['我吃的葱', '我吃的是葱', ['yi_talk', '葱和蒜是亲戚']],
      ],
    },
    {
      asks: ['wa_talk', '姐姐，你往我这边看的时候最臭'],
      replies: [
        ['你后面是谁', '我看的是你后面那位', ['wa_talk', '我后面，是这个叔叔']],
        ['小孩别乱说', '小孩别乱说话', ['wa_talk', '你一说话我眼睛都辣']],
        ['那我转过去', '那我转过去', ['wa_talk', '好多了，就是你']],
      ],
    },
    {
      asks: '那你敢不敢哈一口气',
      replies: [
        ['一起哈', '敢，我数三下，大家一起哈', '不不不，还是别哈了'],
        ['不敢', '我不敢，我没刷牙', '心虚了吧'],
        ['哈', '哈', '救命，按铃，快按铃'],
      ],
    },
    {
      asks: '反正我没吃，我最讨厌大蒜',
      replies: [
        ['你手里是啥', '那你手里的饺子，是蘸什么吃的', '蘸，蘸的是醋和一点点，蒜'],
        ['我信你', '我信你，你一看就是好人', '那就剩你了'],
        ['我也讨厌', '我也讨厌大蒜', '贼喊捉贼'],
      ],
    },
  ],
  game: {
    lift: picture(backdrop('liftInside')),
    role4: figure(person('oldWoman', { wears: 'blouse', acts }), { at: [-270, -470], scale: 0.9 }),
    role2: figure(person('woman', { wears: 'suit', color: 'wine', hair: 'wavy', acts }), {
      at: [-95, -470],
      scale: 0.95,
    }),
    role1: figure(
      person('man', {
        wears: 'casual',
        hair: 'short',
        slots: { food: { icon: 'dumpling', at: 'handLeft', size: 84 } },
        acts,
      }),
      { at: [95, -470], scale: 0.95 },
    ),
    role3: figure(person('schoolboy', { acts }), { at: [270, -470], scale: 0.95 }),
    hearts: hearts(3, [0, 395]),
  },
});
