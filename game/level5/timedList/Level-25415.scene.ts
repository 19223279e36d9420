// Ten odd socks, and their partners have all found other work in the flat. Behind the drawer a father in a nightcap looks for
// an eleventh, and when the drawer is full it says where that one is.

import { dot, heart, oval, pair, path, rect, repeat, type Svg, scatter, shape, star } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * Lays colour, pattern and cuff over each other as plain rectangles and cuts them to the outline
 * of a sock. Patterns may therefore run over the edge, and the cuff, painted last, hides whatever
 * they put into the top 18 units. The id goes into the name of the clip path, so each sock must
 * have a different one, or its reference could meet the clip of another. The outline reaches from
 * 18 to 96 across, and the box leaves 4 units on either side.
 */
const sock = (id: number, colour: string, pattern: Svg, cuff: string): Art =>
  drawing(
    () =>
      `<clipPath id="sock${id}"><path d="M18 4H62V56C66 72 96 72 96 94C96 116 66 118 48 112C28 104 18 84 18 60Z"/></clipPath>` +
      `<g clip-path="url(#sock${id})">${rect(0, 0, 110, 124, colour)}${pattern}${rect(0, 0, 110, 18, cuff)}</g>`,
    () => ({ x: 14, y: 0, width: 86, height: 120 }),
  );
/**
 * Four columns 22 apart and six rows 20 apart, filled row by row: i = 7 is column 3 of row 1, at
 * (92, 50). The last row, at y = 130, and the right-hand marks beside the leg lie outside the
 * outline and are cut off by the clip in `sock`.
 */
const grid = (draw: (x: number, y: number) => Svg) =>
  repeat(24, i => draw(26 + (i % 4) * 22, 30 + Math.floor(i / 4) * 20));
/**
 * The key, the first argument of `sock` and the id of the card are the same number and have to
 * stay so. Keys that are whole numbers are listed in ascending order, whatever the order here, so
 * in the drawer sock 1 gets the first stitched letter and sock 10 the last. In the chequered one
 * every second row is shifted by 11: i = 5 opens row 1 at x = 11, y = 34.
 */
const SOCKS: Readonly<Record<number, Art>> = {
  1: sock(
    1,
    '#ffffff',
    repeat(7, i => rect(0, 22 + i * 18, 120, 9, '#e0453a')),
    '#e0453a',
  ),
  2: sock(
    2,
    '#7fd18a',
    grid((x, y) => dot(x, y, 6, '#ffffff')),
    '#3c9a55',
  ),
  3: sock(3, '#ffd23f', '', '#f2a900'),
  4: sock(
    4,
    '#3f78e0',
    repeat(6, i => rect(0, 28 + i * 16, 120, 4, '#ffffff')),
    '#ffffff',
  ),
  5: sock(
    5,
    '#ffffff',
    repeat(30, i => rect((i % 5) * 22 + (Math.floor(i / 5) % 2) * 11, 18 + Math.floor(i / 5) * 16, 11, 16, '#3b3145')),
    '#e0453a',
  ),
  6: sock(6, '#9c97a6', '', '#6d6877'),
  7: sock(
    7,
    '#6b48a8',
    grid((x, y) => star(x, y, 9, '#ffe08a')),
    '#ffe08a',
  ),
  8: sock(
    8,
    '#ffc1d8',
    grid((x, y) => heart(x, y, 7, '#f2457c')),
    '#f2457c',
  ),
  9: sock(
    9,
    '#4cc3c7',
    scatter('34,40,9 52,78,11 78,96,9 38,96,6', ([x, y, r]) => dot(x!, y!, r!, '#ffffff')),
    '#1f8f96',
  ),
  10: sock(
    10,
    '#b9c6d6',
    repeat(6, i => rect(0, 26 + i * 15, 120, 3, '#8b9bb0')),
    '#8b9bb0',
  ),
};

/** The washing machine has turned most of them inside out: their names tell what the other one does all day. */
const TURNED = [2, 3, 4, 6, 7, 8, 9, 10];
/**
 * All the cards in TURNED share this one picture, so just their names tell them apart. Its clip
 * has the number 20 to stay clear of 1 to 10. The seam is nine stitches down the leg and five
 * towards the toe; the last of those starts at x = 98, past the outline, and is cut away.
 */
const INSIDE = sock(
  20,
  '#f6efe2',
  repeat(9, i => rect(52, 24 + i * 11, 4, 6, '#cdbfa6')) + repeat(5, i => rect(62 + i * 9, 92, 5, 4, '#cdbfa6')),
  '#e3d6bf',
);

/** A sock at its new work: where, how large, how it is turned. */
const WORK: Readonly<Record<number, readonly [x: number, y: number, size: number, angle: number]>> = {
  1: [-270, -118, 104, 0],
  2: [142, -214, 92, 180],
  3: [-16, -116, 88, 0],
  4: [-286, 110, 92, 90],
  5: [-190, -380, 90, 180],
  6: [262, 118, 112, 0],
  7: [88, -130, 92, 75],
  8: [-152, -106, 92, 0],
  9: [262, -100, 62, 20],
  10: [4, 118, 116, 0],
};
/**
 * Makes the card of one sock, taking place and size from WORK so that card and working sock cannot
 * drift apart. The `const` type parameter keeps the id a literal such as 2 in the type of the
 * scene.
 */
const single = <const Id extends number>(id: Id, name: string, where: string, lifted: string, onto?: string) => {
  // Widened to a plain number for looking things up in the tables, while the returned `id` keeps
  // its literal type. Within this function the name hides the drawing function `sock`.
  const sock: number = id;
  // The angle is left out on purpose of the card: just the sock at work is turned by it. An id
  // without an entry in WORK throws here, as soon as the module is loaded.
  const [x, y, size] = WORK[sock]!;
  // With 2 the card gets the inside-out picture, [142, -214], size 92, `onto` 'catSk' and a tip
  // with its name in quotes. With 1 it shows its own stripes, the name stands unquoted, and there
  // is no `onto` key at all, since spreading undefined adds nothing.
  return {
    id,
    name,
    icon: TURNED.includes(sock) ? INSIDE : SOCKS[sock]!,
    at: [x, y] as const,
    size,
    empty: null,
    full: null,
    lifted,
    ...(onto && { onto }),
    tip: toDrag(TURNED.includes(sock) ? quoted(name) : name, where),
  };
};

/**
 * Ears before head, so that the head covers their roots, and the trunk last. With s = 1 an ear
 * runs from 136 to 200, with s = -1 from 64 to 0, which fills the width of the box. The trunk is
 * centred on x = 100, the middle, and the picture stands at x = 4 like sock 10 in WORK: move one
 * and the trunk misses its sock.
 */
const elephant = drawing(
  () =>
    oval(100, 104, 84, 92, '#b0713d') +
    pair(s =>
      shape(
        [
          [100 + s * 36, 40],
          [100 + s * 96, 30],
          [100 + s * 100, 110],
          [100 + s * 44, 120],
        ],
        '#a9b7c6',
      ),
    ) +
    oval(100, 84, 56, 66, '#c3cedb') +
    pair(s => dot(100 + s * 24, 74, 7, '#402a32')) +
    rect(86, 110, 28, 60, '#c3cedb', 12),
  () => ({ x: 0, y: 14, width: 200, height: 196 }),
);
/**
 * Both brackets are 40 in from the ends, at 40 to 58 and 642 to 660 of 700, and end at 82 with the
 * box.
 */
const board = drawing(
  () => rect(0, 0, 700, 22, '#c98a52', 6) + rect(40, 22, 18, 60, '#a8683a') + rect(642, 22, 18, 60, '#a8683a'),
  () => ({ x: 0, y: 0, width: 700, height: 82 }),
);
/**
 * The front is painted last and covers the foot of the case, reaching 8 units below it. The dark
 * inside ends at 72, just above the front.
 */
const drawerBox = drawing(
  () => rect(0, 0, 330, 116, '#a8683a', 12) + rect(10, 10, 310, 62, '#6b4427', 8) + rect(0, 74, 330, 50, '#c98a52', 10),
  () => ({ x: 0, y: 0, width: 330, height: 124 }),
);
/** Each pair has a letter stitched on, which is read on the drawer when it lies there. */
const STITCHED = '爸爸那只红的在他头上';
/** A sock with its heel and its toe, which passes for a nightcap. */
const nightcap = drawing(
  () =>
    path(
      'M14 104Q8 50 40 24Q70 0 112 10Q154 22 160 62Q160 86 142 86Q124 84 120 62Q114 52 108 62Q124 82 126 104z',
      '#f2405a',
    ) +
    path('M28 38Q46 8 84 7Q78 34 52 46Q38 50 28 38z', '#ff9db0') +
    path('M121 66Q142 70 160 60Q162 86 142 86Q126 84 121 66z', '#ff9db0') +
    rect(6, 94, 128, 24, '#c92a44', 11),
  () => ({ x: 6, y: 4, width: 156, height: 114 }),
);
/** On one foot he has a sock. */
const barefoot = person('father', {
  wears: 'pyjamas',
  shoes: 'none',
  mood: 'sad',
  slots: {
    sock: { icon: 'draw:sock', color: 'red', at: 'feet', size: 70, dx: 24, dy: -14, z: 95 },
    nightcap: { icon: nightcap, at: 'head', size: 150, dx: 10, dy: 50 },
  },
});
/**
 * Puts a thing right beneath the sock that works on it, `drop` units lower. The teapot takes sock
 * 1 at [-270, -118] with a drop of 20 and stands at [-270, -138]. A new position in WORK therefore
 * moves both together.
 */
const stands = (what: PropName, id: number, drop: number, size: number) =>
  picture(what, { at: [WORK[id]![0], WORK[id]![1] - drop], size });

/**
 * Sock 5 is filtered out of `work` because the boy wears it on his hand, in the slot `before_5`;
 * left in, it would be drawn twice. The others are stretched to 0.72 of their size in width, close
 * to the 86 by 120 of their box: sock 1, with 104, is about 75 wide. In the drawer the pairs start
 * hidden and lie 30 apart, from x = 58, each with its letter. STITCHED must have as many letters
 * as there are socks. The father is there twice, as the seeker and, hidden, as `after_win2`.
 */
export default placing({
  id: 25415,
  name: '袜子找另一半',
  title: '给袜子找另一半',
  set: { isRandomList: true, deductTime: 5 },
  levelType: '搞笑',
  loses: { seconds: 60 },
  solution: { at: [0, -60], size: [750, 720] },
  view: { at: [0, -230], width: 740 },
  cardVoice: 'girl',
  bubbles: {
    boy: { at: [-185, -230], who: 'boySk', tail: 'right' },
    seeker: { at: [282, -170], who: 'before_win2', tail: 'right' },
    father: { who: 'headAndSock', at: [-24, 90], voice: 'man' },
  },
  lines: {
    start: ['seeker', '谁见我另一只袜子了，冻脚'],
    start2: ['boy', '翻了面的，写着对象在干啥'],
    late: ['boy', '上学了，我穿两只不一样的'],
    win: ['boy', '十双，一只都不少'],
    win2: ['father', '那我脚上这只，另一只呢'],
    win3: ['boy', '爸，别低头找'],
  },
  vain: {
    place1: { item8: ['boy', '茶壶是给别人喝的'], item4: ['boy', '茶壶烫，谁敢搂'] },
    place3: { item7: ['boy', '手机可不能打，贵着呢'] },
    place5: { item3: ['boy', '这只我捧过，没天天捧'] },
    place7: { item3: ['boy', '这个没人捧，都是拍'], item9: ['boy', '拍归拍，没人拿刀'] },
    place8: { item2: ['boy', '花不打呼噜'], item9: ['boy', '谁早饭吃花呀'] },
    place6: {
      item7: ['boy', '我打了它一年，也没见亮'],
      item9: ['boy', '我只用拳头'],
      item4: ['boy', '我是揍它，不是搂它'],
    },
    before_win2: ['seeker', '我这是睡帽，别往上套'],
    brought: ['boy', '不是一家的，听听它说啥'],
  },
  behind: {
    room: picture(backdrop('room')),
    curtain: picture('curtains', { at: [-286, 130], size: 250 }),
    elephant: picture(elephant, { at: [4, 200], size: 190 }),
    string: picture(
      drawing(
        () => rect(0, 0, 6, 700, '#8d7a99', 3),
        () => ({ x: 0, y: 0, width: 6, height: 700 }),
      ),
      { at: [247, 517] },
    ),
    board: picture(board, { at: [0, -196] }),
    teapot: stands('icon:teapot', 1, 20, 110),
    pot: stands('icon:potted-plant', 8, 10, 120),
    phone: stands('phone', 3, 12, 100),
    remote: stands('remote', 7, 14, 90),
    bread: stands('icon:baguette-bread', 9, 10, 176),
    catSk: figure(animal('cat', { mood: 'smug' }), { at: [150, -400], scale: 0.46 }),
    boySk: figure(
      person('boy', {
        mood: 'happy',
        pose: 'hold',
        slots: { before_5: { icon: SOCKS[5]!, at: 'handRight', size: 120, turn: 180 } },
      }),
      { at: [-190, -500], scale: 0.72 },
    ),
    before_win2: figure(barefoot, { at: [290, -598], scale: 0.66 }),
    drawer: picture(drawerBox, { at: [195, -402] }),
    pairs: group(
      Object.fromEntries(
        Object.entries(SOCKS).map(([id, art], i) => [
          `after_${id}`,
          group(
            {
              [`letter${id}`]: words(STITCHED[i]!, { letters: 29, color: '#fff6e0' }, { at: [60 + i * 30, -440] }),
              one: picture(art, { at: [58 + i * 30, -368], size: 56, angle: 8 }),
              other: picture(art, { at: [66 + i * 30, -370], size: 56, angle: -8 }),
            },
            { hidden: true },
          ),
        ]),
      ),
    ),
    work: group(
      Object.fromEntries(
        Object.entries(WORK)
          .filter(([id]) => id !== '5')
          .map(([id, [x, y, size, angle]]) => [
            `before_${id}`,
            picture(SOCKS[Number(id)]!, { at: [x, y], size: [size * 0.72, size], angle }),
          ]),
      ),
    ),
    headAndSock: area([110, 195], { at: [-32, -22] }),
    after_win2: figure(barefoot, {
      at: [-34, -425],
      scale: 0.85,
      hidden: true,
    }),
  },
  cards: [
    single(1, '红条纹', '茶壶', '它说去买菜，菜呢'),
    single(2, '总听呼噜', '猫头上', '它跟了个胖的，还管饭', 'catSk'),
    single(3, '天天被捧', '手机', '它被捧着，我晾着'),
    single(4, '搂着人家', '窗帘', '天一亮就搂，羞不羞'),
    single(5, '黑白格', '弟弟手上', '它会说话了，是弟弟配的音'),
    single(6, '从不还手', '沙袋', '越打它，它越晃悠'),
    single(7, '打了才灵', '遥控器', '拍两下，又能用半年'),
    single(8, '光喝不动', '花盆', '它喝水，就是不挪窝'),
    single(9, '早上挨刀', '面包', '它不喊疼，光掉渣'),
    single(10, '闻得最远', '大象鼻子', '它站得高，风大', 'elephant'),
  ],
});
