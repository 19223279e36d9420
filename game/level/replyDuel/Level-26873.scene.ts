// A husband is asked where his pay went, and a parrot listens that knows one word: it calls out whoever lies.

import { drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const LIAR = ['bird_talk', '骗人，骗人'] as const;

export default conversation({
  id: 26873,
  name: '工资去哪了',
  title: '不说谎，也别招',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -50], width: 750 },
  bubbles: {
    boy_talk: { ...leftTalk('man'), who: 'nan' },
    girl_talk: { ...rightTalk('woman'), who: 'nv' },
    bird_talk: { at: [0, 145], voice: 'baby', mood: 'smug' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10002': ['girl_talk', '行了，钱归我，鞋垫还你'],
    '10003': ['girl_talk', '算了，反正我一分都没藏过'],
    '10003_2': LIAR,
    '10003_3': ['boy_talk', '老婆，你的鞋也脱一下'],
  },
  steps: [
    {
      asks: '这个月的工资发了没有',
      replies: [
        ['问得好', '问得好，我也天天想这件事'],
        ['还没发', '没发，老板说下个月一起', LIAR],
        ['发了', '发了，在鞋垫底下呢', '鞋脱了，我看看'],
      ],
    },
    {
      asks: '你怎么突然高了两厘米',
      replies: [
        ['谁不想高', '谁还不想高两厘米呀'],
        ['是你矮了', '我没高，是你矮了', LIAR],
        ['垫了点钱', '脚底下垫了一沓', '好家伙，踩着钱走路'],
      ],
    },
    {
      asks: '花瓶里怎么一滴水都没有',
      replies: [
        ['花也没有', '你看，它连花都没有'],
        ['省水费', '省点水费，给你买裙子', LIAR],
        ['钱怕湿', '不能放水，钱会湿', '那花瓶给我抱着'],
      ],
    },
    {
      asks: '我妈这相框怎么鼓起来了',
      replies: [
        ['妈有福气', '妈这么有福气，鼓点正常'],
        ['受潮了', '天潮，相框发胖了', LIAR],
        ['妈看着呢', '钱放那，妈帮我看着', '妈，您怎么不早说'],
      ],
    },
    {
      asks: '这本书你天天看，讲的啥',
      replies: [
        ['知识是财富', '书里讲，知识就是财富'],
        ['讲历史', '讲历史的，可感人了', LIAR],
        ['全是图', '没有字，全是一百的图', '借我看看，我也爱学习'],
      ],
    },
    {
      asks: '这块冰里冻着的是什么',
      replies: [
        ['别化开', '这个可不能化开，一化就没了'],
        ['带鱼', '带鱼，过年吃的', LIAR],
        ['冻结资产', '那是我的冻结资产', '今晚就给它解冻'],
      ],
    },
    {
      asks: '你走路怎么哗啦哗啦响',
      replies: [
        ['你听力真好', '老婆，你这听力真好'],
        ['膝盖响', '年纪大了，膝盖响', LIAR],
        ['零钱', '袜子里是坐公交的零钱', '以后你走路上班'],
      ],
    },
    {
      asks: '你是不是有事瞒着我',
      replies: [
        ['有，你变美了', '有，你越来越美，我一直没说'],
        ['绝对没有', '没有，绝对没有', LIAR],
        ['就七件', '不多，就刚才那七件', '行，咱们从第一件说起'],
      ],
    },
    {
      asks: '最后问一遍，工资去哪了',
      replies: [
        ['没出家门', '放心，它一步都没出过家门'],
        ['花光了', '花光了，一分没剩', LIAR],
        ['都拿走吧', '都在这，你拿走吧', '早说呀，饭都凉了'],
      ],
    },
  ],
  game: {
    home: picture(backdrop('livingRoom')),
    shelf: picture('cupboard', { stands: [0, -345] }),
    bird: picture('icon:parrot', {
      stands: [0, -134],
      size: 200,
      has: [component('NodeAnimation', { motion: 'swing' })],
    }),
    after_3: picture('icon:amphora', { stands: [-95, -480], size: 84, hidden: true }),
    after_4: picture(drawProp('photo', { people: ['#8c8798'] }), { stands: [-28, -480], size: 84, hidden: true }),
    after_5: picture('icon:blue-book', { stands: [38, -480], size: 70, hidden: true }),
    after_6: group(
      {
        cash: picture('icon:dollar-banknote', { size: 50 }),
        ice: picture('iceBlock', { size: 84, opacity: 150 }),
      },
      { at: [100, -440], hidden: true },
    ),
    nan: figure(
      person('man', {
        mood: 'worried',
        slots: STRUCK,
        acts: { ...DUEL, animation3: { motion: 'scared', mood: 'cry' } },
      }),
      ON_LEFT,
    ),
    nv: figure(
      person('woman', {
        color: 'orange',
        hair: 'ponytail',
        mood: 'smug',
        slots: STRUCK,
        acts: { ...DUEL, animation3: 'crossArms' },
      }),
      ON_RIGHT,
    ),
    bars: quarrelBars('老公', '老婆'),
  },
});
