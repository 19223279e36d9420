// Midnight, and something is shining in his hand. In hers, too: the longer she asks, the more she needs to hear what she
// always says. So did she once.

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
  slots: {
    ...STRUCK,
    glasses: { icon: 'glasses', at: 'head', size: 118, dy: 62, z: 90 },
    phone: { icon: 'mobile-phone', at: 'handLeft', size: 72 },
  },
  acts: {
    ...DUEL,
    animation1: { motion: 'argue', mood: 'angry' },
    animation3: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'nod', mood: 'shy' },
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
    boy_talk: leftTalk(85),
    girl_talk: { ...rightTalk(), mood: 'angry' },
    last_talk: { at: [0, 190], mood: 'angry' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  faces: { 3: 'worried', 4: 'sad', 5: 'hungry', 6: 'shy', 7: 'smug' },
  lines: {
    lose: ['girl_talk', '手机拿来，妈帮你存着'],
    win: ['last_talk', '都几点了，一个都不睡'],
    win2: ['girl_talk', '妈，我马上睡，就马上'],
    win3: ['boy_talk', '妈，这话我也会说'],
  },
  steps: [
    {
      asks: '都几点了，还不睡',
      replies: [
        ['我数到三', '我数到三，你先去睡', '哟，这话听着耳熟'],
        ['马上睡', '马上睡，就马上', '昨天的马上，还没到呢'],
        ['请坐下', '这位同学，请坐下', '那是你们老师的词'],
      ],
    },
    {
      asks: '你手里亮着的，是什么',
      replies: [
        ['你自己看看', '你自己看看，你手里是什么', '我这是，看时间的'],
        ['作业本', '是会发光的作业本', '会发光，那倒写两个字呀'],
        ['是月亮', '是月亮，掉我手里了', '月亮什么时候变方了'],
      ],
    },
    {
      asks: '我眼镜呢，找一晚上了',
      replies: [
        ['我找着咋办', '我要是找着了，你说咋办', '咦，怎么在我头上'],
        ['我给扔了', '没用的东西，我都扔了', '你敢，拿你压岁钱配的'],
        ['再买一副', '丢就丢了，再买一副', '这是你爸的词'],
      ],
    },
    {
      asks: '哎哟，我头都疼了',
      replies: [
        ['手机看的', '头疼，都是看手机看的', '我就看了，三个钟头'],
        ['没穿秋裤', '头疼，就是没穿秋裤', '秋裤管腿，管不着头'],
        ['多喝热水', '多喝热水', '这是你爸的词'],
      ],
    },
    {
      asks: '晚饭没吃，我饿了',
      replies: [
        ['叫你不吃', '叫你吃你不吃，现在饿了吧', '我减肥嘛，就饿一点点'],
        ['帮你存着', '零食我帮你存着，过年再吃', '过年它都长毛了'],
        ['我也饿', '我也饿，来两包辣条', '这是你的词'],
      ],
    },
    {
      asks: '压岁钱，先借妈两百',
      replies: [
        ['帮你存着', '我帮你存着，等你长大了给', '这话，我好像说过'],
        ['叫你不吃', '叫你不吃', '我要的是钱，不是饭'],
        ['花完了', '早就花完了', '没到过你手，你咋花的'],
      ],
    },
    {
      asks: '这才几点，早着呢，我再看一集',
      replies: [
        ['都几点了', '都几点了，还不睡', '等等，这是我的词'],
        ['饭都凉了', '快来吃，饭都凉了', '半夜了，哪来的饭'],
        ['我也看', '往边上挪挪，我也看', '你明天不上学了呀'],
      ],
    },
    {
      asks: '你是妈，还是我是妈',
      replies: [
        ['长大就懂了', '这个呀，等你长大就懂了'],
        ['你是妈', '你是，你是我亲妈', '那听我的，手机给我'],
        ['猜拳吧', '要不咱俩猜拳吧', '猜拳，也是妈说了算'],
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
