// She hints at a wedding, and he understands none of it. Behind the curtain his whole family has held up a banner for an hour.

import { drawProp, person } from '../../../art/index.ts';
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
  id: 26670,
  name: '他怎么还不求婚',
  title: '暗示他快点求婚',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman', 120), who: 'nv' },
    nan_talk: { ...rightTalk('man', 120), who: 'nan' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '五年了，我得点醒这块木头'],
    '10002': ['nan_talk', '你想要什么就直说嘛，来，喝水'],
    '10003': ['nan_talk', '我等你说完，他们举了一个小时'],
    '10003_2': ['nv_talk', '妈，您也在里面呀'],
  },
  steps: [
    {
      asks: '你老看自己的手干嘛',
      replies: [
        ['缺个圈', '这根手指，总觉得缺个圈', '缺圈，我给你套个橡皮筋'],
        ['指甲长了', '指甲长了，该剪了', '我给你拿指甲刀'],
        ['没看', '没看什么', '那看电视吧'],
      ],
    },
    {
      asks: '小王结婚，咱们随多少',
      replies: [
        ['何时收回来', '随了八回了，咱们什么时候收回来', '收回来，找小王要，不好吧'],
        ['随两百', '随两百吧', '行，吃回来'],
        ['我不想去', '我不想去了', '那省两百'],
      ],
    },
    {
      asks: '今天我妈又问起你了',
      replies: [
        ['我叫她什么', '下次见面，我该叫阿姨还是叫妈', '叫，叫什么她都答应'],
        ['阿姨好吗', '阿姨身体好吗', '好着呢，能扛煤气罐'],
        ['问我什么', '她问我什么呀', '问你爱不爱吃鱼'],
      ],
    },
    {
      asks: '这两个枕头，换一个新的吧',
      replies: [
        ['要红的成对', '要大红的，成对的，绣鸳鸯的', '红的，显脏吧，咳'],
        ['换个荞麦的', '换个荞麦的', '对颈椎好'],
        ['不用换', '还能用，不用换', '你真会过日子'],
      ],
    },
    {
      asks: '屋里有点闷，你有话就说吧',
      replies: [
        ['没话', '我没话说了', '那我再等等'],
        ['你猜', '你猜我想说什么', '饿了'],
        ['分手', '那就分手吧', '别，再给一分钟'],
      ],
      deed: ['nan_talk', '总算拉开了，嫁给我吧'],
      tips: '右滑窗帘',
    },
  ],
  game: {
    room: picture(backdrop('room', 'festive')),
    jiaren: group(
      {
        banner: picture('banner', { at: [-185, 305], size: 290 }),
        ba: figure(person('oldMan', { mood: 'joy' }), { at: [-265, 120], scale: 0.36 }),
        ma: figure(person('oldWoman', { mood: 'joy' }), { at: [-185, 120], scale: 0.36 }),
        niang: figure(person('mother', { mood: 'joy' }), { at: [-105, 120], scale: 0.34 }),
      },
      { hidden: true },
    ),
    nv: figure(person('woman', { wears: 'blouseAndSkirt', hair: 'ponytail', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nan: figure(
      person('man', {
        wears: 'cardigan',
        color: 'brown',
        hair: 'short',
        slots: { ...STRUCK, glasses: { look: 'glasses' } },
        acts: DUEL,
      }),
      ON_RIGHT,
    ),
    imgNode: group({
      lianzi_box: touched(drawProp('curtains', { color: 'wine' }), { at: [-185, 240], size: [330, 250] }),
    }),
    hearts: hearts(1, [0, 395]),
  },
});
