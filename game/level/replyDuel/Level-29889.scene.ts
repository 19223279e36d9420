// A boy has forty in maths, and between him and his home wait all who ask, each with an animal that runs after him.
// At home it turns out that father had thirty. Whoever asks has something that he would rather not be asked about.

import { rect } from '../../../art/draw.ts';
import { type AnimalKind, animal, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  backdrop,
  carried,
  component,
  conversation,
  figure,
  group,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import { CHILD_ON_LEFT, leftTalk, PAIR, PAST, rightTalk, THERE, wayThrough } from './replyDuel.scene.ts';

/**
 * Lets a part that starts out of sight be written with a plain { hidden }. Here these are the
 * after_ parts: the open window, the open door, the shut door that blocks input, the paper at the
 * coat and the one in his hand. Each waits for the cue in its name.
 */
const hidden = true;
/**
 * Read off the second parameter of person, so that whatever asking hands on is checked against the
 * real signature. NonNullable drops the undefined that an optional parameter brings along.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Shared by all eight who ask. In asking these come after the spread of how, so acts given for one
 * role would be replaced. The name zou is also an act of the animal: one cue can set the person
 * walking and the chaser running. The as const keeps motion and mood as literal types.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'smug' },
  while_right: { motion: 'shake', mood: 'shocked' },
  while_wrong: { motion: 'laugh', mood: 'joy' },
  zou: { motion: 'walk', mood: 'neutral' },
} as const;
/** Somebody who asks, and who belongs to him. */
const asking =
  (role: Parameters<typeof person>[0], how: Options, pet?: AnimalKind) => (at: readonly [number, number]) =>
    figure(
      person(role, { ...how, acts }),
      { at, scale: [-0.98, 0.98] },
      pet && {
        chaser: figure(animal(pet, { acts: { zou: { motion: 'run', mood: 'angry' } } }), {
          at: [-85, -40],
          scale: 0.6,
        }),
      },
    );
/**
 * Gives a whole slots object with one thing in the right hand: holds('hammer', 110) is { ware: {
 * icon: 'hammer', at: 'handRight', size: 110 } }, and holds('ledger') falls back to 90.
 */
const holds = (icon: string, size = 90) => ({ ware: { icon, at: 'handRight', size } }) as const;

/**
 * A sheet of 150 by 190 with two grey lines of text. The lower line ends at 86 + 8 = 94, and the
 * rest below is kept free for the mark.
 */
const sheet = drawing(
  () => rect(0, 0, 150, 190, '#fffdf6', 6) + rect(20, 60, 110, 8, '#c9c2d8') + rect(20, 86, 90, 8, '#c9c2d8'),
);
/**
 * Writes the mark into the drawing itself, so that it can serve as the icon of a slot, as in the
 * hands of the old woman and the boy. It starts at 104, ten below the last grey line, and ends at
 * 174, still on the sheet. The group below lays words over the sheet instead.
 */
const paper = (mark: string) => drawing(() => sheet.svg() + written(mark, 30, 104, 90, 70, '#d8384e'));
const marked = (mark: string) =>
  group({
    juan: picture(sheet, { at: [0, 0], size: 190 }),
    fen: words(mark, { letters: 60, color: '#d8384e' }, { at: [0, 20] }),
  });
/** The wind comes in at the window and throws the door open. */
const WINDOW = [-228, 130] as const;
/**
 * Where the foot of the door is. The shut door, the one that blocks input and the open one all
 * stand here with size 190, so that one can replace another without a jump. The coat and the paper
 * are placed from it, at [0, -25] and [0, -140], and move along when it changes.
 */
const DOOR = [0, -215] as const;
/**
 * Spread into the curtains of the open window and nowhere else, so that they flutter in a rhythm
 * of 0.7 seconds while those of the shut window hang still.
 */
const BLOWN = { has: [component('NodeAnimation', { motion: 'beat', size: 6, seconds: 0.7 })] };
/**
 * Hung 15 above the middle of the window and drawn at 255 against its 230, so that they reach past
 * its edge. The extra options are spread last and may override place and size.
 */
const curtains = (how = {}) =>
  picture(drawProp('curtains', { open: 1 }), { at: [WINDOW[0], WINDOW[1] + 15], size: 255, ...how });
/**
 * Takes the parts out of the marked group, so that sheet and mark become siblings of the frame and
 * are listed after it. Both sit around the frame's middle, and only the outer group is moved: -130
 * and 130 hang the two papers side by side.
 */
const framed = (mark: string, x: number) =>
  group(
    {
      kuang: picture(
        drawing(() => rect(0, 0, 240, 280, '#c8923e', 8)),
        { size: 250 },
      ),
      ...marked(mark).parts,
    },
    { at: [x, 60] },
  );

/**
 * Eight steps need eight places in lu, in the same order. No reply helps at the eighth; the way on
 * is a chain. After step 7 the window can be swiped to the left, which lets the level class blow
 * and, a second later, follow its own cue men. That swaps the shut door for the open one, and the
 * coat behind it can be tapped. The tap brings out juan30, which is dragged to the boy. In 804 the
 * 8 is the step and 04 comes after its three replies: it is the deed, when the paper appears in
 * his hand.
 */
export default conversation({
  id: 29889,
  ownCues: ['men'],
  name: '一路嘴炮到家',
  title: '别让人问出考了几分',
  loses: { at: 1 },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      cun0: picture(backdrop('village')),
      wa0: figure(person('schoolboy', { mood: 'worried' }), CHILD_ON_LEFT),
      nai0: figure(person('oldWoman', { mood: 'smug' }), { at: THERE, scale: [-1, 1] }),
    },
  },
  visits: { to: PAST, road: ['lu'], catches: [-60, -500] },
  bubbles: {
    wa_talk: { ...leftTalk(110), who: 'wa' },
    ren_talk: { ...rightTalk(125), voice: 'woman', who: 'anybody' },
    ba_talk: { at: [160, 150], tail: 'right', who: 'ba' },
    ma_talk: { at: [-160, 150], who: 'ma' },
  },
  asks: 'ren_talk',
  replies: 'wa_talk',
  lines: {
    start: ['wa_talk', '数学四十，这一路上，谁问也不能说'],
    lose: ['', '四十呀，大家快来看，他考了四十'],
    win: ['ma_talk', '四十，比你爸多十分，挂起来'],
    win2: ['ba_talk', '我那张，不是藏大衣里了吗'],
  },
  steps: [
    {
      asks: '小朋友，考试了吧，几分呀',
      replies: [
        ['奶奶您几分', '奶奶，您广场舞比赛，得了几分', '这，这个月不比赛'],
        ['还行', '还行吧', '还行是几十，五十还是六十'],
        ['多了两分', '比上回多两分', '上回三十八，我记着呢'],
      ],
    },
    {
      asks: '我家的坐你后面，考了一百，你呢',
      replies: [
        ['他抄我的', '阿姨，他把我的名字也抄上了吗', '啊，他，他给我回家'],
        ['也差不多', '我跟他差不多', '差多少，差六十也叫差不多'],
        ['满分是几', '满分是一百吗', '哟，满分都没见过呀'],
      ],
    },
    {
      asks: '书包挺沉，试卷在里面吧',
      replies: [
        ['装的是砖', '不是试卷，是给您砌花坛的砖', '这孩子，懂事，走吧走吧'],
        ['在里面', '在里面呢', '来，大爷帮你保管'],
        ['很轻的', '不沉，很轻', '分也轻吧'],
      ],
    },
    {
      asks: '叔叔请你吃冰棍，边吃边说，几分',
      replies: [
        ['先欠着', '先欠着，跟上回那根一起吃', '上回那根，你还欠我钱呢'],
        ['吃完再说', '先吃，吃完告诉你', '吃完了，说吧'],
        ['要四十根', '那我要四十根', '四十，原来你考了四十'],
      ],
    },
    {
      asks: '老师说，卷子要交到你妈手上',
      replies: [
        ['我搬家了', '我昨晚搬家了，特别远，要坐船', '我晕船，那我明天再送'],
        ['给我吧', '给我就行', '你又不是你妈'],
        ['你偷看了', '你偷看了没有', '没偷看，我念给全班听了'],
      ],
    },
    {
      asks: '学校寄来的信，得大人签收',
      replies: [
        ['给隔壁的', '叔叔，这是给隔壁李爷爷的，他也上学', '七十岁还上学，真了不起'],
        ['快拆开', '快拆开看看', '成绩单，哈哈哈'],
        ['我来签字', '我替我妈签字', '你是大人呀，我去敲门'],
      ],
    },
    {
      asks: '站住，我正要去你家家访',
      replies: [
        ['锅都臭哭了', '老师，我妈在做臭豆腐，锅都臭哭了', '那，那我过完年再来'],
        ['欢迎您', '欢迎老师', '好，你的卷子我订成书了'],
        ['您先坐', '老师您先坐，慢慢说', '好，四十分，够说到天黑'],
      ],
    },
    {
      asks: '别编了，屋里真闷，你爸从不藏卷子',
      replies: [
        ['没发', '卷子还没发', '那书包里露出来的是啥'],
        ['借同学了', '借给同学抄了', '你的卷子，也有人抄'],
        ['妈妈真美', '妈妈今天真美', '夸也没用，考砸了吧'],
      ],
      deed: '妈，您看，爸爸藏的这张三十',
      takes: 'juan30',
      onto: ['wa', 'r8'],
      tips: '左滑窗户，|点击门后的大衣，|拖动试卷给男孩',
    },
  ],
  openers: {
    chuang: { by: 'left', was: [220, 250], at: WINDOW, after: 7 },
    dayi: { by: 'tap', was: 'icon:coat', at: [DOOR[0], DOOR[1] + 190], size: 150, behind: 'chuang', stays: true },
  },
  sounds: { feng: { sound: 'wind' }, peng: { sound: 'door' } },
  pages: {
    lose: {
      cun: picture(backdrop('village', 'evening')),
      wa2: figure(
        person('schoolboy', {
          mood: 'cry',
          slots: { zang: { look: 'dirty' } },
          acts: { animation: { motion: 'cry', mood: 'cry' } },
        }),
        {
          at: [0, -465],
          scale: 1.5,
        },
      ),
      zhua: picture('scratches', { at: [-32, -400], size: 52 }),
      nai2: figure(
        person('oldWoman', {
          slots: { juan: { icon: paper('40'), at: 'handRight', size: 130 } },
          acts: { animation: { motion: 'laugh', mood: 'joy' } },
        }),
        { at: [-265, -400], scale: 0.85 },
      ),
      tong: figure(person('schoolgirl', { acts: { animation: { motion: 'laugh', mood: 'joy' } } }), {
        at: [265, -400],
        scale: [-0.95, 0.95],
      }),
    },
    win: {
      jia: picture(backdrop('livingRoom', 'evening')),
      kuang1: framed('40', -130),
      kuang2: framed('30', 130),
      ma: figure(
        person('mother', {
          slots: { apron: { wear: 'apron' } },
          acts: { animation1: { motion: 'laugh', mood: 'joy' } },
        }),
        { at: [-210, -520], scale: 0.9 },
      ),
      wa3: figure(person('schoolboy', { mood: 'joy' }), { at: [0, -540], scale: 1.1 }),
      ba: figure(person('father', { mood: 'shy', acts: { animation1: { motion: 'scared', mood: 'shocked' } } }), {
        at: [215, -520],
        scale: 0.9,
      }),
    },
  },
  room: {
    lu: wayThrough([
      { ground: backdrop('village'), who: asking('oldWoman', { slots: holds('folding-hand-fan', 100) }, 'chicken') },
      { ground: backdrop('street'), who: asking('woman', { wears: 'evening', hair: 'curly' }, 'cat') },
      { ground: backdrop('park'), who: asking('oldMan', { slots: holds('hammer', 110) }, 'dog') },
      {
        ground: backdrop('shop'),
        who: asking('man', { wears: 'overalls', slots: holds('draw:popsicle', 110) }, 'monkey'),
      },
      { ground: backdrop('seaside'), who: asking('schoolgirl', { slots: holds('page-facing-up') }, 'duck') },
      {
        ground: backdrop('meadow'),
        who: asking('man', { wears: 'hoodie', color: 'green', slots: holds('envelope') }, 'sheep'),
      },
      { ground: backdrop('street'), who: asking('teacher', { slots: holds('ledger') }, 'bird') },
      {
        ground: backdrop('room'),
        who: asking('mother', { slots: { apron: { wear: 'apron' } } }, 'cat'),
        things: {
          before_chuang: group({ chuang1: picture('window', { at: WINDOW, size: 230 }), lian1: curtains() }),
          after_chuang: group(
            { chuang2: picture(drawProp('window', { open: 1 }), { at: WINDOW, size: 230 }), lian2: curtains(BLOWN) },
            { hidden },
          ),
          after_men: picture(drawProp('door', { open: 1, beyond: '#c9b4d6' }), { stands: DOOR, size: 190, hidden }),
          before_8: picture('door', { stands: DOOR, size: 190 }),
        },
      },
    ]),
  },
  game: {
    after_8: group(
      { before_men: picture('door', { stands: DOOR, size: 190, has: [component('BlockInput')] }) },
      { hidden },
    ),
    wa: figure(
      person('schoolboy', {
        mood: 'worried',
        slots: {
          jiao: { icon: 'page-facing-up', at: 'behind', size: 76, dx: 62, dy: -30, turn: 24, z: 1 },
          bao: { icon: 'backpack', at: 'behind', size: 150 },
          after_804: { icon: paper('30'), at: 'handRight', size: 100, hidden },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          while_right: { motion: 'handsOnHips', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'scared' },
          while_walking: { motion: 'walk', mood: 'happy' },
          at_804: { motion: 'talk', mood: 'happy' },
        },
      }),
      { ...CHILD_ON_LEFT, scale: 1.2 },
    ),
    after_dayi: group(
      {
        juan30: carried(
          undefined,
          { at: [DOOR[0], DOOR[1] + 75], size: [120, 140], scale: 0.68 },
          { zhi: marked('30') },
        ),
      },
      { hidden },
    ),
  },
});
