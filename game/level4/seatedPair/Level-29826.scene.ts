// Everybody who comes home to the village for the New Year is somebody important in the city. Grandma at the gate has nothing to boast of: she only owns the street.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const sun = { slots: { jing: { look: 'sunglasses' } } } as const;
const home = [
  person('clerk', { color: 'navy', ...sun }),
  person('clerk', { color: 'wine', hair: 'slick', ...sun }),
  person('clerk', { color: 'teal', hair: 'messy', ...sun }),
];

export default lookAlikes({
  id: 29826,
  name: '回村装大款',
  title: '找出九个装大款的',
  levelType: '真假',
  view: { at: [0, 10], width: 660 },
  pick: '装的',
  voice: 'man',
  known: '你是怎么发现我的',
  denied: '我真的没有装波呀',
  bubbles: {
    talk1: { at: [0, 150], tail: 'right', voice: 'oldWoman' },
    talk2: { at: [170, 152], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '过年了，回村的全是总裁'],
    start2: ['talk1', '村口这关，先过我'],
    wrong: ['talk1', '他老实，行李箱里全是脏衣服'],
    wrong_2: ['talk1', '这孩子是真累，站着都打呼'],
    wrong_3: ['talk1', '你把给我带药的那个赶跑了'],
    lose: ['talk1', '满村都是总裁，没人喂猪了'],
    trapped: ['talk1', '全收了，一个都没推'],
    win: ['talk1', '别吹了，都回家吃饭'],
    win2: ['talk2', '奶奶，您手里咋这么多钥匙'],
    win3: ['talk1', '哦，街上那一排，都是我的'],
  },
  fakes: home,
  reals: home,
  tests: [
    {
      what: ['icon:tumbler-glass', '井水'],
      fake: ['no', 'smug', '我在城里，只喝进口的'],
      real: ['drink', 'joy', '就是这个味，想它一年了'],
      caught: '进口嘛，就是从嘴进去的',
    },
    {
      what: ['icon:mans-shoe', '皮鞋'],
      fake: ['kick', 'smug', '真皮的，里面的脚也是真的'],
      real: ['hop', 'worried', '脚后跟磨破了，有拖鞋没'],
      caught: '袜子上的洞，是透气款',
    },
    {
      what: ['icon:key', '钥匙'],
      fake: ['wave', 'smug', '我的车太长，进不了村'],
      real: ['think', 'happy', '这是老屋的，锁还认得我吗'],
      caught: '三十七座，师傅还等着回去呢',
    },
    {
      what: ['icon:mobile-phone', '手机'],
      fake: ['phone', 'smug', '喂，那个亿，先放着'],
      real: ['phone', 'happy', '喂，妈，我到村口了，下面吧'],
      caught: '还没开机，我先练练',
    },
    {
      what: ['icon:dog', '大黄'],
      fake: ['scared', 'scared', '别扑，这裤子八万'],
      real: ['hug', 'love', '大黄，你也混成总裁了'],
      caught: '裤子明天下午要还',
    },
    {
      what: ['icon:label', '西装吊牌'],
      fake: ['coverEyes', 'shy', '别剪，我就喜欢它晃来晃去'],
      real: ['laugh', 'shy', '早掉了，面试穿了四年'],
      caught: '七天能退，今天第六天',
    },
    {
      what: ['icon:peanuts', '瓜子花生'],
      fake: ['eat', 'smug', '我们谈大生意的，不吐壳'],
      real: ['eat', 'joy', '给我搬个凳子，从三婶家说起'],
      caught: '咽下去了，有点扎',
    },
    {
      what: ['icon:tear-off-calendar', '日历'],
      fake: ['lookAround', 'smug', '初二就走，纽约那边离不开我'],
      real: ['pray', 'sad', '能待到十五不，十六也行'],
      caught: '纽约，是厂门口那家网吧',
    },
    {
      what: ['icon:identification-card', '名片'],
      fake: ['give', 'smug', '总裁，兼司机，兼保安'],
      real: ['write', 'shy', '没名片，我写您手上吧'],
      caught: '公司就我一个，谁也没闲着',
    },
  ],
  trap: ['icon:red-envelope', '红包', '你已游戏失败，红包不能拖给男孩'],
  game: {
    place: picture(backdrop('village', 'festive')),
    mainSk: figure(
      person('oldWoman', {
        color: 'red',
        slots: { yao: { icon: 'key', at: 'handRight', size: 80, hidden: true } },
        acts: {
          at_win: 'wave',
          at_win2: { motion: 'still', mood: 'shy', shows: ['yao'] },
          at_win3: { motion: 'wave', mood: 'smug', shows: ['yao'] },
        },
      }),
      { at: [0, -240], scale: 0.78 },
    ),
    after_win2: figure(
      person('clerk', { color: 'navy', acts: { animation: 'point', at_win3: { motion: 'bow', mood: 'love' } } }),
      {
        at: [190, -300],
        scale: 0.86,
        hidden: true,
      },
    ),
  },
});
