// A dragon prince and an immortal court a girl with all that heaven and sea have
// to give. She passes heaven's exam, as the one who checks their
// attendance, and the gifts turn into bribes.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, hearts, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

/**
 * Used in shorthand below for gifts, marks and the glow, which are there from the start but wait
 * to be shown.
 */
const hidden = true;
/**
 * Both suitors spread these, so a cue can give either of them the same act by the same name.
 * `song` is the offer, `suan` the sour face of the one who was not chosen, `huang` the bow when
 * she turns out to keep the attendance list, and `zou` the farewell on a loss. `xi` is missing
 * here because the two lift different hands.
 */
const ACTS = {
  song: { motion: 'give', mood: 'wink' },
  suan: { motion: 'lookAround', mood: 'shy' },
  huang: { motion: 'bow', mood: 'worried' },
  zou: { motion: 'no', mood: 'sad' },
} as const;

/**
 * `zuo` and `you` turn her to the left and to the right, which fits the prince at x -245 and the
 * immortal at 238; if the two changed places, these would have to change too. The memo in her hand
 * stays hidden until `ji` shows it, in the second line of the win. `xiang` is her wondering on the
 * first step, `fei` her rise to heaven, and `nan` her tears when a suitor has left.
 */
const her = person('consort', {
  hair: 'buns',
  wears: 'sundress',
  color: 'yellow',
  mood: 'happy',
  slots: { kaoqin: { icon: 'memo', at: 'handRight', size: 100, hidden } },
  acts: {
    xiang: { motion: 'lookAround', mood: 'shy' },
    fei: { motion: 'float', mood: 'smug' },
    ji: { motion: 'write', mood: 'smug', shows: ['kaoqin'] },
    nan: { motion: 'no', mood: 'cry' },
    zuo: { motion: 'idle', mood: 'happy', view: 'left' },
    you: { motion: 'idle', mood: 'happy', view: 'side' },
  },
});
/**
 * His hidden gifts bear the names of the cards that suit him, and a card renamed in the steps
 * needs the same new name here. All three share the right hand, so no more than one should be seen
 * at a time. `donghai` has no slot, as a holiday is nothing he could hold. With nothing else in
 * that hand, `xi` can use the ordinary `holdUp`.
 */
const dragonPrince = person('scholar', {
  color: 'blue',
  hair: 'long',
  hairColor: 'blue',
  slots: {
    jiao: { look: 'antlersHat' },
    miji: { icon: 'green-book', at: 'handRight', size: 90, hidden },
    jian: { icon: 'draw:sword', at: 'handRight', size: 150, hidden },
    haixian: { icon: 'lobster', at: 'handRight', size: 100, hidden },
  },
  acts: { ...ACTS, xi: { motion: 'holdUp', mood: 'love' } },
});
/**
 * The whisk fills his right hand from the start, so the gifts go into the left, and `xi` is
 * `holdUpLeft` to raise the hand that holds them. A gift need not look like its card: for
 * `yaoqing` the card shows a letter and he holds a wine glass, for `pantao` the card is a peach
 * and he has a drink. The names are what ties them together, not the icons.
 */
const immortal = person('scholar', {
  color: 'white',
  slots: {
    fuchen: { icon: 'draw:whisk', at: 'handRight', size: 112 },
    quan: { look: 'haloHat' },
    yaoqing: { icon: 'wine-glass', at: 'handLeft', size: 90, hidden },
    xiandan: { icon: 'draw:elixir', at: 'handLeft', size: 80, hidden },
    gongjian: { icon: 'bow-and-arrow', at: 'handLeft', size: 120, hidden },
    pantao: { icon: 'beverage-box', at: 'handLeft', size: 90, hidden },
  },
  acts: { ...ACTS, xi: { motion: 'holdUpLeft', mood: 'love' } },
});

/**
 * From the second step to the fifth the first card suits the prince, the second the immortal, and
 * the third nobody. She turns by the card and not by her choice: after `backRight`, the seafood
 * still makes her face the prince. Mistakes are settled at the end. The sixth step hides
 * `clothes`, since she may be in the pink palace dress by then, so each of its cards brings a
 * dress along, and the joined one a red palace dress with a halo. `lose` sends the prince off to x
 * -620, `lost` the immortal to 620, both outside a view 740 wide.
 */
export default makeOverScene({
  id: 30918,
  component: 'SuitorsLevelBase',
  name: '神仙送礼大战',
  title: '帮她选一位，再收对礼物',
  loses: { at: 'end', tells: 'last' },
  levelType: '搞笑',
  who: 'nv',
  speaks: 'talk1',
  view: { at: [0, 0], width: 740 },
  bubbles: {
    talk1: { at: [-35, 175], who: 'nv', voice: 'girl' },
    talk2: { at: [-245, 170], who: 'nan1' },
    talk3: { at: [250, 170], who: 'nan2', tail: 'right', voice: 'boy' },
  },
  vain: { zhaopin: ['talk1', '这活儿得罪神仙，谁敢干'] },
  lines: {
    '10001': ['talk2', '来晚了，姑娘，我家东海，海景房'],
    '10002': ['talk3', '我也来晚了，我家天上，云景房'],
    win: ['talk1', '考上了，我分到神仙考勤处'],
    win2: ['talk1', '来，你俩今天都迟到了'],
    win3: ['talk2', '海景房给你，当我没迟到'],
    lose: ['talk2', '退潮了，我先回去了'],
    lose2: ['talk1', '海景房也没了'],
    lost: ['talk3', '云来了，我先走一步'],
    lost2: ['talk1', '你倒是把我捎下去呀'],
  },
  steps: [
    {
      asks: '一个住水里，一个住云里，选谁呢',
      tips: '选“龙太子”，或者选“小仙君”',
      cards: {
        backLeft: ['龙太子', 'icon:dragon-face', ['talk2', '好，先学会憋气']],
        backRight: ['小仙君', 'icon:cloud', ['talk3', '好，先学会别往下看']],
      },
    },
    {
      asks: '跟他出去玩一趟，看合不合得来',
      tips: '跟龙太子就选“东海度假游”，跟小仙君就选“玉虚宫宴邀请函”',
      cards: {
        donghai: [
          '东海度假游',
          'icon:beach-with-umbrella',
          ['talk2', '包吃包住，就是我老迟到'],
          [{ icon: 'ring-buoy', at: 'chest', size: 160, dy: 50, z: 90 }, { look: 'strawHat' }, { look: 'sunglasses' }],
        ],
        yaoqing: [
          '玉虚宫宴邀请函',
          'icon:love-letter',
          ['talk3', '一顿饭吃三百年，我又得迟到'],
          [
            { wear: 'palace', color: 'pink' },
            { icon: 'love-letter', at: 'handRight', size: 90 },
          ],
        ],
        shouji: [
          '手机',
          'icon:mobile-phone',
          '天上没信号，海里没电',
          { icon: 'mobile-phone', at: 'handRight', size: 80 },
        ],
      },
    },
    {
      asks: '他送我点心意，我得接得住',
      tips: '跟龙太子就选“养龙秘籍”，跟小仙君就选“仙丹”',
      cards: {
        miji: [
          '养龙秘籍',
          'icon:green-book',
          ['talk2', '第一页写着，别叫我爬虫'],
          { icon: 'green-book', at: 'handLeft', size: 90 },
        ],
        xiandan: ['仙丹', 'elixir', ['talk3', '饭后吃，吃完别开窗'], { icon: 'draw:elixir', at: 'handLeft', size: 90 }],
        duorou: ['多肉', 'icon:cactus', '养了三天，它比我先成仙', { icon: 'cactus', at: 'handLeft', size: 90 }],
      },
    },
    {
      asks: '陪他练功，水里射不远，云上够不着',
      tips: '跟龙太子就选“剑”，跟小仙君就选“弓箭”',
      cards: {
        jian: ['剑', 'sword', ['talk2', '剑法不错，章鱼都切好了'], { icon: 'draw:sword', at: 'handRight', size: 150 }],
        gongjian: [
          '弓箭',
          'icon:bow-and-arrow',
          ['talk3', '射得好，下次别射太阳'],
          { icon: 'bow-and-arrow', at: 'handRight', size: 120 },
        ],
        jianzi: ['毽子', 'shuttlecock', '一脚踢上天，落我头上了', { icon: 'draw:shuttlecock', at: 'head', size: 80 }],
      },
    },
    {
      asks: '练饿了，他请客，尝尝他家特产',
      tips: '跟龙太子就选“海鲜”，跟小仙君就选“蟠桃”',
      cards: {
        haixian: [
          '海鲜',
          'icon:lobster',
          ['talk2', '慢点吃，这位是我三舅'],
          { icon: 'lobster', at: 'handLeft', size: 100 },
        ],
        pantao: [
          '蟠桃',
          'icon:peach',
          ['talk3', '九千年熟一个，给你咬一口'],
          { icon: 'peach', at: 'handLeft', size: 90 },
        ],
        lingshi: ['零食', 'snackBag', '薯片在云上吃，全潮了', { icon: 'draw:snackBag', at: 'handLeft', size: 90 }],
      },
    },
    {
      asks: '那张纸两样都要，我得一块儿带去',
      tips: '拖动修炼功法到修仙考核，|选“变强出名”',
      hides: ['clothes'],
      cards: {
        gongfa: [
          '修炼功法',
          'icon:closed-book',
          '光会练，人家还要会考的',
          [
            { wear: 'sundress', color: 'yellow' },
            { icon: 'closed-book', at: 'handRight', size: 90 },
          ],
        ],
        kaohe: [
          '修仙考核',
          'icon:memo',
          '光会考，人家还要会练的',
          [
            { wear: 'sundress', color: 'yellow' },
            { icon: 'memo', at: 'handRight', size: 90 },
          ],
        ],
        gaobai: [
          '告白信',
          'icon:envelope',
          '写了两封，名字装反了',
          [
            { wear: 'sundress', color: 'yellow' },
            { icon: 'envelope', at: 'handRight', size: 90 },
          ],
        ],
      },
      of: ['gongfa', 'kaohe'],
      made: {
        bianqiang: [
          '变强出名',
          together('icon:closed-book', 'icon:memo'),
          '满分，考官问我收不收徒弟',
          [{ wear: 'palace', color: 'red' }, { look: 'haloHat' }],
        ],
      },
    },
  ],
  cues: {
    // She turns to whom the present suits.
    ...Object.fromEntries(['donghai', 'miji', 'jian', 'haixian'].map(card => [card, { nv: 'zuo' }])),
    ...Object.fromEntries(['yaoqing', 'xiandan', 'gongjian', 'pantao'].map(card => [card, { nv: 'you' }])),
    '10001': { nan1: 'song' },
    '10002': { nan1: 'animation', nan2: 'song' },
    '1': { nan2: 'animation', nv: 'xiang' },
    backLeft: { lfGou: true, nan1: 'xi', nan2: 'suan' },
    backRight: { rgGou: true, nan2: 'xi', nan1: 'suan' },
    '2': { nan1: 'animation', nan2: 'animation', nv: 'animation' },
    win: { lfGou: false, rgGou: false, zhaopin: false, nv: 'fei', guang: true, nan1: 'xi', nan2: 'xi' },
    win2: { nv: 'ji', nan1: 'huang', nan2: 'huang' },
    win3: { nan1: 'song' },
    lose: { lfGou: false, rgGou: false, nan1: 'zou' },
    lose2: { nan1: { x: -620 }, nv: 'nan' },
    lost: { lfGou: false, rgGou: false, nan2: 'zou' },
    lost2: { nan2: { x: 620 }, nv: 'nan' },
  },
  game: {
    tian: picture(backdrop('heaven')),
    // It hangs there from the beginning, and tells the last step.
    zhaopin: picture(
      ground('#fff6d8', { size: [176, 124] }).art!,
      { at: [-262, 204], size: [176, 124] },
      {
        zhao: words('天庭招人', { letters: 34, color: '#c8372d' }, { at: [0, 28] }),
        yao: words('会练，也会考', { letters: 24 }, { at: [0, -26] }),
      },
    ),
    guang: picture('glow', { at: [0, -120], size: 640, hidden }),
    nan1: figure(dragonPrince, { at: [-245, -395], scale: 0.95 }),
    nan2: figure(immortal, { at: [238, -395], scale: 0.95 }),
    nv: figure(her, { at: [0, -405], scale: 0.98 }),
    // Whom she has chosen.
    lfGou: picture('icon:check-mark-button', { at: [-335, -30], size: 56, hidden }),
    rgGou: picture('icon:check-mark-button', { at: [335, -30], size: 56, hidden }),
    hpRoot: group({ hearts: hearts(7, [0, 400]) }, { hidden }),
  },
});
