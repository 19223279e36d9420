// A man sits at the running track and finds fault with every woman who passes. She does all that he says, and his score goes up. What
// he picks on for a living are bones: the fish is ready.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const woman = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'ponytail',
    wears: 'casual',
    color: 'teal',
    shoes: 'sneakers',
    mood: 'happy',
    acts: { at_won: { motion: 'handsOnHips', mood: 'angry' }, at_won_3: { motion: 'eat', mood: 'joy' } },
  });
const critic = person('man', {
  hair: 'curly',
  wears: 'hoodie',
  color: 'grey',
  mood: 'bored',
  slots: { jing: { look: 'glasses' }, after_won_2: { icon: 'fish', at: 'handRight', size: 150, hidden: true } },
  acts: { at_won_2: { motion: 'give', mood: 'happy' }, at_lost: { motion: 'no', mood: 'bored' } },
});

export default runStoryScene({
  id: 30041,
  name: '他在路边挑刺',
  title: '让挑刺的人打满100分',
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  voice: 'woman',
  tail: 'right',
  bubbles: {
    talkNv: { at: [-160, 35], voice: 'woman' },
    talkNan: { at: [180, 35], tail: 'right', voice: 'man' },
    talkBian: { at: [225, -20], tail: 'right', voice: 'man' },
  },
  lines: {
    open: ['talkNan', '跑姿两分，鞋带一分'],
    open_2: ['talkNv', '你谁呀，站这儿打分'],
    more: ['talkBian', '还差几分，再跑两步我看看'],
    nothing: ['talkBian', '不表态，扣印象分'],
    won: ['talkNv', '满分了，还有什么刺可挑'],
    won_2: ['talkNan', '有，鱼刺，都挑干净了'],
    won_3: ['talkNan', '三代挑刺，就缺个陪我吃鱼的'],
    lost: ['talkNan', '零分，我回去继续挑鱼'],
  },
  runner: woman('back'),
  counts: 'icon:hundred-points',
  from: 3,
  goal: 100,
  unit: 2,
  good: { 鲜花: 'icon:bouquet', 掌声: 'icon:clapping-hands' },
  bad: { 鱼刺: 'icon:bone', 倒彩: 'icon:thumbs-down' },
  stages: [
    {
      falls: [3, 2],
      hint: ['talkBian', '跑这么快，是心虚吗'],
      right: ['跑慢动作', 'icon:sloth', 10, '三分钟迈一步，他看哭了'],
      wrong: ['跑得更快', 'icon:person-running', -3, '他说，没看清，零分'],
    },
    {
      falls: [3, 3],
      hint: ['talkBian', '手里空空的，像没带礼物'],
      right: ['拎只鸡', 'icon:rooster', 10, '鸡说它也想要个分', { icon: 'rooster', at: 'handRight', size: 130 }],
      wrong: ['拎公文包', 'icon:briefcase', -3, '他说，像来催债的'],
    },
    {
      falls: [3, 3],
      hint: ['talkBian', '脑袋上没有重点'],
      right: ['顶朵大花', 'icon:sunflower', 12, '蜜蜂也来打分了', { icon: 'sunflower', at: 'head', size: 150 }],
      wrong: ['顶个灯泡', 'icon:light-bulb', -3, '他说，亮得看不见人'],
    },
    {
      falls: [3, 3],
      hint: ['talkBian', '笑不对，不笑也不对'],
      right: ['笑', 'icon:grinning-face', -3, '他说，牙齿没排整齐'],
      wrong: ['不笑', 'icon:neutral-face', -3, '他说，像我欠你一条鱼'],
      neither: '那我不管你了，他慌了',
    },
    {
      falls: [3, 3],
      hint: ['talkBian', '背影太孤单了'],
      right: [
        '带群鸭子',
        'icon:duck',
        12,
        '一二一，它们比我整齐',
        { icon: 'duck', at: 'feet', size: 150, dx: 100, z: 90 },
      ],
      wrong: ['带个影子', 'icon:bust-in-silhouette', -3, '他说，影子比你会跑'],
    },
    {
      falls: [3, 2],
      hint: ['talkBian', '我这个人，就爱吃醋'],
      right: ['递他一碟醋', 'sauceBottle', 12, '他说，正好，一会儿蘸着吃'],
      wrong: ['递他一杯水', 'icon:glass-of-milk', -3, '他说，这水有三个缺点'],
    },
    {
      hint: ['talkBian', '最后一项，看你会不会合作'],
      right: ['锅', 'pan', 1, '端着锅，他等下文'],
      wrong: ['葱', 'icon:leafy-green', 1, '举着葱，像来踢馆的'],
      third: ['葱油锅', 'icon:shallow-pan-of-food', 20, '滋啦一声，他站起来了'],
    },
  ],
  road: {
    ...endlessWay(
      ['#b9dfa4', '#d98a6a', '#ffffff'],
      [
        picture('tree', { stands: [-372, 0], scale: 0.6 }),
        picture('bench', { stands: [-340, -386], scale: 0.6 }),
        picture('tree', { stands: [-372, -700], scale: 0.6 }),
      ],
    ),
    bian: figure(critic, { at: [285, -330], scale: 0.62 }),
  },
  before: {
    park1: picture(backdrop('park')),
    runner1: figure(woman('front'), { at: [-160, -490] }),
    nan: figure(critic, { at: [180, -490] }),
  },
  won: {
    park2: picture(backdrop('park', 'evening')),
    runner2: figure(woman('front'), { at: [-160, -490] }),
    nan2: figure(critic, { at: [180, -490] }),
  },
  lost: {
    park3: picture(backdrop('park', 'evening')),
    runner3: figure(woman('front'), { at: [-160, -490] }),
    nan3: figure(critic, { at: [180, -490] }),
  },
});
