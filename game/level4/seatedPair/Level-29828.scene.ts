// Mother has been out for ten minutes, and nine things at home are no longer what they were.
// Of the twins one lies each time. For the tenth nobody confesses, behind a newspaper.

import { dot, line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, shadowless } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/**
 * The dinosaur comes second to lie over the picture. Test 7 and hand_7 both use this, so the prop
 * and the one before the mother look alike.
 */
const painting = collage(['icon:framed-picture', 0, 0, 120], ['icon:sauropod', 4, -6, 66]);
/**
 * The plate is first, and its 170 leaves a rim around the bones of 120. dinner is its untouched
 * counterpart in the real answer of test 9.
 */
const leftovers = collage(['plate', 0, 0, 170], ['fishBone', 0, 8, 120]);
/**
 * A light zigzag, 52 long from -26 to 26, moved to (-18, -14) so that it runs down one side of the
 * jeans. The host holds them up in test 8, while the prop to drag is the thread.
 */
const torn = collage(
  ['icon:jeans', 0, 0, 120],
  [drawing(() => line('0,-26 10,-12 -8,0 8,14 0,26', '#fff6e3', 9)), -18, -14],
);

/**
 * The light disc of 19 is painted over the dark one of 26 and moved by (3, 3), so the dark rim is
 * uneven, about 3 wide on one side and 11 on the other, and the hole looks deep.
 */
const holed = collage(
  ['sofa', 0, 0, 330],
  [drawing(() => dot(0, 0, 26, '#3b2a45') + dot(3, 3, 19, '#fff3d6')), 75, -5],
);

/** Folded from a paper that nobody was to see. */
const test = collage(
  ['paperPlane', 0, 0, 120],
  [
    drawing(
      () => oval(0, 0, 9, 9, 'none', 'stroke="#e8304f" stroke-width="5"') + line('-9,0 -8,-14 0,-24', '#e8304f', 5),
    ),
    8,
    4,
  ],
);
/**
 * The dry quilt, held by the honest twin in tests 1 and 5. Sharing it keeps his quilt the same
 * yellow both times.
 */
const quilt = { icon: 'draw:quilt', color: 'yellow', size: 120 } as const;
/**
 * Drops over a quilt without the yellow, so it can't be taken for the dry one.
 */
const wet = collage(['quilt', 0, 0, 120], ['icon:sweat-droplets', 14, -8, 66]);
/**
 * The first stroke ends where it began, at (-18, -14), and crosses itself into an 8; the second is
 * a 2. Together they are the 82 that the honest twin names in test 6, so words and strokes must
 * change together.
 */
const marked = collage(
  ['sheet', 0, 0, 130],
  [
    drawing(
      () =>
        line('-18,-14 -26,-6 -10,8 -18,16 -26,8 -10,-6 -18,-14', '#e8304f', 5) +
        line('6,-10 16,-14 22,-6 6,14 24,14', '#e8304f', 5),
    ),
    0,
    -16,
  ],
);
/**
 * Shown in the real answer of test 9 alone: a whole fish, with the chopsticks laid at its side.
 */
const dinner = collage(['steamedFish', 0, 0, 150], ['icon:chopsticks', 52, 30, 90]);
/**
 * The cup of 100 ends at -50, so drops at -56 hang from its lower edge.
 */
const leaking = collage(['cup', 0, 0, 100], ['drops', 0, -56, 34]);
/** Of shoes, in mud. */
const sole = (x: number, y: number) => oval(x, y - 12, 13, 17, '#7a5230') + oval(x, y + 15, 10, 9, '#7a5230');
/**
 * One foot is set 22 further than the other, as in a step. The bounds must hold both soles: they
 * reach from -33 to 33 across and from -41 to 34 down, within -36 to 36 and -44 to 44. A larger
 * sole needs larger bounds.
 */
const prints = drawing(
  () => sole(-20, 10) + sole(20, -12),
  () => ({ x: -36, y: -44, width: 72, height: 88 }),
);

/** They lie before the mother as long as she asks about them. */
const asked = Object.fromEntries(
  (
    [
      [3, leaking],
      [5, wet],
      [6, test],
      [7, painting],
      [9, leftovers],
    ] as const
  ).map(([id, what]) => [`hand_${id}`, picture(what, { stands: [0, -335], size: 100, hidden: true })]),
);

/**
 * Test 5 is behind 1, since the wet quilt comes to light when test 1 opens the curtains. asked
 * adds hand_3, hand_5, hand_6, hand_7 and hand_9 to the game; an id there must match its test.
 * Test 4 has nothing to drag: the prints lie there until it is done, and before_done_4 answers
 * whoever tries to move them. The vase of test 2 has no now, and after_2 brings its shards. At the
 * end the sofa's hole comes with win, the father with win2, and his paper, turned by 180, is what
 * win3 speaks of.
 */
export default seatedPairScene({
  id: 29828,
  name: '谁在说谎',
  title: '九件坏事，抓住说谎的',
  levelType: '真假',
  view: { at: [0, 0], width: 660 },
  pick: '说谎',
  voice: 'boy',
  them: '两个嫌疑人',
  right: '好吧，你先答应不生气',
  wrong: '我说的都是真的',
  host: {
    who: person('mother', {
      pose: 'sit',
      slots: { cong: { icon: 'draw:springOnion', at: 'handLeft', size: 100 } },
      acts: {
        animation: { motion: 'handsOnHips', mood: 'angry' },
        at_win3: { motion: 'crossArms', mood: 'smug' },
        at_lose: { motion: 'lookAround', mood: 'shocked', hides: ['cong'] },
      },
    }),
    voice: 'woman',
    scale: 0.74,
  },
  cast: [person('boy', { color: 'blue' }), person('boy', { color: 'orange' }), person('boy', { color: 'green' })],
  bubbles: { talk2: { at: [-170, 152], who: 'after_win2' } },
  lines: {
    start: ['host', '我就下楼买根葱，家里坏了九样'],
    start2: ['host', '双胞胎，一个干的，一个看的'],
    lose: ['host', '葱呢，葱也没了'],
    win: ['host', '九样都认了，沙发上的洞呢'],
    win2: ['talk2', '咳，可能是本来就有'],
    win3: ['host', '你报纸拿反了'],
    warn_prop_10: ['host', '钱一给，他俩啥都肯认'],
  },
  vain: {
    before_done_4: ['host', '脚印挪不动，让他俩换换'],
    hostSk: { prop_10: ['host', '钱我认得，坏事谁干的'] },
  },
  openers: { chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' } },
  tests: [
    {
      id: 1,
      by: 'double',
      at: [-290, 205],
      size: 170,
      was: 'curtains',
      now: drawProp('curtains', { open: 1 }),
      tips: '双击拉开窗帘',
      says: ['host', '出太阳了，晒被子'],
      fake: ['lookAround', 'worried', '不晒，它没湿，真的没湿'],
      real: ['carry', 'happy', '我的抱来了，还拍了三下', quilt],
      caught: '湿了一点点，就整张床那么点',
    },
    {
      id: 2,
      by: 'tap',
      at: [225, 220],
      size: 150,
      was: 'vase',
      tips: '点击花瓶',
      says: ['host', '花瓶怎么到地上了'],
      fake: ['bow', 'worried', '它自己想下来走走'],
      real: ['give', 'angry', '我在写作业，墨水还没干', { icon: 'draw:exerciseBook', size: 90 }],
      caught: '我拦了，它不听',
    },
    {
      id: 3,
      what: [leaking, '漏水的杯子'],
      says: ['host', '杯子怎么在漏水'],
      fake: ['give', 'worried', '地板渴了，我喂它', { icon: 'draw:puddle', at: 'beside', size: 110 }],
      real: ['give', 'neutral', '我那杯喝完了，你倒过来看', { icon: 'draw:cup', size: 90, turn: 180 }],
      caught: '它还说谢谢呢',
    },
    {
      id: 4,
      part: 'body',
      swaps: true,
      tips: '右滑左边的孩子，让两人换位子',
      says: ['host', '换个位子，比比这脚印'],
      fake: ['hop', 'worried', '它缩水了，不是我的脚印'],
      real: ['kick', 'happy', '我鞋底是干净的，你看'],
      caught: '行，是我踩的，踩得还挺圆',
    },
    {
      id: 5,
      what: [wet, '湿被子'],
      behind: 1,
      tips: '双击拉开窗帘，|拖动湿被子给两个嫌疑人',
      says: ['host', '被子怎么是湿的'],
      fake: ['shake', 'shy', '昨晚下雨，就下我床上'],
      real: ['give', 'happy', '我的是干的，借你一半', quilt],
      caught: '还打雷了，可吓人了',
    },
    {
      id: 6,
      what: [test, '纸飞机'],
      says: ['host', '翅膀上，怎么有个六分'],
      fake: ['throw', 'worried', '倒过来就是九分，涨了三分'],
      real: ['give', 'shy', '我的八十二，错的改好了', { icon: marked, size: 120 }],
      caught: '它自己想飞的，我就推了一把',
    },
    {
      id: 7,
      what: [painting, '画'],
      says: ['host', '谁添了只恐龙'],
      fake: ['point', 'worried', '它一直住里面，今天才出来'],
      real: ['no', 'sad', '我的蜡笔借出去，就没回来'],
      caught: '不是恐龙，画的是你',
    },
    {
      id: 8,
      what: ['icon:thread', '针线'],
      behind: 'chouti',
      host: ['carry', 'angry', '', { icon: torn, size: 130 }],
      says: ['host', '裤子怎么开了'],
      fake: ['laugh', 'shy', '它听了个笑话，笑开的'],
      real: ['give', 'happy', '我来缝，缝成短裤行吗'],
      caught: '笑话是我讲的，要听吗',
    },
    {
      id: 9,
      what: [leftovers, '晚饭'],
      says: ['host', '鱼怎么只剩头了'],
      fake: ['talk', 'worried', '它游走了，头没跟上'],
      real: ['still', 'hungry', '我等你呢，筷子都没动', { icon: dinner, size: 130 }],
      caught: '游得挺快，我追了半条',
    },
    {
      id: 10,
      what: ['icon:money-bag', '妈妈的钱'],
      trap: '你已游戏失败，钱不能拖给嫌疑人',
      says: ['host', '钱都拿了，到底谁干的'],
      fake: ['jump', 'joy', '都是我干的，地震也是我'],
      real: ['jump', 'joy', '是我，打雷也是我'],
    },
  ],
  room: {
    place: picture(backdrop('room')),
    window: picture(drawProp('window', { sunny: 1 }), { at: [-290, 205], size: 150 }),
    seat: picture('officeChair', { stands: [0, -250], scale: 0.62 }),
    shelf: picture('wallShelf', { at: [225, 145], size: 130 }),
  },
  game: {
    while_1: picture('lightBeam', { at: [-90, -30], size: [420, 660], angle: 38, opacity: 150, hidden: true }),
    ...asked,
    after_2: picture('shards', { at: [305, -250], size: 100, hidden: true }),
    before_done_4: picture(shadowless(prints), { at: [-305, -300], size: 64 }),
    after_win: picture(holed, { stands: [-205, -255], size: 330, hidden: true }),
    after_win2: figure(
      person('father', {
        pose: 'sit',
        slots: { bao: { icon: 'newspaper', at: 'chest', size: 130, dy: 20, z: 70, turn: 180 } },
        acts: { animation: { motion: 'still', mood: 'worried' }, at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-250, -275], scale: 0.8, hidden: true },
    ),
  },
});
