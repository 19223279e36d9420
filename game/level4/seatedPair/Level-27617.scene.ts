// Ten rich men have put on old jumpers, so as not to be asked to pay for dinner. Found out, they fight over the bill, as one does. Somebody has paid it on his way to the toilet.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const men = [
  person('man', { color: 'grey' }),
  person('father', { color: 'brown' }),
  person('man', { color: 'green', hair: 'messy', hairColor: 'brown' }),
];
const rich = person('boss', { color: 'gold', slots: { sun: { look: 'sunglasses' } } });

export default lookAlikes({
  id: 27617,
  name: '别装穷了大佬',
  title: '找出十个装穷的大佬',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '你结账',
  voice: 'man',
  known: '我真不是有钱人，都是假的',
  denied: '冤枉呀，我真是穷人',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'woman' },
    talk2: { at: [-170, 152], voice: 'man' },
    talk3: { at: [170, 152], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '二十个老同学，没一个带钱'],
    start2: ['talk1', '外面停了十辆加长车，谁的'],
    wrong: ['talk1', '他骑车来的，车还是借的'],
    wrong_2: ['talk1', '冤枉他了，他在喝蘸料'],
    wrong_3: ['talk1', '他只点了白开水，还分了我半杯'],
    lose: ['talk1', '大佬全跑了，碗你来洗'],
    win: ['talk1', '十位大佬，这是账单'],
    win2: ['talk2', '都别动，我来结'],
    win3: ['talk3', '刚才上厕所，我顺手结了'],
  },
  fakes: men,
  reals: men,
  unmasked: [rich],
  tests: [
    {
      what: ['wallet', '钱包'],
      fake: ['no', 'worried', '空的，卡太多，钱塞不进去'],
      real: ['no', 'shy', '空的，拉链还坏了'],
      caught: '里面那张黑的，是饭卡',
    },
    {
      what: ['icon:coin', '一块硬币'],
      fake: ['think', 'neutral', '这个纽扣，是哪件衣服的'],
      real: ['happy', 'joy', '正好，我坐车差一块'],
      caught: '原来钱还有圆的',
    },
    {
      what: ['icon:mobile-phone', '手机'],
      says: ['talk1', '响了，接一下'],
      fake: ['phone', 'scared', '喂，飞机先停着，我在装穷'],
      real: ['phone', 'happy', '喂，妈，吃了，吃的好的'],
      caught: '是玩具飞机，真能飞的那种',
    },
    {
      what: ['icon:glass-of-milk', '牛奶'],
      fake: ['drink', 'disgusted', '这头牛，我好像认识'],
      real: ['drink', 'happy', '能续杯吗'],
      caught: '它在我家草原上叫翠花',
    },
    {
      what: ['icon:ticket', '优惠券'],
      fake: ['think', 'worried', '打八折，为什么要打它'],
      real: ['point', 'joy', '满三十减二，我点到三十整'],
      caught: '我还以为是画',
    },
    {
      what: ['icon:bus', '公交车'],
      fake: ['lookAround', 'happy', '这车真长，司机一家都住里面吗'],
      real: ['sleep', 'sleepy', '坐过站了，再坐回来'],
      caught: '我买下来了，司机也很高兴',
    },
    {
      what: ['airConditioner', '空调'],
      by: 'double',
      at: { at: [-10, 265], size: [190, 80] },
      says: ['talk1', '空调关了，省点电'],
      fake: ['clap', 'cold', '管家，把夏天调小一点'],
      real: ['wipe', 'happy', '关了好，我正好练练扇子'],
      caught: '拍手没人来，有点不习惯',
    },
    {
      what: ['icon:takeout-box', '打包盒'],
      fake: ['give', 'neutral', '龙虾带回去，我家鱼爱吃'],
      real: ['give', 'happy', '葱别扔，明天下面用'],
      caught: '是很小的鱼，就两米',
    },
    {
      what: ['icon:running-shoe', '旧鞋'],
      fake: ['crossArms', 'smug', '鞋底是新的，我只走地毯'],
      real: ['still', 'shy', '开胶了，它张嘴是在笑'],
      caught: '这双破的，是定做的',
    },
    {
      what: ['icon:broom', '扫把'],
      fake: ['dance', 'shocked', '好高的毛笔，写哪里'],
      real: ['wipe', 'neutral', '我扫，扫完这顿能便宜点不'],
      caught: '我家地上没有灰，它不敢',
    },
  ],
  game: {
    room: picture(backdrop('restaurant')),
    mainSk: figure(
      person('maid', { slots: { dan: { icon: 'receipt', at: 'handRight', size: 90 } }, acts: { at_win: 'give' } }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win2: figure(person('boss', { color: 'gold', acts: { animation: { motion: 'pull', mood: 'angry' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
    after_win3: figure(person('man', { color: 'grey', mood: 'happy', acts: { animation: 'wave' } }), {
      at: [190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
