// She walks with her arms stretched out and says nothing but "bed". He pushes everything into her hands that wakes people up. At the
// office nobody is in: it's Saturday.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const hidden = true;
const woman = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'messy',
    wears: 'pyjamas',
    color: 'purple',
    shoes: 'slippers',
    mood: 'sleepy',
    slots: { yan: { look: 'eyeBags' }, after_won_2: { icon: 'draw:zzz', at: 'head', size: 110, dx: 70, hidden } },
    acts: {
      sleepwalks: { motion: 'haunt', mood: 'asleep' },
      at_won: { motion: 'jump', mood: 'joy' },
      at_won_3: { motion: 'fallAsleep', mood: 'asleep' },
    },
  });
const man = person('man', {
  wears: 'suit',
  mood: 'worried',
  acts: { at_won_2: { motion: 'idle', mood: 'shocked' }, at_won_3: { motion: 'idle', mood: 'shy' } },
});
const guard = person('policeman', { mood: 'happy' });

export default runStoryScene({
  id: 28887,
  name: '女友快醒醒',
  title: '让女友清醒到1422分',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-150, 35], voice: 'woman' },
    talkNan: { at: [160, 35], tail: 'right', voice: 'man' },
    talkBao: { at: [240, 30], tail: 'right', voice: 'oldMan' },
    talkNan2: { at: [30, 35], voice: 'man' },
  },
  lines: {
    open: ['talkNv', '床，床，我要床'],
    open_2: ['talkNan', '又追剧到四点，还有半小时打卡'],
    more: ['talkRun', '左眼醒了，右眼还在睡'],
    nothing: ['talkRun', '没人叫我，那我接着睡'],
    won: ['talkNv', '我醒了，我今天能写十份报告'],
    won_2: ['talkBao', '两位，周六来加班呀'],
    won_3: ['talkNan2', '老婆，你接着睡'],
    lost: ['talkNan', '站着都能睡，我扛回去吧'],
  },
  runner: woman('back'),
  counts: 'icon:eyes',
  from: 0,
  goal: 1422,
  unit: 20,
  good: { 咖啡: 'icon:hot-beverage', 闹钟: 'icon:alarm-clock' },
  bad: { 枕头: 'pillow', 被子: 'quilt' },
  stages: [
    {
      falls: [3, 2],
      right: ['冰毛巾', 'towel', 150, '啊，我看见我太奶奶了'],
      wrong: ['热毛巾', 'icon:hot-springs', -40, '好舒服，再敷一会儿'],
    },
    {
      falls: [3, 3],
      right: ['工资条', 'icon:receipt', 170, '怎么少了八块，谁扣的'],
      wrong: ['会议记录', 'icon:clipboard', -60, '看到第二行，又睡着了'],
    },
    {
      falls: [3, 3],
      right: ['前男友来电', 'icon:telephone-receiver', 200, '打错了，他找物业'],
      wrong: ['妈妈来电', 'icon:mobile-phone', -40, '嗯，嗯，嗯，我在听呢'],
    },
    {
      falls: [3, 3],
      right: ['快递到了', 'icon:package', 220, '哪个快递，我买了八个'],
      wrong: ['作业到了', 'icon:books', -60, '我都毕业了，你别吓我'],
    },
    {
      falls: [3, 2],
      right: ['踩到积木', 'icon:puzzle-piece', 200, '嗷，这是谁家的地'],
      wrong: ['踩到被子', 'quilt', -60, '软乎乎的，原地躺下了'],
    },
    {
      hint: '还差一下，你不是会做早饭吗',
      right: ['芥末', 'icon:herb', 10, '只闻了闻，打了个哈欠'],
      wrong: ['包子', 'steamedBun', 10, '咬一口，嘴里含着睡了'],
      third: ['芥末包子', 'icon:hot-face', 400, '我醒了，整条街都醒了'],
    },
  ],
  road: endlessWay(
    ['#c9d6ea', '#9aa6bd', '#ffffff'],
    [
      picture('streetLamp', { stands: [-309, -6], scale: 0.6 }),
      picture('icon:bus-stop', { stands: [335, -260], size: 90 }),
      picture('tree', { stands: [-372, -340], scale: 0.6 }),
      picture('bench', { stands: [345, -586], scale: 0.6 }),
      picture('bin', { stands: [-345, -743], scale: 0.5 }),
    ],
  ),
  before: {
    room1: picture(backdrop('hallway')),
    runner1: figure(woman('front'), { at: [-150, -480], starts: 'sleepwalks' }),
    nan: figure(man, { at: [170, -480] }),
  },
  won: {
    office: picture(backdrop('office')),
    runner2: figure(woman('front'), { at: [-190, -480] }),
    nan2: figure(man, { at: [30, -480] }),
    bao: figure(guard, { at: [245, -480] }),
  },
  lost: {
    street3: picture(backdrop('street')),
    runner3: figure(woman('front'), { at: [-150, -480], starts: 'sleepwalks' }),
    nan3: figure(man, { at: [170, -480] }),
  },
});
