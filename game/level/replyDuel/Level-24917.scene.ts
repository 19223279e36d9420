// A mother-in-law has eight reproaches, and her daughter-in-law an
// answer to each. They agree on one thing: he can cook for himself.

import { person } from '../../../art/index.ts';
import { AT_PEACE, backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, quarrelBars, rightTalk } from './replyDuel.scene.ts';

/** A good answer softens her until the next question. */
const softened = Object.fromEntries(
  Array.from({ length: 8 }, (_, i) => [`at_${i + 1}01_1`, { motion: 'idle', mood: 'happy' } as const]),
);

export default conversation({
  id: 24917,
  name: '婆婆八连问',
  title: '把婆婆哄服',
  loses: { at: 'score' },
  isQuiet: true,
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    boy_talk: { ...leftTalk(), who: 'boy' },
    girl_talk: { ...rightTalk(), mood: 'angry', who: 'girl' },
    last_talk: { at: [0, 195], tail: 'right', who: 'last' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    lose: ['girl_talk', '今晚你刷碗，刷三遍'],
    win: ['girl_talk', '算你会说，走，打麻将去'],
    win2: ['last_talk', '妈，老婆，饭呢'],
    win3: ['boy_talk', '没看我俩吵架呢，自己做'],
  },
  steps: [
    {
      asks: '都九点了才起床，我都游一圈了',
      replies: [
        ['给您做饭呢', '妈，我在梦里给您做早饭呢', '那，那做的啥'],
        ['我错了', '妈，我错了，明天早起', '那我今天的早饭呢'],
        ['您也刚起', '您不也刚起嘛', '我四点就下水了'],
      ],
    },
    {
      asks: '这菜咋这么淡，还没降压药有味',
      replies: [
        ['舍不得放', '您血压高，我舍不得放盐', '这话，我爱听'],
        ['我去加盐', '妈，我马上去加盐', '加盐，那我这药白吃了'],
        ['爱吃不吃', '爱吃不吃', '好，录下来给我儿子听'],
      ],
    },
    {
      asks: '又买这么多快递',
      replies: [
        ['是您的', '一半是您的，先到的都是您的', '那，那先拆我的'],
        ['不买了', '妈，我以后不买了', '那我的泳帽谁给买'],
        ['都打折', '都打折的', '再打折，把我儿子也打包了'],
      ],
    },
    {
      asks: '我儿子在你这都瘦了',
      replies: [
        ['随您年轻时', '他越来越像您年轻的时候', '我年轻那会是瘦'],
        ['减肥呢', '他减肥呢', '减肥，是你减他吧'],
        ['没瘦呀', '没瘦呀', '我称过，少了二两'],
      ],
    },
    {
      asks: '儿子袜子都归我找，啥时候抱孙子',
      replies: [
        ['先带您儿子', '您儿子还没带大呢', '也是，他袜子还得我找'],
        ['不着急', '我们不着急', '我着急'],
        ['明年吧', '明年吧', '去年你也说明年'],
      ],
    },
    {
      asks: '隔壁媳妇天天给婆婆洗脚',
      replies: [
        ['人家发红包', '隔壁婆婆天天给媳妇发红包', '咳，脚我自己会洗'],
        ['那我也洗', '那我也给您洗', '我天天泡水里，还用你洗'],
        ['她装的', '她装样子的', '那你也装一个我看看'],
      ],
    },
    {
      asks: '你这地擦的，能照见人吗',
      replies: [
        ['照见您了', '能，照出来您比我年轻', '哎，是年轻，我再照照'],
        ['我再擦擦', '妈，我再擦一遍', '擦到天黑，更照不见了'],
        ['您戴眼镜看', '您戴上眼镜看', '戴上，更脏了'],
      ],
    },
    {
      asks: '我跟你掉水里，他救谁',
      replies: [
        ['您救我', '妈，您会游泳，您救我', '行，我蛙泳蹬得可快了'],
        ['救您', '当然先救您', '那我儿子没媳妇了'],
        ['救我', '肯定先救我', '好，收拾行李'],
      ],
    },
  ],
  game: {
    jia: picture(backdrop('livingRoom')),
    last: figure(person('man', { color: 'sky', acts: { animation1: { motion: 'talk', mood: 'hungry' } } }), BETWEEN),
    boy: figure(person('woman', { color: 'orange', slots: STRUCK, acts: DUEL }), ON_LEFT),
    girl: figure(
      person('oldWoman', {
        mood: 'angry',
        slots: STRUCK,
        acts: {
          ...DUEL,
          animation3: AT_PEACE,
          animation1: { motion: 'argue', mood: 'angry' },
          ...softened,
          at_win: { motion: 'laugh', mood: 'joy' },
        },
      }),
      ON_RIGHT,
    ),
    after_3: group(
      {
        big: picture('carton', { stands: [0, 0], size: 92 }),
        small: picture('carton', { stands: [4, 66], size: 62 }),
      },
      { at: [322, -490], hidden: true },
    ),
    bars: quarrelBars('媳妇', '婆婆'),
  },
});
