// She has asked her friends to stay the night, and half of them are ghosts. It shows: they remember her birthday. So the living may go home.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const friends = [
  person('woman', { wears: 'pyjamas', color: 'green', hair: 'bob', hairColor: 'black' }),
  person('woman', { wears: 'pyjamas', color: 'purple', hair: 'braid' }),
  person('woman', { wears: 'pyjamas', color: 'yellow', hair: 'curly' }),
];

export default lookAlikes({
  id: 29747,
  name: '两个闺蜜一个诡',
  title: '找出九个诡闺蜜',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '她是诡',
  voice: 'girl',
  known: '你是怎么发现我的',
  denied: '不是的，我不是诡',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'woman' },
    talk2: { at: [170, 152], tail: 'right', voice: 'girl' },
    talk3: { at: [-170, 152], voice: 'ghost' },
  },
  lines: {
    start: ['talk1', '约闺蜜来过夜，来了双份'],
    start2: ['talk1', '有一半不是人，是哪一半'],
    wrong: ['talk1', '她是活的，还欠我两百'],
    wrong_2: ['talk1', '活人，她把我面膜用光了'],
    wrong_3: ['talk1', '她生气了，她是人，会记仇'],
    lose: ['talk1', '都飘着呢，就我一个占床'],
    trapped: ['talk1', '她们合伙削了个苹果，给自己'],
    win: ['talk1', '行了，我分清楚了'],
    win2: ['talk1', '活的都回吧，诡留下'],
    win3: ['talk2', '那我的生日你还来吗'],
    win4: ['talk3', '她生日是三月七号，早过啦'],
  },
  trap: ['icon:kitchen-knife', '水果刀', '你已游戏失败，刀子不能拖给女人'],
  fakes: friends,
  reals: friends,
  unmasked: [
    person('ghost', { mood: 'happy', hair: 'bob' }),
    person('ghost', { mood: 'happy', hair: 'braid' }),
    person('ghost', { mood: 'happy', hair: 'curly' }),
  ],
  tests: [
    {
      what: ['icon:onion', '洋葱'],
      fake: ['attack', 'happy', '我来切，我没有眼泪'],
      real: ['phone', 'joy', '你切，你哭，我录着'],
      caught: '你哭一次就够我难过一百年',
    },
    {
      what: ['icon:mobile-phone', '消息'],
      fake: ['nod', 'love', '你发的每条，我看了三遍'],
      real: ['think', 'shy', '看见了，忘了回，才五个月'],
      caught: '半夜亮着的那个头像，就是我',
    },
    {
      what: ['icon:birthday-cake', '生日蛋糕'],
      fake: ['give', 'joy', '你的生日，你猫的生日，都记着'],
      real: ['think', 'worried', '你哪天来着，是热的时候吧'],
      caught: '我自己的倒是不过了',
    },
    {
      what: ['icon:selfie', '合照'],
      fake: ['still', 'happy', '照不出我，把你修美就行'],
      real: ['phone', 'smug', '我修好了我自己，已经发了'],
      caught: '边上那团雾，是我在笑',
    },
    {
      what: ['pillow', '枕头'],
      fake: ['float', 'happy', '我不占床，我在上面飘着'],
      real: ['sleep', 'smug', '我睡中间，横着睡'],
      caught: '夜里被子我帮你盖了四回',
    },
    {
      what: ['icon:poultry-leg', '鸡腿'],
      fake: ['give', 'shy', '两只都归你，我咬了会漏'],
      real: ['eat', 'joy', '我先替你尝尝，两只都尝'],
      caught: '看你吃，我就香了',
    },
    {
      what: ['icon:dress', '新裙子'],
      fake: ['clap', 'love', '转一圈，我从前后一起看'],
      real: ['pull', 'love', '借我，借了就是我的'],
      caught: '我只有这一身，白的',
    },
    {
      what: ['icon:telephone', '前男友来电'],
      fake: ['haunt', 'evil', '别接，我今晚去他床头站站'],
      real: ['wave', 'shy', '他呀，问我周末去不去看海'],
      caught: '就站站，不说话',
    },
    {
      what: ['icon:cloud-with-lightning', '打雷'],
      fake: ['hug', 'happy', '别怕，外面那些我都认识'],
      real: ['push', 'scared', '我怕，你去关窗'],
      caught: '我出去说一声，让他们小点声',
    },
  ],
  game: {
    place: picture(backdrop('bedroom', 'evening')),
    mainSk: figure(
      person('woman', { wears: 'pyjamas', color: 'pink', acts: { at_win2: { motion: 'point', mood: 'happy' } } }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'yellow',
        hair: 'curly',
        acts: { at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win2: figure(person('ghost', { acts: { animation: { motion: 'float', mood: 'joy' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
