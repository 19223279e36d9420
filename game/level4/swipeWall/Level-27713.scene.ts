// The best pupil and the girl who always sleeps have swapped talents overnight. Their teacher would like the second one.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
const star = { hair: 'ponytail', hairColor: 'black' } as const;
const sleeper = { hair: 'buns', hairColor: 'chestnut' } as const;

export default pairStoryScene({
  id: 27713,
  name: '和同桌互换天赋',
  title: '让两人各用新天赋',
  levelType: '搞笑',
  view: {
    at: [0, -225],
    width: 700,
    of: {
      classroom0: picture(backdrop('classroom')),
      a0: figure(person('schoolgirl', { ...star, mood: 'sleepy' }), { at: [-140, -560], scale: 1.25 }),
      b0: figure(person('schoolgirl', { ...sleeper, mood: 'shocked' }), { at: [140, -560], scale: 1.25 }),
    },
  },
  calls: '马尾女孩',
  inHand: true,
  caption: '第二天早上',
  size: 1.3,
  people: [
    person('schoolgirl', {
      ...star,
      acts: { animation: { motion: 'idle', mood: 'sleepy' }, right: { motion: 'nod', mood: 'asleep' } },
    }),
    person('schoolgirl', { ...sleeper, acts: { at_start2: { motion: 'clap', mood: 'shocked' } } }),
  ],
  bubbles: {
    talk1: { at: [-160, -50], voice: 'girl' },
    talk2: { at: [160, -50], tail: 'right', voice: 'girl' },
    ma_talk: { at: [-200, -225], voice: 'girl' },
    shi_talk: { at: [20, 40], voice: 'woman' },
  },
  lines: {
    begin: ['talk1', '真羡慕你，打雷都能睡着'],
    begin_2: ['talk2', '真羡慕你，梦里都会做题'],
    start: ['talk1', '奇怪，书本怎么软乎乎的'],
    start2: ['talk2', '奇怪，黑板上的字我全认识'],
    won: ['shi_talk', '你俩换了天赋，我看出来了'],
    won_2: ['ma_talk', '老师，我们马上换回来'],
    won_3: ['shi_talk', '别急，会睡的那个先跟我换'],
    lost: ['shi_talk', '一个睡不着，一个不会做，怪了'],
    lost_2: ['talk2', '老师，我俩拿错东西了'],
  },
  steps: [
    {
      asks: '马尾变得能睡，丸子头变得会算',
      left: ['枕头', 'pillow', held('draw:pillow', 120)],
      right: ['奥数题', 'icon:memo', held('memo')],
      first: 'left',
      says: ['早读声真好听，晚安', '才十道，不够塞牙缝'],
      wrong: ['数字手拉手，跳起舞了', '枕头鼓了三厘米，不合格'],
    },
    {
      asks: '老师点名，谁上黑板',
      left: ['粉笔', 'icon:crayon', held('crayon', 80)],
      right: ['眼罩', 'eyeMask', { look: 'eyeMask' }],
      first: 'right',
      says: ['老师在点名，梦里也在点', '黑板太小，剩下的写墙上了'],
      wrong: ['写了个一，就倒了', '蒙着眼，我也看得见答案'],
    },
    {
      asks: '课间只有十分钟',
      left: ['魔方', 'icon:puzzle-piece', held('puzzle-piece')],
      right: ['小被子', 'quilt', { look: 'blanket', color: 'pink' }],
      first: 'right',
      says: ['十分钟，做了三个梦', '三秒就好了，再打乱一次'],
      wrong: ['拧了一下，手先睡着了', '被子上有四十八朵花，少印俩'],
    },
    {
      asks: '体育课，自由活动',
      left: ['瑜伽垫', 'yogaMat', held('draw:yogaMat', 120)],
      right: ['秒表', 'icon:stopwatch', held('stopwatch')],
      first: 'left',
      says: ['仰卧起坐，仰卧做完了', '他们跑圈，我算他们几点倒'],
      wrong: ['掐着表睡，正好四十分钟', '垫子卷起来，是个圆柱体'],
    },
    {
      asks: '午饭后来一杯',
      left: ['浓咖啡', 'icon:hot-beverage', held('hot-beverage')],
      right: ['热牛奶', 'icon:glass-of-milk', held('glass-of-milk')],
      first: 'right',
      says: ['喝一口，脸掉进杯子里了', '喝完这杯，把下学期写了'],
      wrong: ['咖啡说，它也拦不住我', '牛奶喝了，脑子还在加班'],
    },
    {
      asks: '下午考试，两小时',
      left: ['耳塞', 'icon:headphone', { look: 'headphones' }],
      right: ['一百页卷子', 'icon:books', held('books', 120)],
      first: 'left',
      says: ['外面放鞭炮了吗，不知道', '做完了，顺手改了两道错题'],
      wrong: ['卷子真厚，垫着刚好', '听不见铃声，多写了三页'],
    },
    {
      asks: '社团招人，一个要打呼噜的低音',
      left: ['合唱团', 'icon:microphone', held('microphone')],
      right: ['数学队', 'icon:trophy', held('trophy', 110)],
      first: 'left',
      says: ['我一睡着，低音部就齐了', '奖杯有点歪，歪了两度'],
      wrong: ['站在领奖台上，睡着了', '唱到一半，我开始数拍子'],
    },
    {
      asks: '放学了，回家带点啥',
      left: ['作业', 'exerciseBook', held('draw:exerciseBook')],
      right: ['大闹钟', 'icon:alarm-clock', held('alarm-clock', 110)],
      first: 'right',
      says: ['响了八遍，全楼都起了，除了我', '写完了，老师还没布置完'],
      wrong: ['作业本真软，口水也不少', '闹钟慢了一秒，我给修了'],
    },
  ],
  map1: {
    bedroom: picture(backdrop('classroom', 'evening')),
    a1: figure(person('schoolgirl', { ...star, acts: { at_begin: { motion: 'write', mood: 'worried' } } }), {
      at: [-150, -540],
      scale: 1.25,
    }),
    b1: figure(
      person('schoolgirl', { ...sleeper, mood: 'asleep', acts: { at_begin_2: { motion: 'talk', mood: 'sleepy' } } }),
      {
        at: [150, -540],
        scale: 1.25,
      },
    ),
  },
  map2: { classroom: picture(backdrop('classroom')) },
  map3: {
    classroom2: picture(backdrop('classroom', 'evening')),
    shi: figure(
      person('teacher', {
        slots: { yanquan: { look: 'eyeBags' } },
        acts: {
          animation: { motion: 'idle', mood: 'sleepy' },
          at_won_3: { motion: 'pray', mood: 'cry' },
          at_lost: { motion: 'think', mood: 'worried' },
        },
      }),
      { at: [0, -430], scale: 0.95 },
    ),
  },
  ends: [
    { at: [-190, -580], scale: 1.2 },
    { at: [190, -580], scale: 1.2 },
  ],
});
