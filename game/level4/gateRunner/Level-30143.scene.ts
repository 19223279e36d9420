// Her mother thinks that it is cold: she goes to a date in thirty coats. They come off on the way. He has waited for the
// ball of his photo, and it is ten degrees below zero. A beauty has thirty coats on, and takes one after the other off.

import { outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene, slimming } from './run.scene.ts';

/**
 * One colour for each of the first seven looks. The eighth look has the red dress instead, so the
 * index below stays within 0 to 6; fewer colours here would need a lower limit there.
 */
const COATS = ['red', 'green', 'navy', 'orange', 'purple', 'teal', 'pink'] as const;
/**
 * Each step takes 12 off the ease of every coat, and the layers stay 8 apart: at index 0 they are
 * 58, 66 and 76 from the inside out, at index 2 they are 34, 42 and 52. The lengths shrink as
 * well, 0.78, 0.62 and 0.46 for the lowest coat, but it stays longer than the middle one. A layer
 * that is over turns to 'none', which empties its slot. Clothes get the build of their step, so
 * that they fit the body under them.
 */
const looks = slimming([888, 788, 638, 570, 260, 200, 100, 50], (build, i) => ({
  ku: { wear: 'trousers', color: 'grey', build },
  // Longer ones peep out below.
  di: i < 3 ? { wear: 'coat', color: 'navy', length: 0.78 - i * 0.16, ease: 58 - i * 12, gap: 2, build } : 'none',
  zhong: i < 4 ? { wear: 'coat', color: 'yellow', length: 0.52 - i * 0.11, ease: 66 - i * 12, gap: 2, build } : 'none',
  yi:
    i < 7
      ? { wear: 'coat', color: COATS[i]!, ease: 76 - i * 12, gap: 2, build }
      : { wear: 'modern', color: 'red', build },
  xie: { shoes: 'boots', color: 'brown', build },
  wei: i < 5 ? { look: 'scarf', color: 'red', build } : 'none',
  mao: i < 4 ? { look: 'beanieHat', color: 'red' } : 'none',
}));
/**
 * Clothes and boots come from the looks, which say nothing of hair, so she keeps the hair she is
 * drawn with. The back view runs, the front view stands in the opening and in both endings. She
 * hugs herself at the third won line, when he mentions the cold.
 */
const beauty = (view: 'front' | 'back') =>
  person('woman', {
    view,
    wears: 'nothing',
    shoes: 'none',
    mood: 'happy',
    acts: { at_won_3: { motion: 'hugSelf', mood: 'worried' }, at_lost_2: { motion: 'idle', mood: 'shy' } },
  });
/**
 * She is in the opening scene alone and speaks its first line, so one act is enough for her.
 */
const mother = person('mother', {
  wears: 'cardigan',
  color: 'wine',
  mood: 'happy',
  acts: { at_open: { motion: 'hug', mood: 'joy' } },
});
/**
 * The same man waits in both endings, so he has acts for the three won lines and the three lost
 * ones. The coat is hidden until won_3, where he tells her to put it on again, and it goes into
 * the left hand because the rose is in the right one.
 */
const man = person('man', {
  wears: 'suit',
  mood: 'happy',
  slots: {
    hua: { icon: 'rose', at: 'handRight', size: 110 },
    after_won_3: { icon: outfit('coat', { color: 'red', ease: 40, gap: 2 }), at: 'handLeft', size: 230, hidden: true },
  },
  acts: {
    at_won: { motion: 'lookAround', mood: 'shocked' },
    at_won_2: { motion: 'idle', mood: 'love' },
    at_won_3: { motion: 'idle', mood: 'worried' },
    at_lost: { motion: 'lookAround', mood: 'shocked' },
    at_lost_2: { motion: 'idle', mood: 'bored' },
    at_lost_3: { motion: 'idle', mood: 'shy' },
  },
});

/**
 * Three good catches of -10 and the right choice at each stage lead from 888 to 768, 638, 498,
 * 234, 170 and then exactly to the goal of 50. Halving comes at 468 and gives 234, where -66 would
 * leave 402. It also halves what was missed before: a catch lost earlier costs 5 in the end, one
 * lost later costs the full 10. The last choice goes from 140 to 50 and so passes the thresholds
 * 100 and 50 in one jump. Its first and third things are both worth -90, so either will do.
 */
export default runScene({
  id: 30143,
  name: '美女瘦到一百斤',
  title: '让美女减到50公斤',
  levelType: '搞笑',
  voice: 'woman',
  speaksAt: [0, -60],
  bubbles: {
    talkMa: { at: [190, 35], who: 'ma', tail: 'right' },
    talkNan: { at: [190, 35], who: ['nan3', 'nan2'], tail: 'right' },
    talkNv: { at: [-160, 50], who: 'runner1' },
  },
  lines: {
    open: ['talkMa', '相亲穿暖和点，才三十件'],
    open_2: ['talkNv', '妈，我看不见自己的脚了'],
    start: ['talkRun', '暖和了就能脱，你帮我接'],
    missed: ['', '漏了一个，风一吹又穿回去了'],
    caught: ['', '我妈从后面扔过来的，又一件'],
    nothing: ['talkRun', '站着不动，越站越冷'],
    won: ['talkNan', '你是来相亲的那位吗'],
    won_2: ['talkNan', '照片上，你是个球'],
    won_3: ['talkNan', '零下十度呢，快穿回去'],
    lost: ['talkNan', '你脱到第几件了'],
    lost_2: ['talkNan', '菜都热第三回了'],
    lost_3: ['talkNan', '要不，等开春再见'],
  },
  runner: beauty('back'),
  looks,
  counts: 'icon:balance-scale',
  from: 888,
  goal: 50,
  unit: -10,
  good: { 太阳: 'icon:sun-with-face', 热茶: 'icon:teacup-without-handle' },
  bad: { 大衣: 'icon:coat', 手套: 'icon:gloves' },
  calls: '美女',
  runsOn: true,
  stages: [
    {
      falls: [3, 2],
      right: ['喝碗姜汤', 'soup', -90, '一碗下去，自己弹开三件'],
      wrong: ['再加一件', 'icon:kimono', 60, '扣到下巴，点头都点不了'],
    },
    {
      falls: [3, 3],
      right: ['跑去车站', 'icon:bus-stop', -100, '一路跑一路掉，后面有人捡'],
      wrong: ['打车去', 'icon:taxi', 50, '塞不进车门，坐在车顶上'],
    },
    {
      falls: [3, 3],
      right: ['送给雪人', 'icon:snowman', -110, '它说，二十年了，终于有人管它'],
      wrong: ['抱抱雪人', 'icon:hugging-face', 40, '我妈看见了，又寄来一件'],
    },
    {
      falls: [3, 3],
      hint: '哪个脱得多，捂太热算不动了',
      right: ['/2', '', '/2', '脱了一半，总算看见脚了'],
      wrong: ['-66', '', -66, '全是袜子'],
    },
    {
      falls: [3, 3],
      right: ['掏空口袋', 'icon:egg', -34, '每个口袋，都有我妈塞的鸡蛋'],
      wrong: ['买点橘子', 'icon:tangerine', 40, '口袋够多，买了三十斤'],
    },
    {
      falls: [3, 2],
      hint: '最里面那件，拉链卡住了',
      right: ['深吸一口气', 'icon:face-exhaling', -90, '一松气，拉链自己跑了'],
      wrong: ['喊我妈', 'icon:telephone-receiver', 60, '她说卡住好，卡住不漏风'],
      third: ['破茧成蝶', 'icon:butterfly', -90, '一抖，剩下的全掉地上了'],
      firstWillDo: true,
    },
  ],
  road: {
    sky: area([130, 130], { at: [0, 315] }),
    ...endlessWay(
      ['#eef4fb', '#b9c7db', '#ffffff'],
      [
        picture('icon:snowman', { stands: [-335, 0], size: 130 }),
        picture('streetLamp', { stands: [361, -260], scale: 0.6 }),
        picture('icon:evergreen-tree', { stands: [-335, -420], size: 150 }),
        picture('bench', { stands: [340, -620], scale: 0.6 }),
        picture('icon:evergreen-tree', { stands: [-335, -780], size: 150 }),
      ],
    ),
  },
  before: {
    jia: picture(backdrop('hallway')),
    runner1: figure(beauty('front'), { at: [-140, -480], scale: 0.95 }),
    ma: figure(mother, { at: [210, -480] }),
  },
  won: {
    can: picture(backdrop('restaurant')),
    runner2: figure(beauty('front'), { at: [-140, -480], scale: 0.95 }),
    nan2: figure(man, { at: [190, -480] }),
  },
  lost: {
    can3: picture(backdrop('restaurant', 'evening')),
    runner3: figure(beauty('front'), { at: [-140, -480], scale: 0.95 }),
    nan3: figure(man, { at: [210, -480] }),
  },
});
