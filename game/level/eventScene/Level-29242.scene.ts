// An oral exam in riddles on a Friday afternoon. The last question is who wants to go home most, and it isn't a pupil.

import { type Drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, CHAT, conversation, figure, group, hearts, picture, standee } from '../../../workshop/kit/index.ts';

const wrong = '站好，再想想';
/** Where each question leads their thoughts, and what it is about. They come back when it is evening. */
const PAGES: readonly (readonly [place: Drawing, what: PropName | Drawing])[] = [
  [backdrop('street'), 'icon:motorway'],
  [backdrop('meadow'), 'icon:ox'],
  [backdrop('office'), 'icon:calendar'],
  [backdrop('shop'), 'icon:balance-scale'],
  [backdrop('livingRoom'), standee(person('boy'), 0.5)],
  [backdrop('kitchen'), 'icon:egg'],
  [backdrop('bathroom'), 'icon:soap'],
  [backdrop('classroom', 'evening'), 'icon:bell'],
];

/** The page with somebody on it: he stands there. */
const HIM = 4;

export default conversation({
  id: 29242,
  name: '脑筋急转弯考试',
  title: '答对八道急转弯',
  closes: 'bag',
  levelType: '动脑',
  column: true,
  view: { at: [0, 40], width: 740 },
  bubbles: {
    teacher_talk: { at: [-190, 205], voice: 'woman', who: 'teacher' },
    boy_talk: { at: [190, 155], tail: 'right', voice: 'boy', who: 'boy' },
  },
  asks: 'teacher_talk',
  replies: 'boy_talk',
  lines: {
    '10001': ['teacher_talk', '周五口试，答完才放学'],
    '10002': ['teacher_talk', '行，那咱俩都别走了'],
    '10003': ['teacher_talk', '答完了，放学，都别拦我'],
    bag: ['boy_talk', '老师，您的包还在这'],
  },
  steps: [
    {
      asks: '什么路不能走',
      replies: [
        ['电路', '电路，走了会跳', '上次停电，是不是你走的'],
        ['山路', '山路', '山路我上周刚爬过'],
        ['夜路', '夜路', wrong],
        ['泥路', '泥路', wrong],
      ],
    },
    {
      asks: '什么牛跑得最慢',
      replies: [
        ['蜗牛', '蜗牛，还背着房贷', '别说了，老师也有'],
        ['老牛', '老牛', '它年轻时可快了'],
        ['奶牛', '奶牛', wrong],
        ['水牛', '水牛', wrong],
      ],
    },
    {
      asks: '哪个月有二十八天',
      replies: [
        ['每个月', '每个月都有，还多呢', '对，快答，我鞋带都系好了'],
        ['二月', '二月', '别的月能答应吗'],
        ['六月', '六月', wrong],
        ['假期那月', '放假那个月', wrong],
      ],
    },
    {
      asks: '一斤铁和一斤棉花，哪个重',
      replies: [
        ['一样重', '一样重，都是一斤', '体育老师，到现在还没想通'],
        ['铁重', '铁重', '你上秤再说一遍'],
        ['棉花重', '棉花重', wrong],
        ['看谁搬', '看谁搬', wrong],
      ],
    },
    {
      asks: '小明爸有三个娃，大毛二毛还有谁',
      replies: [
        ['小明', '小明呀，他爸嘛', '小明自己都答的三毛'],
        ['三毛', '三毛', '他爸听完又数了一遍'],
        ['小毛', '小毛', wrong],
        ['他妈', '他妈', wrong],
      ],
    },
    {
      asks: '什么蛋不能吃，还得带回家',
      replies: [
        ['零蛋', '零蛋，我家有一筐', '你妈上周还跟我说呢'],
        ['鸡蛋', '鸡蛋', '那你早上吃的啥'],
        ['皮蛋', '皮蛋', wrong],
        ['恐龙蛋', '恐龙蛋', wrong],
      ],
    },
    {
      asks: '什么东西越洗越脏',
      replies: [
        ['水', '水，我一洗手它就黑', '那是你手的问题，五点的车要开了'],
        ['袜子', '袜子', '你那双不算'],
        ['土豆', '土豆', wrong],
        ['我弟', '我弟', wrong],
      ],
    },
    {
      asks: '最后一题，全校谁最想放学',
      replies: [
        ['老师', '老师，您鞋都换好了', '谁说的，我就是脚痒'],
        ['我', '我', '你顶多排第二'],
        ['全班', '全班', wrong],
        ['门卫', '门卫大爷', '大爷就住这'],
      ],
    },
  ],
  game: {
    room: picture(backdrop('classroom')),
    clock: picture('wallClock', { at: [255, 250], size: 100 }),
    pages: group(
      Object.fromEntries(
        PAGES.map(([place, what], i) => [
          `page${i + 1}`,
          group(
            {
              place: picture(place),
              what: picture(what, i === HIM ? { stands: [0, -235], size: 104 } : { at: [0, 20], size: 130 }),
              ...(i === PAGES.length - 1 && { bag: picture('icon:handbag', { at: [-262, -82], size: 96 }) }),
            },
            { hidden: true },
          ),
        ]),
      ),
    ),
    teacher: figure(
      person('teacher', {
        idle: 'daiji',
        shoes: 'sneakers',
        shoeColor: 'red',
        acts: { ...CHAT, at_10003: { motion: 'happy', mood: 'joy' } },
      }),
      { at: [-190, -305], scale: 0.98 },
    ),
    boy: figure(
      person('schoolboy', { idle: 'daiji', acts: { ...CHAT, at_bag: { motion: 'idle', mood: 'shocked' } } }),
      { at: [190, -305], scale: [-1.1, 1.1] },
    ),
    hearts: hearts(3),
  },
});
