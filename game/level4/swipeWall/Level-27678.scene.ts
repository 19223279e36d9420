// A man builds the bridge to the school, and the children help with bad advice. They are not glad about
// it: without a bridge there were no lessons. A bridge grows by what the walls bring, good or not.

import { dot, line, oval, path, rect, repeat, type Svg } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, bubbleGum, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';
import { corrected } from '../../stagecraft/tipWords.ts';

/**
 * The const keeps a point a fixed pair of numbers, where a bare array literal would widen to
 * number[]. Inside bridge a parameter of the same name hides this helper.
 */
const at = (x: number, y: number) => [x, y] as const;
/**
 * Draws the same thing around x 200 and x 400 and joins the markup. A drawing must stay within 100
 * of its x, or the two piers run into each other.
 */
const both = (draw: (x: number) => Svg) => draw(200) + draw(400);
/**
 * Nine places from 56 to 56 + 8 * 61 = 544, so the margin is 56 at both ends of the 600 wide
 * frame. The odd step matters to 9_2: x is even, then odd (56, 117, 178), and its x % 2 changes
 * the colour from one band to the next.
 */
const posts = (draw: (x: number) => Svg) => repeat(9, i => draw(56 + i * 61));
/**
 * Shared by the dashes of 10_1 and the paint bucket in the last step, so that the paint matches
 * the line it leaves.
 */
const LANE = '#ffd23f';
/** Parts that the walls bring to the bridge: the first thing is right, the second was the children's. */
const PARTS = {
  '1_1': both(x => oval(x, 284, 62, 16, '#3f5f7a')),
  '1_2': both(x => path(`M${x - 50} 290 q50 -60 100 0 Z`, '#f3d58a')),
  '2_1': both(
    x => path(`M${x - 30} 190 h60 l14 104 h-88 Z`, '#a6a9bd') + line([at(x - 34, 240), at(x + 34, 240)], '#8b8ea5', 4),
  ),
  '2_2': both(x =>
    repeat(6, i => dot(x - 22 + (i % 2) * 44, 210 + Math.floor(i / 2) * 34, 30, i % 2 ? '#ffd3e4' : '#ffffff')),
  ),
  '3_1': both(x => repeat(3, i => line([at(x - 20 + i * 20, 150), at(x - 20 + i * 20, 200)], '#6f7288', 7))),
  '3_2': both(x =>
    repeat(4, i => line([at(x - 27 + i * 18, 152 + (i % 2) * 8), at(x - 24 + i * 16, 200)], '#ffc94a', 12)),
  ),
  '4_1': both(x => rect(x - 34, 184, 68, 10, '#5d6480', 4)),
  '4_2': both(x => repeat(4, i => dot(x - 30 + i * 20, 190, 14, '#ff8fb8'))),
  '5_1': rect(46, 176, 508, 14, '#6f7288', 4) + rect(46, 168, 508, 6, '#8b8ea5', 3),
  '5_2': rect(46, 170, 508, 20, '#d9a86a', 10) + repeat(12, i => rect(64 + i * 42, 174, 20, 12, '#c0504a', 3)),
  '6_1': rect(40, 160, 520, 20, '#8fa0b5', 5),
  '6_2': repeat(9, i => rect(40 + i * 58, 156, 54, 24, '#eebf6c', 8) + dot(67 + i * 58, 168, 4, '#b57a2c')),
  '6_0': repeat(9, i => rect(40 + i * 58, 152, 54, 28, '#eebf6c', 8) + rect(38 + i * 58, 163, 58, 8, '#fff6d8', 3)),
  '7_1': rect(36, 142, 528, 20, '#5d6480', 5),
  '7_2': repeat(11, i => rect(36 + i * 48, 140, 44, 22, '#6b4226', 5)),
  '8_1': posts(x => line([at(x, 100), at(x, 146)], '#ffffff', 7)) + rect(48, 96, 504, 9, '#ffffff', 4),
  '8_2': posts(
    x => line([at(x, 108), at(x, 146)], '#ffffff', 5) + dot(x, 100, 17, '#ff6a8a') + dot(x, 100, 8, '#ffd3e4'),
  ),
  '9_1':
    path('M44 140 Q170 -20 300 96 Q430 -20 556 140', 'none', 'stroke="#6f7288" stroke-width="9"') +
    repeat(6, i =>
      line(
        [
          at([116, 166, 216, 384, 434, 484][i]!, [66, 48, 52, 52, 48, 66][i]!),
          at([116, 166, 216, 384, 434, 484][i]!, 142),
        ],
        '#6f7288',
        5,
      ),
    ),
  '9_2': posts(x =>
    path(`M${x} 30 q26 30 0 58 t0 56`, 'none', `stroke="${x % 2 ? '#4a9be0' : '#7fb04f'}" stroke-width="6"`),
  ),
  '10_1': repeat(9, i => rect(60 + i * 56, 149, 30, 6, LANE, 2)),
  '10_2': repeat(11, i => rect(44 + i * 47, 142, 40, 20, ['#ffb3c7', '#b3e0ff', '#ffe9a8'][i % 3]!, 3)),
} as const satisfies Record<string, Svg>;
/**
 * A key is the number of the step and the side taken: 1 for left, 2 for right, and 0 for the third
 * thing, which just step six has. The satisfies above keeps these exact keys, where an annotation
 * as Record would leave plain string.
 */
type Part = keyof typeof PARTS;
/**
 * One frame for all parts, however little of it a part fills. Pictures put at the same point
 * therefore fit together as drawn, with no offsets of their own.
 */
const WHOLE = { x: 0, y: 0, width: 600, height: 300 } as const;
const cut = (part: Part) =>
  drawing(
    () => PARTS[part],
    () => WHOLE,
  );
/**
 * Object.keys is typed as string[], hence the cast. The keys do not look like integers, so they
 * come in the order written in PARTS, and bridge builds its record in that order.
 */
const ALL = Object.keys(PARTS) as Part[];
/**
 * Makes a hidden picture for each part in the list, right or wrong, named like after_3_2 or
 * end_3_2. The first scene uses the after names and the last one the end names. The names are
 * built at run time, so the compiler cannot catch a wrong one.
 */
const bridge = (when: 'after' | 'end', parts = ALL, look = cut, at: readonly [number, number] = [0, -180]) =>
  Object.fromEntries(parts.map(part => [`${when}_${part}`, picture(look(part), { at, hidden: true })]));
/** All but the piers breaks in the middle, and then lies on both banks with an end in the river. */
const isPier = (part: Part) => /^[1-4]_/.test(part);
/**
 * Where the east half hangs; the west half takes the same point with x negated. The lost move uses
 * these numbers again and adds only a third value, -26 or 26, so the halves tip without leaving
 * their banks.
 */
const BANK = [260, -190] as const;
/**
 * The inner svg clips at its own edges, so half(0) keeps what lies left of x 300 and half(300) the
 * rest. Its viewBox is as large as its width and height, so nothing is scaled. The fifth post
 * stands exactly at 300 and is shared by both halves.
 */
const half = (x: number) => (part: Part) =>
  drawing(
    () => `<svg x="${x}" y="0" width="300" height="300" viewBox="${x} 0 300 300">${PARTS[part]}</svg>`,
    () => ({ ...WHOLE, x, width: 300 }),
  );
/**
 * Steps five to ten. The underscore in the pattern of isPier is what lets 10_1 and 10_2 in here,
 * though they too begin with a 1.
 */
const road = ALL.filter(part => !isPier(part));
/**
 * The inner offsets undo the bank point: 260 - 110 = 150 and -190 + 10 = -180. Two pieces 300 wide
 * at x -150 and 150 meet at 0, just like the whole bridge at [0, -180]. Change BANK and the
 * offsets together, or a gap opens.
 */
const halves = {
  west: group(bridge('end', road, half(0), [110, 10]), { at: [-BANK[0], BANK[1]] }),
  east: group(bridge('end', road, half(300), [-110, 10]), { at: BANK }),
} as const;
/** Two biscuits with honey between them. */
const honeyed = drawing(
  () =>
    rect(0, 34, 150, 24, '#f5b32e', 12) +
    [0, 52]
      .map(y => rect(0, y, 150, 38, '#eebf6c', 16) + repeat(4, i => dot(27 + i * 32, y + 19, 5, '#b57a2c')))
      .join(''),
);
/**
 * Painted from back to front: far wall, floor, near wall, and last the cut end that covers their
 * edges. Another order would hide the hollow.
 */
const trough = drawing(
  () =>
    path('M0 0 L170 -50 V-14 L0 36 Z', '#8b8ea5') +
    path('M0 36 L170 -14 L206 2 L36 52 Z', '#5d6480') +
    path('M36 16 L206 -34 V2 L36 52 Z', '#b4b8cc') +
    path('M0 0 L8 2 V34 L28 43 V14 L36 16 V56 L0 40 Z', '#d3d6e4'),
);
/** Comes down from the hills and gets wide just where the school is. */
const RIVER =
  'M285 0 C300 90 190 140 150 260 C100 380 40 450 110 530 Q300 590 490 530 C560 450 500 380 450 260 C410 140 325 90 315 0 Z';
/**
 * The argument is raw SVG attributes for the water's outline, and may be empty. The fixed box
 * keeps both kinds of river at one size, so that one can lie exactly over the other.
 */
const river = (bank: string) =>
  drawing(
    () =>
      path(RIVER, '#6cc6ea', bank) +
      repeat(6, i =>
        line(
          [
            [230 + (i % 3) * 40, 150 + i * 66],
            [290 + (i % 3) * 40, 150 + i * 66],
          ],
          '#bfe9f8',
          6,
        ),
      ),
    () => ({ x: 0, y: 0, width: 600, height: 600 }),
  );
/**
 * The water in the after_lost window has to land on this river: the window is at y -390 and its
 * content at 252, which makes -138 again. Move one and the other must follow.
 */
const valley = {
  river: picture(river('stroke="#e6d9a0" stroke-width="14"'), { at: [0, -138] }),
  school: picture('icon:school', { stands: [305, -140], size: 170 }),
} as const;

/**
 * One man for the cover and both scenes, so his acts cover the whole story. In won, won_3 and
 * lost_2 the children speak, and he is shocked each time.
 */
const builder = person('worker', {
  acts: {
    at_start_2: { motion: 'thumbsUp', mood: 'joy' },
    at_won: { motion: 'still', mood: 'shocked' },
    at_won_2: { motion: 'wipe', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'cry', mood: 'cry' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * The names must be slots of child, where they start hidden; a hint then shows the one it names.
 */
const brings = (thing: 'tong' | 'tang' | 'shutiao' | 'guidao' | 'lingshi' | 'pijin' | 'paopao') =>
  ({ motion: 'idle', mood: 'joy', shows: [thing] }) as const;
/**
 * The number in at_hint_ is the step whose question mentions the thing. Steps 6, 8 and 10 have no
 * entry, so nothing is brought out for them. The feelings are turned round on purpose of the joke:
 * shocked when the builder is right, jumping when he is wrong, in tears when the bridge stands.
 */
const child = (who: 'schoolboy' | 'schoolgirl') =>
  person(who, {
    slots: {
      tong: { icon: 'bucket', at: 'handRight', size: 110, hidden: true },
      tang: { icon: 'draw:cottonCandy', at: 'handRight', size: 150, hidden: true },
      shutiao: { icon: 'french-fries', at: 'handRight', size: 110, hidden: true },
      guidao: { icon: 'railway-track', at: 'handRight', size: 100, hidden: true },
      lingshi: { icon: 'chocolate-bar', at: 'handRight', size: 100, hidden: true },
      pijin: { icon: 'draw:hairTie', at: 'handRight', size: 80, hidden: true },
      paopao: { icon: bubbleGum, at: 'face', size: 46, dy: 36, z: 99, hidden: true },
    },
    acts: {
      at_hint_1: brings('tong'),
      at_hint_2: brings('tang'),
      at_hint_3: brings('shutiao'),
      at_hint_4: brings('paopao'),
      at_hint_5: brings('guidao'),
      at_hint_7: brings('lingshi'),
      at_hint_9: brings('pijin'),
      at_start: { motion: 'cry', mood: 'cry' },
      at_right: { motion: 'still', mood: 'shocked' },
      at_wrong: { motion: 'jump', mood: 'joy' },
      at_won: { motion: 'cry', mood: 'cry' },
      at_won_2: { motion: 'cry', mood: 'cry' },
      at_won_3: { motion: 'cry', mood: 'cry' },
      at_won_4: { motion: 'scared', mood: 'dizzy' },
      at_lost: { motion: 'jump', mood: 'joy' },
      at_lost_2: { motion: 'still', mood: 'shy' },
    },
  });
/**
 * The books are not hidden, so they are in hand well before won_4 speaks of them.
 */
const teacher = person('teacher', {
  slots: { zuoye: { icon: 'books', at: 'handRight', size: 150 } },
  acts: { at_won_4: { motion: 'wave', mood: 'joy' } },
});

/**
 * Left is the answer in all ten steps because PARTS keeps the right thing under _1. To swap the
 * sides of a step, swap its keys there too. In s1 the entry after_4_1 must stay below the spread
 * of bridge: it replaces the plain picture of that name with a group that adds the welding spark,
 * and a later spread would put the plain one back.
 */
export default dressUpScene({
  id: 27678,
  name: '上学路上没有桥',
  title: '给孩子修好上学的桥',
  levelType: '搞笑',
  mistake: (tip, step) => corrected(tip, { step }),
  who: 'gong',
  copies: [],
  view: {
    at: [0, -190],
    width: 750,
    of: {
      meadow0: picture(backdrop('meadow')),
      river0: valley.river,
      school0: picture('icon:school', { stands: [250, -140], size: 220 }),
      hai01: figure(child('schoolboy'), { at: [-270, -420], scale: 0.72 }),
      gong0: figure(builder, { at: [0, -580], scale: 0.9 }),
    },
  },
  bubbles: {
    gong_talk: { at: [0, -170] },
    hai_talk: { at: [-280, 30], who: 'hai1' },
    gong_talk2: { at: [10, -30], who: 'gong2' },
    hai_talk2: { at: [-250, -110], who: 'hai3' },
    shi_talk: { at: [215, 20], tail: 'right', mood: 'happy' },
  },
  speaks: 'gong_talk',
  shuffles: true,
  isSilent: true,
  puffs: 'whenTaken',
  goes: {
    lost: {
      west: [-BANK[0], BANK[1], -26],
      east: [BANK[0], BANK[1], 26],
      hai3: [-290, -560],
      hai4: [-190, -630],
      gong2: [260, -620],
      shi: [640, -400],
    },
  },
  tool: { what: 'icon:honey-pot', at: [300, -470] },
  lines: {
    start: ['hai_talk', '叔叔，没有桥，上不了学'],
    start_2: ['gong_talk', '别哭，叔叔今天就修好'],
    won: ['hai_talk2', '哇，叔叔你修它干嘛呀'],
    won_2: ['gong_talk2', '看把孩子高兴哭了'],
    won_3: ['hai_talk2', '没桥的时候，天天放假'],
    won_4: ['shi_talk', '同学们，三年的作业我搬来了'],
    lost: ['gong_talk2', '桥塌了，叔叔对不起你们'],
    lost_2: ['hai_talk2', '没事叔叔，慢慢修，不着急'],
    nothing: ['gong_talk', '我歇一会，孩子们乐坏了'],
  },
  steps: [
    {
      asks: '先挖桥墩的坑，孩子们带了小桶',
      left: ['深坑', 'icon:hole', '坑真深，喊一声有人答应'],
      right: ['沙堆', 'sandPile', '水一冲，桥墩去下游玩了'],
      answer: 'left',
    },
    {
      asks: '桥墩用啥，孩子们举着一大团',
      left: ['大石头', 'boulder', '石头沉得住气，比我强'],
      right: ['棉花糖', 'cottonCandy', '这条河，现在是甜的'],
      answer: 'left',
    },
    {
      asks: '桥墩要加筋，孩子们端来薯条',
      left: ['钢筋', 'steelBar', '当当当，鱼都搬家了'],
      right: ['薯条', 'icon:french-fries', '泡软了，鱼挺爱吃'],
      answer: 'left',
    },
    {
      asks: '接头得焊牢，孩子们都在嚼',
      left: ['电焊', 'welder', '滋啦一声，照亮半个村'],
      right: ['泡泡糖', 'icon:candy', '粘是粘了，粘的是我'],
      next: [['hai_talk', '叔叔，不用修这么快']],
      answer: 'left',
    },
    {
      asks: '桥面得有个槽，孩子们有一条现成的',
      left: ['铁槽', trough, '卡住了，谁也别想溜'],
      right: ['玩具轨道', 'icon:railway-track', '小火车先通车了，嘟'],
      answer: 'left',
    },
    {
      asks: '底下铺啥，孩子们说饼干抹蜜就硬',
      left: ['钢板', 'steelSheet', '跳三下，它一声没吭'],
      right: ['饼干', 'icon:cookie', '踩一脚，一桥的渣'],
      third: ['夹心饼干', honeyed, '抹了蜜，蚂蚁先过桥了'],
      opening: 'carry',
      stands: 'right',
      answer: 'left',
    },
    {
      asks: '上面再铺一层，孩子们掏出了零食',
      left: ['水泥', 'putty', '干得真快，比我下班还快'],
      right: ['巧克力', 'icon:chocolate-bar', '太阳一出来，桥流走了'],
      answer: 'left',
    },
    {
      asks: '栏杆用啥，孩子们说要甜的',
      left: ['铁栏杆', drawProp('fence', { color: 'grey' }), '刷成白的，谁舔谁知道'],
      right: ['棒棒糖', 'icon:lollipop', '栏杆让人舔细了'],
      answer: 'left',
    },
    {
      asks: '得有绳子吊着，孩子们解下了皮筋',
      left: ['钢缆', drawProp('rope', { color: 'grey' }), '拉得紧，能晒一百条裤子'],
      right: ['皮筋', 'hairTie', '刚站上去，弹回家了'],
      answer: 'left',
    },
    {
      asks: '最后画条线，孩子们想画格子',
      left: ['车道线', drawProp('paintBucket', { color: LANE }), '画得直，我昨晚没喝酒'],
      right: ['跳房子', 'icon:input-numbers', '拖拉机过桥，得单脚跳'],
      answer: 'left',
    },
  ],
  s1: {
    meadow: picture(backdrop('meadow')),
    ...valley,
    ...bridge('after'),
    after_4_1: group(
      {
        before_next_4: picture('spark', { at: [-100, -176], size: 150 }),
        joint: picture(cut('4_1'), { at: [0, -180] }),
      },
      { hidden: true },
    ),
    hai1: figure(child('schoolboy'), { at: [-320, -310], scale: 0.62 }),
    hai2: figure(child('schoolgirl'), { at: [-245, -340], scale: 0.62 }),
    gong: figure(builder, { at: [0, -560], scale: 0.66 }),
  },
  s2: {
    meadow2: picture(backdrop('meadow')),
    river2: valley.river,
    school2: picture('icon:school', { stands: [290, -120], size: 200 }),
    ...bridge('end', ALL.filter(isPier)),
    ...halves,
    after_lost: window(
      [600, 300],
      { water: picture(river(''), { at: [0, 252] }) },
      { at: [0, -390], opacity: 190, hidden: true },
    ),
    shi: figure(teacher, { at: [200, -420], scale: 0.82 }),
    hai3: figure(child('schoolboy'), { at: [-260, -560], scale: 0.95 }),
    hai4: figure(child('schoolgirl'), { at: [-130, -590], scale: 0.95 }),
    gong2: figure(builder, { at: [50, -540], scale: 0.9 }),
  },
});
