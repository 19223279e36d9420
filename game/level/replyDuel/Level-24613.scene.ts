// Mother-in-law and daughter-in-law. The more they quarrel, the more he does in the house, and both of them know it.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const busy = { motion: 'carry', mood: 'worried' } as const;
const son = person('man', {
  pose: 'hold',
  mood: 'worried',
  slots: {
    apron: { wear: 'apron' },
    job1: { icon: 'draw:mop', at: 'chest', size: 150, dy: 60, hidden: true },
    job2: { icon: 'draw:dishPile', at: 'chest', size: 120, dy: 50, hidden: true },
    job3: { icon: 'shirt', at: 'chest', size: 170, dy: 80, hidden: true },
    job4: { icon: 'draw:rubbishBag', at: 'chest', size: 120, dy: 60, hidden: true },
    job5: { icon: 'draw:pan', at: 'chest', size: 130, dy: 60, hidden: true },
    job6: { icon: 'draw:rag', at: 'chest', size: 90, dy: 50, hidden: true },
    job7: { icon: 'draw:featherDuster', at: 'chest', size: 150, dy: 60, hidden: true },
  },
  acts: { animation1: { motion: 'talk', mood: 'worried' }, busy, shocked: { motion: 'still', mood: 'shocked' } },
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
    boy_talk: { ...leftTalk('woman'), who: 'wife' },
    girl_talk: { ...rightTalk('oldWoman', 110), who: 'mother' },
    son_talk: { at: [0, 165], tail: 'right', voice: 'man', mood: 'sad', who: 'son' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10002': ['son_talk', '你们慢慢吵，我去打游戏了'],
    '10003': ['girl_talk', '活都干完了，不用演了吧'],
    '10003_2': ['boy_talk', '不用了妈，打麻将去，三缺一'],
    '10003_3': ['son_talk', '等等，你俩没吵架呀'],
  },
  steps: [
    {
      asks: '这地脏得，我都能种菜了',
      replies: [
        ['让他拖', '让您儿子拖，正好给您松松土'],
        ['我来拖', '我来拖，我这就来'],
        ['那您种吧', '那您种吧，给我留两根葱'],
      ],
    },
    {
      asks: '这碗泡得，都能养鱼了',
      replies: [
        ['他手大', '等您儿子呢，他手大，洗得快'],
        ['我去洗', '我去洗，您坐着歇会'],
        ['再泡两天', '再泡两天，泡发了好洗'],
      ],
    },
    {
      asks: '我儿子的衬衫皱得像咸菜',
      replies: [
        ['他自己熨', '让他自己熨，他认得哪是领子'],
        ['我来熨', '我来熨，熨成扑克牌那样'],
        ['配粥正好', '咸菜好呀，配粥正好'],
      ],
    },
    {
      asks: '这袋垃圾都长腿了',
      replies: [
        ['他去遛', '让您儿子牵下楼，遛一圈再扔'],
        ['我去倒', '我去倒，顺便透透气'],
        ['它自己走', '长腿了还用人送呀'],
      ],
    },
    {
      asks: '饭点都过了，锅还是凉的',
      replies: [
        ['他掌勺', '今天您儿子掌勺，您点菜就行'],
        ['他点外卖', '让您儿子点外卖，多省事', '就是不能让他省事'],
        ['您喝西北风', '窗户开着呢，喝点西北风'],
      ],
    },
    {
      asks: '窗户脏得，对面是男是女都看不清',
      replies: [
        ['他个子高', '让他擦，他个子高，省个凳子'],
        ['他拉窗帘', '让他拉上窗帘，就看不见脏了', '拉个窗帘，能累着他吗'],
        ['您别偷看', '您老看人家对面干嘛'],
      ],
    },
    {
      asks: '你就知道使唤我儿子',
      replies: [
        ['您教得好', '那是您教得好，一使唤就动'],
        ['我自己干', '那不使唤了，我自己干'],
        ['那使唤您', '行，那以后使唤您'],
      ],
    },
  ],
  game: {
    home: picture(backdrop('livingRoom')),
    son: figure(son, { at: [0, -345], scale: 0.88 }),
    wife: figure(person('woman', { slots: STRUCK, acts: { ...DUEL, animation3: 'idle' } }), {
      ...ON_LEFT,
      at: [-225, -465],
    }),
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
