// Twelve lines from dramas that everybody could swear to have seen. Their ends were copied from the writer's phone, and
// are messages from his mother.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, fullLength, group, picture, portrait, SHOWS_COUNT, triesLeft } from '../../../workshop/kit/index.ts';
import { lineMatchScene } from './lineMatch.scene.ts';

/** The right halves are read off its screen. */
const phone = drawing(
  () =>
    rect(-154, -470, 308, 940, '#2b2444', 34) + rect(-148, -448, 296, 892, '#8fd0c4', 14) + dot(0, 457, 7, '#5d5876'),
  () => ({ x: -154, y: -470, width: 308, height: 940 }),
);

/** Seen on both halves of a wrong pair. */
const wrong = picture('icon:cross-mark', { size: 62, z: 10, opacity: 0 });

/**
 * The heads are listed in the order of the pairs, so the twelfth, the soldier, goes with the
 * report to the general. order holds each number from 1 to 12 once and none at its own position (5
 * comes first, 9 second), which keeps a line from standing beside its own end. Twelve rows of 74
 * take 888 and just fit the phone's screen of 892, as the width of 290 fits its 296; a thirteenth
 * row would stick out. The 3 stands both in loses and in triesLeft, and the two have to change
 * together.
 */
export default lineMatchScene({
  id: 29628,
  name: '台词接下半句',
  title: '台词接下半句',
  TimerNum: 90,
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', offer: '复活恢复全部选择次数' },
  view: {
    at: [0, -120],
    width: 740,
    of: {
      stage: picture(backdrop('stage')),
      she: picture(fullLength(person('consort', { mood: 'cry' })), { at: [-130, -300], scale: 0.9 }),
      he: picture(fullLength(person('scholar', { mood: 'shocked' })), { at: [130, -300], scale: 0.9 }),
    },
  },
  messageAt: [0, 335],
  bubbles: {
    woman: { at: [0, 0], who: '', voice: 'woman' },
    man: { at: [0, 0], who: '', voice: 'man' },
    old: { at: [0, 0], who: '', voice: 'oldMan' },
    boy: { at: [0, 0], who: '', voice: 'boy' },
    mum: { at: [0, 0], who: '', voice: 'oldWoman' },
  },
  lines: {
    start: ['', '编剧睡着了，后半句在他手机里'],
    win: ['', '编剧醒了，后半句全是妈妈发的'],
    win2: ['', '妈妈又发一条，稿费打我卡上'],
  },
  pairs: [
    ['woman', '皇上，臣妾在御花园等到天黑', '菜热了八遍，还回来吗', 'mum'],
    ['man', '这块玉佩，你我各执一半', '你那半在冰箱，自己热', 'mum'],
    ['man', '女人，你成功引起了我的注意', '注意脚下，我刚拖的地', 'mum'],
    ['boy', '师父临终前，可有什么交代', '有，钥匙在鞋柜里', 'mum'],
    ['woman', '跟我走吧，离开这座城市', '行，先把快递取回来', 'mum'],
    ['old', '孩子，你还有个双胞胎哥哥', '难怪我总觉得喂过你了', 'mum'],
    ['man', '站住，把那封密信交出来', '念给你听，鸡蛋打折', 'mum'],
    ['woman', '这酒里有毒', '那是醋，说你多少回了', 'mum'],
    ['boy', '二十年了，我终于找到仇人了', '对门的吧，先把葱还他', 'mum'],
    ['old', '你今天敢踏出这个门', '就顺手把垃圾带下去', 'mum'],
    ['woman', '快说，你到底爱不爱我', '先洗碗，洗完再说', 'mum'],
    ['man', '报告将军，城外来了十万人', '锅里就剩四个饺子了', 'mum'],
  ],
  order: [5, 9, 1, 11, 7, 3, 12, 10, 2, 8, 4, 6],
  heads: [
    person('consort', { mood: 'sad' }),
    person('scholar', { mood: 'love' }),
    person('boss', { mood: 'smug', build: 'normal' }),
    person('schoolboy', { hair: 'topknot', mood: 'cry' }),
    person('woman', { mood: 'love' }),
    person('oldMan', { mood: 'worried' }),
    person('official', { mood: 'angry' }),
    person('empress', { mood: 'scared' }),
    person('boy', { hair: 'messy', mood: 'angry' }),
    person('oldWoman', { mood: 'angry' }),
    person('mother', { mood: 'angry' }),
    person('soldier', { mood: 'shocked' }),
  ].map(who => portrait(who)),
  // Skips the speaker and joins the two halves with a hyphen: the eighth pair gives
  // 这酒里有毒-那是醋，说你多少回了. The fourth entry, mum in each pair, isn't used for it. Entries are taken by
  // position, so a new order inside the pairs has to be followed here.
  tips: ([, first, second]) => `${first}-${second}`,
  widths: [384, 290],
  row: 74,
  behind: {
    stage: picture(backdrop('stage')),
    phone: picture(phone, { at: [222, -172] }),
    err1: wrong,
    err2: wrong,
    mistakes: group(
      { tries: triesLeft(3, [0, 0], '剩余错误次数:') },
      { at: [0, 412], size: [300, 40], has: SHOWS_COUNT },
    ),
  },
});
