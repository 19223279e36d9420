// A villain waits on a cliff, and a swordswoman comes with 88 weapons. The fewer she has left, the more he trembles: he knows that slipper.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const heroine = person('woman', {
  hair: 'topknot',
  wears: 'scholar',
  color: 'red',
  mood: 'angry',
  slots: {
    changqiang: { icon: 'draw:spear', at: 'behind', size: 420, dx: 60, turn: 30 },
    chuizi: { icon: 'draw:sword', at: 'behind', size: 330, dx: -70, turn: -35 },
    dunpai: { icon: 'shield', at: 'behind', size: 260, dy: 20 },
    fuzi: { icon: 'axe', at: 'handLeft', size: 150 },
    dadao: { icon: 'dagger', at: 'handRight', size: 150 },
  },
  acts: { at_won: { motion: 'handsOnHips', mood: 'angry' }, at_won_3: { motion: 'point', mood: 'angry' } },
});
const villain = person('man', {
  hair: 'long',
  wears: 'emperor',
  color: 'black',
  mood: 'smug',
  acts: { at_won: { motion: 'cry', mood: 'scared' }, at_lost: { motion: 'laugh', mood: 'joy' } },
});

export default runStoryScene({
  id: 29958,
  name: '越减越厉害',
  title: '兵器从88件减到1件',
  levelType: '搞笑',
  voice: 'woman',
  bubbles: {
    talkMo: { at: [170, 45], tail: 'right', voice: 'man', mood: 'smug' },
    talkXia: { at: [-170, 45], voice: 'woman' },
  },
  lines: {
    open: ['talkMo', '天下兵器，没有我怕的'],
    open_2: ['talkXia', '那我一件一件放下'],
    more: ['talkRun', '袖子里还有几件，抖一抖'],
    nothing: ['talkRun', '先放下一件，不然走不动'],
    won: ['talkMo', '妈，别脱拖鞋，我错了'],
    won_2: ['talkXia', '魔教教主，作业写完了吗'],
    won_3: ['talkMo', '写了，让魔教的狗吃了'],
    lost: ['talkMo', '大婶，您这是来摆摊的吧'],
  },
  runner: heroine,
  counts: 'icon:crossed-swords',
  from: 88,
  goal: 1,
  unit: -1,
  good: { 袋子: 'sack', 磁铁: 'icon:magnet' },
  bad: { 飞刀: 'icon:kitchen-knife', 飞镖: 'icon:boomerang' },
  stages: [
    {
      falls: [3, 2],
      hint: '这把大刀，八十二斤',
      right: ['借去切瓜', 'icon:watermelon', -15, '卖瓜的说，刀法真甜', [], ['dadao']],
      wrong: ['再磨一磨', 'whetstone', 5, '磨成了两把'],
    },
    {
      falls: [3, 3],
      hint: '斧子老勾我头发',
      right: ['还给樵夫', 'icon:wood', -12, '他找了三年，差点改行', [], ['fuzi']],
      wrong: ['扔进河里', 'icon:water-wave', 6, '河神上来，多给了我两把'],
    },
    {
      falls: [3, 3],
      right: ['当滑梯', 'icon:playground-slide', -12, '盾牌归小孩了，他们排队呢', [], ['dunpai']],
      wrong: ['当锅盖', 'pot', 4, '盖是有了，又背上一口锅'],
    },
    {
      falls: [3, 3],
      hint: '有人要跟我换兵器，不想理',
      right: ['一换二', 'icon:handshake', 8, '一换二，越换越多'],
      wrong: ['买一送一', 'icon:shopping-cart', 8, '我是来打架的，不是来进货的'],
      neither: '空着手过去，他自己先慌了',
    },
    {
      falls: [3, 3],
      right: ['晾衣服', 'icon:t-shirt', -12, '枪杆子够长，挂得下全家', [], ['changqiang']],
      wrong: ['撑杆跳', 'icon:man-climbing', 5, '跳过去了，枪又追上来了'],
    },
    {
      falls: [3, 2],
      right: ['剁饺子馅', 'icon:dumpling', -12, '宝剑剁馅，三里外都闻着香', [], ['chuizi']],
      wrong: ['刻个名字', 'icon:writing-hand', 4, '名字没刻完，剑又送来一把'],
    },
    {
      hint: '就剩脚上的了，左脚右脚凑一块',
      right: ['左拖鞋', 'slippers', 1, '光一只，走路一高一低'],
      wrong: ['右拖鞋', 'slippers', 1, '扔早了，捡鞋去了'],
      third: [
        '妈妈的拖鞋',
        'icon:thong-sandal',
        -4,
        '我儿子就怕这个',
        { icon: 'thong-sandal', at: 'handRight', size: 150 },
      ],
    },
  ],
  road: { cliff: picture(backdrop('ancientStreet')) },
  before: {
    cliff1: picture(backdrop('cliff', 'evening')),
    runner1: figure(heroine, { at: [-190, -470] }),
    mo: figure(villain, { at: [190, -470] }),
  },
  won: {
    cliff2: picture(backdrop('cliff', 'evening')),
    runner2: figure(heroine, { at: [-190, -470] }),
    mo2: figure(villain, { at: [190, -470] }),
  },
  lost: {
    cliff3: picture(backdrop('cliff', 'night')),
    runner3: figure(heroine, { at: [-190, -470] }),
    mo3: figure(villain, { at: [190, -470] }),
  },
});
