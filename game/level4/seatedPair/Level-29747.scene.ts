// She has asked her friends to stay the night, and half of them are
// ghosts. It shows: they remember her birthday. So the living may go home.

import { drawProp, person } from '../../../art/index.ts';
import { type Actor, backdrop, collage, cover, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { blossoms, seatedPairScene, torchlight, withFace } from './seatedPair.scene.ts';

/** In the photo of two, one of whom is a fog. */
const alone = (who: Actor, x: number) => collage([portrait(withFace(who, 'joy')), x, 0, 78], ['puff', -x, 0, 62]);

/**
 * The same beam stands twice in after_5, and the flag only sets how each copy starts. before_7
 * gets false, so it shows as soon as the hidden group around it does, once test 5 has opened the
 * curtains. after_done_7 gets true and waits until the torch round is over. Between the two
 * neither beam is lit, which is when while_7 brings its curtains and dark cover. Position, size,
 * angle and opacity are kept here so that both copies match; with different numbers in either
 * place, the light would jump when it comes back after test 7.
 */
const sunshine = (hidden: boolean) =>
  picture('lightBeam', { at: [90, -30], size: [420, 660], angle: -38, opacity: 150, hidden });

/**
 * Tests 1 to 9 are judged and have a caught line; 10 and 11 are traps without one. A test's id
 * makes its prop's name, so the knife of test 11 is prop_11. That knife serves twice: taken from
 * the drawer to taoshu it carves the sword, which test 9 keeps behind prop_11, and dragged to the
 * women it is the trap. Test 10 likewise takes prop_2, the phone of test 2, so renumbering breaks
 * these links. cast and unmasked run in parallel by hair: bob, braid, curly. Window, curtains of
 * test 5 and lian share [290, 200]; move them together.
 */
export default seatedPairScene({
  id: 29747,
  name: '两个闺蜜一个诡',
  title: '找出九个诡闺蜜',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '她是诡',
  voice: 'girl',
  them: '两个女人',
  right: '你是怎么发现我的',
  wrong: '不是的，我不是诡',
  host: {
    who: person('woman', { wears: 'pyjamas', color: 'pink', acts: { at_win2: { motion: 'point', mood: 'happy' } } }),
    voice: 'woman',
    called: '中间的女孩',
    scale: 0.78,
  },
  cast: [
    person('woman', { wears: 'pyjamas', color: 'green', hair: 'bob', hairColor: 'black' }),
    person('woman', { wears: 'pyjamas', color: 'purple', hair: 'braid' }),
    person('woman', { wears: 'pyjamas', color: 'yellow', hair: 'curly' }),
  ],
  unmasked: [
    person('ghost', { mood: 'happy', hair: 'bob' }),
    person('ghost', { mood: 'happy', hair: 'braid' }),
    person('ghost', { mood: 'happy', hair: 'curly' }),
  ],
  bubbles: {
    talk2: { at: [170, 152], who: 'after_win', tail: 'right', voice: 'girl' },
    talk3: { at: [-170, 152], who: 'after_win2' },
  },
  lines: {
    start: ['host', '约闺蜜来过夜，来了双份'],
    start2: ['host', '有一半不是人，是哪一半'],
    lose: ['host', '都飘着睡，就我一个占地方'],
    win: ['host', '行了，我分清楚了'],
    win2: ['host', '活的都回吧，诡留下'],
    win3: ['talk2', '那我的生日你还来吗'],
    win4: ['talk3', '她生日是三月七号，早过啦'],
    lift_prop_11: ['host', '这刀别给人，削木头正好'],
  },
  openers: { chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' } },
  tools: { prop_11: { onto: 'taoshu', where: '桃树', says: ['host', '桃木的，削一把剑'] } },
  tests: [
    {
      id: 1,
      what: ['icon:onion', '洋葱'],
      says: ['host', '谁帮我切个洋葱'],
      first: ['think', 'neutral'],
      fake: ['carry', 'happy', '我来切，我没有眼泪'],
      real: [
        'give',
        'joy',
        '你切，你哭，我录着',
        { icon: 'mobile-phone', size: 70 },
        { icon: 'onion', at: 'handLeft', size: 80 },
      ],
      caught: '你哭一次就够我难过一百年',
    },
    {
      id: 2,
      what: ['icon:mobile-phone', '手机'],
      to: 'host',
      host: ['carry', 'joy'],
      // Two mirrored shots of one woman. alone(who, -38) puts her portrait at -38 and the puff at
      // 38; alone(who, 38) puts the portrait at 38 and the puff at -38. The first entry therefore
      // has the fog at positive x and the second at negative x, and swapping the entries would
      // swap the sides of the living and the ghost. The woman comes in as an argument, so the
      // photo follows whoever is being tested instead of naming one of the cast. The portrait is
      // 78 and the puff 62, so she stays the larger of the two on either side.
      photo: who => [alone(who, -38), alone(who, 38)],
      says: ['host', '来，三个人合个影'],
      fake: ['still', 'happy', '照不出我，把你修美就行'],
      real: ['pull', 'smug', '手机给我，我修我自己'],
      caught: '边上那团雾，是我在笑',
    },
    {
      id: 3,
      what: ['fan', '电风扇'],
      to: 'host',
      host: ['carry', 'happy'],
      says: ['host', '热死了，一起吹吹'],
      fake: ['float', 'happy', '慢点，我要飘出去了'],
      real: ['push', 'angry', '我的刘海，往她那边吹'],
      caught: '飘远了，记得把我收回来',
    },
    {
      id: 4,
      what: ['icon:mirror', '镜子'],
      says: ['host', '镜子来了，都照照'],
      fake: ['clap', 'love', '好看，你后面那位也说好看'],
      real: ['pull', 'angry', '让让，我还没照够呢'],
      caught: '她害羞，你别回头',
    },
    {
      id: 5,
      by: 'double',
      at: [290, 200],
      size: 165,
      was: 'curtains',
      now: drawProp('curtains', { open: 1 }),
      tips: '双击拉开窗帘',
      says: ['host', '早上了，晒晒太阳'],
      fake: ['scared', 'worried', '我给你打伞，顺便躲躲', { icon: 'umbrella', size: 110 }],
      real: ['give', 'bored', '防晒借我，用完了再还'],
      caught: '我晒久了，会变淡',
    },
    {
      id: 6,
      what: ['icon:toothbrush', '牙刷'],
      says: ['host', '就一支牙刷了'],
      whileSpeaking: true,
      fake: ['give', 'happy', '你先，我三百年没蛀过'],
      real: ['wipe', 'happy', '这支谁的，我用了呀'],
      caught: '牙膏我也给你挤好了',
    },
    {
      id: 7,
      what: ['icon:flashlight', '手电筒'],
      to: 'host',
      host: ['carry', 'neutral'],
      says: ['host', '我怕黑，照一下'],
      fake: ['wave', 'joy', '照吧，我透光，两边都亮'],
      real: ['coverEyes', 'angry', '别照脸，痘都看见了'],
      caught: '怕黑就叫我，我在黑的那边',
    },
    {
      id: 8,
      what: [drawProp('sack', { color: 'cream' }), '糯米粉'],
      says: ['host', '糯米粉，撒一点试试'],
      first: ['wipe', 'neutral'],
      fake: ['shake', 'dizzy', '有点烫，没事，你玩'],
      real: ['give', 'hungry', '做汤圆吧，你做，我吃'],
      caught: '烫一下就好，汤圆我给你搓',
    },
    {
      id: 9,
      what: ['peachSword', '桃木剑'],
      behind: 'prop_11',
      says: ['host', '看，我削的木剑'],
      fake: ['coverEyes', 'scared', '你拿着防身，离我远点就行'],
      real: ['still', 'joy', '给我拍一张，仙女下凡'],
      caught: '走夜路，你一定带上它',
    },
    {
      id: 10,
      takes: 'prop_2',
      trap: '你已游戏失败，手机不能拖给女人',
      ends: 2,
      says: ['host', '手机一给，谁也不理我了'],
      fake: ['phone', 'bored', '等下，我打完这局'],
      real: ['phone', 'bored', '等下，我也打完这局'],
    },
    {
      id: 11,
      what: ['icon:kitchen-knife', '小刀'],
      behind: 'chouti',
      trap: '你已游戏失败，刀子不能拖给女人',
      ends: 9,
      says: ['host', '小心，别切到手'],
      fake: ['eat', 'happy', '削苹果呀，我要小兔子的', { icon: 'red-apple', size: 70 }],
      real: ['eat', 'happy', '削苹果呀，我要不带皮的', { icon: 'red-apple', size: 70 }],
    },
  ],
  room: {
    place: picture(backdrop('room', 'evening')),
    window: picture('window', { at: [290, 200], size: 145 }),
    pen: picture(drawProp('plant', { empty: 1 }), { stands: [-310, -225], size: 120 }),
    taoshu: picture('tree', { stands: [-310, -165], size: 210 }),
    taohua: picture(blossoms, { at: [-310, 15], size: 180 }),
    // The curtains are shut as long as the torch is tried.
    after_5: group({ before_7: sunshine(false), after_done_7: sunshine(true) }, { hidden: true }),
  },
  game: {
    after_lose: group(
      {
        piao: figure(person('ghost', { mood: 'asleep', hair: 'bob', acts: { animation: 'float' } }), {
          at: [-190, -270],
          scale: 0.86,
        }),
        piao2: figure(person('ghost', { mood: 'asleep', hair: 'curly', acts: { animation: 'float' } }), {
          at: [190, -240],
          scale: 0.86,
        }),
      },
      { hidden: true },
    ),
    while_7: group(
      { lian: picture('curtains', { at: [290, 200], size: 165 }), hei: cover({ opacity: 120 }), torchlight },
      { hidden: true },
    ),
    after_win: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'yellow',
        hair: 'curly',
        acts: { at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win2: figure(person('ghost', { acts: { animation: { motion: 'float', mood: 'joy' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
