// A mosquito has bitten a ghost once and still has cold teeth. Tonight she wants to be sure who of the two is warm. So is the hand that has been waiting for her.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const women = [
  person('woman', { wears: 'pyjamas', hair: 'long', hairColor: 'black' }),
  person('woman', { wears: 'pyjamas', color: 'sky', hair: 'long', hairColor: 'black' }),
];
const buzz = component('NodeAnimation', { size: 14, seconds: 1 });

export default lookAlikes({
  id: 27768,
  name: '哪个不是人',
  title: '帮蚊子挑出九个不是人的',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '不咬她',
  voice: 'woman',
  known: '你是怎么发现我的',
  denied: '不是的，我不是诡',
  bubbles: {
    talk1: { at: [0, 190], tail: 'right', voice: 'baby' },
    talk2: { at: [170, 152], tail: 'right', voice: 'woman' },
    talk3: { at: [-170, 152], voice: 'ghost' },
  },
  lines: {
    start: ['talk1', '饿三天了，这口不能咬错'],
    start2: ['talk1', '上回咬了个诡，牙都凉了'],
    wrong: ['talk1', '这个热乎，你赶她干嘛'],
    wrong_2: ['talk1', '我的晚饭，让你气哭了'],
    wrong_3: ['talk1', '她有血，我看见她脸红了'],
    lose: ['talk1', '热的全走了，我去咬冰棍吧'],
    trapped: ['talk1', '蚊香一点，头晕的是我'],
    win: ['talk1', '就剩热的了，开饭'],
    win2: ['talk2', '啪'],
    win3: ['talk3', '小蚊子，来，跟我们一起飘'],
  },
  fakes: women,
  reals: women,
  unmasked: [person('ghost', { mood: 'shy' })],
  opener: {
    name: '抽屉',
    by: 'down',
    shut: 'nightstand',
    open: drawProp('nightstand', { open: 1 }),
    at: { stands: [-312, -205], size: 125 },
  },
  tests: [
    {
      what: ['rice', '米饭'],
      fake: ['still', 'happy', '我闻闻就饱了'],
      real: ['eat', 'happy', '菜呢，没菜我也行'],
      caught: '闻着真香，像我奶奶烧的',
    },
    {
      what: ['icon:flashlight', '手电筒'],
      inside: true,
      fake: ['still', 'neutral', '影子？我出门没带'],
      real: ['coverEyes', 'angry', '别照，我没化妆'],
      caught: '影子怕黑，在家呢',
    },
    {
      what: ['icon:thermometer', '体温计'],
      fake: ['nod', 'happy', '零下四度，今天精神不错'],
      real: ['pray', 'worried', '求你了，三十八度，我想请假'],
      caught: '夏天跟我合租，省空调',
    },
    {
      what: ['icon:mobile-phone', '手机'],
      fake: ['shake', 'worried', '怎么拨号，我摇了半天了'],
      real: ['scared', 'scared', '只剩百分之一，快救救它'],
      caught: '我那会，打电话要先喊接线员',
    },
    {
      what: ['mirror', '镜子'],
      fake: ['lookAround', 'worried', '没人呀，谁在用我的梳子'],
      real: ['cry', 'shocked', '完了，长痘了'],
      caught: '照不见好，一百年没嫌过自己',
    },
    {
      what: ['icon:rooster', '大公鸡'],
      fake: ['scared', 'scared', '天亮了？我得赶末班雾'],
      real: ['coverEars', 'angry', '炖了，现在就炖'],
      caught: '它一叫，我就得下班',
    },
    {
      what: ['slippers', '拖鞋'],
      fake: ['float', 'happy', '不用，我脚不沾地'],
      real: ['hop', 'worried', '谁的，里面是湿的'],
      caught: '走路多累，你也试试飘',
    },
    {
      what: ['nailClippers', '指甲钳'],
      fake: ['haunt', 'shy', '剪三百年了，才剪到小拇指'],
      real: ['no', 'worried', '别剪，我还要拆快递'],
      caught: '帮我剪另一只，够不着',
    },
    {
      what: ['icon:balance-scale', '秤'],
      fake: ['float', 'joy', '还是零，真稳定'],
      real: ['no', 'bored', '这是称西瓜的，让我下来'],
      caught: '我吃啥都是零',
    },
  ],
  trap: ['icon:fire', '蚊香'],
  game: {
    room: picture(backdrop('bedroom', 'night')),
    before_win3: picture('icon:mosquito', { at: [0, 60], size: 170, has: [buzz] }),
    after_win: figure(
      person('woman', {
        wears: 'pyjamas',
        hair: 'long',
        hairColor: 'black',
        acts: { at_win2: { motion: 'clap', mood: 'evil' }, at_win3: { motion: 'sleep', mood: 'asleep' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: group(
      {
        ghost: figure(person('ghost', { mood: 'happy', acts: { animation: 'float' } }), {
          at: [-190, -300],
          scale: 0.86,
        }),
        wen: picture('icon:mosquito', { at: [0, 110], size: 150, opacity: 120, has: [buzz] }),
      },
      { hidden: true },
    ),
  },
});
