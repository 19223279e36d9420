// Nine pairs of sisters are back from the mountain, and one of each two is a snake. A young priest has tests for them.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

const tail = { icon: 'draw:snakeTail', at: 'feet', size: 150, dx: 60, dy: -30 } as const;
const mirrored = collage(['icon:mirror', 0, 0, 130], [portrait(animal('snake', { mood: 'scared' })), 0, 12, 74]);
const mouse = { icon: 'mouse', at: 'feet', size: 70, dx: 40, dy: 12, z: 95 } as const;
const tongue = { look: 'forkedTongue' } as const;

export default seatedPairScene({
  id: 29882,
  name: '金碗照出妖怪',
  title: '找出假女孩',
  levelType: '真假',
  view: { at: [0, 10], width: 660 },
  voice: 'girl',
  pick: '抓她',
  them: '两个女孩',
  right: '算你眼尖，我溜了',
  wrong: '冤枉呀，我真是人',
  host: {
    who: person('boy', {
      wears: 'robe',
      color: 'gold',
      hair: 'topknot',
      hairColor: 'black',
      slots: {
        after_win2: {
          icon: 'draw:furTail',
          color: 'orange',
          at: 'feet',
          size: 200,
          dx: 80,
          dy: -70,
          z: -1,
          hidden: true,
        },
        ears: { look: 'catEarsHat', color: 'orange', hidden: true },
      },
      acts: {
        at_win: { motion: 'happy', mood: 'joy' },
        at_win2: { motion: 'coverEyes', mood: 'shocked', shows: ['ears'] },
      },
    }),
    voice: 'boy',
    called: '小道士',
    scale: 0.95,
  },
  cast: [
    person('consort', { hair: 'buns', color: 'teal' }),
    person('consort', { hair: 'buns', color: 'purple' }),
    person('consort', { hair: 'buns', color: 'orange' }),
  ],
  unmasked: [animal('snake', { mood: 'scared' })],
  bubbles: { snake: { at: [-170, 70], who: 'after_lose2', voice: 'woman' } },
  lines: {
    start: ['host', '九对姐妹，每对混进一条蛇'],
    win: ['host', '九条全抓完了，这碗真好使'],
    win2: ['host', '坏了，照到我自己了'],
    win3: ['host', '别看了，狐狸不算蛇'],
    lose: ['host', '我数数，怎么还少了一条'],
    lose2: ['snake', '小道长，留下来陪我吃饭呀'],
  },
  vain: { prop_5: ['host', '扇子给我，风我来扇'] },
  openers: {
    drawerBox: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' },
  },
  tools: {
    moveBox_8: {
      what: [drawProp('sprayBottle', { color: 'gold' }), '金漆'],
      behind: 'drawerBox',
      onto: 'prop_10',
      where: '碗',
      ends: 'prop_10',
    },
  },
  tests: [
    {
      id: 1,
      what: ['icon:thermometer', '温度计'],
      says: ['host', '先量个体温'],
      first: ['still', 'neutral'],
      fake: ['still', 'cold', '屋里几度，我就几度'],
      real: ['nod', 'worried', '三十七度，手心有点汗'],
    },
    {
      id: 2,
      what: ['wineJar', '雄黄酒'],
      says: ['host', '雄黄酒，一人闻一下'],
      first: ['drink', 'happy'],
      fake: ['nod', 'dizzy', '喝多了，两条腿软成一条', tail],
      real: ['laugh', 'joy', '真冲，再闻一下'],
    },
    {
      id: 3,
      what: ['icon:mouse', '老鼠'],
      says: ['host', '看看我养的老鼠'],
      first: ['still', 'neutral', '', mouse],
      fake: ['nod', 'hungry', '好可爱，有大份的吗', tongue],
      real: ['scared', 'scared', '妈耶，它踩我新鞋了', mouse],
    },
    {
      id: 4,
      by: 'double',
      at: [-290, 215],
      size: 170,
      was: 'curtains',
      now: drawProp('curtains', { open: 1 }),
      tips: '双击拉开窗帘',
      says: ['host', '晒晒太阳'],
      fake: ['still', 'sleepy', '晒热了，我才动得了'],
      real: ['coverEyes', 'worried', '完了，我没涂防晒'],
    },
    {
      id: 5,
      what: ['icon:folding-hand-fan', '扇子'],
      to: 'host',
      host: ['wipe', 'joy'],
      says: ['host', '起风咯'],
      fake: ['lookAround', 'smug', '隔壁在炖鸡，我舌头闻到的', tongue],
      real: ['coverEars', 'shocked', '我的刘海，刚梳好的'],
    },
    {
      id: 6,
      what: ['icon:mirror', '镜子'],
      says: ['host', '照照镜子'],
      first: ['still', 'neutral'],
      fake: ['shake', 'scared', '镜子坏了，里面那条不是我', { icon: mirrored, size: 130 }],
      real: ['no', 'shocked', '牙上有菜，你们咋不说', { look: 'leafOnTeeth' }],
    },
    {
      id: 7,
      what: ['gourd', '葫芦'],
      says: ['host', '我叫一声，你敢答应吗'],
      first: ['lookAround', 'neutral'],
      fake: ['no', 'scared', '不敢，我怕生'],
      real: ['wave', 'happy', '哎，叫我干啥'],
    },
    {
      id: 8,
      what: [drawProp('bowl', { color: 'gold' }), '金碗'],
      at: [0, -580], // where the empty one was
      behind: 'moveBox_8',
      says: ['host', '金碗来了，妖怪现形'],
      first: ['lookAround', 'happy'],
      fake: ['shake', 'dizzy', '快拿开，这漆味熏得我直打卷', tail, tongue],
      real: ['clap', 'love', '真金的吗，我能咬一口不'],
    },
    {
      id: 9,
      what: ['icon:toothbrush', '牙刷'],
      says: ['host', '都把牙刷刷'],
      first: ['eat', 'neutral'],
      fake: ['still', 'joy', '我就两颗牙，一下就刷完了', { look: 'fangs' }],
      real: ['nod', 'shy', '轻点，我有颗蛀牙'],
    },
    {
      id: 10,
      what: [drawProp('bowl', { empty: 1 }), '碗'],
      trap: '你已游戏失败，碗不能拖给女孩',
      ends: 8,
      says: ['host', '这碗照不出来，得是金的'],
      fake: ['no', 'bored', '空的呀，我还以为开饭了'],
      real: ['no', 'bored', '小道长，化缘请走后门'],
    },
  ],
  room: {
    room: picture(backdrop('room', 'festive')),
    window: picture(drawProp('window', { sunny: 1 }), { at: [-290, 215], size: 150 }),
    after_win2: picture('rays', { at: [0, -60], size: 560, hidden: true }),
  },
  game: {
    while_4: picture('lightBeam', { at: [-90, -30], size: [420, 660], angle: 38, opacity: 150, hidden: true }),
    after_win: picture(drawProp('bowl', { color: 'gold' }), { at: [0, -275], size: 100, hidden: true }),
    after_lose2: figure(animal('snake', { mood: 'joy' }), { at: [-190, -300], scale: 0.86, hidden: true }),
  },
});
