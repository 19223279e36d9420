// She has eight questions of the kind that no man survives. Who does is asked the ninth.

import { byItself, drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  shadowless,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/** She is never tired of asking. */
const girlfriend = person('woman', {
  color: 'pink',
  slots: STRUCK,
  acts: {
    ...DUEL,
    animation3: { motion: 'handsOnHips', mood: 'smug' },
    while_wrong: { motion: 'stomp', mood: 'angry' },
  },
});

/**
 * The second miss loses, so hearts(2) has to agree with loses.at; one miss, as in the fourth step
 * of the winning play, is forgiven. Steps lean on earlier ones and can't be shuffled freely: the
 * fifth recalls the new hairstyle of the first and its price, the sixth the grilled fish of the
 * fourth. The dresses hang in before_8 inside after_7, so that they are there for the seventh
 * question and gone by the eighth. The face under '4' is angry because she says just then that she
 * isn't.
 */
export default conversation({
  id: 29264,
  name: '灵魂八问',
  title: '答对女友的灵魂八问',
  loses: { at: 2 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    boy_talk: { ...leftTalk(), who: 'nan' },
    girl_talk: { ...rightTalk(), mood: 'angry', who: 'nv' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    lose: ['girl_talk', '回去想想，明天补考'],
    win: ['boy_talk', '八题都答完了，走，吃烤鱼去'],
    win2: ['girl_talk', '随便'],
  },
  faces: { '4': 'angry' },
  steps: [
    {
      asks: '我换发型了，你看出来没',
      replies: [
        ['门没认出你', '看出来了，咱家门都没认出你', '怪不得，它刚才夹了我一下'],
        ['剪短了', '剪短了吧', '我烫的'],
        ['没看出来', '没，没看出来', '八百块，白花了'],
      ],
    },
    {
      asks: '我跟手机，你选一个',
      replies: [
        ['屏保是你', '选手机，屏保是你', '那张显胖，给我换一张'],
        ['等我回消息', '选你，等我回个消息', '回，你接着回'],
        ['都要', '都要行不行', '那你跟手机过日子去'],
      ],
    },
    {
      asks: '你前女友好看还是我好看',
      replies: [
        ['没开灯', '认识你以前，我家没开灯', '难怪，你这身衣服是摸黑配的'],
        ['你好看点', '你好看一点', '就好看一点呀'],
        ['忘了', '她长啥样我忘了', '忘了？是美得说不出来吧'],
      ],
    },
    {
      asks: '我没生气，你走吧，烤鱼我自己吃',
      replies: [
        ['腿不听话', '想走，腿听你的，不听我的', '那让它站着'],
        ['那我走了', '那我走了', '你敢走一步试试'],
        ['没气就好', '没生气就好', '我说没气，你就信了'],
      ],
    },
    {
      asks: '今天是什么日子',
      replies: [
        ['换发型的日子', '你换新发型的第一天', '八百块，总算没白花'],
        ['星期三', '星期三', '你就记得星期三'],
        ['你生日', '你生日', '上个月过的，你说你忙'],
      ],
    },
    {
      asks: '晚上吃什么，我随便',
      replies: [
        ['烤鱼', '烤鱼，你赶我走的时候说的', '你还听见了呀'],
        ['火锅', '火锅吧', '我脸上刚长痘'],
        ['那就随便', '那就随便', '随便是哪家店，你带路'],
      ],
    },
    {
      asks: '这两条裙子哪条好看',
      replies: [
        ['裙子赚了', '哪条都是裙子占你便宜', '那两条都买'],
        ['左边', '左边这条', '右边哪里难看了'],
        ['都一样', '都一样', '一条八百一条八十，一样'],
      ],
    },
    {
      asks: '我要是变成虫子，你还爱我吗',
      replies: [
        ['我当树叶', '那我变片树叶，你慢慢啃', '那你长嫩点，我挑食'],
        ['爱', '爱呀', '那你先去抱抱蟑螂'],
        ['不爱', '虫子就算了', '现在就不爱了是吧'],
      ],
    },
  ],
  game: {
    gongyuan: picture(backdrop('park')),
    after_7: group(
      {
        before_8: group({
          rack: picture(drawProp('clothesRack', { full: false }), { stands: [0, -420], size: 330 }),
          left: picture(shadowless(byItself({ wear: 'dress', color: 'red' })), { at: [-62, -176], size: 130 }),
          right: picture(shadowless(byItself({ wear: 'dress', color: 'blue' })), { at: [50, -176], size: 130 }),
        }),
      },
      { hidden: true },
    ),
    nan: figure(
      person('man', {
        slots: STRUCK,
        acts: {
          ...DUEL,
          animation3: { motion: 'still', mood: 'cry' },
          at_win2: { motion: 'still', mood: 'shocked' },
        },
      }),
      ON_LEFT,
    ),
    nv: figure(girlfriend, ON_RIGHT),
    hearts: hearts(2),
  },
});
