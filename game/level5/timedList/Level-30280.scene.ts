// The oranges put up their family tree, and whoever has his place tells who his
// parents are. Somebody round stands by who has no place in it: his leaf is borrowed. When a woman wants juice, none of them
// is an orange any more; when she would rather have chips, he is one himself. It has rained, and where the paint has run, a potato
// is seen below it.

import { dot, group as inPlace, line, oval, pair, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing, wordCard } from './placing.scene.ts';

/**
 * These are drawn for a face with its middle at x 50 and don't move with the size of the fruit.
 * They stay between 65 and 74 in height, which still fits 砂糖橘, the smallest, as it reaches from 36
 * to 80. The keys are also the values allowed for face.
 */
const MOUTHS = {
  smile: line('40,67 50,74 60,67', '#402a32', 4),
  sour: line('39,73 46,66 53,73 61,66', '#402a32', 4),
  proud: line('42,70 52,72 62,65', '#402a32', 4),
  shy: oval(50, 70, 4, 4, '#402a32'),
};
/**
 * This colour is a switch too: fruit leaves out the washed patch when its own colour is SKIN, so a
 * potato gets none. On others the patch sits low on the right: for 39 by 33 its middle is at about
 * 68, 74, and it is some 16 by 13 in radius.
 */
const SKIN = '#c99a63';
/** The rain has washed it off there. */
const washed = (wide: number, tall: number) =>
  inPlace(
    `translate(${50 + wide * 0.46} ${58 + tall * 0.48})`,
    oval(0, 0, wide * 0.42, tall * 0.38, SKIN) + dot(-4, 5, 2.5, '#8a5c30') + dot(7, -1, 2.5, '#8a5c30'),
  );
/** A fruit with a face: its colour, how wide and how tall, and how it takes life. */
const fruit = (colour: string, wide: number, tall: number, face: keyof typeof MOUTHS, more = '', leaf = true): Art =>
  drawing(
    () =>
      oval(50, 58, wide, tall, colour) +
      more +
      (colour === SKIN ? '' : washed(wide, tall)) +
      oval(50 - wide * 0.42, 58 - tall * 0.55, wide * 0.2, tall * 0.12, '#ffffff', 'opacity=".6"') +
      (leaf
        ? shape(
            [
              [50, 60 - tall, 0],
              [62, 46 - tall],
              [78, 52 - tall, 0],
              [64, 62 - tall],
            ],
            '#4aa84f',
          )
        : '') +
      pair(s => dot(50 + s * 13, 56, 4.5, '#402a32') + oval(50 + s * 23, 65, 5, 3, '#f2607c', 'opacity=".5"')) +
      MOUTHS[face],
    () => ({ x: 0, y: 4, width: 100, height: 100 }),
  );
/** With a borrowed leaf he passes for one of the family. */
const potato = (leaf: boolean) =>
  fruit(
    SKIN,
    44,
    36,
    'shy',
    scatter('24,50,3 70,80,4 34,82,3 76,50,3', ([x, y, r]) => dot(x!, y!, r!, '#a37440')),
    leaf,
  );

/** The number of each, and where he sits. */
const FAMILY = {
  citron: { id: 10, at: [-240, 236] },
  pomelo: { id: 11, at: [0, 236] },
  tangerine: { id: 12, at: [220, 236] },
  fingers: { id: 13, at: [-320, 72] },
  lime: { id: 1, at: [-200, 72] },
  bitter: { id: 2, at: [-80, 72] },
  orange: { id: 3, at: [96, 72] },
  sugar: { id: 4, at: [300, 72] },
  lemon: { id: 5, at: [-210, -92] },
  grapefruit: { id: 6, at: [0, -92] },
  kiyomi: { id: 7, at: [206, -92] },
  blood: { id: 8, at: [86, -246] },
  ugly: { id: 9, at: [292, -246] },
} as const;
/**
 * Taken from the keys of FAMILY, so a misspelt relative in CHILDREN or in a card doesn't compile.
 */
type Name = keyof typeof FAMILY;
/**
 * The child comes first, then one or two parents. citron, pomelo and tangerine have no row, as the
 * tree begins with them. What the fruits say on their cards names the same parents but is written
 * by hand, so a change here needs one there.
 */
const CHILDREN: readonly (readonly [child: Name, ...parents: Name[]])[] = [
  ['fingers', 'citron'],
  ['lime', 'citron'],
  ['bitter', 'pomelo', 'tangerine'],
  ['orange', 'pomelo', 'tangerine'],
  ['sugar', 'tangerine'],
  ['lemon', 'citron', 'bitter'],
  ['grapefruit', 'pomelo', 'orange'],
  ['kiyomi', 'orange', 'tangerine'],
  ['blood', 'orange'],
  ['ugly', 'kiyomi'],
];
/**
 * Places count from the middle with y upwards, a drawing from its upper left corner with y
 * downwards. 375 and 400 are half of the 750 by 800 that tree draws on: citron at -240, 236 comes
 * to 135, 164.
 */
const onPaper = (name: Name) => [FAMILY[name].at[0] + 375, 400 - FAMILY[name].at[1]] as const;
/**
 * One entry for each branch, turned round so that the parent comes first: the row of lemon gives
 * citron to lemon and bitter to lemon. The names in known keep this order, here line_10_5 and
 * line_2_5.
 */
const PAIRS = CHILDREN.flatMap(([child, ...parents]) => parents.map(parent => [parent, child] as const));
const branch = ([parent, child]: (typeof PAIRS)[number], colour: string) => {
  // The branch runs from middle to middle, so its ends lie beneath the fruits and need no fitting
  // to their sizes.
  const [[x1, y1], [x2, y2]] = [onPaper(parent), onPaper(child)];
  // The point between is half way down but just 35 hundredths of the way across, so a branch drops
  // from the parent before it turns aside. From citron at 135, 164 to lemon at 165, 492 it passes
  // 145.5, 328.
  return line(
    [
      [x1, y1],
      [x1 + (x2 - x1) * 0.35, (y1 + y2) / 2],
      [x2, y2],
    ],
    colour,
    8,
  );
};
/**
 * The box is the whole sheet, however few branches are on it. That way a single dark branch from
 * known falls exactly on its pale twin; a box cut to the one branch would need a place of its own.
 */
const tree = (pairs: typeof PAIRS, colour: string) =>
  drawing(
    () => pairs.map(pair => branch(pair, colour)).join(''),
    () => ({ x: 0, y: 0, width: 750, height: 800 }),
  );
/** Those who both have their names are joined by a darker branch. */
const known = Object.fromEntries(
  PAIRS.map(pair => [
    `line_${FAMILY[pair[0]].id}_${FAMILY[pair[1]].id}`,
    picture(tree([pair], '#a8683a'), { hidden: true }),
  ]),
);

/**
 * Slightly transparent, so the meadow shines through. The places reach 320 to the left and 300 to
 * the right, and half the width is 373, so the outermost fruits still lie on the sheet.
 */
const paper = drawing(
  () => rect(0, 0, 746, 690, '#fffdf2', 26, 'opacity=".75"'),
  () => ({ x: 0, y: 0, width: 746, height: 690 }),
);

/** The words below a place tell who sits there by his habits, and he says himself who his parents are. */
const kin = <const Who extends Name>(name: string, who: Who, full: Art, hint: string, says: string) =>
  wordCard({
    id: FAMILY[who].id,
    name,
    full,
    at: FAMILY[who].at,
    size: 100,
    shape: true,
    hint,
    signAt: 66,
    says: ['', says],
  });

/**
 * A card's number comes from FAMILY, not from its position in the list, and vain means these
 * numbers: place2 is 酸橙, item5 the lemon. The level's ending() shows and hides before_win,
 * after_win and after_win3 by name, so these names must stay. The thirteen potatoes take the
 * places of the fruits; their size and angle are computed from the number and so don't change
 * between games: 3 gives 74 + 27 = 101 and 8 - 16 = -8. guest names two speakers, as after_win
 * with itself is hidden again before win5, and before_win is back.
 */
export default placing({
  id: 30280,
  name: '橘子家的族谱',
  title: '排好橘子家的族谱',
  set: { isRandomList: true, near: 60 },
  levelType: '动脑',
  solution: { at: [0, -20], size: [750, 670], isNamed: true },
  loses: { at: 3, back: 'mistake', seconds: 60, lateToo: true },
  view: { at: [0, 160], width: 740 },
  teller: 'girl',
  messageAt: [74, -400],
  bubbles: {
    guest: { at: [-260, -335], who: ['itself', 'before_win'], voice: 'boy' },
    cook: { at: [-152, -222], who: 'womanSk' },
  },
  lines: {
    start: ['', '族谱淋了雨，一家子谁也不认谁'],
    late: ['', '开饭了，族谱明年再修'],
    win: ['guest', '叶子是借的，我其实是土豆'],
    win2: ['cook', '土豆不要，我要果汁'],
    win3: ['', '我们全家都是土豆'],
    win4: ['cook', '那正好，炸薯条'],
    win5: ['guest', '叶子是我的，我其实是橘子'],
  },
  hints: { letters: 23, width: 124, goes: true },
  vain: {
    place2: { item5: ['', '我不差糖，我差他家的车'] },
    place3: { item4: ['', '我嘴不甜，我牙疼'] },
    place4: { item3: ['', '我只是嘴甜，牙好着呢'] },
    place5: { item2: ['', '我酸我自己，不酸别人'] },
    place6: { item8: ['', '我红归红，可不看晚霞'], item9: ['', '太阳我不看，我怕晒黑'] },
    place8: { item4: ['', '我甜，可蚊子不爱吃糖'], item7: ['', '蚊子在哪，我看得见'] },
    brought: ['', '他不坐那儿，看影子，看枝'],
    else: ['', '这是谁，看影子，看枝'],
  },
  behind: {
    garden: picture(backdrop('meadow')),
    paper: picture(paper, { at: [0, -14] }),
    branches: picture(tree(PAIRS, '#d8b898'), { at: [0, 0] }),
    before_win4: picture('blender', { stands: [-30, -340], size: 110 }),
    after_win4: picture('icon:french-fries', { stands: [-30, -366], size: 100, hidden: true }),
    before_win: picture(potato(true), { at: [-290, -400], size: 118 }),
    after_win: group(
      {
        itself: picture(potato(false), { at: [-290, -400], size: 118 }),
        leaf: picture('icon:leaf-fluttering-in-wind', { at: [-205, -436], size: 46 }),
      },
      { hidden: true },
    ),
  },
  before: {
    after_win2: group(
      {
        womanSk: figure(
          person('mother', {
            acts: {
              at_win3: { motion: 'still', mood: 'shocked' },
              at_win4: { motion: 'still', mood: 'joy' },
              at_win5: { motion: 'still', mood: 'bored' },
            },
          }),
          {
            at: [-152, -455],
            scale: 0.38,
          },
        ),
      },
      { hidden: true },
    ),
    after_win3: group(
      Object.fromEntries(
        Object.values(FAMILY).map(({ id, at: [x, y] }) => [
          `potato${id}`,
          group(
            {
              look: picture(potato(false), { size: 74 + ((id * 5) % 4) * 9, angle: ((id * 7) % 5) * 8 - 16 }),
              leaf: picture('icon:leaf-fluttering-in-wind', { at: [46, -24], size: 34 }),
              name: words('土豆', { letters: 24, rim: '#ffffff' }, { at: [0, -66] }),
            },
            { at: [x, y] },
          ),
        ]),
      ),
      { hidden: true },
    ),
  },
  joined: known,
  cards: [
    kin(
      '香橼',
      'citron',
      fruit(
        '#f2d13a',
        35,
        42,
        'proud',
        scatter('26,44,4 70,84,5 34,88,4 72,44,4', ([x, y, r]) => dot(x!, y!, r!, '#d9b41c')),
      ),
      '从不喷香水',
      '我是老祖宗，皮最厚',
    ),
    kin('柚子', 'pomelo', fruit('#d5dd72', 47, 43, 'smile'), '帽子难买', '我也是祖宗，头大，不爱记事'),
    kin('橘子', 'tangerine', fruit('#ff9a3c', 39, 33, 'smile'), '红包发最多', '别蹭我，颜色还没干'),
    kin(
      '佛手',
      'fingers',
      fruit(
        '#f6cf3f',
        26,
        28,
        'smile',
        scatter('30,30 43,20 57,20 70,30', ([x, y]) => oval(x!, y!, 7, 19, '#f6cf3f')),
        false,
      ),
      '算数最快',
      '我爸是香橼，手指头数不清',
    ),
    kin('青柠', 'lime', fruit('#8fcf4a', 28, 27, 'proud'), '一路绿灯', '我随我爸香橼，还没长开'),
    kin('酸橙', 'bitter', fruit('#e8862a', 34, 32, 'sour'), '就差一口糖', '柚子橘子生的，不甜的那个'),
    kin('橙子', 'orange', fruit('#ffab2e', 38, 37, 'smile'), '嘴巴甜', '柚子橘子生的，招人疼的那个'),
    kin('砂糖橘', 'sugar', fruit('#ff8a2b', 26, 22, 'shy'), '蛀牙最多', '我妈就是橘子，我最小'),
    kin('柠檬', 'lemon', fruit('#ffe14a', 42, 31, 'sour'), '见不得人好', '爸是香橼，妈是酸橙，能怪我吗'),
    kin('西柚', 'grapefruit', fruit('#ffae7a', 44, 41, 'proud'), '天天看日落', '一半随柚子，一半随橙子'),
    kin('清见', 'kiyomi', fruit('#ff7f2a', 36, 32, 'smile'), '眼神最好', '随橙子也随橘子，一看就清楚'),
    kin('血橙', 'blood', fruit('#d9502e', 37, 36, 'proud'), '蚊子最爱', '我妈是橙子，左边那圆的谁家的'),
    kin(
      '丑橘',
      'ugly',
      fruit('#ffb347', 39, 35, 'shy', oval(50, 24, 13, 10, '#ffb347')),
      '不照镜子',
      '我妈清见可好看了，真的',
    ),
  ],
});
