// Sixteen girls stand in a field at midnight, and half of them are ghosts. Somebody saves every girl. They were playing hide-and-seek, and had nearly won.

import { person } from '../../../art/index.ts';
import { artOf, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const girls = [
  person('woman', { wears: 'sundress', color: 'white', hair: 'long', hairColor: 'black' }),
  person('woman', { wears: 'sundress', color: 'white', hair: 'fringe', hairColor: 'black' }),
];

export default lookAlikes({
  id: 30678,
  name: '她是人还是诡',
  title: '分辨人和诡，救下所有女孩',
  loses: { at: 1, back: 'step' },
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '拉她走',
  voice: 'girl',
  known: '谢谢你',
  denied: '留下来陪我玩呀',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [170, 152], tail: 'right', voice: 'girl' },
    talk3: { at: [-170, 152], voice: 'ghost' },
  },
  lines: {
    start: ['talk1', '大半夜，田里站着十六个姑娘'],
    start2: ['talk1', '八个是人，我得把她们拉走'],
    wrong: ['talk1', '手怎么是凉的，对不起打扰了'],
    wrong_2: ['talk1', '拉了半天，就拉出来一只袖子'],
    wrong_3: ['talk1', '她说走吧，去她家，我先不去了'],
    lose: ['talk1', '手牵手，一排都是凉的'],
    win: ['talk1', '八个都救出来了，别怕'],
    win2: ['talk2', '谁让你救了，我们在捉迷藏'],
    win3: ['talk3', '找到你们了，下一个他来找'],
  },
  fakes: girls,
  reals: girls,
  tests: [
    {
      what: ['lighter', '打火机'],
      fake: ['talk', 'happy', '往这点，看我牙上有菜没'],
      real: ['no', 'shy', '吹了吧，我怕暖和'],
      caught: '轻点拉，我鞋还在泥里',
    },
    {
      what: ['icon:black-cat', '猫'],
      fake: ['hug', 'love', '咪咪，来，我这有火腿肠'],
      real: ['haunt', 'worried', '它又冲我拱背，我俩有过节'],
      caught: '等下，猫也拉上',
    },
    {
      what: ['rice', '米饭'],
      fake: ['eat', 'hungry', '有筷子吗，没有我用手'],
      real: ['think', 'happy', '撒地上吧，我爱一粒一粒数'],
      caught: '碗我也拿走了',
    },
    {
      what: ['icon:diya-lamp', '油灯'],
      fake: ['dance', 'joy', '影子好长，我有两米了'],
      real: ['still', 'shy', '别照我，我透光'],
      caught: '两米那个也是我，别落下',
    },
    {
      what: [artOf('television'), '旧电视'],
      fake: ['point', 'angry', '调三台，今晚大结局'],
      real: ['crawl', 'happy', '让一让，我平时从这出来'],
      caught: '看完广告再拉，行不行',
    },
    {
      what: ['sword', '桃木剑'],
      fake: ['think', 'neutral', '这个切西瓜快不快'],
      real: ['scared', 'scared', '拿远点，它认得我'],
      caught: '没西瓜你早说呀',
    },
    {
      what: ['icon:footprints', '泥脚印'],
      by: 'tap',
      at: { at: [0, -340], size: 100 },
      fake: ['coverEyes', 'shy', '我踩的，三十七码'],
      real: ['float', 'smug', '我不留脚印，显得轻浮'],
      caught: '另一只脚印，是我摔的',
    },
    {
      what: [artOf('icon:raised-hand'), '救人的手'],
      fake: ['give', 'shy', '你手心全是汗，咦'],
      real: ['give', 'happy', '握着吧，给你降降温'],
      caught: '汗擦我裙子上了，洗干净还我',
    },
  ],
  game: {
    place: picture(backdrop('meadow', 'night')),
    cao: picture('grass', { stands: [-270, -240], size: 190 }),
    cao2: picture('grass', { stands: [270, -240], size: 190 }),
    mainSk: figure(
      person('man', {
        wears: 'overalls',
        color: 'orange',
        slots: { deng: { icon: 'flashlight', at: 'handRight', size: 80 } },
        acts: {
          at_win: { motion: 'thumbsUp', mood: 'smug' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'scared', mood: 'scared' },
        },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win: figure(
      person('woman', {
        wears: 'sundress',
        color: 'white',
        hair: 'fringe',
        hairColor: 'black',
        acts: { at_win2: { motion: 'argue', mood: 'angry' }, at_win3: { motion: 'still', mood: 'sad' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('ghost', { acts: { animation: { motion: 'point', mood: 'joy' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
