// Santa only brings something to good people, and half of those who have come are
// posing. Then the good ones unwrap their presents, and would like to be bad.

import { oval, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/** Between her front teeth. */
const chicken = drawing(() => shape('-11,-8,0 0,-10 11,-6 9,7,0 -4,9 -10,4', '#a5532c'));
/** Somebody has stood there for long. */
const warm = drawing(
  () => oval(0, 0, 92, 20, '#ff8a3c', 'opacity=".55"') + oval(0, 0, 58, 12, '#ffc04a', 'opacity=".8"'),
);
const covered = { icon: 'draw:quilt', at: 'chest', size: 230, dy: 50, z: 80 } as const;

export default seatedPairScene({
  id: 27567,
  name: '好人装得真像',
  title: '找出九个装好人的',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '装的',
  voice: 'woman',
  right: '你是怎么看出来的',
  wrong: '我真的是好人呀',
  host: { who: person('santa', { acts: { at_win: { motion: 'give', mood: 'joy' } } }), voice: 'oldMan', scale: 0.74 },
  cast: [
    person('woman', { color: 'red', hair: 'bob' }),
    person('clerk', { color: 'blue' }),
    person('mother', { color: 'green' }),
  ],
  bubbles: { talk2: { at: [190, 150], who: 'after_win', tail: 'right' } },
  lines: {
    start: ['host', '礼物只给好人，坏人别排队'],
    start2: ['host', '怎么全村都来了'],
    wrong_2: ['host', '冤枉了，我家鹿的围巾都是人家织的'],
    lose: ['host', '礼物全让装的领走了'],
    win: ['host', '剩下的都是好人，拆礼物吧'],
    win2: ['talk2', '是一本练习册'],
    win3: ['talk2', '我现在去当坏人，来得及吗'],
    warn_prop_10: ['host', '被子别给，盖上全睡着了'],
  },
  tests: [
    {
      id: 1,
      by: 'double',
      at: [-256, 188],
      size: 180,
      was: 'window',
      now: drawProp('window', { open: 1 }),
      tips: '双击打开窗户',
      says: ['host', '天亮了，开窗晒晒'],
      fake: ['handsOnHips', 'smug', '这太阳，是我叫它起来的'],
      real: ['carry', 'happy', '光晒地板可惜了，把花盆挪来', { icon: 'potted-plant', size: 120 }],
    },
    {
      id: 2,
      by: 'tap',
      at: [290, 225],
      size: 110,
      was: 'wallClock',
      now: 'wallClock',
      tips: '点击墙上的钟',
      says: ['host', '几点了，谁迟到了'],
      fake: ['handsOnHips', 'smug', '他们都迟到，我才晚两小时'],
      real: ['still', 'happy', '我早到了，先把地扫了', { icon: 'broom', size: 230 }],
      caught: '我给钟拨慢了，也算帮忙吧',
    },
    {
      id: 3,
      what: ['icon:hot-beverage', '热茶'],
      says: ['host', '茶就剩一杯了'],
      whileSpeaking: true,
      fake: ['drink', 'happy', '我替大家尝尝，尝完了'],
      real: ['give', 'happy', '给门口看鹿的大爷吧'],
      caught: '茶叶我留给大家了',
    },
    {
      id: 4,
      part: 'body',
      swaps: true,
      tips: '右滑左边的人，让两人换位子',
      says: ['host', '你俩换个位子'],
      fake: ['no', 'angry', '原来那块地，我都踩热了'],
      real: [
        'nod',
        'happy',
        '这边漏风，正好我来堵',
        { icon: 'draw:wind', at: 'feet', size: 90, dx: -75, dy: -70, z: -1 },
      ],
    },
    {
      id: 5,
      by: 'hold',
      what: ['television', '电视'],
      now: drawProp('television', { show: 'rooster' }),
      tips: '长按打开电视',
      says: ['host', '新闻在抓偷鸡的'],
      fake: ['lookAround', 'worried', '这鸡真香，我是说，真眼熟'],
      real: ['phone', 'angry', '这鸡我认识，我来报警'],
      caught: '鸡是自己跟我走的',
    },
    {
      id: 6,
      what: ['icon:mobile-phone', '捡来的手机'],
      says: ['host', '这手机，门口捡的'],
      whileSpeaking: true,
      fake: ['write', 'smug', '我先替他用着，别放坏了'],
      real: ['give', 'happy', '失主快来，电我都充满了'],
      caught: '用坏了，我再捡一个',
    },
    {
      id: 7,
      what: ['sheet', '白纸'],
      says: ['host', '好事写下来，往后天天有得写'],
      fake: ['write', 'smug', '写不下了，再来一张', { icon: 'page-facing-up', size: 98 }],
      real: ['think', 'shy', '就一件，还是别人帮我的'],
      caught: '写的全是我名字',
    },
    {
      id: 8,
      part: 'hands',
      by: 'up',
      tips: '上滑一个人的手',
      says: ['host', '干过坏事的举手'],
      fake: ['crossArms', 'smug', '没有，坏事都是我教的'],
      real: ['wave', 'shy', '我，小时候拔过一根葱'],
    },
    {
      id: 9,
      what: ['floss', '牙线'],
      says: ['host', '我的鸡腿，谁吃了'],
      fake: ['still', 'joy', '牙缝里这块，是我带来的', { icon: chicken, at: 'face', size: 20, dy: 30 }],
      real: ['give', 'happy', '你先剔，我这颗牙不着急'],
      caught: '它掉地上了，我才捡的',
    },
    {
      id: 10,
      what: ['quilt', '被子'],
      trap: '您的操作已失误，不能把被子给嫌疑人',
      says: ['host', '行吧，那先睡会'],
      fake: ['sleep', 'asleep', '呼', covered],
      real: ['sleep', 'asleep', '呼呼', covered],
    },
  ],
  room: {
    room: picture(backdrop('hallway')),
    after_1: picture('lightBeam', { at: [-90, -30], size: [420, 660], angle: 38, opacity: 150, hidden: true }),
  },
  game: {
    while_4: group(
      {
        jiare1: picture(shadowless(warm), { at: [-190, -302] }),
        jiare2: picture(shadowless(warm), { at: [190, -302] }),
      },
      { hidden: true },
    ),
    after_win: figure(
      person('woman', {
        color: 'red',
        hair: 'bob',
        mood: 'joy',
        slots: {
          before_win2: { icon: 'wrapped-gift', at: 'handRight', size: 110 },
          after_win2: { icon: 'draw:exerciseBook', at: 'handRight', size: 110, hidden: true },
        },
        acts: { at_win2: { motion: 'idle', mood: 'shocked' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
