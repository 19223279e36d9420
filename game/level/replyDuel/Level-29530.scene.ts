// An old classmate boasts at dinner, and whoever says the right thing has the whole table
// cheering, even the tired waitress. He offers to help with anything. There is one word that
// makes him run, and the bill stays. What pleases a boaster, and the one thing that does not.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

const hidden = true;
const cheers = { motion: 'jump', mood: 'joy' } as const;
const disdains = { motion: 'crossArms', mood: 'disgusted' } as const;

export default conversation({
  id: 29530,
  name: '一开口全场欢呼',
  title: '把老同学捧高兴',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [-235, 130], voice: 'man', who: 'nan' },
    fu_talk: { at: [0, 105], voice: 'woman', who: 'fu' },
    zong_talk: { at: [235, 130], tail: 'right', voice: 'man', who: 'zong' },
  },
  asks: 'zong_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['zong_talk', '老同学，十年没见，夸我两句'],
    '10002': ['zong_talk', '你呀，去坐小孩那桌'],
    '10003': ['fu_talk', '都跑了，我终于可以下班了'],
    '10003_2': ['fu_talk', '等等，谁付钱'],
  },
  steps: [
    {
      asks: '我换了新车，猜猜几个轮子',
      replies: [
        ['五个', '五个，备胎都是新的', '懂车，来，干杯'],
        ['三个', '三个吧', '那是我小时候骑的'],
        ['我坐公交', '我坐公交来的', '那你轮子比我多'],
      ],
    },
    {
      asks: '我这表停三年了，看着贵不贵',
      replies: [
        ['时间都贵了', '戴您手上，一分钟都值一万', '那我多坐十分钟'],
        ['走得真准', '走得真准', '停三年了，你说它准'],
        ['我也有一块', '我也有一块，夜市买的', '嘘，咱俩可能是同一家'],
      ],
    },
    {
      asks: '我公司，下个月上市',
      replies: [
        ['天天去买', '恭喜上市，我天天拎篮子去买', '哈哈，记得找卖葱那边'],
        ['真的吗', '真的假的', '不信，你去坐小孩那桌'],
        ['代码多少', '股票代码多少', '还，还在挑吉利的'],
      ],
    },
    {
      asks: '我现在，一天只睡两小时',
      replies: [
        ['钱替您睡', '您不用睡，钱替您睡着，越睡越多', '说得好，服务员，加两个菜'],
        ['多睡会', '您得多睡会', '睡着了，谁来吹牛'],
        ['黑眼圈', '怪不得有黑眼圈', '这叫眼影'],
      ],
    },
    {
      asks: '当年全班，就我成绩最差',
      replies: [
        ['老师求您教', '现在老师都求您教他发财', '哈哈哈，老师也在我群里'],
        ['是挺差的', '是挺差的', '你记性别这么好'],
        ['我最好', '当年我成绩最好', '那你怎么坐门口'],
      ],
    },
    {
      asks: '今天我请客，谁也别抢',
      replies: [
        ['谁抢我急', '好，谁抢我跟谁急', '痛快，最贵的来三份'],
        ['我来请', '我来请，我来请', '行，听你的'],
        ['各付各的', '咱们各付各的吧', '看不起我是不是'],
      ],
    },
    {
      asks: '有难处就开口，就别提那个字',
      replies: [
        ['亻', '那个，我', '你什么，大声说'],
        ['廿一', '我最近，有点', '有点什么，胖了吗'],
        ['日', '这日子，过得', '过得好呀，干杯'],
      ],
      merges: ['', '借'],
      trap: true,
      deed: '借',
      tips: '拖动所有选项合为一个，随后点击借',
    },
  ],
  goes: { '704': { zong: [900, -465] }, '10002': { zong: [235, -465] }, '10003': { nan: [900, -465] } },
  game: {
    room: picture(backdrop('restaurant', 'festive')),
    before_10002: group({ after_704: picture('icon:dashing-away', { at: [250, -420], size: 170, hidden }) }),
    fu: figure(
      person('maid', {
        mood: 'sleepy',
        slots: { dan: { icon: 'receipt', at: 'handRight', size: 100 } },
        acts: {
          animation: { motion: 'idle', mood: 'sleepy' },
          animation1: { motion: 'happy', mood: 'joy' },
          while_right: cheers,
          while_wrong: disdains,
          at_10003_2: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [0, -440], scale: 0.92 },
    ),
    zhuo: picture('roundTable', { stands: [0, -520], size: 330 }),
    cai: picture('roastChicken', { at: [0, -375], size: 120 }),
    nan: figure(
      person('man', {
        wears: 'casual',
        color: 'green',
        slots: STRUCK,
        acts: {
          ...DUEL,
          // He doesn't point: the waitress stands between them.
          animation1: { motion: 'talk', mood: 'happy' },
          while_right: cheers,
          at_10003: { motion: 'run', mood: 'shocked' },
        },
      }),
      { at: [-235, -465] },
    ),
    zong: figure(
      person('boss', {
        color: 'gold',
        slots: { jing: { look: 'sunglasses' }, biao: { icon: 'watch', at: 'handLeft', size: 70 } },
        acts: {
          animation1: { motion: 'talk', mood: 'smug' },
          animation3: { motion: 'run', mood: 'scared' },
          while_right: cheers,
          while_wrong: disdains,
          at_704: { motion: 'run', mood: 'scared' },
          at_10002: disdains,
        },
      }),
      { at: [235, -465], scale: [-1, 1] },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
