// A husband comes home at three in the morning with a fishing rod and no fish, and what can be seen can't be denied. The
// noodles are still warm. The dog has the sofa, the last word, and the other egg.

import { oval } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import {
  AT_PEACE,
  backdrop,
  collage,
  conversation,
  DUEL,
  figure,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, quarrelBars, rightTalk } from './replyDuel.scene.ts';

/** A good answer softens her until the next question. */
const softened = Object.fromEntries(
  Array.from({ length: 7 }, (_, i) => [`at_${i + 1}01_1`, { motion: 'idle', mood: 'happy' } as const]),
);

const egg = drawing(() => oval(17, 12, 17, 12, '#ffffff') + oval(17, 11, 8, 7, '#ffb02e'));
const bowl = collage(['noodles', 0, 0, 130], [egg, -19, 25, 36]);

export default conversation({
  id: 24598,
  name: '老婆七连问',
  title: '把老婆怼笑',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    boy_talk: { ...leftTalk(), who: 'boy' },
    girl_talk: { ...rightTalk(), mood: 'angry', who: 'girl' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    lose: ['girl_talk', '今晚睡阳台，月亮陪着你'],
    win: ['girl_talk', '吵不过你，面里卧了俩蛋'],
    win2: ['boy_talk', '都是我的呀'],
    win3: ['girl_talk', '一个是我的，一个是狗的'],
  },
  steps: [
    {
      asks: '三点才回来，又加班了',
      replies: [
        ['鱼不放我', '鱼不放我走，非要再聊会', '聊到三点，鱼呢'],
        ['刚下班', '刚下班，累坏了', '加班背鱼竿，老板属猫呀'],
        ['买花去了', '给你买花去了', '花呢，让鱼吃了呀'],
      ],
    },
    {
      asks: '上个月结婚纪念日，礼物影子都没有',
      replies: [
        ['送我自己', '把我送你，不退不换', '包装都旧了，凑合吧'],
        ['你戴着呢', '项链呀，你脖子上戴着呢', '我脖子上，就戴了个头'],
        ['在路上', '在路上了，明天就到', '走了一个月，骑蜗牛来的'],
      ],
    },
    {
      asks: '碗泡了三天，枕头硌了我三天',
      replies: [
        ['洗成镜子', '这就洗，洗亮了给你当镜子', '行，能照出个懒人'],
        ['停水了', '停水了，没法洗', '停水，那你拿啥泡的碗'],
        ['明天洗', '明天，明天一定洗', '明天它们自己会走了'],
      ],
    },
    {
      asks: '你妈嫌我做饭咸',
      replies: [
        ['她嘴淡', '她等我的鱼，等得嘴都淡了', '咱家就你这一条咸鱼'],
        ['是有点咸', '是有点咸', '那以后你做，我来嫌'],
        ['她乱说的', '她就爱乱说', '录音了，发给咱妈'],
      ],
    },
    {
      asks: '工资卡呢，交出来',
      replies: [
        ['枕头底下', '住你枕头底下，三天了', '我说咋硌得慌'],
        ['鱼竿里', '卷在鱼竿里，天天带着', '鱼竿我昨天刚掰开看过'],
        ['冰箱里', '在冰箱里，冻着呢', '冰箱里就剩半根葱'],
      ],
    },
    {
      asks: '刚洗的睡衣都紧了，我是不是胖了',
      replies: [
        ['睡衣缩了', '是睡衣缩了，我拿开水洗的', '怪不得，袖子也短了'],
        ['沙发瘦了', '没有，是咱家沙发瘦了', '我又没穿沙发'],
        ['幸福肥', '那叫幸福肥', '幸福没看见，肥听见了'],
      ],
    },
    {
      asks: '狗睡沙发你睡地，咱家谁说了算',
      replies: [
        ['狗', '狗呀，我就是个看门的', '它说了，给你下碗面'],
        ['你说了算', '你说了算，我负责点头', '我说十点回家，你点头了吗'],
        ['我', '当然是我', '再说一遍，我录下来'],
      ],
    },
  ],
  game: {
    jia: picture(backdrop('livingRoom', 'night')),
    gou: figure(animal('dog', { mood: 'smug' }), { at: [-5, -175], scale: 0.5 }),
    boy: figure(
      person('man', {
        slots: { ...STRUCK, gan: { icon: 'draw:fishingRod', at: 'handLeft', size: 260, turn: 50 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    girl: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        mood: 'angry',
        slots: {
          ...STRUCK,
          juan: { look: 'curlersHat' },
          after_win: { icon: bowl, at: 'handRight', size: 130, hidden: true },
        },
        acts: {
          ...DUEL,
          animation3: { ...AT_PEACE, pose: 'hold' },
          animation1: { motion: 'argue', mood: 'angry' },
          ...softened,
          at_win: { motion: 'idle', pose: 'hold', mood: 'joy' },
          at_win3: { motion: 'idle', pose: 'hold', mood: 'joy' },
        },
      }),
      ON_RIGHT,
    ),
    bars: quarrelBars('老公', '老婆'),
  },
});
