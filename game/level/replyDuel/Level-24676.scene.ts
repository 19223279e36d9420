// A drumstick is gone, and the family sits in court over the dog. The judge has a tooth missing, and so has the bite. The
// napkin has lipstick on it, and so has the accuser: they shared.

import { path } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { CHILD_ON_LEFT, leftTalk, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const napkin = drawing(
  () => path('M0 22L46 2L110 16L66 40Z', '#ffffff', 'stroke="#b9d3ea" stroke-width="3"'),
  () => ({ x: -3, y: -2, width: 116, height: 46 }),
);
const judge = person('oldMan', {
  wears: 'scholar',
  color: 'black',
  mood: 'smug',
  slots: {
    before_301_1: { look: 'missingTeeth' },
    gavel: { icon: 'draw:rollingPin', at: 'handRight', size: 130, turn: -50 },
    bone: { icon: 'bone', at: 'handLeft', size: 110, dx: 34, dy: -40, hidden: true },
  },
  acts: {
    animation1: { motion: 'talk', mood: 'smug' },
    while_5: { motion: 'holdUp', mood: 'smug' },
    caught: { motion: 'scared', mood: 'shocked' },
  },
});

export default conversation({
  id: 24676,
  name: '饭桌上的审判',
  title: '帮狗打赢官司',
  loses: { at: 'score' },
  isQuiet: true,
  levelType: '搞笑',
  view: { at: [0, -70], width: 750 },
  bubbles: {
    boy_talk: { ...leftTalk(85), who: 'lawyer' },
    girl_talk: { ...rightTalk(), mood: 'angry', who: 'accuser' },
    judge_talk: { at: [0, 215], tail: 'right', who: 'judge' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    lose: ['judge_talk', '本庭宣判，狗吃素一个月'],
    win: ['boy_talk', '狗闻完了，蹲在法官跟前不走'],
    win2: ['judge_talk', '我就啃了一头，那头是你妈啃的'],
    win3: ['girl_talk', '爸，说好谁都不招的'],
  },
  steps: [
    {
      asks: '鸡腿没了，它盯了一晚上',
      replies: [
        ['你也盯着', '妈，你也盯了，你还咽口水了', '我那是，嗓子干'],
        ['它近视', '它近视，当那是个灯泡', '近视，飞盘一接一个准'],
        ['它饿', '它饿呀，一天没吃饭了', '听见没，动机有了'],
      ],
    },
    {
      asks: '它敢睡沙发背，盘子再高也敢跳',
      replies: [
        ['它腿短', '它腿短，下楼都得我抱', '那，那就是爬上去的'],
        ['它恐高', '它恐高，上秤都哆嗦', '恐高，还在沙发背上打呼噜'],
        ['踩了凳子', '它得踩凳子才行', '好，作案工具也有了'],
      ],
    },
    {
      asks: '骨头上有牙印，铁证',
      replies: [
        ['少颗门牙', '牙印少颗门牙，狗的牙可齐了', ['judge_talk', '本庭，先把嘴闭上']],
        ['牙印太小', '牙印太小，我家狗嘴大', '小口啃的，它今天装斯文'],
        ['磨牙用的', '那是它磨牙用的', '磨了一整只鸡腿'],
      ],
    },
    {
      asks: '骨头底下还垫了纸，挺讲究',
      replies: [
        ['有口红印', '纸上有口红印，狗可不抹', '那，那是辣椒油'],
        ['它爱干净', '它爱干净，随我', '随你，你三天没洗脸了'],
        ['它会折纸', '它叼来折飞机的', '会折飞机，还不会偷鸡腿'],
      ],
    },
    {
      asks: '灯一亮，它看见爷爷就跑，心虚吧',
      replies: [
        ['怕擀面杖', '爷爷举着擀面杖，谁不跑', ['judge_talk', '这是法槌，借用一下']],
        ['它怕黑', '它怕黑，胆子小', '灯亮了，它才跑的'],
        ['去报警了', '它跑去报警了', '报警，往厨房跑呀'],
      ],
    },
    {
      asks: '那它叫什么，越叫越可疑',
      replies: [
        ['在喊抓贼', '它喊抓贼呢，一左一右地喊', '它，它看我干啥'],
        ['它吃撑了', '它吃撑了，难受', '好，肚子也招了'],
        ['它在练歌', '它在练歌，明天比赛', '练了一宿，就会一个汪'],
      ],
    },
    {
      asks: '不是它，那你说是谁',
      replies: [
        ['闻闻手', '都把手伸出来，让它闻闻'],
        ['是爷爷', '是爷爷，他缺门牙', ['judge_talk', '那口红印呢，我又不抹口红']],
        ['是妈妈', '是妈妈，纸上有口红', '那牙印呢，我牙可齐了'],
      ],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    judge: figure(judge, { at: [0, -330], scale: 0.96 }),
    table: group({
      top: picture('roundTable', { stands: [0, -470], size: 330 }),
      plate: picture('plate', { stands: [0, -305], size: 120 }),
      tissue: picture(napkin, { at: [0, -282], size: 104 }),
      crumbs: picture('icon:bone', { stands: [0, -292], size: 70 }),
      lips: picture('icon:kiss-mark', { at: [42, -286], size: 36 }),
    }),
    lawyer: figure(person('girl', { slots: STRUCK, acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } } }), {
      ...CHILD_ON_LEFT,
      at: [-215, -465],
    }),
    accuser: figure(
      person('mother', {
        mood: 'angry',
        slots: STRUCK,
        acts: {
          ...DUEL,
          animation3: 'crossArms',
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'still', mood: 'shy' },
        },
      }),
      {
        ...ON_RIGHT,
        at: [215, -465],
      },
    ),
    dog: figure(animal('dog', { mood: 'sad', acts: { sniff: { motion: 'happy', mood: 'happy' } } }), {
      at: [-60, -485],
      scale: 0.62,
    }),
    bars: quarrelBars('律师', '妈妈'),
  },
});
