// Mother-in-law and daughter-in-law. The more they quarrel, the more he does in the house, and both of them know it. In his
// apron waits a gamepad: whatever leaves him a free hand is wrong.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const busy = { motion: 'carry', mood: 'worried' } as const;
const son = person('man', {
  pose: 'hold',
  mood: 'worried',
  slots: {
    apron: { wear: 'apron' },
    before_win2: { icon: 'video-game', at: 'chest', size: 84, dy: 75 },
    job1: { icon: 'draw:mop', at: 'chest', size: 150, dy: 60, hidden: true },
    job2: { icon: 'draw:dishPile', at: 'chest', size: 120, dy: 50, hidden: true },
    job3: { icon: 'shirt', at: 'chest', size: 170, dy: 80, hidden: true },
    job4: { icon: 'draw:rubbishBag', at: 'chest', size: 120, dy: 60, hidden: true },
    job5: { icon: 'draw:pan', at: 'chest', size: 130, dy: 60, hidden: true },
    job6: { icon: 'draw:rag', at: 'chest', size: 90, dy: 50, hidden: true },
    job7: { icon: 'draw:featherDuster', at: 'chest', size: 150, dy: 60, hidden: true },
  },
  acts: {
    animation1: { motion: 'talk', mood: 'worried' },
    busy,
    plays: { motion: 'idle', mood: 'joy' },
    shocked: { motion: 'still', mood: 'shocked' },
  },
});

export default conversation({
  id: 24613,
  name: '婆媳互怼',
  title: '婆媳互怼',
  loses: { at: 'score' },
  isQuiet: true,
  levelType: '搞笑',
  view: { at: [0, -75], width: 750 },
  bubbles: {
    boy_talk: { ...leftTalk(), who: 'wife' },
    girl_talk: { ...rightTalk(110), who: 'mother' },
    son_talk: { at: [0, 165], tail: 'right', mood: 'sad', who: 'son' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    lose: ['son_talk', '你们慢慢吵，我去打游戏了'],
    win: ['girl_talk', '活都干完了，不用演了吧'],
    win2: ['boy_talk', '不演了妈，手柄归咱俩了'],
    win3: ['son_talk', '那我呢，带我一个呀'],
    win4: ['girl_talk', '行，先把地再拖三遍'],
  },
  faces: { lose: 'joy', win3: 'shocked' },
  steps: [
    {
      asks: '地脏得能种菜，别让他手闲着',
      replies: [
        ['拖三遍', '让您儿子拖三遍，正好松松土'],
        ['我来拖', '我来拖，我这就来', '你一拖，他兜里的手柄就响了'],
        ['买扫地机', '买个扫地机，自己会跑', '机器一跑，他又闲了'],
      ],
    },
    {
      asks: '这碗泡得，都能养鱼了',
      replies: [
        ['一个个洗', '让您儿子一个个洗，他手大'],
        ['他泡两天', '让他再泡两天，好洗', '泡两天，他就玩两天'],
        ['换成纸碗', '换成纸碗，吃完就扔', '扔完，他两只手又闲了'],
      ],
    },
    {
      asks: '我儿子的衬衫皱得像咸菜',
      replies: [
        ['叠成豆腐块', '让他熨平，再叠成豆腐块'],
        ['他光膀子', '让他光膀子，凉快', '光膀子打游戏，更凉快'],
        ['我来熨', '我来熨，熨成扑克牌那样', '你熨好了，他穿着躺沙发呀'],
      ],
    },
    {
      asks: '垃圾长腿了，楼下游戏厅也开了',
      replies: [
        ['分成十袋', '让他在家分成十袋，咱俩去扔'],
        ['他去倒', '让您儿子跑一趟，倒了就回来', '上回倒个垃圾，倒了三个钟头'],
        ['它自己走', '长腿了还用人送呀', '它走了，他也跟着溜了'],
      ],
    },
    {
      asks: '饭点都过了，锅还是凉的',
      replies: [
        ['炒八个菜', '今天您儿子掌勺，炒八个菜'],
        ['他泡面', '让他泡面，三分钟就好', '三分钟，够他打一局'],
        ['他点外卖', '让您儿子点外卖，多省事', '手机都拿起来了，还能放下'],
      ],
    },
    {
      asks: '窗户脏得，对面是男是女都看不清',
      replies: [
        ['里外都擦', '让他里外都擦，他个子高'],
        ['他拉窗帘', '让他拉上窗帘，就看不见脏了', '窗帘一拉，屏幕更清楚'],
        ['他开窗户', '让他打开窗户，就看清了', '就动一根手指头，便宜他了'],
      ],
    },
    {
      asks: '你就知道使唤我儿子',
      replies: [
        ['您教得好', '那是您教得好，一使唤就动'],
        ['我自己干', '那不使唤了，我自己干', '别呀，那咱俩不白吵了'],
        ['让他歇会', '那让他歇一会', '他歇了，手柄可不歇'],
      ],
    },
  ],
  game: {
    home: picture(backdrop('livingRoom')),
    son: figure(son, { at: [0, -345], scale: 0.88 }),
    wife: figure(
      person('woman', {
        slots: { ...STRUCK, after_win2: { icon: 'video-game', at: 'handRight', size: 100, hidden: true } },
        acts: { ...DUEL, animation3: 'idle' },
      }),
      {
        ...ON_LEFT,
        at: [-225, -465],
      },
    ),
    mother: figure(
      person('oldWoman', {
        mood: 'smug',
        slots: STRUCK,
        acts: { ...DUEL, animation3: { motion: 'clap', mood: 'joy' } },
      }),
      { ...ON_RIGHT, at: [225, -465] },
    ),
    bars: quarrelBars('媳妇', '婆婆'),
  },
});
