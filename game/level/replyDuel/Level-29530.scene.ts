// An old classmate boasts at dinner, and whoever says the right thing has the whole table
// cheering, even the tired waitress. He offers to help with anything. There is one word that
// makes him run, and the bill stays. He sells greens, comes by scooter,
// and whoever looks at him knows what to praise.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

/**
 * Marks what comes on later: the dust cloud after_704 and the greens after_win. The scooter is the
 * opposite case, before_704, so it stands there from the start and must not carry this.
 */
const hidden = true;
/**
 * One act shared by the waitress, the classmate and the boaster for a right reply, so that the
 * whole table jumps as one. A change here changes all three. In nan's acts it comes after the
 * spread of DUEL and therefore replaces any entry of the same name there.
 */
const cheers = { motion: 'jump', mood: 'joy' } as const;
/**
 * Shared by the waitress and the boaster, both for a wrong reply and for the lost ending, so the
 * two turn away together. The man who gave the reply doesn't use it.
 */
const disdains = { motion: 'crossArms', mood: 'disgusted' } as const;

/**
 * The three last replies are the parts of one character: 亻, 廿一 and 日 make up 借, and only the
 * merged word counts as 704. Picking a single part loses even after six right answers. Three
 * mistakes lose too, but only once the word has been said, so "goes" first sends zong off to 900
 * and then, on losing, back to 235 to speak his line. On winning nan leaves as well, and the
 * waitress is alone with the bill. The cloud sits inside before_lose and before_win, so either
 * ending clears it away. The scooter and the greens on his chest are the clues to the first and
 * third questions.
 */
export default conversation({
  id: 29530,
  name: '一开口全场欢呼',
  title: '把老同学捧高兴',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [-235, 130], who: 'nan' },
    fu_talk: { at: [0, 105], who: 'fu' },
    zong_talk: { at: [235, 130], tail: 'right', who: 'zong' },
  },
  asks: 'zong_talk',
  replies: 'nan_talk',
  lines: {
    start: ['zong_talk', '老同学，十年没见，夸我两句'],
    lose: ['zong_talk', '你呀，去坐小孩那桌'],
    win: ['fu_talk', '都跑了，我终于可以下班了'],
    win2: ['fu_talk', '等等，谁付钱'],
    win3: ['fu_talk', '就给我留了棵菜'],
  },
  steps: [
    {
      asks: '我换了新车，猜猜几个轮子',
      replies: [
        ['两个', '两个，又省油又不堵', '懂车，下回带你兜风'],
        ['四个', '四个吧', '四个的，都在外面堵着呢'],
        ['六个', '六个，加长的', '加长，我停哪呀'],
      ],
    },
    {
      asks: '我这表一天准两回，看着贵不贵',
      replies: [
        ['时间都贵了', '戴您手上，一分钟都值一万', '那我多坐十分钟'],
        ['走得真准', '走得真准', '停着呢，它走哪去了'],
        ['我也有一块', '我也有一块，夜市买的', '嘘，咱俩可能是同一家'],
      ],
    },
    {
      asks: '我的货，下个月上市',
      replies: [
        ['我去买菜', '上市了，我天天拎篮子去', '哈哈，给你留棵嫩的'],
        ['买一万股', '我先买一万股', '论斤卖，不论股'],
        ['代码多少', '股票代码多少', '还，还没种出代码'],
      ],
    },
    {
      asks: '我现在，一天只睡两小时',
      replies: [
        ['赶早市吧', '赶早市吧，那会菜最水灵', '行家呀，三点就得起'],
        ['多睡会', '您得多睡会', '睡过了，菜就蔫了'],
        ['半夜炒股', '半夜还在炒股吧', '我只炒青菜'],
      ],
    },
    {
      asks: '当年全班，就我成绩最差',
      replies: [
        ['老师也买菜', '现在老师都找您买菜', '哈哈哈，我多给她两棵'],
        ['是挺差的', '是挺差的', '你记性别这么好'],
        ['我更差', '我比您还差', '那不行，最差的是我'],
      ],
    },
    {
      asks: '今天我请客，谁也别抢',
      replies: [
        ['谁抢我急', '好，谁抢我跟谁急', '痛快，最贵的来三份'],
        ['我来请', '我来请，我来请', '说了别抢，我面子往哪搁'],
        ['各付各的', '咱们各付各的吧', '看不起我是不是'],
      ],
    },
    {
      asks: '有难处就开口，那个字我最爱听',
      replies: [
        ['亻', '那个，我', '你什么，大声说'],
        ['廿一', '我最近，有点', '有点什么，胖了吗'],
        ['日', '这日子，过得', '过得好呀，那就好'],
      ],
      merges: ['', '借'],
      trap: true,
      deed: '借',
      tips: '拖动所有选项合为一个，随后|点击“借”',
    },
  ],
  goes: { '704': { zong: [900, -465] }, lose: { zong: [235, -465] }, win: { nan: [900, -465] } },
  game: {
    room: picture(backdrop('restaurant', 'festive')),
    before_lose: group({
      before_win: group({ after_704: picture('icon:dashing-away', { at: [250, -420], size: 170, hidden }) }),
    }),
    fu: figure(
      person('maid', {
        mood: 'sleepy',
        slots: { dan: { icon: 'receipt', at: 'handRight', size: 80 } },
        acts: {
          animation: { motion: 'idle', mood: 'sleepy' },
          animation1: { motion: 'happy', mood: 'joy' },
          while_right: cheers,
          while_wrong: disdains,
          at_lose: disdains,
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'still', mood: 'cry' },
        },
      }),
      { at: [0, -440], scale: 0.92 },
    ),
    zhuo: picture('roundTable', { stands: [0, -520], size: 330 }),
    cai: picture('roastChicken', { at: [0, -375], size: 120 }),
    after_win: picture('icon:leafy-green', { at: [95, -385], size: 90, hidden }),
    nan: figure(
      person('man', {
        wears: 'casual',
        color: 'green',
        slots: STRUCK,
        acts: {
          ...DUEL,
          // He doesn't point: the waitress stands between them.
          animation1: { motion: 'talk', mood: 'happy' },
          animation4: cheers,
          while_right: cheers,
          at_win: { motion: 'run', mood: 'shocked' },
        },
      }),
      { at: [-235, -465] },
    ),
    zong: figure(
      person('boss', {
        color: 'gold',
        slots: {
          cai: { icon: 'icon:leafy-green', at: 'chest', size: 70, dx: 44, dy: 20 },
          jing: { look: 'sunglasses' },
          biao: { icon: 'watch', at: 'handLeft', size: 70 },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'smug' },
          animation3: { motion: 'run', mood: 'scared' },
          while_right: cheers,
          while_wrong: disdains,
          at_704: { motion: 'run', mood: 'scared' },
          at_lose: disdains,
        },
      }),
      { at: [235, -465], scale: [-1, 1] },
    ),
    before_704: picture('icon:kick-scooter', { at: [320, -432], size: 100 }),
    hearts: hearts(3, [0, 395]),
  },
});
