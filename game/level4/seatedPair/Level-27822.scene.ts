// Overnight her friends have begun to say what mothers say. Eight mothers are sent home. Then
// somebody wants to know whether the priest is warm enough, and that was nobody's doing.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { seatedPairScene, weighed } from './seatedPair.scene.ts';

/**
 * Shared by the prop of test 2 and by `soap`, so the set that is offered and the set being watched
 * show the same programme.
 */
const television = drawProp('television', { show: 'broken-heart' });
/**
 * Both answers of test 2 use this, so the television gives nothing away and the girls differ in
 * pose and words alone. `as const` keeps 'feet' a literal type where a plain object would widen it
 * to string.
 */
const soap = {
  icon: television,
  at: 'feet',
  size: 130,
  dx: 80,
  z: 95,
} as const;
/**
 * In test 7 both girls start out in this box and the real one keeps it while she sleeps. The fake
 * answer leaves it out, which is how the mother is seen to step outside; going back to the `first`
 * pose puts her in it again.
 */
const boxed = { icon: 'draw:carton', at: 'feet', size: 260, dy: 36, z: 95 } as const;

/**
 * Order matters here. The place in this list picks the mother at the same place in `mothers` and
 * gives the face its name: the first girl becomes `lian1`, the third `lian3`. The level class
 * finds a face by that number.
 */
const girls = [
  person('woman', { wears: 'hoodie', color: 'yellow', hair: 'ponytail' }),
  person('woman', { wears: 'playsuit', color: 'sky', hair: 'fringe', hairColor: 'black' }),
  person('woman', { wears: 'hoodie', color: 'pink', hair: 'bun' }),
] as const;
/**
 * Must stay as long as `girls` and in the same order. `faces` reads `mothers[i]!`, and the
 * exclamation mark only quiets the type checker, so a girl without a mother would pass undefined
 * on to the portrait.
 */
const mothers = [
  person('mother', { mood: 'angry' }),
  person('mother', { color: 'wine', hair: 'curly', mood: 'angry' }),
  person('mother', { color: 'purple', hair: 'bun', mood: 'angry' }),
] as const;
/**
 * Makes the large face for the light switch test. Girl and mother get the same ground and the same
 * size of 560, so swapping one for the other changes nothing but the face. The mother is built
 * with `hidden` true and waits beside the girl's picture until the level class turns her on.
 */
const inTheDark = (who: (typeof girls | typeof mothers)[number], hidden = false) =>
  picture(portrait(who, '#3d3560'), { size: 560, hidden });
/** With the light off a girl's face comes nearer, and is her mother's for a moment. */
const faces = Object.fromEntries(
  girls.map((girl, i) => [
    `lian${i + 1}`,
    group({ own: inTheDark(girl), other: inTheDark(mothers[i]!, true) }, { hidden: true, z: 55 }),
  ]),
);

/**
 * Test 9 is the trap, which leaves eight tests for the eight of the title. `faces` is spread into
 * `game` with z 55, above the z 50 of the `while_4` cover, so a face is not lost in the dark. The
 * open door `kai` stands on the same spot as the closed one and starts hidden; the level class
 * shows it during test 7. The cross of test 8 sits in the host's `before_shou` slot, and his
 * `at_lose` act trades it for the quilt `bei`. `talk2` and `talk3` hang on `after_win` and
 * `after_win3`, so those names go together.
 */
export default seatedPairScene({
  id: 27822,
  name: '谁被附身了',
  title: '找出八个被妈附身的',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '附身了',
  voice: 'girl',
  them: '两个女孩',
  right: '你是怎么发现我的',
  wrong: '我不是我妈，我是气她的那个',
  host: {
    who: person('man', {
      wears: 'robe',
      color: 'gold',
      hair: 'topknot',
      slots: {
        before_shou: { icon: 'draw:cross', at: 'handRight', size: 84 },
        bei: { icon: 'draw:quilt', at: 'handRight', size: 130, hidden: true },
      },
      acts: {
        at_lose: { motion: 'carry', mood: 'worried', shows: ['bei'], hides: ['before_shou'] },
        at_win: { motion: 'wipe', mood: 'happy' },
        at_win2: { motion: 'still', mood: 'shocked' },
      },
    }),
    voice: 'man',
    called: '道长',
    scale: 0.76,
  },
  cast: girls,
  unmasked: mothers,
  bubbles: {
    talk2: { at: [170, 152], who: 'after_win', tail: 'right', voice: 'girl' },
    talk3: { at: [-170, 152], who: 'after_win3' },
  },
  lines: {
    start: ['host', '一夜之间，好多姑娘说话像她妈'],
    start2: ['host', '桃木剑别碰，别的随便试'],
    lose: ['host', '满屋子都是妈，我先把被子叠了'],
    win: ['host', '八位妈妈，都请回家了'],
    win2: ['talk2', '道长，你就穿这么点呀'],
    win3: ['talk3', '这个不是我附的，她自己长的'],
  },
  openers: {
    shou: {
      by: 'down',
      was: [220, 180],
      at: [0, -70],
      front: true,
      called: '道长的手',
      says: ['host', '等下，我还有件洋货'],
    },
  },
  tests: [
    {
      id: 1,
      what: ['icon:water-pistol', '水枪'],
      says: ['host', '先滋点水试试'],
      fake: ['shout', 'angry', '地滑，谁玩的水'],
      real: ['give', 'joy', '来呀，我这把射得远'],
      caught: '拖把呢，我先拖了',
    },
    {
      id: 2,
      what: [television, '电视'],
      says: ['host', '电视开着，随便看'],
      fake: ['pull', 'angry', '坐远点，眼睛要掉进去了', soap],
      real: ['cry', 'cry', '别挡，男主角要想起来了', soap],
      caught: '看完这集去洗头',
    },
    {
      id: 3,
      what: ['icon:dog', '小狗'],
      says: ['host', '门口捡的小狗'],
      fake: ['carry', 'love', '说了不许养，来，给你留了肉'],
      real: [
        'give',
        'joy',
        '别动，借我拍九张',
        { icon: 'mobile-phone', size: 70 },
        { icon: 'dog', at: 'feet', dx: 80, size: 110, z: 95 },
      ],
      caught: '它比你听话',
    },
    {
      id: 4,
      by: 'double',
      at: [290, 215],
      size: 100,
      was: 'lightSwitch',
      now: 'lightSwitch',
      tips: '双击电灯开关',
      says: ['host', '关灯看看，脸上有啥'],
      fake: ['run', 'angry', '人走灯关，谁还在厕所亮着'],
      real: ['sleep', 'sleepy', '黑了呀，那我接着睡'],
      caught: '这个月省了三毛，都给你攒着',
    },
    {
      id: 5,
      by: 'double',
      at: [-290, 205],
      size: 170,
      was: 'curtains',
      now: drawProp('curtains', { open: 1 }),
      tips: '双击拉开窗帘',
      says: ['host', '见见太阳'],
      fake: ['carry', 'joy', '不晒被子，都对不起它', { icon: 'draw:quilt', size: 120 }],
      real: ['coverEyes', 'worried', '刺眼，拉上拉上'],
      caught: '你的被子，我也抱出去了',
    },
    {
      id: 6,
      what: ['scales', '体重秤'],
      says: ['host', '上来称称'],
      fake: ['point', 'worried', '又瘦了，是不是没吃早饭', weighed],
      real: ['cry', 'shocked', '它坏了，它肯定坏了', weighed],
      caught: '瘦了三两，回家喝汤',
    },
    {
      id: 7,
      what: ['carton', '大箱子'],
      says: ['host', '都进箱子，门开了也别出来'],
      first: ['still', 'neutral', '', boxed],
      fake: ['run', 'angry', '门也不关，苍蝇都进来了', { icon: 'fly', size: 50 }],
      real: ['still', 'asleep', '呼，里面真好睡', boxed, { icon: 'zzz', at: 'head', size: 60, dx: 70 }],
      caught: '苍蝇进来两只，我都记着呢',
    },
    {
      id: 8,
      what: ['cross', '十字架'],
      at: [85, -90],
      behind: 'shou',
      says: ['host', '洋货，认得不'],
      fake: ['wipe', 'neutral', '银的呀，拿牙膏擦擦就亮'],
      real: ['laugh', 'happy', '道长，你串门啦'],
      caught: '擦好了，给你包着，别丢',
    },
    {
      id: 9,
      what: ['peachSword', '桃木剑'],
      trap: '您已游戏失败，桃木剑不可以给到女孩',
      says: ['host', '说了别碰，这下俩人都装傻了'],
      fake: ['give', 'neutral', '道长，你的剑掉了'],
      real: ['give', 'neutral', '道长，你的剑掉了'],
    },
  ],
  room: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-290, 205], size: 150 }),
    door: picture('door', { stands: [0, -225] }),
    before_done_7: group({ kai: picture(drawProp('door', { open: 1 }), { stands: [0, -225], hidden: true }) }),
  },
  game: {
    after_lose: group(
      {
        ma: figure(person('mother', { acts: { animation: { motion: 'handsOnHips', mood: 'angry' } } }), {
          at: [-200, -300],
          scale: 0.86,
        }),
        ma2: figure(
          person('mother', { color: 'wine', hair: 'curly', acts: { animation: { motion: 'point', mood: 'worried' } } }),
          { at: [200, -300], scale: 0.86 },
        ),
      },
      { hidden: true },
    ),
    while_1: picture('puddle', { at: [0, -325], size: 200, hidden: true }),
    while_4: cover({ opacity: 150, hidden: true, z: 50 }),
    while_5: picture('lightBeam', { at: [-90, -30], size: [420, 660], angle: 38, opacity: 150, hidden: true }),
    after_win: figure(
      person('woman', {
        wears: 'hoodie',
        color: 'pink',
        hair: 'bun',
        acts: { at_win2: { motion: 'handsOnHips', mood: 'worried' }, at_win3: { motion: 'coverEyes', mood: 'shy' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('mother', { mood: 'smug', acts: { animation: 'crossArms' } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
    ...faces,
  },
});
