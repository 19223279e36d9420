// Two friends in a tent tell each other ghost stories, and a hand comes nearer with each. It only wants a light: its marshmallow is cold.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30540,
  name: '那只手伸过来了',
  title: '别让她吓得不敢睡',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: { at: [0, -10], width: 750 },
  messageAt: [0, 320],
  bubbles: {
    nan_talk: { ...leftTalk('man', 120), who: 'nan' },
    nv_talk: { ...rightTalk('woman', 120), who: 'nv' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '帐篷后面，好像有动静'],
    '10002': ['nv_talk', '我不睡了，我睁眼到天亮，你也是'],
    '10003': ['', '那只手：谢谢，棉花糖总算烤上了'],
    '10003_2': ['nv_talk', '给我也来一串'],
  },
  steps: [
    {
      asks: '沙沙沙，是什么在走路',
      replies: [
        ['是树在挠痒', '是风在给树挠痒', '那它痒得挺厉害'],
        ['没穿鞋的', '听着像，没穿鞋的', '啊，你别说了'],
        ['我去看看', '我出去看看', '别走，我一个人更怕'],
      ],
    },
    {
      asks: '刚才有东西，摸了我的脚',
      replies: [
        ['是我的脚', '是我的脚，它想找双袜子', '冰死了，给你一只'],
        ['不是我', '不是我摸的', '那，那是谁'],
        ['数数脚', '你数数，睡袋里几只脚', '一，二，三，四，五'],
      ],
    },
    {
      asks: '有双绿眼睛在看我',
      replies: [
        ['是充电器', '是我充电器，快充满了', '哦，那它看着还挺亲切'],
        ['别看它', '别看它，看它它就过来', '它眨了，它眨了'],
        ['哪呢', '哪呢，我怎么看不见', '只有我看得见，完了'],
      ],
    },
    {
      asks: '帐篷上有只手的影子',
      replies: [
        ['在打招呼', '人家挥手，是打招呼呢', '那，那我也挥一下'],
        ['五个手指', '我数了，六个手指', '你还不如不数'],
        ['闭眼', '闭上眼就没了', '闭上眼，它更大了'],
      ],
    },
    {
      asks: '它，它伸过来了',
      replies: [
        ['打它', '打它', '它抓住我的枕头了'],
        ['给它钱', '给它点钱', '它把钱放下了，它不要钱'],
        ['装睡', '快装睡', '它拍我肩膀'],
      ],
      deed: ['nan_talk', '它比划的是，借个火'],
      saves: true,
      tips: '拖动打火机给那只手',
    },
  ],
  game: {
    forest: picture(backdrop('forest', 'night')),
    shou: picture('icon:hand-with-fingers-splayed', { at: [0, 92], size: 130 }),
    tent: picture('tent', { stands: [0, -330], size: 560 }),
    nan: figure(person('man', { wears: 'pyjamas', color: 'navy', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'yellow',
        hair: 'braid',
        mood: 'scared',
        slots: { ...STRUCK, blanket: { look: 'blanket' } },
        acts: DUEL,
      }),
      ON_RIGHT,
    ),
    imgNode: group({ huoji_box: carried('lighter', { at: [0, -380], size: 90 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
