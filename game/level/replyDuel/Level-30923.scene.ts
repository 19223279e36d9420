// Her soul has flown into a shop window and clings to a handbag. She talks it off, argument by argument. It comes home with her, and so does the bag.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, rightTalk, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 30923,
  name: '魂飞走了快追',
  title: '把挂在包上的魂劝下来',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: { at: [0, 20], width: 750 },
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    hun_talk: { ...rightTalk('ghost', 175), who: 'hun' },
    home_talk: { at: [20, 155], voice: 'ghost', who: 'hun' },
  },
  asks: 'hun_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '我就看了那个包一眼，魂就飞过去了'],
    '10002': ['hun_talk', '你回去吧，我就住这个包里了'],
    '10003': ['nv_talk', '魂回来了，咦，我手上是什么'],
    '10003_2': ['home_talk', '我趁你不注意，刷了你的卡'],
  },
  steps: [
    {
      asks: '它在发光，它喊我名字',
      replies: [
        ['那是灯', '那是店里的灯，它对谁都发光', '它，它对别人也这样'],
        ['真好看', '是真好看呀', '那你也上来，挤挤'],
        ['我没听见', '我怎么没听见', '它只喊了我'],
      ],
    },
    {
      asks: '我就摸一下，摸完就走',
      replies: [
        ['看看价签', '你先看看价签，数数几个零', '一，二，三，四，我有点晕'],
        ['摸吧', '那你摸吧', '好软，我不走了'],
        ['别摸', '不许摸', '小气，我偏摸'],
      ],
    },
    {
      asks: '打折，上面写着打折',
      replies: [
        ['九九折', '你看清楚，是九九折', '九九，便宜了一杯奶茶'],
        ['几折', '几折呀', '不知道，有个折字就够了'],
        ['买两个', '打折呀，那买两个', '我就知道你也是魂'],
      ],
    },
    {
      asks: '我不管，没它我睡不着',
      replies: [
        ['家里有八个', '家里还有八个包', '它们都没有它懂我'],
        ['数羊', '那你数羊', '一个包，两个包'],
        ['我走了', '那我走了', '走吧，把卡留下'],
      ],
      deed: ['home_talk', '哎，别拽，头发，头发'],
      tips: '拖动魂到女人身上',
    },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    chu: picture('windowFrame', { at: [190, -70], size: [330, 430] }),
    bao: picture('icon:handbag', {
      at: [190, -150],
      size: 170,
      has: [component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.6 })],
    }),
    nvren: area([230, 430], { at: [-185, -220] }),
    nv: figure(
      person('woman', {
        wears: 'trenchCoat',
        color: 'sky',
        hair: 'long',
        slots: { ...STRUCK, bag: { icon: 'handbag', at: 'handRight', size: 150, hidden: true } },
        acts: { ...DUEL, animation: { motion: 'lookAround', mood: 'worried' } },
      }),
      ON_LEFT,
    ),
    hun: figure(person('ghost', { hair: 'long', hairColor: 'chestnut', mood: 'love', acts: VISITOR }), {
      at: [190, -90],
      scale: 0.55,
      has: [component('NodeAnimation', { size: 10, seconds: 2 })],
    }),
    imgNode: group({
      hun_box: carried(undefined, { at: [190, 30], size: [180, 240], inHand: 'icon:ghost', hidden: true }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
