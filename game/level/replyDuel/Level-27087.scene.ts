// She has written on the blackboard what the boy beside her has done. Read from top to bottom it is something else.
// An apology has to be for what she minds, and each of her lines tells that.

import { line, path } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  type Thing,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

/** The first letters are a line of their own. */
const SINS = [
  '明明是你打碎的，赖我',
  '天天迟到，让我撒谎',
  '一周借走九块橡皮',
  '起外号叫我土豆',
  '去年借的书还没还',
  '春卷抢走我三个',
  '游过三八线占我桌子',
];
/**
 * TOP is the height of the first line, ROW the step down to the next and LEFT the x at which the
 * writing begins. Seven lines run from 343 down to 343 - 6 * 48 = 55.
 */
const [TOP, ROW, LEFT] = [343, 48, -290] as const;
/**
 * Counts from zero, while the names count from one: phrase_4 lies at rowAt(3) = 343 - 3 * 48 =
 * 199. The potato and the border use the same function, so they move with their lines.
 */
const rowAt = (index: number) => TOP - index * ROW;
/** Taller than a row: a finger is. */
const REACH = 72;
/**
 * The 34 is also the width reckoned for each letter, and it is written out again as 34 and 17 in
 * phrase and boxes. A new letter size has to be changed there too, or rings and touch boxes no
 * longer fit the words.
 */
const CHALK = { letters: 34, color: '#f4f1e6' } as const;
/** One letter she has gone over twice. */
const TWICE = { ...CHALK, letters: 41 } as const;

/**
 * An open loop whose ends overshoot, like one drawn by hand. The second function gives the box
 * around the path, 412 by 70; phrase then asks for a size that depends on the length of its line.
 */
const ring = drawing(
  () =>
    path(
      'M14 34C4 8 250 2 372 12C452 22 444 60 300 62C130 66 22 60 12 36C18 16 90 8 160 8',
      'none',
      'stroke="#ffd23f" stroke-width="5" stroke-linecap="round"',
    ),
  () => ({ x: 6, y: 0, width: 412, height: 70 }),
);
/**
 * The dashed chalk line for the seventh phrase. It lies inside a touch area 210 wide that starts
 * hidden, and updateChooseView shows that area only while question 7 is open.
 */
const border = drawing(
  () => line('6,8 190,8', '#ff9db0', 7, 'stroke-linecap="round" stroke-dasharray="18 14"'),
  () => ({ x: 0, y: 0, width: 196, height: 16 }),
);

/** Nine of them. */
const erasers = collage(
  ...Array.from({ length: 9 }, (_, i) => ['eraser', (i % 3) * 62, Math.floor(i / 3) * 36, 74] as const),
);

const phrase = (index: number): Thing => {
  const text = SINS[index]!;
  return group(
    {
      [`first_${index + 1}`]: words(text[0]!, text[0] === '春' ? TWICE : CHALK, { at: [17, 0] }),
      [`rest_${index + 1}`]: words(text.slice(1), CHALK, { at: [36, 0], anchor: [0, 0.5] }),
      [`quan_${index + 1}`]: picture(ring, {
        at: [text.length * 17, 0],
        size: [text.length * 34 + 44, 52],
        hidden: true,
      }),
    },
    { at: [LEFT, rowAt(index)], hidden: true },
  );
};
const boxes = Object.fromEntries(
  SINS.map((text, i) => [
    `phrase_${i + 1}`,
    touched([text.length * 34 + 20, REACH], { at: [LEFT + text.length * 17, rowAt(i)] }),
  ]),
) as { readonly [name in `phrase_${1 | 2 | 3 | 4 | 5 | 6 | 7}`]: Thing };

/**
 * Steps 1 to 7 follow the order of SINS, and the class jumps to whichever phrase was circled.
 * Steps 8 and 9 are reached only from 4 and 7, through numbers fixed in MORE, so a step put in
 * between would break those jumps. Steps 4 and 7 have no right reply among their three: the potato
 * or the border has to be used. Elsewhere in the first seven the first reply is right.
 */
export default conversation({
  id: 27087,
  name: '黑板上的罪状',
  title: '一条一条跟她认错',
  sounds: { chalk: { sound: 'scratch' } },
  loses: { at: 'end' },
  // Wraps the tip of a step in a message that asks the player to start again. For step 8 it ends
  // in 正确的步骤为：选“叫土豆丝”.
  mistake: tip => `您已操作失误，请重新开始。正确的步骤为：${tip}`,
  levelType: '搞笑',
  view: {
    at: [0, -110],
    width: 750,
    of: {
      classroom0: picture(backdrop('classroom')),
      board0: picture(drawProp('blackboard', { plain: 1 }), { at: [0, 60], size: [716, 384] }),
      potato0: picture('icon:potato', { at: [0, -30], size: 170 }),
      nan0: figure(person('schoolboy', { mood: 'shy' }), { at: [-215, -465] }),
      nv0: figure(person('schoolgirl', { mood: 'angry' }), { at: [215, -465] }),
    },
  },
  bubbles: {
    boy_talk: { ...leftTalk(-155), who: 'nan' },
    girl_talk: { ...rightTalk(-155), who: 'nv' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    start: ['girl_talk', '同桌，你干的好事，我给你写出来'],
    start2: ['boy_talk', '黑板写得下吗'],
    written: ['girl_talk', '写得下，光字头我就想了一晚上'],
    right: ['girl_talk', '哼，算你老实'],
    lose: ['girl_talk', '一点诚意都没有，我走了'],
    back: ['girl_talk', '黑板你擦，地你也扫'],
    win: ['boy_talk', '咦，竖着念是，明天一起去春游'],
    win2: ['girl_talk', '谁，谁让你竖着念的'],
    win3: ['boy_talk', '那春卷我来带'],
  },
  steps: [
    {
      asks: '花盆谁打碎的，老师又问我',
      replies: [
        ['是我打的', '是我打的，我去跟老师说', '花不要紧，就等你这句'],
        ['赔你一盆', '别气了，我赔你一盆', '花不要紧，老师还以为是我'],
        ['是风', '是风，我亲眼看见的', '那天窗户关着'],
      ],
      tips: '点击“明明是你打碎的”，|选“是我打的”',
    },
    {
      asks: '明天老师问，我怎么说',
      replies: [
        ['说我睡过头', '说实话，就说我睡过头', '总算不用编了'],
        ['说我病了', '就说我病了', '这周你都病五回了'],
        ['给你占座', '我去食堂给你占座了', '座是有了，谎还得我撒'],
      ],
      tips: '点击“天天迟到”，|选“说我睡过头”',
    },
    {
      asks: '我就要我那九块，旧的',
      replies: [
        ['都在兜里', '都在这，一块没舍得用', '你兜里鼓的是这个呀'],
        ['赔你十块', '赔你十块新的', '我的橡皮会认人'],
        ['擦没了', '擦着擦着就没了', '你一个字都没写过'],
      ],
      tips: '点击“一周借走九块橡皮”，|选“都在兜里”',
    },
    {
      asks: '你凭什么叫我土豆',
      replies: [
        ['改叫番茄', '那改叫番茄行不行', '土豆和番茄，有区别吗'],
        ['喊顺口了', '喊顺口了，改不过来', '那我也喊顺口点'],
        ['你也喊我', '你还喊我冬瓜呢', '冬瓜是你自己起的'],
      ],
      deed: '因为我最爱吃的就是土豆',
      tips: '点击“起外号叫我土豆”，|点击黑板上的土豆',
    },
    {
      asks: '书还没还，里面夹着我的画',
      replies: [
        ['画也在', '书包了皮，画也夹得好好的', '你，你没偷看吧'],
        ['买本新的', '我给你买本新的', '新的里面有我的画吗'],
        ['没看完', '没看完，刚看到封面', '一年看一个封面'],
      ],
      tips: '点击“去年借的书还没还”，|选“画也在”',
    },
    {
      asks: '春字我描了两遍，你说赔几个',
      replies: [
        ['六个', '抢三个，描两遍，赔六个', '算你数学好'],
        ['三个', '抢三个，还三个', '那我描两遍干嘛'],
        ['两个', '描两遍，赔两个', '我丢三个，你还我两个'],
      ],
      tips: '点击“春卷抢走我三个”，|选“六个”',
    },
    {
      asks: '三八线画在这，你看不见呀',
      replies: [
        ['看不见', '看不见，我近视', '近视还抢得着春卷'],
        ['线歪了', '是你的线画歪了', '歪也是歪向我这边'],
        ['再画一条', '那往你那边再画一条', '那我坐窗户外面去'],
      ],
      deed: '线擦了，桌子都归你',
      tips: '点击“游过三八线”，|右滑黑板上的粉线',
    },
    { asks: ['boy_talk', '我的外号，你也可以起'], replies: [['叫土豆丝', '叫土豆丝，跟你一盘']], tips: '选“叫土豆丝”' },
    { asks: '桌子都归我，那你坐哪', replies: [['坐你旁边', '坐你旁边呀，哪也不去']], tips: '选“坐你旁边”' },
  ],
  game: {
    classroom: picture(backdrop('classroom')),
    board: picture(drawProp('blackboard', { plain: 1 }), { at: [0, 195], size: [716, 384] }),
    nan_desc: group(Object.fromEntries(SINS.map((_, i) => [`desc_${i + 1}`, phrase(i)]))),
    tizi: picture('ladder', { stands: [100, -240], size: [110, 420], hidden: true }),
    nan: figure(
      person('schoolboy', {
        slots: {
          ...STRUCK,
          shu: { icon: 'blue-book', at: 'handRight', size: 100, hidden: true },
          xiangpi: { icon: erasers, at: 'handRight', size: 150, hidden: true },
          before_301: { icon: 'draw:eraser', at: 'chest', size: 50, dx: 34, dy: 10, turn: 60 },
        },
        acts: {
          ...DUEL,
          ganga: { motion: 'still', mood: 'shy' },
          quan: { motion: 'holdUpLeft', view: 'back' },
          at_301: { motion: 'give', mood: 'shy', shows: ['xiangpi'] },
          at_501: { motion: 'give', mood: 'shy', shows: ['shu'] },
        },
      }),
      {
        at: [-190, -465],
        scale: 0.8,
      },
    ),
    nv: figure(
      person('schoolgirl', {
        mood: 'angry',
        slots: { ...STRUCK, chalk: { icon: 'draw:marker', color: 'white', at: 'handRight', size: 60 } },
        acts: {
          ...DUEL,
          animation1: { motion: 'argue', mood: 'angry' },
          xie: { motion: 'pointUp', view: 'back' },
          jingya: { motion: 'shake', mood: 'shy', seconds: 1, loop: false },
          animation3: { motion: 'still', mood: 'shy' },
        },
      }),
      { at: [190, -465], scale: 0.8 },
    ),
    imgNode: group({
      ...boxes,
      potato: touched('icon:potato', { at: [20, rowAt(3)], size: 72, hidden: true }),
      border: area(
        [210, REACH],
        { at: [225, rowAt(6)], hidden: true },
        { click: area([0, 0]), drawn: picture(border, { size: 190 }) },
      ),
    }),
  },
});
