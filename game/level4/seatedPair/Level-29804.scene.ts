// Nine men in bathrobes sit on the women's side of the bath. They have only come for the melon, which costs money on theirs.

import { oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene, wallHole } from './seatedPair.scene.ts';

/**
 * Makes the three women of the cast, who differ in robe and hair colour alone: bather('pink',
 * 'brown') has the same bun and slippers as the others. The parameter types admit just the colours
 * in use, so a fourth bather in a new colour needs the unions widened first.
 */
const bather = (color: 'white' | 'pink' | 'sky', hairColor: 'black' | 'brown' | 'chestnut') =>
  person('woman', { wears: 'robe', color, hair: 'bun', hairColor, shoes: 'slippers' });
/**
 * Shared by the three unmasked men and the one who bows in after_win2. The colour is left out on
 * purpose of the spread: unmasked repeats white, pink and sky in the order of the cast, so a man
 * keeps the robe he wore as a woman. The moustache sits in slots, and a spread does not merge
 * nested objects; giving one of them slots of his own would take the moustache away.
 */
const man = { wears: 'robe', shoes: 'slippers', mood: 'shy', slots: { hu: { look: 'moustache' } } } as const;

/**
 * Later layers lie on top, so the basket comes last and covers the lower part of the clothes.
 * Taking the sizes as heights, its upper edge is at -8 + 55 = 47, while the shirt reaches 30 + 30
 * = 60 and the socks 34 + 27 = 61, so both peep out by about 13.
 */
const laundry = collage(['icon:t-shirt', -22, 30, 60], ['icon:socks', 24, 34, 54], ['icon:basket', 0, -8, 110]);
/** On forehead and cheeks. */
const powder = drawing(() =>
  [
    [-32, 26, 19, 15],
    [32, 26, 19, 15],
    [0, -22, 30, 12],
  ]
    .map(([x, y, wide, high]) => oval(x!, y!, wide!, high!, '#ffffff', 'opacity=".8"'))
    .join(''),
);
/** On the foam that they stand in. */
const roach = { icon: 'cockroach', at: 'feet', dx: 80, dy: -45, size: 70, z: 95 } as const;

/**
 * Both states of dong are built on wallHole, so opening it removes the cockroach and leaves the
 * hole unchanged; the insect then is the prop of test 7, as the bottle in chouti is that of test
 * 8. The foam is 720 wide around x 0, from -360 to 360, and the view of 660 ends at -330 and 330,
 * so no edge of it shows. For the last line, the host's slot and the policewoman are both named
 * after_win3: melon and police come together. No test goes to the host here, and she has no called
 * name.
 */
export default seatedPairScene({
  id: 29804,
  name: '澡堂混进了谁',
  title: '找出九个混进来的男人',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '是男的',
  voice: 'woman',
  them: '两个女人',
  right: '你是怎么识破我的伪装的',
  wrong: '我真的是冤枉的呀',
  host: {
    who: person('oldWoman', {
      color: 'red',
      acts: { at_win: { motion: 'handsOnHips', mood: 'angry' }, at_win3: { motion: 'point', mood: 'angry' } },
      slots: { after_win3: { icon: 'watermelon', at: 'handLeft', size: 90, hidden: true } },
    }),
    voice: 'oldWoman',
    scale: 0.82,
  },
  cast: [bather('white', 'black'), bather('pink', 'brown'), bather('sky', 'chestnut')],
  unmasked: [
    person('man', { ...man, color: 'white' }),
    person('man', { ...man, color: 'pink', hair: 'balding' }),
    person('man', { ...man, color: 'sky', hair: 'spiky' }),
  ],
  bubbles: { talk2: { at: [-170, 152], who: 'after_win2' } },
  lines: {
    start: ['host', '有臭男人混进我们浴室，你把他们全揪出来', 2.5],
    start2: ['host', '怪不得西瓜没得这么快'],
    lose: ['host', '西瓜没了，下水道堵了，全是胡子'],
    win: ['host', '说吧，来女宾部干嘛'],
    win2: ['talk2', '这边西瓜免费，那边一片五块'],
    win3: ['host', '西瓜留下，你们跟警察走'],
    warn_prop_10: ['host', '水杯就算了，张嘴就能喝'],
  },
  openers: {
    dong: {
      by: 'double',
      was: collage([wallHole, 0, 0, 100], ['icon:cockroach', 0, -10, 40]),
      now: wallHole,
      called: '墙洞',
      at: [-320, -183],
      size: 90,
    },
    chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' },
  },
  tests: [
    {
      id: 1,
      what: [laundry, '脏衣篮'],
      says: ['host', '衣服叠一叠'],
      first: ['wipe', 'neutral'],
      fake: ['throw', 'bored', '揉成一团，省地方'],
      real: ['give', 'happy', '外套一叠，袜子成双'],
      caught: '找袜子的时候，再抖开嘛',
    },
    {
      id: 2,
      what: ['pumpBottle', '沐浴露'],
      says: ['host', '沐浴露，省着点用'],
      fake: ['think', 'joy', '洗头洗脸洗鞋，都是它'],
      real: ['no', 'shocked', '这是护手的，洗脚的在哪'],
      caught: '一瓶管一年，连碗也洗',
    },
    {
      id: 3,
      what: ['icon:shower', '花洒'],
      says: ['host', '先去冲一下'],
      fake: ['shake', 'joy', '好了，一共用了十秒'],
      real: ['dance', 'love', '才四十分钟，再来两首歌'],
      caught: '有两秒是在找开关',
    },
    {
      id: 4,
      what: ['compact', '粉饼'],
      says: ['host', '洗完了，扑点粉'],
      fake: ['eat', 'disgusted', '这饼，有点干'],
      real: ['wipe', 'smug', '白了一号，脖子要哭了', { icon: powder, at: 'face', size: 96 }],
      caught: '配点水，还行',
    },
    {
      id: 5,
      what: ['icon:watermelon', '西瓜'],
      says: ['host', '西瓜免费，排队'],
      first: ['eat', 'happy'],
      fake: ['eat', 'joy', '整个抱来，给我把勺子', { icon: 'draw:melon', size: 130 }],
      real: ['eat', 'shy', '切小点，给我根牙签'],
      caught: '就为它来的，再来半个',
    },
    {
      id: 6,
      what: ['towel', '毛巾'],
      says: ['host', '毛巾，一人一条'],
      fake: ['still', 'happy', '擦脸擦脚擦桌子，一条够了'],
      real: ['no', 'worried', '才一条？头发的那条呢'],
      caught: '顺序别乱，先桌子后脸',
    },
    {
      id: 7,
      what: ['icon:cockroach', '蟑螂'],
      behind: 'dong',
      host: ['still', 'scared'],
      says: ['host', '妈呀，有蟑螂'],
      first: ['lookAround', 'neutral', '', roach],
      fake: ['stomp', 'smug', '妹妹们别怕，有哥在', roach],
      real: ['scared', 'scared', '它看我了，它刚才看我了', roach],
      caught: '哥是谁，我是说，割草的割',
    },
    {
      id: 8,
      what: ['waterBottle', '矿泉水'],
      behind: 'chouti',
      says: ['host', '渴了吧，自己拧'],
      first: ['pull', 'neutral'],
      fake: ['give', 'smug', '开了，还有谁要拧', { icon: 'draw:waterBottle', drawn: { open: 1 }, size: 98 }],
      real: ['shake', 'worried', '拧不开，手都泡皱了'],
      caught: '一口气拧了八瓶，没忍住',
    },
    {
      id: 9,
      what: ['icon:alarm-clock', '闹钟'],
      says: ['host', '泡了十分钟了'],
      fake: ['crossArms', 'bored', '皮都泡掉了，有球赛看没'],
      real: ['happy', 'love', '才十分钟，面膜还没敷'],
      caught: '下半场要开始了',
    },
    {
      id: 10,
      what: ['glassOfWater', '水杯'],
      trap: '你已游戏失败，水杯不能拖给女人',
      says: ['host', '谁都得喝水，这能看出啥'],
      fake: ['drink', 'happy', '渴了，再来一杯'],
      real: ['drink', 'happy', '渴了，我也再来一杯'],
    },
  ],
  room: {
    place: picture(backdrop('bathroom')),
    qi: picture('steam', { at: [-150, 200], size: 190, opacity: 120 }),
    qi2: picture('steam', { at: [210, 220], size: 190, opacity: 120 }),
  },
  game: {
    pao: picture('foam', { at: [0, -310], size: [720, 170], z: 10 }),
    after_win2: figure(
      person('man', { ...man, color: 'white', acts: { animation: 'bow', at_win3: { motion: 'still', mood: 'cry' } } }),
      {
        at: [-190, -300],
        scale: 0.86,
        hidden: true,
      },
    ),
    after_win3: figure(person('policewoman', { acts: { animation: { motion: 'handsOnHips', mood: 'angry' } } }), {
      at: [190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
