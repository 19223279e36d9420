// Midnight, and something is shining in his hand. He answers his mother with what she always says; so did she once.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, CHILD_ON_LEFT, leftTalk, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const boy = person('boy', {
  wears: 'pyjamas',
  color: 'sky',
  slots: { ...STRUCK, phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
  acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } },
});
const mother = person('mother', {
  wears: 'pyjamas',
  color: 'pink',
  mood: 'angry',
  slots: STRUCK,
  acts: {
    ...DUEL,
    animation1: { motion: 'argue', mood: 'angry' },
    animation3: { motion: 'scared', mood: 'shocked' },
    at_10003_2: { motion: 'nod', mood: 'shy' },
  },
});
const grandmother = person('oldWoman', {
  wears: 'pyjamas',
  mood: 'angry',
  acts: { animation1: { motion: 'argue', mood: 'angry' } },
});

export default conversation({
  id: 24514,
  name: '妈妈连环八问',
  title: '用妈妈的话回妈妈',
  loses: { at: 'score' },
  isQuiet: true,
  levelType: '搞笑',
  view: { at: [0, -80], width: 750 },
  bubbles: {
    boy_talk: leftTalk('boy', 85),
    girl_talk: { ...rightTalk('woman'), mood: 'angry' },
    last_talk: { at: [0, 190], voice: 'oldWoman', mood: 'angry' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10002': ['girl_talk', '手机拿来，妈帮你存着'],
    '10003': ['last_talk', '都几点了，一个都不睡'],
    '10003_2': ['girl_talk', '妈，我马上睡，就马上'],
    '10003_3': ['boy_talk', '妈，这话我也会说'],
  },
  steps: [
    {
      asks: '都几点了，还不睡',
      replies: [
        ['我数到三', '我数到三，你先去睡'],
        ['马上睡', '马上睡，就马上'],
        ['请坐下', '这位同学，请坐下', '那是你们老师的词'],
      ],
    },
    {
      asks: '手里亮着的是什么',
      replies: [
        ['你不懂', '小孩的事，说了你也不懂'],
        ['手机', '手机呀，还能是萤火虫吗'],
        ['是月亮', '是月亮，掉我手里了'],
      ],
    },
    {
      asks: '作业写完了没有',
      replies: [
        ['看看别人家', '你看看别人家的妈，从来不问'],
        ['写完了', '写完了，就差写字了'],
        ['忘带了', '作业忘在学校了，它先睡了'],
      ],
    },
    {
      asks: '这个月的零花钱呢',
      replies: [
        ['帮你存着', '我帮你存着，等你老了给你'],
        ['花完了', '花完了，钱就是用来花的'],
        ['再来点', '你不说我都忘了，再来点'],
      ],
    },
    {
      asks: '好好说话，跟谁学的顶嘴',
      replies: [
        ['随我爸', '还能跟谁，随我爸'],
        ['没人教', '没人教，我自学成才'],
        ['没顶嘴', '我没顶嘴，我就是嘴快'],
      ],
    },
    {
      asks: '气得我头都疼了',
      replies: [
        ['手机看的', '头疼，就是看手机看的'],
        ['吃药吧', '那你吃点药吧'],
        ['多喝热水', '多喝热水', '这是你爸的词'],
      ],
    },
    {
      asks: '明天让你爸来收拾你',
      replies: [
        ['都是为你好', '我说这么多，都是为你好'],
        ['我错了', '妈，我错了，别叫我爸'],
        ['他睡了', '他也在被子里玩手机呢'],
      ],
    },
    {
      asks: '你是妈，还是我是妈',
      replies: [
        ['长大就懂了', '这个呀，等你长大就懂了'],
        ['你是妈', '你是，你是我亲妈'],
        ['猜拳吧', '要不咱俩猜拳吧'],
      ],
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'night')),
    last: figure(grandmother, BETWEEN),
    boy: figure(boy, CHILD_ON_LEFT),
    girl: figure(mother, ON_RIGHT),
    bars: quarrelBars('我', '妈妈'),
  },
});
