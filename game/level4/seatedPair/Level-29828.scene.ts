// Mother has been out for ten minutes, and nine things at home are no longer what they were. Each time one of the two children lies. For the tenth nobody confesses, behind a newspaper.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const boy = person('boy');
const girl = person('girl', { hair: 'buns' });

export default lookAlikes({
  id: 29828,
  name: '谁在说谎',
  title: '九件坏事，抓住说谎的',
  levelType: '真假',
  view: { at: [0, 0], width: 660 },
  pick: '说谎',
  voice: 'boy',
  denied: '我说的都是真的',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'woman' },
    talk2: { at: [-170, 152], voice: 'man' },
  },
  lines: {
    start: ['talk1', '我就下楼买根葱，家里坏了九样'],
    start2: ['talk1', '谁干的，看着我眼睛说'],
    wrong: ['talk1', '这回真不是，耳朵没红'],
    wrong_2: ['talk1', '冤枉孩子了，今晚给他加个蛋'],
    wrong_3: ['talk1', '说真话的哭了，说谎的在哄'],
    lose: ['talk1', '葱呢，葱也没了'],
    trapped: ['talk1', '都认了，连地震都认了'],
    win: ['talk1', '九样都认了，沙发上的洞呢'],
    win2: ['talk2', '咳，可能是本来就有'],
    win3: ['talk1', '你报纸拿反了'],
  },
  fakes: [boy, girl],
  reals: [girl, boy],
  tests: [
    {
      what: ['vase', '碎花瓶'],
      fake: ['lookAround', 'worried', '它想不开，自己跳的'],
      real: ['no', 'neutral', '我在写作业，墨水还没干'],
      caught: '我劝过它，没劝住',
    },
    {
      what: ['icon:chocolate-bar', '巧克力'],
      fake: ['coverEyes', 'smug', '嘴边这圈，是胡子'],
      real: ['still', 'neutral', '我吃了一块，那是去年'],
      caught: '胡子是甜的，你尝尝',
    },
    {
      what: ['icon:crayon', '墙上的画'],
      fake: ['point', 'worried', '那只恐龙，一直住墙里'],
      real: ['no', 'sad', '我的蜡笔借出去，就没回来'],
      caught: '不是恐龙，画的是你',
    },
    {
      what: ['remote', '遥控器'],
      fake: ['wipe', 'worried', '电视发烧了，我在给它降温'],
      real: ['sleep', 'sleepy', '我在睡午觉，枕头印还在'],
      caught: '烧到三十九集了',
    },
    {
      what: ['quilt', '湿被子'],
      fake: ['shake', 'shy', '昨晚下雨，就下我床上'],
      real: ['give', 'happy', '我的是干的，借你一半'],
      caught: '还打雷了，可吓人了',
    },
    {
      what: ['icon:scissors', '剪刀'],
      fake: ['talk', 'worried', '狗说它热，是它先开口的'],
      real: ['hug', 'sad', '我给它戴了帽子，它照完镜子哭了'],
      caught: '后面那撮是造型，别动',
    },
    {
      what: ['icon:page-with-curl', '考卷'],
      fake: ['argue', 'worried', '九分，倒过来就是六分，不低了'],
      real: ['give', 'shy', '八十二，错的我改好了'],
      caught: '横过来看，还能再躺一会',
    },
    {
      what: ['piggyBank', '存钱罐'],
      fake: ['think', 'worried', '小猪说它撑，让我掏出来点'],
      real: ['shake', 'happy', '我的还在响，你听'],
      caught: '我给它留了一颗扣子',
    },
    {
      what: ['icon:telephone', '老师来电'],
      fake: ['phone', 'scared', '您找他呀，他搬家了'],
      real: ['phone', 'happy', '老师好，他在，他在桌子底下'],
      caught: '搬到桌子底下了',
    },
  ],
  trap: ['icon:money-bag', '零花钱', '你已游戏失败，钱不能拖给嫌疑人'],
  game: {
    place: picture(backdrop('livingRoom', 'day')),
    mainSk: figure(
      person('mother', {
        slots: { cong: { icon: 'leafy-green', at: 'handRight', size: 90 } },
        acts: { animation: { motion: 'handsOnHips', mood: 'angry' }, at_win3: { motion: 'crossArms', mood: 'smug' } },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win: picture('icon:hole', { at: [100, -130], size: 110, hidden: true }),
    after_win2: figure(
      person('father', {
        slots: { bao: { icon: 'newspaper', at: 'chest', size: 130, dy: 20, z: 70 } },
        acts: { animation: { motion: 'still', mood: 'worried' }, at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-190, -300], scale: 0.86, hidden: true },
    ),
  },
});
