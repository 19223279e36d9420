// A husband comes home at three in the morning, and has an answer to everything. The noodles are still warm.

import { person } from '../../../art/index.ts';
import { AT_PEACE, backdrop, conversation, DUEL, figure, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, quarrelBars, rightTalk } from './replyDuel.scene.ts';

/** A good answer softens her until the next question. */
const softened = Object.fromEntries(
  Array.from({ length: 7 }, (_, i) => [`at_${i + 1}01_1`, { motion: 'idle', mood: 'happy' } as const]),
);

export default conversation({
  id: 24598,
  name: '老婆七连问',
  title: '把老婆怼笑',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    boy_talk: { ...leftTalk('man'), who: 'boy' },
    girl_talk: { ...rightTalk('woman'), mood: 'angry', who: 'girl' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10002': ['girl_talk', '今晚睡阳台，月亮陪着你'],
    '10003': ['girl_talk', '吵不过你，面里卧了俩蛋'],
    '10003_2': ['boy_talk', '都是我的呀'],
    '10003_3': ['girl_talk', '一个是我的，一个是狗的'],
  },
  steps: [
    {
      asks: '三点了才回来，你咋不住外面',
      replies: [
        ['外面没你', '想住，可外面没有你', '少来，把鞋脱了进屋'],
        ['加班呀', '加班，刚下班', '加班衣服上有火锅味'],
        ['堵车呀', '路上堵车', '凌晨三点堵车，堵你良心呀'],
      ],
    },
    {
      asks: '结婚纪念日，你给我买的啥',
      replies: [
        ['买了我', '买了我自己，送货上门', '包装都旧了，凑合吧'],
        ['忘了', '哎呀，忘了', '那我也忘了你睡哪了'],
        ['明年补', '明年一块补', '明年是谁还不一定呢'],
      ],
    },
    {
      asks: '碗泡了三天，枕头硌了我三天',
      replies: [
        ['留个纪念', '那是咱俩一起吃过饭的证据', '行，证据今晚销毁'],
        ['明天洗', '明天，明天一定洗', '明天它们自己会走了'],
        ['你咋不洗', '那你咋不洗', '好，那你咋不做饭'],
      ],
    },
    {
      asks: '你妈嫌我做饭咸',
      replies: [
        ['嫌你太甜', '我妈嫌的是你人太甜', '她，她真这么说'],
        ['是有点咸', '是有一点点咸', '嫌咸喝水，水费你交'],
        ['她乱说的', '她就爱乱说', '录音了，发给咱妈'],
      ],
    },
    {
      asks: '工资卡呢',
      replies: [
        ['枕头底下', '早搬家了，住你枕头底下', '我说咋硌得慌'],
        ['鞋柜里', '在鞋柜里，包了三层', '鞋柜不硌人，我刚擦过'],
        ['冰箱里', '在冰箱里，冻着呢', '冰箱里就剩半根葱'],
      ],
    },
    {
      asks: '我最近是不是胖了',
      replies: [
        ['沙发瘦了', '没有，是咱家沙发瘦了', '我就说那沙发不对劲'],
        ['一点点', '就一点点', '一点点是几斤，拿秤来'],
        ['幸福肥', '那叫幸福肥', '幸福没看见，肥听见了'],
      ],
    },
    {
      asks: '那你说，咱家谁说了算',
      replies: [
        ['你说了算', '你说了算，我负责点头', '哼，面在锅里'],
        ['我', '当然是我', '再说一遍，我录下来'],
        ['咱妈', '听咱妈的', '那你跟咱妈过去'],
      ],
    },
  ],
  game: {
    jia: picture(backdrop('livingRoom', 'night')),
    boy: figure(person('man', { slots: STRUCK, acts: DUEL }), ON_LEFT),
    girl: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        mood: 'angry',
        slots: {
          ...STRUCK,
          juan: { look: 'curlersHat' },
          after_10003: { icon: 'steaming-bowl', at: 'handRight', size: 120, hidden: true },
        },
        acts: {
          ...DUEL,
          animation3: AT_PEACE,
          animation1: { motion: 'argue', mood: 'angry' },
          ...softened,
          at_10003: { motion: 'give', mood: 'joy' },
          at_10003_3: { motion: 'give', mood: 'joy' },
        },
      }),
      ON_RIGHT,
    ),
    bars: quarrelBars('老公', '老婆'),
  },
});
