// Boys play football under grandmother's window, and she threatens to call somebody. She does: their mothers. They come and stand in goal.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30170,
  name: '再吵我叫人了',
  title: '说服门口的孩子别踢球',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nai_talk: { ...leftTalk('oldWoman', 100), who: 'nai' },
    wa_talk: { ...rightTalk('boy', 60), who: 'wa' },
    ma_talk: { at: [0, 200], voice: 'woman', who: 'last' },
  },
  asks: 'wa_talk',
  replies: 'nai_talk',
  lines: {
    '10001': ['nai_talk', '我就想睡个午觉，他们踢了三小时'],
    '10002': ['wa_talk', '奶奶来当门柱吧，左边那根'],
    '10003': ['ma_talk', '谁在吵，哪个队，几比几了'],
    '10003_2': ['nai_talk', '完了，又多了八个'],
  },
  steps: [
    {
      asks: '奶奶，这块地又不是你家的',
      replies: [
        ['球是我的', '地不是，可上回掉我家的球，还没还呢', '奶奶，您说，我们小点声'],
        ['就是我的', '就是我家的', '房本拿来看看'],
        ['我报警', '我报警了', '警察叔叔踢右边锋'],
      ],
    },
    {
      asks: '我们马上要赢了',
      replies: [
        ['赢的写作业', '输的队不用写作业，赢的替他写', '那，那让他们先赢'],
        ['赢了也别吵', '赢了也小点声', '进球不喊，那叫进球吗'],
        ['几比几', '几比几了', '六十八比七十二'],
      ],
    },
    {
      asks: '那你给我们找个地方踢',
      replies: [
        ['老王家门口', '去老王家门口，他打呼比你们响', '好主意，他还听不见'],
        ['马路上', '去马路上踢', '我妈说马路上不能去'],
        ['回家踢', '回家踢去', '我家花瓶说不行'],
      ],
    },
    {
      asks: '反正你也追不上，哈哈',
      replies: [
        ['我来追你', '站住，我来追你', '一步，两步，奶奶加油'],
        ['我扔拖鞋', '我扔拖鞋了', '进了，拖鞋进了'],
        ['我哭给你看', '我哭给你们看', '奶奶别哭，给你当裁判'],
      ],
      deed: ['wa_talk', '别，别给我妈打电话'],
      saves: true,
      tips: '上滑打开布包，拖动手机给奶奶',
    },
  ],
  game: {
    street: picture(backdrop('village')),
    men: picture('icon:goal-net', { stands: [240, -250], size: 230 }),
    naiquyu: area([210, 400], { at: [-195, -230] }),
    nai: figure(
      person('oldWoman', {
        wears: 'pyjamas',
        color: 'purple',
        slots: {
          ...STRUCK,
          curl: { look: 'curlersHat' },
          phone: { icon: 'mobile-phone', at: 'handRight', size: 84, hidden: true },
        },
        acts: DUEL,
      }),
      { at: [-195, -465], scale: 1.05 },
    ),
    wa: figure(
      person('boy', {
        mood: 'smug',
        slots: { ...STRUCK, ball: { icon: 'soccer-ball', at: 'handRight', size: 100 } },
        acts: DUEL,
      }),
      { at: [195, -465], scale: [-1.2, 1.2] },
    ),
    last: figure(
      person('mother', { wears: 'shorts', hair: 'ponytail', acts: { animation1: { motion: 'jump', mood: 'joy' } } }),
      BETWEEN,
    ),
    imgNode: group({
      shouji_box: carried('phone', { at: [10, -330], size: 70, hidden: true }),
      bao_box: touched('wovenBag', { at: [0, -440], size: 130 }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
