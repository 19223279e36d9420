// A boy hero with a power of 10 trains up to 10774, for an enemy that nobody in the village can beat: the lid of grandmother's pickle
// jar. He tears off the roof, the lid stays on. She taps it with a spoon.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const boy = person('boy', {
  hair: 'buns',
  wears: 'shorts',
  color: 'red',
  shoes: 'none',
  mood: 'happy',
  acts: {
    at_won: { motion: 'pull', mood: 'angry' },
    at_won_3: { motion: 'idle', mood: 'cry' },
    at_open_2: { motion: 'stomp', mood: 'angry' },
    at_lost: { motion: 'cry', mood: 'cry' },
  },
});
const grandma = person('oldWoman', {
  mood: 'happy',
  slots: { shao: { icon: 'spoon', at: 'handLeft', size: 90 } },
  acts: { at_won_2: { motion: 'give', mood: 'happy' } },
});

export default runStoryScene({
  id: 30444,
  name: '战力破万',
  title: '战力从10练到10774',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: {
    at: [0, -150],
    width: 740,
    of: {
      yard: picture(backdrop('village')),
      boy: figure(boy, { at: [-215, -490], starts: 'at_open_2' }),
      jar: picture('icon:jar', { stands: [5, -325], size: 220 }),
      nai: figure(grandma, { at: [225, -480] }),
    },
  },
  voice: 'boy',
  speaksAt: [0, -190],
  bubbles: {
    talkHai: { at: [-170, -90], voice: 'boy' },
    talkNai: { at: [200, 5], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    open: ['talkNai', '这罐咸菜，全村没人拧得开'],
    open_2: ['talkHai', '等我练到一万，回来收拾它'],
    more: ['talkRun', '杀气还不够浓，再练会儿'],
    nothing: ['talkRun', '高手不能站着发呆'],
    won: ['talkHai', '一万零七百，给我开'],
    won_2: ['talkNai', '勺子敲两下，它就松了'],
    won_3: ['talkHai', '那我练的这一万，用哪儿呀'],
    lost: ['talkNai', '先吃饭吧，盖子又不会跑'],
  },
  runner: boy,
  sizes: [0.85, 1.15],
  counts: 'icon:flexed-biceps',
  from: 10,
  goal: 10774,
  unit: 20,
  good: { 盒饭: 'icon:bento-box', 哑铃: 'dumbbell' },
  bad: { 游戏机: 'icon:video-game', 枕头: 'pillow' },
  calls: '孩子',
  stages: [
    {
      falls: [3, 2],
      right: ['帮牛耕地', 'icon:ox', 300, '牛在树下看，还嫌我慢', { icon: 'fire', at: 'behind', size: 330 }],
      wrong: ['跟牛聊天', 'icon:cow-face', -30, '它说对，对，对，天就黑了'],
    },
    {
      falls: [3, 3],
      right: ['抢购特价蛋', 'icon:egg', 600, '大妈堆里出来，我就没对手了', { look: 'cape', color: 'red' }],
      wrong: ['看武打片', 'icon:television', -80, '他们打了八集，我坐了八集'],
    },
    {
      falls: [3, 3],
      right: [
        '追公交车',
        'icon:bus',
        900,
        '追上了，才想起不用坐',
        { icon: 'wheel', at: 'feet', size: 130, dx: -40, z: 90 },
      ],
      wrong: ['等公交车', 'icon:bus-stop', -80, '等到腿麻，战力掉了'],
    },
    {
      falls: [3, 3],
      right: ['给猫洗澡', 'icon:cat', 2000, '浴室里打了三百回合，平手', { look: 'scarf', color: 'orange' }],
      wrong: ['给鱼洗澡', 'icon:fish', -90, '它很配合，我什么也没练到'],
    },
    {
      hint: '必杀技，得两样合一块',
      right: ['毛巾', 'towel', 10, '擦了擦汗，气势也擦没了'],
      wrong: ['辣椒', 'icon:hot-pepper', 10, '嘴里着火了，手没劲'],
      third: [
        '辣椒手套',
        'icon:boxing-glove',
        5000,
        '手在发烫，就是现在',
        { icon: 'boxing-glove', at: 'handRight', size: 130 },
      ],
    },
  ],
  road: { hill: picture(backdrop('cliff')) },
  before: {
    yard1: picture(backdrop('village')),
    tan: picture('icon:jar', { stands: [20, -500], size: 170 }),
    runner1: figure(boy, { at: [-180, -490] }),
    nai: figure(grandma, { at: [205, -480] }),
  },
  won: {
    yard2: picture(backdrop('village')),
    tan2: picture('icon:jar', { stands: [20, -500], size: 170 }),
    runner2: figure(boy, { at: [-170, -490] }),
    nai2: figure(grandma, { at: [205, -480] }),
  },
  lost: {
    yard3: picture(backdrop('village', 'evening')),
    tan3: picture('icon:jar', { stands: [20, -500], size: 170 }),
    runner3: figure(boy, { at: [-180, -490] }),
    nai3: figure(grandma, { at: [205, -480] }),
  },
});
