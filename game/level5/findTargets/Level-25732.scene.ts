// The red fruits pull a rope against the green ones, and are one short. Then it turns out what the green captain is inside.

import { dot, line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, collage, group, picture, shadowless, standee, touched } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * Height of the rope on the stage. The rope, both teams, the melon with its cover and the two
 * speech bubbles are all placed relative to it, so changing this one number moves the whole
 * contest together.
 */
const ROPE = -590;
/**
 * Drawn around its own middle, 370 to each side. The thin light line lies 3 above the centre of
 * the thick one, as a highlight. The red marker sits at 0, between the found reds on the left and
 * the greens on the right.
 */
const rope = drawing(
  () =>
    line('-370,0 370,0', '#c98f4a', 14) + line('-370,-3 370,-3', '#e8bd7c', 4) + rect(-8, -10, 16, 46, '#f2455f', 4),
);
/**
 * The remainders vary the slope of the straws without chance, so the nest comes out the same at
 * each drawing. For i = 4 a straw runs from -2,-2 to 18,-4, for i = 5 from 14,4 to 34,8.
 */
const nest = drawing(
  () =>
    oval(0, 0, 76, 30, '#b97b4b') +
    repeat(9, i => line(`${i * 16 - 66},${(i % 3) * 6 - 8} ${i * 16 - 46},${(i % 2) * 12 - 4}`, '#e8bd7c', 5)),
);
/**
 * The face comes second so that it lies on top of the fruit. Reds get it once they are found,
 * while the greens at the rope wear it from the start.
 */
const glad = (fruit: PropName) => collage([fruit, 0, 0, 100], ['gladFace', 0, -8, 40]);

/** The fruit, where it hides and how large it is there, the tip, and what it says when it has to go. */
const RED = [
  ['apple', 'icon:red-apple', -290, 250, 96, '松树顶上的松果', 'boy', '松鼠说，今年的松果真大'],
  ['balloon', 'icon:red-apple', -178, 130, 80, '女孩身边的气球', 'girl', '我还没飘起来呢'],
  ['light', 'icon:tomato', 318, 182, 52, '红绿灯上的红灯', 'man', '我一红，车都停'],
  ['target', 'icon:red-apple', 130, 34, 56, '学生头顶的苹果', 'boy', '他顶着我，一下午没敢低头'],
  ['note1', 'icon:cherries', -300, 10, 70, '音箱上面的音符', 'woman', '我是一个休止符'],
  ['earring', 'icon:cherries', -196, -306, 40, '美女的耳环', 'woman', '她说我显脸小'],
  ['bow', 'icon:strawberry', -110, 4, 46, '女孩头上的蝴蝶结', 'girl', '别拽，头发夹住了'],
  ['nose', 'icon:tomato', 50, -288, 34, '男人的红鼻子', 'man', '他打喷嚏，我都飞出去两回了'],
  ['egg', 'icon:red-apple', 290, -150, 56, '母鸡屁股下面', 'baby', '它孵了我三天，我没好意思说'],
  ['mushroom', 'icon:strawberry', -322, -196, 92, '左边的红蘑菇', 'boy', '我不是蘑菇，别采别采'],
  ['flower', 'tanghulu', -324, -430, 120, '土里插着的红花', 'girl', '我开花啦，还是五朵'],
  ['bell1', 'icon:cherries', -146, -384, 60, '运动员手里的哑铃', 'man', '他举了一下午，脸都红了'],
  ['ice', 'icon:strawberry', 10, -66, 48, '冰淇淋顶上', 'baby', '最上面凉快'],
  ['stop', 'icon:tomato', 322, -350, 90, '路边的停车牌', 'man', '我算水果还是蔬菜，停这想半天了'],
  ['heart', 'icon:strawberry', 206, -380, 46, '老板胸口的爱心', 'woman', '他说心里有我'],
  ['door', 'icon:red-apple', -66, 104, 34, '房子的门把手', 'boy', '你先敲门呀'],
] as const satisfies readonly (readonly [string, PropName, number, number, number, string, ...Says])[];
type Red = (typeof RED)[number][0];
/**
 * The place on the rope follows from the position in RED, not from the order of finding, so no two
 * fruits meet whichever is found first. The first eight go above the rope and the next eight
 * below: i = 0 lands at -352, i = 7 at -30, and i = 8 starts again at -352 in the lower row. There
 * is room for 16; i = 16 would cover i = 8.
 */
const onRope = (i: number) => ({ at: [-352 + (i % 8) * 46, ROPE + (i < 8 ? 34 : -30)] as const, size: 64 });

/**
 * Become green0 to green5 by their position, three above the rope and three below. The green
 * bubble belongs to green2, so the third entry, the kiwi, is the one that speaks; reordering the
 * list changes the speaker.
 */
const GREEN = ['icon:pear', 'icon:green-apple', 'icon:kiwi-fruit', 'icon:lime', 'icon:avocado', 'icon:melon'] as const;

/**
 * The 16 entries of RED and the melon make the 17 of the title. Each entry is taken apart by
 * position, and what remains after the hiding place, voice and text, becomes says. Small fruits
 * get a box of at least 76: the nose is drawn at 34 but answers within 76, while the apple keeps
 * its 96. The melon is different: its green rind is a cover at the same spot, slightly larger at
 * 146 against 140, and pulling that to the right counts as finding it. The cast restores the
 * names, which Object.fromEntries reduces to plain strings.
 */
export default findTargets({
  id: 25732,
  name: '红色水果集合',
  title: '找到17个红色水果',
  levelType: '找茬',
  view: { at: [-60, -60], width: 600 },
  TimerNum: 60,
  unseen: 'plain',
  bubbles: {
    red: { at: [-200, ROPE + 80], who: 'target', voice: 'boy' },
    green: { at: [330, ROPE + 70], who: 'green2', tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['green', '拔河都开始了，红队人呢'],
    last: ['red', '还差一个，说好里应外合的'],
    win: ['green', '完了，我们队长是卧底'],
  },
  vain: {
    greens: ['green', '看什么看，我们熟了也是绿的'],
    realBalloon: ['green', '那是真气球，一拉就爆'],
    pepper: ['green', '辣椒是菜，归隔壁食堂队'],
  },
  picture: {
    meadow: picture(backdrop('meadow')),
    rope: picture(rope, { at: [0, ROPE] }),
    house: picture('icon:house', { at: [-40, 130], size: 200 }),
    trafficLight: picture('trafficLight', { stands: [318, -40], size: [70, 250] }),
    string: picture(
      drawing(() => line('0,0 10,-70 0,-140', '#8a7f99', 4)),
      { at: [-178, 30] },
    ),
    loudspeaker: picture('loudspeaker', { stands: [-300, -110], size: 110 }),
    girl: picture(standee(person('girl', { mood: 'joy' }), 0.45), { stands: [-140, -150] }),
    boy: picture(standee(person('schoolboy', { mood: 'scared' }), 0.45), { stands: [130, -150] }),
    hen: picture('chicken', { stands: [290, -180], size: 120 }),
    nest: picture(nest, { at: [290, -176] }),
    stem: picture(
      drawing(() => rect(-14, -50, 28, 54, '#fff2dc', 12)),
      { stands: [-322, -256] },
    ),
    realBalloon: picture('icon:balloon', { at: [216, 150], size: 96 }),
    pepper: picture('icon:hot-pepper', { at: [206, -130], size: 72 }),
    cone: picture('icon:soft-ice-cream', { at: [10, -110], size: 90 }),
    beauty: picture(standee(person('beauty'), 0.5), { stands: [-230, -500] }),
    athlete: picture(standee(person('athlete', { mood: 'joy' }), 0.5), { stands: [-100, -500] }),
    man: picture(standee(person('clerk', { mood: 'sick' }), 0.5), { stands: [50, -500] }),
    boss: picture(standee(person('boss'), 0.5), { stands: [200, -500] }),
    post: picture(
      drawing(() => rect(-5, -150, 10, 150, '#b4acbc', 4)),
      { stands: [322, -500] },
    ),
  },
  targets: {
    ...(Object.fromEntries(
      RED.map(([name, fruit, x, y, size, where, ...says], i): [string, Hideout] => [
        name,
        {
          what: shadowless(fruit),
          found: glad(fruit),
          place: { at: [x, y], size },
          foundAt: onRope(i),
          size: [Math.max(size, 76), Math.max(size, 76)],
          tip: toTap(where),
          says,
        },
      ]),
    ) as { readonly [N in Red]: Hideout }),
    melon: {
      what: drawing(() => dot(0, 0, 62, '#f23d4f') + dot(0, 0, 70, 'none', 'stroke="#2f9e55" stroke-width="14"')),
      found: collage(
        [
          drawing(() => dot(0, 0, 62, '#f23d4f') + dot(0, 0, 70, 'none', 'stroke="#2f9e55" stroke-width="14"')),
          0,
          0,
          150,
        ],
        ['gladFace', 0, -8, 60],
      ),
      place: { at: [80, ROPE + 20], size: 140 },
      tip: '右滑绿队队长大西瓜',
      says: ['man', '我外表绿，心一直是红的'],
      cover: {
        what: touched(
          drawing(
            () =>
              dot(0, 0, 70, '#3fae6a') +
              [-40, -14, 14, 40]
                .map(x =>
                  line(
                    [
                      [x, -52],
                      [x * 1.3, 0],
                      [x, 52],
                    ],
                    '#22793f',
                    9,
                  ),
                )
                .join(''),
          ),
          { at: [80, ROPE + 20], size: 146 },
        ),
        gesture: 'right',
        finds: true,
        early: ['man', '我是绿队队长，别扒我'],
      },
    },
  },
  front: {
    greens: group(
      Object.fromEntries(
        GREEN.map((fruit, i) => [
          `green${i}`,
          picture(glad(fruit), { at: [170 + (i % 3) * 74, ROPE + (i < 3 ? 34 : -30)], size: 70 }),
        ]),
      ),
    ),
  },
});
