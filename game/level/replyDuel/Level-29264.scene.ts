// The night guard asks who he is, where he comes from and where he goes, and his ice cream melts. The gate was never locked.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, rightTalk } from './replyDuel.scene.ts';

const ACTS = {
  animation1: 'talk',
  animation2: { motion: 'shake', mood: 'worried', seconds: 1, loop: false },
  animation3: { motion: 'think', mood: 'sad' },
  animation4: { motion: 'happy', mood: 'joy' },
} as const;

export default conversation({
  id: 29264,
  name: '灵魂八问',
  title: '冰淇淋化掉前回家',
  loses: { at: 2 },
  levelType: '搞笑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    boy_talk: { ...leftTalk('man'), who: 'nan' },
    girl_talk: { ...rightTalk('man', 175), mood: 'smug', who: 'nv' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10001': ['boy_talk', '师傅快开门，别跟我聊人生'],
    '10002': ['girl_talk', '你看，化了吧，这就是人生'],
    '10003': ['girl_talk', '进去吧，这门从来没锁过'],
    '10003_2': ['boy_talk', '那你还问我八个问题'],
    '10003_3': ['girl_talk', '夜班太长了，就想有人说说话'],
  },
  steps: [
    {
      asks: '站住，你是谁',
      replies: [
        ['三楼的', '三楼的，昨天刚交的停车费'],
        ['一粒尘埃', '我只是宇宙里的一粒尘埃', '尘埃呀，尘埃也得登记'],
        ['我也在想', '这个问题，我也想了很多年', '不急，咱俩坐下慢慢想'],
      ],
    },
    {
      asks: '你从哪里来',
      replies: [
        ['小卖部', '从小卖部来，买冰淇淋'],
        ['从远方', '从很远很远的地方来', '那你累不累，给我讲讲'],
        ['从前', '我从从前来', '从前的事，我最爱听了'],
      ],
    },
    {
      asks: '你要到哪里去',
      replies: [
        ['三楼左边', '三楼左边那个门'],
        ['去未来', '我要到未来去', '未来还没到，你等会'],
        ['没想好', '走到哪算哪', '那就走到这吧，坐'],
      ],
    },
    {
      asks: '人为什么非得回家呢',
      replies: [
        ['上厕所', '憋不住了，得上厕所'],
        ['因为爱', '因为家里有爱', '爱是什么，你展开说说'],
        ['为了出发', '回家是为了下一次出发', '说得好，我拿本子记一下'],
      ],
    },
    {
      asks: '你怎么证明你就是你',
      replies: [
        ['你收过快递', '我那箱橘子，还是你帮着收的'],
        ['我想故我在', '我在想，所以我在', '那你要是不想了呢'],
        ['证明不了', '我也不敢说我是我', '那现在跟我说话的是谁'],
      ],
    },
    {
      asks: '时间是个什么东西',
      replies: [
        ['十一点半', '十一点半，该睡觉了'],
        ['是一条河', '时间呀，是一条河', '那咱们坐在河边看一会'],
        ['是假的', '时间根本就不存在', '那你还急什么'],
      ],
    },
    {
      asks: '你觉得自己幸福吗',
      replies: [
        ['冰的就幸福', '冰淇淋还是冰的，我就幸福'],
        ['说不清', '幸福这东西，说不清', '说不清才要多说'],
        ['你幸福吗', '那你幸福吗', '这得从我三岁讲起'],
      ],
    },
    {
      asks: '要是没有我，你进得来吗',
      replies: [
        ['进不来', '进不来，橘子也没人帮我收'],
        ['有门就行', '有门就行，要你干嘛', '那你问问门，看它理不理你'],
        ['我会翻墙', '我翻墙也能进', '你翻，我给你鼓掌'],
      ],
    },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    gate: group({
      lamp: picture('streetLamp', { stands: [330, -330] }),
      door: picture('door', { stands: [0, -345], size: 250 }),
    }),
    nan: figure(
      person('man', {
        wears: 'pyjamas',
        mood: 'worried',
        slots: {
          ice: { icon: 'ice-cream', at: 'handRight', size: 130 },
          drops: { icon: 'sweat-droplets', at: 'handRight', size: 80, dy: 70, hidden: true },
        },
        acts: ACTS,
      }),
      ON_LEFT,
    ),
    nv: figure(person('policeman', { mood: 'smug', acts: { ...ACTS, animation3: 'wave' } }), ON_RIGHT),
    hearts: hearts(2),
  },
});
