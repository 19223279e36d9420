// A drumstick is gone, and the family sits in court over the dog. The judge has a tooth missing, and so has the bite.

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
    tooth: { look: 'missingTeeth' },
    gavel: { icon: 'draw:rollingPin', at: 'handRight', size: 130 },
    bone: { icon: 'poultry-leg', at: 'chest', size: 110, dy: 10, hidden: true },
  },
  acts: { animation1: { motion: 'talk', mood: 'smug' }, caught: { motion: 'scared', mood: 'shocked' } },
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
    boy_talk: { ...leftTalk('girl', 85), who: 'lawyer' },
    girl_talk: { ...rightTalk('woman'), mood: 'angry', who: 'accuser' },
    judge_talk: { at: [0, 215], tail: 'right', voice: 'oldMan', who: 'judge' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10002': ['judge_talk', '本庭宣判，狗吃素一个月'],
    '10003': ['boy_talk', '狗闻完了，它蹲在法官跟前不走'],
    '10003_2': ['judge_talk', '退庭，法官要去刷牙'],
    '10003_3': ['girl_talk', '爸，说好吃素的是您吧'],
  },
  steps: [
    {
      asks: '鸡腿没了，它盯了一晚上',
      replies: [
        ['你也盯着', '妈，你也盯了，你还咽口水了'],
        ['它饿', '它饿呀，一天没吃饭了'],
        ['它馋', '它馋，做梦都啃鸡腿'],
      ],
    },
    {
      asks: '盘子放得再高，它也能跳上去',
      replies: [
        ['它腿短', '它腿短，下楼都得我抱'],
        ['踩着凳子', '它得踩凳子才行'],
        ['跳得可高', '它跳得可高了，能上冰箱'],
      ],
    },
    {
      asks: '骨头上有牙印，人证物证都在',
      replies: [
        ['少颗门牙', '牙印少颗门牙，狗的牙可齐了'],
        ['牙口真好', '你看，我家狗牙口真好'],
        ['磨牙用的', '那是它磨牙用的'],
      ],
    },
    {
      asks: '骨头底下还垫了张纸巾',
      replies: [
        ['狗不擦嘴', '狗从来不用纸，它用沙发'],
        ['它爱干净', '它爱干净，随我'],
        ['我教的', '我教它的，饭后要擦嘴'],
      ],
    },
    {
      asks: '灯一亮它就跑，吓得我爸直擦嘴',
      replies: [
        ['你举擀面杖', '你举着擀面杖冲进来，谁不跑'],
        ['它心虚', '它就是有点心虚'],
        ['去消食了', '它跑两圈，消消食'],
      ],
    },
    {
      asks: '那它叫什么，越叫越可疑',
      replies: [
        ['它在报案', '它那是报案，你们谁也没理'],
        ['它吃撑了', '它吃撑了，难受'],
        ['还想再吃', '它问还有没有第二只'],
      ],
    },
    {
      asks: '不是它，那你说是谁',
      replies: [
        ['闻闻手', '都把手伸出来，让它闻闻'],
        ['是我', '算我吃的，把它放了吧'],
        ['是猫', '是猫，虽然咱家没有猫'],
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
    }),
    lawyer: figure(person('girl', { slots: STRUCK, acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } } }), {
      ...CHILD_ON_LEFT,
      at: [-215, -465],
    }),
    accuser: figure(person('mother', { mood: 'angry', slots: STRUCK, acts: { ...DUEL, animation3: 'crossArms' } }), {
      ...ON_RIGHT,
      at: [215, -465],
    }),
    dog: figure(animal('dog', { mood: 'sad', acts: { sniff: { motion: 'happy', mood: 'happy' } } }), {
      at: [-60, -485],
      scale: 0.62,
    }),
    bars: quarrelBars('律师', '妈妈'),
  },
});
