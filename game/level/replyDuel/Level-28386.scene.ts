// He is not afraid, he says, on top of the highest slide in town. She isn't either. In the end both climb down again, and meet their children on the ladder.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 28386,
  name: '嘴硬到底',
  title: '怕归怕，嘴不能软',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { ...leftTalk('man'), who: 'nan' },
    nv_talk: { ...rightTalk('woman'), who: 'nv' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '这滑梯十层楼高，你不会怕吧'],
    '10002': ['nv_talk', '怕就怕嘛，来，牵着阿姨的手'],
    '10003': ['nv_talk', '你松手，你先滑'],
    '10003_2': ['nan_talk', '我也不敢，咱俩从楼梯下去吧'],
  },
  steps: [
    {
      asks: '你腿怎么在抖',
      replies: [
        ['在热身', '我在热身，等会要破纪录', '热身，抖得还挺有节奏'],
        ['有点怕', '我有点怕', '哈哈，录下来了'],
        ['没抖', '没抖呀', '那楼怎么在抖'],
      ],
    },
    {
      asks: '那你怎么闭着眼',
      replies: [
        ['闭眼也会滑', '我闭着眼都会滑', '那你倒是滑呀'],
        ['不敢看', '我不敢看', '下面的人好小呀，你看嘛'],
        ['进沙子了', '眼里进沙子了', '十楼哪来的沙子'],
      ],
    },
    {
      asks: '额头上都是汗',
      replies: [
        ['太阳热情', '太阳离我近，太热情了', '今天是阴天'],
        ['冷汗', '这是冷汗', '哎哟，嘴终于软了'],
        ['下雨了', '下雨了吧', '就下你一个人'],
      ],
    },
    {
      asks: '你抓栏杆抓那么紧干嘛',
      replies: [
        ['怕它掉下去', '栏杆松了，我怕它掉下去', '那你保护好它'],
        ['怕掉下去', '我怕我掉下去', '承认了吧'],
        ['没抓', '我没抓', '那你举手'],
      ],
    },
    {
      asks: '行，那我推你一把',
      replies: [
        ['别推', '别，别推', '叫得比广播还响'],
        ['你先滑', '你先滑，女士优先', '你先，尊老爱幼'],
        ['我恐高', '我恐高', '早说嘛'],
      ],
      deed: ['nv_talk', '啊，你拉我干嘛，我也怕'],
      tips: '左滑女人的手',
    },
  ],
  game: {
    roof: picture(backdrop('rooftop')),
    slide: picture('icon:playground-slide', { stands: [0, -330], size: 330 }),
    nan: figure(
      person('man', {
        wears: 'shorts',
        color: 'teal',
        hair: 'curly',
        slots: { ...STRUCK, sweat: { look: 'sweat' } },
        acts: { ...DUEL, animation: { motion: 'shake', mood: 'smug' } },
      }),
      ON_LEFT,
    ),
    nv: figure(person('woman', { wears: 'playsuit', hair: 'ponytail', slots: STRUCK, acts: DUEL }), ON_RIGHT),
    imgNode: group({
      shou_box: touched('icon:backhand-index-pointing-left', { at: [95, -235], size: 96, hidden: true }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
