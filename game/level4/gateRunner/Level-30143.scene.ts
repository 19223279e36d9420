// A sheep named Beauty has slept out in the rain, and weighs 888. It wants to be slim for the village show. When the wool is off it
// is slim, and cold: grandmother has knitted it a jumper, out of itself.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const sheep = (mood: 'worried' | 'happy') =>
  animal('sheep', {
    mood,
    slots: { hua: { look: 'bowHat' } },
    acts: { hops: 'hop', at_won_2: { motion: 'shake', mood: 'cold' } },
  });
const grandma = person('oldWoman', {
  mood: 'happy',
  acts: { at_won_3: { motion: 'laugh', mood: 'joy' } },
});

export default runStoryScene({
  id: 30143,
  name: '美女瘦到一百斤',
  title: '帮小羊美女瘦到100斤',
  levelType: '搞笑',
  sounds: { bgm: { music: 'home' } },
  view: { at: [0, -150], width: 740 },
  voice: 'girl',
  speaksAt: [0, -190],
  bubbles: {
    talkYang: { at: [-130, -140], voice: 'girl' },
    talkNai: { at: [200, 0], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    open: ['talkNai', '美女，你昨晚没收进屋啊'],
    open_2: ['talkYang', '羊毛喝饱了，我走不动'],
    more: ['talkRun', '还在滴水，再拧拧'],
    nothing: ['talkRun', '站着不动，水可不会自己走'],
    won: ['talkYang', '一百斤，一滴水都没了'],
    won_2: ['talkYang', '就是有点漏风'],
    won_3: ['talkNai', '毛衣织好了，还是你自己的'],
    lost: ['talkNai', '更沉了，先当地毯晒晒'],
  },
  runner: figure(sheep('happy'), { starts: 'hops' }),
  sizes: [1.5, 0.75],
  counts: 'icon:balance-scale',
  from: 888,
  goal: 100,
  unit: -10,
  good: { 太阳: 'icon:sun-with-face', 毛巾: 'towel' },
  bad: { 乌云: 'icon:cloud-with-rain', 水桶: 'icon:bucket' },
  calls: '小羊',
  stages: [
    {
      falls: [3, 2],
      right: ['抖一抖', 'icon:dog', -120, '跟狗学的，它现在湿透了'],
      wrong: ['躺一躺', 'puddle', 60, '躺进水坑，又喝饱了'],
    },
    {
      falls: [3, 3],
      right: ['拧麻花', 'icon:pretzel', -150, '左边拧完拧右边，腰真舒服'],
      wrong: ['挤牙膏', 'toothpaste', 20, '挤了半天，就掉一滴'],
    },
    {
      falls: [3, 3],
      right: ['上晾衣绳', 'clothesRack', -120, '夹住耳朵，风景不错'],
      wrong: ['进泳池', 'icon:person-swimming', 90, '教练说，海绵不许下水'],
    },
    {
      falls: [3, 3],
      hint: '牛大婶非要借我东西，不能要',
      right: ['借雨衣', 'icon:coat', 40, '穿上雨衣，水都关在里面了'],
      wrong: ['借棉袄', 'icon:gloves', 60, '棉袄也喝水，比我能喝'],
      neither: '谢谢大婶，我自己就是棉袄',
    },
    {
      falls: [3, 3],
      right: ['坐旋转木马', 'icon:carousel-horse', -150, '转完一圈，游客都打伞了'],
      wrong: ['坐海盗船', 'icon:sailboat', 50, '船漏水，全让我吸干了'],
    },
    {
      hint: '理发店就差一样，凑一块才能剪',
      right: ['剪刀', 'icon:scissors', 5, '剪刀有了，没人会使'],
      wrong: ['托尼老师', 'icon:man-getting-haircut', 5, '他空着手，只劝我办卡'],
      third: ['全剃了', 'icon:barber-pole', -90, '我说修一点，他说好的'],
    },
  ],
  road: { farm: picture(backdrop('meadow')) },
  before: {
    farm1: picture(backdrop('meadow')),
    shui: picture('puddle', { stands: [-120, -540], size: 330 }),
    yang: figure(sheep('worried'), { at: [-120, -500], scale: 1.4 }),
    nai: figure(grandma, { at: [215, -480] }),
  },
  won: {
    farm2: picture(backdrop('village')),
    yang2: figure(sheep('happy'), { at: [-130, -480], scale: 0.8 }),
    nai2: figure(grandma, { at: [200, -480] }),
    after_won_3: picture('icon:yarn', { stands: [45, -500], size: 120, hidden: true }),
  },
  lost: {
    farm3: picture(backdrop('meadow', 'evening')),
    yang3: figure(sheep('worried'), { at: [-120, -500], scale: 1.5 }),
    nai3: figure(grandma, { at: [215, -480] }),
  },
});
