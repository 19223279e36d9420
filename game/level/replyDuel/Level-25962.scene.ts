// Two masters meet on a roof for a duel without hands: whoever laughs has lost. The referee laughs first, and is out.

import { person } from '../../../art/index.ts';
import { backdrop, carried, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 25962,
  name: '一句话定输赢',
  title: '把对面的大侠逗笑',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    zuo_talk: { ...leftTalk('man', 120), who: 'zuo' },
    you_talk: { ...rightTalk('man', 120), who: 'you' },
    pan_talk: { at: [0, 200], voice: 'oldMan', who: 'last' },
  },
  asks: 'you_talk',
  replies: 'zuo_talk',
  lines: {
    '10001': ['you_talk', '今日比武不动手，谁先笑谁输'],
    '10002': ['you_talk', '你的笑话，比我的剑还冷'],
    '10003': ['you_talk', '哈哈哈，我认输，别挠了'],
    '10003_2': ['pan_talk', '哈哈哈，等等，我是裁判，我也输了'],
  },
  steps: [
    {
      asks: '我十年没笑过，你来',
      replies: [
        ['你练笑功呢', '十年没笑，你脸上那只鸟窝了八年吧', '噗，咳，我嗓子不舒服'],
        ['讲个故事', '从前有座山，山里有座庙', '庙里讲什么，我会背'],
        ['求你了', '求你了，笑一个吧', '大侠从不受人威胁'],
      ],
    },
    {
      asks: '我这把剑，见过血',
      replies: [
        ['是番茄酱吧', '剑上那片是番茄酱吧，还带着葱', '噗，那是，那是早饭'],
        ['好吓人', '好吓人', '知道怕就好'],
        ['我也有剑', '我也有剑', '那你的剑会笑吗'],
      ],
    },
    {
      asks: '江湖人称我，冷面无情',
      replies: [
        ['那是凉面', '冷面无情，是不加醋的那种凉面吗', '你，你别说了，我饿了'],
        ['久仰大名', '久仰久仰', '客气客气，你也挺冷的'],
        ['我叫热心肠', '江湖人称我热心肠', '那咱俩中和了'],
      ],
    },
    {
      asks: '我的轻功，落地无声',
      replies: [
        ['你鞋掉了', '是无声，你鞋还挂在后面瓦上呢', '噗，我说怎么脚底凉'],
        ['真厉害', '真厉害', '不厉害能当大侠吗'],
        ['我会放屁', '我放屁也无声', '粗俗，但有风'],
      ],
    },
    {
      asks: '说吧，最后一句，我绝不笑',
      replies: [
        ['一只鸭子', '从前有一只鸭子', '嗯，然后呢'],
        ['两只鸭子', '从前有两只鸭子', '嗯，多一只而已'],
        ['没有鸭子', '从前没有鸭子', '那你讲什么'],
      ],
      deed: ['you_talk', '哈哈哈，说好不动手的'],
      tips: '拖动羽毛给对面的大侠',
    },
  ],
  game: {
    street: picture(backdrop('ancientStreet', 'night')),
    zuo: figure(
      person('scholar', {
        color: 'sky',
        slots: { ...STRUCK, sword: { icon: 'draw:sword', at: 'handLeft', size: 200 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    you: figure(
      person('scholar', {
        color: 'plum',
        mood: 'bored',
        slots: { ...STRUCK, beard: { look: 'moustache' }, sword: { icon: 'draw:sword', at: 'handLeft', size: 200 } },
        acts: DUEL,
      }),
      ON_RIGHT,
    ),
    last: figure(
      person('oldMan', { wears: 'scholar', color: 'white', acts: { animation1: { motion: 'laugh', mood: 'joy' } } }),
      BETWEEN,
    ),
    imgNode: group({ yumao_box: carried('icon:feather', { at: [0, -380], size: 120 }) }),
  },
});
