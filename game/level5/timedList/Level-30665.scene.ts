// At night the people of fourteen books sit in the reading room, and before the library opens they have to be back.

import { group as inPlace, rect } from '../../../art/draw.ts';
import { animal, COVERED, drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, collage, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { chart, known } from './chart.scene.ts';

/**
 * `who` and `by` are drawn together twice, once on the loose card and once in the filled book, so
 * a change to either shows in both. The hint is built from `title` and `about` alone; the name
 * first meets its title in the tip, as with 木兰 and 《替爸上班》. No answer under `vain` is keyed by a
 * row's number, so none has to be renumbered when rows move. The finale announces a fifteenth
 * book, which holds only while there are fourteen rows.
 */
const PEOPLE: readonly (readonly [
  name: string,
  who: Actor,
  by: PropName,
  title: string,
  about: string,
  says?: string,
])[] = [
  [
    '武松',
    person('man', { hair: 'topknot', wears: 'scholar', color: 'brown' }),
    'icon:tiger-face',
    '醉汉与大猫',
    '喝十八碗才敢见它',
    '咦，谁把老虎放沙发上了',
  ],
  [
    '木兰',
    person('woman', { hair: 'topknot', wears: 'scholar', color: 'red', mood: 'smug' }),
    'icon:bow-and-arrow',
    '替爸上班',
    '十二年没人发现',
    '十二年，一天班都没补',
  ],
  [
    '诸葛亮',
    person('scholar', { color: 'white', mood: 'smug' }),
    'icon:folding-hand-fan',
    '空手借箭',
    '借十万支，没还',
    '箭？我都插花瓶里了',
  ],
  [
    '林黛玉',
    person('consort', { color: 'white', mood: 'sad' }),
    'icon:cherry-blossom',
    '落花送别会',
    '哭得花都不好意思',
    '谁又踩我的花瓣',
  ],
  ['鲁滨逊', person('beggar'), 'icon:desert-island', '没有快递的岛', '二十八年没签收', '星期五，今天星期几'],
  ['嫦娥', person('consort', { color: 'sky' }), 'icon:full-moon', '吃错药以后', '人飘上去了', '兔子又把药当饭捣了'],
  [
    '堂吉诃德',
    person('oldMan', { wears: 'soldier', color: 'grey' }),
    'icon:horse',
    '大战风车',
    '它转了一圈，赢了',
    '等我缓缓，明天再战',
  ],
  [
    '哪吒',
    person('boy', { hair: 'buns', color: 'red' }),
    'icon:fire',
    '踩轮子的孩子',
    '惹了一家子龙',
    '我爸还举着塔等我呢',
  ],
  [
    '孙悟空',
    animal('monkey', { mood: 'smug' }),
    'icon:cloud',
    '五百年没翻身',
    '山太重，腿麻了',
    '让让，筋斗云停门口了',
  ],
  [
    '孔乙己',
    person('scholar', { color: 'grey', mood: 'worried' }),
    'icon:beans',
    '豆子有几颗',
    '多乎哉，不够分',
    '我是看书，不算偷跑',
  ],
  ['阿里巴巴', person('farmer', { mood: 'joy' }), 'icon:money-bag', '门口喊芝麻', '喊对一句，发了财', '芝麻关门，有风'],
  [
    '匹诺曹',
    person('schoolboy', { mood: 'worried' }),
    'icon:lying-face',
    '我从不撒谎',
    '鼻子不同意',
    '我一直在书里，没出来过',
  ],
  [
    '福尔摩斯',
    person('detective'),
    'icon:magnifying-glass-tilted-left',
    '他又猜对了',
    '看鞋底，知道早饭',
    '管理员昨晚吃的是面',
  ],
  [
    '白娘子',
    person('consort', { color: 'white' }),
    'icon:snake',
    '端午别劝酒',
    '一杯下去，尾巴出来了',
    '别跟我相公说，我出来过',
  ],
];
/**
 * The spine is drawn after the page and covers its left edge from 10 to 18. The pale panel runs
 * from 40 to 170 and from 30 to 140, so its middle is [105, 85]; `inBook` puts the character's
 * origin close to that, at [102, 83]. It also reuses this box, so an empty and a filled book have
 * the same frame and the book doesn't shift when somebody returns.
 */
const book = drawing(
  () =>
    rect(0, 0, 200, 170, '#8a4a3a', 12) +
    rect(10, 8, 184, 154, '#fffdf4', 8) +
    rect(0, 0, 18, 170, '#6d3628', 8) +
    rect(40, 30, 130, 110, '#efe6da', 10),
  () => ({ x: 0, y: 0, width: 200, height: 170 }),
);

/** Everybody is seen in the book again. */
const inBook = (who: Actor, by: PropName) =>
  drawing(() => book.svg() + inPlace('translate(102 83) scale(1.28)', known(who, by).svg()), book.box);

/** The lights are off. */
const dark = drawing(
  () => rect(COVERED.x, COVERED.y, COVERED.width, COVERED.height, '#1d2048', 0, 'opacity=".6"'),
  () => COVERED,
);

/**
 * The cards carry no `at`, so their places are left to `chart`, with four columns to a row. A hint
 * is 322 wide in a cell of 330, which leaves 8 units between neighbours; longer titles need
 * smaller letters rather than a wider hint. `says` is spread in conditionally, so a row without it
 * has no such key at all instead of one set to undefined. The `dark` sheet starts hidden, as it
 * would otherwise dim the books during play.
 */
export default chart({
  set: { listens: 3.5 },
  id: 30665,
  name: '谁从书里跑了',
  title: '将全部的角色归位',
  levelType: '动脑',
  loses: { at: 3, back: 'mistake', seconds: 120, lateToo: true, keepsTime: true, offer: '复活恢复全部错误次数' },
  tries: true,
  unnamed: true,
  teller: 'woman',
  bubbles: {},
  lines: {
    start: ['', '天快亮了，都回自己书里去'],
    late: ['', '天亮了，今天都得去上班'],
    win: ['', '都回去了，关灯，锁门'],
    win2: ['', '妈，这本书里有个阿姨在锁门'],
  },
  vain: { brought: ['', '书一合，又给吐出来了'] },
  before: { after_win: group({ dark: picture(dark) }, { hidden: true }) },
  around: { library: picture(backdrop('office', 'evening')) },
  headline: '图书馆，四点半',
  sheet: ['#f1e4d0', '#8a5a3a'],
  columns: 4,
  cell: [330, 286],
  hints: { width: 322, letters: 25 },
  cards: PEOPLE.map(([name, who, by, title, about, says]) => ({
    name,
    icon: known(who, by),
    hint: `书名：${title}\n简介：${about}`,
    empty: book,
    full: inBook(who, by),
    size: 150,
    tip: toDrag(name, `《${title}》`),
    ...(says && { says }),
  })),
  finale: [
    collage(['icon:open-book', 0, 0, 300], [portrait(person('mother')), -66, 6, 96], ['icon:locked', 66, 6, 70]),
    '第十五本：《锁门的阿姨》',
  ],
});
