// A barbecue stall has lost its prices, but each of them is in the dish's name, or is heard when it is read aloud. The octopus costs
// a coin an arm, and has one less than it should. What costs a hundred million is paid in as many parts.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  component,
  figure,
  group,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { inTurn, quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * Sixteen dishes in six columns make rows of 6, 6 and 4. A full row reaches from -292.5 to 292.5,
 * and the rows lie at 216, 104 and -8.
 */
const [COLUMNS, ACROSS, DOWN] = [6, 117, 112];
/**
 * The green board is inset by 14 on each side, which leaves the wooden frame: 736 - 28 = 708 and
 * 370 - 28 = 342.
 */
const slate = drawing(
  () => rect(0, 0, 736, 370, '#a06a3c', 22) + rect(14, 14, 708, 342, '#2f5d50', 14),
  () => ({ x: 0, y: 0, width: 736, height: 370 }),
);
/**
 * Marks a place on the board that has no dish yet. It is the ring that the owner speaks of when a
 * dish is let go elsewhere.
 */
const chalk = drawing(
  () => dot(50, 50, 44, '#3c7263', 'stroke="#dff2ea" stroke-width="3" stroke-dasharray="11 9"'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/**
 * The colour of the coals is the one thing that differs between the burning grill and the one gone
 * out after the third wrong price. Both are put at the same point, so they swap without a jump.
 * Six skewers stand 34 apart, and a piece of food is 18 wide over a stick of 8, so it sticks out
 * by 5 on either side.
 */
const grill = (coals: string) =>
  drawing(
    () =>
      rect(20, 60, 12, 90, '#4a4458') +
      rect(188, 60, 12, 90, '#4a4458') +
      rect(0, 24, 220, 46, '#5d566e', 8) +
      rect(8, 18, 204, 12, coals, 6) +
      repeat(
        6,
        i => rect(16 + i * 34, 0, 8, 40, '#c9935a', 3) + rect(11 + i * 34, 2, 18, 22, i % 2 ? '#b5523a' : '#8fbf55', 6),
      ),
    () => ({ x: 0, y: 0, width: 220, height: 150 }),
  );

/**
 * Kept outside so that the half chicken's picture and its box are measured from the same drawing.
 */
const chicken = drawProp('roastChicken');
/** Cut through the middle. */
const HALF_CHICKEN = drawing(
  () => {
    const { x, y, width, height } = chicken.box();
    // The view is half as wide as the whole bird, and so is the svg element around it. The scale
    // therefore stays 1, and what lies right of the middle is cut off. Were just one of them
    // halved, the bird would shrink or show whole.
    const half = `${x} ${y} ${width / 2} ${height}`;
    return (
      `<svg x="${x}" y="${y}" width="${width / 2}" height="${height}" viewBox="${half}">${chicken.svg()}</svg>` +
      oval(x + width / 2, y + height * 0.46, width * 0.07, height * 0.34, '#ffe3bd')
    );
  },
  () => {
    const { x, y, width, height } = chicken.box();
    // The pale cut face is centred at half the width and reaches 0.07 further, to 0.57, so a box
    // of exactly one half would leave part of it outside.
    return { x, y, width: width * 0.58, height };
  },
);
/** Without a bone. */
const CHICKEN_FOOT = drawing(
  () =>
    ['50,104 50,58', '50,58 22,44 12,18', '50,58 50,28 50,8', '50,58 78,44 88,18', '52,78 76,84']
      .map(toe => line(toe, '#e9a05c', 18))
      .join('') +
    line('46,98 46,62', '#f7c48d', 5) +
    dot(30, 42, 4, '#d93a2b') +
    dot(58, 70, 4, '#d93a2b') +
    dot(72, 42, 4, '#d93a2b'),
  () => ({ x: 0, y: 0, width: 100, height: 114 }),
);

/** Whoever counts its arms finds seven, and a gap. */
const OCTOPUS = drawing(
  () =>
    [8, 21, 34, 47, 60, 98, 111].map(x => line(`${x},52 ${x},94`, '#d8402c', 7)).join('') +
    rect(4, 46, 113, 14, '#e8553f', 7) +
    dot(79, 61, 6, '#fff0e0') +
    oval(60, 28, 36, 28, '#ff8255') +
    dot(48, 32, 5, '#402a32') +
    dot(72, 32, 5, '#402a32'),
  () => ({ x: 2, y: 0, width: 117, height: 98 }),
);
/** The boy eats it. */
const ARM = drawing(
  () => line('8,10 24,26 22,50 40,66', '#d8402c', 13) + dot(23, 30, 3, '#ffc1ad') + dot(23, 46, 3, '#ffc1ad'),
  () => ({ x: 0, y: 0, width: 50, height: 76 }),
);
/**
 * Each string holds x, y and colour, and is split before the numbers are converted. There must be
 * eight of them, as the price is 8 and the owner counts a coin for each. They come after the rice,
 * which would cover them otherwise.
 */
const SWEET_RICE = drawing(
  () =>
    oval(50, 72, 50, 18, '#6fb3d6') +
    oval(50, 68, 42, 13, '#e8f6fc') +
    shape('14,68 22,34 50,18 78,34 86,68 50,78', '#fffaf0') +
    [
      '50,30,#e0453a',
      '34,40,#8a5a34',
      '66,40,#f2a900',
      '50,46,#7fd18a',
      '28,56,#e0453a',
      '44,62,#f2a900',
      '60,62,#8a5a34',
      '73,56,#7fd18a',
    ]
      .map(fruit => fruit.split(','))
      .map(([x, y, colour]) => dot(Number(x), Number(y), 6, colour!))
      .join(''),
  () => ({ x: 0, y: 14, width: 100, height: 78 }),
);
/**
 * The crown is painted first, so the round body covers its lower edge. Nine seeds stand in three
 * rows of three, at 46, 57 and 68 across. They don't give the price, which is 16.
 */
const POMEGRANATE = drawing(
  () =>
    shape('36,22 32,2 44,12 50,0 56,12 68,2 64,22', '#c9303f') +
    dot(50, 58, 40, '#e0453a') +
    shape('50,36 76,50 72,80 50,88 34,72 36,48', '#ffe3bd') +
    repeat(9, i => dot(46 + (i % 3) * 11, 54 + Math.floor(i / 3) * 11, 5, '#b8243a')),
  () => ({ x: 10, y: 0, width: 80, height: 98 }),
);
/**
 * The short dark stroke is the 一 of the dish's name, and with it the price of 1. It comes second,
 * to lie on top of the bone.
 */
const CARVED_BONE = collage(
  ['icon:meat-on-bone', 0, 0, 100],
  [drawing(() => line('0,0 18,0', '#402a32', 5)), 31, -31, 20, 45],
);

/** They lie in the tray as they came out of the box. */
const spot = (id: number) => ((id * 7) % 16) + 1;
/**
 * Wide and high enough for two rows of eight dishes, whose middles run from -326 to 325 across and
 * lie at -458 and -576.
 */
const tray = drawing(
  () => rect(0, 0, 750, 244, '#a06a3c', 16) + rect(10, 10, 730, 224, '#f6e3c3', 10),
  () => ({ x: 0, y: 0, width: 750, height: 244 }),
);

/**
 * The last row has four dishes, so it is centred with 1.5 in place of 2.5: id 13 goes to -175.5,
 * -8. In the tray spot mixes them without a clash, as 7 and 16 share no factor: id 9 gets spot 16,
 * at 325, -576. A line break in a name is kept for breaks and taken out of name and tip, but just
 * the first one, so a name may hold one. The bigger size in hand is found by comparing with
 * OCTOPUS itself, so a copy of that drawing wouldn't get it.
 */
const dish = <const Id extends number>(id: Id, name: string, icon: Art | PropName, price: string, says: string) => ({
  id,
  name: name.replace('\n', ''),
  breaks: name,
  icon,
  hint: price,
  tip: inTurn('点击箱子', toDrag(name.replace('\n', ''), quoted(price))),
  at: [(((id - 1) % COLUMNS) - (id > 12 ? 1.5 : 2.5)) * ACROSS, 216 - Math.floor((id - 1) / COLUMNS) * DOWN] as const,
  size: 78,
  empty: chalk,
  lies: [-326 + ((spot(id) - 1) % 8) * 93, -458 - Math.floor((spot(id) - 1) / 8) * 118] as const,
  inHand: icon === OCTOPUS ? 84 : 56,
  isNamed: true as const,
  hidden: true,
  lifted: says,
});

/** What the owner says of each dish when its price is right, and in turn how he begins. */
const SOLD = [
  '白拿也得排队',
  '一块钱能吃十个',
  '另外半只在隔壁桌',
  '二字骨还没长出来',
  '谁也别想单飞',
  '鱼说它没见过三文钱',
  '闰年也不加价',
  '少的那只，那小子正嚼呢',
  '少一宝，就成七宝饭了',
  '割完还会长',
  '少一样就叫九全',
  '石榴就是十六，爷爷有口音',
  '翻到哪折个角',
  '吃到顶层能看海',
  '计算器没那么多零',
  '鸡也在找那根骨头',
];
/**
 * Gives 48 lines, three beginnings for sixteen jokes, with keys that count from 1: praise2_8 is 行
 * and the joke about the missing arm. SOLD has to stay in the order of the dish ids, or the owner
 * would joke about another dish.
 */
const praises = Object.fromEntries(
  ['对', '行', '没错'].flatMap((praise, turn) =>
    SOLD.map((joke, i) => [`praise${turn + 1}_${i + 1}`, ['owner', `${praise}，${joke}`] as const]),
  ),
);

/**
 * Names starting with before_ and after_ come in pairs around one event. The closed box gives way
 * to the open carton at almost the same point, and the burning grill goes together with its smoke,
 * since one group holds both. The dishes start hidden, so the tip asks for the box first. The
 * limit in loses matches the lines wrong1 to wrong3 and the nodes named after wrong3; another
 * limit means changing those too. The boy's arm of octopus is there until the win. The last number
 * in a card's price must agree with what its name or picture tells.
 */
export default placing({
  id: 24140,
  component: 'ListPictureLevelBase',
  name: '烧烤摊报菜价',
  title: '点开箱子标菜价',
  levelType: '动脑',
  cardVoice: 'man',
  loses: { at: 3 },
  TimerNum: 240,
  view: { at: [0, -320], width: 740 },
  bubbles: {
    owner: { at: [-220, -275], who: 'chef' },
    guest: { at: [150, -255], who: 'girl', tail: 'right' },
  },
  lines: {
    start: ['owner', '价目表烤糊了，我光记得菜名'],
    opened: ['owner', '菜名是爷爷起的，他也老忘价'],
    ...praises,
    wrong1: ['owner', '爷爷得骂我，念念菜名再数数'],
    wrong2: ['owner', '又错，隔壁摊派你来的吧'],
    wrong3: ['owner', '收摊，炉子都气灭了'],
    lose: ['owner', '这么卖，明天我去给你打工'],
    win: ['guest', '老板，零食来一百份'],
    win2: ['owner', '谁点份意大利面吧，求你们了'],
    win3: ['guest', '我点，分一亿期，先付一块'],
  },
  hints: { letters: 28, width: 116, color: '#ffe79a', rim: '#2f5d50' },
  vain: { brought: ['owner', '放到黑板的圈里'] },
  behind: {
    street: picture(backdrop('street', 'night')),
    slate: picture(slate, { at: [0, 85] }),
    chef: figure(
      person('chef', {
        acts: {
          scolds: { motion: 'stomp', mood: 'angry' },
          at_wrong3: { motion: 'still', mood: 'angry' },
          at_win: { motion: 'still', mood: 'shocked' },
          at_win2: { motion: 'cry', mood: 'cry' },
          at_win3: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-250, -505], scale: 0.45 },
    ),
    before_wrong3: group({
      grill: picture(grill('#ff8a3d'), { at: [-60, -390] }),
      smoke: picture('smoke', { at: [-60, -272], size: 80, opacity: 150 }),
    }),
    after_wrong3: picture(grill('#3a3548'), { at: [-60, -390], hidden: true }),
    after_opened: picture(drawProp('carton', { open: 1 }), { at: [62, -385], size: 100, hidden: true }),
    girl: figure(
      person('schoolgirl', {
        mood: 'hungry',
        slots: { after_win3: { icon: 'coin', at: 'handLeft', size: 80, hidden: true } },
        acts: { at_win: { motion: 'jump', mood: 'joy' }, at_win3: { motion: 'happy', mood: 'smug' } },
      }),
      {
        at: [180, -490],
        scale: 0.62,
      },
    ),
    boy: figure(
      person('schoolboy', {
        acts: { at_win: { motion: 'clap', mood: 'joy' } },
      }),
      {
        at: [300, -490],
        scale: 0.62,
      },
    ),
  },
  before: {
    tray: picture(tray, { at: [0, -545] }),
    before_opened: group({
      box: touched('icon:package', {
        at: [66, -402],
        size: 124,
        has: [component('NodeAnimation', { motion: 'beat', size: 15, seconds: 0.4 })],
      }),
    }),
    before_win: group({ arm: picture(ARM, { at: [320, -364], size: 38 }) }),
  },
  cards: [
    dish(1, '零食', 'snackBag', '0元', '零食零食，收钱就不对了'),
    dish(2, '饺子', 'icon:dumpling', '1角', '别看我，念我'),
    dish(3, '半只鸡', HALF_CHICKEN, '5毛', '整只才一块，谁让你点半只'),
    dish(4, '一字骨', CARVED_BONE, '1元', '骨头上真有个一，是我刻的'),
    dish(5, '双拼肠', collage(['sausage', 0, 0, 90], ['sausage', 6, 34, 90]), '2元', '两根都想当老大，只好一样贵'),
    dish(6, '三文鱼', 'steamedFish', '3元', '以前只收三文，现在涨价了'),
    dish(7, '四季豆', 'icon:pea-pod', '4元', '一季一块，冬天那块最甜'),
    dish(8, '八爪鱼', OCTOPUS, '7元', '一只爪一块，不信您数'),
    dish(9, '八宝饭', SWEET_RICE, '8元', '一宝一块，饭不要钱'),
    dish(10, '韭菜', 'springOnion', '9元', '念一遍，你就知道多少钱'),
    dish(11, '十全\n大补汤', 'soup', '10元', '喝完还虚，再来十块的'),
    dish(12, '石榴', POMEGRANATE, '16元', '籽太多，别数'),
    dish(13, '百叶豆腐', 'tofu', '100元', '一百叶，不信您翻翻'),
    dish(14, '千层饼', 'icon:pancakes', '1000元', '一层一块，良心价'),
    dish(15, '意大利\n面', 'icon:spaghetti', '1亿', '亿大利面，分期也行'),
    dish(16, '无骨鸡爪', CHICKEN_FOOT, '无价', '连骨头都没有，哪来的价'),
  ],
});
