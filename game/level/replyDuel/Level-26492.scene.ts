// A girlfriend asks her most dangerous questions, and he survives them all. In the drawer lies the book he has learnt it from. She has written it.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 26492,
  name: '男朋友的求生欲',
  title: '答对女友的送命题',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { ...leftTalk('man'), who: 'nan' },
    nv_talk: { ...rightTalk('woman'), who: 'nv' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '睡前问你几个小问题，别紧张'],
    '10002': ['nv_talk', '被子归我，门在那边，晚安'],
    '10003': ['nan_talk', '这书，作者怎么是你'],
    '10003_2': ['nv_talk', '第二版都卖完了，用户反馈一下'],
  },
  steps: [
    {
      asks: '我和游戏一起掉水里，先救谁',
      replies: [
        ['先关机', '你教我游的泳，游戏它活该', '算你有良心'],
        ['能存档吗', '等一下，能先存个档吗', '你在水里跟它过吧'],
        ['你会游泳', '你不是会游泳吗', '我会游，你会沉'],
      ],
    },
    {
      asks: '刚才过去那个，好看吗',
      replies: [
        ['哪个', '哪个，我刚在看你的影子', '影子有什么好看，讨厌'],
        ['还行', '还行，没你好看', '你看了，你还比了'],
        ['腿挺长', '好看，腿挺长', '那你腿跑得快吗'],
      ],
    },
    {
      asks: '我是不是又贵又难养',
      replies: [
        ['我吃得多', '贵的是我，我一顿三碗饭', '对哦，是你比较费米'],
        ['是有点', '是有点，但我乐意', '前面两个字再说一遍'],
        ['比猫好养', '比猫好养多了', '今晚你吃猫粮'],
      ],
    },
    {
      asks: '我生气的时候什么样',
      replies: [
        ['你生过气吗', '你生过气吗，我只见过你讲道理', '对，我一直在讲道理'],
        ['像河豚', '像河豚，圆鼓鼓的', '河豚有毒，你知道吧'],
        ['就像现在', '就像现在这样', '我现在没生气，我现在生气了'],
      ],
    },
    {
      asks: '今天是什么日子，想好再说',
      replies: [
        ['星期五', '星期五', '再想'],
        ['你生日', '你生日', '我生日在冬天'],
        ['收垃圾日', '收垃圾的日子', '对，把你也收走'],
      ],
      deed: ['nan_talk', '书上说，是我们认识一千天'],
      tips: '下滑打开抽屉，点击书',
    },
  ],
  game: {
    bedroom: picture(backdrop('room', 'night')),
    bed: picture('bed', { stands: [0, -250], size: 420 }),
    nan: figure(person('man', { wears: 'pyjamas', color: 'teal', hair: 'short', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nv: figure(
      person('woman', { wears: 'pyjamas', color: 'purple', hair: 'long', slots: STRUCK, acts: DUEL }),
      ON_RIGHT,
    ),
    imgNode: group({
      shu_box: touched('icon:closed-book', { at: [0, -330], size: 90, hidden: true }),
      chouti_box: touched('nightstand', { stands: [0, -500], size: 150 }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
