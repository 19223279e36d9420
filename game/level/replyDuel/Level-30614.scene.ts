// Monsters get into the office tower, and a guard has to see who is one. Whoever shows what he
// hides gets a spray of toilet water. The boss can't stand the smell, either: his tail comes out.

import { oval, path } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  conversation,
  figure,
  group,
  hearts,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { PAIR, rightTalk } from './replyDuel.scene.ts';

const hidden = true;
/**
 * Takes the options from the signature of `person`, so that they follow any change there;
 * `NonNullable` drops the undefined of an optional parameter.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * The base for each visitor. `visitor` lays his own acts over these, and builds the sprayed look
 * from `at_right`.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  at_right: { motion: 'scared', mood: 'shocked' },
  zou: { motion: 'walk', mood: 'neutral' },
} as const;
/**
 * Lower than each of the `PLACES`, whose y runs from -350 to -300, so he stands in front of those
 * who got in.
 */
const BOSS = [0, -425] as const;
/**
 * All seven wait hidden on this one spot, mirrored to face the guard on the left. The touch fields
 * `nvgui` and `gebo` are laid out for it, so move them along with it.
 */
const THERE = { at: [185, -465], scale: [-1, 1], hidden } as const;
/** Things that come to light when the guard asks for them, and stay. */
const shown = (icon: string, at: 'face' | 'feet' | 'handRight', size = 190) => ({ icon, at, size, hidden }) as const;
/** Tied over her hair, with dots. */
const kerchief = drawing(
  () =>
    path('M-92,8Q-96,-92 0,-98Q96,-92 92,8Q60,-36 0,-38Q-60,-36 -92,8Z', '#e0433f') +
    [
      [-62, -44],
      [-30, -68],
      [8, -56],
      [40, -74],
      [66, -40],
    ]
      .map(([x, y]) => oval(x!, y!, 7, 7, '#ffffff'))
      .join(''),
);
/** They come out from under her skirt, and the tip of one peeps out before. */
const octopusArms = (...arms: number[]) =>
  drawing(
    () =>
      arms
        .map(x =>
          path(
            `M${x * 0.5},-40Q${x * 0.7},34 ${x},40Q${x * 1.3},44 ${x * 1.3},14`,
            'none',
            'stroke="#f0705a" stroke-width="20" stroke-linecap="round"',
          ),
        )
        .join(''),
    () => ({ x: -150, y: -52, width: 300, height: 104 }),
  );
/**
 * Spread into a visitor's slots. The name `wu` matters: `visitor` looks for it to know whether
 * there is something to put away.
 */
const holds = (icon: string, size = 100) => ({ wu: { icon, at: 'handLeft', size } }) as const;
const turns = { motion: 'still', view: 'back' } as const;
/**
 * Used for 102 and 501; 702 spreads it and also shows `xie`, the shoe in her hand.
 */
const barefoot = { motion: 'still', mood: 'shy', hides: ['shoes'] } as const;
const raisesHand = { motion: 'wave', mood: 'happy' } as const;
/** A visitor does at once what he is asked for, and `does` says what that is for each reply. Whoever gives himself away is sprayed. */
const visitor = (
  role: Parameters<typeof person>[0],
  how: Options,
  slots: Options['slots'],
  does: Readonly<Record<number, NonNullable<Options['acts']>[string]>>,
) => {
  // Two entries for each reply: 102 becomes `at_102`, while the guard asks, and `at_102_1`, while
  // the visitor answers, so that he keeps the pose through both.
  const asked = Object.entries(does).flatMap(([reply, act]) => [
    [`at_${reply}`, act],
    [`at_${reply}_1`, act],
  ]);
  // With his hands on his hips he can't hold anything, so what he carried is hidden. The bride of
  // step seven has no `wu`, and gets an empty list.
  const proud = { motion: 'handsOnHips', mood: 'smug', hides: slots && 'wu' in slots ? ['wu'] : [] };
  const sprayed = { at_right: { ...acts.at_right, shows: ['shi'] }, at_lose: proud };
  // Later ones win: common acts, the visitor's own, those for replies, then these two. So the
  // clerk's `at_wrong` stays, but an `at_right` or `at_lose` given in `how` would be lost.
  const all = { ...acts, ...how.acts, ...Object.fromEntries(asked), ...sprayed };
  // `acts` must come after `...how`, or the clerk's own acts would replace the merged ones.
  return person(role, { ...how, slots: { ...slots, shi: { look: 'wet', hidden } }, acts: all } as Options);
};
/**
 * The order is that of the steps, and the numbers inside depend on it: the vampire is sixth, so
 * his are 601 to 604. Whoever is moved needs new numbers and a new position in `PLACES`. 604 and
 * 704 are the deeds, the arm swiped up and the mouse. An `after_` slot, such as the cat face of
 * `after_101`, holds what comes to light; the clerk has none.
 */
const visitors = [
  visitor(
    'man',
    { wears: 'suit' },
    { jing: { look: 'sunglasses' }, ...holds('fish'), after_101: shown('cat-face', 'face', 220) },
    { 102: barefoot, 103: raisesHand },
  ),
  visitor(
    'woman',
    { wears: 'princess', color: 'purple' },
    {
      jin: { icon: kerchief, at: 'head', size: 172, dy: 74 },
      ...holds('spiral-shell'),
      rou: { icon: 'meat-on-bone', at: 'handRight', size: 110, hidden },
      tip: { icon: octopusArms(-105), at: 'behind', size: 90, dx: -115, dy: 265 },
      after_201: {
        icon: octopusArms(-105, -75, -45, -15, 15, 45, 75, 105),
        at: 'feet',
        size: 290,
        dy: 122,
        z: -1,
        hidden,
      },
    },
    {
      202: { motion: 'still', mood: 'shy', hides: ['jin'] },
      203: { motion: 'eat', mood: 'sick', shows: ['rou'] },
    },
  ),
  visitor(
    'clerk',
    { acts: { at_wrong: { motion: 'happy', mood: 'smug' } } },
    {
      ...holds('briefcase'),
      dou: { look: 'spots', hidden },
      yi: { wear: 'cardigan', color: 'red', hidden },
    },
    {
      301: { motion: 'still', mood: 'shy', shows: ['dou'] },
      302: { motion: 'still', mood: 'cold', shows: ['yi'] },
      303: turns,
    },
  ),
  visitor(
    'woman',
    { wears: 'evening', color: 'green', hair: 'long' },
    { ...holds('frog'), after_401: shown('draw:snakeTail', 'feet', 230) },
    { 402: { motion: 'pray', mood: 'happy' }, 403: turns },
  ),
  visitor(
    'man',
    { wears: 'hoodie', color: 'brown', hair: 'messy' },
    { ...holds('banana'), after_501: { ...shown('open-hands', 'feet', 190), dy: -45 } },
    { 501: barefoot, 502: raisesHand, 503: { motion: 'still', mood: 'asleep' } },
  ),
  visitor(
    'vampire',
    {},
    {
      ...holds('tomato'),
      after_601: { look: 'fangs', hidden },
      after_604: shown('bat', 'handRight', 190),
      ku: { wear: 'trousers', color: 'black', length: 0.5, hidden },
      chen: { wear: 'top', color: 'white', collar: 'white', tie: 'red', sleeve: 'none', hidden },
      wai: { wear: 'coat', color: 'black', hidden },
      mao: { look: 'legHair', hidden },
    },
    { 602: { motion: 'still', mood: 'shy', shows: ['ku', 'chen', 'wai', 'mao'], hides: ['clothes'] }, 603: turns },
  ),
  visitor(
    'woman',
    { wears: 'wedding', hair: 'long', hairColor: 'black', skin: 'pale' },
    {
      after_704: { icon: 'ghost', at: 'feet', size: 150, hidden },
      xie: { icon: 'high-heeled-shoe', at: 'handLeft', size: 80, hidden }, // nobody sees her feet
    },
    {
      701: { motion: 'still', mood: 'shocked' },
      702: { ...barefoot, shows: ['xie'] },
      703: { motion: 'still', mood: 'neutral' },
      704: { motion: 'float', mood: 'shocked' },
    },
  ),
];
/** Those who got past the guard come out of the lift with the boss. The third one is a man. */
const PLACES = [[-115, -350], [-15, -345], null, [75, -350], [160, -345], [-65, -300], [30, -300]] as const;
/**
 * Placed relative to the visitor's own group, so this one picture serves all who come out of the
 * lift.
 */
const tail = picture('furTail', { at: [52, 125], size: 125 });
/**
 * Maps the replies that let a visitor in to his figure with a tail. The list is turned round so
 * that the back row, the seventh and sixth at y = -300, comes before those further down. It ends
 * up with 13 entries: three for the last visitor and two for each of five others.
 */
const passed = Object.fromEntries(
  [...visitors.entries()].reverse().flatMap(([i, one]) => {
    // The null keeps the third position taken, so the index still fits for those after him; the
    // empty list makes `flatMap` leave him out.
    const at = PLACES[i];
    if (!at) return [];
    const there = group({ [`wei${i}`]: tail, [`ren${i}`]: figure(one, { at: [0, 0], scale: 0.66 }) }, { at, hidden });
    // Reply 1 exposes a visitor, so the first gets just `after_102` and `after_103`. The last is
    // exposed by the mouse alone, so all three of her replies let her in: `after_701` to
    // `after_703`. The test goes by position, so she has to stay last.
    return (i === visitors.length - 1 ? [1, 2, 3] : [2, 3]).map(reply => [`after_${i + 1}0${reply}`, there] as const);
  }),
);

/**
 * 180 wide, like the `size` it is placed with, and its outer oval is that of `hole`, which it
 * therefore covers.
 */
const lid = drawing(
  () => oval(0, 0, 90, 32, '#7d879c') + oval(0, -4, 78, 24, '#98a2b8') + oval(0, -4, 50, 14, '#7d879c'),
);
/**
 * Comes to light at the lid's old place, while the lid itself then lies 140 further left.
 */
const hole = drawing(() => oval(0, 0, 90, 32, '#2a2f3d'));

/**
 * Step six can be solved with its first reply or by swiping the arm up, which counts as 604 and so
 * has a line and a bat wing of its own. The last step needs the mouse, and the manhole goes
 * through three stages for it: a still lid until step six is done, a shaking one with the mouse
 * beside it, and the open hole once `jinggai` was tapped. Misses are judged in the end, at three,
 * like the three hearts. `after_lose` spreads `passed`, so the lost ending shows those who were
 * let in, but for the third.
 */
export default conversation({
  id: 30614,
  name: '老板不见客',
  title: '别放妖怪进去见老板',
  badlySeen: ['after_402'], // he comes out of the lift only when it is lost
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      lou0: picture(backdrop('hallway')),
      an0: figure(person('policeman', { mood: 'angry' }), { at: [-205, -465] }),
      yao0: figure(person('man', { wears: 'suit', slots: { mao: { icon: 'cat-face', at: 'face', size: 210 } } }), {
        at: [185, -465],
        scale: [-1, 1],
      }),
    },
  },
  visits: { to: [185, -330, 0.02], past: [10, -250, 0.5] },
  bubbles: {
    an_talk: { at: [-205, 130], who: 'an' },
    ke_talk: { ...rightTalk(), voice: 'man', who: 'anybody' },
    ban_talk: { at: [0, 140], who: 'ban' },
  },
  asks: 'ke_talk',
  replies: 'an_talk',
  lines: {
    start: ['ban_talk', '楼里混进了妖怪，一个都别放进来'],
    lose: ['ban_talk', '今天开会，怎么就我没长尾巴'],
    win: ['ban_talk', '干得好，阿嚏，别往我这边喷'],
    win2: ['an_talk', '老板，您的尾巴，掉出来了'],
    '604': ['an_talk', '这胳膊，怎么是翅膀'],
    right: ['an_talk', '喷点花露水，慢走'],
    wrong: ['an_talk', '您请进'],
  },
  steps: [
    {
      replies: [
        ['摘墨镜', '把墨镜摘了', '喵，我，我就是来送鱼的'],
        ['脱鞋', '把鞋脱了', '脱了，走路更没声了，我进去了'],
        ['举手', '把手举起来', '举了，那我进去了'],
      ],
    },
    {
      replies: [
        ['抬脚', '抬一下脚', '抬哪只，我有八只'],
        ['摘头巾', '头巾摘下来', '头发没洗，我先进去洗洗'],
        ['吃口肉', '来，吃口肉', '我吃素，我进去喝口水'],
      ],
    },
    {
      replies: [
        ['撩刘海', '刘海撩起来看看', '长了个痘，别看'],
        ['掀外套', '外套掀一下', '里面还有三件毛衣，冷'],
        ['转个身', '转个身我看看', '转晕了，合同还签吗'],
      ],
    },
    {
      replies: [
        ['走两步', '走两步我看看', '嘶，这叫一步裙'],
        ['手放胸口', '手放胸口，发个誓', '我发誓，我要进去'],
        ['转个身', '转个身我看看', '转了三圈半，腰软，我进去了'],
      ],
    },
    {
      replies: [
        ['脱鞋', '把鞋脱了', '脚也是手，能多拿两根香蕉'],
        ['举手', '把手举起来', '举了，那我进去了'],
        ['闭眼睛', '眼睛闭上', '闭上了，那我摸着进去'],
      ],
    },
    {
      replies: [
        ['笑一个', '来，笑一个', '嘿嘿，牙，牙是新装的'],
        ['卷裤腿', '裤腿卷起来', '腿毛多，天冷，我进去了'],
        ['转个身', '转个身我看看', '转了，披风帅吧，我进去了'],
      ],
      by: 'up',
      of: 'gebo',
      tips: '选“笑一个”，或上滑他的胳膊',
    },
    {
      replies: [
        ['张嘴', '把嘴张开', '啊，没有蛀牙，我进去了'],
        ['脱鞋', '把鞋脱了', '脱了，地上好凉，我进去了'],
        ['站直了', '站直了别飘', '好，我站直了进去'],
      ],
      deed: '见了老鼠，怎么飘着不下来',
      takes: 'shu',
      onto: 'nvgui',
      tips: '点击井盖，|拖动老鼠给女人',
    },
  ],
  goes: { win: { ban_talk: [110, 130] }, lose: { an: [-250, -465], ban_talk: [190, 130] } },
  openers: { jinggai: { by: 'tap', was: [190, 110], at: [-20, -445], after: 6 } },
  things: { shu: { what: 'icon:mouse', at: [-20, -385], size: 110, behind: 'jinggai' } },
  room: {
    lou: picture(backdrop('hallway')),
    shut: picture('lift', { stands: [5, -235], size: 325 }),
    hua: picture('plant', { stands: [-305, -338], size: 150 }),
    open: group({ kai: picture(drawProp('lift', { open: 1 }), { stands: [5, -235], size: 325 }) }, { hidden }),
  },
  game: {
    before_done_6: picture(lid, { at: [-20, -455], size: 180 }),
    after_done_6: group(
      {
        before_jinggai: group({
          gen: picture('icon:mouse', { at: [40, -420], size: 60 }),
          dou: picture(lid, {
            at: [-20, -455],
            size: 180,
            has: [component('NodeAnimation', { motion: 'swing', size: 8, seconds: 0.5 })],
          }),
        }),
      },
      { hidden },
    ),
    after_jinggai: group(
      { dong: picture(hole, { at: [-20, -455], size: 180 }), gai: picture(lid, { at: [-160, -500], size: 180 }) },
      { hidden },
    ),
    after_lose: group(
      { kai2: picture(drawProp('lift', { open: 1 }), { stands: [5, -235], size: 325 }), ...passed },
      { hidden },
    ),
    ban: figure(
      person('boss', {
        slots: { after_win: { icon: 'draw:furTail', at: 'behind', size: 200, dx: 95, dy: 40, hidden } },
        acts: {
          animation1: { motion: 'talk', mood: 'neutral' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_lose: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: BOSS, scale: 0.9 },
    ),
    an: figure(
      person('policeman', {
        slots: {
          ping: { icon: 'draw:sprayBottle', at: 'handRight', size: 100 },
          wu: { icon: 'dashing-away', at: 'handRight', size: 100, dx: 82, dy: -45, flip: true, hidden },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'neutral' },
          while_right: { motion: 'point', mood: 'angry', shows: ['wu'] },
          while_wrong: { motion: 'bow', mood: 'happy' },
          at_lose: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-205, -465] },
    ),
    visitors: group(Object.fromEntries(visitors.map((one, i) => [`r${i + 1}`, figure(one, THERE)]))),
    nvgui: area([220, 420], { at: [185, -250] }),
    gebo: touched([120, 260], { at: [95, -270] }),
    hearts: hearts(3, [0, 395]),
  },
});
