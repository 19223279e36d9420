// One night on a mountain, and father carries all that the family needs, the fridge included. He gets rid of it on the way; his wife
// comes by cable car and has picked it all up.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const father = (view: 'front' | 'back') =>
  person('father', {
    view,
    wears: 'casual',
    color: 'orange',
    shoes: 'sneakers',
    mood: 'happy',
    slots: {
      xiangzi: { icon: 'draw:suitcase', at: 'chest', size: 190, dx: 105, dy: 20, z: 90 },
      xigua: { icon: 'watermelon', at: 'chest', size: 130, dx: -95, dy: 50, z: 92 },
      zhangpeng: { icon: 'draw:tent', at: 'chest', size: 240, dy: -130, z: 93 },
      bingxiang: { icon: 'draw:fridge', at: 'chest', size: 290, dy: -10, z: 91 },
    },
    acts: { puffs: { motion: 'think', mood: 'dizzy' } },
  });
const mother = person('mother', { wears: 'sundress', color: 'yellow', mood: 'happy', acts: { at_won_3: 'wave' } });
const son = person('boy', { wears: 'shorts', color: 'green', mood: 'happy' });

export default runStoryScene({
  id: 28857,
  name: '越跑越轻松',
  title: '行李从888斤减到8斤',
  levelType: '搞笑',
  voice: 'man',
  bubbles: {
    talkMum: { at: [-170, -60], voice: 'woman' },
    talkDad: { at: [120, 60], tail: 'right', voice: 'man' },
    talkSon: { at: [215, -175], tail: 'right', voice: 'boy' },
  },
  lines: {
    open: ['talkMum', '就住一晚，我只带了必需品'],
    open_2: ['talkDad', '冰箱也是必需品吗'],
    more: ['talkRun', '还是沉，再来点轻的'],
    nothing: ['talkRun', '腿都软了，得选一个'],
    won: ['talkDad', '山顶到了，一身轻松'],
    won_2: ['talkSon', '爸，那晚上睡哪儿'],
    won_3: ['talkMum', '我坐缆车，一路都捡回来了'],
    lost: ['talkDad', '我先躺会儿，冰箱别关门'],
  },
  runner: father('back'),
  counts: 'icon:luggage',
  from: 888,
  goal: 8,
  unit: -10,
  good: { 气球: 'icon:balloon', 羽毛: 'icon:feather' },
  bad: { 哑铃: 'dumbbell', 石头: 'boulder' },
  calls: '爸爸',
  stages: [
    {
      falls: [3, 2],
      hint: '先把冰箱解决了',
      right: ['送给松鼠', 'icon:chipmunk', -200, '它说存坚果正好缺个冰箱', [], ['bingxiang']],
      wrong: ['装满再背', 'icon:meat-on-bone', 100, '冰箱满了，心里踏实，腿不踏实'],
    },
    {
      falls: [3, 3],
      hint: '西瓜有二十斤呢',
      right: ['吃进肚子', 'icon:face-savoring-food', -100, '进了肚子，就不算行李了', [], ['xigua']],
      wrong: ['切成两半', 'icon:kitchen-knife', 20, '一个西瓜变两个，更多了'],
    },
    {
      falls: [3, 3],
      right: ['当风筝放', 'icon:kite', -150, '帐篷上天了，线在我手里', [], ['zhangpeng']],
      wrong: ['先搭起来', 'tent', 60, '搭好了才发现，背不动了'],
    },
    {
      falls: [2, 3],
      hint: ['talkRun', '儿子说他走不动了，都别接'],
      right: ['背儿子', 'icon:boy', 80, '儿子，你书包里装的啥'],
      wrong: ['背他的书包', 'icon:backpack', 90, '里面全是他捡的石头'],
      neither: '爸爸也走不动，咱俩一起走',
    },
    {
      falls: [3, 3],
      right: ['借给稻草人', 'icon:farmer', -150, '它在地里站三年，没换过衣服', [], ['xiangzi']],
      wrong: ['全穿身上', 'icon:coat', 30, '手是空了，人熟了'],
    },
    {
      hint: '猴子在看香蕉，能不能凑一块',
      right: ['香蕉', 'icon:banana', 5, '我一吃，猴子全跟来了'],
      wrong: ['猴子', 'icon:monkey', 30, '它空着手，坐我肩膀上了'],
      third: ['挑山猴', 'icon:gorilla', -100, '一根香蕉一公里，不讲价'],
    },
  ],
  road: endlessWay(
    ['#a5d98a', '#e7d3a5', '#f6ead0'],
    [
      picture('tree', { stands: [-372, -10], scale: 0.65 }),
      picture('stone', { stands: [330, -238], scale: 0.6 }),
      picture('bamboo', { stands: [-345, -339], scale: 0.6 }),
      picture('tree', { stands: [372, -550], scale: 0.65 }),
      picture('grass', { stands: [-340, -764], scale: 0.7 }),
    ],
  ),
  before: {
    foot: picture(backdrop('forest')),
    ma: figure(mother, { at: [-190, -480] }),
    runner1: figure(father('front'), { at: [100, -500], starts: 'puffs' }),
  },
  won: {
    peak: picture(backdrop('cliff')),
    runner2: figure(father('front'), { at: [40, -480], scale: 0.95 }),
    er: figure(son, { at: [240, -500], scale: 0.9 }),
    after_won_3: picture('fridge', { stands: [-330, -427], scale: 0.8, hidden: true }),
    ma2: figure(mother, { at: [-190, -500] }),
  },
  lost: {
    foot2: picture(backdrop('forest', 'evening')),
    runner3: figure(father('front'), { at: [60, -500], starts: 'puffs' }),
  },
});
