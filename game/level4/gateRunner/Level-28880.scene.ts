// A hen has to lay an egg, and it has to be now. Her husband looks for something soft. She lays it in the softest thing on the farm: the
// farmer's hat, while the farmer is under it.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const hen = animal('chicken', {
  mood: 'worried',
  slots: { toujin: { look: 'bowHat' } },
  acts: { hops: 'hop', at_won: { motion: 'idle', mood: 'joy' }, at_lost: { motion: 'shake', mood: 'angry' } },
});
const cock = animal('chicken', {
  mood: 'scared',
  slots: { moji: { look: 'sunglasses' } },
  acts: { hops: 'hop', animation: { motion: 'shake', mood: 'scared' }, at_won_3: { motion: 'idle', mood: 'dizzy' } },
});
const farmer = person('farmer', { mood: 'happy', acts: { at_won_2: { motion: 'no', mood: 'shocked' } } });

export default runStoryScene({
  id: 28880,
  name: '准妈妈冲冲冲',
  title: '把窝的软度攒到100',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -260], width: 740 },
  voice: 'woman',
  speaksAt: [0, -200],
  bubbles: {
    talkMa: { at: [-150, -190], voice: 'woman' },
    talkBa: { at: [190, -190], tail: 'right', voice: 'man', mood: 'scared' },
    talkNong: { at: [115, -5], voice: 'man' },
    talkDing: { at: [-30, 215], voice: 'woman' },
  },
  lines: {
    open: ['talkMa', '老公，我要下蛋了，现在'],
    open_2: ['talkBa', '别急别急，我先晕一会儿'],
    more: ['talkRun', '不够软，再垫点'],
    nothing: ['talkRun', '等不了了，快选一个'],
    won: ['talkDing', '就这儿了，又软又暖'],
    won_2: ['talkNong', '谁在我帽子上'],
    won_3: ['talkNong', '怎么还热乎乎的'],
    lost: ['talkMa', '硬成这样，你来下'],
  },
  runner: figure(hen, { scale: 1.15, starts: 'hops' }),
  counts: 'icon:nest-with-eggs',
  from: 0,
  goal: 100,
  unit: 2,
  good: { 稻草: 'haystack', 羽毛: 'icon:feather' },
  bad: { 石头: 'boulder', 仙人掌: 'icon:cactus' },
  calls: '母鸡',
  stages: [
    {
      falls: [3, 2],
      right: ['羊的后背', 'icon:ewe', 14, '软是软，就是窝会走'],
      wrong: ['刺猬的后背', 'icon:hedgehog', -4, '我坐下去，又飞起来了'],
    },
    {
      falls: [3, 3],
      hint: '有人说医院床位好',
      right: ['爷爷的棉鞋', 'icon:mans-shoe', 15, '暖和，就是得憋口气'],
      wrong: ['冰箱蛋格', 'fridge', -5, '好多邻居，一个都不说话'],
    },
    {
      falls: [3, 3],
      hint: '快点快点，它在敲门了',
      right: ['刚蒸的馒头', 'steamedBun', 15, '弹一下，腰都不酸了'],
      wrong: ['刚煮的火锅', 'hotpot', -8, '等等，他们为啥递我香菜'],
    },
    {
      falls: [3, 3],
      hint: '老公你别抖，看路',
      right: ['小孩的屁股垫', 'pillow', 15, '借坐一下，他在罚站'],
      wrong: ['老师的讲台', 'icon:teacher', -5, '她让我先举手再下蛋'],
    },
    {
      hint: '有草，有布，能凑个窝吗',
      right: ['一把草', 'icon:sheaf-of-rice', 2, '牛过来看了一眼，草没了'],
      wrong: ['一块布', 'rag', 2, '铺在地上，还是地'],
      third: ['一顶草帽', 'icon:womans-hat', 20, '圆的，软的，还带体温'],
    },
  ],
  road: endlessWay(
    ['#f0d58a', '#d8b27a', '#f3e2bd'],
    [
      picture('haystack', { stands: [-335, -4], scale: 0.55 }),
      picture('fence', { stands: [335, -226], scale: 0.5 }),
      picture('pumpkin', { stands: [-335, -357], scale: 0.5 }),
      picture('haystack', { stands: [345, -544], scale: 0.55 }),
      picture('fence', { stands: [-335, -746], scale: 0.5 }),
    ],
  ),
  before: {
    farm1: picture(backdrop('village')),
    ma: figure(hen, { at: [-140, -490], scale: 1.1 }),
    ba: figure(cock, { at: [190, -490], scale: 1.1 }),
  },
  won: {
    farm2: picture(backdrop('village')),
    nong: figure(farmer, { at: [0, -560], scale: 1.1 }),
    ma2: figure(hen, { at: [-5, -50], scale: 0.7 }),
    ba2: figure(cock, { at: [240, -540] }),
  },
  lost: {
    farm3: picture(backdrop('village', 'evening')),
    shi: picture('boulder', { stands: [-140, -530], scale: 0.8 }),
    ma3: figure(hen, { at: [-140, -440], scale: 1.1 }),
    ba3: figure(cock, { at: [190, -490], scale: 1.1 }),
  },
});
