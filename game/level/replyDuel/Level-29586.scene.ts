// He answers his boss with a picture on the whiteboard each time. Who doesn't like it may see a
// lawyer, says the boss. The hat is in the drawer. He takes everything that his boss says at its word.

import { rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, group, hearts, picture, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { leftTalk, PAIR, rightTalk } from './replyDuel.scene.ts';

const hidden = true;
/** From the day when he finished law school. */
const HAT = { look: 'graduateHat' } as const;
const BOARD = [0, 265] as const;
/** The drawing for each answer, until the board is wiped for the next question. */
const DRAWN = [
  ['balance-scale', 'thumbs-up', 'alarm-clock'],
  ['page-with-curl', 'red-heart', 'teddy-bear'],
  ['leafy-green', 'zipper-mouth-face', 'rose'],
  ['dumpling', 'flatbread', 'crayon'],
  ['umbrella-with-rain-drops', 'flexed-biceps', 'trophy'],
  ['sneezing-face', 'folded-hands', 'face-with-medical-mask'],
  ['old-key', 'smiling-face', 'pouting-face'],
  ['magnifying-glass-tilted-left', 'pencil', 'scroll'],
  ['mouse-face', 'telephone-receiver', 'white-flag'],
] as const;
const drawings = Object.fromEntries(
  DRAWN.map((icons, i): [string, Items[string]] => [
    `before_wipe_${i + 2}`,
    group(
      Object.fromEntries(
        icons.map((icon, k) => [
          `after_${i + 1}0${k + 1}_1`,
          picture(`icon:${icon}`, { at: [BOARD[0], BOARD[1] + 38], size: 112, hidden }),
        ]),
      ) as Items,
    ),
  ]),
);

const board = drawing(() => rect(0, 0, 330, 230, '#8fa3bf', 12) + rect(12, 12, 306, 206, '#fdfefe', 6));

export default conversation({
  id: 29586,
  name: '写在白板上的话',
  title: '在白板上跟老板讲道理',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  sounds: { ca: { sound: 'swipe' } },
  bubbles: {
    shi_talk: { ...leftTalk('man', 32), who: 'shi' },
    ban_talk: { ...rightTalk('man', 32), who: 'ban' },
  },
  asks: 'ban_talk',
  replies: 'shi_talk',
  faces: { '901_1': 'smug' },
  lines: {
    '10001': ['', '小王周末去哪，老板从来不问'],
    '10002': ['ban_talk', '前面你都答应了，把白板也擦了'],
    '10003': ['ban_talk', '王，王律师，您坐，您喝茶'],
    '10003_2': ['shi_talk', '坐一小时，八百'],
  },
  steps: [
    {
      asks: '周末来加个班',
      replies: [
        ['我要开庭', '周末不行，我得去开庭', '开庭，你，你犯什么事了'],
        ['好的', '好的老板', '好，那周六周日都来'],
        ['几点来', '几点来呀', '越早越好，最好昨天来'],
      ],
    },
    {
      asks: '公司，就是你的家',
      replies: [
        ['写我名了吗', '那房产证上，写我名字了吗', '写，写的是我老婆'],
        ['我爱公司', '我爱公司', '好，晚上你来锁门'],
        ['我想家了', '我想家了', '想什么，你就在家里'],
      ],
    },
    {
      asks: '年轻人，别老谈钱',
      replies: [
        ['谈谈白菜', '不谈钱，谈白菜，四块一斤了', '怎么又涨了，我是说，你真俗'],
        ['不谈', '好，不谈钱', '懂事，这个月就先不发了'],
        ['谈感情', '那谈谈感情', '谈感情，更不用发钱了'],
      ],
    },
    {
      asks: '来，我给你画个大饼',
      replies: [
        ['要肉馅的', '要肉馅的，现在就吃', '肉，肉馅得等明年'],
        ['谢谢', '谢谢老板，真圆', '圆吧，再给你画一个'],
        ['我来画', '我帮您画', '好，你画，你自己吃'],
      ],
    },
    {
      asks: '下这么大雨，小李还不走，多好',
      replies: [
        ['他没带伞', '他没带伞，在等雨停', '三个月了，雨还没停吗'],
        ['我也行', '我也能行', '好，你俩比一比'],
        ['小李真棒', '小李真棒', '你看看人家，再看看你'],
      ],
    },
    {
      asks: '请病假，得先当面问我',
      replies: [
        ['会传染', '我凑近问，您也得请病假', '离，离我远点，批了'],
        ['能请吗', '能请假吗', '能，下了班再请'],
        ['不请了', '那不请了', '好，身体好才能多干活'],
      ],
    },
    {
      asks: '工资晚两月发，没意见吧',
      replies: [
        ['房东有', '我没有，房东有，他在楼下', '快，快，我从后门走'],
        ['没意见', '没意见', '那就三个月'],
        ['有意见', '有意见', '意见箱，在碎纸机旁边'],
      ],
    },
    {
      asks: '这合同，闭着眼签就行',
      replies: [
        ['您先念念', '您闭着眼，给我念一遍', '第一条，第一条，我也没看过'],
        ['签哪', '签在哪', '签这，这，还有这'],
        ['好长呀', '这合同，好长呀', '长，说明公司爱你'],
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
      tips: '下滑打开抽屉，拖动帽子给小王',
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
        },
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          xie: { motion: 'write', mood: 'happy', loop: false },
          while_right: { motion: 'handsOnHips', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'worried' },
          at_904: { motion: 'handsOnHips', mood: 'smug' },
          at_10002: { motion: 'cry', mood: 'cry', hides: ['bi'] },
        },
      }),
      { at: [-185, -480], scale: 0.9 },
    ),
    ban: figure(
      person('boss', {
        acts: {
          animation1: { motion: 'talk', mood: 'smug' },
          while_right: { motion: 'shake', mood: 'shocked' },
          while_wrong: { motion: 'laugh', mood: 'joy' },
          at_10003: { motion: 'bow', mood: 'scared' },
        },
      }),
      { at: [185, -480], scale: [-0.9, 0.9] },
    ),
    after_10003: picture('icon:teacup-without-handle', { at: [0, -285], size: 96, hidden }),
    hearts: hearts(3, [0, 395]),
  },
});
