// One of each two is a robot. Whoever passes the test for robots at once is one, because people need three tries. The guard needs more.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const staff = [
  person('clerk', { color: 'blue' }),
  person('woman', { wears: 'suit', hair: 'bob', hairColor: 'black' }),
  person('clerk', { color: 'plum', hair: 'messy' }),
];
const antenna = { tianxian: { icon: 'satellite-antenna', at: 'head', size: 100, dy: -30 } } as const;

export default lookAlikes({
  id: 28214,
  name: '两人必有一假',
  title: '找出九个机器人',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '机器人',
  voice: 'man',
  denied: '我是真人，我会拖延',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [-150, 260], voice: 'woman', mood: 'bored' },
  },
  lines: {
    start: ['talk1', '每两个里，有一个是机器人'],
    start2: ['talk1', '验证题做得快的，都别放过'],
    wrong: ['talk1', '他会骂人，是真人'],
    wrong_2: ['talk1', '这个上班打瞌睡，错不了，真人'],
    wrong_3: ['talk1', '人家哭了，没漏电'],
    lose: ['talk1', '真人都回家了，楼里真安静'],
    win: ['talk1', '九台全下班了，我也打个卡'],
    win2: ['talk2', '请选出图中所有的自行车'],
    win3: ['talk1', '等下，这个轮子算不算'],
    win4: ['talk2', '验证失败，请机器人离开'],
  },
  fakes: staff,
  reals: staff,
  unmasked: [
    person('clerk', { color: 'grey', skin: 'blue', hair: 'none', mood: 'shocked', slots: antenna }),
    person('woman', { wears: 'suit', color: 'grey', skin: 'blue', hair: 'none', mood: 'shocked', slots: antenna }),
    person('clerk', { color: 'grey', skin: 'blue', hair: 'none', mood: 'shocked', slots: antenna }),
  ],
  tests: [
    {
      what: ['trafficLight', '红绿灯'],
      says: ['talk1', '图里有几个红绿灯'],
      fake: ['nod', 'happy', '三个，还有半个在格子边上'],
      real: ['angry', 'angry', '又错了？再来，第六次了'],
      caught: '答对了也要抓，没道理',
    },
    {
      what: ['icon:battery', '电池'],
      fake: ['eat', 'love', '闻着真香，是新鲜的五号'],
      real: ['think', 'neutral', '转一转，还能撑半个月'],
      caught: '我就尝了尝正极',
    },
    {
      what: ['icon:magnet', '吸铁石'],
      fake: ['pull', 'shy', '我怎么靠过来了，是缘分吧'],
      real: ['no', 'bored', '吸我干嘛，我身上没钱'],
      caught: '松手呀，我自己走不开',
    },
    {
      what: ['icon:umbrella-with-rain-drops', '一场雨'],
      fake: ['shake', 'scared', '进水了，快把我埋米里'],
      real: ['shake', 'cold', '湿透了，正好请病假'],
      caught: '三天后再开机，谢谢',
    },
    {
      what: ['icon:hot-beverage', '咖啡'],
      fake: ['drink', 'happy', '加满，九十五号'],
      real: ['sleep', 'sleepy', '没用，喝完更困'],
      caught: '怪不得跑起来有豆子味',
    },
    {
      what: ['icon:screwdriver', '螺丝刀'],
      fake: ['happy', 'love', '往左一点，对，好舒服'],
      real: ['scared', 'worried', '你先放下，工资好商量'],
      caught: '后背那颗，我自己够不着',
    },
    {
      what: ['icon:cat', '猫'],
      fake: ['still', 'neutral', '是猫，也可能是面包'],
      real: ['hug', 'love', '让我吸一口，就一口'],
      caught: '它趴着的时候，真像面包',
    },
    {
      what: ['icon:page-with-curl', '用户协议'],
      fake: ['nod', 'joy', '八十页，我看完了，很感人'],
      real: ['push', 'bored', '同意，同意，下一步'],
      caught: '第五十二页我还哭了',
    },
    {
      what: ['carpet', '跳舞毯'],
      fake: ['dance', 'neutral', '左，右，左，右，左'],
      real: ['shake', 'dizzy', '我左边是哪边来着'],
      caught: '音乐停了我才能停',
    },
  ],
  game: {
    place: picture(backdrop('office')),
    ji: picture('computer', { at: [-262, 150], size: 150 }),
    mainSk: figure(
      person('policeman', {
        acts: { at_win3: { motion: 'think', mood: 'worried' }, at_win4: { motion: 'leave', mood: 'cry' } },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
  },
});
