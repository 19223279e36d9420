// Praise makes father so light that he rises from the ground. His children need him up there: the ball is on the roof. Mother gets him down with one question.

import { person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { PAIR, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 30664,
  name: '爸爸要上天了',
  title: '把爸爸夸到天上去',
  loses: { at: 3, inTheEnd: true, back: 'first' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { at: [-205, 20], voice: 'girl', who: 'nv' },
    ba_talk: { at: [60, -70], tail: 'right', voice: 'man', who: 'ba' },
    ma_talk: { at: [-60, 120], voice: 'woman', who: 'last' },
  },
  asks: 'ba_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '球在屋顶上，爸爸一夸就飘，快夸他'],
    '10002': ['ba_talk', '我怎么这么沉，我去躺会儿'],
    '10003': ['ba_talk', '球拿到了，我还能再飘一会儿'],
    '10003_2': ['ma_talk', '碗洗了没有'],
    '10003_3': ['ba_talk', '啊，我下来了'],
  },
  steps: [
    {
      asks: '爸爸今天修好了水龙头',
      replies: [
        ['龙都没你行', '爸爸，龙见了你都要排队求修', '哎呀，哪里哪里，脚怎么离地了'],
        ['还在滴', '还在滴水呢', '滴，滴就滴'],
        ['妈妈也会', '妈妈也会修', '哦，那下次她来'],
      ],
    },
    {
      asks: '爸爸年轻时，跑步第一',
      replies: [
        ['风追不上你', '怪不得，风到现在还在你后面喘', '哈哈，风，风托着我呢'],
        ['几个人跑', '几个人跑的', '就，就两个人'],
        ['现在呢', '那现在呢', '现在，走路第一'],
      ],
    },
    {
      asks: '爸爸做的蛋炒饭，怎么样',
      replies: [
        ['鸡都自豪', '楼下的鸡听说是你炒，都抬起头走路', '这鸡，有眼光，我飘起来了'],
        ['有蛋壳', '里面有蛋壳', '补钙的，咳'],
        ['饿了', '我饿了', '锅里还有'],
      ],
    },
    {
      asks: '还差一点，就够着球了',
      replies: [
        ['加油', '爸爸加油', '加了，没油了'],
        ['跳一下', '跳一下试试', '脚下没东西，怎么跳'],
        ['算了', '算了，下来吧', '我也想下来'],
      ],
      deed: ['ba_talk', '谁在推我，哈，够着了'],
      saves: true,
      tips: '拖动爸爸到屋顶的球',
    },
  ],
  game: {
    village: picture(backdrop('meadow')),
    fang: picture('farmhouse', { stands: [-60, -200], size: 430 }),
    qiu: picture('icon:soccer-ball', { at: [-60, 195], size: 90 }),
    wuding: area([330, 200], { at: [-60, 170] }),
    nv: figure(person('girl', { wears: 'playsuit', acts: VISITOR }), { at: [-205, -465], scale: 1.15 }),
    last: figure(person('mother', { mood: 'bored', acts: { animation1: { motion: 'handsOnHips', mood: 'bored' } } }), {
      at: [-40, -465],
      scale: 1,
      hidden: true,
    }),
    imgNode: group({
      ba: figure(
        person('father', { acts: { ...VISITOR, piao: { motion: 'float', mood: 'joy' } } }),
        { at: [185, -465], scale: 0.95 },
        { move: area([0, 0]) },
      ),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
