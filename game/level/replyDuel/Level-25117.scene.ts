// Three people are stuck in a lift, and somebody in it has eaten garlic. A man says that it was her, until a head of it falls out of
// his pocket. Then the door opens, and a granny comes in with a whole basket of it.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, hearts, picture, STRUCK, words } from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

const acts = {
  animation1: { motion: 'talk', mood: 'angry' },
  animation2: DUEL.animation2,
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
    yi_talk: { at: [0, -10], who: 'after_win2' },
    nv_talk: { at: [-200, 125], who: 'role2' },
    nan_talk: { at: [95, 125], tail: 'right', who: 'role1' },
    wa_talk: { at: [270, -30], tail: 'right', who: 'role3' },
  },
  sounds: { win2: { sound: 'bell' } },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    lose: ['nan_talk', '就是你，快对着墙站'],
    win: ['wa_talk', '叔叔，你兜里掉出一头蒜'],
    win2: ['yi_talk', '让一让，我这筐大蒜上八楼'],
  },
  steps: [
    {
      asks: '谁吃大蒜了，就你拎着饭打嗝',
      replies: [
        ['饭没打开', '我饭盒都没打开，那是饿嗝', '有道理，那是谁呢'],
        ['我没打嗝', '我没有，嗝', '又来一个，还嘴硬'],
        ['奶茶嗝', '那是奶茶嗝，珍珠的', '珍珠，蒜瓣那么大的呀'],
      ],
    },
    {
      asks: '大蒜杀菌，吃了就认嘛',
      replies: [
        ['您真懂', '您这么懂，是天天吃吧', '我，我今天吃的是韭菜'],
        ['我吃的葱', '我吃的是葱', '葱和蒜是亲戚'],
        ['谢谢理解', '谢谢您理解我', '看，她承认了'],
      ],
    },
    {
      asks: '你一看我，我就闻见了，不信你问',
      replies: [
        ['问问小朋友', '小朋友离您最近，您问问他', ['wa_talk', '叔叔，我想换到阿姨那边']],
        ['我转过去', '那我转过去', '转过去，后脑勺也有味'],
        ['你别喘气', '那你别喘气', '我都憋了三层楼了'],
      ],
    },
    {
      asks: '那你敢不敢哈一口气',
      replies: [
        ['一起哈', '敢，我数三下，大家一起哈', '不不不，还是别哈了'],
        ['我先哈', '我先哈，哈', '电梯里都是味，就算你的'],
        ['电梯哈的', '是电梯在哈气', '电梯吃蒜，还要你干嘛'],
      ],
    },
    {
      asks: '反正我没吃，我最讨厌大蒜',
      replies: [
        ['饺子蘸啥', '那你手里的饺子，蘸的啥', '蘸，蘸的醋，和一点点蒜'],
        ['嘴里啥味', '那你嘴里是啥味', '韭菜呀，我早就招了'],
        ['我也讨厌', '我也讨厌大蒜', '贼喊捉贼'],
      ],
    },
  ],
  game: {
    lift: picture(backdrop('liftInside')),
    ceng: words('5', { letters: 44, color: '#ffb03a' }, { at: [0, 300] }),
    role2: figure(
      person('woman', {
        wears: 'suit',
        color: 'wine',
        hair: 'wavy',
        mood: 'worried',
        slots: { ...STRUCK, fan: { icon: 'takeout-box', at: 'handRight', size: 84 } },
        acts,
      }),
      {
        at: [-200, -465],
      },
    ),
    role1: figure(
      person('man', {
        wears: 'casual',
        hair: 'short',
        mood: 'disgusted',
        slots: { ...STRUCK, food: { icon: 'dumpling', at: 'handRight', size: 84 } },
        acts,
      }),
      { at: [95, -465], scale: [-1, 1] },
    ),
    role3: figure(person('schoolboy', { mood: 'disgusted', acts }), { at: [270, -470], scale: [-0.95, 0.95] }),
    after_win: picture('icon:garlic', { at: [165, -485], size: 56, angle: 70, hidden: true }),
    after_win2: figure(
      person('oldWoman', {
        color: 'green',
        mood: 'happy',
        slots: {
          suan: { icon: 'garlic', at: 'chest', size: 110, dy: 10, dx: -45, z: 90 },
          suan2: { icon: 'garlic', at: 'chest', size: 110, dy: 5, dx: 45, z: 90 },
          suan3: { icon: 'garlic', at: 'chest', size: 120, dy: -10, z: 90 },
          lan: { icon: 'basket', at: 'chest', size: 230, dy: 60, z: 91 },
        },
        acts: { animation1: { motion: 'talk', mood: 'joy' } },
      }),
      { at: [-20, -560], scale: 0.95, hidden: true },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
