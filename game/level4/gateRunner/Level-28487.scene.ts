// Five thousand kilometres to go until the moon is full, and he brings his mother all that he can carry. She is so glad: the dishes of
// the whole family are waiting.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const hidden = true;
const man = (view: 'front' | 'back') =>
  person('clerk', {
    view,
    mood: 'happy',
    slots: {
      bao:
        view === 'back'
          ? { icon: 'backpack', at: 'chest', size: 200, z: 88 }
          : { icon: 'backpack', at: 'behind', size: 230, dy: 60 },
    },
    acts: {
      at_won: { motion: 'happy', mood: 'joy' },
      at_won_3: { motion: 'idle', mood: 'shocked' },
      at_lost: { motion: 'cry', mood: 'cry' },
    },
  });
const mother = person('oldWoman', {
  wears: 'cardigan',
  color: 'wine',
  mood: 'joy',
  acts: { at_won_2: { motion: 'give', mood: 'happy' } },
});
const father = person('oldMan', { mood: 'happy', acts: { at_won_2: { motion: 'eat', mood: 'joy' } } });

export default runStoryScene({
  id: 28487,
  name: '中秋回家倒计时',
  title: '回家还有5000公里',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: {
    at: [0, -70],
    width: 740,
    of: {
      sky: picture(backdrop('village', 'night')),
      moon: picture('icon:full-moon-face', { at: [190, 20], size: 190 }),
      cake: picture('icon:moon-cake', { at: [190, -170], size: 130 }),
      runner9: figure(man('front'), { at: [-130, -480] }),
    },
  },
  sounds: { bgm: { music: 'home' } },
  voice: 'man',
  bubbles: {
    talkZi: { at: [-120, 35], voice: 'man' },
    talkMa: { at: [90, 10], voice: 'oldWoman' },
  },
  lines: {
    open: ['talkZi', '中秋快到了，我得准备好回家'],
    more: ['talkRun', '月亮都升起来了，再快点'],
    nothing: ['talkRun', '空着手回家，我妈没意见，我爸有'],
    won: ['talkZi', '这个中秋和家人在一起真开心'],
    won_2: ['talkMa', '回来就好，妈给你留了一样'],
    won_3: ['talkMa', '三十个碗，都在水池里'],
    lost: ['talkZi', '阖家团圆我却孤独一人'],
  },
  runner: man('back'),
  counts: 'icon:house',
  from: 5000,
  goal: 0,
  unit: -50,
  good: { 豆沙月饼: 'icon:moon-cake', 莲蓉月饼: 'icon:moon-cake' },
  bad: { 乌云: 'icon:cloud-with-lightning-and-rain', 文件夹: 'icon:file-folder', 病毒: 'icon:microbe' },
  stages: [
    {
      falls: [3, 2],
      hint: '月饼用什么装呢',
      right: ['精致包装', 'icon:wrapped-gift', -400, '盒子比月饼贵，拆开还有盒子'],
      wrong: ['塑料袋', 'plasticBag', 100, '提手断了，月饼先滚回家了'],
    },
    {
      falls: [3, 3],
      right: [
        '大闸蟹',
        'icon:crab',
        -600,
        '它举着钳子，前面的人都让开了',
        { icon: 'crab', at: 'handRight', size: 120 },
      ],
      wrong: ['薯条', 'icon:french-fries', 200, '车没开，已经吃完了'],
    },
    {
      falls: [3, 3],
      right: ['茶叶', 'icon:teapot', -700, '我爸说，茶好不好，看罐子', { icon: 'teapot', at: 'handLeft', size: 110 }],
      wrong: ['白菜', 'icon:leafy-green', 200, '我妈种了一院子，让我再带回来'],
    },
    {
      falls: [3, 3],
      hint: '看看天上，今天走得成吗',
      right: ['月圆', 'icon:full-moon-face', -800, '它一笑，路灯都不用开'],
      wrong: ['月牙', 'icon:crescent-moon', 100, '早了半个月，我妈还没买菜'],
    },
    {
      falls: [3, 3],
      right: ['麻将', 'icon:mahjong-red-dragon', -900, '三缺一，全家都打电话催我'],
      wrong: ['灯笼', 'icon:red-paper-lantern', 200, '路上有人跟着我，以为是旅行团'],
    },
    {
      hint: '骑车开车都得三天，中间有光',
      right: ['骑摩托车', 'icon:motorcycle', -50, '骑到一半，想起来是共享的'],
      wrong: ['开车回家', 'icon:automobile', -50, '堵在路口，看着月亮变弯了'],
      third: [
        '高铁票',
        'icon:high-speed-train',
        -900,
        '抢到了，我在车厢里鞠了一躬',
        { icon: 'ticket', at: 'chest', size: 90, dx: 90, z: 95 },
      ],
      opening: 'split',
      tip: '点击两张牌中间的光，拿高铁票',
    },
  ],
  road: endlessWay(
    ['#5b6aa0', '#7d88b5', '#f4e3a8'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('icon:red-paper-lantern', { stands: [330, -260], size: 90 }),
      picture('icon:house', { stands: [-325, -420], size: 120 }),
      picture('tree', { stands: [372, -540], scale: 0.6 }),
      picture('icon:red-paper-lantern', { stands: [-335, -780], size: 90 }),
    ],
  ),
  before: {
    office: picture(backdrop('office', 'evening')),
    runner1: figure(man('front'), { at: [-120, -480] }),
    li: picture('suitcase', { stands: [110, -490], scale: 1 }),
  },
  won: {
    home: picture(backdrop('restaurant', 'evening')),
    ba: figure(father, { at: [245, -470] }),
    ma: figure(mother, { at: [80, -480] }),
    runner2: figure(man('front'), { at: [-150, -480] }),
    after_won_3: picture('dishPile', { stands: [-31, -588], scale: 1.1, hidden }),
  },
  lost: {
    station: picture(backdrop('rooftop', 'night')),
    yue: picture('icon:full-moon', { at: [170, 200], size: 170 }),
    runner3: figure(man('front'), { at: [-120, -480] }),
  },
});
