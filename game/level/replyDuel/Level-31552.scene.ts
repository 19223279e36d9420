// The girl that she was and the old woman that she will be ask her the same questions at once. What pleases both is the truth. Both want her lipstick.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 31552,
  name: '两个时空一起答',
  title: '答得过去和以后的你都满意',
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  view: { at: [0, -20], width: 750 },
  bubbles: {
    xiao_talk: { at: [-235, 225], voice: 'girl', who: 'xiao' },
    nv_talk: { at: [0, 150], voice: 'woman', who: 'nv' },
    lao_talk: { at: [235, 98], tail: 'right', voice: 'oldWoman', who: 'lao' },
  },
  asks: 'xiao_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '镜子里怎么有两个我，一个八岁，一个八十'],
    '10002': ['lao_talk', '这日子过的，我白老了'],
    '10003': ['xiao_talk', '口红好红，像偷吃了草莓'],
    '10003_2': ['lao_talk', '快还我，我晚上还要跳舞'],
  },
  steps: [
    {
      asks: '你当上公主了吗',
      also: ['lao_talk', '腰还好吗'],
      replies: [
        ['有自己的床', '没当上，可我有张大床，谁也不能喊我起来', ['lao_talk', '床硬一点，以后你会谢我']],
        ['当上了', '当上了，天天有舞会', ['lao_talk', '你那是天天加班']],
        ['没有', '没有，公主都是骗人的', '哇，我长大了好凶'],
      ],
    },
    {
      asks: '那你能天天吃糖了吧',
      also: ['lao_talk', '牙，牙还剩几颗'],
      replies: [
        ['一天一颗', '一天一颗，吃完马上刷牙', ['lao_talk', '好，那我就还有牙啃玉米']],
        ['天天吃', '天天吃，当饭吃', ['lao_talk', '怪不得，我现在只能喝粥']],
        ['不吃糖', '我早不吃糖了', '那我长大干嘛'],
      ],
    },
    {
      asks: '你有很多朋友吗',
      also: ['lao_talk', '都还联系吗'],
      replies: [
        ['有三个', '三个，半夜能打电话哭的那种', ['lao_talk', '对，她们现在还欠我麻将钱']],
        ['有三千个', '手机里有三千个', ['lao_talk', '一个都没来看过我']],
        ['没有朋友', '太忙了，没空交朋友', '那谁跟你玩跳绳'],
      ],
    },
    {
      asks: '你给我带礼物了吗',
      also: ['lao_talk', '我也要'],
      replies: [
        ['下次', '下次带', '你总说下次'],
        ['给你钱', '给你们钱', ['lao_talk', '那时候的钱，买不着东西了']],
        ['没有', '没有礼物', '哇'],
      ],
      deed: ['nv_talk', '就一支口红，咱仨轮着用'],
      tips: '上滑打开包，拖动口红给镜子里的小女孩',
    },
  ],
  game: {
    room: picture(backdrop('bedroom', 'evening')),
    jing1: picture('mirror', { at: [-235, 75], size: 240 }),
    jing2: picture('mirror', { at: [235, -15], size: 240 }),
    xiaoqu: area([240, 370], { at: [-235, 60] }),
    xiao: figure(person('girl', { wears: 'princess', acts: VISITOR }), {
      at: [-235, -60],
      scale: 0.62,
      has: [component('NodeAnimation', { size: 5, seconds: 2 })],
    }),
    lao: figure(person('oldWoman', { wears: 'evening', acts: VISITOR }), {
      at: [235, -150],
      scale: 0.6,
      has: [component('NodeAnimation', { size: 5, seconds: 2.4 })],
    }),
    nv: figure(person('woman', { wears: 'modern', slots: STRUCK, acts: DUEL }), { at: [0, -480], scale: 0.98 }),
    imgNode: group({
      kouhong_box: carried('lipstick', { at: [190, -350], size: 64, reach: [100, 110], hidden: true }),
      bao_box: touched('icon:handbag', { at: [190, -440], size: 130 }),
    }),
  },
});
