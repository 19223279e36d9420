// He answers his boss with a picture on the whiteboard each time. Who doesn't like it may see a
// lawyer, says the boss. The hat is in the drawer. What the boss has about him gives each of his fine words the lie.

import { rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  conversation,
  figure,
  fitted,
  group,
  hearts,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { leftTalk, PAIR, rightTalk } from './replyDuel.scene.ts';

/**
 * For what an answer or the ending brings on: the drawings, the suit and hat of 904, the rain, the
 * tea and the banknote in his hand.
 */
const hidden = true;
/** From the day when he finished law school. */
const HAT = { look: 'graduateHat' } as const;
/**
 * Shared by the board and the drawings on it, which are placed 38 further up, at [0, 303]. The
 * progress counter at [105, 335] is not worked out from it, so moving the board means moving the
 * counter by hand.
 */
const BOARD = [0, 265] as const;
/** The drawing for each answer, until the board is wiped for the next question. */
const DRAWN = [
  ['fishing-pole', 'cat-face', 'loudly-crying-face'],
  ['bed', 'page-with-curl', 'teddy-bear'],
  ['money-bag', 'star', 'rose'],
  ['flatbread', 'dumpling', 'crayon'],
  ['closed-umbrella', 'trophy', 'umbrella-with-rain-drops'],
  ['sneezing-face', 'telephone-receiver', 'flexed-biceps'],
  ['house', 'smiling-face', 'pouting-face'],
  ['pencil', 'magnifying-glass-tilted-left', 'scroll'],
  ['mouse-face', 'telephone-receiver', 'white-flag'],
] as const;
/**
 * Turns each row into a group that lasts until its wipe, holding one hidden picture for each
 * reply. Row 0 becomes before_wipe_2, and its first icon, the fishing pole, becomes after_101_1;
 * the last icon of row 8 is after_903_1 inside before_wipe_10. So the rows must stand in the order
 * of the steps and the icons in the order of the replies: swap two replies without their icons and
 * the cat is drawn for the wrong answer. The wipe cues in ownCues are counted from the same table
 * with the same + 2, and the two must stay in line.
 */
const drawings = Object.fromEntries(
  DRAWN.map((icons, i): [string, Items[string]] => [
    `before_wipe_${i + 2}`,
    group(
      Object.fromEntries(
        icons.map((icon, k) => [
          `after_${i + 1}0${k + 1}_1`,
          picture(`icon:${icon}`, { at: [BOARD[0], BOARD[1] + 38], size: fitted(`icon:${icon}`, 112), hidden }),
        ]),
      ) as Items,
    ),
  ]),
);

/**
 * A grey-blue frame with the white surface laid over it, so the order of the two matters. The
 * surface is inset by 12 on each side: 330 - 24 = 306 and 230 - 24 = 206. It is placed at size
 * 330, the drawing's own width.
 */
const board = drawing(() => rect(0, 0, 330, 230, '#8fa3bf', 12) + rect(12, 12, 306, 206, '#fdfefe', 6));

/**
 * Hangs at the umbrella by the boss and shows whose it is, which the first reply to the fifth
 * question relies on. The name must stay the same as in that question. The lettering box leaves 10
 * at the sides and 8 above and below: 10 + 90 + 10 = 110, 8 + 44 + 8 = 60.
 */
const tag = drawing(() => rect(0, 0, 110, 60, '#fff8e0', 8) + written('小李', 10, 8, 90, 44, '#c63a3a'));

/**
 * None of the three replies to the ninth question wins; the hat does, as 904, and it lies behind
 * the drawer, which can be opened after step 8. The winning play makes two mistakes, at 3 and 7,
 * and still gets there. With three the game also runs on to the hat and is lost only then. A step
 * added or removed shifts the 8, the 904 keys, the face for 901_1 and the rows of DRAWN, from
 * which the counter takes its 9. At win2 the banknote leaves the boss's chest and appears in the
 * other man's hand, so both slots hang on the same line.
 */
export default conversation({
  id: 29586,
  ownCues: DRAWN.map((_, i) => `wipe_${i + 2}`),
  name: '写在白板上的话',
  title: '在白板上跟老板讲道理',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  sounds: { ca: { sound: 'swipe' } },
  bubbles: {
    shi_talk: { ...leftTalk(32), who: 'shi' },
    ban_talk: { ...rightTalk(32), who: 'ban' },
  },
  asks: 'ban_talk',
  replies: 'shi_talk',
  faces: { '901_1': 'smug' },
  lines: {
    start: ['', '小王周末去哪，老板从来不问'],
    lose: ['ban_talk', '好几回都讲不过我，周末见'],
    win: ['ban_talk', '王，王律师，您坐，您喝茶'],
    win2: ['shi_talk', '喝茶也计时，这点俗气我先拿着'],
  },
  steps: [
    {
      asks: '周末都来加班，我陪着大家',
      replies: [
        ['鱼竿也来吗', '您手里那根鱼竿，也来加班吗', '鱼，鱼竿，这是拖把'],
        ['我得陪猫', '周末我得陪猫', '带来，给猫也发个工牌'],
        ['太感动了', '老板，我感动哭了', '哭完了，记得周六也来'],
      ],
    },
    {
      asks: '公司就是你家，明天客户来，收拾好',
      replies: [
        ['那我穿睡衣', '在自己家，我就穿睡衣见客户', '别，别，明天这儿还是公司'],
        ['我写保证', '我写个保证，一定收拾好', '把擦窗户也写上'],
        ['我想家了', '我想家了', '想什么，你就在家里'],
      ],
    },
    {
      asks: '年轻人别老谈钱，钱多俗气',
      replies: [
        ['我帮您拿着', '您兜里露出来的俗气，我帮您拿', '别，别动，让我一个人俗'],
        ['谈谈理想', '那谈理想，我的理想是涨工资', '你看，又绕回来了'],
        ['谈感情', '那谈谈感情', '谈感情，更不用发钱了'],
      ],
    },
    {
      asks: '我饿着肚子，也要给你画个大饼',
      replies: [
        ['您先吃', '您都饿了，这张您先吃', '吃，吃不饱呀'],
        ['要肉馅的', '要肉馅的，现在就吃', '肉馅的，明年才熟'],
        ['真圆呀', '谢谢老板，真圆', '圆吧，再给你画一个'],
      ],
    },
    {
      asks: '下着大雨，小李还不走，多敬业',
      replies: [
        ['伞在您这', '小李的伞，在您脚边呢', '怪，怪不得他瞪了我一晚上'],
        ['我也不走', '我也不走，跟他比一比', '好，输的那个请夜宵'],
        ['他爱看雨', '小李就爱看雨', '那明天，给他换到窗户外面'],
      ],
    },
    {
      asks: '病假得当面请，我最怕传染',
      replies: [
        ['阿嚏', '阿，阿嚏，老板，我来当面请', '离，离我远点，批了'],
        ['能打电话吗', '打电话请，行吗', '电话里，听不出烧几度'],
        ['我从不生病', '我身体好，从不生病', '好，那病人的活也归你'],
      ],
    },
    {
      asks: '谁在敲门，别管，工资晚两月发',
      replies: [
        ['是我房东', '敲门的是我房东，他来收房租', '快，快，我从后门走'],
        ['没意见', '我没意见', '那就三个月'],
        ['我有意见', '我有意见', '意见箱，在碎纸机旁边'],
      ],
    },
    {
      asks: '这合同我都不敢签，你闭着眼签',
      replies: [
        ['签您的名', '我闭着眼，签成您的名了', '快，快擦了，那得白干十年'],
        ['签哪儿', '签在哪儿', '签这，这，还有这'],
        ['您先念念', '您先念一遍', '第一条，听我的，念完了'],
      ],
    },
    {
      asks: '不服呀，不服你找律师去',
      replies: [
        ['不敢', '我不敢', '就知道你不敢'],
        ['找就找', '找就找', '律师多贵，你请得起吗'],
        ['算了', '那算了吧', '算了，那把地也拖了'],
      ],
      deed: '不用找，我周末就是律师',
      takes: 'maozi',
      onto: 'tou',
      tips: '下滑打开抽屉，|拖动帽子给小王',
    },
  ],
  openers: {
    chouti: {
      by: 'down',
      was: 'drawers',
      now: drawProp('drawers', { open: 1 }),
      stands: [-10, -488],
      size: 171,
      after: 8,
      front: true,
    },
  },
  things: { maozi: { what: byItself(HAT), at: [-10, -290], size: 140, behind: 'chouti' } },
  room: { office: picture(backdrop('office')), bai: picture(board, { at: BOARD, size: 330 }) },
  game: {
    ...drawings,
    progressText: words(`0/${DRAWN.length}`, { letters: 30, color: '#8d80a3' }, { at: [105, 335] }),
    tou: area([220, 470], { at: [-185, -200] }),
    shi: figure(
      person('man', {
        wears: 'casual',
        color: 'teal',
        hair: 'messy',
        slots: {
          wei: { look: 'scarf' },
          bi: { icon: 'draw:marker', at: 'handRight', size: 70 },
          after_904: { wear: 'suit', hidden },
          new_904: { ...HAT, hidden },
          after_win2: { icon: 'dollar-banknote', at: 'handLeft', size: 80, hidden },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          xie: { motion: 'write', mood: 'happy', loop: false },
          while_right: { motion: 'handsOnHips', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'worried' },
          at_904: { motion: 'handsOnHips', mood: 'smug' },
          at_lose: { motion: 'cry', mood: 'cry', hides: ['bi'] },
        },
      }),
      { at: [-185, -480], scale: 0.9 },
    ),
    ban: figure(
      person('boss', {
        slots: {
          gan: { icon: 'fishing-pole', at: 'handLeft', size: 190 },
          before_win2: { icon: 'dollar-banknote', at: 'chest', size: 66, dx: 34, dy: 14, turn: -14, z: 78 },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'smug' },
          while_right: { motion: 'shake', mood: 'shocked' },
          while_wrong: { motion: 'laugh', mood: 'joy' },
          at_win: { motion: 'bow', mood: 'scared' },
        },
      }),
      { at: [185, -480], scale: [-0.9, 0.9] },
    ),
    san: group({
      san0: picture('icon:closed-umbrella', { at: [308, -430], size: 120 }),
      san1: picture(tag, { at: [308, -470], size: 70 }),
    }),
    before_6: group({ after_5: picture('rain', { at: [-240, 200], size: 170, hidden }) }),
    after_win: picture('icon:teacup-without-handle', { at: [0, -285], size: 96, hidden }),
    hearts: hearts(3, [0, 395]),
  },
});
