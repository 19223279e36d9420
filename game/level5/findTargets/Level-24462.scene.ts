// Ten trails run across the fresh cement, and some deceive: the paws are grandma's slippers, the dog wore boots, and father
// the high heels. The last one ends at two boots: the bricklayer stands in it himself, and cannot step forward as he has asked.

import { dot, line, group as moved, oval, rect, repeat, type Svg, shape } from '../../../art/draw.ts';
import { animal, COVERED, drawCharacter, drawIcon, drawing, person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Art,
  area,
  type CardParts,
  cardShelf,
  counter,
  figure,
  figureBox,
  group,
  type LevelScene,
  picture,
  portrait,
  story,
  type Thing,
  timeLabel,
} from '../../../workshop/kit/index.ts';

/**
 * Later shapes cover earlier ones: the grass reaches down to 280, but the cement starts at 255 and
 * hides its lower edge. Fifteen boards, 52 apart, run from 4 to 772 and so past the width of 750.
 */
const yard = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#bfe3f5') +
    rect(0, 150, 750, 130, '#9ed07f') +
    repeat(15, i => rect(i * 52 + 4, 130, 40, 120, '#f4e3c3', 8)) +
    rect(0, 255, 750, 1300, '#c9c5cf') +
    rect(0, 255, 750, 12, '#b3aebc'),
  () => COVERED,
);

/**
 * Colour of a trail until its owner is laid on it.
 */
const PALE = '#9c96a8';
/**
 * Size of the box of a trail. Its y runs from -35 to 35, so prints are drawn around y = 0; steps()
 * shifts them by 14 up and down in turn for the two feet.
 */
const [LENGTH, HIGH] = [560, 70];
/** Prints in a row, from left to right. */
const steps = (count: number, print: (colour: string, i: number) => Svg) => (colour: string) =>
  repeat(count, (i, share) => moved(`translate(${30 + share * (LENGTH - 60)} ${i % 2 ? 14 : -14})`, print(colour, i)));
/**
 * Prints point to the right, the way of walking: the ball of the foot lies in front, the heel
 * behind it from -30 to -16.
 */
const sole = (colour: string, size = 1) =>
  moved(`scale(${size})`, oval(8, 0, 19, 11, colour), rect(-30, -8, 14, 16, colour, 7));
/**
 * The toes form a slanting row: 20 - |i - 1| gives x = 19, 20, 19, 18, 17 while y goes from -8 to
 * 8.
 */
const bare = (colour: string) =>
  oval(0, 0, 16, 8, colour) + repeat(5, i => dot(20 - Math.abs(i - 1), -8 + i * 4, 2.6, colour));
/**
 * Four strokes are the fingers, the last one is the thumb. It sticks out to one side, so a trail
 * can turn every second print over with scale(1 -1) and get left and right hands.
 */
const hand = (colour: string) =>
  oval(-10, 0, 12, 11, colour) +
  ['0,-8 12,-15', '0,-3 20,-6', '0,3 20,4', '0,7 14,14'].map(finger => line(finger, colour, 5)).join('') +
  line('-14,8 -6,19', colour, 5);

/**
 * i % 3 is 0 for the first and the last toe, which sit back at x = 11; the two between them are at
 * 18, and that makes the arc.
 */
const paw = (colour: string) =>
  oval(-4, 0, 13, 12, colour) + repeat(4, i => dot(i % 3 ? 18 : 11, -15 + i * 10, 5, colour));
/**
 * The gap from -24 to -12 between heel and sole is what marks a high heel, so keep it when
 * changing either shape.
 */
const heel = (colour: string) => shape('-12,-9 8,-14 40,0,0 8,14 -12,9', colour) + rect(-34, -5, 10, 10, colour, 3);

/** Her shoe, which came no further. */
const stuck = () => {
  const shoe = drawIcon('flat-shoe');
  const { x, y, width, height } = shoe.box();
  // Transforms work from right to left: first the middle of the icon goes to the origin, then it
  // is scaled to a width of 64. It takes no colour, so the shoe looks the same in the pale and in
  // the coloured trail.
  return moved(`scale(${64 / width}) translate(${-x - width / 2} ${-y - height / 2})`, shoe.svg());
};

/** Several pictures on one card: the middle of each, and its size. */
const together = (...pieces: readonly (readonly [art: Art, x: number, y: number, size: number])[]): Art =>
  drawing(
    () =>
      pieces
        .map(([art, x, y, size]) => {
          const box = art.box();
          // The longer side decides, so the proportions stay: a box of 200 by 100 with size 84 is
          // scaled by 0.42 to 84 by 42.
          const scale = size / Math.max(box.width, box.height);
          const middle = `translate(${-box.x - box.width / 2} ${-box.y - box.height / 2})`;
          // Centred, then scaled, then shifted: x and y come last and thus count in units of the
          // card, whatever the scale.
          return moved(`translate(${x} ${y}) scale(${scale}) ${middle}`, art.svg());
        })
        .join(''),
    () => ({ x: -50, y: -50, width: 100, height: 100 }),
  );

/** With his arms and legs, or a head the wrong way up looks like a bearded one. */
const handstand = (who: ReturnType<typeof person>): Art =>
  drawing(
    () => {
      const boy = drawCharacter(who, { motion: 'happy', t: 0.25 });
      // Read the transforms from the right: y = 560 of the figure goes to 0, is scaled, turned
      // over and lands at -50, the top of the card. A point one box height above it goes to -96,
      // then 96, then 46, the lower edge of the blue disc.
      return (
        dot(0, 0, 50, '#ffffff') +
        dot(0, 0, 46, '#bfe6ff') +
        moved(`translate(0 -50) rotate(180) scale(${96 / figureBox(who).height}) translate(0 -560)`, boy)
      );
    },
    () => ({ x: -50, y: -50, width: 100, height: 100 }),
  );

interface Maker {
  readonly name: string;
  readonly voice: VoiceName;
  /**
   * Either a character, of which headOf() makes a portrait, or a finished picture, which is taken
   * as it is.
   */
  readonly who: Parameters<typeof portrait>[0] | Art;
  readonly colour: string;
  /**
   * Called once with PALE and once with the maker's colour, so it has to paint with its argument
   * and not with a fixed colour.
   */
  readonly trail: (colour: string) => Svg;
  readonly says: string;
  readonly tip: string;
}
/**
 * The order counts: index i gives the id i + 1, the height of the row and the number in slot, way,
 * before_, after_ and cfg. The texts under vain carry these numbers by hand and must move along
 * with a maker. The bricklayer has to stay tenth, since the shelf hides card 10 and the level
 * class knows him by that number.
 */
const MAKERS: readonly Maker[] = [
  {
    name: '奶奶',
    voice: 'oldWoman',
    who: person('oldWoman'),
    colour: '#9a5fd0',
    // The dots at x = 50, 165, 280, 395 and 510 are the marks of her stick, which the tip relies
    // on.
    trail: colour => steps(9, paw)(colour) + repeat(5, i => dot(50 + i * 115, 32, 6, colour)),
    says: '孙女送的拖鞋，踩哪都是爪子',
    tip: '拖动奶奶到旁边有小圆点的爪印',
  },
  {
    name: '鸭子',
    voice: 'boy',
    who: animal('duck'),
    colour: '#f2a91c',
    trail: steps(13, colour => repeat(3, i => moved(`rotate(${i * 34 - 34})`, rect(-2, -2, 20, 5, colour, 2)))),
    says: '嘎，我以为是池塘',
    tip: '拖动鸭子到三个脚趾的脚印',
  },
  {
    name: '大哥',
    voice: 'man',
    who: together(
      [portrait(person('man', { hair: 'spiky', color: 'red', mood: 'joy' })), 0, 0, 100],
      [drawIcon('bicycle'), 8, 26, 84],
    ),
    colour: '#e0453a',
    // 56 bars of width 6, 10 apart, fill 0 to 556. The sine needs about 25 bars for one wave, so a
    // bit more than two waves fit; the gaps between the bars are the tread.
    trail: colour =>
      repeat(56, i => moved(`translate(${i * 10} ${Math.sin(i / 4) * 13})`, rect(0, -8, 6, 16, colour, 2))),
    says: '车把歪了，我可没喝酒',
    tip: '拖动大哥到弯弯的车轮印',
  },
  {
    name: '小狗',
    voice: 'boy',
    who: portrait(animal('dog', { slots: { hat: { look: 'frogHat', color: 'green' } } })),
    colour: '#a8682f',
    trail: steps(9, colour =>
      [-9, 9].map((y, i) => moved(`translate(${i * 14} ${y}) scale(.5)`, sole(colour))).join(''),
    ),
    says: '下雨天，妈妈给我穿了四只靴',
    tip: '拖动小狗到四只小靴子的脚印',
  },
  {
    name: '芭蕾姐姐',
    voice: 'woman',
    who: person('beauty', { wears: 'sundress', color: 'pink', hair: 'bun' }),
    colour: '#ee6fa0',
    trail: steps(17, colour => oval(0, 0, 7, 9, colour)),
    says: '脚后跟从来不着地',
    tip: '拖动芭蕾姐姐到只有脚尖的脚印',
  },
  {
    name: '弟弟',
    voice: 'boy',
    who: handstand(person('boy', { color: 'red', mood: 'smug' })),
    colour: '#2f9fd8',
    trail: steps(9, (colour, i) => moved(`scale(1 ${i % 2 ? -1 : 1})`, hand(colour))),
    says: '不让踩，那我用手走',
    tip: '拖动弟弟到一串手印',
  },
  {
    name: '蜗牛',
    voice: 'oldMan',
    who: drawIcon('snail'),
    colour: '#3fae6a',
    // Unbroken and straight, which sets it apart from the wheel track with its gaps and waves.
    trail: colour => rect(0, -5, LENGTH, 10, colour, 5),
    says: '我走得直，就是前天出发的',
    tip: '拖动蜗牛到一条光滑的直线',
  },
  {
    name: '爸爸',
    voice: 'man',
    who: person('father', { mood: 'worried' }),
    colour: '#3457b8',
    trail: steps(7, colour => moved('scale(1.25)', heel(colour))),
    says: '媳妇的新鞋磨脚，我先替她撑撑',
    tip: '拖动爸爸到特别大的高跟鞋印',
  },
  {
    name: '姐姐',
    voice: 'girl',
    who: person('schoolgirl', { mood: 'shy' }),
    colour: '#17a398',
    trail: steps(11, (colour, i) => (i === 4 ? stuck() : i % 2 ? bare(colour) : sole(colour, 0.9))),
    says: '鞋还在水泥里，谁帮我拔一下',
    tip: '拖动姐姐到一只鞋一只光脚的脚印',
  },
  {
    name: '水泥师傅',
    voice: 'man',
    who: person('worker', { mood: 'shocked', slots: { beard: { look: 'moustache', color: 'black' } } }),
    colour: '#f07f2e',
    trail: steps(8, colour => moved('scale(1.15)', rect(-20, -9, 40, 18, colour, 6), rect(-20, -9, 10, 18, colour))),
    says: '我说咋走不动呢',
    tip: '拖动水泥师傅到他自己脚下的脚印',
  },
];

const TOP = 330;
const GAP = 78;
/**
 * In the scene y grows upwards, in the drawings downwards. Row 0 is at 330, row 9 at 330 - 702 =
 * -372. GAP must stay above HIGH, or neighbouring trails overlap.
 */
const rowAt = (i: number) => TOP - i * GAP;
/**
 * Both versions of a trail get the same fixed box, so the coloured one lies exactly where the pale
 * one was.
 */
const trail = ({ trail: draw }: Maker, colour: string) =>
  drawing(
    () => draw(colour),
    () => ({ x: 0, y: -HIGH / 2, width: LENGTH, height: HIGH }),
  );
/**
 * Serves the shelf card and the slot alike, so the head on the trail is the one that was dragged.
 */
const headOf = ({ who }: Maker): Art => ('svg' in who ? who : portrait(who));
const cards = MAKERS.map((maker, i) => ({ id: i + 1, name: maker.name, icon: headOf(maker) }));
/**
 * Pairs each thing with its id, from which named() makes the key: 'before_' and 3 give before_3.
 */
const each = (make: (maker: Maker, i: number) => Thing) => MAKERS.map((maker, i) => [i + 1, make(maker, i)] as const);
const named = (prefix: string, things: readonly (readonly [number, Thing])[]) =>
  Object.fromEntries(things.map(([id, thing]) => [`${prefix}${id}`, thing]));

/**
 * Written out by hand, because MAKERS.map() gives plain numbers as ids and Object.fromEntries()
 * plain strings as keys. The casts to Cards and Slots below are not checked against MAKERS:
 * another maker must be added to both types too.
 */
type Cards = readonly { readonly id: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 }[];
type Slots = { readonly [S in `slot${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10}`]: Thing };

/**
 * Row i holds four things at one height: the band way, 750 wide, on which a card may be dropped,
 * the pale trail, the hidden coloured one and the hidden head at x = -326. The boss stands at
 * rowAt(9) - 10 = -382 near the right end of the tenth trail, which shows that it is his own. The
 * level class and vain find things by these prefixes, so rename them everywhere together.
 */
const scene = story({
  id: 24462,
  name: '谁踩了我的水泥',
  title: '把人拖到自己的脚印上',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [130, -60], width: 480 },
  bubbles: { boss: { at: [280, -60], who: 'bossSk', tail: 'right', mood: 'angry' } },
  lines: {
    start: ['boss', '谁踩的，站出来'],
    last: ['boss', '还剩一串，这脚印咋这么眼熟'],
    win: ['boss', '我想站出来，水泥干了'],
    ...(Object.fromEntries(MAKERS.map(({ says }, i) => [`cfg${i + 1}`, ['', says]])) as Record<never, never>),
  },
  teller: Object.fromEntries(MAKERS.map(({ voice }, i) => [`cfg${i + 1}`, voice])),
  vain: {
    before_last: { bossSk: ['boss', '别碰我，我是苦主'] },
    after_last: { bossSk: ['boss', '别拽我，我的牌子在底下'] },
    brought: [
      ['boss', '对不上，谁让你来顶包的'],
      ['boss', '这串不是，脚印会说话'],
    ],
    before_1: ['boss', '有爪子还拄拐，这狗多大岁数了'],
    before_3: ['boss', '弯是弯，可这条有花纹'],
    before_4: ['boss', '两双小靴子，走得比军训还齐'],
    before_6: ['boss', '指头这么长，这是脚吗'],
    before_7: ['boss', '一步都没抬过脚，谁呀'],
    before_8: ['boss', '四十五码的高跟鞋，哪位仙女'],
    before_9: ['boss', '鞋都丢了一只，还接着踩'],
    after_9: { way9: { brought: ['boss', '这串不是，脚印会说话'], else: ['boss', '鞋别拔，一拔又是一个坑'] } },
  },
  messageAt: [0, -440],
  data: { rows: cards.map(({ id, name }, i) => ({ id, name, tips: MAKERS[i]!.tip })) },
  game: {
    yard: picture(yard),
    trails: group({
      ...named(
        'way',
        each((_, i) => area([750, GAP], { at: [0, rowAt(i)], through: true })),
      ),
      ...named(
        'before_',
        each((maker, i) => picture(trail(maker, PALE), { at: [30, rowAt(i)] })),
      ),
      ...named(
        'after_',
        each((maker, i) => picture(trail(maker, maker.colour), { at: [30, rowAt(i)], hidden: true })),
      ),
    }),
    bossSk: figure(
      person('worker', {
        mood: 'angry',
        slots: { beard: { look: 'moustache', color: 'black' } },
        acts: {
          animation: 'crossArms',
          at_last: { motion: 'lookAround', mood: 'worried' },
          at_win: { motion: 'still', mood: 'cry' },
        },
      }),
      { at: [326, rowAt(9) - 10], scale: 0.5 },
    ),
    bg: group(
      named(
        'slot',
        each((maker, i) => picture(headOf(maker), { at: [-326, rowAt(i)], size: 74, hidden: true })),
      ),
    ) as Thing<Slots>,
    seat: area([750, 900], { at: [0, -20] }),
    countLabel: counter([0, 405]),
    list: cardShelf(cards, { hidden: [10] }) as unknown as Thing<CardParts<Cards>>,
    lblTime: timeLabel([250, 405]),
  },
});
/**
 * satisfies checks the scene but keeps its exact type, from which the level class and the play
 * script take the names.
 */
export default scene satisfies LevelScene;
