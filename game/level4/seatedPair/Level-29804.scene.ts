// The monkeys have the best hot spring of the mountain, and men in fur sneak into it. Thrown out, they complain: somebody with a tail has been seen at their own baths.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const monkeys = [animal('monkey'), animal('monkey', { color: 'grey' }), animal('monkey', { color: 'orange' })];
const bather = { wears: 'shorts', mood: 'shy', slots: { jin: { icon: 'draw:towel', at: 'head', size: 90 } } } as const;

export default lookAlikes({
  id: 29804,
  name: '澡堂混进了谁',
  title: '找出九只假猴子',
  levelType: '真假',
  view: { at: [0, -55], width: 660 },
  pick: '是人',
  voice: 'boy',
  known: '你是怎么识破我的伪装的',
  denied: '我真的是冤枉的呀',
  bubbles: {
    talk1: { at: [0, 130], tail: 'right', voice: 'oldMan' },
    talk2: { at: [-170, 152], voice: 'man' },
    talk3: { at: [170, 60], tail: 'right', voice: 'baby' },
  },
  lines: {
    start: ['talk1', '有臭男人混进我们浴室，你把他们全揪出来'],
    start2: ['talk1', '是猴的留下，是人的买票去'],
    wrong: ['talk1', '那是我三舅，亲的'],
    wrong_2: ['talk1', '它屁股都泡红了，哦，本来就红'],
    wrong_3: ['talk1', '你赶错猴了，它在树上骂你'],
    lose: ['talk1', '一池子人，还问我有没有茶'],
    trapped: ['talk1', '都喝饱了，池子里的水又多了'],
    win: ['talk1', '人都出去了，真清净'],
    win2: ['talk2', '凭什么，你们猴也来我们澡堂'],
    win3: ['talk3', '搓背的师傅，还夸我毛顺'],
  },
  trap: ['icon:cup-with-straw', '水杯', '你已游戏失败，水杯不能拖给女人'],
  fakes: monkeys,
  reals: monkeys,
  unmasked: [
    person('man', bather),
    person('man', { ...bather, hair: 'balding' }),
    person('boss', { ...bather, color: 'blue' }),
  ],
  tests: [
    {
      what: ['icon:banana', '香蕉'],
      fake: ['eat', 'smug', '先剥皮，拿纸巾垫着，小口吃'],
      real: ['eat', 'joy', '皮也香，把也香'],
      caught: '垃圾桶在哪，我不乱扔',
    },
    {
      what: ['comb', '梳子'],
      says: ['talk1', '互相抓抓毛'],
      fake: ['scared', 'worried', '轻点，别碰后面的拉链'],
      real: ['happy', 'love', '左边，那只别抓，是我养的'],
      caught: '拉链卡住了，帮个忙',
    },
    {
      what: ['icon:mobile-phone', '手机'],
      fake: ['phone', 'worried', '喂，老婆，我在加班'],
      real: ['throw', 'evil', '扔水里，它还会冒泡'],
      caught: '别跟我老婆说，求你了',
    },
    {
      what: ['icon:soap', '肥皂'],
      fake: ['lookAround', 'happy', '搓背的师傅几点上班'],
      real: ['eat', 'disgusted', '硬，还吐泡泡，不甜'],
      caught: '那我自己搓，够不着的地方算了',
    },
    {
      what: ['rope', '树藤'],
      fake: ['no', 'scared', '太高了，我等电梯'],
      real: ['jump', 'joy', '荡过去，再荡回来，白荡'],
      caught: '三楼以上我都坐电梯',
    },
    {
      what: ['towel', '毛巾'],
      fake: ['still', 'happy', '叠成小方块，顶头上，舒服'],
      real: ['pull', 'joy', '一人一头，扯着玩'],
      caught: '毛巾押金能退吗',
    },
    {
      what: ['icon:peach', '桃子'],
      fake: ['think', 'neutral', '多少钱一斤，包甜吗'],
      real: ['sneak', 'evil', '抢的才甜，买的酸'],
      caught: '那给我来两斤抢的',
    },
    {
      what: ['icon:camera', '游客的相机'],
      fake: ['wave', 'joy', '茄子，拍我这边'],
      real: ['attack', 'evil', '他帽子不错，归我了'],
      caught: '拍了我吗，能发我吗',
    },
    {
      what: ['icon:thermometer', '温度计'],
      fake: ['nod', 'smug', '四十二度，再撒点玫瑰花瓣'],
      real: ['hop', 'shocked', '烫，烫，再来，烫'],
      caught: '没花瓣，香菜也行',
    },
  ],
  game: {
    place: picture(backdrop('forest', 'evening')),
    shui: picture('puddle', { at: [0, -215], size: [720, 190] }),
    qi: picture('steam', { at: [-150, 40], size: 190, opacity: 170 }),
    qi2: picture('steam', { at: [210, 70], size: 190, opacity: 170 }),
    mainSk: figure(
      animal('monkey', {
        color: 'white',
        mood: 'bored',
        slots: { guan: { icon: 'crown', at: 'head', size: 100 } },
        acts: { at_win: { motion: 'happy', mood: 'joy' }, at_win3: { motion: 'coverEyes', mood: 'shy' } },
      }),
      { at: [0, -240], scale: 0.84 },
    ),
    after_win2: figure(person('man', { ...bather, mood: 'angry', acts: { animation: 'argue' } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
    after_win3: figure(
      animal('monkey', { mood: 'joy', slots: { jin: { icon: 'draw:towel', at: 'head', size: 90 } } }),
      { at: [190, -300], scale: 0.7, hidden: true },
    ),
  },
});
