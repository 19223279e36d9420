// Everybody who woos her loves something: her flat, her parking space, her second
// ice cream at half price. The one who means her finds out what she has been after.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/**
 * Tests 10 and 11 carry a `trap` text and no `caught`, which leaves nine real tests, the number in
 * the title. Ids are spelled out elsewhere too: `warn_prop_10`, `while_2`, `after_done_2` and
 * `while_6` must follow if tests are renumbered. A `behind` value has to be a key of `openers`.
 * The pieces under `game` start hidden, and `talk2` hangs on `after_win`, so that name is kept in
 * two places. In `after_lose` the index picks the suit: x -200 gives `lian0` in navy, x 200 gives
 * `lian1` in white.
 */
export default seatedPairScene({
  id: 27685,
  name: '他根本不爱我',
  title: '拒绝九个假真心',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '拒绝',
  voice: 'man',
  right: '不要拒绝我呀，我挺好的呀',
  wrong: '为什么要拒绝我，是不是误会了',
  host: {
    who: person('woman', {
      wears: 'sundress',
      color: 'pink',
      acts: { at_win2: { motion: 'coverEyes', mood: 'shy' } },
    }),
    voice: 'woman',
    scale: 0.76,
  },
  cast: [
    person('groom', { color: 'navy' }),
    person('groom', { color: 'white', hairColor: 'black' }),
    person('groom', { color: 'teal', hair: 'short' }),
  ],
  bubbles: { talk2: { at: [170, 152], who: 'after_win', tail: 'right' } },
  lines: {
    start: ['host', '都说爱我，爱我家啥呀'],
    start2: ['host', '东西摆出来，看他们眼睛'],
    lose: ['host', '真心的都走了，剩下的在蹭网'],
    win: ['host', '你是真心的，那我也说实话'],
    win2: ['host', '我看上的，是你家狗'],
    win3: ['talk2', '狗是我借的'],
    warn_prop_10: ['host', '个子再高，也量不出真心'],
    warn_prop_11: ['host', '有力气，不等于有真心'],
  },
  openers: {
    bingxiang: { by: 'double', was: 'fridge', now: drawProp('fridge', { open: 1 }), called: '冰箱' },
    chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' },
  },
  tests: [
    {
      id: 1,
      what: [drawProp('apron', { color: 'red' }), '围裙'],
      says: ['host', '今天谁做饭'],
      fake: ['give', 'smug', '给你买的，红的衬你'],
      real: ['still', 'happy', '我系反了没，汤在锅里', { wear: 'apron', color: 'red' }],
      caught: '我负责吃，也很累的',
    },
    {
      id: 2,
      what: ['icon:bucket', '接水的桶'],
      host: ['still', 'worried'],
      says: ['host', '屋顶漏了'],
      fake: ['point', 'bored', '漏了，你家男人也不管管'],
      real: ['wipe', 'happy', '我上去堵，用我的袜子'],
      caught: '我是来谈感情的，不带工具',
    },
    {
      id: 3,
      what: ['icon:soft-ice-cream', '冰淇淋'],
      behind: 'bingxiang',
      says: ['host', '第二支半价'],
      fake: ['eat', 'joy', '所以我才要找个对象'],
      real: ['give', 'happy', '尖尖归你，脆皮也归你'],
      caught: '那我找别人拼单去',
    },
    {
      id: 4,
      what: ['icon:closed-book', '红本子'],
      says: ['host', '这个红本子，念念'],
      fake: ['kiss', 'love', '房产证呀，写得真感人'],
      real: ['think', 'shy', '我给你写的诗，还差三行'],
      caught: '我就看看有几间房',
    },
    {
      id: 5,
      what: ['icon:package', '快递'],
      says: ['host', '快递到了，二十斤狗粮'],
      fake: ['no', 'angry', '又买，退了给我换个键盘'],
      real: ['carry', 'happy', '六楼是吧，你先上'],
      caught: '键盘你也能用，我睡着的时候',
    },
    {
      id: 6,
      what: ['icon:mobile-phone', '手机'],
      says: ['host', '我妈打来的，接一下'],
      fake: ['coverEars', 'scared', '就说我不在，从来都不在'],
      real: ['bow', 'shy', '阿姨好，叔叔好，手机也好'],
      caught: '我对象她妈，管得也严',
    },
    {
      id: 7,
      what: ['thermos', '热水'],
      host: ['hugSelf', 'sick'],
      says: ['host', '我肚子疼'],
      fake: [
        'write',
        'bored',
        '多喝热水，我再打一局',
        { icon: 'mobile-phone', size: 80 },
        { icon: 'draw:thermos', at: 'handLeft', size: 98 },
      ],
      real: ['bow', 'worried', '上来，人和水我一起背'],
      caught: '热水又没说错',
    },
    {
      id: 8,
      what: ['icon:video-game', '游戏手柄'],
      behind: 'chouti',
      says: ['host', '手柄找着了，一起玩吗'],
      fake: ['write', 'joy', '今晚通关，你给我递水'],
      real: ['give', 'shy', '我不会，你教我，我输给你'],
      caught: '水要冰的',
    },
    {
      id: 9,
      part: 'pockets',
      by: 'up',
      tips: '上滑一个人的口袋',
      says: ['host', '口袋里鼓鼓的，是啥'],
      fake: [
        'scared',
        'worried',
        '七张电影票，都是跟妹妹看的',
        { icon: 'admission-tickets', at: 'handRight', size: 80 },
      ],
      real: ['give', 'shy', '糖，你去年给的，没舍得吃', { icon: 'candy', at: 'handRight', size: 70 }],
      caught: '七个妹妹，一天生日',
    },
    {
      id: 10,
      what: ['tapeMeasure', '尺子'],
      trap: '您已操作失误，不应该使用尺子',
      says: ['host', '那量吧，都多高'],
      fake: ['hop', 'worried', '一米八，踮着脚算'],
      real: ['hop', 'worried', '一米八，头发也算'],
    },
    {
      id: 11,
      what: ['barbell', '杠铃'],
      trap: '您已操作失误，不应该使用杠铃',
      says: ['host', '行吧，谁扛得动它'],
      fake: ['carry', 'sick', '没事，是地板在响'],
      real: ['carry', 'sick', '没事，是我在响'],
    },
  ],
  room: { room: picture(backdrop('livingRoom')) },
  game: {
    after_lose: group(
      Object.fromEntries(
        [-200, 200].map((x, i) => [
          `lian${i}`,
          figure(
            person('groom', {
              color: i ? 'white' : 'navy',
              slots: { ji: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
              acts: { animation: { motion: 'write', mood: 'happy' } },
            }),
            { at: [x, -300], scale: 0.86 },
          ),
        ]),
      ),
      { hidden: true },
    ),
    while_2: picture(
      collage(['icon:droplet', 0, 60, 40], ['icon:droplet', 6, -10, 34], ['icon:droplet', -4, -90, 44]),
      {
        at: [-310, 60],
        hidden: true,
      },
    ),
    after_done_2: picture(collage(['icon:bucket', 0, 0, 100], ['icon:droplet', 0, 62, 44]), {
      at: [-310, -230],
      hidden: true,
    }),
    while_6: group(
      {
        ji: picture(drawProp('phone', { call: 'woman' }), { size: 105 }),
        ma: words('妈', { letters: 32, color: '#ffffff' }, { at: [0, 0] }),
      },
      { at: [312, 225], hidden: true },
    ),
    after_win2: figure(animal('dog', { mood: 'love' }), { at: [-180, -300], scale: 0.8, hidden: true }),
    after_win: figure(
      person('groom', { color: 'navy', mood: 'happy', acts: { at_win2: { motion: 'still', mood: 'shocked' } } }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
