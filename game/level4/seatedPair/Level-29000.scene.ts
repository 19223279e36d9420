// A doorman looks for false ladies: the more elegant, the faker. The real ones slurp, since they have only come for breakfast. The club is next door.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const ladies = [
  person('beauty'),
  person('beauty', { color: 'purple', hair: 'bun' }),
  person('beauty', { color: 'teal', hair: 'wavy', hairColor: 'chestnut' }),
];

export default lookAlikes({
  id: 29000,
  name: '名媛有点假',
  title: '找出八个假名媛',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '假名媛',
  voice: 'woman',
  known: '你是怎么识破我的',
  denied: '是不是误会了',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [170, 152], tail: 'right', voice: 'woman' },
    talk3: { at: [-170, 152], voice: 'man' },
  },
  lines: {
    start: ['talk1', '最近有以下假名媛伪装混进我们俱乐部，你注意一些'],
    start2: ['talk1', '越优雅的，越要查'],
    wrong: ['talk1', '这位是真的，鞋都穿反了'],
    wrong_2: ['talk1', '她打嗝那么响，你还怀疑'],
    wrong_3: ['talk1', '真名媛走了，她还顺走个碗'],
    lose: ['talk1', '满屋子翘兰花指，都端不稳碗'],
    trapped: ['talk1', '都打喷嚏了，白送一束花'],
    win: ['talk1', '真名媛，里面请'],
    win2: ['talk2', '什么媛，我来喝豆浆的'],
    win3: ['talk3', '小伙子，俱乐部在隔壁'],
  },
  fakes: ladies,
  reals: ladies,
  tests: [
    {
      what: ['icon:shortcake', '蛋糕'],
      fake: ['phone', 'smug', '别动，它的左脸更上镜'],
      real: ['eat', 'joy', '没了，就一口的事'],
      caught: '差一张就凑满九张了',
    },
    {
      what: ['icon:radio', '收音机'],
      says: ['talk1', '放段天气预报'],
      fake: ['pray', 'love', '这首交响乐，我在巴黎哭过'],
      real: ['run', 'shocked', '有雨？我被子还在楼顶'],
      caught: '那阵雨，写得真有层次',
    },
    {
      what: ['icon:flashlight', '手电筒'],
      fake: ['handsOnHips', 'smug', '打左边，右脸今天休息'],
      real: ['coverEyes', 'angry', '晃谁呢，我碗里都是光'],
      caught: '右脸还没修好',
    },
    {
      what: ['icon:mouse', '老鼠'],
      fake: ['nod', 'worried', '哦，是进口的仓鼠吧'],
      real: ['stomp', 'angry', '鞋呢，谁借我一只鞋'],
      caught: '抱我走，快，它看我了',
    },
    {
      what: ['icon:high-heeled-shoe', '高跟鞋'],
      says: ['talk1', '站了三小时了，累不累'],
      fake: ['still', 'cry', '不累，脚已经不是我的了'],
      real: ['kick', 'joy', '早脱了，给你当门挡'],
      caught: '有椅子吗，地上也行',
    },
    {
      what: ['icon:magnet', '吸铁石'],
      fake: ['pull', 'shocked', '我的纯金项链，怎么飞了'],
      real: ['think', 'neutral', '吸走了我的开瓶器'],
      caught: '金的也会想家',
    },
    {
      what: ['icon:clipboard', '登记表'],
      says: ['talk1', '请写下名字'],
      fake: ['write', 'smug', '伊丽莎白，后面是桂芳'],
      real: ['write', 'happy', '王桂芳，要写饭量吗'],
      caught: '桂芳也很国际的',
    },
    {
      what: ['pipe', '水管'],
      by: 'hold',
      at: { at: [-290, 170], size: 120 },
      says: ['talk1', '不好，爆了'],
      fake: ['coverEyes', 'scared', '别看，我的脸在往下流'],
      real: ['clap', 'happy', '拿盆，拿盆，能洗三天菜'],
      caught: '刚才那张脸，画了四小时',
    },
  ],
  trap: ['icon:bouquet', '花', '你已游戏失败，花不能拖给女人'],
  game: {
    place: picture(backdrop('restaurant', 'evening')),
    while_8: picture('splash', { at: [-270, 60], size: 220, hidden: true }),
    mainSk: figure(person('groom', { color: 'wine', acts: { at_win3: { motion: 'coverEyes', mood: 'shy' } } }), {
      at: [0, -240],
      scale: 0.74,
    }),
    after_win2: figure(
      person('beauty', {
        mood: 'happy',
        slots: { wan: { icon: 'draw:bowl', at: 'handLeft', size: 90 } },
        acts: { animation: 'drink' },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('chef', { mood: 'happy', acts: { animation: 'point' } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
