// Twelve lines from dramas that everybody could swear to have seen. They begin as great as ever, and end at home.

import { person } from '../../../art/index.ts';
import { backdrop, fullLength, group, picture, portrait, SHOWS_COUNT, triesLeft } from '../../../workshop/kit/index.ts';
import { lineMatchScene } from './lineMatch.scene.ts';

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
    woman: { at: [0, 0], voice: 'woman' },
    man: { at: [0, 0], voice: 'man' },
    old: { at: [0, 0], voice: 'oldMan' },
    boy: { at: [0, 0], voice: 'boy' },
  },
  lines: {
    start: ['', '编剧睡着了，后半句全掉了'],
    win: ['', '导演，这戏该哭该笑'],
    win2: ['', '先哭再笑，中间放广告'],
  },
  pairs: [
    ['woman', '皇上，臣妾在御花园等了三年', '腿麻了，您先拉我一把'],
    ['man', '这块玉佩，你我各执一半', '一合上，写着再来一瓶'],
    ['man', '女人，你成功引起了我的注意', '脚抬一下，我手机没电了'],
    ['boy', '师父临终前，可有什么交代', '有，趁热喝，别等他', 'old'],
    ['woman', '跟我走吧，离开这座城市', '行，等我先取个快递', 'man'],
    ['old', '孩子，你还有个双胞胎哥哥', '难怪我总觉得喂过你了'],
    ['man', '站住，把那封密信交出来', '就写了，鸡蛋今天打折', 'woman'],
    ['woman', '这酒里有毒', '再来一碗，比昨天的香', 'man'],
    ['boy', '二十年了，我终于找到仇人了', '他住对门，我还借过他葱'],
    ['old', '你今天敢踏出这个门', '就顺手把垃圾带下去'],
    ['woman', '快说，你到底爱不爱我', '我去洗碗，还不行吗', 'man'],
    ['man', '报告将军，城外来了十万人', '都问包子几点出锅'],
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
  tips: ([, first, second]) => `${first}-${second}`,
  widths: [384, 290],
  row: 74,
  behind: {
    stage: picture(backdrop('stage')),
    mistakes: group(
      { tries: triesLeft(3, [0, 0], '剩余错误次数:') },
      { at: [0, 412], size: [300, 40], has: SHOWS_COUNT },
    ),
  },
});
