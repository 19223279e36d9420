// The packed lunch has fallen down, and it used to be a face. Whose face, dad and his colleagues see at once: the boss, to be bitten.
// So does the boss. The box has turned over: the tie lies on top, and the hair below.

import { dot, line, oval, rect, repeat, type Svg, scatter, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * The box's size in its own drawing units. The scene centres it at y = MIDDLE, so it reaches from
 * -200 to 360 there, and the foods are strewn below that, from -312 down.
 */
const [WIDTH, HEIGHT] = [520, 560];
const RICE = '#fffdf6';
/**
 * Three nested rectangles make the rim, the inside and the rice. The inner ones leave more room
 * below than above (22 against 14, then 40 against 32), so the lower wall looks thicker. Each
 * grain's turn is worked out from its place, so the rice looks the same at every drawing: the one
 * at 70,80 gets (490 + 80) % 180 = 30 degrees.
 */
const box = drawing(
  () =>
    rect(0, 0, WIDTH, HEIGHT, '#b3423f', 60) +
    rect(16, 14, WIDTH - 32, HEIGHT - 36, '#d9605a', 48) +
    rect(34, 32, WIDTH - 68, HEIGHT - 72, RICE, 40) +
    scatter(
      '70,80 120,500 200,60 330,72 440,110 460,300 64,300 90,420 420,440 300,500 200,500 250,300 160,250 360,250',
      ([x, y]) => oval(x!, y!, 11, 5, '#efe6d2', `transform="rotate(${(x! * 7 + y!) % 180} ${x} ${y})"`),
    ),
  () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
);

/** A food to pack, 100 × 100 at most. */
const food = (width: number, height: number, svg: Svg): Art =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width, height }),
  );
/** He scowls only when each is on its own side. */
const brow = (turn: number) =>
  food(
    90,
    44,
    `<g transform="rotate(${turn} 45 22)">${rect(0, 12, 90, 20, '#2b3b33', 9)}${rect(8, 17, 70, 4, '#47604f', 2)}</g>`,
  );
/**
 * Each food has its own width and height, and `part` and `hollow` read them from here, so a
 * changed box also changes the card's size and the centre of its hollow. The brows are two kinds
 * because they tilt opposite ways; eyes, hair, cheeks and ears share one kind each. Order matters
 * within a drawing: the lid of the eye comes after the yolk and hides its upper half, which gives
 * the sleepy stare.
 */
const FOOD = {
  leftBrow: brow(15),
  rightBrow: brow(-15),
  eye: food(
    84,
    96,
    oval(42, 48, 42, 48, '#fffefa', 'stroke="#e8dcc0" stroke-width="3"') +
      dot(42, 52, 23, '#ffb92e') +
      shape('8,14,0.6 42,6 76,14,0.6 82,52,0 2,52,0', '#f7ecd2') +
      line('3,52 42,57 81,52', '#c9a878', 5),
  ),
  nose: food(
    60,
    60,
    dot(30, 30, 30, '#ff8a3c') +
      dot(30, 30, 19, '#ffa866') +
      repeat(5, i => `<g transform="rotate(${i * 72} 30 30)">${rect(29, 12, 2, 10, '#ff8a3c')}</g>`),
  ),
  mouth: food(
    150,
    62,
    shape('0,26 40,14 75,20 110,12 150,22 128,50 75,52 22,50', '#f28b9b') + line('14,32 75,34 136,30', '#c95a70', 5),
  ),
  hair: food(
    150,
    90,
    shape('0,80 10,30 36,44 48,6 76,34 100,2 112,38 142,26 150,80 110,70 76,84 36,70', '#5fbf4a') +
      line('24,70 40,40', '#a3e08a', 4) +
      line('76,74 78,30', '#a3e08a', 4) +
      line('124,70 118,40', '#a3e08a', 4),
  ),
  cheek: food(
    70,
    70,
    dot(35, 35, 34, '#ef4a3f') +
      dot(24, 24, 8, '#ff9a8c') +
      shape('35,4 42,10 52,6 44,14 35,12 26,14 18,6 28,10', '#4a9b3a'),
  ),
  ear: food(
    84,
    96,
    rect(30, 54, 24, 40, '#9ccc65', 9) +
      scatter('24,40,22 60,40,22 42,22,22 42,46,20', ([x, y, r]) => dot(x!, y!, r!, '#2f8f46')) +
      scatter('30,30,6 54,34,6 42,16,5', ([x, y, r]) => dot(x!, y!, r!, '#57b368')),
  ),
  tie: food(
    70,
    130,
    shape('18,0,0 52,0,0 46,22,0 24,22,0', '#a8322c') +
      shape('24,22,0 46,22,0 64,98,0 35,128,0 6,98,0', '#d1483f') +
      repeat(3, i =>
        line(
          [
            [18 - i * 3, 48 + i * 21],
            [50 + i * 4, 38 + i * 21],
          ],
          '#a8322c',
          6,
        ),
      ),
  ),
};

/** As it lies in a box that has turned over. */
const overturned = (what: Art): Art =>
  drawing(
    () => {
      // The turn goes round the middle of the food's own box, 35 65 for the tie of 70 × 130, so
      // the turned drawing still fills the same box and that box can be passed on unchanged. It is
      // a half-turn and not a mirror image, which matches the half-turn of the positions in
      // `part`.
      const { x, y, width, height } = what.box();
      return `<g transform="rotate(180 ${x + width / 2} ${y + height / 2})">${what.svg()}</g>`;
    },
    () => what.box(),
  );
/** The middle of the box. */
const MIDDLE = 80;

/** What the rice still shows: all hollows are alike, so that where they are and how many tells what was there. */
const hollow = (what: keyof typeof FOOD): Art =>
  drawing(() => {
    // Only the centre is taken from the food. The hollow also borrows the food's box, so it lands
    // in the middle of where that food will lie.
    const { width, height } = FOOD[what].box();
    // Both ovals have fixed sizes, so nothing here gives the food away. The lighter one is 4 lower
    // and 4 less high: the two meet at the bottom, and 8 of the darker one stays visible at the
    // top as the shaded edge of the dent.
    return oval(width / 2, height / 2, 28, 18, '#d9c7a2') + oval(width / 2, height / 2 + 4, 26, 14, '#efe3c8');
  }, FOOD[what].box);

/**
 * Takes `at` as measured on the upright face from its middle, with y upward, and gives the place
 * after the half-turn, moved up by 10. The left brow at [-78, 74] lands at [78, 80 + 10 - 74] =
 * [78, 16], on the right and low down. That is why `where` calls it the right one: it speaks of
 * the board as the player sees it. Without `says` the card gets no such key at all.
 */
const part = <const Id extends number>(
  id: Id,
  name: string,
  what: keyof typeof FOOD,
  where: string,
  at: readonly [number, number],
  lies: readonly [number, number, number],
  says?: string,
) => {
  // The unturned drawing will do for measuring, since a half-turn changes neither width nor
  // height.
  const { width, height } = FOOD[what].box();
  return {
    id,
    name,
    icon: overturned(FOOD[what]),
    kind: what,
    at: [-at[0], MIDDLE + 10 - at[1]] as const,
    lies,
    size: [width, height] as const,
    empty: hollow(what),
    tip: toDrag(name, where),
    ...(says && { says: ['', says] as const }),
  };
};

/**
 * Both the cards and the finished lunch are made from this list, so a food moved here moves in
 * both. `lunch` undoes the half-turn by negating x and taking y from MIDDLE: the left brow goes
 * from [78, 16] back to [-78, 64], which is its given place less the 10 of the shift. The ids
 * serve as place and item numbers in `vain`, so they must not be renumbered alone. Of twins, only
 * the first has something to say.
 */
const PARTS = [
  part(1, '海苔', 'leftBrow', '右边眉毛', [-78, 74], [-290, -312, 0], '就这么歪，他高兴也这样'),
  part(2, '海苔', 'rightBrow', '左边眉毛', [78, 74], [70, -600, 0]),
  part(3, '鸡蛋', 'eye', '眼睛', [-78, 8], [-150, -334, 20], '眯着点，他看人就这样'),
  part(4, '鸡蛋', 'eye', '眼睛', [78, 8], [290, -455, -30]),
  part(5, '胡萝卜', 'nose', '鼻子', [0, -44], [20, -325, 0], '鼻子是甜的，我尝过'),
  part(6, '火腿', 'mouth', '嘴巴', [0, -112], [190, -334, 30], '嘴别太翘，他从来不笑'),
  part(7, '生菜', 'hair', '头发', [-120, 176], [-260, -445, -25], '头发多放点，他会高兴'),
  part(8, '生菜', 'hair', '头发', [0, 196], [-60, -450, 15]),
  part(9, '生菜', 'hair', '头发', [120, 176], [120, -455, -160]),
  part(10, '小番茄', 'cheek', '脸蛋', [-150, -62], [-300, -560, 0], '爸爸一迟到，他脸就这色'),
  part(11, '小番茄', 'cheek', '脸蛋', [150, -62], [-190, -590, 40]),
  part(12, '西兰花', 'ear', '耳朵', [-196, 30], [200, -590, 70], '两只都要，他啥都听得见'),
  part(13, '西兰花', 'ear', '耳朵', [196, 30], [305, -590, -40]),
  part(14, '香肠', 'tie', '领带', [0, -188], [-60, -570, 80], '这个留最后，爸爸最想咬'),
] as const;
/** The whole lunch, as his colleagues see it: the right way up. */
const lunch = collage([box, 0, 0], ...PARTS.map(({ kind, at: [x, y] }) => [FOOD[kind], -x, MIDDLE - y] as const));

/**
 * Twin hollows repeat the same answers in `vain`: 3 and 4 for the eyes, 7 to 9 for the hair, 10
 * and 11 for the cheeks, 12 and 13 for the ears. A line changed for one has to be changed for its
 * twins. The brows are the exception, as each refuses the other: place1 answers item2 and place2
 * answers item1. The filled view shows the upright lunch at [0, MIDDLE], exactly where the
 * overturned box lay. The boss, who speaks in the chief's bubble, starts hidden.
 */
export default placing({
  id: 24833,
  component: 'ListPictureLevelBase',
  name: '便当摔成一团',
  title: '把便当拼回一张脸',
  levelType: '搞笑',
  loses: { seconds: 130 },
  view: { at: [0, 16], width: 740, of: { filled: picture(lunch, { at: [0, MIDDLE] }) } },
  messageAt: [0, -241],
  teller: 'girl',
  bubbles: {
    dad: { at: [0, 60], who: 'father' },
    mate: { at: [245, 40], who: 'right', tail: 'right' },
    chief: { at: [-118, 190], who: 'after_win3', mood: 'angry' },
  },
  lines: {
    start: ['', '爸爸的便当翻了个跟头，本来是张脸'],
    start2: ['', '谁的脸，爸爸天天见'],
    late: ['', '来不及了，爸爸空着手走了'],
    win: ['mate', '这眉毛这领带，不就是老板嘛'],
    win2: ['dad', '别急，拍完照，就吃老板'],
    win3: ['chief', '你们刚才说，吃谁'],
  },
  vain: {
    place1: { item2: ['', '这么放他像要哭，他只会凶'] },
    place2: { item1: ['', '这么放他像要哭，他只会凶'] },
    place3: {
      item10: ['', '他没哭红过眼，都是别人哭'],
      item11: ['', '他没哭红过眼，都是别人哭'],
      item5: ['', '他一只眼盯不住一屋子人'],
      item1: ['', '眉毛长眼睛底下，那叫眼袋'],
      item2: ['', '眉毛长眼睛底下，那叫眼袋'],
    },
    place4: {
      item10: ['', '他没哭红过眼，都是别人哭'],
      item11: ['', '他没哭红过眼，都是别人哭'],
      item5: ['', '他一只眼盯不住一屋子人'],
      item1: ['', '眉毛长眼睛底下，那叫眼袋'],
      item2: ['', '眉毛长眼睛底下，那叫眼袋'],
    },
    place5: {
      item10: ['', '红鼻子会逗人，他不逗'],
      item11: ['', '红鼻子会逗人，他不逗'],
      item14: ['', '鼻子这么长，他得少说几句'],
    },
    place6: { item14: ['', '嘴这么长，会开到半夜'] },
    place7: {
      item14: ['', '领带系头顶上，那是喝多了'],
      item12: ['', '他没这么多卷，越管越少'],
      item13: ['', '他没这么多卷，越管越少'],
    },
    place8: {
      item14: ['', '领带系头顶上，那是喝多了'],
      item12: ['', '他没这么多卷，越管越少'],
      item13: ['', '他没这么多卷，越管越少'],
    },
    place9: {
      item14: ['', '领带系头顶上，那是喝多了'],
      item12: ['', '他没这么多卷，越管越少'],
      item13: ['', '他没这么多卷，越管越少'],
    },
    place10: {
      item12: ['', '脸都绿了，那是爸爸'],
      item13: ['', '脸都绿了，那是爸爸'],
      item5: ['', '就一片，红了半边脸'],
    },
    place11: {
      item12: ['', '脸都绿了，那是爸爸'],
      item13: ['', '脸都绿了，那是爸爸'],
      item5: ['', '就一片，红了半边脸'],
    },
    place12: {
      item10: ['', '他耳朵不红，从来不害臊'],
      item11: ['', '他耳朵不红，从来不害臊'],
      item7: ['', '这么耷拉着，听不见别人摸鱼'],
      item8: ['', '这么耷拉着，听不见别人摸鱼'],
      item9: ['', '这么耷拉着，听不见别人摸鱼'],
    },
    place13: {
      item10: ['', '他耳朵不红，从来不害臊'],
      item11: ['', '他耳朵不红，从来不害臊'],
      item7: ['', '这么耷拉着，听不见别人摸鱼'],
      item8: ['', '这么耷拉着，听不见别人摸鱼'],
      item9: ['', '这么耷拉着，听不见别人摸鱼'],
    },
    place14: {
      item6: ['', '脖子上挂火腿，狗跟着他上班'],
      item7: ['', '脖子上就一个坑，头发有三把'],
      item8: ['', '脖子上就一个坑，头发有三把'],
      item9: ['', '脖子上就一个坑，头发有三把'],
    },
    brought: ['', '这么一拼，爸爸认不出他了'],
  },
  behind: {
    kitchen: picture(backdrop('room', 'evening')),
    top: picture(
      drawing(
        () => rect(0, 0, 770, 1200, '#e3b27c', 30) + repeat(6, i => rect(0, 150 + i * 170, 770, 4, '#cf9a62')),
        () => ({ x: 0, y: 0, width: 770, height: 1200 }),
      ),
      { at: [0, -205] },
    ),
    box: picture(box, { at: [0, MIDDLE] }),
  },
  ending: {
    office: picture(backdrop('office')),
    // He has come for a look at his own face.
    after_win3: figure(person('boss', { mood: 'angry', acts: { animation: 'handsOnHips' } }), {
      at: [-118, -400],
      scale: 1.2,
      hidden: true,
    }),
    left: figure(
      person('clerk', {
        hairColor: 'black',
        mood: 'hungry',
        slots: { c: { icon: 'chopsticks', at: 'handRight', size: 90 } },
        acts: { at_win3: { motion: 'still', mood: 'scared' } },
      }),
      {
        at: [-235, -420],
      },
    ),
    right: figure(
      person('clerk', {
        hair: 'slick',
        hairColor: 'blonde',
        mood: 'joy',
        slots: { c: { icon: 'chopsticks', at: 'handLeft', size: 90 } },
        acts: { at_win3: { motion: 'still', mood: 'scared' } },
      }),
      { at: [250, -420], scale: 1.09 },
    ),
    father: figure(
      person('father', {
        wears: 'suit',
        mood: 'sleepy',
        slots: { after_win2: { icon: 'draw:phone', at: 'handRight', size: 96, hidden: true } },
        acts: {
          at_win2: { motion: 'still', pose: 'hold', mood: 'smug' },
          at_win3: { motion: 'still', pose: 'hold', mood: 'scared' },
        },
      }),
      { at: [0, -430] },
    ),
    desk: picture('table', { stands: [0, -606], scale: 1.5 }),
    lunch: picture(lunch, { at: [0, -258], size: [230, 130] }),
  },
  cards: PARTS,
});
