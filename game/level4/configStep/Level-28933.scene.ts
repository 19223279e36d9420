// Eleven people want something from the emperor, and he has a word for
// each of them. None of them got round to saying that it is his birthday.

import { person, type RoleName } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { wordGridScene } from './wordGrid.scene.ts';

/**
 * Bored idling is his resting state, and the at_ acts break it at the moments that lines also
 * names: smug at win2, when he believes he has peace, shocked at win3, when he hears about the
 * presents.
 */
const emperor = person('emperor', {
  mood: 'bored',
  pose: 'sit',
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    at_wrong: { motion: 'think', mood: 'worried' },
    at_lose: { motion: 'coverEars', mood: 'cry' },
    at_win2: { motion: 'still', mood: 'smug' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'point', mood: 'cry' },
  },
});
/**
 * He bows shyly at win3, the line in which he owns up to the birthday.
 */
const eunuch = person('eunuch', {
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    at_win3: { motion: 'bow', mood: 'shy' },
  },
});

/** A waiting guest holds his present behind his back, more or less. What he works with is on the side that nobody covers. */
const guest = (
  who: RoleName,
  more: {
    /**
     * These fields are spread into person as they are, so one left out is not passed at all. A
     * guest without a tool holds the gift in his left hand, and the gourd in the tool slot is then
     * just a hidden filler.
     */
    readonly wears?: 'scholar' | 'palace';
    readonly color?: 'orange' | 'pink' | 'red' | 'white' | 'yellow' | 'purple';
    readonly hair?: 'topknot';
  } = {},
  tool?: string,
  held: { readonly size?: number; readonly turn?: number } = {},
) =>
  person(who, {
    ...more,
    slots: {
      gift: { icon: 'wrapped-gift', at: tool ? 'handRight' : 'handLeft', size: 90 },
      tool: { icon: tool ?? 'draw:gourd', at: 'handLeft', size: 130, ...held, hidden: !tool },
    },
    acts: { walk: { motion: 'walk', mood: 'neutral' } },
  });
/**
 * Shared by three of the men, who differ in colour and tool. Without as const the two values would
 * widen to string and no longer fit the unions that guest accepts.
 */
const OLD = { wears: 'scholar', hair: 'topknot' } as const;
/**
 * The order is the order of the steps: guest 1, the official, goes with the word of step 1, and
 * the cook with his ladle is tenth like the question about noodles. The places bend like a snake:
 * four to the right from x 20 to 325, then down to -570 and back left by 105 each to -305. Each
 * guest later walks to the place of the one before him, so neighbours in this list must also be
 * neighbours on screen.
 */
const QUEUE = [
  [guest('official'), 20, -345],
  [guest('man', { ...OLD, color: 'red' }, 'draw:spear', { size: 430, turn: 42 }), 125, -345],
  [guest('consort'), 230, -345],
  [guest('man', { ...OLD, color: 'white' }, 'draw:gourd'), 325, -345],
  [guest('scholar'), 325, -570],
  [guest('oldMan', { wears: 'scholar' }), 220, -570],
  [guest('boy', { wears: 'scholar', color: 'orange' }), 115, -570],
  [guest('scholar', { color: 'red' }, 'draw:writingBrush', { size: 170 }), 10, -570],
  [guest('girl', { wears: 'palace', color: 'pink' }), -95, -570],
  [guest('man', { ...OLD, color: 'yellow' }, 'draw:ladle'), -200, -570],
  [guest('servant', { color: 'purple' }), -305, -570],
] as const;

/**
 * In each step talk1, the eunuch, asks and talk2, the emperor, answers with the word just spelled.
 * With loses at 1 a single wrong word ends the game, so there is one wrong line and no second. The
 * grid's 7 columns are also the number that the play script hands to spell, and both must agree.
 * The long-life noodles in step 10 are a hint at the birthday that win3 reveals.
 */
export default wordGridScene({
  id: 28933,
  name: '拼字打发他们',
  title: '拼出十一个词，把人打发走',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-85, 15], who: 'taijian', voice: 'boy' },
    talk2: { at: [-240, 115], who: 'huangdi' },
  },
  lines: {
    start: ['talk1', '皇上，今天来了十一个人'],
    start2: ['talk2', '朕今天谁也不想见，打发了'],
    wrong: ['talk1', '皇上，人家问的不是这个'],
    lose: ['talk1', '人家听不懂，站着不走了'],
    lose2: ['talk1', '后面的也都不走了'],
    win: ['talk1', '皇上，人都走光了'],
    win2: ['talk2', '清静，朕接着睡'],
    win3: ['talk1', '今天您过生日，他们是来送礼的'],
    win4: ['talk2', '快，把人都给朕追回来'],
  },
  grid: { columns: 7, rows: 9, between: '云山水月风花鸟鱼石木金玉虫火土竹' },
  steps: [
    { id: 1, word: '没钱', asks: ['talk1', '李大人问国库还有没有钱'], says: ['talk2', '没钱，朕这龙袍是租的'] },
    { id: 2, word: '多喝热水', asks: ['talk1', '将军在边关着凉了，嗓子疼'], says: ['talk2', '多喝热水，喝完跑两圈'] },
    { id: 3, word: '批奏折', asks: ['talk1', '娘娘问您昨晚在忙什么'], says: ['talk2', '批奏折，批着批着打呼噜了'] },
    { id: 4, word: '已经好了', asks: ['talk1', '太医问您头还疼不疼'], says: ['talk2', '已经好了，朕刚翻了个跟头'] },
    {
      id: 5,
      word: '不准',
      asks: ['talk1', '状元要回家种地，您从没准过'],
      says: ['talk2', '不准，朕也想种，朕走得了吗'],
    },
    { id: 6, word: '再算算', asks: ['talk1', '国师算出您要破财'], says: ['talk2', '再算算，算到发财为止'] },
    { id: 7, word: '抄十遍', asks: ['talk1', '太子背不出书，罚抄几遍'], says: ['talk2', '抄十遍，朕当年抄二十遍'] },
    {
      id: 8,
      word: '画瘦点',
      asks: ['talk1', '画师说您太威武，画纸装不下'],
      says: ['talk2', '画瘦点，威武留给下一幅'],
    },
    { id: 9, word: '先养猫', asks: ['talk1', '公主要养老虎，从哪儿养起'], says: ['talk2', '先养猫，养大了差不多'] },
    { id: 10, word: '随便', asks: ['talk1', '御厨问今晚的长寿面放点啥'], says: ['talk2', '随便，但别是昨天那个随便'] },
    { id: 11, word: '在路上了', asks: ['talk1', '太后问您怎么还没去请安'], says: ['talk2', '在路上了，让她先吃'] },
  ],
  game: {
    hall: picture(backdrop('palace')),
    zuo: picture('throne', { stands: [-240, -270], size: 260 }),
    huangdi: figure(emperor, { at: [-240, -250], scale: 0.62 }),
    taijian: figure(eunuch, { at: [-85, -300], scale: 0.56 }),
    /** The last one first: whoever is nearer covers who is behind him. */
    queue: group(
      Object.fromEntries(
        QUEUE.map(([who, x, y], i) => [`ren${i + 1}`, figure(who, { at: [x, y], scale: 0.46 })] as const),
      ),
    ),
  },
});
