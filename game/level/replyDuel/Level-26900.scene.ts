// Two old men quarrel over a game of chess, and she holds them apart. Once she lets go, they fall into each other's arms.
// What one says goes with what the other says: the right word joins both.

import { line, oval, path, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, group, picture, words } from '../../../workshop/kit/index.ts';

/** The chess board that they quarrel over, with a horse missing. */
const chess = drawing(
  () =>
    path('M24 0H196L220 66H0Z', '#f0c987', 'stroke="#a8703a" stroke-width="5"') +
    repeat(3, i => line(`${18 - i * 6},${16 + i * 17} ${202 + i * 6},${16 + i * 17}`, '#a8703a', 2)) +
    repeat(5, i => oval(44 + i * 33, 14, 13, 9, '#2c1d3a')) +
    repeat(5, i => oval(34 + i * 38, 50, 15, 10, '#d8263f')),
  () => ({ x: -3, y: -3, width: 226, height: 72 }),
);
/** The horse. */
const horse = drawing(() => oval(30, 30, 28, 28, '#f0c987') + oval(30, 28, 23, 23, '#2c1d3a'));
/**
 * What both old men can do, up to the tearful hug that ends the quarrel. Each adds one act after
 * the spread, and it differs on purpose: the line win belongs to the left man, so he has at_win,
 * while win2 belongs to the right man, so he has at_win2. If the two lines change speakers, these
 * acts have to change with them.
 */
const ACTS = {
  shuohua: { motion: 'handsOnHips', mood: 'angry' },
  shengqi: { motion: 'stomp', mood: 'angry' },
  bao: { motion: 'hug', mood: 'cry' },
} as const;
/** Once nobody stands between them. */
const AT_HIM = { motion: 'argue', mood: 'angry' } as const;
/** One hand on each of them. */
const HOLDS = { motion: 'haunt', mood: 'worried' } as const;
/**
 * The looks of the right-hand man, who is drawn three times: in the park, asleep at night and
 * arguing in the evening. Spreading one constant keeps him the same person in all three. The
 * spread is shallow, so a figure that added slots of its own after it would replace the whole set
 * and lose the long beard.
 */
const RIGHT_MAN = { color: 'wine', hair: 'short', slots: { beard: { look: 'longBeard' } } } as const;
/**
 * A line for the left man, who also asks the questions. With as const the result is a pair whose
 * first item has the literal type 'zuo_talk'; without it TypeScript would widen the pair to an
 * array of strings, and the name of the bubble would be lost to the type check.
 */
const left = (text: string) => ['zuo_talk', text] as const;
/**
 * The same for the right man, who adds his word to every question. In each of the first six steps
 * one wrong reply is answered by him and the other by the left man, so siding with either costs
 * her the game. Advising against taking moves back, for example, angers this one, and saying he
 * should never have been allowed to angers the other.
 */
const right = (text: string) => ['you_talk', text] as const;

/**
 * In six steps the first reply joins both complaints and has no retort. In the seventh all three
 * replies are answered back, and the way out is to swipe down zhongjian_shou, a strip 440 wide
 * across the gap between the men at x -230 and 230. The missing horse lies at x -338 from the
 * start, close to the left man, so the reply that it is grazing at his feet is true. Two other
 * endings, scene2 at night and scene3 in the evening, wait hidden at x 800, while the view ends at
 * 375; their figures are placed relative to their group.
 */
export default conversation({
  id: 26900,
  name: '劝架劝出火',
  title: '劝架，谁也别得罪',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -120], width: 750 },
  bubbles: {
    zhongjian_talk: { at: [0, 165], who: 'zhongjian' },
    zuo_talk: { at: [-205, 130], tail: 'right', mood: 'angry', who: 'zuo' },
    you_talk: { at: [205, 130], who: 'you' },
    tiansheng_talk: { at: [-120, 165], who: 'last' },
  },
  asks: 'zuo_talk',
  replies: 'zhongjian_talk',
  lines: {
    night: ['', '扶到天黑，俩大爷都睡着了'],
    tired: ['', '她累倒了，俩大爷给她评理'],
    both: right('松呀，让他过来'),
    start: ['zhongjian_talk', '两位大爷，别吵了，我来评理'],
    win: left('你咋不躲开'),
    win2: right('我躲开了，你不就摔了'),
    win3: ['tiansheng_talk', '别理他俩，天天等着人来劝'],
    win4: ['', '没人劝，也就没人吵了'],
  },
  steps: [
    {
      asks: '可来了，他悔棋三十年',
      also: right('还不是你让我悔的'),
      replies: [
        ['配合真好', '一个悔一个让，配合了三十年'],
        ['悔棋不对', '大爷，悔棋是有点不对', right('你谁呀，你懂棋吗')],
        ['不该让他', '大爷，您就不该让他', left('我让他，你心疼啥')],
      ],
    },
    {
      asks: '我的马怎么没了',
      also: right('我哪知道，吃草去了吧'),
      replies: [
        ['真在吃草', '真在吃草呢，就在您脚边'],
        ['您还给他', '大爷，是您拿的吧', right('你搜，搜不着你赔')],
        ['我赔一个', '我赔您一匹新的', left('新的它不认得我')],
      ],
    },
    {
      asks: '他一下棋就抖腿',
      also: right('他一下棋就哼歌'),
      replies: [
        ['正好合拍', '一个哼歌一个抖腿，正好合拍'],
        ['别抖了', '大爷，您别抖腿了', right('腿长我身上，你管呀')],
        ['别哼了', '大爷，您别哼歌了', left('我唱得比你说得好听')],
      ],
    },
    {
      asks: '他借了我一瓶醋，就还我半头蒜',
      also: right('昨天劝架的，都说半头够了'),
      replies: [
        ['包饺子', '醋有了，蒜有了，就差顿饺子'],
        ['两清了', '有借有还，两清了', left('一瓶换半头，你算算')],
        ['再还半头', '大爷，您再还半头吧', right('蒜不要钱呀')],
      ],
    },
    {
      asks: '我比他大一天，他得叫我哥',
      also: right('我头发比他多，他叫我哥'),
      replies: [
        ['互相叫哥', '那你俩，互相叫哥'],
        ['大的是哥', '大一天也是哥，您叫一声', right('你先叫他一声爷爷')],
        ['发多是哥', '谁头发多，谁是哥', left('那我明天戴假发来')],
      ],
    },
    {
      asks: '我就不该认识他',
      also: right('是你先跟我说话的'),
      replies: [
        ['怪老师', '都怪小学老师，排的好同桌'],
        ['您先开的口', '那是您先开的口呀', left('我那是问他厕所在哪')],
        ['您别搭理', '您当时别搭理他就好了', right('他都快憋哭了，我能不管吗')],
      ],
    },
    {
      asks: '别拦我，我非过去不可',
      also: right('让他来，我等着他'),
      replies: [
        ['都别动', '都别动，我快拦不住了', left('那你倒是松手呀')],
        ['您先坐下', '大爷，您先坐下', right('我坐下，他摔了咋办')],
        ['我报警了', '再吵我可报警了', left('报什么警，我就想过去')],
      ],
      deed: ['tiansheng_talk', '松手就对了，让他俩过去'],
      tips: '下滑她拦着的手',
    },
  ],
  game: {
    park: picture(backdrop('park')),
    last: figure(person('oldWoman', { idle: 'daiji', acts: { shuohua: { motion: 'talk', mood: 'happy' } } }), {
      at: [-120, -300],
      scale: 1,
      hidden: true,
    }),
    zhongjian: figure(
      person('schoolgirl', {
        idle: 'daiji',
        acts: {
          shuohua: { motion: 'talk', mood: 'worried' },
          shengqi: { motion: 'scared', mood: 'scared' },
          lan: HOLDS,
          at_701: HOLDS,
          at_702: HOLDS,
          at_703: HOLDS,
        },
      }),
      { at: [0, -420], scale: 1.2 },
    ),
    before_3: group(
      { zi: picture(horse, { size: 54 }), ma: words('马', { letters: 30, color: '#fff3dc' }) },
      { at: [-338, -470] },
    ),
    board: group({
      table: picture('table', { stands: [0, -485], size: 250 }),
      chess: picture(chess, { at: [0, -320], size: 210 }),
    }),
    zuo: figure(person('oldMan', { idle: 'daiji', mood: 'angry', acts: { ...ACTS, at_win: AT_HIM } }), {
      at: [-230, -465],
      scale: 1.1,
    }),
    you: figure(
      person('oldMan', {
        idle: 'daiji',
        ...RIGHT_MAN,
        mood: 'bored',
        acts: { ...ACTS, at_win2: AT_HIM },
      }),
      { at: [230, -465], scale: 1.1 },
    ),
    scene2: group(
      {
        hei: picture(backdrop('park', 'night')),
        fu2: figure(
          person('schoolgirl', { mood: 'sleepy', acts: { animation: { motion: 'haunt', mood: 'sleepy' } } }),
          {
            at: [0, -420],
            scale: 1.2,
          },
        ),
        table2: picture('table', { stands: [0, -485], size: 250 }),
        chess2: picture(chess, { at: [0, -320], size: 210 }),
        z2: figure(person('oldMan', { mood: 'asleep' }), { at: [-175, -465], scale: 1.1 }),
        y2: figure(person('oldMan', { ...RIGHT_MAN, mood: 'asleep' }), { at: [175, -465], scale: 1.1 }),
      },
      { at: [800, 0], hidden: true },
    ),
    scene3: group(
      {
        hei3: picture(backdrop('park', 'evening')),
        z3: figure(person('oldMan', { acts: { animation: { motion: 'argue', mood: 'angry' } } }), {
          at: [-215, -465],
          scale: 1.1,
        }),
        y3: figure(person('oldMan', { ...RIGHT_MAN, acts: { animation: { motion: 'argue', mood: 'angry' } } }), {
          at: [215, -465],
          scale: 1.1,
        }),
        fu3: figure(person('schoolgirl', { pose: 'lie', mood: 'dizzy' }), { at: [40, -470], scale: 0.9 }),
      },
      { at: [800, 0], hidden: true },
    ),
    imgNode: group({
      zhongjian_shou: area(
        [440, 150],
        { at: [0, -150], hidden: true },
        {
          click: area([0, 0]),
        },
      ),
    }),
  },
});
