// The school play needs eighteen little heroes with wheels of fire, and half of those who have come
// are real ones. A mother has to pick up her son. She takes the one who has done his homework.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/** On the forehead, and it stays there when the robe is off. */
const hongdian = { icon: 'red-circle', at: 'face', size: 13, dy: -42, z: 79 } as const;
const hero = (
  color: 'red' | 'orange' | 'pink',
  acts: Readonly<Record<string, { motion: 'still' | 'cry'; mood: 'shocked' | 'cry' }>> = {},
) =>
  person('boy', {
    acts,
    wears: 'robe',
    color,
    hair: 'buns',
    hairColor: 'black',
    slots: {
      hongdian,
      lun1: { icon: 'draw:fireWheel', at: 'feet', size: 80, dx: -40 },
      lun2: { icon: 'draw:fireWheel', at: 'feet', size: 80, dx: 40 },
    },
  });
/** The mother has brought what a day with so many sons takes. */
const holds = (icon: string, size = 80) => ['still', 'neutral', '', { icon, at: 'handRight', size }] as const;
const melon = { icon: 'draw:melon', at: 'beside', size: 84, dx: -14 } as const;
const slices = [-50, -20, 10].map(dx => ({ icon: 'watermelon', at: 'beside', size: 50, dx }) as const);
const sparrow = (x: number, y: number) =>
  figure(animal('bird', { acts: { animation: 'float' } }), { at: [x, y], scale: 0.42 });

export default seatedPairScene({
  id: 30638,
  name: '哪个哪吒是假的',
  title: '找出九个假哪吒',
  set: { doubleTapSeconds: 0.25 },
  levelType: '真假',
  view: { at: [0, 35], width: 660 },
  pick: '假的',
  voice: 'boy',
  them: '两个哪吒',
  fromRight: true,
  right: '好吧，我妈给我报的名',
  wrong: '我真会飞，就是今天没劲',
  host: {
    who: person('mother', {
      pose: 'sit',
      wears: 'palace',
      color: 'purple',
      hair: 'palace',
      hairColor: 'black',
      acts: { at_win2: { motion: 'hug', mood: 'love' }, at_win4: { motion: 'pray', mood: 'worried' } },
    }),
    voice: 'woman',
    scale: 0.76,
  },
  cast: [hero('red'), hero('orange'), hero('pink')],
  unmasked: [
    person('schoolboy', { mood: 'shy', slots: { hongdian } }),
    person('schoolboy', { hair: 'spiky', mood: 'shy', slots: { hongdian } }),
    person('schoolboy', { hair: 'curly', hairColor: 'brown', mood: 'shy', slots: { hongdian } }),
  ],
  bubbles: { talk2: { at: [-170, 100], who: 'new_win' } },
  lines: {
    start: ['host', '我来接儿子，怎么有十八个'],
    start2: ['host', '九个是演的，会闯祸的才是真的'],
    lose: ['host', '他也在等妈妈，等的不是我'],
    win: ['host', '好了，真的假的分开站'],
    win2: ['host', '写完作业的那个，跟妈回家'],
    win3: ['talk2', '娘，我才是你亲生的'],
    win4: ['host', '娘知道，所以才选他'],
  },
  vain: { huoba: ['host', '火苗太小，找风吹一吹'] },
  openers: {
    chuang: {
      by: 'double',
      was: 'window',
      now: [drawProp('window', { open: 1 }), 145],
      called: '窗户',
      at: [-290, 205],
      size: 147,
    },
  },
  tools: {
    huoba: {
      what: [collage(['stick', 0, 0, 110], ['fire', 34, 58, 80]), '火把'],
      onto: 'after_chuang',
      where: '打开的窗户',
      says: ['host', '风一吹，火更旺了'],
    },
  },
  tests: [
    {
      id: 1,
      host: holds('mobile-phone', 64),
      what: ['shuttlecock', '毽子'],
      fake: [
        'kick',
        'worried',
        '一个，两个，没了',
        { icon: 'draw:shuttlecock', at: 'feet', size: 70, dx: 84, dy: 14, z: 95 },
      ],
      real: [
        'kick',
        'joy',
        '踢上去了，明年下来',
        { icon: 'draw:shuttlecock', at: 'feet', size: 70, dx: 118, dy: -560 },
      ],
      caught: '我体育刚及格',
    },
    {
      id: 2,
      host: holds('t-shirt'),
      what: ['waterBottle', '一瓶水'],
      fake: ['drink', 'happy', '多喝水，老师说的'],
      real: ['no', 'worried', '别，我一喝，东海就浅了'],
      caught: '老师还说，喝完要上厕所',
    },
    {
      id: 3,
      host: holds('lipstick', 64),
      what: ['icon:mirror', '镜子'],
      fake: ['wipe', 'worried', '额头那个红点，快掉了'],
      real: ['think', 'bored', '三个头，先洗哪个'],
      caught: '红点是番茄酱，你尝尝',
    },
    {
      id: 4,
      host: holds('draw:cup', 64),
      what: ['icon:kitchen-knife', '菜刀'],
      says: ['host', '帮我切个瓜'],
      first: ['still', 'neutral', '', melon, { icon: 'kitchen-knife', at: 'feet', size: 98, dx: 84, dy: 14, z: 95 }],
      fake: ['no', 'scared', '我妈不让碰，我妈呢', melon],
      real: ['still', 'joy', '切好了，三百片，不够再切', ...slices],
      caught: '我用勺子挖，行吗',
    },
    {
      id: 5,
      host: holds('takeout-box'),
      what: ['seeds', '鸟食'],
      says: ['host', '鸟都飞来了'],
      fake: ['clap', 'joy', '小鸟小鸟，一共三只'],
      real: ['jump', 'joy', '等等我，我跟它们飞一圈'],
      caught: '数对了，有小红花吗',
    },
    {
      id: 6,
      host: holds('draw:fan', 90),
      by: 'tap',
      what: ['loudspeaker', '音箱'],
      now: 'loudspeaker',
      tips: '点击音箱',
      says: ['host', '喊一声爸爸'],
      fake: ['shout', 'joy', '爸，下班带只炸鸡'],
      real: ['no', 'scared', '不喊，他手里有座塔'],
      caught: '要辣的，谢谢爸',
    },
    {
      id: 7,
      what: ['icon:crystal-ball', '灵珠'],
      fake: ['think', 'neutral', '这弹珠真大，换我三颗行不'],
      real: ['hug', 'shocked', '我说肚子里怎么空空的'],
      caught: '四颗，不能再多了',
    },
    {
      id: 8,
      host: holds('draw:vase', 90),
      what: ['fire', '大火'],
      behind: 'huoba',
      fake: ['run', 'scared', '快打电话，捂鼻子，弯腰走'],
      real: ['happy', 'smug', '再大点，我刚有点暖和'],
      caught: '我们学校演习过，我第三名',
    },
    {
      id: 9,
      host: holds('draw:towel'),
      part: 'hands',
      by: 'hold',
      tips: '长按一个哪吒的手',
      says: ['host', '手拉好，过马路'],
      first: ['give', 'happy'],
      fake: ['give', 'happy', '一停二看，走斑马线'],
      real: ['give', 'smug', '抓紧，我们从上面过'],
      caught: '还有三通过，我背得可熟了',
    },
  ],
  room: {
    place: picture(backdrop('room', 'festive')),
    seat: picture('armchair', { stands: [0, -255], size: 230 }),
  },
  game: {
    while_5: group({ one: sparrow(-305, 10), two: sparrow(300, 80), three: sparrow(-290, 160) }, { hidden: true }),
    while_6: picture('notes', { at: [-150, -535], size: 76, hidden: true, has: [component('NodeAnimation')] }),
    after_lose: figure(person('schoolboy', { mood: 'sad' }), { at: [-190, -300], scale: 0.86, hidden: true }),
    after_win: figure(person('schoolboy', { mood: 'happy', acts: { at_win2: { motion: 'wave', mood: 'joy' } } }), {
      at: [190, -300],
      scale: 0.86,
      hidden: true,
    }),
    new_win: figure(
      hero('red', { at_win2: { motion: 'still', mood: 'shocked' }, at_win4: { motion: 'cry', mood: 'cry' } }),
      { at: [-190, -300], scale: 0.86, hidden: true },
    ),
  },
});
