// A girl collects red packets and finds out whose generosity is made of paper. When only honest relatives are left, the best actress of the family offers to keep the money for her.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const gold = { chain: { look: 'necklace' } } as const;
const aunts = [
  person('woman', { wears: 'modern', color: 'red', hair: 'curly', slots: gold }),
  person('woman', { wears: 'modern', color: 'purple', hair: 'bun', slots: gold }),
  person('mother', { color: 'gold', hair: 'wavy', slots: gold }),
];

export default lookAlikes({
  id: 29831,
  name: '过年谁在装富',
  title: '找出八个装富的亲戚',
  levelType: '真假',
  view: { at: [0, 0], width: 660 },
  pick: '装富',
  voice: 'woman',
  known: '你是怎么发现我的',
  denied: '我真的没有装波呀',
  bubbles: {
    talk1: { at: [0, 80], tail: 'right', voice: 'girl' },
    talk2: { at: [170, 152], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '姑姑姨姨都说自己发财了'],
    start2: ['talk1', '红包那么厚，怎么那么轻'],
    wrong: ['talk1', '二姨是真的，她给的是饺子'],
    wrong_2: ['talk1', '冤枉姑姑了，她没收我的糖'],
    wrong_3: ['talk1', '她不装，她连口红都是我的'],
    lose: ['talk1', '厚的全是纸，我折了八只船'],
    trapped: ['talk1', '她们拿花去拍照了，不回来了'],
    win: ['talk1', '装的都走了，这些是真钱'],
    win2: ['talk2', '宝贝，妈妈先替你存着'],
    win3: ['talk1', '最会演的，一直在我家'],
  },
  fakes: aunts,
  reals: aunts,
  opener: {
    name: '抽屉',
    by: 'down',
    shut: 'nightstand',
    open: drawProp('nightstand', { open: 1 }),
    at: { stands: [-312, -205], size: 125 },
  },
  tests: [
    {
      what: ['icon:handbag', '包包'],
      fake: ['handsOnHips', 'smug', '大牌子，比别人还多一个字母'],
      real: ['give', 'happy', '买菜送的，能装一棵白菜'],
      caught: '字母多，说明用料足',
    },
    {
      what: ['icon:magnet', '磁铁'],
      fake: ['coverEyes', 'scared', '按住我的金牙，它要走'],
      real: ['no', 'neutral', '吸走我一颗扣子，给我缝上'],
      caught: '牙是铁的，胃口是真好',
    },
    {
      what: ['icon:mobile-phone', '群红包'],
      inside: true,
      fake: ['phone', 'smug', '我发了个大的，八毛八，分百人'],
      real: ['jump', 'joy', '两分，我是手气最佳'],
      caught: '还剩三毛，没人领',
    },
    {
      what: ['icon:poultry-leg', '鸡腿'],
      fake: ['push', 'bored', '我们家，只喝鸡汤上面那层'],
      real: ['give', 'happy', '给孩子，我啃脖子，脖子香'],
      caught: '没人看见，那我吃两只',
    },
    {
      what: ['icon:coat', '皮草'],
      fake: ['dance', 'smug', '这毛，一年才攒出一件'],
      real: ['shake', 'cold', '羽绒的，一路走一路下雪'],
      caught: '是我家猫，一年掉的',
    },
    {
      what: ['icon:teacup-without-handle', '热茶'],
      fake: ['drink', 'smug', '八千一两，这是第十二泡'],
      real: ['drink', 'happy', '白开水就行，饺子吃咸了'],
      caught: '晾干还能再泡一年',
    },
    {
      what: ['icon:watch', '手表'],
      says: ['talk1', '姑姑，几点了'],
      fake: ['think', 'smug', '名表不报时，报身份'],
      real: ['point', 'happy', '慢两小时，你自己加上'],
      caught: '指针是画的，画得挺贵',
    },
    {
      what: ['icon:red-envelope', '红包'],
      says: ['talk1', '能当面拆吗'],
      fake: ['scared', 'worried', '回去拆，出了村再拆'],
      real: ['nod', 'happy', '拆吧，一百，边上有点饼干渣'],
      caught: '五十张报纸，也是知识',
    },
  ],
  trap: ['icon:bouquet', '花束', '你已游戏失败，花束不能拖给女孩'],
  game: {
    place: picture(backdrop('livingRoom', 'festive')),
    mainSk: figure(
      person('girl', {
        color: 'red',
        hair: 'buns',
        acts: { at_win: 'happy', at_win3: { motion: 'crossArms', mood: 'bored' } },
      }),
      { at: [0, -250], scale: 0.86 },
    ),
    after_win2: figure(person('mother', { acts: { animation: { motion: 'give', mood: 'love' } } }), {
      at: [190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
